/** A whole person from one line of choices. Origin between the feet, an adult about 400 high. */
import { at, type Drawing, stack } from '../draw/index.ts';
import { dressed } from './costumes.ts';
import { limbsOf } from './doing.ts';
import { frontPieces, headPieces } from './front.ts';
import { type HeadWear, wear } from './headwear.ts';
import { type Body, bodyOf } from './measures.ts';
import { hairOf, type PersonOptions } from './options.ts';
import { outfitOf } from './outfit.ts';
import type { Piece } from './pieces.ts';
import { sidePieces } from './side.ts';
import { stanceOf } from './stance.ts';
import { neckOf, patchOf, skirtOf, torsoOf } from './trunk.ts';

/** The parts of a person, each in the person's own space, for drawing and for figures that move. */
export interface Parts {
  legs: readonly [left: Drawing, right: Drawing];
  neck: Drawing;
  torso: Drawing;
  skirt: Drawing;
  arms: readonly [left: Drawing, right: Drawing];
  hands: readonly [left: Drawing, right: Drawing];
  /** Makes arms and shirt one piece. */
  patch: Drawing;
  body: Body;
}

export function partsOf(person: PersonOptions): Parts {
  const options = dressed(person);
  const body = bodyOf(options);
  const outfit = outfitOf(options);
  return {
    ...limbsOf(options, body),
    neck: neckOf(options, body),
    torso: torsoOf(options, body),
    skirt: skirtOf(outfit, body),
    patch: stack(patchOf(outfit, body, -1), patchOf(outfit, body, 1)),
    body,
  };
}

/** Head and neck in a person's own space: drawn over clothes. */
export const headOf = (options: PersonOptions): Drawing => headPieces(options)[1]?.drawing ?? stack();

/** A hat or glasses where a person of this build wears them. */
export function headwear(piece: HeadWear, options: PersonOptions = {}): Drawing {
  const { head, headY } = bodyOf(options);
  return at(wear(piece, hairOf(options)) || stack(), 0, headY, { scale: head });
}

/** All pieces that paint something, from back to front. */
export function piecesOf(person: PersonOptions): Piece[] {
  const options = dressed(person);
  const pieces = options.side ? sidePieces(options) : frontPieces(options);
  return pieces.filter(({ drawing }) => drawing.svg).sort((a, b) => a.depth - b.depth);
}

/** Somebody: `person({ sex: 'f', hair: 'bob', outfit: 'nurse', mood: 'happy', pose: 'wave' })`. Origin between the feet. */
export function person(options: PersonOptions = {}): Drawing {
  const { x, y, turn } = stanceOf(options);
  const pieces = piecesOf(options);
  const drawn = stack(pieces.filter(({ on }) => on !== 'ground').map(({ drawing }) => drawing));
  const ground = pieces.filter(({ on }) => on === 'ground').map(({ drawing }) => drawing);
  return stack(ground, at(drawn, x, y, { turn }));
}
