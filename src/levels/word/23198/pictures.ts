/** What she sees in the mirror: herself, a barber with a vision, and those who were here before her. */
import {
  anchors,
  at,
  cel,
  clipTo,
  cutOut,
  type Drawing,
  ellipse,
  fill,
  head,
  INK,
  LOOKS,
  light,
  line,
  type Mood,
  ownScene,
  ownScreen,
  type PersonOptions,
  type PoseName,
  path,
  person,
  phone,
  pictures,
  plaque,
  poster,
  potLid,
  prop,
  put,
  rival,
  roundRect,
  shine,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Worn in the duel, in the museum and by `head1`. The two pictures with headphones name the goatee
 * again in their own `wears`.
 */
const BARBER: PersonOptions = {
  hair: 'mohawk',
  hairColour: 'blue',
  outfit: 'vest',
  colour: '#3D2F5C',
  wears: ['goatee'],
};
/** One centimetre is marked. */
const ruler = stack(
  cel(roundRect(-17, -150, 34, 176, 5), '#FFD75E'),
  line('M-16,-130h14M-16,-108h9M-16,-86h14M-16,-64h9M-16,-42h14', '#8A5A36', 5),
  fill('M-14,-148h28v20h-28z', '#E8455E'),
);
/** Where he holds them ready, still within the mirror. */
const HIGH = { to: [84, 250] } as const;
/** Beside her ear. */
const NEAR = { to: [-132, 286] } as const;
/** As long as her arm. */
const shears = (turn = -8) => at(prop('scissors', 205, { y: 66, x: 6 }), 0, 0, { turn });

/**
 * Turned a little past a quarter, so the blades lie almost level. It goes with the arm at `NEAR`,
 * which brings them to her head.
 */
const cutting = at(prop('scissors', 170, { y: 56 }), 0, 0, { turn: 96 });

/** Who was here before her, and asked for a centimetre, too. */
const VISITORS: readonly (readonly [PersonOptions, () => Drawing])[] = [
  [
    { hair: 'bald', outfit: 'shirt', colour: '#F5A04A', mood: 'cry' },
    () => stack(line('M0,6Q-26,-40 6,-58T30,-96', INK, 9)),
  ],
  [{ hair: 'bald', outfit: 'checked', mood: 'shock' }, () => at(potLid(176), 0, 14)],
  [
    { hair: 'bald', outfit: 'tee', colour: '#6FB3E8', mood: 'sad' },
    () =>
      stack(
        cel('M-74,50C-82,-34 -40,-62 0,-62C40,-62 82,-34 74,50Q40,14 0,14Q-40,14 -74,50z', '#D3E84A'),
        line('M-56,-34Q-10,-12 -26,18M56,-34Q10,-12 26,18', '#FFFFFF', 8),
      ),
  ],
];
/**
 * Draws one visitor with what was left on top. `i` wraps around the list, so 3 would be the first
 * visitor again.
 */
const shorn = (i: number, more: PersonOptions) => {
  // The fallback is there for the type checker: with three visitors and indexes from 0 up, the
  // lookup finds one.
  const [look, top] = VISITORS[i % VISITORS.length] ?? [{}, () => stack()];
  // `more` comes after the visitor's own look and wins over it, and `shadow` comes last, so no
  // caller can switch it on.
  const options = { ...look, ...more, shadow: false };
  // Asked with the same options the person is drawn with, since the place of the hair has to fit
  // the pose: these visitors sit on the bench but stand in the museum.
  const [x, y] = anchors(options).hair;
  // The anchor counts upwards and the drawing downwards, hence the minus. The top is drawn after
  // the person, or the bald head would cover it.
  return stack(person(options), at(top(), x, -y));
};
/** Where they wait; it comes nearer whenever she is not looking. */
const bench = stack(
  cel(roundRect(-168, -190, 336, 84, 16), '#E07A5F'),
  [-136, 136].map((x) => cel(roundRect(x - 12, -70, 24, 74, 5), '#8A6A78')),
  cel(roundRect(-176, -104, 352, 40, 14), light('#E07A5F', 0.2)),
  at(shorn(0, { pose: 'sit', look: 1 }), -82, 0),
  at(shorn(1, { pose: 'sit', look: 1, armsDo: [undefined, 'point'] }), 82, 0),
);
/**
 * Apart from the bench because `before` moves the two separately. Its seat is at the same height,
 * -104, so all three visitors sit level.
 */
const stool = stack(
  cel(roundRect(-12, -70, 24, 74, 5), '#8A6A78'),
  cel(roundRect(-74, -104, 148, 40, 14), light('#E07A5F', 0.2)),
  shorn(2, { pose: 'sit', look: -1, armsDo: ['point', undefined] }),
);

/**
 * Drawn 1000 by 780, though `bg` clips it to the glass: only what lies between 170 and 830 across
 * and 60 and 640 down is seen. Door and sign have to stay within that.
 */
const shop = stack(
  fill(path`M0,0H1000V780H0z`, '#BFE9E0'),
  fill(Array.from({ length: 13 }, (_, i) => `M${i * 80},0h36v520h-36z`).join(''), '#CDF0E8'),
  fill(path`M0,500H1000V780H0z`, '#E9D9C8'),
  line('M0,500H1000', '#9AC4BC', 8),
  line('M0,560H1000M0,630H1000M300,500L220,780M500,500V780M700,500L780,780', '#D6C2AE', 5),
  // The door behind them, and the way out.
  cel(roundRect(500, 150, 150, 354, 6), '#5FA89E'),
  cel(path`M516,168H634V400H516z`, '#DDF5FA', { line: 4 }),
  at(words('出口', 34, { colour: '#FFFFFF' }), 575, 444),
);
/**
 * One outline with three uses: it clips the shop, cuts the hole in the frame and draws the line
 * around it. Change it here, and all three still fit.
 */
const glass = path`M170,60H830V640H170z`;
/**
 * The hole is really cut out, so the room and those who move in it show through a frame that
 * stands in front. That leaves 60 of wood at the sides and below, 40 above. The line follows after
 * the cut, which would otherwise take its inner half away.
 */
const frame = stack(cutOut(cel(roundRect(110, 20, 780, 680, 40), '#FFD27A'), glass), line(glass, INK, 9));

/** The shelf under the mirror, with what lies ready. */
const table = stack(
  cel(path`M-20,640H1020V800H-20z`, '#F4E3D0', { line: 4 }),
  fill(path`M-20,640H1020V652H-20z`, '#D9BFA6'),
  line('M226,690H352', INK, 27),
  line('M226,690H352', '#4FB6C9', 17),
  line('M236,700v22M252,700v22M268,700v22M284,700v22M300,700v22M316,700v22M332,700v22M346,700v22', INK, 8),
  cel(ellipse(716, 704, 74, 22), '#FFFFFF', { line: 4 }),
  cel(ellipse(716, 696, 42, 13), '#CDEBFA', { line: 4 }),
);

/** A cape over everything, and arms that come out from under it. */
const seated = (arms: PoseName, mood: Mood, more: PersonOptions = {}): PersonOptions => ({
  armsDo: [{ to: [-98, 150] }, arms],
  mood,
  ...more,
});

/** One centimetre of hair, upright. */
const hair = line('M0,0Q-22,-34 0,-58T6,-112', '#43304A', 15);
/**
 * `x` and `y` are the middle of the knot, which covers the top of the fringe; the fringe widens
 * from 18 to 28 over a height of 32.
 */
const tassel = (x: number, y: number) =>
  stack(cel(path`M${x - 9},${y}h18l5,32h-28z`, '#FFC94D', { line: 4 }), cel(ellipse(x, y, 11), '#FFD75E', { line: 4 }));
/** On a cushion under glass, its measure beside it. Origin at the pedestal's foot. */
const exhibit = stack(
  cel('M-150,-236H150L170,0H-170z', '#FFF6E3', { inside: fill('M60,-240H180V0H84z', '#EAD9C0') }),
  cel(roundRect(-180, -262, 360, 36, 8), '#FFC94D'),
  fill('M-146,-262V-470Q-146,-620 0,-620T146,-470V-262z', '#DDF5FA'),
  at(shine(130, '#FFFFFF', 0.9), -10, -440),
  cel('M-120,-330Q-60,-346 0,-340T120,-330Q132,-304 120,-278Q0,-262 -120,-278Q-132,-304 -120,-330z', '#E8506E', {
    inside: line('M-70,-318Q0,-296 70,-318', '#B8324A', 6),
  }),
  [-118, 118].map((x) => tassel(x, -290)),
  at(hair, -26, -334, { scale: 1.3 }),
  cel(roundRect(36, -492, 34, 160, 4), '#FFD75E', {
    line: 4.5,
    inside: line(
      'M36,-478H52M36,-460H46M36,-442H52M36,-424H46M36,-406H52M36,-388H46M36,-370H52M36,-352H46',
      '#8A5A36',
      4,
    ),
  }),
  line('M-14,-480H34M-14,-336H34', '#E8455E', 5, { dash: '9 9' }),
  line('M-146,-262V-470Q-146,-620 0,-620T146,-470V-262', INK, 7),
  line('M-114,-330V-470Q-110,-550 -60,-576', '#FFFFFF', 13),
  cel(ellipse(0, -630, 17), '#FFC94D'),
  at(plaque('一厘米', 50, { colour: '#8C2440' }), 0, -176),
);
/**
 * The hair is the one from the exhibit, 2.6 times as large: it stands from 130 up to about -161,
 * well inside a ground of 400 by 800. The phone is moved up by 60, so the hand that holds it is
 * below its middle.
 */
const snapshot = (turn: number) =>
  at(
    phone(stack(fill(path`M-200,-400H200V400H-200z`, '#B8324A'), at(hair, 0, 130, { scale: 2.6 })), { height: 150 }),
    0,
    -60,
    { turn },
  );
/**
 * Painted from back to front: wall, floor, beams, niche, and the exhibit last. The beams lean
 * inwards, the left one from around 220 to 300 through 500, the right one from around 780 to 500
 * through 700. The exhibit has its foot at 1150, below the edge of the floor at 1090, so it stands
 * on the floor and not against the wall.
 */
const museum = ownScreen(
  fill('M0,0h1000v1750h-1000z', '#7C4A6E'),
  fill(Array.from({ length: 12 }, (_, i) => `M${i * 90},0h34v1180h-34z`).join(''), '#8A5680'),
  cel('M-20,1090H1020V1770H-20z', '#C98A5A'),
  [220, 780].map((x) =>
    stack(
      fill(path`M${x - 30},500L${x < 500 ? 300 : 500},900H${x < 500 ? 500 : 700}L${x + 30},500z`, '#FFE9A0', {
        opacity: 0.3,
      }),
      cel(path`M${x - 46},510L${x - 24},460H${x + 24}L${x + 46},510z`, '#FFD75E'),
    ),
  ),
  cel('M290,1092V640Q290,470 500,470T710,640V1092z', '#5E3454', {
    inside: line('M312,1092V646Q312,492 500,492T688,646V1092', '#FFC94D', 9),
  }),
  put(exhibit, 500, 1150),
);

/**
 * The entries of `whole` count from 0, and the steps rely on number 10. For the girl it is the
 * tuft, worn once she has lost; for the barber it is empty hands, worn when `shears` is touched in
 * round 10, right after the picture that holds them. Put new pictures elsewhere, and those steps
 * show the wrong one. `bench` and `stool` stay out of `bg`, as they have to move.
 */
export default pictures('f23198', {
  bg: ownScene(clipTo(shop, glass)),
  frame,
  table,
  bench,
  stool,
  girl: rival(
    'teacher',
    { look: 1, holds: [ruler, undefined], wears: ['glasses', ['blanket', '#7CC7E8']] },
    {
      whole: [
        seated('hold', 'happy'),
        seated('give', 'smug'),
        seated('hold', 'doubt'),
        seated('ears', 'scared'),
        seated('point', 'calm'),
        seated('cover', 'shock'),
        seated('hold', 'happy'),
        seated('hold', 'wink', { tilt: 12 }),
        seated('hips', 'doubt'),
        seated('cheeks', 'scared'),
        seated('cheeks', 'cry', { hair: 'tuft' }),
      ],
    },
  ),
  boy: rival(
    '理发师',
    { ...BARBER, look: -1 },
    {
      whole: [
        { armsDo: [NEAR, 'hips'], mood: 'love', holds: [cutting, undefined] },
        { armsDo: ['give', 'think'], mood: 'doubt', holds: [prop('scissors', 130), undefined] },
        { armsDo: ['up', 'up'], mood: 'smug', holds: [prop('scissors', 130), prop('scissors', 130)] },
        { armsDo: [NEAR, 'think'], mood: 'love', holds: [cutting, undefined] },
        { armsDo: ['up', 'give'], mood: 'happy', holds: [prop('paintbrush', 150), undefined] },
        { armsDo: ['give', 'hips'], mood: 'smug', holds: [prop('fire', 110), undefined] },
        { armsDo: ['give', 'hips'], mood: 'wink', holds: [prop('credit-card', 110), undefined] },
        { armsDo: [NEAR, 'shrug'], mood: 'doubt', holds: [cutting, undefined] },
        { armsDo: ['point', 'hips'], mood: 'smug' },
        { armsDo: [NEAR, HIGH], mood: 'love', holds: [cutting, shears()], wears: ['goatee', 'headphones'] },
        { pose: 'up', mood: 'shock', wears: ['goatee', 'headphones'] },
      ],
    },
  ),
  museum,
  barber: rival('理发师', {
    ...BARBER,
    look: 1,
    mood: 'cry',
    armsDo: [{ to: [-78, 206] }, 'eyes'],
    holds: [at(prop('scissors', 104, { y: 34 }), 0, 0, { turn: 180 }), undefined],
  }),
  teacher: rival('宋芬先生', {
    ...LOOKS.teacher,
    look: -1,
    mood: 'smug',
    pose: 'hips',
    armsDo: ['point'],
  }),
  visitors: stack(
    [-285, -35, 215].map((x, i) =>
      at(shorn(i, { back: true, pose: 'up', holds: [undefined, snapshot(6)] }), x, 0, { scale: 0.95 }),
    ),
  ),
  scissors: prop('scissors', 150),
  lock: line('M-26,4Q-12,-22 6,-4T30,-8', '#43304A', 10),
  head1: head(BARBER),
  head2: head(LOOKS.teacher),
  banner: poster(
    '#8FD0C8',
    'stripes',
    ...[0, 1, 2].map((i) => [shorn(i, {}), 58 + i * 94, 322, { scale: 0.62 }] as const),
  ),
});
