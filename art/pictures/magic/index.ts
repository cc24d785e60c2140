/*
 * Lists the two pictures under the names they are looked up by.
 */
import type { Sources } from "../../sources";
import { scout } from "./scout";
import { wizard } from "./wizard";

export const pictures: Sources = { wizard, scout };
