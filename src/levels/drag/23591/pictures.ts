/** In the wings, five minutes before the curtain: the woman who sweeps here knows every word. */
import {
  at,
  bodyOf,
  bodyPlaces,
  cel,
  clipTo,
  clothes,
  type Drawing,
  ellipse,
  fill,
  framed,
  frontHead,
  guest,
  headwear,
  line,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  piecesOf,
  plaque,
  poster,
  prop,
  roundRect,
  stack,
  stageEdge,
  standIn,
  words,
} from '../../../../kit/index.ts';

/** Somebody to be dressed: the arms away from the body. */
const AUNT: PersonOptions = {
  sex: 'f',
  hair: 'none',
  face: { eyes: 'open' },
  armsDo: [{ to: [-112, 178] }, { to: [112, 178] }],
};
/**
 * Read once, from AUNT herself. wornBy may be given another pose, but onHead goes on using these
 * two numbers, so a look that moved or resized the head would leave face, wig and flowers where
 * hers were.
 */
const { headY, head: headSize } = bodyOf(AUNT);
/** How deep the neck lies among the pieces of a person. */
const NECK = 30;
/**
 * Gown and sleeves as worn take this colour. The cards for 13 and 16 in LOOSE spell out the same
 * value, so a new pink has to be entered there as well.
 */
const PINK = '#F78FB0';
/**
 * Shared by the flower hearts, the tassel cords, the shoes, the belt and the trimming of the
 * collar, so that the pieces look like one costume.
 */
const GOLD = '#F7C948';

/** All of somebody but head and neck. */
const bodyIn = (look: PersonOptions): Drawing =>
  stack(
    piecesOf(look)
      .filter(({ part, on, depth }) => part !== 'head' && on !== 'ground' && depth !== NECK)
      .map(({ drawing }) => drawing),
  );
/**
 * bodyIn keeps the arms too, so the gown brings arms of its own. These are drawn again in another
 * outfit and cover them, because 16 comes after 13 in LAYERS.
 */
const sleevesIn = (look: PersonOptions): Drawing =>
  stack(
    piecesOf(look)
      .filter(({ part }) => part === 'leftArm' || part === 'rightArm')
      .map(({ drawing }) => drawing),
  );
/** On the face, counted from the middle of the skull. */
const onHead = (...drawn: Drawing[]): Drawing => at(stack(drawn), 0, headY, { scale: headSize });
/**
 * The left side is drawn first, with -1, then the right with 1. Mirroring happens just where the
 * callback multiplies by side: side * 28 puts the cheeks at -28 and 28, while anything written
 * without it lands twice on the same spot.
 */
const pair = (draw: (side: 1 | -1) => Drawing): Drawing => stack(draw(-1), draw(1));
/**
 * The line is 2.4 thick whatever the radius, before any scaling by the caller.
 */
const bead = (x: number, y: number, r: number, colour: string) => cel(ellipse(x, y, r), colour, { line: 2.4 });

/**
 * Counted from the middle of the skull, with y growing downward: the crown is at -84 and the tips
 * at 14. onHead brings it to its height and size. This is layer 39, which goes when the wig comes.
 */
const HAIR =
  'M-66,14C-80,-50 -44,-84 0,-84C44,-84 80,-50 66,14C60,6 58,-8 54,-20C30,-14 6,-24 -12,-44C-20,-28 -40,-18 -54,-16C-58,-8 -60,4 -66,14z';
/**
 * A little larger than HAIR, from -88 at the crown to about 34 at the sides, with an opening for
 * the face whose upper edge is at -34. The curls of 12 follow that edge by x * x / 90 - 36, which
 * gives -36 in the middle and about -16 at 42 to either side.
 */
const WIG =
  'M-68,34C-88,-56 -46,-88 0,-88C46,-88 88,-56 68,34C58,36 50,26 54,8C56,-16 40,-34 0,-34C-40,-34 -56,-16 -54,8C-50,26 -58,36 -68,34z';
/**
 * Five petals, 72 degrees apart, close the circle. Each is drawn above the origin and then turned
 * about it, and the heart comes last to cover their inner ends. At size 20 the petals lie 12 from
 * the middle, reach about 21 and leave a heart of 6.8.
 */
