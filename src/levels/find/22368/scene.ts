/*
 * Lays out one level for findScene: scenery, the ten finds, movable things and harmless extras,
 * each with a place on the stage. The names given here are the handles by which the solution moves
 * things, such as 'yarn', 'pot', 'fish', 'xiziMove' and 'eyeNode', so a name can't be changed here
 * alone. The imported level and texts are passed on as they are.
 */
import { actor, findScene, spot, sprite, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Several finds share a place with the thing that goes with them, and both must be moved together:
 * 'papers' lies exactly on hidden find 9 at (604, 672), 'board' on hidden find 10 at (540, 190),
 * 'mask' on find 5 at (262, 382), and the yarn 2 right and 10 below find 7. The tub comes in two
 * halves at one spot, with the lounger and the belly listed between them, so keep that order or he
 * no longer sits in it.
 */
export default findScene({
  id: -22368,
  level,
  texts,
  scenery: [
    sprite('cords=cords', { at: spot(0, 0), ownOrigin: true }),
    sprite('sleeper=sleeper', { at: spot(0, 0), ownOrigin: true }),
    sprite('desk=desk', { at: spot(0, 0), ownOrigin: true }),
    sprite('laptop1=xiziNode1', { at: spot(676, 424) }),
    sprite('laptop2=xiziNode2', { at: spot(676, 388), active: false }),
    sprite('cooler=cooler', { at: spot(790, 704), ownOrigin: true }),
    actor('child', spot(668, 716), { scale: 0.72 }),
  ],
  finds: {
    1: { at: spot(676, 380), size: [100, 70], painted: true },
    2: spot(292, 612),
    3: { at: spot(346, 410), size: [110, 100], painted: true },
    4: spot(792, 384),
    5: { at: spot(262, 382), size: [76, 40], painted: true },
    6: spot(768, 190),
    7: { at: spot(202, 580), hidden: true },
    8: spot(752, 548),
    9: { at: spot(604, 672), hidden: true },
    10: { at: spot(540, 190), hidden: true },
  },
  front: [
    thing('bareRod', spot(752, 548), { active: false }),
    sprite('camper=camper', { at: spot(776, 214), active: false }),
  ],
  things: {
    yarn: { picture: 'yarn', at: spot(204, 590) },
    pot: { picture: '3', at: spot(338, 410) },
    fish: { picture: 'fish', at: spot(716, 662), active: false },
    '13_touchShowNodelong': { picture: 'papers', at: spot(604, 672) },
    '14_touchShowNodelong': { at: spot(676, 440), size: [110, 30] },
    '15_touchShowNodelong': { picture: 'board', at: spot(540, 190) },
    eyeNode: { picture: 'mask', at: spot(262, 382) },
    xiziMove: { at: spot(676, 414), size: [130, 60] },
  },
  innocent: [
    sprite('lamp=lamp', { at: spot(200, 456), ownOrigin: true, scale: 0.62 }),
    sprite('folded=folded', { at: spot(412, 760), ownOrigin: true, scale: 1.16, angle: -3, z: 5 }),
    thing('pillow', spot(84, 640)),
    thing('dice', spot(920, 640)),
    actor('boss', spot(468, 874), { scale: 1.26, z: 6 }),
  ],
  last: [
    sprite('deckChair=deckChair', { at: spot(500, 440), ownOrigin: true }),
    sprite('tub=tub', { at: spot(500, 676), ownOrigin: true }),
    actor('lounger', spot(500, 540), { by: 'lap', scale: 1.2 }),
    actor('belly', spot(500, 520), { scale: 0.8 }),
    sprite('tubFront=tubFront', { at: spot(500, 676), ownOrigin: true }),
    actor('fan', spot(262, 750), { scale: 1 }),
    sprite('stool=stool', { at: spot(634, 778), ownOrigin: true }),
    actor('waiter', spot(756, 756), { scale: 0.96 }),
  ],
});
