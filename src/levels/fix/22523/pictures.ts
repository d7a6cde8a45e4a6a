/** A green train at night in September: one leaves, four only came to the platform. */
import {
  at,
  card,
  cel,
  centred,
  ellipse,
  fill,
  guest,
  hand,
  headOf,
  line,
  ownScreen,
  type PersonOptions,
  pictures,
  pierced,
  prop,
  repaired,
  roundRect,
  stack,
  trainSeat,
  words,
} from '../../../../kit/index.ts';

/** Right before the lens, on the arm that he holds up. */
const palm = at(hand('open', { size: 1.65 }), 0, 46, { turn: -84 });
/**
 * Four separate strokes, two on either side of x 0, so the middle of the head stays free. Mum
 * wears them at 0.72 as the first look of her mess entry, and the false after it takes them away.
 */
const hair = line(
  'M-50,0Q-92,-12 -86,-44M-34,-26Q-56,-66 -30,-84M30,-28Q50,-74 26,-92M50,0Q96,-18 84,-52',
  '#7A4632',
  10,
);
/**
 * The flaps must stay apart to look unbuttoned: the gap runs from -12 to 12 at the top and from
 * -18 to 18 at the hem.
 */
const open = stack(
  cel('M-44,-50L-12,-56L-18,66H-58z', '#5A7A9E', { line: 4 }),
  cel('M44,-50L12,-56L18,66H58z', '#5A7A9E', { line: 4 }),
);
const specs = prop('sunglasses', 74);
const bundle2 = stack(
  cel('M-62,40Q-78,-10 -34,-22H34Q78,-10 62,40Q0,58 -62,40z', '#E8404F', {
    inside: fill([-30, 6, 38].map((x, i) => ellipse(x, i % 2 ? 26 : 10, 6)).join(''), '#FFE08A'),
  }),
  cel('M-14,-20Q-44,-56 -10,-50L0,-34L10,-50Q44,-56 14,-20z', '#E8404F'),
);
/**
 * A fan of five. A ticket is drawn upwards from y 0, so its turn swings it about its foot: i from
 * -2 to 2 gives turns of -38, -19, 0, 19 and 38, with the feet only 8 apart. Later ones lie on
 * top, so the rightmost is seen whole.
 */
const tickets = stack(
  [-2, -1, 0, 1, 2].map((i) =>
    at(
      stack(
        cel(roundRect(-44, -150, 88, 150, 8), '#CFE8F7'),
        at(words('火车票', 22), 0, -122),
        line('M-30,-96H30M-30,-76H30M-30,-56H10', '#5A7A9E', 5),
      ),
      i * 8,
      0,
      { turn: i * 19 },
    ),
  ),
);

const GREEN = '#3F8A6A';
const INK = '#3D2436';
/**
 * The car's window in screen coordinates, 200 to 800 across and 640 to 1010 down. The platform is
 * a picture of its own behind it, so whatever should be seen there has to fall inside these
 * limits.
 */
const HOLE = 'M200,650Q200,640 210,640H790Q800,640 800,650V1000Q800,1010 790,1010H210Q200,1010 200,1000z';
/** Two minutes before midnight. */
const clock = stack(
  line('M0,-96V-40', INK, 12),
  cel(ellipse(0, 0, 50), '#FFFDF4'),
  line('M0,2L-8,-36M0,2L-2,-24', INK, 7),
  line('M0,-42v7M0,42v-7M-42,0h7M42,0h-7', INK, 4),
);
/**
 * The width is not measured from the text, and the lettering is white at 34, so a caller has to
 * pass a board that is wide enough and a colour that is dark enough.
 */
const board = (text: string, width: number, colour = '#3C6FC4') =>
  stack(cel(roundRect(-width / 2, -28, width, 56, 8), colour), words(text, 34, { colour: '#FFFFFF' }));
/**
 * Later shapes cover earlier ones: the band from 560 to 700 hides the tops of the posts, which
 * begin at 640. Posts are stroked twice, 26 dark and then 16 light, which leaves an outline of 5
 * on both sides. The closing slides this picture 190 to the left, so its right edge ends at 810,
 * just past the window's 800.
 */
const platform = ownScreen(
  fill('M0,0H1000V1750H0z', '#2B2E6A'),
  fill('M0,880H1000V1750H0z', '#7A6FA0'),
  fill('M0,936H1000V952H0z', '#FFD84D'),
  fill(ellipse(320, 760, 120, 30) + ellipse(860, 800, 150, 30), '#3A3F86'),
  line('M270,640V900M960,640V900', INK, 26),
  line('M270,640V900M960,640V900', '#8E96BA', 16),
  fill('M0,560H1000V700H0z', '#4A4F8A'),
  at(clock, 390, 776),
  line('M480,690V740M620,690V740', INK, 8),
  at(board('送亲友请下车', 226), 562, 760),
);
const car = ownScreen(
  pierced(HOLE, '#F3E7CB'),
  fill('M0,1040H1000V1160H0z', GREEN),
  fill('M0,1160H1000V1750H0z', '#8A7A94'),
  line('M0,1040H1000M0,1160H1000', INK, 6),
);
/**
 * The shelf lies at y 0, and the luggage is lifted by about half its size to stand on it: 112
 * gives -56. The strap ends at 126, where the ring begins, since the ring's centre is 150 and its
 * radius 24.
 */
