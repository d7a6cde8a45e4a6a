/*
 * Builds the scene of level -30007: an options object comes first, then the node tree, from the
 * backdrop to the inactive templates under pres. The solution drags to paths such as
 * wheelRoot/empty and taps dog, him and held2, so names and nesting must stay in step with it.
 * touchRoot and thornRoot are declared without children; the handles the solution drags appear
 * under touchRoot only during play.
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
} from '../../../common/machine/index.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import { BalloonHall } from './BalloonHall.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The cutTo name must match the lastScene name, here 'outside'. Several nodes share one spot and
 * differ in their active flag, so a swap needs no move: door0 and door1, man and ducked, and hook,
 * empty and right at [292, 60]. Keep such positions equal when shifting one of them. Children are
 * placed relative to their parent: him at [10, 250] inside role at [-296, -330] lies at [-286,
 * -80] in the scene.
 */
export default levelScene(
  {
    id: -30007,
    level,
    texts,
    type: BalloonHall,
    props: { innocent: ['cactus', 'dog'], closing: [cutTo('outside')] },
    above: [
      lastScene(
        'outside',
        sprite('balloons=all', { at: screenSpot(262, 746), scale: 1.2, ownOrigin: true }),
        actor('seller', screenSpot(270, 1040), { scale: 0.84 }),
        sprite('customers=customers'),
      ),
    ],
  },
  backdrop(),
  sprite('door0=door0', { at: [312, -334], ownOrigin: true }),
  sprite('door1=door1', { at: [312, -334], ownOrigin: true, active: false }),
  node('walk', { at: [262, -250], size: [70, 120] }),
  node('gutter', {}, sprite('gutterPicture=pipe', { ownOrigin: true })),
  sprite('wheel=stolen', { at: [-36, -196], scale: 0.84, active: false }),
  sprite('dog=dog', { at: [-36, -276] }),
  sprite('cactus=cactus', { at: [-158, -372] }),
  node('graphicsRoot', {}, [has(Graphics)]),
  node(
    'wheelRoot',
    {},
    node('hook', { at: [292, 60], size: [110, 110], active: false }, sprite('moved=moved')),
    node('empty', { at: [292, 60], size: [110, 110], active: false }, sprite('bare=bare')),
    node('left', { at: [-272, 196], size: [110, 110], active: false }, sprite('wheel=wheel')),
    node('hand', { at: [-250, -60], size: [110, 110], active: false }),
    node('mouth', { at: [-36, -276], size: [110, 110], active: false }),
    node('right', { at: [292, 60], size: [110, 110] }, sprite('wheel=wheel')),
  ),
  node(
    'role',
    { at: [-296, -330], z: 1 },
    sprite('afraid=balloons', { at: [30, 306], ownOrigin: true, scale: 1.3 }),
    actor('man', [0, 0], { scale: 0.84 }),
    actor('ducked', [0, 0], { scale: 0.84, active: false }),
    node('him', { at: [10, 250], size: [170, 520] }),
  ),
  sprite('hit=hit', { at: [-280, 0], active: false, z: 2 }),
  node('thornRoot', { z: 2 }),
  node(
    'arms',
    { z: 3, active: false },
    sprite('arm=arm1', { at: [56, 232], ownOrigin: true }),
    sprite('arm=arm2', { at: [146, 122], ownOrigin: true }),
  ),
  node('touchRoot', { z: 3 }),
  node(
    'held',
    { z: 4, active: false },
    node('held1', { at: [262, 222], size: [92, 84] }),
    node('held2', { at: [314, 140], size: [92, 84] }),
  ),
  node(
    'pres',
    { active: false },
    node(
      'thorn',
      { active: false, size: [84, 84] },
      sprite('curled=curled', { scale: 1.4 }),
      sprite('awake=awake', { active: false, scale: 1.2 }),
      sprite('net=net', { at: [0, 6], scale: 1.3 }),
    ),
    node('touch', { active: false, size: [84, 84] }, sprite('grip=grip')),
  ),
);
