/** The square from an office window at six: people are still busy, and their shadows do what they would like to do. */
import {
  at,
  C,
  cel,
  clock,
  creature,
  type Drawing,
  dyed,
  ellipse,
  fill,
  INK,
  LOOKS,
  line,
  live,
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
  silhouette,
  stack,
} from '../../../../kit/index.ts';

/**
 * The figures and the streaks that tie them to their owners' feet share this colour, so both read
 * as one shadow.
 */
const DUSK = '#83436F';
/**
 * Turns any drawing into a flat shadow, whatever colours it had, and then makes the whole of it
 * translucent. The default of 0.74 is for the banner; the other callers pass their own, up to 0.92
 * for the shadow that runs ahead at the end.
 */
const shade = (shadow: Drawing, opacity = 0.74) => at(silhouette(shadow, DUSK), 0, 0, { opacity });
/** On the wall behind somebody, from their feet on. */
const thrown = (shadow: Drawing): Drawing =>
  stack(
    at(fill('M-14,0L62,-20H114L16,0z', DUSK), 0, 0, { opacity: 0.72 }),
    at(shade(shadow, 0.8), 88, -20, { scale: 0.88 }),
  );
/** As large as he is, and already on its way. */
const runsOff = (shadow: Drawing): Drawing =>
  stack(at(fill('M-44,4L120,-30H190L40,8z', DUSK), 0, 0, { opacity: 0.8 }), at(shade(shadow, 0.88), 176, -26));
/** The paving is still pale where one has lain until just now. */
const trace = (shadow: Drawing): Drawing =>
  stack(
    at(fill('M-14,0L62,-20H114L16,0z', '#FFFFFF'), 0, 0, { opacity: 0.5 }),
    at(silhouette(shadow, '#FFFFFF'), 88, -20, { scale: 0.88, opacity: 0.5 }),
  );
/**
 * The origin stays at the feet, so a change of `scale` does not lift anybody off the ground.
 * `look` is passed on untouched: whoever should have no shadow of the usual kind has to say
 * `shadow: false`, as for xuKe, whereas `own` sets that by default.
 */
const small = (look: PersonOptions, scale = 0.4): Drawing => at(person(look), 0, 0, { scale });
/** A shadow that stands at its owner's feet. */
const own = (look: PersonOptions, scale = 0.46): Drawing => at(person({ shadow: false, ...look }), 0, 0, { scale });
/**
 * Props are drawn around their middle, so half the size is taken off y to stand them on the
 * origin: a tree of 220 is placed at -110. `thrown` depends on that. Its streak ends between x 62
 * and 114 at y -20, and the shadow is set down at 88,-20, the middle of that end; a prop left
 * centred would sink through it.
 */
const thing = (name: Parameters<typeof prop>[0], size: number, x = 0): Drawing => prop(name, size, { x, y: -size / 2 });

/**
 * The string ends inside the kite and is drawn first, so the kite covers its end. The tail is
 * three waves of 30, from -120 down to -30, and the bows sit on the joints at -90 and -60. At its
 * tip the kite is 226 high; the 0.92 from the table and the 0.88 from `thrown` bring that to about
 * 183.
 */
const kite = stack(
  own({ pose: 'cheer' }, 0.4),
  line('M42,-146Q60,-150 66,-172M66,-120q14,16 0,30t0,30t0,30', DUSK, 5),
  cel('M66,-226L96,-180L66,-120L36,-180z', DUSK),
  [-90, -60].map((y) => cel(path`M66,${y}l-13,-8v16zM66,${y}l13,-8v16z`, DUSK, { line: 2 })),
);

/** One wide square; the low sun in our back throws everybody far across it. */
const HORIZON = 168;
/**
 * Painted from back to front: sky, houses, ground, paving, light. The houses reach 4 below the
 * horizon so that the ground closes the seam. The paving lines start 62 apart at the horizon and
 * end 210 apart at y 780, with the ninth running straight down at x 500, and the cross lines move
 * apart from 26 to 124 towards the viewer. That is what makes the square look deep, so a new line
 * has to follow the same spread.
 */
