/** Where the places of a person are, for things to be put there. */
import { limbsOf } from './doing.ts';
import type { Point } from './limbs.ts';
import { bodyOf } from './measures.ts';
import type { PersonOptions } from './options.ts';
import { placed, placesOn } from './reach.ts';
import { stanceOf } from './stance.ts';

export type Anchor =
  | 'hair'
  | 'face'
  | 'eyes'
  | 'mouth'
  | 'neck'
  | 'chest'
  | 'pocket'
  | 'belly'
  | 'leftHand'
  | 'rightHand'
  | 'lap'
  | 'leftFoot'
  | 'rightFoot'
  | 'feet';

/** Places of the body itself, right and down, however it is put down. */
export function bodyPlaces(options: PersonOptions): Record<Anchor, Point> {
  const body = bodyOf(options);
  const { palms } = limbsOf(options, body);
  const foot = body.hip - body.legWidth / 2 + 4;
  return {
    ...placesOn(options, body),
    leftHand: palms[0],
    rightHand: palms[1],
    leftFoot: [-foot, -12],
    rightFoot: [foot, -12],
    feet: [0, -12],
  };
}

/** Places in a person's own space, right and up from between the feet: `anchors(NUO).mouth` is [0, 292]. A node that stands on the person uses the same numbers. */
export function anchors(options: PersonOptions): Record<Anchor, readonly [x: number, y: number]> {
  const stance = stanceOf(options);
  const entries = Object.entries(bodyPlaces(options)).map(([name, point]) => {
    const [x, y] = placed(stance, point);
    return [name, [Math.round(x), Math.round(-y)]];
  });
  return Object.fromEntries(entries);
}
