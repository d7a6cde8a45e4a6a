/** A small town square straight from above. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  INK,
  light,
  line,
  path,
  roundRect,
  shade,
  stack,
} from '../../draw/index.ts';
import { WIDTH } from '../surfaces.ts';
import { hung, type Plan } from './plan.ts';

/** A tiled roof from above, its ridge in the middle. */
function roofAbove(x: number, y: number, w: number, h: number, colour: string): Drawing {
  // One line per full 20 units, the first 20 below the upper edge. A height of 560 gives 28 lines,
  // the last exactly on the lower edge; a height that is no multiple of 20 leaves a shorter strip
  // at the bottom.
  const tiles = Array.from({ length: Math.floor(h / 20) }, (_, i) => path`M${x},${y + (i + 1) * 20}h${w}`).join('');
  // The darker right half goes down first, the tile lines cross both halves, and the pale ridge
  // comes last so that it covers the seam at x + w / 2. With a width of 108 the dark half starts
  // 54 units in.
  return cel(roundRect(x, y, w, h, 5), colour, {
    shift: [-6, -6],
    inside: stack(
      fill(path`M${x + w / 2},${y}h${w / 2}v${h}h${-w / 2}z`, shade(colour, 0.14)),
      line(tiles, shade(colour, 0.22), 4),
      line(path`M${x + w / 2},${y}v${h}`, light(colour, 0.4), 10),
    ),
  });
}

/**
 * `row` takes its index modulo 8, so that number must change along with the length of this list.
 * Steps of 3 through eight colours repeat none until all eight have been used.
 */
const ROOFS = ['#C9605A', '#8A6E9E', '#6E7FA8', '#B5633F', '#5B9A9E', '#C98A5A', '#7A8FC9', '#A8607E'];

