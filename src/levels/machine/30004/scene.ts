/*
 * Builds the level in which a hat behind a shop counter has to be defended through three rounds.
 * One helper makes each round as a node of its own, with the woman, the hat, the round's
 * furniture, a queue and the hint path read from the level data. Only the first round starts
 * active. The scene around them adds what the rounds share: the counter, the adverts, the flyers
 * and the closing picture. Names tie the parts together, so a renamed node has to be renamed
 * wherever it is listed.
 */
import {
  actor,
  aside,
  BeeItem,
  BeeKingItem,
  BeeKingThornDog,
  BeeThornDogTag,
  BrokenStoneItem,
  backdrop,
  cutTo,
  desk,
  flyer,
  ground,
  has,
  label,
  lastScene,
  levelScene,
  loose,
  moveBy,
  node,
  type Prefab,
  role,
  screenSpot,
  sprite,
  tipPath,
} from '../../../common/machine/line/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Upper edge of the counter: its body is 200 high and centred at -336, so its top lies at -236.
 * Her figure, the hat, the shelf and the adverts are reckoned from this number; the queens and the
 * furniture have heights of their own and stay put when it changes.
 */
const COUNTER = -236;
/** Her whole face is seen above the counter. */
const RISES = 62;
/**
 * Works out at [-226, -22], which is 378 above the figure's origin at -400. RISES is in both sums,
 * so raising her lifts the hat by as much; the role's body sits another 24 up, at 2.
 */
const HAT = [-226, COUNTER + 152 + RISES] as const;

/** She behind the counter with a hat that grows, who looks for a home, and what her advertisement speaks of. */
const viewing = (round: number, queen: readonly [number, number], ...things: Prefab[]): Prefab =>
  node(
    `round${round}`,
    { active: round === 1 },
    actor(`manYi=hers${round}`, [HAT[0], COUNTER - 226 + RISES], { scale: 0.92 }),
    node(
      'roleRoot',
      {},
      role(
        `hat${round}`,
        { at: [HAT[0], HAT[1] + 24], size: [170, 70] },
        { sensor: true },
        sprite(`hat${round}=onHead${round}`, { at: [0, -60], ownOrigin: true, scale: 1.3 }),
        [
          [-46, 40],
          [0, 62],
          [46, 40],
        ],
        'settled',
      ),
    ),
    ...things,
    node(
      'queue',
      {},
      ...(round === 3
        ? [
            sprite('annoyed=annoyed', { at: queen, scale: 1.15 }),
            sprite('noisy=noisy', { at: [206, 250], ownOrigin: true }),
          ]
        : [
            sprite('tape=tape', { at: [queen[0] - 8, queen[1] - 66], ownOrigin: true }),
            sprite(`queen=queen${round}`, { at: queen, scale: round === 1 ? 1.25 : 1 }),
          ]),
      ...(round === 1 ? [sprite('rents=rents', { at: [60, 326], ownOrigin: true })] : []),
    ),
    tipPath(`tip${round}`, level.rounds[round - 1]?.way ?? []),
  );

/**
 * The closing steps find their targets by name: 'leaves' is the last scene, and 'leaver' is the
 * node that holds two sprites and an actor, so one move carries all three. In round 3 the sleeping
 * queen has the same spot and scale as the annoyed one in the queue, so move both together.
 */
export default levelScene(
  {
    id: -30004,
    level,
    texts,
    type: BeeKingThornDog,
    props: {
      innocent: ['fang', 'front1', 'front2', 'front3'],
      closing: [cutTo('leaves'), aside(moveBy('leaver', { x: 36, y: 24 }, 1.2))],
    },
    above: [
      lastScene(
        'leaves',
        sprite('front=front', { at: screenSpot(500, 1111), ownOrigin: true }),
        node(
          'leaver',
          { at: screenSpot(546, 610) },
          sprite('pull=pull', { at: [-24, -64], ownOrigin: true }),
          sprite('leaver=royal'),
          actor('begs', [-336, -498], { scale: 1.08, angle: -24 }),
        ),
      ),
    ],
  },
  backdrop(),
  actor('fang', [272, -392], { scale: 0.94 }),
  node('east', { at: [430, 260] }),
  node('west', { at: [-430, 260] }),
  node(
    'field',
    {},
    ground('counter', { at: [0, COUNTER - 100], size: [1400, 200] }),
    viewing(
      1,
      [66, 142],
      sprite('mover=mover', { at: [-224, 150] }),
      sprite('sofa=theirs', { at: [-130, 286], scale: 1.1 }),
      sprite('scout=scout', { at: [246, 240] }),
    ),
    viewing(
      2,
      [16, 120],
      node(
        'garden2',
        { at: [-232, 146], size: [62, 68] },
        [...loose('pot', {}, { kind: 'static', sensor: true, tag: BeeThornDogTag.stone }).parts, has(BrokenStoneItem)],
        sprite('pot=flowerPot', { ownOrigin: true }),
        sprite('cracks=crack', { active: false }),
      ),
      sprite('trumpet=trumpet2', { at: [-84, 268] }),
      sprite('tub=tub2', { at: [106, 282] }),
      sprite('sofa=sofa2', { at: [254, 146] }),
    ),
    viewing(
      3,
      [130, 70],
      // She sleeps as soon as it is quiet.
      sprite('dreams=queen3', { at: [130, 70], scale: 1.15 }),
      sprite('snores=snores', { at: [206, 236] }),
      sprite('trumpet=trumpet3', { at: [-212, 200], scale: 1.5 }),
      sprite('drum=drum3', { at: [-66, 254], scale: 1.5 }),
    ),
  ),
  sprite('counter=shelf', { at: [0, COUNTER], ownOrigin: true }),
  ...[1, 2, 3].map((i) => sprite(`ad${i}=front${i}`, { at: [0, COUNTER - 112] })),
  node(
    'pres',
    { active: false },
    flyer('bee', BeeItem, { power: 700 }, { sensor: true }),
    flyer('queen', BeeKingItem, { worth: 3 }, { density: 3, shapes: [{ circle: 38 }] }),
  ),
  ...desk(sprite('pen=pen')),
  label('holdOut', '撑住', { at: [254, 410], size: [100, 50], fontSize: 32, weight: 900, colour: '#3D2436', z: 80 }),
);
