/** Things that no icon package has as they look here: drawn once, and used by name like all others: `prop('zongzi', 80)`. */
import { C, INK, light, shade } from '../colour.ts';
import { at, stack } from '../compose.ts';
import type { Drawing } from '../drawing.ts';
import { type CelOptions, cel, ellipse, fill, line, path, polygon, roundRect } from '../shape.ts';

/** A shape without the outline, which every icon gets when it is put down. */
const part = (way: string, colour: string, options: CelOptions = {}): Drawing =>
  cel(way, colour, { line: 0, ...options });
/** The same with a thin line of its own, before other parts. */
const edged = (way: string, colour: string, options: CelOptions = {}): Drawing =>
  cel(way, colour, { line: 3, ...options });

/**
 * The stick in `onStick`, for both the haws and the skewer. It is drawn 5 wide over an ink line of
 * 11, so the colour needs no outline of its own.
 */
const WOOD = '#D9A066';
/**
 * Shared by the tap, the bicycle bell and the rings of the calendar. The tap and the bell pass
 * their own darker `shade` with it; a change here leaves that tone as it is.
 */
const STEEL = '#D5DCEE';
/**
 * The sole of the sandals; the woven lines and straps on it have their own darker browns.
 */
const STRAW = '#E8C06A';
/**
 * Slightly warm, so that it differs from the plain white of highlights. The lunch box uses it for
 * rice, the noodles for the white of the egg.
 */
const RICE = '#FFFDF4';

/**
 * Mirrored around x = 64: the rim runs from 8 to 120 at y = 64, the foot from 38 to 90 at y = 112.
 * Change both halves together, or the bowl leans. The noodles end at y = 66, two units below the
 * rim, so that no gap shows between them.
 */
const BOWL = 'M8,64H120C118,94 98,108 90,112H38C30,108 10,94 8,64z';

/**
 * The dark edge of the chopsticks. It must be stacked before `sticks`: 11 under 5 leaves 3 units
 * of ink on each side, the same as the line of `edged`. Other strokes in this file get their edge
 * by the same pair of lines.
 */
const chopsticks = line('M84,10L64,58M100,12L76,58', INK, 11);
/**
 * Follows the same way as `chopsticks`, so both must change together. The lower ends at y = 58 lie
 * within the noodles, which are stacked later and cover them.
 */
const sticks = line('M84,10L64,58M100,12L76,58', '#C8704A', 5);

/**
 * Both glasses share one shape. Water reaches from y = 44 down past the bottom and is wider than
 * the glass, so it has to be passed as `inside`; the ellipse at the same height is its surface. An
 * empty glass gets a curved line near the bottom instead. The conditions leave `false` in the list
 * for whichever does not apply. The rim comes last, over the water and the highlight.
 */
const tumbler = (full: boolean): Drawing =>
  stack(
    part('M28,8H100L90,118Q64,124 38,118z', '#E9F7FD', {
      shade: '#CFE9F5',
      inside: stack(
        full && fill('M20,44H108V130H20z', '#7FCBF2'),
        full && fill(ellipse(64, 44, 36, 7), '#BFE8FA'),
        line('M46,60L50,104', '#FFFFFF', 6, { opacity: 0.8 }),
        !full && line('M38,106Q64,112 92,106', '#A9CFE0', 5),
      ),
    }),
    line('M30,10Q64,18 98,10', '#A9CFE0', 4),
  );

/** Balls or chunks on a stick. */
const onStick = (pieces: Drawing): Drawing =>
  at(stack(line('M64,4V126', INK, 11), line('M64,4V126', WOOD, 5), pieces), 64, 64, { turn: 32 });
/**
 * The pieces for a stick are written 64 too far right and down, and this brings them back onto it:
 * a haw at (128, 166) lands at (64, 102), on the line x = 64. It has to happen before `onStick`
 * turns the whole, so that pieces and stick turn together.
 */
const centredOn = (drawing: Drawing): Drawing => at(drawing, -64, -64);

/**
 * `side` is -1 for the left wing and 1 for the right; it mirrors every x around 64 and leaves y
 * alone. The right wing runs from x = 94 to 138, the left one from 34 to -10, so both reach beyond
 * the 128 units of the field. The roots lie under the banknotes, which must be stacked later.
 */
const wing = (side: number): Drawing =>
  edged(
    path`M${64 + side * 30},62C${64 + side * 44},34 ${64 + side * 66},30 ${64 + side * 74},36C${64 + side * 76},46 ${64 + side * 72},52 ${64 + side * 66},54C${64 + side * 68},62 ${64 + side * 62},68 ${64 + side * 56},68C${64 + side * 52},78 ${64 + side * 40},80 ${64 + side * 30},76z`,
    '#FFFFFF',
  );

