/** Twelve ways to build a card that makes a thumb stop: one odd thing, large, and its reason kept for the level. */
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
  PAPER,
  path,
  polygon,
  rod,
  roundRect,
  shade,
  stack,
  words,
} from '../draw/index.ts';
import { arm } from '../people/hands.ts';
import { head, type PersonOptions, SKINS } from '../people/index.ts';
import { CARD, cut, ground, type Layer, laid } from './cardGround.ts';

const { width: W, height: H } = CARD;
const MIDDLE = { x: W / 2, y: H / 2 };

/** A colour as a flat field, where rays would be too loud. */
const flat = (layer: Layer): Layer => (typeof layer === 'string' ? ground('plain', layer) : layer);

/** Whatever comes, the last on top: `card.plain(C.teal, [prop('cat', 170), 150, 110])`. */
export const plain = (...layers: readonly Layer[]): Drawing => cut(...layers);

/** One thing or face with one fault, larger than the card: `card.whole('#2FA9B8', head({ mood: 'shock' }), { scale: 1.3 })`. */
export function whole(
  behind: Layer,
  thing: Drawing,
  { x = MIDDLE.x, y = MIDDLE.y, ...placing }: { x?: number; y?: number; scale?: number; turn?: number } = {},
  ...onTop: readonly Layer[]
): Drawing {
  return cut(behind, at(thing, x, y, placing), onTop);
}

/** Holes to look through. */
const HOLES = {
  spyhole: ellipse(MIDDLE.x, MIDDLE.y, 78),
  keyhole: 'M124,176L139,96C112,82 108,22 151,18C194,22 190,82 163,96L178,176z',
  window: roundRect(62, 22, 178, 132, 8),
  slit: roundRect(34, 62, 234, 62, 14),
  bitten:
    'M62,92C46,66 72,34 98,42C112,14 156,10 172,30C204,16 240,44 228,74C256,92 242,134 212,138C194,166 150,164 138,150C108,168 66,146 72,118Q54,108 62,92z',
} as const;

/** We spy, or are spied on: `card.through('#6B3F2A', 'spyhole', [C.yellow, [head({}), 150, 100]], C.yellow)`. */
export function through(
  outside: Layer,
  hole: keyof typeof HOLES | (string & {}),
  inside: readonly Layer[],
  rim: string = C.yellow,
  ...onTop: readonly Layer[]
): Drawing {
  const edge = HOLES[hole as keyof typeof HOLES] ?? hole;
  return cut(
    typeof outside === 'string' ? ground('boards', outside) : outside,
    rod(edge, rim, 18),
    line(edge, INK, 9),
    clipTo(laid(...inside), edge),
    onTop,
  );
}

/** Somebody stuck, hiding or too large between two halves of a door: `card.gap('#8FA6D8', [108, 194], [prop('ox', 150), 151, 100])`. */
export function gap(
  colour: string,
  [from, to]: readonly [number, number],
  who: Layer,
  ...onTop: readonly Layer[]
): Drawing {
  const slit = path`M${from},-10H${to}V${H + 10}H${from}z`;
  const leaf = (x: number, width: number) =>
    cel(path`M${x},-20h${width}v${H + 40}h${-width}z`, colour, {
      shift: [-7, 0],
      inside: line(path`M${x + 16},-20v${H + 40}M${x + width - 20},-20v${H + 40}`, shade(colour, 0.12), 4),
    });
  return cut(
    ground('plain', '#251B5C'),
    clipTo(laid(flat(who)), slit),
    leaf(-60, from + 60),
    leaf(to, W - to + 60),
    onTop,
  );
}

/** Only a hand, feet or a tail come out from under a wall: `card.below('#35BDB2', 96, '#CFC4DE', [arm(), 70, 140])`. */
export function below(wall: Layer, edge: number, floor: Layer, ...things: readonly Layer[]): Drawing {
  const tiles =
    typeof floor === 'string' &&
    line(
      path`M-40,${H}L70,${edge}M70,${H}L128,${edge}M180,${H}L186,${edge}M290,${H}L244,${edge}M0,${edge + 36}H${W}`,
      shade(floor, 0.2),
      3.5,
    );
  const face = typeof wall === 'string' ? ground('plain', wall) : wall;
  return cut(
    flat(floor),
    tiles,
    fill(path`M0,${edge}h${W}v20h${-W}z`, INK, { opacity: 0.2 }),
    things,
    clipTo(laid(face), path`M0,0h${W}v${edge}h${-W}z`),
    typeof wall === 'string' && fill(path`M0,${edge - 12}h${W}v12h${-W}z`, shade(wall, 0.3)),
    line(path`M-9,${edge}H${W + 9}`, INK, 5),
  );
}

/** The same thing again and again, and one that is different: `card.row(C.blue, boots, fins, { place: 4, y: 110 })`. */
export function row(
  behind: Layer,
  same: Drawing,
  odd: Drawing,
  { place = 3, count = 5, x = MIDDLE.x, y = MIDDLE.y }: { place?: number; count?: number; x?: number; y?: number } = {},
  ...onTop: readonly Layer[]
): Drawing {
  const step = W / count;
  return cut(
    behind,
    Array.from({ length: count }, (_, i) => at(i + 1 === place ? odd : same, x + (i - (count - 1) / 2) * step, y)),
    onTop,
  );
}

/** Before and after, here and there, cut by a line that leans so far: `card.halves([C.red, …], [C.blue, …], 20, thing)`. */
export function halves(left: Layer, right: Layer, lean = 0, between?: Layer): Drawing {
  const [top, foot] = [MIDDLE.x + lean, MIDDLE.x - lean];
  const edge = path`M${top},-9L${foot},${H + 9}`;
  return cut(
    clipTo(laid(left), polygon([0, 0], [top, 0], [foot, H], [0, H])),
    clipTo(laid(right), polygon([W, 0], [top, 0], [foot, H], [W, H])),
    rod(edge, PAPER, 7, { line: 4 }),
    between,
  );
}

