/** Saturday night in a house cut open: every ceiling shakes with the hobby above it, and below all of them somebody sleeps like a baby. */
import {
  at,
  C,
  card,
  cel,
  clock,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  gavel,
  gradient,
  head,
  INK,
  LOOKS,
  line,
  live,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  portrait,
  prop,
  rod,
  roundRect,
  shattered,
  stack,
  standIn,
  stillCat,
  tiledRoof,
  words,
} from '../../../../kit/index.ts';

/**
 * `tower` picks from these with (row * 4 + i * 3) % 8, which gives 0, 3, 6, 1 on the first and
 * third floors and 4, 7, 2, 5 on the second, with the fourth using 4, 7, 2. So no two rooms that
 * touch, sideways or up and down, get the same colour. The 8 is written out there: a longer list
 * needs it raised, and a shorter one would fall back to yellow.
 */
const WALLS = ['#FFE3A8', '#CFE6FA', '#FFD9C8', '#D9F0CF', '#E5DAFF', '#FFE9F0', '#D3F0EE', '#F5E6B8'];
const DARK = ['#4A4478', '#3F4B7E', '#514274', '#434A72'];
/** A room from wall to wall and from its ceiling to its floor. */
const room = (left: number, right: number, top: number, foot: number, colour: string, isLit = true) =>
  stack(
    cel(path`M${left},${top}H${right}V${foot}H${left}z`, colour, {
      line: 7,
      inside: fill(path`M${left},${foot - 18}H${right}V${foot}H${left}z`, isLit ? '#C08A5E' : '#3B3158'),
    }),
    line(path`M${left + 28},${top}v16`, INK, 4),
    cel(path`M${left + 13},${top + 30}q15,-24 30,0z`, isLit ? C.yellow : '#6A6290', { line: 3.5 }),
  );
/** Walls of each floor from the roof down: none stands above another. */
const WALLS_AT = [
  [-368, -150, 10, 190, 368],
  [-368, -200, -20, 200, 368],
  [-368, -170, 30, 180, 368],
  [-368, -110, 176, 368],
];
/**
 * Each row of `WALLS_AT` lists boundaries, one more than it has rooms. After `slice(1)` the mapped
 * value is a right wall and `walls[i]` the wall to its left: the first row gives -368 to -150,
 * then -150 to 10, and so on. Floors are 196 high, the first from -496 to -300 and the fourth
 * ending at 288, where the sleeper's room begins. `FLOORS` in scene.ts steps by the same 196 and
 * has its people near the middle between these walls, so a moved wall or a new height has to be
 * changed there too.
 */
const tower = framed(
  stack(
    fill('M-520,-600H520V600H-520z', gradient(['#1E2357', '#3F3A7A'])),
    prop('crescent-moon', 60, { x: 330, y: -556 }),
    at(tiledRoof(800, 60, '#8C5A5A'), 0, -496),
    WALLS_AT.flatMap((walls, row) =>
      walls
        .slice(1)
        .map((right, i) =>
          room(walls[i] ?? 0, right, row * 196 - 496, row * 196 - 300, WALLS[(row * 4 + i * 3) % 8] ?? C.yellow),
        ),
    ),
    room(-368, 368, 288, 484, '#E8D3F0'),
    fill('M-520,488H520V620H-520z', '#4B7A5A'),
    line('M-520,488H520', INK, 7),
  ),
  -520,
  -600,
  1040,
  1200,
);
/** Plaster falls with whatever comes through. */
const falls = (thing: Drawing) =>
  stack(
    line('M-52,-12L-30,-4L-12,-14L8,-4L30,-14L52,-6', '#3D2436', 4.5),
    cel('M-34,-2l10,14l-14,2z', '#F7F1EA', { line: 3 }),
    cel('M30,-2l12,10l-12,6z', '#F7F1EA', { line: 3 }),
    at(fit(thing, 72, 72), 0, 26),
  );
