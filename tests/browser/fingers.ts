/** A player's fingers on the page: moves of solutions as real pointer events. */
import type { Move } from '../../src/common/contract.ts';
import type { OpenPage } from './page.ts';

type Place = readonly [x: number, y: number];

/** What a page opened with `?driver` offers. */
interface Offered {
  game: {
    services: never;
    stage: { width: number; height: number };
    Driver: new (game: never, ticker: () => Promise<void>) => Seer;
  };
  seer?: Seer;
}
interface Seer {
  find(path: string): { visible: boolean; text: string } | undefined;
  node(path: string): Seen | undefined;
  events(name: string): unknown[][];
}
interface Seen {
  components: { isReady?: boolean; phase?: { isOpen: boolean } }[];
  drawn?: { text: string };
  box: { x: number; y: number; width: number; height: number };
  toWorld(x: number, y: number): { x: number; y: number };
}

/** Where a node is on the page; a place in its own space, or its middle. */
const placeOf = (page: OpenPage, path: string, at?: Place): Promise<Place> =>
  page.evaluate(
    ([name, inside]) => {
      const offered = globalThis as unknown as Offered;
      const { game } = offered;
      offered.seer ??= new game.Driver(game.services, async () => {});
      const node = offered.seer.node(name);
      if (!node) throw new Error(`there is no '${name}'`);
      const { x, y, width, height } = node.box;
      const place = inside ? node.toWorld(inside[0], inside[1]) : node.toWorld(x + width / 2, y + height / 2);
      const scale = innerWidth / game.stage.width;
      return [innerWidth / 2 + place.x * scale, innerHeight / 2 - place.y * scale] as const;
    },
    [path, at] as const,
  );

/** Waits until a node can be seen. */
export const appears = (page: OpenPage, path: string, seconds = 15): Promise<unknown> =>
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
    { timeout: seconds * 1000, polling: 50 },
  );

/** Waits until a level takes touches: its pictures may have to be made first. */
export const begins = (page: OpenPage, stage: number): Promise<unknown> =>
  page.waitForFunction(
    (name) => {
      const level = (globalThis as unknown as Offered).seer?.node(name)?.components[0];
      return level?.isReady && level.phase?.isOpen;
    },
    `kelta_vok_level${stage}`,
    { timeout: 20_000, polling: 50 },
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
  await page.waitForTimeout(seconds * 1000);
  await page.mouse.up();
}

export const tap = async (page: OpenPage, path: string): Promise<void> => stroke(page, [await placeOf(page, path)]);

/** Plays moves one after the other; those that depend on the level's luck cannot be played from outside. */
export async function play(page: OpenPage, moves: readonly Move[]): Promise<void> {
  for (const move of moves) {
    if (move.do === 'wait') await page.waitForTimeout(move.seconds * 1000);
    else if (move.do === 'tap')
      for (let i = 0; i < (move.times ?? 1); i++)
        await stroke(page, [await placeOf(page, move.on, move.at)], move.hold);
    else if (move.do === 'drag')
      await stroke(page, [await placeOf(page, move.on, move.grip), await placeOf(page, move.to, move.at)]);
    else if (move.do === 'swipe') {
      const [x, y] = await placeOf(page, move.on);
      const scale = await page.evaluate(() => innerWidth / (globalThis as unknown as Offered).game.stage.width);
      await stroke(page, [
        [x, y],
        [x + move.by[0] * scale, y - move.by[1] * scale],
      ]);
    } else throw new Error(`'${move.do}' is not for fingers on the page`);
    await page.waitForTimeout(60);
  }
}
