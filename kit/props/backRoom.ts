/** What lights, heats and weighs in old back rooms. */
import { C, cel, type Drawing, ellipse, fill, INK, line, path, prop, roundRect, stack } from '../draw/index.ts';

/** An oil lamp that hangs by its handle: `oilLamp({ lit: true })`. Origin where it hangs, 100 high. */
export const oilLamp = ({ lit = false } = {}): Drawing =>
  stack(
    lit && fill(ellipse(0, 62, 84), '#FFE27A', { opacity: 0.4 }),
    line('M-24,40Q-30,0 0,0T24,40', INK, 6),
    cel(roundRect(-22, 30, 44, 12, 4), '#B5533F', { line: 4 }),
    cel(roundRect(-20, 42, 40, 44, 10), lit ? '#FFE9A0' : '#CFE3EA', { line: 4 }),
    lit ? prop('fire', 32, { y: 66, line: 0 }) : line('M0,82V66', INK, 4),
    cel(roundRect(-28, 84, 56, 16, 5), '#B5533F', { line: 4 }),
  );

/** A small stove for coal bricks, with a pot or a kettle to be put on it at -84. Origin at its foot. */
export const coalStove = (): Drawing =>
  stack(
    cel(roundRect(-44, -84, 88, 84, 10), '#8A93A8', {
      inside: cel(roundRect(-20, -40, 40, 26, 5), INK, { inside: fill('M-16,-14q16,-30 32,0z', '#FF8A3D') }),
    }),
    cel(ellipse(0, -84, 46, 11), '#3D2436'),
  );

/** Scales for sacks, their dial as large as a moon. Origin in the middle of the platform, 490 high. */
export function sackScales(colour = '#5F8FA8'): Drawing {
  const marks = Array.from({ length: 12 }, (_, i) => {
    const [x, y] = [Math.cos((i * Math.PI) / 6), Math.sin((i * Math.PI) / 6)];
    return path`M${Math.round(x * 66)},${Math.round(y * 66 - 392)}L${Math.round(x * 76)},${Math.round(y * 76 - 392)}`;
  });
  return stack(
    cel(roundRect(-30, -330, 60, 330, 8), colour),
    cel(ellipse(0, -392, 100), colour),
    cel(ellipse(0, -392, 84), '#FFF9E8', { line: 5 }),
    line(marks.join(''), INK, 5),
    line('M0,-392L34,-440', C.red, 8),
    fill(ellipse(0, -392, 9), INK),
    cel('M-150,-14H150L176,30H-176z', '#A9BCCB'),
    cel(roundRect(-176, 28, 352, 26, 7), colour),
  );
}
