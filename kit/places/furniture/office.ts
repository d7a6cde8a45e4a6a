/** What fills offices and waiting rooms: places to sit at a screen, long tables, tanks, turnstiles. The origin is the middle of the feet. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  INK,
  light,
  line,
  path,
  polygon,
  prop,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
  withTops,
} from '../../draw/index.ts';
import { lampsBurn } from '../setting.ts';
import { block, front, glint, handle, knob, STEEL } from './parts.ts';
import { cabinet } from './storage.ts';

export interface WorkPlaceOptions {
  width?: number;
  colour?: string;
  /** On the screen: an icon's name. */
  showing?: string;
}

/** A desk in its partition, the screen turned to us; who works there sits behind its piece. Things stand on it at 116. */
export function workPlace({ width: w = 230, colour = '#7FA3D9', showing }: WorkPlaceOptions = {}): Drawing {
  const on = showing !== undefined || lampsBurn();
  const screen = stack(
    cel(roundRect(-46, -74, 92, 62, 8), '#5B5470', { line: 4 }),
    cel(roundRect(-38, -66, 76, 46, 4), on ? '#9FE3FF' : '#3F5A78', {
      line: 3,
      inside: stack(showing && at(prop(showing, 34, { line: 3 }), 0, -43), glint(-38, -66, 60, 46)),
    }),
    cel(roundRect(-20, -12, 40, 10, 4), '#5B5470', { line: 3.5 }),
  );
  return withTops(
    [[-w / 2, -120, w * 0.5]],
    groundShadow(w, 18),
    block(-w / 2, 0, w, 108, colour, 8),
    fill(roundRect(-w / 2 + 12, -84, w - 24, 66, 6), light(colour, 0.24)),
    at(screen, w * 0.2, -114),
    cel(roundRect(-w / 2 - 8, -122, w + 16, 18, 7), '#FFF6E6'),
  );
}

/** A long table that runs toward the viewer, its far end at the origin's wall side: `near` and `far` are its widths. */
export function longTable({
  near = 560,
  far = 280,
  depth = 170,
  colour = WOOD.table as string,
  height = 92,
} = {}): Drawing {
  const top = polygon(
    [-far / 2, -height - depth],
    [far / 2, -height - depth],
    [near / 2, -height],
    [-near / 2, -height],
  );
  const grain = path`M${-far * 0.2},${-height - depth}L${-near * 0.2},${-height}M${far * 0.2},${-height - depth}L${near * 0.2},${-height}`;
  return stack(
    groundShadow(near * 1.04, 40),
    block(-near * 0.43, 0, 26, height, shade(colour, 0.2), 6),
    block(near * 0.43 - 26, 0, 26, height, shade(colour, 0.2), 6),
    cel(path`M${-near / 2},${-height - 4}h${near}v26h${-near}z`, shade(colour, 0.16)),
    cel(top, light(colour, 0.1), { shift: [0, -6], inside: line(grain, shade(colour, 0.14), 4) }),
  );
}

/** A fish tank on its cupboard; the fish wait for guests. */
export function fishTank({ colour = WOOD.cabinet as string } = {}): Drawing {
  const weed = line('M-70,-4q-12,-24 0,-44t0,-40M-52,-4q10,-18 0,-34', '#5CB86A', 7);
  const inside = stack(
    fill('M-100,-98h200v98h-200z', '#6CC8EE'),
    fill('M-100,-14h200v14h-200z', '#F0D9A0'),
    weed,
    at(prop('tropical-fish', 46), 6, -70),
    at(prop('fish', 48, { flip: true }), 58, -38),
    at(prop('crab', 38, { line: 3.5 }), -18, -20),
  );
  return stack(
    cabinet({ width: 210, height: 110, columns: 2, rows: 1, colour }),
    at(cel(roundRect(-100, -120, 200, 120, 10), '#D9F4FF', { shade: '#A8D8F0', inside }), 0, -110),
  );
}

/** A row of joined chairs, as in waiting rooms and stations; one sits at 84. */
export function waitingSeats({ count = 3, colour = C.blue as string } = {}): Drawing {
  const w = count * 92;
  return withTops(
    [[-w / 2 + 8, -90, w - 16]],
    groundShadow(w, 20),
    [-w / 2 + 40, w / 2 - 40].map((x) => line(path`M${x},-70V-6M${x - 22},-5h44`, INK, 18)),
    [-w / 2 + 40, w / 2 - 40].map((x) => line(path`M${x},-70V-6M${x - 22},-5h44`, STEEL, 9)),
    cel(roundRect(-w / 2, -76, w, 14, 6), STEEL, { line: 4 }),
    Array.from({ length: count }, (_, i) => {
      const x = -w / 2 + i * 92;
      return stack(
        cel(roundRect(x + 6, -180, 80, 90, 16), colour),
        cel(roundRect(x + 2, -98, 88, 26, 11), light(colour, 0.16)),
      );
    }),
  );
}

