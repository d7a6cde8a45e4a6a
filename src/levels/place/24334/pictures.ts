/** One grandmother opens the window, the other puts on her coat to cook. */
import {
  at,
  C,
  card,
  cel,
  clipTo,
  dressUp,
  drop,
  ellipse,
  fill,
  fridge,
  frozen,
  gradient,
  guest,
  hotWaterBottle,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  prop,
  puddle,
  rod,
  roundRect,
  shine,
  stack,
  steaming,
  wet,
  words,
} from '../../../../kit/index.ts';

/**
 * The heat marks belong to the drawing, so it glows as loose item 53 and again in the dark room.
 * The five ribs stand 22 apart, from -44 to 44.
 */
const radiator = stack(
  cel(roundRect(-66, -50, 132, 96, 10), '#F7F5FF', {
    inside: line('M-44,-54v104M-22,-54v104M0,-54v104M22,-54v104M44,-54v104', '#B9B4D6', 6),
  }),
  line('M-30,-62q-8,-10 0,-20M0,-62q-8,-10 0,-20M30,-62q-8,-10 0,-20', C.orange, 5),
);
/**
 * The glass is 20 smaller than the frame in both directions, which leaves a white border of 10.
 * The bar comes last, so it stays whole in front of the snowflakes.
 */
const pane = cel(roundRect(-72, -62, 144, 124, 8), '#FFFFFF', {
  inside: stack(
    fill(roundRect(-62, -52, 124, 104, 4), '#BFE8F8'),
    prop('snowflake', 44, { x: -26, y: -10, line: 0 }),
    prop('snowflake', 34, { x: 28, y: 18, line: 0 }),
    line('M0,-56V56', '#FFFFFF', 8),
  ),
});
/**
 * Four dumplings of 36 at steps of 36 sit edge to edge, from -72 to 72, on a board that reaches
 * from -84 to 84.
 */
const ledge = stack(
  cel(roundRect(-84, 4, 168, 18, 5), '#FFFFFF'),
  [-54, -18, 18, 54].map((x) => prop('dumpling', 36, { x, y: -10 })),
);
/**
 * T mirrors the control point 27,148 about 0,136 into -27,124, so one half of the hem sags and the
 * other lifts. The two greens return in curtain41; change them in both.
 */
const door = cel('M-54,-140H54V136Q27,148 0,136T-54,136z', '#5F8F5A', {
  inside: line('M-54,-90H54M-54,-40H54M-54,10H54M-54,60H54M-54,110H54', '#4A7546', 6),
});
/**
 * A heap of three, two and one. Row r has 3 - r heads, centred by (2 - r) / 2: the lowest at -44,
 * 0 and 44, the next at -22 and 22, the last at 0. Lower rows come first, so the upper ones rest
 * on them.
 */
const cabbages = stack(
  [0, 1, 2].flatMap((r) =>
    Array.from({ length: 3 - r }, (_, i) =>
      prop('leafy-green', 52, { x: (i - (2 - r) / 2) * 44, y: 44 - r * 38, turn: 90 }),
    ),
  ),
);
/**
 * The rim comes last and covers the foot of the chimney, which ends at -6. That makes the chimney
 * rise out of the pot.
 */
const hotpot = stack(
  cel('M-46,-10H46Q42,28 20,32H-20Q-42,28 -46,-10z', '#E0A03C'),
  cel(roundRect(-13, -44, 26, 38, 5), '#E0A03C'),
  prop('fire', 28, { y: -56 }),
  cel(ellipse(0, -10, 46, 9), '#FFD9A0', { line: 3 }),
);
/**
 * The same runner is drawn twice, dark at 13 and grey at 6, which leaves an outline of 3.5 on both
 * sides. The two paths have to stay identical.
 */
const sled = stack(
  line('M-64,26H50Q74,26 70,4M-40,26V4M34,26V4', '#3D2436', 13),
  line('M-64,26H50Q74,26 70,4M-40,26V4M34,26V4', '#B9BFD2', 6),
  cel(roundRect(-62, -12, 116, 18, 6), '#C98A4E'),
);
/**
 * The underscore keeps it apart from the kit's frozen, which is given fruit and leaf as one
 * finished drawing.
 */
