/** Watches a level while it is played, and takes none of the player's time: what was seen is kept, and painted later. */
import type { Move } from '../../src/common/contract.ts';
import { Component } from '../../src/engine/scene/Component.ts';
import type { Node } from '../../src/engine/scene/Node.ts';
import { nameOfMove, reasonOf } from '../../src/testing/Driver.ts';
import type { Played } from '../../src/testing/play.ts';
import { type Layer, layersOf } from './layers.ts';

/** What the game showed at one moment. */
export interface Moment {
  /** Seconds since the player began. */
  time: number;
  layers: readonly Layer[];
  /** Lines spoken since the moment before it. */
  lines: readonly string[];
}

export interface Step extends Moment {
  title: string;
}

export interface Watched {
  /** One moment for every gesture, when its answer can be seen, and more where much happens before the next one. */
  steps: readonly Step[];
  /** From the gesture that decides until the win is shown or the level begins again, close together. */
  ending: readonly Moment[];
  /** When the last words stand and nothing of the shell lies over them. */
  last: Moment;
  over: 'won' | 'lost' | undefined;
  /** A move that could not be made, and why. */
  fault?: string;
}

/** Seconds after which most answers stand. */
const ANSWERED = 0.6;
/** What follows so soon in one move belongs to the same gesture: the picture is moved, then tapped. */
const AT_ONCE = 0.25;
/** Seconds in which so much happens that one picture does not tell it. */
const LONG = 3;
/** Seconds between the moments of an ending, and before it is known to be one. */
const CLOSE = 0.1;
const LOOSE = 0.5;
/** By then every ending has come. */
const LATEST = 30;
/** Share of their time after which the last words are looked at. */
const READ = 0.8;

class Watcher extends Component {
  onTick: (seconds: number) => void = () => {};

  override lateUpdate(dt: number): void {
    this.onTick(dt);
  }
}

/** Plays the moves; before each one, so many seconds pass at least since the one before it. */
export async function watch(
  g: Played,
  level: () => Node | undefined,
  moves: readonly Move[],
  breath = ANSWERED,
): Promise<Watched> {
  const { root } = g.game.stage;
  const steps: Step[] = [];
  let ending: Moment[] = [];
  let now = 0;
  /** Seconds at which the gesture before ended, and the picture of its answer, which is still to come. */
  let touched = Number.NEGATIVE_INFINITY;
  let awaited: { title: string; move: number } | undefined;
  /** When the win was told, and when the last line began. */
  let won: number | undefined;
  let spoken = 0;

  const { history } = g.host.sound;
  /** Keeps moments of one kind, each with what was said since the one before it. */
  const keeper = () => {
    let heard = 0;
    return (): Moment => {
      const lines = history.slice(heard).flatMap(({ folder, name }) => (folder === undefined ? [name] : []));
      heard = history.length;
      return { time: now, layers: layersOf(root), lines };
    };
  };
  const [stepNow, endingNow] = [keeper(), keeper()];
  const take = (title: string) => {
    steps.push({ title, ...stepNow() });
    awaited = undefined;
  };
  const over = () => (g.events('winShown').length ? 'won' : g.events('lost').length ? 'lost' : undefined);
  const isDecided = () => g.events('decided').length > 0;

  const watcher = root.add(Watcher);
  watcher.onTick = (dt) => {
    if (over()) return;
    now += dt;
    if (g.events('won').length) won ??= now;
    if (awaited && now >= touched + ANSWERED) take(awaited.title);
    if (ending.length && now < (ending.at(-1)?.time ?? 0) + (isDecided() ? CLOSE : LOOSE)) return;
    const moment = endingNow();
    if (moment.lines.length) spoken = now;
    ending.push(moment);
  };

  const make = async (move: Move, index: number): Promise<void> => {
    if (move.do === 'wait') return g.run(move.seconds);
    if (move.do === 'depends') {
      const node = level();
      for (const one of node ? move.moves(node) : []) await make(one, index);
      return;
    }
    if (over()) throw new Error(`the level is ${over()} before it`);
    const isBeginning = awaited?.move === index && now < touched + AT_ONCE;
    if (awaited && !isBeginning) take(awaited.title);
    else if (!awaited && now > (steps.at(-1)?.time ?? now) + LONG) take(`${(now - touched).toFixed(1)} s later`);
    if (!isDecided()) ending = [{ ...endingNow(), time: now }];
    const title = `${index + 1} ${nameOfMove(move)}`;
    awaited = undefined;
    await g.move(move, level);
    touched = now;
    awaited = { title, move: index };
  };

  let fault: string | undefined;
  for (const [i, move] of moves.entries()) {
    if (move.do !== 'wait' && now < touched + breath) await g.run(touched + breath - now);
    await make(move, i).catch((error: unknown) => {
      fault = `${i + 1} ${nameOfMove(move)}: ${reasonOf(error)}`;
    });
    if (fault) break;
  }
  await g.until(() => Boolean(fault || over()), LATEST).catch(() => {});
  const end = ending.at(-1) ?? endingNow();
  watcher.enabled = false;
  const { lines } = stepNow();
  if (awaited) steps.push({ ...end, title: awaited.title, lines: [] });

  // The tick may come with the last words, or when they have been said.
  const began = Math.max(spoken, ending[0]?.time ?? 0);
  const until = won !== undefined && won > began + ANSWERED ? won : end.time;
  const last = ending.findLast(({ time }) => time <= began + (until - began) * READ) ?? end;
  steps.push({ ...(fault ? end : last), title: fault ?? 'end', lines });
  return { steps, ending, last, over: over(), ...(fault === undefined ? {} : { fault }) };
}
