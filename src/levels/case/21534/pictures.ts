/** A bathtub that never sees water: she reads in it. */
import {
  at,
  bulb,
  bust,
  C,
  card,
  cel,
  clock,
  cushion,
  ellipse,
  fill,
  groundShadow,
  head,
  headwear,
  INK,
  LOOKS,
  line,
  live,
  note,
  ownScene,
  type PersonOptions,
  person,
  phone,
  pictures,
  place,
  polygon,
  prop,
  put,
  rays,
  roundRect,
  rubberDuck,
  scene,
  slipper,
  stack,
  thermos,
  window,
  words,
} from '../../../../kit/index.ts';

/**
 * Spread into the bathroom, the hall and the current scene so that they agree on the hour and the
 * view. The street in `carried` writes its 'evening' out by itself and has to be changed along
 * with this. `as const` keeps the two values as literal types instead of plain strings.
 */
const wall = { time: 'evening', view: 'garden' } as const;
/** From the side, as it is carried out. */
const sideways = stack(
  at(groundShadow(640, 40), 0, 128),
  cel('M-330,-70H330Q322,70 250,112H-250Q-322,70 -330,-70z', '#FFFFFF', { shade: '#D9D3EC' }),
  cel(roundRect(-350, -92, 700, 36, 18), '#FFFFFF', { shade: '#D9D3EC' }),
  [-220, 220].map((x) => cel(ellipse(x, 122, 22, 16), C.yellow)),
);
/** A star with so many points; the first one looks up. */
const burst = (outer: number, inner: number, points: number) =>
  polygon(
    ...Array.from({ length: points * 2 }, (_, i): [number, number] => {
      // There are two corners to each point, so one step is half a turn divided by `points`, and
      // all the steps together go round exactly once. With 10 points a step is 18 degrees.
      const turn = (i / points) * Math.PI;
      // Even corners are tips and odd ones are notches. As the number of corners is even, the last
      // one is a notch and the outline closes cleanly onto the first tip.
      const r = i % 2 ? inner : outer;
      // Sine for x and negative cosine for y, because y grows downwards here: corner 0 of
      // burst(34, 16, 10) lands at 0, -34, straight up, and corner 1 at about 4.9, -15.2, so the
      // corners run clockwise.
      return [Math.sin(turn) * r, -Math.cos(turn) * r];
    }),
  );
/** From its tap end, over the whole picture: the far rim is narrow, the near one lies below the edge. */
const tub = stack(
  cel('M330,366Q500,326 670,366Q764,388 786,480L866,820H134L214,480Q236,388 330,366z', '#FFFFFF', {
    line: 6,
    shade: '#D9D3EC',
  }),
  cel('M352,394Q500,358 648,394Q722,410 740,490L806,820H194L260,490Q278,410 352,394z', '#C3D3EE', { line: 5 }),
);
/**
 * Its lower corners, 194 and 806 at y 820, are those of the inner shape of `tub`, so the two have
 * to be changed together. The dots alternate between y 600 and 640, and their outlines are joined
 * into one path for a single fill. The board comes last because it must cover the upper hem; it is
 * 664 wide and so reaches past the quilt on both sides.
 */
const quilt = stack(
  cel('M262,560Q330,500 420,524Q500,496 580,524Q670,500 738,560L806,820H194z', '#F59AB5', {
    line: 6,
    inside: stack(
      line('M420,524Q396,640 372,820M580,524Q604,640 628,820', '#E0708F', 6),
      fill([300, 380, 460, 540, 620, 700].flatMap((x, i) => [ellipse(x, 600 + (i % 2) * 40, 12)]).join(''), '#FFFFFF'),
    ),
  }),
  cel(roundRect(168, 560, 664, 26, 9), '#C98A54', { line: 5 }),
);
/**
 * Shared by the sole and its uncurled toes so that they read as one skin. Curled toes take a
 * redder tone instead, which sets them off from the ball of the foot they lie on.
 */
