export { LordScreen as default } from "@/social/players/LordScreen";
