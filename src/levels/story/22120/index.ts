import {
  cutTo,
  effect,
  hide,
  moveBy,
  pause,
  type Rule,
  type Step,
  say,
  show,
  wear,
} from '../../../common/story/index.ts';
import { type AngerOptions, colder } from './AngerLevel.ts';

/**
 * Eight things help and four make it worse; between two lines nothing else can be done. Whatever she denies is what she
 * wants, but for once: the durian is innocent.
 */
const drop = (on: string, onto: string, find: string, ...runs: Step[]): Rule => ({
  on,
  do: 'drop',
  onto,
  find,
  uses: true,
  runs: [hide(on), ...runs],
});
const degrees = 6;

const RULES: readonly Rule[] = [
  { on: '1_touchShowNode', again: true, runs: [show('showLayer')] },
  { on: 'btn_buy', find: '1', uses: true, runs: [hide(['showLayer', '1_touchShowNode']), effect('till')] },
  { on: 'showLayer', again: true, runs: [hide('showLayer')] },
  drop('101_touchShowNode', 'man', '2', wear('man', 'broom', 1), wear('man', 'whole', 1)),
  {
    on: '102_touchShowNode',
    do: 'drop',
    onto: 'ice',
    done: 'chilled',
    uses: true,
    runs: [effect('door'), hide('102_touchShowNode'), pause(0.4), show('cold')],
  },
  drop('cold', 'girl', '3'),
  drop('103_touchShowNode', 'node_wc', '4', effect('bubbles'), hide('sk_1'), show('sk_2')),
  // One tap, and it runs down to eighteen.
  {
    on: '5_touchShowNode',
    find: '5',
    uses: true,
    runs: Array.from({ length: degrees }, () => [colder, pause(0.12)]).flat(),
  },
  {
    on: '104_touchShowNode',
    do: 'drop',
    onto: '105_touchShowNode',
    uses: true,
    runs: [hide(['104_touchShowNode', '105_touchShowNode']), effect('magic'), show('gift')],
  },
  drop('gift', 'girl', '6'),
  { on: '7_touchShowNode', uses: true, runs: [effect('rip'), hide('7_touchShowNode'), show('107_touchShowNode')] },
  drop('107_touchShowNode', 'man', '7', wear('man', 'tape', 1)),
  // It still smells, and the only thing that fits on top has been a table until now.
  {
    on: '106_touchShowNode',
    do: 'drop',
    onto: 'bin',
    uses: true,
    done: 'binned',
    runs: [hide('106_touchShowNode'), show('stink'), say('stinks')],
  },
  {
    on: 'stand',
    do: 'drop',
    onto: 'bin',
    needs: ['binned', 'chilled', '1'],
    find: '8',
    uses: true,
    runs: [hide(['stand', 'stink']), show('lid'), effect('bonk')],
  },
  drop('102_touchShowNode', 'girl', '9'),
  drop('101_touchShowNode', 'girl', '10'),
  drop('105_touchShowNode', 'girl', '11'),
  drop('103_touchShowNode', 'girl', '12'),
];

const INNOCENT = ['photo', 'mattress'].map((on): Rule => ({ on, again: true, runs: [say(on)] }));
/** Ideas that cost nothing but a laugh. */
const laugh = (on: string, onto: string, line: string): Rule => ({
  on,
  do: 'drop',
  onto,
  again: true,
  runs: [say(line)],
});
const SILLY = [
  laugh('107_touchShowNode', 'girl', 'gag'),
  laugh('102_touchShowNode', 'bin', 'pitch'),
  laugh('101_touchShowNode', 'ice', 'frozen'),
  laugh('101_touchShowNode', 'bin', 'thrown'),
  laugh('106_touchShowNode', 'girl', 'given'),
  laugh('104_touchShowNode', 'girl', 'tied'),
  laugh('103_touchShowNode', 'man', 'think'),
];
/** A box of the barricade less, and he dares a step forward. */
const dares = (box: string): Step[] => [hide(box, 0.3), moveBy('man', { x: 14 }, 0.3)];

export default {
  rules: [...RULES, ...SILLY, ...INNOCENT],
  total: 8,
  denies: ['5', '3', '1', '8', '6', '4', '2', '7'],
  each: [dares('box1'), dares('box2'), [], dares('box3'), [], dares('box4')],
  closing: [cutTo('sweet'), effect('crack')],
} satisfies AngerOptions;
