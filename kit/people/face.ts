/** Eyes, brows, nose, mouth and cheeks, around the head's middle. */
import { at, cel, type Drawing, ellipse, fill, INK, line, mix, path, roundRect, shade, stack } from '../draw/index.ts';
import { beakOf, beastOf } from './animals.ts';
import type { Expression, Eyes, Mouth } from './moods.ts';
import { expressionOf, hairOf, type PersonOptions, skinOf } from './options.ts';
import { paintOn, spotsOn } from './paint.ts';
import { poseOf } from './poses.ts';

const IRIS = '#4A2E3E';
const TONGUE = '#FF8B8B';
const DEEP = '#A82A45';

interface EyeLook {
  /** −1 = left in the picture. */
  side: number;
  /**
   * How far the gaze goes sideways: 0 is straight ahead, positive to the right of the picture.
   */
  look: number;
  lashes: boolean;
  skin: string;
}

/**
 * Iris and both glints share the shift, so they move as one over the fixed white. A look of 1 puts
 * the iris at x 3.2 and the large glint at 0.2.
 */
const openEye = (look: number): Drawing =>
  stack(
    fill(ellipse(0, 0, 11.5, 14), '#FFFFFF'),
    fill(ellipse(look * 3.2, 1.5, 8.6, 11), IRIS),
    fill(ellipse(look * 3.2 - 3, -3.5, 3.2, 3.8), '#FFFFFF'),
    fill(ellipse(look * 3.2 + 3, 5, 1.8), '#FFFFFF', { opacity: 0.8 }),
  );

/**
 * Drawn around 0,0; the caller puts the eye in its place. `d` mirrors lashes and the pointed
 * shapes.
 */
function eye(kind: Eyes, { side: d, look, lashes, skin }: EyeLook): Drawing {
  const long = lashes && line(path`M${d * 11},-7l${d * 7},-5M${d * 12.5},-1l${d * 7},-2`, INK, 3.2);
  switch (kind) {
    case 'open':
      return stack(openEye(look), line('M-12,-6Q-8,-15 0,-15Q8,-15 12,-6', INK, 4.5), long);
    // The lid is a patch of skin laid over the open eye from -17 to -2, with the lid's line along
    // its lower edge. So `skin` has to be that of the face, or the patch shows.
    case 'half':
      return stack(openEye(look), fill('M-14,-17h28v15h-28z', skin), line('M-12.5,-2h25', INK, 4.5), long);
    case 'wide':
      return stack(
        cel(ellipse(0, 0, 14.5, 17), '#FFFFFF', { line: 2.4, shade: '#FFFFFF' }),
        fill(ellipse(look * 3, 0, 4.8, 5.6), IRIS),
      );
    case 'arc':
      return stack(line('M-12,5Q0,-13 12,5', INK, 5.5), lashes && line(path`M${d * 11},1l${d * 7},-3`, INK, 3.2));
    case 'wink':
      // The right eye of the picture closes and the left stays open. In profile the single eye has
      // side 1, so a wink there is a closed eye.
      return eye(d > 0 ? 'arc' : 'open', { side: d, look, lashes, skin });
    case 'down':
      return stack(line('M-12,-1Q0,11 12,-1', INK, 5), lashes && line(path`M${d * 10},3l${d * 6},4`, INK, 3.2));
    case 'shut':
      // The tips point outwards on both sides, away from the nose.
      return line(path`M${-d * 10},-8L${d * 10},0L${-d * 10},8`, INK, 5);
    case 'heart':
      return cel('M0,15C-22,0 -17,-15 -8,-14C-3,-14 0,-9 0,-7C0,-9 3,-14 8,-14C17,-15 22,0 0,15z', '#FF4B6E', {
        line: 1.6,
      });
    case 'spiral':
      return line('M0,0c3,-4 7,1 3,5c-6,5 -13,-2 -10,-9c4,-9 17,-7 18,3', INK, 3.5);
  }
}

/**
 * The shade has the colour of the hole and no shift, so an open mouth stays flat, without the
 * shadow that other shapes have. Teeth and tongue come in through `inside`.
 */
const mouthHole = (shape: string, colour: string, width: number, inside?: Drawing): Drawing =>
  cel(shape, colour, { line: width, shift: [0, 0], shade: colour, inside });

