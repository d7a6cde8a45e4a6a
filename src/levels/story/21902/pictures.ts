/** A beauty shop's trial corner, as cold as a fridge: three backs bent over a case, three tomatoes in the mirror. */
import {
  airConditioner,
  at,
  awaited,
  bulbMirror,
  bust,
  C,
  cel,
  clock,
  type Drawing,
  ellipse,
  fill,
  head,
  headwear,
  LOOKS,
  line,
  live,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  photo,
  pictures,
  plaque,
  polygon,
  poster,
  prop,
  rod,
  roundRect,
  rug,
  shelf,
  stack,
  vapour,
  words,
} from '../../../../kit/index.ts';

/** Hot cheeks, a hot nose, and two hot ears' worth of steam. */
const GLOW = stack(
  fill([-46, 46].map((x) => ellipse(x, 20, 34, 27)).join(''), '#FF3B4E', { opacity: 0.62 }),
  fill(ellipse(0, 12, 13, 10), '#FF3B4E', { opacity: 0.5 }),
);
/**
 * Two plumes mirrored about the middle: side -1 stands at x -92 turned by -24, side 1 at x 92
 * turned by 24.
 */
const STEAM = [-1, 1].map((side) => at(vapour(44, 2), side * 92, -66, { turn: side * 24 }));
/**
 * These keys are more than labels: bent() accepts only them, looks up BRINGS with them and builds
 * picture names such as leftShadow and leftIcon. Renaming one means renaming it in BRINGS, in the
 * calls of bent() and in the face pictures too.
 */
const LADIES = { left: LOOKS.landlady, middle: LOOKS.heManyi, right: LOOKS.teacher } as const;

/**
 * Thirteen stripes, 40 wide and 80 apart, end exactly at the right edge: the last runs from 960 to
 * 1000. They stop at y 560, where the floor begins. The floor's seams spread outwards from there,
 * 120 to 60 on the left and 880 to 940 on the right, while the one at 500 stays upright, which
 * gives the depth.
 */
const wall = stack(
  fill(path`M0,0H1000V780H0z`, '#FFE3EC'),
  [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12].map((i) => fill(path`M${i * 80},0h40V560h-40z`, '#FFD3E0')),
  fill(path`M0,560H1000V780H0z`, '#E9BFCF'),
  line(
    'M0,640H1000M0,730H1000M120,560L60,780M320,560L290,780M500,560V780M680,560L710,780M880,560L940,780',
    '#D3A2B6',
    4,
  ),
);
/**
 * What it reflects is a trapezoid, 140 wide at y 190 and 600 wide at y -190, so the pink opens
 * upwards. At an opacity of 0.75 the glass still shows through.
 */
const mirror = bulbMirror({
  width: 510,
  height: 370,
  reflected: stack(fill(polygon([-70, 190], [70, 190], [300, -190], [-300, -190]), '#FF9DBB', { opacity: 0.75 })),
});
/**
 * The top is painted after the body and has to be, since it covers the body's upper edge: it
 * reaches from y 474 to 508 and the body begins at 500. It also juts out by 20 on either side.
 * Both backgrounds use this counter, so moving it shifts the two together.
 */
const counter = stack(
  cel(roundRect(150, 500, 700, 130, 10), '#FFFFFF', {
    shade: '#EBD5E2',
    inside: line('M330,500V640M670,500V640', '#E3BFD0', 5),
  }),
  cel(roundRect(130, 474, 740, 34, 12), '#FF9DBB'),
);
/**
 * The list of goods is empty, so this is a bare board; only bgwatch shows it, as bgalone leaves
 * out shelves and mirror.
 */
const shelves = stack(at(shelf([], { width: 110 }), 812, 236));

/** Somebody has kept count: forty strokes, five to a sign. */
const tally = (size: number, again?: Drawing) =>
  stack(
    [0, 1, 2, 3, 4, 5, 6, 7].map((i) => at(words('正', size, { colour: '#C93D68' }), (i - 3.5) * size * 1.14, 0)),
    again,
  );
/** A mark of its own on whatever is brand-new. */
const fresh = stack(cel(ellipse(0, 0, 23), '#7CC96A', { line: 4 }), words('新', 27, { colour: '#FFFFFF' }));

/** Why nobody here has ever been here before. */
const offer = stack(
  cel(roundRect(-34, 0, 68, 262, 10), '#FFE45C', { line: 5 }),
  [...'头一回免费'].map((sign, i) => at(words(sign, 44, { colour: '#C93D68' }), 0, 34 + i * 48)),
);

