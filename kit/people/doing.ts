/** What each limb does: its share of the whole pose, or a pose of its own. */
import { at, type Drawing } from '../draw/index.ts';
import { type Arm, armOf, type Leg, legOf, type Point } from './limbs.ts';
import type { Body } from './measures.ts';
import { type PersonOptions, skinOf } from './options.ts';
import { outfitOf, shoesOf } from './outfit.ts';
import { ARMS } from './pieces.ts';
import { type Bend, type Pose, poseOf } from './poses.ts';
import { aimOf, armTo, isOnHead, isReach, toEdge, upright } from './reach.ts';
import { stanceFromSide, stanceOf } from './stance.ts';

/**
 * Index 0 is the left of the picture and 1 the right, here and in all pairs below; the sign
 * mirrors x.
 */
const SIDES = [-1, 1] as const;
const HANDS = ['leftHand', 'rightHand'] as const;
const KNEES = ['leftKnee', 'rightKnee'] as const;

/** What one arm does: the acting arm of its own pose, its share of the whole pose, or a way to some place. */
export function armPose(
  options: PersonOptions,
  body: Body,
  i: 0 | 1,
  side: number = SIDES[i],
): { bend: Bend; armsGo?: Pose['armsGo']; points: boolean } {
  const { shows } = options;
  // An arm's own task goes first. Failing that, `shows` sends the arm to the edge of the thing
  // shown, though not from the side. Otherwise the arm follows the whole pose.
  const own = options.armsDo?.[i] ?? (shows && !options.side ? toEdge(shows, body, side) : undefined);
  if (isReach(own)) {
    const aim = aimOf(options, body, stanceOf(options), own, side);
    // A hand that lands on the head goes over it unless the reach says otherwise; elsewhere `goes`
    // stays undefined.
    const { goes = isOnHead(body, aim) ? 'over' : undefined, points = false } = own;
    return { bend: armTo(body, side, aim, own), armsGo: goes, points };
  }
  // `own` is the name of a pose at this point, since places to reach have returned above.
  const { arms, armsGo, points, fromSide } = poseOf(own ?? options.pose);
  // A pose acts with its second arm, so either arm that has a pose of its own takes bend 1. For
  // the same reason only the right arm points in a pose of the whole body, while an arm with its
  // own pose may point on either side.
  return {
    bend: (options.side && fromSide) || arms[own ? 1 : i],
    armsGo,
    points: Boolean(points) && (i === 1 || own !== undefined),
  };
}

function legPose({ pose, legsDo }: PersonOptions, i: 0 | 1): Pose {
  const own = legsDo?.[i];
  if (!own) return poseOf(pose);
  // A leg on its way to a place has no bend from a pose; `legFor` aims its foot instead.
  const bend = isReach(own) ? undefined : poseOf(own).legs?.[1];
  // The seat and the kneeling of the whole are switched off, as they would override the leg's own
  // bend. The bend is given twice so that either index finds it.
  return { ...poseOf(pose), sits: false, kneels: false, low: undefined, legs: bend && [bend, bend] };
}

interface Limbs {
  arms: readonly [left: Drawing, right: Drawing];
  hands: readonly [left: Drawing, right: Drawing];
  palms: readonly [left: Point, right: Point];
  forearms: readonly [left: Point, right: Point];
  knees: readonly [left: Point, right: Point];
  feet: readonly [left: Point, right: Point];
  legs: readonly [left: Drawing, right: Drawing];
}

/** One arm of somebody; `side` is -1 on the left. */
function armFor(options: PersonOptions, body: Body, i: 0 | 1, side: number = SIDES[i]): Arm {
  const { gloves, nails, tattoo, holds, bears = {} } = options;
  // Goes through `armPose`, so a drawn arm and its reported place over the head come from the same
  // decision.
  const { bend, points } = armPose(options, body, i, side);
  const look = {
    outfit: outfitOf(options),
    skin: skinOf(options),
    gloves,
    nails,
    tattoo,
    points,
    held: holds?.[i],
    marked: bears[ARMS[i]],
    handMarked: bears[HANDS[i]],
  };
  return armOf(body, side, bend, look);
}

