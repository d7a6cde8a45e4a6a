/** The year on its last night: an old man holds the house of the year on his lap, a floor for each season. */
import {
  at,
  basin,
  bust,
  C,
  cel,
  centred,
  clipTo,
  creature,
  crock,
  type Drawing,
  drop,
  electricFan,
  ellipse,
  fill,
  groundShadow,
  guest,
  headOf,
  hotWaterBottle,
  INK,
  ladle,
  line,
  NOTHING,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  plaque,
  poster,
  prop,
  quilt,
  rod,
  rollingPin,
  roundRect,
  specks,
  stack,
  suitcase,
  words,
} from '../../../../kit/index.ts';
import { ROOM } from './rooms.ts';

/**
 * The fields are read by position: god and carded take the thing held from index 1, home takes the
 * sign from index 2, lookOf takes the options from index 3. Anything new belongs at the end.
 */
type Term = readonly [roof: string, holds: Drawing, sign: Drawing, more?: PersonOptions];
/**
 * The four season colours are shared by TERMS, SEASONS and partly CLOTH, so a change here
 * recolours roofs and pyjamas together.
 */
const SPRING = '#8FD07A';
const SUMMER = '#F7C23A';
const AUTUMN = '#D9793F';
const WINTER = '#8FB6E8';
const mat2 = stack(
  cel(roundRect(-30, -16, 60, 34, 12), '#E0C880', {
    line: 4,
    inside: line('M-20,-14V16M-8,-14V16M4,-14V16M16,-14V16', '#B59A4A', 3),
  }),
);
/**
 * The dumplings' centres lie at -10, just above the rim at -8, and they are painted after the bowl
 * so that they rest on its edge.
 */
const bowl = stack(
  cel('M-30,-8H30Q26,26 0,26Q-26,26 -30,-8z', '#FFFFFF', { line: 4 }),
  [-14, 0, 14].map((x) => cel(ellipse(x, -10, 9), '#FFF9EE', { line: 3 })),
);
const sweet = stack(cel(ellipse(0, 0, 30), '#E0A052', { line: 4 }), line('M0,-28V28', '#8A5236', 4));
/**
 * Two strips 18 wide, from -26 to -8 and from 8 to 26, with a gap of 16 between them; the
 * characters are placed at the same x as their strips.
 */
const red = stack(
  [-17, 17].map((x) => cel(roundRect(x - 9, -30, 18, 60, 2), '#D8303F', { line: 3.5 })),
  [-17, 17].map((x) => at(words('春', 14, { colour: '#FFE08A' }), x, 0)),
);
/** Rice, just planted: three tufts in the water. */
const shoot = stack(
  cel(ellipse(0, 18, 31, 11), '#8FD0F0', { line: 3.5 }),
  [-17, 0, 17].map((x, i) =>
    at(
      cel('M-3,0Q-14,-12 -13,-30Q-4,-24 0,-12Q-2,-30 3,-42Q9,-28 5,-12Q9,-22 16,-26Q16,-10 4,0z', '#7CCB4A', {
        line: 3,
      }),
      x,
      i === 1 ? 22 : 16,
      { scale: i === 1 ? 1.05 : 0.85 },
    ),
  ),
);
/**
 * The leaves come second because they have to cover the top edge of the fruit at -20.
 */
const persimmon = stack(
  cel('M-30,0Q-30,-20 0,-20Q30,-20 30,0Q28,26 0,27Q-28,26 -30,0z', '#F2742E', {
    line: 4,
    inside: fill(ellipse(-14, 2, 5, 8), '#FFB98A'),
  }),
  cel('M0,-14L-24,-10Q-16,-24 -4,-20L0,-32L5,-20Q16,-24 24,-10z', '#6FA84A', { line: 3.5 }),
);
/** The wind has taken his umbrella and left him the handle. */
const handle = rod('M0,-34V16Q0,34 -15,34T-28,18', '#8A6BD0', 9, { line: 4 });
/**
 * The stick is drawn twice: ink 9 wide, then violet 4 wide and 3 shorter, which leaves a dark rim
 * around it. Of the three drops the middle one sits 5 higher, at -35 instead of -30.
 */
