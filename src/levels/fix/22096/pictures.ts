/** Behind the door of a flat at one in the morning; a monster has come home from work. */
import {
  at,
  C,
  cel,
  clothes,
  type Drawing,
  ellipse,
  fill,
  fit,
  flatDoor,
  fridge,
  LOOKS,
  line,
  path,
  person,
  pictures,
  place,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  scene,
  stack,
  stool,
  words,
} from '../../../../kit/index.ts';

/**
 * Suit, head, loose tail, onesie, pads and badge take this one fur colour, so pieces drawn apart
 * still match when they meet on screen.
 */
const FUR = '#86C06C';
/**
 * Marks on the fur and the lid over the eye. The burnt suit passes its own pair of greys instead
 * of FUR and this.
 */
const DARK = '#4F7F42';
/** Her own face looks out of the mouth; whatever is on the suit counts from between its feet. */
const HOLE = 'M-92,-316a92,88 0 1,0 184,0a92,88 0 1,0 -184,0z';
/**
 * Painted from back to front: tail, body, arms, soles, then the head over them. The head's outline
 * runs clockwise and HOLE, appended to the same path, runs the other way, which leaves an opening
 * from y -404 to -228 through which whatever lies beneath shows. Redrawing either outline in the
 * other direction can close it under the nonzero fill rule. Arms and feet are written once and
 * mirrored by s, so s = -1 puts the shoulder at x -128 and s = 1 at 128.
 */
const suit = (fur: string, dark: string) =>
  stack(
    // Tail, arms, belly, and two soles that face us.
    cel('M110,-60Q250,-40 252,-150Q290,-130 286,-70Q270,20 120,6z', fur, {
      inside: line('M210,-50l14,26M244,-84l24,12', dark, 8),
    }),
    cel('M-132,-214C-190,-130 -170,10 -70,12H70C170,10 190,-130 132,-214z', fur, {
      inside: stack(
        fill(ellipse(0, -70, 88, 90), '#E9F2B8', { opacity: 0.75 }),
        line('M-46,-104h92M-54,-70h108M-46,-36h92', dark, 5, { opacity: 0.5 }),
      ),
    }),
    [-1, 1].map((s) =>
      stack(
        cel(
          path`M${s * 128},-206Q${s * 214},-170 ${s * 196},-84Q${s * 186},-50 ${s * 152},-62Q${s * 128},-80 ${s * 146},-128z`,
          fur,
        ),
        cel(
          path`M${s * 196},-72l${s * 2},26l${s * -18},-14l${s * -6},22l${s * -14},-22l${s * -14},14l${s * 2},-26z`,
          '#FFFDF4',
          { line: 4 },
        ),
        cel(ellipse(s * 96, -18, 62, 50), fur),
        fill(ellipse(s * 96, -8, 30, 24), '#E9A9B8'),
        fill([-34, 0, 34].map((x) => ellipse(s * 96 + x, x ? -40 : -50, 11)).join(''), '#E9A9B8'),
      ),
    ),
    // The head, with its hole.
    cel(
      path`M-218,-372C-226,-560 -110,-600 0,-600S226,-560 218,-372C212,-240 110,-190 0,-190S-212,-240 -218,-372z${HOLE}`,
      fur,
      {
        shift: [-8, -6],
        inside: line(
          'M-190,-450l18,20M-196,-410l22,10M190,-450l-18,20M196,-410l-22,10M-120,-226l10,-20M120,-226l-10,-20',
          dark,
          8,
        ),
      },
    ),
    line(HOLE, '#3D2436', 6),
  );
/**
 * The lip is the space between an ellipse of 122 by 118 and HOLE of 92 by 88, so it is 30 thick at
 * the sides and at top and bottom. It uses the suit's coordinates and can be laid over it without
 * moving.
 */
