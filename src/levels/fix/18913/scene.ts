import { actor, bubbleOf, label, node, photoScene, poser, shape, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -18913,
  level,
  texts,
  caption: '暖和：',
  plain: true,
  people: [
    shape('night', { z: 0 }, (pen) => pen.rect(-700, -900, 1400, 1800).fill('#1B2260', 0.42)),
    node(
      'wire',
      { at: [124, 90] },
      sprite('strip=strip'),
      label('t1', '不冷', { at: [0, 16], fontSize: 27, weight: 800 }),
      label('t2', '很好', { at: [0, -13], fontSize: 27, weight: 800, active: false }),
      label('t3', '多放辣', { at: [0, -42], fontSize: 27, weight: 800, active: false }),
    ),
    sprite('dial=dial', { at: [290, 290] }),
    node('clock', { at: [290, 290], size: [130, 130] }, sprite('hand=hand', { ownOrigin: true })),
    actor('team', [254, -190], { active: false, scale: 0.86 }),
    sprite('rug=rug', { at: [-120, -250], active: false }),
    poser('her', 'her', [-120, -240], ['whole=whole'], { scale: 1.05 }),
    sprite('sticks=sticks', { at: [190, -270] }),
    sprite('fire=fire', { at: [190, -270], active: false }),
    sprite('snow=snow', { at: [190, -270] }),
    sprite('hot=hot', { at: [190, -206], active: false }),
    node(
      'pot',
      { at: [-280, -270], size: [160, 120] },
      sprite('pot=pot1'),
      sprite('water=water', { at: [0, 30], active: false }),
      sprite('meatIn=stew', { at: [0, 30], active: false }),
    ),
    sprite('spider=spider', { at: [-300, 200] }),
    sprite('broom=broom', { at: [-314, -420] }),
    sprite('carpet=carpet', { at: [-216, -420] }),
    sprite('blanket=blanket', { at: [-100, -420] }),
    sprite('torch=torch', { at: [0, -420] }),
    sprite('bucket=bucket', { at: [96, -420] }),
    sprite('wrench=wrench', { at: [200, -420] }),
    sprite('meat=meat', { at: [306, -420] }),
    bubbleOf('登山家:woman', [-120, 260], { tail: 0 }),
    bubbleOf('救援队:man', [150, 250], { tail: 60 }),
  ],
});
