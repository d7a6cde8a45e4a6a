/** What people wear on head and face, around the head's middle. */
import { C, cel, type Drawing, ellipse, fill, INK, line, prop, rod, roundRect, stack } from '../draw/index.ts';
import type { BodyWear } from './bodywear.ts';
import { COLOURED_HATS, HATS } from './hats.ts';
import type { FaceMark } from './paint.ts';

const LINEN = '#D9D3EC';
/**
 * `options` is spread after the default shade, so a caller that passes its own `shade` replaces
 * LINEN.
 */
const white = (path: string, options = {}): Drawing => cel(path, '#FFFFFF', { shade: LINEN, ...options });

/**
 * Each entry is a function, so nothing is drawn until wear() calls it. The paths share one origin
 * on the head: x = 0 is the middle line and y grows downward, so the crown's tip at -116 is above
 * its rim at -66. `satisfies` keeps the literal keys, from which HeadWear takes its names.
 */
export const WEAR = {
  // The pale glass goes under the frames. Each lens ends 5.5 from the middle (24 - 18.5), so a
  // bridge that starts at 6 meets the frame's stroke without a gap.
  glasses: () =>
    stack(
      fill(ellipse(-24, 9, 18.5, 17) + ellipse(24, 9, 18.5, 17), '#FFFFFF', { opacity: 0.25 }),
      line(`${ellipse(-24, 9, 18.5, 17)}${ellipse(24, 9, 18.5, 17)}M-6,6q6,-5 12,0M-42,5L-58,0M42,5L58,0`, INK, 4),
    ),
  sunglasses: () =>
    stack(
      cel('M-46,-4h40v10q-4,16 -20,16q-18,0 -20,-18zM46,-4h-40v10q4,16 20,16q18,0 20,-18z', '#4A3A5C', { line: 3 }),
      line('M-6,0h12M-46,0L-60,-4M46,0L60,-4', INK, 4.5),
      line('M-38,2l8,10M14,2l8,10', '#FFFFFF', 3.5, { opacity: 0.5 }),
    ),
  flower: () => prop('cherry-blossom', 46, { x: 46, y: -62 }),
  // The knot comes last because it hides the point (40,-66) where both loops meet.
  bow: () =>
    stack(
      cel('M40,-66l-24,-18q-8,18 0,34zM40,-66l24,-18q8,18 0,34z', '#FF5D7E', { line: 4 }),
      cel(ellipse(40, -66, 8), '#FF5D7E', { line: 4 }),
    ),
  mask: () =>
    stack(
      cel('M-46,20Q0,8 46,20Q46,56 0,58Q-46,56 -46,20z', '#BFE8F5', { line: 3.5 }),
      line('M-46,24L-60,8M46,24L60,8', '#FFFFFF', 4),
      line('M-26,32h52M-24,42h48', '#8CC6DA', 3),
    ),
  crown: () => cel('M-40,-66L-48,-108L-22,-88L0,-116L22,-88L48,-108L40,-66Q0,-78 -40,-66z', C.yellow, { line: 4 }),
  nurse: () =>
    stack(
      white('M-42,-62L-48,-98Q0,-116 48,-98L42,-62Q0,-76 -42,-62z', { line: 4 }),
      line('M0,-100v22M-11,-89h22', '#35BDB2', 7),
    ),
  chef: () =>
    white(
      'M-44,-62L-46,-88C-82,-92 -74,-136 -40,-130C-30,-154 30,-154 40,-130C74,-136 82,-92 46,-88L44,-62Q0,-74 -44,-62z',
    ),
  police: () =>
    stack(
      cel('M-70,-58C-84,-96 -30,-104 0,-104C30,-104 84,-96 70,-58Q0,-72 -70,-58z', '#3B5BB5'),
      cel('M-64,-60Q0,-78 64,-60L66,-38Q0,-54 -66,-38z', '#27356E'),
      cel('M0,-92l6,9 10,2 -7,8 1,10 -10,-4 -10,4 1,-10 -7,-8 10,-2z', C.yellow, { line: 2.5 }),
    ),
  // The brim must follow the shell: it spans y = -26 to -11 and so covers the shell's lower edge
  // at -20.
  helmet: () =>
    stack(
      cel('M-72,-20C-76,-82 -34,-98 0,-98C34,-98 76,-82 72,-20z', '#FFC530', {
        inside: fill('M-14,-100h28v84h-28z', '#FFE07A'),
      }),
      cel(roundRect(-84, -26, 168, 15, 7), '#FFC530'),
    ),
  nightcap: () =>
    stack(
      cel(
        'M-66,-24C-66,-70 -30,-96 10,-92C50,-90 96,-70 104,-24C86,-40 74,-46 62,-40C64,-34 66,-28 66,-24C40,-36 -40,-36 -66,-24z',
        '#9ED8C6',
      ),
      white(ellipse(104, -18, 13), { line: 3.5 }),
    ),
  // The dark band is wider than the crown and counts on `inside` to end at its outline. The brim
  // is drawn afterwards, over the crown's open-looking lower edge at -44.
  hat: () =>
    stack(
      cel('M-46,-44C-50,-92 -40,-104 0,-100C40,-104 50,-92 46,-44z', '#8A5A3C', {
        inside: fill('M-60,-62h120v16h-120z', '#5A3A2C'),
      }),
      cel('M-86,-36Q0,-66 86,-36Q78,-22 0,-30Q-78,-22 -86,-36z', '#8A5A3C'),
    ),
  // The cups are drawn over the band, whose ends at x = -66 and 66 disappear behind them.
  headphones: () =>
    stack(
      rod('M-66,4C-72,-112 72,-112 66,4', C.pink, 8),
      cel(roundRect(-82, -12, 26, 44, 12), C.pink),
      cel(roundRect(56, -12, 26, 44, 12), C.pink),
    ),
  eyepatch: () =>
    stack(line('M-64,-22L60,12', INK, 5), cel('M8,-6h34v10q-6,20 -18,20q-12,0 -16,-18z', '#43304A', { line: 2 })),
} satisfies Record<string, () => Drawing>;

