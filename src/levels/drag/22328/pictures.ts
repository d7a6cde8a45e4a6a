/** Rain at the kindergarten: eleven grown-ups shelter in the climbing castle, eleven yellow raincoats want to go home. */
import {
  anchors,
  at,
  bust,
  C,
  card,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  framed,
  gradient,
  guest,
  INK,
  line,
  live,
  ownScreen,
  type PersonOptions,
  type PoseName,
  path,
  person,
  pictures,
  plaque,
  polygon,
  prop,
  type Reach,
  roundRect,
  silhouette,
  small,
  stack,
  standIn,
  tree,
} from '../../../../kit/index.ts';
import { BESIDE, PLACES, SCALE, TOWERS } from './places.ts';

/**
 * Boots, webbed feet and flippers share this colour, so that on child 11 foot and boot run into
 * one shape.
 */
const ORANGE = '#FF9A2E';
const YELLOW = '#FFCB3D';
/**
 * Spread first wherever a child is drawn, so later properties win. `wears` is replaced as a whole
 * and not merged: whoever adds a mask must list the hood again, or it is lost.
 */
const COAT: PersonOptions = {
  outfit: 'raincoat',
  wears: [['rainHood', YELLOW]],
  age: 'child',
  hair: 'short',
  shadow: false,
};
/**
 * Children 1 to 10 read this at id - 1 and grown-ups at id % 10, so a pair does not share a mood
 * by default: child 1 gets `laugh`, its parent `happy`. A mood in `PAIRS` overrides the parent's.
 */
const MOODS = ['laugh', 'happy', 'wink', 'talk', 'shy', 'smug', 'calm', 'happy', 'laugh', 'talk'] as const;

const rind = stack(
  cel('M-66,0C-66,-76 66,-76 66,0Q0,18 -66,0z', '#3FA45A', {
    inside: line('M-40,4Q-38,-40 -16,-62M0,8V-62M40,4Q38,-40 16,-62', '#1F6B3A', 9),
  }),
);
/**
 * The tinted oval leaves the middle of the icing bare; the cake goes to the parent whose child has
 * strawberries on the boots.
 */
const cake = stack(
  cel('M-60,-6V34Q0,60 60,34V-6z', '#FFE3C0', { inside: line('M-60,18Q0,44 60,18', C.pink, 9) }),
  cel(ellipse(0, -6, 60, 20), '#FFFFFF', { inside: fill(ellipse(0, -6, 20, 7), '#E8C8D0') }),
);
/**
 * Drawn wholly above its origin, so that it rises out of the hand instead of being centred on it.
 */
const redCard = cel(roundRect(-26, -84, 52, 76, 6), C.red);
/** The cook needs somebody who puts it out, the fireman somebody who cooks; the policeman has taken the referee's ball off the road. */
const burning = stack(prop('fire', 110, { y: -62 }), cel('M-62,-20H62Q58,24 0,24T-62,-20z', '#4F4A6E', { line: 5 }));
/**
 * The spoon comes first so that the bowl hides its lower end, and the rim last so that it closes
 * the bowl's top.
 */
