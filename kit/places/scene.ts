/** Scenes: a place with things in it, in the light of its hour and weather; and two places in one picture. */
import {
  at,
  clipTo,
  type Drawing,
  fill,
  framed,
  INK,
  NOTHING,
  type Part,
  type Placing,
  path,
  stack,
  whereSolid,
} from '../draw/index.ts';
import { FRAMES, type Piece, type Place } from './place.ts';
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
}

export type PutOptions = Placing & Pick<Put, 'behind' | 'cut' | 'lit'>;

/** Puts a thing into a scene: (x, y) from its upper left corner, where the thing's origin goes. */
export function put(thing: Drawing, x: number, y: number, { behind, cut, lit, ...placing }: PutOptions = {}): Put {
  return { ...at(thing, x, y, placing), behind, cut, lit };
}

/** Only what lies above a height. */
function upTo(thing: Drawing, foot: number): Drawing {
  const { x, y, width } = thing;
  return foot > y ? clipTo(thing, path`M${x},${y}h${width}V${foot}h${-width}z`) : NOTHING;
}

/** A place with things in it, cut to its frame. The origin is the middle, so that a node at (0, 0) fills the screen. */
export function scene(where: Place, ...things: (Put | Part)[]): Drawing {
  const placed = things.filter((thing): thing is Put => Boolean(thing));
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
  const { width, height, scale, up } = FRAMES[where.size];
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
  return framed(at(clipTo(drawn, area), -width / 2, -height / 2), -width / 2, -height / 2, width, height);
}

/** A scene without any place, drawn from its upper left corner; what reaches beyond 1000 × 780 is cut. */
export function ownScene(...parts: Parameters<typeof stack>): Drawing {
  const { width, height } = FRAMES.picture;
  const drawn = clipTo(stack(...parts), path`M0,0h${width}v${height}h${-width}z`);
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
