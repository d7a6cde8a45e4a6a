/** A green river on a cold morning, cut open like an aquarium, and what lives below it: tidy, shy, and with one cold foot. */
import {
  at,
  C,
  card,
  cast,
  cel,
  cloud,
  creature,
  type Drawing,
  ellipse,
  fill,
  gradient,
  hotWaterBottle,
  INK,
  inBed,
  LOOKS,
  line,
  live,
  note,
  ownScene,
  path,
  pictures,
  plaque,
  prop,
  reeds,
  rod,
  roundRect,
  shopSign,
  slipper,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Used by limb, foot and monster alike, so that parts drawn separately join into one body.
 */
const SKIN = '#4FA88A';
/**
 * Turns the arguments of slipper round, so that the size can be left out.
 */
const slip = (colour: string, size = 70) => slipper(size, colour);
/**
 * Boxes and shelves pick from this by index, so the order is visible: box1 is blue, and so is the
 * lowest box on the trolley. Shelves counts with a fixed 6, which has to match the length.
 */
const COLOURS = [C.pink, C.blue, C.orange, C.purple, C.yellow, C.red];
/**
 * Ink 12 wider than the skin leaves a rim of 6 on both sides. The ends are open, so a limb is best
 * drawn before the body that hides its root, as the arms of bride are.
 */
const limb = (d: string, width: number) => stack(line(d, INK, width + 12), line(d, SKIN, width));
/** Its only foot, a left one, held out to us with all toes spread. */
const foot = stack(
  [
    [-58, -66, 25, 32, -22],
    [-18, -92, 17, 25, -6],
    [18, -90, 16, 23, 8],
    [50, -74, 15, 21, 24],
    [74, -48, 13, 18, 40],
  ].map(([x = 0, y = 0, rx, ry, turn]) => at(cel(ellipse(0, 0, rx ?? 0, ry), SKIN), x, y, { turn })),
  cel('M-74,-30Q-66,-72 0,-72Q76,-66 72,-12Q66,26 48,50Q34,84 -4,84Q-44,82 -48,44Q-52,10 -74,-30z', SKIN, {
    inside: fill(ellipse(-2, -32, 50, 24) + ellipse(0, 46, 28, 24), '#A8E0B8'),
  }),
);
/** A slipper from above, for a left foot. */
const leftOne = stack(
  cel('M-26,72Q-38,40 -32,4Q-54,-58 -14,-82Q34,-100 40,-44Q40,-6 24,18Q32,58 14,76Q-10,90 -26,72z', '#FFD3E2'),
  cel('M-33,0Q-54,-58 -14,-82Q34,-100 40,-44Q40,-20 32,4Q0,-14 -33,0z', C.pink),
  at(words('左', 40, { colour: '#FFFFFF' }), -2, -44),
);
/** His own left one before his feet, toes to us; the right one is its mirror image. */
const sole = stack(
  cel('M-22,-44Q-32,-26 -26,-4Q-50,16 -34,40Q-4,58 24,34Q36,14 24,-6Q26,-26 20,-44Q0,-56 -22,-44z', '#BFE3FF'),
  cel('M-26,-6Q-50,16 -34,40Q-4,58 24,34Q36,14 24,-6Q0,-18 -26,-6z', C.blue),
);
/** `deep`: its lower half is further down than one sees. */
const monster = (more: Drawing[] = [], deep = false) =>
  stack(
    cel(
      path`M-130,0Q-160,-150 -90,-230Q0,-310 90,-230Q160,-150 130,0${deep ? 'L112,120H-112z' : 'Q110,44 0,44Q-110,44 -130,0z'}`,
      SKIN,
      {
        inside: stack(
          fill(ellipse(0, -62, 78, 62), '#A8E0B8'),
          [-90, -60, 70, 96].map((x, i) => fill(ellipse(x, -150 - (i % 2) * 50, 12), '#3A8A70')),
        ),
      },
    ),
    [-44, 44].map((x) => stack(cel(ellipse(x, -200, 30), '#FFFFFF'), fill(ellipse(x - 7, -208, 12), INK))),
    cel('M-58,-152Q0,-122 58,-152Q54,-98 0,-96Q-54,-98 -58,-152z', '#8A2A4A'),
    [-33, -11, 11, 33].map((x) => cel(roundRect(x - 10, -146 + Math.abs(x) * -0.1, 20, 25, 5), '#FFFFFF', { line: 3 })),
    line('M-44,-136Q0,-120 44,-136', '#8FA3C4', 6),
    more,
  );
/** It sits on the bank like a bride, and holds out the one foot it has. */
const bride = stack(
  [-1, 1].map((side) => limb(path`M${side * 104},-110Q${side * 176},-96 ${side * 116},-166`, 30)),
  monster(),
  [-1, 1].map((side) => fill(ellipse(side * 84, -160, 18, 11), '#FF9AB8', { opacity: 0.85 })),
  // It stretches out its leg from under its belly.
  limb('M96,18Q84,84 14,88', 46),
  at(foot, -14, 48, { scale: 0.84 }),
);
/**
 * Five teeth 24 wide at steps of 24 stand shoulder to shoulder. The wire is drawn between teeth
 * and brackets, and the brackets repeat the same x values so that each sits in the middle of its
 * tooth.
 */
const teeth = stack(
  [-48, -24, 0, 24, 48].map((x) => cel(roundRect(x - 12, -26, 24, 44, 6), '#FFFFFF', { line: 4 })),
  line('M-62,-4H62', '#8FA3C4', 7),
  [-48, -24, 0, 24, 48].map((x) => cel(roundRect(x - 5, -9, 10, 10, 2), '#C9D3E2', { line: 2 })),
);
/**
 * The post comes first and starts at y 20, behind the board that ends at 24, so no gap shows. The
 * width of 140 keeps the large line inside the board of 160; its wide spaces are part of the text.
 */
const notice = stack(
  line('M0,20V116', '#8A5236', 14),
  cel(roundRect(-80, -66, 160, 90, 8), '#FFE08A'),
  at(words('核　辐　勿扔', 28, { colour: INK, width: 140 }), 0, -28),
  at(words('柿子巷宣', 16, { colour: '#8A5236' }), 0, 4),
);

/**
 * Stands on its own y 0, so scaling leaves the foot of the house at 322 whatever the size. Bank
 * passes x 0 and moves the result itself, which puts the foot there at 322 - 24 = 298.
 */
const house = (x: number, size: number) =>
  at(
    stack(
      cel('M-70,0V-70H70V0z', '#E9DCE6', { line: 5 }),
      cel('M-98,-62Q-60,-84 -50,-118H50Q60,-84 98,-62z', '#6C79B0', { line: 5 }),
      cel(roundRect(-18, -46, 36, 46, 3), '#B5563F', { line: 4 }),
      [-46, 46].map((w) => cel(roundRect(w - 11, -44, 22, 22, 3), '#FFE08A', { line: 4 })),
    ),
    x,
    322,
    { scale: size },
  );
/**
 * Moves the water and its bright edge together. The top of veil is written out as 392 and has to
 * be changed by hand with it.
 */
const SURFACE = 392;
/**
 * One curve and 13 repeats of 52 make 14 waves, from 300 to 1028 and so past the right edge. The
 * short form t mirrors the last bend, which makes crests and troughs take turns. The slanted left
 * side is never seen, because river paints the bank over it.
 */
const water = path`M300,${SURFACE}q26,-12 52,0${'t52,0'.repeat(13)}V790H200z`;
/** The river from the side: two banks, and between them everything that it hides. */
const river = () =>
  ownScene(
    fill(path`M0,0H1000V420H0z`, gradient(['#8FB4EA', '#C9D3F2', '#FFE3C9'])),
    fill('M0,340Q180,240 380,320T760,300T1000,330V420H0z', '#A9BFA8'),
    house(250, 0.8),
    house(560, 0.9),
    fill(water, gradient(['#8FEBD0', '#3FB0A6', '#1F6578'])),
    fill('M220,790Q300,690 480,712T820,706T1020,716V790z', '#8B7A52'),
    [330, 410, 640, 720].map((x, i) =>
      cel(ellipse(x, 716 + (i % 2) * 14, 24 + (i % 3) * 6, 14), '#A8A48E', { line: 4 }),
    ),
    cel('M-20,372H380Q416,376 396,430Q330,540 300,640Q286,720 230,800H-20z', '#B98352', {
      inside: stack(
        fill('M-20,360H430V400Q380,420 330,402Q270,424 210,404Q140,424 80,404Q30,418 -20,404z', '#8CCB5E'),
        [
          [210, 480],
          [290, 520],
          [190, 610],
          [250, 680],
        ].map(([x = 0, y = 0]) => fill(ellipse(x, y, 20, 11), '#96663C')),
      ),
    }),
    cel('M1020,372H700Q672,378 690,430Q760,560 772,660Q790,740 830,800H1020z', '#B98352', {
      inside: fill('M1020,360H660V404Q720,420 770,402Q830,424 890,404Q950,420 1020,404z', '#8CCB5E'),
    }),
    line(path`M404,${SURFACE}q26,-12 52,0t52,0t52,0t52,0t52,0t26,0`, '#F0FFC9', 9),
  );
/**
 * Thin water to lay over whatever is in the river, in the middle colour of the water itself. Its
 * right side repeats the curve of the right bank, so a changed bank needs a changed veil.
 */
const veil = fill('M400,392H690Q760,560 772,660L800,790H240L300,640Q330,540 396,430z', '#3FB0A6', { opacity: 0.3 });
/** The bank at its widest: everybody has come to the fitting. */
const bank = ownScene(
  fill(path`M0,0H1000V420H0z`, gradient(['#8FB4EA', '#C9D3F2', '#FFE3C9'])),
  fill('M0,300Q180,200 380,280T760,260T1000,290V420H0z', '#A9BFA8'),
  at(cloud(), 250, 110, { scale: 1.1 }),
  at(cloud(), 690, 70, { scale: 1.4 }),
  at(house(0, 1.3), 570, -24),
  fill('M0,370H1000V560H0z', gradient(['#8FEBD0', '#3FB0A6'])),
  line('M230,404q20,-10 40,0t40,0M600,396q20,-10 40,0t40,0M780,430q20,-10 40,0t40,0M690,470q20,-10 40,0', '#E4FFF4', 6),
  cel('M-20,410Q200,400 420,450T760,520T1020,520V800H-20z', '#8CCB5E', { line: 6 }),
  line('M240,600l6,-16l6,16M560,750l6,-16l6,16M760,746l6,-16l6,16M420,520l6,-14l6,14', '#5FA342', 5),
  fill(ellipse(652, 650, 196, 34), '#5FC4C8', { opacity: 0.8 }),
);
/**
 * Placed in the coordinates of the whole river picture, not around the origin like foam. The
 * highest bubble sits at 420, still below the surface at 392.
 */
const breath = stack(
  [
    [430, 470, 9],
    [446, 430, 6],
    [660, 500, 10],
    [676, 450, 7],
    [668, 420, 5],
  ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), '#E4FFC4', { line: 3 })),
);
/**
 * Height and size change in different rhythms, by two and by three, so four bubbles suffice to
 * look uneven: the radii are 13, 11, 9 and 13.
 */
