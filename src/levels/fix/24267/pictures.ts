/** The pier of a park in May: three people in the pan of a steelyard like cabbages, and a duck that has seen it. */
import {
  at,
  bottle,
  bust,
  C,
  card,
  cast,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  halfHidden,
  LOOKS,
  line,
  live,
  mosquito,
  note,
  ownScreen,
  path,
  pictures,
  plaque,
  prop,
  rod,
  roundRect,
  stack,
  whistle,
  words,
} from '../../../../kit/index.ts';

const DUCK = '#FFD23F';
/**
 * The keys are the moods duckBoat accepts, and index.ts picks the active duck by comparing them
 * with the keys of the boat's children, so a renamed mood has to change there and in scene.ts too.
 */
const EYES = {
  /** It has seen the needle. */
  scared: stack(
    cel(ellipse(-112, -158, 24), '#FFFFFF', { line: 5 }),
    fill(ellipse(-118, -156, 6), '#3D2436'),
    cel('M-62,-206Q-78,-178 -62,-172Q-46,-178 -62,-206z', '#8FD8F2', { line: 4 }),
  ),
  calm: stack(cel(ellipse(-116, -156, 13), '#3D2436', { line: 2 }), fill(ellipse(-120, -161, 5), '#FFFFFF')),
  glad: line('M-134,-152q18,-24 36,0', '#3D2436', 8),
};
/**
 * The crew is drawn first, so that the hull painted over them hides their lower parts. The eyes
 * follow the head, which would cover them otherwise.
 */
const duckBoat = (mood: keyof typeof EYES, ...crew: Drawing[]) =>
  stack(
    crew,
    cel(
      'M-230,40Q-250,-40 -150,-50Q-60,-60 0,-46Q120,-60 190,-40Q236,-20 210,50Q120,110 0,106Q-170,110 -230,40z',
      DUCK,
    ),
    cel('M-170,-30Q-190,-180 -110,-210Q-20,-232 -6,-150Q0,-100 -40,-70z', DUCK),
    cel('M-176,-150Q-236,-150 -238,-124Q-210,-104 -168,-116z', '#FF9B2E'),
    EYES[mood],
    cel('M20,10Q90,-34 170,0Q130,60 60,50Q30,44 20,10z', '#F5B92E'),
  );
/** Where the ropes of the pan meet, above its middle. */
const pan = (up: number) =>
  stack(
    rod(path`M-285,0L0,${-up}L285,0M-120,-20L0,${-up}L120,-20`, '#E8B87A', 7, { line: 4 }),
    cel(ellipse(0, 0, 296, 30), '#8C6A3F'),
  );
/**
 * The front wall is a picture of its own because people stand between it and the pan: scene.ts
 * lists the pan, the people, the rim and then the legs. It reaches 300 to either side, just past
 * the pan's 296.
 */
const rim = cel('M-300,-4Q0,58 300,-4Q296,78 160,100Q0,116 -160,100Q-296,78 -300,-4z', '#E2A94B', {
  inside: stack(line('M-292,22Q0,84 292,22', '#B97E2C', 7), line('M-230,60Q-180,82 -120,88', '#FFE3A0', 9)),
});
/** The long arm has a notch for every ten kilos; the ring that holds it is its origin. */
const beam = stack(
  cel('M-70,-13H354V7L-70,15z', '#8A5A3A'),
  fill(Array.from({ length: 10 }, (_, i) => ellipse(50 + i * 30, -2, 5)).join(''), '#FFE3A0'),
  cel(ellipse(-48, 2, 17), '#C3CCE2'),
  cel(ellipse(0, 0, 20), '#C3CCE2'),
);
/**
 * The cord starts at the origin, so the spot in scene.ts is the point it hangs from. That lies 326
 * right of the beam's pivot and 84 higher, on the arm tilted by 14.6 degrees: 326 × tan 14.6° is
 * about 85.
 */
const stone = stack(
  line('M0,0V70', '#3D2436', 9),
  cel('M-38,66H38L50,142Q0,158 -50,142z', '#8E97B5', { inside: line('M-30,92H20', '#6B7494', 5) }),
);
/**
 * The last argument is the height of the trouser hem, not a flag. At 0 the long shape takes the
 * trouser colour; above 0 it takes the skin colour, and a wider trouser shape covers it down to
 * that height. With 44, skin shows from there to the shoe at 98.
 */
const leg = (x: number, trousers: string, shoe: string, bare = 0) =>
  stack(
    cel(path`M${x - 24},-22Q${x},-40 ${x + 24},-22L${x + 18},104H${x - 18}z`, bare ? '#FBCBA6' : trousers),
    bare > 0 && cel(path`M${x - 26},-22Q${x},-42 ${x + 26},-22L${x + 23},${bare}H${x - 23}z`, trousers),
    cel(path`M${x - 22},98H${x + 20}Q${x + 34},132 ${x},132Q${x - 36},132 ${x - 22},98z`, shoe),
  );