const flower = (x: number, y: number, size: number) =>
  stack(
    [0, 72, 144, 216, 288].map((turn) =>
      at(cel(ellipse(0, -size * 0.6, size * 0.46), '#E8455E', { line: 2.6 }), x, y, { turn }),
    ),
    bead(x, y, size * 0.34, GOLD),
  );

/**
 * It hangs down from its own origin, so whoever places it gives the point it is fastened to. The
 * beads sit at 24, 42 and 60 on a cord of 62. Worn pieces and card share this drawing.
 */
const tassel = stack(
  line('M0,0V62', GOLD, 4),
  ['#E8455E', '#3FA7D6', '#FFFFFF'].map((colour, i) => bead(0, 24 + i * 18, 7, colour)),
);

/** As worn, in the space of whoever wears it. */
const wornBy = (aunt: PersonOptions, star = false): Readonly<Record<string, Drawing>> => {
  // Asked of the look that was passed in and not of AUNT, so that fan and cloth follow the hands
  // into another pose. With star set, the two change hands, and the offset, turn and flip of the
  // fan change sides with them.
  const { leftHand: left, rightHand: right } = bodyPlaces(aunt);
  return {
    // With the dust of the stage on her cheeks, until the make-up covers it.
    skin: person({ ...aunt, outfit: 'vest', legs: '#8FA3BF', wears: ['soot'] }),
    34: stack(
      bodyIn({ ...aunt, outfit: 'shirt', colour: '#8FA3BF', legs: '#5C6A8C' }),
      line('M-20,-206L-24,-240M20,-206L24,-240', '#B57A22', 6),
      cel('M-24,-212H24L32,-160Q46,-110 46,-70Q0,-58 -46,-70Q-46,-110 -32,-160z', '#F0A93A', {
        line: 4,
        inside: line('M-44,-158Q0,-148 44,-158M-22,-128H22V-96H-22z', '#B57A22', 4.5),
      }),
    ),
    39: onHead(cel(HAIR, '#8A6A66', { inside: line('M-40,-58Q-20,-74 10,-74', '#B59A96', 6) })),
    15: bodyIn({ ...aunt, outfit: 'bathrobe', colour: '#FFFFFF' }),
    13: bodyIn({ ...aunt, outfit: 'fairy', colour: PINK, legs: PINK }),
    17: pair((side) =>
      stack(
        cel(
          `M${side * 3},-16Q${side * 8},-30 ${side * 22},-28Q${side * 52},-22 ${side * 48},0H${side * 4}z`,
          '#E8455E',
          { line: 4 },
        ),
        bead(side * 34, -20, 8, GOLD),
      ),
    ),
    11: stack(
      cel('M-34,-172Q0,-162 34,-172L36,-148Q0,-138 -36,-148z', '#2F6FC8', { line: 4 }),
      cel('M-11,-146H11L16,-62L0,-50L-16,-62z', '#3F8FE0', { line: 4, inside: line('M-20,-76H20', GOLD, 5) }),
      bead(0, -155, 9, '#5ED6B0'),
    ),
    16: sleevesIn({ ...aunt, outfit: 'opera', colour: PINK }),
    14: cel(
      'M-20,-246Q-56,-238 -62,-206Q-46,-212 -40,-192Q-26,-206 -16,-184Q-4,-198 0,-180Q4,-198 16,-184Q26,-206 40,-192Q46,-212 62,-206Q56,-238 20,-246z',
      '#7E5AD6',
      { line: 4, inside: line('M-60,-220Q0,-180 60,-220', GOLD, 5) },
    ),
    5: cel('M-24,-254Q0,-240 24,-254L27,-234Q0,-212 -27,-234z', '#FFFFFF', { line: 4 }),
    1: onHead(frontHead({ ...aunt, skin: '#FFF3EE', wears: ['lips'] })),
    4: onHead(pair((side) => line(ellipse(side * 28, 8, 20, 17), '#FF6F92', 15, { opacity: 0.55 }))),
    2: onHead(pair((side) => line(`M${side * 13},-16Q${side * 26},-30 ${side * 46},-30`, '#3D2436', 7))),
    3: onHead(pair((side) => line(`M${side * 12},10Q${side * 28},-4 ${side * 42},4L${side * 54},-8`, '#3D2436', 5))),
    12: onHead(
      cel(WIG, '#2B2233', { inside: line('M-46,-58Q-24,-78 6,-78', '#6A5A78', 6) }),
      ...[-42, -28, -14, 0, 14, 28, 42].map((x) => bead(x, -36 + (x * x) / 90, 9, '#2B2233')),
    ),
    6: onHead(...[-36, -24, -12, 0, 12, 24, 36].map((x) => bead(x, -46 + (x * x) / 90, 5.5, '#CFF2FF'))),
    7: headwear('opera', aunt),
    8: onHead(pair((side) => flower(side * 66, -36, 20))),
    9: onHead(pair((side) => at(tassel, side * 76, -22))),
    10: onHead(pair((side) => cel(`M${side * 61},22l8,14l-8,13l-8,-13z`, '#35BDB2', { line: 2.6 }))),
    // The star's fan is in the other hand: this one has held a broom for twenty years.
    18: star
      ? at(prop('folding-hand-fan', 78), right[0] + 16, right[1] - 18, { turn: 12 })
      : at(prop('folding-hand-fan', 78), left[0] - 16, left[1] - 18, { turn: -12, flip: true }),
    19: at(cel('M-10,-8L20,0L12,48L-4,34L-22,52L-26,14z', '#FFD24A', { line: 4 }), ...(star ? left : right), {
      flip: !star,
    }),
  };
};

