import { bump, effect, type FindOptions, hide, moveBy, remark, shake, show, swap } from '../../../common/find/index.ts';

/** What a press (of any length) or a swipe uncovers may be found from then on. Hotpot brings out the camper, a fish moves the manager. */
export default {
  rules: [
    // The pot stays, to be smelled elsewhere too.
    { on: 'pot', find: '3', uses: false },
    { on: 'pot', do: 'drop', onto: '6_touchShowNode', find: '6', runs: [show('camper'), bump('camper')] },
    { on: '6_touchShowNode', again: true, unless: ['6'], runs: [shake('thing6'), remark('tent')] },
    { on: 'fish', do: 'drop', onto: '4_touchShowNode', uses: true, find: '4', runs: [hide('fish'), effect('eat')] },
    { on: 'fish', again: true, runs: [remark('fish')] },
    { on: '4_touchShowNode', again: true, unless: ['4'], runs: [effect('cat'), remark('cat')] },
    { on: 'yarn', do: 'pull', way: 40, uses: true, bares: 7, runs: [effect('cloth'), hide('yarn')] },
    { on: 'yarn', again: true, runs: [remark('yarn')] },
    {
      on: '13_touchShowNodelong',
      bares: 9,
      uses: true,
      runs: [hide('13_touchShowNodelong')],
    },
    {
      on: '14_touchShowNodelong',
      done: 'laptop',
      uses: true,
      runs: [hide(['14_touchShowNodelong', 'xiziMove']), swap('xiziNode1', 'xiziNode2')],
    },
    // The figures fall and fall, until somebody pushes them up.
    {
      on: '15_touchShowNodelong',
      do: 'up',
      way: 40,
      bares: 10,
      uses: true,
      runs: [
        effect('rise'),
        moveBy('15_touchShowNodelong', { y: 300 }, 0.5),
        hide('15_touchShowNodelong'),
        remark('risen'),
      ],
    },
    { on: '15_touchShowNodelong', again: true, runs: [shake('15_touchShowNodelong'), remark('falls')] },
    {
      on: 'eyeNode',
      do: 'down',
      way: 60,
      follows: true,
      rests: true,
      done: 'eyes',
      uses: true,
      runs: [hide('eyeNode')],
    },
    {
      on: 'xiziMove',
      do: 'up',
      way: 40,
      done: 'laptop',
      uses: true,
      runs: [hide(['14_touchShowNodelong', 'xiziMove']), swap('xiziNode1', 'xiziNode2')],
    },
  ],
  does: { 8: [effect('splash'), swap('thing8', 'bareRod'), show('fish'), bump('fish')] },
  closing: [
    effect('cloth'),
    hide([
      'pot',
      'camper',
      'fish',
      'bareRod',
      'cords',
      'boss',
      'folded',
      'child',
      'sleeper',
      'lamp',
      'dice',
      'pillow',
      'thing2',
      'thing4',
      'thing9',
      'thing10',
    ]),
  ],
  needs: { 1: ['laptop'], 5: ['eyes'] },
} satisfies FindOptions;
