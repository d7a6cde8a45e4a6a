/** A leaking house by the river in the rainy season, mended with what the ship's chandler had left. */
import {
  at,
  banknote,
  bathtub,
  bed,
  bulb,
  C,
  card,
  cel,
  centred,
  chair,
  changing,
  clipTo,
  clock,
  cloud,
  cottage,
  cracked,
  crock,
  type Drawing,
  ellipse,
  fill,
  glow,
  guest,
  head,
  INK,
  lighthouse,
  line,
  ownScreen,
  path,
  pictures,
  pillow,
  plaque,
  polygon,
  prop,
  rod,
  roundRect,
  stack,
  WOOD,
  wet,
  words,
} from '../../../../kit/index.ts';

/** Nobody has noticed yet what this house is built like: boards hide what it stands on. */
const cellar = stack(
  [-250, -90, 70, 210].map((x) => stack(line(path`M${x},90V260`, INK, 21), line(path`M${x},90V260`, '#8A6A50', 12))),
  cel(roundRect(-296, 0, 568, 126, 4), '#A8937E', {
    inside: line(
      'M-250,0V130M-204,0V130M-158,0V130M-112,0V130M-66,0V130M-20,0V130M26,0V130M72,0V130M118,0V130M164,0V130M210,0V130',
      '#8A7563',
      5,
    ),
  }),
  cel('M-40,126V52Q-40,26 0,26T40,52V126z', '#5A4A5C'),
  cel(roundRect(-312, -16, 632, 26, 6), '#D9A06A'),
);
/** In every round window somebody with a bowl. */
const ship = stack(
  rod('M-300,-50L-346,-84', WOOD.rail, 12),
  cel('M-334,-66Q-290,-14 -230,-4H300Q300,84 256,150H-200Q-300,100 -334,-66z', '#E0705A', {
    inside: line('M-296,132H276', '#FFFFFF', 12),
  }),
  line('M-322,-60Q-284,-10 -228,-4H306', INK, 30),
  line('M-322,-60Q-284,-10 -228,-4H306', '#FFE3B0', 20),
  (
    [
      [-134, { sex: 'f', hair: 'bun', mood: 'laugh' }],
      [-30, { hair: 'crew', mood: 'shock' }],
      [74, { sex: 'f', age: 'old', hair: 'curly', hairColour: 'white', mood: 'smug' }],
      [178, { age: 'child', hair: 'fringe', mood: 'laugh' }],
    ] as const
  ).map(([x, look]) =>
    stack(
      cel(ellipse(x, 66, 48, 48), '#FFCB3D'),
      fill(ellipse(x, 66, 37, 37), '#FFF0C8'),
      clipTo(at(centred(head(look)), x, 70, { scale: 0.46 }), ellipse(x, 66, 37, 37)),
      prop('steaming-bowl', 44, { x: x + 20, y: 96, line: 3 }),
    ),
  ),
);
/** The cabin stands open to the river, and one sees that it rains harder inside than out. */
const cabin = (isDry: boolean) =>
  stack(
    cel(roundRect(-190, -250, 380, 250, 6), '#C98A5A'),
    cel(roundRect(-170, -232, 340, 232, 4), isDry ? '#FFE9BC' : '#8C8FB5', {
      inside: isDry
        ? line('M-100,-232V0M-30,-232V0M40,-232V0M110,-232V0', '#F7D9A0', 7)
        : stack(
            Array.from({ length: 24 }, (_, k) =>
              line(path`M${((k * 71) % 330) - 160},${-((k * 47) % 210) - 10}l-7,26`, '#CFE6FF', 5),
            ),
            fill(ellipse(0, -4, 150, 14), '#6FA8D8'),
          ),
    }),
  );
/**
 * The first look of thing 1. Its eaves lie on y 0, 452 wide, and the sail that replaces it also
 * rises from y 0, so one spot in scene.ts serves both. The holes sit at x -84, 0 and 84 because 1
 * is in neither LEFT nor RIGHT in index.ts and its weight comes to 0; a hole moved to one side
 * would make the picture tell the player otherwise.
 */
