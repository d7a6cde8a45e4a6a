/** Before the mountain in early spring: a day off, with two clocks in place of a spade. */
import {
  at,
  bust,
  C,
  card,
  cel,
  centred,
  changing,
  cloud,
  ellipse,
  fill,
  glow,
  guest,
  head,
  headOf,
  INK,
  line,
  ownFeet,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  polygon,
  prop,
  reeds,
  roundRect,
  stack,
  tree,
  turningClock,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/**
 * Draws a mountain with its foot at y 0 and its peak at -high. Only the heights scale; the foot
 * stays 840 wide, so a greater number gives a steeper mountain. The left shoulder stands at 0.62
 * of the height, about 282 for 455 and 329 for 530. The snow's edges are measured in the same
 * shares as the ridge, so the cap fits at any height, and it is painted after the cracks to cover
 * their tops.
 */
const mountain = (high: number, snow: boolean) =>
  cel(
    path`M-420,0L-250,${-high * 0.62}L-170,${-high * 0.5}L-20,${-high}L120,${-high * 0.56}L190,${-high * 0.7}L420,0z`,
    '#5F8076',
    {
      inside: stack(
        line(
          path`M-20,${-high}L-60,${-high * 0.6}L20,${-high * 0.36}L-30,0M190,${-high * 0.7}L160,${-high * 0.3}L230,0M-250,${-high * 0.62}L-220,${-high * 0.2}`,
          '#48665F',
          9,
        ),
        snow &&
          fill(
            path`M-20,${-high}L-120,${-high * 0.66}L-60,${-high * 0.72}L-10,${-high * 0.6}L40,${-high * 0.74}L80,${-high * 0.66}z`,
            '#FFFFFF',
          ),
      ),
    },
  );
/**
 * It shares the mountain's foot line at y 0, since it takes the mountain's place as a picture of
 * thing 1. The water is 1120 wide against the mountain's 840.
 */
const sea = stack(
  cel(polygon([-560, -150], [560, -150], [560, 0], [-560, 0]), '#3FA8E0', {
    inside: line(
      'M-380,-110q20,-14 40,0t40,0M-120,-70q20,-14 40,0t40,0M120,-110q20,-14 40,0t40,0M220,-50q20,-14 40,0t40,0M-320,-30q20,-14 40,0t40,0',
      '#CFF3FF',
      7,
    ),
  }),
  prop('sailboat', 96, { x: -78, y: -170 }),
  prop('dolphin', 80, { x: 14, y: -150 }),
  prop('sun', 74, { x: 250, y: -250 }),
);
/**
 * One flag settles everything: false gives a dry bed with mud and cracks, true gives water with
 * fish and a lotus. The duck is there both times but moves from x 26 to 48 when the pond is full.
 */
const pond = (full: boolean) =>
  stack(
    cel(
      ellipse(0, 0, 84, 28),
      full ? '#5FC3F0' : '#C9A878',
      full
        ? {}
        : {
            // Its bank, and the mud at the bottom.
            inside: stack(
              fill(ellipse(0, 8, 74, 20), '#8F6F48'),
              line('M-50,2l24,8l-10,10M0,-8l14,14l-10,12M40,0l14,10', '#6E5234', 4),
            ),
          },
    ),
    at(reeds(3, 74), -58, -4),
    prop('duck', 58, { x: full ? 48 : 26, y: -20, line: 3 }),
    full && [
      prop('fish', 46, { x: -36, y: -6, line: 3 }),
      prop('tropical-fish', 36, { x: 8, y: 10, line: 3 }),
      prop('lotus', 36, { x: 0, y: -26, line: 3 }),
    ],
  );
/**
 * The edge pushes out only the two outer corners of the blade, so 2 leaves a worn stump reaching x
 * 16 and 34 a broad blade reaching 48. The handle is drawn twice: ink 15 wide, then wood 8 wide on
 * top, which leaves an outline of 3.5 on either side. Swap the two lines and the wood disappears.
 */
const hoe = (edge: number, colour: string) =>
  stack(
    line('M0,40V-80', INK, 15),
    line('M0,40V-80', WOOD.rail, 8),
    cel(polygon([-6, -92], [14, -92], [14 + edge, -56], [6 + edge, -50], [-6, -72]), colour),
  );
/**
 * The roof comes after the wall and starts 2 below its top, so no gap shows between them. It juts
 * out 14 on both sides.
 */
const house = stack(
  cel(roundRect(-62, -96, 124, 96, 4), '#B9BFD2', {
    inside: line('M-62,-64H62M-62,-32H62M-30,-96v32M20,-64v32M-20,-32v32M40,-96v32', '#929AB4', 5),
  }),
  cel(polygon([-76, -94], [0, -142], [76, -94]), '#D8604F'),
  cel(roundRect(-16, -52, 32, 52, 5), '#8A5A3C'),
  prop('potted-plant', 34, { x: 44, y: -18, line: 3 }),
);
/**
 * The stones are painted after the basket, so they lie heaped over its rim.
 */
const rocks = stack(
  prop('basket', 90),
  [
    [-20, -36],
    [10, -44],
    [30, -34],
  ].map(([x, y]) => cel(ellipse(Number(x), Number(y), 18, 14), '#A9B0C4')),
);
/**
 * The middle tree is a little larger, 0.68 against 0.56, because i % 2 is 1 only there. The
 * peaches hang at fixed heights, so they don't follow a change of tree size.
 */
const orchard = stack(
  [-60, 10, 70].map((x, i) =>
    stack(
      at(tree({ size: 0.56 + (i % 2) * 0.12, colour: '#FFB0CB' }), x, 0),
      prop('peach', 28, { x: x - 14, y: -96, line: 2.5 }),
      prop('peach', 26, { x: x + 16, y: -76, line: 2.5 }),
    ),
  ),
);
/**
 * Only the grandson as he is now uses this; his younger and older selves spell out their own
 * looks.
 */
const lad: PersonOptions = { age: 'child', hair: 'topknot', outfit: 'monk' };
/**
 * Shared by the neighbour of today, the richer one and the buyer in the last scene, so a change
 * here keeps all three the same man. Spread it first, so that pose and mood can be added after it.
 */
const sage: PersonOptions = { age: 'old', as: 'scholar', wears: ['goatee'] };

/** We lie in his chair: two feet, and between them whatever lies before the house today. */
const feet = stack(
  line('M-230,-8H230', INK, 34),
  line('M-230,-8H230', '#C9B45A', 24),
  line('M-150,-18v20M-40,-18v20M70,-18v20M170,-18v20', '#9A8638', 5),
  at(ownFeet({ colour: '#A8734E', apart: 180 }), 0, 0),
);
/**
 * The coping overlaps the bricks by 8 and juts out on both sides. The last scene uses this same
 * picture again as the sea wall, so a change shows in both places.
 */
const wall = stack(
  cel(roundRect(-110, -130, 260, 130, 4), '#E3D3C0', {
    inside: line(
      'M-110,-90H150M-110,-50H150M-50,-130v40M40,-130v40M0,-90v40M90,-90v40M-50,-50v50M50,-50v50',
      '#C9B49C',
      5,
    ),
  }),
  cel(roundRect(-124, -152, 290, 30, 8), '#7F8FB0'),
);
/**
 * Paints a whole screen of 1000 by 1750, either the seaside or the yard. Order matters on the
 * beach: the white foam goes over the waves, and the sand has the same curve 30 lower, which
 * leaves a strip of foam showing. The waves and pebbles are scattered by remainders, not by
 * chance, so they fall the same way each time: wave 6 lands at x 88, y 942. No wave starts lower
 * than 1079, which keeps them clear of the foam.
 */
const yard = (isSea: boolean) =>
  ownScreen(
    fill('M0,0H1000V1750H0z', isSea ? '#8FDCF7' : '#B9D3EC'),
    isSea && [at(glow(170, '#FFF3B0'), 250, 580), cel(ellipse(250, 580, 60, 60), '#FFD95E'), at(cloud(), 700, 560)],
    !isSea && [at(cloud(), 180, 520), at(cloud(), 860, 480)],
    isSea
      ? [
          fill('M0,770H1000V1750H0z', '#3FA3DC'),
          line('M0,770H1000', '#DFF6FF', 6),
          Array.from({ length: 14 }, (_, k) =>
            line(path`M${(k * 173) % 950},${810 + ((k * 67) % 270)}q18,-12 36,0t36,0`, '#CFF3FF', 6),
          ),
          fill('M0,1130Q250,1080 500,1126T1000,1110V1750H0z', '#FFFFFF'),
          fill('M0,1160Q250,1110 500,1156T1000,1140V1750H0z', '#F3DCA0'),
        ]
      : [
          fill('M0,890Q500,850 1000,890V1750H0z', '#B9CF86'),
          fill('M0,950Q500,920 1000,950V1750H0z', '#D9BE8A'),
          // It takes the light away as far as his toes.
          fill('M60,945H940L820,1130Q500,1200 180,1130z', '#7A6A5E', { opacity: 0.35 }),
          Array.from({ length: 20 }, (_, k) =>
            fill(ellipse((k * 211) % 1000, 980 + ((k * 89) % 280), 9, 4), '#C2A470'),
          ),
        ],
  );

/**
 * The keys are what scene.ts asks for by name, and surf is also the target of cutTo in index.ts,
 * so rename them together. Each list in changing runs now, new, old. Thing 1 is thus the mountain
 * at 455, then grown to 530 with snow, then the sea, and since the level wants it old, the sea is
 * the right answer. Where a picture turns from a guest into a plain stack or back, as the grandson
 * does on his tractor, the figures list in scene.ts has to follow.
 */
export default pictures('f24335', {
  bg: yard(false),
  surf: yard(true),
  feet,
  wall,
  post: stack(
    line('M0,0V-300', INK, 19),
    line('M0,0V-300', '#B58A62', 10),
    line('M0,-286Q330,-230 800,-364', INK, 6),
    cel(roundRect(-46, -220, 92, 104, 6), '#FFFFFF'),
    cel(roundRect(-46, -220, 92, 28, 6), C.red),
    at(words('休息', 36), 0, -154),
  ),
  tea: prop('teapot', 84),
  ants: stack([-36, 0, 36].map((x, i) => prop('ant', 32, { x, y: (i % 2) * 8, line: 2 }))),
  sale: stack(
    cel(roundRect(-8, 30, 16, 96, 4), '#9A6540'),
    cel(roundRect(-92, -46, 184, 88, 10), '#F2CF8A'),
    at(words('海景房', 40, { colour: '#C0392F' }), 0, -20),
    at(words('只剩一间', 28), 0, 20),
  ),
  boat: prop('sailboat', 150),
  dolphin: prop('dolphin', 130),
  shade: stack(
    line('M0,40V-230', INK, 17),
    line('M0,40V-230', WOOD.rail, 9),
    cel(polygon([-6, -100], [16, -100], [52, -58], [42, -50], [-6, -78]), '#DCE6F2'),
    cel(
      'M-130,-200Q-110,-300 0,-304Q110,-300 130,-200Q98,-220 66,-200Q34,-220 0,-200Q-34,-220 -66,-200Q-98,-220 -130,-200z',
      '#FF86AE',
      {
        inside: line('M-66,-200Q-60,-270 0,-304Q60,-270 66,-200M0,-304V-200', '#FFFFFF', 8),
      },
    ),
  ),
  buyer: guest('智叟', {
    ...sage,
    pose: 'give',
    mood: 'love',
    look: -1,
    holds: [prop('money-pouch', 96), undefined],
    armsDo: ['give', undefined],
  }),
  banner: card.plain(
    '#8FC0D9',
    [at(mountain(200, true), 0, 0, { scale: 0.5 }), 190, 176],
    [at(hoe(22, '#C9D3E2'), 0, 0, { scale: 0.6 }), 190, 96],
    [
      head({ age: 'old', hair: 'topknot', hairColour: 'white', wears: ['longBeard', 'bambooHat'], mood: 'sleep' }),
      72,
      112,
      { scale: 0.66 },
    ],
  ),
  old: turningClock('old'),
  new: turningClock('new'),
  ...changing({
    // What it keeps back oozes out at its foot.
    1: [
      stack(
        mountain(455, false),
        line('M-26,-74Q-44,-48 -26,-30T-28,0', '#3D2436', 17),
        line('M-26,-74Q-44,-48 -26,-30T-28,0', '#6FC4F0', 9),
        cel(ellipse(-14, 10, 70, 17), '#6FC4F0', { line: 4 }),
      ),
      mountain(530, true),
      sea,
    ],
    2: [pond(false), stack(pond(false), prop('cactus', 66, { y: -40 })), pond(true)],
    3: [
      stack(prop('ox', 130, { turn: 8 }), prop('sweat-droplets', 40, { x: -60, y: -60, line: 3 })),
      stack(prop('ox', 130, { turn: 8 }), prop('glasses', 50, { x: -44, y: -34 })),
      stack(prop('cow-face', 96), prop('butterfly', 36, { x: 50, y: -60, line: 3 })),
    ],
    4: [
      hoe(2, '#8A8F9C'),
      stack(line('M0,40V-80', INK, 15), line('M0,40V-80', '#9A8A74', 8)),
      stack(hoe(34, '#DCE6F2'), prop('sparkles', 40, { x: 50, y: -80, line: 3 })),
    ],
    5: [
      stack(
        line('M-80,10Q0,-24 80,10', INK, 17),
        line('M-80,10Q0,-24 80,10', '#C9A05A', 9),
        line('M-76,10v30M76,10v30', INK, 5),
        prop('basket', 66, { x: -76, y: 64, line: 3 }),
        prop('basket', 66, { x: 76, y: 64, line: 3 }),
        // His towel hangs where one takes hold of it.
        cel('M-32,-14H32V62H-32z', '#FFF6E3', { line: 4, inside: line('M-32,44H32M-32,54H32', '#E8503F', 4) }),
      ),
      stack(
        line('M0,-44v40', INK, 7),
        cel(ellipse(0, -46, 11), '#C9D3E2', { line: 4 }),
        cel(roundRect(-46, -6, 92, 76, 14), C.red),
        cel(roundRect(-34, 6, 68, 32, 6), '#CFF3FF', { line: 3 }),
        at(centred(headOf({ age: 'child', mood: 'laugh' })), -12, 26, { scale: 0.16 }),
        cel(ellipse(16, 28, 11, 9), '#A9B0C4', { line: 2.5 }),
      ),
      cel('M-26,40Q-18,-30 0,-52Q18,-30 26,40z', '#C9A86A', {
        inside: line('M-20,14q20,12 40,0M-14,-14q14,10 28,0', '#8A6A3A', 4),
      }),
    ],
    6: [rocks, house, at(mountain(200, false), 0, 0, { scale: 0.26 })],
    7: [
      cel('M-20,4C-22,-22 -4,-34 0,-34S22,-22 20,4Q10,24 0,24T-20,4z', '#A8673A', {
        inside: line('M-6,-16v24M7,-12v20', '#6A3A24', 4),
      }),
      orchard,
      prop('peach', 74),
    ],
    8: [
      guest('孙子', { ...lad, pose: 'hold', mood: 'calm', wears: ['backpack'] }),
      stack(
        at(bust({ outfit: 'worker', hair: 'topknot', mood: 'laugh', wears: ['helmet'] }, 90), -20, -130, {
          scale: 0.8,
        }),
        prop('tractor', 330, { y: -100 }),
      ),
      guest('孙子', { age: 'baby', outfit: 'onesie', mood: 'laugh', pose: 'floor' }),
    ],
    9: [
      guest('智叟', { ...sage, pose: 'shrug', mood: 'doubt', look: -1 }),
      guest('智叟', { ...sage, pose: 'hold', mood: 'love', look: -1, holds: [undefined, prop('money-pouch', 96)] }),
      guest('智叟', { age: 'child', hair: 'topknot', outfit: 'scholar', pose: 'cover', mood: 'cry' }),
    ],
  }),
});
