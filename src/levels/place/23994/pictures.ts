/** The first bus of the day, from the driver's seat: the door, a box of lost things, and in the mirror all who have been dressed. */
import {
  at,
  box,
  C,
  card,
  cel,
  clipTo,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  guest,
  INK,
  LOOKS,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  prop,
  rod,
  roundRect,
  SKINS,
  stack,
  steeringWheel,
  stillCat,
  words,
} from '../../../../kit/index.ts';

/**
 * Six teeth stand 10 apart, from x -24 to 26, and begin at y 0, where the spine ends; the shared
 * colour makes them one piece. p1 gets it turned by -14 and at 0.8 of this size.
 */
const comb = stack(
  cel(roundRect(-30, -14, 60, 14, 4), '#8A5A3C'),
  line('M-24,0v16M-14,0v16M-4,0v16M6,0v16M16,0v16M26,0v16', '#8A5A3C', 4),
);
/**
 * One sleeve hanging from a shoulder at 0,0. It stays unshifted because picture 45 shows it alone,
 * while the next two are placed relative to the neck.
 */
const sleeve = rod('M0,0Q8,34 13,70', '#FFCB3D', 29);
/**
 * Shifted by 27,14 it runs from 27,14 to 40,84. p2 is given it twice for 45: together with the
 * right one, and on its own in the last argument.
 */
const leftSleeve = at(sleeve, 27, 14);
/**
 * A mirrored path, not a flipped drawing: the curve and the shift both change sign in x, so it
 * ends at -40,84. A change to the other sleeve has to be repeated here by hand.
 */
const rightSleeve = at(rod('M0,0Q-8,34 -13,70', '#FFCB3D', 29), -27, 14);
/**
 * The two wings meet at 0,8. p3 uses it under two keys, 48 and collar, and both need the same
 * shift, or the two collars would not lie on the same spot.
 */
const collar = cel('M-24,-12L0,8L24,-12L30,4L8,20H-8L-30,4z', '#FFFFFF');
/**
 * It is 32 wide around its origin. Moved to -24,-25 on p5 it spans x -40 to -8, just within the
 * skin-coloured patch that the last argument puts there, which goes from -41 to -7.
 */
const brow = stack(line('M-16,2Q0,-10 16,0', '#3D2436', 8));
/**
 * The cut is the straight left side at x -6. The filling is painted second, along that edge, or
 * the white dough would hide it.
 */
const halfBun = stack(cel('M-4,-24C26,-24 32,4 28,18H-6z', '#FFFFFF'), fill('M-6,-16Q8,-8 4,14H-8z', '#C98A4E'));
/**
 * Knot and blade share the edge from -5 to 5 at y 10. Hung 6 below the neck, the tip at y 64 comes
 * down to 70.
 */
const tie = stack(
  cel('M-8,-4H8L5,10H-5z', C.red, { line: 3.5 }),
  cel('M-5,10H5L11,52L0,64L-11,52z', C.red, { line: 3.5 }),
);
/**
 * The offsets run from 8 down to 0 because later drawings cover earlier ones: the unshifted sheet
 * ends on top, and the others show 4 and 8 below it. The writing is placed for that top sheet.
 */
const papers = stack(
  [8, 4, 0].map((y) => cel(roundRect(-30, -30 + y, 60, 52, 3), '#FFFFFF', { line: 3.5 })),
  line('M-20,-16h40M-20,-4h40M-20,8h24', '#B9AFC6', 4),
);
/**
 * An ellipse is a path string here, so two of them joined with a plus give both holes in a single
 * fill.
 */
const button = stack(cel(ellipse(0, 0, 12), C.yellow), fill(ellipse(-4, 0, 2) + ellipse(4, 0, 2), '#3D2436'));
/**
 * Used at the root of the tuft and alone as picture 55. The band reaches from about -22 to 22 and
 * so covers the root of the hair, which is 20 wide at y -8; for that it has to come second in the
 * tuft.
 */
