/** The evening before the autumn feast, a stage in the lane: everybody wants to be the front half. */
import {
  at,
  balconyDoor,
  bulbs,
  C,
  type CastName,
  card,
  cast,
  cel,
  cloud,
  type Drawing,
  ellipse,
  erhu,
  fill,
  gradient,
  guest,
  halfHidden,
  head,
  INK,
  LOOKS,
  line,
  live,
  microphone,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  parapet,
  path,
  person,
  pictures,
  prop,
  rigOf,
  rod,
  roundRect,
  shattered,
  stack,
  stageCurtain,
  stool,
  words,
} from '../../../../kit/index.ts';

/**
 * For whole figures in the acts. Loose heads, the horse and the ghost in lampOf bring scales of
 * their own and do not follow a change made here.
 */
const S = 0.42;
/**
 * The look comes after the defaults, so an act can replace the laugh: the thief is smug, the
 * singer talks, the docter ends up dizzy. x shifts the figure aside to make room for a thing at
 * its other side.
 */
const actor_ = (name: CastName, look: PersonOptions, x = 0) =>
  at(cast(name, { shadow: false, mood: 'laugh', ...look }), x, 0, { scale: S });
/**
 * The stand is drawn first and the sheet hides its upper part. The sheet runs from -126 to -42,
 * and the words sit at its middle, -84. Alone it stands at 0; with a speaker it moves to -40.
 */
const chart_ = stack(
  line('M-40,0L-30,-120M40,0L30,-120', '#3D2436', 9),
  cel(roundRect(-46, -126, 92, 84, 5), '#FFFBEF'),
  at(words('多吃', 34, { colour: C.red }), 0, -84),
);
/**
 * Set on its foot, so that moving it by -26 for the act keeps it on the ground line.
 */
const mic = at(onFeet(microphone(130)), 0, 0);
/**
 * Shared by the head and both halves, which have to match at the seam or the horse falls apart to
 * the eye.
 */
const COAT = '#D98E4A';
/**
 * The mane on the front half and the tail on the back one, so each half carries a piece of the
 * same hair.
 */
const MANE = '#7A3F4C';
/** What one sees of whoever is inside: trousers and shoes. */
const leg = (x: number, trousers: string, shoe: string) =>
  stack(
    rod(path`M${x},-86V-10`, trousers, 32, { line: 5 }),
    cel(path`M${x - 34},0C${x - 36},-22 ${x - 8},-24 ${x + 20},-22V0z`, shoe),
  );
/**
 * Each spot is x, y and a radius, flattened to four fifths in height: a radius of 30 gives a patch
 * 60 wide and 48 high. They are handed over as the inside of a coat shape and take their numbers
 * from the same origin as the coat.
 */
const patches = (...spots: (readonly [number, number, number])[]) =>
  stack(spots.map(([x, y, r]) => fill(ellipse(x, y, r, r * 0.8), '#FFE3B8')));
/**
 * Looks to the left, measured from the seam at x 0. The ear comes first and goes behind the head;
 * the mane follows the neck, whose back edge it covers, and the eye comes after both. The full
 * front half, the empty skin and the lone front of the last scene all use it, so a change shows in
 * all three.
 */
const horseHead = stack(
  cel('M-132,-326L-122,-384L-92,-324z', COAT),
  cel(
    'M-30,-190C-64,-206 -84,-240 -96,-296Q-108,-346 -150,-330L-226,-264C-254,-246 -250,-204 -222,-200C-196,-196 -176,-214 -158,-222C-150,-190 -152,-150 -138,-110L-30,-90z',
    COAT,
    { inside: fill(ellipse(-232, -224, 42, 46), '#FFE3B8') },
  ),
  cel(
    'M-150,-334C-150,-372 -96,-372 -84,-320C-56,-312 -62,-270 -58,-262C-30,-252 -30,-214 -14,-192L-44,-188Q-84,-226 -94,-286Q-104,-326 -150,-334z',
    MANE,
  ),
  cel(ellipse(-158, -280, 19, 22), '#FFFFFF', { inside: fill(ellipse(-164, -276, 9, 11), INK) }),
  line('M-238,-214Q-214,-204 -196,-216', INK, 5),
  fill(ellipse(-236, -242, 5, 7), INK),
);
/**
 * A dark opening with a head in it. One size scales both: at 0.5 the opening is 39 by 41 in radius
 * and the head is halved as well, so the dark rim round the face keeps its proportion.
 */
