/** A gym in a cellar, seen by whoever stands on the treadmill. Machines are empty until the housework comes, and the neighbours with it. */
import {
  anchors,
  armchair,
  at,
  C,
  card,
  cel,
  centred,
  crock,
  type Drawing,
  ellipse,
  fill,
  framed,
  graded,
  guest,
  INK,
  LOOKS,
  line,
  live,
  mix,
  note,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  prop,
  quilt,
  rod,
  roundRect,
  stack,
  WOOD,
  words,
} from '../../../../kit/index.ts';

const STEEL = '#AEB8D4';
const IRON = '#5A5570';
/**
 * The point is the upper left corner, whereas disc takes its middle. A pair meant to be symmetric
 * therefore needs uneven numbers, such as -128 and 108 for a width of 20.
 */
const block = (x: number, y: number, w: number, h: number, colour: string, radius = 6) =>
  cel(roundRect(x, y, w, h, radius), colour, { line: 4 });
/**
 * One radius serves both directions, so this is a true circle around x, y.
 */
const disc = (x: number, y: number, r: number, colour: string) => cel(ellipse(x, y, r), colour, { line: 4 });
/** Somebody at work, small enough for a machine. */
const who = (look: PersonOptions, x: number, y: number, scale = 0.45) =>
  at(person({ shadow: false, ...look }), x, y, { scale });
/** All machines have their middle where the housework goes. */
const machine = (...parts: Parameters<typeof stack>) => framed(stack(...parts), -160, -200, 320, 400);

/**
 * A single noodle along any path. Everything made of noodles uses it, here, on the belt and in the
 * bowl, so they all keep one colour and thickness.
 */
const strand = (way: string) => rod(way, '#FFE9B8', 9, { line: 3 });
/**
 * One strand for every 15 units of width: 96 gives 6 strands, from x -41 to 34. They bend left and
 * right in turn. The extra length runs through 0, 27, 18 and 9, so the ends hang unevenly without
 * any chance being involved, and the picture is the same on each drawing.
 */
const noodles = (wide: number, long: number) =>
  stack(
    Array.from({ length: Math.round(wide / 15) }, (_, i) =>
      strand(path`M${7 - wide / 2 + i * 15},-10q${i % 2 ? 5 : -5},${long / 2} 0,${long + ((i * 7) % 4) * 9}`),
    ),
  );
/**
 * The strands start at y -10 and are moved up by 30, which brings their upper ends to -40, just
 * where the stick lies. The stick comes last and hides them.
 */
const bundle = stack(at(noodles(96, 84), 0, -30), rod('M-56,-40H56', WOOD.rail, 8));
/**
 * They grow by 4 from left to right, 76, 80, 84, and lean apart by one unit. The last curve of
 * each path takes back exactly what the second one added, so the outline meets its start.
 */
const sausages = stack(
  [-36, 0, 36].map((x, i) =>
    cel(
      path`M${x - 12},0q12,-10 24,0q6,40 ${i - 1},${76 + i * 4}q-12,10 -24,0q-6,-36 ${1 - i},${-76 - i * 4}z`,
      '#A83A32',
      { inside: line(path`M${x - 9},24l16,7M${x - 9},48l16,7`, '#E8A08A', 5) },
    ),
  ),
);
/**
 * Used at three sizes: 0.72 as the piece, 1.15 on the ball and 0.8 on the belt of the ending.
 */
const dough = cel('M-62,30Q-82,-10 -40,-24Q-24,-60 14,-46Q64,-54 62,-10Q84,26 46,34Q0,46 -62,30z', '#FFF3DC', {
  inside: line('M-30,6q14,10 28,0M14,-18q12,8 26,2', '#E8D2AC', 6),
});
/**
 * The roll ends at x 46, which is the middle of the round end. That end has to come after the roll
 * to cover its edge, and the spiral after both.
 */
