import { actor, bubbleOf, choice, heldUp, type Prefab, spot, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const stranger = (figure: string, speaker: Parameters<typeof bubbleOf>[0]): Prefab[] => [
  actor(figure, spot(480, 694), { scale: 1.04 }),
  bubbleOf(speaker, spot(480, 150), { size: [560, 90] }),
];

export default storyScene({
  id: -21570,
  level,
  texts,
  holder: 'scene',
  scenes: {
    1: [
      ...stranger('man_1', '黄帽:youngMan'),
      thing('touch_1', spot(650, 380), '25'),
      thing('touch_2', spot(480, 672), '23'),
      thing('touch_3', spot(370, 520), '15'),
      thing('touch_4', spot(530, 570), '17'),
      thing('touch_5', spot(750, 640), '20'),
    ],
    2: [
      ...stranger('man_2', '蓝帽:youngMan'),
      thing('touch_6', spot(312, 380), '19'),
      thing('touch_7', spot(750, 330), 'photo'),
      thing('touch_8', spot(750, 540), 'phone'),
      thing('touch_9', spot(582, 508), '21', { active: false }),
      thing('sleeve', spot(582, 508), 'sleeve'),
      thing('touch_10', spot(480, 620), [120, 90]),
      heldUp('touch_13', 'photoBig'),
      heldUp('touch_12', 'filmBig'),
    ],
    3: [
      actor('man_1', spot(270, 690), { scale: 0.84 }),
      actor('man_2', spot(730, 690), { scale: 0.84 }),
      thing('touch_11', spot(500, 400), 'busStop', { active: false }),
      actor('driver', spot(500, 700), { scale: 0.84, active: false }),
      choice('touch_run1', spot(270, 290), '相信他', [210, 88]),
      choice('touch_run2', spot(730, 290), '相信他', [210, 88]),
      bubbleOf('大妈:woman', spot(500, 200), { size: [500, 90] }),
    ],
    lap1: [],
    lap2: [],
  },
});
