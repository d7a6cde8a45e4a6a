/** Whole costumes by name: clothes, hat, shoes and what belongs to them. Face, hair and glasses stay those of the person. */
import { beastOf } from './animals.ts';
import { BODYWEAR } from './bodywear.ts';
import { FACIAL_HAIR } from './headwear.ts';
import type { PersonOptions } from './options.ts';
import { FACE_MARKS } from './paint.ts';

/**
 * Picked from the person's options, so a costume cannot say anything a person could not. `as` is
 * not among the fields, so one costume cannot refer to another.
 */
type Costume = Pick<
  PersonOptions,
  | 'outfit'
  | 'colour'
  | 'legs'
  | 'shoes'
  | 'boots'
  | 'gloves'
  | 'wears'
  | 'hair'
  | 'hairColour'
  | 'rolled'
  | 'skin'
  | 'shadow'
>;

/**
 * A bare name in `wears` takes the usual colour of that piece, a pair brings a colour of its own.
 * An entry without `outfit`, like `birthday`, leaves the person's clothes alone. Fields that are
 * absent here keep what the person has, except `colour` and `legs`, which `dressed` clears when
 * there is an outfit.
 */
export const COSTUMES = {
  // Uniforms.
  guard: { outfit: 'guard', wears: [['peaked', '#3F5183']] },
  policeman: { outfit: 'police', wears: ['police'] },
  officer: { outfit: 'officer', wears: [['peaked', '#4E7A5A']] },
  captain: { outfit: 'captain', wears: [['peaked', '#FFFFFF']] },
  pilot: { outfit: 'captain', colour: '#2F3F77', wears: [['peaked', '#2F3F77']] },
  conductor: { outfit: 'guard', colour: '#3F6FA8', legs: '#2E4A78', wears: [['peaked', '#3F6FA8']] },
  doorman: { outfit: 'doorman', wears: [['peaked', '#B8324A']], gloves: '#FFFFFF' },
  sailor: { outfit: 'sailor', wears: [['beret', '#FFFFFF']] },
  firefighter: { outfit: 'firefighter', wears: ['helmet'], boots: '#FFCB3D' },
  postman: {
    outfit: 'guard',
    colour: '#3F9A5C',
    legs: '#2F6E45',
    wears: [
      ['cap', '#3F9A5C'],
      ['backpack', '#2F6E45'],
    ],
  },

  // Work.
  cook: { outfit: 'chef', wears: ['chef'] },
  waiter: { outfit: 'waiter' },
  masseur: { outfit: 'masseur', wears: ['neckTowel'] },
  cleaner: { outfit: 'cleaner', wears: [['headband', '#FFCB3D']], gloves: '#FF86AE' },
  builder: { outfit: 'worker', wears: ['helmet'] },
  nurse: { outfit: 'nurse', wears: ['nurse'] },
  doctor: { outfit: 'doctor', wears: ['stethoscope'] },
  surgeon: {
    outfit: 'masseur',
    colour: '#7CCFC0',
    legs: '#7CCFC0',
    wears: ['mask', ['showerCap', '#7CCFC0']],
    gloves: '#FFFFFF',
  },
  farmer: { outfit: 'dungarees', wears: ['strawHat'], boots: '#5C8F4E' },
  fisherman: { outfit: 'raincoat', wears: [['sunhat', '#FFCB3D']], boots: '#4F7FC4' },
  clerk: { outfit: 'suit', wears: ['lanyard'] },
  artist: { outfit: 'apron', colour: '#E86A5C', wears: [['beret', '#E8455E']] },
  magician: { outfit: 'suit', colour: '#3B3350', legs: '#3B3350', wears: [['cape', '#C8364A'], 'bowTie'] },
  thief: {
    outfit: 'prisoner',
    legs: '#43304A',
    wears: [
      ['beanie', '#43304A'],
      ['sleepMask', '#43304A'],
    ],
  },
  prisoner: { outfit: 'prisoner', wears: [['beanie', '#8A8FA8']] },

  // Sky and water.
  astronaut: { outfit: 'astronaut', wears: ['spaceHelmet'], boots: '#D8DCEC', gloves: '#D8DCEC' },
  diver: { outfit: 'diver', wears: [['goggles', '#FFCB3D']], gloves: '#33415F' },
  swimmer: {
    outfit: 'trunks',
    wears: [
      ['bathingCap', '#3DB4F2'],
      ['goggles', '#FF9B2E'],
    ],
    shoes: 'bare',
  },
  bather: { outfit: 'towel', wears: [['towel', '#FFFFFF']], shoes: 'bare' },
  lifeguard: {
    outfit: 'trunks',
    legs: '#E8455E',
    wears: [
      ['cap', '#E8455E'],
      ['neckTowel', '#FFFFFF'],
    ],
    shoes: 'bare',
  },

  // Weather.
  rain: { outfit: 'raincoat', wears: [['rainHood', '#FFCB3D']], boots: '#E8455E' },
  winter: {
    outfit: 'winter',
    wears: [
      ['bobble', '#E8455E'],
      ['scarf', '#E8455E'],
    ],
    gloves: '#E8455E',
    boots: '#8A5A3C',
  },
  frost: {
    outfit: 'flowered',
    wears: [
      ['furHat', '#8A5A3C'],
      ['highScarf', '#5CC94C'],
    ],
    gloves: '#5CC94C',
    boots: '#6A5A78',
  },
  summer: { outfit: 'vest', wears: [['sunhat', '#FFF3D0'], 'sunglasses'], shoes: 'bare' },

  // Feasts.
  bride: { outfit: 'gown', wears: ['veil', 'flower'] },
  groom: { outfit: 'suit', colour: '#3B3350', legs: '#3B3350', wears: ['bowTie'] },
  redBride: { outfit: 'redBride', wears: ['phoenixCrown'] },
  veiledBride: { outfit: 'redBride', wears: ['redVeil'] },
  redGroom: { outfit: 'redGroom', wears: ['officialHat', 'redFlower'] },
  birthday: { wears: ['partyHat'] },
  graduate: { outfit: 'graduate', wears: ['mortarboard'] },
  champion: { outfit: 'sport', wears: ['medal', ['headband', '#FFFFFF']] },
  clown: {
    outfit: 'pyjamas',
    colour: '#FFD23F',
    legs: '#9B78F0',
    wears: ['clown', 'clownNose', 'partyHat'],
    hair: 'curly',
    hairColour: 'red',
  },

  // Old times.
  courtier: { outfit: 'official', wears: ['officialHat'] },
  emperor: { outfit: 'emperor', wears: ['beadCrown'] },
  empress: { outfit: 'emperor', wears: ['phoenixCrown'] },
  scholar: { outfit: 'scholar', hair: 'topknot' },
  lady: { outfit: 'hanfu', hair: 'bun', wears: ['hairpins'] },
  swordsman: { outfit: 'swordsman', hair: 'topknot', wears: ['bambooHat'] },
  warrior: { outfit: 'armour', hair: 'topknot' },
  monk: { outfit: 'monk', hair: 'none', wears: ['beads'] },
  immortal: { outfit: 'scholar', colour: '#FFFFFF', hair: 'topknot', hairColour: 'white', wears: ['longBeard'] },
  fairy: { outfit: 'fairy', hair: 'bun', wears: ['hairpins', 'ribbons'] },
  opera: { outfit: 'opera', wears: ['opera', 'operaLady'] },
  general: { outfit: 'opera', colour: '#C8364A', wears: ['opera', 'operaRed', 'longBeard'] },
  king: { outfit: 'robe', wears: ['crown', ['cape', '#9B2F5C']] },

  // Not of this world.
  angel: { outfit: 'gown', wears: ['halo', 'wings'] },
  devil: { outfit: 'suit', colour: '#B8324A', legs: '#B8324A', wears: ['horns', ['cape', '#3B3350']] },
  witch: { outfit: 'robe', colour: '#6B4FA8', wears: ['witchHat'] },
  pirate: { outfit: 'prisoner', legs: '#43304A', wears: ['pirate', 'eyepatch'], boots: '#6B4A3C' },
  hero: { outfit: 'tee', colour: '#3D7FE0', legs: '#3D7FE0', wears: ['cape'], boots: '#E8455E', gloves: '#E8455E' },
  ghost: { outfit: 'fairy', colour: '#F1F3FF', legs: '#E4E8FF', skin: '#DDE3FA', shadow: false },
} satisfies Record<string, Costume>;

