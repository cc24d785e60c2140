import { stroke } from "../../blocks/details";
import { type Part, part } from "../../blocks/figure";
import { oval } from "../../blocks/outlines";
import { type ToneName, tones } from "../../blocks/tones";

/** A nightcap standing up, its tip hanging over, in head units. */
export const tallCap = (tone: ToneName, onCap = ""): Part[] => [
  part(
    "cap",
    "M-84 -50C-80 -120 -46 -190 18 -206C64 -214 92 -178 86 -144C84 -128 68 -130 66 -144C64 -160 54 -162 50 -152C56 -120 80 -90 84 -50C40 -74 -40 -74 -84 -50Z",
    tone,
    {
      shift: [-12, -7],
      inside:
        onCap || stroke("M-78 -104Q0 -140 76 -100M-50 -156Q10 -190 62 -160", tones.white.base, 15),
    },
  ),
  part("bobble", oval(76, -128, 19), "white", { shift: [-4, -4] }),
  part(
    "cuff",
    "M-100 -42C-104 -62 -94 -70 -80 -74C-34 -92 34 -92 80 -74C94 -70 104 -62 100 -42C96 -30 86 -34 78 -38C34 -58 -34 -58 -78 -38C-86 -34 -96 -30 -100 -42Z",
    "white",
    { shift: [-3, -6] },
  ),
];
