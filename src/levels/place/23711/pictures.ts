/** A shop in the evening light: such fabrics, such width. She has taken off her glasses. */
import {
  anchors,
  at,
  C,
  cel,
  clipTo,
  cushion,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  type Garment,
  gradient,
  guest,
  head,
  headwear,
  INK,
  LOOKS,
  line,
  live,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  plaque,
  poster,
  potted,
  prop,
  remote,
  rod,
  roundRect,
  row,
  slipper,
  small,
  sofa,
  stack,
  tapeMeasure,
  window,
  words,
} from '../../../../kit/index.ts';

/** What the shop sells, in the order in which she takes it for gowns: as it hangs there, and what it leaves behind. */
const NET = '#EAF7FB';
/**
 * The board is drawn last and covers the tops of the legs, which stand 12 in from its ends. For a
 * width of 150 the legs are at -63 and 63 under a board from -75 to 75.
 */
const wood = (width: number) =>
  stack(
    rod(path`M${-width / 2 + 12},-96V0M${width / 2 - 12},-96V0`, '#C98A4E', 12),
    cel(roundRect(-width / 2, -112, width, 18, 5), '#D9A066'),
  );
/**
 * The position in this list is the link to everything else: entry 1 is picture ware1, is taken for
 * gown 52 and belongs to page 1. WARES[3] is also picked by number as a hat and for the banner, so
 * entries cannot be reordered here alone. Whole and bare share one origin, which lets the cloth
 * cover what it leaves behind: the curtains reach 98 to each side and the rail above them 104.
 */
const WARES: readonly { at: readonly [number, number]; whole: Drawing; bare: Drawing }[] = [
  {
    at: [828, 96],
    whole: cel('M0,0Q14,110 76,240L92,530Q40,548 0,530Q-40,548 -92,530L-76,240Q-14,110 0,0z', NET, {
      inside: line(
        'M0,0Q-20,280 -34,560M0,0Q20,280 34,560M-90,300H90M-96,400H96M-60,200H60M-100,490H100',
        '#B9D4E0',
        4,
      ),
    }),
    bare: stack(rod('M0,-140V24', '#C9C3D6', 6), rod(ellipse(0, 40, 30, 9), '#C9C3D6', 7)),
  },
  {
    at: [226, 180],
    whole: stack(
      cel('M-98,0H-6Q-30,130 -60,262H-98z', '#E8455E', {
        inside: line('M-80,0V270M-56,0L-70,270M-32,0L-62,270', '#A81E38', 5),
      }),
      cel('M98,0H6Q30,130 60,262H98z', '#E8455E', { inside: line('M80,0V270M56,0L70,270M32,0L62,270', '#A81E38', 5) }),
    ),
    bare: stack(
      at(window({ width: 150, height: 200 }), 0, 124),
      rod('M-104,0H104', C.yellow, 10),
      [-80, -48, -16, 16, 48, 80].map((x) => line(ellipse(x, 13, 8), '#8A6A3C', 5)),
    ),
  },
  {
    at: [236, 694],
    whole: cel('M-78,-116H78L92,-10L62,-20L30,-8L0,-20L-30,-8L-62,-20L-92,-10z', '#FFF9EE', {
      inside: stack(
        line('M-100,-88H100M-100,-52H100M-100,-18H100', '#E8605A', 12, { opacity: 0.6 }),
        line('M-56,-120V0M-14,-120V0M28,-120V0M68,-120V0', '#E8605A', 12, { opacity: 0.6 }),
      ),
    }),
    bare: wood(150),
  },
  {
    at: [384, 176],
    whole: cel('M-24,0H24L62,66Q0,82 -62,66z', '#FFD95E', { inside: line('M-10,0L-26,80M10,0L26,80', '#E0A020', 5) }),
    bare: stack(
      line('M0,-180V10', INK, 6),
      cel(roundRect(-11, 4, 22, 22, 4), '#8A84A6'),
      cel(ellipse(0, 46, 20, 24), '#FFF3A8'),
    ),
  },
  {
    at: [412, 616],
    whole: sofa({ width: 400, colour: '#4FA8A0' }),
    bare: stack(
      sofa({ width: 400, colour: '#F6EBDD' }),
      // Nobody was meant to see it like this.
      cel('M-112,-128H112L126,-36H16L0,-66L-16,-36H-126z', '#FFFFFF', {
        inside: line(
          'M-96,-130V-30M-64,-130V-30M-32,-130V-30M0,-130V-30M32,-130V-30M64,-130V-30M96,-130V-30',
          '#5B8DE0',
          10,
        ),
      }),
    ),
  },
];
/**
 * Gives one ware at its place in the shop, in either state. shopWithout draws the bare state each
 * time and lays the whole one over it while the ware is still there.
 */
