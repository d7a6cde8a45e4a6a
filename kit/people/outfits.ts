/** Clothes as data: colours, lengths, and the marks that tell them apart. */
import type { Mark } from './marks.ts';

/**
 * One entry of the wardrobe, shared by everybody who wears it. outfitOf does not write to it: it
 * spreads the entry into a new object, puts the chosen colours there and resolves a top of 'skin'
 * to a real colour. Code that needs the colours of one person should therefore take the result of
 * outfitOf and not read OUTFITS directly.
 */
export interface Outfit {
  /** 'skin' = nothing on. */
  top: string;
  /** Share of the upper arm that is covered; 1 = the whole arm. */
  sleeve: number;
  /** Sleeves that grow wide toward the hand, by so many widths of an arm. */
  wide?: number;
  /** Colour of the sleeves' ends; `flow` lets them hang over the hands. */
  cuffs?: string;
  /**
   * Only 'opera' sets this, together with white cuffs and wide sleeves; the colour of what hangs
   * down comes from `cuffs`, so set both.
   */
  flow?: boolean;
  /** Colour of trousers; bare legs without. */
  legs?: string;
  /**
   * Says how long the trousers are, not what colour they have: each entry here that sets it gives
   * `legs` as well. Other colours chosen by the person leave it in place, so 'kid' with red legs
   * still has short trousers.
   */
  shorts?: boolean;
  /**
   * May stand beside `legs`: 'coat', 'winter', 'flowered', 'swordsman' and 'armour' have both, the
   * skirt being the lower part of a coat over trousers. The hem is measured upward from the
   * ground, so a larger number means a shorter skirt: 8 for 'gown' almost touches the floor, while
   * 112 for 'flowered' ends only 34 below the hips of a standing man, whose legs are 146 long.
   */
  skirt?: {
    /** Hem above the ground. */
    hem: number;
    /**
     * Set where the skirt differs from the top, and it also steers outfitOf. With it, as in
     * 'hanfu', the person's `legs` colour dyes the skirt; without it, as in 'dress', the same
     * choice adds trousers and the skirt keeps its look. Adding or removing a colour here thus
     * changes what `legs` means for that outfit.
     */
    colour?: string;
    /**
     * The entries run from 0.72 for the narrow 'qipao' to 1.9 for 'gown'; 'dress', 'skirt' and
     * 'nurse' leave it out.
     */
    flare?: number;
    /** Where it begins, as a share of the trunk; .62 when left out. */
    from?: number;
  };
  /**
   * The colour of a tie, and at the same time the sign that there is one. The four outfits that
   * have it also carry the mark 'collar' or 'lapels'.
   */
  tie?: string;
  /** Second colour, for what the marks show. */
  trim?: string;
  /**
   * Several may be combined, as 'guard' does with collar, badge and belt. The copies that outfitOf
   * makes still point to this same array, so it has to stay unchanged; hence readonly.
   */
  marks?: readonly Mark[];
}

/**
 * One object used by 'robe', 'scholar', 'official', 'monk' and 'redGroom': a new hem or flare here
 * changes all five. It has no colour, so a `legs` colour leaves the skirt of these outfits as it
 * is.
 */
const ROBE = { hem: 10, flare: 1.15 } as const;

