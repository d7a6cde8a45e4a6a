import { effect, fate, hide, pause, type Rule, type StoryOptions, say, show } from '../../../common/story/index.ts';

const aside = (way: 'left' | 'right'): Rule => ({
  on: 'window1',
  do: way,
  way: 44,
  uses: true,
  runs: [effect('creak'), hide('window1', 0.2), show('touch_graveView')],
});

/** Three shops, one after the other: a window is opened, a scroll pushed aside, a sign wiped clean. */
export default {
  covered: true,
  scenes: {
    page0: {
      enter: [say('pitch1')],
      clues: { touch_graveView: '38', touch_mouse: '37', touch_crib: '39', touch_hand: '36' },
      rules: [aside('left'), aside('right')],
      to: 'page1',
    },
    page1: {
      enter: [say('pitch2')],
      clues: { touch_bucket: '42', touch_hold: '41', touch_view: '43', touch_glue: '40' },
      rules: [
        {
          on: 'paperNode',
          do: 'right',
          way: 100,
          uses: true,
          runs: [effect('page'), hide('paperNode', 0.3), show('touch_view')],
        },
      ],
      to: 'page2',
    },
    page2: {
      enter: [say('pitch3')],
      clues: {
        touch_electricWire: '45',
        touch_bigPhone: { id: '44', hides: 1.7 },
        touch_rabbish: '47',
        touch_plaque: '46',
      },
      rules: [
        { on: 'touch_smallPhone', uses: true, runs: [show('touch_bigPhone')] },
        {
          on: 'cloth',
          do: 'drop',
          onto: 'plaque2',
          // Only when nothing is left of the paint.
          hit: (_cloth, sign) => sign.opacity === 0,
          steady: true,
          uses: true,
          runs: [effect('sweep'), hide(['plaque1', 'plaque2']), show('touch_plaque'), hide('cloth', 0.2)],
        },
      ],
      to: 'choice',
    },
    choice: {
      enter: [say('ask')],
      choices: {
        touch_button1: { to: 'trough' },
        touch_button2: { tip: '1', to: 'cup' },
        touch_button3: { to: 'parcels' },
      },
    },
    trough: fate('trough'),
    parcels: fate('parcels'),
    cup: { enter: [pause(0.8)], to: 'won' },
  },
} satisfies StoryOptions;
