/** A long ink painting, from spring to the end of the year; whoever lives in it has kept some colour. */
import {
  at,
  cel,
  creature,
  type Drawing,
  dyed,
  ellipse,
  fill,
  framed,
  gradient,
  guest,
  INK,
  line,
  type PersonOptions,
  path,
  person,
  pictures,
  poster,
  prop,
  rod,
  roundRect,
  small,
  stack,
  words,
} from '../../../../kit/index.ts';
import { type Block, LAND } from './land.ts';
import { bedroom, blanket, PAPER, painter, range } from './painterPictures.ts';

/**
 * The dark ink of what belongs to the scroll itself: cliff edges, branches, pine trunks, birds,
 * the verse and the puddles under those who step out. The donkey and his rider's board are not
 * outlined with it, so they stand apart from the landscape.
 */
const BRUSH = '#35313D';
/**
 * The red of the stamp under a poem and on the goal, and of the sun on the second page. It also
 * stands behind ?? in the stacks of who4, where it satisfies the type checker: those loops run
 * over four and three entries of lists just as long, so the fallback is not reached there.
 */
const SEAL = '#D8402F';

/** Softly uneven, as a wet brush is. */
const wobble = (i: number, by: number) => Math.round(Math.sin(i * 2.3) * by + Math.sin(i * 5.1) * by * 0.4);

/** A far mountain that fades into mist at its foot. */
const mountain = (x: number, foot: number, width: number, height: number, ink = 0.5): Drawing => {
  // x is the middle and foot the baseline. The left shoulder reaches 0.86 of the height and the
  // right one 0.74, so the outline is lopsided. The control point at 1.1 pulls the curve up
  // without being touched: the summit comes to about 0.96 of the height. On the fifth page, foot
  // 90 and height 420 put it near y -312, not at -330.
  const shape = path`M${x - width / 2},${foot}Q${x - width * 0.22},${foot - height * 0.5} ${x - width * 0.12},${foot - height * 0.86}Q${x},${foot - height * 1.1} ${x + width * 0.12},${foot - height * 0.74}Q${x + width * 0.26},${foot - height * 0.34} ${x + width / 2},${foot}z`;
  // The ink thins from the full value to half and then to nothing at the foot, which is why no
  // hard baseline shows; 0.5 gives 0.5, 0.25 and 0. The three creases begin at 0.84, 0.72 and 0.6
  // of the height, each further right, so they follow the right-hand slope down.
  return stack(
    fill(
      shape,
      gradient([
        ['#5E6474', ink],
        ['#7D8594', ink * 0.5],
        ['#A9B0B8', 0],
      ]),
    ),
    [0.1, 0.16, 0.23].map((dx, i) =>
      line(
        path`M${x + width * (dx - 0.12)},${foot - height * (0.84 - i * 0.12)}q${width * 0.05},${height * 0.12} ${width * 0.03},${height * (0.24 + i * 0.06)}`,
        '#5E6474',
        5,
        { opacity: ink * 0.5 },
      ),
    ),
  );
};

