/*
 * Holds the rules of a story level: which clues each scene has, what happens on leaving it, and
 * which drops and taps lead on. The marks set by done and asked for by needs give the order in
 * scene1: the slipper sets 1, which the three boxes need, and all three boxes are needed before
 * the pile can be moved. That shows touch_6, which leads out, while either button ends in a fate.
 */
import {
  change,
  effect,
  fate,
  hide,
  leadTo,
  moveBy,
  moveTo,
  pause,
  type Rule,
  remark,
  type StoryOptions,
  say,
  show,
} from '../../../common/story/index.ts';

/** The next box on the pile. */
const higher = change('move_5', (pile) => {
  // Worked out before the loop, which changes the very flags it reads. With no child active, -1 +
  // 1 picks the first.
  const next = pile.children.findIndex((child) => child.active) + 1;
  // Exactly one child stays visible; past the last one, none would.
  pile.children.forEach((child, i) => {
    child.active = i === next;
  });
});
/**
 * The mark is the box's own name, so the boxes may come in any order and the pile still grows by
 * one each time.
 */
const stacked = (box: string): Rule => ({
  on: box,
  do: 'drop',
  onto: 'move_5',
  needs: ['1'],
  uses: true,
  done: box,
  runs: [hide(box), effect('drop'), higher],
});

/** Neither button helps: of his two slippers only the left one, which is on our right, lures it away, three boxes do the rest. */
export default {
  covered: true,
  scenes: {
    scene0: {
      clues: { touch_30: '30', touch_29: '29', touch_32: '32', touch_34: '34', touch_37: '37' },
      leave: [
        say('lean'),
        effect('splash'),
        hide('guaiwu1'),
        show('guaiwuchushui', 0.2),
        moveTo('ren0', { x: 0, y: -40, angle: -110 }, 0.5),
        pause(0.9),
      ],
      to: 'scene1',
    },
    scene1: {
      clues: {
        touch_31: { id: '31', onto: 'touch_38' },
        touch_38: '38',
        touch_33: '33',
        touch_36: '36',
        touch_35: { id: '35', onto: 'ren' },
      },
      leave: [say('think'), show(['move_4', 'decoy'])],
      rules: [
        { on: 'decoy', again: true, runs: [remark('which')] },
        { on: 'move_4', again: true, runs: [remark('which')] },
        { on: 'bottle', again: true, runs: [remark('bottle')] },
        {
          on: 'move_4',
          do: 'drop',
          onto: 'touch_33',
          uses: true,
          done: '1',
          runs: [
            moveBy('move_4', { y: -40, scale: -0.7 }, 0.6),
            hide(['move_4', 'touch_36', 'touch_2_1', 'touch_2_2']),
            effect('fall'),
            moveTo('guaiwu2', { x: -20, y: -180, scale: 0.3 }, 0.8),
            hide('guaiwu2'),
            say('gone'),
          ],
        },
        stacked('move_1'),
        stacked('move_2'),
        stacked('move_3'),
        {
          on: 'move_5',
          do: 'drop',
          onto: 'item_6',
          needs: ['move_1', 'move_2', 'move_3'],
          uses: true,
          done: '2',
          runs: [show('touch_6')],
        },
        {
          on: 'touch_6',
          uses: true,
          done: '3',
          runs: [leadTo('out', hide('ren'), show('climber'), effect('pop'), pause(1))],
        },
      ],
      choices: { touch_2_1: { to: 'fight' }, touch_2_2: { to: 'wait' } },
    },
    fight: fate('fight'),
    wait: fate('wait'),
    out: { enter: [pause(0.8)], to: 'won' },
  },
} satisfies StoryOptions;
