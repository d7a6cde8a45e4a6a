import {
  effect,
  hide,
  pause,
  remark,
  type Step,
  type StoryOptions,
  type StoryScene,
  say,
  show,
} from '../../../common/story/index.ts';

/**
 * Three rooms with one bed each. The free bed is the tempting one, but only the saw makes two of one.
 * They can be looked into in any order; whoever has seen enough may still go back.
 */
const room = (
  who: string,
  clues: StoryScene['clues'],
  line: string,
  last: readonly Step[],
  to: 'shared' | 'lost',
): StoryScene => ({
  enter: [remark(line)],
  clues,
  counted: '可疑点：',
  // Each room has something to say for it and against it.
  leave: [remark(`weigh${who}`)],
  choices: {
    进入: { tip: `in${who}`, runs: [effect('door'), hide('itemLayer'), show(who, 0.3), ...last], to },
    再想想: { to: 'homeView' },
  },
});

/** The fur no longer covers where the bed was cut. */
const border = [show('seam'), hide('fur', 0.4)];

export default {
  listens: true,
  scenes: {
    homeView: {
      enter: [remark('104')],
      choices: {
        door1: { tip: 'd1', to: 'room1' },
        door2: { tip: 'd2', to: 'room2' },
        door3: { tip: 'd3', to: 'room3' },
      },
    },
    room1: {
      ...room(
        'spider',
        { bone: { id: '10', onto: 'pullover' }, liquid: { id: '11', onto: 'web' }, scratch: '12', barefoot: '14' },
        '101',
        [say('105'), pause(1)],
        'lost',
      ),
      rules: [
        ...[{ do: 'tap' } as const, { do: 'pull', way: 40, follows: false } as const].map((touch) => ({
          ...touch,
          on: 'paper',
          uses: true,
          runs: [effect('page'), hide('paper', 0.3)],
        })),
        // The largest things in the room are what the eye meets first.
        { on: 'knitted', again: true, runs: [remark('pullover')] },
        { on: 'spun', again: true, runs: [remark('web')] },
      ],
    },
    room2: {
      ...room(
        'man',
        { blood: '16', chainsaw: { id: '17', onto: 'seam' }, girlShoe: { id: '24', onto: 'lshoe' }, lshoe: '25' },
        '103',
        [say('106'), effect('saw')],
        'shared',
      ),
      also: { rshoe: 'lshoe' },
      // "You slept over the border again": where it runs is seen when one knows who shared this bed, or lifts the fur.
      rules: [
        { on: 'fur', do: 'pull', way: 40, follows: false, uses: true, runs: [effect('page'), ...border] },
        { on: 'fur', again: true, runs: [remark('fur')] },
        { on: 'girlShoe', do: 'drop', onto: 'lshoe', find: 'girlShoe', runs: border },
      ],
    },
    shared: { cut: true, to: 'won' },
    // Whoever has a bed and offers it may be asked to use it.
    room3: {
      ...room(
        'girl',
        { noLegs: { id: '13', takes: 'slippers' }, stand: { id: '15', takes: 'pillow' } },
        '102',
        [hide(['slippers', 'pillow']), say('107'), pause(1)],
        'lost',
      ),
      rules: [
        { on: 'slippers', do: 'drop', onto: 'noLegs', find: 'noLegs', rests: true, runs: [effect('pop')] },
        { on: 'pillow', do: 'drop', onto: 'stand', find: 'stand', rests: true, runs: [effect('crack')] },
      ],
    },
  },
} satisfies StoryOptions;