const carpet = stack(
  cel(roundRect(-54, -26, 100, 52, 6), C.red, { inside: line('M-60,-12H60M-60,12H60', '#FFD9A0', 7) }),
  disc(46, 0, 26, C.red),
  line('M46,-14a14,14 0 1 0 14,14a8,8 0 1 0 -9,7', INK, 4),
);
/**
 * The hem goes back from right to left in four waves of a quarter width each; every "t" mirrors
 * the bend before it, so they swing down and up in turn. The sides shift by 4 and shift back. With
 * a width of 84 the pen goes from 42 to 46, along the hem to -38, and up to -42 where it began.
 * Changing one offset alone would leave the outline skewed.
 */
const curtain = (wide: number, long: number) =>
  cel(
    path`M${-wide / 2},0H${wide / 2}q-6,${long / 2} 4,${long}q${-wide / 8},12 ${-wide / 4},0t${-wide / 4},0t${-wide / 4},0t${-wide / 4},0q10,${-long / 2} -4,${-long}z`,
    '#FFB08A',
    {
      inside: line(
        [-0.28, -0.02, 0.24].map((x) => path`M${x * wide},-4q8,${long / 2} 0,${long + 8}`).join(''),
        '#E58A66',
        6,
      ),
    },
  );
/**
 * The coloured rim is drawn around zero and then moved, the white is drawn at the spot directly,
 * so both share one middle.
 */
const slice = (x: number, y: number) =>
  stack(at(cel(ellipse(0, 0, 20, 12), '#FF9CC0', { line: 4 }), x, y), fill(ellipse(x, y, 14, 8), '#FFFFFF'));
const garlic = stack(
  line('M0,-44V34', '#C9A86A', 6),
  prop('garlic', 44, { y: -16 }),
  prop('garlic', 44, { x: -18, y: 20 }),
  prop('garlic', 44, { x: 18, y: 20 }),
);
/**
 * Nine beans in two rows. The first five lie at y -16 and cover the rim; the other four start
 * again at x -30, so the heap is higher on the left.
 */
const beans = stack(
  cel('M-40,-14H40L30,34H-30z', '#D9A066', { inside: line('M-44,4H44M-40,20H40', '#B97F45', 5) }),
  Array.from({ length: 9 }, (_, i) => disc(-30 + (i % 5) * 15, i < 5 ? -16 : -27, 9, '#F2D27A')),
);

/**
 * Kept apart from MACHINES because the same options are both measured for the seat and drawn on
 * the bicycle. Another pose here moves the lap and the figure together.
 */
const RIDER: PersonOptions = {
  ...LOOKS.grandpa,
  mood: 'laugh',
  side: 'right',
  pose: 'sit',
  armsDo: [undefined, { to: [170, 190] }],
};
/**
 * The lap is measured upwards from the figure's own zero, while drawings count downwards, hence
 * the minus for x and the plus for y where it is used. Subtracting it at the figure's scale brings
 * the lap to -30, -6, on the saddle whose middle is at x -30. The 0.44 stands there three times
 * and has to stay the same in all of them.
 */
const seat = anchors(RIDER).lap;

