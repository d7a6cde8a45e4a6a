/** The roof of No. 9 on cleaning day: whatever a credit card can scrub. */
import {
  aquarium,
  at,
  bust,
  C,
  card,
  carton,
  cat,
  cel,
  centred,
  changing,
  clipTo,
  creature,
  type Drawing,
  dirty,
  drop,
  dyed,
  ellipse,
  fill,
  headOf,
  INK,
  LOOKS,
  line,
  live,
  living,
  path,
  pictures,
  place,
  polygon,
  prop,
  roofHouse,
  roundRect,
  scene,
  shine,
  silhouette,
  stack,
  steaming,
  stool,
  WOOD,
  waterTank,
  words,
} from '../../../../kit/index.ts';

/**
 * Marks a thing as scrubbed by laying the marks over it, then a sparkle near its upper right
 * corner. The sparkle is placed by the box of the thing alone, so marks that stick out do not move
 * it.
 */
const clean = (thing: Drawing, ...marks: Drawing[]) => {
  const { x, y, width: w, height: h } = thing;
  // The sparkle is 40% of the shorter side but at least 34: a thing of 200 by 100 gets 40, while
  // one of 60 by 60 would get 24 and is raised to 34.
  return stack(
    thing,
    marks,
    prop('sparkles', Math.max(34, Math.min(w, h) * 0.4), { x: x + w * 0.84, y: y + h * 0.14, line: 3 }),
  );
};
/**
 * The handle comes first, so that the disc of radius 58 covers its inner end, which starts at x
 * 48. Scrubbed, the pan mirrors a face in place of the burnt patches. It carries no sparkle of its
 * own: thing 1 adds one through clean, and the banner shows the pan without.
 */
const pan = (burnt: boolean) =>
  stack(
    cel(roundRect(48, -9, 84, 18, 8), '#5B5470'),
    cel(ellipse(0, 0, 58), burnt ? '#4A3A44' : '#DCE6F2'),
    burnt
      ? fill([ellipse(-12, -10, 30, 22), ellipse(20, 16, 22, 18)].join(''), '#2B2026')
      : at(centred(headOf({ ...LOOKS.xuKe, mood: 'happy' })), 0, 2, { scale: 0.42 }),
  );
/** It drips from the corner over the fish bowl. */
const rust = [0, 34].map((y) => at(drop(30, '#A8522E'), 80, -92 + y));
/**
 * Unlike the other helpers here, this one calls clean itself, so wrapping tank(true) once more
 * would give it a second sparkle. Fish and bubbles go in as marks and lie over the tank. The rust
 * drops stay outside dirty and keep their own colour.
 */
const tank = (isClean: boolean) =>
  isClean
    ? clean(
        waterTank({ width: 240, colour: '#5FB8E8' }),
        at(prop('tropical-fish', 74), 0, -138),
        at(prop('bubbles', 34), 44, -170),
      )
    : stack(dirty(waterTank({ width: 240, colour: '#D0784A' }), '#8F4630'), rust);
/**
 * Both states of thing 8 are the same ear in another colour; the steam and the brush are added
 * where the pair is listed.
 */
const corn = (colour: string) => dyed(prop('ear-of-corn', 100), colour);
/**
 * The legs are drawn before the panel, which hides their upper ends: they start at y 30 and its
 * lower edge is at 34. When it is dirty, stack gets a plain false in place of the sun, a habit
 * that column, skylight and house share.
 */
const panel = (isClean: boolean) =>
  stack(
    line('M-40,30L-56,70M40,30L56,70', INK, 9),
    cel(polygon([-84, 34], [-60, -50], [92, -50], [72, 34]), isClean ? '#3F7FE0' : '#8A8078', {
      inside: line('M-70,-8H86M-18,-50L-36,34M36,-50L22,34', isClean ? '#BFE3FF' : '#A89C90', 4),
    }),
    isClean && prop('sun', 60, { x: 30, y: -16 }),
  );
/**
 * The rope sags to y -65 in the middle, just above the carpet's edge at -62. The pegs come last
 * because they must lie over both: they reach from -78 to -50. Paw prints alternate in height,
 * -14, 18, -14, so that they read as steps.
 */
const carpet = (isClean: boolean) =>
  stack(
    // It hangs between the little house and the tank.
    line('M-112,-74Q0,-56 112,-74', INK, 5),
    cel(roundRect(-92, -62, 184, 124, 8), isClean ? '#D8455E' : '#A8909A', {
      inside: line(roundRect(-78, -48, 156, 96, 6), isClean ? '#FFD95E' : '#8A7480', 5),
    }),
    isClean
      ? [
          prop('rosette', 62, { line: 3 }),
          prop('hibiscus', 76, { line: 3 }),
          prop('hibiscus', 36, { x: -58, y: -28, line: 3 }),
          prop('hibiscus', 36, { x: 58, y: 28, line: 3 }),
        ]
      : [-46, 0, 46].map((x, i) => silhouette(prop('paw-prints', 46, { x, y: i % 2 ? 18 : -14 }), '#3D2E38')),
    [-60, 60].map((x) => cel(roundRect(x - 6, -78, 12, 28, 3), '#FFCB3D', { line: 3 })),
  );
