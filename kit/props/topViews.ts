/** Rooms from above: what stands on the floor, and who sleeps in it. The origin is the middle; people from above are drawn by `fromAbove`. */
import {
  at,
  C,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  light,
  line,
  path,
  rod,
  roundRect,
  shade,
  small,
  stack,
  WOOD,
} from '../draw/index.ts';
import { type PersonOptions, skinOf } from '../people/options.ts';
import { headOf } from '../people/person.ts';

/** The light falls from the upper left: everything throws its shadow to the lower right. */
const shadowOf = (w: number, h: number, by = 14): Drawing =>
  fill(roundRect(-w / 2 + by, -h / 2 + by, w, h, 24), '#3D2436', { opacity: 0.22 });

export interface BedAboveOptions {
  width?: number;
  height?: number;
  colour?: string;
  /** How far the quilt reaches up: 1 to the chins, 0 it lies at the feet. */
  covered?: number;
}

/** A bed from above with its sleepers side by side, the head end at the top: `bedAbove([LOOKS.xuKe, LOOKS.chengNuo])`. 400 × 540. */
export function bedAbove(who: readonly PersonOptions[] = [], options: BedAboveOptions = {}): Drawing {
  const { width: w = who.length > 1 ? 400 : 270, height: h = 540, colour = '#7C8CE8', covered = 1 } = options;
  const count = Math.max(1, who.length);
  const step = (w - 30) / count;
  const x = (i: number) => -w / 2 + 15 + step * (i + 0.5);
  const head = -h / 2 + 118;
  const top = head + 62 + (1 - covered) * (h - 330);
  const quilt = path`M${-w / 2 - 12},${top + 8}Q0,${top - 16} ${w / 2 + 12},${top + 8}L${w / 2 + 16},${h / 2 - 8}Q0,${h / 2 + 20} ${-w / 2 - 16},${h / 2 - 8}z`;
  return stack(
    shadowOf(w + 20, h + 10, 18),
    cel(roundRect(-w / 2 - 10, -h / 2 - 12, w + 20, 52, 18), WOOD.rail),
    cel(roundRect(-w / 2, -h / 2 + 16, w, h - 20, 22), '#FFFDF8', { shade: '#DDD7EC' }),
    who.length ? who.map((_, i) => pillowAbove(x(i), head, step - 22)) : pillowAbove(0, head, w - 60),
    who.map((look, i) =>
      stack(
        covered < 0.8 && sleepingBody(x(i), head, h - 330, look),
        at(small(centred(headOf({ mood: 'sleep', ...look })), 0.82), x(i), head),
      ),
    ),
    cel(quilt, colour, {
      shift: [-10, -8],
      inside: stack(
        fill(
          path`M${-w / 2 - 30},${top - 30}H${w / 2 + 30}V${top + 44}Q0,${top + 22} ${-w / 2 - 30},${top + 44}z`,
          light(colour, 0.6),
        ),
        who.map((_, i) =>
          line(
            path`M${x(i) - 40},${top + 90}Q${x(i) - 54},${h / 2 - 120} ${x(i) - 26},${h / 2 - 40}M${x(i) + 40},${top + 90}Q${x(i) + 54},${h / 2 - 120} ${x(i) + 26},${h / 2 - 40}`,
            shade(colour, 0.22),
            5,
          ),
        ),
      ),
    }),
  );
}

/** In a nightshirt, arms at the sides and feet in the open. */
function sleepingBody(x: number, head: number, long: number, look: PersonOptions): Drawing {
  const [shirt, skin] = [look.colour ?? '#BFD9F5', skinOf(look)];
  const leg = (side: number) =>
    stack(
      cel(ellipse(x + side * 27, head + 128 + long, 17, 22), skin, { line: 4 }),
      cel(roundRect(x + side * 27 - 23, head + 150, 46, long - 34, 18), shade(shirt, 0.12)),
    );
  const arm = (side: number) =>
    stack(
      cel(ellipse(x + side * 74, head + 178, 15, 16), skin, { line: 4 }),
      cel(
        path`M${x + side * 36},${head + 66}Q${x + side * 84},${head + 90} ${x + side * 90},${head + 164}h${-side * 32}Q${x + side * 52},${head + 120} ${x + side * 36},${head + 110}z`,
        shirt,
      ),
    );
  return stack(
    [-1, 1].map(leg),
    [-1, 1].map(arm),
    cel(
      path`M${x - 50},${head + 196}Q${x - 62},${head + 62} ${x},${head + 54}Q${x + 62},${head + 62} ${x + 50},${head + 196}z`,
      shirt,
      {
        inside: line(path`M${x},${head + 60}v140`, shade(shirt, 0.3), 4),
      },
    ),
  );
}

