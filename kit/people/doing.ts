/** What each limb does: its share of the whole pose, or a pose of its own. */
import { at, type Drawing } from '../draw/index.ts';
import { type Arm, armOf, legOf, type Point } from './limbs.ts';
import type { Body } from './measures.ts';
import { type PersonOptions, skinOf } from './options.ts';
import { outfitOf, shoesOf } from './outfit.ts';
import { type Bend, type Pose, poseOf } from './poses.ts';
import { aimOf, armTo, isOnHead, isReach, upright } from './reach.ts';
import { stanceOf } from './stance.ts';

const SIDES = [-1, 1] as const;

/** What one arm does: the acting arm of its own pose, its share of the whole pose, or a way to some place. */
export function armPose(
  options: PersonOptions,
  body: Body,
  i: 0 | 1,
  side: number = SIDES[i],
): { bend: Bend; armsGo?: Pose['armsGo']; points: boolean } {
  const own = options.armsDo?.[i];
  if (isReach(own)) {
    const aim = aimOf(options, body, stanceOf(options), own, side);
    const { goes = isOnHead(body, aim) ? 'over' : undefined, points = false } = own;
    return { bend: armTo(body, side, aim, own), armsGo: goes, points };
  }
  const { arms, armsGo, points } = poseOf(own ?? options.pose);
  return { bend: arms[own ? 1 : i], armsGo, points: Boolean(points) && (i === 1 || own !== undefined) };
}

export function legPose({ pose, legsDo }: PersonOptions, i: 0 | 1): Pose {
  const own = legsDo?.[i];
  if (!own) return poseOf(pose);
  const bend = isReach(own) ? undefined : poseOf(own).legs?.[1];
  return { ...poseOf(pose), sits: false, kneels: false, low: undefined, legs: bend && [bend, bend] };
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
  const { bend, points } = armPose(options, body, i, side);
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
  const { boots, rolled, legsDo } = options;
  const own = legsDo?.[i];
  const stance = stanceOf(options);
  const turn = poseOf(options.pose).lean || poseOf(options.pose).lies ? 0 : stance.turn;
  const rests = turn !== 0 && (pose.sits || pose.kneels || pose.low !== undefined);
  const foot = isReach(own)
    ? aimOf(options, body, stance, own)
    : turn && !rests
      ? (ankle: Point) => upright(stance, ankle)
      : undefined;
  const look = { outfit: outfitOf(options), skin: skinOf(options), shoes: shoesOf(options), boots, rolled, foot };
  const leg = legOf(body, side, pose, { ...look, flat: rests ? 0 : -turn });
  return rests ? at(leg, ...upright(stance, [0, 0]), { turn: -turn }) : leg;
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
