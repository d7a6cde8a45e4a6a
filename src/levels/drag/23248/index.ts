import { type StripOptions, unveil } from '../../../common/drag/index.ts';

/** 钟立 drew the lots and waits for what comes of it. Somebody has carried all of it here. */
export default {
  initShowNodeList: ['3'],
  touchMoveOffset: 0,
  deductTime: 0,
  isRandomList: true,
  closing: [unveil('ghost')],
} satisfies StripOptions;
