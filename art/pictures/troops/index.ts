import type { Sources } from "../../sources";
import { soldier } from "./soldier";

export const pictures: Sources = { soldier };
