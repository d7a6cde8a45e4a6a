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
const SCALE = 0.62;
/** These nearly do the same. */
const DOUBLES = ['ren1', 'ren2', 'ren3', 'ren4'];

const crowd = ROWS.flatMap((row, y) =>
  row.map((who, x) => {
    const at = [(y % 2 ? 110 : 60) + x * 140, 300 + y * 134 + ((x * 5 + y * 3) % 4) * 7] as const;
    return { who, at };
  }),
);
const others = crowd.flatMap(({ who, at: [x, y] }) =>
  typeof who === 'string' ? actor(who, spot(x, y), { z: y, scale: SCALE }) : [],
);

export default placeScene({
  id: -24459,
  level,
  texts,
  places: Object.fromEntries(
    crowd.flatMap(({ who, at: [x, y] }) =>
      typeof who === 'number' ? [[who, { at: [x, y, y] as const, as: `old${who}`, acts: true, scale: SCALE }]] : [],
    ),
  ),
  scenery: [
    ...others.filter(({ name }) => !DOUBLES.some((one) => name === `${one}=${one}`)),
    ...crowd.flatMap(({ who, at: [x, y] }) =>
      typeof who === 'number' ? actor(`now${who}=part_${who}`, spot(x, y), { z: y, scale: SCALE }) : [],
    ),
  ],
  innocent: others.filter(({ name }) => DOUBLES.some((one) => name === `${one}=${one}`)),
  above: [
    lastScene(
      'home',
      actor('lookers', screenSpot(948, 934)),
      actor('pushers', screenSpot(690, 1284), { scale: 0.9 }),
      actor('yu', screenSpot(640, 1290), { scale: 0.95 }),
      actor('wife', screenSpot(345, 1290), { scale: 0.94 }),
      actor('son', screenSpot(205, 1306)),
    ),
  ],
});
