/** A roundabout at noon: a doctor, a little man on her bonnet, and a policeman with a sore throat. */

import {
  at,
  cel,
  ellipse,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  onFeet,
  ownScene,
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
  cel(path`M540,500H680V566H540z`, '#FFFFFF', { inside: fill('M540,522H680V544H540z', '#E0453A') }),
);

const board = (text: string, colour = '#3FA7D6') =>
  stack(
    line('M0,20V-20', '#3D2436', 10),
    cel(roundRect(-66, -76, 132, 60, 8), colour),
    at(words(text, 30, { colour: '#FFFFFF' }), 0, -45),
  );
/** What each lap comes past; the fifth is themselves, one lap ago. */
const MARKS = [
  board('出口'),
  prop('ferris-wheel', 130),
  board('又是出口'),
  prop('hospital', 120),
  prop('oncoming-automobile', 110),
  board('限速30', '#E0453A'),
  prop('fountain', 120),
  board('还是出口'),
];

export default pictures('f24432', {
  bg: road,
  ...Object.fromEntries(MARKS.map((mark, i) => [`mark${i + 1}`, onFeet(mark)])),
  guan: rival(
    '交警',
    { hair: 'short', outfit: 'police', wears: ['police'], shadow: false },
    {
      whole: [
        'wave sick',
        'hips doubt',
        'shrug shock',
        { pose: 'eat', mood: 'happy', holds: [undefined, prop('steaming-bowl', 84)] },
        { pose: 'wave', mood: 'shy', wears: ['police', 'scarf'] },
      ],
    },
  ),
  nv: rival('doctor', { pose: 'hold', look: -1, shadow: false }, { head: ['smug', 'wink', 'doubt', 'happy'] }),
  nan: rival(
    '导航',
    { ...TINY, look: 1 },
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
