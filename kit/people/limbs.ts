/** Arms, hands and legs: tubes with soft joints. */
import {
  at,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  INK,
  light,
  line,
  path,
  pivot,
  roundRect,
  shade,
  stack,
} from '../draw/index.ts';
import type { Body } from './measures.ts';
import type { Outfit } from './outfits.ts';
import type { Bend, Pose } from './poses.ts';

export type Point = readonly [x: number, y: number];
const RAD = Math.PI / 180;

/** From a point, so far in a direction; 0 = down, positive = outward on that side. */
const go = ([x, y]: Point, side: number, angle: number, way: number): Point => [
  x + side * Math.sin(angle * RAD) * way,
  y + Math.cos(angle * RAD) * way,
];
const between = (a: Point, b: Point, t: number): Point => [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t];

/** The joint of a limb with these two lengths: of both places the one that `better` prefers. */
export function jointOf(
  top: Point,
  end: Point,
  [upper, lower]: readonly [number, number],
  better: (joint: Point) => number,
): Point {
  const [dx, dy] = [end[0] - top[0], end[1] - top[1]];
  const far = Math.max(Math.hypot(dx, dy), 1);
  const way = Math.min(Math.max(far, Math.abs(upper - lower) + 1), upper + lower);
  const along = (upper ** 2 - lower ** 2 + way ** 2) / (2 * way);
  const out = Math.sqrt(Math.max(upper ** 2 - along ** 2, 0));
  const [ux, uy] = [dx / far, dy / far];
  const joints = [1, -1].map(
    (side): Point => [top[0] + ux * along - uy * out * side, top[1] + uy * along + ux * out * side],
  );
  return joints.reduce((a, b) => (better(b) > better(a) ? b : a));
}

/** The first of two straight pieces and the round joint behind it. */
function toJoint(a: Point, joint: Point, b: Point): string {
  const p = between(a, joint, 0.62);
  const q = between(joint, b, 0.38);
  return path`M${a[0]},${a[1]}L${p[0]},${p[1]}Q${joint[0]},${joint[1]} ${q[0]},${q[1]}`;
}
/** Two straight pieces with a round joint between them. */
const jointed = (a: Point, joint: Point, b: Point): string => path`${toJoint(a, joint, b)}L${b[0]},${b[1]}`;

/** A thick line with round ends as an area, so that several make one shape. */
export function capsule(x1: number, y1: number, x2: number, y2: number, width: number): string {
  const length = Math.hypot(x2 - x1, y2 - y1) || 1;
  const r = width / 2;
  const [nx, ny] = [(r * (y2 - y1)) / length, (-r * (x2 - x1 || (y2 === y1 ? 1 : 0))) / length];
  return path`M${x1 + nx},${y1 + ny}L${x2 + nx},${y2 + ny}A${r},${r} 0 0 1 ${x2 - nx},${y2 - ny}L${x1 - nx},${y1 - ny}A${r},${r} 0 0 1 ${x1 + nx},${y1 + ny}z`;
}

/** A limb in the common look: ink, shade, and the base colour moved to the light. */
export function tube(way: string, width: number, colour: string): Drawing {
  return stack(
    line(way, INK, width + 9),
    line(way, shade(colour), width),
    at(line(way, colour, width - 6), -2.5, -1.5),
  );
}

export interface Arm {
  arm: Drawing;
  /** Hand and what it holds, drawn after everything that the arm may cross. */
  hand: Drawing;
  /** Middle of the hand. */
  palm: Point;
  /** Middle of the forearm. */
  middle: Point;
}

export const shoulderOf = ({ shoulder, armWidth, shoulderY }: Body, side: number): Point => [
  side * (shoulder - armWidth * 0.42),
  shoulderY + armWidth * 0.55,
];

export interface ArmLook {
  outfit: Outfit;
  skin: string;
  gloves?: string;
  nails?: string;
  tattoo?: string;
  points: boolean;
  held?: Drawing;
  /** Marks on forearm and hand. */
  marked?: Drawing;
  handMarked?: Drawing;
}

/** A mark on a limb that hangs from a to b: it turns with it, and ends where the limb does. */
function marked(mark: Drawing | undefined, a: Point, b: Point, width: number, share = 0.5): Drawing | undefined {
  const turn = Math.atan2(b[1] - a[1], b[0] - a[0]) / RAD - 90;
  return mark && clipTo(at(mark, ...between(a, b, share), { turn }), capsule(...a, ...b, width));
}

