/** What each limb does: its share of the whole pose, or a pose of its own. */
import type { Drawing } from '../draw/index.ts';
import { type Arm, armOf, legOf, type Point } from './limbs.ts';
import type { Body } from './measures.ts';
import { type PersonOptions, skinOf } from './options.ts';
import { outfitOf, shoesOf } from './outfit.ts';
import { type Pose, type PoseName, poseOf } from './poses.ts';

const SIDES = [-1, 1] as const;

/** What one arm does: the acting arm of its own pose, or its share of the whole pose. */
export function armPose(
  { pose, armsDo }: PersonOptions,
  i: 0 | 1,
): { bend: Pose['arms'][0]; does: Pose; points: boolean } {
  const own: PoseName | undefined = armsDo?.[i];
  const does: Pose = poseOf(own ?? pose);
  return { does, bend: does.arms[own ? 1 : i], points: Boolean(does.points) && (i === 1 || own !== undefined) };
}

export function legPose({ pose, legsDo }: PersonOptions, i: 0 | 1): Pose {
  const own = legsDo?.[i];
  if (!own) return poseOf(pose);
  const bend = poseOf(own).legs?.[1];
  return { ...poseOf(pose), sits: false, kneels: false, legs: bend && [bend, bend] };
}

interface Limbs {
  arms: readonly [left: Drawing, right: Drawing];
  hands: readonly [left: Drawing, right: Drawing];
  palms: readonly [left: Point, right: Point];
  legs: readonly [left: Drawing, right: Drawing];
}

/** One arm of somebody; `side` is -1 on the left. */
export function armFor(options: PersonOptions, body: Body, i: 0 | 1, side: number = SIDES[i]): Arm {
  const { gloves, nails, tattoo, holds } = options;
  const { bend, points } = armPose(options, i);
  const look = { outfit: outfitOf(options), skin: skinOf(options), gloves, nails, tattoo, points, held: holds?.[i] };
  return armOf(body, side, bend, look);
}

/** One leg, in the pose of the whole or in one of its own. */
export function legFor(
  options: PersonOptions,
  body: Body,
  i: 0 | 1,
  pose = legPose(options, i),
  side: number = SIDES[i],
) {
  const { boots, rolled } = options;
  const look = { outfit: outfitOf(options), skin: skinOf(options), shoes: shoesOf(options), boots, rolled };
  return legOf(body, side, pose, look);
}

export function limbsOf(options: PersonOptions, body: Body): Limbs {
  const [left, right] = [armFor(options, body, 0), armFor(options, body, 1)];
  return {
    arms: [left.arm, right.arm],
    hands: [left.hand, right.hand],
    palms: [left.palm, right.palm],
    legs: [legFor(options, body, 0), legFor(options, body, 1)],
  };
}
