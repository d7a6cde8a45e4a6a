/** Furniture of those who have one room: a kitchen of a metre, a bed over a desk. The origin is the middle of the feet. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  groundShadow,
  light,
  line,
  path,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
  withTops,
} from '../../draw/index.ts';
import { lampsBurn } from '../setting.ts';
import { sink, stove, worktop } from './kitchen.ts';
import { tableLamp } from './lamps.ts';
import { front, handle, knob, STEEL } from './parts.ts';
import { officeChair } from './seats.ts';
import { books } from './storage.ts';

/** One cupboard, one flame, one tap: a kitchen 210 wide. */
export function kitchenette({ colour = '#F0B25C' }: { colour?: string } = {}): Drawing {
  return stack(
    at(worktop({ width: 130, colour }), -40, 0),
    at(stove({ width: 80 }), 66, 0),
    at(sink({ width: 80 }), -40, -150),
  );
}

export interface LoftBedOptions {
  width?: number;
  colour?: string;
  flip?: boolean;
  /** Lies up there: origin at the middle of the pillow. */
  sleeper?: Drawing;
}

/** A bed at 250 with a desk and a lamp below, and steps at its side. */
export function loftBed({ width: w = 290, colour = '#7CB7E8', flip = false, sleeper }: LoftBedOptions = {}): Drawing {
  const posts = path`M${-w / 2},-4V-330M${w / 2},-4V-330`;
  const steps = path`M${w / 2 - 46},-4V-262`;
  const rungs = [50, 100, 150, 200].map((y) => path`M${w / 2 - 46},${-y}H${w / 2}`).join('');
  const desk = stack(
    cel(roundRect(-w / 2 + 8, -124, w - 62, 20, 6), WOOD.table),
    front(-w / 2 + 12, -102, 74, 34, WOOD.table),
    handle(-w / 2 + 49, -85, 24),
    at(books(70, 40, 3), -w / 2 + 16, -124),
    at(tableLamp({ on: lampsBurn(), colour }), 34, -124, { scale: 0.8 }),
  );
  const drawn = withTops(
    [
      [-w / 2 + 80, -298, w - 100],
      [-w / 2 + 84, -120, 60],
    ],
    groundShadow(w * 1.04, 20),
    desk,
    rod(posts + steps + rungs, STEEL),
    sleeper && at(sleeper, -w / 2 + 46, -306),
    cel(roundRect(-w / 2 + 10, -310, 70, 34, 14), '#FFFDF8'),
    cel(path`M${-w / 2 + 72},-284Q0,-322 ${w / 2 - 8},-290V-260H${-w / 2 + 66}z`, colour, {
      inside: line(path`M${-w / 2 + 96},-300v50`, light(colour, 0.6), 12),
    }),
    cel(roundRect(-w / 2 - 4, -270, w + 8, 26, 8), light(STEEL, 0.2)),
    rod(path`M${-w / 2},-322H${w / 2 - 56}`, STEEL, 7),
  );
  return at(drawn, 0, 0, { flip });
}

/** A chair that goes under such a bed. */
export function deskChair(colour: string = C.teal): Drawing {
  return at(officeChair({ width: 96, colour }), 0, 0, { scale: 0.78 });
}

/** A telescope on three legs. */
export function telescope(colour = '#8E6BD6'): Drawing {
  const legs = 'M0,-120L-44,-4M0,-120L44,-4M0,-120V-8';
  return stack(
    groundShadow(100, 14),
    rod(legs, WOOD.rail, 7),
    at(
      stack(
        cel(roundRect(-74, -17, 120, 34, 8), colour),
        cel(roundRect(38, -23, 26, 46, 8), light(colour, 0.3)),
        cel(roundRect(-98, -11, 30, 22, 6), shade(colour, 0.3)),
      ),
      0,
      -134,
      { turn: -32 },
    ),
    cel(ellipse(0, -122, 13), '#FFD95E'),
    knob(0, -122),
  );
}
