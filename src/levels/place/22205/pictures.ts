/** The river is closed for a day, and five anglers cannot bear it. */
import {
  type Angling,
  at,
  bathtub,
  bust,
  C,
  card,
  cel,
  coin,
  creature,
  type Drawing,
  deckChair,
  dressUp,
  ellipse,
  fill,
  fishingRod,
  fromHand,
  frozen,
  iceFreezer,
  line,
  note,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  prop,
  put,
  rod,
  rodCard,
  roundRect,
  row,
  scene,
  skyPuddle,
  stack,
  steaming,
  stillCat,
  stool,
  wadingFountain,
  wideWell,
  words,
} from '../../../../kit/index.ts';
import { DRAIN, DRAIN_SIDES, DRAIN_X, DRAIN_Y, inDrain, SEATS } from './seats.ts';

/** The board that started it all. */
const closed = stack(
  line('M-64,-58L0,-104L64,-58', '#3D2436', 5),
  cel(ellipse(0, -104, 7), '#C9C3D6', { line: 3 }),
  cel(roundRect(-92, -60, 184, 118, 8), '#FFF6E3', { inside: fill('M-100,-70h200v50h-200z', '#3F86D6') }),
  at(words('河道', 32, { colour: '#FFFFFF' }), 0, -40),
  at(words('今天休息', 38, { colour: '#D9353F' }), 0, 20),
);

/** The lane before the wall, from this height down. */
const paving = (y: number) =>
  stack(
    fill(path`M0,${y}H1000V1750H0z`, '#CFC3B4'),
    line(
      [0, 44, 106, 190, 300, 440]
        .map(
          (down, i) =>
            path`M0,${y + down}H1000${[0, 1, 2, 3, 4, 5, 6, 7].map((x) => path`M${(x - 3.5 + (i % 2) / 2) * (130 + down * 0.5) + 500},${y + down}L${(x - 3.5 + (i % 2) / 2) * (150 + down * 0.7) + 500},${y + down + 44 + i * 20}`).join('')}`,
        )
        .join(''),
      '#B3A594',
      4,
    ),
    fill(path`M0,${y - 10}H1000V${y + 10}H0z`, '#3D2436', { opacity: 0.2 }),
  );
/**
 * Three bricks stacked upwards from 0, so the pile stands on its origin and ends at -82. The step
 * is 27 for a height of 28, which lets the edges overlap by 1 instead of leaving a slit. The
 * middle one is shifted by 6 and lighter, and the joint line is longer than a brick because the
 * outline trims it.
 */
const bricks = stack(
  [0, 1, 2].map((i) =>
    cel(roundRect(-54 + (i % 2) * 6, -28 - i * 27, 104, 28, 4), i % 2 ? '#D9704F' : '#C95A40', {
      line: 4,
      inside: line('M-2,-100V0', '#A84632', 3),
    }),
  ),
);

/**
 * Stands on its origin with the rim at -60. The orange band is drawn wider than the can and
 * trimmed by it; the worm comes last and looks out over the rim.
 */
const can = stack(
  cel(roundRect(-30, -60, 60, 60, 6), '#B9BFD2', { inside: fill('M-40,-44h80v26h-80z', '#E8873A') }),
  prop('worm', 46, { y: -66 }),
);
/**
 * The post is drawn twice, dark and wide, then brown and narrow, which leaves an outline of 3.5 at
 * both sides. The board reaches down to -64 and so covers the top of the post at -70, and the word
 * sits at its middle, -94.
 */
const hush = stack(
  line('M0,0V-70', '#3D2436', 13),
  line('M0,0V-70', '#C98A4E', 6),
  cel(roundRect(-56, -124, 112, 60, 8), '#FFF6E3'),
  at(words('安静', 40), 0, -94),
);
/**
 * A head lamp whose side is -1 for left or 1 for right; it mirrors the beam and the lamp, while
 * the band stays as it is. With -1 the beam opens from -60 to between -330 and -220. It is drawn
 * first, so band and lamp lie over its narrow end.
 */
