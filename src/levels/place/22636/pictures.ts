/** The smallest station of the line, and its whole staff. */
import {
  anchors,
  at,
  C,
  card,
  cel,
  centred,
  clock,
  clothes,
  cottage,
  type Drawing,
  type Dressed,
  dressUp,
  ellipse,
  fill,
  type Garment,
  gradient,
  guest,
  type HeadWear,
  head,
  headOf,
  headwear,
  INK,
  ladle,
  line,
  onFeet,
  ownScene,
  type PersonOptions,
  type PlaceName,
  type Put,
  path,
  person,
  pictures,
  place,
  prop,
  put,
  rod,
  ropeBarrier,
  roundRect,
  scene,
  shine,
  small,
  stack,
  thermos,
  words,
} from '../../../../kit/index.ts';

/**
 * The man himself, under whatever a page puts on him. `him`, WAVES, CARRIES and several end
 * pictures spread this first, so their own mood or outfit wins, while hair and build stay the same
 * all day.
 */
const HIM: PersonOptions = {
  hair: 'crew',
  outfit: 'shirt',
  weight: 0.3,
  mood: 'calm',
  beams: 'happy',
} as PersonOptions;
/**
 * Thirteen sleepers, 84 apart, from -520 to 522. Put at x 500 they run past both edges of a
 * picture 1000 wide, so no end shows.
 */
const rails = stack(
  Array.from({ length: 13 }, (_, i) => cel(roundRect(-520 + i * 84, -14, 34, 40, 4), '#8A5A3C')),
  rod('M-520,-6H520M-520,18H520', '#C9C3D6', 6, { line: 3.5 }),
);
/**
 * The rails put at 590 have their sleepers down to 616, and the slab starts at 620, so the track
 * lies just behind the yellow edge. `things` come last and stand in front, with their feet at
 * about 690. `options` is spread after `things: 'none'` and could override it.
 */
const platform = (where: PlaceName, options: Parameters<typeof place>[1], ...things: Put[]) =>
  scene(
    place(where, { things: 'none', ...options }),
    put(
      cel(roundRect(-520, -20, 1040, 140, 6), '#D9C7A8', { inside: fill('M-530,-20h1060v16h-1060z', C.yellow) }),
      500,
      640,
    ),
    put(rails, 500, 590),
    ...things,
  );
/** One name to the left, one to the right: both are this one. */
const nameBoard = stack(
  rod('M-56,0V-96M56,0V-96', '#C9C3D6', 6, { line: 3.5 }),
  cel(roundRect(-88, -150, 176, 78, 8), '#FFF9EE', { inside: fill('M-90,-90h180v20h-180z', C.green) }),
  at(words('小站', 44), 0, -120),
);
/** Long johns on a broomstick: red enough. */
const flag = stack(
  rod('M0,24V-92', '#C98A4E', 5, { line: 2.5 }),
  cel('M0,-92L20,-90L24,-72L78,-84L80,-64L34,-58L78,-42L72,-24L14,-44L0,-50z', C.red, {
    inside: line('M12,-96V-44', '#FFD9D9', 5),
  }),
);
/** Long socks without feet. */
const sleeves = stack(
  [-1, 1].map((d) =>
    cel(path`M${d * 40},-30l${d * 22},50l${d * 14},-4l${d * -14},-52z`, '#4F7FC4', {
      line: 4,
      inside: line(path`M${d * 30},-14h${d * 50}M${d * 30},2h${d * 50}`, '#FFE08A', 6),
    }),
  ),
);
/**
 * How item 19 looks before it is worn; on his arms it is `sleeves`. The same blue and the same
 * yellow stripes are what tells that they are one thing, so recolour both.
 */
const socks = stack(
  [-20, 20].map((x) =>
    cel(path`M${x - 12},-44H${x + 12}V14Q${x + 34},18 ${x + 32},36H${x - 12}z`, '#4F7FC4', {
      inside: line(path`M${x - 20},-30h40M${x - 20},-12h40M${x - 20},6h40`, '#FFE08A', 7),
    }),
  ),
);
/**
 * Item 22 as it is found, in the same yellow as the large window that is drawn as `booth`.
 */
