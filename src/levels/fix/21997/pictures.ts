/** An old propeller plane, low over the rice; the hatch in its floor stands open. */
import {
  at,
  card,
  carton,
  cel,
  coin,
  type Drawing,
  ellipse,
  fill,
  guest,
  line,
  live,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  planeSeat,
  polygon,
  prop,
  repaired,
  roundRect,
  scene,
  shade,
  small,
  stack,
  wig,
  words,
} from '../../../../kit/index.ts';

const seat = planeSeat({ colour: '#5B7FC8' });
const field = stack(
  fill('M-360,-90H360V90H-360z', '#9BD27A'),
  [0, 1, 2, 3, 4, 5, 6].map((i) =>
    fill(
      polygon([-350 + i * 104, -90], [-258 + i * 104, -90], [-270 + i * 104, -8], [-362 + i * 104, -8]),
      i % 2 ? '#7FC3C9' : '#B5DF8A',
    ),
  ),
  [0, 1, 2, 3, 4, 5, 6].map((i) =>
    fill(
      polygon([-374 + i * 108, 4], [-278 + i * 108, 4], [-292 + i * 108, 90], [-388 + i * 108, 90]),
      i % 2 ? '#A8D98A' : '#8CCBD0',
    ),
  ),
  line('M-330,-60h30M-120,-50h30M90,-64h30M300,-50h30M-230,40h30M-10,46h30M200,40h30', '#5FA85A', 6),
);
const hatch = stack(
  cel(roundRect(-366, -84, 732, 168, 40), '#C3CBDD'),
  cel(roundRect(-344, -66, 688, 132, 26), '#9BD27A', { inside: field, shift: [0, 0] }),
);
const rain = line(
  Array.from({ length: 44 }, (_, i) => path`M${-340 + i * 16},${-140 + ((i * 67) % 250)}l-8,30`).join(''),
  '#E6FAFF',
  5,
);
/** It pours, and everybody down there has what he needs. */
const equipped = (found: Readonly<Record<string, Drawing>>) => {
  const stands = (thing: string, x: number, y: number, umbrella: boolean) =>
    stack(at(found[`${thing}_down`] ?? stack(), x, y), umbrella && prop('umbrella', 128, { x: x + 4, y: y - 84 }));
  return stack(
    cel(roundRect(-366, -166, 732, 332, 40), '#C3CBDD'),
    cel(roundRect(-344, -148, 688, 296, 26), '#9BD27A', {
      inside: stack(
        at(field, 0, -74),
        at(field, 0, 86),
        stands('clothing1', -240, -20, true),
        stands('hair', -96, -52, false),
        stands('clothing2', 40, -20, true),
        stands('laptop', 196, -50, false),
        stands('luggage1', -270, 84, false),
        stands('leghair', -134, 84, false),
        stands('leg', 14, 84, false),
        stands('wheel', 130, 84, false),
        rain,
      ),
      shift: [0, 0],
    }),
  );
};
/** Whoever is small in the fields. */
const local = (options: PersonOptions, ...more: Drawing[]) => stack(at(small(person(options), 0.3), 0, 62), more);
const steering = stack(
  line(ellipse(0, 0, 38), '#3D2436', 17),
  line(ellipse(0, 0, 38), '#8A6A5A', 8),
  line('M-36,0H36M0,0V36', '#3D2436', 9),
);

/** Everything finds somebody below who has waited for it. */
const finders = (): Record<string, Drawing> => ({
  luggage1_down: local(
    { as: 'farmer', mood: 'laugh', pose: 'cheer' },
    prop('luggage', 62, { x: 44, y: 30 }),
    prop('sunglasses', 40, { y: -28 }),
  ),
  luggage2_down: stack(prop('cow', 132), prop('handbag', 56, { x: 20, y: 14 })),
  luggage3_down: stack(prop('turtle', 116, { y: 16 }), prop('backpack', 74, { x: 4, y: -20 })),
  box_down: stack(
    [-70, -10, 50].map((x) => at(carton({ width: 58, height: 48 }), x, 36)),
    [-40, 20].map((x) => at(carton({ width: 58, height: 48 }), x, -10)),
    prop('rooster', 58, { x: -8, y: -38 }),
    prop('hatching-chick', 40, { x: 74, y: -2 }),
  ),
  clothing1_down: local({ as: 'farmer', mood: 'love' }, at(padded('#E8505A'), 0, 22, { scale: 0.5 })),
  clothing2_down: stack(at(padded('#5CB86A'), 0, 26, { scale: 0.6 }), prop('pig-face', 74, { y: -26 })),
  clothing3_down: stack(
    line('M0,-50V64M-54,4H54', '#8A5A3C', 9),
    at(padded('#FFB347'), 0, 20, { scale: 0.6 }),
    prop('pumpkin', 58, { y: -36 }),
    prop('bird', 42, { x: 58, y: -26 }),
  ),
  hair_down: stack(prop('horse-face', 108, { y: 10 }), at(wig(96, '#8E4A2E'), 10, -30)),
  leg_down: stack(prop('dog', 120), prop('meat-on-bone', 62, { x: -56, y: -4 })),
  leghair_down: stack(
    prop('ewe', 128, { y: -6 }),
    [-24, 24].map((x) => at(woollens, x, 40, { scale: 0.5 })),
  ),
  money_down: stack(
    prop('frog', 92, { y: 12 }),
    [-62, -40, 46, 66, 0].map((x, i) => at(coin('', 28), x, i === 4 ? -46 : 44 - (i % 2) * 22)),
  ),
  laptop_down: stack(prop('cat', 104, { x: 26 }), prop('laptop', 74, { x: -36, y: 26 })),
  cola_down: stack(
    prop('cup-with-straw', 62, { y: 48 }),
    cel(
      'M-13,26Q-20,-4 -44,6Q-66,8 -62,-14Q-44,-34 -20,-26Q0,-38 20,-26Q44,-34 62,-14Q66,8 44,6Q20,-4 13,26z',
      '#8A4A2E',
      {
        inside: line('M-4,24Q-8,0 -26,-8M4,24Q8,0 26,-8', '#C98A5E', 6),
      },
    ),
    [-30, 0, 30].map((x) => cel(ellipse(x, -24, 19, 12), '#FFF3DC', { line: 4 })),
    [-66, 68, -48, 52].map((x, k) => cel(ellipse(x, [30, 24, 52, 48][k] ?? 0, 8), '#8A4A2E', { line: 3 })),
    prop('duck', 74, { y: -56 }),
  ),
  book_down: local({ age: 'child', outfit: 'school', mood: 'cry' }, prop('books', 66, { x: 50, y: 34 })),
  wheel_down: local(
    { age: 'child', outfit: 'kid', mood: 'laugh', pose: 'run' },
    at(steering, 40, 12, { scale: 0.7 }),
    prop('dashing-away', 46, { x: -58, y: 34 }),
  ),
});
const lid = (open: boolean, words_: string) =>
  stack(
    cel(roundRect(-170, -48, 340, 96, 18), open ? '#8F9AB8' : '#E3E8F4'),
    open ? fill(roundRect(-158, -36, 316, 76, 12), '#4A5378') : line('M-30,26H30', '#3D2436', 8),
    !open && at(words(words_, 26, { colour: '#8F9AB8' }), 0, -8),
  );
