export { UniversityScreen as default } from "@/buildings/lab/UniversityScreen";
