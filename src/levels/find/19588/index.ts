import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  moveTo,
  pause,
  remark,
  shake,
  show,
  swap,
} from '../../../common/find/index.ts';
import { HOLES, LIVED_IN, SHOVEL } from './holes.ts';

/** The ground over the bone is frozen until there is a lamp; the skate lies under the bone. */
const FIRST: Readonly<Record<string, readonly string[]>> = { 4: ['10'], 6: ['4'], 12: ['5'] };

/** The shovel brings up what lies in the ground, and goes home. The chest lies where the map has its cross. */
const dug = ([id, [x, y]]: readonly [string, readonly [number, number]]): FindRule => ({
  on: 'shovel',
  do: 'drop',
  onto: `di${id}`,
  hit: hit.within(100),
  done: `hole${id}`,
  needs: FIRST[id] ?? [],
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

/** Whoever lives down there is not dug up. */
const refused = (hole: string): FindRule[] => [
  { on: 'shovel', do: 'drop', onto: hole, hit: hit.within(80), again: true, runs: [shake(hole), remark(hole)] },
];

export default {
  rules: [
    ...Object.entries(HOLES)
      .filter(([id]) => !LIVED_IN.includes(id))
      .map(dug),
    ...LIVED_IN.flatMap((id) => refused(`di${id}`)),
    { on: 'di1', find: '1', runs: [effect('doorbell'), hide('di1'), show('thing1')] },
    { on: 'di7', again: true, runs: [shake('di7'), remark('di7')] },
  ],
  // By the watch, three years are missing; but that is slow by three springs.
  needs: { 11: ['2'], ...Object.fromEntries([2, 4, 6, 12].map((id) => [id, [`hole${id}`]])) },
  also: { ranger: '5' },
  does: {
    // The sleeper next door thinks it is for him.
    1: [pause(0.5), shake('di7'), effect('crack'), hide('di7'), show('thing7'), bump('thing7')],
    // The right way up, the map says where to dig.
    5: [swap('ranger', 'reader'), bump('reader'), show('cross', 0.2), bump('cross')],
  },
  // One hole is left, and it is the tree's own.
  closing: [effect('crack'), cutTo('grown')],
} satisfies FindOptions;
