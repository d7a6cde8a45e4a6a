/** An attic at midnight: an inventor short of twelve failures, and a landlady who came up because of the noise. */
import {
  at,
  C,
  carton,
  cel,
  type Drawing,
  ellipse,
  fill,
  guest,
  halfHidden,
  line,
  live,
  onFeet,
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
  shine,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the figure in the attic, the one at dinner and the one on the banner; each adds its
 * own mood, so a change of hair or outfit reaches them together.
 */
const INVENTOR: PersonOptions = { hair: 'curly', hairColour: 'blue', outfit: 'doctor', wears: ['glasses'] };
/** As large as one sees them in a dim attic. */
const large = (thing: Drawing) => at(thing, 0, 0, { scale: 1.22 });
/**
 * The water is a rectangle from -70 to 70, wider than the bowl, and counts on being cut off at the
 * outline.
 */
const bowl = cel('M-42,-26H42C60,6 38,38 0,38C-38,38 -60,6 -42,-26z', '#D6F3FF', {
  inside: fill('M-70,-10H70V50H-70z', '#7FC8E8'),
});
/**
 * The legs come first, so that the seat covers their upper ends.
 */
const stool = stack(
  rod('M-24,0L-32,38M24,0L32,38', '#C98A4E', 6, { line: 3.5 }),
  cel(roundRect(-38, -14, 76, 18, 7), '#E0AA6C'),
);
const pillow = cel('M-40,-22Q0,-32 40,-22Q48,0 40,24Q0,32 -40,24Q-48,0 -40,-22z', '#FFFFFF');
/**
 * One vane turned four times about the top of the stick. The remainder by 180 is 0 for 0 and 180
 * and 90 for the other two, so opposite vanes share a colour.
 */
const mill = stack(
  rod('M0,0V46', '#C98A4E', 5, { line: 3 }),
  [0, 90, 180, 270].map((turn) =>
    at(cel('M0,0L0,-38Q26,-34 22,-10z', turn % 180 ? C.yellow : C.red, { line: 4 }), 0, 0, { turn }),
  ),
);
/**
 * The pane is 8 smaller than the wood in both radii, which leaves an even rim. Find 9 lays a
 * small, flipped shortcake over the pane, so moving the lens from its centre means moving that
 * cake too.
 */
const glass = stack(
  line('M0,20V50', '#3D2436', 15),
  cel(ellipse(0, -8, 30, 36), '#C98A4E'),
  fill(ellipse(0, -8, 22, 28), '#D6F3FF'),
  line('M-10,-20L4,-30', '#FFFFFF', 6),
);
/**
 * The top runs from 14 to 28 and the legs start at 28, so the two meet without a gap.
 */
const table = stack(
  cel(roundRect(-50, 14, 100, 14, 5), '#C98A4E'),
  line('M-38,28V44M38,28V44', '#3D2436', 9),
  prop('steaming-bowl', 56, { y: -14 }),
);

/** What becomes of two things that were stuck together. */
const MADE = {
  1: large(
    stack(
      prop('shower', 60, { y: -26 }),
      prop('umbrella', 74, { y: 18 }),
      line('M-26,-8v10M0,-10v8M26,-8v10', '#7CC7E8', 5),
    ),
  ),
  2: large(
    stack(
      prop('skateboard', 84, { y: 26 }),
      prop('alarm-clock', 62, { y: -18 }),
      line('M-52,-20h-18M-52,0h-24', '#FFFFFF', 5),
    ),
  ),
  3: large(
    stack(
      bowl,
      prop('tropical-fish', 40, { x: -14, y: 14, line: 3 }),
      prop('light-bulb', 52, { x: 14, y: -20, turn: 180 }),
    ),
  ),
  4: large(stack(prop('coat', 84), prop('guitar', 62, { x: 20, y: 10 }))),
  5: large(stack(prop('balloon', 68, { y: -34 }), prop('lunch-box', 64, { y: 28 }))),
  6: large(stack(prop('magnet', 62, { y: -28, turn: 180 }), prop('thong-sandal', 62, { y: 22, turn: 180 }))),
  7: large(stack(prop('potted-plant', 78, { y: 10 }), prop('loudspeaker', 56, { x: 6, y: -32 }))),
  8: large(stack(prop('tear-off-monday', 74, { y: 8 }), at(mill, 18, -24, { scale: 0.8 }))),
  9: large(
    stack(
      prop('shortcake', 60, { x: -26, y: 12 }),
      at(glass, 30, 0),
      prop('shortcake', 30, { x: 30, y: -6, flip: true, line: 3 }),
    ),
  ),
  10: large(stack(at(pillow, 0, 18), prop('rescue-workers-helmet', 66, { y: -18 }))),
  11: large(stack(prop('television', 74, { y: 12 }), prop('fishing-pole', 70, { x: 20, y: -20 }))),
  12: large(stack(table, at(stool, 40, 18, { scale: 0.8 }), prop('chopsticks', 40, { x: -34, y: -20 }))),
} as const;

/** On a cord from the beam; the hook holds it up there. */
const hung = (thing: Drawing) => {
  // The cord starts 14 inside the upper edge of the thing and is stacked beneath it, which hides
  // the knot. It ends at -96: the scene hangs the parts at y 262, and 262 - 96 gives 166, just
  // where the hooks of the background begin.
  const top = thing.y;
  return stack(rod(path`M0,${top + 14}V-96`, '#E8C08A', 2.5, { line: 1.75 }), thing);
};
/**
 * Enlarged first and set on its feet afterwards, so that the foot is that of the enlarged drawing.
 * The bases use it directly or by way of tagged.
 */
const stands = (thing: Drawing) => onFeet(large(thing));
/** Later on he has no words left, and has drawn what is to go wrong. */
const tagged = (thing: Drawing, sign: Drawing, x = 0, y = 40) =>
  stack(
    stands(thing),
    at(stack(cel(roundRect(-32, -25, 64, 50, 6), '#FFF3D0', { line: 4 }), sign), x, y, { turn: -4 }),
  );
const tune = stack(
  line('M-12,12V-14L14,-18V8', '#E0304A', 5),
  fill(ellipse(-17, 12, 7, 5) + ellipse(9, 8, 7, 5), '#E0304A'),
);
const chatter = at(words('哇啦', 25, { colour: '#E0304A' }), 0, 0);
const snore = at(words('Zzz', 28, { colour: '#4F6FD0' }), 0, 0);
/**
 * Two heads with shoulders, 28 apart, drawn for the sign on the table.
 */
const two = stack(
  [-14, 14].map((x) =>
    stack(fill(ellipse(x, -9, 7), '#4F6FD0'), fill(path`M${x - 11},16q0,-16 11,-16q11,0 11,16z`, '#4F6FD0')),
  ),
);
/**
 * An empty first value prints the bare word, trimmed and moved 24 to the left, which makes room
 * for the number that the scene lays over it as its tally label. With 99 the number is part of the
 * text and the line stays centred.
 */
const score = (failed: number | '', worked: number) =>
  stack(
    cel(roundRect(-92, -56, 184, 112, 8), '#C98A4E'),
    cel(roundRect(-80, -44, 160, 88, 4), '#3F7F68', { line: 3 }),
    at(words(`失败 ${failed}`.trim(), 34, { colour: '#FFF3D0' }), failed ? 0 : -24, -20),
    at(words(`成功 ${worked}`, 34, { colour: '#FFD0DC' }), 0, 20),
  );
/** The gable: two slopes, a beam with four hooks, thunder behind the round window. */
const gable = (floor: number) =>
  stack(
    fill('M0,-900H1000V1750H0z', '#6A5AA0'),
    fill(path`M120,${floor}V260L500,-40L880,260V${floor}z`, '#8F7FC4'),
    Array.from({ length: 9 }, (_, i) => line(path`M${160 + i * 85},-40V${floor}`, '#8272B6', 4)),
    cel('M-60,420L500,-60L1060,420V330L500,-160L-60,330z', '#9A6238'),
    fill(path`M0,${floor}H1000V1750H0z`, '#B57A4A'),
    line(
      path`M0,${floor}H1000M0,${floor + 56}H1000M0,${floor + 120}H1000M0,${floor + 190}H1000M0,${floor + 270}H1000`,
      '#9A6238',
      5,
    ),
  );
const bolt = cel('M0,-34L-20,6H-4L-12,36L20,-8H4L14,-34z', '#FFE27A', { line: 3 });
/**
 * The bolt is stacked after the dark pane and before the bars, which puts the lightning behind the
 * window cross.
 */
const porthole = stack(
  cel(ellipse(0, 0, 62), '#C9B8F0'),
  cel(ellipse(0, 0, 48), '#2F3B7C', { line: 3 }),
  bolt,
  line('M0,-48V48M-48,0H48', '#C9B8F0', 6),
);
/** The bench, with a shelf for whatever has failed and the score in its middle. */
const bench = stack(
  cel(roundRect(-330, 0, 660, 216, 4), '#B57A4A', { shade: '#8F5C36' }),
  fill(roundRect(-318, 28, 246, 88, 4) + roundRect(-318, 128, 246, 82, 4), '#4A3460'),
  line('M-318,116H-72', '#E0AA6C', 12),
  cel(roundRect(-344, -12, 688, 34, 6), '#E0AA6C', { inside: line('M-300,6H-120M-60,2H140M190,8H300', '#C98A4E', 4) }),
  at(score('', 0), 12, 78, { scale: 0.86 }),
);
/**
 * The lid ends at -8, where the opening begins, so the two read as one hatch standing open.
 */
const hatch = stack(
  cel('M-118,-8L-96,-150H116L136,-8z', '#C98A4E', { inside: line('M-90,-100H110M-100,-54H120', '#A86E3C', 5) }),
  cel('M-124,-8H140L152,34H-136z', '#3A2A50'),
);
/** The bulb hangs in the water, on its own cord. */
const moonlight = stack(
  line('M0,-140V-52', '#3D2436', 5),
  bowl,
  prop('tropical-fish', 38, { x: -20, y: 14, line: 3 }),
  prop('light-bulb', 58, { y: -24, turn: 180 }),
);
/** Full to the rim, and nobody has left a spoon in it. Origin below its middle. */
const noodles = stack(
  cel('M-84,-76H84Q78,-6 30,0H-30Q-78,-6 -84,-76z', '#FFFFFF', { inside: line('M-90,-54H90', C.red, 8) }),
  cel(ellipse(0, -78, 84, 22), '#F6C766', {
    inside: line('M-70,-78q20,-14 40,0t40,0t40,0M-56,-68q18,-10 36,0t36,0t36,0', '#FFE9A8', 6),
  }),
  cel(ellipse(34, -82, 22, 10), '#FFFFFF', { line: 3, inside: fill(ellipse(34, -82, 10, 5), '#FF9F43') }),
);
/**
 * The legs start at 10 and the top reaches down to 26, so 16 of each leg is covered and no joint
 * shows.
 */
const dinnerTable = stack(
  [-1, 1].map((side) => cel(roundRect(side * 150 - 12, 10, 24, 250, 5), '#A86E3C')),
  cel(roundRect(-220, -18, 440, 44, 16), '#E0AA6C'),
);

/**
 * The keys are what the scene asks for by name: base, part and kept, each followed by a pair's id,
 * and the bare id for the joined thing. Each entry of MADE goes in twice, as the find itself and
 * as the kept copy, so one change alters both. The hook positions here repeat HOOKS in the scene
 * and must move with them, or the cords end beside the hooks. The score at dinner is written out
 * as 99 and 1, matching the value at which the tally stops.
 */
export default pictures('f22393', {
  bg: ownScene(
    gable(520),
    at(porthole, 500, 78),
    cel(roundRect(80, 140, 840, 30, 6), '#B57A4A'),
    [236, 380, 620, 764].map((x) => line(path`M${x},166v12q0,12 10,10`, '#3D2436', 7)),
    at(shine(300, '#FFE6A0'), 490, 400),
  ),
  bench,
  zhenXing: guest('甄行', { ...INVENTOR, mood: 'happy', pose: 'hips' }),
  hatch,
  landlady: halfHidden(live('landlady', { outfit: 'pyjamas', mood: 'doubt', pose: 'crossed', look: -1 }), 150),
  glue: stack(
    cel('M-20,-60H20L24,0H-24z', '#FFFFFF'),
    cel('M-10,-60L0,-92L10,-60z', C.red),
    at(words('胶', 26, { colour: '#E0304A' }), 0, -28),
  ),
  manual: stack(cel(roundRect(-42, -54, 84, 54, 4), C.blue), at(words('说明书', 24, { colour: '#FFFFFF' }), 0, -28)),
  base1: stands(
    stack(
      rod('M30,-104H46V-20', '#B9BFD2', 7, { line: 3.5 }),
      carton({ width: 84, height: 40 }),
      prop('shower', 76, { y: -74 }),
    ),
  ),
  base2: stands(prop('skateboard', 84)),
  base3: stands(stack(bowl, prop('tropical-fish', 44, { y: 8, line: 3 }))),
  base4: tagged(prop('coat', 80), tune),
  base5: stands(prop('lunch-box', 78)),
  base6: stands(prop('thong-sandal', 68)),
  base7: tagged(prop('potted-plant', 80), chatter),
  base8: stands(prop('tear-off-monday', 74)),
  base9: stands(prop('shortcake', 76)),
  base10: tagged(prop('rescue-workers-helmet', 76), snore, 66, -62),
  base11: stands(prop('television', 80)),
  base12: tagged(table, two),
  part1: hung(large(prop('umbrella', 80))),
  part2: hung(large(prop('alarm-clock', 68))),
  part3: hung(at(large(prop('light-bulb', 68)), 0, 0, { turn: 180 })),
  part4: hung(large(prop('guitar', 84))),
  part5: hung(large(prop('balloon', 90))),
  part6: hung(large(prop('magnet', 68))),
  part7: hung(large(prop('loudspeaker', 70))),
  part8: hung(large(mill)),
  part9: hung(large(glass)),
  part10: hung(large(pillow)),
  part11: hung(large(prop('fishing-pole', 80))),
  part12: hung(large(stool)),
  ...MADE,
  ...Object.fromEntries(Object.entries(MADE).map(([id, made]) => [`kept${id}`, made])),

  /** All that failed serves dinner, and the only thing that worked sits down to it. */
  dinner: ownScreen(
    at(gable(600), 0, 420),
    fill(ellipse(500, 620, 190), '#FFF2B0', { opacity: 0.25 }),
    fill(ellipse(500, 620, 120), '#FFF2B0', { opacity: 0.35 }),
    at(moonlight, 500, 610, { scale: 1.6 }),
    at(score(99, 1), 250, 640, { scale: 1 }),
  ),
  table: stack(dinnerTable, at(noodles, 0, -16)),
  /** One noodle, two ends. */
  noodle: rod('M-108,0Q0,70 108,0', '#FFE08A', 9, { line: 4 }),
  shares: guest('甄行', {
    ...INVENTOR,
    mood: 'shock',
    side: 'right',
    armsDo: [undefined, { to: [120, 196] }],
    holds: [undefined, prop('chopsticks', 80)],
  }),
  eats: live('landlady', {
    outfit: 'pyjamas',
    mood: 'happy',
    side: 'left',
    armsDo: [{ to: [-120, 196] }, undefined],
    holds: [prop('chopsticks', 80, { flip: true }), undefined],
  }),
  banner: poster(
    '#7A6AC9',
    'rays',
    [person({ ...INVENTOR, mood: 'happy', pose: 'cheer', shadow: false }), 110, 230, { scale: 0.56 }],
    [
      stack(bowl, prop('tropical-fish', 44, { y: 8, line: 3 }), prop('light-bulb', 60, { y: -48 })),
      224,
      110,
      { scale: 1.1 },
    ],
  ),
});
