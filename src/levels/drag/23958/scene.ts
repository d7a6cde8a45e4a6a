import { actor, heartScene, lastScene, screenSpot, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import { SEATS } from './seats.ts';
import texts from './texts.ts';

export default heartScene({
  id: -23958,
  level,
  texts,
  frame: 'own',
  innocent: [
    sprite('television=television', { at: [-312, 212] }),
    sprite('envelope=envelope', { at: [-250, -206], angle: 12 }),
  ],
  front: [
    sprite('stools=stools', { at: [232, -250], ownOrigin: true, scale: 0.8 }),
    actor('boy', [0, -206], { by: 'lap', scale: 0.52 }),
    sprite('low=low', { at: [0, -258], ownOrigin: true }),
    sprite('wedding=wedding', { at: [0, 20], active: false }),
  ],
  size: [94, 106],
  plates: false,
  twins: [[8, 11]],
  spots: Object.fromEntries(SEATS.map((seat, i) => [i + 1, seat])),
  above: [
    lastScene(
      'party',
      actor('guest5', screenSpot(500, 800), { scale: 1.1 }),
      actor('yanLi', screenSpot(262, 910), { scale: 0.9 }),
      sprite('napkin=napkin', { at: screenSpot(500, 730) }),
      sprite('great=great', { at: screenSpot(500, 830), ownOrigin: true }),
      actor('sings', screenSpot(330, 1110), { scale: 0.9 }),
      actor('host', screenSpot(500, 1120), { scale: 1 }),
      actor('strums', screenSpot(670, 1110), { scale: 0.9 }),
      actor('matchmaker', screenSpot(190, 1190)),
      actor('uncle', screenSpot(810, 1190)),
      sprite('feast=feast', { at: screenSpot(500, 1240), ownOrigin: true }),
      actor('aunt', screenSpot(270, 1330), { scale: 1.08 }),
      actor('sleeps', screenSpot(730, 1330), { scale: 1.08 }),
    ),
  ],
});
