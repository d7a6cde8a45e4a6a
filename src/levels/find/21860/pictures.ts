/** The boss's room on a Wednesday: the new head of department has never asked for a day off. */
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
  roundRect,
  scene,
  stack,
  whiteboard,
  words,
} from '../../../../kit/index.ts';

const leafAt = (x: number, y: number, turn: number, size = 1) =>
  at(
    cel('M0,0C-34,-16 -38,-54 0,-74C38,-54 34,-16 0,0z', '#5FBF5A', { inside: line('M0,-4V-62', '#3F8F45', 4) }),
    x,
    y,
    { turn, scale: size },
  );
const plant = stack(
  line('M0,30C-90,10 -120,60 -140,110M0,30C90,10 130,50 140,100', '#3F8F45', 8),
  [-80, -50, -22, 0, 24, 50, 80].map((turn, i) => leafAt(i * 10 - 30, 36, turn, 1.1 + (i % 3) * 0.14)),
  leafAt(-120, 90, -120, 0.8),
  leafAt(126, 84, 120, 0.8),
  cel(polygon([-60, 30], [60, 30], [46, 112], [-46, 112]), '#C9654A', {
    inside: fill(roundRect(-70, 30, 140, 18, 0), '#E07F5A'),
  }),
);

export default pictures('f21860', {
  bg: scene(place('office', { without: ['chair'] })),
  chief: plant,
  boss: live('boss', { mood: 'shy', pose: 'hold', look: 1 }),
  xuKe: live('xuKe', { outfit: 'shirt', mood: 'doubt', pose: 'crossed', look: -1 }),
  growth: stack(
    whiteboard('', { width: 300, height: 190 }),
    fill(roundRect(-136, -80, 272, 160, 6), '#FFFFFF'),
    line('M-110,-30L-60,-6L-10,16L40,34L100,60', '#E0445A', 7),
    line('M-110,60C-50,50 -10,20 20,-10S80,-50 108,-66', '#5CB85C', 10),
    [-40, 20, 70].map((x, i) => prop('herb', 44, { x, y: 20 - i * 36 })),
  ),
  banner: poster(
    '#E9B878',
    'plain',
    [plant, 150, 74, { scale: 1.06 }],
    [prop('sunglasses', 76), 150, 134],
    [prop('necktie', 50), 150, 172],
  ),
  board: stack(
    cel(roundRect(-84, -60, 168, 120, 8), '#FFFFFF', { shade: '#D9D3EC' }),
    line('M-60,-30L-20,-10L14,10L60,36', '#E0453A', 7),
  ),
  leafBig: leafAt(0, 60, 14, 1.6),
  umbrella: prop('umbrella', 140),
  shades: prop('sunglasses', 78),
  1: note(['主管位'], { width: 92, height: 50 }),
  2: stack(
    line('M-14,-50L0,-26L14,-50', '#3D2436', 11),
    line('M-14,-50L0,-26L14,-50', C.red, 5),
    cel(roundRect(-28, -28, 56, 68, 7), '#FFFFFF'),
    fill(roundRect(-20, -18, 40, 34, 4), '#BFE3F5'),
    leafAt(0, 14, 0, 0.4),
    line('M-16,27H16', '#B9AFC6', 5),
  ),
  3: stack(prop('hot-beverage', 60), at(words('肥', 22, { colour: '#3F8F45' }), -4, 10)),
  4: stack(note(['假条'], { width: 72, height: 78 }), leafAt(14, 40, 20, 0.6)),
  5: stack(cel(ellipse(0, 0, 32), '#E0453A'), at(words('印', 34, { colour: '#FFE9BC' }), 0, 12)),
  6: stack(
    line('M0,20V104M-34,108H34', '#3D2436', 12),
    cel(ellipse(0, -10, 54), '#DDF0FA'),
    [0, 120, 240].map((turn) =>
      at(cel('M0,0C-24,-14 -18,-44 6,-46C22,-34 16,-8 0,0z', C.teal, { line: 3 }), 0, -10, { turn }),
    ),
    cel(ellipse(0, -10, 9), '#FFFFFF', { line: 3 }),
  ),
  7: prop('fluent:teapot', 84),
  8: prop('fountain-pen', 70),
  9: stack(prop('straight-ruler', 104, { turn: -45 }), prop('seedling', 46, { x: 40, y: 10 })),
  10: stack(prop('sun', 92)),
});
