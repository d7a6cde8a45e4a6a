import {
  bump,
  effect,
  type Fix,
  FixSceneLevel,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  pause,
  type Step,
  show,
  swap,
  together,
  wear,
} from '../../../common/fix/index.ts';

/** Ten in a line; whatever he is told, the first of them is gone afterwards. */
let first = 1;
const front =
  (act: (name: string) => Step): Step =>
  (performer, scope, next) =>
    act(`staff${first}`)(performer, scope, next);

/** The first slips past him with what excuses it, and the others move up. */
const slips = (...carried: string[]): readonly Step[] => [
  pause(2),
  effect('sneak'),
  front((name) => together(...[name, ...carried].map((one) => moveBy(one, { x: 520 }, 0.8)))),
  front((name) => hide([name, ...carried])),
  (performer, scope, next) => {
    const rest = Array.from({ length: 10 - first }, (_, i) => moveBy(`staff${first + 1 + i}`, { x: 58 }, 0.25));
    first++;
    together(...rest)(performer, scope, next);
  },
];

const gone = (on: string, id: string, ...runs: Step[]): Fix => ({
  on,
  do: 'drop',
  onto: 'staff',
  needs: ['2'],
  id,
  runs: [hide(on), show(`held${on}`), ...runs, ...slips(`held${on}`), wear('laoban', 'whole', 0)],
});
/** What he thinks of it shows at once. */
const smiles = wear('laoban', 'whole', 2);
const startles = wear('laoban', 'whole', 3);

export default class Level23879 extends FixSceneLevel {
  override options: FixSceneOptions = {
    total: 100,
    fixes: [
      { on: '61', do: 'drop', onto: 'item_2', id: '2', runs: [hide('61'), show('14'), ...slips()] },
      gone('7', '1'),
      gone('2', '3'),
      gone('12', '4', effect('clock'), startles),
      {
        on: '6',
        do: 'drop',
        onto: 'boss',
        needs: ['2'],
        id: '5',
        runs: [hide('6'), mend('bossBook'), ...slips(), wear('laoban', 'book', 0)],
      },
      gone('item_6', '6', effect('sweep')),
      {
        on: 'lift',
        needs: ['2'],
        id: '7',
        runs: [
          effect('message'),
          swap('lift', ['lift2', '10']),
          smiles,
          ...slips(),
          hide(['10', 'lift2']),
          show('lift'),
          wear('laoban', 'whole', 0),
        ],
      },
      {
        on: 'item_8',
        do: 'drop',
        onto: 'boss',
        needs: ['2'],
        id: '8',
        runs: [hide('item_8'), effect('boom'), show('yanwu', 0.2), ...slips(), hide('yanwu', 0.3)],
      },
      gone('5', '9', effect('knock'), smiles, bump('laoban')),
      gone('13', '10', effect('punch'), startles, bump('laoban')),
    ],
    closing: [mend('bossPose'), show('watch'), bump('watch'), pause(0.8)],
  };

  override onLevelReady(): void {
    first = 1;
    super.onLevelReady();
  }
}
