/** A grassy slope outside the town in the night of the shooting stars; one of them listens. */
import {
  at,
  bust,
  C,
  card,
  cast,
  cel,
  centred,
  creature,
  crowd,
  type Drawing,
  ellipse,
  fill,
  headOf,
  LOOKS,
  line,
  monument,
  note,
  onSurface,
  type PersonOptions,
  person,
  pictures,
  place,
  polygon,
  prop,
  repaired,
  scene,
  stack,
  stillCat,
  words,
} from '../../../../kit/index.ts';

const pots = stack(
  prop('shallow-pan-of-food', 84, { x: -96, y: -250 }),
  prop('spoon', 74, { x: 92, y: -270, turn: 30 }),
  prop('fork-and-knife', 70, { x: 100, y: -150 }),
  prop('key', 50, { x: -90, y: -150 }),
  prop('pot-of-food', 92, { x: 0, y: -190 }),
  prop('bicycle', 130, { x: -10, y: -70 }),
  prop('scissors', 60, { x: -70, y: -320 }),
  prop('hammer', 60, { x: 76, y: -360 }),
);
const star = stack(line('M24,-14L150,-92M34,2L132,-44M10,-34L104,-104', '#FFF3B0', 9), at(prop('star', 92), 0, 0));
const ring = stack(
  [
    prop('bicycle', 120),
    prop('spoon', 84),
    prop('shallow-pan-of-food', 100),
    prop('hammer', 84),
    prop('pot-of-food', 100),
    prop('scissors', 76),
    prop('key', 64),
    prop('fork-and-knife', 84),
  ]
    .map((iron, _i) => at(iron, 0, -216, { turn: 0 }))
    .map((iron, i) => at(iron, 0, 0, { turn: i * 45 })),
);
const POWDER = [C.red, C.yellow, C.green, C.blue, C.purple, C.pink];
const dust = stack(
  POWDER.map((colour, i) => {
    const [x, y] = [Math.cos((i * Math.PI) / 3) * 150, Math.sin((i * Math.PI) / 3) * 150];
    return cel(ellipse(x, y, 92, 74) + ellipse(x + 60, y + 26, 56, 46) + ellipse(x - 62, y + 20, 58, 48), colour, {
      line: 0,
    });
  }),
);
const dyed = onSurface(
  cast('ghost', { mood: 'happy', pose: 'hips' }),
  stack(
    POWDER.flatMap((colour, i) => [
      fill(ellipse(i % 2 ? 44 : -44, -216 + i * 42, 74, 38), colour, { opacity: 0.85 }),
      fill(ellipse(i % 2 ? -86 : 86, -330 + i * 34, 26, 24), colour, { opacity: 0.85 }),
    ]),
  ),
);
const burst = prop('collision', 200);
const timer = stack(prop('bomb', 96), prop('alarm-clock', 54, { x: 26, y: 22 }));
const cameras = stack(
  [-230, -110, 110, 230].map((x, i) =>
    stack(at(bust(crowd(4, 12)[i] ?? {}, 60), x, 60, { scale: 0.62 }), prop('camera-with-flash', 66, { x, y: -14 })),
  ),
);

const far = (who: keyof typeof LOOKS, mood: PersonOptions['mood'], ...gift: Drawing[]) =>
  at(stack(person({ ...LOOKS[who], mood }), gift), 0, 0, { scale: 0.42 });
const cover = stack(
  cel(polygon([-96, 8], [96, 8], [120, 44], [-120, 44]), '#FFCB3D'),
  at(words('封面', 34, { colour: '#E0304A' }), 0, 26),
);

export default pictures('f23440', {
  bg: scene(place('hill', { size: 'full', time: 'night', without: ['tree'] })),
  star,
  had1: far('boss', 'shock', at(pots, 0, 12)),
  had2: far('jiaHao', 'shock', prop('telephone', 210, { y: -150 })),
  had3: far('duanAn', 'shock', prop('glasses', 122, { y: -290 })),
  had4: far('heManyi', 'doubt', cover),
  wait2: far('jiaHao', 'smug'),
  wait3: far('duanAn', 'doubt'),
  wait4: far('heManyi', 'smug'),
  wait5: far('ghost', 'shy'),
  hao: repaired('boss', { mood: 'smug', pose: 'hips' }, { head: ['love', 'shock'] }),
  jia: repaired(
    'jiaHao',
    { mood: 'smug' },
    { head: ['love', 'shock'] },
    { phone: ['belly', false, prop('telephone', 230)] },
  ),
  duan: repaired(
    'duanAn',
    { mood: 'doubt' },
    { head: ['love', 'shock'] },
    { glasses: ['eyes', false, prop('glasses', 122)] },
  ),
  he: repaired(
    'heManyi',
    { mood: 'smug', pose: 'hips' },
    { head: ['love', 'doubt'] },
    {
      book: ['feet', false, cover],
    },
  ),
  bai: repaired('ghost', { mood: 'shy' }, { head: ['shy', 'love'] }),
  dyed: creature('白帕', dyed),
  dust,
  blast: burst,
  plinth: monument(undefined, { width: 210, height: 110, text: '白帕' }),
  ring,
  bigPhone: prop('telephone', 276),
  list: note(['案情', '葱两根', '姜一块', '排骨三斤'], { width: 190, height: 230 }),
  flashes: stack(
    [
      [-230, -120, 90],
      [210, -60, 110],
      [-190, 150, 70],
      [240, 170, 80],
    ].map(([x = 0, y = 0, size = 0]) => prop('sparkles', size, { x, y })),
  ),
  satellite: prop('satellite', 120),
  cat: stillCat('curl'),
  magnet: prop('magnet', 92),
  telephone: prop('telephone', 92),
  glasses: prop('glasses', 96),
  magazine: stack(note(['封面'], { width: 84, height: 104, colour: '#FFCB3D' })),
  bomb: prop('bomb', 88),
  alarm: prop('alarm-clock', 88),
  timer,
  cameras,
  banner: card.plain(
    card.ground('night', '#2F3A8E'),
    [centred(headOf({ ...LOOKS.boss, mood: 'shock' })), 151, 100],
    [prop('pot-of-food', 70), 60, 70, { turn: -20 }],
    [prop('spoon', 70), 246, 64, { turn: 30 }],
    [prop('shallow-pan-of-food', 76), 238, 136],
    [prop('key', 46), 76, 140],
    [prop('comet', 66), 270, 26],
  ),
});
