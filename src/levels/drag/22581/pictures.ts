/** A wardrobe with twenty-three cells, and everything that 贾豪 cannot wear. */

import {
  at,
  bust,
  C,
  card,
  cel,
  centred,
  clothes,
  type Drawing,
  dyed,
  ellipse,
  fill,
  framed,
  groundShadow,
  INK,
  LOOKS,
  line,
  live,
  NOTHING,
  pictures,
  place,
  prop,
  put,
  roundRect,
  rug,
  scene,
  silhouette,
  stack,
} from '../../../../kit/index.ts';
import { CELLS, inCell, middle, NUMBERS } from './clothes.ts';

const LEG = 'M-15,-36H14V2Q16,14 27,20Q33,28 25,35Q8,42 -5,32Q-15,24 -15,8z';
const sock = (colour: string, stripe: string) =>
  centred(cel(LEG, colour, { line: 4, inside: line('M-20,-20H20M-20,-8H20', stripe, 6) }));
const tie = (colour: string, stripe: string) =>
  centred(
    cel('M-7,-38H7L10,-26L13,24L0,38L-13,24L-10,-26z', colour, {
      line: 4,
      inside: line('M-16,-10L16,-20M-16,8L16,-2M-16,26L16,16', stripe, 5),
    }),
  );
const suit = (colour: string) => centred(at(clothes({ outfit: 'suit', colour }, 'flat', 'top'), 0, 0, { scale: 0.4 }));
const belt = (colour: string) =>
  centred(
    stack(
      line(ellipse(0, 0, 34, 20), INK, 15),
      line(ellipse(0, 0, 34, 20), colour, 8),
      cel(roundRect(-10, 10, 20, 18, 3), C.yellow, { line: 3.5 }),
    ),
  );
const shirt = centred(
  cel('M-14,-34L-36,-22L-42,10L-28,14V38H28V14L42,10L36,-22L14,-34L0,-24z', '#FFFFFF', {
    line: 4,
    inside: stack(line('M0,-24V40', '#CFC8E0', 4), fill('M-14,-38L0,-22L-8,-12zM14,-38L0,-22L8,-12z', '#DDD6EE')),
  }),
);
const OWN: Record<string, Drawing> = {
  tie1: tie(C.red, C.yellow),
  tie2: tie(C.blue, '#FFFFFF'),
  tie3: tie(C.purple, C.pink),
  tie4: tie(C.green, '#FFF0A8'),
  suit1: suit('#3F4A7D'),
  suit2: suit('#7A4632'),
  suit3: suit('#FF86AE'),
  cape: centred(
    cel('M-14,-44H14L44,40Q22,52 0,42Q-22,52 -44,40z', '#8A2F4A', {
      inside: line('M-8,-40L-20,44M8,-40L20,44', '#6C1F38', 6),
    }),
  ),
  belt1: belt('#8A4E32'),
  belt2: belt('#3D3550'),
  white: shirt,
  ...Object.fromEntries(
    [C.red, C.blue, C.green, C.yellow, C.purple, C.orange, C.teal].map((colour, i) => [
      `sock${i + 1}`,
      sock(colour, i % 2 ? '#FFFFFF' : '#FFF0A8'),
    ]),
  ),
  scarf2: dyed(prop('scarf', 62), '#6FB4E8'),
  jeans2: dyed(prop('jeans', 66), '#8E8E9E'),
  shoe2: dyed(prop('running-shoe', 62), '#F07A8A'),
};
const pieces = Object.fromEntries(
  CELLS.flatMap(([, ...names], cell) =>
    names.map((name, i) => [String(NUMBERS[cell]?.[i]), OWN[name] ?? centred(prop(name, names.length > 1 ? 62 : 86))]),
  ),
);
/** An empty cell shows one thing of its kind, and how many of them there are. */
const marks = Object.fromEntries(
  NUMBERS.flatMap((ids, cell) =>
    ids.map((id, i) => {
      const [x, y] = inCell(cell, i, ids.length);
      const [cx, cy] = middle(cell);
      const isShown = i === 0;
      const mark = stack(
        at(silhouette(pieces[id] ?? NOTHING, '#8583C4'), 0, ids.length > 1 ? -8 : 0, {
          scale: ids.length > 1 ? 1.2 : 1,
        }),
      );
      return [
        `${id}place`,
        isShown ? framed(at(mark, cx - x, y - cy), -100, -110, 200, 220) : fill(ellipse(0, 0, 2), '#4F4F8C'),
      ];
    }),
  ),
);
const wardrobe_ = stack(
  cel(roundRect(-372, -462, 744, 26, 8), '#7C8FC9'),
  cel(roundRect(-368, -446, 736, 604, 8), '#8E9BD0'),
  Array.from({ length: 24 }, (_, i) =>
    cel(
      roundRect(((i % 6) - 2.5) * 120 - 54, -372 + Math.floor(i / 6) * 148 - 68, 108, 136, 6),
      i === 23 ? '#BFE6F8' : '#4F4F8C',
      { line: 3.5, shift: [0, 8] },
    ),
  ),
  line('M270,36L322,104M284,20L340,92', '#FFFFFF', 7, { opacity: 0.7 }),
);

export default pictures('f22581', {
  bg: scene(
    place('bedroom', { size: 'full', time: 'evening', things: 'none', without: ['window'] }),
    put(rug({ width: 700, height: 250, colour: '#F2A7C0' }), 500, 1200),
    put(wardrobe_, 500, 875, { lit: true }),
  ),
  jiaHao: live('jiaHao', { pose: 'shrug', mood: 'doubt', outfit: 'vest' }),
  dressed: live('jiaHao', { pose: 'cheer', mood: 'happy', outfit: 'bathrobe' }),
  rider: live('rider', { armsDo: ['give', undefined], mood: 'laugh', holds: [prop('takeaway', 80), undefined] }),
  ...pieces,
  ...marks,
  pile: centred(
    stack(
      groundShadow(200, 20),
      cel('M-100,0Q-110,-50 -60,-62Q-50,-110 0,-100Q60,-116 66,-64Q112,-50 100,0z', C.pink),
      at(pieces[73] ?? NOTHING, -40, -54, { turn: -30, scale: 1.2 }),
      at(pieces[31] ?? NOTHING, 36, -70, { turn: 40, scale: 1.2 }),
      at(prop('jeans', 70), 20, -30, { turn: 70 }),
    ),
  ),
  pileOpen: centred(groundShadow(200, 20)),
  banner: card.plain(
    card.ground('dots', '#8E9BD0'),
    [cel('M-190,60Q-170,-30 -90,-40Q-40,-90 30,-56Q120,-70 170,60z', C.pink), 151, 136],
    [pieces[73] ?? NOTHING, 60, 124, { scale: 1.3, turn: -20 }],
    [pieces[73] ?? NOTHING, 236, 130, { scale: 1.3, turn: 24 }],
    [prop('top-hat', 60), 200, 84],
    [bust({ ...LOOKS.jiaHao, outfit: 'bathrobe', mood: 'sad' }, 60), 130, 124, { scale: 0.72 }],
  ),
});
