import {
  bump,
  effect,
  fate,
  hide,
  leadTo,
  look,
  moveBy,
  moveTo,
  pause,
  type Rule,
  remark,
  type StoryOptions,
  say,
  shake,
  show,
  together,
} from '../../../common/story/index.ts';

/** What a thief is proud of. */
const excuse = (on: string) => ({ on, again: true, runs: [say(on)] });

/** What a thief boasts of is evidence, and the dog takes it away. */
const seized = (on: string, x: number, y: number): Rule => ({
  on,
  uses: true,
  runs: [say(on), effect('page'), moveTo(on, { x, y, scale: 0.34, angle: -8 }, 0.4)],
});

/** The dog is on duty first. */
const bared = [effect('phone'), moveTo('lid', { x: -20, y: -232, scale: 0.5 }, 0.45), say('lid')];

/** The CV is in the way, whichever way it goes. */
const aside = (how: 'tap' | 'left' | 'pull', x = 330): Rule => ({
  on: 'move_1',
  ...(how === 'tap' ? {} : { do: how, way: 11 }),
  unless: ['aside'],
  uses: true,
  done: 'aside',
  runs: [effect('page'), moveBy('move_1', { x }, 0.4)],
});
const signs = leadTo(
  'q4',
  hide(['btn1', 'btn2', 'pen']),
  show('signs'),
  effect('write'),
  pause(0.5),
  say('a3'),
  together(moveBy('girl1', { x: -494 }, 0.6), moveBy('girl2', { x: 507 }, 0.6)),
);

/** Four questions of the boss: what a thief fears most is the right answer, and for three of them it is no button. */
export default {
  covered: true,
  scenes: {
    q1: {
      enter: [say('q0'), say('q1')],
      choices: { btn1: { tip: '1', runs: [say('a1')], to: 'q2' }, btn2: { to: 'help' } },
    },
    q2: {
      cut: true,
      enter: [say('q2'), shake('move_1')],
      rules: [seized('opens', 200, -22), seized('climbs', 206, -40), aside('left', -330), aside('pull'), aside('tap')],
      choices: { touch_1: { tip: '2', needs: ['aside'], runs: [say('a2')], to: 'q3' } },
    },
    q3: {
      cut: true,
      enter: [together(moveBy('girl1', { x: 494 }, 0.6), moveBy('girl2', { x: -507 }, 0.6)), say('q3')],
      // Whoever signs needs a pen, and it has gone where things go when he is near.
      rules: [
        { on: 'pen', do: 'drop', onto: 'touch_2', done: '3', uses: true, runs: [signs] },
        // Whoever insists gets his pen back.
        ...['pen', 'touch_2'].map((on): Rule => ({ on, nth: 2, done: '3', runs: [signs] })),
        { on: 'pen', again: true, runs: [remark('pen')] },
        { on: 'touch_2', again: true, runs: [remark('3?')] },
      ],
      choices: {
        btn1: { to: 'food' },
        btn2: { to: 'post' },
      },
    },
    q4: {
      cut: true,
      // His cap sits high today, and it rings.
      enter: [effect('phone'), bump('lid'), say('q4'), bump('lid')],
      rules: [
        excuse('silent'),
        { on: 'lid', do: 'pull', way: 30, uses: true, unless: ['lid'], done: 'lid', runs: bared },
        { on: 'lid', uses: true, unless: ['lid'], done: 'lid', runs: bared },
      ],
      choices: {
        touch_3: {
          tip: '4',
          needs: ['lid'],
          runs: [hide(['touch_3', 'rings']), show('returned'), say('a4')],
          to: 'hired',
        },
      },
    },
    help: fate('help'),
    food: fate('food'),
    post: fate('post'),
    hired: { enter: [look('both'), say('hired')], to: 'won' },
  },
} satisfies StoryOptions;
