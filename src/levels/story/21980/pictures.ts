/** Midnight, seen from the phone that he bends over, from the height of the shoes, and at last from the foot of a bed in which somebody very bright is asleep. */
import {
  arm,
  at,
  bust,
  C,
  card,
  cel,
  centred,
  clipTo,
  clock,
  clothes,
  coatStand,
  crowd,
  type Drawing,
  doubleBed,
  ellipse,
  fill,
  glow,
  gradient,
  head,
  headwear,
  INK,
  LOOKS,
  line,
  live,
  note,
  ownScene,
  type PersonOptions,
  path,
  pendant,
  person,
  picture,
  pictures,
  plaque,
  polygon,
  prop,
  put,
  rod,
  roundRect,
  shade,
  silhouette,
  slipper,
  specks,
  stack,
  tableLamp,
  throng,
  whistle,
  words,
} from '../../../../kit/index.ts';

/**
 * Marks whatever belongs to the old people's team: shirts, caps, the numbers on them, the stripes
 * on the sneakers, the cord of the whistle and several balls. The loose ball picture writes the
 * same red out by hand, so a new colour here has to be entered there as well.
 */
const TEAM = '#E0453A';
/**
 * The bed in room, the spread seen from its foot and the blanket all use this tone, which is how
 * they are known as one quilt. The seams of the last two are derived from it by shade and follow a
 * change by themselves.
 */
const QUILT = '#6F8FE0';
/**
 * What comes after the spread overrides grandma's own look. Lists are replaced whole and not
 * merged: bgcup gives wears anew as glasses and curlers, and that is what takes the cap off her in
 * bed. Anything she should keep has to be named again in such a list.
 */
const player: PersonOptions = {
  ...LOOKS.grandma,
  outfit: 'sport',
  colour: TEAM,
  mood: 'laugh',
  wears: ['glasses', ['cap', TEAM]],
};
/**
 * Written out by itself and not spread from LOOKS.grandpa, so changes to that look do not reach
 * him. In the enlarged photograph he stands at x 402 with the number 1 on his chest, and his
 * outstretched arm reaches about 134 * 1.12 = 150 to the side, towards her at 606.
 */
const keeper: PersonOptions = { age: 'old', hair: 'crew', outfit: 'sport', colour: TEAM, mood: 'happy' };
/**
 * The origin lies on the handle, 40 above its lower end, which is where a hand holds it; the head
 * sits from 110 to 150 above. In bgmatch it is turned by 180 at scale 0.8 and lowered by 30, so
 * the head hangs 118 to 150 below the hand. Moving the origin would shift the grip in all three
 * pictures that use it.
 */
const mallet = stack(rod('M0,40V-120', '#E8B67C', 8), cel(roundRect(-42, -150, 84, 40, 8), '#C98A4E'));

/** One eye behind the lens, as large as the clock. */
const lens = stack(
  rod('M0,0L-34,-42', '#8A5A3C', 15),
  cel(ellipse(-62, -76, 56), '#FFE3C8', {
    inside: stack(
      cel(ellipse(-62, -70, 42, 36), '#FFFFFF', { line: 4 }),
      fill(ellipse(-58, -66, 21), '#5A3A2E'),
      fill(ellipse(-58, -66, 11), INK),
      fill(ellipse(-50, -76, 7), '#FFFFFF'),
      line('M-104,-108Q-66,-128 -24,-106', '#D9D3EC', 10),
    ),
  }),
  rod(ellipse(-62, -76, 56), '#C9D3E6', 9),
  line('M-92,-108Q-80,-122 -62,-124', '#FFFFFF', 5),
);
/**
 * The feet are at y 76, while the frame of 112 by 132 reaches only 66 below its middle, so the
 * couple is framed from above the shoes. They stand 46 apart, close enough to overlap, and she is
 * drawn second, in front of him. Their shadows are switched off because there is no ground in the
 * frame for them to fall on.
 */
