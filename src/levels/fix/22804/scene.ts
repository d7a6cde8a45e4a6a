import { actor, areaOn, bubbleOf, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -22804,
  level,
  texts,
  zooms: true,
  people: [
    sprite('spot=nanMoveCheckNode', { at: [0, -150], size: [230, 120] }),
    actor(
      'cheng=nan_1',
      [-284, -170],
      { scale: 0.98 },
      areaOn('daoCheckNode', 'stick'),
      sprite('knife=daoNode', { at: [141, 318] }),
    ),
    sprite('drum=drum', { at: [-6, -130] }),
    poser('nv4_1moveNode', 'yan', [84, -400], ['rightArm=nv4_shousMoveNode'], { scale: 1 }),
    poser('nv1', 'bao', [-262, -416], ['hat=nv1_mao1'], { scale: 1 }),
    poser(
      'nv2',
      'fang',
      [-84, -400],
      ['head=nv2_clickEye', 'hat=nv2_tou1', 'leftArm=nv2_zuoshou1ClickNode', 'rightArm=nv2_youshou1SmoveNode'],
      { scale: 1 },
    ),
    node(
      'nv3',
      { at: [262, -408], angle: 10 },
      poser('nv3_p', 'he', [0, 0], ['head=nv3_tou1sMoveNode', 'belly=nv3_body1sMoveNode', 'leftArm=nv3_shou1'], {
        scale: 1,
      }),
    ),
    sprite('melons=melons', { at: [0, -448] }),
    sprite('half=nv1_mao2', { at: [-176, -120], active: false }),
    sprite('stick=yingguangbangMoveNode', { at: [20, -432], angle: 64 }),
    sprite('signs=signs', { at: [0, -600], scale: 1.25, active: false, z: 9 }),
    bubbleOf('鲍奶奶', [-170, -260], { under: true }),
    bubbleOf('方冬梅', [-70, -260], { tail: -10, under: true }),
    bubbleOf('何曼仪', [170, -260], { under: true }),
    bubbleOf('程爷爷', [-170, 290], { tail: -100 }),
    bubbleOf('严丽', [140, 290], { tail: 0 }),
  ],
});
