/** Forty degrees: the whole street shops, gossips and walks its dogs on strings from its windows. */
import {
  at,
  C,
  cel,
  clipTo,
  crowd,
  type Drawing,
  ellipse,
  fill,
  guest,
  line,
  live,
  note,
  type PersonOptions,
  person,
  pictures,
  place,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  throng,
} from '../../../../kit/index.ts';

const STRING = '#3D2436';
/** Somebody who leans out of a window and has no plans to come down. */
const leaning = (look: PersonOptions, x = 0, y = 0, scale = 0.36): Drawing =>
  at(
    stack(
      cel(roundRect(-130, -430, 260, 300, 10), '#7A5A8C'),
      clipTo(person({ shadow: false, ...look }), 'M-160,-560h320v420h-320z'),
      cel(roundRect(-150, -146, 300, 36, 8), '#FFF6E3'),
    ),
    x,
    y + 280 * scale,
    { scale },
  );
const shuttle = stack(
  cel('M-12,-20L0,10L12,-20z', '#FFFFFF', { line: 3.5 }),
  cel(ellipse(0, 12, 8), C.red, { line: 3 }),
);
const board = stack(
  cel(roundRect(-56, -44, 112, 88, 5), '#E0AA6C', {
    inside: line('M-56,-22H56M-56,0H56M-56,22H56M-28,-44V44M0,-44V44M28,-44V44', '#8A5A3C', 3),
  }),
  [
    [-28, -22, C.red],
    [0, 0, C.red],
    [28, 22, '#5A6A8C'],
    [0, -22, '#5A6A8C'],
  ].map(([x, y, colour]) => cel(ellipse(Number(x), Number(y), 11), String(colour), { line: 3 })),
);
const frame = (inside: Drawing) =>
  stack(cel(roundRect(-76, -74, 152, 148, 8), '#FFF6E3'), fill(roundRect(-64, -62, 128, 124, 4), '#7A5A8C'), inside);

/** A window that slides open and a bin whose lid lifts. */
const OPENINGS = {
  close: frame(
    stack(
      cel(roundRect(-64, -62, 128, 124, 4), '#7CC7E8'),
      line('M0,-62V62', '#FFF6E3', 10),
      fill('M-50,-50h30l-40,70v-50z', '#FFFFFF', { opacity: 0.5 }),
    ),
  ),
  open: frame(fill(roundRect(-64, -62, 128, 124, 4), '#5A3F6B')),
  knob: cel(roundRect(-9, -26, 18, 52, 8), C.yellow),
  bin: stack(cel('M-52,-36H52L42,64H-42z', '#5CA98C', { inside: line('M-20,-24L-16,52M20,-24L16,52', '#3F806A', 6) })),
  binopen: stack(cel('M-52,-36H52L42,64H-42z', '#5CA98C'), fill(ellipse(0, -34, 46, 9), '#2F5A4C')),
  lid: stack(
    cel(roundRect(-60, -12, 120, 24, 10), '#6DC3A2'),
    cel(roundRect(-16, -24, 32, 14, 6), '#6DC3A2', { line: 4 }),
  ),
};

