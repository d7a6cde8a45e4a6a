/** A stylish guest house beside ripe rice: everything in it has worked before. */
import {
  at,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  guest,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  person,
  phone,
  pictures,
  plaque,
  prop,
  rigOf,
  rod,
  roundRect,
  stack,
  tiledRoof,
  well,
  words,
} from '../../../../kit/index.ts';

/**
 * Has to stay above the tools: mill already calls bar_ while the module loads, and the default
 * colour is read at that call.
 */
const WOOD_ = '#E09A4A';
/**
 * Strokes one path twice, the dark one 7 wider and underneath, which leaves an edge of 3.5 on
 * either side: by default 8 of wood on 15 of dark. Lines that cross within one call merge, as they
 * share the dark layer; bars from separate calls keep their edges where they cross.
 */
const bar_ = (way: string, width = 8, colour = WOOD_) =>
  stack(line(way, '#3D2436', width + 7), line(way, colour, width));
/**
 * Built from the bottom up: foot, body, then the upper stone over the body's top edge, its hole
 * and the handle. Like the other tools it is drawn around the origin, because decorations and
 * working parts are set against it by fixed offsets.
 */
const mill = stack(
  cel(ellipse(0, 22, 50, 16), '#A9A3B8'),
  cel(roundRect(-36, -12, 72, 32, 9), '#C9C3D6', { inside: line('M-24,-2v22M-9,2v22M9,2v22M24,-2v22', '#A39CB6', 4) }),
  cel(ellipse(0, -12, 36, 10), '#DAD5E6', {
    inside: line('M-30,-12H-12M12,-12H30M-18,-18L-8,-14M18,-6L8,-10', '#A39CB6', 3),
  }),
  fill(ellipse(0, -12, 7, 3.5), '#3D2436'),
  bar_('M26,-14L54,-30', 6),
);
const plough = stack(
  bar_('M-48,-34Q-10,-46 10,-8Q20,16 50,20', 9),
  bar_('M4,-20L-14,30', 7),
  cel('M-34,24L4,20L-8,44z', '#C9C3D6'),
);
/**
 * The paddles stand at steps of 45 degrees on a circle of 45, just outside the rim of 40: i = 2
 * gives (0, 45). They are moved there but not turned, so each stays upright. The spokes are one
 * path and so merge at the hub.
 */
const wheel_ = stack(
  rod(ellipse(0, 0, 40), WOOD_, 8, { line: 3.5 }),
  bar_('M-38,0H38M0,-38V38M-27,-27L27,27M27,-27L-27,27', 4),
  Array.from({ length: 8 }, (_, i) =>
    at(
      cel(roundRect(-8, -9, 16, 14, 3), '#8A5A3C', { line: 3 }),
      Math.cos((i * Math.PI) / 4) * 45,
      Math.sin((i * Math.PI) / 4) * 45,
    ),
  ),
);
/**
 * Legs first, so the body hides their tops; the hopper last, resting on the body's upper edge at y
 * -26.
 */
const winnower = stack(
  bar_('M-34,20V46M34,20V46', 6),
  cel('M-48,-26H6Q50,-26 50,10Q50,26 30,26H-48z', WOOD_),
  cel(ellipse(18, 2, 20), '#F2D29C', { inside: line('M18,-20v44M-4,2h44', '#8A5A3C', 5) }),
  cel('M-34,-26L-44,-46H-6L-16,-26z', '#E0B070'),
);
const scoop = cel('M-46,26Q-54,-28 0,-30T46,26Q0,38 -46,26z', '#E8C98A', {
  inside: line('M-36,-10Q0,4 36,-10M-44,8Q0,24 44,8M-16,-34v66M16,-34v66', '#C4A05C', 4),
});
/**
 * Also hangs from the pole of tool 7 and from the yoke in the yard; both rely on its rim being at
 * y -26.
 */
const basket = cel('M-42,-26H42L32,36H-32z', '#DDB56A', {
  inside: line('M-50,-8h100M-50,10h100M-50,26h100M-22,-30l6,70M0,-30v70M22,-30l-6,70', '#B98F44', 4),
});
/**
 * The hooks end at y 24. The baskets of tool 7 hang at y 42 with scale 0.6, so their rims are at
 * 42 - 26 * 0.6 = 26.4, just under the hooks.
 */