const foam = stack(
  fill(ellipse(0, 4, 66, 13), '#E4FFB0'),
  [-44, -16, 14, 42].map((x, i) => cel(ellipse(x, -2 - (i % 2) * 6, 13 - (i % 3) * 2), '#C9F57E', { line: 4 })),
);

/** Left slippers only, by size. */
const shelves = stack(
  [0, 1, 2].map((row) =>
    at(
      stack(
        cel(roundRect(-190, 0, 380, 16, 5), '#C98A4E', { line: 4 }),
        Array.from({ length: 6 - row * 2 }, (_, i) => {
          // The rows hold 6, 4 and 2 slippers on boards of equal length, so the steps are 63, 95
          // and 190 while the size grows from 52 to 80 and 108.
          const step = 380 / (6 - row * 2);
          // The added half puts a slipper in the middle of its step; the two on the lowest board
          // stand at -95 and 95. Larger ones are lifted further, by 12, 18 and 24, to stand on the
          // board and not in it. The colour index starts two further on with each row, and the
          // fallback is there for the type, as the remainder stays below 6.
          return at(slip(COLOURS[(i + row * 2) % 6] ?? C.pink, 52 + row * 28), -190 + step * (i + 0.5), -12 - row * 6);
        }),
        at(plaque(['36码', '48码', '99码'][row] ?? '', 17, { width: 68, colour: '#FFF6E3', line: 3 }), -150, 9),
      ),
      0,
      row * 92 - 92,
    ),
  ),
);
/**
 * The common backdrop of scene1, fight and wait. What is passed in is drawn last, over the sign
 * and the light. That light falls from the hole at x 700 and widens to 560 to 840 on the floor,
 * which is where the monster sits in both endings.
 */