const SKIN = '#FBCBA6';
/** A sole with five toes, the large one at the left; curled ones lie on the ball of the foot. */
const sole = (curled = false) =>
  stack(
    cel('M-66,0Q-80,-110 -70,-158Q-40,-186 4,-180Q54,-176 66,-146Q76,-90 60,0z', SKIN, {
      line: 6,
      inside: line('M-40,-120Q0,-96 44,-112', '#E39A7C', 6),
    }),
    [
      [-48, -190, 27, 30],
      [-8, -204, 20, 23],
      [24, -196, 18, 21],
      [50, -180, 16, 18],
      [70, -158, 14, 16],
    ].map(([x = 0, y = 0, w = 0, h = 0]) =>
      cel(ellipse(x * (curled ? 0.92 : 1), y + (curled ? 34 : 0), w, curled ? h * 0.8 : h), curled ? '#FFB89C' : SKIN, {
        line: 5.5,
      }),
    ),
  );
/**
 * Draws one sole twice, flipped for the left, so that both large toes point to the middle. `apart`
 * is half the distance: 92 puts the feet 184 from each other. `curled` goes to both soles; there
 * it moves the large toe from -48, -190 to about -44, -156 and flattens it from 30 to 24. The
 * crossed feet are put together by hand, since their turns have the opposite signs and their
 * offsets are uneven.
 */
const feetOf = (turn: number, apart: number, curled = false) =>
  stack(at(sole(curled), -apart, 0, { flip: true, turn: -turn }), at(sole(curled), apart, 0, { turn }));
/**
 * Backdrop of scenes 1, 2 and 4. The window of the place itself is left out so that one of a
 * chosen size can hang at a chosen spot. `current` builds the same room with the window elsewhere
 * and the bulb on, so a change to the furnishing belongs in both.
 */
const room = () =>
  scene(
    place('bathroom', { ...wall, things: 'none', without: ['window'] }),
    put(window({ width: 220, height: 190 }), 330, 190),
    put(bulb({ on: false, cord: 130 }), 520, 190),
  );
/**
 * Spread first into `zhongLi` and `dizzy`, which add only mood and face. Both therefore hold the
 * same pose and the same phone, and one can stand in for the other without a jump.
 */
const reader: PersonOptions = { pose: 'hug', hugs: prop('mobile-phone', 84) };
/**
 * Only a bust, because in `carried` the tub is put in after her and covers her lower edge. She
 * casts no shadow of her own, since `sideways` brings one for the whole load.
 */
const patient = bust({ ...LOOKS.zhongLi, mood: 'happy', pose: 'wave', shadow: false });
/**
 * The look of the person is spread first, so that mood, pose and `look` given here win over it.
 * The two bearers get 1 and -1, as they stand at either end of the tub, at x 190 and 810.
 */
const bearer = (name: 'duanAn' | 'doctor', look: number) =>
  person({ ...LOOKS[name], mood: 'scared', pose: 'give', look });
/**
 * Shown as find 6, for 'calls' in scene 2. The lengths carry the hint: the three entries for 许可
 * add up to 130 minutes, against 8 seconds for 妈妈, which speaks against the answer 母亲.
 */
const list = note(['许可 37分', '许可 42分', '许可 51分', '妈妈 8秒'], { width: 150, height: 170, turn: 3 });
/**
 * Four straight threads cross at the origin, and four curves join them into a ring. Each curve has
 * its control point nearer to the middle than its ends, which makes it sag inwards. Being centred
 * on 0, 0, it can be placed by its middle.
 */
const web = line(
  'M-34,-30L34,30M34,-30L-34,30M0,-40V40M-44,0H44M-20,-18Q0,-10 20,-18Q12,0 20,18Q0,10 -20,18Q-12,0 -20,-18',
  '#FFFFFF',
  3.5,
);
/**
 * The same path is drawn twice, 30 wide in dark and 20 wide in light, which leaves an outline of 5
 * on each side; a change to one path must be made to the other. The web hangs at x -38, halfway
 * between the pipe at 0 and the spout at -76.
 */
