/** Line 9 on a Monday morning. At the corner where the offices begin it simply goes straight on. */
import {
  at,
  C,
  cast,
  cel,
  ellipse,
  fill,
  guest,
  line,
  live,
  note,
  pictures,
  polygon,
  poster,
  prop,
  roundRect,
  stack,
  underWay,
} from '../../../../kit/index.ts';

export default pictures('f20662', {
  ...underWay('bg', 'bus', { view: 'sea', time: 'dawn' }),
  driver: guest('司机', {
    outfit: 'police',
    colour: '#8FC4E8',
    legs: '#3F4A7D',
    wears: [['cap', '#3F5FA8']],
    mood: 'happy',
    pose: 'point',
    look: 1,
  }),
  zhongLi: live('zhongLi', { outfit: 'suit', colour: '#4B5FA8', mood: 'shy', pose: 'hold', look: 1 }),
  boss: live('boss', { mood: 'love', pose: 'cheer' }),
  sea: stack(
    fill(
      'M-520,262q32,-22 65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0V400H-520z',
      '#5CC4E8',
      {
        opacity: 0.82,
      },
    ),
    line(
      'M-520,262q32,-22 65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0t65,0',
      '#FFFFFF',
      7,
    ),
    prop('tropical-fish', 70, { x: -150, y: 306 }),
    prop('crab', 60, { x: 180, y: 300 }),
  ),
  banner: poster(
    '#3DB4F2',
    'stripes',
    [cast('boss', { mood: 'love', pose: 'cheer' }), 90, 306, { scale: 0.82 }],
    [cast('zhongLi', { outfit: 'suit', mood: 'happy' }), 212, 306, { scale: 0.82 }],
    [prop('ring-buoy', 130), 212, 140],
    [prop('ring-buoy', 130), 90, 142],
  ),
  bag: prop('briefcase', 96),
  2: prop('ear-of-corn', 84),
  3: stack(line('M-40,70Q10,50 0,10', '#E84C55', 6), prop('kite', 78, { x: 4, y: -24 })),
  4: stack(prop('file-folder', 70, { turn: 40 }), fill('M-60,44Q-10,10 50,44z', '#F2D08A')),
  5: prop('ring-buoy', 92),
  6: line(
    'M-44,-26q-10,30 -6,66M-28,-26q-8,30 -2,70M-12,-26q-4,30 -2,72M4,-26q0,30 0,72M20,-26q4,30 2,72M36,-26q10,30 6,68M-48,-26H44',
    '#7FBF4A',
    11,
  ),
  7: stack(
    line('M-26,-30V-50M26,-30V-50', '#3D2436', 4),
    cel('M-40,-32H40L44,26H8L0,2L-8,26H-44z', C.orange, {
      inside: fill(
        [ellipse(-20, -8, 7), ellipse(16, -12, 7), ellipse(28, 12, 6), ellipse(-28, 14, 6)].join(''),
        '#FFFFFF',
      ),
    }),
  ),
  8: stack(
    cel('M-44,10C-40,-20 -10,-24 16,-20C20,-44 50,-46 52,-22C50,10 10,26 -44,10z', '#FFFFFF', { shade: '#B9C7DC' }),
    cel(polygon([50, -28], [70, -20], [50, -16]), C.orange, { line: 3 }),
    fill(ellipse(38, -28, 4), '#3D2436'),
    line('M0,16v22M14,14v24', C.orange, 5),
  ),
  9: stack(at(prop('shark', 104), 0, 0, { turn: 16 }), line('M50,30q16,10 26,-4', '#3D2436', 6)),
  10: stack(
    cel(roundRect(-20, -20, 40, 76, 10), C.red, { inside: fill(roundRect(-20, 10, 40, 10, 0), '#FFE08A') }),
    prop('umbrella', 54, { x: 12, y: -42, turn: 20 }),
  ),
  11: stack(
    cel(roundRect(-64, -40, 128, 96, 10), '#F7F5FF', {
      shade: '#C9C1E2',
      inside: fill(roundRect(-50, -20, 100, 22, 4), '#43304A'),
    }),
    prop('ice', 46, { x: -24, y: -50 }),
    prop('ice', 46, { x: 22, y: -52 }),
  ),
  12: stack(cel('M-54,10Q0,-10 54,10L48,40Q0,52 -48,40z', '#7A4632'), prop('diving-mask', 74, { y: -10 })),
  13: note(['改天'], { width: 84, height: 60, turn: 5 }),
});