/** A cliff: a broad stroke for its surface, dry ones for its sides, and mist below. */
const cliff = ([left, right, top]: Block): Drawing => {
  // LAND measures upwards and a drawing measures downwards, hence the sign. The cliff on the
  // banner has its top at -146, so its surface is drawn at y 146, exactly where the donkey beside
  // it is placed. Without the flip, high ground would be painted low and would no longer match the
  // solid ground in scene.ts.
  const y = -top;
  // Nine points, an eighth of the width apart; for a block from -40 to 176 that is one in 27
  // units. Adding left to the seed gives blocks with different left edges different unevenness.
  // Math.abs keeps each point 3 to 6 units below the surface, so the thick line drawn through them
  // does not rise over the height on which things stand. The text has no leading M, which is added
  // where the line is drawn.
  const edge = Array.from({ length: 9 }, (_, i) => {
    const x = left + ((right - left) * i) / 8;
    return `${x},${y + 3 + Math.abs(wobble(i + left, 2))}`;
  }).join('L');
  // way is -1 for the left side and 1 for the right, and mirrors the strokes so that the dry ones
  // step inwards: 16, 31, 46 and 61 units from the edge, each lower, shorter and thinner. A side
  // at 500 or beyond meets the border of the page, where the ground runs on, so it yields false
  // instead of strokes.
  const side = (x: number, way: number) =>
    Math.abs(x) < 500 && [
      line(path`M${x},${y + 4}q${way * -14},90 ${way * 4},170t${way * -10},170`, BRUSH, 9, { opacity: 0.85 }),
      [0, 1, 2, 3].map((i) =>
        line(
          path`M${x - way * (16 + i * 15)},${y + 34 + i * 26}q${way * 10},36 ${way * -6},${76 - i * 8}`,
          BRUSH,
          6 - i,
          {
            opacity: 0.5,
          },
        ),
      ),
    ];
  // Painted from back to front: the body, its texture, the sides, the surface line and last the
  // grass, whose roots sit on that line. The body ends 480 below the surface in fully transparent
  // paper colour, so its lower border stays invisible. The numbers of strokes follow the width: a
  // block 216 wide gets 4 strokes of texture and 6 tufts.
  return stack(
    fill(
      path`M${left},${y}L${right},${y}L${right},${y + 480}L${left},${y + 480}z`,
      gradient([
        ['#77757F', 1],
        ['#A6A3A6', 0.85],
        ['#D9D0C0', 0.35],
        [PAPER, 0],
      ]),
    ),
    Array.from({ length: Math.round((right - left) / 56) }, (_, i) =>
      line(
        path`M${left + 30 + i * 56},${y + 26 + Math.abs(wobble(i, 12))}q12,16 4,${30 + (i % 3) * 12}`,
        BRUSH,
        4 + (i % 2) * 2,
        { opacity: 0.32 },
      ),
    ),
    side(left, -1),
    side(right, 1),
    line(`M${edge}`, BRUSH, 10),
    Array.from({ length: Math.round((right - left) / 34) }, (_, i) =>
      line(path`M${left + 16 + i * 34},${y}q-3,-12 -8,-17m8,17q2,-12 7,-${14 + (i % 3) * 4}`, BRUSH, 2.6, {
        opacity: 0.75,
      }),
    ),
  );
};
/**
 * An oval of paper colour, nearly solid in the middle and clear at the rim. width is the distance
 * from the middle to one end, not from end to end: mist(0, 110, 560) reaches past both borders of
 * a page 1000 wide, and about 90 up and down. It covers whatever comes earlier in the same list,
 * so its place in that list matters.
 */
const mist = (x: number, y: number, width: number) =>
  fill(
    ellipse(x, y, width, width * 0.16),
    gradient(
      [
        [PAPER, 0.95],
        [PAPER, 0],
      ],
      { way: 'out' },
    ),
  );

/** A branch with blossoms or leaves of one colour. */
const branch = (x: number, y: number, colour: string, way = 1, count = 22): Drawing =>
  stack(
    line(path`M${x},${y}q${way * 60},-40 ${way * 120},-30t${way * 120},20`, BRUSH, 11),
    line(path`M${x + way * 90},${y - 32}q${way * 30},-50 ${way * 80},-60`, BRUSH, 7),
    line(path`M${x + way * 150},${y - 22}q${way * 20},40 ${way * 60},52`, BRUSH, 5),
    Array.from({ length: count }, (_, i) =>
      fill(
        ellipse(x + way * (50 + ((i * 53) % 200)), y - 34 + wobble(i, 34), 8 + (i % 3) * 3, 7 + (i % 2) * 3),
        colour,
        { opacity: 0.65 + (i % 3) * 0.15 },
      ),
    ),
  );
/**
 * The root lies on the origin before at() moves and scales the tree, so x and y stay the foot of
 * the trunk at any size. The trunk is 200 tall and the highest pad of needles sits at -214, just
 * over its tip. The spacing of the nine needles follows the half-width: for 62 they run from -52
 * to about 61, which fills the pad without a separate list for each. The zeros in the pattern are
 * there for the types, as each row has three numbers.
 */
