import { effect, hide, moveBy, type PileOptions, pause, show } from '../../../common/drag/index.ts';

/** A bang, smoke, and out comes the cow; behind her are those who said that there was room. */
export default {
  closing: [
    show('cow'),
    pause(0.6),
    effect('boom'),
    show(['yan', '21']),
    pause(0.3),
    hide(['ro', 'cow']),
    pause(0.3),
    effect('cow'),
    hide('21', 0.2),
    show('niu'),
    moveBy('niu', { x: 60, y: -96 }, 1.2),
  ],
} satisfies PileOptions;
