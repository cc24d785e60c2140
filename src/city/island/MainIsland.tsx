/*
 * Draws the Playhouse, the eight big buildings, the wall and its heroes in one stack of siblings,
 * where whatever comes later covers what came before. A clock ticking each second and the live
 * stocks feed buildingStatus, whose plain values go down as props next to positions from the
 * layout. Pictures of a group come first and their signs after them, with the caller's children
 * slipped in between the group behind the Playhouse and the rest.
 */
import { Fragment, useMemo, type ReactNode } from "react";
import { useGame } from "@/client/game";
import { useLiveResources, useNow } from "@/client/live";
import { castleDefense, type BuildingType } from "@/rules";
import { CITY_ISLANDS, type BigBuilding, type CityLayout } from "../plan/cityLayout";
import { BuildingJob, BuildingSign, BuildingSpot, type BuildingProps } from "./BuildingSpot";
import { buildingStatus, isLocked, wallSign } from "./buildingStatus";
import { sentries } from "./sentries";
import { SentryView } from "./SentryView";
import { WallSign, WallSpot } from "./WallSpot";

const { mainPlots, keep, keepScale } = CITY_ISLANDS;
const depth = (type: BigBuilding) => mainPlots[type][1];
const BACK_TO_FRONT = (Object.keys(mainPlots) as BigBuilding[]).sort((a, b) => depth(a) - depth(b));
/**
 * Depth is the foot line's share of the width, and a smaller one lies further back. With the
 * Playhouse at 1.08 this gives university 0.54, mill 0.7 and quarry 0.75; the other five stand in
 * front.
 */
const BEHIND_KEEP = BACK_TO_FRONT.filter((type) => depth(type) < keep[1]);
const BEFORE_KEEP = BACK_TO_FRONT.filter((type) => !BEHIND_KEEP.includes(type));

type Building = BuildingProps & { timeLeft: string | null };

type Props = {
  layout: CityLayout;
  onOpen: (type: BuildingType) => void;
  /** Lies between the Playhouse and all that stands behind it. */
  children?: ReactNode;
};

/** The buildings and the wall. Looks at the stocks each second, and hands on what that changes. */
export function MainIsland({ layout, onOpen, children }: Props) {
  const me = useGame((game) => game.me);
  const have = useLiveResources()?.resources;
  const now = useNow(1000);
  const defence = useMemo(() => (me ? castleDefense(me).total : 0), [me]);
  const heroes = useMemo(() => me && sentries(me), [me]);
  // Stays below the hooks, which must run on each render. An empty list of heroes is truthy, so a
  // bare wall does not blank the island.
  if (!me || !have || !heroes) return null;

  const { W, sprite, keepX, keepBase, wallLeft, wallW, wallBase } = layout;
  const shared = (type: BuildingType) => ({
    ...buildingStatus(type, me, have, now),
    onOpen,
  });
  const big = (type: BigBuilding): Building => ({
    type,
    ...shared(type),
    ...layout.big(type),
    width: 1.2 * sprite,
    cityW: W,
  });
  const playhouse: Building = {
    type: "keep",
    ...shared("keep"),
    x: keepX,
    base: keepBase,
    width: keepScale * sprite,
    cityW: W,
  };
  // Only the level goes to WallSpot, so the countdown does not touch the wall's picture. WallSign
  // takes the whole status, but its sign is replaced by wallSign's.
  const wall = shared("wall");
  // Hands on the end time rather than the time left, so the value holds still from tick to tick
  // until the fire is over, then turns null.
  const burning = (me.burningUntil ?? 0) > now ? me.burningUntil : null;
  // Expects its buildings from back to front. The time left is split off before the picture is
  // drawn, since it changes each second; signs run in reverse, so those further back end up on
  // top.
  const draw = (buildings: Building[]) => (
    <>
      {buildings.map(({ timeLeft: _, ...building }) => (
        <BuildingSpot
          key={building.type}
          {...building}
          burningUntil={building.type === "keep" ? burning : null}
        />
      ))}
      {/* the next building's picture and padlock must not hide what a sign says */}
      {[...buildings].reverse().map(({ timeLeft, ...building }) => (
        <Fragment key={building.type}>
          {timeLeft !== null && <BuildingJob {...building} timeLeft={timeLeft} />}
          <BuildingSign {...building} />
        </Fragment>
      ))}
    </>
  );
  return (
    <>
      {draw(BEHIND_KEEP.map(big))}
      {children}
      {draw([playhouse, ...BEFORE_KEEP.map(big)])}
      <WallSpot level={wall.level} layout={layout} onOpen={onOpen} />
      {heroes.map((hero, i) => (
        <SentryView
          key={i}
          sprite={hero}
          x={wallLeft + (i === 0 ? 0.3 : 0.7) * wallW}
          base={wallBase + 12}
          height={0.43 * sprite}
          flip={i > 0}
          seed={7 + i}
        />
      ))}
      <WallSign
        {...wall}
        layout={layout}
        sign={wallSign(me, defence)}
        locked={isLocked("wall", me)}
      />
    </>
  );
}