/**
 * Shared by the boy's picture and by `clue4`, which repeats his red and blue marbles at the same
 * offsets and leaves out the yellow one. It has to stand above `NEIGHBOURS`, because that table
 * calls it while the module loads and a `const` cannot be used before its line has run.
 */
const marble = (x: number, y: number, colour: string) => cel(ellipse(x, y, 13), colour, { line: 3.5 });

/** Who makes a noise, and with what. */
const NEIGHBOURS: Readonly<Record<number, readonly [PersonOptions, Drawing]>> = {
  1: [
    { sex: 'f', age: 'child', hair: 'twin', outfit: 'sport', mood: 'laugh' },
    stack(
      line('M-26,16C-40,-60 40,-60 26,16', '#3D2436', 12),
      line('M-26,16C-40,-60 40,-60 26,16', '#FF86AE', 5),
      cel(roundRect(-33, 8, 14, 30, 5), C.yellow),
      cel(roundRect(19, 8, 14, 30, 5), C.yellow),
    ),
  ],
  2: [{ hair: 'wavy', outfit: 'suit', wears: ['goatee', 'bowTie'], mood: 'calm' }, prop('violin', 76)],
  3: [
    { sex: 'f', hair: 'bun', outfit: 'apron', colour: '#5CC94C', wears: ['flour'], mood: 'happy' },
    prop('kitchen-knife', 70),
  ],
  4: [
    { age: 'child', hair: 'fringe', outfit: 'kid', mood: 'wink' },
    stack(marble(-16, 6, C.red), marble(14, 8, C.blue), marble(0, -16, C.yellow)),
  ],
  5: [
    { sex: 'f', hair: 'bob', hairColour: 'red', outfit: 'waiter', wears: ['hat'], mood: 'smug' },
    prop('high-heeled-shoe', 70),
  ],
  6: [{ sex: 'f', hair: 'curly', outfit: 'flowered', mood: 'shy' }, prop('parrot', 74)],
  7: [{ age: 'old', hair: 'receding', outfit: 'pyjamas', wears: ['moustache'], mood: 'doubt' }, prop('chair', 72)],
  8: [{ hair: 'spiky', outfit: 'tee', colour: '#9B78F0', wears: ['headphones'], mood: 'angry' }, gavel(80)],
  9: [
    { sex: 'f', hair: 'wavy', outfit: 'dress', colour: '#E8455E', wears: ['necklace'], mood: 'talk' },
    prop('microphone', 66),
  ],
  10: [{ age: 'child', hair: 'crew', outfit: 'dungarees', mood: 'happy' }, prop('basketball', 66)],
  13: [{ as: 'builder', wears: ['helmet', 'beard'], mood: 'calm' }, prop('carpentry-saw', 72)],
  14: [
    { age: 'old', hair: 'curly', hairColour: 'white', outfit: 'vest', wears: ['glasses'], mood: 'happy' },
    prop('dove', 74),
  ],
  15: [
    { hair: 'crew', strong: true, outfit: 'vest', wears: [['headband', '#E0453A']], mood: 'angry' },
    stack(
      line('M-34,0H34', '#3D2436', 9),
      [-34, 34].map((x) => cel(roundRect(x - 10, -26, 20, 52, 5), '#6B6480')),
    ),
  ],
};
/** At it, in their own four walls. */
const noisy = (look: PersonOptions, thing: Drawing) =>
  person({ ...look, shadow: false, armsDo: ['hips', 'give'], holds: [undefined, at(thing, 16, -10, { scale: 1.3 })] });
