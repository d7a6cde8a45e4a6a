/** What grows, stands and floats at the water: willows, reeds, lotus, piers, bridges, a pavilion, a lighthouse, boats. */
import {
  at,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  light,
  line,
  mix,
  path,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
  withTops,
} from '../../draw/index.ts';
import { tiledRoof } from '../buildings.ts';
import { lampsBurn, setting } from '../setting.ts';
import { skyNow } from '../time.ts';

/** The colour of open water under the sky of the hour. */
export function waterNow(colour = '#3FB4DC'): string {
  const { time } = setting();
  return mix(colour, time === 'day' ? skyNow().high : skyNow().low, time === 'day' ? 0.2 : 0.45);
}

/** A willow; its strands hang down on both sides. Origin at its foot. */
export function willow({ height: h = 430, colour = '#8CC85A' } = {}): Drawing {
  const strands = Array.from({ length: 13 }, (_, i) => {
    const x = -150 + i * 25;
    const top = -h + 26 + Math.abs(x) * 0.26;
    const long = h * (0.5 + ((i * 5) % 4) * 0.06);
    return path`M${x * 0.82},${top}Q${x * 1.12},${top + long * 0.4} ${x * 1.04},${top + long}`;
  });
  const [odd, even] = [0, 1].map((part) => strands.filter((_, i) => i % 2 === part).join('')) as [string, string];
  const crown = path`M-150,${-h + 84}C-176,${-h + 10} -90,${-h - 30} -30,${-h - 14}C30,${-h - 40} 130,${-h - 10} 152,${-h + 80}Q0,${-h + 130} -150,${-h + 84}z`;
  return stack(
    groundShadow(150, 18),
    cel(
      path`M-30,4Q-12,-${h * 0.3} -26,${-h * 0.66}L-60,${-h + 60}h34L0,${-h * 0.74}L34,${-h + 60}h32L26,${-h * 0.6}Q16,-${h * 0.3} 34,4z`,
      '#9A6F50',
    ),
    rod(odd, shade(colour, 0.16), 14),
    rod(even, colour, 16),
    cel(crown, colour, { shift: [-8, -12] }),
  );
}

/** Reeds with their brown heads; origin at the foot. */
export function reeds(count = 5, height = 120): Drawing {
  const stems = Array.from({ length: count }, (_, i) => {
    const [x, tall, lean] = [(i - (count - 1) / 2) * 20, height * (0.7 + ((i * 3) % 4) * 0.1), ((i * 7) % 5) * 5 - 10];
    const way = path`M${x},0Q${x},${-tall * 0.6} ${x + lean},${-tall}`;
    const head = at(cel(roundRect(-7, -34, 14, 42, 7), '#A8673A', { line: 3.5 }), x + lean, -tall, { turn: lean });
    return stack(rod(way, '#6CAF55', 5, { line: 3 }), i % 2 === 0 && head);
  });
  const leaf = (d: number) =>
    cel(
      path`M${d * 6},2Q${d * 10},${-height * 0.5} ${d * 46},${-height * 0.66}Q${d * 30},${-height * 0.2} ${d * 22},2z`,
      '#7CC25E',
      { line: 4 },
    );
  return stack(leaf(-1), leaf(1), stems);
}

