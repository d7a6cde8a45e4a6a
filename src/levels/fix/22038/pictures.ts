/** A rented room after work; somebody who has never snored is on the stairs. */
import {
  arm,
  at,
  boxBed,
  C,
  cel,
  clipTo,
  door,
  drawer,
  ellipse,
  fill,
  fit,
  headOf,
  LOOKS,
  line,
  live,
  looseBoard,
  loosePaper,
  ownScreen,
  path,
  pendant,
  person,
  phone,
  pictures,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  stack,
  toilet,
  wallHole,
  words,
} from '../../../../kit/index.ts';

/**
 * Five colours serve ten discs, since disc takes i % 5: cd1 and cd6 are both the first blue. The
 * white fallback in disc is not reached for whole numbers from 0 up.
 */
const COLOURS = ['#8FD8F2', '#F2A6BC', '#B5DF8A', '#FFD27A', '#C9B5FF'];
/**
 * Takes an index from 0, while the names count from 1, so cd1 is disc(0). Drawn around 0, 0, which
 * lets the poster turn and enlarge two of them in place.
 */
const disc = (i: number) =>
  stack(
    cel(ellipse(0, 0, 33), '#E8EEF6', { line: 5 }),
    fill(ellipse(0, 0, 22), COLOURS[i % 5] ?? '#FFFFFF'),
    at(words('呼', 22, { colour: '#3D2436' }), 0, 0),
  );
/**
 * Four quarter curves, 148 wide and from -62 to 60 high. Each T mirrors the control point before
 * it, so moving the control of one Q also bends the quarter that follows.
 */
const rind = 'M-74,0Q-74,-62 0,-62T74,0Q74,60 0,60T-74,0z';
/**
 * Four separate strokes that bulge with the round side. The left one starts at -44, -50, where the
 * edge of the rind lies near -54, and swings out to about x -54 halfway down. A narrower rind
 * needs shorter stripes.
 */
const stripes = line('M-44,-50Q-66,0 -42,48M-14,-60Q-24,0 -12,58M18,-60Q30,0 16,58M46,-48Q66,0 44,46', '#2F7D46', 9);
/**
 * Whole and cut melon share rind and stripes, so a change from one to the other alters nothing but
 * the top. The red flesh is 46 by 18 on a pale oval of 56 by 24, which leaves a rim. Uncut, the
 * second part is false and stack is handed that instead of a drawing.
 */
const melon = (cut: boolean) =>
  stack(
    cel(rind, '#5CB86A', { inside: stripes }),
    cut &&
      stack(
        cel(ellipse(0, -34, 56, 24), '#F4FFE8'),
        fill(ellipse(0, -33, 46, 18), '#F0566A'),
        fill(ellipse(-16, -34, 4, 6) + ellipse(8, -28, 4, 6) + ellipse(22, -38, 4, 6), '#3D2436'),
      ),
  );
/**
 * Used by both the sleeping double and the lid, so that the piece cut off matches the head it came
 * from.
 */
const HAIR = '#7B4A3C';
/** Who sleeps in her place while she is away: all she has, but a mouth. */
const double = stack(
  cel('M-84,64C-120,10 -112,-98 0,-100C112,-98 120,10 84,64C100,72 -100,72 -84,64z', HAIR),
  melon(false),
  cel('M-78,4C-84,-70 -40,-88 4,-88C48,-88 84,-66 78,4C62,-8 40,-30 22,-56C-2,-28 -42,-8 -78,4z', HAIR),
  line('M-46,10q14,14 28,0M18,10q14,14 28,0', '#3D2436', 7),
  fill(ellipse(-42, 32, 12, 8) + ellipse(42, 32, 12, 8), '#FF9FB0'),
);
/**
 * The double is drawn without a mouth, and this is the mouth as a picture of its own, so it can
 * stay away until the melon is closed again. The mouth sits around 0, 0 and the word 92 to its
 * right.
 */