const canopy = stack(
  line('M0,0V24', INK, 9),
  line('M0,0V21', '#8A6BD0', 4),
  cel('M-33,12Q-31,-22 0,-24Q31,-22 33,12Q22,3 11,12Q0,3 -11,12Q-22,3 -33,12z', '#8A6BD0', {
    line: 4,
    inside: line('M-11,10Q-10,-12 0,-24Q10,-12 11,10', '#6B4FB0', 3),
  }),
  [-22, 2, 24].map((x, i) => at(drop(15), x, -30 + (i % 2) * -5)),
);
/** Whoever has slept on a mat for a summer wears it on his face. */
const matMarks = line(
  'M-44,-6H-14M-44,8H-14M-44,22H-14M-36,-14V30M-22,-14V30M14,-6H44M14,8H44M14,22H44M22,-14V30M36,-14V30',
  '#D9683F',
  5,
);
/** The wind has changed what two of each floor hold; what one has slept on, eaten or glued stays on the face. */
const fanMarks = line(
  `${ellipse(0, 6, 40, 34)}${ellipse(0, 6, 22, 18)}M-40,6H-22M22,6H40M0,-28V-12M0,24V40M-28,-18L-16,-7M28,-18L16,-7`,
  '#2F9E98',
  5,
);
/**
 * The seeds are joined into one path, so a single fill paints all five. The juice is slightly
 * see-through to let the face show.
 */
const melonJuice = stack(
  fill('M-40,16Q0,34 40,16Q36,50 0,50Q-36,50 -40,16z', '#E8414F', { opacity: 0.85 }),
  fill(
    [
      ellipse(-27, 27, 3.6, 5.4),
      ellipse(27, 27, 3.6, 5.4),
      ellipse(-12, 42, 3.6, 5.4),
      ellipse(14, 42, 3.6, 5.4),
      ellipse(40, 4, 3.6, 5.4),
    ].join(''),
    '#2B2233',
  ),
);
/**
 * The shape starts at x 0 and goes to one side, so half of the face stays pale; at 0.62 the
 * features can still be seen through it.
 */
const evenTan = fill('M0,-34H46Q58,6 40,36Q22,50 0,50z', '#9A5A30', { opacity: 0.62 });
/**
 * The leaves of the fruit, moved to 34 and turned by 20, stick to the cheek beside the juice.
 */
const persimmonJuice = stack(
  fill('M-38,14Q0,32 38,14Q34,50 0,50Q-34,50 -38,14z', '#F2742E', { opacity: 0.9 }),
  at(cel('M0,10L-20,12Q-14,0 -4,2L0,-8L5,2Q14,0 20,12z', '#6FA84A', { line: 3.5 }), 34, 0, { turn: 20 }),
);
const quiltMarks = line('M-46,-4H46M-46,12H46M-42,28H42', '#E0708F', 7);
/**
 * The same character as on the paper strips, but mirrored, as a print from wet paper would be.
 */
const couplet = at(words('春', 44, { colour: '#D8303F' }), 24, 12, { flip: true, turn: 10 });
const rope2 = line('M-20,-20Q0,0 -12,16T14,30', '#B5713F', 7);
/**
 * The order is the year: index i is id i + 1, i / 6 rounded down is the season and i % 6 the room
 * on its floor. roomAt, GIRLS, OWNERS and the special case for index 7 in home count on it, so
 * rows cannot be moved alone.
 */
