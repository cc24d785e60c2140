/*
 * Sends a player who is short of something to the screen that offers more of it: milk to the milk
 * popup, boxed resources to the resources popup, and the rest to the shop.
 */
import { useEffect, useEffectEvent } from "react";
import type { LootableResource } from "@/rules";
import { openPlace } from "../ways/places";
import { BrewPopup } from "./brew";
import type { NeedKey, Needs } from "./needs";
import { ResourcesPopup } from "./resources";
import { isTokenResource } from "./tokens";

type Props = { resource: NeedKey; needs: Needs; onClose: () => void };

/** Opens where the player can get more of a resource that a cost asks for. */
export function RefillPopup({ resource, needs, onClose }: Props) {
  if (resource === "brew") return <BrewPopup need={needs.brew} onClose={onClose} />;
  if (!isTokenResource(resource)) return <ToSparkleShop onClose={onClose} />;
  return <ResourcesPopup initial={resource as LootableResource} needs={needs} onClose={onClose} />;
}

function ToSparkleShop({ onClose }: { onClose: () => void }) {
  const go = useEffectEvent(() => {
    onClose();
    openPlace("shop", { tab: "limited" });
  });
  // Closing and navigating change state elsewhere, so they wait for an effect instead of running
  // during render. The empty list ties the jump to mounting, even if onClose changes later.
  useEffect(() => go(), []);
  return null;
}
