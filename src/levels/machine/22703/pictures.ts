/** The kitchen wall, and the parts of the characters on it. */
import { cast } from '../../../../kit/cast/index.ts';
import { centred, framed, prop, words } from '../../../../kit/draw/index.ts';
import { effect } from '../../../../kit/figures/index.ts';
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
  banner: card(scene(place('kitchen', { things: 'furniture' })), [
    cast('chengGuo', { mood: 'shock', pose: 'up' }),
    prop('cat', 150),
  ]),
});
