import {
  effect,
  fate,
  hide,
  pause,
  type Rule,
  type Step,
  type StoryOptions,
  say,
  show,
} from '../../../common/story/index.ts';

/** Three knocks, a door that opens a little, then wide, and what fills it. */
const arrival = (i: number, ...things: string[]) => [
  pause(0.3),
  ...[0, 1, 2].flatMap(() => [
    effect('knock'),
    show(`knockEffect${i}`),
    pause(0.15),
    hide(`knockEffect${i}`),
    pause(0.15),
  ]),
  effect('creak'),
  show(`role${i}`),
  hide(`gap${i}0`),
  show(`gap${i}`),
  pause(0.6),
  hide(`gap${i}`),
  pause(0.3),
  say(`hello${i}`),
  show(things),
];
/** The penguin offers everybody its fish, and sees what they make of it. */
const one = {
  touch_crossStripe: '29',
  touch_blood: '38',
  touch_tattoo: { id: '32', takes: 'fish1' },
  touch_mark: '35',
};
const two = { touch_verticalStripe: '28', touch_bracelet: '34', touch_bandage: { id: '31', takes: 'fish2' } };
/** Two of them look like what they say, until there is a fish; the third one's is simply eaten. */
const bares = (fish: string, onto: string, ...runs: Step[]): Rule[] => [
  { on: fish, do: 'drop', onto, find: onto, uses: true, runs: [hide(fish), effect('pop'), ...runs] },
];
const three = {
  touch_raincoat: '27',
  touch_noMark: '30',
  touch_handcuffs: '33',
  touch_smallHand: { id: '36', takes: 'fish3' },
};

export default {
  covered: true,
  scenes: {
    visitor1: {
      enter: arrival(1, ...Object.keys(one)),
      clues: one,
      rules: bares('fish1', 'touch_tattoo', hide('pickUp'), show(['served', 'napkin'])),
      to: 'visitor2',
    },
    visitor2: {
      cut: true,
      enter: arrival(2, ...Object.keys(two)),
      clues: two,
      rules: bares('fish2', 'touch_bandage', hide('lid'), show('iceCase2')),
      to: 'visitor3',
    },
    visitor3: {
      cut: true,
      enter: arrival(3, ...Object.keys(three)),
      clues: three,
      rules: bares('fish3', 'touch_smallHand'),
      to: 'choice',
    },
    choice: {
      cut: true,
      enter: [say('ask')],
      choices: {
        touch_button1: { to: 'buffet' },
        touch_button2: { to: 'icebox' },
        touch_button3: { tip: '1', to: 'ship' },
      },
    },
    buffet: fate('buffet'),
    icebox: fate('icebox'),
    ship: { enter: [pause(0.8)], to: 'won' },
  },
} satisfies StoryOptions;