const frozen_ = frozen(
  stack(
    cel(ellipse(0, 4, 30, 25), C.orange),
    cel('M-20,-18Q0,-34 20,-18Q10,-8 0,-14Q-10,-8 -20,-18z', C.green, { line: 4 }),
  ),
);
/**
 * The cord leaves the edge at 64,20 and ends at 78,54, inside the plug, whose middle is also at
 * 78. Move them together.
 */
const blanket = stack(
  cel(roundRect(-64, -34, 128, 74, 10), '#F5A6B8', {
    inside: line('M-50,-14q12,-10 24,0t24,0t24,0t24,0M-50,14q12,-10 24,0t24,0t24,0t24,0', C.red, 5),
  }),
  line('M64,20q26,4 14,34', '#3D2436', 5),
  cel(roundRect(66, 48, 24, 16, 4), '#FFFFFF', { line: 3 }),
);
/**
 * Its board has the same box and colour as that of table50, so when one takes the other's place on
 * the same spot the table top does not shift.
 */
const kotatsu = stack(
  cel('M-84,-26H84L104,62Q52,76 0,62T-104,62z', '#D8556A', {
    inside: line('M-110,44Q-52,58 0,44T110,44', '#FFE3EC', 8),
  }),
  cel(roundRect(-92, -42, 184, 22, 7), '#C98A4E'),
);
/**
 * The drops come last, so that they lie over the socks.
 */
const socks = stack(
  line('M-56,-36Q0,-24 56,-36', '#3D2436', 4),
  prop('socks', 60),
  [-18, 16].map((x) => at(drop(13), x, 44)),
);
/**
 * The string runs 2 units into the meat, which is painted over its end, so the two hang together
 * without a gap.
 */
const bacon = stack(
  line('M0,-60V-30', '#8A5A3C', 5),
  cel(roundRect(-24, -32, 48, 84, 10), '#B8453A', { inside: line('M-28,-8h56M-28,18h56', '#FFD9C4', 9) }),
);
/**
 * The handle starts and ends at y -16 on the rim. Its control point is at -60, but such a curve
 * reaches only halfway there, to -38.
 */
const stove = stack(
  cel('M-30,-14H30Q34,26 0,28T-30,-14z', '#D9974A'),
  cel(ellipse(0, -14, 32, 10), '#F2C14E', {
    inside: fill(ellipse(-8, -14, 3) + ellipse(6, -16, 3) + ellipse(2, -10, 3), '#8A5A3C'),
  }),
  line('M-28,-16Q0,-60 28,-16', '#8A5A3C', 6),
);
/**
 * The board bears no words, because the degrees change during play: index.ts writes them as text.
 */
const sign = stack(line('M-84,-30V-60M84,-30V-60', '#3D2436', 5), cel(roundRect(-126, -32, 252, 62, 10), '#FFF6E3'));
/** What one sees from the yard: a room as high as its glass door, behind a thick wall or a thin one. */
const room = (x: number, thick: number, wall: string, inside: string, floor: string) =>
  stack(
    cel(roundRect(x - 150 - thick, 196 - thick, 300 + 2 * thick, 404 + thick, 6), wall),
    cel(roundRect(x - 150, 196, 300, 404, 4), inside, {
      line: 5,
      inside: fill(path`M${x - 160},520h320v90h-320z`, floor),
    }),
  );
/**
 * Thirteen courses of bricks joined into one path, so that the whole wall is a single line
 * drawing.
 */
const bricks = Array.from({ length: 13 }, (_, i) => {
  // Courses are 36 high and start at 150, where the roof ends; the last one starts at 582.
  const y = 150 + i * 36;
  // Every second course shifts by half a brick, 38 of 76. Course 0 has joints at 0, 76 and so on
  // to 456, course 1 at 38, 114 and so on to 494, still inside the northern half.
  return path`M0,${y}H500${[0, 1, 2, 3, 4, 5, 6].map((k) => path`M${k * 76 + (i % 2) * 38},${y}v36`).join('')}`;
}).join('');
/**
 * The remainder makes lengths that look random but are the same every time: 24, 41, 32, 49 for the
 * first four, and never outside 24 to 49. The last one ends at 494, short of the southern half.
 */
