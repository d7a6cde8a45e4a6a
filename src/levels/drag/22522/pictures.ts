/** A fish stall at four in the morning: fifteen tubs with the shape of who works in them. */
import {
  at,
  C,
  card,
  cel,
  ellipse,
  fill,
  framed,
  guest,
  INK,
  line,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  silhouette,
  stack,
  stallRoof,
  WOOD,
  withPlaces,
  words,
} from '../../../../kit/index.ts';

const star = `M${Array.from({ length: 10 }, (_, i) => {
  const [a, r] = [(i * Math.PI) / 5 - Math.PI / 2, i % 2 ? 22 : 50];
  return `${Math.round(Math.cos(a) * r)},${Math.round(Math.sin(a) * r)}`;
}).join('L')}z`;
const things = {
  48: prop('crab', 96),
  49: prop('crab', 96),
  50: prop('crab', 96),
  51: prop('lobster', 102),
  52: prop('octopus', 92),
  53: prop('blowfish', 90),
  54: prop('squid', 98),
  55: prop('shrimp', 94),
  56: prop('oyster', 88),
  57: prop('turtle', 96),
  58: cel(star, C.orange, {
    inside: fill(ellipse(0, 0, 5) + ellipse(0, -24, 4) + ellipse(22, -6, 4) + ellipse(-22, -6, 4), '#FFE0B0'),
  }),
  59: stack(
    cel('M-48,0Q-20,-40 28,-26L52,-40L48,0L52,40L28,26Q-20,40 -48,0z', '#B99A6C', {
      inside: fill(ellipse(0, -14, 6) + ellipse(14, 10, 7) + ellipse(-8, 18, 5) + ellipse(30, -8, 5), '#94774C'),
    }),
    cel(ellipse(-26, -10, 9), '#FFFFFF', { line: 3 }),
    cel(ellipse(-10, -17, 9), '#FFFFFF', { line: 3 }),
    fill(ellipse(-27, -10, 4) + ellipse(-11, -17, 4), INK),
  ),
  60: cel('M-50,10Q-52,-24 -20,-22Q10,-30 38,-18Q56,-6 48,14Q30,30 0,26Q-38,32 -50,10z', '#5A4468', {
    inside: line('M-34,-14l-4,-10M-12,-18l0,-10M12,-18l3,-10M32,-10l8,-8M-28,8h8M-4,10h8M20,6h8', '#8A6E9C', 7),
  }),
  61: prop('spiral-shell', 88),
  62: stack(
    cel(
      'M-190,-6Q-172,-24 -140,-18Q-60,-34 20,-14Q110,8 196,-10Q110,26 10,14Q-80,-4 -140,18Q-176,16 -190,-6z',
      '#D5DDEE',
      {
        inside: line('M-130,-8Q-40,-20 40,0Q110,12 170,2', '#9FB0D0', 5),
      },
    ),
    cel(ellipse(-162, -4, 8), '#FFFFFF', { line: 3 }),
    fill(ellipse(-163, -4, 3.5), INK),
  ),
};
const TUBS = ['#5FB8E8', '#F2F5FB', '#FF9B5C'];
const tub = (x: number, y: number, i: number) =>
  at(
    stack(
      cel(roundRect(-66, -58, 132, 116, i % 3 === 1 ? 12 : 40), TUBS[i % 3] ?? C.blue),
      fill(roundRect(-55, -48, 110, 96, i % 3 === 1 ? 6 : 32), '#DDF3FF'),
      fill(
        ellipse(-30, 30, 12, 8) + ellipse(20, 36, 14, 8) + ellipse(36, -30, 10, 7) + ellipse(-38, -26, 9, 6),
        '#FFFFFF',
      ),
    ),
    x,
    y,
  );
const rows = [0, 1, 2].flatMap((row) =>
  [0, 1, 2, 3, 4].flatMap((column) =>
    row || column !== 2 ? [tub((column - 2) * 142, (row - 1) * 150, row * 5 + column)] : [],
  ),
);
const stand = framed(
  stack(
    [-1, 0, 1].map((row) => cel(roundRect(-368, row * 150 + 52, 736, 22, 6), WOOD.rail)),
    rows,
  ),
  -372,
  -230,
  744,
  460,
);

export default pictures('f22522', {
  bg: scene(
    place('stalls.market', { size: 'full', time: 'night', things: 'none', without: ['stall1', 'stall2', 'stall3'] }),
    put(stallRoof(), 500, 786, { scale: 1.02 }),
    put(
      cel(roundRect(-214, -40, 428, 80, 30), '#35BDB2', { inside: fill(roundRect(-200, -27, 400, 56, 22), '#DDF3FF') }),
      500,
      1071,
    ),
  ),
  owner: guest('老板娘', {
    sex: 'f',
    hair: 'bun',
    outfit: 'apron',
    colour: C.red,
    wears: [['headband', C.yellow]],
    mood: 'angry',
    pose: 'scold',
  }),
  stand,
  ...withPlaces(things, (thing) => silhouette(thing, '#9CC4DE')),
  notice: stack(
    cel(roundRect(-176, -62, 352, 124, 12), '#FFF3D6'),
    at(words('告示', 30, { colour: C.red }), 0, -34),
    at(words('海鲜九点前不上班', 38, { colour: INK, width: 320 }), 0, 14),
  ),
  banner: card.plain(
    card.ground('boards', '#7FA8C9'),
    [0, 1, 2, 3].map((i) => at(prop('crab', 84), 44 + i * 72, 112 - (i % 2) * 10)),
    [at(words('下班', 46, { colour: '#FFFFFF', line: 6 }), 0, 0), 236, 38],
    [prop('briefcase', 40), 44, 152],
    [prop('briefcase', 40), 190, 150],
  ),
});
