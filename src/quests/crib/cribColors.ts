/** The night over the Royal Crib, from the top down, and what is written on it. */
export const NIGHT = ["#2b1450", "#4a1a52", "#1a0f33"] as const;
export const PALE = "#cdb8ee";
export const GOLD = "#ffd76a";
