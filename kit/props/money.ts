/** Money, papers and screens with words of one's own. The origin is the middle. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  INK,
  light,
  line,
  PAPER,
  path,
  roundRect,
  shade,
  stack,
  words,
} from '../draw/index.ts';

/**
 * Draws money and flat things that carry text, with `words` fitting the lettering into a given
 * width. Phones and monitors share `screen`, which paints either a chat or one scaled drawing
 * around 0,0. A phone first checks its height and, when large enough, hands over to `nearPhone`,
 * which moves the same screen between a head and a foot strip.
 */
const GOLD = '#FFCB3D';

/** A banknote: `banknote('100')`. */
export function banknote(value = '100', { width: w = 120, colour = '#F0808E' } = {}): Drawing {
  const h = w * 0.5;
  // The value and the pale circle share the width: at 120, a label of the full 50.4 ends at x = 6
  // and the circle starts at 7.2.
  return stack(
    cel(roundRect(-w / 2, -h / 2, w, h, 5), colour),
    line(roundRect(-w / 2 + 8, -h / 2 + 8, w - 16, h - 16, 3), light(colour, 0.5), 3),
    fill(ellipse(w * 0.2, 0, h * 0.28), light(colour, 0.5)),
    at(words(value, h * 0.5, { colour: shade(colour, 0.6), width: w * 0.42 }), -w * 0.16, 0),
  );
}

/** A coin with a value or a square hole: `coin('1')`. */
export function coin(value = '', size = 60): Drawing {
  // Any text, even '0', replaces the hole; only an empty value leaves it.
  const r = size / 2;
  return stack(
    cel(ellipse(0, 0, r), GOLD),
    line(ellipse(0, 0, r * 0.76), '#E8A02C', 3.5),
    value
      ? at(words(value, r, { colour: '#A8642C' }), 0, 0)
      : cel(path`M${-r * 0.28},${-r * 0.28}h${r * 0.56}v${r * 0.56}h${-r * 0.56}z`, '#8A5A3C', {
          line: 3,
          shift: [0, 0],
        }),
  );
}

/** A bar of gold. */
export const goldBar = (size = 90): Drawing =>
  stack(
    cel(path`M${-size * 0.36},${-size * 0.2}H${size * 0.36}L${size / 2},${size * 0.2}H${-size / 2}z`, GOLD),
    fill(
      path`M${-size * 0.28},${-size * 0.12}H${size * 0.28}L${size * 0.32},${size * 0.02}H${-size * 0.32}z`,
      light(GOLD, 0.5),
    ),
  );

/** A shoe-shaped ingot of old times. */
export const ingot = (size = 80, colour = GOLD): Drawing =>
  stack(
    cel(ellipse(0, -size * 0.12, size * 0.26, size * 0.2), light(colour, 0.2)),
    cel(
      path`M${-size / 2},${-size * 0.22}Q0,${size * 0.1} ${size / 2},${-size * 0.22}Q${size * 0.44},${size * 0.26} ${size * 0.2},${size * 0.28}H${-size * 0.2}Q${-size * 0.44},${size * 0.26} ${-size / 2},${-size * 0.22}z`,
      colour,
    ),
  );

/** A calendar leaf: `calendar('15', '八月')`. */
export const calendar = (day = '1', month = '', size = 100): Drawing =>
  stack(
    cel(roundRect(-size * 0.44, -size / 2, size * 0.88, size, 7), PAPER),
    cel(roundRect(-size * 0.44, -size / 2, size * 0.88, size * 0.3, 7), C.red, { line: 4 }),
    month && at(words(month, size * 0.18, { colour: '#FFFFFF', width: size * 0.7 }), 0, -size * 0.34),
    at(words(day, size * 0.46, { width: size * 0.74 }), 0, size * 0.16),
    line(path`M${-size * 0.2},${-size * 0.56}v${size * 0.12}M${size * 0.2},${-size * 0.56}v${size * 0.12}`, INK, 7),
  );

