/** The bottom of an old well, with the moon in its mouth, done up like a grand hotel. */
import {
  at,
  banknote,
  C,
  card,
  cel,
  chandelier,
  changing,
  cracked,
  drop,
  ellipse,
  fill,
  fountain,
  glow,
  guest,
  head,
  INK,
  ladder,
  line,
  lotusLeaf,
  mix,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  polygon,
  potLid,
  prop,
  puddle,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Returns an array, not one drawing, so callers wrap it in stack. Both states keep the same four
 * places, 38 apart: tadpoles, the odd ones 12 lower, or frogs in suits. The ribbon comes after the
 * suit to lie on top of it.
 */
const frogs = (grand: boolean) =>
  [-56, -18, 20, 58].map((x, i) =>
    grand
      ? stack(
          prop('frog', 44, { x, y: -16, line: 3 }),
          cel(polygon([x - 16, 6], [x + 16, 6], [x + 20, 40], [x - 20, 40]), '#3A3550'),
          prop('ribbon', 18, { x, y: 12, line: 2 }),
        )
      : stack(fill(ellipse(x, (i % 2) * 12, 12, 10), INK), line(path`M${x + 8},${(i % 2) * 12}q12,-8 20,4`, INK, 6)),
  );
/**
 * The car stands on its origin, 150 high, and the glass leaves a rim of 12 all round. The cable
 * ends at -600 like the rope in the first picture of thing 1, so both hang from the same height
 * when one becomes the other.
 */
const lift = stack(
  line('M0,-150V-600', INK, 6),
  cel(roundRect(-50, -150, 100, 150, 12), '#FFCB3D'),
  cel(roundRect(-38, -138, 76, 126, 6), '#CFF3FF', {
    line: 3,
    inside: line('M0,-140V0M-26,-110l18,-18', '#FFFFFF', 6),
  }),
  cel(ellipse(0, -170, 12), C.red),
);
/**
 * The board reaches from -40 to 30, so its middle is -5, where the words are set. It is used
 * twice: upright as the second picture of thing 11 and tilted by 8 in the last scene.
 */
const theSign = stack(
  cel(roundRect(-92, -40, 184, 70, 14), '#3A2F6E'),
  at(words('井底大酒店', 32, { colour: '#FF9FE0' }), 0, -5),
  [-84, -42, 0, 42, 84].map((x) => cel(ellipse(x, -40, 6), C.yellow, { line: 2 })),
);
/**
 * The handle is the same for both and comes first, so its ends vanish behind the rim at -62. False
 * is the cracked bucket in which the guest comes down, true the golden one; as thing 2 one
 * replaces the other, so keep them to the same origin.
 */
const basketOf = (gold: boolean) =>
  stack(
    line('M-40,-60Q0,-120 40,-60', INK, 8),
    gold
      ? cel('M-54,-62H54L40,10H-40z', '#FFCB3D', {
          inside: stack(line('M-54,-40H54M-50,-16H50', '#D9962E', 6), prop('gem-stone', 34, { y: -28, line: 2.5 })),
        })
      : cracked(cel('M-48,-62H48L36,10H-36z', '#9A7458', { inside: line('M-48,-40H48M-40,-8H40', '#6E4F3A', 6) })),
  );
/**
 * Second picture of thing 4. The pole starts in the middle of the hole, 30,-4, and so has to come
 * after it; the flag hangs from its top at -84.
 */
const golf = stack(
  cel('M-100,20Q-90,-24 0,-26T100,20z', '#6FC45A'),
  cel(ellipse(30, -4, 12, 5), '#2F5A2A', { line: 3 }),
  line('M30,-4V-84', INK, 6),
  cel(polygon([32, -84], [72, -70], [32, -56]), C.red),
  cel(ellipse(-40, -8, 7), '#FFFFFF', { line: 2.5 }),
);

/** The sky as it is seen from the bottom: its middle and how far it reaches. */
const [SKY_X, SKY_Y, SKY] = [500, 630, 200];
/** Rings of stone up to a round sky. */
const shaft = (x: number, y: number, sky: number, stone: string, joint: string) => {
  // Radii as multiples of the sky, each about 1.4 times the one before. A sky of 200 gives 200,
  // 284, 400, 560, 780, 1080 and 1480, and the last passes the farthest corner of the screen, some
  // 1227 away from 500,630. A last factor below about 6.2 would leave that corner bare.
  const rings = [1, 1.42, 2, 2.8, 3.9, 5.4, 7.4].map((k) => k * sky);
  // Discs are filled whole, so the largest goes first or it would hide the rest. Reverse works in
  // place, hence the copy: the joints still need the rings from small to large. Counted from
  // outside, even discs pass 0.04 to mix and odd ones 0.12, 0.16 and 0.2, which makes the courses
  // alternate. The sky comes last and covers the inmost disc.
  return stack(
    [...rings].reverse().map((r, i) => fill(ellipse(x, y, r), mix(stone, '#1E2756', i % 2 ? 0.1 + i * 0.02 : 0.04))),
    line(
      rings
        .slice(0, -1)
        .flatMap((r, i) => {
          // The last ring has been sliced off, so there is a next one and the fallback is not
          // reached; it keeps the type a plain number and would give a joint without length.
          const next = rings[i + 1] ?? r;
          // Fourteen joints for each of the six gaps, 84 in all, joined with the ring outlines
          // into one path so that a single line call draws them.
          return Array.from({ length: 14 }, (_, k) => {
            // A step is a seventh of pi, so 14 of them close the circle. Odd gaps start half a
            // step later, about 13 degrees, which staggers the joints like bricks: for k 0 the
            // angle is 0 in the first gap and pi/14 in the second.
            const turn = ((k + (i % 2) / 2) * Math.PI) / 7;
            // Both ends of a joint use this one direction, so it points straight at the middle of
            // the sky.
            const [dx, dy] = [Math.cos(turn), Math.sin(turn)];
            // With a sky of radius 200 at 500,630 the first joint runs from 700,630 to 784,630.
            return path`M${x + dx * r},${y + dy * r}L${x + dx * next},${y + dy * next}`;
          });
        })
        .join('') + rings.map((r) => ellipse(x, y, r)).join(''),
      joint,
      5,
    ),
    cel(ellipse(x, y, sky), '#2A3584', {
      line: 6,
      inside: fill(
        Array.from({ length: 16 }, (_, i) =>
          ellipse(
            x + Math.cos(i * 2.4) * sky * (0.25 + (i % 5) * 0.16),
            y + Math.sin(i * 2.4) * sky * (0.25 + (i % 5) * 0.16),
            3 + (i % 3),
          ),
        ).join(''),
        '#FFF6D0',
      ),
    }),
  );
};
/** A stone that has slipped out of the wall, moss below. */
const ledge = (x: number, y: number, width = 170) =>
  stack(
    line(
      path`M${x - width * 0.2},${y + 30}v34M${x + width * 0.08},${y + 30}v48M${x + width * 0.3},${y + 20}v30`,
      '#4F9A6A',
      8,
    ),
    cel(
      path`M${x - width / 2},${y + 3}Q${x},${y - 5} ${x + width / 2},${y + 3}L${x + width * 0.42},${y + 34}Q${x + width * 0.1},${y + 60} ${x - width * 0.36},${y + 42}z`,
      '#8E9ACF',
      { inside: line(path`M${x - width},${y + 9}h${width * 2}`, '#AAB5E2', 7) },
    ),
  );

/** Spun between the stones, with its owner. */
const web = stack(
  line(
    [0, 1, 2, 3, 4, 5, 6, 7].map((i) => path`M0,0L${Math.cos(i * 0.785) * 78},${Math.sin(i * 0.785) * 78}`).join('') +
      [24, 46, 68]
        .map((r) =>
          polygon(
            ...[0, 1, 2, 3, 4, 5, 6, 7].map(
              (i) => [Math.cos(i * 0.785) * r, Math.sin(i * 0.785) * r] as [number, number],
            ),
          ),
        )
        .join(''),
    '#E6ECFF',
    5,
  ),
  prop('spider', 44, { x: 18, y: 22, line: 3 }),
);
/** Brown and broad, with a bright rim: nobody takes its owner for a frog. */
const shell = stack(
  cel(ellipse(0, 0, 122, 136), '#F0C57E'),
  cel(ellipse(0, 0, 104, 118), '#9A6238', {
    line: 3.5,
    inside: line(
      'M0,-60L50,-32V30L0,60L-50,30V-32zM0,-60V-130M50,-32L110,-66M50,30L110,66M0,60V130M-50,30L-110,66M-50,-32L-110,-66',
      '#6E4226',
      9,
    ),
  }),
);
/**
 * One skin for the guest, the wife, the old lady of the last scene and the banner, so a change
 * here recolours all four.
 */
const SEA = '#6FC3BE';
/**
 * Base for the frog in play, on the banner and in the last scene. It is spread first, so what each
 * adds after it, such as a mood or arms, wins.
 */
const frog: PersonOptions = { animal: 'frog', as: 'groom' };

/**
 * The keys are the names the scene uses. The well is drawn twice, with a sky of 200 for play and
 * one of 280 for the end, so spots chosen for one do not fit the other. In changing each number
 * has first what is found and then what it becomes, drawn to one origin so that the swap does not
 * jump. Bucket and handle share an origin too, and the scene puts both on the same spot.
 */
export default pictures('f24222', {
  bg: ownScreen(
    '#4E5CA6',
    shaft(SKY_X, SKY_Y, SKY, '#7C8AC8', '#5665AE'),
    // A round floor under shallow water.
    cel(ellipse(500, 1420, 640, 300), '#4E93C9', {
      ink: '#3A4A8E',
      inside: line('M180,1190q24,-12 48,0t48,0M620,1166q24,-12 48,0t48,0M380,1250q24,-12 48,0t48,0', '#9AD3F2', 6),
    }),
    [
      [190, 755],
      [190, 915],
      [200, 1065],
      [812, 745],
      [812, 895],
      [806, 1065],
    ].map(([x = 0, y = 0]) => ledge(x, y)),
    // The front door.
    cel('M838,1066V980Q838,936 872,936T906,980V1066z', '#8A5A3C', { inside: fill(ellipse(852, 1012, 5), '#FFD36A') }),
  ),
  token: banknote('100', { width: 76 }),
  /** Whoever wears one works here. */
  tie: stack(
    [-1, 1].map((side) =>
      cel(path`M0,0L${side * 38},-25Q${side * 30},0 ${side * 38},25z`, '#E8303F', {
        inside: line(path`M${side * 12},0L${side * 30},-8`, '#FF8A94', 5),
      }),
    ),
    cel(roundRect(-10, -12, 20, 24, 7), '#C01F30'),
  ),
  banner: card.plain(
    card.ground('night', '#2F3F7F'),
    [glow(120, '#FFF3B0'), 156, 48],
    [rod('M0,0V-60', '#C9A06A', 5), 156, 14],
    [prop('full-moon', 82), 156, 48],
    [
      person({ ...frog, mood: 'scared', look: 1, shadow: false, armsDo: ['hips', { to: [84, 330] }] }),
      72,
      306,
      { scale: 0.74 },
    ],
    [shell, 232, 84, { scale: 0.5 }],
    [
      head({ animal: 'turtle', skin: SEA, age: 'old', mood: 'love', look: -1, wears: ['flower'] }),
      230,
      66,
      { scale: 0.6 },
    ],
    [at(basketOf(true), 0, 0, { scale: 1.1 }), 234, 188],
  ),
  /** She comes down in a bucket, hat and handbag first. */
  guest: stack(
    rod('M0,-40V-330', '#C9A06A', 5),
    at(shell, 0, -84, { scale: 0.46 }),
    at(head({ animal: 'turtle', skin: SEA, age: 'old', mood: 'doubt', wears: ['sunhat', 'glasses'] }), 0, -122, {
      scale: 0.62,
    }),
    at(basketOf(false), 0, 0, { scale: 1.1 }),
    prop('handbag', 52, { x: 58, y: -20 }),
  ),
  frog: guest('青蛙', { ...frog, back: true, armsDo: ['wave', 'give'], holds: [undefined, prop('bouquet', 110)] }),
  wife: guest('小海龟', {
    animal: 'turtle',
    skin: SEA,
    sex: 'f',
    outfit: 'dress',
    wears: ['bow'],
    back: true,
    armsDo: ['hips', 'wave'],
  }),
  shell,
  /** On a stone of its own, rubbed smooth by three generations. */
  carved: at(
    stack(fill(roundRect(-80, -36, 160, 72, 14), '#95A2D8'), at(words('到此一游', 31, { colour: '#4E5CA6' }), 0, 0)),
    0,
    0,
    { turn: -6 },
  ),
  ripple: stack(fill(ellipse(0, 0, 70, 15), '#7CC0EA'), line('M-44,0q14,-9 28,0t28,0t28,0', '#FFFFFF', 5)),
  ...changing({
    1: [
      stack(
        rod('M0,0V-600', '#C9A06A', 8),
        line('M-5,-20l10,8M-5,-60l10,8M-5,-100l10,8M-5,-140l10,8M-5,-180l10,8', '#8A5A3C', 3),
        cel(ellipse(0, 4, 16, 12), '#C9A06A'),
      ),
      lift,
    ],
    2: [basketOf(false), basketOf(true)],
    3: [
      lotusLeaf({ width: 150 }),
      stack(
        cel(ellipse(0, 0, 92, 34), '#E8557A'),
        cel(ellipse(0, -12, 80, 27), '#7CCBF5', { inside: line('M-50,-14q12,-8 24,0t24,0t24,0t24,0', '#FFFFFF', 5) }),
        at(pillow(56), -30, -34),
      ),
    ],
    4: [
      cel('M-70,14Q-80,-16 -40,-20Q-10,-40 20,-20Q70,-26 70,14z', '#5C8F4E', {
        inside: fill([ellipse(-30, -4, 8, 5), ellipse(14, -8, 10, 6)].join(''), '#8FC06A'),
      }),
      golf,
    ],
    5: [prop('full-moon', 132), stack(glow(130, '#FFE9A0'), at(chandelier({ cord: 10 }), 0, -70, { scale: 0.84 }))],
    6: [
      stack(
        rod('M70,-10H-18Q-30,-10 -30,6', '#C9773A', 18),
        cel(roundRect(-2, -26, 20, 32, 5), '#E79A58'),
        at(drop(26), -30, 32),
        at(drop(20), -30, 64),
      ),
      stack(
        at(fountain({ width: 130 }), 0, 0),
        prop('lotion-bottle', 50, { x: 60, y: -30 }),
        prop('sparkles', 40, { x: -40, y: -90, line: 3 }),
      ),
    ],
    7: [
      stack(prop('mosquito', 54, { x: -24 }), prop('mosquito', 46, { x: 30, y: -20 })),
      stack(
        cel(ellipse(0, 26, 74, 18), '#DCE6F2'),
        [-44, -14, 16, 46].map((x, i) => prop('mosquito', 38, { x, y: 8 - (i % 2) * 12, line: 3 })),
        at(potLid(120), 0, -44, { turn: -20 }),
      ),
    ],
    8: [stack(puddle(160), frogs(false)), stack(frogs(true))],
    9: [
      stack(
        [
          [-26, 10, 26],
          [22, 12, 24],
          [0, -14, 30],
        ].map(([x, y, r]) => cel(ellipse(Number(x), Number(y), Number(r), Number(r) * 0.7), '#9AA3C0')),
      ),
      stack(
        cel('M-66,-30C-80,-130 80,-130 66,-30Q0,-60 -66,-30z', '#FF9FC0', {
          inside: line('M-40,-36Q-36,-90 -14,-106M0,-46V-110M40,-36Q36,-90 14,-106', '#E0708F', 5),
        }),
        cel('M-70,-28Q0,-58 70,-28Q60,16 0,18T-70,-28z', '#FFC3D6'),
      ),
    ],
    10: [
      prop('fallen-leaf', 72),
      stack(
        [-50, -25, 0, 25, 50].map((turn) =>
          at(
            stack(
              cel('M0,0Q-22,-60 0,-96Q22,-60 0,0z', '#2FA88A'),
              cel(ellipse(0, -72, 9, 12), '#3F5FD0', { line: 2.5 }),
            ),
            0,
            20,
            { turn },
          ),
        ),
        cel(roundRect(-6, 14, 12, 40, 5), C.yellow),
      ),
    ],
    11: [
      stack(
        [-50, -10, 34, 62].map((x, i) =>
          stack(at(glow(22, '#F0FF9A'), x, (i % 2) * 18), fill(ellipse(x, (i % 2) * 18, 6), '#F0FF7A')),
        ),
      ),
      stack(glow(130, '#FF9FE0'), line('M-70,-40V-400M70,-40V-400', INK, 5), theSign),
    ],
    12: [
      stack(web),
      stack(
        line('M0,-50q-12,-14 4,-18M-40,-26L0,-50L40,-26', INK, 6),
        cel('M-30,-32Q0,-16 30,-32L62,-4L48,20L36,10L46,76H-46L-36,10L-48,20L-62,-4z', '#C9A8F0', {
          inside: line('M0,-20V76M-40,30H40', '#9B78D0', 6),
        }),
        prop('spider', 40, { x: 16, y: 40, line: 2 }),
        prop('ribbon', 20, { x: 16, y: 50, line: 2 }),
      ),
    ],
    13: [
      prop('snail', 84),
      stack(
        prop('snail', 92),
        cel(roundRect(-56, -66, 34, 34, 4), '#B8324A'),
        cel(roundRect(-66, -38, 54, 10, 4), '#B8324A'),
      ),
    ],
  }),

  /** All she looks at is the sky. */
  sky: ownScreen(
    '#4E5CA6',
    shaft(500, 720, 280, '#7C8AC8', '#5665AE'),
    cel(ellipse(500, 1480, 640, 300), '#4E93C9', { ink: '#3A4A8E' }),
  ),
  ladder: ladder({ height: 700 }),
  hanger: guest('青蛙', {
    ...frog,
    mood: 'scared',
    look: 1,
    shadow: false,
    armsDo: [{ to: [-52, 250] }, { to: [104, 330] }],
    legsDo: [{ to: [-14, 0] }, { to: [24, 84] }],
  }),
  moon: stack(
    glow(190, '#FFF3B0'),
    rod('M0,-158V-420', '#C9A06A', 7),
    rod(ellipse(0, -106, 17), C.yellow, 6),
    rod('M0,-160C30,-152 28,-112 4,-112Q-14,-112 -14,-130', '#C9D3E2', 7),
    prop('full-moon', 184),
  ),
  forgotten: stack(at(chandelier({ cord: 10 }), 0, 0, { turn: 12, scale: 0.52 })),
  sign: at(theSign, 0, 0, { turn: -8 }),
  ma: guest('海龟', {
    animal: 'turtle',
    skin: SEA,
    sex: 'f',
    age: 'old',
    outfit: 'qipao',
    wears: ['flower', 'necklace'],
    armsDo: [{ to: [-12, 188] }, { to: [16, 188] }],
    mood: 'love',
    tilt: -8,
  }),
  bucket: cel('M-180,-210H180L132,40H-132z', '#FFCB3D', {
    inside: stack(line('M-180,-176H180M-180,-90H180M-180,10H180', '#D9962E', 12), prop('gem-stone', 96, { y: -132 })),
  }),
  handle: rod('M-176,-196Q-230,-60 -120,0', '#D9962E', 11),
});
