import {
  at,
  C,
  cel,
  type Drawing,
  effect,
  ellipse,
  fill,
  line,
  live,
  path,
  prop,
  shopSign,
  stack,
  stillCat,
} from '../../../../kit/index.ts';
import { headwear, type PersonOptions, person } from '../../../../kit/people/index.ts';
import { place, put, rug, scene } from '../../../../kit/places/index.ts';
import { bottle } from '../../../../kit/props/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

const centred = (thing: Drawing): Drawing => at(thing, -thing.x - thing.width / 2, -thing.y - thing.height / 2);
const FOX: PersonOptions = { sex: 'f', hair: 'wavy', hairColour: '#E8743B', outfit: 'dress', colour: '#FFB54A' };
const SNAKE: PersonOptions = {
  hair: 'long',
  hairColour: '#3E7D5A',
  outfit: 'robe',
  colour: '#4FAE7B',
  skin: '#E6F2DA',
};
const RABBIT: PersonOptions = {
  sex: 'f',
  age: 'child',
  hair: 'tail',
  hairColour: 'white',
  outfit: 'dress',
  colour: '#FFB7CB',
};

const ear = (side: number) =>
  stack(
    cel(path`M${side * 16},6L${side * 58},-52L${side * 66},14z`, '#E8743B', { line: 5 }),
    fill(path`M${side * 30},2L${side * 54},-34L${side * 58},10z`, '#FFF3E0'),
  );
const whiskers = stack(
  cel(path`M-12,0Q0,-8 12,0Q6,14 0,14Q-6,14 -12,0z`, '#3D2436', { line: 2 }),
  line('M-24,8L-62,0M-24,16L-60,20M24,8L62,0M24,16L60,20', '#3D2436', 4),
);
const tail = stack(
  cel(path`M-8,58C-60,30 -54,-50 0,-74C54,-50 60,30 8,58z`, '#E8743B'),
  fill(path`M0,-70C-32,-52 -40,-22 -34,-6L-14,-20L0,-4L14,-20L34,-6C40,-22 32,-52 0,-70z`, '#FFF3E0'),
);
const stole = at(tail, 0, 0, { scale: 0.72, turn: 90 });
const pattern = line('M-18,-256l12,10l12,-10l12,10M-20,-240l12,10l12,-10l12,10', '#2F7A4E', 5);
const snakeTail = stack(
  line('M0,-30C40,0 -50,14 -10,34C40,50 70,24 60,0', '#2F7A4E', 34),
  line('M0,-30C40,0 -50,14 -10,34C40,50 70,24 60,0', '#4FAE7B', 24),
  line('M6,-18l10,6M-14,12l-6,12M18,38l6,-10', '#BFE6A8', 6),
);
const long = (x: number, turn: number) =>
  at(stack(cel(ellipse(0, -46, 18, 56), '#FFFFFF', { line: 5 }), fill(ellipse(0, -42, 8, 38), '#FFB7CB')), x, 0, {
    turn,
  });

export default pictures('f22138', {
  bg: scene(
    place('palace', { size: 'full', things: 'none', wall: '#F6D7D0' }),
    put(shopSign('吉房出租', { width: 300 }), 500, 600),
    put(rug({ width: 760, height: 150, colour: '#E0566B' }), 500, 1206),
  ),
  fox: person({ ...FOX, mood: 'shy' }),
  foxEars: stack(ear(-1), ear(1)),
  foxHead: prop('fox', 190),
  whiskers,
  tail,
  stole,
  bow: prop('ribbon', 78),
  snake: stack(person({ ...SNAKE, mood: 'smug' }), pattern),
  cover: cel(path`M-50,-262Q0,-236 50,-262L46,-214Q0,-196 -46,-214z`, '#FFE9C4', {
    inside: line('M-30,-236Q0,-222 30,-236', '#E0B060', 4),
  }),
  snakeTail,
  shoe: prop('mans-shoe', 58),
  scale: stack(cel(path`M0,-18L18,0L0,18L-18,0z`, '#4FAE7B', { line: 4 }), line('M-8,0h16', '#BFE6A8', 4)),
  tongue: line('M0,0v22M0,22l-10,14M0,22l10,14', C.red, 6),
  pin: centred(
    stack(
      line('M50,0H-40', '#B5893C', 12),
      line('M50,0H-40', C.yellow, 6),
      cel(ellipse(-44, 0, 12), C.red, { line: 4 }),
    ),
  ),
  bun: cel('M-38,22Q-46,-30 0,-34Q46,-30 38,22z', '#3F7F5C', { inside: line('M-24,8Q0,-18 26,4', '#2F5F46', 5) }),
  landlady: live('landlady', { mood: 'smug', pose: 'hold', holds: [prop('abacus', 80), undefined] }),
  cat: stillCat('sit'),
  fan: prop('folding-hand-fan', 100),
  fingers: stack(...[-15, 0, 15].map((x) => cel(ellipse(x, Math.abs(x) / -5, 8, 13), '#E6F2DA', { line: 4 }))),
  palm: prop('palm-up-hand', 62),
  rabbit: prop('rabbit', 112),
  lotus: prop('lotus', 150),
  girl: person({ ...RABBIT, mood: 'happy', pose: 'hold' }),
  rabbitEars: at(stack(long(-30, -12), long(30, 12)), 0, -296),
  carrot: prop('carrot', 84, { turn: 20 }),
  flowers: prop('bouquet', 100),
  fur: stack(
    fill(ellipse(-10, 0, 14) + ellipse(8, -6, 14) + ellipse(4, 10, 12), '#FFFFFF'),
    line('M-18,6q6,8 14,4M6,-14q8,-2 12,6', '#CFC6E0', 4),
  ),
  cap: centred(headwear(['beanie', '#E0566B'], RABBIT)),
  remover: bottle('卸妆', { height: 104, colour: '#8FD0E8' }),
  anger: prop('anger-symbol', 74),
  faguang: effect('sparks'),
  banner: card.below(
    '#D9485A',
    84,
    '#F2C9A0',
    [person({ ...FOX, shadow: false }), 62, 150],
    [tail, 112, 128, { turn: 58 }],
    [snakeTail, 168, 126, { scale: 1.05 }],
    [prop('rabbit', 150), 252, 92],
  ),
});
