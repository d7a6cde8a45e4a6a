/** The notice board at the mouth of the lane, late in autumn, in the wind. */
import {
  at,
  C,
  cel,
  centred,
  creature,
  ellipse,
  fill,
  groundShadow,
  headOf,
  INK,
  LOOKS,
  line,
  live,
  ownScreen,
  pictures,
  pinBoard,
  place,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  stillCat,
  words,
} from '../../../../kit/index.ts';

const leaf = (x: number, y: number, turn: number) => prop('fallen-leaf', 40, { x, y, turn });

/** Everything that the house misses; she has sat on it all the time. */
const heap = stack(
  at(groundShadow(460), 0, 4),
  prop('ladder', 250, { x: -40, y: -120, turn: -24 }),
  prop('umbrella', 170, { x: 176, y: -110, turn: 30 }),
  prop('kite', 150, { x: -196, y: -150, turn: -20 }),
  prop('teapot', 130, { x: -120, y: -50 }),
  prop('watermelon', 140, { x: 110, y: -52, turn: 8 }),
  prop('soccer-ball', 116, { x: 0, y: -50 }),
  prop('socks', 104, { x: -206, y: -40, turn: -14 }),
  prop('alarm-clock', 100, { x: 200, y: -40, turn: 12 }),
  prop('banana', 90, { x: 60, y: -110, turn: 20 }),
  prop('key', 74, { x: -62, y: -112, turn: 30 }),
);
/** What his red pencil has added to any outline, and what is still wrong about it. */
const corrected = stack(
  line('M-84,-84L-70,-140L-26,-104M26,-104L70,-140L84,-84', INK, 9),
  fill([ellipse(-38, -20, 9, 13), ellipse(42, -26, 13, 9)].join(''), INK),
  line('M-62,18L-128,4M-62,32L-126,42M62,18L128,4M62,32L126,42', INK, 6),
  fill(ellipse(0, 16, 22, 16), INK),
  line('M0,32Q-14,54 -32,42M0,32Q14,54 32,42', INK, 7),
  line('M-40,18Q-40,-20 2,-20Q46,-18 42,20Q36,54 -4,50Q-44,46 -38,8', '#E0445A', 8),
);
/** What is left to those who have lost something. */
const collar = stack(
  line('M0,0Q-10,40 -40,70', INK, 13),
  line('M0,0Q-10,40 -40,70', '#E0445A', 6),
  line(ellipse(0, -44, 34, 26), INK, 17),
  line(ellipse(0, -44, 34, 26), '#E0445A', 9),
  cel(ellipse(0, -16, 11), C.yellow, { line: 4 }),
);
const lid = stack(cel('M-58,-14Q-52,-56 0,-58Q52,-56 58,-14z', '#8FC4E8'), cel(ellipse(0, -66, 12), '#E0445A'));
const hanger = stack(
  line('M-56,-20L0,-58L56,-20zM0,-58v-14q0,-18 18,-14', INK, 14),
  line('M-56,-20L0,-58L56,-20zM0,-58v-14q0,-18 18,-14', '#E0A866', 6),
);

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
  complaint: ownScreen(
    fill('M0,0h1000v1750h-1000z', '#F6B98A'),
    Array.from({ length: 18 }, (_, row) =>
      Array.from({ length: 9 }, (_, i) =>
        line(roundRect(i * 130 - (row % 2) * 65 + 5, 330 + row * 44, 120, 36, 6), '#E39F70', 4),
      ),
    ),
    fill('M0,1120h1000v640h-1000z', '#B98A9A'),
    line('M0,1120H1000', INK, 6),
    leaf(820, 560, 20),
    leaf(900, 880, -40),
    leaf(120, 1180, 60),
  ),
  notice: stack(
    cel(roundRect(-206, -206, 412, 412, 10), '#FFFDF6'),
    at(words('寻猫启事', 46, { colour: '#E0445A' }), 0, -166),
    [-1, 1].map((side) => fill(ellipse(side * 186, -186, 10), '#3DB4F2')),
  ),
  corrected,
  heap,
  boss: creature(
    '经理',
    at(stillCat('reach', { mood: 'angry', look: 1, holds: prop('pencil', 44, { x: 6, y: -14 }) }), 0, 0, {
      scale: 2.3,
    }),
  ),
  asksXu: live('xuKe', {
    mood: 'cry',
    look: -1,
    armsDo: [{ to: [-104, 296] }, undefined],
    holds: [collar],
    shadow: false,
  }),
  asksPa: live('grandpa', {
    mood: 'sad',
    armsDo: [undefined, { to: [112, 326] }],
    holds: [undefined, lid],
    shadow: false,
  }),
  asksMa: live('grandma', {
    mood: 'sad',
    look: 1,
    armsDo: [undefined, { to: [104, 290] }],
    holds: [undefined, hanger],
    shadow: false,
  }),
  sorry: live('duanAn', {
    mood: 'shy',
    look: -1,
    armsDo: ['cheeks', undefined],
    holds: [undefined, prop('pencil', 70)],
  }),
  amused: live('grandma', { mood: 'laugh', look: -1, pose: 'cheer' }),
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