/**
 * One set in the pose of AUNT, for the layers of the game and for cards without a drawing of their
 * own. All of them have to come from the same pose, or sleeves and gown would not meet on the
 * figure.
 */
const WORN = wornBy(AUNT);

/** From the skin outward. */
const LAYERS = [34, 15, 13, 17, 11, 16, 14, 5, 1, 4, 2, 3, 39, 12, 6, 7, 8, 9, 10, 18, 19];

/** All of it on her; in a pose of its own, if she has one. */
function dressed(look: PersonOptions = {}, star = false): Drawing {
  // The look is spread after AUNT, so it wins, and its armsDo replaces the whole list of arms.
  // Everything is drawn anew for that pose. 34 and 39 are left out below because robe and wig take
  // their place, which leaves 19 pieces over the skin. An id without a drawing adds nothing and
  // raises no error, so a mistyped one goes unnoticed.
  const worn = wornBy({ ...AUNT, ...look }, star);
  return stack(
    worn.skin ?? stack(),
    LAYERS.filter((id) => id !== 34 && id !== 39).map((id) => worn[id] ?? stack()),
  );
}

/**
 * The diva of the last scene has the same 1.42 written out, so a change here does not reach her.
 */
const SIZE = 1.42;
/**
 * The same window of 600 by 700 for the aunt and for each piece, so that all of them fit when laid
 * on one point. Her feet come 318 below the middle: something 200 above them in her own measure
 * lands at 318 - 200 * 1.42 = 34. The upper edge is reached about 470 above the feet, and what
 * stands higher has no room. The scene counts its areas from the same 318.
 */
const layer = (drawing: Drawing) => framed(at(drawing, 0, 318, { scale: SIZE }), -300, -350, 600, 700);

/** What lies on the cards, where it is not as it is worn. */
const LOOSE: Readonly<Record<string, Drawing>> = {
  1: stack(
    cel(ellipse(0, 0, 46), '#F7D9C9'),
    cel(ellipse(0, 0, 32), '#FFF6F0', { line: 3.5 }),
    cel(ellipse(16, 10, 20), '#F59AB5', { line: 3.5 }),
  ),
  2: stack(
    line('M-44,-8Q-30,-30 -8,-18M44,-8Q30,-30 8,-18', '#3D2436', 11),
    at(cel('M-34,-5H30L44,0L30,5H-34z', '#E8455E', { line: 3.5 }), 0, 24, { turn: -14 }),
  ),
  3: stack(
    line('M-50,-26Q-34,-2 -10,-12M50,-26Q34,-2 10,-12', '#3D2436', 8),
    at(cel('M-34,-6H10L40,0L10,6H-34z', '#57537A', { line: 3.5 }), 0, 24, { turn: -14 }),
  ),
  4: stack([-26, 26].map((x) => stack(fill(ellipse(x, 0, 25, 22), '#FFB3C6'), fill(ellipse(x, 0, 15, 13), '#FF86A6')))),
  8: stack(flower(-28, 4, 34), flower(28, -4, 34)),
  9: stack([-26, 26].map((x) => at(tassel, x, -24, { scale: 1.2 }))),
  10: stack([-22, 22].map((x) => cel(path`M${x},-36l16,30l-16,28l-16,-28z`, '#35BDB2', { line: 4 }))),
  13: clothes({ sex: 'f', outfit: 'fairy', colour: '#F78FB0', legs: '#F78FB0' }),
  15: clothes({ sex: 'f', outfit: 'bathrobe', colour: '#FFFFFF' }),
  16: stack(
    [-1, 1].map((side) =>
      at(cel('M-14,-44H14L34,40H-34z', '#FFFFFF', { inside: line('M-30,-26H30', '#F78FB0', 22) }), side * 36, 0, {
        turn: side * -10,
      }),
    ),
  ),
};

