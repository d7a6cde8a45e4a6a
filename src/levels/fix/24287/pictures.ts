/** The make-up mirror looks back: one paints, one holds his breath, and her other hand is not idle. */
import {
  at,
  C,
  card,
  cel,
  centred,
  clothes,
  creature,
  ellipse,
  fill,
  gradient,
  headOf,
  LOOKS,
  line,
  ownScreen,
  path,
  phone,
  pictures,
  plaque,
  prop,
  repaired,
  rod,
  roundRect,
  stack,
  toilet,
  words,
} from '../../../../kit/index.ts';

const smell = line('M-40,10q-16,-18 0,-36t0,-36M0,14q-16,-18 0,-36t0,-36M40,10q-16,-18 0,-36t0,-36', '#7FA84C', 10);
const buzz = line('M-64,-18l-18,-12M-68,8h-22M64,-18l18,-12M68,8h22', C.red, 8);
const scent = stack(
  line('M-12,-40L-20,-92M0,-40V-100M12,-40L22,-90', '#B9784A', 6),
  cel('M-22,-40H22L34,36Q0,50 -34,36z', '#F2C6E0'),
);
const teaser = stack(rod('M-70,34L26,-20', '#5CC94C', 8), prop('feather', 74, { x: 48, y: -34 }));
const brush = (colour: string) =>
  stack(
    cel(roundRect(-5, -22, 10, 60, 5), '#C98A5A', { line: 3.5 }),
    cel('M-9,-22Q-8,-44 0,-56Q8,-44 9,-22z', colour, { line: 3.5 }),
  );
/** Behind her hang the parts of tonight; one hook is empty. */
const rail = stack(
  [-300, -190, -80].map((x, i) =>
    at(clothes({ outfit: 'opera', colour: ['#4FA8C9', '#7E6BD0', '#E0A23C'][i] ?? C.red }, 'hanger'), x, 10, {
      scale: 1.1,
    }),
  ),
  rod('M-400,30H150', '#B9784A', 12),
);
const bulbs = (count: number, length: number) =>
  stack(
    cel(roundRect(-17, -length / 2, 34, length, 10), '#FFC75A'),
    Array.from({ length: count }, (_, i) => {
      const y = ((i + 0.5) / count - 0.5) * length;
      return stack(
        fill(ellipse(0, y, 34), '#FFF3B0', { opacity: 0.35 }),
        cel(ellipse(0, y, 15), '#FFFBE0', { line: 4 }),
      );
    }),
  );
const chest = stack(
  cel(roundRect(-170, -190, 340, 190, 12), '#A8553F', {
    inside: line('M-170,-150H170M-120,-190V0M-20,-190V0', '#7E3A30', 7),
  }),
  [-1, 1].map((side) => cel(roundRect(side * 156 - 14, -190, 28, 34, 6), C.yellow, { line: 4 })),
);
const box = (open: boolean) =>
  stack(
    open && cel(roundRect(-68, -44, 136, 76, 6), '#4A2A30'),
    cel(roundRect(-68, open ? 6 : -40, 136, 72, 6), '#D98A5A'),
    cel(roundRect(-20, open ? 34 : -12, 40, 14, 7), C.yellow, { line: 3.5 }),
  );
const shutter = stack(
  cel(roundRect(-78, -190, 156, 380, 8), '#5FA8C9', { inside: line('M-60,-170H60V170H-60z', '#3F7A9A', 5) }),
  at(words('厕', 58, { colour: '#FFFFFF', line: 5 }), 0, -118),
);

/** What he is being painted, stroke by stroke. */
const STRIPES = {
  left: line('M-60,-2l20,4M-60,16l17,1M-56,34l16,-5', '#4A2A30', 7),
  right: line('M60,-2l-20,4M60,16l-17,1M56,34l-16,-5', '#4A2A30', 7),
  nose: stack(
    line('M-30,24l-46,-8M-30,32l-46,4M30,24l46,-8M30,32l46,4', '#4A2A30', 4),
    cel('M-11,13Q0,8 11,13Q7,26 0,27Q-7,26 -11,13z', '#FF6F92', { line: 3 }),
  ),
  king: at(words('王', 27, { colour: '#4A2A30' }), 0, -24),
};
const tigerEars = stack(
  [-1, 1].map((side) =>
    cel(ellipse(side * 48, -8, 23), '#F59A3C', { inside: fill(ellipse(side * 48, -4, 11), '#FFF3DC') }),
  ),
);
/** She begins at the forehead. */
const forehead = fill('M-70,-80H70V-18Q34,-30 0,-14Q-34,-30 -70,-18z', '#E2503F');

