/** Inside a sedan chair among the rape fields: three curtains, and through each comes a pair of hands. */
import {
  arm,
  at,
  C,
  card,
  cast,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  guest,
  halfHidden,
  INK,
  line,
  ownScene,
  pair,
  path,
  person,
  pictures,
  place,
  priceTag,
  prop,
  put,
  rod,
  roundRect,
  scene,
  silhouette,
  stack,
  tiledRoof,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by her lap, her sleeve in reach and the cushion under the ring, so she stays recognisable
 * from picture to picture.
 */
const RED = '#D8433F';
/**
 * Both gloves, the strand in ring and the ball on her lap take this one colour. It is what ties
 * them together for the player, so change it here and not in a single picture.
 */
const YARN = '#F2A43A';
/** Of the cuffs; a loose end of it looks like blood. */
const WOOL = '#E0303F';
/** She lost count while knitting, so she gave each finger its number. */
const numbered = (...numbers: number[]) =>
  numbers.map((n, i, all) =>
    i < all.length - 1
      ? at(
          words(String(n), 25, { colour: '#8E1F2C' }),
          -58 + (i + 0.47) * (104 / (all.length - 1)),
          -82 + Math.abs(i - (all.length - 2) / 2) * 9,
        )
      : at(words(String(n), 25, { colour: '#8E1F2C' }), 86, -18, { turn: 20 }),
  );
/**
 * The count includes the thumb, so fingers - 1 are drawn upright, spread over 104 units. With 6
 * they stand 20.8 apart and are 19.6 wide; with 5 they stand 26 apart and are 24.5 wide. The
 * middle is highest: for 6 the tops are -94, -103, -112, -103, -94. The palm comes after the
 * fingers to cover their lower ends. Labels are spaced by their own count, so numbers must be as
 * long as fingers or be left out, and the last one goes on the thumb.
 */
const knit = (fingers: number, colour: string, numbers: number[] = []) =>
  stack(
    Array.from({ length: fingers - 1 }, (_, i) =>
      cel(
        roundRect(
          -58 + i * (104 / (fingers - 1)),
          -112 + Math.abs(i - (fingers - 2) / 2) * 9,
          98 / (fingers - 1),
          96,
          13,
        ),
        colour,
      ),
    ),
    cel(roundRect(-62, -44, 108, 92, 24), colour, {
      inside: line('M-52,-18H38M-56,0H40M-52,18H38', '#FFFFFF', 4, { opacity: 0.55 }),
    }),
    at(cel(roundRect(-14, -62, 30, 74, 14), colour), 54, 10, { turn: 46 }),
    cel(roundRect(-58, 40, 100, 34, 8), WOOL, {
      inside: line('M-40,42V72M-20,42V72M0,42V72M20,42V72', '#A82A34', 4),
    }),
    numbered(...numbers),
  );
/**
 * Five upright fingers carry 1 to 5 and the thumb 6. The other glove has five in all, and its
 * labels are moved one by one instead of mirrored, so the digits stay readable: the first goes
 * from about -46 to 44, where the flipped finger stands.
 */
const hers = () => knit(6, YARN, [1, 2, 3, 4, 5, 6]);
/** The other one of the pair, its thumb on the other side; the fourth has come undone on the way. */
const his = () =>
  stack(
    at(knit(5, YARN), 0, 0, { flip: true }),
    numbered(1, 2, 3, 5, 6).map((number, i) => at(number, [90, 38, -14, -66, -164][i] ?? 0, 0)),
  );
/**
 * Four fingers 24 wide, set 26 apart, plus a thumb. Without a nail colour none are painted. With
 * one, the first finger still stays without: its nail is the separate picture nail, which the
 * scene lays there as a clue that can come off.
 */
const bare = (skin: string, nails?: string) =>
  stack(
    [0, 1, 2, 3].map((i) =>
      stack(
        cel(roundRect(-52 + i * 26, -116 + Math.abs(i - 1.5) * 10, 24, 110, 12), skin),
        nails && i > 0 && cel(roundRect(-48 + i * 26, -138 + Math.abs(i - 1.5) * 10, 16, 40, 8), nails, { line: 3.5 }),
      ),
    ),
    cel(roundRect(-54, -36, 106, 84, 24), skin),
    at(cel(roundRect(-12, -60, 25, 72, 12), skin), 56, 6, { turn: 44 }),
  );
/**
 * Drawn from the back forwards: forearm, sleeve, hand. The forearm runs from 30 to 230 and the
 * sleeve begins at 200, so no gap opens between them, and the hand comes last to cover the top of
 * the wrist.
 */
const armUp = (sleeve: string, skin: string, hand: Drawing) =>
  stack(
    cel(roundRect(-40, 30, 76, 200, 20), skin),
    cel(roundRect(-50, 200, 96, 140, 18), sleeve, { inside: fill('M-60,194H60V228H-60z', '#F7CF3F') }),
    hand,
  );
/** The shadow of a hand whose fingers can be counted: a thumb, and the others. */
const spread = (fingers: number, width: number, longer = 0) =>
  silhouette(
    stack(
      Array.from({ length: fingers - 1 }, (_, i) => {
        // Signed distance from the middle finger or gap: -1.5, -0.5, 0.5, 1.5 for a count of 5,
        // and -2 to 2 for 6. Length, foot and slant all follow from it.
        const side = i - (fingers - 2) / 2;
        // Outer fingers are shorter. For shadow1 this gives 142 inside and 130 outside; shadow2
        // adds 26 to both.
        const reach = 148 + longer - Math.abs(side) * 12;
        // One unit more than the stroke is wide, so neighbours stay apart at the root and can be
        // counted. A width of 33 puts the feet at -51, -17, 17 and 51.
        const foot = side * (width + 1);
        // Each finger leans 0.2 radians per step from the middle, which fans out the tips: the
        // outermost of shadow1 goes from x 51 to about 89, at y -124. The minus sign points it up,
        // since y grows downwards. It starts at 10, inside the palm that is painted over it.
        return line(
          path`M${foot},10L${foot + Math.sin(side * 0.2) * reach},${-Math.cos(side * 0.2) * reach}`,
          RED,
          width,
        );
      }),
      line('M30,50Q84,30 104,-34', RED, width + 2),
      fill(roundRect(-66, -30, 132, 112, 44), RED),
      fill(roundRect(-36, 40, 72, 170, 10), RED),
      fill('M-62,160H62L84,360H-84z', RED),
    ),
    '#7A2434',
  );
/**
 * What lies outside is put between the back wall and the posts, so the posts and the fringe above
 * cover its edges. A field at 12 ends at 322, just under the post that begins at 319. With no
 * argument the wall stays plain, as in the ride.
 */
const chair = (outside: Drawing[] = []) =>
  ownScene(
    fill('M0,0H1000V780H0z', '#8A2430'),
    outside,
    [0, 333, 666].map((x) => stack(cel(`M${x - 14},-20h28v820h-28z`, '#B8433F'), cel(ellipse(x, 70, 20), C.yellow))),
    cel(
      'M-20,-20H1020V56Q940,92 860,56Q780,92 700,56Q620,92 540,56Q460,92 380,56Q300,92 220,56Q140,92 60,56Q20,76 -20,56z',
      '#E0B23F',
    ),
    cel('M-20,720H1020V800H-20z', '#6B1C28'),
  );
/** Rape in flower: a stalk, two leaves, a yellow head. */
const rape = stack(
  rod('M0,0V-84', '#6FA84A', 6, { line: 3 }),
  cel('M0,-30Q-34,-34 -40,-58Q-10,-58 0,-30Q10,-52 38,-48Q30,-24 0,-30z', '#7DBB55', { line: 3 }),
  [
    [-18, -86],
    [18, -88],
    [0, -70],
    [0, -104],
  ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 16), '#FFDD4A', { line: 3 })),
);
/**
 * One window's view, cut to 310 wide because stalks and furrows run past its sides. The place also
 * varies the view: at 12, 345 and 678 the cloud stands at 102, 135 and 168, and only the first is
 * below 300 and gets the house. The larger row of flowers is drawn last, to look nearer.
 */
