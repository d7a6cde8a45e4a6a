import { effect, type FindOptions, hide, swap } from '../../../common/find/index.ts';

/** What a press (of any length) or a swipe uncovers may be found from then on. */
export default {
  rules: [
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
    {
      on: '15_touchShowNodelong',
      bares: 10,
      uses: true,
      runs: [hide('15_touchShowNodelong')],
    },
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
  closing: [
    effect('cloth'),
    hide(['cords', 'boss', 'folded', 'child', 'sleeper', 'lamp', 'thing2', 'thing3', 'thing4', 'thing9', 'thing10']),
  ],
  needs: { 1: ['laptop'], 5: ['eyes'] },
} satisfies FindOptions;
