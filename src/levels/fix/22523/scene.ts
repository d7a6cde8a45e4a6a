import { bubbleOf, node, photoScene, poser, ride, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -22523,
  level,
  texts,
  people: [
    ride('bg', { speed: 0 }),
    sprite('rack=rack', { at: [0, 250] }),
    poser('brother', 'little', [-312, -412], [], { scale: 1.05 }),
    sprite('bouquet=b_flower', { at: [-268, -290] }),
    poser('mother', 'mum', [160, -392], ['head=headBox', 'leftLeg=m_foot_1', 'flower=m_flower', 'mess=motherHairBox'], {
      scale: 1.02,
    }),
    poser('father', 'dad', [306, -392], ['coat=father_cloth_box', 'whole=fatherBody'], { scale: 1.02 }),
    poser('girl1', 'sit', [4, -392], ['belly=g_upBox'], { scale: 1.04 }),
    poser('girl2', 'sis', [4, -392], ['head=g_unhappy'], { scale: 1.02, active: false }),
    node(
      'boy',
      { at: [-152, -398], size: [130, 370], anchor: [0.5, 0] },
      poser('boyBody', 'big', [0, 0], ['eyes=b_glass', 'rightArm=b_handBox'], { scale: 1.06 }),
      sprite('specs=b_moveGlass', { at: [0, 190] }),
      bubbleOf('大弟:boy', [0, 488], { tail: 0 }),
    ),
    sprite('palm=boyHandBox', { at: [-172, -350], angle: 62, scale: 0.82 }),
    sprite('bundle=redBag', { at: [236, -420] }),
    sprite('pill=pill', { at: [236, -354], active: false }),
    sprite('tickets=tickets', { at: [40, -240], active: false, z: 9 }),
    bubbleOf('小弟:baby', [-170, -40]),
    bubbleOf('姐姐:girl', [-10, 90], { tail: 20 }),
    bubbleOf('姐姐:girl', [-152, 90], { tail: 0, name: 'girl_talk2' }),
    bubbleOf('妈妈:woman', [150, 90], { tail: 10 }),
    bubbleOf('爸爸:man', [170, 100]),
  ],
});
