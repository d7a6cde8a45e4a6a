import { arm, centred, clipTo, effect, framed, words } from '../../../../kit/index.ts';
import { place, scene } from '../../../../kit/places/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';
import { SPELLING } from '../../../../src/levels/machine/22703/texts.ts';

/** What is left of a character of which only one half is meant. */
const HALVES: Readonly<Record<string, string>> = {
  '|': 'M-40,-40h42v80h-42z',
  '>': 'M-4,-40h44v80h-44z',
  '^': 'M-40,-40h80v40h-80z',
  _: 'M-40,0h80v40h-80z',
};

/** All parts stand in boxes of one size, where the character itself has them; halves bear the sign of their side. */
const part = (name: string) => {
  const [text = '', half = ''] = name;
  const whole = centred(words(text, 58, { colour: '#3D2436', line: 0 }));
  const side = HALVES[half];
  return framed(side ? centred(clipTo(whole, side)) : whole, -32, -32, 64, 64);
};

/** The pictures of a passage's parts, by their numbers. */
export const partsOf = (radicals: readonly string[]) =>
  Object.fromEntries(radicals.map((text, i) => [`c${i + 1}`, part(text)]));

export default pictures('f22703', {
  bg: scene(place('kitchen', { size: 'full', things: 'furniture', accent: '#8FD0C0' })),
  ...partsOf(SPELLING.radicals),
  effect: effect('sparks'),
  banner: card.sign(
    '#C9463F',
    ['妈休息', '猫 懒'],
    [arm('paw', { skin: '#FFA13D', size: 0.9 }), 176, 118, { flip: true, turn: 24 }],
  ),
});
