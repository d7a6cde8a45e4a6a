/** A roundabout at noon: a doctor, a little man on her bonnet, and a policeman with a sore throat. */

import {
  at,
  C,
  cel,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  LOOKS,
  line,
  motorcar,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  poster,
  prop,
  rival,
  roundRect,
  signpost,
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
      line(ellipse(0, 0, 316 + i * 15, 82 + i * 6), '#4A4266', 6, { dash: '8 7', opacity: 0.6 }),
    ]),
  ),
  board: cel(roundRect(-86, -52, 172, 104, 8), '#FFFFFF', { inside: line('M-78,-44H78V44H-78z', '#C9D3E2', 5) }),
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
    at(signpost('出口', C.green), 254, 886, { scale: 1.2 }),
    [170, 236, 300, 700, 764, 830].map((x, i) =>
      prop(i % 3 ? 'tulip' : 'blossom', 66, { x, y: 980 + ((i * 37) % 60) }),
    ),
  ),
  says: guest('交警', {
    hair: 'short',
    outfit: 'police',
    wears: ['police', 'scarf'],
    mood: 'cry',
    shows: stack(
      cel(roundRect(-112, -60, 224, 156, 8), '#FFFFFF', { inside: line('M-102,-50H102V86H-102z', '#C9D3E2', 5) }),
      at(words('病人是我', 44, { colour: C.red }), 0, 58),
    ),
  }),
  drives: motorcar({ colour: '#FF7A6B', riders: [undefined, { ...LOOKS.doctor, mood: 'shock', look: -1 }] }),
  /** He has found the way at last. */
  tiny: guest('导航', { ...TINY, mood: 'smug', look: -1, armsDo: ['point', 'hips'] }),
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
