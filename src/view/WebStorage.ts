/** Saves in the browser's local storage; without one (blocked, private window) reads find nothing and writes throw. */
import type { Storage } from '../engine/host.ts';

/** The page's own storage; `prefix` keeps several games on one address apart. */
export function webStorage(prefix = ''): Storage {
  const read = <T>(ask: (store: globalThis.Storage) => T, otherwise: T): T => {
    try {
      return ask(localStorage);
    } catch {
      return otherwise;
    }
  };
  return {
    get: (key) => read((store) => store.getItem(prefix + key), null),
    set: (key, value) => localStorage.setItem(prefix + key, value),
    remove: (key) => localStorage.removeItem(prefix + key),
    keys: () =>
      read((store) => Object.keys(store), [])
        .filter((key) => key.startsWith(prefix))
        .map((key) => key.slice(prefix.length)),
  };
}