const roof = stack(
  cel(polygon([-170, -104], [170, -104], [226, 0], [-226, 0]), '#8A7F96', {
    inside: stack(
      line('M-206,-36H206M-190,-70H190', '#6E6480', 5),
      // As many on the left as on the right: it weighs on neither.
      fill([ellipse(-84, -42, 28, 17), ellipse(0, -62, 26, 16), ellipse(84, -42, 28, 17)].join(''), '#2F2A48'),
    ),
  }),
);
/**
 * The mast is the same line twice, 19 wide in ink and then 10 in wood, which leaves an outline of
 * 4.5 on either side. The sails come after it and start 14 off its middle, so the wood stays
 * visible between them. The boom is drawn last to cover the foot of the mast and the lower end of
 * its outline.
 */
const sail = stack(
  line('M0,0V-330', INK, 19),
  line('M0,0V-330', WOOD.rail, 10),
  cel('M14,-316Q260,-190 216,-34Q110,-60 14,-34z', '#FFFFFF', {
    inside: stack(line('M14,-220Q120,-214 214,-150M14,-120Q120,-120 230,-80', '#F2606E', 20)),
  }),
  cel('M-14,-290Q-170,-170 -156,-34Q-80,-56 -14,-34z', '#FFFFFF'),
  cel(polygon([4, -330], [64, -314], [4, -298]), C.red),
  cel(roundRect(-210, -10, 420, 24, 8), '#FFE3B0'),
);
/**
 * Paints a whole screen 1000 wide, from back to front: sky, hills, water, waves, bank, rain, and
 * last whatever is passed in, so that the extras lie over everything else. Waves and rain are
 * scattered by multiplying and taking the remainder, not by chance, so the picture is the same
 * each time: wave 6 starts at 6 * 173 % 960 = 78 across and 1080 + 6 * 61 % 280 = 1166 down. The
 * cloud rows mix numbers and a colour, hence the String and Number around their values.
 */
const river = (isWet: boolean, ...more: Drawing[]) =>
  ownScreen(
    fill('M0,0H1000V1750H0z', isWet ? '#8497B8' : '#8FDCF7'),
    isWet
      ? [
          [120, 470, '#6F82A6'],
          [420, 430, '#7B8EB0'],
          [760, 480, '#6F82A6'],
        ].map(([x, y, colour]) => at(cloud(String(colour)), Number(x), Number(y), { scale: 1.9 }))
      : [
          at(glow(150, '#FFF3B0'), 200, 560),
          cel(ellipse(200, 560, 52, 52), '#FFD95E'),
          at(cloud(), 640, 520),
          at(cloud(), 860, 620),
        ],
    fill('M0,900Q160,780 330,860T640,830T1000,860V1200H0z', isWet ? '#6F9A8E' : '#8ED0A0'),
    fill('M0,960Q260,910 520,950T1000,940V1200H0z', isWet ? '#5F8A72' : '#79C06A'),
    fill('M0,1046H1000V1750H0z', isWet ? '#5C86AC' : '#4FB3E0'),
    Array.from({ length: 16 }, (_, k) =>
      line(path`M${(k * 173) % 960},${1080 + ((k * 61) % 280)}q18,-12 36,0t36,0`, '#FFFFFF', 5),
    ),
    cel('M768,1750V1072Q780,1036 850,1030H1020V1750z', isWet ? '#6B8F5E' : '#86C25E'),
    isWet &&
      Array.from({ length: 46 }, (_, k) =>
        line(path`M${(k * 137) % 1000},${430 + ((k * 97) % 900)}l-9,34`, '#DCEBFF', 4),
      ),
    more,
  );
/**
 * Drawn around its own middle, 16 up and 16 down, and wider at the near edge (180) than at the far
 * one (148) so that it seems to lie flat. The words say "welcome home"; they are for the closing
 * picture, where the mat lies on the jetty and there is no house behind it.
 */
const mat = stack(
  cel(polygon([-74, -14], [74, -14], [90, 16], [-90, 16]), '#C9784E'),
  at(words('欢迎回家', 28, { colour: '#FFF0D0' }), 0, 1),
);
/**
 * Either look is a circle around 0, 0, so the mended one covers the place of the broken one. The
 * eight rivets are 0.785 apart, about an eighth of a full turn in radians: rivet 2 falls at 1.57,
 * straight below the middle. At a distance of 36 and 3.4 thick they reach from 32.6 to 39.4, which
 * keeps them on the wooden rim between the glass at 29 and the edge at 42.
 */
