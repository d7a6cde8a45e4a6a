/** A studio above a restaurant on the last evening of the year: the soup is real, the family is hired. */
import {
  arm,
  at,
  bag,
  bin,
  C,
  card,
  cel,
  ellipse,
  fill,
  handcuffs,
  line,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const nose = (straight: boolean) =>
  at(
    cel('M-10,-22Q-2,-30 8,-20L24,26Q10,40 -12,22z', '#9BC46A', {
      line: 4,
      inside: fill(ellipse(8, 14, 4), '#5C8A3A'),
    }),
    straight ? 0 : 10,
    0,
    { turn: straight ? 0 : -46 },
  );
const wool = stack(
  cel('M-50,-16Q-46,-34 -18,-22Q0,-30 18,-22Q46,-34 50,-16Q58,40 0,58Q-58,40 -50,-16z', '#8F96AE'),
  line('M-34,-8q12,-12 22,0t22,0M-26,12q12,-12 24,0t24,0M-16,32q10,-10 18,0t14,0', '#5A6078', 4),
);
const feast = stack(cel(ellipse(0, 20, 84, 24), '#FFFFFF'), prop('lobster', 128, { y: -22 }));
const gruel = stack(
  line('M-14,-40q-10,-12 0,-24M14,-40q-10,-12 0,-24', '#FFFFFF', 6),
  cel('M-54,-10H54Q46,36 0,36Q-46,36 -54,-10z', '#D9D4C6'),
  cel(ellipse(0, -10, 54, 14), '#FFFFFF'),
);
const board = stack(
  cel('M-372,-10Q-372,-74 0,-74Q372,-74 372,-10V150H-372z', '#C8303F', {
    inside: line('M-372,30Q-310,70 -248,30T-124,30T0,30T124,30T248,30T372,30', '#FFD66B', 8),
  }),
  cel(ellipse(0, -22, 368, 56), '#E8505A'),
);
const belt = stack(
  cel(roundRect(-50, -14, 100, 28, 5), '#3D3550'),
  cel(ellipse(0, 0, 20, 17), C.yellow, { line: 4 }),
  at(words('侠', 20, { colour: '#8A2A1E' }), 0, 1),
);

export default pictures('f22801', {
  bg: scene(place('studio.photo', { size: 'full', things: 'furniture', festive: true, wall: '#B79AC8' })),
  dad: repaired(
    '临时爸爸',
    { hair: 'topknot', outfit: 'tang', colour: '#8A2A3A', mood: 'happy' },
    { head: ['right'], rightArm: [{}, { pose: 'wave', holds: prop('cup-with-straw', 66, { y: -14 }) }] },
  ),
  mum: repaired(
    '临时妈妈',
    { sex: 'f', hair: 'wavy', outfit: 'qipao', colour: '#D8303F', mood: 'smug' },
    {},
    { nose: ['face', nose(false), false] },
  ),
  girl: repaired(
    '临时女儿',
    { sex: 'f', hair: 'twin', outfit: 'dress', colour: '#FFD66B', mood: 'laugh', pose: 'hold' },
    {},
    {
      apron: [
        'belly',
        stack(
          cel('M-30,-34H30L40,44H-40z', '#FFFFFF', { shade: '#DAD4EC' }),
          line('M-30,-30L-44,-40M30,-30L44,-40', '#FFFFFF', 7),
        ),
        false,
      ],
      cuffs: ['belly', handcuffs(96), false],
      lips: ['mouth', prop('kiss-mark', 40, { x: 34, y: -14 }), false],
    },
  ),
  son: repaired(
    '临时儿子',
    { hair: 'fringe', age: 'teen', outfit: 'suit', mood: 'happy' },
    { head: ['cry'] },
    {
      belt: ['belly', belt, false],
      love: ['leftHand', prop('red-heart', 52, { y: -18 }), false],
    },
  ),
  board,
  wool,
  cup: prop('cup-with-straw', 80),
  gruel,
  feast,
  leg: stack(cel('M-2,-84H34L24,6H-14z', '#FBCBA6'), prop('high-heeled-shoe', 104, { y: 18 })),
  tissue: stack(
    cel('M-20,-6L-30,-44L0,-30L26,-46L20,-6z', '#FFFFFF'),
    cel(roundRect(-46, -10, 92, 46, 6), '#7FC7E8', { inside: cel(ellipse(0, -4, 24, 6), '#4A8FB4', { line: 2 }) }),
  ),
  bag: bag({ width: 116, colour: '#6B4FA8' }),
  prop: stack(line('M-18,-26L0,20L18,-26', '#C9CEDF', 11), cel(ellipse(0, 24, 16, 10), '#FF9AB4', { line: 4 })),
  bin: bin({ width: 90, open: true }),
  dark: fill('M-520,-880H520V880H-520z', '#1B1540', { opacity: 0.36 }),
  banner: card.plain(
    card.ground('floor', '#C8303F'),
    [handcuffs(150), 151, 60],
    [arm('fist', { sleeve: '#FFD66B', size: 0.8 }), 92, 62, {}],
    [arm('fist', { sleeve: '#FFD66B', size: 0.8 }), 210, 62, { turn: 180 }],
    [feast, 151, 140, { scale: 0.8 }],
  ),
});
