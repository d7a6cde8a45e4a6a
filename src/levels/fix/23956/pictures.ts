/** An old hall in winter from the dog's height: faces above the table, feet below it, and a dog who wants to be married too. */
import {
  arm,
  at,
  bust,
  C,
  cel,
  creature,
  ellipse,
  fill,
  guest,
  light,
  line,
  ownScreen,
  type PersonOptions,
  path,
  person,
  photo,
  pictures,
  place,
  polygon,
  poster,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  shade,
  small,
  stack,
  vapour,
  words,
} from '../../../../kit/index.ts';

const BLUE = '#4A5B8E';
const GPA: PersonOptions = {
  age: 'old',
  hair: 'crew',
  hairColour: 'white',
  outfit: 'tang',
  colour: BLUE,
  wears: ['glasses'],
};
const GMA: PersonOptions = {
  sex: 'f',
  age: 'old',
  hair: 'curly',
  hairColour: 'grey',
  outfit: 'tang',
  colour: '#D8404F',
};
const GIRL: PersonOptions = { sex: 'f', age: 'teen', hair: 'tail', outfit: 'winter', colour: '#FFCB3D' };

const cloth = stack(
  cel('M-250,-220H250V170Q125,190 0,172Q-125,190 -250,170z', '#D8303F', {
    inside: line('M-170,-220V176M-60,-220V174M60,-220V174M170,-220V176', '#B0202F', 7),
  }),
  cel(roundRect(-270, -238, 540, 26, 8), '#8A5A3C'),
  at(words('囍', 110, { colour: '#FFD66B' }), 0, -140),
);
const shutter = (side: number) =>
  cel(roundRect(-46, -62, 92, 124, 6), '#B9784A', {
    inside: line(path`M-34,-40H34M-34,0H34M-34,40H34M${side * 34},-50V50`, '#8A5A3C', 5),
  });
const gap = stack(
  cel(roundRect(-54, -70, 108, 140, 6), '#BFE4F5'),
  line('M-36,-34q18,-14 34,0t34,0M-40,4q18,-14 34,0t34,0M-30,40q18,-14 30,0t26,0', '#FFFFFF', 6),
);
const cosy = stack(
  cel('M-58,16Q-66,-70 0,-76Q66,-70 58,16Q0,30 -58,16z', '#E8555F', {
    inside: line('M-56,-14Q0,0 56,-14M-52,-40Q0,-26 52,-40', '#FFD66B', 7),
  }),
  cel(ellipse(0, -82, 16), '#FFD66B'),
  cel('M52,-34L84,-52L78,-22L58,-10z', '#E8555F'),
);
const pot = stack(
  line('M34,-10Q66,-20 58,10Q52,26 34,22', '#3D2436', 16),
  line('M34,-10Q66,-20 58,10Q52,26 34,22', '#FFFFFF', 7),
  cel('M-30,4L-66,-20L-58,-30L-26,-16z', '#FFFFFF'),
  cel('M-38,30Q-50,-30 0,-32Q50,-30 38,30z', '#FFFFFF', { inside: line('M-50,4H50', C.red, 7) }),
  cel(ellipse(0, -36, 8), C.red, { line: 4 }),
);
const fog = fill(ellipse(-27, 0, 24, 20) + ellipse(27, 0, 24, 20), '#FFFFFF', { opacity: 0.9 });
const curlers = stack(
  [-44, -15, 15, 44].map((x, i) =>
    at(
      stack(
        cel(roundRect(-13, -17, 26, 34, 9), i % 2 ? C.pink : C.teal, { line: 3.5 }),
        line('M-9,-6h18M-9,4h18', '#FFFFFF', 3),
      ),
      x,
      Math.abs(x) / 3,
      { turn: x },
    ),
  ),
);
const odd = stack(
  line('M-10,-38L12,44', '#6B3A2E', 6),
  [-26, -2, 22].map((y, i) => cel(ellipse([-16, 14, -8][i] ?? 0, y, 8), C.yellow, { line: 3 })),
);
const even = stack([-26, -2, 22].map((y) => cel(ellipse(0, y, 8), C.yellow, { line: 3 })));
const WOODEN = '#A8673A';
const leg = (height: number) => cel(path`M-22,0H22L16,${height}H-16z`, shade(WOODEN, 0.18), { line: 5 });
/** As wide as the room; its left leg has always been too short. */
const table = stack(
  at(leg(176), -286, 8),
  at(leg(194), 292, 8),
  cel(roundRect(-352, -20, 704, 36, 8), WOODEN, { shade: shade(WOODEN, 0.25) }),
  line('M-330,-4H-60M-20,-4H180M220,-4H330', light(WOODEN, 0.2), 4),
);
const wad = stack(
  cel(polygon([-40, -12], [38, -16], [42, 12], [-44, 12]), '#D8202F'),
  line('M-36,0L38,-4', '#A81828', 4),
);
const drawer = stack(
  cel(polygon([-86, -30], [86, -30], [72, 8], [-72, 8]), '#5A3426'),
  cel(roundRect(-86, 4, 172, 52, 6), '#C98A5A'),
  cel(ellipse(0, 30, 11), '#FFD468', { line: 4 }),
);
/** Dressed for the occasion. */
const bride = stack(
  prop('dog', 150),
  at(prop('rose', 52), -18, -70, { turn: -20 }),
  cel('M-34,34Q0,52 34,30L28,50Q0,66 -30,52z', C.red, { line: 4 }),
);
const rice = (stuck: boolean) =>
  stack(
    stuck && prop('chopsticks', 74, { y: -40, turn: -44 }),
    cel('M-38,-8Q-38,-34 0,-36Q38,-34 38,-8z', '#FFFDF4'),
    cel('M-44,-8H44Q38,28 0,28Q-38,28 -44,-8z', '#7FB6D9'),
    !stuck && prop('chopsticks', 74, { x: 60, y: 20, turn: 44 }),
  );

