/** How texts break and shrink to fit their boxes. */
import { expect, test } from 'vitest';
import { label } from '../scene/prefab.ts';
import { testStage } from '../testStage.ts';
import { Label } from './Label.ts';
import { layoutText, spansOf } from './textLayout.ts';

/**
 * Ten Chinese characters of size 10 just fill the width of 100. A height of 0 sets no limit.
 */
const box = { fontSize: 10, weight: 700, lineHeight: 12, fit: 'wrap', least: 0.5, width: 100, height: 0 } as const;

// Pairs worth tracing: at the commas the text parts into 3 and 10 characters or 9 and 4, and the
// smaller gap wins. Twelve characters would fill 10 and 2, too short a rest, so both lines get 6.
test.each<[string, string, object, string[]]>([
  ['the first <br/> and every line feed break', '一<br/>二\n三<br/>四', { fit: 'free' }, ['一', '二', '三<br/>四']],
  ['what fits stays', '一二三四五六七八九十', {}, ['一二三四五六七八九十']],
  [
    'two lines part at the comma nearest to the middle',
    '你好，今天一起去，看电影吧',
    {},
    ['你好，今天一起去，', '看电影吧'],
  ],
  ['not between marks, not within a number', '不行！！给我1,000块钱好', { width: 90 }, ['不行！！', '给我1,000块钱好']],
  [
    'a closing mark never begins a line, an opening one never ends it',
    '一二三四五六七八九十。一二三四五六七八九（十）',
    {},
    ['一二三四五六七八九十。', '一二三四五六七八九', '（十）'],
  ],
  ['no character is left alone in the second line', '一二三四五六七八九十一二', {}, ['一二三四五六', '七八九十一二']],
  ['words stay whole', '一二三四五六七 banana split', {}, ['一二三四五六七', 'banana split']],
  [
    'a colour goes on in the next line',
    '一二三四五六七<color=#f00>八九十一二三</color>四',
    {},
    ['一二三四五六七<color=#f00>八九十</color>', '<color=#f00>一二三</color>四'],
  ],
  ['other angles are text', '1<2 和 3>2', {}, ['1<2 和 3>2']],
])('%s', (_, text, change, lines) => {
  // With `least` 1 the first round is also the last, so breaking is tested without shrinking.
  expect(layoutText(text, { ...box, least: 1, ...change }).lines).toEqual(lines);
});

test('a text shrinks until it fits, but not below its least size', () => {
  const shrunk = layoutText('一二三四五六七八九十一二', { ...box, fit: 'shrink' });
  // Twelve characters need 120; steps of 0.04 reach 0.8, where they take 96.
  expect([shrunk.lines.length, shrunk.width <= 100, shrunk.fontSize > 7.5]).toEqual([1, true, true]);
  // Fifty characters are still too wide at half size; the least size is returned all the same.
  expect(layoutText('一'.repeat(50), { ...box, fit: 'shrink' }).fontSize).toBe(5);
  // At full size three lines take 36. At share 0.64 the text fits in two lines of 7.68.
  expect(layoutText('一'.repeat(30), { ...box, height: 24 }).height).toBeLessThanOrEqual(24);
});

test('spans carry their colours', () => {
  // `toEqual` passes over the undefined `colour` of uncoloured spans.
  expect(spansOf('a<color=#f00>b</color>c')).toEqual([{ text: 'a' }, { text: 'b', colour: '#f00' }, { text: 'c' }]);
});

test('the node of a free label has the size of its text at once, in the language shown', () => {
  const game = testStage();
  game.stage.convertText = (text) => text.replace('后', '後後');
  const own = game.put(label('l', '后', { fontSize: 20 }));
  // The size comes from the converted text: two characters of 20, not one.
  expect([own.width, own.height]).toEqual([40, 25]);
  // No tick comes between setting the text and reading the width; a number is accepted as text
  // too.
  (own.get(Label) as Label).text = 123456;
  expect(own.width).toBeGreaterThan(60);
});
