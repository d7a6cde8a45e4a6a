/** A bus stop in the rain after a small quarrel: two people look straight ahead, and think. */
import {
  at,
  bust,
  C,
  card,
  cel,
  centred,
  type Drawing,
  ellipse,
  framed,
  headOf,
  LOOKS,
  type Mood,
  pictures,
  place,
  prop,
  puddle,
  roundRect,
  scene,
  stack,
  standIn,
  words,
} from '../../../../kit/index.ts';

const THOUGHT =
  'M-46,26C-72,24 -70,-12 -50,-18C-52,-50 -14,-58 0,-42C18,-62 58,-46 50,-18C74,-8 70,28 44,28C34,46 -34,46 -46,26z';
/** The two under one umbrella, before and after; where they look: away from each other, or not. */
const two = (his: Mood, hers: Mood, look: 1 | -1) =>
  stack(
    at(bust({ ...LOOKS.chengNuo, mood: his, look }, 120), -176, 372, { scale: 0.9 }),
    at(bust({ ...LOOKS.xuKe, mood: hers, look: -look }, 120), 176, 372, { scale: 0.9 }),
    look < 0 && prop('umbrella', 150, { x: 40, y: 150, turn: 16 }),
  );
const thought = (...parts: (Drawing | false)[]) => standIn(stack(cel(THOUGHT, '#FFFFFF', { line: 4.5 }), ...parts));
const cloud =
  'M-150,150C-210,140 -200,70 -176,50C-206,-10 -180,-80 -130,-80C-130,-160 -30,-176 0,-126C40,-180 140,-150 132,-76C186,-70 200,0 174,46C204,80 196,146 146,150C100,186 40,178 0,164C-40,182 -110,184 -150,150z';
const stop = scene(place('busStop', { size: 'full', time: 'night', weather: 'rain' }));
const head = (x: number, colour: string) =>
  at(
    stack(cel(cloud, colour, { line: 6 }), cel(ellipse(-4, 204, 22, 16), colour), cel(ellipse(4, 240, 13, 10), colour)),
    x,
    -152,
    { scale: 0.98 },
  );

export default pictures('f23589', {
  wall: framed(stack(at(stop, 0, -60), head(-184, '#DDEBFF'), head(184, '#FFE6EE')), -500, -400, 1000, 800),
  quiet: two('calm', 'doubt', -1),
  both: stack(
    two('laugh', 'laugh', 1),
    at(stack(cel(THOUGHT, '#FFFFFF', { line: 3 }), prop('steaming-bowl', 62, { y: -6, line: 2.5 })), 0, 96, {
      scale: 1.5,
    }),
  ),
  7: thought(prop('penguin', 62), at(words('？', 34, { colour: C.blue }), 34, -10)),
  11: thought(puddle(84), prop('duck', 48)),
  6: thought(cel(roundRect(-20, -40, 40, 74, 5), '#CFE6FA'), prop('light-bulb', 36)),
  9: thought(prop('folded-hands', 56)),
  2: thought(prop('scarf', 50), prop('snowflake', 30, { x: 32, y: -18 })),
  3: thought(
    at(centred(headOf({ ...LOOKS.chengNuo, mood: 'calm' })), 0, -6, { scale: 0.46 }),
    at(words('？', 34, { colour: C.red }), 40, -8),
  ),
  4: thought(prop('rock', 62)),
  5: thought(prop('umbrella', 62, { turn: 30 })),
  8: thought(prop('t-shirt', 56), prop('sweat-droplets', 32, { x: 30, y: -18 })),
  10: thought(prop('mouth', 50), at(words('1…2…', 22, { colour: C.red }), 0, -32)),
  12: thought(prop('steaming-bowl', 58), prop('egg', 30, { x: 34, y: -20 })),
  banner: card.halves(
    [
      '#7FA6D9',
      [at(centred(headOf({ ...LOOKS.chengNuo, mood: 'calm', look: -1 })), 0, 0), 70, 130],
      [prop('penguin', 60), 62, 40],
    ],
    [
      '#E79AB0',
      [at(centred(headOf({ ...LOOKS.xuKe, mood: 'doubt', look: 1 })), 0, 0), 234, 130],
      [prop('umbrella', 54), 240, 40],
    ],
    0,
  ),
});
