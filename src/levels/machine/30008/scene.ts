import {
  actor,
  backdrop,
  cutTo,
  has,
  hide,
  lastScene,
  levelScene,
  moveTo,
  node,
  type Prefab,
  RotateRopeSaveGear,
  screenSpot,
  sound,
  sprite,
} from '../../../common/machine/index.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import level from './index.ts';
import texts from './texts.ts';

const template = (name: string, size: [number, number]): Prefab =>
  node(name, { active: false, size }, sprite(`${name}=picture`));

export default levelScene(
  {
    id: -30008,
    level,
    texts,
    type: RotateRopeSaveGear,
    props: {
      closing: [moveTo('role', { x: 214 }, 0.5), hide('bubble'), sound('pop'), cutTo('noses')],
    },
    above: [
      lastScene(
        'noses',
        actor('laughing', screenSpot(690, 1296), { scale: 1.06 }),
        actor('proud', screenSpot(368, 1296), { scale: 1.24 }),
        sprite('foam=foam', { at: screenSpot(530, 1010) }),
      ),
    ],
  },
  backdrop(),
  sprite('door=door', { at: [322, -262], ownOrigin: true }),
  actor('jury', [318, -268], { scale: 0.56 }),
  node('graphicsRoot', {}, [has(Graphics)]),
  node('containerRoot'),
  node('thornRoot'),
  node(
    'role',
    { at: [-306, -266], z: 2 },
    actor('guo', [0, 0], { scale: 0.56 }),
    sprite('bubble=bubble', { at: [34, 70] }),
  ),
  sprite('shelf', { picture: 'common/tray', at: [0, -382], size: [560, 168] }),
  node('gearRoot', { z: 3 }),
  node(
    'pres',
    { active: false },
    template('gear44', [88, 88]),
    template('gear60', [120, 120]),
    template('gear78', [156, 156]),
    template('cactus', [90, 100]),
    template('ball', [90, 90]),
    template('rose', [90, 100]),
    template('peg', [70, 70]),
    template('arrow', [40, 60]),
  ),
);
