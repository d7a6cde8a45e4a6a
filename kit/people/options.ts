/** How a person is described: one typed list of choices, each with a sensible default. */
import { type Drawing, mix } from '../draw/index.ts';
import { type AnimalName, beastOf } from './animals.ts';
import type { BodyWear } from './bodywear.ts';
import type { CostumeName } from './costumes.ts';
import type { HairStyle } from './hair.ts';
import type { HeadWear } from './headwear.ts';
import { type Expression, MOODS, type Mood } from './moods.ts';
import type { OutfitName } from './outfits.ts';
import type { PoseName } from './poses.ts';
import type { Reach } from './reach.ts';

export const SKINS = { fair: '#FFDCC2', light: '#FBCBA6', tan: '#E8AC7E', brown: '#B9764E', deep: '#875038' } as const;
export const HAIRS = {
  black: '#43304A',
  brown: '#7A4632',
  chestnut: '#A85A36',
  blonde: '#F0BE58',
  grey: '#B8B0C2',
  white: '#EFEAF2',
  red: '#D9583B',
  blue: '#4D7BD6',
  pink: '#F58FB4',
} as const;

export type MarkedPart =
  'face' | 'chest' | 'belly' | 'pocket' | 'leftArm' | 'rightArm' | 'leftHand' | 'rightHand' | 'leftKnee' | 'rightKnee';

export interface PersonOptions {
  sex?: 'm' | 'f';
  age?: 'baby' | 'toddler' | 'child' | 'teen' | 'adult' | 'old';
  /** 0 = slim, 1 = round. */
  weight?: number;
  /** Broad shoulders and thick arms. */
  strong?: boolean;
  /** An animal's head, tail and paws; moods, clothes and poses stay those of people. */
  animal?: AnimalName;
  hair?: HairStyle;
  /** A name of the palette or any colour. */
  hairColour?: keyof typeof HAIRS | (string & {});
  skin?: keyof typeof SKINS | (string & {});
  outfit?: OutfitName;
  /** A whole costume, hat and shoes included: 'guard', or in a colour of one's own ['guard', '#5CC94C']. */
  as?: CostumeName | readonly [CostumeName, string];
  /** Colour of the top, where the outfit's own is not wanted. */
  colour?: string;
  /** Colour of trousers or skirt. */
  legs?: string;
  shoes?: string;
  /** Hats, glasses, face marks, scarves, bags: names, or a name with its colour: ['glasses', ['scarf', '#5CC94C']]. */
  wears?: readonly (HeadWear | BodyWear)[];
  /** Colour of gloves. */
  gloves?: string;
  /** Colour of painted nails. */
  nails?: string;
  /** How large the ears are, for families with jug ears: `ears: 2.2`. */
  ears?: number;
  /** A small heart on the arms, in this colour. */
  tattoo?: string;
  /** Colour of wellingtons; 'bare' feet, or 'socks', go under `shoes`. */
  boots?: string;
  /** Trouser legs rolled up to the knees. */
  rolled?: boolean;
  mood?: Mood;
  /** Eyes, brows or mouth that differ from the mood's. */
  face?: Partial<Expression>;
  pose?: PoseName;
  /**
   * What single arms do, left and right in the picture, whatever the pose says: [undefined, 'wave']; or where their hands are:
   * [undefined, { to: [150, 236] }]. Who is too far away leans.
   */
  armsDo?: readonly [left?: PoseName | Reach, right?: PoseName | Reach];
  /** What single legs do, or where their feet are. */
  legsDo?: readonly [left?: PoseName | Reach, right?: PoseName | Reach];
  /** The whole body leans by so many degrees to the right. */
  leans?: number;
  /** Where the eyes look: −1 left, 1 right. */
  look?: number;
  /** The head is turned to a side, or away from us, whatever the body does. */
  turns?: 'left' | 'right' | 'away';
  /** The whole person from the side, looking that way. */
  side?: 'left' | 'right';
  /** The head leans by so many degrees. */
  tilt?: number;
  /** Things in the left and right hand of the picture, their origins in the palm. */
  holds?: readonly [left?: Drawing, right?: Drawing];
  /** Something large before the chest, hands over it; goes with the pose 'hug'. */
  hugs?: Drawing;
  /** A sheet, a list, a letter held up before the chest by its edges: no fist lies on its words. Seen from the front. */
  shows?: Drawing;
  /** Marks on the body, their origins in the middle of the part. They turn with it and end at its edge: { face: matPrint, belly: flour }. */
  bears?: Partial<Record<MarkedPart, Drawing>>;
  /** Inside the costume of an animal, the face in its opening. */
  inside?: AnimalName;
  /** Seen from behind. */
  back?: boolean;
  shadow?: boolean;
}

export function skinOf({ skin, animal }: PersonOptions): string {
  if (!skin) return animal ? beastOf(animal).coat : SKINS.light;
  return SKINS[skin as keyof typeof SKINS] ?? skin;
}

export function hairOf({ hairColour, age, animal }: PersonOptions): string {
  if (animal && !hairColour) return mix(beastOf(animal).coat, '#5A3A4C', 0.6);
  const colour = hairColour ?? (age === 'old' ? 'grey' : 'black');
  return HAIRS[colour as keyof typeof HAIRS] ?? colour;
}

export const expressionOf = ({ mood = 'calm', face }: PersonOptions): Expression => ({ ...MOODS[mood], ...face });

export const styleOf = ({ hair, sex, age }: PersonOptions): HairStyle =>
  hair ?? (age === 'baby' ? 'tuft' : sex === 'f' ? 'long' : 'short');
