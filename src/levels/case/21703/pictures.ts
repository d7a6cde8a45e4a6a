/** The last bus, four minutes past midnight. Its passengers ride to the night shift, and the horror gets in at the front. */
import {
  at,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  framed,
  glow,
  gradient,
  grip,
  guest,
  head,
  LOOKS,
  light,
  line,
  live,
  type Mood,
  note,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  polygon,
  prop,
  rigOf,
  rod,
  roundRect,
  silhouette,
  small,
  stack,
  toCard,
  words,
} from '../../../../kit/index.ts';

/**
 * PALE colours the passengers' skin and also the separately drawn necks and ears in frightened, so
 * the two cannot drift apart. Seat seams are lightened from SEAT and follow it when it changes.
 */
const [INK, SEAT, BUS, PALE] = ['#3D2436', '#3F6FC4', '#3FA7A0', '#DDE3FA'];
/**
 * Spread into GRAN and each CREW entry, and passed to grip, so the hands on the seats and on the
 * taken sign match the passengers' skin.
 */
const pale = { skin: PALE, shadow: false } as const;
/**
 * Shared by both halves of twisted and by leaning, so she stays the same person in each picture.
 * Change her hair or clothes here, not in one of those.
 */
const GRAN: PersonOptions = {
  ...pale,
  sex: 'f',
  age: 'old',
  hair: 'bun',
  hairColour: 'white',
  outfit: 'granny',
  colour: '#8A7AB8',
};
/**
 * The order matters: look picks people by index, and the ghosts, windows and seat rows name them
 * by number. Moving an entry changes who appears in several pictures. Hair colour is left out
 * because look adds it.
 */
const CREW = [
  { ...pale, hair: 'long', sex: 'f', outfit: 'gown' },
  { ...pale, hair: 'crew', outfit: 'suit', colour: '#6B7AB0' },
  { ...pale, hair: 'bob', sex: 'f', outfit: 'school' },
  { ...pale, hair: 'short', as: 'clerk' },
  { ...pale, hair: 'twin', sex: 'f', outfit: 'skirt', colour: C.pink },
  { ...pale, hair: 'receding', outfit: 'vest' },
] satisfies PersonOptions[];
/**
 * Paired with CREW by position. Both lists have six entries and are wrapped separately, so person
 * and colour stay together; if one list grew alone, the pairs would shift after the first round.
 */
const HAIR = ['#43304A', '#AEB8E8', '#6A5A90', '#EFEAF2', '#43304A', '#8C9AD8'];
/**
 * The index wraps, which the middle seat row needs: it starts at 3 and its fourth seat asks for 6,
 * which gives person 0 again. Indices must not be negative, since the remainder would then be
 * negative too and find no entry.
 */
const look = (i: number): PersonOptions => ({ ...CREW[i % CREW.length], hairColour: HAIR[i % HAIR.length] });

/**
 * Forty slanted strokes joined into a single path. The multipliers scatter them without a random
 * source, so the picture is the same each time: stroke 8 starts at x 1096 % 1000 = 96, y 712, and
 * stroke 9 at x 233, y 801 % 760 = 41.
 */
const rain = (colour = '#8FA6E0') =>
  line(Array.from({ length: 40 }, (_, i) => path`M${(i * 137) % 1000},${(i * 89) % 760}l-10,34`).join(''), colour, 4);
/**
 * Drawn downwards from its origin to a tip at -24,180, so it is placed by its top: at 440,190 in
 * bg1 the tip lands at 416,370.
 */
