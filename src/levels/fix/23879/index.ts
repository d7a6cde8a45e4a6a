/** Ten colleagues in a line, and the first is gone after each excuse. An excuse has to be true: nobody sweeps a clean floor. */
import {
  aside,
  bump,
  cutTo,
  effect,
  type Fix,
  FixSceneLevel,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  moveTo,
  pause,
  remark,
  type Step,
  sequence,
  show,
  swap,
  together,
  wear,
} from '../../../common/fix/index.ts';

let first = 1;

/** Who stands before him, and the others farther back, one beside the other. */
export const inLine = (place: number) =>
  place ? { x: -130 - place * 86, y: -236, scale: 0.68 } : { x: -102, y: -336, scale: 1 };

/** How the first gets past him, with what excuses it. */
type Way = (who: string, held: string) => Step;

const tiptoes: Way = (who) =>
  sequence(...[0, 1, 2].flatMap(() => [moveBy(who, { x: 200 }, 0.26, 'quadOut'), pause(0.12)]));
const carries: Way = (who, held) => together(...[who, held].map((one) => moveBy(one, { x: 600 }, 0.7, 'quadIn')));
/** Nobody looks into a bottle. */
const insideOf: Way = (who, held) =>
  sequence(moveTo(held, { x: -102, y: -180, scale: 3.6 }, 0.35, 'backOut'), pause(0.3), carries(who, held));
/** A clock is a wheel, too. */
const rolls: Way = (who, held) =>
  sequence(
    moveTo(held, { x: -20, y: -290, scale: 1.7 }, 0.25),
    together(moveBy(held, { angle: -900 }, 1, 'quadIn'), carries(who, held)),
  );
const flies: Way = (who, held) =>
  sequence(
    moveTo(held, { x: -102, y: -270, angle: -70, scale: 1.5 }, 0.3),
    together(...[who, held].map((one) => moveBy(one, { x: 600, y: 480 }, 0.9, 'quadIn'))),
  );
const goesDown: Way = (who) =>
  sequence(moveTo(who, { x: 244, y: -92, scale: 0.66 }, 0.6), pause(0.3), hide(who), swap(['lift2', '10'], 'lift'));
const vanishes: Way = (who) => sequence(moveBy(who, { x: 150 }, 0.25), hide(who, 0.3), pause(0.3));
/** The spoon goes on without him. */
const leavesIt: Way = (who, held) =>
  sequence(
    moveTo(held, { x: 96, y: -120 }, 0.2),
    together(
      tiptoes(who, held),
      sequence(...[0, 1, 2, 3].flatMap(() => [moveBy(held, { angle: 24 }, 0.12), moveBy(held, { angle: -24 }, 0.12)])),
    ),
  );
const boxes: Way = (who, held) =>
  sequence(
    ...[-30, 30, -30].map((x) => together(moveBy(who, { x }, 0.12), moveBy(held, { x: -x }, 0.12))),
    carries(who, held),
  );

/** He slips past, and the others move up. The coat is handed back to the next: who wears one cannot say that he stays. */
const slips = (way: Way, held = ''): readonly Step[] => [
  pause(1.4),
  moveBy('61', { x: -58 }, 0.15),
  effect('sneak'),
  (performer, scope, next) => {
    const who = `staff${first++}`;
    const rest = Array.from({ length: 11 - first }, (_, i) => moveTo(`staff${first + i}`, inLine(i), 0.25));
    sequence(way(who, held), hide(held ? [who, held] : who), together(...rest, moveBy('61', { x: 58 }, 0.25)))(
      performer,
      scope,
      next,
    );
  },
];

/** What he thinks of it shows at once. */
const looks = (look: number): Step => wear('laoban', 'whole', look);
const [SURE, HAPPY, STARTLED, BOWS, EASY, DIZZY, ACHES] = [0, 2, 3, 4, 5, 6, 7];

/** What has to have happened, so that a repair is a reason to go. */
const TRUE_AFTER: Readonly<Record<string, readonly string[]>> = { 3: ['empty'], 6: ['8'], 9: ['7'], 10: ['7'] };

const gone = (on: string, id: string, way: Way, ...runs: Step[]): Fix => ({
  on,
  do: 'drop',
  onto: 'staff',
  needs: TRUE_AFTER[id] ?? [],
  id,
  runs: [hide(on), show(`held${on}`), ...runs, ...slips(way, `held${on}`), looks(SURE)],
});

export default class Level23879 extends FixSceneLevel {
  override options: FixSceneOptions = {
    total: 100,
    riddle: true,
    fixes: [
      { on: '61', do: 'drop', onto: 'item_2', id: '2', runs: [hide('61'), show('14'), bump('14'), ...slips(tiptoes)] },
      gone('7', '1', carries),
      {
        on: '2',
        do: 'drop',
        onto: 'tree',
        done: 'empty',
        runs: [effect('pour'), hide('water'), swap('tree', 'tree2')],
      },
      gone('2', '3', insideOf),
      gone('12', '4', rolls, effect('clock'), looks(STARTLED)),
      {
        on: '6',
        do: 'drop',
        onto: 'boss',
        id: '5',
        runs: [hide('6'), mend('bossBook'), ...slips(tiptoes), wear('laoban', 'book', 0)],
      },
      gone('item_6', '6', flies, effect('sweep'), hide('soot', 0.3), looks(HAPPY)),
      {
        on: 'lift',
        id: '7',
        runs: [effect('message'), swap('lift', ['lift2', '10']), looks(BOWS), ...slips(goesDown), looks(ACHES)],
      },
      {
        on: 'item_8',
        do: 'drop',
        onto: 'boss',
        id: '8',
        runs: [
          hide('item_8'),
          effect('boom'),
          show(['yanwu', 'soot'], 0.2),
          looks(DIZZY),
          ...slips(vanishes),
          hide('yanwu', 0.3),
          pause(0.8),
          looks(SURE),
        ],
      },
      gone('5', '9', leavesIt, effect('knock'), looks(EASY)),
      gone('13', '10', boxes, effect('punch'), looks(STARTLED), bump('laoban')),
      // What looks like an excuse and is none.
      { on: 'umbrella', do: 'drop', onto: 'staff', again: true, runs: [remark('umbrella@staff')] },
      { on: 'umbrella', again: true, runs: [remark('umbrella')] },
      { on: 'item_2', again: true, unless: ['2'], runs: [remark('chair')] },
      { on: 'rack', again: true, runs: [remark('rack')] },
    ],
    closing: [
      cutTo('lift6'),
      effect('door'),
      aside(moveBy('leftDoor', { x: 90 }, 0.6), moveBy('rightDoor', { x: -90 }, 0.6)),
      pause(0.2),
    ],
  };

  override onLevelReady(): void {
    first = 1;
    super.onLevelReady();
  }
}
