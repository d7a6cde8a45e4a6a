/** The landing on a rainy evening: in its middle stands a door without a wall. */
import {
  arm,
  at,
  burst,
  C,
  card,
  cel,
  crowd,
  ellipse,
  fill,
  groundShadow,
  head,
  line,
  live,
  note,
  person,
  pictures,
  pivot,
  place,
  polygon,
  prop,
  roundRect,
  scene,
  stack,
  throng,
  WOOD,
  words,
} from '../../../../kit/index.ts';

const BLUE = '#3F7FB8';
const door = (open: boolean) =>
  stack(
    groundShadow(260, 26),
    cel('M-118,0V-356H118V0H96V-334H-96V0z', '#F2E6CE'),
    open
      ? cel(polygon([-96, -334], [-150, -310], [-150, 18], [-96, 0]), BLUE)
      : [
          cel(roundRect(-96, -334, 192, 334, 3), BLUE, {
            inside: line('M-70,-306h140v120h-140zM-70,-150h140v122h-140z', '#2C5F90', 6),
          }),
          cel(ellipse(70, -166, 10), C.yellow),
          at(luckyPaper(), 0, -246),
        ],
  );
function luckyPaper() {
  return at(
    stack(cel(roundRect(-32, -32, 64, 64, 4), C.red), at(words('到', 38, { colour: '#FFE08A' }), 0, 2, { turn: -45 })),
    0,
    0,
    { turn: 45 },
  );
}
const mat = stack(
  cel(polygon([-104, -20], [104, -20], [122, 22], [-122, 22]), '#8E6BD6'),
  at(words('慢走', 34, { colour: '#FFF6E3' }), 0, 11),
);
const hinge = stack(
  cel(roundRect(-16, -10, 13, 22, 2), '#B9AFC6', { line: 3 }),
  cel(roundRect(3, -10, 13, 22, 2), '#B9AFC6', { line: 3 }),
  line('M0,-14v30', '#3D2436', 4),
);
const landing = scene(
  place('stairs.landing', { time: 'evening', weather: 'rain', accent: '#A9B8D8', signs: ['不买', '真不买', '别敲'] }),
);

export default pictures('f22376', {
  bg: landing,
  duanAn: live('duanAn', { pose: 'think', mood: 'doubt', look: 1 }),
  neighbours: throng(
    crowd(4, 5).map((look) => ({ ...look, mood: 'happy', look: -1 })),
    { width: 330, rows: 1, scale: 0.8 },
  ),
  banner: card.plain(
    card.ground('floor', '#8FC7E8'),
    [head({ hair: 'short', mood: 'smug', look: -1 }), 216, 78, { scale: 0.86 }],
    [door(false), 150, 192, { scale: 0.52 }],
    [arm('fist', { sleeve: '#E8855F', size: 0.8 }), 84, 92],
    [burst(5, 30, '#FFF6E3', 150, 260), 92, 78],
  ),
  men1: pivot(door(false), 0, -170),
  men2: pivot(door(true), 0, -170),
  1: mat,
  2: stack(
    prop('briefcase', 92),
    cel(roundRect(-40, -14, 14, 50, 2), C.red, { line: 3 }),
    cel(roundRect(26, -14, 14, 50, 2), C.red, { line: 3 }),
  ),
  3: stack(prop('lunch-box', 84), cel(ellipse(0, -30, 12), C.yellow, { line: 3 }), fill(ellipse(0, -30, 5), '#3D2436')),
  4: stack(prop('closed-umbrella', 130), cel(ellipse(-34, 54, 14), C.yellow)),
  5: stack(
    prop('glasses', 72),
    line('M-34,0C-60,30 -40,60 -70,70M34,0C60,30 40,60 70,70', '#B9AFC6', 6, { dash: '2 9' }),
    cel(roundRect(-80, 66, 20, 14, 4), '#B9AFC6', { line: 3 }),
  ),
  6: stack(
    cel(roundRect(-36, -44, 72, 84, 6), '#F2E6CE'),
    cel(roundRect(-26, -34, 52, 74, 4), C.orange),
    prop('paw-prints', 30, { y: -8, line: 3 }),
    cel(ellipse(18, 8, 4), C.yellow, { line: 2 }),
  ),
  7: stack(
    cel(roundRect(-90, -8, 180, 30, 4), '#C9653F', { inside: line('M-70,6h60M10,6h60', '#A34A2C', 5) }),
    cel(roundRect(-84, 22, 10, 34, 2), WOOD.dark),
    cel(roundRect(74, 22, 10, 34, 2), WOOD.dark),
    cel(roundRect(-86, -30, 52, 24, 10), '#FFFFFF', { shade: '#D9D3EC' }),
    cel(ellipse(72, 7, 6), C.yellow, { line: 3 }),
  ),
  8: stack(
    [0, 1, 2, 3].map((i) =>
      at(
        cel(roundRect(-30, -18, 60, 36, 3), '#FFFFFF', {
          line: 3.5,
          shade: '#D9D3EC',
          inside: line('M-20,-4h26M-20,6h36', '#B9AFC6', 3),
        }),
        i * 7 - 10,
        i * -8,
        { turn: i * 6 - 8 },
      ),
    ),
  ),
  9: note(['内有好门'], { width: 140, height: 54, turn: -2 }),
  10: stack(prop('necktie', 66), at(hinge, 0, 16)),
  11: stack(
    cel(roundRect(-44, -44, 88, 12, 6), WOOD.rail),
    [-32, -10, 12, 34].map((x, i) => [
      line(`M${x},-34v${18 + (i % 2) * 12}`, '#3D2436', 3),
      prop(i % 2 ? 'old-key' : 'key', 40, { x, y: 6 + (i % 2) * 12, turn: 40, line: 3 }),
    ]),
  ),
  12: person({
    hair: 'short',
    outfit: 'suit',
    colour: BLUE,
    wears: ['moustache'],
    pose: 'sit',
    mood: 'calm',
    look: 1,
    holds: [undefined, prop('key', 50)],
  }),
});
