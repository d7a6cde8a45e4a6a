/** The house from the yard after the fire drill: nine dark windows, and on each sill what was spilt in the hurry. */
import {
  aquarium,
  at,
  C,
  type CastName,
  card,
  cel,
  centred,
  clipTo,
  creature,
  type Drawing,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  ownScene,
  type PersonOptions,
  parapet,
  path,
  person,
  pictures,
  plaque,
  prop,
  roundRect,
  stack,
  tallMirror,
  words,
} from '../../../../kit/index.ts';
import { WINDOWS } from './windows.ts';

/** What they shout stands below. */
const shouting = (who: CastName) =>
  stack(
    head({ ...LOOKS[who], mood: 'doubt', face: { mouth: 'o' } }),
    line('M84,14l22,-12M88,34h26M84,54l22,12', C.red, 9),
  );
/**
 * Brings a drawing to a given height and keeps its proportions: one that is 80 high and wanted at
 * 56 is scaled by 0.7. It is centred first, so things of different origin are all placed by their
 * middle. A drawing without height can't be used.
 */
const sized = (thing: Drawing, height: number) => {
  const middle = centred(thing);
  return at(middle, 0, 0, { scale: height / middle.height });
};
/**
 * Keyed by window. 6 and 7 are absent because nothing was saved there, and so they get no picture
 * of a thing or a trace further down. The heights are repeated in `HEIGHTS` in scene.ts, which
 * stands the things on the sill by them; change both together.
 */
const THINGS: Readonly<Record<number, Drawing>> = {
  1: sized(prop('pot-of-food', 66), 56),
  2: sized(stack(cel(roundRect(-20, -26, 40, 52, 8), '#F7F5FF'), cel(ellipse(0, 0, 11), C.red, { line: 3.5 })), 54),
  3: sized(
    aquarium(58, [at(stack(fill(ellipse(0, 0, 7, 5), '#3D2436'), line('M6,0q8,-5 14,1', '#3D2436', 3)), -4, 2)]),
    54,
  ),
  4: sized(prop('alarm-clock', 58), 58),
  5: sized(tallMirror({}), 108),
  8: sized(plaque('租', 30, { width: 48, height: 60, colour: C.green }), 56),
  9: sized(prop('takeaway', 58), 60),
};
/**
 * The keys are the numbers of the windows, and the pictures of each window are made by walking
 * through this table.
 */
const WHO: Readonly<Record<number, CastName>> = {
  1: 'grandma',
  2: 'grandpa',
  3: 'chengGuo',
  4: 'xuKe',
  5: 'heManyi',
  6: 'ghost',
  7: 'thief',
  8: 'landlady',
  9: 'rider',
};

/** No two windows of this house are alike; the curtains are of the stuff that their people wear. */
function pane(i: number, isLit: boolean): Drawing {
  // The origin is the middle of the sill, with the window above it at negative y. An unknown
  // number gives a window of no size instead of an error.
  const { width: w, height: h, shape, cloth } = WINDOWS[i] ?? { width: 0, height: 0, shape: 'square', cloth: '' };
  // The outline of the pane, grown by `by` on each side: 0 is the glass itself, 11 the frame round
  // it.
  const outline = (by: number) => {
    const [x, top] = [w / 2 + by, -h - by];
    // The radius is half the width, so the top is a true half circle. Window 5 is 132 wide and 124
    // high: its sides end at -58, and the arc rises another 66 to -124.
    if (shape === 'arch') return path`M${-x},${by}V${top + x}A${x},${x} 0 0 1 ${x},${top + x}V${by}z`;
    // The shoulders lie 34 below the peak: for window 6, at -78 under a peak at -112.
    if (shape === 'gable') return path`M${-x},${by}V${top + 34}L0,${top}L${x},${top + 34}V${by}z`;
    return roundRect(-x, top, 2 * x, h + 2 * by, shape === 'soft' ? 26 : 5);
  };
  // `side` is -1 for the left and 1 for the right, and mirrors each x. The cloth starts 4 outside
  // the pane, so that clipping leaves no gap at the edge, and is drawn back towards the wall lower
  // down.
  const curtain = (side: number) =>
    cel(
      path`M${side * (w / 2 + 4)},${-h - 4}H${side * w * 0.2}Q${side * w * 0.22},${-h * 0.4} ${side * w * 0.4},${-h * 0.1}V6H${side * (w / 2 + 4)}z`,
      cloth,
      {
        line: 3,
      },
    );
  // Painted from back to front: frame, what is seen through the glass, the dark line over the
  // clipped edge, and the sill last. A dark window shows one curtain and a lit one both. Window 7
  // has neither curtains nor sill, as the rail of its own stands there.
  return stack(
    cel(outline(11), shape === 'soft' ? '#8FCFC4' : '#FFF6E3'),
    clipTo(
      stack(
        fill(outline(0), isLit ? '#FFE08A' : '#3A3768'),
        isLit && fill(ellipse(0, -h, w * 0.7, h * 0.8), '#FFF3C0'),
        i === 6 &&
          stack(
            cel(roundRect(-4, -h + 12, 60, h, 5), '#7C8FC9', { inside: line(path`M26,${-h}V10`, '#5E70AC', 5) }),
            !isLit && fill(path`M22,${-h + 16}h9v${h}h-9z`, '#DDE3FA'),
          ),
        i === 7 && !isLit && stack(line('M0,-210V-140', '#6A67A0', 5), fill(ellipse(0, -134, 13), '#6A67A0')),
        i === 7 && isLit && stack(line('M0,-230V-196', '#3D2436', 5), fill(ellipse(0, -190, 13), '#FFFFFF')),
        i !== 7 && curtain(-1),
        i !== 7 && isLit && curtain(1),
      ),
      outline(0),
    ),
    line(outline(0), '#3D2436', 4.5),
    i !== 7 && cel(roundRect(-w / 2 - 20, -2, w + 40, 17, 5), '#CDB9A6'),
  );
}

