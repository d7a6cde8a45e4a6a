/** Inside the last patient of the day: eighty teeth, perfect manners, and something from every part of town. */
import {
  at,
  C,
  cel,
  ellipse,
  fill,
  guest,
  line,
  ownScene,
  path,
  person,
  pictures,
  poster,
  prop,
  roundRect,
  stack,
  torn,
  words,
} from '../../../../kit/index.ts';

const GREEN = '#6CB35A';
const tooth = (x: number, y: number, up: boolean, size = 1) =>
  at(
    cel(up ? 'M-24,0Q-20,54 0,76Q20,54 24,0z' : 'M-24,0Q-20,-54 0,-76Q20,-54 24,0z', '#FFFDF2', { shade: '#E3D6C4' }),
    x,
    y,
    { scale: size },
  );
const DARK = '#4F9444';
const eye = (x: number) =>
  stack(
    cel(ellipse(x, -292, 84, 78), GREEN),
    cel(ellipse(x, -286, 50, 46), '#FFF9D8'),
    fill(ellipse(x + 8, -276, 11, 32), '#3D2436'),
    cel(path`M${x - 60},-296Q${x},-352 ${x + 60},-296Q${x},-322 ${x - 60},-296z`, DARK, { line: 4 }),
  );
const jaws = stack(
  fill(roundRect(-500, -390, 1000, 780, 0), '#CDEBE6'),
  fill(Array.from({ length: 10 }, (_, i) => roundRect(i * 110 - 500, -390, 52, 780, 0)).join(''), '#DDF3EF'),
  eye(-200),
  eye(200),
  cel(
    'M-470,40C-520,-150 -420,-252 -250,-262C-150,-270 -90,-250 0,-250C90,-250 150,-270 250,-262C420,-252 520,-150 470,40C520,240 430,420 300,440H-300C-430,420 -520,240 -470,40z',
    GREEN,
    { inside: fill([-430, -400, 404, 436].map((x, i) => ellipse(x, -60 + i * 70, 20, 15)).join(''), DARK) },
  ),
  fill(ellipse(-52, -214, 17, 11) + ellipse(52, -214, 17, 11), '#2F5F3A'),
  cel(
    'M-402,-96Q-200,-178 0,-178Q200,-178 402,-96C448,40 430,190 350,268Q0,330 -350,268C-430,190 -448,40 -402,-96z',
    '#B8344F',
    {
      inside: stack(
        fill(ellipse(0, 10, 250, 150), '#8E2445'),
        fill(ellipse(0, 0, 168, 104), '#5E1636'),
        fill('M-330,300C-310,130 -150,84 0,84C150,84 310,130 330,300z', '#F0798C'),
        line('M0,110Q-8,190 0,290', '#D0566C', 9),
      ),
    },
  ),
  [-336, -252, -168, -84, 0, 84, 168, 252, 336].map((x, i) =>
    tooth(x, -176 + (x / 402) ** 2 * 66, true, 0.92 + (i % 3) * 0.1),
  ),
  [-290, -194, -97, 0, 97, 194, 290].map((x, i) => tooth(x, 304 - (x / 350) ** 2 * 30, false, 0.94 + (i % 2) * 0.14)),
);

const NET = 'M-50,-30L40,40M-30,-40L56,24M-56,-6L16,46M-50,20L30,-46M-30,40L54,-26M0,52L60,4';

export default pictures('f21861', {
  bg: ownScene(at(jaws, 500, 390)),
  dentist: guest('牙医', {
    hair: 'crew',
    outfit: 'doctor',
    wears: ['mask', 'helmet'],
    mood: 'scared',
    pose: 'hold',
    look: 1,
    holds: [undefined, prop('toothbrush', 90)],
  }),
  // Right in front of him.
  lens: stack(
    cel('M-46,-4Q0,52 46,-4Q0,16 -46,-4z', '#BFEFFF', { line: 4 }),
    fill(ellipse(-12, 14, 12, 5), '#FFFFFF'),
    prop('sparkles', 54, { x: 34, y: -30 }),
  ),
  banner: poster(
    '#B8344F',
    'plain',
    [cel('M-170,-30V20Q0,60 170,20V-30z', GREEN), 151, 8],
    [stack([-120, -60, 0, 60, 120].map((x) => tooth(x, 0, true, 0.9))), 151, 34],
    [stack([-120, -60, 0, 60, 120].map((x) => tooth(x, 0, false, 0.9))), 151, 170],
    [prop('top-hat', 60, { turn: -12 }), 96, 92],
    [prop('fluent:bus-stop', 62, { turn: 14 }), 200, 104],
  ),
  yizi: stack(
    cel(roundRect(-60, -110, 120, 130, 24), C.teal),
    cel(roundRect(-70, 10, 140, 40, 14), '#4FCBC0'),
    line('M0,50V96M-40,104H40', '#3D2436', 14),
  ),
  1: prop('top-hat', 84, { turn: -14 }),
  2: stack(
    line('M20,-10V60', '#3D2436', 13),
    line('M20,-10V60', '#B9AFC6', 5),
    cel('M-66,-34H44L62,-12L44,10H-50L-40,-6L-58,-18z', '#3F78C8'),
    at(words('解放', 26, { colour: '#FFFFFF' }), -4, -4),
  ),
  3: stack(line(NET, '#3D2436', 11), line(NET, '#FFF6E3', 5), prop('fish', 30, { x: 8, y: 8, line: 3 })),
  4: stack(fill(ellipse(0, 0, 48), '#FFF2A8', { opacity: 0.7 }), prop('light-bulb', 62, { turn: 180 })),
  5: stack(
    cel('M-80,-8Q-60,34 0,34Q60,34 80,-8Q0,14 -80,-8z', C.yellow),
    line('M-30,4L40,-40M30,4L-30,-34', '#3D2436', 8),
  ),
  6: torn(prop('green-book', 78)),
  7: prop('package', 74),
  8: stack(
    cel(ellipse(0, -24, 32, 42), '#FFF6E3', {
      inside: line('M-20,-60V20M0,-66V20M20,-60V20M-34,-40H34M-34,-20H34M-34,0H34', '#E0453A', 3),
    }),
    cel(roundRect(-7, 18, 14, 54, 5), C.red),
  ),
  9: stack(line('M-26,-130V-6M26,-130L34,-30', '#F2D08A', 7), cel(roundRect(-40, -8, 80, 16, 5), '#C98A4E')),
  10: stack(prop('key', 50), prop('old-key', 46, { x: 20, y: 14, turn: 40 })),
  11: prop('trumpet', 84),
  12: at(
    person({ hair: 'curly', outfit: 'doctor', wears: ['glasses'], mood: 'shy', pose: 'kneel', shadow: false }),
    0,
    130,
    { scale: 0.66 },
  ),
});
