/** The notice board at the mouth of the lane, late in autumn, in the wind. */
import {
  at,
  C,
  cel,
  creature,
  ellipse,
  fill,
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
  roundRect,
  scene,
  stack,
  stillCat,
  words,
} from '../../../../kit/index.ts';

const leaf = (x: number, y: number, turn: number) => prop('fallen-leaf', 40, { x, y, turn });

/** What has come home is exactly as it was drawn: paper, on four legs. The drawing itself lies on it. */
const paperCat = stack(
  at(groundShadow(420), 0, 4),
  line('M186,-110Q300,-90 288,-190Q280,-250 236,-236', INK, 34),
  line('M186,-110Q300,-90 288,-190Q280,-250 236,-236', '#FFFDF6', 20),
  [-140, -60, 62, 140].map((x) => cel(roundRect(x - 24, -84, 48, 84, 22), '#FFFDF6')),
  cel('M-176,-346L-150,-470L-56,-372zM176,-346L150,-470L56,-372z', '#FFFDF6'),
  cel(roundRect(-204, -380, 408, 320, 26), '#FFFDF6'),
  [-1, 1].map((side) => fill(ellipse(side * 182, -82, 9), '#3DB4F2')),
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
  // The same sheet between those who have lost something.
  rules: stack(
    cel(roundRect(-282, -230, 564, 464, 12), '#FFFDF6'),
    at(words('寻物启事', 50, { colour: '#E0445A' }), 0, -160),
    at(grip(LOOKS.xuKe), -140, -230),
    at(grip(LOOKS.grandpa), -40, -230),
    at(grip(LOOKS.grandma), 130, -230),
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
