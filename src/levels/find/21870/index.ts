import { bump, effect, type FindOptions, hide, remark, show } from '../../../common/find/index.ts';

/** The curtain hides the cactus until it is drawn to the side. Seven locks are untouched: she came another way, where light shows. */
export default {
  rules: [
    { on: '101_touchShowNode', do: 'slide', along: 'right', way: 100, done: 'curtain', runs: [remark('half')] },
    { on: 'foot', again: true, unless: ['11'], runs: [remark('foot')] },
    {
      on: 'closet',
      uses: true,
      bares: 14,
      runs: [effect('creak'), hide('whiff'), show(['opened', 'dumpling']), remark('closet')],
    },
    // The witness talks when there is something to eat, whoever serves it.
    { on: 'dumpling', do: 'drop', onto: '9_touchShowNode', find: '9' },
    { on: '9_touchShowNode', needs: ['14'], find: '9' },
  ],
  also: { dumpling: 14 },
  needs: { 8: ['curtain'] },
  does: { 9: [hide('dumpling'), show('fed'), effect('eat'), bump('fed')] },
  // Nobody came through the door with the seven locks.
  closing: [
    effect('creak'),
    hide(['yanLi', 'closet', 'opened', 'fed', 'thing4', 'thing6', 'thing7', 'thing11', 'thing13', 'thing14']),
  ],
} satisfies FindOptions;
