/** A roundabout at noon: a doctor, a little man on her bonnet, and a policeman with a sore throat. */

import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  LOOKS,
  line,
  mirror,
  motorcar,
  ownScene,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  plaque,
  poster,
  prop,
  rival,
  roundRect,
  stack,
  steeringWheel,
  words,
} from '../../../../kit/index.ts';

/**
 * The little man's fixed looks, shared by the duel figure, the one with the flashlight, the head
 * and the banner. Each use spreads this first and adds its own pose after it, so a key set there
 * wins. No mood is set here: the duel figure takes its moods from its list of pose and mood pairs,
 * and only head1 uses these looks unchanged. He casts no shadow, as he stands in a lit frame and
 * not on the ground.
 */
const TINY: PersonOptions = {
  hair: 'short',
  hairColour: 'blue',
  outfit: 'suit',
  colour: '#3FA7D6',
  wears: ['headphones'],
  shadow: false,
};
/** What policemen stand on in the middle of a crossing; origin on the ground. */
const podium = stack(
  cel('M-92,-34H92V-4Q0,22 -92,-4z', '#FFFFFF', {
    inside: fill([-92, -32, 28, 88].map((x) => `M${x},-40h30l-14,70h-30z`).join(''), '#E8453A'),
  }),
  cel(ellipse(0, -36, 92, 20), '#FFF6E3'),
);

/** Eight laps for this. */
const throat = cel(ellipse(4, 4, 30, 27), '#8E2B3A', {
  inside: stack(
    fill(ellipse(4, 26, 20, 15), '#FF8FA0'),
    fill('M-24,-22H32V-10Q4,-4 -24,-10z', '#FFFFFF'),
    fill('M0,-8H9V4Q4,12 0,4z', '#E8606E'),
  ),
});

/**
 * The view through the windscreen, painted from far to near: sky, skyline, asphalt, island,
 * flowers and podium. The houses stand 80 apart and are 68 wide, thirteen of them so that the row
 * passes the right edge at 1028. Their heights come from a remainder and not from chance, so the
 * skyline is the same on each run: 110, 181, 122 and so on. The green island reaches 300 to either
 * side of x = 500, and the first tyre ring, at 316, lies just outside it. The policeman is placed
 * by the scene, so moving the podium means moving him as well.
 */
const road = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#7FD0F2', '#D6F0F8'])),
  fill(
    Array.from({ length: 13 }, (_, i) => `M${i * 80},420v${-110 - ((i * 71) % 130)}h68v200h-68z`).join(''),
    '#A8BEDC',
  ),
  cel('M-20,420H1020V800H-20z', '#8A8FAE', { shift: [0, 0] }),
  line('M-20,640Q500,500 1020,640', '#FFFFFF', 8, { dash: '50 34' }),
  cel(ellipse(500, 520, 300, 74), '#7FC95A'),
  [250, 330, 640, 724].map((x, i) => at(prop(i % 2 ? 'tulip' : 'blossom', 46), x, 510 + (i % 2) * 24)),
  at(podium, 486, 590, { scale: 0.9 }),
);

/** What he would shout if he still could. */
const SAYS: readonly (readonly string[] | Drawing)[] = [
  // What takes too long to write he draws.
  stack(
    at(plaque('出口', 30, { colour: C.green, ink: '#FFFFFF' }), -32, 0),
    prop('steaming-bowl', 66, { x: 36, y: 2 }),
  ),
  stack(line('M-66,0H-12M-30,-18L-12,0L-30,18', '#E0342A', 10), prop('shovel', 76, { x: 36 })),
  prop('low-battery', 84),
  stack(prop('bed', 84, { x: -22 }), prop('zzz', 52, { x: 46, y: -18 })),
  stack(mirror({ width: 84, height: 88 }), at(head({ ...LOOKS.doctor, mood: 'wink' }), 0, 4, { scale: 0.32 })),
  ['限速', '19'],
  stack(
    prop('tulip', 60, { x: 40 }),
    prop('tulip', 60, { x: 4 }),
    line('M-74,0H-30M-46,-16L-28,0L-46,16', '#E0342A', 10),
  ),
  ['嗓子疼', '别转了'],
];
/**
 * Sets a written message in two lines, the first dark and the second red, around the middle of the
 * board. Missing lines become empty text, and a third would be dropped without notice. Only the
 * entries of SAYS that are arrays come through here; those that are drawings are used as they are,
 * which is why the caller tests with Array.isArray first.
 */
