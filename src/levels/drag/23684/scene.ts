/*
 * Joins the rules, the texts and the layout of the level into one token scene. Names tie the parts
 * together: the tokens are the keys that wants asks for, the numbered things are those the runs
 * and the changing pictures belong to, and the other strings name pictures.
 */
import { actor, lastScene, screenSpot, sprite, standing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Thing 10 and the creases share x 236, with the creases 60 lower and in front, so moving one
 * means moving the other. The frame is used twice, the second time under the name frame2 inside
 * the last scene.
 */
export default tokenScene({
  id: -23684,
  level,
  texts,
  token: ['hua', 'diao', 'yu', 'qi', 'quan', 'dan', 'mo', 'wu', 'jing', 'gu', 'xiu'],
  scenery: [actor('ye', [0, -336], { scale: 1.16 }), standing('desk', [0, -330])],
  innocent: [actor('grandma', [262, -200], { scale: 0.9, z: -1 })],
  things: {
    1: { at: [-228, 150], scale: 0.66, z: -2 },
    2: { at: [-122, -150] },
    3: { at: [126, -150] },
    4: { at: [-270, 22], z: -1 },
    5: { at: [-262, -196], z: -1 },
    6: { at: [-176, 22], z: -1 },
    7: [-104, -328],
    8: { at: [284, -328], z: 1 },
    9: { at: [0, -150] },
    10: { at: [236, 166], z: -2 },
    11: [200, -328],
  },
  front: [
    sprite('creases=creases', { at: [236, 226] }),
    standing('thermos', [70, -338]),
    sprite('frame=frame', { at: [0, 0] }),
    standing('full', [-270, -298], { scale: 0.64 }),
  ],
  above: [
    lastScene(
      'pane',
      actor('grad', screenSpot(392, 1330), { scale: 1.8 }),
      sprite('frame=frame2', { at: screenSpot(500, 875) }),
      standing('bill', screenSpot(712, 930)),
      sprite('purse=empty', { at: screenSpot(410, 1370), ownOrigin: true }),
    ),
  ],
});
