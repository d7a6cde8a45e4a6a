/** Names what weakens a level, with the number behind it. */
import { ReplyDuelLevel } from '../../common/word/ReplyDuelLevel.ts';
import type { HeadlessOptions } from '../HeadlessHost.ts';
import { type LevelFolder, rowOf, solutionOf } from '../levels.ts';
import { openLevel } from '../play.ts';
import { blindTaps } from './blind.ts';
import { readableButtons } from './buttons.ts';
import { watchEnding } from './ending.ts';
import { peopleInLine } from './people.ts';
import type { Weakness } from './weakness.ts';

export interface WeakReport {
  id: number;
  weak: Weakness[];
}

/** Seconds of a level without a clock of the shell. */
const CLOCK = 90;
/** Seconds after the last move within which a level ends. */
const END = 60;

/** Plays it once to the win, and a search also blindly. */
export async function weakLevel(folder: LevelFolder, host: Promise<HeadlessOptions>): Promise<WeakReport> {
  const options = await host;
  const played = await openLevel(folder.id, options);
  const { g, levels, level, component } = played;
  const weak = [...peopleInLine(level), ...(component instanceof ReplyDuelLevel ? readableButtons(component) : [])];
  const ending = watchEnding(played);
  const isShown = () => g.events('winShown').length > 0;
  // A level that cannot be won is a matter of the checks.
  await g.play((await solutionOf(folder)).win, () => levels.level).catch(() => {});
  await g.until(isShown, END).catch(() => {});
  weak.push(...ending());
  const { countDown = CLOCK } = (await rowOf(folder)) ?? {};
  weak.push(...(await blindTaps(await openLevel(folder.id, options), countDown)));
  return { id: folder.id, weak };
}
