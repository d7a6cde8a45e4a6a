/** A roundabout at noon: a doctor, a little man on her bonnet, and a policeman with a sore throat. */

import {
  at,
  cel,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  LOOKS,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  poster,
  prop,
  rival,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const TINY: PersonOptions = {
  hair: 'short',
  hairColour: 'blue',
  outfit: 'suit',
  colour: '#3FA7D6',
  wears: ['headphones'],
  shadow: false,
};
const road = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#7FD0F2', '#D6F0F8'])),
  fill(
    Array.from({ length: 13 }, (_, i) => `M${i * 80},420v${-110 - ((i * 71) % 130)}h68v200h-68z`).join(''),
    '#A8BEDC',
  ),
  cel('M-20,420H1020V800H-20z', '#8A8FAE', { shift: [0, 0] }),
  line('M-20,640Q500,500 1020,640', '#FFFFFF', 8, { dash: '50 34' }),
  cel(ellipse(500, 520, 300, 74), '#7FC95A'),
  [260, 340, 660, 740].map((x, i) => at(prop(i % 2 ? 'tulip' : 'blossom', 46), x, 510 + (i % 2) * 24)),
);

/** What he would shout if he still could. */
const SAYS = [
  ['出口', '午休'],
  ['右边', '施工'],
  ['导航', '没电了'],
  ['病人', '在睡觉'],
  ['前面是', '镜子'],
  ['限速', '29'],
  ['前面是', '花坛'],
  ['嗓子疼', '别问路'],
];
const says = ([first = '', second = '']: readonly string[]) =>
  stack(at(words(first, 38, { colour: '#2F3358' }), 0, -22), at(words(second, 38, { colour: '#E0342A' }), 0, 24));

export default pictures('f24432', {
  bg: road,
  ...Object.fromEntries(SAYS.map((lines, i) => [`says${i + 1}`, says(lines)])),
  ...Object.fromEntries(
    SAYS.map((_, i) => [
      `ring${i + 1}`,
      line(ellipse(0, 0, 316 + i * 15, 82 + i * 6), '#3D2436', 6, { opacity: 0.55 }),
    ]),
  ),
  board: cel(roundRect(-86, -52, 172, 104, 8), '#FFFFFF', { inside: line('M-78,-44H78V44H-78z', '#C9D3E2', 5) }),
  /** Eight rings as on a record, the car in the tulips, and the patient in the middle. */
  throat: ownScreen(
    fill('M0,0H1000V1750H0z', gradient(['#7FD0F2', '#D6F0F8'])),
    fill(
      Array.from({ length: 13 }, (_, i) => `M${i * 80},760v${-110 - ((i * 71) % 130)}h68v200h-68z`).join(''),
      '#A8BEDC',
    ),
    cel('M-20,750H1020V1760H-20z', '#8A8FAE', { shift: [0, 0] }),
    Array.from({ length: 8 }, (_, i) =>
      line(ellipse(500, 1130, 400 + i * 26, 250 + i * 18), '#3D2436', 9, { opacity: 0.55 }),
    ),
    cel(ellipse(500, 1130, 380, 236), '#7FC95A'),
    at(prop('automobile', 250, { turn: -12 }), 240, 870),
    [150, 210, 270, 330, 390, 760, 820, 700].map((x, i) =>
      prop(i % 3 ? 'tulip' : 'blossom', 62, { x, y: 944 + ((i * 37) % 60) }),
    ),
  ),
  says: guest('交警', {
    hair: 'short',
    outfit: 'police',
    wears: ['police', 'scarf'],
    mood: 'shock',
    look: -1,
    armsDo: ['hips', 'hips'],
  }),
  looksIn: guest('梅诗', {
    ...LOOKS.doctor,
    mood: 'doubt',
    look: 1,
    leans: 10,
    armsDo: ['hips', { to: [128, 262] }],
    holds: [undefined, prop('spoon', 110, { x: 40, y: -8, turn: 70 })],
  }),
  /** He has found the way at last. */
  tiny: guest('导航', {
    ...TINY,
    mood: 'smug',
    look: -1,
    armsDo: [{ to: [-90, 200] }, 'hips'],
    holds: [prop('flashlight', 110, { turn: 180 }), undefined],
  }),
  beam: fill('M612,906L530,900L522,954z', '#FFF0A0', { opacity: 0.65 }),
  guan: rival(
    '交警',
    { hair: 'short', outfit: 'police', wears: ['police'], shadow: false },
    {
      whole: [
        { pose: 'hold', mood: 'sick', wears: ['police', 'scarf'] },
        { pose: 'hold', mood: 'doubt', wears: ['police', 'scarf'] },
        { pose: 'hold', mood: 'sad', wears: ['police', 'scarf'] },
        { pose: 'hold', mood: 'dizzy', wears: ['police', 'scarf'] },
        { pose: 'hold', mood: 'cry', wears: ['police', 'scarf'] },
        { pose: 'cheeks', mood: 'shock', wears: ['police', 'scarf'] },
      ],
    },
  ),
  nv: rival('doctor', { pose: 'hold', look: 1, shadow: false }, { head: ['smug', 'wink', 'doubt', 'happy'] }),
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
  car: stack(
    cel(path`M-470,40Q-470,-64 -300,-70H300Q470,-64 470,40V130H-470z`, '#FF7A6B', {
      inside: line('M-440,-10H440', '#FFB0A4', 9),
    }),
    cel(ellipse(-360, 40, 50, 36), '#FFF2B0'),
    cel(ellipse(360, 40, 50, 36), '#FFF2B0'),
    cel(roundRect(-130, 20, 260, 44, 10), '#5A5F86'),
  ),
  sign: stack(
    line('M0,20V110', '#3D2436', 12),
    cel(ellipse(0, 0, 46), '#E0453A'),
    fill(roundRect(-28, -8, 56, 16, 3), '#FFFFFF'),
  ),
  head1: head(TINY),
  head2: head(LOOKS.doctor),
  banner: poster(
    '#8A8FAE',
    'plain',
    [cel(ellipse(0, 0, 120, 74), '#7FC95A'), 151, 96],
    [prop('automobile', 84), 60, 130],
    [prop('counterclockwise-arrows-button', 64), 151, 92],
    [head({ ...TINY, mood: 'angry' }), 250, 62, { scale: 0.62 }],
  ),
});
