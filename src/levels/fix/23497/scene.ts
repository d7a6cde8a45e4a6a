/*
 * Seats the wedding party in the boat and spreads the things to be found around them. Names to the
 * right of each equals sign are the ones that the fixes in index.ts react to, while those to the
 * left are keys of pictures.ts. Whatever a fix reveals is already here and merely inactive.
 */
import { bubbleOf, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The hull follows the five people in the list, so that it covers what hangs below the bench.
 * `new_photo2` and `newBed` share position and scale with the things they replace, which keeps the
 * exchange from jumping. `groomsman2` has no picture: it is only the spot where the best man is
 * dropped.
 */
export default photoScene({
  id: -23497,
  level,
  texts,
  zooms: true,
  people: [
    sprite('awning=awning', { at: [0, 60] }),
    sprite('oldPhoto=old_photo', { at: [-180, 110], scale: 0.9 }),
    sprite('newPhoto=new_photo2', { at: [-180, 110], scale: 0.9, active: false }),
    node('groomsman2', { at: [296, -190], size: [130, 280] }),
    poser('relative', 'gran', [-292, -330], ['pocket=pocket'], { scale: 0.94 }),
    poser('bridegroom', 'groom', [184, -330], ['head=br_head_box', 'leftArm=b_bg_hand_box'], { scale: 0.94 }),
    poser(
      'bride',
      'bride',
      [-40, -330],
      ['smear=b_head', 'head=b_head_box', 'body=bride_box', 'shoe=foot', 'rightArm=b_b_hand_box'],
      {
        scale: 0.94,
      },
    ),
    poser('groomsman', 'best', [62, -334], ['leftArm=b_gm_hand_box'], { scale: 0.94 }),
    poser('bridesmaid', 'maid', [306, -334], ['leftArm=bm_hand_box'], { scale: 0.94 }),
    sprite('hull=hull', { at: [0, -380] }),
    sprite('pole=hn1', { at: [-170, -262] }),
    sprite('creel=hn2', { at: [-330, -300] }),
    sprite('stool=hn3', { at: [-170, -336] }),
    sprite('oldQuilt=bed_box', { at: [-64, -356], scale: 0.8 }),
    sprite('newQuilt=newBed', { at: [-64, -356], scale: 0.8, active: false }),
    sprite('envelope=redPacket1', { at: [-292, -130], active: false }),
    sprite('envelope=redPacket2', { at: [60, -420] }),
    sprite('newPhoto=new_photo', { at: [-300, -420], angle: -10, scale: 0.9 }),
    sprite('lantern=lamp', { at: [-296, -416] }),
    sprite('puff=bm_bag_box', { at: [180, -424] }),
    sprite('shoe=shoe', { at: [312, -420] }),
    sprite('dock=dock', { at: [660, -290], active: false, z: 9 }),
    bubbleOf('外婆:grandma', [-170, 130]),
    bubbleOf('新娘:woman', [-20, 130], { tail: 0 }),
    bubbleOf('伴郎:boy', [90, 130], { tail: 0 }),
    bubbleOf('新郎:youngMan', [160, 130], { tail: 20 }),
    bubbleOf('伴娘:girl', [170, 130]),
  ],
});
