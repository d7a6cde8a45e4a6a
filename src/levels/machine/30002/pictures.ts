/** The old yard at noon in May: washing day, and everything smells of honey. */
import {
  at,
  cel,
  creature,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  line,
  live,
  note,
  path,
  pictures,
  place,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  standing,
  words,
} from '../../../../kit/index.ts';

const foam = (...spots: [number, number, number][]): Drawing =>
  stack(spots.map(([x, y, r]) => cel(ellipse(x, y, r), '#FFFFFF', { line: 3, ink: '#9CC4E8', shade: '#DCEBFA' })));
const dogWith = (size: number, ...more: Drawing[]) => stack(groundShadow(size * 0.85), standing('dog', size), ...more);
const dog = dogWith(
  146,
  foam([46, -82, 13], [62, -70, 10], [-38, -122, 12], [18, -124, 13], [-22, -130, 15], [2, -134, 17], [-12, -152, 13]),
);
const poodle = stack(groundShadow(96), standing('poodle', 124, { flip: true }));
/** Inspectors wear helmets. */
const bee = (size = 54, ...more: Drawing[]) => {
  const [w, h] = [size * 0.33, size * 0.3];
  const helmet = path`M${-w},${-h}Q${-w * 0.8},${-h * 2.3} ${w * 0.12},${-h * 2.3}T${w * 1.1},${-h}z`;
  return stack(prop('honeybee', size), cel(helmet, '#FFCB3D', { line: size > 80 ? 5 : 3 }), ...more);
};
const hive = stack(
  line('M0,-96V-60', '#7A4632', 10),
  [
    [0, -48, 34],
    [0, -22, 50],
    [0, 8, 54],
    [0, 36, 44],
    [0, 58, 28],
  ].map(([x = 0, y = 0, w = 0]) => cel(roundRect(x - w, y - 15, w * 2, 30, 15), '#F2B544')),
  fill(ellipse(0, 14, 15, 17), '#5A3A2C'),
);
const bottle = stack(prop('lotion-bottle', 116), prop('honey-pot', 38, { y: 20 }));
const pool = (inside: Drawing) => cel(roundRect(-300, -30, 600, 62, 28), '#5CC8EE', { inside });

