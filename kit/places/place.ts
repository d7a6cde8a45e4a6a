/** Places to play in, bare or furnished, in the sizes that levels use, at every hour and in every weather. */
import { at, cutOut, type Drawing, stack } from '../draw/index.ts';
import * as F from './furniture/index.ts';
import { newYear } from './newYear.ts';
import { glassOf, type Pane, panesPath } from './panes.ts';
import { type Layout, type Look, PLANS, type PlaceName, type Plan } from './plans/index.ts';
import { lampsBurn, type Setting, setting, within } from './setting.ts';
import { type Frame, type WallPattern, WIDTH } from './surfaces.ts';
import { longShadow } from './time.ts';
import { type Cover, cover, covered, onWalls, worn } from './wear.ts';
import { fogBanks, ground } from './weather.ts';

/**
 * 'picture': 1000 × 780 with its floor line at 500, can be zoomed.
 * 'full': 1000 × 1750, floor line at 967, stands behind the bars.
 * 'half': 500 × 780, for two places side by side; everything in it is drawn at 0.72.
 */
export type PlaceSize = 'picture' | 'full' | 'half';

export interface PlaceFrame extends Frame {
  width: number;
  height: number;
  /** Size of the place's own drawings in the picture. */
  scale: number;
}

const HALF = 0.72;
export const FRAMES: Record<PlaceSize, PlaceFrame> = {
  picture: { width: WIDTH, height: 780, up: 500, down: 280, scale: 1 },
  full: { width: WIDTH, height: 1750, up: 967, down: 783, scale: 1 },
  half: { width: 500, height: 780, up: 500 / HALF, down: 280 / HALF, scale: HALF },
};

export interface PlaceOptions extends Partial<Setting> {
  size?: PlaceSize;
  /** What already stands there: nothing, the large pieces, or everything that makes a full picture. */
  things?: 'none' | 'furniture' | 'all';
  wall?: string;
  pattern?: WallPattern;
  floor?: string;
  /** Colour of curtains, covers, awnings. */
  accent?: string;
  /** Names of pieces that stay away: `without: ['window']` leaves a bare wall. */
  without?: string[];
  /** Other things in the places of pieces; each stands where the piece stood. */
  instead?: Record<string, Drawing>;
  /** Pieces moved from their places: `{ chair: [120, 0] }`. */
  move?: Record<string, [dx: number, dy: number]>;
  /** Names of doors, lids and curtains that stand open, or open a hand's breadth. */
  open?: string[];
  ajar?: string[];
  /** What is open as a rule, but not here. */
  shut?: string[];
  /** Words on the place's signs, in their order. */
  signs?: string[];
  /** Things on its shelves, stalls or hooks, each on its own foot. */
  goods?: Drawing[];
  /** How many doors, desks, shops or seats, where the place counts something. */
  count?: number;
  /** What a half picture shows in its middle, from 0 to 1000. */
  middle?: number;
  /** Where the one lamp of `time: 'dark'` shines, from the picture's upper left corner. */
  lamp?: [x: number, y: number];
}

export interface Piece {
  name: string;
  drawing: Drawing;
}

export interface Place {
  name: string;
  size: PlaceSize;
  setting: Setting;
  outdoors: boolean;
  /** Names of its doors, lids and curtains: for `open`, `ajar` and `shut`. */
  opens: readonly string[];
  /** Snow or dust on its pieces. */
  lying?: Cover;
  lamp?: [x: number, y: number];
  /** Holes in the picture, through which one sees what passes. */
  panes?: readonly Pane[];
  back: Drawing;
  pieces: Piece[];
  /** Low sun through the windows. */
  beams: Drawing;
  lights: Drawing;
  /** Stand before everybody who is not put behind them. */
  front: Piece[];
}

/** The middle of a drawing's lower edge takes the place of another's. */
function inPlaceOf(old: Drawing, thing: Drawing): Drawing {
  const x = old.x + old.width / 2 - thing.x - thing.width / 2;
  return at(thing, x, old.y + old.height - thing.y - thing.height);
}

/** The pieces that are shown, from the back to the front; `front` are those that stand before everybody. */
function furnish(
  layout: Layout,
  { things = 'furniture', without = [], instead = {}, move = {} }: PlaceOptions,
  place: string,
): { pieces: Piece[]; front: Piece[] } {
  const { fixed = {}, furniture, front = {}, near = {} } = layout;
  const all = { ...fixed, ...furniture, ...layout.things };
  const known = { ...all, ...front, ...near };
  for (const name of [...without, ...Object.keys(instead), ...Object.keys(move)]) {
    if (!Object.hasOwn(known, name))
      throw new Error(`no "${name}" in the ${place}; there are: ${Object.keys(known).join(', ')}`);
  }
  const placed = (drawings: Record<string, Drawing>) =>
    Object.entries(drawings)
      .filter(([name]) => !without.includes(name))
      .map(([name, drawing]) => {
        const other = instead[name];
        const [dx, dy] = move[name] ?? [0, 0];
        return { name, drawing: at(other ? inPlaceOf(drawing, other) : drawing, dx, dy) };
      });
  return {
    pieces: placed({ none: fixed, furniture: { ...fixed, ...furniture }, all }[things]),
    front: placed(things === 'all' ? { ...front, ...near } : front),
  };
}

