/** Two people under one mosquito net, both fast asleep if you ask them. */
import {
  at,
  cel,
  clipTo,
  creature,
  ellipse,
  fill,
  framed,
  gradient,
  head,
  INK,
  LOOKS,
  line,
  live,
  mosquito,
  note,
  ownScene,
  ownScreen,
  path,
  pictures,
  poster,
  prop,
  rigOf,
  rival,
  rod,
  roundRect,
  slipper,
  specks,
  stack,
  stillCat,
} from '../../../../kit/index.ts';

/** The bed from straight above: bamboo, two pillows, and the dark yard around it. */
const BED = [212, 118, 576, 760] as const;
/**
 * BED holds left, top, width and height, so the bed runs from 212 to 788 and from 118 to 878. The
 * scene is only 780 high: its foot lies beyond the lower edge, and the bamboo strokes go on to 800
 * so that no end shows. Sixteen of them, 36 apart, run from 230 to 770, with 18 left on either
 * side. The pillows lie evenly around 500, from 214 to 478 and from 522 to 786. The net is built
 * from the same four numbers and moves along with the bed, but the pillows are placed by hand.
 */
const yard = ownScene(
  gradient(['#1E2356', '#2F4A66']),
  specks(46, 1000, 780, { colour: '#5FA88A' }),
  cel(roundRect(BED[0] - 14, BED[1] - 14, BED[2] + 28, BED[3], 22), '#9A7A3A', { line: 6 }),
  fill(roundRect(BED[0], BED[1], BED[2], BED[3], 14), '#D9B866'),
  line(Array.from({ length: 16 }, (_, i) => path`M${BED[0] + 18 + i * 36},${BED[1] + 4}V800`).join(''), '#B8944A', 6),
  [346, 654].map((x) => cel(roundRect(x - 132, 340, 264, 210, 48), '#F4F2FA', { shade: '#CFCBE6' })),
);
/** A white square with a hem, drawn tight: nobody comes in, nobody gets out. */
const net = stack(
  fill(roundRect(BED[0] - 6, BED[1] - 6, BED[2] + 12, BED[3], 18), '#FFFFFF', { opacity: 0.1 }),
  line(
    [0, 1, 2, 3, 4, 5, 6, 7]
      .map((i) => path`M${BED[0] + i * 82},${BED[1]}V800M${BED[0]},${BED[1] + i * 92}H${BED[0] + BED[2]}`)
      .join(''),
    '#FFFFFF',
    3,
    { opacity: 0.2 },
  ),
  line(roundRect(BED[0] - 6, BED[1] - 6, BED[2] + 12, BED[3], 18), '#FFFFFF', 14, { opacity: 0.85 }),
);
/** What comes of drinking from both: his tuft, her ribbon, their smile. */
const heir = stack(
  [-1, 1].map((side) =>
    at(
      cel('M0,0Q20,-130 110,-150Q170,-90 30,10z', '#CFE6F7', {
        line: 5,
        inside: line('M8,-6Q50,-80 112,-128M14,-4Q80,-50 126,-96', '#9CC3E0', 4),
      }),
      side * 52,
      -70,
      { flip: side < 0 },
    ),
  ),
  [-70, -24, 24, 70].map((x) => rod(path`M${x},80q${x * 0.3},40 ${x * 0.5},70`, '#4A3A6E', 7, { line: 3 })),
  cel(ellipse(0, 0, 112, 118), '#8E7AB8', {
    line: 6,
    inside: line('M-110,44Q0,86 110,44M-96,76Q0,116 96,76', '#6E5A9A', 13),
  }),
  cel('M-58,-88Q-50,-150 -20,-112Q-8,-160 14,-114Q44,-146 52,-88Q0,-116 -58,-88z', '#43304A', { line: 5 }),
  prop('ribbon', 66, { x: 76, y: -92 }),
  line('M-58,-28Q-40,-52 -22,-28M22,-28Q40,-52 58,-28', INK, 8),
  fill(ellipse(-66, 2, 17, 11) + ellipse(66, 2, 17, 11), '#FF9AB0'),
  cel('M-36,8H36Q30,52 0,52Q-30,52 -36,8z', '#A8324A', { line: 5 }),
  cel('M-6,-24L10,-8L-92,34z', '#E0342A', { line: 4 }),
);

/** On her forehead since the beginning. */
const shade = framed(
  stack(
    line('M-76,-6Q0,-30 76,-6', '#8A4FA8', 9),
    cel('M-62,-16Q0,-32 62,-16Q70,22 34,24Q10,24 0,8Q-10,24 -34,24Q-70,22 -62,-16z', '#B07AD0', {
      line: 5,
      inside: line('M-46,0Q-32,14 -18,0M18,0Q32,14 46,0', '#FFF6E3', 5),
    }),
  ),
  -86,
  -46,
  172,
  92,
);

