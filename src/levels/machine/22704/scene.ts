import { actor, lastScene, radicalScene, screenSpot, sprite, standing } from '../../../common/machine/index.ts';
import level from './index.ts';
import texts, { SPELLING } from './texts.ts';

/** Where the coats hang, and where their hems end. */
const RAIL = 244;
const HEM = 8;

export default radicalScene({
  id: -22704,
  level,
  texts,
  spelling: SPELLING,
  sheet: 'door',
  colours: ['#9184CE', '#FFE58F'],
  people: [
    actor('ghost', [304, HEM - 30], { scale: 0.56 }),
    ...[1, 2, 3, 4].flatMap((i) => {
      const x = -314 + i * 126;
      return [
        standing(`coat${i}`, [x, RAIL]),
        standing(`tenant${i}`, [x, HEM - 24], { active: false }),
        sprite(`off=off${i}`, { at: [x + 62, HEM + 6] }),
        sprite(`on=on${i}`, { at: [x + 62, HEM + 6], active: false }),
      ];
    }),
    actor('nuo', [-318, HEM - 60], { scale: 0.66 }),
  ],
  last: [
    lastScene(
      'theatre',
      ...[849, 897, 832, 883].map((y, i) => actor(`seat${i + 1}`, screenSpot(242 + i * 172, y), { scale: 0.86 })),
      actor('poet', screenSpot(486, 1190), { scale: 0.86 }),
      standing('stage', screenSpot(500, 1204)),
      sprite('rose=thrown', { at: screenSpot(590, 1176), angle: 70 }),
      sprite('rose=flying', { at: screenSpot(574, 836), angle: 150 }),
      sprite('rose=landed', { at: screenSpot(700, 1168), angle: -60 }),
      actor('cat', screenSpot(720, 1330), { scale: 0.9 }),
      actor('front', screenSpot(270, 1500), { scale: 0.92 }),
    ),
  ],
});
