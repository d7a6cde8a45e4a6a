/** The last row of the flower market on a bright day in April, and the best hat of all. */
import {
  at,
  cast,
  cel,
  type Drawing,
  dyed,
  ellipse,
  fill,
  line,
  live,
  path,
  pictures,
  place,
  poster,
  prop,
  put,
  roundRect,
  scene,
  shade,
  sofa,
  stack,
  standing,
  words,
} from '../../../../kit/index.ts';

const bee = prop('honeybee', 40);
const bee2 = at(bee, 0, 0, { flip: true });
/** Nothing in the air without somebody who carries it. */
const carried = (thing: Drawing, half: number, y: number) =>
  stack(line(path`M${-half},${y}V0M${half},${y}V0`, '#3D2436', 3), thing, at(bee, half, y), at(bee2, -half, y));
const paper = (...on: Parameters<typeof stack>) =>
  stack(
    cel(roundRect(-190, -62, 380, 124, 8), '#FFF6E3'),
    fill([ellipse(-172, -46, 7), ellipse(172, -46, 7)].join(''), '#E8455E'),
    ...on,
  );
const advert = (...lines: string[]) =>
  paper(
    at(words('求租', 40, { colour: '#D8402F' }), -126, 0),
    line('M-70,-40V40', '#E0B765', 4),
    ...lines.map((one, i) => at(words(one, 31), 58, (i - (lines.length - 1) / 2) * 44)),
  );
/** A straw hat; whatever lives on it stands on its brim. */
const hat = (width: number, ...on: Drawing[]): Drawing =>
  stack(
    cel(`M${-width * 0.3},0C${-width * 0.3},-46 ${width * 0.3},-46 ${width * 0.3},0z`, '#F7DD95'),
    on,
    cel(ellipse(0, 2, width / 2, 13), '#F7DD95', { inside: line(`M${-width / 2},6H${width / 2}`, '#D9B35C', 3) }),
    line(`M${-width * 0.29},-6H${width * 0.29}`, '#E8455E', 9),
  );
/** Three of a kind in a pot that stands at 0, 34. */
const potOf = (flower: string, colour: string) =>
  stack(
    [-14, 12, 0].map((x, i) => standing(flower, 50, { x, y: -4 - i * 6 })),
    cel('M-29,-14h58l-8,48h-42z', colour, { inside: line('M-30,-4H30', shade(colour), 5) }),
  );
const FLOWERS = ['hibiscus', 'sunflower', 'blossom', 'cherry-blossom', 'tulip', 'rose'];
const wreath = (width: number, count: number, y: number) =>
  Array.from({ length: count }, (_, i) =>
    prop(FLOWERS[i % FLOWERS.length] ?? 'rose', 32, {
      x: (i / (count - 1) - 0.5) * width,
      y: y - Math.sin((i / (count - 1)) * Math.PI) * 12,
    }),
  );