const hairTie = cel(
  'M-22,-8Q-24,-18 -12,-17Q-6,-23 0,-18Q8,-23 13,-17Q24,-17 22,-8Q23,2 11,0Q5,5 0,1Q-7,5 -12,0Q-23,1 -22,-8z',
  '#E8455E',
  {
    line: 4,
    inside: line('M-10,-14V-4M0,-15V-3M10,-14V-4', '#B8283F', 3),
  },
);
/** What it makes of her hair. */
const tuft = stack(
  cel('M-10,-8Q-44,-40 -34,-62Q-20,-50 -14,-48Q-10,-68 2,-78Q10,-64 12,-50Q22,-54 34,-64Q44,-40 10,-8z', '#43304A'),
  hairTie,
);
/** Complete, as they sleep in the mirror. */
const SERVED: readonly PersonOptions[] = [
  { ...LOOKS.teacher, wears: ['glasses'] },
  { ...LOOKS.duanAn, wears: ['moustache', ['cap', '#8A5A3C']] },
  { ...LOOKS.zhongLi, wears: ['headphones'] },
  { ...LOOKS.jiaHao, outfit: 'suit' },
  { ...LOOKS.thief, wears: [['sleepMask', '#8E6BD6']] },
  { ...LOOKS.doctor, hair: 'long', wears: [] },
  { ...LOOKS.boss },
];
/**
 * x is the middle and y the top edge. The seam lies 26 below the top and stops 14 short of either
 * side: bench(222, 142, 88, 120) covers x 178 to 266, its seam 192 to 252. Seats in the mirror are
 * 93 apart, which leaves 5 between them. They may be taller than the glass, since frameOf cuts
 * them off.
 */
const bench = (x: number, y: number, w: number, h: number, colour: string) =>
  cel(roundRect(x - w / 2, y, w, h, 16), colour, {
    line: 4.5,
    inside: line(path`M${x - w / 2 + 14},${y + 26}h${w - 28}`, '#8FB4EE', 5),
  });
/**
 * The rectangle given is the glass, not the outer size: the casing reaches 16 further on each
 * side, so the mirror at 176,66 with 648 by 170 takes x 160 to 840 and y 50 to 252. The order
 * matters: casing beneath, content cut to the glass, the ink line over the cut edge, and the two
 * pale streaks last, across whatever is inside. The sleepers in the mirror are separate pictures,
 * and served repeats the same four numbers to cut them.
 */
const frameOf = (x: number, y: number, w: number, h: number, inside: Drawing) =>
  stack(
    cel(roundRect(x - 16, y - 16, w + 32, h + 32, 46), '#4F4A6E', { line: 7 }),
    clipTo(inside, roundRect(x, y, w, h, 32)),
    line(roundRect(x, y, w, h, 32), INK, 6),
    line(
      path`M${x + 30},${y + h - 46}L${x + 96},${y + 20}M${x + 66},${y + h - 40}L${x + 120},${y + 30}`,
      '#FFFFFF',
      9,
      { opacity: 0.32 },
    ),
  );
/** Where they sleep in the mirror once they have everything. */
const served = (i: number): Drawing =>
  clipTo(
    at(person({ ...SERVED[i], mood: 'sleep', tilt: i % 2 ? -12 : 12, shadow: false }), 222 + i * 93, 350, {
      scale: 0.62,
    }),
    roundRect(176, 66, 648, 170, 32),
  );
/** The back bench in the driver's mirror. */
const mirror = (stop: number) =>
  frameOf(
    176,
    66,
    648,
    170,
    stack(
      fill('M170,50H830V240H170z', '#F7DFA4'),
      cel(roundRect(196, 66, 608, 62, 12), '#39407E', { line: 4.5 }),
      Array.from({ length: 7 }, (_, i) => bench(222 + i * 93, 142, 88, 120, i === 3 ? '#F2A23C' : '#4F86D6')),
      // Somebody has been here all night.
      stop < 4 && at(stillCat('curl', { mood: 'sleep' }), 222 + 3 * 93, 226, { scale: 0.66 }),
    ),
  );

/** What is seen through the door, from night to morning. */
const STOPS: readonly (readonly [name: string, sky: string, house: string, sign: string])[] = [
  ['六点整', '#4C5AB4', '#7480D0', 'crescent-moon'],
  ['学校', '#4A4F96', '#6A6CB0', 'school'],
  ['商场', '#7A6BB0', '#8F7FC4', 'shopping-bags'],
  ['银行', '#C98AB0', '#B07AA8', 'money-bag'],
  ['城西', '#F2A98F', '#D98F86', 'rooster'],
  ['医院', '#FFCF9A', '#E8B08A', 'hospital'],
  ['公司', '#A8DDF5', '#8FC0E0', 'office-building'],
];
/**
 * Paints one row of STOPS in the coordinates of the whole scene. It covers x 440 to 880, more than
 * the doorway of 470 to 842 to which bus cuts it, so no edge shows. By i % 3 the windows 0 and 3
 * are white and the other four yellow. The zero defaults are there for the types, as each pair is
 * complete.
 */
