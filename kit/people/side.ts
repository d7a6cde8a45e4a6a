/** People from the side, and people who lie down. Origin on the ground, as for those who stand. */
import { at, cel, centred, clipTo, type Drawing, groundShadow, line, path, shade, stack } from '../draw/index.ts';
import { bodyWear } from './bodywear.ts';
import { limbsFromSide } from './doing.ts';
import { headPieces } from './front.ts';
import { tube } from './limbs.ts';
import { marksOf } from './marks.ts';
import { type Body, bodyOf } from './measures.ts';
import { type PersonOptions, skinOf } from './options.ts';
import { outfitOf } from './outfit.ts';
import type { Outfit } from './outfits.ts';
import { person } from './person.ts';
import { ARMS, DEPTH, LEGS, type Piece } from './pieces.ts';
import { poseOf } from './poses.ts';
import { upright } from './reach.ts';
import { stanceFromSide } from './stance.ts';
import { lapHem, marksOn } from './trunk.ts';

/** Somebody who looks to the right: the right arm and leg are the near ones. */
function towardRight(options: PersonOptions): Piece[] {
  const body = bodyOf(options);
  const pose = poseOf(options.pose);
  const outfit = outfitOf(options);
  const skin = skinOf(options);
  const { shoulderY: sy, hipY: hy, torso: T } = body;
  // Half widths, as in `torsoPath`, but cut down because a body is less deep than wide: a shoulder
  // of 60 gives a chest of 39.6.
  const chest = body.shoulder * 0.66;
  const belly = body.waist * 0.78;
  const seat = body.hip * 0.8;
  // Goes from the back of the neck down the front, under the seat and up the back. The belly
  // reaches `belly + 3` in front but only `belly - 2` behind, which gives the trunk its direction.
  // The same outline clips the marks below, so both change together.
  const trunk = path`M${-chest * 0.5},${sy - 4}Q0,${sy - 8} ${chest * 0.5},${sy - 4}C${chest + 3},${sy + 16} ${belly + 4},${sy + T * 0.5} ${belly + 3},${sy + T * 0.72}Q${seat + 1},${hy - 8} ${seat},${hy + 6}Q0,${hy + 14} ${-seat - 2},${hy + 6}Q${-seat - 4},${hy - 10} ${-belly + 2},${sy + T * 0.66}C${-belly},${sy + T * 0.4} ${-chest - 1},${sy + 30} ${-chest * 0.5},${sy - 4}z`;
  // Index 0 is the far side and 1 the near one. The near leg lies one step above the far leg; an
  // arm that goes over the body takes `DEPTH.reach`, whichever side it is on.
  const limbs = ([0, 1] as const).flatMap((i): Piece[] => {
    const { arm, hand, leg, over } = limbsFromSide(options, body, i);
    const limb = { on: 'whole' as const };
    return [
      { ...limb, part: LEGS[i], depth: DEPTH.legs + i, drawing: leg },
      { ...limb, part: ARMS[i], depth: over ? DEPTH.reach : i ? DEPTH.arm : 5, drawing: stack(arm, hand) },
    ];
  });
  const part = (depth: number, drawing: Drawing): Piece => ({ part: 'body', on: 'whole', depth, drawing });
  // Moved towards the front and made smaller first, then clipped: the trunk outline is in body
  // coordinates, so clipping before the move would cut in the wrong place.
  const marks = outfit.marks && clipTo(at(marksOf(outfit, body) || stack(), chest * 0.6, 0, { scale: 0.8 }), trunk);
  // Stays empty without a skirt. Heights are negative above the ground, so a hem of 40 becomes
  // -40, and a hem of 0 is held at -6, just clear of the floor. Somebody who stoops wears it from
  // close to the hip, not from the waist.
  const long =
    outfit.skirt &&
    (pose.sits
      ? lap(outfit, body, belly, seat)
      : skirt(
          belly + 2,
          seat,
          pose.stoops ? hy - 16 : sy + T * 0.62,
          Math.min(-outfit.skirt.hem, -6),
          outfit.skirt.colour ?? outfit.top,
        ));
  const stance = stanceFromSide(options);
  // Undoes the stance for cloth that has to hang plumb. `upright` finds the ground origin as the
  // body sees it, and the opposite turn cancels the lean: with a lean of 30 degrees the cloth is
  // turned by -30 and ends at 0 once the body is put down.
  const hangs = (cloth: Drawing) => at(cloth, ...upright(stance, [0, 0]), { turn: -stance.turn });
  // `headY` is negative, so its opposite is a length: somebody lying casts a shadow as long as the
  // head is high when standing. Otherwise a hip of 40 gives a width of 116.
  const shadow = at(groundShadow(pose.lies ? -body.headY : (body.hip + 18) * 2, 16), 4, 8);
  // The shadow goes on the ground, so it does not lean with the body, and only an explicit false
  // removes it. Marks and wear get a copy of the body with the chest as its shoulder; with the
  // full shoulder the pocket, for one, would sit too far forward.
  return [
    ...(options.shadow === false ? [] : [{ ...part(DEPTH.shadow, shadow), on: 'ground' as const }]),
    ...headPieces({ ...options, side: 'right' }),
    part(DEPTH.neck, tube(path`M0,${sy + 6}V${sy - 14}`, 22, shade(skin, 0.3))),
    part(DEPTH.trunk, cel(trunk, outfit.top, { inside: marks })),
    part(pose.stoops ? DEPTH.trunk - 1 : DEPTH.skirt, long ? (pose.stoops || pose.sits ? hangs(long) : long) : stack()),
    ...(options.hugs ? [part(DEPTH.arm - 1, hugged(options.hugs, chest, sy + T * 0.5))] : []),
    part(DEPTH.skirt + 0.5, marksOn(options, { ...body, shoulder: chest }, trunk, chest * 0.6)),
    ...limbs,
    ...bodyWear(options.wears ?? [], { ...body, shoulder: chest }, 'side').map(({ depth, drawing }) =>
      part(depth, at(drawing, 4, 0)),
    ),
  ];
}

