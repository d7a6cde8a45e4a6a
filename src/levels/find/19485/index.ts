import {
  effect,
  type FindOptions,
  type FindRule,
  glance,
  hide,
  moveBy,
  pause,
  remark,
  shake,
  show,
} from '../../../common/find/index.ts';

/** Three of his kindnesses lie under something that is held for a moment, or pulled away; a mere tap is told so. */
const lifted = (cover: string, id: number): FindRule[] => [
  ...(['hold', 'pull'] as const).map((how) => ({
    on: cover,
    do: how,
    uses: true,
    bares: id,
    runs: [effect('cloth'), hide(cover, 0.2)],
  })),
  { on: cover, again: true, runs: [remark(`over${id}`)] },
];
/** The last picture has the floor to itself. */
const ON_DESK = [1, 3, 7, 8, 9].map((id) => `thing${id}`);
const BOARD = '15_touchShowNodelong';
/** Once he has no other work left, the board itself can be pushed, or held wherever a finger finds it. */
const rolled = (how: 'hold' | 'pull', on = 'push'): FindRule => ({
  on,
  do: how,
  needs: ['6', '7'],
  uses: true,
  bares: 10,
  runs: [effect('creak'), hide(['push', BOARD]), show('rolled'), moveBy('rolled', { x: 400 }, 0.6)],
});

/** He cannot see anything undone: what is handed to him comes back done, and only then does he stay. */
export default {
  // Whose work is it? Four things could be their own, until they are asked.
  needs: { 2: ['dry'], 3: ['oneLine'], 4: ['oneLine'], 8: ['boss'] },
  rules: [
    ...['boss', 'oneLine'].map((name) => ({ on: name, again: true, done: name, runs: [remark(name)] })),
    ...lifted('13_touchShowNodelong', 9),
    ...lifted('14_touchShowNodelong', 1),
    ...lifted('eyeNode', 5),
    { on: BOARD, find: '6', uses: false },
    { on: BOARD, again: true, unless: ['7'], runs: [shake(BOARD), remark('shy')] },
    { on: BOARD, do: 'hold', again: true, unless: ['7'], runs: [shake(BOARD), remark('shy')] },
    rolled('hold', BOARD),
    rolled('hold'),
    rolled('pull'),
    { on: 'push', again: true, runs: [remark('push')] },
    {
      on: 'dirty',
      do: 'drop',
      onto: BOARD,
      find: '7',
      late: true,
      uses: true,
      runs: [hide('dirty'), effect('pour'), pause(0.9), show('hand', 0.15), pause(0.8), hide('hand', 0.15)],
    },
    { on: 'dirty', again: true, done: 'dry', runs: [remark('dirty')] },
  ],
  does: { '6+7': [show('push')] },
  opening: [glance],
  closing: [effect('tada'), hide(['atWork', 'frame', 'boss', 'chengNuo', 'rolled', 'desk', 'dirty', ...ON_DESK])],
} satisfies FindOptions;
