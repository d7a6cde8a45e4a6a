/** An old bell tower at full moon: seventeen heroes on what they have beaten, and behind it all two ears that nobody notices. */
import {
  at,
  basin,
  box,
  C,
  card,
  cel,
  clipTo,
  creature,
  type Drawing,
  dyed,
  ellipse,
  fill,
  fit,
  framed,
  gradient,
  line,
  NOTHING,
  onFeet,
  ownScreen,
  path,
  pictures,
  plaque,
  prop,
  rays,
  rod,
  roundRect,
  silhouette,
  slipper,
  small,
  specks,
  stack,
  standIn,
  stillCat,
  stoneLion,
  tiledRoof,
} from '../../../../kit/index.ts';
import { EAVES, floorOf, halfOf } from './eaves.ts';

/**
 * The board's sky and the closing roost both fill from this one gradient, so a change here moves
 * the two of them together.
 */
const NIGHT = gradient(['#232766', '#4A4392', '#8A5FA6']);
const WOOL = '#FF86AE';

/**
 * Drawn from back to front: the hose comes first, so the red body covers its foot, and the two
 * wheels come last. Trophy, guard and banner all share this drawing.
 */
const vacuum = stack(
  rod('M30,-8C60,-30 40,-60 20,-62', '#9B93B5', 8),
  cel('M-46,22C-50,-24 40,-30 46,22z', '#E0453A', { inside: line('M-30,-2Q-8,-18 18,-12', '#FF8E7E', 6) }),
  cel(ellipse(-22, 24, 14), '#3D2436'),
  cel(ellipse(24, 24, 14), '#3D2436'),
);
/**
 * Besides being the trophy of the top eave, it is what a hero gets when neither TRACES nor
 * TROPHIES has an entry for him.
 */
const dogBed = stack(
  cel(ellipse(0, 8, 62, 26), '#B5633F'),
  cel(ellipse(0, 2, 46, 15), '#F7D9A8'),
  at(prop('bone', 34), 0, 20),
);
/**
 * One feather drawn three times, turned by -62, 0 and 62 around its foot at the origin, so the
 * quills meet in one point.
 */
const feathers = stack(
  [-62, 0, 62].map((turn) =>
    at(
      cel('M0,0C-28,-30 -22,-84 8,-110C28,-70 24,-24 0,0z', '#FFFFFF', {
        inside: line('M0,8Q-4,-50 8,-96', '#B9BFD6', 5),
      }),
      0,
      0,
      { turn },
    ),
  ),
);
/** What was beaten, from the top. */
const TROPHIES: readonly Drawing[] = [
  dogBed,
  basin(110, { water: true }),
  feathers,
  vacuum,
  prop('cucumber', 90),
  slipper(90, C.blue),
  dyed(prop('yarn', 80), WOOL),
  box({ width: 100 }),
];
/**
 * Each row is x, y and radius; the defaults are there for the type checker, since a number[]
 * promises no length. The gleam sits 0.3 of the radius up and to the left: for [-12, -22, 28] it
 * is centred at -20.4, -30.4 with radius 7.
 */
const bubbles = stack(
  [
    [-44, -14, 22],
    [-12, -22, 28],
    [26, -16, 24],
    [52, -8, 15],
    [8, -46, 16],
    [-34, -48, 12],
  ].map(([x = 0, y = 0, r = 0]) =>
    cel(ellipse(x, y, r), '#DDF4FF', { line: 4, inside: fill(ellipse(x - r * 0.3, y - r * 0.3, r * 0.25), '#FFFFFF') }),
  ),
);
/** One of each kind has only kept what his enemy left behind; 14 has two, and the stronger one counts. */
const TRACES: Readonly<Record<number, Drawing>> = {
  1: bubbles,
  16: prop('nest-with-eggs', 90),
  13: prop('electric-plug', 90),
  14: stack(at(slipper(100, C.blue), 0, 0), at(prop('cucumber', 84), 0, -44)),
  11: prop('socks', 84),
  15: dyed(prop('scarf', 88), WOOL),
};
/**
 * The dark stroke of 16 lies under the red one of 8, which leaves a dark edge of 4 on either side.
 * The plaque comes last, so it hangs in front of the band.
 */
