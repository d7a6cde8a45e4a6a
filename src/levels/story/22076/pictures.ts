/** The washroom of an old cinema after the last show; four pairs of feet, and somebody sighs. */
import {
  at,
  basinRow,
  bottle,
  C,
  card,
  cast,
  cel,
  type Drawing,
  ellipse,
  fill,
  glow,
  line,
  live,
  NOTHING,
  note,
  path,
  person,
  pictures,
  place,
  polygon,
  prop,
  put,
  roundRect,
  scene,
  stack,
  tallMirror,
  words,
} from '../../../../kit/index.ts';

const night = () =>
  place('washroom.cubicles', {
    time: 'night',
    things: 'furniture',
    open: ['door1', 'door2', 'door3'],
    without: ['basins'],
  });
const eater = (i: number) =>
  [
    at(
      person({
        hair: 'bald',
        age: 'old',
        outfit: 'vest',
        wears: ['glasses'],
        pose: 'eat',
        mood: 'shock',
        holds: [prop('french-fries', 54), undefined],
      }),
      0,
      0,
    ),
    stack(
      at(
        person({
          sex: 'f',
          hair: 'bun',
          outfit: 'guard',
          pose: 'eat',
          mood: 'shy',
          holds: [prop('watermelon', 60), undefined],
        }),
        -34,
        0,
        { scale: 0.94 },
      ),
      at(
        person({
          hair: 'crew',
          outfit: 'guard',
          pose: 'eat',
          mood: 'happy',
          holds: [undefined, prop('watermelon', 60)],
        }),
        40,
        4,
        { scale: 0.94 },
      ),
    ),
    at(
      person({ animal: 'cat', outfit: 'suit', pose: 'eat', mood: 'smug', holds: [prop('fish', 60), undefined] }),
      0,
      0,
    ),
  ][i] ?? NOTHING;
const within2 = (x: number, who: Drawing, scale: number) => put(who, x, 520, { scale });
const stalls = [within2(146, eater(0), 0.74), within2(330, eater(1), 0.68), within2(514, eater(2), 0.74)];
const leaf = (i: number) =>
  stack(
    cel(roundRect(-74, -150, 148, 300, 8), '#8FA9D6', {
      inside: stack(
        line(roundRect(-56, -128, 112, 120, 8), '#6F88B8', 5),
        cel(ellipse(56, 20, 8), '#E0453A', { line: 3 }),
        at(words(String(i), 40, { colour: '#5A6FA0' }), 0, -66),
      ),
    }),
  );
const witness = (i: number) =>
  scene(
    night(),
    put(at(roundTableTop(), 0, 0), 500, 700),
    put(eater(i), 620, 716, { scale: 0.92 }),
    put(cast('zhongLi', { pose: 'sit', mood: 'shock', look: 1 }), 340, 716, { scale: 0.9 }),
    put(prop('candle', 70), 480, 620, { lit: true }),
  );
/** A crate that serves as a table. */
function roundTableTop(): Drawing {
  return stack(
    cel(roundRect(-90, -70, 180, 70, 8), '#A8714C', { inside: line('M-90,-46H90M-90,-22H90', '#7A4632', 4) }),
  );
}
const print = stack(
  fill(ellipse(0, 10, 22, 20), '#D8303F'),
  [-20, -7, 7, 20].map((x, i) => fill(roundRect(x - 5, -34 + Math.abs(i - 1.5) * 5, 10, 32, 5), '#D8303F')),
  fill(roundRect(-36, 4, 22, 10, 5), '#D8303F'),
);
const charm = stack(
  cel(roundRect(-22, -46, 44, 92, 3), '#FFE08A', { line: 4 }),
  at(words('维修', 19, { colour: '#D8303F' }), 0, -22),
  at(words('勿念', 19, { colour: '#D8303F' }), 0, 6),
  line('M-10,24q10,-8 20,0', '#D8303F', 4),
);
const legs = (colour: string, shoe: string, fur = false) =>
  stack(
    [-20, 20].map((x) => cel(roundRect(x - 12, -44, 24, 50, 9), colour, { line: 4 })),
    fur
      ? [-20, 20].map((x) => cel(ellipse(x, 6, 17, 10), colour, { line: 4 }))
      : [-20, 20].map((x) => cel(ellipse(x, 8, 19, 10), shoe, { line: 4 })),
  );