/** Nothing wakes her: plaster on her quilt. */
const asleepBelow = stack(
  cel(roundRect(-250, -64, 26, 64, 5), '#8A5A3C'),
  cel(roundRect(210, -50, 22, 50, 5), '#8A5A3C'),
  cel(roundRect(-244, -60, 470, 34, 10), '#FFFFFF'),
  cel(roundRect(-226, -92, 120, 40, 18), '#FFFFFF'),
  at(head({ ...LOOKS.landlady, wears: ['curlers'], mood: 'sleep' }), -150, -106, { scale: 0.62, turn: -74 }),
  cel('M-104,-30V-86Q-60,-128 20,-104Q130,-126 226,-78V-26z', '#E87AA8', {
    inside: fill([-60, 10, 80, 160].map((x, i) => ellipse(x, -60 + (i % 2) * 18, 10)).join(''), '#FFFFFF'),
  }),
  [
    [-40, -118],
    [60, -112],
    [150, -106],
    [110, -118],
  ].map(([x = 0, y = 0], i) => cel(path`M${x},${y}l${14 + i},4l-6,12l-14,-2z`, '#F7F1EA', { line: 3 })),
);
/**
 * The origin lies on the stick, 120 above its lower end and 130 below the brush, with the bristles
 * pointing up. `broomer` puts this origin in her raised hand, so shifting the drawing shifts her
 * grip, and a longer stick should grow away from zero at both ends.
 */
const broom = stack(
  rod('M0,120V-130', '#C98A54', 10),
  cel('M-34,-130H34L44,-200H-44z', '#F2C14E', {
    inside: line('M-18,-134V-200M0,-134V-200M18,-134V-200', '#C98A20', 5),
  }),
);
/**
 * One drawing with two uses: the sign of an empty flat in `nobody`, and what each neighbour holds
 * out in the last scene. `nobody` frames it from -47, -53 at 94 by 106, the `size` that scene.ts
 * gives for its frame, so those numbers belong together.
 */
const slippers = prop('thong-sandal', 70);
/** All of them hold their breath. */
const quiet = (id: number, x: number, y: number) =>
  at(
    person({
      ...(NEIGHBOURS[id]?.[0] ?? {}),
      mood: id % 3 ? 'scared' : 'shy',
      shadow: false,
      armsDo: [id % 2 ? 'cover' : 'hold', 'give'],
      holds: [undefined, slippers],
      legsDo: [undefined, { to: [40, 40] }],
    }),
    x,
    y,
    { scale: 0.86 },
  );
/**
 * Drawn on a 1000 by 1750 screen: a dark room above, a lit one below, and a gap of 12 between them
 * for the ceiling. The four neighbours stand 180 apart, at 212, 392, 572 and 752, with their feet
 * just above the floorboards, which begin at 842. The bed has only its headboard, mattress and
 * pillow here. scene.ts adds the woman with the broom and, listed after her, the quilt as separate
 * nodes, so a moved bed means moving both of their screen spots as well.
 */
const hush = ownScreen(
  fill('M0,0H1000V1750H0z', '#1E2357'),
  room(80, 920, 400, 860, DARK[0] ?? INK, false),
  [13, 9, 1, 15].map((id, i) => quiet(id, 212 + i * 180, 840)),
  cel('M80,872H920V1360H80z', '#FFE9B8', { line: 7 }),
  fill('M500,900L100,1360H900z', '#FFF8DC', { opacity: 0.7 }),
  line('M690,872v40', INK, 5),
  cel('M656,946Q690,880 724,946z', C.yellow),
  cel(roundRect(176, 1060, 34, 250, 8), '#8A5A3C'),
  cel(roundRect(190, 1180, 640, 110, 16), '#FFFFFF'),
  cel(roundRect(224, 1110, 170, 90, 34), '#FFFFFF'),
  at(clock({ size: 100 }), 800, 1010),
);

/**
 * The keys are what the scene looks up, so renaming one breaks its sprite, actor or stand. Every
 * entry of `NEIGHBOURS` yields two pictures: the bare number is a portrait with the noisy thing,
 * and `at` plus the number shows the same person using it at home. 11, 12 and 16 are not in that
 * table and are drawn by hand; they are also the three in `initShowNodeList`, and have no clue
 * picture. A new neighbour therefore needs an entry in `NEIGHBOURS`, a clue here and a home in
 * `FLOORS`.
 */
