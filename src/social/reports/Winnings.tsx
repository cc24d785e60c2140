/*
 * Draws the two panels for what a trip won or lost: medals for single rewards, and a row of treats
 * with their amounts. Both take lists that are already prepared in the card and draw nothing when
 * these are empty. Colour carries the outcome in the treats, where green is a gain and red a loss.
 */
import { StyleSheet, View } from "react-native";
import { Avatar } from "@/ui/pictures/Avatar";
import { Disc } from "@/ui/pictures/Disc";
import { formatNumber } from "@/ui/text/format";
import { Glyph, Icon } from "@/ui/text/Glyph";
import { T } from "@/ui/text/Text";
import { colors } from "@/ui/theme";
import type { Loot, ReportMedal } from "./cardModel";
import { PictureCell, PictureGrid, ReportPanel } from "./panels";

/** What the trip brought home beside its treats, or what a peeker saw. */
export function RewardsPanel({ title, rewards }: { title: string; rewards: ReportMedal[] }) {
  // The fight card renders this panel without asking first, so this check is what keeps an empty
  // frame with a title off the screen.
  if (!rewards.length) return null;
  return (
    <ReportPanel title={title}>
      <PictureGrid>
        {/* the same item may have been won twice */}
        {rewards.map((medal, i) => (
          <PictureCell key={i}>
            <Medal medal={medal} />
          </PictureCell>
        ))}
      </PictureGrid>
    </ReportPanel>
  );
}

/**
 * A medal is a disc with its count at the upper right corner and, if there is one, a caption
 * across the lower edge.
 */
function Medal({ medal }: { medal: ReportMedal }) {
  // The icon is either an avatar or a glyph, told apart by which key it has, and the disc holds
  // the matching picture. A medal without a ring colour of its own gets the tan one.
  const { icon, count, caption, ring = "#c9a35a" } = medal;
  return (
    <View style={s.medal}>
      <Disc size={70} color="#f2e3bd" rim={ring} rimWidth={4}>
        {"avatar" in icon && <Avatar avatar={icon.avatar} size={58} />}
        {"glyph" in icon && <Glyph icon={icon.glyph} size={38} />}
      </Disc>
      <View style={s.count}>
        <T display size={13} style={s.won}>
          {count}
        </T>
      </View>
      {caption && (
        <View style={s.caption}>
          <T bold size={11} numberOfLines={1} style={s.captionText}>
            {caption}
          </T>
        </View>
      )}
    </View>
  );
}

/** The treats that changed hands. */
export function LootPanel({ loot: { title, lost, res } }: { loot: Loot }) {
  // A fight can have a loot entry with nothing in it, and then no panel is drawn. Each resource
  // may be listed once, as its name serves as the key. Lost amounts are expected without a sign,
  // since the minus is put in front here: 1200 becomes "−" and the formatted number.
  if (!res.length) return null;
  return (
    <ReportPanel title={title}>
      <View style={s.loot}>
        {res.map(([resource, amount]) => (
          <View key={resource} style={s.treat}>
            <Icon name={resource} size={30} />
            <T display size={17} style={lost ? s.lost : s.won}>
              {lost ? `−${formatNumber(amount)}` : formatNumber(amount)}
            </T>
          </View>
        ))}
      </View>
    </ReportPanel>
  );
}

/**
 * The count is placed absolutely, so it takes no room and hangs 10 over the medal's right side.
 * The caption is limited to 94 and cut to one line, so a long one cannot push the neighbouring
 * medals apart.
 */
const s = StyleSheet.create({
  medal: { alignItems: "center" },
  count: {
    position: "absolute",
    top: -3,
    right: -10,
    paddingHorizontal: 5,
    borderRadius: 9,
    borderWidth: 2,
    borderColor: colors.greenDark,
    backgroundColor: colors.white,
  },
  // over the disc's lower edge
  caption: {
    marginTop: -10,
    maxWidth: 94,
    paddingHorizontal: 7,
    paddingVertical: 1,
    borderRadius: 9,
    backgroundColor: colors.woodDark,
  },
  captionText: { color: colors.white },
  loot: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 14 },
  treat: { flexDirection: "row", alignItems: "center", gap: 4 },
  won: { color: colors.greenDark },
  lost: { color: colors.redDark },
});
