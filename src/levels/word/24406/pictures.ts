/** The meeting room on a Monday: a chair as large as a wall, and in it, quite small, somebody with a tie and eight sentences. */
import {
  arm,
  at,
  cel,
  creature,
  type Drawing,
  ellipse,
  fill,
  guest,
  head,
  INK,
  LOOKS,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  pictures,
  poster,
  prop,
  rival,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the duel figure, the head in head2 and the signer in the last scene, each adding only
 * pose and mood. The sleeve of one arm at the printer repeats this blue by hand.
 */
const HR: PersonOptions = { hair: 'fringe', outfit: 'suit', colour: '#6C7BB8', wears: ['glasses'] };
/**
 * Used for the listener with the clipboard and again for the second signer, so both stay the same
 * person.
 */
const CLERK: PersonOptions = { sex: 'f', hair: 'bun', outfit: 'shirt', colour: '#F2B98F' };
/**
 * The green of this shirt is repeated by hand on the other sleeve at the printer.
 */
const NEWCOMER: PersonOptions = { hair: 'curly', hairColour: 'brown', outfit: 'shirt', colour: '#8FCFA0' };
/**
 * Taken apart by position, so the order of names and colours must match. BRASS colours the beak as
 * well as buttons and door knob, and RED the tie, the stamps and all the ink.
 */
const [LEATHER, BRASS, WOOD, RED] = ['#9A4452', '#F2B632', '#B8763A', '#E0342A'];

/**
 * Drawn upright around x = 0, from y -44 to 46, and placed by the parrot at 36,26 and 0.78 of its
 * size. That puts it between about y -8 and 62, on the belly and close under the beak; being last
 * in the stack it covers both.
 */
const tie = cel('M-12,-44H12L16,-30L22,26L0,46L-22,26L-16,-30z', RED, { inside: line('M-16,-28H16', '#FFD43B', 5) });
const LEAF = '#2FA84F';
/** Round as whoever sits all day; it looks at whoever asks. */
const parrot = stack(
  cel('M-34,44L-96,104L-70,112L-58,122L-4,92z', '#23853D', {
    inside: line('M-40,60L-76,106M-20,72L-58,118', '#176B2C', 5),
  }),
  line('M14,90V104M14,104h-16M14,104h16M46,88V104M46,104h-16M46,104h16', INK, 15),
  line('M14,90V104M14,104h-16M14,104h16M46,88V104M46,104h-16M46,104h16', '#F2A23A', 7),
  cel('M4,-52Q82,-44 78,28Q72,96 18,98Q-42,92 -44,30Q-42,-36 4,-52z', '#B5DE4A', {
    inside: line('M34,52q10,10 20,0M24,72q10,10 20,0', '#8FBF2E', 5),
  }),
  cel('M-38,-14Q-6,-36 12,6Q20,56 -30,92Q-66,48 -38,-14z', LEAF, {
    inside: line('M-46,22Q-20,34 10,20M-50,48Q-24,58 4,50M-40,70Q-22,76 -8,70', '#1F8A3C', 5),
  }),
  cel(ellipse(26, -64, 50, 46), LEAF, {
    inside: fill('M-40,-120H90V-84Q36,-104 -40,-72z', '#E8402F'),
  }),
  cel('M62,-82Q100,-80 92,-34Q82,-46 62,-48z', BRASS),
  cel(ellipse(38, -64, 16), '#FFFFFF', { line: 4 }),
  fill(ellipse(43, -63, 7.5), INK),
  fill(ellipse(46, -67, 2.8), '#FFFFFF'),
  fill(ellipse(22, -42, 9, 6), '#FF9C8A', { opacity: 0.8 }),
  cel('M-14,-24Q24,-4 70,-26L72,-12Q26,12 -16,-8z', '#FFFFFF', { line: 4 }),
  at(tie, 36, 26, { scale: 0.78, turn: -4 }),
);
/**
 * At 220 the parrot keeps the size it is drawn in; 430 makes it 1.95 times as large and 156 about
 * 0.71. The red ink under the chief relies on this: the foot at 46,104 lands on about 90,203, and
 * the blot is drawn at 92,202, so another size there needs the blots moved.
 */
const bird = (size: number) => at(parrot, 0, 0, { scale: size / 220 });

/** As high as a house: leather in quilts, a brass button where they meet. Origin in the middle of its upper edge. */
const throne = (width: number, height: number) => {
  // Rows lie 74 apart and knots 104, with every other row shifted by 52. The quilting draws from
  // each knot to 52 left and right and 74 down, which is just where the next row has its knots, so
  // these numbers only change together. A height of 600 gives 9 rows, from y 70 to 662, and 7
  // knots reach 312 to either side, so the pattern runs past the leather on the sides and below
  // instead of stopping short.
  const knots = Array.from({ length: Math.ceil(height / 74) }, (_, i) =>
    Array.from({ length: 7 }, (_, k): [number, number] => [(k - 3) * 104 + (i % 2 ? 52 : 0), 70 + i * 74]),
  ).flat();
  // Everything is measured from the middle outwards. At 520 wide the frame ends at -260 and 260
  // and the leather 44 further in, at -216 and 216. The width must stay above 240, since the flat
  // part of the leather's upper edge runs from 120 - side to side - 120 and would turn back on
  // itself.
  const side = width / 2;
  return stack(
    cel(
      `M${-side},${height}V130Q${-side - 36},20 ${90 - side},26Q0,-46 ${side - 90},26Q${side + 36},20 ${side},130V${height}z`,
      '#7C3342',
      { line: 9 },
    ),
    cel(
      `M${44 - side},${height}V140Q${44 - side},66 ${120 - side},64Q0,2 ${side - 120},64Q${side - 44},66 ${side - 44},140V${height}z`,
      LEATHER,
      {
        line: 6,
        inside: stack(
          line(knots.map(([x, y]) => `M${x},${y}l52,74M${x},${y}l-52,74`).join(''), '#7C3342', 6),
          knots.map(([x, y]) => cel(ellipse(x, y, 9), BRASS, { line: 4 })),
        ),
      },
    ),
  );
};
/** Its front; the origin lies in the middle of its top. */
const armrest = (height: number) =>
  stack(
    cel(roundRect(-70, 50, 140, height, 16), '#8A3A4A', {
      line: 7,
      inside: line(`M-40,60V${height}M40,60V${height}`, '#6E2C3A', 5),
    }),
    cel(ellipse(0, 70, 84, 70), '#B25262', {
      line: 7,
      inside: stack(line(ellipse(0, 70, 52, 42), '#8A3A4A', 6), fill(ellipse(0, 70, 16), BRASS)),
    }),
  );
/**
 * The origin lies in the middle of the threshold, so a door is placed at the height of the
 * skirting line; frame and leaf reach 10 below it and cover the white line there. An open door is
 * only a brighter filling: the panels and the knob drop out because stack is then handed false.
 */
const doorway = (open: boolean) =>
  stack(
    cel(roundRect(-94, -400, 188, 410, 8), '#8A5A3A', { line: 7 }),
    fill(roundRect(-76, -382, 152, 392, 4), open ? '#FFE9B8' : '#C98A4E'),
    !open &&
      stack(line('M-50,-350H50V-210H-50zM-50,-180H50V-30H-50z', '#A86A38', 7), cel(ellipse(-56, -196, 10), BRASS)),
  );
/**
 * Painted from back to front: wall, stripes, floor, skirting line. The stripes may run the full
 * height because the floor covers their lower part, so it has to come after them. Thirteen stripes
 * of 40, one every 80, end at 960 + 40 = 1000, exactly the width of the room.
 */
const room = (height: number, skirting: number) =>
  stack(
    fill(`M0,0H1000V${height}H0z`, '#BFD9EE'),
    fill(Array.from({ length: 13 }, (_, i) => `M${i * 80},0h40v${height}h-40z`).join(''), '#CBE2F4'),
    fill(`M0,${skirting}H1000V${height}H0z`, '#8FA8C8'),
    line(`M0,${skirting}H1000`, '#FFFFFF', 14),
  );

/**
 * The origin is the middle of the lower edge, so what lies on the sheet needs a negative y: on a
 * sheet 30 high the word goes to -15.
 */
const paper = (width: number, height: number, ...on: Drawing[]) =>
  stack(cel(roundRect(-width / 2, -height, width, height, 5), '#FFFFFF'), ...on);
/**
 * The point given is the middle of the words, not their start. Colour comes before turn, so
 * whoever wants to tilt a word has to give its colour as well.
 */
const text = (what: string, size: number, x: number, y: number, colour = INK, turn = 0) =>
  at(words(what, size, { colour }), x, y, { turn });
/**
 * Ring and mark are stacked first and tilted together, so the mark stays in the middle of its ring
 * at any angle. The three on the box have different tilts, as if stamped by hand.
 */
const sealed = (what: string, x: number, y: number, turn: number) =>
  at(stack(line(ellipse(0, 0, 25), RED, 5), words(what, 28, { colour: RED })), x, y, { turn });

/** What each question is about, with the traces of twenty years; all stand on their foot. */
const TRACES: readonly Drawing[] = [
  // Everybody has had it but the boss.
  stack(
    cel(ellipse(0, -8, 44, 12), '#5A5670'),
    line('M0,-10Q0,-60 26,-96', INK, 13),
    at(prop('microphone', 84), 24, -104, { turn: -10 }),
    // It has been spun over.
    fill(ellipse(-22, -84, 44), '#FFFFFF', { opacity: 0.5 }),
    at(prop('spider-web', 92), -22, -84, { turn: 10 }),
    prop('spider', 40, { x: -66, y: -26 }),
  ),
  stack(
    cel(roundRect(-130, -150, 260, 86, 18), '#FFFFFF', {
      inside: stack(line('M-104,-84H104', '#B9AFC6', 9), text('空调', 30, 0, -118, '#8F86A8')),
    }),
    [-106, -54, -2, 50, 102].map((x, i) =>
      at(
        stack(
          cel(roundRect(-25, 0, 50, 66, 3), i % 2 ? '#FFE36A' : '#FFC9DC', { line: 4 }),
          text(`${i + 5}周`, 24, 0, 34),
        ),
        x,
        -82 + (i % 2) * 10,
        { turn: (i % 3) * 5 - 5 },
      ),
    ),
  ),
  // Approved before it was opened.
  stack(
    cel(roundRect(-92, -130, 184, 130, 8), '#E8B070', { inside: line('M-92,-130L0,-64L92,-130', '#B8763A', 6) }),
    text('方案 未拆', 26, 0, -22),
    sealed('✓', -54, -76, -12),
    sealed('✓', 2, -92, 8),
    sealed('✓', 58, -72, 16),
  ),
  stack(
    prop('printer', 150, { y: -62 }),
    at(prop('roasted-sweet-potato', 84), 0, -112),
    at(arm('point', { sleeve: '#6C7BB8', size: 0.62, length: 720 }), -88, -100),
    at(arm('point', { sleeve: '#8FCFA0', size: 0.62, length: 720 }), 88, -64, { flip: true }),
  ),
  stack(
    cel('M-84,-76L-70,-142H90L84,-76z', '#5E8F6A'),
    cel(roundRect(-84, -78, 168, 78, 8), '#7CB88A', { inside: text('团建费', 32, 0, -36, '#FFFFFF') }),
    line('M-60,-84L-30,-128M-60,-104Q-44,-100 -40,-84M-66,-122Q-34,-118 -20,-84', '#FFFFFF', 3),
    at(prop('butterfly', 50), 42, -160, { turn: 14 }),
  ),
  stack(
    [-74, 0, 74].map((x, i) =>
      at(stack(prop('trophy', 100, { y: -50 }), paper(72, 30, text('通宵', 22, 0, -15, RED))), x, i === 1 ? -12 : 0),
    ),
  ),
  stack(
    [0, 1, 2, 3, 4].map((i) =>
      cel(
        roundRect(-92 + (i % 2) * 8, -30 - i * 25, 176, 28, 5),
        ['#E8605A', '#3FA7D6', '#4FB88A', '#F2B632', '#8F6BD9'][i] ?? RED,
      ),
    ),
    [0, 1, 2, 3, 4].map((i) => text(`谈了 第${i + 16}年`, 19, -4 + (i % 2) * 8, -16 - i * 25, '#FFFFFF')),
  ),
  stack(
    at(prop('backpack', 104), -70, -52),
    at(prop('handbag', 96), 26, -46),
    at(prop('umbrella', 84), 98, -42, { turn: 160 }),
  ),
];

/**
 * Takes a single character and adds the title itself. Two characters at size 40 need about 80 of
 * the 120 the card has at its narrow upper edge; a longer name would soon run over. The foot
 * stands on y 0.
 */
const nameCard = (first: string) => stack(cel('M-70,0L-60,-62H60L70,0z', '#FFF6E3'), text(`${first}总`, 40, 0, -30));
/** Black and white, its tip up. */
const seed = cel('M0,-17Q14,2 7,13Q0,19 -7,13Q-14,2 0,-17z', '#FFF6E3', {
  line: 3,
  inside: line('M-5,-4V16M5,-4V16', INK, 3.5),
});
/**
 * Three rows of 4, 3 and 2 pile up from the rim at y -28, -43 and -58, each centred: the lowest
 * runs from -34.5 to 34.5 in steps of 23. The tilt comes from a remainder, between -35 and 34
 * degrees, so the pile never changes. A tenth seed has fallen beside the plate.
 */
const seeds = stack(
  cel('M-56,-22H56Q48,0 24,0H-24Q-48,0 -56,-22z', '#FFFFFF'),
  [4, 3, 2].flatMap((count, row) =>
    Array.from({ length: count }, (_, i) =>
      at(seed, (i - (count - 1) / 2) * 23, -28 - row * 15, { turn: ((i * 53 + row * 31) % 70) - 35 }),
    ),
  ),
  at(seed, 70, -6, { turn: 80 }),
);
/**
 * Drawn in the coordinates of the whole picture, so it is placed at 0,0 and y alone says where its
 * edge lies. It runs 20 past both sides and 40 past the bottom, which keeps its outline out of
 * sight everywhere but at the top.
 */
const table = (y: number, height: number) =>
  cel(`M-20,${y}H1020V${height + 40}H-20z`, WOOD, { inside: line(`M-20,${y + 14}H1020`, '#D9974A', 12) });
/** A claw with ink on it. */
const claw = stack(
  line('M0,34L-34,-30M0,34L0,-44M0,34L36,-30M0,34V62', RED, 19),
  fill(ellipse(-36, -34, 12) + ellipse(0, -50, 12) + ellipse(38, -34, 12) + ellipse(0, 66, 11), RED),
);
const pen = stack(line('M0,-28V24', INK, 15), line('M0,-26V20', '#3FA7D6', 7), fill('M-6,24h12l-6,14z', INK));

/**
 * TRACES become item1 to item8 by their order, and that order must be the one in which the
 * questions are asked: the printer with the sweet potato is TRACES[3], so it becomes item4 for the
 * fourth question. The girl's eight poses follow the same order, one for each round. Those who
 * sign at the end reuse HR and CLERK, with the same pen in hand.
 */
export default pictures('f24406', {
  bg: ownScene(
    room(780, 590),
    at(doorway(false), 868, 590),
    at(prop('twelve-oclock', 96), 176, 250),
    at(throne(520, 600), 490, 150),
    at(armrest(300), 236, 436),
    at(armrest(300), 744, 436),
  ),
  boy: creature('秘书', bird(220)),
  girl: rival(
    '任适',
    { ...HR, look: -1 },
    {
      whole: [
        'give scared',
        'point sad',
        'give doubt',
        'shrug shock',
        'give happy',
        'cheeks sick',
        'hold shy',
        'bar happy',
      ],
    },
  ),
  clerk: guest('小温', { ...CLERK, pose: 'hold', look: 1, holds: [prop('clipboard', 92), undefined] }),
  newcomer: guest('小满', { ...NEWCOMER, pose: 'think', look: 1, mood: 'doubt' }),
  ...Object.fromEntries(TRACES.map((trace, i) => [`item${i + 1}`, trace])),
  table: table(600, 780),
  card: nameCard('郝'),
  seeds,
  ball: prop('wastebasket', 80),
  head1: at(parrot, -14, 34, { scale: 0.72 }),
  head2: head(HR),
  signed: ownScreen(
    room(1750, 1100),
    at(doorway(true), 786, 1100, { scale: 1.1 }),
    at(throne(520, 760), 392, 450),
    at(armrest(400), 160, 860),
    at(armrest(400), 624, 860),
  ),
  desk: stack(
    table(1090, 1750),
    at(
      stack(
        cel('M-330,-130H330L372,110H-372z', '#FFFFFF', { line: 7 }),
        text('涨工资', 148, -78, -6),
        at(claw, 244, -30, { scale: 1.25, turn: 14 }),
      ),
      494,
      1218,
      { scale: 0.96 },
    ),
  ),
  inkPad: stack(cel(roundRect(-52, -26, 104, 30, 8), '#4A4763'), cel(ellipse(0, -26, 44, 12), RED)),
  newCard: nameCard('鹉'),
  chief: creature('秘书', stack(bird(430), fill(ellipse(92, 202, 50, 14) + ellipse(60, 194, 22, 16), RED))),
  late: guest('郝尚良', {
    ...LOOKS.boss,
    wears: [...(LOOKS.boss.wears ?? []), 'strawHat'],
    outfit: 'dungarees',
    colour: '#6B8A5A',
    mood: 'shock',
    armsDo: [{ to: [-74, 196] }, { to: [66, 176] }],
    holds: [
      stack(rod('M10,70L-26,-300', '#B8763A', 9), line('M-26,-300Q-70,-240 -58,-170', '#FFFFFF', 5)),
      stack(line('M0,0V30', INK, 4), at(prop('fish', 104), 0, 78, { turn: -80 })),
    ],
  }),
  one: guest('任适', {
    ...HR,
    mood: 'laugh',
    armsDo: ['up', 'hips'],
    holds: [at(pen, 0, -22, { scale: 1.3 }), undefined],
  }),
  two: guest('小温', { ...CLERK, mood: 'happy', pose: 'up', holds: [undefined, at(pen, 0, -22, { scale: 1.3 })] }),
  banner: poster('#8FB8E8', 'rays', [throne(520, 600), 151, 8, { scale: 0.5 }], [bird(156), 148, 104]),
});