const pole = stack(bar_('M-56,-6Q0,-18 56,-6', 9), line('M-50,-4v22q0,10 10,6M50,-4v22q0,10 -10,6', '#3D2436', 5));
const cape_ = cel('M-18,-44H18L44,34L32,28L24,42L12,32L0,44L-12,32L-24,42L-32,28L-44,34z', '#B98A4A', {
  inside: line('M-14,-30L-26,30M0,-34V34M14,-30L26,30', '#8F6730', 5),
});
/**
 * The drum lies between y -30 and -6. The rope among tool 9's working parts starts at -8, so it
 * seems to come off the drum; move the two together.
 */
const windlass = stack(
  bar_('M-38,-20L-48,40M38,-20L48,40', 6),
  cel(roundRect(-36, -30, 72, 24, 10), WOOD_),
  bar_('M40,-18H58V4', 5),
);
const tub = cel('M-48,-22H48L40,34H-40z', '#E0A866', { inside: line('M-56,-6h112M-56,20h112', '#8A5A3C', 6) });
const sickle = stack(bar_('M14,44L2,10', 9), cel('M-4,14C-50,-10 -30,-54 26,-44C-6,-40 -16,-14 12,2z', '#D5DCEE'));
/**
 * The crossbar covers the handle's upper end, and the teeth start on it at y -30.
 */
const rake = stack(
  bar_('M0,48V-30', 7),
  bar_('M-40,-30H40', 7),
  line('M-36,-30v20M-18,-30v20M0,-30v20M18,-30v20M36,-30v20', '#3D2436', 6),
);
const hoe = stack(bar_('M24,46L-10,-36', 8), cel('M-14,-46L6,-36L-24,0L-44,-10z', '#C9C3D6'));
const bell_ = stack(
  cel('M-30,28Q-30,-30 0,-32T30,28z', '#E0A03C'),
  cel(ellipse(0, 32, 8), '#8A5A3C', { line: 3 }),
  line('M-12,-32q12,-16 24,0', '#3D2436', 6),
);
const rice_ = prop('sheaf-of-rice', 50);

/** Each with what the decorator has put on it, and how it works. */
const TOOLS: Readonly<
  Record<number, readonly [tool: Drawing, deco: Drawing, work: Drawing, move: 'spin' | 'sway' | 'bounce' | 'shake']>
> = {
  1: [
    mill,
    stack(prop('hot-beverage', 42, { x: -8, y: -32 }), prop('potted-plant', 30, { x: 24, y: -28 })),
    at(rice_, -20, -34),
    'shake',
  ],
  2: [plough, prop('coat', 56, { x: -36, y: 2 }), prop('herb', 34, { x: 30, y: 40 }), 'sway'],
  3: [wheel_, plaque('打卡', 24, { width: 60, height: 44 }), prop('droplet', 26, { x: -36, y: 46 }), 'spin'],
  4: [
    winnower,
    prop('musical-notes', 44, { x: 30, y: -36 }),
    prop('dashing-away', 46, { x: -56, y: 8, flip: true }),
    'shake',
  ],
  5: [
    scoop,
    stack(line('M0,-70V-30', '#3D2436', 5), prop('light-bulb', 40, { y: 40, turn: 180 })),
    at(rice_, 0, -24),
    'bounce',
  ],
  6: [
    basket,
    stack(prop('socks', 36, { x: -14, y: -34 }), prop('t-shirt', 40, { x: 16, y: -34 })),
    stack(at(rice_, -16, -34), at(rice_, 14, -36)),
    'bounce',
  ],
  7: [
    pole,
    cel('M-52,2H-8V62Q-30,70 -52,62zM8,2H52V62Q30,70 8,62z', C.pink),
    stack(at(basket, -46, 42, { scale: 0.6 }), at(basket, 46, 42, { scale: 0.6 })),
    'sway',
  ],
  8: [
    cape_,
    rod(roundRect(-50, -52, 100, 104, 5), C.yellow, 6, { line: 3 }),
    prop('cloud-with-rain', 44, { y: -56 }),
    'sway',
  ],
  9: [
    windlass,
    cel(roundRect(-26, -34, 52, 32, 9), '#FFFFFF', { inside: line('M-20,-2V30', '#D9D3EC', 4) }),
    stack(line('M0,-8V34', '#3D2436', 4), prop('bucket', 38, { y: 44 })),
    'shake',
  ],
  10: [
    tub,
    stack(prop('bubbles', 44, { x: -14, y: -30 }), prop('duck', 38, { x: 18, y: -34 })),
    stack(at(rice_, -14, -38, { turn: 160 }), at(rice_, 18, -38, { turn: 200 })),
    'shake',
  ],
  11: [
    sickle,
    stack(prop('glowing-star', 30, { x: 32, y: -10 }), prop('zzz', 26, { x: 34, y: -44 })),
    at(rice_, 26, -6),
    'sway',
  ],
  12: [
    rake,
    stack(prop('ring', 24, { x: -36, y: 6 }), prop('prayer-beads', 32, { x: 18, y: 8 })),
    at(rice_, 0, -54),
    'sway',
  ],
  14: [hoe, at(phone([], { height: 58 }), -30, -22, { turn: -20 }), prop('potato', 34, { x: -34, y: 28 }), 'sway'],
  15: [
    bell_,
    stack(cel(roundRect(-32, 40, 64, 26, 6), '#FFFFFF'), at(words('请按', 20), 0, 53)),
    prop('ox', 70, { x: 6, y: 66 }),
    'shake',
  ],
};

