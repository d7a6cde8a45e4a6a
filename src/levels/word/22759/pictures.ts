/** Two balconies across a lane on a windy morning; between them a sock and good manners. */
import {
  at,
  cel,
  creature,
  type Drawing,
  ellipse,
  fill,
  gradient,
  halfHidden,
  head,
  INK,
  LOOKS,
  line,
  live,
  ownScene,
  ownScreen,
  path,
  pictures,
  poster,
  prop,
  rival,
  rod,
  roundRect,
  stack,
  stillCat,
} from '../../../../kit/index.ts';

/**
 * Nearly all the knitwear here starts from this outline: the opening lies at y -50, the toe
 * reaches x 59 or so, and the origin is inside the leg. The puppet, the twin and the walking sock
 * place eyes, mouths and glasses by these numbers, so a new outline moves the faces off the cloth.
 * The pink is written out again in cosy, scarf and the stockinged leg of sill2; a new colour has
 * to go there too.
 */
const sock = cel('M-20,-50H22V10Q26,30 50,36Q66,46 54,60H6Q-22,58 -20,20z', '#FF86AE', {
  inside: line('M-20,-30H22M-20,-10H22', '#FFF6E3', 9),
});
/** The same with something in it, or on something. */
const small = (scale: number, turn = 0) => at(sock, 0, 0, { scale, turn });
/**
 * Turned by 180, the sock stands on its opening and its foot becomes the head: at scale 1.1 the
 * opening goes from y -50 to 55 and the sole from y 60 to -66. Eyes and mouth are added outside
 * that turn, in upright coordinates, so they stay the right way up. Both pupils sit 2 to the right
 * of their whites, for instance -10 against -12.
 */
const puppet = stack(
  small(1.1, 180),
  fill(ellipse(-12, -30, 8) + ellipse(14, -30, 8), '#FFFFFF'),
  fill(ellipse(-10, -30, 4) + ellipse(16, -30, 4), '#2B1B33'),
  cel('M-20,-14Q2,-6 24,-14Q22,16 2,16T-20,-14z', '#8E2B3A', {
    line: 4,
    inside: fill(ellipse(4, 12, 10, 7), '#FF9FB2'),
  }),
);
/** Lid, spout and handle look out. */
const cosy = stack(
  prop('teapot', 150),
  cel('M-38,-12Q0,2 38,-12Q48,20 30,44H-8Q-20,66 -50,62Q-64,52 -50,40Q-34,36 -34,24Q-44,6 -38,-12z', '#FF86AE', {
    inside: line('M-60,8Q0,22 60,8M-60,28Q0,40 60,28', '#FFF6E3', 9),
  }),
);
/**
 * The lenses run from x -32 to -2 and from 4 to 34, wider than the leg, and the bridge from -4 to
 * 8 overlaps both so that no gap shows. The glints come last or the dark lenses would cover them.
 * nv1 holds this beside a plain sock at the same offset and scale, so the glasses are the only
 * difference.
 */
const twin = stack(
  small(1),
  fill(roundRect(-32, -36, 30, 24, 8) + roundRect(4, -36, 30, 24, 8), '#2B1B33'),
  line('M-4,-28H8', '#2B1B33', 6),
  line('M-24,-20l8,-9M12,-20l8,-9', '#FFFFFF', 4),
);
/** Striped, like the sock, and with the same wish to travel. */
const trousers = cel('M-46,-60H46L54,70H10L0,-10L-10,70H-54z', '#5B8DEF', {
  inside: line('M-60,-30H60M-60,0H60M-60,30H60M-60,58H60', '#FFFFFF', 9),
});
/**
 * Reaches from y -22 to 14 about its origin, so that at y 14 on the laundry line it covers -8 to
 * 28 and grips the rope wherever it sags, at most 13 deep. Two pegs hold the trousers and two the
 * shirt; the one at x 16 holds nothing, and that is the gap.
 */
