/** A Friday from eleven to six: one face for every hour. */
import {
  at,
  bus,
  C,
  card,
  cel,
  centred,
  clipTo,
  crowd,
  curled,
  type Drawing,
  desk,
  dressUp,
  ellipse,
  fill,
  type Garment,
  gradient,
  head,
  headOf,
  LOOKS,
  line,
  live,
  longTable,
  officeChair,
  onFeet,
  type PersonOptions,
  type Place,
  partsOf,
  path,
  person,
  pictures,
  place,
  prop,
  put,
  rod,
  roundRect,
  row,
  scene,
  small,
  stack,
  steaming,
  words,
} from '../../../../kit/index.ts';

/** Seven hours, each somewhere else: in the lift, in the canteen, at the desk, and so on until the lamps burn. */
const HOURS: readonly Place[] = [
  place('stairs.cabin', { without: ['display'] }),
  place('restaurant.hatch', { open: ['hatch'], wall: '#E6F0DC', things: 'furniture' }),
  place('officeFloor.desk', { without: ['screen', 'lamp'] }),
  place('officeFloor.meeting', { signs: ['方向'], without: ['chairRight', 'chairRightFar'] }),
  place('officeFloor.lobby', { open: ['lift'], move: { lift: [-110, 0] }, without: ['turnstile', 'sofa'] }),
  place('stage.hall', {
    without: ['moon', 'treeLeft', 'treeRight', 'microphone'],
    accent: '#4F6FB8',
  }),
  place('officeFloor.desks', { time: 'night', count: 3 }),
];
/**
 * The whole desk scene is drawn and then cut to this outline, so the desk matches the one in the
 * background. The result is exported further down as a picture of its own, called desk.
 */
const nearDesk = clipTo(scene(place('officeFloor.desk')), 'M-504,128L-430,120H430L504,226V396H-504z');
const folder = cel('M-38,-26H-8L0,-16H38V28H-38z', C.yellow, { inside: line('M-40,-8H40', '#E0A020', 4) });
/**
 * The sticks spread towards the top because x is doubled there: one runs from -4 to -8, the other
 * from 8 to 16, so a gap of 12 below becomes 24 above.
 */
const sticks = stack([-4, 8].map((x) => rod(path`M${x},40L${x * 2},-50`, '#D9974A', 4.5, { line: 2.25 })));
/**
 * The 4 added to y keeps the keys off the display, whose lower edge is at -11. The top row sits at
 * -6 and reaches up to -9.6; without the shift it would reach -13.6 and cover the edge.
 */
const calculator = stack(
  cel(roundRect(-24, -34, 48, 68, 7), '#57537A'),
  cel(roundRect(-17, -27, 34, 16, 3), '#BFE8D0', { line: 3 }),
  [-10, 2, 14].flatMap((y) => [-11, 0, 11].map((x) => fill(ellipse(x, y + 4, 3.6), '#FFFFFF'))),
);
const collar = cel('M-40,-16Q0,4 40,-16L36,18Q0,36 -36,18z', '#F7F5FF', {
  inside: line('M-40,0Q0,20 40,0', '#D9D3EC', 5),
});
const recorder = stack(
  cel(roundRect(-40, -24, 80, 48, 8), '#43365C'),
  cel(ellipse(-16, 0, 12), '#FFFFFF', { line: 3 }),
  cel(ellipse(16, 0, 12), '#FFFFFF', { line: 3 }),
  at(words('哒哒', 22), 0, -42),
);
/**
 * Each t mirrors the control point before it, so the coils swing right and left in turn. Four
 * steps of 14 take the wire from -30 down to 26.
 */
