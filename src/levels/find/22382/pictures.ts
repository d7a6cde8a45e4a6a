/** The kindergarten on Friday afternoon: nobody wants to play house any more. */

import {
  at,
  C,
  cel,
  centred,
  creature,
  dinosaur,
  ellipse,
  fill,
  gradient,
  guest,
  headOf,
  line,
  note,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  polygon,
  poster,
  prop,
  put,
  rod,
  roundRect,
  rug,
  scene,
  stack,
  stool,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/**
 * The frame is the same either way, so `men2` can take the place of `men1` without a jump. Shut,
 * each leaf is 86 wide, from -88 to -2 and from 2 to 88, which leaves a gap of 4 in the middle.
 * Open, the leaves lean outwards to 126 on both sides and the doorway is filled with plain light.
 * The parents are not part of it: they are find 42, which the rule of the door bares.
 */
const doors = (open: boolean) =>
  stack(
    cel(roundRect(-104, -180, 208, 350, 6), '#FFF6E3'),
    open
      ? [
          fill(roundRect(-88, -164, 176, 334, 3), '#FFE9BC'),
          cel(polygon([-88, -164], [-126, -146], [-126, 184], [-88, 170]), '#F2A65A'),
          cel(polygon([88, -164], [126, -146], [126, 184], [88, 170]), '#F2A65A'),
        ]
      : [
          cel(roundRect(-88, -164, 86, 334, 3), '#F2A65A'),
          cel(roundRect(2, -164, 86, 334, 3), '#F2A65A'),
          cel(ellipse(-16, 10, 8), C.yellow),
          cel(ellipse(18, 10, 8), C.yellow),
          prop('sun', 44, { x: -45, y: -90, line: 3 }),
          prop('rainbow', 44, { x: 45, y: -90, line: 3 }),
        ],
  );
/**
 * The rug belongs to the background, so it lies beneath whatever the scene puts on the floor.
 */
const kindergarten = scene(
  place('classroom', { accent: '#FFB54A', things: 'furniture', without: [] }),
  put(rug({ width: 560, height: 110, colour: '#FF9AB0' }), 500, 690),
);

/** Not a word in it yet. */
const plan = stack(
  cel(roundRect(-52, -46, 104, 92, 4), '#FFFFFF', { shade: '#E4E0F0' }),
  line('M-36,-24H36M-36,-4H36M-36,16H36', '#B9C6E4', 5),
);
/**
 * Shared by `38` and `awake`, so that only the head changes when one is swapped for the other:
 * asleep it is turned by 74 and lies at -20, awake it is upright at -40. In both, the desk comes
 * first and the head is painted over it.
 */
const deskOfHers = stack(
  cel(roundRect(-70, 14, 140, 24, 8), WOOD.table),
  cel(roundRect(-60, 38, 14, 40, 3), WOOD.dark),
  cel(roundRect(46, 38, 14, 40, 3), WOOD.dark),
);
/**
 * What is passed comes after the defaults and wins over them, so a caller may change the age or
 * the outfit too. The figure is lowered by 110 to bring its middle near the origin, and drawn at
 * 0.92. Things stacked next to it, such as the banana of 31 at (38, -52), are placed from that
 * origin at full size, and have to be moved by hand if these numbers change.
 */
const kid_ = (more: PersonOptions) => at(person({ age: 'child', outfit: 'kid', ...more }), 0, 110, { scale: 0.92 });

/** What he applies for, and in crayon what he can do: a house with a father in it. */
const crayoned = stack(
  note([], { width: 120, height: 132 }),
  at(words('应聘爸爸', 25, { colour: '#E0453A' }), 0, -34),
  cel('M-38,12L-12,-16L14,12V48H-38z', '#FFB54A', { line: 3.5 }),
  rod('M32,14V32M32,32L24,46M32,32L40,46M22,22H42', C.blue, 4, { line: 0 }),
  fill(ellipse(32, 8, 8), C.blue),
);
/**
 * A suit is only the default: the third in the queue passes a shirt, which wins because `more` is
 * spread last. In the queue, size and y grow together, from 0.92 at 972 to 1.04 at 1010, and the
 * largest is painted last, so whoever is nearer covers those behind.
 */
const applicant = (x: number, y: number, scale: number, more: PersonOptions) =>
  at(person({ outfit: 'suit', shadow: false, ...more }), x, y, { scale });
/**
 * For the arm and the three fingers that are drawn by hand beside the dinosaur; it has to match
 * the body, or they look like somebody else's. The arm is painted first, then the potato, then the
 * fingers starting at 826, 850 and 874, and that order is what makes the potato look held.
 */
const BOSS = '#6CBF5A';
/** Behind the small desk sits the boss; before it the parents queue as far as the door. */
const hiring = ownScreen(
  fill('M0,0H1000V940H0z', gradient(['#BFE3C6', '#DDF2DC'], { end: 0.6 })),
  fill('M0,910H1000V940H0z', '#FFFFFF'),
  cel('M-20,936H1020V1770H-20z', '#E2A368'),
  line('M-20,1020H1020M-20,1130H1020M-20,1250H1020M300,936L180,1400M560,936V1400M800,936L900,1400', '#C98A4E', 5),
  cel(roundRect(146, 436, 424, 196, 12), WOOD.table),
  cel(roundRect(164, 454, 388, 160, 4), '#3F8F72', { shift: [0, 0] }),
  at(words('急招：爸爸', 56, { colour: '#FFF3B0' }), 358, 490),
  at(words('会回家就行', 38, { colour: '#FFFFFF' }), 358, 549),
  applicant(430, 972, 0.92, {
    hair: 'curly',
    mood: 'scared',
    pose: 'hold',
    holds: [prop('briefcase', 70)],
  }),
  applicant(176, 984, 0.96, { hair: 'crew', mood: 'doubt', pose: 'stand' }),
  applicant(304, 1010, 1.04, { sex: 'f', hair: 'bob', outfit: 'shirt', mood: 'cry', look: 1, pose: 'cover' }),
  at(dinosaur(cel(polygon([-10, -166], [10, -166], [14, -110], [0, -92], [-14, -110]), C.red)), 690, 1240, {
    scale: 2,
  }),
  rod('M600,1010Q520,960 530,870', BOSS, 44, { line: 5.5 }),
  prop('potato', 120, { x: 520, y: 822, turn: 62 }),
  // It holds the line.
  [-24, 0, 24].map((y) => rod(path`M556,${850 + y}Q530,${838 + y} 506,${846 + y}`, BOSS, 19, { line: 4.5 })),
  // The chief of staff has questions.
  at(
    person({
      age: 'child',
      outfit: 'kid',
      hair: 'twin',
      sex: 'f',
      mood: 'doubt',
      look: -1,
      shadow: false,
      wears: ['glasses'],
      armsDo: [{ to: [-86, 176] }, 'hips'],
      holds: [prop('magnifying-glass-tilted-left', 110, { y: -40 }), undefined],
    }),
    806,
    1250,
    { scale: 1.26 },
  ),
  cel(roundRect(484, 1110, 440, 44, 12), C.red),
  cel(roundRect(506, 1154, 414, 150, 6), '#E8555A'),
  at(words('老板', 60, { colour: '#FFFFFF' }), 690, 1226),
  prop('cookie', 60, { x: 590, y: 1090 }),
  prop('cookie', 54, { x: 634, y: 1096 }),
);

/**
 * The numbered pictures are the finds; the others are scenery or what a rule shows later.
 * `punched` is 60 by 25, like the three blocks of the clock in 32, and fits the dashed gap above
 * them, while the loose `block` is a little larger. `holds` goes hand by hand in the order of
 * `armsDo`, so the `undefined` in `dad` keeps his first hand empty and gives the page to the
 * second. The four notes of 41 are turned by `i * 5 - 8`, that is -8, -3, 2 and 7, so that they
 * look stuck on in a hurry.
 */
export default pictures('f22382', {
  bg: kindergarten,
  dino: creature('插班生', dinosaur(cel(polygon([-10, -166], [10, -166], [14, -110], [0, -92], [-14, -110]), C.red))),
  hiring,
  pail: stack(
    rod('M24,-50L40,-86', C.red, 8, { line: 3.5 }),
    rod('M-30,-52Q0,-100 30,-52', '#FFFFFF', 5, { line: 3.5 }),
    cel('M-34,-54H34L26,0H-26z', C.blue, { inside: line('M-34,-34H34', '#FFFFFF', 7) }),
    cel('M-30,-54Q-14,-74 2,-64Q18,-76 30,-54z', '#F6D58A', { line: 4 }),
  ),
  dad: guest('爸爸', {
    hair: 'short',
    hairColour: '#6B5A68',
    outfit: 'suit',
    mood: 'shy',
    face: { eyes: 'open' },
    look: 1,
    pose: 'squat',
    shadow: false,
    wears: ['glasses', 'moustache'],
    armsDo: [{ to: [-52, 84] }, { to: [106, 150] }],
    holds: [undefined, at(crayoned, 16, -50, { turn: 6 })],
  }),
  seat: stool({ width: 96 }),
  desk: stack(
    cel(roundRect(-124, -62, 244, 70, 4), '#E8555A'),
    cel(roundRect(-136, -78, 266, 24, 8), C.red),
    at(words('老板', 32, { colour: '#FFFFFF' }), 0, -24),
  ),
  banner: poster(
    '#5B7FD0',
    'floor',
    [
      dinosaur(cel(polygon([-10, -166], [10, -166], [14, -110], [0, -92], [-14, -110]), C.red)),
      92,
      268,
      { scale: 0.78 },
    ],
    [
      stack(
        person({ age: 'child', outfit: 'suit', hair: 'spiky', mood: 'talk', pose: 'phone' }),
        prop('banana', 60, { x: 48, y: -200, turn: 30 }),
      ),
      222,
      236,
      { scale: 0.84 },
    ],
  ),
  men1: doors(false),
  men2: doors(true),
  31: stack(kid_({ hair: 'spiky', mood: 'talk', pose: 'phone' }), prop('banana', 44, { x: 38, y: -52, turn: 30 })),
  32: stack(
    line(roundRect(-28, -76, 56, 24, 4), '#E0453A', 4, { dash: '7 6' }),
    [C.yellow, C.blue, C.green].map((colour, i) => cel(roundRect(-30, i * 26 - 48, 60, 25, 4), colour, { line: 4 })),
    at(words('打卡', 22, { colour: '#FFFFFF' }), 0, -8),
  ),
  33: prop('teddy-bear', 84),
  block: cel(roundRect(-34, -15, 68, 30, 4), C.red, { line: 4 }),
  punched: cel(roundRect(-30, -12, 60, 25, 4), C.red, { line: 4 }),
  34: stack(
    prop('potato', 62, { turn: 40 }),
    cel(ellipse(-26, 26, 18), '#FFFFFF', { line: 3 }),
    at(words('准', 22, { colour: '#E0453A' }), -26, 34),
  ),
  35: stack(
    note([], { width: 112, height: 92 }),
    cel(roundRect(-50, -42, 100, 84, 3), '#FFFFFF'),
    prop('automobile', 46, { y: -10, line: 3 }),
    at(words('一百万', 20, { colour: '#E0453A' }), 0, 32),
  ),
  36: stack(
    cel(ellipse(0, 24, 50, 13), '#FFFFFF', { shade: '#D9D3EC' }),
    prop('cookie', 46, { x: -14 }),
    prop('cookie', 40, { x: 24, y: 8 }),
  ),
  37: stack(
    cel(roundRect(-60, -38, 120, 76, 10), C.teal),
    cel(roundRect(-50, -28, 74, 56, 6), '#43304A', { inside: fill(ellipse(-13, 6, 30, 18), '#FFE08A') }),
    fill([ellipse(40, -16, 6), ellipse(40, 4, 6), ellipse(40, 22, 6)].join(''), '#FFFFFF'),
  ),
  /** Signed and sealed with a potato. */
  approved: at(stack(line(ellipse(0, 0, 24), '#E0453A', 6), at(words('准', 30, { colour: '#E0453A' }), 0, 1)), 0, 0, {
    turn: -14,
  }),
  awake: stack(
    deskOfHers,
    at(centred(headOf({ age: 'child', hair: 'bob', sex: 'f', mood: 'love' })), 0, -40, { scale: 0.8 }),
  ),
  38: stack(
    deskOfHers,
    at(centred(headOf({ age: 'child', hair: 'bob', sex: 'f', mood: 'sleep' })), 0, -20, { turn: 74, scale: 0.8 }),
  ),
  39: kid_({ hair: 'crew', mood: 'doubt', wears: ['glasses'], look: 1, shows: plan }),
  40: stack(
    kid_({
      hair: 'twin',
      sex: 'f',
      mood: 'talk',
      pose: 'phone',
      armsDo: [{ to: 'belly' }, undefined],
      holds: [undefined, prop('telephone-receiver', 40, { turn: 70 })],
    }),
    prop('baby', 50, { x: -6, y: 14 }),
  ),
  41: stack(
    [
      [-36, -24],
      [14, -30],
      [-14, 14],
      [38, 10],
    ].map(([x = 0, y = 0], i) => at(note(['急'], { width: 46, height: 46, turn: i * 5 - 8 }), x, y)),
  ),
  42: stack(
    at(
      person({
        hair: 'short',
        outfit: 'suit',
        mood: 'shock',
        holds: [prop('briefcase', 60)],
        pose: 'hold',
        shadow: false,
      }),
      -36,
      160,
      { scale: 0.72 },
    ),
    at(person({ sex: 'f', hair: 'bob', outfit: 'shirt', mood: 'cry', pose: 'cover', shadow: false }), 40, 162, {
      scale: 0.72,
    }),
  ),
});
