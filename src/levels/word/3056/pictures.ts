/** Just below the summit at noon: he carries everything, she nothing, and remembers nothing. */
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
  live,
  lying,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  pictures,
  poster,
  prop,
  put,
  rival,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

const COUSIN: PersonOptions = {
  sex: 'f',
  hair: 'twin',
  hairColour: 'chestnut',
  outfit: 'dress',
  colour: '#A8E0C0',
  wears: ['bow'],
  boots: '#FFD43B',
};
/** What he carries for her, and puts down piece by piece. */
const LOADS = ['camera', 'umbrella', 'watermelon', 'teapot', 'guitar', 'yarn', 'pot-of-food', 'teddy-bear', 'drum'];
const water = stack(
  cel(roundRect(-13, -22, 26, 56, 8), '#9FDCF5', { line: 4 }),
  cel(roundRect(-9, -34, 18, 14, 4), '#3FA7D6', { line: 4 }),
);
/** The one jar that has defeated everybody else. */
const pickles = stack(
  cel(roundRect(-44, -46, 88, 104, 20), '#D5EEF2', {
    inside: stack(prop('cucumber', 58, { x: -10, y: 8, line: 3 }), prop('hot-pepper', 44, { x: 18, y: 26, line: 3 })),
  }),
  cel(roundRect(-36, -62, 72, 20, 6), '#E8F7FA', { line: 4 }),
  at(cel(roundRect(-42, -12, 84, 24, 8), '#E0453A'), 54, -96, { turn: 28 }),
);
/** One mountain, one way up, and no lift. */
const hill = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#6FC4F0', '#E8F7E0'])),
  prop('sun-with-face', 110, { x: 690, y: 240 }),
  fill('M-20,560L160,380L330,560L820,360L1040,600V800H-20z', '#B4DDB0'),
  cel('M-60,800L470,560Q500,548 530,560L1060,800z', '#6FB86A', { shade: '#5AA25C' }),
  cel(
    'M430,800Q560,740 470,700Q400,660 500,626Q540,610 500,578L520,578Q580,616 530,640Q460,668 540,704Q640,750 560,800z',
    '#E8CFA0',
  ),
  prop('evergreen-tree', 120, { x: 846, y: 610 }),
  prop('evergreen-tree', 90, { x: 150, y: 640 }),
);
const coconut = prop('coconut', 66);
/** Open, empty, and nobody helped her. */
const empty = cel('M-8,-44H8V-30Q18,-24 18,-12V30Q18,38 10,38H-10Q-18,38 -18,30V-12Q-18,-24 -8,-30z', '#C8ECFA', {
  line: 4.5,
  inside: stack(fill('M-30,-6H30V18H-30z', '#3FA7D6'), line('M-8,-26V34', '#FFFFFF', 4)),
});
/** All nine on his belly, and he on her head. */
const freight = stack(
  at(lying({ ...LOOKS.chengNuo, mood: 'shock', shadow: false }), 0, 0, { scale: 1.1 }),
  LOADS.map((load, i) => {
    const row = i < 4 ? 0 : i < 7 ? 1 : 2;
    const x = [i, i - 3.5, i - 6][row] ?? 0;
    return at(onFeet(prop(load, 92)), x * 78 - ([80, 2, 38][row] ?? 0), -98 - row * 78);
  }),
);
/** Downhill, and the way is long. */
const downhill = ownScreen(
  fill('M0,0H1000V1750H0z', gradient(['#6FC4F0', '#E8F7E0'])),
  fill('M-20,1020L200,760L420,980L720,700L1040,1060V1750H-20z', '#B4DDB0'),
  cel('M-60,1120Q300,1090 560,1180T1060,1300V1800H-60z', '#6FB86A', { shade: '#5AA25C' }),
  cel('M-60,1210Q300,1190 560,1270T1060,1390V1800H-60z', '#E8CFA0'),
  put(prop('evergreen-tree', 170), 190, 1080),
  put(prop('evergreen-tree', 130), 850, 1190),
);

export default pictures('f3056', {
  bg: hill,
  node_bf: rival(
    'chengNuo',
    { mood: 'scared', wears: [['backpack', '#E8605A']] },
    {
      whole: [
        'hold scared',
        'bow sick',
        'shrug doubt',
        'cover shock',
        'cheeks shock',
        'crossed doubt',
        'ears scared',
        'eyes scared',
        'bar shock',
      ],
    },
  ),
  node_lvcha: rival(
    '柳若',
    { ...COUSIN, look: 1 },
    {
      whole: [
        { pose: 'give', mood: 'sad', holds: [undefined, at(water, 0, 0, { scale: 1.4 })] },
        { pose: 'hold', mood: 'sick', wears: ['bow', ['backpack', '#FF86AE']] },
        { pose: 'cheeks', mood: 'sad' },
        { pose: 'point', mood: 'love' },
        { pose: 'shrug', mood: 'sad', holds: [coconut, at(coconut, 0, 0, { flip: true })] },
        { pose: 'hips', mood: 'smug' },
        { pose: 'hold', mood: 'scared' },
        { pose: 'salute', mood: 'smug' },
        { pose: 'give', mood: 'happy', holds: [undefined, pickles] },
      ],
    },
  ),
  node_gf: rival(
    'xuKe',
    { look: -1 },
    {
      whole: [
        { pose: 'give', mood: 'doubt', holds: [at(water, 0, 0, { scale: 1.4 }), undefined] },
        'think doubt',
        'point happy',
        'crossed doubt',
        'point smug',
        'hips wink',
        'cover shock',
        'shrug calm',
        'crossed smug',
      ],
    },
  ),
  empty,
  downhill,
  freight,
  carries: guest('柳若', {
    ...COUSIN,
    mood: 'smug',
    armsDo: ['up', { to: [86, 214] }],
    holds: [undefined, at(pickles, 24, -10)],
  }),
  struggles: live('xuKe', {
    mood: 'angry',
    armsDo: [{ to: [-12, 176] }, { to: [14, 214] }],
    holds: [at(water, 12, -16, { scale: 1.7 }), undefined],
  }),
  coin: prop('coin', 56),
  lizard: prop('lizard', 72),
  ...Object.fromEntries(LOADS.map((load, i) => [`load${i + 1}`, onFeet(prop(load, 62))])),
  cap: cel(ellipse(0, 0, 26, 18), '#3FA7D6'),
  head1: head(COUSIN),
  head2: head(LOOKS.xuKe),
  banner: poster(
    '#7FD0C0',
    'rays',
    [at(water, 0, 0, { scale: 2.6 }), 196, 92, { turn: 10 }],
    [head({ ...COUSIN, mood: 'sad' }), 90, 98, { scale: 1.02 }],
  ),
});
