/** The door of No. 9 in the early morning, and footprints in what was smooth last night. */
import {
  at,
  atWindow,
  C,
  card,
  cel,
  creature,
  ellipse,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  live,
  moody,
  ownScene,
  ownScreen,
  pictures,
  rival,
  rod,
  roundRect,
  stack,
  stillCat,
  words,
} from '../../../../kit/index.ts';

/**
 * Five ellipse paths are joined into one string and filled once, so a paw is a single shape in a
 * single colour. It spans -33 to 33 across and -33 to 30 down at size 1, close to centred on its
 * origin, so callers can turn or scale it in place. The prints, the seal, the flower and the cat's
 * own lifted paw come from here; a change of shape shows in all of them.
 */
const paw = (colour: string, size = 1) =>
  at(
    fill(
      ellipse(0, 12, 22, 18) +
        ellipse(-24, -10, 9, 11) +
        ellipse(-9, -22, 9, 11) +
        ellipse(9, -22, 9, 11) +
        ellipse(24, -10, 9, 11),
      colour,
    ),
    0,
    0,
    { scale: size },
  );
/**
 * Sole above, heel below: the sole ends at y 8 and the heel begins at 12, and that gap of 4 makes
 * it read as a shoe. Reaching from -36 to 36, it turns around its middle when the scene sets it at
 * an angle.
 */
const shoe = fill(ellipse(0, -14, 13, 22) + ellipse(0, 24, 10, 12), '#8E94A6');
/**
 * Two strokes of light on the ground, centred on x 500 with `w` as half the width, the right one
 * 26 lower. With `sheen(530, 200)` the first runs from 300 to 440 at y 530, the second from 540 to
 * 700 at y 556.
 */
const sheen = (y: number, w: number) =>
  line(`M${500 - w},${y}h${w * 0.7}M${500 + w * 0.2},${y + 26}h${w * 0.8}`, '#DDE1EC', 7);
/**
 * Joints of the wall come every 56 units from y 60 down. For a floor of 470 that makes 8 lines,
 * the last at 452; for 960 it makes 17, the last at 956. A floor less than 4 above a multiple of
 * 56 would get its last line just below the wall.
 */
const wallOf9 = (floor: number) =>
  stack(
    fill(`M0,0h1000v${floor}h-1000z`, gradient(['#F7D9A8', '#F2B98F'])),
    line(Array.from({ length: Math.floor(floor / 56) }, (_, i) => `M0,${60 + i * 56}H1000`).join(''), '#E0A070', 4, {
      opacity: 0.6,
    }),
  );
/** Boards lie across what nobody may tread on. */
const board = (x: number, y: number) =>
  cel(roundRect(x - 118, y - 22, 236, 44, 6), '#D9A066', {
    inside: line(`M${x - 100},${y - 6}h150M${x - 20},${y + 8}h110`, '#B07A45', 4),
  });
/**
 * Layers go from back to front, so the pavement must come before its sheen, the boards and the
 * hairs. Door and frame end at 470, exactly where the step begins, and the pavement starts at 498,
 * two units under the step's lower edge, so that no seam opens. The boards cover x 158 to 394 and
 * 606 to 842: the two opponents stand on them in scene.ts, and the strip between stays free for
 * the prints. Move boards and people together.
 */
const yard = ownScene(
  wallOf9(470),
  cel(roundRect(396, 130, 208, 340, 8), '#7A4632'),
  cel(roundRect(412, 146, 176, 324, 4), '#3F8A8C'),
  [180, 820].map((x) =>
    stack(
      cel(roundRect(x - 76, 190, 152, 150, 6), '#FFF6E3'),
      fill(roundRect(x - 62, 204, 124, 122, 3), '#BFE6F8'),
      line(`M${x},204V326M${x - 62},264H${x + 62}`, '#FFF6E3', 9),
    ),
  ),
  cel('M-20,470H1020V500H-20z', '#D9A066'),
  cel('M-20,498H1020V800H-20z', '#B9BECB', { shade: '#A2A8B8' }),
  sheen(530, 200),
  sheen(640, 330),
  board(276, 704),
  board(724, 704),
  // He moults.
  [
    [470, 640, 0],
    [520, 700, 40],
    [458, 716, 100],
  ].map(([x = 0, y = 0, turn]) => at(line('M-18,4Q0,-14 18,2', '#F2883A', 6), x, y, { turn })),
);
/**
 * One tone for the side curls and the cap of the wig, so that the separate pieces read as one.
 */
