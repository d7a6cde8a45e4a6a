/** An attic with one bed: it is always day on its left, and always night on its right. */
import {
  at,
  C,
  card,
  cast,
  cel,
  creature,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  photo,
  pictures,
  pinBoard,
  prop,
  rod,
  roundRect,
  row,
  slipper,
  stack,
  stillCat,
  whistle,
  words,
} from '../../../../kit/index.ts';

/** Of everything in the room, one half is for the day and one for the night. */
const halves = (path: string, day: string, night: string, more?: Drawing) =>
  cel(path, day, { inside: stack(fill('M500,-600H1200V1600H500z', night), more) });
const dots = (colour: string) =>
  fill(
    [0, 1, 2, 3, 4, 5, 6, 7].flatMap((i) => [ellipse(290 + i * 60, 586, 9), ellipse(320 + i * 60, 626, 9)]).join(''),
    colour,
  );
const beam = (x: number) => line(path`M500,-30L${x},330`, '#8A5A3C', 26);
const SKY = ellipse(500, 158, 76);
/** The wall with its round window, in which it is always both; or who looks in. */
const attic = (night: string, floor: string, seen: Drawing) =>
  stack(
    fill('M0,-600H1000V1400H0z', '#FBE0AE'),
    fill('M500,-600H1000V1400H500z', night),
    fill('M0,520H1000V1400H0z', '#D69A62'),
    fill('M500,520H1000V1400H500z', floor),
    beam(40),
    beam(960),
    cel(ellipse(500, 158, 90), '#FFF6E3'),
    cel(SKY, '#9BDcF7', { inside: seen }),
  );
const sky = stack(
  fill('M500,0H700V400H500z', '#2C3274'),
  prop('sun-with-face', 100, { x: 464, y: 154 }),
  fill('M500,0H700V400H500z', '#2C3274'),
  prop('last-quarter-moon-face', 84, { x: 538, y: 158 }),
  line('M500,60V260', '#FFF6E3', 10),
);
const table = (x: number, colour: string, dark: string) =>
  stack(
    cel(roundRect(x - 54, 520, 108, 176, 6), colour, {
      inside: stack(fill(roundRect(x - 42, 546, 84, 56, 4), dark), fill(roundRect(x - 42, 616, 84, 60, 4), dark)),
    }),
    cel(roundRect(x - 64, 506, 128, 20, 6), colour),
  );
const foot = (x: number, colour: string, toes?: string) =>
  stack(
    cel(ellipse(x, 636, 21, 27), colour),
    toes && [-13, -4, 5, 14].map((dx, i) => cel(ellipse(x + dx, 612 + (i % 3) * 2, 6), toes, { line: 3 })),
  );
const headboard = (day: string, night: string) =>
  halves('M266,640V400Q266,340 330,340H670Q734,340 734,400V640z', day, night);
