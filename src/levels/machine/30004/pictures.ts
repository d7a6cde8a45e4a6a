/** The last row of the flower market on a bright day in April, and the best hat of all. */
import {
  at,
  bee,
  cast,
  cel,
  type Drawing,
  dyed,
  ellipse,
  fill,
  INK,
  line,
  live,
  path,
  pictures,
  place,
  poster,
  prop,
  put,
  rod,
  roundRect,
  scene,
  shade,
  sofa,
  stack,
  standing,
  words,
} from '../../../../kit/index.ts';

const helper = bee({ size: 56, mood: 'doubt' });
const helper2 = at(helper, 0, 0, { flip: true });
/** Nothing in the air without somebody who carries it. */
const carried = (thing: Drawing, half: number, y: number) =>
  stack(
    line(path`M${-half},${y}L${-half * 0.5},30M${half},${y}L${half * 0.5},30`, '#3D2436', 3),
    thing,
    at(helper, half, y),
    at(helper2, -half, y),
  );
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
/** Trumpets that only open in the morning, and say nothing. */
const glory = stack(
  cel('M-5,34Q-4,6 -25,-14H25Q4,6 5,34z', '#A46BE0'),
  cel(ellipse(0, -16, 27, 12), '#C79BF2', { inside: line('M-26,-16H26M-14,-27L14,-5M14,-27L-14,-5', '#FFFFFF', 4) }),
);
const glories = stack(
  line('M0,-4Q-30,-20 -34,-44M0,-4Q30,-20 34,-44M0,-4V-50', '#3F9A4C', 6),
  at(glory, -34, -44, { turn: -34 }),
  at(glory, 34, -44, { turn: 34 }),
  at(glory, 0, -58),
  cel('M-29,-14h58l-8,48h-42z', '#D9734A', { inside: line('M-30,-4H30', shade('#D9734A'), 5) }),
);
const FLOWERS = ['hibiscus', 'sunflower', 'blossom', 'cherry-blossom', 'tulip', 'rose'];
const wreath = (width: number, count: number, y: number) =>
  Array.from({ length: count }, (_, i) =>
    prop(FLOWERS[i % FLOWERS.length] ?? 'rose', 32, {
      x: (i / (count - 1) - 0.5) * width,
      y: y - Math.sin((i / (count - 1)) * Math.PI) * 12,
    }),
  );
const jets = stack(
  [-1, 1].map((side) =>
    [0, 1, 2].map((i) =>
      rod(path`M0,0q${side * (10 + i * 10)},${-40 + i * 6} ${side * (20 + i * 15)},${14 + i * 6}`, '#7FD4FF', 5, {
        line: 3,
      }),
    ),
  ),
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
      at(jets, 0, -70),
      cel('M-40,-52h80l-14,34h-52z', '#C3BCD2'),
      cel(roundRect(-8, -78, 16, 30, 4), '#C3BCD2'),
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
const veil = put(fill('M-500,-875h1000v1750h-1000z', '#DDF1FA', { opacity: 0.4 }), 500, 875);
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
  // They stand on a board, and the door is open to the garden.
  cel(roundRect(-166, -214, 172, 14, 4), '#B0764C'),
  cel(roundRect(54, -244, 108, 244, 6), '#B0764C'),
  fill('M68,-230H148V0H68z', '#9BDCF7'),
  fill('M68,-70Q108,-96 148,-66V0H68z', '#7CC66A'),
  prop('tulip', 40, { x: 118, y: -66 }),
  cel('M68,-232L30,-212V16L68,0z', '#E0694A', {
    inside: line('M59,-204L40,-194V-120L59,-126zM59,-96L40,-90V-20L59,-28z', '#B84A34', 4),
  }),
  cel(ellipse(38, -104, 6), '#FFCB3D', { line: 3 }),
  at(sofa({ width: 206 }), -74, -14),
  // The band has moved in, so it stays empty otherwise.
  at(bee({ size: 104, mood: 'laugh', holds: prop('drum', 120) }), -30, -96),
  at(bee({ size: 104, mood: 'laugh', holds: prop('trumpet', 130) }), -118, -96, { flip: true }),
  line('M-178,0Q-186,-150 -180,-300Q-96,-380 -4,-452Q90,-374 178,-300Q170,-150 176,0z', '#3D2436', 18),
  line('M-60,-352L-4,-396L52,-352', '#3D2436', 4),
  cel(roundRect(-84, -352, 160, 82, 8), '#FFCB3D'),
  at(words('招租', 56, { colour: '#D8402F' }), -4, -311),
);
const crown = prop('crown', 92, { y: -34 });
/** She has seen everything, and none of it is quite good enough. One flower she has kept. */
const royal = at(
  bee({
    size: 300,
    mood: 'smug',
    look: -1,
    face: { eyes: 'down', lift: 8, mouth: 'frown' },
    hat: stack(crown, prop('hibiscus', 56, { x: 46, y: -14 })),
    holds: prop('luggage', 104, { y: 26 }),
  }),
  0,
  0,
  { flip: true, turn: -10 },
);
/** She has come to measure, and has eyes for the hat alone. */
const queen = bee({ size: 176, mood: 'love', look: -1, hat: crown });
/** From her feet to the brim, 220 to the left and 130 down. */
const tape = stack(
  line('M0,0L-206,-128', INK, 24),
  line('M0,0L-206,-128', '#FFE75A', 14),
  Array.from({ length: 9 }, (_, i) => line(path`M${-22 - i * 20},${-14 - i * 12.4}l5,-8`, INK, 3.5)),
);