const WHITE = '#F7F4FF';
/** He is the judge, and sits remarkably still. */
const wig = (tilt = 0, outline = 4) =>
  at(
    stack(
      [-1, 1].map((side) =>
        [0, 1, 2].map((i) => cel(ellipse(side * (57 - i * 2), -26 + i * 25, 16, 13), WHITE, { line: outline })),
      ),
      cel('M-62,-30Q-58,-84 0,-84Q58,-84 62,-30Q30,-52 0,-50Q-30,-52 -62,-30z', WHITE, {
        line: outline,
        inside: line('M-30,-70q10,12 0,24M0,-76v24M30,-70q-10,12 0,24', '#CFC6E6', 4),
      }),
    ),
    0,
    0,
    { turn: tilt },
  );
/**
 * The wig sits at (0, -122) in all three poses of the cat, so it stays put when his mood changes.
 * `lifted` repeats the same fit at scale 1.7: the cat stands at -166, and -166 - 122 × 1.7 gives
 * about -374 for the wig. Whoever moves the wig here has to work that number out again.
 */
const judge = stack(stillCat('sit', { mood: 'calm', look: 1 }), at(wig(), 0, -122));
/** And he licks it, though it has long been hard. */
const licking = stack(
  stillCat('pat', { mood: 'smug', look: -1 }),
  at(wig(), 0, -122),
  fill(ellipse(-4, -88, 9, 12), '#F0708A'),
  rod('M-30,-58Q-66,-40 -58,-66Q-50,-82 -28,-84', '#F5A04A', 19, { line: 4.5 }),
  at(stack(cel(ellipse(0, 0, 20, 18), '#FFF1DC', { line: 4.5 }), at(paw('#8E94A6', 0.5), 0, 1)), -24, -88, {
    turn: 24,
  }),
);
/**
 * Last of the three moods handed to `moody` in the export, after `judge` and `licking`; their
 * order in that list counts, not their names.
 */
const caught = stack(stillCat('sit', { mood: 'shock' }), at(wig(), 0, -122));
/** A shoe of pavement, its upper edge around the ankle. */
const cement = (w = 150, h = 104) =>
  stack(
    cel(`M${-w / 2 + 8},${-h}L${w / 2 - 10},${-h - 6}L${w / 2 + 4},-6L${-w / 2 - 6},2z`, '#9DA3B4', {
      line: 6,
      inside: line(`M${-w * 0.28},${-h * 0.5}h34M6,${-h * 0.28}h40M${w * 0.16},${-h * 0.66}h18`, '#7F8598', 6),
    }),
    cel(`M${-w / 2 + 8},${-h}L${-w / 2 + 26},${-h - 22}L${w / 2 - 24},${-h - 26}L${w / 2 - 10},${-h - 6}z`, '#C4C9D6', {
      line: 6,
    }),
  );
/** The pavement comes along, in one piece, and leaves a hole. */
const lifted = stack(
  cel('M-196,-44H180L214,26H-222z', '#6E5A58', {
    line: 6,
    inside: fill('M-230,-6H230V40H-230z', '#8A726C'),
  }),
  at(cement(372, 62), 0, -96, { turn: -3 }),
  [-176, 168].map((x) => at(cel('M-14,6L-10,-10L8,-13L15,4z', '#9DA3B4', { line: 4 }), x, -54)),
  at(stillCat('sit', { mood: 'calm', look: 1 }), 0, -166, { scale: 1.7 }),
  at(wig(0, 3), 0, -374, { scale: 1.7 }),
);
/**
 * Backdrop of the closing scene, upright where the yard is wide. The wall goes down to 960 and the
 * step begins at 950, so the two overlap; the pavement then fills everything to 1760, which leaves
 * ground under the figures that scene.ts sets around y 1300. The number is written at (774, 552),
 * the middle of its plate.
 */