const den = (...more: Drawing[]) =>
  ownScene(
    fill(path`M0,0H1000V780H0z`, gradient(['#4F5C7E', '#6D7F9A'])),
    [
      [120, 120, 110],
      [470, 90, 130],
      [860, 210, 120],
      [620, 400, 120],
      [200, 430, 100],
    ].map(([x = 0, y = 0, r0 = 0]) => fill(ellipse(x, y, r0, r0 * 0.6), '#7C8FAA', { opacity: 0.4 })),
    cel(
      'M-20,-20H1020V40Q960,110 930,44Q880,30 850,76Q820,30 760,44H640Q600,90 570,42Q500,30 470,70Q440,34 380,40Q330,100 300,40Q240,30 200,66Q160,24 90,44Q50,130 20,50L-20,60z',
      '#3F4A68',
    ),
    fill(path`M0,500H1000V780H0z`, '#8B93A6'),
    line('M0,500H1000', INK, 6),
    line('M60,590h90M300,740h120M620,600h70M820,730h110M160,680h50', '#757E94', 7),
    fill('M640,110L560,640H840L760,110z', '#FFF6C8', { opacity: 0.38 }),
    cel(ellipse(700, 104, 82, 30), '#2F3854'),
    fill(ellipse(700, 108, 64, 21), '#E4F8FF'),
    at(shopSign('左脚专卖', { width: 190, colour: '#3A8A70' }), 496, 410),
    ...more,
  );
