/** Asks again for what did not load, as long as somebody waits for it. */
import { game } from '../services.ts';

/** Seconds between two tries. */
const RETRY = 3;

/** What the request brings in the end; nothing once nobody waits any more. */
export async function persist<T>(ask: () => Promise<T>, isWanted: () => boolean): Promise<T | undefined> {
  while (isWanted()) {
    try {
      return await ask();
    } catch (error) {
      game.host.log('warn', `it is asked for again: ${error instanceof Error ? error.message : error}`);
      await new Promise<void>((resolve) => game.stage.root.after(RETRY, resolve));
    }
  }
  return undefined;
}
