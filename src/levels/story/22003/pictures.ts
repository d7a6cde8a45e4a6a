/** A cleft from its side: above it three with empty bowls, below it what they wait for, one arm under a rock. */
import {
  at,
  basin,
  burst,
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
  at(person({ ...TEAM[0], pose: 'sit', look: -1, mood: 'sad', armsDo: ['eyes', 'sit'], shadow: false }), 196, 216, {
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
    216,
    { scale: 0.38 },
  ),
  at(person({ ...TEAM[2], pose: 'sit', look: 1, mood: 'doubt', armsDo: ['sit', 'eyes'], shadow: false }), 690, 216, {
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
const tight = stack(
  cel(roundRect(-12, -26, 24, 52, 8), C.yellow, { line: 4 }),
  at(burst(5, 32, '#FFFFFF', 200, 340), 0, 0),
);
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
  /** Lunch hangs in the cleft. */
  bgscene3: ownScene(
    '#9FDCF2',
    fill(ellipse(500, 110, 60), '#FFE27A'),
    fill('M200,470Q360,400 500,430T800,450V780H200z', '#F7D3A4'),
    cel('M-20,-20H250Q210,160 240,330T216,620L230,800H-20z', RED, { inside: layers(-20, 240, 800) }),
    cel('M1020,-20H750Q790,160 760,330T784,620L770,800H1020z', RED, { inside: layers(760, 1020, 800) }),
    cel('M140,716Q500,700 880,716V800H140z', '#E0A86E'),
  ),
  // Their ladder lies across the cleft, a cloth over it.
  ladder: stack(
    cel('M150,392H300Q310,420 270,440Q250,470 150,480z', RED),
    cel('M850,392H700Q690,420 730,440Q750,470 850,480z', RED),
    rod('M170,364H830', '#C9D3E2', 14),
    rod(Array.from({ length: 13 }, (_, i) => path`M${200 + i * 50},366l-8,22`).join(''), '#C9D3E2', 9),
    rod('M160,388H820', '#E9ECF7', 16),
    cel(
      'M300,354H700L712,446l-34,-12l-34,12l-34,-12l-34,12l-34,-12l-34,12l-34,-12l-34,12l-34,-12l-34,12l-34,-12l-34,12z',
      '#FFFFFF',
      {
        inside: fill([0, 2, 4, 6].map((i) => path`M${288 + i * 61},340h61v120h-61z`).join(''), C.red),
      },
    ),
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
    armsDo: [{ to: [-122, 296] }, 'stand'],
    holds: [at(prop('steaming-bowl', 92), -16, -34), undefined],
  }),
  boulder,
  rescue1: guest('救援队', {
    ...TEAM[0],
    mood: 'happy',
    pose: 'sit',
    armsDo: ['eat', 'eat'],
    holds: [prop('steaming-bowl', 84), undefined],
    shadow: false,
  }),
  rescue2: guest('队员1', {
    ...TEAM[1],
    mood: 'happy',
    pose: 'sit',
    look: -1,
    leans: 0,
    armsDo: [{ to: [-62, 66] }, 'sit'],
    holds: [bowl(84), undefined],
    shadow: false,
  }),
  rescue3: guest('队员2', {
    ...TEAM[2],
    mood: 'love',
    pose: 'sit',
    armsDo: ['eat', 'eat'],
    holds: [prop('steaming-bowl', 84), undefined],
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
