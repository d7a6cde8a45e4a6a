/** The second-hand shop on the day grandpa minds it: everything still has work to do, or is having a rest. */
import {
  at,
  C,
  cage,
  cel,
  clipTo,
  clock,
  type Drawing,
  ellipse,
  fill,
  gradient,
  INK,
  LOOKS,
  line,
  live,
  ownScene,
  ownScreen,
  path,
  person,
  pictures,
  polygon,
  poster,
  prop,
  rod,
  roundRect,
  skyline,
  stack,
  stillCat,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/**
 * Size and outline are fixed here, so basin and fishing rod look mended from the same box.
 */
const plaster = (x: number, y: number, turn: number) => prop('adhesive-bandage', 34, { x, y, turn, line: 3 });

/**
 * Tapers from 16 to 10. It starts at -20, behind the seat, so the foot ends at length - 20: a
 * length of 84 reaches down to 64.
 */
const leg = (x: number, length: number) =>
  cel(polygon([x - 8, -20], [x + 8, -20], [x + 5, length - 20], [x - 5, length - 20]), WOOD.dark);
/**
 * The feet end at 64, 68 and 24, so the third leg is some 40 short. The seat comes last and hides
 * the tops of the legs.
 */
const bareStool = stack(
  leg(-36, 84),
  leg(2, 88),
  leg(36, 44),
  cel(ellipse(0, -26, 56, 17), '#D9824A', { inside: fill(ellipse(0, -30, 40, 9), '#E9A26A') }),
);
/**
 * The books come first and sit at the x of the short leg, which therefore stands in front of them.
 */
const stool = stack(prop('books', 44, { x: 36, y: 42 }), bareStool);
/**
 * The bell follows the box, so that its neck overlaps the lid by 4; the dark mouth goes on top of
 * both.
 */
const horn = stack(
  cel(roundRect(-46, 18, 92, 42, 8), '#A85A36', { inside: fill(roundRect(-36, 32, 72, 6, 3), '#7A4632') }),
  cel('M-8,22C-4,-8 -26,-24 -62,-46C-40,-96 18,-104 44,-74C22,-46 12,-12 8,22z', '#F6C24A'),
  fill('M-58,-48C-38,-88 14,-96 40,-74C10,-70 -30,-58 -58,-48z', '#9A5A2E'),
);
/**
 * The note is what tells that it is playing. Find 3 and the poster both use this version.
 */
const gramophone = stack(horn, prop('musical-note', 30, { x: 62, y: -86, line: 3 }));
/**
 * The water is 4 flatter than the rim and sits 3 lower, which leaves 7 of blue at the back and 1
 * at the front, as seen from above. Plasters come last, over the body.
 */
const basin = stack(
  cel('M-66,-16Q-56,34 -36,38H36Q56,34 66,-16z', '#FFFFFF', { shade: '#D9D3EC' }),
  cel(ellipse(0, -16, 66, 14), '#3F78C8', { inside: fill(ellipse(0, -13, 54, 10), '#DCEBFA') }),
  plaster(-30, 14, -20),
  plaster(6, 20, 30),
  plaster(38, 8, -50),
);
/**
 * The bow string is drawn first and passes behind the neck. The pegs run from -16 to 6 across a
 * neck 10 wide, so they stick out on the left.
 */
const erhu = stack(
  line('M10,-86C40,-70 -20,-40 26,-20C50,-6 10,10 30,24', '#F6F0E0', 3.5),
  cel(roundRect(-5, -104, 10, 150, 5), WOOD.dark),
  cel(roundRect(-16, -96, 22, 9, 4), WOOD.rail),
  cel(roundRect(-16, -78, 22, 9, 4), WOOD.rail),
  cel(polygon([-26, 42], [-14, 28], [14, 28], [26, 42], [26, 60], [14, 74], [-14, 74], [-26, 60]), '#C8643C'),
);
/**
 * Eleven places but ten keys: i = 6, the first of the lower row at -24, 24, stays empty. The upper
 * row runs from -30 to 30 and the lower is shifted by 6, so i = 7 lands at -12. Joined, they make
 * a single path for one fill.
 */
const keys = Array.from({ length: 11 }, (_, i) =>
  i === 6 ? '' : ellipse(-30 + (i % 6) * 12 + (i > 5 ? 6 : 0), i > 5 ? 24 : 12, 4),
).join('');
/**
 * The sheet reaches down to 4 and the machine starts at -6, so drawing the machine second tucks
 * the paper in.
 */
const typewriter = stack(
  cel(roundRect(-26, -54, 52, 58, 3), '#FFFFFF', {
    shade: '#D9D3EC',
    inside: line('M-16,-40h32M-16,-28h32M-16,-16h18', '#B9AFC6', 3),
  }),
  cel('M-52,40L-42,-6H42L52,40z', '#3FA79A', { inside: fill(keys, '#FFF6E3') }),
);
/**
 * The sand goes behind the glass, as a heap wider than its foot.
 */
const hourglass = stack(fill('M-44,44Q0,20 52,44z', '#F2C777'), prop('hourglass-not-done', 70));
/**
 * The line starts at 64, -60, exactly where the rod ends, and hangs 52 down to the fish. Move the
 * tip and both have to follow.
 */
const mendedRod = stack(
  rod('M-14,120C-10,20 -20,-60 30,-96C52,-110 66,-92 64,-60', '#C98A4E', 6, { line: 3.5 }),
  line('M64,-60v52', '#FFFFFF', 3),
  prop('fish', 34, { x: 64, y: 4, line: 3 }),
  plaster(-16, 10, 80),
);
/**
 * Both states have the same body, 168 by 200, so swapping one for the other on the same spot moves
 * nothing but the doors. Open wings reach out to 116 on either side; closed, there are knobs and a
 * snore.
 */
const cupboard = (open: boolean) =>
  stack(
    cel(roundRect(-84, -96, 168, 200, 10), '#B9744A', {
      inside: open ? fill(roundRect(-70, -80, 140, 168, 6), '#5A3550') : line('M0,-90v190', '#8A4F30', 5),
    }),
    open
      ? [
          cel(polygon([-84, -88], [-116, -74], [-116, 108], [-84, 96]), '#D08A58'),
          cel(polygon([84, -88], [116, -74], [116, 108], [84, 96]), '#D08A58'),
        ]
      : [
          cel(ellipse(-14, 6, 6), C.yellow, { line: 3 }),
          cel(ellipse(14, 6, 6), C.yellow, { line: 3 }),
          prop('zzz', 44, { x: 42, y: -50, line: 3 }),
        ],
  );
/** Off the night shift. */
const dog = stillCat('curl', { animal: 'dog', coat: '#E2B483', mood: 'sleep' });

/** The street as one sees it from the depth of the shop; whoever is inside reads the sign backwards. */
const street = (sunny: boolean) =>
  stack(
    fill('M-300,-170H300V170H-300z', gradient(sunny ? ['#8FD9F7', '#FFF3CF'] : ['#8C9BB5', '#B9C4D4'])),
    sunny && at(skyline(600, '#BFE0E6', 6, 0.9), -300, 110),
    fill('M-300,104H300V170H-300z', sunny ? '#F2DDB0' : '#7C88A2'),
    !sunny &&
      stack(
        line(
          Array.from({ length: 46 }, (_, i) => path`M${((i * 83) % 590) - 290},${((i * 57) % 300) - 160}l-7,26`).join(
            '',
          ),
          '#DDE8F5',
          4,
        ),
      ),
    sunny && at(words('旧货店', 62, { colour: '#FFFFFF', ink: '#8A4A3A', line: 5 }), -150, -112, { flip: true }),
  );
/**
 * The view is clipped to 600 by 340, so rain that starts beyond the pane cannot run over the
 * frame. Outline and middle bar follow the view, or it would cover them.
 */
const glazed = (inside: Drawing) =>
  stack(
    cel(roundRect(-322, -192, 644, 384, 12), WOOD.rail),
    clipTo(inside, roundRect(-300, -170, 600, 340, 4)),
    line(roundRect(-300, -170, 600, 340, 4), INK, 5),
    rod('M0,-170V170', WOOD.rail, 8, { line: 3.5 }),
  );
/**
 * Eleven stripes, 96 apart and 40 wide, end exactly at 1000. The slanting seams go 180 below the
 * floor line, which for walls(780, 600) is the lower edge of the picture.
 */
const walls = (height: number, floor: number) =>
  stack(
    fill(path`M0,0H1000V${height}H0z`, '#8E6A7E'),
    Array.from({ length: 11 }, (_, i) => fill(path`M${i * 96},0h40v${floor}h-40z`, '#876276')),
    fill(path`M0,${floor}H1000V${height}H0z`, '#A56F5C'),
    line(path`M0,${floor}H1000`, INK, 5),
    line(
      path`M0,${floor + 64}H1000M0,${floor + 134}H1000M180,${floor}l-90,180M400,${floor}l-30,180M610,${floor}l30,180M830,${floor}l90,180`,
      '#8C5A4A',
      5,
    ),
  );
/**
 * The label decides the ink: red on white, white on anything else. The test compares the text
 * '#FFFFFF' exactly, so white written in another way would get white letters.
 */
const tag = (text: string, colour = '#FFFFFF') =>
  stack(
    line('M0,-34V-14', INK, 5),
    cel(roundRect(-40, -16, 80, 40, 7), colour, { line: 4 }),
    at(words(text, 27, { colour: colour === '#FFFFFF' ? C.red : '#FFFFFF', width: 70 }), 0, 4),
  );
/**
 * Gets a colour of its own, and so white letters.
 */
const SOLD = tag('已售', C.red);

/**
 * `leg` and `books` are drawn in the stool's coordinates, not round their own middle, so they fit
 * under the short leg when they share its spot and scale. `exact` and find 1 use the same clock at
 * the same hour, so the snail seems simply to have climbed on.
 */
export default pictures('f21295', {
  bg: ownScene(walls(780, 600)),
  rain: glazed(street(false)),

  grandpa: live('grandpa', { mood: 'scared', look: 1, shadow: false, armsDo: ['hold', 'up'] }),
  heManyi: live('heManyi', {
    mood: 'love',
    look: -1,
    armsDo: ['point', 'hold'],
    holds: [undefined, stack(prop('purse', 70), prop('money-with-wings', 54, { x: 20, y: -46 }))],
  }),
  // What is sold is hers, and he sits on it.
  visits: ownScreen(walls(1750, 1150), at(glazed(street(true)), 500, 700, { scale: 1.12 })),
  /** Its new owner may pull as long as she likes. */
  soldStool: at(bareStool, 0, 0, { scale: 2.1 }),
  sold: SOLD,
  keeps: live('grandpa', { mood: 'smug', look: -1, pose: 'sit', shadow: false, armsDo: ['hips', 'hips'] }),
  takes: live('heManyi', {
    mood: 'angry',
    look: 1,
    leans: -16,
    armsDo: [{ to: [124, 96] }, { to: [140, 112] }],
  }),
  /** What he lets go is whole. */
  yes: tag('卖', '#3DA66B'),
  no: tag('不卖'),
  bareStool,
  /** Right to the minute, as long as nobody sits on it. */
  exact: clock({ size: 84, hour: 7 }),
  snail: prop('snail', 56),
  /** It is loose already. */
  leg: at(
    stack(
      at(cel(polygon([-11, 0], [11, 0], [8, 66], [-8, 66]), '#F2B57E', { line: 5 }), 46, 24, { turn: -16 }),
      line('M34,16l8,10l8,-10l8,10M84,44q10,8 8,20M94,34q16,12 14,30', INK, 4),
    ),
    0,
    0,
    { scale: 0.8 },
  ),
  books: prop('books', 48, { x: 38, y: 46 }),
  bird: prop('bird', 74),
  no3: tag('更不卖'),
  umbrella: stack(cel(roundRect(-26, -66, 52, 16, 6), WOOD.rail), prop('closed-umbrella', 108)),
  price: stack(
    line('M-40,-24L0,-52L40,-24', INK, 5),
    cel(roundRect(-58, -26, 116, 56, 8), '#3D7A66'),
    at(words('价目', 32, { colour: '#FFFFFF' }), 0, 3),
  ),
  banner: poster(
    '#F2A65A',
    'rays',
    [gramophone, 48, 140],
    [stool, 256, 130],
    [person({ ...LOOKS.grandpa, pose: 'bar', mood: 'scared', shadow: false }), 151, 300, { scale: 0.8 }],
    [tag('不卖'), 151, 150, { scale: 1.2 }],
  ),
  guizi1: cupboard(false),
  guizi2: cupboard(true),
  1: stack(clock({ size: 84, hour: 7 }), prop('snail', 46, { y: -54 })),
  2: stool,
  3: gramophone,
  4: stack(line('M0,-260V-50', INK, 6), cage(150)),
  5: basin,
  6: at(erhu, 0, 0, { turn: 10 }),
  7: at(dog, 0, 40, { scale: 0.8 }),
  8: prop('teddy-bear', 84),
  9: hourglass,
  10: typewriter,
  11: mendedRod,
  12: stack(prop('telescope', 92), cel(ellipse(-26, -22, 17), '#43304A', { line: 3 })),
});
