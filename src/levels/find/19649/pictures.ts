/** The hen house on a snowy night, its front open to us. The fox has come with all he owns on a sledge; the hen sits on her eggs and has a look at it. */
import {
  at,
  C,
  cel,
  chick,
  creature,
  ellipse,
  featherDuster,
  fill,
  glow,
  gradient,
  guest,
  halfHidden,
  head,
  hotWaterBottle,
  INK,
  line,
  ownScene,
  path,
  pictures,
  pillow,
  plaque,
  polygon,
  poster,
  prop,
  put,
  repaired,
  rod,
  roundRect,
  specks,
  stack,
  suitcase,
  words,
} from '../../../../kit/index.ts';

const WOOD = '#B9734A';
/**
 * Only nightSky fills with this colour. It makes the hole and the door look like gaps that show
 * the night outside, although both are painted on top of the lit wall.
 */
const NIGHT = '#2C3B7C';
const SNOW = '#F4F8FF';
/**
 * The outline runs from y -60 to y 50, which is 110 units, so dividing by 110 makes size the drawn
 * height: egg(88) is scaled by 0.8 and egg(44) by 0.4.
 */
const egg = (size: number, turn = 0) =>
  at(cel('M0,-60C30,-60 46,-14 46,10C46,38 26,50 0,50C-26,50 -46,38 -46,10C-46,-14 -30,-60 0,-60z', '#FFF4E0'), 0, 0, {
    scale: size / 110,
    turn,
  });
/**
 * Width is half of the real width, since the outline goes from -width to width: straw(176, 70) is
 * 352 across. The origin lies close to the rim, with the corners 0.4 of the height above it and
 * the bottom a full height below, so eggs can be placed at small negative y.
 */
const straw = (width: number, height: number, colour = '#F2CB6C') =>
  cel(
    path`M${-width},${-height * 0.4}Q0,${height * 0.2} ${width},${-height * 0.4}Q${width * 0.9},${height} 0,${height}Q${-width * 0.9},${height} ${-width},${-height * 0.4}z`,
    colour,
    {
      inside: line(
        Array.from({ length: Math.round(width / 9) }, (_, i) => {
          // Twice the step of 9 used for the count, because the outline spans two widths. With 176
          // there are 20 stalks, from -166 to 176.
          const x = i * 18 - width + 10;
          // The remainders scatter the stalks without chance, so the straw looks the same each
          // time: the first three start at y -6, 31 and 18. Even ones lean left, odd ones right.
          return path`M${x},${((i * 37) % 50) - 6}l${i % 2 ? 34 : -30},${14 + (i % 3) * 6}`;
        }).join(''),
        '#C9973E',
        5,
      ),
    },
  );

/**
 * Drawn in the coordinates of the whole background, not around an origin of its own, so moving the
 * hut means moving the spots in scene.ts too. Stilts and ladder come first and vanish behind the
 * body; the inset lit wall leaves a wooden frame, and roof and then snow cover its upper edge.
 */
const hut = stack(
  // On stilts, with a ladder for hens.
  rod('M540,600V716M930,600V716M735,600V706', WOOD, 20),
  rod('M452,716L536,600M496,722L570,612', '#D9A066', 8),
  rod('M470,692L514,698M492,660L536,668M514,630L556,640', '#D9A066', 7),
  cel(polygon([510, 250], [735, 100], [960, 250], [960, 606], [510, 606]), WOOD),
  fill(polygon([534, 264], [735, 128], [936, 264], [936, 586], [534, 586]), gradient(['#FFDF9A', '#F2B56A'])),
  line('M534,330H936M534,396H936M534,462H936M534,528H936', '#E2A25C', 5),
  line(polygon([534, 264], [735, 128], [936, 264], [936, 586], [534, 586]), INK, 6),
  cel('M480,262L735,86L990,262L966,300L735,138L504,300z', '#B5443C'),
  cel(
    'M474,250Q600,130 735,62Q870,130 996,250Q980,276 950,252Q920,262 890,224Q850,222 822,182Q780,172 735,124Q690,172 650,184Q616,222 580,226Q550,262 520,252Q490,276 474,250z',
    SNOW,
  ),
  rod('M735,140V196', '#8A5A3C', 4),
);
/**
 * Layers go from back to front: sky, moon, stars, then three snowy slopes that get lighter as they
 * come nearer. The warm glow must come before the hut, or it would lie over the wall instead of
 * around it.
 */