/** Somebody at a window, cut where the sill hides them. */
const neighbour = (who: CastName, scale: number, more: PersonOptions = {}) => {
  // `more` comes last and so wins over the usual look, even over the missing shadow.
  const look = { ...LOOKS[who], shadow: false, ...more };
  // How much of the figure disappears below the sill, before scaling; 96 instead of 186 leaves
  // more of this one to be seen.
  const cut = who === 'chengGuo' ? 96 : 186;
  // The figure is let down by `cut`, and what falls below 0 is clipped. Scaling comes last and
  // round the origin, so the cut edge stays on the sill at any size: at 0.66, the hidden 186
  // amount to about 123.
  return at(clipTo(at(person(look), 0, cut), 'M-400,-900H400V0H-400z'), 0, 0, { scale });
};
/**
 * Exceptions only; whoever isn't listed is drawn at 0.66.
 */
const SCALES: Readonly<Record<number, number>> = { 3: 0.74, 6: 0.56, 7: 0.85 };
/**
 * Which way to look and point: 1 is to the right, for windows left of the middle at 500, and -1 to
 * the left. Window 1 at 260 gives 1, window 9 at 740 gives -1.
 */
const toThief = (i: number) => ((WINDOWS[i]?.at[0] ?? 0) < 500 ? 1 : -1);
/**
 * The whole figure, not cut at a sill, for the card only.
 */
const holding = (who: CastName, hugs: Drawing | undefined, mood: PersonOptions['mood']) =>
  person({ ...LOOKS[who], shadow: false, pose: 'hug', hugs, mood });
/** Whoever has run out with one thing now misses it, and each takes that in his own way. */
const MOODS: Readonly<Record<number, PersonOptions>> = {
  1: { mood: 'shock' },
  2: { mood: 'angry' },
  3: { mood: 'laugh' },
  4: { mood: 'doubt' },
  5: { mood: 'cry' },
  6: { mood: 'scared' },
  8: { mood: 'angry' },
  9: { mood: 'shock' },
};
/** All that was saved, on him. */
const loaded = stack(
  neighbour('thief', 0.96, {
    mood: 'shock',
    armsDo: ['up', 'up'],
  }),
  at(THINGS[1] ?? stack(), 0, -232, { scale: 1.5 }),
);
/** It has run over the sill. */
const spilt = (colour: string, more: Drawing) =>
  stack(
    cel(
      'M-38,20H38Q42,40 30,42Q22,34 16,40Q16,66 6,66Q-4,64 -4,42Q-12,36 -18,44Q-20,56 -28,54Q-42,46 -38,20z',
      colour,
      { line: 4 },
    ),
    more,
  );
/**
 * The same strokes twice: the dark ones are 12 wide and the yellow ones 6, which leaves a rim of 3
 * on each side. Both paths have to be changed alike.
 */
