/** The notice board at the mouth of the lane, late in autumn, in the wind. */
import {
  at,
  cel,
  centred,
  ellipse,
  fill,
  headOf,
  INK,
  LOOKS,
  line,
  live,
  pictures,
  pinBoard,
  place,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const leaf = (x: number, y: number, turn: number) => prop('fallen-leaf', 40, { x, y, turn });

export default pictures('f22119', {
  bg: stack(
    scene(place('lane.wall', { size: 'full', time: 'evening', things: 'none' })),
    at(pinBoard({ width: 706, height: 334 }), 0, -266),
    leaf(-250, 20, 30),
    leaf(330, -50, -40),
    leaf(-180, 330, 80),
    leaf(350, 380, 10),
  ),
  note: stack(cel(roundRect(-77, -46, 154, 92, 4), '#FFF9EA', { line: 3 }), fill(ellipse(0, -38, 8), '#E0445A')),
  sheet: stack(
    cel(roundRect(-282, -230, 564, 464, 12), '#FFFDF6', {
      inside: stack(line('M-282,-196H282', '#E8DCC2', 4), at(words('寻物启事', 26, { colour: '#C9B48A' }), 0, -212)),
    }),
    [-1, 1].map((side) => fill(ellipse(side * 262, -212, 9), '#3DB4F2')),
  ),
  clock: prop('alarm-clock', 84),
  duanAn: live('duanAn', {
    mood: 'doubt',
    look: 1,
    armsDo: [undefined, 'hold'],
    holds: [undefined, prop('magnifying-glass-tilted-left', 70)],
  }),
  yanLi: live('yanLi', { mood: 'doubt', pose: 'hips', look: -1 }),
  grandpa: live('grandpa', { mood: 'doubt', pose: 'think', look: -1 }),
  grandma: live('grandma', { mood: 'happy', look: -1 }),
  xuKe: live('xuKe', { mood: 'shock', pose: 'cheeks', look: -1 }),
  jiaHao: live('jiaHao', { mood: 'smug', pose: 'hips', look: -1 }),
  banner: poster(
    '#C9A877',
    'plain',
    [cel(roundRect(-84, -66, 168, 132, 6), '#FFFDF6'), 190, 84, { turn: 6 }],
    [
      stack(
        line('M-44,8q-10,-50 4,-54l14,18h30l16,-20q10,10 2,56q-6,34 -34,34t-32,-34z', INK, 8),
        fill([ellipse(-18, 0, 5), ellipse(14, -2, 8)].join(''), INK),
        line('M-60,10l-30,-6M-58,20l-28,8M40,10l34,-8M40,20l30,6', INK, 6),
      ),
      192,
      84,
      { turn: 6, scale: 0.9 },
    ],
    [centred(headOf({ ...LOOKS.duanAn, mood: 'shy' })), 62, 116, { scale: 0.95 }],
  ),
});
