/** Size forty-five, and the sound of water on a Thursday afternoon. */
import {
  at,
  bust,
  card,
  cast,
  cel,
  clothes,
  coffeeTable,
  crock,
  type Drawing,
  door,
  ellipse,
  fill,
  fit,
  fridge,
  LOOKS,
  line,
  live,
  ownScene,
  peeping,
  person,
  pictures,
  place,
  prop,
  puddle,
  put,
  roundRect,
  scene,
  stack,
  wardrobe,
  words,
} from '../../../../kit/index.ts';

/** A pair from above: nobody could take them for small ones. */
const slippers = (width: number) =>
  at(
    stack(
      [-32, 32].map((x) =>
        at(
          stack(
            cel('M-20,-62Q0,-76 20,-62Q32,-20 22,52Q0,72 -22,52Q-32,-20 -20,-62z', '#8FB4F0'),
            cel('M-30,-30Q0,-54 30,-30L29,10Q0,-14 -29,10z', '#3F6FC8'),
          ),
          x,
          0,
          { turn: x / 5 },
        ),
      ),
    ),
    0,
    0,
    { scale: width / 130 },
  );
const scales = stack(
  Array.from({ length: 9 }, (_, i) =>
    cel(ellipse(((i * 37) % 90) - 45, ((i * 23) % 46) - 23, 11, 8), i % 2 ? '#BFE3F2' : '#9FD0E8', { line: 3 }),
  ),
);
const float = stack(
  line('M0,-52V-24M0,24V50', '#3D2436', 6),
  cel(ellipse(0, 0, 26), '#FFFFFF'),
  cel('M-26,0A26,26 0 0 1 26,0z', '#E0453A'),
);
const brushes = stack(
  prop('toothbrush', 74, { turn: -20, x: -16, y: -34 }),
  prop('toothbrush', 84, { turn: 16, x: 20, y: -40 }),
  cel('M-30,-12H30L24,44H-24z', '#FF9FB8'),
);
const peanuts = stack(cel(ellipse(0, 8, 56, 18), '#FFFFFF'), prop('peanuts', 48, { x: -8, y: -4 }));
const worms = stack(
  cel(roundRect(-38, -18, 76, 46, 8), '#C98A4E'),
  line('M-24,-16q8,-18 16,0t16,0t16,0', '#3D2436', 13),
  line('M-24,-16q8,-18 16,0t16,0t16,0', '#F08A98', 7),
);
const shirt = stack(
  cel('M-84,-46L-30,-62Q0,-44 30,-62L84,-46L96,10L62,18V66H-62V18L-96,10z', '#7FA3D9', {
    inside: stack(line('M0,-50V64', '#5E82BA', 5), line('M-62,-30V60M62,-30V60M-30,-54V62M30,-54V62', '#9FC0EC', 6)),
  }),
);
const fishing = stack(
  cel(roundRect(-88, -62, 176, 122, 10), '#43365C'),
  fill(roundRect(-76, -50, 152, 96, 5), '#8FD3F2'),
  fill('M-76,10H76V46H-76z', '#3FA0C4'),
  at(bust({ wears: ['strawHat'], mood: 'sleep' }, 20), -20, 20, { scale: 0.42 }),
  line('M0,-4L56,-24V22', '#3D2436', 4),
);
const wardrobe2 = (open: boolean) =>
  open
    ? stack(
        wardrobe({ width: 180, height: 340, colour: '#C98F6A' }),
        fill(roundRect(-76, -320, 152, 290, 6), '#3D2A33'),
        at(
          person({
            age: 'old',
            hair: 'receding',
            outfit: 'vest',
            mood: 'shy',
            wears: ['strawHat'],
            pose: 'hold',
            holds: [prop('fishing-pole', 130), undefined],
          }),
          0,
          -20,
          { scale: 0.72 },
        ),
      )
    : wardrobe({ width: 180, height: 340, colour: '#C98F6A' });
const curtain = cel(
  'M-170,-200H170Q160,0 172,190Q130,204 100,190Q60,204 30,190Q-10,204 -50,190Q-90,204 -120,190Q-150,202 -172,190Q-160,0 -170,-200z',
  '#9FD8F2',
  {
    inside: stack(
      line('M-100,-200Q-92,0 -104,188M-30,-200Q-22,0 -32,188M40,-200Q48,0 38,188M110,-200Q118,0 108,188', '#6FB0D4', 5),
      [-130, -60, 10, 80, 140].map((x, i) => fill(ellipse(x, -120 + (i % 3) * 90, 11), '#FFFFFF', { opacity: 0.8 })),
    ),
  },
);
const peeking = stack(puddle(250), at(slippers(120), -70, 0), prop('fish', 70, { x: 50, y: -4, turn: 60 }));
const item = (thing: Drawing, text: string) =>
  stack(
    cel(roundRect(-150, -82, 300, 164, 14), '#FFFFFF', { line: 4 }),
    at(thing, -70, 0),
    at(words(text, 28, { colour: '#E0453A' }), 66, 0),
  );