/**
 * The origin is at the foot, and the top is at y -250. Each note is a row of x, y and turn, and
 * takes its colour by index; a sixth note would find no colour and turn out red. The droppings are
 * drawn after the notes, because their longest run reaches about -180 and crosses the uppermost
 * note.
 */
const column = (isClean: boolean) =>
  stack(
    cel(roundRect(-30, -250, 60, 250, 8), isClean ? '#F3EEF8' : '#CFC6D8'),
    !isClean &&
      [
        [-8, -216, 5],
        [10, -170, -9],
        [-6, -122, 7],
        [8, -76, -5],
        [-4, -36, 8],
      ].map(([x = 0, y = 0, turn = 0], i) =>
        at(
          cel(roundRect(-26, -22, 52, 42, 3), ['#FFE066', '#FF9FB2', '#BFE8B0', '#A8D8F5', '#FFFFFF'][i] ?? C.red, {
            line: 3,
            inside: line('M-18,-10h36M-18,0h36M-18,10h20', '#7A5468', 3),
          }),
          x,
          y,
          { turn },
        ),
      ),
    // From who sits on top.
    !isClean &&
      cel('M-32,-252H32V-214q-7,14 -14,0v-14q-6,8 -10,0v40q-8,16 -16,0v-34q-6,8 -10,0v20q-7,12 -14,0z', '#FFFFFF', {
        line: 4,
      }),
  );
/** Of a muddy shoe. */
const sole = stack(fill(ellipse(0, -10, 9, 13), '#5E3A22'), fill(ellipse(0, 12, 7, 7), '#5E3A22'));
/**
 * The sleeper is clipped to the same four points as the pane, so a change to the pane has to be
 * made in both places, or shoulders will show over the frame. He is placed before the clip is
 * applied, which keeps the clip in the skylight's own coordinates.
 */
const skylight = (isClean: boolean) =>
  stack(
    cel(polygon([-86, 40], [-64, -46], [64, -46], [86, 40]), '#FFFFFF'),
    cel(polygon([-68, 28], [-52, -34], [52, -34], [68, 28]), isClean ? '#FFE9A8' : '#A89E94'),
    !isClean && [at(sole, -46, 10, { turn: 30 }), at(sole, -22, -14, { turn: 30 }), at(sole, -6, 14, { turn: 30 })],
    isClean &&
      clipTo(
        at(bust({ ...LOOKS.boss, outfit: 'pyjamas', mood: 'shock', look: 0 }, 60), 0, 74, { scale: 0.5 }),
        polygon([-68, 28], [-52, -34], [52, -34], [68, 28]),
      ),
  );
/** The little house over the stairs, its wall as high as a child once could write. */
const house = (isClean: boolean) =>
  stack(
    roofHouse({ width: 250, height: 300, colour: isClean ? '#FFE3C0' : '#C3B48E', leaf: 'open' }),
    isClean
      ? [
          at(words('程诺是猪', 38, { colour: '#E8455E' }), -2, -258),
          prop('pig-face', 48, { x: 96, y: -206, line: 3 }),
          line('M-112,-196q12,-26 24,0t24,0', C.blue, 6),
        ]
      : fill(
          [
            ellipse(-88, -250, 30, 20),
            ellipse(30, -262, 62, 18),
            ellipse(98, -150, 20, 46),
            ellipse(-100, -90, 14, 40),
          ].join(''),
          '#7F9A62',
        ),
    // What the panel on the roof lets fall.
    !isClean &&
      fill(
        'M-124,-292H124V-236q-9,12 -18,0v-26q-10,10 -20,0v48q-10,14 -20,0v-56q-14,10 -28,0v34q-10,12 -20,0v-22q-16,10 -32,0v52q-10,14 -20,0v-60q-16,10 -32,0v24q-12,12 -24,0v-18q-16,8 -34,0z',
        '#8A8078',
      ),
  );

/**
 * Glove and thumb share this colour because they are separate pictures of one hand, with the card
 * between them.
 */