const spring_ = rod('M-14,-30q28,8 0,14t0,14t0,14t0,14', '#C9C3D6', 4.5, { line: 2.25 });
const marker = stack(cel(roundRect(-9, -20, 18, 56, 5), '#F7F27A'), cel('M-7,-20L-4,-36H4L7,-20z', '#5CC94C'));
const laser = stack(
  cel(roundRect(-8, -16, 16, 50, 5), '#43365C'),
  line('M0,-16L50,-90', C.red, 5),
  cel(ellipse(52, -92, 6), C.red, { line: 2 }),
);
/**
 * The blue disc is the base, and blue is simply what the two wedges leave uncovered. Yellow ends
 * and red begins at the same point, 33,14, so moving that point means changing it in both paths.
 */
const pie = stack(
  cel(ellipse(0, 0, 36), C.blue),
  cel('M0,0V-36A36,36 0 0 1 33,14z', C.yellow),
  cel('M0,0L33,14A36,36 0 0 1 -10,34z', C.red),
);
const clapBox = stack(cel(roundRect(-32, -20, 64, 46, 6), C.red), prop('clapping-hands', 40, { y: -30 }));
const dots = fill(ellipse(-24, -8, 7) + ellipse(24, -8, 7), '#3D2436');
const smile = line('M-22,18Q0,38 22,18', '#3D2436', 6);
/** A paper face, and the strip that holds it. */
const onPaper = (...drawn: Drawing[]) =>
  stack(
    cel(ellipse(0, 0, 66, 62), '#FFFBEF', { inside: stack(drawn) }),
    at(cel(roundRect(-22, -9, 44, 18, 3), '#8FDDF5', { line: 3 }), 0, -58, { turn: -6 }),
  );
/**
 * Shared by several pictures: item 22, the sixth seat, the last ending and the banner all use this
 * one, and it is also the fallback for a seat without a smile. A change here shows in all of them.
 */
const paperFace = onPaper(dots, smile);
/**
 * Both arcs are centred on x -24 and 24, like the round eyes in dots, so either pair fits the same
 * mouths.
 */
const closed = line('M-36,-6Q-24,-20 -12,-6M12,-6Q24,-20 36,-6', '#3D2436', 6);
const open = cel('M-24,14H24Q20,42 0,42Q-20,42 -24,14z', '#E8455E', { line: 5 });
/** All her smiles of the day. */
const SMILES = [
  onPaper(dots, open),
  onPaper(closed, smile),
  onPaper(prop('red-heart', 30, { x: -24, y: -10 }), prop('red-heart', 30, { x: 24, y: -10 }), open),
  onPaper(closed, open),
  onPaper(prop('star', 34, { x: -24, y: -10 }), prop('star', 34, { x: 24, y: -10 }), smile),
  paperFace,
  onPaper(dots, cel(ellipse(0, 24, 11, 13), '#E8455E', { line: 5 })),
];
/**
 * The origin lies at the chest, with the collar near -58 and the hem at 160. Whoever uses the coat
 * counts from there: the last ending hangs a face 112 above it, and seated shrinks it to 0.76 and
 * lifts it by 130, which leaves the hem about 8 above the seat's own origin.
 */
const coat = (colour: string) =>
  cel(
    'M-84,-34Q-60,-56 -30,-58Q0,-46 30,-58Q60,-56 84,-34L112,116Q92,132 74,118L66,40V160H-66V40L-74,118Q-92,132 -112,116z',
    colour,
    { inside: line('M0,-50V160M-66,40L-60,0M66,40L60,0', '#E0A020', 5) },
  );
const coat_ = coat('#FFE066');
/** Six o'clock: everybody has come, nobody is there. */
const COLOURS = ['#E59A8B', '#6CBFA8', '#F2C94C', '#7CA6E8', '#B79BE0', '#8FBF6A', '#F09AC0'];
/**
 * One index picks both the coat colour and the smile, so the seven seats all differ. Chair, coat
 * and face are stacked in that order, because the coat has to hide the chair back and the face has
 * to lie over the collar. Past index 6 both lookups fall back to a default.
 */
