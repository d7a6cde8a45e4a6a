/** A costume mystery on a Friday night: the cards had no mercy. */
import {
  at,
  box,
  C,
  card,
  cel,
  dressUp,
  ellipse,
  head,
  LOOKS,
  line,
  path,
  pictures,
  place,
  prop,
  roundRect,
  scene,
  stack,
  stool,
  words,
} from '../../../../kit/index.ts';

const bunsOf = stack(
  [-1, 1].map((d) =>
    stack(cel(ellipse(d * 52, -6, 26), '#43304A'), line(path`M${d * 34},6q${d * 14},10 ${d * 30},4`, C.red, 7)),
  ),
);
const cloth = cel('M-28,-4Q0,-14 28,-4L24,38Q0,28 -22,40z', '#BFE8F5', { inside: line('M-30,24H30', '#FFFFFF', 5) });
const tray = stack(prop('teacup-without-handle', 38, { y: -26 }), cel(ellipse(0, 0, 44, 11), '#8A5A3C'));
const sign = stack(
  line('M-30,-46L0,-74L30,-46', '#8A5A3C', 5),
  cel(roundRect(-44, -48, 88, 52, 6), '#D9AE7E'),
  at(words('不说话', 25), 0, -21),
);
const book = stack(prop('notebook-with-decorative-cover', 58));
const plate = stack(cel(ellipse(0, 0, 34, 13), '#FFFFFF'), cel(ellipse(0, -2, 20, 7), '#E4F3FA', { line: 2.5 }));
const crumbs = stack(
  [
    [-14, 2],
    [-4, 8],
    [8, 3],
    [16, 9],
    [2, -4],
  ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 5, 4), '#F2C14E', { line: 2.4 })),
);
const plaque = stack(
  line('M0,-30V-14', C.red, 5),
  cel(roundRect(-18, -16, 36, 50, 8), C.yellow),
  at(words('捕', 26), 0, 9),
);
const cord = stack(
  [0, 1, 2].map((i) =>
    stack(line(ellipse(0, i * 9, 28, 14), '#3D2436', 12), line(ellipse(0, i * 9, 28, 14), '#D9AE7E', 6)),
  ),
);
const biscuits = stack(box({ width: 74, colour: '#E8557D', open: true, holding: prop('cookie', 34) }));

export default pictures('f23211', {
  bg: scene(place('palace.court', { time: 'evening', weather: 'fog', without: ['board'] })),
  ...dressUp(
    'princess',
    'xuKe',
    { mood: 'smug', look: 1 },
    { 1: 'phoenixCrown', 2: ['cape', '#E8455E'], 3: ['rightHand', prop('folding-hand-fan', 70)] },
  ),
  ...dressUp(
    'maid',
    'boss',
    { mood: 'doubt', beams: 'shy' },
    { 5: ['hair', at(bunsOf, 0, 18)], 6: ['leftHand', cloth], 7: ['rightHand', tray] },
  ),
  ...dressUp(
    'nun',
    'heManyi',
    { mood: 'doubt' },
    {
      9: { outfit: 'monk', colour: '#B9B4C8', legs: '#B9B4C8' },
      10: ['chest', at(sign, 0, 60)],
      11: ['rightHand', book],
    },
  ),
  ...dressUp(
    'suspect',
    'duanAn',
    { mood: 'calm', beams: 'shock' },
    {
      12: { outfit: 'swordsman', colour: '#3B3558', legs: '#3B3558' },
      13: ['highScarf', '#3B3558'],
      14: ['leftHand', plate],
      15: ['mouth', at(crumbs, 0, 4)],
    },
  ),
  ...dressUp(
    'constable',
    'thief',
    { mood: 'shock', beams: 'smug' },
    { 16: 'officialHat', 17: ['belly', at(plaque, 26, 18)], 18: ['leftHand', cord] },
  ),
  4: biscuits,
  8: stool({ width: 60 }),
  banner: card.whole(
    '#7A3B5E',
    head({ ...LOOKS.boss, mood: 'shy' }),
    { scale: 1.25, y: 112 },
    [at(bunsOf, 0, 0), 151, 34, { scale: 1.3 }],
    [tray, 258, 140, { scale: 1.1 }],
  ),
});
