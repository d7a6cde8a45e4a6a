/** A shared bedroom at two in the morning. Both are fast asleep, and chewing. */
import {
  at,
  C,
  carton,
  cel,
  ellipse,
  fill,
  head,
  headOf,
  LOOKS,
  line,
  pictures,
  place,
  polygon,
  poster,
  prop,
  put,
  roundRect,
  scene,
  stack,
  WOOD,
  words,
} from '../../../../kit/index.ts';

const sleepers = stack(
  cel('M-250,20C-250,-20 240,-20 250,20L262,130H-262z', '#7C8CE8', {
    inside: line('M-240,40Q0,10 240,40M-246,84Q0,54 250,84', '#A3B0F5', 9),
  }),
  cel(roundRect(-206, -66, 150, 74, 26), '#FFFFFF', { shade: '#D9D3EC' }),
  cel(roundRect(20, -66, 150, 74, 26), '#FFFFFF', { shade: '#D9D3EC' }),
  at(headOf({ ...LOOKS.xuKe, mood: 'calm', face: { eyes: 'down', mouth: 'small' } }), -130, 180, { scale: 0.9 }),
  at(headOf({ ...LOOKS.chengNuo, mood: 'calm', face: { eyes: 'down', mouth: 'wavy' } }), 96, 186, { scale: 0.9 }),
  cel('M-250,24C-180,2 -70,40 0,18C90,2 180,34 250,22L262,130H-262z', '#8F9DF2', {
    inside: line('M-246,60Q0,40 250,60', '#C3CCFF', 10),
  }),
);
const bubble_ = (text: string, y: number, mine: boolean) =>
  stack(
    cel(roundRect(mine ? -40 : -160, y, 200, 62, 18), mine ? '#A8E08A' : '#FFFFFF', { line: 4 }),
    at(words(text, 32, { colour: '#3D2436' }), mine ? 60 : -60, y + 32),
  );

/** What they write to each other, twenty centimetres apart. */
const said = (text: string, colour: string, way: 1 | -1) =>
  stack(
    cel(
      `M-76,-32H76Q90,-32 90,-18V14Q90,28 76,28H${way * 30 + 16}L${way * 30},54L${way * 30 - 16},28H-76Q-90,28 -90,14V-18Q-90,-32 -76,-32z`,
      colour,
    ),
    at(words(text, 34), 0, 0),
  );

export default pictures('f21865', {
  asks: said('睡了吗？', '#A8E08A', 1),
  says: said('睡了', '#FFFFFF', -1),
  bg: scene(
    place('bedroom', { time: 'night', without: ['bed'] }),
    put(cel(roundRect(-290, -180, 580, 190, 30), '#A8643F'), 470, 560),
  ),
  sleepers,
  quilt: cel('M-84,46C-92,-10 -50,-54 0,-50C54,-52 92,-8 84,46z', '#F08AA0', {
    inside: line('M-70,16Q0,-20 72,16', '#FFC0CC', 9),
  }),
  phone: stack(prop('mobile-phone', 76), fill(ellipse(0, 0, 20, 28), '#FFF2A8', { opacity: 0.7 })),
  bigPhone: stack(
    cel(roundRect(-210, -330, 420, 660, 46), '#3D2F5C'),
    fill(roundRect(-188, -290, 376, 580, 20), '#E6EEFC'),
    at(words('程诺', 34, { colour: '#3D2436' }), 0, -244),
    bubble_('睡了吗', -206, true),
    bubble_('睡了', -124, false),
    bubble_('我也是', -42, true),
    bubble_('你在嚼啥', 40, false),
    bubble_('你在嚼啥', 122, true),
    bubble_('晚安×40', 204, false),
  ),
  banner: poster(
    '#3F4A9A',
    'night',
    [
      head({ ...LOOKS.xuKe, mood: 'calm', face: { eyes: 'down', mouth: 'small', signs: ['zzz'] } }),
      74,
      84,
      { turn: -12, scale: 1.08 },
    ],
    [
      head({ ...LOOKS.chengNuo, mood: 'calm', face: { eyes: 'wink', mouth: 'small' } }),
      230,
      84,
      { turn: 12, scale: 1.08 },
    ],
    // The same noodles.
    [line('M84,122Q110,172 144,140M218,122Q192,172 158,140', '#3D2436', 15), 0, 0],
    [line('M84,122Q110,172 144,140M218,122Q192,172 158,140', '#FFD98A', 7), 0, 0],
    [prop('steaming-bowl', 92), 151, 142],
  ),
  1: stack(fill(ellipse(0, 0, 44, 36), '#FFF2A8', { opacity: 0.8 }), prop('mobile-phone', 46, { turn: 30 })),
  2: stack(prop('steaming-bowl', 70)),
  3: stack(
    cel('M-30,-50Q0,-60 30,-50Q38,10 32,50Q0,58 -32,50Q-38,10 -30,-50z', '#FFFFFF', { shade: '#D9D3EC' }),
    line('M-14,-26l8,6M14,-26l-8,6M-12,4q12,10 24,0', '#3D2436', 5),
    cel('M-34,-52Q0,-84 34,-52Q0,-40 -34,-52z', '#43304A'),
  ),
  4: stack(
    cel(roundRect(-54, -38, 108, 76, 8), '#43304A'),
    fill(roundRect(-44, -30, 88, 60, 3), '#FF9A6A'),
    prop('fire', 40, { line: 3 }),
  ),
  5: stack(
    [0, 1, 2, 3, 4, 5, 6].map((i) =>
      cel(
        ellipse([-30, 0, 30, -16, 14, 0, 44][i] ?? 0, [20, 22, 20, 4, 4, -12, 24][i] ?? 0, 12, 6),
        i % 2 ? '#F2E6CE' : '#5A4A5E',
        { line: 3 },
      ),
    ),
  ),
  6: stack(
    line('M-90,26q20,-50 50,-10t56,0t60,-16', '#3D2436', 34),
    line('M-90,26q20,-50 50,-10t56,0t60,-16', '#FF7DA8', 25),
    prop('yarn', 54, { x: 96, y: -6 }),
  ),
  7: carton({ width: 104, height: 70 }),
  8: stack(cel(polygon([-8, 0], [8, 0], [10, 50], [-10, 50]), WOOD.dark), cel('M-46,4L-28,-44H28L46,4z', C.yellow)),
  towel: cel('M-56,-20Q0,-66 56,-20L60,18Q30,6 0,18Q-30,6 -60,18z', '#8FD0C8', {
    inside: line('M-50,-4Q0,-36 50,-4', '#D6F2EE', 8),
  }),
  9: stack(prop('cat', 92), fill(ellipse(0, 0, 1), '#FFFFFF')),
  10: stack(
    [
      [-24, -20, 0],
      [20, -20, 1],
      [-24, 18, 2],
    ].map(([x = 0, y = 0, i = 0]) => prop('puzzle-piece', 44, { x, y, turn: i * 90, line: 3.5 })),
    prop('eye', 34, { x: 20, y: 18, line: 3 }),
  ),
  11: stack(prop('nail-polish', 70), prop('sparkles', 30, { x: 34, y: -24, line: 3 })),
  12: prop('mobile-phone', 70),
});
