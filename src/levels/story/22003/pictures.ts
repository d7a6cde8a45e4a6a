/** A cleft from its side: above it three with empty bowls, below it what they wait for, one arm under a rock. */
import {
  at,
  basin,
  C,
  card,
  cel,
  cloud,
  crossedOut,
  crowd,
  type Drawing,
  ellipse,
  fill,
  guest,
  head,
  LOOKS,
  line,
  live,
  onFeet,
  ownScene,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  plaque,
  prop,
  rod,
  roundRect,
  SKINS,
  shopSign,
  stack,
  throng,
  words,
} from '../../../../kit/index.ts';

const GREEN = '#4FBB96';
const RED = '#D98A5C';
const layers = (from: number, to: number, foot: number) =>
  line(
    Array.from(
      { length: 5 },
      (_, i) =>
        path`M${from},${from === to ? 0 : foot - 60 - i * 92}Q${(from + to) / 2},${foot - 84 - i * 92} ${to},${foot - 54 - i * 92}`,
    ).join(''),
    '#B5603F',
    9,
    { opacity: 0.6 },
  );
/** The team, which is hungry. */
const TEAM: readonly PersonOptions[] = [
  { as: 'firefighter' },
  { ...LOOKS.thief, as: 'firefighter' },
  { ...LOOKS.teacher, as: 'firefighter' },
];
const bowl = (size: number) => basin(size);
const picnic = stack(
  at(
    cel('M-96,0H96L70,16H-70z', '#FFFFFF', {
      inside: fill('M-70,0h28v20h-28zM-14,0h28v20h-28zM42,0h28v20h-28z', C.red),
    }),
    268,
    214,
  ),
  at(person({ ...TEAM[0], pose: 'sit', look: -1, mood: 'sad', armsDo: ['eyes', 'sit'], shadow: false }), 212, 258, {
    scale: 0.46,
  }),
  at(
    person({
      ...TEAM[1],
      pose: 'sit',
      mood: 'cry',
      holds: [bowl(80), undefined],
      armsDo: ['hold', 'sit'],
      shadow: false,
    }),
    352,
    252,
    { scale: 0.42 },
  ),
  at(person({ ...TEAM[2], pose: 'sit', look: 1, mood: 'doubt', armsDo: ['sit', 'eyes'], shadow: false }), 690, 258, {
    scale: 0.46,
  }),
  [250, 284, 746].map((x) => at(bowl(38), x, 208)),
);
const cleft = (above: Drawing | false, more: Drawing[] = []) =>
  ownScene(
    '#9FDCF2',
    fill(ellipse(880, 70, 40), '#FFE27A'),
    fill('M150,330Q360,250 480,262T660,250T850,330V760H150z', '#F7D3A4'),
    cel('M-20,220H420Q440,300 330,360Q200,420 176,560Q170,660 200,800H-20z', RED, { inside: layers(-20, 330, 760) }),
    cel('M1020,220H600Q570,300 700,360Q830,420 850,560Q858,660 830,800H1020z', RED, { inside: layers(700, 1020, 760) }),
    cel('M140,706Q500,690 880,706V800H140z', '#E0A86E'),
    above,
    more,
  );
