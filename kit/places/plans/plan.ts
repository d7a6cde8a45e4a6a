/** How a place is written down, and short ways to set things into it. */
import { at, type Drawing, onFeet, type Part, type PropOptions, prop, standing } from '../../draw/index.ts';
import type { Pane } from '../panes.ts';
import type { View } from '../setting.ts';
import type { Frame, WallPattern } from '../surfaces.ts';
import type { DayTime } from '../time.ts';

/** The choices a place is drawn with. */
export interface Look {
  frame: Frame;
  time: DayTime;
  wall: string;
  pattern: WallPattern;
  floor: string;
  accent: string;
  /** Words for the place's signs; `signs[0] ?? '理发'` gives it a usual one. */
  signs: readonly string[];
  /** Things that the level wants on shelves, stalls or hooks, each on its own foot. */
  goods: readonly Drawing[];
  /** How many doors, desks, shops or seats: what is counted is the place's own affair. */
  count?: number;
  /** How far a door, lid or curtain of this name is open; name it as its piece, and say how it usually is. */
  leaf(name: string, usual?: Leaf): Leaf;
}

export type Leaf = 'shut' | 'ajar' | 'open';

/** Everything of a place; x from 0 to 1000, y 0 is the floor line. Later things stand before earlier ones. */
export interface Layout {
  /** Always there: walls, floor, sky, windows. */
  back: (Part | Part[])[];
  /** Windows and what else belongs to the walls: there in every place unless left out by name. Light falls through each 'window…'. */
  fixed?: Record<string, Drawing>;
  /** The large pieces by name. */
  furniture: Record<string, Drawing>;
  /** What fills the picture: belongings, animals, jokes. */
  things?: Record<string, Drawing>;
  /** Its windows, where it can be under way. */
  panes?: readonly Pane[];
  /** Shown above the darkness in the evening and at night. */
  lights?: Part[];
  /** Light of single pieces by their names: out when the piece is not there. */
  lit?: Record<string, Drawing>;
  /** Before everybody, by name: a counter, the water, heads of an audience. Always there unless left out. */
  front?: Record<string, Drawing>;
  /** Belongings that lie before or on the front. */
  near?: Record<string, Drawing>;
}

export interface Plan {
  /** Under the open sky: weather falls here; on 'ground' puddles and snow lie from the floor line down, over water or an abyss only the 'air' is touched. */
  outdoors?: 'ground' | 'air';
  /** What its windows look at; the town when left out. */
  view?: View;
  wall: string;
  pattern?: WallPattern;
  floor: string;
  accent: string;
  draw(look: Look): Layout;
}

/** The lower edge of what players see, in any size: what stands nearest to them stands here. */
export function nearest({ down }: Frame): number {
  return Math.min(down, 400);
}

/** A thing with its origin at its foot, for shelves, hooks and tables that take several. */
export function on(name: string, size: number): Drawing {
  return onFeet(prop(name, size));
}

/** A thing on the floor, by its foot, with its shadow. */
export function onFloor(name: string, size: number, x: number, y: number, options: PropOptions = {}): Drawing {
  return at(standing(name, size, options), x, y);
}

/** A thing on a table, shelf or sill, by its foot. */
export function onTop(name: string, size: number, x: number, y: number, options: PropOptions = {}): Drawing {
  return at(onFeet(prop(name, size, options)), x, y);
}

/** A thing by its middle: on a wall, in the air. */
export function hung(name: string, size: number, x: number, y: number, options: PropOptions = {}): Drawing {
  return at(prop(name, size, options), x, y);
}

/** Icon, size, place of its foot, and its turn; a negative size looks the other way. */
export type Strewn = readonly [icon: string, size: number, x: number, y: number, turn?: number];

/** Below the floor line things throw a shadow; above it they lie on something, hang or fly. */
export function strewn(things: Readonly<Record<string, Strewn>>): Record<string, Drawing> {
  return Object.fromEntries(
    Object.entries(things).map(([name, [icon, size, x, y, turn]]) => [
      name,
      (y > 0 ? onFloor : onTop)(icon, Math.abs(size), x, y, { turn, flip: size < 0 }),
    ]),
  );
}
