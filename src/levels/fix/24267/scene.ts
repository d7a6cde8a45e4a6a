/*
 * Lays out the steelyard scene by giving pictures a key and a spot, and hands it over together
 * with the level and its texts. In 'hat=p1_cap' the picture comes first and the key second; the
 * fixes in index.ts drag, move and hide things by these keys. Whatever has active set to false
 * waits for a fix to show it, and the boat starts with its scared duck.
 */
import {
  actor,
  bubbleOf,
  lastScene,
  node,
  photoScene,
  screenSpot,
  sprite,
  standing,
  thing,
} from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The middle of the pan, and where its ropes meet. */
const PAN = -74;
/**
 * Y grows upwards here. The pan's ropes meet 420 above this height, at 210, just under the beam's
 * pivot at 212.
 */
const RIM = -210;

/**
 * The starting tilt and the stone's height depend on the weights in index.ts, which add up to 86.
 * When all are gone, the beam has turned by 86 × -0.17 = -14.62 from 14.6, and the stone has sunk
 * by 84.28 from 296 to about 212, so the arm ends level.
 */
export default photoScene({
  id: -24267,
  level,
  texts,
  zooms: true,
  caption: '体重：',
  plain: true,
  innocent: [
    node(
      'boat',
      { at: [322, -60], scale: 0.56, size: [380, 260] },
      sprite('scared=scared', { ownOrigin: true }),
      sprite('calm=calm', { ownOrigin: true, active: false }),
      sprite('glad=glad', { ownOrigin: true, active: false }),
    ),
    standing('stone', [PAN + 374, 296]),
    node('beard', { at: [PAN - 176, -48], size: [90, 66], z: 1 }),
  ],
  above: [
    lastScene(
      'ride',
      standing('aboard', screenSpot(330, 1250), { scale: 0.74 }),
      standing('train', screenSpot(398, 776)),
    ),
  ],
  people: [
    thing('fish', [330, -250], { active: false }),
    standing('rope', [PAN + 48, 216], { scale: 1.6 }),
    standing('pan', [PAN, RIM]),
    standing('beam', [PAN + 48, 212], { angle: 14.6 }),
    actor('grandpa', [PAN - 176, RIM - 126]),
    actor('grandma', [PAN, RIM - 110]),
    actor('guo', [PAN + 176, RIM - 94], { scale: 1.2 }),
    sprite('hat=p1_cap', { at: [PAN - 176, 64] }),
    sprite('medals=p1_necklace', { at: [PAN - 176, -106] }),
    sprite('eggs=p2_coat', { at: [PAN, -148], scale: 0.96 }),
    sprite('beads=p2_necklace', { at: [PAN, -94], size: [110, 64] }),
    sprite('pegs=p2_hair', { at: [PAN, 60], size: [120, 70] }),
    sprite('lotion=spray', { at: [PAN - 84, -176] }),
    sprite('schoolbag=p3_bag', { at: [PAN + 256, -180] }),
    standing('rim', [PAN, RIM]),
    standing('legs1', [PAN - 176, RIM - 6]),
    standing('legs2', [PAN, RIM + 4]),
    standing('legs3', [PAN + 160, RIM - 4], { scale: 0.9 }),
    sprite('keys=p1_keys', { at: [PAN - 214, -196] }),
    sprite('socks=slik', { at: [PAN, RIM - 76] }),
    sprite('goggles=p3_glasses', { at: [PAN + 176, 10] }),
    sprite('key=p3_key', { at: [PAN + 186, -136], size: [66, 66] }),
    sprite('whistle=p3_necklace', { at: [PAN + 196, -80], size: [70, 62] }),
    sprite('leg=sandbag_box', { at: [PAN + 190, -246] }),
    sprite('coat=p3_coat', { at: [PAN + 172, -184], scale: 0.94 }),
    thing('sandbag', [PAN + 190, -240], { active: false }),
    thing('basket', [264, -404], { scale: 0.82 }),
    thing('dove', [PAN - 176, 92], { active: false }),
    thing('chick', [PAN + 60, -170], { active: false }),
    sprite('fly=spray_box', { at: [PAN + 94, 66] }),
    sprite('coat=coatAgain', { at: [PAN + 176, -150], active: false }),
    bubbleOf('程爷爷', [-190, 170]),
    bubbleOf('鲍奶奶', [PAN, 150], { tail: 10 }),
    bubbleOf('程果', [110, 110]),
  ],
});