const portrait = stack(
  at(person({ ...LOOKS.grandpa, mood: 'happy', shadow: false }), -22, 76, { scale: 0.32 }),
  at(person({ ...LOOKS.grandma, mood: 'laugh', shadow: false }), 24, 76, { scale: 0.32 }),
);
/** The phone's own edge, with him outside. */
const outside = ownScene(
  gradient(['#3C3F78', '#5B4F86']),
  fill(Array.from({ length: 8 }, (_, i) => roundRect(i * 130, 0, 60, 780, 0)).join(''), '#464A86', { opacity: 0.6 }),
  put(glow(260, '#FFD98A'), 300, 150),
  put(pendant({ cord: 60 }), 300, 110),
  put(clock({ size: 150, hour: 0 }), 722, 176),
  // What is missing: she on her side of the bed, and whatever that shelf was put up for.
  cel('M140,780V560Q140,500 220,490Q500,440 780,490Q860,500 860,560V780z', '#B9734A', {
    inside: line('M176,780V570Q190,530 240,524Q500,476 760,524Q810,530 824,570V780', '#94553A', 9),
  }),
  cel(roundRect(650, 560, 210, 130, 50), '#FFD9E6', { shade: '#E8B0C6' }),
  at(words('奶奶', 40, { colour: '#B8486E' }), 752, 628),
  put(picture(portrait, { width: 112, height: 132 }), 752, 356),
  cel(roundRect(190, 396, 136, 18, 5), '#DDA066'),
  put(plaque('冠军', 30, { colour: C.yellow, ink: INK }), 258, 376),
);
/**
 * Made of strokes so that the middle stays open and the chair scene shows through. The thick
 * stroke is centred on its rectangle: 60 wide round x 160, it covers 130 to 190, which leaves the
 * screen free from 190 to 810. The thin blue line lies wholly within that black, and the notch is
 * centred on x 500 and dips 20 below the inner edge at y 50.
 */
const bezel = stack(
  line(roundRect(160, 20, 680, 742, 70), INK, 60),
  line(roundRect(172, 32, 656, 718, 58), '#5B6480', 8),
  fill(roundRect(430, 44, 140, 26, 13), INK),
);
/**
 * The tile for the icon spans x -232 to -148, and the icon is put at its middle, -190. Both texts
 * are set round their own centres and grow to either side, so a longer one creeps towards the
 * tile. The six characters of the photo message at size 29 take about 174, from -67 to 107; a name
 * at size 34 has room for about four characters before it touches the tile.
 */
const message = (who: string, what: string, colour: string, icon: string) =>
  stack(
    cel(roundRect(-250, -58, 500, 116, 30), '#FFFFFF'),
    cel(roundRect(-232, -42, 84, 84, 20), colour, { line: 4 }),
    prop(icon, 58, { x: -190, line: 3 }),
    at(words(who, 34), -70, -20),
    at(words(what, 29, { colour: '#7A6F94' }), 20, 24),
  );

/** Whose ball it is, is written on her shirt. */
const number = (text: string) =>
  stack(cel(ellipse(0, 0, 25), '#FFFFFF', { line: 3.5 }), at(words(text, 34, { colour: TEAM }), 0, 0));
/** They are playing still. */
const noCalls = stack(
  rod('M0,50V230', '#C9D3E6', 9),
  cel(roundRect(-56, -56, 112, 112, 16), '#FFFFFF'),
  prop('mobile-phone', 70, { line: 3 }),
  line(ellipse(0, 0, 44), TEAM, 9),
  line('M-31,-31L31,31', TEAM, 9),
);
/** Her photograph through the round lens: nothing around them can be seen. */
const enlarged = ownScene(
  '#2F2A45',
  put(
    clipTo(
      stack(
        fill('M0,0H1000V420H0z', '#9FDCF2'),
        fill('M0,420H1000V780H0z', '#8FCB5E'),
        line('M0,500H1000', '#FFFFFF', 9),
        at(noCalls, 292, 300),
        at(
          person({
            ...player,
            bears: { chest: number('5') },
            pose: 'up',
            armsDo: ['hips', 'up'],
            holds: [undefined, prop('trophy', 150, { y: -50 })],
          }),
          606,
          730,
          {
            scale: 1.12,
          },
        ),
        at(
          person({ ...keeper, bears: { chest: number('1') }, look: 1, armsDo: ['hips', { to: [134, 250] }] }),
          402,
          730,
          { scale: 1.12 },
        ),
      ),
      ellipse(500, 360, 292),
    ),
    0,
    0,
  ),
  rod(ellipse(500, 360, 292), '#C9D3E6', 24),
  line('M268,250Q310,160 400,112', '#FFFFFF', 12, { opacity: 0.7 }),
  rod('M706,566L830,690', '#8A5A3C', 44),
);

