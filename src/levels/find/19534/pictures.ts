/** The rabbit comes down with a meter book: a whole year of moonlight, and nobody on the roof has ever paid. */
import {
  anchors,
  at,
  C,
  cel,
  type Drawing,
  deckChair,
  ellipse,
  fill,
  gradient,
  guest,
  INK,
  lantern,
  light,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  polygon,
  poster,
  potLid,
  prop,
  repaired,
  rod,
  roundRect,
  shade,
  stack,
  stillCat,
  telescope,
  words,
} from '../../../../kit/index.ts';

/**
 * Also used for the thin rim left on the moon in blackout, so that the lit and the dark moon
 * match.
 */
const CREAM = '#FFF0B3';
/**
 * The ground of the banner; roof and blackout have gradients of their own.
 */
const NIGHT = '#3E4696';

/**
 * Everything is a multiple of size, so one drawing serves the roof at 246 and the banner at 104.
 * The crater rows are x, y and radius as parts of it: at 246 the first lies near -135,-98 with a
 * radius of about 42. The halo, 1.16 times as wide, goes first, and the disc leaves just its rim
 * in view.
 */
const moon = (size: number): Drawing =>
  stack(
    fill(ellipse(0, 0, size * 1.16), CREAM, { opacity: 0.22 }),
    cel(ellipse(0, 0, size), CREAM, {
      inside: stack(
        [
          [-0.55, -0.4, 0.17],
          [0.46, -0.56, 0.13],
          [0.66, 0.1, 0.2],
          [-0.62, 0.3, 0.12],
          [0.1, -0.72, 0.08],
        ].map(([x = 0, y = 0, r = 0]) => fill(ellipse(x * size, y * size, r * size), '#F2DA8C')),
      ),
    }),
  );
/**
 * It runs from -20 to 1020, past both sides of the picture, so its ends stay out of sight. The top
 * slab, from y 456 to 480, is laid over the wall's upper edge at 470.
 */
const parapet = stack(
  cel(path`M-20,470H1020V540H-20z`, '#7E88CC', { inside: line('M0,504H1000', '#6A74BA', 5) }),
  cel(roundRect(-20, 456, 1040, 24, 5), '#A9B4EC'),
);
/**
 * Painted from far to near. The moon reaches down to y 530, 284 plus 246, and the houses and the
 * parapet cover its lower part. The house tops vary by (i * 37) % 50, which gives 0, 37, 24, 11
 * and so on, the same each time it is drawn: house 2 starts at y 424. The windows use the same
 * term and so stay in their houses.
 */
const roof = ownScene(
  fill(path`M0,0H1000V480H0z`, gradient(['#2F3580', '#5A5FB4'])),
  [
    [70, 90],
    [180, 150],
    [120, 250],
    [860, 80],
    [940, 200],
    [830, 230],
    [40, 330],
  ].map(([x = 0, y = 0], i) => prop('star', 24 + (i % 3) * 6, { x, y, line: 3 })),
  at(moon(246), 500, 284),
  [0, 1, 2, 3, 4, 5, 6, 7].map((i) =>
    stack(
      fill(roundRect(i * 130 - 10, 400 + ((i * 37) % 50), 112, 90, 0), '#333A85'),
      fill(
        roundRect(i * 130 + 14, 424 + ((i * 37) % 50), 16, 18, 2) +
          roundRect(i * 130 + 54, 424 + ((i * 37) % 50), 16, 18, 2),
        '#FFD873',
      ),
    ),
  ),
  parapet,
  fill(path`M0,538H1000V780H0z`, '#8F98D8'),
  fill(ellipse(500, 640, 430, 110), '#C3C8F0', { opacity: 0.55 }),
  line('M0,538H1000', INK, 6),
  line('M0,620H1000M0,710H1000M420,540L340,780M580,540L660,780M240,540L80,780M760,540L920,780', '#7F88CA', 5),
  // The washing line goes right through the light.
  [150, 850].map((x) => cel(roundRect(x - 9, 150, 18, 400, 5), '#B58FC0')),
  rod('M150,168Q500,236 850,168', '#FFFFFF', 4, { line: 3 }),
);

