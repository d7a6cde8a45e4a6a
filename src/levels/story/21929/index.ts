import {
  effect,
  fate,
  hide,
  leadTo,
  moveBy,
  moveTo,
  pause,
  type Rule,
  remark,
  type Step,
  type StoryOptions,
  say,
  show,
} from '../../../common/story/index.ts';

const enters = (who: string, line: string, ...things: string[]) => [
  pause(0.4),
  show(who, 0.5),
  say(line),
  show(things),
];
const man = { touch_tattoo: '28', touch_head: '30', touch_blood: { id: '22', takes: 'lunch' } };
const woman = { touch_broken: '31', touch_brokenFoot: '26', touch_barefoot: '23' };
const inside = { touch_scratch: '21', touch_lock: '27', touch_noBody: { id: '24', takes: 'bone' } };
/** Pulled away, or tapped again by whoever does not believe the answer. */
const lifts = (piece: string, bares: string): Rule[] => {
  const row = { on: piece, uses: true, runs: [effect('cloth'), hide(piece, 0.2), show(bares)] };
  return [
    { ...row, do: 'pull', way: 44 },
    { ...row, nth: 2 },
  ];
};
/** It gives way to a finger, and to what lies at hand. */
const tried = (clue: string, thing: string, ...runs: Step[]): Rule[] => [
  { on: thing, do: 'drop', onto: clue, find: clue, uses: true, runs },
  { on: clue, find: clue },
];
/** It comes off at the first touch, wherever one takes hold of it. */
const loose = (clue: string, holds: readonly string[], ...runs: Step[]): Rule[] =>
  holds.flatMap((on): Rule[] => [
    { on, do: 'pull', way: 30, find: clue, runs },
    { on, find: clue, runs },
  ]);
/** What is real says so. */
const real = (...things: string[]): Rule[] => things.map((on) => ({ on, again: true, runs: [remark(on)] }));

const away = [effect('creak'), leadTo('cubicle', moveTo('free', { x: -1000 }, 1.2), say('push'))];

/** Every cubicle leads onto the stage; the way out is the wall, then the window. */
export default {
  covered: true,
  circles: true,
  scenes: {
    way: { enter: [say('way')], to: 'man' },
    man: {
      task: 'who1',
      enter: enters('priest', 'hello1', ...Object.keys(man), 'clothes1'),
      clues: { ...man, touch_symbol: '25' },
      rules: [
        ...lifts('clothes1', 'touch_symbol'),
        ...loose('touch_head', ['touch_head', 'cap'], effect('rip'), moveBy('cap', { x: 6, y: 16, angle: 10 }, 0.2)),
        { on: 'touch_blood', find: 'touch_blood' },
        ...real('lunch', 'clothes1'),
      ],
      to: 'woman',
    },
    woman: {
      cut: true,
      task: 'who2',
      enter: enters('lady', 'hello2', ...Object.keys(woman), 'touch_hair', 'clothes2'),
      // The priest's charm, against ghosts; what sticks to it is paint, and leads to the wall.
      clues: {
        ...woman,
        touch_bloodSteak: { id: '29', takes: 'tissue' },
        touch_hair: { id: '40', takes: 'charm' },
      },
      rules: [
        ...tried('touch_hair', 'charm', effect('slap'), hide('charm'), show('stuck')),
        { on: 'touch_bloodSteak', find: 'touch_bloodSteak' },
        ...lifts('clothes2', 'touch_bloodSteak'),
        ...loose('touch_broken', ['touch_broken'], effect('rip'), moveBy('touch_broken', { y: -16, angle: 4 }, 0.2)),
        { on: 'smudge', find: 'touch_hair' },
        { on: 'otherSleeve', do: 'pull', again: true, runs: [remark('otherSleeve')] },
        ...real('pale', 'charm', 'tissue', 'clothes2', 'otherSleeve', 'mural', 'pot'),
      ],
      to: 'free',
    },
    free: {
      cut: true,
      enter: [say('free'), show('touch_wall')],
      rules: [
        {
          on: 'touch_wall',
          do: 'left',
          way: 228,
          follows: true,
          uses: true,
          runs: away,
        },
        { on: 'touch_wall', do: 'right', way: 228, follows: true, uses: true, runs: away },
        { on: 'touch_wall', again: true, runs: [remark('wheels')] },
        { on: 'touch_wall', do: 'up', way: 180, again: true, runs: [remark('rolls')] },
        { on: 'touch_wall', do: 'down', way: 180, again: true, runs: [remark('rolls')] },
        // Both praise the doors; what can be heard and seen there says otherwise.
        ...real('host', 'hostess'),
      ],
      choices: {
        touch_button1: { runs: [say('left'), effect('creak')], to: 'stage' },
        touch_button2: { runs: [say('right'), effect('creak')], to: 'powder' },
      },
    },
    cubicle: {
      cut: true,
      enter: [show(Object.keys(inside))],
      task: 'who3',
      clues: inside,
      rules: [{ on: 'touch_noBody', find: 'touch_noBody' }],
      leave: [say('where')],
      choices: {
        touch_button3: { runs: [say('inside'), effect('creak')], to: 'grip' },
        touch_window: { tip: '2', runs: [effect('creak')], to: 'out' },
      },
    },
    stage: fate('stage'),
    powder: fate('powder'),
    grip: fate('grip', effect('scream')),
    out: { enter: [pause(0.4), say('same')], to: 'won' },
  },
} satisfies StoryOptions;
