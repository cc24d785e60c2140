import type { Sources } from "../../sources";
import { mystery } from "./mystery";

export const pictures: Sources = { ...mystery };