/**
 * Both halves of the banner use this scale and the same position. If one of them differed, her two
 * sides would no longer meet at the line between them.
 */
const HALF = { scale: 0.52 };
/**
 * For the curtain in the wings and the one in the last picture, which differ in size alone.
 */
const DRAPE = '#C23A4E';
/** The edge of the curtain, seen from behind. */
const drape = (width: number, height: number) =>
  cel(path`M0,0H${width}Q${width - 26},${height * 0.6} ${width + 8},${height}H-6Q14,${height * 0.6} 0,0z`, DRAPE, {
    inside: line(
      [0.25, 0.5, 0.75]
        .map((share) => path`M${width * share},0Q${width * share - 8},${height * 0.6} ${width * share},${height}`)
        .join(''),
      '#96283F',
      8,
    ),
  });

/**
 * The halo lies under its bulb and is there just when lit; the false it leaves otherwise draws
 * nothing. Halos of radius 44 stand 62 apart, so they run together into one glow. The bulbs
 * themselves keep place and size, so the lit ones cover the dark ones exactly.
 */
const bulbs = (isLit: boolean) =>
  [-62, 0, 62].map((x) =>
    stack(
      isLit && fill(ellipse(x, -128, 44), '#FFF0A0', { opacity: 0.5 }),
      cel(ellipse(x, -128, 17), isLit ? '#FFE36B' : '#8F88A6', { line: 4 }),
    ),
  );
/**
 * The lit mirror shows her with everything on, whatever the figure beside it wears at that moment,
 * because the picture is fixed. Her feet are at 246, far below the pane, which ends at 96. At 0.74
 * the clip therefore leaves what lies between about 203 and 470 above her feet: waist, face and
 * crown.
 */
const glass = (isLit: boolean) =>
  stack(
    cel(roundRect(-92, -116, 184, 226, 14), '#A8683A'),
    fill(roundRect(-78, -102, 156, 198, 8), isLit ? '#FFE9B0' : '#5E6A92'),
    isLit && clipTo(at(dressed(), 0, 246, { scale: 0.74 }), roundRect(-78, -102, 156, 198, 8)),
  );

/**
 * The star has fan and cloth in the other hands than the aunt. The sheet measures 184 by 212 and
 * hangs at -272, -234 on the wall; the poster area of the scene has that size and stands at -272,
 * 234, since heights count upward there. Whoever moves one has to move the other.
 */
const bill = stack(
  cel('M-92,-106H92V106H-92z', '#FFE9B0'),
  at(dressed({}, true), 0, 74, { scale: 0.4 }),
  at(words('今晚主演', 26), 0, 90),
);

/**
 * The same darkness lies along the left of the last picture.
 */
const dark = '#4A3A62';
/**
 * The order matters. Planks and floor lines run on beyond 206, and the bright strip of the stage,
 * painted last, covers them there. The slanting light comes just before it, so what is left of it
 * to see falls on the floor to the left.
 */
const wings = stack(
  fill('M-500,-400H500V400H-500z', dark),
  line([-440, -330, -220, -110, 0, 110, 220].map((x) => path`M${x},-400V190`).join(''), '#5A4874', 6),
  fill('M-500,190H500V400H-500z', '#6E4C58'),
  line('M-500,190H500M-500,262H500', '#58394A', 6),
  fill('M206,190L300,190L260,400L-190,400z', '#FFDF9A', { opacity: 0.75 }),
  fill('M206,-400H500V190H206z', '#FFE7A8'),
  fill('M206,190H500V400H206z', '#E0A060'),
);

