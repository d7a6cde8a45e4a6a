/** A wardrobe with a mirror in which it is still yesterday: what she left over there lies here, each with a note for tomorrow. */
import {
  at,
  C,
  calendar,
  carton,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  guest,
  INK,
  inHands,
  LOOKS,
  line,
  live,
  ownScene,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  poster,
  prop,
  roundRect,
  shade,
  shelf,
  stack,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/** Yesterday's notes to today, all in one hand. */
const later = (what: string, turn = -6) =>
  at(
    stack(
      cel('M-38,-24H38V16L28,26H-38z', '#FFE14D', { line: 4, inside: fill('M38,16L28,26V16z', '#D9A62B') }),
      at(words(what, 24), 0, 1),
    ),
    0,
    0,
    { turn },
  );

const WALL = '#FFDFA6';
/**
 * The mirror is not part of this drawing. The scene lays a glass of 440 by 500 at (346, 64), so it
 * covers 346 to 786 across and 64 to 564 down, inside the front that runs from 300 to 826. Move
 * the wardrobe and the glass has to follow. The shadow is 12 further right than the front and
 * comes first, or it would darken it.
 */
const wardrobe = stack(
  fill('M312,8H838V606H312z', '#3D2436', { opacity: 0.16 }),
  cel(path`M300,-30H826V596H300z`, '#4FA6A8', { shift: [-12, 0] }),
  cel('M288,590H838V616H288z', '#3D8A90'),
  line('M322,-30V590M804,-30V590', '#7CC7C0', 6),
);
/**
 * Painted from back to front. The skirting board from 584 to 602 comes after wall and floor
 * because it hides their seam at 596, and the wardrobe comes after the board to stand before it.
 * The stripes leave out the stretch behind the wardrobe. slice(1) drops the only entry, so the
 * shelf is drawn bare: the toothbrush is a sprite of its own in the scene, which lets the closing
 * hide it.
 */
const room = ownScene(
  fill('M0,0H1000V780H0z', WALL),
  [40, 130, 220, 880, 970].map((x) => fill(path`M${x},0h34v600h-34z`, '#FFE9C2')),
  fill('M0,596H1000V780H0z', '#D9915C'),
  line('M0,654H1000M0,720H1000M120,598V654M420,654V720M700,598V654M860,654V720M240,720V780M600,720V780', '#B5713F', 5),
  cel('M-10,584H1010V602H-10z', '#FFF6E6', { line: 4 }),
  wardrobe,
  at(shelf([prop('toothbrush', 20)].slice(1), { width: 250 }), 160, 268),
  // The bed that was to be made.
  cel(roundRect(852, 430, 40, 270, 14), WOOD.rail),
  cel(roundRect(870, 540, 180, 120, 16), '#FFF6E3', {
    inside: stack(
      line('M900,540V660M940,540V660M980,540V660M870,600H1010', '#E3CFB4', 4),
      [900, 940, 980].map((x) => fill(ellipse(x, 600, 6), '#C9A98A')),
    ),
  }),
  cel('M866,650H1010V690H866z', WOOD.table),
  cel('M10,560H150V700H10z', WOOD.table, {
    inside: line('M10,624H150M70,592h20M70,660h20', shade(WOOD.table, 0.35), 6),
  }),
  cel('M0,546H160V568H0z', WOOD.rail),
);

/** What is seen in the mirror, 440 × 500. */
const GLASS = roundRect(0, 0, 440, 500, 34);
/**
 * Parts are drawn in the mirror's own measure, from (0, 0) at its upper left to (440, 500), and
 * may overrun it: a bed from -30 to 470 is cut at both edges. Without the clip it would show on
 * the wardrobe.
 */
const inGlass = (...parts: Drawing[]) => clipTo(stack(...parts), GLASS);
/**
 * Kept out of inGlass and put into the frame picture, so that the streaks can lie over whoever
 * stands in the mirror and not just over the room behind her.
 */
const glints = line('M30,120L120,30M40,170L170,40M330,470L410,390', '#FFFFFF', 10, { opacity: 0.45 });
/**
 * One outline stroked three times, widest first. 32 under 22 leaves 5 of ink on each side of the
 * gold, and the thin light line runs along the middle. As the stroke is centred on the edge, it
 * reaches 16 inwards and covers the cut of the clip.
 */
const rim = stack(line(GLASS, INK, 32), line(GLASS, '#FFD27A', 22), line(GLASS, '#FFF0C2', 5));

/**
 * Only the room is drawn here; the scene adds the figure, the jeans and the clock on top, as they
 * have to be hidden or tapped one by one. To find a place in this room, take the mirror's corner
 * off the stage position: the jeans at (744, 392) hang at (398, 328). The stripes end at 400, out
 * of sight behind the mattress that starts at 348.
 */
const saturday = inGlass(
  fill('M0,0H440V500H0z', '#7A5FB8'),
  stack([20, 110, 200, 290, 380].map((x) => fill(path`M${x},0h34v400h-34z`, '#8A70C6'))),
  cel(roundRect(34, 60, 116, 130, 10), '#2F3A7A', {
    inside: stack(fill(ellipse(92, 108, 24), '#FFE98A'), line('M92,60V190M34,128H150', '#FFF6E6', 7)),
  }),
  at(calendar('六', '周', 84), 364, 146),
  cel(roundRect(-30, 250, 500, 90, 30), WOOD.rail),
  cel(roundRect(-30, 348, 500, 200, 26), '#FFF6E3', { shade: '#E3D3C6' }),
  cel('M-30,344H230Q250,400 226,440T240,520H-30z', '#FF9AB8', {
    inside: line('M30,380Q110,400 200,376M20,440Q110,460 210,434', '#FFC9D8', 8),
  }),
);
/**
 * Same size and origin as Saturday, so it can be laid on the same corner and cover it wholly. The
 * sea goes down to 330, lower than the wavy top of the sand, which is painted later; end the sea
 * higher and sky would show between them.
 */
const monday = inGlass(
  fill('M0,0H440V500H0z', '#8FDDF7'),
  fill(ellipse(76, 74, 62), '#FFF3B0'),
  fill(ellipse(76, 74, 42), '#FFD84A'),
  fill('M0,210H440V330H0z', '#2FAFD0'),
  line('M20,240q16,-12 32,0t32,0M180,262q16,-12 32,0t32,0M330,236q16,-12 32,0t32,0', '#D6F6FF', 6),
  fill('M0,306Q120,280 240,300T440,296V500H0z', '#FFE3A8'),
  prop('palm-tree', 250, { x: 384, y: 190 }),
  prop('sailboat', 64, { x: 190, y: 196 }),
  at(calendar('一', '周', 76), 384, 132),
);

/**
 * The shared look is spread first, so that outfit and colour given here win over it. Mirror figure
 * and banner both start from this, which keeps them in the same dress and hat.
 */
const YESTERDAY: PersonOptions = {
  ...LOOKS.xuKe,
  outfit: 'dress',
  colour: '#FF5C9A',
  wears: ['partyHat'],
  shadow: false,
};
/**
 * Worn by 'today', by 'pushing' and by her half of the banner: change the pyjamas here and all
 * three change with them.
 */
const TODAY: PersonOptions = { ...LOOKS.xuKe, outfit: 'pyjamas', colour: '#FFE066', shadow: false, side: 'right' };
/** The white of it went to Saturday. */
const crumb = stack(
  cel('M-26,-26Q-32,-38 -16,-38H10a12,12 0 0,0 18,18V-12a13,13 0 0,0 -2,24V32H-26z', '#FFE7B0', {
    line: 4,
    inside: stack(fill(ellipse(-8, -10, 5), '#EBD3A4'), fill(ellipse(10, 12, 5), '#EBD3A4')),
  }),
);
/** Bitten from the inside out; what is left still loses crumbs. */
const RIND = 'M38,-14Q36,10 36,38Q0,44 -36,38Q-36,6 -38,-20Q-58,-50 -24,-52H2';
/**
 * Ink at 29 under brown at 20 leaves an outline of 4.5 on each side. The rind is an open stroke
 * and has no filling, so whatever is behind shows through the hole. The bites are joined into one
 * path and filled in the colour of the bread, which makes the inner edge uneven. In the list of
 * loose crumbs each pair is x and y; the zeros are never used, as each pair is full.
 */
const crust = stack(
  line(RIND, INK, 29),
  line(RIND, '#C97A34', 20),
  line('M26,-10Q24,14 25,27Q0,32 -25,27Q-24,4 -26,-18Q-40,-38 -20,-41H0', '#FFE7B0', 9),
  fill(
    [ellipse(17, 14, 6), ellipse(8, 21, 6), ellipse(-9, 21, 6), ellipse(-17, 10, 6), ellipse(-19, -8, 5)].join(''),
    '#FFE7B0',
  ),
  [
    [4, 64],
    [-22, 74],
    [26, 78],
    [-2, 90],
    [44, 2],
    [18, -50],
  ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 5, 4), '#F2C98A', { line: 2.5 })),
);