const street = ownScreen(
  wallOf9(960),
  at(atWindow({ ...LOOKS.jiaHao, mood: 'talk' }), 254, 700),
  cel(roundRect(716, 520, 116, 62, 8), '#FFF6E3'),
  at(words('9号', 40), 774, 552),
  cel('M-20,950H1020V984H-20z', '#D9A066'),
  cel('M-20,980H1020V1760H-20z', '#B9BECB', { shade: '#A2A8B8' }),
  line('M160,1030h120M720,1050h130M140,1330h130M700,1320h150', '#DDE1EC', 7),
);

/**
 * The keys are the names by which scene.ts asks for pictures: in `print=sat` the part before the
 * equals sign is a key from here, the part after it the sprite's own name, so one picture serves
 * many sprites. In stacked entries the later piece hides the end of the earlier one: the flower's
 * stalk starts at y 18, under a paw that reaches down to 27, and the seal's handle runs 4 units
 * into its block. On the banner the prints shrink from 1.1 to 0.9 as they go up, which gives
 * depth.
 */
export default pictures('f23685', {
  bg: yard,
  panguan: moody('经理', [judge, licking, caught]),
  street,
  sign: stack(
    rod('M0,64V0', '#C98A4E', 9),
    cel(roundRect(-44, -30, 88, 50, 7), C.yellow),
    at(words('未干', 34), 0, -5),
  ),
  /** What he carries to No. 9, day by day. */
  noodles: stack(
    line('M-20,-34Q-20,-58 0,-58Q20,-58 20,-34', '#3D2436', 7),
    cel('M-38,-36H38L32,38H-32z', '#FFF6E3', { inside: fill('M-50,18H50V44H-50z', C.red) }),
    at(words('面', 36, { colour: '#D8372F' }), 0, -8),
  ),
  lifted: creature('经理', lifted),
  ma: live('rider', {
    mood: 'shock',
    look: 1,
    armsDo: [{ to: [110, 128] }, { to: [132, 128] }],
  }),
  song: live('teacher', {
    mood: 'shock',
    look: -1,
    armsDo: [{ to: [-142, 166] }, { to: [-116, 164] }],
  }),
  nan: rival(
    'rider',
    { look: 1 },
    {
      whole: [
        { mood: 'angry', pose: 'point' },
        { mood: 'doubt', pose: 'hips' },
        { mood: 'shock', pose: 'think' },
        { mood: 'smug', pose: 'cheer' },
      ],
    },
  ),
  nv: rival(
    'teacher',
    { look: -1 },
    {
      whole: [
        { mood: 'angry', pose: 'hips' },
        { mood: 'smug', pose: 'think' },
      ],
    },
  ),
  /** The seal of the court. */
  paw: stack(
    rod('M0,-58V-10', '#B8713F', 22, { line: 5 }),
    cel(ellipse(0, -70, 26, 24), '#D98F5F'),
    cel(roundRect(-50, -14, 100, 62, 12), '#D98F5F', { inside: line('M-50,38H50', '#E8455E', 14) }),
    at(paw('#FFF1DC', 0.74), 0, 10),
  ),
  shoe,
  print: paw('#8E94A6'),
  number: stack(cel(roundRect(-48, -27, 96, 54, 8), '#FFF6E3'), at(words('9号', 34), 0, 0)),
  /** Somebody has drawn a stalk to one of them. */
  flower: stack(
    line('M0,18Q-6,46 2,70', '#4F9A5B', 6),
    fill('M0,54Q-30,50 -34,28Q-8,30 0,54zM2,60Q26,58 34,38Q10,38 2,60z', '#4F9A5B'),
    paw('#8E94A6', 0.9),
  ),
  mark: paw('#EEF0F6'),
  head1: head(LOOKS.rider),
  head2: head(LOOKS.teacher),
  banner: card.plain(
    card.ground('plain', '#B9BECB'),
    [paw('#8E94A6', 1.1), 36, 150, { turn: 60 }],
    [paw('#8E94A6', 1), 78, 104, { turn: 75 }],
    [paw('#8E94A6', 0.9), 40, 62, { turn: 60 }],
    [judge, 190, 236, { scale: 1.12 }],
  ),
});
