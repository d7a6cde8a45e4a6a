/** What stands on squares, platforms, school yards and fairs: plinths with statues, shelters, gates, rails, wheels. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  INK,
  light,
  line,
  path,
  rod,
  roundRect,
  shade,
  stack,
  WOOD,
  withTops,
  words,
} from '../../draw/index.ts';
import { tiledRoof } from '../buildings.ts';
import type { Leaf } from '../plans/plan.ts';
import { lampsBurn } from '../setting.ts';
import { luckySign } from '../weather.ts';
import { BRASS, glint } from './parts.ts';

/** A stone lion on its plinth, sitting; `flip` it for the other side of a gate. Origin at its foot. */
export function stoneLion({ size = 1, colour = '#B4B8CE', ball = true } = {}): Drawing {
  // The centres of nine curls: three mirrored at each side and three across the top. They are
  // painted before the face, which covers their inner parts and leaves a ring of mane.
  const curls = [
    [-46, -196],
    [-54, -164],
    [-44, -132],
    [46, -196],
    [54, -164],
    [44, -132],
    [-24, -222],
    [4, -230],
    [30, -220],
  ];
  // The lion is drawn at one fixed size and then scaled as a whole around 0,0, so its foot stays
  // on the ground at every `size`. New parts belong inside the stack, in unscaled numbers.
  return at(
    stack(
      groundShadow(170, 20),
      cel(roundRect(-78, -52, 156, 54, 6), shade(colour, 0.1)),
      cel(roundRect(-66, -64, 132, 16, 5), light(colour, 0.3)),
      cel('M-46,-62Q-60,-120 -34,-150H34Q60,-120 50,-62z', colour),
      cel('M-44,-62V-98q16,-12 26,0V-62zM14,-62V-98q16,-12 26,0V-62z', light(colour, 0.16), { line: 4 }),
      curls.map(([x = 0, y = 0]) =>
        cel(ellipse(x, y, 19), shade(colour, 0.08), {
          line: 4,
          inside: line(path`M${x - 7},${y}a7,7 0 1 1 8,7`, shade(colour, 0.4), 3.5),
        }),
      ),
      cel(ellipse(0, -168, 46, 42), light(colour, 0.16)),
      fill(ellipse(-17, -178, 11, 13) + ellipse(17, -178, 11, 13), '#FFFFFF'),
      fill(ellipse(-14, -176, 5.5, 7) + ellipse(20, -176, 5.5, 7), INK),
      cel(ellipse(0, -158, 13, 9), shade(colour, 0.3), { line: 3.5 }),
      line('M-22,-144Q0,-128 22,-144', INK, 5),
      ball && cel(ellipse(52, -76, 17), '#E9B84A', { line: 4 }),
    ),
    0,
    0,
    { scale: size },
  );
}

/** A plinth with a name; a statue (any drawing, on its foot) stands on it. Origin at its foot. */
export function monument(statue?: Drawing, { width: w = 150, height: h = 110, text = '' } = {}): Drawing {
  // The statue may have its origin anywhere, because it is placed by its box: the middle goes to x
  // 0 and the lower edge to -h - 10. The slab painted after it starts at -h - 14, so it covers the
  // lowest 4 units and the statue seems to stand in it.
  return stack(
    groundShadow(w * 1.2, 20),
    statue && at(statue, -(statue.x + statue.width / 2), -h - 10 - (statue.y + statue.height)),
    cel(path`M${-w * 0.42},-16V${-h}h${w * 0.84}V-16z`, '#C9C3D6'),
    cel(roundRect(-w / 2, -h - 14, w, 22, 5), '#DDD8E8'),
    cel(roundRect(-w * 0.56, -22, w * 1.12, 24, 5), '#B9B2CA'),
    text &&
      at(
        stack(
          cel(roundRect(-w * 0.32, -19, w * 0.64, 38, 4), BRASS, { line: 3.5 }),
          words(text, 24, { width: w * 0.56 }),
        ),
        0,
        -h * 0.55,
      ),
  );
}