/** One leg, in the pose of the whole or in one of its own. */
function legFor(
  options: PersonOptions,
  body: Body,
  i: 0 | 1,
  pose = legPose(options, i),
  side: number = SIDES[i],
): Leg {
  const { boots, rolled, legsDo } = options;
  const own = legsDo?.[i];
  const stance = stanceFromSide(options);
  // Somebody who leans or lies gets no turn of the stance in the legs.
  const turn = poseOf(options.pose).lean || poseOf(options.pose).lies ? 0 : stance.turn;
  // Read afresh and not from `pose`: from the side that argument arrives with sitting and kneeling
  // already cleared, and `rests` would be missed.
  const { sits, kneels, low, stoops } = legPose(options, i);
  const rests = turn !== 0 && Boolean(sits || kneels || low || stoops);
  // Three cases: a foot with a goal goes there, a standing foot in a turned stance is set by
  // `upright` from its ankle, and any other follows the bend.
  const foot = isReach(own)
    ? aimOf(options, body, stanceOf(options), own)
    : turn && !rests
      ? (ankle: Point) => upright(stance, ankle)
      : undefined;
  const look = { outfit: outfitOf(options), skin: skinOf(options), shoes: shoesOf(options), boots, rolled, foot };
  const mark = options.back ? undefined : options.bears?.[KNEES[i]];
  const drawn = legOf(body, side, pose, { ...look, marked: mark, flat: rests ? 0 : -turn });
  if (!rests) return drawn;
  // A resting leg is drawn first and turned as a whole. Knee and foot go through the same
  // `upright`, so that things fastened to them stay on the leg.
  return {
    leg: at(drawn.leg, ...upright(stance, [0, 0]), { turn: -turn }),
    knee: upright(stance, drawn.knee),
    foot: upright(stance, drawn.foot),
  };
}

export function limbsOf(options: PersonOptions, body: Body): Limbs {
  const [left, right] = [armFor(options, body, 0), armFor(options, body, 1)];
  const legs = [legFor(options, body, 0), legFor(options, body, 1)] as const;
  return {
    arms: [left.arm, right.arm],
    hands: [left.hand, right.hand],
    palms: [left.palm, right.palm],
    forearms: [left.middle, right.middle],
    legs: [legs[0].leg, legs[1].leg],
    knees: [legs[0].knee, legs[1].knee],
    feet: [legs[0].foot, legs[1].foot],
  };
}

/** Directions of thigh and shin. */
const SITTING = [84, 0] as const;
const KNEELING = [8, -84] as const;
const KNEE_UP = [96, 2] as const;

/** Arm and leg of somebody who looks to the right: the right ones are near. */
export function limbsFromSide(options: PersonOptions, body: Body, i: 0 | 1): Arm & Leg & { over: boolean } {
  const pose = poseOf(options.pose);
  const does = legPose(options, i);
  // Both tests are needed: a leg with a task of its own has `sits` and `kneels` cleared by
  // `legPose` and must use its own bend, even while the other leg sits.
  const bend =
    pose.sits && does.sits
      ? SITTING
      : pose.kneels && does.kneels
        ? pose.oneKnee && i
          ? KNEE_UP
          : KNEELING
        : does.legs?.[i];
  const stands = { ...does, sits: false, kneels: false, legs: bend && ([bend, bend] as const) };
  // From the side both limbs start close to the middle: a leg width of 40 gives a hip of 24, an
  // arm width of 30 a shoulder of 13.6. The copy leaves the caller's body as it was.
  const slim = { ...body, hip: body.legWidth / 2 + 4, shoulder: body.armWidth * 0.42 + 1 };
  const { leg, knee, foot } = legFor(options, slim, i, stands, 1);
  // The near leg moves forward and the far one back, so that both are seen. Knee and foot below
  // get the same shift as the drawing.
  const [x, y] = i ? [4, 0] : [-9, -1];
  // Only a near arm that reaches over the head is reported as `over`; the far one stays behind.
  const reaches = isReach(options.armsDo?.[i]) && armPose(options, slim, i, 1).armsGo === 'over';
  return {
    ...armFor(options, slim, i, 1),
    leg: at(leg, x, y),
    knee: [knee[0] + x, knee[1] + y],
    foot: [foot[0] + x, foot[1] + y],
    over: reaches && i === 1,
  };
}