const strap = (side: number) =>
  stack(
    fill(path`M${side * 60},0L${side * 330},150L${side * 220},290z`, '#FFF3A8', { opacity: 0.35 }),
    line('M-66,6Q0,-16 66,6', '#3D2436', 18),
    line('M-66,6Q0,-16 66,6', C.orange, 10),
    cel(ellipse(side * 58, 2, 18, 20), '#FFF3A8'),
  );
/** It cannot be turned off. */
const shower = stack(
  rod('M196,170V0H40', '#C9C3D6', 12, { line: 4 }),
  cel('M-44,30Q-30,-14 10,-14T64,30z', '#C9C3D6'),
  line('M-34,46L-44,130M-8,46L-12,140M18,46L20,140M44,46L52,130', '#7FD0F5', 8, { dash: '26 16' }),
);
/** What the puddle gives: somebody has been looking for it. */
const RUBBER = '#F2724E';
/**
 * The same drawing is the catch of the puddle and, at 1.3, the thing 77 that stops the leak. It
 * shares RUBBER with the picture of the plug in its place, so the player can tell it is the same
 * one. The top ellipse is as wide as the body and goes over it to hide the flat upper edge.
 */
const plug = stack(
  line('M0,-24Q-6,-60 24,-58T60,-44T76,-14', '#3D2436', 12),
  line('M0,-24Q-6,-60 24,-58T60,-44T76,-14', '#E4E0F0', 7, { dash: '1 9' }),
  cel('M-42,-6L-33,16Q0,30 33,16L42,-6z', RUBBER),
  cel(ellipse(0, -6, 42, 15), '#FF9E7E'),
  line(ellipse(0, -16, 9, 10), '#3D2436', 10),
  line(ellipse(0, -18, 9, 10), '#FFC94A', 5),
);
/** Until it is found, the bath runs out at the front. */
const leak = stack(
  fill(ellipse(-96, 112, 96, 20), '#7FD0F5'),
  line('M0,0Q-62,4 -84,106', '#3D2436', 31),
  line('M0,0Q-62,4 -84,106', '#7FD0F5', 22),
  line('M-10,0Q-58,6 -78,92', '#FFFFFF', 5, { dash: '20 14' }),
  cel(ellipse(2, 0, 19, 21), '#4A4763'),
);
/**
 * Handle and blade overlap by 2, from -42 to -40, so no gap opens between them; the point lies
 * just below the origin.
 */
const chisel = stack(cel(roundRect(-11, -96, 22, 56, 8), C.red), cel('M-9,-42H9L10,-8L0,4L-10,-8z', '#C9C3D6'));
/**
 * The stick goes first and starts at 20, while the ice reaches down to 24 and hides its end.
 */
const lolly = stack(
  line('M0,20V50', '#C98A4E', 9),
  cel(roundRect(-20, -40, 40, 64, 18), '#FF8FB0', { inside: line('M-7,-26V8M7,-26V8', '#FFFFFF', 5) }),
);
/** As thick as a mattress, with a collar of fur. */
const padded = stack(
  cel('M-34,-60L-62,-50L-88,30L-58,42L-52,16V74Q0,84 52,74V16L58,42L88,30L62,-50L34,-60z', '#4E7A5A', {
    inside: line('M-52,-8H52M-52,20H52M-52,48H52M-84,8L-56,18M84,8L56,18', '#38593F', 5),
  }),
  line('M0,-40V80', '#2F4A36', 5),
  [-8, 20, 48].map((y) => cel(ellipse(10, y, 5), C.yellow, { line: 2.5 })),
  cel('M-40,-52Q-44,-74 -20,-72Q0,-62 20,-72Q44,-74 40,-52Q26,-30 0,-24Q-26,-30 -40,-52z', '#E0BE94', { line: 4.5 }),
);
/**
 * The width is that of the upper edge; the lower one is 16 wider, so a rug of 120 runs from -60 to
 * 60 above and from -68 to 68 below. The stripes are drawn twice as wide as needed and trimmed by
 * the outline, so they fit whatever width is given.
 */
