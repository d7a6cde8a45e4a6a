/*
 * Scripts a story level against the clock: a search, a choice among four tools, a second search
 * and a last choice. Steps that several rules need are kept as constants or small functions, so a
 * tap and a drop can lead to the same result. One tool leads on and three lead to `lost`; at the
 * end one choice leads to supper and the win, the other two through `bang` to a fate of their own.
 * Running out of time sets off the same `bang`.
 */
import {
  aside,
  bump,
  change,
  effect,
  fate,
  hide,
  leadTo,
  loop,
  moveTo,
  pause,
  play,
  remark,
  type Step,
  type StoryOptions,
  shake,
  show,
  sound,
  swap,
} from '../../../common/story/index.ts';

/** The shelf trembles until somebody steadies it. */
const tremble = (name: string) =>
  change(name, (thing) => {
    // The two moves cancel out, so the thing does not drift however long it trembles; one round
    // takes 0.2 seconds. The repeat has no count and goes on until the tweens are stopped. Inside
    // this function `shake` is the tween, not the imported step.
    const shake = thing.tween().by(0.1, { x: 4, y: 2 }).by(0.1, { x: -4, y: -2 });
    thing.tween().repeat(shake).start();
  });
/**
 * Only the right tool runs this, just before the bucket is moved. It stops whatever tween the
 * shelf has, not the trembling alone.
 */
const steady = change('shelf', (shelf) => shelf.stopTweens());

/** The flour goes off; what follows does not wait for the cloud. */
const bang: Step[] = [
  remark('20'),
  pause(1.5),
  show('baozha'),
  sound('boom'),
  aside(play('baozha', 'animation'), hide('baozha')),
  pause(0.3),
];
/** A wrong tool comes back to whoever used it. */
const wrong = (spine: string, move: string, heard: string) => ({
  runs: [
    remark(spine),
    sound(heard),
    show(spine),
    play(spine, 'animation'),
    hide(spine),
    aside(play('role1', move)),
    pause(1.5),
  ],
  to: 'lost',
});

/** Only the clean one is long enough. */
const TOOLS: Readonly<Record<string, { tip?: string; runs: readonly Step[]; to: string }>> = {
  touch_2_1: {
    tip: '5',
    runs: [
      remark('7'),
      show('spine1'),
      play('spine1', 'animation'),
      hide('spine1'),
      steady,
      sound('21'),
      moveTo('bucket', { x: 270, y: -350, angle: 90 }, 0.3),
    ],
    to: 'scene3',
  },
  touch_2_2: wrong('spine2', 'animation4', '8'),
  touch_2_3: wrong('spine3', 'animation3', '9'),
  touch_2_4: wrong('spine4', 'animation2', '10'),
};

/**
 * Shared by the tap on `touch_1_1` and its drop onto `touch_1_2`, so both ways end with the loose
 * one hidden and `tied` in its place.
 */
const TIED: Step[] = [hide('touch_1_1'), show('tied'), effect('creak'), shake('touch_1_2')];

/**
 * The way back to `hurt` sits in the same aside as the pause. The steps that follow need not wait
 * 1.8 seconds, yet the leap still lasts that long.
 */
const LEAPS: Step[] = [effect('boing'), swap('hurt', 'leaps'), bump('leaps'), aside(pause(1.8), swap('leaps', 'hurt'))];

/**
 * The rules of the second scene pair `lift1` to `lift4` with `TOOLS` by position, so reordering
 * that table would give a dragged tool the outcome of another. They reuse its steps, which makes
 * dragging to the bucket equal to tapping; a tool without a tip spreads nothing and gets no
 * `done`. In the third scene `touch_3_2` and `touch_3_5_big` appear only after `move_3_2` is
 * dropped and `touch_3_5` is used, so those rules must keep showing them or the search cannot be
 * finished.
 */
export default {
  covered: true,
  cuts: true,
  clock: { seconds: 180, label: 'time', beep: '5', over: [...bang, show('transition', 0.5)], hold: 4.3 },
  holds: { 1: 2.5, 2: 2.5, 3: 2.5, 4: 2.5, 16: 1.9, 11: 3.2, 12: 2.2, 13: 2.2, 14: 2.2, 15: 3.2 },
  scenes: {
    scene1: {
      task: 'search',
      enter: [tremble('touch_1_2'), pause(0.5)],
      // Whatever has his chocolate hand on it.
      clues: { touch_1_1: '1', touch_1_2: '2', touch_1_3: '3', touch_1_4: '4' },
      rules: [
        // Two handles there, two handles here.
        { on: 'touch_1_1', do: 'drop', onto: 'touch_1_2', find: 'touch_1_1', uses: true, runs: TIED },
        { on: 'touch_1_1', find: 'touch_1_1', uses: true, runs: TIED },
        // The key went the same way.
        {
          on: 'touch_1_4',
          do: 'drop',
          onto: 'touch_1_2',
          find: 'touch_1_4',
          uses: true,
          runs: [hide('touch_1_4'), effect('eat'), shake('touch_1_2')],
        },
      ],
      to: 'scene2',
    },
    scene2: {
      enter: [loop('role1', 'animation'), tremble('shelf'), remark('reach')],
      choices: TOOLS,
      // Whoever carries a tool to the bucket has picked it.
      rules: Object.values(TOOLS).map(({ tip, runs, to }, i) => ({
        on: `lift${i + 1}`,
        do: 'drop',
        onto: 'bucket',
        ...(tip && { done: tip }),
        runs: [leadTo(to, hide(['lift1', 'lift2', 'lift3', 'lift4']), ...runs)],
      })),
    },
    scene3: {
      task: 'limps',
      enter: [remark('16', 'talk')],
      counted: true,
      clues: {
        touch_3_1: { id: '11', tip: '6', takes: 'rex' },
        touch_3_2: { id: '12', tip: '9' },
        touch_3_3: { id: '13', tip: '7' },
        touch_3_4: { id: '14', tip: '10' },
        touch_3_5_big: { id: '15', tip: '8', hides: 2 },
      },
      rules: [
        // Whoever has sprained an ankle stays where she is, tickled or frightened.
        { on: 'touch_3_1', find: 'touch_3_1', runs: LEAPS },
        { on: 'bandaged', find: 'touch_3_1', runs: LEAPS },
        { on: 'rex', do: 'drop', onto: 'touch_3_1', find: 'touch_3_1', runs: LEAPS },
        // Whoever sits in the cupboard knows his own bear.
        {
          on: 'touch_3_4',
          do: 'drop',
          onto: 'gap',
          find: 'touch_3_4',
          uses: true,
          runs: [hide('touch_3_4'), effect('pick')],
        },
        { on: 'rex', again: true, runs: [remark('rex')] },
        { on: 'touch_3_5', uses: true, runs: [hide('touch_3_5'), show('touch_3_5_big'), remark('sheet')] },
        { on: 'move_3_2', again: true, runs: [remark('pocket')] },
        {
          on: 'move_3_2',
          do: 'drop',
          rests: true,
          uses: true,
          runs: [
            hide('move_3_2'),
            show('touch_3_2'),
            remark('photo'),
            bump('touch_3_2'),
            pause(0.8),
            bump('touch_3_2'),
          ],
        },
      ],
      leave: [remark('carry')],
      choices: {
        touch1: { runs: bang, to: 'carried' },
        touch2: { runs: bang, to: 'alone' },
        touch3: { tip: '11', runs: [hide(['time', 'count'])], to: 'supper' },
      },
    },
    supper: { enter: [pause(0.4)], to: 'won' },
    carried: fate('17'),
    alone: fate('18'),
  },
} satisfies StoryOptions;