const seated = (i: number, x: number, y: number, scale: number) =>
  put(
    stack(
      officeChair({ width: 150, colour: '#5B7FD0' }),
      at(coat(COLOURS[i] ?? C.yellow), 0, -130, { scale: 0.76 }),
      at(SMILES[i] ?? paperFace, 0, -222, { scale: 1.08 }),
    ),
    x,
    y,
    { scale, lit: true },
  );
/** Who is not there: at six the whole office runs for the bus, and she is first, her shoes in her hand. */
const leaving = stack(
  fill('M-260,-150H260V150H-260z', gradient(['#2F3474', '#5B5FA8'])),
  fill('M-260,74H260V150H-260z', '#6E6A92'),
  at(bus({ sign: '末班' }), 150, 100, { scale: 0.44 }),
  crowd(6, 5, { mood: 'laugh' }).map((look, i) =>
    at(small(person({ ...look, side: 'right', pose: 'run' }), 0.36), -226 + i * 34, 112 + (i % 2) * 16),
  ),
  at(
    small(
      person({
        ...LOOKS.xuKe,
        outfit: 'shirt',
        side: 'right',
        pose: 'run',
        mood: 'laugh',
        holds: [undefined, prop('womans-flat-shoe', 90)],
      }),
      0.42,
    ),
    44,
    132,
  ),
);
/**
 * The sky is 520 wide and the opening 512, so it runs 4 past the glass on either side and no gap
 * shows at the edge. The clip also trims runners who reach over the border. The middle bar comes
 * last, in front of them.
 */
const view = stack(
  cel(roundRect(-276, -164, 552, 328, 10), '#F7F5FF'),
  clipTo(leaving, roundRect(-256, -146, 512, 290, 4)),
  line('M0,-146V144', '#F7F5FF', 12),
);
/**
 * Painted from back to front: window, five seats in a row, the table over their lower halves, then
 * two larger seats on the near side. The room's own chairs and table are left out because the
 * seats bring their chairs along and the table is drawn separately between the rows.
 */
const allThere = scene(
  place('officeFloor.meeting', {
    size: 'full',
    time: 'night',
    signs: ['短会'],
    without: ['throne', 'chairLeft', 'chairRight', 'chairLeftFar', 'chairRightFar', 'table'],
  }),
  put(view, 500, 620, { lit: true }),
  ...[200, 350, 500, 650, 800].map((x, i) => seated(i, x, 1040, 0.94)),
  put(longTable({ near: 760, far: 640, depth: 110, colour: '#C98A5E' }), 500, 1160),
  seated(5, 220, 1310, 1.16),
  seated(6, 780, 1310, 1.16),
);
/** He is everywhere, too. */
const BOSS: readonly PersonOptions[] = [
  { mood: 'happy', pose: 'salute' },
  { mood: 'happy', pose: 'eat' },
  { back: true },
  { mood: 'talk', pose: 'point' },
  { mood: 'happy', holds: [prop('teacup-without-handle', 50)] },
  { mood: 'laugh', pose: 'cheer', holds: [undefined, prop('microphone', 60)] },
  { mood: 'love', pose: 'hold', wears: ['moustache', ['scarf', '#9B78F0']] },
];
/**
 * Keyed by the part that is the face of each hour; the seventh hour has none here, since its face
 * is the paper one, 22. Each entry is used twice, on the dressed figure and on a small card, so
 * the two stay alike. The const assertion with satisfies keeps the exact shape, which lets hour p2
 * reach into FACES[7].face and add a sign to the figure alone.
 */
const FACES = {
  1: { face: { eyes: 'wide', mouth: 'grin', signs: [] } },
  4: { mood: 'smug' },
  7: { face: { eyes: 'open', brow: 14, mouth: 'small' } },
  11: { face: { eyes: 'open', brow: -6, lift: 8, mouth: 'o' } },
  15: { mood: 'shock' },
  18: { mood: 'love' },
} as const satisfies Record<number, PersonOptions>;
/**
 * Fixes the sleepy base figure, so callers give only what each part changes. Garments are keyed by
 * part number, and a value is either new looks for the person or a slot with the drawing that goes
 * there.
 */
