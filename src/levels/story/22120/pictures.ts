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
  guest,
  head,
  LOOKS,
  line,
  note,
  pendant,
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

const chicken = (cold: boolean) =>
  stack(prop('poultry-leg', 78), cold ? prop('snowflake', 36, { x: 30, y: -26, line: 3 }) : at(vapour(50, 2), 0, -36));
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
const pay = stack(cel(roundRect(-100, -34, 200, 68, 34), C.orange), at(words('付款', 36, { colour: '#FFFFFF' }), 0, 2));
const rubbish = stack(
  cel('M-40,34Q-52,-20 -16,-34L-20,-50H20L16,-34Q52,-20 40,34z', '#5A6380', {
    inside: line('M-20,-20Q-26,10 -16,26M18,-18Q26,8 18,26', '#434B66', 5),
  }),
  prop('fly', 24, { x: 44, y: -40, line: 2.5 }),
);
const bow = stack(
  rod('M-56,0H0', '#FF6B8F', 12, { line: 3.5 }),
  rod('M-10,6L-24,44M10,6L24,44', '#FF6B8F', 7, { line: 3.5 }),
  cel('M0,0L-44,-24Q-56,0 -44,22zM0,0L44,-24Q56,0 44,22z', '#FF6B8F'),
  cel(ellipse(0, 0, 12), '#FF8FAB'),
);
const parcel = stack(gift({ width: 96 }));
const blocked = stack(
  toilet(),
  at(fill(ellipse(0, 0, 44, 16), '#8A6A3A'), 0, -112),
  prop('sweat-droplets', 40, { x: 60, y: -130 }),
);
/** It leans on end, and somebody could stand behind it. */
const mattress = cel(roundRect(-82, -300, 164, 300, 22), '#FFF6E3', {
  inside: line('M-60,-290V-10M60,-290V-10M-60,-225H60M-60,-150H60M-60,-75H60', '#E3CFA8', 5),
});
/** Out of one ear, to the right and up. */
const puffs = cel(
  'M0,0Q24,-30 50,-36Q50,-76 88,-74Q116,-96 134,-66Q164,-50 142,-24Q136,6 106,0Q82,20 60,4Q28,10 0,0z',
  '#FFFFFF',
  { line: 5, shade: '#D9E6F5' },
);
/** His card goes first. */
const broom = stack(
  rod('M-70,46L86,-56', '#D9A066', 7, { line: 3.5 }),
  at(note(['我错了', '（哪儿？）'], { width: 112, height: 84, turn: -6 }), 92, -70),
);
const hose = stack(
  cel('M-8,-12H18L34,-20V20L18,12H-8z', '#3D2436'),
  cel('M34,-10Q60,-22 96,-30L104,20Q60,14 34,10z', '#FFFFFF', { line: 4 }),
);
const FOAM =
  'M-96,30Q-118,6 -92,-12Q-92,-44 -58,-40Q-40,-70 -6,-56Q26,-76 46,-46Q82,-48 84,-16Q112,4 92,30Q78,50 60,34Q40,52 18,34Q-6,54 -28,34Q-50,52 -66,36Q-84,46 -96,30z';
/** The box she loved best, wanted. */
const missing = stack(
  cel(roundRect(-96, -104, 192, 208, 6), '#FFFBF0', { shade: '#E4D8C4' }),
  at(words('寻箱', 58, { colour: '#E0453A' }), 0, -62),
  at(carton({ width: 124, height: 84 }), 0, 82),
  prop('red-heart', 48, { y: 42, line: 3 }),
);
export default pictures('f22120', {
  bg: scene(
    place('oneRoom.moving', {
      time: 'day',
      things: 'furniture',
      without: ['bath', 'fridge', 'cartons', 'cartonsRight', 'roll', 'stool', 'board', 'kitchen', 'bed'],
    }),
    put(airConditioner(), 700, 130),
  ),
  photo: picture(
    stack(
      at(head({ ...LOOKS.chengNuo, mood: 'happy' }), -26, 6, { scale: 0.42 }),
      at(head({ ...LOOKS.xuKe, mood: 'happy' }), 26, 6, { scale: 0.42 }),
    ),
    { width: 130, height: 120 },
  ),
  heat: stack(
    line('M-26,-24L0,-52L26,-24', '#3D2436', 5),
    cel(ellipse(0, -52, 6), '#B9C9D6', { line: 4 }),
    cel(roundRect(-38, -26, 76, 52, 10), '#FFFFFF', { line: 4 }),
    at(words('38°', 30, { colour: '#E0453A' }), 2, 1),
  ),
  lamp: stack(at(pendant({ cord: 170, colour: C.teal }), 0, 170), prop('socks', 62, { x: 44, y: 232, turn: -8 })),
  mattress,
  mover: guest('搬家师傅', {
    skin: 'tan',
    hair: 'crew',
    outfit: 'dungarees',
    wears: [['cap', C.red]],
    mood: 'cry',
    look: -1,
    pose: 'kneel',
    shows: missing,
  }),
  man: repaired(
    'chengNuo',
    { mood: 'scared', look: 1 },
    {
      whole: [
        { armsDo: [undefined, { to: [74, 230] }] },
        { pose: 'hug', hugs: durian(120) },
        {
          armsDo: [{ to: [20, 150] }, { to: [112, 300] }],
          holds: [at(prop('fire-extinguisher', 150), 0, 30), at(hose, 0, 0, { turn: -34 })],
        },
      ],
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
  steam: stack(at(puffs, 66, -270), at(puffs, -66, -270, { flip: true })),
  /** She is out, and it still smoulders. */
  thread: stack(
    line('M0,0Q-20,-26 2,-48T0,-100', '#8C86A0', 12),
    line('M26,4Q10,-16 28,-34T26,-70', '#B4AFC4', 10),
    cel(FOAM, '#FFFFFF', { shade: '#D9E6F5' }),
  ),
  /** Where the box has gone: nobody looked. */
  binned: bin({
    width: 124,
    open: true,
    holding: at(stack(carton({ width: 108, height: 78 }), prop('red-heart', 44, { y: -36, line: 3 })), 0, 20, {
      turn: 16,
    }),
  }),
  box: carton({ width: 98, height: 70 }),
  stand: carton({ width: 128, height: 62 }),
  fridge: fridge({ width: 118, height: 226 }),
  toilet: blocked,
  clean: stack(toilet(), prop('sparkles', 44, { x: 50, y: -170 })),
  crate: stack(carton({ width: 98, height: 70 }), at(words('杂物', 26, { colour: '#8A5A2C' }), -8, -26)),
  bin: bin({ width: 96 }),
  mobile: stack(prop('mobile-phone', 60), prop('red-heart', 24, { x: 24, y: -26, line: 3 })),
  cart,
  pay,
  durian: durian(84),
  hot: chicken(false),
  cold: chicken(true),
  plunger: prop('plunger', 92),
  bow,
  slipper: slipper(86, C.pink),
  parcel,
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