/** What holds it: a signboard on two cords, a stand for the phone. */
const HELD: Readonly<Record<number, Drawing>> = {
  11: stack(
    line('M-28,-50V-80M36,-50V-80', '#3D2436', 5),
    cel(roundRect(-50, -58, 108, 112, 16), '#3F4A8C', { line: 5 }),
  ),
  14: stack(
    rod('M24,40V92M24,84L0,112M24,84L46,112', '#8A8FA8', 7, { line: 3.5 }),
    cel(roundRect(12, 30, 24, 16, 5), '#57537A', { line: 4 }),
  ),
};
/** What has to be done: nobody asks for a tool by its name. */
const sack = cel('M-26,-30Q-10,-22 -18,-12Q-44,10 -34,40H34Q44,10 18,-12Q10,-22 26,-30Q0,-40 -26,-30z', '#F2E4C4', {
  inside: line('M-20,-14H20', '#B98F44', 6),
});
/**
 * Keyed by the ids of TOOLS, with no 13 in either. These become the pictures of the plain ids; an
 * id left out here would show the tool itself instead. In 6 the middle sheaf is raised, as (i % 2)
 * * -20 + 8 gives 8, -12 and 8.
 */
const JOBS: Readonly<Record<number, Drawing>> = {
  1: stack(
    at(rice_, -22, -14, { scale: 0.9 }),
    line('M-2,-10H14M8,-18L16,-10L8,-2', C.red, 6),
    at(sack, 34, 8, { scale: 0.6 }),
  ),
  2: stack(
    cel('M-48,30Q-30,-4 0,10Q30,-8 48,30z', '#8A5A3C', {
      inside: line('M-30,24q8,-12 18,0M4,22q8,-12 18,0', '#6B4430', 5),
    }),
    line('M-18,-34Q20,-40 22,-10M12,-20L22,-8L32,-20', C.red, 6),
  ),
  3: stack(
    cel('M-48,36L48,-14V36z', '#8FD08A'),
    prop('droplet', 34, { x: -26, y: -8 }),
    line('M-6,-16L30,-34M18,-38L32,-36L26,-22', C.red, 6),
  ),
  4: prop('wind-face', 84),
  5: stack(
    at(rice_, -12, 14),
    prop('rock', 40, { x: 24, y: -20 }),
    line('M-22,-22V-42M-30,-34L-22,-44L-14,-34', C.red, 6),
  ),
  6: stack([-28, 0, 28].map((x, i) => at(rice_, x, (i % 2) * -20 + 8, { scale: 0.9 }))),
  7: stack([-30, 30].map((x) => at(sack, x, 8, { scale: 0.68 }))),
  8: prop('cloud-with-rain', 84),
  9: at(well(), 0, 40, { scale: 0.4 }),
  10: stack(at(rice_, -6, -12, { turn: 150, scale: 1.2 }), line('M-34,34L-22,22M0,40V24M34,34L22,22', C.red, 6)),
  11: stack(
    [-26, 2, 30].map((x) => at(rice_, x, -6)),
    line('M-46,26h14m12,0h14m12,0h14m12,0h14', C.red, 6),
  ),
  12: stack(
    [-30, -8, 16, 34].map((x, i) => prop('leaf-fluttering-in-wind', 32, { x, y: (i % 2) * 18 - 4, turn: i * 50 })),
  ),
  14: stack(
    cel('M-48,8Q0,-14 48,8V36H-48z', '#8A5A3C'),
    [-22, 14].map((x, i) => prop('potato', 34, { x, y: 18 - i * 4 })),
  ),
  15: stack(prop('ox', 80), at(words('?', 44, { colour: C.red }), 34, -30)),
};

