/** The second-hand shop on an autumn evening: everything in it that has an inside is to let. */
import {
  arm,
  at,
  C,
  cel,
  ellipse,
  fill,
  line,
  live,
  onFeet,
  pictures,
  place,
  polygon,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const cupboard = (open: boolean) =>
  stack(
    cel(roundRect(-90, -86, 180, 180, 10), '#7C8FC9', {
      inside: open
        ? fill(roundRect(-76, -72, 152, 152, 6), '#463A66')
        : line('M0,-80v170M-70,-70h56M14,-70h56', '#5E70AC', 5),
    }),
    open
      ? cel(polygon([-90, -80], [-126, -66], [-126, 100], [-90, 90]), '#93A5DC')
      : cel(ellipse(12, 4, 6), C.yellow, { line: 3 }),
  );
const musicBox = stack(
  cel(polygon([-46, -8], [-34, -46], [52, -46], [46, -8]), '#FF86AE', {
    inside: fill('M-30,-40h74l-4,26h-74z', '#FFD9E6'),
  }),
  prop('ballet-dancer', 50, { y: -30, line: 3 }),
  cel(roundRect(-48, -8, 96, 46, 6), '#E0608C', { inside: line('M-36,14h72', '#FFD9E6', 4) }),
);
const snowGlobe = stack(
  cel(ellipse(0, -12, 42), '#CDEBFA', {
    inside: stack(
      fill(ellipse(0, 30, 50, 26), '#FFFFFF'),
      prop('hut', 38, { y: -2, line: 3 }),
      fill([ellipse(-20, -30, 3), ellipse(8, -38, 3), ellipse(24, -18, 3), ellipse(-28, -10, 3)].join(''), '#FFFFFF'),
    ),
  }),
  cel(polygon([-34, 22], [34, 22], [42, 44], [-42, 44]), '#A85A36'),
);
const jar = stack(
  cel('M-40,-30C-66,0 -58,44 -34,52H34C58,44 66,0 40,-30z', '#9A5F3C', {
    inside: fill(polygon([0, -16], [26, 10], [0, 36], [-26, 10]), '#E0453A'),
  }),
  cel(roundRect(-44, -44, 88, 18, 8), '#7A4632'),
  cel(ellipse(0, -54, 26, 13), '#B9AFC6'),
  at(words('咸', 26, { colour: '#FFE9BC' }), 0, 10),
);
const shopped = ['teapot', 'jar', 'books', 'candle', 'amphora', 'framed-picture'];
const shop = scene(
  place('smallShop.shelves', {
    time: 'evening',
    signs: ['什么都有', '随缘'],
    goods: Array.from({ length: 24 }, (_, i) => onFeet(prop(shopped[(i * 7) % 6] ?? 'jar', 54))),
  }),
);

export default pictures('f22379', {
  bg: shop,
  genie: prop('genie', 290),
  grandpa: live('grandpa', { pose: 'think', mood: 'calm', look: -1 }),
  rub: at(arm('open', { length: 480 }), 0, 0, { turn: 212 }),
  banner: poster(
    '#5A4AA8',
    'night',
    [jar, 214, 118, { scale: 1.3 }],
    [prop('genie', 150), 92, 92],
    [prop('straight-ruler', 90), 158, 120, { turn: -60 }],
  ),
  guizi1: cupboard(false),
  guizi2: cupboard(true),
  1: stack(
    prop('fluent:teapot', 80),
    line('M-6,-50q-8,-8 0,-16t0,-16M10,-50q-8,-8 0,-16t0,-16', '#FFFFFF', 5, { opacity: 0.8 }),
  ),
  2: stack(
    cel(roundRect(-22, -30, 44, 84, 12), '#3FA7D6', { inside: fill(roundRect(-22, 0, 44, 12, 0), '#FFFFFF') }),
    cel(roundRect(-16, -48, 32, 22, 6), '#E0453A'),
  ),
  3: musicBox,
  4: jar,
  5: stack(line('M0,-60V-30', '#3D2436', 6), prop('light-bulb', 66, { turn: 180 })),
  6: stack(
    cel('M-44,-26C-62,14 -36,44 -26,44H26C36,44 62,14 44,-26z', '#BFE6F8', {
      inside: prop('tropical-fish', 44, { y: 8, line: 3 }),
    }),
    cel(ellipse(0, -28, 44, 9), '#E8F7FF', { line: 3 }),
  ),
  7: prop('diya-lamp', 96),
  8: stack(prop('pig', 92), line('M-12,-30h24', '#3D2436', 6)),
  9: prop('postal-horn', 92),
  10: snowGlobe,
  11: stack(
    cel(ellipse(0, 0, 46), '#D9974A'),
    cel(ellipse(0, 2, 25), '#BFE6F8'),
    line('M-18,2h36M0,-16v36', '#8A5A2E', 4),
    cel(roundRect(-48, 36, 96, 20, 8), '#B8763A'),
  ),
  12: prop('hourglass-done', 78),
});
