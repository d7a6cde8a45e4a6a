import {
  bump,
  type Clue,
  cutTo,
  effect,
  fate,
  hide,
  moveTo,
  pause,
  remark,
  type StoryOptions,
  say,
  show,
  spot,
  swap,
} from '../../../common/story/index.ts';

/** Hides four things in each room, then answers the teacher. The last right answer is followed by a dinner. */
const dinner = [
  show('guest0'),
  ...['112', '114', '115'].flatMap((line, i) => [show(`guest${i + 1}`), say(line)]),
  swap('guest3', 'guest4'),
  swap('guest0', 'guest5'),
  swap('guest1', 'guest6'),
  say('116'),
];

/** What no teacher may see is gone as soon as it has been found. */
const away = (id: string): Clue => ({ id, hides: 1.2 });

/** Until then it stays where it is, and somebody says why. */
const refused = (on: string, until: string, line: string) => ({
  on,
  again: true,
  unless: [until],
  runs: [remark(line)],
});
const [x, y] = spot(236, 664);
const UNDER_SOFA = { x, y };
const [scaleX, scaleY] = spot(216, 504);
const ON_SCALE = { x: scaleX, y: scaleY };

/** The places of the clues; the answers stand there when a question has been asked. */
const ROW = 'answerLayoutNode';
/** A question stands until it is answered. */
const UNANSWERED = 60;

export default {
  holds: { ask2: UNANSWERED, ask3: UNANSWERED, ask4: UNANSWERED, 112: 1, 113: 0.9, 114: 1, 115: 1, 116: 1 },
  scenes: {
    scene1: { enter: [hide(ROW), say('s1'), pause(0.6)], to: 'scene2' },
    scene2: {
      enter: [show(ROW), remark('s2')],
      clues: { touch_1: away('1'), touch_2: away('2'), touch_3: '3', touch_4: '4' },
      // The sofa needs something as thick, and he owns a book that has never been open.
      rules: [
        // What flew up there comes down with something long.
        { on: 'pencil', do: 'drop', onto: 'touch_1', find: 'touch_1', uses: true, runs: [hide('touch_1')] },
        { on: 'pencil', again: true, runs: [remark('pencil')] },
        refused('touch_1', 'touch_1', 'high'),
        // One thing keeps the next in its place.
        refused('touch_2', 'touch_3', 'studies'),
        {
          on: 'textbook',
          do: 'drop',
          onto: 'touch_4',
          find: 'touch_4',
          uses: true,
          runs: [hide('touch_4'), moveTo('textbook', { ...UNDER_SOFA, scale: 0.8, angle: 90 }, 0.15)],
        },
        { on: 'textbook', again: true, runs: [remark('textbook')] },
        refused('touch_4', 'touch_4', 'wobbles'),
      ],
      leave: [hide([ROW, 'peers']), show(['asks2', 'flies']), remark('ask2')],
      choices: {
        btn0: { tip: '13', runs: [say('no2')], to: 'exam' },
        btn1: { tip: '13', runs: [say('me2'), say('yes2')], to: 'scene3' },
      },
    },
    exam: { card: 'nextDay', ...fate('exam') },
    scene3: {
      card: 'shoes',
      enter: [show(ROW), remark('s3')],
      clues: { touch_5: '5', touch_6: '6', touch_7: '7', touch_8: '8' },
      // What floats there can be read, until the soup is as black as ink.
      rules: [
        // An empty scale asks for a question; an egg on it is a kitchen.
        {
          on: 'egg',
          do: 'drop',
          onto: 'touch_5',
          find: 'touch_5',
          uses: true,
          runs: [hide('touch_5'), moveTo('egg', ON_SCALE, 0.15)],
        },
        { on: 'egg', again: true, runs: [remark('egg')] },
        refused('touch_5', 'touch_5', 'weighs'),
        refused('touch_8', 'touch_7', 'portrait'),
        {
          on: 'sauce',
          do: 'drop',
          onto: 'touch_6',
          find: 'touch_6',
          uses: true,
          runs: [hide('sauce'), effect('splash'), swap('touch_6', 'black')],
        },
        { on: 'sauce', again: true, runs: [remark('sauce')] },
        refused('touch_6', 'touch_6', 'floats'),
      ],
      leave: [hide([ROW, 'egg']), show('asks3'), remark('ask3')],
      choices: {
        btn0: { tip: '14', runs: [say('no3')], to: 'night' },
        btn1: { tip: '14', runs: [say('me3'), say('yes3')], to: 'scene4' },
      },
    },
    night: { card: 'evening', ...fate('night') },
    scene4: {
      card: 'tea',
      enter: [show(ROW), remark('s4')],
      clues: { touch_9: '9', touch_10: '10', touch_11: '11', touch_12: '12' },
      // She sits there and looks, until her tea is hot again.
      rules: [
        {
          on: 'kettle',
          do: 'drop',
          onto: 'drinks',
          done: 'fog',
          uses: true,
          runs: [hide('kettle'), effect('splash'), swap('drinks', 'fogged'), remark('fogged')],
        },
        { on: 'kettle', again: true, runs: [remark('kettle')] },
        ...['touch_9', 'touch_10', 'touch_11', 'touch_12'].map((thing) => refused(thing, 'fog', 'watched')),
        refused('touch_10', 'touch_9', 'rings'),
        // Where does something round not show? Where there is a bulge already.
        {
          on: 'touch_12',
          do: 'drop',
          onto: 'touch_9',
          needs: ['fog'],
          find: 'touch_12',
          uses: true,
          runs: [hide('touch_12'), bump('touch_9')],
        },
        refused('touch_12', 'touch_12', 'round'),
      ],
      leave: [hide(ROW), remark('ask4')],
      choices: {
        btn0: { tip: '15', runs: [hide('buttonLayout'), cutTo('result'), ...dinner], to: 'won' },
        btn1: { tip: '15', runs: [say('me4')], to: 'scene5' },
      },
    },
    scene5: { card: 'moved', enter: [say('s5'), pause(1)], to: 'lost' },
  },
} satisfies StoryOptions;