/** It counts everything that comes down the cable. */
const meter = (shown: string) =>
  stack(
    cel(roundRect(-42, -206, 26, 60, 3), '#B58FC0'),
    cel(roundRect(-72, -276, 84, 84, 16), '#FFFFFF', { line: 4.5 }),
    [-62, 2].map((x) => fill(ellipse(x, -234, 4), INK)),
    rod('M0,-150C14,-196 -44,-176 -30,-214', C.red, 9, { line: 3.5 }),
    cel(roundRect(-50, -256, 40, 44, 9), C.red, { line: 4 }),
    cel(roundRect(-44, -150, 88, 150, 4), '#C9694F', {
      inside: line('M-44,-112H44M-44,-74H44M-44,-36H44M0,-150V-112M0,-74V-36', '#8F4038', 4),
    }),
    cel(roundRect(-54, -162, 108, 22, 5), '#E08A68'),
    cel(roundRect(-36, -126, 72, 86, 8), '#FFFFFF'),
    cel(roundRect(-26, -116, 52, 28, 4), '#3A3352', { line: 3.5 }),
    at(words(shown, 21, { colour: '#8FF2A8' }), 0, -102),
    at(words('月光', 24), 0, -62),
  );

/**
 * Who the rabbit is, kept apart from what the arms do in reads. The payer takes these looks
 * without reads, since the book is with the collector by then.
 */
const RABBIT: PersonOptions = { animal: 'rabbit', sex: 'f', outfit: 'officer', colour: '#3F6FC8' };
/**
 * Drawn in the rabbit's hand through reads, and again under the collector's lantern at 0.84.
 */
const book = stack(
  cel(roundRect(-38, -52, 76, 92, 6), C.red),
  cel(roundRect(-30, -44, 60, 76, 3), '#FFFDF4', { line: 3.5 }),
  at(words('欠', 40, { colour: C.red }), 0, -8),
);
/**
 * The entries of holds go with those of armsDo: the book to the first hand, the pencil to the
 * second. The rabbit's three states and the banner spread this and add a mood, so a changed arm
 * shows in all four.
 */
const reads = {
  armsDo: [{ to: [-64, 190] }, { to: [70, 196] }],
  holds: [at(book, 0, -24), prop('pencil', 56)],
} as const;

const poet: PersonOptions = { hair: 'topknot', outfit: 'scholar', pose: 'sit', shadow: false };
/**
 * Find 1, and also the sheet in the poet's second hand. Most of it lies above its origin, from y
 * -126 to 12, which is why the hand holds it 134 lower.
 */
const poem = stack(
  cel(roundRect(-40, -126, 80, 138, 4), '#FFFDF4', { line: 4 }),
  at(words('床', 38), 0, -96),
  at(words('前', 38), 0, -54),
);
const finder: PersonOptions = { hair: 'crew', outfit: 'pyjamas', shadow: false };
const bride: PersonOptions = { sex: 'f', hair: 'tail', outfit: 'dress', colour: '#F7A8C4' };
const groom: PersonOptions = { hair: 'short', outfit: 'shirt', colour: '#7CC7E8', pose: 'propose', side: 'right' };
/**
 * Used for the collector, who adds the mood, the look, the arms and what they hold.
 */
const grandma: PersonOptions = { sex: 'f', age: 'old', hair: 'bun', outfit: 'granny' };

/**
 * The shut box is xiang and the open one is find 2, which it bares. Both stand on the same base,
 * so one can take the other's place without a shift. When shut, the first entry is the value
 * false, which stack has to accept as nothing to draw.
 */
const ringBox = (open: boolean) =>
  stack(
    open && cel('M-32,-14L-26,-54H26L32,-14z', '#B8243C'),
    cel(roundRect(-32, -16, 64, 42, 7), C.red),
    open
      ? prop('ring', 46, { y: -24 })
      : [cel(roundRect(-36, -30, 72, 20, 7), light(C.red, 0.15)), cel(ellipse(0, -14, 7), C.yellow, { line: 3.5 })],
  );
/**
 * The pegs reach down to y -34 and are drawn before the shirt, which therefore hides their lower
 * ends.
 */
