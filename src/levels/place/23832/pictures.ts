/** A gorge with a loud river, and a bowl of noodles on its other bank. */
import {
  at,
  C,
  card,
  cel,
  cottage,
  type Drawing,
  digger,
  dressUp,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  live,
  onFeet,
  pail,
  path,
  pictures,
  place,
  prop,
  put,
  rigOf,
  rods,
  roundRect,
  scene,
  sheets,
  shopHouse,
  stack,
  steaming,
  tooling,
  torch,
} from '../../../../kit/index.ts';

const deck = (y: number, h: number, colour: string, inside?: Drawing) =>
  cel(roundRect(-216, y, 432, h, 4), colour, { inside });
const rope_ = stack(line('M-210,-10Q0,60 210,-10', '#3D2436', 13), line('M-210,-10Q0,60 210,-10', '#D9AE7E', 6));
const stumps = stack(
  [-1, 1].map((d) =>
    stack(
      line(path`M${d * 206},-10q${d * -10},34 ${d * -2},60`, '#3D2436', 13),
      line(path`M${d * 206},-10q${d * -10},34 ${d * -2},60`, '#D9AE7E', 6),
    ),
  ),
);
const pits = stack([-90, 90].map((x) => cel(ellipse(x, 128, 54, 15), '#6B4A38')));
const piers = stack(
  [-90, 90].map((x) =>
    cel(path`M${x - 26},20H${x + 26}L${x + 36},132H${x - 36}z`, '#B9B4C8', {
      inside: line(path`M${x - 34},54H${x + 34}M${x - 36},90H${x + 36}`, '#97919F', 4),
    }),
  ),
);
const steel = stack(
  [-4, 12].map((y) => stack(line(path`M-212,${y}H212`, '#3D2436', 12), line(path`M-212,${y}H212`, '#C8805A', 6))),
  line('M-190,-4L-150,12L-110,-4L-70,12L-30,-4L10,12L50,-4L90,12L130,-4L170,12L204,-4', '#C8805A', 5),
);
const welds = stack([-150, -70, 10, 90, 170].map((x) => cel(ellipse(x, 4, 8), C.yellow, { line: 3 })));
const planks = deck(
  -16,
  38,
  '#D9A066',
  line(Array.from({ length: 13 }, (_, i) => path`M${-196 + i * 33},-20v50`).join(''), '#A8682E', 4),
);
const rails = stack(
  line('M-212,-74H212M-212,-50H212', '#3D2436', 11),
  line('M-212,-74H212M-212,-50H212', '#F7F5FF', 5),
  Array.from({ length: 9 }, (_, i) => cel(roundRect(-214 + i * 52, -84, 12, 66, 3), '#F7F5FF', { line: 3.5 })),
);
const cables = stack(
  [-90, 90].map((x) =>
    stack(
      cel(roundRect(x - 11, -230, 22, 232, 4), '#C9C3D6'),
      [-90, -50, 50, 90].map((d) =>
        stack(line(path`M${x},-222L${x + d},-10`, '#3D2436', 8), line(path`M${x},-222L${x + d},-10`, '#F7F5FF', 3)),
      ),
    ),
  ),
);
const paint = stack(
  deck(6, 18, '#E8303F'),
  [-90, 90].map((x) => cel(roundRect(x - 11, -230, 22, 150, 4), '#E8303F')),
);
const ribbon = stack(
  line('M-206,-40Q0,-6 206,-40', '#3D2436', 17),
  line('M-206,-40Q0,-6 206,-40', '#FF5D7E', 10),
  cel('M0,-24l-40,-22v44zM0,-24l40,-22v44z', '#FF5D7E'),
);
const broken = stack(
  [-170, -60, 70, 170].map((x, i) =>
    at(deck(-14, 28, i % 2 ? '#8F89A3' : '#E8605A'), x * 0.3 + x, 70 + (i % 2) * 30, {
      scale: 0.4,
      turn: i % 2 ? 34 : -28,
    }),
  ),
  line(ellipse(0, 84, 96, 18) + ellipse(0, 84, 52, 9), '#FFFFFF', 6),
  prop('sweat-droplets', 120, { y: -20 }),
);
const bankOf = (x: number, w: number) =>
  cel(path`M${x},0H${x + w}L${x + w + (x < 0 ? 40 : 0)},260H${x - (x < 0 ? 0 : 40)}z`, '#8FCF78', {
    inside: fill(path`M${x - 60},24H${x + w + 60}V280H${x - 60}z`, '#B98A5E'),
  });