const frame = rod(roundRect(-52, -42, 104, 84, 4), '#E8A94A', 13, { line: 4 });
const clip = stack(
  cel(roundRect(-26, -30, 52, 62, 6), '#C98A4E'),
  cel(roundRect(-20, -20, 40, 46, 3), '#FFFFFF', { line: 3 }),
  prop('ticket', 34, { y: 4 }),
);
/**
 * The frame is a rod and not a filled shape, so the middle stays open and whoever is drawn before
 * it looks out through it. It is used twice, as a picture of its own and inside the whole booth.
 */
const windowFrame = stack(
  rod(roundRect(-130, -150, 260, 230, 10), '#E8A94A', 30, { line: 5 }),
  rod(roundRect(-112, -132, 224, 194, 4), '#F7CF7A', 5, { line: 0 }),
  cel(roundRect(-70, -182, 140, 40, 6), '#FFF6E3'),
  at(words('售票', 30), 0, -161),
  cel(roundRect(-148, 70, 296, 22, 6), '#8A5A3C'),
);
/** A pram whose child can walk by now. */
const cart = stack(
  rod('M56,0L92,-64H108', '#B9BFD2', 6, { line: 3 }),
  cel('M-70,-30H66Q62,28 20,30H-26Q-66,28 -70,-30z', '#FF9FBF', { inside: fill('M-80,-34H80v14H-80z', '#FFFFFF') }),
  cel(ellipse(-34, 44, 18), '#5A4A6E', { inside: fill(ellipse(-34, 44, 7), '#FFFFFF') }),
  cel(ellipse(32, 44, 18), '#5A4A6E', { inside: fill(ellipse(32, 44, 7), '#FFFFFF') }),
);
/** An alarm clock rings for lunch. */
const alarm = stack(
  [-1, 1].map((d) => cel(ellipse(d * 17, -24, 13, 10), C.yellow, { line: 4 })),
  rod('M-14,20L-20,30M14,20L20,30', '#B9BFD2', 4, { line: 2 }),
  cel(ellipse(0, 0, 27), C.red, { line: 4 }),
  fill(ellipse(0, 0, 19), '#FFFFFF'),
  line('M0,-12V0L9,5', INK, 4),
);
/** The straw lid of a large pot. */
const potStraw = stack(
  cel('M-74,22Q-60,-40 0,-52Q60,-40 74,22Q0,44 -74,22z', '#E8BE62', {
    inside: line(
      'M-70,6Q0,30 70,6M-58,-14Q0,8 58,-14M-36,-34Q0,-20 36,-34M0,-50V30M-40,-40L-56,26M40,-40L56,26',
      '#B98A3A',
      4,
    ),
  }),
  cel(roundRect(-15, -66, 30, 20, 8), '#8A5A3C', { line: 4 }),
);
/**
 * Drawn bottom up, 64 wide at the top and 80 at the rim, because it serves as a tall hat: on his
 * head, on the broom of the fourth page's successor and in the pile of hats.
 */
const bucket = cel('M-40,30L-32,-40H32L40,30z', '#8FB4D6', {
  inside: line('M-50,-22H50M-50,14H50', '#6C8FB5', 5),
});
/**
 * One crate for many places: the item itself, the load in his arms, the cat's seat on the
 * platform, the table at the end and a layer in the pile of hats. A change of its size moves what
 * stands on it.
 */
const crate = cel(roundRect(-54, -44, 108, 88, 6), '#D9A066', {
  inside: line('M-60,-16h120M-60,14h120M-44,-50L44,50', '#A8764A', 6),
});
const barrel_ = thermos(120, { kind: 'barrel' });
/**
 * The item and what he hands out in the last picture of the fourth page. The one on the table at
 * the end is a separate, larger prop.
 */
const lunch = prop('lunch-box', 80);
/** An enamel basin, which says boom. */
const bigDrum = stack(
  cel(ellipse(0, 0, 62), '#3F7FC4'),
  cel(ellipse(0, 0, 54), '#FFFFFF', { line: 4 }),
  line(ellipse(0, 0, 38), '#D5DBE8', 5),
  prop('hibiscus', 50, { line: 3 }),
);
/** What is cooked by it can be blown by it. */
const score = stack(
  line('M0,10V80M-24,80H24', '#3D2436', 9),
  cel(roundRect(-44, -54, 88, 70, 5), '#FFFFFF'),
  at(words('菜谱', 22, { colour: C.red }), 0, -38),
  prop('fish', 44, { y: -8 }),
);
/**
 * The four spots are joined into a single path and filled at once, inside the outline of the
 * cloth. The rod belongs to the drawing, also when `asApron` ties it on.
 */