const RUBBER = '#FF8FB4';
/** The player's own rubber glove; what it holds has its middle in the origin. */
const glove = stack(
  [-48, -16, 16, 47].map((x, i) => cel(roundRect(x - 16, [-70, -84, -80, -64][i] ?? 0, 32, 150, 16), RUBBER)),
  cel('M-74,330V150Q-96,70 -66,10H62Q98,60 78,150V330z', RUBBER),
  cel(roundRect(-92, 214, 186, 34, 14), '#FFC9DA'),
);
/** What it holds leans on the palm; the fingers are behind it. */
const thumb = cel('M-84,150Q-92,84 -58,44Q-34,16 -22,34Q-14,50 -32,76Q-34,114 -24,150z', RUBBER);
/**
 * Sizes follow from the width, though line thickness does not. The height is 0.64 of the width,
 * the same proportion as the pass with its 300 by 192, so the worn cards cover the same outline:
 * 186 by about 119.
 */
const golden = (width: number) =>
  stack(
    cel(roundRect(-width / 2, -width * 0.32, width, width * 0.64, width * 0.08), '#F0B93A', { line: 5 }),
    fill(roundRect(-width / 2, -width * 0.2, width, width * 0.12, 0), '#8A5A1E'),
    cel(roundRect(-width * 0.38, width * 0.06, width * 0.2, width * 0.14, 4), '#FFF3C4', { line: 3 }),
    prop('sparkles', width * 0.24, { x: width * 0.32, y: width * 0.12, line: 2 }),
  );
/** Half of the gold is still on it. */
const GOLD = 'M84,96L70,66L92,44L74,14L98,-8L80,-40L104,-62L92,-96H130Q150,-96 150,-76V76Q150,96 130,96z';
/**
 * Drawn at full size, 300 by 192, and used twice: under the gold in wornTo, and in the owner's
 * hand at 0.72. The pale torn line repeats the first eight points of GOLD, so both must be changed
 * together.
 */
const pass = stack(
  cel(roundRect(-150, -96, 300, 192, 20), '#4FB3F0', {
    inside: stack(fill(GOLD, '#F0B93A'), line('M84,96L70,66L92,44L74,14L98,-8L80,-40L104,-62L92,-96', '#FFF3C4', 7)),
  }),
  cel(roundRect(-134, -78, 108, 122, 10), '#FFFFFF'),
  at(centred(headOf({ ...LOOKS.chengGuo, mood: 'laugh' })), -80, -16, { scale: 0.52 }),
  at(words('学生卡', 32, { colour: '#FFFFFF' }), 30, -54),
  prop('bus', 78, { x: 24, y: 6 }),
);
/** With each thing that it has scrubbed less of its gold is left. */
const wornTo = (left: number) => {
  // The left end of the remaining gold, measured from the right edge at 150: 0.84 gives -102, 0.66
  // gives -48, 0.48 gives 6 and 0.3 gives 60. The tear is written in relative steps that add up to
  // 192, the full height, so it moves as a whole with x. It swings up to 26 to the right, so a
  // share near 0 would run off the card. The ink outline is drawn again at the end because the
  // gold covers the one below.
  const x = 150 - 300 * left;
  return at(
    stack(
      pass,
      fill(path`M${x},-96l22,30l-26,30l30,34l-28,32l24,34l-22,32H130Q150,96 150,76V-76Q150,-96 130,-96z`, '#F0B93A'),
      line(path`M${x},-96l22,30l-26,30l30,34l-28,32l24,34l-22,32`, '#FFF3C4', 8),
      line(roundRect(-150, -96, 300, 192, 20), INK, 10),
    ),
    0,
    0,
    { scale: 186 / 300 },
  );
};
/**
 * Tank, house, chair and crate are taken out because this level draws its own, and they would
 * otherwise be seen twice. The same roof serves as bg and as end.
 */
const roof = scene(
  place('rooftop.flat', {
    size: 'full',
    time: 'day',
    weather: 'clear',
    without: ['tank', 'line', 'washing', 'chair', 'crate', 'house', 'aerial'],
  }),
);
/**
 * The frame is stroked twice along one path, 17 wide in ink and then 9 wide in wood, which leaves
 * an outline of 4 on either side. The cloth comes last and hides where the bars cross under it.
 */
const chair = stack(
  line('M-70,0L40,-96M70,0L-50,-110', INK, 17),
  line('M-70,0L40,-96M70,0L-50,-110', WOOD.rail, 9),
  cel('M-96,-210L-56,-222L-30,-84Q0,-62 84,-70L88,-48Q-10,-38 -54,-70z', '#35BDB2'),
);

/**
 * The keys are the names that scene.ts asks for, such as worn1 to worn4, so renaming one means
 * changing both. Each pair in changing holds the soiled state first and the scrubbed one second.
 * Glove and thumb need the same scale, 1.3, or they no longer fit each other. In coal the upper
 * briquette is drawn second, 34 higher, and hides the back of the lower one.
 */