const legs = (trousers: string, shoe: string, bare = 0) =>
  stack(leg(-32, trousers, shoe, bare), leg(32, trousers, shoe, bare));
/**
 * Wider than a leg at the top, 27 against 24, and wider at the toe than the shoe, so that it
 * covers both. The pair keeps the same distance of 32 from the middle as the legs.
 */
const sock = (x: number) =>
  cel(path`M${x - 27},20H${x + 27}L${x + 24},92Q${x + 42},142 ${x},142Q${x - 44},142 ${x - 24},92z`, '#FF9AC0', {
    inside: line(path`M${x - 40},40H${x + 40}M${x - 40},60H${x + 40}M${x - 40},80H${x + 40}`, '#FFFFFF', 8),
  });
/**
 * Painted from back to front: the water covers the feet of the hills, and the deck from 1318
 * covers the ends of the posts at 1330. The ripples are scattered by arithmetic, so they fall the
 * same way each time: x offsets 0, 271, 542, 813, 124 and so on.
 */
const pier = ownScreen(
  '#A6E3FA',
  cel(ellipse(790, 560, 62), '#FFE27A', { line: 0 }),
  fill('M0,850Q180,690 390,820Q640,640 1000,830V960H0z', '#8CCB8F'),
  prop('roller-coaster', 240, { x: 742, y: 766 }),
  fill('M560,876Q760,832 1000,858V900H560z', '#6FB874'),
  fill('M0,866H1000V1750H0z', '#4FB3E0'),
  line(
    Array.from({ length: 22 }, (_, i) => path`M${((i * 271) % 960) + 10},${890 + i * 20}q18,-12 36,0t36,0`).join(''),
    '#BCEBFA',
    6,
  ),
  // The gate of the pier; the scales hang from it.
  cel('M128,480H164V1330H128zM836,480H872V1330H836z', '#B3683A'),
  cel(roundRect(90, 452, 820, 44, 10), '#C97A45'),
  fill('M0,1318H1000V1750H0z', '#D9A066'),
  line(
    'M0,1318H1000M0,1372H1000M0,1430H1000M0,1490H1000M0,1560H1000M240,1318V1372M700,1318V1372M460,1372V1430',
    '#8A5A3A',
    7,
  ),
);
/**
 * Each x is also the angle, and a fifth of its size is the drop, which makes a fan: the peg at -36
 * turns by -36 and sits 7.2 lower, the one at 12 only 2.4.
 */
const pegs = stack(
  [-36, -12, 12, 36].map((x, i) =>
    at(
      cel(roundRect(-7, -18, 14, 36, 6), [C.pink, C.teal, C.yellow, C.purple][i] ?? C.red, { line: 3.5 }),
      x,
      Math.abs(x) / 5,
      { turn: x },
    ),
  ),
);
/** Two pockets, both full. */
const eggs = stack(
  prop('coat', 176),
  [-34, 34].map((x) =>
    stack(
      [-11, 11].map((dx) => cel(ellipse(x + dx, -26, 12, 16), '#FFF9EC', { line: 4 })),
      cel(roundRect(x - 27, -18, 54, 36, 8), '#C98A4E', { line: 4 }),
    ),
  ),
);

/**
 * The limit agrees with index.ts, where 236 less the total of 86 leaves 150. The note is stacked
 * onto each of the three moods, so it stays in place when one duck gives way to another.
 */
const limit = at(
  stack(line('M-34,-50L0,-84L34,-50', '#3D2436', 6), note(['限', '150公斤'], { width: 130, height: 100 })),
  -96,
  14,
);

/** A trouser leg as round as a ball, and it trickles. */
const bulge = stack(
  cel('M-22,-46H22Q46,-22 42,8Q38,28 24,32H-24Q-38,28 -42,8Q-46,-22 -22,-46z', '#3FA7D6', {
    inside: stack(line('M-26,-30Q-34,-10 -28,14', '#8FD8F2', 7), line('M-44,18Q0,32 44,18', '#2A7CA6', 5)),
  }),
  cel('M-14,30H14L8,46H-8z', '#E2B05A', { line: 4 }),
  fill(ellipse(0, 58, 6) + ellipse(5, 70, 5) + ellipse(-3, 80, 6), '#E2B05A'),
);
/** Round his hips, the sleeves in a knot. */
const tied = stack(
  cel('M-58,-12L-66,40Q-44,54 -26,40L-20,-8zM58,-12L66,40Q44,54 26,40L20,-8z', '#9A6FE0'),
  cel('M-60,-18Q0,2 60,-18V2Q0,22 -60,2z', '#B48CF0'),
  cel('M-6,4L-24,46L-6,50L4,8zM6,4L24,44L8,52L-2,8z', '#B48CF0', { line: 4 }),
  cel(ellipse(0, 2, 13, 11), '#9A6FE0', { line: 4 }),
);
const sandbag = stack(
  cel('M-30,24Q-38,-10 -20,-22H20Q38,-10 30,24Q0,34 -30,24z', '#D9B98A'),
  line('M-18,-22q18,10 36,0', '#8A5A3A', 5),
  at(words('沙', 24), 0, -3),
);
/** The coaster takes nobody below thirty kilos; it has not said who has to weigh them. */
const SLOPE = 28;
const CARS = ['#E8455E', '#3F86D0', '#7A5AD0'];
/**
 * Car 0 is in front and the others follow 256 apart, at 190, -66 and -322. The body is drawn over
 * the riders' lower parts. The wheels reach down to -12 + 18 = 6, the height of the upper rail.
 */
