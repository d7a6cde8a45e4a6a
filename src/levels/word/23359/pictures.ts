/** A silver cover as wide as the table, and an orange tail under its rim that nobody looks at. */
import {
  at,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  guest,
  halfHidden,
  head,
  LOOKS,
  line,
  live,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  place,
  plaque,
  prop,
  rigOf,
  rival,
  rod,
  roundRect,
  scene,
  stack,
  stillCat,
} from '../../../../kit/index.ts';

/**
 * The common size of the fifteen dishes. The small signs laid on them, 34 to 40 wide, are placed
 * for this size near the upper right, at x 30 to 32, so a change here means moving them as well.
 */
const P = (name: string) => prop(name, 84);

/** What a boy of eight expects of each half. */
const HALVES: readonly (readonly [string | Drawing, string | Drawing])[] = [
  ['ant', 'deciduous-tree'],
  ['couple-with-heart', 'lungs'],
  ['chipmunk', 'tropical-fish'],
  ['fish', 'cut-of-meat'],
  [at(head({ ...LOOKS.xuKe, hair: 'bun', mood: 'smug' }), 0, 0, { scale: 0.42 }), 'moon-cake'],
  ['donkey', 'roller-skate'],
  ['dragon-face', 'steaming-bowl'],
  ['bridge-at-night', 'longevity-noodles'],
  ['cloud', 'candy'],
  ['lion', at(head({ ...LOOKS.chengGuo, mood: 'doubt' }), 0, 0, { scale: 0.42 })],
  ['tiger-face', 'hot-pepper'],
  ['hot-springs', 'leafy-green'],
  ['drooling-face', 'chicken'],
  ['light-bulb', 'cow-face'],
  ['cat-face', 'ear'],
];
/**
 * A name becomes a prop 62 wide, while a finished drawing goes through untouched and has to bring
 * its own scale. That is why the two heads in HALVES are already reduced to 0.42.
 */
const drawn = (half: string | Drawing) => (typeof half === 'string' ? prop(half, 62) : half);

/**
 * Shared by the tail under the cover and the tail on the banner, so that both belong to the same
 * cat.
 */
const FUR = '#F59A3E';
/** The cover of a dish, a hill of silver; its origin on the rim. */
const dome = (width: number) =>
  at(
    stack(
      cel(ellipse(0, -210, 24, 20), '#DCE6F2'),
      cel('M-250,0C-250,-270 250,-270 250,0z', '#C3D2E4', {
        inside: stack(
          fill('M-190,-30C-180,-150 -90,-190 -50,-190C-120,-140 -150,-90 -150,-30z', '#F4F8FD'),
          fill('M150,0C180,-90 140,-160 90,-190C250,-180 260,-60 250,0z', '#A3B6CF'),
        ),
      }),
      cel(roundRect(-268, -8, 536, 22, 10), '#E4ECF5'),
    ),
    0,
    0,
    { scale: width / 536 },
  );
/** Dough pressed with a thumb: they are called cats' ears. */
const ear = (turn: number) =>
  at(
    cel('M-34,8Q-36,-26 0,-28Q36,-26 34,8Q20,24 0,20Q-20,24 -34,8z', '#FFE9BE', {
      line: 4,
      inside: line('M-20,4Q-14,-14 2,-14Q18,-14 20,2', '#E3BC7E', 6),
    }),
    0,
    0,
    { turn },
  );
/** A hill of them, the upper ones at the back. */
const hill = (rows: readonly (readonly [y: number, from: number, to: number])[]) =>
  rows.map(([y, from, to], row) =>
    Array.from({ length: Math.round((to - from) / 54) + 1 }, (_, i) =>
      at(ear(((i * 67 + row * 41) % 90) - 45), from + i * 54 + (row % 2) * 14, y + ((i * 29 + row * 13) % 18)),
    ),
  );
/**
 * Spread into the chef at the table and into the one who hides on the last screen, so that he
 * stays recognisable; each adds his own mood and arms.
 */
const cook: PersonOptions = { as: 'cook' };

/**
 * Dishes are keyed 1 to 15 and their halves l1 to l15 and r1 to r15, all in the order of the
 * level's names: the fifth name gets 5, l5 and r5. The heads follow the level's count, which
 * changes them at every fourth find: at 4 the chef takes head 1 and the boy head 0, at 12 they
 * take 3 and 2, the last of each list. In `heap` the cat comes before the ears, so they bury it.
 * The row from 190 to 810 there holds twelve ears, 620 / 54 rounded plus one. Its coordinates are
 * those of the whole screen.
 */
