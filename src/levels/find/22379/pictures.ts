/** The second-hand shop on an autumn evening: everything in it that has an inside is to let. */
import {
  at,
  bust,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  gradient,
  grip,
  halfHidden,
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
  photo,
  pictures,
  plaque,
  polygon,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  small,
  stack,
  thud,
  vapour,
  words,
} from '../../../../kit/index.ts';
import { WISHES } from './wishes.ts';

/**
 * Shut or open, the body is the same square of 180, so `guizi2` can take the place of `guizi1`
 * without a jump. Only the open one reaches further left, to -126, where its door has swung out.
 * The lamp is not drawn in here: it is a find of its own, which the rules show together with the
 * open cupboard.
 */
const cupboard = (open: boolean) =>
  stack(
    cel(roundRect(-90, -86, 180, 180, 10), '#B5653F', {
      inside: open
        ? fill(roundRect(-76, -72, 152, 152, 6), '#4A2F4A')
        : stack(fill(roundRect(-72, -70, 130, 146, 6), '#C9804E'), line('M66,-80v170', INK, 7)),
    }),
    open
      ? cel(polygon([-90, -80], [-126, -66], [-126, 100], [-90, 90]), '#C9804E')
      : cel(ellipse(36, -34, 8), C.yellow, { line: 3 }),
  );
/**
 * The order matters: the lid is at the back, the dancer before it, and the box comes last, so its
 * front covers whatever of her reaches below -8 and she seems to stand inside.
 */
const musicBox = stack(
  cel(polygon([-46, -8], [-34, -46], [52, -46], [46, -8]), '#FF86AE', {
    inside: fill('M-30,-40h74l-4,26h-74z', '#FFD9E6'),
  }),
  prop('ballet-dancer', 50, { y: -30, line: 3 }),
  cel(roundRect(-48, -8, 96, 46, 6), '#E0608C', { inside: line('M-36,14h72', '#FFD9E6', 4) }),
);
/** Its snow lies still until somebody shakes it. */
const snowGlobe = (falls: boolean) =>
  stack(
    cel(ellipse(0, -12, 42), '#CDEBFA', {
      inside: stack(
        fill(ellipse(0, 30, 50, 26), '#FFFFFF'),
        prop('hut', 38, { y: -2, line: 3 }),
        falls &&
          [-24, -10, 6, 22, -30, -16, 14, 30].map((x, i) =>
            fill(ellipse(x, -40 + ((i * 17) % 44), i % 2 ? 5 : 4), '#FFFFFF'),
          ),
      ),
    }),
    cel(polygon([-34, 22], [34, 22], [42, 44], [-42, 44]), '#A85A36'),
  );
/**
 * In its flat the jar is made smaller twice, by 0.84 in its own entry and by 0.84 again in
 * `inFlats`, which leaves about 0.71 of the size drawn here. The banner uses it at 1.3 instead.
 */
const jar = stack(
  cel('M-40,-30C-66,0 -58,44 -34,52H34C58,44 66,0 40,-30z', '#9A5F3C', {
    inside: fill(polygon([0, -16], [26, 10], [0, 36], [-26, 10]), '#E0453A'),
  }),
  cel(roundRect(-44, -44, 88, 18, 8), '#7A4632'),
  at(words('咸', 26, { colour: '#FFE9BC' }), 0, 10),
);
/** Nobody gets in past it. */
const stone = cel('M-34,16Q-42,-14 -12,-20Q24,-26 36,2Q40,16 30,18H-28z', '#B9AFC6');
/** The shelf is a block of flats: three storeys, all of it to let, and a stairwell that is as narrow as his lamp. */
const COLUMNS = [220, 332, 444, 556, 668, 780] as const;
/**
 * Floor lines from the top storey down, 164 apart. The scene works out its own places with the
 * same step of 164 and the same 112 between columns, but from 256, which is 6 higher and the
 * middle of the rug. A change to either list has to be made there too, or the things no longer
 * stand in their rooms.
 */
const STOREYS = [262, 426, 590] as const;
/**
 * The size of the plate is fixed and does not grow with the text. Two characters of 21 take about
 * 42 of its 58; a third would reach the edges.
 */
const sign = (text: string, colour: string) => plaque(text, 21, { width: 58, height: 28, colour, ink: '#FFFFFF' });
/**
 * The storey counts from the top but the number on the wall from the ground, hence `3 - storey`:
 * storey 0 with room 6 reads 306, storey 2 with room 2 reads 102. The room is passed separately
 * because the lower storeys skip two columns, so column 4 there is room 3.
 */
