/** What stands beside a front door: a coat stand, shoe boxes. The origin is the middle of the foot. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  groundShadow,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
  withTops,
  words,
} from '../draw/index.ts';

/** A coat stand with what hangs on it, left and right: `coatStand([clothes({ outfit: 'coat' }, 'hook', 'top')])`. 330 high. */
export function coatStand([left, right]: readonly (Drawing | undefined)[] = [], colour: string = WOOD.rail): Drawing {
  const legs = 'M0,-40L-52,-4M0,-40L52,-4M0,-40V-6';
  const pole = 'M0,-30V-316';
  const hooks = 'M0,-262Q-44,-256 -56,-296M0,-262Q44,-256 56,-296M0,-296Q-20,-296 -26,-324M0,-296Q20,-296 26,-324';
  return stack(
    groundShadow(130, 16),
    rod(legs, colour, 9),
    rod(pole, colour, 11),
    rod(hooks, colour, 6),
    cel(ellipse(0, -324, 13), colour),
    left && at(left, -50, -276),
    right && at(right, 50, -276),
  );
}

/** Shoe boxes on each other, a colour for each: `shoeBoxes([C.red, C.blue], '42')`. Each is 120 wide and 58 high. */
export function shoeBoxes(colours: readonly string[] = [C.red, C.blue, C.yellow], label = ''): Drawing {
  const boxes = colours.map((colour, i) =>
    at(
      stack(
        cel(roundRect(-54, -50, 108, 50, 4), colour),
        cel(roundRect(-60, -58, 120, 20, 5), shade(colour, 0.18)),
        label &&
          stack(
            cel(roundRect(-26, -32, 52, 26, 3), '#FFF6E3', { line: 3 }),
            at(words(label, 20, { width: 44 }), 0, -19),
          ),
      ),
      i ? (i % 2 ? 5 : -4) : 0,
      -i * 54,
    ),
  );
  return withTops([[-54, -54 * colours.length, 108]], groundShadow(130, 16), boxes);
}