/** Lines of a chat, the odd ones from the other side; a drawing fills the screen instead. */
function screen(w: number, h: number, shows: readonly string[] | Drawing): Drawing {
  const back = fill(roundRect(-w / 2, -h / 2, w, h, 6), '#DDF0F7');
  if ('svg' in shows) {
    // The smaller ratio keeps the whole picture visible with at least 5 free on every side, and it
    // enlarges small drawings too. A 200 by 100 picture on a 110 by 190 screen gets 0.5. The
    // offsets below are scaled as well, since they bring the picture's middle to 0,0.
    const scale = Math.min((w - 10) / shows.width, (h - 10) / shows.height);
    return stack(
      back,
      at(shows, -(shows.x + shows.width / 2) * scale, -(shows.y + shows.height / 2) * scale, { scale }),
    );
  }
  // Height of one row: the preferred one, or an equal share if the messages would not fit. On the
  // default phone four rows keep 38, while five shrink to about 32.9. The 1 avoids a division by
  // zero for an empty chat.
  const step = Math.min(w > 160 ? w * 0.24 : 38, (h - 16) / Math.max(1, shows.length));
  return stack(
    back,
    shows.map((text, i) => {
      const own = i % 2 === 1;
      const label = words(text, step * 0.5, { width: w * 0.72 });
      const width = label.width + 16;
      // Places the bubble's centre so that its outer edge stays 7 from the side. On a screen 100
      // wide, an own bubble of 40 sits at 23 and ends at 43.
      const x = own ? w / 2 - 7 - width / 2 : -w / 2 + 7 + width / 2;
      const y = -h / 2 + 10 + step * (i + 0.5);
      return stack(
        fill(roundRect(x - width / 2, y - step * 0.42, width, step * 0.84, 9), own ? '#A8E58A' : '#FFFFFF'),
        at(label, x, y),
      );
    }),
  );
}

/**
 * `from`, `hour` and `battery` matter only once the height reaches `NEAR`; the small phone ignores
 * them.
 */
export interface PhoneOptions {
  height?: number;
  colour?: string;
  /** Who writes; stands above the messages of a phone that is seen from near. */
  from?: string;
  hour?: string;
  /** From 0 to 1. */
  battery?: number;
}

/** From this height on a phone has an hour, a battery and a place to type. */
const NEAR = 380;

/** A large phone with messages or a picture on it: `phone(['到哪了', '楼下'], { height: 600, from: '妈' })`. */
export function phone(shows: readonly string[] | Drawing = [], options: PhoneOptions = {}): Drawing {
  const { height: h = 220, colour = '#43365C' } = options;
  if (h >= NEAR) return nearPhone(shows, h, colour, options);
  return stack(
    cel(roundRect(-h * 0.27, -h / 2, h * 0.54, h, 18), colour),
    screen(h * 0.47, h * 0.82, shows),
    line(path`M-10,${h * 0.455}h20`, '#FFFFFF', 4),
  );
}

/**
 * Every measure is written for a phone 600 high and multiplied by `k`. There the glass is 294 by
 * 570, and with a sender and messages the head takes 92 and the foot 62, which leaves 408 for the
 * chat after a margin of 8.
 */