const street = ([name, sky, house, sign]: (typeof STOPS)[number]) =>
  stack(
    fill('M440,240H880V780H440z', sky),
    cel('M440,420H520V360H600V440H700V330H800V400H880V640H440z', house, { line: 0 }),
    [
      [468, 452],
      [548, 400],
      [548, 470],
      [730, 372],
      [730, 444],
      [826, 440],
    ].map(([x = 0, y = 0], i) => fill(roundRect(x, y, 26, 30, 4), i % 3 ? '#FFE08A' : '#FFFFFF', { opacity: 0.7 })),
    fill('M440,612H880V780H440z', '#8A86A8'),
    line('M440,612H880', INK, 5),
    rod('M562,330V640', '#C9C3D6', 7, { line: 4 }),
    cel(roundRect(512, 292, 104, 54, 8), C.blue, { line: 4.5 }),
    at(words(name, 32, { colour: '#FFFFFF' }), 564, 320),
    prop(sign, 66, { x: 562, y: 396 }),
  );
/**
 * Here left means that something remains, not a side. bus asks for page < 6, so scarf and bear lie
 * in the box on pages 0 to 5, and on page 6 an empty stack takes their place.
 */
const lostBox = (left: boolean) =>
  stack(
    box({
      width: 176,
      open: true,
      holding: left ? stack(prop('scarf', 52, { x: -30 }), prop('teddy-bear', 54, { x: 24 })) : stack(),
    }),
    at(words('失物', 40), 0, 20),
  );
/** We sit at the wheel; the door to the street is at our right, everybody else behind us. */
const bus = (page: number) =>
  ownScene(
    '#F2C766',
    fill('M0,600H1000V780H0z', '#5F5B86'),
    // The windscreen at the left.
    cel('M-20,276H404L420,560H-20z', STOPS[page]?.[1] ?? C.blue, {
      inside: stack(
        fill('M-20,470H200V430H300V500H440V570H-20z', STOPS[page]?.[2] ?? C.blue),
        fill('M60,580L180,510H260L400,580z', '#6A6690'),
        line('M220,520V570', '#FFE08A', 7, { dash: '14 10' }),
      ),
    }),
    cel('M-20,552H440V640H-20z', '#4F4A6E'),
    clipTo(street(STOPS[page] ?? ['', '', '', '']), roundRect(470, 262, 372, 500, 10)),
    // Both leaves are folded back.
    [462, 812].map((x) =>
      cel(roundRect(x, 256, 44, 420, 8), '#E0563F', {
        inside: cel(roundRect(x + 10, 272, 24, 300, 6), '#BFE6F7', { line: 3.5 }),
      }),
    ),
    cel('M440,676H880L900,716H420z', '#8E88B4', { inside: line('M450,696H880', C.yellow, 8, { dash: '26 16' }) }),
    cel('M410,716H910V790H410z', '#6F6A98'),
    rod('M446,250V700', C.yellow, 9, { line: 4 }),
    mirror(page),
    at(steeringWheel(), 176, 812, { scale: 0.9 }),
    at(lostBox(page < 6), 336, 628),
  );

/** Everybody is complete at last, and has noticed who isn't. */
const SEATS: readonly (readonly [i: number, x: number, y: number, scale: number])[] = [
  [4, 206, 1010, 0.84],
  [0, 352, 990, 0.84],
  [6, 500, 930, 0.84],
  [3, 672, 990, 0.84],
  [5, 802, 1010, 0.84],
  [1, 246, 1300, 0.94],
  [2, 754, 1300, 0.94],
];
/** What each of them makes of it. */
const FINDS: Readonly<Record<number, PersonOptions>> = {
  0: { mood: 'laugh', armsDo: [undefined, 'point'] },
  1: { mood: 'laugh', look: 1, armsDo: [undefined, 'point'] },
  2: { mood: 'smug', look: -1, armsDo: [{ to: [-92, 262] }, undefined], holds: [prop('mobile-phone', 62), undefined] },
  3: { mood: 'wink', armsDo: ['up', undefined] },
  4: { mood: 'sleep', tilt: 12 },
  5: { mood: 'doubt', look: -1 },
  6: { mood: 'shock', pose: 'cheeks' },
};
/**
 * i is the person's number in SERVED and FINDS, not the position in SEATS. Later spreads win, so
 * FINDS sets mood and arms but leaves the clothes: number 1 keeps moustache and cap and gets the
 * laugh. The tuft is not part of the options in SERVED and has to be added for number 5. It sits
 * inside the stack and shrinks along with her: 378 above her origin becomes about 318 at 0.84.
 */
