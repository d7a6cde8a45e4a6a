import { hide, loop, moveTo, pause, play, remark, type Step, show, sound } from '../../../common/Cue.ts';
import { type Outcome, story } from '../../../common/StoryLevel.ts';

/** The flour goes off. */
const bang: Step[] = [
  sound('boomBefore'),
  pause(1.5),
  show('baozha'),
  sound('boom'),
  play('baozha', 'animation'),
  hide('baozha'),
];
/** A wrong tool comes back to whoever used it. */
const wrong = (spine: string, move: string, heard: string): Outcome => ({
  runs: [sound(heard), show(spine), play(spine, 'animation'), hide(spine), play('role1', move), pause(0.5)],
  ends: 'lost',
});

export default story({
  clock: { seconds: 180, label: 'time', beep: '5', over: bang },
  scenes: {
    scene1: {
      enter: [pause(0.5)],
      clues: {
        touch_1_1: '1',
        touch_1_2: '2',
        touch_1_3: '3',
        touch_1_4: '4',
      },
      next: 'scene2',
    },
    scene2: {
      enter: [loop('role1', 'animation')],
      choices: {
        touch_2_1: {
          tip: '5',
          runs: [
            remark('7'),
            show('spine1'),
            play('spine1', 'animation'),
            hide('spine1'),
            sound('21'),
            moveTo('bucket', { x: 270, y: -350, angle: 90 }, 0.3),
          ],
          to: 'scene3',
        },
        touch_2_2: wrong('spine2', 'animation4', '8'),
        touch_2_3: wrong('spine3', 'animation3', '9'),
        touch_2_4: wrong('spine4', 'animation2', '10'),
      },
    },
    scene3: {
      enter: [remark('16', 'talk'), pause(2.2)],
      counted: true,
      clues: {
        touch_3_1: { id: '11', tip: '6' },
        touch_3_2: { id: '12', tip: '9' },
        touch_3_3: { id: '13', tip: '7' },
        touch_3_4: { id: '14', tip: '10' },
        touch_3_5_big: { id: '15', tip: '8', hides: 2 },
      },
      rules: [
        { on: 'touch_3_5', uses: true, runs: [hide('touch_3_5'), show('touch_3_5_big')] },
        { on: 'move_3_2', do: 'up', way: 10, uses: true, runs: [hide('move_3_2'), show('touch_3_2')] },
      ],
      choices: {
        touch1: { runs: bang, ends: 'lost', card: '17' },
        touch2: { runs: bang, ends: 'lost', card: '18' },
        touch3: { tip: '11', ends: 'won', card: '19' },
      },
    },
  },
});
