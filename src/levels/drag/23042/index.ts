import {
  bump,
  cutTo,
  effect,
  moveTo,
  type Rule,
  remark,
  type StripOptions,
  show,
  swap,
} from '../../../common/drag/index.ts';

/** For the two words that nobody else would eat. */
const eaten = (word: number): Rule => ({
  on: `word${word}`,
  done: `eaten${word}`,
  needs: Array.from({ length: 12 }, (_, i) => String(i + 1)),
  uses: true,
  runs: [show(`bite${word}`), effect('eat'), swap('manager', 'pleased'), bump('pleased'), remark('fed')],
});

/**
 * Every word fits one gap; two of them do not mind. It says there that he signs for a tin and a fish: there is neither
 * in the room, but both stand on the paper.
 */
export default {
  // Half asleep he has put four words back himself.
  sits: { 1: [7], 3: [8], 4: [6], 5: [12] },
  touchMoveOffset: 0,
  deductTime: 0,
  rules: [eaten(10), eaten(11)],
  closing: [
    show('seal'),
    moveTo('seal', { scale: 0.9 }, 0.16, 'quadIn'),
    effect('bonk'),
    swap('pleased', 'asleep'),
    cutTo('call'),
  ],
} satisfies StripOptions;
