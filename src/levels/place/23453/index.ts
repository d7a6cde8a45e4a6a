import {
  cutTo,
  effect,
  hide,
  itemsOf,
  moveBy,
  type PlaceListOptions,
  pause,
  type Step,
  show,
} from '../../../common/place/index.ts';

/** For a moment something is seen that was not there. */
const flash = (name: string) => [effect('thunder'), show(name), pause(1.5), hide(name, 0.2)];
const RUNS: Readonly<Record<string, readonly Step[]>> = { 32: [hide('15', 0.4)], 40: flash('40b'), 41: flash('41b') };
const shares = {
  ...itemsOf('node_1', 24, 25, 26, 27, 28),
  ...itemsOf('node_2', 29, 30, 31, 40),
  ...itemsOf('node_3', 32, 33, 34, 35, 36),
  ...itemsOf('node_4', 37, 38, 39, 41),
};

/** Four who are not afraid. The wardrobe is ajar, and opens a little wider with each thing. */
export default {
  items: Object.fromEntries(
    Object.entries(shares).map(([id, item]) => [
      id,
      { ...item, runs: [moveBy('leaf', { x: -1.8 }, 0.3), ...(RUNS[id] ?? [])] },
    ]),
  ),
  closing: [effect('creak'), cutTo('hiding')],
} satisfies PlaceListOptions;