const rider = ([i, x, y, scale]: (typeof SEATS)[number]) =>
  at(stack(person({ ...SERVED[i], shadow: false, ...FINDS[i] }), i === 5 && at(tuft, 0, -378)), x, y, { scale });
/**
 * Painted from back to front: window, four rear seats, five riders, two front seats, the last two
 * riders, then headboard and pillow. SEATS has to keep that split, since its first five entries
 * are the ones who sit behind the front seats. Those leave a gap from x 372 to 628, which the
 * headboard, 318 to 682, closes. Figures stand as low as y 1300 and are cut by the glass at 1172.
 * The driver and the dashboard are pictures of their own, added by the last scene.
 */
const ending = ownScreen(
  '#F2C766',
  frameOf(
    146,
    452,
    708,
    720,
    stack(
      fill('M140,440H860V1180H140z', '#F7DFA4'),
      cel(roundRect(176, 466, 648, 120, 16), '#A8DDF5', {
        line: 5,
        inside: fill('M170,560Q400,520 830,560V600H170z', '#8CCB7E'),
      }),
      [214, 400, 590, 776].map((x) => bench(x, 690, 176, 480, '#4F86D6')),
      SEATS.slice(0, 5).map(rider),
      // The backs of the seats in front hide what they sit on.
      [238, 762].map((x) => bench(x, 868, 268, 400, '#3F74C4')),
      SEATS.slice(5).map(rider),
      // He has not got up at all: he has brought the bed.
      cel('M318,1200V800Q500,690 682,800V1200z', '#A8663F', {
        inside: line('M346,1200V822Q500,730 654,822V1200', '#7E4528', 6),
      }),
      at(pillow(290), 500, 900),
    ),
  ),
);
/**
 * Spread first into the options of all seven, so that what follows can replace it. The spread is
 * shallow: p5 gives a face of its own, must therefore repeat eyes and mouth, and loses the zzz.
 * The const assertion keeps words like 'half' as literal types instead of plain strings.
 */
const sleepy = { face: { eyes: 'half', mouth: 'small', signs: ['zzz'] }, beams: 'happy' } as const;

/**
 * Larger than the button for p1, with radius 15 against 12. The sparkle is centred about 18 from
 * the middle and so hangs over the rim.
 */
const shinyButton = stack(
  cel(ellipse(0, 0, 15), '#FFD24A', { line: 3.5, inside: line(ellipse(0, 0, 9), '#D99A2B', 2.5) }),
  fill(ellipse(-3.5, 0, 2) + ellipse(3.5, 0, 2), '#43365C'),
  prop('sparkles', 16, { x: 13, y: -12, line: 2 }),
);

/**
 * Pages ask for these pictures by key. served0 to served5 come from STOPS.slice(1), whose index
 * starts again at 0, so served0 is SERVED[0]; the seventh person needs none, because no stop
 * follows. The entries 45 and 55 have to stay behind the dressUp calls: a later key wins, so the
 * loose sleeve and the enlarged hair tie replace any picture made there under the same number. p0
 * to p6 follow the order of SERVED, and a change to what somebody receives has to be made in both
 * places.
 */