const emptyBowl = stack(
  prop('spoon', 110, { x: 26, y: -58, turn: 20 }),
  cel('M-62,-24H62C60,26 34,40 0,40S-60,26 -62,-24z', '#FFFFFF', { line: 5 }),
  cel(ellipse(0, -24, 62, 18), '#DDE3F0', { line: 5 }),
);
/** For somebody who eats nothing else. */
const coals = stack(
  line('M-52,-20Q0,-150 52,-20', INK, 7),
  [-30, 0, 30, -16, 16].map((x, i) =>
    cel(path`M${x - 18},${i > 2 ? -46 : -22}l8,-22l20,-3l14,19l-6,20z`, '#3A3550', { line: 4 }),
  ),
  cel('M-56,-18H56L44,56H-44z', '#8FA0BC', { line: 5, inside: line('M-60,2H60', '#6B7A98', 6) }),
);
/** Everything hangs on it but what belongs on its top. */
const bareTree = stack(
  cel(roundRect(-9, 40, 18, 26, 3), '#9A6540', { line: 5 }),
  cel('M0,-86L30,-40H18L44,4H28L56,46H-56L-28,4H-44L-18,-40H-30z', '#3FA45A', { line: 5 }),
  cel(ellipse(-12, -22, 8), C.red, { line: 3 }),
  cel(ellipse(14, 2, 8), C.yellow, { line: 3 }),
  cel(ellipse(-20, 28, 8), C.blue, { line: 3 }),
  line('M0,-100v-22M-14,-94l-14,-14M14,-94l14,-14', '#F2B33D', 6),
);
/** Their boots, and who goes with them. */
const PAIRS: readonly (readonly [motif: string, boots: string, parent: PersonOptions])[] = [
  [
    'frog',
    '#58B947',
    { hair: 'crew', outfit: 'dungarees', holds: [prop('net-with-handle', 170, { y: -50 })], wears: ['glasses'] },
  ],
  ['fire-engine', '#FF8A3D', { as: 'cook', mood: 'shock', holds: [at(burning, 0, -10)] }],
  ['watermelon', '#E8455E', { age: 'old', outfit: 'vest', hair: 'bald', mood: 'laugh' }],
  ['t-rex', '#9B78F0', { outfit: 'coat', hair: 'curly', wears: ['glasses'], holds: [prop('bone', 170, { turn: 30 })] }],
  ['strawberry', '#FFB7CC', { sex: 'f', hair: 'long', outfit: 'apron', holds: [at(cake, 0, -40)] }],
  ['zebra', '#6B6480', { as: 'policeman', gloves: '#FFFFFF', holds: [prop('soccer-ball', 120, { y: -30 })] }],
  ['star', '#2F4B9B', { sex: 'f', hair: 'bob', outfit: 'pyjamas', holds: [at(bareTree, 0, -46)] }],
  ['shallow-pan-of-food', '#FFFFFF', { as: 'firefighter', mood: 'sad', holds: [emptyBowl] }],
  ['soccer-ball', '#35BDB2', { hair: 'short', outfit: 'sport', colour: '#3D3A50', holds: [redCard] }],
  [
    'locomotive',
    '#E0453A',
    { sex: 'f', age: 'old', hair: 'bun', outfit: 'flowered', holds: [at(coals, 0, 70, { scale: 1.15 })] },
  ],
];
/**
 * Number 11 is kept out of `PAIRS`, which has ten entries. `parentOf` and the speaking `guard`
 * picture both start from this.
 */
const GUARD: PersonOptions = { as: 'guard', age: 'old', holds: [prop('baguette-bread', 170)] };
/** What the free arm does: some call, some reach for a small hand. */
const CALLS: readonly (PoseName | Reach)[] = ['wave', { to: [112, 150] }, 'cheer', { to: [104, 120] }];
/**
 * The first arm holds whatever `PAIRS` gives, the second calls or reaches. Gesture and lean both
 * go by id % 4: number 5 reaches to 112, 150 and leans 12, number 4 waves and leans -4.
 */
const parentOf = (id: number): Drawing => {
  // The personal look is spread last, so its mood beats the default above it.
  const look: PersonOptions = {
    mood: MOODS[id % 10] ?? 'happy',
    look: 1,
    armsDo: [{ to: [-74, 176] }, CALLS[id % 4]],
    leans: [-4, 12, 3, -9][id % 4] ?? 0,
    shadow: false,
    ...(id === 11 ? GUARD : PAIRS[id - 1]?.[2]),
  };
  // Anchors count upwards while drawings count downwards, hence the minus. The anchor is taken
  // from the finished look, lean included, so the rind stays on the head; 34 brings it down over
  // the hair.
  const [x, y] = anchors(look).hair;
  return stack(person(look), id === 3 && at(rind, x, 34 - y, { turn: -6 }));
};

/**
 * Passed straight to `map`, which also hands over the index. A second parameter here would
 * silently receive 0 and 1; the same goes for `flipper` and `wing`.
 */
const webbed = (x: number) =>
  cel(path`M${x - 8},-34h16v18l26,20q-18,8 -26,0q-8,8 -16,0q-12,8 -26,0l26,-20z`, ORANGE, { line: 5 });
/**
 * Number 11 has webbed feet both behind and in front of the body, and boots of the same orange
 * between them. The others differ only in mood and boots, and stretch one arm to the left,
 * opposite to the grown-ups' reach to the right.
 */