const car = (i: number, ...riders: Drawing[]) =>
  at(
    stack(
      riders,
      cel(
        'M-120,-96Q-124,-110 -108,-110H60Q112,-104 126,-46Q130,-16 100,-16H-100Q-120,-16 -120,-36z',
        CARS[i] ?? C.red,
        {
          inside: stack(fill('M-130,-62H140V-44H-130z', '#FFD95E'), i ? [] : fill(ellipse(98, -74, 12, 9), '#FFF6D0')),
        },
      ),
      [-66, 62].map((x) => cel(ellipse(x, -12, 18), '#4A4160', { line: 5 })),
    ),
    190 - i * 256,
    0,
  );
/**
 * Cars and riders are laid out on a level track and tilted together at the end. The closing in
 * index.ts rolls the train by 70 and -37, a slope of about 0.53 like the tangent of 28 degrees, so
 * a new SLOPE needs a new move there.
 */
const train = at(
  stack(
    line('M-440,-40H80', '#3D2436', 14),
    car(
      2,
      at(
        bust({ sex: 'f', age: 'child', hair: 'twin', colour: '#5CC94C', mood: 'laugh', look: 1, pose: 'cheer' }),
        -10,
        -70,
        {
          scale: 0.98,
        },
      ),
    ),
    car(
      1,
      at(
        bust({
          age: 'child',
          hair: 'spiky',
          hairColour: 'brown',
          colour: '#FF9B2E',
          mood: 'angry',
          look: 1,
          armsDo: ['up', 'up'],
        }),
        -10,
        -70,
        { scale: 0.98 },
      ),
    ),
    car(
      0,
      at(bust({ ...LOOKS.chengGuo, mood: 'smug', look: 1, armsDo: [{ to: [-58, 120] }, 'up'] }), 38, -70, {
        scale: 1.06,
      }),
      at(sandbag, -66, -148, { scale: 2.2 }),
      rod('M-126,-128Q-60,-102 8,-120', '#FF9B2E', 10),
    ),
    // Out of a hole in the bag it flies into the face behind.
    fill(
      `${ellipse(-44, -160, 44, 34)}${ellipse(-4, -138, 30, 20)}${ellipse(-14, -178, 30, 22)}${ellipse(34, -150, 26, 15)}`,
      '#E8BC6A',
      { opacity: 0.75 },
    ),
    fill(
      Array.from({ length: 54 }, (_, i) => {
        const away = (i * 37) % 160;
        // The grains leave the rear edge of the bag and fan out with distance. For i = 4, away is
        // 148 and the height offset is (12 - 50) × 1.55, about -59, so a grain of radius 4 lands
        // at -78, -207.
        return ellipse(70 - away, -148 + (((i * 53) % 100) - 50) * (0.2 + away / 110), 4 + (i % 4));
      }).join(''),
      '#D9A045',
    ),
  ),
  0,
  0,
  { turn: SLOPE },
);
/**
 * Even tilted by 28 degrees, 700 either way still spans about 618, so the ends stay outside a
 * picture 1000 wide.
 */
const rails = (y: number, colour: string, width: number) => rod(path`M-700,${y}H700`, colour, width);
/**
 * The posts stand outside the tilted group, so their tops have to follow the track by calculation:
 * 0.53 is the tangent of SLOPE, and the post at 170 starts at 830 - 330 × 0.53, about 655. The
 * train in scene.ts stands on the same line, at 398, 776.
 */
