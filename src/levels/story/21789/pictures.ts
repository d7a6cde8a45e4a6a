/** Half past five in autumn: a broken heel, a car rented until six, and a whole street with an opinion. */
import {
  at,
  C,
  cel,
  convertible,
  convertibleAbove,
  type Drawing,
  ellipse,
  fill,
  fromAbove,
  gradient,
  halfHidden,
  head,
  INK,
  LOOKS,
  light,
  line,
  live,
  note,
  overEdge,
  ownScene,
  path,
  person,
  pictures,
  plaque,
  poster,
  priceTag,
  prop,
  rod,
  roundRect,
  shade,
  skyline,
  stack,
  withTops,
  words,
} from '../../../../kit/index.ts';

const LEAVES = ['#F6B53C', '#EE8A34', '#F9CF5A', '#DD6A3A'];
/**
 * The index picks both colour and angle, so neighbouring leaves differ: `i = 2` takes the third
 * colour and a turn of 134. The fallback colour covers an index that finds nothing in the list.
 */
const leaf = (i: number, size = 1) =>
  at(
    cel('M0,-17Q17,-10 12,8Q6,16 0,17Q-6,16 -12,8Q-17,-10 0,-17z', LEAVES[i % 4] ?? C.orange, {
      line: 3,
      inside: line('M0,-12V22', shade('#E08A34', 0.2), 3),
    }),
    0,
    0,
    { turn: i * 67, scale: size },
  );
/** A number between 0 and 1, always the same one for `i`. */
const spread = (i: number) => (Math.abs(Math.sin(i * 12.9898 + 1)) * 4375.85) % 1;
/** Leaves all over the ground, but where something stood until now. */
const leaves = (count: number, top: number, isClean: (x: number, y: number) => boolean = () => false) =>
  Array.from({ length: count }, (_, i) => {
    // The half step gives y a seed of its own, so it does not simply follow x. With `top = 590`,
    // leaf 0 lands near (151, 734) at size 0.91; leaves further down are drawn larger, as if
    // nearer. A leaf on clean ground becomes `false` and is not replaced, so `count` is an upper
    // limit.
    const [x, y] = [spread(i) * 1000, top + spread(i + 0.5) * (780 - top)];
    return !isClean(x, y) && at(leaf(i, 0.75 + (y - top) / 900), x, y);
  });

/**
 * Only x and the crown's colour vary; the foot of the trunk is fixed at y 440. `street` puts the
 * fence after the trees, and the wall there begins at 352, so it covers the foot.
 */
const tree = (x: number, colour: string) =>
  at(
    stack(
      cel('M-15,40L-11,-150H11L17,40z', '#8A5A4A'),
      cel(
        'M-120,-130Q-160,-200 -96,-238Q-90,-310 -14,-300Q60,-330 96,-262Q160,-236 130,-168Q120,-104 50,-116Q0,-84 -46,-114Q-96,-92 -120,-130z',
        colour,
        { shift: [-9, -12] },
      ),
    ),
    x,
    400,
  );
/**
 * The upright joints of the second row sit 100 to the side of those in the first, which makes the
 * bond look like brickwork. The wall ends at 490, exactly where `street` starts the pavement, and
 * it runs 20 past both sides so that its end outlines stay out of the picture.
 */
const wall = withTops(
  [[130, 352, 740]],
  cel(path`M-20,352H1020V490H-20z`, '#E6A27E', {
    inside: line(
      'M-20,400H1020M-20,444H1020M90,352v48M290,352v48M490,352v48M690,352v48M890,352v48M190,400v44M390,400v44M590,400v44M790,400v44',
      '#CB835F',
      4,
    ),
  }),
  cel(roundRect(-30, 338, 1060, 26, 8), '#F3C6A2'),
);
/**
 * `as const` keeps each mood a literal type; without it they would widen to plain strings.
 */
const NOSY = [
  { ...LOOKS.landlady, mood: 'smug' },
  { ...LOOKS.boss, mood: 'doubt' },
  { ...LOOKS.teacher, mood: 'shock' },
  { ...LOOKS.grandpa, mood: 'laugh' },
  { ...LOOKS.rider, mood: 'angry' },
] as const;
/**
 * Painted from back to front: sky, houses, trees, fence, pavement, road, lamp post, then `more`,
 * and the leaves over everything. `post` is declared further down, which works only because nobody
 * calls `street` before the export at the end; a call above that declaration would throw. An
 * undefined `isClean` falls through to the default in `leaves`, which keeps every leaf, so `more`
 * can be given without a clean area.
 */
