/** A thief's room on the morning after a burglary, seen through the window that such visitors use. It has never looked better. */
import {
  aquarium,
  at,
  bulb,
  C,
  cast,
  cel,
  clipTo,
  clock,
  type Drawing,
  dustBunny,
  ellipse,
  fill,
  grip,
  guest,
  inHands,
  LOOKS,
  line,
  live,
  note,
  ownScene,
  ownScreen,
  path,
  phone,
  pictures,
  poster,
  prop,
  rod,
  roundRect,
  silverLid,
  stack,
  steaming,
  table,
  vase,
  wardrobe,
  words,
} from '../../../../kit/index.ts';

/**
 * Puts a sparkle on the upper right corner of a drawing, reckoned from the drawing's own box, so
 * it follows whatever size is passed in. A thing with x -50, y -40 and width 100 gets its sparkle
 * at 42, -30. The sparkle comes second in the stack so that it lies over the thing, and the result
 * is a new drawing that can be held or placed like any other.
 */
const shine = (thing: Drawing) =>
  stack(thing, prop('sparkles', 30, { x: thing.x + thing.width - 8, y: thing.y + 10, line: 3 }));
/**
 * Twelve stripes, each 45 wide with 45 free between them, where the base colour of the scene shows
 * through. The last one starts at 11 * 90 = 990 and runs to 1035, so the pattern reaches past the
 * right edge at 1000. The height of 1750 serves the full screen of `thanks`; in `bg` the same
 * stripes run on behind the boards, which therefore have to be drawn after them.
 */
const paper = (stripe: string) => Array.from({ length: 12 }, (_, i) => fill(path`M${i * 90},0h45v1750h-45z`, stripe));
/** Boards that have been waxed: they mirror the lamp. */
const boards = (top: number, foot: number) =>
  stack(
    fill(path`M0,${top}H1000V${foot}H0z`, '#D39A68'),
    [0.14, 0.34, 0.62].map((part) => line(path`M0,${top + (foot - top) * part}H1000`, '#BC8253', 5)),
    fill(path`M430,${top}h90l-50,${foot - top}h-110z`, '#FFFFFF', { opacity: 0.25 }),
    fill(path`M560,${top}h34l-30,${foot - top}h-46z`, '#FFFFFF', { opacity: 0.25 }),
    line(path`M0,${top}H1000`, '#3D2436', 7),
  );
/** Half a curtain, drawn aside; origin at the rail. */
const drape = (colour: string, fold: string, side: 1 | -1) =>
  cel(path`M0,0H${side * 120}Q${side * 110},260 ${side * 40},400Q${side * 60},500 ${side * 66},610H0z`, colour, {
    inside: line(
      path`M${side * 30},0Q${side * 30},260 ${side * 14},600M${side * 66},0Q${side * 66},240 ${side * 24},400M${side * 98},0Q${side * 92},200 ${side * 50},370`,
      fold,
      6,
    ),
  });
/**
 * Goes into `shine` for picture 5, and its size of 62 also decides where the sparkle lands. The
 * bowls in the hands of `man` and of the thief on the banner are separate props with sizes of
 * their own, 50 and 110, and do not follow a change made here.
 */
const bowl = prop('bowl-with-spoon', 62);
/** Well fed. */
const goldfish = stack(
  cel('M18,0Q44,-26 48,-14Q44,0 48,14Q44,26 18,0z', '#FFB02E', { line: 3.5 }),
  cel('M-8,-18Q4,-36 20,-20z', '#FFB02E', { line: 3 }),
  cel(ellipse(-4, 0, 28, 22), '#FF8A2B', { line: 3.5, inside: fill(ellipse(-8, 12, 20, 9), '#FFD08A') }),
  cel(ellipse(-16, -5, 6), '#FFFFFF', { line: 2.5 }),
  fill(ellipse(-17, -5, 3), '#3D2436'),
  line('M-26,6Q-20,11 -14,7', '#3D2436', 3),
);
/** For washing up, full of foam. */
const tub = stack(
  cel('M-190,-96H190L160,36H-160z', '#F07C6C', { inside: fill('M-200,-70H200V-52H-200z', '#FFA697') }),
  cel(
    'M-196,-84Q-222,-128 -176,-138Q-160,-178 -110,-158Q-70,-192 -30,-160Q20,-186 56,-158Q104,-184 136,-146Q190,-156 196,-112Q206,-84 170,-80Q130,-56 96,-80Q50,-54 10,-78Q-40,-52 -80,-78Q-130,-56 -196,-84z',
    '#FFFFFF',
    { shade: '#D5E9F7' },
  ),
  line(ellipse(-96, -118, 16) + ellipse(20, -124, 12) + ellipse(110, -114, 18), '#B9DDF2', 5),
);
/**
 * Drawn around its middle, from -24 at the rim to 24 at the foot, so it is 48 high. The pile in
 * `board` steps up by 27 for each bowl, which leaves 21 of overlap and lets every light rim show.
 * The rim band runs from -60 to 60, two units wider than the bowl on either side, so that no gap
 * is left at the outline. `used`, `eats` and `bows` draw on the same shape.
 */