export default pictures('f24287', {
  bg: ownScreen(
    gradient(['#6E3550', '#A35A62']),
    Array.from({ length: 10 }, (_, i) => fill(path`M${i * 108},0h54v1200h-54z`, '#FFFFFF', { opacity: 0.05 })),
    cel('M-20,1030H1020V1760H-20z', '#7A4A44', { inside: line('M-20,1100H1020M-20,1190H1020', '#693C3A', 6) }),
    at(rail, 500, 560),
  ),
  hook: stack(rod('M0,-34V4q0,18 -16,14', '#C9CFE2', 8), at(plaque('老虎', 30, { colour: C.yellow }), 0, -50)),
  table: cel('M-420,0H420V500H-420z', '#D9955E', { inside: line('M-420,26H420', '#F0B67E', 12) }),
  frame: bulbs(9, 880),
  lintel: at(bulbs(8, 760), 0, 0, { turn: 90 }),
  chest,
  slip: line('M-76,-40L-20,-78L-6,-20L44,-72L24,10L86,-14L54,60', C.red, 15),
  he: repaired(
    'heManyi',
    { outfit: 'opera', colour: '#C8364A', mood: 'calm' },
    {
      whole: [
        {
          look: 0,
          bears: { face: forehead },
          armsDo: [{ to: [-62, 316] }, { to: [84, 268] }],
          holds: [at(brush(C.red), 0, 0, { turn: 70 }), at(brush('#4A2A30'), 0, 0, { turn: 84 })],
        },
        {
          wears: ['opera', 'operaRed', 'longBeard'],
          mood: 'smug',
          armsDo: ['hips', { to: [150, 196] }],
        },
      ],
    },
  ),
  nuo: repaired(
    'chengNuo',
    { mood: 'scared', pose: 'sit', face: { eyes: 'shut', mouth: 'wavy', signs: ['sweat'] } },
    {},
    {
      s1: ['face', false, STRIPES.left],
      s2: ['face', false, STRIPES.right],
      s3: ['face', false, STRIPES.nose],
      s4: ['face', false, STRIPES.king],
    },
  ),
  tiger: repaired(
    'chengNuo',
    { mood: 'shock', pose: 'sit', skin: '#F9A94E', armsDo: ['cheeks', 'cheeks'] },
    {},
    {
      ears: ['hair', tigerEars],
      paint: ['face', stack(Object.values(STRIPES))],
    },
  ),
  tail: stack(
    rod('M-60,40L10,-10', '#B9784A', 12),
    cel('M-6,4Q60,30 92,-30Q112,-76 96,-150Q56,-136 46,-92Q34,-40 -6,4z', '#F2A03C', {
      inside: line('M20,-34L76,14M40,-74L108,-40M52,-108L112,-92', '#5A3A3C', 13),
    }),
  ),
  smell,
  buzz,
  drawer: box(false),
  drawer2: box(true),
  scent,
  phone: phone(prop('telephone-receiver', 38, { line: 3 }), { height: 104 }),
  handset: phone(['赢'], { height: 92 }),
  teaser,
  cat: creature('经理', prop('cat', 120)),
  hic: at(words('嗝', 56, { colour: '#FFFFFF', line: 6 }), 0, 0, { turn: 10 }),
  growl: stack(cel(ellipse(0, 0, 74, 46), '#FFFFFF', { line: 5 }), words('咕噜', 40, { colour: '#E0445A' })),
  water: prop('glass-of-water', 84),
  stallIn: stack(cel(roundRect(-86, -198, 172, 396, 10), '#3D5A78'), at(toilet({ width: 100 }), 0, 170)),
  shutter,
  banner: card.halves(
    ['#8E2F4A', [centred(headOf({ ...LOOKS.heManyi, wears: ['operaLady'] })), 74, 100, { scale: 0.96 }]],
    ['#F2A65A', [centred(headOf({ ...LOOKS.chengNuo, skin: '#FF9077', mood: 'scared' })), 232, 100, { scale: 0.96 }]],
    14,
    [at(brush('#4A2A30'), 0, 0, { scale: 1.2, turn: 94 }), 136, 138],
  ),
});