const shirt = stack(
  rod('M-50,-64V-34M50,-64V-34', C.orange, 8, { line: 3.5 }),
  cel('M-34,-50L-86,-20L-70,18L-44,4V78H44V4L70,18L86,-20L34,-50Q0,-28 -34,-50z', '#FFFFFF', {
    inside: line('M0,-34V78M-30,-44L0,-14L30,-44', '#CFD6F2', 5),
  }),
);
/** A sheet with the light behind it, and two hands in that light. */
const shadowPlay = stack(
  cel('M-70,-92H70V92Q36,80 0,92T-70,92z', '#FFF9DC', { inside: line('M-44,-90V84M50,-90V84', '#EFDFA4', 5) }),
  fill(ellipse(0, 26, 34, 40), '#6A65A8'),
  at(fill(ellipse(0, 0, 10, 40), '#6A65A8'), -16, -34, { turn: -10 }),
  at(fill(ellipse(0, 0, 10, 40), '#6A65A8'), 18, -32, { turn: 14 }),
  fill(ellipse(12, 18, 5), '#FFF9DC'),
);
const lounger: PersonOptions = { hair: 'bald', outfit: 'vest', side: 'left', pose: 'sit', mood: 'calm', shadow: false };
/**
 * Measured on the same options that are drawn, then used to shift him so that his lap meets the
 * chair's origin. There is no scale on him; adding one would mean scaling both numbers as well.
 */
const [loungeX, loungeY] = anchors(lounger).lap;
/**
 * Each strap is drawn right after its own sole, so where the soles overlap, between x -10 and 8,
 * the right slipper lies whole on top. The dull pair and the bright pair of find 3 differ in their
 * colours alone, and so have the same outline.
 */
const slippers = (colour: string, strap: string): Drawing =>
  stack(
    [-32, 30].map((x) =>
      stack(cel(ellipse(x, 8, 40, 16), colour), line(`M${x - 16},2Q${x - 8},-22 ${x + 10},0`, strap, 9)),
    ),
  );
/**
 * Three ellipses on one centre, each at 0.3 opacity, make a soft edge without a gradient. The
 * outer ring stays at 0.3, the next builds up to 0.51 and the middle to about 0.66. It gives back
 * a plain list, which the callers put into a stack.
 */
const glow = (width: number, height: number) =>
  [1, 0.8, 0.6].map((part) => fill(ellipse(0, 0, width * part, height * part), '#B8FF9E', { opacity: 0.3 }));
/**
 * The legs start at y -8, inside the board's height, and the board painted after them hides where
 * they join.
 */
const cakes = stack(
  rod('M-44,-8L-52,56M44,-8L52,56', '#C98A4E', 9, { line: 4 }),
  cel(roundRect(-70, -20, 140, 18, 7), '#E0AA6C'),
  prop('moon-cake', 70, { x: -22, y: -46 }),
  prop('moon-cake', 62, { x: 32, y: -42 }),
);
/**
 * This is bu, which comes off to bare find 8. It has to stay larger than the telescope at its
 * scale of 1.1, or the find would show before the cloth is gone.
 */
const cloth = cel(
  'M-76,4C-92,-90 -66,-176 -34,-196C10,-216 40,-190 56,-150C84,-110 92,-60 84,4Q60,-12 40,4Q16,-12 -8,4Q-30,-12 -76,4z',
  '#9B78F0',
  {
    inside: line('M-34,-170Q-56,-80 -46,-10M14,-180Q44,-80 34,-10', '#7A58C8', 7),
  },
);
/**
 * The wire ends at 60,-90 and the bulb, turned upside down, is drawn over that end at 62,-62.
 * Moving either means moving the other.
 */
const dish = stack(
  rod('M0,0V-290', '#C3CAE8'),
  at(potLid(150), 0, -300, { turn: -60 }),
  line('M10,-250C60,-200 40,-120 60,-90', INK, 9),
  prop('light-bulb', 60, { x: 62, y: -62, turn: 180 }),
);
/**
 * The stripes run between the panel's own edges at y -130 and -20 and follow its slant. The tank,
 * from -168 to -122, is painted afterwards and overlaps the upper edge.
 */
