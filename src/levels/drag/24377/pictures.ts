/** The stairs before the flat on a Sunday morning: twelve creditors, all of them seven. */
import {
  anchors,
  at,
  books,
  bookshelf,
  bust,
  C,
  card,
  cel,
  changing,
  crayoned,
  type Drawing,
  dyed,
  ellipse,
  fill,
  fit,
  guest,
  head,
  INK,
  LOOKS,
  line,
  live,
  note,
  ownScreen,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  polygon,
  prop,
  rod,
  roundRect,
  stack,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/** The flat, and across it the counter on which a household is paid out. */
const flat = ownScreen(
  fill('M0,0H1000V820H0z', '#FFE3B8'),
  Array.from({ length: 14 }, (_, k) => fill(path`M${k * 74},0h26v820h-26z`, '#FBD8A4')),
  fill('M360,0H660L800,960H220z', '#FFF6DC', { opacity: 0.6 }),
  cel('M-20,806H1020V960H-20z', '#B5774A'),
  fill(ellipse(500, 916, 96, 16), INK, { opacity: 0.18 }),
  rod('M636,556H712', WOOD.rail, 10),
  cel('M-20,946H1020V1010H-20z', '#F0C58E'),
  cel('M-20,1006H1020V1760H-20z', '#4F8F8B', {
    inside: line('M60,1040H940', '#3B716E', 8),
  }),
);
/** Each of them holds up what is still owed. */
const creditor = (who: string, look: PersonOptions) =>
  guest(who, { age: 'child', pose: 'hold', shadow: false, ...look });

/**
 * The cup narrows from 40 at the rim to 28 at the foot. The band of colour is 40 wide, more than
 * the cup has at that height (about 35), so it goes in as `inside` and not as a shape of its own.
 */
const cup = (colour: string) =>
  cel(polygon([-20, -26], [20, -26], [14, 26], [-14, 26]), '#FFFFFF', {
    inside: fill(roundRect(-20, -6, 40, 14, 0), colour),
  });
/**
 * The string comes first in the stack, so that the cups are painted over its two ends at x -50 and
 * 50.
 */
const cups = stack(
  line('M-50,20Q0,60 50,10', INK, 4),
  at(cup(C.red), -54, 0, { turn: -14 }),
  at(cup(C.blue), 54, -6, { turn: 14 }),
);
/** Five past three, for ever: a watch in blue pencil, on a sheet that is pinned up. */
const drawnWatch = at(
  stack(
    cel(roundRect(-36, -46, 72, 92, 4), '#FFF6E3'),
    line('M-9,-34V-19M9,-34V-19M-9,19V34M9,19V34', '#3D7FE0', 4),
    line(ellipse(0, 0, 19), '#3D7FE0', 4),
    line('M0,-11V0H10', '#3D7FE0', 4),
    cel(ellipse(0, -42, 6), C.red, { line: 3 }),
  ),
  0,
  0,
  { turn: 5 },
);
/**
 * The wheels come after the box because they overlap its lower edge: their centres lie at y 12,
 * the edge at 10. The spokes cross in the middle of each wheel: for x = 56 they run from 44 to 68
 * along y 12, and from 0 to 24 down x 56.
 */
const boxCar = stack(
  cel(polygon([-100, -64], [70, -64], [100, -30], [100, 10], [-100, 10]), '#D9A066', {
    inside: line('M-30,-64V10M30,-64V10', '#B57F48', 5),
  }),
  [-56, 56].map((x) => cel(ellipse(x, 12, 22), '#FFFFFF', { inside: line(path`M${x - 12},12h24M${x},0v24`, INK, 4) })),
  at(bust({ ...LOOKS.chengNuo, mood: 'doubt' }, 30), -10, -60, { scale: 0.4 }),
);
/**
 * Each row holds the middle of a brick's lower edge and its colour. A brick is 42 by 36, so steps
 * of about 44 across and 38 up leave narrow gaps. The top row stands on -76 and ends at -76 - 36 =
 * -112, which is just where the books are put: move that row and they must move too. `Number` and
 * `String` are there because the mixed rows give TypeScript one union type for all three values.
 */
const bricks = stack(
  [
    [-44, 0, C.red],
    [0, 0, C.yellow],
    [44, 0, C.blue],
    [-22, -38, C.green],
    [24, -38, C.pink],
    [0, -76, C.orange],
    [-46, -76, C.teal],
    [44, -76, C.purple],
  ].map(([x, y, colour]) => cel(roundRect(Number(x) - 21, Number(y) - 36, 42, 36, 5), String(colour))),
  at(books(70, 30), -2, -112),
);
/**
 * The handles start at y -44, a little below the top of the tin at -46, and are drawn before it,
 * so their ends vanish behind it. The control point at -120 only pulls the curve: its top is
 * halfway, at -82.
 */
const tins = stack(
  [-34, 36].map((x) =>
    stack(
      line(path`M${x - 14},-44Q${x},-120 ${x + 14},-44`, C.red, 6),
      cel(roundRect(x - 22, -46, 44, 46, 6), '#C9D3E2', { inside: fill(roundRect(x - 24, -32, 48, 18, 0), C.green) }),
    ),
  ),
);
/** On a box as high as the piano was, so that what lay on that still lies. */
const glasses = stack(
  cel(roundRect(-100, -58, 200, 58, 4), '#D9A066', { inside: line('M-100,-40H100M0,-58V-24', '#B57F48', 5) }),
  at(
    stack(
      [0, 1, 2, 3, 4, 5].map((i) =>
        stack(
          cel(polygon([-98 + i * 36, -52], [-66 + i * 36, -52], [-70 + i * 36, 0], [-94 + i * 36, 0]), '#EAF8FF'),
          fill(
            polygon([-95 + i * 36, -8 - i * 7], [-69 + i * 36, -8 - i * 7], [-72 + i * 36, -4], [-92 + i * 36, -4]),
            [C.red, C.orange, C.yellow, C.green, C.blue, C.purple][i] ?? C.blue,
          ),
        ),
      ),
    ),
    0,
    -58,
  ),
  prop('musical-notes', 40, { x: 74, y: -134, line: 3 }),
);
/**
 * The origin is the foot of the piano in the middle. The white keyboard is 180 wide and stands out
 * 6 on either side of the body, and the dark keys go in groups of two, three and two.
 */
const piano = stack(
  cel(roundRect(-84, -110, 168, 110, 8), '#3A3550'),
  cel(roundRect(-90, -66, 180, 26, 4), '#FFFFFF', {
    inside: line('M-66,-66v14M-48,-66v14M-18,-66v14M0,-66v14M18,-66v14M50,-66v14M68,-66v14', INK, 8),
  }),
);
/**
 * The index makes two rows of seven keys: `i % 7` is the column and `Math.floor(i / 7)` the row.
 * Key 9 is in column 2 of row 1, so it lands at x -60 + 34 = -26 and y -12 + 19 = 7. The upright
 * sheet meets the slanted one near y -20, and the sun lies about in its middle.
 */
const keys = stack(
  at(
    cel(polygon([-66, -20], [66, -20], [84, 34], [-84, 34]), '#FFFFFF', {
      inside: stack(
        Array.from({ length: 14 }, (_, i) =>
          line(roundRect(-60 + (i % 7) * 17, -12 + Math.floor(i / 7) * 19, 12, 12, 3), '#3D7FE0', 3),
        ),
      ),
    }),
    0,
    0,
  ),
  cel(polygon([-66, -22], [66, -22], [66, -92], [-66, -92]), '#FFF6E3'),
  at(crayoned(prop('sun', 40)), 0, -58),
);

/** What he has lost: it is drawn on the IOUs, and the family makes do with the same. */
const LOST = {
  1: cups,
  2: drawnWatch,
  3: at(boxCar, 0, 0, { scale: 0.86 }),
  4: prop('cherries', 84),
  5: bricks,
  6: stack(
    dyed(prop('pot-of-food', 90), '#A8734E'),
    prop('seedling', 34, { x: 10, y: -40, line: 3 }),
    prop('worm', 36, { x: -24, y: -34, line: 3 }),
  ),
  7: tins,
  8: cel('M-34,-50Q0,-30 34,-50L80,70Q40,50 0,74Q-40,50 -80,70z', '#7CC7E8', {
    inside: stack([-40, 0, 40].map((x, i) => prop('star', 26, { x, y: 20 + (i % 2) * 20, line: 2 }))),
  }),
  9: at(keys, 0, 0, { scale: 0.76 }),
  10: glasses,
  11: stack(
    [-26, 26, 0].map((x, i) => prop('maple-leaf', 62, { x, y: -18 - i * 6, turn: x, line: 3 })),
    line('M-30,-8H30', C.red, 7),
  ),
  12: at(
    stack(
      cel('M-13,-28L-5,-46H5L13,-28z', '#FF8A80'),
      cel(roundRect(-13, -28, 26, 74, 4), C.red, { inside: fill(roundRect(-13, -14, 26, 34, 0), '#FFD2C8') }),
    ),
    0,
    0,
    { turn: 28 },
  ),
};
/**
 * The sheet is 106 by 104 with its upper right corner cut off by 14. The toy is not scaled here:
 * the caller first fits it to 90 by 86, which leaves 8 at the sides and 9 above and below.
 */
const iou = (toy: Drawing) => stack(cel('M-53,-52H39L53,-38V52H-53z', '#FFF6E3', { line: 5 }), toy);

/** The flat is bare, and its pale patches tell what stood where: shelf, coat, watch and piano. */
const bare = ownScreen(
  fill('M0,0H1000V760H0z', '#F6CF98'),
  Array.from({ length: 14 }, (_, k) => fill(path`M${k * 74},0h26v760h-26z`, '#EFC285')),
  fill(roundRect(286, 470, 110, 290, 4), '#FFF3DC'),
  fill('M450,480Q490,464 530,480L572,560L548,574L530,546V690H450V546L432,574L408,560z', '#FFF3DC'),
  fill('M600,620H740V760H600zM584,680H756V706H584z', '#FFF3DC'),
  cel('M-20,740H1020V1100H-20z', '#B5774A'),
  cel('M-20,1100H1020V1180H-20z', '#D9CFC4'),
  cel(roundRect(-20, 1086, 1040, 30, 6), '#F3EBE0'),
  fill('M0,1180H1000V1750H0z', '#C9BBAE'),
  line('M0,1180H1000', INK, 8),
);
/**
 * Takes a spot on the 1000 by 1750 screen and counts it from the middle, as the rest of `owners`
 * is drawn: the driver's 270, 1006 becomes -230, 131. `look` is spread last, so he can laugh where
 * the default is smug.
 */
const kid = (look: PersonOptions, x: number, y: number, scale = 0.8) =>
  at(person({ age: 'child', mood: 'smug', shadow: false, ...look }), x - 500, y - 875, { scale });
/** On the piano, with the feet before its keys. */
const sitter = (look: PersonOptions, x: number, before: Drawing | Drawing[]) => {
  // The same options go to `anchors` and to `person`, so the lap that is measured is the lap that
  // is drawn. Anchors count upwards from the feet. Moving the figure down by the scaled lap height
  // therefore puts every lap at 796 - 875 = -79, within the piano lid that runs from -96 to -70.
  // With a lap of 100 the feet are at 7 and the lap is at 7 - 86 = -79. The 0.86 has to be the
  // same in both places, or the sitters float or sink.
  const sits = { age: 'child', mood: 'smug', pose: 'sit', shadow: false, ...look } as const;
  const [, lap] = anchors(sits).lap;
  return at(stack(person(sits), before), x - 500, 796 + lap * 0.86 - 875, { scale: 0.86 });
};
/**
 * Kept apart from the call because it is used twice: to draw her and to find her feet. The phone
 * is the second entry of `armsDo` and of `holds` alike, so the arm that is raised is also the one
 * that has it.
 */
const pearls = {
  sex: 'f',
  hair: 'bun',
  hairColour: 'red',
  outfit: 'dress',
  wears: [['necklace', '#FFFFFF'], 'lipstick'],
  armsDo: [undefined, 'phone'],
  holds: [undefined, prop('mobile-phone', 76)],
} satisfies PersonOptions;
/**
 * Age and pose have to match what `sitter` sets, or the shoes come off her feet. Anchors count
 * upwards and drawings downwards, which is why the shoes are placed at `-y - 10`.
 */
const feet = anchors({ ...pearls, age: 'child', pose: 'sit' });
/**
 * Measured on her but used for the other two as well, for their hands and for what lies on their
 * laps. That fits only while all three are children in the same sitting pose.
 */
const LAP = feet.lap[1];
/** Both hands at the ends of what lies on the lap. */
const round = (half: number) => [{ to: [-half, LAP + 20] }, { to: [half, LAP + 20] }] as const;
/** The whole household drives off: a scooter draws the piano, and who was owed sits on it. */
const owners = stack(
  rod('M-190,96Q-150,126 -96,90', '#E8B45A', 6),
  [-50, 320].map((x) => cel(ellipse(x, 176, 20), '#6B6480')),
  cel(roundRect(-96, -84, 464, 250, 12), '#3A3550'),
  cel(roundRect(-106, -96, 478, 26, 8), '#4B4566'),
  cel(roundRect(-108, 30, 482, 40, 6), '#FFFFFF', {
    inside: stack([0, 1, 3, 4, 5, 7, 8, 10, 11, 12].map((i) => fill(roundRect(-86 + i * 36, 26, 18, 28, 3), INK))),
  }),
  sitter(
    pearls,
    464,
    [feet.leftFoot, feet.rightFoot].map(([x, y]) => prop('high-heeled-shoe', 64, { x, y: -y - 10 })),
  ),
  sitter(
    { hair: 'fringe', outfit: 'kid', mood: 'happy', armsDo: round(56) },
    602,
    prop('pot-of-food', 124, { y: -LAP - 18 }),
  ),
  sitter(
    { hair: 'spiky', outfit: 'suit', wears: ['glasses'], armsDo: round(50) },
    738,
    at(cel(roundRect(-52, -72, 104, 76, 8), '#C9D3E2', { inside: fill(ellipse(0, -34, 11), '#FFFFFF') }), 0, -LAP),
  ),
  at(prop('motor-scooter', 240), -248, 82),
  kid(
    { hair: 'short', outfit: 'coat', wears: ['sunglasses'], side: 'left', pose: 'ride', mood: 'laugh' },
    270,
    1006,
    0.9,
  ),
);

/**
 * Scene and rules find the drawings by these keys. `LOST` is used twice: on the sheets `iou1` to
 * `iou12`, and as the second drawing of each pair in `changing`, so the toy on the sheet is the
 * very one that appears. `Creditors` compares the start of a sheet's name with the number of the
 * thing, so thing 7 needs `iou7`: a toy has to keep one number in `LOST`, in `changing`, in
 * `wants` and in the scene. `rich` is the name that the closing cuts to.
 */
export default pictures('f24377', {
  bg: flat,
  ball: prop('soccer-ball', 104),
  kid1: creditor('墨镜债主', { hair: 'curly', outfit: 'school', mood: 'smug', wears: ['sunglasses'], look: 1 }),
  kid2: creditor('小债主', { sex: 'f', hair: 'twin', outfit: 'dress', mood: 'angry' }),
  kid3: creditor('眼镜债主', {
    hair: 'fringe',
    hairColour: 'red',
    outfit: 'dungarees',
    mood: 'doubt',
    wears: ['glasses'],
    look: 1,
  }),
  rich: bare,
  haze: at(fill('M0,0H1000V1086H0z', '#F4CB93', { opacity: 0.42 }), -500, -875),
  owners,
  friend: live('chengGuo', { mood: 'happy', look: -1, pose: 'hug', hugs: prop('soccer-ball', 128) }),
  ...Object.fromEntries(Object.entries(LOST).map(([id, toy]) => [`iou${id}`, iou(fit(toy, 90, 86))])),
  banner: card.plain(
    '#E8555F',
    [
      head({ sex: 'f', age: 'child', hair: 'twin', mood: 'smug', wears: ['sunglasses'] }),
      178,
      98,
      { scale: 1.28, turn: -5 },
    ],
    [prop('lollipop', 84), 222, 150, { turn: 96 }],
    [note(['欠我', '三颗糖'], { width: 112, height: 98, size: 32 }), 58, 116, { turn: -8 }],
  ),
  guo: live('chengGuo', { pose: 'hold', mood: 'scared', look: -1 }),
  yanLi: live('yanLi', { pose: 'cheeks', mood: 'shock' }),
  last: guest('小债主', {
    sex: 'f',
    age: 'child',
    hair: 'twin',
    outfit: 'dress',
    mood: 'happy',
    look: 1,
    shows: note(['欠着', '不许还'], { width: 176, height: 122, size: 46 }),
  }),
  ...changing({
    1: [at(phone([], { height: 92 }), 0, 0), LOST[1]],
    2: [prop('watch', 80), LOST[2]],
    3: [prop('motor-scooter', 216), LOST[3]],
    4: [
      stack(
        [-58, 58].map((x) =>
          stack(
            line(path`M${x},-12v-18q0,-12 10,-12t10,14`, INK, 11),
            line(path`M${x},-12v-18q0,-12 10,-12t10,14`, C.yellow, 5),
            cel(path`M${x},-18Q${x + 30},24 ${x},28Q${x - 30},24 ${x},-18z`, C.purple, {
              inside: fill(ellipse(x - 5, 10, 4, 7), '#FFFFFF'),
            }),
          ),
        ),
      ),
      // Over her ears, as his were.
      stack([-62, 62].map((x) => prop('cherries', 62, { x }))),
    ],
    5: [at(bookshelf({}), 0, 0, { scale: 0.64 }), LOST[5]],
    6: [prop('pot-of-food', 90), LOST[6]],
    7: [prop('high-heeled-shoe', 84), LOST[7]],
    8: [
      stack(
        line('M0,-14q-12,-16 4,-20M-46,10L0,-14L46,10', INK, 6),
        cel('M-36,0H36L66,20L52,74L40,66V116H-40V66L-52,74L-66,20z', '#A8604A', {
          inside: line('M0,0V116M14,30v6M14,56v6', '#7A3F30', 5),
        }),
      ),
      LOST[8],
    ],
    9: [prop('laptop', 96), LOST[9]],
    10: [piano, LOST[10]],
    11: [
      stack(cel(roundRect(-40, -28, 80, 56, 5), '#C8342F'), at(words('存折', 22, { colour: '#FFE08A' }), 0, 0)),
      LOST[11],
    ],
    12: [prop('lipstick', 70), LOST[12]],
  }),
});
