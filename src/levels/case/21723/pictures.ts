/** A hotel of tents on the grassland: the bed, the washing line, and a tent that is lit like a studio. */
import {
  at,
  awaited,
  banknote,
  bottle,
  boxBed,
  bust,
  C,
  cel,
  centred,
  clipTo,
  clothes,
  cloud,
  couch,
  creature,
  type Drawing,
  ellipse,
  fill,
  framed,
  guest,
  hand,
  handcuffs,
  head,
  INK,
  LOOKS,
  line,
  live,
  lying,
  note,
  onFeet,
  ownScene,
  type PersonOptions,
  path,
  person,
  phone,
  photo,
  pictures,
  place,
  prop,
  put,
  rod,
  roundRect,
  scene,
  shade,
  silhouette,
  stack,
  toCard,
  torn,
} from '../../../../kit/index.ts';

/**
 * Base look of the woman on the bed, in the photos, on card 30 and awake at the end. Each use
 * spreads it first and sets its own mood, pose or arms after it, because the later key wins. A new
 * hair colour or outfit here reaches all of those pictures at once, which keeps her recognisable
 * from one to the next.
 */
const LADY: PersonOptions = {
  sex: 'f',
  hair: 'tail',
  hairColour: 'chestnut',
  outfit: 'sport',
  shoes: C.red,
  shadow: false,
};
/**
 * The outfit is flowered and not the waiter one that hangs on card 13. The clues 服务员衣服 and 没穿工衣
 * both rest on that difference, so the two must not be made alike.
 */
const WAITER: PersonOptions = {
  outfit: 'flowered',
  shoes: '#4FB0F2',
  hair: 'crew',
  skin: 'tan',
  mood: 'calm',
  shadow: false,
};
/**
 * Copies the shared look and only turns the shadow off. Card 31 spreads LOOKS.jiaHao itself and
 * posing asks for him by name, so a change made here reaches neither of them.
 */
const RICH: PersonOptions = { ...LOOKS.jiaHao, shadow: false };
/**
 * The strap comes first so that the camera covers its two ends at y -20. The curve's control
 * points lie at y -150, but its top reaches only -117.5, halfway between the ends. The three white
 * dots are joined into one path and filled after the strap, so they lie on it.
 */
const camera = (strap = '#8A5236') =>
  stack(
    rod('M-46,-20C-90,-150 90,-150 46,-20', strap, 13),
    fill([ellipse(-52, -74, 10), ellipse(-38, -100, 8), ellipse(50, -80, 9)].join(''), '#FFFFFF'),
    prop('camera', 110),
  );
/** One from the side, the lens to the right. */
const aimed = stack(
  cel(roundRect(10, -24, 40, 48, 8), '#5B6178', { inside: fill('M38,-30H60V30H38z', '#8FD0F0') }),
  cel(roundRect(-26, -34, 44, 68, 8), '#3A3352', { inside: fill('M-40,-40H30V-18H-40z', '#C9CFE0') }),
  cel(roundRect(-16, -50, 24, 18, 5), '#FFF3B0', { line: 4 }),
);
/**
 * One path with two closed parts: the front of the sole ends at y 10 and the heel begins at y 18,
 * which leaves a gap of 8 between them. The pale treads are drawn last, two on the front and one
 * on the heel. Card 14 sets three of these in a row, each turned by 80.
 */
const sole = stack(
  cel('M-16,-34Q0,-48 16,-34Q20,0 10,8H-10Q-20,0 -16,-34zM-11,18H11Q14,38 0,42Q-14,38 -11,18z', '#8A6A4C', {
    line: 3.5,
  }),
  line('M-10,-24H10M-11,-12H11M-8,28H8', '#F2E2C4', 4),
);
/**
 * Drawn once for two uses, so that the mark and its card match: card 20 shows it as it is, and
 * jiaHao bears it on his face at 0.8 of the size.
 */
