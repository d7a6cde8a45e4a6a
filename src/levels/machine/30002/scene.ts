/*
 * Sets up the yard with three rounds around one hive, of which the first starts active and the
 * other two wait switched off. The rounds in index.ts supply the lines for the tips and refer to
 * nodes here by name: hive as the source of the bees, door and pump as the ends of the queue, and
 * the flyers under pres as the kinds of bee. Renaming a node therefore means changing that data
 * too. At the end the field and yanLi are hidden and the report is shown.
 */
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
  RollItem,
  ref,
  role,
  show,
  slim,
  sprite,
  tipPath,
} from '../../../common/machine/line/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The upper surface of the ground: the body is 200 high and its middle lies 100 lower. The heights
 * of bench, raft and cart are all measured from here, so the yard can be raised or lowered with
 * this one number.
 */
const FLOOR = -370;
/** Where one stands on the bench, on the raft and on the cart. */
const BENCH = FLOOR + 58;
/**
 * The upper side of the plank, which is 18 thick and therefore centred 9 lower. The water and the
 * crocodile are placed from this height too, so they move along with it.
 */
const RAFT = FLOOR + 66;
/**
 * The upper side of the cart: its body is 24 high and centred at CART - 12, which is 60 over the
 * floor. The picture hangs 60 below that middle, so the wheels stand on the floor. Cart, balloon
 * and bone get the same speed and way from rolling, which keeps them lined up.
 */
const CART = FLOOR + 72;
/**
 * Taken by position, so the order in index.ts has to match round1 to round3. A round that is
 * absent would leave its tip with an empty line.
 */
const [first, second, third] = level.rounds;

/** The dog, with three places for flowers on his fur. */
const dog = (name: string, x: number, y: number, kind: 'static' | 'dynamic' = 'static'): Prefab =>
  role(
    name,
    { at: [x, y + 62], size: [100, 124] },
    { kind, density: 0.25, friction: 0.95, fixedRotation: true },
    actor('dog=guard', [0, -62]),
    [
      [-30, 10],
      [16, -14],
      [26, 40],
    ],
    'flower',
  );
/** Rolls along with the cart. */
const rolling = (thing: Prefab): Prefab => ({
  ...thing,
  parts: [...thing.parts, has(RollItem, { speed: 30, way: 60 })],
});

/**
 * In the first round the dog is static and stands still on the bench; in the other two he is
 * dynamic and is carried by the friction of a kinematic raft or cart. Raft and water are tied by
 * name: the water and the crocodile both hold a reference to the node called raft. Balloon and
 * bone are sensors, so they notice a touch without pushing the dog off the cart. The flyers under
 * pres are switched off and serve as patterns, with a circle of 18 that is much smaller than the
 * drawn bee. slim receives the line tag for beeFriend, the kind that queues in the third round.
 */
