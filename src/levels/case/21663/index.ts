import {
  bump,
  cutTo,
  effect,
  fate,
  hide,
  knocks,
  moveBy,
  moveTo,
  pause,
  type Rule,
  remark,
  type StoryOptions,
  say,
  shake,
  show,
  since,
  swap,
} from '../../../common/story/index.ts';

/** Whoever goes closer once is let in at the end; all other ways lead to the choir. */
const clue = (id: string, hides?: number) => ({ id, ...(hides && { hides }) });

export default {
  rest: 0.5,
  scenes: {
    1: {
      enter: [pause(0.4), say('1'), effect('steps'), moveBy('boy', { x: 60 }, 0.6), say('2')],
      choices: {
        touch_back: { runs: [say('turned')], to: 'choir' },
        touch_leave: { tip: 'leave', runs: [effect('steps')], to: '2' },
      },
    },
    2: {
      task: 'nothing',
      enter: [say('3')],
      // What he hides behind his back only comes to light when he stands to attention: the ship's bell is a bell.
      rules: [
        {
          on: 'bell',
          done: 'bell',
          runs: [
            shake('bell'),
            effect('doorbell'),
            swap('npc', 'upright'),
            bump('upright'),
            show('touch_card'),
            remark('bell'),
          ],
        },
        { on: 'bell', again: true, needs: ['bell'], runs: [shake('bell'), effect('doorbell'), bump('upright')] },
        // Whoever hears the barrel cough may bring the sweets there.
        { on: 'touch_medicine', do: 'drop', onto: 'hoarse', find: 'touch_medicine' },
        { on: 'touch_card', uses: true, runs: [hide('touch_card'), show('touch_card_big')] },
      ],
      clues: {
        touch_medicine: '40',
        touch_ribbon: '21',
        touch_sack: '20',
        touch_card_big: clue('17', 2),
      },
      // Kindly meant, and not true: her window is lit.
      leave: [remark('rest')],
      choices: {
        touch_goroom: { to: '3' },
        touch_near: { tip: 'near', runs: [moveTo('upright', { scale: 1.3 }, 0.6), say('8')], to: '3' },
      },
    },
    3: { enter: [pause(0.3), knocks(), pause(1), say('knock'), pause(0.6)], to: '4' },
    4: {
      enter: [knocks()],
      choices: { touch_door: { tip: 'door', runs: [effect('door'), hide(['effect', 'touch_door'])], to: '4b' } },
    },
    '4b': {
      task: 'unschooled',
      enter: [say('10')],
      // A sum that is wrong, and he knows better: the hand behind his back has to come out.
      rules: [
        {
          on: 'sum',
          done: 'sum',
          runs: [
            effect('write'),
            swap('butler', 'corrects'),
            swap('sum/wrong', 'sum/right'),
            bump('corrects'),
            remark('sum'),
          ],
        },
        { on: 'sum', again: true, needs: ['sum'], runs: [bump('corrects')] },
        // Whoever wipes the mirror sees how straight his parting is, and may measure it.
        ...['fog', 'fog2'].flatMap((on): Rule[] => [
          { on, do: 'pull', way: 30, follows: false, again: true, runs: [remark('fog')] },
          { on, again: true, runs: [remark('fog')] },
        ]),
        { on: 'ruler', again: true, runs: [remark('ruler')] },
      ],
      clues: { touch_hair: { id: '18', takes: 'ruler' }, touch_borken: '23', touch_wine: '22', touch_paint: '19' },
      leave: [hide('ruler', 0.2), say('offer')],
      choices: {
        touch_yes: { runs: [effect('drink'), say('sipped')], to: 'choir' },
        touch_no: { tip: 'no', runs: [say('refuse')], to: '5' },
      },
    },
    5: {
      task: 'nobody',
      clues: {
        touch_window: '33',
        // Each of the two under the bed still has on him what he did it with.
        touch_pillow: { id: '36', onto: 'hider2' },
        touch_brokencup: { id: '34', onto: 'hider1' },
        touch_footprint: '35',
      },
      leave: [since('2/touch_near', effect('knock'), pause(1))],
      to: (past) => (past.has('2/touch_near') ? '6' : '7'),
    },
    6: {
      enter: [knocks(), say('9')],
      choices: {
        touch_door2: {
          tip: 'open',
          runs: [effect('door'), hide(['effect', 'touch_door2']), cutTo('upgrade')],
          to: 'won',
        },
      },
    },
    7: { enter: [pause(0.5), say('under')], to: 'choir' },
    choir: fate('choir', effect('cheer')),
  },
} satisfies StoryOptions;