const peg = cel(roundRect(-8, -22, 16, 36, 5), '#FFC94D', { line: 3.5 });
/** Her line, with a gap. */
const laundry = stack(
  rod('M-150,0Q0,26 150,0', '#F4F6FF', 5, { line: 3.5 }),
  at(trousers, -66, 78, { scale: 0.94 }),
  at(cel('M-44,-44L-18,-52Q0,-38 18,-52L44,-44L34,-8L24,-14V48H-24V-14L-34,-8z', '#FFCB3D'), 98, 66),
  [-102, -34, 16, 78, 118].map((x) => at(peg, x, 14)),
);
/** A leg on the sill, its sole towards the lane. */
const leg = (x: number, y: number, foot: string, more?: Drawing) =>
  stack(
    rod(path`M${x + 96},${y - 10}H${x + 34}`, '#4A4560', 36, { line: 5 }),
    rod(path`M${x + 26},${y - 8}H${x + 12}`, foot, 22, { line: 5 }),
    cel(
      path`M${x + 20},${y + 8}Q${x - 14},${y + 16} ${x - 12},${y - 14}L${x - 16},${y - 54}Q${x - 8},${y - 74} ${x + 6},${y - 62}L${x + 22},${y - 24}z`,
      foot,
      more ? { inside: more } : {},
    ),
  );
/** A sock that walks by itself. */
const onFoot = (mouth: string) =>
  stack(
    [-12, 44].map((x) => [
      line(path`M${x},90V124`, INK, 8),
      cel(path`M${x - 10},130C${x - 10},110 ${x + 28},112 ${x + 28},130z`, '#E8455E', { line: 4 }),
    ]),
    line('M-34,10Q-70,24 -80,52M38,6Q74,0 86,-34', INK, 8),
    [
      [-82, 56],
      [88, -38],
    ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 11), '#FFFFFF', { line: 4 })),
    at(sock, 0, 0, { scale: 1.7 }),
    [-15, 17].map((x) => [
      cel(ellipse(x, -46, 12, 14), '#FFFFFF', { line: 3.5 }),
      fill(ellipse(x + 4, -45, 6, 7), INK),
    ]),
    at(cel(mouth, '#8E2B3A', { line: 4 }), 2, -16),
  );
/**
 * One house front, 360 wide from x, with its window 40 in from the left. The bricks are scattered
 * by (i * 97) % 290, which gives 0, 97, 194, 1 and so on: it looks random but is the same at every
 * drawing. They are painted before the window, which hides those that fall behind it. The opening
 * ends at top + 420, level with the frame, so the frame shows only above and at the sides.
 */
const wall = (x: number, colour: string, top: number, curtain: string) =>
  stack(
    cel(roundRect(x, -20, 360, 830, 0), colour, { shift: [0, 0] }),
    fill(
      Array.from({ length: 16 }, (_, i) => roundRect(x + 30 + ((i * 97) % 290), 20 + i * 48, 44, 14, 3)).join(''),
      '#FFFFFF',
      { opacity: 0.16 },
    ),
    cel(roundRect(x + 40, top, 280, 420, 10), '#FFF6E3', { shift: [0, 0] }),
    fill(roundRect(x + 56, top + 16, 248, 404, 4), '#8A6FA8'),
    cel(`M${x + 56},${top + 16}h60q-4,120 -50,190h-10z`, curtain),
    cel(`M${x + 304},${top + 16}h-60q4,120 50,190h10z`, curtain),
  );
/**
 * Painted from far to near. The two small houses reach from x 350 to 670, but the walls end at 420
 * and start again at 580, so only the strip between them stays visible; the cat on the roof at x
 * 448 has to keep inside it. The window tops, 214 and 300, give the two heights that the people in
 * scene.ts are placed by. The laundry comes last because it hangs in front of the right wall.
 */
