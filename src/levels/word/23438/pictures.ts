/** A gym at nine in the evening, when only one lamp is on and only one coach. */
import {
  at,
  cel,
  ellipse,
  head,
  LOOKS,
  line,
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
  words,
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

/** Round by round something is tidied away. */
const TIDY = ['#FF7A59', '#4FB4C8', '#FFC94D', '#9B78F0', '#5CC94C', '#FF86AE', '#3D7FC4', '#F2A33A', '#E8455E'];
/** What he had planned, and what is done. */
const board = stack(
  cel(roundRect(-84, -62, 168, 124, 10), '#FFFFFF', { shade: '#D9DEEE' }),
  at(words('今天15个', 31), 0, -28),
  at(words('正正正', 42, { colour: '#D9404E' }), 0, 24),
);
const calls = stack(
  prop('mobile-phone', 92, { turn: -12 }),
  cel(ellipse(34, -34, 26), '#E8455E'),
  at(words('9', 34, { colour: '#FFFFFF' }), 34, -34),
  line('M-48,-26q-12,26 0,52M-62,-34q-18,34 0,68', '#3D2436', 5),
);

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
        'point smug',
        'hips smug',
        'scold doubt',
        'shrug smug',
        'ears shock',
        'point happy',
        'give smug',
        'point laugh',
        'wave happy',
      ],
    },
  ),
  weights: stack(at(dumbbell('#FF86AE'), -30, 0), at(dumbbell('#FFC94D'), 40, -34, { turn: 24 })),
  ...Object.fromEntries(
    TIDY.map((colour, i) => [`tidy${i + 1}`, at(dumbbell(colour), 0, 0, { scale: 0.5, turn: 90 })]),
  ),
  board,
  calls,
  towel,
  head1: head(COACH),
  head2: head(LOOKS.heManyi),
  banner: poster(
    '#4FB4A0',
    'plain',
    [cel(roundRect(10, 10, 282, 190, 12), '#FFFFFF', { shade: '#D9DEEE' }), 0, 0],
    [words('最后一个', 46), 134, 46],
    [words('正正正正正', 42, { colour: '#D9404E' }), 134, 102],
    [words('正正正正', 42, { colour: '#D9404E' }), 112, 152],
    [head({ ...COACH, mood: 'laugh', look: -1 }), 264, 128, { scale: 0.84 }],
  ),
});