const field = (x: number) =>
  at(
    clipTo(
      stack(
        fill('M0,0H310V780H0z', '#A8DFF5'),
        prop('cloud', 120, { x: 90 + (x % 100), y: 190, line: 3 }),
        fill('M0,330Q90,240 190,300T310,290V500H0z', '#9CCB8E'),
        x < 300 && stack(at(tiledRoof(90, 24), 226, 318), cel('M190,318H262V362H190z', '#FFF6E3', { line: 3.5 })),
        fill('M0,360Q150,330 310,360V780H0z', '#F7CF3F'),
        line('M60,352L-40,780M120,346L70,780M180,346L210,780M240,350L340,780', '#E0AE2C', 8),
        [20, 96, 170, 250, 310].map((left, i) => at(rape, left, 560 + (i % 2) * 34, { scale: 0.8 })),
        [-6, 60, 140, 216, 290].map((left, i) => at(rape, left, 700 + (i % 2) * 30, { scale: 1.15 })),
      ),
      'M0,0H310V780H0z',
    ),
    x,
    0,
  );
/**
 * Drawn around its own middle, 300 wide and 660 high without the scallops. Hung at y 390 it
 * reaches from 60 to 720, where the floor of the chair begins, and it fits the 305 between two
 * posts. Keep these in step if one of them changes.
 */
