import {
  cutTo,
  effect,
  hide,
  hit,
  type Placed,
  type PlaceListOptions,
  type Rule,
} from '../../../common/place/index.ts';

/** Who gets up for which reason, in the order in which they sit down. */
export const REASONS: Readonly<Record<string, readonly number[]>> = {
  node_1: [63],
  node_2: [58],
  node_3: [9, 64],
  node_4: [60],
  node_5: [20, 21],
  node_6: [56],
  node_7: [66],
  node_8: [61, 62],
  node_9: [26],
  node_10: [67, 68],
};
/** Half the way of a car, beyond both ends of the picture, and the height at which it drives. */
export const AWAY = 860;
export const KERB = -322;

export const GUESTS = Object.keys(REASONS);

/** Pushed away in any direction, it is gone. */
const bowl: Rule = { on: 'move', do: 'pull', way: 20, needs: ['58'], done: '59', runs: [hide('move', 0.2)] };

export const options: PlaceListOptions = {
  items: Object.fromEntries(GUESTS.flatMap((who) => (REASONS[who] ?? []).map((id): [number, Placed] => [id, { who }]))),
  rules: [bowl],
  hit: hit.anchor,
  closing: [effect('brake'), cutTo('kept')],
};

/** The middles of the three chairs. */
export const SEATS = [388, 566, 742] as const;