const bolt = fill(polygon([20, 0], [-30, 90], [4, 90], [-24, 180], [50, 66], [14, 66], [44, 0]), '#FFF3A0');
/** Each hair by itself, bent by the fright. */
const STRANDS = Array.from({ length: 9 }, (_, i) => {
  // Nine strands fan out 17 degrees apart, from -68 for i = 0 through upright for i = 4 to 68 for
  // i = 8, converted to radians. The remainder varies the length without chance: 88 for i = 0, 103
  // for i = 1, 96 for i = 2.
  const [turn, long] = [((i - 4) * 17 * Math.PI) / 180, 88 + ((i * 37) % 22)];
  // Unit direction from the middle of the head to the tip. The cosine is negated because y grows
  // downwards, so a turn of 0 points straight up.
  const [x, y] = [Math.sin(turn), -Math.cos(turn)];
  // The direction of the dip after this strand: 0.17 radians is nearly 10 degrees, a little more
  // than half the step, so the dip falls between this tip and the next.
  const [nx, ny] = [Math.sin(turn + 0.17), -Math.cos(turn + 0.17)];
  // One curve runs out to the tip and a second comes back to radius 62, where the next strand
  // begins. Tips lean 9 units to alternate sides; for i = 4 the tip is at -9,-104. There is no
  // starting move in the piece, so the text must follow one, as it does after M-64,-6 in
  // frightened.
  return path`Q${x * 80 - 7},${y * 84} ${x * long + (i % 2 ? 9 : -9)},${y * long}Q${x * 86 + 9},${y * 92} ${nx * 62},${ny * 62}`;
}).join('');
/** Somebody from behind over the back of a seat, hair on end. */
const frightened = (i: number) =>
  stack(
    // A pale neck, and two ears that have heard him.
    cel(roundRect(-27, 20, 54, 60, 12), PALE),
    at(head({ ...look(i), turns: 'away' }), 0, 0),
    [-1, 1].map((side) =>
      cel(ellipse(side * 63, 12, 15, 19), PALE, { inside: line(path`M${side * 66},4v14`, '#AEB8E8', 5) }),
    ),
    cel(`M-64,-6${STRANDS}L64,-6Q50,44 0,44Q-50,44 -64,-6z`, HAIR[i % HAIR.length] as string),
    fill(ellipse(0, -2, 62, 34), HAIR[i % HAIR.length] as string),
    line(
      'M-34,-30Q-44,-60 -62,-78M-8,-36Q-10,-70 -16,-98M18,-36Q24,-70 34,-92M42,-28Q52,-50 68,-66',
      light(HAIR[i % HAIR.length] as string, 0.25),
      5,
    ),
  );
/**
 * Takes the same index as frightened, so row can use either. Odd passengers tip by 24 and even
 * ones by -24, so neighbours lean opposite ways.
 */
const sunk = (i: number) => at(head({ ...look(i), turns: 'away' }), 0, 12, { turn: i % 2 ? 24 : -24 });
/**
 * Four seats around x 500 with a wider gap in the middle for the aisle. The extra 20 is not
 * scaled, so the aisle stays open in the small far row: at scale 0.46 the inner right seat is at
 * 500 + 54.2 + 20 = 574.2. The passenger is painted before the seat that hides the body, and the
 * hands last, over its edge. Raised heads and hands depend on who being frightened itself; another
 * function, even one wrapping it, gets the lower head and no hands. Callers go from far to near so
 * that closer rows cover farther ones.
 */
const row = (scale: number, y: number, first: number, who = frightened) =>
  [-1.62, -0.62, 0.62, 1.62].map((x, i) =>
    at(
      stack(
        at(who(first + i), 0, who === frightened ? -122 : -84),
        cel(roundRect(-74, -46, 148, 260, 34), SEAT, {
          inside: line('M-40,-10V200M0,-10V200M40,-10V200', light(SEAT, 0.25), 9),
        }),
        cel(roundRect(-46, -58, 92, 36, 16), '#FFF6E3'),
        who === frightened && [-1, 1].map((side) => at(grip(pale, 0.9), side * 76, 16, { turn: side * 90 })),
      ),
      500 + x * 190 * scale + Math.sign(x) * 20,
      y,
      { scale },
    ),
  );
