/** A brass band rehearses in the library, at full power and without a sound. */
import {
  at,
  cel,
  ellipse,
  fill,
  guest,
  line,
  note,
  person,
  pictures,
  place,
  poster,
  prop,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const steps = stack(
  line('M-46,150L-26,-150M46,150L26,-150M-32,-90H32M-36,-30H36M-40,30H40M-43,90H43', '#3D2436', 19),
  line('M-46,150L-26,-150M46,150L26,-150M-32,-90H32M-36,-30H36M-40,30H40M-43,90H43', '#E0AA6C', 10),
);
const heap = stack(
  ['#E0453A', '#4FA3E0', '#FFCB3D', '#6DB35A', '#9B78F0', '#E0453A'].map((colour, i) =>
    stack(
      cel(roundRect(-64 + (i % 3) * 8, 36 - i * 24, 116, 26, 5), colour),
      line(`M${-50 + (i % 3) * 8},${49 - i * 24}h20`, '#FFF6E3', 5),
    ),
  ),
);
const horn = stack(
  cel(ellipse(0, 0, 44), '#F2B93C'),
  cel(ellipse(0, 0, 20), '#C9B8E8'),
  line('M40,-20L78,-44', '#3D2436', 19),
  line('M40,-20L78,-44', '#F2B93C', 10),
);

export default pictures('f19415', {
  bg: scene(place('smallShop.books', { view: 'hills', weather: 'snow', signs: ['图书馆'], without: ['ladder'] })),
  leader: guest('队长', {
    hair: 'short',
    outfit: 'suit',
    colour: '#D9304A',
    wears: ['moustache'],
    mood: 'scared',
    pose: 'cheer',
    look: 1,
  }),
  librarian: guest('管理员', {
    sex: 'f',
    age: 'old',
    hair: 'bun',
    outfit: 'shirt',
    colour: '#6DA58C',
    wears: ['glasses'],
    mood: 'doubt',
    pose: 'hips',
    look: -1,
  }),
  shudui: heap,
  tizi: steps,
  diqiu: stack(line('M0,50V76M-36,80H36', '#3D2436', 15), prop('globe-showing-asia-australia', 124)),
  baton: stack(
    line('M-36,60L10,-40', '#3D2436', 11),
    line('M-36,60L10,-40', '#FFFFFF', 5),
    prop('musical-notes', 100, { x: 60, y: -30 }),
  ),
  banner: poster(
    '#C98A4E',
    'plain',
    [heap, 60, 130, { scale: 0.8 }],
    [heap, 244, 130, { scale: 0.8 }],
    [
      person({ hair: 'short', outfit: 'suit', colour: '#D9304A', mood: 'sick', pose: 'hold', shadow: false }),
      150,
      214,
      { scale: 0.54 },
    ],
    [prop('trumpet', 84), 158, 112],
  ),
  1: stack(
    prop('saxophone', 92, { y: -30 }),
    prop('closed-umbrella', 76, { x: 26, y: -26 }),
    cel('M-40,-4H44L36,66H-32z', '#5A6A8C', { inside: line('M-40,14H44M-36,46H40', '#7F90B8', 6) }),
  ),
  2: stack(
    prop('open-book', 92),
    cel(roundRect(-34, -18, 68, 20, 5), '#D9E4F0'),
    line('M-24,-8v6M-12,-8v6M0,-8v6M12,-8v6M24,-8v6', '#3D2436', 4),
  ),
  3: stack(
    prop('drum', 96),
    cel('M-56,-40Q0,-64 56,-40V4Q28,18 0,4Q-28,18 -56,4z', '#FF8FB0', {
      inside: fill(ellipse(-24, -20, 7) + ellipse(10, -28, 7) + ellipse(34, -14, 7), '#FFFFFF'),
    }),
  ),
  4: stack(
    fill(ellipse(0, 34, 72, 50), '#FFF2A8', { opacity: 0.5 }),
    line('M0,-120V-30', '#3D2436', 6),
    prop('trumpet', 96, { turn: 120 }),
  ),
  5: stack(
    cel(roundRect(-62, -44, 34, 88, 5), '#E0453A'),
    cel(roundRect(28, -44, 34, 88, 5), '#E0453A'),
    cel(roundRect(-28, -38, 56, 76, 2), '#FFF6E3', {
      inside: line('M-18,-38V38M-6,-38V38M6,-38V38M18,-38V38', '#5A4A6E', 5),
    }),
    line('M-52,-24h14M-52,-8h14M-52,8h14M-52,24h14', '#FFFFFF', 6),
  ),
  6: stack(horn, prop('socks', 50, { x: 0, y: 4 })),
  7: stack(prop('broom', 180), line('M-30,-40L20,60M-20,-46L30,54', '#FFFFFF', 3.5)),
  8: stack(
    prop('tulip', 92, { y: -44 }),
    cel(ellipse(0, 26, 52, 34), '#F2B93C', { inside: fill(ellipse(0, 26, 24, 15), '#FFE08A') }),
  ),
  9: stack(
    cel(ellipse(-26, 0, 16, 44), '#F2B93C'),
    cel(ellipse(26, 0, 16, 44), '#F2B93C'),
    prop('gloves', 46, { x: -46, y: 6 }),
    prop('gloves', 46, { x: 46, y: 6, flip: true }),
  ),
  10: stack(
    at(
      person({ age: 'child', sex: 'f', hair: 'twin', outfit: 'school', mood: 'sad', pose: 'hold', shadow: false }),
      0,
      84,
      { scale: 0.6 },
    ),
    line('M-24,10H24L0,-30z', '#3D2436', 13),
    line('M-24,10H24L0,-30z', '#D9E4F0', 6),
  ),
  11: prop('musical-keyboard', 104),
  12: stack(prop('violin', 92), at(note(['封'], { width: 46, height: 34, turn: -14 }), 2, 0)),
});