const rug = (width: number): Drawing =>
  cel(path`M${-width / 2},-30Q0,-52 ${width / 2},-34L${width / 2 + 8},40Q0,66 ${-width / 2 - 8},36z`, '#B86BA8', {
    inside: line(path`M${-width},-6H${width}M${-width},18H${width}`, '#FFD95E', 6),
  });

/**
 * Legs and boots share a colour so that they read as one piece. Spread it after a look, as its
 * outfit has to replace the one in there. The boot in catch1 repeats #4F7A5A by hand.
 */
const waders = { outfit: 'dungarees', colour: '#8FB07A', legs: '#4F7A5A', boots: '#4F7A5A' } as const;
/**
 * The bare look, with neither pose nor mood, so that the seat, the rim and the banner can add
 * their own. A new wears list replaces this one instead of adding to it, which is why the goatee
 * is repeated wherever he gets his straw hat.
 */
const GU: PersonOptions = { age: 'old', hair: 'bald', outfit: 'vest', wears: ['goatee'] };
/**
 * The tee is what he wears until 75 puts the waders on him; at the rim they are spread over this
 * look.
 */
const HAN: PersonOptions = { strong: true, hair: 'crew', outfit: 'tee' };
/**
 * No later picture gives him another wears list, so the moustache stays on at the well and at the
 * rim.
 */
const WEI: PersonOptions = { hair: 'receding', outfit: 'checked', wears: ['moustache'] };
/**
 * He keeps trunks and glasses at the rim too, where just the mood is added.
 */
const QIU: PersonOptions = { hair: 'spiky', outfit: 'trunks', wears: ['glasses'] };
/**
 * Her green goes with the tee. The winter coat needs its own #4E7A5A next to the outfit, or it
 * would come out in this colour; that value is repeated in 11, in the ice, at the rim and in the
 * padded coat of the tray.
 */
const MENG: PersonOptions = { sex: 'f', hair: 'curly', hairColour: 'red', outfit: 'tee', colour: '#5CB85C' };

/**
 * The pose of the three who sit facing left. The side set here is also what inFist reads to mirror
 * a rod, so changing it turns both the person and what they hold.
 */
const sits = { pose: 'sit', side: 'left', armsDo: ['give', 'give'], shadow: false } as const;
/**
 * Given to dressUp and to fishingRod alike, so the rod is worked out for the very pose he is drawn
 * in. Change the pose here, not in one of the calls.
 */
const gu = { ...GU, ...sits, mood: 'calm' } as const;
/**
 * He stands and looks left by look alone. Having no side, he would get an unmirrored rod from
 * inFist.
 */
const han = { ...HAN, armsDo: ['give', 'hips'], mood: 'smug', look: -1, shadow: false } as const;
/**
 * He has his rod from the start, through holds; the bell is then placed at its tip with the same
 * look and cast, and would hang in the air if one of them differed.
 */
const wei = { ...WEI, ...sits, mood: 'doubt' } as const;
/**
 * The left arm gives, for the rod, and the right one is up because the umbrella goes into that
 * hand.
 */
const qiu = { ...QIU, pose: 'sit', armsDo: ['give', 'up'], mood: 'happy', look: -1, shadow: false } as const;
/**
 * The base of both her figure at the freezer and the frozen one, which keeps the seat and the arms
 * and replaces outfit, colour and mood.
 */
const meng = { ...MENG, ...sits, mood: 'scared' } as const;

/**
 * A single mitten; pairs are made by adding a mirrored copy, so the thumb side changes with it.
 * The red is the same as the gloves she has on in the ice.
 */
