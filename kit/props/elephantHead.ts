/** An elephant that looks out of something, and reaches for something. */
import { at, cel, type Drawing, ellipse, fill, INK, line, path, rod, shade, stack } from '../draw/index.ts';

const GREY = '#A9B3C9';

/** Its trunk through these points, 46 wide, as long as one likes; whatever it holds comes last. */
export function elephantTrunk(way: string, [x, y]: readonly [number, number], holds?: Drawing, width = 46): Drawing {
  return stack(
    holds && at(holds, x, y),
    line(way, INK, width + 10),
    line(way, GREY, width),
    line(way, shade(GREY, 0.16), width - 8, { dash: '4 26' }),
    line(way, GREY, width * 0.5),
  );
}

/** Head and ears from the front, some 420 wide; the trunk begins at the origin. */
export const elephantHead = (): Drawing =>
  stack(
    [-1, 1].map((side) =>
      at(
        cel('M60,-170Q150,-230 206,-150Q232,-60 176,10Q120,40 76,-10z', GREY, {
          inside: fill('M92,-140Q150,-176 180,-126Q196,-60 156,-16Q116,-10 96,-40z', '#E9B3BE'),
        }),
        0,
        0,
        { flip: side < 0 },
      ),
    ),
    cel('M-96,-120Q-90,-214 0,-216Q90,-214 96,-120Q98,-30 54,14Q0,40 -54,14Q-98,-30 -96,-120z', GREY),
    [-48, 48].map((x) =>
      stack(
        cel(ellipse(x, -92, 16, 19), '#FFFFFF', { line: 4 }),
        fill(ellipse(x, -86, 9, 11), INK),
        fill(ellipse(x + 3, -91, 3.5), '#FFFFFF'),
        line(path`M${x - 18},-124Q${x},-138 ${x + 18},-124`, INK, 6),
      ),
    ),
    [-1, 1].map((side) =>
      cel(path`M${side * 34},0Q${side * 40},44 ${side * 74},52Q${side * 62},20 ${side * 62},-6z`, '#FFF6DF', {
        line: 4.5,
      }),
    ),
  );

/** A bunch of spring onions, some 110 long, roots down; origin in its middle. */
export const scallions = (): Drawing =>
  stack(
    [-14, 0, 14].map((turn) =>
      at(
        stack(
          line('M0,0V44', INK, 15),
          rod('M0,0L-6,-56M0,0L8,-58', '#4FAE58', 8, { line: 3.5 }),
          line('M0,0V44', '#FFFFFF', 8),
          line('M-4,50V58M4,50V58', '#D9C7A0', 3),
        ),
        turn * 0.5,
        0,
        { turn },
      ),
    ),
    line('M-14,14H14', '#E8455E', 7),
  );
