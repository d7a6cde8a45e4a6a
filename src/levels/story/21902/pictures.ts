/** A beauty shop's trial corner, as cold as a fridge: three backs bent over a case, three tomatoes in the mirror. */
import {
  airConditioner,
  at,
  awaited,
  bulbMirror,
  bust,
  C,
  cel,
  clock,
  ellipse,
  fill,
  head,
  INK,
  LOOKS,
  line,
  live,
  note,
  ownScene,
  type PersonOptions,
  path,
  photo,
  pictures,
  polygon,
  poster,
  prop,
  repaired,
  roundRect,
  rug,
  shelf,
  silhouette,
  small,
  stack,
  words,
} from '../../../../kit/index.ts';

const TOMATO = '#FF7058';
const LADIES = { left: LOOKS.landlady, middle: LOOKS.heManyi, right: LOOKS.teacher } as const;

const wall = stack(
  fill(path`M0,0H1000V780H0z`, '#FFE3EC'),
  [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12].map((i) => fill(path`M${i * 80},0h40V560h-40z`, '#FFD3E0')),
  fill(path`M0,560H1000V780H0z`, '#E9BFCF'),
  line(
    'M0,640H1000M0,730H1000M120,560L60,780M320,560L290,780M500,560V780M680,560L710,780M880,560L940,780',
    '#D3A2B6',
    4,
  ),
);
const mirror = bulbMirror({
  width: 510,
  height: 370,
  reflected: stack(fill(polygon([-70, 190], [70, 190], [300, -190], [-300, -190]), '#FF9DBB', { opacity: 0.75 })),
});
const counter = stack(
  cel(roundRect(150, 500, 700, 130, 10), '#FFFFFF', {
    shade: '#EBD5E2',
    inside: line('M330,500V640M670,500V640', '#E3BFD0', 5),
  }),
  cel(roundRect(130, 474, 740, 34, 12), '#FF9DBB'),
);
const shelves = stack(at(shelf([], { width: 110 }), 812, 236));

/** The lid of the case, and what is on its screen. */
const lid = (w: number, h: number, screen: Parameters<typeof stack>[0]) =>
  stack(
    cel(roundRect(-w / 2, -h, w, h, 26), '#E8557F'),
    cel(roundRect(-w / 2 + 18, -h + 66, w - 36, h - 86, 14), '#CFF1FB', { shade: '#A9DDEE' }),
    screen,
  );
const chest = stack(lid(330, 152, false), cel(roundRect(-176, -22, 352, 34, 12), '#C93D68'));

const lampshade = cel('M-44,-74H44L82,26Q0,40 -82,26z', C.yellow, {
  inside: line('M-22,-74L-42,32M22,-74L42,32M0,-74V36', '#E0A22E', 4),
});
const SHADES: readonly PersonOptions['wears'][] = [
  ['sunglasses'],
  ['moustache'],
  ['sunglasses', 'moustache'],
  ['glasses', 'moustache'],
];
/** Every one of them was the first time. */
const portraits = Array.from({ length: 41 }, (_, i) => {
  const [row, column] = i < 9 ? [0, i] : [1 + Math.floor((i - 9) / 8), (i - 9) % 8];
  const who = Object.values(LADIES)[(i * 2 + row) % 3] ?? LADIES.left;
  const face = head({ ...who, mood: i % 5 ? 'smug' : 'shy', wears: SHADES[(i + row) % 4] });
  return at(
    stack(small(face, 0.27), i % 7 === 3 && at(small(lampshade, 0.27), 0, -14)),
    (column - (row ? 3.5 : 4)) * (row ? 52 : 49),
    -258 + row * 51,
  );
});
const sign = at(words('第一次免费', 42, { colour: '#FFF6E3' }), 0, -332);
const awake = stack(lid(500, 370, portraits), sign);
const dozing = stack(
  lid(500, 370, false),
  sign,
  line('M-90,-180q26,22 52,0M38,-180q26,22 52,0', INK, 10),
  line('M-26,-130q26,20 52,0', '#E8557F', 9),
);
/** An arm of the machine from the corner of its lid, and the soft pad at its end. */
const massager = (d: string, x: number, y: number, turn: number) =>
  stack(
    line(d, INK, 42),
    line(d, '#FFFFFF', 31),
    line(d, '#C9BDE3', 31, { dash: '5 15' }),
    at(cel(ellipse(0, 0, 30, 44), '#FF8FB0', { inside: line('M-8,-22Q-18,0 -8,22', '#FFC3D4', 7) }), x, y, { turn }),
  );
