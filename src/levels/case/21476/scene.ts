import { actor } from '../../../common/duelScene.ts';
import { spot } from '../../../common/findScene.ts';
import { choice, storyScene, thing } from '../../../common/storyScene.ts';
import { node, type Prefab, sprite } from '../../../engine/scene/prefab.ts';
import Level from './index.ts';
import texts from './texts.ts';

/** What an answer turns out to mean: a picture over the scene. */
const result = (name: string, picture: string): Prefab =>
  sprite(`${picture}=result${name}`, { size: [1000, 780], active: false, z: 10 });

export default storyScene({
  id: -21476,
  type: Level,
  texts,
  slots: 4,
  icons: ['1', '2', '3', '4', '10', '11', '12', '13'],
  scenes: {
    1: [
      thing('soil', spot(400, 640), '1'),
      thing('leaf', spot(560, 610), '2'),
      thing('can', spot(730, 640), '3'),
      thing('badge', spot(290, 690), '4'),
    ],
    2: [
      choice('女员工', spot(330, 640)),
      choice('男员工', spot(670, 640)),
      result('女员工', 'night'),
      result('男员工', 'snore'),
    ],
    3: [
      actor('bao', spot(500, 560)),
      thing('btnBao', spot(500, 470), [220, 200], { z: 2 }),
      node('inside', { active: false }, thing('money', spot(400, 470), '11'), thing('medicine', spot(600, 470), '12')),
      choice('钱', spot(330, 640), '钱'),
      choice('药', spot(670, 640), '药'),
      result('钱', 'snore'),
      result('药', 'doctor'),
    ],
    4: [thing('ivy', spot(480, 270), '10'), thing('trail', spot(600, 560), '13')],
    5: [
      choice('被排挤', spot(330, 640)),
      choice('缺钱', spot(670, 640)),
      result('被排挤', 'truth'),
      result('缺钱', 'snore'),
    ],
    6: [],
  },
});
