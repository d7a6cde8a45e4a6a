/** After dinner on a Tuesday: she whispers into her telephone, and out of the sofa's back grows a house full of ears. */
import {
  at,
  bust,
  C,
  type CastName,
  cel,
  ellipse,
  faceOf,
  fill,
  glow,
  gradient,
  head,
  LOOKS,
  line,
  live,
  type Mood,
  ownScene,
  ownScreen,
  path,
  pictures,
  poster,
  prop,
  put,
  roundRect,
  shade,
  stack,
  stillCat,
  window,
  words,
} from '../../../../kit/index.ts';

/** How each of them hears it, in the order of the questions. */
const HEARD: readonly (readonly [CastName, Mood])[] = [
  ['xuKe', 'shock'],
  ['chengNuo', 'shy'],
  ['chengGuo', 'scared'],
  ['yanLi', 'doubt'],
  ['grandpa', 'angry'],
  ['heManyi', 'smug'],
  ['boss', 'happy'],
  ['landlady', 'shy'],
  ['rider', 'laugh'],
  ['doctor', 'doubt'],
  ['duanAn', 'shock'],
  ['ghost', 'scared'],
];
const SOFA = '#3FA79B';
const WALL = ['#F7D7A8', '#F3CC96'] as const;
/** What she has not read. */
const sentTo = stack(
  cel(roundRect(-66, -112, 132, 224, 22), '#4A4763'),
  fill(roundRect(-54, -94, 108, 184, 10), '#EAF6FF'),
  cel(roundRect(-46, -78, 92, 54, 12), '#8FE08A', { line: 4 }),
  at(words('嘘……', 25), 0, -52),
  at(words('发给', 26), 0, 8),
  at(words('全楼', 42, { colour: C.red }), 0, 50),
);
const backOf = (width: number, height: number) =>
  cel(path`M0,${height}V60Q0,0 60,0H${width - 60}Q${width},0 ${width},60V${height}z`, SOFA, {
    inside: stack(
      line(
        path`M30,${height}V70Q30,30 70,30H${width - 70}Q${width - 30},30 ${width - 30},70V${height}`,
        shade(SOFA, 0.2),
        7,
      ),
      fill([0.2, 0.4, 0.6, 0.8].map((t) => ellipse(width * t, 110, 9)).join(''), shade(SOFA, 0.3)),
    ),
  });

/** Six behind and six before them, the ghost in the middle. */
const PLACES = [0, 1, 2, 3, 4, 5, 6, 7, 11, 8, 9, 10];
/** The bowl each of them has brought; the ghost would like some herbs with it. */
const guests = PLACES.map((who, i) => {
  const [name, mood] = HEARD[who] ?? ['ghost', 'shy'];
  const isGhost = name === 'ghost';
  const bowl = isGhost ? prop('herb', 120, { y: -50 }) : prop('bowl-with-spoon', 78, { y: -10 });
  const isLeft = i % 2 === 0;
  const hand = { to: [isLeft ? -46 : 46, 220] } as const;
  return at(
    bust(
      {
        ...LOOKS[name],
        mood: isGhost ? 'shy' : mood,
        armsDo: isLeft ? [hand, 'ears'] : ['ears', hand],
        holds: isLeft ? [bowl, undefined] : [undefined, bowl],
      },
      110,
    ),
    196 + (i % 6) * 122,
    i < 6 ? 760 : 930,
    { scale: 0.82 },
  );
});

export default pictures('f24220', {
  bg: ownScreen(
    WALL[0],
    fill(Array.from({ length: 13 }, (_, i) => roundRect(i * 80, 0, 38, 1750, 0)).join(''), WALL[1]),
    at(backOf(920, 1200), 40, 760),
  ),
  ...Object.fromEntries(HEARD.map(([who, mood], i) => [`${i + 1}b`, faceOf(who, mood)])),
  gallery: ownScene(
    '#F7D7A8',
    fill(Array.from({ length: 13 }, (_, i) => roundRect(i * 80, 0, 38, 780, 0)).join(''), '#F3CC96'),
    put(glow(260, '#FFF3C0'), 640, 330),
  ),
  edge: at(backOf(1040, 400), 0, 0),
  ...Object.fromEntries(HEARD.map(([who, mood], i) => [`ear${i + 1}`, head({ ...LOOKS[who], mood, look: -1 })])),
  cat: stillCat('peek', { mood: 'doubt', look: -1 }),
  granny: live('grandma', {
    mood: 'wink',
    look: 1,
    armsDo: [{ to: 'mouth' }, { to: [124, 226] }],
    holds: [undefined, at(sentTo, 14, -96, { scale: 0.78, turn: 8 })],
    shadow: false,
  }),
  supper: ownScreen(
    gradient(['#F7C98A', '#FFE3B8']),
    fill(Array.from({ length: 13 }, (_, i) => roundRect(i * 80, 0, 38, 1750, 0)).join(''), '#F3C083', { opacity: 0.5 }),
    put(window({ width: 240, height: 200, time: 'evening' }), 500, 470),
    guests.slice(0, 6),
    guests.slice(6),
    at(backOf(920, 900), 40, 900),
  ),
  banner: poster(
    '#F5A8C0',
    'dots',
    [head({ ...LOOKS.grandma, mood: 'wink', look: 1 }), 96, 118, { scale: 1.15 }],
    [sentTo, 236, 108, { scale: 0.86, turn: 9 }],
  ),
});
