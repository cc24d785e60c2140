export { ProfileScreen as default } from "@/social/players/ProfileScreen";