const snoring = stack(
  cel(ellipse(0, 0, 13, 15), '#8E2B3E', { line: 5 }),
  at(words('呼', 44, { colour: '#FFFFFF', line: 7 }), 92, 6, { turn: 10 }),
);
/**
 * Draws the console in three states on one body, so they can replace each other in place:
 * box(false) is empty with a red lamp, box(true) has a lit slot and a green lamp, and box(true,
 * true) adds the word above it. The second argument does not light the slot by itself.
 */
const box = (full: boolean, plays = false) =>
  stack(
    cel(roundRect(-72, -26, 144, 52, 12), '#5B5F86'),
    fill(roundRect(-50, -10, 76, 9, 4), full ? '#FFD27A' : '#2A2C48'),
    cel(ellipse(50, -5, 9), full ? C.green : C.red, { line: 3 }),
    plays && at(words('呼——', 34, { colour: '#FFFFFF', line: 6 }), 0, -58),
  );
/** The stairs of this house, seen across the yard: one landing higher for every twenty seconds. */
const LANDINGS = [
  [-288, -38],
  [-210, -81],
  [-288, -124],
  [-210, -167],
  [-288, -210],
  [-210, -253],
] as const;
/**
 * The point given is the middle of a square of 68, not its corner. Landings lie 78 apart sideways,
 * which leaves 10 between the two columns.
 */
const pane = (x: number, y: number, colour: string) =>
  cel(roundRect(x - 34, y - 34, 68, 68, 6), colour, { line: 4, shade: '#F2B45A' });
/**
 * Heights grow downwards in a drawing and upwards in the scene. The level's update repeats the
 * places of LANDINGS in its own numbers, four units below the middle of a pane: with 50 seconds
 * left the landing is floor((1 - 50 / 120) * 6) = 3, which puts the climber at -210, 163, against
 * the pane at -210, -167. Change the two together, and keep six landings, as update counts from 0
 * to 5. Even and odd landings have their flight mirrored, so the stairs zigzag.
 */
const tower = clipTo(
  stack(
    fill('M-372,-340H-126V10H-372z', '#FF9E7A'),
    fill('M-372,-340H-126V-230H-372z', '#F2788A'),
    fill(ellipse(-150, -286, 22), '#FFE9A0'),
    cel('M-334,-296H-164V20H-334z', '#8A6FB0', { line: 4, shift: [-8, 0] }),
    cel('M-344,-308H-154V-292H-344z', '#6E5592', { line: 4 }),
    LANDINGS.map(([x, y], i) =>
      stack(
        pane(x, y, '#FFE08A'),
        // The flight that leads on from here.
        fill(
          i % 2
            ? path`M${x - 31},${y + 2}L${x + 31},${y + 31}H${x - 31}z`
            : path`M${x + 31},${y + 2}L${x - 31},${y + 31}H${x + 31}z`,
          '#E8A85A',
        ),
      ),
    ),
  ),
  roundRect(-366, -334, 234, 332, 10),
);
/**
 * Repeats the rounded rectangle to which tower is clipped, so that the rod covers the cut edge;
 * resize both or the view shows past the frame. The bar at x -249 is the middle of -366 and -132,
 * and the sill reaches 18 beyond either side.
 */
const windowFrame = stack(
  rod(roundRect(-366, -334, 234, 332, 10), '#FFF6E6', 14, { line: 5 }),
  rod('M-249,-330V-4', '#FFF6E6', 7),
  cel(roundRect(-384, -10, 270, 20, 6), '#FFF6E6'),
);
/** The record that hangs above the door, and what stands by the wall. */
const studio = stack(
  // The sideboard under the console.
  cel(roundRect(-42, -12, 196, 132, 10), '#D99A5B', {
    inside: stack(fill(roundRect(-42, -12, 214, 18, 0), '#EDB57A'), line('M-42,84H172', '#A8673A', 5)),
  }),
  // The bathroom is a corner.
  fill('M154,-150H242V58H154z', '#BFE6EE'),
  line('M154,-98H242M154,-46H242M154,6H242M198,-150V58', '#FFFFFF', 4),
  rod('M152,58V-150H246', '#FFF6E6', 9, { line: 4 }),
);
/**
 * Kept out of studio because the rule for gold tilts it to -16 to bring out the key, while the
 * furniture has to stay where it is.
 */
