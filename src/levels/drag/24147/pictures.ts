/** Grandma's small kitchen in the coldest days: everything in it wears something of hers. */
import {
  at,
  banknote,
  basin,
  C,
  cage,
  card,
  cel,
  changing,
  ellipse,
  fill,
  glow,
  head,
  INK,
  LOOKS,
  line,
  live,
  onFeet,
  path,
  pictures,
  place,
  polygon,
  potted,
  prop,
  put,
  quilt,
  repaired,
  roundRect,
  scene,
  shelf,
  stack,
  steaming,
  stool,
  WOOD,
} from '../../../../kit/index.ts';

const coat = (width: number, height: number, colour = '#C8455A') =>
  cel(path`M${-width / 2},${-height}H${width / 2}L${width / 2 + 8},0H${-width / 2 - 8}z`, colour, {
    inside: stack(
      line(path`M0,${-height}V0`, '#8E2F40', 4),
      fill([0.25, 0.55, 0.85].map((y) => ellipse(7, -height * y, 4)).join(''), '#FFD95E'),
    ),
  });
const teapot = prop('teapot', 104);
const pipe = stack(
  line('M0,0V-160', INK, 34),
  line('M0,0V-160', '#A9B4CF', 24),
  cel(roundRect(-22, -92, 44, 16, 4), '#8390B0'),
);
const tap = (hot: boolean) =>
  stack(
    line('M-30,0H10Q30,0 30,26', INK, 26),
    line('M-30,0H10Q30,0 30,26', '#C9D3E2', 16),
    line('M-6,-6V-28M-22,-28h32', INK, 11),
    line('M-6,-6V-28M-22,-28h32', hot ? C.red : C.blue, 6),
    hot && [
      fill(roundRect(23, 30, 14, 60, 6), '#8FD8F5'),
      line('M44,40q10,-12 0,-24M58,50q10,-12 0,-24', '#FFFFFF', 5),
    ],
  );
const mitten = (x: number, y: number, turn: number) =>
  at(cel('M-14,-24H14V8Q14,24 0,24T-14,8z', '#5F9FD8', { inside: line('M-16,-16h32', '#FFFFFF', 6) }), x, y, { turn });
const dough = stack(basin(120), cel('M-46,-30C-46,-70 46,-70 46,-30z', '#FFF3DC'));
const tableLeg = (sock: boolean) =>
  stack(
    cel(roundRect(-80, -118, 160, 20, 6), WOOD.table),
    [-60, 60].map((x) =>
      stack(
        cel(roundRect(x - 9, -100, 18, 100, 3), WOOD.dark),
        sock
          ? cel(path`M${x - 15},-56h30v42q26,0 26,16h-56z`, '#E8A04F', {
              inside: line(path`M${x - 17},-46h34`, '#FFFFFF', 7),
            })
          : cel(roundRect(x - 20, -16, 40, 18, 8), C.teal),
      ),
    ),
  );
const bird = cage(116, prop('parrot', 62));