/** The lower end of the bed, seen from where the feet stick out. */
const quiltEnd = stack(
  halves('M252,700V600H748V700z', '#8A5A3C', '#5B3F52', fill('M276,664H724V800H276z', '#33233F')),
  halves(
    'M262,556Q300,536 380,548T500,546T620,548T738,556L756,644Q690,664 620,650T500,652T380,650T244,644z',
    '#7CB7E8',
    '#4C5BAE',
    stack(dots('#FFFFFF55'), line('M256,574Q300,556 380,566T500,564T620,566T744,574', '#FFFFFF', 9)),
  ),
  foot(334, '#FBCBA6', '#FBCBA6'),
  foot(386, '#FBCBA6', '#FBCBA6'),
  foot(614, '#E8455E'),
  foot(666, '#E8455E'),
  cel(ellipse(674, 616, 8), '#FBCBA6', { line: 3 }),
);
const soles = stack(
  [-26, 26].map((x) => cel(ellipse(x, 0, 25, 32), '#6E6A8C', { inside: fill(ellipse(x, 3, 13, 18), '#8F8BB0') })),
);
const rack = stack(line('M-60,-14V-64M56,-14V-150', '#8A5A3C', 6), rod('M-92,-10H92', '#E8B57A', 8, { line: 4 }));
/** A rail with pegs and an empty hanger, so that one sees what it is for. */
const pegs = stack(
  rod('M-44,-30H44', '#E8B57A', 13, { line: 4 }),
  line('M-38,-36V-56M38,-36V-56', '#8A5A3C', 7),
  [-30, 30].map((x) => cel(roundRect(x - 6, -38, 12, 28, 4), C.red, { line: 3 })),
  line('M0,-24V-8L-40,24H40L0,-8', '#3D2436', 15),
  line('M0,-24V-8L-40,24H40L0,-8', '#4FA8E0', 8),
);
const washing = stack(rack, at(prop('t-shirt', 76, { tint: '#FFFFFF' }), -50, 38), at(prop('socks', 60), 42, 26));
/** The case is solved: all threads lead from a folded quilt to one face, and make a heart. */
const solved = stack(
  pinBoard({ width: 206, height: 156 }),
  at(
    photo(
      stack(
        fill('M-30,-34H30V34H-30z', '#FFF1DC'),
        cel(roundRect(-26, -12, 52, 32, 5), '#7CB7E8', { line: 4 }),
        line('M-24,-1H24M-24,9H24', '#3D6FA8', 3),
      ),
      { width: 80, height: 88, turn: -8 },
    ),
    -56,
    -14,
  ),
  at(photo(at(head(LOOKS.thief), 0, 4, { scale: 0.36 }), { width: 80, height: 88, turn: 8 }), 50, -14),
  line('M0,64C-96,22 -92,-26 -56,-34Q-16,-40 0,-8Q16,-40 56,-34C92,-26 96,22 0,64z', C.red, 6),
);
/** Folded so exactly that it gives him away. */
const folded = stack(
  cel('M-150,-92L-116,-134H116L150,-92z', '#A9D3F2'),
  cel(roundRect(-150, -96, 300, 96, 14), '#7CB7E8', {
    inside: stack(
      fill(
        [-110, -55, 0, 55, 110]
          .flatMap((x) => [ellipse(x, -80, 8), ellipse(x + 27, -48, 8), ellipse(x, -16, 8)])
          .join(''),
        '#FFFFFF88',
      ),
      line('M-160,-64H160M-160,-32H160', '#3D6FA8', 5),
    ),
  }),
);
const noon = stack(
  attic('#FBE0AE', '#D69A62', prop('sun-with-face', 118, { x: 500, y: 158 })),
  at(washing, 292, 236),
  at(solved, 698, 184, { scale: 0.94 }),
  cel('M266,560V350Q266,290 330,290H670Q734,290 734,350V560z', '#B5763F'),
  cel('M262,480H738L752,560H248z', '#FFFFFF'),
  cel('M248,560H752V650H248z', '#8A5A3C'),
  cel(roundRect(260, 580, 150, 46, 6), '#FFF6E3'),
  at(words('中午还空着', 26, { colour: '#D8303F' }), 335, 604),
  at(folded, 414, 530),
  at(prop('sparkles', 54), 276, 420),
);
/** Whom his nightcap tells from his neighbour. */
const SLEEPER = { wears: ['nightcap', 'moustache'] } satisfies PersonOptions;
const wool = stack(
  line('M-56,-26L0,52L54,-20L-40,-30', C.red, 5),
  [
    [-56, -26],
    [0, 52],
    [54, -20],
  ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 6), C.red, { line: 3 })),
);
/** One would think that somebody knits. */
const suspect = stack(
  prop('yarn', 78, { tint: '#E8455E' }),
  [
    [-18, -20],
    [16, -24],
    [22, 8],
    [-10, 14],
  ].map(([x = 0, y = 0]) =>
    stack(line(path`M${x},${y}l8,-16`, '#3D2436', 5), cel(ellipse(x + 10, y - 20, 8), C.yellow, { line: 3.5 })),
  ),
);
const curtain = stack(
  cel('M-78,-74H78V66Q58,78 39,66T0,66T-39,66T-78,66z', '#4A4F86', {
    inside: line('M-39,-70V64M0,-70V64M39,-70V64', '#353A6B', 5),
  }),
  rod('M-90,-78H90', '#E8B57A', 7, { line: 4 }),
);
const cloth = (colour: string) =>
  cel('M-34,-36H34V36Q17,44 0,36T-34,36z', colour, { inside: line('M-34,20H34', '#FFFFFF', 5) });
