/*
 * Builds the node tree of the level: the scenery, a field with three rounds of which the first
 * starts active, the rope's drawing node, the landlady's tub and the closing scene. Fruit numbers
 * tie it together, since they choose the picture, name the node and fill the bill. They have to
 * agree with the types and amounts in index.ts, which also supplies the hint path of each round.
 * The tree is handed to levelScene together with FruitRun, so node names should not be changed
 * here alone.
 */
import {
  actor,
  backdrop,
  cutTo,
  desk,
  Fruit,
  FruitTag,
  ground,
  has,
  label,
  lastScene,
  levelScene,
  loose,
  node,
  type Prefab,
  screenSpot,
  sprite,
  talkBubble,
  tipPath,
  type XY,
} from '../../../common/machine/line/index.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import { FruitRun } from './FruitRun.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The position is the number of the kind. Round 1 in index.ts asks for 0 and 4, which are apple
 * and banana here. A number beyond the list would give the picture name "undefined".
 */
const KINDS = ['apple', 'mango', 'peach', 'orange', 'banana'];
/**
 * The layout below names its fruit through these; their numbers have to follow the order of KINDS.
 */
const { Apple, Mango, Peach, Orange, Banana } = Fruit;

/** A fruit bears the number of its kind. */
const fruit = (kind: number, at: XY): Prefab =>
  loose(
    String(kind),
    { at },
    { tag: FruitTag.Enemy, shapes: [{ circle: 31 }], linearDamping: 2.5, angularDamping: 2, friction: 0.1 },
    sprite(`${KINDS[kind]}=picture`),
  );
/** As red as an apple, and no fruit. */
const tomato = (at: XY): Prefab =>
  loose(
    'tomato',
    { at },
    { tag: FruitTag.Enemy, shapes: [{ circle: 31 }], linearDamping: 2.5, angularDamping: 2, friction: 0.1 },
    sprite('tomato=picture'),
  );
/**
 * The circle of 36 is smaller than half the drawn 88, so the tips of the spikes stick out of the
 * shape.
 */
const durian = (at: XY): Prefab =>
  ground('durian', { at }, { tag: FruitTag.Danger, shapes: [{ circle: 36 }] }, sprite('durian=spikes'));
/**
 * Returns a copy with the parts of a throwaway loose node added, except the first. It relies on
 * the order in which loose lists its parts. Durians, turtle and tub need it because they come from
 * ground; the fruit is loose already.
 */
const withRelay = (thing: Prefab): Prefab => ({
  ...thing,
  parts: [...thing.parts, ...loose('relay', {}).parts.slice(1)],
});

/**
 * Distance between two slots on the bill. Two kinds sit at -33.5 and 33.5 on paper 156 wide, five
 * from -134 to 134 on 357.
 */
const PITCH = 67;
/** What is wanted, in a row beside the ink. */
const bill = (round: number, kinds: readonly number[]): Prefab =>
  node(
    `bill${round}`,
    { at: [92, 414] },
    sprite('bill=paper', { size: [kinds.length * PITCH + 22, 60] }),
    ...kinds.map((kind, i) =>
      node(
        `bill${round}-${kind}`,
        { at: [(i - (kinds.length - 1) / 2) * PITCH, 0] },
        sprite(`${KINDS[kind]}=wanted`, { at: [-18, 2], scale: 0.4 }),
        label('count', '', { at: [15, 0], size: [38, 36], fontSize: 21 }),
      ),
    ),
  );

/**
 * Rounds count from 1, the list in index.ts from 0. Without an entry there the hint path is empty.
 * The names dangerRoot and enemyRoot recur in each round, so they are unique only below their own
 * round node.
 */
const water = (round: number, kinds: readonly number[], fruits: Prefab[], dangers: XY[], ...things: Prefab[]): Prefab =>
  node(
    `round${round}`,
    { active: round === 1 },
    bill(round, kinds),
    node('dangerRoot', {}, ...dangers.map((at) => withRelay(durian(at)))),
    ...things,
    node('enemyRoot', {}, ...fruits),
    tipPath(`tip${round}`, level.rounds[round - 1]?.way ?? []),
  );

/**
 * In round 3 the turtle lies between three wanted fruits on the left and two on the right, which
 * is why index.ts has a way and a rest. The name feast must be the same in closing and in
 * lastScene.
 */
export default levelScene(
  {
    id: -30006,
    level,
    texts,
    type: FruitRun,
    props: { innocent: ['ring', 'duck', 'toLet'], penColour: '#A8673A', closing: [cutTo('feast')] },
    above: [
      lastScene(
        'feast',
        actor('debtor', screenSpot(298, 1206), { scale: 1.3 }),
        actor('bather', screenSpot(626, 1216), { scale: 1.4 }),
        sprite('bath=bath', { at: screenSpot(500, 1012), ownOrigin: true }),
        actor('turtle', screenSpot(410, 1344), { scale: 1.25 }),
        sprite('paid=paid', { at: screenSpot(266, 1286) }),
      ),
    ],
  },
  backdrop(),
  sprite('wreck=wreck', { at: [-150, 244], angle: -98, scale: 1.14, ownOrigin: true }),
  sprite('toLet=toLet', { at: [-84, 268] }),
  actor('seller', [146, 158], { scale: 0.72 }),
  sprite('ring=ring', { at: [-316, 30], scale: 0.72 }),
  sprite('duck=duck', { at: [292, -416], scale: 0.7 }),
  node(
    'field',
    {},
    water(
      1,
      [Apple, Banana],
      [
        fruit(Apple, [-150, -10]),
        fruit(Apple, [46, 74]),
        fruit(Banana, [0, -24]),
        tomato([-56, 50]),
        fruit(Peach, [-270, -120]),
        fruit(Orange, [-170, -270]),
        fruit(Mango, [0, -330]),
      ],
      [],
    ),
    water(
      2,
      [Orange, Peach],
      [
        fruit(Orange, [-72, -40]),
        fruit(Orange, [0, -10]),
        fruit(Orange, [72, -40]),
        fruit(Peach, [-38, -110]),
        fruit(Peach, [38, -110]),
        fruit(Banana, [-250, -330]),
        fruit(Apple, [60, -330]),
      ],
      [
        [0, 112],
        [-196, -50],
        [196, -50],
      ],
    ),
    water(
      3,
      [Apple, Mango, Peach, Orange, Banana],
      [
        fruit(Apple, [-222, 20]),
        fruit(Mango, [-160, 84]),
        fruit(Peach, [-166, -50]),
        fruit(Orange, [186, 66]),
        fruit(Banana, [216, -30]),
        fruit(Apple, [-230, -330]),
        fruit(Orange, [0, -340]),
      ],
      [
        [-96, -190],
        [110, -190],
      ],
      withRelay(
        ground(
          'turtle',
          { at: [0, -50] },
          { tag: FruitTag.Barrier, shapes: [{ circle: 40 }] },
          actor('turtle=shell', [0, -30]),
        ),
      ),
    ),
    sprite('goal=goal', { active: false }),
    node('ropeRoot', {}, node('ctx', {}, [has(Graphics)])),
    withRelay(
      ground(
        'role',
        { at: [230, -222], z: 45 },
        { tag: FruitTag.Role, sensor: true, shapes: [{ circle: 44 }] },
        node(
          'boat',
          {},
          actor('fang', [0, -70], { scale: 1.25 }),
          talkBubble('speech', [0, 240], 30, [320, 92], 'words'),
        ),
      ),
    ),
    sprite('hand', { picture: 'common/hand', at: [20, -160], z: 60 }),
  ),
  ...desk(sprite('pen=pen')),
);
