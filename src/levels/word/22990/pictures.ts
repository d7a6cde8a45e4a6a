/** A cabin of the big wheel at dusk, ninety metres up; the only meeting he cannot leave. */
import {
  at,
  card,
  cel,
  type Drawing,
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
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  type PoseName,
  path,
  pictures,
  prop,
  rival,
  rod,
  roundRect,
  shine,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Her cap repeats the colour of her clothes, so change both. The duel, the last screen, the button
 * head and the banner all start from this.
 */
const CLEANER: PersonOptions = {
  sex: 'f',
  hair: 'bun',
  hairColour: 'grey',
  outfit: 'worker',
  colour: '#4FB8A8',
  weight: 0.4,
  wears: [['cap', '#4FB8A8']],
};
/**
 * All ninety lights are joined into one path, so they cost one fill and take one colour. The
 * remainders scatter them without chance: i = 1 gives x 349, y 571 and radius 4, and no two share
 * an x. They use the same coordinates as towers, and the two have to be moved and scaled together.
 */
const lights = Array.from({ length: 90 }, (_, i) =>
  ellipse(12 + ((i * 337) % 970), 500 + ((i * 71) % 220), 3 + (i % 2)),
).join('');
/**
 * Sixteen blocks, each 50 wide, with a step of 66. The first move sets the top and the block hangs
 * 300 down from it, so i = 0 runs from y 570 to 870 and i = 1 from 517 to 817. The feet are
 * therefore uneven and need something in front or below in the same colour: the hill in outside,
 * the meadow in ground.
 */
const towers = Array.from({ length: 16 }, (_, i) => `M${i * 66 - 20},760v${-190 - ((i * 53) % 110)}h50v300h-50z`).join(
  '',
);
/**
 * Shared by the view from the cabin and the last screen, so that both show the same evening.
 */
const dusk = gradient(['#4A3C8C', '#A8589A', '#F7A07A']);
/**
 * One day of leave, with a paper clip that stands 9 above the edge to catch the slip before.
 * tenDays lifts each slip 96 above the origin first and turns it afterwards, so the nine swing
 * round one point, 14 degrees apart, and spread into a fan in her hand.
 */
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
/** Ninety metres up: the town is a toy, and a pigeon flies at eye level. */
const outside = stack(
  fill('M0,0h1000v780h-1000z', dusk),
  prop('cloud', 120, { x: 330, y: 470 }),
  [0, 1, 2, 3].map((i) =>
    at(stack(fill(towers, '#7A5494'), fill(lights, '#FFE38A')), i * 280 - 40, 420, { scale: 0.28 }),
  ),
  fill('M0,630Q500,600 1000,630V800H0z', '#4A3A72'),
  [0, 1, 2].map((i) => at(stack(fill(towers, '#4A3A72'), fill(lights, '#FFE38A')), i * 380 - 60, 400, { scale: 0.38 })),
  line('M0,700Q300,660 520,706T1000,690', '#8FB8E9', 16),
);
/** Open on our side, like a doll's house. Origin in the middle of its floor. */
const gondola = (view: Drawing, seats: readonly number[] = [-218, 218]) =>
  stack(
    line('M0,-690V-560', INK, 24),
    line('M0,-690V-560', '#C9D3E2', 13),
    cel('M-330,-500H330V30H-330z', '#FFF0C8', { shift: [0, 0] }),
    cel(roundRect(-290, -460, 580, 430, 20), '#7A5AA8', { inside: view }),
    seats.map((x) =>
      stack(
        cel(roundRect(x - 92, -236, 184, 150, 26), '#E8605A', {
          inside: line(path`M${x - 50},-240v160M${x},-240v160M${x + 50},-240v160`, '#C84A50', 6),
        }),
        cel(roundRect(x - 104, -108, 208, 44, 16), '#F07F70'),
        cel(path`M${x - 88},-66h176v70h-176z`, '#C98A5A'),
      ),
    ),
    cel('M-366,-486Q-300,-620 0,-620T366,-486Q0,-520 -366,-486z', '#FFD75E', {
      inside: line('M-200,-640L-170,-480M0,-640V-490M200,-640L170,-480', '#F2A83A', 12),
    }),
    [-338, 338].map((x) => rod(path`M${x},-486V20`, '#C9D3E2', 14)),
  );
/**
 * Not part of gondola, because it also has to serve alone: rail takes it at 0.86, the scale of the
 * gondola on the last screen, so that the two fit. Its top is as wide as the roof, 366 to either
 * side.
 */
const skirt = stack(
  cel('M-366,0H366L330,120Q0,170 -330,120z', '#E8605A', { inside: line('M-380,34H380', '#FFD75E', 12) }),
  cel(roundRect(-376, -12, 752, 30, 10), '#FFD75E'),
);
/**
 * The view in the window is the same town as outside, and the numbers cancel out: 1.25 times 0.8
 * is 1, and -625 times 0.8 plus 500 is 0, as -806 times 0.8 plus 645 is nearly 0. So the horizon
 * runs on through the glass without a break. Whoever moves or scales the cabin has to work out the
 * inner offset and scale again. The wheel is not in that view and disappears behind the cabin.
 */
const cabin = ownScene(
  outside,
  wheel,
  at(gondola(at(outside, -625, -806, { scale: 1.25 })), 500, 645, { scale: 0.8 }),
  at(skirt, 500, 650, { scale: 0.8 }),
);
/** What one sees from below: the gondola, ten days of leave, and firm ground. */
const ground = ownScreen(
  fill('M0,0h1000v1750h-1000z', dusk),
  at(stack(fill(towers, '#4A3A72'), fill(lights, '#FFE38A')), 0, 440),
  at(wheel, 60, 330),
  neighbour(170, 700, '#5FB8A8'),
  at(
    gondola(
      stack(
        fill('M-300,-470H300V0H-300z', gradient(['#6A4A9E', '#F08F7A'])),
        at(stack(fill(towers, '#4A3A72'), fill(lights, '#FFE38A')), -500, -790),
      ),
      [-104, 104],
    ),
    570,
    1030,
    { scale: 0.86 },
  ),
  cel('M-20,1190Q500,1130 1020,1190V1770H-20z', '#6FBF7A'),
  cel('M120,1320Q500,1230 880,1320V1400H120z', '#E8CFA0'),
);
/** Ten days in one hand, as a fan. */
const tenDays = stack(
  [-64, -50, -36, -22, -8, 6, 20, 34, 48].map((turn) => at(at(day, 0, -96, { turn: 90 }), 0, 0, { turn })),
  at(
    at(
      stack(
        cel(roundRect(-58, -84, 116, 168, 10), '#FFFFFF'),
        at(words('假', 62, { colour: '#E0342A' }), 0, -34),
        at(words('十天', 44, { colour: '#E0342A' }), 0, 34),
      ),
      0,
      -96,
    ),
    0,
    0,
  ),
);
/** His shoes are off. */
const rail = stack(
  at(skirt, 0, 0, { scale: 0.86 }),
  at(prop('mans-shoe', 84), 190, -34),
  at(prop('mans-shoe', 84), 246, -28, { turn: 8 }),
);

/** On the seat, with such arms. */
const seated = (arms: PoseName, mood: Mood): PersonOptions => ({ pose: 'sit', armsDo: [arms, arms], mood });

/**
 * seated gives both arms the same pose; where one arm differs, as with the bucket, armsDo has to
 * come after the spread or it would be overwritten. earPen and night are pictures of their own
 * because index.ts hides them when the pen or the lamp is tapped, and lit then takes the place of
 * the dark. next1 and next2 are moved in opposite directions before each round from the second on.
 * cord ends at its origin, so it hangs down to the point where it is placed. In free he is
 * barefoot since his shoes stand on rail, and below holds the fan of slips beside the ice cream.
 */
export default pictures('f22990', {
  bg: cabin,
  girl: rival(
    '卫大姐',
    { ...CLEANER, look: 1 },
    {
      whole: [
        {
          ...seated('hold', 'smug'),
          armsDo: ['hold', { to: [132, 176] }],
          holds: [prop('bucket', 92), at(note(['假条'], { width: 96, height: 100 }), 20, -36)],
        },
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
        { ...seated('hold', 'scared'), holds: [undefined, prop('briefcase', 104)] },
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
  /** Whoever sits there sinks while we rise. */
  next1: neighbour(0, 0, '#5FB8A8'),
  next2: neighbour(0, 0, '#7FA8E8'),
  day,
  pen: prop('fountain-pen', 84),
  /** Behind his ear, where he never looks. */
  earPen: at(prop('fountain-pen', 66), 50, 16, { turn: 104 }),
  dove: prop('dove', 66),
  lamp: stack(
    line('M0,0V40', INK, 6),
    cel('M-44,78Q-40,36 0,36Q40,36 44,78z', '#4FB8A8'),
    cel(ellipse(0, 80, 15, 13), '#FFF3C4', { line: 4 }),
    line('M30,78V112', INK, 4),
    cel(ellipse(30, 116, 7), '#E8605A', { line: 4 }),
  ),
  night: fill('M-700,-550H700V550H-700z', '#1E1440', { opacity: 0.66 }),
  lit: stack(shine(300, '#FFE9A0', 0.6), fill(ellipse(0, 14, 22, 20), '#FFF9D8')),
  ground,
  rail,
  /** Feet up on the rail: he is not getting off. */
  free: live('boss', {
    pose: 'sit',
    mood: 'laugh',
    look: -1,
    shoes: 'bare',
    legsDo: [{ to: [-66, 10] }, { to: [66, 10] }],
    armsDo: [{ to: [-140, 176] }, 'up'],
    holds: [prop('coin', 50, { x: -20, y: -4 }), prop('balloon', 150, { y: -60 })],
    shadow: false,
  }),
  // The slips hang from the roof.
  cord: line('M0,-150V0', INK, 6),
  below: guest('卫大姐', {
    ...CLEANER,
    mood: 'laugh',
    armsDo: [{ to: [-98, 196] }, { to: [104, 130] }],
    holds: [prop('soft-ice-cream', 92, { y: -20 }), at(tenDays, 6, 22, { scale: 0.9 })],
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
