/** A road that winds down to the sea on the first day of the holidays: an open car, and somebody far up behind it. */
import {
  at,
  C,
  card,
  cel,
  clipTo,
  convertible,
  type Drawing,
  ellipse,
  fill,
  guest,
  halfHidden,
  LOOKS,
  line,
  ownScreen,
  path,
  person,
  pictures,
  prop,
  repaired,
  roundRect,
  signpost,
  stack,
  stall,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

/** Where the road turns, from far to near, and how broad it is there. */
const BENDS = [
  [452, 622, 10],
  [650, 694, 22],
  [290, 786, 34],
  [742, 890, 48],
  [196, 1004, 66],
  [600, 1150, 96],
] as const;
/**
 * Draws the road as one slanting band for each stretch and a disc at each bend, which rounds the
 * corner where two bands meet. The extra width is added on both sides, so a wider ribbon under a
 * plain one leaves an even edge.
 */
const ribbon = (more: number, colour: string): Drawing[] =>
  BENDS.flatMap(([x, y, w], i) => {
    // The last bend has no next one and falls back on itself: its band has no length, and just its
    // disc is seen.
    const [nx, ny, nw] = BENDS[i + 1] ?? [x, y, w];
    // Half the breadth at either end, measured up and down. With 6 more, the first stretch goes
    // from 10 / 2 + 6 = 11 to 22 / 2 + 6 = 17, so the road widens as it comes near.
    const [a, b] = [w / 2 + more, nw / 2 + more];
    // For that first stretch the band runs from y 611 to 633 at x 452, and from 677 to 711 at x
    // 650. The disc is 1.3 times as wide as it is high, as a bend looks when seen at a slant.
    return [
      fill(path`M${x},${y - a}L${nx},${ny - b}V${ny + b}L${x},${y + a}z`, colour),
      fill(ellipse(x, y, a * 1.3, a), colour),
    ];
  });
/**
 * Both hills share one shift of the shade, so the light falls on them from the same side.
 */
const hill = (d: string, colour: string, shade: string) => cel(d, colour, { shade, shift: [-14, -10] });
/**
 * Painted from far to near, and the order matters: sky, clouds, sea, hills, winding road, then the
 * broad road in front. The dark ribbon has to come before the grey one, or it would cover it
 * instead of edging it. The near road starts at y 1130 and hides the lower part of the last bend,
 * which is centred on 1150, so the two roads run into one.
 */
const land = stack(
  fill(roundRect(0, 0, 1000, 1750, 0), '#A9E1FA'),
  [
    [170, 640, 1.1],
    [800, 560, 0.9],
  ].map(([x = 0, y = 0, scale = 1]) =>
    at(fill(`${ellipse(0, 0, 90, 24)}${ellipse(-20, -22, 44, 30)}${ellipse(34, -14, 34, 24)}`, '#FFFFFF'), x, y, {
      scale,
    }),
  ),
  fill(roundRect(0, 770, 1000, 500, 0), '#4DB7E3'),
  line('M800,810q16,-10 32,0t32,0M140,820q14,-9 28,0t28,0', '#FFFFFF', 5),
  hill('M-20,1200L130,900Q300,640 400,600Q460,572 520,612Q700,730 900,960L1020,1200z', '#8FD06A', '#6FB552'),
  hill('M-20,1300V1010Q200,930 420,1040Q700,1000 1020,1060V1300z', '#A8DC74', '#86C25C'),
  ribbon(6, '#3D2436'),
  ribbon(0, '#9A93B4'),
  line('M660,712L330,776M330,806L700,884M690,908L260,996', '#FFFFFF', 5),
  cel(roundRect(-20, 1130, 1040, 640, 0), '#8F88AC', { shift: [0, -8] }),
  fill(roundRect(0, 1142, 1000, 10, 0), '#FFFFFF'),
  [40, 330, 620, 910].map((x) => fill(roundRect(x - 60, 1300, 120, 16, 4), '#FFFFFF')),
);

/**
 * Shut and open lid are drawn about the same origin. The scene puts both at one spot and the first
 * fix swaps one for the other, so a shift in just one of them would make the lid jump.
 */
const lid = cel('M-50,0Q-46,-22 -20,-24H30L38,0z', C.pink, { shift: [-3, -6] });
/**
 * The buoy comes first in the stack, so the raised lid is painted over it and it seems to sit in
 * the boot.
 */
const lidUp = stack(
  at(prop('ring-buoy', 84), -38, -34, { turn: -14 }),
  cel('M30,0L-18,-150Q-26,-166 -44,-158L-66,-146Q-76,-138 -68,-126L-6,6z', C.pink, { shift: [8, -2] }),
);
/**
 * The top is still a half ellipse, 52 to each side, but below y 2 the outline spreads to about 70
 * and ends flat at 46: the tyre sags under the car. Five bars, each 36 degrees on from the last,
 * cross the whole hub and make ten spokes.
 */
const flat = stack(
  // It hisses.
  line('M74,22q16,-10 30,0t28,-2M78,38q16,-6 28,2t26,0', '#FFFFFF', 6),
  cel('M-52,2A52,50 0 0 1 52,2Q52,18 62,28Q72,46 54,46H-54Q-72,46 -62,28Q-52,18 -52,2z', '#4A3F5C', {
    shade: '#352B47',
    inside: line('M-58,34q14,-8 28,0t28,0t28,0t28,0', '#6A5C82', 5),
  }),
  cel(ellipse(0, 4, 33), '#DDE5EF', { line: 4 }),
  [0, 36, 72, 108, 144].map((turn) => at(line('M-26,0H26', '#8C9BB0', 6), 0, 4, { turn })),
  cel(ellipse(0, 4, 10), C.yellow, { line: 4 }),
);
/**
 * The collar is near x 0 and the cloth streams to the left, as far as -180. The coat on his back
 * and the one on the ground are this same drawing; the fallen one gets scale 0.5 in the scene, the
 * size at which the runner starts.
 */
const coat = cel(
  'M6,-34Q-50,-66 -104,-44L-166,-66L-176,-40L-118,-12Q-128,12 -122,30L-180,50L-170,74L-104,56Q-50,30 8,46z',
  '#3F4A7D',
  { inside: line('M-100,-30Q-50,-40 0,-14M-98,36Q-50,14 0,22', '#2A3260', 6) },
);
/** One half of an airliner's wing, with its engine; it points up and back. */
const blade = stack(
  cel(roundRect(-84, -66, 70, 34, 16), '#C3CAD9'),
  cel('M24,0L-150,-176Q-176,-190 -190,-166L-60,10z', '#2F74B8', {
    shade: '#1F558C',
    inside: line('M-160,-150L-30,0', '#5FA0DC', 5),
  }),
  cel('M-150,-176Q-176,-190 -190,-166L-164,-136L-120,-146z', '#8FC4F0'),
);
/** The back of it tells nothing yet. */
const booklet = stack(cel(roundRect(-34, -92, 68, 92, 7), '#B4324A'), cel(ellipse(0, -58, 15), '#FFD66B', { line: 3 }));
/**
 * Adds the word to the plain booklet. He runs with the plain one in his hand, and the lettered one
 * is first seen in the last scene, so the player is not told too early what he brings.
 */
const passport = stack(booklet, at(words('护照', 22, { colour: '#FFD66B' }), 0, -30));
/**
 * Shared by the runner and the banner, so that both wear the same shirt. The const keeps the
 * values as literals, which the options for a person can then accept as they are.
 */
const boss = { outfit: 'shirt', colour: '#FFFFFF', side: 'right' } as const;
/**
 * The strip of road on the banner, from y 140 down to 200, under the runner and the car.
 */
const roadside = fill(roundRect(-10, 140, 330, 60, 0), '#8F88AC');
/**
 * The sign is laid over the stall after it, since a later entry in a stack covers an earlier one.
 */
const shop = stack(stall({ width: 210, colour: C.red }), at(words('鞋店', 36, { colour: '#3D2436' }), 0, -46));

/**
 * The car comes in two halves because people sit between them: back, then the passengers cut off
 * by halfHidden, then front. The last scene and the banner build it the same way. The runner's two
 * looks under whole are counted from 0: the first changes nothing, and the second, put on by wear
 * with 1, adds yellow boots and a happy face. The passengers are drawn twice, once as they ride
 * and once as they stare, so hair and clothes have to agree in both.
 */
export default pictures('f23722', {
  bg: ownScreen(land),
  carBack: convertible('back', C.pink),
  carFront: convertible('front', C.pink),
  her: halfHidden(
    repaired('会计', { sex: 'f', hair: 'tail', outfit: 'dress', colour: '#FFCB3D', mood: 'scared', turns: 'left' }, {}),
    110,
  ),
  him: halfHidden(
    repaired(
      '男友',
      {
        hair: 'crew',
        outfit: 'tee',
        colour: '#3DA68C',
        mood: 'laugh',
        wears: ['sunglasses', 'moustache'],
        turns: 'right',
      },
      {},
    ),
    110,
  ),
  lid,
  lidUp,
  flat,
  hao: repaired(
    'boss',
    { ...boss, pose: 'run', mood: 'scared', holds: [undefined, at(booklet, 0, 0, { scale: 1.2, turn: 14 })] },
    { whole: [{}, { boots: '#FFD23F', mood: 'happy' }] },
  ),
  // The tyre is flat, and the flight will not wait.
  caught: ownScreen(
    fill(roundRect(0, 0, 1000, 1750, 0), '#A9E1FA'),
    fill(ellipse(500, 1000, 420), '#D9F4FF'),
    [
      [210, 640, 1.2],
      [820, 900, 1],
    ].map(([x = 0, y = 0, scale = 1]) =>
      at(fill(`${ellipse(0, 0, 90, 24)}${ellipse(-20, -22, 44, 30)}${ellipse(34, -14, 34, 24)}`, '#FFFFFF'), x, y, {
        scale,
      }),
    ),
    fill(roundRect(0, 1210, 1000, 540, 0), '#4DB7E3'),
    line('M640,1262q16,-10 32,0t32,0M330,1300q14,-9 28,0t28,0M760,1316q14,-9 28,0t28,0', '#FFFFFF', 6),
    cel('M120,1262Q150,1206 220,1204T330,1262z', '#FBE3A4'),
    at(prop('palm-tree', 130), 226, 1156),
  ),
  /** In the air it throws no shadow. */
  lifted: clipTo(convertible('back', C.pink), 'M-400,-320H400V-60H-400z'),
  carries: guest('郝尚良', {
    ...LOOKS.boss,
    outfit: 'shirt',
    colour: '#FFFFFF',
    armsDo: ['up', 'up'],
    mood: 'laugh',
    boots: '#FFD23F',
    shadow: false,
  }),
  spread: stack(
    [false, true].map((flip) => at(at(blade, 0, 0, { turn: -32, scale: 1.28 }), flip ? 40 : -40, 0, { flip })),
  ),
  whoosh: line('M-60,0v56M-20,14v80M20,14v80M60,0v56', '#FFFFFF', 12),
  gapes: halfHidden(
    guest('会计', {
      armsDo: ['up', 'hips'],
      holds: [at(passport, -22, 14, { scale: 1.8, turn: -16 }), undefined],
      sex: 'f',
      hair: 'tail',
      outfit: 'dress',
      colour: '#FFCB3D',
      mood: 'shock',
      shadow: false,
    }),
    110,
  ),
  stares: halfHidden(
    guest('男友', {
      hair: 'crew',
      outfit: 'tee',
      colour: '#3DA68C',
      mood: 'laugh',
      wears: ['sunglasses', 'moustache'],
      armsDo: ['cheer', 'cheer'],
      shadow: false,
    }),
    110,
  ),
  coat,
  blades: stack(at(blade, 30, -10, { turn: 34 }), blade),
  handbag: prop('handbag', 96),
  juice: prop('beverage-box', 84),
  cloud: prop('cloud', 150),
  dark: prop('cloud-with-lightning-and-rain', 190),
  cactus: prop('cactus', 128),
  plane: prop('airplane', 130),
  shop,
  boots: wellingtons(84, '#FFD23F'),
  limit: signpost('限速40', C.red),
  pilot: prop('parachute', 120),
  banner: card.plain(
    card.ground('rays', '#6FC3E8'),
    [roadside, 0, 0],
    [blade, 100, 96, { scale: 0.46 }],
    [person({ ...LOOKS.boss, ...boss, pose: 'run', mood: 'laugh', boots: '#FFD23F' }), 92, 172, { scale: 0.44 }],
    [convertible('back', C.pink), 292, 186, { scale: 0.5 }],
    [
      person({ sex: 'f', hair: 'tail', outfit: 'dress', colour: '#FFCB3D', mood: 'scared', turns: 'left' }),
      212,
      162,
      { scale: 0.42 },
    ],
    [convertible('front', C.pink), 292, 186, { scale: 0.5 }],
  ),
});
