import { effect, moveTo, type StripOptions, show } from '../../../common/drag/index.ts';

/** Every word fits one gap; two of them do not mind. Then it is signed. */
export default {
  touchMoveOffset: 0,
  deductTime: 0,
  closing: [show('seal'), moveTo('seal', { scale: 1 }, 0.16, 'quadIn'), effect('bonk')],
} satisfies StripOptions;
