/*
 * Describes a murder mystery as data for the story engine. Scene 1 takes four people and four
 * clues and leads to scene 2, the hub: there a suspect opens a branch, 2a, 2b or 2c, which yields
 * four more clues and returns to 2, or a verdict is given. The right verdict goes on to 3 and won,
 * a wrong one through soup to lost. The ids of the sixteen clues are exactly the options of the
 * verdict, so a clue added or renumbered has to be changed in both.
 */
import {
  aside,
  bump,
  chime,
  effect,
  hide,
  moveTo,
  pause,
  play,
  remark,
  type StoryOptions,
  say,
  show,
  swap,
} from '../../../common/story/index.ts';
import { denies } from '../../../common/story/StoryVerdict.ts';

/** Four people at the scene, three suspects in any order, one verdict. */
const suspect = (who: string, tip: string, to: string) => ({ [who]: { onto: 'people', tip, to } });

/**
 * Shared by two rules of 2a, the print dropped on the man and his hand dropped on the print, so
 * that both ways end in the same picture. caught has to be swapped in before it is bumped, and the
 * print and the hand are hidden together because the new picture shows the greasy hand itself.
 */
const fits = [effect('slap'), hide(['touch_2_1', 'hands']), swap('real1', 'caught'), bump('caught')];

/**
 * Three of the four answers, 2, 4 and 1, are found only in 2a, and the fourth, 37, in scene 1, so
 * the right cards cannot all be gathered without visiting the rival. A clue whose name ends in
 * _big needs its rule first: touch_1_3 shows touch_1_3_big, and only that gives 38. In 2b the
 * chain has three steps, from move_3_3 pushed up, to touch_3_3, to touch_3_3_big with id 8. takes
 * names what is used on a clue, onto where it is brought.
 */
export default {
  rest: 0.4,
  scenes: {
    1: {
      people: {
        auntie: { onto: 'people1', tip: '1', runs: [remark('came1')] },
        rival: { onto: 'people2', tip: '2', runs: [remark('came2')] },
        judge: { onto: 'people3', tip: '3', runs: [remark('came3')] },
        lad: { onto: 'people4', tip: '4', runs: [remark('came4')] },
      },
      rules: [
        { on: 'touch_1_3', uses: true, runs: [show('touch_1_3_big')] },
        { on: 'taste', again: true, unless: ['touch_1_2'], runs: [remark('taste')] },
      ],
      clues: {
        touch_1_2: { id: '37', tip: '6', takes: 'taste' },
        touch_1_4: { id: '39', tip: '7', onto: 'people1' },
        touch_1_1: { id: '36', tip: '8' },
        touch_1_3_big: { id: '38', tip: '5', hides: 2 },
      },
      leave: [say('cry'), say('des')],
      to: '2',
    },
    2: {
      enter: [pause(0.6)],
      people: { ...suspect('rival', '9', '2a'), ...suspect('judge', '14', '2b'), ...suspect('lad', '19', '2c') },
      verdict: {
        answers: { 死因: '37', 凶器: '2', 动机: '4', 凶手: '1' },
        options: ['36', '37', '38', '39', '1', '2', '4', '3', '5', '6', '8', '7', '9', '10', '11', '12'],
        // No person is among the cards: whose hand it was is told by the print.
        task: 'asks',
        tips: { 37: '24', 2: '25', 4: '26', 1: '27' },
        right: { runs: [chime], to: '3' },
        wrong: { to: 'soup' },
      },
    },
    // What was found speaks for whoever is accused with it.
    soup: { enter: [pause(0.5), denies(['凶器', '凶手', '动机'], 'soup'), pause(0.6)], to: 'lost' },
    '2a': {
      rules: [
        { on: 'touch_2_3', uses: true, runs: [hide('touch_2_3'), show('touch_2_3_big')] },
        // What is tried shows its result: here a hand that fits.
        {
          on: 'touch_2_1',
          do: 'drop',
          onto: 'real1',
          find: 'touch_2_1',
          rests: true,
          runs: fits,
        },
        // What waters flowers does not boil them.
        {
          on: 'flower',
          do: 'drop',
          onto: 'touch_2_2',
          find: 'touch_2_2',
          runs: [hide('flower'), effect('splash'), show('wilted'), bump('wilted')],
        },
        // His hand is taken to the print as well.
        { on: 'hands', do: 'drop', onto: 'touch_2_1', find: 'touch_2_1', runs: fits },
        { on: 'hands', again: true, unless: ['touch_2_1'], runs: [remark('hands')] },
      ],
      clues: {
        touch_2_4: { id: '3', tip: '10' },
        touch_2_2: { id: '2', tip: '11', takes: 'flower' },
        touch_2_1: { id: '1', tip: '12', onto: 'real1' },
        touch_2_3_big: { id: '4', tip: '13', hides: 2 },
      },
      leave: [say('out1')],
      to: '2',
    },
    '2b': {
      rules: [
        { on: 'move_3_3', do: 'up', way: 10, uses: true, runs: [hide('move_3_3'), show('touch_3_3')] },
        { on: 'touch_3_3', uses: true, runs: [hide('touch_3_3'), show('touch_3_3_big')] },
        {
          on: 'touch_3_1',
          do: 'drop',
          onto: 'touch_3_2',
          find: 'touch_3_1',
          rests: true,
          runs: [effect('pop'), hide('touch_3_1'), show('measured')],
        },
      ],
      clues: {
        touch_3_3_big: { id: '8', tip: '15', hides: 2 },
        touch_3_2: { id: '6', tip: '16', onto: 'real2' },
        touch_3_4: { id: '7', tip: '17' },
        touch_3_1: { id: '5', tip: '18', onto: 'touch_3_2' },
      },
      leave: [say('out2')],
      to: '2',
    },
    '2c': {
      rules: [
        {
          on: 'move_4_3',
          uses: true,
          runs: [hide('move_4_3'), aside(play('real3', 'gasp')), show('touch_4_3'), remark('apron')],
        },
        { on: 'touch_4_4', uses: true, runs: [hide('touch_4_4'), show('touch_4_4_big')] },
        {
          on: 'touch_4_1',
          do: 'drop',
          onto: 'touch_4_2',
          find: 'touch_4_1',
          rests: true,
          runs: [effect('pop'), moveTo('touch_4_1', { x: 44, y: -176, scale: 0.9 }, 0.15)],
        },
      ],
      clues: {
        touch_4_3: { id: '11', tip: '20' },
        touch_4_2: { id: '10', tip: '21' },
        touch_4_4_big: { id: '12', tip: '22', hides: 2 },
        touch_4_1: { id: '9', tip: '23', onto: 'touch_4_2' },
      },
      leave: [say('out3')],
      to: '2',
    },
    3: { enter: [say('e1')], to: 'won' },
  },
} satisfies StoryOptions;
