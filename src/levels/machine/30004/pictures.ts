/** The last row of the flower market on a bright day in April, and the best hat of all. */
import {
  at,
  cast,
  cel,
  type Drawing,
  ellipse,
  groundShadow,
  line,
  live,
  pictures,
  place,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  standing,
  words,
} from '../../../../kit/index.ts';

const bee = prop('honeybee', 40);
const queen = stack(
  prop('honeybee', 86),
  prop('crown', 34, { x: -16, y: -46 }),
  line('M34,18h58', '#FFCB3D', 11),
  line('M44,14v8M56,14v8M68,14v8M80,14v8', '#3D2436', 3),
);
/** A straw hat; whatever lives on it stands on its brim. */
const hat = (width: number, ...on: Drawing[]): Drawing =>
  stack(
    cel(`M${-width * 0.3},0C${-width * 0.3},-46 ${width * 0.3},-46 ${width * 0.3},0z`, '#F7DD95'),
    on,
    cel(ellipse(0, 2, width / 2, 13), '#F7DD95', { inside: line(`M${-width / 2},6H${width / 2}`, '#D9B35C', 3) }),
    line(`M${-width * 0.29},-6H${width * 0.29}`, '#E8455E', 9),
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
const bucket = (flower: string, colour: string) =>
  stack(
    [-20, 0, 20].map((x, i) => standing(flower, 54, { x, y: -34 - (i % 2) * 10 })),
    cel('M-34,-44h68l-9,46h-50z', colour),
  );

export default pictures('f30004', {
  bg: scene(
    place('stalls.market', {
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
    }),
  ),
  manYi: live('heManyi', { mood: 'smug', shadow: false }),
  fang: live('landlady', { mood: 'happy', pose: 'hold', look: 1, holds: [undefined, prop('money-pouch', 70)] }),
  hat1: hats[0] ?? bee,
  hat2: hats[1] ?? bee,
  hat3: hats[2] ?? bee,
  counter: stack(
    cel('M-520,-4H520V36H-520z', '#E9A567', { inside: line('M-500,10H500', '#C98A4E', 4) }),
    cel('M-510,36H510V600H-510z', '#C98A4E', {
      inside: stack([-380, -250, -120, 10, 140, 270, 400].map((x) => line(`M${x},36V600`, '#A8673A', 5))),
    }),
    at(stack(cel(roundRect(-80, -24, 160, 48, 8), '#FFF6E3'), at(words('样板帽', 28), 0, 0)), 0, 84),
    at(bucket('tulip', '#7CCBEA'), -250, 182),
    at(bucket('sunflower', '#FF86AE'), 250, 182),
  ),
  pot: stack(
    at(groundShadow(70), 0, 34),
    [-14, 12, 0].map((x, i) => standing('tulip', 50, { x, y: -4 - i * 6 })),
    cel('M-29,-14h58l-8,48h-42z', '#D9734A', { inside: line('M-30,-4H30', '#B5563A', 5) }),
  ),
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
    [cast('heManyi', { mood: 'shock', look: 1, shadow: false }), 122, 330, { scale: 0.84 }],
    [hats[1] ?? bee, 122, 62, { scale: 1.1 }],
    [queen, 236, 66, { scale: 1.05 }],
    [bee, 276, 118],
    [bee, 222, 140],
  ),
});
