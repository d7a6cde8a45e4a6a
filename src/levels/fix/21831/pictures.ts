/** A bare hill after the rain, three muddy children, and what they have watered since breakfast. */
import {
  at,
  bag,
  C,
  card,
  cel,
  ellipse,
  fill,
  line,
  note,
  path,
  pictures,
  place,
  prop,
  puddle,
  put,
  repaired,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const MUD = '#9A6A42';
const spots = fill(ellipse(-30, -4, 8, 6) + ellipse(-20, 12, 5) + ellipse(28, 8, 9, 7) + ellipse(6, -22, 6, 4), MUD);
const twig = stack(
  line('M0,40Q-6,-10 10,-54', '#7A5A34', 7),
  [-40, -22, -4, 14].map((y, i) =>
    cel(
      path`M${4 - y / 12},${y}q${i % 2 ? 26 : -26},-12 ${i % 2 ? 34 : -34},8q${i % 2 ? -20 : 20},10 ${i % 2 ? -34 : 34},-8z`,
      '#8CC85A',
      { line: 3.5 },
    ),
  ),
);
const tag = stack(
  line('M-4,-6L-34,12', '#7A5A34', 4),
  at(note(['柳树苗', '怕渴'], { width: 84, height: 56, turn: 6 }), 22, 24),
);
const spade = stack(cel(roundRect(-7, -150, 14, 150, 5), '#C98A4E'), cel(roundRect(-30, -170, 60, 24, 10), '#E0453A'));
const mound = stack(puddle(230), at(cel('M-84,20Q-60,-34 0,-36Q60,-34 84,20Q0,38 -84,20z', MUD), 0, -8));
const rainbow = stack(
  ['#F2667A', '#FFA24D', '#FFD84D', '#7FD069', '#5AB8F0', '#9B84EE'].map((colour, i) =>
    line(path`M${-400 + i * 24},0A${400 - i * 24},${400 - i * 24} 0 0 1 ${400 - i * 24},0`, colour, 25, {
      opacity: 0.62,
    }),
  ),
);
const kid = { age: 'child', boots: '#5C8F4E' } as const;
const hole = (y: number) => at(stack(cel('M-13,-8L-4,-14L8,-9L14,0L6,11L-9,9z', '#FBCBA6', { line: 3.5 })), 0, y);
const patch = (y: number, turn: number) => prop('adhesive-bandage', 38, { y, turn, line: 3.5 });

export default pictures('f21831', {
  bg: scene(place('hill', { size: 'full', without: ['tree'] }), put(rainbow, 520, 900)),
  braid: repaired(
    '小辫子',
    { ...kid, sex: 'f', hair: 'twin', outfit: 'dungarees', colour: '#FFCB3D', mood: 'happy', look: 1 },
    {},
    { leaf: ['hair', prop('maple-leaf', 62, { turn: 20, y: 22 }), false], tag: ['mouth', tag, false] },
  ),
  lolly: repaired(
    '棒棒糖',
    { ...kid, sex: 'f', hair: 'bob', hairColour: 'brown', outfit: 'kid', colour: '#FF86AE', mood: 'happy' },
    {},
    {
      mud: ['face', spots, false],
      cheeks: [
        'mouth',
        stack(
          [-38, 38].map((x) => cel(ellipse(x, -6, 21, 19), '#FBCBA6', { line: 3.5 })),
          [-38, 38].map((x) => fill(ellipse(x, -2, 11, 7), '#FF9A9A', { opacity: 0.7 })),
        ),
        false,
      ],
      lollipop: ['mouth', prop('lollipop', 76, { turn: 150, y: 26 }), false],
      twig: ['leftHand', false, at(twig, -4, -36, { turn: -16 })],
    },
  ),
  glasses: repaired(
    '眼镜',
    { ...kid, hair: 'fringe', outfit: 'school', wears: ['glasses'], mood: 'smug', look: -1 },
    {
      head: [{ mood: 'shock' }],
      leftArm: [{ holds: hole(-34) }, { holds: patch(-34, 70) }, { pose: 'cheer', holds: patch(32, 80) }],
    },
    { bucket: ['rightHand', false, prop('bucket', 92, { y: 40 })] },
  ),
  twig,
  branch: stack(
    line('M-46,40Q-20,0 6,-8Q30,-20 44,-50M6,-8Q14,14 34,24', '#7A5A34', 10),
    line('M-10,4q-18,-22 0,-30t10,24q-20,10 -24,-8', '#43304A', 8),
    prop('leaf-fluttering-in-wind', 40, { x: 44, y: -44, line: 3.5 }),
  ),
  spade,
  mound,
  sprout: prop('seedling', 56),
  bag: bag({ width: 116, colour: '#9B78F0' }),
  towel: stack(cel(roundRect(-42, -24, 84, 48, 10), '#FFFFFF', { inside: line('M-30,-22v44M30,-22v44', C.blue, 7) })),
  bucket: prop('bucket', 104),
  plaster: prop('adhesive-bandage', 84, { turn: -20 }),
  banner: card.plain(
    card.ground('floor', '#9ED8F5'),
    [spade, 178, 166, { scale: 0.86 }],
    [mound, 178, 166, { scale: 0.8 }],
    [prop('bucket', 96), 66, 60, { turn: 64 }],
    [prop('sweat-droplets', 70), 128, 92, { turn: 40 }],
    [prop('seedling', 44), 178, 12],
  ),
});
