import {
  actor,
  BeeItem,
  BeeItem2,
  BeeItemGivePower,
  BeeThornDog,
  BeeThornDogTag,
  BeeThornDogWater,
  BoomItem,
  BubbleItem,
  backdrop,
  CrocodileItem,
  desk,
  flyer,
  ground,
  has,
  hide,
  levelScene,
  loose,
  node,
  type Prefab,
  ref,
  role,
  show,
  sprite,
  tipPath,
} from '../../../common/machine/line/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const FLOOR = -330;
const [first, second, third] = level.rounds;

/** The dog, with three places for flowers on his fur. */
const dog = (name: string, x: number, y = FLOOR + 54, kind: 'static' | 'dynamic' = 'static'): Prefab =>
  role(
    name,
    { at: [x, y], size: [92, 100] },
    { kind, density: 0.25, friction: 0.95 },
    actor('dog=guard', [0, -52]),
    [
      [-26, 8],
      [14, -12],
      [22, 30],
    ],
    'flower',
  );

export default levelScene(
  {
    id: -30002,
    level,
    texts,
    type: BeeThornDog,
    props: { closing: [hide('bottle'), show('label', 0.3)] },
  },
  backdrop(),
  actor('yanLi', [-292, -292], { scale: 0.66 }),
  sprite('hive=hive', { at: [296, 176] }),
  node('gate', { at: [-430, 260] }),
  node(
    'field',
    {},
    ground('floor', { at: [0, FLOOR - 100], size: [1400, 200] }),
    node(
      'round1',
      {},
      ground('stone', { at: [-206, FLOOR + 26], size: [90, 52] }, {}, sprite('rock=rock')),
      ground('crate', { at: [200, FLOOR + 34], size: [70, 68] }, {}, sprite('box=crateBox')),
      node(
        'roleRoot',
        {},
        dog('guard1', -50),
        role(
          'poodle1',
          { at: [56, FLOOR + 52], size: [80, 94] },
          { tag: BeeThornDogTag.role2 },
          actor('poodle=sweetheart', [0, -50]),
          [
            [-18, 4],
            [16, 20],
            [0, -16],
          ],
          'flower',
        ),
      ),
      tipPath('tip1', first?.way ?? []),
    ),
    node(
      'round2',
      { active: false },
      node(
        'waterRoot',
        {},
        node('water', { at: [0, -284], size: [250, 40] }, [has(BeeThornDogWater, { raft: ref('raft') })]),
      ),
      loose('raft', { at: [0, -276], size: [170, 16] }, { density: 2, friction: 0.95 }, sprite('plank=plank')),
      node('roleRoot', {}, dog('guard2', 0, -216, 'dynamic')),
      ...[-130, 130].map((x, i) => ground(`rim${i}`, { at: [x, FLOOR + 28], size: [14, 56] })),
      node('croc', { at: [84, -276] }, [has(CrocodileItem, { raft: ref('raft') })], sprite('crocodile=crocodile')),
      sprite('pool=pool', { at: [0, FLOOR + 22] }),
      node(
        'bubble2',
        { at: [210, -60], size: [70, 70] },
        [...loose('b', {}, { kind: 'static', sensor: true, shapes: [{ circle: 36 }] }).parts, has(BubbleItem)],
        sprite('passenger', { picture: 'f30002/bee', active: false }),
        sprite('soap=soap'),
      ),
      tipPath('tip2', second?.way ?? []),
    ),
    node(
      'round3',
      { active: false },
      node('roleRoot', {}, dog('guard3', -36)),
      node(
        'balloonRoot',
        {},
        loose(
          'balloon',
          { at: [78, -194], size: [56, 66] },
          { kind: 'static', sensor: true },
          sprite('balloon=balloonRed'),
        ),
      ),
      node(
        'boneRoot',
        {},
        loose('bone', { at: [78, -268], size: [60, 24] }, { kind: 'static' }, sprite('bone=boneOne')),
      ),
      loose(
        'brush',
        { at: [144, FLOOR + 20], size: [44, 36] },
        { tag: BeeThornDogTag.stone },
        sprite('hedgehog=hedgehog'),
      ),
      node(
        'shampoo',
        { at: [-196, FLOOR + 50], size: [50, 100] },
        [...loose('s', {}, { kind: 'static' }).parts, has(BoomItem)],
        sprite('bottle=bottle'),
        sprite('foam=foam', { active: false }),
      ),
      tipPath('tip3', third?.way ?? []),
    ),
  ),
  sprite('label=label', { at: [0, 210], active: false, z: 60 }),
  node(
    'pres',
    { active: false },
    flyer('bee', BeeItem),
    flyer('beeClever=bee', BeeItem2),
    flyer('beeFriend=bee', BeeItemGivePower),
  ),
  ...desk(sprite('pen=pen')),
);