const noodles = stack(
  line('M-14,14q-12,14 0,24t2,24M4,14q10,12 0,22t2,16M20,14q8,10 0,20', '#3D2436', 12),
  line('M-14,14q-12,14 0,24t2,24M4,14q10,12 0,22t2,16M20,14q8,10 0,20', '#FFE08A', 6),
);
/** What was carried out in a hurry has left something on the sill: that tells what stood there. Measured from the sill. */
const TRACES: Readonly<Record<number, Drawing>> = {
  // Soup and noodles hang from two sills; at this one the gas is still on.
  1: stack(
    at(spilt('#F2913A', fill(ellipse(-22, 32, 6, 4) + ellipse(20, 30, 6, 4), '#3F9A3A')), 0, 0),
    at(noodles, 2, 8, { scale: 0.72 }),
    cel(roundRect(-34, 13, 68, 11, 4), '#6A67A0', { line: 4 }),
    [-22, 0, 22].map((x) =>
      cel(
        path`M${x - 9},12Q${x - 15},0 ${x - 6},-9Q${x - 3},-14 ${x + 2},-24Q${x + 3},-12 ${x + 8},-7Q${x + 14},2 ${x + 9},12z`,
        '#FF7A2E',
        {
          line: 3.5,
          inside: fill(ellipse(x, 8, 5, 9), '#FFE35A'),
        },
      ),
    ),
  ),
  2: stack(
    // Two wires that lead to nothing any more.
    line('M-6,24Q-26,2 -14,-26M6,24Q26,4 14,-22', '#3D2436', 13),
    line('M-6,24Q-26,2 -14,-20', C.red, 7),
    line('M6,24Q26,4 14,-16', '#4FA8E0', 7),
    line('M-14,-20V-30M14,-16V-26', C.yellow, 6),
    cel(roundRect(-26, 12, 52, 22, 5), '#F7F5FF', { line: 4 }),
  ),
  3: spilt('#6FC4EA', stack(fill(ellipse(-20, 32, 8, 6), '#3D2436'), line('M-14,32q10,-6 18,2', '#3D2436', 4))),
  // One for each day that is left.
  4: stack(
    [-30, 0, 30].map((x) =>
      cel(ellipse(x, 26, 15), C.yellow, { line: 4, inside: line(path`M${x},20v12`, '#C98A1E', 4) }),
    ),
  ),
  // She liked what she saw.
  5: at(prop('kiss-mark', 46), 0, 30),
  // One stroke for each who owes her.
  8: stack(cel(roundRect(-40, -18, 80, 52, 5), '#FFFFFF', { line: 4 }), at(words('正正', 36, { colour: C.red }), 0, 9)),
  9: stack(spilt('#F2913A', fill(ellipse(-22, 32, 6, 4), '#3F9A3A')), at(noodles, 2, 4)),
};
/**
 * Moves a trace into place and enlarges it. Those of 2 and 8 are lifted by 16 instead of 4. A
 * window without a trace gives an empty drawing.
 */
const trace = (i: number) => at(TRACES[i] ?? stack(), -8, i === 2 || i === 8 ? -16 : -4, { scale: 1.22 });

/**
 * Seven rows of arcs, each 36 wide; odd rows are shifted by 18, half a tile. Row 1 starts at 78,
 * 74. All arcs are joined into one path.
 */
const tiles = Array.from({ length: 7 }, (_, y) =>
  Array.from({ length: 26 }, (_, x) => path`M${60 + x * 36 + (y % 2) * 18},${40 + y * 34}q18,20 36,0`).join(''),
).join('');
/**
 * Scattered without chance, so the wall is the same each time: brick 1 is at 323, 379, and brick 5
 * wraps round to 315, 287. The factors share no divisor with 700 and 480, so no two of the 42
 * coincide.
 */
const bricks = Array.from(
  { length: 42 },
  (_, i) => path`M${150 + ((i * 173) % 700)},${282 + ((i * 97) % 480)}h34`,
).join('');
/**
 * The order matters: the roof covers the upper edge of the wall, and the doorway lies on top of
 * the wall.
 */
const house = stack(
  fill('M0,-300H1000V800H0z', '#FFE0A0'),
  fill(ellipse(206, 112, 34), '#FF9A6A'),
  cel('M150,250L128,800H872L850,250z', '#B96F7C', { inside: line(bricks, '#A35C6B', 8) }),
  cel('M96,262L292,48H708L904,262z', '#5B5C94', { inside: line(tiles, '#4A4B80', 5) }),
  // The door stands open; everybody has run.
  cel(roundRect(424, 592, 152, 220, 6), '#FFF6E3'),
  fill('M438,606H562V800H438z', '#3A3768'),
  fill('M438,668H562V800H438z', '#57579A'),
);
/**
 * Exported as `drill`, while the name `banner` in the export belongs to the card.
 */
