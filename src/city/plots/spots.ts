import type { OpenCityWindow } from "../cityWindow";

/** What everything that stands on a plot is told. */
export type SpotProps = {
  id: string;
  spot: number;
  /** The plot's foot point. */
  x: number;
  base: number;
  /** The layout's measure for pictures on plots. */
  width: number;
  cityW: number;
  onOpen: OpenCityWindow;
};