/**
 * The looks are picked by number: his nine are used once each, one per question, while her four
 * come back in turn, so the order of both lists matters. On the last screen `dad` and `mum` repeat
 * the pyjama colours of `boy` and `girl` and must change with them. In `edge` one outline serves
 * three times: it clips the mesh, fills the pale cloth, and its curved side is drawn again as the
 * thick hem. Change one and the other two have to follow. The dots of `cover` lie in three rows of
 * seven, from -450 to 450.
 */
export default pictures('f22414', {
  bg: yard,
  girl: rival(
    'xuKe',
    { outfit: 'pyjamas', colour: '#FFD9A0', shadow: false },
    {
      whole: ['hold sleep', 'hips doubt', 'point smug', 'think doubt'],
    },
  ),
  boy: rival(
    'chengNuo',
    { outfit: 'pyjamas', colour: '#8FC9E8', shadow: false },
    {
      whole: [
        { pose: 'hold', mood: 'wink' },
        { pose: 'hold', mood: 'sleep', holds: [undefined, at(note(['呼噜'], { width: 110, height: 72 }), 0, -30)] },
        { pose: 'stand', armsDo: ['up'], mood: 'sleep', holds: [slipper(96, '#FF86AE'), undefined] },
        { pose: 'eat', mood: 'happy', holds: [undefined, prop('watermelon', 92)] },
        { pose: 'hold', mood: 'laugh', holds: [undefined, prop('mobile-phone', 84)] },
        { pose: 'hips', armsDo: ['up'], mood: 'sad', holds: [prop('running-shoe', 100), undefined] },
        // For once nothing gives him away, but that he talks.
        { pose: 'hold', mood: 'sleep' },
        { pose: 'stand', armsDo: ['give'], mood: 'scared', holds: [prop('flashlight', 96), undefined] },
        { pose: 'hold', mood: 'smug' },
      ],
    },
  ),
  quilt: cel(path`M-296,-70Q-150,-104 0,-72T296,-70V130H-296z`, '#E8608A', {
    inside: fill(
      Array.from({ length: 16 }, (_, i) => ellipse(-260 + (i % 8) * 74, i < 8 ? -14 : 46, 13)).join(''),
      '#FFD9E6',
    ),
  }),
  cat: stillCat('curl', { mood: 'sleep' }),
  net,
  coil: stack(
    line('M0,-30a10,10 0 1 1 -10,10a22,22 0 1 1 22,22a34,34 0 1 1 -34,-34', '#4E8A5A', 9),
    cel(ellipse(-2, 26, 30, 8), '#C9C3D6', { line: 3 }),
  ),
  slippers: slipper(120, '#FF86AE'),
  shade,
  pillow: ownScreen(
    '#D9B866',
    line(Array.from({ length: 24 }, (_, i) => path`M${i * 44},0V1750`).join(''), '#B8944A', 7),
    cel(roundRect(110, 560, 780, 560, 110), '#F4F2FA', { line: 7, shade: '#CFCBE6' }),
  ),
  dad: live('chengNuo', {
    outfit: 'pyjamas',
    colour: '#8FC9E8',
    shadow: false,
    mood: 'laugh',
    armsDo: ['up', undefined],
  }),
  mum: live('xuKe', {
    outfit: 'pyjamas',
    colour: '#FFD9A0',
    shadow: false,
    mood: 'laugh',
    armsDo: [undefined, 'wave'],
  }),
  child: rigOf(heir, { idle: 'bounce' }),
  cover: cel('M-560,0Q-380,-50 -200,-6Q0,46 200,-6Q380,-50 560,0V500H-560z', '#E8608A', {
    line: 7,
    inside: fill(
      Array.from({ length: 21 }, (_, i) => ellipse((i % 7) * 150 - 450, 70 + Math.floor(i / 7) * 90, 22)).join(''),
      '#FFD9E6',
    ),
  }),
  /** He lifts the hem for it. */
  edge: stack(
    clipTo(
      line(
        Array.from({ length: 26 }, (_, i) => path`M${i * 44 - 60},380V960M0,${380 + i * 44}H1000`).join(''),
        '#FFFFFF',
        4,
        {
          opacity: 0.5,
        },
      ),
      'M0,400H1000V470Q560,500 330,560Q190,640 155,846L0,940z',
    ),
    fill('M0,400H1000V470Q560,500 330,560Q190,640 155,846L0,940z', '#FFFFFF', { opacity: 0.32 }),
    rod('M1000,470Q560,500 330,560Q190,640 155,846L0,940', '#FFFFFF', 16, { line: 5 }),
  ),
  wenzi: creature('蚊子', mosquito(96)),
  hand: prop('raised-hand', 110),
  head1: head(LOOKS.xuKe),
  head2: head(LOOKS.chengNuo),
  banner: poster(
    '#2F3A86',
    'night',
    [mosquito(150), 151, 80],
    [head({ ...LOOKS.xuKe, mood: 'sleep' }), 52, 140, { scale: 0.74 }],
    [head({ ...LOOKS.chengNuo, mood: 'sleep' }), 252, 140, { scale: 0.74 }],
  ),
});
