/** What keeps one warm in a hut. The origin is the middle of the feet. */
import {
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  light,
  line,
  path,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
  withTops,
} from '../../draw/index.ts';

/** A round iron stove with its pipe; the door glows when it burns. Things stand on it at 150. */
export function ironStove({ on = true, pipe = 420 } = {}): Drawing {
  const iron = '#6E6486';
  return stack(
    groundShadow(130, 18),
    cel(path`M-14,-150V${-pipe}H14V-150z`, iron, { shift: [-6, 0] }),
    rod('M-36,-26L-46,-4M36,-26L46,-4', iron, 9),
    cel(roundRect(-56, -140, 112, 118, 26), iron),
    cel(roundRect(-34, -104, 68, 52, 12), on ? '#FF9B2E' : '#4A3A58', {
      line: 4,
      inside: on ? fill('M-20,-50q-8,-22 8,-38q2,12 8,10q0,-14 10,-22q0,14 8,20q12,12 2,30z', '#FFE07A') : undefined,
    }),
    cel(roundRect(-66, -152, 132, 20, 8), light(iron, 0.14)),
  );
}

/** Two beds on each other, built of poles; one lies at 96 and 246, head at the left. */
export function bunk({ width: w = 300, colour = '#D9604C' } = {}): Drawing {
  const wood: string = WOOD.rail;
  const post = (x: number) => cel(roundRect(x - 12, -330, 24, 330, 9), wood);
  const bed = (y: number, tint: string) =>
    stack(
      cel(roundRect(-w / 2 + 20, y - 34, 74, 34, 14), '#FFFDF8'),
      cel(path`M${-w / 2 + 92},${y}V${y - 24}Q${w * 0.16},${y - 52} ${w / 2 - 10},${y - 26}V${y}z`, tint, {
        inside: line(
          path`M${-w / 2 + 130},${y - 40}v44M${-w / 2 + 150},${y - 40}v44M${w * 0.2},${y - 48}v50M${w * 0.27},${y - 48}v50`,
          light(tint, 0.55),
          7,
        ),
      }),
      cel(roundRect(-w / 2, y - 6, w, 24, 8), shade(wood, 0.1)),
    );
  return withTops(
    [
      [-w / 2 + 24, -280, w - 90],
      [-w / 2 + 24, -130, w - 90],
    ],
    groundShadow(w, 22),
    bed(-246, colour),
    bed(-96, '#4F8F8A'),
    post(-w / 2),
    post(w / 2),
    rod(
      path`M${w / 2 - 12},-60h-40M${w / 2 - 12},-130h-40M${w / 2 - 12},-200h-40M${w / 2 - 52},-4V-240`,
      light(wood, 0.2),
      7,
      { line: 4 },
    ),
  );
}

/** Split wood against a wall. */
export function woodPile({ width: w = 170, rows = 3 } = {}): Drawing {
  const r = 21;
  const logs = Array.from({ length: rows }, (_, row) =>
    Array.from({ length: Math.floor((w - row * r) / (2 * r)) }, (_, i) => {
      const [x, y] = [-w / 2 + r + row * r + i * 2 * r, -r - row * r * 1.75];
      return stack(cel(ellipse(x, y, r - 2), '#E9C08A', { line: 4 }), line(ellipse(x, y, 8), '#C98A4E', 4));
    }),
  );
  return stack(groundShadow(w, 16), logs.flat());
}

/** Snow that came in through a door; origin in the middle of its foot. */
export function snowDrift(width = 200): Drawing {
  return cel(
    path`M${-width / 2},0Q${-width * 0.36},-34 ${-width * 0.12},-30Q${width * 0.1},-56 ${width * 0.3},-24Q${width * 0.46},-20 ${width / 2},0Q0,16 ${-width / 2},0z`,
    '#FFFFFF',
    { line: 4, shade: '#CFD9F5' },
  );
}

/** A fire on the floor between stones. */
export function fireplace(): Drawing {
  const stones = [-58, -36, -12, 14, 38, 60].map((x, i) =>
    cel(ellipse(x, -6 + (i % 2) * 5, 17, 13), '#A9AFC8', { line: 4 }),
  );
  return stack(
    groundShadow(160, 22),
    rod('M-40,-14L40,-30M-40,-30L40,-14', WOOD.dark, 14),
    cel('M-34,-24Q-50,-66 -18,-96Q-14,-78 -4,-78Q-10,-108 18,-130Q18,-98 34,-82Q52,-58 32,-24z', C.orange, {
      shade: '#E8503F',
    }),
    fill('M-16,-24Q-24,-48 -6,-64Q0,-52 6,-54Q8,-66 14,-72Q26,-44 16,-24z', '#FFE07A'),
    stones,
  );
}
