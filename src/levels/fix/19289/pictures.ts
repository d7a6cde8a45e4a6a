/** An old bathhouse that opens again this evening; the first guest has brought a notebook. */
import {
  at,
  C,
  card,
  cel,
  centred,
  creature,
  type Drawing,
  door,
  ellipse,
  fill,
  frozen,
  headOf,
  LOOKS,
  line,
  live,
  note,
  person,
  pictures,
  place,
  polygon,
  prop,
  repaired,
  roundRect,
  scene,
  shelf,
  stack,
  steam,
  vase,
  woodenTub,
  words,
} from '../../../../kit/index.ts';

const grate = (open: boolean) =>
  stack(
    cel(roundRect(-50, -40, 100, 80, 8), '#B9A58C'),
    cel(roundRect(-38, -28, 76, 56, 4), open ? '#3A2F4A' : '#D9C7AC', { line: 4 }),
    line('M-34,-12H34M-34,4H34M-34,20H34', open ? '#8F86A8' : '#A08C72', 5),
    open && line('M-20,56q8,14 0,26M6,56q8,14 0,26M32,56q8,14 0,26', '#FFFFFF', 5, { opacity: 0.8 }),
  );
const chest = (open: boolean) =>
  stack(
    cel(roundRect(-64, -64, 128, 128, 8), '#A9683F'),
    open
      ? stack(cel(roundRect(-52, -52, 104, 104, 4), '#4A3040'), cel('M-52,-52L-88,-40V62L-52,52z', '#C9824E'))
      : stack(cel(roundRect(-52, -52, 104, 104, 4), '#C9824E'), prop('locked', 46)),
  );
const petal = (x: number, y: number, turn: number) =>
  at(cel(ellipse(0, 0, 13, 8), '#FF86AE', { line: 3 }), x, y, { turn });
const towel = stack(
  cel(roundRect(-44, -18, 88, 36, 10), '#FFFFFF'),
  line('M-36,2H36', '#E8505A', 6),
  at(words('囍', 20, { colour: '#E8505A' }), 0, -10),
);
const hole = polygon([-34, -30], [-6, -44], [30, -34], [40, 2], [18, 40], [-20, 34], [-42, 6]);

/** The handle lies across, or along when water runs. */
const tap = (handle: Drawing) =>
  stack(
    line('M34,-20H-6Q-20,-20 -20,0V10', '#3D2436', 24),
    line('M34,-20H-6Q-20,-20 -20,0V10', '#B9C4D6', 13),
    line('M12,-42V-30', '#3D2436', 8),
    handle,
  );
const bathing = { ...LOOKS.heManyi, outfit: 'towel' } as const;

/** How warm it is for her. */
const warning = (colour: string) => stack(cel(ellipse(0, 0, 50), colour), prop('thermometer', 68));

