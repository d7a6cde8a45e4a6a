/*
 * Sets out the night office: three ghosts on one bench, with the loose things that have to be put
 * right around them. Pictures and their parts are tied here to the names used by the level's
 * fixes. A second cast starts inactive at places of its own; the closing hides the seated three
 * and shows the clapping ones with the star.
 */
import { actor, bubbleOf, photoScene, poser, sprite, standing } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * `blank` and `print` share one spot, so their swap looks like a picture filling the frame.
 * `badge`, `jaw` and `ribbon` are sprites apart from the figures, so moving a figure means moving
 * these with it. The closing hides `p2_suit` by name for the same reason: it would not vanish with
 * `p2`.
 */
export default photoScene({
  id: -24380,
  level,
  texts,
  innocent: [
    sprite('photo1=photo1', { at: [-258, 236] }),
    sprite('photo2=photo2', { at: [258, 236] }),
    sprite('hand=hand', { at: [322, -372], angle: 12, z: 1 }),
  ],
  people: [
    sprite('blank=blank', { at: [0, 226] }),
    sprite('print=print', { at: [0, 226], active: false }),
    actor('fangClaps', [-272, -340], { scale: 1, active: false }),
    actor('oldClaps', [-104, -336], { scale: 1, active: false }),
    standing('seat', [0, -424]),
    poser('p1', 'fang', [-236, -264], ['head=p1_face_turn', 'buttons=p1_cloth', 'rightArm=p1_hand', 'fangs=p1_mouth'], {
      scale: 1,
      by: 'lap',
    }),
    poser('p2', 'old', [0, -296], ['head=p2_face', 'cheeks=p2_cheeks', 'leftArm=p2_left_hand'], {
      scale: 1.04,
      by: 'lap',
    }),
    poser('p3', 'bai', [232, -296], ['blush=p3_white', 'head=p3_old_face', 'lamp=p3_pregnancy'], {
      scale: 1,
      by: 'lap',
    }),
    sprite('badge=p2_suit', { at: [0, -218], angle: 180, scale: 0.88 }),
    sprite('jaw=p2_jaw', { at: [0, -143] }),
    sprite('ribbon=p1_silk', { at: [-236, -236], scale: 0.86 }),
    sprite('puff=puff', { at: [106, -424] }),
    sprite('mosquito=mosquito', { at: [-300, 344] }),
    sprite('full=full', { at: [-300, 344], active: false }),
    sprite('star=star', { at: [22, -340], ownOrigin: true, scale: 1.36, active: false }),
    actor('baiClaps', [268, -440], { scale: 0.92, active: false }),
    bubbleOf('新同事:girl', [-170, 110]),
    bubbleOf('老同事:grandpa', [0, 130], { tail: 20 }),
    bubbleOf('白帕', [254, 78], { size: [230, 84], tail: 20 }),
  ],
});