const icicles = Array.from({ length: 14 }, (_, i) => path`M${i * 36 + 4},146h22l-11,${24 + ((i * 17) % 26)}z`).join('');
/**
 * The order matters: the roof covers the top of the thick wall, the icicles start 4 units inside
 * the roof, and the snow on it and on the ground goes over what stands there. The outer wall
 * reaches 504, and south, painted later, covers what crosses 500.
 */
const north = stack(
  fill('M0,0H500V780H0z', '#2F3A6B'),
  fill('M0,140H500V680H0z', '#B5604C'),
  line(bricks, '#93483C', 4),
  room(328, 26, '#D98A6A', '#FFDFA8', '#E0A56B'),
  fill(ellipse(424, 330, 52, 60), '#FFF6D0', { opacity: 0.8 }),
  line('M424,196V252', '#3D2436', 5),
  cel('M388,280Q392,250 424,250T460,280z', C.orange),
  cel(roundRect(378, 506, 92, 16, 5), '#C98A4E'),
  line('M390,522V584M458,522V584', '#3D2436', 14),
  line('M390,522V584M458,522V584', '#A8673A', 7),
  cel('M-20,84H500V150H-20z', '#5A4668'),
  cel(icicles, '#CDEBFA', { line: 3.5 }),
  cel('M-20,20H500V96q-30,26 -62,6t-66,8t-70,-4t-64,6t-70,-8t-66,8t-122,-6z', '#F4F8FF', { shade: '#C9D6F2' }),
  cel('M-20,628Q80,600 180,622T360,616T520,626V800H-20z', '#F4F8FF', { shade: '#C9D6F2' }),
);
/**
 * Seventy strokes scattered by remainders, so the rain falls alike on every drawing: stroke 1
 * starts at from + 83 and y 141. Each leans 9 to the left. From 510 they therefore end no further
 * left than 501 and never wet the north.
 */
const rain = (from: number) =>
  Array.from({ length: 70 }, (_, i) => path`M${from + ((i * 83) % 500)},${((i * 131) % 740) + 10}l-9,34`).join('');
/**
 * The stalk is at 0,0 and the tip at -300, so leaves with different turns fan out from one point.
 */
const banana = (turn: number) =>
  at(
    cel('M0,0C60,-60 70,-190 0,-300C-70,-190 -60,-60 0,0z', '#4F9F5E', {
      inside: line(
        'M0,0V-290M0,-60l44,-30M0,-60l-44,-30M0,-120l50,-34M0,-120l-50,-34M0,-180l44,-34M0,-180l-44,-34',
        '#2F7A46',
        6,
      ),
    }),
    0,
    0,
    { turn },
  );
/**
 * The room mirrors the northern one, 672 against 328 about the middle at 500, but its wall is 7
 * thick instead of 26. The rain comes last and so falls in front of house, street and leaves.
 */
const south = stack(
  fill('M500,0H1000V780H500z', '#3F4F74'),
  fill('M500,140H1000V620H500z', '#C3D0D6'),
  fill(ellipse(930, 600, 120, 60), '#9DB5A8'),
  room(672, 7, '#8A6A54', '#DCE8E6', '#A9B9BC'),
  line('M606,196V256', '#3D2436', 5),
  cel(ellipse(606, 268, 14, 17), '#FFF3B0', { line: 4 }),
  cel(roundRect(526, 452, 96, 60, 10), '#A8673A'),
  cel(roundRect(526, 492, 96, 92, 8), '#F7F5FF'),
  cel('M500,70H1020V150H500z', '#4A5578', {
    inside: line(Array.from({ length: 16 }, (_, i) => path`M${510 + i * 34},60v100`).join(''), '#333C5C', 8),
  }),
  cel('M500,616H1020V800H500z', '#77859C', {
    inside: line('M500,662H1000M590,616l-20,46M720,616v46M850,616l20,46', '#5F6C84', 5),
  }),
  cel('M520,720Q530,676 640,676T770,720z', '#7A5540'),
  at(puddle(170), 800, 690),
  at(stack(banana(-52), banana(-12), banana(-88)), 990, 330, { scale: 0.8 }),
  line(rain(510), '#D8F0FF', 4, { opacity: 0.75 }),
);
/** Frost on the pane, as ferns grow. */
const ferns = stack(
  [-1, 0, 1].map((i) => prop('snowflake', 62 - Math.abs(i) * 12, { x: i * 46, y: i * i * 22, line: 0 })),
  line('M-70,-34Q0,-10 70,-34M-60,-34q-4,30 -14,44M60,-34q4,30 14,44', '#8FC4EC', 7),
);