/**
 * The origin is on the threshold. Placed at y 484, a door of 560 begins 76 above the picture,
 * which is why the upper panel is left open at the top and the plaque hangs as low as -440, at y
 * 44 on the screen. The strip in the lit colour is the light that falls out underneath. Inside
 * this function number is the text for the plaque and hides the shirt helper of the same name.
 */
const doorFoot = (colour: string, number: string, lit: string) =>
  stack(
    cel('M-150,-560H150V0H-150z', colour, {
      inside: line('M-104,-560V-330H104V-560M-104,-270V-60H104V-270', shade(colour, 0.25), 9),
    }),
    fill(roundRect(-146, -12, 292, 14, 0), lit),
    cel(ellipse(118, -300, 17), C.yellow),
    at(plaque(number, 40), 0, -440),
  );
/**
 * The dark skirting from 452 to 484 is laid before the doors so that they stand in front of it,
 * with their thresholds on its lower edge. At x 324 and 676 the doors, each 300 wide, leave 52 of
 * wall between them. The number 208 appears again on picture 6, so the two must be changed
 * together.
 */
const corridor = ownScene(
  '#6A4F7E',
  fill('M0,480H1000V780H0z', '#A8405A'),
  line('M0,510H1000', '#F2C14E', 9),
  fill('M0,452H1000V484H0z', '#4F3A62'),
  put(doorFoot('#9A6244', '206', '#FFE08A'), 324, 484),
  put(doorFoot('#9A6244', '208', '#FFF3C0'), 676, 484),
);
/** His own slippers, as he sees them. */
const ownSlippers = stack(
  [-1, 1].map((side) =>
    at(
      stack(
        cel('M-56,0C-66,-90 -50,-150 0,-152C50,-150 66,-90 56,0z', '#8A6A4E'),
        cel('M-62,10C-68,-62 -40,-96 0,-96C40,-96 68,-62 62,10z', '#5B7FB0', {
          inside: line('M-50,-30Q0,-66 50,-30', '#9CC8F0', 8),
        }),
      ),
      side * 78,
      0,
      { turn: side * 7 },
    ),
  ),
);

/**
 * Built from back to front. The floor covers the ends of the stripes, which run 10 past its edge
 * at 510, and the pale skirting hides the joint. The glow comes before the bedside table, so the
 * light spreads behind table and lamp. The top of the table and the foot of the lamp share y 450
 * and have to move together. The quilt is put over the finished bed last, 6 lower, and leaves the
 * pillows to be seen above it.
 */
const room = ownScene(
  '#8C6FA6',
  fill(Array.from({ length: 12 }, (_, i) => roundRect(i * 90, 0, 40, 520, 0)).join(''), '#84679E'),
  fill('M0,510H1000V780H0z', '#5A3F6C'),
  line('M0,600H1000M0,700H1000', '#513862', 6),
  fill('M0,496H1000V514H0z', '#E8D9F2'),
  put(glow(330, '#FFE0A0'), 800, 360),
  put(
    stack(
      cel(roundRect(-76, 0, 152, 20, 6), '#DDA066'),
      cel(roundRect(-66, 20, 132, 140, 5), '#A8643F'),
      cel(roundRect(-22, 66, 44, 13, 4), C.yellow, { line: 3 }),
    ),
    786,
    450,
  ),
  put(tableLamp(), 830, 450),
  put(coatStand(), 226, 590),
  put(doubleBed({ width: 440, pillows: 2 }), 500, 650),
  put(
    cel('M-216,-118Q0,-136 216,-118L246,-6Q0,14 -246,-6z', QUILT, {
      inside: line('M-216,-96Q0,-114 216,-96', '#FFFFFF', 18),
    }),
    500,
    656,
  ),
);

