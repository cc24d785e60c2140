/*
 * Taps near a walker's chest above a tile with a food node, with the guide's ring missing, on that
 * tile or far away, and checks whether the trip or the tile is meant.
 */
import { thing, trip } from "../testing";
import { placeObject } from "../things/placeObject";
import { showTrip } from "../trips/shownTrips";
import { standOn } from "./geometry";
import { tapped } from "./tapped";

const patch = { x: 105, y: 100 };
const things = [placeObject(thing({ kind: "node", subtype: "food", ...patch }), "foreign", 0)];
const passing = trip();
const trips = [showTrip(passing, { id: 7 }, [])];
const { box } = things[0];
const ground = standOn(patch);
const chest = { x: ground.x, y: ground.y - 14 };

// The third row taps 7 left of the box, still inside the ring's margin of 8.
test.each([
  ["without the guide, who walks by is meant", null, chest, { trip: passing }],
  ["in his ring, what is ringed", patch, chest, { tile: patch }],
  ["at the ring's edge, too", patch, { x: box.left - 7, y: chest.y }, { tile: patch }],
  ["far from what he means", { x: 300, y: 300 }, chest, { trip: passing }],
])("a tap on the map: %s", (_, ringed, at, means) => {
  // halfway
  expect(tapped(at, { things, trips, ringed }, 50_000)).toEqual(means);
});