const lane = ownScene(
  gradient(['#7FC8F0', '#E8F7FA']),
  prop('cloud', 110, { x: 500, y: 190 }),
  cel('M360,640L440,580L520,640V800H360z', '#F2D9A8'),
  cel('M350,646L440,572L530,646z', '#C8605A'),
  cel('M500,700L580,640L660,700V800H500z', '#E8C4A0'),
  cel('M490,706L580,632L670,706z', '#B84E48'),
  at(stillCat('sit'), 448, 584, { scale: 0.56 }),
  wall(60, '#F2A878', 214, '#E8608A'),
  wall(580, '#A894D0', 300, '#35BDB2'),
  at(laundry, 744, 158),
);
/**
 * The flowers stand at y -10 and are painted before the ledge, which hides their lower ends. The
 * ledge covers y 14 to 38 and the box begins exactly there, so a change to one height needs the
 * other moved. xs says where flowers may stand: sill1 spreads four evenly, while sill2 keeps to 60
 * and 120 because two legs lie on its left half.
 */
const sill = (flower: string, colour: string, xs: readonly number[], more?: Drawing) =>
  stack(
    more,
    xs.map((x) => prop(flower, 64, { x, y: -10 })),
    cel(roundRect(-160, 14, 320, 24, 6), '#FFFFFF'),
    cel(roundRect(-140, 38, 280, 74, 8), colour),
  );

/**
 * The keys are the names scene.ts asks for, so rename them in both places. In holds the first
 * entry is one hand and the second the other, with undefined for an empty one. In settled the
 * white hand at -82, 56 repeats the one in onFoot, because the luggage is painted over that and
 * would otherwise not look held; the sunglasses sit at x 1, halfway between the eyes at -15 and
 * 17. The rope of home starts and ends at the centres of its two pulleys. ledge and ledge2 repeat
 * flowers and box colours of sill1 and sill2, so change them in pairs.
 */