const pine = (x: number, y: number, size = 1): Drawing =>
  at(
    stack(
      line('M0,0q-14,-60 4,-110t-6,-90', BRUSH, 13),
      [
        [-52, -96, 62],
        [40, -130, 58],
        [-26, -176, 60],
        [20, -214, 48],
      ].map(([dx = 0, dy = 0, w = 0]) =>
        stack(
          fill(ellipse(dx, dy, w, 17), '#4D5B57', { opacity: 0.8 }),
          Array.from({ length: 9 }, (_, i) =>
            line(path`M${dx - w + 10 + i * (w / 4.4)},${dy + 8}v-22`, BRUSH, 3, { opacity: 0.7 }),
          ),
        ),
      ),
    ),
    x,
    y,
    { scale: size },
  );
/**
 * Returns a plain list of four strokes, 44 apart and each shifted up or down by the wobble. The
 * lists given to page hold finished drawings, so callers wrap the result in stack first.
 */
const birds = (x: number, y: number) =>
  [0, 1, 2, 3].map((i) =>
    line(path`M${x + i * 44},${y + wobble(i, 16)}q10,-14 16,0q8,-14 18,-2`, BRUSH, 4, { opacity: 0.7 }),
  );
/**
 * Written from top to bottom, one character every 36 units, with the stamp below the last. Four
 * characters stand at 0, 36, 72 and 108, and the stamp begins at 136. The spread counts whole
 * characters while length counts UTF-16 units, so the stamp sits right under the text as long as
 * each character takes a single unit.
 */
const poem = (text: string, x: number, y: number) =>
  stack(
    [...text].map((one, i) => at(words(one, 30, { colour: BRUSH }), x, y + i * 36)),
    fill(roundRect(x - 13, y + text.length * 36 - 8, 26, 26, 5), SEAL, { opacity: 0.85 }),
  );

/** A whole screen of the scroll, around its middle. */
const page = (scene: number, behind: Drawing[], before: Drawing[] = []): Drawing =>
  framed(stack(behind, (LAND[scene] ?? []).slice(0, scene === 4 ? 1 : 3).map(cliff), before), -500, -480, 1000, 1100);

/** Somebody on a board with wheels; the origin lies between them. */
const rider = (...who: Drawing[]): Drawing => stack(who, cel(roundRect(-64, -22, 128, 13, 6), '#A8673A'));
/**
 * The person is drawn at full size and shrunk afterwards, so hand positions and the sizes of held
 * things are given in full-size units. look is spread last and could bring the shadow back; no
 * shadow is wanted here because the feet stand on a board and not on the ground.
 */
const tiny = (look: PersonOptions) => small(person({ shadow: false, ...look }), 0.3);
/**
 * Kept apart from the board so that each wheel can turn by itself; the crossed spokes are what
 * makes the turning visible. The origin is the hub, as it has to be for a picture that spins in
 * place. The radius of 19 plus the outline comes close to the circle of 22 that rolls in scene.ts.
 */
const wheel = stack(
  cel(ellipse(0, 0, 19), '#C98A4E'),
  line('M-14,0H14M0,-14V14', '#7A4632', 4),
  fill(ellipse(0, 0, 5), '#43304A'),
);
/**
 * The string starts 44 above the origin and its end disappears behind the box, which is drawn
 * after it. Hung at y -12, as on the carrying pole, the string begins at -12 - 44 = -56, the
 * height of the pole; if one of these moves, the others have to follow.
 */
const bundle = (colour: string) => stack(line('M0,-44V-16', '#43304A', 3), cel(roundRect(-17, -20, 34, 24, 4), colour));

