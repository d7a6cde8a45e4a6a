import { actor, bubbleOf, choice, type Prefab, spot, sprite, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const stopped = (figure: string, speaker: Parameters<typeof bubbleOf>[0], y: number, ...clues: Prefab[]): Prefab[] => [
  actor(`${figure}=npc`, spot(480, y), { scale: 0.3 }),
  sprite('cab=cab', { at: spot(500, 390) }),
  ...clues,
  bubbleOf(speaker, spot(480, 130), { size: [570, 90] }),
  choice('touch_yes', spot(330, 236), '同意'),
  choice('touch_no', spot(650, 236), '不同意'),
];

export default storyScene({
  id: -21685,
  level,
  texts,
  holder: 'scene',
  scenes: {
    1: [],
    first: stopped(
      'general',
      '将军:man',
      690,
      thing('touch_white', spot(430, 395), [84, 110]),
      thing('touch_black', spot(530, 395), [84, 110]),
      thing('touch_blood', spot(628, 618), '19'),
      thing('touch_scratch', spot(770, 590), '20'),
    ),
    second: stopped(
      'judge',
      '判官:man',
      690,
      thing('touch_red', spot(480, 420), [130, 80]),
      thing('touch_bruising', spot(480, 320), [170, 70]),
      thing('touch_scar', spot(628, 620), '23'),
      thing('touch_face', spot(768, 616), '26'),
    ),
    third: stopped(
      'clown',
      '丑角:youngMan',
      690,
      thing('touch_race', spot(480, 530), '35'),
      thing('touch_smile', spot(480, 420), [130, 90]),
      thing('touch_bear', spot(664, 590), '32'),
      thing('touch_clothes', spot(776, 330), '34'),
    ),
    old: stopped(
      'mender',
      '老人:grandpa',
      630,
      thing('touch_eye', spot(480, 340), [140, 76]),
      thing('touch_bruise', spot(450, 530), '31'),
      thing('touch_hand', spot(380, 318), [76, 76]),
      thing('touch_yellow', spot(480, 610), [170, 76]),
      thing('touch_gourd', spot(730, 580), '27'),
    ),
    river: [
      sprite('vanWet=van', { at: spot(320, 480) }),
      bubbleOf('老人:grandpa', spot(500, 220), { size: [600, 96] }),
    ],
    bridge: [
      actor('general=rider1', spot(250, 700), { scale: 0.8, active: false }),
      actor('judge=rider2', spot(500, 710), { scale: 0.8, active: false }),
      actor('clown=rider3', spot(750, 700), { scale: 0.8, active: false }),
    ],
  },
});