const jaws = stack(
  fill(path`M-122,-316a122,118 0 1,1 244,0a122,118 0 1,1 -244,0z${HOLE}`, '#C92F45'),
  line('M-122,-316a122,118 0 1,1 244,0a122,118 0 1,1 -244,0z', '#3D2436', 6),
  line(HOLE, '#3D2436', 6),
  [-62, -32, 0, 32, 62].map((x) => {
    // Height of the opening's upper rim at this x, from the ellipse equation: x = 0 gives -404, x
    // = 62 gives about -381. An x beyond 92 either way would make the root NaN.
    const y = -316 - 88 * Math.sqrt(1 - (x / 92) ** 2);
    // The root starts 6 above the rim, hidden in the lip's red, and the tip hangs 36 below it: the
    // middle tooth runs from -410 to -368.
    return cel(path`M${x - 17},${y - 6}L${x},${y + 36}L${x + 17},${y - 6}z`, '#FFFDF4', { line: 4 });
  }),
  [-48, 48].map((x) => cel(path`M${x - 18},-232L${x},-276L${x + 18},-232z`, '#FFFDF4', { line: 4 })),
  fill('M-84,-228q6,40 -4,46t-10,-44zM66,-216q10,30 2,44t-14,-40z', '#C92F45'),
);
/**
 * Drawn round its own centre, because the monster takes it at full size and the loose head at
 * 0.66. The lid comes last: its lower edge is at -36 in the middle, so it cuts off the tip of the
 * pupil at -40 but leaves the highlight, which begins at -29, free.
 */
const eye = stack(
  cel(ellipse(0, 0, 64, 56), '#FFF27A', { line: 6 }),
  fill(ellipse(0, 2, 17, 42), '#3D2436'),
  fill(ellipse(-12, -20, 9), '#FFFFFF'),
  cel('M-70,-10Q0,-96 70,-10Q30,-36 0,-36T-70,-10z', DARK),
);
/**
 * Two mirrored patches in the suit's coordinates. Their inner edge at 128 stays just outside the
 * lip, which ends at 122, and their outer corner at 216 stays within the head's widest point of
 * 218.
 */
const plaster = stack(
  [-1, 1].map((s) =>
    cel(
      path`M${s * 128},-400L${s * 196},-420L${s * 216},-350L${s * 184},-268L${s * 136},-282L${s * 150},-340z`,
      '#EFE9DC',
      { inside: line(path`M${s * 160},-404L${s * 178},-350L${s * 158},-320L${s * 176},-280`, '#B9B0A0', 6) },
    ),
  ),
);
/**
 * Centred on itself; the monster sets it at y -416. There it reaches down to about -379, across
 * the upper lip and over the middle tooth except for its tip, so it has to be stacked after the
 * jaws.
 */
const snout = cel('M-34,-20Q0,-44 34,-20Q62,14 36,30Q0,44 -36,30Q-62,14 -34,-20z', '#5F9A4E', {
  inside: fill(ellipse(-16, 10, 8, 11) + ellipse(16, 10, 8, 11) + ellipse(24, -16, 7), '#3D5F36'),
});
/**
 * Spikes above, a hollow arch below that rises to y -50 in the middle. On the monster it lies over
 * the head: set at -520, the arch peaks at -570, 30 below the crown. In the loose head it is
 * stacked first, so the skull hides the arch and the spikes stick out behind.
 */
const mane = cel(
  'M-222,96L-268,40L-226,24L-272,-44L-206,-44L-224,-118L-148,-92L-132,-156L-64,-112L-20,-168L30,-114L92,-160L122,-98L196,-124L196,-54L262,-48L228,18L270,44L222,96C200,-10 110,-50 0,-50S-200,-10 -222,96z',
  '#7A4FC0',
  { inside: line('M-150,-60l20,26M-60,-84l12,30M40,-86l-8,30M130,-66l-16,28', '#A57FE0', 8) },
);
const ball = cel(ellipse(0, 0, 30), '#FFB8CC', { inside: line('M-30,0Q0,14 30,0', '#C96F8A', 4) });
/** Under the shoulders of whatever she wears. */
const pads = (colour: string) =>
  stack(
    [-1, 1].map((s) =>
      cel(path`M${s * 16},2Q${s * 30},-34 ${s * 62},-28T${s * 88},22Q${s * 60},40 ${s * 40},24z`, colour),
    ),
  );
