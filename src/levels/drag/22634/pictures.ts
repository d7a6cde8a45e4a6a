/** Three roofs before sunrise, a rooster with a sore throat, and nine who sleep until they hear their own noise. */
import {
  at,
  box,
  C,
  card,
  cel,
  centred,
  clipTo,
  type Drawing,
  doorBell,
  ellipse,
  fill,
  fit,
  framed,
  gong,
  hand,
  head,
  INK,
  LOOKS,
  line,
  nest,
  note,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  prop,
  rod,
  roundRect,
  stack,
  suona,
  words,
} from '../../../../kit/index.ts';
import { RIDGES, UP } from './roofs.ts';

/**
 * The handle sticks out on the left only, so the drawing reaches from -84 to 50; that is why it
 * goes through centred before it becomes a piece.
 */
const cooker = stack(
  cel(roundRect(-46, -24, 92, 62, 14), '#B9BFD2', { inside: fill('M-50,14H50V24H-50z', '#8F96B3') }),
  cel('M-50,-22Q0,-50 50,-22z', '#D5D9E8'),
  cel(roundRect(-84, -16, 42, 15, 6), '#4A4468'),
  cel(roundRect(-7, -58, 14, 20, 4), '#E0453A', { line: 4 }),
);
/**
 * The keys are the piece ids, and SLEEPERS, CRIES and the rows in roofs.ts use the same nine. A
 * new thing needs an entry in each of them, and a noise in the level. The drawing serves twice: as
 * the piece itself and, at 0.86, beside its window once it has been placed.
 */
const things: Readonly<Record<string, Drawing>> = {
  1: prop('cow', 118),
  3: prop('duck', 96),
  7: prop('alarm-clock', 92),
  8: fit(gong(104), 92, 92),
  9: centred(cooker),
  10: prop('tractor', 108),
  11: prop('radio', 92),
  12: centred(suona(112)),
  13: fit(doorBell(), 60, 76),
};
/** Who sleeps under the roof, and what he dreams of: it tells which noise gets him out of bed. */
const SLEEPERS: Readonly<Record<string, readonly [who: PersonOptions | 'cat', dream: Drawing]>> = {
  1: ['cat', prop('glass-of-milk', 46)],
  3: [{ age: 'baby' }, prop('bathtub', 50)],
  7: [LOOKS.boss, prop('briefcase', 46)],
  // Three clocks did not survive him.
  8: [
    { ...LOOKS.chengGuo },
    stack(prop('alarm-clock', 38, { x: -4, y: 4, turn: 70 }), prop('hammer', 34, { x: 10, y: -8 })),
  ],
  9: [LOOKS.grandma, prop('bowl-with-spoon', 48)],
  10: [{ hair: 'crew', skin: 'tan', wears: ['strawHat'] }, prop('sheaf-of-rice', 46)],
  11: [LOOKS.grandpa, prop('cloud-with-rain', 48)],
  12: [{ sex: 'f', hair: 'bun', wears: ['veil'] }, at(words('囍', 40, { colour: '#E0453A' }), 0, 0)],
  13: [LOOKS.xuKe, prop('package', 44)],
};
/** A window in the roof; once it is loud there, the dream is over. */
const dormer = (id: string, noise?: Drawing): Drawing => {
  // An id without an entry does not fail: it shows a cat with an empty dream.
  const [who, dream] = SLEEPERS[id] ?? ['cat', stack()];
  // The cat has one face for both states. For people the mood is written after the spread, so it
  // wins over a mood that the look brings along, and the head is tilted only in sleep.
  const face =
    who === 'cat'
      ? prop('cat-face', 62)
      : at(centred(head({ ...who, mood: noise ? 'shock' : 'sleep', tilt: noise ? 0 : 12 })), 0, 0, { scale: 0.42 });
  // Quilt, head and dream are clipped to the window, because the quilt alone is 4 too wide on each
  // side. The frame is painted afterwards to cover the cut edge. The noise comes last and outside
  // the clip, so it may reach over the frame. Without a noise the window is dark and the dream
  // shows; with one the three dream layers drop out.
  return stack(
    cel('M-76,10V-84H76V10z', '#C98AA0', { line: 4.5 }),
    cel('M-92,-78L-64,-112H64L92,-78z', '#7A4A7C', { line: 4.5 }),
    fill('M-66,-72H66V4H-66z', noise ? '#FFE9A0' : '#2E2A58'),
    clipTo(
      stack(
        at(face, -30, id === '12' ? -24 : -40),
        cel('M-70,-5Q-30,-13 4,-4T70,-6V10H-70z', '#5CC0D8', { line: 4 }),
        !noise && fill(`${ellipse(4, -18, 4)}${ellipse(10, -28, 5)}`, '#FFFFFF'),
        !noise && fill(ellipse(36, -42, 31, 28), '#FFFFFF'),
        !noise && at(dream, 36, -42),
      ),
      'M-66,-72H66V4H-66z',
    ),
    line('M-66,-72H66V4H-66z', INK, 4.5),
    noise && at(noise, 46, -28, { scale: 0.86 }),
  );
};
/**
 * Moves the window down by UP within a box whose middle is 0. PLACES puts that middle UP above the
 * ridge, so the two cancel out and the window's zero line lies on the ridge. For id 1, at x 78,
 * the ridge is at -96.2 and the middle at -40.2. Both states use the same box, so waking somebody
 * does not shift the window.
 */
