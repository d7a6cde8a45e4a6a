/** The inside of a fridge in the dog days, thirty years of savings on three shelves. */
import {
  at,
  banknote,
  calendar,
  cat,
  cel,
  clipTo,
  coin,
  crock,
  type Drawing,
  electricFan,
  ellipse,
  fill,
  LOOKS,
  line,
  live,
  note,
  outOf,
  path,
  person,
  photo,
  pictures,
  place,
  poster,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const block = (inside: Drawing, width = 116, height = 100) =>
  stack(
    inside,
    cel(roundRect(-width / 2, -height / 2, width, height, 14), '#BFE6F8'),
    at(inside, 0, 0, { opacity: 0.35, scale: 0.8 }),
    line(
      path`M${-width / 2 + 14},${-height / 2 + 30}L${-width / 2 + 40},${-height / 2 + 12}M${-width / 2 + 14},${-height / 2 + 52}L${-width / 2 + 62},${-height / 2 + 14}`,
      '#FFFFFF',
      8,
    ),
  );
const coins = stack([-24, 4, 28].map((x, i) => at(coin('元', 50), x, i % 2 ? -16 : 10)));
const fish = stack(prop('fish', 120), at(banknote('100', { width: 74 }), -66, 6, { turn: -10 }));
const dumplings = stack(
  cel(ellipse(0, 30, 74, 18), '#FFFFFF'),
  [-36, 0, 36].map((x) => prop('dumpling', 56, { x, y: 4 })),
  prop('ring', 40, { x: 2, y: -36 }),
);
const peas = stack(
  cel('M-40,-46H40L46,50H-46z', '#7CC96A'),
  at(words('豌豆', 30, { colour: '#FFFFFF' }), 0, -14),
  at(cel(roundRect(-30, 10, 60, 40, 4), '#C23A3A'), 10, 6, { turn: 8 }),
);
const pickles = stack(crock(104), at(coin('', 38), 34, 34));
const eggs = stack(
  cel(roundRect(-70, 6, 140, 34, 8), '#B8A8C8'),
  [-48, -16, 16, 48].map((x, i) => cel(ellipse(x, 0, 15, 20), i === 2 ? '#FFD23F' : '#FFF1DC', { line: 3.5 })),
);
const milk = stack(
  cel('M-38,-40L-26,-70H26L38,-40V52H-38z', '#FFFFFF', { inside: fill('M-38,6H38V52H-38z', '#F0808E') }),
  at(words('奶', 34, { colour: '#4F8FD9' }), 0, -18),
  at(words('钱', 28, { colour: '#FFFFFF' }), 0, 30),
);
const jar = stack(
  cel(roundRect(-44, -40, 88, 96, 16), '#CDEBFA'),
  [-18, 12, -4, 20].map((x, i) => at(coin('', 34), x, 36 - i * 16)),
  cel(roundRect(-36, -58, 72, 22, 6), '#E0453A'),
);
const lolly = stack(
  line('M0,20V64', '#3D2436', 17),
  line('M0,20V64', '#E8C48A', 9),
  cel(roundRect(-28, -56, 56, 82, 26), '#FF9AB5'),
);
const stick = stack(
  line('M0,-60V60', '#3D2436', 27),
  line('M0,-60V60', '#E8C48A', 18),
  at(words('欠', 22), 0, -24),
  at(words('一', 22), 0, 4),
  at(words('根', 22), 0, 32),
);
const remittance = stack(
  at(note(['汇款单', '收：她'], { width: 116, height: 90, size: 24, turn: -4 }), 0, 0),
  prop('magnet', 40, { x: 20, y: -42 }),
);
/** The kitchen at forty degrees, and the only cold thing in it; a corner of the savings looks out of its door. */
const door = stack(
  fill(roundRect(-500, -390, 1000, 780, 0), '#FFE0A8'),
  line(
    [-260, -170, -80, 10, 100].map((y) => path`M-500,${y}H500`).join('') +
      [-440, -340, -240, 300, 400].map((x) => path`M${x},-350V190`).join(''),
    '#F5CD8A',
    4,
  ),
  fill(roundRect(-500, 250, 1000, 140, 0), '#D9925E'),
  [-500, 330].map((x) =>
    stack(
      cel(roundRect(x - 30, 70, 230, 230, 8), '#6CBFA8', { inside: line(path`M${x + 85},100V290`, '#4F9F8A', 6) }),
      cel(roundRect(x - 40, 50, 250, 28, 8), '#FFF6E3'),
    ),
  ),
  at(electricFan(150), 420, -16),
  at(calendar('三伏', '', 120), -400, -190),
  cel(roundRect(-188, -352, 480, 690, 36), '#E6F4F7', { shade: '#B9D3DC' }),
  line('M-188,-130H292', '#9DBAC4', 10),
  at(banknote('100', { width: 120 }), 286, 44, { turn: -14 }),
  cel(roundRect(230, -92, 30, 210, 15), '#9AA6B8'),
  cel(roundRect(230, -300, 30, 120, 15), '#9AA6B8'),
  cel('M-170,-126l10,44l10,-44zM-138,-126l8,30l8,-30zM60,-126l9,36l9,-36zM92,-126l7,24l7,-24z', '#CDEBFA', {
    line: 3.5,
  }),
  prop('snowflake', 64, { x: -120, y: -286 }),
  at(photo(prop('musical-score', 60)), 120, -240, { turn: 7, scale: 1.2 }),
  at(note(['冻结资产', '别碰'], { width: 210, height: 150, size: 44, turn: -5 }), 50, 0),
  at(note(['钢琴', '六万'], { width: 130, height: 116, size: 40, turn: 6 }), 126, 170),
  at(
    person({
      ...LOOKS.grandpa,
      mood: 'smug',
      pose: 'hold',
      holds: [undefined, prop('hammer', 80)],
      look: 1,
    }),
    -196,
    306,
    { scale: 0.92 },
  ),
  prop('sweat-droplets', 56, { x: -116, y: -6 }),
);

const piano = stack(
  cel(roundRect(-170, -210, 340, 220, 14), '#7A4632'),
  cel(roundRect(-180, -110, 360, 44, 6), '#FFFFFF', {
    inside: line([0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map((i) => path`M${i * 36 - 162},-110V-84`).join(''), '#3D2436', 15),
  }),
);
/** A board of the fridge, over its whole width. */
const board = (y: number) =>
  stack(
    cel(roundRect(180, y, 640, 18, 8), '#BFE6F5', { shade: '#8FC4DE' }),
    fill(roundRect(200, y + 4, 260, 5, 2), '#FFFFFF'),
  );

export default pictures('f19464', {
  bg: scene(place('kitchen', { things: 'none' })),
  door,
  inside: outOf('fridge', { things: [] }),
  boards: stack(board(270), board(446)),
  grandpa: repaired(
    'grandpa',
    { holds: [undefined, prop('hammer', 70)] },
    { whole: ['stand doubt', 'cheer happy', 'hips angry'] },
  ),
  boss: cat('sit', { mood: 'happy', who: '经理' }),
  /** All of it has become a piano; the fridge stands where it can hear her. */
  home: scene(
    place('livingRoom', { time: 'evening', things: 'none', without: ['sofa'] }),
    put(piano, 620, 610, { scale: 1.1 }),
  ),
  grandma: live('grandma', { mood: 'love', armsDo: [undefined, 'point'], look: -1 }),
  plugsIn: live('grandpa', { mood: 'shy', pose: 'kneel', look: 1, holds: [undefined, prop('electric-plug', 64)] }),
  hum: at(words('嗡嗡嗡', 66, { colour: '#3F8FC8' }), 0, 0, { turn: -4 }),
  ice1: block(coins),
  ice2: block(prop('fish', 100), 150, 96),
  ice10: block(lolly, 92, 116),
  cabbage: stack(
    [-1, 1].map((side) =>
      cel(path`M${side * 6},50Q${side * 74},40 ${side * 62},-20Q${side * 50},-60 ${side * 10},-40z`, '#A8DD8A'),
    ),
    cel('M-36,50Q-48,-50 0,-56Q48,-50 36,50z', '#E8F7C8', {
      inside: line('M0,-40V48M-18,-20L-10,46M18,-20L10,46', '#B8D88A', 5),
    }),
  ),
  melon: stack(
    cel(ellipse(0, 0, 62, 58), '#3F9A57', {
      inside: line('M-30,-50Q-50,0 -30,50M0,-58V58M30,-50Q50,0 30,50', '#2A6B3C', 9),
    }),
  ),
  hammer: prop('hammer', 110),
  1: coins,
  2: fish,
  3: stack(clipTo(prop('watermelon', 120), 'M-100,-100H100V100H-100z'), prop('red-envelope', 66, { y: -12 })),
  4: dumplings,
  5: peas,
  6: pickles,
  7: eggs,
  8: milk,
  9: stack(
    cel('M-36,50Q-48,-50 0,-56Q48,-50 36,50z', '#E8F7C8'),
    at(banknote('100', { width: 76 }), 0, 6, { turn: 84 }),
    prop('red-heart', 30, { y: -50 }),
  ),
  10: stick,
  11: remittance,
  12: jar,
  banner: poster('#A8D8EE', 'plain', [block(coins, 190, 150), 130, 104], [prop('hammer', 120), 244, 64, { turn: 10 }]),
});
