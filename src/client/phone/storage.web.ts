const memory = new Map<string, string>();

/** For pages that may not store anything: the values live as long as the page. */
const pageMemory = {
  getItem: (key: string) => memory.get(key) ?? null,
  setItem: (key: string, value: string) => void memory.set(key, value),
  removeItem: (key: string) => void memory.delete(key),
};

function openStore() {
  try {
    return globalThis.localStorage ?? pageMemory;
  } catch {
    return pageMemory;
  }
}

const store = openStore();

export const tokenStorage = {
  get: async (key: string): Promise<string | null> => store.getItem(key),
  set: async (key: string, value: string): Promise<void> => store.setItem(key, value),
  remove: async (key: string): Promise<void> => store.removeItem(key),
};
