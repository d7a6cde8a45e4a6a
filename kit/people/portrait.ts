/** People cut off at a height: for card pictures, medals, and whoever looks over an edge. */
import {
  at,
  cel,
  centred,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  line,
  path,
  pivot,
  roundRect,
  shade,
  stack,
} from '../draw/index.ts';
import { anchors } from './anchors.ts';
import { face } from './face.ts';
import { bodyOf } from './measures.ts';
import type { PersonOptions } from './options.ts';
import { headOf, person } from './person.ts';

/** The upper part of a person down to the hips, or so far below the shoulders. Origin in the middle of the cut. */
export function bust(options: PersonOptions, below?: number): Drawing {
  const { shoulderY, torso } = bodyOf(options);
  const cut = shoulderY + (below ?? torso);
  return pivot(clipTo(person({ ...options, shadow: false }), path`M-400,-900H400V${cut}H-400z`), 0, cut);
}

/** Only the feet and legs up to a height, as under a curtain: origin on the ground. */
export const feet = (options: PersonOptions = {}, height = 90): Drawing =>
  clipTo(person(options), path`M-400,${-height}H400V60H-400z`);

/** Only the eyes, as in a gap or in the dark: `gaze({ mood: 'scared' })`. Origin between them. */
export const gaze = (options: PersonOptions = {}): Drawing =>
  clipTo(
    at(stack(fill(roundRect(-56, -30, 112, 66, 20), '#2B2357'), face({ ...options, skin: '#2B2357' })), 0, -8),
    roundRect(-54, -30, 108, 46, 20),
  );

/** Half of a person, looking out from behind something on the left or right: origin on the ground, at the edge. */
export function peeping(options: PersonOptions = {}, behind: 'left' | 'right' = 'left'): Drawing {
  const whole = at(person({ shadow: false, ...options }), behind === 'left' ? -14 : 14, 0, {
    turn: behind === 'left' ? 6 : -6,
  });
  return clipTo(whole, behind === 'left' ? 'M0,-900H500V80H0z' : 'M-500,-900H0V80H-500z');
}

/** Two people hand in hand, or one with an arm round the other's shoulder. Origin between them. */
export function pair(left: PersonOptions, right: PersonOptions, how: 'hands' | 'shoulder' = 'hands'): Drawing {
  const one: PersonOptions = { ...left, armsDo: [left.armsDo?.[0], how === 'hands' ? 'give' : 'bar'] };
  const other: PersonOptions = { ...right, armsDo: [how === 'hands' ? 'give' : undefined, right.armsDo?.[1]] };
  const reach = how === 'hands' ? anchors(one).rightHand[0] - anchors(other).leftHand[0] - 8 : 104;
  const pairOf = [at(person(one), -reach / 2, 0), at(person(other), reach / 2, 0)];
  return stack(how === 'hands' ? pairOf : pairOf.reverse());
}

/** Somebody curled up on the side, asleep; origin in the middle of the ground below. */
export function curled(options: PersonOptions = {}): Drawing {
  const asleep = person({ mood: 'sleep', ...options, side: 'right', pose: 'ride', shadow: false });
  return stack(at(groundShadow(300, 18), 0, 6), at(asleep, 130, -24, { turn: -84 }));
}

/** Somebody inside a thing, a stone, a tree, a box, the face in a hole and the feet below it: `insideThing(prop('rock', 260), { mood: 'shy' })`. Origin on the ground. */
export function insideThing(thing: Drawing, options: PersonOptions = {}, height = 0.36): Drawing {
  const { width: w, height: h } = thing;
  const { headY } = bodyOf(options);
  const size = Math.min(1, w / 190);
  const hole = ellipse(0, 6, 52, 48);
  const looks = clipTo(stack(fill(hole, '#3D2436'), at(headOf({ ...options, wears: [] }), 0, -headY)), hole);
  return stack(
    at(groundShadow(w * 0.9, 18), 0, 6),
    at(feet({ ...options, shadow: false }, 60), 0, 0),
    at(thing, -thing.x - w / 2, -24 - thing.y - h),
    at(stack(line(hole, '#3D2436', 9), looks), 0, -24 - h * (1 - height), { scale: size }),
  );
}

/** A baby wrapped up, to be laid down or held; origin in the middle. */
export function bundle(options: PersonOptions = {}, colour = '#FFC3D6'): Drawing {
  const wrap = 'M-46,-10C-60,-64 60,-64 46,-10C60,40 34,96 0,100C-34,96 -60,40 -46,-10z';
  const head = at(centred(headOf({ age: 'baby', ...options })), 0, -22, { scale: 0.62 });
  return stack(
    cel(wrap, colour, { inside: line('M-50,26L30,96M50,20L-20,60', shade(colour, 0.3), 5) }),
    head,
    cel('M-47,2Q0,40 47,2C56,40 34,92 0,96C-34,92 -56,40 -47,2z', colour, {
      inside: line('M-50,20L26,90M50,18L-8,62', shade(colour, 0.3), 5),
    }),
  );
}
