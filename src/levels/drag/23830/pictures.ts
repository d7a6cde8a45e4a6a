/** A school of swordsmen on a needle of rock, moved forward by a few hundred years, while its enemy comes a peak nearer. */
import {
  at,
  C,
  card,
  cel,
  changing,
  clipTo,
  type Drawing,
  dyed,
  ellipse,
  fill,
  framed,
  gradient,
  guest,
  head,
  INK,
  line,
  mix,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  polygon,
  prop,
  rod,
  roundRect,
  small,
  stack,
  tiledRoof,
  vendingMachine,
  well,
  words,
} from '../../../../kit/index.ts';

/**
 * The arc runs clockwise from the lower right nearly all the way round, and the arrowhead carries
 * on in the same direction, so the clock reads as going forward.
 */
const ahead = stack(
  cel(ellipse(0, 0, 27), '#CFF3FF'),
  line('M0,0V-15M0,0h11', INK, 4),
  line('M16,12A20,20 0 1 1 18,-8', C.blue, 4),
  fill('M26,-12l-12,-2l5,12z', C.blue),
);
/**
 * Whoever spreads this and sets wears replaces the list, which is why the goatee is named again in
 * NOW and in pair 15.
 */
const hero: PersonOptions = { hair: 'topknot', wears: ['goatee'] };
/**
 * Base of the pupil at the feast and of both halves of pair 13, so he stays recognisable in new
 * clothes.
 */
const boy: PersonOptions = { age: 'teen', hair: 'topknot' };
/**
 * Neither half of pair 14 sets wears, so the hairpins stay when her clothes change.
 */
const lady: PersonOptions = { sex: 'f', hair: 'bun', wears: ['hairpins'] };
/**
 * The shaft is stroked twice, 15 and 7 wide, for an ink edge of 4. It leans about 35 degrees and
 * the phone 30, so the phone seems to continue it just past the upper end.
 */
const stick = stack(
  line('M-44,60L30,-44', INK, 15),
  line('M-44,60L30,-44', '#C9D3E2', 7),
  at(phone([], { height: 74 }), 42, -62, { turn: 30 }),
);
/**
 * The label spans -24 to 2, so both characters are centred at -11, one above the other, to be read
 * downward. The dashes on the right are the stitching.
 */
const book = stack(
  cel(roundRect(-34, -46, 68, 92, 4), '#5A7FB8'),
  cel(roundRect(-24, -36, 26, 64, 2), '#FFF6E3', { line: 3 }),
  at(words('秘', 22), -11, -18),
  at(words('籍', 22), -11, 10),
  line('M26,-40v80', '#FFFFFF', 4, { dash: '8 8' }),
);
/**
 * The screen is inset by 9 on all four sides; a change to the case has to be carried over to it.
 */
const tablet = stack(
  cel(roundRect(-42, -54, 84, 108, 10), '#3A3550'),
  fill(roundRect(-33, -45, 66, 90, 4), '#BFEBFF'),
  prop('man-in-lotus-position', 56, { y: -8, line: 2 }),
  line('M-24,34h48', C.red, 6),
);
/**
 * The glowing ring is drawn before the pot, which stands over it. There is no flame here, unlike
 * in the stove it replaces: pair 14 waits for this one in the level's needs.
 */
const cooker = stack(
  cel(roundRect(-62, -14, 124, 26, 8), '#3A3550'),
  line(ellipse(0, -6, 34, 5), C.red, 5),
  at(prop('pot-of-food', 84), 0, -48),
  cel(ellipse(46, 2, 6), C.green, { line: 2 }),
);
/**
 * Hung up twice at a scale of 0.8, which puts its upper edge 33.6 above its middle. The cords in
 * pair 8 end at -30 and those in the feast at 790, just behind the sign, so another height or
 * scale needs other cords.
 */
