import {
  actor,
  BeeCannonBallBullet,
  BeeCannonBallItem,
  BeeCannonItem,
  BeeDongFeng17Item,
  BeeItem,
  BeeItem2,
  BeePopeyeItem,
  BeeSpecialThornDog,
  backdrop,
  desk,
  flyer,
  ground,
  has,
  levelScene,
  node,
  type Prefab,
  role,
  show,
  sprite,
  tipPath,
} from '../../../common/machine/line/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const FLOOR = -330;

const teacher = (round: number): Prefab =>
  node(
    'roleRoot',
    {},
    role(
      `teacher${round}`,
      { at: [0, FLOOR + 94], size: [84, 186] },
      {},
      actor(`song=runs${round}`, [0, -93], { scale: 0.48 }),
      [
        [-26, -4],
        [24, 0],
        [0, 22],
      ],
      'present',
    ),
  );

/** The ball machine out of the gym. */
const machine = (round: number, x: number): Prefab =>
  node(
    `thrower${round}`,
    { at: [x, FLOOR + 66] },
    [has(BeeCannonItem, { item: 'apple' })],
    sprite('thrower=machine', { ownOrigin: true }),
  );

/** Out of the gym, too: whoever stands between two of them needs only a lid. */
const vaultingBox = (name: string, x: number): Prefab =>
  ground(name, { at: [x, FLOOR + 105], size: [116, 210] }, {}, sprite('box=box', { at: [0, -105], ownOrigin: true }));

export default levelScene(
  {
    id: -30005,
    level,
    texts,
    type: BeeSpecialThornDog,
    props: { closing: [show('paper', 0.3)] },
  },
  backdrop(),
  node('west', { at: [-430, 60] }),
  node('east', { at: [430, 330] }),
  node('ground', { at: [-430, FLOOR + 62] }),
  node(
    'field',
    {},
    ground('floor', { at: [0, FLOOR - 100], size: [1400, 200] }),
    node(
      'round1',
      {},
      sprite('gate=gateSign', { at: [0, FLOOR], ownOrigin: true }),
      actor('guo', [322, FLOOR + 8], { scale: 0.5 }),
      machine(1, 232),
      teacher(1),
      tipPath('tip1', level.rounds[0]?.way ?? []),
    ),
    node(
      'round2',
      { active: false },
      sprite('pole=pole', { at: [256, FLOOR], ownOrigin: true }),
      machine(2, -290),
      vaultingBox('boxLeft', -150),
      vaultingBox('boxRight', 150),
      teacher(2),
      tipPath('tip2', level.rounds[1]?.way ?? []),
    ),
    node(
      'round3',
      { active: false },
      ground(
        'wall',
        { at: [250, FLOOR + 190], size: [260, 380] },
        {},
        sprite('school=schoolDoor', { at: [0, -190], ownOrigin: true }),
      ),
      teacher(3),
      tipPath('tip3', level.rounds[2]?.way ?? []),
    ),
  ),
  sprite('paper=paper', { at: [-190, 40], active: false }),
  node(
    'pres',
    { active: false },
    flyer('greeting', BeeItem, { speed: 190 }),
    flyer('greetingClever=greeting', BeeItem2, { speed: 190 }),
    flyer(
      'apple',
      BeeCannonBallItem,
      {},
      { gravityScale: 1, fixedRotation: false, density: 1, shapes: [{ circle: 20 }] },
    ),
    flyer('parcel', BeeCannonBallItem, { bullet: 'petal' }, { gravityScale: 1, shapes: [{ circle: 18 }] }),
    flyer('petal', BeeCannonBallBullet, {}, { density: 0.2, shapes: [{ circle: 9 }] }),
    flyer(
      'plane',
      BeeDongFeng17Item,
      {
        startPos: { x: 210, y: 250 },
        cruiseList: [
          { x: -40, y: 300 },
          { x: -230, y: 240 },
        ],
        flyArr: [{ x: -330, y: 60 }],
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