/** The bus from the last row. */
const inside = (sky: Parameters<typeof fill>[1], ahead: Drawing[], who = frightened) =>
  ownScene(
    '#34407A',
    cel('M-20,-20H1020L660,170H340z', '#5E6CB0', { inside: line('M500,0V170', '#FFF6D0', 30) }),
    cel('M-20,800L360,470H640L1020,800z', '#8C7BB0'),
    cel('M-20,60L340,190V440L-20,640zM1020,60L660,190V440L1020,640z', '#4A5796'),
    fill('M0,130L130,172V430L0,490zM150,178L240,206V380L150,420zM256,210L320,226V350L256,376z', sky),
    fill('M1000,130L870,172V430L1000,490zM850,178L760,206V380L850,420zM744,210L680,226V350L744,376z', sky),
    cel(roundRect(342, 160, 316, 322, 12), '#4A5796'),
    cel(roundRect(384, 184, 232, 298, 10), sky as string),
    ...ahead,
    line('M-10,120L340,196M1010,120L660,196', C.yellow, 12),
    row(0.46, 446, 0, who),
    row(0.74, 524, 3, who),
    row(1.14, 664, 1, who),
  );
/**
 * Goes straight to ownScene as the backdrop of bg5. The two calls of inside pass plain colour
 * strings instead, which its cast of sky to string for the windscreen relies on.
 */
const storm = gradient(['#20235C', '#4C58A0']);
/**
 * The stance is spread last, so a caller can override the look or the shadow. It serves the still
 * scenes and the banner; the boss, sitting and copying entries go through live instead, so a
 * change here does not reach them.
 */
const boss = (stance: PersonOptions) => person({ ...LOOKS.boss, shadow: false, ...stance });
/**
 * The offset of 34 lowers the case from the point where it is held, so that it hangs from the
 * hand. Other pictures make their own case in another size.
 */
const briefcase = prop('briefcase', 90, { y: 34 });

/** Seats that face each other across the aisle he comes along. */
const wagon = ownScene(
  '#4A5796',
  fill('M0,470H1000V780H0z', '#8C7BB0'),
  [60, 380, 700].map((x) => [
    cel(roundRect(x, 130, 260, 220, 26), '#2B2F6C', { line: 9 }),
    at(framed(rain(), 40, 40, 236, 196), x - 28, 102),
  ]),
  cel('M-20,92H1020V112H-20z', C.yellow),
  at(silhouette(boss({ pose: 'hips' }), '#5A4A86'), 505, 476, { scale: 0.66, turn: 180 }),
  rod('M834,100V720', C.yellow, 11),
  at(words('Z', 44, { colour: '#FFFFFF' }), 306, 250),
  at(words('z', 40, { colour: '#FFFFFF' }), 284, 284),
  [0, 600].map((x) =>
    at(
      stack(
        cel(roundRect(-10, 372, 410, 170, 30), SEAT, {
          inside: line('M90,392V520M190,392V520M290,392V520', light(SEAT, 0.25), 10),
        }),
        cel(roundRect(-20, 520, 430, 70, 24), light(SEAT, 0.15)),
        cel('M0,590H390V630H0z', '#34407A'),
      ),
      x,
      0,
    ),
  ),
);
/**
 * The strap ends at y -18, exactly where the loop begins: its centre is at 12 and its radius is
 * 30. Change one and the other has to follow, or a gap opens.
 */
const ring = stack(rod('M0,-70V-18', '#F2E2C4', 6, { line: 4 }), rod(ellipse(0, 12, 30), '#FFB23E', 8));
/**
 * Laid out around the origin so that the red stroke of clue 28, from -52,36 to 52,-44, crosses its
 * middle.
 */
const cloud = cel(
  'M-70,10Q-84,-30 -44,-36Q-20,-66 14,-46Q56,-58 62,-22Q90,0 60,22Q20,42 -20,28Q-60,38 -70,10z',
  '#FFFFFF',
  {
    line: 5,
  },
);
/** It comes out of a mouth at the left. */
const breath = stack(
  fill(ellipse(-38, 8, 9, 7), '#FFFFFF', { opacity: 0.9 }),
  fill(ellipse(-16, 2, 15, 12), '#FFFFFF', { opacity: 0.85 }),
  fill(ellipse(14, -6, 22, 17) + ellipse(34, -14, 16, 13), '#FFFFFF', { opacity: 0.75 }),
);
/**
 * The words come after the prop so that they lie on top of it, and they stay level while the paper
 * is turned by -8. Their white outline sets them off from the print below.
 */
