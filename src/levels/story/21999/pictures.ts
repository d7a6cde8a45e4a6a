/** A quiet Tuesday on the stairs of number nine: the victim is a cream cake, and everybody confesses to something else. */
import {
  arm,
  at,
  awaited,
  card,
  cel,
  clothesLine,
  counter,
  dyed,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  note,
  onFeet,
  type PersonOptions,
  pictures,
  place,
  polygon,
  prop,
  put,
  roundRect,
  scene,
  shelf,
  shopSign,
  stack,
  stillCat,
  table,
  washingMachine,
  words,
} from '../../../../kit/index.ts';

const cream = (x: number, y: number, size = 1) =>
  at(cel('M-30,8Q-40,-10 -16,-14Q-4,-30 12,-16Q38,-16 30,8Q10,20 -30,8z', '#FFF9EE', { line: 4 }), x, y, {
    scale: size,
  });
const cake = (text: string) =>
  stack(
    cel('M-96,-30Q0,-8 96,-30V34Q0,60 -96,34z', '#FFB3C7'),
    cel(ellipse(0, -30, 96, 27), '#FFF9EE', { line: 4.5 }),
    [-60, -20, 20, 60].map((x) => cel(ellipse(x, -36 - (60 - Math.abs(x)) * 0.12, 9), '#E0303F', { line: 3 })),
    at(words(text, 27, { colour: '#B5413A' }), 0, 14),
  );