const street = (fence: Drawing, count: number, isClean?: (x: number, y: number) => boolean, ...more: Drawing[]) =>
  ownScene(
    fill(path`M0,0H1000V780H0z`, gradient(['#FF9E7A', '#FFC98C', '#FFE6B0'])),
    at(skyline(1000, '#F0A088', 5, 1), 0, 360),
    tree(120, '#F2A93B'),
    tree(430, '#F7C64E'),
    tree(880, '#E98745'),
    fence,
    fill(path`M0,490H1000V560H0z`, '#E9CDB4'),
    line('M120,490l-30,70M330,490l-16,70M540,490v70M750,490l16,70M940,490l30,70', '#CDAA92', 4),
    cel(path`M-20,556H1020V576H-20z`, '#F7E6D2', { line: 5 }),
    fill(path`M0,578H1000V780H0z`, '#8E84A6'),
    post,
    ...more,
    leaves(count, 590, isClean),
  );

/**
 * Drawn round its own origin, because it is reused as the plain hole, under the heels, under the
 * lid, beneath the shoe seen from above and as the pictures 19 and 25. A change of shape shows in
 * all of them.
 */
const hole = stack(
  cel('M-84,2Q-70,-26 -20,-22Q40,-32 78,-8Q92,16 40,24Q-50,34 -84,2z', '#6B6184', { line: 5 }),
  fill('M-66,4Q-50,-12 -14,-10Q36,-18 62,0Q66,14 30,16Q-40,22 -66,4z', '#3D2F45'),
);
/** What it has bitten off: one is fresh, one has been there for a month. */
const heel = (colour: string) => cel('M-12,-15H12L5,16H-5z', colour, { line: 4 });
/**
 * The hole comes first so that the heels lie in it. The bright one has the same red as the shoe in
 * `lame`, which is how the two can be matched by eye.
 */
const heels = stack(
  hole,
  at(heel('#F2352F'), -30, -5, { turn: 24, scale: 1.3 }),
  at(heel('#A8656A'), 30, -3, { turn: -58, scale: 1.3 }),
);
/**
 * With nothing in `since` a single character stands at size 38. With `今天` in front there are
 * three, and size 27 keeps them to about 81 of the plate's 88.
 */
const hirePlate = (terms: string, since = '') =>
  stack(
    cel(roundRect(-44, -36, 88, 72, 8), C.yellow, { line: 5 }),
    at(words(`${since}租`, since ? 27 : 38), 0, -12),
    at(words(terms, 24), 0, 20),
  );
/**
 * The same path is stroked twice, 20 wide in ink and 11 wide in brown, which leaves a rim of 4.5
 * on each side. Both strokes have to be changed together.
 */
const cane = () =>
  stack(
    line('M0,112V-66Q0,-98 -26,-98Q-48,-98 -48,-76', INK, 20),
    line('M0,112V-66Q0,-98 -26,-98Q-48,-98 -48,-76', '#B5713F', 11),
  );
/**
 * Each note is first pushed 52 away from the origin and only then turned, so all five spread from
 * one common point, the place where a hand holds them. The steps of 23 run evenly from -46 to 46.
 */
const fan = stack(
  [-46, -23, 0, 23, 46].map((turn) => at(prop('yen-banknote', 92, { y: -52, turn: 90 }), 0, 0, { turn })),
);
/**
 * The keys form a grid of three by two with a pitch of 22, ending at y 41 inside a body that ends
 * at 56. The whole is lifted by 30, so the hand holds it below the middle.
 */
const calculator = at(
  stack(
    cel(roundRect(-42, -56, 84, 112, 10), '#4B5FA8'),
    cel(roundRect(-32, -46, 64, 38, 5), '#CFF0C4', { line: 4 }),
    at(words('8', 36), 14, -26),
    [0, 1, 2].flatMap((x) => [0, 1].map((y) => fill(roundRect(-31 + x * 22, 4 + y * 22, 17, 15, 4), '#FFF6E3'))),
  ),
  0,
  -30,
);
/**
 * Shrunk to about 43 by 47 to fit a pocket. Its one line is also the first line of `bigBill`, the
 * sheet that opens when the pocket is touched.
 */
const bill = at(note(['鞋跟手术'], { width: 120, height: 130 }), 0, 0, { scale: 0.36 });
/**
 * Serves twice: as the stain on the knee in the scene and, under the key 23, as the picture with
 * the id of the clue `touch_knee`.
 */
