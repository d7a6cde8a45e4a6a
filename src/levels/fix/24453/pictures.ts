/** A yard of used cars at half past five: one car, four doors, four colours, and for once his own. */
import {
  at,
  card,
  cel,
  clock,
  ellipse,
  fill,
  hand,
  LOOKS,
  line,
  path,
  pictures,
  place,
  priceTag,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  stack,
  theirs,
  words,
} from '../../../../kit/index.ts';

const wheel = (x: number) => [
  at(cel(ellipse(0, 0, 50), '#4A4262'), x, 78),
  at(cel(ellipse(0, 0, 24), '#C9CEDF', { line: 4 }), x, 78),
];
const car = stack(
  cel('M-300,70Q-316,-16 -240,-28L-176,-36Q-130,-128 -70,-130H76Q150,-128 190,-40L258,-26Q314,-14 304,70z', '#4FB3F0'),
  cel('M-154,-40Q-122,-110 -68,-112H-8V-40z', '#CDEBFA'),
  cel('M8,-40V-112H72Q128,-110 166,-40z', '#CDEBFA'),
  cel(path`M-160,-30H-4V66H-160z`, '#FFCB3D'),
  cel(path`M4,-30H164V66H4z`, '#5CC94C'),
  line('M-30,-8h18M34,-8h18', '#3D2436', 7),
  cel(ellipse(284, 6, 15, 18), '#FFF3B0'),
  cel(ellipse(-290, 8, 10, 16), '#FF5C6A'),
  wheel(-196),
  wheel(200),
);
const door = cel('M-52,-90Q-20,-104 46,-84V84H-52z', '#FF86AE', {
  inside: stack(fill('M-42,-78Q-16,-88 36,-74V-20H-42z', '#CDEBFA'), line('M12,4h20', '#3D2436', 7)),
});
const dent = stack(
  cel(ellipse(0, 0, 34, 26), '#E0A92E', { line: 4 }),
  line('M-16,-8Q0,-18 16,-8M-20,6Q0,-4 20,6', '#A87A1E', 5),
);
const hook = stack(line('M-40,-14Q0,16 40,-14', '#C8202E', 15), line('M-40,-14Q0,16 40,-14', '#FF5C6A', 8));
const bow = stack(prop('ribbon', 120), line('M-20,40L-40,92M20,40L40,92', '#E8304A', 17));
const flower = (size: number) =>
  stack(
    cel(
      Array.from({ length: 8 }, (_, i) =>
        ellipse(Math.cos((i * Math.PI) / 4) * size * 0.3, Math.sin((i * Math.PI) / 4) * size * 0.3, size * 0.2),
      ).join(''),
      '#FF4B5C',
    ),
    cel(ellipse(0, 0, size * 0.18), '#FFCB3D', { line: 4 }),
  );

const soles = stack(
  [-27, 27].map((x) =>
    at(
      cel(roundRect(-21, -46, 42, 86, 20), '#5C8F4E', {
        inside: line('M-12,-28H12M-13,-14H13M-13,0H13M-11,22H11', '#3F6A38', 6),
      }),
      x,
      0,
      { turn: x / 3 },
    ),
  ),
);

export default pictures('f24453', {
  bg: scene(place('lane.shed', { size: 'full', time: 'evening', signs: ['二手好车'] }), put(clock({}), 760, 560)),
  car,
  door,
  dent,
  print: stack(hand('open', { size: 0.62, skin: '#3F3550' })),
  bow,
  hook,
  flower: flower(100),
  jia: repaired(
    'jiaHao',
    { mood: 'happy' },
    { head: ['right'], rightArm: [{}, { pose: 'give', holds: prop('key', 56, { turn: 60 }) }] },
    {
      tag: ['leftHand', at(priceTag('99'), -22, 22, { scale: 0.62 }), false],
      flower: ['chest', false, at(flower(74), 0, 6)],
    },
  ),
  ma: repaired('rider', { mood: 'laugh' }, { rightArm: [{ to: theirs(LOOKS.jiaHao, 'leftShoulder', [170, 0]) }] }),
  legs: soles,
  master: repaired(
    '女师傅',
    {
      sex: 'f',
      hair: 'tail',
      outfit: 'dungarees',
      colour: '#FFFFFF',
      legs: '#4F7FC4',
      wears: [['headband', '#E8455E']],
      mood: 'smug',
      holds: [undefined, prop('wrench', 70)],
    },
    {},
    {
      strap: ['pocket', at(line('M-14,-26Q26,-4 20,40', '#3F6FB4', 15), 6, 14), false],
    },
  ),
  plate: stack(cel(roundRect(-52, -18, 104, 36, 6), '#3F74D0'), at(words('真的', 24, { colour: '#FFFFFF' }), 0, 0)),
  pump: stack(
    line('M0,-90V-30M-34,-92H34', '#3D2436', 13),
    line('M0,-90V-30M-32,-92H32', '#C9CEDF', 6),
    cel(roundRect(-16, -40, 32, 92, 8), '#FF9B2E'),
    cel(roundRect(-44, 50, 88, 16, 6), '#5A4668'),
    line('M16,40Q70,40 66,-10', '#3D2436', 8),
  ),
  banner: card.plain(card.ground('plain', '#FFD98A'), [car, 151, 100, { scale: 0.46 }], [flower(130), 151, 76]),
});