/** A fountain with a basin to sit on; origin at its foot. */
export function fountain({ width: w = 300, colour = '#C3BCD2' } = {}): Drawing {
  // Two arcs falling to either side and a straight jet between them. The arcs end at -0.34 of the
  // width, just under the bowl's rim at -0.36, and the bowl is painted later and hides their ends.
  const jet = path`M0,${-w * 0.6}Q${-w * 0.16},${-w * 0.66} ${-w * 0.2},${-w * 0.34}M0,${-w * 0.6}Q${w * 0.16},${-w * 0.66} ${w * 0.2},${-w * 0.34}M0,${-w * 0.62}V${-w * 0.4}`;
  // The same jet is stroked twice, broad blue and then narrow and pale, which gives the water a
  // bright core. Jet and bowl grow with the width, but the basin's rim stays 70 above the ground.
  return stack(
    groundShadow(w * 1.08, 26),
    line(jet, '#8FD3F2', 15),
    line(jet, '#E6F8FF', 6),
    cel(path`M-16,-40L-10,${-w * 0.36}h20L16,-40z`, colour),
    cel(path`M${-w * 0.26},${-w * 0.36}Q0,${-w * 0.22} ${w * 0.26},${-w * 0.36}z`, light(colour, 0.2)),
    cel(path`M${-w / 2},-70Q${-w * 0.46},0 ${-w * 0.36},0H${w * 0.36}Q${w * 0.46},0 ${w / 2},-70z`, colour),
    cel(ellipse(0, -70, w / 2, w * 0.075), light(colour, 0.4)),
    fill(ellipse(0, -69, w * 0.44, w * 0.05), '#7FCBEF'),
  );
}

/** A shelter for those who wait: glass, a bench, a timetable. Origin at its foot. */
export function busShelter({ width: w = 460, height: h = 290, colour = C.teal as string, text = '9路' } = {}): Drawing {
  // The surface handed to `withTops` lies at -82, 4 below the upper edge of the bench's plank, and
  // is a little narrower than the plank. The glints are laid over the whole box and cut to the
  // glass by `inside`.
  return withTops(
    [[-w * 0.34, -82, w * 0.68]],
    groundShadow(w, 22),
    cel(path`M${-w / 2 + 20},-20V${-h + 10}h${w - 40}V-20z`, '#CFEFF8', { line: 4, inside: glint(-w / 2, -h, w, h) }),
    line(path`M${-w * 0.16},-20V${-h}M${w * 0.16},-20V${-h}`, colour, 7),
    cel(roundRect(-w / 2 + 10, -h, 16, h, 5), colour, { line: 4 }),
    cel(roundRect(w / 2 - 26, -h, 16, h, 5), colour, { line: 4 }),
    cel(path`M${-w / 2 - 20},${-h}Q0,${-h - 44} ${w / 2 + 20},${-h}v16H${-w / 2 - 20}z`, colour),
    cel(roundRect(-w * 0.36, -86, w * 0.72, 18, 7), WOOD.rail),
    rod(path`M${-w * 0.28},-68V0M${w * 0.28},-68V0`, '#8E9BB8', 5, { line: 4 }),
    at(
      stack(
        cel(roundRect(-46, -60, 92, 120, 7), lampsBurn() ? '#FFF3B0' : '#FFFFFF', { line: 4 }),
        at(words(text, 38, { width: 80, colour: colour }), 0, -32),
        line('M-30,0h60M-30,18h60M-30,36h36', '#9FA8C4', 5),
      ),
      w * 0.33,
      -h * 0.62,
    ),
  );
}

export interface GateOptions {
  width?: number;
  colour?: string;
  /**
   * Without it the arch is left out too, and only pillars and wings remain.
   */
  text?: string;
  leaf?: Leaf;
}

