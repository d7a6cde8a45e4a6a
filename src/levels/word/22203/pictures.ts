/** A rider in heavy snow reads his own chest; a red thread leads from it to whoever has written that. */
import {
  arm,
  at,
  bust,
  C,
  capped,
  cel,
  type Drawing,
  dyed,
  ellipse,
  enlarged,
  fill,
  head,
  LOOKS,
  line,
  live,
  onFeet,
  ownScreen,
  path,
  phone,
  pictures,
  place,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  scene,
  silhouette,
  snowDrift,
  stack,
  steaming,
  thermos,
  words,
} from '../../../../kit/index.ts';

/**
 * One wool for the sweater, the sleeves, his hoodie, the trousers on the needles and the thread
 * between them, so that they read as one piece of yarn. The ribs repeat the value as a literal and
 * have to change along with it.
 */
const WOOL = '#E8605A';
/**
 * Fifteen rows of 22 small V shapes. Each is 40 wide, so a row runs from -440 to 440, the exact
 * width of the sweater. The lowest rows reach under the hem, which is painted over them.
 */
const stitches = Array.from({ length: 15 }, (_, row) =>
  Array.from({ length: 22 }, (_, i) => `M${i * 40 - 440},${row * 44 - 300}l20,22l20,-22`).join(''),
).join('');
/**
 * One upright stroke for every full 26 of width, the first 14 in from the edge. For the hem, from
 * -440 to 440, that makes 33 strokes between -426 and 406.
 */
const ribs = (from: number, to: number, top: number, height: number) =>
  Array.from({ length: Math.floor((to - from) / 26) }, (_, i) => `M${from + 14 + i * 26},${top}v${height}`).join('');

/** So large that the whole grid is knitted into it. */
const sweater = stack(
  cel('M-110,-330Q-300,-320 -440,-230V330H440V-230Q300,-320 110,-330Q0,-260 -110,-330z', WOOL, {
    shift: [0, 0],
    inside: stack(
      line(stitches, '#D44B48', 6),
      fill('M-440,286H440V340H-440z', '#C9403F'),
      line(ribs(-440, 440, 286, 50), '#E8605A', 6),
    ),
  }),
  cel('M-122,-352Q0,-280 122,-352L112,-312Q0,-236 -112,-312z', '#C9403F'),
);

/**
 * Whoever is passed in is painted between the pane and the crossbars, so that they stand behind
 * the window. The dark one passes nobody. Both have the same size, and one can replace the other
 * in place.
 */
const frame = (inside: string, ...who: Parameters<typeof stack>) =>
  stack(
    cel(roundRect(-62, -62, 124, 124, 8), '#FFF6E3'),
    fill(roundRect(-48, -48, 96, 96, 4), inside),
    ...who,
    line('M0,-48V48M-48,0H48', '#FFF6E3', 8),
  );
/**
 * The thumb points to the left, so the second of a pair has to be flipped. The cuff is painted
 * last and hides the upper edge of the hand.
 */
const mitten = stack(
  cel('M-28,-20H28V16Q28,56 0,56Q-24,56 -27,28Q-36,46 -52,40Q-66,32 -56,14Q-44,-8 -28,-12z', C.blue, {
    inside: line('M-40,8l10,10l10,-10l10,10l10,-10l10,10l10,-10l10,10', '#FFFFFF', 5),
  }),
  cel(roundRect(-34, -42, 68, 26, 8), '#FFFFFF', { inside: line('M-18,-42v26M0,-42v26M18,-42v26', '#BFD0EC', 5) }),
);
/** Long enough for whoever forgets his own legs. */
const trousers = cel('M-92,0H92L104,300H20L0,90L-20,300H-104z', WOOL, {
  inside: stack(line('M-100,22H100', '#C9403F', 14), line('M-110,280H-10M10,280H110', '#C9403F', 12)),
});
/**
 * Worn on the belly in `eats`: a patch of skin over the hoodie, with a ragged edge of darker wool
 * along its top where the knitting now ends.
 */
const unravelled = stack(
  fill('M-70,-24H70V80H-70z', '#E8AC7E'),
  line('M-5,20q5,8 10,0', '#3D2436', 5),
  line('M-70,-24l10,8l10,-8l10,8l10,-8l10,8l10,-8l10,8l10,-8l10,8l10,-8l10,8l10,-8l10,8l10,-8', '#C9403F', 8),
);
/**
 * Drawn around its middle, so that a turn leaves it where it is put. The knitter holds two, turned
 * by 50 to opposite sides.
 */
const needle = (turn: number) => at(rod('M0,-70V70', '#F3DDB0', 8), 0, 0, { turn });

/**
 * One arm serves for both sides. The right one flips the arm after it has been turned, which makes
 * it an exact mirror image of the left.
 */
const FIST = arm('fist', { sleeve: WOOL, skin: 'tan', size: 0.95, length: 150 });

/** Frozen over, and under a good deal of snow. */
const snowed = (thing: Drawing) => capped(dyed(thing, '#D6E2F8'), '#FFFFFF', 22, '#6A7CA8');
/**
 * Only the top lamp is lit; the other two are grey, and a little smaller. Their outlines are
 * joined into one path, so one fill paints both.
 */