const hole = (x: number, y: number, who: PersonOptions, size: number) =>
  stack(cel(ellipse(x, y, size * 78, size * 82), '#4A2F3A'), at(head(who), x, y, { scale: size }));
/** The two halves of a horse, each with two legs of its own; they meet at the origin. */
const horseFront = (mood: PersonOptions['mood']) =>
  stack(
    leg(-104, '#5F8F5A', '#8A5A3C'),
    leg(-40, '#5F8F5A', '#8A5A3C'),
    horseHead,
    cel('M2,-196C-40,-206 -80,-204 -112,-190C-160,-170 -158,-100 -124,-76C-80,-64 -40,-64 2,-70z', COAT, {
      inside: patches([-20, -90, 30]),
    }),
    hole(-94, -134, { ...LOOKS.duanAn, mood }, 0.5),
  );
/**
 * The tail is drawn first, its root under the coat. The coat ends in a straight edge at x -2 while
 * the front half ends at 2, so the halves overlap by 4 and no slit opens between them.
 */
const rump = stack(
  rod('M128,-172Q196,-166 184,-70', MANE, 26, { line: 5 }),
  cel('M-2,-196C60,-212 128,-206 144,-154C154,-110 136,-80 112,-72C70,-62 40,-66 -2,-70z', COAT, {
    inside: patches([30, -180, 34], [120, -90, 26]),
  }),
);
/**
 * Kept apart from the coat, because the empty skin on its trestle needs the rump without legs, and
 * the last scene needs both without the head.
 */
const suitLegs = stack(leg(38, '#4A5580', '#2F2A45'), leg(104, '#4A5580', '#2F2A45'));
/**
 * The head goes between legs and coat, so the coat covers whatever of it reaches below the back,
 * and he seems to look out over the top.
 */
const horseBack = stack(suitLegs, at(head({ ...LOOKS.boss, mood: 'smug' }), 66, -222, { scale: 0.5 }), rump);
/**
 * The front half lies over the back one, and three buttons, 38 apart on x 0, close the seam. They
 * come last, or the front half would cover them. The banner shows this same drawing.
 */
const horse = stack(
  horseBack,
  horseFront('happy'),
  [-172, -134, -96].map((y) => cel(ellipse(0, y, 8), C.yellow, { line: 4 })),
);
/** The skin without anybody in it, over a trestle: a face is wanted, and a behind. */
const skin = stack(
  [-96, 96].map((x) => rod(path`M${x - 28},0L${x},-110L${x + 28},0`, '#C98A4E', 10, { line: 4 })),
  horseHead,
  rump,
  cel('M2,-196C-40,-206 -80,-204 -112,-190C-160,-170 -158,-100 -124,-76C-80,-64 -40,-64 2,-70z', COAT, {
    inside: patches([-20, -90, 30]),
  }),
  [
    [-88, '前'],
    [76, '后'],
  ].map(([x, half]) =>
    at(
      stack(cel(ellipse(0, 0, 38), '#FFF6E3', { line: 4.5 }), words(String(half), 44, { colour: C.red })),
      Number(x),
      -134,
    ),
  ),
  [-172, -134, -96].map((y) => cel(ellipse(0, y, 8), C.yellow, { line: 4 })),
);
/**
 * Drawn almost level, rising by 10 over a length of 100, the way it is held in the act. Before
 * that it is turned by -78 to stand on end.
 */
const staff = stack(rod('M-50,-6L50,-16', C.red, 8, { line: 3.5 }), line('M-50,-6l14,-1M36,-15l14,-1', C.yellow, 8));
/**
 * Larger on the ground, at 70, than the 54 it has in play, where it is drawn anew above or beside
 * the doctor.
 */
const ball = onFeet(prop('volleyball', 70));
/**
 * Full, it is a person inside the costume, scaled by S like the other figures; empty, it is a flat
 * heap on the ground with its wrinkles as the inside. Both rest on y 0, so the costume seems to
 * fill where it lay.
 */
const dino = (full: boolean) =>
  full
    ? at(person({ ...LOOKS.jiaHao, inside: 'dinosaur', shadow: false, mood: 'laugh', pose: 'up' }), 0, 0, { scale: S })
    : cel('M-60,0Q-50,-34 -10,-26Q20,-50 50,-24Q76,-16 66,0z', '#5FAE5A', {
        inside: line('M-30,-20l8,-14l10,12M4,-30l10,-14l10,14', '#3F7F45', 5),
      });
