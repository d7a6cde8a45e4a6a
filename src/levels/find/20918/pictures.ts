/** The living room after a storm, second report. The first one is told from the cat's side. */
import {
  at,
  C,
  cast,
  cel,
  creature,
  ellipse,
  fill,
  line,
  note,
  pictures,
  place,
  poster,
  prop,
  puddle,
  put,
  roundRect,
  scene,
  slipper,
  sofa,
  stack,
  torn,
} from '../../../../kit/index.ts';

const sofaPicture = sofa({ width: 340, colour: '#4FB0C0' });
const fluff = (x: number, y: number, r: number) => cel(ellipse(x, y, r), '#FFFFFF', { line: 3.5, shade: '#D9D3EC' });
const report = (text: string[]) => torn(note(text, { width: 92, height: 100 }));

/** What both reports agree on. */
const ruins = scene(
  place('livingRoom', { without: ['sofa'], move: {} }),
  put(stack(line('M-70,-40q30,20 50,-10t60,10', '#8A5A3A', 8, { opacity: 0.5 })), 250, 250),
  put(prop('framed-picture', 80, { turn: 28 }), 560, 190),
  put(prop('potted-plant', 96, { turn: 0 }), 560, 470),
  put(musicalKeys(), 880, 500),
);
function musicalKeys() {
  return stack(
    cel(roundRect(-110, -60, 220, 110, 8), '#7A4632'),
    cel(roundRect(-104, -8, 208, 30, 4), '#FFFFFF'),
    fill(Array.from({ length: 9 }, (_, i) => roundRect(-92 + i * 21, -8, 10, 18, 2)).join(''), '#3D2436'),
  );
}

export default pictures('f20918', {
  bg: ruins,
  cat: creature('经理', prop('cat', 140, { shadow: true })),
  dog: creature('保安', prop('dog', 170, { shadow: true, flip: true })),
  banner: poster(
    '#35BDB2',
    'stripes',
    [prop('dog', 140, { flip: true }), 96, 104],
    [prop('cat', 108), 226, 118],
    [slipper(54, C.red), 150, 62, { turn: 30 }],
  ),
  sofa: sofaPicture,
  1: report(['报告', '不是我']),
  2: stack(slipper(84, C.pink), line('M-34,-14q8,10 16,0q8,10 16,0', '#FFFFFF', 5)),
  3: stack(
    at(prop('wastebasket', 92), 0, 0, { turn: 96 }),
    prop('fish', 40, { x: 62, y: 18, turn: 30, line: 3 }),
    prop('banana', 38, { x: 84, y: 30, line: 3 }),
  ),
  4: cel('M-90,-30Q0,-46 90,-30L104,30Q60,10 40,38Q0,14 -36,40Q-70,14 -108,34z', '#FFF6E3', {
    inside: line('M-96,-10H96M-100,10H100M-50,-36L-58,36M0,-40V30M50,-36L58,36', '#F2A0A8', 6),
  }),
  5: prop('bone', 62, { turn: -30 }),
  6: stack(
    Array.from({ length: 8 }, (_, i) =>
      prop('paw-prints', 28, {
        x: Math.cos((i * Math.PI) / 4) * 70,
        y: Math.sin((i * Math.PI) / 4) * 26,
        turn: i * 45,
        line: 2.5,
      }),
    ),
  ),
  7: stack(
    fluff(-60, 10, 16),
    fluff(58, 20, 13),
    fluff(40, -26, 11),
    cel('M-44,-30Q0,-40 44,-30Q52,0 44,32Q0,42 -44,32Q-52,0 -44,-30z', C.yellow, {
      inside: fill('M-14,-20L20,-8L6,6L26,24L-10,18z', '#FFFFFF'),
    }),
  ),
  8: stack(puddle(120), prop('rolled-up-newspaper', 84)),
  9: stack(prop('hot-beverage', 58), at(note(['请用茶'], { width: 74, height: 44 }), 50, 12)),
  10: stack(cel(ellipse(0, 6, 58, 17), '#FFFFFF', { shade: '#D9D3EC' }), prop('sparkles', 48, { y: -14, line: 3 })),
  11: stack(
    at(
      cel(roundRect(-14, -44, 28, 76, 8), '#43304A', {
        inside: fill(
          [ellipse(0, -28, 6), ellipse(-6, -10, 4), ellipse(6, -10, 4), ellipse(-6, 2, 4), ellipse(6, 2, 4)].join(''),
          '#FF5C6A',
        ),
      }),
      0,
      0,
      { turn: 14 },
    ),
    prop('seedling', 34, { y: -50, line: 3 }),
  ),
  12: stack(
    at(cast('chengGuo', { mood: 'shy', pose: 'hold', shadow: false }), 0, 130, { scale: 0.8 }),
    prop('soccer-ball', 54, { y: 46 }),
  ),
});
