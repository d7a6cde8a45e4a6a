/** Lamps and screens: what gives light in a room. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  groundShadow,
  INK,
  light,
  line,
  path,
  prop,
  rod,
  roundRect,
  stack,
  WOOD,
} from '../../draw/index.ts';
import { lampsBurn, setting } from '../setting.ts';
import { glint, knob } from './parts.ts';

const GLOW = '#FFF3B0';

export interface LampOptions {
  colour?: string;
  /** A lit lamp throws a soft cone. */
  on?: boolean;
}

/** A bare bulb on its wire; origin where the cord ends, `cord` above it. */
export function bulb({ on = lampsBurn(), cord = 60 }: LampOptions & { cord?: number } = {}): Drawing {
  return stack(
    line(path`M0,${-cord}V0`, INK, 5),
    cel(roundRect(-9, -6, 18, 20, 4), WOOD.dark, { line: 3.5 }),
    cel('M-10,14Q-26,30 -20,46T0,60T20,46T10,14z', on ? '#FFF3B0' : '#E3E0F2', { line: 4 }),
    on && line('M-6,30l6,8l6,-8', C.orange, 4),
  );
}

/** A ceiling lamp, in rich houses a chandelier, in poor ones a bulb; origin where its cord ends, `cord` above it. */
export function pendant({ colour = '#FFC13B', on = true, cord = 60 }: LampOptions & { cord?: number } = {}): Drawing {
  const { state } = setting();
  if (state === 'rich') return chandelier({ cord });
  if (state === 'poor') return bulb({ on, cord });
  return stack(
    line(path`M0,${-cord}V0`, INK, 6),
    on &&
      fill(
        path`M-62,82L-210,400h420L62,82z`,
        gradient([
          [GLOW, 0.42],
          [GLOW, 0],
        ]),
      ),
    cel(ellipse(0, 82, 20, 15), GLOW),
    cel(path`M-14,0h28C56,22 68,52 70,74Q0,90 -70,74C-68,52 -56,22 -14,0z`, colour),
    cel(roundRect(-13, -12, 26, 16, 5), WOOD.dark, { line: 4 }),
  );
}

/** A standing lamp, 320 high. */
export function floorLamp({ colour = C.orange, on = true }: LampOptions = {}): Drawing {
  return stack(
    groundShadow(84),
    on &&
      fill(
        'M-50,-232L-130,0h260L50,-232z',
        gradient([
          [GLOW, 0.4],
          [GLOW, 0],
        ]),
      ),
    rod('M0,-12V-240', WOOD.rail, 8),
    cel(roundRect(-38, -16, 76, 16, 8), WOOD.rail),
    cel(ellipse(0, -234, 16, 11), GLOW, { line: 3.5 }),
    cel('M-32,-324h64l28,88h-120z', colour, { inside: line('M-20,-320l-18,80M20,-320l18,80', light(colour, 0.4), 5) }),
  );
}

/** A small lamp for a table or a bedside. */
export function tableLamp({ colour = C.pink, on = true }: LampOptions = {}): Drawing {
  return stack(
    on &&
      fill(
        ellipse(0, -62, 86, 74),
        gradient(
          [
            [GLOW, 0.55],
            [GLOW, 0],
          ],
          { way: 'out' },
        ),
      ),
    cel('M-9,-52h18l5,44h-28z', WOOD.rail, { line: 4 }),
    cel(roundRect(-24, -12, 48, 12, 6), WOOD.rail, { line: 4 }),
    cel('M-20,-104h40l20,54h-80z', colour, { line: 4 }),
  );
}

/** A neon tube under the ceiling; origin in its middle. */
export function tubeLamp({ width: w = 230, on = lampsBurn() }: { width?: number; on?: boolean } = {}): Drawing {
  return stack(
    cel(roundRect(-w / 2, -20, w, 16, 5), '#E3E0F2', { line: 4 }),
    cel(roundRect(-w / 2 + 12, -7, w - 24, 15, 7), on ? '#FFFDE6' : '#F4F7FB', { line: 4 }),
  );
}

