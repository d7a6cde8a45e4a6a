/*
 * Lays out the photo with its three people, the things around them and the pieces that can be
 * moved. `own` and `part` make the pieces, the three nodes gather them by person, and the default
 * export hands the lot to `photoScene` together with the level's rules and texts. In a string such
 * as 'bow=riband' the picture comes first and the piece's name second; the moves in the solution
 * find their targets by that name, so renaming a piece means renaming it there too. Pieces with
 * `active: false` are absent at the start.
 */
import {
  actor,
  breathing,
  bubbleOf,
  lastScene,
  type NodeOptions,
  node,
  type Prefab,
  photoScene,
  screenSpot,
  sprite,
  standing,
  type XY,
} from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Everything about a person is drawn between that person's feet. */
const own = (picture: string, name: string, options: NodeOptions = {}): Prefab =>
  sprite(`${picture}=${name}`, { ...options, ownOrigin: true });
/** A thing of its own place and size. */
const part = (name: string, at: XY, picture?: string, options: NodeOptions = {}): Prefab =>
  picture ? sprite(`${picture}=${name}`, { at, ...options }) : node(name, { at, size: [110, 110], ...options });

/**
 * Positions inside count from the fox's feet, so moving this node takes everything along. Parts
 * without a picture, like `fox_face_box`, are bare areas to touch or drop on. The three loose
 * tails are each dragged onto `fox_tail_finish`, which holds one hidden piece per tail: the map
 * gives `stole1` at x -40, `stole2` at 0 and `stole3` at 40.
 */
const fox = node(
  'left',
  { at: [-216, -300] },
  breathing(),
  part('fox_tail_unfinish1', [-96, 70], 'tail', { angle: 30 }),
  part('fox_tail_unfinish2', [-104, 130], 'tail', { angle: 6 }),
  part('fox_tail_unfinish3', [98, 84], 'tail', { angle: -34 }),
  own('fox', 'foxBody'),
  part('fox_body_box', [0, 110], undefined, { size: [130, 150] }),
  node(
    'fox_tail_finish',
    { at: [0, 204], size: [150, 60] },
    ...[-40, 0, 40].map((x, i) => sprite(`stole=stole${i + 1}`, { at: [x, 0], active: false })),
  ),
  node('fox_ear', { at: [0, 392] }, own('foxEars', 'foxEars'), sprite('bow=foxBow', { at: [0, 0], active: false })),
  node('fox_face', { at: [0, 306], size: [130, 110] }, sprite('whiskers=whiskers', { at: [0, -30] })),
  node('fox_face_box', { at: [0, 376], size: [100, 100] }),
  sprite('foxHead=fox_face_original', { at: [0, 318], active: false }),
  part('riband', [-70, 150], 'bow'),
  sprite('anger=fox_anger', { at: [60, 400], active: false }),
);

/**
 * `z: 1` puts it before the fox, which has none. The open palm belongs to this node, but the
 * fingers that close over it do not: they are `snake_hand_maxLayer` in the scene below. Shift this
 * node and they have to be shifted by the same amount.
 */
const snake = node(
  'middle',
  { at: [4, -226], z: 1 },
  breathing(2.7),
  // It comes out from under the hem.
  part('snake_tail', [34, 4], 'snakeTail'),
  own('snake', 'snakeBody'),
  own('cover', 'cover', { active: false }),
  part('skin', [40, 0], undefined, { size: [180, 100] }),
  part('snake_cover', [0, 246], undefined, { size: [110, 70] }),
  sprite('shoe=snake_rFoot', { at: [24, 8], active: false }),
  sprite('tongue=snake_jaw', { at: [0, 262] }),
  part('snake_goldhairpin', [-26, 426], 'pin'),
  sprite('bun=bun', { at: [4, 426] }),
  part('snake_head', [30, 380], undefined, { size: [92, 192] }),
  sprite('scale=snake_forehead', { at: [0, 366], size: [64, 52] }),
  part('snake_rHand_let', [70, 148], 'fan', { active: false }),
  sprite('fan=snake_rHand_let2', { at: [8, 284], angle: 10, active: false }),
  sprite('palm=snake_rHand_hold', { at: [78, 164] }),
  sprite('anger=snake_anger', { at: [70, 400], active: false }),
);

/**
 * Absent at first. It stands at x 226 like the lotus, 30 lower, and the winning moves carry the
 * loose piece named `rabbit` to that lotus before they tap `rabbit_fur_box`, so this node has to
 * be active by then.
 */
const rabbit = node(
  'right',
  { at: [226, -330], active: false, z: 2 },
  breathing(1.9),
  own('girl', 'rabbitBody'),
  own('rabbitEars', 'rabbitEars'),
  node(
    'rabbit_body',
    { at: [0, 158] },
    sprite('carrot=carrot'),
    sprite('flowers=flowers', { at: [0, -34], active: false }),
  ),
  part('rabbit_hand_box', [0, 112], undefined, { size: [130, 110] }),
  sprite('fur=rabbit_fur1', { at: [-46, 204] }),
  sprite('fur=rabbit_fur2', { at: [46, 200] }),
  node('rabbit_fur_box', { at: [0, 202], size: [170, 66] }),
  node('brim', { at: [-36, 266], size: [150, 66] }),
  sprite('cap=rabbit_cover_hair', { at: [-30, 300], angle: -15 }),
  node('rabbit_cover_hair_box', { at: [72, 330], size: [90, 130] }),
  sprite('anger=rabbit_anger', { at: [60, 400], active: false }),
);

/**
 * The loose pieces lie beside the `people` node so that their z of 4 or 5 beats everybody in it.
 * That is how something can be held: the palm is inside the snake at scene height -226 + 164 =
 * -62, the rabbit lies over it with z 4, and the fingers at -76 cover the rabbit with z 5.
 * `people` has no offset of its own, so points given relative to it are scene points.
 */
export default photoScene({
  id: -22138,
  level,
  texts,
  innocent: [
    sprite('lion=lion', { at: [330, -196], ownOrigin: true }),
    node('sill', { at: [0, -126], size: [300, 66] }),
    node(
      'cat',
      { at: [-40, -440], size: [150, 210], anchor: [0.5, 0], scale: 0.9 },
      own('catTail', 'catTail', { active: false }),
      own('cat', 'catBody'),
      own('catScale', 'catScale', { active: false }),
      own('catWhiskers', 'catWhiskers', { active: false }),
    ),
  ],
  above: [
    lastScene(
      'counted',
      actor('landlady', screenSpot(500, 1060), { scale: 1.12 }),
      sprite('follows=follows', { at: screenSpot(372, 1076), ownOrigin: true, scale: 1.1 }),
      standing('hiders', screenSpot(0, 0)),
    ),
  ],
  people: [
    sprite('lotus=lotus', { at: [226, -300] }),
    node('people', {}, fox, snake, rabbit),
    part('rabbit', [88, -34], 'rabbit', { z: 4 }),
    part('snake_hand_maxLayer', [82, -76], 'fingers', { z: 5 }),
    part('powderCase', [-318, -396], 'remover', { z: 4 }),
    actor('faguang', [226, -190], { active: false, z: 5 }),
    bubbleOf('woman', [-232, 228], { size: [282, 84] }),
    bubbleOf('man', [0, 286], { tail: 20 }),
    bubbleOf('girl', [232, 128], { size: [276, 108], tail: 0 }),
  ],
});
