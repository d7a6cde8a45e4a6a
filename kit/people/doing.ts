/** What each limb does: its share of the whole pose, or a pose of its own. */
import type { Drawing } from '../draw/index.ts';
import { armOf, legOf, type Point } from './limbs.ts';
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

export function limbsOf(options: PersonOptions, body: Body): Limbs {
  const outfit = outfitOf(options);
  const skin = skinOf(options);
  const arm = (i: 0 | 1) => {
    const { bend, points } = armPose(options, i);
    return armOf(body, SIDES[i], bend, outfit, skin, points, options.holds?.[i]);
  };
  const leg = (i: 0 | 1) => legOf(body, SIDES[i], legPose(options, i), outfit, skin, shoesOf(options));
  const [left, right] = [arm(0), arm(1)];
  return {
    arms: [left.arm, right.arm],
    hands: [left.hand, right.hand],
    palms: [left.palm, right.palm],
    legs: [leg(0), leg(1)],
  };
}
