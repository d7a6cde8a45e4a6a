/** Backstage, five minutes before the gong: one paints, one holds his breath. */
import {
  at,
  C,
  card,
  cel,
  centred,
  creature,
  ellipse,
  fill,
  headOf,
  LOOKS,
  line,
  live,
  person,
  phone,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  scene,
  stack,
  toilet,
  words,
} from '../../../../kit/index.ts';

const smell = line('M-30,-10q-14,-16 0,-32t0,-32M0,-6q-14,-16 0,-32t0,-32M30,-10q-14,-16 0,-32t0,-32', '#9BC46A', 9);
const buzz = line('M-60,-20l-16,-12M-64,6h-20M60,-20l16,-12M64,6h20', '#FFE08A', 8);
const mirrorFace = stack(
  cel(roundRect(-130, -150, 260, 300, 20), '#FFD27A'),
  fill(roundRect(-112, -132, 224, 264, 12), '#D6EEF7'),
  at(centred(headOf({ ...LOOKS.heManyi, wears: ['operaLady'], mood: 'calm' })), 0, 20, { scale: 1.2 }),
  Array.from({ length: 5 }, (_, i) => cel(ellipse(-104 + i * 52, -142, 14), '#FFF3B0', { line: 3.5 })),
);
const table = stack(
  cel(roundRect(-230, -14, 460, 28, 8), '#B9784A'),
  cel(roundRect(-220, 14, 150, 130, 6), '#C98A5A'),
  cel(roundRect(150, 14, 24, 130, 4), '#8A5230'),
);
const box = (open: boolean) =>
  stack(
    cel(roundRect(-62, -26, 124, open ? 96 : 52, 6), '#DDA066'),
    open && fill(roundRect(-50, -18, 100, 34, 4), '#4A2A30'),
    cel(roundRect(-14, open ? 40 : -4, 28, 10, 5), C.yellow, { line: 3 }),
  );
const scent = stack(
  line('M-12,-40L-20,-92M0,-40V-100M12,-40L22,-90', '#B9784A', 6),
  cel('M-22,-40H22L34,36Q0,50 -34,36z', '#F2C6E0'),
);
const teaser = stack(
  line('M-60,40L20,-30', '#3D2436', 9),
  line('M-60,40L20,-30', '#5CC94C', 4),
  prop('feather', 62, { x: 40, y: -44 }),
);
const shutter = stack(
  cel(roundRect(-78, -190, 156, 380, 8), '#5FA8C9', { inside: line('M-60,-170H60V170H-60z', '#3F7A9A', 5) }),
  at(words('厕', 58, { colour: '#FFFFFF', line: 5 }), 0, -60),
);

export default pictures('f24287', {
  bg: scene(place('stage.backstage', { size: 'full', things: 'none', without: ['mirror'] })),
  mirrorFace,
  slip: line('M-56,-30L-20,-58L-6,-20L34,-52L24,0L66,-14L44,40', C.red, 11),
  he: live('heManyi', {
    back: true,
    outfit: 'opera',
    armsDo: [undefined, 'cheer'],
    holds: [undefined, prop('paintbrush', 60, { y: -20 })],
  }),
  nuo: repaired(
    'chengNuo',
    { mood: 'scared', pose: 'sit' },
    { head: [{ face: { eyes: 'wide', mouth: 'wavy', signs: ['sweat'] } }] },
  ),
  tiger: stack(
    person({ ...LOOKS.chengNuo, mood: 'shock' }),
    at(
      stack(
        line('M-52,10H-84M-52,22L-82,30M52,10H84M52,22L82,30', '#3D2436', 6),
        line('M-14,-56V-30M0,-62V-30M14,-56V-30M-24,-42H24', '#3D2436', 8),
        cel('M-12,8H12L0,22z', '#FF86AE', { line: 4 }),
      ),
      0,
      -316,
    ),
  ),
  smell,
  buzz,
  table,
  drawer: box(false),
  drawer2: box(true),
  scent,
  phone: phone(prop('telephone-receiver', 38, { line: 3 }), { height: 96 }),
  handset: phone(['赢'], { height: 88 }),
  teaser,
  cat: creature('经理', prop('cat', 104)),
  hic: at(words('嗝', 50, { colour: '#FFFFFF', line: 6 }), 0, 0, { turn: 10 }),
  growl: stack(cel(ellipse(0, 0, 74, 46), '#FFFFFF', { line: 5 }), at(words('咕噜', 40, { colour: '#E0445A' }), 0, 0)),
  water: prop('glass-of-water', 74),
  stallIn: stack(cel(roundRect(-86, -198, 172, 396, 10), '#3D5A78'), at(toilet({ width: 100 }), 0, 170)),
  shutter,
  banner: card.halves(
    ['#8E2F4A', [centred(headOf({ ...LOOKS.heManyi, wears: ['operaLady'] })), 74, 100, { scale: 0.96 }]],
    ['#F2A65A', [centred(headOf({ ...LOOKS.chengNuo, skin: '#FF9077', mood: 'scared' })), 232, 100, { scale: 0.96 }]],
    14,
  ),
});
