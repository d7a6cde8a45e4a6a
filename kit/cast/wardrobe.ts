/** Somebody who is dressed piece by piece, and all pieces by themselves. */
import { at, C, cel, centred, type Drawing, ellipse, line, roundRect, row, stack } from '../draw/index.ts';
import type { Laid, Thing, Worn } from '../figures/index.ts';
import {
  type Anchor,
  anchors,
  BODYWEAR,
  type BodyWear,
  bodyWear,
  clothes,
  DEPTH,
  FACE_MARKS,
  type HeadWear,
  head,
  headOf,
  headPieces,
  headwear,
  type Mood,
  overShoulders,
  type PersonOptions,
  type Piece,
  partsOf,
  piecesOf,
} from '../people/index.ts';
import type { PictureRecipe } from '../recipes.ts';
import { type CastName, LOOKS, repaired } from './index.ts';

export interface Clothes extends PersonOptions {
  /** Leaves the rest of the body as it is. */
  only?: 'top' | 'legs';
}

/**
 * Clothes or a face as options, a piece that people wear by its name, or a thing and where it goes: ['rightHand', prop('rose', 60)].
 * 'gown' puts it over all clothes and under the arms; its origin is between the feet.
 */
export type Garment = Clothes | HeadWear | BodyWear | readonly [where: Anchor | 'gown', thing: Drawing];

const INSTEAD: Laid = { depth: DEPTH.trunk, on: 'whole', instead: true };
const OVER_BODY: Laid = { depth: DEPTH.trunk, on: 'whole' };
const OVER_HANDS: Laid = { depth: DEPTH.hand + 0.5, on: 'whole' };
const ON_BODY: Laid = { depth: DEPTH.hand + 1, on: 'whole' };
const IN_HAND: Laid = { depth: DEPTH.reach + 6, on: 'whole' };
const OVER_FACE: Laid = { depth: DEPTH.head + 1, on: 'head' };
const BEHIND_HAIR: Laid = { depth: DEPTH.hair - 1, on: 'head' };
/** Hats cover what has been done to the hair; goggles may sit on a hat. */
const IN_HAIR: Laid = { depth: DEPTH.head + 4, on: 'head' };
const HAT: Laid = { depth: DEPTH.head + 4.4, on: 'head' };
const BEFORE_FACE: Laid = { depth: DEPTH.head + 4.8, on: 'head' };

const OVER: Partial<Record<Anchor, Laid>> = {
  hair: IN_HAIR,
  face: BEFORE_FACE,
  eyes: BEFORE_FACE,
  mouth: BEFORE_FACE,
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

const isThing = (garment: Garment): garment is readonly [Anchor | 'gown', Drawing] =>
  Array.isArray(garment) && typeof garment[1] === 'object';
const isName = (garment: Garment): garment is HeadWear | BodyWear =>
  typeof garment === 'string' || Array.isArray(garment);

/** All of somebody but the head, each piece where it lies. */
const bodyIn = (look: PersonOptions): Piece[] =>
  piecesOf(look).filter(({ on, part }) => on === 'whole' && part !== 'head');

/** A little over its own edges, so that no rim of what lies under it is seen. */
const wider = (drawing: Drawing): Drawing =>
  stack(
    [
      [-1.5, 0],
      [1.5, 0],
      [0, -1.5],
      [0, 1.5],
    ].map(([x = 0, y = 0]) => at(drawing, x, y)),
  );

/** Half of their clothes, each piece just above what is there already. */
const halfOf = (look: PersonOptions, half: 'top' | 'legs'): Piece[] =>
  bodyIn(look)
    .filter(({ part, depth }) => /Leg$/.test(part) === (half === 'legs') && depth !== DEPTH.neck)
    .map((piece) => ({
      ...piece,
      depth: piece.depth + 0.3,
      ...(Math.floor(piece.depth) === DEPTH.patch && { drawing: wider(piece.drawing) }),
    }));

type WornHere = readonly [where: Laid, first: false, then: Thing];

/** What lies on the person, and the piece alone. */
function pieceOf(garment: Garment, person: PersonOptions): readonly [worn: WornHere, alone: Drawing] {
  if (isThing(garment)) {
    const [where, thing] = garment;
    if (where === 'gown') {
      const top = { depth: DEPTH.patch + 0.5, drawing: overShoulders(thing, partsOf(person).body) };
      return [[OVER_BODY, false, [{ depth: DEPTH.skirt + 0.8, drawing: thing }, top]], thing];
    }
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
    const { only, ...options } = garment;
    const plain = garment.outfit ? { as: undefined, colour: undefined, legs: undefined } : {};
    const look = { ...person, ...plain, ...options };
    if (only) return [[OVER_BODY, false, halfOf(look, only)], clothes(look, 'flat', only)];
    return [[INSTEAD, false, bodyIn(look)], clothes(look, 'flat', garment.legs ? undefined : 'top')];
  }
  const name = typeof garment === 'string' ? garment : garment[0];
  if ((BODYWEAR as readonly string[]).includes(name)) {
    const { body } = partsOf(person);
    const [whole] = bodyWear([garment], body, true);
    const alone = SHELVED[name]?.(typeof garment === 'string' ? undefined : garment[1]) ?? whole?.drawing;
    if (alone) return [[OVER_BODY, false, bodyWear([garment], body)], alone];
  }
  if ((FACE_MARKS as readonly string[]).includes(name)) {
    const look = { ...person, wears: [...(person.wears ?? []), garment] };
    return [[OVER_FACE, false, headOf(look)], head(look)];
  }
  if (name === 'veil') {
    const veil = headPieces({ ...person, hair: 'none', wears: ['veil'] })[0]?.drawing ?? stack();
    return [[BEHIND_HAIR, false, veil], veil];
  }
  const drawing = headwear(garment as HeadWear, person);
  return [[HAT, false, drawing], drawing];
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
      return [id, [where, before ? pieceOf(before, person)[0][2] : false, then]];
    }),
  );
  return {
    [name]: repaired(who, look, { head: [{}, { mood: beams }] }, worn),
    ...Object.fromEntries(pieces.map(([id, [, alone]]) => [id, centred(alone)])),
  };
}