const neon = stack(
  cel(roundRect(-74, -42, 148, 84, 14), '#2B2357'),
  line(roundRect(-66, -34, 132, 68, 10), C.pink, 5),
  at(words('有网', 48, { colour: '#7CF3FF' }), 0, 0),
);
/** He balances on two of them, and dances on the machine that follows. */
const underFoot = (drawing: Drawing) => framed(drawing, -92, -108, 184, 112);
/**
 * Each pair is a post's middle and its height above the ground at 0. The two inner ones are
 * equally high, 86, and give level footing. The frame is the same as the dance machine's, so one
 * can take the other's place without a jump.
 */
const posts = underFoot(
  stack(
    [
      [-62, 48],
      [-20, 86],
      [20, 86],
      [62, 60],
    ].map(([x = 0, h = 0]) =>
      cel(roundRect(x - 15, -h, 30, h, 6), '#A8673A', { inside: fill(ellipse(x, -h + 7, 11, 4), '#E9B878') }),
    ),
  ),
);
/**
 * The narrower upper edge makes the top look like a surface seen at a slant. Pads 34 wide stand 42
 * apart, leaving gaps of 8. Number and String are there because the mixed pairs are typed as
 * number or string.
 */
const danceMat = underFoot(
  stack(
    cel(roundRect(-86, -74, 172, 74, 10), '#4A3F8F', {
      inside: line('M-70,-20H70', C.pink, 8, { dash: '12 12' }),
    }),
    cel(polygon([-68, -106], [68, -106], [86, -66], [-86, -66]), '#6E5FC0'),
    [
      [-42, C.pink],
      [0, C.yellow],
      [42, C.teal],
    ].map(([x, colour]) => cel(roundRect(Number(x) - 17, -97, 34, 20, 4), String(colour), { line: 2.5 })),
  ),
);
/** Nothing but ribs, and too tired to gallop. */
const nag = stack(
  rod('M-14,14V64M50,10V62', '#B07A4E', 11),
  cel('M52,-12Q84,-6 74,48Q60,40 60,20z', '#5A3A32'),
  cel(
    'M-74,-74Q-58,-88 -46,-70Q-36,-36 -20,-22Q16,-8 44,-22Q64,-16 60,14Q50,30 30,20Q0,12 -24,24Q-46,24 -46,0L-66,-40z',
    '#D39A62',
    { inside: line('M-6,-12q8,14 0,26M10,-10q8,12 0,24M26,-12q8,14 0,26', '#A8703F', 5) },
  ),
  rod('M-32,14V66M34,14V66', '#D39A62', 11),
  cel('M-58,-88Q-40,-78 -52,-58L-82,-30Q-100,-24 -104,-40Q-102,-52 -78,-74z', '#D39A62'),
  cel('M-58,-90Q-32,-84 -28,-52Q-22,-32 -10,-22Q-34,-24 -44,-46Q-56,-60 -52,-74z', '#5A3A32', { line: 4 }),
  line('M-78,-58q8,6 14,-2M-94,-42l3,4M-96,-32q8,4 12,-2', INK, 4),
);
/**
 * One blade, tip upward, is repeated at 0, 90, 180 and 270 degrees about 0,0. The hub comes last
 * and covers the point where all four meet.
 */
const dart = stack(
  Array.from({ length: 4 }, (_, i) =>
    at(cel(polygon([0, -46], [13, -10], [0, 0], [-13, -10]), '#C9D3E2'), 0, 0, { turn: i * 90 }),
  ),
  cel(ellipse(0, 0, 9), '#5A5470', { line: 3 }),
);
/**
 * The darts of the old target come back, smaller, as what holds things to the door. One sits above
 * the split at -24 and one below it.
 */
const magnets = stack(
  cel(roundRect(-48, -70, 96, 140, 10), '#E8F4F8', { inside: line('M-50,-24h100', '#9FB6C9', 5) }),
  at(dart, -16, 8, { scale: 0.5 }),
  at(dart, 22, -46, { scale: 0.4 }),
  cel(roundRect(-2, 14, 34, 30, 2), '#FFE066', { line: 2.5 }),
);
/**
 * Each triple is left, top and size. Squares of 20 take three corners, and the fourth, at the
 * lower right, has only small ones, which is what makes it look like a code to scan.
 */
