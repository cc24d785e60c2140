export { ItemsScreen as default } from "@/bag/ItemsScreen";
