/** Somebody who is dressed piece by piece, and all pieces by themselves. */
import { at, C, cel, centred, type Drawing, ellipse, line, roundRect, row, stack } from '../draw/index.ts';
import type { Laid, Worn } from '../figures/index.ts';
import {
  type Anchor,
  anchors,
  BODYWEAR,
  type BodyWear,
  bodyWear,
  DEPTH,
  FACE_MARKS,
  type HeadWear,
  head,
  headOf,
  headwear,
  type Mood,
  type PersonOptions,
  partsOf,
  piecesOf,
} from '../people/index.ts';
import type { PictureRecipe } from '../recipes.ts';
import { type CastName, LOOKS, repaired } from './index.ts';

export interface Clothes extends PersonOptions {
  /** Leaves the rest of the body as it is. */
  only?: 'top' | 'legs';
}

/** Clothes or a face as options, a piece that people wear by its name, or a thing and where it goes: ['rightHand', prop('rose', 60)]. */
export type Garment = Clothes | HeadWear | BodyWear | readonly [where: Anchor, thing: Drawing];

/** Clothes by themselves hang on a dummy. */
const DUMMY = '#E6DDF2';
const INSTEAD: Laid = { depth: DEPTH.patch + 0.5, on: 'whole', instead: true };
const UNDER_TRUNK: Laid = { depth: DEPTH.legs + 1, on: 'whole' };
const OVER_HANDS: Laid = { depth: DEPTH.hand + 0.5, on: 'whole' };
const ON_BODY: Laid = { depth: DEPTH.hand + 1, on: 'whole' };
const IN_HAND: Laid = { depth: DEPTH.reach + 6, on: 'whole' };
const OVER_FACE: Laid = { depth: DEPTH.head + 1, on: 'head' };
const ON_HEAD: Laid = { depth: DEPTH.head + 4, on: 'head' };

const OVER: Partial<Record<Anchor, Laid>> = {
  hair: ON_HEAD,
  face: ON_HEAD,
  eyes: ON_HEAD,
  mouth: ON_HEAD,
  leftHand: IN_HAND,
  rightHand: IN_HAND,
};

/** What shows only a part of itself on somebody, and is whole by itself. */
const SHELVED: Readonly<Record<string, (colour?: string) => Drawing>> = {
  swimRing: (colour = C.yellow) =>
    stack(
      cel(ellipse(0, 0, 46), colour, { inside: line('M-40,-40L40,40M40,-40L-40,40', '#FFFFFF', 15) }),
      cel(ellipse(0, 0, 19), '#FFF6E3'),
    ),
  neckTowel: (colour = '#FFFFFF') =>
    cel(roundRect(-42, -30, 84, 60, 12), colour, { inside: line('M-50,-10H50M-50,8H50', C.blue, 6) }),
};

const isThing = (garment: Garment): garment is readonly [Anchor, Drawing] =>
  Array.isArray(garment) && typeof garment[1] === 'object';
const isName = (garment: Garment): garment is HeadWear | BodyWear =>
  typeof garment === 'string' || Array.isArray(garment);

/** All of somebody but the head. */
const bodyIn = (look: PersonOptions): Drawing =>
  stack(piecesOf(look).flatMap(({ on, part, drawing }) => (on === 'whole' && part !== 'head' ? [drawing] : [])));

/** What lies on the person, and the piece alone. */
function pieceOf(garment: Garment, person: PersonOptions): readonly [worn: Worn, alone: Drawing] {
  if (isThing(garment)) {
    const [where, thing] = garment;
    const [x, y] = anchors(person)[where];
    return [[OVER[where] ?? ON_BODY, false, at(thing, x, -y)], thing];
  }
  if (!isName(garment)) {
    if (garment.gloves && !garment.outfit) {
      const { hands } = partsOf({ ...person, ...garment });
      return [[OVER_HANDS, false, stack(hands)], row(hands.map(centred), 8)];
    }
    if ((garment.mood || garment.face) && !garment.outfit) {
      const look = { ...person, ...garment };
      return [[OVER_FACE, false, headOf(look)], head(look)];
    }
    const { only, ...clothes } = garment;
    const plain = garment.outfit ? { as: undefined, colour: undefined, legs: undefined } : {};
    const look = { ...person, ...plain, ...clothes };
    const { legs, torso, skirt, arms, patch } = partsOf({ ...look, skin: DUMMY });
    if (only === 'legs') return [[UNDER_TRUNK, false, stack(partsOf(look).legs)], stack(legs)];
    if (only === 'top') {
      const own = partsOf(look);
      return [
        [OVER_HANDS, false, stack(own.torso, own.skirt, own.arms, own.patch, own.hands)],
        stack(torso, skirt, arms, patch),
      ];
    }
    return [[INSTEAD, false, bodyIn(look)], stack(garment.legs && legs, torso, skirt, arms, patch)];
  }
  const name = typeof garment === 'string' ? garment : garment[0];
  if ((BODYWEAR as readonly string[]).includes(name)) {
    const { body } = partsOf(person);
    const [piece] = bodyWear([garment], body);
    const [whole = piece] = bodyWear([garment], body, true);
    const alone = SHELVED[name]?.(typeof garment === 'string' ? undefined : garment[1]) ?? whole?.drawing;
    if (piece && alone) return [[{ depth: piece.depth, on: 'whole' }, false, piece.drawing], alone];
  }
  if ((FACE_MARKS as readonly string[]).includes(name)) {
    const look = { ...person, wears: [...(person.wears ?? []), garment] };
    return [[OVER_FACE, false, headOf(look)], head(look)];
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
 * What it takes the place of may be listed by the same names.
 */
export function dressUp(
  name: string,
  who: CastName | (string & {}),
  { beams = 'happy', ...look }: Dressed,
  garments: Readonly<Record<string, Garment>>,
  was: Readonly<Record<string, Garment>> = {},
): Record<string, PictureRecipe> {
  const person: PersonOptions = Object.hasOwn(LOOKS, who) ? { ...LOOKS[who as CastName], ...look } : look;
  const pieces = Object.entries(garments).map(([id, garment]) => [id, pieceOf(garment, person)] as const);
  const worn = Object.fromEntries(
    pieces.map(([id, [[where, , then]]]): [string, Worn] => {
      const before = was[id];
      return [id, [where, before ? (pieceOf(before, person)[0][2] ?? false) : false, then]];
    }),
  );
  return {
    [name]: repaired(who, look, { head: [{}, { mood: beams }] }, worn),
    ...Object.fromEntries(pieces.map(([id, [, alone]]) => [id, centred(alone)])),
  };
}
