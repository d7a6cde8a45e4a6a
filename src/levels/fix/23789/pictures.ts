/** A glass tea house among plants; one bench, three people, and every one of them next to the exit. */
import {
  at,
  bench,
  bush,
  C,
  card,
  cel,
  centred,
  crowd,
  ellipse,
  headOf,
  line,
  pictures,
  place,
  potted,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const pillar = (x: number) =>
  put(
    stack(
      cel(roundRect(-26, -560, 52, 560, 6), '#F4EFE2'),
      cel(roundRect(-40, -580, 80, 30, 8), '#E3D9C2'),
      cel(roundRect(-40, -22, 80, 30, 8), '#E3D9C2'),
    ),
    x,
    985,
  );
const leaves = [0, 1, 2, 3, 4].map((i) =>
  at(bush({ width: 250, colour: i % 2 ? '#5CB85C' : '#4CA554' }), -360 + i * 180, (i % 2) * 8),
);
const shy = crowd(5, 4).map((look, i) =>
  at(
    centred(headOf({ ...look, mood: (['shy', 'scared', 'shy', 'doubt', 'happy'] as const)[i] })),
    -300 + i * 150,
    (i % 2) * 14,
    { scale: 0.8 },
  ),
);
const bare = at(cel(ellipse(0, 0, 24, 12), '#FBCBA6'), 2, 2);
const cup = (flat: boolean) =>
  flat
    ? stack(
        cel('M-22,-26L20,-18L10,-2L22,8L14,30H-14L-18,6L-8,-4z', '#F7EFE0', {
          inside: line('M-10,-12L12,10', '#C98A5A', 5),
        }),
        line('M4,-20L26,-50', C.red, 6),
      )
    : prop('bubble-tea', 74);

export default pictures('f23789', {
  bg: scene(
    place('restaurant.window', {
      size: 'full',
      wall: '#DDF1E6',
      view: 'garden',
      things: 'none',
      floor: '#CFE0C9',
      signs: ['兰花馆', '仙人掌馆'],
    }),
    pillar(190),
    pillar(810),
    put(potted(prop('palm-tree', 210), { width: 130 }), 300, 1010),
    put(potted(prop('cactus', 130), { width: 100, colour: '#4F9BC4' }), 700, 1010),
  ),
  hedge: stack(leaves),
  shy: stack(shy),
  bench: bench({ width: 700 }),
  yellow: repaired(
    '黄裙子',
    { sex: 'f', hair: 'tail', outfit: 'dress', colour: '#FFCB3D', mood: 'shy', pose: 'sit' },
    { head: ['left', 'happy'], leftLeg: ['run'] },
    { thumb: ['rightHand', prop('thumbs-up', 66, { y: -14 }), false], shoe: ['rightFoot', bare, false] },
  ),
  hood: repaired(
    '戴帽衫的',
    { hair: 'fringe', outfit: 'hoodie', colour: '#7A8FD6', mood: 'smug', pose: 'sit' },
    { leftArm: ['cover'], rightLeg: [{ rolled: true }] },
    {
      cap: [
        'face',
        stack(
          cel('M-80,18C-96,-126 96,-126 80,18Q40,4 0,10Q-40,4 -80,18z', '#7A8FD6'),
          line('M-74,8Q-38,-8 0,-2Q38,-8 74,8', '#5E70B8', 5),
          line('M-22,4V44M22,4V38', '#FFF6E3', 5),
        ),
        false,
      ],
      cup: ['rightHand', cup(true), cup(false)],
    },
  ),
  blue: repaired(
    '蓝裙子',
    {
      sex: 'f',
      hair: 'bob',
      hairColour: 'chestnut',
      outfit: 'skirt',
      colour: '#4FB3F0',
      legs: '#3F74C8',
      mood: 'happy',
      pose: 'sit',
    },
    { head: ['scared'], leftArm: ['crossed'], body: [{}, { wears: [['shawl', '#FF86AE']] }] },
  ),
  shoe: prop('flat-shoe', 78),
  shawl: stack(
    cel('M-62,6Q-40,-26 0,-18Q44,-30 62,2Q30,26 0,18Q-34,30 -62,6z', '#FF86AE'),
    line('M-40,2q20,-12 40,0t40,-4', '#E0608C', 4),
  ),
  banner: card.through(
    '#EFE6D2',
    'slit',
    [
      '#8FD69A',
      [centred(headOf({ hair: 'bob', sex: 'f', mood: 'shy', look: -1 })), 82, 104, { scale: 0.82 }],
      [centred(headOf({ hair: 'fringe', mood: 'scared', look: 1 })), 151, 108, { scale: 0.82 }],
      [centred(headOf({ hair: 'tail', sex: 'f', mood: 'doubt', look: 1 })), 220, 104, { scale: 0.82 }],
    ],
    '#5CC94C',
    [prop('bubble-tea', 74), 46, 134, { turn: -10 }],
    [prop('bubble-tea', 74), 256, 134, { turn: 12 }],
  ),
});