const gold = stack(
  cel(roundRect(-56, -50, 112, 104, 8), '#7A4A34', { inside: fill(roundRect(-46, -40, 92, 84, 4), '#FFF3DC') }),
  cel(ellipse(0, -6, 30), '#FFC93B', { line: 4 }),
  cel(ellipse(0, -6, 8), '#E8505F', { line: 3 }),
  fill(roundRect(-26, 30, 52, 8, 3), '#D9A23B'),
);
/** All her seasons in one crate. */
const crate = (front: boolean) =>
  front
    ? stack(
        cel(roundRect(-368, -24, 736, 66, 8), '#E0A25E', { inside: line('M-368,12H368', '#C4834A', 4) }),
        at(words('许可呼噜全集', 32, { colour: '#3D2436' }), 0, 9),
        at(words('春夏', 26, { colour: '#8A4F2A' }), -300, 9),
        at(words('秋冬', 26, { colour: '#8A4F2A' }), 300, 9),
      )
    : cel(roundRect(-356, -40, 712, 70, 6), '#7A4A34');
/** Somebody below has waited for this. */
const waiting = stack(
  looseBoard({ colour: '#C08A58', leaf: 'open' }),
  at(arm('open', { sleeve: '#6FB9F2', size: 0.9, length: 118 }), -20, -62, { turn: -90 }),
);
/** From his hand to her mouth. */
const boom = stack(rod('M-52,56L124,-134', '#B9C0D8', 7), at(prop('studio-microphone', 96), 140, -152, { turn: 34 }));
/**
 * Spread into both paper and paper2, so the loose sheet keeps its colour when the wall is opened.
 */
const room = { colour: '#F7BE86' };

/** They all come out of her. */
const snores = stack(
  [
    [0, 0, 62],
    [-70, -64, 88],
    [-176, -136, 128],
    [-316, -200, 176],
  ].map(([x = 0, y = 0, size = 0], i) =>
    at(words('呼', size, { colour: '#FFFFFF', line: 9 }), x, y, { turn: -6 - i * 4 }),
  ),
);
/** Dark but for the door, in which she has stopped in the middle of a word. */
const night = ownScreen(
  '#5A5596',
  fill('M0,1150H1000V1750H0z', '#3F3B72'),
  cel('M546,500H846V1190H546z', '#FFE9A8', { line: 8 }),
  fill('M546,1190H846L900,1420H440z', '#FFE9A8', { opacity: 0.55 }),
  cel('M524,478H868V508H524z', '#8FC3CF'),
  cel('M516,478H550V1190H516z', '#8FC3CF'),
);

/**
 * The keys are the picture names that the scene writes left of the equals sign, so renaming one
 * means changing it there as well. They don't always match the helpers: melon is the double with
 * its hair, and melon2 the cut fruit. Pairs that replace each other, such as bed and bed2 or door
 * and door2, get the same width and colour, or the swap would show. In the belly of nuo, false
 * stands before the drawn belly; the rules ask for state 1 when the shirt is lifted and for 0 once
 * the disc is under it.
 */
