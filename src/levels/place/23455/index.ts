import {
  effect,
  hide,
  moveBy,
  type Placed,
  type PlaceListOptions,
  show,
  together,
  wear,
} from '../../../common/place/index.ts';

const PEEPHOLES = 6;
/** Whatever is given back, somebody behind the door wipes a hole to see it. */
const of = (who: string, from: number) =>
  Object.fromEntries(
    [0, 1, 2, 3, 4, 5].map((i): [number, Placed] => [
      from + i,
      { who, runs: [show(`peep${(from + i) % PEEPHOLES}`, 0.2)] },
    ]),
  );

/** Hat, top, trousers, shoes, neck and hand of three men, each in another one's; then the door opens. */
export default {
  items: { ...of('node_1', 38), ...of('node_2', 44), ...of('node_3', 50) },
  closing: [
    wear('hao', 'leave', 1),
    together(...Array.from({ length: PEEPHOLES }, (_, i) => hide(`peep${i}`))),
    effect('swoosh'),
    together(moveBy('doorLeft', { x: -270 }, 0.5), moveBy('doorRight', { x: 270 }, 0.5)),
    hide(['node_1', 'node_2', 'bench', 'cloth', 'plate'], 0),
    show('counts', 0),
    show('dropped', 0),
  ],
} satisfies PlaceListOptions;
