/** A barber's shop on a Sunday; in the mirror sit those who were here before her. */
import {
  at,
  bust,
  cel,
  fill,
  head,
  LOOKS,
  line,
  type Mood,
  note,
  ownScreen,
  type PersonOptions,
  type PoseName,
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

const BARBER: PersonOptions = {
  hair: 'mohawk',
  hairColour: 'blue',
  outfit: 'vest',
  colour: '#3D2F5C',
  wears: ['goatee'],
};
const ruler = stack(
  cel(roundRect(-13, -120, 26, 150, 5), '#FFD75E'),
  line('M-12,-100h12M-12,-80h8M-12,-60h12M-12,-40h8M-12,-20h12', '#8A5A36', 4),
);
const victims = stack(
  at(head({ hair: 'mohawk', hairColour: 'pink', mood: 'doubt' }), -104, 20, { scale: 0.66 }),
  at(head({ hair: 'tuft', mood: 'cry' }), 104, 24, { scale: 0.66 }),
);

/** Who was here before her: they would like to have a centimetre, too. */
const VISITORS: readonly PersonOptions[] = [
  { hair: 'tuft', mood: 'love' },
  { hair: 'mohawk', hairColour: 'pink', mood: 'shock' },
  { hair: 'bald', mood: 'cry' },
  { hair: 'receding', mood: 'laugh', wears: ['moustache'] },
];
/** One centimetre of hair on velvet, in gold, between two lamps. */
const museum = ownScreen(
  fill('M0,0h1000v1750h-1000z', '#7C4A6E'),
  fill(Array.from({ length: 12 }, (_, i) => `M${i * 90},0h34v1180h-34z`).join(''), '#8A5680'),
  cel('M-20,1180H1020V1770H-20z', '#C98A5A'),
  [230, 770].map((x) =>
    stack(
      fill(path`M${x - 30},500L${x - 130},1180H${x + 130}L${x + 30},500z`, '#FFE9A0', { opacity: 0.22 }),
      cel(path`M${x - 46},510L${x - 24},460H${x + 24}L${x + 46},510z`, '#FFD75E'),
    ),
  ),
  cel(roundRect(290, 510, 420, 330, 18), '#FFC94D', { inside: line('M310,530H690V820H310z', '#E09A2E', 8) }),
  cel(roundRect(336, 556, 328, 238, 8), '#B8324A', { shift: [0, 0] }),
  cel(path`M400,720Q500,650 600,720Q620,760 500,764Q380,760 400,720z`, '#FFE9C8'),
  line('M486,700q8,-14 26,-8', '#43304A', 14),
  put(words('一厘米', 40, { colour: '#FFF6E3' }), 500, 610),
  put(note(['非卖品'], { width: 130, height: 58 }), 500, 880),
);

/** On the seat, with such arms. */
const seated = (arms: PoseName, mood: Mood): PersonOptions => ({ pose: 'sit', armsDo: [arms, arms], mood });

export default pictures('f23198', {
  bg: scene(place('smallShop.chair', { signs: ['就剪一厘米'] }), put(victims, 500, 270)),
  girl: rival(
    'teacher',
    { look: 1, colour: '#FFFFFF', holds: [ruler, undefined] },
    {
      whole: [
        seated('sit', 'happy'),
        seated('give', 'smug'),
        seated('hold', 'doubt'),
        seated('ears', 'scared'),
        seated('point', 'calm'),
        seated('cover', 'shock'),
        seated('hold', 'happy'),
        { ...seated('sit', 'wink'), tilt: 16 },
        seated('hips', 'doubt'),
        seated('cheeks', 'scared'),
      ],
    },
  ),
  boy: rival(
    '理发师',
    { ...BARBER, look: -1 },
    {
      whole: [
        { pose: 'give', mood: 'happy', holds: [prop('shower', 80), undefined] },
        'think love',
        { pose: 'up', mood: 'smug', holds: [prop('scissors', 130), undefined] },
        { pose: 'give', mood: 'love', holds: [prop('scissors', 100), undefined] },
        { pose: 'point', mood: 'doubt', holds: [undefined, prop('scissors', 100)] },
        { pose: 'give', mood: 'happy', holds: [prop('chestnut', 76), undefined] },
        { pose: 'give', mood: 'wink', holds: [prop('credit-card', 76), undefined] },
        { pose: 'up', mood: 'doubt', holds: [prop('scissors', 130), undefined] },
        'hips smug',
        { pose: 'give', mood: 'love', holds: [prop('mirror', 90), undefined] },
      ],
    },
  ),
  museum,
  barber: rival('理发师', {
    ...BARBER,
    look: 1,
    mood: 'cry',
    pose: 'hold',
    holds: [undefined, prop('scissors', 110)],
  }),
  teacher: rival('宋芬先生', {
    ...LOOKS.teacher,
    look: -1,
    mood: 'smug',
    pose: 'hips',
    armsDo: ['up'],
    holds: [ruler, undefined],
  }),
  visitors: stack(VISITORS.map((one, i) => at(bust(one), i * 200 - 300, 0, { scale: 0.74 }))),
  scissors: prop('scissors', 150),
  lock: line('M-26,4Q-12,-22 6,-4T30,-8', '#43304A', 10),
  head1: head(BARBER),
  head2: head(LOOKS.teacher),
  banner: poster(
    '#8FD0C8',
    'stripes',
    [head({ ...LOOKS.teacher, mood: 'scared' }), 96, 112, { scale: 1.05 }],
    [prop('scissors', 190), 216, 92, { turn: 200 }],
  ),
});