/** Bare, and as soon as the housework is there. */
const MACHINES: Readonly<Record<number, readonly [bare: Drawing, used: Drawing]>> = {
  2: [
    stack(
      rod('M-44,34H44', IRON, 12),
      [-62, 40].map((x) =>
        stack(block(x, 0, 22, 68, '#6E678F'), block(x < 0 ? x - 16 : x + 22, 10, 16, 48, '#6E678F')),
      ),
    ),
    stack(
      centred(crock(104)),
      rod('M-40,-64H40', IRON, 12),
      [-62, 40].map((x) =>
        stack(block(x, -98, 22, 68, '#6E678F'), block(x < 0 ? x - 16 : x + 22, -88, 16, 48, '#6E678F')),
      ),
    ),
  ],
  3: [rod('M-64,-86V0H64V-86', STEEL, 11), stack(rod('M-64,-86V0H64V-86', STEEL, 11), at(sausages, 0, 4))],
  4: [
    stack(
      block(-44, 92, 88, 20, IRON),
      rod('M0,92V60', STEEL, 12),
      cel(roundRect(-32, -74, 64, 142, 26), C.red),
      line('M-30,-34H30M-30,26H30', '#C23A4C', 6),
    ),
    stack(
      block(-44, 92, 88, 20, IRON),
      rod('M0,92V60', STEEL, 12),
      cel(roundRect(-44, -80, 88, 152, 24), '#FFC0CF', {
        inside: stack(line('M-50,-44H50M-50,-6H50M-50,32H50', '#FFFFFF', 10), line('M8,-90V90', '#E58AA4', 5)),
      }),
      who(
        { ...LOOKS.grandma, mood: 'angry', side: 'left', armsDo: [undefined, { to: [-84, 256] }], gloves: C.red },
        92,
        108,
        0.46,
      ),
      prop('dashing-away', 42, { x: -62, y: -64 }),
    ),
  ],
  5: [disc(0, 52, 60, C.pink), stack(cel(ellipse(0, 58, 68, 54), C.pink), at(dough, 0, -2, { scale: 1.15 }))],
  6: [
    stack(
      rod('M-128,44H96', STEEL, 9),
      disc(112, 24, 40, IRON),
      disc(112, 24, 14, STEEL),
      block(-74, 20, 50, 18, C.red),
    ),
    stack(
      cel(roundRect(-136, 34, 270, 26, 8), C.red, { inside: line('M-140,42H140M-140,52H140', '#FFD9A0', 4) }),
      disc(112, 20, 42, C.red),
      line('M112,-2a22,22 0 1 0 22,22a13,13 0 1 0 -14,12', INK, 5),
      who(
        {
          ...LOOKS.duanAn,
          mood: 'dizzy',
          side: 'right',
          pose: 'sit',
          armsDo: [undefined, { to: [150, 150] }],
          holds: [undefined, at(prop('broom', 150), 20, 30, { turn: -60 })],
        },
        -62,
        48,
        0.46,
      ),
    ),
  ],
  7: [
    bicycle(),
    stack(who(RIDER, -30 - seat[0] * 0.44, -6 + seat[1] * 0.44, 0.44), bicycle(), at(beans, 70, -40, { scale: 0.8 })),
  ],
  8: [
    trampoline(),
    stack(
      trampoline(),
      who(
        { age: 'child', hair: 'spiky', outfit: 'kid', mood: 'laugh', pose: 'cheer', legsDo: ['squat', 'squat'] },
        0,
        26,
        0.46,
      ),
      at(pillow(96, '#BFE3FF'), 0, 40),
      prop('dashing-away', 36, { x: 78, y: 10 }),
    ),
  ],
  9: [
    band(14),
    stack(
      band(34),
      [-34, 34].map((x, i) => prop('socks', 70, { x, y: 52 + i * 2 })),
    ),
  ],
  10: [barbell(), stack(curtain(196, 138), barbell())],
  11: [
    mat(),
    stack(
      mat(),
      [
        [-50, -4],
        [-6, -6],
        [38, -4],
        [-62, 16],
        [-18, 14],
        [26, 16],
        [62, 12],
      ].map(([x = 0, y = 0]) => slice(x, y)),
    ),
  ],
  12: [
    stepper(),
    stack(
      stepper(),
      who(
        {
          sex: 'f',
          hair: 'bun',
          colour: C.yellow,
          legs: '#FFFFFF',
          mood: 'happy',
          rolled: true,
          shoes: 'bare',
          armsDo: [{ to: [-110, 220] }, { to: [110, 220] }],
          legsDo: [{ to: [-44, 40] }, undefined],
        },
        0,
        72,
        0.46,
      ),
      cel('M-62,44H62L50,98H-50z', '#C98A4E', { inside: line('M-70,60H70M-70,80H70', WOOD.dark, 5) }),
      Array.from({ length: 7 }, (_, i) => disc(-48 + i * 16, 42 - (i % 2) * 8, 11, C.purple)),
    ),
  ],
  13: [
    rings(),
    stack(
      rings(),
      [-34, 34].map((x) => at(garlic, x, 34, { scale: 0.72 })),
    ),
  ],
  14: [scales(-60), stack(scales(100), prop('leafy-green', 104, { y: -34 }))],
  15: [pouf(), stack(pouf(), prop('cat', 92, { y: -44 }))],
};
/**
 * This and the machines below are function declarations, because MACHINES calls them further up
 * while the module is still loading. An arrow function in a const would not exist yet at that
 * moment. The colours and helpers they use must stay above MACHINES for the same reason.
 */