const hats = [
  hat(140, stack(wreath(104, 6, -14))),
  hat(
    166,
    stack(
      prop('pineapple', 46, { x: 0, y: -58 }),
      prop('grapes', 40, { x: -34, y: -42 }),
      prop('red-apple', 34, { x: 32, y: -40 }),
      wreath(126, 7, -14),
    ),
  ),
  hat(
    190,
    stack(
      cel('M-34,-40h68l-12,22h-44z', '#C3BCD2'),
      cel(roundRect(-7, -76, 14, 40, 4), '#C3BCD2'),
      cel(ellipse(0, -78, 24, 8), '#9AD4F0'),
      wreath(150, 8, -14),
    ),
  ),
];
const market = place('stalls.market', {
  size: 'full',
  things: 'furniture',
  signs: ['朝南', '带花园', '可养蜂'],
  goods: [
    'tulip',
    'sunflower',
    'rose',
    'hibiscus',
    'potted-plant',
    'bouquet',
    'cherry-blossom',
    'blossom',
    'cactus',
  ].map((one) => standing(one, 56)),
});
const veil = put(fill('M-500,-875h1000v1750h-1000z', '#DDF1FA', { opacity: 0.55 }), 500, 875);
const counter = stack(
  cel('M-520,-4H520V36H-520z', '#E9A567', { inside: line('M-500,10H500', '#C98A4E', 4) }),
  cel('M-510,36H510V600H-510z', '#C98A4E', {
    inside: stack([-380, -250, -120, 10, 140, 270, 400].map((x) => line(`M${x},36V600`, '#A8673A', 5))),
  }),
);
/** What the player has drawn, as a home: one line all round, and everything that she asked for. */
const house = stack(
  fill('M-180,-300L-4,-450L176,-300V0H-180z', '#FFE9B8'),
  fill('M-180,-300L-4,-450L176,-300z', '#FFC9A0'),
  fill('M-180,-52H176V0H-180z', '#E0A86A'),
  at(prop('hibiscus', 56), -140, -240),
  at(prop('sunflower', 56), -80, -250),
  at(prop('tulip', 56), -20, -240),
  cel(roundRect(64, -236, 92, 232, 8), '#7CC7F2'),
  cel('M64,-236L36,-214V14L64,-4z', '#E0694A'),
  at(sofa({ width: 206 }), -74, -14),
  at(prop('honeybee', 66), -112, -96, { flip: true }),
  at(prop('honeybee', 66), -42, -96, { flip: true }),
  line('M-178,0Q-186,-150 -180,-300Q-96,-380 -4,-452Q90,-374 178,-300Q170,-150 176,0z', '#3D2436', 18),
  line('M-60,-352L-4,-396L52,-352', '#3D2436', 4),
  cel(roundRect(-84, -352, 160, 82, 8), '#FFCB3D'),
  at(words('招租', 56, { colour: '#D8402F' }), -4, -311),
);
/** A queen, facing right; her face and what she carries come from outside, and how much of her is body. */
const majesty = (face: Drawing, carries: Drawing, { wears, body = 1 }: { wears?: Drawing; body?: number }): Drawing =>
  stack(
    at(
      stack(
        [-1, 1].map((side) =>
          at(cel(ellipse(0, -70, 36, 74), '#BFE6F7', { line: 4 }), -26 + side * 10, -40, { turn: -30 + side * 26 }),
        ),
        at(
          cel(ellipse(0, 0, 96, 62), '#FFC53D', {
            inside: fill('M-62,-70h26v140h-26zM-10,-70h26v140h-26z', '#3D2436'),
          }),
          -40,
          20,
          { turn: -24 },
        ),
        line('M-128,62l-26,16', '#3D2436', 9),
        line('M-6,64Q-4,96 -22,112M28,40Q50,66 44,92', '#3D2436', 9),
        carries,
      ),
      48 * (1 - body),
      -44 * (1 - body),
      { scale: body },
    ),
    at(
      stack(
        line('M16,-54Q30,-96 58,-92M-8,-58Q2,-104 26,-112', '#3D2436', 7),
        cel(ellipse(0, 0, 62, 58), '#FFB02E'),
        face,
        fill(ellipse(2, 18, 13, 8), '#FF7E6B', { opacity: 0.7 }),
        at(prop('crown', 84), -18, -74, { turn: -14 }),
        wears,
      ),
      48,
      -44,
      { turn: -22 },
    ),
  );
/** She has seen everything, and none of it is quite good enough: eyes shut, nose up. */
const royal = majesty(
  stack(
    cel(ellipse(62, -6, 15, 12), '#FF8A4A', { line: 5 }),
    line('M8,-12Q22,2 38,-10M10,-8l-10,6M18,-3l-6,10', '#3D2436', 6),
    line('M4,-36Q22,-50 40,-38', '#3D2436', 7),
    line('M24,26Q34,18 46,24', '#3D2436', 6),
  ),
  at(prop('luggage', 96), 48, 134),
  { wears: prop('hibiscus', 50, { x: -50, y: -34 }) },
);
/** She has come to measure: all eyes for the hat on the left, the tape drawn out. */
const queen = at(
  majesty(
    stack(
      cel([ellipse(6, -8, 17, 21), ellipse(42, -8, 15, 20)].join(''), '#FFFFFF', { line: 5 }),
      fill([ellipse(13, -3, 9, 12), ellipse(47, -3, 8, 11)].join(''), '#3D2436'),
      fill([ellipse(10, -8, 4), ellipse(44, -8, 4)].join(''), '#FFFFFF'),
      cel('M18,20Q34,28 50,16Q48,44 32,42Q20,40 18,20z', '#C9354A', { line: 5 }),
    ),
    stack(
      line('M40,88L150,112', '#3D2436', 30),
      line('M40,88L150,112', '#FFE75A', 18),
      line('M66,86l-3,12M88,91l-3,12M110,96l-3,12M132,101l-3,12', '#3D2436', 4),
      cel(ellipse(36, 90, 28), '#E8455E', { inside: fill(ellipse(36, 90, 10), '#FFFFFF') }),
    ),
    { body: 0.68 },
  ),
  12,
  22,
  { scale: 0.72, flip: true },
);

