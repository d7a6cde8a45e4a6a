/** All levels as their folders tell, and what happens when their moves are played. */
import { type LevelRow, type LevelTexts, type Solution, stageOf } from '../common/contract.ts';
import type { Prefab } from '../engine/scene/prefab.ts';
import type { HeadlessOptions } from './HeadlessHost.ts';
import { openLevel, type PlayedLevel } from './play.ts';

const scenes = import.meta.glob<{ default: Prefab }>('../levels/*/*/scene.ts');
const solutions = import.meta.glob<{ default: Solution }>('../levels/*/*/solution.ts');
const texts = import.meta.glob<{ default: LevelTexts }>('../levels/*/*/texts.ts');
const rows = import.meta.glob<{ default: LevelRow }>('../levels/*/*/row.ts');

export interface LevelFolder {
  /** Stage id: negative, but for the three quiz levels. */
  id: number;
  family: string;
  /** Path of the folder as the module map names it. */
  path: string;
}

/** Every level folder, by family and number. */
export const levelFolders: readonly LevelFolder[] = Object.keys(scenes).map((file) => {
  const path = file.slice(0, -'/scene.ts'.length);
  const [number = '', family = ''] = path.split('/').reverse();
  return { id: stageOf(number), family, path };
});

export async function solutionOf({ path }: LevelFolder): Promise<Solution> {
  return (await solutions[`${path}/solution.ts`]?.())?.default ?? { win: [] };
}

export async function textsOf({ path }: LevelFolder): Promise<LevelTexts | undefined> {
  return (await texts[`${path}/texts.ts`]?.())?.default;
}

export async function rowOf({ path }: LevelFolder): Promise<LevelRow | undefined> {
  return (await rows[`${path}/row.ts`]?.())?.default;
}

/** What happened when a list of moves was played. */
export interface Outcome extends PlayedLevel {
  won: number;
  shown: number;
  lost: number;
  /** Game time from the first move to the ending. */
  seconds: number;
}

/** Plays moves on a fresh level and waits for its ending, at most a minute after the last move. */
export async function playMoves(
  folder: LevelFolder,
  moves: Solution['win'],
  options?: HeadlessOptions,
): Promise<Outcome> {
  const played = await openLevel(folder.id, options);
  const { g, levels } = played;
  const begin = g.game.stage.time;
  const ended = () => g.events('winShown').length + g.events('lost').length > 0;
  await g.play(moves, () => levels.level);
  for (let waited = 0; waited < 60 && !ended(); waited += 0.5) await g.run(0.5);
  const seconds = Math.round((g.game.stage.time - begin) * 10) / 10;
  await g.run(5);
  return {
    ...played,
    won: g.events('won').length,
    shown: g.events('winShown').length,
    lost: g.events('lost').length,
    seconds,
  };
}
