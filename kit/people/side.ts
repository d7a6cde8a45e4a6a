/** People from the side, looking to the right, and people who lie down. Origin on the ground, as for those who stand. */
import {
  at,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  groundShadow,
  light,
  line,
  path,
  shade,
  stack,
} from '../draw/index.ts';
import { profileFace, signsAround } from './face.ts';
import type { HairStyle } from './hair.ts';
import { wear } from './headwear.ts';
import { armOf, legOf, tube } from './limbs.ts';
import { bodyOf } from './measures.ts';
import { hairOf, type PersonOptions, skinOf } from './options.ts';
import { marksOf } from './outfits.ts';
import { outfitOf, person } from './person.ts';
import { poseOf } from './poses.ts';

const SKULL =
  'M-58,-6C-60,-46 -34,-62 -4,-62C28,-62 48,-48 52,-18C54,-8 62,0 66,8C68,14 62,17 56,17C56,38 38,55 6,55C-30,55 -57,32 -58,-6z';
/** Hair over skull and temple; what is behind the ear hangs by itself. */
const TOP =
  'M52,-22C40,-30 26,-30 10,-34C6,-20 2,-8 -4,0L-22,2C-24,20 -38,34 -54,28C-84,-34 -54,-88 2,-86C42,-85 64,-56 52,-22z';
const SHORN =
  'M48,-36C30,-44 8,-44 -6,-34L-10,-6L-26,0C-30,14 -42,20 -54,14C-74,-36 -48,-76 0,-76C32,-76 54,-60 48,-36z';
const RIM = 'M-10,-6L-26,0C-30,16 -42,24 -54,18C-64,-6 -62,-22 -54,-34C-40,-24 -24,-14 -10,-6z';

const BEHIND: { [style in HairStyle]?: string } = {
  long: 'M-40,-50C-92,-8 -88,82 -74,122Q-46,132 -22,116C-8,70 -12,20 -10,-20z',
  wavy: 'M-40,-50C-96,-30 -100,10 -82,28C-102,48 -96,78 -80,84C-84,108 -56,118 -30,106C-6,74 -12,20 -10,-20z',
  bob: 'M-40,-50C-88,-14 -82,40 -66,60Q-38,68 -18,56C-6,30 -10,0 -10,-20z',
  tail: 'M-46,-48C-108,-72 -136,-12 -112,40C-104,62 -112,74 -122,82C-84,86 -70,48 -78,10C-80,-10 -66,-22 -44,-26z',
  twin: 'M-40,-46C-96,-60 -108,0 -90,52C-84,70 -92,80 -100,86C-66,90 -54,54 -60,14z',
  bun: ellipse(-52, -72, 30, 27),
  topknot: ellipse(-20, -98, 20, 20),
  mohawk: 'M30,-56C28,-110 -30,-126 -64,-84C-78,-56 -72,-20 -58,4z',
};
const CLOSE = new Set<HairStyle>(['crew', 'mohawk', 'topknot', 'none']);
/** Directions of thigh and shin. */
const SITTING = [84, 0] as const;
const KNEELING = [8, -84] as const;
const BEARDS = new Set<unknown>(['moustache', 'beard', 'goatee']);
const THIN = new Set<HairStyle>(['bald', 'receding', 'tuft']);

function profileHead(options: PersonOptions): Drawing {
  const skin = skinOf(options);
  const colour = hairOf(options);
  const style = options.hair ?? (options.sex === 'f' ? 'long' : 'short');
  const cut = THIN.has(style) ? RIM : CLOSE.has(style) ? SHORN : TOP;
  const hats = (options.wears ?? []).filter(
    (piece) => piece !== 'glasses' && piece !== 'sunglasses' && piece !== 'eyepatch',
  );
  const hasGlasses = options.wears?.some((piece) => piece === 'glasses' || piece === 'sunglasses');
  return stack(
    cel(SKULL, skin, { shift: [-7, -5], shade: shade(skin, 0.2), inside: profileFace(options) }),
    cel(ellipse(-10, 12, 11, 14), skin),
    style !== 'none' &&
      cel(cut, colour, {
        inside: THIN.has(style) ? undefined : line('M-44,-40Q-26,-70 6,-72', light(colour), 7, { opacity: 0.75 }),
      }),
    hasGlasses && line(`${ellipse(38, 6, 14, 16)}M24,4L-6,0`, '#3D2436', 4),
    ...hats.map((piece) => {
      const isBeard = BEARDS.has(piece);
      return at(wear(piece, colour) || stack(), isBeard ? 36 : -4, isBeard ? 6 : 0, { scale: isBeard ? 0.74 : 0.97 });
    }),
    signsAround(options),
  );
}

