/** A cabin of the big wheel at dusk, ninety metres up; the only meeting he cannot leave. */
import {
  at,
  cel,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  LOOKS,
  line,
  live,
  type Mood,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  type PoseName,
  path,
  pictures,
  poster,
  prop,
  put,
  rival,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const CLEANER: PersonOptions = {
  sex: 'f',
  hair: 'bun',
  hairColour: 'grey',
  outfit: 'worker',
  colour: '#4FB8A8',
  weight: 0.4,
  wears: [['cap', '#4FB8A8']],
};
const lights = Array.from({ length: 70 }, (_, i) =>
  ellipse(110 + ((i * 131) % 780), 420 + ((i * 47) % 120), 3 + (i % 3)),
).join('');
const towers = Array.from({ length: 13 }, (_, i) => `M${90 + i * 66},560v${-60 - ((i * 53) % 90)}h50v200h-50z`).join(
  '',
);
const day = stack(
  cel(roundRect(-56, -19, 112, 38, 5), '#FFFFFF'),
  at(words('假一天', 25, { colour: '#E0342A' }), 0, 2),
  cel(roundRect(34, -28, 12, 18, 4), '#8FB8D9', { line: 4 }),
);
const RIM = 'M-80,250Q500,40 1080,250';
/** What one sees from below: the gondola, ten days of leave, and firm ground. */
const ground = ownScreen(
  fill('M0,0h1000v1750h-1000z', gradient(['#54408F', '#F08A7A'])),
  line(RIM, '#3D2436', 44),
  line(RIM, '#E8605A', 30),
  line('M500,150L120,-60M500,150L880,-60', '#E8605A', 16),
  put(stack(fill(towers, '#4A3A72'), fill(lights, '#FFE38A')), 0, 600),
  line('M500,150V470', '#3D2436', 22),
  cel(path`M290,520Q500,380 710,520z`, '#FFD75E'),
  cel(roundRect(304, 520, 392, 330, 26), '#FFF0C8', { shift: [0, 0] }),
  cel(path`M-20,1180H1020V1770H-20z`, '#6FBF7A'),
  cel(path`M120,1300Q500,1220 880,1300V1360H120z`, '#E8CFA0'),
  Array.from({ length: 10 }, (_, i) => put(day, 600 + (i % 2 ? 6 : -6), 874 + i * 38, { turn: i % 2 ? 4 : -4 })),
);
/** His shoes are off, and the sign hangs outside. */
const rail = stack(
  cel(roundRect(-210, -10, 420, 110, 22), '#E8605A'),
  note(['开会中'], { width: 130, height: 62, turn: -5 }),
  at(prop('mans-shoe', 62), -150, -30),
  at(prop('mans-shoe', 62), -104, -26),
);
const cabin = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#54408F', '#F08A7A'])),
  fill(towers, '#4A3A72'),
  fill(lights, '#FFE38A'),
  line('M150,0L420,330M850,0L580,330M500,0V330', '#FFFFFF', 7, { opacity: 0.35 }),
  cel('M-20,-20H1020V800H-20zM110,130V560H890V130z', '#E8605A', { shift: [0, 0] }),
  line('M110,130H890V560H110z', '#3D2436', 8),
  cel('M60,560H940V640H60z', '#FFD9A0', { inside: line('M60,582H940', '#F0B870', 8) }),
  at(words('限坐两人', 34, { colour: '#FFF6E3' }), 500, 100),
);

/** On the seat, with such arms. */
const seated = (arms: PoseName, mood: Mood): PersonOptions => ({ pose: 'sit', armsDo: [arms, arms], mood });

export default pictures('f22990', {
  bg: cabin,
  girl: rival(
    '卫大姐',
    { ...CLEANER, look: 1 },
    {
      whole: [
        seated('sit', 'calm'),
        seated('give', 'smug'),
        seated('shrug', 'doubt'),
        seated('hips', 'happy'),
        { ...seated('give', 'wink'), holds: [undefined, prop('sponge', 60)] },
        seated('think', 'doubt'),
        { ...seated('give', 'happy'), holds: [undefined, prop('fountain-pen', 66)] },
        seated('point', 'smug'),
        seated('cover', 'laugh'),
        seated('up', 'laugh'),
      ],
    },
  ),
  man: rival(
    'boss',
    { look: -1 },
    {
      whole: [
        seated('hips', 'smug'),
        seated('bar', 'happy'),
        seated('shrug', 'calm'),
        seated('cheeks', 'cry'),
        { ...seated('think', 'doubt'), holds: [undefined, undefined] },
        seated('give', 'wink'),
        seated('crossed', 'angry'),
        seated('eyes', 'scared'),
        seated('up', 'shock'),
        seated('hold', 'sad'),
      ],
    },
  ),
  day,
  pen: prop('fountain-pen', 84),
  ground,
  rail,
  free: live('boss', { pose: 'cheer', mood: 'laugh', wears: ['partyHat'] }),
  below: guest('卫大姐', {
    ...CLEANER,
    look: 1,
    mood: 'happy',
    pose: 'give',
    holds: [prop('bucket', 76), prop('soft-ice-cream', 84)],
  }),
  head1: head(CLEANER),
  head2: head(LOOKS.boss),
  banner: poster(
    '#6A4FA8',
    'night',
    [prop('ferris-wheel', 170), 96, 92],
    [head({ ...LOOKS.boss, mood: 'scared' }), 222, 100, { scale: 1.05 }],
  ),
});