export default pictures('f21883', {
  ...OPENINGS,
  bg: scene(place('lane.between', { things: 'none', without: ['line1', 'line2', 'line3', 'chairLeft', 'chairRight'] })),
  rider: live('rider', { mood: 'sick', pose: 'hold', holds: [undefined, prop('package', 74)] }),
  seller: guest('卖冰棍的', {
    hair: 'crew',
    outfit: 'apron',
    wears: ['strawHat'],
    mood: 'shock',
    pose: 'shrug',
    look: 1,
  }),
  queue: throng(
    crowd(5, 3).map((look) => ({ ...look, mood: 'happy', look: -1 })),
    { width: 500, rows: 1, scale: 0.72 },
  ),
  banner: poster(
    '#FFB35C',
    'rays',
    [leaning({ hair: 'curly', mood: 'happy', pose: 'hold' }, 0, 0, 0.44), 84, 56],
    [line('M0,0L120,-30L120,90', STRING, 5), 104, 58],
    [prop('dog', 92), 216, 150],
  ),
  1: stack(
    leaning({ sex: 'f', hair: 'curly', hairColour: 'brown', mood: 'happy', pose: 'hold' }, -30, -120),
    line('M-20,-96L76,-136V100', STRING, 10),
    line('M-20,-96L76,-136', '#E0AA6C', 5),
    prop('dog', 86, { x: 52, y: 136 }),
  ),
  2: board,
  3: stack(
    leaning({ hair: 'crew', mood: 'doubt', pose: 'point', wears: ['glasses'] }, 0, -86, 0.32),
    leaning({ hair: 'long', mood: 'scared' }, 0, 60, 0.32),
    line('M30,-56V-12', STRING, 5),
    prop('scissors', 46, { x: 30, y: 4, turn: 90 }),
  ),
  4: stack(note(['投篮榜', '张奶奶', '二胡刘'], { width: 104, height: 104, turn: -5 })),
  5: stack(
    line('M-170,-30Q0,10 170,-30', STRING, 5),
    [-110, -40, 36, 106].map((x, i) =>
      at(prop(i === 2 ? 'love-letter' : 'envelope', 54), x, 18 - Math.abs(x) * 0.13, { turn: i * 5 - 8 }),
    ),
    [-110, -40, 36, 106].map((x) => cel(roundRect(x - 4, -22 - Math.abs(x) * 0.1, 8, 22, 3), C.yellow, { line: 3 })),
  ),
  6: stack(
    leaning({ sex: 'f', hair: 'tail', mood: 'laugh', pose: 'wave' }, -170, 0, 0.28),
    leaning({ hair: 'short', mood: 'angry', pose: 'wave' }, 170, 0, 0.28),
    prop('badminton', 54, { x: -104, y: -8 }),
    prop('tennis', 50, { x: 106, y: -6, flip: true }),
    at(shuttle, 6, -24, { turn: 70 }),
    line('M-60,-6Q-30,-34 -14,-30', '#FFFFFF', 5, { dash: '10 8' }),
  ),
  7: stack(
    leaning({ age: 'old', hair: 'bald', mood: 'smug', pose: 'hold' }, -176, 0, 0.28),
    line('M-150,20L130,-6M-150,28L130,10', STRING, 10),
    line('M-150,20L130,-6M-150,28L130,10', '#E0AA6C', 4.5),
    prop('poultry-leg', 44, { x: 124, y: 0 }),
    prop('pot-of-food', 62, { x: 164, y: 18 }),
  ),
  8: stack(line('M0,-170V-40M0,-70L-34,-8M0,-70L34,-8', STRING, 5), prop('steaming-bowl', 80, { y: 4 })),
  9: stack(cel(ellipse(0, -150, 17), '#B9AFC6'), line('M-8,-150V-30M10,-150V90', STRING, 5), prop('backpack', 82)),
  10: stack(
    line('M-66,-110C-70,-40 20,-70 10,-10', STRING, 18),
    line('M-66,-110C-70,-40 20,-70 10,-10', C.green, 9),
    line('M2,6l-8,30M12,8v32M22,6l10,28', '#7CC7E8', 6),
    prop('potted-plant', 78, { x: 12, y: 78 }),
  ),
  11: stack(
    cel(roundRect(-56, -94, 112, 190, 6), '#B5573F', { inside: line('M0,-94V96', '#8A3A2A', 5) }),
    cel(ellipse(38, 10, 8), C.yellow, { line: 3.5 }),
    line('M-10,-170L-10,-30', STRING, 5),
    prop('thong-sandal', 60, { x: -10, y: -10 }),
    line('M26,-50l16,-10M30,-30h18M26,-12l16,8', '#FFFFFF', 6),
  ),
  21: stack(
    line('M0,-150V-30M0,-60L-40,10M0,-60L40,10', STRING, 5),
    cel(ellipse(0, 14, 46), '#4FA65A', {
      inside: line('M-30,-24q14,38 0,76M-8,-34q10,48 0,96M16,-34q10,48 0,96M36,-20q4,34 -6,66', '#2F7A42', 7),
    }),
  ),
});