const collar = stack(
  line(ellipse(0, 0, 36, 15), '#3D2436', 16),
  line(ellipse(0, 0, 36, 15), C.red, 8),
  at(plaque('狗', 24, { colour: C.yellow }), 0, 28),
);
/** Nobody down here has beaten it yet, and it knows. */
const glares = (thing: Drawing, x = 0, y = 0) =>
  stack(
    thing,
    [-1, 1].map((side) =>
      stack(
        cel(ellipse(x + side * 15, y, 12, 13), '#FFFFFF', { line: 4 }),
        fill(ellipse(x + side * 15 + 5, y + 2, 5, 6), '#3D2436'),
        line(path`M${x + side * 29},${y - 20}L${x + side * 4},${y - 9}`, '#3D2436', 7),
      ),
    ),
  );
/** Who keeps the cats of each eave from going higher: what those above it sit on. */
const GUARDS: readonly Drawing[] = [
  NOTHING,
  collar,
  glares(basin(110, { water: true }), 0, -24),
  prop('goose', 84),
  glares(vacuum, 0, 4),
  glares(prop('cucumber', 90), -8, -8),
  glares(slipper(96, C.blue), 6, 0),
  glares(dyed(prop('yarn', 84), WOOL), 0, -4),
];
/**
 * The same ranking as places in index.ts, as a list that counts from 0: row 0 is place 1. It is
 * written out a second time, so both must change together, or cats would sit on the trophy of
 * another eave.
 */
const PLACES: readonly (readonly number[])[] = [
  [5],
  [17, 1],
  [9, 16],
  [3, 13],
  [12, 14],
  [6, 11],
  [2, 7, 15],
  [4, 10, 8],
];
/**
 * Keyed by hero id, not by place. The kitten of the last scene takes the coat of 5 from here,
 * while the three beaten cats repeat the coats of 9, 15 and 3 as literals, so a new colour for
 * those has to be entered twice.
 */
const COATS: Readonly<Record<number, string>> = {
  1: '#B9A6C9',
  2: '#F1EDE4',
  3: '#F5A04A',
  4: '#A8683A',
  5: '#E8C39A',
  6: '#D98A3C',
  7: '#8E8AA3',
  8: '#8C5A34',
  9: '#FFFFFF',
  10: '#FBE3C0',
  11: '#F1E0D0',
  12: '#7A6A5C',
  13: '#9AA0B5',
  14: '#E0B080',
  15: '#6E8FC8',
  16: '#C98A54',
  17: '#4A4560',
};
/**
 * Picked by eave plus seat, modulo 3, so neighbours on one eave differ in pose.
 */
const POSES = ['sit', 'reach', 'lie'] as const;
/**
 * Picked by id modulo 7, so the length of this list and that divisor belong together. Ids 1, 8 and
 * 15 all come out angry.
 */
const MOODS = ['smug', 'angry', 'calm', 'wink', 'doubt', 'laugh', 'shy'] as const;
/**
 * Makes pairs of id and picture, which the export turns into entries named after the ids. The row
 * in PLACES settles trophy and pose, the id settles coat, mood, gaze and scarf.
 */
const heroes = PLACES.flatMap((ids, tier) =>
  ids.map((id, i): readonly [number, Drawing] => {
    // Row 7 is the lowest eave, whose trophy is the cardboard box; its cats sit inside the trophy
    // instead of on top.
    const isBoxed = tier === 7;
    // Traced for 13, second on row 3: (3 + 1) % 3 gives reach, 13 % 7 gives shy, 13 % 3 is not 0
    // so look is 0, and 13 % 4 is 1, which earns a scarf, teal because 13 % 3 is 1. Only 5 sleeps,
    // whatever the remainder says.
    const cat = stillCat(isBoxed ? 'sit' : (POSES[(tier + i) % 3] ?? 'sit'), {
      coat: COATS[id] ?? C.orange,
      mood: id === 5 ? 'sleep' : MOODS[id % 7],
      look: id % 3 ? 0 : 1,
      wears: id % 4 === 1 ? [['scarf', [C.red, C.teal, C.purple][id % 3] ?? C.red]] : [],
    });
    // A trace of his own goes before the trophy of his eave: 16 gets the nest, while 9 beside him
    // gets the feathers. It is put on its feet after fitting, because the seat below is measured
    // upwards from the ground by its height.
    const trophy = onFeet(fit(TRACES[id] ?? TROPHIES[tier] ?? dogBed, 118, 80));
    // The cat that has beaten them all is the smallest, 0.4 against 0.58 for the others.
    const body = small(onFeet(cat), id === 5 ? 0.4 : 0.58);
    // The seat is at 0.62 of the trophy's height, so on one 80 high the cat is lifted by 49.6. A
    // boxed cat is lifted by just 14, and then the box below that same line is painted once more
    // over it, which makes the cat look out of the box. The clip has to follow the cat in the
    // stack.
    return [
      id,
      standIn(
        stack(
          trophy,
          at(body, 0, isBoxed ? -14 : -trophy.height * 0.62),
          isBoxed && clipTo(trophy, path`M-80,${-trophy.height * 0.62}H80V10H-80z`),
        ),
      ),
    ];
  }),
);