const curtain = stack(
  rod('M-50,-44H50', '#C98A4E', 6, { line: 3 }),
  cel('M-42,-42H42L48,44Q36,34 24,44Q12,34 0,44Q-12,34 -24,44Q-36,34 -48,44z', '#F7A8C4', {
    inside: fill(
      [
        [-22, -16],
        [14, -22],
        [-6, 14],
        [28, 10],
      ]
        .map(([x = 0, y = 0]) => ellipse(x, y, 8))
        .join(''),
      '#FFFFFF',
    ),
  }),
);
/** Tied on, it keeps the soup off. */
const asApron = (scale: number) => at(stack(curtain, line('M-44,-40Q0,-30 44,-40', '#E8455E', 8)), 0, 10, { scale });
const hankie = cel('M-4,-34Q30,-44 44,-20Q20,-14 30,10Q6,2 -4,-8z', '#FFFFFF');
/**
 * Returns a whole set of pictures under `name`, to be spread into the export. The garments are
 * keyed by the ids of the items in index.ts. Items 22, 33 and 60 are no garments although they
 * count as tools there, since they belong to the station and not on him; they have pictures of
 * their own below.
 */
const him = (name: string, look: Dressed, garments: Readonly<Record<string, Garment>>) =>
  dressUp(name, '站长', { ...HIM, ...look }, garments);

/** A costume on a broom is a colleague, too. */
const colleague = (look: PersonOptions, hat: Drawing) =>
  stack(
    rod('M0,0V-330', '#C98A4E', 8, { line: 4 }),
    cel('M-34,0L-22,-44H22L34,0z', C.yellow, { inside: line('M-10,-40V0M10,-40V0', '#C98A4E', 4) }),
    at(clothes(look, 'hanger', 'top'), 0, -290),
    at(centred(hat), 0, -330),
  );
/**
 * The look of the first trade on a living person. The broom in `master` wears the same jacket and
 * cap, so the two have to be kept alike for one to pass for the other.
 */
const MASTER: PersonOptions = { hair: 'crew', outfit: 'guard', wears: [['peaked', '#E8303F']] };
/**
 * Origin at the foot of the broom, like a person's, so it can be put on the platform at the same
 * height as people are.
 */
const master = colleague(MASTER, headwear(['peaked', '#E8303F'], {}));
const porter = colleague({ outfit: 'vest' }, potStraw);
const folk = (look: PersonOptions, x: number, y: number, scale = 1) => put(person(look), x, y, { scale });
/**
 * Brings any headwear to a given width, whatever its own size: a piece 128 wide asked for at 64 is
 * scaled by 0.5, and its height shrinks with it. The piece must have some width, as the scale
 * divides by it.
 */
const hat = (piece: HeadWear, width = 64) => {
  const worn = centred(headwear(piece, {}));
  return at(worn, 0, 0, { scale: width / worn.width });
};
/**
 * Hat and animal grow together, as all is measured in `size`. At 124 the hat is about 69 wide and
 * sits about 25 to the left and 126 up. Without a piece an empty stack takes its place.
 */
const animal = (who: string, size: number, piece?: HeadWear) =>
  stack(onFeet(prop(who, size)), piece ? at(hat(piece, size * 0.56), size * -0.2, size * -1.02) : stack());

/** The roll is called: everybody on their number, and number one is missing. */
const roll = (...him: Put[]) =>
  platform(
    'field.rape',
    { time: 'dawn' },
    ...['4', '3', '2', '1'].map((number, i) =>
      put(
        stack(cel(ellipse(0, 0, 48, 17), C.yellow, { line: 4 }), words(number, 26)),
        [476, 574, 672, 774][i] ?? 0,
        692,
      ),
    ),
    ...['cat', 'goose', 'rooster'].map((who, i) => put(animal(who, 124, ['peaked', '#E8303F']), 476 + i * 98, 694)),
    ...him,
  );