export default pictures('f22327', {
  wall: tower,
  /** Whoever lives here is out, and not in slippers. */
  nobody: framed(at(slippers, 0, 40, { scale: 0.7 }), -47, -53, 94, 106),
  11: person({ age: 'old', hair: 'bald', outfit: 'vest', mood: 'sleep', pose: 'sit', shadow: false }),
  12: standIn(prop('door', 110)),
  cactus: at(prop('cactus', 62), 0, -31),
  cat: stillCat('sit', { mood: 'doubt' }),
  empty: at(prop('door', 120), 0, -60),
  16: portrait({ ...LOOKS.landlady, wears: ['curlers'], mood: 'sleep' }),
  fang: asleepBelow,
  hush,
  broomer: live('landlady', {
    outfit: 'bathrobe',
    wears: ['curlers'],
    mood: 'shock',
    pose: 'sit',
    shadow: false,
    armsDo: [{ to: [-146, 236] }, 'cover'],
    holds: [at(broom, 0, 0, { turn: 6 }), undefined],
  }),
  quilt: cel(path`M-300,-70Q-150,-110 0,-84Q150,-110 300,-70L320,70H-320z`, '#E87AA8', {
    inside: fill([-220, -120, -20, 80, 180, 260].map((x, i) => ellipse(x, (i % 2) * 40 - 20, 15)).join(''), '#FFFFFF'),
  }),
  ...Object.fromEntries(
    Object.entries(NEIGHBOURS).flatMap(([id, [look, thing]]) => [
      [id, portrait(look, thing)],
      [`at${id}`, at(noisy(look, thing), 0, 0)],
    ]),
  ),
  clue1: falls(prop('footprints', 60)),
  clue2: falls(prop('musical-notes', 60)),
  clue3: falls(prop('leafy-green', 60)),
  clue4: falls(stack(marble(-16, 6, C.red), marble(14, 8, C.blue))),
  clue5: falls(prop('mans-shoe', 60)),
  clue6: falls(stack(cel(roundRect(-44, -22, 88, 40, 18), '#FFFFFF', { line: 4 }), at(words('吵死了', 24), 0, -2))),
  clue7: falls(stack(line('M-16,-20V20M16,-20V20', '#3D2436', 15), line('M-16,-20V18M16,-20V18', '#C98A54', 7))),
  /** He takes the marbles above him for a mole, and comes through their floor. */
  clue8: at(
    stack(
      line('M-34,-8l-14,-10M34,-8l14,-10M-26,-34l-8,-14M28,-34l8,-14', '#E8455E', 6),
      rod('M0,34V-6', '#C98A54', 6, { line: 3 }),
      at(gavel(50), 2, -18),
      cel('M-38,30L-16,12L-10,30zM38,30L16,12L10,30z', '#C08A5E', { line: 3.5 }),
    ),
    14,
    -240,
  ),
  clue9: falls(shattered(prop('drinking-glass', 60))),
  clue10: falls(cel('M-30,-8Q0,50 30,-8z', '#F08A3C')),
  // Beside the head of the sleeper, and before his quilt begins.
  clue13: at(falls(prop('brick', 60)), -68, 0),
  clue14: at(falls(prop('feather', 60)), -96, 0),
  clue15: falls(line('M-4,-26L8,-8L-6,4L10,28', '#3D2436', 8)),
  banner: card.below(
    [
      fill('M-9,-9H320V100H-9z', '#FFE3A8'),
      [prop('collision', 70), 60, 70],
      [prop('basketball', 64), 150, 62],
      [prop('high-heeled-shoe', 74), 240, 62],
    ],
    96,
    '#CFE6FA',
    [portrait({ ...LOOKS.landlady, wears: ['curlers'], mood: 'angry' }), 151, 146],
  ),
});
