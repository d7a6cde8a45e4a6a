/** Inside a lift between two floors, three minutes after it stopped. */
import {
  at,
  C,
  cast,
  cel,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  live,
  note,
  photo,
  pictures,
  place,
  polygon,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

export default pictures('f19196', {
  bg: scene(place('stairs.cabin', { signs: ['4½'] })),
  landlady: live('landlady', { mood: 'happy', pose: 'hold', holds: [undefined, prop('shallow-pan-of-food', 56)] }),
  boss: live('boss', { mood: 'happy', pose: 'point', look: -1 }),
  zhongLi: live('zhongLi', { mood: 'wink', pose: 'hips' }),
  rider: live('rider', { mood: 'calm', pose: 'phone', look: -1 }),
  // Outside they have waited for three minutes; inside nobody gets out.
  arrived: stack(
    cel(roundRect(-210, -120, 420, 250, 8), '#FFE3B0', {
      inside: stack(
        (['doctor', 'duanAn', 'chengGuo'] as const).map((who, i) =>
          at(head({ ...LOOKS[who], mood: 'shock' }), (i - 1) * 112, 74 + (i % 2) * 10, { scale: 0.78 }),
        ),
      ),
    }),
    [-1, 1].map((side) => cel(roundRect(side * 196 - 32, -120, 64, 250, 6), '#B9C7DC')),
    at(stack(cel(roundRect(-130, -32, 260, 64, 14), C.green), words('到了，开门', 38, { colour: '#FFFFFF' })), 0, -112),
  ),
  banner: poster(
    '#B9B4D6',
    'plain',
    [
      cel(roundRect(-118, -84, 236, 190, 6), '#8C88B8', { inside: fill(roundRect(-106, -72, 212, 190, 2), '#FFE9BC') }),
      151,
      90,
    ],
    [cel('M-100,0Q-60,60 -92,124H-104V0z', C.pink), 151, 20],
    [cel('M100,0Q60,60 92,124H104V0z', C.pink), 151, 20],
    [cast('landlady', { mood: 'happy', pose: 'hold' }), 112, 300, { scale: 0.74 }],
    [cast('boss', { mood: 'happy', pose: 'sit' }), 196, 300, { scale: 0.74 }],
  ),
  1: stack(
    line('M-60,-70H60', '#8A5A3A', 9),
    cel('M-56,-66Q-20,0 -50,84H-60V-66z', C.pink),
    cel('M56,-66Q20,0 50,84H60V-66z', C.pink),
  ),
  2: stack(cel(roundRect(-46, -26, 92, 52, 8), '#3F78C8'), at(words('4½', 34, { colour: '#FFFFFF' }), 0, 12)),
  3: stack(cel(ellipse(0, -34, 15), '#FFE38A'), prop('socks', 66, { y: 12 })),
  4: stack(note(['擦地'], { width: 84, height: 104, turn: 4 })),
  5: photo(stack(prop('busts-in-silhouette', 60))),
  6: stack(
    cel(roundRect(-46, 8, 92, 34, 6), '#C9654A'),
    [-28, -8, 12, 30].map((x) =>
      stack(line(`M${x},8v-46`, '#3D2436', 11), line(`M${x},8v-30`, '#FFFFFF', 5), line(`M${x},-20v-20`, '#5CC94C', 6)),
    ),
  ),
  7: stack(
    cel(polygon([-110, -18], [110, -18], [130, 20], [-130, 20]), '#35BDB2'),
    at(words('欢迎光临', 28, { colour: '#FFFFFF' }), 0, 10),
  ),
  8: stack(prop('green-letter-box', 96)),
  9: stack(
    cel(roundRect(-70, -34, 140, 66, 10), '#43304A'),
    at(words('5…5…5', 28, { colour: '#FF9A3D' }), 0, 8),
    line('M-26,-34l-14,-26M26,-34l14,-26', '#3D2436', 6),
  ),
  10: stack(
    cel(ellipse(0, -24, 84, 20), '#E9B878'),
    line('M-40,-10L34,56M40,-10L-34,56', '#3D2436', 13),
    line('M-40,-10L34,56M40,-10L-34,56', '#C98A4E', 5),
    prop('steaming-bowl', 48, { x: -30, y: -50 }),
    prop('cooked-rice', 40, { x: 30, y: -44 }),
  ),
  11: stack(
    cel('M-54,-6H54Q46,34 0,36Q-46,34 -54,-6z', '#C98A4E'),
    line('M-50,44Q0,60 50,44', '#3D2436', 12),
    line('M-50,44Q0,60 50,44', '#E9B878', 5),
    prop('cat-face', 50, { y: -22 }),
  ),
  12: stack(
    cel(roundRect(-46, -46, 92, 92, 4), '#FFFFFF', {
      inside: stack(fill(roundRect(-40, -40, 80, 80, 2), '#BFE8F8'), prop('sun', 44, { x: 10, y: -8, line: 3 })),
    }),
    line('M0,-46V46M-46,0H46', '#8A7A9C', 5),
    at(words('朝南', 20, { colour: '#E0453A' }), 0, 66),
  ),
});
