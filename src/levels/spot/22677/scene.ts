import { actor, hiddenScene, node, spot, sprite, thing, tool } from '../../../common/spot/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default hiddenScene({
  id: -22677,
  level,
  texts,
  finale: [
    sprite('end=end', { size: [1000, 780] }),
    actor('her', spot(290, 730), { scale: 0.9 }),
    actor('drinks', spot(500, 730), { scale: 0.96 }),
    actor('him', spot(710, 730), { scale: 0.9 }),
  ],
  things: [
    thing('ceiling_MT', spot(640, 130), '10', { active: false }),
    thing('hammerPos_ceiling', spot(640, 84), 'stain'),
    thing('wall_MT2', spot(190, 230), '7', { active: false }),
    thing('hammerPos_wall', spot(190, 230), 'crack', { size: [130, 70] }),
    thing('curtain', spot(190, 220), 'curtain'),
    thing('airconditionCoverBox', spot(480, 240), '5', { active: false }),
    thing('aircondition', spot(480, 240), 'heater'),
    thing('slideBed', spot(190, 562), '9'),
    thing('bed', spot(190, 562), 'panel'),
    thing('dirtyWater', spot(800, 322), '6', { active: false }),
    thing('aquariumBox', spot(800, 322), 'murky', {}, sprite('cover=cover', { at: [0, 66] })),
    thing('sxMask', spot(660, 408), '4', { active: false }),
    thing('hammerPos', spot(660, 408), 'crack', { size: [100, 56] }),
    thing('mtMask', spot(660, 494), '3', { active: false }),
    thing('mtBox', spot(660, 494), 'lid'),
    actor('judge', spot(430, 716), { scale: 0.84 }),
    thing('phoneBox', spot(474, 500), [90, 90]),
    actor('xuKe', spot(960, 716), { scale: 0.8 }),
    actor('nuo', spot(856, 716), { scale: 0.8 }),
    thing('ground_MT', spot(260, 676), '8', { active: false }),
    thing('hammerPos_ground', spot(260, 680), 'crack'),
    thing('express', spot(560, 664), '2'),
    tool('hammer', spot(690, 664), 'hammer'),
    sprite(
      'screen=phoneBig',
      { at: spot(500, 390), active: false, z: 9 },
      node('phoneInterface', { size: [228, 336] }),
    ),
  ],
});