export default pictures('f23408', {
  bg: roof,
  end: roof,
  token: golden(186),
  worn1: wornTo(0.84),
  worn2: wornTo(0.66),
  worn3: wornTo(0.48),
  worn4: wornTo(0.3),
  halo: shine(230),
  glove: at(glove, 0, 0, { scale: 1.3 }),
  thumb: at(thumb, 0, 0, { scale: 1.3 }),
  chair,
  crate: stack(carton({ width: 270, height: 128 }), at(words('果果的玩具', 30, { colour: '#7A4632' }), 0, -56)),
  stool: stool({ width: 100 }),
  nuo: live('chengNuo', { pose: 'sit', mood: 'smug', armsDo: [undefined, 'wave'], wears: ['sunglasses'] }),
  guo: live('chengGuo', { mood: 'shy', pose: 'hold', look: 1, holds: [undefined, prop('backpack', 90)] }),
  /** Honeycomb briquettes, the upper one alight: somebody roasts corn on them. */
  coal: stack(
    [0, 1].map((i) =>
      at(
        stack(
          cel('M-40,-30V2Q0,26 40,2V-30z', '#3B343E'),
          cel(ellipse(0, -30, 40, 16), i ? '#5A3A36' : '#4A4552'),
          [
            [-24, -30],
            [-8, -37],
            [8, -37],
            [24, -30],
            [0, -29],
            [-12, -22],
            [12, -22],
          ].map(([x = 0, y = 0]) => fill(ellipse(x, y, 5, 3.5), i ? '#FF9A3C' : '#1F1B26')),
        ),
        0,
        i * -34,
      ),
    ),
  ),
  sneaks: live('chengNuo', { mood: 'scared', pose: 'run', side: 'right', wears: ['sunglasses'] }),
  owner: live('chengGuo', {
    mood: 'angry',
    armsDo: [
      { to: [-84, 66], goes: 'over' },
      { to: [112, 192], goes: 'over' },
    ],
    holds: [at(pass, 106, 0, { scale: 0.72 }), undefined],
  }),
  banner: card.whole(
    card.ground('dots', '#3FA8C9'),
    at(pan(false), 0, 0, { scale: 1.35 }),
    { x: 128, y: 96 },
    [
      at(
        stack(
          cel(roundRect(-37, -24, 74, 48, 7), '#F0B93A', { line: 4 }),
          fill(roundRect(-37, -12, 74, 9, 0), '#8A5A1E'),
        ),
        0,
        0,
        { scale: 1.3, turn: -28 },
      ),
      222,
      60,
    ],
    [prop('bubbles', 74), 248, 134],
    [prop('bubbles', 50), 42, 44],
  ),
  ...changing({
    1: [pan(true), clean(pan(false))],
    2: [
      dirty(prop('ph:sneaker', 100, { tint: '#B08A66', second: '#8F6B4C' })),
      clean(prop('ph:sneaker', 100, { tint: '#FFFFFF', second: '#DCEBFF' })),
    ],
    3: [creature('煤球', prop('black-cat', 130)), cat('sit', { mood: 'angry' })],
    4: [house(false), house(true)],
    5: [tank(false), tank(true)],
    6: [
      stack(aquarium(110), fill(ellipse(0, 0, 50, 42), '#5C8F4E', { opacity: 0.85 })),
      clean(aquarium(110, [prop('tropical-fish', 40), prop('blowfish', 30)])),
    ],
    7: [
      stack(
        prop('crocodile', 150),
        fill('M-62,44l7,13l7,-12zM-44,46l6,12l7,-11zM-26,48l6,11l6,-11z', '#F2B92E'),
        line('M-84,30q-10,-10 0,-20t0,-20M-66,20q-10,-10 0,-20t0,-20', '#A9B84A', 6),
      ),
      clean(
        living(prop('crocodile', 150), { limbs: false, mood: 'laugh', size: 0.4, at: 0.35 }),
        prop('toothbrush', 70, { x: -60, y: 10 }),
      ),
    ],
    8: [corn('#FFF3C0'), stack(steaming(corn('#F08A2E')), prop('paintbrush', 54, { x: 50, y: -20 }))],
    9: [dirty(dyed(prop('carousel-horse', 120), '#B8A898')), clean(dyed(prop('carousel-horse', 120), '#FFD23F'))],
    10: [dyed(prop('dove', 84), '#8A8FA0'), clean(prop('dove', 90))],
    11: [panel(false), panel(true)],
    12: [carpet(false), clean(carpet(true))],
    13: [column(false), clean(column(true))],
    14: [skylight(false), clean(skylight(true))],
  }),
});
