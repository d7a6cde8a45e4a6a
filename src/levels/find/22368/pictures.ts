/** The boss swears that nobody is idle, with his back to the office; what sticks out behind his own shoulders is a deck chair. */
import {
  at,
  bust,
  C,
  card,
  cat,
  cel,
  ellipse,
  fill,
  halfHidden,
  head,
  INK,
  LOOKS,
  line,
  live,
  path,
  pictures,
  place,
  plaque,
  prop,
  put,
  rod,
  roundRect,
  SKINS,
  scene,
  stack,
  stillCat,
  stool,
  tableLamp,
  waterCooler,
  whiteboard,
  words,
} from '../../../../kit/index.ts';

/** Two eyes drawn on closed lids. */
const sleeper = stack(
  bust({ ...LOOKS.chengNuo, mood: 'sleep', pose: 'crossed' }),
  [-24, 24].map((x) =>
    at(
      stack(
        fill(ellipse(0, 0, 15, 14), '#FFFFFF'),
        fill(ellipse(2, 1, 7, 8), INK),
        line(ellipse(0, 0, 15, 14), INK, 3),
      ),
      x,
      -166,
    ),
  ),
);
/**
 * x is the left edge and y lies within the board, which reaches from y - 16 to y + 8. The legs
 * come first, so that apron and board cover their tops. For the desk, table(168, 470, 216), the
 * legs stand at 182 and 370 and end at 646.
 */
const table = (x: number, y: number, width: number) =>
  stack(
    [x + 14, x + width - 14].map((leg) => rod(path`M${leg},${y + 10}V${y + 176}`, '#B5723F', 12)),
    cel(path`M${x + 8},${y}h${width - 16}v58h${16 - width}z`, '#D08A4E'),
    cel(roundRect(x, y - 16, width, 24, 8), '#E8B070'),
  );
/**
 * x and y are the top left corner, in room coordinates, which is why the background puts it at 0,
 * 0. Three drawers of 80 follow each other every 94; the last ends at y + 282, within the 300 of
 * the body. The handles are centred: 46 plus half of 38 is 65, half the width.
 */
const cabinet = (x: number, y: number) =>
  stack(
    cel(roundRect(x, y, 130, 300, 8), '#8FA6C4'),
    [0, 1, 2].map((i) =>
      stack(
        line(roundRect(x + 12, y + 14 + i * 94, 106, 80, 4), '#6E86A8', 4),
        cel(roundRect(x + 46, y + 34 + i * 94, 38, 12, 5), '#D9E2F0', { line: 3 }),
      ),
    ),
  );
/**
 * Two wisps that start 50 above the origin and end at 88, which leaves room for the vessel drawn
 * at the origin. The smooth second half of each curve bends the other way by itself.
 */
const steam = line('M-18,-50q-9,-10 0,-20t0,-18M16,-50q-9,-10 0,-20t0,-18', '#FFFFFF', 7);

/**
 * Stacked from the bottom up: sheet 0 at y 38, sheet 5 at -47, each 15 high with a gap of 2. The
 * left edge changes every second sheet and the right edge goes round in threes, so no two of the
 * six share both edges and the pile looks untidy.
 */
const papers = stack(
  [0, 1, 2, 3, 4, 5].map((i) =>
    cel(
      path`M${-62 + (i % 2) * 6},${38 - i * 17}H${62 - (i % 3) * 5}v15H${-62 + (i % 2) * 6}z`,
      i % 2 ? '#FFF6E3' : '#CFEAF2',
      { line: 3.5 },
    ),
  ),
  at(words('z', 34, { colour: '#FFFFFF', line: 5 }), 56, -74),
);
/**
 * Closed, it is only a slab from y 4 to 18; open, the screen ends at 34, where the base begins.
 * The open base thus lies 30 lower than the closed one, which counts when the two are placed to
 * take turns.
 */
const lid = (open: boolean) =>
  open
    ? stack(
        cel(roundRect(-62, -46, 124, 80, 8), '#5B4A72'),
        fill(roundRect(-54, -38, 108, 62, 4), '#8FE0F2'),
        prop('tropical-fish', 46, { y: -6 }),
        cel(path`M-70,34H70l10,14H-80z`, '#B9AFC6'),
      )
    : cel(path`M-70,4H70l8,14H-78z`, '#B9AFC6');