const TERMS: readonly Term[] = [
  [SPRING, rope2, prop('ox', 60)],
  [SPRING, handle, at(canopy, 0, 8, { scale: 0.82 })],
  [SPRING, NOTHING, prop('high-voltage', 56), { pose: 'ears', mood: 'scared' }],
  [SPRING, prop('spoon', 44), prop('egg', 52)],
  [SPRING, prop('thread', 42), prop('kite', 56)],
  [SPRING, prop('basket', 46), prop('teapot', 56)],
  [SUMMER, NOTHING, prop('balance-scale', 56), { weight: 0.9, pose: 'hips' }],
  [SUMMER, basin(54), prop('sheaf-of-rice', 56)],
  [SUMMER, NOTHING, shoot, { wears: ['strawHat'], mood: 'angry' }],
  [SUMMER, prop('magnifying-glass-tilted-left', 48), prop('sun', 58), { mood: 'doubt' }],
  [SUMMER, prop('kitchen-knife', 44), electricFan(66), { mood: 'calm', bears: { face: fanMarks } }],
  [SUMMER, prop('electric-plug', 48), prop('watermelon', 56), { mood: 'happy', bears: { face: melonJuice } }],
  [AUTUMN, prop('broom', 60), prop('fallen-leaf', 54)],
  [AUTUMN, prop('teacup-without-handle', 42), mat2, { bears: { face: matMarks } }],
  [AUTUMN, prop('teacup-without-handle', 42), drop(46)],
  [AUTUMN, prop('ladder', 66), sweet, { bears: { face: evenTan } }],
  [AUTUMN, prop('scissors', 44), prop('blossom', 54)],
  [AUTUMN, prop('straight-ruler', 50), persimmon, { bears: { face: persimmonJuice } }],
  [WINTER, rollingPin(56), prop('dumpling', 54)],
  [WINTER, prop('leafy-green', 48), at(crock(56), 0, 0)],
  [WINTER, prop('carrot', 46), prop('snowman-without-snow', 58)],
  [WINTER, ladle(66, 'skimmer'), bowl],
  [WINTER, prop('paintbrush', 48), quilt(56), { bears: { face: quiltMarks } }],
  [WINTER, hotWaterBottle(48), red, { bears: { face: couplet } }],
];
/**
 * Counted from one, unlike OWNERS, which uses indexes; lookOf adds the one before it looks here.
 */
const GIRLS = [2, 4, 6, 8, 11, 13, 15, 17, 20, 22];
/** Of the same cloth as the roofs of their season. */
const CLOTH = [SPRING, '#FFDF6B', '#E8935F', '#A9CBF5'];
/** A small god in pyjamas. The first of each season still wears those of the last one. */
function lookOf(i: number): PersonOptions {
  // Adding 3 before the remainder by 4 is one season back. Index 6 gives (1 + 3) % 4 = 0, spring
  // cloth on the first of summer; index 0 gives 3, winter; index 7 stays at 1, summer.
  const { [(Math.floor(i / 6) + (i % 6 ? 0 : 3)) % 4]: colour = C.blue } = CLOTH;
  // Most rows have no fourth field, and the default lets the spread below work for them.
  const [, , , more = {}] = TERMS[i] ?? [];
  const girl = GIRLS.includes(i + 1);
  // The row's own options are spread last, so they win over the pattern. Index 2 would be 'shy' by
  // its remainder, but its row makes it 'scared' with the pose 'ears'.
  return {
    age: 'child',
    sex: girl ? 'f' : 'm',
    hair: girl ? (['twin', 'bun', 'bob'] as const)[i % 3] : (['spiky', 'topknot', 'fringe'] as const)[i % 3],
    outfit: 'pyjamas',
    colour,
    legs: colour,
    mood: (['sleep', 'happy', 'shy', 'calm'] as const)[i % 4],
    pose: 'stand',
    shadow: false,
    ...more,
  };
}
/** Who has whose thing; at home each has got their own back. */
const OWNERS: Readonly<Record<number, number>> = { 10: 11, 11: 10, 15: 17, 17: 15, 22: 23, 23: 22 };
/**
 * At home the thing comes from the owner's row, on the card from one's own. Index 10 is seen with
 * the knife on its card and with the plug once in its room, and index 11 the other way round.
 * Indexes without an entry in OWNERS keep what they have.
 */
const god = (i: number): Drawing =>
  stack(bust(lookOf(i), 64), at(TERMS[OWNERS[i] ?? i]?.[1] ?? NOTHING, 74, -34, { scale: 2.3 }));
/** On the card the face is what counts. */
const carded = (i: number): Drawing =>
  centred(stack(bust(lookOf(i), 34), at(TERMS[i]?.[1] ?? NOTHING, 56, -4, { scale: 1.6 })));
/** Roofs from the top down. */
const SEASONS = [WINTER, AUTUMN, SUMMER, SPRING];
/**
 * Shared by the sky and the banner, so both show the same night.
 */