/**
 * The two big shapes both close flat at y 60, which is where the heap rests on the floor. Find 1
 * and the avalanche share it, so a change shows in both.
 */
const heap = stack(
  cel('M-140,60C-150,10 -110,-6 -90,-34C-60,-70 -20,-40 0,-56C40,-76 70,-40 86,-20C130,-10 146,20 140,60z', '#7CC7E8'),
  cel('M-120,60C-110,10 -50,0 -20,24C20,-10 80,0 96,60z', '#FF9A3D', {
    inside: line('M-80,60Q-60,24 -20,34M20,60Q30,24 60,24', '#FFC48A', 7),
  }),
  cel('M-60,-34C-40,-60 20,-58 34,-30C10,-14 -30,-12 -60,-34z', '#FF86AE'),
  prop('socks', 58, { x: 96, y: -22 }),
  prop('jeans', 76, { x: -94, y: 14, turn: -60 }),
);
/**
 * Listed from the ground up: each carton is smaller than the one before and is painted over it.
 * The small shifts to the right and left make the pile look unsteady.
 */
const parcels = stack(
  at(carton({ width: 150, height: 82 }), 0, 90),
  at(carton({ width: 124, height: 66 }), 10, 8),
  at(carton({ width: 92, height: 50 }), -8, -58),
);
/**
 * Half put together: one leg meets the top on the left, three lie loose. Each triple is x, y and
 * turn. A leg is drawn upright, 68 long and centred, so 90 lays it flat, while 84 and 96 leave it
 * 6 off on either side.
 */
