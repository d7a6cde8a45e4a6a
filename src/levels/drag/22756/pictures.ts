/** From inside a showcase at three in the morning: dust, clean spots in it, and a thief with his nose at the pane. */
import {
  at,
  C,
  card,
  cast,
  cel,
  centred,
  clipTo,
  type Drawing,
  dustBunny,
  dyed,
  ellipse,
  fill,
  fit,
  framed,
  hand,
  INK,
  line,
  live,
  onFeet,
  pictures,
  place,
  plinth,
  prop,
  put,
  rod,
  ropeBarrier,
  roundRect,
  scene,
  silhouette,
  spotlight,
  stack,
  stoneLion,
  vase,
  words,
} from '../../../../kit/index.ts';
import { BOARDS, UP } from './case.ts';

/**
 * Piece 7. Its size is free, because standing() centres it and fits it into 94 by 86, so only the
 * proportion of the two parts to each other counts. The pale part comes first and the brown one
 * after it, so that the brown covers the seam where they meet.
 */
const toe = stack(
  cel(
    'M-62,8Q-76,-8 -62,-20Q-50,-28 -42,-18L-14,-22Q-8,-36 6,-32Q22,-26 14,-8Q10,8 -4,6L-38,12Q-48,24 -62,8z',
    '#F2E6CC',
  ),
  cel('M8,-34Q52,-38 60,4Q62,28 52,44Q44,10 4,4Q-6,-16 8,-34z', '#8A7458', {
    inside: line('M18,-24Q44,-18 50,10', '#B59E74', 5),
  }),
);
/**
 * One half of piece 13, which sets two of them side by side at -24 and 24, tilted by -6 and 6
 * degrees so that they lean opposite ways. The bands run to 24 on either side while the body
 * reaches about 20, so they cross it from edge to edge.
 */
const straw = (x: number, turn: number) =>
  at(
    stack(
      cel('M-20,-34Q-22,-50 0,-50T20,-34L16,36Q12,50 0,50T-16,36z', '#E0B45A', {
        inside: line('M-24,-28h48M-24,-14h48M-24,0h48M-24,14h48M-24,28h48', '#B5833A', 4),
      }),
      cel('M-21,-38Q-22,-52 0,-52T21,-38L19,-14Q0,-26 -19,-14z', '#C9964A', {
        inside: line('M-12,-50v34M0,-52v34M12,-50v34', '#9C6A2E', 4),
      }),
      line('M-17,8Q0,-8 17,8', '#9C6A2E', 7),
    ),
    x,
    0,
    { turn },
  );
/**
 * Keyed by the ids in PLACES. The drawings may have any size and origin here, because each use
 * fits them anew: standing() for the piece itself, and visitors for 11, 3, 13 and 1 at sizes from
 * 120 to 220. The keys also drive the export: an entry added here yields both a piece and its
 * place, and if TRACES has nothing for it, the place shows the thing itself.
 */
const things: Readonly<Record<string, Drawing>> = {
  1: vase(112),
  2: prop('mirror', 100),
  3: dyed(prop('horse', 104), '#D98A5C'),
  4: dyed(prop('leafy-green', 96), '#A9E0C0'),
  5: prop('abacus', 98),
  6: stack(
    cel('M-56,12L-40,-22H40L56,12V30H-56z', '#6A6582'),
    cel(ellipse(0, -4, 38, 13), '#2E2A40', { line: 3.5 }),
    cel(roundRect(14, -44, 16, 40, 4), '#3D3550', { line: 3.5 }),
  ),
  7: toe,
  8: prop('old-key', 98),
  9: stack(
    cel(roundRect(-52, -18, 104, 54, 8), '#B5303A', {
      inside: line('M-40,10q10,-14 20,0t20,0t20,0t20,0', '#FFC53D', 5),
    }),
    cel(roundRect(-56, -38, 112, 26, 8), '#D8404A'),
    cel(ellipse(0, -40, 8), '#FFC53D', { line: 3 }),
  ),
  // Two of bronze on one beam, without clappers.
  10: stack(
    rod('M-58,-44H58', '#8A4A3A', 9, { line: 4 }),
    [
      [-32, 1.25],
      [28, 1.75],
    ].map(([x = 0, scale = 1]) =>
      at(
        cel('M-5,-2H5V8H12L20,50Q0,38 -20,50L-12,8H-5z', '#8FC9A8', {
          line: 4,
          inside: line('M-16,20H16M-18,32H18', '#5F9A80', 4),
        }),
        x,
        -40,
        { scale },
      ),
    ),
  ),
  11: stoneLion({ ball: false }),
  12: prop('bow-and-arrow', 104),
  13: stack(straw(-24, -6), straw(24, 6)),
  14: prop('diya-lamp', 104),
  15: stack(
    cel(ellipse(0, 0, 48), '#8E93A8'),
    line(ellipse(0, 0, 37), '#6C7188', 5),
    words('瓦', 42, { colour: '#4F5468' }),
  ),
};
/** All of them stand on their foot, as high as their board allows. */
const standing = (thing: Drawing): Drawing =>
  framed(at(onFeet(centred(fit(thing, 94, 86))), 0, UP - 14), -56, -56, 112, 112);

