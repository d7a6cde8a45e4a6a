/** A cabin of the big wheel at dusk, ninety metres up; the only meeting he cannot leave. */
import {
  at,
  cel,
  ellipse,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  type Mood,
  ownScene,
  type PersonOptions,
  type PoseName,
  pictures,
  poster,
  prop,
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
const ticket = stack(cel(roundRect(-48, -26, 96, 52, 8), '#FFD75E'), at(words('六十', 28), 0, 0));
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
  day: stack(cel(roundRect(-44, -18, 88, 36, 5), '#FFFFFF'), at(words('假一天', 22, { colour: '#E0342A' }), 0, 0)),
  ticket,
  head1: head(CLEANER),
  head2: head(LOOKS.boss),
  banner: poster(
    '#6A4FA8',
    'night',
    [prop('ferris-wheel', 170), 96, 92],
    [head({ ...LOOKS.boss, mood: 'scared' }), 222, 100, { scale: 1.05 }],
  ),
});
