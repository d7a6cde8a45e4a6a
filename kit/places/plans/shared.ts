/** What places of several names have in common: skies, grounds, walls, carpets. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  gradient,
  line,
  mix,
  path,
  shade,
  stack,
} from '../../draw/index.ts';
import { tiledRoof } from '../buildings.ts';
import { cloud, heavens, skyline, tree } from '../outdoors.ts';
import { flagstones, sunshine } from '../paving.ts';
import { setting } from '../setting.ts';
import { type Frame, WIDTH, wall } from '../surfaces.ts';
import { skyNow } from '../time.ts';
import { landscape } from '../views.ts';
import { falling, fogBanks, underSnow } from '../weather.ts';

/** Height of the desk's top: things stand on it there. */
export const TOP = 76;

/** A board that runs across the picture, with whatever is below it. */
export function desktop(colour: string, down: number, below: Drawing): Drawing {
  const top = path`M70,${TOP - 66}H930L1010,${TOP + 40}H-10z`;
  return stack(
    cel(path`M-10,${TOP + 60}H1010V${down + 10}H-10z`, shade(colour, 0.2)),
    below,
    cel(top, colour, {
      shift: [0, -9],
      inside: line(path`M240,${TOP - 66}L190,${TOP + 40}M760,${TOP - 66}L810,${TOP + 40}`, shade(colour, 0.14), 5),
    }),
    cel(path`M-10,${TOP + 36}H1010V${TOP + 66}H-10z`, shade(colour, 0.08)),
  );
}

/** The open sky of the hour and weather. */
export function sky({ up }: Frame): Drawing {
  const { high, low } = skyNow();
  const top = -Math.min(up, 520);
  const { weather, time } = setting();
  return stack(
    fill(path`M0,${-up}h${WIDTH}v${up + 40}h${-WIDTH}z`, gradient([high, low])),
    up > 600 && time === 'day' && weather === 'clear' && at(cloud(), 340, top - 170, { scale: 1.6 }),
    at(heavens(WIDTH, 460), 0, top),
  );
}

/** A carpet that runs from the wall toward the viewer, with a golden edge. */
export function runner(width: number, down: number, colour: string, x = 500): Drawing {
  const far = (330 + down) / 330;
  const half = width / 2;
  const edge = path`M${x - half + 10},0L${x - (half - 10) * far},${down}M${x + half - 10},0L${x + (half - 10) * far},${down}`;
  return stack(
    fill(path`M${x - half},0h${width}L${x + half * far},${down}H${x - half * far}z`, colour),
    line(edge, '#FFD95E', 8),
    fill(
      path`M${x - half},0h${width}l30,70h${-width - 60}z`,
      gradient([
        ['#5A2A78', 0.28],
        ['#5A2A78', 0],
      ]),
    ),
  );
}

/** What passes outside, from x 0 to `width`, standing on y 0. */
export function passing(width: number, height: number): Drawing {
  const { high, low, town } = skyNow();
  return stack(
    fill(path`M0,${-height}h${width}v${height}h${-width}z`, gradient([high, low])),
    at(heavens(width, height, 0.6), 0, -height),
    setting().view === 'town' ? at(skyline(width, town, 2, 0.9), 0, -14) : at(landscape(width), 0, -14),
    fill(path`M0,-26h${width}v26h${-width}z`, underSnow('#8FC97A')),
    at(falling(width, height, 0.7), 0, -height),
    at(fogBanks(width, height, 0.8), 0, -height),
  );
}

export const LANE = { wall: '#EBCDB6', floor: '#BDB3CE', accent: '#3F8F86' };

/** An old brick wall under tiles, the town behind it, wet stones before it; `high` above the ground. */
export function laneWall(frame: Frame, colour: string, stones: string, high = 400): Drawing[] {
  return [
    sky(frame),
    at(skyline(WIDTH, skyNow().town, 2, 1.3), 0, -high + 20),
    at(tree({ size: 1.1, colour: '#6CC95A' }), 120, -high + 90),
    at(tree({ size: 0.9, colour: '#4FB88A' }), 890, -high + 70),
    wall({ up: high, down: 0 }, colour, 'brick'),
    fill(path`M0,-46h${WIDTH}v46h${-WIDTH}z`, '#BBA6BC'),
    line(path`M0,-46h${WIDTH}M90,-46v46M250,-46v46M420,-46v46M580,-46v46M760,-46v46M910,-46v46`, '#9884A4', 4),
    at(tiledRoof(1090, 50, '#6E7FA8'), 500, -high),
    flagstones(frame, stones),
    sunshine({ up: high - 4, down: frame.down }),
  ];
}

export const HOUSE = { wall: '#F2C9A0', floor: '#CFC3D6', accent: '#4F8F9A', outdoors: 'ground' } as const;

export const LAND = { wall: '#9ADB7A', floor: '#E3C79A', accent: C.red, outdoors: 'ground' } as const;

/** A bank of clouds over the whole width whose upper edge lies at `y`. */
export function bank(y: number, colour: string, high: number, shift = 0): Drawing {
  const lobes = Array.from({ length: 11 }, (_, i) => {
    const x = i * 100 + shift;
    return ellipse(x, y + 30 + ((i * 37) % 20), 84, 48 + ((i * 23) % 18));
  }).join('');
  return framed(
    stack(
      line(lobes, mix(colour, '#8E86C0', 0.4), 9),
      fill(lobes, colour),
      fill(path`M0,${y + 40}H1000V${y + high}H0z`, colour),
      fill(Array.from({ length: 8 }, (_, i) => ellipse(i * 140 + 60 + shift, y + 20, 40, 12)).join(''), '#FFFFFF', {
        opacity: 0.7,
      }),
    ),
    0,
    y - 30,
    WIDTH,
    high + 30,
  );
}

export const TOWN = { wall: '#F2D3A8', floor: '#D3CADB', accent: C.blue, outdoors: 'ground' } as const;

/** Sky, town and trees, as behind most places in a town. */
export function townBehind(frame: Frame, foot = -20): Drawing[] {
  return [
    sky(frame),
    fill('M0,0h1000v60H0z', skyNow().low),
    at(skyline(WIDTH, skyNow().town, 5, 1.5), 0, foot),
    ...[60, 330, 690, 950].map((x, i) =>
      at(tree({ size: 0.8 + (i % 2) * 0.2, colour: i % 2 ? '#58B85C' : '#6CC95A' }), x, foot + 24),
    ),
  ];
}