/**
 * The ground where the dust is gone. Hooves, soles, paws and the mouse's track on the floor share
 * it, so that they read as one dark ground under the pale dust.
 */
const CLEAN = '#4A3FA0';
/**
 * Takes path data, which is also what ellipse() returns, and gives a patch without an outline.
 */
const clean = (d: string) => fill(d, CLEAN);
/**
 * An open arch, stroked and not filled, with its gap towards whoever looks in. Trace 3 sets four
 * of them 26 apart, at 10 and -6 in turn, which makes a walk of them.
 */
const hoof = (x: number, y: number) => at(line('M-6,6Q-11,-8 0,-8T6,6', CLEAN, 6), x, y);
/**
 * An oval with five dots above it. The dots are shifted by 14 - 6 = 8 and fall off to one side:
 * the first, dx -15, lands at -7, -11 and the last, dx 17, at 25, -4.6.
 */
const sole = (x: number, turn: number) =>
  at(
    stack(
      clean(ellipse(0, 5, 21, 9)),
      [-15, -7, 1, 9, 17].map((dx) => clean(ellipse(dx + 14 - 6, -8 + dx * 0.2, 4))),
    ),
    x,
    2,
    {
      turn,
    },
  );
/** What waits there in person: no dust on it yet. */
const small = (name: string, size = 54, x = 0): Drawing => at(onFeet(prop(name, size, { line: 3 })), x, 24);
/** Three of them stood on something round; what lies on it decides. */
const ring = line(ellipse(0, 4, 54, 17), '#9C90CC', 7);
/**
 * Trace 5 lays three of these in a row. The test there is on x itself, so the middle one, at 0, is
 * tilted by -4 and the outer two by 6.
 */
const coin = stack(cel(ellipse(0, 0, 17, 14), '#E0A93A', { line: 3 }), fill('M-5,-5h10v10h-10z', '#7A5420'));
/**
 * Flattened, since it lies on the board and is seen at a slant. The rings are full ellipses
 * painted from the largest to the smallest; in another order the large ones would hide the small.
 */
const archery = stack(
  cel(ellipse(0, 0, 32, 24), '#FFFFFF', { line: 3 }),
  fill(ellipse(0, 0, 22, 16), '#E0453A'),
  fill(ellipse(0, 0, 12, 9), '#FFFFFF'),
  fill(ellipse(0, 0, 5, 4), '#E0453A'),
);
/** What the dust has kept of each: prints, and who still waits for it. */
const TRACES: Readonly<Record<string, Drawing>> = {
  1: stack(ring, small('wilted-flower', 60)),
  2: stack(ring, small('lipstick', 56)),
  3: stack(hoof(-38, 10), hoof(-12, -6), hoof(14, 10), hoof(40, -6)),
  4: small('bug', 58),
  5: stack([-36, 0, 36].map((x) => at(coin, x, x ? 6 : -4))),
  6: at(prop('paintbrush', 60, { line: 3 }), 0, 0, { turn: 20 }),
  7: small('t-rex', 66),
  8: small('locked', 56),
  9: small('candy', 56),
  10: small('musical-notes', 56),
  11: stack([-28, 22].map((x) => at(silhouette(prop('paw-prints', 46), CLEAN), x, 0))),
  12: archery,
  13: stack(sole(-28, 4), sole(26, -4)),
  14: stack(fill(ellipse(0, 2, 50, 18), '#2E2A40', { opacity: 0.8 }), fill(ellipse(0, 2, 26, 8), '#E3DDF0')),
  15: stack(ring, small('sweat-droplets', 56)),
};
/**
 * Ties a trace to the dust through UP. A piece's middle is 48 above its board, so UP + 22 = 70
 * below that middle is 22 below the board's rear edge, halfway down the 44 of dust that board()
 * paints. The frame is symmetrical about the origin, which keeps the middle of the picture on the
 * middle of the place.
 */
