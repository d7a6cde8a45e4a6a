/** Two desk neighbours, chins on the desk, and a silkworm as long as a train that has crossed the border. */
import {
  at,
  card,
  cel,
  type Drawing,
  distant,
  ellipse,
  fill,
  guest,
  halfHidden,
  head,
  hushing,
  LOOKS,
  line,
  live,
  note,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  place,
  plaque,
  prop,
  rigOf,
  rival,
  rod,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const GIRL: PersonOptions = { sex: 'f', age: 'child', hair: 'bob', wears: ['bow'], outfit: 'school' };
const WOODEN = '#E2A45C';
const GRAIN = '#CF9450';
const rubber = (size: number) =>
  at(
    stack(
      cel(roundRect(-50, -28, 100, 56, 10), '#FFFFFF', { inside: fill('M-50,-28h52v56h-52z', '#5A8FE0') }),
      at(words('橡皮', 22, { colour: '#FFFFFF' }), -24, 0),
    ),
    0,
    0,
    { scale: size / 100 },
  );
const nameCard = (name: string) => (size: number) =>
  at(plaque(name, 44, { colour: '#FFF6E3', ink: '#3D2436' }), 0, 0, { scale: size / 110 });
const of = (name: string) => (size: number) => prop(name, size);
type Sized = (size: number) => Drawing;
/** What both have on the desk: first what she has the larger one of, then he. */
const PAIRS: readonly (readonly [hers: Sized, his: Sized])[] = [
  [of('leafy-green'), of('pencil')],
  [of('straight-ruler'), rubber],
  [of('cup-with-straw'), of('backpack')],
  [of('red-apple'), of('banana')],
  [of('candy'), of('cookie')],
  [of('crayon'), of('scissors')],
  [nameCard('安静'), nameCard('程果')],
  [of('books'), of('soccer-ball')],
  [of('kite'), of('flying-disc')],
  [of('feather'), of('bell')],
];
const [LARGE, SMALL] = [132, 62];
const laid = (thing: Drawing, x: number, size: number) =>
  stack(fill(ellipse(x, 0, size * 0.46, 9), '#B9793A'), at(onFeet(thing), x, 0));
const compared = ([hers, his]: (typeof PAIRS)[number], i: number) =>
  i === 6
    ? stack(laid(his(130), -190, 130), laid(hers(130), 190, 130))
    : stack(
        laid(hers(SMALL), -262, SMALL),
        laid(his(LARGE), -156, LARGE),
        laid(hers(LARGE), 156, LARGE),
        laid(his(SMALL), 262, SMALL),
      );

/** So many rings, the head at the left, a leaf in its mouth. */
const worm = (rings: number) => {
  const half = rings * 20;
  const bends = Array.from({ length: Math.ceil(rings / 2) }, (_, i) => i);
  const back = path`M${-half},-40${bends.map((i) => path`q40,${i % 2 ? 30 : -30} 80,0`).join('')}`;
  return stack(
    fill(ellipse(0, 8, half + 30, 9), '#B9793A'),
    Array.from({ length: rings }, (_, i) => cel(ellipse(20 - half + i * 40, -4, 9, 10), '#F2C98A', { line: 4 })),
    rod(back, '#FFFDF2', 60, { line: 6 }),
    bends.map((i) => {
      const bulge = i % 2 ? 15 : -15;
      return line(
        path`M${i * 80 - half + 20},${bulge * 0.8 - 64}q12,24 0,48M${i * 80 - half + 60},${bulge * 0.8 - 64}q12,24 0,48`,
        '#D9D0B4',
        6,
      );
    }),
    at(
      cel('M-44,6Q-36,-32 8,-30Q-2,-18 10,-8Q0,2 12,14Q-22,32 -44,6z', '#6CC24A', {
        inside: line('M-44,6Q-20,-6 6,-8M-26,0l2,16M-18,-4l2,-16', '#3F8F3A', 4),
      }),
      -half - 26,
      2,
    ),
    at(
      stack(
        cel(ellipse(0, 0, 46, 43), '#FFFDF2'),
        fill(ellipse(-18, -4, 6, 9) + ellipse(10, -4, 6, 9), '#3D2436'),
        fill(ellipse(-30, 12, 8, 5) + ellipse(22, 12, 8, 5), '#FF9AA8'),
        line('M-12,13q8,8 16,0', '#3D2436', 5),
      ),
      -half,
      -50,
    ),
  );
};
/** It smiles in its sleep, which one sees through the silk. */
const cocoon = cel(
  'M-118,0C-118,-76 -56,-82 0,-62C56,-82 118,-76 118,0C118,76 56,82 0,62C-56,82 -118,76 -118,0z',
  '#FFFDF2',
  {
    inside: stack(
      fill(ellipse(0, 2, 66, 50), '#FFEFB8'),
      line(
        'M-130,-30Q-70,-60 -58,-90M-130,30Q-80,0 -30,-80M-110,60Q-90,10 -60,-20M-80,90Q-84,50 -62,22M130,-30Q70,-60 58,-90M130,30Q80,0 30,-80M110,60Q90,10 60,-20M80,90Q84,50 62,22M-60,60Q0,30 60,62M-40,76Q0,50 44,78',
        '#D5CBAA',
        5,
      ),
      line('M-34,-6q10,11 20,0M14,-6q10,11 20,0M-9,12q9,11 18,0', '#3D2436', 6),
      fill(ellipse(-38, 14, 10, 6) + ellipse(38, 14, 10, 6), '#FF9AA8'),
    ),
  },
);
/** A rubber is the house, a ruler the barrier. */
const customs = stack(
  rod('M28,-14L84,-84', '#F2503F', 11),
  line('M42,-32L54,-46M66,-62L76,-74', '#FFFFFF', 9),
  cel(roundRect(-44, -74, 88, 74, 9), '#FFFFFF', { inside: fill('M-44,-74h88v26h-88z', '#5A8FE0') }),
  at(words('海关', 26, { colour: '#3D2436' }), 0, -24),
);
const chalkLine = (top: number, foot: number) =>
  fill(path`M495,${top}h10L514,${foot}h-28z`, '#FFFFFF', { opacity: 0.95 });

export default pictures('f23212', {
  bg: scene(place('classroom', { things: 'furniture', without: ['desk'], view: 'garden', signs: ['自习', '请安静'] })),
  teacher: distant(
    rival('teacher', {
      mood: 'angry',
      armsDo: ['hips', 'up'],
      holds: [undefined, cel(roundRect(-9, -44, 18, 48, 6), '#FFFFFF')],
    }),
    0.56,
  ),
  boy: halfHidden(
    rival(
      'chengGuo',
      { look: 1 },
      { head: ['smug', 'angry', 'calm', 'smug', 'wink', 'happy', 'shock', 'doubt', 'happy', 'shock'] },
    ),
    150,
  ),
  girl: halfHidden(
    rival(
      '安静',
      { ...GIRL, look: -1 },
      { head: ['angry', 'smug', 'doubt', 'smug', 'happy', 'wink', 'scared', 'happy', 'laugh', 'calm'] },
    ),
    150,
  ),
  desk: stack(
    cel('M-20,484H1020V800H-20z', WOODEN, {
      inside: line('M40,520H330M560,506H900M60,610H240M640,620H960M120,736H420M600,750H900', GRAIN, 6),
    }),
    chalkLine(490, 800),
    [200, 270, 730, 800].map((x) => cel(ellipse(x, 486, 17, 14), '#FFD9B8')),
  ),
  worm: rigOf(worm(10), { idle: 'breathe' }),
  ...Object.fromEntries(PAIRS.map((pair, i) => [`pair${i + 1}`, compared(pair, i)])),
  customs,
  chalk: cel(roundRect(-30, -10, 60, 20, 8), '#FFFFFF'),
  head1: head(LOOKS.chengGuo),
  head2: head(GIRL),

  /** It has spun its house between the two heads, and nobody dares to move. */
  still: ownScreen(
    fill('M0,0H1000V1750H0z', '#F7E3B8'),
    cel(roundRect(60, 300, 880, 740, 14), '#3F7A62', { inside: fill('M60,300h880v20h-880z', '#356A54') }),
    at(words('自习', 80, { colour: '#E8F5EC' }), 240, 500),
    line('M60,1044H940', '#B8763A', 18),
  ),
  waits: live('teacher', hushing({ ...LOOKS.teacher, mood: 'shock' })),
  holds: live('chengGuo', { mood: 'shock', look: 1 }),
  hushed: guest('安静', hushing({ ...GIRL, mood: 'love', look: -1 })),
  silk: stack(
    [
      'M396,896L330,850M384,926L354,906M386,956L352,968M400,984L326,1022',
      'M604,896L676,856M616,926L650,908M614,956L652,974M600,984L668,1028',
      'M470,878L422,674M530,878L580,674M470,1000L455,1110M530,1000L545,1110',
    ].map((threads) => [line(threads, '#3D2436', 8), line(threads, '#FFFFFF', 4.5)]),
    at(cocoon, 500, 936),
    at(words('z', 54, { colour: '#BFE0FF' }), 590, 836),
  ),
  site: stack(
    cel('M-20,1104H1020V1760H-20z', WOODEN, {
      inside: stack(line('M40,1150H330M660,1130H900M60,1310H240M700,1320H960', GRAIN, 7), chalkLine(1110, 1400)),
    }),
    at(note(['蚕宝宝', '周一 安静', '周二 程果'], { width: 270, height: 190 }), 650, 1226, { turn: 4 }),
    fill(ellipse(290, 1296, 110, 12), '#B9793A'),
    at(customs, 280, 1296, { scale: 1.45 }),
  ),
  banner: card.plain(
    card.ground('plain', WOODEN),
    [chalkLine(0, 200), -352, 0],
    [worm(6), 168, 176, { scale: 0.86 }],
    [head({ ...LOOKS.chengGuo, mood: 'smug', look: 1 }), 64, 56, { scale: 0.56 }],
    [head({ ...GIRL, mood: 'angry', look: -1 }), 238, 56, { scale: 0.56 }],
  ),
});
