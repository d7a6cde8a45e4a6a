/** Things that have seen better days: cracked, in pieces, torn, cut open, dirty, bandaged. */
import {
  at,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  INK,
  light,
  line,
  mix,
  onSurface,
  polygon,
  rod,
  roundRect,
  shade,
  stack,
} from '../draw/index.ts';

/** The same number from 0 to 1 for the same thing: pictures never change from build to build. */
function chance(seed: number): number {
  const value = Math.sin(seed * 127.1 + 311.7) * 43758.5453;
  return value - Math.floor(value);
}

type Point = [x: number, y: number];

function zigzag([x0, y0]: Point, [x1, y1]: Point, steps: number, width: number): Point[] {
  const length = Math.hypot(x1 - x0, y1 - y0) || 1;
  const [nx, ny] = [-(y1 - y0) / length, (x1 - x0) / length];
  return Array.from({ length: steps + 1 }, (_, i) => {
    const side = i === 0 || i === steps ? 0 : (i % 2 ? 1 : -1) * width * (0.6 + 0.4 * chance(i + steps));
    const t = i / steps;
    return [x0 + (x1 - x0) * t + nx * side, y0 + (y1 - y0) * t + ny * side];
  });
}

const through = (points: Point[]) => `M${points.map(([x, y]) => `${Math.round(x)},${Math.round(y)}`).join('L')}`;

/** Cracks run over the thing; it still holds together. */
export function cracked(thing: Drawing, count = 3): Drawing {
  const { x, y, width, height } = thing;
  const centre: Point = [x + width * 0.54, y + height * 0.42];
  const cracks = Array.from({ length: count }, (_, i) => {
    const angle = -0.9 + (i * 2 * Math.PI) / count;
    const end: Point = [centre[0] + Math.cos(angle) * width * 0.62, centre[1] + Math.sin(angle) * height * 0.62];
    const main = zigzag(centre, end, 5, Math.min(width, height) * 0.06);
    const fork = main[2] ?? centre;
    const tip: Point = [
      fork[0] + Math.cos(angle + 0.9) * width * 0.18,
      fork[1] + Math.sin(angle + 0.9) * height * 0.18,
    ];
    return through(main) + through(zigzag(fork, tip, 2, 3));
  }).join('');
  return onSurface(thing, stack(at(line(cracks, '#FFFFFF', 3, { opacity: 0.55 }), 2.5, 2), line(cracks, INK, 3.5)));
}

export interface SplitOptions {
  /** Space between the two halves, in units. */
  gap?: number;
  /** Direction of the cut in degrees: 0 cuts from left to right, 90 from top to bottom. */
  angle?: number;
  /** Colour of the inside that shows along the cut. */
  inside?: string;
  /** Peeps out between the halves: a ring, money, a mouse. */
  holding?: Drawing;
}

/** The thing with a drawn cut: ink along the line, and beside it a band of the inside. */
function cutFace(thing: Drawing, path: string, inside: string, depth: number): Drawing {
  const band = stack(line(path, INK, 2 * depth + 15), line(path, inside, 2 * depth + 8), line(path, INK, 8));
  return onSurface(thing, depth ? band : line(path, INK, 9), { inset: 0 });
}

/** Two halves along a line of points, moved apart and turned a little. */
function split(
  thing: Drawing,
  points: (from: Point, to: Point) => Point[],
  { gap, angle, inside, holding }: Required<Omit<SplitOptions, 'holding'>> & SplitOptions,
): Drawing {
  const [cx, cy] = [thing.x + thing.width / 2, thing.y + thing.height / 2];
  const reach = Math.hypot(thing.width, thing.height) * 0.62;
  const turn = (angle * Math.PI) / 180;
  const [ux, uy] = [Math.cos(turn), Math.sin(turn)];
  const [vx, vy] = [uy, -ux];
  const from: Point = [cx - ux * reach, cy - uy * reach];
  const to: Point = [cx + ux * reach, cy + uy * reach];
  const cut = points(from, to);
  const faced = cutFace(thing, through(cut), inside, Math.max(4, Math.min(thing.width, thing.height) * 0.05));
  const half = (side: 1 | -1) => {
    const [ox, oy] = [vx * reach * 2 * side, vy * reach * 2 * side];
    const piece = clipTo(faced, polygon(...cut, [to[0] + ox, to[1] + oy], [from[0] + ox, from[1] + oy]));
    return at(piece, (vx * gap * side) / 2, (vy * gap * side) / 2, { turn: 4 * side * (angle > 45 ? 1 : -1) });
  };
  return stack(half(-1), half(1), holding && at(holding, cx, cy));
}

/** Torn in two with a ragged edge: letters, photos, tickets, trousers. */
export function torn(
  thing: Drawing,
  { gap = 22, angle = 76, inside = '#FFFDF6', holding }: SplitOptions = {},
): Drawing {
  const width = Math.min(thing.width, thing.height) * 0.055;
  return split(thing, (from, to) => zigzag(from, to, 12, width), { gap, angle, inside, holding });
}

/** Cut cleanly in two, so that one sees what is inside. */
export function cutOpen(
  thing: Drawing,
  { gap = 34, angle = 8, inside = '#FFE7B8', holding }: SplitOptions = {},
): Drawing {
  return split(thing, (from, to) => [from, to], { gap, angle, inside, holding });
}

