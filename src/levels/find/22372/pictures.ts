/** The weather studio in the morning, with grandma in charge: there are two kinds of weather, cold and not yet cold. */
import {
  at,
  C,
  cast,
  cel,
  centred,
  clipTo,
  ellipse,
  fill,
  headOf,
  line,
  live,
  note,
  pictures,
  place,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const knit = (colour: string) =>
  line('M-30,-8l8,8 8,-8 8,8 8,-8 8,8 8,-8 8,8M-30,10l8,8 8,-8 8,8 8,-8 8,8 8,-8 8,8', colour, 4);
const scarf = (colour: string, y: number, turn: number) =>
  at(
    cel(roundRect(-56, -11, 112, 22, 10), colour, {
      inside: line('M-46,-10v22M-34,-10v22M34,-10v22M46,-10v22', '#FFFFFF', 4),
    }),
    0,
    y,
    { turn },
  );
const set = stack(
  cel(roundRect(-116, -82, 232, 160, 10), '#2E3A5C'),
  fill(roundRect(-104, -70, 208, 136, 6), '#8FC7E8'),
);
const presenter = cast('zhongLi', { hair: 'bob', hairColour: 'brown', outfit: 'coat', mood: 'sick', pose: 'crossed' });

export default pictures('f22372', {
  bg: scene(place('studio.news', { time: 'dawn', signs: ['直播中', '今天很冷'], wall: '#7C9BE0' })),
  grandma: live('grandma', { pose: 'scold', mood: 'happy', look: -1 }),
  wrapped: stack(
    fill(roundRect(-112, -66, 224, 132, 6), '#BFEBFF'),
    prop('sun', 44, { x: 78, y: -38, line: 3 }),
    [-70, 0, 66].map((x, i) =>
      at(
        centred(
          headOf({
            hair: (['crew', 'bob', 'short'] as const)[i],
            sex: i === 1 ? 'f' : 'm',
            mood: 'dizzy',
            wears: [
              ['bobble', [C.red, C.green, C.purple][i] ?? C.red],
              ['highScarf', C.orange],
            ],
          }),
        ),
        x,
        16,
        { scale: 0.42 },
      ),
    ),
  ),
  banner: poster(
    '#FF9B2E',
    'dots',
    [
      stack(prop('sun', 150), at(knit('#E0453A'), 0, 6, { scale: 1.5 }), line('M-60,50Q0,84 60,50', C.red, 20)),
      206,
      84,
    ],
    [cast('grandma', { pose: 'give', mood: 'happy', look: 1 }), 78, 316, { scale: 0.84 }],
  ),
  cloud: prop('cloud', 150),
  off: stack(
    set,
    fill(roundRect(-104, -70, 208, 136, 6), '#3F4A7D'),
    line('M-80,-10L-20,-60M-60,30L50,-60', '#7C8FC9', 8),
  ),
  tv: set,
  1: note(['再加一件'], { width: 132, height: 50, turn: -6 }),
  11: stack(prop('sun', 92), cel('M-34,10Q0,-4 34,10L40,44H-40z', C.red, { inside: at(knit('#FFE08A'), 0, 26) })),
  4: stack(
    [-28, 28].map((x) =>
      at(cel(roundRect(-22, -28, 44, 56, 14), '#7C9BE0', { inside: fill(ellipse(0, 0, 13, 16), '#BFD0F5') }), x, 0),
    ),
  ),
  3: stack(
    cel(roundRect(-44, -14, 88, 18, 8), C.green),
    line('M-30,4L26,46M30,4L-26,46', '#3D2436', 13),
    line('M-30,4L26,46M30,4L-26,46', '#E9B878', 5),
  ),
  5: stack(scarf(C.red, 18, 2), scarf(C.teal, -2, -3), scarf(C.yellow, -22, 2)),
  6: stack(prop('egg', 46), line('M-10,-34q-8,-8 0,-16M10,-34q-8,-8 0,-16', '#FFFFFF', 5)),
  7: stack(prop('socks', 72), at(words('备用', 18, { colour: '#FFFFFF' }), 0, 8)),
  8: stack(
    line('M-44,40q-4,16 6,24M44,40q4,16 -6,24', '#3D2436', 5),
    cel('M-42,-6Q-70,14 -56,42Q-40,56 -28,36L-26,4zM42,-6Q70,14 56,42Q40,56 28,36L26,4z', '#F2E2C4'),
    cel('M-50,8C-56,-66 56,-66 50,8Q0,-8 -50,8z', '#A8623C'),
    cel('M-40,8Q-48,-34 0,-36Q48,-34 40,8Q0,-6 -40,8z', '#F2E2C4'),
  ),
  9: stack(
    cel(roundRect(-24, -34, 48, 92, 12), '#E0453A', { inside: fill(roundRect(-24, 4, 48, 12, 0), '#FFE08A') }),
    cel(roundRect(-18, -54, 36, 26, 6), '#B9AFC6'),
    line('M24,-14h16v40h-16', '#3D2436', 6),
  ),
  10: stack(prop('socks', 62, { flip: true }), at(words('备备', 16, { colour: '#FFFFFF' }), 0, 8)),
  12: stack(prop('thermometer', 104), prop('gloves', 70, { y: 22 })),
  2: clipTo(
    stack(
      fill(roundRect(-100, -66, 200, 132, 6), '#FFE9BC'),
      at(presenter, 0, 232, { scale: 0.8 }),
      prop('steaming-bowl', 44, { x: 66, y: 40 }),
    ),
    roundRect(-100, -66, 200, 132, 6),
  ),
});
