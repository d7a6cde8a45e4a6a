import { bubbleOf, Daub, has, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -22518,
  level,
  texts,
  people: [
    sprite('deep=deep', { at: [0, -160], ownOrigin: true, active: false }),
    sprite('boat=boat', { at: [20, 66] }),
    sprite('water=water', { at: [0, -96] }),
    sprite('ducks=ducks', { at: [0, -146], active: false }),
    sprite('veil=veil', { at: [0, -160], ownOrigin: true, active: false }),
    poser(
      'left',
      'mate',
      [-226, -410],
      ['vest=l_body_box', 'rightLeg=l_trousers', 'leftLeg=l_trousers_box', 'leftArm=l_hand_box'],
      { scale: 1 },
    ),
    node('maskFace', { at: [-226, -92], size: [120, 116] }, [has(Daub, { raduis: 30 })], sprite('cream=cream')),
    poser('middle', 'captain', [0, -410], ['belt=m_cloth_box', 'fish=m_foot_box', 'pot=m_pot', 'weeds=m_hair'], {
      scale: 1,
    }),
    poser('right', 'cook', [232, -410], ['duck=r_foot1', 'pinch=r_hand1', 'cap=r_cap1'], { scale: 1 }),
    sprite('vest=r_cloth', { at: [232, -196] }),
    sprite('cap=cap', { at: [-106, -424] }),
    sprite('belt=belt', { at: [102, -436] }),
    sprite('goggles=glass', { at: [326, -430] }),
    bubbleOf('大副:man', [-170, 70]),
    node('captainSays', {}, bubbleOf('艇长:grandpa', [0, 80], { tail: 20 })),
    bubbleOf('厨子:man', [170, 70]),
  ],
});