const heater = stack(
  rod('M-70,0V-60M70,0V-110', '#AEB9D6', 9, { line: 4 }),
  cel(polygon([-100, -20], [60, -20], [90, -130], [-60, -130]), '#3F5FA8', {
    inside: line('M-60,-130L-96,-20M-30,-130L-60,-20M0,-130L-24,-20M30,-130L12,-20M60,-130L44,-20', '#8FB4F0', 6),
  }),
  cel(roundRect(-76, -168, 180, 46, 22), '#F2F5FC'),
  prop('sun-with-face', 44, { x: 14, y: -146, line: 3 }),
);
/** What is heard in the dark. */
const cry = (text: string) =>
  stack(
    cel(roundRect(-text.length * 17 - 14, -27, text.length * 34 + 28, 54, 24), '#FFFFFF', { line: 4.5 }),
    at(words(text, 31), 0, 0),
  );
/**
 * The eyes below are set by fixed numbers, x -17 and 17 at y -78, to fit the cat at this scale of
 * 0.9. A new scale or pose here has to be matched there, or they shine beside its face.
 */
const umbrellaCat = stack(
  at(stillCat('sit'), 0, 0, { scale: 0.9 }),
  prop('umbrella', 190, { x: 56, y: -150, turn: 8 }),
);
/** They shine where the cat's are. */
const eyes = stack(
  [-17, 17].map((x) =>
    at(stack(glow(30, 30), cel(ellipse(0, 0, 12, 14), '#D8FF6A'), fill(ellipse(0, 0, 3, 11), INK)), x, -78),
  ),
);
/** It is drawn before the moon like a curtain. */
const PUFFS = [
  [-250, 60, 90],
  [-150, -40, 120],
  [0, -90, 140],
  [150, -40, 124],
  [256, 56, 92],
  [-80, 90, 130],
  [90, 90, 130],
] as const;
/**
 * Three passes over the same seven puffs: all the ink, then all the bodies, then the lighter tops.
 * Finishing puff by puff would leave dark rings across the neighbours; this way the ink shows just
 * round the outside, 7 wide. The tops are shrunk to 0.86 and moved up and left: the first, 90 in
 * radius at -250,60, gets one of 77.4 at -259,49.2.
 */
const bigCloud = stack(
  PUFFS.map(([x, y, radius]) => fill(ellipse(x, y, radius + 7), INK)),
  PUFFS.map(([x, y, radius]) => fill(ellipse(x, y, radius), '#5F66AE')),
  PUFFS.map(([x, y, radius]) => fill(ellipse(x - radius * 0.1, y - radius * 0.12, radius * 0.86), '#747BC4')),
);
/** The moon is off, and the only light on the roof is the lantern's. */
const blackout = ownScreen(
  gradient(['#14174A', '#2B2F78']),
  [
    [190, 520],
    [250, 700],
    [800, 500],
    [840, 720],
    [700, 470],
  ].map(([x = 0, y = 0], i) => prop('star', 26 + (i % 3) * 6, { x, y, line: 3 })),
  cel(ellipse(500, 640, 196), '#4A5094', {
    inside: stack(
      fill(ellipse(400, 560, 34) + ellipse(590, 540, 26) + ellipse(520, 480, 16), '#3C4284'),
      line('M330,700A186,186 0 0 1 520,456', CREAM, 9),
    ),
  }),
  at(bigCloud, 510, 790, { scale: 0.92 }),
  cel(path`M-20,1080H1020V1180H-20z`, '#3F4792'),
  cel(roundRect(-20, 1062, 1040, 30, 5), '#565FB0'),
  fill(path`M0,1180H1000V1750H0z`, '#353C86'),
  line('M0,1180H1000', INK, 6),
  fill(ellipse(500, 1300, 400, 96), '#FFC46A', { opacity: 0.35 }),
  [330, 300, 270, 240, 210, 180, 150, 120].map((radius) =>
    fill(ellipse(505, 930, radius * 1.1), '#FFC46A', { opacity: 0.08 }),
  ),
  // Nailed to the moon.
  line('M436,574L500,490L564,566', INK, 6),
  cel(ellipse(500, 488, 10), '#C3CAE8', { line: 4 }),
  at(plaque('停供', 64, { colour: C.red }), 500, 602, { turn: -4 }),
);