const flat = (column: number, storey: number, room: number) => {
  // An index outside the lists gives 0, which puts the room at the edge of the picture instead of
  // carrying `undefined` into the sums below.
  const [x, y] = [COLUMNS[column] ?? 0, STOREYS[storey] ?? 0];
  // Here x is the middle of the room and y its floor. For a floor at 262 the wall runs from 116 to
  // 264, just where the first board begins. The two wall colours alternate like a chessboard, by
  // whether column plus storey is odd.
  return stack(
    cel(roundRect(x - 53, y - 146, 106, 148, 4), (column + storey) % 2 ? '#FBE3BC' : '#FFF0D2', { line: 4 }),
    fill(ellipse(x, y - 6, 40, 7), '#C9655A', { opacity: 0.6 }),
    at(words(`${3 - storey}0${room}`, 21, { colour: '#A06A48' }), x, y - 126),
  );
};
/**
 * Rooms come first, then the stairwell, then the boards, so that the boards cover the seams. The
 * top storey has all six columns; the two below leave out columns 2 and 3, whose rooms would span
 * 391 to 609, and the stairwell fills 390 to 610. For that reason the lower boards are in two
 * pieces, ending at 392 and starting again at 608. The ground goes over the foot of the stairwell,
 * which reaches 616.
 */
const block = stack(
  fill('M0,0H1000V780H0z', '#F0C79A'),
  cel('M-20,92L80,30H920L1020,92z', '#8A4B3A', { line: 6 }),
  cel(roundRect(150, 90, 700, 520, 6), '#A8623C'),
  [0, 1, 2, 3, 4, 5].map((column) => flat(column, 0, column + 1)),
  [1, 2].flatMap((storey) => [0, 1, 4, 5].map((column, i) => flat(column, storey, i + 1))),
  cel(path`M390,276H610V616H390z`, '#5B3A66', {
    line: 5,
    inside: stack(
      fill(ellipse(500, 440, 150, 190), '#8A5A8E'),
      fill(ellipse(500, 430, 104, 150), '#C08AB0', { opacity: 0.7 }),
    ),
  }),
  cel(roundRect(144, 264, 712, 16, 5), '#C9804E', { line: 4 }),
  [428, 592].flatMap((y) => [144, 608].map((x) => cel(roundRect(x, y, 248, 16, 5), '#C9804E', { line: 4 }))),
  fill('M0,614H1000V780H0z', '#B5714A'),
  line('M0,614H1000', INK, 6),
  [660, 716].map((y) => line(path`M0,${y}H1000`, '#A0613C', 5)),
);
/** A thousand years in one room. */
const GENIE: PersonOptions = {
  skin: '#4FB9F0',
  hair: 'topknot',
  hairColour: '#2B2A5E',
  outfit: 'trunks',
  wears: ['goatee'],
  shadow: false,
};
/** He is still not quite out: its end is caught in the door of 102. */
const wisp = stack(
  cel(
    'M438,600H562Q588,656 548,690Q510,712 440,704Q346,688 346,606Q346,562 367,522Q376,560 384,594Q396,640 434,640Q446,624 438,600z',
    '#3F9FE0',
    { line: 6, inside: line('M540,620Q556,664 514,678Q440,690 396,660Q370,636 366,584', '#7FD0F7', 9) },
  ),
  cel(roundRect(430, 580, 140, 30, 12), '#F2B52E'),
  cel(ellipse(500, 595, 16), '#E8455E', { line: 4 }),
);
/** He lives out of it, and measures everything. */
const luggage = stack(
  rod('M-76,36V-66', '#FFD94F', 16, { line: 4 }),
  line('M-82,-54h8M-82,-34h12M-82,-14h8M-82,6h12', INK, 3),
  rod('M-33,-40v-14q0,-10 10,-10h46q10,0 10,10v14', '#C98A4E', 6, { line: 4 }),
  cel(roundRect(-60, -40, 120, 76, 10), '#D9654A', { inside: line('M-36,-44V40M36,-44V40', '#FFD08A', 9) }),
);
/** The one that everybody knows from tales, and nobody has polished for a while. */
const goldenLamp = stack(
  rod(ellipse(-42, 0, 15, 18), '#F2B52E', 7, { line: 4 }),
  cel('M22,-8Q44,-6 52,-28L66,-24Q64,18 20,22z', '#F2B52E'),
  cel('M-14,22H18L30,44H-26z', '#D9962A'),
  cel(ellipse(0, 4, 40, 24), '#F2B52E', { inside: line('M-26,2Q-18,-12 0,-13', '#FFF0B0', 7) }),
  cel('M-20,-16Q0,-38 20,-16z', '#D9962A'),
  cel(ellipse(0, -32, 6), '#E8455E', { line: 3.5 }),
);
/** The lamp from inside: one room, one bed, and somebody at the wall. */
const GOLD = '#F2B52E';
/**
 * Its sole lies on 0, so the y given to `at` is the floor it stands on. It is about 58 wide, and
 * the pair is set 60 apart.
 */
