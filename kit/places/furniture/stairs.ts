/** Parts of a stairwell: flights with their rail, flat doors with what hangs on them, a lift. The origin is the middle of the feet. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  INK,
  light,
  line,
  mix,
  path,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
  words,
} from '../../draw/index.ts';
import type { Leaf } from '../plans/plan.ts';
import { setting } from '../setting.ts';
import { luckySign } from '../weather.ts';
import { BRASS, front, glint, knob, STEEL } from './parts.ts';

export interface FlatDoorOptions {
  width?: number;
  height?: number;
  colour?: string;
  number?: string;
  leaf?: Leaf;
  /** Light of the flat behind it. */
  inside?: string;
}

/** The door of a flat: spyhole, number, and couplets at New Year. It opens inwards; stand people behind its piece to let them look out. */
export function flatDoor(options: FlatDoorOptions = {}): Drawing {
  const { width: w = 160, height: h = 340, colour = '#3F7F9F', number = '', leaf = 'shut', inside } = options;
  const { festive, time } = setting();
  const room = inside ?? (time === 'dark' ? '#2B2357' : '#FFE3A8');
  const reach = { shut: 1, ajar: 0.78, open: 0.3 }[leaf];
  const edge = w / 2 - w * reach;
  const slant = leaf === 'shut' ? 0 : leaf === 'ajar' ? 10 : 26;
  const panel =
    leaf === 'shut'
      ? path`M${-w / 2},${-h}h${w}v${h}h${-w}z`
      : path`M${edge},${-h + slant}L${w / 2},${-h}V0L${edge},${-slant * 0.5}z`;
  const couplet = (x: number, text: string) =>
    stack(
      cel(roundRect(x - 17, -h + 26, 34, h * 0.62, 4), C.red, { line: 3.5 }),
      [...text].map((sign, i) =>
        at(words(sign, 25, { colour: '#FFE08A' }), x, -h + 48 + i * ((h * 0.6) / text.length)),
      ),
    );
  const face = leaf !== 'open' && [
    front(edge + w * 0.13 * reach, -h * 0.92, w * 0.74 * reach, h * 0.38, colour, 8),
    front(edge + w * 0.13 * reach, -h * 0.46, w * 0.74 * reach, h * 0.36, colour, 8),
    cel(ellipse(edge + (w * reach) / 2, -h * 0.72, 10), BRASS, { line: 3.5 }),
    fill(ellipse(edge + (w * reach) / 2, -h * 0.72, 4.5), INK),
    festive && at(luckySign(w * 0.34), edge + (w * reach) / 2, -h * 0.56),
  ];
  return stack(
    cel(roundRect(-w / 2 - 15, -h - 15, w + 30, h + 15, 8), mix(colour, '#FFF6E6', 0.72), { shade: '#D9C6CE' }),
    cel(path`M${-w / 2},${-h}h${w}v${h}h${-w}z`, room, { line: 3.5, shift: [0, 14] }),
    cel(panel, colour, { line: 4, shift: [-5, -4] }),
    face,
    knob(edge + 18, -h * 0.45),
    number &&
      stack(
        cel(roundRect(-30, -h - 2, 60, 30, 7), '#FFF3D0', { line: 3.5 }),
        at(words(number, 22, { width: 50 }), 0, -h + 13),
      ),
    festive && [couplet(-w / 2 - 40, '猫到福到'), couplet(w / 2 + 40, '人来人往')],
    festive && cel(roundRect(-w * 0.44, -h - 58, w * 0.88, 36, 4), C.red, { line: 3.5 }),
    festive && at(words('楼上安静', 25, { colour: '#FFE08A', width: w * 0.8 }), 0, -h - 40),
  );
}

/** A door bell with a name beside it. */
export function doorBell(name = ''): Drawing {
  return stack(
    cel(roundRect(-15, -26, 30, 52, 8), '#F4F7FB', { line: 3.5 }),
    cel(ellipse(0, 8, 8), C.red, { line: 3 }),
    name && at(words(name, 14, { width: 24 }), 0, -14),
  );
}

