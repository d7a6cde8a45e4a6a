/** Where the places of a person are, for things to be put there. */
import { limbsFromSide, limbsOf } from './doing.ts';
import type { Point } from './limbs.ts';
import { type Body, bodyOf } from './measures.ts';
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
  | 'leftArm'
  | 'rightArm'
  | 'leftKnee'
  | 'rightKnee'
  | 'leftFoot'
  | 'rightFoot'
  | 'feet';

/** Where hands, arms and knees are when seen from the side. */
function profile(options: PersonOptions, body: Body) {
  const [far, near] = [limbsFromSide(options, body, 0), limbsFromSide(options, body, 1)];
  const seen = ([x, y]: Point): Point => [options.side === 'left' ? -x : x, y];
  return {
    palms: [seen(far.palm), seen(near.palm)],
    forearms: [seen(far.middle), seen(near.middle)],
    knees: [seen(far.knee), seen(near.knee)],
    feet: [seen(far.foot), seen(near.foot)],
  } as const;
}

/** Places of the body itself, right and down, however it is put down. */
export function bodyPlaces(options: PersonOptions): Record<Anchor, Point> {
  const body = bodyOf(options);
  const { palms, forearms, knees, feet } = options.side ? profile(options, body) : limbsOf(options, body);
  return {
    ...placesOn(options, body),
    leftHand: palms[0],
    rightHand: palms[1],
    leftArm: forearms[0],
    rightArm: forearms[1],
    leftKnee: knees[0],
    rightKnee: knees[1],
    leftFoot: feet[0],
    rightFoot: feet[1],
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
