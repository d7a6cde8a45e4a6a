/** Line 9 from behind, its back left out like a stage: by the third stop the passengers have found everything that a wedding needs. */
import {
  arm,
  at,
  C,
  cel,
  clipTo,
  ellipse,
  fill,
  grip,
  guest,
  halfHidden,
  head,
  INK,
  LOOKS,
  line,
  live,
  motorcar,
  ownScene,
  type PersonOptions,
  person,
  pictures,
  polygon,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  skyline,
  stack,
  thermos,
  words,
} from '../../../../kit/index.ts';

const BODY = '#2FAE9E';
/**
 * The folded poncho and the bride's hood and cape share this colour, so one sees that it is the
 * same coat.
 */
const RAIN = '#FFE27A';

/**
 * He appears as groom, as husband and in the mirror; each use adds only mood and pose, so his
 * clothes match throughout.
 */
const GROOM: PersonOptions = { hair: 'short', outfit: 'suit', colour: '#5A4A78', legs: '#5A4A78', wears: ['flower'] };
/**
 * This is the bride as she is in the end, with hood and cape. The bride picture empties the wears
 * first and gives them back in the second state of whole, which the rules put on once the poncho
 * is dropped on her.
 */
const BRIDE: PersonOptions = {
  sex: 'f',
  hair: 'long',
  hairColour: 'brown',
  outfit: 'gown',
  wears: [
    ['rainHood', RAIN],
    ['cape', RAIN],
  ],
};

/**
 * Gives the two panes of one side wall, -1 for the left and 1 for the right, drawn narrower
 * towards the back of the bus.
 */
const windows = (side: 1 | -1) =>
  [0, 1].map((i) => {
    // Shares of the way along the wall, 0 at its far end and 1 at the near one. Between 0.58 and
    // 0.66 a post of about 15 stays free, and 0.98 keeps the near pane off the edge.
    const [near, far] = i ? [0.98, 0.66] : [0.58, 0.34];
    // On the right, t = 0 gives 596 and t = 1 gives 778, the corners of the walls in bus. The left
    // mirrors them at 404 and 222.
    const x = (t: number) => 500 + side * (96 + t * 182);
    // The upper edge rises from 240 to 178 and the lower one falls from 340 to 436, so a pane is
    // 100 high at the far end and would be 258 at the near one.
    const y = (t: number, top: boolean) => (top ? 240 - t * 62 : 340 + t * 96);
    // The corners go round the pane. In another order the edges would cross.
    return cel(
      polygon([x(near), y(near, true)], [x(far), y(far, true)], [x(far), y(far, false)], [x(near), y(near, false)]),
      '#A9E4F7',
      {
        line: 4,
      },
    );
  });

/**
 * The pale kerb, from 548 to 584, is drawn after sky and road and hides their seam at 560. The
 * white dashes lie at 742, below the wheels, which end at 716, so the bus does not cover them.
 */
const street = ownScene(
  fill('M0,0H1000V560H0z', '#BDEBFA'),
  at(skyline(1000, '#93CFE6', 4, 1.5), 0, 560),
  fill('M0,560H1000V780H0z', '#8B8AA8'),
  fill('M0,548H1000V584H0z', '#E3DCEB'),
  line('M0,586H1000', '#6F6C92', 6),
  line('M40,742H150M250,742H360M640,742H750M860,742H960', '#FFFFFF', 10),
);

/**
 * Drawn from back to front: the wheels come before the body, which ends at 684 and leaves only
 * their lowest 32 showing. The room has its near opening at 222 to 778 and its back wall at 404 to
 * 596. Ceiling, floor, edge lines and windows() all repeat those corners, so change them together.
 * The step comes after the opening's outline and covers its lower edge.
 */
