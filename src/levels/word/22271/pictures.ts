/** The galley of a space station: the Earth in the window, and one last jar. */
import {
  at,
  cel,
  ellipse,
  fill,
  gradient,
  head,
  line,
  ownScene,
  type PersonOptions,
  pictures,
  poster,
  prop,
  rival,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const SHE: PersonOptions = {
  sex: 'f',
  hair: 'tail',
  outfit: 'worker',
  colour: '#F4F2FA',
  legs: '#F4F2FA',
  shadow: false,
};
const HE: PersonOptions = { hair: 'fringe', outfit: 'worker', colour: '#FFB54A', legs: '#FFB54A', shadow: false };
const jar = stack(
  cel('M-40,-30C-54,-10 -54,44 -40,56H40C54,44 54,-10 40,-30z', '#D9352A', {
    inside: fill(ellipse(-20, 10, 7) + ellipse(16, 30, 8) + ellipse(20, -6, 5), '#FFB03A'),
  }),
  cel(roundRect(-42, -52, 84, 24, 8), '#FFD75E'),
  cel(roundRect(-32, -8, 64, 40, 5), '#FFF6E3', { line: 4 }),
  at(words('辣', 32, { colour: '#D9352A' }), 0, 12),
);
const station = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#C9D3EA', '#9AA8CF'])),
  line('M0,118H1000M0,660H1000M150,118V660M850,118V660', '#7F8DB8', 7),
  [60, 920].map((x) =>
    [200, 330, 460, 590].map((y) => cel(roundRect(x - 44, y - 46, 88, 92, 12), '#DCE4F5', { line: 4 })),
  ),
  cel(ellipse(500, 360, 300, 232), '#EEF3FC'),
  cel(ellipse(500, 360, 266, 200), '#1F2350'),
  fill(
    Array.from({ length: 36 }, (_, i) => ellipse(270 + ((i * 89) % 460), 200 + ((i * 61) % 300), 2 + (i % 3))).join(''),
    '#FFFFFF',
  ),
  prop('globe-showing-asia-australia', 240, { x: 500, y: 420 }),
  [230, 770].map((x) => cel(roundRect(x - 60, 690, 120, 60, 12), '#5F6FA8')),
  prop('cooked-rice', 56, { x: 150, y: 250 }),
  prop('cooked-rice', 56, { x: 860, y: 560, turn: 160 }),
  prop('chopsticks', 70, { x: 170, y: 560, turn: 40 }),
);

/** Evenly strewn and in no rows: the faces stay clean. */
const adrift = (i: number): [x: number, y: number] => [((i * 0.7549) % 1) * 380 - 190, ((i * 0.5698) % 1) * 320 - 160];

export default pictures('f22271', {
  bg: station,
  girl: rival(
    '云朵',
    { ...SHE, look: 1 },
    {
      whole: [
        'give smug',
        'shrug calm',
        { pose: 'cover', mood: 'shy' },
        { pose: 'give', mood: 'happy', holds: [undefined, prop('spoon', 70)] },
        'wave wink',
        'up laugh',
        'up happy',
        'hang talk',
        'cheeks love',
        'bar happy',
      ],
    },
  ),
  boy: rival(
    '高远',
    { ...HE, look: -1 },
    {
      whole: [
        'give doubt',
        'up happy',
        'scold angry',
        { pose: 'hips', mood: 'smug', holds: [prop('wrench', 70), undefined] },
        'cheeks shy',
        'think doubt',
        'wave calm',
        'crossed doubt',
        'hold love',
        'shrug sad',
      ],
    },
  ),
  jar,
  drops: stack(
    Array.from({ length: 17 }, (_, i) =>
      cel(ellipse(...adrift(i), 11 + (i % 4) * 4), i % 3 ? '#E8402F' : '#FF9B2E', {
        line: 3.5,
      }),
    ),
    Array.from({ length: 8 }, (_, i) =>
      prop('hot-pepper', 52, { x: adrift(i + 17)[0], y: adrift(i + 17)[1], turn: i * 67, line: 3.5 }),
    ),
  ),
  head1: head(SHE),
  head2: head(HE),
  banner: poster(
    '#1F2350',
    'night',
    [jar, 151, 92, { scale: 1.3, turn: 18 }],
    [prop('globe-showing-asia-australia', 80), 40, 40],
    [prop('astronaut', 90), 258, 110, { turn: -16 }],
  ),
});
