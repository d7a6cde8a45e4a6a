/** A street under snow on New Year's Eve: every match lights something far too large for it. */
import {
  at,
  burst,
  bust,
  C,
  card,
  cel,
  changing,
  clipTo,
  type Drawing,
  ellipse,
  glow,
  graded,
  guest,
  head,
  INK,
  line,
  type PersonOptions,
  path,
  pictures,
  place,
  polygon,
  prop,
  roundRect,
  scene,
  silhouette,
  snowy,
  stack,
  steaming,
} from '../../../../kit/index.ts';

/** Cold and dark: only its shape and some snow. */
const off = (thing: Drawing) => snowy(graded(thing, '#6C7CC4', '#1F2660', 0.42));
const lit = (thing: Drawing, radius = 0, y = 0) =>
  stack(
    at(
      glow(radius || Math.max(thing.width, thing.height) * 0.7, '#FFC86A'),
      thing.x + thing.width / 2,
      thing.y + thing.height / 2 + y,
    ),
    thing,
  );
const hut = (colour: string, width: number, height: number, inside: Drawing, roof = '#8A4A5A') =>
  stack(
    cel(roundRect(-width / 2, -height, width, height, 4), colour),
    cel(
      polygon(
        [-width / 2 - 16, -height],
        [-width / 2 + 12, -height - 46],
        [width / 2 - 12, -height - 46],
        [width / 2 + 16, -height],
      ),
      roof,
    ),
    cel(roundRect(-width / 2 + 14, -height + 22, width - 28, height - 66, 6), '#FFE3A0'),
    clipTo(inside, roundRect(-width / 2 + 15, -height + 23, width - 30, height - 68, 6)),
    cel(roundRect(-width / 2 - 6, -46, width + 12, 20, 4), '#A8673A'),
  );
const bakery = hut(
  '#E8A06A',
  170,
  170,
  stack(
    [-40, 4, 46].map((x, i) => prop(['baguette-bread', 'croissant', 'bread'][i] ?? 'bread', 56, { x, y: -82 })),
    [-30, 26].map((x) => prop('pretzel', 40, { x, y: -124 })),
  ),
);
const smithy = hut(
  '#9A8FA8',
  150,
  150,
  stack(
    prop('fire', 60, { x: -30, y: -80 }),
    at(bust({ strong: true, outfit: 'apron', hair: 'bald', wears: ['beard'], mood: 'happy' }, 40), 26, -48, {
      scale: 0.3,
    }),
  ),
  '#5F6A90',
);
const theatre = (on: boolean) =>
  stack(
    cel(roundRect(-92, -150, 184, 150, 6), '#B8324A'),
    cel(roundRect(-74, -128, 148, 92, 6), on ? '#FFF0B8' : '#3A3468'),
    on && [
      silhouette(prop('dragon', 60, { x: -30, y: -80 }), '#5A3A4C'),
      silhouette(prop('horse-racing', 56, { x: 34, y: -78 }), '#5A3A4C'),
    ],
    cel(polygon([-108, -150], [0, -196], [108, -150]), '#FFCB3D'),
  );
const tower = (on: boolean) =>
  stack(
    cel(roundRect(-44, -250, 88, 250, 4), '#C9A58A', {
      inside: line('M-46,-160H46M-46,-100H46M-46,-50H46', '#A8846A', 5),
    }),
    cel(polygon([-58, -250], [0, -316], [58, -250]), '#5F7FA8'),
    cel(ellipse(0, -206, 32), on ? '#FFF3B0' : '#B9BFD2'),
    line('M0,-206V-230M0,-206h14', INK, 5),
    on && [prop('bell', 48, { y: -276, line: 3 }), prop('musical-note', 36, { x: 62, y: -250 })],
  );
const carousel = stack(
  [-52, 0, 52].map((x, i) => prop('carousel-horse', 58, { x, y: -44 - (i % 2) * 8 })),
  cel(roundRect(-92, -14, 184, 16, 6), '#E8705A'),
  cel(polygon([-98, -92], [0, -150], [98, -92]), '#FF86AE', { inside: line('M-50,-92L0,-150L50,-92', '#FFFFFF', 8) }),
  [-80, -40, 0, 40, 80].map((x) => cel(ellipse(x, -88, 8), C.yellow, { line: 3 })),
);
const wonton = (on: boolean) =>
  stack(
    cel(roundRect(-74, -50, 148, 50, 6), '#C8503F'),
    line('M-62,-50V-130M62,-50V-130', INK, 11),
    cel(polygon([-86, -128], [86, -128], [70, -156], [-70, -156]), C.yellow),
    on ? steaming(prop('pot-of-food', 84, { y: -76 })) : cel(roundRect(-34, -78, 68, 30, 8), '#8E9BBE'),
  );
const lamp = (on: boolean) =>
  stack(
    line('M0,0V-170', INK, 17),
    line('M0,0V-170', '#7E86A8', 9),
    cel(roundRect(-22, -214, 44, 48, 8), on ? '#FFE98A' : '#5F6A90'),
    on && [cel('M-28,-212Q0,-262 28,-212z', C.red), cel(ellipse(0, -244, 10), '#FFFFFF', { line: 3 })],
  );
