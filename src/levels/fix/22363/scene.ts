/*
 * Sets out the stage for the rules in ./index.ts and hands it to photoScene together with those
 * rules and the texts. In a pair such as 'mirror=mirrorBox' the left side names the picture and
 * the right side the node; the moves in solution.ts use the node's name, so renaming a right side
 * means changing the rules and the solution too. Things marked active: false are in place from the
 * start but unseen until a rule shows them.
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
 * Where one thing takes over from another, both stand on the same spot: plank and plank2 at [150,
 * 226], back0 and man at [-270, -206]. Moving one of a pair alone would make it jump at the
 * change. The manBox node has no picture; it is a field of 130 by 240 that takes the swipes. The
 * places inside lastScene go through screenSpot and must not be mixed with the plain coordinates
 * used above.
 */
export default photoScene({
  id: -22363,
  level,
  texts,
  people: [
    sprite('plank=g_word_box', { at: [150, 226] }),
    sprite('plank2=g_word_box2', { at: [150, 226], active: false }),
    thing('bird3Box', [304, 326], 'magpie'),
    sprite('egg=egg', { at: [326, 250], active: false }),
    standing('bridge', [0, -450]),
    node(
      'people',
      {},
      actor('back0=manBack', [-270, -206]),
      node('manBox', { at: [-270, -60], size: [130, 240] }),
      poser('man', 'man', [-270, -206], ['leftHem=left_w', 'rightHem=right_w', 'coat=m_cloth_cover', 'mess=m_noHair'], {
        active: false,
      }),
      poser('girl', 'girl', [-120, -320], ['body=girl_body', 'hungry=g_hungry', 'bib=g_cover1', 'baby=babyBox'], {}),
      poser('cowgirl', 'aunt', [150, -396], ['lashes=c_eye_box'], { scale: 1.42 }),
      actor('ox=cowcow', [176, -350], { active: false }),
    ),
    sprite('shawl=cc_cloth', { at: [200, -178], active: false }),
    actor('puff=jingzi', [122, -200], { active: false, z: 6 }),
    sprite('pin=moveHairpin', { at: [-80, 54] }),
    sprite('bag=penBox', { at: [-8, -316] }),
    sprite('pen=pen', { at: [-8, -250], active: false }),
    sprite('clerk=bird1Box', { at: [-270, -390] }),
    sprite('mirror=mirrorBox', { at: [316, -280] }),
    bubbleOf('牛郎:youngMan', [-150, 284]),
    bubbleOf('织女:woman', [-50, 306], { tail: -70, size: [320, 92] }),
    bubbleOf('老牛:boss', [170, -250], { under: true }),
    bubbleOf('喜鹊:baby', [-170, -270]),
  ],
  innocent: [node('pier', { at: [122, -390], size: [90, 90] })],
  above: [
    lastScene(
      'wade',
      standing('dress', screenSpot(394, 672)),
      standing('steed', screenSpot(546, 1280), { scale: 0.96 }),
      standing('proud=bird', screenSpot(790, 946)),
      actor('rider', screenSpot(530, 936), { by: 'lap' }),
      actor('wife', screenSpot(690, 940), { by: 'lap' }),
      thing('baby', screenSpot(690, 914)),
      // They sit astride, and it hangs over their knees.
      standing('welcome', screenSpot(624, 1090)),
      standing('proud=bird2', screenSpot(330, 856)),
      actor('face', screenSpot(330, 1090)),
      standing('river', screenSpot(0, 1200)),
      standing('photographer', screenSpot(236, 1330), { scale: 1.14 }),
    ),
  ],
});