/** Dark to all sides, and at its end a gleam. */
const longWay = ownScene(
  '#2A2448',
  fill(polygon([0, 780], [1000, 780], [590, 420], [410, 420]), '#6A2F4E'),
  fill(polygon([250, 780], [750, 780], [560, 420], [440, 420]), '#8F3A56'),
  fill(polygon([0, 0], [410, 190], [410, 420], [0, 780]), '#3C3462'),
  fill(polygon([1000, 0], [590, 190], [590, 420], [1000, 780]), '#352D58'),
  [
    [40, 130],
    [210, 290],
  ].map(([x = 0, y = 0], i) => {
    // The nearer door is 130 wide and the farther one 80, which makes them shrink with distance.
    // They cover x 40 to 170 and 210 to 290, and so stay on the side wall, which ends at 410. The
    // fallback is there for the type of an indexed read; with two doors it is not reached.
    const w = [130, 80][i] ?? 80;
    // Both functions give a height for a distance z from the side, along lines that run with the
    // edges of the wall. The upper edge of the wall falls 190 over 410, about 0.46, and top keeps
    // 110 below it; foot climbs by 0.88 and follows the edge of the floor. The near door goes from
    // 128.4 + 13 = 141.4 down to 744.8 at x 40, and from 201.2 to 630.4 at x 170. The right wall
    // uses the same heights at 1000 - x, so changed walls need new slopes here.
    const [top, foot] = [(z: number) => 20 + z * 0.46 + 90, (z: number) => 780 - z * 0.88];
    return [
      cel(polygon([x, top(x) + y * 0.1], [x + w, top(x + w) + y * 0.1], [x + w, foot(x + w)], [x, foot(x)]), '#5A4470'),
      cel(
        polygon(
          [1000 - x, top(x) + y * 0.1],
          [1000 - x - w, top(x + w) + y * 0.1],
          [1000 - x - w, foot(x + w)],
          [1000 - x, foot(x)],
        ),
        '#4F3C66',
      ),
    ];
  }),
  fill(polygon([410, 190], [590, 190], [590, 420], [410, 420]), '#2A2448'),
  put(glow(240, '#FFD25A'), 500, 320),
  cel(roundRect(452, 226, 96, 194, 4), '#FFE08A'),
  cel(polygon([452, 226], [516, 240], [516, 428], [452, 420]), '#8A5A3C'),
  fill(polygon([516, 428], [548, 420], [690, 780], [470, 780]), '#FFD98A', { opacity: 0.42 }),
);

/** The bed from its foot: posts, pillows, and gold in the dark. */
const bedside = (...more: readonly Drawing[]) =>
  ownScene(
    gradient(['#3A3470', '#6A4F92']),
    put(specks(30, 1000, 260, { colour: '#FFF0B0' }), 0, 0),
    put(glow(420, '#FFC94A'), 500, 330),
    cel('M216,520V230Q216,190 256,190Q500,120 744,190Q784,190 784,230V520z', '#B9734A', {
      inside: line('M250,520V246Q500,170 750,246V520', '#94553A', 9),
    }),
    [216, 784].map((x) => stack(rod(path`M${x},560V180`, '#94553A', 30), cel(ellipse(x, 160, 28), '#E8B67C'))),
    cel(roundRect(236, 380, 528, 190, 60), '#FFFDF8', { shade: '#D9D3EC' }),
    ...more,
  );
/**
 * Chin is the height at which the quilt ends in the middle, and a smaller number pulls it further
 * up: 560 in bgswing, 474 in bgcup. The outer corners stay at y 600 in either case, so the edge
 * arches more as it rises. The white hem is 36 wide and runs 17 below the edge, so it reaches
 * right up to it. Pass the result after the sleepers, since it has to cover the lower ends of
 * their busts.
 */
const spread = (chin: number) =>
  cel(path`M120,600C200,${chin + 40} 300,${chin} 500,${chin}C700,${chin} 800,${chin + 40} 880,600L920,800H80z`, QUILT, {
    inside: stack(
      line(
        path`M110,622C200,${chin + 58} 300,${chin + 17} 500,${chin + 17}C700,${chin + 17} 800,${chin + 58} 890,622`,
        '#FFFFFF',
        36,
      ),
      line(
        'M300,560Q260,680 250,800M500,540V800M700,560Q740,680 750,800M40,690Q500,620 960,690',
        shade(QUILT, 0.16),
        7,
      ),
    ),
  });
