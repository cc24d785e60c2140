/*
 * Holds the intro's ground colour and its logo, which the preloading shares.
 */
import { colors } from "@/ui/theme";

export const STUDIO_BG = colors.woodDeep;

export const STUDIO_LOGO = require("../../../assets/app/studio-logo.png") as number;