const trace = (drawing: Drawing): Drawing => framed(at(drawing, 0, UP + 22, { scale: 1.25 }), -90, -110, 180, 220);

/** A glass board, its dust, and its edge. */
const board = (x: number, y: number) =>
  at(
    stack(
      fill('M-136,0H136L142,44H-142z', '#D3CBE6'),
      fill('M-136,0H136L137,8H-137z', '#B9AFD6'),
      cel(roundRect(-144, 42, 288, 12, 4), '#A9E0E8', { line: 4 }),
    ),
    x,
    -y,
  );
/**
 * The pane puts it at 20, 268 and at 0.8, so its lowest point comes to about 310. The floor starts
 * at 300 and is painted later, which hides the bottom edge and leaves the sack standing behind it.
 */
const sack = stack(
  cel('M-96,40Q-130,-60 -60,-110Q0,-150 60,-110Q130,-60 96,40Q0,66 -96,40z', '#B5835A', {
    inside: line('M-60,-60Q-70,-10 -50,30M50,-70Q66,-20 46,30', '#8E6340', 5),
  }),
  cel('M-30,-124Q0,-104 30,-124L44,-160Q0,-140 -44,-160z', '#C9965C'),
);
/**
 * The plate grows with width but is always 108 high, so size has to suit both lines. With 250 and
 * 48, four characters take about 192 in the first line, and the second is set at 38.4.
 */
const label = (width: number, size: number) =>
  stack(
    cel(roundRect(-width / 2, -54, width, 108, 6), '#FFE9A8'),
    at(words('热心市民', size, { colour: INK }), 0, -22),
    at(words('常来打扫', size * 0.8, { colour: '#7A4632' }), 0, 27),
  );
/**
 * The origin is where handle and head meet. The statue moves it down by 66, which brings a stretch
 * of the handle, and not the joint, to where the thing is held.
 */
const mop = stack(
  rod('M0,0V-300', '#E0B070', 8, { line: 3.5 }),
  cel('M-30,-10Q0,-26 30,-10L44,44Q22,34 14,46Q0,34 -14,46Q-24,34 -44,44z', '#DDE8F7'),
);
/**
 * The same emptied room serves the level and the closing scene, so the cut between them changes
 * only what stands in it. What is taken out would otherwise show behind the pane and around his
 * plinth.
 */
const museum = () =>
  place('museum', {
    size: 'full',
    time: 'night',
    things: 'none',
    without: ['picture', 'pictureLeft', 'pictureRight', 'case1', 'case2', 'case3', 'rope', 'plinthLeft', 'plinthRight'],
  });

/** What is pressed against the glass: two palms, and his breath. */
const pressed = stack(
  fill(ellipse(0, -66, 50, 20), '#FFFFFF', { opacity: 0.45 }),
  [-1, 1].map((side) => at(hand('open', { size: 0.78 }), side * 112, -28, { turn: -90 + side * 4 })),
);

/**
 * The keys are the names scene.ts asks for, and ids and their places must keep the pattern 7 and
 * 7place. The pane is painted from the far side to the near one: glass, palms, sack, then boards
 * and floor. His hands aim at 92 to either side and scene.ts shows him at 1.2, which makes about
 * 110 and puts them behind the palms at 112.
 */