const cloth = cel('M-150,-330H150V330Q112,352 75,330Q38,352 0,330Q-38,352 -75,330Q-112,352 -150,330z', '#F47C6C', {
  inside: stack(
    line(
      'M-100,-330Q-92,0 -102,330M-50,-330Q-42,0 -52,330M0,-330V330M50,-330Q58,0 48,330M100,-330Q108,0 98,330',
      '#DB5A52',
      5,
    ),
    at(words('囍', 76, { colour: '#FFE27A' }), 0, -236),
  ),
});
/** Bought, and just like hers: two left ones are no pair. */
const copied = stack(hers());
/**
 * The price tag is seen in the two endings bgrent and bgwed. The hand at the window and the clue
 * picture 9 use copied without it, so the tag gives nothing away beforehand.
 */
const six = stack(copied, at(priceTag('99'), 66, 96));
/**
 * Two outlines joined into one path, so they fill as a single blot.
 */
const mark = fill(ellipse(0, 0, 15, 10) + ellipse(10, -8, 7), '#A8623C');
/**
 * It takes the place of the arm in richHand, where the glove is laid over its upper edge. For clue
 * 11 it is raised by 60, since the drawing hangs below its origin.
 */
const mink = cel(
  'M-70,40Q-84,60 -66,76Q-84,96 -64,112Q-80,134 -58,150Q-70,176 -46,190V340H46V190Q70,176 58,150Q80,134 64,112Q84,96 66,76Q84,60 70,40Q40,22 0,30Q-40,22 -70,40z',
  '#8A5A44',
);
/**
 * Strokes alone, with no skin beneath. Both the picture scar and number 12 put skin under them; at
 * the window they would otherwise lie straight on the dark fur.
 */
const scar = stack(line('M-34,0H34', '#C9566A', 7), line('M-24,-9v18M-8,-9v18M8,-9v18M24,-9v18', '#C9566A', 5));
/**
 * The keys are looked up by name from elsewhere. Those with bg belong to scenes, and person2,
 * person3 and choice borrow bgperson1 through backs in scene.ts. The bare numbers are the clue ids
 * in index.ts, and most of the rest stand left of the equals sign in scene.ts or serve there as
 * plain names. Renaming a key here means renaming it there too.
 */
