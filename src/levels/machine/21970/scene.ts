/*
 * Builds the board of nails, holes and planks, plus the closing scene shown through
 * `cutTo('opposite')`. Holes and nails both come from `level.holes`, so entry i yields `hole${i}`
 * and `nail${i}` at one spot, and each nail starts in its own hole. The three layers and
 * `touchLayer` are given no position, which lets a nail's own coordinates serve as a tap position
 * on `touchLayer`.
 */
import {
  actor,
  backdrop,
  cutTo,
  figure,
  lastScene,
  levelScene,
  node,
  type Prefab,
  screenSpot,
  sprite,
  standing,
  thing,
} from '../../../common/machine/index.ts';
import { ScrewBoardLevel } from '../../../common/machine/physics/ScrewBoardLevel.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Turns a grid cell into a position: `place(0, 2)` gives [-240, 144] and `place(4, 2)` gives [240,
 * 144]; y falls as the row number rises.
 */
const place = (column: number, row: number): [number, number] => [-240 + column * 120, 376 - row * 116];
/**
 * The outer node carries the name and size, while its art sits in a child called `picture`, so
 * `basin` needs a picture called `basinPicture`.
 */
const board = (name: string, at: [number, number], size: [number, number]): Prefab =>
  node(name, { at, size }, sprite(`${name}Picture=picture`));

/**
 * The names in `innocent` have to match the two `thing` nodes below, and `opposite` has to match
 * the `lastScene`. A hole entry without a lock flag gets an inactive `imgLock`.
 */
export default levelScene(
  {
    id: -21970,
    level,
    texts,
    type: ScrewBoardLevel,
    props: { closing: [cutTo('opposite')], innocent: ['mouseHole', 'calendar'] },
    above: [
      lastScene(
        'opposite',
        actor('neighbour', screenSpot(263, 840)),
        actor('police', screenSpot(740, 1150), { scale: 0.86 }),
        standing('inside', screenSpot(0, 0)),
        actor('daughter', screenSpot(624, 1330), { scale: 1 }),
        actor('innocent', screenSpot(386, 1334), { scale: 1.08 }),
      ),
    ],
  },
  backdrop(),
  thing('mouseHole', [188, -352]),
  thing('calendar', [-118, -280]),
  node(
    'holeLayer',
    {},
    ...level.holes.map(({ at, isLockHole }, i) =>
      node(
        `hole${i}`,
        { at, size: [60, 60] },
        sprite('hole', { picture: 'common/hole' }),
        sprite('imgLock', { picture: 'common/lock', size: [44, 44], active: isLockHole ?? false }),
      ),
    ),
  ),
  node(
    'boardLayer',
    {},
    board('basin', place(2, 2), [184, 184]),
    board('washer', place(2, 2), [310, 104]),
    board('tray', place(0, 2), [92, 304]),
    board('lid', place(1, 1), [132, 132]),
    board('barrel', [60, 376], [440, 66]),
    board('fender', place(4, 2), [66, 300]),
    board('number', place(2, 1), [156, 78]),
    board('biscuits', [60, 28], [196, 96]),
    board('lunch', [-120, -30], [92, 196]),
  ),
  actor('grandpa', [-262, -462], { scale: 0.76 }),
  actor('yanLi', [296, -462], { scale: 0.74 }),
  node(
    'element',
    {},
    node('tin', { at: [40, -404], size: [150, 80] }, sprite('tin=shut'), sprite('tinOpen=open', { active: false })),
  ),
  node('nodeGround', { at: [0, -476], size: [1400, 40] }),
  node(
    'nailLayer',
    {},
    ...level.holes.map(({ at, isLockNail }, i) =>
      node(
        `nail${i}`,
        { at, size: [56, 56] },
        figure('sk', { source: 'common/dz1.dingzi' }),
        sprite('imgLock', { picture: 'common/lock', size: [44, 44], at: [14, -12], active: isLockNail ?? false }),
      ),
    ),
  ),
  node('touchLayer', { size: [750, 900] }),
);
