/** A street of signs on market day; since last night the dentist promises that it hurts. */
import {
  at,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  guest,
  line,
  pictures,
  place,
  prop,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';
import { LETTER, SIGNS } from './signs.ts';

/** The word, written with anything that makes a line. */
const WAY = 'M-40,-34H40M2,-32Q-10,4 -42,26M4,-14V48M12,-4Q30,8 42,24';
const no = (colour: string, width: number, inner = '', dash = ''): Drawing =>
  stack(
    line(WAY, '#3D2436', width + 8),
    line(WAY, colour, width),
    inner !== '' && line(WAY, inner, Math.max(3, width * 0.3), dash ? { dash } : {}),
  );
const puffs = [
  [-36, -34],
  [-12, -34],
  [12, -34],
  [36, -34],
  [-10, -4],
  [-28, 16],
  [4, 10],
  [4, 34],
  [26, 8],
  [40, 22],
];
const dots = (colour: string, r: number) =>
  stack(puffs.map(([x = 0, y = 0]) => cel(ellipse(x, y, r), colour, { line: 3 })));
const tips = (thing: Drawing) =>
  stack(
    [
      [-42, -34],
      [42, -34],
      [-42, 26],
      [4, 48],
      [42, 24],
    ].map(([x = 0, y = 0]) => at(thing, x, y)),
  );

const WORDS: readonly Drawing[] = [
  no('#F7E8CC', 19, '#FFFFFF'),
  stack(no('#8FD0F2', 6), tips(cel(ellipse(0, 0, 9), '#FFFFFF', { line: 3 }))),
  no('#5CB85C', 17, '#2F7A3C', '6 9'),
  stack(no('#C9C3D6', 6), tips(cel(ellipse(0, 0, 5), '#6E5AB8', { line: 2 }))),
  no('#FFFFFF', 9, C.red, '4 10'),
  no('#E8303F', 7, '#FF9CBC'),
  stack(no('#F2C14E', 12), line('M10,30h16M10,40h12', '#3D2436', 9), line('M10,30h16M10,40h12', '#F2C14E', 4)),
  stack(no('#7FD0E8', 4), prop('hook', 30, { x: 4, y: 56 })),
  stack(no('#43365C', 9), tips(cel('M-8,-6L8,0L-8,6z', '#43365C', { line: 2 }))),
  dots('#E0B04A', 11),
  stack(no('#8A5A3C', 12), line('M-34,-26v12M-22,-26v12M-10,-26v12M14,-26v12M26,-26v12', '#3D2436', 5)),
  dots('#FFFFFF', 16),
];

const shop = (text: string, goods: string, colour: string) =>
  stack(
    cel(roundRect(-104, 18, 208, 84, 5), '#7A5238', { inside: fill(roundRect(-96, 26, 192, 70, 4), '#3D2A3C') }),
    [-62, 0, 62].map((x) => prop(goods, 44, { x, y: 64 })),
    cel(roundRect(-107, -27, 214, 54, 7), colour, { inside: line(roundRect(-101, -21, 202, 42, 5), C.yellow, 3) }),
    [...text].map(
      (letter, i) =>
        letter !== ' ' && at(words(letter, 32, { colour: '#FFFFFF' }), (i - (text.length - 1) / 2) * LETTER, 1),
    ),
  );

export default pictures('f24337', {
  bg: scene(place('lane.wall', { things: 'none' })),
  ...Object.fromEntries(SIGNS.map(([text, goods, colour], i) => [`s${i + 1}`, shop(text, goods, colour)])),
  ...Object.fromEntries(
    WORDS.flatMap((word, i) => [
      [i + 1, word],
      // back on its sign it is a letter like the others, and shines
      [`on${i + 1}`, words('不', 92, { colour: '#FFE45C' })],
    ]),
  ),
  boy: guest('小学徒', { age: 'child', hair: 'topknot', outfit: 'tang', colour: '#5FA8C8', mood: 'shy', pose: 'hold' }),
  banner: card.sign('#2E8B57', ['瓜 甜', '不要钱']),
});
