/** A raw room on the ground floor, open to the street: a thief pays his rent with a bathroom. */
import {
  at,
  atWindow,
  bust,
  C,
  card,
  cast,
  cel,
  type Drawing,
  dyed,
  ellipse,
  fill,
  fit,
  framed,
  guest,
  LOOKS,
  light,
  line,
  live,
  lying,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  plaque,
  polygon,
  prop,
  rod,
  roundRect,
  stack,
  standIn,
} from '../../../../kit/index.ts';

/**
 * Brings a drawing to an exact box around the origin, so that placed pictures have a known measure
 * whatever the proportions of the drawing.
 */
const size = (thing: Drawing, width: number, height: number) => {
  // Taking 4 off both measures leaves a margin of 2 all round: a tap for a box of 76 by 76 is
  // fitted into 72 by 72.
  const drawn = fit(thing, width - 4, height - 4);
  // The frame gets the full width and height, not the fitted ones, and starts at minus half of
  // both to stay centred.
  return framed(drawn, -width / 2, -height / 2, width, height);
};
/**
 * Draws one wall panel of 5 by 8 tiles in the given colour, with a motif strewn over it if there
 * is one. Without a motif the stack receives undefined in that place, as the blue panel shows.
 */
const tiles = (colour: string, motif?: string) => {
  // The grid below is written with 117 and 200, the halves of these two, and with steps of 47 and
  // 50. Changing the width or height here alone would leave the joints where they are.
  const [w, h] = [234, 400];
  // The ten motifs land in the middle of tiles. The column jumps by two and wraps after five,
  // while dividing by 1.25 spreads ten motifs over eight rows: number 3 gets column 1 and row 2,
  // so x -47 and y -75. Rows 0 and 4 hold two.
  return framed(
    stack(
      fill(roundRect(-w / 2, -h / 2, w, h, 0), colour),
      line(
        [
          ...Array.from({ length: 6 }, (_, i) => `M${i * 47 - 117},-200V200`),
          ...Array.from({ length: 9 }, (_, i) => `M-117,${i * 50 - 200}H117`),
        ].join(''),
        light(colour, 0.6),
        5,
      ),
      motif &&
        Array.from({ length: 10 }, (_, i) =>
          prop(motif, 26, { x: (((i * 2) % 5) - 2) * 47, y: (Math.floor(i / 1.25) - 4) * 50 + 25, line: 2 }),
        ),
      line(roundRect(-w / 2 + 2, -h / 2 + 2, w - 4, h - 4, 0), '#3D2436', 5),
    ),
    -w / 2,
    -h / 2,
    w,
    h,
  );
};
/**
 * The pipe runs down x 0 with two branches to the right, at -60 and at its foot. The clamps come
 * last to lie over it, and taking 8 off y centres them on their heights.
 */
const pipe = stack(
  rod('M0,-150V130M0,-60H24M0,130H26', '#E0803A', 16, { line: 5 }),
  [-110, 0, 90].map((y) => cel(roundRect(-17, y - 8, 34, 16, 4), '#F2A65A', { line: 4 })),
);
/**
 * The slots are 44, 54 and 40 long, so that they follow the oval and stay within its edge.
 */
const drain = stack(cel(ellipse(0, 0, 38, 18), '#B9B4C6'), line('M-22,-6H22M-27,1H27M-20,8H20', '#3D2436', 4));
/**
 * This one is framed directly, as it is drawn at its final measure of 730 by 210. The eight waves
 * lie 27 apart. The street repeats the two blues in a strip of its own, so a change of colour has
 * to be made there too.
 */
const coat = framed(
  stack(
    fill(roundRect(-365, -105, 730, 210, 0), '#4FA3C9'),
    line(
      Array.from({ length: 8 }, (_, i) => `M-350,${i * 27 - 92}Q0,${i * 27 - 106} 350,${i * 27 - 88}`).join(''),
      '#6FBCDD',
      9,
    ),
  ),
  -365,
  -105,
  730,
  210,
);
/**
 * The card and the placed picture share this drawing; the second one is fitted into a box of 76 by
 * 76.
 */
const tap1 = prop('tap', 90);
/**
 * The column goes first, so that the basin, which reaches down to 28, hides its upper end. The
 * street uses the same drawing at 1.5.
 */