const her = (name: string, garments: Readonly<Record<string, Garment>>) =>
  dressUp(name, 'xuKe', { mood: 'sleep', face: { signs: [] }, outfit: 'shirt', look: 1 }, garments);

/** What she really does, and what he sees: the last picture of each hour. */
const XU: PersonOptions = { ...LOOKS.xuKe, outfit: 'shirt' };
const folk = (look: PersonOptions, x: number, y: number, scale = 1) => put(person(look), x, y, { scale });
/**
 * The caller's look is spread last, so it can override even the direction he faces. In most
 * endings he keeps the default spot, which leaves the left side of the picture to her.
 */
const boss = (look: PersonOptions, x = 730, y = 690, scale = 1) =>
  folk({ ...LOOKS.boss, look: -1, ...look }, x, y, scale);
/**
 * Eyes and mouth repeat FACES[1], so the placard shows the face put on in the first hour while she
 * sleeps beside it.
 */
const awake = stack(
  cel(roundRect(-70, -90, 140, 170, 12), C.yellow),
  at(centred(headOf({ ...XU, face: { eyes: 'wide', mouth: 'grin', signs: [] } })), 0, -8, { scale: 0.9 }),
);
/**
 * Counts from the bottom: each bowl is 34 higher and painted over the one before. Five bowls put
 * the top one at -136.
 */
const bowls = (count: number) =>
  stack(Array.from({ length: count }, (_, i) => prop('bowl-with-spoon', 110, { y: -i * 34 })));
/**
 * Both pupils are shifted by 6,4, so the book looks to the right, where he stands in that ending.
 */
const watching = stack(
  onFeet(prop('open-book', 230)),
  [-50, 50].map((x) => at(stack(cel(ellipse(0, 0, 30, 34), '#FFFFFF'), fill(ellipse(6, 4, 14), '#3D2436')), x, -110)),
);
/** She nods by herself: the body, and the head on its spring. */
const { legs, neck, torso, arms, patch, hands } = partsOf(XU);
/**
 * Everything partsOf gives except the head, restacked from the legs up so the hands end on top.
 * The head is drawn separately in nodding, which is item 95, so it can be shown and bumped while
 * the body stays still.
 */
const headless = stack(...legs, neck, torso, ...arms, patch, ...hands);
/**
 * Eight relative curves, each rising 22, reach 176 above the start. Since q is repeated instead of
 * continued with t, every coil bulges to the right. The head is placed at -226, a little above the
 * top end.
 */
const turns = path`M-22,0${'q48,-12 0,-22'.repeat(8)}`;
const nodding = stack(
  rod(turns, '#C9C3D6', 8, { line: 3.5 }),
  at(head({ ...XU, mood: 'happy', look: 1 }), -12, -226, { turn: -12 }),
);
/**
 * Two halves of the same four windings, meant to be painted around a figure: the back half before
 * him, the front half after. The ends are the same in both, so the halves join at the sides.
 */
const cord = (front: boolean) =>
  stack(
    [0, 1, 2, 3].map((i) => {
      // Only the control point differs. For i = 0 the ends lie at -190; the front curve is pulled
      // towards -150 and sags, the back one towards -226 and arches.
      const way = path`M-92,${-190 + i * 36}Q0,${front ? -150 + i * 36 : -226 + i * 36} 92,${-190 + i * 36}`;
      return rod(way, '#E8455E', 7, { line: 3.5 });
    }),
  );
/**
 * The bar is lopsided on purpose of its use: from -120 to 180 around her spot at 440, its right
 * end comes to 620, closer to him at 730.
 */
const strings = stack(line('M-73,0V78M72,0V78', '#FFFFFF', 4), cel(roundRect(-120, -9, 300, 18, 6), '#C98A4E'));
/**
 * Items are painted in the order listed, so whatever should cover a figure comes after it, like
 * the table in end1. In end4 the long cord starts at 638,500, which is the left end of the top
 * winding around him (730 - 92, 690 - 190), and it runs to 262,490 beside the receiver. Moving him
 * means moving that start as well. The casts only tell the compiler that the entry exists, which
 * holds for the seven hours.
 */
