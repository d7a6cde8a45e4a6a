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
  type Rule,
  remark,
  type Step,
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
const rubs = [effect('cloth'), show('rubbed', 0.3)];
const nail = moveBy('touch_fingernail', { x: -50, y: -356, angle: 80 }, 0.4);
const thread = together(moveBy('touch_blood', { y: -22 }, 0.2), shake('bodyRoot11'));
/** A finger tries it, or what lies at hand. */
const tried = (clue: string, thing: string, ...runs: Step[]): Rule[] => [
  { on: clue, find: clue, runs },
  { on: thing, do: 'drop', onto: clue, find: clue, runs },
];
/** It comes off at the first touch. */
const loose = (clue: string, ...runs: Step[]): Rule[] => [
  { on: clue, do: 'pull', way: 30, find: clue, runs },
  { on: clue, find: clue, runs },
];
/** The other curtains have to wait. */
const shut = (...cloths: string[]): Rule[] =>
  cloths.flatMap((on): Rule[] => [
    { on, again: true, runs: [remark('cloth')] },
    { on, do: 'pull', again: true, follows: false, runs: [remark('cloth')] },
  ]);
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
      task: 'who1',
      enter: reaches(1, 'bodyRoot11', ...Object.keys(one)),
      clues: one,
      // The glove comes undone a little more.
      rules: [
        ...tried('touch_fiveFinger', 'mine'),
        ...tried('touch_birthmark', 'wipe1'),
        ...loose('touch_blood', thread),
        ...shut('cloth21', 'cloth31'),
      ],
      to: 'person2',
    },
    person2: {
      cut: true,
      task: 'who2',
      enter: reaches(2, 'bodyRoot21', ...Object.keys(two)),
      clues: two,
      rules: [
        ...tried('touch_whiteSkin', 'wipe', ...rubs),
        ...loose('touch_fingernail', nail),
        // What the sponge has laid bare belongs to the hand.
        ...['palm', 'touch_whiteSkin'].map((on): Rule => ({ on, needs: ['touch_whiteSkin'], find: 'touch_thinHand' })),
        ...shut('cloth31'),
        { on: 'nails', find: 'touch_fingernail', runs: [nail] },
      ],
      to: 'person3',
    },
    person3: {
      cut: true,
      task: 'who3',
      enter: reaches(3, 'bodyRoot31', ...Object.keys(three)),
      clues: three,
      rules: tried('touch_sixFinger', 'mine3'),
      to: 'choice',
    },
    choice: {
      cut: true,
      enter: [moveBy('myHand2', { y: 250 }, 0.5), remark('ask')],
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