const ware = (i: number, how: 'whole' | 'bare') => {
  // The place is renamed because at is also the drawing function needed in the next line, and the
  // computed key picks whole or bare. An index outside the list falls back to empty drawings, so
  // it draws nothing instead of failing.
  const { at: place, [how]: thing } = WARES[i] ?? { at: [0, 0] as const, whole: stack(), bare: stack() };
  return at(thing, place[0], place[1]);
};
/** Soft where she looks, and from the wall to the floor: the hero of the shop. */
const GLASS = roundRect(-92, -196, 184, 392, 84);
/**
 * The frame is 18 wider than the glass on each side (110 against 92, 214 against 196). Since
 * vision is clipped to the same GLASS round the same origin, it fits the frame exactly whenever
 * both get the same place and scale.
 */
const mirror = stack(
  cel(roundRect(-110, -214, 220, 428, 100), '#F2C14E'),
  cel(GLASS, '#D6F1FB', { line: 4, shade: '#B4DCF0' }),
);
/** What she sees in it without her glasses. */
const vision = (colour: string, look: PersonOptions, isSharp = false) =>
  clipTo(
    stack(
      fill(GLASS, gradient([colour, '#FFFFFF'])),
      at(small(person({ ...LOOKS.doctor, wears: [], mood: 'love', shadow: false, ...look }), 0.84), 0, 176),
      !isSharp && [
        fill(GLASS, colour, { opacity: 0.3 }),
        fill(ellipse(-50, -120, 34) + ellipse(56, -40, 42) + ellipse(-44, 60, 46) + ellipse(40, 140, 36), '#FFFFFF', {
          opacity: 0.45,
        }),
        [-60, 64, 8].map((x, i) => prop('sparkles', 44, { x, y: [-60, -130, 110][i] ?? 0 })),
      ],
    ),
    GLASS,
  );
/** The shop when so many of its things have gone, the last one of them a moment ago. */
const shopWithout = (gone: number) =>
  ownScene(
    fill('M0,0H1000V500H0z', '#F3D3DC'),
    line(Array.from({ length: 14 }, (_, i) => path`M${i * 76 + 20},0V500`).join(''), '#EBC2CE', 12),
    fill('M0,500H1000V780H0z', '#C98F6A'),
    line(
      'M0,560H1000M0,640H1000M0,730H1000M200,500L120,780M440,500L420,780M640,500L700,780M860,500L980,780',
      '#B57C58',
      5,
    ),
    cel('M-20,484H1020V506H-20z', '#FFF6E3'),
    [1, 3, 4, 0].map((i) => stack(ware(i, 'bare'), i > gone && ware(i, 'whole'))),
    at(mirror, 640, 420),
    ware(2, 'bare'),
    2 > gone && ware(2, 'whole'),
  );
/**
 * One entry for each page, and its length also decides how many shop backgrounds are made. There
 * are six entries but five wares: bg2 still shows wares 3 and 4, bg4 shows none, and bg5 looks the
 * same as bg4. The ware just being taken is absent from its background because it is a separate
 * picture that can be hidden.
 */
