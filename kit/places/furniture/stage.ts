/** What belongs to a stage: its curtain, its edge with footlights, the heads that watch it, strings of bulbs. */
import {
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  INK,
  light,
  line,
  path,
  rod,
  roundRect,
  shade,
  stack,
} from '../../draw/index.ts';
import type { Leaf } from '../plans/plan.ts';
import { lampsBurn } from '../setting.ts';
import { STEEL } from './parts.ts';

/** Two heavy drapes under a scalloped border; ajar they leave a gap, open they frame the stage. Origin on the boards, in the middle. */
export function stageCurtain({
  width: w = 1000,
  height: h = 500,
  colour = '#C23A4E',
  leaf = 'open' as Leaf,
} = {}): Drawing {
  const reach = { shut: w / 2 + 6, ajar: w * 0.34, open: w * 0.13 }[leaf];
  const drape = (side: 1 | -1) => {
    const [edge, inner] = [(side * w) / 2, side * (w / 2 - reach)];
    const pinch = leaf === 'shut' ? 0 : side * reach * 0.24;
    const shape = path`M${edge},${-h}H${inner}Q${inner + pinch},${-h * 0.4} ${inner - pinch * 0.3},6H${edge}z`;
    const count = Math.max(3, Math.round(reach / 44));
    const folds = Array.from({ length: count - 1 }, (_, i) => {
      const x = edge + ((inner - edge) * (i + 1)) / count;
      return path`M${x},${-h}Q${x + pinch * ((i + 1) / count)},${-h * 0.4} ${x},4`;
    });
    return stack(
      cel(shape, colour, { shift: [-8, 0], inside: line(folds.join(''), shade(colour, 0.34), 7) }),
      line(path`M${edge},0H${inner - pinch * 0.3}`, '#FFD95E', 8),
    );
  };
  const swags = Math.round(w / 125);
  const swag = (i: number) => {
    const x = -w / 2 + (i * w) / swags;
    const step = w / swags;
    return cel(path`M${x},${-h - 20}h${step}v62q${-step / 2},54 ${-step},0z`, light(colour, 0.08), {
      line: 4,
      shift: [0, -9],
    });
  };
  return stack(
    drape(-1),
    drape(1),
    Array.from({ length: swags }, (_, i) => swag(i)),
  );
}

/** The front edge of the boards with its footlights, `width` wide; origin in the middle of its upper edge. */
export function stageEdge({ width: w = 1000, height: h = 44, colour = '#8E4F36' } = {}): Drawing {
  const lamps = Array.from({ length: 7 }, (_, i) => ((i + 0.5) / 7 - 0.5) * w);
  return stack(
    lampsBurn() && lamps.map((x) => fill(ellipse(x, -16, 44, 30), '#FFF3B0', { opacity: 0.3 })),
    lamps.map((x) => cel(path`M${x - 22},2q0,-26 22,-26t22,26z`, lampsBurn() ? '#FFF3B0' : '#F3E6D0', { line: 4 })),
    cel(path`M${-w / 2 - 10},0h${w + 20}v${h}h${-w - 20}z`, colour, { shift: [0, -8] }),
  );
}

/** The backs of heads in the first row, dark against the stage. Each has hair of its own. Origin in the middle, at the picture's lower edge. */
export function audience({ width: w = 1000, count = 8, colour = '#4A3A6E' } = {}): Drawing {
  const step = w / count;
  const head = (i: number) => {
    const x = (i + 0.5) * step - w / 2;
    const y = -56 - ((i * 37) % 4) * 9;
    const tone = i % 2 ? colour : shade(colour, 0.22);
    const hair = [
      stack(),
      fill(ellipse(x, y - 50, 19), tone),
      fill(ellipse(x - 46, y - 20, 17) + ellipse(x + 46, y - 20, 17), tone),
      fill(path`M${x - 40},${y - 24}l-8,-34l28,16l20,-24l14,24l30,-14l-8,34z`, tone),
      fill(path`M${x - 62},${y - 20}q62,-22 124,0v8h-124z`, tone),
    ][i % 5];
    return stack(
      fill(path`M${x - step * 0.5},0Q${x - step * 0.46},${y + 38} ${x},${y + 34}T${x + step * 0.5},0z`, tone),
      hair,
      fill(ellipse(x, y, 47, 44), tone),
      fill(path`M${x - 45},${y - 12}q4,-30 40,-33q-26,12 -34,36z`, light(tone, 0.3), { opacity: 0.5 }),
    );
  };
  return stack(Array.from({ length: count }, (_, i) => head(i)));
}

/** A cone of light from above; origin where it meets the ground. Put it into a scene with `lit`. */
export function spotlight({ width: w = 260, height: h = 520, lean = -160, colour = '#FFF3C4' } = {}): Drawing {
  const beam = path`M${lean - 26},${-h}h52L${w / 2},0H${-w / 2}z`;
  return stack(
    fill(
      beam,
      gradient([
        [colour, 0.5],
        [colour, 0.14],
      ]),
      { blend: 'screen' },
    ),
    fill(ellipse(0, 0, w / 2, w * 0.11), colour, { opacity: 0.4, blend: 'screen' }),
  );
}

/** Coloured bulbs on a wire that hangs through; origin in the middle of the line between its ends. */
export function bulbs(width: number, sag = 44, colours: string[] = [C.yellow, C.red, C.teal, C.orange]): Drawing {
  const count = Math.max(4, Math.round(width / 64));
  const wire = path`M${-width / 2},0Q0,${2 * sag} ${width / 2},0`;
  return stack(
    line(wire, INK, 5),
    Array.from({ length: count }, (_, i) => {
      const t = (i + 0.5) / count;
      const [x, y] = [(t - 0.5) * width, 4 * sag * t * (1 - t) + 14];
      const tint = colours[i % colours.length] ?? C.yellow;
      return stack(
        lampsBurn() && fill(ellipse(x, y, 26), tint, { opacity: 0.35 }),
        cel(ellipse(x, y, 11, 13), lampsBurn() ? light(tint, 0.45) : tint, { line: 3.5 }),
      );
    }),
  );
}

/** A microphone on its stand. */
export function microphone(height = 210): Drawing {
  const pole = path`M0,-8V${-height + 20}M-32,-6h64`;
  return stack(
    rod(pole, STEEL, 7),
    cel(roundRect(-12, -height - 6, 24, 44, 11), '#6E6486', {
      line: 4,
      inside: line(path`M-12,${-height + 8}h24M-12,${-height + 18}h24`, STEEL, 3),
    }),
  );
}