export default levelScene(
  {
    id: -30002,
    level,
    texts,
    type: BeeThornDog,
    props: { innocent: ['second', 'hedgehog', 'yanLi'], closing: [hide(['field', 'yanLi']), show('report', 0.3)] },
  },
  backdrop(),
  actor('yanLi', [-292, -404], { scale: 0.98 }),
  sprite('hive=hive', { at: [246, 142] }),
  node(
    'field',
    {},
    ground('floor', { at: [0, FLOOR - 100], size: [1400, 200] }),
    node(
      'round1',
      {},
      sprite('second=second', { at: [268, FLOOR + 30] }),
      ground(
        'bench',
        { at: [0, FLOOR + 29], size: [310, 58] },
        {},
        sprite('bench=benchTop', { at: [0, -29], ownOrigin: true }),
      ),
      node(
        'roleRoot',
        {},
        dog('guard1', -62, BENCH),
        role(
          'poodle1',
          { at: [72, BENCH + 56], size: [84, 112] },
          { tag: BeeThornDogTag.role2 },
          actor('poodle=sweetheart', [0, -56]),
          [
            [-18, 4],
            [16, 20],
            [0, -16],
          ],
          'flower',
        ),
      ),
      sprite('queue=queue', { at: [250, 90], ownOrigin: true }),
    ),
    node(
      'round2',
      { active: false },
      node(
        'waterRoot',
        {},
        node('water', { at: [0, RAFT - 16], size: [580, 40] }, [
          has(BeeThornDogWater, { raft: ref('raft'), reach: 130 }),
        ]),
      ),
      sprite('pool=pool', { at: [0, FLOOR + 30], z: -1 }),
      loose(
        'raft',
        { at: [-120, RAFT - 9], size: [250, 18] },
        { kind: 'kinematic', friction: 0.95 },
        sprite('plank=plank'),
      ),
      node('roleRoot', {}, dog('guard2', -120, RAFT, 'dynamic')),
      node(
        'croc',
        { at: [-286, RAFT - 4] },
        [has(CrocodileItem, { raft: ref('raft') })],
        sprite('crocodile=crocodile'),
      ),
      sprite('front=poolFront', { at: [0, FLOOR + 18] }),
      node(
        'bubble2',
        { at: [128, 40], size: [80, 80] },
        [...loose('b', {}, { kind: 'static', sensor: true, shapes: [{ circle: 40 }] }).parts, has(BubbleItem)],
        sprite('passenger', { picture: 'f30002/bee' }),
        sprite('soap=soap'),
      ),
    ),
    node(
      'round3',
      { active: false },
      sprite('sign=sign', { at: [284, 44] }),
      rolling(
        loose(
          'cart',
          { at: [110, CART - 12], size: [270, 24] },
          { kind: 'kinematic', friction: 0.95 },
          sprite('cart=cartBody', { at: [0, -60], ownOrigin: true }),
        ),
      ),
      node('roleRoot', {}, dog('guard3', 160, CART, 'dynamic')),
      node(
        'balloonRoot',
        {},
        rolling(
          loose(
            'balloon',
            { at: [50, CART + 118], size: [56, 66] },
            { kind: 'kinematic', sensor: true },
            sprite('balloon=balloonRed'),
          ),
        ),
      ),
      node(
        'boneRoot',
        {},
        rolling(
          loose(
            'bone',
            { at: [50, CART + 46], size: [60, 24] },
            { kind: 'kinematic', sensor: true },
            sprite('bone=boneOne'),
          ),
        ),
      ),
      loose(
        'brush',
        { at: [-212, FLOOR - 4], size: [52, 40] },
        { tag: BeeThornDogTag.stone },
        sprite('hedgehog=hedgehog'),
      ),
      node(
        'shampoo',
        { at: [-126, FLOOR + 84], size: [80, 160] },
        [...loose('s', {}, { kind: 'static', sensor: true }).parts, has(BoomItem)],
        sprite('bottle=bottle', { scale: 1.5 }),
        sprite('foam=foam', { active: false }),
      ),
    ),
    // A round that is laid out again keeps its tip.
    tipPath('tip1', first?.way ?? []),
    tipPath('tip2', second?.way ?? []),
    tipPath('tip3', third?.way ?? []),
  ),
  // Where the queue begins, sign included, and where it ends, from the bottle's pump to its foot.
  node('door', { at: [262, 90] }),
  node('pump', { at: [-126, FLOOR + 134] }),
  node(
    'report',
    { active: false },
    actor('vain=vainDog', [-60, FLOOR - 50]),
    actor('caught', [262, FLOOR - 30], { scale: 1.05 }),
    sprite('inspector1=clerk', { at: [-268, 120] }),
    sprite('inspector2=packer', { at: [300, 290], scale: 0.8 }),
    sprite('taster=taster', { at: [110, 130], ownOrigin: true }),
  ),
  node(
    'pres',
    { active: false },
    flyer('bee', BeeItem, {}, { shapes: [{ circle: 18 }] }),
    flyer('beeClever=bee', BeeItem2, {}, { shapes: [{ circle: 18 }] }),
    slim(flyer('beeFriend=bee', BeeItemGivePower, {}, { shapes: [{ circle: 18 }] }), BeeThornDogTag.line),
  ),
  ...desk(sprite('pen=pen')),
);
