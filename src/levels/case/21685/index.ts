import {
  effect,
  fate,
  hide,
  moveBy,
  moveTo,
  pause,
  type StoryOptions,
  type StoryScene,
  say,
  show,
  since,
} from '../../../common/story/index.ts';

/** Three singers and the one who matters. Who is on board is only seen when the van stands still. */
const rider = (line: string, clues: StoryScene['clues'], refusal: string, next: string, after: string): StoryScene => ({
  enter: [moveTo('npc', { scale: 1.04 }, 0.5), say(line)],
  clues,
  choices: {
    touch_yes: { runs: [effect('door'), hide('npc', 0.3), say(after)], to: next },
    touch_no: { tip: `no${next}`, runs: [say(refusal), say(after)], to: next },
  },
});

export default {
  rest: 0.5,
  scenes: {
    1: { enter: [pause(0.4), say('1'), say('2')], to: 'first' },
    first: rider(
      '3',
      { touch_white: '21', touch_black: '22', touch_blood: '19', touch_scratch: '20' },
      '8',
      'second',
      '9',
    ),
    second: rider(
      '10',
      { touch_red: '25', touch_bruising: '24', touch_scar: '23', touch_face: '26' },
      '15',
      'third',
      '16',
    ),
    third: rider(
      '17',
      { touch_race: '35', touch_smile: '33', touch_bear: '32', touch_clothes: '34' },
      'walk',
      'old',
      'plain',
    ),
    old: {
      enter: [moveTo('npc', { scale: 1.04 }, 0.5), say('caught')],
      clues: { touch_eye: '30', touch_bruise: '31', touch_hand: '29', touch_yellow: '28', touch_gourd: '27' },
      choices: {
        touch_yes: { tip: 'yes', runs: [effect('door'), hide('npc', 0.3)], to: 'river' },
        touch_no: { runs: [say('gone')], to: 'bridge' },
      },
    },
    river: { enter: [pause(0.4), effect('splash'), moveBy('van', { x: 240 }, 1.6), pause(0.2)], to: 'won' },
    bridge: fate(
      'bridge',
      since('first/touch_yes', show('rider1')),
      since('second/touch_yes', show('rider2')),
      since('third/touch_yes', show('rider3')),
    ),
  },
} satisfies StoryOptions;