const code = stack(
  cel(roundRect(-46, -56, 92, 112, 8), '#3FB46A'),
  fill(roundRect(-34, -32, 68, 68, 3), '#FFFFFF'),
  [
    [-26, -24, 20],
    [8, -24, 20],
    [-26, 10, 20],
    [0, 0, 8],
    [12, 8, 8],
    [20, 22, 8],
    [4, 24, 8],
    [0, -20, 5],
  ].map(([x = 0, y = 0, s = 8]) => fill(roundRect(x, y, s, s, 2), INK)),
  line('M-24,46h48', '#FFFFFF', 6),
);

/**
 * x is the middle of the summit, top its height and half its half width. The foot at 1400 is
 * wider, 1.4 and 1.5 times half to left and right: needle(838, 690, 46) is 92 across at the top
 * and about 133 at the bottom. Edge and cracks are mixed from its own colour, which keeps it pale
 * and distant. The foot is cut off straight, so something in front should hide it, as the ground
 * does in the feast.
 */
const needle = (x: number, top: number, half: number, colour: string) =>
  cel(
    path`M${x - half},${top}q${half * 0.4},-16 ${half},-8t${half},8L${x + half * 1.5},1400H${x - half * 1.4}z`,
    colour,
    {
      line: 4,
      ink: mix(colour, '#4A5A7E', 0.5),
      inside: line(
        path`M${x - half * 0.3},${top + 40}l-10,130l16,160M${x + half * 0.4},${top + 30}l14,190`,
        mix(colour, '#4A5A7E', 0.25),
        7,
      ),
    },
  );
/**
 * Twelve ellipses are joined into one path, so the opacity counts once and overlaps don't turn
 * whiter. They reach from -112 to 1128, past both edges of the screen.
 */
const mist = (y: number, opacity: number) =>
  fill(
    Array.from({ length: 12 }, (_, i) => ellipse(i * 96 - 20, y + (i % 3) * 16, 92, 34 + (i % 2) * 10)).join(''),
    '#FFFFFF',
    { opacity },
  );
/**
 * The order is the depth. The mists at 900 and 1010 lie over the right needle but under the left
 * one, which therefore looks nearer.
 */
const heights = stack(
  fill('M0,0H1000V1750H0z', gradient(['#9FC4EE', '#FFE3CF', '#FFF3E6'], { end: 0.7 })),
  mist(760, 0.7),
  needle(838, 690, 46, '#9FB2DA'),
  mist(900, 0.6),
  mist(1010, 0.7),
  needle(206, 802, 74, '#8BA0CE'),
);
/**
 * All heights are measured up from floor, and the roof comes last to cover the tops of the posts.
 * The background scales it by 0.88 and moves it: 946 * 0.88 + 113 is about 945, so the floor stays
 * where it was while the middle goes from 500 to 588.
 */
const hall = (floor: number) =>
  stack(
    cel(path`M286,${floor - 260}H714V${floor}H286z`, '#F6DFB4', {
      inside: fill(path`M286,${floor - 250}H714v26H286z`, '#D9B27A'),
    }),
    [286, 430, 570, 714].map((x) => cel(path`M${x - 12},${floor - 256}h24v256h-24z`, '#C9544A')),
    at(tiledRoof(420, 84, '#5E86B8'), 500, floor - 250, { scale: 1.28 }),
  );

/**
 * The origin is at the guard, with the blade 142 upward and the grip 54 downward. Turned by 180 it
 * points down, and a clip hides the tip so that it seems stuck: in pair 1 the cut at 104 takes
 * away the last 38.
 */
const sword = stack(
  cel('M-9,0V-120L0,-142L9,-120V0z', '#E6EEF8', { inside: line('M0,0V-130', '#A9B8D0', 4) }),
  cel(roundRect(-28, -4, 56, 13, 6), '#F2C14E'),
  cel(roundRect(-8, 8, 16, 46, 6), '#8A4A3A'),
);
/**
 * Shared by the small figure on the far peak, the guest and the banner, so that he is known again
 * by hat, moustache and colour.
 */
