/** The notice board at the mouth of the lane, late in autumn, in the wind. */
import {
  at,
  C,
  cel,
  clipTo,
  creature,
  ellipse,
  fill,
  framed,
  grip,
  groundShadow,
  INK,
  LOOKS,
  line,
  live,
  pictures,
  pinBoard,
  place,
  poster,
  prop,
  rod,
  roundRect,
  scene,
  stack,
  stillCat,
  words,
} from '../../../../kit/index.ts';

const leaf = (x: number, y: number, turn: number) => prop('fallen-leaf', 40, { x, y, turn });

/** What has come home is exactly as it was drawn, cut out along its edge: the drawing itself is the whole body. */
const SHAPE = [
  roundRect(-222, -446, 444, 372, 130),
  'M-196,-372L-186,-540L-62,-436zM196,-372L186,-540L62,-436z',
  'M-186,-160L-196,-8Q-160,12 -128,-6L-118,-100zM-92,-100L-88,-6Q-56,12 -24,-8L-20,-100z',
  'M186,-160L196,-8Q160,12 128,-6L118,-100zM92,-100L88,-6Q56,12 24,-8L20,-100z',
];
const TAIL = 'M190,-130Q310,-110 300,-230Q292,-300 240,-290';
const paperCat = stack(
  at(groundShadow(460), 0, 4),
  line(TAIL, INK, 52),
  SHAPE.map((part) => line(part, INK, 20)),
  line(TAIL, '#FFFDF6', 34),
  SHAPE.map((part) => fill(part, '#FFFDF6')),
  line('M-166,-462L-160,-496L-122,-460M166,-462L160,-496L122,-460', '#F2A9B6', 12),
  line('M-170,-12v-16M-148,-10v-16M-66,-10v-16M-46,-10v-16M170,-12v-16M148,-10v-16M66,-10v-16M46,-10v-16', INK, 6),
);
/** Whatever has been drawn looks at us. */
const eyes = stack(
  [-1, 1].map((side) =>
    stack(
      cel(ellipse(side * 42, 0, 38), '#FFFFFF'),
      fill(ellipse(side * 42 - 10, 6, 16), INK),
      fill(ellipse(side * 42 - 4, -2, 5), '#FFFFFF'),
    ),
  ),
);
/** What is left to those who have lost something. */
const collar = stack(
  rod('M0,0Q-10,40 -40,70', '#E0445A', 6, { line: 3.5 }),
  rod(ellipse(0, -44, 34, 26), '#E0445A', 9, { line: 4 }),
  cel(ellipse(0, -16, 11), C.yellow, { line: 4 }),
);
const lid = stack(cel('M-58,-14Q-52,-56 0,-58Q52,-56 58,-14z', '#8FC4E8'), cel(ellipse(0, -66, 12), '#E0445A'));
const hanger = rod('M-56,-20L0,-58L56,-20zM0,-58v-14q0,-18 18,-14', '#E0A866', 6, { line: 4 });

const lane = stack(
  scene(place('lane.wall', { size: 'full', time: 'evening', things: 'none' })),
  at(pinBoard({ width: 706, height: 334 }), 0, -266),
  leaf(-250, 20, 30),
  leaf(330, -50, -40),
  leaf(-180, 330, 80),
  leaf(350, 380, 10),
);

export default pictures('f22119', {
  bg: lane,
  // Before there is anything to draw on, the lane is seen there.
  before: framed(clipTo(lane, 'M-222,-36H366V454H-222z'), -222, -36, 588, 490),
  note: stack(cel(roundRect(-77, -46, 154, 92, 4), '#FFF9EA', { line: 3 }), fill(ellipse(0, -38, 8), '#E0445A')),
  sheet: stack(
    cel(roundRect(-282, -230, 564, 464, 12), '#FFFDF6', {
      inside: stack(line('M-282,-196H282', '#E8DCC2', 4), at(words('寻物启事', 26, { colour: '#C9B48A' }), 0, -212)),
    }),
    [-1, 1].map((side) => fill(ellipse(side * 262, -212, 9), '#3DB4F2')),
  ),
  // The same sheet between those who have lost something.
  rules: stack(
    cel(roundRect(-282, -84, 564, 318, 12), '#FFFDF6'),
    at(words('寻物启事', 40, { colour: '#E0445A' }), 0, -26),
    at(grip(LOOKS.xuKe), -190, -84),
    at(grip(LOOKS.grandpa), -30, -88),
    at(grip(LOOKS.grandma), 150, -84),
  ),
  complaint: stack(
    scene(place('lane.wall', { size: 'full', time: 'evening', things: 'none' })),
    at(
      stack(
        cel(roundRect(-150, -110, 300, 220, 8), '#FFFDF6'),
        at(words('寻猫启事', 50, { colour: '#3D2436' }), 0, -62),
        line('M-110,-14H110M-110,18H110M-110,50H40', '#D8CDB8', 8),
        at(
          stack(
            line(roundRect(-92, -36, 184, 72, 10), '#E0445A', 8),
            at(words('已找到', 50, { colour: '#E0445A' }), 0, 0),
          ),
          30,
          36,
          { turn: -14 },
        ),
        fill(ellipse(0, -98, 9), '#3DB4F2'),
      ),
      196,
      -246,
      { turn: 4 },
    ),
    leaf(-250, -220, 30),
    leaf(40, -380, -40),
    leaf(300, 320, 80),
  ),
  paperCat,
  eyes,
  hugging: live('xuKe', {
    mood: 'love',
    side: 'right',
    armsDo: [{ to: [104, 246] }, { to: [104, 196] }],
  }),
  proud: live('duanAn', { mood: 'smug', look: -1, armsDo: [{ to: [-82, 262] }, 'hips'] }),
  boss: creature('经理', at(stillCat('sit', { mood: 'shock', look: -1 }), 0, 0, { scale: 1.55 })),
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
    '#F6B98A',
    'plain',
    [at(paperCat, 0, 0, { scale: 0.62 }), 128, 252],
    [at(eyes, 0, 0, { scale: 0.66 }), 128, 46],
    [
      stack(
        line('M-34,16q10,-26 34,-4q24,-22 34,4M-70,-8l-44,-10M-70,12l-44,8M70,-8l44,-10M70,12l44,8', INK, 9),
        fill(ellipse(0, 0, 13, 9), INK),
      ),
      128,
      106,
    ],
    [at(stillCat('sit', { mood: 'shock', look: -1 }), 0, 0, { scale: 0.9 }), 262, 204],
  ),
});
