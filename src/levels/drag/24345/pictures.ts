/** The mouth of the village after the harvest: he swears by the past, she by the future. */
import {
  at,
  bench,
  bush,
  C,
  card,
  cel,
  changing,
  clipTo,
  cottage,
  creature,
  type Drawing,
  drop,
  dyed,
  elderChair,
  ellipse,
  fill,
  glow,
  gradient,
  guest,
  head,
  hill,
  INK,
  line,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  plaque,
  polygon,
  prop,
  put,
  roundRect,
  scene,
  silhouette,
  stack,
  tree,
  turningClock,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/** Whatever runs in front of the village, from one edge to the other. */
const bed = (colour: string, ...more: Parameters<typeof stack>) =>
  stack(cel('M-420,0Q-340,-26 -240,-8T-40,-10T160,-4T420,-14V260H-420z', colour), ...more);
/**
 * Starts at x, y and runs 72 to the right. The first half rises about 6 above y, and the t mirrors
 * it into a dip of the same depth, so the line ends at the height where it began.
 */
const wave = (x: number, y: number) => line(path`M${x},${y}q18,-12 36,0t36,0`, '#FFFFFF', 6);
/**
 * All three states of 1 are built on bed and share its upper edge, so the banks stay put while the
 * contents change. Here the cracks come first and the bones of a fish lie on top: a spine from 40
 * to 120, three ribs, and a triangle at the end.
 */
const dryBed = bed(
  '#CDA877',
  [
    'M-340,30l60,26l-20,50l70,40M-280,56l70,-20',
    'M-90,20l40,40l-30,50M-50,60l80,10l30,50',
    'M130,16l30,46l90,8l20,60M160,62l-50,40',
    'M300,30l40,60',
  ].map((crack) => line(crack, '#8F6B45', 6)),
  line('M40,50H120M56,36v28M74,34v32M92,38v24', '#FFF6E3', 7),
  cel('M120,50l26,-18v36z', '#FFF6E3', { line: 3 }),
);
const parking = bed(
  '#8F94A8',
  [-300, -150, 0, 150, 300].map((x) => line(path`M${x},16V220`, '#FFFFFF', 7)),
  [-225, -75, 75, 225].map((x, i) => prop(i % 2 ? 'taxi' : 'automobile', 116, { x, y: 60 })),
);
/**
 * The pairs are the left ends of the waves, not their middles. The one at 290 therefore reaches
 * 362, still inside the bed, which ends at 420. The animals and the lotus come after the waves, so
 * no foam crosses them.
 */
const stream = bed(
  '#5FC3F0',
  [
    [-330, 60],
    [-200, 130],
    [-60, 40],
    [90, 150],
    [180, 50],
    [290, 110],
    [-280, 190],
    [10, 210],
  ].map(([x = 0, y = 0]) => wave(x, y)),
  prop('fish', 70, { x: -240, y: 70, line: 3 }),
  prop('duck', 74, { x: 300, y: 196, line: 3 }),
  prop('lotus', 62, { x: -340, y: 130, line: 3 }),
);
/**
 * The ring stands on y 0 with its rim at -64, and the sitter is stacked over it, so each state of
 * 2 places its own part against that rim. The sealing lid, for example, runs from -78 to -60 and
 * overlaps the rim by 4, and at 132 wide it sticks out 10 on either side of the stone.
 */
const wellOf = (sitter: Drawing) =>
  stack(
    cel(roundRect(-56, -64, 112, 64, 10), '#A9AFC8', {
      inside: line('M-56,-40H56M-56,-18H56M-20,-64v24M24,-40v22M-30,-18v18', '#858CA8', 5),
    }),
    sitter,
  );
/**
 * Each post is drawn twice along the same path, dark at 13 and then wood at 7, which leaves an
 * outline of 3 on both sides; the other posts and poles here work the same way. The screen hangs
 * between them and the audience comes last, in front and facing away. Hair is picked by index, so
 * a fifth head would need a fifth entry in the list.
 */
const film = stack(
  line('M-110,0V-170M110,0V-170', INK, 13),
  line('M-110,0V-170M110,0V-170', WOOD.rail, 7),
  cel(roundRect(-104, -170, 208, 116, 4), '#FFFFFF', {
    inside: stack(
      silhouette(prop('horse-racing', 76, { x: -30, y: -108, line: 0 }), '#6A6480'),
      silhouette(prop('mountain', 60, { x: 60, y: -100, line: 0 }), '#A8A2B8'),
    ),
  }),
  [-70, -20, 30, 80].map((x, i) =>
    at(head({ hair: (['crew', 'bun', 'bald', 'twin'] as const)[i], turns: 'away' }), x, -12, { scale: 0.3 }),
  ),
);
/**
 * 0 gives the bare trunk, any other number the tree in bloom. The bare one repeats a single path
 * at 26 and 16, so the dark line shows 5 on each side; both copies have to change together or the
 * outline slips. In bloom, even indices place a blossom and odd ones a white flower, four of each.
 */
const locust = (state: number) =>
  state === 0
    ? stack(
        line('M0,0C-10,-60 10,-110 0,-160M0,-90L-56,-150M0,-110L54,-170M-30,-122L-60,-110', INK, 26),
        line('M0,0C-10,-60 10,-110 0,-160M0,-90L-56,-150M0,-110L54,-170M-30,-122L-60,-110', '#8A6A50', 16),
      )
    : stack(
        at(tree({ size: 1, colour: '#7FC46A' }), 0, 0),
        [
          [-50, -200],
          [-14, -226],
          [30, -206],
          [60, -170],
          [-60, -150],
          [0, -170],
          [30, -140],
          [-28, -120],
        ].map(([x, y], i) => prop(i % 2 ? 'white-flower' : 'blossom', 32, { x, y, line: 2.5 })),
      );
/**
 * The neat bus has a pole from its roof at -120 to the wire at -160, and a display announcing ten
 * minutes. The other leans by 4 degrees as one group, so body, windows and wheels tilt together,
 * and the two crossed boards cover its middle window. Its three mud stains are path strings joined
 * with +, which makes them one shape with one fill. The plaque in row 6 is added outside the group
 * and stays level.
 */
const bus = (neat: boolean) =>
  neat
    ? stack(
        line('M-146,0V-166M146,0V-166', INK, 12),
        line('M-146,0V-166M146,0V-166', WOOD.rail, 6),
        line('M-150,-160H150', INK, 5),
        line('M-20,-120L20,-160', INK, 6),
        cel(roundRect(-120, -120, 240, 100, 20), '#3FC2A8'),
        [-84, -36, 12, 60].map((x) => cel(roundRect(x, -104, 38, 42, 8), '#CFF3FF', { line: 3 })),
        [-70, 70].map((x) => cel(ellipse(x, -16, 19), '#3A3550')),
        cel(roundRect(-34, -136, 68, 22, 5), '#2F3050', { line: 3 }),
        at(words('10分', 16, { colour: '#FFE08A' }), 0, -125),
      )
    : stack(
        at(
          stack(
            cel(roundRect(-90, -84, 180, 66, 10), '#5FA8A0', {
              inside: fill(ellipse(-70, -24, 30, 16) + ellipse(40, -30, 22, 10) + ellipse(86, -70, 16, 14), '#B5683C'),
            }),
            [-62, -14, 34].map((x) => cel(roundRect(x, -74, 34, 28, 4), '#CFE3EA', { line: 3 })),
            line('M-16,-74l36,28M-16,-46l36,-28', '#C98A4E', 7),
            [-54, 54].map((x) => cel(ellipse(x, -14, 17), '#3A3550')),
          ),
          0,
          0,
          { turn: -4 },
        ),
        prop('dashing-away', 46, { x: 108, y: -20 }),
      );
/**
 * Walls, roof and cross keep their shapes in both versions; glass changes the colours and replaces
 * the dripping water with the bars of a glass roof. The cross comes last to stay readable over
 * either wall. Its arms add up to 14 + 16 + 14 = 44 each way, from -22 to 22 and from -74 to -30.
 */
const clinic = (glass: boolean) =>
  stack(
    cel(roundRect(-74, -92, 148, 92, 4), glass ? '#FFFFFF' : '#CFC4B4'),
    cel(polygon([-88, -90], [0, -136], [88, -90]), glass ? '#5FC3F0' : '#8F7F78'),
    glass
      ? line('M-44,-112L-30,-92M0,-134V-92M44,-112L30,-92', '#FFFFFF', 6)
      : [at(drop(18), -40, -70), at(drop(16), 10, -60), at(drop(16), 46, -74)],
    fill('M-8,-74h16v14h14v16h-14v14h-16v-14h-14v-16h14z', C.red),
  );
/**
 * The two cabins share no parts, only the ground at y 0: the pink one is 116 high, the brick one
 * 86 plus its straw roof. The sign on the old one tells visitors to bring their own water. The
 * flies are the smallest props and get a thinner line than the others, so that they do not turn
 * into blots.
 */
const toiletOf = (music: boolean) =>
  music
    ? stack(
        cel(roundRect(-48, -116, 96, 116, 12), '#FF9FC0'),
        cel(roundRect(-28, -88, 56, 88, 8), '#FFFFFF'),
        prop('toilet', 46, { y: -44, line: 3 }),
        prop('musical-notes', 56, { x: 54, y: -124 }),
        prop('rose', 34, { x: -50, y: -30, line: 3 }),
      )
    : stack(
        cel(roundRect(-40, -86, 80, 86, 3), '#C9764A', { inside: line('M-20,-86V0M0,-86V0M20,-86V0', '#A0583A', 5) }),
        cel('M-60,-80Q0,-140 60,-80Q0,-94 -60,-80z', '#E0B45A'),
        at(plaque('自备水', 20, { ink: '#3D2436' }), -4, -56),
        prop('fly', 28, { x: 50, y: -100, line: 2 }),
        prop('fly', 24, { x: -52, y: -70, line: 2 }),
      );
/**
 * The odd index lifts the middle hub to -160, while the outer two stay at -130. Each rotor draws
 * one blade pointing up from its hub and turns it to 0, 120 and 240, plus 30 for each mast, so the
 * second stands at 30, 150 and 270. Blades of 60 on masts only 74 apart overlap, and the different
 * turns keep them from lining up.
 */
const mill = stack(
  [-74, 0, 74].map((x, i) =>
    stack(
      line(path`M${x},0V${-130 - (i % 2) * 30}`, INK, 12),
      line(path`M${x},0V${-130 - (i % 2) * 30}`, '#FFFFFF', 6),
      [0, 120, 240].map((turn) =>
        at(cel('M-5,0Q-12,-40 0,-60Q8,-30 5,0z', '#FFFFFF', { line: 3 }), x, -130 - (i % 2) * 30, {
          turn: turn + i * 30,
        }),
      ),
    ),
  ),
  // They burn on a wire between the masts.
  line('M-74,-44Q-37,-16 0,-44Q37,-16 74,-44', INK, 4),
  [-52, -22, 22, 52].map((x) =>
    stack(at(glow(30, '#FFE08A'), x, -14), cel(ellipse(x, -14, 9, 11), '#FFE98A', { line: 2.5 })),
  ),
);

/** A ledge of harvested rice across the picture, whose edge lies at y. */
const ledge = (y: number, colour: string, bend: number) =>
  stack(
    cel(path`M-520,${y + bend}Q-180,${y - bend * 2} 40,${y}T520,${y - bend}V900H-520z`, colour, { line: 4.5 }),
    Array.from({ length: 26 }, (_, i) =>
      fill(path`M${((i * 83) % 980) - 490},${y + 52 + ((i * 47) % 120)}l-6,-15l6,6l2,-12l3,12l7,-7l-5,16z`, '#FFF3B8', {
        opacity: 0.75,
      }),
    ),
  );
/** The village climbs its hill, so that every trouble has a ledge of its own. */
const slope = stack(
  hill(
    [
      [-520, -330],
      [-300, -392],
      [-90, -318],
      [150, -410],
      [520, -300],
    ],
    0,
    '#A5D8C4',
  ),
  at(cottage({ width: 130, height: 84, roof: '#7F8FB0' }), 62, -256),
  at(cottage({ width: 110, height: 74, roof: '#A0728A' }), 398, -262),
  ledge(-266, '#C3DC82', 10),
  at(cottage({ width: 168, height: 108, roof: '#6E8FA0' }), -336, -112),
  at(bush({ width: 110 }), 150, -104),
  ledge(-110, '#EBCB74', -12),
  at(bush({ width: 120, colour: '#8FBF5A' }), 356, 88),
  ledge(92, '#DDB964', 12),
  fill(
    'M-60,900C-120,420 150,300 130,170S-150,70 -120,-10S96,-92 60,-170S-30,-230 -16,-262H20C10,-226 130,-200 134,-150S-36,-70 -40,0S230,60 240,180S110,420 200,900z',
    '#F6E4BC',
  ),
);

/**
 * Shared by the man on his chair and the one in the air. The banner only needs a head and repeats
 * the age and the crew cut by hand, so a new haircut has to be entered there as well.
 */
const grandfather: PersonOptions = { age: 'old', hair: 'crew', outfit: 'tang', colour: '#8A5A3C' };
/**
 * Shared by the girl at the table of arguments and the one in the water; her age and her twin
 * tails are likewise repeated in the banner.
 */
const grandchild: PersonOptions = { sex: 'f', age: 'child', hair: 'twin', outfit: 'dungarees' };

/** Nothing but sky and meadow: two of them have the picture to themselves. */
const wide = ownScreen(
  gradient(['#7FD0FF', '#DDF4FF']),
  [
    [250, 520, 1.2],
    [760, 660, 1.5],
  ].map(([x = 0, y = 0, size = 1]) =>
    at(fill(ellipse(0, 0, 80, 26) + ellipse(-30, -22, 40, 30) + ellipse(26, -28, 46, 36), '#FFFFFF'), x, y, {
      scale: size,
    }),
  ),
  fill('M0,1130Q260,1010 520,1100T1000,1060V1750H0z', '#A5D8A0'),
  fill('M0,1220Q300,1130 620,1210T1000,1190V1750H0z', '#EBCB74'),
);
/**
 * The slope is drawn around its own origin and put at the middle of a screen 1000 wide and 1750
 * high. Its ledges run from -520 to 520, which becomes -20 to 1020, and down to 900, which becomes
 * 1775, so they pass the edges on both sides and at the bottom.
 */
const bg = scene(place('village', { size: 'full', time: 'day', things: 'none' }), put(slope, 500, 875));
/**
 * The dashed line at x 0 parts the past on the left from the future on the right. Only the
 * headings are painted, near the top, which leaves the lower half of the green free. The scores
 * are not in the picture, because index.ts counts them up in Labels during play.
 */
const board = stack(
  line('M-50,0L-20,-190M50,0L20,-190', INK, 15),
  line('M-50,0L-20,-190M50,0L20,-190', WOOD.rail, 7),
  cel(roundRect(-92, -214, 184, 124, 8), WOOD.rail),
  cel(roundRect(-80, -202, 160, 100, 4), '#3F8F6A'),
  line('M0,-196V-108', '#FFFFFF', 4, { dash: '8 7' }),
  at(words('从前', 28, { colour: '#FFE9A8' }), -40, -180),
  at(words('以后', 28, { colour: '#BFE8FF' }), 40, -180),
);

/**
 * Each row in changing is ordered untouched, new, old. Row 1 goes from the dry bed to the car park
 * or the stream, and index.ts wants 1 old, so the stream is right; from 6 on the second picture
 * is. His clock is the old one and hers the new, but the flier holds a new clock and the wader an
 * old one, as the rules have them swap. The wader is clipped at y -52 and the foam at -48 hides
 * the cut, so her legs seem to stand in water. The neighbour's looks in row 5 are written out
 * twice and should stay alike.
 */
export default pictures('f24345', {
  bg,
  end: wide,
  bank: cel('M-420,0Q-200,-44 0,-34T420,0V200H-420z', '#C3DC82'),
  his: turningClock('old', 84),
  hers: turningClock('new', 84),
  flier: creature(
    '爷爷',
    stack(
      line('M0,-200V-404', INK, 14),
      line('M0,-200V-404', '#C9D3E2', 6),
      cel(ellipse(-92, -404, 92, 15), C.red),
      cel(ellipse(92, -404, 92, 15), C.red),
      cel(ellipse(0, -408, 16, 16), '#FFD95E'),
      at(elderChair(), 0, 0),
      at(
        person({
          ...grandfather,
          pose: 'sit',
          mood: 'laugh',
          armsDo: ['up', { to: [132, 268], goes: 'over' }],
          holds: [undefined, at(turningClock('new', 140), 40, -34)],
          wears: [['goggles', '#FFCB3D']],
          shadow: false,
        }),
        0,
        20,
        {
          scale: 0.9,
        },
      ),
      line('M-130,-60H-190M-120,-130H-200M-130,-200H-180', '#FFFFFF', 8),
    ),
  ),
  wader: creature(
    '孙女',
    stack(
      clipTo(
        person({
          ...grandchild,
          armsDo: ['bar', { to: [104, 150], goes: 'over' }],
          mood: 'laugh',
          holds: [at(turningClock('old', 110), 0, -50), prop('fish', 150, { x: 26, y: -10, turn: -30 })],
          shadow: false,
        }),
        'M-260,-600H260V-52H-260z',
      ),
      line('M-92,-48q26,-14 52,0t52,0t52,0t26,0', '#FFFFFF', 9),
    ),
  ),
  banner: card.halves(
    ['#E8B060', [head({ age: 'old', hair: 'crew', mood: 'smug', look: -1 }), 64, 112, { scale: 0.74 }]],
    ['#5FC0E0', [head({ sex: 'f', age: 'child', hair: 'twin', mood: 'smug', look: 1 }), 240, 112, { scale: 0.74 }]],
    10,
    [stack(cel(roundRect(-50, -24, 100, 48, 8), '#3F8F6A'), words('5:5', 34, { colour: '#FFFFFF' })), 151, 36],
  ),
  seat: elderChair(),
  ye: guest('爷爷', { ...grandfather, pose: 'sit', mood: 'smug', look: 1, armsDo: [undefined, 'point'] }),
  girl: guest('孙女', { ...grandchild, pose: 'hips', armsDo: ['point', undefined], mood: 'smug', look: -1 }),
  board,
  dog: prop('dog', 100),
  old: turningClock('old'),
  new: turningClock('new'),
  ...changing({
    1: [dryBed, parking, stream],
    2: [
      wellOf(stack(cel(roundRect(-66, -78, 132, 18, 4), '#8A8FA0'), at(words('封', 30), 0, -32))),
      wellOf(prop('fountain', 80, { y: -96 })),
      wellOf(
        stack(
          line('M-48,-64V-160M48,-64V-160M-60,-160H60', INK, 15),
          line('M-48,-64V-160M48,-64V-160M-60,-160H60', WOOD.rail, 8),
          line('M0,-154V-110', INK, 5),
          prop('watermelon', 76, { y: -90 }),
          prop('ice', 34, { x: 46, y: -74, line: 3 }),
        ),
      ),
    ],
    3: [
      // Two posts, and nothing between them but a rag.
      stack(
        cel(polygon([-110, -20], [110, -20], [130, 8], [-130, 8]), '#F3DFA8'),
        line('M-110,0V-120M110,0V-120', INK, 13),
        line('M-110,0V-120M110,0V-120', WOOD.rail, 7),
        line('M-110,-112Q0,-84 110,-112', INK, 4),
        cel('M-60,-101L-6,-97L-10,-60L-22,-72L-32,-52L-44,-70L-58,-58z', '#FFFFFF', { line: 4 }),
      ),
      stack([-70, 0, 70].map((x) => stack(prop('mobile-phone', 60, { x, y: -30 })))),
      film,
    ],
    4: [locust(0), stack(at(bench({ width: 190 }), 0, 0)), locust(1)],
    5: [
      guest('邻居', {
        sex: 'f',
        hair: 'wavy',
        outfit: 'coat',
        colour: '#C9603F',
        wears: ['sunglasses', 'headphones'],
        pose: 'crossed',
        mood: 'doubt',
      }),
      stack(prop('robot', 200)),
      guest('邻居', {
        sex: 'f',
        hair: 'wavy',
        outfit: 'apron',
        colour: '#C9603F',
        pose: 'give',
        mood: 'laugh',
        holds: [undefined, prop('steaming-bowl', 96)],
      }),
    ],
    6: [
      stack(bus(false), at(plaque('等充电', 26, { ink: '#C8342F' }), -8, -40)),
      bus(true),
      stack(
        prop('ox', 90, { x: -60, y: -40 }),
        cel(roundRect(0, -44, 100, 26, 4), WOOD.table),
        cel(ellipse(50, -14, 18), '#8A5A3C'),
      ),
    ],
    7: [
      stack(dyed(prop('tractor', 124), '#E0705A'), prop('spider-web', 50, { x: -40, y: -34, line: 0 })),
      stack(
        prop('tractor', 124),
        prop('sparkles', 34, { x: 54, y: -50, line: 3 }),
        prop('duck', 40, { x: -80, y: 40, line: 3 }),
      ),
      at(prop('pick', 90), 0, 0),
    ],
    8: [clinic(false), clinic(true), stack(prop('basket', 70), prop('herb', 56, { y: -46 }))],
    9: [
      toiletOf(false),
      toiletOf(true),
      stack([-30, 0, 30].map((x) => prop('ear-of-corn', 80, { x, y: 0, turn: -45 }))),
    ],
    10: [
      stack(
        line('M0,0V-120M0,-120H30', INK, 12),
        line('M0,0V-120M0,-120H30', WOOD.rail, 6),
        cel(ellipse(30, -96, 13, 16), '#FFE98A'),
      ),
      mill,
      prop('diya-lamp', 80),
    ],
  }),
});
