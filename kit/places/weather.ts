/** Rain, snow and fog: what falls before a place, lies on its ground and hangs between its things. */
import {
  at,
  C,
  type Drawing,
  ellipse,
  fill,
  gradient,
  INK,
  line,
  mix,
  path,
  roundRect,
  stack,
  words,
} from '../draw/index.ts';
import { puddle } from '../props/elements.ts';
import { setting, snowLies } from './setting.ts';

/** Even spread without rows: the golden ratio in one direction, steps in the other. */
function spread(count: number, width: number, height: number): [x: number, y: number][] {
  return Array.from({ length: count }, (_, i) => [((i * 0.61803) % 1) * width, ((i + 0.5) / count) * height]);
}

interface SpecksOptions {
  /** Radius of the smallest; others are up to 2 larger. */
  size?: number;
  colour?: string;
  opacity?: number;
}

/** So many dots from (0, 0) to (width, height): snow that falls, stars, dust, sand: `specks(60, 1000, 780, { colour: '#FFF6D0' })`. */
export const specks = (
  count = 30,
  width = 200,
  height = 140,
  { size = 3, colour = '#FFFFFF', opacity = 1 }: SpecksOptions = {},
): Drawing =>
  fill(
    spread(count, width, height)
      .map(([x, y], i) => ellipse(x, y, size + (i % 3)))
      .join(''),
    colour,
    { opacity },
  );

/** Rain or snow falling over an area from (0, 0); nothing in other weather. */
export function falling(width: number, height: number, size = 1): Drawing {
  const { weather } = setting();
  const count = Math.round((width * height) / (9500 * size * size));
  if (weather === 'rain') {
    const streaks = (from: number) =>
      spread(count, width, height)
        .filter((_, i) => i % 2 === from)
        .map(([x, y], i) => path`M${x},${y}l${-5 * size},${(26 + (i % 3) * 10) * size}`)
        .join('');
    return stack(
      line(streaks(0), '#E6F4FF', 4 * size, { opacity: 0.75 }),
      line(streaks(1), '#C3DCF5', 3 * size, { opacity: 0.6 }),
    );
  }
  if (weather === 'snow') {
    const flakes = spread(Math.round(count * 0.8), width, height)
      .map(([x, y], i) => ellipse(x, y, ([4, 7, 5, 9][i % 4] as number) * size))
      .join('');
    return fill(flakes, '#FFFFFF', { opacity: 0.92 });
  }
  return weather === 'sea' ? underWater(width, height, size) : stack();
}

/** Light from a surface far above, and bubbles on their way there. */
function underWater(width: number, height: number, size: number): Drawing {
  const ray = (x: number, w: number) =>
    path`M${x * width},0h${w * width}L${(x + w * 1.7 + 0.16) * width},${height * 0.9}h${-w * width * 2.2}z`;
  const rays = ray(0.04, 0.07) + ray(0.24, 0.12) + ray(0.5, 0.06) + ray(0.68, 0.13);
  const bubbles = spread(Math.round((width * height) / (30000 * size * size)), width, height);
  const radius = (i: number) => ([7, 13, 5, 18, 9][i % 5] as number) * size;
  const shine = bubbles
    .map(([x, y], i) => ellipse(x - radius(i) * 0.35, y - radius(i) * 0.35, radius(i) * 0.24))
    .join('');
  return stack(
    fill(
      rays,
      gradient([
        ['#F0FFF6', 0.42],
        ['#F0FFF6', 0],
      ]),
      { blend: 'screen' },
    ),
    line(bubbles.map(([x, y], i) => ellipse(x, y, radius(i))).join(''), '#E6FAFF', 3.5 * size, { opacity: 0.8 }),
    fill(shine, '#FFFFFF', { opacity: 0.9 }),
  );
}

/** Banks of fog over an area from (0, 0), thickest at `thick` of its height. */
export function fogBanks(width: number, height: number, thick = 0.6, opacity = 0.8): Drawing {
  if (setting().weather !== 'fog') return stack();
  const white = '#F1F3F9';
  const area = path`M0,0h${width}v${height}h${-width}z`;
  const veil = gradient(
    [
      [white, 0.25 * opacity],
      [white, opacity],
      [white, 0.1 * opacity],
    ],
    { at: [0, thick, 1] },
  );
  const bank = (x: number, y: number, w: number) =>
    roundRect(x * width, (thick + y) * height, w * width, height * 0.055, 60);
  const banks =
    bank(-0.1, -0.2, 0.6) + bank(0.5, -0.12, 0.7) + bank(0.1, -0.05, 0.5) + bank(-0.2, 0.05, 0.7) + bank(0.6, 0.1, 0.5);
  return stack(fill(area, veil), fill(banks, white, { opacity: 0.35 * opacity }));
}

/** What the weather does to open ground, from the floor line down: puddles and rings, or a white cover. */
export function ground(width: number, down: number): Drawing {
  const { weather } = setting();
  if (snowLies()) {
    const snow = path`M0,-4Q${width * 0.12},-16 ${width * 0.25},-6T${width * 0.5},-8T${width * 0.75},-4T${width},-8V${down}H0z`;
    const drifts = spread(9, width, Math.min(down, 320))
      .map(([x, y]) => path`M${x - 60},${y + 20}q60,-16 120,0`)
      .join('');
    return stack(
      fill(snow, gradient(['#E3E8FB', '#FFFFFF'], { end: 0.5 }), { opacity: 0.93 }),
      line(drifts, '#CDD5F2', 5, { opacity: 0.8 }),
    );
  }
  if (weather !== 'rain') return stack();
  const shine = fill(path`M0,0h${width}v${down}h${-width}z`, '#5B6FA8', { opacity: 0.2 });
  const rings = spread(12, width, Math.min(down, 280))
    .map(([x, y]) => ellipse(x, y + 14, 17, 5))
    .join('');
  return stack(
    shine,
    [
      [130, 74, 190],
      [610, 40, 150],
      [840, 190, 220],
      [330, 214, 170],
    ].map(([x = 0, y = 0, size = 0]) => at(puddle(size, '#A9CDEB'), x, y, { opacity: 0.75 })),
    line(rings, '#E6F4FF', 3, { opacity: 0.75 }),
  );
}

/** A round paper cut for New Year: on windows, on walls. Origin in its middle. */
export function paperCut(size = 60, text = '福'): Drawing {
  const r = size / 2;
  const teeth = Array.from({ length: 12 }, (_, i) => {
    const a = (i * Math.PI) / 6;
    return ellipse(Math.cos(a) * r * 0.84, Math.sin(a) * r * 0.84, r * 0.2);
  }).join('');
  return stack(
    fill(ellipse(0, 0, r * 0.84) + teeth, C.red),
    line(ellipse(0, 0, r * 0.7), '#FFD9A0', Math.max(2, r * 0.07)),
    words(text, size * 0.56, { colour: '#FFE9A8' }),
  );
}

/** A red square on its corner with a lucky word, for doors and walls. */
export function luckySign(size = 60, text = '福'): Drawing {
  const r = size * 0.62;
  const square = (k: number) => path`M0,${-r * k}L${r * k},0L0,${r * k}L${-r * k},0z`;
  return stack(
    fill(square(1.13), INK),
    fill(square(1), C.red),
    line(square(0.82), '#FFD95E', 3),
    words(text, size * 0.56, { colour: '#FFE9A8' }),
  );
}

/** The colour of something under the open sky: whiter where snow lies. */
export function underSnow(colour: string, share = 0.8): string {
  return snowLies() ? mix(colour, '#F4F7FF', share) : colour;
}
