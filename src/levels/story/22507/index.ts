import { effect, hide, type Rule, type StoryOptions, show } from '../../../common/story/index.ts';

const baring = (id: number, way: 'up' | 'down' | 'left'): Rule => ({
  on: `move_1_${id}`,
  do: way,
  way: 30,
  uses: true,
  runs: [hide(`move_1_${id}`, 0.2), show(`touch_1_${id}`)],
});

/** Seven notes lie under something that is swiped aside; the telescope looks at somebody else's blackboard. */
export default {
  circles: true,
  scenes: {
    scene1: {
      clues: {
        touch_1_33_big: { id: '33', hides: 2 },
        ...Object.fromEntries([34, 35, 36, 37, 38, 39, 40, 41, 42].map((id) => [`touch_1_${id}`, String(id)])),
      },
      rules: [
        { on: 'touch_1_133', uses: true, done: 'open', runs: [effect('cloth'), hide('touch_1_133', 0.2)] },
        { on: 'touch_1_33', uses: true, needs: ['open'], runs: [show('touch_1_33_big')] },
        {
          on: 'touch_1_139',
          again: true,
          runs: [effect('creak'), hide('touch_1_139'), show(['touch_1_39', 'touch_1_239'])],
        },
        {
          on: 'touch_1_239',
          again: true,
          runs: [effect('creak'), hide(['touch_1_39', 'touch_1_239']), show('touch_1_139')],
        },
        baring(34, 'up'),
        baring(35, 'up'),
        baring(36, 'down'),
        baring(37, 'left'),
        baring(40, 'left'),
        baring(41, 'left'),
        baring(42, 'down'),
      ],
      to: 'night',
    },
    /** All notes go down to the sixth bed, and the warden stands before the switch. */
    night: { cut: true, enter: [effect('door')], to: 'won' },
  },
} satisfies StoryOptions;
