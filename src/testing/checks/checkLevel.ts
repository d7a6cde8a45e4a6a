/** Everything that one level has to hold, from its own data: each fault in words that its writer can act on. */
import type { Move } from '../../common/contract.ts';
import { reasonOf } from '../Driver.ts';
import type { HeadlessOptions } from '../HeadlessHost.ts';
import { type LevelFolder, solutionOf, textsOf } from '../levels.ts';
import { openLevel, type PlayedLevel } from '../play.ts';

export interface LevelReport {
  id: number;
  family: string;
  title: string;
  opens: boolean;
  solved: boolean;
  /** Game time from the first move to the end. */
  seconds: number;
  /** All faults. */
  missing: string[];
}

/** Seconds after the last move within which a level has to end. */
const PATIENCE = 60;

export async function checkLevel(folder: LevelFolder, options: HeadlessOptions = {}): Promise<LevelReport> {
  const { id, family } = folder;
  const title = (await textsOf(folder).catch(() => undefined))?.title ?? '';
  const report: LevelReport = { id, family, title, opens: false, solved: false, seconds: 0, missing: [] };
  const faults = new Set<string>();
  try {
    const played = await openLevel(id, options);
    report.opens = true;
    const { win, lose = [] } = await solutionOf(folder);
    const { found, seconds, isDone } = await playToEnd(played, win, 'won');
    report.solved = isDone;
    report.seconds = seconds;
    for (const fault of found) faults.add(fault);
    for (const [i, moves] of lose.entries()) {
      const lost = await playToEnd(await openLevel(id, options), moves, 'lost');
      for (const fault of lost.found) faults.add(`losing moves ${i + 1}: ${fault}`);
    }
  } catch (error) {
    for (const line of reasonOf(error).split('\n')) faults.add(line);
  }
  report.missing = [...faults];
  return report;
}

/** Plays moves to the ending that they promise; what went wrong before a move got stuck is named first. */
async function playToEnd(
  { g, levels }: PlayedLevel,
  moves: readonly Move[],
  promised: 'won' | 'lost',
): Promise<{ found: string[]; seconds: number; isDone: boolean }> {
  const begin = g.game.stage.time;
  const ends = () => g.events('winShown').length + g.events('lost').length;
  let stuck: string | undefined;
  await g
    .play(moves, () => levels.level)
    .catch((error: unknown) => {
      stuck = reasonOf(error);
    });
  for (let waited = 0; !stuck && waited < PATIENCE && !ends(); waited += 0.5) await g.run(0.5);
  const seconds = Math.round((g.game.stage.time - begin) * 10) / 10;
  if (!stuck) await g.run(5);
  const found = g.complaints;
  const [won, lost] = [g.events('won').length, g.events('lost').length];
  const isDone = won === Number(promised === 'won') && lost === Number(promised === 'lost');
  if (stuck) found.push(stuck);
  else if (!won && !lost) found.push(`is not ${promised}`);
  else if (!isDone) found.push(`is won ${won} times and lost ${lost} times, and should be ${promised} once`);
  return { found, seconds, isDone };
}