function nearPhone(
  shows: readonly string[] | Drawing,
  h: number,
  colour: string,
  { from = '', hour = '21:47', battery = 0.4 }: PhoneOptions,
): Drawing {
  const [w, k] = [h * 0.54, h / 600];
  const [left, top, wide, high] = [-w / 2 + 15 * k, -h / 2 + 15 * k, w - 30 * k, h - 30 * k];
  const glass = roundRect(left, top, wide, high, 34 * k);
  const small = (text: string, x: number) => at(words(text, 19 * k), x, top + 25 * k);
  const head = from ? 92 * k : 46 * k;
  // An empty list counts as no chat, so the field for typing is left out and the foot is lower, as
  // with a picture.
  const isChat = !('svg' in shows) && shows.length > 0;
  const foot = isChat ? 62 * k : 30 * k;
  // Signal bars grow by 4 while their tops rise by 4, so all stand on the same line, 34 below the
  // top of the glass.
  const bars = [0, 1, 2, 3]
    .map((i) => roundRect(left + wide - 92 * k + i * 7 * k, top + (29 - i * 4) * k, 5 * k, (5 + i * 4) * k, 1.5))
    .join('');
  const cell = roundRect(left + wide - 56 * k, top + 16 * k, 32 * k, 17 * k, 5 * k);
  // The side button is painted first so that the case covers its inner part. Head, chat and foot
  // are inside the glass, while the notch, hour and signs come later to stay on top. The charge is
  // 26 wide at 1 and 10.4 at 0.4, before scaling; it turns red below 0.2, not at it, and nothing
  // here clamps the value.
  return stack(
    cel(roundRect(-w / 2 - 3 * k, -h * 0.22, 8 * k, 60 * k, 3), colour),
    cel(roundRect(-w / 2, -h / 2, w, h, 46 * k), colour, { shade: shade(colour, 0.3) }),
    cel(glass, '#DDF0F7', {
      line: 4,
      shift: [0, 0],
      inside: stack(
        fill(path`M${left},${top}h${wide}v${head}h${-wide}z`, '#F6FBFD'),
        from && line(path`M${left},${top + head}h${wide}`, '#B9CFDD', 3),
        at(
          screen(wide - 12 * k, high - head - foot - 8 * k, shows),
          0,
          top + head + 4 * k + (high - head - foot - 8 * k) / 2,
        ),
        isChat && fill(path`M${left},${top + high - foot}h${wide}v${foot}h${-wide}z`, '#F6FBFD'),
        isChat && fill(roundRect(left + 18 * k, top + high - foot + 9 * k, wide - 92 * k, 32 * k, 16 * k), '#DCE6EE'),
        isChat && fill(ellipse(left + wide - 40 * k, top + high - foot + 25 * k, 17 * k), '#7CCB6E'),
        line(path`M${-34 * k},${top + high - 9 * k}h${68 * k}`, '#8C9BB0', 5 * k),
        fill(
          path`M${left + wide * 0.62},${top}h${wide * 0.2}L${left + wide * 0.3},${top + high}h${-wide * 0.2}z`,
          '#FFFFFF',
          {
            opacity: 0.13,
          },
        ),
      ),
    }),
    fill(roundRect(-38 * k, top + 10 * k, 76 * k, 20 * k, 10 * k), INK),
    small(hour, left + 50 * k),
    fill(bars, INK),
    line(cell, INK, 2.5 * k),
    fill(roundRect(left + wide - 53 * k, top + 19 * k, 26 * k * battery, 11 * k, 2), battery < 0.2 ? C.red : INK),
    from && at(words(from, 30 * k, { width: wide - 120 * k }), 0, top + 66 * k),
    from && line(path`M${left + 32 * k},${top + 57 * k}l${-10 * k},${10 * k}l${10 * k},${10 * k}`, INK, 5 * k),
  );
}

/** A computer screen on its foot, with lines or a picture. */
export const monitor = (
  shows: readonly string[] | Drawing = [],
  { width: w = 200, colour = '#43365C' } = {},
): Drawing =>
  stack(
    cel(path`M-16,${w * 0.3}h32l8,${w * 0.14}h-48z`, '#B9AFC6'),
    cel(roundRect(-w / 2, -w * 0.32, w, w * 0.64, 10), colour),
    screen(w * 0.92, w * 0.54, shows),
  );

/** Hearts in a row, so many of them full. */
export const hearts = (full = 2, of = 3, size = 40): Drawing =>
  stack(
    Array.from({ length: of }, (_, i) => {
      const s = size / 40;
      const shape = path`M0,${15 * s}C${-24 * s},0 ${-18 * s},${-16 * s} ${-8 * s},${-15 * s}C${-3 * s},${-15 * s} 0,${-10 * s} 0,${-8 * s}C0,${-10 * s} ${3 * s},${-15 * s} ${8 * s},${-15 * s}C${18 * s},${-16 * s} ${24 * s},0 0,${15 * s}z`;
      // Hearts fill from the left and the row is centred: three of size 40 stand at -46.4, 0 and
      // 46.4. If `full` exceeds `of`, all are red and none are added.
      return at(cel(shape, i < full ? C.red : '#CFC6DA'), (i - (of - 1) / 2) * size * 1.16, 0);
    }),
  );
