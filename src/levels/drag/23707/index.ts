import {
  bump,
  cutTo,
  effect,
  hide,
  pause,
  remark,
  say,
  shake,
  show,
  type TokenOptions,
} from '../../../common/drag/index.ts';

export default {
  closing: [effect('sea'), cutTo('sea')],
  opening: [pause(1), say('c')],
  /** A sail wants wind and a boat water, and both are in the room; nobody lets go of the basket first. */
  needs: { 1: ['water'], 3: [6], 4: [6], 6: [5], 7: ['water'], 8: ['wind'], 9: ['wind'], 10: [1] },
  rules: [
    {
      on: 'fan',
      done: 'wind',
      uses: true,
      runs: [effect('wind'), show('breeze', 0.3), remark('wind'), shake('part_9')],
    },
    {
      on: 'part_7',
      done: 'water',
      uses: true,
      runs: [effect('pour'), hide('bath'), bump('part_7'), show('flood', 0.5), remark('water')],
    },
  ],
  runs: {
    1: [effect('splash')],
    2: [effect('cloth')],
    3: [effect('cloth')],
    4: [effect('boing')],
    5: [effect('splash')],
    6: [effect('zip')],
    7: [effect('cloth')],
    8: [effect('rise')],
    9: [effect('wind')],
    10: [effect('page')],
  },
} satisfies TokenOptions;
