/** Doors, closed and open, and rugs before them. The origin is the middle of the threshold. */
import {
  at,
  type Box,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  light,
  line,
  NOTHING,
  path,
  roundRect,
  shade,
  stack,
  words,
} from '../../draw/index.ts';
import { setting } from '../setting.ts';
import { luckySign } from '../weather.ts';
import { front, glint, knob } from './parts.ts';

export interface DoorOptions {
  width?: number;
  height?: number;
  colour?: string;
  frame?: string;
  open?: boolean;
  /** Stands in the open door; origin at its feet. */
  holding?: Drawing;
  /** Behind the open door. */
  dark?: string;
  /** A number or a short word on the door. */
  label?: string;
  /** A small window in the leaf. */
  glass?: boolean;
}

/** A door in its frame; open, the leaf stands to the left and shows who is there. */
export function door(options: DoorOptions = {}): Drawing {
  const {
    width: w = 150,
    height: h = 330,
    colour = '#C9824E',
    frame = '#FFF6E6',
    open = false,
    holding,
    dark = '#4A3A78',
    label,
    glass,
  } = options;
  const surround = cel(roundRect(-w / 2 - 16, -h - 16, w + 32, h + 16, 10), frame, { shade: '#E6D2CE' });
  if (open) {
    const leaf = path`M${-w / 2},${-h}l${-w * 0.36},22v${h - 2}l${w * 0.36},-20z`;
    return stack(
      surround,
      cel(path`M${-w / 2},${-h}h${w}v${h}h${-w}z`, dark, { line: 3.5, shift: [0, 20] }),
      holding && at(holding, 0, 0),
      cel(leaf, colour, { shift: [-5, -4] }),
      knob(-w * 0.78, -h * 0.46),
    );
  }
  const panels = glass
    ? [
        cel(roundRect(-w * 0.27, -h * 0.88, w * 0.54, h * 0.34, 8), '#BFEBFF', {
          line: 3.5,
          shade: '#8CCBEC',
          inside: glint(-w * 0.3, -h * 0.88, w * 0.6, h * 0.34),
        }),
      ]
    : [front(-w * 0.34, -h * 0.92, w * 0.68, h * 0.4, colour, 8)];
  return stack(
    surround,
    cel(path`M${-w / 2},${-h}h${w}v${h}h${-w}z`, colour, { line: 3.5 }),
    panels,
    front(-w * 0.34, -h * 0.42, w * 0.68, h * 0.34, colour, 8),
    knob(w * 0.38, -h * 0.46),
    setting().festive && at(luckySign(w * 0.42), 0, -h * (glass ? 0.3 : 0.56)),
    label &&
      stack(
        cel(roundRect(-30, -h * 0.8, 60, 34, 8), '#FFD95E', { line: 3.5 }),
        at(words(label, 24, { width: 48 }), 0, -h * 0.8 + 17),
      ),
  );
}

export interface RugOptions {
  width?: number;
  height?: number;
  colour?: string;
  shape?: 'oval' | 'square';
}

/** A rug lying on the floor; origin in its middle. */
export function rug({ width: w = 600, height: h = 120, colour = '#7C8CE8', shape = 'oval' }: RugOptions = {}): Drawing {
  const skew = h * 0.3;
  const outline = (inset: number) =>
    shape === 'oval'
      ? ellipse(0, 0, w / 2 - inset, h / 2 - inset * 0.5)
      : path`M${-w / 2 + skew + inset},${-h / 2 + inset * 0.5}H${w / 2 - skew - inset}L${w / 2 - inset * 1.4},${h / 2 - inset * 0.5}H${-w / 2 + inset * 1.4}z`;
  return stack(
    cel(outline(0), colour, { line: 4, shift: [0, -5] }),
    line(outline(20), light(colour, 0.6), 7),
    line(outline(46), light(colour, 0.35), 5, { dash: '18 14' }),
  );
}

/** A door mat with a word on it; origin in its middle. */
export function mat(text = '', colour: string = C.green): Drawing {
  const shape = 'M-70,-17h140l18,34h-176z';
  return stack(
    cel(shape, colour, { line: 4, shift: [0, -4] }),
    line('M-62,-10h124l10,20h-144z', shade(colour, 0.4), 3.5),
    text && words(text, 19, { colour: '#FFFFFF', width: 110 }),
  );
}

/** A patch of the light that a window throws on the floor: long at dawn and in the evening, pale under the moon, none when it rains. Origin at the wall. */
export function sunPatch(width: number, height: number, lean = 90): Drawing {
  const { time, weather } = setting();
  if (time === 'dark' || (weather !== 'clear' && weather !== 'snowed')) return NOTHING;
  if (time !== 'day') {
    const colour = { dawn: '#FFD9B8', evening: '#FFC27A', night: '#A9B4FF' }[time];
    return patch(width, height * 1.45, time === 'evening' ? -190 : 210, colour, time === 'night' ? 0.24 : 0.5);
  }
  return patch(width, height, lean, '#FFF6C9', 0.38);
}

/** A beam of low sun from a window, given by its box, to the floor; nothing at other hours. */
export function sunBeam({ x, y, width, height }: Box): Drawing {
  const { time, weather } = setting();
  if ((time !== 'dawn' && time !== 'evening') || (weather !== 'clear' && weather !== 'snowed')) return NOTHING;
  const [left, right, top, foot] = [x + 40, x + width - 40, y + 40, y + height - 30];
  const lean = (time === 'dawn' ? 0.55 : -0.55) * (160 - foot);
  const strip = (from: number, to: number) => {
    const [a, b] = [left + (right - left) * from, left + (right - left) * to];
    return time === 'dawn'
      ? path`M${a},${foot}L${b},${top}L${b + lean * 1.5},160H${a + lean}z`
      : path`M${a},${top}L${b},${foot}L${b + lean},160H${a + lean * 1.5}z`;
  };
  const colour = time === 'dawn' ? '#FFD9B0' : '#FFB45C';
  const fading = gradient([
    [colour, 0.42],
    [colour, 0.05],
  ]);
  return fill(strip(0, 0.46) + strip(0.54, 1), fading, { blend: 'screen' });
}

function patch(width: number, height: number, lean: number, colour: string, opacity: number): Drawing {
  const half = (from: number, to: number) =>
    path`M${width * from},0H${width * to}L${width * to * 1.15 + lean},${height}H${width * from * 1.15 + lean}z`;
  return fill(half(-0.5, -0.03) + half(0.03, 0.5), colour, { opacity });
}
