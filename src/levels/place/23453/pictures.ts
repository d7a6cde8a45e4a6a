/** An old house in a thunderstorm, the candle an inch high. Something stands under the white cloth. */
import {
  at,
  C,
  card,
  cel,
  clipTo,
  clothes,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  head,
  INK,
  LOOKS,
  line,
  live,
  note,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  place,
  prop,
  put,
  rod,
  roundRect,
  scene,
  silhouette,
  stack,
  steaming,
  tapeMeasure,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by garment 29 and by the guard with the bucket on his head, so a new colour here changes
 * both the man and his double in the last scene.
 */
const armour = { outfit: 'armour', colour: '#F2C14E', legs: '#D9A02C' } as const;
/**
 * The handle starts about 36.8 from the centre, just at the rim of the disc with radius 36. As a
 * guard's head the pan is turned by 135, which brings the handle from the upper right to straight
 * down, onto the broomstick.
 */
const pan = stack(
  rod('M26,-26L50,-50', '#8A5A3C', 8, { line: 3.5 }),
  cel(ellipse(0, 0, 36), '#6E6A8C', { inside: cel(ellipse(0, 0, 26), '#57537A', { line: 2 }) }),
);
/**
 * The cap reaches from -34 to -20 and the bottle begins at -22, so the two overlap by 2 and no gap
 * shows between them. The cap has to come later in the stack.
 */
const sauce = stack(
  cel(roundRect(-18, -22, 36, 52, 8), '#D8452F'),
  cel(roundRect(-14, -34, 28, 14, 4), C.yellow, { line: 3 }),
  prop('hot-pepper', 26, { y: 4 }),
);
/**
 * The three lower eggs come first and the two upper ones after them, so the upper ones lie on top
 * of the heap.
 */
const eggs = stack(
  [
    [-28, 8],
    [-8, 12],
    [12, 8],
    [-18, -8],
    [4, -8],
  ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 13, 16), '#B5713F', { line: 3 })),
);
/**
 * Multiplying by 2.4 spreads the sticks towards the top: they stand 11 apart at the lower end and
 * 26.4 apart at the upper one.
 */
const chopsticks = stack([-5, 6].map((x) => rod(path`M${x},60L${x * 2.4},-70`, '#D9974A', 4.5, { line: 2.25 })));
/**
 * The knob follows the stick in the stack and hides its upper end. The same cane is garment 31 and
 * leans beside the armoured guard.
 */
const cane = stack(rod('M0,-40V84', C.yellow, 7, { line: 3.5 }), cel(ellipse(0, -46, 15), C.yellow));
/**
 * The three legs meet at y = 20, at the lower edge of the housing, which is drawn over them and
 * covers the joint.
 */
const lamp = stack(
  line('M0,20L-26,62M0,20L26,62M0,20V62', '#3D2436', 9),
  cel('M-40,-34L30,-46L40,18L-34,22z', '#4A4763'),
  cel(ellipse(-34, -6, 13, 30), '#FFF3A8'),
);
const bag_ = stack(
  cel(roundRect(-52, -20, 104, 40, 18), C.teal, { inside: line('M-26,-24v48M26,-24v48', '#FFFFFF', 6) }),
  cel(ellipse(-46, 0, 9, 18), '#1F8F88', { line: 3 }),
);
/**
 * The bells follow the sag of the cord: those at 60 from the middle hang at 29.2, those at 170 at
 * 20.4. That keeps them roughly 8 below the curve, so a change to its control point needs a new
 * factor here.
 */
const bells = stack(
  line('M-250,0Q0,46 250,0', '#D8303F', 5),
  [-170, -60, 60, 170].map((x) => prop('bell', 40, { x, y: 34 - Math.abs(x) * 0.08 })),
);
/**
 * The white heap comes last and slightly transparent, so the foot of the bag seems to stand in
 * spilt flour.
 */
const flour = stack(
  cel('M-30,-50H30L36,10H-36z', '#FFF6E3'),
  at(words('粉', 28), 0, -20),
  fill(ellipse(0, 22, 66, 14), '#FFFFFF', { opacity: 0.9 }),
);
/** Of foam, on a string, so that none gets lost. */
const plug = cel('M-12,-14H6Q26,-12 26,0Q26,12 6,14H-12Q-20,0 -12,-14z', '#FF9A3C', {
  line: 4,
  inside: line('M-4,-16V16', '#FFC98A', 5),
});
/**
 * How id 33 looks while it lies about. Once worn it is drawn as plugged instead, so both have to
 * change together if the plugs do.
 */
