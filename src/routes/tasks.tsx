export { QuestBoardScreen as default } from "@/quests/board/QuestBoardScreen";