const banner = stack(
  line('M-104,-26L-118,-44M104,-26L118,-44', '#3D2436', 5),
  cel('M-108,-30Q0,-16 108,-30V30Q0,44 -108,30z', '#D8303F'),
  at(words('消防演习', 34, { colour: '#FFFFFF' }), 0, -6),
  at(words('只带一样', 22, { colour: '#FFE08A' }), 0, 22),
);
/**
 * Its origin is the lower end of the edge it hangs on, so the scene places it by that point.
 */
const door = stack(
  cel('M0,-190L58,-170V22L0,0z', '#4F8F7F', { inside: line('M14,-176V0M28,-172V6M42,-168V12', '#3A7264', 5) }),
  cel(ellipse(48, -74, 6), C.yellow, { line: 3 }),
);
/**
 * Covers window 7 until its person arrives; then it is hidden together with `drillman`.
 */
const vacant = plaque('空房', 32, { width: 112, colour: '#FFF6E3' });

/**
 * The names are what index.ts and scene.ts refer to, so renaming one here means renaming it there.
 */
export default pictures('f21292', {
  bg: ownScene(house),
  drill: banner,
  vacant,
  // He counts who is missing, and has saved something, too.
  drillman: creature(
    '消防员',
    at(
      clipTo(
        at(
          person({
            as: 'firefighter',
            mood: 'doubt',
            look: -1,
            shadow: false,
            pose: 'hug',
            hugs: prop('teddy-bear', 190, { y: 10 }),
          }),
          0,
          136,
        ),
        'M-400,-900H400V0H-400z',
      ),
      0,
      0,
      { scale: 0.74 },
    ),
  ),
  // Everybody looks at him, and so does the light.
  searchlight: {
    ...fill('M0,-200H1000V900H0z', '#1E1B45'),
    svg: `<path fill-rule="evenodd" fill="#1E1B45" opacity="0.44" d="M0,-200H1000V900H0z${ellipse(500, 440, 192, 188)}"/>`,
  },
  door,
  extinguisher: prop('fire-extinguisher', 84),
  rail: parapet({ width: 300, height: 50, colour: '#C9705A' }),
  ...Object.fromEntries(
    Object.entries(WHO).flatMap(([key, who]) => {
      // Keys come as strings, and as a string '1' + 10 would be '110' instead of 11.
      const i = Number(key);
      const thing = THINGS[i];
      const scale = SCALES[i] ?? 0.66;
      const side = toThief(i);
      // Pairs for one window, flattened into one object with the others. Things are numbered ten
      // above their window, as in `SAVED`; for 6 and 7 the last two pairs fall away.
      return [
        [i, shouting(who)],
        [`dark${i}`, pane(i, false)],
        [`lit${i}`, pane(i, true)],
        [`who${i}`, creature(who, neighbour(who, scale, { mood: i === 7 ? 'shy' : 'happy' }))],
        [
          `gives${i}`,
          creature(
            who,
            i === 7
              ? loaded
              : neighbour(who, scale, {
                  look: side,
                  turns: side > 0 ? 'right' : 'left',
                  ...MOODS[i],
                  armsDo: side > 0 ? [undefined, 'point'] : ['point', undefined],
                }),
          ),
        ],
        ...(thing ? [[i + 10, thing] as const, [`trace${i + 10}`, trace(i)] as const] : []),
      ];
    }),
  ),
  cat: creature('经理', stack(prop('cat', 74), prop('bowl-with-spoon', 34, { x: -34, y: 26 }))),
  banner: card.plain(
    '#F2A35C',
    [holding('heManyi', tallMirror({ width: 90, height: 200 }), 'smug'), 56, 244, { scale: 0.58 }],
    [holding('grandpa', at(THINGS[2] ?? stack(), 0, 0, { scale: 1.7 }), 'doubt'), 250, 244, { scale: 0.58 }],
    [holding('grandma', prop('pot-of-food', 150), 'scared'), 153, 266, { scale: 0.64 }],
    [prop('police-car-light', 36), 284, 22, { turn: 12 }],
  ),
});
