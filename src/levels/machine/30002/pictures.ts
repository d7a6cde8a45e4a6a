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
const dog = stack(groundShadow(100), standing('dog', 118), foam([-22, -96, 11], [-6, -104, 13], [12, -98, 9]));
const poodle = stack(groundShadow(90), standing('poodle', 104, { flip: true }));
const bee = stack(prop('honeybee', 42), cel('M-13,-14Q-10,-26 2,-26T15,-14z', '#FFCB3D', { line: 3 }));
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
const bottle = stack(prop('lotion-bottle', 104), prop('honey-pot', 34, { y: 18 }));

export default pictures('f30002', {
  bg: scene(place('lane.yard', { size: 'full', without: ['bench'] })),
  yanLi: live('yanLi', { mood: 'doubt', pose: 'hips', look: 1, wears: ['neckTowel'] }),
  dog: creature('保安', dog),
  poodle: creature('卷毛', poodle),
  hive,
  bee,
  rock: stack(at(groundShadow(100), 0, 26), prop('rock', 92, { y: -2 })),
  box: stack(
    cel(roundRect(-36, -34, 72, 68, 5), '#D99A57', {
      inside: line('M-36,-12H36M-36,12H36M-30,-30L30,30', '#A8673A', 5),
    }),
  ),
  plank: cel(roundRect(-87, -9, 174, 18, 6), '#D99A57', { inside: line('M-70,-2H20M-30,4H72', '#A8673A', 3) }),
  pool: stack(
    cel(roundRect(-142, -28, 284, 58, 26), '#5CC8EE', {
      inside: stack(
        [-110, -60, -10, 40, 90].map((x, i) => fill(ellipse(x + 10, 2, 12), i % 2 ? '#FFCB3D' : '#FF86AE')),
        line('M-130,-16H130', '#FFFFFF', 5, { opacity: 0.7 }),
      ),
    }),
  ),
  crocodile: prop('crocodile', 74, { flip: true }),
  soap: stack(
    fill(ellipse(0, 0, 36), '#DFF6FF', { opacity: 0.5 }),
    line(ellipse(0, 0, 36), '#FFFFFF', 5),
    line('M-20,-14q6,-10 16,-12', '#FFFFFF', 6),
  ),
  balloon: stack(line('M0,32V74', '#3D2436', 3), prop('balloon', 72)),
  bone: prop('bone', 62, { turn: 45 }),
  hedgehog: prop('hedgehog', 52),
  bottle,
  foam: foam([-60, 20, 34], [-20, -30, 44], [30, -10, 40], [60, 26, 30], [0, 30, 38], [-40, -60, 24], [36, -64, 26]),
  flower: prop('blossom', 32),
  label: stack(
    cel(roundRect(-120, -84, 240, 168, 14), '#FFF6E3', {
      inside: fill('M-120,-84h240v44h-240z', '#FFCB3D'),
    }),
    at(words('配料表', 28), 0, -62),
    at(words('水  香精  泡泡', 24), 0, -10),
    at(words('蜂蜜：只有味', 24, { colour: '#D8402F' }), 0, 34),
    prop('magnifying-glass-tilted-left', 56, { x: 96, y: 66 }),
  ),
  pen: prop('pencil', 56, { turn: 8 }),
  banner: poster(
    '#7CCBEA',
    'rays',
    [dog, 150, 176, { scale: 1.25 }],
    [bee, 48, 60, { scale: 1.2 }],
    [bee, 80, 112, { scale: 1 }],
    [at(bee, 0, 0, { flip: true }), 250, 58, { scale: 1.2 }],
    [at(bee, 0, 0, { flip: true }), 226, 110],
    [prop('red-heart', 32), 204, 34],
  ),
});
