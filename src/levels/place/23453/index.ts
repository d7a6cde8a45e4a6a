import {
  change,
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

/** Where a shadow stands behind each of the four. */
export const SHADOWS = [222, 320, 416, 514];
/** Whoever has got everything calms down: his shadow comes home, and whose was there has to hide elsewhere. */
const calms = (who: string) => {
  const man = Number(who.slice(-1));
  const things = Object.values(shares).filter((item) => item.who === who).length;
  return change(`shade${man}`, (shade) => {
    const given = Number(shade.data.given ?? 0) + 1;
    shade.data.given = given;
    const home = (SHADOWS[man - 1] ?? 0) - 500;
    if (given < things || shade.x === home) return;
    const guest = shade.parent?.children.find(({ key, x }) => key.startsWith('shade') && x === home);
    guest?.tween().to(0.5, { x: shade.x }).start();
    shade.tween().to(0.5, { x: home }).start();
  });
};

/** Four who are not afraid. The wardrobe is ajar, and opens a little wider with each thing. */
export default {
  items: Object.fromEntries(
    Object.entries(shares).map(([id, item]) => [
      id,
      {
        ...item,
        runs: [calms(item.who ?? ''), moveBy('leaf', { x: -1.8 }, 0.3), ...(RUNS[id] ?? [])],
      },
    ]),
  ),
  closing: [effect('creak'), cutTo('hiding')],
} satisfies PlaceListOptions;
