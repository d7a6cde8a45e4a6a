import {
  effect,
  fate,
  hide,
  knocks,
  pause,
  type Rule,
  remark,
  type Step,
  type StoryOptions,
  say,
  show,
} from '../../../common/story/index.ts';

/** What one remembers is under the plaster. */
const bares = (tile: string, onto: string, scene: number): Rule => ({
  on: tile,
  do: 'drop',
  onto,
  find: onto,
  runs: [effect('cloth'), hide([`plaster${scene}`, tile])],
});
/** In the dark it was something else. */
const lights = (onto: string, dark: number): Rule => ({
  on: 'torch',
  do: 'drop',
  onto,
  find: onto,
  runs: [effect('click'), hide(`dark${dark}`, 0.2)],
});
/** Who pulls at it hears what a first tap would tell, and has it the second time. */
const peels = (on: string, line: string, ...runs: Step[]): Rule[] => [
  { on, do: 'pull', nth: 2, find: on, runs },
  { on, do: 'pull', unless: [on], again: true, runs: [remark(line)] },
];
/**
 * All over town three players look for a fourth. They come as somebody else, and are known by what one has seen in the
 * car: the door stays shut, twice.
 */
export default {
  rest: 0.5,
  holds: { info3: 1.4 },
  circles: true,
  scenes: {
    1: {
      enter: [say('1')],
      choices: {
        touch_getinto: { tip: '1', runs: [effect('door')], to: '2' },
        touch_notgetinto: { runs: [say('walk')], to: '1' },
      },
    },
    2: {
      task: 'odd2',
      enter: [say('2')],
      clues: { touch_boytattoo: '108', touch_girlsmile: '109', touch_scar: '110', touch_girltattoo: '107' },
      to: '3',
    },
    3: {
      task: 'odd3',
      enter: [say('3')],
      clues: {
        touch_knife: { id: '111', takes: 'torch' },
        touch_rope: { id: '113', takes: 'torch' },
        touch_blood: { id: '112', takes: 'torch' },
      },
      rules: [lights('touch_knife', 1), lights('touch_blood', 2), lights('touch_rope', 3)],
      choices: { touch_phone: { tip: '114', runs: [effect('message')], to: '4' } },
    },
    4: { cut: true, choices: { touch_app: { tip: '114', to: 'info1' } } },
    info1: { cut: true, enter: [say('info1')], to: '5' },
    5: {
      enter: [knocks(), pause(2.5), say('5')],
      choices: { touch_eye: { tip: '2', runs: [hide('effect')], to: '6' } },
    },
    6: {
      task: 'odd',
      enter: [say('6-1')],
      clues: {
        touch_scar2: '115',
        touch_tattoo2: { id: '116', takes: 'blank6' },
        touch_knife2: '117',
        touch_borken: '118',
      },
      rules: [
        bares('blank6', 'touch_tattoo2', 6),
        ...peels('touch_tattoo2', '116?', effect('cloth'), hide(['plaster6', 'blank6'])),
        // Two in yellow, two plasters: under the real rider's there is nothing but a bite.
        { on: 'blank6', do: 'drop', onto: 'rider', runs: [effect('cloth'), hide('bandaged'), remark('bitten')] },
      ],
      leave: [hide('zhong6', 0.2)],
      choices: {
        touch_opendoor: { runs: [effect('creak')], to: 'tea' },
        touch_closedoor: { tip: '3', runs: [say('shut')], to: '7' },
      },
    },
    7: {
      enter: [knocks(), pause(0.5), say('7')],
      choices: { touch_eye: { tip: '4', runs: [hide('effect')], to: '8' } },
    },
    8: {
      task: 'odd',
      enter: [say('8-1'), say('8-0')],
      clues: {
        touch_blood2: { id: '122', takes: 'blank8' },
        touch_rope2: '121',
        touch_scar3: '120',
        touch_tattoo3: { id: '119', takes: 'zhong8' },
      },
      rules: [
        // Her plaster holds by now; but a tile on a free seat is what none of them can resist.
        {
          on: 'zhong8',
          do: 'drop',
          onto: 'touch_rope2',
          find: 'touch_tattoo3',
          runs: [effect('slap'), hide(['zhong8', 'plaster8']), show(['touch_rope2/laid', 'peng'])],
        },
        // Whoever insists gets it off, too.
        { on: 'zhong8', do: 'drop', onto: 'touch_tattoo3', runs: [remark('glued')] },
        bares('zhong8', 'touch_tattoo3', 8),
        ...peels('touch_tattoo3', '119?', effect('cloth'), hide(['plaster8', 'zhong8'])),
        ...peels('touch_blood2', '122?'),
        { on: 'touch_scar3', do: 'pull', again: true, runs: [remark('tears')] },
        // The chair is on a lead, and comes along with anybody.
        { on: 'touch_rope2', do: 'drop', onto: 'quiet8', again: true, runs: [remark('offered')] },
        { on: 'touch_rope2', do: 'drop', find: 'touch_rope2' },
      ],
      leave: [hide('blank8', 0.2), remark('ask')],
      choices: {
        touch_opendoor2: { runs: [effect('creak')], to: 'wash' },
        touch_closedoor2: { tip: '5', to: 'info3' },
      },
    },
    tea: fate('tea', effect('scream')),
    wash: fate('wash', effect('splash')),
    info3: { cut: true, enter: [say('info3')], to: 'hall' },
    hall: { enter: [effect('tick')], to: 'won' },
  },
} satisfies StoryOptions;
