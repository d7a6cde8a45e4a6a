import { effect, hide, moveBy, moveTo, pause, say, show, swap, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  runs: { 1: [effect('cloth')], 2: [effect('pop')], 3: [effect('cloth')] },
  rules: [
    {
      on: 'frame',
      do: 'left',
      done: 'a',
      uses: true,
      runs: [moveBy('frame', { x: -110, angle: -14 }, 0.25), show('token1', 0.2)],
    },
    {
      on: 'lid',
      done: 'b',
      uses: true,
      runs: [effect('creak'), moveBy('lid', { x: 96, y: -30, angle: -60 }, 0.25), show('token2', 0.2)],
    },
    {
      on: 'quilt',
      do: 'left',
      done: 'c',
      uses: true,
      runs: [effect('snore'), moveBy('quilt', { x: -96 }, 0.3), show('token3', 0.2), say('snore')],
    },
  ],
  opening: [hide(['token1', 'token2', 'token3']), pause(0.4), say('a'), say('b')],
  closing: [
    effect('bustle'),
    hide(['luggage', 'body'], 0.6),
    swap('mum', 'up'),
    moveTo('pillow', { y: 30, angle: 24 }, 0.3),
    show('three', 0.3),
    say('bed'),
  ],
} satisfies TokenOptions;
