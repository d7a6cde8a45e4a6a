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
  put,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const RED = '#E8334A';
const WIDE = 46;
const cord = (x: number) => line(`M${x},-20V-118`, '#3D2436', 4);
/** Two who never asked for it; what is left of the thread hangs from each. They lie on the ground, or hang from the rack. */
const apart = (left: Drawing, right: Drawing, hangs = true): Drawing =>
  stack(
    hangs && [cord(-WIDE), cord(WIDE)],
    at(left, -WIDE, 0),
    at(right, WIDE, 0),
    line(`M${10 - WIDE},16q6,16 0,30M${WIDE - 10},16q-6,16 0,30`, RED, 5.5),
  );
/** The thread between them, with a bow in the middle. */
const thread = stack(
  line(`M${8 - WIDE},14Q0,58 ${WIDE - 8},14`, '#3D2436', 12),
  line(`M${8 - WIDE},14Q0,58 ${WIDE - 8},14`, RED, 6.5),
  cel('M0,38C-24,18 -32,54 0,40C24,18 32,54 0,38z', RED, { line: 3.5 }),
);
const lacquer = '#B8404A';
/** Where everything hangs that he has tied in three nights. */
const rack = stack(
  [44, 780].map((x) => cel(roundRect(x - 11, 60, 22, 520, 5), lacquer)),
  cel(roundRect(-20, 78, 1040, 24, 6), lacquer),
  cel(roundRect(-20, 290, 824, 24, 6), lacquer),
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
  bg: scene(place('park', { time: 'night', things: 'none' }), put(rack, 0, 0)),
  thread,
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
  knot: stack(
    line('M-50,200C40,300 240,300 380,170', '#3D2436', 13),
    line('M-50,200C40,300 240,300 380,170', C.red, 7),
    prop('steaming-bowl', 90, { x: 330, y: 120 }),
  ),
  banner: poster(
    '#3F4A8C',
    'plain',
    [prop('full-moon', 84), 246, 44],
    [stack(apart(prop('hedgehog', 92), prop('balloon', 92), false), thread), 150, 108, { scale: 1.36 }],
  ),
  1: apart(prop('cat', 76), bowl, false),
  2: apart(prop('hedgehog', 72), prop('balloon', 72)),
  3: apart(prop('snail', 66), prop('racing-car', 78), false),
  4: apart(prop('alarm-clock', 70), pillow),
  5: apart(prop('rooster', 76), prop('owl', 74)),
  6: apart(prop('fluent:ice', 62), prop('fire', 72)),
  7: apart(prop('scissors', 66), prop('kite', 80)),
  8: apart(prop('toothbrush', 66), haw, false),
  9: apart(prop('thong-sandal', 62), prop('gloves', 62), false),
  10: apart(prop('dog', 78), prop('package', 64)),
  11: apart(prop('womans-boot', 68), prop('cactus', 74)),
  12: apart(prop('snowman', 84), prop('sun-with-face', 80), false),
});