/** Under the table: its boards above, and what has held it up for fifty years. */
const below = ownScreen(
  '#F0D9C4',
  fill('M0,600H1000V1130H0z', '#E9CDB4'),
  cel('M250,0H750V1130H250z', '#D8303F', {
    inside: line('M350,0V1130M450,0V1130M550,0V1130M650,0V1130', '#B0202F', 7),
  }),
  fill('M0,1130H1000V1750H0z', '#B5786E'),
  line('M0,1130H1000M0,1226H1000M260,1130L120,1345M740,1130L880,1345M500,1130V1345', '#9C6259', 6),
);
/** Somebody holds on from above. */
const grip = (x: number) =>
  [-27, -9, 9, 27].map((dx) => cel(roundRect(x + dx - 9, -30, 18, 56 - Math.abs(dx) / 2, 9), '#FBCBA6', { line: 4 }));
const plank = stack(
  cel('M-560,-460H560V20H-560z', shade(WOODEN, 0.3), {
    inside: line('M-560,-250H560M-560,-170H560M-560,-90H560', shade(WOODEN, 0.5), 6),
  }),
  cel('M-560,-26H560V34H-560z', WOODEN),
  [-340, -176, -60, 108, 214].map(grip),
  [262, 330].map((x) =>
    cel(roundRect(x - 20, -30, 40, 62, 20), '#F6E2C0', {
      line: 4,
      inside: line(path`M${x - 6},10V30M${x + 6},10V30`, '#3D2436', 3),
    }),
  ),
);
/** What hangs, hangs down. */
const ponytail = cel('M-34,0Q-46,90 -10,190Q8,214 18,186Q44,90 34,0z', '#3D3050', {
  inside: line('M-8,30Q-14,100 4,170', '#5A4A70', 5),
});
const YOUNG = { shadow: false, mood: 'shy' } as const;
/** The leg stands on the certificate, which has given way under it. */
const shortLeg = stack(
  at(
    photo(
      stack(
        at(small(bust({ ...YOUNG, outfit: 'tang', colour: BLUE, hair: 'crew' }, 30), 0.42), -30, 58),
        at(small(bust({ ...YOUNG, sex: 'f', outfit: 'tang', colour: '#D8404F', hair: 'twin' }, 30), 0.42), 32, 58),
      ),
      { width: 104, height: 94, turn: 12 },
    ),
    206,
    -52,
  ),
  cel('M-226,-66Q-60,-52 0,-34Q70,-52 216,-70L256,34Q90,44 0,60Q-100,44 -262,38z', '#FFF6E3'),
  cel('M-226,-86Q-60,-72 0,-54Q70,-72 216,-90L256,14Q90,24 0,40Q-100,24 -262,18z', '#D8202F', {
    inside: line('M-210,-68Q-80,-58 -62,-48M206,-72Q90,-60 62,-48', '#FFE08A', 5),
  }),
  at(words('结婚', 66, { colour: '#FFE08A' }), -146, -24, { turn: 4 }),
  at(words('证', 66, { colour: '#FFE08A' }), 138, -26, { turn: -4 }),
  fill(ellipse(0, 2, 72, 20), '#8A1020'),
  cel('M-62,-680H62L50,-2Q0,14 -50,-2z', WOODEN, {
    inside: line('M-22,-680L-16,-8M26,-680L20,-8', shade(WOODEN, 0.2), 5),
  }),
);

