/** A hall at six in the morning of Children's Day: sixty balloons, and somebody sleeps in the onion nets. */
import {
  at,
  cel,
  ellipse,
  fill,
  framed,
  gradient,
  groundShadow,
  guest,
  INK,
  line,
  ownScreen,
  path,
  pictures,
  place,
  polygon,
  poster,
  prop,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const COLOURS = ['#FF5C6A', '#FFCB3D', '#3DB4F2', '#5CC94C', '#FF86AE', '#9B78F0'];
const balloon = (x: number, y: number, i: number) =>
  stack(
    line(path`M${x},${y + 34}Q${x * 0.4},${y + 90} 0,0`, '#8A7A9C', 3),
    cel(path`M${x},${y + 36}q-32,-24 -28,-50q6,-26 28,-26t28,26q4,26 -28,50z`, COLOURS[i % 6] ?? '#FF5C6A', {
      inside: fill(ellipse(x - 10, y - 20, 6, 10), '#FFFFFF', { opacity: 0.6 }),
    }),
  );
const bunch = stack(
  [
    [-40, -170],
    [34, -182],
    [-4, -206],
    [-66, -118],
    [62, -128],
    [-20, -120],
    [26, -100],
    [-48, -66],
    [54, -72],
    [2, -58],
  ].map(([x = 0, y = 0], i) => balloon(x, y, i)),
);
const hog = (isAwake: boolean) =>
  stack(
    cel(
      polygon(
        ...Array.from({ length: 26 }, (_, i): [number, number] => {
          const a = (i * Math.PI) / 13;
          const r = i % 2 ? 35 : 26;
          return [Math.cos(a) * r, Math.sin(a) * r * (isAwake ? 0.86 : 1)];
        }),
      ),
      '#8A5A3C',
      { line: 3.5 },
    ),
    isAwake
      ? stack(
          cel('M6,-10q34,0 38,16q-8,12 -36,10z', '#F3D3B0', { line: 3 }),
          fill([ellipse(42, 5, 5), ellipse(24, -1, 3.5)].join(''), INK),
          line('M-14,26v8M10,26v8', INK, 7),
        )
      : stack(
          cel(ellipse(5, 4, 16, 13), '#F3D3B0', { line: 3 }),
          line('M-4,2q4,4 8,0M10,2q4,4 8,0', INK, 3),
          fill(ellipse(7, 10, 3.5), INK),
        ),
  );
/** Awake, a coin held up, and a cork on every spike, for the sake of the balloons. */
const customer = at(
  stack(
    Array.from({ length: 9 }, (_, i) => {
      const a = Math.PI * (0.62 + i * 0.115);
      return at(cel(roundRect(-6, -5, 12, 11, 3), '#E8C08A', { line: 2 }), Math.cos(a) * 37, Math.sin(a) * -1 * -31, {
        turn: (a * 180) / Math.PI + 90,
      });
    }),
    hog(true),
    line('M-20,8L-34,-6', INK, 9),
    line('M-20,8L-34,-6', '#F3D3B0', 5),
    prop('coin', 26, { x: -40, y: -14 }),
  ),
  0,
  0,
  { flip: true, scale: 1.8 },
);
const GUTTER = 'M-230,150L-66,-24L190,250L250,292L470,300';
const coat = (x: number, colour: string) =>
  stack(
    line(path`M${x},-6v-14`, INK, 8),
    cel(path`M${x - 26},0q26,-14 52,0l14,120h-80z`, colour, {
      inside: line(path`M${x},0v120`, INK, 3, { opacity: 0.4 }),
    }),
  );
const leaf = (isOpen: boolean) =>
  stack(
    cel(
      roundRect(-74, -300, 148, 300, 8),
      isOpen ? '#FFF0B8' : '#B5633F',
      isOpen ? {} : { inside: line('M-50,-276h100v100h-100zM-50,-150h100v70h-100z', '#8E4A30', 6) },
    ),
    isOpen
      ? stack(
          fill('M-70,-4L-200,60H200L70,-4z', '#FFF0B8', { opacity: 0.6 }),
          cel('M74,-300l60,24v296l-60,-20z', '#B5633F'),
        )
      : stack(
          fill(ellipse(50, -140, 8), '#FFCB3D'),
          cel(roundRect(-44, -64, 88, 64, 30), '#6A3A2A'),
          cel('M-38,-34h76v34h-76z', '#8E4A30', { line: 3 }),
        ),
  );

export default pictures('f30007', {
  bg: framed(
    stack(
      fill('M-500,-875h1000v1209h-1000z', gradient(['#A98FB5', '#E9C3A8'])),
      Array.from({ length: 40 }, (_, i) =>
        line(path`M${((i * 0.618) % 1) * 1000 - 500},${((i * i * 0.377) % 1) * 1100 - 840}h34`, '#C7A2A0', 4),
      ),
      cel('M-500,-440h1000v34h-1000z', '#8A5A3C'),
      fill('M-500,334h1000v541h-1000z', '#9C7A6A'),
      line('M-500,334H500', INK, 7),
      [-4, -2, 0, 2, 4].map((x) => line(path`M${x * 60},338L${x * 130},875`, '#8A6858', 5)),
      fill('M236,338L60,520H420z', '#FFF0B8', { opacity: 0.35 }),
      line('M-190,196H60', INK, 14),
      line('M-190,196H60', '#C98A4E', 6),
      [coat(-150, '#5F8FE0'), coat(-66, '#C95A8A'), coat(20, '#5FA598')].map((one) => at(one, 0, 206)),
      prop('broom', 150, { x: 110, y: 270, turn: -40 }),
    ),
    -500,
    -875,
    1000,
    1750,
  ),
  door0: leaf(false),
  door1: leaf(true),
  gutterPicture: stack(line(GUTTER, INK, 30), line(GUTTER, '#8FA9C4', 20), line(GUTTER, '#C3D6E8', 7)),
  wheel: stack(
    cel(ellipse(0, 0, 50), '#5A5F72', {
      inside: stack(
        line('M-50,0H50M0,-50V50M-35,-35L35,35M35,-35L-35,35', '#7A8096', 8),
        fill(ellipse(0, 0, 18), '#FF9B2E'),
      ),
    }),
    line('M0,-48q22,-14 14,-30', INK, 13),
    line('M0,-48q22,-14 14,-30', '#D5DCEE', 6),
  ),
  curled: framed(hog(false), -40, -40, 80, 80),
  awake: framed(hog(true), -40, -44, 90, 80),
  net: stack(
    line('M-38,-8Q-30,40 0,42Q30,40 38,-8L0,-62z', '#FFFFFF', 5),
    line('M-30,-20L22,34M-8,-46L36,6M30,-20L-22,34M8,-46L-36,6', '#FFFFFF', 4),
  ),
  grip: stack(line('M0,-30V-8', '#FFFFFF', 8), cel(roundRect(-38, -10, 76, 28, 13), '#FFFFFF')),
  balloons: bunch,
  man: guest('大叔', {
    outfit: 'vest',
    colour: '#5FA598',
    wears: ['moustache', 'hat'],
    mood: 'scared',
    look: 1,
    armsDo: [undefined, 'up'],
  }),
  hit: prop('collision', 190),
  outside: scene(place('street', { size: 'full', time: 'dawn', things: 'none' })),
  seller: guest('大叔', {
    outfit: 'vest',
    colour: '#5FA598',
    wears: ['moustache', 'hat'],
    mood: 'happy',
    look: 1,
    leans: 8,
    armsDo: ['up', { to: [124, 150] }],
  }),
  customers: ownScreen(
    line('M610,700V1050', INK, 4),
    at(balloon(0, 0, 4), 610, 640, { scale: 1.25 }),
    at(customer, 610, 1070, { scale: 0.78 }),
    [
      [490, 1236, 1],
      [646, 1262, 1],
      [796, 1240, 0.96],
      [744, 1146, 0.84],
      [850, 1128, 0.8],
    ].map(([x = 0, y = 0, scale = 1]) => at(stack(at(groundShadow(130), 0, 58), customer), x, y, { scale })),
  ),
  banner: poster('#FFD98A', 'rays', [bunch, 96, 250, { scale: 0.95 }], [at(hog(true), 0, 0, { scale: 1.5 }), 226, 120]),
});
