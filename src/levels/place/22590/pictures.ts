/** A small restaurant at noon: on every table a dish that two can only finish together. */
import {
  at,
  C,
  card,
  carton,
  cel,
  centred,
  clipTo,
  coin,
  creature,
  type Drawing,
  ellipse,
  fill,
  guest,
  head,
  INK,
  line,
  type PersonOptions,
  type PlaceName,
  path,
  person,
  pictures,
  place,
  plaque,
  polygon,
  prop,
  put,
  repaired,
  rod,
  roundRect,
  scene,
  stack,
  stool,
  words,
} from '../../../../kit/index.ts';
import { DISHES, EATEN, halved, last, menu, sparkle, whatever } from './foodPictures.ts';
import { ROUND, SEATS } from './seats.ts';

/**
 * Keyed by the id that SEATS, DOES, THEN and the level's rules also use. `who` names the finished
 * figure, `tag` is the text on the plaque, and `look` dresses both the small head and the seated
 * figure. Adding a row makes four more pictures below, and the row needs a seat in SEATS, or the
 * figure falls back to the place behind the table.
 */
const LOOK: Readonly<Record<number, readonly [who: string, tag: string, look: PersonOptions]>> = {
  1: ['吃皮的', '只吃皮', { age: 'old', hair: 'bald', outfit: 'tang', wears: ['goatee'] }],
  2: ['吃馅的', '只吃馅', { age: 'child', hair: 'spiky', outfit: 'kid' }],
  3: ['吃蛋黄的', '只吃蛋黄', { hair: 'crew', outfit: 'checked', wears: ['moustache'] }],
  4: ['吃蛋白的', '只吃蛋白', { sex: 'f', hair: 'bob', outfit: 'shirt', colour: '#8FD0E8' }],
  5: ['喝汤的', '只喝汤', { sex: 'f', hair: 'wavy', outfit: 'dress' }],
  6: ['吃面的', '只吃面', { strong: true, hair: 'short', outfit: 'tee' }],
  7: ['要卤蛋的', '只要蛋', { hair: 'fringe', outfit: 'hoodie', wears: ['glasses'] }],
  8: ['随便甲', '随便', { sex: 'f', age: 'teen', hair: 'twin', outfit: 'school' }],
  9: ['随便乙', '也随便', { age: 'teen', hair: 'spiky', outfit: 'school' }],
  10: ['吃锅巴的', '只吃硬的', { hair: 'receding', outfit: 'worker' }],
  11: ['喝米汤的', '只喝稀的', { sex: 'f', age: 'old', hair: 'bun', outfit: 'granny' }],
  12: ['你吃吧', '你吃吧', { sex: 'f', hair: 'long', outfit: 'skirt' }],
  13: ['还是你吃', '还是你吃', { hair: 'short', outfit: 'suit' }],
};
/**
 * `shadow: false` comes after the spread so that it wins over whatever a look might say. An id
 * without a row spreads undefined, which adds nothing, and leaves just the shadow setting.
 */
const lookOf = (id: number): PersonOptions => ({ ...LOOK[id]?.[2], shadow: false });

/** Chopsticks from the palm to a place seen from there. */
const sticks = ([x, y]: readonly [number, number], colour = '#D9974A') => {
  // Length of the reach, needed to turn it into a unit direction. For [68, -26] it is about 72.8.
  // A target of [0, 0] would divide zero by zero and put NaN into the path, so the target must lie
  // away from the palm.
  const long = Math.hypot(x, y);
  // Two parallel sticks, pushed 6 to either side at right angles to the reach. The tail starts 16%
  // of the way behind the palm with the offset times 1.5, so the pair is 18 apart at the back and
  // 12 at the tips. For [68, -26] and d = 6 the offset is about (2.1, 5.6), so that stick runs
  // from about (-7.7, 12.6) to (70.1, -20.4).
  const pair = [-6, 6].map((d) => {
    const [ox, oy] = [(-y / long) * d, (x / long) * d];
    return path`M${ox * 1.5 - x * 0.16},${oy * 1.5 - y * 0.16}L${x + ox},${y + oy}`;
  });
  // Both dark strokes go down before both coloured ones. Width 13 under width 6 leaves a rim of
  // 3.5 on either side, and where the sticks come close no rim cuts across the other's colour.
  return stack(
    pair.map((way) => line(way, '#3D2436', 13)),
    pair.map((way) => line(way, colour, 6)),
  );
};

