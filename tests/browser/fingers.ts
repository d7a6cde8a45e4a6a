/** A player's fingers on the page: moves of solutions as real pointer events. */
import type { Move } from '../../src/common/contract.ts';
import type { OpenPage } from './page.ts';

type Place = readonly [x: number, y: number];

/** What a page opened with `?driver` offers. */
interface Offered {
  game: {
    services: never;
    stage: { width: number; height: number; time: number };
    Driver: new (game: never, ticker: () => Promise<void>) => Seer;
  };
  seer?: Seer;
  /** Where the thing to touch next was seen last. */
  seen?: { name: string; time: number; at: Place };
}
interface Seer {
  find(path: string): { visible: boolean; text: string } | undefined;
  node(path: string): Seen | undefined;
  placeOf(path: string, at?: Place): { x: number; y: number };
  reach(path: string, at?: Place): { x: number; y: number };
}
interface Seen {
  components: { isReady?: boolean; phase?: { isOpen: boolean } }[];
  drawn?: { text: string };
}

/** Slow machines run the game slower than a clock on the wall; only a game that stands still uses all of this. */
const PATIENCE = { timeout: 120_000, polling: 50 };

/** Lets game time pass. */
export async function pass(page: OpenPage, seconds: number): Promise<void> {
  const end = await page.evaluate((time) => (globalThis as unknown as Offered).game.stage.time + time, seconds);
  await page.waitForFunction((time) => (globalThis as unknown as Offered).game.stage.time >= time, end, PATIENCE);
}

/**
 * Where a node is on the page; a place in its own space, or its middle.
 * One that is to be touched is waited for until it stands still and nothing hides or covers it.
 */
async function placeOf(page: OpenPage, path: string, at?: Place, isTouched = false): Promise<Place> {
  const found = await page.waitForFunction(
    ([name, inside, reaches]) => {
      const offered = globalThis as unknown as Offered;
      const { game } = offered;
      offered.seer ??= new game.Driver(game.services, async () => {});
      try {
        const place = reaches ? offered.seer.reach(name, inside) : offered.seer.placeOf(name, inside);
        const scale = innerWidth / game.stage.width;
        const at = [innerWidth / 2 + place.x * scale, innerHeight / 2 - place.y * scale] as const;
        if (!reaches) return at;
        const { seen } = offered;
        const { time } = game.stage;
        if (seen?.name === name && seen.time === time) return undefined;
        offered.seen = { name, time, at };
        const isStill = seen?.name === name && Math.hypot(at[0] - seen.at[0], at[1] - seen.at[1]) < 1;
        return isStill && at;
      } catch {
        return undefined;
      }
    },
    [path, at, isTouched] as const,
    PATIENCE,
  );
  return (await found.jsonValue()) as Place;
}
const reach = (page: OpenPage, path: string, at?: Place): Promise<Place> => placeOf(page, path, at, true);

/** Waits until a node can be seen. */
export const appears = (page: OpenPage, path: string): Promise<unknown> =>
  page.waitForFunction(
    (name) => {
      const offered = globalThis as unknown as Offered;
      const { game } = offered;
      // Until the game is there, the page's element of that id answers.
      if (!game?.Driver) return false;
      offered.seer ??= new game.Driver(game.services, async () => {});
      return offered.seer.find(name)?.visible;
    },
    path,
    PATIENCE,
  );

/** Waits until a level takes touches: its pictures may have to be made first. */
export const begins = (page: OpenPage, stage: number): Promise<unknown> =>
  page.waitForFunction(
    (name) => {
      const level = (globalThis as unknown as Offered).seer?.node(name)?.components[0];
      return level?.isReady && level.phase?.isOpen;
    },
    `kelta_vok_level${stage}`,
    PATIENCE,
  );

export const textOf = (page: OpenPage, path: string): Promise<string | undefined> =>
  page.evaluate((name) => (globalThis as unknown as Offered).seer?.find(name)?.text, path);

/** Gives a label another text, as the game does. */
export const write = (page: OpenPage, path: string, text: string): Promise<void> =>
  page.evaluate(
    ([name, words]) => {
      const offered = globalThis as unknown as Offered;
      const { game } = offered;
      offered.seer ??= new game.Driver(game.services, async () => {});
      const label = offered.seer.node(name)?.drawn;
      if (!label) throw new Error(`'${name}' shows no text`);
      label.text = words;
    },
    [path, text] as const,
  );

async function stroke(page: OpenPage, places: readonly Place[], seconds = 0.05): Promise<void> {
  const [first, ...rest] = places;
  if (!first) return;
  await page.mouse.move(...first);
  await page.mouse.down();
  for (const place of rest) {
    await page.mouse.move(...place, { steps: 8 });
  }
  await pass(page, seconds);
  await page.mouse.up();
}

export const tap = async (page: OpenPage, path: string): Promise<void> => stroke(page, [await reach(page, path)]);

/** Plays moves one after the other; those that depend on the level's luck cannot be played from outside. */
export async function play(page: OpenPage, moves: readonly Move[]): Promise<void> {
  for (const move of moves) {
    if (move.do === 'wait') await pass(page, move.seconds);
    else if (move.do === 'tap')
      for (let i = 0; i < (move.times ?? 1); i++) await stroke(page, [await reach(page, move.on, move.at)], move.hold);
    else if (move.do === 'drag')
      await stroke(page, [await reach(page, move.on, move.grip), await placeOf(page, move.to, move.at)]);
    else if (move.do === 'swipe') {
      const [x, y] = await reach(page, move.on);
      const scale = await page.evaluate(() => innerWidth / (globalThis as unknown as Offered).game.stage.width);
      await stroke(page, [
        [x, y],
        [x + move.by[0] * scale, y - move.by[1] * scale],
      ]);
    } else throw new Error(`'${move.do}' is not for fingers on the page`);
    await pass(page, 0.06);
  }
}
