import { actor, lastScene, node, radicalScene, screenSpot, sprite, standing } from '../../../common/machine/index.ts';
import level from './index.ts';
import texts, { MIMED, SPELLING } from './texts.ts';

/** Where the coats hang, and where their hems end. */
const RAIL = 244;
const HEM = 8;

/** Words for which she needs more than her hands. */
const SHOWN = [0, 1, 2, 4];

export default radicalScene({
  id: -22704,
  level,
  texts,
  spelling: SPELLING,
  lower: 28,
  sheet: 'door',
  colours: ['#9184CE', '#FFE58F'],
  people: [
    ...[-224, -142, 226, 314].flatMap((x, i) => [
      standing(`coat${i + 1}`, [x, RAIL], { scale: 0.86 }),
      standing(`tenant${i + 1}`, [x, HEM - 24], { scale: 0.92, active: false }),
    ]),
    actor('nuo', [-318, HEM - 6], { scale: 0.66 }),
    // She fills the wardrobe from the rail down to the tiles.
    node(
      'mimes',
      { at: [0, -32], scale: 0.87 },
      ...MIMED.map((_, i) =>
        node(
          `mime${i + 1}`,
          { active: i === 0 },
          actor(`ghost${i + 1}`, [0, 0], { scale: 0.84 }),
          ...(SHOWN.includes(i) ? [sprite(`shown${i + 1}=shown${i + 1}`, { ownOrigin: true })] : []),
        ),
      ),
    ),
  ],
  last: [
    lastScene(
      'theatre',
      actor('poet', screenSpot(470, 1334), { scale: 1.5 }),
      actor('cat', screenSpot(772, 1330), { scale: 0.95 }),
      sprite('curtains=curtains'),
    ),
  ],
});
