/** A staircase on Monday morning: one bun goes in at the bottom, a whole building comes out on top. */
import {
  at,
  basin,
  buns,
  bust,
  C,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  LOOKS,
  line,
  mini,
  nobody,
  type PersonOptions,
  pictures,
  place,
  poster,
  prop,
  roundRect,
  scene,
  small,
  stack,
  words,
} from '../../../../kit/index.ts';

const bubble = (thing: Drawing, count: string, size: number) =>
  stack(
    cel('M-58,-30C-60,-62 60,-62 58,-30C58,-4 20,-2 -4,-2L-16,12L-20,-3C-48,-4 -58,-12 -58,-30z', '#FFFFFF', {
      line: 4,
    }),
    at(fit(thing, Math.min(size, 40), 40), -36, -31),
    at(words(count, 29, { width: 66 }), 20, -31),
  );
const says = (who: keyof typeof LOOKS, mood: PersonOptions['mood'], thing: Drawing, count: string, size = 46) =>
  framed(
    stack(
      at(small(bust({ ...LOOKS[who], mood, shadow: false }, 44), 0.52), 0, 71),
      at(bubble(thing, count, size), 0, -12),
    ),
    -63,
    -71,
    126,
    142,
  );
const tag = (i: number) =>
  stack(cel(roundRect(-24, -15, 48, 30, 8), C.yellow, { line: 4 }), at(words(String(i), 22), 0, 0));

/** The bun itself has become somebody by now. */
const talkedOf = (() => {
  const bun = buns(1, 420);
  const [x, y] = [bun.x + bun.width / 2, bun.y + bun.height * 0.52];
  return stack(
    bun,
    line(`M${x - 84},${y}q22,-26 44,0M${x + 40},${y}q22,-26 44,0`, '#3D2436', 11),
    fill(ellipse(x - 100, y + 34, 26, 15) + ellipse(x + 100, y + 34, 26, 15), '#FFB7B0'),
    cel(`M${x - 34},${y + 26}h68q-6,44 -34,44t-34,-44z`, '#E8555F', { line: 8 }),
  );
})();

export default pictures('f22908', {
  wall: scene(place('stairs.storeys', { size: 'full', time: 'dawn' })),
  ...Object.fromEntries(Array.from({ length: 14 }, (_, i) => [`clue${i + 1}`, tag(i + 1)])),
  nobody: nobody('#FFFFFF', '#6B5A7A'),
  bun: talkedOf,
  1: says('rider', 'happy', buns(1, 50), '1个'),
  2: says('yanLi', 'smug', buns(2, 40), '2个'),
  3: says('xuKe', 'angry', buns(3, 34), '10个'),
  4: says('grandma', 'happy', basin(80), '20个'),
  5: says('grandpa', 'calm', prop('pot-of-food', 60), '50个'),
  6: says('chengGuo', 'laugh', prop('takeaway', 60), '80个'),
  7: says('teacher', 'shy', prop('shopping-cart', 60), '100个'),
  8: says('doctor', 'calm', prop('auto-rickshaw', 60), '300个'),
  9: says('jiaHao', 'smug', prop('delivery-truck', 60), '500个'),
  10: says('thief', 'shy', prop('convenience-store', 60), '1千个'),
  11: says('heManyi', 'doubt', prop('department-store', 60), '3千个'),
  12: says('boss', 'shock', prop('factory', 60), '1万个'),
  13: says('zhongLi', 'wink', prop('building-construction', 60), '5万个'),
  14: says('duanAn', 'shock', prop('office-building', 60), '10万个'),
  banner: poster(
    '#F2A65A',
    'rays',
    [centred(talkedOf), 170, 66, { scale: 0.5 }],
    [prop('convenience-store', 62), 96, 152],
    [prop('office-building', 66), 160, 154],
    [prop('house', 58), 222, 156],
    [prop('hospital', 62), 274, 150],
    [mini(C.orange), 34, 174, { scale: 1.5 }],
  ),
});
