/** A phone that glows on the back seat of the night bus: fourteen missed calls, and not one name. */
import {
  at,
  bust,
  C,
  cel,
  clipTo,
  coin,
  type Drawing,
  electricFan,
  ellipse,
  fill,
  framed,
  gavel,
  gradient,
  guest,
  head,
  INK,
  LOOKS,
  line,
  live,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  portrait,
  poster,
  prop,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Entry i becomes the picture call(i + 1) and belongs to entry i of DOES, of CALLING and of the
 * callers and moods in the export, so a new or moved entry has to change in all of them. The
 * ringing order is kept apart, in CALLS: that starts with 2, so the first to ring is 接了就得吃, which
 * goes with grandma.
 */
const NOTES = [
  '别接',
  '接了就得吃',
  '三秒内接',
  '接着聊电扇',
  '月底才响',
  '还隔一条河',
  '没事准有事',
  '他没丢东西',
  '借我西装的',
  '先站直再接',
  '挑刺送水果',
  '裁判',
  '要零花钱',
  '先认错',
];
/** What he does when it rings, what he has at hand, and whether all of him is seen. */
const DOES: readonly (readonly [look: PersonOptions, thing?: Drawing, isWhole?: boolean])[] = [
  [{ pose: 'ears', mood: 'scared' }, prop('necktie', 96, { x: 122, y: -110 })],
  [{ pose: 'eat', mood: 'sick', weight: 0.9 }, prop('bowl-with-spoon', 110, { x: 108, y: -56 })],
  [{ pose: 'run', mood: 'shock' }, undefined, true],
  [{ pose: 'cheeks', mood: 'sleep' }, at(electricFan(170), 130, 0)],
  [{ pose: 'shrug', mood: 'cry' }, prop('money-with-wings', 100, { x: 128, y: -118 })],
  [{ armsDo: ['hips', 'salute'], mood: 'doubt' }, prop('chopsticks', 100, { x: 126, y: -90 })],
  [{ pose: 'cheeks', mood: 'sick' }, prop('thermometer', 100, { x: 124, y: -118 })],
  [{ pose: 'up', mood: 'shock' }, prop('flashlight', 90, { x: 128, y: -70, flip: true })],
  [{ pose: 'crossed', outfit: 'vest', mood: 'sad' }, prop('snowflake', 80, { x: 124, y: -118 })],
  [{ armsDo: [undefined, 'salute'], mood: 'shock' }, prop('straight-ruler', 110, { x: -120, y: -90, turn: 45 })],
  [{ pose: 'hold', mood: 'shy' }, prop('red-apple', 96, { y: -40 })],
  [{ pose: 'scold', mood: 'angry' }],
  [{ armsDo: ['hips', { to: [92, 230] }], mood: 'doubt', holds: [undefined, coin('', 80)] }],
  [{ pose: 'kneel', mood: 'shy', side: 'right' }, undefined, true],
];
/** Half the width of what the phone shows, and its height up and down from the middle. */
const SCREEN = roundRect(-162, -286, 324, 572, 26);
/** What he has written instead of a name, a place for the caller's face, and himself whenever that one rings. */
const call = (text: string, i: number) => {
  // A missing row falls back to an empty look, which draws him as a bust with nothing beside him.
  // Rows 3 and 14, where he runs and kneels, ask for the whole figure because those poses need the
  // legs. That branch does not draw the thing, so a row marked as whole would lose one.
  const [look, thing, isWhole] = DOES[i] ?? [{}];
  // The look is spread last so that it wins over his usual appearance: row 9 swaps his outfit for
  // a vest, row 2 changes his weight. What a row does not name stays as in LOOKS.
  const he = { ...LOOKS.chengNuo, shadow: false, ...look };
  // Painted from back to front, then cut to the rounded screen; the backgrounds are 340 wide
  // against its 324, so no gap shows at the sides. He stands at y 216, and the dark bar from 212
  // down is drawn after him to hide where he is cut off. The dashed circle at y -116 marks the
  // caller's place: FACE lies 116 above PHONE, so a change here needs the same change there. The
  // words come after the figure and are held to a width of 300, inside the screen.
  return clipTo(
    stack(
      fill('M-170,-290H170V290H-170z', CALL_COLOURS[i % 4] ?? '#E4EEFF'),
      fill(ellipse(0, 300, 240, 250), '#FFFFFF', { opacity: 0.55 }),
      isWhole ? at(person(he), 0, 216, { scale: 0.56 }) : at(stack(bust(he, 50), thing), -14, 216, { scale: 0.98 }),
      fill('M-170,212H170V290H-170z', '#2B2357'),
      at(words(text, 58, { width: 300 }), 0, -232),
      fill(ellipse(0, -116, 76), '#FFFFFF', { opacity: 0.6 }),
      line(ellipse(0, -116, 76), '#6B6490', 5, { dash: '12 9' }),
      prop('telephone-receiver', 64, { y: -116 }),
      cel(ellipse(-76, 248, 25), '#FF5C6A', { line: 5 }),
      cel(ellipse(76, 248, 25), '#5CC94C', { line: 5 }),
    ),
    SCREEN,
  );
};
/**
 * Taken in turn by i % 4, so call 6, with i 5, gets the second colour and so do calls 2, 10 and
 * 14. It may stand below call because call first runs when the export is built; calling it above
 * this line would throw.
 */
const CALL_COLOURS = ['#BFD8FF', '#FFD9A8', '#C9F0D2', '#F3CDEB'];
/**
 * One colour for the wrist, the four fingers and the thumb, which are separate shapes and have to
 * look like one hand. The phone is drawn between wrist and fingers, so that the hand seems to
 * close round it.
 */
const SKIN = '#FBCBA6';
/** It hums in our hand, while its owner sleeps on her shoulder. */
const phone = stack(
  [-1, 1].map((side) =>
    line(
      path`M${side * 200},-250q${side * 16},-16 0,-32t0,-32M${side * 214},-214q${side * 12},-12 0,-24`,
      '#FFE066',
      7,
    ),
  ),
  cel('M-70,280Q-84,360 -70,460H90Q100,360 96,280z', SKIN, { line: 6 }),
  cel(roundRect(-176, -302, 352, 604, 40), '#2B2357', { line: 7 }),
  [52, 96, 140, 184].map((y, i) => cel(roundRect(i ? 156 : 160, y, 42, 38, 17), SKIN, { line: 5 })),
  at(cel(roundRect(-24, -62, 46, 130, 22), SKIN, { line: 6 }), -184, 128, { turn: 14 }),
);
/** What they have in hand while it rings. */
const CALLING: readonly Drawing[] = [
  prop('laptop', 80),
  prop('dumpling', 80),
  prop('thong-sandal', 80),
  prop('screwdriver', 80),
  prop('old-key', 80),
  prop('takeout-box', 80),
  prop('pill', 80),
  prop('footprints', 80),
  prop('label', 80),
  prop('books', 80),
  prop('magnifying-glass-tilted-left', 80),
  prop('loudspeaker', 80),
  prop('lollipop', 80),
  prop('broken-heart', 80),
];
/** Who calls, as the other one has saved it; 270 × 470. */
const handset = (name: string, colour: string, ...picture: Drawing[]) =>
  stack(
    cel(roundRect(-135, -235, 270, 470, 36), '#2B2357'),
    clipTo(stack(fill(roundRect(-119, -215, 238, 430, 22), colour), picture), roundRect(-119, -215, 238, 430, 22)),
    at(words(name, 58), 0, -158),
    cel(ellipse(-56, 178, 26), '#FF5C6A', { line: 5 }),
    cel(ellipse(56, 178, 26), '#5CC94C', { line: 5 }),
  );
/**
 * Scatters discs by remainders instead of chance, so the picture is the same each time it is
 * built. The first one sits at the corner [x, y] with radius 7. In the 760 by 170 pane light 3 has
 * 813 % 760 = 53 and 366 % 170 = 26, which puts it at (-327, -334) with radius 22. The centres
 * stay within w and h, but a disc can reach past them by its radius. Both sizes must be above
 * zero, or the remainder is not a number.
 */
const lights = (count: number, [x, y]: readonly [number, number], [w, h]: readonly [number, number]) =>
  Array.from({ length: count }, (_, i) =>
    fill(
      ellipse(x + ((i * 271) % w), y + ((i * i * 37 + i * 11) % h), 7 + (i % 4) * 5),
      ['#FFCB3D', '#FF86AE', '#8FD8F5'][i % 3] ?? '#FFFFFF',
      { opacity: 0.35 },
    ),
  );
/** The last row of the night bus, rain and lights behind the pane. */
const backRow = stack(
  fill('M-500,-420H500V1040H-500z', '#4A3F78'),
  cel(roundRect(-420, -400, 840, 250, 34), '#6B6490', {
    inside: stack(fill(roundRect(-396, -380, 792, 206, 22), '#1A1E48'), lights(30, [-380, -360], [760, 170])),
  }),
  fill('M-500,-160Q0,-210 500,-160V1040H-500z', '#3F6FA8'),
  line('M-500,-160Q0,-210 500,-160', INK, 7),
);
/** As a wife keeps one ready: flat on the floor, ridges up. */
const penance = stack(
  cel('M-104,36L-74,-16H104L74,36z', '#E9B878', {
    line: 6,
    inside: line(
      'M-66,-12L-94,34M-42,-12L-70,34M-18,-12L-46,34M6,-12L-22,34M30,-12L2,34M54,-12L26,34M78,-12L50,34',
      '#A8682E',
      7,
    ),
  }),
  cel('M-104,36H74V48H-104z', '#C98A4E', { line: 6 }),
);

/**
 * The two spreads give matching keys: call1 to call14 are what the phone shows, 1 to 14 the
 * portraits that answer them, with caller, mood and thing all taken at the same i. In the last
 * scene each holds a handset at 0.39, about 105 by 183, moved 40 off the hand, to the right for
 * him and to the left for her. On hers the board is drawn before the man, who kneels at y 98,
 * within its slope from 78 to 130; drawn later it would cover his knees.
 */
export default pictures('f22910', {
  wall: framed(backRow, -500, -420, 1000, 1360),
  sleeps: live('chengNuo', { mood: 'sleep', face: { signs: [] }, tilt: -18, turns: 'left' }),
  /** The one in the next seat reads along. */
  nosy: guest('邻座', {
    sex: 'f',
    age: 'old',
    hair: 'curly',
    wears: ['glasses'],
    mood: 'laugh',
    look: 1,
    tilt: 14,
  }),
  reads: live('xuKe', { mood: 'doubt', tilt: -5 }),
  phone,
  /** The seats of the row before them, where all callers end up. */
  before: stack(
    [-400, -24].map((x) =>
      cel(roundRect(x, 140, 372, 300, 34), '#35588C', { line: 7, inside: line(path`M${x},166h372`, '#4F78B0', 8) }),
    ),
  ),
  ...Object.fromEntries(NOTES.map((text, i) => [`call${i + 1}`, call(text, i)])),
  /** The last row of the night bus, seen over the seats before it. */
  lap: ownScreen(
    fill('M0,0H1000V1750H0z', gradient(['#2B2357', '#4A3F78'])),
    cel(roundRect(150, 380, 780, 330, 40), '#6B6490', {
      inside: stack(fill(roundRect(176, 404, 728, 282, 24), '#1A1E48'), lights(26, [190, 420], [700, 250])),
    }),
    fill('M0,790Q500,730 1000,790V1750H0z', '#3F6FA8'),
    line('M0,790Q500,730 1000,790', INK, 7),
  ),
  he: live('chengNuo', {
    mood: 'shock',
    look: 1,
    tilt: 8,
    armsDo: [{ to: [12, 146] }, { to: [66, 150], goes: 'behind' }],
    holds: [
      at(
        handset(
          '先认错',
          '#FFD3DC',
          at(
            person({
              ...LOOKS.xuKe,
              mood: 'angry',
              shadow: false,
              armsDo: ['hips', 'up'],
              holds: [undefined, gavel(110)],
            }),
            0,
            146,
            { scale: 0.62 },
          ),
        ),
        40,
        -2,
        { scale: 0.39 },
      ),
      undefined,
    ],
  }),
  she: live('xuKe', {
    mood: 'smug',
    look: -1,
    tilt: -8,
    armsDo: ['hips', { to: [-17, 146] }],
    holds: [
      undefined,
      at(
        handset(
          '已原谅',
          '#CFF3E0',
          at(penance, 0, 94),
          at(
            person({
              ...LOOKS.chengNuo,
              mood: 'shy',
              pose: 'kneel',
              side: 'left',
              armsDo: [undefined, 'ears'],
              shadow: false,
            }),
            4,
            98,
            { scale: 0.6 },
          ),
          line(ellipse(0, -92, 40, 11), '#FFCB3D', 11),
        ),
        -40,
        -2,
        { scale: 0.39 },
      ),
    ],
  }),
  /** The seats of the row before them. */
  row: cel(roundRect(-520, 0, 1040, 300, 34), '#35588C', { line: 7, inside: line('M0,0V300', '#27436E', 9) }),
  ...Object.fromEntries(
    (
      [
        'boss',
        'grandma',
        'yanLi',
        'grandpa',
        'landlady',
        'rider',
        'doctor',
        'duanAn',
        'jiaHao',
        'teacher',
        'heManyi',
        'zhongLi',
        'chengGuo',
        'xuKe',
      ] as const
    ).map((who, i) => [
      i + 1,
      portrait(
        {
          ...LOOKS[who],
          mood: (
            [
              'talk',
              'happy',
              'angry',
              'smug',
              'calm',
              'laugh',
              'calm',
              'doubt',
              'smug',
              'happy',
              'smug',
              'wink',
              'laugh',
              'doubt',
            ] as const
          )[i],
        },
        CALLING[i],
      ),
    ]),
  ),
  banner: poster(
    '#2B2357',
    'night',
    [head({ ...LOOKS.chengNuo, mood: 'scared', look: 1 }), 96, 112, { scale: 1.06 }],
    [
      stack(
        cel(roundRect(-62, -112, 124, 224, 20), '#3D2436'),
        fill(roundRect(-52, -98, 104, 196, 12), '#8FB8FF'),
        at(words('别接', 44, { colour: '#FFFFFF', line: 6 }), 0, -20),
        at(stack(fill(ellipse(0, 0, 20), C.green), prop('telephone-receiver', 24, { line: 0 })), 26, 50),
        at(fill(ellipse(0, 0, 20), C.red), -26, 50),
      ),
      226,
      104,
      { turn: 8, scale: 0.94 },
    ],
  ),
});