export default pictures('f30004', {
  bg: scene(market, veil),
  manYi: live('heManyi', { mood: 'shock', look: 1, pose: 'cheer', shadow: false }),
  fang: live('landlady', { mood: 'happy', pose: 'hold', look: -1, holds: [prop('money-pouch', 70)] }),
  hat1: hats[0] ?? bee,
  hat2: hats[1] ?? bee,
  hat3: hats[2] ?? bee,
  counter: stack(
    at(potOf('sunflower', '#5C9BE0'), -62, -58, { scale: 1.7 }),
    at(potOf('rose', '#FFCB3D'), 104, -40, { scale: 1.2 }),
    at(potOf('tulip', '#E8667A'), 28, -48, { scale: 1.4 }),
    counter,
  ),
  ad1: advert('单间，四面有墙'),
  ad2: advert('要放得下沙发'),
  ad3: advert('带个花园', '邻居不吹喇叭'),
  sofa: carried(at(sofa({ width: 130 }), 0, 36), 44, -62),
  pot: carried(potOf('tulip', '#D9734A'), 34, -62),
  trumpet: stack(
    prop('honeybee', 64),
    prop('trumpet', 60, { x: -36, y: 12 }),
    prop('musical-notes', 34, { x: -62, y: -34 }),
  ),
  leaves: scene(
    market,
    veil,
    put(
      cast('landlady', { mood: 'happy', look: -1, armsDo: ['up', undefined], holds: [prop('hammer', 90, { y: -30 })] }),
      452,
      966,
      { scale: 0.96 },
    ),
    put(house, 330, 1112),
  ),
  front: stack(
    at(counter, 0, 0),
    at(
      paper(
        [0, 1, 2, 3, 4].map((i) =>
          i < 4 ? prop('star', 54, { x: (i - 2) * 62, y: -22 }) : dyed(prop('star', 54, { x: 124, y: -22 }), '#D8D2E8'),
        ),
        at(words('就是差一点', 38, { colour: '#D8402F' }), 0, 34),
      ),
      0,
      120,
    ),
  ),
  begs: live('heManyi', {
    mood: 'cry',
    look: 1,
    armsDo: ['cheeks', { to: [142, 236] }],
    holds: [undefined, at(hats[2] ?? bee, 0, -18)],
    shadow: false,
  }),
  leaver: royal,
  cracks: line('M-16,8l10,10l-8,8M8,6l-6,12l12,8', '#3D2436', 4),
  settled: prop('honeybee', 34),
  bee,
  queen,
  fountain: stack(
    [-1, 1].map((side) =>
      [0, 1, 2].map((i) =>
        line(`M0,0q${side * (16 + i * 16)},${-50 + i * 8} ${side * (34 + i * 26)},${20 + i * 12}`, '#5CC8EE', 8 - i),
      ),
    ),
  ),
  pen: prop('fountain-pen', 56),
  banner: poster(
    '#8FD3F0',
    'rays',
    [cast('heManyi', { mood: 'shock', look: 1, shadow: false }), 104, 352, { scale: 0.84 }],
    [hats[1] ?? bee, 104, 72, { scale: 1 }],
    [queen, 236, 104, { scale: 0.9 }],
  ),
});