/** Grey, long ears, four feet on the ground; looks to the left. */
const donkey = stack(
  [-20, 30].map((x) => stack(line(path`M${x},-40V-4`, INK, 14), line(path`M${x},-40V-6`, '#85818F', 7))),
  line('M46,-70Q64,-60 58,-36', INK, 9),
  line('M46,-70Q64,-60 58,-40', '#85818F', 4),
  cel('M-34,-60Q-36,-84 -8,-84H34Q50,-82 48,-58Q46,-34 20,-34H-12Q-32,-36 -34,-60z', '#A9A5B2', { line: 5 }),
  [-8, 40].map((x) => stack(line(path`M${x},-40V-2`, INK, 15), line(path`M${x},-42V-6`, '#A9A5B2', 8))),
  cel('M-34,-56Q-44,-84 -44,-100L-20,-106Q-10,-90 -6,-72z', '#A9A5B2', { line: 5 }),
  [-14, 0].map((x) =>
    cel(
      path`M${-30 + x},-112Q${-42 + x},-152 ${-30 + x},-158Q${-18 + x},-154 ${-18 + x},-112z`,
      x ? '#85818F' : '#A9A5B2',
      { line: 5 },
    ),
  ),
  cel('M-20,-116Q-44,-126 -60,-110L-80,-90Q-88,-76 -72,-72Q-52,-74 -36,-86L-18,-96z', '#A9A5B2', {
    line: 5,
    inside: fill(ellipse(-80, -78, 17, 15), '#F1EAE0'),
  }),
  fill([ellipse(-48, -102, 4.5), ellipse(-77, -82, 2.5)].join(''), INK),
  line('M-18,-118L2,-80', '#5E5A68', 7),
);
/**
 * Shared by the driver, the first traveller and the banner. Each of them spreads these options
 * first and sets look to 1 afterwards, so he faces right there; with the spread placed last, he
 * would turn to the left again.
 */
const donkeyMan: PersonOptions = {
  outfit: 'tang',
  colour: '#5F7FA0',
  legs: '#4A4763',
  wears: ['bambooHat'],
  mood: 'doubt',
  look: -1,
};

/**
 * Used for the cook and for the fifth traveller. The shadow is switched off here because the cook
 * goes straight to person, without tiny to do it, and stands in a puddle of ink instead.
 */
const oldLady: PersonOptions = {
  sex: 'f',
  age: 'old',
  outfit: 'hanfu',
  colour: '#8A6FA8',
  hair: 'bun',
  mood: 'happy',
  look: 1,
  shadow: false,
};
/**
 * One drawing for two pictures: small on the second traveller's board, and dyed and enlarged by
 * 1.3 at the bedside. The pole comes after the man, so it passes in front of him, and it reaches 6
 * units beyond the strings at -52 and 52.
 */
const tofuMan = stack(
  tiny({ outfit: 'tang', colour: '#FFFFFF', legs: '#5F7FA0', wears: ['headband'], mood: 'happy', look: 1 }),
  line('M-58,-56H58', '#8A5A3C', 7),
  at(bundle('#FFF9EE'), -52, -12),
  at(bundle('#FFF9EE'), 52, -12),
);

/** Ink that runs off whoever has just stepped out of it. */
const wet = stack(
  fill(ellipse(6, 2, 88, 15), BRUSH),
  fill([ellipse(104, 8, 15, 6), ellipse(-98, 10, 12, 5)].join(''), BRUSH),
);

/**
 * The keys are the names by which scene.ts asks for pictures, so both have to change together;
 * far1 to far4 are made in a loop, larger and darker each time. Fibres and snow are scattered by
 * remainders instead of chance, so they fall the same way whenever they are drawn: fibre 1 lies at
 * 397 - 500 = -103 and 631 - 875 = -244. On page5 page paints just the first block of land,
 * because the table is a picture of its own that goes in front of the sleeping painter.
 */
