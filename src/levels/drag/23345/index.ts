import { moveTo, pause, type StripOptions } from '../../../common/drag/index.ts';

/** The leader sits already; he may not go out after six. */
export default {
  initShowNodeList: ['131'],
  closing: [pause(1), moveTo('map', { y: -159 }, 0.5)],
  AllTime: 0,
  deductTime: 0,
} satisfies StripOptions;