const basin1 = stack(
  cel(roundRect(-14, 0, 28, 58, 6), '#F1F3F8'),
  cel('M-62,-18H62Q56,26 18,28H-18Q-56,26 -62,-18z', '#FFFFFF'),
  cel(roundRect(-68, -28, 136, 16, 8), '#E6E9F2'),
  rod('M0,-30V-52Q0,-62 14,-60', '#B9B4C6', 4, { line: 3 }),
);
/**
 * The pipe starts at 30, inside the tank that ends at 36, and so leaves no gap. In the street it
 * ends at 850 + 124 × 1.9, about 1086, behind the bowl that is drawn after it.
 */
const cistern = stack(
  rod('M0,30V124', '#C9C3D6', 12, { line: 4 }),
  cel(roundRect(-48, -36, 96, 72, 10), '#FFFFFF'),
  cel(roundRect(-54, -44, 108, 16, 7), '#E6E9F2'),
  cel(ellipse(0, -14, 8), '#B9B4C6', { line: 3.5 }),
);
/**
 * Foot, body, rim and water follow from back to front. The foot begins at 30 and the body ends at
 * 36, so they overlap; the water is an oval inside the rim with the same centre.
 */
const bowl = stack(
  cel('M-34,30H34L26,64H-26z', '#F1F3F8'),
  cel('M-54,-16H54Q50,34 0,36Q-50,34 -54,-16z', '#FFFFFF'),
  cel(ellipse(0, -18, 56, 15), '#E6E9F2'),
  cel(ellipse(0, -18, 38, 8), '#8FC9E0', { line: 3.5 }),
);
/**
 * The rod is 8 longer than the cloth at both ends. The hem has four arcs, and the folds hang near
 * the points where they meet. The street draws a curtain pulled aside with its own paths in the
 * same pinks.
 */
const curtain = stack(
  rod('M-92,-74H92', '#C98A54', 5, { line: 3 }),
  cel('M-84,-70H84L78,70Q56,56 40,70Q20,56 0,70Q-20,56 -40,70Q-56,56 -78,70z', '#F59AB5', {
    inside: line('M-48,-60V60M0,-60V60M48,-60V60', '#E07A9A', 5),
  }),
);
/**
 * The towel is drawn over the rod and hides its middle, which makes it hang; 20 of the rod show on
 * the left and 22 on the right.
 */
const rack = stack(
  rod('M-52,-24H52', '#C9C3D6', 6, { line: 3 }),
  cel('M-32,-22H30V34H-32z', '#FFD24A', { inside: line('M-32,18H30', '#FFFFFF', 6) }),
);
/**
 * The holder lies behind the roll, which is lowered by 6 to hang from it.
 */
const paper = stack(cel(roundRect(-30, -30, 60, 16, 6), '#C9C3D6', { line: 4 }), prop('roll-of-paper', 58, { y: 6 }));
/**
 * The control point at -56 puts the top of the shade at -19, just where the cord ends at -20. The
 * light is drawn last, over the lower edge of the shade.
 */
const lamp = stack(
  line('M0,-46V-20', '#3D2436', 6),
  cel('M-46,18Q0,-56 46,18z', '#F2C14E'),
  fill(ellipse(0, 20, 32, 8), '#FFF3B0'),
);
/** Card, and picture in its place. */
const THINGS: Record<number, readonly [card: Drawing, placed: Drawing]> = {
  1: [pipe, size(pipe, 64, 330)],
  2: [drain, size(drain, 86, 50)],
  3: [prop('paintbrush', 90), coat],
  4: [at(tiles('#F2B8A0', 'blossom'), 0, 0, { scale: 0.3 }), tiles('#F2B8A0', 'blossom')],
  5: [at(tiles('#8FB8E8'), 0, 0, { scale: 0.3 }), tiles('#8FB8E8')],
  6: [at(tiles('#A6D3A0', 'frog'), 0, 0, { scale: 0.3 }), tiles('#A6D3A0', 'frog')],
  7: [prop('bathtub', 110), size(prop('bathtub', 200), 270, 170)],
  8: [tap1, size(tap1, 76, 76)],
  9: [prop('mirror', 100), size(prop('mirror', 140), 120, 150)],
  10: [lamp, size(lamp, 110, 90)],
  11: [basin1, size(basin1, 150, 130)],
  12: [bowl, size(bowl, 130, 150)],
  13: [cistern, size(cistern, 110, 170)],
  14: [paper, size(paper, 64, 64)],
  15: [curtain, size(curtain, 190, 170)],
  16: [rack, size(rack, 120, 76)],
};
/** He has measured with the only thing that he had on him: himself. In chalk stands who will use a thing, and how. */
const CHALK = '#FFFBF2';
/**
 * The look of the thief comes first, so that the white clothes and hair replace his own colours
 * and just his build remains for the chalk. The legs are a shade darker than the rest.
 */
