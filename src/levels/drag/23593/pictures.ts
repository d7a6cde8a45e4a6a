/** A winter morning in grandma's kitchen: the recipe lies on the sill, and its smell goes up the lane from nose to nose. */
import {
  at,
  bust,
  C,
  card,
  cat,
  cel,
  centred,
  cutOut,
  cutWord,
  ellipse,
  fill,
  fit,
  framed,
  headOf,
  hushing,
  INK,
  LOOKS,
  ladle,
  line,
  live,
  living,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  prop,
  rod,
  roundRect,
  specks,
  stack,
  steaming,
  words,
} from '../../../../kit/index.ts';

const WORDS = [
  '三个人的量',
  '老地方',
  '一把',
  '点头',
  '差不多',
  '猫来',
  '看天',
  '敲门',
  '跳舞',
  '尝一口',
  '爷爷',
  '喊人回家',
];
const COLOURS = ['#FFE08A', '#D9F0B8', '#FFC9B0', '#CFE6FA'];

const house = (x: number, y: number, width: number, height: number, wall: string) =>
  stack(
    cel(roundRect(x - width / 2, y - height, width, height, 3), wall, { line: 4 }),
    cel(roundRect(x - width * 0.24, y - height * 0.66, width * 0.2, height * 0.34, 3), '#FFD873', { line: 3.5 }),
    cel(roundRect(x + width * 0.08, y - height * 0.66, width * 0.2, height * 0.34, 3), '#FFD873', { line: 3.5 }),
    cel(
      path`M${x - width * 0.6},${y - height + 8}L${x - width * 0.4},${y - height - 44}H${x + width * 0.4}L${x + width * 0.6},${y - height + 8}z`,
      '#FFFFFF',
      { line: 4 },
    ),
  );
/** The lane on a morning in the last month, 750 wide; its snow begins at 0. */
const lane = stack(
  fill('M-400,-400H400V0H-400z', '#A9C4E8'),
  at(specks(46, 800, 320, { colour: '#FFFFFF' }), -400, -330),
  house(-60, -6, 130, 74, '#B98B6A'),
  house(110, -4, 110, 62, '#C79A72'),
  house(-250, 26, 210, 140, '#C9806A'),
  house(290, 26, 220, 150, '#A9806A'),
  fill('M-400,20Q-200,-20 0,-8Q200,-20 400,16V400H-400z', '#F3F7FF'),
  fill('M-20,-8H40L150,400H-170z', '#DCE6F7'),
);
const coated = (look: PersonOptions, scarf: string): PersonOptions => ({ ...look, wears: [['scarf', scarf]] });
const FAMILY: readonly PersonOptions[] = [
  coated(LOOKS.yanLi, '#E8455E'),
  coated(LOOKS.chengNuo, '#5CB878'),
  coated(LOOKS.xuKe, '#FFCB3D'),
  coated(LOOKS.landlady, '#9B78F0'),
];
/** From the pot to somebody's nose. */
const smell = (x: number, y: number) =>
  line(
    path`M0,0C${x * 0.2},${-90} ${x * 0.35},${y + 60} ${x * 0.6},${y - 6}S${x * 0.86},${y + 30} ${x},${y}`,
    '#FFF0B0',
    13,
    {
      opacity: 0.85,
    },
  );
/** A sack of it, larger than he is, upside down; it runs out at the lower left. */
const sack = at(
  stack(
    cel('M-88,-136Q-112,0 -96,128Q0,150 96,128Q112,0 88,-136Q0,-116 -88,-136z', '#4FA3E0', {
      inside: fill('M-130,66H130V170H-130z', '#2F7FC0'),
    }),
    cel(ellipse(0, -26, 66), '#FFFFFF', { line: 5 }),
    at(words('盐', 92, { colour: C.red }), 0, -26, { turn: 124 }),
  ),
  0,
  0,
  { turn: -124 },
);
const soup = steaming(prop('pot-of-food', 190));

const PANE = roundRect(146, 470, 420, 404, 8);

