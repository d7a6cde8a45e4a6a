/** The way to the lift on the eleventh floor at six, or so the clock says. */
import {
  at,
  card,
  cast,
  cel,
  centred,
  clipTo,
  clock,
  creature,
  crowd,
  ellipse,
  fill,
  graded,
  gradient,
  guest,
  liftDoors,
  line,
  live,
  monitor,
  note,
  officeChair,
  onFeet,
  ownHands,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  place,
  prop,
  repaired,
  rod,
  roundRect,
  scene,
  stack,
  waterCooler,
  words,
} from '../../../../kit/index.ts';

/**
 * Ten looks, used both for the line and for the crowd in the lift, so that the same colleagues
 * turn up in both. Age and outfit come after the spread and therefore win over whatever the look
 * brings along.
 */
const COLLEAGUES = crowd(10, 21).map(
  (look): PersonOptions => ({ ...look, age: 'adult', outfit: look.sex === 'f' ? 'shirt' : 'suit' }),
);
/**
 * Dealt out in turn by remainder: the first and the sixth are both shy. With five moods the index
 * stays within 0 to 4, so the fallback to 'shy' only satisfies the type checker.
 */
const WAITING = ['shy', 'doubt', 'scared', 'sad', 'calm'] as const;
/**
 * Registered below as s1 to s10, counted from 1, which is how scene.ts asks for them.
 */
const staff = COLLEAGUES.map((look, i) => person({ ...look, mood: WAITING[i % WAITING.length] ?? 'shy' }));
/** Those at the left edge of the lift, from behind to the front; the others stand as in a mirror. */
const PRESSED = [
  [286, 1190, 0.86],
  [176, 1210, 0.92],
  [262, 1330, 1],
  [150, 1400, 1.08],
  [246, 1500, 1.16],
] as const;
/**
 * The right side starts two moods later than the left, so that mirrored neighbours differ: in the
 * first pair the left one is scared and the right one shy.
 */
const HOLDING = ['scared', 'shock', 'shy', 'smug', 'wink'] as const;
/**
 * The left side (-1) takes the looks 0, 2, 4, 6, 8 and the right side 1, 3, 5, 7, 9, so nobody
 * appears twice. The right side is mirrored in a width of 1000: x 286 becomes 714. `PRESSED` runs
 * from small and high to large and low, and has to keep that order for those in front to cover
 * those behind. The cast is needed because negating `side` widens its type to number.
 */
const pressed = (side: 1 | -1) =>
  PRESSED.map(([x, y, scale], i) =>
    at(
      person({
        ...COLLEAGUES[i * 2 + (side > 0 ? 1 : 0)],
        mood: HOLDING[(i + (side > 0 ? 2 : 0)) % HOLDING.length] ?? 'shy',
        look: -side as -1 | 1,
        pose: i % 2 ? 'cover' : 'stand',
        shadow: false,
      }),
      side > 0 ? 1000 - x : x,
      y,
      { scale },
    ),
  );
/**
 * It shows 4:00 where the wall clock shows six. The face has radius 47 on a disc of 58, which
 * leaves a golden rim of 11.
 */
const ownWatch = stack(
  cel(roundRect(-20, -80, 40, 160, 10), '#8A5A3C'),
  cel(ellipse(0, 0, 58), '#F2C14E'),
  fill(ellipse(0, 0, 47), '#FFFFFF'),
  words('4:00', 38),
);
/**
 * One drawing serves two nodes in the scene, `61` in the line and `14` on the chair; the first fix
 * hides the one and shows the other.
 */
const coat = cel('M-46,-46L-12,-54H12L46,-46L68,14L48,26L42,4V62H-42V4L-48,26L-68,14z', '#C98A4E', {
  inside: line('M0,-52V60', '#9A6230', 5),
});
const wall6 = clock({ size: 96, hour: 6 });
/**
 * The fuse starts at (8, -22), at the top of the ball, and ends at (38, -26), where the spark is
 * put. Whoever moves one has to move the others.
 */