/**
 * The loose jacket and the worn one share this colour, so item 45 looks the same before and after
 * she puts it on.
 */
const DOWN = '#8A6AD0';
/** Down, held in its place by seams. */
const seams = line('M-90,-60H90M-90,-36H90M-90,-12H90M-90,12H90M-90,36H90M-90,60H90', '#5E43A6', 6);
/**
 * Meant to be spread over a grandmother: it sets outfit, colour, weight and seams and leaves hair,
 * age and glasses alone. It must come after her own options where these name an outfit or colour,
 * since the later key wins.
 */
const PUFFER: PersonOptions = {
  outfit: 'hoodie',
  colour: DOWN,
  weight: 0.7,
  bears: { chest: seams },
};
/**
 * Sleeves first, then the body, which overlaps their inner edges by 4, then the collar over both.
 * The seams repeat the purple of the worn coat and have to be changed with it.
 */
const jacket = stack(
  cel('M-34,-40Q-66,-34 -72,22Q-70,36 -48,34L-34,-4zM34,-40Q66,-34 72,22Q70,36 48,34L34,-4z', DOWN, {
    inside: line('M-80,-14L-30,-8M-80,10L-36,14M80,-14L30,-8M80,10L36,14', '#5E43A6', 5),
  }),
  cel('M-38,-42H38Q46,10 42,50Q0,60 -42,50Q-46,10 -38,-42z', DOWN, {
    inside: stack(line('M-50,-20H50M-50,2H50M-50,24H50', '#5E43A6', 5), line('M0,-44V60', '#FFE08A', 5)),
  }),
  cel('M-32,-42Q-40,-62 0,-62T32,-42Q20,-28 0,-30T-32,-42z', '#F7E6CF'),
);

/**
 * The const assertion keeps 'f', 'old' and 'curly' as exact values for PersonOptions. The dressed
 * figure in pictures lists the same looks by itself, so new hair has to be given there too.
 */
const NORTH = { sex: 'f', age: 'old', hair: 'curly', shadow: false } as const;
/**
 * Spreading replaces lists whole: whoever adds wears after SOUTH must name the glasses again, as
 * the banner does with the fur hat.
 */
const SOUTH = { sex: 'f', age: 'old', hair: 'bun', wears: ['glasses'], shadow: false } as const;
/** Whose home this is hangs on the wall. */
const portrait = (look: PersonOptions, back: string) =>
  stack(
    line('M0,-128L-40,-88M0,-128L40,-88', '#3D2436', 5),
    cel(roundRect(-70, -90, 140, 176, 8), '#E0A03C'),
    fill(roundRect(-56, -76, 112, 148, 4), back),
    clipTo(at(person({ ...look, mood: 'laugh' }), 0, 258, { scale: 0.82 }), roundRect(-56, -76, 112, 148, 4)),
    line(roundRect(-56, -76, 112, 148, 4), '#3D2436', 4),
  );
