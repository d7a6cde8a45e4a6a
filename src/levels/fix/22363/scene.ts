import { actor, bubbleOf, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -22363,
  level,
  texts,
  people: [
    sprite('plank=g_word_box', { at: [0, 270] }),
    sprite('plank2=g_word_box2', { at: [0, 270], active: false }),
    sprite('bird=bird3Box', { at: [300, 120] }),
    sprite('egg=egg', { at: [306, 104], active: false }),
    node(
      'people',
      {},
      actor('back=manBack', [-206, -330], { scale: 1.06 }),
      node('manBox', { at: [-206, -180], size: [130, 240] }),
      poser('man', 'man', [-206, -330], ['leftHem=left_w', 'rightHem=right_w', 'coat=m_cloth_cover', 'mess=m_noHair'], {
        scale: 1.06,
        active: false,
      }),
      poser('girl', 'girl', [10, -330], ['body=girl_body', 'hungry=g_hungry', 'bib=g_cover1', 'baby=babyBox'], {
        scale: 1.06,
      }),
      poser('cowgirl', 'aunt', [234, -330], ['lashes=c_eye_box'], { scale: 1.06 }),
      actor('ox=cowcow', [244, -330], { active: false }),
    ),
    sprite('carry=carry', { at: [20, -680], active: false, scale: 1.3 }),
    sprite('shawl=cc_cloth', { at: [244, -190], active: false }),
    actor('puff=jingzi', [234, -150], { active: false, z: 6 }),
    sprite('pin=moveHairpin', { at: [52, 66] }),
    sprite('bag=penBox', { at: [136, -268] }),
    sprite('pen=pen', { at: [136, -200], active: false }),
    sprite('bridge=bridge', { at: [0, -340] }),
    sprite('bird=bird1Box', { at: [-318, -424] }),
    sprite('mirror=mirrorBox', { at: [290, -424] }),
    bubbleOf('牛郎:youngMan', [-170, 130]),
    bubbleOf('织女:woman', [20, 160], { tail: 10 }),
    bubbleOf('老牛:boss', [170, 130]),
    bubbleOf('喜鹊:baby', [-170, -310]),
  ],
});