/**
 * The sheet called dark covers the whole 1000 by 780 at 0.86, so what is to be seen with the moon
 * off has pictures of its own: eyes, lamp, find 3 with its glow, and the cries. The numbers after
 * oops are those of finds 1, 6 and 9, and the level builds the names from them, so they must keep
 * this form. The eyes are drawn 78 above their origin; find 11 moves them down by 78 and so
 * centres them on its own spot.
 */
export default pictures('f19534', {
  bg: roof,
  meter: meter('1200'),
  rabbit: repaired('玉兔', RABBIT, {
    whole: [
      { ...reads, mood: 'doubt', look: -1 },
      { ...reads, mood: 'happy' },
      { ...reads, mood: 'angry' },
    ],
  }),
  poet: repaired('诗人', poet, {
    whole: [{ mood: 'doubt', look: 1, armsDo: [undefined, { to: [66, 200] }], holds: [undefined, at(poem, 8, 134)] }],
  }),
  finder: repaired('街坊', finder, {
    whole: [
      {
        mood: 'scared',
        look: -1,
        armsDo: ['cheeks', { to: [70, 250] }],
        holds: [undefined, prop('key', 66, { y: -24 })],
      },
    ],
  }),
  bride: repaired('新娘', bride, { whole: [{ mood: 'love', look: -1, armsDo: ['cheeks', 'cheeks'] }] }),
  groom: person(groom),
  lounger: stack(deckChair(), at(person(lounger), -loungeX, loungeY)),
  flashlight: stack(
    fill(polygon([-14, -70], [14, -70], [60, -200], [-60, -200]), '#FFFFFF', { opacity: 0.5 }),
    prop('flashlight', 84, { turn: 45, y: -40 }),
  ),
  heater,
  umbrellaCat,
  eyes,
  slippers: slippers('#9AA58C', '#6F7A66'),
  // The moon is off.
  dark: fill('M0,0H1000V780H0z', '#0E1038', { opacity: 0.86 }),
  // A small red light on the switch.
  lamp: stack(
    fill(ellipse(0, 0, 40), '#FF6A5A', { opacity: 0.3 }),
    line(roundRect(-22, -24, 44, 48, 10), '#FF8A70', 6),
    fill(ellipse(0, 0, 8), '#FFD0B8'),
  ),
  oops1: cry('字呢？'),
  // No rabbit on it any more.
  oops6: stack(
    at(
      cel('M-70,-92H70V92Q36,80 0,92T-70,92z', '#8C90C4', {
        inside: line('M-44,-90V84M50,-90V84', '#7A7EB4', 5),
      }),
      0,
      0,
      { scale: 0.86 },
    ),
    at(cry('兔子呢？'), 0, 20),
  ),
  oops9: cry('谁关的？'),
  bu: cloth,
  xiang: ringBox(false),
  blackout,
  // He has nothing but what he has brought to eat.
  payer: guest('玉兔', {
    ...RABBIT,
    mood: 'cry',
    look: 1,
    armsDo: ['cheeks', { to: [112, 164] }],
    holds: [undefined, prop('carrot', 110, { x: 26, y: -8, turn: 190 })],
  }),
  collector: guest('奶奶', {
    ...grandma,
    mood: 'smug',
    look: -1,
    armsDo: [{ to: [-84, 158] }, { to: [96, 300] }],
    // The book goes with the light.
    holds: [undefined, stack(at(book, 0, 158, { scale: 0.84 }), lantern({ size: 100 }))],
  }),
  banner: poster(
    NIGHT,
    'plain',
    [moon(104), 190, 104],
    [person({ ...RABBIT, ...reads, mood: 'doubt', shadow: false }), 122, 322, { scale: 0.7 }],
  ),
  1: poem,
  2: ringBox(true),
  3: stack(glow(96, 44), slippers('#8CFF7A', '#E6FFD0')),
  4: at(shirt, 0, 0, { scale: 0.78 }),
  5: prop('key', 76),
  6: at(shadowPlay, 0, 0, { scale: 0.86 }),
  7: at(cakes, 0, 0, { scale: 0.84 }),
  8: at(telescope(), 0, 0, { scale: 1.1 }),
  9: deckChair(),
  10: lantern({ size: 74, colour: shade('#C98A92', 0.1) }),
  11: at(eyes, 0, 78),
  12: potLid(110),
  dish,
});