function bicycle() {
  return stack(
    rod('M-50,96H60', IRON, 10),
    rod('M-18,92L-30,6M-24,40L46,30M46,92L38,-30H60', STEEL, 9),
    disc(50, 62, 36, C.orange),
    disc(50, 62, 12, '#FFE3B0'),
    block(-56, -8, 52, 16, IRON, 8),
  );
}
/**
 * The legs begin inside the rim, so the rim has to be drawn after them to hide their upper ends.
 */
function trampoline() {
  return stack(
    rod('M-66,66V98M66,66V98M0,76V106', STEEL, 9),
    cel(ellipse(0, 60, 90, 24), C.blue),
    fill(ellipse(0, 57, 68, 14), '#4F4A6E'),
  );
}
/**
 * The control point lies at twice the sag, and a curve of this kind passes half way to it: the
 * middle comes to sag - 10. Empty, with 14, that is y 4; with the socks on it, with 34, it is y
 * 24.
 */
function band(sag: number) {
  return stack(
    rod(path`M-74,-20Q0,${sag * 2} 74,-20`, C.yellow, 7),
    disc(-74, -20, 12, C.red),
    disc(74, -20, 12, C.red),
  );
}
/**
 * The weights cover x -128 to -108 and 108 to 128. The curtain is 196 wide and so fits between
 * them with 10 to spare on either side; the bar is drawn after it and covers its upper edge.
 */
function barbell() {
  return stack(
    rod('M-92,-14V4M92,-14V4', IRON, 6),
    rod('M-122,0H122', STEEL, 9),
    [-128, 108].map((x) => block(x, -32, 20, 64, '#6E678F')),
  );
}
/**
 * The far edge is 156 long and the near one 200, so it appears to lie flat on the floor.
 */
function mat() {
  return cel('M-100,34L-74,-20H82L100,34z', C.purple, { inside: line('M-70,26L-52,-12M70,26L58,-12', '#BBA0FF', 5) });
}
/**
 * One pedal is 14 higher than the other, as if somebody had just stepped off. The foot bar comes
 * last and runs in front of both uprights.
 */
function stepper() {
  return stack(
    rod('M-52,100L-46,-34H-62M52,100L46,-34H62', STEEL, 9),
    block(-50, 84, 44, 18, IRON),
    block(6, 70, 44, 18, IRON),
    rod('M-62,104H62', IRON, 10),
  );
}
/**
 * The straps end at y -20, the top of rings with a radius of 20. The garlic hangs at the same x,
 * 34 to either side, so the three belong together.
 */
function rings() {
  return stack(
    rod('M-34,-130V-20M34,-130V-20', C.red, 3, { line: 3 }),
    rod(ellipse(-34, 0, 20) + ellipse(34, 0, 20), '#D9965A', 7),
  );
}
/**
 * The needle is turned around its own foot before it is moved onto the dial. Empty it stands at
 * -60, loaded at 100, which is on the other side of upright. It is 10 long and its foot is 2 below
 * the middle of the dial, so it stays within the radius of 15 at any angle.
 */
function scales(weight: number) {
  return stack(
    cel('M-66,30L-52,8H52L66,30z', '#C7D0F2', { line: 4 }),
    block(-70, 30, 140, 36, '#8E9BD0'),
    disc(0, 48, 15, '#F7F9FF'),
    at(line('M0,0V-10', C.red, 5), 0, 50, { turn: weight }),
  );
}
/**
 * Its top edge is at y -8, and the cat is placed above that at -44.
 */
function pouf() {
  return cel(roundRect(-46, -8, 92, 50, 16), '#7A5CC9', { inside: line('M-50,10H50', '#5F45A6', 5) });
}

