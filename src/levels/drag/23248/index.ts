import { cutTo, effect, hide, pause, type StripOptions, swap } from '../../../common/drag/index.ts';

/** 钟立 drew the lots and waits for what comes of it. By the morning somebody has carried everything to its own door. */
export default {
  initShowNodeList: ['3'],
  touchMoveOffset: 0,
  deductTime: 0,
  isRandomList: true,
  closing: [effect('rise'), hide(['hem', 'load', 'lots']), swap('wall', 'dawn'), pause(0.4), cutTo('after')],
} satisfies StripOptions;
