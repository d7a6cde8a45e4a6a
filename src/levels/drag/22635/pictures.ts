/** An attic by torchlight: thirteen monsters on the wall, and the household that throws their shadows. */
import {
  at,
  box,
  C,
  card,
  cast,
  cel,
  centred,
  electricFan,
  ellipse,
  fill,
  gradient,
  line,
  live,
  path,
  pictures,
  place,
  prop,
  put,
  rod,
  roundRect,
  scene,
  silhouette,
  slipper,
  stack,
  withPlaces,
} from '../../../../kit/index.ts';

const dryer = stack(
  cel('M-20,-4H12V60Q44,62 48,84H-20z', C.yellow),
  cel('M-54,-54H20Q46,-50 46,-26Q46,-2 20,0H-54z', '#E0608C', { inside: line('M-40,-60V10', '#FFFFFF', 7) }),
  line('M-70,-46l-14,-8M-72,-27h-18M-70,-8l-14,8', '#FFB74A', 7),
);
const comb = stack(
  cel(roundRect(-62, -34, 124, 26, 12), '#35BDB2'),
  Array.from({ length: 9 }, (_, i) => cel(path`M${-58 + i * 13.4},-12h9l-3,46h-3z`, '#35BDB2', { line: 3 })),
);
const hanger = stack(
  rod('M0,-16V-34Q0,-56 18,-52Q30,-46 22,-34', '#D9D3E6', 6),
  rod('M0,-16L-66,30H66z', '#C98A4E', 8),
);
const lamp = stack(
  cel(ellipse(0, 62, 42, 12), '#7A5CC9'),
  rod('M0,56L-26,0L16,-40', '#D9D3E6', 7),
  cel('M4,-62L44,-24L64,-58Q50,-86 22,-80z', '#7A5CC9'),
);
const hose = stack(
  [34, 10, -14].map((y) => rod(path`M-46,${y}A46,18 0 1 1 46,${y}A46,18 0 1 1 -46,${y}`, C.green, 10)),
  rod('M40,-22Q70,-50 44,-74', C.green, 10),
  cel(roundRect(26, -92, 30, 24, 5), C.yellow, { line: 4 }),
);
const clips = stack(
  rod('M0,-70V-34M0,-34L-54,-14M0,-34L54,-14M0,-34V-14', '#D9D3E6', 5),
  cel(ellipse(0, -8, 62, 14), '#5FB8E8'),
  [-50, -25, 0, 25, 50].map((x, i) =>
    at(cel('M-9,0H9V34Q26,36 26,50H-9z', [C.red, C.yellow, C.pink, C.purple, C.orange][i] ?? C.red, { line: 4 }), x, 8),
  ),
);
const mop = stack(
  rod('M0,-98V6', '#C98A4E', 8),
  cel('M-30,-2Q0,-18 30,-2Q44,44 52,92Q34,84 26,96Q14,84 2,98Q-12,84 -24,96Q-34,84 -52,92Q-44,44 -30,-2z', '#F4F0FF', {
    inside: line('M-16,4Q-26,50 -28,96M0,2V98M16,4Q26,50 28,96', '#CFC6E6', 5),
  }),
);
const things = {
  1: centred(dryer),
  2: prop('gloves', 112),
  3: centred(hose),
  4: centred(comb),
  5: prop('umbrella', 128),
  6: centred(electricFan(132)),
  7: centred(hanger),
  8: prop('garlic', 96),
  9: prop('broom', 126),
  10: centred(slipper(112, '#A8734A')),
  11: centred(lamp),
  12: centred(clips),
  13: centred(mop),
};
const eyes = (x: number, y: number, size = 7) =>
  stack(
    fill(ellipse(x - size * 1.9, y, size, size * 1.3) + ellipse(x + size * 1.9, y, size, size * 1.3), '#FFE27A'),
    fill(ellipse(x - size * 1.6, y + 2, size * 0.4) + ellipse(x + size * 1.6, y + 2, size * 0.4), '#2B2357'),
  );
const shadows = withPlaces(things, (thing) => stack(silhouette(thing, '#2B2357'), eyes(0, -12)));
const torch = fill(
  ellipse(500, 700, 470, 400),
  gradient(
    [
      ['#FFF0B8', 0.92],
      ['#FFD98A', 0.75],
      ['#FFC470', 0],
    ],
    { way: 'out', at: [0, 0.55, 1] },
  ),
);

export default pictures('f22635', {
  bg: scene(
    place('oneRoom.attic', { size: 'full', time: 'night', things: 'none', without: ['window', 'skylight'] }),
    put(torch, 0, 0, { lit: true }),
  ),
  ghost: live('ghost', { mood: 'scared', pose: 'cheeks', look: -1 }),
  mopCat: stack(at(mop, -50, -30, { scale: 1.2 }), prop('cat', 120, { x: 36, y: 30 })),
  ...shadows,
  pile: box({ width: 170, colour: '#9A6A4A' }),
  pileOpen: box({ width: 170, colour: '#9A6A4A', open: true }),
  banner: card.plain(
    card.ground('plain', '#FFD98A'),
    [silhouette(mop, '#2B2357'), 212, 96, { scale: 1.25 }],
    [eyes(0, 0, 11), 212, 104],
    [cast('ghost', { mood: 'scared', pose: 'cheeks', look: 1 }), 74, 306, { scale: 0.76 }],
  ),
});