const ticket = stack(
  prop('ticket', 84, { turn: -8 }),
  at(words('去年', 24, { colour: '#C23A3A', line: 3, ink: '#FFFFFF' }), 0, 0),
);
/** A shoe from behind: where its tip should be, one sees the heel. */
const heel = stack(
  cel('M-17,-26Q-20,10 -18,22H18Q20,10 17,-26z', '#8A4A3C'),
  cel(ellipse(0, -26, 17, 8), '#FFFFFF', { line: 3.5 }),
  line('M0,-14V8', '#5E2F2A', 4),
  cel(roundRect(-19, 16, 38, 16, 4), '#43304A'),
);
/**
 * The shape is symmetrical, so the same drawing serves for both feet. Soles 38 wide at -24 and 24
 * leave a gap of 10 between them.
 */
const heels = stack(at(heel, -24, 0), at(heel, 24, 0));
/** Oil that has run down, and a seed or two. */
const chilli = stack(
  fill(
    'M-34,-14Q-16,-34 8,-26Q38,-28 34,-4Q36,10 26,10Q26,34 19,34Q12,34 12,12Q2,12 0,20Q0,50 -8,50Q-16,50 -15,16Q-36,14 -34,-14z',
    '#D9402E',
  ),
  fill(ellipse(-12, -8, 4, 3) + ellipse(10, -12, 4, 3) + ellipse(-2, 4, 3, 3), '#FFD75E'),
);
/**
 * Painted from the back forwards: the fruit, then the icy streaks across it, then the snowflake at
 * the upper right.
 */
const frost = stack(
  prop('watermelon', 130),
  line('M-56,20L-40,-10M-20,34L-8,0M26,30L24,-4M56,6L34,-16', '#D8F2FF', 9),
  prop('snowflake', 46, { x: 50, y: -40 }),
);
/** Her back is turned to us, and so is her face. */
const twisted = (stance: PersonOptions) => {
  // The stance comes last and can replace the scared mood or the glance, but it reaches the head
  // alone. The body below is drawn from GRAN as it is, so hair or clothes passed in here would not
  // match it.
  const eyes: PersonOptions = { ...GRAN, mood: 'scared', look: -1, ...stance };
  // The order makes the twist: a body seen from behind, the label and stain on its back, then a
  // head that faces forward. The blank eye is a disc laid over the finished face, 21 to the right
  // of the head's centre and 8 below it, so it has to move along with the head.
  return stack(
    person({ ...GRAN, back: true }),
    // As on a parcel.
    at(plaque('此面朝后', 19, { width: 94, height: 28, colour: '#FFF6E3' }), 0, -222),
    at(chilli, 4, -176, { scale: 0.86 }),
    at(head(eyes), 0, -304),
    // The other one has not been drawn yet.
    at(stack(fill(ellipse(0, 0, 23), '#C9D3F4'), line(ellipse(0, 0, 17), '#6F7AB8', 4, { dash: '8 6' })), 21, -296),
    line('M-34,-250q8,10 20,8M34,-250q-8,10 -20,8', '#8A93C4', 5),
  );
};
/** The bus from outside, in the rain: its windows are light. */
const pane = '#FFE9A0';

/**
 * The two lean by opposite amounts of the same turn, and the second one, who cries whatever mood
 * is passed, reaches across to the first. Both are placed at y 210, below the window's lower edge
 * at 100, so the clip in windowOf cuts them off there.
 */
const hugging = (a: number, b: number, mood: Mood, turn = 8) =>
  stack(
    at(small(person({ ...look(a), mood, tilt: turn, pose: 'cheeks' }), 0.62), -38, 210),
    at(small(person({ ...look(b), mood: 'cry', tilt: -turn, armsDo: [{ to: [-60, 226] }, undefined] }), 0.62), 38, 210),
  );
