export { CribScreen as default } from "@/quests/crib/CribScreen";
