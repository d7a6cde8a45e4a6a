import {
  at,
  C,
  cel,
  fill,
  groundShadow,
  head,
  LOOKS,
  line,
  live,
  onFeet,
  path,
  prop,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';
import { cabinet, oldTelevision, place, put, rug, scene, shelf, sofa } from '../../../../kit/places/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

const steam = line('M-8,-34q-8,-9 0,-18M8,-34q-8,-9 0,-18', '#FFFFFF', 5, { opacity: 0.85 });
/** A coffee table under a long cloth; when that lies on the floor, one sees what it hid. */
const table = (...over: Parameters<typeof stack>) =>
  stack(
    at(groundShadow(200, 22), 0, 58),
    cel(path`M-84,-30v88M84,-30v88`, '#B8703A', { line: 9 }),
    cel(roundRect(-104, -48, 208, 20, 8), '#C98A4E'),
    ...over,
  );
const cloth = cel(
  path`M-92,-44H92V30q-15,14 -31,0q-15,14 -30,0q-16,14 -31,0q-15,14 -31,0q-15,14 -30,0q-16,14 -31,0z`,
  C.pink,
  {
    inside: line('M-92,-20H92', '#FFFFFF', 5, { opacity: 0.6 }),
  },
);
const fallenCloth = cel(path`M-102,60q-6,-20 20,-22q22,-16 46,-4q30,-12 58,2q32,-10 56,4q28,2 22,20z`, C.pink, {
  inside: line('M-78,50q34,-12 66,-2q40,-10 84,2', '#FFFFFF', 5, { opacity: 0.6 }),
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
    holds: [undefined, shows ? prop('watch', 46) : undefined],
  });

const room = () => place('livingRoom', { things: 'none', accent: '#8FB6F2' });

export default pictures('f21886', {
  bg: scene(
    room(),
    put(sofa({ width: 380, colour: '#4FB6C9', cushions: [C.yellow] }), 250, 570),
    put(shelf([onFeet(prop('teddy-bear', 56))], { width: 250 }), 790, 266),
    put(cabinet({ width: 200, height: 130, rows: 2, columns: 2 }), 800, 560),
    put(oldTelevision({ width: 130, showing: prop('snowflake', 44) }), 800, 430),
    put(rug({ width: 600, height: 118, colour: '#B39DF0' }), 500, 690),
    put(prop('potted-plant', 130, { shadow: true }), 70, 590),
    put(prop('running-shoe', 56, { shadow: true }), 170, 680),
    put(prop('soccer-ball', 58, { shadow: true }), 905, 690),
    put(line('M486,278H640', '#7A5468', 5), 0, 0),
  ),
  xuKe: live('xuKe', { mood: 'scared', pose: 'cover', look: 1 }),
  man1: man(false),
  man2: man(true),
  table1: table(cloth),
  table2: table(prop('ring', 48, { y: 4 }), fallenCloth),
  phone: stack(
    cel(roundRect(-170, -300, 340, 600, 44), '#4A3A5C'),
    fill(roundRect(-146, -262, 292, 520, 20), '#FFF6E3'),
    at(words('余额', 52, { colour: '#3D2436' }), 0, -90),
    at(words('0.60', 92, { colour: '#E0445A' }), 0, 10),
    at(words('元', 44, { colour: '#3D2436' }), 0, 90),
  ),
  1: prop('money-pouch', 84),
  2: prop('mobile-phone', 46, { turn: 60 }),
  3: prop('ring', 60),
  4: stack(steam, prop('trophy', 58)),
  5: prop('guitar', 190, { turn: 12 }),
  6: prop('gem-stone', 46),
  '7a': box(0),
  '7b': box(1),
  '7c': box(2),
  7: prop('wrapped-gift', 80),
  8: prop('socks', 76),
  '8b': stack(prop('socks', 76), prop('flying-money', 50, { y: -26 })),
  9: prop('watch', 70),
  10: oldTelevision({ width: 90, showing: prop('snowflake', 30) }),
  11: stack(
    cel(roundRect(-56, -50, 112, 100, 10), '#FFD27A'),
    fill(roundRect(-44, -38, 88, 76, 4), '#FFF6E3'),
    prop('cat-face', 52, { y: -6 }),
    at(words('100万', 18, { colour: '#E0445A' }), 0, 32),
  ),
  12: prop('radio', 84),
  notes: prop('musical-notes', 56),
  fang: live('landlady', { mood: 'doubt', pose: 'hips', look: -1 }),
  banner: card.through(
    '#7A4A38',
    'spyhole',
    ['#CFEAF2', [head({ ...LOOKS.landlady, mood: 'smug' }), 151, 104], [prop('abacus', 104), 151, 152]],
    C.yellow,
    [stack(line('M0,0v-20M0,44v22', '#3D2436', 8), prop('locked', 56)), 268, 96],
  ),
});
