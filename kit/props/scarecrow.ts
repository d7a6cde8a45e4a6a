/** A scarecrow on its pole, with straw where its hands and feet would be. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  INK,
  line,
  path,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
} from '../draw/index.ts';

const SACK = '#E8CB94';
const tuft = (x: number, y: number, turn: number) =>
  at(rod('M0,-8L-24,26M0,-8L-9,34M0,-8L9,34M0,-8L24,26', '#F0BE55', 6, { line: 2.5 }), x, y, { turn });

/** A sleeve from the shoulder; level, or so many degrees down. */
const sleeve = (side: 1 | -1, colour: string, down: number, wide: number): Drawing =>
  at(
    cel(path`M-20,${-wide}L146,${-wide + 2}Q154,0 146,${wide}L-20,${wide + 8}z`, colour, { line: 5 }),
    side * 52,
    -330,
    { turn: down, flip: side < 0 },
  );

/** Some 530 high, without the head: `scarecrowBody(46)` lowers the right arm by so many degrees. Origin on the ground. */
export const scarecrowBody = (down = 0): Drawing =>
  stack(
    fill(ellipse(0, 0, 130, 18), INK, { opacity: 0.2 }),
    rod('M0,0V-380', WOOD.rail, 16, { line: 5 }),
    tuft(-46, -40, 6),
    tuft(48, -40, -6),
    cel('M-62,-214H62L74,-46H26L2,-150L-24,-46H-72z', '#6E8FB8', {
      inside: stack(fill(roundRect(-60, -120, 30, 30, 3), '#E0795A'), line('M-80,-60H80', shade('#6E8FB8', 0.2), 5)),
    }),
    tuft(-204, -330, 90),
    at(tuft(0, 152, 0), 52, -330, { turn: down - 90 }),
    sleeve(-1, '#F4E6C8', 0, 23),
    sleeve(1, '#F4E6C8', down, 23),
    cel('M-62,-356Q0,-372 62,-356L66,-196Q0,-184 -66,-196z', '#F4E6C8', {
      inside: stack(
        line('M-80,-318H80M-80,-280H80M-80,-242H80M-80,-204H80', '#D96A55', 9),
        fill(roundRect(16, -268, 32, 34, 3), '#7FB069'),
      ),
    }),
  );

/** Its head, a sack with buttons for eyes; over clothes. */
export const scarecrowHead = stack(
  tuft(0, -380, 0),
  cel('M-40,-376Q-86,-400 -84,-452Q-78,-524 0,-526Q78,-524 84,-452Q86,-400 40,-376Q0,-366 -40,-376z', SACK, {
    inside: stack(line('M44,-530L90,-470M60,-540L96,-500', shade(SACK, 0.14), 6)),
  }),
  cel(roundRect(-46, -386, 92, 15, 7), '#B5713F', { line: 4 }),
  [-34, 34].map((x) =>
    stack(
      cel(ellipse(x, -450, 13, 13), '#4A3A52', { line: 3 }),
      line(path`M${x - 5},-455l10,10m0,-10l-10,10`, '#FFFFFF', 3),
    ),
  ),
  line('M-30,-408H30M-22,-415V-401M-8,-415V-401M8,-415V-401M22,-415V-401', '#7A4632', 5),
  fill('M-8,-436L0,-424L8,-436z', '#D9794A'),
);

/** A jacket that fits it; the sleeve as far down as the arm. */
export const scarecrowJacket = (down = 0): Drawing =>
  stack(
    sleeve(-1, '#5C6A9C', 0, 27),
    sleeve(1, '#5C6A9C', down, 27),
    cel('M-68,-360Q0,-378 68,-360L76,-150Q40,-138 4,-148L0,-160L-4,-148Q-40,-138 -76,-150z', '#5C6A9C', {
      inside: stack(
        fill('M-26,-380L0,-238L26,-380z', '#FFFFFF'),
        line('M0,-236V-140', shade('#5C6A9C', 0.35), 5),
        line('M-30,-380L0,-236L30,-380M-58,-186h28M30,-186h28', shade('#5C6A9C', 0.35), 6),
        fill(ellipse(9, -214, 5), C.yellow),
        fill(ellipse(9, -180, 5), C.yellow),
      ),
    }),
  );
