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
} from '../../../common/machine/index.ts';
import { Main_poly_piecewise } from '../../../common/machine/physics/Main_poly_piecewise.ts';
import { PhysicsPolygonColliderEx_piecewise } from '../../../common/machine/physics/PhysicsPolygonColliderEx_piecewise.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import level from './index.ts';
import texts from './texts.ts';

export default levelScene(
  {
    id: -30013,
    level,
    texts,
    type: Main_poly_piecewise,
    props: { closing: [cutTo('horizon')] },
    above: [
      lastScene(
        'horizon',
        actor('moon', screenSpot(430, 1560), { scale: 2.7 }),
        sprite('bowlRim=bowlRim', { at: screenSpot(500, 1000), ownOrigin: true }),
        sprite('lid=lid', { at: screenSpot(770, 560), ownOrigin: true }),
        sprite('full=full', { at: screenSpot(500, 1300), ownOrigin: true }),
      ),
    ],
  },
  backdrop(),
  sprite('hollow=hollow', { ownOrigin: true }),
  node('bowlRoot'),
  node('ground', {}, [has(Graphics), has(PhysicsPolygonColliderEx_piecewise)]),
  node(
    'stoneRoot',
    {},
    node('egg', { at: [30, 10], size: [190, 26], angle: -26, active: false }, sprite('eggPicture=picture')),
    node('sausage', { at: [-70, 40], size: [230, 34], angle: 24, active: false }, sprite('sausagePicture=picture')),
    node('date', { at: [130, 60], size: [60, 60], active: false }, sprite('datePicture=picture')),
  ),
  node('ballRoot'),
  sprite('rack=rack', { at: [0, -190], ownOrigin: true }),
  actor('nuo', [-318, -464], { scale: 0.44 }),
  actor('ke', [322, -464], { scale: 0.44 }),
  node('table', { at: [0, -392], size: [560, 30] }),
  node('node_dirty', { at: [0, 80], size: [720, 620] }),
  sprite('spoon=spoon', { at: [304, 372] }),
  node('tipNode', {}, [has(Graphics)]),
  node(
    'pres',
    { active: false },
    node('ball', { active: false, size: [40, 40] }, sprite('meatball=picture')),
    node('bowl', { active: false, size: [78, 50] }, sprite('bowlPicture=picture', { at: [0, -6] })),
  ),
);
