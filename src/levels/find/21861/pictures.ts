/** Inside the last patient of the day: eighty teeth, perfect manners, and something from every part of town. */
import {
  at,
  C,
  cel,
  ellipse,
  fill,
  guest,
  line,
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
const jaws = stack(
  fill(roundRect(-500, -390, 1000, 780, 0), '#CDEBE6'),
  // the clinic's lamp and wall
  fill(Array.from({ length: 10 }, (_, i) => roundRect(i * 110 - 500, -390, 52, 780, 0)).join(''), '#DDF3EF'),
  cel('M-420,-40C-430,-260 -300,-330 40,-330C320,-330 470,-260 560,-60V300H300C0,330 -330,320 -390,200z', '#B8344F', {
    inside: stack(
      fill('M100,-60C240,-120 420,-60 560,60V300H200z', '#7A1F3F'),
      fill('M-360,210C-240,80 60,70 300,190V330H-380z', '#F0798C'),
      line('M-200,190Q20,120 200,200', '#D0566C', 9),
    ),
  }),
  cel('M-460,-60C-440,-300 -240,-400 60,-400H560V-60C470,-250 320,-300 40,-300C-260,-300 -400,-230 -460,-60z', GREEN),
  cel('M-460,180C-380,300 0,330 300,300H560V420H-500z', GREEN),
  cel(ellipse(-180, -350, 50, 40), '#FFFFFF'),
  fill(ellipse(-170, -340, 22), '#3D2436'),
  [-380, -300, -210, -110, 0, 110, 210, 300].map((x, i) =>
    tooth(x, -240 + Math.abs(x + 40) * 0.22 - 60, true, 0.9 + (i % 3) * 0.12),
  ),
  [-350, -250, -150, -40, 70, 180, 280].map((x, i) => tooth(x, 270 + (i % 2) * 8, false, 0.9 + (i % 2) * 0.14)),
);

export default pictures('f21861', {
  bg: jaws,
  dentist: guest('牙医', {
    hair: 'crew',
    outfit: 'doctor',
    wears: ['mask', 'helmet'],
    mood: 'scared',
    pose: 'hold',
    look: 1,
    holds: [undefined, prop('toothbrush', 90)],
  }),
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
  3: stack(
    line('M-50,-30L40,40M-30,-40L56,24M-56,-6L16,46M-50,20L30,-46M-30,40L54,-26M0,52L60,4', '#FFF6E3', 5),
    prop('fish', 30, { x: 8, y: 8, line: 3 }),
  ),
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
  9: stack(line('M-26,-110V-6M26,-110L34,-30', '#F2D08A', 7), cel(roundRect(-40, -8, 80, 16, 5), '#C98A4E')),
  10: stack(prop('key', 50), prop('old-key', 46, { x: 20, y: 14, turn: 40 })),
  11: prop('trumpet', 84),
  12: at(
    person({ hair: 'curly', outfit: 'doctor', wears: ['glasses'], mood: 'shy', pose: 'kneel', shadow: false }),
    0,
    130,
    { scale: 0.66 },
  ),
});