/** At a table, from the side or behind it, a hand out for the dish. */
const sits = (id: number): PersonOptions => {
  // The default hand suits a grown-up. Seat 2, the child's, brings its own lower and shorter reach
  // of [58, 156].
  const { side, empty, hand = [80, 236] } = SEATS[id] ?? {};
  // Seat 7 is the one without a side, behind the table between the two others. It gets no sitting
  // pose, no side and no chopsticks, since the table stands in front of it.
  if (!side) return { ...lookOf(id), mood: 'happy', armsDo: [undefined, { to: [60, 210] }] };
  // `hand` is measured forwards, so its x changes sign with the side faced. Seat 3 faces right and
  // reaches to [80, 236], seat 4 faces left and reaches to [-80, 236]; both end up towards the
  // table in the middle. Seats marked `empty` hold nothing.
  return {
    ...lookOf(id),
    mood: 'happy',
    pose: 'sit',
    side,
    armsDo: [undefined, { to: [side === 'left' ? -hand[0] : hand[0], hand[1]] }],
    holds: [undefined, empty ? undefined : sticks([68, -26])],
  };
};

/** What the menu, and a hand put out, make of them. */
const THEN: Readonly<Record<number, PersonOptions>> = {
  8: { mood: 'doubt', armsDo: [undefined, { to: 'face' }] },
  9: { mood: 'shock', armsDo: [undefined, { to: 'hair' }] },
  12: { mood: 'love', armsDo: [undefined, { to: [96, 250] }] },
  13: { mood: 'laugh', armsDo: [undefined, { to: [-96, 250] }] },
};

/** Everybody else has a table already. */
const FULL: readonly (readonly [x: number, PersonOptions, PersonOptions])[] = [
  [
    214,
    { sex: 'f', hair: 'bun', outfit: 'tee', colour: C.pink, mood: 'laugh' },
    { hair: 'curly', outfit: 'hoodie', mood: 'talk' },
  ],
  [
    770,
    { hair: 'bald', outfit: 'suit', mood: 'happy' },
    { sex: 'f', hair: 'wavy', outfit: 'shirt', colour: C.yellow, mood: 'love' },
  ],
  [
    214,
    { age: 'old', hair: 'bald', outfit: 'tang', wears: ['goatee'], mood: 'happy' },
    { age: 'child', hair: 'tuft', outfit: 'kid', mood: 'laugh' },
  ],
  [
    770,
    { sex: 'f', hair: 'tail', outfit: 'sport', mood: 'happy' },
    { strong: true, hair: 'crew', outfit: 'vest', skin: 'tan', mood: 'love' },
  ],
  [
    214,
    { hair: 'receding', outfit: 'checked', wears: ['moustache'], mood: 'laugh' },
    { sex: 'f', hair: 'curly', outfit: 'flowered', mood: 'happy' },
  ],
  [770, { sex: 'f', hair: 'bob', outfit: 'hoodie', mood: 'love' }, { hair: 'spiky', outfit: 'suit', mood: 'talk' }],
];
/**
 * FULL holds three rooms of two tables, and i % 3 picks the pair: page 1 takes entries 2 and 3,
 * page 3 starts again with 0 and 1. The `i` of the inner map is another one: it tells the left
 * guest (0) from the right one (1), while the dish goes by the page, so both tables of a room are
 * served the same.
 */
const diners = (i: number) =>
  FULL.slice(i % 3 ? 2 * (i % 3) : 0, 2 * (i % 3) + 2).map(([x, one, other]) =>
    put(
      stack(
        [one, other].map((look, i) =>
          at(
            person({ ...look, shadow: false, armsDo: i ? ['eat', undefined] : [undefined, 'eat'], look: i ? -1 : 1 }),
            i ? 44 : -44,
            66,
            { scale: 0.5 },
          ),
        ),
        cel(roundRect(-96, -20, 192, 20, 6), '#C98A4E', { line: 4 }),
        prop(['pot-of-food', 'steaming-bowl', 'pizza'][i % 3] ?? '', 52, { y: -38 }),
        cel(roundRect(-10, 0, 20, 70, 3), '#9A5A34', { line: 4 }),
      ),
      x,
      470,
    ),
  );
