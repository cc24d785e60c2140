import type { Sources } from "../../sources";

export const pictures: Sources = {};