const bus = stack(
  fill(ellipse(500, 712, 350, 22), '#5F5C82', { opacity: 0.6 }),
  [246, 754].map((x) => cel(roundRect(x - 44, 640, 88, 76, 16), '#4A4468')),
  cel(roundRect(172, 20, 656, 664, 56), BODY, { shade: '#22897D' }),
  fill('M222,150H778V604H222z', '#FFF0C9'),
  fill(polygon([222, 150], [778, 150], [596, 208], [404, 208]), '#FFFBEF'),
  fill(polygon([222, 604], [778, 604], [596, 420], [404, 420]), '#BDB2D2'),
  line('M222,150L404,208M778,150L596,208M222,604L404,420M778,604L596,420', '#E4C98F', 5),
  windows(-1),
  windows(1),
  cel(roundRect(404, 208, 192, 212, 4), '#EFD9A4', { line: 4 }),
  cel(roundRect(418, 226, 164, 116, 14), '#A9E4F7', { line: 4, inside: fill('M410,300H590V350H410z', '#8B8AA8') }),
  rod('M756,150V604', '#FFD45C', 10),
  line('M222,150H778V604H222z', INK, 7),
  // The step at the back, as wide as the bus.
  cel(roundRect(160, 600, 680, 66, 14), '#FFD45C', { shade: '#E5AC35' }),
  // Its number, as on the back of every bus.
  cel(roundRect(264, 668, 112, 34, 6), '#FFE27A', { line: 4 }),
  at(words('公交 09', 22), 320, 685),
  [196, 804].map((x) => [cel(roundRect(x - 20, 614, 40, 36, 8), C.red), fill(ellipse(x - 6, 626, 6), '#FFB4BC')]),
);
/**
 * Both signs use the same board, so the last one can take the place of the station when the level
 * closes. The words are given a width of 350 on a board of 420, which leaves 35 at each end, and
 * the hearts sit over the ends at 222.
 */
const sign = (text: string, colour: string, hearts = false) =>
  stack(
    cel(roundRect(-210, -32, 420, 64, 14), '#2B2357'),
    words(text, 44, { colour, width: 350 }),
    hearts && [-222, 222].map((x) => prop('two-hearts', 66, { x, y: -12 })),
  );
/**
 * The foot is near zero and the rail lies between -158 and -134. The grandma's hands are put at
 * -156 to hold that rail, so they must move with it. Find 12 lowers the seat by 76, which brings
 * it to between -82 and 80, about centred.
 */
const seat = (colour: string) =>
  stack(
    // The back of a seat: a rail on top, a net for newspapers below.
    cel('M-56,-126Q-54,-148 -30,-148H30Q54,-148 56,-126L68,-14Q68,4 48,4H-48Q-68,4 -68,-14z', colour, {
      inside: line('M-46,-148Q-52,-70 -54,8M46,-148Q52,-70 54,8', '#FFFFFF', 5, { opacity: 0.4 }),
    }),
    cel(roundRect(-64, -158, 128, 24, 12), '#FFD45C'),
    line('M-40,-62H40L46,-14H-46zM-24,-62L-28,-14M0,-62V-14M24,-62L28,-14M-43,-38H43', '#2B2357', 4, { opacity: 0.55 }),
  );
/**
 * The sheet has the size, corners and colour of the news picture, so the cut paper passes for the
 * same page. The big character is stacked last, over the lines.
 */
const paper = stack(
  cel(roundRect(-52, -52, 104, 104, 4), '#F4F0E6', {
    inside: line('M-42,-36h84M-42,-22h84M-42,36h84M-42,22h84M-42,0h84M-42,-8h84M-42,12h84', '#B9AFC6', 3),
  }),
  words('囍', 92, { colour: '#E0453A' }),
);
/**
 * Brackets, frame and pane repeat the numbers of the glass picture, so only the reflection is new
 * when the one gives way to the other. The four heads stand 48 apart, at -72, -24, 24 and 72, and
 * are cut to the pane, as they would otherwise reach over the frame.
 */
const mirror = stack(
  rod('M-60,-40V0M60,-40V0', '#6F6C92', 8),
  cel(roundRect(-112, -32, 224, 64, 26), '#43304A'),
  fill(roundRect(-102, -23, 204, 46, 19), '#D6F1FB'),
  clipTo(
    stack(
      [LOOKS.grandma, GROOM, BRIDE, LOOKS.grandpa].map((look, i) =>
        at(head({ ...look, mood: 'happy' }), i * 48 - 72, 4, { scale: 0.36 }),
      ),
    ),
    roundRect(-102, -23, 204, 46, 19),
  ),
);
/**
 * Drawn straight in bus coordinates around the middle at x 500. It widens from 68 at the far end
 * to 160 at the near one, as the floor does, and so lies flat in the aisle. The folded picture
 * repeats its red, its pale stripes and its fringe.
 */
const scarf = stack(
  cel('M466,462H534L572,604L580,706H420L428,604z', C.red, {
    inside: line('M450,540H550M430,600H570M426,640H574M424,676H576', '#FFB4BC', 7),
  }),
  rod('M432,706v22M462,706v22M492,706v22M522,706v22M552,706v22', C.red, 7),
);
/**
 * The loose ring and find 2 both use it; the find only adds the sparkles.
 */