const NIGHT = '#35437F';
/**
 * Runs from spring to winter, the reverse of SEASONS: floor reads it by season, court by 3 - i.
 */
const weather = [prop('cherry-blossom', 26), prop('sun', 24), prop('fallen-leaf', 26), prop('snowflake', 24)];

/** One window of the house: dark with a sign in it, or warm with somebody. */
function home(i: number, isHome: boolean): Drawing {
  // One outline serves as background, as clip and as frame. The frame is drawn after the clipped
  // part and outside it, or half of its stroke would be cut off.
  const pane = roundRect(-42, -26, 84, 86, 10);
  const [, , sign = NOTHING] = TERMS[i] ?? [];
  // Both states fill the same pane, so the dark picture and the warm one can take each other's
  // place without a jump. In the empty bed the blanket is painted after the sign and covers its
  // lower end.
  return stack(
    fill(pane, isHome ? '#FFE27A' : '#C9C5E2'),
    clipTo(
      isHome
        ? // She alone has room beside her.
          i === 7
          ? stack(at(pillow(44), 18, 12, { turn: -8 }), at(god(i), -22, 64, { scale: 0.46 }))
          : at(god(i), -6, 62, { scale: 0.54 })
        : // Whatever misses its owner keeps the bed warm.
          stack(
            fill('M-42,-26H42V60H-42z', '#A7A1D2'),
            fill(roundRect(-35, -19, 70, 66, 20), '#FFFFFF'),
            at(sign, 0, 11, { scale: 1.04 }),
            cel('M-50,40Q-20,32 0,38T50,36V70H-50z', CLOTH[Math.floor(i / 6)] ?? C.blue, {
              line: 3,
              inside: line('M-50,46Q-20,38 0,44T50,42', '#FFFFFF', 5),
            }),
          ),
      pane,
    ),
    line(pane, INK, 3.6),
  );
}

/** The whole year, seen when everybody sleeps: his beard is the stairs. */
const court = stack(
  [-1, 1].map((side) =>
    at(
      stack(
        cel('M90,180H372V690H90z', '#6E6BA6'),
        SEASONS.map((roof, i) => {
          // Roofs are 126 apart, at 166, 292, 418 and 544, the same step roomAt uses for the whole
          // year. Winter's windows are centred at 222, 56 below its roof, and the distance holds
          // for the other seasons; change both together. The x values count from the middle of the
          // picture, because this half is also drawn flipped.
          const y = 166 + i * 126;
          // The top roof, winter, has index 0 and gets a wavy edge of snow; the three below get a
          // thin light line.
          return stack(
            cel(path`M66,${y + 30}Q88,${y + 22} 98,${y - 8}H372V${y + 30}z`, roof, {
              inside: i
                ? line(path`M92,${y + 12}H380`, '#FFFFFF', 4, { opacity: 0.45 })
                : fill(path`M66,${y - 12}H380V${y + 6}q-22,12 -44,0t-44,0t-44,0t-44,0t-44,0t-44,0t-44,0z`, '#FFFFFF'),
            }),
            // Only what falls from it tells more than its colour.
            [163, 249].map((x) => at(weather[3 - i] ?? NOTHING, x, y + 12)),
          );
        }),
      ),
      500,
      0,
      { flip: side < 0 },
    ),
  ),
  cel('M-40,676H1040V800H-40z', '#F4F1FF'),
  cel('M404,300Q388,520 372,700Q436,736 500,716Q564,736 628,700Q612,520 596,300z', '#FFFFFF', {
    inside: line('M446,420Q440,580 424,700M500,440V700M554,420Q560,580 576,700', '#DDD8EE', 8),
  }),
);
/** One floor of the house that he holds on his lap, and the first window of the next season in its roof. */
function floor(season: number): Drawing {
  // SEASONS starts with winter, hence the subtraction. Season 0 takes index 3, spring, for its
  // roof and index 2, summer, for the attic. Season 3 asks for index -1, which is undefined, and
  // so gets a chimney instead of an attic.
  const [roof = C.blue, next] = [SEASONS[3 - season], SEASONS[2 - season]];
  const fallen = weather[season] ?? NOTHING;
  // Attic or chimney is painted first, then the wall, then the roof, which hides where they meet.
  // The attic is centred on x 150 to match the 150 that roomAt adds for the window in the roof;
  // its height of 236 there is 124 above HOUSE, inside the box from -168 to 0.
  return stack(
    next
      ? stack(
          cel('M72,0V-168H228V0z', '#6E6BA6'),
          cel('M46,-150Q80,-166 92,-206H208Q220,-166 254,-150z', next, {
            inside: line('M84,-176H216', '#FFFFFF', 5, { opacity: 0.45 }),
          }),
        )
      : stack(cel('M116,0V-150H184V0z', '#B5604A'), cel(roundRect(104, -168, 92, 30, 8), '#FFFFFF')),
    cel('M-245,0H245V346H-245z', '#6E6BA6'),
    cel('M-286,22Q-250,0 -232,-54H232Q250,0 286,22z', roof, {
      inside: line('M-244,-18H244', '#FFFFFF', 6, { opacity: 0.45 }),
    }),
    [-20, 60, 150].map((x, i) => at(fallen, x, -8 + (i % 2) * 8, { scale: 1.5, turn: i * 20 })),
  );
}
/** He holds the house by the eaves, as one holds a toy. */
const fist = cel(roundRect(-40, -34, 80, 72, 30), '#FFD3B0', {
  inside: line('M-16,8V36M4,8V36M22,8V34', '#E8A682', 5),
});
/**
 * It ends at 800 while the sky is 780 high, so its lower outline lies below the picture.
 */
