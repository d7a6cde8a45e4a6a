import { actor, duelScene, lastScene, on, screenSpot, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23686,
  level,
  texts,
  things: [
    sprite('spring=spring', { at: spot(1000, 390) }),
    sprite('sign3=sign3', { at: spot(618, 540), active: false }),
    sprite('sign5=sign5', { at: spot(396, 556), active: false }),
  ],
  people: {
    panguan: { at: spot(500, 680), scale: 0.7 },
    laotou: { at: spot(280, 676), by: 'lap', tall: 250, scale: 0.84, z: 2 },
    nv: { at: spot(720, 564), by: 'lap', tall: 220, z: 2 },
  },
  front: [
    sprite('ridge=ridge', { at: spot(500, 620), ownOrigin: true, z: 1 }),
    sprite('plank=plank', { at: spot(500, 620), angle: 14, ownOrigin: true, z: 1 }),
    // Where he does not look: on his hat, on his shoulder, between his boots.
    sprite('sign1=sign1', { at: on('laotou', 'face'), ownOrigin: true, z: 3, active: false }),
    sprite('sign2=sign2', { at: spot(412, 700), z: 3, active: false }),
    sprite('sign4=sign4', { at: on('laotou', 'face'), ownOrigin: true, z: 3, active: false }),
    sprite('sign6=sign6', { at: spot(600, 350), z: 3, active: false }),
    sprite('sign7=sign7', { at: spot(350, 690), z: 3, active: false }),
    sprite('sign8=sign8', { at: spot(606, 694), z: 3, active: false }),
    sprite('sign9=sign9', { at: on('laotou', 'leftHand'), z: 3, active: false }),
    sprite('stamp=stamp', { active: false, z: 4 }),
  ],
  above: [
    lastScene(
      'tipped',
      actor('keeper', screenSpot(500, 1130), { scale: 0.9 }),
      sprite('seesaw=seesaw', { at: screenSpot(500, 1080), ownOrigin: true }),
      actor('dong', screenSpot(258, 960), { scale: 1.3, by: 'lap' }),
      actor('chun', screenSpot(740, 1196), { scale: 1.3, by: 'lap' }),
      sprite('meadow=meadow', { at: screenSpot(500, 1310), ownOrigin: true }),
    ),
  ],
});
