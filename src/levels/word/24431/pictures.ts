/** A departure hall in winter: the last call, and one suitcase for snow and sand. */

import {
  at,
  cel,
  dressUp,
  head,
  line,
  type PersonOptions,
  pictures,
  place,
  poster,
  prop,
  roundRect,
  row,
  scene,
  stack,
} from '../../../../kit/index.ts';

const P = (name: string, size = 74) => prop(name, size);
const HE: PersonOptions = { hair: 'spiky', skin: 'tan', outfit: 'tee', colour: '#FFFFFF', look: 1 };
const SHE: PersonOptions = { sex: 'f', hair: 'tail', outfit: 'tee', colour: '#BFD9F5', look: -1 };
const fin = cel('M-12,-34H8L20,34H-34z', '#3FA7D6');
const fins = stack(fin, at(fin, 30, 4));
const towel = cel(roundRect(-34, -28, 68, 56, 6), '#FF86AE', { inside: line('M-34,-8H34M-34,12H34', '#FFFFFF', 8) });
const pad = (x: number) => cel(roundRect(x - 15, -20, 30, 44, 9), '#5A5F86');
const knees = stack(pad(-21), pad(21));
const pairs = (name: string, size: number) => row([prop(name, size, { flip: true }), prop(name, size)], 6);
/** What makes a white shirt one for the beach. */
const flowers = stack(
  [
    [-24, -14],
    [22, -4],
    [-14, 30],
    [26, 42],
  ].map(([x = 0, y = 0]) => prop('hibiscus', 36, { x, y, line: 3 })),
);

export default pictures('f24431', {
  bg: scene(place('counterHall', { signs: ['末次登机'] })),
  ...dressUp(
    'boy',
    '岳岭',
    { ...HE, mood: 'smug' },
    {
      shorts: { outfit: 'trunks', only: 'legs' },
      shirt: ['chest', flowers],
      sandal: ['feet', pairs('thong-sandal', 44)],
      straw: 'strawHat',
      shades: 'sunglasses',
      mask: ['neck', at(P('diving-mask', 62), 0, 8)],
      ring: 'swimRing',
      fins: ['leftHand', at(fins, -12, 22, { scale: 0.9 })],
      towel: ['rightHand', at(towel, 10, 20)],
    },
  ),
  ...dressUp(
    'girl',
    '江澜',
    { ...SHE, mood: 'smug' },
    {
      pants: { outfit: 'tee', legs: '#E86A5C', only: 'legs' },
      boots: ['feet', pairs('womans-boot', 52)],
      knee: ['feet', at(knees, 0, -56)],
      down: { outfit: 'winter', colour: '#9B78F0', only: 'top' },
      scarf: ['scarf', '#FFCB3D'],
      gloves: { gloves: '#35BDB2' },
      wool: ['beanie', '#E8455E'],
      goggles: ['eyes', at(P('goggles', 84), 0, -56)],
      muffs: 'headphones',
      socks: ['leftHand', at(P('socks', 56), -8, 22)],
      skates: ['rightHand', at(P('ice-skate', 66), 12, 22)],
      pack: ['backpack', '#5CC94C'],
    },
  ),
  // On their cards these are seen whole.
  shirt: stack(P('t-shirt', 84), at(flowers, 0, 2, { scale: 0.5 })),
  mask: P('diving-mask'),
  goggles: P('goggles'),
  ring: P('ring-buoy'),
  pack: P('backpack'),
  gloves: P('gloves'),
  banner: poster(
    '#7FC3DC',
    'stripes',
    [head({ ...HE, mood: 'happy', wears: ['strawHat', 'sunglasses'] }), 78, 112, { scale: 0.94 }],
    [
      stack(
        head({ ...SHE, mood: 'smug', wears: [['beanie', '#E8455E'], 'headphones'] }),
        at(prop('goggles', 84), 0, -50),
      ),
      222,
      112,
      { scale: 0.94 },
    ],
  ),
});
