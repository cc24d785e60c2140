import { useStore } from "zustand";
import { SceneNews } from "@/scene/SceneNews";
import { GuideBubble } from "@/tutorial/GuideBubble";
import { useShort } from "@/ui/scale";
import { isFollowing, take, taken } from "./world/taken";

/** The map's bubbles and news, and the guide where there is room for him. */
export function MapNews() {
  const crowded = useStore(
    taken,
    ({ bubbles, news }) => bubbles?.bottom > ONE_BUBBLE_AND_GUIDE || news?.bottom > ONE_BUBBLE,
  );
  const guideFolded = useShort() || crowded;
  // the card would leave half of the guide's face in sight, and of a reward's button
  const following = useStore(taken, isFollowing);
  // in low windows the tiles begin where he stands
  const noRoom = useStore(taken, ({ left }) => left?.top < ONE_BUBBLE_AND_FACE);
  return (
    <SceneNews quiet={following} onLayout={take}>
      {!following && !noRoom && <GuideBubble folded={guideFolded} />}
    </SceneNews>
  );
}

/** Where the guide's words begin under the first bubble, and what his face and his words need. */
const ONE_BUBBLE = 112;
const ONE_BUBBLE_AND_FACE = 170;
const ONE_BUBBLE_AND_GUIDE = 200;
