/** Places to play in, bare or furnished, in the two sizes that levels use, and scenes made from them. */
import { at, clipTo, type Drawing, fill, framed, type Part, type Placing, path, stack } from '../draw/index.ts';
import { type Layout, type Look, PLANS, type PlaceName, type Plan } from './plans/index.ts';
import { type Frame, type WallPattern, WIDTH } from './surfaces.ts';
import { type DayTime, LIGHT } from './time.ts';

/** 'picture': 1000 × 780 with its floor line at 500, can be zoomed. 'full': 1000 × 1750, floor line at 967, stands behind the bars. */
export type PlaceSize = 'picture' | 'full';

const FRAMES: Record<PlaceSize, Frame> = { picture: { up: 500, down: 280 }, full: { up: 967, down: 783 } };

export interface PlaceOptions {
  size?: PlaceSize;
  /** What already stands there: nothing, the large pieces, or everything that makes a full picture. */
  things?: 'none' | 'furniture' | 'all';
  time?: DayTime;
  wall?: string;
  pattern?: WallPattern;
  floor?: string;
  /** Colour of curtains, covers, awnings. */
  accent?: string;
  /** Names of pieces that stay away. */
  without?: string[];
  /** Other things in the places of pieces; each stands where the piece stood. */
  instead?: Record<string, Drawing>;
}

export interface Piece {
  name: string;
  drawing: Drawing;
}

export interface Place {
  name: PlaceName;
  size: PlaceSize;
  time: DayTime;
  back: Drawing;
  pieces: Piece[];
  lights: Drawing;
  front: Drawing;
}

/** The middle of a drawing's lower edge takes the place of another's. */
function inPlaceOf(old: Drawing, thing: Drawing): Drawing {
  const x = old.x + old.width / 2 - thing.x - thing.width / 2;
  return at(thing, x, old.y + old.height - thing.y - thing.height);
}

function furnish(
  layout: Layout,
  { things = 'furniture', without = [], instead = {} }: PlaceOptions,
  place: string,
): Piece[] {
  const all = { ...layout.furniture, ...layout.things };
  for (const name of [...without, ...Object.keys(instead)]) {
    if (!Object.hasOwn(all, name))
      throw new Error(`no "${name}" in the ${place}; there are: ${Object.keys(all).join(', ')}`);
  }
  const shown: Record<string, Drawing> = { none: {}, furniture: layout.furniture, all }[things];
  return Object.entries(shown)
    .filter(([name]) => !without.includes(name))
    .map(([name, drawing]) => {
      const other = instead[name];
      return { name, drawing: other ? inPlaceOf(drawing, other) : drawing };
    });
}

/** A place by name. Its colours, time of day and contents can be chosen. */
export function place(name: PlaceName, options: PlaceOptions = {}): Place {
  const { size = 'picture', time = 'day' } = options;
  const plan: Plan = PLANS[name];
  const frame = FRAMES[size];
  const look: Look = {
    frame,
    time,
    wall: options.wall ?? plan.wall,
    pattern: options.pattern ?? plan.pattern ?? 'plain',
    floor: options.floor ?? plan.floor,
    accent: options.accent ?? plan.accent,
  };
  const layout = plan.draw(look);
  const down = (drawing: Drawing) => at(drawing, 0, frame.up);
  return {
    name,
    size,
    time,
    back: down(stack(...layout.back)),
    pieces: furnish(layout, options, name).map((piece) => ({ ...piece, drawing: down(piece.drawing) })),
    lights: down(stack(layout.lights ?? [])),
    front: down(stack(layout.front ?? [])),
  };
}

export interface Put extends Drawing {
  /** Name of the place's piece that hides it. */
  behind?: string;
  /** Drawn above the darkness of a night scene. */
  lit?: boolean;
}

export interface PutOptions extends Placing {
  behind?: string;
  lit?: boolean;
}

/** Puts a thing into a scene: (x, y) from its upper left corner, where the thing's origin goes. */
export function put(thing: Drawing, x: number, y: number, { behind, lit, ...placing }: PutOptions = {}): Put {
  return { ...at(thing, x, y, placing), behind, lit };
}

/** A place with things in it, cut to its frame. The origin is the middle, so that a node at (0, 0) fills the screen. */
export function scene(where: Place, ...things: (Put | Part)[]): Drawing {
  const placed = things.filter((thing): thing is Put => Boolean(thing));
  const pieces: Drawing[] = [];
  for (const { name, drawing } of where.pieces)
    pieces.push(...placed.filter((thing) => thing.behind === name), drawing);
  const known = new Set(where.pieces.map((piece) => piece.name));
  const lost = placed.find((thing) => thing.behind && !known.has(thing.behind));
  if (lost)
    throw new Error(`nothing can hide behind "${lost.behind}": the ${where.name} shows ${[...known].join(', ')}`);
  const { up, down } = FRAMES[where.size];
  const [width, height] = [WIDTH, up + down];
  const area = path`M0,0h${width}v${height}h${-width}z`;
  const { colour, opacity } = LIGHT[where.time];
  const drawn = stack(
    where.back,
    pieces,
    placed.filter((thing) => !thing.behind && !thing.lit),
    where.front,
    opacity > 0 && fill(area, colour, { opacity }),
    where.time !== 'day' && where.lights,
    placed.filter((thing) => thing.lit),
  );
  return framed(at(clipTo(drawn, area), -width / 2, -height / 2), -width / 2, -height / 2, width, height);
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
  const { up, down } = FRAMES[where.size];
  const round = Math.round;
  return Object.fromEntries(
    where.pieces.map(({ name, drawing: { x, y, width, height } }) => [
      name,
      {
        x: round(x + width / 2 - WIDTH / 2),
        y: round((up + down) / 2 - y - height / 2),
        width: round(width),
        height: round(height),
      },
    ]),
  );
}
