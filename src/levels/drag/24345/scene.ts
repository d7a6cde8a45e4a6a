import { actor, label, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const score = (name: string, x: number) =>
  label(name, '0', { at: [x, -72], fontSize: 44, weight: 900, colour: '#FFFFFF' });

export default tokenScene({
  id: -24345,
  level,
  texts,
  token: ['old', 'new'],
  scenery: [],
  innocent: [sprite('board=board', { at: [-4, -206], ownOrigin: true }), sprite('dog=dog', { at: [-236, -190], z: 1 })],
  front: [
    score('scoreOld', -43),
    score('scoreNew', 37),
    sprite('seat=seat', { at: [-142, -214], ownOrigin: true, scale: 0.62 }),
    actor('ye', [-142, -200], { scale: 0.56 }),
    actor('girl', [130, -214], { scale: 0.66 }),
    actor('wader', [20, -420], { scale: 0.86, active: false }),
    actor('flier', [-142, -214], { scale: 0.6, active: false }),
  ],
  things: {
    1: { at: [0, -490], z: -2 },
    2: { at: [-306, -96], scale: 0.94 },
    3: { at: [-220, 62], scale: 0.96 },
    4: { at: [318, -60], scale: 1.1 },
    5: { at: [248, -206], scale: 0.6, z: 1 },
    6: { at: [-206, 246], scale: 0.96 },
    7: { at: [176, 20], scale: 1 },
    8: { at: [24, 66], scale: 0.96 },
    9: { at: [-176, -78], scale: 0.9 },
    10: { at: [232, 250], scale: 1.06 },
  },
  figures: ['5', '5old'],
});
