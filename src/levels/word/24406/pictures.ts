/** The meeting room on a Monday: the big chair is taken by somebody with a tie and eight sentences. */

import {
  at,
  cel,
  creature,
  fill,
  head,
  line,
  note,
  type PersonOptions,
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

const HR: PersonOptions = { hair: 'fringe', outfit: 'suit', colour: '#6C7BB8', wears: ['glasses'] };
/** What each question is about. */
const ITEMS = [
  'peanuts',
  'folding-hand-fan',
  'bookmark-tabs',
  'roasted-sweet-potato',
  'fishing-pole',
  'hot-beverage',
  'purse',
  'alarm-clock',
];
const tie = cel(path`M-12,-44H12L16,-30L22,26L0,46L-22,26L-16,-30z`, '#E0453A', {
  inside: line('M-16,-28H16', '#FFD43B', 5),
});
const bird = stack(prop('parrot', 220), at(tie, -50, 6, { scale: 0.86, turn: 10 }));

export default pictures('f24406', {
  bg: scene(place('officeFloor.meeting', { things: 'none' })),
  throne: stack(
    cel(roundRect(-130, -190, 260, 320, 60), '#7A4632', {
      inside: fill(roundRect(-100, -160, 200, 240, 44), '#9A5F44'),
    }),
  ),
  boy: creature('秘书', bird),
  girl: rival(
    '任适',
    { ...HR, look: -1 },
    {
      whole: [
        { mood: 'scared', pose: 'hold', holds: [prop('clipboard', 96), undefined] },
        'hot',
        'give doubt',
        'shrug shock',
        'cheer happy',
        'tired',
        'hold shy',
        'salute happy',
      ],
    },
  ),
  ...Object.fromEntries(ITEMS.map((item, i) => [`item${i + 1}`, prop(item, 68)])),
  table: stack(
    cel(path`M-420,-30H230L290,110H-480z`, '#B8763A', { inside: line('M-430,0H240', '#D9974A', 8) }),
    prop('microphone', 80, { x: -150, y: -50 }),
    at(note(['郝总'], { width: 110, height: 56 }), 60, -44),
    prop('teacup-without-handle', 64, { x: -250, y: -46 }),
  ),
  ball: prop('wastebasket', 80),
  head1: prop('parrot', 84),
  head2: head(HR),
  banner: poster(
    '#8FB8E8',
    'rays',
    [cel(roundRect(-90, -90, 180, 240, 50), '#7A4632'), 120, 90],
    [bird, 124, 96, { scale: 0.72 }],
    [prop('microphone', 70), 232, 110],
  ),
});