const red = stack(
  cel(roundRect(-34, -84, 68, 168, 20), '#3D3A52'),
  cel(ellipse(0, -50, 22), C.red),
  fill(ellipse(0, 0, 20) + ellipse(0, 50, 20), '#5A5670'),
);
/**
 * Kept apart from the cord, which is added for `mittens` alone: under the snow there are just two
 * lumps, and the cord appears with the thaw.
 */
const pair = stack(at(mitten, -130, 10), at(mitten, 130, 10, { flip: true }));
/**
 * Without steam, because the snowed twin is made from it. The steam is added only for `flask`.
 */
const mug = onFeet(thermos(140));
/**
 * Drawn once and used twice, plain and snowed, so that both have the same outline.
 */
const snail = onFeet(prop('snail', 100));
const noodles = onFeet(prop('steaming-bowl', 96));

/**
 * A name with Snow and the same name without it are two states of one thing, and the level swaps
 * them by these names. The moods of the rider are picked by number: the second line wears 1, calm,
 * and the ninth wears 6, laugh, so a mood put in between would shift all that follow. The loose
 * thread of the sweater ends at x 284, where the scene has the window. The other `thread` is drawn
 * in coordinates of the whole screen and belongs at 0,0.
 */
export default pictures('f22203', {
  red,
  redSnow: snowed(red),
  mittens: stack(line('M-130,-20Q0,60 130,-20', '#FFFFFF', 8), pair),
  mittensSnow: snowed(pair),
  snail,
  snailSnow: snowed(snail),
  noodles,
  noodlesSnow: snowed(noodles),
  flask: steaming(mug),
  flaskSnow: snowed(mug),
  bg: scene(place('street', { size: 'full', weather: 'snow', time: 'evening' })),
  // The sweater hides all of him but his face.
  rider: enlarged(
    repaired(
      'rider',
      { outfit: 'hoodie', colour: WOOL, shadow: false },
      {
        whole: [
          { mood: 'doubt' },
          { mood: 'calm' },
          { mood: 'happy' },
          { mood: 'shy' },
          { mood: 'sad' },
          { mood: 'cry' },
          { mood: 'laugh' },
        ],
      },
    ),
    1.6,
  ),
  sweater: stack(rod('M250,-280Q300,-420 284,-470', WOOL, 7), sweater),
  /** He holds up what weighs on him. */
  left: at(FIST, 0, 0, { turn: -90 }),
  right: at(at(FIST, 0, 0, { turn: -90 }), 0, 0, { flip: true }),
  dark: frame('#4A4A7E'),
  light: frame('#FFE08A', at(silhouette(bust(LOOKS.grandma, 30), '#B9784A'), 0, 50, { scale: 0.36 })),
  snow: snowDrift(190),
  alarm: onFeet(prop('alarm-clock', 120)),
  orders: phone(['新单', '新单', '新单'], { height: 140 }),

  step: ownScreen(
    fill('M0,0H1000V1750H0z', '#8A6A8E'),
    line([1, 2, 3, 4, 5, 6, 7].map((i) => path`M0,${i * 150}H1000`).join(''), '#7A5A80', 7),
    cel('M170,560H490V1170H170z', '#C9784A', {
      inside: stack(line('M206,600H454V840H206zM206,880H454V1140H206z', '#A85E38', 9)),
    }),
    cel('M90,1120H560V1222H90z', '#CFC8E2'),
    fill('M-10,1210Q260,1180 500,1216T1010,1200V1760H-10z', '#F4F8FF'),
    line('M-10,1210Q260,1180 500,1216T1010,1200', '#BFD0EC', 10),
  ),
  knits: stack(
    cel(roundRect(-190, -420, 380, 440, 12), '#FFF6E3'),
    fill(roundRect(-166, -396, 332, 400, 6), '#FFE08A'),
    at(bust({ ...LOOKS.grandma, mood: 'happy', pose: 'hold' }, 90), 0, 0, { scale: 1.2 }),
    cel(roundRect(-214, -6, 428, 40, 8), '#FFFFFF'),
    at(trousers, 0, -30),
    at(words('秋裤', 58, { colour: '#FFFFFF' }), 0, 40),
    at(needle(50), -70, -50),
    at(needle(-50), 70, -50),
  ),
  /** What is left of his sweater ends at the chest. */
  eats: live('rider', {
    mood: 'happy',
    look: 1,
    outfit: 'hoodie',
    colour: WOOL,
    bears: { belly: unravelled },
    armsDo: [{ to: [-78, 214] }, 'wave'],
    holds: [at(prop('steaming-bowl', 110), 0, -46), undefined],
  }),
  thread: rod('M398,1000Q470,1330 600,1270T716,1226', WOOL, 9),
  banner: poster(
    '#8FB8D9',
    'night',
    [sweater, 151, 214, { scale: 0.42 }],
    [head({ ...LOOKS.rider, mood: 'shy' }), 151, 56, { scale: 0.74 }],
    [words('慢点骑', 46, { colour: '#FFFFFF' }), 151, 146],
  ),
});