export default pictures('f23593', {
  wall: framed(stack(at(lane, 0, -206)), -500, -400, 1000, 800),
  inside: framed(
    stack(
      cel('M-500,-400H-352V400H-500zM352,-400H500V400H352z', '#D9935A', { line: 5 }),
      fill('M-500,-134H500V400H-500z', '#C98A54'),
      cel(roundRect(-380, -142, 760, 34, 6), '#FFF6E3', { line: 5 }),
    ),
    -500,
    -400,
    1000,
    800,
  ),
  page: framed(
    stack(
      cel(roundRect(-358, -106, 716, 470, 16), '#6DAE8A', { line: 6 }),
      cel(roundRect(-346, -96, 692, 452, 10), '#FFFDF4', { line: 4 }),
      line(Array.from({ length: 7 }, (_, i) => `M-330,${i * 62 - 34}H330`).join(''), '#BFDCEF', 3),
      // What the boy has drawn beside it.
      at(centred(headOf({ ...LOOKS.grandpa, mood: 'scared' })), 236, 240, { scale: 0.36 }),
    ),
    -500,
    -400,
    1000,
    800,
  ),
  // How she says that it will do.
  nods: rod('M0,-34v44m-13,-14l13,16 13,-16M0,24v44m-13,-14l13,16 13,-16', '#FFD83D', 7),
  // The only measure of this kitchen.
  tastes: live('grandma', {
    mood: 'smug',
    look: -1,
    armsDo: [{ to: [-58, 226] }, 'hips'],
    holds: [at(ladle(110), 0, 0, { turn: 30 }), undefined],
  }),
  ...Object.fromEntries(
    FAMILY.map((look, i) => [
      `nose${i}`,
      person({ ...look, mood: i % 2 ? 'love' : 'happy', tilt: i % 2 ? 10 : -10, pose: 'cheer' }),
    ]),
  ),
  smell0: smell(154, -88),
  smell1: smell(244, -82),
  smell2: smell(324, -86),
  smell3: smell(410, -88),
  // It looks at the fire.
  comes: cat('sit', { mood: 'happy', look: -1 }),
  // As far as the water has always gone.
  pot: stack(
    soup,
    line('M-44,14Q0,26 44,14', '#FFE08A', 7),
    line('M-44,14Q0,26 44,14', '#FFFFFF', 2.5, { dash: '7 6' }),
  ),
  // “Salt until grandfather.”
  bath: stack(
    onFeet(fit(bust({ ...LOOKS.grandpa, mood: 'shock', armsDo: ['cheer', 'cheer'], shadow: false }, 70), 190, 160)),
    cel('M-30,-148Q-20,-176 0,-180Q20,-176 30,-148Q0,-138 -30,-148z', '#FFFFFF', { line: 4 }),
    cel('M-62,-8Q-40,-24 -20,-10T20,-10T62,-8Q40,14 0,14T-62,-8z', '#F7A83A', { line: 3 }),
  ),
  // “Meat: call everybody home.”
  meat: stack(onFeet(living(prop('cut-of-meat', 84), { mood: 'talk' })), prop('megaphone', 56, { x: 34, y: -62 })),
  // “First dance.”
  dances: live('grandma', {
    mood: 'laugh',
    tilt: -10,
    armsDo: ['hips', 'up'],
    holds: [undefined, ladle(100)],
  }),
  ...Object.fromEntries(WORDS.map((word, i) => [i + 1, cutWord(word, COLOURS[i % 4])])),
  kitchen: ownScreen(
    fill('M0,0H1000V1750H0z', '#F2C879'),
    // Who has been called is far away yet.
    at(lane, 336, 760, { scale: 0.9 }),
    [0, 1, 2].map((i) =>
      at(person({ ...FAMILY[i], mood: 'laugh', pose: 'cheer', shadow: false }), 330 + i * 58, 850 + (i % 2) * 14, {
        scale: 0.26,
      }),
    ),
    cutOut(fill('M-20,0H1020V1200H-20z', '#F2C879'), PANE),
    line(PANE, INK, 6),

    cel(roundRect(120, 872, 470, 32, 6), '#FFF6E3', { line: 5 }),
    fill('M0,1180H1000V1750H0z', '#C98A54'),
  ),
  /** She sees nothing of it. */
  calls: live('grandma', { back: true, turns: 'left', mood: 'laugh', armsDo: [{ to: [-66, 262] }, 'up'] }),
  /** “If it is too salty, say that grandfather did it.” */
  salts: live('grandpa', hushing({ ...LOOKS.grandpa, mood: 'smug', shadow: false, armsDo: [{ to: [-106, 276] }] })),
  sack,
  bigPot: stack(
    cel(roundRect(-520, 84, 1040, 400, 10), '#FFF6E3'),
    fill('M-520,130H520V500H-520z', '#8FB9C9'),
    cel(roundRect(-130, 74, 260, 24, 6), '#57537A'),
    prop('pot-of-food', 360),
  ),
  /** As high again as the pot. */
  grains: stack(
    cel('M-124,34Q-64,-10 -34,-120Q-10,-196 18,-120Q52,-16 124,34Q60,66 0,66T-124,34z', '#FFFFFF', {
      line: 6,
      shade: '#D5E0F2',
    }),
    line('M-40,-20l-14,26M6,-70l-6,30M40,0l14,24M-4,10v24', '#C9D6EE', 7),
    line('M-130,36Q-60,72 0,72T130,36', '#F7A83A', 16),
  ),
  banner: card.plain(
    '#F2C879',
    [
      person({
        ...LOOKS.grandpa,
        mood: 'smug',
        look: -1,
        armsDo: [{ to: [-116, 250] }, 'hips'],
        holds: [at(sack, -30, -20, { scale: 0.5 }), undefined],
      }),
      216,
      300,
      { scale: 0.72 },
    ],
    [prop('pot-of-food', 130), 96, 190],
  ),
});