const says = ([first = '', second = '']: readonly string[]) =>
  stack(at(words(first, 38, { colour: '#2F3358' }), 0, -22), at(words(second, 38, { colour: '#E0342A' }), 0, 24));

/**
 * SAYS sets how many boards, rings and laps there are, numbered from 1. The sixth board is turned
 * by 180 degrees, so its 19 reads as 61. Rings grow by 15 and 6 a lap, from 316 by 82 to 421 by
 * 124. The cars line up leftwards from 418 to 152, every second one mirrored, and the flowers grow
 * from 40 to 61. In cabin the windscreen is a hole: its outline runs against the direction of the
 * outer rectangle, and reversing it could fill the pane and hide the road.
 */
export default pictures('f24432', {
  bg: road,
  ...Object.fromEntries(
    SAYS.map((one, i) => [`says${i + 1}`, Array.isArray(one) ? at(says(one), 0, 0, { turn: i === 5 ? 180 : 0 }) : one]),
  ),
  ...Object.fromEntries(
    SAYS.map((_, i) => [
      `ring${i + 1}`,
      line(ellipse(0, 0, 316 + i * 15, 82 + i * 6), '#4A4266', 9, { dash: '12 7', opacity: 0.75 }),
    ]),
  ),
  // With each lap one more drives after her, and the flowers have had time.
  ...Object.fromEntries(
    SAYS.map((_, i) => [
      `lap${i + 1}`,
      stack(
        at(prop('automobile', 58, { flip: i % 2 > 0 }), 418 - i * 38, 450 + (i % 2) * 6),
        at(prop(i % 2 ? 'blossom' : 'tulip', 40 + i * 3), [268, 372, 596, 322, 640, 224, 560, 400][i] ?? 0, 530),
      ),
    ]),
  ),
  board: stack(
    cel(roundRect(-86, -52, 172, 104, 8), '#FFFFFF', { inside: line('M-78,-44H78V44H-78z', '#C9D3E2', 5) }),
    [-84, 84].map((x) => cel(ellipse(x, 2, 14), '#FBCBA6', { line: 5 })),
  ),
  /** Seen from the kerb: who drives to the right has the island on the left. */
  island: ownScreen(
    fill('M0,0H1000V1750H0z', gradient(['#7FD0F2', '#D6F0F8'])),
    fill(
      Array.from({ length: 13 }, (_, i) => `M${i * 80},700v${-110 - ((i * 71) % 130)}h68v200h-68z`).join(''),
      '#A8BEDC',
    ),
    cel('M-20,690H1020V1760H-20z', '#8FC96A', { shift: [0, 0] }),
    // The way out, wide and empty.
    cel('M150,690H214L330,860H60z', '#8A8FAE', { shift: [0, 0] }),
    line('M186,704L192,850', '#FFFFFF', 7, { dash: '26 18' }),
    cel(ellipse(500, 1060, 640, 290), '#8A8FAE', { shift: [0, 0] }),
    [0, 1, 2, 3, 4, 5, 6, 7].map((i) =>
      line(ellipse(500, 1050, 470 + i * 20, 176 + i * 13), '#4A4266', 7, { dash: '9 8', opacity: 0.6 }),
    ),
    cel(ellipse(500, 1030, 440, 150), '#7FC95A', { inside: line('M70,1060Q500,1270 930,1060', '#FFF6E3', 12) }),
    [170, 236, 300, 700, 764, 830].map((x, i) =>
      prop(i % 3 ? 'tulip' : 'blossom', 66, { x, y: 980 + ((i * 37) % 60) }),
    ),
  ),
  aah: rival(
    '交警',
    { hair: 'short', outfit: 'police', wears: ['police', 'scarf'], mood: 'cry', look: 1, shadow: false, pose: 'hips' },
    {},
    { aah: ['mouth', throat] },
  ),
  podium: at(podium, 0, 0, { scale: 1.3 }),
  drives: motorcar({ colour: '#FF7A6B', riders: [] }),
  /** From the roof of her car she reaches him. */
  looks: guest('梅诗', {
    ...LOOKS.doctor,
    mood: 'doubt',
    look: -1,
    shadow: false,
    armsDo: [{ to: [-150, 250] }, 'hips'],
    holds: [prop('spoon', 150, { turn: -50 }), undefined],
  }),
  /** He has found the way at last, and holds the light. */
  tiny: guest('导航', {
    ...TINY,
    mood: 'smug',
    look: -1,
    armsDo: ['point', 'hips'],
    holds: [prop('flashlight', 120), undefined],
  }),
  guan: rival(
    '交警',
    { hair: 'short', outfit: 'police', wears: ['police'], shadow: false },
    {
      whole: [
        { pose: 'hold', mood: 'sad', wears: ['police', 'scarf'] },
        { pose: 'hold', mood: 'doubt', wears: ['police', 'scarf'] },
        { pose: 'hold', mood: 'sad', wears: ['police', 'scarf'] },
        { pose: 'hold', mood: 'dizzy', wears: ['police', 'scarf'] },
        { pose: 'hold', mood: 'cry', wears: ['police', 'scarf'] },
        { pose: 'cheeks', mood: 'shock', wears: ['police', 'scarf'] },
      ],
    },
  ),
  /** From behind, her face turned to whoever contradicts her. */
  nv: rival(
    'doctor',
    { back: true, turns: 'right', shadow: false, armsDo: [{ to: [-106, 206] }, { to: [106, 206] }] },
    {
      head: (['smug', 'wink', 'doubt', 'happy'] as const).map((mood) => ({ mood, turns: 'right' })),
    },
  ),
  nan: rival(
    '导航',
    { ...TINY, look: -1 },
    {
      whole: [
        'hips angry',
        'point doubt',
        'cheeks sad',
        'crossed angry',
        'salute smug',
        'hips smug',
        'hold cry',
        'hold shy',
      ],
    },
  ),
  /** We sit behind her: windscreen, wheel and dashboard. */
  cabin: stack(
    fill('M0,0H1000V780H0zM196,150L96,616H904L804,150Q500,108 196,150z', '#4B4470'),
    line('M196,150Q500,108 804,150L904,616H96z', '#3D2436', 9),
    line('M610,210L520,420M672,214L600,380', '#FFFFFF', 12, { opacity: 0.35 }),
    cel('M0,610Q500,566 1000,610V780H0z', '#7A6BA8', { inside: line('M0,640Q500,596 1000,640', '#9D90C6', 9) }),
    at(steeringWheel(), 292, 772, { scale: 0.92 }),
    cel(roundRect(470, 664, 130, 70, 12), '#4B4470', {
      inside: line('M486,684H584M486,700H584M486,716H584', '#2F2A4C', 6),
    }),
    // What the little man lives in, and steps out of.
    cel(roundRect(626, 346, 190, 290, 24), '#2B2357'),
    fill(roundRect(642, 364, 158, 252, 12), gradient(['#BFF0DC', '#7FD6C4'])),
    line('M670,616Q676,520 724,500T768,364', '#FFFFFF', 16),
    cel(roundRect(606, 616, 230, 40, 14), '#4B4470'),
  ),
  seat: cel('M-128,200V-20Q-124,-74 -70,-78H70Q124,-74 128,-20V200z', '#FF7A6B', {
    inside: line('M-76,200V-6Q-72,-36 -46,-38H46Q72,-36 76,-6V200', '#D9564A', 7),
  }),
  sign: stack(
    line('M0,20V110', '#3D2436', 12),
    cel(ellipse(0, 0, 46), '#E0453A'),
    fill(roundRect(-28, -8, 56, 16, 3), '#FFFFFF'),
  ),
  head1: head(TINY),
  head2: head(LOOKS.doctor),
  banner: poster(
    '#7FC95A',
    'rays',
    [
      stack(line(ellipse(0, 0, 176, 96), '#8A8FAE', 46), line(ellipse(0, 0, 176, 96), '#FFFFFF', 5, { dash: '20 16' })),
      151,
      126,
    ],
    [head({ ...LOOKS.doctor, mood: 'dizzy' }), 108, 108, { scale: 1.1 }],
    [person({ ...TINY, mood: 'angry', look: -1, armsDo: ['point', 'hips'] }), 246, 176, { scale: 0.42 }],
  ),
});