/** A wide gate of bars between two pillars, its name on an arch above. Origin at its foot. */
export function barGate({ width: w = 430, colour = '#5B7FD0', text = '', leaf = 'shut' }: GateOptions = {}): Drawing {
  // Where a wing hangs, measured from the middle. The pillar's inner edge is at w / 2 - 30, so the
  // wing begins 4 units behind it and no gap shows.
  const half = w / 2 - 26;
  // How wide each wing looks; a turned wing is simply drawn narrower. At the default width `half`
  // is 189: shut, the wings meet in the middle; ajar, they reach 136 and leave about 106 free;
  // open, they reach 38.
  const reach = { shut: half, ajar: half * 0.72, open: half * 0.2 }[leaf];
  const wing = (side: 1 | -1) => {
    // Each bar stands in the middle of one of seven equal slices. Shut at the default width a
    // slice is 27, so the last bar stands 13.5 from the middle and the spacing runs on evenly into
    // the other wing. In a narrower wing the seven bars crowd together.
    const bars = Array.from({ length: 7 }, (_, i) => path`M${side * (half - (reach * (i + 0.5)) / 7)},-6V-196`).join(
      '',
    );
    const rails = path`M${side * half},-16H${side * (half - reach)}M${side * half},-176H${side * (half - reach)}M${side * half},-96H${side * (half - reach)}`;
    return rod(bars + rails, colour, 7.5, { line: 4.25 });
  };
  // Each pillar brings its own shadow, so the ground in the passage between them stays clear.
  const pillar = (x: number) =>
    stack(
      at(groundShadow(90, 12), x, 0),
      cel(roundRect(x - 30, -250, 60, 252, 6), '#E9C9A8', {
        inside: line(path`M${x - 30},-200h60M${x - 30},-150h60M${x - 30},-100h60M${x - 30},-50h60`, '#C99F80', 4),
      }),
      cel(roundRect(x - 38, -266, 76, 22, 6), '#FFF3E0'),
    );
  // The wings come first so that the pillars cover their outer ends, and the arch comes last to
  // lie over the caps. The middle of its band runs from -321 to -365, which is why the name sits
  // at -342.
  return stack(
    wing(-1),
    wing(1),
    pillar(-w / 2),
    pillar(w / 2),
    text &&
      stack(
        cel(path`M${-w / 2 - 20},-262Q0,-380 ${w / 2 + 20},-262l0,-44Q0,-424 ${-w / 2 - 20},-306z`, colour),
        at(words(text, 38, { colour: '#FFFFFF', line: 4, ink: shade(colour, 0.5), width: w * 0.72 }), 0, -342),
      ),
  );
}

/** The red double door of a great house, with studs, rings and two picture guards (`guards`, any drawings). Origin at the foot of its steps. */
export function redGate({
  leaf = 'shut' as Leaf,
  text = '',
  guards = [] as readonly Drawing[],
  colour = '#D0413C',
} = {}): Drawing {
  // `foot` is the level the door stands on, 6 below the upper edge of the top step at -54. All
  // heights of the door are counted from it, so its upper edge is at -378.
  const [w, h, foot] = [330, 330, -48];
  // How far each wing's inner edge is from the middle. Half the doorway is 165, so an open wing is
  // only 57 wide.
  const gap = { shut: 0, ajar: 26, open: 108 }[leaf];
  const wing = (side: 1 | -1) => {
    // `a` is the inner edge and `b` the hinged one, both with the sign of their side. Whatever is
    // placed between them is mirrored without further care: ajar, the left wing runs from -26 to
    // -165.
    const [a, b] = [side * gap, (side * w) / 2];
    // Five rows of four, placed as shares of the wing's width, so they move closer together when
    // it narrows. On a shut right wing they stand at about 23, 63, 102 and 142.
    const studs = Array.from({ length: 20 }, (_, i) =>
      ellipse(a + (b - a) * (0.14 + (i % 4) * 0.24), foot - h + 36 + Math.floor(i / 4) * 62, 8),
    ).join('');
    // The first guard goes on the left wing, the second on the right. A wing without one gets the
    // lucky sign instead.
    const guard = guards[side < 0 ? 0 : 1];
    // The inner edge is lowered by a share of the gap, so a wing seems to swing toward the viewer:
    // open, its upper corner drops by about 17 and its lower one by about 11. Studs, ring and
    // guard are left out then, as the wing is too narrow for them.
    return stack(
      cel(path`M${a},${foot - h + gap * 0.16}L${b},${foot - h}V${foot}L${a},${foot + gap * 0.1}z`, colour, { line: 4 }),
      leaf !== 'open' && cel(studs, '#FFC84A', { line: 2.5, shift: [-2, -2] }),
      leaf !== 'open' &&
        stack(
          cel(ellipse(a + side * 26, foot - h * 0.44, 16), BRASS, { line: 3.5 }),
          rod(ellipse(a + side * 26, foot - h * 0.44 + 20, 15), BRASS, 4, { line: 2.5 }),
        ),
      leaf !== 'open' &&
        (guard
          ? at(guard, (a + b) / 2 - guard.x - guard.width / 2, foot - h * 0.56 - guard.y - guard.height / 2)
          : at(luckySign(54), (a + b) / 2, foot - h * 0.76)),
    );
  };
  // Painted from back to front: steps, frame, the room behind, and then the wings, so that the
  // room shows only through the gap. Each step is 44 narrower and 18 higher than the one below.
  return stack(
    [0, 1, 2].map((i) =>
      cel(roundRect(-230 + i * 22, -(i + 1) * 18, 460 - i * 44, 22, 4), light('#B9B4C8', i * 0.14), { shift: [0, -6] }),
    ),
    cel(roundRect(-w / 2 - 34, foot - h - 34, w + 68, h + 36, 5), '#8A3440'),
    cel(path`M${-w / 2},${foot - h}h${w}V${foot}h${-w}z`, lampsBurn() ? '#FFD98A' : '#4A3F6E', {
      line: 4,
      shift: [0, 0],
    }),
    wing(-1),
    wing(1),
    cel(roundRect(-w / 2 - 10, foot - 20, w + 20, 22, 4), '#8A3440', { line: 4 }),
    text &&
      at(
        stack(
          cel(roundRect(-90, -28, 180, 56, 6), '#2F3F7A', {
            inside: line(roundRect(-82, -20, 164, 40, 4), '#FFD95E', 3.5),
          }),
          words(text, 36, { colour: '#FFE08A', width: 150 }),
        ),
        0,
        foot - h - 10,
      ),
    at(tiledRoof(w + 150, 66, '#5F8F7A'), 0, foot - h - 40),
  );
}

