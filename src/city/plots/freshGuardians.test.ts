/*
 * Calls share the module's memory of seen guardians, so the order of the looks below is part of
 * the test.
 */
import { freshGuardians, noteGuardians } from "./freshGuardians";

test("only guardians that open later are new, and only once", () => {
  const look = (...spots: number[]) => {
    const fresh = [...freshGuardians(spots)];
    noteGuardians(spots);
    return fresh;
  };
  expect(look(3, 4, 5)).toEqual([]);
  expect(look(3, 4, 5, 6, 7, 8)).toEqual([6, 7, 8]);
  expect(look(6)).toEqual([]);
  expect(look(3, 9)).toEqual([9]);
});