/** The bar before us, and what hangs over it. */
const treadmill = (busy: boolean) =>
  framed(
    stack(
      rod('M-392,262L-352,18Q-346,0 -326,0H326Q346,0 352,18L392,262', '#6E678F', 22),
      busy && [at(noodles(228, 186), -216, -4), at(noodles(228, 186), 216, -4), at(noodles(200, 92), 0, 20)],
      busy && rod('M-326,0H326', '#6E678F', 14),
      cel(roundRect(-104, -34, 208, 74, 14), '#3F3A58'),
      cel(roundRect(-88, -22, 176, 50, 8), busy ? C.green : '#7FD8CF', { line: 4 }),
      at(words(busy ? '面 5公里' : '人 0公里', 32), 0, 4),
    ),
    -410,
    -290,
    820,
    580,
  );

const BRICK = '#D8B79A';
/**
 * Where wall meets floor, on a screen 1000 wide and 1750 high. The rows of bricks are counted
 * upwards from here and the floor lines start here, so moving it moves both; the pipe and the
 * window have heights of their own.
 */
const FLOOR = 766;
/**
 * The wall is one long path: 13 rows of 44, with the joints of every second row shifted by half a
 * brick. The floor lines spread out from x 500 to give depth: the one for 120 runs from 500 - 380
 * * 0.8 = 196 at the wall to 500 - 380 * 2.2 = -336 in front, and the middle one stays upright.
 * Whatever is passed in is painted last and lies over wall and floor.
 */
const gym = (...before: Drawing[]) =>
  ownScreen(
    BRICK,
    line(
      Array.from({ length: 13 }, (_, row) =>
        path`M0,${FLOOR - row * 44}H1000`.concat(
          Array.from({ length: 11 }, (_, i) => path`M${i * 100 + (row % 2) * 50},${FLOOR - row * 44}v-44`).join(''),
        ),
      ).join(''),
      mix(BRICK, '#9A6A50', 0.22),
      4,
    ),
    // A pipe under the ceiling carries what hangs.
    rod('M-10,428H1010', '#8F7A6A', 18),
    // Through the cellar window one sees who goes by.
    cel(roundRect(358, 480, 196, 124, 8), '#BFE6F7', {
      inside: stack(
        fill('M340,578H580V620H340z', '#A9B38A'),
        // She walks her dog.
        rod('M396,466L384,568M416,466L436,562', '#5B6CB0', 18),
        cel('M370,562h26q12,0 12,17h-38zM426,558h26q12,0 12,17h-38z', '#8A4B2A', { line: 4 }),
        prop('dog', 84, { x: 504, y: 548, flip: true }),
      ),
    }),
    fill(path`M0,${FLOOR}H1000V1750H0z`, '#7FA6A0'),
    line(path`M0,${FLOOR}H1000`, INK, 6),
    line(
      [120, 300, 500, 700, 880]
        .map((x) => path`M${500 + (x - 500) * 0.8},${FLOOR}L${500 + (x - 500) * 2.2},1350`)
        .join(''),
      '#6C938D',
      5,
    ),
    before,
  );

/**
 * What all appearances of the coach have in common. Each spreads this first and then sets its own
 * mood or pose; as the kneader he also changes outfit and colour.
 */
const coach: PersonOptions = { strong: true, hair: 'crew', outfit: 'vest', colour: C.blue, legs: '#43405E' };
/**
 * Turns each machine into two pictures of the same frame, bare and in use, so the housework
 * appears without the machine moving. Keys from Object.entries are strings, hence the comparison
 * with '5', the one machine that is left in its plain colours. The treadmill is not in here,
 * because it needs a wider frame.
 */
const pages = Object.entries(MACHINES).flatMap(([id, [bare, used]]) => [
  // Whatever nobody uses has gathered dust.
  [`${id}place`, machine(id === '5' ? bare : graded(bare, '#FFFFFF', '#C9BDB4', 0.16))],
  [`${id}new`, machine(used)],
]);

/**
 * A plain number is the piece that is dragged, "place" its machine before and "new" the same
 * machine afterwards. The treadmill's two are added by hand below the pages. The puzzle and the
 * ending share the room from gym, but just the first has the belt under our feet, so the ending
 * can show its own from the side. Its screen repeats the words of the busy treadmill and has to
 * change along with them.
 */
