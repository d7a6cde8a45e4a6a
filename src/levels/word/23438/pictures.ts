/** A gym at nine in the evening, when only one lamp is on and only one coach. */
import {
  at,
  cel,
  head,
  LOOKS,
  line,
  onFeet,
  type PersonOptions,
  path,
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

const COACH: PersonOptions = { strong: true, hair: 'crew', outfit: 'sport', colour: '#FF7A59', skin: 'tan' };
const dumbbell = (colour: string) =>
  stack(
    line('M-34,0H34', '#3D2436', 16),
    line('M-34,0H34', '#C9C2DA', 8),
    cel(roundRect(-60, -26, 26, 52, 8), colour),
    cel(roundRect(34, -26, 26, 52, 8), colour),
  );
const towel = stack(
  cel(path`M-56,-30Q0,-44 56,-30L50,34Q0,22 -50,34z`, '#FFFFFF', { inside: line('M-54,14Q0,0 54,14', '#FF7A59', 9) }),
);

/** Round by round she unpacks what he should eat. */
const SNACKS = [
  'steaming-bowl',
  'dumpling',
  'cooked-rice',
  'teacup-without-handle',
  'pot-of-food',
  'tangerine',
  'flatbread',
  'egg',
  'shortcake',
];

export default pictures('f23438', {
  bg: scene(
    place('washroom.lockers', { time: 'evening' }),
    put(dumbbell('#4FB4C8'), 130, 640, { scale: 1.3 }),
    put(dumbbell('#9B78F0'), 900, 690, { scale: 1.2 }),
  ),
  nan: rival(
    '教练',
    { ...COACH, look: 1, holds: [prop('stopwatch', 66), undefined] },
    {
      whole: [
        'point happy',
        'hips doubt',
        'give laugh',
        'up talk',
        'shrug smug',
        'cheer happy',
        'scold doubt',
        { pose: 'give', mood: 'happy', holds: [undefined, at(towel, 0, 20)] },
        'point laugh',
      ],
    },
  ),
  nv: rival(
    'heManyi',
    { look: -1, outfit: 'sport', colour: '#E8455E' },
    {
      whole: [
        { pose: 'give', mood: 'happy', holds: [prop('dumpling', 66), undefined] },
        'ears doubt',
        { pose: 'give', mood: 'smug', holds: [prop('steaming-bowl', 84), undefined] },
        { pose: 'give', mood: 'happy', holds: [prop('dumpling', 66), undefined] },
        'cheeks sad',
        'cover shy',
        { pose: 'give', mood: 'love', holds: [prop('pot-of-food', 90), undefined] },
        'point happy',
        'wave wink',
      ],
    },
  ),
  weights: stack(at(dumbbell('#FF86AE'), -30, 0), at(dumbbell('#FFC94D'), 40, -34, { turn: 24 })),
  ...Object.fromEntries(SNACKS.map((snack, i) => [`snack${i + 1}`, onFeet(prop(snack, 58))])),
  towel,
  head1: head(COACH),
  head2: head(LOOKS.heManyi),
  banner: poster(
    '#4FB4A0',
    'stripes',
    [head({ ...COACH, mood: 'laugh' }), 92, 98],
    [prop('stopwatch', 130), 222, 82],
    [at(dumbbell('#FF86AE'), 0, 0), 200, 158, { scale: 0.9, turn: -12 }],
  ),
});