const palm = at(hand('open', { size: 0.5, skin: '#FFFFFF' }), 0, 0, { turn: -80 });
/**
 * Three strokes in one string, each begun by its own M, so a single line call draws them all. It
 * is kept as a path and not as a drawing because it is stroked twice, in two widths.
 */
const SCRATCH = 'M-24,-14L14,-22M-22,2L18,-6M-20,18L16,10';
/**
 * The red strokes alone are card 24. On the sleeve they lie over the same strokes in a pale 13,
 * which leaves a rim of (13 - 7) / 2 = 3 on either side. The pale ones have to come first in that
 * stack, or they would cover the red.
 */
const scratch = line(SCRATCH, '#E0304A', 7);
/** His sleeve is red, too. */
const onSleeve = stack(line(SCRATCH, '#FFF3E0', 13), scratch);
/**
 * Makes the portrait cards 30, 31 and 32. The pose is written after the spread, so it wins over
 * any pose in the look that is passed in, and the three suspects are all shown standing.
 */
const who = (look: PersonOptions) => centred(onFeet(bust({ ...look, pose: 'stand' }, 50)));

/**
 * The handle goes first and starts at y 10, while the body reaches down to y 18, so the body hides
 * the joint. The nozzle is the left edge at x -74, and the white arcs stand beyond it at -92 and
 * -108: the air blows to the left.
 */
const dryer = stack(
  cel('M-20,10H16L26,70H-8z', C.purple),
  cel('M-60,-34H24Q52,-30 52,-8Q52,16 24,18H-60L-74,26V-42z', C.pink),
  line('M-92,-24q-14,8 0,16M-108,-34q-22,18 0,36', '#FFFFFF', 6),
);

/** From outside it looks like a club. */
const onStick = stack(line('M0,0L120,-70', INK, 15), prop('mobile-phone', 80, { x: 136, y: -80 }));

/**
 * Plain INK will do, since onCanvas turns the whole figure, with what it holds, into a silhouette
 * and only the outline counts. The rod is 14 thick around y -14, so its top is at -21, and both
 * vessels end at -20. They touch it, and no gap shows in the shadow.
 */
const tray = stack(rod('M-70,-14H70', INK, 14), cel('M-20,-20V-60H20V-20z', INK), cel('M30,-20V-46H54V-20z', INK));

/**
 * Ground colour of the tents and of the banner. The walls and seams are shaded from it and follow
 * when it changes, but the shadow tones #C78644 and #B87838 are fixed and would have to be matched
 * by hand. Whatever is passed to tent is drawn after the walls and the floor, and so lies over
 * them.
 */
const CANVAS = '#F4B878';
/** Canvas by day, its seams, and a rug. */
const tent = (...things: Drawing[]) =>
  ownScene(
    CANVAS,
    fill('M500,-160L110,560H-20V-20H420zM500,-160L890,560H1020V-20H580z', shade(CANVAS, 0.16)),
    line('M500,-160L110,560M500,-160L890,560', shade(CANVAS, 0.34), 12),
    line('M500,-160L340,560M500,-160L660,560', shade(CANVAS, 0.1), 8),
    fill('M0,560H1000V780H0z', '#B9785A'),
    line('M0,560H1000', shade('#B9785A', 0.25), 8),
    ...things,
  );
/** The way out, its curtains tied back, with what stands there. */
const flap = (x: number, ...things: Drawing[]) =>
  at(
    stack(
      clipTo(
        stack(
          fill('M-200,-420H200V20H-200z', '#9FDCF5'),
          fill('M-200,-90Q0,-150 200,-80V20H-200z', '#8FCB6A'),
          ...things,
        ),
        'M-160,0V-150Q-150,-290 0,-296Q150,-290 160,-150V0z',
      ),
      line('M-160,0V-150Q-150,-290 0,-296Q150,-290 160,-150V0', INK, 9),
      [-1, 1].map((s) =>
        stack(
          cel(
            path`M0,-300Q${s * 60},-170 ${s * 138},-120Q${s * 128},-50 ${s * 120},6H${s * 178}V-150Q${s * 160},-300 0,-300z`,
            '#E09A56',
            {
              inside: line(path`M${s * 40},-270Q${s * 100},-170 ${s * 156},-120V0`, '#C27E40', 6),
            },
          ),
          rod(path`M${s * 134},-120L${s * 180},-132`, C.red, 12),
        ),
      ),
    ),
    x,
    562,
  );
