/** After dinner on a Tuesday: she whispers into her telephone, and out of the sofa's back grows a house full of ears. */
import {
  at,
  banknote,
  bust,
  C,
  type CastName,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  faceOf,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  live,
  type Mood,
  note,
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
  shade,
  slipper,
  stack,
  words,
} from '../../../../kit/index.ts';
import { DOOR, doorAt } from './doors.ts';

/** How each of them hears it, in the order of the questions. */
const HEARD: readonly (readonly [CastName, Mood])[] = [
  ['xuKe', 'shock'],
  ['landlady', 'shy'],
  ['grandpa', 'angry'],
  ['duanAn', 'shock'],
  ['chengGuo', 'scared'],
  ['boss', 'happy'],
  ['chengNuo', 'shy'],
  ['doctor', 'doubt'],
  ['rider', 'laugh'],
  ['yanLi', 'doubt'],
  ['heManyi', 'smug'],
  ['ghost', 'scared'],
];
/**
 * The ground colour first, then the stripes. Both the background and the house use the pair, so
 * her room in the gallery keeps the same wallpaper.
 */
const WALL = ['#F7D7A8', '#F3CC96'] as const;
/** What she has not read. */
const sentTo = stack(
  cel(roundRect(-66, -112, 132, 224, 22), '#4A4763'),
  fill(roundRect(-54, -94, 108, 184, 10), '#EAF6FF'),
  cel(roundRect(-46, -78, 92, 54, 12), '#8FE08A', { line: 4 }),
  at(words('嘘……', 25), 0, -52),
  at(words('发给', 26), 0, 8),
  at(words('全楼', 42, { colour: C.red }), 0, 50),
);
/**
 * Origin at the top left corner, with the cushion seam 30 inside the edge. The buttons sit at
 * fifths of the width: for 920 they are at 184, 368, 552 and 736. The corners take 60 on each
 * side, so the width has to stay well above 120.
 */
const backOf = (width: number, height: number) =>
  cel(path`M0,${height}V60Q0,0 60,0H${width - 60}Q${width},0 ${width},60V${height}z`, SOFA, {
    inside: stack(
      line(
        path`M30,${height}V70Q30,30 70,30H${width - 70}Q${width - 30},30 ${width - 30},70V${height}`,
        shade(SOFA, 0.2),
        7,
      ),
      fill([0.2, 0.4, 0.6, 0.8].map((t) => ellipse(width * t, 110, 9)).join(''), shade(SOFA, 0.3)),
    ),
  });
/**
 * backOf reads this only when it is called, which is why it may stand below that function. A call
 * at module level above this line would throw.
 */
const SOFA = '#3FA79B';

/** The first eight in pairs of floors, the last four behind doors of one colour each. */
const DOORS = ['#5FA0B8', '#D9694F', '#8E6BB8', '#6FA85A'] as const;
/**
 * Takes the index from zero and repeats every four, in step with doorAt: indices 1, 5 and 9 share
 * both a place and the colour '#D9694F'. A change of door thus keeps the colour at that spot.
 */
const colourOf = (i: number) => DOORS[i % 4] ?? C.red;
/**
 * Origin at the middle of the threshold, with the frame reaching 4 below it. At scale DOOR that
 * makes 8, so a door placed at y 254 ends at 262, exactly on top of the floor slab in the house.
 * What is passed as more is painted last and outside the inside of the door, so it may hang over
 * the frame.
 */
const shut = (colour: string, ...more: Drawing[]) =>
  stack(
    cel(roundRect(-56, -196, 112, 200, 6), '#FFF6E3'),
    cel(roundRect(-46, -186, 92, 190, 3), colour, {
      inside: stack(
        fill(roundRect(-32, -172, 64, 70, 4) + roundRect(-32, -88, 64, 78, 4), shade(colour, 0.14)),
        fill(ellipse(32, -92, 6), '#FFE9A0'),
      ),
    }),
    more,
  );
/**
 * Answers nine to twelve get this in place of a face. Its colour is the only thing that tells the
 * four apart, so it has to match the door it belongs to.
 */
const plate = (colour: string) =>
  stack(cel(roundRect(-28, -28, 56, 56, 8), colour, { line: 5 }), fill(ellipse(16, 4, 6), '#FFE9A0'));