export default pictures('f22826', {
  bg: gym(
    // The belt under our feet.
    cel('M172,1100H828L960,1400H40z', '#4F4A6E'),
    line('M150,1170H850M120,1240H880M90,1310H910', '#5F5984', 6),
  ),
  coach: guest('健身教练', { ...coach, mood: 'angry', shows: note(['没人锻炼', '停业'], { width: 190, height: 130 }) }),
  hanging: guest('健身教练四', { ...coach, mood: 'scared', pose: 'hang', shadow: false }),
  // He has been in the dough.
  amazed: guest('健身教练三', { ...coach, mood: 'shock', armsDo: ['cheer', 'cheer'], wears: ['flour'] }),
  open: gym(),
  // He runs, and what he has kneaded runs along.
  kneader: guest('健身教练二', {
    ...coach,
    outfit: 'apron',
    colour: '#FFFFFF',
    mood: 'laugh',
    wears: ['chef', 'flour'],
    side: 'left',
    pose: 'run',
    shadow: false,
  }),
  belt: stack(
    cel(ellipse(0, 2, 270, 16), '#5F8A84', { line: 0 }),
    rod('M-196,-40L-236,-330H-170', '#6E678F', 20),
    cel(roundRect(-250, -400, 172, 78, 14), '#3F3A58'),
    cel(roundRect(-238, -390, 148, 56, 8), C.green, { line: 4 }),
    at(words('面 5公里', 30), -164, -361),
    cel(roundRect(-240, -72, 480, 66, 33), '#3F3A58'),
    [-206, 206].map((x) => disc(x, -39, 20, STEEL)),
    [0, 1, 2, 3].map((i) =>
      strand(path`M-206,${-76 + i * 7}H210Q${300 + i * 10},${-78 + i * 8} ${312 + i * 16},${-10}`),
    ),
    at(dough, -184, -96, { scale: 0.8 }),
  ),
  eater: live('landlady', {
    mood: 'smug',
    pose: 'sit',
    look: -1,
    armsDo: [undefined, { to: [40, 250], goes: 'over' }],
    holds: [
      undefined,
      stack(strand('M-26,16q-22,150 -6,262'), strand('M-10,20q-6,150 8,262'), prop('chopsticks', 100)),
    ],
  }),
  feast: stack(
    [-44, -22, 0, 22, 44].map((x) => strand(path`M${x - 10},-92q20,-26 40,0t20,10`)),
    cel('M-104,-88H104Q96,0 40,6H-40Q-96,0 -104,-88z', '#FFFFFF', { inside: line('M-110,-58H110', C.red, 11) }),
  ),
  menu: stack(
    cel(roundRect(-72, -80, 144, 160, 5), '#FFF6E3'),
    at(words('停业', 46), 0, -32),
    line('M-54,-30H54', C.red, 10),
    at(words('开饭', 58, { colour: '#E0304A' }), 0, 36),
  ),
  rack: cel(roundRect(-86, 0, 172, 14, 5), WOOD.rail, { line: 4 }),
  chair: armchair({ width: 190, colour: '#7A5CC9' }),
  landlady: live('landlady', { mood: 'smug', pose: 'sit', look: -1 }),
  ...Object.fromEntries(pages),
  '1place': treadmill(false),
  '1new': treadmill(true),
  1: centred(bundle),
  2: centred(crock(84)),
  3: centred(stack(sausages, rod('M-56,0H56', '#E8D5B5', 4))),
  4: centred(quilt(96)),
  5: centred(at(dough, 0, 0, { scale: 0.72 })),
  6: centred(carpet),
  7: centred(beans),
  8: centred(pillow(96, '#BFE3FF')),
  9: prop('socks', 86),
  10: centred(curtain(84, 90)),
  11: centred(stack(slice(-26, 8), slice(22, 10), slice(0, -12), slice(-44, -10), slice(42, -12))),
  12: prop('grapes', 84),
  13: centred(garlic),
  14: prop('leafy-green', 88),
  15: prop('cat', 84),
  banner: card.plain(
    card.ground('boards', '#B9D8C4'),
    [who({ ...coach, mood: 'shock' }, 0, 0, 0.72), 150, 318],
    [rod('M-10,24H310', '#6E678F', 15), 0, 0],
    [noodles(104, 150), 46, 28],
    [noodles(104, 150), 254, 28],
  ),
});
