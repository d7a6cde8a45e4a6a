import { type FindOptions, hide, show, swap } from '../../../common/find/index.ts';

/** What a press (of any length) or a swipe uncovers may be found from then on. */
export default {
  rules: [
    {
      on: '13_touchShowNodelong',
      done: 'papers',
      uses: true,
      runs: [hide('13_touchShowNodelong'), show('thing9')],
    },
    {
      on: '14_touchShowNodelong',
      done: 'laptop',
      uses: true,
      runs: [hide(['14_touchShowNodelong', 'xiziMove']), swap('xiziNode1', 'xiziNode2')],
    },
    {
      on: '15_touchShowNodelong',
      done: 'board',
      uses: true,
      runs: [hide('15_touchShowNodelong'), show('thing10')],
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
  needs: { 1: ['laptop'], 5: ['eyes'], 9: ['papers'], 10: ['board'] },
} satisfies FindOptions;
