export { BuddiesScreen as default } from "@/social/buddies/BuddiesScreen";
