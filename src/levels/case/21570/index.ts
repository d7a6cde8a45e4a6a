import {
  aside,
  bump,
  effect,
  fate,
  hide,
  moveBy,
  pause,
  remark,
  type StoryOptions,
  say,
  show,
} from '../../../common/story/index.ts';

const joined = [effect('snap'), hide(['upper', 'lower']), show('name'), bump('name'), remark('whole')];

/** Two strangers with the same trousers, and a bus stop behind their boards. */
export default {
  circles: true,
  scenes: {
    1: {
      enter: [say('hello1')],
      rules: [
        // Behind the bed stands the other half of two pairs.
        {
          on: 'touch_5',
          find: 'touch_5',
          runs: [effect('creak'), aside(moveBy('touch_5', { x: -196 }, 0.5))],
        },
        {
          on: 'touch_2',
          do: 'drop',
          onto: 'pair',
          find: 'touch_2',
          runs: [effect('twinkle'), bump('pair')],
        },
      ],
      clues: { touch_1: '25', touch_2: '23', touch_3: { id: '15', takes: 'watch' }, touch_4: '17', touch_5: '20' },
      to: '2',
    },
    2: {
      enter: [say('hello2')],
      rules: [
        // What is torn in two belongs together: that goes for the boards, too.
        {
          on: 'scrap',
          do: 'drop',
          onto: 'touch_7',
          uses: ['touch_7'],
          runs: [hide('scrap'), effect('snap'), show('touch_13')],
        },
        { on: 'touch_7', again: true, runs: [remark('photo')] },
        { on: 'touch_8', uses: true, runs: [remark('film'), show('touch_12')] },
        { on: 'sleeve', uses: true, runs: [effect('cloth'), hide('sleeve'), show('touch_9')] },
      ],
      clues: {
        touch_6: '19',
        touch_9: '21',
        touch_10: '16',
        touch_13: { id: '24', hides: 2 },
        touch_12: { id: '18', hides: 2 },
      },
      to: '3',
    },
    3: {
      enter: [say('ask')],
      // Each has one wrong character, and hides what stands behind it: only together they are right.
      rules: [
        { on: 'upper', do: 'drop', onto: 'lower', done: 'join', runs: joined },
        { on: 'lower', do: 'drop', onto: 'upper', unless: ['join'], done: 'join', runs: joined },
        { on: 'upper', again: true, runs: [remark('upper')] },
        { on: 'lower', again: true, runs: [remark('lower')] },
      ],
      choices: {
        touch_run1: { to: 'lap1' },
        touch_run2: { to: 'lap2' },
        touch_11: {
          tip: 'bus',
          needs: ['join'],
          runs: [effect('horn'), moveBy('coming', { x: 900 }, 1), say('mother')],
          to: 'ride',
        },
      },
    },
    ride: { enter: [effect('horn'), pause(0.4)], to: 'won' },
    lap1: fate('lap1'),
    lap2: fate('lap2'),
  },
} satisfies StoryOptions;