/**
 * Six flames stand 60 degrees apart on a circle of 56, just outside the ring's 54, with their
 * middle at -90, six above the ring's, since flames rise. The one at 0 degrees lands on 56, -90
 * and the one at 60 on about 28, -41. Without fire that part of the stack is false and adds
 * nothing.
 */
const hoop = (fire: boolean) =>
  stack(
    line('M0,0V-30', '#3D2436', 10),
    rod(ellipse(0, -84, 54), C.orange, 9, { line: 4 }),
    fire &&
      [0, 60, 120, 180, 240, 300].map((a) =>
        prop('fire', 26, { x: Math.cos((a * Math.PI) / 180) * 56, y: -90 + Math.sin((a * Math.PI) / 180) * 56 }),
      ),
  );
/** It hangs from the wire and gives no light; she needs no wire. */
const lampOf = (ghost: boolean) =>
  ghost
    ? stack(
        fill(ellipse(0, -60, 120), '#FFF3A8', { opacity: 0.5 }),
        at(cast('ghost', { shadow: false, mood: 'happy', pose: 'up' }), 0, 20, { scale: 0.42 }),
      )
    : stack(
        line('M0,-130V-60', INK, 6),
        cel('M-16,-70H16L44,-22H-44z', '#57537A'),
        cel(ellipse(0, -18, 20, 14), '#8A86A8', { line: 4 }),
      );

/**
 * By the item's id: what lies about on the stage, then the act that comes of it, then how it
 * moves. The ids end up in the keys prop and ren, so the order of writing does not matter, but
 * they have to match the 12 down to 1 of the level's items. Where no move is given, as for 12, 11
 * and 5, the act breathes.
 */
const ACTS: Readonly<
  Record<number, readonly [before: Drawing, after: Drawing, move?: 'sway' | 'bounce' | 'shake' | 'breathe']>
> = {
  12: [chart_, stack(at(chart_, -40, 0), actor_('grandma', { armsDo: ['point', 'hips'] }, 34))],
  11: [mic, stack(at(mic, -26, 0), actor_('teacher', { pose: 'hold' }, 24))],
  10: [skin, horse, 'bounce'],
  9: [
    at(staff, 0, -52, { turn: -78 }),
    actor_('chengGuo', { pose: 'up', holds: [undefined, at(staff, 0, 10)] }),
    'shake',
  ],
  8: [ball, stack(actor_('doctor', { pose: 'bar' }), prop('volleyball', 54, { y: -196 })), 'sway'],
  7: [
    stack(
      at(onFeet(stool({ width: 44 })), 16, 0),
      cel(roundRect(-82, -178, 76, 132, 10), '#FFE9B8', { line: 4 }),
      at(erhu(116), -46, -112, { turn: -4, scale: 0.98 }),
    ),
    stack(actor_('grandpa', { pose: 'sit' }), at(erhu(104), 14, -74)),
    'sway',
  ],
  6: [
    at(onFeet(prop('bouquet', 76)), 0, -36),
    stack(actor_('heManyi', { pose: 'cheer', mood: 'talk' }), prop('musical-notes', 40, { x: 48, y: -160 })),
    'sway',
  ],
  5: [
    onFeet(prop('top-hat', 66)),
    stack(
      actor_('thief', { pose: 'give', wears: [], mood: 'smug' }),
      at(prop('top-hat', 46), 0, -172),
      [0, 1, 2].map((i) => prop('watch', 26, { x: 44 + i * 12, y: -74 - i * 22 })),
    ),
  ],
  4: [dino(false), dino(true), 'bounce'],
  3: [
    hoop(false),
    stack(
      hoop(true),
      prop('motorcycle', 90, { y: -50 }),
      at(head({ ...LOOKS.rider, mood: 'shock' }), -4, -100, { scale: 0.34 }),
    ),
    'shake',
  ],
  2: [lampOf(false), lampOf(true), 'sway'],
  1: [
    stack(cel(ellipse(0, -6, 62, 14), C.red), prop('fish', 40, { y: -18 })),
    stack(cel(ellipse(0, -6, 62, 14), C.red), onFeet(prop('cat', 84)), prop('rose', 30, { x: 40, y: -20 })),
    'bounce',
  ],
};
/**
 * For the cards. It starts from LOOKS and not from the act, so what an act changes does not reach
 * the card: the thief takes the stage with nothing in wears, but his card keeps what LOOKS gives
 * him.
 */