const ride = ownScreen(
  '#A6E3FA',
  fill('M0,1010Q180,900 420,1000Q700,900 1000,990V1120H0z', '#8CCB8F'),
  fill('M0,1090H1000V1750H0z', '#4FB3E0'),
  line(
    Array.from({ length: 18 }, (_, i) => path`M${((i * 271) % 960) + 10},${1110 + i * 15}q18,-12 36,0t36,0`).join(''),
    '#BCEBFA',
    6,
  ),
  [170, 400, 640, 850].map((x) => rod(path`M${x},${830 + (x - 500) * 0.53}V1400`, '#F4F2FA', 20)),
  at(
    stack(
      line(Array.from({ length: 24 }, (_, i) => path`M${i * 56 - 650},4V34`).join(''), '#3D2436', 10),
      rails(34, '#C8303F', 13),
      rails(6, '#E8455E', 15),
    ),
    500,
    830,
    { turn: SLOPE },
  ),
  // What is asked of riders.
  at(plaque('过山车', 44, { colour: '#E8455E' }), 745, 1126),
  at(plaque('30公斤起', 48, { colour: '#FFCB3D' }), 745, 1204),
);

/**
 * In a pair in scene.ts, the name before the sign is one of these. The grandparents in `aboard`
 * are clipped at y 20, so that nothing of them shows under the hull. The beads take their heights
 * from a second list by index, so both lists have to keep the same length.
 */
export default pictures('f24267', {
  bg: pier,
  pan: pan(420),
  rim,
  beam,
  stone,
  rope: rod('M0,0V-138', '#E8B87A', 7, { line: 4 }),
  legs1: legs('#6F7FB0', '#4A4058', 44),
  legs2: legs('#6B5A7E', '#E8555F'),
  legs3: legs('#3FA7D6', '#E8555F', 40),
  scared: stack(duckBoat('scared'), limit),
  calm: stack(duckBoat('calm'), limit),
  glad: stack(duckBoat('glad'), limit),
  aboard: duckBoat(
    'glad',
    clipTo(
      stack(
        at(cast('grandma', { mood: 'laugh', pose: 'cheer' }), 150, 100, { scale: 0.8 }),
        at(cast('grandpa', { mood: 'happy', armsDo: [undefined, 'wave'] }), 40, 100, { scale: 0.8 }),
      ),
      'M-300,-400H400V20H-300z',
    ),
  ),
  ride,
  train,
  grandpa: halfHidden(live('grandpa', { mood: 'doubt', pose: 'crossed' }), 120),
  grandma: halfHidden(live('grandma', { mood: 'happy' }), 105),
  guo: halfHidden(live('chengGuo', { mood: 'happy', look: -1 }), 80),
  basket: stack(
    cel('M-120,-34H120L100,52H-100z', '#D9A066', {
      inside: line('M-116,-8H116M-108,20H108M-70,-30v80M-20,-30v80M30,-30v80M76,-30v80', '#A8673A', 5),
    }),
    cel(roundRect(-128, -48, 256, 22, 10), '#E8B87A'),
  ),
  hat: prop('top-hat', 104),
  dove: prop('dove', 80),
  chick: prop('hatching-chick', 74),
  fly: mosquito(96),
  fish: prop('tropical-fish', 76),
  medals: stack(
    prop('military-medal', 50, { x: -26, turn: 8 }),
    prop('sports-medal', 54, { x: 4, y: 4 }),
    prop('military-medal', 50, { x: 34, turn: -8 }),
  ),
  keys: stack(
    line(ellipse(4, -30, 17), '#3D2436', 12),
    line(ellipse(4, -30, 17), '#C3CCE2', 5),
    prop('old-key', 62, { turn: -30 }),
    prop('old-key', 62, { turn: 10, x: 10 }),
    prop('old-key', 62, { turn: 50, x: 20 }),
  ),
  eggs,
  beads: stack(
    [-36, -26, -12, 4, 18, 30, 38].map((x, i) =>
      at(cel(ellipse(0, 0, 10), C.red, { line: 3 }), x, [-14, 2, 12, 15, 10, 0, -14][i] ?? 0),
    ),
  ),
  pegs,
  lotion: bottle('花露水', { height: 104, colour: '#5CC9A0' }),
  socks: stack(sock(-32), sock(32)),
  coat: tied,
  goggles: prop('goggles', 92),
  schoolbag: prop('backpack', 92),
  key: prop('key', 58, { turn: 40 }),
  whistle: whistle(54),
  leg: bulge,
  sandbag,
  banner: card.plain(
    card.ground('plain', '#8FD8F2'),
    [line('M-150,0L0,-190L150,0', '#3D2436', 9), 100, 116],
    [bust({ ...LOOKS.grandpa, mood: 'doubt' }), 44, 132, { scale: 0.44 }],
    [bust({ ...LOOKS.grandma, mood: 'happy' }), 102, 132, { scale: 0.44 }],
    [bust({ ...LOOKS.chengGuo, mood: 'happy' }), 158, 132, { scale: 0.5 }],
    [rim, 102, 128, { scale: 0.34 }],
    [duckBoat('scared'), 274, 142, { scale: 0.42 }],
  ),
});
