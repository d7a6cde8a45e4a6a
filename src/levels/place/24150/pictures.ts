/** The old sofa on a long weekend, from lunch to midnight: he listens with his eyes closed. */
import {
  at,
  type CastName,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  prop,
  put,
  quilt,
  remote,
  roundRect,
  scene,
  stack,
  steaming,
  sunflowerSeeds,
  television,
  words,
} from '../../../../kit/index.ts';

const shut = { mood: 'calm', face: { eyes: 'down', mouth: 'small' } } as const satisfies PersonOptions;
const him = (look: PersonOptions = {}) =>
  at(person({ ...LOOKS.grandpa, outfit: 'pyjamas', ...shut, pose: 'sit', shadow: false, ...look }), 0, 0, {
    scale: 1.12,
  });
const room = (
  time: 'day' | 'evening' | 'night',
  ...things: (readonly [Drawing, number, number, { turn?: number; scale?: number }?])[]
) =>
  scene(
    place('livingRoom.sofa', { time, things: 'furniture' }),
    ...things.map(([thing, x, y, options]) => put(thing, x, y, options)),
  );
const paper = stack(
  cel(roundRect(-96, -64, 192, 128, 4), '#F7F3E8', {
    inside: line('M0,-70V70M-80,-30h60M-80,-12h60M-80,6h60M20,-30h60M20,-12h60M20,6h60', '#8F89A3', 5),
  }),
  at(words('早报', 40), -48, -46),
);
const tea = stack(
  cel(roundRect(-60, 10, 120, 20, 6), '#C98A4E'),
  steaming(prop('teacup-without-handle', 76, { y: -26 })),
);
const foot = stack(
  cel(ellipse(0, 10, 34, 44), '#FBCBA6'),
  [-22, -8, 6, 20].map((x, i) => cel(ellipse(x, -34 + Math.abs(i - 1) * 5, 9, 11), '#FBCBA6')),
);
const painted = stack(
  line(ellipse(-27, 0, 24), '#3D2436', 7),
  line(ellipse(27, 0, 24), '#3D2436', 7),
  [-27, 27].map((x, i) =>
    stack(
      fill(ellipse(x, 0, 21), '#FFFFFF'),
      fill(ellipse(x + 2, 2, i ? 8 : 12), '#3D2436'),
      line(path`M${x - 15},-16l6,-8M${x},-20v-9M${x + 15},-16l-6,-8`, '#3D2436', 4),
    ),
  ),
);
const web = stack(
  line(
    'M-150,-190L0,0M-90,-210L14,-8M-40,-190L28,-2M-116,-160Q-80,-150 -62,-172M-84,-116Q-50,-106 -30,-128M-48,-70Q-22,-62 -2,-82',
    '#FFFFFF',
    4.5,
  ),
  prop('spider', 44, { x: -70, y: -130 }),
);
const shells = stack(
  at(sunflowerSeeds(120), -52, 10),
  at(sunflowerSeeds(120), 52, 12),
  at(sunflowerSeeds(130), 0, -12),
);
const strip = stack(
  cel('M0,-8C40,-30 70,10 112,-18L116,0C74,28 44,-12 2,10z', '#FFF27A'),
  line('M120,-34q14,4 20,16M128,8q10,-2 18,4', '#FFFFFF', 5),
);
const off = stack(television({}), at(words('关', 34, { colour: '#8F89A3' }), 0, -70));
const nap = (name: CastName, x: number) =>
  [
    at(person({ ...LOOKS[name], mood: 'sleep', pose: 'sit', shadow: false, tilt: 14 }), 0, 0, { scale: 0.9 }),
    x,
    640,
  ] as const;

export default pictures('f24150', {
  q0: room('day', [him(), 500, 640], [paper, 500, 470, { turn: 180 }]),
  q1: room('day', [him(), 440, 640], [tea, 700, 600]),
  q2: room(
    'evening',
    [him(), 460, 600],
    [foot, 392, 640, { turn: -12 }],
    [foot, 530, 630, { turn: 16 }],
    [prop('musical-notes', 80), 640, 560],
  ),
  q3: room(
    'evening',
    [him({ wears: ['moustache'] }), 500, 640],
    [painted, 500, 308, { scale: 1.1 }],
    [prop('zzz', 54), 620, 220],
  ),
  q4: room(
    'evening',
    [him({ pose: 'sit' }), 460, 640],
    [remote(120), 620, 600, { turn: 40 }],
    [line('M0,0v-40M24,6v-34M-24,6v-34', '#FFFFFF', 6), 616, 520],
  ),
  q5: room('night', [him(), 520, 640], [web, 510, 250], [prop('cat', 110), 520, 520]),
  q6: room('evening', [him({ holds: [undefined, sunflowerSeeds(50)] }), 430, 640], [shells, 690, 640]),
  q7: room('night', [him(), 480, 640], [strip, 500, 352]),
  q8: room('night', [him({ mood: 'laugh', face: { eyes: 'down', mouth: 'laugh' } }), 360, 640], [off, 690, 660]),
  q9: room(
    'night',
    nap('yanLi', 230),
    nap('chengNuo', 380),
    nap('xuKe', 530),
    nap('chengGuo', 650),
    [quilt(330, { colour: '#8FB8E8' }), 450, 600],
    [at(person({ ...LOOKS.grandpa, mood: 'happy', pose: 'give', shadow: false }), 0, 0, { scale: 0.96 }), 770, 690, {}],
  ),
  banner: card.whole('#8FC8B8', stack(head({ ...LOOKS.grandpa, ...shut }), at(painted, 0, 8)), { scale: 1.3, y: 104 }),
});