export default pictures('f30001', {
  bg: framed(
    stack(
      fill('M-500,-875h1000v1750h-1000z', gradient([PAPER, '#F9F1DF', '#EADBBB'])),
      Array.from({ length: 90 }, (_, i) =>
        line(path`M${((i * 397) % 1000) - 500},${((i * 631) % 1750) - 875}q10,${wobble(i, 5)} 24,0`, '#D5C39C', 2, {
          opacity: 0.5,
        }),
      ),
    ),
    -500,
    -875,
    1000,
    1750,
  ),
  page1: page(
    0,
    [mist(0, 110, 560), stack(birds(-90, -300)), branch(-430, -250, '#F08FA6')],
    [
      line('M-128,110q70,-44 96,-40', BRUSH, 9, { opacity: 0.8 }),
      line('M-128,124q60,-30 84,-28', BRUSH, 5, { opacity: 0.6 }),
      mist(0, 470, 480),
    ],
  ),
  page2: page(
    1,
    [
      mist(200, 240, 420),
      fill(ellipse(250, -290, 52), SEAL, { opacity: 0.75 }),
      pine(-420, -108, 0.9),
      stack(birds(40, -180)),
    ],
    [mist(-40, 450, 420)],
  ),
  page3: page(
    2,
    [
      mist(0, 130, 560),
      branch(440, -220, '#DE6A33', -1, 26),
      fill(ellipse(-300, -330, 46), '#FFFFFF', { opacity: 0.9 }),
      line(ellipse(-300, -330, 46), BRUSH, 4, { opacity: 0.5 }),
    ],
    [mist(-130, 420, 260), mist(140, 420, 260)],
  ),
  page4: page(
    3,
    [
      mist(0, 170, 560),
      pine(410, 168, 1),
      stack(
        Array.from({ length: 46 }, (_, i) =>
          fill(
            ellipse(((i * i * 37 + i * 211) % 960) - 480, ((i * i * 91 + i * 57) % 560) - 420, 5 + (i % 3) * 2),
            '#FFFFFF',
            {
              opacity: 0.95,
            },
          ),
        ),
      ),
    ],
    [line('M-520,166H520', '#FFFFFF', 13), mist(0, 470, 560)],
  ),
  page5: page(
    4,
    [
      mountain(-300, 90, 460, 420, 0.5),
      mist(-260, 90, 300),
      fill('M-30,-480h530v1100h-530z', gradient(['#7A4F6B', '#A8673A'])),
      cel(roundRect(130, -330, 200, 210, 8), '#31426E', {
        inside: stack(
          fill(ellipse(270, -270, 24), '#FFF0B8'),
          fill('M130,-150q60,-40 110,-10t100,0v40h-220z', '#FFFFFF'),
        ),
      }),
      line('M230,-330v210M130,-226h200', '#C98A4E', 9),
      prop('red-paper-lantern', 84, { x: 50, y: -330 }),
      line('M-30,-480q10,200 -4,420t6,640', '#D5C39C', 12),
      line('M-23,-480q10,200 -4,420t6,640', BRUSH, 3, { opacity: 0.5 }),
    ],
    [],
  ),
  table: framed(
    stack(
      cel('M60,270H560V330H60z', '#C98A4E', { inside: line('M100,296H500M140,314H420', '#A8673A', 4) }),
      cel('M100,330H560V620H100z', '#8A5A3C'),
      cel(roundRect(72, 230, 68, 42, 8), '#3B3746', { inside: fill(ellipse(106, 240, 24, 7), '#6F6A80') }),
      at(stack(line('M0,0L96,-20', '#C98A4E', 10), line('M96,-20l22,-5', BRUSH, 13)), 300, 262),
    ),
    50,
    200,
    450,
    420,
  ),
  old: guest('老画师', {
    age: 'old',
    as: 'scholar',
    hairColour: 'white',
    wears: ['longBeard'],
    mood: 'sleep',
    pose: 'slump',
    tilt: -10,
  }),
  ...Object.fromEntries(
    [1, 1.15, 1.35, 1.6].map((size, i) => [`far${i + 1}`, creature('山', range(size, 0.5 + i * 0.04))]),
  ),
  sleepsHere: creature('老画师', painter()),
  verse: poem('春桥未成', 0, 0),
  slumber: bedroom,
  blanket,
  awake: creature('老画师', painter(true)),
  /** He has come out of the picture with the noodles, and neither of them is dry. */
  driver: creature(
    '赶驴的',
    stack(
      wet,
      dyed(
        person({
          ...donkeyMan,
          look: 1,
          mood: 'happy',
          shadow: false,
          armsDo: [undefined, { to: [96, 250] }],
        }),
        '#FFF6E2',
      ),
    ),
  ),
  noodles: stack(
    rod('M-88,22L46,-16M-88,36L48,2', '#FFF6E2', 7, { line: 4 }),
    cel(ellipse(-58, 22, 13, 16), '#FFF6E2', { line: 4 }),
    ['#FFF6E2', BRUSH].map((colour, layer) =>
      [-18, -6, 6, 18].map((x, i) =>
        line(
          path`M${x - 6},16Q${x - 8},-20 ${x},-12q${i % 2 ? 4 : -14},80 ${18 - x * 0.3},120t${38 - x * 0.5},76`,
          colour,
          layer ? 7 : 14,
        ),
      ),
    ),
  ),
  cook: creature(
    '老太太',
    stack(
      wet,
      dyed(
        person({
          ...oldLady,
          mood: 'laugh',
          armsDo: [{ to: [-40, 190] }, { to: [56, 190] }],
          holds: [undefined, prop('steaming-bowl', 220, { x: -50, y: -36 })],
        }),
        '#FFF6E2',
      ),
    ),
  ),
  /** It has been looking at that white grass for six hundred years. */
  hay: at(dyed(donkey, '#FFF6E2'), 0, 0, { scale: 1.3, flip: true }),
  tofu: at(dyed(tofuMan, '#FFF6E2'), 0, 0, { scale: 1.3 }),
  who1: rider(
    at(
      tiny({ ...donkeyMan, look: 1, armsDo: [undefined, { to: [70, 210] }], holds: [undefined, prop('watch', 120)] }),
      -50,
      -22,
    ),
    at(donkey, 46, -22, { scale: 0.82 }),
  ),
  who2: rider(at(tofuMan, 0, -22)),
  who3: rider(
    at(prop('horse', 98, { flip: true }), 22, -66),
    at(tiny({ as: 'redGroom', mood: 'happy', look: 1 }), -32, -22),
  ),
  who4: rider(
    at(tiny({ as: 'scholar', mood: 'dizzy', look: 1 }), 0, -22),
    stack(
      [0, 1, 2, 3].map((i) =>
        cel(
          roundRect(-62 + (i % 2) * 4, -36 - i * 13, 36, 12, 3),
          ['#E8455E', '#3F6FA8', '#FFCB3D', '#5CC94C'][i] ?? SEAL,
        ),
      ),
    ),
    stack(
      [0, 1, 2].map((i) =>
        cel(roundRect(26 + (i % 2) * 4, -36 - i * 13, 36, 12, 3), ['#3F6FA8', '#E8455E', '#9B78F0'][i] ?? SEAL),
      ),
    ),
  ),
  who5: rider(
    at(
      tiny({
        ...oldLady,
        holds: [undefined, prop('paintbrush', 120, { turn: 20 })],
      }),
      0,
      -22,
    ),
  ),
  wheel,
  seal: stack(
    fill(ellipse(0, 44, 34, 8), BRUSH, { opacity: 0.25 }),
    cel(roundRect(-27, -34, 54, 74, 8), SEAL, {
      ink: '#8F2418',
      inside: line(roundRect(-19, -26, 38, 58, 5), '#FFE9D6', 4),
    }),
    at(words('到', 30, { colour: '#FFF3E3' }), 0, 3),
  ),
  ox: stack(
    at(prop('ox', 142, { ink: BRUSH }), 0, 0, { flip: true }),
    at(words('呼', 24, { colour: BRUSH }), -78, -34),
    at(words('呼', 18, { colour: BRUSH }), -98, -54),
  ),
  /** One stroke of the brush would do. */
  dream: stack(
    cel(ellipse(38, 84, 8), '#FFFFFF', { line: 4 }),
    cel(ellipse(22, 62, 12, 11), '#FFFFFF', { line: 4 }),
    cel(
      'M-60,40Q-96,34 -88,0Q-92,-36 -54,-44Q-34,-84 6,-74Q50,-86 62,-46Q96,-34 86,2Q90,36 54,40Q0,56 -60,40z',
      '#FFFFFF',
      {
        line: 5,
      },
    ),
    line('M-34,32H38', BRUSH, 4),
    line('M4,30Q-8,-12 20,-50', INK, 12),
  ),
  pen: prop('paintbrush', 62, { turn: -10 }),
  banner: poster(
    PAPER,
    'plain',
    [range(0.5, 0.6), 190, 110],
    [cliff([-40, 176, -146]), 0, 0],
    [
      stack(line('M176,148q44,-26 62,-22', BRUSH, 10), line('M180,158q36,-18 50,-16', BRUSH, 5, { opacity: 0.6 })),
      0,
      0,
    ],
    [at(donkey, 0, 0, { flip: true, scale: 0.7 }), 58, 146],
    [person({ ...donkeyMan, pose: 'think', mood: 'doubt', look: 1, shadow: false }), 124, 146, { scale: 0.34 }],
    [prop('watch', 46), 168, 44, { turn: 12 }],
  ),
});
