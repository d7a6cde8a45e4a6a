/** The family's appliances have gone for the rent; the family stands in for them. */
import {
  airConditioner,
  armchair,
  at,
  bust,
  C,
  cabinet,
  card,
  cel,
  changing,
  clipTo,
  type Drawing,
  doorBell,
  ellipse,
  floorLamp,
  INK,
  LOOKS,
  lightCone,
  line,
  live,
  onFeet,
  path,
  person,
  picture,
  pictures,
  place,
  polygon,
  prop,
  put,
  roundRect,
  scene,
  silhouette,
  stack,
  stool,
  washingMachine,
} from '../../../../kit/index.ts';

const screen = (inside: Drawing, isPaper: boolean) =>
  stack(
    cel(roundRect(-96, -146, 192, 136, 12), isPaper ? '#D9A066' : '#3A3550'),
    cel(roundRect(-82, -132, 164, 108, 6), '#BFE3FF', { line: 3 }),
    clipTo(inside, roundRect(-81, -131, 162, 106, 6)),
    isPaper
      ? [prop('adhesive-bandage', 40, { x: 80, y: -140, line: 2 }), line('M-30,-146L-50,-186M30,-146L50,-186', INK, 5)]
      : cel(polygon([-30, -10], [30, -10], [44, 0], [-44, 0]), '#5A5470'),
  );
const speaker = stack(
  cel(roundRect(-40, -150, 80, 150, 10), '#5A4A72'),
  cel(ellipse(0, -108, 22), '#8E7BAE', { line: 3 }),
  cel(ellipse(0, -48, 30), '#8E7BAE', { line: 3 }),
  prop('musical-notes', 46, { x: 54, y: -150 }),
);
const robotVac = stack(
  cel(ellipse(0, 0, 64, 24), '#F4F5FB'),
  cel(ellipse(0, -8, 22, 8), '#5FD0E8', { line: 3 }),
  line('M-50,14q50,18 100,0', '#8E9BBE', 5),
);
const smart = stack(
  cel(roundRect(-28, -88, 56, 88, 22), '#FFFFFF'),
  line(ellipse(0, -76, 20, 7), '#5FD0E8', 6),
  line('M-16,-40h32M-16,-28h32M-16,-16h32', '#C9D3E2', 4),
);
const projector = stack(
  cel(roundRect(-50, -56, 100, 50, 10), '#E8EAF6'),
  cel(ellipse(-24, -31, 17), '#5A5470'),
  cel(ellipse(-24, -31, 8), '#8FE0F2', { line: 2 }),
  line('M-30,-6v6M30,-6v6', INK, 9),
);
const massage = stack(
  armchair({ width: 176, colour: '#7A4632' }),
  [-1, 1].map((side) => line(path`M${side * 98},-90q${side * 14},14 0,28t0,28`, '#FFFFFF', 6)),
);

export default pictures('f23577', {
  bg: scene(
    place('livingRoom', {
      size: 'full',
      time: 'evening',
      wall: '#F6D8B8',
      without: ['bookshelf', 'lamp', 'sofa', 'cabinet', 'television', 'rug', 'window', 'pendant'],
    }),
    put(onFeet(cabinet({ width: 210, height: 70 })), 440, 976),
    put(at(picture(prop('sunflower', 60)), 0, 0), 270, 560),
  ),
  token: at(
    stack(
      cel('M-36,-24H28L38,-14V26H-36z', '#FFF6E3', { line: 4 }),
      prop('house', 34, { x: -12, line: 2 }),
      line('M12,-6h16M12,4h16M12,14h10', '#B9AFC6', 3),
    ),
    0,
    0,
  ),
  banner: card.whole(
    '#35A7B8',
    at(screen(at(bust({ ...LOOKS.grandpa, mood: 'smug', outfit: 'suit' }, 60), 0, -14, { scale: 0.46 }), true), 0, 0, {
      scale: 1.3,
    }),
    { x: 150, y: 186 },
  ),
  fang: live('landlady', { back: true, pose: 'sit' }),
  ...changing({
    1: [
      screen(at(prop('cityscape', 150), 0, -80), false),
      screen(at(bust({ ...LOOKS.grandpa, mood: 'talk', outfit: 'suit' }, 60), 0, -14, { scale: 0.36 }), true),
    ],
    2: [
      airConditioner(),
      live('ghost', { mood: 'shy', pose: 'hold', face: { mouth: 'o' }, wears: [['scarf', '#8FE0F2']] }),
    ],
    3: [prop('alarm-clock', 150), live('yanLi', { pose: 'scold', mood: 'angry' })],
    4: [
      at(speaker, 0, 0, { scale: 1.5 }),
      live('grandma', { pose: 'wave', mood: 'laugh', wears: ['glasses', ['shawl', '#E8455E']] }),
    ],
    5: [
      floorLamp(),
      live('chengGuo', {
        pose: 'cheer',
        mood: 'happy',
        holds: [undefined, stack(at(lightCone(200, { width: 200 }), 0, 0, { turn: -60 }), prop('flashlight', 90))],
      }),
    ],
    6: [
      robotVac,
      stack(
        prop('cat', 120),
        [-36, -6, 26].map((x, i) =>
          cel(ellipse(x, 56 - (i % 2) * 4, 20, 9), [C.blue, C.yellow, C.pink][i] ?? C.red, { line: 3 }),
        ),
        prop('bubbles', 40, { x: 66, y: 30 }),
      ),
    ],
    7: [
      massage,
      stack(
        at(person({ ...LOOKS.chengNuo, pose: 'cheer', mood: 'dizzy', shadow: false }), 0, -50, { scale: 0.52 }),
        stool({ width: 120, colour: '#7A4632' }),
        prop('collision', 50, { x: 64, y: -170 }),
      ),
    ],
    8: [at(doorBell(), 0, 0, { scale: 1.5 }), live('rider', { pose: 'cover', mood: 'talk' })],
    9: [
      at(stack(projector, at(lightCone(150, { width: 120 }), -40, -31, { turn: 180 })), 0, 0, { scale: 1.4 }),
      live('xuKe', { pose: 'up', mood: 'happy', holds: [undefined, silhouette(prop('rabbit-face', 90), '#5A4672')] }),
    ],
    10: [at(smart, 0, 0, { scale: 1.5 }), live('heManyi', { pose: 'hips', mood: 'smug' })],
    11: [
      at(washingMachine({ width: 150 }), 0, 0, { scale: 1.3 }),
      live('thief', { pose: 'run', mood: 'happy', holds: [undefined, prop('t-shirt', 130)] }),
    ],
  }),
});
