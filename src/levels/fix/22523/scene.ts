/*
 * Places two pictures: the compartment, under people, and the departing train seen from outside,
 * under above. In the strings, the left side of the equals sign is a picture or a part of a
 * person, and the right side is the name by which the fixes and the solution reach it. The
 * closing's cutTo('leaving') brings up the last scene.
 */
import { actor, bubbleOf, lastScene, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * List order is depth: the train follows the passengers so that its wall hides what the panes
 * don't show. Glasses and bubble sit inside the boy node and travel with him when he changes
 * places. He starts at x -84 and girl2 at -246, the two values that changePlaces exchanges. She
 * and the pill start inactive, until g_upBox and redBag bring them out.
 */
export default photoScene({
  id: -22523,
  level,
  texts,
  mark: [252, -402],
  innocent: [sprite('horn=horn', { at: [-196, 10] }), sprite('purse=purse', { at: [214, -290], z: 1, scale: 0.8 })],
  people: [
    sprite('car=car'),
    node(
      'rack',
      { at: [0, 190] },
      sprite('bags=bags', { ownOrigin: true }),
      poser('brother', 'little', [-236, 8], [], { scale: 0.84, by: 'lap' }),
      sprite('bouquet=b_flower', { at: [-166, 78] }),
    ),
    poser('father', 'dad', [262, -372], ['coat=father_cloth_box', 'whole=fatherBody'], { scale: 1.26 }),
    sprite('bench=left', { at: [-256, -424], ownOrigin: true, scale: 1.14 }),
    sprite('bench=right', { at: [176, -424], ownOrigin: true, scale: [-1.14, 1.14] }),
    poser('mother', 'mum', [142, -314], ['head=headBox', 'leftLeg=m_foot_1', 'flower=m_flower', 'mess=motherHairBox'], {
      by: 'lap',
    }),
    poser('girl1', 'sit', [-246, -314], ['belly=g_upBox'], { by: 'lap' }),
    poser('girl2', 'sis', [-246, -412], ['head=g_unhappy'], { active: false }),
    sprite('fountain=fountain', { at: [236, 4], ownOrigin: true }),
    node(
      'boy',
      { at: [-84, -424], size: [130, 370], anchor: [0.5, 0] },
      poser('boyBody', 'big', [0, 0], ['eyes=b_glass', 'rightArm=b_handBox'], { scale: 1.04 }),
      sprite('specs=b_moveGlass', { at: [0, 190] }),
      bubbleOf('大弟:boy', [30, 460], { tail: 0 }),
    ),
    sprite('palm=boyHandBox', { at: [-158, -150] }),
    sprite('bundle=redBag', { at: [286, -418] }),
    sprite('pill=pill', { at: [286, -350], active: false }),
    bubbleOf('小弟:baby', [56, 316], { tail: -150 }),
    bubbleOf('姐姐:girl', [-150, 60], { tail: 20 }),
    bubbleOf('姐姐:girl', [-60, 60], { tail: 0, name: 'girl_talk2' }),
    bubbleOf('妈妈:woman', [-20, 10], { tail: 60 }),
    bubbleOf('爸爸:man', [-30, 110]),
  ],
  above: [
    lastScene(
      'leaving',
      actor('sisOut', [-142, -236], { scale: 1.25 }),
      sprite('palms=palms', { at: [-142, 110], ownOrigin: true }),
      actor('dadOut', [-262, -440], { scale: 1.25 }),
      actor('bigOut', [-24, -430], { scale: 1.25 }),
      actor('littleOut', [-146, -366], { scale: 1.3 }),
      actor('mumOut', [232, -262], { scale: 1.25 }),
      sprite('table=table', { at: [232, -196], ownOrigin: true }),
      sprite('train=train'),
      sprite('farewell=farewell', { at: [-240, -60], ownOrigin: true }),
      sprite('sendoff=sendoff', { at: [-160, -460], ownOrigin: true }),
    ),
  ],
});
