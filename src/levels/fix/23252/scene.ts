/*
 * Places the tractor, its rider and the things to be used on the road, and hands them to the scene
 * with the level and its texts. Some nodes have a size and no picture: they are the spots onto
 * which index.ts lets things be dropped.
 */
import { actor, bubbleOf, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Whatever sits inside car moves when a step moves car, the drop spots included; hat, shirt and
 * speaker lie outside and stay put. Places inside it count from the car: tank at [90, 70] comes to
 * [110, -140] in the scene. The cap at [96, 76] lies over the tank, so the two must move together.
 */
export default photoScene({
  id: -23252,
  level,
  texts,
  caption: '车速：',
  plain: true,
  people: [
    node('sky_top_box', { at: [0, 280], size: [700, 150] }),
    sprite('cloud=shandian', { at: [-60, 270], active: false }),
    node(
      'land',
      {},
      sprite('tree=t1', { at: [-400, 70] }),
      sprite('bush=t2', { at: [-120, -36] }),
      sprite('tree=t3', { at: [180, 70] }),
      sprite('wheat=t4', { at: [420, -40] }),
    ),
    sprite('house=house', { at: [620, -92], active: false, ownOrigin: true }),
    node(
      'car',
      { at: [20, -210] },
      sprite('smoke=yanwu', { at: [120, 220] }),
      poser('maShang', 'ma', [-76, 20], ['whole=driver', 'belly=body_top_box', 'head=man_face_box'], { scale: 0.98 }),
      sprite('noodles=noodles', { at: [-210, 130] }),
      sprite('tractor=tractorBody'),
      node('yanchong_box', { at: [150, 170], size: [120, 120] }),
      node('tank', { at: [90, 70], size: [150, 110] }),
      sprite('cap=oil_cap_top_box', { at: [96, 76] }),
      sprite('feet=feet', { at: [-70, 20], ownOrigin: true, active: false }),
    ),
    sprite('hat=maozi_top_box', { at: [-56, 176] }),
    sprite('shirt=yifu_top_box', { at: [-226, -150] }),
    sprite('speaker=audio', { at: [-270, -260] }),
    sprite('belt=pidai_top_box', { at: [110, -290] }),
    sprite('tea=water_cup', { at: [312, -330] }),
    sprite('foxtail=jiweicao_top_box', { at: [-40, -410] }),
    node('pidai_floor_top_box', { at: [40, -430], size: [640, 70] }),
    actor('customer', [696, -390], { active: false, scale: 0.86 }),
    sprite('rain=rain1', { at: [0, 0], active: false, z: 9 }),
    bubbleOf('马尚', [-60, 290], { tail: 0 }),
    bubbleOf('程爷爷', [150, 300]),
  ],
});