const child = (id: number): Drawing =>
  id === 11
    ? stack(
        [-22, 22].map(webbed),
        person({ ...COAT, wears: [['rainHood', YELLOW], 'mask'], mood: 'calm', boots: ORANGE }),
        [-22, 22].map(webbed),
      )
    : person({
        ...COAT,
        mood: MOODS[id - 1] ?? 'happy',
        boots: PAIRS[id - 1]?.[1] ?? C.red,
        armsDo: [{ to: [-70, 150] }, undefined],
      });
/** From behind all of them are the same, but for how they stand. */
const behind = (boots: string, leans = 0, more: PersonOptions = {}): Drawing => {
  // The hood is a separate shape laid on the face anchor and turned by the same angle. A lean has
  // to come in through `leans`: put into `more`, it would tilt the body and leave the hood where
  // it was.
  const [x, y] = anchors({ ...COAT, leans }).face;
  return stack(
    person({ ...COAT, back: true, boots, leans, ...more }),
    at(
      cel('M-8,-104C-92,-100 -94,20 -66,78Q0,100 66,78C94,20 92,-100 8,-104Q0,-112 -8,-104z', YELLOW, {
        inside: line('M0,-104V84M-60,66Q0,86 60,66', '#D99A1E', 5),
      }),
      x,
      -y,
      { turn: leans, scale: 0.84 },
    ),
  );
};
/**
 * The only one on the banner without a lean; its neighbours there lean -6, -5 and 6.
 */
const duckBehind = stack(behind(ORANGE), [-24, 24].map(webbed));
/**
 * A pale child-shaped gap beside each grown-up. All eleven use the same one, so it gives no hint
 * about who belongs there.
 */
const empty = at(silhouette(person(COAT), '#8FA3C4'), 0, 0, { opacity: 0.42 });

/** Sitting down, the soles of the boots nearly in one's face. */
const boot = (x: number, colour: string, motif: string) =>
  stack(
    cel(path`M${x - 31},6C${x - 34},-40 ${x + 34},-40 ${x + 31},6V34Q${x},58 ${x - 31},34z`, colour, { line: 5 }),
    prop(motif, 46, { x, y: 6, line: 3 }),
  );
/**
 * The feet are stacked after the bust and 18 lower, so the soles cover the front of the coat.
 */
const seated = (look: PersonOptions, feet: Drawing) =>
  standIn(stack(at(small(bust({ ...COAT, ...look }, 70), 0.74), 0, 0), at(feet, 0, 18)));
const flipper = (x: number) =>
  cel(
    path`M${x - 8},40L${x - 34},-20Q${x - 22},-34 ${x - 14},-22Q${x},-46 ${x + 14},-22Q${x + 22},-34 ${x + 34},-20L${x + 8},40z`,
    ORANGE,
    {
      line: 5,
      inside: line(path`M${x},34V-22M${x - 4},34L${x - 20},-14M${x + 4},34L${x + 20},-14`, '#D9731A', 4),
    },
  );

/** One tower of the castle: its rooms from the top, and a roof of its own. */
const ROOMS = ['#FFF0CF', '#DDF1FC', '#FFE3EA', '#E6F7DC'];
/**
 * Room colours go by (i + floor) % 4, so rooms one above the other differ, and so do those on the
 * same floor of neighbouring towers. `TOWERS` then lifts the finished tower as a whole, rooms and
 * roof together.
 */
const tower = (i: number, colour: string, roof: Drawing, floors = 3) => {
  // Centres fall at -270, -90, 90 and 270. Bodies are 184 wide on a step of 180, so neighbours
  // overlap by 4 and the drawing order in `castle` decides whose edge shows.
  const x = i * 180 - 270;
  return at(
    stack(
      cel(path`M${x - 92},${floors * 205 - 294}V-290h184V${floors * 205 - 294}z`, colour, { line: 6 }),
      at(roof, x, -278),
      Array.from({ length: floors }, (_, floor) => {
        // Floors lie at -84, 121 and 326. The body of a three-floor tower ends at 321, inside the
        // yellow ledge from 318 to 340, which hides its lower edge; two floors end at 116, inside
        // the ledge from 113.
        const y = floor * 205 - 84;
        return [
          cel(path`M${x - 80},${y}V${y - 118}q0,-66 80,-66t80,66V${y}z`, ROOMS[(i + floor) % 4] ?? C.yellow, {
            line: 5,
          }),
          cel(roundRect(x - 98, y - 8, 196, 22, 9), YELLOW),
        ];
      }),
    ),
    0,
    -(TOWERS[i] ?? 0),
  );
};
const cone = (colour: string, height = 100) =>
  cel(path`M-112,0L0,${-height}L112,0Q0,26 -112,0z`, colour, {
    inside: fill(path`M-40,16L0,${-height}L40,16z`, '#FFFFFF', { opacity: 0.3 }),
  });