/**
 * Follows the table by itself: a new entry there is at once a valid name for `as`.
 */
export type CostumeName = keyof typeof COSTUMES;

/**
 * What a person keeps of their own when a costume is put on. Whatever is in none of these lists,
 * such as a hat, gives way to the costume: somebody with a scarf who goes as the cook ends up with
 * the scarf and the chef's hat. A set of unknowns, so that it can be asked about any name.
 */
const STAY = new Set<unknown>(['glasses', 'sunglasses', ...Object.keys(FACIAL_HAIR), ...FACE_MARKS, ...BODYWEAR]);

/** The person with what the costume says; nothing else remains of it. */
export function dressed(options: PersonOptions): PersonOptions {
  // `as` is taken out here so that it is missing from the result, and later steps see ordinary
  // clothes.
  const { as, ...person } = options;
  // A costume goes before an animal suit, so this applies without `as` alone. The test for
  // 'onesie' lets options through that have been through here already.
  if (!as && options.inside && options.outfit !== 'onesie') {
    const { coat } = beastOf(options.inside);
    // The whole suit takes the one colour of the animal's coat, over any colours the person had.
    // What they wear besides stays as it is.
    return { ...options, outfit: 'onesie', colour: coat, legs: coat, gloves: coat, boots: coat };
  }
  // Nothing to change: the caller gets the very same object back, not a copy.
  if (!as) return options;
  // Either a name, or a name with a colour; for a bare name `colour` is undefined.
  const [name, colour] = typeof as === 'string' ? [as] : as;
  // The annotation is needed: the entries of the table have different fields, and only as a
  // `Costume` can `outfit` or `wears` be read from any of them.
  const costume: Costume = COSTUMES[name];
  // `wears` is split off because the two lists are joined, while the other fields simply replace
  // those of the person.
  const { wears = [], ...clothes } = costume;
  const own = (person.wears ?? []).filter((piece) => STAY.has(typeof piece === 'string' ? piece : piece[0]));
  // With an outfit, the person's own colours are overwritten by undefined, so that they do not
  // tint the uniform and the outfit's usual ones can apply. Someone in green who goes as `cook`
  // loses the green; as `birthday` they keep it, having kept their clothes.
  const plain = costume.outfit ? { colour: undefined, legs: undefined } : {};
  // The costume's colour goes to pieces that already carry one; bare names keep their usual look.
  // New pairs are built, so the shared table is left unchanged.
  const hats = colour
    ? wears.map((piece) => (typeof piece === 'string' ? piece : ([piece[0], colour] as typeof piece)))
    : wears;
  // Later spreads win, so the order is the rule: person, cleared colours, costume, chosen colour,
  // joined list. The magician in '#9B78F0' gets a suit and cape of that colour, while the legs
  // stay '#3B3350' and the bow tie red.
  return { ...person, ...plain, ...clothes, ...(colour && { colour }), wears: [...own, ...hats] };
}
