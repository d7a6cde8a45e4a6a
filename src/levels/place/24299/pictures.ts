/** A camp by the lake at dusk, when mosquitoes start work. */
import {
  at,
  bag,
  basin,
  bin,
  C,
  card,
  cel,
  dressUp,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  photo,
  pictures,
  place,
  prop,
  put,
  quilt,
  roundRect,
  row,
  scene,
  stack,
  steaming,
  washboard,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

const tent_ = stack(
  cel('M-190,150L0,-150L190,150z', '#F2A93B', {
    inside: stack(fill('M-46,150L0,-40L46,150z', '#7A4A2C'), line('M-100,160L0,-160L100,160', '#D98A2C', 6)),
  }),
);
const bag_ = bag({
  width: 92,
  colour: '#E8557D',
  open: true,
  holding: stack(cel(roundRect(-9, -24, 18, 14, 3), C.yellow), cel(roundRect(-15, -12, 30, 34, 7), '#F7B8E8')),
});
const perfume = stack(
  cel(roundRect(-10, -40, 20, 16, 4), C.yellow),
  cel(roundRect(-24, -26, 48, 58, 12), '#F7B8E8'),
  prop('red-heart', 24, { y: 4 }),
);
const cooker = stack(
  cel(roundRect(-52, -26, 104, 62, 12), '#C9C3D6'),
  cel('M-56,-26Q0,-62 56,-26z', '#DAD5E6'),
  cel(roundRect(-9, -60, 18, 18, 4), '#43365C'),
  line('M56,0h26M-56,0h-26', '#3D2436', 12),
);
const eggs = stack(
  basin(96, { colour: '#D9A066', rim: '#8A5A3C' }),
  [-28, -10, 10, 28, -18, 2, 20].map((x, i) => cel(ellipse(x, i > 3 ? -30 : -18, 11, 14), '#CDE6E0', { line: 3 })),
);
const letters = stack(
  line('M-130,-26Q0,10 130,-26', '#3D2436', 5),
  ['自', '由'].map((letter, i) => at(stack(cel(ellipse(0, 0, 30), '#FFF0A8'), words(letter, 38)), i ? 38 : -38, 6)),
);
const toilet_ = stack(
  cel(roundRect(-15, -30, 30, 64, 8), '#5CB878'),
  cel(roundRect(-8, -44, 16, 16, 4), '#FFFFFF', { line: 3.5 }),
  at(words('露', 22, { colour: '#FFFFFF' }), 0, 4),
);
const tripod = stack(
  line('M0,0L-30,80M0,0L30,80M0,0V80', '#3D2436', 13),
  line('M0,0L-30,80M0,0L30,80M0,0V80', '#6E6A8C', 6),
  prop('camera', 60, { y: -22 }),
);
const swarm = stack(
  [
    [-50, 10],
    [-20, -30],
    [24, 0],
    [54, -28],
    [0, 24],
  ].map(([x = 0, y = 0]) => prop('mosquito', 34, { x, y })),
);

export default pictures('f24299', {
  bg: scene(place('waterside.lake', { time: 'evening', things: 'none' }), put(tent_, 500, 400)),
  ...dressUp(
    'li',
    'zhongLi',
    { mood: 'smug', pose: 'hips', look: -1 },
    {
      1: ['scarf', '#F7B8CE'],
      2: ['sunhat', '#FFFFFF'],
      3: ['feet', row([prop('high-heeled-shoe', 46), prop('high-heeled-shoe', 46)], 4)],
    },
  ),
  ...dressUp(
    'nai',
    'grandma',
    { mood: 'happy', look: -1 },
    { 7: ['feet', at(wellingtons(62, C.green), 0, -12)], 12: ['rightHand', toilet_] },
  ),
  4: tripod,
  5: letters,
  6: prop('wine-glass', 62),
  8: steaming(cooker),
  9: eggs,
  10: quilt(130, { colour: '#E8605A' }),
  11: washboard(92),
  13: perfume,
  bin: bin({ width: 78 }),
  bag: bag_,
  flies: swarm,
  white: cel(roundRect(-360, -300, 720, 600, 8), '#FFFFFF'),
  shot: photo(
    stack(
      at(head({ ...LOOKS.zhongLi, mood: 'sleep', wears: [['sunhat', '#FFFFFF']] }), -26, 10, { scale: 1.2 }),
      prop('bowl-with-spoon', 80, { x: 60, y: 80 }),
      at(
        stack(
          cel(roundRect(-78, -260, 156, 400, 76), '#FBCBA6', {
            inside: line('M-40,-40Q0,-26 40,-40M-44,-64Q0,-48 44,-64', '#E0A07C', 6),
          }),
          cel('M-42,124V64Q-42,28 0,28T42,64V124Q0,140 -42,124z', '#FFE6DA', { line: 5 }),
        ),
        112,
        -96,
        { turn: 32 },
      ),
    ),
    { width: 420, height: 440, turn: -4 },
  ),
  banner: card.plain('#5A6FB8', [tent_, 100, 124, { scale: 0.56 }], [steaming(cooker), 222, 122, { scale: 1.25 }]),
});