/** It rings when the moon is out. */
const nightBell = stack(
  prop('alarm-clock', 76),
  cel(ellipse(0, 3, 22), '#2C3274', { line: 4 }),
  prop('last-quarter-moon-face', 32, { y: 3 }),
);
/** Slack, with its string open: nothing has ever been in it. */
const sack = stack(
  cel('M-20,-22Q-56,14 -40,40Q0,56 40,40Q56,14 20,-22z', '#E0CFA8', {
    inside: line('M-16,-10Q-24,16 -18,34M14,-8Q22,14 18,32', '#B89A6A', 5),
  }),
  cel('M-20,-22L-32,-46Q-12,-38 0,-46Q14,-38 32,-46L20,-22z', '#E0CFA8'),
  line('M-22,-22H22M20,-22Q40,-16 34,2', '#8A5A3C', 7),
);
/** Wide lapels, two rows of buttons, a belt: everybody knows what he is. */
const lapels = stack(
  cel('M-34,-64L-12,4L0,-24L12,4L34,-64L16,-72H-16z', '#E8B474', { line: 4 }),
  [-14, 14].flatMap((x) => [16, 34].map((y) => cel(ellipse(x, y, 4.5), '#5A3A2C', { line: 2 }))),
);
const trench = stack(
  cel('M-34,-68L-62,-56L-84,26L-56,36L-50,8L-58,86Q0,96 58,86L50,8L56,36L84,26L62,-56L34,-68z', '#C98A4E', {
    inside: stack(line('M0,0V100', '#8A5A3C', 5), line('M-70,50H70', '#8A5A3C', 13)),
  }),
  lapels,
  line(roundRect(-11, 40, 22, 20, 3), C.yellow, 5),
);
/** Somebody lost it at work, and somebody else keeps it as evidence. */
const evidence = stack(
  prop('flashlight', 72, { y: -8, turn: -20 }),
  cel('M0,40L10,4H42L52,40z', C.yellow, { line: 4 }),
  at(words('7', 28), 26, 23),
);
/** What looks like the other one's, and shows whose it is: a thread in the lens, a word on the box, traces on the cloth. */
const lens = stack(
  prop('magnifying-glass-tilted-left', 88),
  // Seen through it: a needle with its thread.
  line('M-26,6L6,-26', '#3D2436', 8),
  line('M-26,6L6,-26', '#DDE4F2', 4),
  line('M4,-24Q22,-30 14,-10T2,8', C.red, 4),
);
const returns = stack(
  prop('notebook-with-decorative-cover', 74),
  cel(ellipse(4, 0, 21), '#FFF6E3', { line: 4 }),
  at(words('还', 28, { colour: C.red }), 4, 0),
);
const sewing = stack(
  cel(roundRect(-38, -14, 76, 44, 8), '#D8405A'),
  prop('thread', 36, { x: -10, y: -22 }),
  prop('sewing-needle', 34, { x: 20, y: -20 }),
  at(words('线索', 26, { colour: '#FFFFFF' }), 0, 8),
);

