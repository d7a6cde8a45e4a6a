/** Size forty-five, and the sound of water on a Thursday afternoon. */
import {
  at,
  bust,
  C,
  cast,
  cel,
  clipTo,
  clothes,
  coffeeTable,
  crock,
  type Drawing,
  ellipse,
  fill,
  fishingFloat,
  fishingRod,
  fit,
  fridge,
  guest,
  headOf,
  headwear,
  INK,
  LOOKS,
  line,
  live,
  monitor,
  overEdge,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  rod,
  roundRect,
  scene,
  shade,
  sofa,
  stack,
  stool,
  wallShadow,
  words,
} from '../../../../kit/index.ts';

/** A pair from above: nobody could take them for small ones. */
const slippers = (width: number) =>
  at(
    stack(
      [-32, 32].map((x) =>
        at(
          stack(
            cel('M-20,-62Q0,-76 20,-62Q32,-20 22,52Q0,72 -22,52Q-32,-20 -20,-62z', '#8FB4F0'),
            cel('M-30,-30Q0,-54 30,-30L29,10Q0,-14 -29,10z', '#3F6FC8'),
          ),
          x,
          0,
          { turn: x / 5 },
        ),
      ),
    ),
    0,
    0,
    { scale: width / 130 },
  );
/**
 * The remainders scatter the nine scales without chance, so they lie the same way each time. 23 *
 * i leaves only 0 or 23, which makes two rows: even i at y -23, odd i at 0. For i = 3, x is 111 %
 * 90 - 45 = -24.
 */
const scales = stack(
  Array.from({ length: 9 }, (_, i) =>
    cel(ellipse(((i * 37) % 90) - 45, ((i * 23) % 46) - 23, 11, 8), i % 2 ? '#BFE3F2' : '#9FD0E8', { line: 3 }),
  ),
);
/**
 * The stem stops at -24 and 24, so the ball of radius 26 covers its inner ends. The ball sits on
 * the zero point, so turning it into a nose does not move it.
 */
const float = stack(
  line('M0,-52V-24M0,24V50', '#3D2436', 6),
  cel(ellipse(0, 0, 26), '#FFFFFF'),
  cel('M-26,0A26,26 0 0 1 26,0z', '#E0453A'),
);
const brushes = stack(
  prop('toothbrush', 74, { turn: -20, x: -16, y: -34 }),
  prop('toothbrush', 84, { turn: 16, x: 20, y: -40 }),
  cel('M-30,-12H30L24,44H-24z', '#FF9FB8'),
);
/** Half a plate of them: the other half is eaten. */
const peanuts = stack(
  cel(ellipse(0, 8, 58, 20), '#FFFFFF'),
  [
    [-34, 2, 20],
    [-14, -6, -30],
    [-20, 10, 70],
    [4, 4, 10],
  ].map(([x = 0, y = 0, turn]) => prop('peanuts', 30, { x, y, turn })),
);
/**
 * The worms come after the pot, so they hang out over its front. The ink dots sit by the ends of
 * the rods, such as (-18, 23) by (-18, 24): move an end and its dot has to go along.
 */
const worms = stack(
  cel(ellipse(0, -12, 40, 12), '#6B4632'),
  cel('M-42,-12Q0,6 42,-12L36,32H-36z', '#8FD6C4'),
  // Thin ones, in a tangle, and each has a head.
  rod('M-28,-16Q-36,-44 -12,-38Q14,-30 2,-16Q-14,-4 -24,8Q-30,22 -18,24', '#F5A3AE', 6, { line: 3 }),
  rod('M26,-16Q34,-42 10,-42Q-18,-40 -6,-20Q10,-2 20,2Q30,10 18,20', '#F5A3AE', 6, { line: 3 }),
  rod('M-8,-14Q8,-30 22,-28Q44,-24 42,-4', '#F5A3AE', 6, { line: 3 }),
  fill(ellipse(-18, 23, 2) + ellipse(18, 19, 2) + ellipse(42, -6, 2), INK),
);
const shirt = stack(
  cel('M-84,-46L-30,-62Q0,-44 30,-62L84,-46L96,10L62,18V66H-62V18L-96,10z', '#7FA3D9', {
    inside: stack(line('M0,-50V64', '#5E82BA', 5), line('M-62,-30V60M62,-30V60M-30,-54V62M30,-54V62', '#9FC0EC', 6)),
  }),
);
/**
 * From back to front. The water ends at 46, just where the sky does (-50 + 96), and the line drops
 * to 22, which is 12 below the surface.
 */
