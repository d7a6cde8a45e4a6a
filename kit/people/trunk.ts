/** Neck, torso and skirt. */
import { at, cel, clipTo, type Drawing, ellipse, fill, line, path, shade, stack } from '../draw/index.ts';
import { tube } from './limbs.ts';
import { marksOf } from './marks.ts';
import type { Body } from './measures.ts';
import { type PersonOptions, skinOf } from './options.ts';
import { outfitOf } from './outfit.ts';
import { clothShade, type Outfit } from './outfits.ts';
import { placesOn } from './reach.ts';

export function neckOf(options: PersonOptions, { shoulderY, leg }: Body): Drawing {
  // Sex `f` or a leg under 100 gives the thin neck. It starts 6 below the shoulder line, so that
  // no gap shows where the torso begins.
  const width = options.sex === 'f' || leg < 100 ? 20 : 26;
  return tube(path`M0,${shoulderY + 6}V${shoulderY - 14}`, width, shade(skinOf(options), 0.3));
}

export function torsoOf(options: PersonOptions, body: Body): Drawing {
  // Marks go inside the torso shape and so end at its edge; from behind they are left out.
  const outfit = outfitOf(options);
  return cel(torsoPath(body), outfit.top, {
    shade: clothShade(outfit.top),
    inside: options.back ? undefined : marksOf(outfit, body),
  });
}

export function torsoPath({ shoulder: S, waist: W, hip: H, torso: T, shoulderY: sy, hipY: hy }: Body): string {
  // Mirrored about x 0 with half widths, so S, W and H count from the middle. The waist comes at
  // 0.7 of the torso: with the shoulder at -180 and a torso of 80 that is -124. `patchOf` clips
  // with this outline too, so a change here moves both.
  return path`M${-S * 0.42},${sy - 5}Q0,${sy - 1} ${S * 0.42},${sy - 5}Q${S + 1},${sy} ${S - 1},${sy + 30}C${S - 4},${sy + T * 0.5} ${W},${sy + T * 0.5} ${W + 1},${sy + T * 0.7}Q${H + 3},${hy - 10} ${H},${hy + 6}Q0,${hy + 14} ${-H},${hy + 6}Q${-H - 3},${hy - 10} ${-W - 1},${sy + T * 0.7}C${-W},${sy + T * 0.5} ${-S + 4},${sy + T * 0.5} ${-S + 1},${sy + 30}Q${-S - 1},${sy} ${-S * 0.42},${sy - 5}z`;
}

/** Marks on chest, belly and pocket, cut where the trunk ends; `ahead` is where its front is when seen from the side. */
export function marksOn(options: PersonOptions, body: Body, outline: string, ahead = 0): Drawing {
  const { bears, back } = options;
  // Nothing is borne, or the front is out of sight: an empty drawing comes back, so callers need
  // no check.
  if (!bears || back) return stack();
  const places = placesOn(options, body);
  // The order matters where marks overlap: the pocket comes last and lies on top.
  const marks = (['chest', 'belly', 'pocket'] as const).map((part) => {
    const mark = bears[part];
    return mark && at(mark, places[part][0] + ahead, places[part][1]);
  });
  // Clipping waits until there is at least one mark, so that no clip is made around nothing.
  return marks.some(Boolean) ? clipTo(stack(marks), outline) : stack();
}

/** Makes one arm and the shirt one piece. */
export function patchOf({ top }: Outfit, body: Body, side: number): Drawing {
  const { shoulder, armWidth: a, shoulderY } = body;
  // The oval sits just inside the shoulder: with a shoulder of 50 and an arm of 20 its middle is
  // at x 38.6, or -38.6 for side -1. Clipping by the torso keeps it from spilling past the trunk.
  const oval = ellipse(side * (shoulder - a * 0.42) - side * 3, shoulderY + a * 0.42, a * 0.62, a * 0.56);
  return clipTo(fill(oval, top), torsoPath(body));
}

/** Where the cloth of somebody who sits ends: over the knees, or down the shins. */
export function lapHem({ skirt }: Outfit, { leg, hipY }: Body): number {
  // The cloth keeps the length it has when standing, and the first 0.48 of the leg is used up by
  // the thigh. With a leg of 120, a hem of 20 and the hip at -130, 100 falls, 42.4 is left over
  // and the hem comes to -63.6. A hem of 80 leaves nothing over and stops at 24 below the hip. -6
  // keeps long robes off the floor.
  const fall = leg - (skirt?.hem ?? 0) * (leg < 100 ? 0.6 : 1);
  return Math.min(hipY + 24 + Math.max(fall - leg * 0.48, 0), -6);
}

