/*
 * Lays five pages of one scroll side by side, a SCREEN apart, and adds the last scene to which the
 * closing cuts. Each page joins its painting to invisible solid ground cut from the same LAND
 * blocks, a traveller at the start and a sensor at the goal. The lines for the tips come from the
 * level's own data. In names such as far1=range1, the picture stands before the sign and the node
 * after it.
 */
import {
  actor,
  backdrop,
  cutTo,
  DrawPhysicsTipsData,
  DrawPhysicsTipsData_f6999,
  DrawPhysicsTipsData_f8000,
  DrawPhysicsTipsData_f8983,
  desk,
  ground,
  has,
  lastScene,
  levelScene,
  loose,
  Meets,
  node,
  type Prefab,
  SCREEN,
  screenSpot,
  sprite,
  tipPath,
  type XY,
} from '../../../common/machine/line/index.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import { DreamingOx } from './DreamingOx.ts';
import level from './index.ts';
import { LAND } from './land.ts';
import texts from './texts.ts';

/** Where each traveller waits, and where his seal is. */
const PLACES = [
  [-270, 310],
  [-290, 330],
  [-306, 330],
  [-310, 320],
  [-280, 236],
] as const;
/**
 * Matched to the rounds by position. There are four for five rounds, so the fifth finds none and
 * gets a plain tipPath.
 */
const DRAWERS = [DrawPhysicsTipsData, DrawPhysicsTipsData_f6999, DrawPhysicsTipsData_f8000, DrawPhysicsTipsData_f8983];
/**
 * Radius of the wheels and also the height of their hubs over the ground; using one number for
 * both lets them just touch it.
 */
const WHEEL = 22;
/** Where the same range of mountains lies, nearer each time. */
const RANGE: readonly XY[] = [
  [130, -130],
  [130, -200],
  [100, -150],
  [90, -180],
];

/** The surface below a place. */
const topAt = (scene: number, x: number): number =>
  LAND[scene]?.find(([left, right]) => x > left && x < right)?.[2] ?? 0;

/**
 * Placed as a static body, so it does not fall by itself. The box reaches down to -9 and the
 * circles to -22, which keeps the board 13 units clear of the ground.
 */
const traveller = (scene: number, x: number): Prefab =>
  loose(
    `traveller${scene + 1}`,
    { at: [x, topAt(scene, x) + WHEEL], z: 45 },
    {
      kind: 'static',
      friction: 0,
      angularDamping: 4,
      shapes: [
        { circle: WHEEL, at: { x: -34, y: 0 } },
        { circle: WHEEL, at: { x: 34, y: 0 } },
        { box: [68, 30], at: { x: 0, y: 6 } },
      ],
    },
    sprite(`who${scene + 1}=t${scene + 1}`, { ownOrigin: true }),
    ...[-34, 34].map((at, i) => sprite(`wheel=wheel${i}`, { at: [at, 0] })),
  );

/**
 * scene counts from 0 and the names from 1: page(0) makes round1, seal1 and tip1.
 */
const page = (scene: number, ...things: Prefab[]): Prefab => {
  const [start, goal] = PLACES[scene] ?? [0, 0];
  const way = level.scenes[scene]?.way ?? [];
  const Drawer = DRAWERS[scene];
  // Ground is placed by its middle: a top of -100 gives a middle of -400 and a height of 600, so
  // the surface is at -100 again. The goal has to lie strictly inside a block, as topAt answers 0
  // over a gap.
  return node(
    `round${scene + 1}`,
    { at: [scene * SCREEN, 0] },
    ...(RANGE[scene] ? [actor(`far${scene + 1}=range${scene + 1}`, RANGE[scene])] : []),
    sprite(`page${scene + 1}=s${scene + 1}`, { ownOrigin: true }),
    ...(LAND[scene] ?? []).map(([left, right, top], i) =>
      ground(`land${scene}-${i}`, { at: [(left + right) / 2, top - 300], size: [right - left, 600] }),
    ),
    ground(
      `seal${scene + 1}`,
      { at: [goal, topAt(scene, goal) + 44], size: [46, 200], z: 40 },
      { sensor: true, tag: Meets.seal },
      sprite(`seal=mark${scene + 1}`),
    ),
    ...things,
    traveller(scene, start),
    Drawer
      ? node(`tip${scene + 1}`, { active: false, z: 60 }, [has(Graphics), has(Drawer, { points: way })])
      : tipPath(`tip${scene + 1}`, way),
  );
};

/**
 * The ox fills the heights from -164 to -84 and the dream those from -72 to 104, so a line drawn
 * barely over the ox already runs into the dream.
 */
export default levelScene(
  {
    id: -30001,
    level,
    texts,
    type: DreamingOx,
    props: { innocent: ['range1', 'range2', 'verse'], closing: [cutTo('slumber')] },
    above: [
      lastScene(
        'slumber',
        sprite('blanket=blanketView', { at: screenSpot(0, 0), ownOrigin: true }),
        actor('awake', screenSpot(648, 1190), { scale: 1.1 }),
        sprite('tofu=knee', { at: screenSpot(232, 824), scale: 1.1, ownOrigin: true }),
        actor('cook', screenSpot(322, 962), { scale: 0.56 }),
        actor('driver', screenSpot(438, 950), { scale: 0.64 }),
        sprite('noodles=supper', { at: screenSpot(530, 752), scale: [1, 1.12], ownOrigin: true }),
        sprite('hay=grazes', { at: screenSpot(244, 1126), ownOrigin: true }),
      ),
    ],
  },
  backdrop(),
  node(
    'field',
    {},
    page(0, sprite('verse=verse', { at: [318, 330], ownOrigin: true })),
    page(1),
    page(2),
    page(
      3,
      ground(
        'ox',
        { at: [0, -124], size: [130, 80] },
        { tag: Meets.sleeper, sensor: true },
        sprite('ox=oxPicture', { at: [0, 0] }),
      ),
      // Too high for a bridge.
      ground(
        'dream',
        { at: [-10, 16], size: [150, 176], z: 30 },
        { tag: Meets.sleeper, sensor: true },
        sprite('dream=dreamPicture', { at: [0, 0] }),
      ),
    ),
    page(
      4,
      actor('sleepsHere=old', [300, -270], { scale: 0.9 }),
      sprite('table=table', { ownOrigin: true }),
      ground('inkstone', { at: [106, -250], size: [66, 44] }),
    ),
  ),
  ...desk(sprite('pen=pen')),
);