export default pictures('f21806', {
  bgride: chair(),
  bgperson1: chair([0, 333, 666].map((x) => field(x + 12))),
  bgbus: scene(
    place('field.rape', { time: 'evening' }),
    put(
      pair(
        { as: 'veiledBride', mood: 'shock' },
        { as: 'fairy', animal: undefined, sex: 'f', hair: 'long', hairColour: 'white', mood: 'happy' },
        'shoulder',
      ),
      500,
      700,
      { scale: 0.94 },
    ),
    put(prop('snake', 150), 700, 640),
  ),
  bgrent: scene(
    place('field.rape', { time: 'night' }),
    put(cast('jiaHao', { mood: 'shy', outfit: 'vest', armsDo: [{ to: [-90, 200] }, undefined] }), 650, 712, {
      scale: 0.94,
    }),
    put(person({ as: 'redBride', mood: 'angry', armsDo: ['hips', { to: [90, 200] }] }), 350, 712, { scale: 0.94 }),
    // Two left ones.
    put(hers(), 440, 500, { scale: 0.62 }),
    put(six, 566, 500, { scale: 0.62 }),
  ),
  // Who wanted to lead her away now carries her.
  bgwed: scene(
    place('field.rape', { time: 'day', things: 'none' }),
    put(
      stack(
        cel('M-196,-540H196V-10H-196z', '#8A2430'),
        cel(
          'M-262,-540Q-130,-570 -80,-640H80Q130,-570 262,-540Q268,-512 240,-510H-240Q-268,-512 -262,-540z',
          '#E0B23F',
          {
            inside: line('M-150,-520Q-70,-580 -46,-640M150,-520Q70,-580 46,-640', '#B8862A', 6),
          },
        ),
        cel(ellipse(0, -654, 22), RED),
      ),
      500,
      700,
    ),
    put(
      person({
        as: 'fairy',
        animal: undefined,
        sex: 'f',
        hair: 'long',
        hairColour: 'white',
        mood: 'shock',
        armsDo: [{ to: [-40, 196] }, { to: [40, 196] }],
      }),
      236,
      752,
      { scale: 0.86 },
    ),
    put(cast('jiaHao', { mood: 'cry', armsDo: [{ to: [-40, 196] }, { to: [40, 196] }] }), 764, 752, { scale: 0.86 }),
    // The pole lies on their shoulders, their fists over it.
    ...[236, 764].map((x) =>
      put(
        stack(
          rod('M-100,0H100', '#A8703F', 26),
          [-38, 38].map((hand) =>
            cel(roundRect(hand - 17, -20, 34, 38, 15), '#FBCBA6', {
              inside: line(`M${hand - 5},-8v14M${hand + 5},-8v14`, '#D99A7A', 3.5),
            }),
          ),
        ),
        x,
        582,
      ),
    ),
    put(six, 752, 630, { scale: 0.44 }),
  ),
  // The two show us their hands: out of the hole in his glove runs the wool of her ring, and that is number 4.
  ring: stack(
    [-1, 1].map((side) =>
      cel(
        path`M${side * 100},-92C${side * 160},-80 ${side * 196},0 ${side * 190},90L${side * 70},90L${side * 76},-20z`,
        '#D8303F',
      ),
    ),
    at(his(), 122, -62, { turn: 8, scale: 0.7 }),
    at(
      stack(
        bare('#FBCBA6'),
        cel(roundRect(-50, 38, 98, 36, 10), '#D8303F', { inside: fill('M-60,38H60V50H-60z', '#F7CF3F') }),
      ),
      -122,
      -62,
      { turn: -8, flip: true, scale: 0.7 },
    ),
    rod('M-100,-112C-60,-30 -20,-40 0,-66C-70,-116 -40,-166 0,-132C40,-166 70,-116 0,-66Q50,-40 106,-90', YARN, 9, {
      line: 4,
    }),
    at(stack(cel(roundRect(-24, -22, 48, 44, 12), YARN), words('4', 36, { colour: '#8E1F2C' })), -104, -112, {
      turn: -8,
    }),
    [-196, 196].map((x) => cel(roundRect(x - 15, -372, 30, 500, 8), '#B8433F')),
    cel('M-214,-14H214V140H-214z', RED, { inside: at(words('囍', 84, { colour: '#FFE27A' }), 0, 64) }),
  ),
  weds: halfHidden(guest('新娘', { as: 'redBride', mood: 'love', tilt: 8 }), 110),
  groom: halfHidden(guest('新郎', { as: 'redGroom', mood: 'happy', tilt: -8 }), 110),
  // She holds up the other one of the pair, six fingers; on her knees lies what is left of the wool.
  lap: stack(
    cel('M-420,160Q-360,-20 -180,-30Q-30,-30 0,40Q30,-30 180,-30Q360,-20 420,160z', RED, {
      inside: line('M-300,50Q-220,20 -140,30M140,30Q220,20 300,50', '#A82A34', 7),
    }),
    line('M70,-20Q150,60 214,6', INK, 12),
    line('M70,-20Q150,60 214,6', YARN, 6),
    rod('M196,-10L262,-150M250,0L214,-156', '#C9D3E2', 8, { line: 3.5 }),
    cel(ellipse(236, 0, 58), YARN, {
      inside: line(
        'M186,-20Q236,-60 288,-10M182,4Q230,-40 290,14M190,30Q220,-10 276,38M200,-44Q180,0 214,52',
        '#C9741F',
        5,
      ),
    }),
    at(hers(), 6, -84, { scale: 1.5 }),
    // One hand holds it by the cuff, the other one has the wool.
    at(arm('fist', { sleeve: '#B8303C', length: 200 }), -24, 30, { turn: -48, scale: 1.1 }),
    at(arm('fist', { sleeve: '#B8303C', length: 200 }), 176, 62, { turn: 40, flip: true, scale: 1.1 }),
  ),
  shadow1: spread(5, 33),
  shadow2: spread(5, 24, 26),
  shadow3: spread(6, 29),
  cloth,
  groomHand: armUp('#D8303F', '#FBCBA6', at(his(), 0, 20, { scale: 1.3 })),
  snakeHand: armUp('#5CC9A8', '#FFF4F0', bare('#FFF4F0', '#E0303F')),
  richHand: stack(mink, copied),
  reach: stack(
    cel(roundRect(-40, 50, 76, 400, 20), '#FBCBA6'),
    cel(roundRect(-54, 104, 104, 400, 18), RED, { inside: fill('M-60,104H60V126H-60z', '#F7CF3F') }),
    hers(),
  ),
  mine: at(hers(), 0, 0, { scale: 0.74, turn: -12 }),
  wipe: prop('sponge', 84),
  rubbed: stack(
    fill('M-34,-20Q-10,-34 16,-26T38,-2Q34,24 6,26T-36,14Q-44,-6 -34,-20z', '#F0B48C'),
    line('M-22,-8h10M4,-14h8M18,6h8M-10,12h8', '#FFF4F0', 5),
  ),
  thread: line('M-4,-62L0,-34Q-12,-14 2,2T0,36', WOOL, 9),
  nail: cel(roundRect(-11, -26, 22, 54, 11), WOOL, { line: 4 }),
  mark,
  red: line('M-40,0Q0,14 40,0', '#F08A98', 9),
  bandage: stack(
    cel(roundRect(-34, -12, 68, 26, 8), '#FFF6E3', { line: 4 }),
    cel(ellipse(0, 0, 7), '#F2A9B3', { line: 2 }),
  ),
  scar: stack(cel(ellipse(0, 0, 48, 18), '#FBCBA6', { line: 4 }), scar),
  1: stack(cel(roundRect(-30, -34, 60, 68, 14), '#FBCBA6'), line('M-10,-30Q-22,-12 4,-2T-4,24', WOOL, 9)),
  2: stack(cel(roundRect(-30, -30, 60, 60, 14), '#FBCBA6'), mark),
  3: at(his(), 0, 0, { scale: 0.56 }),
  5: at(bare('#FFF4F0'), 0, 0, { scale: 0.5 }),
  6: stack(cel(roundRect(-30, -34, 60, 68, 14), '#FFF4F0'), line('M-28,0Q0,12 28,0', '#F08A98', 9)),
  7: prop('raised-hand', 76),
  8: prop('nail-polish', 76),
  9: at(copied, 0, 0, { scale: 0.48 }),
  10: prop('adhesive-bandage', 76),
  11: at(mink, 0, -60, { scale: 0.4 }),
  12: stack(cel(roundRect(-40, -30, 80, 60, 14), '#FBCBA6'), scar),
  banner: card.plain(
    '#B8303C',
    [at(cloth, 0, 0, { scale: 0.5 }), 52, 60],
    [at(cloth, 0, 0, { scale: 0.5 }), 252, 60],
    [at(hers(), 0, 0, { scale: 0.98 }), 154, 120],
  ),
});