const boulder = stack(prop('rock', 330), line('M-150,20L-60,44M-156,44L-70,64', '#3D2436', 6));
const suit = { inside: 'dinosaur', legs: GREEN, outfit: 'onesie', colour: GREEN } as const;
const rucksack = stack(
  prop('backpack', 120),
  cel(roundRect(-40, 20, 80, 34, 8), '#FFF6E3', { line: 4 }),
  at(words('3碗', 20, { colour: '#E0453A' }), 0, 38),
);
const strap = stack(
  line('M-44,0Q0,-26 44,0Q0,26 -44,0z', '#3D2436', 17),
  line('M-44,0Q0,-26 44,0Q0,26 -44,0z', C.yellow, 9),
);
/** Pulled tight round the sleeve, the ends up in a knot. */
const tight = stack(
  cel('M-4,-22Q-30,-50 -34,-26Q-30,-14 -2,-18zM4,-22Q30,-50 34,-26Q30,-14 2,-18z', C.yellow, { line: 4 }),
  cel('M-11,-22Q-6,0 -11,22H11Q6,0 11,-22z', C.yellow, { line: 4 }),
  cel(ellipse(0, -22, 8), C.yellow, { line: 4 }),
);
/** His sleeve is tied off, and ends there. */
const cutOff = stack(fill('M-40,4H40V90H-40z', SKINS.tan), cel(roundRect(-32, -12, 64, 18, 4), C.yellow, { line: 4 }));
const flyer = stack(
  at(person({ ...LOOKS.rider, ...suit, pose: 'up', mood: 'scared', shadow: false }), 0, 0, { scale: 0.8, turn: 20 }),
  at(prop('dashing-away', 120), -120, 40),
);
export default pictures('f22003', {
  bgscene1: cleft(picnic, [
    rod('M396,216Q510,250 624,216', '#C98A4E', 5),
    at(plaque('距您10米', 28, { colour: '#3FAE6A' }), 510, 258),
  ]),
  bgwaits: cleft(false, [
    at(throng(crowd(6, 9, { wears: [['cap', '#E0453A']] }), { width: 460, rows: 1, scale: 0.5 }), 250, 222),
    at(throng(crowd(4, 4, { wears: [['cap', '#E0453A']] }), { width: 300, rows: 1, scale: 0.5 }), 790, 222),
    at(boulder, 716, 590),
    at(shopSign('活恐龙 20元', { width: 260 }), 500, 330),
    at(person({ ...LOOKS.rider, ...suit, mood: 'shock', armsDo: ['stand', 'point'] }), 470, 716, { scale: 0.8 }),
  ]),
  /** Right past those who wait for him. */
  bgflies: ownScene(
    '#9FDCF2',
    at(cloud(), 250, 170),
    at(cloud(), 800, 330),
    at(flyer, 560, 400, { turn: -30 }),
    cel('M-20,640H1020V800H-20z', RED),
    TEAM.map((look, i) =>
      at(
        person({
          ...look,
          mood: 'shock',
          armsDo: i === 1 ? ['up', 'up'] : i ? ['point', 'stand'] : ['stand', 'point'],
          look: i ? -1 : 1,
          holds: [undefined, i === 1 ? bowl(70) : undefined],
        }),
        240 + i * 250,
        690 + (i % 2) * 14,
        { scale: 0.62 },
      ),
    ),
  ),
  /** He is free, his sleeve is not; who ordered lunch comes for it from all sides. */
  bgscene3: ownScene(
    '#9FDCF2',
    fill(ellipse(590, 90, 54), '#FFE27A'),
    fill('M150,420Q300,330 470,380T850,360V780H150z', '#F7D3A4'),
    cel('M-20,-20H262Q214,160 236,330T206,620L220,800H-20z', RED, { inside: layers(-20, 240, 800) }),
    cel('M1020,-20H760Q800,160 772,330T800,620L780,800H1020z', RED, { inside: layers(760, 1020, 800) }),
    cel('M-20,700Q500,670 1020,700V800H-20z', '#E0A86E'),
  ),
  left: stack(
    at(boulder, 744, 560, { scale: 1.15 }),
    at(
      cel('M24,-28Q-44,-42 -72,-4Q-86,22 -88,58l16,-9l12,13l14,-11l12,10Q-32,24 -14,20L24,28z', GREEN, {
        inside: line('M-58,4Q-70,24 -70,44M-30,-14Q-4,-18 16,-14', '#3A9A79', 5),
      }),
      658,
      538,
      { scale: 1.15 },
    ),
    // The crack that has it.
    fill('M690,470L676,500L688,526L672,552L690,600L706,560L694,530L708,500z', '#3D2436'),
  ),
  rider: live('rider', {
    ...suit,
    mood: 'sad',
    armsDo: [{ to: [-122, 296] }, 'point'],
    holds: [at(prop('steaming-bowl', 92), -16, -34), undefined],
    look: 1,
  }),
  free: live('rider', {
    ...suit,
    mood: 'laugh',
    armsDo: [{ to: [-146, 262] }, 'wave'],
    holds: [at(prop('steaming-bowl', 108), -8, -30), undefined],
    bears: { rightArm: cutOff },
    look: -1,
  }),
  boulder,
  /** On the rock, with nothing but the chopsticks. */
  rescue1: guest('救援队', {
    ...TEAM[0],
    mood: 'cry',
    pose: 'sit',
    look: -1,
    armsDo: [{ to: [-74, 130] }, 'up'],
    holds: [bowl(84), prop('chopsticks', 90)],
    shadow: false,
  }),
  /** On a rope, straight at the noodles. */
  rescue2: guest('队员1', {
    ...TEAM[1],
    mood: 'love',
    side: 'right',
    armsDo: [{ to: [90, 330] }, { to: [100, 300] }],
    legsDo: ['run', 'run'],
    shadow: false,
  }),
  rope: rod('M0,0V-400', '#C98A4E', 7),
  slurp: stack(
    line('M-12,0Q-22,70 -10,150M0,0Q12,70 0,154M12,0Q4,70 14,150', '#3D2436', 12),
    line('M-12,0Q-22,70 -10,150M0,0Q12,70 0,154M12,0Q4,70 14,150', '#F5C04A', 6),
  ),
  /** To the last drop. */
  rescue3: guest('队员2', {
    ...TEAM[2],
    wears: [],
    mood: 'happy',
    pose: 'squat',
    armsDo: ['cheeks', 'cheeks'],
    bears: {
      face: stack(
        cel(ellipse(0, 8, 62, 56), '#FFFFFF'),
        line(ellipse(0, 8, 51, 45), '#5B7FE0', 6),
        cel(ellipse(0, 10, 24, 20), '#E9ECF7', { line: 4 }),
      ),
    },
    shadow: false,
  }),
  mobile: prop('mobile-phone', 62, { turn: 50 }),
  big: stack(
    phone([], { height: 520 }),
    at(prop('antenna-bars', 130), 0, -60),
    at(crossedOut(prop('steaming-bowl', 110)), 0, 90),
  ),
  14: prop('kitchen-knife', 76, { turn: 150 }),
  15: prop('kitchen-knife', 80, { turn: 20 }),
  16: stack(
    cel(roundRect(-60, -20, 110, 40, 18), '#CFF0E0'),
    line('M-34,-12l10,24M-8,-14l8,26M18,-12l10,24', '#8FCBB2', 5),
  ),
  17: rucksack,
  18: stack(cel(roundRect(-60, -20, 110, 40, 18), GREEN), at(prop('rock', 70), 50, 0)),
  19: strap,
  20: prop('rock', 90),
  21: prop('cup-with-straw', 70, { turn: 180 }),
  22: at(head({ ...LOOKS.rider, mood: 'sad', wears: [] }), 0, 0, { scale: 0.52 }),
  23: stack(prop('mobile-phone', 80), at(prop('cross-mark', 40), 0, 0)),
  tight,
  lizard: onFeet(prop('lizard', 96)),
  thorny: onFeet(prop('cactus', 120)),
  banner: card.plain(
    '#F2B98A',
    [
      at(person({ ...LOOKS.rider, ...suit, mood: 'shock', pose: 'up', shadow: false }), 0, 0),
      146,
      322,
      { scale: 0.86 },
    ],
    [prop('rock', 220), 276, 150],
    [prop('rock', 190, { flip: true }), 4, 168],
    [prop('steaming-bowl', 74), 62, 44, { turn: -14 }],
  ),
});