/** One storey: its lit wall, and the eave below on which they sit. */
const storey = (half: number, foot: number, height: number, colour: string, windows = Math.floor(half / 62)) =>
  stack(
    height > 0 &&
      cel(path`M${-half + 34},${foot - height}H${half - 34}V${foot}H${-half + 34}z`, '#A8453F', {
        inside: stack(
          Array.from({ length: windows }, (_, i) => {
            // Centres the row of windows on the wall, 118 apart. The lowest storey has half 358,
            // hence 5 windows, at -236, -118, 0, 118 and 236.
            const x = (i - (windows - 1) / 2) * 118;
            return stack(
              fill(roundRect(x - 46, foot - height + 26, 92, height - 26, 8), '#FFD98A'),
              line(path`M${x},${foot - height + 26}v${height}M${x - 46},${foot - 46}h92`, '#E0A05A', 6),
            );
          }),
        ),
      }),
    at(tiledRoof(half * 2 - 20, 36, colour), 0, foot + 40),
  );
/**
 * Taken in turn by i % 2; the three storeys of the roost repeat the same two colours as literals.
 */
const TILES = ['#4F74A8', '#5A82B5'];
/**
 * Built from the top down, so each lower storey is painted over the one above it. The top one gets
 * height 0, which leaves out its wall, and no guard. The guards stand 66 in from the left end of
 * their eave, the x at which scene.ts puts the foe nodes.
 */
const tower = stack(
  Array.from({ length: EAVES }, (_, i) =>
    stack(
      storey(halfOf(i), floorOf(i), i ? 96 : 0, TILES[i % 2] ?? C.blue),
      i > 0 && at(onFeet(fit(GUARDS[i] ?? collar, 112, 94)), 66 - halfOf(i), floorOf(i) + 2),
    ),
  ),
);

/** As large as a gate, and afraid of a kitten. */
const dogHead = stack(
  cel('M-110,-190C-190,-210 -216,-90 -180,-30C-150,-10 -120,-60 -104,-110z', '#8A5A3C'),
  cel('M110,-190C190,-210 216,-90 180,-30C150,-10 120,-60 104,-110z', '#8A5A3C'),
  cel(
    'M0,-220C-110,-220 -140,-140 -138,-70C-136,-10 -70,0 0,0C70,0 136,-10 138,-70C140,-140 110,-220 0,-220z',
    '#E8B878',
    {
      inside: stack(
        fill('M30,-230C140,-230 150,-90 120,-70C70,-60 30,-90 34,-140z', '#C98A54'),
        fill(ellipse(0, -34, 84, 50), '#FFF3E0'),
      ),
    },
  ),
  [-58, 58].map((x) =>
    stack(
      cel(ellipse(x, -112, 24, 27), '#FFFFFF', { line: 5 }),
      fill(ellipse(x - 10, -106, 14, 17), '#3D2436'),
      fill(ellipse(x - 14, -113, 5), '#FFFFFF'),
      line(path`M${x - 26},${x < 0 ? -150 : -164}L${x + 26},${x < 0 ? -164 : -150}`, '#3D2436', 8),
    ),
  ),
  cel('M-32,-76H32Q28,-44 0,-42Q-28,-44 -32,-76z', '#3D2436'),
  line('M0,-44V-30Q-16,-12 -38,-20M0,-30Q16,-12 38,-20', '#3D2436', 6),
);
/**
 * Drawn around its own middle, so that one paw serves for both, at -96 and 96.
 */
