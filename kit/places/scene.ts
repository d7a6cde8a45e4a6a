/** Scenes: a place with things in it, in the light of its hour and weather; and two places in one picture. */
import { footOf, pointOn, type Rest, type Resting, restOf, type Tops } from '../../src/engine/tops.ts';
import {
  at,
  clipTo,
  type Drawing,
  fill,
  framed,
  INK,
  type Nested,
  NOTHING,
  type Paint,
  type Part,
  type Placing,
  path,
  rod,
  stack,
  topsOf,
  whereSolid,
} from '../draw/index.ts';
import { FRAMES, type Piece, type Place, type PlaceSize } from './place.ts';
import { within } from './setting.ts';
import { darkness, lightOver } from './time.ts';
import { covered, faded } from './wear.ts';
import { falling, fogBanks } from './weather.ts';

export interface Put extends Drawing {
  /** Name of the place's piece that hides it. */
  behind?: string;
  /** Ends where that piece ends: for who stands behind a counter or lies under a cover. */
  cut?: boolean;
  /** Drawn above the darkness of a night scene. */
  lit?: boolean;
  /** What it stands on. */
  rest?: Rest | undefined;
}

export type PutOptions = Placing & Pick<Put, 'behind' | 'cut' | 'lit'>;

/**
 * Puts a thing into a scene: onto something that is there, `put(prop('cat', 90), on('table', 0.3))`, or with its origin at (x, y)
 * from the upper left corner.
 */
export function put(thing: Drawing, onto: Resting, options?: PutOptions): Put;
export function put(thing: Drawing, x: number, y: number, options?: PutOptions): Put;
export function put(thing: Drawing, where: number | Resting, ...more: (number | PutOptions | undefined)[]): Put {
  const isPlace = typeof where === 'number';
  const [x, y] = isPlace ? [where, Number(more[0])] : where;
  const { behind, cut, lit, ...placing } = ((isPlace ? more[1] : more[0]) ?? {}) as PutOptions;
  return { ...at(thing, x, y, placing), behind, cut, lit, rest: isPlace ? undefined : restOf(where) };
}

/** The thing with its foot where it is to stand. */
function rested(thing: Put, tops: Tops, place: string): Put {
  const { rest, behind, cut, lit, x, y, width, height } = thing;
  if (!rest) return thing;
  const point = pointOn(tops[rest.what] ?? [], rest);
  if (!point)
    throw new Error(`nothing stands on "${rest.what}" in the ${place}; there are: ${Object.keys(tops).join(', ')}`);
  const [left, up] = footOf(width, height, { x: -x / width, y: (y + height) / height });
  return { ...at(thing, point[0] - x - left, point[1] - y - height + up), behind, cut, lit };
}

/** Only what lies above a height. */
function upTo(thing: Drawing, foot: number): Drawing {
  const { x, y, width } = thing;
  return foot > y ? clipTo(thing, path`M${x},${y}h${width}V${foot}h${-width}z`) : NOTHING;
}

/** A place with things in it, cut to its frame. The origin is the middle, so that a node at (0, 0) fills the screen. */
export function scene(where: Place, ...things: (Put | Part)[]): Drawing {
  const { width, height, scale, up } = FRAMES[where.size];
  const tops = edgesOf(where);
  const placed = things
    .filter((thing): thing is Put => Boolean(thing))
    .map((thing) => (thing.rest ? rested(thing, tops, where.name) : thing));
  const hidden = placed.map((thing) => {
    const piece = thing.cut && [...where.pieces, ...where.front].find(({ name }) => name === thing.behind);
    return piece ? { ...upTo(thing, piece.drawing.y + piece.drawing.height - 12), behind: thing.behind } : thing;
  });
  const withHidden = (pieces: Piece[]) =>
    pieces.flatMap(({ name, drawing }) => [...hidden.filter((thing) => thing.behind === name), drawing]);
  const bare = new Set<Drawing>(hidden);
  const known = new Set([...where.pieces, ...where.front].map((piece) => piece.name));
  const lost = placed.find((thing) => thing.behind && !known.has(thing.behind));
  if (lost)
    throw new Error(`nothing can hide behind "${lost.behind}": the ${where.name} shows ${[...known].join(', ')}`);
  const { time } = where.setting;
  const area = path`M0,0h${width}v${height}h${-width}z`;
  const [lampX, lampY] = where.lamp ?? [width / 2, (up + 60) * scale];
  const weather = within(where.setting, () => stack(falling(width, height, scale), fogBanks(width, height, 0.62, 0.4)));
  const [wall, ...before] = [
    where.back,
    covered(withHidden(where.pieces), where.lying, bare),
    faded(area, where.setting),
    placed.filter((thing) => !thing.behind && !thing.lit),
    covered(withHidden(where.front), where.lying, bare),
  ] as const;
  const seen = stack(
    wall,
    before,
    (where.outdoors || where.setting.weather === 'sea') && weather,
    lightOver(area, where.setting, where.outdoors),
    where.beams,
    time === 'dark' && darkness(lampX, lampY, 330 * scale),
    where.lights,
  );
  const drawn = stack(
    where.panes ? whereSolid(seen, stack(wall, before)) : seen,
    placed.filter((thing) => thing.lit),
  );
  const shown = { ...clipTo(drawn, area), tops: { ...drawn.tops, ...tops } };
  return framed(at(shown, -width / 2, -height / 2), -width / 2, -height / 2, width, height);
}

