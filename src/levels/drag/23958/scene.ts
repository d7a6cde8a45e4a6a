import { actor, heartScene, lastScene, screenSpot, standing, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import { SEATS } from './seats.ts';
import texts from './texts.ts';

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
      actor('guest5', screenSpot(500, 800), { scale: 1.1 }),
      actor('yanLi', screenSpot(262, 910), { scale: 0.9 }),
      thing('napkin', screenSpot(500, 730)),
      standing('great', screenSpot(500, 830)),
      actor('sings', screenSpot(330, 1110), { scale: 0.9 }),
      actor('host', screenSpot(500, 1120), { scale: 1 }),
      actor('strums', screenSpot(670, 1110), { scale: 0.9 }),
      actor('matchmaker', screenSpot(190, 1190)),
      actor('uncle', screenSpot(810, 1190)),
      standing('feast', screenSpot(500, 1240)),
      standing('childSeat=auntSeat', screenSpot(270, 1334)),
      standing('childSeat=uncleSeat', screenSpot(730, 1334)),
      actor('aunt', screenSpot(270, 1330), { scale: 1.08 }),
      actor('sleeps', screenSpot(730, 1330), { scale: 1.08 }),
    ),
  ],
});
