import type { BiomeShares } from "@/client/records/buddies";
import { BIOME_INFO, BIOMES } from "@/rules";
import { finePercent } from "@/ui/text/format";
import { colors } from "@/ui/theme";
import { Fact } from "../Facts";

type Props = {
  shares: BiomeShares;
  /** What a line says of a biome. */
  label: (biome: string) => string;
  /** The most that counts in each biome. */
  cap?: number;
};

/** What buddies give in every biome. */
export function BiomeStats({ shares, label, cap }: Props) {
  return BIOMES.map((biome) => (
    <Fact
      key={biome}
      icon={BIOME_INFO[biome].emoji}
      label={label(BIOME_INFO[biome].name)}
      value={finePercent(shares[biome] ?? 0, 2)}
      color={colors.grassLight}
      note={cap === undefined ? undefined : `Max ${finePercent(cap, 2)} (Buddy Clubhouse)`}
    />
  ));
}