const hole = (isShip: boolean) =>
  isShip
    ? stack(
        cel(ellipse(0, 0, 42), '#C98A4E'),
        cel(ellipse(0, 0, 29), '#8FE0F2', { inside: line('M-16,4l18,-20', '#FFFFFF', 6) }),
        Array.from({ length: 8 }, (_, i) =>
          fill(ellipse(Math.cos(i * 0.785) * 36, Math.sin(i * 0.785) * 36, 3.4), '#7A4632'),
        ),
      )
    : stack(
        cel(ellipse(0, 0, 40), '#8A6A50'),
        fill(ellipse(0, 0, 28), '#2F3560'),
        fill('M-26,-8l30,-18l-10,26l20,4l-30,22z', '#9FC6D9'),
      );
/**
 * The funnel and the brick chimney both stand on y 0 and are about as tall, 84 and 80. The outer
 * at() around the chimney moves nothing; it is there for the tilt of 14 degrees, which turns the
 * bricks and their joints together. The funnel stays upright, with its horn to the right and the
 * puff of sound beyond that, flipped.
 */
const smoke = (isHorn: boolean) =>
  isHorn
    ? stack(
        cel(polygon([-26, 0], [26, 0], [22, -84], [-22, -84]), '#E8455E', {
          inside: line('M-30,-56h60', '#FFFFFF', 16),
        }),
        at(stack(cel(polygon([-8, -12], [36, -28], [36, 28], [-8, 12]), C.yellow)), 22, -60),
        prop('dashing-away', 48, { x: 88, y: -62, flip: true }),
      )
    : at(
        cel(roundRect(-22, -80, 44, 80, 4), '#B8705A', {
          inside: line('M-22,-56h44M-22,-30h44M0,-56v26', '#8F5242', 4),
        }),
        0,
        0,
        { turn: 14 },
      );
/**
 * The four pickets are set at uneven distances, and each is turned about its own foot because it
 * is drawn at x 0 and only then moved to x. The broken crossbar ends at 20, where the third picket
 * begins, so that one leans by 22 degrees with nothing to hold it. On the ship's railing the bars
 * come after the posts and the buoy after both, since it hangs in front.
 */
const rails = (isShip: boolean) =>
  isShip
    ? stack(
        [-70, -24, 24, 70].map((x) => cel(roundRect(x - 6, -64, 12, 64, 4), '#FFFFFF')),
        line('M-84,-60H84M-84,-32H84', INK, 14),
        line('M-84,-60H84M-84,-32H84', '#FFFFFF', 6),
        prop('ring-buoy', 50, { y: -30, line: 3 }),
      )
    : stack(
        [-70, -24, 30, 66].map((x, i) =>
          at(cel(polygon([-10, 0], [-10, -56], [0, -70], [10, -56], [10, 0]), '#B9A08E'), x, 0, {
            turn: [-8, 4, 22, -14][i],
          }),
        ),
        line('M-84,-40L20,-28', INK, 9),
      );
/**
 * The count of spokes and the angle between them belong together: 8 * 45 and 6 * 60 both make 360,
 * so changing one means changing the other. The helm's spokes are 62 long on a rim of 38, and the
 * 24 left over are the handles. Each spoke brings its own ink, which cuts into its neighbours near
 * the middle; the yellow hub has to come last to hide that.
 */
const bike = (isHelm: boolean) =>
  isHelm
    ? stack(
        rod('M0,0V96', '#8A5A3C', 16),
        line(ellipse(0, 0, 38), INK, 19),
        line(ellipse(0, 0, 38), '#A8673A', 11),
        Array.from({ length: 8 }, (_, i) =>
          at(stack(line('M0,0V-62', INK, 12), line('M0,0V-62', '#C98A4E', 6)), 0, 0, { turn: i * 45 }),
        ),
        cel(ellipse(0, 0, 13), C.yellow),
      )
    : stack(
        line(ellipse(0, 0, 40), INK, 13),
        line(ellipse(0, 0, 40), '#8E9BBE', 4),
        Array.from({ length: 6 }, (_, i) => at(line('M0,0V-38', '#8E9BBE', 3), 0, 0, { turn: i * 60 })),
        line('M-10,14q40,40 10,56', INK, 6, { dash: '6 4' }),
      );
