/** A bridal shop in the lunch break; the staff has just been married under the largest gown of the house. */
import {
  at,
  bunting,
  C,
  cel,
  clipTo,
  door,
  ellipse,
  fill,
  guest,
  LOOKS,
  line,
  live,
  path,
  person,
  pictures,
  place,
  plaque,
  poster,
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

/**
 * The working look, shared by the three who change and by `wife` and `husband` in the ending.
 * Those two spread it before their own `mood`, because the later key wins; the other way round
 * they would stand there calm instead of scared.
 */
const work = { outfit: 'apron', colour: '#E9A23B', mood: 'calm' } as const;
/**
 * Raised by 30 for the hand; the loose picture `broom` at the end lowers it by 30 again, so a
 * change here shifts both.
 */
const broom = at(prop('broom', 150), 0, -30);
/**
 * The pole runs down to 40 and the head begins at 36, so the overlap of 4 leaves no gap between
 * them.
 */
const mop = stack(
  rod('M0,-90V40', '#E3B97E', 8),
  cel('M-36,40H36L46,84L30,74L18,88L4,76L-10,88L-22,74L-44,84z', '#E8F0FA'),
);
/**
 * The keys are what `wear(who, tool, 1)` in `index.ts` asks for, so a renamed tool has to be
 * renamed there as well. All three of the staff get the table because either tool may land with
 * any of them; `groom` adds `kiss` to it.
 */
const tools = {
  broom: ['rightHand', false, at(broom, 6, 10, { scale: 0.9 })],
  mop: ['rightHand', false, at(mop, 4, 30)],
} as const;

/** A gown like a bell, as high as the shop, on its hanger. Origin in the middle of the hem. */
const SKIRT =
  'M-52,-372Q-86,-190 -196,-16Q-172,14 -146,-6Q-120,20 -92,0Q-64,24 -32,4Q0,26 32,4Q64,24 92,0Q120,20 146,-6Q172,14 196,-16Q86,-190 52,-372z';
/**
 * Kept apart from the gown because the banner shows the gown without it. The bar ends at 70 on
 * either side, level with the shoulders of the bodice at -548.
 */
const hanger = rod('M-70,-548Q0,-590 70,-548M0,-574V-600Q16,-616 0,-626', '#C9A227', 9);
/**
 * Painted from back to front: sleeves, bodice, skirt, blossoms, belt. The belt has to come last,
 * since it covers the seam where the bodice ends at -366 and the skirt begins at -372. The
 * blossoms rise a little towards the sides, as the pink line behind them does: at x 27 they sit at
 * about -52, at x 132 at about -61.
 */
const gown = stack(
  cel('M-84,-520Q-112,-470 -96,-430Q-70,-420 -58,-452L-50,-500z', '#FFE1EA'),
  cel('M84,-520Q112,-470 96,-430Q70,-420 58,-452L50,-500z', '#FFE1EA'),
  cel('M-72,-548Q-34,-494 0,-494Q34,-494 72,-548L84,-516Q56,-440 52,-366H-52Q-56,-440 -84,-516z', '#FFE1EA', {
    inside: line('M0,-490V-370M-26,-470L-20,-370M26,-470L20,-370', '#F3B9CC', 5),
  }),
  cel(SKIRT, '#FFE1EA', {
    inside: stack(
      line(
        'M-22,-360Q-40,-170 -92,0M22,-360Q40,-170 92,0M0,-350V4M-42,-340Q-80,-160 -146,-10M42,-340Q80,-160 146,-10',
        '#F3B9CC',
        6,
      ),
      line('M-170,-76Q0,-22 170,-76', '#F2709A', 7),
    ),
  }),
  [-132, -80, -27, 27, 80, 132].map((x) => prop('cherry-blossom', 34, { x, y: -50 + Math.abs(x) * -0.08 })),
  cel(roundRect(-58, -384, 116, 24, 10), '#F2709A'),
);

/**
 * Without `ring` the last entry is `false` and nothing is drawn for it. `saturday` asks for the
 * sheet without its ring and draws a broken one over it, so the full circle must not be in there
 * already.
 */
const month = (ring: boolean) =>
  stack(
    cel(roundRect(-60, -62, 120, 124, 8), '#FFFFFF'),
    fill(path`M-57,-30V-52q0,-7 7,-7H50q7,0 7,7V-30z`, C.red),
    at(words('本周', 22, { colour: '#FFFFFF' }), 0, -44),
    at(words('周六', 32, { colour: '#3D2436' }), 0, 10),
    ring && line(ellipse(0, 12, 46, 28), C.red, 7),
  );
/**
 * Its origin is near the middle, so `wife` moves it down by 26 to let it hang from her hand.
 */
const rag = cel('M-40,-30Q0,-44 40,-26Q50,10 36,34Q10,22 -6,40Q-24,24 -44,32Q-34,0 -40,-30z', '#8FD3EA', {
  inside: line('M-24,-14Q0,-24 24,-10M-26,10Q0,0 24,14', '#5FA8C4', 5),
});
/**
 * Shared by `eater`, `giver` and `boss`, so that she is known again wherever she turns up. The
 * mood is left out, as each of them sets its own.
 */
const BOSS = { sex: 'f', hair: 'curly', outfit: 'qipao', weight: 0.4 } as const;
/** The two of them, as they were at noon. */
const couple = stack(
  at(person({ as: 'groom', mood: 'happy' }), -54, 112, { scale: 0.64 }),
  at(person({ sex: 'f', hairColour: 'brown', as: 'bride', mood: 'love' }), 54, 112, { scale: 0.64 }),
  prop('red-heart', 60, { y: -130 }),
);
/**
 * For `bride` and `wife`. The bride in `couple` spells out her brown hair herself, so another
 * colour has to be set there too.
 */
const BRIDE = { sex: 'f', hair: 'long', hairColour: 'brown' } as const;
/** Across the lane: a noodle stall, and at it whoever owns all this. */
const pane = roundRect(-122, -112, 244, 224, 10);
/**
 * The counter is wider and deeper than the window, and the clip cuts it to the pane; the frame is
 * drawn afterwards so that its line stays whole. Of the four lanterns the two between -60 and 60,
 * at -31 and 31, are pale and the outer ones red. Guest and bowl are pictures of their own because
 * `index.ts` moves and hides them; the guest is cut off at y 72, just above the counter at 74.
 */
const lane = stack(
  cel(roundRect(-136, -126, 272, 252, 16), '#FFFFFF'),
  clipTo(
    stack(
      fill(pane, '#FFE2A8'),
      fill('M-122,-112H122V-66H-122z', '#D9483B'),
      [-92, -31, 31, 92].map((x) =>
        fill(path`M${x - 15},-66h30v14q-15,16 -30,0z`, x > -60 && x < 60 ? '#FFF3DC' : '#D9483B'),
      ),
      at(words('牛肉面', 30, { colour: '#FFF3DC' }), 0, -89),
      cel(roundRect(-140, 74, 280, 60, 4), '#B4713C'),
    ),
    pane,
  ),
  line(pane, '#3D2436', 6),
);

/**
 * Both the background and the ending stand on this one room, so a new wall colour changes them
 * together.
 */
const shop = place('smallShop.clothes', {
  size: 'full',
  things: 'none',
  without: ['window', 'sign', 'pendant'],
  wall: '#8CCFC9',
  accent: '#5FAFA9',
});

/**
 * In `saturday` the gown hangs from the rope only by matching numbers. The tip of the hanger is at
 * (0, -626); turned by 7 degrees that becomes about (76, -621), and from (548, 1070) it lands near
 * (624, 449), where the rope ends at (624, 452). Whoever moves or turns the gown must work out the
 * rope again. The two toilet doors share one size, so that nothing jumps when one is swapped for
 * the other.
 */
export default pictures('f21975', {
  bg: scene(
    shop,
    // All light is on the gown.
    put(fill('M-90,-790H90L260,0Q0,60 -260,0z', '#FFF8D8', { opacity: 0.55 }), 500, 1180),
    put(stack(cel(ellipse(0, 26, 250, 56), '#D9839E'), cel(ellipse(0, 0, 250, 56), '#F4B3C4')), 500, 1170),
  ),
  lane,
  eater: clipTo(at(person({ ...BOSS, mood: 'happy' }), 0, 250, { scale: 0.72 }), roundRect(-122, -112, 244, 184, 0)),
  bowl: prop('steaming-bowl', 96),
  gown: stack(hanger, gown, at(plaque('周六已订', 30, { colour: '#8E7AC7' }), 0, -236)),
  // What the circle was for: she has kept the day and the gown, and lifts its hem.
  saturday: scene(
    shop,
    put(fill('M-110,-330H110L330,560Q0,640 -330,560z', '#FFF8D8', { opacity: 0.6 }), 540, 700),
    put(
      stack(
        at(month(false), 0, 0, { scale: 1.5 }),
        line('M-62,4A67,44 0 0 1 42,-20', C.red, 10),
        line('M53,-12l14,12M-58,32q18,20 50,24M42,46q12,-4 20,-13', '#F7A8B4', 6),
      ),
      232,
      580,
    ),
    put(stack(cel(ellipse(0, 26, 300, 66), '#D9839E'), cel(ellipse(0, 0, 300, 66), '#F4B3C4')), 530, 1270),
    put(rod('M0,0V-420', '#C9A227', 6), 624, 452),
    put(stack(hanger, gown, at(plaque('你俩的', 62, { colour: C.red }), 0, -250)), 548, 1070, { turn: 7 }),
  ),
  /** He was the witness, and nobody has told him that it is over. */
  found: guest('马尚', {
    ...LOOKS.rider,
    pose: 'floor',
    mood: 'shock',
    bears: { face: at(prop('strawberry', 30), 30, 20) },
    holds: [undefined, prop('shortcake', 130)],
  }),
  /** She lifts the hem. */
  giver: guest('老板娘', { ...BOSS, mood: 'shock', look: 1, armsDo: ['hips', { to: [98, 238] }] }),
  /** With the rag still in her hand. */
  wife: guest('新娘', {
    ...BRIDE,
    ...work,
    mood: 'scared',
    look: -1,
    armsDo: ['cheeks', { to: [44, 150] }],
    holds: [undefined, at(rag, 0, 26)],
  }),
  husband: guest('新郎', {
    hair: 'short',
    ...work,
    look: -1,
    mood: 'scared',
    pose: 'cheeks',
  }),
  groom: repaired(
    '新郎',
    { hair: 'short', mood: 'happy' },
    {
      whole: [{ as: 'groom', pose: 'propose', side: 'right', mood: 'love' }, work],
    },
    { ...tools, kiss: ['face', at(prop('kiss-mark', 34, { line: 0 }), 36, 16, { turn: 16 }), false] },
  ),
  bride: repaired(
    '新娘',
    { ...BRIDE, mood: 'love' },
    {
      whole: [{ as: 'bride', armsDo: [undefined, 'cheer'], holds: [undefined, prop('bouquet', 96)] }, work],
    },
    tools,
  ),
  maid: repaired(
    '伴娘',
    { sex: 'f', hair: 'bun', mood: 'laugh' },
    {
      whole: [{ outfit: 'gown', colour: '#B79CF2', pose: 'cheer' }, work],
    },
    tools,
  ),
  toilet: door({ width: 112, height: 250, colour: '#F2C14E', label: '厕' }),
  toiletOpen: door({ width: 112, height: 250, colour: '#F2C14E', open: true }),
  ma: live('rider', { mood: 'shock' }),
  stowed: live('rider', { pose: 'floor', mood: 'shock', holds: [undefined, prop('shortcake', 76)] }),
  shoes: stack(
    [-1, 1].map((x) =>
      cel(path`M${x * 26 - 20},12V-2Q${x * 26 - 20},-18 ${x * 26},-18T${x * 26 + 20},-2V12z`, '#9B78F0'),
    ),
  ),
  month: month(true),
  month2: month(false),
  camera: stack(rod('M0,30L-44,190M0,30L44,190M0,30V180', '#5A4668', 9), prop('camera-with-flash', 110)),
  album: stack(
    cel(roundRect(-200, -200, 400, 420, 28), '#43365C'),
    cel(roundRect(-178, -176, 356, 290, 10), '#FFD9E4'),
    couple,
  ),
  del: stack(cel(roundRect(-80, -32, 160, 64, 20), C.red), at(words('删除', 34, { colour: '#FFFFFF' }), 0, 2)),
  flags: bunting(350, 50, ['#F2709A', '#FFFFFF', '#FFD34E']),
  heap: bunting(230, 40, ['#F2709A', '#FFFFFF', '#FFD34E']),
  broom: at(broom, 0, 30, { scale: 0.86 }),
  mop: at(mop, 0, 0, { scale: 0.86 }),
  spill: stack(
    cel(
      'M92,-8Q60,-22 34,-12Q20,-26 -8,-16Q-34,-28 -52,-12Q-84,-18 -96,-4Q-112,8 -84,14Q-70,28 -44,18Q-20,30 4,18Q34,28 50,14Q84,18 92,-8z' +
        ellipse(-118, 14, 9, 5) +
        ellipse(-100, 28, 7, 4) +
        ellipse(16, 34, 10, 5) +
        ellipse(-30, 36, 6, 4),
      '#F9B4C8',
      { line: 4, shift: [0, 0] },
    ),
    line('M-70,2q18,-8 36,0t36,0t36,0', '#E0799C', 4),
  ),
  pot: at(
    stack(
      cel(roundRect(-17, -58, 34, 22, 5), '#8E7AC7'),
      cel(roundRect(-32, -38, 64, 76, 10), '#FFF3D6'),
      at(words('粉底', 24, { colour: '#D9507E' }), 0, 2),
    ),
    0,
    0,
    { turn: -80 },
  ),
  sweets: stack(
    at(prop('candy', 56), -26, 4),
    at(prop('candy', 50, { turn: 60 }), 16, -12),
    at(prop('candy', 46, { turn: -40 }), 22, 22),
  ),
  cake: prop('shortcake', 100),
  stool: stool(),
  rope: rod('M0,0V-420', '#C9A227', 6),
  boss: guest('老板娘', {
    ...BOSS,
    mood: 'smug',
    armsDo: [{ to: [-116, 224] }, undefined],
    holds: [undefined, prop('steaming-bowl', 64)],
  }),
  banner: poster(
    '#8CCFC9',
    'rays',
    [gown, 151, 92, { scale: 0.86 }],
    [
      person({ ...LOOKS.rider, mood: 'shock', pose: 'floor', holds: [undefined, prop('shortcake', 96)] }),
      151,
      212,
      { scale: 0.62 },
    ],
  ),
});