const VISIONS: readonly [string, PersonOptions][] = [
  ['#BFE3FF', { outfit: 'gown', wears: ['crown'] }],
  ['#FFB3C4', { as: 'redBride' }],
  ['#FFD0D8', { outfit: 'dress', wears: ['crown'] }],
  ['#FFE9A0', { as: 'empress' }],
  ['#B6F0E4', { as: 'fairy' }],
  ['#E3D4FF', { outfit: 'gown', wears: ['crown'] }],
];
/** Too polite to say it. */
const KEEPER: readonly PersonOptions[] = [
  { mood: 'shy', pose: 'hold' },
  { mood: 'shock', pose: 'cheeks' },
  { mood: 'scared', pose: 'give' },
  { mood: 'happy', holds: [undefined, prop('flashlight', 60)] },
  { mood: 'doubt', pose: 'think' },
  { mood: 'shy', pose: 'hold', holds: [tapeMeasure(54)] },
];
/** A gown of anything: its cloth shows what it was. */
const robe = (colour: string, marks: Drawing) =>
  cel('M-42,-262Q0,-250 42,-262L36,-176Q92,-80 104,-6Q0,16 -104,-6Q-92,-80 -36,-176z', colour, { inside: marks });
/**
 * The stated return type keeps slot and drawing together as a Garment; without it they would be
 * inferred as a loose array. The robe stays a function of its own because sees puts one on without
 * a slot.
 */
const gown = (colour: string, marks: Drawing): Garment => ['gown', robe(colour, marks)];
/**
 * Three slanting strokes and their mirror images make the mesh, in the same pale blue as the lines
 * of ware 0.
 */
const net = line(
  'M-90,-240L90,-10M-40,-260L110,-70M-110,-160L40,0M90,-240L-90,-10M40,-260L-110,-70M110,-160L-40,0',
  '#B9D4E0',
  3,
);
/**
 * Five folds that spread from the neck to the hem, in the dark red of the curtains. They are used
 * for gown 52 and for the robe in sees.
 */
const folds = line('M-60,-260L-76,0M-30,-260L-38,8M0,-260V8M30,-260L38,8M60,-260L76,0', '#A81E38', 6);
/**
 * Both sets of stripes are half transparent and drawn separately, so the crossings come out
 * darker, as on woven cloth. Colour and opacity repeat those of ware 2, which is how the
 * tablecloth is recognised.
 */
const checks = stack(
  line('M-110,-220H110M-110,-170H110M-110,-120H110M-110,-70H110M-110,-20H110', '#E8605A', 14, { opacity: 0.6 }),
  line('M-80,-270V20M-30,-270V20M20,-270V20M70,-270V20', '#E8605A', 14, { opacity: 0.6 }),
);
/**
 * Two hoops and two struts in the colour of the lampshade's own ribs; the upper hoop sits just
 * below the waist at -176.
 */
const ribs = stack(
  line('M-110,-30Q0,-10 110,-30M-60,-170Q0,-160 60,-170', '#E0A020', 8),
  line('M-20,-180L-50,0M20,-180L50,0', '#E0A020', 5),
);
/**
 * Seams and four upholstery buttons in a darker shade of the sofa's cover. The buttons are joined
 * into one path for a single fill. The underscore keeps the name apart from the imported sofa
 * function, which WARES calls.
 */
const sofa_ = stack(
  line('M-100,-100H100M0,-100V10', '#2F7F78', 7),
  fill(
    [
      [-40, -220],
      [40, -220],
      [-50, -50],
      [50, -50],
    ]
      .map(([x = 0, y = 0]) => ellipse(x, y, 7))
      .join(''),
    '#2F7F78',
  ),
);
/**
 * The fringes start at 0 and the cord lies at -6 with a width of 10, so the two meet without a
 * gap.
 */
const tassel = stack(
  line('M-44,-6H44', C.yellow, 10),
  [-34, -12, 12, 34].map((x) => line(path`M${x},0v34`, C.yellow, 8)),
);
/**
 * Worn as a pair at the ears, 62 to each side like the cords below. The picture with the key 54 is
 * drawn separately and larger, so a new shape has to be made in both.
 */
const hook = stack([-62, 62].map((x) => line(path`M${x},-6q14,4 8,18t-16,2`, '#C9C3D6', 6)));
/**
 * Garment 55, a matching pair set 46 to each side of the middle.
 */