const smoke = stack(
  cel(ellipse(0, 10, 34, 32), '#5A5F78'),
  line('M8,-22q16,-14 30,-4', '#3D2436', 6),
  fill(ellipse(38, -28, 9), '#FF9B2E'),
);
/**
 * Five overlapping puffs, each 0.8 times as high as it is wide, together reach from -150 to 150
 * across. The defaults of 0 are there for the type checker, since every row has three numbers.
 */
const fog = stack(
  [
    [-70, 0, 80],
    [50, -30, 90],
    [0, 50, 96],
    [-30, -80, 74],
    [80, 60, 70],
  ].map(([x = 0, y = 0, r = 0]) => fill(ellipse(x, y, r, r * 0.8), '#C9CEDF', { opacity: 0.9 })),
);
/**
 * The bowl reaches down to -42 and the handle up to -50, so they overlap by 8 and the bowl, drawn
 * later, hides the joint.
 */
const spoon = stack(rod('M0,110V-50', '#D9A066', 9), cel(ellipse(0, -74, 24, 32), '#D9A066'));
/**
 * The height at which the water cooler is cut in two: the jug ends here and the rest begins here,
 * without a gap. The outline of `drained` has the same -176 written out, so a change here has to
 * be made there too.
 */
const NECK = -176;
const bottled = waterCooler();
/**
 * Cut by the same window as the full jug, from -290 down to `NECK`, so the two match in size; the
 * lower 6 of the white collar fall outside it.
 */
const drained = stack(
  cel('M-30,-176V-236Q-30,-262 -14,-268H14Q30,-262 30,-236V-176z', '#F6FCFF', {
    inside: line('M-16,-246V-196M-4,-250V-236', '#BFE4F5', 6),
  }),
  cel(roundRect(-34, -184, 68, 14, 6), '#FFFFFF', { line: 4 }),
);
/** What a smoke bomb leaves on the floor. */
const soot = stack(
  fill(ellipse(0, 0, 92, 20) + ellipse(-66, 14, 44, 10) + ellipse(70, -12, 40, 10), '#4A4458', { opacity: 0.8 }),
  fill(ellipse(-20, -4, 30, 8) + ellipse(40, 4, 20, 6), '#2E2938'),
);
/**
 * The keys are what scene.ts writes to the left of the equals sign. The order of `whole` is fixed
 * by index.ts, which picks a look by its number: 3 is the startled one and 7 the aching one, so a
 * new look belongs at the end. `book` goes from nothing to the magazine when it is mended. `lift`
 * and `liftOpen` share width and height, so that one can replace the other on the spot.
 */