/** A Ferris wheel; `riders` sit in its cabins, from the top clockwise. Origin at its foot. */
export function bigWheel({ size = 360, riders = [] as readonly Drawing[] } = {}): Drawing {
  const r = size / 2;
  // Keeps the lowest point of the rim 44 above the ground at every size; at 360 the hub is at
  // -224.
  const hub = -r - 44;
  // One cabin and one spoke for each colour. `spot` moves on by an eighth of a turn, so the list
  // must keep eight entries to fill the circle once.
  const colours = [C.red, C.yellow, C.teal, C.purple, C.orange, C.blue, C.pink, C.green];
  // Sine for x and minus cosine for y start at the top and go clockwise: 0 is the top, 2 the far
  // right, 4 the bottom.
  const spot = (i: number): [number, number] => [
    Math.sin((i * Math.PI) / 4) * r,
    hub - Math.cos((i * Math.PI) / 4) * r,
  ];
  const spokes = colours.map((_, i) => path`M0,${hub}L${spot(i)[0]},${spot(i)[1]}`).join('');
  return stack(
    groundShadow(size * 0.7, 20),
    rod(path`M0,${hub}L${-r * 0.5},0M0,${hub}L${r * 0.5},0`, '#8E86C0', 11, { line: 5 }),
    rod(spokes + ellipse(0, hub, r) + ellipse(0, hub, r * 0.8), lampsBurn() ? '#FFE08A' : '#FFF6E6', 4.5, {
      line: 3.25,
    }),
    cel(ellipse(0, hub, 18), C.yellow),
    colours.map((colour, i) => {
      const [x, y] = spot(i);
      // Missing riders leave their cabins empty, and those after the eighth are not drawn. A
      // rider's lower edge is put at y + 52, and the tub painted afterwards begins at y + 34, so
      // it hides the lowest 18 units.
      const rider = riders[i];
      return stack(
        cel(path`M${x - 28},${y + 4}h56v14h-56z`, '#FFF3D0', { line: 3.5 }),
        rider && at(rider, x - rider.x - rider.width / 2, y + 52 - rider.y - rider.height),
        line(path`M${x - 25},${y + 14}v22M${x + 25},${y + 14}v22`, INK, 4.5),
        cel(path`M${x - 30},${y + 34}h60q-4,30 -30,30t-30,-30z`, colour, { line: 4 }),
      );
    }),
  );
}

