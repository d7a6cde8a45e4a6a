import { effect, type FindOptions, hide, remark, show } from '../../../common/find/index.ts';

/** The curtain hides the cactus until it is drawn to the side. Seven locks are untouched: she came another way, where light shows. */
export default {
  rules: [
    // She denies whatever is not tried on.
    { on: 'slipper', do: 'drop', onto: 'yanLi', uses: true, find: '11', runs: [hide('slipper')] },
    { on: 'slipper', again: true, runs: [remark('slipper')] },
    { on: 'pants', do: 'drop', onto: 'chengNuo', uses: true, find: '4', runs: [hide('pants')] },
    { on: 'pants', again: true, runs: [remark('pants')] },
    { on: 'paper', again: true, done: 'graded', runs: [remark('paper')] },
    { on: '101_touchShowNode', again: true, runs: [remark('half')] },
    { on: '101_touchShowNode', do: 'slide', along: 'right', way: 100, done: 'curtain' },
    { on: 'closet', uses: true, bares: 14, runs: [effect('creak'), hide('whiff'), show('opened'), remark('closet')] },
  ],
  // The witness talks when there is something to eat.
  needs: { 8: ['curtain'], 9: ['14'], 10: ['graded'] },
  // Nobody came through the door with the seven locks.
  closing: [effect('creak'), hide(['yanLi', 'chengNuo', 'closet', 'opened', 'thing6', 'thing7', 'thing14'])],
} satisfies FindOptions;
