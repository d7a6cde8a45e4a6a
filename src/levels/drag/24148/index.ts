import { effect, moveTo, pause, say, type TokenOptions, together } from '../../../common/drag/index.ts';

export default {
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
