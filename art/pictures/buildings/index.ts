import type { Sources } from "../../sources";
import { mill } from "./mill";

export const pictures: Sources = { mill };
