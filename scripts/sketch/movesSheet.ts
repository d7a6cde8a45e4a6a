/** One small picture for every move of a solution, each at the moment in which its answer can be seen. */
import { at, stack } from '../../kit/draw/index.ts';
import type { Move } from '../../src/common/contract.ts';
import type { Rect } from '../../src/engine/core/geometry.ts';
import type { Node } from '../../src/engine/scene/Node.ts';
import type { Played } from '../../src/testing/play.ts';
import { Canvas } from './Canvas.ts';
import { layersOf } from './layers.ts';
import { add, type Painter, put } from './Painter.ts';
import { tag } from './startSheet.ts';

/** From the task line down to the list. */
const VIEW: Rect = { x: -375, y: -470, width: 750, height: 1050 };
const SCALE = 0.36;
const COLUMNS = 6;
const CAPTION = 22;
const GAP = 8;
/** Below each picture: what is said, in two lines. */
const WORDS = 36;
const LONGEST = 18;
/** Seconds after which most answers stand. */
const ANSWERED = 0.6;
/** Seconds in which the mark of an ending has popped up, and by which it comes at the latest. */
const MARKED = 0.4;
const LATEST = 30;
const ENDINGS = ['won', 'lost'] as const;

interface Shown {
  picture: Canvas;
  title: string;
  lines: readonly string[];
}

export interface MovesShown {
  sheet: Canvas;
  /** A move that could not be made, and why. */
  fault?: string;
}

export async function movesSheet(
  g: Played,
  level: () => Node | undefined,
  moves: readonly Move[],
  painter: Painter,
): Promise<MovesShown> {
  const pictures: Shown[] = [];
  let heard = 0;
  /** Lines spoken since the picture before. */
  const said = (): string[] => {
    const { history } = g.host.sound;
    const lines = history.slice(heard).flatMap(({ folder, name }) => (folder === undefined ? [name] : []));
    heard = history.length;
    return lines;
  };
  const paint = async (title: string) => {
    const picture = await painter.paint(layersOf(g.game.stage.root), { view: VIEW, scale: SCALE, colour: 0xffffff });
    pictures.push({ picture, title, lines: said() });
  };
  const isMarked = () => ['dg', 'cw'].some((mark) => level()?.find(mark)?.active);
  /** Waits so long, or until the mark of an ending comes. */
  const endsWithin = async (seconds: number): Promise<boolean> => {
    for (let left = seconds; left > 0; left -= MARKED) {
      await g.run(Math.min(left, MARKED));
      if (g.events('decided').length && isMarked()) return true;
    }
    return false;
  };
  let fault: string | undefined;
  let isSeen = false;
  for (const [i, move] of moves.entries()) {
    const title = `${i + 1} ${nameOf(move, level())}`;
    const hasEnded = move.do === 'wait' && (await endsWithin(move.seconds));
    if (hasEnded) await g.run(MARKED);
    if (move.do !== 'wait')
      await g.move(move, level).catch((error: unknown) => {
        fault = `${title}: ${error instanceof Error ? error.message : error}`;
      });
    // A short breath shows nothing new.
    if (!hasEnded && move.do === 'wait' && move.seconds < 2 && i < moves.length - 1) continue;
    if (move.do !== 'wait') await g.run(ANSWERED);
    // What the game shows after the win is not the level's.
    if (!fault && pictures.length && g.events('winShown').length) break;
    await paint(fault ?? (hasEnded ? 'end' : title));
    isSeen = isMarked();
    const left = moves.slice(i + 1).filter((one) => one.do !== 'wait').length;
    const over = ENDINGS.find((ending) => g.events(ending).length);
    if (!fault && over && left) fault = `${title}: the level is ${over}, and ${left} moves are left`;
    if (fault) break;
  }
  // The end as the player sees it.
  for (let left = LATEST; !fault && !isSeen && left > 0; left -= MARKED) {
    const isOver = isMarked();
    await g.run(MARKED);
    if (!isOver) continue;
    if (!g.events('winShown').length) await paint('end');
    break;
  }
  return { sheet: await arrange(pictures), ...(fault === undefined ? {} : { fault }) };
}

async function arrange(pictures: readonly Shown[]): Promise<Canvas> {
  const [width, height] = [
    Math.round(VIEW.width * SCALE) + GAP,
    Math.round(VIEW.height * SCALE) + CAPTION + WORDS + GAP,
  ];
  const columns = Math.min(pictures.length, COLUMNS);
  const sheet = new Canvas(width * columns, height * Math.ceil(pictures.length / COLUMNS), 0xffffff);
  const place = (i: number) => ({ x: (i % COLUMNS) * width, y: Math.floor(i / COLUMNS) * height });
  for (const [i, { picture }] of pictures.entries()) put(sheet, picture, place(i).x, place(i).y + CAPTION);
  await add(
    sheet,
    stack(
      ...pictures.map(({ title }, i) => at(tag(title.slice(0, 34), '#3D2436', 14), place(i).x + 2, place(i).y + 16)),
      ...pictures.flatMap(({ lines }, i) =>
        inRows(lines).map((text, row) =>
          at(tag(text, '#1668C8', 14), place(i).x + 2, place(i).y + height - GAP - WORDS + 14 + row * 17),
        ),
      ),
    ),
  );
  return sheet;
}

function nameOf(move: Move, level: Node | undefined): string {
  if (move.do === 'wait') return `wait ${move.seconds}`;
  if (move.do !== 'depends') return `${move.do} ${move.on}${move.do === 'drag' ? ` → ${move.to}` : ''}`;
  const last = level && actsOf(move, level).at(-1);
  return last ? nameOf(last, level) : 'nothing to do';
}

/** What a move would do now; one that waits by asking itself again is asked three times. What follows from it may not be known yet. */
function actsOf(move: Move, level: Node, depth = 3): readonly Move[] {
  if (move.do !== 'depends') return [move];
  const acts = depth ? planned(() => move.moves(level)).flatMap((one) => actsOf(one, level, depth - 1)) : [];
  return acts.some((one) => one.do !== 'wait') ? acts.filter((one) => one.do !== 'wait') : acts;
}

function planned(moves: () => readonly Move[]): readonly Move[] {
  try {
    return moves();
  } catch {
    return [];
  }
}

/** The last two rows of what was said. */
function inRows(lines: readonly string[]): string[] {
  return lines.flatMap((line) => line.match(new RegExp(`.{1,${LONGEST}}`, 'gu')) ?? []).slice(-2);
}
