import {
  cutTo,
  effect,
  hide,
  hit,
  type Placed,
  type PlaceListOptions,
  pause,
  type Rule,
  type Step,
  say,
} from '../../../common/place/index.ts';

/** Who gets up for which reason, in the order in which they sit down. */
export const REASONS: Readonly<Record<string, readonly number[]>> = {
  node_1: [63, 67],
  node_2: [58],
  node_3: [9, 64],
  node_4: [26],
  node_5: [21, 20],
  node_6: [56],
  node_7: [66],
  node_8: [61, 62],
  node_9: [60],
  node_10: [68],
};
/** Half the way of a car, beyond both ends of the picture, and the height at which it drives. */
export const AWAY = 860;
export const KERB = -322;

export const GUESTS = Object.keys(REASONS);

/** Pushed away in any direction, it is gone. */
const bowl: Rule = { on: 'move', do: 'pull', way: 20, needs: ['58'], done: '59', runs: [hide('move', 0.2)] };

/** Seconds in which a guest has said the first reason, before she has an answer to it. */
const HEARD = 2.1;
/** Nobody argues with a guest who has an answer already. */
const argues =
  (first: number, second: number): Step =>
  (performer, scope, next) =>
    performer.find('imgNode')?.find(`${second}`)?.active ? next() : say(`but${first}`)(performer, scope, next);
/** Whoever needs two reasons hears from her why the first one is none; the second one answers that. */
const reasons = (who: string): [number, Placed][] => {
  const [first = 0, second] = REASONS[who] ?? [];
  if (!second) return [[first, { who }]];
  return [
    [first, { who, runs: [pause(HEARD), argues(first, second)] }],
    [second, { who, needs: [`${first}`] }],
  ];
};

export const options: PlaceListOptions = {
  items: Object.fromEntries(GUESTS.flatMap(reasons)),
  rules: [bowl],
  hit: hit.anchor,
  closing: [effect('brake'), cutTo('kept')],
};

/** The middles of the three chairs. */
export const SEATS = [388, 566, 742] as const;