const fishing = stack(
  cel(roundRect(-88, -62, 176, 122, 10), '#43365C'),
  fill(roundRect(-76, -50, 152, 96, 5), '#8FD3F2'),
  fill('M-76,10H76V46H-76z', '#3FA0C4'),
  at(bust({ wears: ['strawHat'], mood: 'sleep' }, 20), -20, 20, { scale: 0.42 }),
  line('M0,-4L56,-24V22', '#3D2436', 4),
);
/**
 * Shared so that things match: the joints are a shade of TILE, and the doors and the open closet
 * are both made of WOOD.
 */
const [TILE, WOOD] = ['#BFE6E2', '#C98F6A'];

/** As long as an arm, and in a good mood. */
const carp = (colour: string = C.orange) =>
  stack(
    cel('M46,-4L84,-34Q76,0 86,30z', colour, { line: 5 }),
    cel('M-74,2Q-50,-38 0,-34Q44,-28 58,0Q44,30 0,34Q-50,36 -74,2z', colour, {
      line: 5,
      inside: stack(
        fill('M-20,-40Q10,-20 -6,4Q20,10 30,-40z', '#FFFFFF'),
        fill('M-74,10Q-20,50 60,20V50H-74z', '#FFE9D6'),
      ),
    }),
    cel('M-8,4Q14,6 20,24Q-2,28 -12,16z', colour, { line: 4 }),
    fill(ellipse(-46, -6, 7), INK),
    fill(ellipse(-48, -9, 2.5), '#FFFFFF'),
    line('M-74,4Q-64,12 -56,8', INK, 4),
  );
/**
 * x, y and turn of each fish. The order matters too: i % 3 picks the colour and an odd i flips the
 * fish, so the fourth one (i = 3) is orange and flipped.
 */
const SHOAL: readonly [number, number, number][] = [
  [-118, -18, -50],
  [-66, -34, 18],
  [-10, -20, -24],
  [52, -36, 30],
  [112, -20, 64],
];
/** One wall of a bathroom and everything that should not be in it. */
const bathroom = (...more: readonly (Drawing | Drawing[])[]) =>
  ownScene(
    fill(path`M0,0H1000V780H0z`, TILE),
    line(
      Array.from({ length: 13 }, (_, i) => path`M${i * 82},0V640`).join('') +
        Array.from({ length: 8 }, (_, i) => path`M0,${i * 82}H1000`).join(''),
      shade(TILE, 0.1),
      4,
    ),
    cel('M-20,640H1020V800H-20z', '#8FB9C9', { line: 5 }),
    fill('M200,700Q330,660 520,690T800,720Q700,770 500,760T200,740z', '#D6F4FF', { opacity: 0.8 }),
    ...more,
  );
/**
 * The zero point is the middle of the rim, not the foot: placed at y 510, the tub stands at 510 +
 * 180 = 690, on the floor that starts at 640.
 */
const tub = stack(
  cel('M-170,0H170Q166,150 120,180H-120Q-166,150 -170,0z', '#FFFFFF', { shade: '#D5DDEC' }),
  cel(roundRect(-184, -22, 368, 40, 20), '#FFFFFF'),
);
/**
 * In bathroom coordinates, unlike the tub. The curtain is placed at 324 and reaches 210 up, so its
 * cloth starts at 114, right at this rail.
 */
const rail = rod('M200,112H560', '#C9D3E6', 8);
/**
 * Zero is the middle of the foot. For 240 by 510 the frame runs from -120 to 120, the dark back
 * stays 14 inside it, and the rail lies at -510 + 34 = -476.
 */
