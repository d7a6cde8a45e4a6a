/** A village pond on a morning in May: a boat made of a water tank, its crew, and several ducks. */
import {
  at,
  C,
  card,
  cel,
  clipTo,
  ellipse,
  fill,
  hand,
  line,
  path,
  pictures,
  place,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const boat = stack(
  cel('M-290,70Q-330,-60 -220,-74H190Q300,-70 320,10Q300,90 200,92H-210Q-270,92 -290,70z', '#8FA3B8', {
    inside: stack(
      line('M-150,-74V92M40,-74V92M180,-72V92', '#6A7F96', 6),
      fill(Array.from({ length: 9 }, (_, i) => ellipse(-250 + i * 62, 74, 6)).join(''), '#5A6E84'),
    ),
  }),
  [-70, 110].map((x) => stack(cel(ellipse(x, 2, 36), '#C9A227'), cel(ellipse(x, 2, 24), '#BFE8F7', { line: 4 }))),
  cel(roundRect(-60, -136, 150, 66, 10), '#E8505A'),
  line('M60,-136V-196H100', '#3D2436', 22),
  line('M60,-136V-196H100', '#C9CEDF', 12),
  at(words('一号', 40, { colour: '#FFFFFF', line: 4 }), -196, -30),
);
const water = fill('M-430,0Q-370,-22 -310,0T-190,0T-70,0T50,0T170,0T290,0T430,0V170H-430z', '#5FB7C9');
const WAVES = 'M-430,0Q-370,-22 -310,0T-190,0T-70,0T50,0T170,0T290,0T430,0';
/** How deep the pond is: the boat has hardly left when it arrives. */
const ground = scene(
  place('underWater', {
    size: 'full',
    wall: '#4FB0C6',
    floor: '#C9B07C',
    without: ['keel', 'swimmer', 'duck', 'bather', 'surface', 'weeds'],
    move: { weedsLeft: [110, 10], weedsRight: [-66, 16], stones: [-160, 120] },
  }),
  put(prop('fish', 60), 180, 1010),
  put(prop('snail', 58), 470, 1118),
  put(prop('crab', 56), 300, 1130),
);
const weeds = stack(
  [-36, -12, 14, 38].map((x, i) =>
    line(path`M${x},-20Q${x - 24},${20 + i * 6} ${x + 4},${48 + (i % 2) * 22}`, '#4F9A4E', 13),
  ),
);
const pot = stack(
  cel('M-66,22Q-70,-56 0,-60Q70,-56 66,22z', '#4A4655'),
  line('M-66,14H66', '#2F2B3A', 10),
  cel(roundRect(60, -12, 40, 18, 7), '#4A4655'),
);
const cap = stack(
  cel('M-60,4Q-66,-48 0,-52Q66,-48 60,4z', '#FFFFFF'),
  cel('M-62,2Q0,-18 62,2L56,26Q0,8 -56,26z', '#2F3F77'),
  cel(ellipse(0, -16, 11), C.yellow, { line: 3.5 }),
);
const swimCap = (turn: number) =>
  at(
    cel('M-60,20Q-66,-52 0,-56Q66,-52 60,20Q0,2 -60,20z', '#FFCB3D', {
      inside: line('M-40,12Q-44,-30 -10,-52M20,4Q22,-30 0,-54', '#D99A1E', 5),
    }),
    0,
    0,
    { turn },
  );
const vest = stack(
  cel('M-46,-44H-14L0,-20L14,-44H46V44H-46z', '#FF8A3D', {
    inside: line('M-44,-6H44M-44,20H44M0,-18V44', '#C85A1E', 6),
  }),
);
/** Sun cream, put on in a hurry: thick here, thin there, and everywhere but where it should be. */
const cream = cel(
  'M-50,-34Q-40,-58 -14,-50Q4,-64 24,-50Q54,-52 52,-24Q66,-4 52,14Q56,44 28,44Q8,60 -12,46Q-42,54 -46,28Q-66,14 -54,-8Q-62,-22 -50,-34z',
  '#FFFFFF',
  { line: 3.5, inside: line('M-34,-28Q-10,-40 18,-30M-38,-4Q-8,-18 38,-6M-30,22Q0,10 34,22', '#D5E3F2', 7) },
);
const fish = prop('fish', 74, { turn: 8 });
const buckle = stack(cel(roundRect(-58, -12, 116, 24, 8), '#8A5A3C'), cel(roundRect(-18, -18, 36, 36, 6), C.yellow));
const goggles = prop('diving-mask', 88);

export default pictures('f22518', {
  bg: scene(place('waterside.pond', { size: 'full', things: 'none' })),
  boat,
  water,
  deep: clipTo(at(ground, 0, -7), `${WAVES}V720H-430z`),
  veil: stack(fill(`${WAVES}V720H-430z`, '#5FB7C9', { opacity: 0.34 }), line(WAVES, '#FFFFFF', 7, { opacity: 0.8 })),
  mate: repaired(
    '大副',
    { hair: 'crew', outfit: 'vest', mood: 'happy', legs: '#5A6FA8' },
    { leftArm: ['cheer'], leftLeg: [{ rolled: true }], rightLeg: [{ rolled: true }] },
    { vest: ['chest', false, at(vest, 0, 20)] },
  ),
  captain: repaired(
    '艇长',
    {
      age: 'old',
      hair: 'crew',
      hairColour: 'white',
      outfit: 'shirt',
      colour: '#FFFFFF',
      legs: '#3F4A7D',
      wears: ['moustache'],
      mood: 'smug',
    },
    {},
    {
      pot: ['hair', at(pot, 0, 8), at(cap, 0, 8)],
      weeds: ['hair', at(weeds, 0, 20), false],
      belt: ['lap', line('M-36,-10q18,14 36,0t36,0', '#8A5A3C', 6), at(buckle, 0, -8, { scale: 0.7 })],
      fish: ['rightFoot', at(fish, 8, 4), false],
    },
  ),
  cook: repaired(
    '厨子',
    { hair: 'bald', outfit: 'trunks', shoes: 'bare', mood: 'happy', weight: 0.5 },
    {},
    {
      cap: ['hair', at(swimCap(-26), -16, 14), at(swimCap(0), 0, 14)],
      pinch: ['face', at(hand('fist', { size: 0.66 }), 56, 24, { flip: true }), false],
      duck: ['leftFoot', stack(prop('duck', 66, { x: -40, y: -16 })), at(goggles, -2, -2, { scale: 0.7 })],
    },
  ),
  vest,
  cream,
  cap,
  belt: buckle,
  goggles,
  ducks: stack([-260, -120, 40, 200, 300].map((x, i) => prop('duck', 84, { x, y: (i % 2) * 16, flip: i > 2 }))),
  banner: card.plain(
    card.ground('plain', '#9ADBE8'),
    [boat, 151, 108, { scale: 0.46 }],
    [water, 151, 140, { scale: 0.5 }],
    [prop('duck', 60), 40, 136],
    [prop('duck', 60), 262, 132, { flip: true }],
  ),
});
