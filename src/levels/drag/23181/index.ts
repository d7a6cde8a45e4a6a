import { bump, cutTo, effect, pause, type StripOptions } from '../../../common/drag/index.ts';

/** 程果 begins; the last one opens the shutters right above him. */
export default {
  refusals: ['no1', 'no2'],
  initShowNodeList: ['3'],
  touchMoveOffset: 0,
  AllTime: 0,
  deductTime: 0,
  isRandomList: true,
  closing: [bump('pipe'), effect('creak'), pause(0.5), cutTo('home')],
} satisfies StripOptions;