const ENDS = {
  end0: scene(
    HOURS[0] as Place,
    folk({ ...XU, outfit: 'pyjamas', mood: 'sleep', tilt: -14, armsDo: [undefined, 'give'] }, 330, 690, 1.04),
    put(awake, 520, 400, { scale: 0.9 }),
    boss({ pose: 'salute', mood: 'happy' }),
  ),
  end1: scene(
    HOURS[1] as Place,
    folk({ ...XU, mood: 'sad', pose: 'eat', look: 1 }, 350, 690, 1.04),
    boss({ pose: 'eat', mood: 'laugh', weight: 1 }),
    put(longTable({ near: 700, far: 600, depth: 70 }), 500, 700),
    put(calculator, 360, 560, { scale: 1.5 }),
    put(bowls(5), 600, 560),
  ),
  end2: scene(
    place('officeFloor.lobby', { things: 'none' }),
    boss({ mood: 'happy', armsDo: ['think', undefined] }, 740, 690),
    put(desk({ width: 470, height: 200 }), 400, 640),
    put(watching, 400, 440),
    put(curled({ ...XU }), 400, 690),
  ),
  end3: scene(
    place('officeFloor.meeting', { signs: ['?'], without: ['chairRight', 'chairRightFar'] }),
    put(headless, 306, 690),
    boss({ mood: 'doubt', pose: 'shrug' }),
  ),
  end4: scene(
    place('officeFloor.lobby', { things: 'none' }),
    put(cord(false), 730, 690),
    boss({ mood: 'dizzy' }),
    put(cord(true), 730, 690),
    put(rod('M0,0Q-170,90 -376,-10', '#E8455E', 7, { line: 3.5 }), 638, 500),
    put(prop('dashing-away', 130, { flip: true }), 520, 640),
    folk({ ...XU, pose: 'run', side: 'left', mood: 'shock' }, 350, 690, 1.04),
    put(prop('telephone-receiver', 90), 252, 486),
  ),
  end5: scene(
    HOURS[5] as Place,
    put(strings, 440, 360),
    boss({ mood: 'laugh', armsDo: ['up', 'hips'] }),
    folk({ ...XU, pose: 'up', mood: 'love' }, 440, 680, 0.8),
  ),
  end6: scene(
    HOURS[6] as Place,
    folk({ ...XU, pose: 'run', side: 'left', mood: 'laugh' }, 496, 680, 0.9),
    put(officeChair({ width: 190 }), 644, 690),
    put(stack(coat_, at(paperFace, 0, -112)), 644, 560, { lit: true }),
    boss({ mood: 'cry', armsDo: ['give', 'eyes'] }, 800),
  ),
};

/** In the lift: everybody has come, nobody is there. */
const asleepStanding = crowd(20, 4, { mood: 'sleep' })
  .filter(({ age }) => age === 'adult')
  .slice(0, 3)
  .map((look, i) =>
    put(
      person({ ...look, outfit: 'shirt', colour: COLOURS[i], tilt: i % 2 ? 12 : -12 }),
      [226, 566, 836][i] ?? 0,
      [600, 584, 600][i] ?? 0,
      { scale: 0.78 },
    ),
  );

/** What he forbids each hour. What helps against it is hers to find. */
const ORDERS = [
  ['谁没睡醒？', '谁手上没活？'],
  ['饿的、带餐具的', '扣多少自己报'],
  ['低头算睡觉', '没动静算旷工'],
  ['开会！谁没点头', '谁手里没记'],
  ['慢慢走的', '嘴闲的，来开会'],
  ['不想讲的请举手', '安静就算反对'],
  ['椅子空了扣钱', '杯子凉了算早退'],
];
/**
 * Lines are 36 apart, at -24 and 12. The bubble's lower edge is at 44, so it has room for two; a
 * third would land at 48, beyond the edge.
 */