const table = stack(
  cel(roundRect(-80, -30, 160, 24, 8), WOOD.table),
  cel(roundRect(-66, -8, 18, 72, 4), WOOD.dark),
  [
    [20, 50, 84],
    [44, 58, 96],
    [10, 62, 90],
  ].map(([x = 0, y = 0, turn = 0]) => at(cel(roundRect(-8, -34, 16, 68, 4), WOOD.dark), x, y, { turn })),
);
/**
 * The second shoe is painted over the first and sits lower, so it reads as the nearer one.
 */
const shoes = stack(prop('running-shoe', 100, { x: 18, y: -6 }), prop('running-shoe', 100, { x: -14, y: 14 }));
/**
 * One string for both strokes, so ink and white can't drift apart. It begins at (0, -60) and ends
 * twice, at (-22, 84) and (24, 98); plug and earpieces are set 6 beyond those points, so move an
 * end and its piece has to move too.
 */
const tangle =
  'M0,-60V-34C-50,-30 -46,30 -8,24C30,20 34,-24 4,-26C-30,-24 -30,44 8,46C44,44 30,-6 -10,0C-40,8 -30,60 -22,84M8,46q20,20 16,52';
/**
 * The wire is white at 5 over ink at 11, which leaves 3 of ink on each side. Plug and earpieces
 * come last to cover its bare ends.
 */
const earphones = stack(
  cel(ellipse(0, -66, 12), C.yellow, { line: 4 }),
  line(tangle, INK, 11),
  line(tangle, '#FFFFFF', 5),
  cel(ellipse(-22, 90, 10), '#FFFFFF', { line: 4 }),
  cel(ellipse(24, 104, 10), '#FFFFFF', { line: 4 }),
);

/** All of it, on its way. */
const avalanche = stack(
  at(parcels, 60, 0),
  at(heap, 20, 112, { scale: 1.15 }),
  at(table, 96, -90, { turn: 24 }),
  at(shoes, -70, 20),
  at(prop('alarm-clock', 84), -20, -40, { turn: -20 }),
  at(prop('closed-book', 88), 130, 60, { turn: 30 }),
  at(later('明天', 4), 10, 84, { scale: 1.7 }),
);

/**
 * The keys are the names the scene asks for, and the numbers are the finds. A sprite may take a
 * picture under another name: 'jeans' becomes the node 'thrown' and 'clock' becomes 'set', and the
 * rules know only those. 'frame' is used twice, once over Saturday and once over Monday. The
 * banner builds both figures anew with person, so a new mood or gesture for 'today' or 'yesterday'
 * has to be made there as well. Crumb and crust are a pair: each holds the part of the loaf the
 * other lacks.
 */