export default pictures('f23994', {
  // The left one asks for the right one.
  leftShoe: prop('high-heeled-shoe', 62),
  ...Object.fromEntries(STOPS.map((_, i) => [`bg${i}`, bus(i)])),
  ...Object.fromEntries(STOPS.slice(1).map((_, i) => [`served${i}`, served(i)])),
  ending,
  driver: guest('司机', {
    hair: 'short',
    outfit: 'pyjamas',
    colour: '#8FB8E8',
    wears: ['nightcap', 'moustache'],
    mood: 'shock',
    shadow: false,
    armsDo: [{ to: [-56, 134] }, { to: [56, 134] }],
    bears: {
      chest: stack(
        prop('crescent-moon', 50, { x: -26, y: 8, line: 3.5 }),
        prop('star', 40, { x: 28, y: 4, line: 3.5 }),
      ),
      leftArm: prop('star', 34, { line: 3 }),
      rightArm: prop('crescent-moon', 34, { line: 3 }),
    },
  }),
  dash: stack(
    cel('M306,1200V1092Q330,1052 400,1062T560,1060T694,1092V1200z', '#F2A93B', {
      inside: stack(
        fill('M306,1050h98v70h-98zM502,1050h98v70h-98zM404,1120h98v90h-98zM600,1120h98v90h-98z', '#E8455E'),
        line('M300,1120H700M404,1050V1200M502,1050V1200M600,1050V1200', '#FFF0C4', 4, { dash: '10 8' }),
      ),
    }),
    at(steeringWheel(), 500, 1190, { scale: 0.5 }),
    [-1, 1].map((side) =>
      cel(ellipse(500 + side * 80, 1112, 27, 24), '#FFD0A6', {
        inside: line(path`M${500 + side * 88 - 14},1106h16M${500 + side * 88 - 14},1118h16`, '#D99A72', 4),
      }),
    ),
    prop('alarm-clock', 84, { x: 240, y: 1122 }),
    cel('M-20,1176H1020V1500H-20z', '#E0563F', { inside: line('M0,1222H1000', '#FFB199', 7) }),
    cel(roundRect(120, 1164, 760, 30, 12), '#4F4A6E'),
    [196, 804].map((x) => cel(ellipse(x, 1310, 46), '#FFF3B8')),
    cel(roundRect(400, 1282, 200, 54, 8), '#3D3960', {
      inside: at(words('头班车', 38, { colour: '#FFE08A' }), 500, 1310),
    }),
  ),
  glove: prop('gloves', 62),
  umbrella: prop('closed-umbrella', 96, { turn: 24 }),
  ...dressUp(
    'p0',
    'teacher',
    { ...sleepy, wears: [], shoes: 'bare', tilt: 14, armsDo: [{ to: [-88, 190] }, { to: [104, 232] }] },
    { 39: 'glasses', 40: ['leftHand', papers], 41: ['rightFoot', prop('high-heeled-shoe', 62)] },
  ),
  ...dressUp(
    'p1',
    'duanAn',
    { ...sleepy, wears: ['moustache'] },
    { 42: ['cap', '#8A5A3C'], 43: ['belly', button], 44: ['mouth', at(comb, 26, -4, { turn: -14, scale: 0.8 })] },
  ),
  ...dressUp(
    'p2',
    'zhongLi',
    { ...sleepy, outfit: 'vest', colour: '#FFCB3D', legs: '#4B5FA8' },
    { 45: ['neck', stack(leftSleeve, rightSleeve)], 46: ['backpack', C.blue], 47: 'headphones' },
    { 45: ['neck', leftSleeve] },
  ),
  45: sleeve,
  ...dressUp(
    'p3',
    'jiaHao',
    { ...sleepy, outfit: 'trunks', legs: '#FF86AE' },
    {
      48: { outfit: 'shirt', only: 'top' },
      49: { outfit: 'suit', legs: '#3F4A7D', only: 'legs' },
      50: ['rightHand', at(shinyButton, -4, -22)],
      collar: ['neck', at(collar, 0, 8)],
    },
    { 48: ['neck', at(collar, 0, 8)] },
  ),
  ...dressUp(
    'p4',
    'thief',
    { ...sleepy, wears: [] },
    {
      51: ['leftHand', pillow(84)],
      52: ['sleepMask', '#8E6BD6'],
      53: ['mouth', prop('toothbrush', 50, { x: 20, turn: 30 })],
    },
  ),
  ...dressUp(
    'p5',
    'doctor',
    { ...sleepy, hair: 'long', face: { eyes: 'half', mouth: 'small', brow: 0 } },
    { 54: ['eyes', at(brow, -24, -25)], 55: ['hair', tuft], 56: ['rightHand', halfBun] },
    { 54: ['eyes', fill(ellipse(-24, -25, 17, 6), SKINS.light)] },
  ),
  55: at(hairTie, 0, 8, { scale: 1.6 }),
  ...dressUp(
    'p6',
    'boss',
    { ...sleepy, outfit: 'pyjamas', colour: '#8FB8E8', legs: '#8FB8E8' },
    {
      57: ['neck', at(tie, 0, 6)],
      58: ['leftHand', prop('briefcase', 76, { y: 30 })],
      59: { outfit: 'suit', legs: '#3F4A7D', only: 'legs' },
    },
  ),
  banner: card.plain(
    '#F7DFA4',
    [stack([52, 152, 252].map((x) => bench(x, 34, 100, 170, '#4F86D6'))), 0, 0],
    [
      stack(
        [1, 0, 4].map((i, seat) =>
          at(
            person({ ...SERVED[i], mood: 'sleep', tilt: [16, 16, -14][seat] ?? 0, shadow: false }),
            58 + seat * 96,
            296 + (seat % 2) * 12,
            { scale: 0.62 },
          ),
        ),
      ),
      0,
      0,
    ],
    [prop('high-heeled-shoe', 62), 66, 38, { turn: -14 }],
  ),
});