/**
 * Functions, so that only the mouth in use is drawn. The Record demands an entry for each `Mouth`,
 * so a new mood without a drawing fails to compile.
 */
const MOUTHS: Record<Mouth, () => Drawing> = {
  smile: () => line('M-10,0Q0,10 10,0', INK, 4.5),
  small: () => line('M-5,2Q0,5 5,2', INK, 4.5),
  flat: () => line('M-10,2L9,0', INK, 4.5),
  smirk: () => line('M-9,3Q5,6 13,-5', INK, 4.5),
  frown: () => line('M-11,6Q0,-6 11,6', INK, 4.5),
  wavy: () => line('M-14,3q5,-7 9.5,0t9.5,0t9,0', INK, 4.5),
  grin: () =>
    mouthHole(
      'M-17,-4Q0,2 17,-4Q15,14 0,14Q-15,14 -17,-4z',
      '#B5304A',
      3.2,
      stack(fill('M-20,-8h40v9q-20,5 -40,0z', '#FFFFFF'), fill(ellipse(0, 15, 10, 6), TONGUE)),
    ),
  laugh: () =>
    mouthHole(
      'M-20,-6Q0,0 20,-6Q20,20 0,20Q-20,20 -20,-6z',
      DEEP,
      3.5,
      stack(fill('M-22,-10h44v11q-22,5 -44,0z', '#FFFFFF'), fill(ellipse(0, 20, 12, 8), TONGUE)),
    ),
  o: () => mouthHole(ellipse(0, 6, 9, 12), DEEP, 3.5, fill(ellipse(0, 18, 8, 6), TONGUE)),
  wail: () => mouthHole('M-17,12Q-18,-8 0,-7Q18,-8 17,12Q8,5 0,6Q-8,5 -17,12z', DEEP, 3.5),
  grit: () =>
    mouthHole(roundRect(-15, -5, 30, 15, 6), '#FFFFFF', 3.5, line('M-20,2.5h40M-7,-8v20M1,-8v20M9,-8v20', INK, 2)),
};

function brow(expression: Expression, side: number, woman: boolean, colour: string): Drawing {
  const shape = woman ? 'M-11,2Q0,-5 11,1' : 'M-12,2Q0,-5 12,2';
  // The sign follows the side, so one angle tilts the two brows as mirror images: 10 turns the
  // left by 10 and the right by -10.
  return at(line(shape, colour, woman ? 5 : 7), 0, 0, { turn: -side * expression.brow });
}

/** Everything on the face that lies under the hair. */
export function face(options: PersonOptions): Drawing {
  const { sex = 'm', age = 'adult', look = 0, animal } = options;
  const beast = animal && beastOf(animal);
  const up = beast?.eyesUp ?? 0;
  const expression = expressionOf(options);
  const { signs = [] } = expression;
  const woman = sex === 'f';
  const young = age === 'child' || age === 'toddler' || age === 'baby';
  const skin = skinOf(options);
  const browColour = mix(hairOf(options), INK, age === 'old' ? 0.25 : 0.35);
  // The first match wins: a blush in the expression counts more than age or sex.
  const blush = signs.includes('blush') ? 0.75 : woman || young ? 0.45 : 0.22;
  const cheek = (x: number) => fill(ellipse(x + look * 3.5, 29, 12, 7.5), '#FF7E79', { opacity: blush });
  const sides = [-1, 1].map((side) => {
    // Parts shift by different amounts with the gaze, which makes the head seem to turn: cheeks
    // 3.5 for a look of 1, eyes 7, mouth 8.4, nose 10.5. At 1 the eyes stand at -17 and 31 instead
    // of -24 and 24.
    const x = side * 24 + look * 7;
    return stack(
      at(eye(expression.eyes, { side, look, lashes: woman, skin }), x, 8 - up),
      expression.eyes !== 'heart' && at(brow(expression, side, woman, browColour), x, -17 - up - expression.lift),
    );
  });
  // From back to front: tints and an animal's marks first, so that eyes and mouth stay clear of
  // them, and the spots last. An animal gets no line for a nose, and its beak replaces the mouth;
  // the inner shift of -36 cancels the outer 36, as the beak counts from the middle of the head.
  return stack(
    signs.includes('pale') && fill('M-62,-62h124v54q-62,-14 -124,0z', '#8FA3D8', { opacity: 0.35 }),
    signs.includes('green') && fill(ellipse(0, 40, 60, 40), '#9CC66A', { opacity: 0.45 }),
    beast?.marks && at(beast.marks(beast), look * 8, 0),
    paintOn(options.wears),
    cheek(-39),
    cheek(39),
    ...sides,
    !beast && line(path`M${look * 10.5 - 3},21q5,5 8,-1`, shade(skin, 0.42), 4),
    at(beast?.beak ? at(beakOf(beast.beak, expression.mouth), 0, -36) : MOUTHS[expression.mouth](), look * 8.4, 36),
    beast?.nose && at(beast.nose(beast), look * 10, 0),
    age === 'old' && line('M-48,18q4,4 3,9M48,18q-4,4 -3,9M-18,-40q18,-6 36,0', shade(skin, 0.35), 3),
    spotsOn(options.wears),
  );
}

