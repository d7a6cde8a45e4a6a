/** The funfair ten minutes before it closes: some things have to go back, and father has to move. */
import {
  at,
  bigWheel,
  bin,
  C,
  card,
  cel,
  centred,
  changing,
  creature,
  crowd,
  type Drawing,
  ellipse,
  fill,
  guest,
  head,
  headOf,
  INK,
  line,
  ownScreen,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  polygon,
  prop,
  puddle,
  roundRect,
  silhouette,
  stack,
  stool,
  turningClock,
  words,
} from '../../../../kit/index.ts';

/**
 * Base for the weeping girl, the head on the banner and the last one added to pullers.
 */
const girl: PersonOptions = { sex: 'f', age: 'child', hair: 'twin', outfit: 'dress', colour: '#FFB52E' };
/**
 * Slice takes the first balls of three, so more than 3 adds nothing, and the cherries come only on
 * a full cone. The rim is at y 0 and the tip at 62. The rows mix numbers and strings, hence Number
 * and String when they are read.
 */
const cone = (balls: number) =>
  stack(
    cel(polygon([-22, 0], [22, 0], [0, 62]), '#E9B060', { inside: line('M-14,4L8,34M14,4L-8,34', '#B97F3A', 3) }),
    [
      [-16, -12, C.pink],
      [16, -12, '#BFF0C8'],
      [0, -40, '#FFE9A0'],
    ]
      .slice(0, balls)
      .map(([x, y, colour]) => cel(ellipse(Number(x), Number(y), 22, 20), String(colour))),
    balls > 2 && prop('cherries', 24, { y: -66, line: 2.5 }),
  );
/**
 * Thing 3 uses the flat one twice, by itself and, at 0.7, over the bin, and the whole one as its
 * third picture.
 */
const paperCrown = (flat: boolean) =>
  flat
    ? stack(
        cel('M-50,10L-34,-8L-14,4L6,-10L24,4L50,-4L44,18H-44z', '#E0B43A'),
        prop('footprints', 40, { y: 0, turn: 60, line: 0 }),
      )
    : cel(polygon([-46, 30], [-52, -28], [-24, 0], [0, -44], [24, 0], [52, -28], [46, 30]), '#FFCB3D', {
        inside: fill([ellipse(0, 12, 7), ellipse(-26, 16, 5), ellipse(26, 16, 5)].join(''), C.red),
      });
/**
 * Content comes after the back wall and before the curtain. A shut curtain has exactly the size of
 * the wall and hides whatever is given; an open one hangs only at the sides. The roof goes last to
 * cover the upper edge at -150.
 */
const theatre = (content: Drawing, shut = false) =>
  stack(
    cel(roundRect(-92, -40, 184, 60, 6), '#8E6BD6'),
    cel(roundRect(-84, -150, 168, 114, 4), '#FFF0C8'),
    content,
    shut
      ? cel(roundRect(-84, -150, 168, 114, 4), '#D8404F', {
          inside: line('M-56,-150V-36M-28,-150V-36M0,-150V-36M28,-150V-36M56,-150V-36', '#A82F3E', 5),
        })
      : [cel('M-84,-150H-40Q-50,-90 -84,-60z', '#D8404F'), cel('M84,-150H40Q50,-90 84,-60z', '#D8404F')],
    cel(polygon([-100, -150], [0, -184], [100, -150]), C.yellow),
  );
/**
 * People stand 46 apart, every second one 8 lower. With from at 0 the queues of 4 and 6 take their
 * people from the same start of the crowd. Keep from plus count within the crowd: past its end the
 * spread adds nothing, and a person without a look of their own results.
 */
const queue = (from: number, count: number, extra?: Drawing) =>
  stack(
    Array.from({ length: count }, (_, i) =>
      at(person({ ...crowd(9, 5)[i + from], shadow: false }), i * 46, (i % 2) * 8, { scale: 0.5 }),
    ),
    extra,
  );
/**
 * The measures of the floss are multiples of r, so one shape serves different sizes: with r 70 it
 * starts at y -133, with 20 at -38. An r of 0 leaves the bare stick, an ink line of 11 under a
 * pale one of 5, hence a rim of 3.
 */
