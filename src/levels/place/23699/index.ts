import {
  bump,
  effect,
  hide,
  type Placed,
  type PlaceListOptions,
  pause,
  say,
  show,
} from '../../../common/place/index.ts';

const onto = (where: string, ...ids: number[]) =>
  Object.fromEntries(ids.map((id): [number, Placed] => [id, { onto: where }]));

/** A wedding across a road; next spring somebody stands between the two. */
export default {
  items: {
    ...onto('bride', 27, 31, 21),
    ...onto('groom', 28, 30, 29),
    ...onto('road', 20, 22, 23, 24, 25, 26, 32, 33, 35),
  },
  closing: [
    show('spring', 0.4),
    pause(1.2),
    hide('spring', 0.3),
    effect('pop'),
    show('child', 0.2),
    bump('child'),
    say('who'),
  ],
} satisfies PlaceListOptions;
