/** The bottom of a red canyon: a large rock, and a delivery rider in a dinosaur that has lost an argument with it. */
import {
  at,
  basin,
  burst,
  C,
  card,
  cel,
  cloud,
  crossedOut,
  crowd,
  type Drawing,
  ellipse,
  fill,
  guest,
  head,
  LOOKS,
  line,
  live,
  ownScene,
  person,
  phone,
  pictures,
  place,
  polygon,
  prop,
  put,
  roundRect,
  scene,
  shopSign,
  stack,
  throng,
  words,
} from '../../../../kit/index.ts';

const GREEN = '#4FBB96';
const strata = (x: number, width: number, lean: number) =>
  stack(
    cel(polygon([x, -20], [x + width, -20], [x + width + lean, 520], [x - 40, 520]), '#D98A5C'),
    [70, 160, 260, 350, 440].map((y, i) =>
      line(
        `M${x - 20},${y}q${width / 4},${i % 2 ? 16 : -14} ${width / 2},0t${width / 2 + 24 + lean * (y / 520)},4`,
        '#B5603F',
        9,
        { opacity: 0.6 },
      ),
    ),
  );
const canyon = (more: Drawing[] = []) =>
  ownScene(
    fill('M0,0H1000V780H0z', '#9FDCF2'),
    fill(ellipse(500, 90, 46), '#FFE27A'),
    fill('M330,520L380,200L450,180L520,240L600,170L660,220L690,520z', '#EDB78F'),
    strata(-20, 330, 60),
    strata(700, 340, 40),
    fill('M0,500H1000V780H0z', '#F2C48D'),
    fill(ellipse(240, 640, 120, 18) + ellipse(700, 730, 160, 20), '#DFA86E'),
    prop('cactus', 90, { x: 350, y: 470 }),
    more,
  );
const boulder = stack(prop('rock', 330), line('M-150,20L-60,44M-156,44L-70,64', '#3D2436', 6));
const suit = { inside: 'dinosaur', legs: GREEN, outfit: 'onesie', colour: GREEN } as const;
const rucksack = stack(
  prop('backpack', 120),
  cel(roundRect(-40, 20, 80, 34, 8), '#FFF6E3', { line: 4 }),
  at(words('3碗', 20, { colour: '#E0453A' }), 0, 38),
);
const strap = stack(
  line('M-44,0Q0,-26 44,0Q0,26 -44,0z', '#3D2436', 17),
  line('M-44,0Q0,-26 44,0Q0,26 -44,0z', C.yellow, 9),
);
const tight = stack(
  cel(roundRect(-12, -26, 24, 52, 8), C.yellow, { line: 4 }),
  at(burst(5, 32, '#FFFFFF', 200, 340), 0, 0),
);
const flyer = stack(
  at(person({ ...suit, pose: 'up', mood: 'scared', shadow: false }), 0, 0, { scale: 0.8, turn: 20 }),
  at(prop('dashing-away', 120), -120, 40),
);
export default pictures('f22003', {
  bgscene1: canyon(),
  bgwaits: canyon([
    at(boulder, 690, 560),
    at(throng(crowd(6, 9, { wears: [['cap', '#E0453A']] }), { width: 460, rows: 1, scale: 0.6 }), 360, 760),
    at(shopSign('活恐龙 20元', { width: 260 }), 500, 120),
    at(person({ ...suit, mood: 'shock', armsDo: ['stand', 'point'] }), 510, 640, { scale: 0.66 }),
  ]),
  bgflies: scene(
    place('hill', { things: 'furniture' }),
    put(flyer, 500, 420),
    put(cloud(), 250, 170),
    put(cloud(), 760, 260),
  ),
  bgscene3: canyon([at(boulder, 820, 560)]),
  rider: live('rider', { ...suit, mood: 'sad', armsDo: ['stand', 'point'], look: 1 }),
  free: live('rider', { ...suit, mood: 'happy', pose: 'give', holds: [undefined, prop('steaming-bowl', 70)] }),
  boulder,
  rescue1: guest('救援队', { as: 'firefighter', mood: 'happy', pose: 'hold', holds: [basin(70), undefined] }),
  rescue2: live('thief', { as: 'firefighter', mood: 'laugh', pose: 'hold', holds: [basin(70), undefined] }),
  rescue3: live('teacher', { as: 'firefighter', mood: 'love', pose: 'hold', holds: [basin(70), undefined] }),
  mobile: prop('mobile-phone', 62, { turn: 50 }),
  big: stack(
    phone([], { height: 520 }),
    at(prop('antenna-bars', 130), 0, -60),
    at(crossedOut(prop('steaming-bowl', 110)), 0, 90),
  ),
  14: prop('kitchen-knife', 76, { turn: 150 }),
  15: prop('kitchen-knife', 80, { turn: 20 }),
  16: stack(
    cel(roundRect(-60, -20, 110, 40, 18), '#CFF0E0'),
    line('M-34,-12l10,24M-8,-14l8,26M18,-12l10,24', '#8FCBB2', 5),
  ),
  17: rucksack,
  18: stack(cel(roundRect(-60, -20, 110, 40, 18), GREEN), at(prop('rock', 70), 50, 0)),
  19: strap,
  20: prop('rock', 90),
  21: prop('cup-with-straw', 70, { turn: 180 }),
  22: at(head({ ...LOOKS.rider, mood: 'sad', wears: [] }), 0, 0, { scale: 0.52 }),
  23: stack(prop('mobile-phone', 80), at(prop('cross-mark', 40), 0, 0)),
  tight,
  banner: card.plain(
    '#F2B98A',
    [at(person({ ...suit, mood: 'shock', pose: 'up', shadow: false }), 0, 0), 146, 322, { scale: 0.86 }],
    [prop('rock', 220), 276, 150],
    [prop('rock', 190, { flip: true }), 4, 168],
    [prop('steaming-bowl', 74), 62, 44, { turn: -14 }],
  ),
});