const bags = stack(
  prop('luggage', 112, { x: -330, y: 0 - 56 }),
  prop('backpack', 106, { x: -60, y: -54 }),
  prop('package', 108, { x: 60, y: -52 }),
  cel(roundRect(-400, -6, 800, 20, 6), '#9AA4C0'),
  line('M346,14V126', INK, 14),
  line('M346,14V126', '#E8C88A', 6),
  line(ellipse(346, 150, 24), INK, 17),
  line(ellipse(346, 150, 24), '#F2F0F7', 8),
);

/** Seen from the platform: five were to wave, and one stands there. */
const PANES = 'M150,552H566V1046H150zM616,552H850V1046H616z';
/**
 * The scene lists this after the passengers, so they show only through the two panes. Their places
 * follow from PANES: the right one has its middle at 733, and mumOut stands at 232 from a screen
 * middle of 500, which is 732. Move a pane and its passengers must move too.
 */
const train = ownScreen(
  pierced(PANES, GREEN),
  fill('M0,1088H1000V1102H0zM0,1196H1000V1210H0z', '#FFD84D'),
  at(stack(board('', 330, '#FFFDF4'), words('柿子镇 — 省城', 44)), 500, 478),
  fill('M0,1230H1000V1750H0z', '#4A4160'),
  line('M0,1230H1000', INK, 8),
  line('M130,1262h120M330,1290h170M610,1258h150M760,1300h120', '#B9B3D0', 7),
);
const sendoff = stack(
  line('M-96,0V-150M96,0V-150', INK, 20),
  line('M-96,0V-150M96,0V-150', '#8E96BA', 11),
  at(board('送亲友请下车', 290), 0, -172),
);
const pancake = (x: number, y: number) =>
  cel(ellipse(x, y, 62, 17), '#F2C46A', {
    line: 4,
    inside: fill(ellipse(x - 26, y - 4, 9, 4) + ellipse(x + 8, y + 3, 10, 4) + ellipse(x + 34, y - 5, 7, 3), '#C98A3C'),
  });
/**
 * Painted from the bottom up, so a higher pancake covers the one below. The step of 17 equals a
 * pancake's vertical radius: the centres run -42, -59, -76, -93, -110, and x swings between 70 and
 * 64 to keep the pile uneven.
 */
const table = stack(
  cel(roundRect(-150, -30, 300, 30, 6), '#B9784A'),
  [0, 1, 2, 3, 4].map((i) => pancake(70 - (i % 2) * 6, -42 - i * 17)),
);

/** A nose and two palms on the pane, and the breath around them. */
const steam = fill(ellipse(0, 14, 46, 30), '#FFFFFF', { opacity: 0.34 });
const nose = stack(
  steam,
  cel(ellipse(0, 10, 18, 11), '#FFE3D2', { line: 3.5 }),
  fill(ellipse(-6, 13, 3, 2) + ellipse(6, 13, 3, 2), '#C98A78'),
);
/**
 * The spread comes first, so these arms and this face win over those in the look. Callers that
 * spread the result can replace them again, but only as whole keys: bigOut sets its own bears and
 * therefore has to draw the nose once more beside the sunglasses.
 */
const pressed = (look: PersonOptions): PersonOptions => ({
  ...look,
  armsDo: [{ to: [-74, 196] }, { to: [74, 196] }],
  bears: { face: nose },
});
/** Who does not cry does it over other people's heads. */
const jet = (path: string, [x, y]: [number, number]) =>
  stack(
    line(path, INK, 25),
    line(path, '#6CC6F5', 17),
    line(path, '#D5F1FF', 5),
    [-1, 0, 1].map((i) =>
      at(cel('M0,-22Q15,2 0,9Q-15,2 0,-22z', '#6CC6F5', { line: 3.5 }), x + i * 34, y - 14 + Math.abs(i) * 16, {
        turn: i * 52,
      }),
    ),
  );
/**
 * These five looks are shared by the compartment and the departure, so a person stays recognisable
 * after the cut. Mood, pose and arms are added where they are drawn.
 */
const LITTLE: PersonOptions = { age: 'child', hair: 'tuft', outfit: 'kid', colour: '#5CC94C' };
const BIG: PersonOptions = { age: 'teen', hair: 'spiky', outfit: 'tee', colour: '#4FB3F0' };
const SIS: PersonOptions = { sex: 'f', hair: 'tail', outfit: 'shirt', colour: '#FF9AB8' };
const MUM: PersonOptions = { sex: 'f', hair: 'wavy', hairColour: 'brown', outfit: 'checked', colour: '#E8A04F' };
const DAD: PersonOptions = { hair: 'crew', outfit: 'shirt', colour: '#F2F0F7', wears: ['moustache'] };