/**
 * The place 500, 646 is already part of this drawing. That is why bgmore and the first scene both
 * put it at 0, 0; giving them a real spot would shift the bed twice. The last tent, bg4, does not
 * use it and builds a narrower one of 420.
 */
const bed = at(boxBed({ width: 600, colour: '#E88A5A' }), 500, 646);
/** Just as she fell: on her face, and one arm goes on taking pictures. */
const fallen = at(
  person({ ...LADY, side: 'left', mood: 'sleep', armsDo: [{ to: [-130, 220] }, { to: [92, 264] }] }),
  104,
  -106,
  { turn: -90 },
);
/** In her hand; its strap leads to her neck. */
const held = stack(rod('M-44,10C-84,140 76,140 44,10', '#8A5236', 13), prop('camera', 116));
/** Where somebody belongs one sees, faintly, who is missing. */
const missing = (look: PersonOptions) =>
  stack(silhouette(person(look), '#FFF0DC'), at(person(look), 0, 0, { opacity: 0.55 }));
/** What he photographed: her, and each time the sheep got in first. */
const HER = at(head({ ...LADY, mood: 'happy' }), 0, 0, { scale: 0.9 });
/**
 * In each of them the sheep is stacked after her, so it covers part of her; the other way round
 * the joke is lost. There are three because bg4 hangs three, at x 292, 500 and 708, and the index
 * picks the picture.
 */
const SPOILT: readonly Drawing[] = [
  stack(at(HER, -30, 0), prop('ewe', 130, { x: 34, y: 30 })),
  stack(at(HER, 26, -6), prop('ewe', 150, { x: -6, y: 24, flip: true }), prop('sunglasses', 66, { x: 31, y: -3 })),
  stack(at(HER, 0, 20), prop('ewe', 110, { x: 4, y: -64 })),
];
/** He and she, and who stood between. */
const couple = stack(
  at(head({ ...RICH, mood: 'happy' }), -96, 0),
  at(head({ ...LADY, mood: 'happy' }), 96, 0),
  prop('ewe', 150, { x: 0, y: 70 }),
);
/**
 * The origin is the point on the line from which the photo hangs, 98 below it, and the peg comes
 * last so that it grips the photo from in front. Index 0 leans by 5, 1 hangs straight and 2 leans
 * by -5. An index past the end falls back on HER without a sheep. In bg4 the height follows the
 * sagging line: 74 at x 500, and about 62 at 292 and 708.
 */
const spoilt = (i: number) =>
  stack(
    at(photo(SPOILT[i] ?? HER, { width: 186, height: 204 }), 0, 98, { turn: (i - 1) * -5 }),
    cel(roundRect(-8, -12, 16, 40, 4), C.yellow, { line: 3 }),
  );
/**
 * Hangs down from its origin, the middle of the top edge, so it is placed by a point on the line.
 * At x 800 the line of washing runs at about y 364, and the towel is put at 366. It reaches 70 to
 * either side, from 730 to 870, and so the pegs at 750 and 850 both hold it.
 */
const towel = (colour: string) =>
  cel('M-70,0H70V210Q36,224 0,210Q-36,196 -70,210z', colour, { inside: fill('M-70,170H70V186H-70z', '#FFFFFF') });

