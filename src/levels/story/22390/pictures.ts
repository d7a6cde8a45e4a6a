/** A green river on a cold morning, and what lives below it: tidy, shy, and with one cold foot. */
import {
  at,
  C,
  card,
  carton,
  cast,
  cel,
  clothes,
  creature,
  type Drawing,
  ellipse,
  fill,
  LOOKS,
  line,
  live,
  lying,
  note,
  pictures,
  place,
  prop,
  put,
  quilt,
  reeds,
  roundRect,
  scene,
  slipper,
  stack,
  words,
} from '../../../../kit/index.ts';

const GREEN = '#7CC04B';
const slip = (colour: string, size = 70) => slipper(size, colour);
const COLOURS = [C.pink, C.blue, C.orange, C.purple, C.yellow, C.red];
const monster = (more: Drawing[] = []) =>
  stack(
    cel('M-130,0Q-160,-150 -90,-230Q0,-310 90,-230Q160,-150 130,0z', '#4FA88A', {
      inside: stack(
        fill(ellipse(0, -70, 74, 66), '#A8E0B8'),
        [-90, -60, 70, 96].map((x, i) => fill(ellipse(x, -150 - (i % 2) * 50, 12), '#3A8A70')),
      ),
    }),
    [-44, 44].map((x) => stack(cel(ellipse(x, -200, 30), '#FFFFFF'), fill(ellipse(x + 6, -194, 12), '#3D2436'))),
    cel('M-54,-150Q0,-120 54,-150Q50,-104 0,-100Q-50,-104 -54,-150z', '#8A2A4A'),
    [-30, -10, 10, 30].map((x) => cel(roundRect(x - 8, -146 + Math.abs(x) * -0.1, 16, 20, 4), '#FFFFFF', { line: 3 })),
    line('M-40,-136Q0,-124 40,-136', '#9FB3D1', 5),
    more,
  );
const teeth = stack(
  [-48, -24, 0, 24, 48].map((x) => cel(roundRect(x - 12, -26, 24, 44, 6), '#FFFFFF', { line: 4 })),
  line('M-62,-4H62', '#8FA3C4', 7),
  [-48, -24, 0, 24, 48].map((x) => cel(roundRect(x - 5, -9, 10, 10, 2), '#C9D3E2', { line: 2 })),
);
const notice = stack(
  line('M0,20V110', '#8A5236', 14),
  cel(roundRect(-96, -66, 192, 90, 8), '#FFE08A'),
  at(words('核　辐　勿扔', 28, { colour: '#3D2436' }), 0, -28),
  at(words('柿子巷宣', 16, { colour: '#8A5236' }), 0, 4),
);
const river = scene(
  place('waterside.river', { time: 'dawn', things: 'none' }),
  put(
    stack(
      fill('M0,412Q250,396 500,412T1000,410V612Q500,572 0,612z', '#93DB45'),
      fill('M0,412Q250,396 500,412T1000,410V450Q500,430 0,452z', '#B6F06A'),
      line('M0,412Q250,396 500,412T1000,410M0,612Q500,572 1000,612', '#3D2436', 5),
    ),
    0,
    0,
  ),
  put(
    line(
      'M70,470q24,-16 48,0t48,0M330,520q24,-16 48,0t48,0M610,470q24,-16 48,0t48,0M800,530q24,-16 48,0t48,0M190,560q20,-12 40,0t40,0M520,560q20,-12 40,0t40,0',
      '#E4FFB0',
      7,
    ),
    0,
    0,
  ),
  ...[160, 420, 560, 760].map((x, i) =>
    put(cel(ellipse(0, 0, 12 + i * 3), '#B8EE7A', { line: 4 }), x, 480 + (i % 2) * 50),
  ),
);
const rack = (_y: number, shift: number) =>
  stack(
    cel(roundRect(-170, 0, 340, 14, 5), '#C98A4E', { line: 4 }),
    [-130, -44, 44, 130].map((x, i) => at(slip(COLOURS[(i + shift) % COLOURS.length] ?? C.pink, 72), x, -16)),
  );