const stick = (r: number, colour = '#FF9FD0') =>
  stack(
    line('M0,0V70', INK, 11),
    line('M0,0V70', '#F3E3C8', 5),
    r > 0 &&
      cel(
        `M0,${-r * 1.9}C${r},${-r * 2} ${r * 1.5},${-r} ${r},${-r * 0.4}C${r * 0.9},${r * 0.4} ${-r * 0.9},${r * 0.4} ${-r},${-r * 0.4}C${-r * 1.5},${-r} ${-r},${-r * 2} 0,${-r * 1.9}z`,
        colour,
      ),
  );
/** A bar that one has to reach; whoever wants to ride stands before it. */
const ruler = (height: number) =>
  stack(
    cel(roundRect(-17, -270, 34, 270, 6), '#FFF6E3', {
      inside: stack([40, 80, 120, 160, 200, 240].map((y) => line(path`M-17,${-y}h14`, INK, 4))),
    }),
    line(path`M-17,${-height}H-96`, INK, 18),
    line(path`M-17,${-height}H-96`, C.red, 9),
  );
/**
 * From left to right a man, a girl set 8 lower and a woman. Thing 11 shows them first as a mere
 * silhouette and then in full.
 */
const thePicture = at(
  stack(
    [-24, 0, 24].map((x, i) =>
      at(centred(headOf({ sex: i ? 'f' : 'm', age: i === 1 ? 'child' : 'adult', mood: 'laugh' })), x, i === 1 ? 8 : 0, {
        scale: 0.22,
      }),
    ),
  ),
  0,
  0,
);
/**
 * The sleeper on the leaning horse and the rider of thing 7. Pyjamas in its third picture replace
 * the checked outfit because they come after the spread.
 */
const dad: PersonOptions = { hair: 'short', outfit: 'checked', colour: '#5FA86A' };
/**
 * Thing 6 in its three states, and one of the pullers.
 */
const mum: PersonOptions = { sex: 'f', hair: 'bob', outfit: 'coat', colour: '#8E6BD6' };
/**
 * Thing 4, and the far end of pullers at x 330, where he is slightly smaller.
 */
const bro: PersonOptions = { age: 'teen', hair: 'spiky', outfit: 'hoodie', colour: '#3FA8E0' };

/**
 * Shared by rides and all three pictures of thing 7, so a rider sits at 24,40 with scale 0.72 in
 * both.
 */
const horse = prop('carousel-horse', 330);
/**
 * Hands is path data that starts from 0,0, the middle of the dial, and should stay within the
 * white of radius 46: the night clock has a long hand of 37 and a short one of 25.
 */
const face = (hands: string) =>
  stack(cel(ellipse(0, 0, 62, 62), '#FFD95E'), cel(ellipse(0, 0, 46, 46), '#FFFFFF', { line: 4 }), line(hands, INK, 7));
/** The funfair as one sees it from the carousel: between two gilded poles, under the striped roof. */
const carousel = (isDark: boolean, ...park: Drawing[]) => {
  // At night the roof hangs 74 lower. The scallops add 30 more, half of the 60 in the curve, so
  // they end at 570 or 496.
  const eaves = isDark ? 540 : 466;
  // Painted from back to front. At night the first veil dims park, wheel and meadow; poles and
  // platform come later and bring night colours of their own. The second veil darkens the roof,
  // and the clock comes after it to stay bright.
  return ownScreen(
    fill('M0,0H1000V1750H0z', isDark ? '#1E2A5A' : '#F7A98C'),
    fill('M0,560H1000V900H0z', isDark ? '#2A3870' : '#FFD0A0'),
    park,
    // By day only its outline is seen: nobody looks at it who has to go home.
    at(isDark ? bigWheel({ size: 400 }) : silhouette(bigWheel({ size: 400 }), '#FFC08E'), 490, 760),
    fill('M0,736Q500,690 1000,736V1200H0z', isDark ? '#3A4A78' : '#9CCB7A'),
    // A path for whoever waits.
    fill('M0,808Q500,776 1000,808V880Q500,848 0,880z', isDark ? '#5A6488' : '#EBD0A0'),
    isDark && fill('M0,0H1000V1200H0z', '#141C44', { opacity: 0.42 }),
    [140, 860].map((x) =>
      stack(
        cel(roundRect(x - 17, 500, 34, 600, 4), isDark ? '#B98F3A' : '#FFCB3D', {
          inside: stack(
            Array.from({ length: 12 }, (_, i) => line(path`M${x - 17},${530 + i * 50}l34,-24`, '#D99A1E', 7)),
          ),
        }),
      ),
    ),
    Array.from({ length: 10 }, (_, i) =>
      cel(
        path`M${i * 100},0H${i * 100 + 100}V${eaves}Q${i * 100 + 50},${eaves + 60} ${i * 100},${eaves}z`,
        i % 2 ? '#FFF6E3' : isDark ? '#A8384A' : '#E8455E',
      ),
    ),
    isDark && fill('M0,0H1000V610H0z', '#141C44', { opacity: 0.3 }),
    isDark && at(face('M0,0L-24,7M0,0V37'), 500, 552),
    cel('M-20,1066H1020V1164H-20z', isDark ? '#8A5A3C' : '#D08A4E'),
    Array.from({ length: 9 }, (_, i) =>
      cel(ellipse(60 + i * 110, 1136, 13, 13), isDark ? '#8A7440' : '#FFE98A', { line: 3 }),
    ),
    cel('M-20,1164H1020V1750H-20z', isDark ? '#5F4A6A' : '#E3B98A'),
    line('M0,1262H1000', isDark ? '#46365A' : '#C9985F', 6),
  );
};
/** Whoever comes late is covered up. */
const sheet = stack(
  cel(
    'M-96,0C-110,-90 -80,-190 -30,-210C10,-230 50,-200 66,-150C100,-130 112,-60 104,0Q78,-14 52,0T0,0T-50,0T-96,0z',
    '#C9D3EE',
  ),
  line('M-40,-160Q-60,-80 -52,-20M20,-170Q30,-90 22,-20M70,-110Q80,-60 72,-20', '#9FACD4', 6),
);
/** They hold on to each other, and the first one to the tail. */
const pulling = (look: PersonOptions, x: number, scale = 1) =>
  at(person({ ...look, side: 'left', pose: 'give', mood: 'angry', armsDo: ['give', 'give'], shadow: false }), x, 0, {
    turn: 22,
    scale,
  });
