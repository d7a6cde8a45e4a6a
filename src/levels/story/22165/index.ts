/*
 * Tells level 22165 as data: what can be found in each scene, what each choice sets off and where
 * it leads. From `scene1` one choice ends in `buried` and the other goes on to `scene2`; from
 * there the climb ends in `moat`, while the jump reaches `boy`, and so `won`, only while the wave
 * is up. `tides` starts on entering `scene2` and drives that wave.
 */
import {
  aside,
  call,
  effect,
  fate,
  hide,
  moveBy,
  moveTo,
  pause,
  type StoryOptions,
  say,
  shake,
  show,
  write,
} from '../../../common/story/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/**
 * Each line replaces the one before in the same label. Seven pauses of 0.6 come to 4.2 seconds,
 * just over the 4 that the slope takes to move, so a shorter list would lift the film bars before
 * he has arrived.
 */
const CREDITS = ['无名海岸，第三天', '一个人', '一块板', '没有船', '没有树', '七百里内', '没有冰棍'];

/** A wave comes every four seconds and stands for two. */
const tides = call((level) => {
  const tide = level.find('tide');
  if (!tide) return;
  // Switches the first child of `tide`, not `tide` itself, which `leave` moves as a whole. That
  // child is `hailang`, the name `touch_2_7` waits for in `during`.
  const wave = (up: boolean) => (sea: Node) => {
    const [child] = sea.children;
    if (child) child.active = up;
    if (up) level.playEffect('splash');
  };
  // One round is 1.8 seconds down and 2.2 up, 4 in all: the wave first rises at 1.8, drops at 4
  // and rises again at 5.8.
  tide
    .tween()
    .repeat(tide.tween().delay(1.8).call(wave(true)).delay(2.2).call(wave(false)))
    .start();
});

/** The call has to be taken, and the jump made with the wave. */
export default {
  covered: true,
  scenes: {
    scene1: {
      enter: [
        aside(moveTo('slope', { x: 130 }, 4)),
        ...CREDITS.flatMap((line) => [write('credits', line), pause(0.6)]),
        hide('film', 0.4),
      ],
      clues: {
        touch_1_1: { id: '1', tip: '23', takes: 'ant' },
        touch_1_2: { id: '2', tip: '24' },
        touch_1_3: { id: '3', tip: '27', takes: 'pebble' },
        touch_1_4: { id: '4', tip: '26' },
        touch_1_5: { id: '5', tip: '25' },
      },
      // How high a cliff is, a stone tells: this one is down at once.
      rules: [
        {
          on: 'pebble',
          do: 'drop',
          onto: 'touch_1_3',
          find: 'touch_1_3',
          uses: true,
          runs: [moveBy('pebble', { y: -190 }, 0.25, 'quadIn'), effect('knock'), hide('pebble')],
        },
      ],
      leave: [show('shell'), effect('phone'), aside(shake('shell')), say('rings')],
      choices: {
        touch_1_6: { to: 'buried' },
        touch_1_7: {
          tip: '1',
          runs: [hide('shell'), effect('fall'), moveBy('nan1', { x: 160, y: -700, angle: -60 }, 0.9, 'quadIn')],
          to: 'scene2',
        },
      },
    },
    scene2: {
      enter: [tides],
      clues: {
        touch_2_1: { id: '6', tip: '28', takes: 'crab' },
        touch_2_2: { id: '7', tip: '29' },
        touch_2_3: { id: '8', tip: '30' },
        touch_2_4: { id: '9', tip: '31', takes: 'spade' },
        touch_2_5: { id: '10', tip: '32' },
      },
      rules: [{ on: 'move_2_5', do: 'right', way: 30, uses: true, runs: [hide('move_2_5', 0.2), show('touch_2_5')] }],
      leave: [moveTo('tide', { y: 0 }, 0.6), say('wave')],
      choices: {
        touch_2_6: { runs: [hide('touch_2_5'), moveBy('nan2', { y: -600 }, 1, 'quadIn')], to: 'moat' },
        touch_2_7: {
          tip: '2',
          during: 'hailang',
          runs: [
            hide('touch_2_5'),
            effect('splash'),
            moveBy('nan2', { x: -120, y: -60, angle: -80 }, 0.6, 'quadIn'),
            hide('nan2'),
          ],
          to: 'boy',
          otherwise: {
            runs: [hide('touch_2_5'), effect('fall'), moveBy('nan2', { x: 200, y: -700, angle: -80 }, 0.9, 'quadIn')],
            to: 'moat',
          },
        },
      },
    },
    buried: fate('buried'),
    moat: fate('moat'),
    boy: { enter: [pause(0.8)], to: 'won' },
  },
} satisfies StoryOptions;
