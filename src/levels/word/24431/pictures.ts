/** A departure hall in winter: the last call, and one suitcase for snow and sand. */

import {
  at,
  C,
  cel,
  clipTo,
  dressUp,
  ellipse,
  fill,
  gradient,
  head,
  INK,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  row,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Keeps card pictures at one size unless another is given: the goggles are 74 on their card and 84
 * when worn.
 */
const P = (name: string, size = 74) => prop(name, size);
/**
 * What stays the same about him in the hall, on the beach and on the banner. Each use spreads this
 * first and then overrides, as the beach does with trunks for the tee.
 */
const HE: PersonOptions = { hair: 'spiky', skin: 'tan', outfit: 'tee', colour: '#FFFFFF', look: 1 };
/**
 * Her counterpart, with the opposite look value, so that the two are turned differently by
 * default. The snow picture replaces outfit and colour after the spread.
 */
const SHE: PersonOptions = { sex: 'f', hair: 'tail', outfit: 'tee', colour: '#BFD9F5', shoes: '#C8703A', look: -1 };
/**
 * A single blade as carried in the hand; the pair on his feet at the end is drawn separately as
 * flipper.
 */
const fin = cel('M-12,-34H8L20,34H-34z', '#3FA7D6');
/**
 * The second blade is shifted by 30, so the pair reaches from -34 to 64 and is not centred on its
 * origin. The dress-up entry moves it back by 12.
 */
const fins = stack(fin, at(fin, 30, 4));
/**
 * Centred on its origin, and shared by the dress-up and the final snow picture so that both show
 * the same towel.
 */
const towel = cel(roundRect(-34, -28, 68, 56, 6), '#FF86AE', { inside: line('M-34,-8H34M-34,12H34', '#FFFFFF', 8) });
/**
 * The x given is the middle of a pad 30 wide.
 */
const pad = (x: number) => cel(roundRect(x - 15, -20, 30, 44, 9), '#5A5F86');
/**
 * At 21 to either side the pads cover 6 to 36, which leaves a gap of 12 between the knees.
 */
const knees = stack(pad(-21), pad(21));
/** Thicker than a crab's patience. */
const sock = cel(roundRect(-17, -34, 34, 68, 12), '#F2637A', {
  line: 4,
  inside: line('M-20,-18H20M-20,0H20', '#FFFFFF', 7),
});
/**
 * Builds a left and a right one from a single prop by mirroring the first, for boots and sandals
 * alike.
 */
const pairs = (name: string, size: number) => row([prop(name, size, { flip: true }), prop(name, size)], 6);
/** What both still wear when the posters have become one. */
const SOCKS = ['feet', at(row([sock, at(sock, 0, 0, { flip: true })], 14), 0, -22)] as const;
/**
 * Slot and drawing in one tuple, lifted by 56 from the feet to the knees. Without as const it
 * would widen to a plain array and lose the slot's literal type. The dress-up and the beach
 * picture both use it, so the pads cannot shift between them.
 */
const KNEES = ['feet', at(knees, 0, -56)] as const;
/**
 * Needs no lift, unlike the knee pads, since boots belong right at the feet.
 */
const BOOTS = ['feet', pairs('womans-boot', 52)] as const;
/**
 * Raised by 56 from the eyes, because she wears sunglasses as well and both have to be seen.
 */
const GOGGLES = ['eyes', at(P('goggles', 84), 0, -56)] as const;
/**
 * The laces come first, so that their lower ends at 64 vanish behind the skates centred at 84.
 */
const SKATES = [
  'neck',
  stack(
    line('M-40,0L-34,64M40,0L34,64', '#FFFFFF', 5),
    at(P('ice-skate', 58), -38, 84),
    at(P('ice-skate', 58), 38, 84),
  ),
] as const;
/** What makes a white shirt one for the beach. */
const flowers = stack(
  [
    [-24, -14],
    [22, -4],
    [-14, 30],
    [26, 42],
  ].map(([x = 0, y = 0]) => prop('hibiscus', 36, { x, y, line: 3 })),
);

/** A beach, a mountain, and between them what makes them one: snow comes down to the palms. */
const pine = (x: number, y: number, size: number) => prop('evergreen-tree', size, { x, y, line: 4 });
/**
 * A landscape 640 by 360 around its origin. The order matters: the sand comes after the mountain
 * and hides its flat foot, and trees and people come last. The shaded slope reaches to 360 and the
 * sun passes the right edge as well, so whoever uses this clips it to the box. It is kept apart
 * from the clues in poster24 because the closing picture shows the island without them.
 */
const isle = stack(
  fill('M-320,-180H320V180H-320z', gradient(['#6FC3F0', '#CFF0FF'])),
  fill('M-320,84H320V180H-320z', '#3FA7D6'),
  line('M-320,150q20,-14 40,0t40,0M120,156q20,-14 40,0t40,0t40,0M-60,164q20,-12 40,0t40,0', '#8FD3F0', 6),
  cel('M-130,104L-70,40L-30,56L60,-60L166,-166L236,-70L262,-56L340,60V104z', '#8FA3B8', {
    line: 5,
    inside: fill('M166,-170L200,20L250,110H360V-100z', '#7B90A8'),
  }),
  cel('M60,-60L166,-166L236,-70L212,-84L190,-44L160,-82L130,-36L100,-66L74,-44z', '#FFFFFF', { line: 4 }),
  cel('M-300,128Q-250,84 -150,84Q-40,70 60,84T320,76V118Q200,140 60,130Q-160,146 -300,128z', '#FFE3A0', { line: 5 }),
  pine(14, 44, 66),
  pine(60, 52, 54),
  prop('palm-tree', 130, { x: -210, y: 36 }),
  prop('umbrella-on-ground', 76, { x: -118, y: 74 }),
  prop('skier', 70, { x: 176, y: -10 }),
  prop('sun', 84, { x: 276, y: -126, line: 4 }),
);
/** What either of them has to reckon with there. */
const poster24 = stack(
  isle,
  // A hot spring, and somebody in it with a towel on the head.
  cel(ellipse(270, 54, 58, 22), '#7FD8E8', { line: 4 }),
  at(head({ hair: 'bald', mood: 'happy' }), 270, 20, { scale: 0.34 }),
  line(ellipse(270, 58, 36, 9), '#3D2436', 14),
  line(ellipse(270, 58, 36, 9), '#FFCB3D', 7),
  cel(roundRect(250, -14, 40, 14, 5), '#FF86AE', { line: 3 }),
  line('M230,22q-10,-14 0,-26t0,-26M310,22q-10,-14 0,-26t0,-26', '#FFFFFF', 7),
  // The sun sits on the snow, and somebody swims in the hot spring who did not pay.
  prop('tropical-fish', 40, { x: 216, y: 46, line: 3 }),
  rod('M-146,80V-98', '#8A8FA8', 8, { line: 4 }),
  prop('loudspeaker', 96, { x: -164, y: -110, line: 4 }),
  // It blows, and they play ball all the same.
  cel('M-144,-54Q-124,-64 -112,-54T-86,-56V-18Q-98,-8 -112,-16T-144,-16z', '#E8455E', { line: 4 }),
  prop('volleyball', 48, { x: -288, y: -36, line: 4 }),
  line('M-232,-140q-14,24 0,50M-254,-156q-22,38 0,80', '#FFFFFF', 8),
  at(pairs('thong-sandal', 26), 148, 70),
  prop('crab', 84, { x: -262, y: 98, line: 4 }),
);
/** One airline, one flight, one island. */
const pass = stack(
  cel(roundRect(-82, -42, 164, 84, 8), '#FFF6E3', {
    inside: stack(fill('M-86,-46H86V-16H-86z', '#3F86D0'), line('M46,-10v10m0,8v10m0,8v10', '#C9B79A', 4)),
  }),
  at(words('雪山岛', 32), -18, 14),
  prop('airplane', 26, { x: 64, y: 14 }),
);
/** He has already put them on. */
const flipper = cel('M-15,-22H15L40,16Q20,24 0,18Q-20,24 -40,16z', '#3FA7D6', {
  inside: line('M0,-14V14M-12,-8L-20,14M12,-8L20,14', '#2B7FB0', 5),
});
/** Snow and sand, packed by both at once. */
const burst = stack(
  cel('M-150,-70L-172,-196Q-172,-210 -158,-210H158Q172,-210 172,-196L150,-70z', '#3F86D0', {
    inside: cel('M-134,-66L-152,-190H152L134,-66z', '#FFE3B0', { line: 4 }),
  }),
  cel('M-140,-60C-170,-130 -110,-160 -70,-140C-50,-176 10,-176 30,-146C80,-176 150,-140 140,-60z', '#9B78F0', {
    inside: line('M-60,-130Q-30,-100 -40,-60M40,-140Q60,-110 50,-60', '#7D5BD0', 6),
  }),
  cel(
    'M-170,-10C-186,-60 -150,-124 -96,-112C-50,-104 -40,-70 -44,-54H-120Q-130,-20 -134,14Q-160,20 -170,-10z',
    '#FFFFFF',
    {
      inside: stack(
        [
          [-130, -76],
          [-84, -88],
          [-150, -24],
        ].map(([x = 0, y = 0]) => prop('hibiscus', 32, { x, y, line: 3 })),
      ),
    },
  ),
  cel('M170,4C186,-60 160,-130 96,-118C50,-110 40,-80 44,-54H118Q130,-20 130,20Q160,30 170,4z', '#E8455E', {
    inside: line('M40,-86H190M100,-50H190M110,-14H190', '#FFFFFF', 9),
  }),
  cel(roundRect(-150, -64, 300, 74, 14), '#3F86D0', { inside: line('M-92,-74V20M92,-74V20', '#2E5F9E', 12) }),
  cel(roundRect(-34, -40, 68, 20, 8), '#FFE3B0', { line: 4 }),
);
/**
 * The floor boards fan out from x = 500: a line starting at 0 ends at -400, one at 500 stays
 * upright, and one at 1100 ends at 1580. That middle is fixed, so the floor is symmetrical only
 * for a width of 1000, which both callers pass.
 */
const hall = (width: number, floor: number, height: number) =>
  stack(
    fill(path`M0,0H${width}V${floor}H0z`, gradient(['#DCE3F5', '#F4F0E8'])),
    fill(path`M0,${floor}H${width}V${height}H0z`, '#B9BFD9'),
    Array.from({ length: 12 }, (_, i) =>
      line(path`M${i * 100},${floor}L${500 + (i * 100 - 500) * 1.8},${height}`, '#A3AACB', 4),
    ),
    line(path`M0,${floor}H${width}`, INK, 6),
  );

/** So thick that its arms stand off. */
const quilts = line('M-56,-22Q0,-8 56,-22M-56,6Q0,20 56,6M-56,34Q0,48 56,34', '#7D5BD0', 6);
/**
 * The card's view of the down jacket; on her it is a hoodie in the same violet, written out again
 * there, so recolour both. The sleeves come first, then the body over their inner edges, then the
 * collar. The right sleeve is the left one with every x negated, so edit them as a pair.
 */
const puffer = stack(
  cel('M-34,-36Q-66,-34 -72,0L-78,40Q-62,54 -48,42L-40,8z', '#9B78F0', {
    inside: line('M-80,8L-40,4M-82,28L-42,26', '#7D5BD0', 5),
  }),
  cel('M34,-36Q66,-34 72,0L78,40Q62,54 48,42L40,8z', '#9B78F0', {
    inside: line('M80,8L40,4M82,28L42,26', '#7D5BD0', 5),
  }),
  cel('M-40,-38H40Q50,6 42,54H-42Q-50,6 -40,-38z', '#9B78F0', {
    inside: stack(quilts, line('M0,-40V56', '#FFCB3D', 5)),
  }),
  cel(roundRect(-38, -54, 76, 24, 12), '#FFF6E3'),
);

/**
 * In the hall poster24 is clipped twice at the same place, to -320…-84 and to 84…320, which lands
 * at 180…416 and 584…820, just inside the two frames. The strip of 168 between them stays hidden
 * until the island picture shows the whole. The keys given to dressUp must match the ids in his
 * and hers. What beach and snow wear is written out a second time, so a changed garment has to be
 * changed there too. The card pictures follow the dressUp spreads because later keys win in an
 * object literal.
 */
export default pictures('f24431', {
  bg: ownScene(
    hall(1000, 500, 780),
    at(clipTo(poster24, 'M-320,-180H-84V180H-320z'), 500, 250),
    at(clipTo(poster24, 'M84,-180H320V180H84z'), 500, 250),
    line('M180,70H416V430H180zM584,70H820V430H584z', INK, 6),
    at(burst, 506, 716),
  ),
  toothbrush: prop('toothbrush', 70),
  marriage: stack(cel(roundRect(-30, -40, 60, 80, 5), '#D8402F'), at(words('囍', 36, { colour: '#FFE08A' }), 0, 0)),
  island: ownScreen(
    hall(1000, 1100, 1750),
    at(stack(clipTo(isle, 'M-320,-180H320V180H-320z'), line('M-320,-180H320V180H-320z', INK, 5)), 500, 620, {
      scale: 1.2,
    }),
  ),
  flipper,
  beach: repaired(
    '岳岭',
    {
      ...HE,
      outfit: 'trunks',
      bears: { chest: flowers },
      wears: [['beanie', '#E8455E'], ['scarf', '#FFCB3D'], 'headphones'],
      gloves: '#35BDB2',
      mood: 'shock',
      look: 1,
      armsDo: ['hips', { to: [104, 190] }],
      holds: [undefined, at(pass, 14, -48, { turn: -7 })],
    },
    {},
    { socks: SOCKS, knee: KNEES },
  ),
  snow: repaired(
    '江澜',
    {
      ...SHE,
      outfit: 'hoodie',
      colour: '#9B78F0',
      bears: { chest: at(quilts, 0, 0, { scale: 0.9 }) },
      legs: '#E86A5C',
      shoes: '#C8703A',
      wears: ['strawHat', 'sunglasses', 'swimRing', ['backpack', C.red]],
      mood: 'laugh',
      look: -1,
      armsDo: [{ to: [-104, 178] }, 'hips'],
      holds: [at(pass, 20, -46, { turn: 7 }), at(towel, -4, 22)],
    },
    {},
    { boots: BOOTS, goggles: GOGGLES, skates: SKATES },
  ),
  ...dressUp(
    'boy',
    '岳岭',
    { ...HE, mood: 'angry', armsDo: ['hips', { to: [104, 162] }] },
    {
      shorts: { outfit: 'trunks', only: 'legs' },
      shirt: ['chest', flowers],
      socks: SOCKS,
      scarf: ['scarf', '#FFCB3D'],
      knee: KNEES,
      muffs: 'headphones',
      wool: ['beanie', '#E8455E'],
      gloves: { gloves: '#35BDB2' },
      fins: ['leftHand', at(fins, -12, 22, { scale: 0.9 })],
    },
  ),
  ...dressUp(
    'girl',
    '江澜',
    { ...SHE, mood: 'angry', armsDo: [{ to: [-104, 162] }, 'hips'] },
    {
      pants: { outfit: 'tee', legs: '#E86A5C', only: 'legs' },
      boots: BOOTS,
      down: { outfit: 'hoodie', colour: '#9B78F0', only: 'top' },
      shades: 'sunglasses',
      mask: ['neck', at(P('diving-mask', 58), 0, 8)],
      ring: 'swimRing',
      straw: 'strawHat',
      goggles: GOGGLES,
      towel: ['leftHand', at(towel, -10, 20)],
      sandal: ['rightHand', at(pairs('thong-sandal', 40), 10, 18)],
      // Over the shoulders, by their laces.
      skates: SKATES,
      pack: ['backpack', C.red],
    },
  ),
  // On their cards these are seen whole.
  shirt: stack(P('t-shirt', 84), at(flowers, 0, 2, { scale: 0.5 })),
  mask: P('diving-mask'),
  goggles: P('goggles'),
  pack: P('backpack'),
  down: puffer,
  gloves: P('gloves'),
  skates: P('ice-skate'),
  banner: poster(
    '#7FC3DC',
    'stripes',
    [head({ ...HE, mood: 'happy', wears: ['strawHat', 'sunglasses'] }), 78, 112, { scale: 0.94 }],
    [
      stack(
        head({ ...SHE, mood: 'smug', wears: [['beanie', '#E8455E'], 'headphones'] }),
        at(prop('goggles', 84), 0, -50),
      ),
      222,
      112,
      { scale: 0.94 },
    ],
  ),
});