/** All that one man wears in a day, on one head. */
function hats(pieces: readonly HeadWear[]): Drawing {
  // Where the next hat stands; it goes down in number as the pile goes up.
  let y = 0;
  // From the lowest hat to the topmost, 150 wide and then 8 less for every further one, leaning to
  // either side in turn. The next one starts 66% of the last height higher, so about a third of a
  // hat disappears under the one above. The first stands at x -7 and turns by -4, the second is
  // 142 wide, at 7, and turns by 5.
  const worn = pieces.map((piece, i) => {
    const drawing = onFeet(hat(piece, 150 - i * 8));
    const lies = at(drawing, i % 2 ? 7 : -7, y, { turn: i % 2 ? 5 : -4 });
    y -= drawing.height * 0.66;
    return lies;
  });
  return stack(worn);
}
/** What a poor station has in place of a whistle, cymbals and a beard. */
const kettle = stack(prop('teapot', 74), prop('musical-notes', 32, { x: -6, y: -50 }));
/** Seen from above, a handle in the middle of each. */
const lid = stack(
  cel(ellipse(0, 0, 33), '#C9D0DE', { inside: line(ellipse(0, 0, 23), '#98A2B8', 5) }),
  cel(ellipse(0, 0, 10), '#5A4658', { line: 4 }),
);
/**
 * Two lids that overlap, with three strokes above for the clang. Item 61 puts them in his left
 * hand, and the last picture of that page takes them over, larger.
 */
const lids = stack(at(lid, -22, 10), at(lid, 24, -4), line('M-14,-42L-20,-56M4,-46V-62M22,-48L30,-62', '#F2903D', 6));
/**
 * The loops come first, so that their inner ends vanish behind the wood. The bristles hang down
 * from there, which makes a beard of it once it sits at the mouth.
 */
const brush = stack(
  line('M-34,-8Q-58,-14 -62,-44M34,-8Q58,-14 62,-44', '#E8455E', 5),
  cel('M-38,0H38L32,40L22,30L12,50L0,34L-12,50L-22,30L-32,40z', '#5A4A6E'),
  cel(roundRect(-44, -14, 88, 20, 8), '#C98A4E'),
);
/**
 * The train from the side, its wheels ending 106 below the origin. At 1.86 and put at 880 they
 * reach down to about 1077, across the rails at 1036; at 0.5 and 540 they reach 593, with the
 * rails at 590.
 */
const train = stack(
  cel(roundRect(-190, -90, 380, 170, 26), '#5CA86A', { inside: fill('M-200,10h400v18h-400z', C.yellow) }),
  [-120, -30, 60].map((x) => cel(roundRect(x, -64, 64, 58, 8), '#BFE8F8')),
  [-148, -98, 98, 148].map((x) => cel(ellipse(x, 84, 22), '#5A4A6E')),
);
/**
 * The sill of the enlarged window runs from about 81 to 107 and so covers the upper edge of the
 * panel at 96. Above it all stays open, for the man behind it.
 */
const booth = stack(
  cel(roundRect(-166, 96, 332, 210, 8), '#5CA86A', { inside: line('M-84,90V310M0,90V310M84,90V310', '#3F8A56', 6) }),
  at(windowFrame, 0, 0, { scale: 1.16 }),
);

/** Every trade that he has done stays on the platform, on a broom. */
const CREW: readonly Drawing[] = [
  master,
  colleague({ outfit: 'shirt', colour: '#BFD3F2' }, headwear(['cap', '#3FA7D6'], {})),
  porter,
  stack(colleague({ outfit: 'shirt' }, headwear(['headband', '#E8455E'], {})), at(asApron(0.9), 0, -190)),
  stack(colleague({ outfit: 'pyjamas', colour: '#E8455E' }, bucket)),
];
/**
 * x, foot and scale for the broom of the same index in CREW. The first trade stands nearest, and
 * the further back, the higher the foot and the smaller the figure. Both lists need the same
 * length and order.
 */
const POSTS = [
  [262, 700, 1.02],
  [372, 640, 0.84],
  [206, 600, 0.74],
  [318, 556, 0.62],
  [258, 522, 0.52],
] as const;
/** The one train of the day from the front, 240 wide: first a light in the tunnel, in the end all there is. */
const ahead = stack(
  cel('M-120,0V-190Q-120,-262 -60,-268H60Q120,-262 120,-190V0z', '#5CA86A', {
    inside: fill('M-130,-96H130V-62H-130z', C.yellow),
  }),
  cel(roundRect(-86, -226, 172, 92, 16), '#BFE8F8'),
  at(centred(headOf({ hair: 'short', mood: 'happy', wears: [['peaked', '#3F6FA8'], 'moustache'] })), 0, -182, {
    scale: 0.46,
  }),
  [-76, 76].map((x) => cel(ellipse(x, -38, 24), '#FFF6B0')),
  cel(roundRect(-132, -8, 264, 26, 8), '#5A4A6E'),
);
/** How near it is on each page. */
const NEAR = [
  [726, 322, 0.1],
  [728, 326, 0.17],
  [734, 342, 0.3],
  [746, 372, 0.46],
  [760, 424, 0.68],
  [780, 500, 0.98],
] as const;
/**
 * The opening is centred on x 726, where the train stands on the first page. At a scale of 0.1 it
 * is 24 wide and fits well into the dark part, which is 92 wide. The field painted afterwards
 * covers the foot of the hill.
 */
