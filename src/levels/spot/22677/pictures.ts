/** The lane's court of arbitration in the rainy month: damp walls, and they smell of tea. */
import {
  at,
  boxBed,
  cabinet,
  card,
  cel,
  clipTo,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  live,
  type PersonOptions,
  phone,
  pictures,
  pile,
  place,
  polygon,
  prop,
  put,
  rigOf,
  rod,
  roundRect,
  scene,
  shopSign,
  stack,
  toilet,
  window,
  words,
} from '../../../../kit/index.ts';

/** Each of them is a thank-you from two. */
const cup = stack(prop('bubble-tea', 46), prop('red-heart', 15, { y: 7, line: 0 }));
/** Ants don't lie: what they carry home are pearls of tapioca. */
const ant = stack(
  line('M-8,6L-16,19M0,7L-2,20M6,6L14,18M17,-9Q20,-20 28,-20', '#3D2436', 4),
  cel(ellipse(-17, -1, 13, 10), '#E8663F', { line: 3.5 }),
  cel(ellipse(0, 2, 8, 7), '#E8663F', { line: 3.5 }),
  cel(ellipse(15, -2, 11, 10), '#E8663F', { line: 3.5 }),
  fill(ellipse(18, -4, 4), '#FFFFFF'),
  fill(ellipse(19, -4, 2), '#3D2436'),
  cel(ellipse(-5, -20, 13), '#4A2B3B', { line: 3.5, inside: fill(ellipse(-9, -25, 3.5), '#FFFFFF') }),
);
/**
 * Each triple is x, y and a turn in degrees. The ant is drawn facing right, so a turn near 90
 * sends it down and one near -90 sends it up: antsHeater walks down, antsCurtain climbs. Keep
 * turns and positions in agreement, or the ants seem to slide sideways.
 */
const trail = (...ants: [x: number, y: number, turn: number][]) =>
  stack(ants.map(([x, y, turn]) => at(ant, x, y, { turn })));
/**
 * The sum of rows is the number of cups, so [5, 5, 4] gives fourteen. The size is applied to the
 * finished pile, spacing included: at 0.8 the step of 37 becomes 29.6, and the cups overlap no
 * more than they do at full size.
 */
const cups = (rows: number[], size = 1) =>
  at(
    pile(() => cup, rows, 37, 36),
    0,
    0,
    { scale: size },
  );
/**
 * The second stroke starts at 10,4, a corner of the first, and that is what makes it a branch;
 * move that corner and both places must change. It is used bare, under the ants in leak, and at
 * 0.8 on the stain.
 */
const crack = line('M-60,-14L-22,-2L-30,16L10,4L2,-18L44,-8L66,-26M10,4L30,26', '#3D2436', 6);
/**
 * The width is measured from the middle, so 92 makes a hole 184 across, while the height stays the
 * same for any width. The cups are not scaled to fit: a longer row needs a larger width, which is
 * why the row of five gets 112 and the row of four 92.
 */
const hole = (rows: number[], width: number) =>
  stack(
    cel(
      polygon(
        [-width, -30],
        [-width * 0.5, -62],
        [0, -50],
        [width * 0.6, -66],
        [width, -20],
        [width * 0.8, 42],
        [0, 58],
        [-width * 0.7, 46],
      ),
      '#5A3A4C',
      { line: 4 },
    ),
    cups(rows),
  );
/**
 * One outline serves both states, so nothing moves when the cover comes off. Closed, it is white
 * with an orange vent and the temperature; open, it is dark with four cups in it. The part that
 * doesn't apply comes out as false, and stack has to skip it.
 */
const heater = (open: boolean) =>
  stack(
    cel(
      roundRect(-92, -50, 184, 100, 44),
      open ? '#5A3A4C' : '#FFFFFF',
      open ? {} : { inside: fill(roundRect(-24, 14, 48, 16, 5), '#FF8A5C') },
    ),
    open && cups([4], 0.92),
    !open && at(words('65°', 20, { colour: '#E0453A' }), 0, -6),
  );
/**
 * The water reaches down to 36 although the glass ends at 34, so no bare strip is left along the
 * bottom. The cups come last and lie in front of the water.
 */
