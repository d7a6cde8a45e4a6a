/** Two eaves in spring: one landlady waives the deposit, the other has knitted. */
import {
  at,
  C,
  cel,
  ellipse,
  fill,
  line,
  live,
  note,
  path,
  pictures,
  place,
  poster,
  prop,
  put,
  roundRect,
  scene,
  stack,
  steaming,
  words,
} from '../../../../kit/index.ts';

const nest = (colour: string, rough: boolean) =>
  stack(
    cel('M-76,-20Q0,6 76,-20Q72,40 0,44Q-72,40 -76,-20z', colour, {
      inside: rough ? line('M-60,4l26,8M-20,14l30,4M24,8l30,-6M-40,24l30,6M10,30l26,-6', '#7A5230', 5) : undefined,
    }),
    !rough && stack([-58, -30, 0, 30, 58].map((x) => cel(ellipse(x, -14, 20, 15), '#FFFFFF', { line: 3 }))),
  );
const coat = stack(
  [-22, 22].map((x, i) =>
    at(
      stack(
        cel('M-12,-20H12L24,2L14,8V22H-14V8L-24,2z', i ? C.pink : C.teal),
        cel(ellipse(0, -4, 2.5), '#FFFFFF', { line: 1 }),
      ),
      x,
      i * 5,
    ),
  ),
);
const board = cel(roundRect(-24, -42, 48, 84, 5), '#C98A4E', { inside: line('M-30,-14h60M-30,14h60', '#8A5A3C', 4) });
const rope_ = stack(
  line('M-52,-14Q0,8 52,-14', '#3D2436', 5),
  [-30, 0, 30].map((x) => at(cel('M-9,0H9V22Q0,28 -9,22z', x ? '#BFE8F8' : '#FFD9E6', { line: 3 }), x, -6)),
);
const worms = stack(
  cel(roundRect(-32, -20, 64, 40, 6), '#E8605A'),
  cel(roundRect(-26, -14, 24, 28, 3), '#FFF6E3', { line: 2 }),
  cel(roundRect(2, -14, 24, 28, 3), '#CDEBB5', { line: 2 }),
  prop('worm', 24, { x: -14 }),
  prop('bug', 20, { x: 14 }),
);
const plate = (text: string, colour: string, size = 22) =>
  stack(
    cel(roundRect((-text.length * size) / 2 - 10, -size * 0.9, text.length * size + 20, size * 1.8, 6), colour),
    at(words(text, size, { colour: '#FFFFFF' }), 0, 1),
  );
const view = stack(
  cel(roundRect(-34, -34, 68, 68, 7), '#FFFFFF'),
  cel(roundRect(-25, -25, 50, 50, 4), '#8FD8F5', {
    line: 3,
    inside: fill(ellipse(-4, 8, 16, 8) + ellipse(8, 4, 10, 9), '#FFFFFF'),
  }),
);
const carpet = stack(
  cel('M-36,-8H36L44,12H-44z', '#C8455A', { inside: line('M-30,2h60', C.yellow, 4, { dash: '6 6' }) }),
);
const lamp = stack(
  line('M0,44V-26', '#3D2436', 10),
  line('M0,44V-26', '#6E6A8C', 5),
  cel(ellipse(0, -32, 15, 13), '#FFE46B'),
);
const letterbox = stack(cel('M-24,24V-8Q-24,-30 0,-30T24,-8V24z', C.green), line('M-12,-6h24', '#3D2436', 6));
const mat_ = (colour: string, lines: string) =>
  cel('M-78,-150H78V146H-78z', colour, { inside: line(lines, '#FFFFFF', 6, { opacity: 0.75 }) });
/** Long wings, a red throat, a tail like scissors. */
const swallow = stack(
  cel('M-14,2L-58,-22L-44,-2L-62,10L-16,14z', '#3A4A86'),
  cel('M-18,-6C-10,-26 24,-26 34,-10L46,-8L34,-1C30,18 -6,22 -18,10z', '#3A4A86', {
    inside: fill('M-14,6C0,22 26,18 32,4L20,2Q4,10 -14,6z', '#FFFFFF'),
  }),
  fill(ellipse(25, 1, 8, 5), C.red),
  fill(ellipse(24, -10, 3.4), '#FFFFFF'),
  cel('M8,-8L-22,-46Q-34,-24 -10,2z', '#2C3970'),
);
const swallows = stack(at(swallow, -42, 6), at(swallow, 42, 0, { flip: true }), prop('red-heart', 24, { y: -34 }));
const helmet = prop('rescue-workers-helmet', 54, { x: -66, y: -50 });

export default pictures('f23579', {
  bg: stack(
    scene(
      place('lane.wall', { things: 'none' }),
      put(fill('M0,96H500V532H0z', '#F7B7C4', { opacity: 0.45 }), 0, 0),
      put(fill('M500,96H1000V532H500z', '#8FD0C0', { opacity: 0.5 }), 0, 0),
      put(line('M500,92V540', '#3D2436', 22), 0, 0),
      put(line('M500,92V540', '#9AA3C0', 13), 0, 0),
      put(line('M486,210H514M486,400H514', '#3D2436', 7), 0, 0),
    ),
    [-178, 180].map((x) =>
      stack(
        cel(roundRect(x - 150, 14, 300, 15, 5), '#B5713F'),
        line(path`M${x - 120},29v18M${x + 120},29v18`, '#8A5A3C', 8),
      ),
    ),
  ),
  yan: live('yanLi', { pose: 'up', mood: 'happy' }),
  fang: live('landlady', { pose: 'up', mood: 'smug' }),
  ma: live('rider', { pose: 'hold', mood: 'doubt', look: 1, wears: [] }),
  bike: stack(prop('motor-scooter', 150), helmet),
  birds: swallows,
  34: nest('#FFF6E3', false),
  35: nest('#B5855A', true),
  27: coat,
  31: steaming(prop('bowl-with-spoon', 56)),
  36: board,
  33: rope_,
  30: prop('scarf', 54),
  25: worms,
  41: prop('thermometer', 64),
  28: plate('别淋雨', C.blue),
  21: mat_(
    '#F5A6B8',
    'M-40,-120q10,-12 20,0t-20,0M20,-80q10,-12 20,0t-20,0M-30,-30q10,-12 20,0t-20,0M24,20q10,-12 20,0t-20,0M-36,70q10,-12 20,0t-20,0M20,110q10,-12 20,0t-20,0',
  ),
  26: view,
  23: plate('九号半', C.red),
  22: stack(note(['免押', '金'], { width: 60, height: 62 }), cel(ellipse(18, 18, 9), C.red, { line: 2 })),
  24: carpet,
  37: lamp,
  42: letterbox,
  38: plate('欢迎续租', C.orange, 20),
  29: prop('mirror', 64),
  32: mat_(
    '#D9C27A',
    'M-84,-120h168M-84,-90h168M-84,-60h168M-84,-30h168M-84,0h168M-84,30h168M-84,60h168M-84,90h168M-84,120h168',
  ),
  banner: poster(
    '#8FD0C0',
    'plain',
    [nest('#B5855A', true), 151, 118, { scale: 1.2 }],
    [swallows, 151, 66, { scale: 1.1 }],
    [plate('免押金', C.red, 26), 54, 150, { turn: -8 }],
    [plate('送棉袄', C.teal, 26), 248, 150, { turn: 8 }],
  ),
});