/**
 * Three teeth of 40 and two gaps of 44 make 208, exactly the width from -104 to 104; change one
 * and the closing edge goes slanted.
 */
const battlements = (colour: string) =>
  cel('M-104,8V-62h40v26h44v-26h40v26h44v-26h40V8z', colour, { inside: line('M-104,-12H104', '#FFFFFF', 8) });
/**
 * The strokes are scattered by multiplication and remainder, not by chance, so the rain looks the
 * same each time. In the 800-high castle, stroke 2 starts at 554, 22. The width is fixed at 1000,
 * which both users have.
 */
const drops = (height: number) =>
  line(
    Array.from({ length: 46 }, (_, i) => path`M${(i * 277) % 1000},${(i * 411) % height}l-7,30`).join(''),
    '#FFFFFF',
    4,
    { opacity: 0.7 },
  );
/**
 * Tower 1 is drawn after 0 and 2 and so stands in front of both. The slide follows the towers and
 * the rain comes last, shifted by -500, -400 because the frame starts there.
 */
const castle = framed(
  stack(
    fill('M-500,-400H500V200H-500z', gradient(['#8FB3D1', '#C3D8E6'])),
    at(tree({ size: 1.1 }), -420, 220),
    at(tree({ size: 1.1 }), 440, 220),
    fill('M-500,190H500V400H-500z', '#7F93B8'),
    fill([-380, 60, 330].map((x) => ellipse(x, 336, 110, 16)).join(''), '#A9C3E0'),
    tower(0, '#4F8FD8', cone('#E8455E')),
    tower(2, '#58B85C', cone('#9B78F0', 90)),
    tower(3, '#F0A03C', battlements('#F0A03C'), 2),
    tower(1, '#F0705A', battlements('#F0705A')),
    // The slide is the way down for everybody.
    cel(polygon([196, 100], [286, 100], [376, 300], [376, 340], [304, 340]), '#FF7FA8', {
      inside: line('M240,106L344,334', '#FFB7CC', 26),
    }),
    at(drops(800), -500, -400),
  ),
  -500,
  -400,
  1000,
  800,
);

/**
 * The tilt follows the side: at -62 it is 12.4, at 62 it is -12.4, so the two wings lean in
 * opposite directions.
 */
const wing = (x: number) =>
  at(
    cel('M-20,-40Q0,-54 20,-40L30,14Q20,30 10,16Q2,36 -8,18Q-20,30 -28,10z', '#FFE27A', {
      line: 5,
      inside: line('M-8,16L-4,-8M10,16L8,-8', '#D99A1E', 4),
    }),
    x,
    -92,
    { turn: x / -5 },
  );
/**
 * The hands end at 62 to either side and 100 up, where `wing` is drawn at a height of 92. Arms and
 * wings have to be moved together, or the hands show.
 */
const DUCK: PersonOptions = { ...COAT, armsDo: [{ to: [-62, 100] }, { to: [62, 100] }] };
const FEET = [-34, 34].map(webbed);
/** The face under the hood is only seen by the puddle. */
const duckBelow = stack(
  person({ ...DUCK, hair: 'bald', animal: 'duck', mood: 'smug', boots: ORANGE }),
  [-62, 62].map(wing),
  FEET,
);
/**
 * Kept as a path string because `last` needs it three times: for the water, as the clip for the
 * reflection, and for the tint over it.
 */
const POOL =
  'M500,996C640,974 700,1010 806,1018C900,1040 850,1120 872,1190C900,1330 700,1356 520,1350C330,1360 120,1330 140,1190C160,1120 110,1050 210,1022C300,1002 400,1010 500,996z';
