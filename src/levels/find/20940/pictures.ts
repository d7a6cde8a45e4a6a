/** Passport photos on a line: in the picture everybody is a director, below it nobody has made the slightest effort. */
import {
  at,
  C,
  carton,
  cel,
  clipTo,
  type Drawing,
  distant,
  ellipse,
  fill,
  filmCamera,
  guest,
  halfHidden,
  INK,
  LOOKS,
  line,
  live,
  NOTHING,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  poster,
  prop,
  rod,
  roundRect,
  small,
  stack,
  words,
} from '../../../../kit/index.ts';
import { COLUMNS, SITTER } from './studio.ts';

/** Where everybody's picture hangs; the last row leaves room for the camera. */
const ROWS = [0, 1, 2].flatMap((row) => COLUMNS.slice(0, row === 2 ? 3 : 6).map((x) => [x, 78 + row * 212] as const));
/**
 * Scales around the floor: a point at 208 in the drawing lands on 710 whatever SITTER is. The
 * scene counts the same way, with 56 for the legs (208 - 152) and 19 for the figure (227 - 208),
 * so the big picture lines up like the small ones.
 */
const sitter = (drawing: Drawing) => at(drawing, 500, 710 - 208 * SITTER, { scale: SITTER });
/**
 * Width and height of a picture's opening, used for both the blue backing and the white border.
 */
const [FRAME, HIGH] = [107, 114];
/**
 * Only the backings, apart from the frames, because the people have to come between the two. At
 * the end both move up by the same 98; with different distances they would come apart.
 */
const sky = stack(
  ROWS.map(([x, y]) => fill(roundRect(x - FRAME / 2, y + 6, FRAME, HIGH, 6), '#8FD3F4')),
  sitter(fill(roundRect(-FRAME / 2, 6, FRAME, HIGH, 6), '#8FD3F4')),
);
/**
 * The lines come first, so that frames and pegs hang over them.
 */
const frames = stack(
  [0, 1, 2].map((row) => {
    // The same heights as in ROWS: 78, 290 and 502.
    const y = 78 + row * 212;
    // The gap from 384 to 616 is kept for the sitter. The last row has no right half either, since
    // its three frames all hang on the left.
    return line(
      path`M20,${y - 6}Q200,${y + 10} 384,${y - 4}${row === 2 ? '' : path`M616,${y - 4}Q800,${y + 10} 980,${y - 6}`}`,
      INK,
      5,
    );
  }),
  ROWS.map(([x, y]) =>
    stack(
      rod(roundRect(x - FRAME / 2, y + 6, FRAME, HIGH, 6), '#FFFFFF', 9, { line: 4 }),
      cel(roundRect(x - 7, y - 12, 14, 20, 4), '#F7B44E', { line: 4 }),
    ),
  ),
  sitter(rod(roundRect(-FRAME / 2, 6, FRAME, HIGH, 6), '#FFFFFF', 9, { line: 3.4 })),
);
/**
 * Each ledge lies 208 below the top of its row, as in 78 + 208 = 286, so legs placed by row stand
 * on it. The paper roll comes after the ledges and covers them in the middle.
 */
const studio = ownScene(
  '#F6CFA8',
  Array.from({ length: 9 }, (_, i) => fill(path`M${i * 120},0h56V780h-56z`, '#F2C49A')),
  [286, 498, 710].map((y, i) =>
    stack(
      cel(path`M-20,${y}H1020V${y + 22}H-20z`, i === 2 ? '#A8674A' : '#C98A5A'),
      fill(path`M0,${y + 24}H1000v10H0z`, '#D9A878'),
    ),
  ),
  fill('M0,734H1000V780H0z', '#A8674A'),
  // A roll of paper and a lamp for the one whose turn it is.
  cel('M384,84H616V744H384z', '#3FA79B', { shade: '#2F877D' }),
  fill('M462,150H538L616,744H384z', '#FFE9A8', { opacity: 0.55 }),
  rod('M500,60V112', INK, 6, { line: 0 }),
  cel('M470,108H530L556,168H444z', '#4A3F5C'),
  cel(ellipse(500, 170, 40, 11), '#FFF6C9'),
);

/** Only head and shoulders; whatever follows is their own affair. */
const CHEST = 196;
/**
 * The scene gives these actors the same 0.56 as a number of its own, so the two belong together.
 */
const SIZE = 0.56;
/**
 * Leaves out what is below the chest, because the legs hang under the frame as separate pictures.
 */