const jam = stack(
  fill(ellipse(18, 10, 9), '#FF4A4A'),
  fill('M-22,-2Q-18,-17 -4,-14Q8,-20 17,-9Q26,0 15,10Q6,18 -6,14Q-20,14 -22,-2z', '#FF4A4A'),
  fill(ellipse(-6, -5, 7, 4), '#FFD0CC'),
);
/**
 * The leaf comes last and lies over the lower right corner of the plate, clear of most of the
 * writing.
 */
const sticker = stack(hirePlate('到6点', '今天'), at(leaf(1, 1.1), 42, 32));
/**
 * The arm starts 70 left of the origin. In the third background the camera is placed at x 262, so
 * the arm begins at 192 and meets the post at 196; moving either one alone would leave the camera
 * hanging in the air.
 */
const camera = stack(
  line('M-70,0H10', INK, 22),
  line('M-70,0H10', '#7A7296', 11),
  cel('M-10,-32L92,-8L82,40L-20,16z', '#FFFFFF'),
  cel(ellipse(88, 16, 14, 23), '#4A3F5C', { line: 5 }),
  cel(ellipse(10, -2, 7), C.red, { line: 3 }),
);
/**
 * Given in coordinates of the whole picture, not round an origin like the props, so it can stand
 * in `street` without being placed.
 */
const post = stack(line('M196,110V600', INK, 24), line('M196,110V600', '#7A7296', 13));
/**
 * Handle, greens, then the wicker: the front has to come last to hide the lower end of the greens.
 */
const basket = stack(
  line('M-40,-40Q0,-116 40,-40', INK, 15),
  line('M-40,-40Q0,-116 40,-40', '#D9935A', 7),
  prop('leafy-green', 84, { y: -60, turn: 20 }),
  cel('M-54,-44H54L42,6H-42z', '#E0AA6C', { inside: line('M-50,-28H50M-46,-10H46M-20,-44V6M20,-44V6', '#A86E3E', 4) }),
);

/** Straight down from the lamp post, as the camera has it. */
const above = ownScene(
  fill(path`M0,0H1000V780H0z`, '#9A93B4'),
  fill(path`M0,0H1000V176H0z`, '#E9CDB4'),
  line('M100,0V170M260,0V170M420,0V170M580,0V170M740,0V170M900,0V170M0,86H1000', '#CDAA92', 4),
  cel(path`M-20,168H1020V190H-20z`, '#F7E6D2', { line: 5 }),
  [250, 350, 450, 550, 650, 750].map((y) => fill(roundRect(176, y - 28, 150, 52, 4), '#F4F0FA')),
  leaves(34, 30, (x, y) => x > 330 && x < 960 && y > 280 && y < 640),
);
/**
 * Only the shadow of the dent, without the strokes of an impact. It is used alone for the damage
 * that was there before the fall.
 */
const dented = fill('M-30,-44Q16,-30 8,0Q16,34 -30,44Q-12,0 -30,-44z', shade(C.red, 0.45));
/**
 * The strokes are what the fall adds. `proof` shows this same drawing at half size and flipped
 * like the one on the car, so the photograph and the car agree.
 */
const dent = stack(dented, line('M10,-40l26,-18M18,0h30M10,40l26,18', '#FFF6E3', 7));
/**
 * Only the first lamp is lit: the other two have dull colours, and the halo is red. The picture
 * for clue 18 is this one at half size, so both tell the same.
 */
const light3 = stack(
  fill(ellipse(0, 0, 104), '#FF5A5A', { opacity: 0.25 }),
  line('M0,0V-200', INK, 22),
  line('M0,0V-200', '#7A7296', 12),
  cel(roundRect(-84, -32, 168, 64, 18), '#43365C'),
  cel(ellipse(-50, 0, 21), '#FF4A4A', { line: 4 }),
  cel(ellipse(0, 0, 21), '#6B5A4A', { line: 4 }),
  cel(ellipse(50, 0, 21), '#4A6B4F', { line: 4 }),
);
/** Its heel has stayed in the pit. */
const lame = stack(
  cel(
    'M-25,-14Q-25,-30 -14,-29Q-4,-28 6,-6Q13,7 27,13Q33,20 26,26Q10,30 2,20Q-6,6 -14,6L-17,11L-20,5L-24,9z',
    '#F2352F',
    {
      line: 4.5,
    },
  ),
  fill('M-14,-23Q-4,-18 2,-4Q6,5 12,10Q2,12 -4,2Q-14,-8 -14,-23z', '#3D2F45'),
  line('M14,19Q19,21 23,20', '#FF9C94', 3),
);
/**
 * `true` gives the larger shoe that is dragged about, and the default is the one lying in the hole
 * seen from above.
 */