const ties = stack([-46, 46].map((x) => cel(roundRect(x - 14, -7, 28, 14, 6), C.red)));
/**
 * The beads stand about 10 apart with a radius of 7, so each one overlaps the one before it and
 * they read as a string.
 */
const beads_ = stack([-14, -5, 5, 14].map((x) => cel(ellipse(x, 0, 7), '#C9C3D6', { line: 3 })));
/**
 * The same drawing serves as used57 in the shop and as garment 57 on her head. Putting it on hides
 * used57, so it is seen in one place at a time.
 */
const potHat = potted(onFeet(prop('hibiscus', 58)), { width: 84 });
/**
 * Two triangles whose points meet at 0,0, which is where the neck holds it.
 */
const napkin = cel('M0,0L-40,-18V18zM0,0L40,-18V18z', '#FFFFFF');
/**
 * The same stroke is drawn twice, dark and 11 wide, then light and 5 wide, which leaves an outline
 * of 3 on each side. Both must follow the same path, or the outline slips. Candles and coil are
 * made in the same way.
 */
const fork_ = stack(
  line('M-50,10L30,-14', '#3D2436', 11),
  line('M-50,10L30,-14', '#D5DCEE', 5),
  prop('fork-and-knife', 40, { x: 46, y: -20 }),
);
/**
 * Drawn from the bottom up: plate, inner rim, dumpling. As used61 it stands in the shop at 0.8,
 * and on her head it has its full size.
 */
const plateHat = stack(
  cel(ellipse(0, 0, 88, 22), '#FFFFFF'),
  cel(ellipse(0, -3, 52, 12), '#E4F3FA', { line: 3 }),
  prop('dumpling', 40, { y: -18 }),
);
/**
 * The cap starts on the jar's upper edge at -20, and its curve rises to -32, half way to the
 * control point at -44.
 */
const pepper = stack(
  cel(roundRect(-15, -20, 30, 50, 8), '#FFFFFF'),
  cel('M-15,-20Q0,-44 15,-20z', '#C9C3D6'),
  at(words('椒', 20), 0, 6),
);
/**
 * A candle stands over each end of the crossbar and over the stem, so the three x values must
 * follow the bar from -30 to 30.
 */
const candles = stack(
  line('M0,40V-10M-30,-10H30', '#3D2436', 12),
  line('M0,40V-10M-30,-10H30', C.yellow, 6),
  [-30, 0, 30].map((x) => prop('candle', 34, { x, y: -30 })),
);
/**
 * Each knob is drawn after its cord and hides the cord's end at 34, as it reaches from 31 to 45.
 */
const cords = stack(
  [-62, 62].map((x) => stack(line(path`M${x},-8V34`, '#3D2436', 4), cel(ellipse(x, 38, 7), C.yellow, { line: 3 }))),
);
/**
 * Garment 66; putting it on also sets off the twinkle effect in the rules.
 */
const bulbRing = prop('light-bulb', 48);
/**
 * Garment 67, worn 20 to the left of the middle of the chest.
 */
const pin = prop('electric-plug', 46);
/**
 * Lies slightly turned in the shop as used69, and stands on its corner, turned by 45, as a hat.
 */
const cushion_ = cushion(96, C.orange);

/**
 * One colour for the gloves of garment 48 and for the socks in the picture, so that she visibly
 * wears those very socks on her hands.
 */
const SOCK = '#FF8FB8';
/**
 * The stripe runs from -16 to 18, a little past the leg on both sides, so that it reaches the
 * outline without a gap.
 */