const ME: PersonOptions = {
  ...LOOKS.thief,
  wears: [['cap', '#FFFFFF']],
  hairColour: 'white',
  colour: '#FFFFFF',
  legs: '#E8E8E8',
  shadow: false,
};
/**
 * Dyes a finished drawing in the same chalk colour that stroke uses, so that figures and plain
 * lines look drawn by one hand.
 */
const drawnRound = (drawing: Drawing) => dyed(drawing, CHALK);
/**
 * What is passed in comes last and wins over ME, so a pose or mood can be given without repeating
 * the whites.
 */
const me = (more: PersonOptions) => person({ ...ME, ...more });
/**
 * The default width is 7; the drain and the bubbles over the bath ask for thinner lines of 6 and
 * 5.
 */
const stroke = (d: string, width = 7) => line(d, CHALK, width);
/**
 * The numbers missing here, 3 to 6, 12 and 13, are exactly those in COVERS of the level. For the
 * others the level hides the chalk under the name use plus number, so adding or removing an entry
 * means changing COVERS as well.
 */
const USES: Record<number, Drawing> = {
  1: at(drawnRound(me({ back: true, pose: 'climb' })), 16, 130, { scale: 0.62 }),
  2: stroke('M0,0q10,-6 16,2q2,12 -18,12q-26,-2 -24,-18q6,-18 34,-16q36,4 34,24q-8,24 -46,20q-44,-6 -42,-34', 6),
  7: stack(
    at(drawnRound(lying({ ...ME, mood: 'happy' })), 0, 40, { scale: 0.58 }),
    [-40, 0, 44].map((x, i) => stroke(ellipse(x, i % 2 ? -62 : -46, 11 - i), 5)),
  ),
  8: drawnRound(prop('palms-up-together', 76)),
  9: at(drawnRound(bust({ ...ME, mood: 'wink', armsDo: ['hips', { to: [26, 196] }] }, 104)), 0, 158, { scale: 0.73 }),
  10: drawnRound(
    stack(prop('butterfly', 58, { x: -20, turn: 30 }), prop('butterfly', 40, { x: 34, y: 22, turn: -30 })),
  ),
  11: drawnRound(stack(prop('toothbrush', 92, { x: -20, y: -4 }), prop('soap', 48, { x: 44, y: 18 }))),
  14: drawnRound(prop('pinching-hand', 62)),
  15: at(
    drawnRound(atWindow({ ...LOOKS.yanLi, hairColour: 'white', mood: 'doubt' }, { width: 150, height: 150 })),
    0,
    24,
    { scale: 0.84 },
  ),
  16: drawnRound(
    stack(
      prop('raising-hands', 84),
      [-54, -18, 20, 56].map((x, i) => prop('droplet', 22, { x, y: i % 2 ? 50 : 34 })),
    ),
  ),
};
/**
 * The nine pale ovals lie on top of each other, each 17 smaller in radius than the last, from 250
 * down to 114. At an opacity of 0.11 their shared middle reaches about 65 per cent, which gives a
 * soft glow without a gradient. The floor is drawn after them and cuts the glow off at y 140.
 */
const raw = stack(
  fill('M-500,-400H500V400H-500z', '#A87C74'),
  // Where the plaster has come off, in two corners.
  [
    [-330, -330],
    [-300, -302],
    [-338, -274],
    [250, 84],
    [296, 84],
    [272, 112],
  ].map(([x = 0, y = 0]) => fill(roundRect(x, y, 42, 22, 3), '#93665F')),
  // The daylight falls on him alone: there is no front wall.
  Array.from({ length: 9 }, (_, i) => fill(ellipse(0, -20, 250 - i * 17), '#FFE7BF', { opacity: 0.11 })),
  fill('M-500,140H500V400H-500z', '#8A6A70'),
  fill(ellipse(0, 186, 150, 26), '#6F535C', { opacity: 0.7 }),
);

