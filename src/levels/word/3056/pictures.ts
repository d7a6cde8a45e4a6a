/** Just below the summit at noon: he carries everything, she nothing, and remembers nothing. */
import {
  at,
  bust,
  cel,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  LOOKS,
  line,
  live,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  pictures,
  poster,
  prop,
  put,
  rival,
  rod,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

/**
 * The look shared by her duel figure, the one who carries everything at the end, her head and the
 * banner. A spread replaces a list as a whole and does not join two, so a wears written after it
 * has to name the bow again, as carries does; her second look does the same beside the backpack.
 */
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
const LOADS = [
  'teddy-bear',
  'camera',
  'watermelon',
  'yarn',
  'teapot',
  'drum',
  'guitar',
  'pot-of-food',
  'closed-umbrella',
];
/**
 * Drawn small around its own origin, 68 from the cap down to the foot, and enlarged wherever it is
 * used: 1.4 in the hands, 1.7 where she struggles with it, 2.6 on the banner. The cap is drawn
 * second and overlaps the body by 2, so no gap opens at the larger sizes. Its blue is that of the
 * loose cap further down, which flies when somebody scores; change both together.
 */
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
);
/**
 * The same jar once the lid is off; she holds it in one hand and the lid in the other on the last
 * screen. The contents lie a little lower than in the closed one, the cucumber at 14 instead of 8.
 * The second cucumber is drawn after the glass but before the rim, so its lower end disappears
 * behind the rim and it seems to stick out of the opening.
 */
const opened = stack(
  cel('M-36,-48H36Q46,-40 46,-26V40Q46,58 28,58H-28Q-46,58 -46,40V-26Q-46,-40 -36,-48z', '#D5EEF2', {
    inside: stack(prop('cucumber', 58, { x: -10, y: 14, line: 3 }), prop('hot-pepper', 44, { x: 18, y: 30, line: 3 })),
  }),
  prop('cucumber', 56, { x: 12, y: -62, turn: -40, line: 3 }),
  cel(ellipse(0, -48, 38, 10), '#F4FCFF', { line: 4, inside: fill(ellipse(0, -46, 28, 6), '#8FC0B0') }),
);
/** One mountain, one way up, and no lift. */
const hill = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#6FC4F0', '#E8F7E0'])),
  fill('M-20,560L160,380L330,560L820,360L1040,600V800H-20z', '#B4DDB0'),
  cel('M-60,800L470,560Q500,548 530,560L1060,800z', '#6FB86A', { shade: '#5AA25C' }),
  cel(
    'M430,800Q560,740 470,700Q400,660 500,626Q540,610 500,578L520,578Q580,616 530,640Q460,668 540,704Q640,750 560,800z',
    '#E8CFA0',
  ),
  prop('evergreen-tree', 120, { x: 846, y: 610 }),
  prop('evergreen-tree', 90, { x: 150, y: 640 }),
);
/**
 * The side comes first and the top is laid over its straight upper edge; both are 46 wide to
 * either side, so the outlines meet. The ridges are given as the inside of the side and not as
 * strokes of their own, because they are longer than it is: the one at x -6 runs down to 34, while
 * the edge there is at about 26.
 */
const lid = stack(
  cel('M-46,-10V14Q0,38 46,14V-10z', '#E0A52E', {
    inside: line('M-34,6v22M-20,10v22M-6,12v22M8,12v22M22,10v22M36,6v22', '#A87414', 5),
  }),
  cel(ellipse(0, -10, 46, 17), '#FFD95E', { inside: line(ellipse(0, -10, 32, 10), '#E0A52E', 4) }),
);
/** What is carried on the back, over the shoulders of whoever stands before it. */
const creel = stack(
  cel('M-160,0H160L122,250Q0,276 -122,250z', '#D9A25E', { shade: '#B9803F' }),
  line('M-148,64Q0,88 148,64M-138,128Q0,154 138,128M-128,192Q0,218 128,192', '#A06A34', 5),
  line('M-96,8L-74,254M-32,10L-26,262M32,10L26,262M96,8L74,254', '#A06A34', 5),
  cel(roundRect(-170, -14, 340, 34, 16), '#E8B878'),
);
/**
 * One nut for both hands: her fifth look holds it once as it is and once flipped, so that the two
 * mirror each other.
 */