const top = (rig: ReturnType<typeof guest>) => halfHidden(distant(rig, SIZE), CHEST);
/**
 * The look is spread last, so it can replace the suit or the calm face: the girl ends up in a
 * school outfit and happy.
 */
const proper = (who: string, look: PersonOptions) =>
  top(guest(who, { outfit: 'suit', mood: 'calm', shadow: false, ...look }));

/**
 * Ink 28 wide under colour 19 wide leaves an edge of 4.5 on each side. The feet go on last and
 * cover the trouser ends.
 */
const legs = (colour: string, feet: Drawing) =>
  stack(line('M-14,-48V34M14,-48V34', INK, 28), line('M-14,-52V34M14,-52V34', colour, 19), feet);
/**
 * Takes one foot that points right and mirrors it for the left. Flat feet pass a smaller y than 42
 * to sit closer to the leg.
 */
const pair = (drawing: Drawing, y = 42) => stack(at(drawing, -19, y, { flip: true }), at(drawing, 19, y));
const shoe = cel('M-12,-8H8Q24,-4 24,10H-12z', '#4A3F5C', { line: 4 });
const flipper = cel('M-12,-10h18L34,12Q10,22 -16,12z', C.green);
const rabbit = stack(
  cel(ellipse(4, 2, 24, 14), '#FFD9E6'),
  cel(ellipse(12, -18, 6, 15), '#FFD9E6', { line: 3.5 }),
  fill(ellipse(17, 0, 3.4), INK),
);
const claw = cel('M-14,-8h20l20,16l-8,6h-34z', '#5FAE5A');
/**
 * Used for the dinosaur's own legs and for find 7 alike, so nothing in the drawing tells the two
 * apart.
 */
const dinosaurFeet = stack(
  legs('#5FAE5A', pair(claw)),
  cel('M20,-30Q60,-20 62,26Q40,10 20,6z', '#5FAE5A', { line: 4 }),
);
/**
 * Joins all circles into one path, so a single fill paints them.
 */
const dots = (places: readonly (readonly [number, number])[]) =>
  fill(places.map(([x, y]) => ellipse(x, y, 6)).join(''), '#FFFFFF');
/**
 * About 207 tall and 124 wide, enough to cover the mermaid's tail, which measures roughly 106 by
 * 104.
 */
const curtain = cel('M-62,-100H62V102Q40,112 20,102Q0,112 -20,102Q-40,112 -62,102z', '#7C6BC0', {
  inside: line('M-36,-100V104M-12,-100V104M12,-100V104M36,-100V104', '#6453A8', 6),
});
const flippers = legs('#3F4A7D', pair(flipper));

/**
 * The skirt comes after the legs, so it hides where they begin.
 */
const tutu = stack(
  legs('#FFDCC2', pair(cel(ellipse(0, 0, 15, 8), C.pink, { line: 3.5 }), 38)),
  cel('M-22,-48H22L60,-8Q30,6 0,-4Q-30,6 -60,-8z', '#FFB7CB'),
);
const slippers = legs('#BFD9F5', pair(rabbit, 40));
/**
 * The wheel lies behind the legs. One pedal is up and one down, so the legs end at -4 and 24 and
 * each shoe sits 8 lower; pair would put both at one height.
 */
const unicycle = (colour: string) =>
  stack(
    line('M0,-48V18', INK, 13),
    cel(ellipse(0, 14, 38), '#5A4A6E', {
      inside: stack(
        fill(ellipse(0, 14, 27), '#F7F1FF'),
        line('M-27,14h54M0,-13v54M-19,-5l38,38M19,-5l-38,38', '#B9AFC6', 4),
      ),
    }),
    line('M-16,-48L-20,-4M16,-48L20,24', INK, 27),
    line('M-16,-52L-20,-4M16,-52L20,24', colour, 18),
    at(shoe, -18, 4, { flip: true }),
    at(shoe, 18, 32),
  );

const shorts = stack(
  legs('#FFDCC2', pair(prop('thong-sandal', 36, { line: 3 }))),
  cel('M-32,-48H32L38,8H6L0,-10L-6,8H-38z', C.orange, {
    inside: dots([
      [-16, -28],
      [14, -22],
      [-22, -4],
      [24, -2],
    ]),
  }),
);
/**
 * The sack hides the legs, so none are drawn. The character on it means jump.
 */