/** What each of them has at the door, by which one knows what the whisper was about. */
const HOLDS: readonly Drawing[] = [
  stack(at(banknote('200', { width: 76 }), 0, 0, { turn: -8 }), line('M-22,26v14M0,28v18M22,24v14', '#5AB4F0', 6)),
  at(note(['小', '广告'], { width: 74, height: 72 }), 0, -4),
  stack(prop('foot', 54), line('M-38,-20l-12,-8M-40,2h-14M38,-20l12,-8M40,2h14', '#F2637A', 6)),
  at(slipper(92), 0, 0, { turn: 16 }),
  stack(at(note(['48分'], { width: 74, height: 60 }), 10, 0), prop('lollipop', 50, { x: -34, y: -42 })),
  stack(
    at(note(['文件'], { width: 80, height: 74 }), 0, -6),
    fill([-26, -12, 4, 18, 28, -20, 10].map((x, i) => ellipse(x, 12 + ((i * 7) % 18), 5, 4)).join(''), '#8A5A2E'),
  ),
  stack(prop('candy', 60, { x: -14 }), prop('red-heart', 44, { x: 26, y: 10 })),
  stack(prop('lollipop', 60, { x: -16 }), prop('pill', 46, { x: 24, y: 12 })),
  prop('steaming-bowl', 74),
  prop('salt', 74),
  prop('scarf', 78),
  prop('bowl-with-spoon', 70),
];
/**
 * Painted from back to front: frame, lit room, the person cut to the opening, the thing, and last
 * the door leaf swung out to the right. The thing is not clipped and may stick out. look comes
 * after the spread and so overrides any look in who: all face left, towards her room.
 */
const ajar = (who: PersonOptions, thing: Drawing, colour: string) =>
  stack(
    cel(roundRect(-56, -196, 112, 200, 6), '#FFF6E3'),
    fill(roundRect(-46, -186, 92, 190, 3), '#FFE08A'),
    clipTo(at(bust({ ...who, look: -1 }, 120), -2, 10, { scale: 0.56 }), 'M-46,-186H46V4H-46z'),
    at(thing, -4, -34),
    cel(path`M46,-186L62,-196V10L46,4z`, colour),
    line('M-46,-186H46M-46,-186V4', '#3D2436', 5),
  );
/** Nobody is at home. Only something of each has not got in. */
const LEFT_OUT: readonly Drawing[] = [
  // Noodles, through the letter slot.
  stack(
    cel(roundRect(-30, -112, 60, 18, 6), '#4A3450', { line: 4 }),
    [-18, -6, 6, 18].map((x, i) =>
      rod(path`M${x},-102q${i % 2 ? 12 : -10},24 0,46t0,${30 + (i % 3) * 10}`, '#FFD873', 6),
    ),
  ),
  // As white as snow, and from under the door.
  stack(
    cel('M-46,4Q-40,-26 -18,-36Q0,-64 20,-34Q40,-26 46,4z', '#FFFFFF', { line: 5 }),
    fill(ellipse(-14, -14, 4) + ellipse(12, -24, 4) + ellipse(24, -8, 4) + ellipse(0, -40, 4), '#B9C4DA'),
  ),
  cel('M40,-120Q66,-112 62,-78Q84,-40 66,-2L34,-6Q46,-40 34,-72Q32,-100 40,-120z', '#F2475C', {
    line: 5,
    inside: line('M30,-86H80M34,-56H86M32,-28H80', '#FFD24A', 8),
  }),
  stack(
    fill(roundRect(-46, -186, 92, 190, 3), '#D8F2FF', { opacity: 0.72 }),
    cel(
      'M-58,-198H58V-176L48,-140L38,-176L26,-122L12,-176L0,-150L-12,-176L-26,-116L-38,-176L-48,-146L-58,-176z',
      '#BDE8FF',
      { line: 5 },
    ),
    prop('snowflake', 54, { y: -66 }),
  ),
];

/**
 * Shared by the listeners in front. It is also the fallback for a door without an entry in HOLDS,
 * which is not reached as long as HOLDS is as long as HEARD; both have twelve.
 */
const bowl = prop('bowl-with-spoon', 120, { y: -10 });
/**
 * look does two jobs: it sets the gaze and, times 7, the tilt, so -1 leans by -7 and 1 by 7.
 * Without served the arms stay as they are and there is no bowl.
 */
type Listener = readonly [who: CastName, x: number, y: number, scale: number, look: -1 | 1, served?: boolean];
/** All ears, and those in front have brought a bowl. */
const listening = (all: readonly Listener[]) =>
  all.map(([who, x, y, scale, look, served]) =>
    at(
      person({
        ...LOOKS[who],
        mood: who === 'ghost' ? 'shy' : 'happy',
        look,
        ears: 3.4,
        shadow: false,
        armsDo: served ? [{ to: [-44, 196] }, { to: [44, 196] }] : [],
        holds: [undefined, served ? at(bowl, -44, 0) : undefined],
      }),
      x,
      y,
      { scale, turn: look * 7 },
    ),
  );
