/** What sick rooms have besides beds: a skeleton that sits down, a silver lid that keeps a secret. */
import { at, cel, type Drawing, ellipse, fill, INK, line, path, rod, roundRect, stack } from '../draw/index.ts';

const BONE = '#FFF9EA';
const bone = (d: string, width = 13) => rod(d, BONE, width);
const joint = (x: number, y: number, r = 10) => cel(ellipse(x, y, r), BONE, { line: 4 });

/** A skeleton on a stool, 300 high: hands on its knees, or arms folded because it has finished. Origin on the floor. */
export function sittingSkeleton({ folded = false, stool = '#E8555A' } = {}): Drawing {
  const legs = [-1, 1].map((side) =>
    stack(
      bone(path`M${side * 20},-96L${side * 36},-84L${side * 38},-16`),
      joint(side * 37, -84, 12),
      cel(path`M${side * 38 - 12},-18h${side > 0 ? 26 : 24}q8,16 -4,18h-22q-10,-4 0,-18z`, BONE, { line: 4 }),
    ),
  );
  const arms = folded
    ? stack(
        bone('M-44,-178L-56,-142L26,-134', 11),
        bone('M44,-178L56,-142L-26,-150', 11),
        joint(-56, -142),
        joint(56, -142),
        joint(28, -134, 9),
        joint(-28, -150, 9),
      )
    : stack(
        [-1, 1].map((side) =>
          stack(
            bone(path`M${side * 44},-178L${side * 60},-132L${side * 38},-92`, 11),
            joint(side * 60, -132),
            joint(side * 38, -92),
          ),
        ),
      );
  return stack(
    fill(ellipse(0, 2, 64, 10), INK, { opacity: 0.16 }),
    rod('M-26,-72L-36,0M26,-72L36,0', '#C8A37A', 8),
    cel(roundRect(-46, -88, 92, 22, 10), stool),
    bone('M0,-186V-104', 12),
    [0, 1, 2].map((i) =>
      bone(path`M${-36 + i * 4},${-172 + i * 20}Q0,${-156 + i * 20} ${36 - i * 4},${-172 + i * 20}`, 9),
    ),
    bone('M-44,-180H44', 10),
    cel('M-34,-116Q0,-102 34,-116Q38,-86 14,-86H-14Q-38,-86 -34,-116z', BONE, { line: 4 }),
    legs,
    arms,
    cel('M-50,-246Q-50,-302 0,-302T50,-246Q50,-222 32,-214V-194H-32V-214Q-50,-222 -50,-246z', BONE),
    fill(ellipse(-19, -244, 13, 15) + ellipse(19, -244, 13, 15), INK),
    fill(ellipse(-15, -249, 4) + ellipse(23, -249, 4), '#FFFFFF'),
    fill('M0,-230l-6,11h12z', INK),
    line('M-18,-204Q0,-197 18,-204M-9,-209v10M0,-208v11M9,-209v10', INK, 3.5),
  );
}

/** The silver lid of a serving dish, with its knob; origin in the middle of its rim. */
export function silverLid(width = 280): Drawing {
  return at(
    stack(
      cel(ellipse(0, -158, 15, 13), '#D7DDEA'),
      cel('M-136,-8C-136,-196 136,-196 136,-8z', '#C9D3E6', {
        shade: '#93A2C2',
        inside: stack(
          fill('M-112,-22C-110,-112 -66,-138 -34,-144C-66,-118 -82,-80 -84,-22z', '#FFFFFF', { opacity: 0.85 }),
          fill('M-66,-22C-66,-70 -52,-100 -34,-118C-46,-88 -50,-56 -50,-22z', '#FFFFFF', { opacity: 0.5 }),
          fill('M112,-30C110,-70 96,-100 78,-118C92,-86 94,-60 94,-30z', '#E8F0FF', { opacity: 0.7 }),
        ),
      }),
      cel(roundRect(-150, -18, 300, 22, 11), '#E6ECF6'),
    ),
    0,
    0,
    { scale: width / 300 },
  );
}
