/** Hands and arms at full size, without their owners: for tables seen from above, for what comes from under a wall. */
import { at, cel, type Drawing, line, path, shade, stack } from '../draw/index.ts';
import { capsule } from './limbs.ts';
import { SKINS } from './options.ts';

export type HandPose = 'point' | 'open' | 'fist' | 'paw';

export interface ArmOptions {
  /** Colour of the sleeve; a bare arm when left out. */
  sleeve?: string;
  /** A name of the palette or any colour. */
  skin?: keyof typeof SKINS | (string & {});
  /** A hand is about 90 long at size 1. The outline keeps its width. */
  size?: number;
  /** From the finger tip to where the arm ends, outside the picture. */
  length?: number;
  /** So many times as long as usual, of an 'open' hand. */
  thumb?: number;
  /** A tool in the 'fist', its origin in the grip; it turns with the arm. */
  holds?: Drawing;
}

/** Bones of each pose: start, end, width; the hand points to the right, its thumb is above. */
const BONES: Record<HandPose, { hand: number[][]; lines: string; tip: number }> = {
  point: {
    hand: [
      [-20, 0, 16, 0, 28],
      [10, -1, 26, 2, 44],
      [26, -12, 82, -12, 17],
    ],
    lines: 'M36,-3q14,-2 14,5t-14,6M36,8q12,0 12,6t-12,6M34,19q8,1 8,5M14,-15q10,-9 22,-2',
    tip: 90,
  },
  open: {
    hand: [
      [-20, 0, 16, 0, 28],
      [10, 0, 26, 0, 46],
      [28, -17, 66, -28, 14],
      [30, -7, 76, -10, 14],
      [30, 5, 74, 8, 14],
      [28, 16, 64, 25, 13],
      [6, -14, 30, -44, 15],
    ],
    lines: 'M16,-2q12,6 22,0',
    tip: 83,
  },
  fist: {
    hand: [
      [-20, 0, 16, 0, 28],
      [12, 0, 30, 0, 48],
      [8, -18, 34, -26, 16],
    ],
    lines: 'M36,-10h14M38,1h15M36,12h13M12,-14q16,2 26,-8',
    tip: 54,
  },
  paw: {
    hand: [
      [-20, 0, 34, 0, 40],
      [30, 0, 36, 0, 48],
    ],
    lines: 'M42,-9h14M44,2h15M42,13h13',
    tip: 60,
  },
};

const THUMB = 6;

/** A hand alone, pointing to the right; the origin is its wrist. */
export function hand(pose: HandPose = 'open', { skin = 'light', size = 1, thumb = 1 }: ArmOptions = {}): Drawing {
  const colour = SKINS[skin as keyof typeof SKINS] ?? skin;
  const { hand: bones, lines } = BONES[pose];
  const shape = bones
    .map(([x1 = 0, y1 = 0, x2 = 0, y2 = 0, width = 0], i) => {
      const long = i === THUMB ? thumb : 1;
      return capsule(
        x1 * size,
        y1 * size,
        (x1 + (x2 - x1) * long) * size,
        (y1 + (y2 - y1) * long) * size,
        width * size,
      );
    })
    .join('');
  const creases = at(line(lines, shade(colour, 0.5), 3.6 / Math.max(0.7, size)), 0, 0, { scale: size });
  return cel(shape, colour, { shift: [-3, -4], shade: shade(colour, 0.2), inside: creases });
}

/**
 * An arm that comes from the left, out of the edge of a close-up; the origin is the tip of its longest finger:
 * `at(arm('fist', { sleeve: C.red, holds: at(spoon, 0, 0, { turn: 60 }) }), x, y, { turn: 30 })`.
 */
export function arm(pose: HandPose = 'point', options: ArmOptions = {}): Drawing {
  const { sleeve, skin = 'light', size = 1, length = 460, holds } = options;
  const colour = SKINS[skin as keyof typeof SKINS] ?? skin;
  const wrist = -BONES[pose].tip * size;
  const wide = 46 * size;
  const hands = stack(holds && at(holds, wrist + 28 * size, 0), at(hand(pose, options), wrist, 0));
  if (!sleeve) {
    const bare = cel(capsule(-length, 0, wrist, 0, 32 * size), colour, { shift: [0, -4] });
    // Arm and hand are one piece.
    const seam = line(path`M${wrist - 30 * size},${-size}H${wrist - 4 * size}`, colour, 21 * size);
    return stack(bare, hands, seam);
  }
  const cloth = cel(
    path`M${-length},${-wide * 0.62}L${wrist - 20 * size},${-wide / 2}V${wide / 2}L${-length},${wide * 0.62}z`,
    sleeve,
    { shift: [0, -7 * size] },
  );
  const cuff = capsule(wrist - 18 * size, -wide * 0.42, wrist - 18 * size, wide * 0.42, 17 * size);
  return stack(hands, cloth, cel(cuff, shade(sleeve, 0.12)));
}
