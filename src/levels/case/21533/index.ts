/*
 * Three rounds of looking for clues and then answering a question; a right answer leads to the
 * next scene and the last one to the win, a wrong one goes through `mistaken`. Scenes 2 and 3 also
 * have a task that must be solved before the clues can be had. Each task can be done by a drag or
 * by a second tap, and these ways set the same flag, `swap` or `unzipped`.
 */
import {
  bump,
  chime,
  cutTo,
  effect,
  hide,
  hit,
  mistaken,
  moveBy,
  proven,
  remark,
  type Step,
  type StoryOptions,
  say,
  sequence,
  shake,
  show,
} from '../../../common/story/index.ts';

/**
 * Trades the held things for the clues: `heldPhoto` and `heldPay` only shake and remark, while
 * `photo` and `pay` are what scene 2 collects. Hiding comes first, so the man isn't seen both
 * standing and hugged.
 */
const swapped: Step = sequence(
  hide(['master2', 'heldPhoto', 'heldPay']),
  show(['captive', 'photo', 'pay']),
  effect('boing'),
  bump('captive'),
  remark('swapped'),
);
/**
 * The tab slides down before the opening appears, as if it had drawn it. `song` goes because
 * `ringing`, the clue behind it, takes over.
 */
const unzips: Step = sequence(
  effect('zip'),
  hide('song'),
  moveBy('tab', { y: -316 }, 0.3),
  show(['gap', 'ringing'], 0.2),
  bump('ringing'),
);

/** Whoever lies there has a ticket, a family and a zip. */
export default {
  listens: true,
  cuts: true,
  holds: { 1: 2, 2: 2, 3: 2, 4: 2, 11: 2, 12: 2, 13: 2, 21: 2, 22: 2, 23: 2 },
  scenes: {
    1: {
      enter: [remark('ask1')],
      clues: { zip: '1', prints: { id: '2', onto: 'master' }, ticket: '3', lunch: { id: '4', onto: 'snore' } },
      leave: [chime, remark('which1')],
      choices: {
        'chooseLayer/轨道': proven('q1', '轨道', '5', '2'),
        'chooseLayer/树林': mistaken('q1', '树林', '6'),
      },
    },
    2: {
      enter: [remark('ask2')],
      task: 'ask2',
      // He does not let go, but he does swap.
      rules: [
        {
          on: 'master2',
          do: 'drop',
          onto: 'curled',
          hit: hit.finger,
          done: 'swap',
          unless: ['swap'],
          runs: [swapped],
        },
        // Whoever keeps tugging at it wakes him up enough.
        { on: 'heldPhoto', nth: 2, done: 'swap', unless: ['swap'], runs: [swapped] },
        { on: 'heldPay', nth: 2, done: 'swap', unless: ['swap'], runs: [swapped] },
        { on: 'heldPhoto', again: true, runs: [shake('hug'), remark('tight')] },
        { on: 'heldPay', again: true, runs: [shake('hug'), remark('tight')] },
      ],
      clues: { photo: '11', pay: '12', soles: '13' },
      leave: [chime, remark('which2')],
      choices: {
        'chooseLayer/钱包': proven('q2', '钱包', '7', '3'),
        'chooseLayer/手机': mistaken('q2', '手机', '8'),
      },
    },
    3: {
      enter: [remark('ask3')],
      task: 'ask3',
      rules: [
        {
          on: 'tab',
          do: 'down',
          way: 40,
          uses: true,
          done: 'unzipped',
          runs: [unzips],
        },
        { on: 'tab', nth: 2, uses: true, done: 'unzipped', runs: [unzips] },
        { on: 'tab', again: true, runs: [shake('tab'), remark('tab')] },
        { on: 'song', again: true, runs: [shake('song'), remark('song')] },
      ],
      clues: { ringing: '21', balloon: '22', candles: '23' },
      leave: [chime, remark('which3')],
      choices: {
        'chooseLayer/手机': {
          tip: 'q3',
          runs: [chime, say('9'), cutTo('home'), say('15')],
          to: 'won',
        },
        'chooseLayer/铁轨': mistaken('q3', '铁轨', '16'),
      },
    },
  },
} satisfies StoryOptions;
