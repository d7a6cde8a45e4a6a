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
  LOOKS,
  line,
  live,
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
const laid = (thing: Drawing, x: number) => at(onFeet(thing), x, 0);
const compared = ([hers, his]: (typeof PAIRS)[number], i: number) =>
  i === 6
    ? stack(laid(his(130), -190), laid(hers(130), 190))
    : stack(laid(hers(SMALL), -262), laid(his(LARGE), -156), laid(hers(LARGE), 156), laid(his(SMALL), 262));

/** So many rings, the head at the left. */
const worm = (rings: number) =>
  stack(
    Array.from({ length: rings }, (_, k) => rings - k).map((i) =>
      cel(ellipse(i * 40 - rings * 20, -34 - Math.abs(Math.sin(i * 0.7)) * 22, 36, 33), i % 2 ? '#FFFDF2' : '#ECE6D0'),
    ),
    at(
      stack(
        cel(ellipse(0, 0, 42, 40), '#FFFDF2'),
        fill(ellipse(-18, -4, 6, 9) + ellipse(10, -4, 6, 9), '#3D2436'),
        fill(ellipse(-30, 12, 8, 5) + ellipse(22, 12, 8, 5), '#FF9AA8'),
        line('M-12,13q8,8 16,0', '#3D2436', 5),
      ),
      -rings * 20,
      -46,
    ),
  );
/** It smiles in its sleep, which one sees through the silk. */
const cocoon = stack(
  line('M-160,-70l-76,40M160,-70l76,40M-110,-150l-60,-30M110,-150l60,-30', '#FFFFFF', 6),
  cel(ellipse(0, -96, 178, 98), '#FFFDF2', {
    inside: stack(
      line(
        'M-190,-110Q-120,-190 -60,-196M190,-110Q120,-190 60,-196M-186,-70Q-150,-20 -80,0M186,-70Q150,-20 80,0M110,-180Q170,-96 110,-10M-110,-180Q-170,-96 -110,-10',
        '#DDD6BE',
        6,
      ),
      fill(ellipse(0, -94, 92, 76), '#FFF3C4'),
    ),
  }),
  line('M-50,-104q14,14 28,0M22,-104q14,14 28,0', '#3D2436', 7),
  fill(ellipse(-58, -78, 15, 9) + ellipse(58, -78, 15, 9), '#FF9AA8'),
  line('M-16,-80q16,18 32,0', '#3D2436', 7),
  line('M-88,-130Q0,-160 88,-126M-92,-58Q0,-26 92,-62', '#FFFFFF', 6),
  at(words('z', 54, { colour: '#5A8FE0' }), 206, -150),
  at(words('Z', 76, { colour: '#5A8FE0' }), 264, -206),
);
const chalkLine = (top: number, foot: number) =>
  fill(path`M495,${top}h10L514,${foot}h-28z`, '#FFFFFF', { opacity: 0.95 });

export default pictures('f23212', {
  bg: scene(place('classroom', { things: 'furniture', without: ['desk'], view: 'garden', signs: ['自习', '请安静'] })),
  teacher: distant(rival('teacher', { mood: 'doubt', pose: 'crossed' }), 0.56),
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
  worm: rigOf(worm(12), { idle: 'breathe' }),
  ...Object.fromEntries(PAIRS.map((pair, i) => [`pair${i + 1}`, compared(pair, i)])),
  /** A rubber is the house, a ruler the barrier. */
  customs: stack(
    rod('M28,-14L84,-84', '#F2503F', 11),
    line('M42,-32L54,-46M66,-62L76,-74', '#FFFFFF', 9),
    cel(roundRect(-44, -74, 88, 74, 9), '#FFFFFF', { inside: fill('M-44,-74h88v26h-88z', '#5A8FE0') }),
    at(words('海关', 26, { colour: '#3D2436' }), 0, -24),
  ),
  chalk: cel(roundRect(-30, -10, 60, 20, 8), '#FFFFFF'),
  head1: head(LOOKS.chengGuo),
  head2: head(GIRL),

  /** A cocoon where the line was, fenced off like a building site; nobody makes a sound. */
  still: ownScreen(
    fill('M0,0H1000V1750H0z', '#F7E3B8'),
    cel(roundRect(60, 300, 880, 420, 14), '#3F7A62', { inside: fill('M60,300h880v20h-880z', '#356A54') }),
    at(words('自习', 80, { colour: '#E8F5EC' }), 230, 540),
    line('M60,724H940', '#B8763A', 18),
  ),
  waits: live('teacher', { mood: 'shock', armsDo: [undefined, { to: 'mouth', points: true }] }),
  holds: live('chengGuo', { face: { eyes: 'heart', mouth: 'smile' }, tilt: 7, pose: 'cheeks' }),
  hushed: guest('安静', { ...GIRL, face: { eyes: 'arc', mouth: 'smile' }, tilt: -7, pose: 'cheeks' }),
  site: stack(
    cel('M-20,984H1020V1760H-20z', WOODEN, {
      inside: stack(
        line('M40,1020H330M660,1006H900M60,1310H240M700,1320H960', GRAIN, 7),
        // What is left of the line.
        fill('M470,990h60l20,60h-100z', '#FFFFFF', { opacity: 0.3 }),
        fill('M440,1240h120l30,110h-180z', '#FFFFFF', { opacity: 0.3 }),
      ),
    }),
    at(cocoon, 500, 1226, { scale: 1.12 }),
    [262, 738].map((x) =>
      at(
        stack(
          cel('M-14,0V-170L0,-206L14,-170V0z', '#FFC93B', { inside: fill('M-14,-170L0,-206L14,-170z', '#F7DDB8') }),
          fill('M-5,-190L0,-206L5,-190z', '#3D2436'),
        ),
        x,
        1336,
      ),
    ),
    cel(roundRect(236, 1222, 528, 40, 5), '#FFE27A', {
      inside: line(
        Array.from({ length: 26 }, (_, i) => path`M${250 + i * 20},1222v${i % 5 ? 12 : 20}`).join(''),
        '#8A5A36',
        4,
      ),
    }),
    at(plaque('别推桌子', 44, { colour: '#F2503F' }), 500, 1296),
  ),
  banner: card.plain(
    card.ground('plain', WOODEN),
    [chalkLine(0, 200), -352, 0],
    [worm(6), 168, 176, { scale: 0.86 }],
    [head({ ...LOOKS.chengGuo, mood: 'smug', look: 1 }), 64, 56, { scale: 0.56 }],
    [head({ ...GIRL, mood: 'angry', look: -1 }), 238, 56, { scale: 0.56 }],
  ),
});