/** Dark rooms, back to back: she gropes over the face of whoever lives there, and the switch is behind her. */
const dark = ownScreen(
  fill('M0,0H500V1750H0z', '#C06A4E'),
  fill('M500,0H1000V1750H500z', '#4F88BC'),
  fill('M0,1180H500V1750H0z', '#6E3F4A'),
  fill('M500,1180H1000V1750H500z', '#2F5070'),
  // The one has come into the heat in down, the other into the cold in short sleeves.
  at(plaque('30°', 46, { colour: '#FFB08A' }), 404, 560),
  at(plaque('5°', 46, { colour: '#BFE0FA' }), 596, 560),
  [236, 764].map((x, i) =>
    stack(
      cel(roundRect(x - 90, 450, 180, 190, 8), i ? '#8FB4DC' : '#B4CBF5', { line: 8 }),
      i
        ? line(
            path`M${x - 60},470l-12,50M${x - 10},510l-12,50M${x + 50},480l-12,50M${x + 30},570l-12,50M${x - 50},570l-12,50`,
            '#FFFFFF',
            6,
          )
        : [-50, -10, 40, 60, -30].map((dx, k) => fill(ellipse(x + dx, 480 + k * 32, 9), '#FFFFFF')),
      line(path`M${x},450v190M${x - 90},546h180`, i ? '#8A6A54' : '#D98A6A', 10),
    ),
  ),
  at(portrait({ ...NORTH, outfit: 'granny', colour: '#E86A5C' }, '#FFDFA8'), 410, 968, { turn: 9 }),
  at(portrait({ ...SOUTH, outfit: 'granny', colour: '#5FA8C8' }, '#DCE8E6'), 590, 968, { turn: -9 }),
  at(radiator, 404, 1190, { scale: 1 }),
  at(kotatsu, 836, 1230, { scale: 1.1 }),
  cel('M478,0H522V1750H478z', '#E8D5B8'),
);
/** What light there is falls through the windows onto the faces and the portraits; the switches glow by themselves. */
const gloom = stack(
  fill(
    'M0,170H1000V1590H0z',
    gradient([
      ['#120C2E', 0.1],
      ['#120C2E', 0],
      ['#120C2E', 0.16],
    ]),
  ),
  [1, -1].map((side) => {
    // Side 1 gives the number back unchanged, side -1 mirrors it about 500: 146 stays 146 or
    // becomes 854. One outline thus serves both rooms.
    const x = (from: number) => 500 - side * (500 - from);
    // The beam starts as wide as the window in dark, 146 to 326 being 236 plus and minus 90, and
    // fades to nothing on its way down. Windows and beams must move together, and both drawings
    // need the same origin.
    return fill(
      path`M${x(146)},450L${x(326)},450L${x(476)},860V1440H${x(130)}V1000z`,
      gradient([
        ['#CFE0FF', 0.42],
        ['#CFE0FF', 0.08],
        ['#CFE0FF', 0],
      ]),
    );
  }),
  [152, 848].map((x) =>
    stack(
      at(shine(70, '#FF9A6A'), x, 1130),
      cel(roundRect(x - 19, 1098, 38, 64, 7), '#FFF6E3', { line: 5 }),
      fill(ellipse(x, 1130, 8), '#FF5A4A'),
    ),
  ),
);
/** One line, however far. */
const cord = rod('M372,430C420,600 640,600 690,430', '#6A5A8A', 6, { line: 4 });
/**
 * One receiver for four pictures: both dressed grandmothers and both lost ones hold it.
 */
const receiver = prop('telephone-receiver', 62);
/**
 * It stands on y 0, so its spot is the ground under it. The label comes after the tape and
 * interrupts it.
 */
const parcel = stack(
  cel(roundRect(-74, -96, 148, 96, 6), '#D9A066', { inside: fill('M-14,-110h28v120h-28z', '#F2CF9A') }),
  cel(roundRect(-50, -70, 100, 46, 5), '#FFF6E3', { line: 4 }),
  at(words('冬天', 34, { colour: '#D9353F' }), 0, -47),
);
/**
 * An arch of three drops: the middle one at 0,0, the outer two 62 to the side and 30 lower, since
 * the absolute value treats both sides alike.
 */
const sweat = stack([-1, 0, 1].map((i) => at(drop(20), i * 62, Math.abs(i) * 30)));
/**
 * In bg the divider and the cord come last, so the cord crosses both houses and the wall between
 * them. Loose items keep the numbers used in index.ts; 38, 40 and 47 have no entry of their own
 * and appear only in the dressUp lists. The entry for 45 follows the spreads and so wins over a
 * key of the same name. Gloom is kept apart from dark, so that light can lie over whoever stands
 * in the rooms. The lost pair mirror each other: one stretches a hand to 116,252, the other to
 * -116,252.
 */
