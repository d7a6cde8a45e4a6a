/*
 * Lays out the hall with its three doors, the rooms behind them and the shared bed, and hands them
 * to storyScene with the level and its texts. Node names tie it to index.ts, whose clues, rules
 * and steps use the same strings. A sprite string reads picture=node, as in iceBed=bed. Later
 * entries lie over earlier ones, so paper, listed after bone on the same spot, covers it.
 */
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

/**
 * Builds new prefabs for each room. The two names have to match the keys of choices in index.ts.
 */
const wayOut = (): Prefab[] => [choice('进入', spot(330, 170), '进入'), choice('再想想', spot(670, 170), '再想想')];

/**
 * Entering hides itemLayer and shows the neighbour by name, so clues belong inside that node and
 * spider, man and girl start inactive. The slippers and pillow of room 3 lie outside it and are
 * hidden by name instead. In shared, bed and quilts use one spot and their own origin, with both
 * sleepers listed between them.
 */
export default storyScene({
  id: -21930,
  level,
  texts,
  holder: 'scene',
  innocent: {
    homeView: [actor('traveller', spot(622, 756), { scale: 0.72, z: 1 })],
    room2: [
      sprite('bottle=bottle', { at: spot(640, 470) }),
      sprite('seam=seam', { at: spot(516, 566), z: 1, active: false }),
      sprite('fur=fur', { at: spot(516, 560), z: 1 }),
    ],
    room3: [sprite('thermometer=thermometer', { at: spot(290, 290) })],
  },
  scenes: {
    homeView: [
      thing('door1', spot(270, 370), 'doorYarn', { active: false }),
      thing('door2', spot(500, 370), 'doorSaw', { active: false }),
      thing('door3', spot(730, 370), 'doorSnow', { active: false }),
    ],
    room1: [
      sprite('web=web', { at: spot(770, 200) }),
      node(
        'itemLayer',
        {},
        sprite('pullover=pullover', { at: spot(490, 250), scale: 1.1 }),
        // Where a finger means them; the sweater's picture reaches over the web.
        thing('knitted', spot(490, 260), [330, 230]),
        thing('spun', spot(770, 200), [190, 250]),
        thing('scratch', spot(240, 330), '12'),
        thing('bone', spot(290, 570), '10'),
        thing('paper', spot(290, 570), 'news'),
        thing('liquid', spot(510, 650), '11'),
        thing('barefoot', spot(700, 640), '14'),
      ),
      actor('spider', spot(480, 660), { scale: 0.86, active: false }),
      ...wayOut(),
    ],
    room2: [
      actor('man', spot(640, 590), { scale: 1.15, active: false }),
      sprite('iceBed=bed', { at: spot(470, 580) }),
      node(
        'itemLayer',
        {},
        thing('chainsaw', spot(326, 462), '17'),
        thing('blood', spot(270, 670), '16'),
        thing('girlShoe', spot(450, 670), '24'),
        thing('lshoe', spot(590, 640), 'leftBoot'),
        thing('rshoe', spot(730, 644), 'rightBoot'),
      ),
      ...wayOut(),
    ],
    room3: [
      node('itemLayer', {}, thing('noLegs', spot(500, 620), '13'), thing('stand', spot(270, 560), '15')),
      sprite('lady=statue', { at: spot(500, 600), ownOrigin: true }),
      thing('slippers', spot(690, 664)),
      thing('pillow', spot(760, 590)),
      actor('girl', spot(500, 640), { active: false }),
      ...wayOut(),
    ],
    shared: [
      sprite('sharedBed=sharedBed', { at: spot(500, 770), ownOrigin: true }),
      actor('giant', spot(326, 716), { scale: 1.26 }),
      actor('sleeper', spot(672, 744), { scale: 1.08 }),
      sprite('quilts=quilts', { at: spot(500, 770), ownOrigin: true }),
    ],
  },
  more: [counter('count', 416)],
});
