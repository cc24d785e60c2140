/*
 * Gathers the pictures of the sibling modules into one record, keyed by export name.
 */
import type { Sources } from "../../sources";
import * as boxes from "./boxes";
import * as cakes from "./cakes";
import * as coins from "./coins";
import * as creatures from "./creatures";
import * as garden from "./garden";
import * as honours from "./honours";
import * as keepsakes from "./keepsakes";
import { mystery } from "./mystery";
import * as papers from "./papers";
import * as places from "./places";
import * as potions from "./potions";
import * as resources from "./resources";
import * as signs from "./signs";
import * as times from "./times";
import * as tools from "./tools";
import * as toys from "./toys";

/**
 * On a repeated name the later spread wins silently, so names must differ across modules. Whatever
 * a namespace module exports lands here too, so its helpers must stay unexported.
 */
export const pictures: Sources = {
  ...mystery,
  ...resources,
  ...signs,
  ...tools,
  ...papers,
  ...times,
  ...places,
  ...boxes,
  ...cakes,
  ...toys,
  ...garden,
  ...creatures,
  ...coins,
  ...honours,
  ...potions,
  ...keepsakes,
};
