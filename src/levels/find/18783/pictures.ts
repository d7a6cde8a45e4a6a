/** The dentist's waiting room, full to the last chair, and not one patient in it. */
import {
  at,
  bust,
  C,
  cel,
  ellipse,
  fill,
  guest,
  headOf,
  INK,
  line,
  live,
  officeChair,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  polygon,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  shade,
  stack,
  waitingSeats,
  words,
} from '../../../../kit/index.ts';

const WALL = '#BFE8DC';
const WOOD = '#E9A86A';

/** One hand on the cheek that does not hurt, one finger at somebody else. `to` counts from between the feet. */
const blames = (to: readonly [number, number], mood: PersonOptions['mood'] = 'sad'): PersonOptions =>
  to[0] > 0
    ? { mood, look: 1, armsDo: ['cheeks', { to, points: true }] }
    : { mood, look: -1, armsDo: [{ to, points: true }, 'cheeks'] };
/**
 * `more` is spread last, so a caller can still replace the pose or the shadow. Later spreads work
 * the same way: on the banner the fish man gets `pose: 'stand'` after his own options and stands,
 * while `shadow: false` from here stays.
 */
const sits = (more: PersonOptions): PersonOptions => ({ pose: 'sit', shadow: false, ...more });

/**
 * The six looks from here to `mei` hold no mood and no arms; those are added where a look is used.
 * The laughing heads in the practice window are spread from this one, `rabbit` and `fishMan`, so a
 * new hairstyle shows there as well.
 */
const dumplings: PersonOptions = sits({ sex: 'f', hair: 'curly', hairColour: 'red', outfit: 'granny' });
const fishMan: PersonOptions = sits({ hair: 'receding', outfit: 'worker' });
const pillowGirl: PersonOptions = sits({ sex: 'f', hair: 'twin', outfit: 'pyjamas' });
const rabbit: PersonOptions = sits({ hair: 'crew', outfit: 'hoodie', colour: '#5CC94C' });
const biker: PersonOptions = sits({ hair: 'spiky', outfit: 'coat', colour: '#E0653F', side: 'right' });
const mei: PersonOptions = sits({ side: 'left' });

/**
 * Drawn from back to front, the bowl last. Each dumpling is 40 wide and they stand 30 apart, so
 * they cover -50 to -10, -20 to 20 and 10 to 50. Their flat undersides at -16 lie 2 below the rim
 * at -18, where the bowl hides them.
 */
const bowl = stack(
  rod('M10,-20L-2,-74', C.red, 8, { line: 3 }),
  [-30, 0, 30].map((x) => cel(`M${x - 20},-16Q${x},-46 ${x + 20},-16z`, '#FFF6E3', { line: 3.5 })),
  cel('M-56,-18H56Q50,32 18,34H-18Q-50,32 -56,-18z', '#5FA8E0', { inside: line('M-50,0H50', '#FFFFFF', 6) }),
);
const frozen = stack(
  cel(roundRect(-34, -66, 68, 132, 12), '#BFEAFB', { line: 4 }),
  prop('fish', 92, { turn: 90, line: 3 }),
  line('M-22,-50v24M22,30v20', '#FFFFFF', 6),
);
/**
 * The stick is drawn twice, ink 15 wide and then wood 8 wide, which leaves 3.5 of outline on
 * either side. It starts at 20 while the body reaches down to 24, so the join stays covered.
 */
const lolly = stack(
  line('M0,20V56', INK, 15),
  line('M0,20V54', '#F3D49A', 8),
  prop('ph:popsicle', 2),
  cel(roundRect(-21, -52, 42, 76, 20), '#5FC4E8', { inside: line('M-7,-30V4M9,-30V4', '#FFFFFF', 6) }),
);
/** Under the chin, over the ears, and a knot on top: one half of it. */
const halfScarf = cel(
  'M0,-66C-44,-66 -63,-36 -62,2C-60,46 -38,74 0,78V50C-24,48 -38,30 -41,4C-44,-24 -30,-46 0,-48z',
  C.red,
  {
    line: 4.5,
    inside: stack(
      line('M-4,-57C-36,-56 -52,-30 -51,4C-49,38 -30,60 0,63', '#FF9DA5', 4),
      fill([ellipse(-52, -18, 5), ellipse(-50, 22, 5), ellipse(-33, 52, 5), ellipse(-36, -46, 5)].join(''), '#FFFFFF'),
    ),
  },
);
/**
 * Band and ear are each drawn once and mirrored across x 0; an ear is flipped when `side` is 1.
 * The knot comes last: it reaches from -73 to -47 and so hides the seam of the two halves, which
 * runs from -66 to -48.
 */
