/** Other ways to look: down on a square, up out of a well, into a jaw, through a wet windscreen, over a shoulder into a mirror, into a hall with one guest, along four gates of the year. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  gradient,
  INK,
  light,
  line,
  mix,
  path,
  rod,
  roundRect,
  shade,
  stack,
} from '../../draw/index.ts';
import { shopHouse, tiledRoof } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { hill, skyline, tree } from '../outdoors.ts';
import { lampsBurn, setting } from '../setting.ts';
import { WIDTH, wall } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { hung, on, type Plan, strewn } from './plan.ts';
import { sky } from './shared.ts';

/** A tiled roof from above, its ridge in the middle. */
function roofAbove(x: number, y: number, w: number, h: number, colour: string): Drawing {
  // One line for each 20 of height, the first at `y + 20`: a roof 560 high gets 28 lines and the
  // last falls on its lower edge. They are joined into one path so that a single stroke draws them
  // all. A roof lower than 20 gets an empty path.
  const tiles = Array.from({ length: Math.floor(h / 20) }, (_, i) => path`M${x},${y + (i + 1) * 20}h${w}`).join('');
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
 * `row` below takes the remainder by 8, which is the length of this list; a colour added here is
 * not used until that number changes too. Stepping by 3 through 8 entries meets every colour once
 * before any comes back: 0, 3, 6, 1, 4, 7, 2, 5.
 */
const ROOFS = ['#C9605A', '#8A6E9E', '#6E7FA8', '#B5633F', '#5B9A9E', '#C98A5A', '#7A8FC9', '#A8607E'];

/** A small town square straight from above, turned a little: put people from `fromAbove` on the paving between x 150 and 850, y 200 and 560. */
const above: Plan = {
  wall: '#C9605A',
  floor: '#F2D3A8',
  accent: C.red,
  outdoors: 'air',
  // The ground, roofs, trees, awnings and fountain are laid out on a straight grid and then tilted
  // by `turned`, while the entries of `things` are put directly at their final place. The fish can
  // still use the fountain's own coordinates, (500, -104), because that point is only 6 from the
  // pivot and hardly moves.
  draw: ({ frame, floor: paving, accent }) => {
    // Ten rows of 13 stones, each 90 by 38 on a grid of 96 by 44, which leaves joints of 6. Odd
    // rows move 48 to the right, half a step, as in a brick wall: stone 14 is row 1, column 1, at
    // x -120 + 96 + 48 = 24 and y -286. The rows run past both sides of the picture so that no
    // bare corner shows once the paving is tilted.
    const stones = Array.from({ length: 130 }, (_, i) => {
      const row = Math.floor(i / 13);
      return roundRect(-120 + (i % 13) * 96 + (row % 2) * 48, -330 + row * 44, 90, 38, 7);
    }).join('');
    // Twelve roofs side by side with gaps of 6. The sixth place is left empty and makes a street
    // 120 wide, from 394 to 514. The row below the square, with `y` over 0, starts two colours
    // further on, so that roofs facing each other differ. The fallback colour is there for the
    // type only, since the remainder stays within 0 to 7.
    const row = (y: number, h: number) =>
      Array.from({ length: 12 }, (_, i) =>
        i === 5 ? false : roofAbove(-170 + i * 114, y, 108, h, ROOFS[(i * 3 + (y > 0 ? 2 : 0)) % 8] ?? '#C9605A'),
      );
    // Turns a drawing by 7 degrees against the clock about (500, -110). The inner `at` brings that
    // point to the origin, the outer one turns and moves it back, so the two pairs of numbers must
    // stay opposites. A point at (1000, -110) ends near (996, -171).
    const turned = (drawing: Drawing) => at(at(drawing, -500, 110), 500, -110, { turn: -7 });
    // A tree seen from above; its middle is given on the untilted grid, so (150, -250) appears
    // near (135, -206). The shadow has the same radius and is moved by 10 and 12, and it has to be
    // stacked first to lie under the leaves. The pale spot is a share of `r`, so it grows with the
    // tree.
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
    // The table of `things` holds key, icon, size, x and y. The keys must be unique, since
    // `Object.fromEntries` lets a later row replace an earlier one without a word; hence 'bird'
    // and 'bird2'. `as const` keeps each row a tuple, so that the size and the place are known to
    // be numbers when they are handed to `hung`.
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
 * `x` and `y` are the upper left corner of a cloth 120 by 44. The upper awnings start at -318,
 * right at the lower edge of the roofs, which is -880 + 560 = -320; the lower ones end at 80 + 44
 * = 124 and so lap over the roofs that begin at 110.
 */
function awningAbove(x: number, y: number, colour: string): Drawing {
  // Only the even bands are painted and the cloth shows between them: five bands of 24 fill the
  // 120, and the first and last are coloured. For `x` 280 the coloured ones start at 280, 328 and
  // 376.
  const stripes = [0, 2, 4].map((i) => path`M${x + i * 24},${y}h24v44h-24z`).join('');
  return stack(
    fill(path`M${x + 8},${y + 10}h120v44h-120z`, INK, { opacity: 0.18 }),
    cel(roundRect(x, y, 120, 44, 4), '#FFF9EE', { inside: fill(stripes, colour) }),
  );
}

/** Where the jaw's edges run: a share of the way gives a point and the direction there. */
function along(points: readonly [number, number][], t: number): [x: number, y: number, angle: number] {
  // Exactly three points count: start, control and end of a quadratic curve. Missing ones become
  // the origin and further ones are ignored, without an error.
  const [a = [0, 0], b = [0, 0], c = [0, 0]] = points;
  const s = 1 - t;
  // The three weights add up to 1, so t = 0 gives the start and t = 1 the end. Halfway along
  // `UPPER`, x is -10 + 280 + 220 = 490 and y is -87.5 - 165 - 15 = -267.5.
  const x = s * s * a[0] + 2 * s * t * b[0] + t * t * c[0];
  const y = s * s * a[1] + 2 * s * t * b[1] + t * t * c[1];
  // The derivative of the curve, which is its direction at that place. Halfway along `UPPER` it is
  // (920, 290).
  const [dx, dy] = [2 * s * (b[0] - a[0]) + 2 * t * (c[0] - b[0]), 2 * s * (b[1] - a[1]) + 2 * t * (c[1] - b[1])];
  // In degrees, as `turn` expects. Because y grows downwards, a positive angle means that the edge
  // is sinking to the right: (920, 290) gives about 17.5.
  return [x, y, (Math.atan2(dy, dx) * 180) / Math.PI];
}

/**
 * The middle point is a control point that pulls the curve but does not lie on it. The same
 * numbers are written again in the path `inside` of the jaw, and the teeth leave the edge of the
 * mouth if only one of the two is changed.
 */
const UPPER: [number, number][] = [
  [-40, -350],
  [560, -330],
  [880, -60],
];

/**
 * Listed from the left to the corner of the mouth, like `UPPER`, although `inside` draws this edge
 * the other way round. The order matters for the teeth: t has to grow towards the shared corner at
 * (880, -60), because their size falls with t.
 */
const LOWER: [number, number][] = [
  [-40, 210],
  [620, 260],
  [880, -60],
];

/** An open jaw larger than the picture: 'tooth1' to 'tooth6' above, 'tooth7' to 'tooth12' below; who stands on the tongue has feet at y 620. */
const jaw: Plan = {
  wall: '#7CBF5A',
  floor: '#E85A78',
  accent: '#FFF9E6',
  // The mouth is painted in `back`, and the tongue and teeth are furniture on top of it. The
  // tongue comes before the teeth, so they stand in front of it. In `things` the icon 'light-bulb'
  // is swapped for 'ph:lightbulb' while its key remains 'bulb'.
  draw: ({ frame, wall: skin, floor: mouth, accent }) => {
    // Sets one tooth on the edge of the jaw. Its outline is drawn hanging, with the root at the
    // origin and the tip at y 92, so that scaling and turning keep the root on the edge.
    const tooth = (points: [number, number][], t: number, down: boolean) => {
      const [x, y, angle] = along(points, t);
      // Teeth shrink towards the corner of the mouth: t = 0.1 gives 1.075 and t = 0.84 gives
      // 0.742.
      const size = 1.12 - t * 0.45;
      // A lower tooth is the same drawing turned by a further 180 degrees. Only 0.6 of the slope
      // is taken, so teeth lean less than the edge they stand on: halfway along `LOWER` the edge
      // has about -16.4 degrees and the turn is 180 - 9.8 = 170.2.
      return at(cel('M-32,-12Q-26,74 0,92Q26,74 32,-12Q0,-24 -32,-12z', accent, { shift: [-6, -4] }), x, y, {
        scale: size,
        turn: down ? angle * 0.6 : 180 + angle * 0.6,
      });
    };
    // Values of t on the curve, not distances, shared by both jaws. The keys of the lower teeth
    // start at `i + 7` because there are six places here; another place would make upper and lower
    // names collide.
    const places = [0.1, 0.25, 0.4, 0.55, 0.7, 0.84];
    // Both edges in one closed outline. The straight side that closes it lies at x -40, outside
    // the picture, so the mouth seems to run on to the left.
    const inside = 'M-40,-350Q560,-330 880,-60Q620,260 -40,210z';
    const spots = [
      [180, -430],
      [330, -410],
      [520, -380],
      [640, -440],
      [760, -330],
      [900, -200],
      [940, 60],
      [800, 160],
      [620, 230],
    ];
    // The spots come before the mouth in `back`, so the mouth would cover one that reached into
    // it. Two ever darker ovals near the corner give the throat its depth.
    return {
      back: [
        fill(path`M0,${-frame.up}h1000v${frame.up + frame.down}H0z`, skin),
        fill(spots.map(([x = 0, y = 0]) => ellipse(x, y, 17, 12)).join(''), shade(skin, 0.2)),
        fill(path`M0,246Q640,300 1000,120V${frame.down}H0z`, light(skin, 0.55)),
        cel(inside, mouth, {
          line: 7,
          shift: [0, 0],
          inside: stack(
            fill(ellipse(760, -60, 170, 150), shade(mouth, 0.4)),
            fill(ellipse(806, -60, 96, 86), shade(mouth, 0.65)),
          ),
        }),
      ],
      furniture: {
        tongue: cel('M-40,212Q80,90 330,96Q620,100 700,40Q740,100 620,170Q400,236 -40,212z', '#FF9BB0', {
          inside: line('M40,170Q300,130 600,110', '#E0708E', 6),
        }),
        ...Object.fromEntries(places.map((t, i) => [`tooth${i + 1}`, tooth(UPPER, t, true)])),
        ...Object.fromEntries(places.map((t, i) => [`tooth${i + 7}`, tooth(LOWER, t, false)])),
        eye: stack(
          cel(ellipse(850, -390, 84, 78), light(skin, 0.1)),
          cel(ellipse(854, -380, 56, 52), '#FFFFFF', { shift: [0, 0] }),
          fill(ellipse(838, -372, 21, 30), INK),
          fill(ellipse(830, -384, 7, 9), '#FFFFFF'),
          line('M780,-430Q850,-480 924,-420', INK, 9),
        ),
        tear: cel('M868,-318q22,34 0,48q-22,-14 0,-48z', '#8EDCFF', { line: 4 }),
        nostril: cel(ellipse(80, -444, 44, 24), shade(skin, 0.5), { line: 5 }),
      },
      things: Object.fromEntries(
        (
          [
            ['hat', 'top-hat', 84, 330, -180],
            ['racket', 'tennis', 80, 520, -170],
            ['bulb', 'light-bulb', 64, 690, 30],
            ['box', 'package', 70, 600, 70],
            ['key', 'old-key', 70, 470, 130],
            ['horn', 'postal-horn', 70, 260, 150],
            ['brush', 'toothbrush', 100, 120, 80],
            ['bird', 'bird', 54, 220, -440],
            ['fish', 'fish', 56, 380, 60],
            ['clock', 'alarm-clock', 60, 180, -160],
            ['shoe', 'running-shoe', 56, 60, 160],
          ] as const
        ).map(([name, icon, size, x, y]) => [name, hung(icon === 'light-bulb' ? 'ph:lightbulb' : icon, size, x, y)]),
      ),
    };
  },
};

/** Standing at the bottom of a well and looking up: heads of all things point to the sky at (500, 280) of a picture. */
const wellLook: Plan = {
  wall: '#5F6FA8',
  floor: '#4A5A8E',
  accent: '#5CB88A',
  draw: ({ frame, wall: stone, accent }) => {
    // The middle of the rings, the opening, the beam, the bucket and the glow. Nearly everything
    // below is measured from here; the two lotus leaves have fixed places of their own and would
    // not follow a change.
    const [cx, cy] = [500, -220];
    // Both 'night' and 'dark' put the pale disc and three dots into the opening; every other time
    // gets white ovals.
    const night = setting().time === 'night' || setting().time === 'dark';
    // Largest first, because each ring is a full disc and the next one covers its middle; in the
    // opposite order only the largest would be seen. Each radius is about 0.73 of the one before,
    // so the courses of stone seem to recede evenly.
    const radii = [1240, 900, 660, 486, 360, 266, 196];
    // Called as `radii.map(ring)`, so the parameters have to stay in the order value, index.
    const ring = (r: number, i: number) => {
      // The outer three rings are mixed towards the dark colour and the inner four towards the
      // pale one, more strongly the further the index is from 2.6. The outermost gets 2.6 * 0.17 =
      // 0.442 of the dark, ring 3 only 0.068 of the pale, and the innermost 0.578.
      const tone = mix(stone, i < 3 ? '#2B2357' : '#A9D9C9', Math.abs(i - 2.6) * 0.17);
      const joints = Array.from({ length: 14 }, (_, k) => {
        // Fourteen joints, a seventh of pi apart, make a full circle. Odd rings are turned by half
        // a step, so that the joints of neighbouring courses do not line up.
        const a = ((k + (i % 2) / 2) * Math.PI) / 7;
        // The inner end at 0.72 of the radius lies just inside the edge of the next ring, which
        // hides it, so no gap appears between joint and ring. For the last ring it is 141, next to
        // the opening's edge at 140.
        return path`M${cx + Math.cos(a) * r * 0.72},${cy + Math.sin(a) * r * 0.72}L${cx + Math.cos(a) * r},${cy + Math.sin(a) * r}`;
      }).join('');
      return stack(fill(ellipse(cx, cy, r), tone), line(joints + ellipse(cx, cy, r), shade(tone, 0.34), 6));
    };
    const hole = ellipse(cx, cy, 140);
    // Places a thing by angle and distance from the middle. The angle is in degrees from the right
    // and runs clockwise, since y grows downwards, so 90 is straight below. The spider at 232 and
    // 300 comes to about (315, -456).
    const toward = (thing: Drawing, angle: number, r: number) => {
      const a = (angle * Math.PI) / 180;
      return at(thing, cx + Math.cos(a) * r, cy + Math.sin(a) * r, { turn: angle - 90 + 180 });
    };
    // The rope belongs to the beam and starts at its lower edge, `cy - 52`. It ends at `cy + 120`,
    // below the bucket's upper edge at `cy + 106`, and the bucket comes after it to hide that end.
    // The rows of `things` hold an angle and a distance in their last two columns, not x and y.
    return {
      back: [
        fill(path`M0,${-frame.up}h1000v${frame.up + frame.down}H0z`, '#2B2357'),
        radii.map(ring),
        cel(hole, skyNow().high, {
          line: 8,
          shift: [0, 0],
          shade: skyNow().high,
          inside: night
            ? stack(
                fill(ellipse(cx + 34, cy + 20, 62), '#FFF1B8'),
                fill(
                  ellipse(cx - 60, cy - 50, 5) + ellipse(cx - 20, cy - 90, 4) + ellipse(cx - 90, cy + 10, 4),
                  '#FFFFFF',
                ),
              )
            : fill(ellipse(cx - 30, cy + 20, 60, 26) + ellipse(cx + 10, cy, 50, 28), '#FFFFFF'),
        }),
      ],
      furniture: {
        beam: stack(
          cel(roundRect(cx - 170, cy - 76, 340, 24, 10), '#C98A4E'),
          rod(path`M${cx},${cy - 52}V${cy + 120}`, '#F0D9A8', 5, { line: 2.5 }),
        ),
        bucket: stack(
          cel(ellipse(cx, cy + 190, 100, 84), '#B5713C'),
          line(ellipse(cx, cy + 190, 78, 64), '#7A4632', 6),
          fill(ellipse(cx, cy + 190, 70, 56), '#9A5F3C'),
        ),
        moss1: toward(cel(ellipse(0, 0, 80, 44), accent), 20, 470),
        moss2: toward(cel(ellipse(0, 0, 64, 36), accent), 160, 430),
        lily: at(F.lotusLeaf({ width: 190, flower: true }), 120, 230),
        lily2: at(F.lotusLeaf({ width: 150 }), 880, 246),
      },
      things: Object.fromEntries(
        (
          [
            ['snail', 'snail', 64, 190, 330],
            ['spider', 'spider', 56, 232, 300],
            ['web', 'spider-web', 110, 218, 430],
            ['bat', 'bat', 70, 318, 330],
            ['frog', 'frog', 76, 60, 420],
            ['coin', 'coin', 46, 110, 400],
            ['bottle', 'love-letter', 48, 84, 440],
            ['lantern', 'red-paper-lantern', 70, 350, 350],
            ['worm', 'worm', 56, 140, 360],
            ['mushroom', 'mushroom', 56, 8, 400],
            ['key', 'old-key', 50, 180, 450],
            ['cricket', 'cricket', 50, 40, 330],
            ['crab', 'crab', 54, 125, 450],
            ['sock', 'socks', 48, 205, 400],
            ['boot', 'hiking-boot', 54, 335, 440],
            ['flower', 'tulip', 56, 26, 320],
            ['ball', 'tennis', 42, 70, 350],
            ['fish', 'fish', 50, 98, 470],
            ['clock', 'alarm-clock', 50, 150, 470],
          ] as const
        ).map(([name, icon, size, angle, r]) => [name, toward(on(icon, size), angle, r)]),
      ),
      lights: [at(glow(260, '#C9D9FF'), cx, cy)],
    };
  },
};

/** From the driver's seat in the rain: only what the wiper has cleared is sharp. People and things stand behind the glass; the mirror takes `goods` as faces. */
const windscreen: Plan = {
  wall: '#FFB77A',
  floor: '#5B5A8E',
  accent: C.blue,
  draw: ({ frame, wall: paint, floor: dash, accent, goods }) => {
    // The glass begins at the top of the frame but no higher than 520 above the line. Both the box
    // around the glass and the rows of drops are measured from it: with 560 above, `top` is -520
    // and the box is 150 + 520 = 670 high.
    const top = -Math.min(frame.up, 520);
    const drops = Array.from({ length: 26 }, (_, i) => {
      // A scatter without chance, so every drawing of the scene has the same drops. Steps of 0.618
      // of the width, taken modulo 1, spread them evenly, while y walks by 83 within 560. Drop 1
      // has x 648 and, with `top` at -520, y -407.
      const [x, y] = [((i * 0.618 + 0.03) % 1) * 1000, top + 30 + ((i * 83) % 560)];
      // Keeps a drop only outside an ellipse around (500, 100) that follows the wiped area; its
      // height of 440 reaches -340, the top of that area. The 1.05 leaves a small margin. Drop 1
      // gives 0.12 + 1.33 = 1.45 and stays. A rejected drop becomes an empty string, which adds
      // nothing to the joined path.
      return (x - 500) ** 2 / 430 ** 2 + (y - 100) ** 2 / 440 ** 2 > 1.05
        ? path`M${x},${y - 26}v20` + ellipse(x, y, 9, 12)
        : '';
    }).join('');
    // The dim fill in `glass` runs round the wiped area instead of covering it, so the view inside
    // stays clear without a mask. The lower corners of that area, 60 and 940 at y 150, appear
    // again in the pale line along its edge, and the two need to agree. An empty `goods` puts two
    // stock faces into the mirror.
    return {
      back: [
        sky(frame),
        fill('M0,0h1000v300H0z', '#A9A6BF'),
        at(skyline(WIDTH, skyNow().town, 4, 1.4), 0, 10),
        at(shopHouse({ width: 250, height: 380, colour: paint, sign: '面', awning: C.red }), 190, 40),
        at(shopHouse({ width: 250, height: 330, colour: '#9FCBD9', sign: '伞', awning: accent }), 810, 40),
        at(tree({ size: 0.9 }), 500, 40),
        fill('M0,40h1000v30H0z', '#D9CFE2'),
      ],
      furniture: { lamp: at(F.bollard(), 380, 90), lamp2: at(F.bollard(), 620, 90) },
      things: strewn({
        dog: ['dog', 76, 300, 110],
        duck: ['duck', 60, 560, 120],
        umbrella: ['umbrella', 90, 700, 110],
        postbox: ['postbox', 90, 440, 60],
        bicycle: ['bicycle', 120, 760, 80],
        frog: ['frog', 46, 480, 130],
        cat: ['cat', 66, 240, -346],
        bird: ['bird', 40, 820, -300],
        puddle: ['droplet', 40, 640, 130],
        snail: ['snail', 40, 390, 134],
        bus: ['bus', 150, 120, 100],
      }),
      front: {
        glass: framed(
          stack(
            fill(path`M0,${-frame.up}H1000V150H940Q930,-330 500,-340Q70,-330 60,150H0z`, '#8088B8', { opacity: 0.62 }),
            line('M60,150Q70,-330 500,-340T940,150', '#E6F4FF', 6, { opacity: 0.8 }),
            line(drops, '#E6F4FF', 4, { opacity: 0.8 }),
            fill(drops, '#BFE3F7', { opacity: 0.7 }),
          ),
          0,
          top,
          WIDTH,
          150 - top,
        ),
        wiper: rod('M640,176L930,20', '#5B5470', 10, { line: 5 }),
        dashboard: framed(
          cel(path`M-20,170Q500,120 1020,170V${frame.down + 20}H-20z`, dash, {
            shift: [0, 10],
            shade: light(dash, 0.24),
          }),
          0,
          140,
          WIDTH,
          frame.down - 140,
        ),
        mirror: stack(
          line('M500,-500V-440', INK, 18),
          cel(roundRect(330, -462, 340, 120, 34), '#3A3560'),
          cel(roundRect(346, -448, 308, 92, 24), '#F2E3D0', {
            line: 4,
            inside: at(
              F.displayed(
                goods.length ? goods : ['smiling-cat-with-heart-eyes', 'dog'].map((name) => on(name, 60)),
                260,
                0,
              ),
              500,
              -362,
            ),
          }),
        ),
        wheel: rod('M150,300Q160,190 300,186T450,300', '#43405F', 27, { line: 5.5 }),
      },
      near: strewn({
        ticket: ['ticket', 54, 620, 236, -8],
        plant: ['potted-plant', 80, 880, 216],
        coffee: ['hot-beverage', 46, 540, 226],
        glasses: ['sunglasses', 56, 760, 228],
        phone: ['mobile-phone', 44, 700, 240],
        duckling: ['baby-chick', 44, 930, 160],
        map: ['world-map', 56, 80, 214],
        keyring: ['key', 42, 480, 246, 40],
      }),
    };
  },
};

/** A large mirror over a counter. Who is seen in it is put behind 'frame' (scale 0.6, feet at y 560); who sits before it, large and from behind, comes last (scale 1.4, feet at y 1100). */
const mirror: Plan = {
  wall: '#8FC9C4',
  pattern: 'stripe',
  floor: '#4FA39A',
  accent: '#F2C24E',
  draw: ({ frame, wall: colour, pattern, floor: cabinet, accent }) => {
    // One outline for the glass, the rim and the rim's highlight, so they cannot drift apart. It
    // reaches from 206 to 794 and from -430 to 60; the pale floor of the reflected room ends on
    // the same 794 and 60.
    const glass = roundRect(206, -430, 588, 490, 30);
    // Kept out of `back`, where the glass is, and used as furniture, which lets somebody be placed
    // between the glass and its rim.
    const rim = stack(rod(glass, accent, 29, { line: 5 }), line(glass, light(accent, 0.5), 6));
    // The patterned wall is asked for with `down: 0`, and a plain fill of the same colour
    // continues below the line, down behind the counter. The box of `frame` is the glass with 20
    // more to the left, right and below, and 24 above to make room for the five bulbs at y -434.
    // The pole is laid out with `strewn` under a passing key and taken out again, which lets it
    // stand ahead of the price in the order of `things`.
    return {
      back: [
        wall({ up: frame.up, down: 0 }, colour, pattern),
        fill(path`M0,0h1000V${frame.down}H0z`, colour),
        fill(glass, '#FCE6D2'),
        fill([250, 340, 430, 520, 610, 700].map((x) => path`M${x},-430h44v360h-44z`).join(''), '#FFF3E4'),
        fill('M206,-70H794V60H206z', '#D9C3D9'),
        at(F.clock({ size: 64 }), 600, -350),
        at(F.bench({ width: 200 }), 340, -24),
        line('M260,-330l90,-90M300,-310l110,-110', '#FFFFFF', 10, { opacity: 0.7 }),
      ],
      furniture: {
        frame: framed(
          stack(
            rim,
            [250, 375, 500, 625, 750].map((x) =>
              cel(ellipse(x, -434, 16), lampsBurn() ? '#FFF0A8' : '#FFFBE8', { line: 4 }),
            ),
          ),
          186,
          -454,
          628,
          534,
        ),
        counter: framed(
          stack(
            cel(path`M-20,84H1020V${frame.down + 20}H-20z`, cabinet, { shift: [0, 0] }),
            cel('M-20,70h1040v26H-20z', '#FFF6E3', { shift: [0, -8] }),
          ),
          0,
          66,
          WIDTH,
          frame.down - 66,
        ),
      },
      things: {
        pole: strewn({ p: ['barber-pole', 110, 96, -220] }).p as Drawing,
        price: at(F.poster('1厘米', { width: 120, height: 80, colour: C.orange }), 900, -260),
        ...strewn({
          soap: ['lotion-bottle', 84, 850, 66],
          coffee: ['hot-beverage', 60, 930, 68],
          scissors: ['scissors', 70, 130, 66, 30],
          razor: ['razor', 60, 60, 66],
          comb: ['hair-pick', 64, 190, 68],
          flower: ['tulip', 84, 770, 66],
          brush: ['paintbrush', 60, 700, 68, 60],
          phone: ['mobile-phone', 50, 260, 68],
          wig: ['yarn', 60, 90, 200],
          towel: ['roll-of-paper', 66, 170, 206],
          cat: ['cat', 84, 880, 214],
          magazine: ['newspaper', 64, 770, 222],
          dryer: ['water-pistol', 62, 250, 212],
          photo: ['framed-picture', 70, 900, -150],
          spider: ['spider', 46, 60, -380],
          sweets: ['candy', 44, 640, 70],
          hat: ['top-hat', 66, 660, 226],
          ball: ['mirror-ball', 64, 930, -400],
          bow: ['ribbon', 56, 340, 226],
          crown: ['crown', 56, 560, 228],
          fish: ['tropical-fish', 48, 450, 230],
          snail: ['snail', 42, 980, 236],
        }),
      },
      lights: [at(glow(430), 500, -300)],
    };
  },
};

/** An empty hall seen from the stage: 'row1' is the farthest of five rows, put people behind one; 'beam' falls on seat three, 'door' at the back is open. */
const hall: Plan = {
  wall: '#2F2560',
  floor: '#3A2A66',
  accent: '#A8344E',
  draw: ({ frame, wall: dark, floor: boards, accent, leaf }) => {
    const seats = (row: number) => {
      // From 0 for the farthest row to 1 for the nearest; size, height and colour all follow from
      // it, and dividing by 4 ties it to five rows.
      const near = row / 4;
      const size = 76 + near * 70;
      // Rows come down faster than by even steps, because `near` adds up to 40 on top of 62 a row:
      // the first is at -70, the middle one at 74 and the last at 218.
      const y = -70 + row * 62 + near * 40;
      // Far rows take half of the dark wall colour and the nearest only 0.18 of it, so the hall
      // sinks into darkness towards the back.
      const tone = mix(accent, dark, 0.5 - near * 0.32);
      // Enough seats to pass the right edge, with one to spare for the rows that are moved left.
      // Row 0 has steps of 82 and gets 13 + 1 = 14 seats; row 4 has steps of 152 and gets 8.
      const count = Math.ceil(1060 / (size + 6)) + 1;
      // Odd rows move left by half a seat, so that their backs show between those of the row in
      // front.
      const shift = (row % 2) * (size / 2);
      return framed(
        stack(
          Array.from({ length: count }, (_, i) => {
            // The middle of the seat, not its left edge: the first one of an even row is centred
            // on x 0 and half of it lies outside the picture.
            const x = i * (size + 6) - shift;
            return cel(
              path`M${x - size * 0.46},${y + size * 0.7}V${y - size * 0.2}Q${x - size * 0.44},${y - size * 0.62} ${x},${y - size * 0.62}Q${x + size * 0.44},${y - size * 0.62} ${x + size * 0.46},${y - size * 0.2}V${y + size * 0.7}z`,
              tone,
              { line: 4 },
            );
          }),
          fill(path`M0,${y + size * 0.5}h1000v${size * 0.3}H0z`, shade(tone, 0.4)),
        ),
        0,
        y - size * 0.66,
        WIDTH,
        size * 1.5,
      );
    };
    // Every answer but 'shut' counts as open, so a door that stands only a little open is lit too.
    // The result decides both the colour of the doorway and whether its glow is added to `lights`.
    const open = leaf('door', 'open') !== 'shut';
    // The rows are added from far to near, so each one overlaps the row behind it, and the keys
    // row1 to row5 follow that order. The panels on the wall skip the place around x 750, where
    // the door is. The beam widens from 80 at the top to 220 at the bottom and belongs to `front`,
    // so it falls over the seats and over whoever sits there.
    return {
      back: [
        fill(path`M0,${-frame.up}h1000v${frame.up + frame.down}H0z`, gradient([dark, mix(dark, accent, 0.22)])),
        fill([120, 330, 540, 940].map((x) => path`M${x},-420h60v300h-60z`).join(''), light(dark, 0.06)),
        fill(path`M0,-120H1000V${frame.down}H0z`, shade(dark, 0.2)),
      ],
      furniture: {
        door: cel('M760,-130V-300H880V-130z', open ? '#FFE7A0' : '#5B3F70', { line: 5, shift: [0, 0] }),
        ...Object.fromEntries([0, 1, 2, 3, 4].map((row) => [`row${row + 1}`, seats(row)])),
      },
      things: Object.fromEntries(
        Object.entries(
          strewn({
            exit: ['bat', 60, 200, -300],
            ghost: ['ghost', 66, 90, -90],
            popcorn: ['popcorn', 60, 300, -20],
            teddy: ['teddy-bear', 66, 640, 40],
            hat: ['top-hat', 70, 170, 100],
            coat: ['coat', 76, 860, 60],
            sleeper: ['cat', 70, 480, -34],
            umbrella: ['umbrella', 76, 760, -30],
            ticket: ['ticket', 50, 420, 246],
            drink: ['cup-with-straw', 54, 560, 120],
            glasses: ['glasses', 50, 700, 130],
            shoe: ['high-heeled-shoe', 50, 320, 246],
            phone: ['mobile-phone', 46, 250, 20],
            owl: ['owl', 56, 930, -40],
            mouse: ['mouse', 46, 620, 248],
            moth: ['butterfly', 44, 380, -200],
            bouquet: ['bouquet', 66, 80, 236],
            rabbit: ['rabbit', 66, 930, 236],
            snail: ['snail', 42, 780, 248],
          }),
        ),
      ),
      front: {
        beam: framed(fill('M560,-500H640L470,250H250z', '#FFF3C4', { opacity: 0.3 }), 250, -500, 390, 750),
        stage: framed(
          cel(path`M-20,244H1020V${frame.down + 30}H-20z`, boards, { shift: [0, 9], shade: light(boards, 0.3) }),
          0,
          238,
          WIDTH,
          frame.down - 238,
        ),
      },
      lights: [open && at(glow(150), 820, -210)],
    };
  },
};

/**
 * The order gives the gates their numbers, and the length decides how many there are. `land`
 * colours the hill inside the gate and `ground` the strip before it. A fifth season would also
 * need another pillar, since the pillars' places are written out by hand.
 */
const SEASONS = [
  { sky: '#BFE9F7', ground: '#8FD07A', crown: '#F9B4CB', wall: '#E88FA6', land: '#8FD07A' },
  { sky: '#7FD3FF', ground: '#6CC95A', crown: '#4FB85C', wall: '#4FA98A', land: '#8FD07A' },
  { sky: '#FFE0A8', ground: '#E3A24E', crown: '#F28A3C', wall: '#D9744E', land: '#E9BE6A' },
  { sky: '#C9D6F5', ground: '#F4F7FF', crown: '#DDE6FA', wall: '#7F92CC', land: '#FFFFFF' },
] as const;

/** Four round gates, spring to winter, made to be panned: two are seen whole at first. 'gate1' to 'gate4'; things in a gate are put behind 'rims'. */
const gates: Plan = {
  wall: '#C9465A',
  floor: '#8FD07A',
  accent: '#FFF6E3',
  outdoors: 'air',
  draw: ({ frame, accent }) => {
    // The middle of a gate: 70, 356, 642 and 928. The step of 286 is also the width of each wall
    // panel and roof, and the pillars at 213, 499 and 785 stand halfway between neighbours, for
    // instance 70 + 143. The step cannot change alone.
    const x = (i: number) => 70 + i * 286;
    // Used for the view in the gate and for its rim, so the rim always sits on the edge of the
    // picture inside. With a radius of 122 neighbouring circles are 42 apart.
    const round = (i: number) => ellipse(x(i), -130, 122);
    // The strips of ground have curved sides that fit into each other: even ones are pinched and
    // odd ones bulge by the same amount, so at x 213 both neighbours bow 15 to the left and no gap
    // opens. In the `fixed` callback `sky` is a colour of the season and hides the imported
    // function. Views are `fixed` and rims are furniture, which leaves room between them for
    // things. The cat and the bird sit at -446, the ridge of the roofs: -386 - 60.
    return {
      back: [
        fill(path`M0,${-frame.up}h1000v${frame.up + 20}H0z`, '#31407E'),
        fill('M80,-470a5,5 0 1 0 .1,0zM420,-480a5,5 0 1 0 .1,0zM760,-470a5,5 0 1 0 .1,0z', '#FFFFFF'),
        SEASONS.map(({ wall: colour, ground }, i) =>
          stack(
            fill(path`M${x(i) - 143},-390h286V8h-286z`, colour),
            fill(
              path`M${x(i) - 143},0h286q${i % 2 ? 30 : -30},${frame.down / 2} 0,${frame.down}h-286q${i % 2 ? -30 : 30},${-frame.down / 2} 0,${-frame.down}z`,
              ground,
            ),
          ),
        ),
      ],
      fixed: Object.fromEntries(
        SEASONS.map(({ sky, land, crown }, i) => [
          `gate${i + 1}`,
          cel(round(i), sky, {
            shift: [0, 0],
            inside: stack(
              hill(
                [
                  [x(i) - 140, -60],
                  [x(i), -100],
                  [x(i) + 140, -50],
                ],
                20,
                land,
              ),
              at(tree({ size: 0.62, colour: crown }), x(i) - 36, -40),
            ),
          }),
        ]),
      ),
      furniture: {
        rims: framed(
          stack(
            SEASONS.map((_, i) => rod(round(i), accent, 20)),
            [213, 499, 785].map((px) => cel(path`M${px - 13},-390h26V6h-26z`, '#C9465A', { line: 4 })),
          ),
          0,
          -400,
          WIDTH,
          410,
        ),
        roofs: framed(
          stack(SEASONS.map(({ wall: colour }, i) => at(tiledRoof(286, 60, shade(colour, 0.16)), x(i), -386))),
          0,
          -470,
          WIDTH,
          96,
        ),
      },
      things: strewn({
        chick: ['baby-chick', 50, 110, -44],
        kite: ['kite', 66, 60, 130],
        blossom: ['cherry-blossom', 42, 130, 190],
        lotus: ['lotus', 56, 400, -40],
        frog: ['frog', 48, 330, 90],
        melon: ['watermelon', 56, 410, 150],
        fan: ['folding-hand-fan', 54, 290, 200],
        icecream: ['soft-ice-cream', 50, 460, 210],
        rice: ['sheaf-of-rice', 70, 690, -36],
        leaf: ['maple-leaf', 50, 610, 130],
        leaf2: ['fallen-leaf', 44, 700, 210],
        moonCake: ['moon-cake', 50, 560, 210],
        crab: ['crab', 50, 740, 110],
        snowman: ['snowman', 84, 960, -36],
        sled: ['sled', 84, 890, 130],
        mitten: ['gloves', 50, 960, 200],
        scarf: ['scarf', 56, 840, 216],
        suitcase: ['luggage', 80, 960, 110],
        cat: ['black-cat', 66, 500, -446],
        bird: ['bird', 42, 240, -446],
        butterfly: ['butterfly', 44, 200, 90],
        snail: ['snail', 40, 230, 236],
      }),
    };
  },
};

/**
 * The keys are the public names and need not match the constants, as `wellLook` shows, which is
 * known outside as 'look.well'.
 */
export default {
  'look.above': above,
  'look.well': wellLook,
  'look.jaw': jaw,
  'look.windscreen': windscreen,
  'look.mirror': mirror,
  'look.hall': hall,
  'look.gates': gates,
};