/** The case as it stands on the counter: what is on its screen is hidden by those who look, and by its warning. */
const chest = stack(
  cel(roundRect(-165, -152, 330, 152, 26), '#E8557F'),
  at(words('非礼勿视', 40, { colour: '#FFF6E3' }), 0, -122),
  cel(roundRect(-147, -92, 294, 72, 14), '#FFF0A8', { shade: '#FFD968' }),
  at(tally(29), 0, -56),
  cel(roundRect(-176, -22, 352, 34, 12), '#C93D68'),
  // A disc fits in here.
  fill(path`M-30,-12A30,30 0 0 1 30,-12z`, '#DDE6F7'),
  fill(path`M-9,-12A9,9 0 0 1 9,-12z`, '#8C9CC4'),
  cel(roundRect(-62, -14, 124, 13, 6), '#3D2436', { line: 4 }),
);

/** Nobody opens it before all three have come. */
const lidded = stack(
  cel(roundRect(-165, -152, 330, 152, 26), '#E8557F'),
  at(words('非礼勿视', 54, { colour: '#FFF6E3' }), 0, -110),
  cel(roundRect(-176, -22, 352, 34, 12), '#C93D68'),
);

/** The machine itself has come from a treatment: a towel round its head, and cucumber on its eyes. */
const machine = (face: Drawing) =>
  stack(
    cel('M-232,-352C-250,-420 -120,-440 0,-440C120,-440 250,-420 232,-352z', '#FFFFFF', { shade: '#DDE9F7' }),
    cel(roundRect(-300, -366, 600, 384, 56), '#E8557F'),
    cel(roundRect(-280, -346, 560, 344, 40), '#CFF1FB', { shade: '#A9DDEE' }),
    at(words('做脸 第一次免费', 44, { colour: '#E8557F' }), 0, -399),
    face,
  );
/**
 * The seeds sit on a circle of radius 18. The step of 1.047 is a sixth of a full turn in radians,
 * so seed 0 lies at 18,0 and seed 1 at about 9,16. Their outlines are joined into one path and
 * filled in one go.
 */
const slice = cel(ellipse(0, 0, 46), '#6FBF4A', {
  inside: stack(
    fill(ellipse(0, 0, 36), '#DDF5B4'),
    fill(
      [0, 1, 2, 3, 4, 5].map((i) => ellipse(Math.cos(i * 1.047) * 18, Math.sin(i * 1.047) * 18, 4, 6)).join(''),
      '#A5D36E',
    ),
  ),
});
/**
 * The slices lie about where awake has its hearts, so the face seems to open its eyes between the
 * two pictures. The eight signs of the tally are 42 times 1.14, about 48, apart; their centres
 * therefore reach 168 to either side, well inside the screen's 280.
 */
const asleep = machine(
  stack(at(slice, -84, -226), at(slice, 84, -226), line('M-46,-138q46,38 92,0', '#E8557F', 12), at(tally(42), 0, -308)),
);

/** It knows her whatever she wears. */
const awake = machine(
  stack(
    prop('red-heart', 120, { x: -96, y: -214 }),
    prop('red-heart', 120, { x: 96, y: -214 }),
    line('M-50,-126q50,46 100,0', '#E8557F', 13),
    at(tally(42, line('M196,-16H240', '#FF2A3C', 11)), -14, -310),
  ),
);
/**
 * The two short strokes inside part the fingers. It is drawn small and enlarged 1.7 times in
 * plucks, where it is painted after the arm and so covers the arm's end.
 */
const palm = cel('M-44,-18C-22,-40 14,-40 30,-24C40,-10 26,0 8,0C24,2 28,20 12,26C-10,34 -34,28 -44,16z', '#FFFFFF', {
  shade: '#DDE9F7',
  inside: line('M-4,-34Q2,-24 0,-14M12,-32Q17,-24 15,-14', '#B9A9DA', 4),
});

/**
 * The slices are 26 apart but 36 wide, so each overlaps its neighbour by 10, the right one on top.
 * The label comes last and covers the plate's front rim. Exported as 23, the number that the clue
 * 黄瓜 has in index.ts.
 */
const plate = stack(
  cel(ellipse(0, 12, 58, 17), '#FFFFFF'),
  [-26, 0, 26].map((x) => cel(ellipse(x, 3, 18, 12), '#CDEFA0', { line: 4 })),
  at(plaque('何姐存', 27, { width: 104, height: 40, colour: '#FFF6E3' }), 0, 36),
);
/**
 * The label is painted last, across the lower rim. Its count agrees with tally(), where eight
 * signs of five strokes make 40. Exported as 18, the number of the clue 光盘.
 */