/** A small town square straight from above, turned a little: put people from `fromAbove` on the paving between x 150 and 850, y 200 and 560. */
export const above: Plan = {
  wall: '#C9605A',
  floor: '#F2D3A8',
  accent: C.red,
  outdoors: 'air',
  // The square is laid out in straight coordinates and then tilted by `turned`. The things are not
  // tilted: their numbers are final picture positions. The fish can still share 500, -104 with the
  // fountain, because that point is only 6 units from the pivot and hardly moves.
  draw: ({ frame, floor: paving, accent }) => {
    // Ten rows of thirteen stones. They overhang the picture on the left and right, so the tilt
    // doesn't bare the corners.
    const stones = Array.from({ length: 130 }, (_, i) => {
      // Thirteen is also the divisor for the column below; both must agree, or stones pile up or
      // leave holes.
      const row = Math.floor(i / 13);
      // Pitches of 96 and 44 against stones of 90 by 38 leave joints of 6, and odd rows move half
      // a pitch. Stone 16 is row 1, column 3, so it lies at x 216, y -286.
      return roundRect(-120 + (i % 13) * 96 + (row % 2) * 48, -330 + row * 44, 90, 38, 7);
    }).join('');
    // Slot 5 stays empty and opens an alley from x 394 to 514. The offset of 2 for the lower row
    // keeps facing roofs from having equal colours: slot 0 takes index 0 above and index 2 below.
    const row = (y: number, h: number) =>
      Array.from({ length: 12 }, (_, i) =>
        i === 5 ? false : roofAbove(-170 + i * 114, y, 108, h, ROOFS[(i * 3 + (y > 0 ? 2 : 0)) % 8] ?? '#C9605A'),
      );
    // Moves the point 500, -110 to the origin, turns there and moves back, so both pairs of
    // numbers must stay opposites. Whatever has to line up with the paving must pass through here.
    const turned = (drawing: Drawing) => at(at(drawing, -500, 110), 500, -110, { turn: -7 });
    // Takes the centre before the tilt. The shadow comes first, offset by 10 and 12, so the crown
    // hides most of it; highlight and radius scale together.
    const crown = (x: number, y: number, r: number) =>
      turned(
        stack(
          fill(ellipse(x + 10, y + 12, r, r), INK, { opacity: 0.2 }),
          cel(ellipse(x, y, r, r), '#6CC95A', {
            shift: [-8, -9],
            inside: fill(ellipse(x - r * 0.3, y - r * 0.3, r * 0.3, r * 0.2), '#B9F0A0'),
          }),
        ),
      );
    // The darker fill shows through as the joints between stones. Roofs come after the stones
    // because the upper row ends at y -320 and hides the top 10 units of paving. In `things`, a
    // repeated name would replace the earlier entry, as the list becomes an object.
    return {
      back: [
        fill(path`M0,${-frame.up}h1000v${frame.up + frame.down}H0z`, shade(paving, 0.12)),
        framed(turned(stack(fill(stones, light(paving, 0.2)), row(-880, 560), row(110, 760))), 0, -500, WIDTH, 780),
        framed(
          turned(line(ellipse(500, -104, 130) + ellipse(500, -104, 176), light(paving, 0.6), 9, { opacity: 0.8 })),
          0,
          -500,
          WIDTH,
          780,
        ),
      ],
      furniture: {
        fountain: turned(
          stack(
            cel(ellipse(500, -104, 62, 62), '#B9BFD2'),
            cel(ellipse(500, -104, 46, 46), '#7FCBEF', { shift: [3, 4] }),
            cel(ellipse(500, -104, 15, 15), '#DDE2F0', { line: 4 }),
          ),
        ),
        tree1: crown(150, -250, 54),
        tree2: crown(860, -60, 60),
        tree3: crown(130, 40, 50),
        awning1: turned(awningAbove(280, -318, accent)),
        awning2: turned(awningAbove(690, -318, C.teal)),
        awning3: turned(awningAbove(320, 80, C.orange)),
        awning4: turned(awningAbove(720, 80, C.purple)),
      },
      things: Object.fromEntries(
        (
          [
            ['cat', 'cat', 70, 590, -410],
            ['laundry', 't-shirt', 54, 250, -420],
            ['plant', 'potted-plant', 66, 820, -400],
            ['chair', 'seat', 50, 420, 200],
            ['tv', 'satellite-antenna', 60, 120, -400],
            ['bird', 'dove', 46, 400, -240],
            ['bird2', 'dove', 42, 640, -230],
            ['ball', 'soccer-ball', 46, 270, -60],
            ['bicycle', 'bicycle', 90, 780, -190],
            ['bread', 'baguette-bread', 50, 690, 10],
            ['melon', 'watermelon', 50, 330, 10],
            ['hat', 'womans-hat', 50, 230, -150],
            ['pie', 'pie', 50, 900, 190],
            ['kite', 'kite', 76, 930, -260],
            ['coin', 'coin', 38, 560, 20],
            ['umbrella', 'beach-with-umbrella', 80, 600, 210],
            ['fish', 'fish', 46, 500, -104],
            ['turtle', 'turtle', 54, 420, 40],
            ['letter', 'envelope', 42, 620, -40],
          ] as const
        ).map(([name, icon, size, x, y]) => [name, hung(icon, size, x, y)]),
      ),
    };
  },
};

/**
 * The position is the upper left corner in untilted coordinates, so callers wrap the result in
 * `turned`.
 */
function awningAbove(x: number, y: number, colour: string): Drawing {
  // Bands start at 0, 48 and 96, which makes five equal bands of 24 across the 120, coloured at
  // both ends.
  const stripes = [0, 2, 4].map((i) => path`M${x + i * 24},${y}h24v44h-24z`).join('');
  // The shadow is a separate shape under the cloth, 8 to the right and 10 down, and has to come
  // first.
  return stack(
    fill(path`M${x + 8},${y + 10}h120v44h-120z`, INK, { opacity: 0.18 }),
    cel(roundRect(x, y, 120, 44, 4), '#FFF9EE', { inside: fill(stripes, colour) }),
  );
}