const mitt = cel('M-24,-4Q-26,-26 -2,-26Q24,-26 24,0Q22,24 -2,24Q-24,22 -24,-4z', '#E8455E', {
  inside: line('M-14,-10h22', '#FFB3C0', 5),
});

/** What somebody holds who looks to the left is mirrored. */
const inFist = (look: PersonOptions, cast: Angling) => at(fishingRod(look, cast), 0, 0, { flip: look.side === 'left' });

/** Who leans over the edge, as they fished; with the colour of their rod. */
const ROUND = [
  ['han', '大韩', '#E8455E', { ...HAN, ...waders, wears: ['sunglasses'], mood: 'shock' }],
  ['meng', '孟姐', '#F2A93B', { ...MENG, outfit: 'winter', colour: '#4E7A5A', mood: 'shock' }],
  ['gu', '老顾', '#8FBF5A', { ...GU, wears: ['goatee', 'strawHat'], mood: 'laugh' }],
  ['qiu', '小邱', '#3FA7D6', { ...QIU, mood: 'shock' }],
  ['wei', '魏叔', '#B5713F', { ...WEI, mood: 'laugh' }],
] as const satisfies readonly (readonly [keyof typeof DRAIN_SIDES, string, string, PersonOptions])[];
/**
 * The view up from the drain, built from back to front. Rods and lines come first, then a dark
 * sheet over the whole screen with a round hole of radius DRAIN, cut by the evenodd rule, so that
 * the rods show just inside the hole. The stone ring lies on the sheet: its light stroke of 44
 * around DRAIN + 22 covers DRAIN to DRAIN + 44, and the dark one of 56 adds 6 at both edges.
 */
const rim = stack(
  ROUND.map(([key, , colour]) => {
    // The same table places the people in round, which keeps a rod next to its owner.
    const angle = DRAIN_SIDES[key];
    // The rod is turned 29 degrees away from its owner so that it isn't hidden by the body. It
    // starts 10 outside the hole, where the sheet covers its end, and its tip lies 176 from the
    // middle.
    const [[x, y], [tipX, tipY]] = [inDrain(angle + 29, DRAIN + 10), inDrain(angle + 29, 176)];
    return stack(line(path`M${tipX},${tipY}L500,790`, '#6B6488', 5), rod(path`M${x},${y}L${tipX},${tipY}`, colour, 9));
  }),
  {
    ...fill('M0,0H1000V1750H0z', '#2E2947'),
    svg: `<path fill-rule="evenodd" fill="#2E2947" d="M0,0H1000V1750H0z${ellipse(DRAIN_X, DRAIN_Y, DRAIN, DRAIN)}"/>`,
  },
  line(ellipse(DRAIN_X, DRAIN_Y, DRAIN + 22, DRAIN + 22), '#3D2436', 56),
  line(ellipse(DRAIN_X, DRAIN_Y, DRAIN + 22, DRAIN + 22), '#8F86A8', 44),
  line(
    Array.from({ length: 24 }, (_, i) => {
      // 24 joints in steps of 15 degrees go round once; they run from the inner to the outer edge
      // of the light stroke.
      const [[x, y], [farX, farY]] = [inDrain(i * 15, DRAIN), inDrain(i * 15, DRAIN + 44)];
      // The pieces are joined into a single path, so the joints are one line to draw.
      return path`M${x},${y}L${farX},${farY}`;
    }).join(''),
    '#3D2436',
    5,
  ),
);
/**
 * Freezes a drawn person; what they wear has to be in the look already.
 */
const iced = (look: PersonOptions) => frozen(person(look));

/**
 * Keys are names that index.ts and the scene use, so renaming one breaks the link. The five waters
 * have a background and a dressUp figure each, counted from 0. catch0 to catch3 are shown by the
 * endings 1 to 4; the fifth hides her figure and shows ice instead. Numbers inside dressUp are
 * things as worn, those at the top level the same things in the tray, such as a rod card for a
 * rod. 17 and 21 both go to her left hand.
 */