const dryTap = stack(
  line('M0,74V10Q0,-34 -40,-34Q-76,-34 -76,6', '#3D2436', 30),
  line('M0,74V10Q0,-34 -40,-34Q-76,-34 -76,6', '#C9D3E2', 20),
  at(web, -38, 16),
);
/**
 * Find 4: the tap again with the spider near the middle of its web. The tap alone is exported as
 * well, and `lodger` is a separate, larger spider on a thread, which the rules show when the tap
 * is found.
 */
const spring = stack(dryTap, prop('spider', 30, { x: -38, y: 20, line: 3 }));
/**
 * Runs from -66 to 66, so it fits across a note. On the smaller note in `tubSide` it is scaled by
 * 0.8 to about 106 of the 116 available, and moved up by 19 to cross out the upper line, 一个人, and
 * leave 两个人 standing.
 */
const strike = line('M-66,4Q-30,-6 0,2T66,-4', '#E0304A', 9);
/**
 * The screen is inset by 12 on every side of the case. The trace is written in relative steps that
 * add up to no change in height: it starts at -74, 10, swings between -36 and 36, and ends at 66,
 * 10, inside the screen. A changed step needs another to make up for it.
 */
const beat = stack(
  cel(roundRect(-90, -56, 180, 112, 12), '#43365C', { inside: fill(roundRect(-78, -44, 156, 88, 6), '#17324A') }),
  line('M-74,10h22l10,-34l16,60l14,-44l10,18h12l12,-46l18,68l8,-22h18', '#6BF08C', 6),
);

/**
 * Keys are the names by which the level refers to its pictures, such as the two feet that `swap`
 * exchanges. Numbered keys are the ids of the clues; 5, 9 to 12, 16, 17 and 23 have no picture, as
 * the level uses those for lines and answers. Stacks and scenes paint in the order written, so
 * what must lie in front comes later, like the spark's heart over its two bursts. The banner
 * repeats the feet of `toesSpread` at 0.62, so a change to that pose belongs in both.
 */
