import type { Looks } from "./looks";

/** The map's pictures, and a memory for what is made of them: movements that many share are recorded once. */
export type Studio = {
  looks: Looks;
  once: <Made>(name: string, make: () => Made) => Made;
};

export function makeStudio(looks: Looks): Studio {
  const known = new Map<string, unknown>();
  return {
    looks,
    once<Made>(name: string, make: () => Made) {
      if (!known.has(name)) known.set(name, make());
      return known.get(name) as Made;
    },
  };
}
