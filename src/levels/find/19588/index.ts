import {
  bump,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  moveTo,
  pause,
  show,
} from '../../../common/find/index.ts';
import { HOLES, SHOVEL } from './holes.ts';

/** Six of the finds lie in the ground: the shovel brings each of them up, and goes home. */
const dug = ([id, [x, y]]: readonly [string, readonly [number, number]]): FindRule => ({
  on: 'shovel',
  do: 'drop',
  onto: `di${id}`,
  hit: hit.within(100),
  done: `hole${id}`,
  late: true,
  runs: [
    // It is on its way back.
    pause(0.12),
    moveTo('shovel', { x: x + 34, y: y + 66, angle: -10 }, 0.2),
    effect('crack'),
    moveTo('shovel', { x: x + 14, y: y + 36, angle: 16 }, 0.12),
    moveTo('shovel', { x: x + 44, y: y + 80, angle: -40 }, 0.2, 'backOut'),
    hide(`di${id}`),
    show(`thing${id}`),
    bump(`thing${id}`),
    moveTo('shovel', { x: SHOVEL[0], y: SHOVEL[1], angle: 0 }, 0.25),
  ],
});

export default {
  rules: Object.entries(HOLES).map(dug),
  needs: Object.fromEntries(Object.keys(HOLES).map((id) => [id, [`hole${id}`]])),
  also: { ranger: '5' },
  // One hole is left, the lowest.
  closing: [
    effect('crack'),
    hide([
      'squirrel',
      'ranger',
      'flying',
      'hatful',
      'sweets',
      'shovel',
      ...[1, 2, 4, 6, 7, 11, 12].map((id) => `thing${id}`),
    ]),
  ],
} satisfies FindOptions;
