/** Somebody who is dressed piece by piece, and all pieces by themselves. */
import { centred, type Drawing, row, stack } from '../draw/index.ts';
import type { Laid, Worn } from '../figures/index.ts';
import {
  type Anchor,
  BODYWEAR,
  type BodyWear,
  bodyWear,
  DEPTH,
  type HeadWear,
  headwear,
  type Mood,
  type PersonOptions,
  partsOf,
  piecesOf,
} from '../people/index.ts';
import type { PictureRecipe } from '../recipes.ts';
import { type CastName, LOOKS, repaired } from './index.ts';

/** Clothes as options, a piece that people wear by its name, or a thing and where it goes: ['rightHand', prop('rose', 60)]. */
export type Garment = PersonOptions | HeadWear | BodyWear | readonly [where: Anchor, thing: Drawing];

/** Clothes by themselves hang on a dummy. */
const DUMMY = '#E6DDF2';
const INSTEAD: Laid = { depth: DEPTH.patch + 0.5, on: 'whole', instead: true };
const OVER_HANDS: Laid = { depth: DEPTH.hand + 0.5, on: 'whole' };
const ON_HEAD: Laid = { depth: DEPTH.head + 4, on: 'head' };

const isThing = (garment: Garment): garment is readonly [Anchor, Drawing] =>
  Array.isArray(garment) && typeof garment[1] === 'object';
const isName = (garment: Garment): garment is HeadWear | BodyWear =>
  typeof garment === 'string' || Array.isArray(garment);

/** All of somebody but the head. */
const bodyIn = (look: PersonOptions): Drawing =>
  stack(piecesOf(look).flatMap(({ on, part, drawing }) => (on === 'whole' && part !== 'head' ? [drawing] : [])));

/** What lies on the person, and the piece alone. */
function pieceOf(garment: Garment, person: PersonOptions): readonly [worn: Worn, alone: Drawing] {
  if (isThing(garment)) return [[garment[0], false, garment[1]], garment[1]];
  if (!isName(garment)) {
    if (garment.gloves && !garment.outfit) {
      const { hands } = partsOf({ ...person, ...garment });
      return [[OVER_HANDS, false, stack(hands)], row(hands.map(centred), 8)];
    }
    const plain = garment.outfit ? { as: undefined, colour: undefined, legs: undefined } : {};
    const look = { ...person, ...plain, ...garment };
    const { legs, torso, skirt, arms, patch } = partsOf({ ...look, skin: DUMMY });
    return [[INSTEAD, false, bodyIn(look)], stack(garment.legs && legs, torso, skirt, arms, patch)];
  }
  const name = typeof garment === 'string' ? garment : garment[0];
  if ((BODYWEAR as readonly string[]).includes(name)) {
    const [piece] = bodyWear([garment], partsOf(person).body);
    if (piece) return [[{ depth: piece.depth, on: 'whole' }, false, piece.drawing], piece.drawing];
  }
  const drawing = headwear(garment as HeadWear, person);
  return [[ON_HEAD, false, drawing], drawing];
}

export interface Dressed extends PersonOptions {
  /** The face when nothing is missing any more. */
  beams?: Mood;
}

/**
 * The figure `name`, and a picture for each garment; the look of a garment's name puts it on:
 * `...dressUp('ke', 'xuKe', { outfit: 'vest' }, { 36: { outfit: 'tee' }, 28: 'sunglasses' })`.
 */
export function dressUp(
  name: string,
  who: CastName | (string & {}),
  { beams = 'happy', ...look }: Dressed,
  garments: Readonly<Record<string, Garment>>,
): Record<string, PictureRecipe> {
  const person: PersonOptions = Object.hasOwn(LOOKS, who) ? { ...LOOKS[who as CastName], ...look } : look;
  const pieces = Object.entries(garments).map(([id, garment]) => [id, pieceOf(garment, person)] as const);
  const worn = Object.fromEntries(pieces.map(([id, [on]]) => [id, on]));
  return {
    [name]: repaired(who, look, { head: [{}, { mood: beams }] }, worn),
    ...Object.fromEntries(pieces.map(([id, [, alone]]) => [id, centred(alone)])),
  };
}