export default pictures('f22991', {
  bg: ownScene(
    attic('#3F4488', '#5E4668', sky),
    table(206, '#C98A4E', '#A86C38'),
    table(794, '#7A5570', '#5C3D58'),
    headboard('#B5763F', '#6B4560'),
    halves(roundRect(320, 420, 360, 120, 40), '#FFFFFF', '#A9AEDC'),
  ),
  quilt: quiltEnd,
  sunbeam: fill('M440,200L496,232L476,600L276,600z', '#FFF08A', { opacity: 0.5 }),
  dim: fill('M0,0H500V780H0z', '#3F4488', { opacity: 0.42 }),
  cat: stillCat('lie', { mood: 'smug' }),
  noon: ownScreen(at(noon, -125, 452, { scale: 1.25 })),
  found: creature(
    '段安',
    stack(
      at(person({ ...LOOKS.thief, mood: 'shy', look: 1, armsDo: [undefined, { to: [64, 150] }] }), -124, 0),
      at(
        person({
          ...LOOKS.duanAn,
          ...SLEEPER,
          outfit: 'coat',
          bears: { chest: at(lapels, 0, 14) },
          mood: 'cry',
          tilt: -4,
          look: -1,
          armsDo: [{ to: [-168, 236] }, { to: [-96, 170] }],
        }),
        82,
        0,
      ),
    ),
  ),
  ...dressUp(
    'shou',
    'thief',
    { mood: 'shock', look: 1, tilt: 9, armsDo: [{ to: [-94, 214] }, { to: [34, 206] }], beams: 'shy' },
    {
      // As soon as it is dark.
      asleep: { mood: 'sleep' },
      12: ['rightHand', nightBell],
      17: ['leftHand', stack(cel('M-22,-4Q-34,50 0,52Q34,50 22,-4z', '#E0CFA8'), line('M-20,-4H20', '#8A5A3C', 6))],
    },
  ),
  ...dressUp(
    'an',
    'duanAn',
    {
      ...SLEEPER,
      outfit: 'pyjamas',
      mood: 'sleep',
      tilt: -6,
      armsDo: [{ to: [-94, 214] }, { to: [94, 214] }],
      beams: 'smug',
    },
    {
      36: ['leftHand', sewing],
      38: { outfit: 'coat', colour: '#C98A4E' },
      40: ['neck', at(whistle(38), 0, 34)],
    },
  ),
  13: prop('t-shirt', 76, { tint: '#FFFFFF' }),
  14: prop('socks', 60),
  15: row([slipper(46, '#6E6A8C'), slipper(46, '#6E6A8C')], 4),
  soles,
  16: pegs,
  rack,
  // Their cards tempt to give them to the other one; their backs know better.
  12: prop('alarm-clock', 76),
  18: prop('magnifying-glass-tilted-left', 80),
  19: prop('notebook-with-decorative-cover', 74),
  33: prop('yarn', 78, { tint: '#E8455E' }),
  36: stack(
    cel(roundRect(-38, -14, 76, 44, 8), '#D8405A', { inside: line('M-40,2H40', '#FFFFFF', 5) }),
    prop('thread', 36, { x: -10, y: -22 }),
    prop('sewing-needle', 34, { x: 20, y: -20 }),
  ),
  39: cloth('#8FD0E8'),
  41: prop('flashlight', 76, { turn: -20 }),
  back12: nightBell,
  // The moon is for who is awake by night, the sun for who is awake by day: each goes to the other half of the bed.
  back15: stack(
    row([slipper(60, '#6E6A8C'), slipper(60, '#6E6A8C')], 6),
    [-33, 33].map((x) => prop('last-quarter-moon-face', 34, { x, y: 2 })),
  ),
  back40: stack(whistle(84), prop('sun-with-face', 44, { x: 8, y: 6 })),
  back18: lens,
  back19: returns,
  back33: suspect,
  back35: stack(cel(roundRect(-34, -34, 68, 68, 8), '#E4F3FA'), slipper(46)),
  back36: sewing,
  back39: stack(cloth('#8FD0E8'), prop('footprints', 52, { y: -4 })),
  back41: evidence,
  20: curtain,
  21: cloth('#F5A6B8'),
  wool33: wool,
  34: photo(prop('footprints', 40), { width: 56, height: 64, turn: -6 }),
  35: slipper(56),
  37: pinBoard({ width: 190, height: 150 }),
  17: sack,
  38: trench,
  42: stack(note([], { width: 56, height: 66 }), prop('cat-face', 38)),
  banner: card.halves(
    [C.orange, [prop('sun-with-face', 84), 48, 46]],
    ['#2F3F86', [prop('last-quarter-moon-face', 78), 256, 46]],
    0,
    [
      stack(
        at(cast('thief', { mood: 'sleep' }), -100, 190),
        at(cast('duanAn', { ...SLEEPER, mood: 'sleep', outfit: 'pyjamas' }), 100, 190),
        at(quiltEnd, -500, -530),
      ),
      151,
      120,
      { scale: 0.52 },
    ],
  ),
});