/**
 * Pane and people are clipped around the origin and then moved to y 330, which turns -90 to 100
 * into 240 to 430. The frame is drawn afterwards in scene coordinates at that same place, outside
 * the clip, so its stroke stays whole. A new size has to be entered in the fill, the clip and the
 * frame alike. At x 348 and 562 the windows end at 448 and 662, which leaves 14 between them and
 * 14 before the door at 676.
 */
const windowOf = (x: number, a: number, b: number, mood: Mood) =>
  stack(
    at(
      clipTo(stack(fill('M-100,-90H100V100H-100z', pane), hugging(a, b, mood)), roundRect(-100, -90, 200, 190, 20)),
      x,
      330,
    ),
    line(roundRect(x - 100, 240, 200, 190, 20), INK, 9),
  );

/**
 * The keys are the names by which the story finds its pictures: numbers such as 19 or 12 are the
 * clue ids in its scenes, and taken, sheet, ghost2 and dead are shown, moved or hidden there by
 * name. Number keys come first, in ascending order, when an object is listed, so nothing should
 * depend on the order written here. In bg4 the glance 1 - i gives 1, 0 and -1, which turns the
 * outer two heads inwards, and the seats are painted later to cover their necks. The meeting
 * passes sunk, so nobody there holds on to a seat.
 */
