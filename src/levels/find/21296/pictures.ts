/** The landing on the third floor; somebody very talkative is not at home. */
import {
  at,
  C,
  cel,
  ellipse,
  fill,
  line,
  live,
  note,
  pictures,
  place,
  polygon,
  poster,
  prop,
  put,
  roundRect,
  scene,
  stack,
  torn,
  words,
} from '../../../../kit/index.ts';

const sounds_ = (text: string, colour: string, turn: number) =>
  at(
    stack(
      cel('M-66,-4C-66,-40 66,-40 66,-4C66,30 10,32 -10,30L-34,48L-30,26C-54,22 -66,12 -66,-4z', colour),
      at(words(text, text.length > 2 ? 27 : 38, { colour: '#3D2436' }), 0, 8),
    ),
    0,
    0,
    { turn },
  );
const door = (open: boolean) =>
  stack(
    cel(roundRect(-142, -232, 284, 466, 6), '#F2E6CE'),
    open
      ? fill(roundRect(-122, -212, 244, 444, 4), '#5B4560')
      : cel(roundRect(-122, -212, 244, 444, 4), '#C9653F', {
          inside: line('M-92,-180h184v150h-184zM-92,40h184v160h-184z', '#A34A2C', 6),
        }),
    open
      ? cel(polygon([-122, -212], [-176, -190], [-176, 252], [-122, 232]), '#E07F55')
      : [
          cel(roundRect(-60, 46, 72, 20, 6), '#8A6A5A'),
          cel(ellipse(0, -134, 17), C.yellow),
          cel(ellipse(94, 18, 12), C.yellow),
        ],
  );
const seed = cel('M0,-15C10,-5 9,9 0,14C-9,9 -10,-5 0,-15z', '#5A4A44', {
  line: 3,
  inside: line('M-4,-9V10M3,-9V10', '#F2E9DC', 3),
});
const tie = stack(
  cel('M-7,-18L7,-18L15,18L0,36L-15,18z', C.red, { inside: line('M-16,6L12,-8M-16,24L16,8', C.yellow, 5) }),
  cel('M-11,-34H11L7,-16H-7z', C.red),
);
const torn_ = torn(prop('newspaper', 92));
const landing = scene(
  place('stairs.landing', { things: 'none', accent: '#8FBFA0' }),
  put(F_mat(), 500, 622),
  put(prop('running-shoe', 60), 690, 620),
);
function F_mat() {
  return cel(polygon([-120, -22], [120, -22], [140, 24], [-140, 24]), '#6E8BC9', {
    inside: at(words('欢迎光临', 28, { colour: '#FFF6E3' }), 0, 9),
  });
}

export default pictures('f21296', {
  bg: landing,
  chengNuo: live('chengNuo', { pose: 'point', mood: 'doubt', look: 1 }),
  banner: poster(
    '#C9653F',
    'plain',
    [door(false), 150, 196, { scale: 0.92 }],
    [prop('parrot', 108), 236, 112],
    [sounds_('没人', '#FFFFFF', -6), 84, 56],
  ),
  men1: door(false),
  men2: door(true),
  1: stack(cel(ellipse(0, 0, 18), '#FFFFFF'), fill(ellipse(3, 1, 10), '#3D2436'), fill(ellipse(0, -4, 3.4), '#FFFFFF')),
  2: stack([-46, -28, -10, 8, 27, 45].map((x, i) => at(seed, x, (i % 2) * 12 - 2, { turn: i * 50 - 30 }))),
  3: stack(
    cel('M-34,2C-26,-22 14,-30 48,-14L32,-8L38,1L20,2L20,11C0,20 -20,18 -34,2z', '#4CBF62'),
    line('M-44,6C-20,2 6,-4 30,-7M-6,-2L4,-14M-14,2L2,12', '#2E7F46', 4),
  ),
  4: stack(
    cel(roundRect(-24, -32, 48, 64, 10), '#FFFFFF'),
    cel(ellipse(0, 6, 13), '#E0453A', { line: 3 }),
    prop('musical-notes', 46, { x: 38, y: -40, line: 3 }),
  ),
  5: sounds_('哗——', '#CDEBFA', 4),
  6: stack(
    prop('alarm-clock', 78),
    line('M34,20c40,10 30,34 62,26', '#3D2436', 6),
    prop('electric-plug', 34, { x: 100, y: 42, turn: 60, line: 3 }),
  ),
  7: sounds_('吵吵吵', '#FFC9C2', -5),
  8: sounds_('喵', '#FFE9BC', 6),
  9: note(['会议中'], { width: 92, height: 58, turn: 4 }),
  10: torn_,
  11: tie,
  12: stack(prop('parrot', 170), at(tie, -14, 34, { scale: 0.8 })),
});