const rice = stack(
  Array.from({ length: 16 }, (_, i) =>
    cel(ellipse(((i * 37) % 90) - 45, ((i * 23) % 40) - 20, 6, 4), '#FFFFFF', { line: 2.5 }),
  ),
);
/** The room goes on to the right; only the first third of it is ever seen. */
const annex = scene(
  place('washroom.cubicles', { time: 'night', things: 'none', without: ['window'] }),
  put(
    note(['今晚放映', '我还没走'], { width: 148, height: 170, colour: '#C93A50', ink: '#FFF1C9', size: 30, turn: -3 }),
    92,
    190,
  ),
  put(tallMirror({ width: 240, height: 430 }), 280, 590),
  put(glow(230, '#BFD0FF'), 280, 400, { lit: true }),
  put(prop('popcorn', 84), 66, 640),
  put(prop('cup-with-straw', 66), 128, 662),
);
export default pictures('f22076', {
  bgscene0: scene(
    night(),
    ...stalls,
    put(
      cel('M-46,0H46L38,90H-38z', '#7A8FB5', { inside: line('M-22,14L-18,76M0,14V76M22,14L18,76', '#5A6F95', 5) }),
      816,
      606,
    ),
  ),
  bgend1: witness(0),
  bgend2: witness(1),
  bgend3: witness(2),
  annex,
  goast: at(cast('ghost', { pose: 'hold', mood: 'shy', holds: [prop('fluent:hair-pick', 56), undefined] }), 0, 0, {
    scale: 0.92,
  }),
  me: live('zhongLi', { mood: 'scared', pose: 'hold', look: -1, holds: [prop('flashlight', 50), undefined] }),
  door1: leaf(1),
  door2: leaf(2),
  door3: leaf(3),
  basin: basinRow({}),
  lid: cel(ellipse(0, 0, 46, 14), '#7A8FB5', { inside: line('M-14,-2H14', '#3D2436', 5) }),
  24: stack(prop('fly', 34, { x: -30 }), prop('fly', 30, { x: 8, y: -18 }), prop('fly', 32, { x: 36, y: 8 })),
  25: print,
  26: stack(
    cel(roundRect(-12, -44, 24, 50, 9), '#FBCBA6', { line: 4 }),
    cel(ellipse(4, 8, 20, 10), '#7A4632', { line: 4 }),
  ),
  27: bottle('醋', { height: 84, colour: '#7A3B2C' }),
  28: stack(
    at(legs('#3F4F86', '#3D2436'), -30, 0, { scale: 0.9 }),
    at(legs('#3F4F86', '#D8303F'), 32, 0, { scale: 0.9 }),
  ),
  29: prop('swan', 64),
  30: prop('flying-money', 64),
  31: stack(prop('kitchen-knife', 80, { turn: -40 })),
  32: legs('#F2A44C', '#F2A44C', true),
  33: charm,
  34: rice,
  35: stack(
    cel(polygon([-40, -26], [30, -34], [44, 20], [-30, 30]), '#F3E3C4', { line: 4 }),
    fill('M44,20L-30,30L-20,6L4,14L18,0L34,10z', '#43303A'),
    prop('fire', 26, { x: 22, y: -6, line: 2.5 }),
  ),
  banner: card.plain(
    card.ground('plain', '#A59CD0'),
    [line('M0,150H302M60,92L0,180M151,92V180M242,92L302,180', '#8E84BE', 4), 0, 0],
    [at(legs('#FBCBA6', '#7A4632'), 0, 0, { scale: 1.6 }), 50, 146],
    [at(legs('#3F4F86', '#D8303F'), 0, 0, { scale: 1.5 }), 124, 142],
    [at(legs('#F2A44C', '#F2A44C', true), 0, 0, { scale: 1.3 }), 182, 144],
    [at(legs('#F7F5FF', '#F7F5FF', true), 0, 0, { scale: 1.6 }), 254, 126],
    [0, 1, 2].map((i) =>
      cel(roundRect(6 + i * 99, -20, 92, 112, 6), ['#5FA8C8', '#E8855F', '#7FB069'][i] ?? C.blue, {
        inside: line(path`M${i * 99 + 76},44v14`, C.yellow, 9),
      }),
    ),
  ),
});