/** The year's figures cool him as well as a palm leaf. */
const palmLeaf = at(
  stack(
    at(whiteboard('业绩', { width: 146, height: 110 }), 6, -66),
    line('M86,-58q12,14 4,32M102,-64q16,20 6,44', '#FFFFFF', 8),
  ),
  0,
  0,
  { turn: 5 },
);

/** An eye of paper, stuck on a lid. */
const paperEye = stack(
  cel(ellipse(0, 0, 32, 28), '#FFFFFF', { shade: '#D9D3EC' }),
  fill(ellipse(4, 2, 14), INK),
  fill(ellipse(0, -4, 5), '#FFFFFF'),
);
/**
 * Picked by i % 2, so a strip with an even number is red, and an odd count, 3 or 7, has red at
 * both ends. The fallback to red where it is used only settles the type; the remainder is 0 or 1.
 */
const STRIPES = [C.red, '#FFF6E3'];
/** Folded, it is two sticks and a little cloth that stick out behind his back. */
const folded = stack(
  [0, 1, 2].map((i) => cel(path`M${-24 + i * 16},-330h16V-40h-16z`, STRIPES[i % 2] ?? C.red, { line: 3 })),
  rod('M-28,0V-350M28,0V-350', '#E8B070', 13),
  rod('M-36,-334H36', '#E8B070', 13),
);
/**
 * The cloth widens downwards: seven strips of 30 at the top, from -105 to 105, and of 38 at the
 * bottom, from -133 to 133. Strip 0 goes from -105..-75 to -133..-95. Another count needs new
 * starting values, or the cloth slips off the middle. The frame comes before the cloth, the lower
 * bar and the arm rests after it.
 */
const deckChair = stack(
  rod('M-150,270L-104,-190M150,270L104,-190M-120,-176H120', '#E8B070', 17),
  Array.from({ length: 7 }, (_, i) =>
    cel(path`M${-105 + i * 30},-176h30L${(-133 + (i + 1) * 38).toFixed(0)},110h-38z`, STRIPES[i % 2] ?? C.red, {
      line: 3,
    }),
  ),
  rod('M-150,116H150M-190,30H-126M126,30H190', '#E8B070', 17),
);

/**
 * The sleeper, the desk and the cords are drawn in room coordinates, most other pictures around
 * their own origin. The tub comes in two parts of the same half width, 122, so that a figure can
 * sit between the water and the front wall; both need the same place. Strands of yarn are drawn
 * twice, 8 wide in ink and 4 wide in pink, which leaves an outline of 2 on either side. The bare
 * rod is a picture of its own because find 8 is swapped for it when the fish comes off.
 */
