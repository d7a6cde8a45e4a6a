import {
  change,
  cutTo,
  effect,
  hide,
  moveTo,
  pause,
  type Step,
  type StripOptions,
  screenSpot,
  show,
  together,
} from '../../../common/drag/index.ts';
import { COLUMNS, HEADS } from './staging.ts';

/** So far is a shoe below a thought. */
const LOWER = 28;

/** The whole pile leans to one side, and back. */
const sway = change('bg', (pile) => {
  pile.tween().by(0.2, { angle: 1.1 }).by(0.4, { angle: -2.2 }).by(0.3, { angle: 1.1 }).start();
});
/** Down the heads like a staircase, hind paws on one, forepaws on the next; a print stays on each. */
const walk: Step[] = [...HEADS.keys()]
  .reverse()
  .slice(0, 3)
  .flatMap((i) => [
    change('stroller', (cat) => {
      const [[left, low], [right, high]] = [HEADS[i - 1] ?? [0, 0], HEADS[i] ?? [0, 0]];
      const [x, y] = screenSpot((left + right) / 2, (low + high) / 2 + 10);
      cat.tween().to(0.25, { x, y }, { ease: 'quadIn' }).start();
    }),
    pause(0.27),
    effect('pop'),
    show(`paw${i}`),
  ]);

/** Who stands on whom. */
const CARRIED = COLUMNS.flatMap((ids) => ids.slice(1).map((id, i): [number, number] => [id, ids[i] ?? 0]));
/** Whoever has come covers his own prints, and on his head one sees whose come next. */
const trodden = (id: number) => [
  hide(`print${id}`),
  ...CARRIED.filter(([_next, below]) => below === id).map(([next]) => show(`print${next}`, 0.2)),
];

/** As soon as anybody is near enough to help, the cat goes higher up. */
const retreat = [
  hide('bough', 0.2),
  moveTo('cat', { x: 292, y: 226, scale: 0.5 }, 0.4),
  change('wish', (wish) => {
    const above = wish.parent?.child('print14');
    if (wish.active && above) above.active = true;
    wish.active = false;
  }),
];
const carried = (id: number) => CARRIED.some(([one]) => one === id);

/** 鲍奶奶 stands at the bottom already. Nobody has to carry the cat. */
export default {
  initShowNodeList: ['56'],
  touchMoveOffset: 0,
  deductTime: 0,
  isRandomList: true,
  needs: Object.fromEntries(CARRIED.filter(([, below]) => below !== 56).map(([id, below]) => [id, [below]])),
  runs: Object.fromEntries(
    Array.from({ length: 14 }, (_, i) => [
      i + 1,
      [...trodden(i + 1), ...(carried(i + 1) ? [together(...retreat)] : []), sway],
    ]),
  ),
  // Shoes stand lower than thoughts and prints on heads: there the middle of the place is lower, too.
  opening: COLUMNS.flatMap(([id]) =>
    id === 56
      ? []
      : change(`bg/${id}`, (place) => {
          const photo = place.child('photo');
          place.y -= LOWER;
          if (photo) photo.y += LOWER;
        }),
  ),
  closing: [cutTo('stairs'), ...walk],
} satisfies StripOptions;
