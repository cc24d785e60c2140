/*
 * Pairs the name `growth` with its drawing function, not yet called.
 */
import type { Sources } from "../../sources";
import { growth } from "./growth";

export const pictures: Sources = { growth };
