import {
  actor,
  choice,
  counter,
  node,
  type Prefab,
  spot,
  sprite,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const wayOut = (): Prefab[] => [choice('进入', spot(330, 640), '进入'), choice('再想想', spot(670, 640), '再想想')];

export default storyScene({
  id: -21930,
  level,
  texts,
  holder: 'scene',
  scenes: {
    homeView: [
      thing('door1', spot(265, 345), 'doorYarn', { active: false }),
      thing('door2', spot(500, 345), 'doorSaw', { active: false }),
      thing('door3', spot(735, 345), 'doorSnow', { active: false }),
    ],
    room1: [
      node(
        'itemLayer',
        {},
        thing('bone', spot(300, 640), '10'),
        thing('paper', spot(300, 640), 'news'),
        thing('liquid', spot(500, 580), '11'),
        thing('scratch', spot(690, 200), '12'),
        thing('barefoot', spot(680, 660), '14'),
      ),
      actor('spider', spot(500, 420), { active: false }),
      ...wayOut(),
    ],
    room2: [
      sprite('iceBed=bed', { at: spot(300, 580) }),
      sprite('iceHalves=halves', { at: spot(300, 580), active: false }),
      node(
        'itemLayer',
        {},
        thing('blood', spot(500, 670), '16'),
        thing('chainsaw', spot(700, 560), '17'),
        thing('girlShoe', spot(680, 670), '24'),
        thing('lshoe', spot(246, 664), 'leftBoot'),
        thing('rshoe', spot(350, 670), 'rightBoot'),
      ),
      actor('man', spot(600, 694), { scale: 1.04, active: false }),
      ...wayOut(),
    ],
    room3: [
      node('itemLayer', {}, thing('noLegs', spot(500, 620), '13'), thing('stand', spot(250, 560), '15')),
      sprite('lady=sleeper', { at: spot(500, 600), ownOrigin: true }),
      actor('girl', spot(500, 600), { active: false }),
      ...wayOut(),
    ],
  },
  more: [counter('count', 416)],
});