export function armOf(body: Body, side: number, bend: Bend, look: ArmLook): Arm {
  const { outfit, skin, held } = look;
  const { armWidth: width, segment } = body;
  const top = shoulderOf(body, side);
  const elbow = go(top, side, bend[0], segment);
  const wrist = go(elbow, side, bend[1], segment);
  const whole = jointed(top, elbow, wrist);
  const end = between(top, elbow, Math.min(outfit.sleeve * 1.6, 1));
  const [mx, my] = between(elbow, wrist, 0.3);
  const heart = path`M${mx},${my + 6}c-11,-8 -7,-16 0,-9c7,-7 11,1 0,9z`;
  const arm =
    outfit.sleeve >= 1
      ? tube(whole, width, outfit.top)
      : stack(
          tube(whole, width - 5, skin),
          outfit.sleeve > 0 && tube(path`M${top[0]},${top[1]}L${end[0]},${end[1]}`, width + 3, outfit.top),
          look.tattoo && fill(heart, look.tattoo),
        );
  const broad = outfit.wide && outfit.sleeve >= 1 ? wideSleeve(top, elbow, wrist, width, outfit) : undefined;
  const cuff = !broad && outfit.cuffs && outfit.sleeve >= 1;
  const angle = Math.atan2(wrist[1] - elbow[1], wrist[0] - elbow[0]) / RAD;
  const palm: Point = [wrist[0] + Math.cos(angle * RAD) * 6, wrist[1] + Math.sin(angle * RAD) * 6];
  const fist = at(hand(width * 0.6, side, look), ...palm, { turn: angle });
  const thick = outfit.sleeve >= 1 ? width : width - 5;
  const dressed = stack(
    arm,
    broad,
    cuff && band(elbow, wrist, width, outfit.cuffs ?? ''),
    marked(look.marked, elbow, wrist, thick),
  );
  const spot =
    look.handMarked && clipTo(at(look.handMarked, ...palm, { turn: angle - 90 }), ellipse(...palm, width * 0.6));
  return {
    arm: dressed,
    hand: stack(held && at(held, wrist[0], wrist[1] + 4), fist, spot),
    palm,
    middle: between(elbow, wrist, 0.5),
  };
}

/** A sleeve that grows toward the hand, from the elbow on; it may hang over it. */
function wideSleeve(shoulder: Point, elbow: Point, wrist: Point, width: number, outfit: Outfit): Drawing {
  const { top, wide = 1, cuffs, flow } = outfit;
  const [ex, ey] = between(elbow, wrist, 0.2);
  const [wx, wy] = wrist;
  const length = Math.hypot(wx - ex, wy - ey);
  const way = Math.atan2(wy - ey, wx - ex) / RAD;
  const reach = length + (flow ? 46 : 4);
  const [a, b] = [width * 0.46, width * (0.5 + wide * 0.62)];
  const shape = path`M0,${-a}L${reach - 6},${-b}Q${reach + 6},0 ${reach - 6},${b}L0,${a}z`;
  const edge = path`M${reach - (flow ? 40 : 4)},${-b * 1.2}Q${reach + (flow ? -30 : 8)},0 ${reach - (flow ? 40 : 4)},${b * 1.2}L${reach + 20},${b * 1.2}V${-b * 1.2}z`;
  const drawn = at(cel(shape, top, { inside: cuffs ? fill(edge, cuffs) : line(edge, shade(top, 0.35), 5) }), ex, ey, {
    turn: way,
  });
  // Upper arm and sleeve are one piece.
  const upper = toJoint(shoulder, elbow, wrist);
  return stack(drawn, line(upper, shade(top), width), at(line(upper, top, width - 6), -2.5, -1.5));
}

/** The end of a narrow sleeve in another colour. */
function band([ex, ey]: Point, [wx, wy]: Point, width: number, colour: string): Drawing {
  const length = Math.hypot(wx - ex, wy - ey);
  const strip = roundRect(length - 13, -width / 2 - 2, 14, width + 4, 4);
  return at(cel(strip, colour, { line: 4 }), ex, ey, { turn: Math.atan2(wy - ey, wx - ex) / RAD });
}

/** A round hand with a thumb on its inner side, pointing along x. */
function hand(r: number, side: number, { skin: bare, gloves, nails, points }: ArmLook): Drawing {
  const skin = gloves ?? bare;
  const thumb = path`M${r * 0.1},${side * r * 0.55}L${r * 0.75},${side * r * 1.15}`;
  return stack(
    points && tube(path`M4,${side * 4}L${r * 2.5},${side * 4}`, 9, skin),
    tube(thumb, 7.5, skin),
    cel(ellipse(2, 0, r + 1.5, r), skin, { shift: [-2, -2] }),
    fill(path`M${-r * 0.35},${side * r * 0.2}L${r * 0.3},${side * r * 0.95}L${r * 0.8},${side * r * 0.2}z`, skin),
    points && fill(roundRect(r * 0.3, side * 4 - 4, r, 8, 3), skin),
    nails && fill([-0.5, 0, 0.5].map((y) => ellipse(r * (0.98 - Math.abs(y) * 0.26), r * y, 4, 3.2)).join(''), nails),
  );
}

