/*
 * Puts the lighthouse together from three rounds built alike by watch(), of which the first alone
 * is active at the start. The level data refers to nodes by name: swarms leave from west, west2,
 * east2, high and above, and their items are the inactive flyers under pres. ShiftTower looks up
 * dayShift and flock3 as well, so names have to change together. Round numbers count from 1, while
 * the list of rounds counts from 0.
 */
import {
  actor,
  aside,
  BeeItem,
  BeeThornDogTag,
  BeetleItem,
  backdrop,
  desk,
  flyer,
  ground,
  hide,
  levelScene,
  moveBy,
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
import { ShiftTower } from './ShiftTower.ts';
import texts from './texts.ts';

/**
 * The height of the gallery, from which tower, light, lamp, ring and both closing figures are
 * measured, so they move together. Lamp and ring share FLOOR + 118, which is -212.
 */
const FLOOR = -330;
/**
 * Handed to slim() for the moths; beetle and spider go without.
 */
const { line, stone } = BeeThornDogTag;

/** The lamp and whoever holds it; moths sit down on the glass. Those who wait are seen until there is a light. */
const watch = (round: number, ...waiting: Prefab[]): Prefab =>
  node(
    `round${round}`,
    { active: round === 1 },
    sprite(`clock${round}=hour${round}`, { at: [0, -412] }),
    node(
      'roleRoot',
      {},
      role(
        `lamp${round}`,
        { at: [0, FLOOR + 118], size: [130, 220] },
        {},
        actor(`baiPa=keeper${round}`, [0, -116], { scale: 0.62 }),
        [
          [-26, 0],
          [22, -16],
          [4, 32],
        ],
        'sits',
      ),
    ),
    node('queue', {}, sprite(`ring=ring${round}`, { at: [0, FLOOR + 118] }), ...waiting),
    tipPath(`tip${round}`, level.rounds[round - 1]?.way ?? []),
  );

/**
 * Each waiting flock sits exactly where its swarm sets out, flock1 and west both at -290, 130, so
 * move them in pairs. The closing hides field with all its rounds; dawn, keeper and relief stand
 * outside it, or they would stay hidden with it.
 */
export default levelScene(
  {
    id: -30003,
    level,
    texts,
    type: ShiftTower,
    props: {
      innocent: ['ferry', 'dayShift', 'far1', 'far2', 'far3'],
      penColour: '#FFCB3D',
      penShine: '#FFF6C8',
      penWidth: 20,
      closing: [
        hide(['dark', 'field', 'light']),
        aside(show(['dawn', 'keeper', 'relief'], 0.3)),
        aside(moveBy('relief', { x: -40 }, 0.3)),
      ],
    },
  },
  backdrop(),
  sprite('dawn=dawn', { active: false }),
  sprite('light=light', { at: [0, FLOOR + 130] }),
  sprite('ferry=ferry', { at: [-300, -100] }),
  node('west', { at: [-290, 130] }),
  node('west2', { at: [-300, 20] }),
  node('east2', { at: [300, 20] }),
  node('high', { at: [25, 136] }),
  node('above', { at: [25, 350] }),
  sprite('tower=tower', { at: [0, FLOOR], ownOrigin: true }),
  node(
    'field',
    {},
    node('middle', { active: false }, sprite('halo=halo')),
    ground('gallery', { at: [0, FLOOR - 40], size: [460, 80] }),
    watch(
      1,
      sprite('flock=flock1', { at: [-290, 130] }),
      sprite('sunglasses=dayShift', { at: [272, 66] }),
      sprite('guest=far1', { at: [190, 262], scale: 0.9, ownOrigin: true }),
    ),
    watch(
      2,
      sprite('flock=flock2', { at: [-300, 20] }),
      sprite('flock=flock3', { at: [300, 20], scale: [-1, 1] }),
      sprite('guest=far2', { at: [110, 280], scale: 1, ownOrigin: true }),
    ),
    watch(
      3,
      sprite('flock=flock4', { at: [25, 136], scale: [-1, 1] }),
      sprite('guest=far3', { at: [0, 330], ownOrigin: true }),
    ),
  ),
  sprite('dark', { picture: 'common/white', size: [1000, 1750], tint: 0x0b0a24, opacity: 0, z: 60 }),
  actor('dayOff=keeper', [-138, FLOOR + 2], { scale: 0.8, active: false }),
  sprite('relief=relief', { at: [140, FLOOR + 84], active: false }),
  node(
    'pres',
    { active: false },
    slim(flyer('moth', BeeItem, { speed: 320 }, {}, sprite('asleep=rest', { active: false, z: 1 })), stone, line),
    flyer('beetle', BeetleItem, {}, { density: 2.5, shapes: [{ circle: 24 }] }),
    flyer('spider=guest', SpiderItem, { speed: 230 }, { sensor: true, shapes: [{ circle: 30 }] }),
  ),
  ...desk(sprite('pen=pen')),
);