export default pictures('f22369', {
  bg: room,
  saturday,
  monday,
  frame: stack(glints, rim),
  sunday: calendar('日', '周', 96),
  yesterday: guest('昨天的我', {
    ...YESTERDAY,
    mood: 'smug',
    pose: 'lotus',
    look: -1,
    armsDo: ['wave', 'hips'],
    holds: [at(crumb, 0, -26, { scale: 1.2 }), undefined],
  }),
  today: live('xuKe', { ...TODAY, mood: 'angry', armsDo: ['hips', 'give'], holds: [undefined, at(crust, 6, -34)] }),
  pushing: live('xuKe', {
    ...TODAY,
    mood: 'angry',
    armsDo: ['give', 'give'],
    leans: 16,
    legsDo: [{ to: [-86, 4] }, { to: [10, 0] }],
  }),
  tomorrow: guest('明天的我', {
    ...LOOKS.xuKe,
    outfit: 'swimsuit',
    wears: ['sunglasses', ['sunhat', '#FFE066']],
    shadow: false,
    mood: 'smug',
    pose: 'sit',
    holds: [undefined, prop('tropical-drink', 70, { y: -20 })],
    armsDo: ['hips', 'wave'],
  }),
  chair: stack(
    line('M-74,0L-52,-150M74,0L52,-150', INK, 22),
    line('M-74,0L-52,-150M74,0L52,-150', '#E0AA6C', 12),
    cel('M-66,-270Q0,-290 66,-270L74,-70Q0,-50 -74,-70z', '#FFFFFF', {
      inside: line('M-44,-290V-40M0,-290V-40M44,-290V-40', C.red, 22),
    }),
  ),
  leave: stack(
    line('M0,0V-110', INK, 20),
    line('M0,0V-110', '#E0AA6C', 10),
    at(
      cel(roundRect(-62, -40, 124, 78, 10), '#FFFFFF', { inside: at(words('请假', 46, { colour: '#E0453A' }), 0, 0) }),
      0,
      -130,
      { turn: -5 },
    ),
  ),
  avalanche,
  banner: poster(
    '#F2B45A',
    'plain',
    [fill('M151,0H302V180H151z', '#5A6FC0'), 0, 0],
    [
      person({ ...TODAY, mood: 'angry', armsDo: ['hips', 'give'], holds: [undefined, at(crust, 6, -34)] }),
      46,
      246,
      { scale: 0.58 },
    ],
    [
      person({
        ...YESTERDAY,
        mood: 'smug',
        look: -1,
        armsDo: ['wave', 'hips'],
        holds: [at(crumb, 0, -26, { scale: 1.2 }), undefined],
      }),
      234,
      256,
      { scale: 0.58 },
    ],
    [line('M151,-6V186', '#FFFFFF', 9), 0, 0],
  ),
  carton: carton({ width: 190, height: 120 }),
  toothbrush: stack(
    prop('toothbrush', 70),
    prop('droplet', 22, { x: 20, y: 22, line: 3 }),
    at(later('明天刷', 5), 0, 40, { scale: 0.72 }),
  ),
  /** It was cheap to set it, yesterday. */
  clock: prop('alarm-clock', 76),
  jeans: prop('jeans', 92, { turn: -8 }),
  cake: stack(
    cel('M-60,-6H60L50,34H-50z', '#FFB9CC', { inside: line('M-56,12H56', '#FFFFFF', 6) }),
    cel(ellipse(0, -6, 60, 14), '#FFF6E6', { line: 4 }),
    fill(ellipse(-14, -6, 6, 3), '#A8643F'),
    fill(ellipse(16, -3, 8, 3), '#A8643F'),
    prop('fork-and-knife', 44, { x: 26, y: -24 }),
    at(later('明天吃', 5), 2, 26, { scale: 0.84 }),
  ),
  praise: at(stack(cel('M-44,-26H44V28H-44z', '#FFE14D', { line: 4 }), at(words('你真棒', 25), 0, 1)), 0, 0, {
    turn: 7,
  }),
  bigPhone: inHands(
    phone(['在吗', '衣服明天洗', '……', '快递明天拆', '……'], { height: 620, from: '明天的我', hour: '08:00' }),
    { height: 0 },
  ),
  reply: stack(cel(roundRect(-86, -32, 172, 64, 16), '#FFFFFF', { line: 4 }), at(words('我请假了', 34), 0, 0)),
  1: stack(heap, at(later('明天洗'), -6, 26)),
  2: stack(
    cel(roundRect(-11, -56, 22, 44, 6), '#43304A', { line: 4 }),
    cel(roundRect(-24, -16, 48, 50, 12), C.red, { line: 4 }),
  ),
  3: shoes,
  4: prop('alarm-clock', 90),
  5: stack(prop('closed-book', 92), at(later('第1页', -8), 0, 34, { scale: 0.8 })),
  6: parcels,
  7: at(earphones, 0, 0, { scale: 0.66, turn: 78 }),
  8: stack(
    cel('M-70,-50Q0,-70 70,-50L66,40Q30,60 20,30T-30,50T-74,36z', '#FF9AB8', {
      inside: line('M-56,-20Q0,-40 56,-20M-60,10Q0,-10 56,10', '#FFC9D8', 8),
    }),
  ),
  9: crust,
  10: stack(cel('M-66,-34Q0,-46 66,-34Q76,0 66,36Q0,46 -66,36Q-76,0 -66,-34z', '#FFFFFF', { shade: '#D9D3EC' })),
  11: table,
  12: prop('mobile-phone', 84, { turn: 12 }),
});