const stage = (part: Drawing): Drawing => framed(at(part, 0, UP), -110, -90, 220, 180);

/**
 * Ridge functions count upwards and paths downwards, hence the minus. The outline is sampled every
 * 100, so a curved ridge becomes straight pieces; for the highest one, with its 0.0005, the error
 * is at most 1.25.
 */
const below = (ridge: (x: number) => number) =>
  `M-400,${-ridge(-400)}${[-300, -200, -100, 0, 100, 200, 300, 400].map((x) => `L${x},${-ridge(x)}`).join('')}V520H-400z`;
/**
 * In the order of RIDGES, from the highest to the nearest, each darker than the one before.
 */
const ROOFS = ['#5B5796', '#4A4684', '#3B3770'];
/**
 * The parameters are in the order in which map passes them, since RIDGES.map(roof) hands this
 * function over directly. A third parameter would receive the whole array.
 */
const roof = (ridge: (x: number) => number, i: number) => {
  // Eight below the ridge, so that the upper side of the rod, which is 15 thick, comes out almost
  // exactly on the ridge line.
  const edge = [-400, -300, -200, -100, 0, 100, 200, 300, 400]
    .map((x, n) => `${n ? 'L' : 'M'}${x},${-ridge(x) + 8}`)
    .join('');
  // The seams start 16 below the ridge, just under the rod, which is painted last and covers the
  // upper edge of the surface.
  return stack(
    cel(below(ridge), ROOFS[i] ?? '#3B3770', {
      inside: line(
        Array.from({ length: 21 }, (_, n) => path`M${n * 40 - 400},${-ridge(n * 40 - 400) + 16}v600`).join(''),
        '#2E2A58',
        4,
        { opacity: 0.4 },
      ),
    }),
    rod(edge, '#8B86C4', 15, { line: 5 }),
  );
};

/** Its middle lies below the horizon for a long time. */
const glare = stack(
  fill(ellipse(0, 0, 330), '#FFF0B0', { opacity: 0.35 }),
  cel(ellipse(0, 0, 284), '#FFC93D', { shift: [0, -10] }),
  [-104, 104].map((x) => fill(ellipse(x, -128, 30, 18), '#FF9A5C', { opacity: 0.7 })),
);
/**
 * Both pupils move by the same amount, so the eyes look one way. A pupil of 15 in a white of 34
 * can go 19 sideways before it crosses the rim; the sun uses 16, towards the side where it holds
 * its watch.
 */
const eyes = (dx: number, dy: number) =>
  [-58, 58].map((x) => stack(cel(ellipse(x, -190, 34, 38), '#FFFFFF'), fill(ellipse(x + dx, -190 + dy, 15), INK)));
/**
 * The watch is painted after the fist, so it lies on top of it.
 */
const wrist = stack(
  at(hand('fist', { size: 0.9, skin: '#FFF6E3' }), 0, 0, { turn: -90 }),
  prop('watch', 92, { y: 22 }),
);
/**
 * Takes the place of eyes: two angles with their points towards each other. The banner uses it
 * without the mouth.
 */
const squint = line('M-92,-210L-36,-190L-92,-170M92,-210L36,-190L92,-170', INK, 12);
const shut = stack(squint, cel('M-46,-116Q0,-146 46,-116Q40,-84 0,-84T-46,-116z', '#7A2E3A'));
/** Flat on both sides of its head. */
const ears = [-1, 1].map((side) =>
  at(hand('open', { size: 1.3, skin: '#FFF6E3' }), side * 272, -130, { turn: side > 0 ? -178 : -2 }),
);
/**
 * They begin inside the disc and end under the hands. So arms must be stacked before glare and
 * ears after it, or both ends would show.
 */
