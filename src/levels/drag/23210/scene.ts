/*
 * Lays out a token scene: people and a mug behind, eleven things in the middle, leaves and the cat
 * in front, and a last picture laid over them. The rules come from index.ts and the words from
 * texts.ts.
 */
import { actor, lastScene, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where he holds the fan. */
const HAND = [20, -122] as const;

/**
 * The index runs from 0, so i + 1 names leaf1 to leaf10. They share HAND and start inactive, as
 * does 'glances' on grandpa's spot.
 */
export default tokenScene({
  id: -23210,
  level,
  texts,
  token: 'money',
  innocent: [
    actor('grandpa', [-110, -226], { scale: 0.95, by: 'lap', z: 2 }),
    actor('glances', [-110, -226], { scale: 0.95, by: 'lap', z: 2, active: false }),
    sprite('mug=mug', { at: [-306, 150], ownOrigin: true }),
  ],
  front: [
    ...Array.from({ length: 10 }, (_, i) =>
      sprite(`leaf${i + 1}=leaf${i + 1}`, { at: HAND, ownOrigin: true, active: false }),
    ),
    actor('cat', [100, -336], { scale: 1.2 }),
  ],
  things: {
    1: { at: [-210, 150], to: [-262, 260] },
    2: [252, -54],
    3: [122, 376],
    4: { at: [-110, -336], z: 1 },
    5: { at: [290, -336], z: 1 },
    6: [300, 170],
    7: { at: [-310, -330], z: 1 },
    8: [214, 170],
    9: [-206, -46],
    10: [-316, -46],
    11: [-34, 90],
  },
  above: [
    lastScene(
      'newRoom',
      actor('broke', screenSpot(254, 1170), { scale: 0.92 }),
      sprite('seat=seat', { at: screenSpot(436, 1310), ownOrigin: true }),
      actor('winks', screenSpot(436, 1160), { scale: 1.28, by: 'lap' }),
    ),
  ],
});