export default pictures('f23956', {
  bg: scene(
    place('countryHall.door', { size: 'full', weather: 'snow', things: 'none' }),
    put(cloth, 500, 800, { scale: 0.8 }),
  ),
  gap,
  shutterL: shutter(1),
  shutterR: shutter(-1),
  gpa: repaired(
    '爷爷',
    { ...GPA, mood: 'happy', pose: 'sit', look: -1 },
    { rightArm: ['hips'] },
    {
      fog: ['eyes', fog, false],
      cosy: ['hair', at(cosy, 0, 22), false],
      buttons: ['chest', odd, even],
      shoes: [
        'feet',
        stack(
          cel('M-52,-6Q-60,-26 -34,-26H-14Q-8,-14 -12,8H-46z', '#7A4A6E'),
          cel('M52,-6Q60,-26 34,-26H14Q8,-14 12,8H46z', '#7A4A6E'),
          cel(roundRect(-56, 4, 44, 14, 7), '#C9A27A'),
          cel(roundRect(12, 4, 44, 14, 7), '#C9A27A'),
        ),
        false,
      ],
    },
  ),
  gma: repaired(
    '奶奶',
    { ...GMA, mood: 'smug', pose: 'sit', look: 1 },
    {},
    { curlers: ['hair', at(curlers, 0, 4), false] },
  ),
  girl: repaired('孙女', { ...GIRL, mood: 'laugh' }, { leftArm: [{}, 'give'] }),
  dog: creature('黄狗', bride),
  dogLooks: stack(
    cel(roundRect(-46, -170, 92, 170, 30), '#F6E2C0', { inside: fill(ellipse(30, -90, 26, 34), '#D98A5A') }),
    at(prop('dog-face', 150), 0, 0, { turn: 180 }),
  ),
  ponytail,
  dogface: prop('dog', 130),
  kennel: stack(
    cel('M-84,56V-20L0,-84L84,-20V56z', '#C98A4E'),
    cel('M-96,-14L0,-92L96,-14L82,2L0,-66L-82,2z', '#D8404F'),
    cel('M-36,56V20Q-36,-16 0,-16Q36,-16 36,20V56z', '#4A2A30'),
  ),
  rice: rice(true),
  rice2: rice(false),
  tea: stack(at(vapour(80, 3, 26), 1, -48), pot),
  /** What it was knitted for. */
  capped: stack(pot, at(cosy, 0, 14, { scale: 0.76 })),
  cosy,
  broom: prop('broom', 190),
  corner: stack(
    cel(roundRect(-44, -40, 88, 80, 8), '#B08A5C', {
      inside: line('M-44,-10H44M-44,16H44M-14,-40V40M14,-40V40', '#8A6238', 5),
    }),
  ),
  table,
  wad,
  drawer,
  below,
  plank,
  shortLeg,
  reaches: at(arm('open', { sleeve: BLUE, size: 1.1, length: 660 }), 0, 0, { turn: 80 }),
  gpaLooks: guest('爷爷', { ...GPA, mood: 'shock', shadow: false }),
  gmaLooks: guest('奶奶', { ...GMA, mood: 'smug', shadow: false }),
  girlLooks: guest('孙女', { ...GIRL, mood: 'laugh', shadow: false }),
  banner: poster(
    '#D8303F',
    'plain',
    [words('囍', 74, { colour: '#FFD66B' }), 151, 44],
    [person({ ...GPA, mood: 'doubt', look: 1, shadow: false }), 62, 316, { scale: 0.7 }],
    [person({ ...GMA, mood: 'doubt', look: -1, shadow: false }), 240, 316, { scale: 0.7 }],
    [bride, 151, 132, { scale: 0.86 }],
  ),
});
