/** How long and wide the parts of a body are. Origin between the feet, y down. */
import type { PersonOptions } from './options.ts';
import { poseOf } from './poses.ts';

export interface Body {
  leg: number;
  torso: number;
  /** Half widths. */
  shoulder: number;
  waist: number;
  hip: number;
  armWidth: number;
  legWidth: number;
  /** Length of the upper and of the lower arm. */
  segment: number;
  head: number;
  hipY: number;
  shoulderY: number;
  headY: number;
}

type Size = Omit<Body, 'hipY' | 'shoulderY' | 'headY'>;

const MAN: Size = {
  leg: 146,
  torso: 112,
  shoulder: 47,
  waist: 38,
  hip: 38,
  armWidth: 27,
  legWidth: 34,
  segment: 50,
  head: 1,
};
const WOMAN: Size = {
  leg: 140,
  torso: 104,
  shoulder: 36,
  waist: 27,
  hip: 35,
  armWidth: 21,
  legWidth: 27,
  segment: 50,
  head: 0.97,
};
const CHILD: Size = {
  leg: 82,
  torso: 78,
  shoulder: 32,
  waist: 30,
  hip: 30,
  armWidth: 21,
  legWidth: 26,
  segment: 36,
  head: 0.9,
};
const BABY: Size = {
  leg: 40,
  torso: 56,
  shoulder: 29,
  waist: 33,
  hip: 33,
  armWidth: 20,
  legWidth: 26,
  segment: 24,
  head: 0.86,
};

const TODDLER: Size = { ...BABY, leg: 54, torso: 62, waist: 31, hip: 31, segment: 29, head: 0.88 };
const TEEN: Size = {
  leg: 120,
  torso: 94,
  shoulder: 37,
  waist: 30,
  hip: 32,
  armWidth: 22,
  legWidth: 28,
  segment: 45,
  head: 0.95,
};
const YOUNG: { [age: string]: Size } = { baby: BABY, toddler: TODDLER, child: CHILD, teen: TEEN };

/**
 * Heights above the ground are negative. A standing man has hipY −146, shoulderY −146 − 112 = −258
 * and headY −258 − 48 − 14 = −320.
 */
export function bodyOf(options: PersonOptions): Body {
  const { sex = 'm', age = 'adult', weight = 0, strong = false, pose = 'stand', side } = options;
  const { sits, kneels, low, stoops, drop: most = 0 } = poseOf(pose);
  // 'adult' and 'old' have no entry in YOUNG, so they fall through to the sex; for the four young
  // ages sex changes nothing here.
  const whole = YOUNG[age] ?? (sex === 'f' ? WOMAN : MAN);
  const foreshortened = stoops && !side;
  const size = foreshortened ? { ...whole, torso: whole.torso * 0.62 } : whole;
  // A stoop is shown by one means for each view. From the front the trunk shrinks to 0.62 and the
  // head drops: a man's shoulderY is −146 − 69.44 = −215.44, and a drop of 62 brings headY to that
  // same height. From the side both keep their upright values.
  const drop = stoops && side ? 0 : most;
  // The order decides when a pose sets more than one of these: low, then sits, then kneels. For a
  // man that gives −61.32 squatting, −26 for the other low poses, −95.32 seated and −73 kneeling.
  const hipY = low
    ? low === 'squat'
      ? -size.leg * 0.42
      : -26
    : sits
      ? -(size.leg * 0.42 + 34)
      : kneels
        ? -size.leg * 0.5
        : -size.leg;
  const shoulderY = hipY - size.torso;
  return {
    ...size,
    shoulder: size.shoulder + weight * 8 + (strong ? 12 : 0),
    waist: size.waist + weight * 24 + (strong ? 4 : 0),
    hip: size.hip + weight * 18,
    armWidth: size.armWidth + (strong ? 8 : 0),
    hipY,
    shoulderY,
    headY: shoulderY - 48 * size.head - 14 + drop,
  };
}