export default pictures('f30004', {
  tape: at(tape, 0, 0, { flip: true, turn: 180 }),
  bg: scene(market, veil),
  manYi: live('heManyi', { mood: 'shock', look: 1, pose: 'cheer', shadow: false }),
  fang: live('landlady', { mood: 'happy', pose: 'hold', look: -1, holds: [prop('money-pouch', 70)] }),
  hat1: hats[0] ?? helper,
  hat2: hats[1] ?? helper,
  hat3: hats[2] ?? helper,
  counter: stack(at(potOf('tulip', '#E8667A'), 66, -48, { scale: 1.4 }), counter),
  ad1: advert('单间，四面有墙'),
  ad2: advert('不响的喇叭', '不湿的床'),
  ad3: advert('不要墙', '只要清静'),
  tub: carried(at(prop('bathtub', 126), 0, 22), 56, -62),
  sofa: carried(at(sofa({ width: 130 }), 0, 36), 44, -62),
  pot: carried(at(glories, 0, 10, { scale: 1.16 }), 52, -92),
  trumpet: stack(
    bee({ size: 86, mood: 'laugh', look: -1 }),
    prop('trumpet', 60, { x: -50, y: 12 }),
    prop('musical-notes', 34, { x: -76, y: -34 }),
  ),
  drum: stack(
    bee({ size: 86, mood: 'laugh', look: -1 }),
    prop('drum', 66, { x: -30, y: 40 }),
    prop('musical-notes', 34, { x: -60, y: -40 }),
  ),
  /** They have brought everything along, before there is a home. */
  mover: at(bee({ size: 136, mood: 'happy', look: -1, holds: prop('luggage', 130, { y: 40 }) }), 0, 0, { flip: true }),
  scout: bee({ size: 128, mood: 'doubt', look: -1, holds: prop('magnifying-glass-tilted-left', 120, { y: 24 }) }),
  leaves: scene(
    market,
    veil,
    put(at(house, 0, 0, { scale: 0.56 }), 768, 1112),
    put(prop('musical-notes', 54), 690, 900),
    put(prop('musical-notes', 44, { turn: 14 }), 846, 880),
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
  /** She was afraid of her; now she does not let go, and holds out the hat. */
  begs: live('heManyi', {
    mood: 'cry',
    look: 1,
    armsDo: [{ to: [-128, 262] }, { to: [190, 340] }],
    legsDo: [{ to: [-84, 30] }, { to: [16, 0] }],
    holds: [at(hats[2] ?? helper, -40, -16, { turn: -16, scale: 1.2 }), undefined],
    shadow: false,
  }),
  leaver: royal,
  /** The same tape, and now it is she who is pulled along. */
  pull: stack(
    line('M0,0L-14,226', INK, 24),
    line('M0,0L-14,226', '#FFE75A', 14),
    Array.from({ length: 10 }, (_, i) => line(path`M${-i * 1.3 - 2},${14 + i * 21}l9,1`, INK, 3.5)),
  ),
  cracks: line('M-16,8l10,10l-8,8M8,6l-6,12l12,8', '#3D2436', 4),
  settled: at(helper, 0, 0, { scale: 0.7 }),
  bee: helper,
  queen,
  annoyed: bee({ size: 176, mood: 'angry', look: -1, hat: crown }),
  dreams: bee({ size: 176, mood: 'sleep', look: -1, hat: crown }),
  snores: stack(at(words('z', 34), -28, 14), at(words('z', 44), 0, -2), at(words('Z', 56), 34, -18)),
  noisy: stack(
    cel('M-66,-40Q-66,-54 -52,-54H52Q66,-54 66,-40V20Q66,34 52,34H-20L-50,62L-48,34H-52Q-66,34 -66,20z', '#FFFFFF'),
    at(words('吵！', 54, { colour: '#D8402F' }), 4, -10),
  ),
  /** Hats are counted like roofs: to her this one is a flat. */
  rents: stack(
    cel('M-96,-34Q-96,-54 -76,-54H76Q96,-54 96,-34V34Q96,54 76,54H-12L-44,82L-46,54H-76Q-96,54 -96,34z', '#FFFFFF'),
    at(words('这顶房子', 38), 0, -22),
    at(words('我租了', 38, { colour: '#D8402F' }), 0, 22),
  ),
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
    [hats[1] ?? helper, 104, 72, { scale: 1 }],
    [queen, 240, 110, { scale: 0.8 }],
  ),
});