const tank = stack(
  cel(roundRect(-58, -44, 116, 78, 8), '#DDF0FA', { inside: fill('M-58,-8h116v44h-116z', '#8FD3F2') }),
  cups([3, 2], 0.8),
);
/**
 * The four pearls sit by turns at y 30 and 16, above a dark layer at the bottom, and the fish goes
 * in front of them. The drawing is picture 6 and also the base of murky, which lays a brown film
 * over it, 4 smaller all round so that the rim stays visible.
 */
const dirty = stack(
  cel(ellipse(0, 0, 80, 68), '#D8B08A', { inside: fill(ellipse(0, 46, 70, 20), '#3D2436') }),
  [-40, -14, 14, 40].map((x, i) => fill(ellipse(x, 30 - (i % 2) * 14, 8), '#3D2436')),
  prop('fish', 50, { y: -12 }),
);
/** A mountain: each cup a quarrel that ended well. */
const archive = stack(
  [5, 4, 3, 2, 1, 0].map((row) => {
    // This may be a fraction, so it is rounded both for the length and for centring: from the top
    // row down that gives 4, 6, 7, 9, 10 and 12 cups, 48 in all. The top row is drawn first, so
    // each lower one stands in front. Array.from passes only two arguments, which is why all takes
    // its default. The shifts and tilts come from i and row, not from chance, and the heap looks
    // the same each time.
    const count = 12 - row * 1.6;
    return Array.from({ length: Math.round(count) }, (_, i, all = Math.round(count)) =>
      prop('bubble-tea', 118, {
        x: (i - (all - 1) / 2) * 82,
        y: -row * 66 + ((i * 7) % 3) * 6,
        turn: ((i * 5 + row * 3) % 5) * 7 - 14,
      }),
    );
  }),
);
/**
 * The mood follows the spread, so anybody put in here looks in love. The clip has a radius of 34
 * inside a disc of 37, which leaves a ring of 3 that hair can't cross. On the big cup the discs
 * grow by 1.4 to about 52 and sit 56 to either side, so they stay just clear of each other.
 */
const portrait = (of: PersonOptions) =>
  stack(
    cel(ellipse(0, 0, 37), '#FFD6E2', { line: 4 }),
    clipTo(at(head({ ...of, mood: 'love' }), 0, 2, { scale: 0.44 }), ellipse(0, 0, 34)),
  );
/** One cup for two, as they bring it when they have made up: both are on it. She has got it, and the straw. */
const theirs = stack(
  cel('M-140,-376H140L100,20H-100z', '#F7E3CC', { inside: fill('M-150,-300H150V30H-150z', '#D89A6A') }),
  [-66, -22, 22, 66].map((x, i) => fill(ellipse(x, -96 - (i % 2) * 26, 19), '#4A2B3B')),
  [-1, 1].map((side) => at(portrait(side < 0 ? LOOKS.xuKe : LOOKS.chengNuo), side * 56, -212, { scale: 1.4 })),
  cel(roundRect(-156, -402, 312, 40, 14), '#5FBF8A'),
  [-1, 1].map((side) => cel(ellipse(side * 124, -250, 25, 28), '#FFD2B0', { line: 6 })),
  // Through the lid: a dark hole, and its rim before the straw.
  cel(ellipse(84, -392, 30, 10), '#3D2436', { line: 4 }),
  rod('M84,-388V-424Q84,-446 58,-446H8', '#9B78F0', 15, { line: 5 }),
  cel('M52,-392Q84,-374 116,-392V-378Q84,-362 52,-378z', '#5FBF8A', { line: 4 }),
);
/** Wood on wood, and a band of brass. */
const gavel = stack(
  rod('M0,10V84', '#C98A4E', 12),
  cel(roundRect(-40, -24, 80, 46, 10), '#A8663A', { inside: fill(roundRect(-10, -30, 20, 60, 0), '#FFCB3D') }),
  cel(roundRect(-48, -28, 14, 54, 5), '#8A5236', { line: 5 }),
  cel(roundRect(34, -28, 14, 54, 5), '#8A5236', { line: 5 }),
);
/** The bench of a judge who takes nothing. */
const bench = stack(
  cel(roundRect(-112, 0, 224, 130, 6), '#B5713C', { inside: line('M-90,24H90V120H-90z', '#8A5236', 5) }),
  cel(roundRect(-126, -14, 252, 24, 6), '#C98A4E'),
  at(words('清官', 34, { colour: '#FFE9A8' }), 0, 58),
);
/**
 * Shared by the background and the end picture, so both show the same walls and floor. It comes
 * bare and without its window because the background puts in its own furniture and a window with
 * rain.
 */
