/** The pieces of somebody who is seen from the front or from behind. */
import { at, centred, type Drawing, groundShadow } from '../draw/index.ts';
import { beastOf } from './animals.ts';
import { bodyWear } from './bodywear.ts';
import { dressed } from './costumes.ts';
import { armPose, limbsOf } from './doing.ts';
import { backHair, frontHead } from './head.ts';
import { type Body, bodyOf } from './measures.ts';
import type { PersonOptions } from './options.ts';
import { outfitOf } from './outfit.ts';
import { ARMS, DEPTH, LEGS, type Piece } from './pieces.ts';
import { poseOf } from './poses.ts';
import { sheetAt } from './reach.ts';
import { lapOf, marksOn, neckOf, patchOf, skirtOf, torsoOf, torsoPath } from './trunk.ts';

/** Head and the hair behind it. */
export function headPieces(person: PersonOptions): Piece[] {
  // `side` is pulled out and goes back in as `turns`, the name that backHair and frontHead read;
  // `look` comes after it, so a `turns` already in the options wins.
  const { side, tilt = 0, ...look } = dressed(person);
  const options = { turns: side, ...look };
  const { headY, head } = bodyOf(options);
  // Facing left gives -1, any other side 1, no side 0. It moves the head 4 towards where it faces
  // and, for left only, reverses `tilt`, so that one value leans both ways alike.
  const ahead = side === 'left' ? -1 : side ? 1 : 0;
  // Added to DEPTH.head this gives DEPTH.trunk - 3: seen from behind, the head of somebody who
  // stoops falls just behind the trunk.
  const hidden = options.back && poseOf(options.pose).stoops ? DEPTH.trunk - DEPTH.head - 3 : 0;
  const onNeck = (drawing: Drawing) => at(drawing, ahead * 4, headY, { scale: head, turn: ahead < 0 ? -tilt : tilt });
  return [
    { part: 'head', on: 'head', depth: DEPTH.hair, drawing: onNeck(backHair(options)) },
    { part: 'head', on: 'head', depth: DEPTH.head + hidden, drawing: onNeck(frontHead(options)) },
  ];
}

export function frontPieces(options: PersonOptions): Piece[] {
  const body = bodyOf(options);
  const outfit = outfitOf(options);
  const { arms, hands, legs } = limbsOf(options, body);
  const { sits, low, lies } = poseOf(options.pose);
  // Y grows downwards and the head is above the origin, so `-body.headY` is the length of somebody
  // who lies: a headY of -200 gives 270. Otherwise the hips count: 30 gives 112.
  const shade = lies ? at(groundShadow(-body.headY + 70, 18), 0, 6) : at(groundShadow((body.hip + 26) * 2, 18), 4, 8);
  const trunk = (depth: number, drawing: Drawing): Piece => ({ part: 'body', on: 'whole', depth, drawing });
  const limbs = ([0, 1] as const).flatMap((i): Piece[] => {
    const side = i ? 1 : -1;
    const { armsGo } = armPose(options, body, i);
    // The second side lies 0.1 higher than the first. The 0.05 of a hand behind the back fits in
    // between, so the order stays arm, hand, arm, hand.
    const piece = (part: Piece['part'], depth: number, drawing: Drawing): Piece => ({
      part,
      on: 'whole',
      depth: depth + i * 0.1,
      drawing,
    });
    const arm =
      armsGo === 'behind'
        ? [piece(ARMS[i], DEPTH.armBehind, arms[i]), piece(ARMS[i], DEPTH.armBehind + 0.05, hands[i])]
        : armsGo === 'over'
          ? [piece(ARMS[i], DEPTH.reach, arms[i]), piece(ARMS[i], DEPTH.reach + 1, hands[i])]
          : [
              piece(ARMS[i], DEPTH.arm, arms[i]),
              piece(ARMS[i], DEPTH.patch, patchOf(outfit, body, side)),
              piece(ARMS[i], DEPTH.hand, hands[i]),
            ];
    return [...arm, piece(LEGS[i], sits || low ? DEPTH.legsBefore : DEPTH.legs, legs[i])];
  });
  // Only `shadow: false` removes the shadow; leaving it out keeps it. `on: 'ground'` must follow
  // the spread to replace 'whole'. Somebody seated in a skirt gets a lap over the legs instead,
  // unless the outfit is marked as a coat.
  return [
    ...(options.shadow === false ? [] : [{ ...trunk(DEPTH.shadow, shade), on: 'ground' as const }]),
    ...headPieces(options),
    trunk(DEPTH.neck, neckOf(options, body)),
    trunk(DEPTH.trunk, torsoOf(options, body)),
    sits && outfit.skirt && !outfit.marks?.includes('coat')
      ? trunk(DEPTH.legsBefore + 1, lapOf(outfit, body))
      : trunk(DEPTH.skirt, skirtOf(outfit, body)),
    trunk(DEPTH.skirt + 0.5, marksOn(options, body, torsoPath(body))),
    ...(options.hugs ? [trunk(DEPTH.hand - 1, at(centred(options.hugs), 0, body.shoulderY + body.torso * 0.55))] : []),
    ...(options.shows ? [trunk(DEPTH.hand - 1, at(centred(options.shows), ...sheetAt(options.shows, body)))] : []),
    ...tailOf(options, body),
    ...limbs,
    ...bodyWear(options.wears ?? [], body, options.back).map(({ depth, drawing }) => trunk(depth, drawing)),
  ];
}

/** An animal's tail, to the right of its hips. */
function tailOf({ animal, back, ...look }: PersonOptions, { hip, hipY }: Body): Piece[] {
  const beast = animal && beastOf(animal);
  if (!beast?.tail) return [];
  const drawing = at(beast.tail({ ...beast, coat: look.skin ?? beast.coat }), hip * 0.6, hipY + 2);
  // From behind, the tail hangs in front of the body and even the hands; from the front it belongs
  // far back, only 5 above the hair.
  return [{ part: 'body', on: 'whole', depth: back ? DEPTH.hand + 1 : DEPTH.hair + 5, drawing }];
}