/** Somebody who looks to the right; `at(…, { scale: [-1, 1] })` turns them round. */
export function fromTheSide(options: PersonOptions = {}): Drawing {
  const body = bodyOf(options);
  const pose = poseOf(options.pose);
  const outfit = outfitOf(options);
  const skin = skinOf(options);
  const shoe = options.shoes ?? (options.sex === 'f' ? '#E8556D' : options.age === 'child' ? '#F25C54' : '#54496B');
  const { shoulderY: sy, hipY: hy, torso: T, headY, legWidth, armWidth, head } = body;
  const chest = body.shoulder * 0.66;
  const belly = body.waist * 0.78;
  const seat = body.hip * 0.8;
  const trunk = path`M${-chest * 0.5},${sy - 4}Q0,${sy - 8} ${chest * 0.5},${sy - 4}C${chest + 3},${sy + 16} ${belly + 4},${sy + T * 0.5} ${belly + 3},${sy + T * 0.72}Q${seat + 1},${hy - 8} ${seat},${hy + 6}Q0,${hy + 14} ${-seat - 2},${hy + 6}Q${-seat - 4},${hy - 10} ${-belly + 2},${sy + T * 0.66}C${-belly},${sy + T * 0.4} ${-chest - 1},${sy + 30} ${-chest * 0.5},${sy - 4}z`;
  const slim = { ...body, hip: legWidth / 2 + 4, shoulder: armWidth * 0.42 + 1 };
  const leg = (which: 0 | 1) => {
    const bend = pose.sits ? SITTING : pose.kneels ? KNEELING : pose.legs?.[which];
    return legOf(slim, 1, { ...pose, sits: false, kneels: false, legs: bend && [bend, bend] }, outfit, skin, shoe);
  };
  const [far, near] = ([0, 1] as const).map((i) =>
    armOf(slim, 1, pose.arms[i], outfit, skin, Boolean(pose.points) && i === 1, options.holds?.[i]),
  );
  const long =
    outfit.skirt &&
    skirt(belly + 2, seat, sy + T * 0.62, Math.min(-outfit.skirt.hem, -6), outfit.skirt.colour ?? outfit.top);
  const behind = BEHIND[options.hair ?? (options.sex === 'f' ? 'long' : 'short')];
  const hair = hairOf(options);
  const onNeck = (drawing: Drawing) => at(drawing, 4, headY, { scale: head, turn: options.tilt ?? 0 });
  return stack(
    options.shadow !== false && at(groundShadow((body.hip + 18) * 2, 16), 4, 8),
    far && stack(far.arm, far.hand),
    behind && onNeck(cel(behind, shade(hair, 0.14), { shade: shade(hair, 0.36) })),
    at(leg(0), -9, -1),
    at(leg(1), 4, 0),
    tube(path`M0,${sy + 6}V${sy - 14}`, 22, shade(skin, 0.3)),
    cel(trunk, outfit.top, {
      inside: outfit.marks
        ? clipTo(at(marksOf(outfit, body) || stack(), chest * 0.6, 0, { scale: 0.8 }), trunk)
        : undefined,
    }),
    long,
    near && stack(near.arm, near.hand),
    onNeck(profileHead(options)),
  );
}

function skirt(waist: number, seat: number, top: number, hem: number, colour: string): Drawing {
  const wide = seat + 18;
  return cel(
    path`M${-waist},${top}Q0,${top + 6} ${waist},${top}C${waist + 8},${top + 30} ${wide - 4},${hem - 30} ${wide},${hem}Q0,${hem + 12} ${-wide - 4},${hem}C${-wide + 4},${hem - 30} ${-waist - 10},${top + 30} ${-waist},${top}z`,
    colour,
    {
      inside: line(
        path`M${-waist * 0.3},${top + 24}Q${-wide * 0.3},${hem - 40} ${-wide * 0.34},${hem + 8}`,
        shade(colour, 0.32),
        4,
      ),
    },
  );
}

/** Somebody flat on the back, head to the left; the origin is the middle of the ground below them. */
export function lying(options: PersonOptions = {}): Drawing {
  const { headY } = bodyOf(options);
  const flat = person({ mood: 'sleep', ...options, shadow: false });
  return stack(at(groundShadow(-headY + 70, 18), 0, 6), at(flat, -headY / 2 - 6, -34, { turn: -90 }));
}
