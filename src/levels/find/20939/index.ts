import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  hide,
  moveBy,
  moveTo,
  remark,
  show,
} from '../../../common/find/index.ts';
import { COUPLES } from './couples.ts';

const SCISSORS = '7';
/** Free again, it is what the dog can carry instead of the postman. */
const SLIPPER = '9';
const DOG = COUPLES[10] ?? [0, 0];
const CLOCK = COUPLES[4] ?? [0, 0];
const COCK = COUPLES[5] ?? [0, 0];
/** Whoever would wake him is muffled first: the clock by a glove, the cock by a pillow. */
const FIRST: Readonly<Record<string, string>> = { 1: 'plays', 10: SLIPPER, 4: SLIPPER, 5: '4' };
const IDS = Object.keys(COUPLES);

/** The scissors are tied up themselves: free, they go from thread to thread, and both get their distance back. */
const cut = (id: string) => {
  const [x, y] = COUPLES[id] ?? [0, 0];
  return [
    id === SCISSORS ? bump('a7') : moveTo('a7', { x, y: y - 20, angle: -30 }, 0.25),
    effect('cut'),
    hide(`thread${id}`),
    ...(id === '12' ? [hide('thing12'), show('a12'), show('b12')] : []),
    id === SCISSORS ? moveBy('b7', { x: 60, y: 260 }, 0.5) : moveBy(`b${id}`, { x: 14 }, 0.2),
    ...(id === SCISSORS ? [] : [moveBy(`a${id}`, { x: -14 }, 0.2)]),
    ...(id === SLIPPER
      ? [
          moveTo('a9', { x: DOG[0] - 34, y: DOG[1] - 22, scale: 0.8 }, 0.5),
          moveTo('b9', { x: CLOCK[0] - 46, y: CLOCK[1] + 30 }, 0.5),
        ]
      : []),
    ...(id === '4' ? [moveTo('b4', { x: COCK[0] - 34, y: COCK[1] + 20, scale: 0.9 }, 0.5)] : []),
  ];
};

export default {
  does: Object.fromEntries(IDS.map((id) => [id, cut(id)])),
  needs: Object.fromEntries(
    IDS.filter((id) => id !== SCISSORS).map((id) => [id, [SCISSORS, ...(FIRST[id] ? [FIRST[id]] : [])]]),
  ),
  rules: [
    {
      on: 'yarn',
      do: 'drop',
      onto: 'a1',
      done: 'plays',
      uses: true,
      runs: [moveTo('yarn', { x: -322, y: -286 }, 0.2), bump('a1'), remark('plays')],
    },
    {
      on: 'denglong',
      do: 'right',
      way: 60,
      uses: true,
      bares: 12,
      runs: [effect('cloth'), moveBy('denglong', { x: 150 }, 0.4)],
    },
  ],
  // One thread is left, and the stall winds it in.
  closing: [effect('boing'), cutTo('moat')],
} satisfies FindOptions;