export default pictures('f22368', {
  bg: scene(place('office', { things: 'none' }), put(cabinet(704, 250), 0, 0), put(table(608, 452, 230), 0, 0)),
  // His feet stand in the bucket below his desk.
  sleeper: stack(
    at(sleeper, 262, 524, { scale: 0.86 }),
    rod('M268,510V612M312,510V612', '#4A5A94', 30),
    rod('M268,580V622M312,580V622', '#FFD2A8', 20),
  ),
  desk: table(168, 470, 216),
  lamp: tableLamp({ colour: C.yellow }),
  folded,
  // Proud, and with his eyes shut.
  boss: live('boss', { mood: 'happy', look: 1, turns: 'right', tilt: 6, armsDo: [{ to: 'chest' }, 'hips'] }),
  child: live('chengGuo', { mood: 'happy', look: 1, armsDo: [undefined, { to: [60, 172] }] }),
  cooler: stack(
    waterCooler(),
    prop('tropical-fish', 40, { y: -214, line: 3 }),
    cel(ellipse(0, -266, 18, 7), '#DDF3FF', { line: 4 }),
  ),
  laptop1: lid(false),
  laptop2: lid(true),
  papers,
  cords: line('M460,0V130M620,0V130', INK, 5),
  board: whiteboard('业绩', { width: 230, height: 140 }),
  mask: stack(
    cel(path`M-50,-14Q0,-25 50,-14Q54,20 25,18Q0,4 -25,18Q-54,20 -50,-14z`, C.purple),
    line('M-50,-9L-68,-14M50,-9L68,-14', INK, 5),
  ),
  /** Both only look like leisure. */
  pillow: stack(
    cel(
      'M-56,-26Q-64,-36 -50,-34Q0,-26 50,-34Q64,-36 56,-26Q48,0 56,26Q64,36 50,34Q0,26 -50,34Q-64,36 -56,26Q-48,0 -56,-26z',
      '#BFE3FF',
    ),
    at(plaque('样品', 24, { colour: C.red }), 0, 0),
  ),
  dice: stack(prop('game-die', 62), at(plaque('预算', 22), 0, 30)),
  /** It leads into the drawer. */
  yarn: stack(
    line('M2,56Q-40,0 -6,-62', INK, 8),
    line('M2,56Q-40,0 -6,-62', C.pink, 4),
    prop('yarn', 66, { x: 4, y: 56 }),
  ),
  fish: prop('fish', 84, { turn: -20 }),
  camper: at(head({ hair: 'crew', mood: 'love' }), 0, 0, { scale: 0.44 }),
  1: prop('tropical-fish', 76),
  2: stack(steam, prop('bucket', 116)),
  3: stack(at(steam, 0, -4), prop('pot-of-food', 100)),
  4: stack(
    at(stillCat('sit', { mood: 'smug' }), 0, 52, { scale: 0.72 }),
    cel('M-9,2h18l-4,9l8,28l-13,13l-13,-13l8,-28z', C.red, { line: 3 }),
  ),
  5: prop('eyes', 70),
  6: prop('tent', 150),
  // One sleeve is still owed.
  7: stack(
    line('M-8,-8Q-40,30 -6,52', INK, 8),
    line('M-8,-8Q-40,30 -6,52', C.pink, 4),
    cel('M-34,-78L-14,-84Q0,-70 14,-84L34,-78L56,-30L36,-22L30,-40V-4H-30V-62z', C.pink, {
      inside: line('M-40,-50H50M-40,-28H50M-40,-12H40', '#FFFFFF', 5, { dash: '7 7' }),
    }),
    prop('yarn', 66, { x: 4, y: 66 }),
  ),
  8: prop('fishing-pole', 130),
  /** Its fish is off the hook. */
  bareRod: stack(
    line('M26,-50V14q0,12 -12,10', INK, 4),
    rod('M-40,60L-22,-30Q-12,-66 26,-50', '#8FB05A', 7, { line: 3.5 }),
  ),
  9: prop('teddy-bear', 96),
  10: prop('ping-pong', 100),
  // He has turned round at last.
  deckChair,
  lounger: halfHidden(
    live('boss', {
      mood: 'happy',
      look: 1,
      pose: 'sit',
      armsDo: ['hips', { to: [118, 214] }],
      holds: [undefined, prop('tropical-drink', 84, { y: -34 })],
      shadow: false,
    }),
    50,
  ),
  belly: cat('curl', { mood: 'sleep' }),
  tub: stack(cel(ellipse(0, 0, 122, 34), '#5FB8F2'), cel(ellipse(0, 4, 102, 24), '#C9F0FF', { line: 4 })),
  /** What is in front of his feet. */
  tubFront: stack(
    [-46, 46].map((x) => [rod(path`M${x},-64V14`, SKINS.light, 26), cel(roundRect(x - 24, -86, 48, 26, 9), '#4A5A94')]),
    line('M-70,12q24,12 48,0M22,12q24,12 48,0', '#FFFFFF', 5),
    cel('M-122,0Q-112,36 0,38Q112,36 122,0L98,120Q0,146 -98,120z', '#2F9BE8', {
      inside: line('M-118,44Q0,84 118,44', '#5FB8F2', 12),
    }),
    at(steam, -96, -10, { scale: 1.1 }),
    at(steam, 96, -10, { scale: 1.1 }),
  ),
  fan: live('chengNuo', {
    mood: 'doubt',
    look: 1,
    armsDo: ['hips', { to: [92, 314] }],
    holds: [undefined, palmLeaf],
  }),
  waiter: live('chengGuo', {
    mood: 'happy',
    look: -1,
    armsDo: [{ to: [-74, 204] }, undefined],
    holds: [prop('teapot', 90), undefined],
  }),
  stool: stack(stool({ width: 108 }), prop('pot-of-food', 112, { y: -154 })),
  banner: card.whole(
    '#FF9B2E',
    head({ ...LOOKS.chengNuo, mood: 'sleep' }),
    { x: 146, y: 102, scale: 1.5 },
    [paperEye, 108, 112, { turn: -6 }],
    [paperEye, 190, 136, { turn: 24 }],
  ),
});
