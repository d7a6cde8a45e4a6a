import { effect, hide, pause, remark, type StoryOptions, show, swap } from '../../../common/story/index.ts';

/** Nobody can lose: the three are put where they were, and everything lies open but who has left which trace. That is tried on themselves. */
export default {
  rest: 0.4,
  scenes: {
    1: {
      people: {
        him1: { onto: 'people1', tip: '40' },
        her1: { onto: 'people2', tip: '41' },
        pal1: { onto: 'people3', tip: '39' },
      },
      clues: { touch_1_1: '16', touch_1_2: { id: '20', takes: 'people1' } },
      to: '2',
    },
    2: {
      people: {
        him2: { onto: 'people1', tip: '401' },
        her2: { onto: 'people2', tip: '411' },
        pal2: { onto: 'people3', tip: '391' },
      },
      // The cake says where to look, and is taken at its word.
      rules: [
        {
          on: 'touch_2_2',
          do: 'pull',
          way: 40,
          find: 'touch_2_2',
          runs: [effect('swoosh'), swap('wish', 'wishBehind')],
        },
        { on: 'touch_2_2', nth: 2, find: 'touch_2_2', runs: [effect('swoosh'), swap('wish', 'wishBehind')] },
        { on: 'touch_2_2', again: true, unless: ['touch_2_2'], runs: [remark('28?')] },
      ],
      clues: { touch_2_1: '24', touch_2_2: '28', touch_2_3: '15', touch_2_4: { id: '45', takes: 'bill' } },
      to: '3',
    },
    3: {
      people: { her3: { onto: 'people1', tip: '412' }, pal3: { onto: 'people2', tip: '392' } },
      clues: {
        touch_3_1: '19',
        touch_3_2: '47',
        touch_3_3: '27',
        touch_3_4: '14',
        touch_3_5: { id: '46', onto: 'people1' },
      },
      to: '4',
    },
    4: {
      people: {
        him4: { onto: 'people1', tip: '403' },
        her4: { onto: 'people2', tip: '413' },
        pal4: { onto: 'people3', tip: '393' },
      },
      clues: {
        touch_4_1: { id: '18', takes: 'people3' },
        touch_4_2: { id: '22', onto: 'touch_4_4' },
        touch_4_3: '26',
        touch_4_4: '13',
      },
      to: '5',
    },
    5: {
      people: { her5: { onto: 'people1', tip: '414' }, him5: { onto: 'people2', tip: '404' } },
      clues: { touch_5_1: '17', touch_5_2_big: { id: '25', hides: 2 }, touch_5_3: { id: '21', onto: 'people1' } },
      leave: [
        hide(['people1', 'people2', 'touch_5_2', 'touch_5_3', 'dents']),
        show(['bride', 'groom', 'cat', 'snow', 'flat', 'cherries']),
        effect('cheer'),
        pause(0.6),
      ],
      rules: [{ on: 'touch_5_2', uses: true, runs: [show('touch_5_2_big')] }],
      to: 'won',
    },
  },
} satisfies StoryOptions;
