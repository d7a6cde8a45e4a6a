import {
  actor,
  BeeDogSpider,
  BeeItem,
  BeeItem2,
  BeeItemGivePower,
  BeeThornDogTag,
  BeetleItem,
  backdrop,
  desk,
  flyer,
  ground,
  hide,
  levelScene,
  node,
  type Prefab,
  role,
  SpiderItem,
  show,
  slim,
  sprite,
  tipPath,
} from '../../../common/machine/line/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const FLOOR = -290;

/** The lamp and whoever holds it; moths sit down on the glass. */
const watch = (round: number, ...things: Prefab[]): Prefab =>
  node(
    `round${round}`,
    { active: round === 1 },
    sprite(`clock${round}=hour${round}`, { at: [0, -386] }),
    node(
      'roleRoot',
      {},
      role(
        `lamp${round}`,
        { at: [0, FLOOR + 98], size: [112, 186] },
        {},
        actor(`baiPa=keeper${round}`, [0, -92], { scale: 0.48 }),
        [
          [-20, 0],
          [18, -14],
          [4, 26],
        ],
        'sits',
      ),
    ),
    ...things,
    tipPath(`tip${round}`, level.rounds[round - 1]?.way ?? []),
  );

export default levelScene(
  {
    id: -30003,
    level,
    texts,
    type: BeeDogSpider,
    props: { penColour: '#FFCB3D', closing: [hide('dark'), show(['dawn', 'relief'], 0.8)] },
  },
  backdrop(),
  sprite('dawn=dawn', { active: false }),
  sprite('light=light', { at: [0, FLOOR + 110] }),
  sprite('ferry=ferry', { at: [-304, -92] }),
  node('west', { at: [-430, 120] }),
  node('east', { at: [430, 160] }),
  node('above', { at: [0, 470] }),
  node(
    'field',
    {},
    sprite('tower=tower', { at: [0, FLOOR], ownOrigin: true }),
    ground('gallery', { at: [0, FLOOR - 40], size: [460, 80] }),
    ...[-150, 150].map((x, i) =>
      ground(
        `rail${i}`,
        { at: [x, FLOOR + 36], size: [16, 72] },
        { tag: BeeThornDogTag.stone },
        sprite(`rail=post${i}`),
      ),
    ),
    watch(
      1,
      ground('hut', { at: [156, FLOOR + 116], size: [112, 232] }, {}, sprite('hut=cabin')),
      sprite('guest=far1', { at: [236, 330], scale: 0.5, ownOrigin: true }),
    ),
    watch(2, sprite('guest=far2', { at: [190, 250], scale: 0.75, ownOrigin: true })),
    watch(3),
  ),
  sprite('dark', { picture: 'common/white', size: [1000, 1750], tint: 0x0b0a24, opacity: 0, z: 60 }),
  sprite('relief=relief', { at: [214, -190], active: false, z: 61 }),
  node(
    'pres',
    { active: false },
    slim(flyer('moth', BeeItem, { speed: 230 }), BeeThornDogTag.stone),
    slim(flyer('mothClever=moth', BeeItem2, { speed: 230 }), BeeThornDogTag.stone),
    slim(flyer('mothFriend=moth', BeeItemGivePower, { speed: 230 }), BeeThornDogTag.stone),
    flyer('beetle', BeetleItem, {}, { density: 2.5, shapes: [{ circle: 24 }] }),
    flyer('spider=guest', SpiderItem, {}, { sensor: true, shapes: [{ circle: 30 }] }),
  ),
  ...desk(sprite('pen=pen')),
);