const pullRing = rod(ellipse(0, 0, 24), C.yellow);
/**
 * Find 11 stands two of these 48 apart, one red and one blue, and tilts them by 10 in opposite
 * ways to make them a pair.
 */
const cup = (colour: string) => thermos(116, { colour, kind: 'cup' });
/** Whoever was left standing at three stops, and none of them has a pot. */
const GUESTS = [
  [232, 640, -62, '#9B78F0'],
  [330, 690, -74, '#F58FB4'],
  [440, 716, -84, '#35BDB2'],
] as const;

/**
 * The numbers 2 to 13 are the finds, the names are what rules and scene ask for. Where a thing
 * turns into its find, as with loaf and 8 or button and 10, the find repeats the drawing and adds
 * to it, so change both. The picture oneLeft keeps the burst balloon at opacity 0, which leaves
 * its room in the drawing while the other balloon stays where 6 has it.
 */
export default pictures('f22385', {
  bg: street,
  bus,
  station: sign('9路 火车站', '#FFB84D'),
  forever: sign('白头到老', '#FFD95E', true),
  car: stack(
    motorcar({ colour: '#E8455E' }),
    prop('ribbon', 90, { x: 60, y: -150 }),
    prop('dashing-away', 120, { x: 190, y: -210, turn: -60 }),
  ),
  strap: stack(rod('M0,-330V-22', '#FFFFFF', 9)),
  groom: guest('新郎', { ...GROOM, mood: 'love', look: 1, armsDo: [undefined, { to: [92, 180] }] }),
  bride: repaired(
    '新娘',
    { ...BRIDE, wears: [], look: -1, armsDo: [{ to: [-80, 168] }, { to: [66, 176] }] },
    { whole: [{ mood: 'doubt' }, { mood: 'shy', wears: BRIDE.wears }] },
  ),
  husband: guest('新郎2', { ...GROOM, mood: 'laugh', look: 1, pose: 'cheer' }),
  thrower: guest('新娘2', {
    ...BRIDE,
    mood: 'laugh',
    look: 1,
    armsDo: [{ to: [-74, 250] }, { to: [112, 300] }],
  }),
  grandma: halfHidden(live('grandma', { mood: 'cry', look: 1 }), 130),
  grandpa: halfHidden(guest('乘客', { ...LOOKS.grandpa, mood: 'happy', look: -1, pose: 'up' }), 130),
  seat: stack(
    seat('#A9BFE6'),
    [-44, 44].map((x) => at(grip(LOOKS.grandma, 0.8), x, -156)),
  ),
  sack: stack(
    rod('M-34,-46Q-34,-92 0,-92T34,-46', '#E8455E', 9),
    cel(roundRect(-62, -52, 124, 108, 10), '#FFF6E9', {
      inside: [
        line('M-62,-30H62M-62,4H62M-62,38H62', '#3D7FE0', 10, { opacity: 0.8 }),
        line('M-40,-52V56M0,-52V56M40,-52V56', '#E8455E', 10, { opacity: 0.75 }),
      ].reduce((a, b) => stack(a, b)),
    }),
    line('M-58,-46H58', INK, 5),
  ),
  place: seat('#A9BFE6'),
  ring: pullRing,
  poncho: stack(
    rod('M0,-66V-50', '#6F6C92', 6, { line: 3 }),
    cel('M-20,-30Q-22,-58 0,-58Q22,-58 20,-30L40,56H-40z', RAIN, { inside: line('M0,-26V56', '#E0B93C', 5) }),
    cel(ellipse(0, -34, 13, 15), '#E0B93C', { line: 3.5 }),
  ),
  cabbage: prop('leafy-green', 84),
  folded: stack(
    cel('M-24,-60H24V50H-24z', C.red, { inside: line('M-24,-34H24M-24,26H24', '#FFB4BC', 7) }),
    rod('M-18,52v14M-6,52v14M6,52v14M18,52v14', C.red, 4, { line: 2.5 }),
  ),
  speaker: stack(rod('M0,-70V-20', '#6F6C92', 8), prop('loudspeaker', 84)),
  news: cel(roundRect(-52, -52, 104, 104, 4), '#F4F0E6', {
    inside: stack(
      line('M-42,-12h40M-42,4h40M-42,20h40M-42,36h84M8,20h34', '#B9AFC6', 5),
      fill('M8,-16H42V10H8z', '#C9BFD6'),
      at(words('晚报', 30, { colour: INK }), 0, -34),
    ),
  }),
  loaf: prop('bread', 78),
  button: stack(cel(roundRect(-24, -34, 48, 68, 12), '#FFFFFF'), cel(ellipse(0, 0, 16), C.red)),
  glass: stack(
    rod('M-60,-40V0M60,-40V0', '#6F6C92', 8),
    cel(roundRect(-112, -32, 224, 64, 26), '#43304A'),
    fill(roundRect(-102, -23, 204, 46, 19), '#D6F1FB'),
    line('M-70,14L-44,-14M-46,16L-18,-14', '#FFFFFF', 7),
  ),
  hammer: stack(cel(roundRect(-32, -32, 64, 64, 8), '#FFF6E6'), prop('hammer', 50)),
  bouquet: stack(
    line('M-176,34Q-150,-96 -70,-70', '#FFFFFF', 9, { dash: '4 20' }),
    prop('leafy-green', 128, { turn: 24 }),
    prop('ribbon', 56, { x: -20, y: 48, turn: 20 }),
  ),
  hands: clipTo(
    stack(GUESTS.map(([x, y, turn, sleeve]) => at(arm('open', { sleeve, size: 0.9, length: 300 }), x, y, { turn }))),
    roundRect(176, 400, 648, 380),
  ),
  /** It was meant for tofu from the start. */
  cook: live('grandma', {
    mood: 'laugh',
    look: -1,
    armsDo: [{ to: [-96, 322] }, { to: [96, 322] }],
    legsDo: [{ to: [-70, 10] }, { to: [70, 10] }],
  }),
  pot: stack(
    rod('M-96,-6H96', '#6F6C92', 14),
    cel('M-78,-34H78L70,34Q66,52 46,52H-46Q-66,52 -70,34z', '#8E8BB0', { shade: '#6F6C92' }),
    cel(roundRect(-86, -44, 172, 18, 9), '#B9B6D3'),
  ),
  scissors: prop('scissors', 50, { turn: 30 }),
  pop: prop('collision', 110),
  extinguisher: prop('fire-extinguisher', 92),
  banner: poster(
    '#FF5C6A',
    'rays',
    [
      person({
        ...BRIDE,
        mood: 'laugh',
        armsDo: [undefined, { to: [128, 290] }],
        holds: [undefined, prop('leafy-green', 150, { y: -40 })],
      }),
      124,
      276,
      { scale: 0.68 },
    ],
    [arm('open', { sleeve: '#5B8DEF', size: 0.7 }), 40, 120, { turn: -66 }],
    [arm('open', { sleeve: '#5CC94C', size: 0.7 }), 262, 140, { turn: -112 }],
  ),
  2: stack(pullRing, prop('sparkles', 34, { x: 26, y: -28, line: 3 })),
  3: stack(prop('leafy-green', 92), prop('ribbon', 42, { y: 36, line: 3.5 })),
  4: at(head({ ...BRIDE, mood: 'shy' }), 0, 0, { scale: 0.8 }),
  5: stack(rod('M0,-70V-20', '#6F6C92', 8), prop('loudspeaker', 84), prop('ribbon', 38, { x: -10, y: 34, line: 3 })),
  6: stack(
    line('M0,30Q-14,130 0,230M44,44Q30,130 0,230', INK, 3.5),
    prop('balloon', 90),
    prop('balloon', 76, { x: 44, y: 14 }),
  ),
  /** One has gone off. */
  oneLeft: stack(
    line('M44,44Q30,130 0,230', INK, 3.5),
    at(prop('balloon', 90), 0, 0, { opacity: 0 }),
    prop('balloon', 76, { x: 44, y: 14 }),
  ),
  7: paper,
  8: stack(
    prop('bread', 78),
    [-17, 4, 24].map((x) => prop('candle', 36, { x, y: -38, line: 3 })),
  ),
  9: scarf,
  10: stack(
    cel(roundRect(-24, -34, 48, 68, 12), '#FFFFFF'),
    cel(ellipse(0, 0, 16), C.red),
    prop('musical-notes', 46, { x: 36, y: -36, line: 3 }),
  ),
  11: stack(at(cup(C.red), -24, 0, { turn: 10 }), at(cup(C.blue), 24, 0, { turn: -10 })),
  12: stack(at(seat('#FF86AE'), 0, 76), prop('two-hearts', 74, { y: 4, line: 3.5 })),
  13: mirror,
});