/**
 * The hanger is drawn before the cloth, so only its hook and shoulders show. Of the three buttons
 * the middle one is larger and pink, plainly not the one that belonged there.
 */
const coat = stack(
  line('M0,-92q16,-18 0,-26q-14,0 -12,12M-46,-56L0,-88L46,-56', '#7A5236', 8),
  cel('M-20,-70L-58,-50L-84,40L-54,50L-44,10V84H44V10L54,50L84,40L58,-50L20,-70L0,-44z', '#C98A4E', {
    inside: line('M0,-44V84M-20,-70L-8,-20L0,-30L8,-20L20,-70', '#8E5A2E', 5),
  }),
  [0, 28, 56].map((y, i) => cel(ellipse(12, y, i === 1 ? 11 : 7), i === 1 ? C.pink : '#6B4226', { line: 3 })),
);
/**
 * Upper and lower edge are mirror images about y 0. Change a point on one side and its partner
 * needs the same change, or the knob at the left end and the wide right end go crooked.
 */
const horn = stack(
  cel(
    'M-70,-8Q-84,-20 -70,-26Q-56,-30 -54,-14H30Q70,-22 80,0Q70,22 30,14H-54Q-56,30 -70,26Q-84,20 -70,8Q-62,0 -70,-8z',
    '#FFF6E3',
  ),
  line('M36,0H66', '#D9C3A0', 6),
);
/**
 * The legs start at y 20, inside the board that is drawn over them. The upper edge of the board is
 * y 0, so whoever sits on it can be placed by that line.
 */
const seat = stack(
  rod('M-62,20L-76,84M62,20L76,84', '#8A5236', 10, { line: 5 }),
  cel(roundRect(-104, 0, 208, 30, 14), C.red),
);
/**
 * Stands on y 0 and is 62 high with its lid, and 62 is also the step by which trolley stacks: the
 * bases lie at -38, -100 and -162. A higher box needs a larger step there. The trolley asks for
 * boxes 1 to 3, the same numbers as the loose ones, so colours agree.
 */
const shoebox = (i = 0) =>
  stack(
    cel(roundRect(-54, -52, 108, 52, 4), COLOURS[i] ?? C.blue),
    cel(roundRect(-60, -62, 120, 20, 5), '#FFF6E3', { line: 4 }),
    at(words('左', 28, { colour: '#FFFFFF' }), 0, -20),
  );
/** Boxes are stacked on a trolley, which then rolls to the light. */
const trolley = (count: number) =>
  stack(
    rod('M-74,-26V-140h-22', '#C9D0E2', 7),
    Array.from({ length: count }, (_, i) => at(shoebox(i + 1), i % 2 ? 5 : -4, -38 - i * 62)),
    [-50, 50].map((x) => cel(ellipse(x, -10, 15), '#4A3F5C', { line: 4 })),
    cel(roundRect(-82, -40, 164, 20, 6), '#8A8FB5'),
  );
/**
 * Where the two bends meet, at 30, 10, the control points on either side lie almost in one line
 * with it; that keeps the join smooth.
 */
const tail = limb('M-70,20Q-10,60 30,10Q60,-30 80,-20', 30);
/**
 * Barefoot and on one leg: undefined leaves the first leg alone, and the second foot is drawn up.
 * Spread first into both neighbours, before and after, so that only mood and arms differ. The
 * const assertion keeps the two entries of legsDo a pair.
 */