export interface LegLook {
  outfit: Outfit;
  skin: string;
  /** A colour, 'bare' or 'socks'. */
  shoes: string;
  boots?: string;
  rolled?: boolean;
  /** Where the foot goes: a place for its sole, or what becomes of the ankle that the pose has. */
  foot?: Point | ((ankle: Point) => Point);
  /** Degrees by which the foot is turned to lie flat. */
  flat?: number;
  /** A mark on the knee. */
  marked?: Drawing;
}

export interface Leg {
  leg: Drawing;
  knee: Point;
  foot: Point;
}

const SOCK = '#FFF6E3';

export function legOf(body: Body, side: number, pose: Pose, look: LegLook): Leg {
  const { outfit, skin, shoes, boots, rolled } = look;
  const { hip, legWidth: width, hipY, leg } = body;
  const x = side * (hip - width / 2 - 1);
  const top: Point = [x, hipY - 8];
  let knee: Point;
  let ankle: Point;
  if (pose.low) {
    const [out, up, inside, down] = {
      crossed: [30, 22, -14, 14],
      stretched: [12, 20, 26, 16],
      squat: [22, 62, 10, 18],
    }[pose.low];
    knee = [side * (hip + (out ?? 0)), -(up ?? 0)];
    ankle = [side * (hip / 2 + (inside ?? 0)), -(down ?? 0)];
  } else if (pose.sits) {
    knee = [x + side * 12, hipY + 14];
    ankle = [x + side * 8, hipY + 14 + leg * 0.42];
  } else if (pose.kneels && pose.oneKnee && side > 0) {
    knee = [x + 14, hipY + 2];
    ankle = [x + 18, -15];
  } else if (pose.kneels) {
    knee = [x + side * 8, hipY + leg * 0.42];
    ankle = [x + side * 12, hipY + leg * 0.44];
  } else {
    const [upper, lower] = pose.legs?.[side < 0 ? 0 : 1] ?? [3, 2];
    const half = (leg - 14) / 2;
    const bent = go(top, side, upper, half);
    knee = [bent[0], bent[1] + 4];
    ankle = go(knee, side, lower, half);
  }
  if (look.foot) {
    const half = (leg - 14) / 2;
    ankle = typeof look.foot === 'function' ? look.foot(ankle) : [look.foot[0] - side * 6, look.foot[1] - 15];
    knee = jointOf(top, ankle, [half, half], ([x, y]) => side * x - y * 0.3);
    const [far, most] = [Math.hypot(ankle[0] - top[0], ankle[1] - top[1]), half * 2.08];
    if (far > most) ankle = between(top, ankle, most / far);
  }
  const [ax, ay] = ankle;
  const sole = path`M${ax - side * 13},${ay + 15}C${ax - side * 16},${ay - 9} ${ax + side * 12},${ay - 11} ${ax + side * 17},${ay + 1}C${ax + side * 31},${ay + 2} ${ax + side * 32},${ay + 15} ${ax + side * 27},${ay + 15}z`;
  const whole = jointed(top, knee, ankle);
  const cloth = outfit.legs;
  const short = (share: number) => jointed(top, between(top, knee, 0.5), between(top, knee, share));
  const shin = between(knee, ankle, 0.46);
  const bare = shoes === 'bare';
  const colour = boots ?? (bare ? skin : shoes === 'socks' ? SOCK : shoes);
  const tread = (shoe: Drawing) => (look.flat ? at(pivot(shoe, ax, ay), ax, ay, { turn: look.flat }) : shoe);
  const toes = path`M${ax + side * 15},${ay + 13}v-5M${ax + side * 22},${ay + 13}v-4`;
  const drawn = stack(
    tread(cel(sole, colour, { shift: [-3, -4], inside: bare ? line(toes, shade(skin, 0.4), 3) : undefined })),
    cloth && (outfit.shorts || rolled)
      ? stack(
          tube(whole, width - 5, skin),
          tube(short(rolled && !outfit.shorts ? 1 : 0.85), width + (rolled ? 1 : 4), cloth),
          rolled &&
            !outfit.shorts &&
            line(path`M${knee[0] - width * 0.34},${knee[1] + 3}h${width * 0.68}`, light(cloth, 0.4), 6),
        )
      : tube(whole, cloth ? width : width - 4, cloth ?? skin),
    shoes === 'socks' && !boots && tube(path`M${ankle[0]},${ankle[1] - 8}L${ankle[0]},${ankle[1]}`, width - 5, SOCK),
    boots && tube(path`M${shin[0]},${shin[1]}L${ax},${ay + 1}`, width - 1, boots),
    marked(look.marked, between(top, knee, 0.5), between(knee, ankle, 0.5), width - 4),
  );
  return { leg: drawn, knee, foot: [ax + side * 3, ay + 3] };
}