const plugs = stack(
  prop('ear', 88, { x: 12, y: 4 }),
  line('M-10,12Q-22,54 -40,34', '#4F8FD8', 5),
  at(plug, -8, 8, { turn: 8, scale: 0.9 }),
  at(plug, -40, 20, { turn: -80, scale: 0.9 }),
);
/**
 * Drawn around the middle of a face: the cord runs below the chin from one side to the other. The
 * second plug is flipped so that the rounded ends of both point inwards.
 */
const plugged = stack(
  line('M-74,12Q-70,74 0,76T74,12', '#4F8FD8', 4),
  at(plug, -76, 4),
  at(plug, 76, 4, { flip: true }),
);
/** A stool, and a cloth over it under which anything might be. */
const seat = stack(
  [-26, 26].map((x) => rod(path`M${x * 0.8},-44L${x},0`, '#8A5A3C', 10)),
  cel(roundRect(-40, -54, 80, 14, 5), '#A8673A'),
);
/**
 * The hem is four waves of 27 each, which leads from 54 back to -54, where the outline began.
 * Another width for the cloth needs other waves, or the closing line will cut across.
 */
const white = cel('M-54,2L-46,-66Q-30,-96 0,-94Q34,-96 46,-64L54,2q-14,-10 -27,0t-27,0t-27,0t-27,0z', '#EDEAF7', {
  inside: line('M-28,-74Q-36,-40 -32,0M20,-76Q30,-40 26,0', '#C9C3DE', 5),
});
/**
 * The order counts: the flash picture treats index 2 as the ghost, makes it shy and lifts it from
 * 14 to -4, while the other four look shocked.
 */
const faces = [LOOKS.chengNuo, LOOKS.jiaHao, LOOKS.ghost, LOOKS.doctor, LOOKS.duanAn];

/** Each shadow hugs what its owner lacks; the candle shines through that. In profile one knows them by cap, plait and bristles. */
const hugging = (look: PersonOptions, comfort: Drawing, colour = '#33255C', peak?: Drawing) => {
  // The person's own ground shadow is switched off, as it would otherwise become part of the dark
  // shape. The opacity sits on a group around the finished silhouette, so overlapping parts fade
  // as one and do not darken each other.
  const dark = silhouette(stack(person({ ...look, shadow: false, pose: 'hug' }), peak), colour);
  return stack(
    { ...dark, svg: `<g opacity="0.9">${dark.svg}</g>` },
    at(silhouette(comfort, '#FFE7A6'), 0, -170, { scale: 1.22 }),
  );
};
/**
 * The position in this list gives the keys shade1 to shade4, which must agree with the owner
 * numbers that index.ts takes from node_1 to node_4. The last entry passes undefined to keep the
 * default colour and still add the peak of a cap.
 */
const SHADES: readonly Drawing[] = [
  hugging(LOOKS.chengNuo, prop('steaming-bowl', 118)),
  hugging(LOOKS.jiaHao, prop('crown', 112), '#5C4590'),
  hugging({ ...LOOKS.doctor, side: 'right' }, pillow(116), '#5C4590'),
  hugging(
    { ...LOOKS.duanAn, side: 'left' },
    prop('magnifying-glass-tilted-left', 116),
    undefined,
    cel('M-30,-356L-102,-334Q-110,-318 -94,-314L-30,-318z', INK),
  ),
];

/**
 * The wardrobe stands on its origin and spans -125 to 125. Its inside is 16 narrower on either
 * side, from -109 to 109, and the crammed version uses the same figures for its clip.
 */
const W = 250;
/**
 * Heights are counted upwards from the floor, hence the many -H terms: the opening runs from -466
 * to -30, and the leaves are cut to the same height.
 */
const H = 500;
/** The wardrobe without its doors; behind them it is dark, and somebody is at home. */
const wardrobeBack = stack(
  cel(roundRect(-W / 2, -H, W, H, 8), '#7A4632', { line: 6 }),
  fill(roundRect(-W / 2 + 16, -H + 34, W - 32, H - 64, 3), '#1F1838'),
  [57, 90].map((x) =>
    stack(
      cel(ellipse(x, -312, 15, 20), '#FFFFFF', { line: 3 }),
      fill(ellipse(x - 5, -309, 6, 8), INK),
      line(path`M${x - 12},${x < 70 ? -338 : -346}L${x + 12},${x < 70 ? -346 : -338}`, '#DDE3FA', 5),
    ),
  ),
  cel(roundRect(-W / 2 - 12, -H - 16, W + 24, 30, 6), '#94583C', { line: 6 }),
);
/**
 * A leaf is 110 wide, so two of them just cover the opening of 218. The knob's offset tells left
 * from right: 38 puts it near the right edge, -38 near the left one, where the two leaves meet.
 */
