/** What hangs on walls: windows, curtains, pictures, mirrors, clocks, boards. */
import {
  at,
  C,
  CARD,
  cel,
  centred,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  gradient,
  INK,
  light,
  line,
  mix,
  path,
  prop,
  roundRect,
  shade,
  stack,
  WOOD,
  words,
} from '../../draw/index.ts';
import { heavens } from '../outdoors.ts';
import { setting, snowLies, type Weather, within } from '../setting.ts';
import { type DayTime, skyNow } from '../time.ts';
import { landscape } from '../views.ts';
import { falling, fogBanks, paperCut } from '../weather.ts';
import { glint } from './parts.ts';

const FRAME = '#FFF9EE';
const FRAME_SHADE = '#E6D2CE';

export interface WindowOptions {
  width?: number;
  height?: number;
  /** Hour and weather outside, where they differ from the place's. */
  time?: DayTime;
  weather?: Weather;
  /** Colour of the curtains; none when left out. */
  curtain?: string;
  /** Seen outside, in place of the town: origin in the middle of the sill. */
  outside?: Drawing;
  /** Bars across the pane. */
  grid?: boolean;
}

/** One curtain, tied at 58 % of its height, for the left side of a window. */
function curtainHalf(w: number, h: number, colour: string): Drawing {
  const c = w * 0.24;
  const shape = path`M-34,-30h${c + 26}C${c - 8},${h * 0.35} ${c - 26},${h * 0.5} -6,${h * 0.62}C4,${h * 0.75} 2,${h * 0.95} 6,${h + 34}h-40z`;
  const folds = path`M-14,-30C-12,${h * 0.3} -14,${h * 0.5} -18,${h * 0.6}M12,-30C10,${h * 0.3} 0,${h * 0.4} -10,${h * 0.58}M-14,${h * 0.7}V${h + 34}`;
  const tie = cel(roundRect(-36, h * 0.58, 32, 14, 7), '#FFD95E', { line: 3.5 });
  return stack(cel(shape, colour, { shift: [-6, -5], inside: line(folds, shade(colour, 0.34), 4) }), tie);
}

/** What the weather leaves on the glass and the sill, in a pane from (0, 0). */
function onGlass(w: number, h: number): Drawing {
  const { weather } = setting();
  if (weather === 'rain') {
    const drops = [0.12, 0.3, 0.44, 0.63, 0.78, 0.92].map((x, i) => {
      const y = h * (0.16 + 0.13 * ((i * 3) % 6));
      return stack(
        line(path`M${w * x},${y - 26}v20`, '#F4FAFF', 3, { opacity: 0.45 }),
        fill(ellipse(w * x, y, 4.5, 6.5), '#F4FAFF', { opacity: 0.85 }),
      );
    });
    return stack(drops);
  }
  if (!snowLies()) return stack();
  return fill(
    path`M0,${h}v-16q${w * 0.14},-14 ${w * 0.3},-4t${w * 0.3},0t${w * 0.4},-4V${h}zM0,${h * 0.3}V0h${w * 0.2}Q${w * 0.04},${h * 0.05} 0,${h * 0.3}z`,
    '#FFFFFF',
    { opacity: 0.95 },
  );
}

/** Red paper on the glass at New Year; origin in the middle of the pane. */
export function paperCuts(w: number, h: number): Drawing {
  const cut = Math.min(w * 0.36, h * 0.42, 76);
  return stack(setting().festive && [-0.25, 0.25].map((x) => at(paperCut(cut, x < 0 ? '春' : '福'), w * x, h * 0.21)));
}

/** A window with what is outside in this hour and weather; origin in the middle of the pane. */
export function window({ time, weather, ...options }: WindowOptions = {}): Drawing {
  if (time || weather) {
    const now = setting();
    return within({ time: time ?? now.time, weather: weather ?? now.weather }, () => window(options));
  }
  const { width: w = 180, height: h = 180, curtain, outside, grid = true } = options;
  const hole = roundRect(0, 0, w, h, 8);
  const sky = skyNow();
  const view = outside ? at(outside, w / 2, h) : at(landscape(w), 0, h);
  const bars = path`M${w / 2},0v${h}M0,${h * 0.42}h${w}`;
  const drawn = stack(
    fill(roundRect(-18.5, -18.5, w + 37, h + 37, 16), INK),
    cel(roundRect(-14, -14, w + 28, h + 28, 12), FRAME, { shade: FRAME_SHADE, line: 0, shift: [-4, -4] }),
    fill(roundRect(-4, -4, w + 8, h + 8, 10), INK),
    clipTo(
      stack(
        fill(hole, gradient([sky.high, sky.low])),
        heavens(w, h, w / 330),
        view,
        fogBanks(w, h, 0.8),
        falling(w, h, 0.62),
        onGlass(w, h),
        glint(0, 0, w, h),
      ),
      hole,
    ),
    at(paperCuts(w, h), w / 2, h / 2),
    grid && line(bars, INK, 12),
    grid && line(bars, FRAME, 6),
    cel(roundRect(-26, h + 8, w + 52, 18, 8), FRAME, { shade: FRAME_SHADE }),
    curtain && curtainHalf(w, h, curtain),
    curtain && at(curtainHalf(w, h, curtain), w, 0, { flip: true }),
    curtain && cel(roundRect(-50, -42, w + 100, 16, 8), WOOD.rail),
    curtain &&
      stack(cel(ellipse(-52, -34, 11), light(WOOD.rail, 0.3)), cel(ellipse(w + 52, -34, 11), light(WOOD.rail, 0.3))),
  );
  return at({ ...drawn, tops: { '': [[-18, h + 11, w + 36]] } }, -w / 2, -h / 2);
}

