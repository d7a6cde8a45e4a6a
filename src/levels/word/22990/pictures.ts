/** A cabin of the big wheel at dusk, ninety metres up; the only meeting he cannot leave. */
import {
  at,
  card,
  cel,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  INK,
  LOOKS,
  line,
  live,
  type Mood,
  ownScene,
  ownScreen,
  type PersonOptions,
  type PoseName,
  path,
  pictures,
  plaque,
  prop,
  rival,
  rod,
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
const lights = Array.from({ length: 90 }, (_, i) =>
  ellipse(12 + ((i * 337) % 970), 500 + ((i * 71) % 220), 3 + (i % 2)),
).join('');
const towers = Array.from({ length: 16 }, (_, i) => `M${i * 66 - 20},760v${-190 - ((i * 53) % 110)}h50v300h-50z`).join(
  '',
);
const dusk = gradient(['#4A3C8C', '#A8589A', '#F7A07A']);
const day = stack(
  cel(roundRect(-56, -19, 112, 38, 5), '#FFFFFF'),
  at(words('假一天', 25, { colour: '#E0342A' }), 0, 2),
  cel(roundRect(34, -28, 12, 18, 4), '#8FB8D9', { line: 4 }),
);
/** Another cabin of the wheel, far enough for a plain one. */
const neighbour = (x: number, y: number, colour: string) =>
  at(
    stack(
      line('M0,-70V-40', INK, 7),
      cel('M-52,-6Q0,-72 52,-6z', colour),
      cel('M-44,-6H44V40Q0,66 -44,40z', colour, { inside: fill('M-60,-8H60V20H-60z', '#FFE9B0') }),
    ),
    x,
    y,
  );
/** The wheel from so near that only a piece of its rim is seen. */
const wheel = stack(
  line('M-80,330Q500,-60 1080,330', INK, 42),
  line('M-80,330Q500,-60 1080,330', '#E8605A', 28),
  line('M-80,330Q500,-60 1080,330', '#FFE9B0', 8, { dash: '2 46' }),
  line('M500,130L200,-120M500,130L800,-120M20,280L-60,40M980,280L1060,40', '#E8605A', 14),
);
/** Open on our side, like a doll's house. Origin in the middle of its floor. */
const gondola = stack(
  line('M0,-690V-560', INK, 24),
  line('M0,-690V-560', '#C9D3E2', 13),
  cel('M-330,-500H330V30H-330z', '#FFF0C8', { shift: [0, 0] }),
  cel(roundRect(-270, -450, 540, 250, 20), '#7A5AA8', {
    inside: stack(
      fill('M-280,-460H280V-190H-280z', gradient(['#6A4A9E', '#F08F7A'])),
      at(stack(fill(towers, '#4A3A72'), fill(lights, '#FFE38A')), -500, -790),
    ),
  }),
  [-1, 1].map((side) =>
    stack(
      cel(roundRect(side * 218 - 92, -236, 184, 150, 26), '#E8605A', {
        inside: line(
          path`M${side * 218 - 50},-240v160M${side * 218},-240v160M${side * 218 + 50},-240v160`,
          '#C84A50',
          6,
        ),
      }),
      cel(roundRect(side * 218 - 104, -108, 208, 44, 16), '#F07F70'),
      cel(path`M${side * 218 - 88},-66h176v70h-176z`, '#C98A5A'),
    ),
  ),
  cel('M-366,-486Q-300,-620 0,-620T366,-486Q0,-520 -366,-486z', '#FFD75E', {
    inside: line('M-200,-640L-170,-480M0,-640V-490M200,-640L170,-480', '#F2A83A', 12),
  }),
  [-338, 338].map((x) => rod(path`M${x},-486V20`, '#C9D3E2', 14)),
);
const skirt = stack(
  cel('M-366,0H366L330,120Q0,170 -330,120z', '#E8605A', { inside: line('M-380,34H380', '#FFD75E', 12) }),
  cel(roundRect(-376, -12, 752, 30, 10), '#FFD75E'),
);
const cabin = ownScene(
  fill('M0,0h1000v780h-1000z', dusk),
  fill(towers, '#4A3A72'),
  fill(lights, '#FFE38A'),
  wheel,
  neighbour(66, 330, '#5FB8A8'),
  neighbour(940, 330, '#7FA8E8'),
  at(gondola, 500, 700, { scale: 0.9 }),
  at(skirt, 500, 706, { scale: 0.9 }),
);
/** What one sees from below: the gondola, ten days of leave, and firm ground. */
const ground = ownScreen(
  fill('M0,0h1000v1750h-1000z', dusk),
  at(stack(fill(towers, '#4A3A72'), fill(lights, '#FFE38A')), 0, 440),
  at(wheel, 60, 330),
  neighbour(170, 700, '#5FB8A8'),
  at(gondola, 560, 1010, { scale: 0.8 }),
  at(plaque('开会中', 58, { colour: '#E0342A' }), 560, 586),
  cel('M-20,1190Q500,1130 1020,1190V1770H-20z', '#6FBF7A'),
  cel('M120,1320Q500,1230 880,1320V1400H120z', '#E8CFA0'),
);
const chain = stack(Array.from({ length: 10 }, (_, i) => at(day, i % 2 ? 7 : -7, i * 34, { turn: i % 2 ? 5 : -5 })));
/** His shoes are off. */
const rail = stack(
  at(skirt, 0, 0, { scale: 0.8 }),
  at(prop('mans-shoe', 84), 158, -34),
  at(prop('mans-shoe', 84), 214, -28, { turn: 8 }),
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
        { ...seated('hold', 'calm'), holds: [undefined, prop('bucket', 92)] },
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
        { ...seated('hold', 'smug'), holds: [undefined, prop('briefcase', 104)] },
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
  free: live('boss', {
    pose: 'sit',
    mood: 'laugh',
    look: -1,
    shoes: 'bare',
    wears: [['headband', '#E0342A']],
    armsDo: [{ to: [-128, 128] }, 'up'],
    holds: [prop('coin', 74, { x: -16, y: 0 }), undefined],
    shadow: false,
  }),
  chain,
  // The slips hang from the roof.
  cord: line('M0,-150V0', INK, 6),
  below: guest('卫大姐', {
    ...CLEANER,
    look: 1,
    mood: 'happy',
    armsDo: [{ to: [-70, 214] }, { to: [104, 322] }],
    holds: [prop('soft-ice-cream', 92, { y: -20 }), undefined],
  }),
  head1: head(CLEANER),
  head2: head(LOOKS.boss),
  banner: card.plain(
    card.ground('night', '#6A4FA8'),
    [head({ ...CLEANER, mood: 'smug', look: 1 }), 78, 122, { scale: 0.84 }],
    [head({ ...LOOKS.boss, mood: 'scared', look: -1 }), 246, 122, { scale: 0.84 }],
    [
      cel('M-170,34Q-140,-44 0,-44T170,34Q0,14 -170,34z', '#FFD75E', {
        inside: line('M-86,-60L-74,40M0,-60V30M86,-60L74,40', '#F2A83A', 10),
      }),
      160,
      22,
    ],
    [at(day, 0, 0, { turn: -8 }), 160, 150, { scale: 0.9 }],
  ),
});