/** The mouth alone, for those whose beard would hide it. */
export const mouthOf = (options: PersonOptions): Drawing =>
  at(MOUTHS[expressionOf(options).mouth](), (options.look ?? 0) * 8.4, 36);

/** The face from the side, looking to the right. */
export function profileFace(options: PersonOptions): Drawing {
  const { sex = 'm', age = 'adult' } = options;
  const expression = expressionOf(options);
  const { signs = [] } = expression;
  const woman = sex === 'f';
  const colour = mix(hairOf(options), INK, age === 'old' ? 0.25 : 0.35);
  const blush = signs.includes('blush') ? 0.75 : woman ? 0.45 : 0.22;
  // One eye, one brow and one cheek, set forward to the right and slightly reduced. The gaze is
  // fixed at 0.8, so `look` has no effect in profile.
  return stack(
    signs.includes('green') && fill(ellipse(20, 40, 44, 36), '#9CC66A', { opacity: 0.45 }),
    at(paintOn(options.wears), 34, 0, { scale: 0.9 }),
    fill(ellipse(20, 30, 11, 7.5), '#FF7E79', { opacity: blush }),
    at(eye(expression.eyes, { side: 1, look: 0.8, lashes: woman, skin: skinOf(options) }), 34, 4, { scale: 0.94 }),
    expression.eyes !== 'heart' && at(brow(expression, 1, woman, colour), 34, -20 - expression.lift, { scale: 0.92 }),
    at(MOUTHS[expression.mouth](), 42, 33, { scale: 0.78 }),
    age === 'old' && line('M12,16q-5,4 -3,9', shade(skinOf(options), 0.35), 3),
    at(spotsOn(options.wears), 34, -2, { scale: 0.82 }),
  );
}

/** What stands above hair and hat: tears, a vein, sleep. */
export function signsAround(options: PersonOptions): Drawing {
  const { signs = [] } = expressionOf(options);
  // The steps are relative and multiplied by `d`, so one path serves both sides. On the right it
  // starts at x 34 under the eye and widens to between 26 and 41 at y 52.
  const tear = (d: number) =>
    cel(path`M${d * 34},12q${d * 9},24 ${d * 7},40q${-d * 8},6 ${-d * 15},0q${d},-20 ${d * 2},-40z`, '#7FD4FF', {
      line: 1.2,
      ink: '#FFFFFF',
      shade: '#7FD4FF',
    });
  // Stroked twice below, white and wide under red and narrow, which leaves a rim of 2.75 on either
  // side so that it stands out against dark hair.
  const vein = 'M44,-70q10,3 7,13M70,-68q-11,2 -9,11M42,-46q10,-4 9,-9M68,-42q-8,-4 -7,-9';
  // Each sign is independent of the others, so an expression may carry several; without signs the
  // stack holds nothing but false values.
  return stack(
    signs.includes('tears') && stack(tear(-1), tear(1)),
    signs.includes('sweat') && cel('M66,-34q13,18 0,24q-13,-6 0,-24z', '#8EDCFF', { line: 3 }),
    signs.includes('vein') && stack(line(vein, '#FFFFFF', 11), line(vein, '#F0324A', 5.5)),
    signs.includes('zzz') &&
      at(line('M0,0h14l-14,16h14M20,-22h10l-10,12h10', '#6C7BD9', 5), 74, -66, {
        turn: poseOf(options.pose).lies ? 90 : 0,
      }),
  );
}
