import {
  aside,
  bump,
  effect,
  fate,
  hide,
  moveTo,
  pause,
  type Rule,
  type Step,
  type StoryOptions,
  say,
  shake,
  show,
} from '../../../common/story/index.ts';

/** Three knocks on the partition, then a request and a hand. */
const arrival = (i: number) => [
  ...[0, 1, 2].flatMap(() => [
    effect('knock'),
    show(`knockEffect${i}`),
    pause(0.15),
    hide(`knockEffect${i}`),
    pause(0.15),
  ]),
  show(`role${i}`),
  say(`hello${i}`),
  show(`touch_${i}_2`, 0.3),
  show([`touch_${i}_1`, `touch_${i}_3`]),
];

/** Whose hand it is can only be felt. */
const knows = (i: number, ...felt: Step[]): Rule => ({
  on: `touch_${i}_2`,
  do: 'drop',
  onto: 'lump',
  find: `touch_${i}_2`,
  unless: [`touch_${i}_2`],
  runs: felt,
});
const onLump = (id: string) => ({ id, onto: 'lump' });

/** The menu goes under the wall. */
const gives = [effect('cloth'), show('strip', 0.2), pause(1)];

/** Who has it wants no wall any more: two blows, a hole, and a face in it. */
const breaks = (i: number) => [
  hide(['strip', `hand${i}1`], 0.2),
  pause(0.4),
  effect('boom'),
  show(`crack${i}`),
  shake(`visitor${i}`, 12),
  pause(0.7),
  effect('boom'),
  hide(`crack${i}`),
  show(`hole${i}`),
  shake(`visitor${i}`, 18),
  pause(0.4),
  say(`break${i}`),
];

/** Two rings can be read as an M. What decides is the lump on his forehead: whatever knocks there leaves its print. */
export default {
  covered: true,
  circles: true,
  scenes: {
    visitor1: {
      enter: [say('think'), ...arrival(1)],
      clues: { touch_1_1: '8', touch_1_2: onLump('7'), touch_1_3: '9' },
      rules: [knows(1, effect('cloth'), show('seal'), bump('guo1'))],
      choices: {
        touch_button1: { runs: [...gives, ...breaks(1)], to: 'leak' },
        touch_button2: { tip: '1', runs: [say('no')], to: 'visitor2' },
      },
    },
    visitor2: {
      cut: true,
      enter: arrival(2),
      clues: { touch_2_1: { id: '14', tip: '11' }, touch_2_2: onLump('13'), touch_2_3: '15' },
      rules: [
        // Turned round, it is what one wants to read.
        {
          on: 'touch_2_3',
          find: 'touch_2_3',
          runs: [aside(moveTo('touch_2_3', { angle: 180, scale: 1.5 }, 0.4))],
        },
        knows(2, effect('pop'), show('seal'), bump('guo2')),
      ],
      choices: {
        touch_button1: { runs: [...gives, ...breaks(2)], to: 'leak' },
        touch_button2: { tip: '2', runs: [say('no')], to: 'visitor3' },
      },
    },
    visitor3: {
      cut: true,
      enter: arrival(3),
      clues: { touch_3_1: { id: '20', onto: 'print3' }, touch_3_2: onLump('19'), touch_3_3: '21' },
      rules: [knows(3, effect('slap'), show(['seal', 'stars']), shake('guo3', 14))],
      choices: { touch_button1: { tip: '3', runs: gives, to: 'served' }, touch_button2: { to: 'noodles' } },
    },
    served: { enter: [effect('cloth'), pause(0.8)], to: 'won' },
    leak: fate('leak'),
    noodles: fate('noodles'),
  },
} satisfies StoryOptions;