const arms = [-1, 1].map((side) => rod(path`M${side * 250},20Q${side * 366},0 ${side * 284},-124`, '#FFC93D', 44));

/**
 * Left and right of the middle, at equal distances.
 */
const HOUSES = [-318, 318] as const;
/**
 * The walls end 46 above the origin, while the highest ridge is about 85 up at 318, so the foot
 * needs no ground line where the roof lies over it.
 */
const house = (x: number) =>
  at(
    stack(
      cel(roundRect(-78, -170, 156, 190, 4), '#8A7CB0'),
      cel('M-96,-164L-70,-214H70L96,-164z', '#6A4A7C'),
      [-38, 38].map((dx) => cel(roundRect(dx - 28, -152, 56, 66, 4), '#3B3770', { line: 4 })),
    ),
    x,
    -66,
  );
/**
 * With its feet at 0, so everything put on the bird below has a negative y.
 */
const bird = onFeet(prop('rooster', 190));
const scarf = stack(
  cel('M-62,-8Q-34,16 -4,2L0,24Q-34,38 -64,14z', C.red, { inside: line('M-44,-6v30M-22,0v30', '#FFFFFF', 7) }),
  cel('M-16,14L8,12L14,62L-8,64z', C.red, { inside: line('M-20,36H20M-20,52H20', '#FFFFFF', 7) }),
);
const bed = at(nest(), 0, 0, { scale: 2.3 });
/**
 * Shared by the sick and the sleeping rooster. The things at the beak, on the head and over the
 * eyes are placed by hand for this position, so moving the bird means moving them too.
 */
const wrapped = stack(at(bird, 0, -26), at(scarf, 0, -112, { scale: 1.2 }));
/**
 * Three lines of 15, 7 and 4 on top of each other give the stick its outline, its white and its
 * red core; the red one is shorter, so it ends inside the white.
 */
const sick = stack(
  wrapped,
  line('M-78,-170L-128,-196', INK, 15),
  line('M-78,-170L-126,-195', '#FFFFFF', 7),
  line('M-80,-171L-108,-186', '#E0453A', 4),
  cel('M-70,-214Q-76,-244 -44,-248L-40,-262H-24L-22,-246Q4,-238 -6,-208Q-40,-192 -70,-214z', '#8FD0F5'),
);
/** Like a child: in a mask, under a quilt. */
const dreaming = stack(
  wrapped,
  line('M-60,-188Q-40,-180 -6,-188', INK, 8),
  cel('M-66,-200Q-42,-208 -16,-196Q-12,-172 -32,-170Q-58,-168 -66,-178z', '#7A6AE0', {
    inside: line('M-52,-188q10,10 20,0', '#FFFFFF', 4.5),
  }),
  cel('M-96,-96Q-60,-128 0,-116T112,-104L104,-30H-90z', '#5CC0D8', {
    inside: stack(
      fill('M-96,-70H110V-48H-96z', '#FFE08A'),
      line('M-40,-130V-20M20,-130V-20M76,-130V-20', '#FFFFFF', 5),
    ),
  }),
);
/**
 * Only the bird is flipped. The words stay outside the flip, or the characters would appear in
 * mirror writing.
 */
const dreamer = at(
  stack(
    at(dreaming, 0, 0, { flip: true }),
    bed,
    at(words('呼', 50, { colour: '#FFFFFF', line: 6 }), 116, -128, { turn: 8 }),
    at(words('呼', 36, { colour: '#FFFFFF', line: 6 }), 168, -158, { turn: 14 }),
  ),
  0,
  0,
  { scale: 0.86 },
);

const hush = at(
  stack(
    cel(roundRect(-74, -44, 148, 88, 8), '#FFF6E3'),
    at(words('轻点', 36, { colour: '#E0453A' }), 0, -19),
    at(words('让他睡', 36, { colour: INK }), 0, 19),
  ),
  0,
  0,
  { turn: -3 },
);

/**
 * The same ids as NOISES in the level, whose runs show and bump the picture named cry plus id.
 * Keys like these are walked in ascending order, and that order sets colour and tilt: 1 is white
 * at -9, 3 yellow at 0, 7 white at 9.
 */
const CRIES = { 1: '哞', 3: '嘎', 7: '铃铃', 8: '咣', 9: '嗤', 10: '突突', 11: '沙沙', 12: '嘀嗒', 13: '叮咚' };
/**
 * The three ellipses share one middle, so their opacities add up inwards: 26 percent in the outer
 * ring, about 45 in the next and about 59 in the innermost. Whatever is passed in more lies over
 * this glow.
 */
