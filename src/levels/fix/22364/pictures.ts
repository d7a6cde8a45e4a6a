/** The last noodle stall of the night market: one prize, one customer, two sisters. */
import {
  at,
  banknote,
  C,
  card,
  cel,
  ellipse,
  feet,
  fill,
  glow,
  guest,
  line,
  microphone,
  type PersonOptions,
  path,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const S: PersonOptions = { sex: 'f', hair: 'tail', outfit: 'skirt', colour: '#FF9AB8', legs: '#4F7FC4' };
/** She stands where the lamp does not reach. */
const shade1 = stack(
  fill(ellipse(0, 150, 132, 268), '#2B2357', { opacity: 0.42 }),
  fill(ellipse(0, 150, 112, 246), '#2B2357', { opacity: 0.5 }),
  at(words('？', 96, { colour: '#FFE08A', line: 7 }), 0, 10),
);
const lamp = (on: boolean) =>
  stack(
    on && at(glow(190, '#FFE9A0'), 0, 20),
    line('M0,-96V-40', '#3D2436', 8),
    cel('M-56,10Q-50,-42 0,-44Q50,-42 56,10z', '#E8455E'),
    cel(ellipse(0, 14, 22, 17), on ? '#FFF3A8' : '#8A8099'),
  );
const blobs = [
  [-30, 4],
  [24, -16],
  [34, 24],
  [-6, 34],
].map(([x = 0, y = 0]) => fill(ellipse(x, y, 10, 8), '#8A3A1E'));
const fringe = line(
  'M-50,10Q-78,40 -60,60M-30,-8Q-40,30 -22,44M0,-12Q-6,30 10,40M30,-8Q44,24 30,48M50,8Q80,36 62,62',
  '#43304A',
  10,
);
const wideHem = cel('M-70,-16Q0,-34 70,-16L84,30Q0,46 -84,30z', '#FF9AB8', {
  inside: line('M-30,-20L-36,32M30,-20L36,32', '#D86A90', 4),
});
const socks = (down: boolean) =>
  stack(
    [-1, 1].map((s) =>
      cel(roundRect(s * 20 - 14, down ? -26 : -64, 28, down ? 20 : 56, 7), '#FFFFFF', {
        inside: line(path`M${s * 20 - 12},${down ? -20 : -54}h24`, C.red, 5),
      }),
    ),
  );
const gown = cel('M-46,-50L-12,-58H12L46,-50L66,20L46,28L40,0V70H-40V0L-46,28L-66,20z', '#FFFFFF', {
  shade: '#DAD4EC',
  inside: line('M0,-56V68', '#CFC6E0', 4),
});
const speaker = stack(
  cel(roundRect(-46, -58, 92, 116, 10), '#3D3550'),
  cel(ellipse(0, -22, 19), '#9AA1B8', { line: 4 }),
  cel(ellipse(0, 24, 28), '#9AA1B8', { line: 4 }),
  prop('musical-note', 40, { x: 60, y: -60 }),
);
const shoes = stack(
  cel(roundRect(-110, -10, 220, 100, 8), '#E8455E'),
  prop('running-shoe', 104, { x: -46, y: -34 }),
  prop('running-shoe', 104, { x: 46, y: -34, flip: true }),
);

export default pictures('f22364', {
  bg: scene(place('stalls.food', { size: 'full', time: 'night', signs: ['老陈面'] })),
  chef: repaired(
    '面摊大叔',
    { hair: 'crew', outfit: 'vest', mood: 'happy', weight: 0.4, wears: ['moustache'] },
    { leftArm: ['cheer'], body: [{}, { outfit: 'chef', colour: '#FFFFFF' }] },
    { rose: ['mouth', prop('rose', 66, { turn: 74, y: 4 }), false] },
  ),
  mei: repaired('妹妹', { ...S, mood: 'happy' }, {}, { dark: ['face', shade1, false] }),
  jie: repaired(
    '姐姐',
    { ...S, mood: 'happy' },
    {},
    {
      sauce: ['face', stack(blobs), false],
      fringe: ['hair', at(fringe, 0, 22), false],
      hem: ['lap', wideHem, false],
      socks: ['feet', socks(true), socks(false)],
    },
  ),
  kid: guest('小孩', { age: 'child', hair: 'tuft', outfit: 'kid', mood: 'shock', pose: 'point' }),
  singer: guest('歌手', { hair: 'curly', outfit: 'checked', mood: 'laugh', pose: 'phone' }),
  mike: microphone(180),
  woman: guest('隔壁摊主', { sex: 'f', hair: 'bun', outfit: 'apron', colour: '#5CB86A', mood: 'smug' }),
  lampOff: lamp(false),
  lampOn: lamp(true),
  lollipop: prop('lollipop', 88),
  money: banknote('20', { width: 104 }),
  paper: stack(at(banknote('20', { width: 104 }), 26, 8, { turn: 8 }), prop('newspaper', 104, { x: -8 })),
  gown,
  speaker,
  water: prop('glass-of-water', 74),
  tie: stack(line(ellipse(0, 0, 32, 24), '#3D2436', 16), line(ellipse(0, 0, 32, 24), '#9B78F0', 8)),
  shoes,
  banner: card.plain(
    card.ground('night', '#3A2A6E'),
    [feet({ ...S, boots: undefined, shadow: false }, 110), 92, 172, { scale: 1.1 }],
    [feet({ ...S, shoes: 'bare', shadow: false }, 110), 214, 172, { scale: 1.1 }],
    [line('M0,0q12,-20 24,0t24,0', '#FFE08A', 7), 190, 40],
  ),
});
