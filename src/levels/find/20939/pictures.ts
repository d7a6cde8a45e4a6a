/** Three shifts in a row: the red thread ends wherever the old man's eyes fell shut. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  guest,
  line,
  pictures,
  place,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const RED = '#E8334A';
/** Two who never asked for it, tied together, with a bow in the middle. */
const tied = (left: Drawing, right: Drawing, wide = 52): Drawing =>
  stack(
    at(left, -wide, 0),
    at(right, wide, 0),
    line(`M${-wide + 8},14Q0,56 ${wide - 8},14`, '#3D2436', 11),
    line(`M${-wide + 8},14Q0,56 ${wide - 8},14`, RED, 5.5),
    cel('M0,36C-20,20 -26,50 0,38C20,20 26,50 0,36z', RED, { line: 3.5 }),
  );
const bowl = stack(
  cel('M-34,-16H34C44,10 30,32 0,32C-30,32 -44,10 -34,-16z', '#BFE9F2', {
    inside: fill('M-50,-4H50V40H-50z', '#7FC8E8'),
  }),
  prop('fish', 34, { y: 8, line: 3 }),
);
const pillow = cel('M-36,-20Q0,-30 36,-20Q44,0 36,22Q0,30 -36,22Q-44,0 -36,-20z', '#FFFFFF');
const haw = stack(
  line('M0,-44V50', '#C98A4E', 7),
  [-30, -6, 18].map((y) => cel(ellipse(0, y, 15), '#E0453A')),
);
const lantern = stack(
  line('M0,-190V-92', '#3D2436', 6),
  fill(ellipse(0, 0, 130, 110), '#FFD27A', { opacity: 0.22 }),
  cel(ellipse(0, 0, 98, 80), '#E0453A', {
    inside: line('M-50,-80Q-76,0 -50,80M0,-80V80M50,-80Q76,0 50,80', '#B8343A', 6),
  }),
  cel(roundRect(-40, -92, 80, 20, 6), C.yellow),
  cel(roundRect(-40, 72, 80, 20, 6), C.yellow),
  line('M-20,92V132M0,92V142M20,92V132', C.yellow, 6),
);

export default pictures('f20939', {
  bg: scene(place('park', { time: 'night' })),
  yueLao: guest('月老', {
    age: 'old',
    hair: 'topknot',
    hairColour: 'white',
    outfit: 'robe',
    colour: '#E0453A',
    wears: ['beard'],
    mood: 'sleep',
    pose: 'sit',
    holds: [undefined, prop('yarn', 62)],
  }),
  auntie: guest('馄饨摊阿姨', {
    sex: 'f',
    hair: 'bun',
    outfit: 'apron',
    mood: 'happy',
    look: -1,
    pose: 'hips',
    weight: 0.4,
  }),
  tan: stack(
    line('M-110,-200V100M110,-200V100', '#3D2436', 16),
    line('M-110,-200V100M110,-200V100', '#C98A4E', 8),
    cel('M-140,-196L-110,-250H110L140,-196z', '#FFCB3D'),
    at(words('馄饨', 38, { colour: '#3D2436' }), 0, -221),
    cel(roundRect(-130, 0, 260, 110, 10), '#C9654A'),
    cel(roundRect(-140, -14, 280, 24, 8), '#E0AA6C'),
    prop('steaming-bowl', 70, { x: -70, y: -46 }),
    prop('steaming-bowl', 58, { x: 66, y: -38 }),
  ),
  denglong: lantern,
  banner: poster(
    '#3F4A8C',
    'plain',
    [prop('full-moon', 84), 246, 44],
    [tied(prop('hedgehog', 104), prop('balloon', 104), 62), 150, 108, { scale: 1.1 }],
  ),
  1: tied(prop('cat', 78), bowl),
  2: tied(prop('hedgehog', 72), prop('balloon', 72)),
  3: tied(prop('snail', 68), prop('racing-car', 92), 58),
  4: tied(prop('alarm-clock', 70), pillow),
  5: tied(prop('rooster', 76), prop('owl', 74)),
  6: tied(prop('fluent:ice', 62), prop('fire', 72)),
  7: tied(prop('scissors', 66), prop('kite', 80)),
  8: tied(prop('toothbrush', 72), haw),
  9: tied(prop('thong-sandal', 66), prop('gloves', 66)),
  10: tied(prop('dog', 78), prop('package', 64)),
  11: tied(prop('womans-boot', 68), prop('cactus', 74)),
  12: tied(prop('snowman', 84), prop('sun-with-face', 80)),
});