/** It has had a long day. */
const champion = stack(
  prop('trophy', 440),
  fill(ellipse(-76, -44, 26, 15) + ellipse(76, -44, 26, 15), '#FF9E6A', { opacity: 0.7 }),
  line('M-66,-76q20,20 40,0M26,-76q20,20 40,0M-14,-46q14,13 28,0', INK, 9),
  at(centred(headwear('nightcap')), 14, -196, { scale: 1.75 }),
);
/**
 * The masts go down to y 420, but the grass is laid afterwards and begins at about 390 there, so
 * their feet vanish behind it. Each glow comes before its lamp and shines from behind. The lighter
 * band across the lawn bends with the horizon. What is passed in more is drawn last and stands on
 * the grass.
 */
const field = (...more: readonly Drawing[]) =>
  ownScene(
    gradient(['#26316E', '#5B6FC9']),
    [210, 790].map((x) =>
      stack(
        rod(path`M${x},420V90`, '#8F9CB8', 10),
        put(glow(130, '#FFFFFF'), x, 90),
        cel(roundRect(x - 52, 60, 104, 46, 8), '#FFFBE0'),
      ),
    ),
    fill('M0,400Q500,370 1000,400V780H0z', '#5FAE4F'),
    fill('M0,520Q500,490 1000,520V640Q500,610 0,640z', '#6CBC5A'),
    ...more,
  );
/**
 * Takes its place as arguments and gives the same centre to ball and text, so the result goes
 * straight into field without at. With a radius of 32 the ball at (850, 690) covers 818 to 882
 * across and 658 to 722 down. Here too number is the text and not the shirt helper.
 */
const gateBall = (x: number, y: number, number: string, colour: string) =>
  stack(cel(ellipse(x, y, 32), colour), at(words(number, 30, { colour: '#FFFFFF' }), x, y));

/**
 * Keys with bg carry the names of scenes, as bgdoors does for doors, and 1 to 9 are the ids under
 * which the story files its clues. Some drawings depend on each other. Print repeats the last four
 * characters of the second line on 9, at size 66 instead of 13, so a new wording has to go into
 * both. The story shows dent once touch_1 is found in the room, and print once the hand with the
 * lens is dropped on touch_5. The 5 on the ball is the one on her shirt in the photograph.
 */