const den = scene(
  place('cave', { things: 'none', time: 'evening' }),
  put(fill('M-90,0L-160,560H160L90,0z', '#FFF6C8', { opacity: 0.4 }), 730, 0),
  put(fill(ellipse(0, 0, 92, 34), '#CFF2FF'), 730, 44),
);
const boxes = (count: number) =>
  stack(Array.from({ length: count }, (_, i) => at(carton({ width: 110 - i * 8, height: 70 }), 0, -i * 70)));
export default pictures('f22390', {
  bgscene0: river,
  bgscene1: den,
  bgfight: scene(
    place('cave', { things: 'none', time: 'night' }),
    put(monster(), 680, 700),
    put(
      stack(
        at(lying({ ...LOOKS.duanAn, mood: 'shock' }), 0, 0, { scale: 0.8 }),
        at(quilt(230, { colour: '#F0808E' }), 50, -40),
      ),
      380,
      700,
    ),
  ),
  bgwait: scene(
    place('cave', { things: 'none', time: 'night' }),
    put(monster([at(words('3号窗', 26, { colour: '#FFFFFF', ink: '#3D2436', line: 5 }), 0, -50)]), 660, 700),
    put(
      cast('duanAn', { pose: 'sit', mood: 'sad', holds: [note(['303号'], { width: 70, height: 50 }), undefined] }),
      360,
      716,
      { scale: 0.9 },
    ),
  ),
  bgout: scene(
    place('waterside.river', { time: 'dawn', things: 'none' }),
    put(stack(monster(), at(cast('duanAn', { pose: 'cheer', mood: 'happy' }), 0, -270, { scale: 0.7 })), 500, 660),
    put(slip(C.pink, 110), 500, 670),
  ),
  duan: live('duanAn', { mood: 'doubt', pose: 'point', look: 1 }),
  duan2: live('duanAn', { mood: 'scared', pose: 'think', look: 1 }),
  rises: creature('水怪', stack(monster(), at(slip(C.pink, 120), 0, -6))),
  guaiwu2: creature('水怪', monster()),
  shadow: fill(ellipse(0, 0, 130, 36), '#2F6B3A', { opacity: 0.75 }),
  bait: slip(C.blue, 92),
  box: carton({ width: 110, height: 74 }),
  pile0: cel(roundRect(-80, -14, 160, 28, 10), '#8A8FB5'),
  pile1: stack(at(boxes(1), 0, 0), cel(roundRect(-80, -2, 160, 24, 10), '#8A8FB5')),
  pile2: stack(at(boxes(2), 0, 0), cel(roundRect(-80, -2, 160, 24, 10), '#8A8FB5')),
  pile3: stack(at(boxes(3), 0, 0), cel(roundRect(-80, -2, 160, 24, 10), '#8A8FB5')),
  exit: stack(fill(ellipse(0, 0, 92, 34), '#FFFFFF', { opacity: 0.7 }), prop('up-arrow', 46)),
  29: stack(fill(ellipse(0, 0, 62, 20), GREEN), prop('droplet', 40, { y: -10 })),
  30: notice,
  31: prop('bone', 90),
  32: at(monster(), 0, 100, { scale: 0.36 }),
  33: stack(cel(ellipse(0, 0, 120, 40), '#2A1F3A'), fill(ellipse(0, 6, 90, 26), '#140F20')),
  34: teeth,
  35: at(clothes({ outfit: 'suit', colour: '#C98A4E' }), 0, 120, { scale: 0.5 }),
  36: stack(
    line('M-70,20Q-10,60 30,10Q60,-30 80,-20', '#3D2436', 44),
    line('M-70,20Q-10,60 30,10Q60,-30 80,-20', '#4FA88A', 34),
  ),
  37: reeds(4, 150),
  38: stack(at(rack(0, 0), 0, -90), at(rack(0, 2), 0, 0), at(rack(0, 4), 0, 90)),
  banner: card.plain(
    '#5FB3C9',
    [monster(), 150, 190, { scale: 0.62 }],
    [slip(C.pink, 104), 146, 34, { turn: -8 }],
    [fill('M-10,152q20,-16 41,0t41,0t41,0t41,0t41,0t41,0t41,0t41,0V200H-10z', '#2F7F9E'), 0, 0],
  ),
});