const tunnel = stack(
  fill('M470,330Q600,130 760,140Q900,150 1010,330z', '#6FAF5A'),
  cel('M664,330V262Q664,206 726,206Q788,206 788,262V330z', '#B9BFD2'),
  fill('M680,330V266Q680,222 726,222Q772,222 772,266V330z', '#2E2440'),
);
/**
 * Background of a page. With every page the train comes nearer, the sun sinks by 8, and one more
 * broom stands on the platform: none on page 0, all five on page 5.
 */
function alongTheRails(page: number): Drawing {
  const [x, y, size] = NEAR[page] ?? NEAR[0];
  // The bed of the track, from 700 to 752 at the horizon to 824 to 1320 at the bottom. The numbers
  // in the sleepers are the differences between these corners, so both change together.
  const track = 'M700,328H752L1320,800H824z';
  // t runs from 0 at the horizon to 1 at the bottom edge and moves along both sides of the track.
  // At 0.2 a sleeper goes from about 725 to 866 at height 422 and is about 8 thick. The steps
  // widen towards the front, which gives the depth.
  const sleepers = [0.06, 0.12, 0.2, 0.3, 0.43, 0.6, 0.8].map((t) => {
    const [left, right, height] = [700 + 124 * t, 752 + 568 * t, 328 + 472 * t];
    return line(path`M${left},${height}H${right}`, '#8A5A3C', 3 + 26 * t);
  });
  // Painted from far to near. The platform comes after the train and hides what reaches over its
  // edge. The brooms are cut to the trades done so far and then reversed, so that the farthest is
  // drawn first and the nearest ends up in front.
  return stack(
    fill('M0,0H1000V780H0z', gradient(['#8FD0F5', '#DDF3FF', '#DDF3FF'])),
    prop('sun', 90, { x: 250, y: 150 + page * 8 }),
    fill('M0,330Q120,210 300,270T620,300V340H0z', '#A9CFA0'),
    tunnel,
    fill('M0,326H1000V780H0z', '#F2D23F'),
    [350, 384, 432, 500].map((height, i) => line(path`M0,${height}H1000`, '#DDB62A', 4 + i * 3)),
    fill(track, '#C9B79C'),
    sleepers,
    rod('M712,328L940,800M742,328L1210,800', '#D5DBE8', 5, { line: 3 }),
    at(stack(shine(150, '#FFF3B0', 0.9), ahead), x, y, { scale: size }),
    cel('M690,328L824,800H-20V470z', '#D9C7A8'),
    line('M684,332L796,800', C.yellow, 12),
    at(cottage({ width: 280, height: 190 }), 250, 520),
    at(nameBoard, 330, 600, { scale: 0.9 }),
    at(stack(line('M0,0V150', INK, 12), clock({ size: 80 })), 640, 452),
    page === 4
      ? [664, 742, 800].map((left, i) =>
          at(onFeet(prop(i % 2 ? 'rooster' : 'goose', 84)), left - 22, 656 + (i % 2) * 14),
        )
      : page !== 2 && stack(at(crate, 706, 640), at(onFeet(prop('cat', 96)), 706, 600)),
    POSTS.map(([left, foot, scale], i) => ({ left, foot, scale, who: CREW[i] }))
      .slice(0, page)
      .reverse()
      .map(({ left, foot, scale, who }) => at(small(who ?? stack(), scale), left, foot)),
  );
}

/**
 * Kept apart because it is needed twice: to draw him and to ask `anchors` where his mouth is, so
 * the brush lands there. The x of 410 and the scale of 1.08 in that calculation are those of the
 * figure and have to move with it.
 */
