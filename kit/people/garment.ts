/** Clothes that nobody wears: laid flat, on a hanger, on a hook, on a line, folded. */
import {
  at,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  INK,
  line,
  NOTHING,
  onFeet,
  path,
  pivot,
  rod,
  roundRect,
  shade,
  stack,
} from '../draw/index.ts';
import { dressed } from './costumes.ts';
import { limbsOf } from './doing.ts';
import { type Body, bodyOf } from './measures.ts';
import { type PersonOptions, skinOf } from './options.ts';
import { outfitOf } from './outfit.ts';
import { clothShade, type Outfit } from './outfits.ts';
import { skirtOf, torsoOf } from './trunk.ts';

export type Kept = 'flat' | 'hanger' | 'hook' | 'line' | 'folded';
/** Only one half of a suit. */
export type Half = 'top' | 'legs';

/** An empty sleeve, hanging down a little outward; one sees into its end. */
function sleeveOf(outfit: Outfit, body: Body, side: number): Drawing {
  const { sleeve, wide = 0, cuffs, top, flow } = outfit;
  if (!sleeve) return NOTHING;
  const { shoulder: S, armWidth: a, shoulderY: sy, segment } = body;
  const length = (sleeve >= 1 ? segment * 1.86 : segment * (0.5 + sleeve * 0.8)) + (flow ? 40 : 0);
  const [half, end] = [a * 0.62, a * (0.62 + wide * 0.62)];
  const cloth = path`M${-half},-2Q${-half},${-half} 0,${-half}Q${half},${-half} ${half},-2L${end},${length}Q0,${length + 7} ${-end},${length}z`;
  const cuff = fill(path`M${-end - 9},${length - (flow ? 40 : 13)}h${2 * end + 18}v60h${-2 * end - 18}z`, cuffs ?? top);
  return at(
    stack(
      cel(cloth, top, { shade: clothShade(top), inside: cuffs ? cuff : undefined }),
      cel(ellipse(0, length, end - 1, 5), shade(cuffs ?? top, 0.5), { line: 3 }),
    ),
    side * (S - a * 0.52),
    sy + a * 0.5,
    { turn: side * (sleeve >= 1 ? -9 : -24) },
  );
}

/** Empty trousers or shorts. */
function trousersOf({ legs, shorts }: Outfit, { hip: H, hipY: hy, leg }: Body, rolled = false): Drawing {
  if (!legs) return NOTHING;
  const hem = hy + leg * (shorts || rolled ? 0.44 : 0.9);
  const out = H + (shorts ? 9 : 4);
  const cloth = path`M${-H},${hy - 10}Q0,${hy - 4} ${H},${hy - 10}L${out},${hem}Q${out / 2 + 2},${hem + 6} 4,${hem}L0,${hy + 30}L-4,${hem}Q${-out / 2 - 2},${hem + 6} ${-out},${hem}z`;
  const creases = path`M${-out / 2},${hy + 22}V${hem - 12}M${out / 2},${hy + 22}V${hem - 12}M${-H - 9},${hy + 3}Q0,${hy + 10} ${H + 9},${hy + 3}`;
  return cel(cloth, legs, { shade: clothShade(legs), inside: line(creases, shade(legs, 0.34), 3.5) });
}

/** The collar from inside, where the neck would be. */
const openingOf = ({ top }: Outfit, { shoulder: S, shoulderY: sy }: Body): Drawing =>
  cel(
    path`M${-S * 0.42},${sy - 5}Q0,${sy - 17} ${S * 0.42},${sy - 5}Q0,${sy + 11} ${-S * 0.42},${sy - 5}z`,
    shade(top, 0.5),
    {
      line: 3.5,
    },
  );

const hook = (x: number, y: number): Drawing => {
  const way = path`M${x},${y}V${y - 16}q15,-4 11,-18t-21,-2`;
  return rod(way, '#D5DCEE', 4, { line: 3.5 });
};

const peg = (x: number, y: number): Drawing =>
  stack(cel(roundRect(x - 6, y - 16, 12, 34, 4), '#E8B56E', { line: 3.5 }), line(path`M${x - 6},${y}h12`, INK, 3));

/**
 * What somebody wears, without anybody in it: `clothes({ outfit: 'coat' }, 'hanger')`. The origin is between the feet that are missing;
 * of what hangs on a 'hanger', a 'hook' or a 'line', it is the point where it hangs, and what is 'folded' stands on it.
 * With a `pose` it fits over somebody of that pose: a scarecrow, a snowman.
 */
export function clothes(person: PersonOptions, kept: Kept = 'flat', half?: Half): Drawing {
  const options = { ...dressed(person), back: false };
  const body = bodyOf(options);
  const outfit = outfitOf(options);
  const { shoulder: S, shoulderY: sy, hipY: hy } = body;
  const isBare = outfit.top === skinOf(options) && !person.colour;
  const legs = half === 'top' ? NOTHING : trousersOf(outfit, body, options.rolled);
  const sleeves = options.pose ? limbsOf(options, body).arms : [-1, 1].map((side) => sleeveOf(outfit, body, side));
  const trunk = torsoOf(legs.svg ? options : { ...options, legs: outfit.top }, body);
  const top = half === 'legs' || isBare ? [] : [...sleeves, trunk, options.pose ? NOTHING : openingOf(outfit, body)];
  const skirt = half === 'legs' ? NOTHING : skirtOf(outfit, body);
  if (kept === 'folded') {
    const upper = top.length ? outfit.top : (outfit.skirt?.colour ?? outfit.legs ?? outfit.top);
    return folded({ ...outfit, top: upper }, stack(top, top.length ? skirt : NOTHING), body);
  }
  const flat = stack(legs, top, skirt);
  const high = top.length ? sy : hy - 4;
  if (kept === 'hanger') {
    const bar = path`M${-S * 0.7},${high + 8}L0,${high - 14}L${S * 0.7},${high + 8}`;
    return pivot(stack(hook(0, high - 12), rod(bar, '#D9965A', 5, { line: 3.5 }), flat), 0, high - 46);
  }
  if (kept === 'hook') {
    const loop = path`M-7,${high - 9}Q0,${high - 26} 7,${high - 9}`;
    return pivot(stack(rod(loop, '#FFF6E3', 3, { line: 3 }), flat), 0, high - 18);
  }
  if (kept === 'line') {
    return pivot(stack(flat, peg(-S * 0.62, high - 2), peg(S * 0.62, high - 2)), 0, high - 6);
  }
  return flat;
}

/** Folded on a shelf: collar and chest above, what belongs to it below. */
function folded({ top, legs }: Outfit, cloth: Drawing, { shoulder: S, shoulderY: sy, torso: T }: Body): Drawing {
  const [w, h] = [S * 1.36, T * 0.66];
  const front = roundRect(-w / 2, sy - 6, w, h, 9);
  const below = (y: number, colour: string) =>
    cel(roundRect(-w / 2 - 2, sy - 6 + h - 16 + y, w + 4, 26, 11), colour, { shade: clothShade(colour) });
  return onFeet(
    stack(
      legs && legs !== top && below(14, legs),
      below(0, top),
      cel(front, top, { inside: clipTo(cloth, front), shade: clothShade(top) }),
    ),
  );
}