/** And outside they wait for one. */
const waiting = put(
  stack(
    [
      { hair: 'spiky', mood: 'love' } as const,
      { sex: 'f', hair: 'twin', mood: 'cry' } as const,
      { hair: 'receding', mood: 'shock' } as const,
    ].map((look, i) => at(head({ ...look, look: 0 }), (i - 1) * 66, 0, { scale: 0.5 })),
  ),
  500,
  214,
);
/** From noon to night, and in every corner of the house. */
const ROOMS: readonly PlaceName[] = [
  'restaurant',
  'restaurant.window',
  'restaurant.hatch',
  'restaurant.tables',
  'restaurant.window',
  'restaurant.hatch',
];
/**
 * Pages 4 and 5 are in the evening, the earlier four by day. The accents are the same six colours,
 * in the same order, as the tables in the export, so a change to one list belongs in the other.
 * The people waiting outside are seen on the first page alone.
 */
const inn = (i: number) =>
  scene(
    place(ROOMS[i] ?? 'restaurant', {
      things: 'none',
      time: i > 3 ? 'evening' : 'day',
      accent: ['#E8605A', '#5CB8A8', '#F2A93B', '#6E8FD0', '#8E6BD6', '#5CB85C'][i],
    }),
    ...(i === 0 ? [waiting] : []),
    ...diners(i),
  );
/** Stands on the stool, or hangs on the chair behind the table. */
const free = (id: number) => {
  // The card hangs at one height above the floor line of 700, wherever the seat itself stands. The
  // child's seat at 656 gives 700 - 656 - 136 = -92, the others at 700 give -136, and both come
  // out at 564 before scaling.
  const { at: [, y] = [0, 700], side } = SEATS[id] ?? {};
  const card_ = plaque('空位', 28, { width: 84, height: 52, colour: '#FFF6E3' });
  // A seat at the side stands under its own stool, so the card alone is drawn, 22 away from the
  // table. Behind the table there is no stool, so the chair back has to be part of the picture,
  // and the card goes on it.
  return side
    ? at(card_, side === 'right' ? -22 : 22, 700 - y - 136)
    : stack(cel(roundRect(-66, -330, 132, 260, 20), '#C98A4E'), at(card_, 0, -270));
};
/** Origin in the middle of its front edge. */
const table = (colour: string) =>
  stack(
    [-142, 142].map((x) => cel(roundRect(x - 15, 20, 30, 172, 5), '#9A5A34')),
    cel(polygon([-140, -60], [140, -60], [186, 0], [-186, 0]), '#D9974A'),
    cel(polygon([-90, -60], [90, -60], [118, 0], [-118, 0]), colour, { line: 4 }),
    cel(roundRect(-190, -4, 380, 54, 8), '#B5713F', { inside: line('M-172,40H172', '#9A5A34', 5) }),
  );

/** Her teeth are having a rest. */
const teeth = stack(
  cel('M-34,-44H34L28,44H-28z', '#CFEFFF', { inside: fill('M-40,-24H40V50H-40z', '#8FD8F5') }),
  cel('M-24,2Q0,-22 24,2V14H-24z', '#F2879B', { line: 4 }),
  cel('M-22,10H22V24Q0,32 -22,24z', '#FFFFFF', { line: 4, inside: line('M-11,8V30M0,8V30M11,8V30', INK, 3) }),
);
/**
 * Mixing numbers and strings in one list makes TypeScript take every entry for either, hence
 * Number() and String(); they change no value.
 */
const marbles = stack(
  [
    [-20, 14, '#5CB8A8'],
    [22, 12, '#E8605A'],
    [0, -20, '#6E8FD0'],
  ].map(([x, y, colour]) =>
    cel(ellipse(Number(x), Number(y), 20), String(colour), {
      line: 4,
      inside: line(path`M${Number(x) - 14},${Number(y) + 4}q14,-18 28,-4`, '#FFFFFF', 5),
    }),
  ),
);
/**
 * The pole is two strokes, 16 of ink under 8 of wood, which leaves an outline of 4 on both sides.
 * The hoops come last to lie around it, the lowest first.
 */
