/** A new flat on moving day, thirty-eight degrees, and somebody who is not angry at all. */
import {
  airConditioner,
  at,
  bin,
  C,
  card,
  carton,
  cel,
  durian,
  ellipse,
  fill,
  fridge,
  gift,
  head,
  LOOKS,
  line,
  live,
  note,
  ownScreen,
  path,
  person,
  picture,
  pictures,
  place,
  prop,
  put,
  repaired,
  rod,
  roundRect,
  scene,
  slipper,
  stack,
  tapeRoll,
  toilet,
  vapour,
  words,
} from '../../../../kit/index.ts';

/**
 * One drumstick on one plate for both states, so hot can give way to cold without a jump; only the
 * snowflake or the vapour differs.
 */
const chicken = (cold: boolean) =>
  stack(
    cel(ellipse(0, 34, 46, 11), '#FFFFFF', { line: 4 }),
    prop('poultry-leg', 78),
    cold ? prop('snowflake', 36, { x: 30, y: -26, line: 3 }) : at(vapour(50, 2), 0, -36),
  );
/**
 * The phone is drawn around its middle. The three rows end at 70 + 38 = 108 while the screen goes
 * on to 224, which leaves space below them for a button; pay is a picture of its own. Both lists
 * have an entry for each row, so the fallbacks after ?? are there for the type checker. A fourth
 * row would show a second dress and no words.
 */
const cart = stack(
  cel(roundRect(-170, -250, 340, 500, 40), '#4A3A5C', { line: 7 }),
  fill(roundRect(-150, -224, 300, 448, 24), '#FFE9EF'),
  at(words('购物车 12件', 36, { colour: '#E0453A' }), 0, -178),
  [-110, -20, 70].map((y, i) =>
    stack(
      cel(roundRect(-130, y - 38, 260, 76, 12), '#FFFFFF', { line: 4 }),
      prop(['dress', 'handbag', 'lipstick'][i] ?? 'dress', 54, { x: -84, y }),
      at(words(['就看看', '再看看', '没在看'][i] ?? '', 26, { colour: '#3D2436' }), 40, y),
    ),
  ),
);
/**
 * The radius of 34 is half the height, which makes the ends fully round.
 */
const pay = stack(cel(roundRect(-100, -34, 200, 68, 34), C.orange), at(words('付款', 36, { colour: '#FFFFFF' }), 0, 2));
/**
 * The fly hovers beside the neck of the bag, outside its outline, so the picture is wider to the
 * right than to the left.
 */
const rubbish = stack(
  cel('M-40,34Q-52,-20 -16,-34L-20,-50H20L16,-34Q52,-20 40,34z', '#5A6380', {
    inside: line('M-20,-20Q-26,10 -16,26M18,-18Q26,8 18,26', '#434B66', 5),
  }),
  prop('fly', 24, { x: 44, y: -40, line: 2.5 }),
);
/**
 * Painted from back to front: the band, which runs only to the left, the two tails, the loops, and
 * the knot last, as it hides where all the others meet.
 */
const bow = stack(
  rod('M-56,0H0', '#FF6B8F', 12, { line: 3.5 }),
  rod('M-10,6L-24,44M10,6L24,44', '#FF6B8F', 7, { line: 3.5 }),
  cel('M0,0L-44,-24Q-56,0 -44,22zM0,0L44,-24Q56,0 44,22z', '#FF6B8F'),
  cel(ellipse(0, 0, 12), '#FF8FAB'),
);
/**
 * The same toilet as in clean, at the same origin, so one can take the other's place and only the
 * water and the drops change to sparkles.
 */
const blocked = stack(
  toilet(),
  at(fill(ellipse(0, 0, 44, 16), '#8A6A3A'), 0, -112),
  prop('sweat-droplets', 40, { x: 60, y: -130 }),
);
/** It leans on end, and somebody could stand behind it. */
const quilted = (x: number, y: number, width: number, height: number, step: number) =>
  cel(roundRect(x, y, width, height, step * 0.4), '#D6E6FA', {
    line: step > 60 ? 7 : 6,
    inside: stack(
      Array.from({ length: Math.ceil((width + height) / step) + 1 }, (_, i) =>
        line(
          path`M${x + i * step},${y}l${-height},${height}M${x + width - i * step},${y}l${height},${height}`,
          '#A9C3E8',
          step / 14,
        ),
      ),
    ),
  });