const inside = (width: number, height: number) =>
  stack(
    cel(path`M${-width / 2},${-height}H${width / 2}V0H${-width / 2}z`, WOOD),
    fill(path`M${-width / 2 + 14},${-height + 14}H${width / 2 - 14}V-14H${-width / 2 + 14}z`, '#5A3A3E'),
    line(path`M${-width / 2 + 14},${-height + 34}H${width / 2 - 14}`, '#C9D3E6', 9),
  );
/**
 * Zero is the lower left corner, and knob is counted from the left edge, so the caller picks the
 * side it sits on.
 */
const leaf = (width: number, height: number, knob: number) =>
  cel(path`M0,${-height}H${width}V0H0z`, WOOD, {
    inside: stack(
      line(roundRect(16, -height + 18, width - 32, height - 36, 8), shade(WOOD, 0.18), 7),
      cel(ellipse(knob, -height * 0.46, 12), '#FFE08A', { line: 5 }),
    ),
  });
/**
 * The left door is moved by its own width, so the two meet at 0, with knobs at -112 + 92 = -20 and
 * at 20. Together they are 224 by 500, slightly less than the open closet of 240 by 510 that takes
 * their place.
 */
const closet = stack(at(leaf(112, 500, 92), -112, 0), leaf(112, 500, 20));
/**
 * The shadow goes in before the fold lines, so that the folds run over it and it looks cast on the
 * cloth. Zero is the middle of the cloth, not the top.
 */
const folds = (shadow: Drawing) =>
  cel(
    'M-176,-210H176Q166,0 180,206Q136,222 100,206Q60,222 30,206Q-10,222 -50,206Q-90,222 -120,206Q-150,220 -180,206Q-166,0 -176,-210z',
    '#F7E3A6',
    {
      inside: stack(
        shadow,
        line(
          'M-104,-200Q-96,0 -108,200M-30,-200Q-22,0 -32,200M40,-200Q48,0 38,200M110,-200Q118,0 108,200',
          '#D9B96A',
          5,
        ),
      ),
    },
  );
/**
 * Pole, netting, hoop: each covers the end of the one before. Zero lies on the pole, 40 above its
 * lower end, and the net is held both in the shadow and by ke.
 */
const net = stack(
  rod('M0,40V-150', '#C98F6A', 7, { line: 3.5 }),
  cel('M-56,-190Q-40,-110 0,-104Q40,-110 56,-190z', '#FFFFFF', { line: 5 }),
  line(ellipse(0, -190, 56, 16), INK, 9),
);
/** What falls on the curtain: somebody, a net, and somebody who jumps. */
const busy = stack(
  at(
    wallShadow(
      person({ ...LOOKS.xuKe, armsDo: ['stand', { to: [128, 236] }], holds: [undefined, net], shadow: false }),
      1,
      '#6A4A5E',
    ),
    -36,
    290,
    { scale: 0.92 },
  ),
  at(wallShadow(carp(), 1, '#6A4A5E'), -128, 40, { turn: 60, scale: 0.6 }),
);
/**
 * At 2.1 the shadow is three and a half times the 0.6 that the fish has in busy.
 */
const grown = stack(
  at(wallShadow(carp(), 1, '#6A4A5E'), 6, 40, { scale: 2.1, turn: 8 }),
  at(wallShadow(carp(), 1, '#6A4A5E'), 60, -130, { turn: -24 }),
);
/**
 * Both of his pictures give this to guest and to fishingRod alike, so the rod is worked out for
 * the same pose as the arms.
 */
const dad: PersonOptions = {
  age: 'old',
  hair: 'receding',
  outfit: 'vest',
  wears: ['strawHat'],
  mood: 'wink',
  pose: 'sit',
  armsDo: [{ to: [-70, 190] }, { to: 'mouth' }],
  look: -1,
};
/**
 * at and scale repeat those of the dad actor in scene.ts, so a change there has to be made here
 * too. The line ends at (506, 366), in front of the curtain. The points are readonly through the
 * const, which is why they are spread into new arrays for fishingRod.
 */
