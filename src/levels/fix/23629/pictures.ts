/** A corner of the milk tea shop with two small flags; a conference about one pearl. */
import {
  at,
  bag,
  burst,
  card,
  cel,
  ellipse,
  fill,
  line,
  note,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const flag = (colour: string, text: string) =>
  stack(
    line('M0,40V-70', '#8A5A3C', 7),
    cel('M2,-70H60L48,-48L60,-26H2z', colour),
    at(words(text, 26, { colour: '#FFFFFF' }), 26, -48),
  );
const tea = (pearls: number, colour: string) =>
  stack(
    line('M8,-50L22,-92', colour, 9),
    cel('M-34,-50H34L24,52H-24z', '#F2D6B3', {
      inside: fill(
        Array.from({ length: pearls }, (_, i) => ellipse(-14 + (i % 3) * 14, 40 - Math.floor(i / 3) * 13, 6)).join(''),
        '#3D2436',
      ),
    }),
    cel(roundRect(-39, -60, 78, 15, 7), colour),
  );
const fold = cel('M-8,-70Q50,-66 62,-20Q70,30 40,66Q30,30 34,-4Q10,-20 -8,-70z', '#7A4632', {
  inside: line('M14,-50Q46,-30 48,30', '#5A2F22', 4),
});
const collar = stack(
  cel('M-34,-16L-4,-6L-22,22L-40,6z', '#FFFFFF', { line: 4 }),
  cel('M34,-16L10,-8L30,16z', '#FFFFFF', { line: 4 }),
);
const cap = cel('M-66,20Q-72,-56 0,-60Q72,-56 66,20Q0,6 -66,20z', '#FF9B2E', {
  inside: line('M-60,2Q0,-14 60,2', '#C86A1E', 6),
});
const mace = stack(
  line('M0,64V10', '#8A5A3C', 14),
  cel('M-20,14Q-34,-40 -14,-66H14Q34,-40 20,14z', '#8A8FA8'),
  fill([-12, 12].flatMap((x) => [-50, -30, -10].map((y) => ellipse(x, y, 5))).join(''), '#3D2436'),
);
const treaty = stack(
  note(['奶茶和平条约', '', '争议期间'], { width: 330, height: 300 }),
  at(words('珍珠由中间人保管', 30, { colour: '#E0445A' }), 0, 104),
  prop('magnifying-glass-tilted-left', 110, { x: 140, y: 20 }),
);

export default pictures('f23629', {
  bg: scene(place('restaurant.hatch', { size: 'full', wall: '#FBE3EA', accent: '#FF86AE' })),
  zhong: repaired(
    'zhongLi',
    { mood: 'smug' },
    { head: ['left'] },
    {
      love: ['leftHand', prop('red-heart', 52, { y: -18 }), false],
      scarf: [
        'lap',
        false,
        cel('M-50,-14Q0,8 50,-14L58,34Q0,52 -58,34z', '#5CC94C', { inside: line('M-54,10Q0,30 54,10', '#3F9A3A', 5) }),
      ],
    },
  ),
  ke: repaired(
    'xuKe',
    { mood: 'shy' },
    { head: [{ turns: 'left', mood: 'angry' }] },
    {
      hair: ['face', fold, false],
      collar: ['neck', at(collar, 0, 14), false],
      mace: [
        'leftHand',
        stack(at(mace, 0, 0), at(bag({ width: 84, colour: '#9B78F0' }), 0, 60)),
        at(bag({ width: 84, colour: '#9B78F0' }), 0, 60),
      ],
    },
  ),
  nuo: repaired(
    'chengNuo',
    { mood: 'happy' },
    { rightLeg: ['trip'], body: [{ outfit: 'tee', colour: '#8FD0E8' }, {}] },
    {
      cap: ['eyes', at(cap, 0, -14), at(cap, 0, -58)],
      love: ['leftHand', prop('red-heart', 52, { y: -18 }), false],
    },
  ),
  coat: cel('M-54,-36Q0,-56 54,-36L78,44Q44,58 32,34H-32Q-44,58 -78,44z', '#FF9B2E', {
    inside: line('M0,-48V34M-50,10Q-40,-10 -40,-30M50,10Q40,-10 40,-30', '#C86A1E', 5),
  }),
  scarf: stack(
    cel('M-52,-12Q0,16 52,-12L48,14Q0,38 -48,14z', '#5CC94C'),
    cel('M16,14L38,10L42,66L20,68z', '#5CC94C', { inside: line('M18,50h24', '#3F9A3A', 6) }),
  ),
  shoeLeft: prop('running-shoe', 74, { flip: true }),
  shoeRight: prop('running-shoe', 74),
  cupL: tea(1, '#3D7FE0'),
  cupR: tea(9, '#E8455E'),
  table: stack(
    cel(roundRect(-150, -14, 300, 28, 10), '#FFFFFF'),
    cel(roundRect(-14, 14, 28, 90, 4), '#C9CEDF'),
    at(flag('#E8455E', '可'), -118, -54),
    at(flag('#3D7FE0', '诺'), 112, -54),
  ),
  treaty,
  banner: card.rivals(
    '#FBD5DD',
    { sex: 'f', hair: 'long', hairColour: 'brown', mood: 'angry' },
    { hair: 'short', mood: 'angry' },
    stack(
      cel(ellipse(0, 0, 30), '#3D2436'),
      fill(ellipse(-10, -11, 9, 7), '#FFFFFF', { opacity: 0.85 }),
      burst(8, 44, '#FFCB3D'),
    ),
  ),
});