/**
 * The sign on coins, around (x, y). Callers pass the radius of the coin as `size`, not the height
 * of the sign: the arms begin 0.55 of it above the middle and the stem ends 0.6 below, which
 * leaves room to the edge.
 */
const yuan = (x: number, y: number, size: number, colour: string): Drawing => {
  // The strokes are laid out for size 20. The coin of the savings bank has 15, so `s` is 0.75 and
  // the arms span 12 units.
  const s = size / 20;
  // Arms, stem and two bars in a single line. The pen grows with `s`, or small signs would clog:
  // the bars are 5 apart and the pen is 4.4 wide, which leaves a gap of only 0.6, all times `s`.
  return line(
    path`M${x - 8 * s},${y - 11 * s}L${x},${y}L${x + 8 * s},${y - 11 * s}M${x},${y}V${y + 12 * s}M${x - 7 * s},${y + 1 * s}h${14 * s}M${x - 7 * s},${y + 6 * s}h${14 * s}`,
    colour,
    4.4 * s,
  );
};

/** A sandal from above, around its middle. */
const strawSole = stack(
  edged('M0,-60C24,-60 28,-32 23,-4C28,26 22,58 0,58C-22,58 -28,26 -23,-4C-28,-32 -24,-60 0,-60z', STRAW, {
    inside: line([-46, -32, -18, -4, 10, 24, 38, 52].map((y) => path`M-32,${y}q32,9 64,0`).join(''), '#B5842F', 3.4),
  }),
  line('M0,-42L-21,4M0,-42L21,4M-22,26Q0,10 22,26', INK, 10),
  line('M0,-42L-21,4M0,-42L21,4M-22,26Q0,10 22,26', '#A8672A', 5),
);

/** A hall roof whose corners turn up. */
const roof = (y: number, half: number, height: number): Drawing =>
  edged(
    path`M${64 - half * 0.6},${y}H${64 + half * 0.6}Q${64 + half * 0.72},${y + height * 0.7} ${64 + half + 6},${y + height - 6}L${64 + half},${y + height + 4}H${64 - half}L${64 - half - 6},${y + height - 6}Q${64 - half * 0.72},${y + height * 0.7} ${64 - half * 0.6},${y}z`,
    '#F2B43C',
    {
      inside: line(
        [-3, -2, -1, 0, 1, 2, 3]
          .map((i) => path`M${64 + i * half * 0.17},${y}L${64 + i * half * 0.29},${y + height + 6}`)
          .join(''),
        '#C98622',
        2.6,
      ),
    },
  );

/**
 * Drawings are made when their entry is called, not when the module loads. Within a `stack` the
 * order runs from back to front, so moving a line changes what covers what. Coordinates follow a
 * field of about 128 units with its middle at (64, 64), but may leave it, since `prop` scales and
 * centres by the measured box. Main shapes are mostly `part`, because the outline of the whole is
 * added there; shapes that lie over others use `edged` to stand out from them.
 */