/** The light of each piece that is there and still itself, where it was moved to. */
function lightsOf({ lit = {} }: Layout, { instead = {}, move = {} }: PlaceOptions, shown: Piece[]): Drawing[] {
  return Object.entries(lit)
    .filter(([name]) => !instead[name] && shown.some((piece) => piece.name === name))
    .map(([name, light]) => at(light, ...(move[name] ?? [0, 0])));
}

/** Light that falls through the windows: patches on the floor, and beams while the sun is low. */
function throughWindows(pieces: Piece[]): { patches: Drawing; beams: Drawing } {
  const windows = pieces.filter(({ name }) => name.startsWith('window')).map(({ drawing }) => drawing);
  return {
    patches: stack(windows.map(({ x, width }) => at(F.sunPatch(width - 24, 140), x + width / 2 + 18, 4))),
    beams: stack(windows.map(F.sunBeam)),
  };
}

function lookOf(plan: Plan, frame: Frame, options: PlaceOptions, asked: Set<string>): Look {
  const paint = plan.outdoors ? (colour: string) => colour : worn;
  const { open = [], ajar = [], shut = [], signs = [], goods = [], count } = options;
  return {
    signs,
    goods,
    count,
    leaf: (name, usual = 'shut') => {
      asked.add(name);
      return open.includes(name) ? 'open' : ajar.includes(name) ? 'ajar' : shut.includes(name) ? 'shut' : usual;
    },
    frame,
    time: setting().time,
    wall: paint(options.wall ?? plan.wall),
    pattern: options.pattern ?? plan.pattern ?? 'plain',
    floor: paint(options.floor ?? plan.floor),
    accent: options.accent ?? plan.accent,
  };
}

/**
 * A place by name, or by a plan of the level's own. Its colours, hour, weather and contents can be chosen:
 * `place('kitchen', { time: 'dawn', weather: 'rain', festive: true })`.
 */
export function place(where: PlaceName | Plan, options: PlaceOptions = {}): Place {
  const { size = 'picture', middle = WIDTH / 2, lamp } = options;
  const { time = 'day', weather = 'clear', festive = false, state = 'plain', age = 'used', passes = false } = options;
  const plan: Plan = typeof where === 'string' ? PLANS[where] : where;
  const { view = plan.view ?? 'town' } = options;
  const name = typeof where === 'string' ? where : 'place';
  const frame = FRAMES[size];
  const { scale } = frame;
  const settled = (drawing: Drawing) => at(drawing, frame.width / 2 - middle * scale, frame.up * scale, { scale });
  return within({ time, weather, festive, state, age, view, passes }, () => {
    const opens = new Set<string>();
    const look = lookOf(plan, frame, options, opens);
    const layout = plan.draw(look);
    const { open = [], ajar = [], shut = [] } = options;
    const stuck = [...open, ...ajar, ...shut].find((leaf) => !opens.has(leaf));
    if (stuck)
      throw new Error(`"${stuck}" does not open in the ${name}; what does: ${[...opens].join(', ') || 'nothing'}`);
    const outdoors = plan.outdoors !== undefined;
    const lying = cover(outdoors);
    const { pieces, front } = furnish(layout, options, name);
    const { patches, beams } = throughWindows(outdoors || view === 'tunnel' ? [] : pieces);
    const { panes } = layout;
    if (passes && !panes) throw new Error(`nothing passes the windows of the ${name}`);
    const clear = passes && panes ? panes : undefined;
    const walls = layout.back.flat().filter((part): part is Drawing => Boolean(part));
    const back = clear ? [cutOut(stack(walls), panesPath(clear))] : walls;
    const finished = (piece: Piece) => ({ name: piece.name, drawing: settled(piece.drawing) });
    return {
      name,
      size,
      setting: setting(),
      outdoors,
      opens: [...opens],
      lying,
      lamp,
      panes: clear,
      back: settled(
        stack(
          outdoors ? covered(back, lying) : back,
          plan.outdoors === 'ground' && ground(WIDTH, frame.down),
          outdoors
            ? at(fogBanks(WIDTH, frame.up + frame.down, 0.62), 0, -frame.up)
            : stack(onWalls(frame, look.wall), patches, clear && glassOf(clear)),
          festive && newYear(frame, outdoors),
          outdoors && pieces.map(({ drawing }) => longShadow(drawing, 0)),
        ),
      ),
      pieces: pieces.map(finished),
      front: front.map(finished),
      beams: settled(beams),
      lights: settled(stack(lampsBurn() && [layout.lights, lightsOf(layout, options, [...pieces, ...front])])),
    };
  });
}