const cleanBowl = cel('M-58,-24H58Q50,20 22,24H-22Q-50,20 -58,-24z', '#6FB8F2', {
  inside: fill('M-60,-26H60V-14H-60z', '#BFE2FB'),
});
/**
 * The same bowl with leftovers laid over it, so the two kinds in `board` differ by nothing but the
 * dirt. The brown shape starts at 56 on either side, just inside the rim at 58; if the outline of
 * `cleanBowl` changes, this path has to be fitted to it again. `yesterday` piles up three of these
 * at a scale of 0.6, each 17 higher than the last.
 */
const used = stack(
  cleanBowl,
  fill('M-56,-26H56L52,-8Q44,-12 40,2Q34,8 30,-6Q10,-12 0,-4Q-6,14 -14,2Q-18,-10 -34,-8Q-46,-4 -52,-10z', '#B5713F'),
);
/** A burglar wears his mask at home, too. */
const MASK = fill(
  'M-80,-20Q0,-30 80,-20L74,20Q40,30 0,14Q-40,30 -74,20zM-47,2a22,15 0 1 0 44,0a22,15 0 1 0 -44,0zM3,2a22,15 0 1 0 44,0a22,15 0 1 0 -44,0z',
  '#43304A',
);
/** How burglars dress for the dishes. */
const MASKED = { shadow: false, bears: { face: MASK } } as const;
/**
 * Becomes picture 10. The scene sets it at a fixed spot above the table of `bg`, so a new size
 * here moves its foot away from the table top unless that spot is changed as well.
 */
const pot = steaming(prop('pot-of-food', 84));
/** What hangs out of the wardrobe's door. */
const string = rod('M0,0Q-20,20 -8,44T-14,84', '#7CC7B0', 6, { line: 3 });
/**
 * One wardrobe in two states, with the same width and height, so that swapping `node_close` for
 * `node_open` at the same spot makes nothing jump. The string belongs to the closed door: when
 * `open` is true, the last argument is just false and adds no drawing. It starts at -330 and hangs
 * down 84, to -246. The small wardrobe in `yesterday` is made without this function and has no
 * string, which is a difference the player can notice.
 */
const robe = (open: boolean) =>
  stack(wardrobe({ width: 236, height: 400, colour: '#6FA08F', open }), !open && at(string, 4, -330));

/** The room as it was, with all that he calls his own. */
const yesterday = stack(
  cel(roundRect(-258, -200, 516, 452, 8), '#FFFFFF'),
  clipTo(
    stack(
      fill('M-240,-182H240V182H-240z', '#C9B596'),
      fill('M-240,84H240V182H-240z', '#94765A'),
      line('M-240,84H240', '#3D2436', 5),
      at(bulb({ cord: 60, on: false }), -40, -120),
      at(clock({ size: 62, hour: 3 }), 40, -90, { turn: 28 }),
      at(wardrobe({ width: 136, height: 230, colour: '#6FA08F' }), 138, 112),
      prop('teddy-bear', 50, { x: 160, y: -142 }),
      cel(roundRect(-190, -54, 104, 13, 5), '#A86B44', { line: 4 }),
      at(aquarium(66), -138, -88),
      at(goldfish, -138, -84, { scale: 0.3 }),
      at(table({ width: 190, height: 92 }), -30, 128),
      at(vase(44), -96, 12),
      [0, 1, 2].map((i) => at(used, i * 5 - 10, 22 - i * 17, { scale: 0.6, turn: i * 6 - 5 })),
      prop('fly', 26, { x: 36, y: -28, line: 2 }),
      at(dustBunny(46), -34, 134),
      at(drape('#6FA6E8', '#4F84C8', -1), 240, -182, { scale: 0.6 }),
      prop('toolbox', 60, { x: -120, y: 146 }),
      prop('cactus', 50, { x: 150, y: 146 }),
    ),
    roundRect(-240, -182, 480, 364, 4),
  ),
  line(roundRect(-240, -182, 480, 364, 4), '#3D2436', 5),
  at(words('昨天', 44), 0, 216),
);