/** A gate of three arms that lets one through. */
export function turnstile(colour = '#8E9BD0'): Drawing {
  return stack(
    groundShadow(80, 14),
    block(-26, 0, 52, 128, colour, 10),
    front(-18, -76, 36, 60, colour),
    rod('M20,-96h66M20,-96l40,34', STEEL, 8),
    cel(roundRect(-30, -138, 60, 20, 8), light(colour, 0.3)),
    knob(0, -106, C.green),
  );
}

/** A copier that has eaten paper; things stand on it at 150. */
export function copier(): Drawing {
  return stack(
    groundShadow(150, 18),
    block(-70, 0, 140, 120, '#DDE2F0', 10),
    front(-56, -62, 112, 22, '#C9D3E2'),
    front(-56, -34, 112, 22, '#C9D3E2'),
    handle(0, -51, 26, STEEL),
    handle(0, -23, 26, STEEL),
    cel(polygon([-104, -92], [-66, -104], [-66, -84], [-100, -72]), '#FFFFFF', { line: 3.5 }),
    cel(roundRect(-76, -150, 152, 34, 9), '#9AA6C4'),
    cel(roundRect(18, -132, 44, 12, 4), '#3F5A78', { line: 3 }),
    knob(0, -126, C.green),
  );
}

/**
 * The felt wall between desks, behind which colleagues rise: `overEdge(feltWall(), crowd(4), { up: 0.55 })`. `pinned` hang on it in a
 * row. Origin in the middle of its foot.
 */
export function feltWall({
  width: w = 720,
  height: h = 210,
  colour = '#7FA3D9',
  pinned = [] as readonly Drawing[],
} = {}): Drawing {
  const panels = Math.max(1, Math.round(w / 240));
  const seams = Array.from({ length: panels - 1 }, (_, i) => path`M${((i + 1) / panels - 0.5) * w},${-h}V0`);
  return withTops(
    [[-w / 2, -h - 11, w]],
    cel(path`M${-w / 2},${-h}H${w / 2}V0H${-w / 2}z`, colour, {
      shift: [-5, -9],
      inside: line(seams.join(''), shade(colour, 0.2), 6),
    }),
    cel(roundRect(-w / 2 - 8, -h - 11, w + 16, 24, 7), light(colour, 0.45)),
    pinned.map((one, i) => at(one, ((i + 0.5) / pinned.length - 0.5) * w, -h * 0.48, { turn: ((i * 5) % 9) - 4 })),
  );
}

export interface PinBoardOptions {
  width?: number;
  height?: number;
  /** Hangs on it in one row, each from a red pin. */
  pinned?: readonly Drawing[];
  /** Red wool from pin to pin, as detectives like it. */
  threads?: boolean;
}

/** A board of cork in a wooden frame; origin in its middle. */
export function pinBoard({ width: w = 300, height: h = 200, pinned = [], threads = false }: PinBoardOptions = {}) {
  const specks = Array.from({ length: Math.round((w * h) / 2600) }, (_, i) =>
    ellipse(((i * 0.618) % 1) * w - w / 2, ((i * i * 0.377) % 1) * h - h / 2, 3.6),
  );
  const pins = pinned.map((_, i): [number, number] => [
    ((i + 0.5) / pinned.length - 0.5) * (w - 36),
    -h * 0.3 + (i % 2) * h * 0.14,
  ]);
  const wool = pins.map(([x, y], i) => `${i ? 'L' : 'M'}${x},${y}`).join('');
  return stack(
    cel(roundRect(-w / 2 - 13, -h / 2 - 13, w + 26, h + 26, 12), WOOD.rail),
    cel(roundRect(-w / 2, -h / 2, w, h, 6), '#D9AE7E', { line: 3, inside: fill(specks.join(''), '#C48F58') }),
    pinned.map((thing, i) => {
      const [x, y] = pins[i] ?? [0, 0];
      return at(thing, x - thing.x - thing.width / 2, y - thing.y - 8, { turn: i % 2 ? 4 : -4 });
    }),
    threads && line(wool, C.red, 5),
    pins.map(([x, y]) => cel(ellipse(x, y, 7), C.red, { line: 3 })),
  );
}