/**
 * The stalks stand 48 apart from x -10 to 998, so the row spans the full width of 1000. The
 * variation comes from remainders of i and not from random numbers, so the picture is the same at
 * each load.
 */
const EARS = Array.from({ length: 22 }, (_, i) => {
  // Heights vary between 700 and 725: for i = 1, x is 38 and y is 700 + 37 % 26 = 711.
  const [x, y] = [i * 48 - 10, 700 + ((i * 37) % 26)];
  // Stalks start at y 800, 20 below where the house drawing ends. For i = 1 the tip is at (41,
  // 681), and the ear, drawn after it to cover it, sits at (42, 687) with a turn of 9.
  return stack(
    line(`M${x},800Q${x + 4},${y} ${x + ((i * 13) % 30) - 10},${y - 30}`, '#C9A03A', 6),
    at(prop('sheaf-of-rice', 62), x + 4, y - 24, { turn: ((i * 29) % 40) - 20 }),
  );
});
/**
 * For the posts, the shelf and the beam between the storeys. The beam's underside is at y 372,
 * where the two cords of the lower room begin, so moving the beam means moving them.
 */
const TIMBER = '#7C86A8';
/** A farmhouse without its front wall: a bath above, a salon below, and the field right before it. */
const house = stack(
  fill('M0,0H1000V780H0z', '#BFE8F5'),
  fill(`${ellipse(90, 520, 200, 160)}${ellipse(930, 520, 220, 190)}`, '#A5DDAA'),
  fill('M0,600H1000V780H0z', '#F2CE5A'),
  cel('M150,110H850V652H150z', '#DCEFF5', { shade: '#C4DDE8' }),
  fill('M160,126H840V352H160z', '#E6F1EC'),
  fill('M160,330H840V352H160z', '#CFE0D8'),
  fill('M160,614H840V646H160z', '#A9C4D4'),
  cel('M146,350H854V372H146z', TIMBER),
  cel('M136,644H864V668H136z', '#A9A3B8'),
  [150, 836].map((x) => cel(`M${x},110h16V646h-16z`, TIMBER)),
  at(tiledRoof(780, 56), 500, 120),
  cel('M186,178H292V290H186z', '#BFE8FF', { inside: line('M239,170V300M180,234H300', '#FFFFFF', 8) }),
  // Cords and nails for what hangs.
  line('M390,372V384M520,372V386M476,150v14M778,166v16', '#3D2436', 5),
  cel('M556,504H758V518H556z', TIMBER),
  line('M580,518v20M734,518v20', '#3D2436', 6),
);
/**
 * A rolled mat standing on its origin, 92 high. The ellipse has to follow the rectangle, since it
 * closes the top of the roll.
 */
const mat = (colour: string) =>
  stack(
    cel(roundRect(-22, -92, 44, 92, 10), colour),
    cel(ellipse(0, -92, 22, 9), colour, { line: 4 }),
    line('M-10,-92q10,-6 16,0t-10,3', '#3D2436', 3),
  );
/**
 * The look b appears twice, taking the selfie and later carrying the pole in the yard, so a change
 * alters both.
 */
const GUESTS = {
  a: { sex: 'f', hair: 'bun', outfit: 'swimsuit', colour: C.purple },
  b: { hair: 'spiky', hairColour: 'blonde', outfit: 'vest', colour: C.teal },
  c: { sex: 'f', hair: 'tail', hairColour: 'brown', outfit: 'vest', colour: C.pink },
} as const satisfies Record<string, PersonOptions>;
/**
 * Shared by man, learner and the banner, so it stays the same farmer; mood and pose are added
 * where each is drawn.
 */
const HOST = { outfit: 'dungarees', wears: ['strawHat'] } as const;
const HOSTESS = { sex: 'f', hair: 'tail', outfit: 'flowered', colour: '#5FA8C8' } as const;
/**
 * At either end the sheaf goes in first, so the basket covers its lower part, and the ropes come
 * last. They end at y 114, on the basket's rim: 140 - 26 * 1.1 = 111.4. Moving or scaling the
 * basket means adjusting the ropes.
 */
