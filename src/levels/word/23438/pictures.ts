/** A gym at nine in the evening: she sits on the ball, and over her stands one with a finger. */
import {
  at,
  cel,
  ellipse,
  fill,
  guest,
  head,
  LOOKS,
  line,
  live,
  type Mood,
  ownScene,
  ownScreen,
  type PersonOptions,
  type PoseName,
  path,
  person,
  pictures,
  polygon,
  poster,
  prop,
  rival,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const COACH: PersonOptions = { strong: true, hair: 'crew', outfit: 'sport', colour: '#FF7A59', skin: 'tan' };
const dumbbell = (colour: string) =>
  stack(
    line('M-34,0H34', '#3D2436', 16),
    line('M-34,0H34', '#C9C2DA', 8),
    cel(roundRect(-60, -26, 26, 52, 8), colour),
    cel(roundRect(34, -26, 26, 52, 8), colour),
  );
const towel = stack(
  cel(path`M-56,-30Q0,-44 56,-30L50,34Q0,22 -50,34z`, '#FFFFFF', { inside: line('M-54,14Q0,0 54,14', '#FF7A59', 9) }),
);

/** Round by round something is tidied away. */
const TIDY = ['#FF7A59', '#4FB4C8', '#FFC94D', '#9B78F0', '#5CC94C', '#FF86AE', '#3D7FC4', '#F2A33A', '#E8455E'];
/** What he had planned, and what is done. */
const board = (text: string, plan: string) =>
  stack(
    cel(roundRect(-94, -92, 188, 186, 10), '#FFFFFF', { shade: '#D9DEEE' }),
    at(words(plan, 25, { colour: '#7A86B8' }), 0, -64),
    at(words(text, 38), 0, -18),
    at(words('正正正', 46, { colour: '#D9404E' }), 0, 46),
  );
/** Others lie on it and roll; she sits. */
const ball = stack(
  fill(ellipse(0, 300, 170, 20), '#43304A', { opacity: 0.35 }),
  cel(ellipse(0, 150, 172, 152), '#41BCCB', {
    inside: line('M-172,120Q0,190 172,120M-160,186Q0,256 160,186M-120,60Q0,110 120,60', '#2E93A2', 7),
  }),
);
/** Chalk that gets fainter towards where hands and towels go. */
const FADING = ['#B4B4E4', '#D98A98', '#7C7CB4', '#66669E', '#5C5C94', '#585890'];
const gym = ownScene(
  fill(path`M0,0H1000V780H0z`, '#4A4A82'),
  fill(path`M0,0H1000V64H0z`, '#3C3C70'),
  // He has never stopped counting, and the board was full long ago.
  [96, 152, 208, 264, 320, 376, 430].map((y, i) =>
    at(words('正正正正正正正', 46, { colour: FADING[i] ?? '#56568E' }), 664 + (i % 2) * 16, y, {
      turn: (i % 3) - 1,
    }),
  ),
  rod('M160,370H430M190,370V460M400,370V460', '#9AA6C4', 11),
  fill(polygon([350, 240], [422, 240], [760, 640], [10, 640]), '#FFF0A8', { opacity: 0.22 }),
  rod('M386,0V190', '#2F2F58', 6),
  fill(path`M0,460H1000V780H0z`, '#6A5A86'),
  line('M0,460H1000', '#332F5E', 12),
  // The mat, as far as one can see.
  cel(polygon([240, 472], [480, 472], [596, 680], [20, 680]), '#E8A23C', {
    inside: line('M226,500H500M180,550H530', '#C9842A', 6),
  }),
  [510, 566, 628, 700].map((y, i) =>
    at(
      words(i < 3 ? '正正正正' : '正正正正正正正正正正', 40 + i * 5, { colour: '#7C6C99' }),
      i < 3 ? 700 + i * 26 : 520,
      y,
    ),
  ),
);
/** The only light that is still on, and the cord that puts it out. */
const lamp = stack(
  rod('M26,40V84', '#F2C14E', 4, { line: 3 }),
  cel(ellipse(26, 88, 8), '#F2C14E', { line: 4 }),
  cel(ellipse(0, 46, 20), '#FFF3B0'),
  cel('M-46,44Q-42,0 0,-4Q42,0 46,44z', '#FF7A59'),
);
/** Nobody can be counted any more. */
const dark = stack(fill(path`M0,0H1000V780H0z`, '#14122E', { opacity: 0.86 }));
const calls = stack(
  prop('mobile-phone', 92, { turn: -12 }),
  cel(ellipse(34, -34, 26), '#E8455E'),
  at(words('9', 34, { colour: '#FFFFFF' }), 34, -34),
  line('M-48,-26q-12,26 0,52M-62,-34q-18,34 0,68', '#3D2436', 5),
);

/** Her last sentences, five to a character: until the last one he holds his weights up. */
const after = ownScreen(
  '#5A5A98',
  cel(roundRect(150, 430, 700, 270, 14), '#FFFFFF', { line: 6, shade: '#D9DEEE' }),
  at(words('最后一句', 58), 500, 482),
  [0, 1].map((row) =>
    at(words('正正正正正正正正正', 68, { colour: '#D9404E' }), 500, 566 + row * 80, { turn: row ? 1 : -1 }),
  ),
  fill('M0,1040h1000v800h-1000z', '#6A5A86'),
  line('M0,1040H1000', '#332F5E', 12),
  cel(polygon([170, 1190], [830, 1190], [960, 1400], [40, 1400]), '#F2A33A', { line: 6 }),
  // So far he has sweated.
  fill(
    ellipse(346, 1338, 150, 24) +
      ellipse(236, 1352, 60, 15) +
      ellipse(452, 1350, 66, 17) +
      ellipse(176, 1330, 18, 7) +
      ellipse(528, 1336, 20, 8),
    '#8FD3EE',
  ),
  [
    [206, 1130, 34],
    [236, 1226, 42],
    [480, 1120, 40],
    [464, 1238, 32],
    [500, 1290, 26],
  ].map(([x = 0, y = 0, size = 0]) => prop('droplet', size, { x, y, line: 4 })),
);
const barbell = stack(
  rod('M-196,0H196', '#C9C2DA', 13),
  [-1, 1].map((way) =>
    stack(
      cel(roundRect(way * 160 - 24, -130, 48, 260, 20), '#4A4A6E'),
      cel(roundRect(way * 196 - 14, -84, 28, 168, 12), '#E8455E'),
    ),
  ),
);
/** On the ball, and there she stays. */
const sits = (arm: PoseName, mood: Mood) => ({ pose: 'sit', armsDo: ['hips', arm], mood }) as const;

export default pictures('f23438', {
  bg: gym,
  nan: rival(
    '教练',
    { ...COACH, look: -1, holds: [undefined, prop('stopwatch', 66)] },
    {
      whole: [
        'point happy',
        'hips doubt',
        'give laugh',
        'up talk',
        'shrug smug',
        'cheer happy',
        'scold doubt',
        { pose: 'give', mood: 'happy', holds: [at(towel, 0, 20), undefined] },
        'point laugh',
      ],
    },
  ),
  nv: rival(
    'heManyi',
    { look: 1, outfit: 'sport', colour: '#E8455E', shadow: false },
    {
      whole: [
        // It is she who lifts, and he who counts: not for long.
        {
          pose: 'sit',
          mood: 'cry',
          armsDo: ['up', 'up'],
          holds: [undefined, at(barbell, -96, 0, { scale: 0.74 })],
        },
        sits('point', 'smug'),
        sits('scold', 'doubt'),
        sits('shrug', 'smug'),
        sits('think', 'happy'),
        sits('point', 'happy'),
        sits('give', 'smug'),
        sits('point', 'laugh'),
        sits('wave', 'happy'),
      ],
    },
  ),
  after,
  /** It is she who goes on now. */
  talks: live('heManyi', {
    mood: 'talk',
    look: -1,
    outfit: 'sport',
    colour: '#E8455E',
    pose: 'sit',
    armsDo: ['hold', 'hips'],
    holds: [prop('stopwatch', 80), undefined],
    shadow: false,
  }),
  done: guest('教练', {
    ...COACH,
    mood: 'cry',
    pose: 'squat',
    armsDo: ['up', 'up'],
    shadow: false,
  }),
  barbell,
  ball,
  seat: ball,
  ...Object.fromEntries(
    TIDY.map((colour, i) => [`tidy${i + 1}`, at(dumbbell(colour), 0, 0, { scale: 0.5, turn: 90 })]),
  ),
  lamp,
  dark,
  board: board('最后一个', '今天15个'),
  handbag: prop('handbag', 120),
  calls,
  towel,
  head1: head(COACH),
  head2: head(LOOKS.heManyi),
  banner: poster(
    '#4A4A82',
    'rays',
    [
      person({
        ...COACH,
        mood: 'laugh',
        armsDo: ['hips', 'up'],
        holds: [undefined, prop('stopwatch', 70)],
        shadow: false,
      }),
      218,
      250,
      { scale: 0.6 },
    ],
    [head({ ...LOOKS.heManyi, mood: 'dizzy' }), 98, 92, { scale: 0.96 }],
    [ball, 98, 140, { scale: 0.7 }],
  ),
});
