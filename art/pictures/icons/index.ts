import type { Sources } from "../../sources";
import * as boxes from "./boxes";
import * as honours from "./honours";
import { mystery } from "./mystery";
import * as papers from "./papers";
import * as places from "./places";
import * as potions from "./potions";
import * as resources from "./resources";
import * as signs from "./signs";
import * as times from "./times";
import * as tools from "./tools";

export const pictures: Sources = {
  ...mystery,
  ...resources,
  ...signs,
  ...tools,
  ...papers,
  ...times,
  ...places,
  ...boxes,
  ...honours,
  ...potions,
};