export default pictures('f24147', {
  bg: scene(
    place('kitchen.small', {
      size: 'full',
      time: 'day',
      weather: 'snowed',
      without: ['hood', 'cupboard', 'sink', 'fridge'],
    }),
    put(shelf([], { width: 130 }), 190, 824),
  ),
  token: banknote('100', { width: 76 }),
  banner: card.whole(
    card.ground('dots', '#6FA8D6'),
    at(stack(teapot, at(coat(104, 62), 0, 46)), 0, 0, { scale: 1.3 }),
    { x: 116, y: 84 },
    [head({ ...LOOKS.grandma, skin: '#C9D6F5', mood: 'scared' }), 246, 112, { scale: 0.66 }],
  ),
  nai: repaired(
    'grandma',
    { outfit: 'vest' },
    { whole: [{ skin: '#C9D6F5', mood: 'scared', pose: 'stand' }, { mood: 'happy' }] },
    {
      vest: ['chest', false, at(coat(62, 70, '#E8A04F'), 0, 34)],
      coat: ['chest', false, at(coat(84, 118), 0, 76)],
      shawl: [
        'neck',
        false,
        cel('M-54,4Q0,-18 54,4L64,52Q0,30 -64,52z', '#9B78F0', { inside: line('M-60,44Q0,24 60,44', '#FFFFFF', 5) }),
      ],
      scarf: [
        'neck',
        false,
        stack(
          cel(roundRect(-36, -12, 72, 26, 12), '#3FA87A'),
          cel(roundRect(8, 4, 22, 62, 5), '#3FA87A', { inside: line('M6,52h26', '#FFFFFF', 6) }),
        ),
      ],
      hat: [
        'hair',
        false,
        stack(
          cel('M-58,26C-64,-46 64,-46 58,26z', '#5F7FC8'),
          cel(roundRect(-62, 14, 124, 24, 10), '#FFFFFF'),
          cel(ellipse(0, -34, 15), '#FFFFFF'),
        ),
      ],
      gloves: ['rightHand', false, mitten(0, 0, 10)],
      socks: ['feet', false, stack(cel(ellipse(-24, 4, 25, 15), '#E8A04F'), cel(ellipse(24, 4, 25, 15), '#E8A04F'))],
    },
  ),
  pen1: steaming(basin(126, { water: true })),
  stool: stool({ width: 84, colour: '#F0B04A' }),
  nuo: live('chengNuo', { pose: 'hold', mood: 'happy', outfit: 'winter', look: -1 }),
  ...changing({
    1: [
      stack(teapot, at(coat(104, 62), 0, 46)),
      stack(
        teapot,
        at(
          cel('M-46,44C-62,-10 -30,-44 0,-44S62,-10 46,44z', '#FF9FC0', {
            inside: line('M-50,20q16,-14 32,0t32,0t32,0', '#FFFFFF', 7),
          }),
          0,
          4,
        ),
        prop('hibiscus', 30, { y: -46, line: 3 }),
      ),
    ],
    3: [
      stack(
        pipe,
        cel(roundRect(-32, -132, 64, 28, 12), '#3FA87A'),
        cel(roundRect(6, -112, 22, 62, 5), '#3FA87A', { inside: line('M4,-62h26', '#FFFFFF', 6) }),
      ),
      stack(
        pipe,
        Array.from({ length: 10 }, (_, i) => line(path`M-19,${-10 - i * 15}l38,-8`, INK, 13)),
        Array.from({ length: 10 }, (_, i) => line(path`M-19,${-10 - i * 15}l38,-8`, '#E0B45A', 8)),
      ),
    ],
    4: [
      stack(
        dough,
        at(
          stack(
            cel('M-44,12C-48,-40 48,-40 44,12z', '#5F7FC8'),
            cel(roundRect(-48, 4, 96, 18, 8), '#FFFFFF'),
            cel(ellipse(0, -32, 12), '#FFFFFF'),
          ),
          0,
          -68,
        ),
      ),
      stack(
        cel(roundRect(-78, -126, 156, 130, 12), '#F0A04A'),
        cel(roundRect(-64, -110, 128, 98, 8), '#FFF0B8', { line: 3 }),
        at(dough, 0, -24, { scale: 0.8 }),
        cel(ellipse(62, -8, 6), C.red, { line: 2 }),
      ),
    ],
    5: [tableLeg(true), tableLeg(false)],
    6: [stack(tap(false), mitten(-18, -30, -30), mitten(34, 26, 8)), tap(true)],
    7: [
      stack(
        bird,
        cel('M-64,-56Q0,-84 64,-56L72,20Q0,-8 -72,20z', '#9B78F0', {
          inside: line('M-68,10Q0,-16 68,10', '#FFFFFF', 5),
        }),
      ),
      stack(at(glow(64, '#FFE08A'), 30, -40), bird, prop('light-bulb', 36, { x: 30, y: -40, line: 3 })),
    ],
    8: [
      stack(prop('leafy-green', 100), at(quilt(110, { colour: '#F08A6A' }), 0, 34)),
      stack(
        cel(polygon([-84, -30], [70, -30], [92, 24], [-104, 24]), '#4A3A44'),
        prop('leafy-green', 84, { x: -24, y: -30 }),
        prop('carrot', 52, { x: 44, y: -16 }),
        cel(polygon([-104, 22], [92, 22], [92, 36], [-104, 36]), WOOD.dark),
      ),
    ],
    9: [
      stack(potted(onFeet(prop('cactus', 88)), { width: 70 }), at(coat(60, 52, '#E8A04F'), 0, -66)),
      stack(
        potted(onFeet(prop('cactus', 80)), { width: 70 }),
        fill('M-60,-14V-120C-60,-184 60,-184 60,-120V-14z', '#CFF3FF', { opacity: 0.4 }),
        line('M-60,-14V-120C-60,-184 60,-184 60,-120V-14z', '#8FB8D8', 6),
      ),
    ],
  }),
});