/** A crystal chandelier for palaces and halls; origin where its cord ends, `cord` above it. */
export function chandelier({ colour = '#FFD95E', cord = 60 }: LampOptions & { cord?: number } = {}): Drawing {
  const arms = [-110, -62, 62, 110];
  const candle = (x: number, top: number) =>
    stack(
      fill(
        ellipse(x, top - 26, 30),
        gradient(
          [
            [GLOW, 0.8],
            [GLOW, 0],
          ],
          { way: 'out' },
        ),
      ),
      cel(roundRect(x - 7, top - 16, 14, 30, 4), '#FFFDF6', { line: 3.5 }),
      cel(path`M${x},${top - 38}q11,14 0,22q-11,-8 0,-22z`, C.orange, { line: 3 }),
    );
  const curve = arms.map((x) => path`M0,92Q${x * 0.8},118 ${x},56`).join('');
  return stack(
    line(path`M0,${-cord}V92`, INK, 8),
    rod(curve, colour, 8),
    arms.map((x) => candle(x, 38)),
    candle(0, 20),
    cel(ellipse(0, 88, 24, 20), colour),
    [-82, -40, 0, 40, 82].map((x, i) =>
      cel(path`M${x},${108 + (i % 2) * 8}q9,14 0,24q-9,-10 0,-24z`, '#BFEBFF', { line: 3.5 }),
    ),
  );
}

export interface ScreenOptions {
  width?: number;
  /** On the screen: an icon's name or a drawing with its origin in the middle. */
  showing?: string | Drawing;
  /** Colour behind it; dark when off. */
  colour?: string;
}

/** A flat television on its foot. */
export function television({ width: w = 200, showing, colour }: ScreenOptions = {}): Drawing {
  const h = w * 0.58;
  const back = colour ?? (showing ? '#8FDCFF' : '#3F5A78');
  const content = typeof showing === 'string' ? prop(showing, h * 0.56, { line: 3.5 }) : showing;
  return stack(
    cel(roundRect(-w * 0.2, -10, w * 0.4, 10, 5), '#5B5470', { line: 4 }),
    cel(path`M-12,-26h24v18h-24z`, '#5B5470', { line: 4 }),
    cel(roundRect(-w / 2, -h - 22, w, h, 10), '#5B5470'),
    cel(roundRect(-w / 2 + 10, -h - 12, w - 20, h - 22, 5), back, {
      line: 3,
      shift: [-5, -4],
      inside: stack(content && at(content, 0, -h / 2 - 22), glint(-w / 2, -h - 12, w * 0.7, h)),
    }),
    fill(ellipse(w / 2 - 18, -28, 3.5), C.red),
  );
}

/** A bulky old television with two aerials: what a grandfather has. */
export function oldTelevision({ width: w = 130, showing, colour }: ScreenOptions = {}): Drawing {
  const h = w * 0.78;
  const content = typeof showing === 'string' ? prop(showing, h * 0.5, { line: 3.5 }) : showing;
  const aerials = path`M-4,${-h - 6}L${-w * 0.28},${-h - 42}M4,${-h - 6}L${w * 0.28},${-h - 42}`;
  return stack(
    line(aerials, INK, 8),
    cel(roundRect(-w * 0.38, -10, 16, 10, 3), WOOD.dark, { line: 4 }),
    cel(roundRect(w * 0.38 - 16, -10, 16, 10, 3), WOOD.dark, { line: 4 }),
    cel(roundRect(-w / 2, -h - 6, w, h, 14), WOOD.cabinet),
    cel(roundRect(-w / 2 + 12, -h + 6, w * 0.66, h - 25, 16), colour ?? (showing ? '#8FDCFF' : '#3F7F8F'), {
      line: 3.5,
      inside: stack(content && at(content, -w * 0.08, -h / 2 - 6), glint(-w / 2, -h, w * 0.6, h)),
    }),
    knob(w * 0.36, -h * 0.78),
    knob(w * 0.36, -h * 0.54),
    line(path`M${w * 0.3},${-h * 0.3}h${w * 0.12}M${w * 0.3},${-h * 0.2}h${w * 0.12}`, INK, 3.5),
  );
}
