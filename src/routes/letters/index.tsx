export { LettersScreen as default } from "@/social/letters/LettersScreen";
