/** A boy's room at seven on a school day: one bed, one act, one jury. */
import {
  at,
  C,
  card,
  cat,
  cel,
  centred,
  certificate,
  ellipse,
  fill,
  groundShadow,
  headOf,
  LOOKS,
  line,
  live,
  note,
  phone,
  pictures,
  pillow,
  place,
  prop,
  puddle,
  quilt,
  repaired,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const bedFrame = stack(
  groundShadow(560, 34),
  cel(roundRect(-270, -40, 26, 110, 6), '#A8673A'),
  cel(roundRect(244, -40, 26, 110, 6), '#A8673A'),
  cel(roundRect(-282, -170, 40, 200, 10), '#C98A4E'),
  cel(roundRect(-256, -46, 516, 64, 10), '#E8B87A'),
  cel(roundRect(-244, -86, 500, 50, 18), '#FFFFFF'),
  at(pillow(150), -168, -104, { turn: -4 }),
);
const blanket = cel('M-90,-40Q-70,-110 0,-112H200Q262,-104 258,-30V14H-90z', '#6FB9F2', {
  inside: fill([-40, 40, 120, 200].flatMap((x, i) => ellipse(x, -60 + (i % 2) * 40, 9)).join(''), '#FFFFFF'),
});
const sleeper = (awake: boolean) =>
  at(centred(headOf({ ...LOOKS.chengGuo, mood: awake ? 'shock' : 'sleep' })), 0, 0, {
    turn: awake ? 0 : -72,
    scale: 1.05,
  });
const dino = stack(
  cel(roundRect(-52, -26, 104, 54, 16), '#3D3550'),
  cel(roundRect(-40, -16, 80, 32, 10), '#7FD08A', { line: 4 }),
  prop('sauropod', 40, { line: 3 }),
);
const box = stack(
  cel(roundRect(-44, -56, 88, 112, 10), '#3D3550'),
  cel(ellipse(0, -22, 20), '#9AA1B8', { line: 4 }),
  cel(ellipse(0, 24, 27), '#9AA1B8', { line: 4 }),
);
const wetSpot = stack(prop('sweat-droplets', 74, { x: -20, y: -16 }), puddle(150));
const shoe = prop('running-shoe', 104);

export default pictures('f24268', {
  bg: scene(place('bedroom.child', { size: 'full', time: 'dawn', things: 'none' })),
  bed: bedFrame,
  blanket,
  asleep: sleeper(false),
  awake: sleeper(true),
  mum: repaired(
    'yanLi',
    { mood: 'smug' },
    {},
    {
      phone: ['rightHand', false, phone(['起床'], { height: 84 })],
      broom: ['leftHand', false, prop('broom', 170, { y: -20, turn: 14 })],
    },
  ),
  teacher: live('teacher', { mood: 'doubt', pose: 'hold', holds: [note([], { width: 54, height: 66 }), undefined] }),
  cat: cat('curl'),
  wardrobe: stack(
    cel(roundRect(-92, -190, 184, 380, 10), '#8FA6D8', { inside: line('M-74,-170H74V170H-74z', '#6F86B8', 5) }),
    cel(ellipse(66, 0, 9), C.yellow, { line: 3.5 }),
  ),
  inside: stack(cel(roundRect(-92, -190, 184, 380, 10), '#4A3A5E'), line('M-90,10H90', '#8FA6D8', 12)),
  quilt: quilt(130, { colour: '#F2A24F' }),
  onQuilt: quilt(330, { colour: '#F2A24F' }),
  box,
  phone: phone(['录音'], { height: 108 }),
  balloon: prop('balloon', 100),
  full: stack(prop('balloon', 104, { turn: 180 }), prop('droplet', 40)),
  tub: stack(prop('bucket', 118), fill(ellipse(0, -30, 34, 9), '#4FB3F0')),
  wetSpot,
  dino,
  shoe,
  sock: prop('socks', 84),
  screw: stack(cel(ellipse(0, 0, 22), '#C9CEDF'), line('M-12,-6L12,6M-6,12L6,-12', '#5A6078', 6)),
  broom: prop('broom', 170),
  ball: prop('basketball', 92),
  cock: prop('rooster', 150),
  award: certificate('睡神', { width: 190, height: 130, turn: -6 }),
  banner: card.plain(
    card.ground('rays', '#FFCB3D'),
    [sleeper(false), 110, 96, { scale: 0.95 }],
    [prop('trophy', 96), 232, 96],
    [at(words('Z', 44, { colour: '#FFFFFF', line: 5 }), 0, 0), 190, 36],
  ),
});