/** Two who want the same thing; one sees half of each and all of the thing: `card.rivals(C.pink, {…}, {…}, prop('bubble-tea', 120))`. */
export function rivals(
  behind: Layer,
  left: PersonOptions | Drawing,
  right: PersonOptions | Drawing,
  thing: Drawing,
  ...onTop: readonly Layer[]
): Drawing {
  const face = (who: PersonOptions | Drawing, look: number) =>
    'svg' in who ? who : head({ look, mood: 'angry', ...who });
  return cut(
    behind,
    at(face(left, 1), 18, 96, { scale: 1.3 }),
    at(face(right, -1), W - 18, 96, { scale: 1.3 }),
    at(thing, MIDDLE.x, MIDDLE.y),
    onTop,
  );
}

/** Everybody interferes: hands from all sides point at the middle. A sleeve is a colour, or somebody's arm: `card.around('#EDB67C', thing, [C.red, C.blue, C.green])`. */
export function around(
  behind: Layer,
  middle: Layer,
  sleeves: readonly (string | Drawing)[],
  ...onTop: readonly Layer[]
): Drawing {
  const skins = Object.values(SKINS);
  const arms = sleeves.map((sleeve, i) => {
    const turn = (360 / sleeves.length) * i + 17;
    const [dx, dy] = [Math.cos((turn * Math.PI) / 180), Math.sin((turn * Math.PI) / 180)];
    const hand =
      typeof sleeve === 'string' ? arm('point', { sleeve, skin: skins[(i * 2) % skins.length], size: 0.62 }) : sleeve;
    return at(hand, MIDDLE.x - dx * 52, MIDDLE.y - dy * 40, { turn });
  });
  return cut(typeof middle === 'object' ? [behind, middle] : behind, arms, onTop);
}

/** A long way to something small: one thick line along a path, an arm, a tail, a hose: `card.reach('#2F2F8F', [], 'M40,120Q150,-20 260,90', C.orange, …)`. */
export function reach(behind: Layer, far: Layer, way: string, colour: string, ...onTop: readonly Layer[]): Drawing {
  return cut(
    behind,
    far,
    rod(way, shade(colour), 32),
    at(line(way, colour, 24), -2.5, -2.5),
    at(line(way, light(colour, 0.3), 5, { dash: '30 22' }), -7, -7),
    onTop,
  );
}

/** The joke is a word, as large as the card; a space is a lost letter: `card.sign('#2E8B57', ['瓜 甜', '不要钱'])`. */
export function sign(colour: string, lines: readonly string[], ...onTop: readonly Layer[]): Drawing {
  const longest = Math.max(...lines.map((text) => text.length));
  const size = Math.min(78, 262 / longest, 138 / lines.length);
  const letters = lines.flatMap((text, row) =>
    [...text].map((letter, i) => {
      const x = MIDDLE.x + (i - (text.length - 1) / 2) * size * 1.03;
      const y = MIDDLE.y + (row - (lines.length - 1) / 2) * size * 1.1;
      return at(letter === ' ' ? lost(size * 0.8, colour) : words(letter, size, { colour: '#FFFFFF', line: 5 }), x, y);
    }),
  );
  const board = roundRect(9, 9, W - 18, H - 18, 12);
  return cut(ground('plain', colour), line(board, shade(colour, 0.3), 11), line(board, C.yellow, 4.5), letters, onTop);
}

/** Where a letter hung: the colour is fresher there, and its nails are still in. */
function lost(size: number, colour: string): Drawing {
  const r = size / 2;
  const corners = [-1, 1].flatMap((x) => [-1, 1].map((y) => [x * (r - 7), y * (r - 7)] as const));
  return stack(
    fill(roundRect(-r, -r, size, size, 6), mix(colour, '#FFFFFF', 0.3)),
    line(roundRect(-r, -r, size, size, 6), shade(colour, 0.5), 3.5, { dash: '8 8' }),
    corners.map(([x, y]) => cel(ellipse(x, y, 3.6), C.grey, { line: 2 })),
  );
}

/** One must choose between doors. With a second entry a door is ajar, and something shows: `card.doors('#CFEAF2', [C.purple, [C.red, thing], C.teal])`. */
export function doors(
  behind: Layer,
  leaves: readonly (string | readonly [colour: string, behind: Layer])[],
  ...onTop: readonly Layer[]
): Drawing {
  const step = W / leaves.length;
  const w = step - 22;
  return cut(
    behind,
    leaves.map((leaf, i) => {
      const [colour, shows] = typeof leaf === 'string' ? [leaf] : leaf;
      const left = i * step + 11;
      const arch = (x: number, width: number) =>
        path`M${x},${H + 20}V${30 + width / 2}Q${x},26 ${x + width / 2},22Q${x + width},26 ${x + width},${30 + width / 2}V${H + 20}z`;
      const frame = arch(left, w);
      const slab = shows ? path`M${left},${H + 24}V62Q${left},34 ${left + w * 0.42},40V${H + 34}z` : frame;
      const knob = at(cel(ellipse(0, 0, 6), C.yellow, { line: 3 }), left + (shows ? w * 0.32 : w * 0.82), 112);
      return stack(
        cel(frame, shows ? '#251B5C' : colour),
        shows && clipTo(laid(shows), frame),
        shows && line(frame, INK, 4.5),
        shows && cel(slab, colour),
        knob,
      );
    }),
    onTop,
  );
}