const robe = cel('M60,800Q70,360 210,290H610Q750,360 760,800z', '#FFFFFF', {
  inside: line('M112,460Q96,600 96,760M708,460Q724,600 724,760', '#DDD8EE', 8),
});
/**
 * The stars get the upper 0.6 of the height, 468 of 780, and leave the lower part empty.
 */
const sky = (width: number, height: number) =>
  stack(fill(path`M0,0h${width}v${height}h${-width}z`, NIGHT), specks(26, width, height * 0.6, { colour: '#FFF3C0' }));
/**
 * Common to the head behind the house and the keeper of the last scene, so both are recognised as
 * the same man; each adds its own mood or face.
 */
const OLD: PersonOptions = {
  as: 'immortal',
  hair: 'none',
  hairColour: 'white',
  wears: ['longBeard'],
  shadow: false,
};
/**
 * Used for the guest at the door and for the head in the last scene. The legs sticking out there
 * repeat this lilac by hand, so a new colour has to be changed in both.
 */
const LEAP: PersonOptions = {
  age: 'child',
  hair: 'curly',
  outfit: 'pyjamas',
  colour: '#B79BF2',
  legs: '#B79BF2',
  shadow: false,
};

const TIMBER = '#A8683F';
/**
 * The side is 1 or -1 and mirrors the toes only. The big toe is at -20 with a radius of 9, the
 * smallest at 21 with 5.8 and 12 lower; multiplied by the side, the big toes of both feet point to
 * each other.
 */
const sole = (side: number) =>
  stack(
    [-20, -9, 2, 12, 21].map((x, toe) =>
      cel(ellipse(x * side, -44 + toe * 3, 9 - toe * 0.8, 11), '#FFD3B0', { line: 4 }),
    ),
    cel(ellipse(0, 6, 27, 44), '#FFD3B0', {
      inside: fill(ellipse(0, -16, 18, 11) + ellipse(0, 32, 14, 11), '#F7B49A'),
    }),
  );
/**
 * The keys are the names by which the scene and the level ask for pictures: floor0 to floor3,
 * door1 to door24, home1 to home24, and plain numbers for the cards. Windows are drawn 1.8 times
 * as large, about 151 wide; in the view of the whole year roomAt scales by 1 / ROOM, which brings
 * them back to 84, just under the 86 between neighbours.
 */
