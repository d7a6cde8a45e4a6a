/** A pavilion halfway up the mountain at noon; two women, one man, eighteen bottles. */
import {
  at,
  cel,
  ellipse,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  ownScene,
  type PersonOptions,
  pictures,
  poster,
  prop,
  rival,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

const COUSIN: PersonOptions = {
  sex: 'f',
  hair: 'twin',
  hairColour: 'chestnut',
  outfit: 'dress',
  colour: '#A8E0C0',
  wears: ['bow'],
};
const water = stack(
  cel(roundRect(-13, -22, 26, 56, 8), '#9FDCF5', { line: 4 }),
  cel(roundRect(-9, -34, 18, 14, 4), '#3FA7D6', { line: 4 }),
);
/** The one jar that has defeated everybody else. */
const pickles = stack(
  cel(roundRect(-44, -46, 88, 104, 20), '#D5EEF2', {
    inside: stack(prop('cucumber', 58, { x: -10, y: 8, line: 3 }), prop('hot-pepper', 44, { x: 18, y: 26, line: 3 })),
  }),
  cel(roundRect(-36, -62, 72, 20, 6), '#E8F7FA', { line: 4 }),
  at(cel(roundRect(-42, -12, 84, 24, 8), '#E0453A'), 54, -96, { turn: 28 }),
);
const hill = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#7FD0F2', '#E8F7E0'])),
  prop('sun-with-face', 150, { x: 850, y: 170 }),
  fill('M0,420Q200,240 430,400T1000,330V700H0z', '#9AD08A'),
  fill('M0,520Q260,400 560,500T1000,470V780H0z', '#7FC07A'),
  cel('M-20,600H1020V800H-20z', '#D9C4A0', {
    inside: line('M0,646H1000M0,704H1000M240,646V704M520,600V646M700,646V704', '#BFA67E', 6),
  }),
  [170, 830].map((x) => cel(roundRect(x - 20, 190, 40, 430, 6), '#D9534A')),
  cel('M60,210Q500,70 940,210L860,150Q500,20 140,150z', '#4F9A6A'),
  line('M190,540H810', '#D9534A', 16),
);

export default pictures('f3056', {
  bg: hill,
  node_bf: rival(
    'chengNuo',
    {},
    {
      whole: [
        'shrug scared',
        'give happy',
        'hold scared',
        'cover shy',
        'hips scared',
        'wave happy',
        'ears scared',
        'cheeks shy',
        'up shock',
      ],
    },
  ),
  node_lvcha: rival(
    '柳若',
    { ...COUSIN, look: 1 },
    {
      whole: [
        { pose: 'give', mood: 'sad', holds: [undefined, at(water, 0, 0, { scale: 1.3 })] },
        { pose: 'hold', mood: 'sick', wears: ['bow', ['backpack', '#FF86AE']] },
        'squat sad',
        'floor dizzy',
        'eyes sick',
        { pose: 'give', mood: 'happy', holds: [undefined, prop('camera', 76)] },
        { pose: 'give', mood: 'sad', holds: [undefined, prop('tangerine', 66)] },
        'cheeks shy',
        'up love',
        { pose: 'give', mood: 'smug', holds: [undefined, pickles] },
      ],
    },
  ),
  node_gf: rival(
    'xuKe',
    { look: -1 },
    {
      whole: [
        { pose: 'give', mood: 'calm', holds: [at(water, 0, 0, { scale: 1.3 }), undefined] },
        'point happy',
        'think doubt',
        'shrug calm',
        'salute wink',
        'up laugh',
        'crossed wink',
        'cheer happy',
        'point smug',
        'cheeks shock',
      ],
    },
  ),
  water,
  cap: cel(ellipse(0, 0, 26, 18), '#3FA7D6'),
  head1: head(COUSIN),
  head2: head(LOOKS.xuKe),
  banner: poster(
    '#7FD0C0',
    'rays',
    [at(water, 0, 0, { scale: 2.6 }), 196, 92, { turn: 10 }],
    [head({ ...COUSIN, mood: 'sad' }), 90, 98, { scale: 1.02 }],
  ),
});