/**
 * Separate from the tail inside suit: ke hangs this one at the feet, so it is drawn from there,
 * off to the right.
 */
const tail = cel('M20,-76Q90,-60 104,-16Q120,-60 150,-70Q150,10 96,14Q50,14 20,-40z', FUR, {
  inside: line('M54,-50l10,18M80,-34l4,18', DARK, 6),
});
/**
 * Origin in the centre, so open and shut versions of one size can replace each other in place.
 * Things are painted between the back wall and the doors, and are left out when it is shut. At 180
 * by 150 the shelf line lies at y 61 and the open doors cover from x 68 outwards, so contents
 * belong between -68 and 68.
 */
const cupboard = (open: boolean, width: number, height: number, ...things: Drawing[]) =>
  stack(
    cel(roundRect(-width / 2, -height / 2, width, height, 8), '#C9935E'),
    open
      ? stack(
          fill(roundRect(-width / 2 + 10, -height / 2 + 10, width - 20, height - 20, 4), '#8A5A44'),
          line(path`M${-width / 2 + 10},${height / 2 - 14}H${width / 2 - 10}`, '#6E4434', 8),
          things,
          // Both doors, wide open.
          [-1, 1].map((s) =>
            cel(
              path`M${(s * width) / 2},${-height / 2 + 4}L${s * (width / 2 - 22)},${-height / 2 + 16}V${height / 2 + 10}L${(s * width) / 2},${height / 2 - 2}z`,
              '#E0AE78',
              { line: 4 },
            ),
          ),
        )
      : stack(
          line(path`M0,${-height / 2 + 8}V${height / 2 - 8}`, '#3D2436', 5),
          line('M-14,-8V12M14,-8V12', '#3D2436', 8),
        ),
  );
/**
 * The puffs are joined into one path and filled once; four separate fills at 0.9 would show darker
 * patches where they overlap. The lowest reaches y -570, over the crown at -600.
 */
const smoke = fill(
  ellipse(-90, -610, 50, 40) + ellipse(-20, -650, 64, 50) + ellipse(70, -620, 54, 42) + ellipse(20, -710, 44, 34),
  '#8A8098',
  { opacity: 0.9 },
);
/**
 * Shared by the sleeper inside the monster and two states of ke. The state between them repeats
 * the onesie without this skin, so the colour of the face is what changes.
 */
const masked = { skin: '#B5DC98', outfit: 'onesie', colour: FUR } as const;
/**
 * The shoulders in ke write the same pink out by hand, so a new colour has to be set there too.
 */
const pyjamas = { outfit: 'pyjamas', colour: '#FFB8CC' } as const;
/** The head that she is paid for, as large as it was. */
const head = stack(
  at(mane, 0, -60, { scale: 0.56 }),
  cel('M-112,0C-116,-96 -60,-116 0,-116S116,-96 112,0C108,62 60,84 0,84S-108,62 -112,0z', FUR),
  at(eye, 0, -46, { scale: 0.66 }),
  cel('M-74,18Q0,-6 74,18Q64,74 0,76T-74,18z', '#C92F45', { inside: fill('M-50,34H50V90H-50z', '#5A1A2E') }),
  cel('M-56,13l14,30l14,-34zM-14,7l14,32l14,-32zM28,9l14,34l14,-30z', '#FFFDF4', { line: 4 }),
);

/** All of it at once, as it comes home. */
const monster = stack(
  fill(ellipse(0, -316, 100, 96), '#5A1A2E'),
  at(person({ ...LOOKS.xuKe, ...masked, mood: 'sleep', shadow: false }), 0, 0, { scale: 0.95 }),
  suit(FUR, DARK),
  plaster,
  jaws,
  at(mane, 0, -520),
  at(eye, 0, -488),
  at(snout, 0, -416),
);