const ROD = { at: [696, 690], scale: 1.1, tip: [510, 166], end: [506, 366] } as const;
/** He who came to find somebody out hangs on the hook himself. */
const CATCH = { at: [704, 716], scale: 1.26, tip: [446, 4], end: [446, 230] } as const;
/** His own feet, from the front. */
const onFeet = stack(
  [-58, 58].map((x) =>
    at(
      stack(
        cel(ellipse(0, 0, 58, 20), '#8FB4F0'),
        cel(
          ellipse(-26, -14, 13, 15) + ellipse(-4, -13, 11, 13) + ellipse(15, -12, 10, 12) + ellipse(31, -10, 8, 10),
          '#FBCBA6',
          {
            line: 4,
          },
        ),
        cel('M-56,0Q-58,-82 0,-84Q58,-82 56,0L42,-2Q36,-38 0,-38Q-36,-38 -42,-2z', '#3F6FC8'),
        at(words('45', 32, { colour: '#FFFFFF' }), 0, -60),
      ),
      x,
      0,
    ),
  ),
);
/** One of them is enough for him: he stands between sole and strap. */
const sole = cel('M-62,-48Q0,-62 62,-48Q88,0 72,44Q0,70 -72,44Q-88,0 -62,-48z', '#8FB4F0', { shift: [0, -12] });
/**
 * Shares its zero point with the sole, so the two fit only at the same place and scale, such as
 * 500, 650 and 2 in the flood.
 */
const strap = stack(
  cel('M-92,8Q0,-40 92,8L84,44Q0,8 -84,44z', '#3F6FC8'),
  at(words('45', 32, { colour: '#FFFFFF' }), 0, 4),
);
const weight = stack(
  cel(roundRect(-74, -34, 148, 70, 18), '#FF9FB8', { shift: [0, -10] }),
  cel(roundRect(-40, -26, 80, 34, 10), '#FFF6E3', { line: 4 }),
  at(words('呼……', 24), 0, -9),
);
/**
 * The middle thread starts lower because the cord sags there. For i = 1 it runs from 12 to 50, and
 * its float is placed 14 further down, at 64.
 */
const washing = stack(
  line('M-110,-6Q0,26 110,-6', INK, 6),
  [-110, 110].map((x) => cel(ellipse(x, -6, 9), '#F2C14E', { line: 4 })),
  [-70, -14, 44].map((x, i) =>
    stack(
      line(path`M${x},${8 + (i % 2) * 4}V${42 + i * 8}`, '#8F89A3', 4),
      at(fishingFloat(), x, 56 + i * 8, { scale: 1.5 }),
    ),
  ),
);
/**
 * A card of 320 by 216. The four clues in scene.ts stand 332 apart across and 228 down, which
 * leaves 12 between the cards both ways; a larger card would need new spots.
 */
const item = (thing: Drawing, text: string) =>
  stack(
    cel(roundRect(-160, -108, 320, 216, 16), '#FFFFFF', { line: 4 }),
    at(thing, 0, -22, { scale: 1.16 }),
    at(words(text, 32, { colour: '#E0453A' }), 0, 82),
  );
/**
 * Only the page, as the cards are clues of their own. The bar ends at 142, above the first cards,
 * which start at 272 - 108 = 164.
 */
const orders = ownScene(
  '#FFE9D6',
  fill('M0,0H1000V142H0z', '#FF8FB0'),
  at(words('许可的订单', 42, { colour: '#FFFFFF' }), 500, 108),
);
const partition = (width: number) =>
  cel(path`M${-width / 2},-330H${width / 2}V0H${-width / 2}z`, '#7FA3D9', {
    inside: line(path`M${-width / 2},-300H${width / 2}`, '#5E82BA', 8),
  });
/**
 * The label stands on the right because bgdesk lays the slippers over the left of the monitor
 * afterwards.
 */
