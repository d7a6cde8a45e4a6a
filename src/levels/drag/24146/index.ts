import {
  cutTo,
  effect,
  hide,
  moveBy,
  type Rule,
  remark,
  type TokenOptions,
  together,
} from '../../../common/drag/index.ts';

/** The broker takes the last slip off the counter and holds it before him: whoever pays him has paid for it. */
const holdsSlip = together(
  hide('clerk'),
  ...['part_13', 'area_13'].map((name) => moveBy(name, { x: -84, y: 12, scale: 0.2 }, 0.4)),
);

const ASKS = [4, 9, 12, 3, 1, 8, 10, 2, 7, 6, 5, 11, 13];

export default {
  /** He thinks of what he gave away; for which of the child's things was it? */
  asks: ASKS,
  /** A finger alone redeems nothing. */
  rules: ASKS.flatMap((id): Rule[] =>
    (['tap', 'pull'] as const).map((how) => ({ on: `part_${id}`, do: how, again: true, runs: [remark('pay')] })),
  ),
  closing: [cutTo('trumpet')],
  runs: {
    1: [effect('jasmine')],
    2: [effect('zip')],
    3: [effect('swoosh')],
    4: [effect('engine')],
    5: [effect('write')],
    6: [effect('splash')],
    7: [effect('click')],
    8: [effect('camera')],
    9: [effect('ode')],
    10: [effect('clock')],
    11: [effect('train'), holdsSlip],
    12: [effect('jasmine')],
    13: [effect('horn')],
  },
} satisfies TokenOptions;
