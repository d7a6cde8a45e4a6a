import {
  effect,
  fate,
  hide,
  leadTo,
  moveBy,
  moveTo,
  pause,
  pulled,
  type Rule,
  remark,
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
const lifts = (piece: string, bares: string): Rule => ({
  on: piece,
  do: 'up',
  way: 44,
  uses: true,
  runs: [effect('cloth'), hide(piece, 0.2), show(bares)],
});

const away = [effect('creak'), leadTo('cubicle', moveTo('free', { x: -1000 }, 1.2), say('push'))];

/** Every cubicle leads onto the stage; the way out is the wall, then the window. */
export default {
  covered: true,
  circles: true,
  scenes: {
    way: { enter: [say('way')], to: 'man' },
    man: {
      enter: enters('priest', 'hello1', ...Object.keys(man), 'clothes1'),
      clues: { ...man, touch_symbol: '25' },
      rules: [
        lifts('clothes1', 'touch_symbol'),
        ...pulled('touch_head', '30', effect('rip'), moveBy('cap', { x: 6, y: 16, angle: 10 }, 0.2)),
      ],
      to: 'woman',
    },
    woman: {
      cut: true,
      enter: enters('lady', 'hello2', ...Object.keys(woman), 'touch_hair', 'clothes2'),
      // The priest's charm, against ghosts; what sticks to it is paint, and leads to the wall.
      clues: {
        ...woman,
        touch_bloodSteak: { id: '29', takes: 'tissue' },
        touch_hair: { id: '40', takes: 'charm' },
      },
      rules: [
        {
          on: 'charm',
          do: 'drop',
          onto: 'touch_hair',
          find: 'touch_hair',
          uses: true,
          runs: [effect('slap'), hide('charm'), show('stuck')],
        },
        { on: 'charm', again: true, runs: [remark('charm')] },
        lifts('clothes2', 'touch_bloodSteak'),
        ...pulled('touch_broken', '31', effect('rip'), moveBy('touch_broken', { y: -16, angle: 4 }, 0.2)),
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
        // Both praise the doors, and are careful with what is between them.
        { on: 'host', again: true, runs: [remark('host')] },
        { on: 'hostess', again: true, runs: [remark('hostess')] },
      ],
      choices: {
        touch_button1: { runs: [say('left'), effect('creak')], to: 'stage' },
        touch_button2: { runs: [say('right'), effect('creak')], to: 'powder' },
      },
    },
    cubicle: {
      cut: true,
      enter: [show(Object.keys(inside))],
      clues: inside,
      leave: [say('where')],
      choices: {
        touch_button3: { runs: [say('inside'), effect('creak')], to: 'grip' },
        touch_window: { tip: '2', runs: [effect('creak')], to: 'out' },
      },
    },
    stage: fate('stage'),
    powder: fate('powder'),
    grip: fate('grip', effect('scream')),
    out: { enter: [pause(0.8)], to: 'won' },
  },
} satisfies StoryOptions;
