/** The one door to the drawing library, which loads with the map and not with the app. */
export async function openCanvas() {
  const [{ MapCanvas }, { loadStudio }] = await Promise.all([
    import("./MapCanvas"),
    import("./sheets/loadStudio"),
  ]);
  return { MapCanvas, studio: await loadStudio() };
}
