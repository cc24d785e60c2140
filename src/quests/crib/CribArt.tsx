/*
 * Draws the crib as a plain picture, or once won as a stack of moving lights with the picture on
 * top. Later siblings cover earlier ones, so beam, ripples and rays stay behind.
 */
import { StyleSheet, View } from "react-native";
import { Picture } from "@/ui/pictures/Picture";
import { CRIB_SPRITE, CRIB_WON_SPRITE } from "@/ui/pictures/sprites";
import { CribRays, CribWonFx, RoyalBeam, RoyalRipples } from "./CribLights";

/**
 * The picture and the sparkles over it share this size; otherwise the stars would slip off their
 * spots.
 */
const WON = { width: 250, height: 250 / CRIB_WON_SPRITE.aspect };

/** The crib as it stands in the realm: asleep, or won and shining. */
export function CribArt({ won }: { won: boolean }) {
  if (!won) return <Picture source={CRIB_SPRITE.source} style={s.plain} />;
  return (
    <View style={s.stage}>
      <RoyalBeam width={130} height={300} style={middle(130, -20)} />
      <RoyalRipples width={360} style={middle(360, 170)} />
      <CribRays royal size={330} style={middle(330, -20)} />
      <View>
        <Picture source={CRIB_WON_SPRITE.source} style={WON} />
        <CribWonFx {...WON} />
      </View>
    </View>
  );
}

/**
 * Centres a layer of known width: 130 wide starts at the middle and moves back by 65.
 */
const middle = (width: number, top: number) =>
  ({ left: "50%", marginLeft: -width / 2, top }) as const;

const s = StyleSheet.create({
  plain: { alignSelf: "center", width: 230, height: 230 / CRIB_SPRITE.aspect },
  // the beam and the rays rise above it
  stage: { height: 290, marginTop: 12, alignItems: "center", justifyContent: "center" },
});
