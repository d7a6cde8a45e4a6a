/** What floats, and means well by everybody. */
import { at, C, cel, type Drawing, ellipse, fill, INK, line, stack } from '../draw/index.ts';

/** A bath duck that squeaks when stepped on, some 130 wide; origin in its middle. */
export const rubberDuck = (): Drawing =>
  stack(
    cel('M-56,-6Q-70,-46 -40,-34Q-10,-30 4,-38Q60,-40 54,4Q44,40 0,40Q-44,40 -56,-6z', C.yellow),
    cel(ellipse(26, -58, 34), C.yellow),
    cel('M52,-62L86,-54L54,-42z', C.orange, { line: 5 }),
    fill(ellipse(34, -66, 6), INK),
  );

/** A finless porpoise upright in the water, from the front, some 260 high: grey and round, it smiles by nature. Put waves over its lower end. */
export const porpoise = (): Drawing =>
  stack(
    [-1, 1].map((side) => at(cel('M70,74Q150,56 166,-10Q112,-14 74,26z', '#7F8DA6'), 0, 0, { flip: side < 0 })),
    cel('M-88,140C-116,14 -96,-116 0,-118C96,-116 116,14 88,140z', '#8E9CB5', {
      inside: stack(
        fill(ellipse(0, 96, 56, 76), '#CBD5E3'),
        [-1, 1].map((side) => fill(ellipse(side * 62, 4, 16, 10), '#F2A0B0', { opacity: 0.8 })),
      ),
    }),
    [-1, 1].map((side) =>
      stack(fill(ellipse(side * 42, -28, 11, 13), INK), fill(ellipse(side * 42 + 4, -33, 4), '#FFFFFF')),
    ),
    line('M-46,2Q0,46 46,2', INK, 7),
  );