const cart = stack(
  fill('M-262,-150H262V150H-262z', '#FFE3EC'),
  fill('M-262,-150H262V-92H-262z', '#FF8FB0'),
  prop('package', 48, { x: -190, y: -118, line: 3 }),
  at(words('45码', 58, { colour: '#E0453A' }), 176, 24),
);
/** Two would have room in them. */
const nightclothes = (size: number) =>
  fit(clothes({ weight: 1.2, outfit: 'pyjamas', colour: '#8FB8E8' }, 'flat', 'top'), size, size);

/** Whom he imagines, as far as the cloud reaches. */
const imagined = (drawing: Drawing) => clipTo(at(drawing, 0, 178, { scale: 0.92 }), ellipse(0, -104, 127, 115));
/**
 * One description for the man and for the hair and hat added later, so that these fit his head. He
 * starts bald, and rival5 overrides just the hair and its colour.
 */
const suitor: PersonOptions = { hair: 'none', outfit: 'suit', colour: '#8F7FB0', mood: 'smug', pose: 'hips' };
const rival = stack(
  [
    [14, 24, 15],
    [6, 48, 8],
  ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), '#FFFFFF', { line: 5 })),
  fill(ellipse(0, -104, 130, 118), '#FFF3C4'),
  imagined(person({ ...suitor, shadow: false })),
  line(ellipse(0, -104, 130, 118), INK, 6),
);

/**
 * scene.ts asks for these by key, 1 to 9 are also the ids of the clues, and each scene in index.ts
 * has its bg picture, so a key can only be renamed together with its uses.
 */
