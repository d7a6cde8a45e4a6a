/** Fifteen photographs of fifty years ago: the ladder gets shorter, and everything else gets better. */
import {
  at,
  bust,
  card,
  cel,
  clipTo,
  ellipse,
  fill,
  framed,
  gradient,
  head,
  LOOKS,
  line,
  type PersonOptions,
  pictures,
  prop,
  roundRect,
  small,
  stack,
  words,
} from '../../../../kit/index.ts';

const [W, H] = [126, 142];
const SEPIA = '#7A5A45';
const ladder = (rungs: number) => {
  const step = 7.4;
  const top = 44 - rungs * step;
  return stack(
    line(`M-17,${top}V52M17,${top}V52`, '#4A3428', 9),
    line(`M-17,${top + 1}V51M17,${top + 1}V51`, '#E0A765', 4.5),
    Array.from({ length: rungs }, (_, i) => line(`M-17,${46 - i * step}H17`, '#6B3A20', 3.8)),
  );
};
const day = (rungs: number) => {
  const passed = 14 - rungs;
  const combed = passed > 4;
  const he: PersonOptions = {
    hair: combed ? 'receding' : 'spiky',
    hairColour: '#4A3428',
    outfit: combed ? 'shirt' : 'vest',
    colour: combed ? '#FFFFFF' : undefined,
    mood: passed > 9 ? 'love' : passed > 4 ? 'happy' : 'shy',
    shadow: false,
  };
  const last = rungs === 0;
  const inside = stack(
    fill(roundRect(-52, -62, 104, 118, 0), gradient([passed % 3 === 1 ? '#F3D9A8' : '#F0CFA0', '#F9E8C6'])),
    fill(roundRect(-52, 40, 104, 18, 0), '#C79A68'),
    passed > 5 &&
      [
        [-38, -48],
        [-20, -54],
        [-44, -30],
      ].map(([x = 0, y = 0]) => prop('hibiscus', 18, { x, y, line: 2.5 })),
    fill([ellipse(-34, -42, 20, 15), ellipse(-44, -28, 12, 12)].join(''), '#7C8F55', { opacity: 0.55 }),
    at(ladder(rungs), last ? 0 : 18, -12),
    at(small(bust(he, 60), last ? 0.44 : 0.36), last ? 0 : -28, 45),
    last
      ? prop('bouquet', 36, { x: 18, y: 28, line: 3 })
      : passed > 4
        ? prop('service-dog', 24, { x: 42, y: 32, line: 2.5 })
        : prop('dog', 24, { x: 42, y: 32, line: 2.5 }),
    passed > 5 && !last && prop('bowl-with-spoon', 20, { x: 0, y: 36, line: 2.5 }),
  );
  return framed(
    stack(
      cel(roundRect(-W / 2 + 3, -H / 2 + 3, W - 6, H - 6, 3), '#FFF6E3', { line: 4 }),
      at(clipTo(inside, roundRect(-52, -62, 104, 118, 0)), 0, 0),
      fill(roundRect(-52, -62, 104, 118, 0), SEPIA, { opacity: 0.14 }),
      fill(roundRect(-56, 44, 112, 22, 0), '#FFF6E3'),
      line(roundRect(-52, -62, 104, 106, 0), '#5A3F30', 3),
      at(words(rungs ? `${rungs}档` : '……', 20, { colour: '#8A4B2A' }), 0, 55),
    ),
    -W / 2,
    -H / 2,
    W,
    H,
  );
};
const DAYS = [4, 13, 12, 11, 10, 9, 8, 7, 6, 5, 14, 3, 2, 1, 15];
const tag = (i: number) =>
  stack(
    cel(roundRect(-42, -15, 84, 30, 4), '#F5E1B8', { line: 3 }),
    at(words(i === 14 ? '那一天' : `第${i + 1}天`, 20), 0, 0),
  );
const corner = (x: number, y: number, turn: number) =>
  at(fill('M0,0H26L0,26z', '#3D2436', { opacity: 0.55 }), x, y, { turn });

/** The date tree looks at the photographs, too. */
const shade = fill(
  Array.from({ length: 46 }, (_, i) =>
    ellipse(((i * 167) % 860) - 430, ((i * 251) % 760) - 380, 30 + (i % 4) * 7, 13),
  ).join(''),
  '#A8683A',
  { opacity: 0.16 },
);

export default pictures('f22951', {
  heart: prop('red-heart', 70, { turn: -12 }),
  wall: framed(
    stack(
      fill('M-500,-400H500V400H-500z', gradient(['#F2D9A6', '#E3B97E'])),
      line('M-500,-118H500M-500,104H500', '#C99A5E', 4, { dash: '14 12' }),
      shade,
      at(words('五十年前的夏天', 28, { colour: '#8A4B2A' }), 0, -330),
      prop('carpentry-saw', 60, { x: 328, y: -326, turn: 24 }),
      prop('hibiscus', 36, { x: -344, y: -330 }),
    ),
    -500,
    -400,
    1000,
    800,
  ),
  frame: stack(
    fill(roundRect(-58, -66, 116, 132, 3), '#3D2436', { opacity: 0.28 }),
    corner(-60, -68, 0),
    corner(60, -68, 90),
    corner(60, 68, 180),
    corner(-60, 68, 270),
  ),
  ...Object.fromEntries(DAYS.map((id, i) => [id, day(14 - i)])),
  ...Object.fromEntries(DAYS.map((id, i) => [`clue${id}`, tag(i)])),
  banner: card.plain(
    card.ground('floor', '#F0B35E'),
    [ladder(14), 40, 92, { scale: 1.5 }],
    [ladder(9), 106, 92, { scale: 1.5 }],
    [ladder(5), 172, 92, { scale: 1.5 }],
    [head({ ...LOOKS.grandpa, mood: 'shy', look: -1 }), 246, 92, { scale: 0.72 }],
    [ladder(1), 244, 92, { scale: 1.5 }],
    [prop('bouquet', 62), 192, 66, { turn: -18 }],
  ),
});