export interface PictureOptions {
  width?: number;
  height?: number;
  frame?: string;
  paper?: string;
  turn?: number;
}

/** A framed picture of anything: an icon's name or a drawing. Origin in its middle. */
export function picture(motif: string | Drawing, options: PictureOptions = {}): Drawing {
  const { width: w = 106, height: h = 92, frame = '#D99B4F', paper = '#D8F0F5', turn = 0 } = options;
  const size = Math.min(w, h) - 40;
  const content = typeof motif === 'string' ? prop(motif, size, { line: 3 }) : centred(motif);
  const sheet = roundRect(-w / 2 + 12, -h / 2 + 12, w - 24, h - 24, 4);
  const hung = stack(
    cel(roundRect(-w / 2, -h / 2, w, h, 8), frame),
    fill(sheet, paper),
    clipTo(content, sheet),
    line(sheet, INK, 3.5),
  );
  return at(hung, 0, 0, { turn });
}

/** A mirror with slanting glints; round or upright. Origin in its middle. */
export function mirror({ width: w = 110, height: h = 150, frame = '#FFD27A' }: PictureOptions = {}): Drawing {
  const glass = ellipse(0, 0, w / 2 - 11, h / 2 - 11);
  return stack(
    cel(ellipse(0, 0, w / 2, h / 2), frame),
    cel(glass, '#D6F1FB', { line: 3.5, shade: '#A8D4EC', inside: glint(-w / 2, -h / 2, w, h) }),
  );
}

/** A wall clock; the hour hand stands where `hour` says. */
export function clock({
  size = 84,
  hour = 10.15,
  colour = C.red,
}: {
  size?: number;
  hour?: number;
  colour?: string;
} = {}): Drawing {
  const r = size / 2;
  const hand = (turns: number, length: number) =>
    path`M0,0L${Math.sin(turns * 2 * Math.PI) * length},${-Math.cos(turns * 2 * Math.PI) * length}`;
  const marks = Array.from({ length: 12 }, (_, i) => {
    const a = (i * Math.PI) / 6;
    return ellipse(Math.sin(a) * r * 0.66, -Math.cos(a) * r * 0.66, i % 3 ? 1.8 : 3.4);
  }).join('');
  return stack(
    cel(ellipse(0, 0, r), colour),
    cel(ellipse(0, 0, r * 0.8), CARD, { line: 3 }),
    fill(marks, INK),
    line(hand(hour / 12, r * 0.36), INK, 6),
    line(hand(hour % 1, r * 0.54), INK, 4),
    fill(ellipse(0, 0, 4.5), colour),
  );
}

/** A blackboard with words in chalk, a line to each text. Origin in its middle. */
export function blackboard(lines: string[] = [], { width: w = 420, height: h = 210 }: PictureOptions = {}): Drawing {
  const green = '#3F8F73';
  const size = Math.min(54, (h - 60) / Math.max(1, lines.length) / 1.25);
  const chalk = ['#FFF3C4', '#E6F7EE', '#FFD9E2'];
  return stack(
    cel(roundRect(-w / 2, -h / 2, w, h, 12), WOOD.rail),
    cel(roundRect(-w / 2 + 17, -h / 2 + 17, w - 34, h - 34, 6), green, {
      line: 3.5,
      shade: mix(green, INK, 0.3),
      shift: [0, 7],
    }),
    lines.map((text, i) =>
      at(words(text, size, { colour: chalk[i % 3], width: w - 70 }), 0, (i - (lines.length - 1) / 2) * size * 1.25),
    ),
    cel(roundRect(-w * 0.3, h / 2 - 4, w * 0.6, 13, 6), light(WOOD.rail, 0.2), { line: 3.5 }),
    cel(roundRect(-w * 0.2, h / 2 - 13, 26, 9, 3), CARD, { line: 3 }),
    cel(roundRect(w * 0.08, h / 2 - 17, 44, 13, 4), '#8E9BD0', { line: 3 }),
  );
}

/** Little flags on a string between two points, hanging through. */
export function bunting(width: number, sag = 40, colours: string[] = [C.red, C.yellow, C.teal, C.purple]): Drawing {
  const count = Math.max(4, Math.round(width / 52));
  const y = (t: number) => 4 * sag * t * (1 - t);
  const flags = Array.from({ length: count }, (_, i) => {
    const t = (i + 0.5) / count;
    const colour = colours[i % colours.length] ?? C.red;
    return at(cel('M-17,0h34l-17,38z', colour, { line: 3.5 }), (t - 0.5) * width, y(t) - 2, { turn: (1 - 2 * t) * 14 });
  });
  const string = path`M${-width / 2},0Q0,${2 * sag} ${width / 2},0`;
  return stack(flags, line(string, INK, 5));
}
