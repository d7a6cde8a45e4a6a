import {
  aside,
  cutTo,
  effect,
  hide,
  moveBy,
  type Placed,
  type PlaceListOptions,
  pause,
  remark,
  type Step,
  say,
  show,
  together,
} from '../../../common/place/index.ts';
import { BIDS } from './bids.ts';

/** First both nests, then bid after bid: the swallows ask, on the left 严丽 answers, on the right 方冬梅. */
const ROUNDS: readonly (readonly [hers: number, theirs: number])[] = [[34, 35], ...BIDS];
/** Each takes the other one's sign, and what she lives on with it. */
const exchange = (way: 1 | -1, ...lines: readonly [first: string, answer: string]): Step =>
  together(
    effect('creak'),
    moveBy('ledge1', { x: way * 352 }, 0.8),
    moveBy('ledge2', { x: way * -352 }, 0.8),
    moveBy('pot', { x: way * 506 }, 0.8),
    moveBy('abacus', { x: way * -506 }, 0.8),
    aside(pause(2.2), say(lines[0]), remark(lines[1])),
  );
/** While the two outbid each other, straw after straw goes into a helmet, and whoever looks down knows the end. */
const MEANWHILE: Readonly<Record<number, Step>> = {
  2: show('straw1', 0.2),
  4: show('straw2', 0.2),
  // Each has noticed what the other one lives on: for two questions the loving words are the landlady's.
  5: exchange(1, 'copies', 'copies2'),
  6: together(hide('birds'), show(['alone', 'settler'])),
  7: exchange(-1, 'back', 'back2'),
};
/** Once both have answered, the next question hangs over the swallows. */
const asksNext =
  (round: number): Step =>
  (performer, scope, next) => {
    const placed = performer.find('imgNode');
    const isAnswered = ROUNDS[round]?.every((id) => placed?.child(`${id}`)?.active);
    if (!isAnswered) return next();
    hide(`wish${round}`)(performer, scope, () => {});
    MEANWHILE[round]?.(performer, scope, () => {});
    if (round + 1 < ROUNDS.length) show(`wish${round + 1}`, 0.2)(performer, scope, next);
    else next();
  };
/** Whoever listens behind a curtain is not seen any more. */
const LISTENS: Readonly<Record<number, string>> = { 21: 'wife1', 32: 'wife2' };
const bid = (id: number, onto: string, round: number): [number, Placed] => [
  id,
  {
    onto,
    hold: 3,
    needs: (ROUNDS[round - 1] ?? []).map(String),
    runs: [LISTENS[id] ? hide(LISTENS[id]) : [], asksNext(round)].flat(),
  },
];

export default {
  items: Object.fromEntries(
    ROUNDS.flatMap(([hers, theirs], round) => [bid(hers, 'left', round), bid(theirs, 'right', round)]),
  ),
  closing: [effect('bird'), cutTo('chosen')],
} satisfies PlaceListOptions;
