/*
 * Lays out a level that is played with two tokens, `old` and `new`, over ten numbered things. The
 * people, the two counters and the bank stand in `front`. The closing scene `end` lies in `above`
 * and is placed by `screenSpot`.
 */
import { actor, label, lastScene, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Both counters share height and style and start at the text '0', so only name and x differ.
 */
const score = (name: string, x: number) =>
  label(name, '0', { at: [x, -112], fontSize: 62, weight: 900, colour: '#FFFFFF' });

/**
 * `his` and `hers` start inactive. The solution ends by dragging `his`, so it has to be active by
 * then.
 */
export default tokenScene({
  id: -24345,
  level,
  texts,
  token: ['old', 'new'],
  scenery: [],
  innocent: [
    sprite('dog=dog', { at: [-318, -200], z: 1 }),
    sprite('board=board', { at: [-4, -302], ownOrigin: true, scale: 1.42, z: 2 }),
  ],
  front: [
    score('scoreOld', -60),
    score('scoreNew', 53),
    sprite('bank=bank', { at: [0, -330], ownOrigin: true }),
    sprite('seat=seat', { at: [-172, -344], ownOrigin: true, scale: 0.86 }),
    actor('ye', [-172, -324], { scale: 0.78 }),
    actor('girl', [164, -338], { scale: 0.86 }),
    sprite('his=his', { at: [-228, -244], active: false }),
    sprite('hers=hers', { at: [222, -246], active: false }),
  ],
  things: {
    1: { at: [0, -490], z: -2 },
    2: { at: [-310, -84], scale: 0.96 },
    3: { at: [-220, 62], scale: 0.96 },
    4: { at: [318, -60], scale: 1.1 },
    5: { at: [318, -212], scale: 0.6, z: 1 },
    6: { at: [-206, 246], scale: 0.96 },
    7: { at: [176, 20], scale: 1 },
    8: { at: [24, 82], scale: 1.2 },
    9: { at: [-176, -62], scale: 0.96 },
    10: { at: [232, 250], scale: 1.06 },
  },
  figures: ['5', '5old'],
  above: [
    lastScene(
      'end',
      sprite('1old=endBrook', { at: screenSpot(500, 1386), ownOrigin: true }),
      actor('flier', screenSpot(340, 1000), { scale: 1.16, angle: -6 }),
      actor('wader', screenSpot(604, 1330), { scale: 1.62 }),
    ),
  ],
});
