/** The round table of every feast: laid for as many as come, with a plate that turns in its middle. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  INK,
  light,
  line,
  onFeet,
  path,
  prop,
  shade,
  stack,
  WOOD,
  withTops,
} from '../../draw/index.ts';
import { WHITE_WARE } from './parts.ts';

export interface RoundTableOptions {
  width?: number;
  /** Height of its nearer edge above the feet. */
  height?: number;
  cloth?: string;
  /** How many bowls stand along its edge. */
  count?: number;
  /** Dishes in the middle, each on its own foot; usual ones when left out, none with []. */
  dishes?: readonly Drawing[];
}

const USUAL = ['fish', 'dumpling', 'poultry-leg', 'pot-of-food', 'shrimp', 'cooked-rice', 'steaming-bowl'];

/** A round table seen a little from above; its top is an ellipse around `-height − width · 0.13`. Guests behind it are put behind its piece. */
export function roundTable(options: RoundTableOptions = {}): Drawing {
  const { width: w = 520, height: h = 96, cloth = '#E5566F', count = 10 } = options;
  const [rx, ry] = [w / 2, w * 0.135];
  const y = -h - ry;
  const dishes = options.dishes ?? USUAL.map((name) => onFeet(prop(name, w * 0.105, { line: 3.5 })));
  const bowls = Array.from({ length: count }, (_, i) => {
    const a = ((i + 0.5) / count) * 2 * Math.PI + Math.PI / 2;
    const [x, by] = [Math.cos(a) * rx * 0.84, y + Math.sin(a) * ry * 0.8];
    return {
      y: by,
      drawing: stack(
        cel(ellipse(x, by, w * 0.034, w * 0.017), WHITE_WARE, { line: 3 }),
        line(path`M${x + w * 0.046},${by - 6}l7,12`, INK, 3),
      ),
    };
  });
  const middle = dishes.map((dish, i) => {
    const a = ((i + 0.5) / Math.max(1, dishes.length)) * 2 * Math.PI + Math.PI / 2;
    const reach = dishes.length > 1 ? 0.38 : 0;
    const [x, dy] = [Math.cos(a) * rx * reach, y - 10 + Math.sin(a) * ry * reach];
    return { y: dy, drawing: at(dish, x - dish.x - dish.width / 2, dy + 8) };
  });
  const skirt = path`M${-rx},${y}C${-rx * 1.01},${y + 50} ${-rx * 0.96},-40 ${-rx * 0.9},-30Q0,${ry * 0.9} ${rx * 0.9},-30C${rx * 0.96},-40 ${rx * 1.01},${y + 50} ${rx},${y}z`;
  const folds = [-0.7, -0.4, -0.1, 0.2, 0.5, 0.8]
    .map((t) => path`M${rx * t},${y + ry * 0.9}l${t * 8},${h * 0.74}`)
    .join('');
  return withTops(
    [[-rx * 0.8, y + ry * 0.5, rx * 1.6]],
    groundShadow(w * 1.02, w * 0.16),
    cel(skirt, cloth, { shift: [-9, 0], inside: line(folds, shade(cloth, 0.26), 4) }),
    cel(ellipse(0, y, rx, ry), light(cloth, 0.5), { shift: [0, -6] }),
    cel(ellipse(0, y - 3, rx * 0.56, ry * 0.56), WOOD.floor, { line: 3.5, shift: [0, -5] }),
    fill(ellipse(-rx * 0.14, y - ry * 0.2, rx * 0.24, ry * 0.1), '#FFFFFF', { opacity: 0.35 }),
    [...bowls, ...middle].sort((a, b) => a.y - b.y).map(({ drawing }) => drawing),
  );
}

/** Places for `count` seats around such a table: first those behind it, then those before it, from left to right. */
export function seatsAround(count: number, width = 520): { x: number; y: number; behind: boolean }[] {
  const back = Math.ceil(count / 2);
  const along = (i: number, of: number) => (of === 1 ? 0 : (i / (of - 1)) * 2 - 1);
  return Array.from({ length: count }, (_, i) => {
    const behind = i < back;
    const t = behind ? along(i, back) : along(i - back, count - back);
    const x = t * width * (behind ? 0.5 : 0.54);
    return {
      x,
      y: behind ? -width * 0.2 + Math.abs(t) * width * 0.07 : width * 0.08 - Math.abs(t) * width * 0.04,
      behind,
    };
  });
}