/** A lotus leaf on the water, a flower beside it when wanted. */
export function lotusLeaf({ width: w = 110, flower = false } = {}): Drawing {
  const h = w * 0.2;
  const leaf = path`M0,0L${-w * 0.12},${h}Q${-w / 2},${h} ${-w / 2},0Q${-w / 2},${-h} 0,${-h}Q${w / 2},${-h} ${w / 2},0Q${w / 2},${h} ${w * 0.06},${h}z`;
  const petal = (x: number, turn: number, tone: string) =>
    at(cel('M0,0C-20,-14 -14,-46 0,-56C14,-46 20,-14 0,0z', tone, { line: 3.5 }), x, 2, { turn });
  return stack(
    fill(ellipse(6, 7, w * 0.52, h), '#2B5FA0', { opacity: 0.22 }),
    cel(leaf, '#6CBF68', {
      line: 4,
      inside: line(
        path`M0,0L${-w * 0.4},${-h * 0.3}M0,0L${w * 0.4},${-h * 0.2}M0,0L${w * 0.2},${h}M0,0L0,${-h}`,
        '#4C9A55',
        3,
      ),
    }),
    flower &&
      at(
        stack(
          petal(-6, -58, '#FFA9C6'),
          petal(6, 58, '#FFA9C6'),
          petal(-4, -28, '#FFC6DA'),
          petal(4, 28, '#FFC6DA'),
          petal(0, 0, '#FFE0EA'),
        ),
        w * 0.16,
        -h * 0.2,
      ),
  );
}

/** A wooden pier toward the viewer's left or right; its planks lie at the origin's height. Origin at the middle of its near edge. */
export function pier({ width: w = 330, length = 120, colour = WOOD.rail as string } = {}): Drawing {
  const [near, deep] = [w / 2, w * 0.34];
  const planks = Array.from({ length: 6 }, (_, i) => path`M${-w},${-length + (i * length) / 6 + 8}h${w * 2}`).join('');
  const pile = (x: number, y: number) => cel(roundRect(x - 11, y - 16, 22, 74, 6), WOOD.dark);
  return stack(
    pile(-deep, -length),
    pile(deep, -length),
    pile(-near + 18, 10),
    pile(near - 18, 10),
    cel(path`M${-deep},${-length}H${deep}L${near},0V20H${-near}V0z`, colour, {
      shift: [0, -12],
      inside: line(planks, shade(colour, 0.3), 4),
    }),
  );
}

/** A bridge of stone with one arch; people stand on its back, `height` above the water in the middle. Origin in its middle, at the water. */
export function stoneBridge({ width: w = 640, height: h = 170, colour = '#C3BCD2' } = {}): Drawing {
  const [l, r, a] = [-w / 2, w / 2, w * 0.19];
  const back = (lift: number) =>
    path`M${l},${-24 - lift}Q${l * 0.46},${-h * 0.86 - lift} 0,${-h - lift}Q${r * 0.46},${-h * 0.86 - lift} ${r},${-24 - lift}`;
  const stones = Array.from({ length: 9 }, (_, i) => {
    const angle = Math.PI * (i / 8);
    return path`M${-Math.cos(angle) * a},${-Math.sin(angle) * a}L${-Math.cos(angle) * (a + 26)},${-Math.sin(angle) * (a + 26)}`;
  }).join('');
  const posts = [-0.46, -0.32, -0.16, 0, 0.16, 0.32, 0.46].map((t) => {
    const y = -24 - (h - 24) * (1 - (2 * Math.abs(t)) ** 2);
    return cel(roundRect(t * w - 9, y - 52, 18, 54, 6), light(colour, 0.2), { line: 4 });
  });
  const hole = path`M${-a},4V0A${a},${a} 0 0 1 ${a},0V4z`;
  return stack(
    rod(back(34), light(colour, 0.3)),
    posts,
    cel(path`${back(0)}V6H${a}V0A${a},${a} 0 0 0 ${-a},0V6H${l}z`, colour, { shift: [-4, -8] }),
    line(stones, shade(colour, 0.3), 4),
    line(path`M${-a - 26},0A${a + 26},${a + 26} 0 0 1 ${a + 26},0`, shade(colour, 0.3), 4),
    fill(hole, '#3A3470', { opacity: 0.1 }),
  );
}

