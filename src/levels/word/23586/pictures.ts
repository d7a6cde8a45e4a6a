/** A hot pot at a steamed window; two telephones with their faces down. */

import {
  at,
  cel,
  ellipse,
  guest,
  head,
  LOOKS,
  line,
  path,
  pictures,
  place,
  poster,
  prop,
  rival,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const phone = stack(cel(roundRect(-40, -26, 80, 52, 12), '#4A4763'), cel(ellipse(-24, -10, 8), '#8F8AAE', { line: 3 }));

/** Who could tell her, question by question: the first of each has vanished in the steam. */
const SOURCES = [
  ['mantelpiece-clock', 'watch', 'alarm-clock'],
  ['scroll', 'open-book', 'stopwatch'],
  ['window', 'radio', 'newspaper'],
  ['placard', 'man-cook', 'basket'],
  ['musical-score', 'loudspeaker', 'microphone'],
  ['pot-of-food', 'books', 'framed-picture'],
  ['door', 'receipt', 'bellhop-bell'],
  ['spiral-calendar', 'camera', 'birthday-cake'],
  ['mobile-phone', 'telephone', 'woman-health-worker'],
];
const puff = cel(
  path`M-30,38Q-50,34 -44,14Q-58,-4 -38,-16Q-36,-42 -8,-36Q14,-50 30,-30Q54,-26 46,0Q56,22 36,32Q20,48 2,38Q-16,48 -30,38z`,
  '#FFFFFF',
  { shade: '#EEDFD6', line: 4 },
);
/** On the shelf, in another order each time. */
const shelf = (things: readonly string[], round: number) =>
  stack(
    cel(roundRect(-132, 40, 264, 18, 6), '#9A5A3C'),
    things.map((thing, i) => {
      const x = ((i + round) % 3) * 86 - 86;
      return stack(prop(thing, 78, { x }), i === 0 && at(puff, x, 6));
    }),
  );
const phoneInHand = [undefined, prop('mobile-phone', 74)] as const;

export default pictures('f23586', {
  bg: scene(place('restaurant.window', { time: 'evening', weather: 'snow', things: 'none' })),
  nan: rival(
    'duanAn',
    { look: 1 },
    {
      whole: [
        { mood: 'smug', pose: 'crossed' },
        { mood: 'wink', pose: 'think' },
        { mood: 'laugh', pose: 'point' },
      ],
    },
  ),
  nv: rival(
    'doctor',
    { look: -1, outfit: 'shirt', colour: '#9FD3C7' },
    {
      whole: [
        { mood: 'doubt', pose: 'think' },
        { mood: 'scared', pose: 'cheeks' },
        { mood: 'laugh', pose: 'point' },
      ],
    },
  ),
  ...Object.fromEntries(SOURCES.map((things, i) => [`steam${i + 1}`, shelf(things, i)])),
  table: stack(
    cel(path`M-520,-70H520V120H-520z`, '#B8603F', { inside: line('M-520,-44H520', '#D98A5F', 8) }),
    prop('pot-of-food', 190, { y: -86 }),
    line('M-40,-190q-12,-20 0,-40t0,-40M10,-196q-12,-20 0,-40t0,-40', '#FFFFFF', 8, { opacity: 0.7 }),
    prop('cut-of-meat', 76, { x: -420, y: -70 }),
    prop('leafy-green', 76, { x: 420, y: -70 }),
  ),
  waiter: guest('服务员', { outfit: 'apron', colour: '#E0453A', mood: 'shock', pose: 'hold', holds: phoneInHand }),
  shouji: phone,
  head1: head(LOOKS.duanAn),
  head2: head(LOOKS.doctor),
  banner: poster(
    '#E8704A',
    'dots',
    [prop('pot-of-food', 130), 151, 78],
    [at(phone, 0, 0), 70, 150, { scale: 0.8 }],
    [at(phone, 0, 0), 232, 150, { scale: 0.8 }],
    [prop('backhand-index-pointing-down', 80), 62, 86],
    [prop('backhand-index-pointing-down', 80, { flip: true }), 242, 86],
  ),
});