export interface FlightOptions {
  steps?: number;
  /** Depth and height of a step. */
  step?: [width: number, height: number];
  colour?: string;
  /** Down to the left when left out. */
  flip?: boolean;
}

/** Steps from the side that climb to the right, each wide enough to stand on. Origin at the foot of the lowest one; the last lies at (steps · width, −steps · height). */
export function flight({ steps = 8, step = [76, 44], colour = '#C9C3D6' }: FlightOptions = {}): Drawing {
  const [dx, dy] = step;
  const [w, h] = [steps * dx, steps * dy];
  const teeth = Array.from({ length: steps }, () => path`v${-dy}h${dx}`).join('');
  const shape = path`M0,0${teeth}v64L${dx * 0.9},64H0z`;
  const edges = Array.from({ length: steps }, (_, i) => path`M${i * dx + 4},${-(i + 1) * dy + 4}h${dx - 8}`).join('');
  return stack(
    cel(shape, colour, { shift: [-6, -6], inside: fill(path`M0,64L${w},${-h + 64}V64z`, shade(colour, 0.22)) }),
    line(edges, light(colour, 0.6), 7),
  );
}

/** The rail of such a flight. */
export function handrail({ steps = 8, step = [76, 44], colour = WOOD.dark }: FlightOptions = {}): Drawing {
  const [dx, dy] = step;
  const bars = Array.from({ length: steps }, (_, i) => path`M${(i + 0.5) * dx},${-(i + 1) * dy}v-104`).join('');
  const rail = path`M${dx * 0.1},${-dy * 0.6 - 104}L${steps * dx - dx * 0.1},${-steps * dy - 110}`;
  return stack(
    rod(bars, '#7C9C9A', 6, { line: 4 }),
    rod(rail, colour, 18),
    line(rail, light(colour, 0.4), 4, { opacity: 0.7 }),
    cel(ellipse(dx * 0.1, -dy * 0.6 - 104, 17), light(colour, 0.12)),
  );
}

/** The doors of a lift, with the floor it stands at; ajar is a gap that shows an eye or an arm. */
export function liftDoors({ width: w = 230, height: h = 340, floor = '1', leaf = 'shut' as Leaf } = {}): Drawing {
  const gap = { shut: 0, ajar: 26, open: w * 0.36 }[leaf];
  const half = (side: 1 | -1) => {
    const [x, width] = [side < 0 ? -w / 2 : gap, w / 2 - gap];
    return cel(path`M${x},${-h}h${width}v${h}h${-width}z`, STEEL, {
      line: 4,
      shift: [-5, 0],
      inside: glint(x, -h, width * 1.2, h),
    });
  };
  return stack(
    cel(roundRect(-w / 2 - 22, -h - 22, w + 44, h + 22, 10), '#8E8AAE'),
    cel(path`M${-w / 2},${-h}h${w}v${h}h${-w}z`, '#FFE9B8', { line: 3.5, shift: [0, 18] }),
    fill(path`M${-w / 2},-60h${w}v60h${-w}z`, '#B98F6A', { opacity: 0.6 }),
    half(-1),
    half(1),
    cel(roundRect(-44, -h - 84, 88, 48, 10), '#3A3352'),
    at(words(floor, 32, { colour: '#FF8B5C', width: 74 }), 0, -h - 60),
  );
}

/** Buttons of a lift: `lit` shine. Origin in the middle of the plate. */
export function liftButtons(labels: readonly string[], lit: readonly string[] = [], columns = 2): Drawing {
  const rows = Math.ceil(labels.length / columns);
  const [w, h] = [columns * 44 + 20, rows * 44 + 20];
  return stack(
    cel(roundRect(-w / 2, -h / 2, w, h, 12), STEEL),
    labels.map((label, i) => {
      const [x, y] = [((i % columns) - (columns - 1) / 2) * 44, (Math.floor(i / columns) - (rows - 1) / 2) * 44];
      return stack(
        cel(ellipse(x, y, 16), lit.includes(label) ? C.yellow : '#F7F8FC', { line: 3.5 }),
        at(words(label, 17, { width: 24 }), x, y),
      );
    }),
  );
}