/** A pavilion with an upturned roof; two can sit in it. Origin at its foot. */
export function pavilion({ width: w = 250, colour = '#D9604C' } = {}): Drawing {
  const h = w * 0.62;
  const pillar = (x: number) => cel(roundRect(x - 8, -h, 16, h, 4), colour, { line: 4 });
  return stack(
    cel(roundRect(-w * 0.56, -16, w * 1.12, 24, 5), '#D5CFE0', { line: 4 }),
    pillar(-w * 0.42),
    pillar(-w * 0.15),
    pillar(w * 0.15),
    pillar(w * 0.42),
    cel(path`M${-w * 0.42},-56h${w * 0.84}v14h${-w * 0.84}z`, light(colour, 0.2), { line: 3.5 }),
    at(tiledRoof(w * 1.12, w * 0.24, '#5B9A8E'), 0, -h + 6),
    cel(ellipse(0, -h - w * 0.28, 11), '#FFD95E', { line: 4 }),
  );
}

/** A lighthouse; at night its beam turns to the left. Origin at its foot. */
export function lighthouse({ height: h = 300 } = {}): Drawing {
  const w = h * 0.15;
  const tower = path`M${-w * 1.3},0L${-w * 0.8},${-h * 0.76}H${w * 0.8}L${w * 1.3},0z`;
  const bands = [0.06, 0.38].map((t) => path`M${-w * 2},${-h * t - h * 0.16}h${w * 4}v${h * 0.16}h${-w * 4}z`).join('');
  return stack(
    lampsBurn() && fill(path`M0,${-h * 0.87}L-980,${-h * 1.42}V${-h * 0.5}z`, '#FFF3B0', { opacity: 0.4 }),
    cel(tower, '#FFFFFF', { inside: fill(bands, C.red) }),
    cel(roundRect(-w * 0.66, -h * 0.94, w * 1.32, h * 0.17, 4), lampsBurn() ? '#FFE98A' : '#BFEBFF', { line: 4 }),
    cel(roundRect(-w * 1.1, -h * 0.79, w * 2.2, 11, 4), '#5B5470', { line: 4 }),
    cel(path`M${-w},${-h * 0.93}L0,${-h * 1.04}L${w},${-h * 0.93}z`, C.red, { line: 4 }),
  );
}

/** A bollard with a rope, to sit on. Origin at its foot. */
export function bollard(): Drawing {
  return stack(
    groundShadow(76, 12),
    cel('M-22,0L-18,-46H18L22,0z', '#5B5F86'),
    cel(roundRect(-32, -64, 64, 24, 11), '#6E74A0'),
    line('M-24,-24Q0,-12 24,-24M-25,-14Q0,-2 25,-14', '#F0D9A8', 8),
  );
}

/** A rowing boat on the water, with its own small waves; who sits in it is put behind it. Origin at the water line. */
export function rowingBoat({ width: w = 260, colour = C.red as string, roof = false } = {}): Drawing {
  const [l, r] = [-w / 2, w / 2];
  const hull = path`M${l},-44Q0,-26 ${r},-44Q${r * 0.9},14 ${r * 0.66},16H${l * 0.66}Q${l * 0.9},14 ${l},-44z`;
  const wave = Array.from({ length: 8 }, () => path`q${w * 0.034},-9 ${w * 0.069},0t${w * 0.069},0`).join('');
  const start = -w * 0.55;
  return withTops(
    [[-w * 0.36, -34, w * 0.72]],
    roof &&
      stack(
        rod(path`M${l * 0.44},-36V-116M${r * 0.44},-36V-116`, WOOD.rail, 6, { line: 4 }),
        cel(path`M${l * 0.6},-104Q0,-176 ${r * 0.6},-104z`, '#E3C27A', {
          inside: line(path`M${l * 0.3},-160V-100M0,-160V-100M${r * 0.3},-160V-100`, '#B58E4A', 4),
        }),
      ),
    clipTo(
      cel(hull, colour, {
        shift: [0, -10],
        inside: fill(path`M${l},-46Q0,-28 ${r},-46v12Q0,-14 ${l},-34z`, light(colour, 0.45)),
      }),
      path`M${start},6${wave}V-200H${start}z`,
    ),
    line(path`M${start},6${wave}`, '#E6F8FF', 4),
  );
}
