import { lastScene, screenSpot, sprite, standing, stripScene, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import { COLUMNS, feet, HEADS, SIZE } from './staging.ts';
import texts from './texts.ts';

export default stripScene({
  id: -23126,
  level,
  texts,
  front: [
    // What the cat waits for can be brought last of all, to the head of whoever stands highest.
    standing('clue14=print14', [152, 226], { scale: 0.62, active: false }),
    // On the ground, and on the head of whoever is there already.
    ...COLUMNS.flatMap((ids, column) =>
      ids.flatMap((id, tier) => {
        // Of the last one the cat itself thinks.
        if (id === 56 || id === 14) return [];
        const [x, y] = feet(column, tier);
        return sprite(`clue${id}=print${id}`, {
          at: [x, y + (tier ? 98 : 44)],
          ownOrigin: true,
          active: !tier || ids[tier - 1] === 56,
        });
      }),
    ),
  ],
  innocent: [
    thing('sparrow', [344, 256]),
    standing('ladder', [300, -340]),
    standing('bough', [262, 20]),
    standing('cat', [20, 44]),
    standing('clue14=wish', [-130, 196]),
  ],
  // The middle of each place is near its prints and thoughts: that is where people let go.
  size: [104, 184],
  sizes: Object.fromEntries(COLUMNS.flat().map((id) => [id, [104, 126] as const])),
  plates: false,
  // Whoever carries somebody has his head before that one's knees.
  spots: COLUMNS.flatMap((ids, column) =>
    ids.map((id, tier) => [id, { at: feet(column, tier), as: `on${id}`, acts: true, scale: SIZE }] as const).reverse(),
  ),
  above: [
    lastScene(
      'stairs',
      standing('columns', screenSpot(0, 0)),
      ...HEADS.map(([x, y], i) =>
        sprite(`paw=paw${i}`, { at: screenSpot(x, y + (i === 2 ? 26 : 8)), active: false, angle: i * 10 - 20 }),
      ),
      standing('stroller', screenSpot(806, 590), { scale: 1.34, angle: 42 }),
    ),
  ],
});