const shoe = (more = false) => at(lame, 0, 0, { scale: more ? 1.15 : 0.9 });
/**
 * Also forms the upper part of `fallen`, so a change of turn or scale here has to be checked
 * against the legs drawn there.
 */
const walker = at(fromAbove({ ...LOOKS.grandma, holds: [at(cane(), 0, 0, { scale: 0.5, turn: 150 })] }), 0, 0, {
  turn: -90,
  scale: 1.25,
});
/**
 * Legs and feet are drawn first, so the body and then the walker cover where they join. One foot
 * is red and the other skin-coloured: a shoe is missing, and `holeAbove` shows it in the pit.
 */
const fallen = stack(
  line('M-150,-16L-60,-10M-146,30L-60,16', INK, 34),
  line('M-150,-16L-60,-10M-146,30L-60,16', '#6C6488', 24),
  cel(ellipse(-160, -18, 20, 15), C.red),
  cel(ellipse(-156, 32, 20, 15), '#FBCBA6'),
  cel(roundRect(-104, -44, 100, 90, 36), '#A86FB8'),
  walker,
);
/**
 * The scene's `touch_phone` is an area without a picture, 84 to the left of where he stands.
 * Turning or scaling him moves the drawn phone but not that area.
 */
const caller = at(fromAbove({ ...LOOKS.jiaHao, holds: [prop('mobile-phone', 62, { y: 10 })] }), 0, 0, {
  turn: 90,
  scale: 1.2,
});
/**
 * Nothing here is a filled sheet, so the scene stays visible between the corners. The time shown
 * is half an hour before the `到6点` on the sticker.
 */
const view = stack(
  line('M-326,-250V-306H-270M326,-250V-306H270M-326,196V252H-270M326,196V252H270', '#FFFFFF', 9),
  cel(ellipse(-294, -272, 12), '#E0453A', { line: 3 }),
  at(words('17:30 回放', 30, { colour: '#FFFFFF', ink: INK, line: 6 }), -190, -270),
);
/**
 * Used in the banner alone. The arm and the notes sit in the second slot of their lists, which
 * must stay in step. The banner is flipped, so the arm reaching to 128 ends on the side where
 * `rich` has it at -128.
 */
const driver = at(
  person({
    ...LOOKS.jiaHao,
    mood: 'smug',
    shadow: false,
    armsDo: [undefined, { to: [128, 250] }],
    holds: [undefined, fan],
  }),
  10,
  -30,
  { scale: 0.8 },
);

/**
 * The keys are what a scene writes before the equals sign: `carBack=seats` and `carBack=hers` are
 * two sprites with one picture. Backgrounds are `bg` plus the name of the scene, and the numbers
 * 16 to 25 are the ids given to clues in the level's rules, so renaming a key means changing those
 * files as well. The first and last street are the same call, and since `spread` has no chance in
 * it their leaves lie in the same places.
 */