/**
 * Each id in LAYERS gives two pictures, the card under its number and the worn layer under on and
 * the number. A card without an entry in LOOSE shows the worn drawing at 1.7. The lamp is not
 * among the layers, so 35 and on35 are written out. The frame of on35 runs from 180 above its
 * origin to 120 below, which puts its middle 30 higher than that of the dark glass, and the scene
 * makes up for that.
 */
export default pictures('f23591', {
  wall: framed(
    stack(
      wings,
      at(bill, -272, -234),
      cel('M-372,136H-176V160H-372z', '#A8683A'),
      cel('M-360,160H-188V300H-360z', '#8A5234', {
        inside: line('M-360,228H-188M-290,194h30M-290,262h30', '#5E3424', 6),
      }),
    ),
    -500,
    -400,
    1000,
    800,
  ),
  drape: drape(76, 740),
  aunt: layer(WORN.skin ?? stack()),
  boss: guest('团长', { hair: 'receding', outfit: 'tang', mood: 'scared', armsDo: [undefined, 'cheeks'] }),
  broom: at(prop('broom', 250), 0, 0, { turn: -32 }),
  glass: stack(glass(false), bulbs(false)),
  on35: framed(stack(glass(true), bulbs(true)), -120, -180, 240, 300),
  35: standIn(stack(bulbs(true))),
  ...Object.fromEntries(
    LAYERS.flatMap((id) => [
      [`${id}`, standIn(LOOSE[id] ?? at(WORN[id] ?? stack(), 0, 0, { scale: 1.7 }), 112, 96)],
      [`on${id}`, layer(WORN[id] ?? stack())],
    ]),
  ),
  end: ownScreen(
    '#F7B25E',
    fill('M380,0H1000V1000H380z', '#7CC4E8'),
    fill(ellipse(778, 520, 64), '#FFF6D0'),
    fill('M380,1000V860Q520,780 660,850T1000,820V1000z', '#5FB08A'),
    fill('M0,1000H1000V1750H0z', '#D9935A'),
    line('M0,1000H1000M0,1080H1000M0,1170H1000', '#B5723E', 6),
    fill('M560,0H760L940,1160H400z', '#FFF6C8', { opacity: 0.45 }),
    fill('M0,0H330V1750H0z', dark),
    fill('M0,1000H330V1750H0z', '#6E4C58'),
    at(drape(110, 1140), 300, 60),
    at(stageEdge({ width: 700 }), 720, 1230),
    prop('rose', 60, { x: 470, y: 1190, turn: 70 }),
    prop('rose', 60, { x: 800, y: 1196, turn: -60 }),
  ),
  diva: framed(
    at(dressed({ armsDo: [{ to: [-96, 300] }, { to: [124, 214] }] }), 0, 0, { scale: 1.42 }),
    -300,
    -660,
    600,
    700,
  ),
  star: guest('主角', {
    sex: 'f',
    hair: 'long',
    outfit: 'coat',
    colour: '#F2C14E',
    wears: ['sunglasses', ['scarf', '#E8455E']],
    mood: 'shock',
    holds: [undefined, at(prop('broom', 230), 6, 60, { turn: -44 })],
    armsDo: [undefined, 'hold'],
  }),
  case: stack(prop('luggage', 130), at(plaque('主角', 26, { height: 36, colour: '#FFF6E3' }), 0, 20)),
  crowd: stack(
    [-330, -220, -110, 0, 110, 220, 330].map((x, i) =>
      at(
        person({
          back: true,
          pose: 'cheer',
          shadow: false,
          sex: i % 2 ? 'f' : 'm',
          hair: (['short', 'bob', 'curly', 'bun'] as const)[i % 4],
          colour: ['#4FB3F0', '#FFD23F', '#35BDB2', '#FF86AE'][i % 4],
        }),
        x,
        0,
        { scale: 0.8 },
      ),
    ),
  ),
  /** Half of her sweeps, half of her sings. */
  banner: poster(
    '#C23A4E',
    'rays',
    [
      clipTo(stack(WORN.skin ?? stack(), WORN[34] ?? stack(), WORN[39] ?? stack()), 'M-200,-480H0V0H-200z'),
      151,
      232,
      HALF,
    ],
    [clipTo(dressed(), 'M0,-480H200V0H0z'), 151, 232, HALF],
    [line('M0,-10V180', '#FFF6E3', 5), 151, 0],
    [prop('broom', 120), 42, 112, { turn: 6 }],
  ),
});