export default pictures('f21980', {
  /** Pressed into the pillow by somebody with two handles. */
  dent: silhouette(prop('trophy', 66), '#BDB4D6'),
  teapot: prop('teapot', 96),
  // As it is knocked through the hoops.
  ball: stack(
    cel(ellipse(0, 0, 30), '#E0453A', { inside: fill(ellipse(-12, -14, 7, 5), '#FFFFFF', { opacity: 0.7 }) }),
    at(words('5', 30, { colour: '#FFFFFF' }), 2, 2),
  ),
  bgchair: outside,
  bezel,
  phone: message('奶奶', '发来一张照片', '#FFB9CC', 'camera'),
  ringing: message('奶奶', '来电……', '#7FD98A', 'telephone-receiver'),
  bgphoto: enlarged,
  bgmatch: field(
    put(
      throng(
        crowd(5, 8, { sex: 'f', age: 'old', wears: [['cap', TEAM]], mood: 'shock', outfit: 'sport', colour: TEAM }),
        { width: 380, rows: 1, scale: 0.62 },
      ),
      640,
      560,
    ),
    rod('M640,700V560H790V700', '#FFFFFF', 14),
    gateBall(850, 690, '5', TEAM),
    put(
      person({
        ...player,
        mood: 'angry',
        look: 1,
        armsDo: [{ to: [-96, 150] }, { to: [74, 330] }],
        holds: [at(mallet, 0, 30, { turn: 180, scale: 0.8 }), prop('mobile-phone', 90)],
      }),
      390,
      740,
      { scale: 1.12 },
    ),
  ),
  bgdoors: corridor,
  bgwrong: ownScene(
    '#5FA08A',
    fill(Array.from({ length: 12 }, (_, i) => roundRect(i * 90, 0, 40, 780, 0)).join(''), '#569680'),
    put(glow(280, '#FFE9A0'), 500, 190),
    put(pendant({ cord: 110 }), 500, 190),
    put(
      bust(
        {
          ...LOOKS.grandpa,
          mood: 'dizzy',
          look: 1,
          armsDo: [{ to: [-40, 190] }, { to: [50, 190] }],
          holds: [undefined, prop('joker', 96, { y: -40 })],
        },
        130,
      ),
      316,
      640,
      { scale: 1.4 },
    ),
    put(
      bust(
        {
          hair: 'curly',
          outfit: 'pyjamas',
          mood: 'laugh',
          look: -1,
          armsDo: [{ to: [-54, 190] }, 'hips'],
          holds: [prop('joker', 96, { y: -40 }), undefined],
        },
        130,
      ),
      690,
      640,
      { scale: 1.4 },
    ),
    cel('M60,600H940L1000,800H0z', '#B9734A', { inside: line('M40,680H960', '#A0603C', 7) }),
    [-2, -1, 0, 1, 2].map((i) =>
      at(cel(roundRect(-30, -42, 60, 84, 8), i % 2 ? '#FFFFFF' : '#E8556A'), 500 + i * 52, 690, { turn: i * 14 }),
    ),
  ),
  bgroom: room,
  bglong: longWay,
  bgbed: bedside(),
  bgswing: bedside(
    put(bust({ ...LOOKS.grandpa, mood: 'shock', look: 1, armsDo: ['ears', 'ears'] }, 130), 290, 620, { scale: 1.3 }),
    put(
      bust(
        {
          ...player,
          mood: 'angry',
          look: -1,
          armsDo: [{ to: [-84, 400] }, 'hips'],
          holds: [at(mallet, 0, -10, { turn: -50 }), undefined],
        },
        130,
      ),
      660,
      620,
      { scale: 1.4 },
    ),
    spread(560),
    put(prop('collision', 170), 410, 210),
  ),
  bggoal: field(
    cel('M200,640V190H800V640', '#3F6FA8', { line: 0 }),
    line(
      Array.from({ length: 12 }, (_, i) => path`M${200 + i * 52},190V640M200,${190 + i * 40}H800`).join(''),
      '#8FB8E8',
      4,
    ),
    put(person({ ...LOOKS.grandpa, mood: 'dizzy', pose: 'bar', gloves: '#F2C14E', bears: {} }), 500, 660, {
      scale: 1.1,
    }),
    rod('M200,650V190H800V650', '#FFFFFF', 20),
    gateBall(290, 630, '1', TEAM),
    gateBall(356, 600, '2', '#FFFFFF'),
    gateBall(680, 620, '7', TEAM),
    gateBall(742, 640, '9', TEAM),
    put(person({ ...player, back: true, armsDo: ['hips', { to: [80, 400] }], holds: [undefined, mallet] }), 700, 770, {
      scale: 0.84,
    }),
  ),
  bgcup: bedside(
    put(bust({ ...LOOKS.grandpa, mood: 'shock', look: 1, armsDo: ['hips', { to: [104, 262] }] }, 150), 328, 590, {
      scale: 1.12,
      turn: -14,
    }),
    put(
      bust(
        {
          ...player,
          mood: 'wink',
          look: -1,
          wears: ['glasses', 'curlers'],
          armsDo: [{ to: [-104, 262] }, { to: 'mouth' }],
        },
        150,
      ),
      672,
      590,
      { scale: 1.12, turn: 14 },
    ),
    put(champion, 500, 372, { scale: 0.74 }),
    spread(474),
  ),
  blanket: stack(
    at(
      cel(
        'M-440,130Q-250,96 -170,20C-200,-60 -196,-150 -110,-160C-60,-250 60,-250 110,-160C196,-150 200,-60 170,20Q250,96 440,130L480,340H-480z',
        QUILT,
        {
          inside: line(
            'M-110,-120Q-60,-40 -90,40M110,-120Q60,-40 90,40M0,-180V-60M-300,150Q0,90 300,150',
            shade(QUILT, 0.16),
            8,
          ),
        },
      ),
      0,
      0,
    ),
  ),
  lens,
  grandpa: live('grandpa', {
    mood: 'doubt',
    shadow: false,
    armsDo: [{ to: [-92, 214] }, { to: [92, 236] }],
  }),
  walker: live('grandpa', { back: true, outfit: 'coat', colour: '#7A8FB5' }),
  // Whoever searches is the player.
  ownHand: arm('fist', { sleeve: '#7A8FB5', holds: prop('magnifying-glass-tilted-left', 170, { x: 20, y: -60 }) }),
  ownSlippers,
  // Straight from the lawn of her photograph.
  sneakers: stack(
    [-44, 44].map((x) =>
      stack(
        cel(
          path`M${x - 40},26V-26Q${x - 22},-14 ${x - 6},-28Q${x + 8},0 ${x + 30},4Q${x + 46},8 ${x + 42},26z`,
          '#FFFFFF',
          {
            inside: line(path`M${x - 30},20L${x - 14},-10M${x - 12},20L${x + 2},-4`, TEAM, 7),
          },
        ),
        line(
          path`M${x - 40},36l-8,-18M${x - 26},38l0,-24M${x - 10},38l8,-20M${x + 10},38l-4,-22M${x + 26},38l8,-20M${x + 42},36l8,-14`,
          '#7FE05A',
          7,
        ),
      ),
    ),
  ),
  shoes: stack([-58, 58].map((x) => at(slipper(124, C.pink), x, 0))),
  whistle: stack(line('M0,-90Q-22,-36 0,-14', INK, 14), line('M0,-90Q-22,-36 0,-14', TEAM, 7), whistle(112)),
  alarm: prop('alarm-clock', 150),
  1: prop('raised-hand', 76),
  2: at(clothes({ outfit: 'sport', colour: TEAM }), 0, 120, { scale: 0.5 }),
  3: at(head({ ...player, mood: 'shy' }), 0, 0, { scale: 0.5 }),
  4: prop('trophy', 80),
  5: stack([-95, 95].map((x) => cel(roundRect(x - 84, -36, 168, 72, 28), '#FFFDF8', { shade: '#D9D3EC' }))),
  6: stack(rod('M0,-50V-24', C.yellow, 5), cel('M-46,-24H46L52,34H-52z', C.yellow), at(words('208', 38), 0, 6)),
  7: stack(
    cel('M-70,-50L-25,-68Q0,-50 25,-68L70,-50L82,8L52,18V80H-52V18L-82,8z', '#FFFFFF', { shade: '#D9D3EC' }),
    at(words('守门', 34, { colour: TEAM }), 0, 14),
  ),
  8: stack(
    cel('M-58,-34H-6L-12,34H-52z', '#BFE8F5'),
    cel('M8,-34H60L54,34H14z', '#BFE8F5'),
    cel('M18,4Q34,-10 50,4L46,20H22z', '#FFFFFF', {
      line: 3.5,
      inside: line('M28,-4V22M36,-6V22M42,-4V22', '#F08A9A', 3),
    }),
  ),
  // The second line is for those who have a lens.
  9: stack(
    note([], { width: 230, height: 120, turn: -2 }),
    at(words('招待所规矩', 34), -4, -22, { turn: -2 }),
    at(words('夺冠免单 起床听哨', 13), 0, 24, { turn: -2 }),
  ),
  /** The small print, as he sees it. */
  print: stack(
    cel(ellipse(0, 0, 104), '#FFFDF4', { inside: line('M-104,-52H104M-104,52H104', '#D9CFC0', 5) }),
    at(words('起床', 66, { colour: TEAM }), 0, -26),
    at(words('听哨', 66, { colour: TEAM }), 0, 38),
    rod(ellipse(0, 0, 104), '#C9D3E6', 12),
  ),
  banner: card.plain(
    '#3D3A6E',
    [head({ ...LOOKS.grandpa, mood: 'doubt' }), 140, 124, { scale: 1.3 }],
    [lens, 268, 200, { scale: 1.2 }],
  ),
});