const disc = stack(
  cel(ellipse(0, 0, 40), '#DDE6F7'),
  fill(ellipse(0, 0, 30), '#BFD0F2'),
  cel(ellipse(0, 0, 11), '#FFFFFF', { line: 4 }),
  at(plaque('第40遍', 27, { width: 108, height: 40, colour: '#FFF6E3' }), 0, 30),
);
/**
 * A function rather than a drawing, because handsome shows two prints of the same portrait that
 * differ only in their turn, -5 and 6.
 */
const nephew = (turn: number) =>
  photo(bust({ hair: 'fringe', mood: 'smug', outfit: 'suit' }, 30), { width: 96, height: 112, turn });
/** Somebody could not help it. */
const handsome = stack(
  nephew(-5),
  at(nephew(6), 40, 84),
  [
    [16, 98, -16],
    [60, 66, 20],
    [-8, 14, 8],
  ].map(([x = 0, y = 0, turn = 0]) => prop('kiss-mark', 36, { x, y, turn })),
);
/**
 * Each icicle is a triangle 18 wide at y 34 whose point lies straight below x. The remainder of i
 * by 3 varies the length: 26, 38, 50 and 26 again. The label follows them, since it overlaps the
 * two on the right. Exported as 17, the number of the clue 空调温度.
 */
const cool = stack(
  airConditioner(),
  at(words('16°', 38, { colour: '#3F9BE0' }), 10, 2),
  [-78, -52, -20, 70].map((x, i) => cel(path`M${x - 9},34h18l-9,${26 + (i % 3) * 12}z`, '#D9F5FF', { line: 4 })),
  at(plaque('三位专用', 27, { width: 128, height: 40, colour: '#FFE45C' }), 24, 52, { turn: -3 }),
);
/**
 * The steam goes first so that the head covers its lower ends. The order of the spreads matters:
 * the red skin and the glow replace what the look brings, and more comes last and can replace
 * both. The spread is shallow, so a bears passed in more would drop the glow instead of adding to
 * it.
 */
const reflected = (look: PersonOptions, more: PersonOptions) =>
  stack(STEAM, head({ ...look, skin: '#FFB09C', bears: { face: GLOW }, ...more }));

/** In the mirror they have shoulders, too. */
const inMirror = (look: PersonOptions, dress: string, more: PersonOptions) =>
  stack(cel('M-66,226V116Q-60,66 0,62Q60,66 66,116V226z', dress), reflected(look, more));

/** Whoever comes for the first time gets a robe, a cap and dark glasses: nobody is anybody. */
const ROBED = {
  sex: 'f',
  hair: 'none',
  outfit: 'bathrobe',
  colour: '#FFFFFF',
  wears: [['showerCap', '#7FD6E8']],
} as const satisfies PersonOptions;
/**
 * The list of what is worn is built anew from ROBED, because a plain wears with the glasses alone
 * would replace the cap. The banner shows this figure three times at a scale of 0.9, with the
 * middle one 14 lower.
 */
const firstTimer = stack(
  cel('M-66,226V116Q-60,66 0,62Q60,66 66,116V226z', '#FFFFFF', { shade: '#DDE9F7' }),
  reflected({ ...ROBED, wears: [...ROBED.wears, 'sunglasses'] }, { mood: 'calm' }),
);
/** A cap from behind, and below it ears and a neck as red as the face must be. */
const hotEars = stack(
  head({ ...ROBED, back: true, skin: '#FF8A7A', ears: 1.5 }),
  fill('M-60,-10H60Q62,16 46,30Q34,24 24,36Q12,28 0,38Q-12,28 -24,36Q-34,24 -46,30Q-62,16 -60,-10z', '#5A3548'),
  at(
    cel(
      'M-66,22C-92,-6 -84,-44 -58,-50C-50,-78 -20,-84 0,-76C20,-84 50,-78 58,-50C84,-44 92,-6 66,22Q0,40 -66,22z',
      '#7FD6E8',
      {
        inside: stack(
          fill(
            [
              [-42, -24],
              [0, -46],
              [40, -20],
              [-8, 0],
            ]
              .map(([x, y]) => ellipse(x ?? 0, y ?? 0, 7))
              .join(''),
            '#E4FAFF',
          ),
          line('M-64,14Q0,32 64,14', '#E4FAFF', 8),
        ),
      },
    ),
    0,
    -38,
  ),
);
/** One looks round whether anybody has seen her, over her glasses. */
const peeping = stack(
  head({ ...ROBED, skin: '#FFB09C', bears: { face: GLOW }, mood: 'shock', look: 1 }),
  at(headwear('sunglasses'), 0, 330),
);
/** Each hides behind her back what gives her away. */
const robed = (brings: Drawing, peeps = false) =>
  stack(
    person({
      ...ROBED,
      back: true,
      shadow: false,
      armsDo: [{ to: [-16, 138] }, { to: [16, 138] }],
      holds: [undefined, brings],
    }),
    at(peeps ? peeping : hotEars, 0, -300),
  );
