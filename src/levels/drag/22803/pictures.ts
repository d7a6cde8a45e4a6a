/** A cow between two floors, and a machine that grandpa fills with what has retired. */
import {
  at,
  C,
  card,
  cel,
  centred,
  type Drawing,
  effect,
  ellipse,
  fill,
  groundShadow,
  INK,
  LOOKS,
  liftDoors,
  line,
  live,
  onFeet,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  polygon,
  potLid,
  prop,
  put,
  rigOf,
  rollingPin,
  roundRect,
  scene,
  slipper,
  stack,
  traced,
  withPlaces,
  words,
} from '../../../../kit/index.ts';

const squeezed = (drawing: Drawing, share: number): Drawing => ({
  svg: `<g transform="scale(${share} 1)">${drawing.svg}</g>`,
  x: drawing.x * share,
  y: drawing.y,
  width: drawing.width * share,
  height: drawing.height,
});
const GOLD = '#FFC53D';
const DOORS = { width: 250, height: 340, floor: '3½' };
const flat = (look: PersonOptions, x: number) =>
  at(squeezed(at(person({ ...look, pose: 'up', mood: 'dizzy', shadow: false }), 0, 0, { scale: 0.72 }), 0.4), x, -14);
const wheel = stack(
  line(ellipse(0, 0, 42), INK, 20),
  line(ellipse(0, 0, 42), '#C9483F', 11),
  line('M-38,0H38M0,-38V38', INK, 15),
  line('M-38,0H38M0,-38V38', '#C9483F', 7),
  cel(ellipse(0, 0, 12), C.yellow),
);
const loop = roundRect(-52, -19, 104, 38, 19);
const chain = stack(line(loop, INK, 16), line(loop, '#D9D3E6', 8, { dash: '7 11' }));
const rope_ = stack(
  [26, 14, 0].map((y) => [line(ellipse(0, y - 8, 34, 20), INK, 15), line(ellipse(0, y - 8, 34, 20), '#7CC7E8', 7)]),
  prop('t-shirt', 34, { x: 16, y: 34, line: 3 }),
);
const belt = stack(
  line(ellipse(0, 0, 46, 26), INK, 21),
  line(ellipse(0, 0, 46, 26), '#8A4E32', 12),
  cel(roundRect(-17, 10, 34, 30, 5), GOLD, { line: 4, inside: fill('M-7,18h14v14h-14z', '#8A4E32') }),
);
const handle = stack(
  cel(roundRect(-40, -34, 30, 68, 8), GOLD),
  cel('M-26,-12H34Q46,-12 46,0Q46,12 34,12H-26z', '#F7D98A'),
  fill(ellipse(-25, 22, 4), INK),
);
const blades = stack(
  [0, 120, 240].map((turn) => at(cel('M0,-6C-34,-14 -34,-50 -4,-52C20,-46 18,-18 0,-6z', C.teal), 0, 0, { turn })),
  cel(ellipse(0, 0, 11), '#F7F5FF'),
);
const mattress = stack(
  [-78, -39, 0, 39, 78].map((x) => [
    line(path`M${x - 10},34l20,-9l-20,-9l20,-9l-20,-9`, INK, 9),
    line(path`M${x - 10},34l20,-9l-20,-9l20,-9l-20,-9`, '#D9D3E6', 4),
  ]),
  cel(roundRect(-100, -38, 200, 36, 14), '#F7E7D2', {
    inside: line('M-70,-40v40M-30,-40v40M10,-40v40M50,-40v40', '#E58FA0', 9),
  }),
);
const parts = {
  1: wheel,
  2: chain,
  3: centred(rope_),
  4: centred(rollingPin(92)),
  5: centred(potLid(92)),
  6: centred(mattress),
  7: centred(belt),
  8: centred(handle),
  9: centred(blades),
  10: centred(slipper(84)),
};
const panel = stack(
  cel(roundRect(-166, -262, 332, 494, 14), '#9AA3C4'),
  cel(roundRect(-148, -186, 296, 402, 8), '#59608A', { line: 4, shift: [0, 8] }),
  line('M-96,-150V150M0,-150V150M100,-150V150M-96,-50H100M-96,54H100', '#7780AB', 12),
  at(words('电梯机房', 30, { colour: '#3D2436' }), 0, -222),
  fill(ellipse(-148, -222, 6) + ellipse(148, -222, 6), '#6C749A'),
);
const cowInGap = stack(
  liftDoors({ ...DOORS, leaf: 'ajar' }),
  fill('M-3,-340H24V0H-3z', '#4A3A5C'),
  prop('cow-face', 128, { x: 8, y: -146 }),
);
const toolbox = (open: boolean) =>
  stack(
    groundShadow(180, 20),
    open && cel(polygon([-84, -92], [84, -92], [74, -132], [-74, -132]), '#3F8F86'),
    !open && line('M-34,-92V-114H34V-92', INK, 16),
    !open && line('M-34,-92V-114H34V-92', '#D9D3E6', 7),
    cel(roundRect(-88, -92, 176, 92, 12), C.teal, {
      inside: open ? fill('M-76,-92H76V-70H-76z', '#24504C') : line('M-90,-62H90', '#238A82', 6),
    }),
    at(words('别扔', 28, { colour: '#FFFFFF' }), 0, -34),
  );

export default pictures('f22803', {
  bg: scene(
    place('stairs.lift', {
      size: 'full',
      time: 'dawn',
      without: ['lift', 'call', 'stairsDoor', 'letterBoxes', 'plant', 'mat'],
    }),
    put(person({ ...LOOKS.teacher, back: true, shadow: true }), 170, 1330, { scale: 0.66 }),
  ),
  shaft: stack(liftDoors({ ...DOORS, leaf: 'open' }), [
    flat(LOOKS.doctor, -50),
    flat(LOOKS.duanAn, 0),
    flat(LOOKS.landlady, 50),
  ]),
  shut: cowInGap,
  cow: stack(prop('cow-face', 168), at(words('哞', 54, { colour: '#FFFFFF', line: 6 }), 96, -84)),
  niu: rigOf(onFeet(prop('cow', 230)), { animation: 'breathe' }),
  yan: effect('smoke'),
  spark: prop('collision', 190),
  panel,
  grandpa: live('grandpa', { armsDo: ['point', 'hips'], mood: 'smug', look: -1 }),
  ...withPlaces(parts, (part) => traced(part, '#DDE3FF', 5)),
  pile: toolbox(false),
  pileOpen: toolbox(true),
  banner: card.gap(
    '#A9B4D9',
    [104, 198],
    ['#FFE9B8'],
    [prop('cow-face', 168), 151, 96],
    [words('哞', 44, { colour: '#FFFFFF', line: 6 }), 252, 40],
  ),
});
