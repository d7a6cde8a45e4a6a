/*
 * Lays out the level that Toppings runs: three small actors down the left, a ground node with a
 * drawing surface and a piecewise collider, and obstacles under one root. A separate last scene
 * shows the guests again as larger actors on their own spots. The parts are tied together by
 * strings, since props, nodes and the closing cut refer to one another by name. Renaming a node
 * therefore means following the same string into the solution too.
 */
import {
  actor,
  backdrop,
  cutTo,
  has,
  lastScene,
  levelScene,
  node,
  screenSpot,
  sprite,
  standing,
  thing,
} from '../../../common/machine/index.ts';
import { PhysicsPolygonColliderEx_piecewise } from '../../../common/machine/physics/PhysicsPolygonColliderEx_piecewise.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import level from './index.ts';
import { Toppings } from './Toppings.ts';
import texts from './texts.ts';

/**
 * The name in cutTo has to be the one given to lastScene, here 'horizon'. The obstacles start
 * inactive, as do ball and bowl under 'pres', so none of them shows until something switches it
 * on. Date and plug are squares standing on a corner: the node is turned by 45 and its picture by
 * -45, which adds up to 0 and keeps the picture upright.
 */
export default levelScene(
  {
    id: -30013,
    level,
    texts,
    type: Toppings,
    props: { guests: ['nuo', 'ke', 'ma'], closing: [cutTo('horizon')] },
    above: [
      lastScene(
        'horizon',
        standing('sky', screenSpot(478, 730)),
        actor('moon', screenSpot(276, 1056), { scale: 1.5 }),
        standing('board', screenSpot(500, 1030)),
        standing('realBowl', screenSpot(500, 878)),
        standing('tied', screenSpot(500, 1284)),
        actor('nuoFull', screenSpot(236, 1322), { scale: 0.62 }),
        actor('keFull', screenSpot(352, 1324), { scale: 0.62, angle: 14 }),
        actor('maFull', screenSpot(764, 1322), { scale: 0.62 }),
      ),
    ],
  },
  backdrop(),
  sprite('rope=rope', { ownOrigin: true }),
  actor('nuo', [-206, 128], { scale: 0.34 }),
  actor('ke', [-254, 0], { scale: 0.34 }),
  actor('ma', [-306, -136], { scale: 0.34 }),
  standing('flag', [224, 66]),
  sprite('hollow=hollow', { ownOrigin: true }),
  node('bowlRoot'),
  node('ground', {}, [has(Graphics), has(PhysicsPolygonColliderEx_piecewise)]),
  node(
    'stoneRoot',
    {},
    node(
      'egg',
      { at: [-70, -40], size: [340, 40], angle: -26, active: false },
      sprite('eggPicture=picture'),
      sprite('turnedPicture=done', { active: false }),
    ),
    node('sausage', { at: [-16, 24], size: [540, 40], angle: 8, active: false }, sprite('sausagePicture=picture')),
    // On its edge: round things roll off it, and its corners lie within the picture.
    node(
      'date',
      { at: [0, -50], size: [44, 44], angle: 45, active: false },
      sprite('datePicture=picture', { angle: -45 }),
    ),
    // Right over the bowl, until it is pushed aside.
    node(
      'plug',
      { at: [0, -148], size: [56, 56], angle: 45, active: false },
      sprite('datePicture=picture', { angle: -45, scale: 1.3 }),
    ),
  ),
  node('ballRoot'),
  standing('rack', [0, -190]),
  node('table', { at: [0, -392], size: [560, 30] }),
  node('node_dirty', { at: [0, 80], size: [720, 620] }),
  thing('spoon', [304, 372]),
  node('tipNode', {}, [has(Graphics)]),
  node(
    'pres',
    { active: false },
    node('ball', { active: false, size: [40, 40] }, sprite('meatball=picture')),
    node('bowl', { active: false, size: [78, 50] }, sprite('bowlPicture=picture', { at: [0, -6] })),
  ),
);