const WAVES: PersonOptions = {
  ...HIM,
  outfit: 'coat',
  colour: '#B5855A',
  armsDo: ['eyes', 'give'],
  mood: 'cry',
  look: 1,
};
/**
 * Also used twice, for the figure and for the place of its hair, where the straw lid goes. The
 * anchor's height counts upwards, so it is subtracted, after scaling by the figure's 1.04.
 */
const CARRIES = {
  ...HIM,
  outfit: 'vest',
  wears: [['neckTowel', '#FFFFFF']],
  gloves: '#F2A93B',
  pose: 'hug',
  hugs: at(crate, 0, 20, { scale: 1.8 }),
  mood: 'doubt',
  look: -1,
} as PersonOptions;
/** Each trade at work: the last picture of its page. */
const ENDS = {
  end0: roll(folk({ ...MASTER, armsDo: [undefined, 'point'], mood: 'angry', look: 1 }, 336, 690)),
  end0next: roll(
    put(prop('dashing-away', 130), 330, 640),
    folk({ ...MASTER, pose: 'salute', mood: 'happy', look: -1 }, 774, 690),
  ),
  end1: scene(
    place('station.hall', { things: 'none' }),
    folk({ ...HIM, wears: ['glasses'], armsDo: [undefined, 'up'], mood: 'happy', look: 1 }, 380, 700, 1),
    put(booth, 380, 424, { scale: 0.94 }),
    put(ropeBarrier({ width: 330 }), 700, 620),
    put(animal('cat', 190), 620, 690),
    put(onFeet(prop('luggage', 100)), 750, 690),
    put(ropeBarrier({ width: 330 }), 700, 720),
  ),
  end2: platform(
    'road.fields',
    {},
    put(master, 400, 690, { scale: 1.16 }),
    folk(CARRIES, 700, 690, 1.04),
    put(potStraw, 700 + anchors(CARRIES).hair[0] * 1.04, 710 - anchors(CARRIES).hair[1] * 1.04, { scale: 1.04 }),
    put(stack(onFeet(prop('cat', 84))), 250, 690),
  ),
  end3: platform(
    'field.rape',
    {},
    folk(
      {
        ...HIM,
        bears: { belly: asApron(1.1) },
        wears: [['headband', '#E8455E']],
        armsDo: [undefined, 'give'],
        holds: [at(alarm, 0, 0, { scale: 1.2 }), at(lunch, 0, -10)],
        mood: 'laugh',
        look: 1,
      },
      340,
      690,
      1.06,
    ),
    put(master, 620, 680),
    put(porter, 780, 680),
    put(animal('cat', 120), 524, 694),
  ),
  end4: platform(
    'hill',
    {},
    put(animal('goose', 170, 'hat'), 250, 690),
    folk(
      {
        ...HIM,
        outfit: 'pyjamas',
        colour: '#E8455E',
        pose: 'up',
        holds: [at(lids, 0, -10, { scale: 1.2 }), prop('watering-can', 110)],
        mood: 'laugh',
      },
      530,
      690,
      0.88,
    ),
    put(bigDrum, 530, 588, { scale: 1.3 }),
    put(bucket, 530, 334, { scale: 1.25 }),
    put(animal('rooster', 150, 'hat'), 770, 690),
    put(prop('musical-notes', 80), 210, 440),
    put(prop('musical-notes', 70), 800, 470),
  ),
  end5: platform(
    'village',
    {},
    put(train, 800, 540, { scale: 0.5 }),
    put(master, 560, 690, { scale: 1.1 }),
    folk(WAVES, 410, 690, 1.08),
    put(brush, 410 + anchors(WAVES).mouth[0] * 1.08, 700 - anchors(WAVES).mouth[1] * 1.08, { scale: 1.08 }),
    put(onFeet(prop('toolbox', 104)), 296, 694),
    put(onFeet(prop('postbox', 190)), 740, 690),
  ),
};

/**
 * In an object literal a later key wins, so the pictures with numbers stand after the `him` sets:
 * should a set bring the same key, the one written here holds. These show things as they lie
 * about, which can differ from how they are worn: 43 is a curtain here and an apron on him.
 * Backgrounds and sets count pages from 0, as TOOLS and LACKS in index.ts do.
 */
