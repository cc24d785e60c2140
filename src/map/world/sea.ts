/** All round the world, and where the map is not drawn yet. */
export const SEA = "#3f9bd3";
