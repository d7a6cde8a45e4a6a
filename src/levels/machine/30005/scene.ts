/*
 * Builds the school yard in which a teacher has to reach the door under a hail of presents. Each
 * of three rounds is a node with a thrower, its own obstacles, the teacher and the hint path, and
 * only the first starts active. SchoolYard drives the result and finds its runners, the waiting
 * melon and the effects by their names here. The level data names the flyers and the nodes from
 * which they come.
 */
import {
  actor,
  BeeCannonBallBullet,
  BeeCannonBallItem,
  BeeCannonItem,
  BeeDongFeng17Item,
  BeeItem,
  BeeItem2,
  BeePopeyeItem,
  backdrop,
  cutTo,
  desk,
  flyer,
  ground,
  has,
  lastScene,
  levelScene,
  node,
  type Prefab,
  role,
  screenSpot,
  sprite,
  standing,
  tipPath,
} from '../../../common/machine/line/index.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import level from './index.ts';
import { SchoolYard } from './SchoolYard.ts';
import texts from './texts.ts';

/**
 * Top of the floor, whose body is 200 high and centred 100 lower. The teacher's body is centred
 * 108 above it, at -262, with half a height of 106, so it clears the floor by 2. The runs in the
 * level data start at that same -262 and have to follow any change.
 */
const FLOOR = -370;
/** The flat roof from which they fire, and what carries a corridor. */
const ROOF = 170;
/**
 * Height of the awning and of the second stand. A roof has to pass 106 + 16 above her middle, at
 * -140, so -122 leaves room, while the first board at -206 is below even her head at -156.
 */
const BEAM = -122;
/** The first board is lower than she is. */
const LOW = -206;
/** The second one was carried past her: the roof has to jut out over where she stands. */
const AHEAD = -134;

/**
 * Rounds count from 1 in the names but from 0 in the level data, hence the round - 1; SchoolYard
 * adds 1 to find runs1 to runs3. Her start at -225 is also the first x of each run.
 */
const run = (round: number, ...things: Prefab[]): Prefab =>
  node(
    `round${round}`,
    { active: round === 1 },
    node(
      `thrower${round}`,
      { at: [330, ROOF + 48], scale: 0.72 },
      [has(BeeCannonItem, { item: 'apple' })],
      sprite('thrower=machine', { ownOrigin: true }),
    ),
    ...things,
    node(
      'roleRoot',
      {},
      role(
        `teacher${round}`,
        { at: [-225, FLOOR + 108], size: [58, 212] },
        { kind: 'kinematic', sensor: true },
        actor(`song=runs${round}`, [0, -108], { scale: 0.56 }),
        [
          [-26, -4],
          [24, 0],
          [0, 24],
        ],
        'present',
      ),
    ),
    tipPath(`tip${round}`, level.rounds[round - 1]?.way ?? []),
  );
/** Out of the gym: one end of the corridor lies on it. */
const stand = (round: number, beam = BEAM, x = -318): Prefab =>
  ground(
    `stand${round}`,
    { at: [x, beam], size: [92, 18] },
    {},
    sprite('stand=rack', { ownOrigin: true, scale: (beam - FLOOR) / (BEAM - FLOOR) }),
  );

/**
 * A flyer puts its own name first and its picture second, the reverse of a sprite:
 * 'greetingClever' borrows the picture 'greeting'. The ghost, ouch and suitor nodes lie outside
 * the rounds because SchoolYard uses them in whichever one is played; under another name they
 * would simply not appear, without an error.
 */
export default levelScene(
  {
    id: -30005,
    level,
    texts,
    type: SchoolYard,
    props: {
      innocent: ['vault', 'guo', 'stand1', 'stand2', 'kids', 'volley'],
      closing: [cutTo('revenge')],
    },
    above: [
      lastScene(
        'revenge',
        actor('fleesToo', screenSpot(628, 1160), { scale: 0.8 }),
        actor('fires', screenSpot(284, 1306), { scale: 1.56 }),
        standing('gun', screenSpot(466, 1316)),
        actor('flees', screenSpot(756, 1316), { scale: 1.1 }),
        sprite('homework=homework'),
      ),
    ],
  },
  backdrop(),
  node('west', { at: [-430, 330] }),
  node('sky', { at: [-60, 480] }),
  node('ground', { at: [-430, FLOOR + 62] }),
  actor('guo', [280, ROOF + 2], { scale: 0.46 }),
  node('kids', { at: [-170, ROOF + 26], size: [150, 90] }),
  node(
    'field',
    {},
    ground('floor', { at: [0, FLOOR - 100], size: [1400, 200] }),
    ground(
      'school',
      { at: [385, (FLOOR + ROOF) / 2], size: [240, ROOF - FLOOR] },
      {},
      sprite('school=schoolDoor', { at: [0, (FLOOR - ROOF) / 2], ownOrigin: true }),
    ),
    ground('canopy', { at: [226, BEAM], size: [80, 18] }, {}, sprite('canopy=awning', { ownOrigin: true })),
    run(1, stand(1, LOW), node('queue', {}, sprite('volley=volley', { ownOrigin: true }))),
    run(
      2,
      stand(2, BEAM, AHEAD),
      ground(
        'box',
        { at: [0, FLOOR + 48], size: [116, 96] },
        {},
        sprite('box=vault', { at: [0, -48], ownOrigin: true }),
      ),
    ),
    run(3, node('queue', {}, sprite('melon=waits', { at: [-346, FLOOR + 52] }))),
  ),
  node('ghost', {}, [has(Graphics)]),
  sprite('ouch=ouch', { active: false }),
  sprite('suitor=suitor', { active: false }),
  node(
    'pres',
    { active: false },
    flyer('greeting', BeeItem, { speed: 430, turns: false }),
    flyer('greetingClever=greeting', BeeItem2, { speed: 430, turns: false }),
    flyer(
      'apple',
      BeeCannonBallItem,
      {},
      { gravityScale: 1, fixedRotation: false, density: 1, shapes: [{ circle: 22 }] },
    ),
    flyer('parcel', BeeCannonBallItem, { bullet: 'petal' }, { gravityScale: 1, shapes: [{ circle: 18 }] }),
    flyer('petal', BeeCannonBallBullet, {}, { density: 0.2, shapes: [{ circle: 9 }] }),
    flyer(
      'plane',
      BeeDongFeng17Item,
      {
        startPos: { x: -210, y: 250 },
        cruiseList: [
          { x: -40, y: 300 },
          { x: 120, y: 250 },
        ],
        flyArr: [{ x: -330, y: 160 }],
      },
      { shapes: [{ circle: 26 }] },
    ),
    flyer(
      'melon',
      BeePopeyeItem,
      {},
      { gravityScale: 1, fixedRotation: false, density: 1.2, friction: 0.5, shapes: [{ circle: 52 }] },
    ),
  ),
  ...desk(sprite('pen=pen')),
);