const sock = cel('M-14,-38H16V4Q18,14 34,18Q44,34 26,38H-2Q-18,36 -14,8z', SOCK, {
  inside: line('M-16,-26H18', '#FFFFFF', 8),
});
/** What one counts in bed, on a string. */
const flock = stack(
  line('M-56,-20Q0,40 56,-20', INK, 5),
  [-42, -15, 15, 42].map((x) => prop('ewe', 34, { x, y: 12 - (x * x) / 70 })),
);
/** A mosquito coil, alight. */
const coil = stack(
  line('M0,0a7,6 0 0 1 14,2a17,13 0 0 1 -34,0a27,20 0 0 1 54,0a38,28 0 0 1 -76,0', INK, 15),
  line('M0,0a7,6 0 0 1 14,2a17,13 0 0 1 -34,0a27,20 0 0 1 54,0a38,28 0 0 1 -76,0', '#4FAE5C', 9),
  fill(ellipse(-42, 0, 7), '#FF6B3D'),
  line('M-44,-12q-10,-14 0,-26t0,-24', '#B9B4C8', 6),
);

/**
 * The index gives the page and the figure's name, p0 to p5, and each id must match the one used in
 * the rules. The order inside an entry has no say in when something may be put on; that is kept by
 * needs, where 48 to 51 wait for gown 47. The last entry has no 73: the glasses are a loose
 * picture, and seen is put on by the rule once they have been dropped on her.
 */
const JEWELS: readonly Readonly<Record<string, Garment>>[] = [
  {
    47: gown('#EAF7FB', net),
    48: { gloves: SOCK },
    49: ['neck', at(flock, 0, 10)],
    50: ['hair', at(coil, 0, -4)],
    51: ['leftHand', at(pillow(92), 0, 14)],
  },
  {
    52: gown('#E8455E', folds),
    53: ['belly', tassel],
    54: ['face', hook],
    55: ['lap', ties],
    56: ['rightHand', beads_],
    57: ['hair', at(potHat, 0, 4)],
  },
  {
    58: gown('#FFF9EE', checks),
    59: ['neck', at(napkin, 0, 10)],
    60: ['hair', at(fork_, 44, 44, { turn: 24 })],
    61: ['hair', at(plateHat, 0, 6)],
    62: ['leftHand', pepper],
    63: ['rightHand', candles],
  },
  { 64: gown('#FFE07A', ribs), 65: ['face', cords], 66: ['rightHand', bulbRing], 67: ['chest', at(pin, -20, 0)] },
  {
    68: gown('#4FA8A0', sofa_),
    69: ['hair', at(cushion_, 0, -6, { turn: 45 })],
    70: ['shawl', '#F2A15C'],
    71: ['leftHand', remote(78)],
    72: ['feet', row([slipper(48), slipper(48)], 4)],
  },
  {
    84: { outfit: 'doctor' },
    74: 'stethoscope',
    75: ['pocket', prop('rose', 42)],
    76: ['feet', row([prop('high-heeled-shoe', 46), prop('high-heeled-shoe', 46)], 4)],
    seen: ['eyes', at(headwear('glasses', { sex: 'f' }), 0, anchors({ sex: 'f' }).eyes[1])],
  },
];

/** Who sees well sees badly through the doctor's glasses: in curtain and lampshade, and it suits her. */
const KEEPS: PersonOptions = { sex: 'f', hair: 'bob' };
/**
 * The knot is drawn last and covers the point where the two wings meet.
 */
const bowTie = stack(
  cel('M0,0L-30,-17V17zM0,0L30,-17V17z', '#43365C', { line: 4 }),
  cel(ellipse(0, 0, 8), '#43365C', { line: 4 }),
);
/**
 * Mirror and vision are placed together as one stack, so they keep fitting each other at 1.3. The
 * figure is dressed by order: the waiter's clothes first, the curtain robe over them, then the bow
 * tie, which the robe would otherwise hide, and the lampshade on top. The shade hangs from its
 * upper edge, so its place at -486 is where it begins, not its middle.
 */
const sees = stack(
  at(
    stack(mirror, vision('#FFC4DC', { ...KEEPS, outfit: 'gown', colour: '#FF9CC0', wears: ['crown', 'glasses'] })),
    142,
    -330,
    { scale: 1.3 },
  ),
  at(
    stack(
      person({ ...KEEPS, outfit: 'waiter', wears: ['glasses'], mood: 'love', look: 1, armsDo: ['up', 'up'] }),
      at(robe('#E8455E', folds), 0, 0, { scale: 0.92 }),
      at(bowTie, 0, -232, { scale: 0.9 }),
      at(WARES[3]?.whole ?? stack(), 0, -486, { scale: 1.55, turn: -5 }),
    ),
    -84,
    0,
  ),
);