export const OWN_ICONS = {
  // The stem comes first so that the ribs hide its foot. Ribs go from the outer pair to the middle
  // one, which therefore lies on top. For x = 38 a rib is 26 wide and 35.92 high in radius, for x
  // = 0 it is 22 and 42: the sides sink and the front stays narrow. Together they span exactly 0
  // to 128.
  pumpkin: () =>
    stack(
      part('M58,34C56,20 60,12 72,8L80,14C72,18 70,26 72,36z', '#6FA04A'),
      [-38, 38, -21, 21, 0].map((x) => edged(ellipse(64 + x, 76, x ? 26 : 22, 42 - Math.abs(x) * 0.16), '#F5923A')),
      line('M50,52Q46,74 50,96', '#FFC27A', 5),
      line('M74,36C88,26 98,32 100,42', '#6FA04A', 5),
    ),
  /** With an egg, for birthdays. */
  'longevity-noodles': () =>
    stack(
      chopsticks,
      sticks,
      edged('M14,66C14,38 40,32 64,32C90,32 114,40 114,66z', '#FFD978', {
        inside: line(
          'M14,60Q30,40 48,56T84,54T118,58M22,50Q40,34 58,46T100,46M44,70Q60,50 78,66T116,66M60,32Q50,46 66,60',
          '#D9A13C',
          3.4,
        ),
      }),
      edged(ellipse(42, 52, 17, 12), RICE, { inside: fill(ellipse(42, 52, 8, 6.5), '#FF9B2E') }),
      fill(ellipse(78, 44, 6, 3.4) + ellipse(92, 54, 6, 3.4) + ellipse(68, 60, 5, 3), '#5CB84C'),
      edged(BOWL, '#E8455E', { inside: fill('M0,72H128V80H0z', '#FFD25A') }),
    ),
  'glass-of-water': () => tumbler(true),
  'drinking-glass': () => tumbler(false),
  'chinese-palace': () =>
    stack(
      part('M4,112H124V124H4z', '#F1EEF6'),
      edged('M16,100H112V114H16z', '#FFFFFF'),
      edged('M26,74H102V102H26z', '#C8364A', {
        inside: stack(fill('M56,80H72V104H56z', '#7A1F33'), fill('M38,82H48V96H38zM80,82H90V96H80z', '#FFD25A')),
      }),
      [28, 52, 76, 100].map((x) => fill(roundRect(x - 3, 74, 6, 28, 2), '#8F2036')),
      roof(52, 50, 20),
      edged('M40,38H88V54H40z', '#3F8FA0'),
      roof(18, 34, 18),
      line('M42,17H86', '#D8902A', 6),
    ),
  /** White with a black belly; the tail is the longest of it. */
  'silver-pheasant': () =>
    stack(
      part('M54,66C30,50 14,66 2,104C14,98 24,96 34,100C46,96 60,90 70,82z', '#FFFFFF', {
        inside: line('M48,66Q20,70 6,102M56,76Q34,78 20,98', '#8A86A4', 3),
      }),
      line('M72,98V122M84,96V122M66,122h12M78,122h12', '#E8455E', 5),
      edged(
        'M44,72C52,54 78,60 88,48C92,38 94,28 102,26C114,28 116,44 110,54C112,84 92,102 74,102C58,102 44,90 44,72z',
        '#FFFFFF',
        {
          inside: stack(
            fill('M50,92C66,100 98,92 112,54L130,110H50z', '#3F4A7D'),
            line('M56,72q8,8 18,4M62,82q8,8 20,2', '#8A86A4', 3),
          ),
        },
      ),
      edged('M96,30C84,24 78,30 72,38C86,36 94,36 102,30z', '#3F4A7D'),
      fill(ellipse(106, 38, 8, 7), '#E8303F'),
      fill(ellipse(107, 36, 2.6), INK),
      edged('M113,36L124,42L112,46z', '#F2C14E', { shift: [-1, -1] }),
    ),
  /** A pair, woven. */
  'straw-sandals': () => stack(at(strawSole, 36, 66, { turn: -9 }), at(strawSole, 94, 64, { turn: 9 })),
  'baseball-cap': () =>
    stack(
      part('M14,80C10,40 36,20 62,20C92,20 108,46 106,80Q60,68 14,80z', '#3F7FD6', {
        inside: line('M62,20Q44,44 44,80M62,20Q86,46 84,80', '#2B5AA0', 3.4),
      }),
      edged('M44,76Q84,62 108,74C124,80 130,94 122,98Q86,82 46,90Q34,84 44,76z', '#E8455E'),
      part(ellipse(62, 19, 7, 5), '#E8455E'),
    ),
  /** On a stick, under a crust of sugar. */
  'candied-haws': () =>
    onStick(
      centredOn(
        stack(
          [102, 82, 62, 42, 22].map((y) =>
            at(
              stack(edged(ellipse(0, 0, 15), '#E0303F'), line('M-6,-6q3,-4 7,-4', '#FFFFFF', 4, { opacity: 0.9 })),
              128,
              y + 64,
            ),
          ),
        ),
      ),
    ),
  'meat-skewer': () =>
    onStick(
      centredOn(
        stack(
          [100, 78, 56, 34].map((y, i) =>
            edged(roundRect(110, y + 52, 36, 20, 7), i === 2 ? '#F2C48A' : '#A8593A', {
              inside: fill(ellipse(120, y + 58, 2.4) + ellipse(134, y + 64, 2.4) + ellipse(128, y + 56, 2), '#E8303F'),
            }),
          ),
        ),
      ),
    ),
  /** Rice in bamboo leaves. */
  zongzi: () =>
    stack(
      part('M64,12C76,12 118,86 118,100C118,114 10,114 10,100C10,86 52,12 64,12z', '#5C9A4C', {
        inside: stack(
          fill('M64,12C76,12 118,86 118,100C118,108 92,112 74,112z', '#7AB862'),
          line('M64,14L70,112M40,60L34,110M88,56L102,108', '#3F7A3A', 3.4),
        ),
      }),
      line('M26,76Q64,92 102,76M20,92Q64,106 108,90', INK, 9),
      line('M26,76Q64,92 102,76M20,92Q64,106 108,90', '#F2DDB8', 4.5),
      line('M64,86q-16,-14 -20,0t20,0q16,-14 20,0t-20,0', '#F2DDB8', 4.5),
    ),
  'rice-cake': () =>
    stack(
      [0, 1, 2].map((i) =>
        edged(roundRect(12 + (i === 2 ? 22 : i * 8), 84 - i * 26, 88, 26, 12), '#FFFBF0', { shade: '#E4DCEE' }),
      ),
      line('M30,92h34M38,66h34M52,40h30', '#FFFFFF', 4),
    ),
  'bicycle-bell': () =>
    stack(
      edged('M4,98H124V112H4z', '#5A6A8C'),
      edged(roundRect(48, 84, 32, 30, 5), '#8A93AD'),
      part('M16,84C14,40 40,20 64,20C88,20 114,40 112,84Q64,94 16,84z', STEEL, {
        shade: '#A9B4CC',
        inside: line('M32,72C32,50 42,38 54,34', '#FFFFFF', 8),
      }),
      edged(ellipse(64, 22, 9, 7), '#A9B4CC'),
      line('M104,84L122,70', INK, 14),
      line('M104,84L122,70', STEEL, 7),
    ),
  // Neighbours overlap a little so that no gap opens: the pipe starts at x = 18 behind the plate's
  // edge at 20, and the stem reaches y = 62, past the pipe's top at 58. The handle follows the
  // stem to cover its upper end, and shares its middle, x = 56. The drop hangs under the middle of
  // the mouth, which runs from 86 to 112, so at x = 99. It touches nothing else and needs no thin
  // line.
  tap: () =>
    stack(
      edged('M4,50H20V92H4z', '#A9B4CC'),
      part('M18,58H54C94,54 112,72 112,98H86C86,84 78,82 58,84H18z', STEEL, { shade: '#A9B4CC' }),
      edged('M48,34H64V62H48z', '#A9B4CC'),
      edged(roundRect(30, 22, 52, 15, 7), C.blue),
      part('M99,106C108,116 106,126 99,126C92,126 90,116 99,106z', '#5FBDF0'),
    ),
  'watering-can': () =>
    stack(
      line('M78,44C84,6 30,2 22,40M96,60C126,56 122,100 96,98', INK, 17),
      line('M78,44C84,6 30,2 22,40M96,60C126,56 122,100 96,98', '#2F9A8E', 8.5),
      edged('M32,78L10,44L0,50L26,104z', '#35BDB2'),
      edged('M2,30L20,44L4,60L-8,44z', '#7FDDD4'),
      part('M28,44H98L104,116H24z', '#35BDB2', { inside: line('M20,62H110', '#2F9A8E', 6) }),
    ),
  /** It sings all summer. */
  cicada: () =>
    stack(
      edged('M64,44C30,52 12,86 22,114C44,112 60,92 66,62z', '#DDF3F7', {
        inside: line('M62,50L26,110M58,66L40,104M40,66L30,92', '#8FBFCC', 3),
      }),
      edged('M64,44C98,52 116,86 106,114C84,112 68,92 62,62z', '#DDF3F7', {
        inside: line('M66,50L102,110M70,66L88,104M88,66L98,92', '#8FBFCC', 3),
      }),
      edged('M46,44H82L76,100Q64,118 52,100z', '#6B7A4A', {
        inside: line('M44,62h40M46,76h36M48,90h32', '#46532F', 4),
      }),
      part('M36,34Q36,16 64,16Q92,16 92,34Q92,54 64,54Q36,54 36,34z', '#7E9152'),
      fill(ellipse(38, 30, 9) + ellipse(90, 30, 9), '#3D2436'),
      fill(ellipse(36, 27, 3) + ellipse(88, 27, 3), '#FFFFFF'),
    ),
  /** Rice, greens, tomato with egg, a drumstick. */
  'lunch-box': () =>
    stack(
      part(roundRect(4, 24, 120, 88, 16), '#E3E8F4', { shade: '#B9C2D8' }),
      edged(roundRect(13, 33, 54, 70, 9), RICE, {
        shade: '#E6DFF0',
        inside: line('M22,48q6,-5 10,0M42,44q6,-5 10,0M28,66q6,-5 10,0M48,72q6,-5 10,0M24,88q6,-5 10,0', '#D9D3EC', 3),
      }),
      fill(ellipse(36, 56, 2.4) + ellipse(44, 62, 2.4) + ellipse(35, 66, 2.4), INK),
      edged(roundRect(74, 33, 41, 31, 8), '#7AC25A', { inside: line('M78,56q8,-18 16,0t20,-8', '#3F8A3A', 4.5) }),
      edged(roundRect(74, 71, 41, 32, 8), '#FFC93C', {
        inside: fill(ellipse(84, 84, 8, 7) + ellipse(104, 92, 8, 7) + ellipse(102, 76, 6, 5), '#E8503A'),
      }),
    ),
  /** A warm dish in the bag of whoever brought it. */
  takeaway: () =>
    stack(
      line('M36,40Q30,6 50,14Q62,20 64,38Q66,20 78,14Q98,6 92,40', INK, 14),
      line('M36,40Q30,6 50,14Q62,20 64,38Q66,20 78,14Q98,6 92,40', '#FFFFFF', 7),
      part('M18,40Q64,28 110,40L118,108Q116,122 104,122H24Q12,122 10,108z', '#FFFFFF', {
        inside: stack(
          fill('M30,74H98Q96,104 78,108H50Q32,104 30,74z', '#F2A03C'),
          fill(roundRect(26, 64, 76, 12, 6), '#E86A3C'),
          line('M26,44L36,58M102,44L92,58M64,38V52', '#C9C1E2', 4),
        ),
      }),
    ),
  /** The first day of the week. */
  'tear-off-monday': () =>
    stack(
      part(roundRect(14, 18, 100, 104, 8), '#FFFFFF', {
        inside: stack(
          fill('M0,0H128V46H0z', '#E0404A'),
          line('M36,82Q64,74 92,80', INK, 11),
          fill('M96,122L114,104V122z', '#C9C1E2'),
        ),
      }),
      [40, 88].map((x) => edged(roundRect(x - 5, 8, 10, 24, 5), STEEL)),
    ),
  'savings-bank': () =>
    stack(
      part('M6,110H122V122H6z', '#D9D3EC'),
      edged('M18,56H110V110H18z', '#F4EEDD'),
      [28, 52, 76, 100].map((x) => edged(roundRect(x - 7, 60, 14, 50, 3), '#FFFFFF')),
      edged('M64,6L122,46V58H6V46z', '#5B8DE0'),
      edged(ellipse(64, 38, 15), '#FFD25A', { inside: yuan(64, 38, 15, '#B5701E') }),
    ),
  /** Tied, and full. */
  'money-pouch': () =>
    stack(
      part('M44,40C10,58 2,118 22,120H106C126,118 118,58 84,40z', '#D8384A', {
        inside: line('M40,44Q24,70 26,104', '#F0707A', 6),
      }),
      edged('M40,12Q50,20 58,12Q64,20 72,12Q80,20 90,12L82,40H46z', '#D8384A'),
      edged(roundRect(38, 34, 52, 12, 6), '#FFD25A'),
      edged(ellipse(64, 84, 24), '#FFD25A', { inside: yuan(64, 84, 24, '#B5701E') }),
    ),
  'flying-money': () =>
    stack(
      wing(-1),
      wing(1),
      edged('M28,44H100V92H28z', light('#F0808E', 0.2)),
      part('M24,38H104V84H24z', '#F0808E', { inside: line(roundRect(31, 45, 66, 32, 4), '#FFC3CB', 3.4) }),
      edged(ellipse(64, 61, 14), '#FFE9EC', { inside: yuan(64, 61, 14, '#C8364A') }),
    ),
  /** Where letters are posted: green, as everywhere in the country. */
  'green-letter-box': () =>
    stack(
      edged('M26,112H102V122H26z', shade('#2F8A5A', 0.4)),
      part('M32,40H96V114H32z', '#2F9A62', {
        inside: stack(fill('M20,84H110V90H20z', '#FFD25A'), line(polygon([52, 98], [64, 106], [76, 98]), '#FFFFFF', 3)),
      }),
      edged('M24,42Q26,12 64,10Q102,12 104,42z', '#2F9A62'),
      edged(roundRect(42, 52, 44, 12, 5), '#1F4A36'),
      edged('M50,58H78V46L64,50L50,44z', '#FFFFFF', { shift: [-1, -1] }),
    ),
} satisfies Record<string, () => Drawing>;

/**
 * The exact names, taken from the table, so a new entry joins by itself. This works because
 * `satisfies` checks the entries without widening the keys; a `Record<string, …>` annotation would
 * leave only `string`.
 */
export type OwnIcon = keyof typeof OWN_ICONS;
