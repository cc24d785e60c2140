export { BackToCity as default } from "@/shell/BackToCity";
