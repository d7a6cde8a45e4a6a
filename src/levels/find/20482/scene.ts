import {
  actor,
  findScene,
  lastScene,
  node,
  screenSpot,
  shape,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Outside is behind the pane; then come those who have got in, the keeper, his table and what stands on it. */
const own = { ownOrigin: true } as const;

export default findScene({
  id: -20482,
  level,
  texts,
  scenery: [
    sprite('body=body', { at: spot(300, 300), ...own }),
    sprite('bear=bearBody', { at: spot(622, 524), z: 0.6 }),
    sprite('pane=pane', { at: spot(0, 0), ...own, z: 1 }),
    sprite('back=back', { at: spot(562, 128), ...own, z: 3.5, scale: 0.9 }),
    actor('keeper', spot(430, 776), { scale: 0.92, z: 2 }),
    sprite('table=table', { at: spot(0, 0), ...own, z: 4 }),
    sprite('bowl=bowl', { at: spot(590, 630), ...own, z: 5 }),
    sprite('tin=tin', { at: spot(360, 668), ...own, z: 5 }),
    sprite('tinOpen=tinOpen', { at: spot(360, 668), ...own, z: 5, active: false }),
  ],
  innocent: [
    thing('sloth', spot(800, 214), { z: 0.5 }),
    thing('mum', spot(800, 486), { z: 0.5 }),
    node('bear', { at: spot(622, 500), size: [120, 90] }),
    thing('snail', spot(930, 470), { z: 0.5 }),
    sprite('calf=calf', { at: spot(760, 590), ...own, z: 3 }),
  ],
  finds: {
    1: { at: spot(744, 340), touch: spot(748, 330), size: [150, 210] },
    2: spot(690, 134),
    3: spot(228, 136),
    4: { at: spot(562, 158), touch: spot(562, 250), size: [110, 230], z: 3 },
    5: { at: spot(230, 650), z: 6 },
    6: { at: spot(466, 372), hidden: true },
    7: spot(372, 138),
    8: { at: spot(318, 334), touch: spot(286, 300), size: [200, 180], z: 3 },
    9: { at: spot(360, 640), hidden: true, z: 6 },
    10: { at: spot(622, 470), painted: true, size: [120, 210], mark: { at: spot(780, 480), size: [130, 130] } },
    11: spot(906, 300),
    12: { at: spot(250, 490), touch: spot(232, 512), size: [150, 170] },
  },
  taps: [node('trunk', { at: spot(404, 430), size: [190, 90], z: 3 })],
  things: { chick: { picture: 'chick', at: spot(624, 372), z: 0.7 } },
  front: [
    sprite('chick=home', { at: spot(756, 492), active: false, z: 0.6, scale: 0.8 }),
    sprite('threw=threw', { at: spot(228, 136), active: false }),
    sprite('fallen=banana', { at: spot(596, 594), active: false, z: 7 }),
    sprite('peel=peel', { at: spot(470, 676), active: false, z: 7 }),
    sprite('eats=eats', { at: spot(318, 334), active: false, z: 3 }),
    shape('flash', { active: false, z: 40 }, (pen) => pen.rect(-500, -390, 1000, 780).fill('#FFFBE0', 0.8)),
  ],
  above: [
    lastScene('crowd', actor('fed', screenSpot(500, 1390), { scale: 1.46 }), standing('feast', screenSpot(0, 0))),
  ],
});
