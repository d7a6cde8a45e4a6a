import { actor, lastScene, node, radicalScene, screenSpot, sprite, standing } from '../../../common/machine/index.ts';
import level from './index.ts';
import texts, { MIMED, SPELLING } from './texts.ts';

/** Where the coats hang, and where their hems end. */
const RAIL = 244;
const HEM = 8;
const WAIST = -166;

/** Words for which she needs more than her hands. */
const SHOWN = [0, 1, 2, 3, 5];

export default radicalScene({
  id: -22704,
  level,
  texts,
  spelling: SPELLING,
  lower: 28,
  sheet: 'door',
  colours: ['#9184CE', '#FFE58F'],
  people: [
    ...[-334, -196, 262, 340].flatMap((x, i) => [
      standing(`coat${i + 1}`, [x, RAIL], { scale: 0.86 }),
      standing(`tenant${i + 1}`, [x, HEM - 24], { scale: 0.92, active: false }),
    ]),
    // She is as large as the wardrobe; the tiles lie on her gown.
    node(
      'mimes',
      { at: [0, WAIST], scale: 1.2 },
      ...MIMED.map((_, i) =>
        node(
          `mime${i + 1}`,
          { active: i === 0 },
          actor(`ghost${i + 1}`, [0, 0]),
          ...(SHOWN.includes(i) ? [sprite(`shown${i + 1}=shown${i + 1}`, { ownOrigin: true })] : []),
        ),
      ),
    ),
    sprite('gown=gown', { at: [0, -20], ownOrigin: true }),
    actor('nuo', [-268, HEM - 40], { scale: 0.6 }),
    ...['bill', 'grave', 'bolt', 'supper'].map((name) =>
      sprite(`${name}=${name}`, { at: [-268, HEM - 40], ownOrigin: true, active: false }),
    ),
    sprite('dark=dark', { ownOrigin: true, active: false }),
  ],
  last: [
    lastScene(
      'theatre',
      actor('poet', screenSpot(480, 1350), { scale: 1.9 }),
      actor('cat', screenSpot(786, 1334), { scale: 0.95 }),
      sprite('curtains=curtains'),
    ),
  ],
});