export default pictures('f24334', {
  bg: ownScene(north, south, line('M500,0V780', '#3D2436', 20), line('M500,0V780', '#FFF6E3', 11), cord),
  sign,
  sill: cel(roundRect(-170, -10, 340, 26, 6), '#E8C9A0'),
  step: cel(roundRect(-160, -6, 320, 18, 4), '#8A93A8'),
  snowman: prop('snowman', 92),
  fridge: fridge({ width: 84, height: 190 }),
  frost46: ferns,
  curtain41: cel('M-38,-196H38V196Q0,206 -38,196z', '#5F8F5A', {
    inside: line('M-40,-130H40M-40,-60H40M-40,10H40M-40,80H40M-40,150H40M-14,-200V210M14,-200V210', '#4A7546', 6),
  }),
  table50: stack(
    cel('M-80,-26h18V62h-18zM62,-26h18V62h-18z', '#A8673A'),
    cel(roundRect(-92, -42, 184, 22, 7), '#C98A4E'),
  ),
  dark,
  parcel,
  gloom,
  sweat,
  lost1: guest('南方姥姥', {
    ...SOUTH,
    ...PUFFER,
    mood: 'shock',
    look: 1,
    armsDo: ['phone', { to: [116, 252] }],
    holds: [receiver, undefined],
  }),
  lost2: guest('北方姥姥', {
    ...NORTH,
    outfit: 'tee',
    colour: '#FFD23F',
    mood: 'scared',
    look: -1,
    // Blue with cold.
    bears: { face: fill(ellipse(-44, 14, 15, 10) + ellipse(44, 14, 15, 10), '#6FA8F0', { opacity: 0.7 }) },
    armsDo: [{ to: [-116, 252] }, 'phone'],
    holds: [undefined, receiver],
  }),
  ...dressUp(
    'north',
    '北方姥姥',
    {
      sex: 'f',
      age: 'old',
      hair: 'curly',
      outfit: 'granny',
      colour: '#E86A5C',
      mood: 'happy',
      beams: 'laugh',
      look: 1,
      armsDo: ['hips', 'phone'],
      holds: [undefined, receiver],
    },
    { 38: { outfit: 'tee', colour: '#FFD23F' }, 47: ['leftHand', prop('folding-hand-fan', 84, { x: -10, y: -14 })] },
  ),
  ...dressUp(
    'south',
    '南方姥姥',
    {
      sex: 'f',
      age: 'old',
      hair: 'bun',
      outfit: 'granny',
      colour: '#5FA8C8',
      wears: ['glasses'],
      mood: 'scared',
      look: -1,
      armsDo: ['hold', 'phone'],
      holds: [undefined, receiver],
    },
    { 40: ['leftHand', hotWaterBottle(68)], 45: PUFFER },
  ),
  45: jacket,
  53: radiator,
  48: frozen_,
  43: ledge,
  52: hotpot,
  36: sled,
  51: cabbages,
  46: pane,
  41: door,
  37: blanket,
  50: kotatsu,
  42: socks,
  49: bacon,
  44: steaming(
    stack(
      cel('M-34,-8H34Q30,26 0,28T-34,-8z', C.blue),
      [-16, 2, 18].map((x) => cel(ellipse(x, -12, 11), '#FFFFFF', { line: 3 })),
    ),
  ),
  39: stove,
  35: wet(prop('closed-umbrella', 78)),
  34: stack(
    [-46, 0, 46].map((x) => prop('leafy-green', 54, { x, turn: -40 })),
    [-50, 4, 52].map((x) => at(drop(12), x, 10)),
  ),
  banner: card.halves(
    [
      '#FF9B5E',
      [
        person({
          ...NORTH,
          outfit: 'tee',
          colour: '#FFD23F',
          mood: 'laugh',
          armsDo: [undefined, 'eat'],
          holds: [undefined, prop('soft-ice-cream', 70, { y: -30 })],
        }),
        76,
        300,
        { scale: 0.72 },
      ],
    ],
    [
      '#7FA8D8',
      [
        person({
          ...SOUTH,
          ...PUFFER,
          mood: 'scared',
          wears: ['glasses', ['furHat', '#8A5A3C']],
          armsDo: ['hold', 'hold'],
        }),
        226,
        300,
        { scale: 0.72 },
      ],
    ],
  ),
});
