export { LetterThreadScreen as default } from "@/social/letters/LetterThreadScreen";
