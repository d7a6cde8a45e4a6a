import {
  actor,
  BeeItem,
  BeeKingItem,
  BeeKingThornDog,
  BeeThornDogTag,
  BrokenStoneItem,
  backdrop,
  desk,
  flyer,
  ground,
  has,
  levelScene,
  loose,
  node,
  type Prefab,
  role,
  show,
  sprite,
  tipPath,
} from '../../../common/machine/line/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const COUNTER = -280;
/** Width and height of what is to be covered, head and hat. */
const HATS = [
  [150, 166],
  [160, 190],
  [176, 198],
] as const;

const pot = (name: string, x: number): Prefab =>
  node(
    name,
    { at: [x, COUNTER + 34], size: [62, 68] },
    [...loose('pot', {}, { kind: 'static', tag: BeeThornDogTag.stone }).parts, has(BrokenStoneItem)],
    sprite('pot=flowerPot', { ownOrigin: true }),
    sprite('cracks=crack', { active: false }),
  );

const hat = (round: number): Prefab => {
  const [width, height] = HATS[round - 1] ?? [150, 160];
  return node(
    `round${round}`,
    { active: round === 1 },
    node(
      'roleRoot',
      {},
      role(
        `lady${round}`,
        { at: [0, COUNTER + height / 2], size: [width, height] },
        {},
        actor(`manYi=hers${round}`, [0, -height / 2 - 120], { scale: 0.6 }),
        [
          [-40, 30],
          [36, 44],
          [0, 58],
        ],
        'settled',
      ),
    ),
    sprite(`hat${round}=onHead${round}`, { at: [0, COUNTER + 102], ownOrigin: true, z: 4 }),
    pot(`left${round}`, -206),
    pot(`right${round}`, 206),
    tipPath(`tip${round}`, level.rounds[round - 1]?.way ?? []),
  );
};

export default levelScene(
  {
    id: -30004,
    level,
    texts,
    type: BeeKingThornDog,
    props: { closing: [show(['fountain', 'viewer'], 0.3)] },
  },
  backdrop(),
  actor('fang', [-286, -392], { scale: 0.78 }),
  node('east', { at: [430, 260] }),
  node('west', { at: [-430, 260] }),
  node('field', {}, ground('counter', { at: [0, COUNTER - 100], size: [1400, 200] }), hat(1), hat(2), hat(3)),
  sprite('counter=front', { at: [0, COUNTER], ownOrigin: true }),
  sprite('fountain=fountain', { at: [0, -30], active: false }),
  sprite('queen=viewer', { at: [-150, -92], active: false }),
  node(
    'pres',
    { active: false },
    flyer('bee', BeeItem, { power: 700 }),
    flyer('queen', BeeKingItem, { worth: 3 }, { density: 3, shapes: [{ circle: 30 }] }),
  ),
  ...desk(sprite('pen=pen')),
);