/**
 * Most names are built from list positions, so VISIONS, KEEPER and JEWELS must keep the same
 * length: page 2 uses bg2, vision2, dian2 and p2. WARES is one shorter, as nothing in the shop is
 * taken for a gown on the last page. The results of dressUp are merged into one object, in which a
 * repeated key would silently replace the earlier one; the running prefix keeps the figures apart.
 */
export default pictures('f23711', {
  ...Object.fromEntries(VISIONS.map((_, i) => [`bg${i}`, shopWithout(i)])),
  ...Object.fromEntries(WARES.map(({ whole }, i) => [`ware${i}`, whole])),
  ...Object.fromEntries(VISIONS.map(([colour, look], i) => [`vision${i}`, vision(colour, look)])),
  dream: vision('#FFC4DC', { outfit: 'gown', colour: '#FF9CC0', wears: ['crown'] }),
  used57: potHat,
  used61: at(plateHat, 0, 0, { scale: 0.8 }),
  used65: stack(line('M0,-10V52', '#3D2436', 5), cel(ellipse(0, 58, 9), C.yellow, { line: 3.5 })),
  used69: at(cushion_, 0, 0, { turn: 12 }),
  sharp: vision('#D6F1FB', { outfit: 'doctor', wears: ['glasses'], mood: 'shock' }, true),
  tag: plaque('每米9元', 26, { colour: '#FFF3A8' }),
  bare: ownScreen(
    fill('M0,0H1000V1750H0z', '#F3D3DC'),
    line(Array.from({ length: 14 }, (_, i) => path`M${i * 76 + 20},0V1100`).join(''), '#EBC2CE', 12),
    fill('M0,1090H1000V1750H0z', '#C98F6A'),
    cel('M-20,1074H1020V1098H-20z', '#FFF6E3'),
    at(WARES[1]?.bare ?? stack(), 750, 500, { scale: 1.2 }),
    at(WARES[3]?.bare ?? stack(), 168, 500, { scale: 1.4 }),
    at(WARES[4]?.bare ?? stack(), 630, 1230, { scale: 1.2 }),
  ),
  sees,
  /** Blind again, and sure again. */
  advises: live('doctor', {
    outfit: 'doctor',
    wears: ['stethoscope'],
    face: { eyes: 'half', mouth: 'smile', brow: 10 },
    look: -1,
    armsDo: [{ to: [-120, 250] }, 'hips'],
    holds: [prop('thumbs-up', 62, { y: -8 }), undefined],
  }),
  ...Object.fromEntries(
    KEEPER.map((look, i) => [
      `dian${i}`,
      guest('店员', { sex: 'f', hair: 'bob', outfit: 'waiter', look: -1, ...look }),
    ]),
  ),
  ...Object.assign(
    {},
    ...JEWELS.map((garments, i) =>
      dressUp(
        `p${i}`,
        'doctor',
        {
          outfit: 'vest',
          wears: [],
          face: { eyes: 'half', mouth: 'smile', brow: 10 },
          beams: i === 5 ? 'shock' : 'love',
        },
        garments,
      ),
    ),
  ),
  73: prop('glasses', 72),
  48: row([sock, sock], 6),
  54: stack(
    [-20, 20].map((x) => rod(path`M${x},-34v22q0,8 8,12q12,8 6,24q-10,18 -26,4`, '#C9C3D6', 7, { line: 4 })),
    [-20, 20].map((x) => rod(ellipse(x, -38, 8), '#C9C3D6', 5, { line: 4 })),
  ),
  banner: poster(
    '#E8A0B8',
    'rays',
    [head({ ...LOOKS.doctor, wears: [], mood: 'love' }), 151, 126, { scale: 0.9 }],
    [WARES[3]?.whole ?? stack(), 151, 6, { scale: 1.25 }],
  ),
});
