/** Noon under the apricot tree: plain words come in on the left, and leave with a bow. */
import {
  at,
  buns,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  gift,
  guest,
  head,
  INK,
  line,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  place,
  prop,
  put,
  rival,
  roundRect,
  scene,
  slipper,
  stack,
  vapour,
} from '../../../../kit/index.ts';

const MOTHER: PersonOptions = { sex: 'f', age: 'old', hair: 'bun', outfit: 'apron', colour: '#C8605A' };
const WIFE: PersonOptions = {
  sex: 'f',
  hair: 'wavy',
  hairColour: 'blonde',
  skin: 'fair',
  outfit: 'dress',
  colour: '#7FC3DC',
};
const SON: PersonOptions = { hair: 'short', outfit: 'shirt', colour: '#FFFFFF', wears: ['glasses'] };

/** The crown of the tree, heavy with fruit. */
const crown = (y: number) =>
  stack(
    cel(path`M440,${y + 20}Q470,${y + 200} 430,${y + 520}H570Q540,${y + 200} 580,${y + 20}z`, '#A8703F', {
      inside: line(path`M490,${y + 120}v90M520,${y + 240}v110`, '#8A5A30', 6),
    }),
    [60, 250, 450, 650, 840, 980].map((x, i) =>
      cel(ellipse(x, y + (i % 2) * 30, 150, 90), i % 2 ? '#6CBF5A' : '#5AAE55'),
    ),
    Array.from({ length: 15 }, (_, i) =>
      cel(ellipse(40 + ((i * 137) % 920), y - 10 + ((i * 53) % 100), 15), '#FFA63B', { line: 4 }),
    ),
  );
const shawl = cel('M-56,-40H56L44,0L0,40L-44,0z', '#C8605A', {
  inside: line('M-40,-24H40M-28,-6H28', '#FFD9C9', 6),
});
const bag = stack(
  line('M-26,-40Q0,-84 26,-40', INK, 13),
  line('M-26,-40Q0,-84 26,-40', '#C98A4E', 6),
  cel('M-50,-44H50L44,44H-44z', '#E8DCC0', { inside: fill('M-50,-10H50V4H-50z', '#D9453A') }),
);
/** What his mother pushes over, as plain as it comes. */
const PLAIN: readonly Drawing[] = [
  buns(1, 84),
  shawl,
  slipper(90, '#C8605A'),
  prop('tangerine', 72),
  cel(roundRect(-58, -26, 116, 52, 18), '#DCE6F5', { inside: line('M-44,-10H44M-44,10H44', '#B4C6E4', 5) }),
  prop('bowl-with-spoon', 92),
  bag,
  prop('ear', 74),
];
const PINKS = ['#FF8FB4', '#FFB0C9', '#F2709C'];
const parcel = (i: number) => gift({ width: 92, colour: PINKS[i % 3] });
const half = cel('M-4,-40C-60,-44 -62,24 -44,28Q-20,36 -4,30L-12,14L0,0L-10,-16z', '#FFF9EC');

export default pictures('f24515', {
  bg: scene(place('village', { time: 'day', things: 'none' }), put(crown(180), 0, 0)),
  nan: rival('秦译', SON, { head: ['scared', 'happy', 'shock', 'wink'] }),
  ma: rival(
    '婆婆',
    { ...MOTHER, look: 1 },
    {
      whole: [
        'crossed doubt',
        'point angry',
        'crossed calm',
        'scold angry',
        'hips smug',
        'crossed sad',
        'hips doubt',
        'think doubt',
      ],
    },
  ),
  nv: rival(
    '米娅',
    { ...WIFE, pose: 'hold', look: -1 },
    {
      whole: [
        { mood: 'happy' },
        { mood: 'happy', wears: [['shawl', '#C8605A']] },
        { mood: 'laugh', wears: [['shawl', '#C8605A']], shoes: '#C8605A' },
        { mood: 'love', wears: [['shawl', '#C8605A']], shoes: '#C8605A', holds: [prop('tangerine', 64), undefined] },
      ],
    },
  ),
  ...Object.fromEntries(PLAIN.map((thing, i) => [`plain${i + 1}`, onFeet(thing)])),
  ...Object.fromEntries(PLAIN.map((_, i) => [`parcel${i + 1}`, onFeet(parcel(i))])),
  /** A long table from its side, the cloth down to the grass. */
  table: stack(
    fill('M0,676H1000V800H0z', '#E9D2A8'),
    fill('M0,676H1000V700H0z', '#CDB284'),
    cel('M120,572H880V690H120z', '#FFF6E6', {
      inside: fill(Array.from({ length: 10 }, (_, i) => path`M${120 + i * 80},572h40v120h-40z`).join(''), '#FFD9D0'),
    }),
    cel(roundRect(104, 556, 792, 24, 8), '#B8763A'),
  ),
  hen: onFeet(prop('rooster', 92)),
  apricot: prop('tangerine', 70),

  /** Over all his parcels they share one plain bun, half and half. */
  shared: ownScreen(
    fill('M0,0H1000V1750H0z', '#BFE5F2'),
    fill('M0,900Q400,820 1000,900V1750H0z', '#A6D98A'),
    crown(500),
  ),
  mother: guest('婆婆', { ...MOTHER, look: 1, mood: 'laugh', armsDo: [undefined, { to: [104, 268] }] }),
  wife: guest('米娅', {
    ...WIFE,
    wears: [['shawl', '#C8605A']],
    look: -1,
    mood: 'laugh',
    armsDo: [{ to: [-104, 268] }, undefined],
  }),
  bun: stack(at(half, -8, 0), at(half, 8, 0, { flip: true }), at(vapour(70), 0, -50)),
  son: guest('秦译', { ...SON, wears: ['glasses', 'bow'], mood: 'doubt', shadow: false }),
  wall: stack(
    [0, 1, 2].map((row) =>
      Array.from({ length: 7 - row }, (_, i) =>
        row === 2 && i === 2
          ? stack()
          : at(onFeet(gift({ width: 128, colour: PINKS[(i + row) % 3] })), 92 + row * 68 + i * 136, 1352 - row * 92),
      ),
    ),
  ),
  banner: card.plain(
    card.ground('dots', '#8CCB74'),
    [head({ ...SON, mood: 'scared' }), 151, 84, { scale: 0.7 }],
    [buns(1, 110), 56, 146],
    [gift({ width: 104, colour: '#FF8FB4' }), 246, 142],
  ),
});