export default pictures('f22955', {
  bg: ownScene(sky(1000, 780), cel('M-40,676H1040V800H-40z', '#F4F1FF'), robe),
  court: stack(at(sky(1000, 780), 0, 0), court),
  ...Object.fromEntries([0, 1, 2, 3].map((season) => [`floor${season}`, floor(season)])),
  hands: stack(at(fist, -214, 0, { turn: 8 }), at(fist, 232, 0, { turn: -8 })),
  old: creature('老黄历', at(centred(headOf({ ...OLD, mood: 'happy' })), 0, 0, { scale: 1.24 })),
  // He closes the roof as one closes a suitcase.
  keeper: guest('老黄历', {
    ...OLD,
    outfit: 'pyjamas',
    colour: '#F4F0FF',
    legs: '#F4F0FF',
    pose: 'squat',
    face: { eyes: 'shut', mouth: 'grit' },
    armsDo: [{ to: [-92, 4] }, { to: [92, 18] }],
  }),
  leap: guest('闰月', { ...LEAP, mood: 'shy', look: 1, holds: [undefined, at(suitcase(), 0, 40, { scale: 0.7 })] }),
  /** A house like a suitcase that will not shut: two faces and two feet are still outside. */
  full: ownScreen(
    at(sky(1000, 1750), 0, 0),
    fill(ellipse(500, 690, 252), '#4A5A9C'),
    fill(ellipse(500, 690, 206), '#FFF0B8'),
    cel('M-40,1210Q500,1130 1040,1210V1800H-40z', '#F5D27C'),
    at(groundShadow(640), 500, 1276),
    fill('M250,860H750V1110H250z', '#5A3346'),
  ),
  walls: stack(
    cel('M212,1110H788L762,1276H238z', '#FFF3DC'),
    cel(roundRect(196, 1090, 608, 34, 10), TIMBER),
    at(plaque('小满', 72, { width: 200, height: 92, colour: '#8FD0E8', ink: '#FFFFFF' }), 500, 1200),
    // They hold on to the sill.
    [254, 384, 450, 580].map((x) => cel(roundRect(x - 22, 1076, 44, 36, 16), '#FFD3B0')),
  ),
  heads: stack(
    at(centred(headOf({ ...lookOf(7), mood: 'laugh', look: 1 })), 316, 1010, { turn: -6, scale: 1.3 }),
    at(centred(headOf({ ...LEAP, mood: 'love', look: -1 })), 510, 1000, { turn: 7, scale: 1.3 }),
    [-1, 1].map((side) => at(sole(side), 690 + side * 44, 990, { turn: side * 14, scale: 1.4 })),
    cel('M612,1120V1070Q640,1036 690,1056Q740,1036 768,1070V1120z', '#B79BF2', {
      inside: line('M690,1060V1120', '#8E6FD0', 7),
    }),
  ),
  lid: at(
    stack(
      cel('M-372,66Q-350,106 -330,102H330Q350,106 372,66Q262,40 206,-26H-206Q-262,40 -372,66z', SUMMER, {
        inside: stack(
          [4, 48].map((y, row) =>
            line(
              Array.from({ length: 15 }, (_, i) => path`M${-364 + i * 52 + (row % 2) * 26},${y}q26,34 52,0`).join(''),
              '#E0A030',
              6,
            ),
          ),
        ),
      }),
      cel(roundRect(-228, -50, 456, 36, 16), '#D9793F'),
    ),
    500,
    806,
    { turn: -5 },
  ),
  luggage: stack(suitcase(), at(plaque('闰月', 40, { colour: C.yellow }), 0, -84, { turn: -8 })),
  ...Object.fromEntries(
    TERMS.flatMap((_, i) => [
      [`door${i + 1}`, at(home(i, false), 0, 0, { scale: ROOM })],
      [`home${i + 1}`, at(home(i, true), 0, 0, { scale: ROOM })],
    ]),
  ),
  ...Object.fromEntries(TERMS.map((_, i) => [String(i + 1), carded(i)])),
  banner: poster(
    NIGHT,
    'plain',
    [prop('snowflake', 34), 262, 34],
    [prop('snowflake', 26), 40, 30],
    [at(home(23, false), 0, 0, { scale: 1.5 }), 236, 112],
    [
      person({ ...lookOf(23), mood: 'scared', wears: ['nightcap'], pose: 'crossed', look: 1 }),
      104,
      330,
      { scale: 0.98 },
    ],
  ),
});
