/*
 * Builds the view out of the freezer from back to front: the glow and the market side first, then
 * the friends and the snowman, then the chest and the frost around them. The names are those that
 * the fixes in index.ts hide, show, swap or drop things onto. The closing cuts to queue, where the
 * owner stands by what has melted.
 */
import {
  actor,
  bubbleOf,
  lastScene,
  node,
  photoScene,
  poser,
  screenSpot,
  sprite,
  standing,
  thing,
} from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * One measure for all four friends, as two of them change places in fix 7. Hats sit at the feet
 * plus CROWN: -356 + 342 gives -14, and in the place at [80, -290] it gives 52, the very y to
 * which index.ts moves rb_cap_right. Change CROWN or that place and the number there has to change
 * too.
 */
const scale = 0.88;
/** Of a hat that fits, and where it sits above the feet. */
const [HAT, CROWN] = [0.86, 342];
/**
 * The order is the order of thawing, since thaw takes the first piece that is still there: along
 * the top, then down both sides. Twelve pieces answer to the twelve repairs.
 */
const FROST = [
  [-300, 330],
  [-186, 336],
  [186, 336],
  [300, 330],
  [-352, 222],
  [354, 216],
  [-352, 96],
  [354, 90],
  [-356, -50],
  [356, -56],
  [-352, -196],
  [354, -200],
] as const;

/**
 * Of the four snowmen just snow1 starts active. The hats that fit wait unseen in the places of the
 * wrong ones, and cream_box and thermo2 wait too, until a fix shows them.
 */
export default photoScene({
  id: -23997,
  level,
  texts,
  zooms: true,
  innocent: [node('sign', { at: [-26, 226], size: [300, 86] })],
  people: [
    standing('glow', [0, 0]),
    thing('thermo', [166, 112]),
    poser('left_right', 'rb', [224, -356], [], { scale }),
    sprite('white=rb_cap_wrong', { at: [224, -356 + CROWN], scale: HAT }),
    sprite('red=rb_cap_right', { at: [224, -356 + CROWN], scale: HAT, active: false }),
    poser(
      'right',
      'rg',
      [80, -290],
      ['ankle=rg_black_box', 'leftArm=rg_hand_right', 'fish=rg_hand_left', 'drink=coconut'],
      { scale },
    ),
    poser('leftBoy', 'lb', [-76, -290], ['white=lb_scarf_white', 'rightArm=lb_hand', 'fan=fan'], { scale }),
    sprite('red=lb_cap_wrong', { at: [-76, -290 + CROWN], scale: HAT }),
    sprite('white=lb_cap_right', { at: [-76, -290 + CROWN], scale: HAT, active: false }),
    poser(
      'leftGirl',
      'lg',
      [-226, -356],
      ['red=lg_red', 'goggles=lg_glasses_box', 'pocket=lg_pocket', 'scarf=lg_scarf_box'],
      { scale },
    ),
    node(
      'snow',
      { at: [-44, -430], size: [190, 340] },
      ...[1, 2, 3, 4].map((i) => sprite(`snow${i}=snow${i}`, { ownOrigin: true, active: i === 1 })),
    ),
    standing('drips', [-44, -430]),
    standing('chest', [0, 0]),
    standing('lit', [0, 0]),
    node('light', { at: [0, 346], size: [230, 80] }),
    thing('thermo2', [90, -346], { active: false, angle: 14 }),
    standing('fish', [0, -446]),
    thing('plate', [-32, -444]),
    node(
      'frost',
      { at: [0, 0] },
      ...FROST.map(([x, y], i) => sprite(`frost${i % 2}=ice${i}`, { at: [x, y], scale: 0.68, inner: true })),
    ),
    sprite('ball=snowball', { at: [-272, -408] }),
    sprite('buttons=button_move', { at: [180, -410] }),
    sprite('cream=cream_box', { at: [-234, -250], active: false }),
    bubbleOf('左边的姑娘:girl', [-170, 60]),
    bubbleOf('左边的小伙:youngMan', [-90, 130], { tail: 0 }),
    bubbleOf('右边的姑娘:woman', [90, 130], { tail: 0 }),
    bubbleOf('右边的小伙:boy', [170, 60]),
  ],
  above: [
    lastScene(
      'queue',
      actor('owner', screenSpot(764, 1322), { scale: 1.24 }),
      thing('melted', screenSpot(360, 1290), { scale: 1 }),
    ),
  ],
});