export default pictures('f22186', {
  rival,
  /** What does not fit his feet fits his head. */
  ears: slippers(112),
  nose: at(float, 0, 0, { turn: 90, scale: 0.62 }),
  // Each trace adds to him: hair like the brush, the boss's moustache, a suit that glitters, and at last a hat.
  rival5: imagined(headOf({ ...suitor, hair: 'spiky', hairColour: '#9B78F0' })),
  rival6: imagined(
    at(
      cel('M0,-6C-18,-22 -42,-2 -58,-22C-56,12 -20,20 0,6C20,20 56,12 58,-22C42,-2 18,-22 0,-6z', '#8F89A3', {
        line: 4.5,
      }),
      0,
      -290,
      { scale: 0.62 },
    ),
  ),
  rival7: imagined(
    stack(
      Array.from({ length: 28 }, (_, i) => {
        // Seven to a row, so 28 make four rows.
        const row = Math.floor(i / 7);
        // Odd rows are pushed by 11, about half the step of 21, so they sit in the gaps like
        // scales. For i = 8, x is -69 + 21 + 11 = -37 and y is -232 + 17 = -215.
        return cel(
          ellipse(-69 + (i % 7) * 21 + (row % 2) * 11, -232 + row * 17, 12, 9),
          i % 2 ? '#D6F4FF' : '#8FD0EA',
          {
            line: 3,
          },
        );
      }),
    ),
  ),
  rival9: imagined(headwear('strawHat', suitor)),
  bgdesk: scene(
    place('officeFloor.desks', { time: 'day' }),
    put(overEdge(partition(560), [{ ...LOOKS.boss, mood: 'doubt', look: -1 }], { up: 0.7 }), 660, 640),
    put(cel('M-20,640H1020V800H-20z', '#C98F6A', { line: 5 }), 0, 0),
    put(monitor(cart, { width: 360 }), 398, 500),
    // No screen is large enough for them.
    put(at(slippers(268), 0, 0, { turn: -8 }), 336, 478),
    put(
      cel('M-130,-26H130L148,28H-148z', '#FFF6E3', {
        inside: line('M-112,-10H112M-122,10H-76M-50,10H60M86,10H122', '#B9B2CC', 9, { dash: '18 9' }),
      }),
      390,
      734,
    ),
    put(prop('teacup-without-handle', 74), 250, 676),
  ),
  bgorders: orders,
  bghush: ownScene(
    fill(path`M0,0H1000V780H0z`, '#3D2A3A'),
    line('M0,110H1000', '#C9D3E6', 12),
    at(clothes({ outfit: 'coat' }, 'hanger'), 330, 110),
    // Who else has gone in there keeps his hat on.
    fill(
      'M520,800V360Q530,310 580,304Q540,280 546,226Q560,180 610,180Q660,180 674,226Q680,280 640,304Q690,310 700,360V800z',
      '#5A4468',
    ),
    at(headwear('strawHat'), 610, 584, { scale: 1.1 }),
    [588, 632].map((x) => stack(fill(ellipse(x, 240, 15, 18), '#FFFFFF'), fill(ellipse(x - 5, 244, 7), INK))),
    at(
      person({ ...LOOKS.xuKe, mood: 'scared', armsDo: ['phone', 'stand'], holds: [prop('mobile-phone', 70)], look: 1 }),
      450,
      860,
      { scale: 1.5 },
    ),
    at(leaf(260, 900, 232), 0, 820),
    at(leaf(300, 900, 26), 720, 820),
  ),
  bgboss: scene(
    place('officeFloor.desks', { time: 'day' }),
    put(cast('chengNuo', { side: 'left', pose: 'run', mood: 'happy' }), 380, 730, { scale: 1.05 }),
    put(
      cast('boss', {
        armsDo: [{ to: [-140, 262] }, 'give'],
        mood: 'smug',
        look: -1,
        holds: [undefined, at(item(words('明天', 60), '的班'), 0, -40, { scale: 0.42 })],
      }),
      540,
      740,
      { scale: 1.1 },
    ),
    put(
      stack(
        [0, 1, 2, 3, 4].map((i) =>
          cel(roundRect(-90 + (i % 2) * 8, -40 - i * 26, 176, 26, 4), i % 2 ? '#FFF6E3' : '#FFFFFF', { line: 4 }),
        ),
        at(bust({ hair: 'spiky', mood: 'sick', wears: ['glasses'] }, 10), 0, -130, { scale: 0.9 }),
      ),
      730,
      800,
    ),
  ),
  bgflat: ownScene(
    fill(path`M0,0H1000V780H0z`, '#CFEBD9'),
    Array.from({ length: 9 }, (_, i) => fill(path`M${i * 120},0h60V500h-60z`, '#C2E2CE')),
    cel('M-20,500H1020V800H-20z', '#E8B27A', { line: 5 }),
    line('M0,580H1000M0,680H1000M240,500V580M620,580V680M420,680V780', '#C98F5A', 5),
    at(fridge({ width: 130, height: 270, open: true }), 232, 530),
    at(sofa({ width: 330 }), 470, 560),
    cel('M690,506V170H824V506z', '#FFF6E3', { inside: fill('M704,184H810V506H704z', '#8FB9C9') }),
    fill('M676,514Q760,494 850,516Q800,548 700,536z', '#D6F4FF'),
    at(coffeeTable({ width: 200 }), 420, 680),
  ),
  bgbath: bathroom(rail, at(tub, 380, 510)),
  bgflood: scene(
    place('stairs.lift', { time: 'day', open: ['lift'] }),
    put(fill('M0,520Q120,430 260,500T520,500T780,470T1000,520V780H0z', '#4FB0DC'), 0, 0),
    put(line('M0,520Q120,430 260,500T520,500T780,470T1000,520', '#FFFFFF', 16), 0, 0),
    put(carp(), 280, 560, { turn: -30 }),
    put(carp(C.red), 730, 540, { turn: 20, flip: true }),
    put(sole, 500, 650, { scale: 2 }),
    put(cast('chengNuo', { pose: 'up', mood: 'shock', shadow: false }), 500, 664, { scale: 1.05 }),
    put(strap, 500, 650, { scale: 2 }),
    put(fill('M0,690Q160,640 340,690T680,690T1000,680V780H0z', '#7FCBEA'), 0, 0),
    put(carp(C.yellow), 300, 720, { turn: 12 }),
  ),
  bgyears: bathroom(
    rail,
    at(folds(grown), 380, 324),
    at(tub, 380, 510),
    at(closet, 680, 690),
    at(prop('spider-web', 120), 730, 240),
    at(person({ ...LOOKS.chengNuo, hairColour: 'grey', mood: 'sad', pose: 'floor', wears: ['longBeard'] }), 570, 750, {
      scale: 1.05,
    }),
    at(slippers(150), 330, 710),
    at(prop('mushroom', 70), 310, 660),
  ),
  bgcarp: bathroom(
    rail,
    cel('M222,114H278Q274,330 286,540Q266,552 250,540Q232,552 216,540z', '#F7E3A6', {
      inside: line('M238,114V540M260,114V540', '#D9B96A', 5),
    }),
    at(inside(240, 510), 680, 694),
    at(leaf(60, 500, 46), 796, 690),
    at(stool({ width: 110 }), 686, 690),
  ),
  clerk: live('chengNuo', { side: 'left', mood: 'shock', pose: 'point' }),
  nuo: live('chengNuo', { mood: 'doubt', look: -1, pose: 'think' }),
  buyer: live('chengNuo', { mood: 'shock', look: 1, pose: 'think' }),
  entry: stack(
    fill('M-52,-160H52V160H-52z', '#EAFBFF'),
    cel('M-52,-160L-12,-140V176L-52,160z', '#9FD8F2'),
    prop('sweat-droplets', 60, { x: 20, y: -30 }),
  ),
  closet,
  opened: stack(inside(240, 510), at(stool({ width: 110 }), 6, -4)),
  curtain: folds(busy),
  washing,
  weight,
  sole,
  strap,
  ke: live('xuKe', { mood: 'scared', look: 1, armsDo: [{ to: [-96, 250] }, { to: 'mouth' }], holds: [net] }),
  feet: onFeet,
  shoal: stack(
    SHOAL.map(([x, y, turn], i) =>
      at(carp([C.orange, C.red, C.yellow][i % 3]), x, y, { turn, scale: 0.72, flip: i % 2 === 1 }),
    ),
    // It is full to the brim, and over it.
    cel('M-172,8V-22Q-130,-44 -84,-26T6,-26T94,-26T172,-22V8z', '#7FCBEA', { line: 4 }),
    [
      [74, -92],
      [46, -70],
    ].map(([x, y]) => prop('droplet', 26, { x, y, line: 3 })),
    tub,
    cel('M40,-24H150Q156,20 146,60T140,104Q128,118 120,98T106,40Q98,26 90,46T72,74Q60,78 58,50T40,-24z', '#7FCBEA', {
      line: 4,
      inside: line('M66,-14V30M130,-14V74', '#D6F4FF', 7),
    }),
  ),
  dad: guest('许可的爸爸', {
    ...dad,
    holds: [fishingRod(dad, { ...ROD, at: [...ROD.at], tip: [...ROD.tip], end: [...ROD.end], thread: '#6A5A7A' })],
  }),
  angler: guest('许可的爸爸', {
    ...dad,
    holds: [fishingRod(dad, { ...CATCH, at: [...CATCH.at], tip: [...CATCH.tip], end: [...CATCH.end], thread: INK })],
  }),
  sharer: live('chengNuo', {
    mood: 'shock',
    shadow: false,
    armsDo: [{ to: [-44, 176] }, { to: [44, 176] }],
    legsDo: [{ to: [-40, 6] }, { to: [44, 18] }],
    hugs: at(carp(C.red), 0, 0, { scale: 1.3, turn: -14 }),
  }),
  shirt,
  o1: item(slippers(120), '45码'),
  o2: item(nightclothes(130), '加加大'),
  o3: item(crock(120), '二十斤'),
  o4: item(at(float, 0, 0, { scale: 1.3 }), '一盒'),
  1: slippers(90),
  2: nightclothes(84),
  3: crock(90),
  4: float,
  5: brushes,
  6: peanuts,
  7: scales,
  8: fishing,
  9: worms,
  banner: poster(
    '#5FBFB4',
    'rays',
    [
      at(folds(at(wallShadow(carp(), 1, '#6A4A5E'), 30, 30, { scale: 1.5, turn: 24 })), 0, 0, { scale: 0.74 }),
      150,
      -10,
    ],
    [slippers(120), 84, 150],
    [at(carp(), 0, 0, { turn: -70, scale: 0.9 }), 228, 186],
  ),
});