const sky = (top: string, low: string, ...more: Drawing[]) =>
  ownScreen(
    top,
    [520, 440, 360].map((r) => fill(ellipse(500, 900, r * 1.3, r), low, { opacity: 0.26 })),
    more,
  );
/** What got everybody up, even the sun, was for him. */
const sleepsOn = sky(
  '#8FD0F5',
  '#FFE3B0',
  at(stack(arms, glare, shut, ears), 500, 790, { scale: 1.12 }),
  at(
    roof((x) => x * x * 0.0004, 1),
    500,
    1060,
  ),
  at(stack(onFeet(prop('cow', 250)), at(hush, 26, -96)), 752, 1290),
  at(
    stack(
      at(dreaming, 344, 1290, { scale: 1.7, flip: true }),
      cel('M128,1170Q340,1228 556,1170Q548,1330 430,1336H254Q136,1330 128,1170z', '#D9A04E', {
        inside: line('M120,1214L330,1262L560,1204M150,1300L360,1236L520,1310M240,1344L420,1280', '#A8732E', 11),
      }),
      line('M128,1184L92,1164M552,1184L596,1160M540,1220L590,1224', '#A8732E', 13),
    ),
    16,
    0,
  ),
  at(words('呼', 74, { colour: '#FFFFFF', line: 7 }), 566, 1096, { turn: 8 }),
);
/**
 * Odd places in the list get the larger radius, so the order decides which three stars are big.
 */
const stars = [
  [180, 560],
  [400, 470],
  [560, 530],
  [690, 450],
  [830, 600],
  [790, 500],
  [300, 640],
].map(([x = 0, y = 0], i) => fill(ellipse(x, y, i % 2 ? 5 : 3), '#FFF6C9'));

/**
 * Each thing yields three pictures: the bare id is the piece, with place added the sleeping
 * window, with new added the window awake. The day and the last picture use the same two sky
 * colours, so the background does not jump at the cut.
 */
export default pictures('f22634', {
  bg: sky('#4F4A96', '#D08AB8', ...stars, prop('last-quarter-moon-face', 92, { x: 250, y: 500 })),
  day: sky('#8FD0F5', '#FFE3B0'),
  sun: stack(glare, eyes(16, 4), at(wrist, 172, -226, { turn: 12 })),
  village: stack(
    fill('M-400,-40Q-300,-80 -200,-30T0,-20T200,-30T400,-50V200H-400z', '#4F7A6A'),
    HOUSES.map((x) => house(x)),
  ),
  roofs: stack(RIDGES.map(roof)),
  chimney: stack(
    fill(ellipse(-6, -128, 18, 13), '#D9D5EC'),
    fill(ellipse(10, -158, 24, 17), '#D9D5EC'),
    cel(roundRect(-32, -92, 64, 110, 3), '#B5634A', {
      inside: line('M-32,-64H32M-32,-36H32M-32,-8H32M0,-92v28M-14,-64v28M14,-36v28', '#8E4636', 4),
    }),
    cel(roundRect(-40, -106, 80, 20, 4), '#C97A5C'),
  ),
  ...Object.fromEntries(
    Object.entries(things).flatMap(([id, thing]) => [
      [id, thing],
      [`${id}place`, stage(dormer(id))],
      [`${id}new`, stage(dormer(id, thing))],
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(CRIES).map(([id, cry], i) => [
      `cry${id}`,
      at(words(cry, 36, { colour: i % 2 ? '#FFE08A' : '#FFFFFF', line: 6 }), 0, 0, { turn: (i % 3) * 9 - 9 }),
    ]),
  ),
  rooster: at(stack(at(sick, 0, 0, { flip: true }), bed), 0, 0, { scale: 0.86 }),
  sleepsOn,
  pile: stack(
    box({ width: 160, colour: '#C9803F' }),
    at(note(['替班'], { width: 84, height: 50 }), 0, 18, { turn: -5 }),
  ),
  pileOpen: box({ width: 160, colour: '#C9803F', open: true }),
  banner: card.plain(
    card.ground('plain', '#8FD0F5'),
    [stack(arms, glare, squint, ears), 151, 138, { scale: 0.42 }],
    [fill('M0,0Q151,-24 302,0V80H0z', ROOFS[1] ?? ''), 0, 164],
    [dreamer, 151, 184, { scale: 0.56 }],
  ),
});
