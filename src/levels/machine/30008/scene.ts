/*
 * Builds the scene of level -30008 from its options and node tree. containerRoot, thornRoot and
 * gearRoot are declared empty; during play the level finds pegs, cacti and gears in them, while
 * pres keeps the inactive templates.
 */
import {
  actor,
  backdrop,
  cutTo,
  has,
  hide,
  lastScene,
  levelScene,
  node,
  type Prefab,
  screenSpot,
  sprite,
  standing,
  thing,
} from '../../../common/machine/index.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The size is what the level measures, not the picture's extent: half a gear's width counts as its
 * radius, so gear78 needs 156.
 */
const template = (name: string, size: [number, number], scale = 1): Prefab =>
  node(name, { active: false, size }, sprite(`${name}=picture`, { scale }));

/**
 * The bubble is hidden before the cut to 'roofs', the name given to lastScene. role stands at
 * [-290, -266], the first point of the level's walk.
 */
export default levelScene(
  {
    id: -30008,
    level,
    texts,
    props: {
      closing: [hide('bubble'), cutTo('roofs')],
    },
    above: [
      lastScene(
        'roofs',
        thing('time', screenSpot(500, 1272)),
        actor('proud', screenSpot(210, 1326), { scale: 1.05 }),
        thing('amazed', screenSpot(366, 766), { scale: 0.92 }),
        actor('judge', screenSpot(770, 1326), { scale: 1.35 }),
      ),
    ],
  },
  backdrop(),
  standing('door', [290, -262], { scale: 1.16 }),
  actor('jury', [296, -272], { scale: 0.73 }),
  node('graphicsRoot', {}, [has(Graphics)]),
  node('containerRoot'),
  node('thornRoot'),
  node(
    'role',
    { at: [-290, -266], z: 2 },
    actor('guo', [-2, 0], { scale: 1.16 }),
    thing('bubble', [20, 98], { scale: 2.3 }),
  ),
  sprite('shelf', { picture: 'common/tray', at: [0, -382], size: [560, 168] }),
  node('gearRoot', { z: 3 }),
  node(
    'pres',
    { active: false },
    template('gear44', [88, 88]),
    template('gear60', [120, 120]),
    template('gear78', [156, 156]),
    template('cactus', [90, 100], 1.3),
    template('ball', [90, 90]),
    template('rose', [90, 100]),
    template('peg', [70, 70]),
    template('arrow', [40, 60]),
  ),
);