const paw = stack(
  cel('M-56,-6Q-56,-46 0,-46T56,-6V20Q56,52 0,52T-56,20z', '#E8B878'),
  line('M-18,18v30M18,18v30', '#3D2436', 6),
);
/**
 * A halo of radius 250 at quarter strength around a disc of 196. The sky shows it at 0.9, the
 * roost at 1.5, so it must stay centred on the origin.
 */
const moon = stack(
  fill(ellipse(0, 0, 250), '#FFE9A8', { opacity: 0.25 }),
  fill(ellipse(0, 0, 196), '#FFF0BE'),
  fill(ellipse(-70, 50, 34), '#F2DB9A'),
  fill(ellipse(60, -90, 24), '#F2DB9A'),
);
/** The tops of three eaves, near enough to touch. */
const roost = ownScreen(
  NIGHT,
  specks(50, 1000, 900, { colour: '#FFF6D0' }),
  at(moon, 560, 640, { scale: 1.5 }),
  // He hugs the tower from behind.
  cel('M250,1400C210,1100 300,800 560,790C840,790 960,1060 900,1400z', '#E8B878', {
    inside: fill('M820,820C900,900 960,1100 880,1400H800C840,1200 780,960 820,820z', '#C98A54'),
  }),
  cel('M890,1180C980,1150 990,1040 940,980C930,960 970,950 985,980C1040,1080 1010,1230 900,1260z', '#C98A54'),
  at(
    stack(storey(390, 470, 210, '#4F74A8', 5), storey(330, 240, 190, '#5A82B5', 4), storey(300, 30, 0, '#4F74A8', 0)),
    500,
    900,
  ),
);

/**
 * These keys are the names by which scene.ts and index.ts ask for a picture. Sky and wall have the
 * same frame, 1000 by 1120 from -500, -560, so they cover each other exactly. The ears are a
 * picture of their own because they go between those two and move with each hero who sits down.
 * Bed and rim are separate too: the scene lists the kitten between them, so that it lies in the
 * bed and not on it.
 */
export default pictures('f23151', {
  sky: framed(
    stack(
      fill('M-500,-560H500V560H-500z', NIGHT),
      at(specks(50, 1000, 700, { colour: '#FFF6D0' }), -500, -560),
      at(moon, 10, -400, { scale: 0.9 }),
    ),
    -500,
    -560,
    1000,
    1120,
  ),
  wall: framed(tower, -500, -560, 1000, 1120),
  ...Object.fromEntries(heroes),
  nobody: standIn(silhouette(stillCat('sit'), '#5B3A6B'), 90, 100),
  ears: stack(
    cel('M-110,-60C-190,120 -170,500 -180,900H200C190,500 190,100 100,-60z', '#D9A566', {
      inside: fill('M60,260C150,240 220,360 200,560C120,560 50,440 60,260z', '#B57B45'),
    }),
    dogHead,
  ),
  beast: at(stoneLion({ colour: '#6FB39A', ball: false }), 0, 0, { scale: 0.4 }),
  fish: stack(rod('M0,0V24', '#E8C48A', 4), at(prop('fish', 84, { turn: 90 }), 0, 62)),
  roost,
  dog: creature('狗', dogHead),
  paws: stack(at(paw, -96, 0), at(paw, 96, 0)),
  bed: stack(cel(ellipse(0, 0, 128, 42), '#B5633F'), cel(ellipse(0, -8, 104, 27), '#F7D9A8')),
  rim: stack(cel('M-128,-4Q-124,44 0,44T128,-4Q100,22 0,22T-128,-4z', '#B5633F'), at(prop('bone', 60), 0, 30)),
  kitten: creature('小茶杯', stillCat('lie', { coat: COATS[5] ?? C.orange, mood: 'smug', look: 1 })),
  /** Whoever was the boss here until a minute ago. */
  beaten: stack(
    at(stillCat('sit', { coat: '#FFFFFF', mood: 'scared', look: 1 }), -236, 0),
    at(stillCat('sit', { coat: '#6E8FC8', mood: 'shock', look: 1 }), -98, 0, { scale: 0.9 }),
    at(stillCat('sit', { coat: '#F5A04A', mood: 'cry', look: -1 }), 268, 0),
  ),
  banner: card.plain(
    card.ground('night', '#3A3A8A'),
    [rays(200), 151, 110],
    [vacuum, 151, 152, { scale: 1.4 }],
    [stillCat('sit', { mood: 'smug' }), 146, 122, { scale: 0.62 }],
  ),
});
