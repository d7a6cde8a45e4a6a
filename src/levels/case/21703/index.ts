import {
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

/** Nobody breathes, and he is delighted: such discipline. */
export default {
  rest: 0.6,
  circles: true,
  scenes: {
    1: { enter: [pause(0.4), say('kaichangbai1')], to: '2' },
    2: { enter: [say('tianqitaileng')], choices: { touch_choose1: { tip: 'on', runs: [effect('door')], to: '3' } } },
    3: {
      clues: { touch_1: '19', touch_2: '28', touch_3: '14', touch_4: '13', touch_5: { id: '16', takes: 'torch' } },
      // They keep the seat: somebody sits there, it says. But the only body on this bus is his.
      rules: [
        {
          on: 'taken',
          do: 'pull',
          done: 'free',
          runs: [effect('swoosh'), moveBy('taken', { y: -330, angle: 80 }, 0.4), hide(['taken', 'ghost2'], 0.3)],
        },
        { on: 'taken', again: true, runs: [remark('taken')] },
      ],
      leave: [effect('bonk'), show('taken', 0.2)],
      choices: { touch_choose1: { tip: 'sit', needs: ['free'], to: '4' } },
    },
    4: {
      enter: [say('seat'), say('purse')],
      clues: { touch_6: '21', touch_7: '20', touch_8: '18', touch_9: '15', touch_10: { id: '12', onto: 'lady' } },
      // Nobody gets a boss off a bus. But there is something that he follows wherever it goes.
      rules: [
        {
          on: 'sheet',
          do: 'pull',
          seen: ['touch_choose1'],
          done: 'lure',
          runs: [effect('wind'), moveBy('sheet', { x: -420, y: 160, angle: 200 }, 0.7), hide('sheet'), say('lure')],
        },
        { on: 'sheet', again: true, runs: [remark('sheet')] },
      ],
      leave: [say('please'), say('stays')],
      choices: {
        touch_choose1: { tip: 'off', needs: ['lure'], runs: [effect('brake')], to: '5' },
        touch_choose2: { runs: [effect('scream'), show('dead'), pause(0.5), hide('dead')], to: 'meeting' },
      },
    },
    meeting: fate('meeting'),
    5: { cut: true, enter: [say('e2')], to: 'won' },
  },
} satisfies StoryOptions;
