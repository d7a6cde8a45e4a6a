import {
  actor,
  findScene,
  lastScene,
  painted,
  screenSpot,
  spot,
  sprite,
  standing,
} from '../../../common/find/index.ts';
import level, { DUTIFUL, GONE } from './index.ts';
import texts from './texts.ts';

/** Who is far, who is near; before the clock nobody stands. */
const ROWS = [
  ['1', '2', '', '6', '4'],
  ['3', '5', 'xuKe', '9', '10'],
  ['11', 'seller', '8', '12', '7'],
];
/** Nobody on a square stands in a row. */
const STEP = [
  [-8, 16, 0, -14, 12],
  [14, -16, 6, 34, 22],
  [18, 0, 0, -14, 12],
];
const SHIFT = [
  [10, -6, 0, 14, -8],
  [-6, 12, 0, -10, 52],
  [8, 0, 0, 14, 2],
];
const placed = ROWS.flatMap((row, r) =>
  row
    .map((id, i) => ({
      id,
      x: 54 + i * 200 + (i === 2 ? 0 : (SHIFT[r]?.[i] ?? 0)),
      y: 276 + r * 210 - (STEP[r]?.[i] ?? 0),
    }))
    .filter(({ id }) => id),
);
const isInnocent = (id: string) => ['xuKe', 'seller'].includes(id);
const waits = (id: string) => [...GONE, ...DUTIFUL].some((one) => one === id);
const feet = ({ x, y }: { x: number; y: number }) => ({ at: spot(x, y), ownOrigin: true });

export default findScene({
  id: -21088,
  tall: true,
  level,
  texts,
  scenery: placed
    .filter(({ id }) => !isInnocent(id))
    .flatMap((one) => [
      sprite(`shadow${one.id}=shadow${one.id}`, { ...feet(one), active: !waits(one.id) }),
      ...(DUTIFUL.some((id) => id === one.id) ? [sprite(`honest${one.id}=honest${one.id}`, feet(one))] : []),
      sprite(`who${one.id}=owner${one.id}`, feet(one)),
    ]),
  innocent: placed.filter(({ id }) => isInnocent(id)).map((one) => sprite(`${one.id}=${one.id}`, feet(one))),
  finds: Object.fromEntries(
    placed.filter(({ id }) => !isInnocent(id)).map(({ id, x, y }) => [id, painted(spot(x + 44, y - 84), [180, 190])]),
  ),
  things: {
    minute: { picture: 'minute', at: spot(500, 178), ownOrigin: true },
    minuteOn: { picture: 'minute', at: spot(500, 178), ownOrigin: true, angle: 30, active: false },
    parasol: { picture: 'parasol', at: spot(452, 632) },
  },
  above: [
    lastScene(
      'evening',
      actor('others', screenSpot(500, 984)),
      actor('ahead', screenSpot(680, 1320), { scale: 0.98 }),
      actor('late', screenSpot(246, 1290), { angle: -16 }),
      standing('tie', screenSpot(374, 1116)),
    ),
  ],
});