const hopping = cel('M-34,-46Q-50,10 -38,52H38Q50,10 34,-46z', '#D9A066', {
  inside: stack(line('M-38,-30h76', '#A8764A', 6), at(words('跳', 32, { colour: '#7A4632' }), 0, 14)),
});

const mermaid = cel('M-28,-52C-46,-10 -26,14 -10,26L-48,54Q0,44 4,30Q20,46 56,48L20,20C36,0 40,-20 28,-52z', C.teal, {
  inside: line('M-22,-34q10,12 20,0q10,12 20,0M-18,-8q8,12 16,0q8,12 16,0', '#1F8F88', 4),
});
/**
 * No feet are passed, since the legs end at 34, inside a tub that reaches down to 54.
 */
const bath = stack(
  legs('#FFDCC2', NOTHING),
  cel('M-50,8Q-44,52 -32,54H32Q44,52 50,8z', C.blue),
  cel(ellipse(0, 8, 50, 11), '#BFE8F8'),
  line('M-22,-14q-6,-8 0,-14M24,-14q-6,-8 0,-14', '#FFFFFF', 4),
);
/**
 * A whole little person for the banner: the portrait in the frame, the other half below it.
 */
const passport = (look: PersonOptions, below: Drawing) => {
  const frame = roundRect(-40, 6, 80, 78, 5);
  // The lower half goes first, so its top slips behind the frame: legs begin at 124 - 52 * 0.82,
  // about 81, and the frame ends at 84. Only the portrait is clipped.
  return stack(
    at(below, 0, 124, { scale: 0.82 }),
    fill(frame, '#8FD3F4'),
    clipTo(at(small(person({ shadow: false, ...look }), 0.4), 0, 162), frame),
    rod(frame, '#FFFFFF', 8, { line: 3 }),
  );
};

/** What they get to take home: the other half. */
const print = (below: Drawing, width: number, height: number, scale: number, y = 0) => {
  const frame = roundRect(-width / 2, -height / 2, width, height, 6);
  // Backing, clip and border share one outline. The border is last and unclipped, so it covers the
  // cut edge at full width.
  return stack(
    fill(frame, '#8FD3F4'),
    clipTo(at(below, 0, y, { scale }), frame),
    rod(frame, '#FFFFFF', 9, { line: 4 }),
  );
};

/**
 * For the legs under the big picture, which need the same factor as its frame.
 */
const large = (...parts: Drawing[]) => at(stack(...parts), 0, 0, { scale: SITTER });

/**
 * Numbers are the finds. For those who are below what they are above, the scene adds Legs to the
 * name, so diver needs diverLegs beside it. In 11 the inner pair has the blue of the suit above
 * and the outer pair another colour, which makes four feet under one picture.
 */