/** Each of them has noticed something else. */
const WITNESSES: readonly (readonly [x: number, y: number, look: PersonOptions])[] = [
  [176, 884, { mood: 'sleep', leans: -8 }],
  [262, 900, { mood: 'laugh', pose: 'cheeks' }],
  [344, 884, { mood: 'doubt', pose: 'hips', look: 1 }],
  [652, 884, { mood: 'cry' }],
  [850, 884, { mood: 'calm', pose: 'hips' }],
  [930, 900, { mood: 'angry', leans: 6 }],
];
/**
 * Turned by 180 and flipped, `duckBelow` becomes a mirror image from top to bottom, clipped to the
 * pool with its feet at the near shore. The witnesses leave the middle free between 344 and 652
 * for the upright `duck`, which the closing in index.ts brings in separately.
 */
const last = ownScreen(
  gradient(['#8FB3D1', '#DCE8EE', '#C3D8E6']),
  at(tree({ size: 1.6 }), 150, 850),
  at(tree({ size: 1.5 }), 860, 850),
  cel('M0,800H1000V900H0z', '#F2C9A0'),
  fill('M0,860H1000V1750H0z', '#7F93B8'),
  WITNESSES.map(([x, y, look], i) =>
    at(person({ ...COAT, boots: PAIRS[i]?.[1] ?? C.red, ...look }), x, y, { scale: 0.62 }),
  ),
  fill(POOL, '#A9CDE8'),
  clipTo(
    stack(
      fill('M0,970H1000V1090Q500,1030 0,1100z', '#D6EAF6'),
      at(duckBelow, 500, 986, { turn: 180, flip: true, scale: 1.16 }),
      fill(POOL, '#8FC4EA', { opacity: 0.2 }),
      line('M230,1110q40,-14 80,0M690,1220q40,-14 80,0M250,1260q30,-12 60,0', '#FFFFFF', 7),
    ),
    POOL,
  ),
  drops(1750),
);

/**
 * Each place yields three pictures: the seated piece under its number, the standing child as `on`,
 * and the grown-up with the gap as `back`, the name index.ts bumps. The parent's offset is divided
 * by `SCALE` because the outer scale multiplies it again, which leaves exactly `BESIDE`.
 * `straight` and `duck` are named by the closing and must keep those keys.
 */
export default pictures('f22328', {
  wall: castle,
  cone: stack(
    cel(roundRect(-34, -12, 68, 14, 5), '#FF8A3D'),
    cel('M-22,-12L-7,-74H7L22,-12z', '#FFCB3D', { inside: line('M-20,-34H20', '#FFFFFF', 11) }),
  ),
  bear: at(prop('teddy-bear', 74), 0, -37),
  ...Object.fromEntries(
    PLACES.flatMap(([id]) => [
      [
        id,
        id === 11
          ? seated({ wears: [['rainHood', YELLOW], 'mask'], mood: 'calm' }, stack([-33, 33].map(flipper)))
          : seated(
              { mood: MOODS[id - 1] ?? 'happy' },
              stack([-33, 33].map((x) => boot(x, PAIRS[id - 1]?.[1] ?? C.red, PAIRS[id - 1]?.[0] ?? 'star'))),
            ),
      ],
      [`on${id}`, child(id)],
      [`back${id}`, at(stack(at(parentOf(id), -BESIDE / SCALE, 0), empty), 0, 57.5, { scale: SCALE })],
    ]),
  ),
  straight: last,
  /** The hood hangs down to its chest. */
  duck: stack(behind(ORANGE, 0, DUCK), [-62, 62].map(wing), FEET),
  witness: guest('目击者', {
    ...COAT,
    boots: C.red,
    mood: 'shock',
    look: -1,
    armsDo: [{ to: [-96, 70] }, { to: 'mouth' }],
  }),
  teacher: live('teacher', {
    side: 'right',

    pose: 'propose',
    leans: -6,
    mood: 'happy',
    armsDo: [undefined, { to: [196, 176] }],
    holds: [undefined, at(plaque('最直奖', 32, { colour: C.red, ink: '#FFE9A0' }), 24, -40)],
  }),
  guard: guest('门卫', {
    ...GUARD,
    mood: 'smug',
    look: -1,
    armsDo: [{ to: [-56, 236] }, 'hips'],
    holds: [prop('baguette-bread', 170), undefined],
  }),
  banner: card.plain(
    card.ground('rays', '#7FA6C9'),
    ...[0, 1, 2, 3].map(
      (i) =>
        [
          i === 2 ? duckBehind : behind(PAIRS[i]?.[1] ?? INK, [-6, -5, 0, 6][i]),
          46 + i * 70,
          176,
          { scale: 0.46 },
        ] as const,
    ),
  ),
});
