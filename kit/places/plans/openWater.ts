/** Water from the far shore to the bank, and the bank itself. */
import {
  at,
  C,
  cel,
  type Drawing,
  fill,
  framed,
  gradient,
  light,
  line,
  mix,
  path,
  shade,
  stack,
} from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { meadow } from '../paving.ts';
import { setting, snowLies } from '../setting.ts';
import { type Frame, WIDTH } from '../surfaces.ts';
import { skyNow } from '../time.ts';

/** Where the far shore lies, where one stands in the water, where the near bank begins. */
export const SHORE = { far: -96, wade: 26, near: 118 };

/** Open water from the far shore to below the bank, with the light of sun or moon on it. */
export function openWater(colour = F.waterNow(), from = SHORE.far): Drawing {
  const { time, weather } = setting();
  const deep = SHORE.near + 60;
  const low = weather === 'clear' && time !== 'day';
  const glitter = Array.from({ length: 9 }, (_, i) => {
    const [y, wide] = [from + 12 + i * 16, 40 + ((i * 37) % 60) + i * 5];
    const x = (time === 'dawn' ? 200 : time === 'evening' ? 760 : 790) - wide / 2 + ((i * 53) % 30);
    return path`M${x},${y}h${wide}`;
  }).join('');
  const waves = Array.from({ length: 14 }, (_, i) => {
    const [x, y] = [((i * 0.618 + 0.1) % 1) * WIDTH, from + 16 + ((i * 41) % (deep - from - 40))];
    return path`M${x},${y}q10,-8 20,0t20,0`;
  }).join('');
  return stack(
    fill(
      path`M0,${from}h${WIDTH}V${deep}H0z`,
      gradient([light(mix(colour, skyNow().low, 0.4), 0.1), colour, shade(colour, 0.16)]),
    ),
    line(waves, '#E6F8FF', 4, { opacity: 0.7 }),
    low && line(glitter, time === 'night' || time === 'dark' ? '#FFF1B8' : '#FFE9B8', 6, { opacity: 0.7 }),
  );
}

/** The nearer part of the water, with a wavy edge: it covers the legs of those who are put behind it. */
export function wading(colour = F.waterNow(), y = SHORE.wade): Drawing {
  const edge = Array.from({ length: 21 }, () => 'q12.5,-11 25,0t25,0').join('');
  const body = path`M-20,${y}${edge}V${SHORE.near + 60}H-20z`;
  return framed(
    stack(
      fill(
        body,
        gradient(
          [
            [colour, 0.78],
            [shade(colour, 0.1), 0.96],
          ],
          { end: 0.5 },
        ),
      ),
      line(path`M-20,${y}${edge}`, '#E6F8FF', 4, { opacity: 0.5, dash: '70 46' }),
    ),
    0,
    y - 10,
    WIDTH,
    SHORE.near + 60 - y,
  );
}

/** The bank on which one stands: grass over stones, with a soft edge to the water. */
export function bank({ down }: Frame, colour: string): Drawing {
  const y = SHORE.near;
  const edge = path`M-20,${y + 10}Q130,${y - 16} 300,${y + 4}T640,${y - 2}T1020,${y + 6}V${down + 20}H-20z`;
  return framed(
    stack(
      fill(path`M0,${y - 6}Q130,${y - 26} 300,${y - 8}T640,${y - 12}T1000,${y - 8}v50H0z`, '#2B5FA0', {
        opacity: 0.25,
      }),
      cel(edge, snowLies() ? '#F4F7FF' : colour, {
        shift: [0, 9],
        shade: snowLies() ? '#DCE3F8' : light(colour, 0.3),
        inside: at(meadow({ down: Math.max(40, down - y - 30) }, snowLies() ? '#F4F7FF' : colour), 0, y + 24),
      }),
    ),
    0,
    y - 20,
    WIDTH,
    down - y + 20,
  );
}

export const GREEN = { wall: '#9ADB7A', floor: '#7CCB5E', accent: C.red, outdoors: 'air' } as const;
