/*
 * Builds the node tree on which WeatherHall plays a bottle-pouring board, with the closing
 * 'rainbow' picture kept above it. In a name such as 'kind1-2=1-2' the left part is the picture
 * and the right part the node. The node 'bottles' starts empty, yet the solution taps bottles/b0
 * and the like, so its children come while the level runs. Hidden nodes wait with active false
 * until something switches them on.
 */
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
  standing,
  thing,
} from '../../../common/machine/index.ts';
import level from './index.ts';
import texts from './texts.ts';
import { WeatherHall } from './WeatherHall.ts';

/** Two kinds that do not go together, by the line that says so. */
const mixtures = Object.keys(texts.lines).filter((line) => line.includes('+'));
/**
 * Each name gives two hidden sprites: for '1-2' there is picture '1-2' under 'views' and picture
 * 'kind1-2' under 'kinds', both as a node called '1-2'. A new name therefore needs both pictures.
 */
const orders = ['1-2', '1-4', '2-1', '2-2', '2-3', '2-5', '3-1', '3-2', '3-3', '3-4', '3-5'];

/**
 * Nodes that share a spot belong together, so move them together: 'mixed', 'views', 'mixtures' and
 * 'frame' at [30, 314], and 'bucket', 'rest' and 'rim' at [214, -402], with the rest between
 * bucket and rim. Of the six rest pictures just rest0 is active at first.
 */
export default levelScene(
  {
    id: -30010,
    level,
    texts,
    type: WeatherHall,
    props: { closing: [cutTo('rainbow')] },
    above: [
      lastScene(
        'rainbow',
        actor('form', screenSpot(190, 800), { scale: 0.8 }),
        sprite('bow=bow'),
        standing('emptied', screenSpot(440, 530), { scale: 1.35, angle: 180 }),
        actor('pours', screenSpot(328, 806), { scale: 0.8 }),
        actor('behind', screenSpot(530, 936), { scale: 0.66, by: 'lap', angle: -24 }),
        actor('slides', screenSpot(668, 1062), { scale: 0.9, by: 'lap', angle: -12 }),
        actor('mum', screenSpot(262, 1330), { scale: 0.92 }),
        actor('cat', screenSpot(606, 1334), { scale: 0.8 }),
      ),
    ],
  },
  backdrop(),
  thing('mixed', [30, 314]),
  node('views', { at: [30, 314] }, ...orders.map((name) => sprite(`${name}=${name}`, { active: false }))),
  node('mixtures', { at: [30, 314] }, ...mixtures.map((name) => sprite(`${name}=${name}`, { active: false }))),
  standing('frame', [30, 314]),
  actor('hao', [-292, 196], { scale: 0.6 }),
  standing('bucket', [214, -402]),
  node(
    'rest',
    { at: [214, -402] },
    ...[0, 1, 2, 3, 4, 5].map((i) => sprite(`rest${i}=rest${i}`, { ownOrigin: true, active: i < 1 })),
  ),
  standing('rim', [214, -402]),
  sprite('napJar=napJar', { at: [66, -358], ownOrigin: true, scale: 0.76, active: false }),
  sprite('stool=stool', { at: [76, -365], active: false }),
  actor('trainee', [306, -402], { scale: 0.64 }),
  // Also over the bottle on which he stands.
  node('brave', { at: [86, -240], size: [190, 340], active: false }, actor('proud', [12, -88], { scale: 0.64 })),
  actor('afraid', [98, -328], { scale: 0.64, active: false }),
  sprite('bolt=bolt', { at: [98, 20], z: 7, active: false }),
  thing('sponge', [284, -300], { scale: 0.74, z: 6 }),
  node('kinds', { active: false }, ...orders.map((name) => sprite(`kind${name}=${name}`))),
  node('bottles', { z: 5 }),
  node(
    'pres',
    { active: false },
    bottleNode('small', SmallBottle, { height: 190, scale: 1.25, glass: 'glass-small' }),
    bottleNode('tall', TallBottle, { height: 290, scale: 0.78, glass: 'glass-tall' }),
    bottleNode(
      'own',
      OwnBottle,
      { height: 290, scale: 0.78, glass: 'glass-tall' },
      { waterHeights: [240, 180, 120, 60] },
    ),
  ),
);
