/** Heads from the side, looking to the right, each with its own haircut. Origin in the middle. */
import { at, cel, type Drawing, ellipse, INK, light, line, NOTHING, shade, stack } from '../draw/index.ts';
import { profileFace, signsAround } from './face.ts';
import type { HairStyle } from './hair.ts';
import { wear } from './headwear.ts';
import { hairOf, type PersonOptions, skinOf, styleOf } from './options.ts';

/**
 * Runs clockwise from the back at x -58 over the crown. The front reaches furthest near x 66 at y
 * 8, so the face looks to the right.
 */
const SKULL =
  'M-58,-6C-60,-46 -34,-62 -4,-62C28,-62 48,-48 52,-18C54,-8 62,0 66,8C68,14 62,17 56,17C56,38 38,55 6,55C-30,55 -57,32 -58,-6z';
/**
 * Serves twice: alone for `bald`, and as the first half of `receding`. It closes with z, so the M
 * of the tuft that is glued on starts a shape of its own.
 */
const RIM = 'M-6,-4Q-4,-22 -18,-25Q-36,-24 -55,-32C-66,-12 -64,8 -55,20C-43,25 -30,17 -26,0z';
/** Brushed back from the forehead. */
const SWEPT = 'M47,-42C26,-44 4,-30 -5,-4L-22,2C-26,20 -38,34 -54,28C-84,-34 -54,-88 2,-86C36,-85 56,-66 47,-42z';
/**
 * Stands in for a style that has no entry in `TOPS`. `twin`, for example, brings only its part
 * behind the head and gets this on top.
 */
const FULL =
  'M52,-22C40,-30 26,-30 10,-34C6,-20 2,-8 -4,0L-22,2C-24,20 -38,34 -54,28C-84,-34 -54,-88 2,-86C42,-85 64,-56 52,-22z';

/** Over skull and temple. */
const TOPS: { [style in HairStyle]?: string } = {
  spiky:
    'M52,-22C40,-30 26,-30 10,-34C6,-20 2,-8 -4,0L-22,2C-24,20 -36,32 -52,28L-74,20L-66,2L-88,-12L-72,-28L-88,-54L-62,-56L-62,-84L-36,-78L-22,-102L0,-84L26,-98L32,-76L60,-74L54,-54L70,-40z',
  crew: 'M48,-36C30,-44 8,-44 -6,-34L-10,-6L-26,0C-30,14 -42,20 -54,14C-74,-36 -48,-76 0,-76C32,-76 54,-60 48,-36z',
  mohawk: 'M40,-50C10,-56 -26,-50 -56,-6C-64,-30 -58,-70 -20,-80C10,-86 36,-74 40,-50z',
  topknot: SWEPT,
  bun: SWEPT,
  tail: SWEPT,
  fringe:
    'M60,-2C44,-10 32,-22 26,-42C20,-22 4,-8 -4,0L-22,2C-24,20 -38,34 -54,28C-84,-34 -54,-88 2,-86C46,-85 70,-50 60,-2z',
  bob: 'M52,-22C40,-27 26,-25 14,-29C13,-8 10,22 4,46C-14,58 -46,58 -64,48C-90,-20 -62,-88 2,-86C42,-85 64,-56 52,-22z',
  long: 'M50,-30C34,-30 18,-40 8,-56C8,-34 12,-6 2,26C-6,30 -14,28 -20,22C-30,34 -44,36 -56,30C-84,-34 -56,-88 0,-86C42,-85 62,-60 50,-30z',
  wavy: 'M50,-26C30,-26 14,-36 4,-54C8,-34 14,-18 4,-4C10,8 4,20 -6,22C-10,34 -24,36 -32,30C-40,36 -50,34 -58,28C-86,-34 -56,-90 2,-86C46,-84 66,-54 50,-26z',
  curly:
    'M50,-20C40,-28 30,-24 22,-32C12,-24 4,-24 2,-14C-2,-6 -8,0 -14,2L-24,4C-24,22 -38,36 -56,28C-74,24 -78,8 -70,-4C-88,-14 -86,-38 -70,-44C-74,-66 -52,-80 -38,-74C-30,-94 -2,-96 8,-82C22,-94 46,-86 48,-68C66,-64 70,-42 58,-34C62,-26 58,-20 50,-20z',
  tuft: 'M-12,-58C-18,-76 -4,-84 2,-74C6,-88 24,-82 16,-58z',
  bald: RIM,
  receding: `${RIM}M-30,-56C-20,-78 12,-80 24,-64C8,-66 -12,-64 -30,-56z`,
};
/**
 * These get no shine. The stroke would run from (-44,-40) to (6,-72), while the rim of a bald head
 * ends at y -32, well below it.
 */
