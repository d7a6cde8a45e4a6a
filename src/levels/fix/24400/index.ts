import {
  bump,
  effect,
  hide,
  mend,
  moveTo,
  type Step,
  say,
  show,
  swap,
  type TimedStepOptions,
  wear,
  write,
} from '../../../common/fix/index.ts';

/** Her mood has a name for every step; it rises whatever comes first. */
const MOODS = ['极度伤心', '难以走出', '心存幻想', '很伤心', '有点难过', '不开心', '新的开始'];
const better = (at: number): Step[] => [write('labWord', MOODS[at] ?? ''), mend('nv1_head')];

export default {
  total: 70,
  pace: 15,
  opening: [say('0')],
  late: [effect('cry'), say('late')],
  fixes: [
    { on: 'nv2_tissue', do: 'drop', onto: 'nv1_face_box', id: '1', runs: [hide('nv2_tissue'), ...better(0)] },
    { on: 'phone', needs: ['1'], id: '2', runs: [swap('phone', 'screen'), ...better(1)] },
    { on: 'sound_box', needs: ['2'], id: '3', runs: [hide('notes'), effect('click'), ...better(2)] },
    {
      on: 'food_move',
      do: 'drop',
      onto: 'food_box',
      needs: ['3'],
      uses: true,
      id: '4',
      runs: [moveTo('food_move', { x: -130, y: -214 }, 0.2), ...better(3)],
    },
    { on: 'bag', needs: ['4'], uses: true, runs: [show('bag2'), bump('bag2')] },
    { on: 'bag2', do: 'drop', onto: 'nv1_face_box', id: '5', runs: [hide('bag2'), mend('hand'), ...better(4)] },
    {
      on: 'nv1',
      do: 'drop',
      onto: 'nv2_box',
      needs: ['5'],
      uses: true,
      id: '6',
      runs: [moveTo('nv1', { x: -46, y: -330, angle: -9 }, 0.3), ...better(5)],
    },
    { on: 'man', needs: ['6'], id: '7', runs: [effect('door'), ...better(6)] },
  ],
  closing: [hide('man'), show('man2'), moveTo('man2', { x: 262 }, 0.6), wear('waiter', 'whole', 1)],
} satisfies TimedStepOptions;