const hoops = stack(
  line('M0,40V-40', INK, 16),
  line('M0,40V-40', '#C98A4E', 8),
  [24, 6, -14].map((y, i) => rod(ellipse(0, y, 36, 12), [C.red, C.yellow, C.blue][i] ?? C.red, 8, { line: 4 })),
);
/** What somebody does all day tells what they pick out of a dish. */
const DOES: Readonly<Record<number, Drawing>> = {
  1: carton({ width: 84, height: 58 }),
  2: stack(prop('package', 76), prop('scissors', 50, { x: 26, y: 14 })),
  3: prop('bullseye', 80),
  4: hoops,
  5: prop('goggles', 84),
  6: prop('yarn', 80),
  7: marbles,
  8: coin('', 70),
  9: prop('game-die', 78),
  10: prop('hammer', 80),
  11: teeth,
  12: prop('chair', 80),
  13: prop('door', 80),
};

/** The next noon: all of them want the same yolk. */
const YOLK = [500, 640] as const;
/**
 * Both users pick with % 6, so the count here and that number go together. With a shorter list the
 * missing picks would be undefined and take the default colour of `sticks`.
 */
const COLOURS = [C.red, C.yellow, C.green, C.blue, C.purple, '#D9974A'];
/** Who stands behind reaches for the yolk with both hands, over everybody's head; who is too short can only look. */
const round13 = ([id, [x, y], scale, mood, isTall]: (typeof ROUND)[number]) => {
  // Towards the yolk at x 500: the one at 254 gets 1, the one at 746 gets -1. The sign then turns
  // the look, the tilt and the ends of the chopsticks.
  const side = x < YOLK[0] ? 1 : -1;
  const look = { ...lookOf(id), mood, look: side } as const;
  // Too short for the table: no arms and no chopsticks, just a lean of 10 degrees towards the
  // yolk. Id 11 on the left tilts by 10, id 2 on the right by -10.
  if (!isTall) return guest(LOOK[id]?.[0] ?? '', { ...look, tilt: side * 10 });
  // Hands are given as x from the middle and height above the feet, so 300 is up, while drawing
  // coordinates grow downwards. That is why `up` is added, not subtracted, below.
  const hands = [-78, 78].map((dx) => [dx, 300] as const);
  // Turns a point on the screen near the yolk into one seen from the palm: take off the feet,
  // divide by the scale that the scene puts on the figure, then take off the hand. For id 6 at
  // [254, 1090] and 0.86 the near hand aims at [450, 680], which gives about [150, -177]. A
  // position or scale changed in the scene but not in ROUND would make the sticks miss.
  const reach = hands.map(([dx, up], i) => {
    const isNear = (dx > 0 ? 1 : -1) === side;
    const end = [YOLK[0] - side * (isNear ? 50 : 62), YOLK[1] + (isNear ? 40 : -6)] as const;
    return sticks([(end[0] - x) / scale - dx, (end[1] - y) / scale + up], COLOURS[(id + i) % 6]);
  });
  // Arms and chopsticks share their order, index 0 being the hand at -78, so a pair starts in the
  // palm it was measured from.
  return guest(LOOK[id]?.[0] ?? '', {
    ...look,
    armsDo: [{ to: hands[0] ?? [0, 0] }, { to: hands[1] ?? [0, 0] }],
    holds: [reach[0], reach[1]],
  });
};
/**
 * One outline for three uses: the colour inside the white, the clip around the face and the ink
 * ring over its edge. Kept in one place, they stay in line when it changes.
 */
const hole = ellipse(0, 34, 112, 106);
/** The white stands there as large as ever, with a hole, and through the hole somebody asks. */
const white = stack(
  cel(
    'M0,-230C120,-230 196,-70 196,50C196,166 118,214 0,214C-118,214 -196,166 -196,50C-196,-70 -120,-230 0,-230z',
    '#FFFFFF',
    { shade: '#E6E0F2' },
  ),
  cel(hole, '#F2C98A', { inside: fill(ellipse(0, 54, 104, 106), '#FFE2B0') }),
);
const asks = clipTo(at(head({ ...LOOK[3]?.[2], mood: 'doubt' }), 0, 44, { scale: 1.42 }), hole);
/**
 * The cloth has a straight upper edge, which the oval top then covers, so the order matters. The
 * dish is that of the first page, enlarged.
 */
