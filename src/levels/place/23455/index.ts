import {
  change,
  effect,
  hide,
  moveBy,
  type Placed,
  type PlaceListOptions,
  show,
  together,
  wear,
} from '../../../common/place/index.ts';
import { Skeleton } from '../../../engine/parts/Skeleton.ts';

const PEEPHOLES = 3;
/** Looks of a garment on a man: what he has on by mistake, his own, and nothing at all. */
const WRONG = 0;
const OWN = 1;
const NONE = 2;
/** Who goes about in what belongs to whom: the tops have gone round the other way than all the rest. */
const MEN = ['boss', 'grandpa', 'hao'] as const;
const FROM = [38, 44, 50] as const;
const TOP = 1;
const wearerOf = (man: number, kind: number) => (man + (kind === TOP ? 1 : 2)) % 3;

/** There is only one of everything: what one man gets back, another one has to take off. */
const strips = (man: number, kind: number) => {
  const other = wearerOf(man, kind);
  const worn = String((FROM[other] ?? 0) + kind);
  return change(MEN[other] ?? '', (node) => {
    const body = node.get(Skeleton);
    if (body?.lookOf(worn) === WRONG) body.wear(worn, NONE);
  });
};
/** Whatever is given back, somebody behind the door wipes a hole to see it. */
const of = (man: 0 | 1 | 2) =>
  Object.fromEntries(
    [0, 1, 2, 3, 4, 5].map((kind): [number, Placed] => {
      const id = FROM[man] + kind;
      const puts = change(MEN[man], (node) => node.get(Skeleton)?.wear(String(id), OWN));
      return [id, { who: `node_${man + 1}`, runs: [puts, strips(man, kind), show(`peep${id % PEEPHOLES}`, 0.2)] }];
    }),
  );

/** Hat, top, trousers, shoes, neck and hand of three men, each in another one's; then the door opens. */
export default {
  items: { ...of(0), ...of(1), ...of(2) },
  closing: [
    wear('hao', 'leave', 1),
    together(...Array.from({ length: PEEPHOLES }, (_, i) => hide(`peep${i}`))),
    effect('swoosh'),
    together(moveBy('doorLeft', { x: -270 }, 0.5), moveBy('doorRight', { x: 270 }, 0.5)),
    hide(['node_1', 'node_2', 'bench', 'cloth', 'plate'], 0),
    show('counts', 0),
    show(['leads', 'dropped'], 0),
  ],
} satisfies PlaceListOptions;
