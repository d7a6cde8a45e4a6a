/** Large beds from the foot end, in two parts so that guests fit between sheet and cover. */
import {
  at,
  cel,
  type Drawing,
  fill,
  groundShadow,
  INK,
  light,
  line,
  path,
  roundRect,
  shade,
  stack,
  WOOD,
  withTops,
} from '../../draw/index.ts';

export interface DoubleBedOptions {
  width?: number;
  colour?: string;
  wood?: string;
  /** Pillows side by side. */
  pillows?: number;
}

/** Headboard, mattress and pillows; who lies here is put before it and behind its `cover`. Origin in the middle of the feet. */
export function doubleBed({ width: w = 430, wood = WOOD.rail, pillows = 2 }: DoubleBedOptions = {}): Drawing {
  const step = (w - 40) / pillows;
  return withTops(
    [[-w * 0.42, -126, w * 0.84]],
    groundShadow(w * 1.1, 34),
    cel(
      path`M${-w / 2},-40V-230Q${-w / 2},-268 ${-w / 2 + 40},-268Q0,-304 ${w / 2 - 40},-268Q${w / 2},-268 ${w / 2},-230V-40z`,
      wood,
      {
        inside: line(path`M${-w / 2 + 26},-60V-226Q0,-272 ${w / 2 - 26},-226V-60`, shade(wood, 0.24), 5),
      },
    ),
    cel(path`M${-w * 0.46},-150H${w * 0.46}L${w * 0.52},-30H${-w * 0.52}z`, '#FFFDF8', { shade: '#E0DCF0' }),
    Array.from({ length: pillows }, (_, i) =>
      cel(roundRect(-w / 2 + 20 + i * step + 6, -184, step - 12, 66, 26), '#FFFDF8', { shade: '#D9D3EC' }),
    ),
  );
}

/** The cover of such a bed. */
export function bedCover({ width: w = 430, colour = '#6FB9F2' }: DoubleBedOptions = {}): Drawing {
  const [a, b] = [w * 0.475, w * 0.545];
  const shape = path`M${-a},-122Q0,-142 ${a},-122L${b},-24Q${b},-8 ${b - 16},-8H${-b + 16}Q${-b},-8 ${-b},-24z`;
  const fold = path`M${-a},-122Q0,-142 ${a},-122l6,22Q0,-120 ${-a - 6},-100z`;
  const quilting = path`M${-w * 0.3},-104L${-w * 0.35},-12M0,-112V-12M${w * 0.3},-104L${w * 0.35},-12M${-b},-58Q0,-72 ${b},-58`;
  return stack(
    cel(shape, colour, {
      shift: [-8, -7],
      inside: stack(line(quilting, shade(colour, 0.2), 4), fill(fold, light(colour, 0.65))),
    }),
  );
}

/** A sign that hangs on a door handle; origin where it hangs. */
export function doorSign(text: Drawing, colour = '#E2503F'): Drawing {
  return stack(line('M0,0L-16,22M0,0L16,22', INK, 5), cel(roundRect(-30, 18, 60, 74, 9), colour), at(text, 0, 56));
}
