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
    7: { at: [400, 690, 7], as: 'doves' },
    8: [566, 452, 3],
    9: { at: [242, 668, 8], scale: 0.6 },
    3: { at: [758, 560, 9], scale: 0.62 },
  },
  owners: { nv: { figure: 'li', at: [650, 668, 5], scale: 0.84, wears: [2, 4], side: [520, 1000] } },
  scenery: [
    sprite('far=far', { at: spot(264, 378), z: 0, active: false, ownOrigin: true }),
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
    actor('rider', spot(250, 706), { scale: 0.72, z: 7 }),
    node('bike', { at: spot(250, 650), size: [190, 150], z: 7 }),
    sprite('bag=btn', { at: spot(566, 664), z: 7 }),
    sprite('phone=btn5', { at: spot(716, 676), z: 7 }),
    sprite('backs=backs', { at: spot(330, 664), z: 8, active: false, ownOrigin: true }),
    actor('last', spot(470, 704), { scale: 0.86, z: 9, active: false }),
  ],
});