const scarf = at(
  stack(
    halfScarf,
    at(halfScarf, 0, 0, { flip: true }),
    [-1, 1].map((side) =>
      at(
        cel('M4,-58C-36,-70 -40,-116 -24,-124C-8,-122 2,-88 6,-60z', C.red, {
          inside: fill(ellipse(-20, -96, 7, 17), '#FFB7A8'),
        }),
        0,
        0,
        { flip: side > 0 },
      ),
    ),
    cel(ellipse(0, -60, 16, 13), shade(C.red, 0.15)),
  ),
  0,
  0,
  { scale: 0.8 },
);
const sheet = (text: string) =>
  stack(cel(roundRect(-46, -34, 92, 62, 4), '#FFFDF4', { line: 4 }), at(words(text, 32), 0, -2));
/**
 * The rows mix numbers and strings, so TypeScript types each entry as either; `Number` and
 * `String` settle the type and change no value. Label and words share one turn and one point, and
 * must keep them or the writing leaves the slant of the paper.
 */
const jar = stack(
  cel(roundRect(-38, -62, 76, 92, 16), '#DDF4FA', {
    inside: stack(
      [
        [-18, 12, C.red],
        [8, 16, '#FFC83D'],
        [26, 4, '#5CC94C'],
        [-12, -8, '#4FA3E0'],
        [12, -12, '#FF8FB0'],
      ].map(([x, y, colour]) => cel(ellipse(Number(x), Number(y), 13), String(colour), { line: 3 })),
    ),
  }),
  cel(roundRect(-34, -76, 68, 18, 7), C.red),
  at(cel(roundRect(-32, -15, 64, 30, 4), '#FFFFFF', { line: 3.5 }), 0, -36, { turn: -5 }),
  at(words('送你', 23, { colour: C.red }), 0, -36, { turn: -5 }),
);
const teeth = stack(
  cel(polygon([-30, -58], [30, -58], [24, 28], [-24, 28]), '#C9ECF7', {
    inside: fill(polygon([-34, -36], [34, -36], [30, 32], [-30, 32]), '#8FD0EC'),
  }),
  cel('M-22,-18Q0,-34 22,-18L18,-4H-18z', '#FF8F9F', { line: 3 }),
  cel('M-18,-4H18L15,8H-15z', '#FFFFFF', { line: 3, inside: line('M-9,-6V10M0,-6V10M9,-6V10', '#B9C6D6', 2.5) }),
);

/** The helmet as it sits on a head that looks to the right; the visor is a thing of its own. */
const helmet = stack(
  cel('M-80,30C-92,-60 -50,-92 4,-92C58,-92 88,-56 84,-6H20V46H84Q80,74 50,78H-40Q-72,74 -80,30z', C.yellow, {
    inside: fill('M-80,-34Q0,-72 90,-40V-22Q0,-54 -84,-14z', '#FFFFFF'),
  }),
);
/**
 * Shares the helmet's origin: find 7 stacks the two without an offset, and the scene sets them on
 * one spot at one scale. It reaches from -14 to 50 and so covers the opening, which runs from -6
 * to 46.
 */
const visor = cel('M10,-14H90Q96,20 86,50H10Q0,18 10,-14z', '#4A5580', {
  inside: line('M34,-4L22,34M56,-4L44,34', '#8FA2D6', 8),
});

/**
 * Drawn in room coordinates instead of around an origin, which is why the scene puts the door at
 * 0, 0. Both leaves are laid out from the middle at x 500: the panes at 447 and 553 are 53 away,
 * the handles at 482 and 518 are 18 away.
 */
const closed = stack(
  cel(roundRect(376, 112, 248, 396, 8), '#FFF6E6'),
  fill(path`M394,132H606V506H394z`, '#78B9C4'),
  line(path`M394,132H606V506H394zM500,132V506`, INK, 5),
  [447, 553].map((x) =>
    cel(roundRect(x - 36, 162, 72, 150, 8), '#D9F4F7', {
      inside: line(path`M${x - 24},230l40,-50M${x - 14},270l50,-62`, '#FFFFFF', 8),
    }),
  ),
  [482, 518].map((x) => cel(roundRect(x - 6, 340, 12, 56, 6), C.yellow, { line: 4 })),
);
const called = stack(
  cel(roundRect(392, 74, 216, 50, 10), '#3A3352'),
  at(words('请下一位', 32, { colour: '#FF9B6B' }), 500, 100),
);
/**
 * Painted into `room`. The export `tooth` is a fully transparent rectangle of the same 124 by 156,
 * which the scene lays over it at 270, 190. Move or resize the poster and both have to follow.
 */
