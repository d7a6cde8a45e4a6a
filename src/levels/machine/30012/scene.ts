/*
 * Puts the level together from its options, texts, component class and a tree of named nodes. The
 * field is 81 stones, cell0 to cell80, under shapeRoot; the solution taps them by that path, so
 * names and numbering have to stay in step. What appears later, such as wish, hot and seated,
 * starts inactive. The closing step cuts to the scene named caught, which lastScene defines under
 * the same name.
 */
import {
  actor,
  backdrop,
  cutTo,
  lastScene,
  levelScene,
  node,
  screenSpot,
  sprite,
  standing,
} from '../../../common/machine/index.ts';
import { HungryNight } from './HungryNight.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Nine rows of nine stones, every other row half a stone to the right. */
const place = (i: number): [number, number] => [
  ((i % 9) - 4.25) * 77 + (Math.floor(i / 9) % 2) * 38.5,
  356 - Math.floor(i / 9) * 67,
];

/**
 * Rows are 67 apart and stones 77, and 77 times 0.866 is about 66.7, so a stone is nearly equally
 * far from its six neighbours. Stone 0 lies at -327.25, 356 and stone 17, the last of the shifted
 * second row, at 327.25, 289, which centres the field.
 */
export default levelScene(
  {
    id: -30012,
    level,
    texts,
    type: HungryNight,
    props: { innocent: ['snowman'], closing: [cutTo('caught')] },
    above: [
      lastScene(
        'caught',
        sprite('ring=ring'),
        actor('officer', screenSpot(706, 960), { scale: 0.94 }),
        actor('he', screenSpot(392, 1330), { scale: 1.2 }),
        actor('she', screenSpot(606, 1330), { scale: 1.2 }),
        standing('his', screenSpot(282, 990)),
        standing('hers', screenSpot(722, 1006)),
      ),
    ],
  },
  backdrop(),
  node(
    'shapeRoot',
    {},
    ...Array.from({ length: 81 }, (_, i) => sprite(`stone=cell${i}`, { at: place(i), size: [80, 92] })),
  ),
  node('trailRoot'),
  sprite('mark=mark', { active: false }),
  node('policeRoot'),
  sprite('thief=thief', { ownOrigin: true, z: 2 }),
  sprite('thief2=thief2', { ownOrigin: true, z: 2 }),
  actor('old', [-230, -462], { scale: 0.6 }),
  sprite('hot=hot', { at: [-136, -346], active: false }),
  sprite('wish=wish', { z: 3, active: false }),
  sprite('snowman=snowman', { at: [10, -386] }),
  sprite('bench=bench', { at: [238, -452], ownOrigin: true }),
  actor('squad', [250, -446], { scale: 0.56 }),
  sprite('seated=seated', { at: [238, -446], ownOrigin: true, z: 6, active: false }),
  node(
    'pres',
    { active: false },
    node(
      'policemanPrefab',
      { active: false },
      ...['p1', 'p2', 'p3', 'p4', 'p5'].map((name) => sprite(`${name}=${name}`, { ownOrigin: true })),
    ),
    sprite('trail=trail', { active: false }),
  ),
);
