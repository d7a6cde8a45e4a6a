import { effect, hide, type Rule, type StoryOptions, show } from '../../../common/story/index.ts';

const up = (piece: string, shows: string): Rule => ({
  on: piece,
  do: 'up',
  way: 30,
  uses: true,
  runs: [hide(piece, 0.2), show(shows)],
});

/** The dog and the schoolbag hide something, the detector finds a spoon, and the tan is soy sauce. */
export default {
  scenes: {
    scene1: {
      clues: {
        touch_1: '1',
        touch_2: '2',
        touch_3_big: { id: '3', hides: 2.4 },
        touch_4: '4',
        touch_5: '5',
        touch_6: '6',
        touch_7: '7',
        touch_8: '8',
        touch_9: '9',
        touch_10: '10',
      },
      rules: [
        up('move_1', 'touch_1'),
        up('move_3', 'touch_3'),
        { on: 'touch_3', uses: true, runs: [hide('touch_3'), show('touch_3_big')] },
        { on: 'touch_16', uses: true, runs: [hide('touch_16'), show('touch_6')] },
        { on: 'move_8', do: 'drop', onto: 'boy', uses: true, runs: [hide('move_8'), effect('zap'), show('touch_8')] },
      ],
      to: 'folded',
    },
    folded: { cut: true, to: 'won' },
  },
} satisfies StoryOptions;