export default pictures('f23832', {
  bg: scene(
    place('hill', { things: 'none' }),
    put(fill('M0,0H1000V300H0z', '#4FB8E0'), 0, 600),
    put(
      line(
        'M260,30q20,-12 40,0t40,0t40,0t40,0t40,0t40,0t40,0t40,0t40,0t40,0M280,100q20,-12 40,0t40,0t40,0t40,0t40,0t40,0t40,0t40,0t40,0',
        '#FFFFFF',
        6,
      ),
      0,
      640,
    ),
    put(cottage(), 264, 562, { scale: 0.56 }),
    put(shopHouse(), 716, 562, { scale: 0.56 }),
    put(bankOf(-500, 300), 500, 556),
    put(bankOf(210, 300), 500, 556),
  ),
  ...dressUp(
    'kid',
    '小丽',
    { sex: 'f', age: 'child', hair: 'tail', outfit: 'dungarees', mood: 'sad', beams: 'happy', look: 1 },
    { 52: 'helmet' },
  ),
  rider: live('rider', { mood: 'shock', look: -1, holds: [steaming(prop('steaming-bowl', 60)), undefined] }),
  rope: rope_,
  stumps,
  50: prop('axe', 92),
  49: digger(122),
  48: cel('M-24,-44H24L34,44H-34z', '#B9B4C8', { inside: line('M-30,-14H30M-34,16H34', '#97919F', 5) }),
  47: rods(),
  45: torch(),
  44: sheets('#D9A066'),
  43: pail('#B9B4C8'),
  42: pail('#57537A'),
  41: stack(
    line('M-44,-20H44M-44,10H44', '#3D2436', 13),
    line('M-44,-20H44M-44,10H44', '#F7F5FF', 6),
    [-36, 0, 36].map((x) => cel(roundRect(x - 6, -34, 12, 70, 3), '#F7F5FF', { line: 3.5 })),
  ),
  40: rods('#F7F5FF', 4),
  39: pail('#E8303F'),
  38: prop('ribbon', 90),
  part49: pits,
  part48: piers,
  part47: steel,
  part45: welds,
  part44: planks,
  part43: deck(-20, 42, '#B9B4C8'),
  part42: deck(-26, 24, '#57537A', line('M-200,-14H200', '#FFFFFF', 5, { dash: '26 20' })),
  part41: rails,
  part40: cables,
  part39: paint,
  part38: ribbon,
  axe: tooling('axe', 'idle'),
  digger: rigOf(onFeet(digger(282)), { idle: 'shake' }),
  sparks: rigOf(stack(prop('collision', 96), prop('sparkles', 70, { x: 60, y: -30 })), { idle: 'shake' }),
  broken,
  banner: card.plain(
    '#8FD0E8',
    [fill('M-160,0H160V90H-160z', '#3FA7D6'), 151, 120],
    [bankOf(-150, 96), 151, 112, { scale: 1 }],
    [bankOf(60, 96), 151, 112],
    [head({ ...LOOKS.rider, mood: 'shock', look: -1 }), 252, 66, { scale: 0.7 }],
    [steaming(prop('steaming-bowl', 60)), 182, 74],
    [head({ sex: 'f', age: 'child', hair: 'tail', mood: 'cry' }), 48, 66, { scale: 0.62 }],
  ),
});