const grabbing = [
  massager('M-176,-16C-236,40 -206,104 -120,86', -88, 78, 0),
  massager('M176,-16C236,40 206,104 120,86', 88, 78, 0),
];
const waiting = [
  massager('M-226,-40C-310,-30 -330,-130 -290,-190', -290, -214, 20),
  massager('M226,-40C310,-30 330,-130 290,-190', 290, -214, -20),
];

const plate = stack(
  cel(ellipse(0, 12, 58, 17), '#FFFFFF'),
  [-26, 0, 26].map((x) => cel(ellipse(x, 3, 18, 12), '#CDEFA0', { line: 4 })),
);
const disc = stack(
  cel(ellipse(0, 0, 40), '#DDE6F7'),
  fill(ellipse(0, 0, 30), '#BFD0F2'),
  cel(ellipse(0, 0, 11), '#FFFFFF', { line: 4 }),
  at(prop('sunglasses', 44), 26, 26),
);
const nephew = (turn: number) =>
  photo(bust({ hair: 'fringe', mood: 'smug', outfit: 'suit' }, 30), { width: 96, height: 112, turn });
const handsome = stack(nephew(-5), at(nephew(6), 40, 84));
const cool = stack(
  airConditioner(),
  at(words('16°', 38, { colour: '#3F9BE0' }), 10, 2),
  [-78, -52, -20, 70].map((x, i) => cel(path`M${x - 9},34h18l-9,${26 + (i % 3) * 12}z`, '#D9F5FF', { line: 4 })),
);
const reflected = (look: PersonOptions, more: PersonOptions) => head({ ...look, skin: TOMATO, ...more });

/** Whose face it is shows when she has come; how red it is, at once. */
const blush = (look: PersonOptions) =>
  stack(
    silhouette(head(look), '#9A5F93'),
    fill(ellipse(0, 8, 44, 40), TOMATO),
    line('M-26,4q9,-10 18,0M8,4q9,-10 18,0M-14,20q14,12 28,0', '#8E2F3C', 5),
  );

export default pictures('f21902', {
  bgwatch: ownScene(wall, at(mirror, 500, 280), shelves, counter),
  bgalone: ownScene(wall, fill(path`M0,0H1000V780H0z`, '#FF8FB0', { opacity: 0.12 }), counter),
  ...awaited('left', '方冬梅', { ...LADIES.left, back: true, pose: 'hips', leans: 5 }),
  ...awaited('middle', '何曼仪', { ...LADIES.middle, back: true, pose: 'cheeks' }),
  ...awaited('right', '宋芬', { ...LADIES.right, back: true, pose: 'hips', leans: -5 }),
  chest,
  leftBlush: blush(LADIES.left),
  middleBlush: blush(LADIES.middle),
  rightBlush: blush(LADIES.right),
  leftFace: reflected(LADIES.left, { mood: 'shy', look: 1 }),
  middleFace: reflected(LADIES.middle, { mood: 'love' }),
  rightFace: reflected(LADIES.right, { mood: 'shock', look: -1 }),
  drawer2: stack(
    cel(roundRect(-66, -34, 132, 68, 8), '#FFD3E0'),
    cel(roundRect(-20, -8, 40, 15, 6), C.yellow, { line: 4 }),
  ),
  rug: rug({ width: 230, height: 64, colour: '#9B78F0' }),
  clock: clock({ size: 96, hour: 9 }),
  exam: note(['数学', '59分'], { width: 84, height: 96, turn: 8 }),
  camera: prop('camera', 88),
  thermometer: prop('thermometer', 76, { turn: 30 }),
  lipstick: prop('lipstick', 60),
  dozing: stack(waiting, dozing),
  awake,
  pads: stack(grabbing),
  model: live('heManyi', { mood: 'happy', pose: 'hips' }),
  caught: live('heManyi', { mood: 'shock', pose: 'shrug' }),
  back1: live('landlady', { mood: 'shock', look: 1, wears: ['sunglasses', 'moustache'] }),
  back2: repaired('teacher', { mood: 'shock', look: -1, wears: ['glasses'] }, {}, { shade: ['hair', lampshade] }),
  17: cool,
  18: disc,
  20: handsome,
  21: at(reflected(LADIES.middle, { mood: 'love' }), 0, 0, { scale: 0.52 }),
  23: plate,
  banner: poster(
    '#FFB3C7',
    'rays',
    ...(['left', 'middle', 'right'] as const).map(
      (who, i) =>
        [
          at(reflected(LADIES[who], { mood: (['shy', 'love', 'shock'] as const)[i] ?? 'shy', look: 1 - i }), 0, 0, {
            scale: 1.02,
          }),
          54 + i * 98,
          92 + (i % 2) * 14,
        ] as const,
    ),
  ),
});
