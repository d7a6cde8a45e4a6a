import { hide, show, swap } from '../../../common/Cue.ts';
import { findLevel } from '../../../common/FindLevel.ts';

/** What a press or a swipe uncovers may be found from then on. */
export default findLevel({
  rules: [
    {
      on: '13_touchShowNodelong',
      do: 'hold',
      done: 'papers',
      uses: true,
      runs: [hide('13_touchShowNodelong'), show('thing9')],
    },
    {
      on: '14_touchShowNodelong',
      do: 'hold',
      done: 'laptop',
      uses: true,
      runs: [hide('14_touchShowNodelong'), swap('xiziNode1', 'xiziNode2')],
    },
    {
      on: '15_touchShowNodelong',
      do: 'hold',
      done: 'board',
      uses: true,
      runs: [hide('15_touchShowNodelong'), show('thing10')],
    },
    { on: 'eyeNode', do: 'down', way: 60, done: 'eyes', uses: true, runs: [hide('eyeNode')] },
    {
      on: 'xiziMove',
      do: 'up',
      way: 40,
      done: 'laptop',
      uses: true,
      runs: [hide('xiziMove'), swap('xiziNode1', 'xiziNode2')],
    },
  ],
  needs: { 1: ['laptop'], 5: ['eyes'], 9: ['papers'], 10: ['board'] },
});