const yoke = stack(
  bar_('M-150,0Q0,-22 150,0', 12),
  [-146, 146].map((x) =>
    stack(
      at(prop('sheaf-of-rice', 66), x, 96),
      at(basket, x, 140, { scale: 1.1 }),
      rod(`M${x},0L${x - 42},114M${x},0L${x + 42},114`, '#E8C98A', 4, { line: 2.5 }),
    ),
  ),
);

/**
 * Each tool becomes three pictures: 1 is the job, old1 the decorated tool, new1 the same tool with
 * its working parts, set in motion by rigOf. Object.entries yields the ids as strings, hence
 * Number(id) for the lookups. Most ids have no entry in HELD, so stack then gets undefined as its
 * first layer; where there is one, it lies behind the tool. In the yard the mats on the ground
 * repeat the colours of the rolled mats in the same order.
 */
export default pictures('f23700', {
  bg: ownScene(house),
  ears: stack(EARS),
  mats: stack([-46, 0, 46].map((x, i) => at(mat([C.purple, C.teal, C.pink][i] ?? C.teal), x, (i % 2) * 6))),
  ...Object.fromEntries(
    Object.entries(TOOLS).flatMap(([id, [tool, deco, work, move]]) => [
      [id, JOBS[Number(id)] ?? tool],
      [`old${id}`, stack(HELD[Number(id)], tool, deco)],
      [`new${id}`, rigOf(stack(tool, work), { idle: move })],
    ]),
  ),
  man: guest('老板', {
    ...HOST,
    mood: 'shock',
    look: 1,
    armsDo: ['cheeks', undefined],
    holds: [undefined, at(rice_, 0, 20, { scale: 1.4, turn: 180 })],
  }),
  woman: guest('老板娘', { ...HOSTESS, mood: 'scared', look: 1, pose: 'cheeks' }),
  selfie: guest('自拍的', { ...GUESTS.b, mood: 'wink', armsDo: [{ to: [-62, 330] }] }),
  yard: ownScreen(
    fill(roundRect(0, 0, 1000, 1750, 0), '#BFE8F5'),
    at(stack(fill(ellipse(500, 500, 90), '#FFF6C4'), fill(ellipse(500, 500, 66), '#FFDC5E')), -250, 10),
    fill(`${ellipse(130, 760, 260, 130)}${ellipse(860, 750, 320, 160)}`, '#A5DDAA'),
    fill(roundRect(0, 780, 1000, 200, 0), '#F2CE5A'),
    Array.from({ length: 24 }, (_, i) =>
      at(prop('sheaf-of-rice', 56), 20 + i * 42, 800 + (i % 3) * 14, { turn: (i % 5) * 6 - 12 }),
    ),
    cel(roundRect(-20, 850, 1040, 900, 0), '#E6D3B8', { shift: [0, -8] }),
    [C.purple, C.teal, C.pink].map((colour, i) =>
      at(
        cel('M-96,-24H96L124,24H-124z', colour, { inside: line('M-86,-12H86M-112,12H112', '#3D243640', 4) }),
        270 + i * 230,
        i === 1 ? 1314 : 996,
        { scale: i === 1 ? 1.6 : 1 },
      ),
    ),
  ),
  carrier: guest('练瑜伽的', { ...GUESTS.b, mood: 'calm', pose: 'bar', legsDo: [undefined, { to: [8, 110] }] }),
  yoke,
  // The farmers take it for the way to carry, and do it in earnest.
  learner: guest('老板', { ...HOST, mood: 'doubt', look: 1, pose: 'bar', legsDo: [undefined, { to: [8, 110] }] }),
  hostess: guest('老板娘', { ...HOSTESS, mood: 'calm', look: -1, pose: 'bar', legsDo: [undefined, { to: [8, 110] }] }),
  banner: card.plain(
    card.ground('rays', '#9AD08A'),
    [
      person({ ...GUESTS.a, outfit: 'bathrobe', mood: 'happy', wears: ['sunglasses'], pose: 'hips' }),
      128,
      246,
      { scale: 0.6 },
    ],
    [mill, 158, 140, { scale: 1.5 }],
    [prop('hot-beverage', 54), 146, 106],
    [person({ ...HOST, mood: 'doubt', side: 'left' }), 262, 236, { scale: 0.54 }],
  ),
});
