/*
 * Runs five scenes in a fixed chain, each naming the next in its to, until the fifth leads to won.
 * In each, two people are put in their places and three or four clues are found, after which the
 * closing lines are spoken. A thing such as touch_1_1 is no clue itself: its rule shows
 * touch_1_1_big, and that is what counts.
 */
import {
  cutTo,
  hide,
  hit,
  pause,
  type Rule,
  remark,
  type Step,
  type StoryOptions,
  say,
  show,
} from '../../../common/story/index.ts';

/** Five rains, one umbrella, and each time they say something that the things around them deny. Nobody can lose. */
const closeUp = { hides: 2, covers: true };
/** Whoever needs the umbrella more; it is so wide that only the finger tells who is meant. */
const handsOver = (umbrella: string, onto: string): Rule => ({
  on: umbrella,
  do: 'drop',
  onto,
  hit: hit.finger,
  find: umbrella,
});
/**
 * Shared by both rules for touch_5_1, so the umbrella gives way to open5 whether it is dropped on
 * between5 or found by the plain rule.
 */
const opens = [hide('touch_5_1'), show('open5')];
/**
 * Turns line ids into steps after a short pause: later(['10', '11']) gives the pause, then
 * say('10'), then say('11').
 */
const later = (lines: readonly string[]): Step[] => [pause(0.2), ...lines.map((line) => say(line))];

/**
 * In scene 3 the patch has two ways to done: 'patch': touch_3_20 is dropped on he3, or the rule
 * with nth: 2 applies. Either shows touch_3_2_big, the clue, and the rules with unless: ['patch']
 * are out from then on. In scene 5 handsOver brings no runs of its own, so the spread only gains
 * opens. The last leave puts cutTo('dry') between its two lines, so 28 is spoken after the cut.
 */
export default {
  rest: 0.6,
  scenes: {
    1: {
      task: 'task1',
      people: { him1: { onto: 'people1', tip: '1' }, her1: { onto: 'people2', tip: '2' } },
      counted: '线索：',
      rules: [handsOver('touch_1_3', 'she1'), { on: 'touch_1_1', uses: true, runs: [show('touch_1_1_big')] }],
      clues: {
        touch_1_3: { id: '1', tip: '6', onto: 'people1/shadow' },
        touch_1_4: { id: '2', tip: '4' },
        touch_1_1_big: { id: '3', tip: '3', ...closeUp },
        touch_1_2: { id: '4', tip: '5' },
      },
      leave: later(['5']),
      to: '2',
    },
    2: {
      task: 'task2',
      people: { her2: { onto: 'people1', tip: '7' }, him2: { onto: 'people2', tip: '8' } },
      counted: '线索：',
      rules: [handsOver('touch_2_2', 'he2'), { on: 'touch_2_3', uses: true, runs: [show('touch_2_3_big')] }],
      clues: {
        touch_2_1: { id: '6', tip: '11' },
        touch_2_2: { id: '7', tip: '10', onto: 'people1/shadow' },
        touch_2_4: { id: '8', tip: '12', onto: 'he2' },
        touch_2_3_big: { id: '9', tip: '9', ...closeUp },
      },
      leave: later(['10', '11']),
      to: '3',
    },
    3: {
      task: 'task3',
      people: { him3: { onto: 'people1', tip: '14' }, her3: { onto: 'people2', tip: '13' } },
      counted: '线索：',
      rules: [
        // Whose foot is cold?
        {
          on: 'shoe',
          do: 'drop',
          onto: 'touch_3_4',
          find: 'touch_3_4',
          uses: true,
          runs: [hide(['sock', 'shoe']), show('shod')],
        },
        { on: 'shoe', again: true, runs: [remark('13?')] },
        { on: 'touch_3_1', uses: true, runs: [show('touch_3_1_big')] },
        { on: 'touch_3_2', uses: true, runs: [hide('touch_3_2'), show('touch_3_20')] },
        // The patch is cut from a shirt, and somebody wears it.
        { on: 'touch_3_20', do: 'drop', onto: 'he3', done: 'patch', uses: true, runs: [show('touch_3_2_big')] },
        { on: 'touch_3_20', nth: 2, unless: ['patch'], done: 'patch', uses: true, runs: [show('touch_3_2_big')] },
        { on: 'touch_3_20', unless: ['patch'], again: true, runs: [remark('15?')] },
      ],
      clues: {
        touch_3_3: { id: '12', tip: '18' },
        touch_3_4: { id: '13', tip: '16', takes: 'shoe' },
        touch_3_1_big: { id: '14', tip: '15', ...closeUp },
        touch_3_2_big: { id: '15', tip: '17', ...closeUp },
      },
      leave: later(['16', '17']),
      to: '4',
    },
    4: {
      task: 'task4',
      people: { him4: { onto: 'people1', tip: '20' }, her4: { onto: 'people2', tip: '19' } },
      counted: '线索：',
      rules: [{ on: 'touch_4_4', uses: true, runs: [show('touch_4_4_big')] }],
      clues: {
        touch_4_1: { id: '18', tip: '21' },
        touch_4_2: { id: '19', tip: '22' },
        touch_4_3: { id: '20', tip: '23', onto: 'he4' },
        touch_4_4_big: { id: '21', tip: '24', ...closeUp },
      },
      leave: later(['22', '23']),
      to: '5',
    },
    5: {
      task: 'task5',
      people: { her5: { onto: 'people1', tip: '26' }, him5: { onto: 'people2', tip: '25' } },
      counted: '线索：',
      rules: [
        // For the first time it is for neither of them: there is just cloth enough for two who sit close.
        { ...handsOver('touch_5_1', 'between5'), runs: opens },
        { on: 'touch_5_1', find: 'touch_5_1', runs: opens },
      ],
      clues: {
        touch_5_1: { id: '24', tip: '27', onto: 'people1/shadow' },
        touch_5_2: { id: '25', tip: '28' },
        touch_5_3: { id: '26', tip: '29' },
      },
      leave: [...later(['27']), cutTo('dry'), say('28')],
      to: 'won',
    },
  },
} satisfies StoryOptions;
