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
    actor('ghost', [316, HEM - 8], { scale: 0.62 }),
    ...[1, 2, 3, 4].flatMap((i) => {
      const x = -318 + i * 130;
      return [standing(`coat${i}`, [x, RAIL]), standing(`tenant${i}`, [x, HEM - 24], { active: false })];
    }),
    actor('nuo', [-316, HEM - 6], { scale: 0.66 }),
  ],
  last: [
    lastScene(
      'theatre',
      ...[738, 788, 750, 798].map((y, i) =>
        actor(`seat${i + 1}`, screenSpot(250 + i * 168, y), { scale: 0.68, angle: [-4, 3, -2, 4][i] }),
      ),
      standing('trunk', screenSpot(690, 1160)),
      actor('front', screenSpot(690, 1072), { scale: 0.94, by: 'lap' }),
      actor('cat', screenSpot(768, 1316), { scale: 1.1 }),
      sprite('curtains=curtains'),
      actor('poet', screenSpot(330, 1500), { scale: 1.4 }),
      sprite('rose=landed', { at: screenSpot(588, 1290), angle: -60 }),
    ),
  ],
});
