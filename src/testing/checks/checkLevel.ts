/** Everything that one level has to hold, from its own data: each fault in words that its writer can act on. */
import type { Move } from '../../common/contract.ts';
import type { SceneLevel } from '../../common/level/SceneLevel.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { reasonOf } from '../Driver.ts';
import type { HeadlessOptions } from '../HeadlessHost.ts';
import { type LevelFolder, solutionOf, textsOf } from '../levels.ts';
import { openLevel, type PlayedLevel } from '../play.ts';
import { idleDeeds, unaskedDeeds } from './deeds.ts';
import { FINGER, roomFor, tooSmall } from './fingers.ts';
import { idleTips, optionsOf, unknownNames, unsaidLines, watchNames } from './names.ts';
import { strangeOptions } from './options.ts';
import { emptyPictures, Sight } from './sight.ts';
import { textFaults, wordless } from './texts.ts';
import { followTips, tooEarly } from './tips.ts';
import { playWildly } from './wild.ts';

/**
 * Filled in step by step by `checkLevel`, so after an error each field holds what was known by
 * then. A level that fails to open still has its id, its family and the reason under `missing`.
 */
export interface LevelReport {
  id: number;
  family: string;
  title: string;
  /**
   * True as soon as the level has opened, whatever the later checks find.
   */
  opens: boolean;
  /**
   * Tells of the winning moves alone: won exactly once and not lost. Faults from losing moves or
   * wild play leave it true.
   */
  solved: boolean;
  /** Game time from the first move to the end. */
  seconds: number;
  /** All faults. */
  missing: string[];
}

/** Seconds after the last move within which a level has to end. */
const PATIENCE = 60;
/** Shares of the solution after which impatient fingers come. */
const WILD = [0, 0.4, 0.8];

/** `onTouch` is told of everything that the winning moves touch, just before. */
export async function checkLevel(
  folder: LevelFolder,
  host: Promise<HeadlessOptions>,
  onTouch?: (node: Node) => void,
): Promise<LevelReport> {
  const { id, family } = folder;
  const report: LevelReport = { id, family, title: '', opens: false, solved: false, seconds: 0, missing: [] };
  // Keeps the order of finding and drops repeats. The place is part of the comparison, so one
  // fault can stand once for the winning moves and once more for 'losing moves 1: '.
  const note = (found: readonly string[], where = '') => {
    for (const fault of found) if (!report.missing.includes(where + fault)) report.missing.push(where + fault);
  };
  try {
    // Awaited inside the `try`, so that a host that cannot be made becomes a fault in the report
    // and not a rejection.
    const options = await host;
    const texts = await textsOf(folder);
    report.title = texts?.title ?? '';
    const { win, lose = [] } = await solutionOf(folder);
    if (!win.length) note(['it has no solution']);
    let doubles = (): string[] => [];
    let sight: Sight | undefined;
    // The watchers go in through the callback while the level is being opened, but their findings
    // are read only after the winning moves, when they have seen the whole game.
    const played = await openLevel(id, options, (level) => {
      doubles = watchNames(level);
      sight = level.add(Sight);
    });
    report.opens = true;
    sight?.look();
    const level = played.component as SceneLevel;
    if (level.levelID !== id) note([`its scene has the id ${level.levelID}`]);
    // From here to the first move the level is looked at as it opens; playing it changes its
    // nodes.
    note(await unknownNames(level, played.g.host.sound));
    note([...idleDeeds(level), ...unaskedDeeds(level), ...emptyPictures(level.node)]);
    // Ids can be negative while folders bear the bare number: -21870 is looked up as 21870. Node
    // names are handed over so that they are not taken for misspelt options.
    note(await strangeOptions(`${family}/${Math.abs(id)}`, new Set(level.node.named().map(({ key }) => key))));
    if (texts) note([...textFaults(texts), ...wordless(level), ...tooEarly(optionsOf(level), texts.tips)]);
    note(await cardFaults(played, id));

    const end = await playToEnd(played, win, 'won', onTouch);
    report.solved = end.isDone;
    report.seconds = end.seconds;
    note([...end.found, ...doubles(), ...(sight?.faults() ?? [])]);
    const games = [played.g];
    // Each list of losing moves gets a fresh level, because an ended one cannot be played on. The
    // games are kept for the lines that were spoken in them.
    for (const [i, moves] of lose.entries()) {
      const other = await openLevel(id, options);
      games.push(other.g);
      note((await playToEnd(other, moves, 'lost')).found, `losing moves ${i + 1}: `);
    }
    // What follows builds on a solution that works; without one it would only repeat the same
    // failure.
    if (!end.isDone) return report;
    note(idleTips(level));
    note(await followTips(await openLevel(id, options), win));
    for (const share of WILD) {
      // With a solution of 7 moves the wild play begins after 0, 3 and 6 of them.
      const begun = Math.round(win.length * share);
      const other = await openLevel(id, options);
      games.push(other.g);
      note(await playWildly(other, win, begun), `after ${begun} moves and wild play: `);
    }
    // Spoken lines stand in the history by their text, so a line counts as said if it was heard in
    // the winning, a losing or a wild game.
    note(unsaidLines(level, new Set(games.flatMap(({ host }) => host.sound.history.map(({ name }) => name)))));
  } catch (error) {
    note(reasonOf(error).split('\n'));
  }
  return report;
}

