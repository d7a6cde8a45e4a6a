import { cutTo, effect, moveTo, pause, type StripOptions, show, swap } from '../../../common/drag/index.ts';

/** Every word fits one gap; two of them do not mind. Then it is signed, and he who signed has done enough for today. */
export default {
  // Half asleep he has put four words back himself.
  sits: { 1: [11], 3: [8], 4: [6], 5: [12] },
  touchMoveOffset: 0,
  deductTime: 0,
  closing: [
    show('seal'),
    moveTo('seal', { scale: 0.9 }, 0.16, 'quadIn'),
    effect('bonk'),
    swap('manager', 'asleep'),
    pause(0.25),
    cutTo('call'),
  ],
} satisfies StripOptions;