const leaf = (knob: number) =>
  stack(
    cel(roundRect(-55, -H + 34, 110, H - 64, 3), '#A8673A', {
      line: 5,
      inside: line(path`M-36,${-H + 60}H36V${-H / 2 - 10}H-36zM-36,${-H / 2 + 16}H36V-54H-36z`, '#7F4A2E', 6),
    }),
    cel(ellipse(knob, -H / 2, 8), C.yellow, { line: 4 }),
  );
/** Close as coats. */
const crammed = stack(
  cel(roundRect(-W / 2, -H, W, H, 8), '#7A4632', { line: 6 }),
  clipTo(
    stack(
      fill(roundRect(-W / 2 + 16, -H + 34, W - 32, H - 64, 3), '#5A3A66'),
      rod(path`M${-W / 2},${-H + 62}H${W / 2}`, '#C98A54', 9),
      at(person({ ...LOOKS.jiaHao, shadow: false, mood: 'scared', look: -1 }), -62, 2, { scale: 0.96 }),
      at(person({ ...LOOKS.duanAn, shadow: false, mood: 'shock', look: 1 }), 64, 10, { scale: 0.96 }),
      at(person({ ...LOOKS.chengNuo, shadow: false, mood: 'scared', look: 1 }), -66, 96, { scale: 0.92 }),
      at(person({ ...LOOKS.doctor, shadow: false, mood: 'scared', look: -1 }), 70, 104, { scale: 0.92 }),
    ),
    roundRect(-W / 2 + 16, -H + 34, W - 32, H - 64, 3),
  ),
  cel(roundRect(-W / 2 - 12, -H - 16, W + 24, 30, 6), '#94583C', { line: 6 }),
);
/** What was to make them brave stands guard on brooms. */
const guard = (look: PersonOptions, head_: Drawing, ...more: Drawing[]) =>
  stack(
    rod('M0,4V-300', '#C98A54', 10),
    cel('M-26,-34H26L36,6H-36z', '#E8B84A', {
      line: 5,
      inside: line('M-14,-30L-18,6M0,-30V6M14,-30L18,6', '#B5843A', 4),
    }),
    clothes({ ...look, pose: look.colour === C.orange ? 'bar' : 'hips' }, 'flat', 'top'),
    at(head_, 0, -312),
    more,
  );
/**
 * Each entry is a drawing with its x, y and scale. The two with the smaller y come first, so those
 * in front are drawn over them. Guard compares the colour with C.orange to choose the 'bar' pose,
 * which means that recolouring the hoodie also changes how it stands. The order also decides which
 * shadow on the wall belongs to whom in the last scene.
 */
const GUARDS: readonly (readonly [Drawing, number, number, number])[] = [
  [
    guard(
      { outfit: 'coat', colour: '#FFFFFF' },
      stack(
        pillow(120),
        line('M-34,-6h20M14,-6h20M-12,18q12,8 24,0', INK, 6),
        at(note(['没事'], { width: 86, height: 60 }), 0, 136),
      ),
    ),
    372,
    1112,
    0.86,
  ],
  [
    guard({ ...LOOKS.duanAn, wears: [] }, stack(prop('camera-with-flash', 128), at(tapeMeasure(56), 0, 150))),
    226,
    1096,
    0.86,
  ],
  [
    guard(armour, stack(prop('bucket', 126, { turn: 180 }), prop('crown', 76, { y: -62 })), at(cane, 104, -190)),
    190,
    1300,
    0.92,
  ],
  [
    guard({ outfit: 'hoodie', colour: C.orange }, at(pan, 0, 0, { scale: 1.9, turn: 135 }), at(chopsticks, 100, -220)),
    350,
    1316,
    0.92,
  ],
];
/** Five in one wardrobe, and outside four who were never afraid. */
const hiding = ownScreen(
  '#8C6A9C',
  fill('M0,1080H1000V1750H0z', '#5A3F5E'),
  line('M0,1080H1000', INK, 6),
  fill(ellipse(210, 900, 420, 460), '#F2B26A', { opacity: 0.4 }),
  GUARDS.map(([one], i) =>
    at(silhouette(one, '#8A6596'), [400, 300, 200, 100][i] ?? 0, [850, 880, 850, 880][i] ?? 0, {
      scale: 0.72,
    }),
  ),
  GUARDS.map(([one, x, y, scale]) => at(one, x, y, { scale })),
  at(crammed, 636, 1300, { scale: 1.6 }),
);

/**
 * The keys are the names that scene.ts and index.ts use; a name such as 'flash=41b' there takes
 * its picture from the part before the sign. The loose things stand after the dressUp results on
 * purpose, because in an object literal the later key wins: 33 is the pair of plugs beside an ear,
 * whatever dressUp may have put under that number. The ids that hang on a figure, for instance 24,
 * 25 and 28 on nuo, must be the same as in the wears lists of the owners.
 */
