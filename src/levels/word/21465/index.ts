import {
  aside,
  call,
  effect,
  hide,
  pause,
  remark,
  StoryLevel,
  type StoryOptions,
  say,
  show,
  since,
} from '../../../common/story/index.ts';

/** Time passes on the dark stairs. */
const later = [show('later', 0.3), pause(1.6), hide('later', 0.3)];
const clues = { s1: '31', s2: '32', s3: '33', s4: '34', s5: '35' };

/** Behind his back the flat where nobody lives opens, and lights its candles one by one. */
const behindHim = [
  show('opened', 0.3),
  effect('creak'),
  ...['far1', 'far2', 'far3'].flatMap((light) => [show(light), effect('pop'), pause(0.2)]),
];

/**
 * Three doors, one cake. The first neighbour denies that she eats sweets, the last one that anybody lives opposite, and
 * each of their things says the contrary. Only the second home has to be entered. Whoever enters the first one as well has a bite less of the cake, and whoever shouts in the third blows out a row of candles.
 */
export default {
  rest: 0.6,
  scenes: {
    scene0: {
      enter: [say('a1'), say('a2')],
      clues: { p1: '11', p2: '12', p3: '13' },
      leave: [remark('a3')],
      choices: {
        btnIn: { tip: 'in0', runs: [say('a5'), effect('eat'), say('a6')], to: 'scene1' },
        btnBack: { tip: 'in0', runs: [say('a4')], to: 'scene1' },
      },
    },
    scene1: {
      task: 'awaited',
      enter: [since('scene0/btnIn', hide('afraid'), show('bitten')), effect('creak'), say('b1')],
      clues: { q1: '21', q2: '22', q3: '23', q4: '24', q5: '25' },
      leave: [remark('b4')],
      choices: {
        btnIn: { tip: 'in1', runs: [say('b2'), ...later], to: 'scene2' },
        btnBack: { tip: 'in1', runs: [say('b3'), ...later], to: 'scene3' },
      },
    },
    scene2: {
      task: 'neighbour',
      enter: [say('c1')],
      clues,
      leave: [aside(...behindHim), say('c2')],
      choices: {
        btnIn: {
          tip: 'in2',
          runs: [remark('c3'), pause(1.2), effect('swoosh'), remark('c5'), pause(0.8)],
          to: 'party',
        },
        btnBack: { tip: 'in2', runs: [remark('c4'), pause(0.4)], to: 'party' },
      },
    },
    scene3: {
      task: 'neighbour',
      enter: [call((level) => level instanceof StoryLevel && level.tipHelper?.delete('in2')), say('c1')],
      clues,
      leave: [aside(...behindHim), say('c2')],
      choices: {
        btnIn: { tip: 'late', runs: [say('lost')], to: 'lost' },
        btnBack: { tip: 'late', runs: [say('lost')], to: 'lost' },
      },
    },
    party: {
      enter: [
        since('scene0/btnIn', hide('tower'), show('tasted')),
        ...['l1', 'l2', 'l3'].flatMap((light) => [show(light), effect('pop'), pause(0.25)]),
        since('scene2/btnBack', show('l4'), effect('pop'), pause(0.25)),
        show('ghost', 0.5),
      ],
      to: 'won',
    },
  },
} satisfies StoryOptions;
