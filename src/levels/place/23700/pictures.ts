/** A stylish guest house beside ripe rice: everything in it has worked before. */
import {
  at,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  floor,
  groundShadow,
  guest,
  line,
  ownScene,
  phone,
  pictures,
  prop,
  rigOf,
  roundRect,
  shelf,
  stack,
  tiledRoof,
  words,
} from '../../../../kit/index.ts';

const WOOD_ = '#C98A4E';
const bar_ = (way: string, width = 8, colour = WOOD_) =>
  stack(line(way, '#3D2436', width + 7), line(way, colour, width));
const mill = stack(
  cel(ellipse(0, 22, 50, 16), '#A9A3B8'),
  cel(roundRect(-36, -12, 72, 32, 9), '#C9C3D6'),
  cel(ellipse(0, -12, 36, 10), '#DAD5E6'),
  bar_('M26,-14L54,-30', 6),
);
const plough = stack(
  bar_('M-48,-34Q-10,-46 10,-8Q20,16 50,20', 9),
  bar_('M4,-20L-14,30', 7),
  cel('M-34,24L4,20L-8,44z', '#C9C3D6'),
);
const wheel_ = stack(
  line(ellipse(0, 0, 40), '#3D2436', 15),
  line(ellipse(0, 0, 40), WOOD_, 8),
  bar_('M-38,0H38M0,-38V38M-27,-27L27,27M27,-27L-27,27', 4),
  Array.from({ length: 8 }, (_, i) =>
    at(
      cel(roundRect(-8, -9, 16, 14, 3), '#8A5A3C', { line: 3 }),
      Math.cos((i * Math.PI) / 4) * 45,
      Math.sin((i * Math.PI) / 4) * 45,
    ),
  ),
);
const winnower = stack(
  bar_('M-34,20V46M34,20V46', 6),
  cel('M-48,-26H6Q50,-26 50,10Q50,26 30,26H-48z', WOOD_),
  cel(ellipse(18, 2, 20), '#F2D29C', { inside: line('M18,-20v44M-4,2h44', '#8A5A3C', 5) }),
  cel('M-34,-26L-44,-46H-6L-16,-26z', '#E0B070'),
);
const scoop = cel('M-46,26Q-54,-28 0,-30T46,26Q0,38 -46,26z', '#E8C98A', {
  inside: line('M-36,-10Q0,4 36,-10M-44,8Q0,24 44,8M-16,-34v66M16,-34v66', '#C4A05C', 4),
});
const basket = cel('M-42,-26H42L32,36H-32z', '#DDB56A', {
  inside: line('M-50,-8h100M-50,10h100M-50,26h100M-22,-30l6,70M0,-30v70M22,-30l-6,70', '#B98F44', 4),
});
const pole = stack(bar_('M-56,-6Q0,-18 56,-6', 9), line('M-50,-4v22q0,10 10,6M50,-4v22q0,10 -10,6', '#3D2436', 5));
const cape_ = cel('M-18,-44H18L44,34L32,28L24,42L12,32L0,44L-12,32L-24,42L-32,28L-44,34z', '#B98A4A', {
  inside: line('M-14,-30L-26,30M0,-34V34M14,-30L26,30', '#8F6730', 5),
});
const windlass = stack(
  bar_('M-38,-20L-48,40M38,-20L48,40', 6),
  cel(roundRect(-36, -30, 72, 24, 10), WOOD_),
  bar_('M40,-18H58V4', 5),
);
const tub = cel('M-48,-22H48L40,34H-40z', '#E0A866', { inside: line('M-56,-6h112M-56,20h112', '#8A5A3C', 6) });
const sickle = stack(bar_('M14,44L2,10', 9), cel('M-4,14C-50,-10 -30,-54 26,-44C-6,-40 -16,-14 12,2z', '#D5DCEE'));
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
  3: [
    wheel_,
    stack(cel(roundRect(-30, -22, 60, 44, 6), '#FFFFFF'), at(words('打卡', 24), 0, 1)),
    prop('droplet', 26, { x: -36, y: 46 }),
    'spin',
  ],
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
    stack(line(roundRect(-50, -52, 100, 104, 5), '#3D2436', 12), line(roundRect(-50, -52, 100, 104, 5), C.yellow, 6)),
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

export default pictures('f23700', {
  bg: ownScene(
    fill('M0,0H1000V480H0z', '#FFF0D2'),
    line('M180,90V470M390,90V470M610,90V470M822,90V470M0,292H390M610,292H1000', '#B5713F', 13),
    at(tiledRoof(1040, 60), 500, 112),
    // The open door, and what is ripe behind it.
    cel('M402,196H598V476H402z', '#BFE8F5', {
      inside: stack(
        fill(ellipse(440, 330, 90, 40) + ellipse(570, 336, 110, 52), '#8FCBA8'),
        fill('M390,340H610V490H390z', '#F2CE5A'),
        line('M500,340L380,490M500,340L450,490M500,340L540,490M500,340L620,490M400,372H600M400,410H600', '#DBA93C', 6),
      ),
    }),
    line('M402,476V196H598V476', '#8A5A3C', 14),
    fill('M0,476H1000V780H0z', '#D9C9B4'),
    at(floor({ up: 0, down: 310 }, '#DCD0C4', 'tile', false), 0, 476),
    [278, 722].map((x) => at(shelf([], { width: 216 }), x, 420)),
    [0, 1, 2, 3, 4].map((i) => at(groundShadow(124, 20), 228 + i * 136, 634)),
  ),
  ...Object.fromEntries(
    Object.entries(TOOLS).flatMap(([id, [tool, deco, work, move]]) => [
      [id, tool],
      [`old${id}`, stack(tool, deco)],
      [`new${id}`, rigOf(stack(tool, work), { idle: move })],
    ]),
  ),
  man: guest('老板', { outfit: 'dungarees', wears: ['strawHat'], mood: 'happy' }),
  woman: guest('老板娘', { sex: 'f', hair: 'tail', outfit: 'flowered', colour: '#5FA8C8', mood: 'happy' }),
  mats: stack(
    [-150, 0, 150].map((x, i) =>
      stack(
        cel(roundRect(x - 64, -70, 128, 190, 12), [C.purple, C.teal, C.pink][i] ?? C.teal),
        Array.from({ length: 16 }, (_, k) =>
          fill(ellipse(x - 44 + ((k * 37) % 90), -50 + ((k * 53) % 150), 6, 4), '#FFE07A'),
        ),
      ),
    ),
  ),
  banner: card.whole(
    '#9AD08A',
    mill,
    { scale: 1.9, y: 106 },
    [prop('hot-beverage', 66), 138, 50],
    [prop('sheaf-of-rice', 70), 40, 120],
  ),
});
