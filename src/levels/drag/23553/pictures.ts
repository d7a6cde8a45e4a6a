/** A deserted house cut open: the burglar got in as far as the window sill, and somebody hides in the wardrobe. */
import {
  arm,
  armchair,
  at,
  banknote,
  bust,
  C,
  card,
  cel,
  chair,
  changing,
  clipTo,
  cracked,
  cushion,
  type Drawing,
  dirty,
  ellipse,
  fill,
  glow,
  gradient,
  head,
  INK,
  LOOKS,
  line,
  live,
  mirror,
  ownScreen,
  type PersonOptions,
  pictures,
  polygon,
  prop,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Each tread starts 18 further in, is 36 narrower and lies 34 higher, so all three stay centred on
 * x 0: the third runs from -48 to 48 with its top at -106. Treads are 38 high and overlap by 4,
 * which leaves no gap between them. The carpet's narrow end is at that same -106 and must follow
 * if the treads change.
 */
const steps = (isNew: boolean) =>
  stack(
    [0, 1, 2].map((i) =>
      cel(roundRect(-84 + i * 18, -38 - i * 34, 168 - i * 36, 38, 4), isNew ? '#C98A4E' : '#8F7A6A'),
    ),
    isNew
      ? cel(polygon([-42, 0], [-26, -106], [26, -106], [42, 0]), '#D8303F', {
          inside: line('M-34,-36h68M-30,-70h60', '#A81F30', 4),
        })
      : [
          fill('M-30,-74l24,-8l18,40l-20,14zM24,-34l20,0l-8,34l-22,0z', '#3D2E38'),
          line('M-60,-34l20,20M40,-66l14,16', INK, 4),
        ],
  );
/**
 * The face is shrunk to 0.52 and clipped one unit inside the pale mat, so shoulders and hat cannot
 * spill over the wooden border. The frame is centred on the origin, which lets the morning scene
 * enlarge it around its middle.
 */
const frame = (face: Drawing) =>
  stack(
    cel(roundRect(-62, -76, 124, 152, 8), '#8A5A3C'),
    cel(roundRect(-48, -62, 96, 124, 4), '#CFC3A8'),
    clipTo(at(face, 0, 34, { scale: 0.52 }), roundRect(-47, -61, 94, 122, 4)),
  );
/**
 * One look for both states of picture 7 and for the big portrait in the morning. Each use spreads
 * it and adds only a mood, so he stays recognisably the same man.
 */
const old: PersonOptions = { as: 'courtier', age: 'old', wears: ['officialHat', 'goatee'] };
/**
 * Both states fill the same opening, 132 by 156. The mended one splits it into four panes of 66 by
 * 78 that meet at the origin, where the flower covers the joint; the broken one lays pale shards
 * over a dark pane, then the bars over the shards.
 */
const glass = (isNew: boolean) =>
  stack(
    cel(roundRect(-80, -92, 160, 184, 8), '#7A5A48'),
    isNew
      ? [
          cel(polygon([-66, -78], [0, -78], [0, 0], [-66, 0]), C.red),
          cel(polygon([0, -78], [66, -78], [66, 0], [0, 0]), C.yellow),
          cel(polygon([-66, 0], [0, 0], [0, 78], [-66, 78]), C.teal),
          cel(polygon([0, 0], [66, 0], [66, 78], [0, 78]), C.blue),
          prop('hibiscus', 80),
        ]
      : [
          cel(roundRect(-66, -78, 132, 156, 4), '#39406E'),
          fill('M-66,-78h132l-40,50l14,40l-46,-20l-30,60l-6,-50l-24,-10z', '#9FB6D9', { opacity: 0.75 }),
          line('M0,-78v156M-66,0h132', '#7A5A48', 10),
        ],
  );
/**
 * The two curtains are mirror images, but their outlines are written out separately, so a change
 * to one path needs the opposite sign in the other. The dots are mirrored by multiplying x with
 * side: 54 becomes -54 on the left. Joining the dots into one path lets a single fill colour all
 * four.
 */
const lace = stack(
  rod('M-80,-70H80', C.yellow, 6, { line: 3.5 }),
  [-1, 1].map((side) =>
    cel(side < 0 ? 'M-74,-66H-4Q-10,20 -50,60l-10,8l-14,-6z' : 'M74,-66H4Q10,20 50,60l10,8l14,-6z', '#FFFFFF', {
      inside: fill(
        [
          ellipse(side * 54, -30, 7),
          ellipse(side * 30, -40, 7),
          ellipse(side * 52, 4, 7),
          ellipse(side * 28, -8, 6),
        ].join(''),
        '#FFD3E2',
      ),
    }),
  ),
);
/**
 * Steps of 0.785 radians are about 45 degrees, so eight lamps go once round the mirror. Their
 * radii, 56 and 68, lie between those of the glass (48 and 60) and the rim (62 and 74): lamp 0
 * sits at (56, -20), lamp 2 at about (0, 48). All three ovals must keep the centre (0, -20).
 */
const vanity = stack(
  cel(ellipse(0, -20, 62, 74), '#FF9FC0'),
  cel(ellipse(0, -20, 48, 60), '#DDF6FF', { inside: line('M-22,-40l34,-26M-22,-10l56,-42', '#FFFFFF', 8) }),
  Array.from({ length: 8 }, (_, i) =>
    cel(ellipse(Math.cos(i * 0.785) * 56, -20 + Math.sin(i * 0.785) * 68, 7), '#FFF3A8', { line: 2.5 }),
  ),
);
/**
 * The door has the same arch as the dark hole in the first state of picture 6, so it fills the
 * hole exactly. Change both outlines together.
 */
const mouseDoor = stack(
  cel('M-36,36V-4Q-36,-40 0,-40Q36,-40 36,-4V36z', '#E8705A'),
  cel(ellipse(20, 6, 5), C.yellow, { line: 2 }),
  cel(roundRect(-20, -22, 40, 18, 4), '#FFFFFF', { line: 2.5 }),
  at(words('鼠宅', 15), 0, -13),
  // Father, mother, child.
  prop('mouse-face', 44, { x: 58, y: 14, line: 3 }),
  prop('mouse-face', 42, { x: -58, y: 15, line: 3 }),
  prop('mouse-face', 28, { x: -22, y: 24, line: 2.5 }),
);
/**
 * The curved runner is common to both states and is drawn first, so that either seat stands on top
 * of it.
 */
const rocker = (isNew: boolean) =>
  stack(
    rod('M-70,4Q0,26 74,0', '#A8673A', 8, { line: 4 }),
    isNew
      ? [
          armchair({ width: 128, colour: '#C98A4E' }),
          at(cushion(66, C.pink), 0, -78),
          prop('red-heart', 30, { y: -78, line: 3 }),
        ]
      : dirty(at(chair({ width: 96, colour: '#9A8474' }), 0, 0)),
  );
/**
 * The hanger is drawn before the garment, which then covers its lower parts. Its shoulders slope
 * from y -34 at the middle to -8 at x -44 and 44, so whatever hangs here should begin near y -10,
 * as the rag and the dress do.
 */
const hung = (thing: Drawing) => stack(line('M0,-34q-14,-16 4,-20M-44,-8L0,-34L44,-8', INK, 6), thing);

/**
 * Here x and y are the top left corner, not the centre. The fixed outline of 5 keeps walls, beams,
 * door and closet alike.
 */
const slab = (x: number, y: number, w: number, h: number, colour: string, radius = 3) =>
  cel(roundRect(x, y, w, h, radius), colour, { line: 5 });
/** Its only leaf, wide open: the sign was made for him. */
const leaf = stack(
  slab(752, 726, 136, 384, '#D8533F', 6),
  line('M768,846h104v236h-104z', '#A93A2C', 6),
  cel(ellipse(868, 960, 8), C.yellow, { line: 3.5 }),
  slab(762, 738, 112, 100, '#FFF6E3', 8),
  clipTo(at(bust({ ...LOOKS.thief, mood: 'happy' }), 818, 836, { scale: 0.42 }), roundRect(765, 741, 106, 94, 6)),
);
/** The house from the side, one wall with a window and one with a door; in fog, and on a fine morning. */
const house = (isDay: boolean) => {
  // Wallpaper and stripes are chosen as a pair, so the stripes stay a shade off their ground in
  // either light. Only colours are picked here; the walls keep their coordinates day and night.
  const [paper, stripe] = isDay ? ['#FFE9C4', '#FFDDA6'] : ['#6F6488', '#675C80'];
  // The first tone goes to the foundation and the walls, the second to the floor edge, the window
  // sill and the roof beam.
  const [stone, wood] = isDay ? ['#E2C7A6', '#C98A4E'] : ['#7C728F', '#806074'];
  // Painted from back to front: land, ground, foundation, room, then walls and beams, which cover
  // the raw edges of the wallpaper. The left wall is in two pieces, 412 to 702 and 948 to 1110,
  // and the window is the gap between them. The right wall ends at 724, which leaves the doorway
  // below; the open leaf begins at 752, by that wall's outer edge. Cracks belong to the night
  // only, the leaf to the day only.
  return ownScreen(
    isDay ? '#A9E4FB' : '#3D4373',
    isDay
      ? [
          fill('M0,1010Q120,940 260,1010T1000,980V1300H0z', '#A8DC8C'),
          prop('sun', 96, { x: 830, y: 520 }),
          prop('cloud', 90, { x: 146, y: 560 }),
        ]
      : [
          fill('M0,900Q90,840 200,900T420,900V1300H0zM700,960Q800,880 1000,940V1300H700z', '#565C8C'),
          fill('M0,1050Q60,1010 200,1050V1300H0zM740,1060Q860,1010 1000,1060V1300H740z', '#7A7FA8'),
        ],
    fill('M0,1212H1000V1750H0z', isDay ? '#7CBF63' : '#4E5A6E'),
    line('M0,1212H1000', INK, 6),
    slab(186, 1108, 568, 108, stone),
    line('M190,1162H750M280,1114v46M400,1166v44M560,1114v46M660,1166v44M250,1166v44', isDay ? '#C4A583' : '#655B79', 5),
    fill('M222,440H718V1062H222z', paper),
    line(Array.from({ length: 8 }, (_, i) => `M${250 + i * 62},440V1060`).join(''), stripe, 14),
    !isDay && line('M252,690l26,30l-14,26l30,34M680,470l-24,34l18,20l-20,34M330,468l-16,26l14,16', '#4E4568', 5),
    fill('M222,1060H718V1112H222z', isDay ? '#E0A566' : '#8B6B78'),
    line('M222,1060H718M300,1062l-14,48M420,1062l-8,48M540,1062l4,48M650,1062l14,48', INK, 4),
    slab(176, 1106, 588, 22, wood),
    slab(186, 412, 36, 290, stone),
    slab(186, 948, 36, 162, stone),
    slab(718, 412, 36, 312, stone),
    slab(174, 936, 60, 18, wood),
    slab(160, 416, 620, 34, wood),
    isDay && leaf,
  );
};
/** In at the window, and out through a door that bears his portrait: he has never done that. */
const morning = ownScreen(
  gradient(['#8FDCFB', '#E4F8FF']),
  prop('sun', 130, { x: 196, y: 540 }),
  fill('M0,1120Q200,1060 420,1120T1000,1080V1750H0z', '#A8DC8C'),
  fill('M0,1284H1000V1750H0z', '#7CBF63'),
  fill('M290,400H610V1240H290z', '#FFE9C4'),
  line('M340,400V1236M420,400V1236M500,400V1236M580,400V1236', '#FFDDA6', 18),
  fill('M290,1232H610V1290H290z', '#E0A566'),
  at(frame(bust({ ...old, mood: 'laugh' })), 446, 590, { scale: 1.25 }),
  slab(250, 380, 52, 250, '#E2C7A6'),
  slab(250, 1030, 52, 262, '#E2C7A6'),
  slab(234, 1014, 84, 26, '#C98A4E'),
  slab(592, 380, 52, 316, '#E2C7A6'),
  slab(236, 1284, 420, 30, '#C98A4E'),
  at(leaf, -524, -430, { scale: 1.55 }),
  cel(polygon([560, 1288], [900, 1288], [980, 1360], [600, 1360]), '#D8303F'),
);
/** Seen from its open side; from his it is shut. */
const closet = stack(
  slab(-104, -356, 208, 350, '#8E7BC4', 6),
  slab(-88, -338, 176, 322, '#40365F', 4),
  rod('M-88,-316H88', '#C9B8E8', 8),
  slab(-116, -374, 232, 24, '#A794DC', 6),
  slab(-96, -8, 30, 14, '#6E5CA6'),
  slab(66, -8, 30, 14, '#6E5CA6'),
);
/** Her weapon. */
const hanger = at(
  stack(rod('M-42,14L0,-14L42,14z', '#E0A566', 8), rod('M0,-14v-12q0,-14 12,-10', '#C8D0E0', 5)),
  0,
  -14,
  { scale: 1.1 },
);
/**
 * The casing's tail is at x -34, and the burglar holds the torch shifted by 34, which brings that
 * tail to x 0. The beam widens from 24 to 108 as it leaves the lens.
 */
const torch = stack(
  fill('M18,-12L104,-54V54L18,12z', '#FFF3A8', { opacity: 0.5 }),
  cel('M-34,-8H4L16,-16V16L4,8H-34z', C.red, { line: 4 }),
);

/** Three who live below, as soon as somebody shines at them. */
const mice = stack(
  fill('M-170,-396L-46,-14L46,-14L-150,-420z', '#FFF3A8', { opacity: 0.45 }),
  [
    [-20, -4],
    [16, -8],
    [0, 14],
  ].map(([x = 0, y = 0]) =>
    [-6, 6].map((side) => [fill(ellipse(x + side, y, 5.5), '#FFFFFF'), fill(ellipse(x + side, y + 1, 2.5), INK)]),
  ),
);

/**
 * The keys are the names the scene asks for, such as closet, mice, shi and bai, so renaming one
 * here means renaming it there. In changing, each number from 1 to 12 holds a pair, first the
 * shabby state, then the new one, and the numbers must match the things of the scene. The burglar
 * exists twice: shi carries the torch through the level, while leaving, with empty hands, appears
 * in the closing scene beside porter.
 */
export default pictures('f23553', {
  mice,
  bg: house(false),
  morning,
  closet,
  token: banknote('100', { width: 76 }),
  banner: card.gap(
    '#8E7BC4',
    [132, 226],
    [card.ground('plain', '#2A2150'), [head({ ...LOOKS.ghost, mood: 'scared', look: -1 }), 180, 84, { scale: 0.74 }]],
    [
      arm('fist', { sleeve: '#4A4266', holds: at(banknote('100', { width: 110 }), 30, -20, { turn: -12 }) }),
      84,
      130,
      { turn: -8 },
    ],
  ),
  door: stack(slab(-9, -192, 18, 384, '#8A4B4E'), cel(ellipse(-16, 10, 8), C.yellow, { line: 3.5 })),
  moon: prop('crescent-moon', 74),
  shi: live('thief', {
    shadow: false,
    mood: 'doubt',
    look: 1,
    legsDo: [{ to: [-74, 20] }, { to: [74, 20] }],
    armsDo: ['hips', 'up'],
    holds: [undefined, at(torch, 34, 0)],
  }),
  leaving: live('thief', {
    shadow: false,
    mood: 'shock',
    look: 1,
    legsDo: [{ to: [-74, 20] }, { to: [74, 20] }],
    armsDo: [{ to: [-96, 330] }, { to: [10, 196] }],
  }),
  bai: live('ghost', { mood: 'scared', look: -1, armsDo: ['cover', 'up'], holds: [undefined, hanger] }),
  porter: live('ghost', { colour: '#FFB3D1', mood: 'happy', look: -1, armsDo: ['give', 'up'] }),
  ...changing({
    1: [steps(false), steps(true)],
    2: [prop('spider-web', 130), lace],
    3: [glass(false), glass(true)],
    4: [
      stack(cel(roundRect(-14, -4, 28, 40, 5), '#FFFDF2'), line('M0,-4v-12', INK, 4)),
      stack(
        glow(90, '#FFE9A0'),
        cel(roundRect(-26, 30, 52, 14, 5), '#C98A4E', { line: 4 }),
        prop('crescent-moon', 76, { y: -4 }),
      ),
    ],
    5: [cracked(mirror({ width: 116, height: 146 })), vanity],
    6: [
      stack(
        fill('M-36,36V-4Q-36,-40 0,-40Q36,-40 36,-4V36z', '#241E38'),
        line('M-36,36V-4Q-36,-40 0,-40Q36,-40 36,-4V36', '#8F7A6A', 7),
      ),
      mouseDoor,
    ],
    7: [frame(bust({ ...old, mood: 'doubt' })), frame(bust({ ...old, mood: 'laugh' }))],
    8: [
      prop('black-bird', 92),
      stack(
        cel(polygon([-60, -20], [0, -74], [60, -20]), '#B8453A'),
        cel(roundRect(-48, -22, 96, 90, 6), '#C98A4E'),
        cel(ellipse(0, 26, 28), '#FFF6E3', { line: 3 }),
        line('M0,26v-18M0,26h13', INK, 4),
        prop('black-bird', 52, { x: 30, y: -26, line: 3 }),
      ),
    ],
    9: [stack(prop('wilted-flower', 90)), stack(prop('rose', 96), prop('yarn', 50, { x: 44, y: 30 }))],
    10: [
      hung(cel('M-50,-10H50L66,50l-18,-10l-12,24l-20,-20l-16,22l-18,-24l-20,16l-26,-8z', '#8A7F96')),
      hung(
        cel('M-30,-12Q0,6 30,-12L52,8L38,26L62,104H-62L-38,26L-52,8z', '#FFD3E6', {
          inside: line('M-70,88q12,-14 24,0t24,0t24,0t24,0t24,0', '#FFFFFF', 9),
        }),
      ),
    ],
    11: [rocker(false), rocker(true)],
    12: [
      stack(cel('M-46,-16H46Q40,34 0,34Q-40,34 -46,-16z', '#E8E2F0'), fill('M10,-22l12,22l14,-22z', '#6E5A66')),
      prop('steaming-bowl', 100),
    ],
  }),
});
