import { actor, choice, clue, highlight, spot, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const MAN = { at: spot(500, 716), scale: 1 };
const pairOf = (one: string, text: string, other: string, otherText: string) => [
  choice(one, spot(330, 170), text, [200, 92]),
  choice(other, spot(670, 170), otherText, [200, 92]),
];

export default storyScene({
  id: -22386,
  level,
  texts,
  backs: { look1: 'door1', look2: 'door2', slice: 'rind' },
  scenes: {
    bed: [thing('touch_window', spot(500, 355), 'glass', { active: false })],
    deed: [
      actor('clown=killer1', spot(450, 690), { scale: 0.9 }),
      clue('touch_hair', 376, 452, '2'),
      clue('touch_mask', 450, 410, [100, 70], 120),
      clue('touch_knife', 594, 418, [84, 70], 110),
      clue('touch_watch', 534, 430, 'ring', 80, { active: false }),
      thing('smoveNode', spot(534, 430), 'xiuzi'),
      clue('touch_bloodstain', 470, 500, '4'),
      clue('touch_belt', 440, 566, 'belt'),
      clue('touch_shoe', 300, 640, '11'),
      choice('touch_runaway', spot(330, 670), '逃离', [190, 92]),
      choice('touch_save', spot(670, 670), '救人', [190, 92]),
    ],
    rind: [],
    run: [],
    door1: [
      actor('man1=police', MAN.at, { scale: MAN.scale }),
      ...pairOf('touch_coordinate', '配合', 'touch_close', '关门'),
    ],
    tuba: [],
    look1: [
      thing('touch_hammer', spot(590, 590), '8', {}, highlight(110)),
      actor('man1=police', MAN.at, { scale: MAN.scale }),
      clue('touch_styptic', 500, 420, [80, 66], 90),
      clue('touch_hairline', 500, 340, [120, 60], 130),
      clue('touch_necklace', 500, 480, [90, 60], 110),
      clue('touch_bloodstain2', 530, 546, [80, 70], 90),
      ...pairOf('touch_remember', '记得', 'touch_notremember', '不记得'),
    ],
    door2: [
      actor('man2=police', MAN.at, { scale: MAN.scale }),
      ...pairOf('touch_coordinate2', '配合', 'touch_close2', '关门'),
    ],
    slice: [],
    look2: [
      actor('man2=police', MAN.at, { scale: MAN.scale }),
      clue('touch_birthmark', 546, 400, [70, 66], 80),
      clue('touch_ear', 420, 420, '12', 80),
      clue('touch_watch2', 412, 590, 'ring', 80, { scale: 1.3 }),
      clue('touch_belt2', 500, 590, 'belt', 100),
      clue('touch_footprint', 500, 462, [80, 60], 90),
      ...pairOf('touch_remember2', '记得', 'touch_notremember2', '不记得'),
    ],
    last: [
      actor('man2=police', MAN.at, { scale: MAN.scale }),
      choice('touch_closedoor', spot(500, 170), '关门', [200, 92]),
    ],
    feast: [],
  },
});