export default pictures('f21789', {
  bgscene1: street(wall, 34),
  bgscene2: above,
  bgscene3: street(overEdge(wall, NOSY, { up: 0.9, scale: 0.72 }), 34, undefined, at(camera, 262, 130)),
  bgsix: street(wall, 34),
  carBack: at(convertible('back'), 0, 0, { flip: true }),
  carFront: at(convertible('front'), 0, 0, { flip: true }),
  sticker,
  mirror: stack(
    line('M0,30V0', INK, 12),
    cel(ellipse(0, -8, 30, 21), light(C.red, 0.3)),
    fill(ellipse(2, -8, 20, 13), '#CFEFFF'),
  ),
  nuoMum: halfHidden(
    live('yanLi', {
      mood: 'angry',
      look: 1,
      armsDo: [{ to: [-92, 226] }, 'hips'],
      holds: [calculator, undefined],
      bears: { pocket: bill },
    }),
    60,
  ),
  granny: live('grandma', {
    mood: 'dizzy',
    pose: 'floor',
    look: 1,
    // What is red on them is seen.
    legs: '#F3E2C4',
    armsDo: [{ to: [-74, 90] }, undefined],
    holds: [cane(), undefined],
  }),
  rich: halfHidden(
    live('jiaHao', { mood: 'smug', look: -1, armsDo: [{ to: [-128, 250] }, undefined], holds: [fan, undefined] }),
    120,
  ),
  basket,
  bread: prop('bread', 64, { turn: 12 }),
  /** One foot has lost its shoe. */
  sock: stack(cel(ellipse(0, 0, 28, 17), '#C9BEDD', { line: 5 }), line('M14,-8l8,2M16,2l8,0', '#A79BC2', 4)),
  worn: prop('high-heeled-shoe', 58),
  lame,
  sixSharp: stack(
    rod('M0,0V-240', '#7A7296', 12),
    at(
      stack(
        cel(ellipse(0, 0, 58), C.red, { line: 6 }),
        cel(ellipse(0, 0, 45), '#FFFFFF', { line: 4 }),
        line('M0,-34V26', INK, 8),
        fill(ellipse(0, 0, 7), C.red),
      ),
      0,
      -270,
    ),
  ),
  hole,
  /** What others have lost there. */
  payer: at(
    stack(
      heels,
      prop('coin', 32, { x: -58, y: 4 }),
      prop('coin', 32, { x: 0, y: 8 }),
      prop('coin', 32, { x: 62, y: 4 }),
    ),
    0,
    0,
    { scale: 1.25 },
  ),
  heels,
  bee: prop('honeybee', 40),
  bites: at(stack(heels, prop('mans-shoe', 66, { y: -18, turn: -34 })), 0, 0, { scale: 1.3 }),
  shut: at(
    stack(
      hole,
      cel(ellipse(0, -2, 88, 28), '#7A7296', { line: 5, inside: line('M-60,-14H60M-74,0H74M-60,14H60', '#5A5270', 5) }),
      at(plaque('已赔', 26, { colour: C.green }), 0, -4),
    ),
    0,
    0,
    { scale: 1.2 },
  ),
  shoe: shoe(true),
  camera,
  bigBill: at(note(['鞋跟手术', '上月八元', '这月八元'], { width: 200, height: 220, turn: -4 }), 0, 0, { scale: 2 }),
  view,
  carAbove: at(convertibleAbove(), 0, 0, { flip: true }),
  caller,
  walker,
  fallen,
  leaf: leaf(2, 1.7),
  leaf2: at(leaf(0, 2.6), 0, 0, { turn: 12 }),
  cover: stack(cel(ellipse(0, 0, 52), '#7A7296'), line('M-30,-30L30,30M30,-30L-30,30M-42,0H42M0,-42V42', '#5A5270', 6)),
  holeAbove: stack(at(hole, 0, 0, { scale: 1.1 }), at(shoe(), 0, -8)),
  /** Taken when he hired it: the same dent. */
  proof: at(
    stack(
      cel(roundRect(-46, -40, 92, 92, 5), '#FFFFFF', { line: 4.5 }),
      fill(roundRect(-37, -31, 74, 58, 3), C.red),
      at(dent, 2, -2, { scale: 0.5, flip: true }),
      at(words('租前', 18), 0, 40),
    ),
    0,
    0,
    { turn: 8 },
  ),
  dent: at(dent, 0, 0, { flip: true }),
  was: at(dented, -11, 0, { flip: true }),
  light: light3,
  // Each sits where the other one sat.
  hired: hirePlate('8块'),
  poor: live('jiaHao', {
    mood: 'dizzy',
    pose: 'floor',
    look: 1,
    armsDo: [{ to: [-74, 90] }, undefined],
    holds: [cane(), undefined],
  }),
  happyGran: halfHidden(
    live('grandma', {
      mood: 'laugh',
      look: -1,
      wears: ['sunglasses', ['scarf', C.yellow]],
      armsDo: [{ to: [-128, 262] }, undefined],
    }),
    120,
  ),
  16: prop('wheel', 86),
  17: at(note(['手术'], { width: 84, height: 92 }), 0, 0),
  18: at(light3, 0, 0, { scale: 0.5 }),
  19: hole,
  20: at(cane(), 0, 0, { scale: 0.6, turn: 24 }),
  21: at(head({ ...LOOKS.yanLi, mood: 'angry' }), 0, 0, { scale: 0.52 }),
  22: prop('mobile-phone', 74),
  23: jam,
  24: dent,
  25: hole,
  banner: poster(
    '#F2B44C',
    'rays',
    [at(stack(convertible('back'), driver, convertible('front')), 0, 0, { scale: 0.5, flip: true }), 196, 206],
    [stack(prop('high-heeled-shoe', 96), at(priceTag('8元'), 16, 52)), 54, 76],
  ),
});