export default pictures('f22205', {
  bg0: scene(
    place('lane.wall', { things: 'none', without: ['board'] }),
    put(paving(520), 0, 0),
    // They were there before him.
    put(stillCat('sit', { coat: '#F5A04A', mood: 'calm' }), 250, 576),
    put(stillCat('sit', { coat: '#8F89A3', mood: 'talk' }), 366, 570),
    put(stillCat('sit', { coat: '#FFF6E3', mood: 'laugh' }), 480, 572),
    // Who shall hear a fish in this?
    put(at(words('喵', 40), 0, 0, { turn: -10 }), 366, 366),
    put(at(words('喵！', 50), 0, 0, { turn: 8 }), 486, 362),
    put(skyPuddle(), 430, 640),
  ),
  bg1: scene(place('square', { things: 'none' }), put(wadingFountain('back'), 490, 540)),
  bg2: scene(place('village', { things: 'none', time: 'night' }), put(wideWell('back'), 470, 500)),
  bg3: scene(place('bathroom', { things: 'none' }), put(shower, 550, 196)),
  bg4: scene(
    place('shop', { things: 'furniture' }),
    put(iceFreezer(), 500, 520),
    put(fill(roundRect(-50, -20, 100, 40, 4), '#F7F5FF'), 500, 706),
    put(at(words('冰鲜', 30, { colour: '#3F86D6' }), 0, 0), 264, 706),
    put(stool({ width: 90 }), 640, 512),
  ),
  closed,
  bricks,
  frog: stack(cel(ellipse(0, 22, 50, 24), '#A8CC1E'), prop('frog', 84, { y: -14 })),
  ripple: stack(
    fill('M-60,0Q0,-14 60,0L44,16Q0,24 -44,16z', '#7FD0F5'),
    line('M-64,2Q0,-12 64,2M-44,14Q0,4 44,14', '#FFFFFF', 5),
  ),
  ...dressUp('p0', '老顾', gu, { 6: ['leftHand', fishingRod(gu, SEATS.gu)], 7: 'strawHat' }),
  6: rodCard('bamboo'),
  ...dressUp('p1', '大韩', han, { 3: ['leftHand', fishingRod(han, SEATS.han)], 23: 'sunglasses', 75: waders }),
  3: rodCard('long'),
  basin: wadingFountain('front'),
  ...dressUp(
    'p2',
    '魏叔',
    { ...wei, holds: [inFist(wei, SEATS.wei), undefined] },
    {
      14: ['leftHand', at(prop('bell', 54), ...fromHand(wei, SEATS.wei, SEATS.wei.tip))],
      15: ['lap', at(rug(120), -20, 0)],
      19: ['hair', at(strap(-1), 0, 44)],
    },
  ),
  14: prop('bell', 70),
  19: stack(
    line('M-50,10Q0,-14 50,10', '#3D2436', 18),
    line('M-50,10Q0,-14 50,10', C.orange, 10),
    cel(ellipse(0, 0, 20), '#FFF3A8'),
  ),
  shaft: wideWell('front'),
  ...dressUp('p3', '小邱', qiu, {
    1: ['leftHand', fishingRod(qiu, SEATS.qiu)],
    10: [
      'rightHand',
      stack(
        at(prop('umbrella', 236, { x: -12, y: -82 }), 0, 0, { turn: -24 }),
        cel(ellipse(0, 0, 14), '#FBCBA6', { line: 4.5 }),
      ),
    ],
  }),
  10: prop('umbrella', 84),
  1: rodCard('reel'),
  tub: at(bathtub({ width: 400 }), 0, 0, { scale: 1.5 }),
  ...dressUp(
    'p4',
    '孟姐',
    { ...meng, beams: 'smug' },
    {
      11: { outfit: 'winter', colour: '#4E7A5A' },
      17: ['leftHand', fishingRod(meng, SEATS.meng)],
      21: ['leftHand', mitt],
    },
  ),
  17: rodCard('ice'),
  11: padded,
  21: row([mitt, at(mitt, 0, 0, { flip: true })], 8),
  5: stool({ width: 100 }),
  20: can,
  2: hush,
  9: row([coin('', 50), coin('', 50), coin('', 50)], 0),
  12: prop('net-with-handle', 130),
  8: deckChair(),
  13: prop('peanuts', 70),
  4: prop('duck', 90),
  leak,
  // It is where it belongs, and cannot get lost again.
  plugged: stack(
    line('M0,-8Q-10,-64 26,-104', '#3D2436', 12),
    line('M0,-8Q-10,-64 26,-104', '#E4E0F0', 7, { dash: '1 9' }),
    cel(ellipse(0, 0, 30), RUBBER),
    cel(ellipse(0, 0, 19), '#FF9E7E', { line: 3 }),
    line(ellipse(0, 0, 8), '#FFC94A', 5),
  ),
  77: at(plug, 0, 0, { scale: 1.3 }),
  16: steaming(prop('teacup-without-handle', 70)),
  18: chisel,
  22: lolly,
  ice: creature('孟姐', iced({ ...meng, outfit: 'winter', colour: '#4E7A5A', mood: 'shock', gloves: '#E8455E' })),
  pigeon: prop('dove', 84),
  price: note(['活鱼', '5元'], { width: 84, height: 84 }),
  catch0: plug,
  catch1: stack(prop('fish', 84, { turn: 70, y: -24 }), cel(roundRect(-36, 0, 72, 46, 8), '#4F7A5A')),
  catch2: stack(line('M0,-70V-20', '#6B6488', 5), row([mitt, at(mitt, 0, 0, { flip: true })], 4)),
  catch3: prop('blowfish', 110),
  yard: ownScreen(
    '#8FD8FF',
    fill(ellipse(430, 720, 90, 34) + ellipse(490, 696, 70, 40) + ellipse(560, 724, 80, 30), '#FFFFFF'),
  ),
  rim,
  round: stack(
    ROUND.filter(([key]) => key !== 'gu').map(([key, , , look]) => {
      // The point at the edge this person leans over, 228 from the middle in their direction. The
      // old man is filtered out because he is a picture of his own, though his rod is still in
      // rim.
      const [x, y] = inDrain(DRAIN_SIDES[key], 228);
      // People tilt by 0.62 of their angle, as the full angle would lay those at the sides flat:
      // 90 degrees becomes about 56.
      const lean = DRAIN_SIDES[key] * 0.62;
      // A unit vector along the tilt, in radians for the sine and cosine. Without a tilt it is 0,
      // 1, straight down.
      const [footX, footY] = [Math.sin((lean * Math.PI) / 180), Math.cos((lean * Math.PI) / 180)];
      // The bust is set back 205 along that vector and turned by the same tilt, so the head points
      // at the edge. For an angle of 90 that is about 170 to the right and 115 down, turned by
      // -56.
      return at(bust({ ...look, shadow: false }), x + footX * 205, y + footY * 205, { scale: 1.1, turn: -lean });
    }),
  ),
  gu: creature('老顾', bust({ ...GU, wears: ['goatee', 'strawHat'], mood: 'laugh', shadow: false })),
  boot: stack(
    prop('frog', 96, { x: -46, y: -132 }),
    prop('hiking-boot', 240),
    [-30, 24, 66].map((x, i) => prop('droplet', 26, { x, y: 126 + (i % 2) * 26 })),
  ),
  banner: card.whole(
    '#8FCFB8',
    stack(
      at(skyPuddle(), 0, 0, { scale: 0.7 }),
      at(bricks, 120, -6),
      at(person({ ...gu, wears: ['goatee', 'strawHat'], holds: [inFist(gu, SEATS.gu), undefined] }), 120, -6, {
        scale: 0.9,
      }),
      prop('frog', 100, { x: -196, y: -10 }),
    ),
    { scale: 0.46, y: 158 },
  ),
});
