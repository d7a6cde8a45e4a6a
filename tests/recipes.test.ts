/** Recipes and rows of all levels hold: their lists and tables were made without complaint. */
import { expect, inject, test } from 'vitest';

test('every folder of pictures and sounds and every table can be listed', () => {
  expect(inject('complaints')).toBe('');
});
