/** A bicycle for everyday life, as large as people need it. */
import { at, C, cel, type Drawing, ellipse, line, path, rod, roundRect, stack } from '../draw/index.ts';

const STEEL = '#C9C3D6';
const TYRE = '#4F4A6E';

const wheel = (x: number) =>
  at(
    stack(
      rod(ellipse(0, 0, 64), TYRE, 9),
      [0, 45, 90, 135].map((turn) => at(line('M-58,0H58', '#8C86A6', 3), 0, 0, { turn })),
      cel(ellipse(0, 0, 9), STEEL, { line: 4 }),
    ),
    x,
    -72,
  );

/**
 * `cityBike({ colour: C.teal, basket: prop('leafy-green', 90) })`: 400 wide, riding to the right; what it carries looks out of the
 * basket. Origin in the middle of the ground; the saddle lies at (-52, -196), the carrier at (-136, -158), the grips at (84, -236).
 */
export function cityBike({ colour = C.teal as string, basket }: { colour?: string; basket?: Drawing } = {}): Drawing {
  return stack(
    wheel(-124),
    wheel(128),
    rod('M-124,-72L-52,-176L74,-186L-4,-76H-124M-52,-176L-4,-76', colour),
    rod('M128,-72L82,-214L84,-236H56', colour),
    rod('M-190,-154H-66M-174,-150L-126,-76', STEEL, 7),
    rod('M-52,-176V-188', STEEL, 7),
    cel('M-98,-200Q-54,-216 -14,-196Q-40,-178 -96,-186z', '#5A3A2C'),
    rod('M100,-236H62', '#5A3A2C', 11),
    basket && at(basket, 142, -222),
    cel('M98,-204H186L174,-146H110z', '#E0A860', { inside: line('M90,-186H190M90,-166H190', '#B57C42', 4) }),
    cel(ellipse(-4, -76, 17), STEEL),
    rod(path`M-4,-76l14,34`, STEEL, 6),
    cel(roundRect(-6, -44, 34, 10, 4), '#5A3A2C', { line: 4 }),
  );
}