export default pictures('f20940', {
  bg: studio,
  sky,
  frames,
  photographer: guest('摄影师', {
    hair: 'curly',
    outfit: 'vest',
    colour: '#C9654A',
    wears: ['beret'],
    mood: 'doubt',
    look: -1,
    armsDo: ['hips', { to: [84, 250] }],
  }),
  tripod: filmCamera(),
  boss: top(live('boss', { mood: 'calm', shadow: false })),
  xuKe: top(live('xuKe', { outfit: 'shirt', mood: 'calm', shadow: false })),
  jiaHao: top(live('jiaHao', { outfit: 'suit', mood: 'smug', shadow: false })),
  old: proper('老先生', { age: 'old', hair: 'bald', colour: '#5A6A8C', wears: ['glasses'] }),
  girl: proper('姑娘', { sex: 'f', hair: 'twin', outfit: 'school', mood: 'happy' }),
  man: proper('同学', { hair: 'spiky', colour: '#7A4A8C' }),
  aunt: proper('阿姨', { sex: 'f', hair: 'curly', hairColour: 'red', colour: '#35BDB2' }),
  guo: top(live('chengGuo', { age: 'adult', outfit: 'suit', mood: 'happy', shadow: false })),
  nurse: proper('护士', { as: 'nurse', sex: 'f', hair: 'bun', wears: ['glasses'] }),
  nuo: top(live('chengNuo', { outfit: 'suit', colour: '#3F4A7D', mood: 'smug', shadow: false })),
  bride: proper('新娘', { sex: 'f', hair: 'long', hairColour: 'red', outfit: 'gown', mood: 'shy' }),
  honest: proper('取照片的', { hair: 'receding', colour: '#4A4E6E', wears: ['moustache'] }),
  diver: proper('潜水员', { as: 'diver' }),
  diverLegs: legs('#33415F', pair(flipper)),
  dinosaur: proper('恐龙哥', { inside: 'dinosaur', mood: 'happy' }),
  dinosaurLegs: dinosaurFeet,
  clown: proper('小丑', { as: 'clown' }),
  clownLegs: unicycle('#FFB84D'),
  sleeper: proper('睡衣大哥', { outfit: 'pyjamas', colour: '#BFD9F5', mood: 'sleep' }),
  sleeperLegs: slippers,
  honestLegs: legs('#4A4E6E', pair(shoe, 40)),
  bujing: curtain,
  xiangzi: stack(carton({ width: 112, height: 76 }), at(words('道具', 27), 0, -26)),
  shop: ownScreen(
    '#F6CFA8',
    Array.from({ length: 9 }, (_, i) => fill(path`M${i * 120},0h56V1750h-56z`, '#F2C49A')),
    fill('M0,1040H1000V1750H0z', '#A8674A'),
    line('M0,1040H1000', INK, 6),
    // The rest is still wet.
    line('M100,486Q500,540 900,486', INK, 6),
    [tutu, unicycle('#35BDB2'), dinosaurFeet, slippers, shorts, hopping].map((below, i) => {
      // Six prints 128 apart, from 180 to 820, so the row is centred on 500.
      const x = 180 + i * 128;
      // Print and peg rise by the same amount towards the ends, to follow the sagging line: 22.5
      // for the outermost, 4.5 for the two in the middle. Neighbours tilt 3 degrees in opposite
      // directions.
      return stack(
        at(print(below, 108, 118, 0.9, 2), x, 578 - Math.abs(i - 2.5) * 9, { turn: (i % 2 ? -1 : 1) * 3 }),
        cel(roundRect(x - 8, 502 - Math.abs(i - 2.5) * 9, 16, 30, 4), '#F7B44E', { line: 4 }),
      );
    }),
  ),
  proud: guest('摄影师', {
    hair: 'curly',
    outfit: 'vest',
    colour: '#C9654A',
    wears: ['beret'],
    mood: 'smug',
    look: -1,
    armsDo: ['shrug', { to: [84, 250] }],
  }),
  tail: guest('新娘', {
    sex: 'f',
    hair: 'long',
    hairColour: 'red',
    outfit: 'gown',
    mood: 'shock',
    shadow: false,
    shows: at(print(mermaid, 200, 200, 1.5), 0, 30),
  }),
  offended: live('boss', { mood: 'angry', look: 1, shows: print(flippers, 120, 124, 1.05, 4) }),
  pleased: guest('老先生', {
    age: 'old',
    hair: 'bald',
    outfit: 'suit',
    colour: '#5A6A8C',
    wears: ['glasses'],
    mood: 'happy',
    shows: print(bath, 120, 124, 1.05),
  }),
  banner: poster(
    '#F6CFA8',
    'plain',
    [passport({ ...LOOKS.boss, mood: 'calm' }, flippers), 62, 6],
    [passport({ sex: 'f', hair: 'long', hairColour: 'red', outfit: 'suit', colour: C.teal }, mermaid), 150, 6],
    [passport({ age: 'old', hair: 'bald', outfit: 'suit', colour: '#5A6A8C', wears: ['glasses'] }, bath), 238, 6],
  ),
  1: flippers,
  2: tutu,
  3: shorts,
  4: bath,
  5: stack(legs('#3F4A7D', NOTHING), prop('carousel-horse', 112, { y: 4 })),
  6: slippers,
  7: dinosaurFeet,
  8: unicycle('#35BDB2'),
  9: hopping,
  10: mermaid,
  11: large(
    legs('#3F4A7D', pair(prop('running-shoe', 38, { line: 3 }), 38)),
    line('M-46,-48V34M46,-48V34', INK, 24),
    line('M-46,-52V34M46,-52V34', '#C9654A', 15),
    at(prop('running-shoe', 36, { line: 3 }), -50, 40, { flip: true }),
    at(prop('running-shoe', 36, { line: 3 }), 50, 40),
  ),
  12: stack(
    [-24, 24].map((x) =>
      stack(
        at(line('M-12,30l24,-7l-24,-7l24,-7l-24,-7', '#8A7A9C', 7), x, 0),
        prop('running-shoe', 52, { x, y: -20, line: 3.5 }),
      ),
    ),
  ),
});
