import {
  cutTo,
  effect,
  hide,
  type Placed,
  type PlaceListOptions,
  type Step,
  shake,
} from '../../../common/place/index.ts';

const his = (...needs: string[]): Placed => ({ who: 'node_1', needs });
const hers = (...needs: string[]): Placed => ({ who: 'node_2', needs });

/** Whatever finds its home comes out of the heap: after so many things a row of cartons is gone. */
const ROWS: Readonly<Record<number, string>> = { 6: 'heap3', 12: 'heap2' };
const lightens: Step = (performer, scope, next) => {
  const yard = performer.find('imgNode');
  const row = ROWS[Object.keys(ITEMS).filter((id) => yard?.child(id)?.active).length];
  if (row && yard?.find(row)?.active) {
    hide(row, 0.1)(performer, scope, () => {});
    effect('boing')(performer, scope, () => {});
    shake('mover')(performer, scope, next);
  } else next();
};

/** Who mends and who never cuts off the tag: heels that are a hammer are his, a box for tools is her powder room. What stands on something else waits for it: the radio for the door that is a table, the lipstick for the mirror. */
const ITEMS: Readonly<Record<number, Placed>> = {
  41: his(),
  45: his(),
  50: his(),
  54: his(),
  60: his(),
  49: his('50'),
  53: his('41'),
  55: his('41'),
  58: his('41'),
  46: hers(),
  51: hers(),
  52: { who: 'node_2', line: '59' },
  57: hers(),
  56: hers('51'),
  42: hers('56', '51'),
  43: hers('56', '51'),
  47: hers('52'),
};

/** Whoever gets the first thing clears away what has burst open on that side. */
const clears = ({ who }: Placed): Step => hide(who === 'node_1' ? 'spilt1' : 'spilt2', 0.15);

export default {
  items: Object.fromEntries(
    Object.entries(ITEMS).map(([id, item]) => [id, { ...item, runs: [clears(item), lightens] }]),
  ),
  closing: [effect('creak'), cutTo('lane')],
} satisfies PlaceListOptions;