/**
 * The keys are what scene.ts refers to, as in 'guizi=node_close', so a renamed key has to be
 * renamed there too; the numbers 1 to 12 match the finds. `before` and `beforeBig` share one
 * drawing, so the small picture and the close-up cannot drift apart. At a scale of 0.42 its half
 * width of 258 becomes about 108, which is why the gripping hands sit at -104 and 104, on its
 * edges. In `board`, three dirty bowls stand on the left and seven clean ones on the right of the
 * tub.
 */
export default pictures('f21108', {
  bg: ownScene(
    '#F6DFC0',
    paper('#FBE9CF'),
    boards(540, 780),
    at(bulb({ cord: 90, on: false }), 450, 130),
    // A shelf for the fish.
    stack(line('M262,322v26M372,322v26', '#3D2436', 9), cel(roundRect(236, 308, 164, 18, 6), '#A86B44')),
    at(table({ width: 290, height: 150 }), 510, 606),
  ),
  sill: stack(
    // The frame, with the wall outside.
    fill('M0,0H112V780H0zM888,0H1000V780H888z', '#C9705A'),
    line(
      'M0,60H104M0,130H104M0,200H104M0,270H104M0,340H104M0,410H104M0,480H104M0,550H104M0,620H104M0,690H104M896,60H1000M896,130H1000M896,200H1000M896,270H1000M896,340H1000M896,410H1000M896,480H1000M896,550H1000M896,620H1000M896,690H1000',
      '#A9553F',
      6,
    ),
    cel(roundRect(104, -20, 30, 820, 4), '#FFFFFF'),
    cel(roundRect(866, -20, 30, 820, 4), '#FFFFFF'),
    at(drape('#6FA6E8', '#4F84C8', -1), 868, 40),
    cel(roundRect(96, 30, 808, 24, 12), '#A86B44'),
    // A deep board: visitors' things stand on it.
    cel(roundRect(80, 628, 840, 170, 8), '#E9B57C', {
      inside: stack(
        line('M90,646H600M690,650H910M90,668H330M420,670H910', '#D69C60', 4),
        fill('M70,692H930V800H70z', '#B87A48'),
      ),
    }),
    line('M80,692H920', '#3D2436', 5),
  ),
  duanAn: live('duanAn', {
    pose: 'squat',
    mood: 'doubt',
    look: -1,
    armsDo: [{ to: [-74, 96] }, { to: [74, 96] }],
  }),
  thief: live('thief', {
    pose: 'point',
    mood: 'shock',
    look: 1,
    bears: { face: MASK },
    armsDo: ['cheeks', 'cheeks'],
  }),
  man: guest('柜里的人', {
    hair: 'crew',
    outfit: 'apron',
    colour: '#7CC7B0',
    wears: [['beanie', '#D9483B']],
    pose: 'hold',
    mood: 'shy',
    holds: [undefined, prop('bowl-with-spoon', 50)],
  }),
  dust: dustBunny(70),
  /** Dust sticks where a finger was. */
  prints: stack(
    [-26, 20].map((x, i) =>
      at(
        stack(
          cel(ellipse(0, 0, 17, 22), '#F4EEF8', { line: 3.5 }),
          line('M-10,12Q-12,-14 0,-14T10,12M-5,15Q-6,-7 0,-7T5,15M0,0V16', '#6B5F86', 3),
        ),
        x,
        8,
        { turn: i ? 14 : -12 },
      ),
    ),
  ),
  tools: prop('toolbox', 84),
  banner: poster('#4D4A82', 'rays', [
    cast('thief', {
      ...MASKED,
      mood: 'happy',
      look: 1,
      armsDo: ['hips', { to: [96, 232] }],
      holds: [undefined, shine(prop('bowl-with-spoon', 110))],
    }),
    112,
    326,
    { scale: 0.92 },
  ]),
  guizi: robe(false),
  guizi2: robe(true),
  /** The detective compares. */
  before: stack(
    at(yesterday, 0, 0, { scale: 0.42 }),
    [-104, 104].map((x) => at(grip(LOOKS.duanAn, 0.9), x, 36, { turn: x > 0 ? -80 : 80 })),
  ),
  beforeBig: inHands(yesterday),
  bear: prop('teddy-bear', 70, { y: -35 }),
  cactus: prop('cactus', 66, { y: -33 }),
  ticketBig: inHands(note(['九路末班车', '昨晚十一点', '一人，带抹布'], { width: 440, height: 380 })),
  paperBig: inHands(note(['谢谢你', '上回的事', '一直没机会还'], { width: 440, height: 420 })),
  phoneBig: inHands(phone(['在家吗', '不在', '不在就好'], { height: 620, from: '未接来电 12', hour: '07:00' })),
  1: prop('ticket', 72),
  2: note(['谢谢'], { width: 72, height: 58, turn: 6 }),
  3: stack(prop('mobile-phone', 66, { turn: 70 }), cel(ellipse(26, -12, 12), C.red, { line: 3 })),
  4: stack(at(aquarium(96), 0, 0), at(goldfish, 0, 4)),
  5: shine(bowl),
  6: stack(
    at(drape('#FF9DB8', '#E0708F', 1), 0, 0),
    cel(roundRect(40, 132, 52, 50, 6), '#FFE08A', { line: 4 }),
    line('M44,136h44v42h-44z', '#C8364A', 4, { dash: '7 6' }),
    // The thread is still in the needle, and the needle in the cloth.
    line('M84,182Q104,206 84,222T60,236', '#C8364A', 4),
    prop('sewing-needle', 46, { x: 70, y: 220, line: 3 }),
  ),
  7: clock({ size: 92, hour: 7 }),
  8: stack(vase(72), prop('tulip', 62, { y: -58 })),
  9: prop('chopsticks', 64),
  10: pot,
  11: stack(fill(ellipse(0, 6, 62), '#FFF2A8', { opacity: 0.7 }), prop('light-bulb', 72, { turn: 180 })),
  lid: silverLid(104),
  12: prop('footprints', 92, { turn: 60 }),

  // Two burglars at work: masks, gloves, a lamp, and not a crumb is left behind.
  thanks: ownScreen(
    '#4D4A82',
    paper('#474478'),
    fill('M0,860H1000V1750H0z', '#5A6AA0'),
    line(
      [860, 940, 1020, 1100, 1180].map((y) => path`M0,${y}H1000`).join('') +
        Array.from({ length: 11 }, (_, i) => path`M${i * 90 + 50},860V1240`).join(''),
      '#6C7CB2',
      6,
    ),
    line('M0,860H1000', '#3D2436', 6),
    fill('M470,560H530L900,1300H100z', '#FFF3A0', { opacity: 0.3 }),
    fill('M478,560H522L740,1300H260z', '#FFF3A0', { opacity: 0.34 }),
    fill(ellipse(500, 574, 84), '#FFF2A8', { opacity: 0.5 }),
    at(bulb({ cord: 120, on: false }), 500, 540, { scale: 1.3 }),
    prop('light-bulb', 100, { x: 500, y: 574, turn: 180 }),
  ),
  board: stack(
    cel(roundRect(-520, 0, 1040, 400, 20), '#A86B44', { inside: fill('M-520,44H520V400H-520z', '#8F5838') }),
    at(tub, 0, 6, { scale: 0.84 }),
    // What is left to do, and what is done.
    [0, 1, 2].map((i) => at(used, i * 8 - 296, 10 - i * 30, { turn: i * 5 - 4 })),
    Array.from({ length: 7 }, (_, i) => at(cleanBowl, 272, 10 - i * 27)),
    prop('sparkles', 64, { x: 316, y: -190, line: 3 }),
  ),
  /** Not one trace on it. */
  eats: live('duanAn', {
    mood: 'doubt',
    look: -1,
    shadow: false,
    armsDo: [{ to: [-44, 196] }, { to: [50, 214] }],
    holds: [at(cleanBowl, -14, -12), prop('magnifying-glass-tilted-left', 92, { x: -20, y: -22 })],
  }),
  bows: live('thief', {
    ...MASKED,
    look: 1,
    armsDo: [{ to: [-30, 200] }, { to: [96, 222] }],
    mood: 'happy',
    holds: [prop('sponge', 70, { x: 4, y: -22 }), at(cleanBowl, 26, -22)],
  }),
  thanksBack: guest('柜里的人', {
    ...MASKED,
    hair: 'crew',
    outfit: 'apron',
    colour: '#7CC7B0',
    wears: [['beanie', '#D9483B']],
    look: -1,
    armsDo: [{ to: [-90, 232] }, 'hips'],
    mood: 'smug',
    holds: [prop('sponge', 76, { x: -14, y: -20 }), undefined],
  }),
});