/** What somebody has before the chest. */
const hugged = (thing: Drawing, chest: number, y: number): Drawing =>
  at(centred(thing), chest + thing.width / 2 - 12, y);

const OTHER = { left: 'right', right: 'left', away: 'away' } as const;

/** The pieces of somebody who is seen from the side. */
export function sidePieces(options: PersonOptions): Piece[] {
  if (options.side !== 'left') return towardRight(options);
  // Everything is drawn looking right and then flipped, so a given turn has to be swapped
  // beforehand: `left` goes in as `right` and comes out as `left`.
  const turns = options.turns && OTHER[options.turns];
  // `side` stays `left`, because `stanceFromSide` and `aimOf` need it to mirror their results in
  // advance. Without the default for `turns`, `placesOn` would fall back on that side and put the
  // eyes at x -30, at the back of a head that still looks right.
  return towardRight({ ...options, turns: turns ?? 'right' }).map((piece) => ({
    ...piece,
    drawing: at(piece.drawing, 0, 0, { flip: true }),
  }));
}

/** Somebody who looks to the right; the same as `person({ side: 'right' })`. */
export const fromTheSide = (options: PersonOptions = {}): Drawing => person({ side: 'right', ...options });

/** Skirt or robe over the thighs of somebody who sits, and down from the knees where it is long. */
function lap(outfit: Outfit, body: Body, belly: number, seat: number): Drawing {
  const { shoulderY, torso, hipY, leg, legWidth } = body;
  const colour = outfit.skirt?.colour ?? outfit.top;
  const top = shoulderY + torso * 0.62;
  // The knee lies one limb segment ahead of the hip, since the thigh is level: a leg of 114 puts
  // it at x 54. `r` is half the leg with 5 to spare, so that the cloth goes round it.
  const [kx, ky, r] = [4 + (leg - 14) / 2, hipY + 3, legWidth / 2 + 5];
  const hem = lapHem(outfit, body);
  const under = ky + r + 2;
  // Long cloth drops down the shins, short cloth closes under the knee. With `under` at -75, a hem
  // at -40 falls and one at -70 does not. Both pieces must end at height `under`, where the
  // outline carries on to the seat.
  const falls =
    hem > under + 8
      ? path`L${kx + r + 8},${hem}Q${kx},${hem + 8} ${kx - r - 10},${hem}L${kx - r - 6},${under}`
      : path`Q${kx + r + 2},${under} ${kx - 6},${under}`;
  return cel(
    path`M${-belly},${top}Q0,${top + 6} ${belly + 2},${top}C${belly + 6},${hipY - 24} ${belly + 12},${ky - r} ${kx - 8},${ky - r}Q${kx + r + 4},${ky - r} ${kx + r + 5},${ky + 8}${falls}L${-seat},${under}Q${-seat - 12},${hipY + 8} ${-seat - 6},${hipY - 10}Q${-belly - 6},${top + 20} ${-belly},${top}z`,
    colour,
    { inside: line(path`M${belly},${hipY}Q${kx - 20},${ky - 8} ${kx + 2},${ky + 6}`, shade(colour, 0.32), 4) },
  );
}

function skirt(waist: number, seat: number, top: number, hem: number, colour: string): Drawing {
  // The hem is wider than the seat by 18 in front and by 22 behind. `top` and `hem` are heights
  // and not lengths, so `hem` has to be the larger number, the one nearer to 0.
  const wide = seat + 18;
  return cel(
    path`M${-waist},${top}Q0,${top + 6} ${waist},${top}C${waist + 8},${top + 30} ${wide - 4},${hem - 30} ${wide},${hem}Q0,${hem + 12} ${-wide - 4},${hem}C${-wide + 4},${hem - 30} ${-waist - 10},${top + 30} ${-waist},${top}z`,
    colour,
    {
      inside: line(
        path`M${-waist * 0.3},${top + 24}Q${-wide * 0.3},${hem - 40} ${-wide * 0.34},${hem + 8}`,
        shade(colour, 0.32),
        4,
      ),
    },
  );
}

/** Somebody flat on the back, head to the left; the origin is the middle of the ground below them. */
export const lying = (options: PersonOptions = {}): Drawing => person({ mood: 'sleep', ...options, pose: 'lie' });
