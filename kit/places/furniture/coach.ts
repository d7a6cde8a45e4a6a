/** What a coach has inside: numbered seats from the front, and the mirror in which its driver sees everybody. */
import {
  at,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  INK,
  light,
  line,
  path,
  roundRect,
  shade,
  stack,
  withTops,
  words,
} from '../../draw/index.ts';
import { displayed } from './market.ts';
import { glint } from './parts.ts';

/** A seat from the front, with its number on the cloth for the head; origin in its middle. */
export function coachSeat({ number = 0, colour = '#4F8FD6' } = {}): Drawing {
  const arm = shade(colour, 0.2);
  return withTops(
    [[-50, -52, 100]],
    cel(roundRect(-62, -58, 124, 120, 24), colour, {
      line: 4.5,
      inside: line('M-40,-20V40M0,-20V40M40,-20V40', light(colour, 0.3), 7),
    }),
    cel(roundRect(-40, -72, 80, 30, 13), '#FFF6E3', { line: 4 }),
    cel(roundRect(-70, 20, 18, 46, 8), arm, { line: 4 }),
    cel(roundRect(52, 20, 18, 46, 8), arm, { line: 4 }),
    number > 0 && at(words(String(number), 26), 0, -57),
  );
}

/** The driver's mirror: his eyes under the cap, or `goods` that he sees. Origin in its middle. */
export function driverMirror({ width: w = 300, height: h = 84, goods = [] as readonly Drawing[] } = {}): Drawing {
  const glass = roundRect(-w / 2 + 12, -h / 2 + 11, w - 24, h - 22, 20);
  const eye = (x: number) =>
    stack(
      fill(ellipse(x, 18, 9, 11), INK),
      fill(ellipse(x + 3, 14, 3), '#FFFFFF'),
      line(path`M${x - 17},0q17,-9 34,0`, INK, 7),
    );
  const driver = stack(
    fill(ellipse(0, 24, 84, 66), '#FFD2AE'),
    line(ellipse(0, 24, 84, 66), INK, 5),
    cel(path`M-96,-8Q0,-26 96,-8V${-h}H-96z`, '#3F5FA8', { line: 5 }),
    eye(-32),
    eye(32),
  );
  return stack(
    line(path`M0,${-h / 2 - 30}V0`, INK, 18),
    cel(roundRect(-w / 2, -h / 2, w, h, 30), '#3A3560'),
    fill(glass, '#D6F1FB'),
    clipTo(stack(goods.length ? displayed(goods, w - 50, h / 2 - 14) : driver, glint(-w / 2, -h / 2, w, h)), glass),
    line(glass, INK, 4),
  );
}
