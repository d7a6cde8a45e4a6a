/** The clothes of one person: the outfit in the colours that were asked for. */
import { type PersonOptions, skinOf } from './options.ts';
import { OUTFITS, type Outfit } from './outfits.ts';

export function outfitOf(options: PersonOptions): Outfit {
  const { outfit, sex, age, colour, legs } = options;
  const fallback = age === 'child' || age === 'toddler' || age === 'baby' ? 'kid' : sex === 'f' ? 'skirt' : 'tee';
  const base: Outfit = OUTFITS[outfit ?? fallback];
  // 'skin' is a marker and no colour, so it is exchanged here for the wearer's own skin before
  // anything is drawn.
  const top = base.top === 'skin' ? skinOf(options) : base.top;
  const dressed = { ...base, top: colour ?? top };
  if (!legs) return dressed;
  // A skirt with a colour of its own takes the `legs` colour; otherwise that colour goes to the
  // trousers, even under a dress.
  return base.skirt?.colour ? { ...dressed, skirt: { ...base.skirt, colour: legs } } : { ...dressed, legs };
}

export const shoesOf = ({ shoes, sex, age, animal }: PersonOptions): string =>
  shoes ?? (animal ? 'bare' : sex === 'f' ? '#E8556D' : age === 'child' ? '#F25C54' : '#54496B');
