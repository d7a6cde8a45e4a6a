/** Out of the wardrobe one sees a room full of riches, and two people who want them in here. */
import {
  at,
  C,
  carton,
  cel,
  ellipse,
  fill,
  groundShadow,
  head,
  INK,
  LOOKS,
  line,
  live,
  note,
  oldTelevision,
  ownScene,
  path,
  person,
  pictures,
  poster,
  prop,
  rod,
  roundRect,
  shelf,
  stack,
  vapour,
  words,
} from '../../../../kit/index.ts';

const steam = at(vapour(20, 2, 16), 0, -34);
/** What they eat from is the box that their last table came in. */
const table = (...over: Parameters<typeof stack>) =>
  stack(at(groundShadow(200, 22), 0, 58), at(carton({ width: 190, height: 96 }), 0, 58), ...over);
const cloth = cel(
  path`M-106,-50H106V34q-15,14 -35,0q-18,14 -35,0q-18,14 -36,0q-18,14 -36,0q-17,14 -35,0q-18,14 -29,0z`,
  C.pink,
  { inside: line('M-106,-22H106', '#FFFFFF', 6, { opacity: 0.6 }) },
);
const fallenCloth = cel(path`M-112,66q-6,-20 20,-22q22,-16 46,-4q30,-12 58,2q32,-10 66,4q38,2 32,20z`, C.pink, {
  inside: line('M-88,56q34,-12 66,-2q40,-10 94,2', '#FFFFFF', 5, { opacity: 0.6 }),
});
const box = (open: number) =>
  stack(
    prop('wrapped-gift', 96 - open * 20, { y: open * 10 }),
    open > 0 && at(cel(roundRect(-50, -10, 100, 16, 5), C.red), 0, -34 - open * 8, { turn: -8 * open }),
  );
const man = (shows: boolean) =>
  live('chengNuo', {
    mood: shows ? 'shock' : 'shy',
    pose: shows ? 'shrug' : 'stand',
    look: 1,
    holds: [undefined, shows ? prop('watch', 60) : undefined],
  });
const painting = stack(
  line('M-30,-50L0,-82L30,-50', INK, 4),
  cel(roundRect(-56, -52, 112, 104, 8), '#E0A23C'),
  fill(roundRect(-44, -40, 88, 80, 4), '#FFF6E3'),
  prop('cat-face', 52, { y: -10 }),
  at(words('100万', 21, { colour: '#E0445A' }), 0, 27),
);
const nail = stack(line('M0,0V10', INK, 9), cel(ellipse(0, 0, 8, 6), '#C9D3E2', { line: 4 }));

const hanger = rod('M0,0v-12q0,-12 10,-14M-46,32L0,0L46,32z', '#E8B878', 6, { line: 3.5 });
const wood = '#8A5444';
const side = cel('M-20,-20H196L176,800H-20z', wood, {
  shift: [-14, 0],
  inside: stack(line('M60,-20V800M120,-20V800', '#6E4036', 5), fill('M150,-20H200V800H140z', '#B87858')),
});
/** The sides, the rail and the floor of the wardrobe that we sit in. */
const wardrobe = stack(
  cel('M-20,-20H1020V92H-20z', '#6E4036'),
  side,
  at(side, 1000, 0, { flip: true }),
  cel('M-20,712H1020V800H-20z', '#A8684C', { inside: line('M-20,742H1020', '#8A5444', 6) }),
  rod('M-20,100H1020', '#D9DFEC', 14, { line: 5 }),
  Array.from({ length: 12 }, (_, i) => at(hanger, 214 + i * 52, 122, { turn: (i % 3) * 5 - 5, scale: 0.8 })),
);
const pegs = stack(
  cel(roundRect(-16, -48, 11, 24, 3), C.red, { line: 4 }),
  cel(roundRect(18, -36, 11, 24, 3), C.red, { line: 4 }),
);
const radio = prop('radio', 84);
const dumplings = stack(
  cel(ellipse(0, 14, 92, 24), '#FFFFFF', { shade: '#D9D3EC' }),
  [-50, -17, 17, 50].map((x) => prop('dumpling', 50, { x, y: 0 })),
  [-32, 0, 32].map((x) => prop('dumpling', 50, { x, y: -24 })),
  [-15, 15].map((x) => prop('dumpling', 50, { x, y: -46 })),
  at(steam, -20, -50),
  at(steam, 24, -54),
);

