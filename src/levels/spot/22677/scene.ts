/*
 * Lays out one hidden-object level: the playing field in `things` and a separate closing tableau
 * in `finale`. Many finds share a spot with something that covers them, and most of those start
 * with `active: false`. The winning solution shows the order of calls: the cover is sought, struck
 * or dragged at first, and the find under it is sought by its own name. Both files therefore
 * depend on these names staying the same.
 */
import { actor, hiddenScene, node, spot, sprite, thing, tool } from '../../../common/spot/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * A find and its cover carry separate coordinates, so moving one means moving the other:
 * `dirtyWater` and `aquariumBox` both stand at (762, 356). `wall_MT2` has two layers over it, the
 * crack and then the curtain, which is swiped aside before the hammer comes.
 */
export default hiddenScene({
  id: -22677,
  level,
  texts,
  finale: [
    sprite('end=end', { size: [1000, 780] }),
    actor('her', spot(236, 756), { scale: 0.9 }),
    actor('him', spot(764, 756), { scale: 0.9 }),
    actor('drinks', spot(500, 860), { scale: 1.65 }),
    sprite('theirs=theirs', { at: spot(500, 860), ownOrigin: true }),
  ],
  things: [
    thing('ceiling_MT', spot(500, 112), '10', { active: false }),
    thing('hammerPos_ceiling', spot(500, 76), 'stain'),
    thing('wall_MT2', spot(700, 224), '7', { active: false, scale: 0.9 }),
    thing('hammerPos_wall', spot(700, 224), 'crack', { size: [130, 70] }),
    thing('curtain', spot(700, 196), 'curtain', { scale: 0.8 }),
    thing('airconditionCoverBox', spot(262, 220), '5', { active: false }),
    thing('aircondition', spot(262, 220), 'heater'),
    thing('slideBed', spot(110, 562), '9'),
    thing('bed', spot(110, 562), 'panel'),
    thing('dirtyWater', spot(762, 356), '6', { active: false }),
    thing('aquariumBox', spot(762, 356), 'murky', {}, sprite('cover=cover', { at: [0, 66] })),
    thing('sxMask', spot(944, 438), '4', { active: false }),
    thing('hammerPos', spot(944, 438), 'crack', { size: [100, 56] }),
    thing('mtMask', spot(944, 524), '3', { active: false }),
    thing('mtBox', spot(944, 524), 'lid'),
    thing('ground_MT', spot(236, 682), '8', { active: false }),
    thing('hammerPos_ground', spot(236, 686), 'leak'),
    thing('dryCrack', spot(792, 690), 'crack', { scale: 0.9 }),
    thing('straw', spot(372, 300), 'straw', { size: [96, 76] }),
    actor('judge', spot(500, 690), { scale: 1.08 }),
    thing('phoneBox', spot(500, 498), [90, 90]),
    sprite('bench=bench', { at: spot(500, 584), ownOrigin: true }),
    actor('xuKe', spot(322, 690), { scale: 0.74 }),
    actor('nuo', spot(694, 690), { scale: 0.74 }),
    thing('express', spot(70, 676), '2'),
    tool('hammer', spot(540, 570), 'hammer'),
    sprite(
      'screen=phoneBig',
      { at: spot(500, 390), active: false, z: 9 },
      node('phoneInterface', { size: [228, 336] }),
    ),
  ],
});
