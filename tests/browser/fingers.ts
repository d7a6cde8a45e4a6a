/** A player's fingers on the page: moves of solutions as real pointer events. Who waits in vain is told why. */
import path from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { CACHE } from '../../scripts/paths.ts';
import type { Move } from '../../src/common/contract.ts';
import type { OpenPage } from './page.ts';

type Place = readonly [x: number, y: number];

/** What a page opened with `?driver` offers. */
interface Offered {
  game: {
    services: never;
    stage: {
      width: number;
      height: number;
      time: number;
      root: { walk(visit: (node: Seen) => void): void };
      touch: { nodesAt(place: { x: number; y: number }): Seen[] };
    };
    Driver: new (game: never, ticker: () => Promise<void>) => Seer;
  };
  seer?: Seer;
  /** The thing to touch next: since when it is waited for, and where it was seen last. */
  aim?: { name: string; since: number; seen?: { time: number; at: Place } };
  /** What was touched so far. */
  touched?: string[];
}
interface Seer {
  find(path: string): { visible: boolean; text: string } | undefined;
  node(path: string): Seen | undefined;
  placeOf(path: string, at?: Place): { x: number; y: number };
  reach(path: string, at?: Place): { x: number; y: number };
}
interface Seen {
  path: string;
  activeInTree: boolean;
  components: { isReady?: boolean; phase?: { isOpen: boolean } }[];
  drawn?: { text: string };
}

/** Slow machines run the game slower than a clock on the wall; only a game that stands still uses all of this. */
const PATIENCE = { timeout: 120_000, polling: 50 };
/** Seconds of game time after which a thing that cannot be touched never will be. */
const NEVER = 30;

/** Waits in the page until something holds there. */
async function until<In, Out>(page: OpenPage, what: string, holds: (given: In) => Out, given: In): Promise<Out> {
  try {
    const found = await page.waitForFunction(holds as (given: unknown) => Out, given, PATIENCE);
    return (await found.jsonValue()) as Out;
  } catch (error) {
    const reason = error instanceof Error ? error.message.split('\n')[0] : error;
    throw new Error(`waited in vain until ${what}: ${reason}\n${await stateOf(page)}`, { cause: error });
  }
}

/** How the game stands, in words and as a picture. */
async function stateOf(page: OpenPage): Promise<string> {
  const picture = path.join(CACHE, 'shots', `in-vain-${Date.now()}.png`);
  const told = page.evaluate(async () => {
    const { game, touched = [] } = globalThis as unknown as Offered;
    if (!game?.stage) return 'the game has not begun';
    const { stage } = game;
    const { time } = stage;
    await new Promise((resolve) => setTimeout(resolve, 1000));
    const levels: string[] = [];
    stage.root.walk(({ path, activeInTree, components: [first] }) => {
      if (activeInTree && first?.phase) levels.push(`${path} is ${first.phase.isOpen ? 'open' : 'closed'}`);
    });
    const top = stage.touch.nodesAt({ x: 0, y: 0 })[0]?.path;
    return [
      `game time: ${time.toFixed(1)} s, and ${(stage.time - time).toFixed(2)} s more a second later`,
      `level: ${levels.join(', ') || 'none'}`,
      `in the middle of the screen: ${top ?? 'nothing'}`,
      `touched: ${touched.join(', ') || 'nothing'}`,
    ].join('\n');
  });
  const shown = page.screenshot({ path: picture }).then(() => `picture: ${picture}`);
  const answers = [told, shown].map((answer) =>
    Promise.race([answer.catch(String), wait(15_000, 'the page does not answer')]),
  );
  return (await Promise.all(answers)).join('\n');
}

/** Lets game time pass. */
export async function pass(page: OpenPage, seconds: number): Promise<void> {
  const end = await page.evaluate((time) => (globalThis as unknown as Offered).game.stage.time + time, seconds);
  const isOver = (time: number) => (globalThis as unknown as Offered).game.stage.time >= time;
  await until(page, `${seconds} s have passed`, isOver, end);
}

/**
 * Where a node is on the page; a place in its own space, or its middle.
 * One that is to be touched is waited for until it stands still and nothing hides or covers it.
 */
async function placeOf(page: OpenPage, path: string, at?: Place, isTouched = false): Promise<Place> {
  const find = ([name, inside, reaches, never]: readonly [string, Place | undefined, boolean, number]) => {
    const offered = globalThis as unknown as Offered;
    const { game } = offered;
    const { time, width } = game.stage;
    offered.seer ??= new game.Driver(game.services, async () => {});
    if (offered.aim?.name !== name) offered.aim = { name, since: time };
    const { aim } = offered;
    try {
      const place = reaches ? offered.seer.reach(name, inside) : offered.seer.placeOf(name, inside);
      const scale = innerWidth / width;
      const at = [innerWidth / 2 + place.x * scale, innerHeight / 2 - place.y * scale] as const;
      if (reaches) {
        const { seen } = aim;
        if (seen?.time === time) return undefined;
        aim.seen = { time, at };
        if (!seen || Math.hypot(at[0] - seen.at[0], at[1] - seen.at[1]) >= 1) throw new Error(`${name} moves`);
        offered.touched = [...(offered.touched ?? []), name];
      }
      offered.aim = undefined;
      return at;
    } catch (error) {
      if (time - aim.since > never) throw error;
      return undefined;
    }
  };
  return (await until(page, `'${path}' can be touched`, find, [path, at, isTouched, NEVER] as const)) as Place;
}
const reach = (page: OpenPage, path: string, at?: Place): Promise<Place> => placeOf(page, path, at, true);

/** Waits until a node can be seen. */
export async function appears(page: OpenPage, path: string): Promise<void> {
  const isSeen = (name: string) => {
    const offered = globalThis as unknown as Offered;
    const { game } = offered;
    // Until the game is there, the page's element of that id answers.
    if (!game?.Driver) return false;
    offered.seer ??= new game.Driver(game.services, async () => {});
    return offered.seer.find(name)?.visible;
  };
  await until(page, `'${path}' can be seen`, isSeen, path);
}

/** Waits until a level takes touches: its pictures may have to be made first. */
export async function begins(page: OpenPage, stage: number): Promise<void> {
  const isOpen = (name: string) => {
    const level = (globalThis as unknown as Offered).seer?.node(name)?.components[0];
    return level?.isReady && level.phase?.isOpen;
  };
  await until(page, `level ${stage} begins`, isOpen, `kelta_vok_level${stage}`);
}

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