/**
 * The compass takes its size directly, while the clock is given none and is shrunk by at()
 * instead. The snoring sign stays outside that at(), so its place and size are not shrunk along
 * with the clock.
 */
const dial = (isCompass: boolean) =>
  isCompass
    ? prop('compass', 92)
    : stack(at(clock({}), 0, 0, { scale: 0.8 }), prop('zzz', 34, { x: 44, y: -44, line: 3 }));
/**
 * The hammock's posts stand 224 apart, close to the bed's width of 220, so both looks fill the
 * same room. The ropes are drawn first, and posts and cloth then hide their ends; the pillow comes
 * last to lie on top. Only the bed gets the plaque for double weight, further down.
 */
const bedOf = (isHammock: boolean) =>
  isHammock
    ? stack(
        line('M-112,-96L-84,-50M112,-96L84,-50', INK, 6),
        line('M-112,10V-104M112,10V-104', INK, 17),
        line('M-112,10V-104M112,10V-104', WOOD.rail, 9),
        cel('M-92,-56Q0,-10 92,-56Q60,20 0,20Q-60,20 -92,-56z', '#4FB3F0', {
          inside: line('M-60,-36Q-40,0 -20,16M0,-30V20M60,-36Q40,0 20,16', '#FFFFFF', 7),
        }),
        at(pillow(56), -50, -44, { turn: 24 }),
      )
    : at(bed({ width: 220 }), 0, 0, { turn: 6 });
/**
 * The closing picture uses the boat again, and its tow rope depends on this hull. Placed at 100,
 * 292 there, the right-hand tip at 104, -44 comes to 204, 248, and the rope ends at 200, 250. If
 * the hull changes its shape here, that rope has to follow.
 */
const tub = (isBoat: boolean) =>
  isBoat
    ? stack(
        cel('M-104,-44Q0,-20 104,-44Q92,10 50,16H-50Q-92,10 -104,-44z', '#FF8A2E', {
          inside: line('M-96,-20Q0,4 96,-20', '#FFFFFF', 9),
        }),
        line('M-20,-30L-74,-90', INK, 14),
        line('M-20,-30L-74,-90', '#E9B878', 7),
      )
    : cracked(bathtub({ width: 180, foam: false }));
/**
 * The rope's control point is at 46, but a curve like this only sags half as far, to 23 in the
 * middle. Even flags are rectangles and odd ones triangles, beginning with a red rectangle, and
 * they come after the rope so that their tops cover it.
 */
const flags = stack(
  line('M-150,0Q0,46 150,0', INK, 5),
  [C.red, C.yellow, C.blue, '#FFFFFF', C.green, C.orange].map((colour, i) => {
    // Six flags, 47 apart, run from -118 to 117 on a rope that ends at 150; a seventh would hang
    // at 164, in the air. The height below follows the sag: the first flag gets 18 - 13924 / 1100,
    // about 5, where the rope is at about 9, and the third about 17 where it is at 22. So every
    // top stays 3 to 5 above the rope, and another sag needs another divisor.
    const x = -118 + i * 47;
    return at(
      cel(i % 2 ? polygon([-16, 0], [16, 0], [0, 34]) : roundRect(-16, 0, 32, 30, 2), colour),
      x,
      18 - (x * x) / 1100,
    );
  }),
);
/**
 * The rope is the same curve as the one for the flags, so it stays put when thing 14 changes its
 * look. Names are matched to places by their order, shirt, socks, shorts; the fallback to socks
 * only satisfies the type checker while both lists hold three. All three hang at 44, without
 * following the sag.
 */
const washing = stack(
  line('M-150,0Q0,46 150,0', INK, 5),
  [-80, 0, 84].map((x, i) => at(wet(prop(['t-shirt', 'socks', 'shorts'][i] ?? 'socks', 54)), x, 44)),
);

/** Whatever counts twice says so. */
const heavy = (thing: Drawing, x: number, y: number, scale = 1) =>
  stack(thing, at(plaque('沉', 30, { colour: C.red }), x, y, { turn: -8, scale }));