export default pictures('f21703', {
  bg1: inside('#2B3474', [
    at(bolt, 440, 190),
    at(glow(150, '#B8C4FF'), 500, 340),
    at(
      small(boss({ mood: 'laugh', pose: 'hips', armsDo: ['wave', undefined], holds: [undefined, briefcase] }), 0.66),
      500,
      474,
    ),
  ]),
  bg3: wagon,
  bg4: ownScene(
    BUS,
    cel(roundRect(130, 96, 740, 470, 44), pane, { line: 16 }),
    [200, 490, 800].map((x, i) => at(head({ ...look(i + 3), mood: 'scared', look: 1 - i }), x, 380, { scale: 0.62 })),
    cel('M110,420H890V640H110z', SEAT, {
      inside: line('M250,430V640M400,430V640M550,430V640M700,430V640', light(SEAT, 0.25), 10),
    }),
  ),
  front4: framed(
    stack(
      cel('M-20,548H1020V800H-20z', BUS, {
        inside: stack(fill('M-20,600H1020V628H-20z', '#FFFFFF'), fill('M-20,640H1020V652H-20z', '#FFFFFF')),
      }),
      rain('#DDE8FF'),
      line('M180,150L300,120M190,190L260,172', '#FFFFFF', 12),
    ),
    0,
    0,
    1000,
    780,
  ),
  bgmeeting: inside(
    '#FFB59A',
    [
      at(fill(ellipse(0, 0, 60), '#FFF3B0'), 560, 300),
      at(small(boss({ mood: 'laugh', pose: 'scold' }), 0.66), 540, 474),
      at(
        stack(
          cel(roundRect(-62, -50, 124, 110, 8), '#FFFFFF'),
          at(words('第99项', 30, { colour: C.red }), 0, -16),
          line('M-40,14H40M-40,36H20', INK, 6),
        ),
        436,
        290,
      ),
    ],
    sunk,
  ),
  bg5: ownScene(
    storm,
    rain('#6F80C8'),
    fill('M0,640H1000V780H0z', '#4A4F86'),
    line('M200,742H330M540,742H690', '#8C93C8', 8),
    cel(roundRect(60, 170, 900, 490, 46), BUS, {
      inside: stack(fill('M0,520H1000V546H0z', '#FFFFFF'), fill('M0,170H1000V210H0z', light(BUS, 0.25))),
    }),
    cel(roundRect(345, 182, 220, 44, 10), INK),
    at(words('末班 夜班', 28, { colour: '#FFD23E' }), 455, 205),
    windowOf(348, 0, 1, 'shock'),
    windowOf(562, 4, 5, 'scared'),
    cel(roundRect(676, 236, 170, 424, 14), pane, { line: 9 }),
    [320, 590].map((x) => cel(ellipse(x, 660, 66), '#43365C', { inside: fill(ellipse(x, 660, 28), '#C9D3E2') })),
  ),
  dead: ownScene(
    '#2B2357',
    [0, 1, 2].map((i) => at(head({ ...look(i), mood: 'shock' }), 250 + i * 250, 400, { scale: 1.8 })),
  ),
  boss: live('boss', { mood: 'laugh', pose: 'hips', armsDo: [undefined, 'wave'], shadow: false }),
  breath,
  sitting: live('boss', { mood: 'smug', pose: 'hug', hugs: prop('briefcase', 130), look: 1 }),
  copying: live('boss', {
    mood: 'happy',
    side: 'right',
    armsDo: [{ to: [88, 222] }, 'hold'],
    holds: [prop('pencil', 50), prop('purse', 88)],
  }),
  sheet: note(['考勤'], { width: 96, height: 110, ink: '#C23A3A' }),
  lady: rigOf(twisted({}), { idle: 'breathe' }),
  leaning: guest('老太太', {
    ...GRAN,
    mood: 'cry',
    legsDo: [{ to: [-50, 0] }, { to: [40, 0] }],
    armsDo: [{ to: [-84, 250] }, 'wave'],
    leans: -8,
  }),
  ghost1: guest('乘客一', { ...look(0), mood: 'sleep', pose: 'sit', tilt: 14, face: { eyes: 'wide' } }),
  ghost2: guest('乘客二', { ...look(1), mood: 'scared', pose: 'sit', armsDo: ['cover', 'cover'] }),
  ghost3: guest('乘客三', { ...look(2), mood: 'scared', pose: 'sit', look: -1 }),
  ghost4: guest('乘客四', { ...look(3), mood: 'scared', armsDo: ['hold', { to: [58, 270] }], look: -1 }),
  19: ticket,
  28: stack(cloud, line('M-52,36L52,-44', '#E0304A', 11)),
  14: prop('eye', 80),
  13: heels,
  16: line(ellipse(0, 0, 70, 18), '#FFE066', 6, { dash: '12 10' }),
  21: prop('eye', 70),
  20: stack(
    rod('M-40,10A44,34 0 1 1 40,10', '#FFCB3D', 9, { line: 4 }),
    cel(polygon([24, 2], [58, 0], [38, 32]), '#FFCB3D', { line: 3.5 }),
  ),
  18: stack(chilli, prop('hot-pepper', 50, { x: 20, y: 16 })),
  15: prop('briefcase', 96),
  12: frost,
  torch: prop('flashlight', 92, { turn: -45 }),
  taken: stack(
    cel(roundRect(-82, -50, 164, 100, 12), '#FFFFFF', { line: 7 }),
    at(words('有人', 64, { colour: C.red }), 0, 0),
    [-1, 1].map((side) => at(grip(pale, 0.9), side * 82, 20, { turn: side * 90 })),
  ),
  ring,
  hammer: stack(cel(roundRect(-36, -44, 72, 88, 10), C.red), prop('hammer', 60)),
  board: stack(
    rod('M0,0V-160', '#C9D3E2', 12, { line: 6 }),
    cel(roundRect(-70, -306, 140, 150, 14), '#FFFFFF', { line: 8 }),
    at(words('明晚', 42, { colour: C.red }), 0, -272),
    at(words('00:04', 42), 0, -222),
    line('M-50,-184Q0,-192 50,-184', C.red, 7),
  ),
  banner: toCard(
    framed(
      stack(
        fill('M0,0H300V175H0z', '#2B3474'),
        at(bolt, 46, 8, { scale: 0.7 }),
        at(glow(120, '#B8C4FF'), 150, 90),
        at(boss({ mood: 'laugh' }), 150, 300, { scale: 0.72 }),
        at(frightened(2), 46, 140, { scale: 0.76 }),
        at(frightened(3), 254, 140, { scale: 0.76 }),
      ),
      0,
      0,
      300,
      175,
    ),
  ),
});