/** Broken into pieces that lie apart. */
export function shattered(thing: Drawing, pieces = 6): Drawing {
  const [cx, cy] = [thing.x + thing.width * 0.5, thing.y + thing.height * 0.5];
  const reach = Math.hypot(thing.width, thing.height);
  const angles = Array.from({ length: pieces }, (_, i) => ((i + 0.35 * chance(i + pieces)) * 2 * Math.PI) / pieces);
  const corner = (angle: number): Point => [cx + Math.cos(angle) * reach, cy + Math.sin(angle) * reach];
  const spread = Math.min(thing.width, thing.height) * 0.1;
  const cuts = angles.map((angle) => zigzag([cx, cy], corner(angle), 7, spread * 0.5));
  const faced = onSurface(thing, line(cuts.map(through).join(''), INK, 8), { inset: 0 });
  return stack(
    cuts.map((side, i) => {
      const next = (i + 1) % pieces;
      const from = angles[i] ?? 0;
      const to = (angles[next] ?? 0) + (next ? 0 : 2 * Math.PI);
      const middle = (from + to) / 2;
      const back = [...(cuts[next] ?? [])].reverse();
      const away = spread * (1 + 0.7 * chance(i));
      const piece = clipTo(faced, polygon(...side, corner(middle), ...back));
      return at(piece, Math.cos(middle) * away, Math.sin(middle) * away);
    }),
  );
}

/** Mud on it, flies around it. */
export function dirty(thing: Drawing, mud = '#8A5A3A'): Drawing {
  const { x, y, width, height } = thing;
  const size = Math.sqrt(width * height);
  const spots = [
    [0.2, 0.74, 0.17],
    [0.62, 0.86, 0.2],
    [0.8, 0.42, 0.1],
    [0.36, 0.3, 0.08],
    [0.5, 0.6, 0.06],
  ] as const;
  const blobs = spots.map(([px, py, r]) => {
    const [cx, cy, radius] = [x + width * px, y + height * py, size * r];
    const drops =
      ellipse(cx + radius * 0.9, cy + radius * 0.7, radius * 0.34) +
      ellipse(cx - radius, cy + radius * 0.3, radius * 0.26);
    const blob = ellipse(cx, cy, radius, radius * 0.72) + drops;
    return stack(fill(blob, shade(mud, 0.3)), at(fill(blob, mud), -2, -2));
  });
  const wings = ellipse(-6, -6, 7, 5) + ellipse(6, -6, 7, 5);
  const fly = stack(line(wings, INK, 5), fill(wings, '#FFFFFF'), fill(ellipse(0, 0, 7, 6), INK));
  const smell = (px: number) => {
    const path = `M${Math.round(x + width * px)},${Math.round(y - 6)}q-9,-9 0,-18t0,-18`;
    return rod(path, '#A9C95A', 5, { line: 2.5 });
  };
  return stack(
    onSurface(thing, stack(blobs)),
    smell(0.34),
    smell(0.66),
    at(fly, x + width * 0.96, y + height * 0.06, { turn: 20 }),
    at(fly, x + width * 0.04, y + height * 0.12, { turn: -16 }),
  );
}

/** Wrapped in bandage with a plaster on top. */
export function bandaged(thing: Drawing): Drawing {
  const { x, y, width, height } = thing;
  const size = Math.min(width, height);
  const band = (turn: number, py: number) => {
    const strip = roundRect(-width, -size * 0.09, width * 2, size * 0.18, 2);
    return at(cel(strip, '#FFF8EA', { shade: '#E3D6E2', line: 3.5, shift: [0, -4] }), x + width / 2, y + height * py, {
      turn,
    });
  };
  const pad = roundRect(-24, -9, 48, 18, 9);
  const plaster = stack(
    cel(pad, '#F3B98C', { line: 3.5 }),
    fill(roundRect(-8, -9, 16, 18, 2), light('#F3B98C', 0.5)),
    fill(ellipse(-16, 0, 1.8) + ellipse(16, 0, 1.8), mix('#F3B98C', INK, 0.5)),
  );
  const scale = Math.max(0.6, Math.min(1.2, size / 110));
  return stack(
    onSurface(thing, stack(band(-20, 0.34), band(16, 0.42), band(-4, 0.56))),
    at(plaster, x + width * 0.66, y + height * 0.74, { turn: -28, scale }),
  );
}

/** Marked with a red cross: this one is wrong. */
export function crossedOut(thing: Drawing): Drawing {
  const { x, y, width, height } = thing;
  const arm = Math.min(width, height) * 0.36;
  const [cx, cy] = [Math.round(x + width / 2), Math.round(y + height / 2)];
  const path = `M${cx - arm},${cy - arm}L${cx + arm},${cy + arm}M${cx + arm},${cy - arm}L${cx - arm},${cy + arm}`;
  return stack(thing, rod(path, '#FFFFFF', 16, { line: 4 }), line(path, C.red, 10));
}

/** Where somebody has touched something with wet or oily fingers: 40 wide, fingers up; `handprint('#D8303F')`. */
export const handprint = (colour = '#3F3550'): Drawing =>
  stack(
    line('M-12,-4L-17,-22M-4,-8L-6,-29M5,-8L7,-28M12,-4L18,-20M10,8L25,0', colour, 8.5),
    fill(ellipse(0, 5, 16, 15), colour),
  );
