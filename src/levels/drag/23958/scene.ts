/*
 * Sets up the dinner table and the party that follows it. The seats shared with the pictures
 * become spots numbered from 1, so the bowls and the places agree and the order in the seat list
 * fixes the numbers.
 */
import { actor, heartScene, lastScene, screenSpot, standing, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import { SEATS } from './seats.ts';
import texts from './texts.ts';

/**
 * The twins 8 and 11 share one clue and one dish. The wedding bubble waits inactive until the
 * losing steps show it. In the last scene one stool drawing stands under two names, one for each
 * of the two who squat on it.
 */
export default heartScene({
  id: -23958,
  level,
  texts,
  frame: 'own',
  innocent: [thing('television', [-312, 212]), thing('envelope', [-250, -206], { angle: 12 })],
  front: [
    standing('stools', [232, -250], { scale: 0.8 }),
    actor('boy', [0, -206], { by: 'lap', scale: 0.52 }),
    standing('low', [0, -258]),
    thing('wedding', [0, 20], { active: false }),
  ],
  size: [94, 106],
  plates: false,
  twins: [[8, 11]],
  spots: Object.fromEntries(SEATS.map((seat, i) => [i + 1, seat])),
  above: [
    lastScene(
      'party',
      actor('guest5', screenSpot(500, 880), { scale: 2.1 }),
      thing('napkin', screenSpot(500, 786), { scale: 1.8 }),
      standing('great', screenSpot(500, 900), { scale: 1.04 }),
      actor('host', screenSpot(500, 1200), { scale: 0.96 }),
      standing('feast', screenSpot(500, 1330)),
      standing('childSeat=auntSeat', screenSpot(246, 1334)),
      standing('childSeat=uncleSeat', screenSpot(754, 1334)),
      actor('yanLi', screenSpot(246, 1330), { scale: 1.12 }),
      actor('aunt', screenSpot(754, 1330), { scale: 1.12 }),
    ),
  ],
});