/**
 * Listed in painting order, with the outer two last because they stand lower and nearer. Those at
 * the left and in the middle look right, the others left, so that all lean inwards.
 */
const BACK: readonly Listener[] = [
  ['rider', 330, 868, 0.84, 1],
  ['xuKe', 500, 846, 0.84, 1],
  ['chengNuo', 670, 868, 0.84, -1],
  ['boss', 170, 900, 0.84, 1],
  ['ghost', 834, 900, 0.84, -1],
];
/**
 * Painted after BACK and therefore over it. The outer pair stands lower and larger, and comes last
 * so that it covers the inner pair where they meet.
 */
const FRONT: readonly Listener[] = [
  ['duanAn', 372, 1070, 0.96, 1, true],
  ['yanLi', 640, 1070, 0.96, -1, true],
  ['grandpa', 196, 1120, 1.04, 1, true],
  ['heManyi', 816, 1120, 1.04, -1, true],
];

/**
 * The numbered names have to fit those that index.ts shows and hides: door1 to door12, and shut9
 * to shut12. For the last four, plate, closed door and open door agree in colour, as whisper 10
 * shows: DOORS[1], colourOf(1) and colourOf(9) are the same. The house has plain closed doors
 * painted in, which come to light whenever a door picture over them is hidden. Its partition from
 * 424 to 452 also covers the gap between the two walls, from 440 to 450.
 */
export default pictures('f24220', {
  bg: ownScreen(
    WALL[0],
    fill(Array.from({ length: 13 }, (_, i) => roundRect(i * 80, 0, 38, 1750, 0)).join(''), WALL[1]),
    at(backOf(920, 1200), 40, 760),
  ),
  ...Object.fromEntries(HEARD.slice(0, 8).map(([who, mood], i) => [`${i + 1}b`, faceOf(who, mood)])),
  ...Object.fromEntries(DOORS.map((colour, i) => [`${i + 9}b`, plate(colour)])),
  gallery: ownScene(WALL[0]),
  // Her room at the left, and all that she hears of the house: a landing.
  house: stack(
    fill('M-20,-200H440V800H-20z', WALL[0]),
    fill([0, 1, 2, 3, 4, 5].map((i) => roundRect(i * 80, -200, 38, 1000, 0)).join(''), WALL[1]),
    fill(ellipse(210, 330, 250, 330), '#FFF1BE', { opacity: 0.75 }),
    fill('M450,-200H1020V800H450z', '#7C6A8C'),
    cel('M424,-220H452V820H424z', '#5B4A6C'),
    cel('M452,262H1020V286H452z', '#5B4A6C'),
    DOORS.map((colour, i) => at(shut(colour), ...doorAt(i), { scale: DOOR })),
  ),
  ...Object.fromEntries(
    HEARD.map(([who, mood], i) => [`door${i + 1}`, ajar({ ...LOOKS[who], mood }, HOLDS[i] ?? bowl, colourOf(i))]),
  ),
  ...Object.fromEntries(LEFT_OUT.map((thing, i) => [`shut${i + 9}`, shut(colourOf(i), thing)])),
  granny: live('grandma', {
    mood: 'wink',
    look: 1,
    armsDo: [{ to: 'mouth' }, { to: [124, 226] }],
    holds: [undefined, at(sentTo, 14, -96, { scale: 0.78, turn: 8 })],
    shadow: false,
  }),
  supper: ownScreen(gradient(['#3B3160', '#6A4E86'])),
  crowd: stack(listening(BACK), listening(FRONT)),
  sofa: at(backOf(960, 700), 20, 1060),
  whispers: live('grandma', {
    mood: 'wink',
    look: 1,
    armsDo: [{ to: 'mouth' }, { to: [124, 206] }],
    holds: [undefined, at(sentTo, 6, -84, { scale: 0.74, turn: 8 })],
    shadow: false,
  }),
  banner: poster(
    '#F5A8C0',
    'dots',
    [head({ ...LOOKS.grandma, mood: 'wink', look: 1 }), 96, 118, { scale: 1.15 }],
    [sentTo, 236, 108, { scale: 0.86, turn: 9 }],
  ),
});