const coconut = prop('coconut', 66);
/** Open, empty, and nobody helped her. */
const empty = cel('M-8,-44H8V-30Q18,-24 18,-12V30Q18,38 10,38H-10Q-18,38 -18,30V-12Q-18,-24 -8,-30z', '#F4FBFD', {
  line: 4.5,
  inside: line('M-9,-10V26', '#C4DCE4', 4),
});
/** The same nine things, and he among them. */
const freight = stack(
  at(prop('guitar', 190), -122, -70, { turn: -14 }),
  at(bust({ ...LOOKS.chengNuo, mood: 'shock', armsDo: ['hold', 'up'] }, 120), 6, 10, { scale: 1.05 }),
  at(prop('umbrella', 190), 128, -270),
  at(onFeet(prop('drum', 110)), 118, -40),
  at(onFeet(prop('teddy-bear', 112)), 0, -246),
  at(onFeet(prop('pot-of-food', 118)), -10, 6),
  at(onFeet(prop('camera', 92)), -128, 8),
  at(onFeet(prop('yarn', 84)), 72, 8),
  at(onFeet(prop('watermelon', 96)), -72, 12),
  at(onFeet(prop('teapot', 92)), 134, 8),
  creel,
);
/** Downhill, and the way is long. */
/** Broad enough for all of it. */
const straps = rod('M-40,-6C-42,24 -44,44 -62,60M40,-6C42,24 44,44 62,60', '#A8683A', 13, { line: 5 });
/**
 * The same mountain as in hill, with the same colours for sky, far peaks, grass and path, but
 * drawn for the tall screen of 1000 by 1750. The ground falls from 1120 at the left to 1300 at the
 * right, and the path follows it 90 lower. Both shapes begin at -60 and end at 1060 and 1800, so
 * their outlines run outside the picture and no edge shows at its border.
 */
const downhill = ownScreen(
  fill('M0,0H1000V1750H0z', gradient(['#6FC4F0', '#E8F7E0'])),
  fill('M-20,1020L200,760L420,980L720,700L1040,1060V1750H-20z', '#B4DDB0'),
  cel('M-60,1120Q300,1090 560,1180T1060,1300V1800H-60z', '#6FB86A', { shade: '#5AA25C' }),
  cel('M-60,1210Q300,1190 560,1270T1060,1390V1800H-60z', '#E8CFA0'),
  put(prop('evergreen-tree', 170), 190, 1080),
  put(prop('evergreen-tree', 130), 850, 1190),
);

/**
 * All three figures have nine looks, and LOADS has nine things, one for each round. LOADS is used
 * twice, so that packN and loadN are the same thing in two sizes, 84 on his back and 62 on the
 * ground. After the third right answer pack3, the watermelon, is hidden and load3, the smaller
 * watermelon, lands. A new order in LOADS therefore moves both together, but a longer or shorter
 * list needs the places in the scene, the looks and the rounds to follow.
 */
export default pictures('f3056', {
  bg: hill,
  node_bf: rival(
    'chengNuo',
    { mood: 'scared', wears: [['backpack', '#C98A4B']] },
    {
      whole: [
        { armsDo: [{ to: [-34, 232] }, { to: [34, 232] }], mood: 'sick', tilt: -8 },
        { armsDo: [{ to: [-34, 232] }, { to: [34, 232] }], mood: 'dizzy', tilt: 8 },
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
        { pose: 'hold', mood: 'doubt', holds: [at(water, 0, -14, { scale: 1.4 }), undefined] },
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
  straps,
  carries: guest('柳若', {
    ...COUSIN,
    mood: 'smug',
    wears: ['bow'],
    face: { eyes: 'wink' },
    armsDo: [{ to: [-96, 236] }, { to: [92, 200] }],
    holds: [at(lid, -18, -20, { turn: -24 }), at(opened, 30, -10)],
    tilt: -5,
  }),
  struggles: live('xuKe', {
    mood: 'angry',
    armsDo: [{ to: [-12, 176] }, { to: [14, 214] }],
    holds: [at(water, 12, -16, { scale: 1.7 }), undefined],
  }),
  creel,
  ...Object.fromEntries(LOADS.map((load, i) => [`pack${i + 1}`, onFeet(prop(load, 84))])),
  /** It holds only as long as nothing is taken out. */
  rope: stack(
    rod('M-92,0Q-112,-110 -34,-178M92,0Q112,-110 34,-178M-98,-60Q0,-84 98,-60M-76,-124Q0,-146 76,-124', '#F2D9A0', 7, {
      line: 4,
    }),
  ),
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