const happyTooth = stack(
  cel(roundRect(-62, -78, 124, 156, 6), '#FFFFFF'),
  fill(roundRect(-52, -68, 104, 136, 3), '#FFD66B'),
  cel(
    'M-36,-34Q-18,-52 0,-40Q18,-52 36,-34Q42,0 26,40Q18,46 12,16Q0,4 -12,16Q-18,46 -26,40Q-42,0 -36,-34z',
    '#FFFFFF',
    {
      inside: stack(fill(ellipse(-13, -18, 4, 6) + ellipse(13, -18, 4, 6), INK), line('M-13,-4Q0,8 13,-4', INK, 4)),
    },
  ),
);
/**
 * The slanting floor lines come in pairs whose x values add up to 1000, such as 420 to 330 and 580
 * to 670, so the floor runs straight ahead. The bench at 720 lies midway between its sitters in
 * the scene, at 672 and 768; shift a bench and they need the same shift.
 */
const room = ownScene(
  fill(path`M0,0H1000V500H0z`, WALL),
  fill(path`M0,380H1000V500H0z`, shade(WALL, 0.1)),
  line('M0,380H1000', '#FFFFFF', 9),
  fill(path`M0,500H1000V780H0z`, '#8FB6D6'),
  line('M0,500H1000', '#FFF6E6', 14),
  line(
    'M0,584H1000M0,686H1000M420,508L330,780M580,508L670,780M250,508L70,780M750,508L930,780M90,508L-180,780M910,508L1180,780',
    '#7FA6C8',
    5,
  ),
  at(happyTooth, 270, 190),
  cel(roundRect(880, 128, 130, 380, 8), '#FFF6E6'),
  cel(roundRect(896, 146, 120, 358, 4), '#5CB98A'),
  cel(roundRect(890, 76, 104, 46, 8), '#3DAA6B'),
  at(words('出口', 31, { colour: '#FFFFFF' }), 942, 100),
  at(waitingSeats({ count: 2, colour: '#3DA9C9' }), 280, 552),
  at(waitingSeats({ count: 2, colour: '#3DA9C9' }), 720, 552),
);
/** One of the seats along the sides, looking right. */
const seat = stack(
  rod('M0,0V-60M-40,0H44', '#C9D3E6', 11, { line: 5 }),
  cel('M-84,-180Q-62,-188 -58,-168L-44,-84H-70z', '#3DA9C9'),
  cel(roundRect(-72, -88, 136, 28, 12), '#5FBFDB'),
);
/**
 * The legs are drawn first, in a darker shade of the colour passed in. They begin at 20 while the
 * top reaches down to 26, which hides where they start.
 */
const low = (colour: string) =>
  stack(rod('M-110,20L-118,86M110,20L118,86', shade(colour, 0.2), 12), cel(roundRect(-152, -4, 304, 30, 14), colour));

const tankMan: PersonOptions = { hair: 'bald', mood: 'scared', look: 1, wears: ['moustache'] };
/**
 * The head is drawn before the water, whose opacity of 0.34 lets him show through as if sunk. The
 * water begins at -60 and the glass at -82, which leaves 22 of air.
 */
const tank = stack(
  cel(roundRect(-94, 74, 188, 150, 8), '#A8714C', { inside: line('M0,74V230', INK, 5) }),
  cel(roundRect(-88, -82, 176, 158, 10), '#9FE0F2', {
    inside: stack(
      at(headOf(tankMan), 0, 356, { scale: 1.2 }),
      fill(path`M-90,-60H90V80H-90z`, '#5FC4E8', { opacity: 0.34 }),
    ),
  }),
  prop('tropical-fish', 40, { x: -58, y: -34, line: 2.5 }),
);
/**
 * The blades are 26 wide and stand 24 to 26 apart, so at the foot they close into a curtain. Where
 * `i` is even the tip ends at -56, where it is odd at -40. The scene lays them on the tank's own
 * spot, in front of the face.
 */
