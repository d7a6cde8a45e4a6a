/** The kindergarten on the first day: the new child is down in the register as "a little big for five". */
import {
  at,
  C,
  cel,
  creature,
  dinosaur,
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
  rug,
  scene,
  stack,
  upright,
} from '../../../../kit/index.ts';

const doors = (open: boolean) =>
  stack(
    cel(roundRect(-104, -180, 208, 350, 6), '#FFF6E3'),
    open
      ? [
          fill(roundRect(-88, -164, 176, 334, 3), '#FFE9BC'),
          cel(polygon([-88, -164], [-126, -146], [-126, 184], [-88, 170]), '#F2A65A'),
          cel(polygon([88, -164], [126, -146], [126, 184], [88, 170]), '#F2A65A'),
        ]
      : [
          cel(roundRect(-88, -164, 86, 334, 3), '#F2A65A'),
          cel(roundRect(2, -164, 86, 334, 3), '#F2A65A'),
          cel(ellipse(-16, 10, 8), C.yellow),
          cel(ellipse(18, 10, 8), C.yellow),
          prop('sun', 44, { x: -45, y: -90, line: 3 }),
          prop('rainbow', 44, { x: 45, y: -90, line: 3 }),
        ],
  );
const kindergarten = scene(
  place('classroom', { accent: '#FFB54A', things: 'furniture', without: [] }),
  put(rug({ width: 560, height: 110, colour: '#FF9AB0' }), 500, 690),
);

export default pictures('f20825', {
  bg: kindergarten,
  dino: creature('插班生', dinosaur()),
  teacher: live('teacher', { pose: 'hold', mood: 'happy', look: -1 }),
  banner: poster('#FFB54A', 'dots', [dinosaur(), 168, 250, { scale: 0.74 }], [prop('baby-chick', 52), 50, 144]),
  men1: doors(false),
  men2: doors(true),
  1: stack(cel('M-16,-60H20V60H-16Q24,40 -2,20Q30,0 -4,-18Q22,-40 -16,-60z', '#F2D3A4')),
  2: stack(
    cel('M-66,14Q-50,-34 0,-32Q60,-34 66,14Q0,40 -66,14z', '#5FB8E8'),
    fill(
      [ellipse(0, 4, 24, 14), ellipse(-26, -14, 9, 7), ellipse(0, -20, 9, 7), ellipse(26, -14, 9, 7)].join(''),
      '#2F7FA8',
    ),
  ),
  3: stack(
    line('M0,-50V-20', '#3D2436', 5),
    cel(roundRect(-22, -22, 44, 66, 12), C.blue, { inside: fill(ellipse(0, 10, 12), '#FFFFFF') }),
    cel(roundRect(-14, -34, 28, 16, 5), C.red),
  ),
  4: stack(
    [0, 1, 2, 3].map((i) =>
      at(
        stack(
          cel(roundRect(-46, -14, 92, 34, 8), [C.pink, C.teal, C.yellow, C.purple][i] ?? C.pink),
          cel(roundRect(-42, -24, 28, 18, 6), '#FFFFFF'),
        ),
        (i % 2) * 98 - 48,
        Math.floor(i / 2) * 40 - 16,
      ),
    ),
  ),
  5: stack(note(['签到'], { width: 76, height: 88 }), prop('paw-prints', 52, { y: 18, line: 3 })),
  6: stack(
    [0, 1, 2].map((r) =>
      [0, 1, 2, 3].map((c) =>
        (r === 2 && (c === 1 || c === 2)) || (r === 1 && c === 1)
          ? false
          : cel(
              roundRect(c * 34 - 68, r * 26 - 40, 32, 24, 4),
              [C.red, C.blue, C.yellow, C.green][(r + c) % 4] ?? C.red,
              { line: 3.5 },
            ),
      ),
    ),
  ),
  7: stack(
    cel(polygon([-34, 10], [34, 10], [26, 56], [-26, 56]), '#C9654A'),
    line('M0,10V-50M0,-16l20,-18M0,-30l-18,-14', '#7A4632', 9),
  ),
  8: stack(
    line('M-20,-54q20,-20 40,0', '#3D2436', 5),
    cel('M-46,-50L-18,-56Q0,-44 18,-56L46,-50L54,50L20,44L8,58L-6,40L-22,56L-54,46z', '#8FD0C8'),
    line('M0,-40L-8,-10L8,10L-4,40', '#3D2436', 5),
  ),
  9: note(['我很小'], { width: 82, height: 46 }),
  10: stack(cel(ellipse(0, 18, 50, 14), '#FFFFFF', { shade: '#D9D3EC' }), prop('poultry-leg', 60, { y: -8 })),
  11: stack(
    note([], { width: 116, height: 96 }),
    cel(roundRect(-50, -44, 100, 88, 3), '#FFFFFF'),
    prop('house', 30, { x: -24, y: 26, line: 3 }),
    prop('sauropod', 66, { x: 18, y: 0, line: 3 }),
  ),
  12: stack(
    at(upright('chicken', { sex: 'f', outfit: 'granny', pose: 'hold', shadow: false }, 170), 0, 130, { scale: 0.7 }),
    prop('handbag', 56, { x: 50, y: 30 }),
  ),
});
