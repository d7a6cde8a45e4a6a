/** Walls that are more than a colour with a pattern: logs, blocks of ice, the two halves of every stairwell, a cloth that rolls down. */
import {
  cel,
  type Drawing,
  ellipse,
  fill,
  light,
  line,
  mix,
  path,
  rod,
  roundRect,
  shade,
  stack,
} from '../draw/index.ts';
import { type Frame, WIDTH, wall } from './surfaces.ts';

/** The wall of old stairwells and schools: oil paint to the shoulder, lime above, chipped where bicycles lean. */
export function halfPaintedWall(frame: Frame, colour: string, base: string, height = 236): Drawing {
  const chips = [
    [120, -60, 26],
    [420, -34, 18],
    [655, -120, 22],
    [905, -48, 30],
  ]
    .map(([x = 0, y = 0, r = 0]) => path`M${x},${y}l${r},${-r * 0.7}l${r * 0.8},${r * 0.5}l${-r * 0.4},${r * 0.8}z`)
    .join('');
  return stack(
    wall(frame, colour),
    fill(path`M0,${-height}h${WIDTH}v${height}h${-WIDTH}z`, base),
    fill(path`M0,${-height}h${WIDTH}v10h${-WIDTH}z`, shade(base, 0.25)),
    fill(chips, light(base, 0.4)),
  );
}

/** Logs laid on each other, their round ends at both edges. */
export function logWall({ up }: Frame, colour: string): Drawing {
  const high = 58;
  const rows = Array.from({ length: Math.ceil(up / high) }, (_, i) => -(i + 1) * high);
  const end = (x: number, y: number) =>
    stack(
      cel(ellipse(x, y + high / 2, 26, 27), light(colour, 0.35), { line: 3.5, ink: shade(colour, 0.6) }),
      line(ellipse(x, y + high / 2, 12, 13), shade(colour, 0.3), 4),
    );
  return stack(
    fill(path`M0,${-up}h${WIDTH}v${up}h${-WIDTH}z`, colour),
    rows.map((y, i) =>
      stack(
        fill(path`M0,${y}h${WIDTH}v14h${-WIDTH}z`, light(colour, 0.22)),
        fill(path`M0,${y + high - 14}h${WIDTH}v14h${-WIDTH}z`, shade(colour, 0.2)),
        line(path`M0,${y}h${WIDTH}`, shade(colour, 0.55), 4),
        line(
          path`M${150 + ((i * 173) % 600)},${y + 26}q40,8 90,0M${90 + ((i * 311) % 700)},${y + 38}q30,5 60,0`,
          shade(colour, 0.24),
          4,
        ),
      ),
    ),
    rows.filter((_, i) => i % 2 === 0).map((y) => stack(end(16, y), end(WIDTH - 16, y))),
  );
}

/** Blocks of ice, as in an igloo; each row is a little nearer. */
export function iceWall({ up }: Frame, colour = '#CFEBFA'): Drawing {
  const high = 84;
  const blocks = Array.from({ length: Math.ceil(up / high) }, (_, row) =>
    Array.from({ length: 8 }, (_, i) => {
      const [x, y] = [i * 150 - (row % 2) * 75, -(row + 1) * high];
      const tint = (i * 5 + row * 3) % 7 === 0 ? light(colour, 0.5) : mix(colour, '#A9D3F0', ((i + row) % 3) * 0.2);
      return cel(roundRect(x + 3, y + 3, 144, high - 6, 15), tint, {
        line: 0,
        shift: [-5, -6],
        shade: shade(tint, 0.14),
      });
    }),
  );
  return stack(fill(path`M0,${-up}h${WIDTH}v${up}h${-WIDTH}z`, shade(colour, 0.22)), blocks.flat());
}

/** A cloth that hangs from a roll and runs out over the floor, for photographs and painted skies; `motif` stands on the floor line. Origin on the floor line, in the middle. */
export function backdrop(width: number, height: number, colour: string, motif?: Drawing): Drawing {
  const w = width / 2;
  const cloth = path`M${-w},${-height}H${w}V0Q${w},60 ${w + 54},120H${-w - 54}Q${-w},60 ${-w},0z`;
  return stack(
    cel(cloth, colour, {
      shift: [-8, -4],
      inside: stack(fill(path`M${-w - 60},20h${width + 120}v110h${-width - 120}z`, shade(colour, 0.07)), motif),
    }),
    rod(path`M${-w - 30},${-height}H${w + 30}`, '#C9D3E2', 22),
  );
}