/**
 * Base for the sleeper on the stool; outfit and cap repeat one blue, to be changed together.
 */
const keeper: PersonOptions = {
  age: 'old',
  hair: 'receding',
  outfit: 'police',
  colour: '#4F6FA8',
  wears: [['cap', '#4F6FA8']],
};
/**
 * Thing 2 throughout, and one of the pullers.
 */
const little: PersonOptions = { age: 'child', hair: 'fringe', outfit: 'kid' };

/**
 * Every number in changing has three pictures in a fixed order: as found, as the new clock leaves
 * it, as the old clock leaves it. Thing 1 lies dropped, then is an empty cone among ants, and
 * third has its three balls again; it wants old, while thing 9 wants new and has its big floss
 * second. Exchange two and the wrong clock would seem right. Four has the long hand up and the
 * short one at about 121 degrees, which reads four o'clock.
 */
export default pictures('f24223', {
  bg: carousel(false),
  face: face(''),
  /** They can be taken anywhere on the dial. */
  hands: stack(
    fill(ellipse(0, 0, 60), '#FFFFFF', { opacity: 0.01 }),
    at(line('M0,0L3,25M0,0L-33,-19', INK, 8), 0, 0, { turn: -70 }),
    cel(ellipse(0, 0, 6), C.red, { line: 3 }),
  ),
  four: line('M0,0V-36M0,0L20,12', INK, 8),
  closed: carousel(true, at(prop('full-moon', 90), 770, 680)),
  banner: card.plain(
    '#E8705A',
    [head({ ...girl, mood: 'angry' }), 74, 114, { scale: 0.8 }],
    [turningClock('old', 84), 196, 62],
    [turningClock('new', 84), 258, 126],
  ),
  girl: guest('小姑娘', { ...girl, mood: 'cry', look: -1, armsDo: [{ to: [-112, 190] }, { to: [76, 170] }] }),
  sleeps: creature(
    '看门大爷',
    stack(
      at(stool({ width: 130 }), 0, 0),
      person({ ...keeper, mood: 'sleep', pose: 'sit', shadow: false }),
      prop('key', 60, { x: 10, y: -120 }),
    ),
  ),
  // It gives way: the pole is out of the floor.
  rides: creature(
    '爸爸',
    at(
      stack(
        horse,
        at(person({ ...dad, side: 'left', pose: 'ride', mood: 'sleep', shadow: false }), 24, 40, { scale: 0.72 }),
      ),
      0,
      0,
      { turn: 13 },
    ),
  ),
  hole: stack(
    fill(ellipse(0, 0, 40, 11), '#3B2430'),
    cel('M-44,2l-14,-26l26,14l4,-30l20,28l18,-24l6,26l28,-10l-14,24z', '#C98A5A', { line: 4 }),
    line('M-66,-40l-22,-16M-76,-14h-28M62,-44l18,-18', '#FFFFFF', 7),
  ),
  pullers: creature('全家', stack(pulling(bro, 330, 0.94), pulling(mum, 210), pulling(little, 106), pulling(girl, 10))),
  sheet,
  old: turningClock('old'),
  new: turningClock('new'),
  ...changing({
    1: [
      // Fallen on its head.
      stack(
        at(puddle(120, '#FF9FC4'), 0, 58),
        at(cone(0), 0, 54, { turn: 172 }),
        prop('cherries', 26, { x: 44, y: 50, line: 2.5 }),
      ),
      stack(cone(0), prop('ant', 30, { x: 34, y: 40, line: 2 }), prop('ant', 26, { x: -32, y: 50, line: 2 })),
      cone(3),
    ],
    2: [
      guest('弟弟', { ...little, pose: 'sit', mood: 'cry', wears: ['whiskers', 'mud'] }),
      guest('弟弟', { ...little, pose: 'sit', mood: 'doubt', holds: [undefined, prop('soap', 60)] }),
      guest('弟弟', {
        ...little,
        skin: 'tan',
        pose: 'sit',
        mood: 'laugh',
        armsDo: ['up', 'up'],
        wears: ['whiskers', ['headband', '#F08A2E']],
      }),
    ],
    3: [paperCrown(true), stack(bin({ width: 70 }), at(paperCrown(true), 0, -84, { scale: 0.7 })), paperCrown(false)],
    4: [
      guest('哥哥', { ...bro, pose: 'cover', mood: 'scared' }),
      guest('哥哥', { ...bro, pose: 'hold', mood: 'smug', holds: [undefined, prop('megaphone', 90)] }),
      guest('哥哥', { ...bro, armsDo: [undefined, 'give'], mood: 'happy' }),
    ],
    5: [
      theatre(stack(), true),
      theatre(prop('spider-web', 90, { y: -96 })),
      theatre(stack(prop('dragon-face', 60, { x: -34, y: -76 }), prop('princess', 60, { x: 34, y: -74 }))),
    ],
    6: [
      guest('妈妈', { ...mum, mood: 'sleep', pose: 'slump' }),
      guest('妈妈', { ...mum, mood: 'sleep', pose: 'stand', wears: [['blanket', '#7CC7E8']] }),
      guest('妈妈', { ...mum, mood: 'happy', pose: 'hold', holds: [undefined, prop('camera', 100)] }),
    ],
    7: [
      stack(
        horse,
        at(
          person({
            ...dad,
            pose: 'hold',
            mood: 'calm',
            look: -1,
            holds: [undefined, at(phone([], { height: 116 }), 0, -24)],
            shadow: false,
          }),
          150,
          160,
          { scale: 0.94 },
        ),
      ),
      stack(
        horse,
        at(person({ ...dad, side: 'left', pose: 'ride', mood: 'laugh', shadow: false }), 24, 40, { scale: 0.72 }),
      ),
      stack(
        horse,
        at(person({ ...dad, outfit: 'pyjamas', pose: 'think', mood: 'sleep', shadow: false }), 150, 160, {
          scale: 0.84,
        }),
      ),
    ],
    8: [
      queue(0, 4),
      stack(
        prop('admission-tickets', 90, { y: -90 }),
        cel(polygon([-40, -40], [40, -40], [54, 0], [-54, 0]), C.green),
        prop('check-mark-button', 44, { x: 34, y: -26, line: 3 }),
      ),
      queue(0, 6),
    ],
    9: [stick(20), at(stick(70), 0, 0, { scale: 0.84 }), prop('bowl-with-spoon', 70)],
    10: [ruler(250), ruler(196), ruler(266)],
    11: [
      stack(
        cel(roundRect(-46, -50, 92, 100, 5), '#FFFFFF'),
        fill(roundRect(-36, -40, 72, 66, 2), '#6F6A8E'),
        silhouette(at(thePicture, 0, -8, { scale: 0.8 }), '#8E88AE'),
      ),
      stack(
        cel(roundRect(-64, -54, 128, 108, 8), C.yellow),
        fill(roundRect(-50, -40, 100, 80, 3), '#CFF3FF'),
        thePicture,
      ),
      stack(cel(roundRect(-44, -20, 88, 50, 6), '#C9D3E2'), at(words('无', 30), 0, 6)),
    ],
  }),
});