/**
 * It stands on y 0, centred on x. Each seam slants by as much sideways as it goes down, so seams
 * have to start as far out as width plus height to fill the far corner: 464 / 55 rounded up, plus
 * 1, gives 10 each way, the last starting at 495. The step also sets the rest: 55 means a corner
 * radius of 22 and an outline of 6, while the 90 used in sweet gives 36 and 7.
 */
const mattress = quilted(-82, -300, 164, 300, 55);
/** Out of one ear, like a kettle: a jet, and what becomes of it. */
const puffs = stack(
  cel('M0,0L62,-34Q54,-66 84,-68Q104,-88 120,-64Q142,-54 126,-32Q118,-14 96,-20Q82,-8 72,-20L2,8z', '#FFFFFF', {
    line: 4.5,
    shade: '#D9E6F5',
  }),
  line('M20,-2L58,-20M86,-46Q94,-54 102,-48', '#B9CBE2', 4.5),
);
/** His card goes first. */
const broom = stack(
  rod('M-70,46L86,-56', '#D9A066', 7, { line: 3.5 }),
  at(note(['我错了', '（哪儿？）'], { width: 112, height: 84, turn: -6 }), 92, -70),
);
/** A durian, and what her bare hands have made of it: white walls, and yellow cushions between them. */
const cushions = (side: number) =>
  at(
    stack(
      cel('M8,-58C30,-70 54,-48 52,-24C62,-16 64,4 54,12C58,34 36,58 12,52Q4,0 8,-58z', '#FFC93C', {
        line: 3.5,
        shade: '#F0A52A',
      }),
      line('M52,-24Q36,-18 24,-24M54,12Q38,18 24,10', '#C97F1E', 4),
      line('M22,-48Q34,-52 40,-42M26,30Q36,32 40,26', '#FFF0A8', 5),
    ),
    0,
    0,
    { flip: side < 0 },
  );
/**
 * Side is -1 or 1 and mirrors only the placing: 6 units out and 10 degrees of tilt. The shell is a
 * whole durian, a little enlarged so that its spikes stand out round the pale wall painted over
 * it, and both cushions lie in each half.
 */
const half = (side: number) =>
  at(
    stack(
      at(durian(184), 0, 0, { scale: 1.06 }),
      cel(ellipse(0, 10, 72, 76), '#FFF9E2', { line: 4, shade: '#EADFB4' }),
      at(stack(cushions(-1), cushions(1)), 0, 12),
    ),
    side * 6,
    -34,
    { turn: side * 10, scale: 0.78 },
  );
/** What the furniture has left on the wall. */
const faded = (x: number, y: number, width: number, height: number) =>
  stack(
    fill(roundRect(x, y, width, height, 6), '#FFF1CE'),
    line(roundRect(x, y, width, height, 6), '#CF9F58', 5, { dash: '14 12' }),
    at(words('箱', 50, { colour: '#DDB878' }), x + width / 2, y + height / 2),
  );
/**
 * Where a person has several looks, their order is what `wear` counts by. Her head has four, from
 * angry to happy: AngerLevel takes the rounded-down part of the bar that is gone times 3, so with
 * eight moves doubt comes with the third (1.125), calm with the sixth (2.25) and happy with the
 * eighth. For broom and tape the first entry is the place on the body and the looks start after
 * it, so look 1 takes the broom away but puts the tape on. The strap is 170 wide, 3 units more
 * than the mattress on each side.
 */
