/** Every way to build a card gives a finished picture of the card's size, whatever is put on it. */
import { expect, it } from 'vitest';
import { prop } from '../draw/index.ts';
import { CARD, card } from './card.ts';

const cat = prop('cat', 90);

// Each entry becomes a pair of name and drawing, and `%s` puts the name in the test's title. The
// cards are built while the tests are being collected, so a layout that throws stops the whole
// file, not just its own case.
it.each(
  Object.entries({
    faces: card(cat, [cat, cat]),
    whole: card.whole('#2FA9B8', cat, { scale: 3 }),
    through: card.through('#6B3F2A', 'keyhole', [[cat, 150, 90]]),
    gap: card.gap('#8FA6D8', [100, 190], [cat, 150, 90]),
    below: card.below('#35BDB2', 90, '#CFC4DE', [cat, 150, 130]),
    row: card.row('#3DB4F2', cat, prop('dog', 90), { place: 2 }),
    halves: card.halves('#FF5C6A', ['#3DB4F2', [cat, 220, 90]], 20),
    rivals: card.rivals('#FF86AE', { sex: 'f' }, cat, cat),
    around: card.around('#EDB67C', [cat, 150, 90], ['#FF5C6A', '#3DB4F2']),
    reach: card.reach('#2F2F8F', [], 'M0,90H300', '#FF9B2E'),
    sign: card.sign('#2E8B57', ['瓜 甜', '不要钱']),
    doors: card.doors('#CFEAF2', ['#9B78F0', ['#FF5C6A', [cat, 150, 90]]]),
    plain: card.plain(card.ground('night', '#2F2F8F'), [cat, 150, 400], [[cat, 10, 10]]),
  }),
)('%s', (_, drawn) => {
  expect(drawn).toMatchObject({ x: 0, y: 0, ...CARD });
  // Measures are written into path strings, where a bad number or missing value becomes text
  // instead of throwing.
  expect(drawn.svg).not.toMatch(/NaN|undefined|Infinity/);
  expect(drawn.svg).toContain('<path');
});

it('leaves the place of a lost letter free', () => {
  // Both texts get size 78, so the space makes the difference: it takes a slot of its own, moving
  // the letters from about 40 to 80 either side of the middle, with the patch from `lost` between
  // them.
  expect(card.sign('#2E8B57', ['瓜 甜']).svg).not.toBe(card.sign('#2E8B57', ['瓜甜']).svg);
});
