import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** What is sold lies on the cart, and is taken off it again. */
const load = (id: number, x: number, y: number, angle = 0) =>
  sprite(`m_${id}=load${id}`, { at: [x, y], scale: 0.5, angle, active: false });

export default tokenScene({
  id: -24452,
  level,
  texts,
  token: 'token',
  tokens: Array.from({ length: 10 }, (_, i) => [168 + i * 10, -124 - i * 2] as const),
  scenery: [
    sprite('kai=kai', { at: [318, -118], ownOrigin: true, active: false }),
    sprite('gui=gui', { at: [318, -118], ownOrigin: true }),
    actor('grandma', [-236, -50], { scale: 0.62, by: 'lap' }),
    sprite('pre=pre', { at: [56, -300], ownOrigin: true }),
    actor('ye', [-112, -262], { scale: 0.78 }),
    actor('hugging', [-112, -262], { scale: 0.78, active: false }),
    actor('glad', [-112, -262], { scale: 0.78, active: false }),
    actor('man', [214, -262], { scale: 0.78 }),
    actor('robbed', [214, -262], { scale: 0.78, active: false }),
    load(7, 186, -348),
    load(2, 250, -352),
    load(1, 216, -326),
    load(6, 286, -350),
    load(5, 300, -320, 60),
    load(4, 240, -318),
    load(3, 176, -310),
    sprite('cart=cart', { at: [236, -440], ownOrigin: true }),
  ],
  innocent: [
    sprite('mug=mug', { at: [-226, -36], ownOrigin: true, z: 1 }),
    sprite('wedding=wedding', { at: [-88, 262] }),
  ],
  front: [
    sprite('wreath=wreath', { at: [214, 22], active: false }),
    sprite('btn=btn', { at: [56, -130] }),
    sprite('m_1=m_1', { at: [-236, 250] }),
    sprite('m_2=m_2', { at: [-128, -444] }),
    sprite('m_3=m_3', { at: [-236, 152] }),
    sprite('m_4=m_4', { at: [-322, -30] }),
    sprite('m_5=m_5', { at: [262, 242] }),
    sprite('m_6=m_6', { at: [-290, -330] }),
    sprite('m_7=m_7', { at: [-330, -170] }),
    sprite('m_8=m_8', { at: [318, -10], active: false }),
  ],
  things: {
    9: { at: [-236, 158], z: -3 },
    10: { at: [56, 290], z: -2 },
    11: { at: [-236, 118], z: -1 },
    12: { at: [-320, -50], z: 1 },
    13: { at: [262, 196], z: -1 },
    14: { at: [-290, -440], z: 3 },
    15: { at: [-236, -216], z: 2, scale: 0.9 },
    16: { at: [-130, -432], z: 3, scale: 1.1 },
    17: { at: [-92, 130], z: 0 },
    18: { at: [56, -300], z: 3 },
  },
});