const round = stack(
  cel('M-460,0V600H460V0z', '#E8605A', { inside: line('M-450,150Q0,250 450,150', '#FFFFFF', 9, { dash: '20 16' }) }),
  cel(ellipse(0, 0, 462, 96), '#F07A72'),
  at(DISHES[0] ?? stack(), 0, 16, { scale: 1.5 }),
);

/**
 * Keys are the names that scene.ts asks for, so renaming one here means renaming it there. The
 * yolk is drawn at its screen position already, which is why the scene sets it down at 0, 0.
 */
export default pictures('f22590', {
  ...Object.fromEntries([0, 1, 2, 3, 4, 5].map((i) => [`bg${i}`, inn(i)])),
  ...Object.fromEntries(
    Object.entries(LOOK).flatMap(([key, [who, tag, look]]) => {
      const id = Number(key);
      // Four pictures for one id: the head with its hobby, the seated figure, the name plaque and
      // the free place. Ids 8, 9, 12 and 13 are in THEN and carry a second look in `whole`;
      // index.ts switches to entry 1 once the menu has landed or the hand has been swiped.
      return [
        [
          key,
          stack(
            at(head({ ...look, mood: 'happy' }), 0, 0, { scale: 0.5 }),
            at(centred(DOES[id] ?? stack()), 46, 22, { scale: 0.9 }),
          ),
        ],
        [`man${id}`, THEN[id] ? repaired(who, sits(id), { whole: [{}, THEN[id] ?? {}] }) : guest(who, sits(id))],
        [`tag${id}`, plaque(tag, 30, { width: 148, height: 48, colour: '#FFF6E3' })],
        [`body${id}`, free(id)],
      ];
    }),
  ),
  ...Object.fromEntries(Object.entries(EATEN).map(([id, food]) => [`food${id}`, at(food, 0, 0, { scale: 0.82 })])),
  ...Object.fromEntries(DISHES.map((dish, i) => [`dish${i}`, at(dish, 0, 0, { scale: 0.82 })])),
  ...Object.fromEntries(
    ['#E8605A', '#5CB8A8', '#F2A93B', '#6E8FD0', '#8E6BD6', '#5CB85C'].map((colour, i) => [`table${i}`, table(colour)]),
  ),
  seat: stool({ width: 110 }),
  clean: stack(sparkle),
  menu,
  whatever,
  last,
  halved,
  jar: stack(
    prop('jar', 110),
    at(
      stack(
        cel(polygon([0, -34], [34, 0], [0, 34], [-34, 0]), C.red),
        at(words('醋', 32, { colour: '#FFFFFF' }), 0, 0),
      ),
      0,
      14,
    ),
  ),
  cat: creature('饭馆的猫', prop('cat', 120)),
  dog: creature('饭馆的狗', prop('dog', 130)),
  noon: scene(
    place('restaurant.closed', { size: 'full' }),
    put(
      stack(
        cel(roundRect(-150, -60, 300, 120, 12), '#C8364A'),
        at(words('随便坐', 54, { colour: C.yellow }), 0, -18),
        at(words('今日空桌二十张', 28, { colour: '#FFFFFF' }), 0, 34),
      ),
      500,
      500,
    ),
  ),
  ...Object.fromEntries(ROUND.map((one) => [`round${one[0]}`, round13(one)])),
  yolk: stack(at(EATEN[3] ?? stack(), YOLK[0], YOLK[1], { scale: 1.35 })),
  white,
  asks: creature('吃蛋黄的', stack(asks, line(hole, INK, 6))),
  round,
  banner: card.whole(
    '#F2A93B',
    stack(
      EATEN[4],
      EATEN[3],
      [
        [-230, -150],
        [-250, 60],
        [-90, -230],
        [110, -230],
        [240, -140],
        [250, 70],
        [-130, 210],
        [130, 210],
      ].map(([x = 0, y = 0], i) => at(sticks([-x * 0.8, (-4 - y) * 0.8], COLOURS[i % 6]), x, y)),
    ),
  ),
});