const slipper_ = cel('M-26,0Q-30,-22 -6,-22Q22,-22 28,-6V0z', '#E8455E', { line: 5 });
/**
 * He is a whole person, lowered by 330 and cut off at -2, so only the upper part is left. The
 * blanket is painted after him, and its upper edge, between -52 and -20, hides the cut. Putting
 * him after the blanket would lay him on top of it with a straight edge showing.
 */
const inBedGenie = stack(
  cel(roundRect(-250, -190, 34, 250, 14), '#B5653F'),
  cel(roundRect(-216, -128, 130, 84, 30), '#FFFFFF'),
  clipTo(at(small(person({ ...GENIE, mood: 'happy', look: 1 }), 1.3), -20, 330), 'M-300,-340H300V-2H-300z'),
  cel('M-222,-26Q-120,-52 0,-24T236,-20V62H-222z', '#4FA3D9', {
    inside: stack(
      [-150, -40, 70, 180].map((x, i) => prop('star', 34, { x, y: 18 + (i % 2) * 16, line: 2.5 })),
      line('M-230,-16Q-120,-42 0,-14T240,-10', '#FFFFFF', 16),
    ),
  }),
  cel(roundRect(-256, 56, 500, 24, 8), '#B5653F'),
  [-230, 214].map((x) => cel(roundRect(x, 78, 20, 30, 4), '#8A4B3A')),
);
/**
 * A tall screen of 1000 by 1750, painted from the outside in. Grandpa comes before the lamp, which
 * covers much of him, and his hands are added again near the end so that they lie on top of it.
 * The wall of the lamp is the difference between two ellipses, 356 by 262 and 318 by 224, so it is
 * 38 thick all round. The seven stripes inside start at 180 and are 96 apart, the last at 756.
 * What is in the room has to follow that inner ellipse, or it would be painted over.
 */
const inside_ = stack(
  fill('M0,0H1000V1750H0z', gradient(['#F6C98F', '#FFE9C4'])),
  at(small(person({ ...LOOKS.grandpa, mood: 'happy', look: -1, tilt: -8 }), 1.36), 570, 968),
  rod(ellipse(134, 900, 84, 110), GOLD, 42, { line: 7 }),
  cel('M730,860Q850,860 880,730L960,760Q960,980 790,1070z', GOLD),
  cel('M380,1180H600L690,1306H290z', '#D9962A'),
  cel(ellipse(480, 960, 356, 262), GOLD, { inside: line('M170,870Q200,760 330,728', '#FFF0B0', 18) }),
  cel(ellipse(480, 962, 318, 224), '#F7D8E2', {
    inside: stack(
      [0, 1, 2, 3, 4, 5, 6].map((i) => fill(path`M${180 + i * 96},700h40v420h-40z`, '#F2C4D4')),
      fill('M100,1120H900V1250H100z', '#C98A5C'),
      line('M100,1120H900', INK, 5),
    ),
  }),
  at(
    photo(
      clipTo(at(person({ ...GENIE, mood: 'smug', pose: 'crossed' }), 0, 168, { scale: 0.56 }), 'M-80,-80H80V30H-80z'),
      { width: 100 },
    ),
    640,
    850,
    { turn: 5 },
  ),
  at(inBedGenie, 470, 1046),
  [386, 446].map((x) => at(slipper_, x, 1172)),
  at(sign('已租', '#4E9A6A'), 800, 930, { scale: 1.9, turn: -10 }),
  // 咚咚
  cel('M300,690Q360,650 430,676Q490,660 520,700Q500,744 430,730Q350,752 300,690z', '#FFFFFF'),
  at(grip(LOOKS.grandpa, 1.7), 430, 700),
  at(grip(LOOKS.grandpa, 1.7), 690, 736),
  at(thud(110), 262, 590),
);

/** He has it hung over the block, where the name was. */
const wanted = (wish: string) =>
  stack(
    cel(roundRect(-196, -28, 392, 56, 10), '#FFF3D6'),
    cel(roundRect(-188, -20, 78, 40, 6), '#4E9A6A', { line: 3.5 }),
    at(words('求租', 27, { colour: '#FFFFFF' }), -149, 0),
    at(words(wish, 33, { colour: '#B5533C' }), 42, 0),
  );