export default pictures('f21886', {
  bg: ownScene(
    fill(path`M0,0H1000V500H0z`, '#D5EEDF'),
    fill([0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => path`M${i * 120},0h56v500h-56z`).join(''), '#C6E5D3'),
    line('M0,500H1000', '#FFFFFF', 16),
    fill(path`M0,508H1000V780H0z`, '#E9B98C'),
    line(
      'M0,560H1000M0,632H1000M330,508L250,780M500,508V780M670,508L750,780M170,508L30,780M830,508L970,780',
      '#D9A070',
      5,
    ),
    at(shelf([], { width: 190 }), 690, 392),
    at(nail, 296, 204),
  ),
  wardrobe,
  /** We sit in here: dark walls, and two doors that she has just opened. */
  doors: stack(
    [false, true].map((flip) =>
      at(
        stack(
          fill('M-20,-60H236V800H-20z', '#5E3430'),
          line('M214,-60V790', '#4A2826', 5),
          cel('M236,40L296,96V664L236,730z', '#C98258', {
            inside: line('M250,110L282,134V370L250,380zM250,430L282,424V620L250,660z', '#A8684C', 6),
          }),
          cel(ellipse(284, 400, 7, 10), C.yellow, { line: 4 }),
        ),
        flip ? 1000 : 0,
        0,
        { flip },
      ),
    ),
  ),
  window: stack(
    cel(roundRect(-88, -104, 176, 200, 8), '#FFFFFF'),
    cel(roundRect(-74, -90, 148, 172, 4), '#8FD8F2', { line: 4 }),
  ),
  /** She passes the window, and only her hair is as high as the sill. */
  curls: at(head({ ...LOOKS.landlady, mood: 'smug' }), 0, 0, { scale: 0.72 }),
  sill: stack(
    cel(roundRect(-104, 0, 208, 110, 4), '#D5EEDF', { line: 0 }),
    cel(roundRect(-104, -8, 208, 22, 6), '#FFFFFF'),
  ),
  crack: line('M-6,-60l14,28l-20,20l22,26l-14,20l12,30', '#7FA593', 7),
  bill: note(['房租单', '欠3月'], { width: 92, height: 86, turn: -4 }),
  xuKe: live('xuKe', { mood: 'scared', look: 1, armsDo: [{ to: [-26, 180] }, { to: [26, 180] }] }),
  man1: man(false),
  man2: man(true),
  table1: table(cloth),
  table2: table(prop('ring', 56, { y: 14 }), fallenCloth),
  phone: stack(
    cel(roundRect(-170, -300, 340, 600, 44), '#4A3A5C'),
    fill(roundRect(-146, -262, 292, 520, 20), '#FFF6E3'),
    at(words('余额', 52, { colour: '#3D2436' }), 0, -90),
    at(words('0.60', 92, { colour: '#E0445A' }), 0, 10),
    at(words('元', 44, { colour: '#3D2436' }), 0, 90),
  ),
  1: prop('money-pouch', 84),
  2: prop('mobile-phone', 56, { turn: 60 }),
  3: prop('ring', 60),
  4: stack(steam, prop('trophy', 66)),
  5: prop('guitar', 210, { turn: -36 }),
  6: prop('gem-stone', 50),
  '7a': box(0),
  '7b': box(1),
  '7c': box(2),
  7: prop('wrapped-gift', 80),
  8: stack(prop('socks', 80), pegs),
  '8b': stack(prop('socks', 80), pegs, prop('flying-money', 56, { y: -26 })),
  9: prop('watch', 70),
  10: oldTelevision({ width: 130, showing: prop('snowflake', 44) }),
  11: painting,
  12: radio,
  gagged: stack(radio, prop('socks', 46, { x: -14, y: 16, turn: 30 })),
  notes: prop('musical-notes', 56),
  line: stack(line('M0,0Q150,26 300,0', INK, 6)),
  plant: prop('potted-plant', 130, { shadow: true }),
  seat: carton({ width: 230, height: 86 }),
  nuoLast: live('chengNuo', { mood: 'happy', look: -1, pose: 'sit', armsDo: [{ to: [-40, 150] }, { to: [40, 150] }] }),
  keLast: live('xuKe', { mood: 'shy', look: -1, pose: 'sit', armsDo: [{ to: [-40, 150] }, { to: [40, 150] }] }),
  fang: live('landlady', {
    mood: 'cry',
    look: 1,
    armsDo: [{ to: [-40, 165] }, { to: [60, 165] }],
    holds: [undefined, at(dumplings, -40, -22)],
  }),
  banner: poster(
    '#6E4036',
    'plain',
    [at(person({ ...LOOKS.landlady, mood: 'doubt' }), 0, 0, { scale: 0.8 }), 151, 300],
    [at(side, 0, 0, { scale: 0.45 }), -26, -4],
    [at(side, 0, 0, { scale: 0.45, flip: true }), 328, -4],
    [prop('guitar', 150, { turn: -36 }), 64, 90],
    [prop('radio', 80), 62, 164],
    [prop('trophy', 76), 246, 62],
    [oldTelevision({ width: 104, showing: prop('snowflake', 34) }), 244, 160],
  ),
});
