import { effect, hide, moveBy, moveTo, say, show, type TokenOptions, together } from '../../../common/drag/index.ts';

/** What was bought for the inside, and still lies on the ground. */
const LOOSE = [21, 22, 23, 24, 25, 26].map((id) => `new_${id}`);

export default {
  finger: true,
  closing: [
    together(...LOOSE.map((thing) => moveTo(thing, { x: 0, y: 60, scale: 0.1 }, 0.6))),
    hide([...LOOSE, 'dad', 'kid'], 0.4),
    effect('magic'),
    together(moveBy('ship', { y: 1200 }, 1.8, 'quadIn'), moveBy('body', { y: 1200 }, 1.8, 'quadIn')),
    show(['wife', 'gone'], 0.3),
    say('lid'),
  ],
  runs: {
    15: [effect('till')],
    16: [effect('creak')],
    17: [effect('knock')],
    18: [effect('zap')],
    19: [effect('wind')],
    21: [effect('tick')],
    22: [effect('doorbell')],
    23: [effect('page')],
    24: [effect('fire')],
    25: [effect('toggle')],
    26: [effect('tada')],
    27: [effect('rip')],
  },
} satisfies TokenOptions;
