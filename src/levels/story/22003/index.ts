import {
  aside,
  cutTo,
  effect,
  fate,
  hide,
  leadTo,
  moveBy,
  moveTo,
  type Rule,
  remark,
  type StoryOptions,
  say,
  sequence,
  shake,
  show,
  since,
  together,
} from '../../../common/story/index.ts';

const STRETCHES = sequence(
  effect('boing'),
  moveTo('rider', { scaleX: 1.12, x: -46 }, 0.22),
  moveTo('rider', { scaleX: 0.76, x: 2 }, 0.12),
  moveTo('rider', { scaleX: 0.84, x: -12 }, 0.12),
  // He snaps back so hard that the rock jumps, and lets go of what lies under it.
  together(shake('boulder', 6), moveBy('pinned', { x: -84, y: 4 }, 0.2)),
  hide('pinned'),
  show('touch_1_3'),
);

const TIES = [hide(['leak', 'rider2']), show(['item_1', 'full']), effect('boing'), say('strap')];
/** They can be lifted, so they answer a tap themselves. */
const CACTUS: Rule = { on: 'thorny', again: true, runs: [remark('thorny')] };

const CUTS = [effect('cut'), cutTo('lunch')];
const NUDGED = shake('boulder', 6);
const BARES = hide('shades', 0.3);

/**
 * Three bystanders tell what to do: the rescuers wait for their lunch, a lizard leaves behind what is stuck, and the
 * cactus knows what the suit is full of. So the arm is cut, and tied off before.
 */
export default {
  covered: true,
  scenes: {
    scene1: {
      task: 'late',
      enter: [say('day1')],
      clues: {
        touch_1_1: '18',
        touch_1_2: { id: '21', onto: 'thorny' },
        touch_1_3_big: { id: '23', hides: 2 },
        touch_1_4: { id: '14', onto: 'boulder' },
        touch_1_5: { id: '17', onto: 'team' },
        touch_1_6: '20',
        touch_1_7: '22',
      },
      rules: [
        { on: 'rider', again: true, runs: [remark('hood')] },
        CACTUS,
        { on: 'lizard', again: true, runs: [remark('lizard')] },
        // Whoever insists is told without trying.
        ...['pinned', 'touch_1_3'].map(
          (on): Rule => ({ on, nth: 2, unless: ['touch_1_3_big'], runs: [show('touch_1_3_big')] }),
        ),
        // The first thing that everybody tries: he is made of air, and comes back.
        ...['touch_1_1', 'rider'].map(
          (on): Rule => ({
            on,
            do: 'left',
            way: 50,
            find: 'touch_1_1',
            runs: [aside(STRETCHES)],
          }),
        ),
        { on: 'touch_1_1', nth: 2, find: 'touch_1_1', runs: [aside(STRETCHES)] },
        { on: 'touch_1_1', unless: ['touch_1_1'], again: true, runs: [remark('tug')] },
        // Why does it not move? Whoever touches it knows.
        ...['touch_1_6', 'boulder'].flatMap((on): Rule[] => [
          { on, do: 'pull', way: 30, follows: false, find: 'touch_1_6', runs: [NUDGED] },
          { on, find: 'touch_1_6', runs: [NUDGED] },
        ]),
        // He is not tired, he only wears sunglasses where no sun comes.
        {
          on: 'touch_1_7',
          do: 'pull',
          way: 30,
          follows: false,
          find: 'touch_1_7',
          runs: [BARES],
        },
        { on: 'touch_1_7', find: 'touch_1_7', runs: [BARES] },
        { on: 'pinned', again: true, runs: [remark('pinned')] },
        // No signal at the bottom of a canyon.
        {
          on: 'touch_1_3',
          do: 'drop',
          onto: 'lizard',
          needs: ['touch_1_1'],
          unless: ['touch_1_3_big'],
          uses: true,
          runs: [show('touch_1_3_big')],
        },
        { on: 'touch_1_3', again: true, runs: [remark('low')] },
      ],
      to: 'scene2',
    },
    scene2: {
      task: 'changed',
      card: 'day2',
      clues: { touch_2_1: '16', touch_2_2: '19', touch_2_3: '15' },
      also: { hiss: 'touch_2_1', rider2: 'touch_2_1' },
      rules: [
        {
          on: 'move2_1',
          do: 'drop',
          onto: 'touch_2_1',
          uses: true,
          done: 'tied',
          runs: [hide('move2_1'), ...TIES],
        },
        // Strap and knife can be used as soon as they have been noticed, and even before.
        ...['touch_2_2', 'touch_2_3'].map((on): Rule => ({ on, find: on, uses: false })),
        {
          on: 'touch_2_2',
          do: 'drop',
          onto: 'touch_2_1',
          find: 'touch_2_2',
          uses: true,
          done: 'tied',
          runs: [hide('touch_2_2'), ...TIES],
        },
        {
          on: 'touch_2_2',
          do: 'drop',
          onto: 'touch_2_1',
          needs: ['touch_2_2'],
          unless: ['tied'],
          uses: true,
          done: 'tied',
          runs: [hide('touch_2_2'), ...TIES],
        },
        { on: 'touch_2_3', do: 'drop', onto: 'touch_2_1', needs: ['tied'], find: 'touch_2_3', uses: false },
        { on: 'touch_2_3', do: 'drop', onto: 'touch_2_1', needs: ['tied'], again: true, runs: [remark('soon')] },
        CACTUS,
        { on: 'knife', do: 'drop', onto: 'touch_2_1', needs: ['tied'], runs: [leadTo('won', ...CUTS)] },
        ...['move2_1', 'touch_2_2'].flatMap((on): Rule[] => [
          { on, do: 'drop', onto: 'boulder2', again: true, runs: [say('stone')] },
          { on, do: 'drop', onto: 'rider2', again: true, runs: [say('self')] },
        ]),
      ],
      leave: [
        hide(['touch_2_2', 'touch_2_3']),
        show(['move2_1', 'knife']),
        since('scene2/tied', hide('move2_1')),
        remark('ask'),
      ],
      choices: {
        touch_2_4: { to: 'waits' },
        touch_2_5: {
          tip: '1',
          needs: ['tied'],
          runs: CUTS,
          to: 'won',
          otherwise: { runs: [effect('fart')], to: 'flies' },
        },
      },
    },
    waits: fate('waits'),
    flies: fate('flies'),
  },
} satisfies StoryOptions;
