import { effect, hide, moveBy, say, show, type TokenOptions, together } from '../../../common/drag/index.ts';

export default {
  finger: true,
  closing: [
    hide(['dad', 'kid'], 0.4),
    effect('magic'),
    together(moveBy('ship', { y: 1200 }, 1.8, 'quadIn'), moveBy('body', { y: 1200 }, 1.8, 'quadIn')),
    show(['wife', 'gone'], 0.3),
    say('lid'),
  ],
  runs: { 19: [effect('wind')], 22: [effect('doorbell')], 26: [effect('tada')], 27: [effect('rip')] },
} satisfies TokenOptions;