/** Everything fits into its flat, but for him. */
const inFlats = (things: Readonly<Record<string, Drawing>>) =>
  Object.fromEntries(Object.entries(things).map(([id, thing]) => [id, at(thing, 0, 0, { scale: 0.84 })]));

/**
 * The numbered pictures are the finds, and the `wish` ones are made from the same ids in `WISHES`,
 * so a new wish gets its sign by itself but needs a thing drawn for it. `inFlats` shrinks what
 * stands in the rooms to 0.84; the stone and the cupboards are left at full size, and the scene
 * scales them. `snowing` goes through `inFlats` as well, so that it matches 10 when they are
 * swapped. In `whole` the first look is the genie's at the start, and the rules choose the second,
 * number 1, once his lamp is found.
 */
export default pictures('f22379', {
  ...Object.fromEntries(WISHES.map(([id, wish]) => [`wish${id}`, wanted(wish)])),
  bg: ownScene(block),
  home: ownScreen(inside_),
  cat: onFeet(prop('cat', 88)),
  genie: halfHidden(
    repaired(
      '灯神',
      { ...GENIE, pose: 'crossed' },
      {
        whole: [
          // He has slept badly.
          { mood: 'sad', tilt: 7, armsDo: [{ to: [-86, 250] }, { to: [86, 250] }] },
          { mood: 'happy', pose: 'cheer' },
        ],
      },
    ),
    150,
  ),
  wisp,
  luggage,
  grandpa: live('grandpa', {
    mood: 'happy',
    look: -1,
    armsDo: ['give', 'hips'],
    holds: [cel('M-30,-20Q0,-30 30,-16L34,26Q0,40 -34,22z', '#FFFFFF'), undefined],
  }),
  banner: poster(
    '#5A4AA8',
    'night',
    [jar, 214, 118, { scale: 1.3 }],
    [stone, 214, 46, { scale: 1.3 }],
    [bust({ ...GENIE, mood: 'doubt' }, 40), 92, 170, { scale: 0.8 }],
    [prop('straight-ruler', 90), 158, 120, { turn: -60 }],
  ),
  guizi1: cupboard(false),
  guizi2: cupboard(true),
  stone,
  coin: prop('coin', 72),
  ...inFlats({
    1: stack(prop('fluent:teapot', 80), at(vapour(36, 2, 16), 2, -50)),
    2: stack(
      cel(roundRect(-22, -30, 44, 84, 12), '#3FA7D6', { inside: fill(roundRect(-22, 0, 44, 12, 0), '#FFFFFF') }),
      cel(roundRect(-16, -48, 32, 22, 6), '#E0453A'),
    ),
    3: musicBox,
    4: at(jar, 0, 0, { scale: 0.84 }),
    5: stack(line('M0,-60V-30', '#3D2436', 6), prop('light-bulb', 66, { turn: 180 })),
    6: stack(
      cel('M-44,-26C-62,14 -36,44 -26,44H26C36,44 62,14 44,-26z', '#BFE6F8', {
        inside: prop('tropical-fish', 44, { y: 8, line: 3 }),
      }),
      cel(ellipse(0, -28, 44, 9), '#E8F7FF', { line: 3 }),
    ),
    7: goldenLamp,
    8: stack(prop('pig', 92), line('M-12,-30h24', '#3D2436', 6), at(sign('投币', '#E0654A'), 0, 32)),
    9: prop('postal-horn', 92),
    10: snowGlobe(false),
    snowing: snowGlobe(true),
    // A diver's, of brass: three windows, a hose, and bolts around the collar.
    11: stack(
      rod('M30,-30Q62,-46 58,-4Q54,24 62,40', '#8A94A8', 8, { line: 3.5 }),
      cel('M-44,28V-8Q-44,-54 0,-54Q44,-54 44,-8V28z', '#E0A24E'),
      cel(ellipse(-38, -4, 8, 14), '#BFE6F8', { line: 3.5 }),
      cel(ellipse(38, -4, 8, 14), '#BFE6F8', { line: 3.5 }),
      cel(ellipse(0, -6, 25), '#B8763A', { line: 4 }),
      cel(ellipse(0, -6, 17), '#BFE6F8', { line: 3.5 }),
      line('M-8,-14L2,-20', '#FFFFFF', 5),
      cel('M-44,24H44L58,54H-58z', '#C9863E'),
      fill([-38, -13, 13, 38].map((x) => ellipse(x, 41, 4.5)).join(''), '#FFE2A0'),
    ),
    12: prop('hourglass-done', 78),
  }),
});