export default pictures('f22120', {
  bg: scene(
    place('oneRoom.moving', {
      time: 'day',
      things: 'furniture',
      without: ['bath', 'fridge', 'cartons', 'cartonsRight', 'roll', 'stool', 'board', 'kitchen', 'bed'],
    }),
    put(airConditioner(), 700, 206),
    // The durian lies on it.
    put(cel(roundRect(-118, -9, 236, 20, 5), '#D9A066'), 400, 306),
  ),
  photo: picture(
    stack(
      at(head({ ...LOOKS.chengNuo, mood: 'happy' }), -26, 6, { scale: 0.42 }),
      at(head({ ...LOOKS.xuKe, mood: 'happy' }), 26, 6, { scale: 0.42 }),
    ),
    { width: 130, height: 120 },
  ),
  mattress,
  /** Whatever has no box of its own is tucked under it. */
  strap: cel(roundRect(-85, -7, 170, 15, 4), '#6F8FC8', { line: 4 }),
  /** Not angry at all. */
  smiles: live('xuKe', {
    mood: 'happy',
    armsDo: [{ to: [-78, 196] }, { to: [78, 196] }],
    holds: [half(-1), half(1)],
    shadow: false,
  }),
  sweet: ownScreen(
    '#F6D596',
    // Where the boxes stood there is nothing now but the places where they stood.
    [740, 844, 948, 1052].map((y) => faded(714, y, 104, 94)),
    [740, 844, 948, 1052].map((y) => faded(352, y, 92, 94)),
    rod('M742,300V590', '#7A5A48', 5, { line: 3 }),
    cel(ellipse(742, 622, 25, 30), '#FFF6C0', { line: 5 }),
    cel(roundRect(728, 578, 28, 24, 4), '#8A94AE', { line: 4 }),
    fill('M0,1190H1000V1750H0z', '#C58E5C'),
    line('M0,1190H1000', '#FFF6E3', 18),
    line('M0,1250H1000M0,1312H1000M340,1200V1250M640,1250V1312M780,1200V1250', '#A8724A', 5),
    // Whoever has lost the box lets his card go first, too.
    rod('M296,930L352,600', '#D9A066', 13, { line: 6 }),
    at(note(['我们错了', '（箱子丢了）'], { width: 208, height: 92, turn: -4 }), 420, 550, { scale: 1.9 }),
    at(
      person({
        hair: 'crew',
        outfit: 'tee',
        colour: C.blue,
        wears: [['cap', C.blue]],
        mood: 'scared',
        look: 1,
        armsDo: [undefined, { to: [66, 250] }],
      }),
      220,
      1240,
      { scale: 1.2 },
    ),
    at(person({ ...LOOKS.chengNuo, mood: 'scared', look: 1, pose: 'cheeks' }), 196, 1480, { scale: 1.1 }),
    quilted(90, 1220, 240, 400, 90),
  ),
  man: repaired(
    'chengNuo',
    { mood: 'scared', look: 1 },
    {
      whole: [{ armsDo: [undefined, { to: [74, 230] }] }, { pose: 'hug', hugs: durian(120) }],
    },
    {
      broom: ['rightHand', broom, false],
      tape: [
        'mouth',
        false,
        stack(cel(roundRect(-34, -12, 68, 24, 4), '#C9CFE0', { line: 4 }), line('M-26,-4H26M-26,5H26', '#9AA3BF', 3)),
      ],
    },
  ),
  girl: repaired(
    'xuKe',
    { pose: 'hips' },
    {
      head: ['angry', 'doubt', 'calm', 'happy'],
    },
  ),
  /** What she says about herself. */
  denies: stack(
    cel('M-26,-36L-8,-80L16,-36z', '#FFFFFF', { line: 5 }),
    cel(roundRect(-114, -42, 228, 88, 40), '#FFFFFF', { line: 5 }),
    fill('M-20,-32L-8,-64L10,-32z', '#FFFFFF'),
  ),
  steam: stack(at(puffs, 66, -270), at(puffs, -66, -270, { flip: true })),
  box: carton({ width: 98, height: 70 }),
  stand: carton({ width: 176, height: 62 }),
  lid: carton({ width: 150, height: 52 }),
  stink: line('M-30,0q-14,-18 0,-36t0,-34M4,-6q-14,-18 0,-36t0,-34M36,0q-14,-18 0,-36t0,-34', '#7FB04A', 8),
  fridge: fridge({ width: 118, height: 226 }),
  toilet: blocked,
  clean: stack(toilet(), prop('sparkles', 44, { x: 50, y: -170 })),
  crate: stack(carton({ width: 98, height: 70 }), at(words('杂物', 26, { colour: '#8A5A2C' }), -8, -26)),
  bin: bin({ width: 96 }),
  mobile: stack(prop('mobile-phone', 62, { turn: 78 }), prop('red-heart', 24, { x: 20, y: -22, line: 3 })),
  cart,
  pay,
  durian: durian(84),
  hot: chicken(false),
  cold: chicken(true),
  plunger: prop('plunger', 92),
  bow,
  slipper: slipper(86, C.pink),
  parcel: gift({ width: 96 }),
  tape: tapeRoll(70),
  rubbish,
  flame: stack(fill(roundRect(0, -26, 476, 52, 26), '#F0553A'), fill(roundRect(14, -18, 448, 12, 6), '#FF9A7A')),
  banner: card.whole(
    '#F2995C',
    head({ ...LOOKS.xuKe, mood: 'angry', face: { mouth: 'smile' } as never }),
    { scale: 1.15, y: 112 },
    [puffs, 222, 112],
    [at(puffs, 0, 0, { flip: true }), 80, 112],
  ),
});
