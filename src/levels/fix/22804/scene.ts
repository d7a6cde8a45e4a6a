/*
 * Lays out the concert as a tree of named nodes and joins it to the level's rules and texts. A
 * name such as half=nv1_mao2 gives the picture first and then the node, and it is the node name
 * that solution.ts taps and drags. What is marked active: false is placed already and waits to be
 * shown.
 */
import { actor, areaOn, bubbleOf, node, photoScene, poser, sprite, standing } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * veil, beam and audience sit at [-500, 875] because they are drawn from the top left corner of a
 * page 1000 by 1750, while the scene counts from the middle with y going up. He stands at [0, 0]
 * inside nv3, so the tilt of -16 belongs to the outer node and turns him together with his parts.
 */
export default photoScene({
  id: -22804,
  level,
  texts,
  zooms: true,
  innocent: [sprite('melons=melons', { at: [0, -424] }), node('lights', { at: [150, 210], size: [330, 160] })],
  people: [
    sprite('spot=nanMoveCheckNode', { at: [0, -150], size: [230, 120] }),
    actor(
      'cheng=nan_1',
      [-284, -146],
      { scale: 0.8 },
      areaOn('daoCheckNode', 'stick'),
      sprite('knife=daoNode', { at: [84, 308], scale: 1.4, angle: 12 }),
    ),
    sprite('drum=drum', { at: [-6, -182], scale: 0.86 }),
    poser('nv4_1moveNode', 'yan', [74, -330], ['rightArm=nv4_shousMoveNode'], { scale: 0.9 }),
    poser('nv1', 'bao', [0, -424], ['hat=nv1_mao1'], { scale: 0.9 }),
    poser(
      'nv2',
      'fang',
      [-156, -396],
      ['head=nv2_clickEye', 'hat=nv2_tou1', 'leftArm=nv2_zuoshou1ClickNode', 'rightArm=nv2_youshou1SmoveNode'],
      { scale: 0.98, angle: 11 },
    ),
    node(
      'nv3',
      { at: [208, -376], angle: -16 },
      poser('nv3_p', 'he', [0, 0], ['head=nv3_tou1sMoveNode', 'belly=nv3_body1sMoveNode', 'leftArm=nv3_shou1'], {
        scale: 1,
      }),
    ),
    standing('veil', [-500, 875], { active: false }),
    standing('beam', [-500, 875], { active: false }),
    actor('turned', [0, -256], { scale: 1.16, active: false }),
    standing('audience', [-500, 875], { active: false }),
    sprite('half=nv1_mao2', { at: [-180, -372], active: false }),
    sprite('stick=yingguangbangMoveNode', { at: [20, -432], angle: 64 }),
    bubbleOf('鲍奶奶', [-170, -260], { under: true }),
    bubbleOf('方冬梅', [-70, -260], { tail: -10, under: true }),
    bubbleOf('何曼仪', [170, -260], { under: true }),
    bubbleOf('程爷爷', [-170, 290], { tail: -100 }),
    bubbleOf('严丽', [140, 290], { tail: 0 }),
  ],
});