const THIN = new Set<HairStyle>(['bald', 'receding', 'tuft', 'crew', 'mohawk']);
/** These fall over the ear. */
const LOOSE = new Set<HairStyle>(['bob', 'long', 'wavy']);

/** What hangs or stands behind the head. */
const BEHIND: { [style in HairStyle]?: string } = {
  long: 'M-40,-50C-92,-8 -88,82 -74,122Q-46,132 -22,116C-8,70 -12,20 -10,-20z',
  wavy: 'M-40,-50C-96,-30 -100,10 -82,28C-102,48 -96,78 -80,84C-84,108 -56,118 -30,106C-6,74 -12,20 -10,-20z',
  tail: 'M-46,-48C-108,-72 -136,-12 -112,40C-104,62 -112,74 -122,82C-84,86 -70,48 -78,10C-80,-10 -66,-22 -44,-26z',
  twin: 'M-40,-46C-96,-60 -108,0 -90,52C-84,70 -92,80 -100,86C-66,90 -54,54 -60,14z',
  bun: ellipse(-52, -72, 30, 27),
  topknot: ellipse(-20, -98, 20, 20),
  mohawk: 'M30,-56C28,-110 -30,-126 -64,-84C-78,-56 -72,-20 -58,4z',
};
/**
 * Typed as unknown so that `has` takes whatever kind of piece `wears` holds. A hit moves the piece
 * to the front of the face.
 */
const BEARDS = new Set<unknown>(['moustache', 'beard', 'goatee']);
/**
 * Kept out of the general pass through `wear`, because glasses and sunglasses get their own side
 * view in `profileHead`; without this they would be drawn twice.
 */
const LENSES = new Set<unknown>(['glasses', 'sunglasses', 'eyepatch']);

/** The hair behind skull and body. */
export function profileHair(options: PersonOptions): Drawing {
  const hair = hairOf(options);
  // Many styles have nothing behind the head: `bob` finds no entry here and ends as `NOTHING`,
  // which callers can still place like a drawing.
  const behind = BEHIND[styleOf(options)];
  return behind ? cel(behind, shade(hair, 0.14), { shade: shade(hair, 0.36) }) : NOTHING;
}

/**
 * Layers the head from the bottom up: skull with the face inside it, ear and hair, lenses, other
 * wear, and signs last. A condition that fails leaves false or undefined in the list instead of a
 * drawing, so the order of the entries is the only thing that decides what covers what.
 */
export function profileHead(options: PersonOptions): Drawing {
  const skin = skinOf(options);
  const colour = hairOf(options);
  const style = styleOf(options);
  const { wears = [] } = options;
  // Made once but listed twice below under opposite conditions, so exactly one of the two shows:
  // under the hair for loose styles, over it for the others.
  const ear = cel(ellipse(-10, 12, 11, 14), skin);
  const shine = THIN.has(style) ? undefined : line('M-44,-40Q-26,-70 6,-72', light(colour), 7, { opacity: 0.75 });
  return stack(
    cel(SKULL, skin, {
      shift: [-7, -5],
      shade: shade(skin, 0.2),
      inside: stack(profileFace(options), options.bears?.face && at(options.bears.face, 34, 8, { scale: 0.85 })),
    }),
    LOOSE.has(style) && ear,
    style !== 'none' && cel(TOPS[style] ?? FULL, colour, { inside: shine }),
    !LOOSE.has(style) && ear,
    wears.some((piece) => piece === 'glasses') && line(`${ellipse(38, 6, 14, 16)}M24,4L-6,0`, INK, 4),
    wears.some((piece) => piece === 'sunglasses') &&
      stack(line('M26,0L-6,-2', INK, 4.5), cel('M24,-6h32v12q-4,15 -16,15q-14,0 -16,-16z', '#4A3A5C', { line: 3 })),
    wears
      .filter((piece) => !LENSES.has(piece))
      .map((piece) => {
        // Most wear sits near the middle of the head, at x -4 and almost full size. A beard
        // belongs to the mouth, so it goes to (36,6) and shrinks to 0.74. The hair colour is
        // handed to `wear`, and an empty answer becomes `NOTHING` so that `at` has something to
        // place.
        const isBeard = BEARDS.has(piece);
        const worn = wear(piece, colour) || NOTHING;
        return at(worn, isBeard ? 36 : -4, isBeard ? 6 : 0, { scale: isBeard ? 0.74 : 0.97 });
      }),
    signsAround(options),
  );
}