export default pictures('f23879', {
  bg: scene(place('officeFloor.lobby', { size: 'full', things: 'none', view: 'town' })),
  ...Object.fromEntries(staff.map((drawing, i) => [`s${i + 1}`, creature('同事', drawing)])),
  hao: repaired(
    'boss',
    { mood: 'smug', pose: 'bar' },
    {
      whole: [
        {},
        { pose: 'crossed', mood: 'doubt' },
        { pose: 'bar', mood: 'happy' },
        { pose: 'bar', mood: 'shock' },
        { pose: 'bow', mood: 'happy' },
        { pose: 'bar', mood: 'shy' },
        { pose: 'bar', mood: 'dizzy', wears: ['moustache', 'soot'] },
        { pose: 'hips', mood: 'dizzy', leans: 10 },
      ],
    },
    { book: ['face', false, at(note(['钓鱼'], { width: 110, height: 90, colour: '#8FD8F2' }), 0, 10)] },
  ),
  chair: officeChair({ width: 150 }),
  coat,
  file: prop('file-folder', 88),
  cooler: clipTo(bottled, roundRect(-70, NECK, 140, 200, 0)),
  jug: centred(clipTo(bottled, roundRect(-70, -290, 140, 290 + NECK, 0))),
  /** The same without water. */
  drained: centred(clipTo(drained, roundRect(-70, -290, 140, 290 + NECK, 0))),
  clock: wall6,
  magazine: note(['钓鱼', '月刊'], { width: 84, height: 100, colour: '#8FD8F2' }),
  /** What things lie on. */
  office: stack(
    cel(roundRect(-262, -142, 142, 236, 6), '#B7BFD9', {
      shade: '#97A0C0',
      inside: stack(
        line('M-262,-84H-120M-262,-26H-120M-262,32H-120', '#7C86A8', 5),
        line('M-208,-112H-174M-208,-54H-174M-208,4H-174M-208,62H-174', '#5B6488', 8),
      ),
    }),
    cel(roundRect(-132, -80, 136, 172, 5), '#D9A066', { inside: line('M-132,-24H4', '#A8703C', 5) }),
    cel('M0,-24H176V-8H0z', '#D9A066'),
    cel('M152,-8H166V92H152zM12,-8H26V92H12z', '#A8703C'),
  ),
  rack: cel(roundRect(-56, -24, 112, 50, 8), '#C98A4E', { inside: line('M-40,2H40', '#9A6230', 4) }),
  broom: prop('broom', 150),
  lift: liftDoors({ width: 170, height: 290, floor: '11' }),
  liftOpen: liftDoors({ width: 170, height: 290, floor: '11', leaf: 'open' }),
  client: guest('大客户', {
    sex: 'f',
    hair: 'wavy',
    outfit: 'coat',
    colour: '#E8455E',
    wears: ['sunglasses'],
    mood: 'smug',
  }),
  screen: monitor([], { width: 128 }),
  smoke,
  fog,
  spoon,
  stand: cel('M-52,-96H52L42,0H-42z', '#7C86C4', { inside: line('M-46,-66H46', '#5B64A0', 5) }),
  umbrella: prop('closed-umbrella', 176, { turn: 42 }),
  gloves: stack(prop('boxing-glove', 72, { x: -24, y: 6 }), prop('boxing-glove', 72, { x: 26, y: 10 })),
  tree: onFeet(prop('potted-plant', 120)),
  soot,
  /** Nobody has watered it since it began to work overtime. */
  dry: onFeet(graded(prop('potted-plant', 120), '#FFE3A0', '#D9A23A', 0.5)),
  lift6: ownScreen(
    gradient(['#FFF3C4', '#FFE08A'], { at: [0.3, 0.6] }),
    // Outside it is broad daylight, and he is alone.
    cel(roundRect(330, 470, 340, 330, 6), '#8FD8F7'),
    cel(ellipse(580, 556, 46), '#FFD23F'),
    line('M500,470V800M330,640H670', '#FFFFFF', 12),
    cel('M0,1000H1000V1400H0z', '#E9D9B8', {
      inside: line('M500,1000V1400M380,1000L260,1400M620,1000L740,1400', '#D2BE96', 6),
    }),
  ),
  liftDoor: stack(
    cel(roundRect(-420, 380, 420, 1000, 4), '#A9B7C9', { inside: line('M-60,420V1360M-200,420V1360', '#8A9AB0', 8) }),
    fill('M-22,384H-8V1376H-22z', '#5A6A80'),
  ),
  late: live('boss', { mood: 'shock', armsDo: ['hips', { to: 'mouth' }] }),
  ownWatch,
  escaped: stack(pressed(-1), pressed(1)),
  ours: stack(at(clock({ size: 270, hour: 6 }), 0, -150), ownHands({ apart: 330 })),
  banner: card.gap(
    '#8A9AC9',
    [60, 242],
    ['#FFE9BC', [cast('boss', { pose: 'bar', mood: 'smug' }), 151, 350, { scale: 0.86 }]],
  ),
});
