/*
 * Gathers the avatars of five modules into one record, keyed by the names they export.
 */
import type { Sources } from "../../sources";
import * as court from "./court";
import * as heroes from "./heroes";
import * as jokers from "./jokers";
import * as masters from "./masters";
import * as spooks from "./spooks";

/**
 * Where two modules export the same name, the later one wins without a word.
 */
export const pictures: Sources = { ...heroes, ...court, ...jokers, ...masters, ...spooks };
