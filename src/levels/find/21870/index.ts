import { effect, type FindOptions, hide, remark, show } from '../../../common/find/index.ts';

/** The curtain hides the cactus until it is drawn to the side. Seven locks are untouched: she came another way, where light shows. */
export default {
  rules: [
    { on: '101_touchShowNode', again: true, runs: [remark('half')] },
    { on: '101_touchShowNode', do: 'slide', along: 'right', way: 100, done: 'curtain' },
    { on: 'closet', uses: true, bares: 14, runs: [effect('creak'), hide('whiff'), show('opened'), remark('closet')] },
  ],
  // The witness talks when there is something to eat.
  needs: { 8: ['curtain'], 9: ['14'] },
  // Nobody came through the door with the seven locks.
  closing: [
    effect('creak'),
    hide(['yanLi', 'closet', 'opened', 'thing4', 'thing6', 'thing7', 'thing11', 'thing13', 'thing14']),
  ],
} satisfies FindOptions;
