import { effect, moveTo, pause, say, type TokenOptions, together } from '../../../common/drag/index.ts';

export default {
  runs: {
    1: [effect('splash')],
    2: [effect('eat')],
    3: [effect('duck')],
    4: [effect('page')],
    5: [effect('rip')],
    6: [effect('cut')],
    7: [effect('bubbles')],
    8: [effect('cloth')],
    9: [effect('eat')],
    10: [effect('splash')],
  },
  opening: [pause(0.4), say('a'), say('b')],
  rules: [
    {
      on: 'gift',
      do: 'drop',
      onto: 'bride',
      needs: ['area_1', 'area_2', 'area_3', 'area_4', 'area_5', 'area_6', 'area_7', 'area_8', 'area_9', 'area_10'],
      done: 'gift',
      uses: true,
      runs: [
        effect('coin'),
        say('back'),
        together(moveTo('gift', { x: -64, y: -116 }, 0.6), moveTo('bride', { x: 132, y: -196 }, 0.6)),
      ],
    },
  ],
} satisfies TokenOptions;
