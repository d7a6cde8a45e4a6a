/** A windy hill in March: the clouds have kept the shapes of twenty-four kites. */
import {
  at,
  card,
  cel,
  centred,
  certificate,
  type Drawing,
  dyed,
  ellipse,
  fill,
  groundShadow,
  INK,
  line,
  live,
  onFeet,
  pictures,
  place,
  priceTag,
  prop,
  roundRect,
  scene,
  silhouette,
  stack,
  withPlaces,
  words,
} from '../../../../kit/index.ts';

const pancake = stack(
  cel(ellipse(0, 0, 50, 46), '#F2CF7E', {
    inside: fill(
      [
        [-20, -14],
        [14, -22],
        [24, 10],
        [-6, 18],
        [-30, 12],
        [4, -2],
      ]
        .map(([x = 0, y = 0]) => ellipse(x, y, 7, 4))
        .join(''),
      '#5CAF4C',
    ),
  }),
  line('M-30,-20Q0,-36 28,-18', '#D9A94E', 5),
);
const sheet_ = cel('M-52,-34Q0,-50 52,-34L46,36Q24,48 0,36Q-24,48 -46,36z', '#BFE3FF', {
  inside: line('M-50,-12H50M-48,12H48', '#FFFFFF', 9),
});
const johns = cel('M-38,-58H38L46,50H12L2,-6L-8,50H-44z', '#E8555F', {
  inside: stack(fill('M-44,-60H44V-44H-44z', '#B93A46'), line('M-30,-30V30M30,-30V30', '#F28A90', 6)),
});
const tagged = stack(prop('eagle', 104), at(priceTag('六点还'), 40, 34, { scale: 0.5 }));
const ICONS = [
  'dragon',
  'phoenix',
  '',
  'tropical-fish',
  'bug',
  'octopus',
  'mantelpiece-clock',
  'flying-saucer',
  'umbrella',
  '',
  'glasses',
  'musical-keyboard',
  'rocket',
  'butterfly',
  'abacus',
  '',
  'performing-arts',
  'red-paper-lantern',
  'turtle',
  'scissors',
  '',
  'snowflake',
  '',
];
const OWN: Record<number, Drawing> = {
  3: tagged,
  10: pancake,
  16: sheet_,
  21: certificate('好'),
  23: dyed(prop('fish', 96), '#C9B27A'),
  24: johns,
};
const kites = Object.fromEntries(
  Array.from({ length: 24 }, (_, i) => [i + 1, centred(OWN[i + 1] ?? prop(ICONS[i] || 'kite', 100))]),
);
const yarn = (open: boolean) => stack(groundShadow(150, 18), onFeet(prop('yarn', open ? 120 : 150)));

export default pictures('f22957', {
  bg: scene(place('hill', { size: 'full', things: 'none', without: ['tree', 'sapling', 'fence'] })),
  ...withPlaces(kites, (thing) => stack(at(silhouette(thing, '#FFFFFF'), 0, 0, { opacity: 0.82 }))),
  grandpa: live('grandpa', { pose: 'up', mood: 'laugh' }),
  jiaHao: live('jiaHao', { pose: 'hips', mood: 'doubt' }),
  /** It stands where the two hills meet. */
  board: stack(
    line('M-58,60V104M58,60V104', INK, 15),
    line('M-58,60V104M58,60V104', '#C98A4E', 7),
    cel(roundRect(-84, -64, 168, 132, 10), '#E8455E', { inside: line(roundRect(-74, -54, 148, 112, 6), '#FFD98A', 4) }),
    at(words('风筝节', 42, { colour: '#FFF6E3' }), 0, -30),
  ),
  cup: stack(prop('trophy', 78), at(words('保暖', 20, { colour: '#7A4632' }), 0, -14)),
  pile: centred(yarn(false)),
  pileOpen: centred(yarn(true)),
  banner: card.plain(
    card.ground('plain', '#7FD3FF'),
    [
      fill('M-60,20C-86,20 -86,-12 -58,-12C-54,-40 -14,-44 -4,-22C12,-38 44,-28 40,-6C66,-8 70,20 46,20z', '#FFFFFF'),
      74,
      38,
      { scale: 0.8 },
    ],
    [line('M0,0Q30,70 -20,130', '#FFFFFF', 5), 172, 92],
    [
      stack(
        cel('M-52,-70H52L92,62L46,76L4,-4L-46,84L-94,66z', '#E8555F', {
          inside: stack(fill('M-60,-74H60V-50H-60z', '#B93A46'), line('M-40,-40L-66,60M40,-40L62,60', '#F28A90', 7)),
        }),
        cel('M46,76L92,62L98,80L52,94z', '#B93A46'),
        cel('M-46,84L-94,66L-102,84L-54,102z', '#B93A46'),
      ),
      178,
      84,
      { turn: -8, scale: 0.9 },
    ],
    [prop('dragon', 76), 48, 138],
    [prop('anger-symbol', 30, { line: 3 }), 88, 102],
  ),
});