/** A round tent with flags, its entrance open or shut. Origin at its foot. */
export function circusTent({ width: w = 430, colour = C.red as string, leaf = 'ajar' as Leaf } = {}): Drawing {
  const h = w * 0.72;
  // Four bands, 38 wide at the top and 44 at the ground. The upper ends are drawn in to 0.9 of
  // their place, so the bands lean with the slanting wall, which also cuts them off.
  const stripes = [-0.42, -0.14, 0.14, 0.42]
    .map((t) => path`M${t * w * 0.9},${-h * 0.48}L${t * w + 20},0h-44L${t * w * 0.9 - 38},${-h * 0.48}z`)
    .join('');
  // The eaves reach 0.54 of the width to each side and hang slightly below the wall's upper edge,
  // so the roof covers that edge and the tip of the entrance.
  const roof = path`M${-w * 0.54},${-h * 0.46}Q${-w * 0.14},${-h * 0.62} 0,${-h}Q${w * 0.14},${-h * 0.62} ${w * 0.54},${-h * 0.46}z`;
  // Half the entrance's width at the ground, in fixed units that do not grow with the tent. Even
  // shut, a slit 8 wide remains.
  const door = { shut: 4, ajar: 40, open: 74 }[leaf];
  // The nine scallops come after the roof to cover its lower edge. Each is 0.1156 of the width and
  // they start at -0.52, so they end at 0.52; changing their number means changing that share too.
  return stack(
    groundShadow(w * 1.04, 22),
    cel(path`M${-w * 0.46},${-h * 0.48}H${w * 0.46}L${w / 2},0H${-w / 2}z`, '#FFF6E6', {
      inside: fill(stripes, colour),
    }),
    cel(path`M0,${-h * 0.46}L${-door},0H${door}z`, lampsBurn() ? '#FFD98A' : '#4A3468', { line: 4 }),
    cel(roof, colour, {
      inside: fill(
        path`M${-w * 0.3},${-h * 0.44}Q${-w * 0.08},${-h * 0.64} 0,${-h}Q${-w * 0.02},${-h * 0.64} ${-w * 0.1},${-h * 0.44}zM${w * 0.3},${-h * 0.44}Q${w * 0.08},${-h * 0.64} 0,${-h}Q${w * 0.02},${-h * 0.64} ${w * 0.1},${-h * 0.44}z`,
        '#FFF6E6',
      ),
    }),
    Array.from({ length: 9 }, (_, i) =>
      cel(
        path`M${-w * 0.52 + i * w * 0.1156},${-h * 0.46}h${w * 0.1156}q-${w * 0.0578},36 -${w * 0.1156},0z`,
        i % 2 ? '#FFF6E6' : C.yellow,
        { line: 3.5 },
      ),
    ),
    line(path`M0,${-h}v-40`, INK, 7),
    cel(path`M2,${-h - 42}l46,14l-46,14z`, C.yellow, { line: 3.5 }),
  );
}

/** A cage or enclosure with a door of its own and a sign; something may live in it. Origin at its foot. */
export function enclosure(
  inmate?: Drawing,
  {
    width: w = 280,
    height: h = 250,
    colour = '#8FCB6E',
    text = '',
    shape = 'round' as 'round' | 'square' | 'house',
    leaf = 'shut' as Leaf,
  } = {},
): Drawing {
  // Each outline stands on 0 and fits the same box. The chosen one is used twice below, to cut off
  // what is inside and as the frame painted over the cut edge.
  const arch = {
    round: path`M${-w / 2},0V${-h * 0.6}Q${-w / 2},${-h} 0,${-h}Q${w / 2},${-h} ${w / 2},${-h * 0.6}V0z`,
    square: roundRect(-w / 2, -h, w, h, 8),
    house: path`M${-w / 2},0V${-h * 0.68}L0,${-h}L${w / 2},${-h * 0.68}V0z`,
  }[shape];
  // Bars stand at every eighth of the width. Unless shut, the middle three are dropped, so ajar
  // and open look alike: at 280 the bars at -35, 0 and 35 go, leaving 140 free. They run to full
  // height, and the outline trims them.
  const bars = Array.from({ length: 7 }, (_, i) => path`M${-w / 2 + ((i + 1) * w) / 8},0V${-h}`).filter(
    (_, i) => leaf === 'shut' || i < 2 || i > 4,
  );
  // The inmate stands at -18, on the strip of ground that begins at -40, and the bars are painted
  // after it so that it is behind them. Being `inside`, an inmate that is too large is cut at the
  // outline.
  return stack(
    groundShadow(w, 20),
    cel(arch, light(colour, 0.5), {
      inside: stack(
        fill(path`M${-w},-40h${w * 2}v50h${-w * 2}z`, colour),
        inmate && at(inmate, -inmate.x - inmate.width / 2, -18 - inmate.y - inmate.height),
        rod(bars.join(''), '#C9D3E2', 5, { line: 3 }),
      ),
    }),
    rod(arch, '#9A6A50'),
    text &&
      at(stack(cel(roundRect(-58, -20, 116, 40, 7), '#FFF3D0', { line: 4 }), words(text, 26, { width: 104 })), 0, 4),
  );
}
