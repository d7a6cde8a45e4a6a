/** Line 9 on a Saturday noon: by the third stop the passengers have found everything that a wedding needs. */
import {
  at,
  C,
  cel,
  ellipse,
  guest,
  line,
  live,
  person,
  pictures,
  polygon,
  poster,
  prop,
  roundRect,
  stack,
  underWay,
  words,
} from '../../../../kit/index.ts';

export default pictures('f22385', {
  ...underWay('bg', 'bus', { festive: true }),
  groom: guest('新郎', {
    hair: 'short',
    outfit: 'suit',
    colour: '#43304A',
    legs: '#43304A',
    wears: ['flower'],
    mood: 'love',
    pose: 'give',
    look: 1,
  }),
  bride: guest('新娘', {
    sex: 'f',
    hair: 'bun',
    hairColour: 'brown',
    outfit: 'gown',
    mood: 'shy',
    pose: 'hold',
    look: -1,
  }),
  grandma: live('grandma', { mood: 'cry', pose: 'hold' }),
  nextStop: stack(
    cel(roundRect(-220, -46, 440, 92, 14), '#2B2357'),
    words('各站不停', 44, { colour: '#FFD95E', width: 400 }),
    [-230, 230].map((x) => prop('two-hearts', 64, { x, y: -30 })),
  ),
  banner: poster(
    '#FF5C6A',
    'rays',
    [person({ outfit: 'suit', mood: 'love', pose: 'give', look: 1 }), 92, 310, { scale: 0.84 }],
    [person({ sex: 'f', hair: 'bun', outfit: 'gown', mood: 'love', look: -1 }), 212, 310, { scale: 0.84 }],
    [prop('leafy-green', 84), 214, 142],
    [line(ellipse(0, 0, 22), '#3D2436', 15), 150, 126],
    [line(ellipse(0, 0, 22), C.yellow, 8), 150, 126],
  ),
  coat: cel('M-54,-70Q0,-84 54,-70L66,76Q0,92 -66,76z', '#7A8FB5', {
    inside: line('M0,-74V84M-30,-20v60M30,-20v60', '#5A6F98', 6),
  }),
  2: stack(
    line(ellipse(0, 0, 26), '#3D2436', 18),
    line(ellipse(0, 0, 26), C.yellow, 9),
    prop('sparkles', 34, { x: 26, y: -28, line: 3 }),
  ),
  3: stack(prop('leafy-green', 80), prop('ribbon', 36, { y: 32, line: 3.5 })),
  4: cel(
    'M-92,120C-104,0 -74,-84 0,-84C74,-84 104,0 92,120Q74,132 60,118C72,50 66,8 48,-2Q0,-22 -48,-2C-66,8 -72,50 -60,118Q-74,132 -92,120z',
    '#CDEBFA',
    {
      inside: line('M-76,108C-86,10 -58,-58 0,-62C58,-58 86,10 76,108', '#FFFFFF', 7),
    },
  ),
  5: stack(prop('loudspeaker', 74), prop('ribbon', 34, { y: 34, line: 3 })),
  6: stack(prop('balloon', 84), prop('balloon', 70, { x: 44, y: 14 })),
  7: stack(
    cel(roundRect(-46, -46, 92, 92, 4), '#D9D3EC', {
      inside: line('M-36,-30h72M-36,-16h72M-36,30h72M-36,16h72M-36,0h72', '#B9AFC6', 3),
    }),
    at(words('囍', 74, { colour: '#E0453A' }), 0, 27),
  ),
  8: stack(
    prop('bread', 84),
    [-18, 6, 28].map((x) => prop('candle', 34, { x, y: -40, line: 3 })),
  ),
  9: cel(polygon([-150, -20], [150, -20], [176, 18], [-176, 18]), C.red, {
    inside: line('M-150,-8H150M-166,10H166', '#FFB4BC', 5),
  }),
  10: stack(
    cel(roundRect(-24, -30, 48, 60, 10), '#FFFFFF'),
    cel(ellipse(0, 0, 15), C.red),
    prop('musical-notes', 44, { x: 36, y: -36, line: 3 }),
  ),
  11: stack(
    [-24, 26].map((x, i) =>
      at(
        stack(cel(roundRect(-16, -30, 32, 68, 9), i ? C.red : C.blue), cel(roundRect(-12, -44, 24, 20, 5), '#FFFFFF')),
        x,
        0,
        { turn: i ? -14 : 14 },
      ),
    ),
    prop('red-heart', 26, { y: -46, line: 3 }),
  ),
  12: stack(
    cel(roundRect(-62, -60, 124, 96, 18), C.pink),
    cel(roundRect(-70, 26, 140, 34, 12), '#FF9AB8'),
    prop('two-hearts', 56, { y: -16, line: 3.5 }),
  ),
  13: stack(
    cel(roundRect(-66, -30, 132, 60, 24), '#43304A'),
    cel(roundRect(-56, -21, 112, 42, 17), '#BFE8F8'),
    prop('sunflower', 30, { x: -28, line: 2.5 }),
    prop('sunflower', 30, { x: 4, line: 2.5 }),
    prop('sunflower', 30, { x: 34, line: 2.5 }),
  ),
});