export default pictures('f22759', {
  bg: lane,
  nv1: rival(
    'heManyi',
    { look: 1 },
    {
      whole: [
        'hips smug',
        'cover happy',
        {
          pose: 'give',
          mood: 'smug',
          holds: [
            undefined,
            stack(
              prop('cucumber', 76, { x: -10, y: -56, turn: 40 }),
              prop('cucumber', 76, { x: 16, y: -60, turn: 70 }),
              small(1.1),
            ),
          ],
        },
        { pose: 'give', mood: 'doubt', holds: [undefined, at(cosy, 14, -40)] },
        {
          pose: 'give',
          mood: 'happy',
          holds: [
            undefined,
            stack(small(1.1), prop('coin', 34, { x: 4, y: -58 }), prop('coin', 34, { x: -14, y: -66 })),
          ],
        },
        { pose: 'give', mood: 'wink', holds: [undefined, at(puppet, 0, -50, { scale: 1.3 })] },
        {
          pose: 'give',
          mood: 'happy',
          holds: [undefined, stack(prop('steaming-bowl', 120, { y: -10 }), small(0.6, 90))],
        },
        // One in each hand, and the glasses have to be seen.
        {
          armsDo: [{ to: [-40, 170] }, { to: [100, 176] }],
          mood: 'love',
          holds: [at(twin, -4, -36, { scale: 1.15 }), at(sock, -4, -36, { scale: 1.15 })],
        },
        { pose: 'give', mood: 'love' },
      ],
    },
  ),
  nv2: rival(
    'yanLi',
    { look: -1 },
    { whole: ['point laugh', 'hips happy', 'wave happy', 'shrug doubt', 'hold laugh', { pose: 'give', mood: 'love' }] },
  ),
  sock: at(sock, 0, 0, { turn: 170, scale: 0.9 }),
  scarf: cel('M-46,-12Q0,14 46,-12L50,14Q30,26 22,24L30,70H4L2,30Q-30,30 -50,14z', '#FF86AE', {
    inside: line('M-30,4L-26,24M0,10V30M6,50H30', '#FFF6E3', 7),
  }),
  sill1: sill('tulip', '#B8763A', [-90, -30, 30, 90]),
  // One foot has a sock.
  sill2: stack(
    leg(-136, 6, '#FFDCC2'),
    [0, 1, 2].map((i) => cel(ellipse(-150 + i * 9, -58 - (i === 1 ? 3 : 0), i ? 6 : 8), '#FFDCC2', { line: 3.5 })),
    leg(-92, 14, '#FF86AE', line('M-130,-26H-50M-130,-6H-50', '#FFF6E3', 8)),
    sill('sunflower', '#5F6FA8', [60, 120]),
  ),
  // Across the lane, on foot.
  home: ownScreen(
    gradient(['#7FC8F0', '#E8F7FA']),
    prop('cloud', 170, { x: 610, y: 500 }),
    prop('cloud', 100, { x: 372, y: 620 }),
    cel('M380,1300L500,1210L620,1300V1800H380z', '#F2D9A8'),
    cel('M330,1330L500,1180L670,1330z', '#C8605A'),
    at(stillCat('reach'), 506, 1200, { scale: 0.92 }),
    cel('M-20,-20H300V1800H-20z', '#F2A878', { shift: [0, 0] }),
    cel('M700,-20H1020V1800H700z', '#A894D0', { shift: [0, 0] }),
    fill(
      [440, 540, 640, 740]
        .map((y, i) => roundRect(150 + (i % 2) * 70, y, 52, 16, 3) + roundRect(740 + (i % 2) * 70, y + 40, 52, 16, 3))
        .join(''),
      '#FFFFFF',
      { opacity: 0.2 },
    ),
    cel(roundRect(-20, 870, 304, 400, 10), '#FFF6E3', { shift: [0, 0] }),
    fill(roundRect(-20, 888, 288, 400, 4), '#8A6FA8'),
    cel(roundRect(716, 930, 304, 400, 10), '#FFF6E3', { shift: [0, 0] }),
    fill(roundRect(732, 948, 288, 400, 4), '#8A6FA8'),
    [
      [246, 800],
      [754, 820],
    ].map(([x = 0, y = 0]) => [
      cel(roundRect(x - 20, y - 20, 40, 40, 8), '#9AA0B8'),
      cel(ellipse(x, y, 9), '#FFC94D', { line: 4 }),
    ]),
    rod('M246,800Q500,884 754,820', '#F4F6FF', 7, { line: 4.5 }),
  ),
  returns: creature('袜子', stack(prop('umbrella', 130, { x: 92, y: -92 }), onFoot('M-12,-4Q0,10 12,-4z'))),
  settled: creature(
    '去年的袜子',
    stack(
      onFoot('M-10,0Q4,6 12,-6'),
      prop('luggage', 78, { x: -84, y: 106 }),
      cel(ellipse(-82, 56, 11), '#FFFFFF', { line: 4 }),
      prop('sunglasses', 80, { x: 1, y: -48 }),
    ),
  ),
  farewell: halfHidden(
    live('heManyi', {
      mood: 'cry',
      look: 1,
      armsDo: ['cheeks', 'wave'],
      holds: [undefined, cel('M-6,0C-26,-24 -16,-48 -36,-68C-8,-62 6,-78 34,-70C22,-48 28,-24 8,0z', '#FFFFFF')],
    }),
    78,
  ),
  welcome: halfHidden(live('yanLi', { mood: 'love', look: -1, pose: 'cheer' }), 78),
  ledge: stack(
    [-110, -40, 30, 100].map((x) => prop('tulip', 84, { x, y: -14 })),
    cel(roundRect(-190, 14, 380, 30, 6), '#FFFFFF'),
    cel(roundRect(-170, 44, 340, 300, 8), '#B8763A'),
  ),
  ledge2: stack(
    [-110, -40, 30, 100].map((x) => prop('sunflower', 84, { x, y: -14 })),
    cel(roundRect(-190, 14, 380, 30, 6), '#FFFFFF'),
    cel(roundRect(-170, 44, 340, 300, 8), '#5F6FA8'),
  ),
  peg: at(peg, 0, 0, { scale: 1.7 }),
  banner: poster(
    '#8FD3F2',
    'plain',
    [line('M0,40Q151,80 302,40', '#3D2436', 5), 0, 0],
    [onFoot('M-10,0Q4,6 12,-6'), 146, 104, { scale: 0.82, turn: 6 }],
    [head({ ...LOOKS.yanLi, mood: 'happy' }), 262, 126, { scale: 0.74 }],
    [head({ ...LOOKS.heManyi, mood: 'happy' }), 42, 126, { scale: 0.74 }],
  ),
});
