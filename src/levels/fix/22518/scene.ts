import {
  actor,
  bubbleOf,
  Daub,
  has,
  lastScene,
  node,
  photoScene,
  poser,
  screenSpot,
  sprite,
  standing,
} from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** One on top, one on the ladder, one at its foot. */
export default photoScene({
  id: -22518,
  level,
  texts,
  people: [
    standing('tank', [0, -396], { scale: 0.8 }),
    standing('leak', [-118, -270], { scale: 0.8 }),
    standing('leak=gush', [-118, -250], { active: false, scale: [1.15, 1.1] }),
    standing('strap', [0, -270], { active: false }),
    standing('stuffed', [-122, -272], { active: false }),
    standing('spare', [106, 30], { active: false, scale: 0.56, angle: -8 }),
    standing('navigator', [36, -168], { active: false }),
    standing('ladder', [-236, -300]),
    poser('middle', 'captain', [-6, -14], ['belt=m_cloth_box', 'fish=m_foot_box', 'pot=m_pot', 'weeds=m_hair'], {
      scale: 0.84,
    }),
    poser(
      'left',
      'mate',
      [-236, -252],
      ['vest=l_body_box', 'rightLeg=l_trousers', 'leftLeg=l_trousers_box', 'leftArm=l_hand_box'],
      { scale: 0.86 },
    ),
    node(
      'maskFace',
      { at: [-236, 22], size: [104, 100] },
      [has(Daub, { raduis: 46 })],
      sprite('cream=cream', { scale: 0.86 }),
    ),
    poser('right', 'cook', [244, -404], ['duck=r_foot1', 'rightArm=r_hand1', 'cap=r_cap1'], { scale: 0.96 }),
    sprite('vest=r_cloth', { at: [250, -208] }),
    sprite('cap=cap', { at: [-96, -436] }),
    sprite('belt=belt', { at: [50, -440] }),
    sprite('goggles=glass', { at: [330, -430] }),
    sprite('goggles=worn', { at: [240, -110], active: false }),
    sprite('cap=crowned', { at: [-236, 84], active: false }),
    sprite('vest=floats', { at: [-6, 122], active: false }),
    standing('leak=jet', [118, -270], { active: false, scale: [-0.8, 0.8] }),
    bubbleOf('大副:man', [-240, 210], { size: [260, 116], tail: -20 }),
    bubbleOf('艇长:grandpa', [0, 110], { under: true }),
    bubbleOf('厨子:man', [170, 120]),
  ],
  innocent: [
    node('leaks', { at: [-180, -310], size: [80, 150] }),
    standing('wader', [300, 20]),
    node('spout', { at: [146, -306], size: [76, 96] }),
    node('depth', { at: [-84, -104], size: [110, 70] }),
  ],
  above: [
    lastScene(
      'sunk',
      actor('salutes', screenSpot(500, 796), { scale: 0.82 }),
      standing('dived', screenSpot(500, 1290), { scale: 1.04 }),
      standing('spare=periscope', screenSpot(640, 738), { scale: 0.72, angle: -8 }),
      standing('stuffed=mended', screenSpot(342, 1130), { scale: 1.2 }),
      standing('surface', screenSpot(500, 1290), { scale: 1.04 }),
      standing('wader=witness', screenSpot(790, 1262), { scale: 1.5 }),
      standing('wader=witness2', screenSpot(220, 1200), { scale: 1.2 }),
    ),
  ],
});