const night = ownScene(
  gradient(['#202C66', '#4B62AE']),
  put(glow(150, '#FFF3C0'), 430, 130),
  cel(ellipse(430, 130, 46), '#FFF0B0', { shade: '#F2D488' }),
  specks(70, 1000, 600, { colour: '#DCE8FF' }),
  fill('M0,470Q160,380 340,460T700,440T1000,430V780H0z', '#7C94D6'),
  fill('M0,590Q240,540 520,584T1000,570V780H0z', '#DCE8FB'),
  fill('M0,690Q300,640 620,690T1000,680V780H0z', SNOW),
  put(glow(330, '#FFC470'), 735, 400),
  hut,
);
/** All he owns, on runners. */
const sledge = stack(
  rod('M70,716H420Q456,712 452,676', '#8A5A3C', 12),
  rod('M110,712V250M390,712V250', '#C98A4E', 12),
  cel(roundRect(92, 644, 316, 18, 5), '#E0A868'),
  cel(roundRect(92, 522, 316, 16, 5), '#E0A868'),
  cel(roundRect(92, 400, 316, 16, 5), '#E0A868'),
  cel('M70,262Q250,200 430,262L416,292Q250,236 84,292z', '#5F8FD0'),
  line('M84,284Q250,230 416,284', SNOW, 8),
);
/**
 * Takes an outline centred on the origin. The star field is 200 by 300 and is moved back by half
 * of that, so it surrounds the origin and is larger than the door of 92 by 192.
 */
const nightSky = (drawing: string) =>
  cel(drawing, NIGHT, { inside: at(specks(40, 200, 300, { colour: '#FFFFFF' }), -100, -150) });

/**
 * The same look serves the fox, the mother in the closing picture, find 5 and the banner, so he
 * stays recognisable after the swap. It is spread first wherever it is used, so that a mood given
 * after it counts.
 */
const FOX = { animal: 'fox', outfit: 'coat', colour: '#5FB39A', wears: [['scarf', C.red]] } as const;
/**
 * Shared by the hen in her house and by her figure outside at the end; a change here reaches both.
 */
const HEN = { animal: 'hen', sex: 'f', outfit: 'granny', weight: 0.7 } as const;
const rentBook = stack(
  cel(roundRect(-34, -42, 68, 84, 6), '#C9405A'),
  at(words('房租', 25, { colour: '#FFFFFF' }), 0, -8),
);

/**
 * Keys are the names scene.ts places; 1 to 16 belong to the finds, and 2 and 10 are also drawn as
 * the repairs. The cloth of 10 reaches 100 up and down where the door reaches 96, so it covers the
 * opening completely. In the nest the eggs lie between two layers of straw, at y -18 and -28 by
 * turns; the hatched one keeps the same straw, so one can replace the other without a jump.
 */
