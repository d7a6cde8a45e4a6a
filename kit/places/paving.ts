/** Open ground from the floor line down: old flagstones, slabs, earth, meadow; and the sun that falls across a place. */
import {
  type Drawing,
  ellipse,
  fill,
  framed,
  gradient,
  light,
  line,
  mix,
  NOTHING,
  path,
  roundRect,
  shade,
  stack,
} from '../draw/index.ts';
import { setting, snowLies } from './setting.ts';
import { type Frame, WIDTH } from './surfaces.ts';

const VIOLET = '#5A2A78';

/** Ground is darker where it meets what stands behind it. */
export function dusk(height = 110, depth = 0.26): Drawing {
  return fill(
    path`M0,0h${WIDTH}v${height}h${-WIDTH}z`,
    gradient([
      [VIOLET, depth],
      [VIOLET, 0],
    ]),
  );
}

/** Rows of worn stones, larger toward the viewer. */
export function flagstones({ down }: Pick<Frame, 'down'>, colour: string): Drawing {
  const tones = ['', '', ''];
  for (let y = 0, row = 0; y < down; row++) {
    const high = 24 + Math.min(row, 7) * 10;
    const wide = 86 + Math.min(row, 7) * 26;
    for (let x = -((row * 53) % 70), i = 0; x < WIDTH; i++) {
      const own = wide * (0.8 + ((i * 31 + row * 17) % 5) * 0.1);
      const tone = (i * 7 + row * 4) % 3;
      tones[tone] += roundRect(x + 3, y + 3, own - 6, high - 5, 9);
      x += own;
    }
    y += high;
  }
  return stack(
    fill(path`M0,0h${WIDTH}v${down}h${-WIDTH}z`, shade(colour, 0.24)),
    tones.map((stones, i) =>
      fill(stones, [colour, light(colour, 0.22), mix(colour, shade(colour), 0.25)][i] ?? colour),
    ),
    dusk(),
  );
}

/** Trodden earth with pebbles and shallow hollows. */
export function earth({ down }: Pick<Frame, 'down'>, colour: string): Drawing {
  const spots = Array.from(
    { length: Math.ceil(down / 24) },
    (_, i) => [(i * 0.618 * WIDTH) % WIDTH, 20 + i * 24] as const,
  );
  return stack(
    fill(path`M0,0h${WIDTH}v${down}h${-WIDTH}z`, colour),
    fill(spots.map(([x, y], i) => ellipse(x, y, 46 + (i % 3) * 16, 9 + (i % 3) * 3)).join(''), shade(colour, 0.1)),
    fill(
      spots.map(([x, y], i) => ellipse(((x + 210) * 1.3) % WIDTH, y + 8, 7 + (i % 3) * 2, 4.5)).join(''),
      light(colour, 0.35),
    ),
    dusk(),
  );
}

/** A meadow, darker in soft bands, with short blades of grass. */
export function meadow({ down }: Pick<Frame, 'down'>, colour: string): Drawing {
  const blades = Array.from({ length: Math.ceil(down / 16) }, (_, i) => {
    const [x, y] = [((i * 0.618 + 0.07) % 1) * WIDTH, 26 + i * 16];
    return path`M${x},${y}l5,-12l5,12M${x + 12},${y + 2}l4,-9l4,9`;
  }).join('');
  const bands = [0.16, 0.5, 0.86].map((t, i) => ellipse(200 + i * 320, 40 + t * Math.min(down, 420), 260, 26)).join('');
  return stack(
    fill(path`M0,0h${WIDTH}v${down}h${-WIDTH}z`, colour),
    fill(bands, light(colour, 0.16)),
    !snowLies() && line(blades, shade(colour, 0.26), 4),
    dusk(90, 0.2),
  );
}

/** Sun that falls across a wall and the ground before it, between roofs that one does not see; nothing when it is hidden. */
export function sunshine({ up, down }: Frame, { from = 250, to = 640, lean = 300 } = {}): Drawing {
  const { time, weather } = setting();
  if ((weather !== 'clear' && weather !== 'snowed') || time === 'night' || time === 'dark') return NOTHING;
  const way = time === 'dawn' ? -1 : 1;
  const top = -Math.min(up, 520);
  const low = Math.min(down, 300);
  const edge = (x: number, y: number) => x + way * lean * ((y - top) / (low - top));
  const colour = time === 'evening' ? '#FFC98A' : time === 'dawn' ? '#FFD9C9' : '#FFF4C4';
  const beam = path`M${edge(from, top)},${top}H${edge(to, top)}L${edge(to, low)},${low}H${edge(from, low)}z`;
  // As wide as the place, so that no snow lies on it.
  return framed(fill(beam, colour, { opacity: time === 'day' ? 0.3 : 0.42 }), 0, top, WIDTH, low - top);
}
