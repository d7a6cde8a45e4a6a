/** A grassy slope outside the town in the night of the shooting stars; one of them listens. */
import {
  at,
  bust,
  C,
  card,
  cel,
  centred,
  crowd,
  type Drawing,
  ellipse,
  fill,
  headOf,
  LOOKS,
  line,
  note,
  type PersonOptions,
  person,
  pictures,
  place,
  polygon,
  prop,
  repaired,
  scene,
  stack,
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
const powder = stack(
  [C.red, C.yellow, C.green, C.blue, C.purple, C.pink].map((colour, i) =>
    fill(ellipse(Math.cos(i) * 70, -190 + Math.sin(i * 1.7) * 110, 70, 54), colour, { opacity: 0.55 }),
  ),
);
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
  hao: repaired(
    'boss',
    { mood: 'smug', pose: 'hips' },
    { head: ['love', 'shock'] },
    { pots: ['feet', false, at(pots, 0, 12)] },
  ),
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
  bai: repaired('ghost', { mood: 'shy' }, { head: ['shy', 'love'] }, { powder: ['feet', false, powder] }),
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