/** Skirt or robe over the knees of somebody who sits. */
export function lapOf(outfit: Outfit, body: Body): Drawing {
  const { skirt, top } = outfit;
  // A coat has no lap of its own here, even when the outfit also has a skirt.
  if (!skirt || outfit.marks?.includes('coat')) return stack();
  const { waist, shoulder, hip, torso, shoulderY, hipY } = body;
  const colour = skirt.colour ?? top;
  const from = shoulderY + torso * (skirt.from ?? 0.62);
  const hem = lapHem(outfit, body);
  // Cloth that starts in the upper half of the torso must be wider there: waist 40 and shoulder 50
  // give 46 instead of 42. A missing `from` counts as 1 in this test, though as 0.62 for the
  // height, and so takes the waist.
  const w = (skirt.from ?? 1) < 0.5 ? (waist + shoulder) / 2 + 1 : waist + 2;
  const knees = hip + 20;
  // Spreads only with what falls below the knees: a drop of 42.4 adds about 6.8 on each side, and
  // a hem at the knees adds nothing.
  const wide = knees + (hem - hipY - 24) * 0.16 * (skirt.flare ?? 1);
  const shape = path`M${-w},${from}Q0,${from + 8} ${w},${from}C${w + 4},${hipY - 22} ${knees},${hipY - 20} ${knees},${hipY + 6}L${wide},${hem}Q0,${hem + 12} ${-wide},${hem}L${-knees},${hipY + 6}C${-knees},${hipY - 20} ${-w - 4},${hipY - 22} ${-w},${from}z`;
  // Also works as a switch: where `clothShade` gives a shade, folds and waistband take fixed
  // colours instead of darker tones of the cloth.
  const white = clothShade(colour);
  const dark = white ? '#C9C1E2' : shade(colour, 0.32);
  const folds = path`M0,${hipY - 4}Q-4,${(hipY + hem) / 2} 0,${hem + 8}M${-knees + 12},${hipY + 2}Q${-knees * 0.5},${hipY - 12} -8,${hipY + 4}M${knees - 12},${hipY + 2}Q${knees * 0.5},${hipY - 12} 8,${hipY + 4}`;
  return stack(
    cel(shape, colour, { shade: white, shift: [-8, -5], inside: line(folds, dark, 4) }),
    line(path`M${-w + 2},${from}Q0,${from + 8} ${w - 2},${from}`, white ? '#F2A7C0' : shade(colour, 0.5), 7),
  );
}

export function skirtOf({ skirt, top, marks }: Outfit, body: Body): Drawing {
  const { waist, shoulder, hip, torso, shoulderY: sy, hipY: hy, leg } = body;
  // The coat comes before the skirt and replaces it. Its outline runs up to the hip between x -4
  // and 4, which leaves the slit, and the white strip then covers the line along its upper edge.
  if (marks?.includes('coat')) {
    return stack(
      cel(
        path`M${-hip - 2},${hy - 14}L${-hip - 9},${hy + 46}Q${-hip / 2},${hy + 52} -4,${hy + 48}L0,${hy - 2}L4,${hy + 48}Q${hip / 2},${hy + 52} ${hip + 9},${hy + 46}L${hip + 2},${hy - 14}Q0,${hy - 8} ${-hip - 2},${hy - 14}z`,
        '#FFFFFF',
        { shade: '#D9D3EC' },
      ),
      fill(path`M${-hip},${hy - 22}h${2 * hip - 6}v14h${-2 * hip + 6}z`, '#FFFFFF'),
    );
  }
  if (!skirt) return stack();
  const colour = skirt.colour ?? top;
  const top0 = sy + torso * (skirt.from ?? 0.62);
  // `hem` counts up from the ground, so 50 becomes -50, or -30 with legs under 100. Small values
  // are held at -6.
  const hem = Math.min(-skirt.hem * (leg < 100 ? 0.6 : 1), -6);
  const w = (skirt.from ?? 1) < 0.5 ? (waist + shoulder) / 2 + 1 : waist + 2;
  // A hip of 40 gives a half width of 64 at the hem, and 96 with a flare of 1.5.
  const wide = (hip + 24) * (skirt.flare ?? 1);
  const shape = path`M${-w},${top0}Q0,${top0 + 8} ${w},${top0}C${w + 10},${top0 + 30} ${wide - 6},${hem - 30} ${wide},${hem}Q${wide * 0.5},${hem + 12} 0,${hem + 9}Q${-wide * 0.5},${hem + 12} ${-wide},${hem}C${-wide + 6},${hem - 30} ${-w - 10},${top0 + 30} ${-w},${top0}z`;
  const folds = path`M${-w * 0.4},${top0 + 22}Q${-wide * 0.4},${hem - 40} ${-wide * 0.42},${hem + 10}M${w * 0.4},${top0 + 22}Q${wide * 0.4},${hem - 40} ${wide * 0.42},${hem + 10}`;
  const white = clothShade(colour);
  return stack(
    cel(shape, colour, {
      shade: white,
      shift: [-10, -5],
      inside: line(folds, white ? '#C9C1E2' : shade(colour, 0.32), 4),
    }),
    line(path`M${-w + 2},${top0}Q0,${top0 + 8} ${w - 2},${top0}`, white ? '#F2A7C0' : shade(colour, 0.5), 7),
  );
}
