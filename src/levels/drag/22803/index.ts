import { aside, cutTo, effect, hide, moveBy, type PileOptions, pause, show, swap } from '../../../common/drag/index.ts';

/** Four of the ten old things are not in the box: grandpa wears two, and two are about the stairs. A bang, smoke, and up she goes; behind her are those who said that there was room. */
export default {
  around: [3, 4, 7, 10],
  runs: { 7: [swap('grandpa', 'holding')] },
  closing: [
    show('cow'),
    pause(0.2),
    effect('boom'),
    show(['yan', '21']),
    moveBy('ro', { y: 700 }, 0.4),
    hide('ro'),
    cutTo('roof'),
    effect('cow'),
    show('niu'),
    aside(moveBy('niu', { x: -220, y: -270 }, 1.1)),
  ],
} satisfies PileOptions;