const pillowAbove = (x: number, y: number, w: number): Drawing =>
  cel(
    path`M${x - w / 2},${y - 54}Q${x},${y - 70} ${x + w / 2},${y - 54}Q${x + w / 2 + 10},${y} ${x + w / 2},${y + 52}Q${x},${y + 66} ${x - w / 2},${y + 52}Q${x - w / 2 - 10},${y} ${x - w / 2},${y - 54}z`,
    '#FFFFFF',
    { shade: '#D9D3EC' },
  );

/** A table from above, square or round, with what stands on it seen from the side as everywhere: `tableAbove({ round: true }, [prop('steaming-bowl', 90)])`. */
export function tableAbove(
  { width: w = 340, height: h = 230, colour = WOOD.table as string, round = false } = {},
  things: readonly Drawing[] = [],
): Drawing {
  const shape = round ? ellipse(0, 0, w / 2, w / 2) : roundRect(-w / 2, -h / 2, w, h, 16);
  const grain = [-0.3, 0, 0.3]
    .map((y) => path`M${-w * 0.4},${y * h}h${w * 0.34}M${w * 0.06},${y * h + 14}h${w * 0.3}`)
    .join('');
  return stack(
    round ? at(groundShadow(w * 1.04, w * 1.02), 12, 14) : shadowOf(w, h),
    cel(shape, colour, { shift: [-6, -7], inside: line(grain, shade(colour, 0.18), 5) }),
    things.map((thing, i) => {
      const x = things.length > 1 ? -w * 0.3 + (w * 0.6 * i) / (things.length - 1) : 0;
      return at(
        thing,
        x - thing.x - thing.width / 2,
        (i % 2 ? 16 : -16) * Math.min(things.length - 1, 1) - thing.y - thing.height / 2,
      );
    }),
  );
}

/** A sofa from above, its back at the top. 400 × 170. */
export function sofaAbove({ width: w = 400, colour = '#4FB6C9' } = {}): Drawing {
  const seats = Math.max(1, Math.round(w / 150));
  const step = (w - 90) / seats;
  return stack(
    shadowOf(w, 170),
    cel(roundRect(-w / 2, -85, w, 170, 34), colour),
    Array.from({ length: seats }, (_, i) =>
      cel(roundRect(-w / 2 + 47 + i * step, -34, step - 4, 112, 16), light(colour, 0.2), { line: 4 }),
    ),
    line(path`M${-w / 2 + 40},-46H${w / 2 - 40}`, shade(colour, 0.3), 5),
  );
}

/** A chair or stool from above, its back at the top. */
export const chairAbove = (colour: string = C.orange): Drawing =>
  stack(
    shadowOf(92, 92, 8),
    cel(roundRect(-46, -40, 92, 88, 16), light(colour, 0.15)),
    cel(roundRect(-50, -54, 100, 26, 12), colour),
  );

/** A bath from above; who bathes comes between it and the foam: `bathAbove(fromAbove(LOOKS.boss))`. 380 × 190. */
export function bathAbove(bather?: Drawing): Drawing {
  const foam = [-110, -66, -20, 30, 78, 122].map((x, i) =>
    cel(ellipse(x, 24 + (i % 2) * 22, 34, 27), '#FFFFFF', { line: 3.5, shade: '#CFE3F2' }),
  );
  return stack(
    shadowOf(380, 190),
    cel(roundRect(-190, -95, 380, 190, 84), '#FBFAFF', { shade: '#D5DCEC' }),
    cel(roundRect(-164, -70, 328, 140, 64), '#9FDDF2', { line: 4, shift: [8, 8] }),
    bather && at(bather, -70, 0, { turn: -90, scale: 0.9 }),
    foam,
    rod('M168,-14h-34', '#C9D3E2', 11, { line: 4 }),
  );
}

/** Floorboards from above, for `ownScene(floorAbove(), …)`. */
export function floorAbove(colour: string = WOOD.floor, { width: w = 1000, height: h = 780 } = {}): Drawing {
  const rows = Math.ceil(h / 78);
  const joints = Array.from(
    { length: rows },
    (_, i) => path`M0,${i * 78}h${w}M${(i * 317) % w},${i * 78}v78M${(i * 317 + 520) % w},${i * 78}v78`,
  ).join('');
  return stack(fill(path`M0,0h${w}v${h}H0z`, colour), line(joints, shade(colour, 0.2), 4));
}