const padded = (colour: string) =>
  cel('M-34,-66Q0,-50 34,-66L78,-40L88,54L58,60L54,-4V70H-54V-4L-58,60L-88,54L-78,-40z', colour, {
    inside: line('M-54,-20H54M-54,14H54M-54,46H54M0,-60V70', shade(colour, 0.3), 5),
  });
const woollens = cel('M-34,-44H34L42,44H10L0,-8L-10,44H-42z', '#9B78F0', {
  inside: line('M-40,-20H40M-40,6H40M-40,30H40', '#7A58CF', 5),
});
const sitting = { pose: 'sit' } as const;

export default pictures('f21997', {
  bg: scene(
    place('trainCar.plane', {
      size: 'full',
      things: 'none',
      view: 'hills',
    }),
  ),
  seat,
  hatch,
  hatch2: equipped(finders()),
  left: lid(false, '万一'),
  right: lid(false, '万一的万一'),
  open: lid(true, ''),
  case1: prop('luggage', 84),
  case2: prop('handbag', 80),
  case3: prop('backpack', 80),
  box: stack(
    line('M20,10q24,18 50,2', '#3D2436', 11),
    line('M20,10q24,18 50,2', '#F2C98E', 5),
    carton({ width: 60, height: 56 }),
  ),
  yan: repaired('yanLi', { ...sitting, mood: 'sick' }, { head: ['sick', 'calm'] }),
  duan: live('duanAn', { ...sitting, mood: 'smug' }),
  fang: live('landlady', { ...sitting, mood: 'smug' }),
  coder: repaired(
    '程序员',
    { ...sitting, hair: 'crew', outfit: 'checked', wears: ['glasses'], mood: 'doubt' },
    {},
    { cotton: ['eyes', false, stack(cel(ellipse(-66, 0, 16), '#FFFFFF'), cel(ellipse(66, 0, 16), '#FFFFFF'))] },
  ),
  captain: guest('机长', { as: 'pilot', mood: 'scared' }),
  coat1: padded('#E8505A'),
  coat2: at(padded('#5CB86A'), 0, 0, { scale: 0.94 }),
  coat3: at(padded('#FFB347'), 0, 0, { scale: 0.88 }),
  wig: wig(150, '#8E4A2E'),
  ham: prop('meat-on-bone', 90),
  wool: woollens,
  coins: stack(prop('jar', 84), at(coin('', 30), -4, 8), at(coin('', 30), 12, 16)),
  laptop: prop('laptop', 92),
  cola: prop('cup-with-straw', 76),
  bag: prop('fluent:backpack', 80),
  books: prop('books', 84),
  wheel: steering,
  ...finders(),
  pill: prop('pill', 66),
  cotton: stack(
    cel('M-30,6Q-36,-20 -10,-20Q4,-36 20,-20Q40,-16 30,6Q30,26 4,22Q-26,28 -30,6z', '#FFFFFF', { line: 4 }),
  ),
  banner: card.plain(
    card.ground('plain', '#BFE8F7'),
    [prop('small-airplane', 170), 140, 122, { turn: 10 }],
    [prop('luggage', 84), 92, 58, { turn: -6 }],
    [prop('package', 84), 152, 50],
    [prop('luggage', 84), 214, 58, { turn: 9 }],
    [prop('meat-on-bone', 70), 122, 8],
    [padded('#E8505A'), 186, 8, { scale: 0.6 }],
    [prop('sweat-droplets', 54, { flip: true }), 258, 128],
  ),
});