const match = stack(
  at(
    stack(
      cel(roundRect(-34, -5, 62, 10, 3), '#F0D2A0', { line: 4 }),
      cel(ellipse(30, 0, 11, 9), '#E8404F', { line: 4 }),
    ),
    0,
    0,
    { turn: -24 },
  ),
);
const ye: PersonOptions = {
  age: 'old',
  hair: 'curly',
  hairColour: 'white',
  outfit: 'winter',
  wears: ['beard', ['scarf', '#8A7F96']],
};

export default pictures('f23856', {
  bg: scene(
    place('oldStreet', {
      size: 'full',
      time: 'night',
      weather: 'snow',
      without: ['shop1', 'shop2', 'shop3', 'shop4', 'lanternLeft', 'lanternRight', 'bench'],
    }),
  ),
  token: match,
  banner: card.plain(
    card.ground('night', '#232A6E'),
    [glow(150, '#FFC86A'), 190, 96],
    [lit(bakery), 214, 176, { scale: 0.86 }],
    [
      head({ sex: 'f', age: 'child', hair: 'twin', wears: [['towel', '#E8455E']], mood: 'happy' }),
      76,
      118,
      { scale: 0.74 },
    ],
    [match, 132, 150, { scale: 1.3 }],
  ),
  glad: guest('小姑娘', {
    sex: 'f',
    age: 'child',
    hair: 'twin',
    outfit: 'winter',
    colour: '#E8455E',
    wears: [['scarf', '#FFE066']],
    pose: 'cheer',
    mood: 'laugh',
  }),
  girl: guest('小姑娘', {
    sex: 'f',
    age: 'child',
    hair: 'twin',
    outfit: 'winter',
    colour: '#E8455E',
    wears: [['scarf', '#FFE066']],
    pose: 'give',
    mood: 'sad',
  }),
  sky: stack(
    [
      [-150, 20, 74, C.red],
      [10, -40, 92, C.yellow],
      [170, 16, 70, C.teal],
      [90, 80, 50, C.pink],
    ].map(([x, y, r, colour]) =>
      stack(
        at(burst(14, Number(r), String(colour)), Number(x), Number(y)),
        at(burst(9, Number(r) * 0.5, '#FFFFFF'), Number(x), Number(y)),
      ),
    ),
  ),
  ...changing({
    1: [off(bakery), lit(steaming(bakery))],
    2: [off(lamp(false)), lit(lamp(true), 90, -80)],
    3: [off(carousel), lit(carousel)],
    4: [off(prop('locomotive', 120)), lit(stack(prop('locomotive', 130), prop('cloud', 54, { x: -34, y: -84 })))],
    5: [off(wonton(false)), lit(wonton(true))],
    6: [off(tower(false)), lit(tower(true), 130, -90)],
    7: [
      off(
        stack(
          cel('M-70,10C-60,-30 -20,-20 0,-34C30,-20 60,-34 74,10Q0,30 -70,10z', '#E8705A'),
          prop('basket', 44, { x: 62, y: 20 }),
        ),
      ),
      lit(
        stack(
          cel('M0,40C-30,20 -70,-20 -66,-66C-60,-122 60,-122 66,-66C70,-20 30,20 0,40z', '#FF7F5A', {
            inside: line('M0,-110V40M-34,-100Q-44,-40 -6,36M34,-100Q44,-40 6,36', '#FFE08A', 9),
          }),
          line('M-14,36L-18,60M14,36L18,60', INK, 4),
          prop('fire', 26, { y: 46, line: 3 }),
          prop('basket', 48, { y: 78 }),
        ),
      ),
    ],
    8: [off(smithy), lit(smithy)],
    9: [
      stack(
        graded(prop('snowman', 110), '#A9B7F0', '#2F3F8F', 0.2),
        line('M-66,-30l-12,12l12,12M66,-30l12,12l-12,12', '#FFFFFF', 5),
      ),
      lit(stack(prop('snowman', 116), prop('red-paper-lantern', 50, { x: 62, y: 6 }))),
    ],
    10: [off(theatre(false)), lit(theatre(true))],
    11: [
      off(
        stack(
          cel(roundRect(-56, -40, 112, 50, 6), '#8E6BD6'),
          [-34, 0, 34].map((x) => prop('firecracker', 44, { x, y: -56 })),
        ),
      ),
      stack(
        cel(roundRect(-56, -40, 112, 50, 6), '#8E6BD6'),
        [-34, 0, 34].map((x, i) =>
          stack(line(path`M${x},-40v-34`, INK, 6), at(burst(8, 22, [C.red, C.yellow, C.blue][i]), x, -86)),
        ),
      ),
    ],
    12: [
      guest('爷爷', { ...ye, skin: '#C9D6F5', pose: 'hold', mood: 'scared' }),
      guest('爷爷', { ...ye, pose: 'hold', mood: 'laugh', holds: [undefined, steaming(prop('dumpling', 96))] }),
    ],
  }),
});
