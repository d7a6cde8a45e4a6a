/** One living room on two evenings: the plane has just taken off. */
import {
  at,
  basin,
  C,
  card,
  cel,
  clock,
  dressUp,
  ellipse,
  fill,
  head,
  line,
  onFeet,
  type PersonOptions,
  path,
  pictures,
  pillow,
  place,
  potted,
  prop,
  quilt,
  roundRect,
  row,
  scene,
  sideBySide,
  slipper,
  sofa,
  stack,
} from '../../../../kit/index.ts';

const DAD: PersonOptions = { hair: 'crew', outfit: 'tee', colour: '#8FB07A' };
const GIRL: PersonOptions = { sex: 'f', age: 'child', hair: 'bob', outfit: 'kid' };
const room = (tidy: boolean) =>
  scene(
    place('livingRoom', {
      size: 'half',
      things: 'none',
      middle: tidy ? 300 : 700,
      time: 'evening',
      accent: tidy ? '#8FD0C8' : '#FF9B2E',
      wall: tidy ? '#DDEBE4' : '#FFE3C4',
    }),
  );
const board = cel(roundRect(-150, -8, 300, 16, 6), '#B5713F');
/** As it lies in the tray: a large tie, and two braids that are done already. */
const hairTie = (colour: string) =>
  stack(
    cel('M-6,0C-30,-36 -58,-30 -56,0C-58,30 -30,36 -6,0z', colour),
    cel('M6,0C30,-36 58,-30 56,0C58,30 30,36 6,0z', colour),
    cel(ellipse(0, 0, 13), colour),
  );
const braids = stack(
  [-1, 1].map((d) =>
    stack(
      [30, 8, -14].map((y, i) => cel(ellipse(d * 26, y, 13 + i * 3, 15), '#43304A')),
      cel(ellipse(d * 26, -32, 13, 9), C.blue),
    ),
  ),
);
const plaits = (colour: string) =>
  stack(
    [-1, 1].map((d) =>
      stack(
        cel(
          path`M${d * 56},-2C${d * 92},0 ${d * 96},40 ${d * 84},66C${d * 70},62 ${d * 66},30 ${d * 56},14z`,
          '#43304A',
        ),
        cel(ellipse(d * 62, 4, 9), colour, { line: 3 }),
      ),
    ),
  );
const pots = stack(
  [0, 1, 2].map((i) =>
    at(
      cel('M-24,-34H24L18,0H-18z', [C.red, C.green, C.orange][i] ?? C.red, {
        inside: fill('M-30,-26h60v8h-60z', '#FFFFFF'),
      }),
      0,
      34 - i * 32,
    ),
  ),
);
const shark = stack(prop('shark', 120), cel(ellipse(-52, 30, 5), '#FFFFFF', { line: 2 }));
const drum = stack(
  cel(roundRect(-30, -22, 60, 46, 8), '#F2C14E', { inside: at(prop('cookie', 26), 0, 4) }),
  cel(ellipse(0, -22, 30, 9), '#FFF6E3'),
  line('M-34,-52L-8,-24M34,-52L8,-24', '#8A5A3C', 6),
);
const boat = stack(
  line('M10,-20V-74', '#8A5A3C', 6),
  cel('M12,-74L46,-60L12,-46z', C.red, { line: 4 }),
  basin(120, { colour: '#8FD0E8' }),
);
const fort = stack(
  at(pillow(86, '#FFD9E6'), -42, 44),
  at(pillow(86, '#CDEBFA'), 42, 44),
  at(pillow(86, '#FFF3B0'), 0, 4),
  at(pillow(70), 0, -34),
);
const drawing = stack(
  cel(ellipse(-20, 8, 22), '#FFE46B', { line: 4 }),
  line('M20,30L44,-18L66,30zM36,10h16', C.red, 6),
  line('M-62,40Q0,20 80,42', C.green, 6),
  fill(ellipse(-27, 4, 3) + ellipse(-13, 4, 3), '#3D2436'),
  line('M-28,14q8,8 16,0', '#3D2436', 3),
);
const puppet = stack(
  cel('M-16,34V-14Q-16,-34 6,-34T30,-16Q22,-6 16,-8V34z', C.purple),
  cel(ellipse(4, -24, 7), '#FFFFFF', { line: 2.5 }),
  fill(ellipse(6, -24, 3), '#3D2436'),
);

export default pictures('f23709', {
  bg: stack(
    sideBySide(room(true), room(false)),
    at(board, -178, 78),
    at(sofa({ width: 270, colour: '#5FA8B8' }), -176, 218),
    at(sofa({ width: 270, colour: '#5FA8B8' }), 186, 218),
  ),
  ...dressUp('baba', '爸爸', { ...DAD, mood: 'shy', beams: 'calm' }, { 17: { outfit: 'shirt' } }),
  ...dressUp('nver', '女儿', { ...GIRL, mood: 'calm', beams: 'doubt' }, { 21: ['hair', at(plaits(C.blue), 0, 66)] }),
  ...dressUp('baba2', '爸爸', { ...DAD, mood: 'happy', beams: 'laugh' }, { 12: ['hair', at(plaits(C.pink), 0, 66)] }),
  ...dressUp('nver2', '女儿', { ...GIRL, mood: 'laugh', pose: 'hips' }, { 6: ['cape', '#8FD0E8'] }),
  12: hairTie(C.pink),
  21: braids,
  14: stack(prop('notebook', 52), prop('pencil', 34, { x: 18, y: 12 })),
  15: prop('leafy-green', 58),
  16: prop('glass-of-milk', 54),
  18: clock({ size: 76 }),
  19: prop('closed-book', 56),
  20: potted(onFeet(prop('herb', 56)), { width: 44 }),
  22: prop('lotion-bottle', 56),
  23: quilt(96, { colour: '#8FB8E8' }),
  24: row([slipper(46, C.blue), slipper(46, C.blue)], 6),
  1: prop('tent', 150),
  2: pots,
  3: fort,
  4: puppet,
  5: boat,
  7: drawing,
  8: prop('water-pistol', 60),
  10: shark,
  11: drum,
  banner: card.plain(
    '#FFB04A',
    [head({ ...DAD, mood: 'doubt' }), 108, 106, { scale: 1.2 }],
    // He has not shaved either.
    [fill('M62,130Q108,172 154,130Q150,170 108,174Q66,170 62,130z', '#7A5A4A', { opacity: 0.34 }), 0, 0],
    [plaits(C.pink), 108, 106, { scale: 1.2 }],
    [head({ ...GIRL, mood: 'laugh', look: -1 }), 244, 128, { scale: 0.82 }],
    [prop('scissors', 60, { turn: -30 }), 196, 40],
  ),
});