export default pictures('f21534', {
  receipt: note(['奶茶', '骑手', '马尚'], { width: 92, height: 112, turn: -6 }),
  bg1: room(),
  bg2: room(),
  bg3: ownScene(
    fill('M0,0H1000V780H0z', '#EDB67C'),
    line('M0,180H1000M0,420H1000M0,640H1000', '#D2955A', 6),
    put(
      cel(roundRect(-330, -210, 660, 420, 30), '#FFF6E3', {
        inside: line(roundRect(-300, -180, 600, 360, 20), '#E8C48A', 5, { dash: '16 10' }),
      }),
      500,
      380,
      { turn: -2 },
    ),
  ),
  bg4: room(),
  hall: scene(place('livingRoom.hall', { ...wall, open: ['door'], things: 'furniture' })),
  carried: scene(
    place('street', { time: 'evening', things: 'none' }),
    put(patient, 500, 540),
    put(bearer('duanAn', 1), 190, 730, { scale: 0.96 }),
    put(bearer('doctor', -1), 810, 730, { scale: 0.96 }),
    put(sideways, 500, 560, { scale: 0.74 }),
  ),
  screen: ownScene(
    fill('M0,0H1000V780H0z', '#FFCB3D'),
    fill(ellipse(500, 390, 430, 330), '#FFE28A'),
    put(phone([], { height: 640, hour: '18:02' }), 500, 400, { turn: -5 }),
    put(
      cel(
        'M-180,-62H180Q200,-62 200,-40V40Q200,62 180,62H-120L-168,104L-160,62H-180Q-200,62 -200,40V-40Q-200,-62 -180,-62z',
        '#A8E58A',
      ),
      500,
      330,
      { turn: -5 },
    ),
    put(words('在家吗', 96), 500, 336, { turn: -5 }),
    put(prop('high-voltage', 130), 200, 230, { turn: -14 }),
    put(prop('high-voltage', 130), 800, 260, { turn: 14 }),
  ),
  /** The same room, from the side that one comes in by. */
  current: scene(
    place('bathroom', { ...wall, things: 'none', without: ['window'] }),
    put(window({ width: 220, height: 190 }), 262, 220),
    put(rays(420, '#FFE56B', 16), 562, 436, { lit: true }),
    put(bulb({ on: true, cord: 130 }), 566, 190, { lit: true }),
  ),
  tubSide: stack(
    [-170, 150].map((x) => cel(ellipse(x, 196, 26, 20), C.yellow)),
    cel('M-250,0H240Q236,150 170,190H-190Q-246,150 -250,0z', '#FFFFFF', { line: 6, shade: '#D9D3EC' }),
    cel('M-120,-14H60V74Q44,98 22,78Q-4,104 -30,80Q-56,106 -82,80Q-104,100 -120,74z', '#F59AB5', {
      inside: fill([ellipse(-84, 30, 11), ellipse(-20, 46, 11), ellipse(30, 20, 11)].join(''), '#FFFFFF'),
    }),
    cel(roundRect(-274, -24, 540, 38, 19), '#FFFFFF', { line: 6, shade: '#D9D3EC' }),
    // Her sign has been put right.
    at(
      stack(
        note(['一个人', '两个人'], { width: 116, height: 100, size: 32 }),
        at(strike, 0, -19, { scale: 0.8, turn: -11 }),
      ),
      138,
      78,
      {
        turn: -4,
      },
    ),
  ),
  /** Behind her hair, which stands on end. */
  frizz: cel(burst(120, 74, 17), '#4D7BD6', { line: 6 }),
  flyingCap: headwear(['cap', C.purple], {}),
  crest: cel(burst(104, 66, 15), '#3D3352', { line: 6 }),
  spark: stack(
    cel(burst(74, 34, 10), '#FFCB3D', { line: 6 }),
    fill(burst(34, 16, 10), '#FFFFFF'),
    prop('red-heart', 27, { x: -14, y: -46, line: 3 }),
  ),
  /** What she says of herself; not a word of it is true. */
  sign: stack(
    line('M-60,-94L0,-122L60,-94', INK, 6),
    note(['在泡澡', '水正烫', '在看书', '一个人'], { width: 160, height: 190, size: 40 }),
  ),
  strike,
  tub,
  quilt,
  toesSpread: feetOf(14, 92),
  toesCrossed: stack(at(sole(), 54, 0, { turn: -16 }), at(sole(), -40, 6, { flip: true, turn: 18 })),
  toesHidden: at(feetOf(4, 84), 0, 60),
  toesTickled: at(feetOf(30, 120), 0, 50),
  toesCurled: at(feetOf(10, 92, true), 0, 30),
  cup: prop('bubble-tea', 130),
  duck: at(rubberDuck(), 0, 0, { scale: 0.6 }),
  plug: stack(
    line('M-18,4q-34,-30 -44,4q-6,18 -26,8', '#3D2436', 9),
    line('M-18,4q-34,-30 -44,4q-6,18 -26,8', '#D9DEEC', 5, { dash: '5 3' }),
    cel('M-26,16L-20,-14H20L26,16z', '#5B4A72'),
    cel(ellipse(0, -14, 22, 8), '#8A7A9C', { line: 4 }),
  ),
  zhongLi: live('zhongLi', { ...reader, mood: 'happy', face: { eyes: 'spiral', mouth: 'grin' } }),
  dizzy: live('zhongLi', { ...reader, mood: 'love' }),
  struck: live('zhongLi', {
    hair: 'spiky',
    mood: 'love',
    look: 1,
    armsDo: [undefined, { to: [166, 224] }],
    shadow: false,
  }),
  duanAn: live('duanAn', { mood: 'doubt', pose: 'think', look: 1 }),
  startled: live('duanAn', {
    mood: 'scared',
    look: 1,
    armsDo: [undefined, { to: [128, 250] }],
    holds: [undefined, at(prop('magnifying-glass-tilted-left', 104), 22, -26, { flip: true })],
    shadow: false,
  }),
  mei: live('doctor', {
    mood: 'calm',
    look: 1,
    armsDo: [undefined, { to: [150, 330] }],
    holds: [undefined, cel(ellipse(0, 0, 20), '#C9D3E2')],
  }),
  xuKe: live('xuKe', { mood: 'smug', pose: 'phone' }),
  rider: live('rider', {
    side: 'left',
    mood: 'love',
    hair: 'spiky',
    wears: [],
    armsDo: [{ to: [-162, 250] }, { to: [-30, 180] }],
    holds: [undefined, at(prop('bubble-tea', 110), 0, -24)],
  }),
  1: cushion(120, C.pink, 12),
  /** Two large letters, on their heads. */
  2: stack(
    prop('open-book', 96, { turn: 180 }),
    [-21, 21].map((x, i) =>
      stack(
        at(fill(roundRect(-15, -17, 30, 34, 3), '#FFFFFF'), x, 0),
        at(words(i ? '冷' : '静', 30), x, 0, { turn: 180 }),
      ),
    ),
  ),
  3: stack(prop('bubble-tea', 86, { x: -30, flip: true }), prop('bubble-tea', 86, { x: 34, y: 6, flip: true })),
  4: spring,
  dryTap,
  /** Not a drop comes down, but somebody does. */
  lodger: stack(line('M0,-60V-20', '#FFFFFF', 4), prop('spider', 74, { line: 4 })),
  6: list,
  7: stack(
    thermos(),
    at(words('妈', 30, { colour: '#FFFFFF' }), 0, 14),
    at(note(['放门口了'], { width: 134, height: 48, turn: -5, size: 29 }), 4, 60),
  ),
  8: stack(at(slipper(84, C.yellow), -20, -12), at(slipper(84, C.yellow), 24, 14)),
  13: stack(prop('mobile-phone', 190, { turn: -12 }), prop('fire', 70, { x: 70, y: -76 })),
  14: stack(
    cel(roundRect(-34, -30, 68, 130, 30), C.teal),
    cel(ellipse(0, -50, 54, 44), '#D9DEEC', { inside: line('M-40,-50H40M-34,-66H34M-34,-34H34', '#8A7A9C', 5) }),
  ),
  15: stack(
    cel('M-60,8C-70,-30 -30,-54 0,-44C30,-60 70,-30 60,6C70,40 30,54 0,46C-30,58 -66,42 -60,8z', '#FF9AB5'),
    [-20, 20].map((x) => [fill(ellipse(x, -4, 12, 14), '#FFFFFF'), fill(ellipse(x + 3, -2, 6), '#3D2436')]),
  ),
  18: beat,
  19: clock({ size: 130, hour: 18.03, colour: C.red }),
  /** Wet, but not with water. */
  20: stack(
    note(['我在家', '你在哪', '哦'], { width: 150, height: 140, turn: 5 }),
    fill([ellipse(44, 46, 20, 17), ellipse(-50, 40, 13, 11), ellipse(56, -36, 12, 10)].join(''), '#C98A54', {
      opacity: 0.75,
    }),
    fill([ellipse(48, 48, 6), ellipse(-50, 42, 5)].join(''), '#3D2436'),
  ),
  banner: card.plain(
    '#8FD3C8',
    [head({ ...LOOKS.zhongLi, mood: 'happy', face: { eyes: 'spiral', mouth: 'grin' } }), 151, 78, { scale: 0.82 }],
    [cel('M-190,40Q-120,-20 0,-6Q120,-20 190,40V120H-190z', '#F59AB5'), 151, 128],
    [feetOf(14, 92), 151, 214, { scale: 0.62 }],
  ),
});
