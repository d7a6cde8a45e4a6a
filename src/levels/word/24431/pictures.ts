/** A departure hall in winter: the last call, and one suitcase for snow and sand. */

import {
  at,
  C,
  cel,
  clipTo,
  dressUp,
  fill,
  gradient,
  guest,
  head,
  INK,
  ladder,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  poster,
  prop,
  roundRect,
  row,
  stack,
  words,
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

/** A beach, a mountain, and between them what makes them one. */
const poster24 = stack(
  fill('M-320,-180H320V180H-320z', gradient(['#6FC3F0', '#CFF0FF'])),
  fill('M-320,70H320V180H-320z', '#3FA7D6'),
  cel('M-300,110Q-240,60 -150,70Q-60,40 0,0L120,-110L170,-160L220,-100L300,40Q330,90 300,110z', '#8FA3B8', { line: 5 }),
  cel('M120,-110L170,-160L220,-100L250,-46L214,-66L186,-38L160,-70L130,-44L96,-60L80,-74z', '#FFFFFF', { line: 4 }),
  cel('M-310,116Q-220,66 -110,78Q-20,86 60,116z', '#FFE3A0', { line: 5 }),
  prop('palm-tree', 120, { x: -210, y: 30 }),
  prop('umbrella-on-ground', 70, { x: -110, y: 66 }),
  prop('skier', 60, { x: 226, y: -10 }),
);
/** One airline, one flight, one island. */
const pass = stack(
  cel(roundRect(-52, -54, 104, 96, 6), '#FFF6E3', { inside: fill('M-52,-54H52V-34H-52z', '#E8455E') }),
  at(words('雪山岛', 28), 0, -12),
);
const hall = (width: number, floor: number, height: number) =>
  stack(
    fill(path`M0,0H${width}V${floor}H0z`, gradient(['#DCE3F5', '#F4F0E8'])),
    fill(path`M0,${floor}H${width}V${height}H0z`, '#B9BFD9'),
    Array.from({ length: 12 }, (_, i) =>
      line(path`M${i * 100},${floor}L${500 + (i * 100 - 500) * 1.8},${height}`, '#A3AACB', 4),
    ),
    line(path`M0,${floor}H${width}`, INK, 6),
  );

export default pictures('f24431', {
  bg: ownScene(
    hall(1000, 500, 780),
    at(clipTo(poster24, 'M-320,-180H-84V180H-320z'), 500, 250),
    at(clipTo(poster24, 'M84,-180H320V180H84z'), 500, 250),
    line('M180,70H416V430H180zM584,70H820V430H584z', INK, 6),
    at(ladder({ height: 470, lean: 40 }), 480, 572),
    at(
      person({
        outfit: 'dungarees',
        hair: 'crew',
        back: true,
        shadow: false,
        armsDo: ['hips', 'up'],
        holds: [undefined, prop('paintbrush', 90)],
      }),
      500,
      430,
      { scale: 0.62 },
    ),
    // What it was all packed in.
    at(
      stack(
        cel(roundRect(-130, -70, 260, 76, 12), '#3F86D0', { inside: line('M-80,-74V10M80,-74V10', '#2E5F9E', 10) }),
        cel('M-130,-70L-150,-130H120L130,-70z', '#FFE3B0'),
      ),
      506,
      716,
    ),
  ),
  toothbrush: prop('toothbrush', 70),
  marriage: stack(cel(roundRect(-30, -40, 60, 80, 5), '#D8402F'), at(words('囍', 36, { colour: '#FFE08A' }), 0, 0)),
  island: ownScreen(
    hall(1000, 1100, 1750),
    at(stack(poster24, line('M-320,-180H320V180H-320z', INK, 5)), 500, 640, { scale: 1.1 }),
    at(ladder({ height: 500, lean: 40 }), 480, 1160),
  ),
  paster: guest('贴画的', {
    outfit: 'dungarees',
    hair: 'crew',
    mood: 'wink',
    armsDo: ['hips', { to: [110, 260] }],
    holds: [undefined, prop('paintbrush', 90)],
    shadow: false,
  }),
  beach: guest('岳岭', {
    ...HE,
    outfit: 'trunks',
    bears: { chest: flowers },
    wears: ['strawHat', 'sunglasses', 'swimRing'],
    mood: 'shock',
    look: 1,
    armsDo: [undefined, { to: [128, 226] }],
    holds: [at(fins, -6, 34), at(pass, 6, -30)],
  }),
  snow: guest('江澜', {
    ...SHE,
    outfit: 'winter',
    colour: '#9B78F0',
    legs: '#E86A5C',
    gloves: '#35BDB2',
    wears: [
      ['beanie', '#E8455E'],
      ['goggles', '#FFCB3D'],
      ['scarf', '#FFCB3D'],
    ],
    mood: 'shock',
    look: -1,
    armsDo: [{ to: [-128, 226] }, 'cheeks'],
    holds: [at(pass, -6, -30), undefined],
  }),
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
      pack: ['backpack', C.red],
    },
  ),
  // On their cards these are seen whole.
  shirt: stack(P('t-shirt', 84), at(flowers, 0, 2, { scale: 0.5 })),
  mask: P('diving-mask'),
  goggles: P('goggles'),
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
