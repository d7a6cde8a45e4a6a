/** A noodle shop deep at night, one table left: the end of a great love, told for the fourth time. */
import {
  at,
  bag,
  bust,
  card,
  cel,
  centred,
  ellipse,
  fill,
  guest,
  headOf,
  LOOKS,
  line,
  live,
  phone,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  scene,
  silhouette,
  stack,
} from '../../../../kit/index.ts';

const photos = phone(
  stack(
    [-1, 1].flatMap((x) =>
      [-1, 0, 1].map((y) =>
        stack(
          cel(roundRect(x * 19 - 15, y * 38 - 15, 30, 30, 4), ['#FFD66B', '#FF9AB8', '#8FD0F2'][y + 1] ?? '#FFFFFF', {
            line: 2.5,
          }),
          prop('pancakes', 22, { x: x * 19, y: y * 38, line: 2 }),
        ),
      ),
    ),
  ),
  { height: 150 },
);
const back = stack(
  cel(roundRect(-38, -75, 76, 150, 12), '#43365C'),
  cel(ellipse(-18, -52, 11), '#8A8099', { line: 3 }),
);
const song = stack(
  cel(roundRect(-46, -56, 92, 112, 10), '#5A4668'),
  cel(ellipse(0, -20, 18), '#B9B0C6', { line: 4 }),
  cel(ellipse(0, 24, 26), '#B9B0C6', { line: 4 }),
);
const notes = stack(prop('musical-notes', 50, { x: -16 }), prop('broken-heart', 40, { x: 36, y: -18 }));
const table = stack(
  cel('M-330,-10Q-330,-60 0,-60Q330,-60 330,-10V170H-330z', '#C98A5A', {
    inside: line('M-330,30Q0,60 330,30', '#A8673A', 6),
  }),
  cel(ellipse(0, -16, 326, 46), '#E8B87A'),
);
const bowl = stack(
  line('M-20,-46q-10,-14 0,-28M0,-50q-10,-14 0,-28M20,-46q-10,-14 0,-28', '#FFFFFF', 6),
  prop('steaming-bowl', 110),
);
const door = stack(
  cel(roundRect(-76, -170, 152, 340, 8), '#8E5A44'),
  fill(roundRect(-58, -150, 116, 200, 4), '#2F3A6E'),
  at(silhouette(bust({ hair: 'crew' }), '#141A3E'), 0, 50, { scale: 0.6 }),
  line('M-40,-120l-8,40M10,-130l-8,40M40,-90l-8,40M-20,-60l-8,40', '#8FB8F2', 4),
);

export default pictures('f24400', {
  bg: scene(place('restaurant.window', { size: 'full', time: 'night', weather: 'rain', things: 'none' })),
  zhong: repaired(
    'zhongLi',
    { mood: 'sad' },
    { head: ['cry', 'cry', 'sad', 'sad', 'doubt', 'shy', 'happy'] },
    { mirror: ['rightHand', false, prop('mirror', 60)] },
  ),
  ke: live('xuKe', { mood: 'doubt', pose: 'hold' }),
  waiter: repaired(
    '服务员',
    { hair: 'bob', sex: 'f', outfit: 'apron', colour: '#5CB86A' },
    { whole: [{ mood: 'sleep' }, { mood: 'love', pose: 'cheeks' }] },
  ),
  uncle: guest('煎饼大叔', {
    hair: 'crew',
    outfit: 'apron',
    colour: '#3F7AB8',
    wears: [['cap', '#FFFFFF']],
    mood: 'laugh',
    armsDo: ['give', undefined],
    holds: [stack(cel('M-26,-36H26L22,36H-22z', '#E9D3A8'), prop('pancakes', 48, { y: -34 })), undefined],
  }),
  tissue: stack(cel('M-18,-6L-28,-42L0,-28L24,-44L18,-6z', '#FFFFFF'), cel(roundRect(-44, -10, 88, 44, 6), '#7FC7E8')),
  photos,
  back,
  song,
  notes,
  table,
  bowl,
  bag: bag({ width: 96, colour: '#FFCB3D' }),
  mirror: prop('mirror', 76),
  door,
  banner: card.plain(
    card.ground('stripes', '#5A6FB8'),
    [
      cel('M-52,-74L-34,-66L-16,-76L4,-66L24,-76L46,-66L52,-74L44,70H-44z', '#E9D3A8', {
        inside: line('M-30,-20H30M-30,10H14', '#C9A870', 5),
      }),
      96,
      96,
      { scale: 1.05 },
    ],
    [centred(headOf({ ...LOOKS.zhongLi, mood: 'cry' })), 214, 104, { scale: 1.02 }],
  ),
});