const weed = stack(
  [-56, -30, -4, 22, 46].map((x, i) =>
    rod(`M${x},72Q${x - 26},30 ${x + 4},0T${x + 6},${-56 + (i % 2) * 16}`, i % 2 ? '#4FB35E' : '#3B9A55', 26),
  ),
);
const roller: PersonOptions = sits({ hair: 'fringe', outfit: 'shirt', colour: C.purple });
const kid: PersonOptions = { age: 'child', hair: 'spiky', outfit: 'kid', shadow: false };
const cane = stack(
  line('M0,70V-96', INK, 28),
  line('M0,68V-94', '#8A4A78', 19),
  line('M-10,30h20M-10,-14h20M-10,-58h20', '#E7C9E0', 5),
  cel(ellipse(0, -97, 11, 8), '#FFF3C4', { line: 3.5 }),
);
const pliers = stack(
  rod('M-12,60Q-30,0 4,-22L14,-70M14,60Q32,0 -4,-22L-14,-70', '#C9D3E6', 11, { line: 5 }),
  line('M-12,60Q-24,26 -16,10M14,60Q26,26 18,10', C.red, 12),
  cel(ellipse(0, -22, 9), '#FFFFFF', { line: 4 }),
);

/** His own. */
const swollen = stack(
  cel(ellipse(-52, 16, 38, 34), '#FFBFA2'),
  fill(ellipse(-60, 4, 12, 8), '#FFE0CC'),
  line('M-104,-6l-18,-8M-106,20h-20M-100,44l-16,12', C.red, 7),
  at(cel(roundRect(-19, -7, 38, 14, 6), '#FFF0D0', { line: 3 }), -52, 24, { turn: 40 }),
  at(cel(roundRect(-19, -7, 38, 14, 6), '#FFF0D0', { line: 3 }), -52, 24, { turn: -40 }),
);
/** Behind that door, with everybody at the window who is glad not to be next. */
const practice = ownScreen(
  '#3F8A93',
  fill('M0,1130H1000V1750H0z', '#2F6E7C'),
  line('M0,1130H1000', '#BFE8DC', 12),
  at(
    stack(
      cel(roundRect(-190, -120, 380, 240, 16), '#FFF6E6'),
      cel(roundRect(-170, -100, 340, 200, 8), '#D9F4F7', {
        line: 5,
        inside: stack(
          [dumplings, rabbit, fishMan].map((look, i) =>
            at(headOf({ ...look, mood: 'laugh', look: -1 }), i * 112 - 112, 284, { scale: 0.9 }),
          ),
        ),
      }),
      cel(roundRect(-204, 104, 408, 26, 8), '#FFF6E6'),
    ),
    672,
    652,
  ),
  fill('M250,560H430L640,1330H60z', '#FFF3B0', { opacity: 0.34 }),
  rod('M340,380V500', '#F4F7FB', 18),
  cel('M236,566Q250,490 340,490T444,566z', '#F4F7FB'),
  cel(ellipse(340, 566, 92, 17), '#FFF3B0'),
);
/**
 * The cushion lies around y 0 because the scene puts chair and dentist on the same spot and holds
 * him by the lap. The lamp in `practice` hangs at x 340 to shine on that spot.
 */
const chair = stack(
  rod('M0,60V170M-90,176H90', '#C9D3E6', 24),
  cel('M-112,20Q-150,-300 -84,-330H84Q150,-300 112,20z', '#5FBFB4', {
    inside: line('M-70,-310V10M70,-310V10', '#46A196', 6),
  }),
  cel(roundRect(-80, -432, 160, 120, 44), '#8FD9CF'),
  cel(roundRect(-142, -4, 284, 70, 28), '#5FBFB4'),
  [-136, 136].map((x) => cel(roundRect(x - 24, -116, 48, 130, 20), '#F4F7FB')),
);
/** He is not as tall as other dentists. */
const step = stack(rod('M-60,0L-74,100M60,0L74,100', '#C98A4E', 13), cel(roundRect(-92, -16, 184, 34, 12), WOOD));

/**
 * `armsDo` and `holds` list the same two hands in the same order, so a thing must stand at the
 * index of the hand that carries it, as `frozen` does beside `'cheeks'`. In `blames([150, 210])` x
 * is above 0, so the second hand points and the first stays on the cheek; the banner's `[-150,
 * 250]` swaps them. Finds 1, 6 and 9 repeat what somebody holds in `whole`, so a change to one
 * belongs in both.
 */