/** What is seen of a picture at the start, as shares of its width. */
const SEEN = [0.156, 0.844] as const;
/** And how much of it below the floor line. */
const NEAR = { picture: 208, half: 208, full: 350 } as const;

/** The upper edges of a place's pieces by their names, and its floor. */
function edgesOf({ pieces, front, size }: Place): Tops {
  const { width, scale, up } = FRAMES[size];
  const [left, right] = SEEN;
  const wide = size === 'half' ? [0, width] : [width * left, width * (right - left)];
  const floor = [wide[0] ?? 0, (up + 24) * scale, wide[1] ?? width, (NEAR[size] - 24) * scale] as const;
  return {
    floor: [floor],
    ...Object.fromEntries([...pieces, ...front].map(({ name, drawing }) => [name, topsOf(drawing)])),
  };
}

/** Before all else a colour may stand that fills the picture. */
type OwnParts = readonly [ground?: Paint | Nested, ...parts: Nested[]];

/** A scene without any place, drawn from its upper left corner: `ownScene('#FFB48C', sofa, …)`. What reaches beyond 1000 × 780 is cut. */
export const ownScene = (...parts: OwnParts): Drawing => cutToFrame('picture', parts);

/** The same for a whole screen, 1000 × 1750; at the start x 125 to 875 and y 420 to 1344 are seen. */
export const ownScreen = (...parts: OwnParts): Drawing => cutToFrame('full', parts);

function cutToFrame(size: PlaceSize, [ground, ...parts]: OwnParts): Drawing {
  const { width, height } = FRAMES[size];
  const frame = path`M0,0h${width}v${height}h${-width}z`;
  const isPaint = (one: typeof ground): one is Paint => typeof one === 'string' || (!!one && 'id' in one);
  const drawn = clipTo(stack(ground && isPaint(ground) ? fill(frame, ground) : (ground as Nested), parts), frame);
  return framed(at(drawn, -width / 2, -height / 2), -width / 2, -height / 2, width, height);
}

/** Two scenes of half places in one picture of full width, cut by a line: `sideBySide(scene(place('kitchen', { size: 'half' })), …)`. */
export function sideBySide(left: Drawing, right: Drawing, colour = '#FFF6E3'): Drawing {
  const { width, height } = FRAMES.half;
  const bar = (half: number) => path`M${-half},${-height / 2}h${half * 2}v${height}h${-half * 2}z`;
  return framed(
    stack(at(left, -width / 2, 0), at(right, width / 2, 0), fill(bar(11), INK), fill(bar(6.5), colour)),
    -width,
    -height / 2,
    2 * width,
    height,
  );
}

export interface CutOptions {
  /** Degrees by which the line leans to the right. */
  turn?: number;
  /** Where it crosses the middle of the picture, from its left edge (0) to its right one (1). */
  along?: number;
  colour?: string;
}

/** Two scenes of one size in one picture, cut by a slanting line: `cutAcross(scene(place('kitchen')), scene(place('beach')), { turn: 14 })`. */
export function cutAcross(
  left: Drawing,
  right: Drawing,
  { turn = 12, along = 0.5, colour = '#FFF6E3' }: CutOptions = {},
): Drawing {
  const { x, y, width, height } = left;
  const middle = x + width * along;
  const lean = (Math.tan((turn * Math.PI) / 180) * height) / 2;
  const [top, foot] = [middle + lean, middle - lean];
  const way = path`M${top},${y}L${foot},${y + height}`;
  const half = clipTo(right, path`M${top},${y}L${foot},${y + height}H${x + width * 2}V${y}z`);
  const whole = path`M${x},${y}h${width}v${height}h${-width}z`;
  const drawn = clipTo(stack(left, half, rod(way, colour, 13)), whole);
  return framed(drawn, x, y, width, height);
}

export interface Spot {
  /** Middle of the piece, from the scene's middle, y up: as nodes are placed. */
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where the place's own pieces lie, for touch areas. */
export function spots(where: Place): Record<string, Spot> {
  const frame = FRAMES[where.size];
  const round = Math.round;
  return Object.fromEntries(
    [...where.pieces, ...where.front].map(({ name, drawing: { x, y, width, height } }) => [
      name,
      {
        x: round(x + width / 2 - frame.width / 2),
        y: round(frame.height / 2 - y - height / 2),
        width: round(width),
        height: round(height),
      },
    ]),
  );
}
