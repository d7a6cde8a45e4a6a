import { bump, cutTo, effect, pause, type StripOptions } from '../../../common/drag/index.ts';

/** 程果 begins; the last one opens the shutters right above him. */
export default {
  initShowNodeList: ['3'],
  touchMoveOffset: 0,
  deductTime: 0,
  isRandomList: true,
  closing: [bump('pipe'), effect('creak'), pause(0.5), cutTo('home')],
} satisfies StripOptions;