export const OUTFITS = {
  tee: { top: '#4FB3F0', sleeve: 0.5, legs: '#4B5FA8' },
  shirt: { top: '#F7F5FF', sleeve: 1, legs: '#4A4763', marks: ['collar'] },
  suit: { top: '#3F4A7D', sleeve: 1, legs: '#3F4A7D', marks: ['lapels'], tie: '#E84C55' },
  hoodie: { top: '#FF9A3D', sleeve: 1, legs: '#5A6A8C', marks: ['hood'] },
  dress: { top: '#FF7DA8', sleeve: 0.4, skirt: { hem: 78 } },
  gown: { top: '#FFFFFF', sleeve: 0, skirt: { hem: 8, flare: 1.9 } },
  skirt: { top: '#FFE066', sleeve: 0.45, skirt: { hem: 86, colour: '#8A6BE0' } },
  pyjamas: { top: '#9ED8C6', sleeve: 1, legs: '#9ED8C6', marks: ['dots'] },
  vest: { top: '#FFFFFF', sleeve: 0, legs: '#7A8FB5', shorts: true },
  granny: { top: '#B86BA8', sleeve: 1, legs: '#6A5A78', marks: ['dots'] },
  kid: { top: '#FFD23F', sleeve: 0.5, legs: '#3FA7D6', shorts: true },
  school: { top: '#F7F5FF', sleeve: 0.5, legs: '#3F5FA8', marks: ['collar'], tie: '#E84C55' },
  coat: { top: '#C9654A', sleeve: 1, legs: '#4A4763', skirt: { hem: 84, flare: 0.86 }, marks: ['zip'] },
  bathrobe: { top: '#FFF6E3', sleeve: 1, skirt: { hem: 62, flare: 0.95 }, marks: ['sash'] },
  sport: { top: '#E84C55', sleeve: 0.4, legs: '#FFFFFF', shorts: true, marks: ['stripes'] },
  /** Of one colour from neck to feet. */
  onesie: { top: '#F5A04A', sleeve: 1, legs: '#F5A04A', marks: ['zip'] },
  checked: { top: '#E86A5C', sleeve: 1, legs: '#4B5FA8', marks: ['check', 'collar'] },
  dungarees: { top: '#FFE066', sleeve: 0.5, legs: '#4F7FC4', trim: '#4F7FC4', marks: ['bib'] },

  // Work.
  doctor: { top: '#FFFFFF', sleeve: 1, legs: '#5E93B8', marks: ['coat'] },
  nurse: { top: '#FFB7CB', sleeve: 0.5, skirt: { hem: 70 } },
  worker: { top: '#FF9A2E', sleeve: 1, legs: '#4A6FA5', marks: ['safety'] },
  police: { top: '#5B8DE0', sleeve: 0.5, legs: '#2E3A72', marks: ['collar', 'badge'], tie: '#27356E' },
  chef: { top: '#FFFFFF', sleeve: 1, legs: '#555A75', marks: ['buttons'] },
  apron: { top: '#7CC7E8', sleeve: 0.5, legs: '#4B5FA8', marks: ['apron'] },
  delivery: { top: '#FFCB3D', sleeve: 1, legs: '#3F4A7D', marks: ['zip', 'badge'] },
  guard: {
    top: '#4C5F8F',
    sleeve: 1,
    legs: '#333F66',
    trim: '#333F66',
    marks: ['collar', 'badge', 'belt'],
    tie: '#27356E',
  },
  officer: { top: '#4E7A5A', sleeve: 1, legs: '#3C5F48', trim: '#3C5F48', marks: ['gold', 'belt'] },
  captain: { top: '#FFFFFF', sleeve: 1, legs: '#2F3F77', cuffs: '#FFD25A', marks: ['gold'] },
  doorman: { top: '#B8324A', sleeve: 1, legs: '#3D2F55', cuffs: '#FFD25A', marks: ['gold', 'belt'], trim: '#3D2F55' },
  sailor: { top: '#FFFFFF', sleeve: 1, legs: '#3F5FA8', trim: '#3F5FA8', cuffs: '#3F5FA8', marks: ['sailor'] },
  waiter: { top: '#FFFFFF', sleeve: 1, legs: '#3B3350', trim: '#3B3350', marks: ['waistcoat'] },
  masseur: { top: '#F4FBF8', sleeve: 0.5, legs: '#F4FBF8', marks: ['sideButtons'] },
  cleaner: { top: '#56A8B8', sleeve: 1, legs: '#3F7886', marks: ['zip', 'bands'] },
  firefighter: { top: '#3C4468', sleeve: 1, legs: '#3C4468', cuffs: '#FFF27A', marks: ['zip', 'bands'] },
  astronaut: { top: '#F7F8FF', sleeve: 1, legs: '#F7F8FF', cuffs: '#3DB4F2', marks: ['space'] },
  prisoner: { top: '#FFFFFF', sleeve: 1, legs: '#FFFFFF', trim: '#5A5470', marks: ['prisoner'] },
  graduate: {
    top: '#3B3558',
    sleeve: 1,
    wide: 0.9,
    skirt: { hem: 54, flare: 1.1 },
    trim: '#FFCB3D',
    marks: ['crossed'],
  },

  // Weather and water.
  winter: {
    top: '#5C9BE0',
    sleeve: 1,
    legs: '#4A4763',
    trim: '#FFF3E0',
    cuffs: '#FFF3E0',
    skirt: { hem: 104, flare: 0.95 },
    marks: ['padded'],
  },
  flowered: {
    top: '#D8455A',
    sleeve: 1,
    legs: '#4A4763',
    trim: '#FFB7CB',
    marks: ['flowers', 'frogs'],
    skirt: { hem: 112, flare: 0.85 },
  },
  raincoat: { top: '#FFCB3D', sleeve: 1, wide: 0.35, skirt: { hem: 70, flare: 1 }, marks: ['zip'] },
  swimsuit: { top: '#FF5C8A', sleeve: 0, legs: '#FF5C8A', shorts: true, marks: ['dots'] },
  trunks: { top: 'skin', sleeve: 0, legs: '#3DB4F2', shorts: true, marks: ['navel'] },
  towel: { top: 'skin', sleeve: 0, skirt: { hem: 78, colour: '#FFFFFF', flare: 0.78, from: 0.34 } },
  diver: { top: '#33415F', sleeve: 1, legs: '#33415F', cuffs: '#35BDB2', marks: ['zip'] },

  // Old times and feasts.
  robe: { top: '#C8455A', sleeve: 1, skirt: ROBE, marks: ['sash'] },
  hanfu: {
    top: '#F7B8CE',
    sleeve: 1,
    wide: 1.1,
    skirt: { hem: 10, flare: 1.3, colour: '#8FD0C8', from: 0.4 },
    trim: '#E8557D',
    marks: ['crossed'],
  },
  scholar: { top: '#9CC4E8', sleeve: 1, wide: 1.2, skirt: ROBE, trim: '#FFFFFF', marks: ['crossed', 'belt'] },
  official: {
    top: '#C2334A',
    sleeve: 1,
    wide: 1.2,
    skirt: ROBE,
    trim: '#F2C14E',
    cuffs: '#F2C14E',
    marks: ['belt', 'rank'],
  },
  emperor: {
    top: '#F5BE3C',
    sleeve: 1,
    wide: 1.3,
    skirt: { hem: 8, flare: 1.25 },
    trim: '#FFE9A0',
    cuffs: '#D8433F',
    marks: ['belt', 'dragon'],
  },
  monk: { top: '#E8A03C', sleeve: 1, wide: 0.9, skirt: ROBE, trim: '#B5523B', marks: ['crossed'] },
  swordsman: {
    top: '#4B5573',
    sleeve: 1,
    wide: 0.3,
    legs: '#3A4058',
    skirt: { hem: 70, flare: 0.95 },
    trim: '#B8C4DC',
    cuffs: '#8A5A3C',
    marks: ['crossed', 'belt'],
  },
  armour: {
    top: '#B98A5E',
    sleeve: 1,
    legs: '#8A6548',
    skirt: { hem: 76, flare: 0.95 },
    trim: '#D9AE7E',
    marks: ['armour'],
  },
  tang: { top: '#B8324A', sleeve: 1, legs: '#3B3350', trim: '#FFD25A', cuffs: '#FFF6E3', marks: ['frogs'] },
  qipao: { top: '#D23B52', sleeve: 0.3, skirt: { hem: 52, flare: 0.72 }, trim: '#FFD25A', marks: ['frogs', 'flowers'] },
  redBride: {
    top: '#D8303F',
    sleeve: 1,
    wide: 0.9,
    skirt: { hem: 8, flare: 1.35, colour: '#C0283A' },
    trim: '#FFD25A',
    cuffs: '#FFD25A',
    marks: ['flowers', 'crossed'],
  },
  redGroom: {
    top: '#D8303F',
    sleeve: 1,
    wide: 0.7,
    skirt: ROBE,
    trim: '#3B3350',
    cuffs: '#3B3350',
    marks: ['crossed', 'belt'],
  },
  opera: {
    top: '#3FA7C8',
    sleeve: 1,
    wide: 1,
    flow: true,
    cuffs: '#FFFFFF',
    skirt: { hem: 8, flare: 1.3 },
    trim: '#FFD25A',
    marks: ['flowers', 'crossed', 'belt'],
  },
  fairy: {
    top: '#DDF0FF',
    sleeve: 1,
    wide: 1.2,
    skirt: { hem: 10, flare: 1.4, colour: '#BFD8FA', from: 0.4 },
    trim: '#9B78F0',
    marks: ['crossed'],
  },
} satisfies Record<string, Outfit>;

/**
 * The names come from the keys, which `satisfies` keeps; a plain Record<string, Outfit> annotation
 * would turn them into any string. Renaming a key breaks those who ask for it, and 'kid', 'skirt'
 * and 'tee' must remain because outfitOf falls back on them.
 */
export type OutfitName = keyof typeof OUTFITS;

/** White cloth throws a lilac shade, everything else its own. */
export const clothShade = (colour: string): string | undefined =>
  colour.toUpperCase() === '#FFFFFF' ? '#D9D3EC' : undefined;