/** What has sailed: the same house, a mast through its roof, the bath in tow. */
const gone = stack(
  line('M250,60Q316,226 200,250', INK, 5),
  at(cabin(true), -46, -10),
  at(flags, -46, -226, { scale: 0.94 }),
  at(bedOf(true), -90, -14, { scale: 0.8 }),
  stack(line('M-292,0V-300', INK, 17), line('M-292,0V-300', WOOD.rail, 8)),
  at(
    stack(
      cel(polygon([-44, -78], [44, -78], [34, -26], [-34, -26]), '#C98A4E', {
        inside: line('M-44,-54h88', '#8A5A3C', 6),
      }),
      prop('telescope', 62, { x: 16, y: -96, line: 3 }),
    ),
    -292,
    -280,
    { scale: 0.8 },
  ),
  at(sail, -46, -330, { scale: 0.86 }),
  cel(polygon([-196, -352], [104, -352], [176, -248], [-268, -248]), '#8A7F96', {
    inside: line('M-260,-284H190M-230,-318H190', '#6E6480', 5),
  }),
  at(cel(roundRect(-44, -30, 88, 46, 4), '#E9B878', { inside: line('M-36,-20l8,8M28,-20l8,8', INK, 4) }), -130, -290, {
    turn: -8,
  }),
  at(smoke(true), -196, -300, { scale: 0.7 }),
  at(lighthouse({ height: 130 }), 112, -262),
  ship,
  at(prop('anchor', 76), -232, 76),
  rod('M-238,24V44', '#8E9BBE', 6),
  at(bike(true), 262, -126, { scale: 1.3 }),
  fill('M-270,138q22,-14 44,0t44,0t44,0t44,0t44,0t44,0t44,0t44,0t44,0t44,0t44,0V170H-270z', '#4FB3E0'),
  prop('duck', 84, { x: 96, y: 214 }),
  at(tub(true), 100, 292),
  fill('M-30,290q24,-14 48,0t48,0t48,0t48,0t48,0V344H-30z', '#4FB3E0'),
  line('M-30,290q24,-14 48,0t48,0t48,0t48,0t48,0', '#FFFFFF', 6),
);

/**
 * The keys are what ties the pictures to the rest: scene.ts places them by name, and index.ts
 * looks up cellar and inside, cuts to away, and keeps postman and duck level when the house heels,
 * so a renamed key has to change there too. In changing, each number has its first look and then
 * its mended one, and it is the same number as in scene.ts and index.ts. The plaque is on the
 * first looks of 7, 12, 13 and 15, exactly the HEAVY list; nothing checks that the two agree.
 */
