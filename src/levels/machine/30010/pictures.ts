/** The bottling hall above the clouds: every weather on its shelf, and none of them unmixed. */
import {
  at,
  C,
  cel,
  clipTo,
  cloud,
  ellipse,
  fill,
  framed,
  gradient,
  guest,
  INK,
  line,
  live,
  path,
  pictures,
  poster,
  prop,
  quilt,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const WINDOW = roundRect(-200, -100, 400, 200, 20);
/** What the window shows: a sky, and things in it. */
const view = (sky: [string, string], ...things: Parameters<typeof stack>) =>
  clipTo(framed(stack(fill(WINDOW, gradient(sky)), things), -200, -100, 400, 200), WINDOW);
const far = (y: number, colour: string) => fill(path`M-200,${y}Q-90,${y - 40} 10,${y}T200,${y - 10}V100H-200z`, colour);
const flakes = [-160, -110, -60, -10, 50, 100, 150].map((x, i) =>
  fill(ellipse(x, -70 + ((i * 53) % 130), 7), '#FFFFFF'),
);
const drops = [-160, -110, -50, 0, 60, 110, 160].map((x, i) =>
  line(path`M${x},${-60 + ((i * 41) % 90)}l-8,26`, '#CFEFFF', 6),
);

const glass = (height: number) =>
  stack(
    fill(roundRect(-66, -height, 132, height, 14), '#FFFFFF', { opacity: 0.16 }),
    line(path`M-70,${-height}V-14Q-70,4 -52,4H52Q70,4 70,-14V${-height}`, INK, 9),
    line(path`M-70,${-height}V-14Q-70,4 -52,4H52Q70,4 70,-14V${-height}`, '#E6F6FF', 3),
    fill(roundRect(-80, -height - 12, 160, 24, 12), INK),
    fill(roundRect(-75, -height - 7, 150, 14, 7), '#E6F6FF'),
    line(path`M-46,${-height + 34}V-60`, '#FFFFFF', 9, { opacity: 0.75 }),
    line('M-46,-42V-34', '#FFFFFF', 9, { opacity: 0.75 }),
  );
const plank = (y: number) =>
  stack(
    [-330, -110, 110, 330].map((x) => cel(path`M${x - 8},${y}h16v44l-16,-14z`, '#8FA3C8')),
    cel(roundRect(-520, y - 4, 1040, 26, 6), '#E2A566'),
  );
const pipe = (x: number, y: number) =>
  stack(
    line(path`M${x},-900V${y}q0,40 40,40h60`, INK, 44),
    line(path`M${x},-900V${y}q0,40 40,40h60`, '#E58F5C', 34),
    line(path`M${x - 8},-900V${y}`, '#F7BE92', 7),
    prop('gear', 70, { x, y: y - 120 }),
  );

export default pictures('f30010', {
  bg: framed(
    stack(
      fill('M-500,-875h1000v1750h-1000z', gradient(['#B9D3F2', '#E8DDF7'])),
      [-400, -200, 0, 200, 400].map((x) => line(path`M${x},-875V875`, '#A3BFE4', 5)),
      pipe(-440, -60),
      at(pipe(-440, 140), 0, 0, { flip: true }),
      plank(-194),
      plank(98),
      plank(404),
      [-380, -190, 20, 220, 400].map((x, i) => at(cloud('#FFFFFF'), x, 520 + (i % 2) * 30, { scale: 2.1 })),
    ),
    -500,
    -875,
    1000,
    1750,
  ),
  frame: stack(
    line(WINDOW, INK, 26),
    line(WINDOW, '#F7F1E4', 17),
    line('M0,-98V98', INK, 15),
    line('M0,-98V98', '#F7F1E4', 7),
  ),
  mixed: view(
    ['#8FC9F5', '#CDEBFF'],
    fill('M-200,-100H0V100H-200z', '#8C9CC8'),
    far(60, '#FFFFFF'),
    flakes.slice(0, 4),
    prop('sun', 84, { x: 110, y: -30 }),
    prop('umbrella-on-ground', 70, { x: 96, y: 62 }),
    prop('bed', 74, { x: -100, y: 56 }),
  ),
  '1-2': view(
    ['#6CC5FF', '#D6F2FF'],
    prop('sun', 100, { x: 100, y: -36 }),
    far(70, '#8ED06C'),
    at(quilt(120), -70, 50),
  ),
  '1-4': view(
    ['#7C93B8', '#B3C8DC'],
    prop('cloud-with-rain', 120, { x: 20, y: -40 }),
    drops,
    far(66, '#7FB069'),
    prop('leafy-green', 70, { x: -90, y: 56 }),
  ),
  '2-1': view(
    ['#1E2A66', '#5A5AB0'],
    prop('crescent-moon', 70, { x: 110, y: -40 }),
    [-150, -90, -30, 50].map((x, i) => prop('star', 26, { x, y: -60 + (i % 2) * 40 })),
    far(76, '#24407A'),
    prop('sailboat', 76, { x: -60, y: 46 }),
  ),
  '2-2': view(
    ['#7FD0FF', '#FFF3C4'],
    prop('sun-with-face', 110, { x: -90, y: -26 }),
    line('M-10,-30Q90,0 190,-30', INK, 5),
    [30, 70, 110, 150].map((x) => prop('hot-dog', 44, { x, y: 6, turn: 90 })),
  ),
  '2-3': view(
    ['#9BE0D0', '#E6F9E0'],
    prop('kite', 96, { x: 70, y: -30 }),
    far(64, '#7CCB74'),
    prop('wind-face', 90, { x: -110, y: -20 }),
  ),
  '2-5': view(
    ['#FF7A6B', '#FFD08A'],
    fill(ellipse(0, 40, 60), '#FFE9A8'),
    far(66, '#8A4A6E'),
    prop('couple-with-heart', 80, { x: -100, y: 46 }),
  ),
  '3-1': view(['#A9BFE0', '#E9F2FF'], flakes, far(60, '#FFFFFF'), prop('snowman-without-snow', 84, { x: 80, y: 34 })),
  '3-2': view(
    ['#B4BECF', '#DDE3EC'],
    [-60, -10, 40, 80].map((y, i) => fill(ellipse((i % 2) * 80 - 40, y, 210, 22), '#F3F6FA', { opacity: 0.8 })),
    prop('top-hat', 62, { x: 20, y: 0 }),
  ),
  '3-3': view(
    ['#7CC6F5', '#FFE3F0'],
    at(cloud('#FF9ECF'), 50, -10, { scale: 1.6 }),
    at(cloud('#C9A8FF'), -100, 30, { scale: 1.2 }),
  ),
  '3-4': view(
    ['#FFB36B', '#FFE9C0'],
    fill(ellipse(0, 60, 74), '#FF7A3D'),
    far(70, '#7A8A5A'),
    prop('rooster', 76, { x: 120, y: 40 }),
  ),
  '3-5': view(['#3A3F7A', '#6E74B0'], prop('cloud-with-lightning-and-rain', 130, { x: 0, y: -14 }), drops),
  'glass-small': glass(190),
  'glass-tall': glass(290),
  cork: stack(
    cel('M-50,-22h100l-8,46h-84z', '#D9A066'),
    at(cel(roundRect(-40, -18, 80, 36, 8), '#FFF6E3'), 0, 74),
    at(words('合格', 26), 0, 74),
  ),
  sponge: cel(roundRect(-62, -40, 124, 80, 20), C.yellow, {
    inside: [
      [-36, -14, 8],
      [-6, 10, 11],
      [28, -12, 9],
      [40, 18, 6],
      [-34, 20, 6],
    ]
      .map(([x = 0, y = 0, r = 0]) => fill(ellipse(x, y, r), '#E0A422'))
      .reduce((a, b) => stack(a, b)),
  }),
  hao: live('boss', { mood: 'doubt', pose: 'phone', look: 1 }),
  trainee: guest('实习生', {
    age: 'teen',
    hair: 'fringe',
    outfit: 'worker',
    colour: '#5FA8E0',
    mood: 'shy',
    pose: 'think',
    look: -1,
  }),
  banner: poster(
    '#B9D3F2',
    'rays',
    [
      stack(
        fill('M-66,-60h132v60h-132z', '#3B8FEE'),
        fill('M-66,-120h132v60h-132z', '#F6C20F'),
        fill('M-66,-180h132v60h-132z', '#3B8FEE'),
        glass(230),
      ),
      104,
      172,
      { scale: 0.66 },
    ],
    [prop('sun', 66), 104, 96],
    [prop('cloud-with-rain', 84), 222, 92],
  ),
});
