import {
  bump,
  effect,
  hide,
  type Rule,
  remark,
  type StoryOptions,
  say,
  show,
  wear,
} from '../../../common/story/index.ts';

const up = (piece: string, shows: string, needs: string[] = []): Rule => ({
  on: piece,
  do: 'up',
  way: 30,
  uses: true,
  needs,
  done: `${piece}up`,
  runs: [hide(piece, 0.2), show(shows)],
});

/** Dog, slippers and rice obey nobody but the sergeant on television, the detector finds a spoon, and the tan comes off with the dishcloth: soy sauce. */
export default {
  scenes: {
    scene1: {
      enter: [say('attention')],
      clues: {
        touch_1: '1',
        touch_2: '2',
        touch_3_big: { id: '3', hides: 2.4 },
        touch_4: '4',
        touch_5: '5',
        touch_6: '6',
        touch_7: { id: '7', hides: 0.1 },
        touch_8: { id: '8', hides: 2.4 },
        touch_9: '9',
        touch_10: { id: '10', takes: 'cloth' },
      },
      rules: [
        up('move_1', 'touch_1', ['drill']),
        up('move_3', 'touch_3'),
        // Not to be looked at from behind, he says.
        { on: 'medal', do: 'pull', way: 20, uses: true, runs: [effect('coin'), hide('medal'), show('touch_5')] },
        { on: 'medal', again: true, runs: [remark('medal')] },
        {
          on: 'mess',
          uses: true,
          needs: ['drill'],
          done: 'fallIn',
          runs: [effect('swoosh'), hide('mess'), show('touch_2')],
        },
        { on: 'touch_3', uses: true, runs: [hide('touch_3'), show('touch_3_big')] },
        {
          on: 'touch_16',
          uses: true,
          done: 'drill',
          runs: [
            hide('touch_16'),
            show('touch_6'),
            // One look from the screen, and all stand to attention, the general first.
            ...['boy', 'mum', 'grandma'].flatMap((one) => [wear(one, 'whole', 1), bump(one)]),
          ],
        },
        // Nobody eats before the order.
        { on: 'touch_4', find: 'touch_4', needs: ['drill'], uses: true },
        { on: 'touch_4', again: true, unless: ['touch_4'], runs: [remark('4?')] },
        { on: 'touch_7', find: 'touch_7', runs: [show('cloth')] },
        {
          on: 'cloth',
          do: 'drop',
          onto: 'touch_10',
          find: 'touch_10',
          uses: true,
          runs: [effect('cloth'), hide('cloth'), show('wiped')],
        },
        // What holds him upright can be drawn out.
        {
          on: 'touch_9',
          do: 'up',
          way: 30,
          find: 'touch_9',
          uses: true,
          runs: [effect('swoosh'), hide('touch_9'), bump('boy')],
        },
        { on: 'touch_9', again: true, unless: ['touch_9'], runs: [remark('9?')] },
        { on: 'cloth', again: true, runs: [remark('cloth')] },
        { on: 'move_8', again: true, runs: [remark('move_8')] },
        { on: 'move_8', do: 'drop', onto: 'boy', uses: true, runs: [hide('move_8'), effect('zap'), show('touch_8')] },
      ],
      to: 'folded',
    },
    folded: { cut: true, to: 'won' },
  },
} satisfies StoryOptions;