/**
 * Each key hangs 44 below the ring's centre before it is turned, so the turns fan the four out
 * around the ring. The ring is drawn twice, 15 wide in dark and then 7 wide in yellow, which
 * leaves an outline of 4 on either edge.
 */
const bunch = stack(
  [-60, -20, 20, 60].map((turn) => at(prop('key', 66, { y: 44, turn: 45 }), 0, 0, { turn })),
  line(ellipse(0, 0, 20), '#3D2436', 15),
  line(ellipse(0, 0, 20), '#FFC93D', 7),
);
/**
 * The handle starts at y 30, inside the frame, which reaches down to 42 and is painted over it;
 * this way no gap shows at the joint.
 */
const handMirror = stack(
  rod('M0,30V84', '#E8557F', 13),
  cel(ellipse(0, 0, 38, 42), '#E8557F', {
    inside: stack(fill(ellipse(0, 0, 28, 32), '#BFE6F5'), line('M-14,12L12,-18M-2,20L18,-4', '#FFFFFF', 6)),
  }),
);
/**
 * The pen lies over the right edge of the marked sheet, so the sheet must be painted first. The
 * same drawing serves the figure seen from behind and returns2.
 */
const redPen = stack(
  note(['59'], { width: 76, height: 80, turn: -8 }),
  at(rod('M0,-44V34', '#FF3B4E', 14), 34, 0, { turn: 18 }),
);
/**
 * The offsets are measured from the hand, as robed() passes these on as what the second hand
 * holds. returns and returns2 take bunch and redPen directly with offsets of their own, so a
 * change here does not reach them.
 */
const BRINGS = {
  left: at(bunch, 0, 10, { scale: 1.4 }),
  middle: at(handMirror, 46, -56, { turn: 40, scale: 1.35 }),
  right: at(redPen, 0, 46, { scale: 1.4 }),
};

/** Their portraits sit straight. */
const bent = (who: keyof typeof LADIES, name: string, more: PersonOptions) => ({
  ...awaited(who, name, { ...LADIES[who], back: true, ...more }),
  [`${who}Shadow`]: robed(BRINGS[who], who === 'middle'),
  [`${who}Icon`]: awaited(who, name, LADIES[who])[`${who}Icon`] as Drawing,
});

/** Everybody knows her flower; only she thinks that a cap is enough. */
const DISGUISE = { ...LOOKS.heManyi, ...ROBED, wears: [...ROBED.wears, 'flower'] } as const satisfies PersonOptions;
/**
 * A sign to be held up, with its text centred on a plate 176 wide. It is used twice for the same
 * woman: model claims 头一回, and caught then shows 第41回, which fits the one stroke that awake adds
 * to the forty of the tally.
 */
const visit = (which: string) =>
  stack(cel(roundRect(-88, -48, 176, 96, 14), '#FFE45C'), at(words(which, 50, { colour: '#3D2436' }), 0, 2));

/** Under the cap it is still her own hair. */
const sneaks = (who: PersonOptions, look: -1 | 1, brings: Drawing) =>
  person({
    ...who,
    outfit: 'bathrobe',
    colour: '#FFFFFF',
    wears: [['showerCap', '#7FD6E8']],
    bears: { face: GLOW },
    mood: 'shock',
    look,
    leans: look * 6,
    armsDo: look > 0 ? [{ to: 'mouth' }, { to: [60, 214] }] : [{ to: [-60, 214] }, { to: 'mouth' }],
    holds: look > 0 ? [undefined, brings] : [brings, undefined],
  });

/**
 * The keys are the names by which pictures are asked for, so they have to agree with index.ts: 17,
 * 18, 20, 21 and 23 are the numbers of its clues, and leftFace, middleFace and rightFace are what
 * unmask() swaps in. Each bent() adds several entries at once; its icon is made by a second call
 * of awaited() without back and must follow the first spread, or the portrait would show a back as
 * well. Within a stack the later drawing covers the earlier, so the order of the arguments is part
 * of the picture.
 */
