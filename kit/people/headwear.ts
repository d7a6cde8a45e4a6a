/** What people wear on head and face, around the head's middle. */
import { C, cel, type Drawing, ellipse, fill, INK, line, prop, roundRect, shade, stack } from '../draw/index.ts';

const LINEN = '#D9D3EC';
const white = (path: string, options = {}): Drawing => cel(path, '#FFFFFF', { shade: LINEN, ...options });
const CAP = 'M-68,-22C-74,-76 -36,-92 0,-92C36,-92 74,-76 68,-22C40,-34 -40,-34 -68,-22z';

export const WEAR = {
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
  hat: () =>
    stack(
      cel('M-46,-44C-50,-92 -40,-104 0,-100C40,-104 50,-92 46,-44z', '#8A5A3C', {
        inside: fill('M-60,-62h120v16h-120z', '#5A3A2C'),
      }),
      cel('M-86,-36Q0,-66 86,-36Q78,-22 0,-30Q-78,-22 -86,-36z', '#8A5A3C'),
    ),
  headphones: () =>
    stack(
      line('M-66,4C-72,-112 72,-112 66,4', INK, 17),
      line('M-66,4C-72,-112 72,-112 66,4', C.pink, 8),
      cel(roundRect(-82, -12, 26, 44, 12), C.pink),
      cel(roundRect(56, -12, 26, 44, 12), C.pink),
    ),
  eyepatch: () =>
    stack(line('M-64,-22L60,12', INK, 5), cel('M8,-6h34v10q-6,20 -18,20q-12,0 -16,-18z', '#43304A', { line: 2 })),
} satisfies Record<string, () => Drawing>;

export const COLOURED = {
  cap: (colour: string) =>
    stack(
      cel(CAP, colour),
      cel('M-62,-26C-20,-42 40,-42 88,-18C92,-8 84,-4 74,-6C40,-22 -10,-26 -62,-18z', shade(colour, 0.15)),
    ),
  beanie: (colour: string) =>
    stack(
      cel('M-66,-26C-70,-78 -36,-96 0,-96C36,-96 70,-78 66,-26z', colour),
      cel(roundRect(-72, -40, 144, 24, 11), shade(colour, 0.12)),
    ),
  towel: (colour: string) =>
    cel(
      'M-68,-14C-80,-70 -46,-112 4,-118C44,-122 66,-100 60,-84C74,-66 74,-36 68,-14C40,-38 -30,-40 -68,-14z',
      colour,
      {
        inside: line('M-50,-34Q0,-100 50,-92M-30,-36Q20,-60 62,-60', shade(colour, 0.3), 4),
      },
    ),
} satisfies Record<string, (colour: string) => Drawing>;

/** Grow with the hair's colour. */
export const FACIAL_HAIR = {
  beard: 'M-60,2C-58,40 -32,68 0,68C32,68 58,40 60,2C50,18 34,24 20,25Q0,18 -20,25C-34,24 -50,18 -60,2z',
  moustache: 'M0,26C-8,20 -22,24 -27,33C-16,36 -6,34 0,30C6,34 16,36 27,33C22,24 8,20 0,26z',
  goatee: 'M-14,52Q0,46 14,52Q10,82 0,86Q-10,82 -14,52z',
} as const;

/** A piece by name; caps, beanies and towels may name their colour: ['cap', '#9B78F0']. 'veil' hangs behind. */
export type HeadWear =
  | keyof typeof WEAR
  | keyof typeof FACIAL_HAIR
  | keyof typeof COLOURED
  | 'veil'
  | readonly [keyof typeof COLOURED, string];

export const VEIL = 'M-60,-60C-120,20 -130,180 -120,250Q0,290 120,250C130,180 120,20 60,-60z';

export function wear(piece: HeadWear, hair: string): Drawing | false {
  if (typeof piece !== 'string') return COLOURED[piece[0]](piece[1]);
  if (piece in COLOURED) return COLOURED[piece as keyof typeof COLOURED](C.red);
  if (piece in FACIAL_HAIR) return cel(FACIAL_HAIR[piece as keyof typeof FACIAL_HAIR], hair, { line: 3.2 });
  const make = WEAR[piece as keyof typeof WEAR];
  return make ? make() : false;
}