const face = (name: CastName) => head({ ...LOOKS[name], mood: 'happy' });

/** A house of the lane: what hangs between two of them is a curtain, and its balcony a box. */
const house = (side: -1 | 1) =>
  at(
    stack(
      cel('M-190,-40H104V470H-190z', side < 0 ? '#B5607A' : '#4F7F9A', {
        inside: line('M-190,60H104M-190,130H104M-190,340H104M-190,400H104', '#3D2436', 3, { opacity: 0.2 }),
      }),
      cel('M-210,-62H124L112,-32H-200z', '#5F5488'),
      at(balconyDoor({ width: 164, height: 176 }), 0, 242),
      cel('M-110,286H110V304H-110z', '#5F5488'),
    ),
    500 + side * 274,
    20,
    { flip: side > 0 },
  );
/**
 * Eleven seams spread towards the viewer. At the back they are 84 apart and at the front 200: the
 * first runs from 80 to -500, the sixth straight down at 500, the last from 920 to 1500. Both
 * heights are given, so one floor serves the lane from 466 to 790 and the last scene from 950 to
 * 1200.
 */
const boards = (y: number, end: number) =>
  stack(
    fill(path`M0,${y}H1000V${end}H0z`, '#E8AE70'),
    line(
      [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((i) => path`M${i * 84 + 80},${y}L${i * 200 - 500},${end}`).join(''),
      '#C98A4E',
      4,
    ),
    line(path`M0,${y}H1000`, INK, 6),
  );
/**
 * A faint halo, the disc, and three spots joined into one path so that a single fill colours them.
 * It is centred on 0, 0 and set lower in the last scene than over the lane.
 */
const moon = stack(
  fill(ellipse(0, 0, 168), '#FFE9A8', { opacity: 0.22 }),
  fill(ellipse(0, 0, 118), '#FFE9A8'),
  fill(ellipse(-38, -28, 20) + ellipse(40, 30, 28) + ellipse(20, -56, 11), '#F2D27A'),
);
/**
 * Here the fixed values come after the look, the other way round than in actor_, so no look can
 * turn a spectator to the front. The defaults put them in one row; the crowd varies y by a few
 * units so the heads are not in line.
 */
const seen = (look: PersonOptions, x: number, y = 1460, scale = 0.62) =>
  at(person({ ...look, back: true, shadow: false }), x, y, { scale });

/**
 * Names here are called by the level's steps. Act 8 goes from ren8 by way of up8 to down8 and
 * back; act 6 takes away bulb and brings shards, made from the same turned bulb so that they break
 * where it hung, and night; act 2 then lifts dusk and night. Those two darken an area drawn around
 * its own middle, 1000 by 780, unlike the backdrop, which starts at its corner. The plain numbers
 * are the cards' faces, two of them for the horse because two people share it.
 */
export default pictures('f23516', {
  bg: ownScene(
    fill('M0,0H1000V500H0z', '#4A3F86'),
    at(moon, 500, 270),
    [at(cloud('#7A6CB8'), 400, 350, { scale: 1 }), at(cloud('#8E80CC'), 610, 330, { scale: 1.1 })],
    at(stageCurtain({ width: 400, height: 410 }), 500, 470),
    [house(-1), house(1)],
    boards(466, 790),
    at(bulbs(420, 34), 500, 96),
  ),
  sweeper: guest('扫地的', {
    age: 'old',
    hair: 'crew',
    hairColour: 'grey',
    outfit: 'worker',
    mood: 'doubt',
    look: 1,
    armsDo: ['hips', { to: [62, 190] }],
    holds: [undefined, prop('broom', 210, { y: 30 })],
  }),
  parapet: parapet({ width: 200, height: 54, colour: '#F0A23E' }),
  ...Object.fromEntries(
    Object.entries(ACTS).flatMap(([id, [before, after, move = 'breathe']]) => [
      [`prop${id}`, before],
      [`ren${id}`, rigOf(after, { idle: move })],
    ]),
  ),
  up8: rigOf(
    stack(at(actor_('doctor', { pose: 'cheer', mood: 'laugh' }), 0, -44), prop('volleyball', 54, { y: -240 })),
    { idle: 'sway' },
  ),
  down8: rigOf(stack(actor_('doctor', { pose: 'squat', mood: 'dizzy' }), prop('volleyball', 54, { x: 52, y: -27 })), {
    idle: 'breathe',
  }),
  dusk: fill(
    'M-500,-390H500V390H-500z',
    gradient(
      [
        ['#1D1B5E', 0.04],
        ['#1D1B5E', 0.24],
      ],
      { way: 'out', at: [0.1, 1] },
    ),
  ),
  night: fill('M-500,-390H500V390H-500z', '#14123F', { opacity: 0.45 }),
  bulb: at(prop('light-bulb', 60), 0, 0, { turn: 180 }),
  shards: shattered(at(prop('light-bulb', 60), 0, 0, { turn: 180 })),
  /** Half a horse bows to nobody; the other half gets it all. */
  encore: ownScreen(
    fill('M0,0H1000V1000H0z', '#4A3F86'),
    at(moon, 500, 640),
    at(stageCurtain({ width: 900, height: 560 }), 500, 960),
    boards(950, 1200),
    fill('M600,300H760L900,1130Q690,1180 480,1130z', '#FFF3C4', { opacity: 0.42 }),
    fill(ellipse(690, 1130, 210, 44), '#FFF3C4', { opacity: 0.7 }),
    cel('M-10,1196H1010V1760H-10z', '#7E3B56', { inside: line('M0,1216H1000', '#F0A23E', 8, { dash: '2 40' }) }),
  ),
  // He has had a carrot.
  sulks: halfHidden(
    live('duanAn', {
      mood: 'cry',
      look: 1,
      shadow: false,
      armsDo: [undefined, { to: [86, 262] }],
      holds: [undefined, prop('carrot', 96, { y: -34, turn: -20 })],
    }),
    120,
  ),
  front: stack(
    leg(-104, '#5F8F5A', '#8A5A3C'),
    leg(-40, '#5F8F5A', '#8A5A3C'),
    at(horseHead, -16, -26, { turn: -8, scale: 0.82 }),
    cel('M2,-196C-60,-212 -128,-206 -150,-164C-166,-104 -136,-80 -112,-72C-70,-62 -40,-66 2,-70z', COAT, {
      inside: patches([-20, -90, 30], [-112, -170, 26]),
    }),
    [-172, -134, -96].map((y) => cel(ellipse(2, y, 8), C.yellow, { line: 4 })),
  ),
  star: halfHidden(
    live('boss', {
      mood: 'smug',
      armsDo: ['hips', 'up'],
      holds: [undefined, prop('bouquet', 120)],
      wears: ['lipstick'],
    }),
    120,
  ),
  rump: stack(suitLegs, rump),
  roses: stack(
    [0, 1, 2, 3].map((i) => prop(i % 2 ? 'rose' : 'tulip', 60, { x: i * 76, y: (i % 2) * 18, turn: 70 + i * 40 })),
  ),
  crowd: stack(
    seen({ hair: 'bald', colour: C.orange }, 470),
    seen({ ...LOOKS.grandma, armsDo: ['up', 'up'] }, 790, 1476),
    seen({ sex: 'f', hair: 'twin', colour: C.pink }, 584, 1470),
    seen({ ...LOOKS.xuKe }, 690, 1462),
    seen({ hair: 'crew', colour: C.blue }, 868, 1456),
  ),
  rope: stack(
    rod('M0,0V128', '#E8455E', 9, { line: 3.5 }),
    line('M0,6V128', C.yellow, 9, { dash: '6 12' }),
    cel('M-13,150L-20,196L-10,190L-4,200L4,190L11,200L20,194L13,150z', '#E8455E', {
      line: 4,
      inside: line('M-7,154L-10,200M0,154V200M7,154L10,200', '#A82F48', 3),
    }),
    cel(ellipse(0, 140, 14), C.yellow, { line: 4 }),
  ),
  12: face('grandma'),
  11: face('teacher'),
  10: stack(at(face('duanAn'), -44, 0, { scale: 0.8 }), at(face('boss'), 44, 8, { scale: 0.8 })),
  9: face('chengGuo'),
  8: face('doctor'),
  7: face('grandpa'),
  6: face('heManyi'),
  5: face('thief'),
  4: face('jiaHao'),
  3: face('rider'),
  2: face('ghost'),
  1: prop('cat-face', 100),
  banner: card.plain(card.ground('rays', '#5CB8A8'), [horse, 170, 236, { scale: 0.6 }]),
});
