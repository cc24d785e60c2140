export { ClanScreen as default } from "@/social/clan/ClanScreen";
