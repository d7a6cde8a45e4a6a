/** A whole person from one line of choices. Origin between the feet, an adult about 400 high. */
import {
  at,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  line,
  NOTHING,
  path,
  shade,
  stack,
} from '../draw/index.ts';
import { backHair, frontHead } from './head.ts';
import { type HeadWear, wear } from './headwear.ts';
import { armOf, legOf, tube } from './limbs.ts';
import { type Body, bodyOf } from './measures.ts';
import { hairOf, type PersonOptions, skinOf } from './options.ts';
import { clothShade, marksOf, OUTFITS, type Outfit } from './outfits.ts';
import { poseOf } from './poses.ts';

/** The parts of a person, each in the person's own space, for drawing and for figures that move. */
export interface Parts {
  backHair: Drawing;
  legs: readonly [left: Drawing, right: Drawing];
  neck: Drawing;
  torso: Drawing;
  skirt: Drawing;
  arms: readonly [left: Drawing, right: Drawing];
  hands: readonly [left: Drawing, right: Drawing];
  /** Makes arms and shirt one piece. */
  patch: Drawing;
  head: Drawing;
  body: Body;
}

export function outfitOf({ outfit, sex, age, colour, legs }: PersonOptions): Outfit {
  const fallback = age === 'child' || age === 'baby' ? 'kid' : sex === 'f' ? 'skirt' : 'tee';
  const base: Outfit = OUTFITS[outfit ?? fallback];
  const dressed = { ...base, top: colour ?? base.top };
  if (!legs) return dressed;
  return base.skirt?.colour ? { ...dressed, skirt: { ...base.skirt, colour: legs } } : { ...dressed, legs };
}

export function partsOf(options: PersonOptions): Parts {
  const body = bodyOf(options);
  const pose = poseOf(options.pose);
  const outfit = outfitOf(options);
  const skin = skinOf(options);
  const shoe = options.shoes ?? (options.sex === 'f' ? '#E8556D' : options.age === 'child' ? '#F25C54' : '#54496B');
  const { shoulderY: sy, headY } = body;
  const arms = ([-1, 1] as const).map((side, i) =>
    armOf(body, side, pose.arms[i as 0 | 1], outfit, skin, Boolean(pose.points) && side > 0, options.holds?.[i]),
  );
  const outline = torsoPath(body);
  const turn = options.tilt ?? 0;
  const onNeck = (drawing: Drawing) => at(drawing, 0, headY, { scale: body.head, turn });
  const neckWidth = options.sex === 'f' || body.leg < 100 ? 20 : 26;
  return {
    backHair: onNeck(backHair(options)),
    legs: [legOf(body, -1, pose, outfit, skin, shoe), legOf(body, 1, pose, outfit, skin, shoe)],
    neck: tube(path`M0,${sy + 6}V${sy - 14}`, neckWidth, shade(skin, 0.3)),
    torso: cel(outline, outfit.top, {
      shade: clothShade(outfit.top),
      inside: options.back ? undefined : marksOf(outfit, body),
    }),
    skirt: skirtOf(outfit, body),
    arms: [arms[0]?.arm as Drawing, arms[1]?.arm as Drawing],
    hands: [arms[0]?.hand as Drawing, arms[1]?.hand as Drawing],
    patch: patchOf(outfit, body, outline),
    head: onNeck(frontHead(options)),
    body,
  };
}

/** What somebody wears, without head: drawn over a person of the same build, it dresses them. */
export function clothes(options: PersonOptions): Drawing {
  const { legs, torso, skirt, arms, hands, patch } = partsOf(options);
  return stack(...legs, torso, skirt, ...arms, patch, ...hands);
}

/** Head and neck in a person's own space: drawn over clothes. */
export function headOf(options: PersonOptions): Drawing {
  return partsOf(options).head;
}

/** A hat or glasses where a person of this build wears them. */
export function headwear(piece: HeadWear, options: PersonOptions = {}): Drawing {
  const { head, headY } = bodyOf(options);
  return at(wear(piece, hairOf(options)) || stack(), 0, headY, { scale: head });
}

/** A person from back to front. */
export interface Layers {
  shadow: Drawing;
  hair: Drawing;
  /** All that lies under the head. */
  trunk: Drawing;
  head: Drawing;
  /** Arms that reach before the face. */
  reach: Drawing;
  body: Body;
  /** Degrees clockwise by which everything but the shadow leans. */
  lean: number;
}

export function layersOf(options: PersonOptions): Layers {
  const { backHair: hair, legs, neck, torso, skirt, arms, hands, patch, head, body } = partsOf(options);
  const { armsGo, sits, lean = 0 } = poseOf(options.pose);
  const limbs = stack(...arms, patch, ...hands);
  const trunk =
    armsGo === 'behind'
      ? stack(...legs, neck, ...arms, ...hands, torso, skirt)
      : armsGo === 'over'
        ? stack(...legs, neck, torso, skirt)
        : sits
          ? stack(neck, torso, skirt, ...legs, limbs)
          : stack(...legs, neck, torso, skirt, limbs);
  const reach = armsGo === 'over' ? stack(...arms, ...hands) : NOTHING;
  const shadow = options.shadow === false ? NOTHING : at(groundShadow((body.hip + 26) * 2, 18), 4, 8);
  return { shadow, hair, trunk, head, reach, body, lean };
}

export function person(options: PersonOptions = {}): Drawing {
  const { shadow, hair, trunk, head, reach, lean } = layersOf(options);
  const drawn = stack(hair, trunk, head, reach);
  return stack(shadow, lean ? at(drawn, 0, 0, { turn: lean }) : drawn);
}

function torsoPath({ shoulder: S, waist: W, hip: H, torso: T, shoulderY: sy, hipY: hy }: Body): string {
  return path`M${-S * 0.42},${sy - 5}Q0,${sy - 1} ${S * 0.42},${sy - 5}Q${S + 1},${sy} ${S - 1},${sy + 30}C${S - 4},${sy + T * 0.5} ${W},${sy + T * 0.5} ${W + 1},${sy + T * 0.7}Q${H + 3},${hy - 10} ${H},${hy + 6}Q0,${hy + 14} ${-H},${hy + 6}Q${-H - 3},${hy - 10} ${-W - 1},${sy + T * 0.7}C${-W},${sy + T * 0.5} ${-S + 4},${sy + T * 0.5} ${-S + 1},${sy + 30}Q${-S - 1},${sy} ${-S * 0.42},${sy - 5}z`;
}

function patchOf({ top }: Outfit, { shoulder, armWidth: a, shoulderY }: Body, outline: string): Drawing {
  const ovals = [-1, 1].map((d) =>
    ellipse(d * (shoulder - a * 0.42) - d * 3, shoulderY + a * 0.42, a * 0.62, a * 0.56),
  );
  return clipTo(fill(ovals.join(''), top), outline);
}

function skirtOf({ skirt, top, marks }: Outfit, body: Body): Drawing {
  const { waist, hip, torso, shoulderY: sy, hipY: hy, leg } = body;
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
  const top0 = sy + torso * 0.62;
  const hem = Math.min(-skirt.hem * (leg < 100 ? 0.6 : 1), -6);
  const w = waist + 2;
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
