import { bump, moveTo, type StripOptions } from '../../../common/drag/index.ts';

/** 程果 begins, and rides in the end. */
export default {
  refusals: ['no1', 'no2'],
  initShowNodeList: ['3'],
  touchMoveOffset: 0,
  AllTime: 0,
  deductTime: 0,
  isRandomList: true,
  closing: [moveTo('bg/3', { x: -240, y: -126 }, 0.9), bump('elephant')],
} satisfies StripOptions;