/**
 * Throat, suit, burnt, jaws and plaster share the suit's origin and fit together when placed at
 * one point; eye, mane, snout and head have their own. Pairs such as door and door2 or low and
 * low2 keep the same size, so a swap does not jump. The rain scatters its drops without chance:
 * multiplying by 161 and wrapping at 520 puts drop 1 at y -139 and drop 4 at -176, the same on
 * each run.
 */
export default pictures('f22096', {
  bg: scene(
    place('livingRoom.hall', {
      size: 'full',
      things: 'furniture',
      time: 'night',
      without: ['door', 'mat', 'coats', 'shoes', 'console', 'telephone', 'mirror', 'pendant'],
    }),
  ),
  throat: fill(ellipse(0, -316, 100, 96), '#5A1A2E'),
  ke: repaired(
    'xuKe',
    { face: { eyes: 'half' } },
    {
      whole: [
        masked,
        { outfit: 'onesie', colour: FUR },
        pyjamas,
        { ...pyjamas, mood: 'happy', pose: 'hold', holds: [undefined, prop('steaming-bowl', 80, { y: -20 })] },
        { ...pyjamas, mood: 'shock', pose: 'up', look: 1 },
        { ...masked, mood: 'dizzy', wears: ['soot'] },
      ],
    },
    {
      tail: ['feet', tail, false],
      pads: ['neck', pads(FUR), false],
      shoulders: ['neck', false, pads('#FFB8CC')],
    },
  ),
  suit: suit(FUR, DARK),
  burnt: stack(suit('#574C5E', '#3A3142'), smoke),
  jaws,
  plaster,
  eye,
  mane,
  snout,
  head,
  nuo: repaired(
    'chengNuo',
    { mood: 'doubt', look: 1 },
    {
      whole: [
        { armsDo: [undefined, { to: [126, 250] }] },
        { pose: 'hips' },
        { mood: 'scared', look: 1, armsDo: [{ to: [112, 238] }, { to: [136, 262] }] },
      ],
    },
  ),
  /** It waits with its eyes shut, until it sees whom it knows. */
  kid: repaired(
    '小邻居',
    { age: 'child', hair: 'crew', outfit: 'pyjamas' },
    {
      whole: [
        { mood: 'sleep', pose: 'hug', hugs: prop('teddy-bear', 110) },
        { mood: 'love', look: -1, leans: -8, armsDo: [{ to: [-150, 196] }, 'cheeks'] },
      ],
    },
  ),
  /** As high as it takes to say good night. */
  stool: stack(stool({ width: 150 }), at(stool({ width: 100 }), 0, -112)),
  teddy: prop('teddy-bear', 84, { turn: 70 }),
  badge: stack(
    line('M-30,-74L-4,-30M30,-74L4,-30', C.red, 8),
    cel(roundRect(-34, -32, 68, 78, 8), '#FFFFFF'),
    cel(ellipse(0, -4, 20), FUR, { line: 4 }),
    fill(ellipse(0, -8, 8), '#FFF27A'),
    fill(ellipse(0, -8, 3, 7), '#3D2436'),
    at(words('员工', 18), 0, 32),
  ),
  praise: stack(
    cel(roundRect(-66, -44, 132, 88, 6), '#E8A23B', { inside: fill(roundRect(-56, -34, 112, 68, 3), '#FFF6E6') }),
    at(words('奖状', 26, { colour: '#E0453A' }), 0, -14),
    at(words('吓哭27人', 20), 0, 16),
  ),
  door: flatDoor({ width: 170, height: 320, colour: '#3F7F9F', leaf: 'shut' }),
  door2: flatDoor({ width: 170, height: 320, colour: '#3F7F9F', leaf: 'open', inside: '#FFE3A8' }),
  low: cupboard(false, 180, 150),
  low2: cupboard(
    true,
    180,
    150,
    prop('running-shoe', 56, { x: -34, y: 38 }),
    prop('high-heeled-shoe', 50, { x: 34, y: 38 }),
  ),
  high: cupboard(false, 150, 110),
  high2: cupboard(
    true,
    150,
    110,
    cel(roundRect(-40, 16, 80, 20, 8), '#8FD8F2', { line: 4 }),
    cel(roundRect(-36, -2, 72, 20, 8), '#FFD45E', { line: 4 }),
  ),
  fridge: fridge({ width: 120, height: 230 }),
  fridge2: fridge({ width: 120, height: 230, open: true }),
  sprinkler: stack(
    rod('M0,-120V8', '#C9CEDF', 7),
    cel('M-30,4H30L18,22H-18z', C.red),
    line('M-12,24v10M0,24v14M12,24v10', '#3D2436', 5),
  ),
  rain: line(
    Array.from({ length: 50 }, (_, i) => path`M${-250 + i * 10},${-300 + ((i * 161) % 520)}v64`).join(''),
    '#8FD8F2',
    8,
  ),
  shaker: stack(
    line('M60,-190V0M60,-186H0', '#3D2436', 20),
    line('M60,-188V0M58,-186H2', '#C9CEDF', 9),
    cel(roundRect(-90, -16, 180, 40, 16), '#5B5F86'),
    at(words('抖抖机', 24, { colour: '#FFFFFF' }), 0, 5),
  ),
  /** What others have for powder. */
  bag: stack(
    cel('M-232,-34H232Q250,20 236,70H-236Q-250,20 -232,-34z', '#FF86AE', {
      inside: stack(fill('M-250,-34H250V-16H-250z', '#FFC3D6'), line('M-236,-16H236', '#C9506F', 5)),
    }),
    at(words('化妆包', 34, { colour: '#FFFFFF' }), 0, 12),
  ),
  bagInside: cel(ellipse(0, 0, 230, 22), '#7A2F4E'),
  rag: cel('M-42,-22Q-12,-38 8,-24T44,-20L40,22Q12,36 -8,24T-42,28z', '#FFD45E', {
    inside: stack(
      line('M-34,-14Q-10,-26 8,-14T36,-12M-34,18Q-10,14 8,22T34,14', '#E09A2E', 5),
      fill(ellipse(-16, 2, 6) + ellipse(8, 4, 6) + ellipse(28, 0, 6), '#E09A2E'),
    ),
  }),
  pliers: at(
    stack(
      rod('M-5,8Q-34,30 -24,62M5,8Q34,30 24,62', C.red, 11),
      cel('M-14,10L-20,-24Q-14,-50 -2,-52V-12L12,8z', '#B9C0D8', { line: 4 }),
      cel('M14,10L20,-24Q14,-50 2,-52V-12L-12,8z', '#D9DEEA', { line: 4 }),
      cel(ellipse(0, 0, 9), '#8A90A8', { line: 4 }),
    ),
    0,
    0,
    { turn: 8 },
  ),
  shovel: prop('shovel', 96, { turn: 180 }),
  dryer: stack(
    cel('M-10,6L0,52H24L20,6z', '#5B4FA8'),
    cel('M-50,-22L-40,-26H24Q46,-22 46,-4T24,16H-40L-50,12z', '#8E7BE8'),
    cel(ellipse(24, -5, 12, 13), '#C9B5FF', { line: 4 }),
  ),
  broom: prop('broom', 150),
  lighter: stack(
    cel(roundRect(-18, -12, 36, 54, 6), C.orange),
    cel(roundRect(-14, -26, 28, 16, 3), '#C9CEDF'),
    prop('fire', 30, { y: -42 }),
  ),
  clothes: fit(clothes({ sex: 'f', ...pyjamas }), 90, 100),
  scissors: prop('scissors', 80),
  noodles: prop('steaming-bowl', 80),
  ball,
  banner: poster(
    '#5A4A9E',
    'plain',
    [monster, 128, 288, { scale: 0.47 }],
    [prop('shovel', 150, { turn: 170 }), 262, 112],
  ),
});
