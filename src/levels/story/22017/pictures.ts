/** A broom cupboard on the second floor, let for fifty cents a day; the contract is in crayon. */
import {
  at,
  basin,
  C,
  card,
  carton,
  cast,
  cel,
  chair,
  ellipse,
  fill,
  head,
  LOOKS,
  ladder,
  ladle,
  line,
  live,
  note,
  pictures,
  place,
  priceTag,
  prop,
  put,
  quilt,
  roundRect,
  scene,
  stack,
  table,
  words,
} from '../../../../kit/index.ts';

const sock = (x: number, turn: number) => prop('socks', 56, { x, turn });
const bedOf = stack(
  at(chair({ colour: '#E08E4A' }), -74, 60),
  at(chair({ colour: '#5B8FD0' }), 74, 60),
  cel(roundRect(-130, -24, 260, 22, 8), '#FFF6E3'),
);
const crayon = note(['租方', '五毛一天', '租到我妈来'], { width: 150, height: 118, turn: -4 });
const mop = stack(
  line('M0,-150V40', '#3D2436', 17),
  line('M0,-150V40', '#C98A4E', 9),
  cel('M-44,40Q-60,100 -34,110Q-20,90 -10,112Q4,92 14,112Q26,92 40,108Q58,96 44,40z', '#F7F5FF'),
  cel(ellipse(0, -60, 40), '#FFE08A'),
  fill(ellipse(-13, -66, 5) + ellipse(13, -66, 5), '#3D2436'),
  line('M-14,-48Q0,-36 14,-48', '#3D2436', 5),
);
const crumbs = stack([-16, 2, 18].map((x, i) => cel(ellipse(x, (i % 2) * 8, 6, 5), '#D9A066', { line: 2.5 })));
const biscuits = stack(
  cel(ellipse(0, 20, 78, 22), '#FFFFFF'),
  prop('cookie', 70, { x: -26 }),
  prop('cookie', 70, { x: 30, y: 4 }),
);
const glass = (big: number) =>
  at(
    stack(
      cel('M-30,-40H30L24,44H-24z', '#CFEFFA'),
      fill('M-27,-16H27L23,40H-23z', '#8FD3F2'),
      [-10, 8, -2].map((x, i) =>
        stack(fill(ellipse(x, i * 14 - 4, 5, 4), '#3D2436'), line(`M${x + 4},${i * 14 - 4}q6,4 10,-2`, '#3D2436', 2.5)),
      ),
    ),
    0,
    0,
    { scale: big },
  );
const keyTag = stack(prop('key', 84, { x: -26 }), at(priceTag('妈专用'), 40, 14));
const lens = stack(
  line('M34,38L80,92', '#3D2436', 26),
  line('M34,38L80,92', '#8A5236', 17),
  fill(ellipse(0, 0, 52), '#DFF4FF', { opacity: 0.55 }),
  line(ellipse(0, 0, 52), '#3D2436', 20),
  line(ellipse(0, 0, 52), C.yellow, 11),
);
const room = place('oneRoom.attic', { time: 'evening', weather: 'rain', things: 'none' });
export default pictures('f22017', {
  bg: scene(
    room,
    put(ladder({ height: 320 }), 60, 560),
    put(prop('bucket', 84), 60, 600),
    put(carton({ width: 130, height: 96 }), 860, 560),
    put(table({ width: 190, height: 90 }), 540, 560),
    put(prop('broom', 170, { turn: 10 }), 958, 470),
    put(note(['赔偿金', '1'], { width: 110, height: 84, turn: 3 }), 700, 300),
  ),
  mum: live('yanLi', { mood: 'doubt', pose: 'hips', look: 1 }),
  boy: live('chengGuo', { mood: 'smug', pose: 'crossed', look: -1 }),
  lens,
  cover: quilt(150, { colour: '#7FA3D9', heap: true }),
  ladle2: ladle(110),
  tub: basin(120, { colour: '#C9D3E2', rim: '#8FA3C4' }),
  crumbs,
  dots: glass(0.62),
  glint: prop('sparkles', 30, { line: 3 }),
  1: bedOf,
  2: biscuits,
  3: prop('flashlight', 70, { turn: -90 }),
  4: stack(
    line('M-110,-30Q0,-10 110,-30', '#8A5236', 5),
    [-78, -26, 26, 78].map((x, i) => sock(x, i * 4 - 6)),
  ),
  5: prop('backpack', 88),
  6: prop('notebook', 62),
  7: mop,
  8: stack(basin(90, { colour: '#C9D3E2', rim: '#8FA3C4' }), at(ladle(70), 16, -24)),
  9: glass(1.5),
  10: stack(prop('alarm-clock', 78), at(words('后天', 18, { colour: '#E0453A' }), 0, 6)),
  11: crayon,
  12: keyTag,
  banner: card.plain(
    '#C98A5A',
    [at(fill(roundRect(-90, -80, 180, 170, 8), '#FFE9BC'), 0, 0), 168, 96],
    [cast('chengGuo', { mood: 'smug', pose: 'crossed' }), 168, 182, { scale: 0.42 }],
    [lens, 158, 84, { scale: 1.5 }],
    [head({ ...LOOKS.yanLi, mood: 'doubt', look: 1 }), 26, 110, { scale: 0.94 }],
  ),
});
