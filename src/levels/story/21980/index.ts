import {
  aside,
  bump,
  effect,
  fate,
  hide,
  moveTo,
  pause,
  type StoryOptions,
  say,
  show,
} from '../../../common/story/index.ts';

/** The phone, the wrong door and the blanket all end badly; the whistle on the bedpost does not. */
export default {
  covered: true,
  scenes: {
    chair: { enter: [say('late'), effect('message')], choices: { phone: { tip: '0', to: 'photo' } } },
    photo: {
      cut: true,
      enter: [say('glass')],
      clues: { touch_1: '1', touch_2: '2', touch_3: { id: '3', takes: 'teapot' }, touch_4: { id: '4', takes: 'ball' } },
      // The same shirt, on her.
      also: { touch_5: 'touch_2' },
      leave: [hide(['teapot', 'ball'], 0.2), say('call')],
      choices: { call: { to: 'match' }, wait: { tip: '10', to: 'rings' } },
    },
    rings: {
      enter: [effect('phone'), bump('phone'), say('rings')],
      choices: { phone: { tip: '13', runs: [say('bus')], to: 'doors' } },
    },
    match: fate('match'),
    doors: {
      enter: [say('dark')],
      choices: { touch_1: { to: 'wrong' }, touch_2: { tip: '11', runs: [effect('creak')], to: 'room' } },
    },
    wrong: fate('wrong'),
    room: {
      enter: [say('open')],
      clues: {
        touch_1: '5',
        touch_2: '6',
        touch_3: { id: '7', onto: 'ownHand' },
        touch_4: '8',
        touch_5: { id: '9', takes: 'ownHand' },
      },
      // What it says is needed at the last bed.
      rules: [
        // Whoever sleeps on the second pillow has handles.
        { on: 'touch_1', find: 'touch_1', runs: [show('dent', 0.2)] },
        { on: 'ownHand', do: 'drop', onto: 'touch_5', find: 'touch_5', runs: [show('print', 0.2)] },
      ],
      leave: [say('found'), say('note')],
      to: 'long',
    },
    long: { enter: [aside(moveTo('w', { scale: 0.5 }, 3)), say('long')], to: 'bed' },
    bed: {
      enter: [effect('snore'), say('bed')],
      choices: {
        lift: { to: 'swing' },
        leave: { to: 'goal' },
        touch_1: { tip: '12', runs: [effect('referee'), say('blow'), hide('sk_beizi', 0.4)], to: 'cup' },
      },
    },
    swing: fate('swing'),
    goal: fate('goal'),
    cup: { enter: [pause(0.8)], to: 'won' },
  },
} satisfies StoryOptions;