/** Outside he takes one more of himself; his shadow falls on the canvas around 620, 310. Something woolly comes nearer. */
const onCanvas = (options: PersonOptions, x: number, scale: number, ewe: readonly [x: number, size: number]) =>
  framed(
    stack(
      at(silhouette(person({ ...RICH, ...options }), '#C78644'), x - 400, 560 - 90, { scale }),
      at(silhouette(prop('ewe', ewe[1]), '#B87838'), ewe[0] - 400, 352 - ewe[1] * 0.4),
    ),
    0,
    0,
    440,
    440,
  );

/**
 * The keys are the names that the scene and the clues use; the numbered ones are the cards, one
 * for each id among the verdict's options. The three shadows share a frame of 440 by 440 centred
 * at 620, 310, so its corner lies at 400, 90 and onCanvas subtracts that: club's x of 716 becomes
 * 316, and the floor at 560 becomes 470. The entries lady, ladyShadow, waiterShadow and
 * jiaHaoShadow must stay below the awaited spread before them, because a later key replaces an
 * earlier one of the same name.
 */
export default pictures('f21723', {
  club: onCanvas(
    { side: 'left', armsDo: [{ to: [-120, 300] }, 'hips'], holds: [onStick, undefined] },
    716,
    0.92,
    [572, 112],
  ),
  turned: onCanvas(
    { side: 'right', armsDo: ['hips', { to: [120, 300] }], holds: [undefined, at(onStick, 0, 0, { turn: 20 })] },
    526,
    0.92,
    [660, 150],
  ),
  tray: onCanvas(
    { side: 'left', armsDo: [{ to: [-150, 300] }, 'hips'], holds: [at(tray, 66, -14, { scale: 1.3 }), undefined] },
    700,
    0.92,
    [560, 190],
  ),
  flash: fill('M-500,-390H500V390H-500z', '#FFFFFF', { opacity: 0.75 }),
  bed,
  bg1: tent(line('M-20,140Q300,200 1020,110', INK, 7)),
  bg2: ownScene(
    '#9FDCF5',
    at(cloud(), 250, 150, { scale: 1.2 }),
    fill('M0,470Q300,380 620,450Q820,410 1000,450V780H0z', '#8FCB6A'),
  ),
  /** Paid leave, at last. */
  bgwrong: scene(
    place('hill', { time: 'day' }),
    put(prop('umbrella-on-ground', 330), 600, 420),
    put(couch({ width: 420, colour: '#FF9B2E' }), 500, 690),
    put(lying({ ...WAITER, mood: 'happy', wears: ['sunglasses'] }), 500, 566),
    put(handcuffs(90), 700, 600),
    put(prop('tropical-drink', 84), 250, 660),
    put(prop('ewe', 130), 800, 690),
  ),
  /** Another day, another three hundred. */
  bgmore: tent(
    at(bed, 0, 0),
    at(fallen, 66 + 500, 572 - 58),
    at(held, 420, 336),
    at(person({ ...RICH, mood: 'happy', armsDo: ['wave', 'hips'] }), 770, 790, { scale: 0.9 }),
    prop('ewe', 230, { x: 540, y: 680 }),
  ),
  bg3: tent(),
  bg4: tent(
    flap(620),
    line('M150,40Q500,110 850,40', INK, 7),
    ...[292, 500, 708].map((x, i) => at(spoilt(i), x, 74 - ((x - 500) / 350) ** 2 * 34)),
    at(boxBed({ width: 420, colour: '#E88A5A' }), 250, 720),
  ),
  /** The line she has to get over, with the towels on it. */
  washing: framed(
    stack(
      line('M40,350Q500,400 960,350', INK, 9),
      at(towel(C.pink), 800, 366),
      [750, 850].map((x) => cel(roundRect(x - 6, 352, 13, 34, 4), C.yellow, { line: 3 })),
    ),
    0,
    0,
    1000,
    780,
  ),
  sheep: prop('ewe', 220),
  hat: prop('top-hat', 80, { turn: -12 }),
  /** Of her, he says. */
  cloudy: stack(
    at(
      photo(
        framed(
          clipTo(stack(at(HER, 34, -30), prop('ewe', 420, { x: -56, y: 124 })), 'M-86,-90H86V82H-86z'),
          -86,
          -90,
          172,
          172,
        ),
        {
          width: 192,
          height: 212,
        },
      ),
      0,
      98,
      { turn: -4 },
    ),
    cel(roundRect(-8, -12, 16, 40, 4), C.yellow, { line: 3 }),
  ),
  /** It has come into the tent. */
  queue: stack(prop('ewe', 270), prop('sunglasses', 118, { x: -68, y: -48 })),
  /** His mirror from inside: the bulbs stand round us. */
  mirror: framed(
    stack(
      cel('M-20,-20H1020V800H-20V-20zM216,140V590H784V140z', '#8E5AA8'),
      [0, 1, 2, 3, 4].map((i) => [
        at(
          stack(fill(ellipse(0, 0, 40), '#FFF3B0', { opacity: 0.5 }), cel(ellipse(0, 0, 24), '#FFF6D0')),
          240 + i * 130,
          98,
        ),
      ]),
      [0, 1, 2].map((i) =>
        [182, 818].map((x) =>
          at(
            stack(fill(ellipse(0, 0, 40), '#FFF3B0', { opacity: 0.5 }), cel(ellipse(0, 0, 24), '#FFF6D0')),
            x,
            230 + i * 130,
          ),
        ),
      ),
      cel('M-20,590H1020V800H-20z', '#E0A868', { inside: fill('M-20,590H1020V616H-20z', '#F2C890') }),
    ),
    0,
    0,
    1000,
    780,
  ),
  duanAn: live('duanAn', { mood: 'doubt', pose: 'kneel', side: 'right' }),
  hanging: held,
  tripod: stack(
    rod('M0,-200L-60,0M0,-200L60,0M0,-200V0', '#8A93B8', 8, { line: 4 }),
    cel(roundRect(-30, -226, 60, 34, 8), '#4A4358'),
  ),
  dryer,
  ...awaited('lady', '倒下的女士', { ...LADY, pose: 'lie', mood: 'sleep' }),
  lady: creature(
    '倒下的女士',
    at(person({ ...LADY, side: 'right', mood: 'sleep', armsDo: [undefined, { to: [112, 264] }] }), 196, -8, {
      turn: -90,
    }),
  ),
  /** As she fell, until somebody lays her flat. */
  ladyShadow: at(fallen, 66, -58),
  ...awaited('waiter', '服务员', { ...WAITER, armsDo: ['wave', 'hips'], bears: { leftArm: onSleeve } }),
  waiterShadow: missing({ ...WAITER, armsDo: ['wave', 'hips'] }),
  ...awaited('jiaHao', '贾豪', {
    ...RICH,
    mood: 'smug',
    armsDo: ['hips', 'cheeks'],
    bears: { face: at(palm, -30, 20, { scale: 0.8 }) },
  }),
  jiaHaoShadow: missing({ ...RICH, mood: 'smug', armsDo: ['hips', 'cheeks'] }),
  awake: guest('女士', {
    ...LADY,
    side: 'right',
    mood: 'happy',
    pose: 'kneel',
    armsDo: [{ to: 'eyes' }, { to: 'eyes' }],
    holds: [undefined, aimed],
  }),
  posing: live('jiaHao', {
    mood: 'shock',
    look: -1,
    armsDo: [undefined, 'wave'],
  }),
  /** Once more she is in first. */
  first: stack(
    prop('ewe', 300),
    prop('sunglasses', 132, { x: -75, y: -54 }),
    prop('womans-hat', 124, { x: -80, y: -134 }),
  ),
  /** Three large ones, for one wave. */
  rollers: stack(
    [
      [-44, -44, -50, '#5FC4E8'],
      [0, -70, 0, '#FFCB3D'],
      [44, -46, 50, '#FF86AE'],
    ].map(([x, y, turn, colour]) =>
      at(
        cel(roundRect(-22, -17, 44, 34, 9), colour as string, {
          inside: line('M-10,-20V20M4,-20V20', '#FFFFFF', 4, { opacity: 0.7 }),
        }),
        x as number,
        y as number,
        { turn: turn as number },
      ),
    ),
  ),
  chat: at(phone(['再来一张', '好了吗', '再来一张', '饿了', '再来一张'], { height: 320 }), 0, 0, { scale: 1.75 }),
  diagnosis: note(['诊断书', '笑僵了', '少看镜头'], { width: 400, height: 460, turn: -3, size: 84 }),
  halfPhoto: at(torn(photo(couple, { width: 400, height: 400 }), { gap: 44 }), 0, 0, { scale: 1.15 }),
  30: who(LADY),
  31: who({ ...LOOKS.jiaHao, mood: 'smug' }),
  32: who(WAITER),
  25: stack(
    cel(roundRect(-56, -34, 112, 76, 10), '#A85A36'),
    prop('admission-tickets', 70, { y: -34, turn: -8 }),
    cel(roundRect(-56, -8, 112, 50, 10), '#A85A36'),
    cel(ellipse(0, 10, 8), C.yellow, { line: 3 }),
  ),
  13: centred(clothes({ outfit: 'waiter' }, 'hanger')),
  18: line('M-8,-44Q18,0 -8,44', '#E0304A', 12, { dash: '14 7' }),
  14: stack(at(sole, -70, 8, { turn: 80 }), at(sole, 0, -12, { turn: 80 }), at(sole, 70, 8, { turn: 80 })),
  22: stack(prop('mobile-phone', 84, { turn: 70 }), prop('speech-balloon', 44, { x: 46, y: -40 })),
  17: stack(prop('hibiscus', 70), prop('necktie', 50, { x: 20, y: 22, turn: 20 })),
  21: stack(
    at(banknote('50', { width: 80 }), 0, -8, { turn: 72 }),
    at(banknote('20', { width: 80, colour: '#A8D88A' }), 16, -4, { turn: 86 }),
  ),
  16: stack(
    cel('M-56,-70H56V66Q28,76 0,66Q-28,56 -56,66z', '#FFFFFF', {
      // He has dried his face on it.
      inside: stack(
        fill('M-38,-6L-46,-34L-26,-26L-18,-52L0,-32L18,-52L26,-26L46,-34L38,-6Q40,44 0,50Q-40,44 -38,-6z', '#F2C14E'),
        fill(ellipse(-15, 0, 12, 9) + ellipse(15, 0, 12, 9), '#FFFFFF'),
        line('M-16,24Q2,38 18,20', '#FFFFFF', 6),
      ),
    }),
    cel(roundRect(-40, -80, 12, 26, 4), C.blue, { line: 3 }),
    cel(roundRect(28, -80, 12, 26, 4), C.blue, { line: 3 }),
  ),
  12: prop('running-shoe', 84),
  24: scratch,
  20: palm,
  23: bottle('糖', { height: 130, colour: C.orange }),
  11: note(['诊断书'], { width: 120, height: 140, turn: -4 }),
  15: camera(),
  19: torn(photo(couple, { width: 140, height: 130 })),
  banner: toCard(
    framed(
      stack(
        fill('M0,0H300V175H0z', CANVAS),
        at(silhouette(person({ ...RICH, pose: 'hips' }), '#C78644'), 236, 300, { scale: 0.8 }),
        cel('M-20,104H320V200H-20z', '#E88A5A'),
        at(fallen, 196, 156, { scale: 0.56 }),
        at(held, 106, 38, { scale: 0.56 }),
      ),
      0,
      0,
      300,
      175,
    ),
  ),
});
