import {
  cutTo,
  effect,
  hide,
  hit,
  moveBy,
  type Placed,
  type PlaceListOptions,
  pause,
  type Step,
  show,
  swap,
} from '../../../common/place/index.ts';

const HOLDS = [5, 3, 3, 4, 3, 6, 2, 7, 6, 2, 1, 6];

/** What each act does to the evening. The ghost is the light: until she comes, the bulbs only glimmer. */
const DOES: Readonly<Record<number, readonly Step[]>> = {
  10: [effect('horse'), moveBy('imgNode/10', { y: 26 }, 0.15), moveBy('imgNode/10', { y: -26 }, 0.15)],
  9: [effect('swoosh')],
  8: [
    pause(0.5),
    effect('boing'),
    swap('imgNode/8', 'up8'),
    pause(0.5),
    swap('up8', 'down8'),
    pause(2),
    swap('down8', 'imgNode/8'),
  ],
  7: [effect('snap')],
  6: [effect('glass'), hide('bulb'), show('shards'), show('night', 0.2)],
  5: [effect('magic')],
  4: [effect('boom')],
  3: [effect('engine'), moveBy('imgNode/3', { x: 46 }, 0.2), moveBy('imgNode/3', { x: -46 }, 0.3)],
  2: [effect('click'), hide(['dusk', 'night'], 0.5)],
  1: [effect('cat')],
};

/** The last bulb bursts in the soprano's high note; only then does anybody need a ghost that glows, and only then can a conjurer be seen. */
const NEEDS: Readonly<Record<number, string[]>> = { 2: ['6'], 5: ['2'] };

/** Twelve acts, from the first card to the last; some say nothing. */
export default {
  items: Object.fromEntries(
    HOLDS.map((hold, i): [number, Placed] => [
      12 - i,
      { hold, needs: NEEDS[12 - i] ?? [], ...(DOES[12 - i] && { runs: DOES[12 - i] }) },
    ]),
  ),
  hit: hit.boxes,
  closing: [effect('applause'), cutTo('encore')],
} satisfies PlaceListOptions;