export default pictures('f18783', {
  bg: room,
  door: stack(closed, called),
  practice,
  chair,
  step,
  swollen,
  dumplings: repaired('饺子姨', dumplings, {
    whole: [
      { mood: 'shy', look: 1, armsDo: [{ to: [-50, 152] }, { to: [50, 152] }] },
      { mood: 'cry', armsDo: ['cheeks', 'cheeks'] },
    ],
  }),
  fishMan: repaired('冻鱼哥', fishMan, {
    whole: [{ mood: 'doubt', look: 1, armsDo: [undefined, 'cheeks'], holds: [undefined, frozen] }, blames([150, 210])],
  }),
  pillowGirl: repaired('抱枕妹', pillowGirl, {
    whole: [
      { mood: 'wink', face: { mouth: 'smirk' }, look: 1, armsDo: ['hug', 'hug'], hugs: pillow(150) },
      { mood: 'wink', face: { mouth: 'smirk' }, look: 1 },
      { mood: 'doubt', look: 1, armsDo: ['hips', { to: [120, 230], points: true }] },
    ],
  }),
  rabbit: repaired('兔耳哥', rabbit, {
    whole: [
      { mood: 'sad', look: -1, armsDo: [undefined, 'cheeks'], holds: [undefined, lolly] },
      { mood: 'angry', look: -1, armsDo: [{ to: [-110, 170], points: true }, 'cheeks'] },
    ],
  }),
  biker: repaired('头盔哥', biker, {
    whole: [
      { mood: 'sad', armsDo: [undefined, { to: [122, 286] }], holds: [undefined, at(sheet('还行'), 22, -44)] },
      { mood: 'cry', armsDo: [{ to: [196, 300], points: true }, { to: 'face' }] },
    ],
  }),
  mei: repaired(
    'doctor',
    { ...mei, outfit: 'coat', colour: '#C9A0DC' },
    {
      whole: [
        { mood: 'doubt', armsDo: [{ to: [-96, 170] }, { to: [-70, 166] }] },
        { mood: 'sad', armsDo: [{ to: [-190, 236], points: true }, { to: 'face' }] },
      ],
    },
  ),
  seat,
  seat2: at(seat, 0, 0, { flip: true }),
  table: low(WOOD),
  kid: live('chengGuo', {
    ...kid,
    pose: 'lotus',
    mood: 'happy',
    armsDo: [{ to: [-20, 90] }, { to: [36, 110] }],
    holds: [undefined, at(cane, 0, 0, { turn: -24 })],
  }),
  teeth,
  tooth: fill(roundRect(-62, -78, 124, 156, 6), '#FFFFFF', { opacity: 0 }),
  helmet,
  visor,
  tank,
  weed,
  roller: stack(
    at(officeChair(), 0, 0, { scale: 1.05 }),
    person({ ...roller, mood: 'scared', look: -1, armsDo: ['cheeks', { to: [90, 210] }] }),
  ),
  nextOne: live('chengGuo', {
    ...kid,
    outfit: 'doctor',
    mood: 'laugh',
    look: -1,
    armsDo: [{ to: [-88, 176] }, 'hips'],
    holds: [at(pliers, -24, -48, { scale: 1.5, turn: -30 }), undefined],
  }),
  dentist: guest('牙医', {
    hair: 'short',
    outfit: 'doctor',
    pose: 'sit',
    shadow: false,
    mood: 'scared',
    look: 1,
    armsDo: [{ to: [-92, 104] }, { to: [92, 104] }],
  }),
  banner: poster(
    '#5FC4D8',
    'rays',
    [person({ ...fishMan, pose: 'stand', ...blames([150, 250]) }), 62, 352, { scale: 0.8 }],
    [person({ ...rabbit, pose: 'stand', ...blames([-150, 250]) }), 240, 352, { scale: 0.8 }],
    [scarf, 240, 86, { scale: 1.1 }],
  ),
  1: frozen,
  2: at(bowl, 0, 0, { scale: 0.92 }),
  3: jar,
  4: scarf,
  5: stack(bust({ ...pillowGirl, mood: 'wink', face: { mouth: 'smirk' } }, 44)),
  6: sheet('还行'),
  7: stack(helmet, visor),
  8: prop('beating-heart', 60),
  9: lolly,
  10: pillow(90),
  11: officeChair(),
  12: bust(tankMan, 44),
});