const order = (lines: readonly string[]) =>
  stack(
    cel(
      'M-116,-44Q-116,-58 -102,-58H102Q116,-58 116,-44V30Q116,44 102,44H30L16,68L-4,44H-102Q-116,44 -116,30z',
      '#FFFFFF',
      {
        line: 5,
      },
    ),
    lines.map((text, i) => at(words(text, 27), 0, -24 + i * 36)),
  );

/**
 * The keys are names the level refers to: trueFace, 95 and chairs appear in its rules and endings,
 * and plain numbers are its parts. With spreads, a later key replaces an equal earlier one, so a
 * new name must not repeat one in the list. Among the backgrounds, bg0 lays a pale veil over the
 * sleepers, which is why it follows them, while bg5 gains a word and bg6 an empty chair.
 */
export default pictures('f23510', {
  ...ENDS,
  ...Object.fromEntries(ORDERS.map((lines, i) => [`order${i}`, order(lines)])),
  trueFace: stack(
    line('M0,-190V-62', '#3D2436', 5),
    // Hung up for the day.
    cel(roundRect(-58, -64, 116, 150, 12), '#FFF6E3', { line: 5 }),
    at(centred(headOf({ ...XU, mood: 'sick' })), 0, -8, { scale: 0.54 }),
    at(words('真脸', 28), 0, 66),
  ),
  pothos: onFeet(prop('potted-plant', 130)),
  95: nodding,
  ...Object.fromEntries(
    HOURS.map((where, i) => [
      `bg${i}`,
      scene(
        where,
        // Only one has slept.
        ...(i ? [] : [...asleepStanding, put(fill('M0,0H1000V780H0z', '#C3CCE2', { opacity: 0.52 }), 0, 0)]),
        i === 6 && put(officeChair({ width: 190 }), 430, 664),
        i === 5 && put(words('自愿', 84, { colour: '#B5A6E8' }), 552, 250),
      ),
    ]),
  ),
  ...Object.fromEntries(BOSS.map((look, i) => [`hao${i}`, live('boss', { look: -1, ...look })])),
  desk: nearDesk,
  ...her('p0', {
    1: FACES[1],
    2: ['leftHand', folder],
    3: ['rightHand', prop('hot-beverage', 54)],
  }),
  ...her('p1', { 4: FACES[4], 5: ['hair', at(sticks, 44, 20, { turn: 30 })], 6: ['leftHand', calculator] }),
  ...her('p2', {
    7: { face: { ...FACES[7].face, signs: ['zzz'] } },
    9: ['neck', at(collar, 0, -6)],
  }),
  ...her('p3', {
    11: FACES[11],
    12: ['neck', spring_],
    13: ['rightHand', marker],
    14: ['leftHand', prop('notebook-with-decorative-cover', 66)],
  }),
  ...her('p4', {
    15: FACES[15],
    16: ['leftHand', prop('telephone-receiver', 58)],
    17: ['feet', row([prop('running-shoe', 50), prop('running-shoe', 50)], 4)],
  }),
  ...her('p5', { 18: FACES[18], 19: ['rightHand', laser], 20: ['leftHand', pie], 21: ['belly', clapBox] }),
  // On a small card a face has to be all there is.
  ...Object.fromEntries(Object.entries(FACES).map(([id, look]) => [id, centred(headOf({ ...XU, ...look }))])),
  8: onFeet(prop('open-book', 130)),
  10: onFeet(recorder),
  22: paperFace,
  23: coat_,
  25: steaming(prop('teacup-without-handle', 56)),
  chairs: allThere,
  chief: live('boss', { mood: 'laugh', armsDo: ['give', 'give'] }),
  banner: card.whole(
    '#7F8FD0',
    stack(cel(roundRect(-110, -50, 220, 190, 30), '#4F6FB8'), at(paperFace, 0, -10, { scale: 1.3 })),
    { y: 92 },
  ),
});