/** Grow with the hair's colour. */
export const FACIAL_HAIR = {
  beard:
    'M-61,-8C-67,14 -62,30 -54,40Q-52,56 -38,58Q-32,74 -16,70Q0,84 16,70Q32,74 38,58Q52,56 54,40C62,30 67,14 61,-8C56,6 54,26 42,32C34,35 30,28 24,25Q10,20 0,26Q-10,20 -24,25C-30,28 -34,35 -42,32C-54,26 -56,6 -61,-8z',
  moustache: 'M0,26C-8,20 -22,24 -27,33C-16,36 -6,34 0,30C6,34 16,36 27,33C22,24 8,20 0,26z',
  longBeard:
    'M-48,14C-58,60 -36,128 0,142C36,128 58,60 48,14C34,30 18,26 0,24C-18,26 -34,30 -48,14zM0,27C-10,16 -30,22 -34,36C-20,40 -8,38 0,32C8,38 20,40 34,36C30,22 10,16 0,27z',
  halfBeard:
    'M-61,-8C-67,14 -62,30 -54,40Q-52,56 -38,58Q-32,74 -16,70Q-8,77 0,77V26Q-10,20 -24,25C-30,28 -34,35 -42,32C-54,26 -56,6 -61,-8z',
  goatee: 'M-14,52Q0,46 14,52Q10,82 0,86Q-10,82 -14,52z',
} as const;

type Coloured = keyof typeof COLOURED_HATS;

/** A piece by name; those of one colour may name it: ['cap', '#9B78F0']. 'veil' hangs behind. */
export type HeadWear =
  | keyof typeof WEAR
  | keyof typeof HATS
  | keyof typeof FACIAL_HAIR
  | Coloured
  | FaceMark
  | 'veil'
  | readonly [Coloured, string];

/**
 * Only the outline, since wear() returns false for 'veil' and whoever draws the layer behind the
 * head has to fill it.
 */
export const VEIL = 'M-60,-60C-120,20 -130,180 -120,250Q0,290 120,250C130,180 120,20 60,-60z';

/** Draws a piece over the head; nothing for what lies on the face itself, on the body or hangs behind. */
export function wear(piece: HeadWear | BodyWear, hair: string): Drawing | false {
  if (typeof piece !== 'string') {
    const [name, colour] = piece;
    // The name is checked at run time, so a pair whose name is no coloured hat gives false instead
    // of a failing call. ['cap', '#9B78F0'] passes its second item on as the colour.
    return name in COLOURED_HATS && COLOURED_HATS[name as Coloured](colour);
  }
  // A coloured hat named without a colour is red.
  if (piece in COLOURED_HATS) return COLOURED_HATS[piece as Coloured](C.red);
  if (piece in FACIAL_HAIR) return cel(FACIAL_HAIR[piece as keyof typeof FACIAL_HAIR], hair, { line: 3.2 });
  // The cast is wider than the truth: face marks, body wear and 'veil' get this far too and find
  // no entry, so `make` can be undefined and the test below is needed. If both tables had the same
  // key, the one in HATS would win.
  const make = { ...WEAR, ...HATS }[piece as keyof typeof WEAR];
  return make ? make() : false;
}

/** All names of what can be worn on the head. */
export const HEADWEAR = [...Object.keys({ ...WEAR, ...HATS, ...COLOURED_HATS, ...FACIAL_HAIR }), 'veil'] as HeadWear[];