/**
 * Two strips that overlap by 4 make the twisted pair. The lower one is 6 shorter and moved in: at
 * a length of 104 the upper one runs from -52 to 52 and the lower one from -48 to 50.
 */
const fritter = (length: number) =>
  stack(
    cel(roundRect(-length / 2, -15, length, 17, 8), '#F0A83C', { line: 4 }),
    cel(roundRect(-length / 2 + 4, -2, length - 6, 17, 8), '#E8952E', { line: 4 }),
  );
/**
 * The oval of 40 matches the upper edge of the bowl, from -40 to 40 at y -24, and is drawn last to
 * fill it.
 */
const porridge = stack(
  line('M-12,-38q-8,-12 0,-24M12,-38q-8,-12 0,-24', '#FFFFFF', 6, { opacity: 0.8 }),
  cel('M-40,-24H40Q36,18 0,20Q-36,18 -40,-24z', '#4F8FD8'),
  cel(ellipse(0, -24, 40, 11), '#FFF6E0', { line: 4 }),
);
/** What the street has breakfast on: panels, a handle, a lock that tells. */
const table = (lock: string, colour: string) =>
  stack(
    [-1, 1].map((side) =>
      cel(
        polygon([side * 210 - 12, 70], [side * 210 + 12, 70], [side * 236 + 12, 190], [side * 236 - 12, 190]),
        '#8A5A3C',
      ),
    ),
    cel('M-290,-30H290L330,78H-330z', '#4F9A8C', {
      inside: stack(line('M-256,-10H-40L-46,56H-288z', '#37776C', 7)),
    }),
    cel('M-330,78H330V96H-330z', '#37776C'),
    at(stack(cel(ellipse(0, 0, 18, 13), C.yellow), cel(roundRect(-46, -7, 50, 14, 7), C.yellow)), 176, -8),
    at(plaque(lock, 30, { colour }), 156, 40),
  );
/**
 * With as const the pose stays the literal sit instead of widening to string. Where a look is
 * spread after this, the pose is set once more, so that the look cannot change it.
 */
const neighbour = { pose: 'sit', shadow: false } as const;

/**
 * The numbered pictures are built from the tables: for 8 there are the card 8, the placed on8 and
 * the chalk use8, while 3 has no chalk. The level calls web, spray, pulls and street by name or
 * number, so renaming a key here breaks its steps. In the street the panels are 234 × 1.316, about
 * 308 wide, and stand 308 apart, which closes the wall without a seam; their lower edge at about
 * 1019 reaches just under the blue strip that starts at 1016.
 */
