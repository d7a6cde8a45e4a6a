/** A head: hair behind, skull with ears and face, hair, hats and beards over it. Origin in its middle. */
import { cel, type Drawing, ellipse, light, line, NOTHING, shade, stack } from '../draw/index.ts';
import { face, signsAround } from './face.ts';
import { cutOf, FROM_BEHIND } from './hair.ts';
import { VEIL, wear } from './headwear.ts';
import { hairOf, type PersonOptions, skinOf } from './options.ts';

const SKULL = 'M-61,-8C-62,-48 -34,-62 0,-62C34,-62 62,-48 61,-8C60,26 32,55 0,55C-32,55 -60,26 -61,-8z';
const SHINE = 'M-46,-44Q-30,-68 2,-70';
const THIN = new Set(['bald', 'none', 'tuft', 'receding', 'mohawk']);

const styleOf = ({ hair, sex, age }: PersonOptions) =>
  hair ?? (age === 'baby' ? 'tuft' : sex === 'f' ? 'long' : 'short');

/** Hair and veil that hang behind the body. */
export function backHair(options: PersonOptions): Drawing {
  if (options.back) return NOTHING;
  const colour = hairOf(options);
  const { back } = cutOf(styleOf(options));
  return stack(
    options.wears?.includes('veil') && cel(VEIL, '#F4F0FF', { shade: '#DDD5F2', line: 4 }),
    back && cel(back, shade(colour, 0.18), { shade: shade(colour, 0.38) }),
  );
}

export function frontHead(options: PersonOptions): Drawing {
  const skin = skinOf(options);
  const colour = hairOf(options);
  const style = styleOf(options);
  const { front, back } = cutOf(style);
  const ears = stack(cel(ellipse(-60, 10, 12, 14), skin), cel(ellipse(60, 10, 12, 14), skin));
  const wears = (options.wears ?? []).map((piece) => wear(piece, colour));
  if (options.back) {
    return stack(
      ears,
      cel(SKULL, skin, { shift: [-8, -5], shade: shade(skin, 0.2) }),
      !THIN.has(style) && cel(FROM_BEHIND, colour),
      back && cel(back, colour, { inside: line(SHINE, light(colour), 7, { opacity: 0.6 }) }),
    );
  }
  return stack(
    ears,
    cel(SKULL, skin, { shift: [-8, -5], shade: shade(skin, 0.2), inside: face(options) }),
    front &&
      cel(front, colour, { inside: THIN.has(style) ? undefined : line(SHINE, light(colour), 7, { opacity: 0.75 }) }),
    ...wears,
    signsAround(options),
  );
}

/** A whole head by itself, for medals and portraits. */
export const head = (options: PersonOptions = {}): Drawing => stack(backHair(options), frontHead(options));