export default pictures('f22756', {
  bg: scene(museum()),
  thief: live('thief', {
    mood: 'scared',
    armsDo: [{ to: [-92, 262] }, { to: [92, 262] }],
  }),
  pane: stack(
    fill('M-376,-470H376V476H-376z', '#BFE0F5', { opacity: 0.1 }),
    line('M-70,-420L-96,-340M-40,-440L-96,-270M60,150L20,262M92,140L30,310', '#FFFFFF', 9, { opacity: 0.3 }),
    pressed,
    at(sack, 20, 268, { scale: 0.8 }),
    BOARDS.map((y) => [board(-240, y), board(240, y)]),
    fill('M-376,300H376V476H-376z', '#D3CBE6'),
    fill('M-376,300H376V312H-376z', '#B9AFD6'),
    // A mouse has been through here, and somebody has drawn a face.
    Array.from({ length: 15 }, (_, i) => clean(ellipse(i * 42 - 320, 448 - (i % 2) * 13, 6, 4))),
    line('M-330,340Q-250,328 -190,344M40,336Q140,326 230,342', '#B9AFD6', 6),
  ),
  /** For whoever deserves it. */
  seat: stack(
    plinth({ width: 210, height: 70 }),
    cel(roundRect(-64, -52, 128, 38, 5), '#FFE9A8', { line: 4 }),
    at(words('镇馆之宝', 27, { colour: INK }), 0, -33),
  ),
  silica: stack(
    cel('M-34,-4L-38,-62L-30,-66L-22,-61L-14,-66L-6,-61L2,-66L10,-61L18,-66L26,-61L36,-64L34,-4z', '#FFFFFF'),
    at(words('干燥剂', 19, { colour: C.blue }), 0, -34),
  ),
  camera: stack(
    cel(roundRect(-10, -20, 20, 30, 3), '#4A4468', { line: 4 }),
    cel(roundRect(-42, 6, 84, 38, 10), '#F2ECFA'),
    cel(ellipse(20, 25, 13), '#2E2A40', { line: 4 }),
    line('M8,21Q20,31 32,21', '#FFFFFF', 4),
  ),
  ...Object.fromEntries(
    Object.entries(things).flatMap(([id, thing]) => [
      [id, standing(thing)],
      [`${id}place`, trace(TRACES[id] ?? thing)],
    ]),
  ),
  honour: scene(
    museum(),
    put(spotlight({ width: 520, height: 900, lean: 0 }), 610, 1240, { lit: true }),
    put(plinth({ width: 330, height: 220 }), 610, 1180, { lit: true }),
    put(label(250, 48), 610, 1064, { lit: true }),
  ),
  statue: live('thief', {
    pose: 'sit',
    mood: 'shy',
    holds: [at(mop, 0, 66, { turn: -12 }), prop('teacup-without-handle', 84)],
    armsDo: ['hips', 'give'],
  }),
  barrier: ropeBarrier({ width: 560 }),
  // What he brought back has come to look at him.
  visitors: stack(
    [
      [things[11], -318, 190, 0],
      [things[3], -150, 200, -8],
      [things[13], 20, 120, 0],
      [things[1], 286, 220, 4],
    ].map(([thing, x, size, turn]) =>
      at(onFeet(centred(fit(thing as Drawing, Number(size), Number(size)))), Number(x), 0, { turn: Number(turn) }),
    ),
  ),
  bunny: dustBunny(92),
  // She leans out of her own picture.
  lady: stack(
    cel(roundRect(-124, -330, 248, 330, 10), '#E0AE45', {
      inside: line(roundRect(-108, -314, 216, 298, 6), '#B5832E', 5),
    }),
    cel(roundRect(-96, -302, 192, 274, 4), '#3F3A78'),
    clipTo(
      at(
        cast('ghost', {
          mood: 'laugh',
          look: 1,
          shadow: false,
          armsDo: ['hips', { to: [112, 270] }],
          holds: [undefined, prop('camera-with-flash', 120, { x: 40, y: -14 })],
        }),
        -14,
        126,
        { scale: 0.98 },
      ),
      'M-96,-400H260V-28H-96z',
    ),
  ),
  banner: card.plain(
    card.ground('night', '#6A62B0'),
    [cast('thief', { mood: 'scared', shadow: false }), 151, 402, { scale: 1.1 }],
    [centred(vase(118)), 151, 186],
    [hand('open', { size: 0.86 }), 52, 160, { turn: -100 }],
    [hand('open', { size: 0.86 }), 250, 160, { turn: -80 }],
    [line('M26,20L2,74M52,10L14,96M276,96L256,142', '#FFFFFF', 8, { opacity: 0.5 }), 0, 0],
  ),
});
