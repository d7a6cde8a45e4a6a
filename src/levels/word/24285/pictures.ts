/** Under the old tree behind the school: a biscuit tin for the people in a hundred years. */
import {
  at,
  cel,
  ellipse,
  fill,
  line,
  note,
  pictures,
  place,
  poster,
  prop,
  put,
  rival,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const longJohns = cel('M-34,-44H34L38,44H10L0,-8L-10,44H-38z', '#E8605A', {
  inside: line('M-34,-32H34', '#FFD9A0', 8),
});
const remote = stack(
  cel(roundRect(-17, -44, 34, 88, 9), '#4A4763'),
  fill(ellipse(0, -28, 6), '#E8605A'),
  fill([-10, 6, 22].map((y) => ellipse(-7, y, 4) + ellipse(7, y, 4)).join(''), '#FFFFFF'),
);
const eraser = cel(roundRect(-40, -20, 80, 40, 8), '#FFFFFF', { inside: fill('M-44,-24h44v48h-44z', '#3FA7D6') });
const peeled = stack(
  prop('tangerine', 78),
  cel('M-44,24Q-20,56 0,34Q20,56 44,24Q20,20 0,24Q-20,20 -44,24z', '#FFB54A', { line: 4 }),
);
const bowl = stack(cel('M-42,-14H42Q38,34 0,34Q-38,34 -42,-14z', '#FFFFFF'), cel(ellipse(0, -14, 42, 11), '#E8EEF8'));
const P = (name: string) => prop(name, 84);
const tin = stack(
  cel(roundRect(-90, -30, 180, 90, 14), '#E8605A', { inside: line('M-90,0H90', '#FFD9A0', 8) }),
  cel(ellipse(0, -30, 90, 22), '#5A3550'),
);

export default pictures('f24285', {
  bg: scene(
    place('park', { time: 'evening' }),
    put(
      fill(
        Array.from({ length: 40 }, (_, i) => ellipse((i * 97) % 1000, 560 + ((i * 41) % 200), 12, 7)).join(''),
        '#E89A3C',
      ),
      0,
      0,
    ),
  ),
  boy: rival(
    'chengGuo',
    { look: 1 },
    { whole: ['hips happy', 'think doubt', 'cold', 'point smug', 'shrug shock', 'cover scared', 'cheer laugh'] },
  ),
  girl: rival('xuKe', { look: -1 }, { whole: ['think calm', 'wave laugh', 'hold happy', 'shrug wink'] }),
  tin,
  tinFront: cel('M-90,-30Q0,14 90,-30V46Q90,60 76,60H-76Q-90,60 -90,46z', '#E8605A', {
    inside: line('M-90,6Q0,46 90,6', '#FFD9A0', 8),
  }),
  old: stack(at(tin, 0, 20, { scale: 0.7 }), note(['看完', '洗手'], { width: 96, height: 80, turn: -6 })),
  leaf: prop('fallen-leaf', 80),
  '1a': P('bell'),
  '1b': P('crown'),
  '1c': P('microphone'),
  '1d': P('straight-ruler'),
  '2a': P('cooking'),
  '2b': P('alarm-clock'),
  '2c': P('rooster'),
  '2d': P('toothbrush'),
  '3a': longJohns,
  '3b': P('fire'),
  '3c': P('sun'),
  '3d': P('scarf'),
  '4a': remote,
  '4b': P('shortcake'),
  '4c': P('socks'),
  '4d': P('tropical-fish'),
  '5a': peeled,
  '5b': P('rose'),
  '5c': P('love-letter'),
  '5d': P('wrapped-gift'),
  '6a': eraser,
  '6b': P('gem-stone'),
  '6c': P('automobile'),
  '6d': P('watch'),
  '7a': note(['家长会'], { width: 84, height: 84 }),
  '7b': P('ghost'),
  '7c': P('spider'),
  '7d': P('t-rex'),
  '8a': P('umbrella'),
  '8b': P('taxi'),
  '8c': P('sailboat'),
  '8d': P('hiking-boot'),
  '9a': bowl,
  '9b': P('glasses'),
  '9c': P('yarn'),
  '9d': P('blossom'),
  '10a': P('adhesive-bandage'),
  '10b': P('locked'),
  '10c': P('knot'),
  '10d': P('lotion-bottle'),
  banner: poster(
    '#7FB069',
    'rays',
    [prop('robot', 136), 78, 104],
    [longJohns, 216, 96, { scale: 1.65, turn: 6 }],
    [prop('red-question-mark', 54), 148, 40, { turn: 8 }],
  ),
});