export default pictures('f23703', {
  web: stack(prop('spider-web', 92), prop('spider', 40, { x: 16, y: 22 })),
  rush: stack([-30, 0, 30].map((x, i) => prop('sweat-droplets', 52, { x, y: i % 2 ? -14 : 0, turn: x }))),
  // Somebody has been waiting for fresh water.
  clean: prop('bird', 76),
  table: stack(table('无人', '#8FDB8A'), at(porridge, -210, 2), at(porridge, -110, 24)),
  fritters: stack(cel(ellipse(0, 14, 66, 16), '#FFFFFF'), at(fritter(104), 0, -2, { turn: -6 })),
  street: ownScreen(
    '#C98F73',
    line(Array.from({ length: 16 }, (_, i) => `M0,${i * 34}H1000`).join(''), '#B57A60', 5),
    [
      ['#F2B8A0', 'blossom'],
      ['#8FB8E8', undefined],
      ['#A6D3A0', 'frog'],
    ].map(([colour = '', motif], i) => at(tiles(colour, motif), 192 + i * 308, 756, { scale: 1.316 })),
    cel('M-20,1016H1020V1190H-20z', '#4FA3C9', {
      inside: line('M0,1060Q500,1040 1000,1064M0,1110Q500,1090 1000,1114', '#6FBCDD', 10),
    }),
    cel('M-20,1180H1020V1760H-20z', '#B9AFC0', {
      inside: line('M0,1250H1000M0,1340H1000M240,1180L180,1400M760,1180L820,1400', '#A298AC', 6),
    }),
    at(
      atWindow(
        { ...LOOKS.thief, mood: 'smug', armsDo: [undefined, 'wave'] },
        { from: 'inside', width: 220, height: 220 },
      ),
      262,
      800,
    ),
    // He has hung it himself, and pulls it open.
    rod('M126,566H400', '#C98A54', 7, { line: 4 }),
    cel('M134,572H208Q198,720 168,916Q152,926 134,914z', '#F59AB5', {
      inside: line('M156,574Q158,760 148,912M182,574Q180,760 160,912', '#E07A9A', 6),
    }),
    at(prop('bathtub', 260), 236, 1000),
    at(lamp, 500, 540, { scale: 1.5 }),
    at(prop('mirror', 180), 800, 660),
    at(basin1, 800, 880, { scale: 1.5 }),
    at(paper, 660, 900, { scale: 1.2 }),
    at(cistern, 500, 850, { scale: 1.9 }),
    at(bowl, 500, 1040, { scale: 1.7 }),
  ),
  fang: live('landlady', { ...neighbour, mood: 'shock', shows: at(prop('newspaper', 190), 0, 0) }),
  laid: stack(
    table('有人', '#FF9A8C'),
    at(porridge, -170, -2),
    at(porridge, 60, 16),
    at(stack(cel(ellipse(0, 14, 66, 16), '#FFFFFF'), at(fritter(104), 0, -2, { turn: -6 })), -60, 26),
  ),
  offers: guest('街坊', {
    ...neighbour,
    ...LOOKS.grandpa,
    pose: 'sit',
    side: 'right',
    mood: 'happy',
    armsDo: [undefined, { to: [150, 250] }],
    holds: [undefined, at(fritter(130), 40, 0, { turn: -24 })],
  }),
  greets: guest('邻居', {
    ...neighbour,
    ...LOOKS.yanLi,
    pose: 'sit',
    side: 'left',
    mood: 'laugh',
    armsDo: [undefined, 'wave'],
  }),
  watches1: person({
    ...LOOKS.grandpa,
    side: 'right',
    mood: 'happy',
    shadow: false,
    armsDo: [undefined, { to: [104, 262] }],
    holds: [undefined, at(fritter(104), 20, 0, { turn: -30 })],
  }),
  watches2: person({
    ...LOOKS.yanLi,
    side: 'left',
    mood: 'talk',
    shadow: false,
    armsDo: [undefined, { to: [104, 240] }],
    holds: [undefined, prop('bowl-with-spoon', 70)],
  }),
  stool: cel('M-44,0H44V16H34L40,120H20L14,16H-14L-20,120H-40L-34,16H-44z', '#E0653A'),
  // He tries how one will sit here, before there is anything to sit on.
  sits: live('thief', {
    ...neighbour,
    side: 'left',
    mood: 'smug',
    armsDo: [{ to: [-84, 214] }, { to: [-100, 220] }],
    holds: [undefined, at(prop('newspaper', 130), 16, -30)],
  }),
  pulls: live('thief', { ...neighbour, mood: 'doubt', look: 1, armsDo: [undefined, 'cheer'] }),
  effort: stack(prop('sweat-droplets', 44, { x: 66, y: 4 }), line('M-22,44l-12,14M6,48v18M34,44l12,14', '#FFFBF2', 7)),
  spray: stack(
    [0, 1, 2, 3, 4].map((i) => prop('sweat-droplets', 60, { x: (i % 3) * 60 - 60, y: i * 34 - 60, turn: i * 40 })),
  ),
  wall: framed(raw, -500, -400, 1000, 800),
  ...Object.fromEntries(Object.entries(THINGS).map(([id, [card1]]) => [id, standIn(card1, 112, 112)])),
  ...Object.fromEntries(Object.entries(THINGS).map(([id, [, placed]]) => [`on${id}`, placed])),
  ...Object.fromEntries(Object.entries(USES).map(([id, use]) => [`use${id}`, use])),
  banner: card.plain(
    '#A9D0E0',
    [cast('landlady', { pose: 'sit', mood: 'shock' }), 120, 300, { scale: 0.86 }],
    [prop('newspaper', 80), 130, 116],
    [prop('eyes', 70), 250, 80],
  ),
});