const plaza = stack(
  fill('M0,0H1000V240H0z', '#FFB98A'),
  fill(path`M0,90H1000V240H0z`, '#FFD3A0'),
  [0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map((i) => {
    // An uneven skyline that is the same on every drawing, since it is reckoned from the index:
    // 46, 93, 70, 47 and so on, at most 95. The windows take up 14 to 30 below the roof, so they
    // fit even the lowest house.
    const high = 46 + ((i * 47) % 70);
    return stack(
      fill(path`M${i * 104 - 10},${HORIZON - high}h92V${HORIZON + 4}h-92z`, ['#F2B48E', '#ECA886'][i % 2] ?? ''),
      fill([12, 40, 66].map((x) => roundRect(i * 104 - 10 + x, HORIZON - high + 14, 14, 16, 2)).join(''), '#FFE3A8'),
    );
  }),
  fill(path`M0,${HORIZON}H1000V780H0z`, '#F8C48E'),
  // Paving that runs to the tower.
  line(
    Array.from({ length: 17 }, (_, i) => path`M${500 + (i - 8) * 62},${HORIZON}L${500 + (i - 8) * 210},780`).join('') +
      [186, 212, 248, 296, 356, 430, 520, 628, 752].map((y) => path`M0,${y}H1000`).join(''),
    '#EBAE78',
    4,
  ),
  fill(path`M0,${HORIZON}H1000V${HORIZON + 8}H0z`, '#C9805A'),
  // The last light.
  fill(path`M360,${HORIZON + 8}H640L960,780H40z`, '#FFE9B8', { opacity: 0.4 }),
);
/**
 * Drawn in the coordinates of the whole scene, not around an origin of its own. The middle of the
 * dial, 500,178, is written again in the scene as the spot of the long hand, so both have to move
 * together. Only the short hand is painted here, pointing straight down to six, because the long
 * one has to turn.
 */
const tower = stack(
  cel('M388,-20H612V296H388z', '#D9694F', { line: 5 }),
  cel(ellipse(500, 178, 92), '#FFFFFF', { line: 8 }),
  line(ellipse(500, 178, 82), '#E8455E', 11),
  Array.from({ length: 12 }, (_, i) => at(line('M0,-68V-56', INK, 7), 500, 178, { turn: i * 30 })),
  line('M500,178V218', INK, 14),
);
/**
 * The origin is the pivot, so an angle turns the hand about the middle of the dial, and at angle 0
 * it points to twelve. One minute is 360 / 60 = 6 degrees, the angle the rules move it to on
 * either side. The nearly invisible disc has the dial's radius of 92 and gives the picture the
 * extent of the whole dial.
 */
const minute = stack(
  fill(ellipse(0, 0, 92), '#FFFFFF', { opacity: 0.01 }),
  line('M0,12V-62', C.red, 11),
  cel(ellipse(0, 0, 12), C.yellow, { line: 5 }),
);
/**
 * The tower comes second because its foot, at y 296, stands well in front of the horizon and has
 * to cover houses and paving.
 */
const square = stack(plaza, tower);

// --- everybody goes after them ------------------------------------------------------------------
/** Knot at his collar, its wide end in the fist of his own shadow. */
const tie = at(
  stack(
    cel('M10,-7L176,-11V11L10,7z', C.red),
    cel('M164,10H186L198,78L180,98L158,80z', C.red, { inside: line('M150,62L210,42M150,84L210,64', '#FFB3B3', 7) }),
    cel('M-14,-14L12,-10V10L-14,14z', C.red),
    cel('M-22,-4L-2,-34L-34,-26zM-22,4L-2,34L-34,26z', '#FFFFFF', { line: 4 }),
    line('M176,2Q214,30 262,14', '#8C4870', 27),
    fill(ellipse(174, 2, 23, 22), '#8C4870'),
  ),
  0,
  0,
  { turn: -9 },
);
/** So does everybody else, further off. */
const chases = (look: PersonOptions): Drawing => {
  // The order of the spread matters: `look` may replace the shock, but not the side, the pose or
  // the missing shadow. The outstretched arms are added for the owner alone, so the shadow simply
  // runs while its owner reaches for it.
  const runs: PersonOptions = { mood: 'shock', ...look, side: 'right', pose: 'run', shadow: false };
  return at(stack(at(shade(person(runs), 0.8), 150, 0), person({ ...runs, armsDo: ['give', 'give'] })), 0, 0, {
    scale: 0.5,
  });
};
/**
 * The closing picture, 1000 by 1750. Sun, houses and tower all reach below y 950, where the ground
 * is laid over them, so none needs a neat lower edge. The tower's clock is fixed at six.
 */
const evening = stack(
  fill('M0,0H1000V1750H0z', '#FF9E6B'),
  fill('M0,0H1000V640H0z', '#FF8A72'),
  fill(ellipse(500, 900, 420), '#FFB472'),
  fill(ellipse(500, 900, 310), '#FFD98A'),
  [0, 1, 2, 3, 4, 5, 6, 7].map((i) =>
    fill(path`M${i * 136 - 20},${640 + ((i * 83) % 150)}h112V1000h-112z`, ['#C9607A', '#B8557A'][i % 2] ?? ''),
  ),
  cel('M420,560H580V1000H420zM404,560L500,470L596,560z', '#C9607A'),
  at(clock({ size: 120, hour: 6 }), 500, 640),
  fill('M0,950H1000V1750H0z', '#F2A877'),
  line('M0,1040H1000M0,1170H1000M300,950L-60,1750M700,950L1060,1750M500,950V1750', '#E3935F', 6),
);

/** Who they are, and what their shadows would rather do. */
const EVERYBODY: Readonly<Record<string, readonly [who: Drawing, shadow: Drawing]>> = {
  1: [small({ hair: 'short', outfit: 'suit', pose: 'phone', mood: 'calm' }), at(kite, 0, 0, { scale: 0.92 })],
  2: [
    small({ sex: 'f', hair: 'bun', outfit: 'worker', pose: 'hold', holds: [undefined, prop('broom', 200)] }),
    thing('ballet-dancer', 200),
  ],
  3: [
    small({ age: 'child', hair: 'crew', outfit: 'school', wears: ['backpack'] }, 0.48),
    stack(own({ age: 'child', pose: 'sit' }, 0.56), prop('fishing-pole', 96, { x: 44, y: -110 })),
  ],
  4: [
    stack(
      line('M16,-44L48,-24', '#3D2436', 5),
      small({ hair: 'short', outfit: 'tee' }),
      prop('dog', 54, { x: 50, y: -18 }),
    ),
    stack(thing('dog', 130, 14), line('M-30,-50L-50,-90', DUSK, 7), at(own({ pose: 'cheer' }, 0.24), -40, -70)),
  ],
  5: [small({ as: 'policeman', pose: 'salute' }), thing('person-cartwheeling', 176)],
  6: [
    small({ ...LOOKS.grandma, holds: [undefined, prop('handbag', 80, { y: 34 })] }, 0.43),
    stack(
      at(own({ ...LOOKS.grandma, side: 'right', pose: 'ride' }, 0.48), 0, -14),
      cel('M-86,-18Q0,14 90,-34Q50,24 -40,10Q-80,4 -86,-18z', DUSK),
    ),
  ],
  7: [
    small({ outfit: 'delivery', wears: ['helmet'], pose: 'hug', hugs: prop('package', 120) }),
    thing('horse-racing', 170),
  ],
  8: [
    stack(
      at(small({ hair: 'short', outfit: 'shirt', mood: 'shy' }, 0.36), -30, 0),
      at(small({ sex: 'f', hair: 'bob', outfit: 'skirt', mood: 'shy' }, 0.36), 30, 0),
    ),
    at(thing('woman-and-man-holding-hands', 210), 30, 0),
  ],
  9: [
    prop('cat', 84, { y: -40 }),
    stack(thing('tiger', 170), cel('M-76,-150L-86,-200L-58,-176L-40,-210L-22,-176L6,-200L-4,-150z', DUSK)),
  ],
  10: [
    stack(
      prop('seedling', 76, { y: -68 }),
      cel('M-26,-32H26L19,2H-19z', '#D9694F', { line: 4 }),
      cel(roundRect(-31, -42, 62, 14, 4), '#E8835A', { line: 4 }),
    ),
    thing('deciduous-tree', 220),
  ],
  11: [
    stack(
      at(dyed(small({ hair: 'curly', outfit: 'robe', shadow: false }), '#D9D3EC'), 0, -30),
      cel(roundRect(-38, -34, 76, 38, 6), '#B9B4C8', { line: 4 }),
    ),
    own({ pose: 'cheer' }, 0.54),
  ],
  12: [
    at(
      person({
        ...LOOKS.boss,
        mood: 'shock',
        look: 1,
        shadow: false,
        armsDo: [{ to: [-84, 318] }, 'give'],
      }),
      0,
      0,
      { scale: 0.88 },
    ),
    // It has taken his bag.
    stack(own({ ...LOOKS.boss, side: 'right', pose: 'run' }, 0.86), prop('briefcase', 100, { x: 112, y: -146 })),
  ],
};

/**
 * Each entry of the table becomes four pictures: the person with the shadow, the person alone, the
 * shadow alone and the pale trace, so the scene can show and hide them separately. Number 12 gets
 * `runsOff` because his shadow is already leaving. The honest shadows are written out by hand, so
 * another id in `DUTIFUL` needs its own `honest` picture here.
 */
export default pictures('f21088', {
  bg: ownScene(square),
  minute,
  // Hers left last week.
  xuKe: stack(
    cel(roundRect(-56, -52, 112, 18, 6), '#C98A5A', { line: 4 }),
    line('M-42,-34V-2M42,-34V-2', INK, 9),
    at(small({ ...LOOKS.xuKe, pose: 'sit', hugs: prop('laptop', 120), mood: 'calm', shadow: false }, 0.42), 0, 0),
  ),
  banner: poster(
    '#FFB27A',
    'floor',
    [at(shade(thing('person-cartwheeling', 176)), 0, 0, { turn: 3 }), 204, 184],
    [person({ hair: 'short', outfit: 'suit', mood: 'doubt', pose: 'phone', shadow: false }), 78, 200, { scale: 0.46 }],
  ),
  parasol: stack(
    rod('M0,0V76', '#B9784A', 8),
    cel(ellipse(0, 0, 78, 80), '#FFFFFF', {
      inside: stack([0, 60, 120, 180, 240, 300].map((turn) => at(fill('M0,0L-24,-90H24z', '#E8455E'), 0, 0, { turn }))),
    }),
    cel(ellipse(0, 0, 8), C.yellow, { line: 4 }),
  ),
  ...Object.fromEntries(
    Object.entries(EVERYBODY).flatMap(([id, [who, shadow]]) => [
      [id, stack(id === '12' ? runsOff(shadow) : thrown(shadow), who)],
      [`who${id}`, who],
      [`shadow${id}`, id === '12' ? runsOff(shadow) : thrown(shadow)],
      [`trace${id}`, trace(shadow)],
    ]),
  ),

  honest5: thrown(own({ as: 'policeman', pose: 'salute' }, 0.46)),
  honest10: thrown(thing('seedling', 100)),
  evening: ownScreen(evening),
  others: creature(
    '路人',
    stack(
      at(chases({ ...LOOKS.grandma, holds: [undefined, prop('handbag', 80, { y: 34 })] }), 0, 0),
      at(chases({ as: 'policeman' }), 222, -8),
      at(chases({ sex: 'f', hair: 'bob', outfit: 'skirt' }), 470, 4),
    ),
  ),
  late: live('boss', { outfit: 'shirt', colour: '#FFFFFF', side: 'right', pose: 'run', mood: 'shock' }),
  tie,
  ahead: creature(
    '影子',
    shade(
      stack(
        person({ ...LOOKS.boss, side: 'right', pose: 'run', shadow: false, armsDo: [{ to: [-124, 206] }, undefined] }),
        prop('briefcase', 120, { x: 130, y: -170 }),
      ),
      0.92,
    ),
  ),
});
