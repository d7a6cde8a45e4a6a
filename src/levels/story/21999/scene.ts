import { broughtAlong, closeUp, clue, spot, sprite, standIn, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const stand = (...people: (readonly [who: string, x: number, y?: number])[]) =>
  people.map(([who, x, y = 690], i) => standIn(`people${i + 1}`, who, spot(x, y), { scale: 0.84 }));

export default storyScene({
  id: -21999,
  level,
  texts,
  holder: 'scene',
  scenes: {
    1: [
      ...stand(['him1', 330], ['her1', 500], ['pal1', 670]),
      broughtAlong(clue('touch_1_1', 230, 680, '16', 200), clue('touch_1_2', 500, 330, '20', 220)),
    ],
    2: [
      ...stand(['him2', 300], ['her2', 500, 700], ['pal2', 700]),
      broughtAlong(
        clue('touch_2_1', 390, 450, '24'),
        clue('touch_2_2', 500, 330, '28', 210),
        clue('touch_2_3', 640, 370, '15'),
        clue('touch_2_4', 322, 566, '45', 80),
      ),
    ],
    3: [
      ...stand(['her3', 380], ['pal3', 620]),
      broughtAlong(
        clue('touch_3_1', 260, 600, '19'),
        clue('touch_3_2', 500, 590, '47'),
        clue('touch_3_3', 740, 640, '27'),
        clue('touch_3_4', 620, 440, [100, 90], 120),
        clue('touch_3_5', 790, 450, '46'),
      ),
    ],
    4: [
      ...stand(['him4', 260, 700], ['her4', 500, 560], ['pal4', 740, 700]),
      broughtAlong(
        clue('touch_4_1', 600, 510, '18', 130),
        clue('touch_4_2', 480, 572, '22', 200),
        clue('touch_4_3', 850, 340, '26', 290),
        clue('touch_4_4', 500, 680, '13'),
      ),
    ],
    5: [
      ...stand(['her5', 330], ['him5', 670]),
      broughtAlong(
        clue('touch_5_1', 690, 712, '17', 180),
        thing('touch_5_2', spot(500, 640), '25'),
        clue('touch_5_3', 520, 500, '21'),
      ),
    ],
  },
  above: [closeUp('touch_5_2_big', sprite('big=big'))],
});
