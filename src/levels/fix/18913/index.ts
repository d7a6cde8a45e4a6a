import {
  call,
  cutTo,
  effect,
  type Fix,
  FixSceneLevel,
  type FixSceneOptions,
  hide,
  moveTo,
  type Step,
  say,
  show,
  swap,
  used,
  write,
} from '../../../common/fix/index.ts';
import { answers, pots } from './answers.ts';

/** What her teeth send down into the valley, a piece with every right step. */
const WORDS = ['不冷', '不饿', '真的', '不用上来', '要是顺路', '带点热的', '比如火锅', '四人份', '多放辣', '快'];

/** How far the rescuers have got up after so many of them. */
export const climb = (words: number): [x: number, y: number] => [274, -430 + words * 11];

/** The strip moves on, three lines of it can be read; and those who read it get up a little more. */
const telegram = call((level) => {
  if (!(level instanceof FixSceneLevel)) return;
  const last = level.curScore / 10 + 1;
  for (const line of [0, 1, 2])
    write(`t${line}`, WORDS[Math.max(last - 2, 0) + line] ?? '')(level, level.node, () => {});
  const [x, y] = climb(last);
  moveTo('climbers', { x, y }, 0.6)(level, level.node, () => {});
});

/** Nine things warm her. They go in any order, and each tool can be tried on everything. */
const right = (id: string, tool: string, onto: string, seen: readonly string[], ...runs: Step[]): Fix =>
  used(tool, onto, { id, seen, runs: [...runs, telegram] });

export default {
  total: 90,
  photo: -20,
  opening: [say('101')],
  fixes: [
    right('1', 'broom', 'snow', [], effect('sweep'), hide('snow', 0.4), show(['sticks', 'pot'])),
    right('2', 'carpet', 'her', ['stands'], effect('cloth'), swap(['stands', 'chatter'], ['rug', 'sits', 'chatter2'])),
    right(
      '2',
      'carpet',
      'her',
      ['wrapped'],
      effect('cloth'),
      swap(['wrapped', 'chatter'], ['rug', 'cosy', 'chatter2']),
    ),
    right('3', 'blanket', 'her', ['stands'], effect('cloth'), swap('stands', 'wrapped')),
    right('3', 'blanket', 'her', ['sits'], effect('cloth'), swap('sits', 'cosy')),
    // Glue has nothing to hold on to in a hole, but one in the house can weave; she goes back to her thread.
    used('spider', 'hole', { runs: [hide('spider'), effect('cloth'), show('web', 0.4), say('woven')] }),
    right('4', 'glue', 'hole', ['web'], effect('snap'), swap(['hole', 'web', 'draught'], ['mended', 'spider'])),
    used('glue', 'hole', { runs: [say('gluedAir')] }),
    // Without a fire it freezes over again.
    right('5', 'cloth', 'frost', ['fire'], effect('sweep'), swap('frost', 'valley')),
    right('6', 'wrench', 'ajar', [], effect('creak'), swap('ajar', 'shut'), effect('door')),
    // The fire takes whatever hangs over it, but not in a draught.
    ...pots.map(([cold, hot]) =>
      right(
        '7',
        'torch',
        'hearth',
        [cold, 'mended', 'shut'],
        effect('fire'),
        swap(cold, ['fire', hot]),
        effect('bubbles'),
      ),
    ),
    right('8', 'hotWM', 'her', [], effect('eat'), hide('hotWM')),
    right('9', 'clock', 'nail', ['night'], effect('clock'), show('time'), hide('night', 0.8), effect('bird')),
    ...answers,
  ],
  closing: [effect('door'), cutTo('dawn'), effect('steps')],
} satisfies FixSceneOptions;