const flatBox = stack(
  cel(polygon([-90, -14], [80, -22], [98, 14], [-76, 22]), '#F7B6C6', {
    inside: line('M-80,4L90,-4M0,-18L10,18', '#D9688A', 5),
  }),
  cream(60, 18, 0.8),
);
const prints = stack(
  [-80, -36, 8, 52].map((x, i) => at(dyed(prop('footprints', 46), '#FFF6E3'), x, i * -15 + 20, { turn: 60 })),
);
const number = note(['排号', '099'], { width: 70, height: 74, turn: -8 });
const palm = stack(
  arm('open', { length: 30, size: 0.9 }),
  at(words('别哭', 16, { colour: '#3F6FC8' }), 44, -6),
  at(words('先惊喜', 13, { colour: '#3F6FC8' }), 44, 10),
);
const bump = stack(
  cel(roundRect(-24, -22, 48, 44, 9), '#E8862E', { line: 4 }),
  line('M-14,-10h28v22h-28z', '#B5601C', 4, { dash: '5 4' }),
);
const cough = note(['咳×1', '关灯'], { width: 84, height: 70, turn: 7 });
const drum = washingMachine({});
const smoke = stack(
  cel(roundRect(-12, 0, 24, 66, 5), '#FF9FB8'),
  line('M0,0V-12', '#3D2436', 4),
  line('M0,-18q-14,-16 0,-32q14,-16 0,-34', '#E5E9F5', 7),
);
const mark = stack(
  fill(ellipse(0, 0, 92, 20), '#FFF6E3'),
  line(ellipse(0, 0, 92, 20), '#D9C3A0', 4, { dash: '10 8' }),
  [-70, 60].map((x) => cream(x, 4, 0.5)),
);
const ajar = stack(fill(roundRect(-16, -140, 32, 282, 3), '#FFE9A8'), line('M-16,-140V142M16,-140V142', '#3D2436', 5));
const knees = stack(cream(0, 4, 2.6), fill(ellipse(-24, 0, 19, 12) + ellipse(26, 0, 19, 12), '#E3CFA8'));
const cherry = stack(
  cream(0, 10, 1.4),
  cel(ellipse(0, -14, 16), '#E0303F', { line: 4 }),
  line('M2,-30q8,-16 20,-14', '#3E9B5B', 5),
);
const open = stack(
  cel(roundRect(-30, -6, 60, 34, 6), '#B8324A'),
  cel('M-30,-6L-22,-40H22L30,-6z', '#D8506A'),
  fill(roundRect(-20, 0, 40, 12, 4), '#FFE3EC'),
);
const big = stack(
  cream(0, 60, 9),
  at(prop('ring', 210), 20, 20),
  at(cel(ellipse(0, 0, 66), '#E0303F'), -130, -90),
  line('M-120,-150q30,-60 90,-50', '#3E9B5B', 12),
  at(prop('sparkles', 90), 150, -90),
);
const nuo = (name: string, more: PersonOptions) => awaited(name, '程诺', { ...LOOKS.chengNuo, ...more });
const ke = (name: string, more: PersonOptions) => awaited(name, '许可', { ...LOOKS.xuKe, ...more });
const li = (name: string, more: PersonOptions) => awaited(name, '钟立', { ...LOOKS.zhongLi, ...more });
export default pictures('f21999', {
  bg1: scene(place('stairs.flight', { time: 'evening', things: 'furniture' })),
  bg2: scene(
    place('shop', { things: 'none', wall: '#FFE3EC', floor: '#F7C8B0' }),
    put(
      shelf([prop('shortcake', 60), prop('cupcake', 56), prop('doughnut', 54)].map(onFeet), { width: 230 }),
      230,
      230,
    ),
    put(shelf([prop('birthday-cake', 64), prop('pie', 54), prop('cookie', 50)].map(onFeet), { width: 230 }), 780, 230),
    put(shopSign('甜得刚好', { width: 220, colour: '#B8506A' }), 500, 120),
    put(counter({ width: 420 }), 500, 520),
  ),
  bg3: scene(
    place('bathroom', { things: 'none', without: ['window'] }),
    ...[210, 380, 620, 790].map((x) => put(drum, x, 520)),
    put(clothesLine(700, 130), 500, 180),
  ),
  bg4: scene(
    place('livingRoom', { time: 'night', things: 'furniture', without: ['bookshelf'] }),
    put(table({ width: 300, height: 90, cloth: '#FFF6E3' }), 500, 650),
  ),
  bg5: scene(place('stairs.landing', { time: 'evening', things: 'furniture' })),
  ...nuo('him1', { mood: 'scared', pose: 'shrug' }),
  ...ke('her1', { mood: 'doubt', pose: 'crossed' }),
  ...li('pal1', { mood: 'smug', pose: 'think' }),
  ...nuo('him2', { mood: 'shy', pose: 'wave' }),
  ...ke('her2', { mood: 'happy', pose: 'point' }),
  ...li('pal2', { mood: 'wink', pose: 'phone' }),
  ...ke('her3', { mood: 'shy', pose: 'cover' }),
  ...li('pal3', { mood: 'laugh', pose: 'cover' }),
  ...nuo('him4', { mood: 'scared', pose: 'run' }),
  ...ke('her4', { mood: 'shock', pose: 'up' }),
  ...li('pal4', { mood: 'doubt', pose: 'hips' }),
  ...ke('her5', { mood: 'shock', pose: 'kneel', look: 1 }),
  ...nuo('him5', { mood: 'shy', pose: 'kneel', look: -1 }),
  big,
  13: stack(at(stillCat(), 0, 0, { scale: 0.72 }), cream(30, -6, 0.6)),
  14: at(head({ ...LOOKS.zhongLi, mood: 'laugh' }), 0, 0, { scale: 0.52 }),
  15: prop('fork-and-knife', 66),
  16: flatBox,
  17: knees,
  18: smoke,
  19: palm,
  20: prints,
  21: open,
  22: mark,
  24: number,
  25: cherry,
  26: ajar,
  27: cough,
  28: cake('看背面'),
  45: bump,
  46: prop('dress', 70),
  47: prop('watch', 70),
  banner: card.plain(
    '#B9A6D9',
    [line('M-20,40H70V80H150V120H230V160H330V220H-20z', '#3D2436', 10), 0, 0],
    [fill('M-20,40H70V80H150V120H230V160H330V220H-20z', '#E5E0F2'), 0, 0],
    [cake(''), 168, 56, { turn: 17, scale: 0.86 }],
    [cream(30, 34, 0.9), 0, 0],
    [cream(62, 38, 0.6), 0, 0],
  ),
});
