import { change, effect, hide, moveTo, pause, say, type TokenOptions, together } from '../../../common/drag/index.ts';

/** With everything that goes, the fog lifts a little. */
const lift = change('fog', (fog) => {
  fog.opacity -= 15;
});

export default {
  runs: {
    1: [effect('splash'), lift],
    2: [effect('eat'), lift],
    3: [effect('duck'), lift],
    4: [effect('page'), lift],
    5: [effect('rip'), lift],
    6: [effect('cut'), lift],
    7: [effect('bubbles'), lift],
    8: [effect('cloth'), lift],
    9: [effect('eat'), lift],
    10: [effect('splash'), lift],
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
        hide('fog', 0.5),
        together(moveTo('gift', { x: -150, y: 164 }, 0.6), moveTo('bride', { x: 200, y: -262, scale: 0.8 }, 0.6)),
      ],
    },
  ],
} satisfies TokenOptions;