export default pictures('f23359', {
  bg: scene(place('restaurant.hatch', { size: 'full' })),
  1: stack(P('longevity-noodles'), prop('ant', 36, { x: 30, y: -24, line: 3 })),
  2: stack(P('shallow-pan-of-food'), prop('red-heart', 34, { x: 32, y: -28, line: 3 })),
  3: stack(P('fish'), prop('chipmunk', 40, { x: 30, y: -28, line: 3 })),
  4: stack(P('lunch-box'), prop('fish', 38, { x: 30, y: -30, line: 3 })),
  5: P('moon-cake'),
  6: stack(P('rice-cake'), prop('donkey', 38, { x: 30, y: -26, line: 3 })),
  7: stack(P('steaming-bowl'), prop('dragon-face', 40, { x: 32, y: -26, line: 3 })),
  8: stack(P('steaming-bowl'), prop('bridge-at-night', 38, { x: 32, y: -28, line: 3 })),
  9: P('cloud'),
  10: stack(P('curry-rice'), prop('lion', 40, { x: 30, y: -26, line: 3 })),
  11: stack(P('hot-pepper'), prop('tiger-face', 38, { x: 30, y: -24, line: 3 })),
  12: P('leafy-green'),
  13: stack(P('poultry-leg'), prop('sweat-droplets', 34, { x: 32, y: -26, line: 3 })),
  14: stack(P('cut-of-meat'), prop('light-bulb', 36, { x: 32, y: -26, line: 3 })),
  15: P('cat-face'),
  ...Object.fromEntries(
    HALVES.flatMap(([left, right], i) => [
      [`l${i + 1}`, drawn(left)],
      [`r${i + 1}`, drawn(right)],
    ]),
  ),
  gallery: ownScene(
    '#FFD9A0',
    fill(Array.from({ length: 12 }, (_, i) => path`M${i * 90},0h44v620h-44z`).join(''), '#FFCE8C'),
  ),
  tail: rigOf(rod('M0,0Q70,10 84,-40T120,-92', FUR, 26), { idle: 'breathe' }),
  table: stack(
    cel('M-20,560H1020V800H-20z', '#B5443C', { inside: line('M-20,574H1020', '#D9695A', 10) }),
    cel(ellipse(540, 572, 370, 32), '#FFFFFF'),
  ),
  label: plaque('猫耳朵', 34, { colour: '#FFF6E3', ink: '#3D2436' }),
  guo: rival(
    'chengGuo',
    {
      look: 1,
      mood: 'doubt',
      armsDo: [undefined, { to: [96, 176] }],
      holds: [undefined, prop('magnifying-glass-tilted-left', 92)],
    },
    { head: ['doubt', 'angry', 'smug'] },
  ),
  // He lies on it with all his weight, and smiles.
  chef: halfHidden(
    rival(
      '大厨',
      {
        ...cook,
        look: -1,
        tilt: -6,
        hugs: dome(380),
        armsDo: [
          { to: [-112, 158], goes: 'over' },
          { to: [112, 158], goes: 'over' },
        ],
      },
      { head: ['smug', 'doubt', 'scared', 'shock'] },
    ),
    108,
  ),

  /** Among a hundred ears two with fur. */
  ears: ownScreen(
    fill('M0,0H1000V1750H0z', '#FFD9A0'),
    fill(Array.from({ length: 12 }, (_, i) => path`M${i * 90},0h44v1300h-44z`).join(''), '#FFCE8C'),
  ),
  sees: live('chengGuo', { mood: 'shock', look: 1, pose: 'cheeks' }),
  hides: guest('大厨', { ...cook, mood: 'scared', armsDo: [{ to: [-84, 184] }, { to: [84, 184] }] }),
  shield: dome(430),
  heap: stack(
    cel('M-20,1150H1020V1760H-20z', '#B5443C'),
    cel(ellipse(500, 1240, 400, 74), '#FFFFFF'),
    at(stillCat('sit', { mood: 'shy' }), 500, 1270, { scale: 2.5 }),
    hill([
      [1040, 250, 340],
      [1040, 660, 750],
      [1084, 390, 600],
      [1090, 210, 370],
      [1090, 630, 790],
      [1130, 190, 810],
      [1170, 170, 830],
      [1210, 190, 810],
      [1246, 250, 750],
    ]),
    at(ear(20), 500, 910),
    at(prop('magnifying-glass-tilted-left', 120), 240, 1270, { turn: 30 }),
  ),
  banner: card.plain(
    card.ground('rays', '#FFC46B'),
    [rod('M0,0Q50,10 60,-30T84,-70', FUR, 20), 222, 158],
    [dome(190), 160, 160],
    [head({ ...LOOKS.chengGuo, mood: 'doubt', look: 1 }), 54, 84, { scale: 0.62 }],
    [prop('magnifying-glass-tilted-left', 72), 106, 120],
  ),
});