export default pictures('f19289', {
  hot: warning('#E0453A'),
  cold: warning('#4F7FC0'),
  bg: scene(
    place('washroom.tub', {
      size: 'full',
      things: 'furniture',
      time: 'evening',
      state: 'poor',
      age: 'old',
      without: ['shelf', 'stool', 'hooks', 'steam', 'tub'],
    }),
  ),
  door: stack(
    door({ width: 124, height: 270, colour: '#9A6A48' }),
    at(stack(fill(hole, '#3F3A78'), line(hole, '#3D2436', 5)), 0, -160),
  ),
  patch: stack(
    at(cel(roundRect(-60, -13, 120, 26, 5), '#E3B97E'), 0, -14, { turn: -12 }),
    at(cel(roundRect(-60, -13, 120, 26, 5), '#D9A868'), 0, 16, { turn: 8 }),
  ),
  tap: tap(cel(roundRect(-10, -58, 44, 16, 8), C.red)),
  tapOpen: tap(at(cel(roundRect(-22, -8, 44, 16, 8), C.green), 12, -52, { turn: 60 })),
  stream: stack(line('M0,-60V60', '#8FD8F2', 16), line('M-3,-60V60', '#E6FAFF', 5)),
  inner: cel(ellipse(0, 0, 186, 28), '#6B452E'),
  water: stack(
    fill(ellipse(0, 2, 176, 24), '#7FD0E8'),
    line('M-130,2q14,-9 28,0t28,0M80,6q14,-9 28,0t28,0', '#E6FAFF', 5),
  ),
  tub: woodenTub({ width: 380, height: 170 }),
  oven: stack(
    cel(roundRect(-150, -60, 300, 60, 8), '#C9705C', {
      inside: line('M-150,-30H150M-90,-60V-30M90,-60V-30M-120,-30V0M120,-30V0', '#9A4F44', 4),
    }),
    cel('M-44,0V-26Q0,-62 44,-26V0z', '#3A2432'),
  ),
  fire: prop('fire', 64),
  steam: steam(330),
  vent: grate(true),
  ventShut: grate(false),
  hook: stack(cel(ellipse(0, -8, 11, 11), '#8E5636'), line('M0,0V14q0,12 14,10', '#3D2436', 7)),
  ledge: shelf([vase(70)], { width: 120 }),
  chest: chest(false),
  chestOpen: chest(true),
  towel,
  he: repaired(
    'heManyi',
    { outfit: 'towel', mood: 'doubt', pose: 'shrug' },
    { head: ['doubt', 'happy', 'dizzy', 'scared'] },
    {
      book: ['rightHand', at(note(['差', '一点'], { width: 64, height: 78, colour: '#FFE08A' }), 8, -34), false],
      cup: ['leftHand', false, at(prop('hot-beverage', 62), -4, -24)],
      hat: ['hair', false, at(towel, 0, -30)],
    },
  ),
  /** What becomes of a bath without water, and of one without a fire. */
  boiled: creature('何曼仪', stack(person({ ...bathing, skin: '#F0705E', mood: 'dizzy' }), steam(200))),
  iced: creature('何曼仪', frozen(person({ ...bathing, skin: '#B9D8F0', mood: 'scared' }))),
  cheng: live('grandpa', { mood: 'happy', wears: ['moustache', 'neckTowel'] }),
  plank: at(cel(roundRect(-46, -12, 92, 24, 5), '#E3B97E', { inside: line('M-34,0H10', '#B98A52', 4) }), 0, 0, {
    turn: -20,
  }),
  match: stack(
    cel(roundRect(-36, -20, 72, 44, 5), '#E8505A'),
    at(words('火柴', 24, { colour: '#FFE08A' }), 0, 2),
    line('M-20,-24L14,-46', '#E3B97E', 7),
    fill(ellipse(16, -47, 7, 7), '#C0304A'),
  ),
  bucket: stack(prop('bucket', 88), at(prop('ice', 40), 0, -30)),
  wrench: prop('wrench', 84),
  brush: stack(
    cel(roundRect(-44, -16, 88, 24, 10), '#C9824E'),
    line('M-34,10V30M-20,10V32M-6,10V32M8,10V32M22,10V32M34,10V30', '#B98A52', 9),
  ),
  soap: prop('soap', 84),
  fan: prop('folding-hand-fan', 90),
  comb: cel('M-46,-26H46V-4H38V30H30V-4H20V30H12V-4H2V30H-6V-4H-16V30H-24V-4H-34V30H-42V-4H-46z', '#FF9CB8'),
  foam: stack(
    [-70, -30, 8, 50, 90].map((x, i) => cel(ellipse(x, (i % 2) * 8, 26 - (i % 3) * 4), '#FFFFFF', { line: 4 })),
  ),
  ashes: stack(line('M-26,-12L22,-4M-20,-2L26,-14', '#8A6A5C', 9)),
  lamp: prop('diya-lamp', 76),
  lampLit: stack(fill(ellipse(0, 0, 74), '#FFE27A', { opacity: 0.35 }), prop('diya-lamp', 80)),
  petals: stack([0, 1, 2, 3, 4, 5, 6].map((i) => petal(((i * 37) % 70) - 34, ((i * 23) % 44) - 20, i * 50))),
  floating: stack([0, 1, 2, 3, 4, 5, 6].map((i) => petal(((i * 97) % 300) - 150, ((i * 11) % 26) - 10, i * 40))),
  rose: prop('rose', 84),
  key: prop('old-key', 72),
  coffee: prop('hot-beverage', 76),
  soaked: at(note(['差', '一点'], { width: 84, height: 100, colour: '#E8D08A' }), 0, 0, { turn: -70 }),
  banner: card.plain(
    card.ground('plain', '#E3B985'),
    [centred(headOf({ ...LOOKS.heManyi, mood: 'doubt' })), 130, 76, { scale: 0.9 }],
    [woodenTub({ width: 260, height: 90 }), 140, 206],
    [note(['差', '一点'], { width: 66, height: 80, colour: '#FFE08A', turn: 8 }), 246, 80],
  ),
});