const FOE: PersonOptions = { as: 'swordsman', colour: '#8E2F4A', wears: ['bambooHat', 'moustache'] };
/**
 * Has the same hoodie and colour as the second half of pair 15. Change them together, or the hero
 * arrives at the feast in other clothes.
 */
const NOW: PersonOptions = { ...hero, outfit: 'hoodie', colour: '#3F9FD8', wears: ['goatee'] };

/** Enemies since ten years: each has an eye on his phone, and chopsticks for the last rib. */
const sticks = (turn: number) =>
  at(stack(rod('M-5,20V-176', '#C9544A', 5), rod('M6,20V-170', '#C9544A', 5)), 0, 0, { turn });
/** One hand fences toward the middle, the other one holds the phone. */
const fencing = (side: 1 | -1): PersonOptions => {
  // side is 1 or -1 and mirrors the reach: 92 to the right for the hero, 92 to the left for his
  // enemy. The const assertion keeps a pair instead of a list of numbers.
  const fence = { to: [side * 92, 300] as const };
  // The opposite sign puts the phone on the outer side, a little higher than the fencing hand.
  const read = { to: [side * -88, 262] as const };
  // Lifted by 34 from the hand, and tilted the opposite way for each of the two.
  const screen = at(phone([], { height: 92 }), 0, -34, { turn: side * -12 });
  // The first entry is the arm on the left of the picture, and armsDo and holds must agree on
  // that. For side 1 the left arm reads at -88; for side -1 the left arm fences at -92, so both
  // lists are swapped.
  return side > 0
    ? { armsDo: [read, fence], holds: [screen, sticks(52)] }
    : { armsDo: [fence, read], holds: [sticks(-52), screen] };
};
/**
 * Three arcs, 16, 32 and 48 to either side, open upward from 0,0. Placed at 642,480 in the feast,
 * they rise just above the end of the sword's grip, near 646,501.
 */
const waves = line('M-16,0Q0,-16 16,0M-32,-14Q0,-46 32,-14M-48,-28Q0,-76 48,-28', '#FFFFFF', 9);
/**
 * The name is painted on the bowl. On the table 大侠 stands on the left and 仇人 on the right, the
 * names that the two guests carry.
 */
const bowl = (name: string) =>
  stack(cel('M-56,-34H56Q48,28 20,30H-20Q-48,28 -56,-34z', '#FFFFFF'), at(words(name, 32, { colour: C.red }), 0, -6));

/**
 * The second arm is the raised one, so the sword is the second thing held. The far picture places
 * the signal by this drawing's x, y and width; after a change of pose, check that the share of
 * 0.76 still meets the sword.
 */
const enemy = small(
  onFeet(
    person({
      ...FOE,
      shadow: false,
      mood: 'angry',
      armsDo: ['hips', 'up'],
      legsDo: ['stand', { to: [20, 120] }],
      holds: [undefined, at(sword, 0, -20)],
    }),
  ),
  0.42,
);
/** Full strength, over his sword. */
const signal = [18, 34, 50].map((r) => line(path`M${-r},${-r * 0.6}Q0,${-r * 1.5} ${r},${-r * 0.6}`, '#2F6FE0', 9));

/**
 * Keys 1 to 15 under changing are the ids that needs and SOUNDS use in index.ts, each with its old
 * form first and its modern one second. The closing there cuts to feast by name. In that picture
 * the hall's floor and the upper edge of the ground are both 1000 and have to move together.
 */