const orders = ownScene(
  fill('M0,0H1000V780H0z', '#FFE9D6'),
  fill('M0,0H1000V110H0z', '#FF8FB0'),
  at(words('许可的订单', 46, { colour: '#FFFFFF' }), 500, 72),
  at(cel(roundRect(-330, -300, 660, 600, 24), '#FFF6EF', { line: 4 }), 500, 430),
);
const carp = Array.from({ length: 11 }, (_, i) =>
  put(
    prop('fish', 60 + (i % 3) * 12, { turn: ((i * 47) % 60) - 30, flip: i % 2 === 0 }),
    250 + ((i * 97) % 520),
    620 + ((i * 41) % 90),
  ),
);
/** Two would have room in them. */
const nightclothes = (size: number) =>
  fit(clothes({ weight: 1.2, outfit: 'pyjamas', colour: '#8FB8E8' }, 'flat', 'top'), size, size);

export default pictures('f22186', {
  bgdesk: scene(place('officeFloor.desk', { time: 'day' })),
  bgorders: orders,
  bghush: scene(
    place('oneRoom.room', { time: 'day', without: ['wardrobe', 'table', 'stool'] }),
    put(wardrobe2(false), 500, 600, { scale: 1.2 }),
    put(at(peeping({ ...LOOKS.xuKe, pose: 'phone', mood: 'scared' }, 'left'), 0, 0, { scale: 0.9 }), 606, 600),
  ),
  bgboss: scene(
    place('officeFloor.desks', { time: 'day' }),
    put(cast('boss', { pose: 'point', mood: 'smug', look: -1 }), 620, 716, { scale: 0.9 }),
    put(cast('chengNuo', { pose: 'run', mood: 'happy', look: 1 }), 360, 716, { scale: 0.9 }),
  ),
  bgflat: scene(
    place('livingRoom', { time: 'day', things: 'furniture', without: ['bookshelf', 'lamp', 'television'] }),
    put(coffeeTable({ width: 210 }), 480, 650),
    put(fridge({ width: 120, height: 220, open: true }), 130, 590),
    put(puddle(160), 850, 540),
  ),
  bgbath: scene(place('bathroom', { things: 'none', without: ['window'] }), put(puddle(420), 420, 640)),
  bgflood: scene(
    place('stairs.lift', { time: 'day', open: ['lift'] }),
    put(fill('M0,470Q250,440 500,470T1000,466V780H0z', '#6FC3E8', { opacity: 0.85 }), 0, 0),
    ...carp.slice(0, 6),
    put(at(cast('chengNuo', { pose: 'up', mood: 'shock', shadow: false }), 0, 0, { turn: 24 }), 470, 700, {
      scale: 0.8,
    }),
    put(slippers(130), 720, 560),
  ),
  bgyears: scene(
    place('bathroom', { things: 'none', time: 'evening', without: ['window'] }),
    put(curtain, 420, 330),
    put(peeking, 420, 560),
    put(cast('chengNuo', { mood: 'sad', pose: 'sit', wears: ['longBeard'] }), 720, 712, { scale: 0.9 }),
  ),
  bgcarp: scene(
    place('bathroom', { things: 'none', without: ['window'] }),
    put(fill('M0,560Q250,540 500,560T1000,556V780H0z', '#8FD3F2', { opacity: 0.9 }), 0, 0),
    put(wardrobe2(true), 730, 600),
    put(cast('xuKe', { mood: 'shy', pose: 'shrug' }), 380, 700, { scale: 0.9 }),
    ...carp,
  ),
  nuo: live('chengNuo', { mood: 'doubt', look: 1, pose: 'think' }),
  buyer: live('chengNuo', { mood: 'shock', look: 1, pose: 'think' }),
  glow: stack(
    fill(roundRect(-94, -66, 188, 128, 8), '#FFE3EC'),
    at(words('购物车', 34, { colour: '#E0453A' }), 0, -14),
    prop('shopping-cart', 46, { y: 30 }),
  ),
  entry: door({ width: 130, height: 310, colour: '#9FD8F2' }),
  closet: wardrobe2(false),
  curtain,
  peeking,
  shirt,
  o1: item(slippers(120), '45码'),
  o2: item(nightclothes(96), '加加大'),
  o3: item(crock(104), '二十斤'),
  o4: item(float, '一盒'),
  1: slippers(90),
  2: nightclothes(84),
  3: crock(90),
  4: float,
  5: brushes,
  6: peanuts,
  7: scales,
  8: fishing,
  9: worms,
  banner: card.below(
    [curtain, 151, -50, { scale: 1.05 }],
    104,
    '#BFE6E2',
    [slippers(124), 86, 134],
    [prop('fish', 96, { turn: 64 }), 214, 118],
  ),
});
