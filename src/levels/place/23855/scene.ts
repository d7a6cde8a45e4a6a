import { actor, node, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const suitor = (name: string, x: number, z: number) =>
  actor(`${name}s=${name}`, spot(x, 640 - z * 8), { scale: 0.6, z: 6 - z });

export default placeScene({
  id: -23855,
  level,
  texts,
  places: {
    1: { at: [790, 690, 8], as: 'boy', acts: true, scale: 0.74 },
    7: [420, 662, 7],
    8: [566, 452, 3],
    9: [262, 676, 8],
    3: [776, 672, 9],
  },
  owners: { nv: { figure: 'li', at: [650, 668, 5], scale: 0.84, wears: [2, 4], side: [520, 1000] } },
  scenery: [
    node('ground', { at: spot(400, 690), size: [260, 120] }),
    suitor('node_5', 206, 4),
    suitor('node_4', 278, 3),
    suitor('node_3', 350, 2),
    suitor('node_2', 420, 1),
    suitor('node_1', 490, 0),
    actor('node_6s=node_6', spot(566, 640), { scale: 0.56, z: 1 }),
    sprite('seat=seat', { at: spot(650, 660), z: 2, ownOrigin: true }),
  ],
  front: [
    node('kid', { at: spot(790, 590), size: [130, 220] }),
    actor('rider', spot(250, 700), { scale: 0.6, z: 7 }),
    node('bike', { at: spot(250, 650), size: [190, 150], z: 7 }),
    sprite('bag=btn', { at: spot(566, 664), z: 7 }),
    sprite('phone=btn5', { at: spot(716, 676), z: 7 }),
    actor('last', spot(420, 690), { scale: 0.8, z: 9, active: false }),
  ],
});
