/** Arms and legs that reach to a place: where their joint bends, and how far the body leans when they are too short. */
import type { Drawing } from '../draw/index.ts';
import { jointOf, type Point, shoulderOf } from './limbs.ts';
import { type Body, bodyOf } from './measures.ts';
import type { PersonOptions } from './options.ts';
import { type Bend, type PoseName, poseOf } from './poses.ts';

/** Places on the own head and trunk. */
export type OwnPlace = 'hair' | 'face' | 'eyes' | 'mouth' | 'neck' | 'chest' | 'pocket' | 'belly' | 'lap';

export interface Reach {
  /** Right and up from between the feet, as `anchors` counts; or a place on oneself. */
  to: readonly [x: number, y: number] | OwnPlace;
  /** With the finger. */
  points?: boolean;
  /** Before or behind the whole body, where the place does not tell. */
  goes?: 'over' | 'behind';
}

export const isReach = (does?: PoseName | Reach): does is Reach => typeof does === 'object';

/** How the whole body is put down: moved, and turned in degrees, clockwise. */
export interface Stance {
  x: number;
  y: number;
  turn: number;
}

const RAD = Math.PI / 180;
/** Nobody leans further; what is still too far stays out of reach. */
const FURTHEST = 16;

/** The places of a body that stands straight, right and down from between the feet. */
export function placesOn(options: PersonOptions, body: Body): Record<OwnPlace, Point> {
  const { head, headY, shoulderY, hipY, shoulder, waist, torso } = body;
  const ahead = { left: -30, right: 30, away: 0 }[options.turns ?? options.side ?? 'away'];
  return {
    hair: [0, headY - 72 * head],
    face: [ahead / 3, headY + 10 * head],
    eyes: [ahead, headY + 8 * head],
    mouth: [ahead * 1.3, headY + 38 * head],
    neck: [0, shoulderY],
    chest: [0, shoulderY + torso * 0.3],
    pocket: [shoulder * 0.5, shoulderY + torso * 0.42],
    belly: [0, shoulderY + torso * 0.66 + waist * 0.1],
    lap: [0, hipY + 6],
  };
}

/** A point of the body where its stance puts it. */
export const placed = ({ x, y, turn }: Stance, [px, py]: Point): Point => [
  x + px * Math.cos(turn * RAD) - py * Math.sin(turn * RAD),
  y + px * Math.sin(turn * RAD) + py * Math.cos(turn * RAD),
];
/** The other way round: what stands there, seen from the body. */
export const upright = ({ x, y, turn }: Stance, [px, py]: Point): Point =>
  placed({ x: 0, y: 0, turn: -turn }, [px - x, py - y]);

/** Leaning: over the feet, or over the seat. */
export function leaning(options: PersonOptions, turn: number): Stance {
  const { sits, kneels, low, stoops } = poseOf(options.pose);
  if (!turn || !(sits || kneels || low || stoops)) return { x: 0, y: 0, turn };
  const { hipY } = bodyOf(options);
  const [x, y] = placed({ x: 0, y: 0, turn }, [0, hipY]);
  return { x: -x, y: hipY - y, turn };
}

const lengthOf = ({ segment, armWidth }: Body, { points }: Reach): number =>
  segment * 2 + 6 + (points ? armWidth * 1.3 : 0);

/** Degrees by which somebody leans until both hands are where they should be. */
export function leanToReach(options: PersonOptions): number {
  const body = bodyOf(options);
  const leans = (options.armsDo ?? []).map((does, i) => {
    if (!isReach(does) || typeof does.to === 'string') return 0;
    const [x, y] = does.to;
    const shoulder: Point = options.side ? [0, body.shoulderY + 12] : shoulderOf(body, i ? 1 : -1);
    const way = Math.sign(x - shoulder[0]);
    for (let lean = 0; lean < FURTHEST; lean++) {
      const [sx, sy] = placed(leaning(options, way * lean), shoulder);
      if (Math.hypot(x - sx, -y - sy) <= lengthOf(body, does)) return way * lean;
    }
    return way * FURTHEST;
  });
  return leans.reduce((most, lean) => (Math.abs(lean) > Math.abs(most) ? lean : most), 0);
}

/** Where a limb has to go, in the space of the body that it grows from. */
export function aimOf(options: PersonOptions, body: Body, stance: Stance, { to }: Reach, side = 0): Point {
  if (typeof to === 'string') {
    const [x, y] = placesOn(options, body)[to];
    return [to === 'eyes' && !options.side ? x + side * 22 : x, y];
  }
  const [x, y] = upright(stance, [to[0], -to[1]]);
  return options.side === 'left' ? [-x, y] : [x, y];
}

/** Where a sheet that somebody holds up has its middle: below the chin. */
export const sheetAt = ({ height }: Drawing, { shoulderY }: Body): Point => [0, shoulderY + 2 + height / 2];

/** A hand at an edge of that sheet. */
export const toEdge = (sheet: Drawing, body: Body, side: number): Reach => ({
  to: [side * (sheet.width / 2 + 5), -sheetAt(sheet, body)[1] - sheet.height * 0.12],
});

/** The angles of an arm whose hand is there: elbows hang, and point away from the body. */
export function armTo(body: Body, side: number, aim: Point, reach: Reach): Bend {
  const top = shoulderOf(body, side);
  const { segment } = body;
  const elbow = jointOf(top, aim, [segment, lengthOf(body, reach) - segment], ([x, y]) => y + side * x * 0.8);
  const angle = (a: Point, b: Point) => Math.atan2(side * (b[0] - a[0]), b[1] - a[1]) / RAD;
  return [angle(top, elbow), angle(elbow, aim)];
}

/** Hands near the face lie over it. */
export const isOnHead = ({ headY, head }: Body, [x, y]: Point): boolean => Math.hypot(x, y - headY) < 84 * head;

/** A place on somebody else, who stands so far to the right and up: `to: theirs(LOOKS.xuKe, 'eyes', [180, 0])`. */
export function theirs(
  options: PersonOptions,
  where: OwnPlace | 'leftShoulder' | 'rightShoulder',
  [dx, dy]: readonly [number, number],
  scale = 1,
): readonly [number, number] {
  const body = bodyOf(options);
  const [x, y] =
    where === 'leftShoulder' || where === 'rightShoulder'
      ? shoulderOf(body, where === 'leftShoulder' ? -1 : 1)
      : placesOn(options, body)[where];
  return [Math.round(dx + x * scale), Math.round(dy - y * scale)];
}