export default pictures('f19649', {
  bg: night,
  sledge,
  nest: stack(
    straw(176, 70),
    [-112, -40, 36, 108].map((x, i) => at(egg(88, [-10, 6, -5, 12][i] ?? 0), x, -18 - (i % 2) * 10)),
    at(straw(176, 40, '#FFDD85'), 0, 34),
  ),
  hatched: stack(
    straw(176, 70),
    at(straw(176, 40, '#FFDD85'), 0, 34),
    [-120, 126].map((x) =>
      at(cel('M-30,0L-18,-16L-6,-2L6,-18L18,-4L30,-14Q32,20 0,22Q-30,20 -30,0z', '#FFF4E0'), x, 6),
    ),
  ),
  fox: guest('狐狸', {
    ...FOX,
    look: 1,
    mood: 'happy',
    armsDo: [undefined, 'hips'],
    holds: [at(suitcase({ width: 92, height: 104 }), 0, 96), undefined],
  }),
  hen: halfHidden(repaired('母鸡', HEN, { whole: ['hips', 'cheeks happy', 'scold angry'] }), 110),
  mother: halfHidden(
    guest('新妈妈', {
      ...FOX,
      mood: 'shock',
      armsDo: [{ to: [-96, 196] }, { to: [96, 196] }],
      holds: [at(chick({ wings: 'up', look: 1 }), 0, 4), at(chick({ wings: 'up', look: -1 }), 0, 4)],
    }),
    50,
  ),
  onHead: creature('小鸡们', chick({ shell: 'hat', wings: 'up' })),
  inShell: creature('小鸡', chick({ shell: 'seat', wings: 'up', look: -1 })),
  exile: guest('房东', { ...HEN, mood: 'shock', look: 1, armsDo: ['cheeks', 'cheeks'] }),
  rentBook,
  banner: poster(
    '#3F52A0',
    'night',
    [head({ ...FOX, mood: 'shock' }), 150, 166, { scale: 1.05 }],
    [egg(86, 8), 150, 56],
  ),
  hole: nightSky('M-44,-40L-20,-52L30,-44L48,-6L36,40L-10,48L-46,30z'),
  door: nightSky(roundRect(-46, -96, 92, 192, 8)),
  planks: stack(
    [0, 1, 2].map((i) => at(cel(roundRect(-56, -9, 112, 18, 3), '#E0A868'), 0, i * 17 - 16, { turn: i * 4 - 4 })),
    prop('hammer', 50, { x: 44, y: -20 }),
  ),
  cotton: cel(roundRect(-46, -26, 92, 52, 14), C.red, {
    inside: fill([ellipse(-24, -6, 7), ellipse(4, 8, 7), ellipse(28, -8, 7)].join(''), '#FFFFFF'),
  }),
  1: stack(cel('M-36,-30Q-52,30 -38,46H38Q52,30 36,-30z', '#D9A066'), prop('ear-of-corn', 62, { y: -34 })),
  2: stack(
    [0, 1, 2].map((i) => at(cel(roundRect(-62, i * 32 - 48, 124, 28, 3), '#E0A868'), 0, 0, { turn: i * 3 - 3 })),
  ),
  3: hotWaterBottle(84),
  4: stack(
    cel('M-62,-14H62Q54,30 0,32Q-54,30 -62,-14z', '#C98A4E'),
    rod('M-60,24Q0,52 60,24', '#E9B878', 6),
    [-42, -14, 14, 42].map((x) => at(pillow(96), x, -24, { scale: 0.34 })),
  ),
  5: stack(
    at(head({ ...FOX, mood: 'happy' }), 0, -16, { scale: 0.42 }),
    [-26, 26].map((x) => at(egg(44), x, 34)),
  ),
  6: prop('alarm-clock', 78),
  7: stack(rod('M-44,-40Q0,-30 44,-40', '#D9A066', 4), prop('socks', 76)),
  8: stack(
    prop('closed-book', 80),
    at(words('狼和羊', 18, { colour: '#FFFFFF' }), 4, -8),
    prop('red-heart', 20, { x: 4, y: 14, line: 2 }),
  ),
  9: stack(rod('M0,-54v20', '#8A5A3C', 4), prop('bell', 66)),
  10: cel('M-52,-100H52L56,100Q40,88 28,100T0,100T-28,100T-56,100z', C.red, {
    inside: fill(
      Array.from({ length: 12 }, (_, i) => ellipse((i % 3) * 32 - 32, Math.floor(i / 3) * 46 - 74, 8)).join(''),
      '#FFFFFF',
    ),
  }),
  11: at(pillow(96), 0, 0),
  12: featherDuster(120),
  13: stack(
    cel(roundRect(-56, -44, 112, 92, 10), '#8A7A9C'),
    cel(roundRect(-44, -18, 88, 52, 6), '#43304A', { inside: fill(ellipse(0, 20, 40, 18), '#FF9A3D') }),
    // He calls it a hand warmer; the dial knows better.
    at(words('180°', 18, { colour: '#FFD15C' }), 26, -31),
    at(plaque('暖手', 20, { colour: C.pink, line: 3 }), -26, -38, { turn: -6 }),
  ),
  14: stack(
    cel(roundRect(-20, -24, 40, 64, 8), '#F4F4F8'),
    cel(roundRect(-16, -44, 32, 24, 8), '#8F9CB8'),
    fill(ellipse(-7, -36, 2.5) + ellipse(0, -38, 2.5) + ellipse(7, -36, 2.5), '#3D2436'),
    at(words('香', 20), 0, -4),
    at(words('水', 20), 0, 18),
  ),
  15: stack(
    prop('orange-book', 84),
    at(words('请客', 22, { colour: '#FFFFFF' }), 4, -10),
    prop('poultry-leg', 28, { x: 4, y: 14, line: 2 }),
  ),
  16: prop('fork-and-knife', 78),
});