/** The card in the stage list takes its picture from the stage's own folder. */
async function cardFaults({ g }: PlayedLevel, id: number): Promise<string[]> {
  // A list that cannot be read counts like a list without a banner.
  const list = await g.host.assets.pictures(`f${Math.abs(id)}`).catch(() => undefined);
  return list?.pictures.banner ? [] : ["its card has no picture: 'banner' in its own pictures.ts"];
}

/** Plays moves to the ending that they promise; what went wrong before a move got stuck is named first. */
async function playToEnd(
  { g, levels }: PlayedLevel,
  moves: readonly Move[],
  promised: 'won' | 'lost',
  onTouch?: (node: Node) => void,
): Promise<{ found: string[]; seconds: number; isDone: boolean }> {
  const begin = g.game.stage.time;
  // Waits for 'winShown', not 'won', so the measured time includes whatever comes between the two.
  const ends = () => g.events('winShown').length + g.events('lost').length;
  const found = new Set<string>();
  // Room is measured at the very place of the touch, since a thing may be free in one spot and
  // covered in another. Small things are looked for again at every touch, because moves can bring
  // new ones.
  g.onTouch = (node, place) => {
    onTouch?.(node);
    const room = roomFor(node, place);
    if (room < FINGER) found.add(`${node.key} is covered or too small: a finger has ${room} of ${FINGER}`);
    for (const fault of levels.level ? tooSmall(levels.level) : []) found.add(fault);
  };
  let stuck: string | undefined;
  await g
    .play(moves, () => levels.level)
    .catch((error: unknown) => {
      // Kept instead of thrown, so that the faults found on the way are still reported, and ahead
      // of this one.
      stuck = reasonOf(error);
    });
  for (let waited = 0; !stuck && waited < PATIENCE && !ends(); waited += 0.5) await g.run(0.5);
  const seconds = Math.round((g.game.stage.time - begin) * 10) / 10;
  // Runs on after the time is taken, so that a second ending that comes late is counted too
  // without making the game longer in the report.
  if (!stuck) await g.run(5);
  const [won, lost] = [g.events('won').length, g.events('lost').length];
  // For 'won' this asks for one win and no loss, for 'lost' the reverse. Two wins give 'is won 2
  // times and lost 0 times, and should be won once'.
  const isDone = won === Number(promised === 'won') && lost === Number(promised === 'lost');
  for (const line of g.complaints) found.add(line);
  if (stuck) found.add(stuck);
  else if (!won && !lost) found.add(`is not ${promised}`);
  else if (!isDone) found.add(`is won ${won} times and lost ${lost} times, and should be ${promised} once`);
  return { found: [...found], seconds, isDone };
}