export default pictures('f22636', {
  ...ENDS,
  ...Object.fromEntries([0, 1, 2, 3, 4, 5].map((page) => [`bg${page}`, ownScene(alongTheRails(page))])),
  ...him(
    'p0',
    { outfit: 'shirt', legs: C.red, shoes: 'socks', mood: 'scared', armsDo: ['up', 'cheeks'] },
    { 9: ['peaked', '#E8303F'], 10: { outfit: 'guard' }, 11: ['leftHand', flag], 12: ['rightHand', kettle] },
  ),
  ...him('p1', { look: 1 }, { 19: ['chest', at(sleeves, 0, 34)], 20: 'glasses', 21: ['belly', clip] }),
  ...him(
    'p2',
    { mood: 'doubt', armsDo: ['up', 'up'] },
    { 30: ['neckTowel', '#FFFFFF'], 31: ['hair', at(potStraw, 0, -14)], 32: { gloves: '#F2A93B' } },
  ),
  ...him(
    'p3',
    { mood: 'happy', pose: 'run' },
    {
      43: ['belly', asApron(1.15)],
      44: ['headband', '#E8455E'],
      46: ['leftHand', ladle(100)],
      47: ['rightHand', alarm],
    },
  ),
  ...him(
    'p4',
    { mood: 'smug', pose: 'cheer' },
    {
      58: { outfit: 'pyjamas', colour: '#E8455E' },
      59: ['hair', at(bucket, 0, -34, { scale: 1.15 })],
      61: ['leftHand', lids],
      62: ['rightHand', prop('watering-can', 84)],
    },
  ),
  ...him(
    'p5',
    { mood: 'sad', beams: 'cry', armsDo: [undefined, 'up'], leans: 5 },
    {
      70: { outfit: 'coat', colour: '#B5855A' },
      71: ['leftHand', prop('toolbox', 78, { y: 34 })],
      72: ['mouth', at(brush, 0, -4, { scale: 0.74 })],
      73: ['rightHand', hankie],
    },
  ),
  meet: scene(
    place('field.rape', { size: 'full', things: 'none' }),
    put(rails, 500, 1036),
    put(train, 500, 880, { scale: 1.86 }),
  ),
  // What he has had on his head today: a lid, a crate, a scarf, a bucket.
  masterHats: stack(
    at(potStraw, 0, -24, { scale: 1.05, turn: -3 }),
    at(crate, 4, -112, { turn: 4 }),
    at(bucket, -6, -196, { scale: 1.15, turn: -5 }),
    at(cel('M-46,-10Q0,6 46,-10L50,12Q0,30 -50,12zM44,0L74,-14L66,6L80,20L46,12z', '#E8455E'), -6, -186, { turn: -5 }),
    at(kettle, 0, -262, { turn: 6 }),
  ),
  driverHats: hats(['chef', 'helmet', ['cap', '#9B78F0'], 'hat', 'nightcap']),
  master: guest('站长', {
    ...MASTER,
    armsDo: [{ to: [-66, 322] }, { to: [92, 206] }],
    holds: [undefined, prop('chopsticks', 92, { x: 26, y: 6, flip: true })],
    mood: 'happy',
    look: 1,
  }),
  driver: guest('司机', {
    outfit: 'guard',
    hair: 'short',
    wears: [['peaked', '#3F6FA8'], 'moustache'],
    armsDo: [{ to: [-92, 206] }, { to: [66, 322] }],
    holds: [prop('chopsticks', 92, { x: -26, y: 6 }), undefined],
    mood: 'happy',
    look: -1,
  }),
  table: stack(at(onFeet(crate), 0, 0, { scale: 1.5 }), prop('lunch-box', 130, { y: -176 })),
  // What flies from it is still worn.
  11: rod('M-34,44L34,-44', '#C98A4E', 9, { line: 4 }),
  19: socks,
  22: frame,
  booth: windowFrame,
  43: curtain,
  33: cart,
  34: crate,
  45: barrel_,
  48: lunch,
  60: bigDrum,
  63: score,
  banner: card.plain(
    card.ground('plain', '#F2C94C'),
    [ahead, 236, 170, { scale: 0.52 }],
    [head({ hair: 'crew', mood: 'smug', wears: [['peaked', '#E8303F']] }), 92, 146, { scale: 0.62 }],
    [hats(['strawHat', 'hat', ['beanie', '#E8455E'], ['cap', '#3FA7D6']]), 92, 84, { scale: 0.5 }],
  ),
});
