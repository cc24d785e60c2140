/*
 * Turns the list of plot items into pictures and signs. One function maps an item to its component
 * and props, and runs twice over the same list: once with the picture components, once with the
 * sign components. Later siblings lie over earlier ones, so the signs come out on top of the
 * pictures while both keep the back to front order of the items.
 */
import type { BuildJob } from "@/client/records/player";
import type { OpenCityWindow } from "../cityWindow";
import type { CityLayout } from "../plan/cityLayout";
import type { CityPlan } from "../plan/cityPlan";
import { EmptySign, EmptySpotView } from "./EmptySpot";
import { useFreshGuardians } from "./freshGuardians";
import { GuardianSign, GuardianSpotView } from "./GuardianSpot";
import { LittleSign, LittleSpotView } from "./LittleSpot";
import type { PlotItem } from "./plotItems";

type Props = {
  layout: CityLayout;
  plan: CityPlan;
  items: PlotItem[];
  /** What the builders are at. */
  job?: BuildJob | null;
  /** The player has something to build on an empty plot. */
  canBuildMore: boolean;
  onOpen: OpenCityWindow;
};

const PICTURES = { Little: LittleSpotView, Guardian: GuardianSpotView, Empty: EmptySpotView };
const SIGNS = { Little: LittleSign, Guardian: GuardianSign, Empty: EmptySign };

/** All that stands on the islands above the main one. */
export function Plots({ layout, plan, items, job, canBuildMore, onOpen }: Props) {
  // Looked up once for both passes, so a guardian's picture and sign agree on whether it is new.
  // The lookup is memoized on the array itself: a new array with the same spots would be checked
  // again after they were noted, and nothing would be fresh.
  const fresh = useFreshGuardians(plan.guarded);

  const draw = (item: PlotItem, { Little, Guardian, Empty }: typeof PICTURES) => {
    const { key, spot, foot } = item;
    const shared = { id: key, spot, ...foot, width: layout.sprite, cityW: layout.W, onOpen };
    switch (item.kind) {
      case "little": {
        const { type, level } = item.little;
        // Compared with the spot and not tested for truth, since plot 0 is a real plot. Without a
        // job this is false.
        const inWork = job?.little === spot;
        return <Little key={key} {...shared} type={type} level={level} inWork={inWork} />;
      }
      case "guardian": {
        const first = spot === plan.firstGuardian;
        const isNew = fresh.has(spot);
        return <Guardian key={key} {...shared} beaten={item.beaten} fresh={isNew} coach={first} />;
      }
      case "asleep":
        return <Guardian key={key} {...shared} wakesAt={item.wakesAt} />;
      case "empty": {
        const first = spot === plan.firstEmpty;
        return <Empty key={key} {...shared} open={canBuildMore} coach={first} />;
      }
      case "fight":
        return null;
    }
  };
  return (
    <>
      {items.map((item) => draw(item, PICTURES))}
      {/* a neighbour's picture must not hide what a sign says */}
      {items.map((item) => draw(item, SIGNS))}
    </>
  );
}
