import { arm, centred, effect, framed, words } from '../../../../kit/index.ts';
import { place, scene } from '../../../../kit/places/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';
import { RADICALS } from '../../../../src/levels/machine/22703/texts.ts';

/** All parts stand in boxes of one size, where the character itself has them. */
const part = (text: string) => framed(centred(words(text, 58, { colour: '#3D2436', line: 0 })), -32, -32, 64, 64);

export default pictures('f22703', {
  bg: scene(place('kitchen', { size: 'full', things: 'furniture', accent: '#8FD0C0' })),
  ...Object.fromEntries(RADICALS.map((text, i) => [`c${i + 1}`, part(text)])),
  effect: effect('sparks'),
  banner: card.sign(
    '#C9463F',
    ['妈休息', '猫 懒'],
    [arm('paw', { skin: '#FFA13D', size: 0.9 }), 176, 118, { flip: true, turn: 24 }],
  ),
});