/**
 * The keys are the picture names that the scene asks for. In repaired, a list under a body part
 * holds its looks in order, counted from 0: wear('boyBody', 'leftArm', 1) picks 'stand'. An empty
 * look, as in Dad's whole, falls back to the base person. The last argument names a place, a first
 * look and a later one, where false draws nothing: the bouquet appears in Mum's hand, while her
 * loose hair disappears.
 */
export default pictures('f22523', {
  bg: platform,
  car,
  bags,
  bench: trainSeat({ width: 200, colour: '#4F8FB8' }),
  horn: stack(line('M-58,0H-20', INK, 14), cel('M-34,-16L-10,-20L36,-44V44L-10,20L-34,16z', '#FFCB3D')),
  purse: stack(
    line('M-30,-22L-22,-52M-8,-24L-4,-58M14,-24L18,-54', '#CFE8F7', 16),
    cel(roundRect(-50, -26, 100, 60, 14), '#D8505A'),
    cel(ellipse(0, 0, 9), '#FFE08A', { line: 4 }),
  ),
  little: repaired('小弟', { ...LITTLE, mood: 'happy', pose: 'sit', armsDo: [undefined, { to: [60, 126] }] }, {}),
  big: repaired(
    '大弟',
    { ...BIG, mood: 'smug' },
    { rightArm: ['wave'], leftArm: [{ to: [-78, 206] }, 'stand'], head: [{ mood: 'smug' }, { mood: 'cry' }] },
    {
      eyes: ['eyes', false, prop('sunglasses', 96)],
    },
  ),
  sit: repaired('姐姐', { ...SIS, mood: 'sad', pose: 'sit' }, {}),
  sis: repaired('姐姐', { ...SIS, mood: 'happy' }, { head: ['cry'] }),
  mum: repaired(
    '妈妈',
    { ...MUM, mood: 'smug', pose: 'sit' },
    { head: ['left'], leftLeg: [{ to: [-104, 30] }] },
    {
      mess: ['hair', at(hair, 0, -4, { scale: 0.72 }), false],
      flower: ['rightHand', false, prop('bouquet', 70, { y: -20 })],
    },
  ),
  dad: repaired(
    '爸爸',
    { ...DAD, mood: 'smug' },
    {
      whole: [
        { face: { eyes: 'wide', mouth: 'wavy', brow: -20, signs: ['tears'] }, armsDo: ['cover', { to: [64, 330] }] },
        {},
      ],
    },
    { coat: ['chest', open, false] },
  ),
  fountain: stack(jet('M0,0Q-40,-40 -66,60', [-70, 66]), jet('M-4,-4Q-190,-130 -300,44', [-304, 56])),
  farewell: jet('M0,0Q100,-214 200,-92', [202, -80]),
  palm,
  specs,
  bouquet: prop('bouquet', 72),
  bundle: bundle2,
  pill: stack(prop('candy', 72)),
  leaving: ownScreen(fill('M0,0H1000V1750H0z', '#F3E7CB'), fill('M0,900H1000V1750H0z', '#8FB8A0')),
  train,
  sendoff,
  table,
  littleOut: guest('小弟', { ...pressed(LITTLE), armsDo: [{ to: [-64, 150] }, { to: [64, 150] }], mood: 'laugh' }),
  bigOut: guest('大弟', {
    ...pressed(BIG),
    bears: { face: stack(nose, prop('sunglasses', 104, { y: -22 })) },
    mood: 'shock',
  }),
  sisOut: guest('姐姐', {
    ...pressed(SIS),
    armsDo: [{ to: [-104, 270] }, { to: [104, 270] }],
    mood: 'shock',
  }),
  dadOut: guest('爸爸', { ...pressed(DAD), mood: 'cry' }),
  /** On the pane. */
  palms: stack(
    [-1, 1].map((side) => at(hand('open', { size: 0.8 }), side * 130, 20, { turn: side * -90, flip: side < 0 })),
  ),
  mumOut: guest('妈妈', {
    ...MUM,
    mood: 'smug',
    armsDo: [{ to: [-40, 150] }, { to: [6, 136] }],
    holds: [undefined, at(tickets, 0, 0, { scale: 0.74 })],
  }),
  banner: card.plain(
    card.ground('plain', GREEN),
    [cel(roundRect(-136, -76, 272, 152, 18), '#FFE9BC'), 151, 90],
    [centred(headOf({ ...DAD, mood: 'cry' })), 104, 92, { scale: 0.8 }],
    [nose, 104, 102, { scale: 0.8 }],
    [centred(headOf({ ...LITTLE, mood: 'shock' })), 204, 106, { scale: 0.76 }],
    [nose, 204, 114, { scale: 0.76 }],
    [at(hand('open', { size: 0.66 }), 0, 0, { turn: 90, flip: true }), 46, 152],
    [at(hand('open', { size: 0.6 }), 0, 0, { turn: -90 }), 260, 154],
  ),
});