export default pictures('f23831', {
  bg: river(true),
  cellar,
  inside: cabin(false),
  /** He has the letter, the address and the mat; only the house is missing. */
  away: river(
    false,
    cel('M610,1236H1020V1760H610z', '#C98A54', {
      inside: line('M610,1290H1020M610,1350H1020M760,1236V1760M900,1236V1760', '#A8673A', 6),
    }),
    at(mat, 762, 1260, { scale: 1.1 }),
  ),
  gone,
  steers: guest('老水手', {
    age: 'old',
    as: 'sailor',
    wears: [['beret', '#FFFFFF'], 'beard'],
    mood: 'laugh',
    armsDo: ['wave', { to: [50, 140] }],
    shadow: false,
  }),
  runs: guest('邮差', {
    outfit: 'delivery',
    colour: '#3F8F6A',
    wears: [['cap', '#3F8F6A']],
    mood: 'shock',
    look: -1,
    armsDo: [{ to: [-126, 214] }, 'up'],
    legsDo: ['run', 'run'],
    holds: [
      stack(
        cel(roundRect(-66, -84, 132, 92, 6), '#FFFDF4', { line: 5 }),
        line('M-66,-82L0,-30L66,-82', INK, 5),
        cel(ellipse(0, -30, 14), C.red, { line: 4 }),
      ),
      undefined,
    ],
    shadow: false,
  }),
  token: banknote('100', { width: 76 }),
  banner: card.plain(
    card.ground('plain', '#8FDCF2'),
    [prop('sun', 60), 34, 34],
    [
      stack(
        line('M20,-120V-372', INK, 17),
        line('M20,-120V-372', WOOD.rail, 8),
        cel('M30,-366Q190,-300 160,-214Q96,-228 30,-214z', '#FFFFFF', {
          inside: line('M30,-318H170M30,-264H180', '#F2606E', 20),
        }),
        at(head({ age: 'old', as: 'sailor', wears: [['beret', '#FFFFFF'], 'beard'], mood: 'laugh' }), -66, -232, {
          scale: 0.74,
        }),
        cottage({ width: 250, height: 120, roof: '#E0605A' }),
      ),
      140,
      166,
      { scale: 0.47, turn: -6 },
    ],
    [prop('bird', 40, { flip: true }), 262, 46],
    [cel('M-20,22Q20,-8 60,18T140,18T220,18T300,18T380,18V90H-20z', '#2F86C8'), 0, 128],
    [line('M20,30q16,-12 32,0t32,0M180,38q16,-12 32,0t32,0', '#FFFFFF', 6), 0, 128],
  ),
  postman: guest('邮差', {
    outfit: 'delivery',
    colour: '#3F8F6A',
    wears: [['cap', '#3F8F6A']],
    pose: 'hold',
    mood: 'doubt',
    look: -1,
    holds: [undefined, prop('envelope', 74)],
  }),
  duck: stack(
    clipTo(prop('duck', 96), roundRect(-60, -60, 120, 88, 0)),
    line('M-40,30q14,-10 28,0t28,0t28,0', '#FFFFFF', 6),
  ),
  sailor: guest('老水手', {
    age: 'old',
    as: 'sailor',
    wears: [['beret', '#FFFFFF'], 'beard'],
    pose: 'hold',
    mood: 'scared',
    holds: [undefined, prop('bucket', 96)],
  }),
  ...changing({
    1: [roof, sail],
    2: [hole(false), hole(true)],
    3: [smoke(false), smoke(true)],
    4: [rails(false), rails(true)],
    5: [
      stack(
        cel(polygon([-64, -30], [40, -30], [50, -8], [70, 4], [70, 18], [-64, 18]), '#B9BFD2', {
          inside: line('M-64,-6h110', '#8E96B0', 5),
        }),
      ),
      stack(
        cel(polygon([-26, -40], [26, -40], [44, 30], [-44, 30]), '#E9B878', {
          inside: line('M-34,-20h68M-38,-2h76M-42,16h84', '#A8673A', 5),
        }),
      ),
    ],
    6: [
      stack(line('M0,0V-190', INK, 17), line('M0,0V-190', '#B9B078', 8)),
      stack(
        line('M0,0V-220', INK, 19),
        line('M0,0V-220', WOOD.rail, 10),
        line('M-56,-150H56', INK, 13),
        line('M-56,-150H56', WOOD.rail, 6),
        cel('M-50,-142Q0,-120 50,-142Q64,-90 46,-50Q0,-34 -46,-50Q-64,-90 -50,-142z', '#FFF6E3'),
        cel(polygon([4, -222], [52, -206], [4, -190]), C.yellow),
      ),
    ],
    7: [
      heavy(cracked(crock(110)), 0, -44, 1.1),
      stack(
        cel(roundRect(-52, -14, 104, 24, 8), '#C98A4E'),
        cel(ellipse(0, -62, 54), '#F0B25C'),
        cel(ellipse(0, -60, 32), '#8FE0F2'),
        line('M-32,-60h64M0,-92v64', '#C98A4E', 5),
      ),
    ],
    8: [
      at(cracked(chair({ width: 76, colour: '#D9B06A' })), 0, 0, { turn: 16 }),
      stack(
        line('M0,30V-30', INK, 17),
        line('M0,30V-30', WOOD.rail, 9),
        cel(polygon([-44, -78], [44, -78], [34, -26], [-34, -26]), '#C98A4E', {
          inside: line('M-44,-54h88', '#8A5A3C', 6),
        }),
        prop('telescope', 62, { x: 16, y: -96, line: 3 }),
      ),
    ],
    9: [bike(false), bike(true)],
    10: [bulb({ on: false, cord: 34 }), stack(glow(90, '#FFE9A0'), at(lighthouse({ height: 150 }), 0, 60))],
    11: [dial(false), dial(true)],
    12: [heavy(bedOf(false), 10, -78), bedOf(true)],
    13: [heavy(tub(false), -34, -36), tub(true)],
    14: [washing, flags],
    // Its rope already leads to the house.
    15: [
      stack(
        line('M-30,-10Q-70,-6 -104,-62', INK, 12),
        line('M-30,-10Q-70,-6 -104,-62', '#E9C58A', 6),
        heavy(prop('rock', 96), 4, 4),
      ),
      prop('anchor', 122),
    ],
  }),
});