export default pictures('f23453', {
  bg: scene(
    place('countryHall.honour', {
      time: 'night',
      weather: 'rain',
      state: 'plain',
      things: 'none',
      without: [
        'scroll',
        'altar',
        'windowLeft',
        'windowRight',
        'table',
        'chairLeft',
        'chairRight',
        'lamp',
        'clock',
        'vase',
      ],
    }),
    put(fill('M0,0H1000V500H0z', '#F2B26A', { opacity: 0.34 }), 0, 0),
    // The candle stands low at the left.
    put(fill(ellipse(0, 0, 300, 250), '#FFD79A', { opacity: 0.55 }), 370, 270),
  ),
  ...dressUp(
    'nuo',
    'chengNuo',
    { mood: 'scared', look: -1 },
    { 24: ['leftHand', pan], 25: ['rightHand', sauce], 28: ['hair', at(chopsticks, 40, 20, { turn: 20 })] },
  ),
  ...dressUp(
    'hao',
    'jiaHao',
    { mood: 'scared', look: 1, beams: 'smug', armsDo: [undefined, { to: [92, 232] }] },
    { 29: armour, 30: ['cape', '#E8303F'], 31: ['leftHand', cane] },
  ),
  ...dressUp(
    'shi',
    'doctor',
    { mood: 'doubt', look: -1, beams: 'sleep', armsDo: [{ to: [-96, 226] }, { to: [100, 226] }] },
    { 33: ['face', plugged], 36: ['chest', at(note(['没事'], { width: 66, height: 46 }), 0, 20)] },
  ),
  ...dressUp(
    'an',
    'duanAn',
    { mood: 'scared', look: 1, beams: 'shock' },
    { 37: ['rightHand', tapeMeasure(64)], 41: ['chest', at(prop('camera-with-flash', 66), 0, 40)] },
  ),
  26: steaming(prop('takeaway', 54)),
  27: eggs,
  32: bag_,
  33: plugs,
  34: steaming(prop('glass-of-milk', 48)),
  35: pillow(70),
  38: bells,
  39: flour,
  40: lamp,
  ...Object.fromEntries(SHADES.map((shade, i) => [`shade${i + 1}`, shade])),
  white,
  seat,
  candle: stack(fill(ellipse(0, -80, 90), '#FFE08A', { opacity: 0.3 }), prop('candle', 66, { y: -84 }), seat),
  clock: stack(
    cel('M-46,0V-46Q-46,-92 0,-92T46,-46V0z', '#8A4E3A'),
    cel(ellipse(0, -46, 31), '#FFF6E3', { line: 4, inside: line('M0,-46V-66M0,-46L14,-38', INK, 5) }),
  ),
  wardrobe: wardrobeBack,
  left: leaf(38),
  // Somebody holds on to the door, and would rather not come out.
  right: stack(
    leaf(-38),
    [0, 1, 2, 3].map((i) => rod(path`M40,${-262 + i * 19}H60`, '#DDE3FA', 15, { line: 4 })),
  ),
  hiding,
  rug: cel('M-108,-130Q-60,-164 0,-150T108,-130V-26H-108z', C.orange, {
    line: 5,
    inside: line('M-120,-112Q0,-140 120,-112M-120,-66Q0,-90 120,-66M-50,-160V-20M50,-160V-20', '#FFD98A', 7),
  }),
  shadow: at(silhouette(person({ ...LOOKS.ghost, pose: 'wave' }), '#251B3C'), 0, 0, { scale: 1.06 }),
  flash: stack(
    cel(roundRect(-300, -100, 600, 206, 10), '#FFFFFF'),
    fill(roundRect(-284, -84, 568, 174, 4), '#4A3F78'),
    faces
      .map((look, i) => head({ ...look, mood: i === 2 ? 'shy' : 'shock' }))
      .map((face, i) => at(face, (i - 2) * 112, i === 2 ? -4 : 14, { scale: 0.72 })),
  ),
  ghost: live('ghost', { mood: 'shy', armsDo: [undefined, { to: [10, 262] }] }),
  banner: card.plain(
    '#3A2F6B',
    [head({ ...LOOKS.ghost, mood: 'shy' }), 150, 66, { scale: 0.9 }],
    [head({ ...LOOKS.chengNuo, mood: 'scared', look: -1 }), 74, 134, { scale: 0.9 }],
    [head({ ...LOOKS.doctor, mood: 'scared', look: 1 }), 222, 134, { scale: 0.9 }],
  ),
});
