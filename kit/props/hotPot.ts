/** A hot pot for many: on the table, or seen from above. */

import { prop } from '../draw/icon.ts';
import { at, cel, type Drawing, ellipse, fill, light, line, path, rod, shade, stack, withTops } from '../draw/index.ts';

const BRASS = '#E0A03C';

/** A copper hot pot with its chimney, 190 wide: `hotPot()`. Origin at its foot. */
export const hotPot = (): Drawing =>
  withTops(
    [[-80, -92, 160]],
    cel('M-44,0H44L34,-34H-34z', shade(BRASS, 0.2)),
    rod('M-88,-70q-22,4 -14,26M88,-70q22,4 14,26', BRASS, 6),
    cel('M-92,-90H92Q86,-26 0,-24Q-86,-26 -92,-90z', BRASS, { shift: [-5, -9] }),
    cel(ellipse(0, -90, 92, 22), light(BRASS, 0.3)),
    fill(ellipse(0, -88, 76, 15), '#D8503F'),
    fill([-56, -34, 40, 58].map((x, i) => ellipse(x, -88 + (i % 2) * 4, 8, 4)).join(''), '#FFE08A'),
    cel('M-28,-84H28L16,-150H-16z', BRASS),
    cel(ellipse(0, -150, 18, 7), '#5A3A2E', { line: 4 }),
    line('M-10,-168q-12,-14 0,-28t0,-22M14,-170q-10,-12 0,-24', '#FFFFFF', 6, { opacity: 0.85 }),
  );

/** The same from above, half red, half white, with what swims in it: `hotPotAbove()`. 260 wide; origin in its middle. */
export function hotPotAbove(
  swims: readonly Drawing[] = ['meat-on-bone', 'shrimp', 'leafy-green', 'fish-cake-with-swirl'].map((name) =>
    prop(name, 46, { line: 3.5 }),
  ),
): Drawing {
  const places = [
    [-62, -34],
    [40, -60],
    [-30, 62],
    [66, 30],
    [-84, 26],
    [4, -88],
  ] as const;
  return stack(
    fill(ellipse(6, 10, 138, 136), '#3D2436', { opacity: 0.18 }),
    [-1, 1].map((side) => cel(ellipse(side * 134, 0, 16, 32), shade(BRASS, 0.2))),
    cel(ellipse(0, 0, 130), BRASS, { shift: [-5, -7] }),
    cel(ellipse(0, 0, 110), '#D8503F', {
      line: 4.5,
      shift: [0, 0],
      inside: stack(
        fill(path`M0,-114C70,-60 -70,60 0,114H130V-114z`, '#FFF1D6'),
        rod('M0,-114C70,-60 -70,60 0,114', BRASS, 6),
        fill(
          [
            [-80, -20],
            [-50, 30],
            [-24, -76],
            [-70, 60],
          ]
            .map(([x = 0, y = 0]) => ellipse(x, y, 7))
            .join(''),
          '#FFC34D',
        ),
      ),
    }),
    swims.slice(0, places.length).map((thing, i) => at(thing, places[i]?.[0] ?? 0, places[i]?.[1] ?? 0)),
  );
}
