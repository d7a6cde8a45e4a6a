/** Machines of offices, hospitals and corridors. The origin is the middle of the feet, or of what hangs on a wall. */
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
  rod,
  roundRect,
  shade,
  stack,
  words,
} from '../../draw/index.ts';
import { block, glint, knob, STEEL, WHITE_WARE } from './parts.ts';

/** A water dispenser with its blue bottle, 270 high. */
export function waterCooler(): Drawing {
  const bottle = 'M-30,-176V-236Q-30,-262 -14,-268H14Q30,-262 30,-236V-176z';
  const bubbles = ellipse(-8, -198, 6) + ellipse(10, -214, 4) + ellipse(2, -234, 5);
  return stack(
    groundShadow(100, 16),
    block(-40, 0, 80, 172, WHITE_WARE, 10),
    fill(roundRect(-26, -132, 52, 54, 6), '#C9D3E2'),
    knob(-11, -126, C.red),
    knob(11, -126, C.blue),
    line('M-40,-52h80', '#C9C3E0', 4),
    cel(bottle, '#9ADCF7', {
      shade: '#5FB4E4',
      inside: stack(fill(bubbles, '#FFFFFF', { opacity: 0.8 }), glint(-30, -268, 50, 92)),
    }),
    cel(roundRect(-34, -184, 68, 14, 6), WHITE_WARE, { line: 4 }),
  );
}

/** A bedside monitor on its stand: a beating line, or a flat one. */
export function heartMonitor({ alive = true }: { alive?: boolean } = {}): Drawing {
  const pulse = alive ? 'M-44,-226h20l7,-14l10,34l12,-46l10,40l7,-14h22' : 'M-44,-226h88';
  return stack(
    groundShadow(84, 12),
    rod('M0,-10V-180M-32,-8h64', STEEL, 9),
    cel(roundRect(-62, -272, 124, 96, 14), '#F4F7FB', { shade: '#C7D0E4' }),
    cel(roundRect(-50, -260, 100, 66, 8), '#2F4A5E', { line: 3.5 }),
    line(pulse, alive ? '#7CF08A' : C.red, 5),
    knob(-34, -184, C.green),
    knob(-14, -184, C.yellow),
  );
}

/** A machine that sells drinks, 320 high. */
export function vendingMachine({ colour = C.red as string } = {}): Drawing {
  const tins = [C.yellow, C.blue, C.green, C.orange, C.purple, C.pink, C.teal, C.red, C.yellow];
  return stack(
    groundShadow(170, 20),
    block(-78, 0, 156, 320, colour, 14),
    cel(roundRect(-64, -300, 92, 196, 8), '#E6F6FF', { line: 3.5, shade: '#A8D4EC' }),
    [0, 1, 2].map((row) => line(path`M-62,${-240 + row * 62}h88`, '#9FB2C8', 5)),
    tins.map((tint, i) =>
      cel(roundRect(-56 + (i % 3) * 28, -282 + Math.floor(i / 3) * 62, 20, 38, 5), tint, { line: 3 }),
    ),
    glint(-64, -300, 70, 196),
    [0, 1, 2, 3].map((i) => knob(52, -272 + i * 24, '#FFF6E6')),
    fill(roundRect(44, -168, 16, 30, 4), INK),
    cel(roundRect(-58, -78, 116, 46, 8), shade(colour, 0.5), { line: 3.5 }),
  );
}

/** An air conditioner on the wall; origin in its middle. */
export function airConditioner(): Drawing {
  return stack(
    cel(roundRect(-84, -30, 168, 60, 14), WHITE_WARE),
    line('M-70,10h140M-70,19h140', '#B9B5D6', 4),
    fill(ellipse(62, -12, 4), C.green),
    line('M-46,44q-7,12 0,24M0,44q-7,12 0,24M46,44q-7,12 0,24', '#A9DDF7', 5),
  );
}

/** A white board on a wall with a curve that rises or falls, and a word. Origin in its middle. */
export function whiteboard(text = '', { width: w = 220, height: h = 130, rising = false } = {}): Drawing {
  const [x, y] = [-w / 2 + 34, h / 2 - 30];
  const steps = [0, 0.5, 0.34, 0.72, 0.58, 1].map(
    (v, i) => [x + (i * (w - 84)) / 5, y - (rising ? v : 1 - v) * (h - (text ? 84 : 62))] as const,
  );
  return stack(
    cel(roundRect(-w / 2, -h / 2, w, h, 9), STEEL),
    cel(roundRect(-w / 2 + 9, -h / 2 + 9, w - 18, h - 18, 5), '#FFFFFF', { line: 3 }),
    line(path`M${x - 10},${-h / 2 + (text ? 46 : 24)}V${y + 8}H${w / 2 - 24}`, '#8E9BD0', 4),
    line(`M${steps.map(([a, b]) => `${Math.round(a)},${Math.round(b)}`).join('L')}`, rising ? C.green : C.red, 6),
    text && at(words(text, 24, { width: w - 50 }), 0, -h / 2 + 30),
    cel(roundRect(-w * 0.3, h / 2 - 3, w * 0.6, 10, 5), light(STEEL, 0.4), { line: 3.5 }),
  );
}

/** A poster in one colour with big words. Origin in its middle. */
export function poster(
  text: string,
  { width: w = 150, height: h = 84, colour = C.red as string, turn = 0 } = {},
): Drawing {
  const sheet = stack(
    cel(roundRect(-w / 2, -h / 2, w, h, 8), colour),
    line(roundRect(-w / 2 + 9, -h / 2 + 9, w - 18, h - 18, 5), '#FFE9A8', 3.5),
    words(text, Math.min(40, h * 0.5), { colour: '#FFFFFF', width: w - 34 }),
  );
  return at(sheet, 0, 0, { turn });
}
