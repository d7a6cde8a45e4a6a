import { actor, lastScene, placeScene, screenSpot, spot } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Who stands where, row by row: the famous ones by their numbers, all others by their names. */
const ROWS: readonly (readonly (number | string)[])[] = [
  ['ren5', 110, 'ren6', 106, 'ren2', 107, 'ren7'],
  ['ren8', 108, 'ren9', 'ren1', 111, 'ren10', 'ren11'],
  ['ren12', 101, 'ren13', 102, 'ren4', 112, 'ren14'],
  ['ren15', 104, 'ren16', 103, 'ren17', 'ren3', 'ren18'],
];
/** The feet of each row, and how large people are there: the hall is deep. */
const DEPTHS = [
  [288, 0.52],
  [408, 0.57],
  [540, 0.62],
  [698, 0.66],
] as const;
/** What gives the famous ones away lies before their neighbours in the row. */
const BEFORE = 24;
/** And they are what one looks at. */
const LARGER = 1.22;
/** Who only waits makes room for them. */
const SMALLER = 0.86;
/** These nearly do the same. */
const DOUBLES = ['ren1', 'ren2', 'ren3', 'ren4'];

const crowd = ROWS.flatMap((row, y) =>
  row.map((who, x) => {
    const [feet, scale] = DEPTHS[y] ?? DEPTHS[0];
    const at = [500 + (x - 3) * (94 + y * 4) + (y % 2 ? 14 : -14), feet + ((x * 5 + y * 3) % 4) * 5] as const;
    return { who, at, scale };
  }),
);
const others = crowd.flatMap(({ who, at: [x, y], scale }) =>
  typeof who === 'string'
    ? actor(who, spot(x, y), { z: y, scale: DOUBLES.includes(who) ? scale : scale * SMALLER })
    : [],
);

export default placeScene({
  id: -24459,
  level,
  texts,
  places: Object.fromEntries(
    crowd.flatMap(({ who, at: [x, y], scale }) =>
      typeof who === 'number'
        ? [[who, { at: [x, y, y + BEFORE] as const, as: `old${who}`, acts: true, scale: scale * LARGER }]]
        : [],
    ),
  ),
  scenery: [
    ...others.filter(({ name }) => !DOUBLES.some((one) => name === `${one}=${one}`)),
    ...crowd.flatMap(({ who, at: [x, y], scale }) =>
      typeof who === 'number'
        ? actor(`now${who}=part_${who}`, spot(x, y), { z: y + BEFORE, scale: scale * LARGER })
        : [],
    ),
  ],
  innocent: others.filter(({ name }) => DOUBLES.some((one) => name === `${one}=${one}`)),
  above: [
    lastScene(
      'home',
      actor('lookers', screenSpot(662, 712)),
      actor('pushers', screenSpot(676, 1290), { scale: 0.9 }),
      actor('wife', screenSpot(304, 1262), { scale: 0.9 }),
      actor('son', screenSpot(196, 1310), { scale: 0.94 }),
      actor('yu', screenSpot(496, 1296), { scale: 0.92 }),
    ),
  ],
});