const hop = { shoes: 'bare', legsDo: [undefined, { to: [34, 74] }] } as const;

/**
 * The bg keys belong to the scenes of the same name in index.ts. Order inside a stack decides what
 * hides what: rises has its arm behind the body, while guaiwu2 has the leg in front and the
 * slipper over its end. Lurks uses the deep body, whose sides run straight down instead of
 * closing. The other slipper is bait flipped, so both stay the same pair, and pile0 to pile3
 * differ in nothing but the number of boxes.
 */
export default pictures('f22390', {
  bgscene0: river(),
  bgout: bank,
  bgscene1: den(),
  bgfight: den(
    at(shelves, 360, 230),
    at(monster(), 670, 690),
    at(inBed({ ...LOOKS.duanAn, mood: 'shock' }), 370, 720),
    at(limb('M570,600Q520,560 470,610', 34), 0, 0),
  ),
  bgwait: den(
    at(shelves, 360, 230),
    at(monster([at(words('3号窗', 34, { colour: '#FFFFFF', ink: INK, line: 6 }), 0, -56)]), 660, 700),
    at(
      cast('duanAn', {
        pose: 'stand',
        mood: 'sad',
        look: 1,
        armsDo: [undefined, { to: [116, 196] }],
        holds: [undefined, at(note(['303号'], { width: 110, height: 74 }), 0, -44)],
      }),
      380,
      716,
      { scale: 0.84 },
    ),
  ),
  veil,
  breath,
  rightA: slip(C.purple, 42),
  rightB: slip(C.yellow, 42),
  righty: slip(C.orange, 60),
  duan: live('duanAn', {
    mood: 'doubt',
    look: 1,
    leans: 12,
    armsDo: ['hips', { to: [120, 170] }],
    holds: [undefined, prop('magnifying-glass-tilted-right', 110, { x: 30, y: -30 })],
  }),
  auntie: live('landlady', { ...hop, mood: 'angry', armsDo: ['up', 'up'] }),
  uncle: live('grandpa', { ...hop, mood: 'scared', armsDo: ['shrug', 'shrug'] }),
  auntie2: live('landlady', { ...hop, mood: 'happy', armsDo: ['up', 'up'] }),
  uncle2: live('grandpa', { ...hop, mood: 'laugh', armsDo: ['shrug', 'shrug'] }),
  lurks: creature('水怪', monster([], true)),
  rises: creature('水怪', stack(limb('M110,-90Q190,-120 176,-200', 34), monster())),
  duan2: live('duanAn', { mood: 'scared', pose: 'think', shoes: 'bare' }),
  climbs: live('duanAn', { mood: 'scared', pose: 'up' }),
  guaiwu2: creature('水怪', stack(monster(), limb('M0,-10V56', 34), at(slip(C.pink, 120), 14, 66))),
  seat,
  bottle: hotWaterBottle(80),
  bait: sole,
  otherBait: at(sole, 0, 0, { flip: true }),
  box1: shoebox(1),
  box2: shoebox(2),
  box3: shoebox(3),
  pile0: trolley(0),
  pile1: trolley(1),
  pile2: trolley(2),
  pile3: trolley(3),
  exit: stack(fill(ellipse(0, 0, 80, 30), '#FFFFFF', { opacity: 0.7 }), prop('up-arrow', 46)),
  bride: creature('水怪', bride),
  saved: live('duanAn', {
    pose: 'propose',
    side: 'right',
    mood: 'happy',
    armsDo: [undefined, { to: [96, 116] }],
    holds: [undefined, stack(at(leftOne, 34, -22, { turn: -4 }), at(leftOne, 112, -18, { turn: 4 }))],
  }),
  29: foam,
  30: notice,
  31: horn,
  32: at(monster(), 0, 100, { scale: 0.36 }),
  33: stack(cel(ellipse(0, 0, 120, 40), '#2A1F3A'), fill(ellipse(0, 6, 90, 26), '#140F20')),
  34: teeth,
  35: at(coat, 0, 0, { scale: 0.8 }),
  36: tail,
  37: reeds(4, 130),
  38: shelves,
  banner: card.plain(
    '#5FB3C9',
    [monster(), 150, 190, { scale: 0.62 }],
    [slip(C.pink, 104), 146, 34, { turn: -8 }],
    [fill('M-10,152q20,-16 41,0t41,0t41,0t41,0t41,0t41,0t41,0t41,0V200H-10z', '#2F7F9E'), 0, 0],
  ),
});
