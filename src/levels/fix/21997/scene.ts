/*
 * Lays out an aircraft cabin with four seated passengers, a captain, their belongings and a hatch
 * below, and hands it all to photoScene as data. Heights at a seat come from above, so people,
 * touch areas and belongings there shift together when FLOOR, SIZE or LOW changes. In a string
 * such as 'case1=luggage1' the picture stands left of the equals sign and the node's name right of
 * it; the moves in solution.ts go by the right-hand name. Things that come to light later are
 * already placed here with active: false.
 */
import { actor, bubbleOf, lastScene, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** What becomes of each thing in the fields below, and where. */
const finders = [
  ...['luggage1', 'luggage2', 'luggage3', 'box', 'clothing1', 'clothing2', 'clothing3', 'hair', 'leg', 'leghair'],
  ...['money', 'laptop', 'cola', 'book', 'wheel'],
].map((thing, i) =>
  sprite(`${thing}_down=${thing}_down`, { at: [[-240, -80, 80, 226][i % 4] ?? 0, -376], active: false }),
);
/** Middle of each seat, and the floor of the cabin. */
const seats = [-318, -208, -98, 12] as const;
/**
 * Scene heights grow upwards. Things lying about are set from this directly, such as the pill at
 * FLOOR + 14 = -82, without the shift of a seat.
 */
const FLOOR = -96;
/**
 * Both the scale of the four passengers and the factor in above, so a height measured on an
 * unscaled figure still meets the same part of the body after a change here.
 */
const SIZE = 0.62;
/**
 * Shift of each seat against FLOOR, in the order of seats; the two lists must stay in step. For
 * the laptop, above(150, 3) gives -96 - 12 + 93 = -15.
 */
const LOW = [6, -14, 8, -12] as const;
/** So high above the floor, at the size of those who sit there. */
const above = (y: number, seat = 0): number => FLOOR + (LOW[seat] ?? 0) + y * SIZE;

/**
 * Shut and opened doors share a spot: left and left2 both stand at -236, 262 with scale 0.78, so
 * one can take the other's place without a jump. Nodes with a size but no picture, such as hatch,
 * trousers and coder_box, are areas to drop on or swipe. The five boxes run from x -69 to 143 in
 * steps of 53.
 */
export default photoScene({
  id: -21997,
  level,
  texts,
  zooms: true,
  plain: true,
  caption: '超重：',
  innocent: [
    sprite('hat=hat', { at: [66, 190], z: 1, scale: 0.74 }),
    sprite('parachute=parachute', { at: [-336, 164], z: 1, scale: 0.8 }),
    sprite('gear=gear1', { at: [-250, -182], z: 1 }),
    sprite('gear=gear2', { at: [60, -182], z: 1 }),
  ],
  above: [lastScene('wearers')],
  people: [
    sprite('hill=hill', { at: [0, 40], ownOrigin: true }),
    node('hatch', { at: [0, -306], size: [750, 320] }),
    ...finders,
    sprite('plane=plane', { at: [0, 0], ownOrigin: true }),
    sprite('left=left', { at: [-236, 262], scale: 0.78 }),
    sprite('open=left2', { at: [-236, 262], scale: 0.78, active: false }),
    sprite('right=right', { at: [38, 262], scale: 0.78 }),
    sprite('open=right2', { at: [38, 262], scale: 0.78, active: false }),
    ...[-316, -236, -156].map((x, i) =>
      sprite(`case${i + 1}=luggage${i + 1}`, { at: [x, 264], scale: 0.86, active: false }),
    ),
    ...[1, 2, 3, 4, 5].map((k) => sprite(`box=box${k}`, { at: [-122 + k * 53, 258], scale: 0.8, active: false })),
    ...seats.map((x, i) => sprite(`seat=seat${i}`, { at: [x, above(170, i)], scale: 0.7 })),
    poser('yanli', 'yan', [seats[0], above(0, 0)], ['head=sick'], { scale: SIZE }),
    sprite('stuffed=stuffed', { at: [seats[0], above(0, 0)], ownOrigin: true }),
    node('yanli_box', { at: [seats[0], above(210, 0)], size: [100, 210] }),
    node('trousers', { at: [seats[0], above(50, 0)], size: [104, 92] }),
    actor('duan', [seats[1], above(0, 1)], { scale: SIZE }),
    actor('fang', [seats[2], above(0, 2)], { scale: SIZE }),
    sprite('knob=knob', { at: [-74, above(38, 2)], scale: 0.8 }),
    node('skirt', { at: [seats[2], above(60, 2)], size: [110, 112] }),
    poser('chengxuyuan', 'coder', [seats[3], above(0, 3)], ['cotton=ears'], { scale: SIZE }),
    node('coder_box', { at: [seats[3], above(210, 3)], size: [100, 210] }),
    sprite('rim=peeping', { at: [190, -18], scale: 0.96 }),
    actor('captain=jizhang', [140, FLOOR + 20], { scale: 0.68 }),
    sprite('coins=money', { at: [seats[0], above(150, 0)], size: [90, 100], scale: 0.8 }),
    sprite('coat3=clothing3', { at: [seats[1], above(164, 1)], scale: 0.68 }),
    sprite('coat2=clothing2', { at: [seats[1], above(164, 1)], scale: 0.72 }),
    sprite('coat1=clothing1', { at: [seats[1], above(164, 1)], scale: 0.78 }),
    sprite('wig=hair', { at: [seats[2], above(334, 2)], scale: 0.8 }),
    sprite('laptop=laptop', { at: [seats[3], above(150, 3)], scale: 0.8 }),
    sprite('cola=cola', { at: [74, FLOOR + 14], size: [90, 100], scale: 0.8 }),
    sprite('wool=leghair', { at: [-340, FLOOR], scale: 0.8, active: false }),
    sprite('ham=leg', { at: [-98, FLOOR + 24], scale: 0.94, z: 1, active: false }),
    sprite('wheel=wheel', { at: [196, -30], scale: 0.9, active: false }),
    sprite('bag=bag', { at: [-36, FLOOR - 4], scale: 0.94 }),
    sprite('books=book', { at: [-42, FLOOR], scale: 0.8, active: false }),
    sprite('pill=medicine', { at: [-262, FLOOR + 14], scale: 0.9 }),
    sprite('cotton=cotton', { at: [-156, FLOOR + 14], scale: 1 }),
    bubbleOf('严丽', [-190, 190], { tail: -100 }),
    bubbleOf('段安', [-190, 190], { tail: 0 }),
    bubbleOf('方冬梅', [-98, 200], { tail: 0 }),
    bubbleOf('程序员:man', [12, 190], { tail: 0 }),
    bubbleOf('机长:man', [222, 322]),
  ],
});
