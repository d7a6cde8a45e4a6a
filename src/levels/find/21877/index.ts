import {
  bump,
  effect,
  type FindOptions,
  hide,
  moveBy,
  remark,
  shake,
  show,
  swap,
  wear,
  writeNext,
} from '../../../common/find/index.ts';

/** The cat keeps count of what the fish has been given, as one does on walls. */
const tally = writeNext('tally', ['一', '丁', '下', '止', '正', '正一', '正丁', '正下', '正止', '正正']);
const fed = (stage: number, who: string) => [show(who, 0.3), effect('bubbles'), wear('fish', 'whole', stage)];

/**
 * Whatever is read brings more to eat, and what one note says opens the next: who has been fed believes that he has
 * eaten, and a castle of plastic can be turned round. The cat's tail lies over one small word.
 */
export default {
  rules: [
    { on: 'body', again: true, runs: [remark('fish')] },
    { on: 'wife', again: true, done: 'wife', runs: [remark('wife')] },
    // It says so itself: a bubble is read by whoever does not chase it.
    { on: '6_touchShowNode', do: 'hold', seconds: 0.7, find: '6' },
    { on: '6_touchShowNode', again: true, unless: ['6'], runs: [shake('thing6'), effect('bubbles'), remark('chase')] },
    { on: '101', do: 'slide', along: 'up', way: 90, done: 'weed', runs: [effect('bubbles'), hide('101')] },
    { on: '105', needs: ['weed'], uses: true, bares: 5, runs: [effect('knock'), hide('105')] },
    {
      on: 'tailTip',
      uses: true,
      done: 'tail',
      runs: [effect('swoosh'), hide(['tailTip', 'tail'], 0.2), remark('tail')],
    },
    { on: '9_touchShowNode', done: 'skipped', runs: [bump('thing9'), remark('skip')] },
    { on: '9_touchShowNode', needs: ['skipped'], find: '9' },
    { on: '108', needs: ['5'], done: 'castle', runs: [effect('knock'), bump('108')] },
    {
      on: '108',
      needs: ['castle'],
      uses: true,
      bares: 10,
      runs: [effect('bubbles'), swap('108', 'thing10'), bump('thing10')],
    },
  ],
  // Two fish on a photograph: only she knows who is who.
  needs: { 2: ['1'], 4: ['wife'], 8: ['tail'] },
  does: {
    ...Object.fromEntries(Array.from({ length: 10 }, (_, i) => [i + 1, [tally]])),
    1: [tally, ...fed(1, 'chengNuo')],
    '1+2+6+3': fed(2, 'boss'),
    '1+2+3+4+5+6+7+8+9+10': fed(3, 'xuKe'),
  },
  // What is read goes, so that in the end nothing is left but a fish and those who feed it.
  takes: [1, 2, 3, 6, 8, 9],
  closing: [hide(['thing10', 'wife', 'tally'], 0.2), moveBy('fish', { y: -60 }, 0.3)],
} satisfies FindOptions;