export default pictures('f30002', {
  bg: scene(place('lane.yard', { size: 'full', without: ['bench'] })),
  yanLi: live('yanLi', { mood: 'shock', pose: 'cheeks', look: 1, wears: ['neckTowel'] }),
  dog: creature('保安', dog),
  poodle: creature('卷毛', poodle),
  hive,
  bee: bee(64),
  queue: stack(
    at(bee(84), 0, -6),
    at(bee(84), -66, 66),
    at(bee(84, prop('clipboard', 48, { x: -38, y: 26 })), -126, 138),
    at(bee(92, prop('magnifying-glass-tilted-left', 56, { x: -46, y: 22 })), -200, 206),
  ),
  second: stack(
    at(groundShadow(100), 0, 46),
    cel(roundRect(-50, -42, 100, 88, 6), '#D99A57', { inside: line('M-50,-18H50', '#B5763F', 4) }),
    at(words('第二瓶', 25), 0, 2),
    at(words('半价', 27, { colour: '#D8402F' }), 0, 30),
  ),
  bench: stack(
    at(groundShadow(320), 0, 0),
    [-1, 1].map((side) => cel(roundRect(side * 122 - 11, -46, 22, 48, 5), '#B5763F')),
    cel(roundRect(-155, -58, 310, 22, 8), '#E2A05E', { inside: line('M-140,-50H60M-40,-44H140', '#B5763F', 3) }),
  ),
  plank: cel(roundRect(-125, -9, 250, 18, 6), '#D99A57', { inside: line('M-100,-2H20M-30,4H102', '#A8673A', 3) }),
  pool: pool(fill('M-300,-40h600v80h-600z', '#8EDCF6')),
  front: stack(
    cel(
      'M-300,-16Q-300,34 -262,34H262Q300,34 300,-16Q280,-4 260,-16T220,-16T180,-16T140,-16T100,-16T60,-16T20,-16T-20,-16T-60,-16T-100,-16T-140,-16T-180,-16T-220,-16T-260,-16T-300,-16z',
      '#5CC8EE',
      {
        inside: stack(
          [-240, -170, -100, -30, 40, 110, 180, 250].map((x, i) =>
            fill(ellipse(x, 12, 13), i % 2 ? '#FFCB3D' : '#FF86AE'),
          ),
        ),
      },
    ),
  ),
  crocodile: prop('crocodile', 96),
  soap: stack(
    fill(ellipse(0, 0, 40), '#DFF6FF', { opacity: 0.5 }),
    line(ellipse(0, 0, 40), '#FFFFFF', 5),
    line('M-22,-16q6,-10 16,-12', '#FFFFFF', 6),
  ),
  cart: stack(
    cel(roundRect(-135, -72, 270, 26, 8), '#E8455E', { inside: line('M-120,-62H110', '#FF8A9A', 4) }),
    line('M-132,-60q-30,-4 -44,-34', '#3D2436', 8),
    [-88, 88].map((x) => stack(cel(ellipse(x, -26, 26), '#4A4763'), cel(ellipse(x, -26, 10), '#FFCB3D', { line: 3 }))),
  ),
  balloon: stack(line('M0,32V62', '#3D2436', 3), prop('balloon', 72)),
  bone: prop('bone', 64, { turn: 45 }),
  hedgehog: prop('hedgehog', 64),
  bottle,
  foam: foam([-60, 20, 34], [-20, -30, 44], [30, -10, 40], [60, 26, 30], [0, 30, 38], [-40, -60, 24], [36, -64, 26]),
  flower: prop('blossom', 34),
  giant: stack(
    at(groundShadow(250), 0, 0),
    cel(roundRect(-26, -462, 52, 74, 8), '#FFF6E3'),
    cel(
      'M-120,-500Q-120,-530 -90,-530H60Q84,-530 84,-506V-470H-40Q-60,-470 -66,-452L-78,-424H-112L-104,-462Q-120,-470 -120,-500z',
      '#E8455E',
    ),
    cel(roundRect(-70, -408, 140, 44, 10), '#E8455E'),
    cel(roundRect(-128, -372, 256, 372, 40), '#FFB938', { inside: fill('M84,-372h60v372h-60z', '#F29A2E') }),
    cel(roundRect(-100, -300, 200, 236, 12), '#FFF6E3'),
    at(words('配料', 38), 0, -262),
    line('M-78,-236H78', '#C98A4E', 4),
    at(words('水', 34), 0, -204),
    at(words('香精', 34), 0, -160),
    at(words('蜂蜜 0', 40, { colour: '#D8402F' }), 0, -104),
    at(
      stack(line(roundRect(-92, -34, 184, 68, 8), '#D8402F', 7), at(words('不是蜜', 50, { colour: '#D8402F' }), 0, 0)),
      8,
      -336,
      { turn: -9 },
    ),
  ),
  vain: creature(
    '保安',
    dogWith(230, prop('red-heart', 38, { x: -34, y: -160 }), prop('red-heart', 38, { x: 20, y: -160 })),
  ),
  fond: creature('卷毛', stack(groundShadow(120), standing('poodle', 156), prop('red-heart', 44, { x: -66, y: -150 }))),
  /** She has it in writing now. */
  served: live('yanLi', {
    mood: 'shock',
    look: -1,
    shows: note(['没有蜜'], { width: 120, height: 110 }),
  }),
  inspector1: bee(116, prop('clipboard', 70, { x: -46, y: 46 })),
  inspector2: bee(124, prop('magnifying-glass-tilted-left', 84, { x: -52, y: 40 })),
  /** Sits on the pump, her case beside her. */
  inspector3: stack(at(bee(110), 0, 0, { flip: true }), prop('briefcase', 60, { x: 78, y: 20 })),
  pen: prop('pencil', 56, { turn: 8 }),
  banner: poster(
    '#7CCBEA',
    'rays',
    [dog, 150, 176],
    [bee(), 48, 60],
    [bee(48), 80, 112],
    [at(bee(), 0, 0, { flip: true }), 250, 58],
    [at(bee(48), 0, 0, { flip: true }), 226, 110],
    [prop('red-heart', 32), 204, 34],
  ),
});