export default pictures('f21902', {
  bgwatch: ownScene(wall, at(mirror, 500, 280), shelves, counter),
  bgalone: ownScene(wall, fill(path`M0,0H1000V780H0z`, '#FF8FB0', { opacity: 0.12 }), counter),
  ...bent('left', '方冬梅', { armsDo: ['hips', { to: [128, 214] }], leans: 14 }),
  ...bent('middle', '何曼仪', { pose: 'hips', legsDo: ['run', 'stand'] }),
  ...bent('right', '宋芬', {
    armsDo: ['cover', 'hips'],
    legsDo: ['stand', 'trip'],
    leans: -12,
  }),
  chest,
  lidded,
  firstTimer,
  /** She has turned round to us. */
  turned: stack(cel('M-66,226V116Q-60,66 0,62Q60,66 66,116V226z', '#FFFFFF', { shade: '#DDE9F7' }), hotEars),
  leftFace: inMirror(LADIES.left, '#56C23F', { mood: 'shy', look: 1 }),
  middleFace: inMirror(LADIES.middle, '#E0343F', { mood: 'love' }),
  rightFace: inMirror(LADIES.right, '#F6D5E4', { mood: 'shock', look: -1 }),
  drawer2: stack(
    cel(roundRect(-66, -34, 132, 68, 8), '#FFD3E0'),
    cel(roundRect(-20, -8, 40, 15, 6), C.yellow, { line: 4 }),
  ),
  rug: rug({ width: 230, height: 64, colour: '#9B78F0' }),
  clock: clock({ size: 96, hour: 9 }),
  exam: note(['数学', '59分'], { width: 84, height: 96, turn: 8 }),
  camera: prop('camera', 88),
  slices: stack(
    [-17, 17].map((x) =>
      cel(ellipse(x, -4, 15, 14), '#8FCB6A', { line: 4, inside: fill(ellipse(x, -4, 9, 8), '#E6F7CF') }),
    ),
  ),
  thermometer: stack(prop('thermometer', 84, { turn: 30 }), at(fresh, 26, 26)),
  lipstick: stack(prop('lipstick', 72), at(fresh, 24, 22)),
  dozing: asleep,
  /** For the first time, as always. */
  model: live('heManyi', {
    ...DISGUISE,
    wears: [...DISGUISE.wears, 'sunglasses'],
    mood: 'smug',
    shows: visit('头一回'),
  }),
  offer,
  returns: sneaks(LADIES.left, 1, at(bunch, 0, 10)),
  returns2: sneaks(LADIES.right, -1, at(redPen, 0, 0)),
  known: ownScreen(
    fill('M0,0H1000V1750H0z', '#FFE3EC'),
    [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12].map((i) => fill(path`M${i * 80},0h40V1750h-40z`, '#FFD3E0')),
    fill('M0,1180H1000V1750H0z', '#FF9DBB'),
    line('M0,1180H1000', '#3D2436', 8),
    at(awake, 500, 930, { scale: 1.14 }),
  ),
  caught: live('heManyi', {
    ...DISGUISE,
    bears: { face: fill(ellipse(-46, 34, 20, 14) + ellipse(46, 34, 20, 14), '#FF3B4E', { opacity: 0.6 }) },
    mood: 'shock',
    shows: visit('第41回'),
  }),
  /** What was on her nose. */
  plucks: stack(
    rod('M-290,-180C-380,-80 -370,50 -250,20', '#FFFFFF', 40, { line: 6 }),
    // Its shoulder.
    cel(ellipse(-292, -180, 44), '#E8557F', { inside: fill(ellipse(-292, -180, 18), '#FFB7CB') }),
    at(palm, -210, 16, { scale: 1.7 }),
    at(headwear('sunglasses'), -150, 552, { turn: -10, scale: 1.7 }),
    cel(ellipse(-236, 8, 14, 26), '#FFFFFF', { line: 5 }),
  ),
  17: cool,
  18: disc,
  20: handsome,
  21: at(reflected(LADIES.middle, { mood: 'love' }), 0, 0, { scale: 0.52 }),
  23: plate,
  banner: poster(
    '#FFB3C7',
    'rays',
    ...[0, 1, 2].map((i) => [at(firstTimer, 0, 0, { scale: 0.9 }), 54 + i * 98, 88 + (i % 2) * 14] as const),
  ),
});
