import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24452,
  level,
  texts,
  token: 'token',
  scenery: [
    actor('ye', [-74, -206], { scale: 0.62 }),
    actor('glad', [-74, -206], { scale: 0.62, active: false }),
    actor('man', [196, -206], { scale: 0.62 }),
    sprite('kai=kai', { at: [-316, -110], ownOrigin: true, active: false }),
    sprite('gui=gui', { at: [-316, -110], ownOrigin: true }),
    sprite('pre=pre', { at: [288, -256] }),
  ],
  front: [
    sprite('btn=btn', { at: [292, -138] }),
    sprite('m_1=m_1', { at: [-322, -306] }),
    sprite('m_2=m_2', { at: [-232, -306] }),
    sprite('m_3=m_3', { at: [-146, -300] }),
    sprite('m_4=m_4', { at: [-58, -302] }),
    sprite('m_5=m_5', { at: [26, -300] }),
    sprite('m_6=m_6', { at: [108, -306] }),
    sprite('m_7=m_7', { at: [-316, -214] }),
    sprite('m_8=m_8', { at: [-316, -20], active: false }),
  ],
  things: {
    9: { at: [-60, 96], z: -3 },
    10: { at: [96, 262], z: -2 },
    11: { at: [-60, 70], z: -1 },
    12: { at: [-196, -86], z: 1 },
    13: { at: [262, 196], z: -1 },
    14: { at: [268, 10], z: 1 },
    15: { at: [-196, -250], z: 3, scale: 0.9 },
    16: { at: [6, -252], z: 3, scale: 0.86 },
    17: { at: [62, -66], z: 0 },
    18: { at: [106, -250], z: 3, scale: 0.86 },
  },
});
