/** The hall of an old house in winter: a red cloth, two stools, and a dog who wants to be married too. */
import {
  at,
  C,
  card,
  cel,
  creature,
  ellipse,
  fill,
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
const table = stack(
  cel(roundRect(-156, -16, 312, 24, 8), '#A8673A'),
  cel(roundRect(-140, 8, 20, 86, 4), '#8A5230'),
  cel(roundRect(120, 8, 20, 78, 4), '#8A5230'),
);
const cert = stack(
  cel(roundRect(-44, -30, 88, 60, 5), '#D8202F'),
  at(words('结婚证', 24, { colour: '#FFE08A' }), 0, 2),
);
const rice = (stuck: boolean) =>
  stack(
    stuck && prop('chopsticks', 74, { y: -40, turn: -44 }),
    cel('M-38,-8Q-38,-34 0,-36Q38,-34 38,-8z', '#FFFDF4'),
    cel('M-44,-8H44Q38,28 0,28Q-38,28 -44,-8z', '#7FB6D9'),
    !stuck && prop('chopsticks', 74, { x: 60, y: 20, turn: 44 }),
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
    {
      age: 'old',
      hair: 'crew',
      hairColour: 'white',
      outfit: 'tang',
      colour: '#4A5B8E',
      wears: ['glasses'],
      mood: 'happy',
      pose: 'sit',
    },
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
    {
      sex: 'f',
      age: 'old',
      hair: 'curly',
      hairColour: 'grey',
      outfit: 'tang',
      colour: '#D8404F',
      mood: 'smug',
      pose: 'sit',
    },
    {},
    { curlers: ['hair', at(curlers, 0, 4), false] },
  ),
  girl: repaired(
    '孙女',
    { sex: 'f', age: 'teen', hair: 'tail', outfit: 'winter', colour: '#FFCB3D', mood: 'laugh' },
    { leftArm: [{}, 'give'] },
  ),
  dog: creature('黄狗', prop('dog', 132)),
  dogface: prop('dog', 130),
  kennel: stack(
    cel('M-84,56V-20L0,-84L84,-20V56z', '#C98A4E'),
    cel('M-96,-14L0,-92L96,-14L82,2L0,-66L-82,2z', '#D8404F'),
    cel('M-36,56V20Q-36,-16 0,-16Q36,-16 36,20V56z', '#4A2A30'),
  ),
  rice: rice(true),
  rice2: rice(false),
  tea: stack(
    line('M-10,-34q-10,-14 0,-26t0,-26M12,-34q-10,-14 0,-26t0,-26', '#FFFFFF', 7, { opacity: 0.9 }),
    cel(roundRect(-26, -30, 52, 50, 8), '#FFFFFF', { inside: line('M-26,-14h52', C.red, 6) }),
  ),
  broom: prop('broom', 190),
  corner: stack(
    cel(roundRect(-44, -40, 88, 80, 8), '#B08A5C', {
      inside: line('M-44,-10H44M-44,16H44M-14,-40V40M14,-40V40', '#8A6238', 5),
    }),
  ),
  table,
  cert,
  banner: card.plain(
    card.ground('stripes', '#D8303F'),
    [prop('dog', 150), 151, 108],
    [at(words('囍', 60, { colour: '#FFD66B' }), 0, 0), 40, 40],
    [at(words('囍', 60, { colour: '#FFD66B' }), 0, 0), 262, 40],
    [prop('ribbon', 50), 151, 36],
  ),
});