const room = place('office', {
  things: 'none',
  without: ['window'],
  wall: '#CFE3D2',
  pattern: 'stripe',
  floor: '#C99A6E',
});

/**
 * The keys 1 to 10 match the numbers of the finds in index.ts. The cups drawn only hint at the
 * count there: 9 shows seven for 3948. The dark slot in the bed and panel have the same top and
 * height, and panel is 292 wide against 280, so it hides the slot when both are placed at the same
 * point. In armsDo and holds the first entry is one arm and the second the other, and undefined
 * leaves that hand empty.
 */
export default pictures('f22677', {
  end: scene(room, put(archive, 500, 756), put(shopSign('两边都有理', { width: 250 }), 500, 58)),
  theirs,
  drinks: live('zhongLi', { mood: 'smug', armsDo: [{ to: [-76, 152] }, { to: [76, 152] }] }),
  her: live('xuKe', { mood: 'shock', look: 1, armsDo: ['hips', { to: [130, 250] }] }),
  him: live('chengNuo', { mood: 'shock', look: -1, armsDo: [{ to: [-130, 250] }, 'hips'] }),
  bg: scene(
    room,
    put(line('M0,54H1000', '#B9C7AE', 7), 0, 0),
    put(shopSign('两边都有理', { width: 240 }), 484, 184),
    put(boxBed({ width: 290, colour: '#FF9FB8' }), 110, 596),
    put(fill(roundRect(-140, -34, 280, 64, 5), '#4A2B3B'), 110, 562),
    put(window({ width: 170, height: 150, weather: 'rain', curtain: '#7CC7BA' }), 20, 200),
    put(cabinet({ width: 150, height: 96, colour: '#8FB37A' }), 762, 512),
    put(toilet(), 944, 630),
    put(rod('M590,112H810', '#C98A4E', 9, { line: 4 }), 0, 0),
    put(rod('M-46,-46V-240M46,-46V-240', '#B9BFD2', 10, { line: 4 }), 262, 220),
  ),
  // Both palms up: not from the left, and not from the right.
  judge: live('zhongLi', {
    mood: 'calm',
    armsDo: [{ to: [-104, 180] }, { to: [104, 180] }],
    holds: [undefined, prop('bubble-tea', 84)],
    bears: {
      belly: stack(prop('mobile-phone', 50, { y: -10 }), cel('M-30,2H30V28Q0,40 -30,28z', '#F2B52E', { line: 4 })),
    },
  }),
  xuKe: live('xuKe', {
    mood: 'angry',
    look: -1,
    turns: 'left',
    armsDo: ['hips', { to: [92, 226] }],
    holds: [undefined, prop('bubble-tea', 84)],
  }),
  nuo: live('chengNuo', { mood: 'angry', look: 1, turns: 'right', pose: 'floor', armsDo: ['crossed', 'crossed'] }),
  /** It comes out of the wall, and is wet. */
  straw: stack(
    cel(ellipse(34, 0, 12, 16), '#5A3A4C', { line: 4 }),
    rod('M34,0H0L-22,-16', '#9B78F0', 9, { line: 3.5 }),
    prop('droplet', 20, { x: -28, y: 10, line: 3 }),
  ),
  bench,
  curtain: cel(
    'M-96,-104H96Q90,0 98,106Q70,114 48,104Q24,114 0,104Q-24,114 -48,104Q-70,114 -98,106Q-90,0 -96,-104z',
    '#7CC7BA',
    {
      inside: line(
        'M-56,-104Q-48,0 -58,104M-18,-104Q-10,0 -20,104M22,-104Q30,0 20,104M60,-104Q68,0 58,104',
        '#4F9C90',
        4,
      ),
    },
  ),
  crack,
  /** They come out with pearls. */
  leak: stack(crack, trail([-48, -34, -8], [14, -44, 6])),
  antsHeater: trail([0, -66, 84], [6, -4, 94], [-2, 58, 86]),
  antsCurtain: trail([0, -62, -84], [-8, 0, -96], [2, 62, -86]),
  antsTank: trail([14, -66, -80], [2, -4, -92], [-22, 54, -50]),
  /** No pearls on their backs: red paper, twisted at both ends. */
  sweetAnts: stack(
    [
      [0, -34, -84],
      [4, 26, -96],
    ].map(([x = 0, y = 0, turn]) => at(stack(ant, prop('candy', 36, { x: -5, y: -22 })), x, y, { turn })),
  ),
  /** For every couple that has made up, a packet from the wedding. */
  sweets: stack(
    cel(roundRect(-66, -8, 132, 40, 5), '#A9CB90', { inside: line('M-18,12H18', '#5F8A4C', 7) }),
    [-44, -16, 14, 42].map((x, i) => prop('candy', 42, { x, y: -18 - (i % 2) * 9, turn: i * 40 - 50 })),
  ),
  stain: stack(
    fill(ellipse(0, 0, 110, 34), '#D8B08A', { opacity: 0.85 }),
    at(crack, 0, 0, { scale: 0.8 }),
    prop('droplet', 24, { y: 44, line: 3 }),
  ),
  panel: cel(roundRect(-146, -34, 292, 64, 5), '#C98A4E', { inside: line('M-50,-34V30M48,-34V30', '#8A5236', 4) }),
  heater: heater(false),
  /** A crocheted cover, the pride of the house, with a bump under it. */
  lid: stack(
    cel(ellipse(0, 0, 50, 32), '#FF9FB8', { inside: line('M-36,0A36,20 0 0 0 36,0A36,20 0 0 0 -36,0', '#FFE3EC', 5) }),
    cel(roundRect(-12, 14, 24, 12, 5), '#FFCB3D', { line: 4 }),
  ),
  cover: stack(
    cel(roundRect(-84, -10, 168, 24, 8), '#5FA8C9'),
    cel(roundRect(-16, -24, 32, 14, 6), '#3F86A8', { line: 4 }),
  ),
  murky: stack(dirty, fill(ellipse(0, 0, 76, 64), '#9A7A5A', { opacity: 0.72 })),
  hammer: at(gavel, -30, -16, { turn: -90, scale: 0.62 }),
  hammerWorks: rigOf(at(gavel, -30, -30, { turn: -45, scale: 0.8 }), { animation: 'strike' }),
  screen: stack(
    cel(roundRect(-130, -190, 260, 380, 34), '#4A3A5C', { line: 6 }),
    fill(roundRect(-114, -168, 228, 336, 18), '#FFF0DC'),
    at(words('待取99杯', 32, { colour: '#B5413A' }), 0, -128),
    at(cups([5, 5, 4], 1), 0, 10),
  ),
  1: stack(phone([], { height: 110 }), cups([2], 0.7)),
  2: stack(prop('package', 110), at(words('钟立收', 18, { colour: '#3D2436' }), 0, 24)),
  3: stack(cel(ellipse(0, 0, 50, 30), '#5A3A4C'), cups([3], 0.7)),
  4: tank,
  5: heater(true),
  6: dirty,
  7: hole([4, 3], 92),
  8: hole([5, 4], 112),
  9: cups([7], 1),
  10: stack(
    cel(polygon([-130, -30], [-70, -44], [0, -34], [80, -46], [132, -28], [84, 6], [-20, 14], [-96, 4]), '#5A3A4C', {
      line: 4,
    }),
    at(cups([2, 3, 5, 6], 1), 0, 66),
  ),
  banner: card.plain(
    '#F3D3A4',
    [cel('M-20,0H170Q150,30 160,190H0Q14,40 -20,0z', '#D8A878'), 78, 0],
    [pile(() => prop('bubble-tea', 62), [6, 5, 4, 3], 52, 44), 151, 104],
    [cel('M-20,-20H330V24L250,40L214,20L150,44L96,18L50,36L-20,20z', '#EDEAF5'), 0, 0],
  ),
});
