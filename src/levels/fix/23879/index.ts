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

/** The first slips past him, and the others move up. */
const slips: readonly Step[] = [
  pause(2),
  effect('sneak'),
  front((name) => moveBy(name, { x: 520 }, 0.8)),
  front((name) => hide(name)),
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
  runs: [hide(on), ...runs, ...slips],
});

export default class Level23879 extends FixSceneLevel {
  override options: FixSceneOptions = {
    total: 100,
    fixes: [
      { on: '61', do: 'drop', onto: 'item_2', id: '2', runs: [hide('61'), show('14'), ...slips] },
      gone('7', '1'),
      gone('2', '3'),
      gone('12', '4', effect('clock')),
      {
        on: '6',
        do: 'drop',
        onto: 'boss',
        needs: ['2'],
        id: '5',
        runs: [hide('6'), mend('bossBook'), ...slips, wear('laoban', 'book', 0)],
      },
      gone('item_6', '6', effect('sweep')),
      {
        on: 'lift',
        needs: ['2'],
        id: '7',
        runs: [effect('message'), swap('lift', ['lift2', '10']), ...slips, hide(['10', 'lift2']), show('lift')],
      },
      {
        on: 'item_8',
        do: 'drop',
        onto: 'boss',
        needs: ['2'],
        id: '8',
        runs: [hide('item_8'), effect('boom'), show('yanwu', 0.2), ...slips, hide('yanwu', 0.3)],
      },
      gone('5', '9', effect('knock')),
      gone('13', '10', effect('punch')),
    ],
    closing: [mend('bossPose'), show('watch'), bump('watch'), pause(0.8)],
  };

  override onLevelReady(): void {
    first = 1;
    super.onLevelReady();
  }
}
