/** The notice board at the mouth of the lane, late in autumn, in the wind. */
import {
  at,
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
  path,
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

/** He has made himself as crooked as he was drawn: one ear down, a squint, a tail like a fork; a paw points at the paper. */
const crookedCat = stack(
  at(groundShadow(260), 0, 0),
  [-1, 0, 1].map((i) =>
    stack(
      line(path`M96,-70Q150,-110 ${150 + i * 34},${-190 - (i ? 0 : 20)}`, INK, 34),
      line(path`M96,-70Q150,-110 ${150 + i * 34},${-190 - (i ? 0 : 20)}`, '#FFB04A', 22),
    ),
  ),
  cel('M-76,0Q-110,-170 -40,-210H50Q120,-150 104,0z', '#FFB04A', {
    inside: stack(fill(ellipse(6, -70, 48, 74), '#FFF6E3'), line('M70,-150l34,-8M80,-110l34,-4', '#E07F2A', 11)),
  }),
  line('M-40,-130L-170,-236', INK, 56),
  line('M-40,-130L-170,-236', '#FFB04A', 42),
  cel(ellipse(-180, -246, 32, 28), '#FFF6E3'),
  cel('M-110,-330L-120,-424L-40,-382z', '#FFB04A'),
  cel('M70,-376L150,-362L118,-296z', '#FFB04A'),
  cel(ellipse(6, -296, 122, 96), '#FFB04A', {
    inside: stack(fill(ellipse(0, -246, 62, 42), '#FFF6E3'), line('M-14,-392v34M10,-394v38M34,-390v32', '#E07F2A', 11)),
  }),
  cel(ellipse(-44, -306, 34, 40), '#FFFFFF', { line: 5 }),
  cel(ellipse(52, -310, 26, 28), '#FFFFFF', { line: 5 }),
  fill([ellipse(-24, -300, 14), ellipse(40, -302, 11)].join(''), INK),
  line('M-92,-362L-22,-346M32,-352L88,-366', INK, 9),
  fill(ellipse(2, -264, 14, 10), '#E8455E'),
  line('M2,-254Q-16,-226 -36,-236M2,-254Q20,-232 38,-240', INK, 6),
  line('M-84,-262l-66,-14M-84,-246l-62,10M90,-262l62,-20M90,-246l66,2', INK, 5),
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
    cel(roundRect(-250, -226, 500, 452, 10), '#FFFDF6'),
    at(words('寻猫启事', 46, { colour: '#E0445A' }), 0, -186),
    [-1, 1].map((side) => fill(ellipse(side * 228, -204, 10), '#3DB4F2')),
  ),
  boss: creature('经理', crookedCat),
  sorry: live('duanAn', {
    mood: 'shy',
    look: 1,
    armsDo: ['cheeks', undefined],
    holds: [undefined, prop('pencil', 70)],
  }),
  amused: live('grandma', { mood: 'laugh', look: 1, armsDo: [undefined, { to: [84, 250] }] }),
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
