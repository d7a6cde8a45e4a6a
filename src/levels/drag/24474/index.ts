import { cutTo, effect, hide, moveBy, pause, say, shake, show, type TokenOptions } from '../../../common/drag/index.ts';

/** The lid is loud, and whoever pretends to sleep can be louder. She holds the last note back until the others are hidden. */
export default {
  runs: { 1: [effect('cloth')], 2: [effect('pop')], 3: [effect('cloth')] },
  rules: [
    {
      on: 'frame',
      do: 'left',
      done: 'a',
      uses: true,
      runs: [moveBy('frame', { x: -130, angle: -14 }, 0.25), show('token1', 0.2)],
    },
    { on: 'mum', done: 'loud', uses: true, runs: [effect('snore'), shake('mum'), say('loud')] },
    {
      on: 'lid',
      needs: ['loud'],
      done: 'b',
      uses: true,
      runs: [effect('creak'), moveBy('lid', { x: 40, y: 66, angle: -50 }, 0.25), show('token2', 0.2)],
    },
    {
      on: 'quilt',
      do: 'left',
      needs: ['area_1', 'area_2'],
      done: 'c',
      uses: true,
      runs: [effect('snore'), hide('quilt'), show('flap'), show('token3', 0.2), say('snore')],
    },
  ],
  opening: [hide(['token1', 'token2', 'token3']), pause(0.4), say('a'), say('b')],
  closing: [effect('bustle'), cutTo('morning')],
} satisfies TokenOptions;