export default pictures('f22038', {
  snores,
  studio,
  tower,
  windowFrame,
  gold,
  crate: crate(false),
  crateFront: crate(true),
  bg: ownScreen(
    fill('M0,0H1000V1000H0z', '#FFD79E'),
    fill('M0,976H1000V1750H0z', '#D08A5A'),
    line(
      'M0,1050H1000M0,1146H1000M0,1260H1000M180,980V1050M520,980V1050M800,980V1050M340,1050V1146M690,1050V1146M210,1146V1260M560,1146V1260M860,1146V1260',
      '#B06E44',
      5,
    ),
    cel('M-10,958H1010V980H-10z', '#FFF6E6', { line: 4 }),
    // Its light is his.
    fill('M420,690H540L700,1260H210z', '#FFF6D0', { opacity: 0.6 }),
    // The lamp hangs from the ceiling, however low it is.
    line('M480,0V600', '#3D2436', 6),
  ),
  ...Object.fromEntries(Array.from({ length: 10 }, (_, i) => [`cd${i + 1}`, disc(i)])),
  knife: prop('kitchen-knife', 84),
  melon: double,
  snoring,
  melon2: melon(true),
  /** Her hair goes with it. */
  lid: stack(
    cel('M-54,16Q-50,-26 0,-28T54,16Q0,36 -54,16z', '#5CB86A', {
      inside: line('M-26,-30Q-36,0 -30,30M4,-32V34M34,-28Q40,0 34,30', '#2F7D46', 9),
    }),
    cel('M-60,34C-78,-26 -52,-48 0,-48C52,-48 78,-26 60,34L44,20C28,2 12,-12 6,-28C-8,-8 -28,8 -46,20z', HAIR),
  ),
  lamp: pendant({ on: true, colour: '#FF9B6B', cord: 200 }),
  bed: boxBed({ width: 350, colour: '#6FB9F2', leaf: 'shut' }),
  bed2: boxBed({ width: 350, colour: '#6FB9F2', leaf: 'open' }),
  phone: at(phone([], { height: 130 }), 0, 0, { turn: 82 }),
  phone2: phone(['1%'], { height: 170 }),
  paper: loosePaper({ ...room, leaf: 'ajar' }),
  paper2: stack(wallHole(), loosePaper({ ...room, leaf: 'open' })),
  /** One end is up by a finger's breadth. */
  board: stack(
    cel('M-74,-12H76L88,18H-86z', '#4A2F52', { line: 4 }),
    cel('M-74,-14L76,-26L88,4L-86,18z', '#C08A58', {
      line: 4,
      inside: line('M-60,2L70,-9', '#A8703C', 3),
    }),
  ),
  board2: waiting,
  plant: prop('potted-plant', 150),
  console: box(false),
  console1: box(true),
  console2: box(true, true),
  toilet: toilet({ width: 78 }),
  key: prop('old-key', 66, { turn: 40 }),
  chest: stack(drawer({ width: 150 }), fill(`${ellipse(44, 0, 7)}M40,2H48L51,18H37z`, '#3D2436')),
  chest2: drawer({ width: 150, open: true }),
  door: door({ width: 112, height: 240, colour: '#8FC3CF' }),
  door2: door({ width: 112, height: 240, colour: '#8FC3CF', open: true }),
  nuo: repaired(
    'chengNuo',
    { mood: 'scared', pose: 'cheeks' },
    {},
    {
      belly: [
        'belly',
        false,
        cel('M-34,-26Q0,-40 34,-26V22H-34z', '#FBCBA6', { inside: line('M0,0v6', '#B9764E', 5) }),
      ],
    },
  ),
  ke: live('xuKe', { mood: 'angry', pose: 'hips' }),
  night,
  /** Nothing may be heard but her. */
  records: live('chengNuo', {
    mood: 'smug',
    look: 1,
    wears: ['headphones'],
    armsDo: [{ to: 'mouth' }, { to: [120, 216] }],
    holds: [undefined, boom],
  }),
  keAsleep: live('xuKe', { mood: 'sleep', pose: 'hips', tilt: -14, face: { mouth: 'wail' } }),
  climber: fit(headOf({ ...LOOKS.xuKe, mood: 'happy' }), 58, 58),
  face: fit(headOf({ ...LOOKS.xuKe, mood: 'happy' }), 64, 64),
  banner: poster(
    '#C9B5FF',
    'plain',
    [words('呼', 74, { colour: '#FFFFFF', line: 9 }), 48, 62, { turn: -14 }],
    [words('呼', 56, { colour: '#FFFFFF', line: 8 }), 262, 50, { turn: 12 }],
    [
      person({
        ...LOOKS.chengNuo,
        mood: 'scared',
        pose: 'hug',
        hugs: stack(
          at(disc(0), -82, -40, { turn: -20, scale: 1.2 }),
          at(disc(1), 82, -40, { turn: 20, scale: 1.2 }),
          at(melon(false), 0, 0, { scale: 1.15 }),
        ),
      }),
      151,
      336,
      { scale: 0.84 },
    ],
  ),
});
