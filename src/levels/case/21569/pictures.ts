/** A dig in the desert after the storm, and three visitors of baked clay in borrowed clothes. */
import {
  at,
  bust,
  cabinet,
  card,
  cel,
  cushion,
  ellipse,
  fill,
  guest,
  hand,
  head,
  line,
  note,
  ownScene,
  type PersonOptions,
  path,
  person,
  photo,
  pictures,
  place,
  polygon,
  potted,
  prop,
  put,
  roundRect,
  rug,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const CLAY = '#CFA27C';
const clay: PersonOptions = { skin: CLAY, hairColour: '#A87B55' };
const MUM: PersonOptions = {
  sex: 'f',
  hair: 'bob',
  outfit: 'checked',
  colour: '#5FAE8A',
  wears: [['scarf', '#FFCB3D']],
};
const DAD: PersonOptions = {
  hair: 'receding',
  outfit: 'shirt',
  colour: '#6FA8C9',
  legs: '#8A6A4C',
  wears: ['moustache', ['sunhat', '#E8C48A']],
};
const FRIEND: PersonOptions = { hair: 'fringe', outfit: 'hoodie', colour: '#6FB9F2', wears: ['glasses'] };
const dunes = (sky: string, ...things: ReturnType<typeof put>[]) =>
  ownScene(
    fill('M0,0H1000V780H0z', sky),
    fill([ellipse(220, 150, 260, 60), ellipse(760, 220, 320, 70), ellipse(420, 300, 360, 50)].join(''), '#FFFFFF', {
      opacity: 0.25,
    }),
    cel('M-20,480Q200,340 460,450Q700,330 1020,460V800H-20z', '#E8B870', { line: 3.5 }),
    cel('M-20,600Q300,500 620,570Q820,520 1020,580V800H-20z', '#F2CB88', { line: 3.5 }),
    things,
  );
const tent = (time: 'evening' | 'night') =>
  scene(
    place('hotelRoom.tent', { time, things: 'none' }),
    put(rug({ width: 560, height: 110, colour: '#D9604C' }), 500, 690),
  );
const crack = (length: number) =>
  line(path`M0,${-length}L12,${-length * 0.5}L-10,${-length * 0.1}L14,${length * 0.3}L-4,${length}`, '#5E3A24', 7);
const three = (look: PersonOptions) =>
  photo(stack([MUM, DAD, FRIEND].map((who, i) => at(head({ ...who, ...look }), (i - 1) * 24, 4, { scale: 0.26 }))));
const buried = (who: PersonOptions, x: number) =>
  put(stack(bust({ ...who, mood: 'happy', pose: 'eat' }, 50), at(prop('steaming-bowl', 84), 0, -30)), x, 560);
/** The pit of the dig: its far wall, and the near edge that hides whoever stands in it. */
const pit = stack(
  cel(ellipse(500, 555, 310, 70), '#A8703F'),
  fill(ellipse(500, 570, 280, 50), '#7A4C2C'),
  line('M300,549h70M420,532h60M560,538h92M660,562h50', '#C48A52', 6),
);
const rim = cel('M-20,585Q90,551 190,555A310,70 0 0 0 810,555Q910,551 1020,585V800H-20z', '#F2CB88', { line: 3.5 });
const digger = (who: PersonOptions, x: number) => at(bust({ ...who, mood: 'happy' }, 100), x, 660, { scale: 0.84 });
/** An arm of baked clay that holds up a bowl. */
const caller = stack(
  cel(roundRect(-19, -14, 38, 200, 14), CLAY, { inside: line('M-19,30L0,40L-6,58L19,66', '#5E3A24', 5) }),
  cel(ellipse(0, -16, 42, 22), CLAY),
  prop('steaming-bowl', 104, { y: -64 }),
  [-26, 0, 26].map((x) => cel(roundRect(x - 10, -46, 20, 36, 10), CLAY, { line: 3.5 })),
);

/** What runs below the news. */
const strap = put(
  stack(
    cel(roundRect(-360, -34, 720, 68, 8), '#D9404C'),
    at(words('考古新闻 · 今日出土', 36, { colour: '#FFFFFF' }), 0, 2),
  ),
  500,
  676,
);
const giant = (who: PersonOptions, mood: 'smug' | 'happy') =>
  put(stack(head({ ...who, ...clay, mood }), at(crack(50), 34, -10), at(crack(34), -44, 20)), 500, 420, { scale: 2.9 });

export default pictures('f21569', {
  bgscene0: dunes('#F2B878', put(prop('tent', 150), 735, 470), put(prop('camel', 96), 240, 470), put(pit, 0, 0)),
  rim,
  diggers: stack(
    prop('shovel', 120, { x: 262, y: 560, turn: -14 }),
    digger(DAD, 350),
    prop('paintbrush', 76, { x: 578, y: 566 }),
    digger(MUM, 500),
    digger({ sex: 'f', hair: 'tail', outfit: 'hoodie', colour: '#FF8FA8', pose: 'cheer' }, 670),
  ),
  meal: stack([330, 680].map((x) => prop('steaming-bowl', 76, { x, y: 650 }))),
  pot: stack(prop('pot-of-food', 116), prop('sparkles', 46, { x: 66, y: -40 })),
  dusk: fill('M0,0H1000V780H0z', '#5A2E5E', { opacity: 0.38 }),
  caller,
  bgscene1: dunes('#F2D08A', put(prop('tent', 230), 500, 400), put(prop('camel', 120), 820, 420)),
  bgscene2: tent('evening'),
  bgscene3: tent('night'),
  bgscene3b: tent('night'),
  bgnews1: dunes(
    '#D9A860',
    put(prop('tornado', 420), 500, 330),
    put(prop('tent', 120, { turn: 40 }), 690, 250),
    put(prop('luggage', 80, { turn: -30 }), 330, 210),
    strap,
  ),
  /** Four in a row: the last one is new. */
  bgnews2: dunes(
    '#F2B878',
    ...[DAD, MUM, FRIEND].map((who, i) =>
      put(person({ ...who, ...clay, mood: 'calm' }), 250 + i * 150, 640, { scale: 0.8 }),
    ),
    put(person({ sex: 'f', hair: 'tail', outfit: 'hoodie', ...clay, mood: 'shock', pose: 'phone' }), 720, 640, {
      scale: 0.8,
    }),
    strap,
  ),
  bggoast1: dunes('#8A5A6B', giant({ ...FRIEND, wears: [] }, 'smug')),
  bggoast2: dunes('#8A5A6B', giant(MUM, 'happy')),
  bgnews3: dunes(
    '#FFDCA0',
    buried(MUM, 330),
    buried(DAD, 500),
    buried(FRIEND, 670),
    put(cel('M-20,580Q250,510 500,548Q750,510 1020,580V800H-20z', '#F2CB88', { line: 3.5 }), 0, 0),
    strap,
  ),
  mum: guest('妈', { ...MUM, mood: 'happy', pose: 'wave' }),
  dad: guest('爸', { ...DAD, mood: 'calm', pose: 'hold' }),
  friend: guest('男友', { ...FRIEND, mood: 'happy', pose: 'point', look: -1 }),
  clayMum: guest('妈', { ...MUM, ...clay, mood: 'calm', pose: 'stand' }),
  clayDad: guest('爸', { ...DAD, ...clay, mood: 'calm', pose: 'stand' }),
  clayBoy: guest('男友', { ...FRIEND, ...clay, mood: 'calm', pose: 'stand' }),
  goodPicture: at(three({}), 0, 0, { scale: 1.8 }),
  cabinet: cabinet({ width: 150, height: 150, rows: 2 }),
  radio: stack(prop('radio', 130), line('M70,-60q20,14 14,40M92,-76q34,24 24,72', '#FFFFFF', 7)),
  3: prop('luggage', 110),
  4: at(three({ ...clay, mood: 'calm', face: { eyes: 'half' } }), 0, 0, { scale: 1.8 }),
  7: prop('glasses', 84),
  8: potted(prop('cherry-blossom', 90)),
  11: stack(
    cel(roundRect(-30, -50, 60, 110, 12), '#5FAE5A'),
    line('M-16,-50V-96', '#3D2436', 11),
    cel(roundRect(-18, -32, 36, 26, 4), '#CDEBFA', { line: 3 }),
    line('M-14,12H14M-14,26H14M-14,40H14', '#2F6B3A', 5),
  ),
  14: at(note(['里'], { width: 44, height: 44, turn: 6 }), 0, 0),
  13: stack(cushion(110, '#F2F2F2', 8), fill([ellipse(-10, 0, 30, 24), ellipse(20, 12, 20, 14)].join(''), CLAY)),
  10: at(hand('open', { size: 0.62, skin: CLAY }), 20, 0, { turn: 160 }),
  6: crack(44),
  2: stack(cel(roundRect(-78, -16, 156, 40, 8), '#B98A62'), line('M-56,4h30M10,6h44', '#8A5F3E', 5)),
  1: prop('glasses', 80),
  5: stack(
    cel('M-24,-14L10,-20L26,6L4,20L-22,12z', '#F7EBDD', { line: 3.5 }),
    cel('M30,16L44,14L46,28L34,30z', '#F7EBDD', { line: 3 }),
  ),
  9: stack(
    line('M-40,10A44,34 0 1 1 40,10', '#3D2436', 17),
    line('M-40,10A44,34 0 1 1 40,10', '#FFCB3D', 9),
    cel(polygon([24, 2], [58, 0], [38, 32]), '#FFCB3D', { line: 3.5 }),
  ),
  12: stack(
    line('M-30,-10L-50,-30M-30,0L-56,-4M-26,10L-48,24M30,-10L48,-26M30,4L54,8', '#D9A34A', 7),
    cel(roundRect(-32, -20, 64, 40, 14), '#E8D08A', {
      inside: line('M-20,-20L-8,20M0,-20L12,20M18,-20L28,16', '#A8823A', 5),
    }),
  ),
  banner: card.whole(
    '#E8B870',
    stack(
      head({ ...MUM, ...clay, mood: 'happy' }),
      at(crack(46), 34, -6),
      cel('M-64,26L-34,18L-26,46L-52,56z', '#8A5F3E', { line: 3.5 }),
    ),
    { scale: 1.25, x: 140, y: 104 },
    [cel('M-20,-12L12,-18L24,8L0,20z', CLAY), 262, 150],
  ),
});
