import { BottleItem as TallBottle } from '../../../common/machine/BottleItem3.ts';
import { BottleItem as SmallBottle } from '../../../common/machine/BottleItem5.ts';
import { BottleItem as OwnBottle } from '../../../common/machine/BottleItem9.ts';
import {
  actor,
  backdrop,
  bottleNode,
  cutTo,
  lastScene,
  levelScene,
  node,
  screenSpot,
  sprite,
  WaterSortLevel,
} from '../../../common/machine/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const orders = ['1-2', '1-4', '2-1', '2-2', '2-3', '2-5', '3-1', '3-2', '3-3', '3-4', '3-5'];

export default levelScene(
  {
    id: -30010,
    level,
    texts,
    type: WaterSortLevel,
    props: { closing: [cutTo('rainbow')] },
    above: [
      lastScene(
        'rainbow',
        actor('form', screenSpot(286, 900), { scale: 0.78 }),
        actor('pours', screenSpot(440, 900), { scale: 0.78 }),
        sprite('sill=sill', { at: screenSpot(360, 912) }),
        sprite('bow=bow'),
        actor('mum', screenSpot(284, 1330), { scale: 0.92 }),
        actor('old', screenSpot(474, 1344), { scale: 0.86 }),
        actor('lady', screenSpot(800, 1336), { scale: 0.92 }),
      ),
    ],
  },
  backdrop(),
  sprite('mixed=mixed', { at: [0, 318] }),
  node('views', { at: [0, 318] }, ...orders.map((name) => sprite(`${name}=${name}`, { active: false }))),
  sprite('frame=frame', { at: [0, 318] }),
  actor('hao', [-292, 196], { scale: 0.6 }),
  actor('trainee', [292, 196], { scale: 0.6 }),
  sprite('sponge=sponge', { at: [250, -352] }),
  node('bottles', { z: 5 }),
  node(
    'pres',
    { active: false },
    bottleNode('small', SmallBottle, { height: 190, scale: 1, glass: 'glass-small' }),
    bottleNode('tall', TallBottle, { height: 290, scale: 0.78, glass: 'glass-tall' }),
    bottleNode(
      'own',
      OwnBottle,
      { height: 290, scale: 0.78, glass: 'glass-tall' },
      { waterHeights: [240, 180, 120, 60] },
    ),
  ),
);