export default pictures('f23830', {
  bg: ownScreen(
    heights,
    cel('M110,1000Q200,930 300,952T520,944T760,950Q860,940 892,1004L800,1400H200z', '#CDBFB4', {
      inside: stack(
        fill('M100,1000Q200,930 300,952T520,944T760,950Q860,940 900,1004Q860,1220 500,1212T100,1000z', '#E6DACB'),
      ),
    }),
    at(hall(946), 148, 113, { scale: 0.88 }),
  ),
  far: stack(enemy, at(stack(signal), enemy.x + enemy.width * 0.76, enemy.y + 6)),
  sun: stack(fill(ellipse(0, 0, 70), '#FFE9B0', { opacity: 0.7 }), cel(ellipse(0, 0, 50), '#FFD56B', { line: 4 })),
  bowl: at(bowl('饭'), 0, 0, { scale: 0.6 }),
  desk: stack(
    [-92, 76].map((x) => cel(roundRect(x, -70, 18, 70, 4), '#8A5230')),
    cel(roundRect(-118, -84, 236, 24, 8), '#C98A4E', { inside: line('M-120,-68H120', '#A5683A', 5) }),
  ),
  feast: ownScreen(
    fill('M0,0H1000V1750H0z', gradient(['#5B4FA8', '#E58A9A', '#FFD9A8'], { end: 0.6 })),
    needle(180, 700, 60, '#8F7FC0'),
    needle(850, 660, 70, '#8F7FC0'),
    mist(960, 0.5),
    hall(1000),
    line('M350,748V790M440,748V790', INK, 6),
    at(neon, 394, 810, { scale: 0.8 }),
    // Driven into the ridge, hilt up, as an antenna.
    clipTo(at(sword, 640, 560, { turn: 186, scale: 1.1 }), 'M500,400H800V660H500z'),
    line('M622,660L634,648L648,658L664,650', INK, 5),
    at(waves, 642, 480),
    fill('M0,1000H1000V1750H0z', '#D8C7BC'),
  ),
  board: stack(
    cel('M-330,0Q-330,-56 0,-56T330,0V260H-330z', C.red, { inside: line('M-340,36Q0,76 340,36', '#FFD98A', 10) }),
    cel(ellipse(0, -10, 336, 54), '#E2604F'),
    cel(ellipse(0, -24, 92, 24), '#FFFFFF'),
    at(bowl('大侠'), -200, -22),
    at(bowl('仇人'), 200, -22),
  ),
  hero: guest('大侠', { ...NOW, mood: 'doubt', look: -1, ...fencing(1) }),
  foe: guest('仇人', { ...FOE, mood: 'doubt', look: 1, ...fencing(-1) }),
  pupil: guest('徒弟', {
    ...boy,
    outfit: 'sport',
    wears: ['headphones'],
    mood: 'smug',
    pose: 'eat',
    holds: [undefined, prop('meat-on-bone', 110)],
  }),
  token: ahead,
  banner: card.plain(
    card.ground('plain', '#E58A9A'),
    [head({ ...hero, mood: 'doubt', look: -1 }), 62, 132, { scale: 0.84 }],
    [head({ ...FOE, mood: 'doubt', look: 1 }), 258, 132, { scale: 0.84 }],
    [sticks(38), 112, 170],
    [sticks(-38), 208, 170],
    [at(waves, 0, 0, { scale: 0.66 }), 160, 44],
  ),
  ...changing({
    1: [clipTo(at(sword, 0, 0, { turn: 180 }), 'M-60,-80H60V104H-60z'), stick],
    2: [
      stack(prop('dove', 92), cel(roundRect(20, 26, 30, 18, 3), '#FFFFFF', { line: 3 })),
      prop('ph:drone', 112, { tint: '#5B7FD0', second: '#CFE3FF' }),
    ],
    3: [book, tablet],
    4: [nag, prop('kick-scooter', 140)],
    5: [
      cel('M-70,14Q0,-92 70,14Q0,34 -70,14z', '#E9C98A', {
        inside: line('M-60,12L0,-40L60,12M-26,20L0,-40L26,20', '#B98A4E', 4),
      }),
      stack(
        cel('M-58,14C-66,-66 66,-66 58,14z', C.red, {
          inside: line('M-30,-40Q-34,-10 -34,12M0,-48V12M30,-40Q34,-10 34,12', '#FFFFFF', 9),
        }),
        line('M-50,14Q0,64 50,14', INK, 6),
      ),
    ],
    6: [
      stack(
        cel(roundRect(-56, -40, 112, 62, 10), '#B98F78'),
        fill('M-24,22V0Q0,-24 24,0V22z', '#3D2436'),
        prop('fire', 38, { y: 8, line: 3 }),
        cel('M-60,-44H60Q40,-14 0,-14T-60,-44z', '#5A5470'),
      ),
      cooker,
    ],
    7: [well(), vendingMachine({ colour: '#3F9FD8' })],
    8: [
      stack(
        line('M0,-64L-30,30M0,-64L30,30', INK, 4),
        cel(roundRect(-13, -2, 26, 30, 6), '#FFF6E3'),
        prop('fire', 26, { y: -18, line: 3 }),
        cel(ellipse(0, 30, 36, 9), '#C98A4E'),
      ),
      stack(line('M-40,-64V-30M40,-64V-30', INK, 5), at(neon, 0, 0, { scale: 0.8 })),
    ],
    9: [posts, danceMat],
    10: [
      stack(
        rod('M-26,20L-44,96M26,20L44,96', '#A8673A', 8),
        cel(ellipse(0, 0, 50), '#E9C98A'),
        fill(ellipse(0, 0, 34), C.red),
        fill(ellipse(0, 0, 17), '#FFF6E3'),
        at(dart, 16, -14, { scale: 0.6 }),
        at(dart, -20, 12, { scale: 0.6, turn: 20 }),
      ),
      at(magnets, 0, 0, { scale: 1.2 }),
    ],
    11: [dyed(prop('abacus', 96), '#C9D3E2'), code],
    12: [
      stack(
        line('M-66,-44Q0,-30 66,-44', INK, 5),
        cel('M-52,-40Q0,-26 52,-40Q30,10 0,46Q-30,10 -52,-40z', '#4A4470', {
          inside: line('M-40,-26Q0,-12 40,-26', '#6E66A0', 6),
        }),
        [-44, 44].map((x) => cel(roundRect(x - 5, -54, 10, 22, 3), '#E8B070', { line: 3 })),
      ),
      stack(
        line('M-66,-58Q0,-44 66,-58', INK, 5),
        cel('M-38,-50Q0,-62 38,-50Q52,0 22,40Q0,56 -22,40Q-52,0 -38,-50z', '#F4F8FF', {
          inside: fill(ellipse(-16, -14, 9, 6) + ellipse(16, -14, 9, 6) + ellipse(0, 24, 12, 5), '#B9A6C4'),
        }),
        [-28, 28].map((x) => cel(roundRect(x - 5, -66, 10, 22, 3), '#E8B070', { line: 3 })),
      ),
    ],
    13: [
      guest('徒弟', {
        ...boy,
        outfit: 'monk',
        pose: 'bar',
        mood: 'sad',
        holds: [prop('bucket', 90), prop('bucket', 90)],
      }),
      guest('徒弟', { ...boy, outfit: 'sport', pose: 'phone', mood: 'happy', wears: ['headphones'] }),
    ],
    14: [
      guest('师娘', {
        ...lady,
        outfit: 'hanfu',
        pose: 'hold',
        mood: 'doubt',
        holds: [undefined, prop('kitchen-knife', 90)],
      }),
      guest('师娘', {
        ...lady,
        outfit: 'apron',
        colour: '#FF86AE',
        pose: 'hold',
        mood: 'happy',
        holds: [undefined, prop('glass-of-milk', 80)],
      }),
    ],
    15: [
      guest('大侠', {
        ...hero,
        outfit: 'swordsman',
        wears: ['goatee', ['cape', '#3F6F8F']],
        pose: 'crossed',
        mood: 'doubt',
      }),
      guest('大侠', {
        ...hero,
        outfit: 'hoodie',
        colour: '#3F9FD8',
        wears: ['goatee', 'sunglasses'],
        pose: 'hips',
        mood: 'smug',
      }),
    ],
  }),
});
