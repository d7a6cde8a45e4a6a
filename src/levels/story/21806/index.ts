import {
  change,
  effect,
  fate,
  hide,
  hit,
  leadTo,
  look,
  moveBy,
  moveTo,
  pause,
  pulled,
  type StoryOptions,
  say,
  shake,
  show,
  together,
} from '../../../common/story/index.ts';

/** The chair sways until it is put down. */
const sways = change('ride', (chair) => {
  const sway = chair.tween().to(0.35, { y: 10, angle: 1.2 }).to(0.35, { y: -6, angle: -1.2 });
  chair.tween().repeat(sway).start();
});
const stops = change('ride', (chair) => {
  chair.stopTweens();
  chair.tween().to(0.2, { y: 0, angle: 0 }, { ease: 'backOut' }).start();
});
/** A curtain opens and a hand comes through. */
const reaches = (i: number, hand: string, ...things: string[]) => [
  pause(0.4),
  effect('cloth'),
  look(`cloth${i}1`),
  hide(`cloth${i}1`, 0.3),
  show(hand, 0.3),
  say(`hello${i}`),
  show(things),
];
/** She takes the hand at this place; the two others leave. */
const follows = (x: number, ...others: string[]) => [
  effect('cloth'),
  together(hide(others, 0.3), moveTo('myHand2', { x, y: -20 }, 1)),
  pause(0.5),
];
const first = { runs: follows(-244, 'b', 'b2', 'c'), to: 'wed' };
const second = { runs: follows(0, 'a', 'c'), to: 'bus' };
const third = { runs: follows(244, 'a', 'b', 'b2'), to: 'rent' };
/** She has something of her own to try each of them with. */
const one = {
  touch_fiveFinger: { id: '3', takes: 'mine' },
  touch_blood: '1',
  touch_birthmark: { id: '2', takes: 'wipe1' },
};
const two = {
  touch_whiteSkin: { id: '5', takes: 'wipe' },
  touch_wristWound: '6',
  touch_thinHand: '7',
  touch_fingernail: '8',
};
/** Below the powder her hand is as brown as any. */
const rubs = {
  on: 'wipe',
  do: 'drop',
  onto: 'touch_whiteSkin',
  find: 'touch_whiteSkin',
  uses: true,
  runs: [hide('wipe', 0.3), effect('cloth'), show('rubbed', 0.3)],
} as const;
const three = {
  touch_chestWound: '12',
  touch_sixFinger: { id: '9', takes: 'mine3' },
  touch_bandage: '10',
  touch_minkCoat: '11',
};

export default {
  covered: true,
  scenes: {
    ride: {
      enter: [sways, say('ride'), say('ride2'), say('ride3'), pause(0.6), effect('drumroll'), stops, say('drums')],
      to: 'person1',
    },
    person1: {
      cut: true,
      enter: reaches(1, 'bodyRoot11', ...Object.keys(one)),
      clues: one,
      // The glove comes undone a little more.
      rules: pulled('touch_blood', '1', together(moveBy('touch_blood', { y: -22 }, 0.2), shake('bodyRoot11'))),
      to: 'person2',
    },
    person2: {
      cut: true,
      enter: reaches(2, 'bodyRoot21', ...Object.keys(two)),
      clues: two,
      rules: [
        rubs,
        ...pulled('touch_fingernail', '8', moveBy('touch_fingernail', { x: -50, y: -356, angle: 80 }, 0.4)),
      ],
      to: 'person3',
    },
    person3: { cut: true, enter: reaches(3, 'bodyRoot31', ...Object.keys(three)), clues: three, to: 'choice' },
    choice: {
      cut: true,
      enter: [say('ask'), moveBy('myHand2', { y: 240 }, 0.5)],
      choices: {
        touch_button1: { tip: '13', ...first },
        touch_button2: second,
        touch_button3: third,
        take1: first,
        take2: second,
        take3: third,
      },
      // Her own hand can be laid into the one she wants.
      rules: [first, second, third].map(({ runs, to }, i) => ({
        on: 'myHand2',
        do: 'drop',
        onto: `take${i + 1}`,
        hit: hit.finger,
        runs: [leadTo(to, ...runs)],
      })),
    },
    bus: fate('bus'),
    rent: fate('rent'),
    wed: { enter: [pause(0.8)], to: 'won' },
  },
} satisfies StoryOptions;
