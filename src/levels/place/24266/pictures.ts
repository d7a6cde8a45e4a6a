/** Twenty past seven: three sisters before one curtain with flowers, and behind it the school bus. */
import {
  anchors,
  at,
  bust,
  C,
  card,
  cel,
  clipTo,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  head,
  line,
  onFeet,
  ownScene,
  type PersonOptions,
  pictures,
  plaque,
  prop,
  repaired,
  rod,
  roundRect,
  row,
  skippingRope,
  stack,
  thermos,
  tooling,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

const YELLOW = '#FFC62E';
/** Cut at midnight, with the left hand: forehead, and what is left of the fringe. */
const cutFringe = (hair: string) =>
  stack(
    fill('M-52,26Q-54,-34 0,-40Q54,-34 52,26z', '#FFD3B0'),
    cel('M-66,10Q-70,-62 0,-66Q70,-62 66,10L54,30L46,-16L32,4L20,-30L6,16L-8,-20L-20,-4L-34,-34L-46,22L-56,2z', hair, {
      line: 5,
    }),
  );
const cap = cel('M-46,8Q-46,-42 0,-42Q46,-42 46,8L70,14Q72,26 46,26H-46z', YELLOW, {
  line: 5,
  inside: line('M-46,8H46', '#E0962A', 5),
});
const KIDS: readonly PersonOptions[] = [
  { hair: 'short', mood: 'smug' },
  { sex: 'f', hair: 'twin', mood: 'happy' },
  { hair: 'crew', mood: 'laugh', wears: ['glasses'] },
  { sex: 'f', hair: 'bob', mood: 'wink' },
];
/** The school bus, as close as it gets; a child at every pane. */
const bus = (lifted: boolean) =>
  stack(
    fill('M120,40H880V460H120z', '#BFE8F8'),
    cel('M90,66H910V470H90z', YELLOW),
    KIDS.map((kid, i) => {
      const x = 230 + i * 180;
      return stack(
        cel(roundRect(x - 78, 96, 156, 186, 16), '#7FB8D8', { shift: [0, 8] }),
        clipTo(
          lifted
            ? stack(
                at(bust({ ...kid, age: 'child', outfit: 'school', armsDo: [undefined, 'up'] }), x - 14, 304, {
                  scale: 0.78,
                }),
                at(cutFringe('#3F3350'), x - 14, 172, { scale: 0.78 }),
                at(cap, x + 42, 202, { scale: 0.62, turn: 16 }),
                cel(ellipse(x + 40, 222, 13), '#FFC9A6', { line: 4.5 }),
              )
            : at(bust({ ...kid, age: 'child', outfit: 'school', mood: 'doubt', wears: [['cap', YELLOW]] }), x, 300, {
                scale: 0.78,
              }),
          roundRect(x - 76, 98, 152, 182, 15),
        ),
      );
    }),
    fill('M90,318H910V334H90zM90,352H910V360H90z', '#3D2436'),
    at(plaque('校车', 40, { colour: C.red }), 268, 398),
  );
const windowFrame = stack(
  rod('M132,50H868V452H132z', '#FFF6E3', 24, { line: 5 }),
  cel(roundRect(104, 448, 792, 30, 8), '#FFF6E3'),
);
const flower = (x: number, y: number, i: number) =>
  stack(
    fill(
      [0, 72, 144, 216, 288]
        .map((turn) =>
          ellipse(x + Math.cos((turn * Math.PI) / 180) * 15, y + Math.sin((turn * Math.PI) / 180) * 15, 12),
        )
        .join(''),
      i % 2 ? '#FFFFFF' : '#FFE07A',
    ),
    fill(ellipse(x, y, 9), '#F2724E'),
  );
/** As wide as the wall; then a head scarf is missing. */
const flowers = (holed: boolean) => {
  const foot = 'Q800,452 760,436T680,436T600,436T520,436T440,436T360,436T280,436T200,436T120,436';
  const hole = 'M590,140L612,240L596,344L700,322L818,340L790,250L806,150L690,120z';
  return stack(
    cel(`M120,40H880V436${foot}z${holed ? hole : ''}`, '#E8557D', {
      inside: stack(
        line('M200,40V436M280,40V436M360,40V436M440,40V436M520,40V436M600,40V436M680,40V436M760,40V436', '#C23A62', 6),
        Array.from({ length: 27 }, (_, i) => {
          const [x, y] = [160 + (i % 9) * 80, 110 + Math.floor(i / 9) * 126 + (i % 2) * 50];
          return !(holed && x > 570 && x < 830 && y > 100 && y < 360) && flower(x, y, i);
        }),
      ),
    }),
    rod('M90,34H910', '#8A5A3C', 16),
  );
};
/** Each a little less than was meant. */
const bad = (look: PersonOptions): PersonOptions => ({ sex: 'f', hair: 'bob', hairColour: 'brown', ...look });
const jagged = cutFringe('#8A5238');
/** What was left of the curtain. */
const tie = cel('M-12,-8H12L8,10L20,84L0,104L-20,84L-8,10z', '#E8557D', {
  line: 4.5,
  inside: fill(ellipse(0, 34, 5) + ellipse(-4, 60, 5) + ellipse(6, 80, 5), '#FFFFFF'),
});
/** What all of them had on their heads last night. */
const bowl = cel('M-58,14Q-60,-50 -20,-56V-66H20V-56Q60,-50 58,14z', '#58B4F0', {
  inside: stack(line('M-60,0H60', '#FFFFFF', 7), line('M-24,-54H24', '#2F7FC0', 5)),
});
const SKIN = '#FBCBA6';
/** In a hand, and the fist round it. */
const held = (thing: Drawing, size = 13) => stack(thing, cel(ellipse(0, 0, size), SKIN, { line: 4.5 }));
/** One for each foot of somebody who looks so. */
const shod = (look: PersonOptions, shoe: Drawing) => {
  const { leftFoot, rightFoot } = anchors(look);
  return stack(at(shoe, leftFoot[0], 6, { flip: true }), at(shoe, rightFoot[0], 6));
};
const SOLE = 'M-22,10C-26,-20 10,-20 16,-6C34,-5 34,10 30,10z';
const runner = cel(SOLE, '#3D8FE0', {
  line: 5,
  inside: stack(line('M-30,7H40', '#FFFFFF', 6), line('M-4,-12l10,8', '#FFFFFF', 4)),
});
const plimsoll = cel(SOLE, '#FFFFFF', { line: 5, inside: line('M-30,7H40', '#D9CFE6', 5) });
const boot = cel('M-18,10V-34H12V-8C32,-7 32,10 27,10z', YELLOW, {
  line: 5,
  inside: line('M-24,-26H20', '#E0962A', 5),
});
const badge = (text: string) =>
  stack(cel(roundRect(-26, -13, 52, 26, 5), '#FFFFFF', { line: 3.5 }), at(words(text, 20), 0, 1));
const cards = stack(
  cel(roundRect(-18, -24, 36, 48, 4), '#FFFFFF'),
  at(words('cut', 20), 0, 0),
  line('M0,-24q8,-12 16,-4', '#C9C3D6', 5),
);
const tube = stack(rod('M-20,70L20,-70', '#5C8FC4', 23), line('M-14,52L14,-52', '#FFFFFF', 4, { dash: '14 12' }));
const pad = cel(roundRect(-16, -18, 32, 36, 12), C.purple, { line: 5 });
const scarf_ = cel('M-76,12C-84,-60 -40,-96 0,-96C40,-96 84,-60 76,12L60,44Q58,-22 0,-26T-60,44z', '#E8557D', {
  inside: fill(
    [
      [-40, -50],
      [0, -70],
      [42, -48],
      [-62, -6],
      [62, -4],
      [18, -46],
      [-18, -42],
    ]
      .map(([x = 0, y = 0]) => ellipse(x, y, 8))
      .join(''),
    '#FFFFFF',
  ),
});
const SMALL = bad({ age: 'toddler', hair: 'twin', outfit: 'kid', mood: 'happy' });
const MIDDLE = bad({ age: 'teen', hair: 'tail', outfit: 'vest', mood: 'calm' });
const BIG = bad({ hair: 'long', outfit: 'vest', mood: 'cry' });
const flask = thermos(44, { kind: 'cup' });
const ring = stack(line(ellipse(0, 0, 16, 12), '#3D2436', 10), line(ellipse(0, 0, 16, 12), C.pink, 5));

export default pictures('f24266', {
  bg: ownScene(
    '#BFC6F2',
    fill(
      Array.from({ length: 40 }, (_, i) =>
        ellipse((i % 10) * 110 + (i > 9 && i < 20 ? 55 : 0), 40 + Math.floor(i / 10) * 140, 7),
      ).join(''),
      '#D6DBFA',
    ),
    bus(false),
    windowFrame,
    cel('M-20,560H1020V800H-20z', '#D9A877', {
      inside: line('M0,630H1000M0,706H1000M240,560V630M620,560V630M420,630V706M820,630V706', '#BD8A5A', 5),
    }),
    cel('M-20,540H1020V566H-20z', '#FFF6E3'),
  ),
  lifted: stack(bus(true), windowFrame),
  whole: flowers(false),
  holed: flowers(true),
  stool: stack(rod('M-44,0L-34,-50M44,0L34,-50', '#B8763A', 10), cel(roundRect(-62, -66, 124, 20, 8), '#F2A24E')),
  dog: onFeet(prop('poodle', 104)),
  bowl: at(bowl, 0, 0, { scale: 0.62, turn: -8 }),
  cutting: tooling('scissors'),
  dad: repaired(
    '爸爸',
    {
      hair: 'short',
      outfit: 'shirt',
      mood: 'laugh',
      armsDo: ['up', 'hips'],
      holds: [at(bowl, 0, -10, { turn: -16 }), undefined],
    },
    {},
    { fringe: ['hair', at(cutFringe('#3F3350'), 0, 44)], tie: ['chest', at(tie, 0, -24)] },
  ),
  ...dressUp('nv1', '小妹', SMALL, {
    nightcap: 'nightcap',
    1: ['cap', '#FFD23F'],
    2: ['backpack', C.red],
    3: ['leftHand', held(at(flask, 0, -18), 11)],
    4: ['feet', at(shod(SMALL, boot), 0, 0)],
    5: ['chest', at(badge('三妹'), 0, 12)],
    fringe: ['hair', at(jagged, 0, 44)],
  }),
  ...dressUp('nv2', '二妹', MIDDLE, {
    turban: ['towel', C.teal],
    7: { outfit: 'school' },
    8: ['feet', shod(MIDDLE, runner)],
    9: ['hair', prop('glowing-star', 66, { y: 42 })],
    10: ['leftHand', held(at(cards, 0, 30))],
    11: ['feet', stack(at(pad, -19, -46), at(pad, 19, -46))],
    12: ['rightHand', held(prop('lunch-box', 56, { y: 30 }))],
    13: ['pocket', prop('key', 34)],
    fringe: ['hair', at(jagged, 0, 44)],
  }),
  ...dressUp(
    'nv3',
    '大姐',
    { ...BIG, beams: 'shy' },
    {
      14: { outfit: 'dress', colour: '#8FB8E8' },
      15: ['feet', shod(BIG, plimsoll)],
      17: ['chest', at(prop('rosette', 34), 22, 0)],
      18: ['rightHand', held(at(ring, 0, -13, { scale: 0.9 }))],
      19: ['leftHand', held(prop('lipstick', 50, { y: -18 }))],
      20: ['hair', at(scarf_, 0, 56)],
      fringe: ['hair', at(jagged, 0, 44)],
    },
    { 20: ['hair', at(jagged, 0, 44)] },
  ),
  // In the tray nobody holds them.
  3: flask,
  4: wellingtons(54),
  8: row([prop('running-shoe', 46), prop('running-shoe', 46)], 4),
  10: cards,
  12: prop('lunch-box', 52),
  15: stack(
    [-34, 34].map((x) =>
      at(stack(plimsoll, cel(ellipse(-6, -14, 13, 6), '#5C8FC4', { line: 4 })), x, 0, { scale: 1.15 }),
    ),
    prop('sparkles', 30, { x: 66, y: -26, line: 3 }),
  ),
  18: ring,
  19: prop('lipstick', 46),
  6: at(skippingRope(C.green, YELLOW), 0, 0, { scale: 0.66 }),
  16: tube,
  21: prop('scissors', 84),
  banner: card.whole(
    '#8FC8E8',
    stack(head({ sex: 'f', hair: 'long', hairColour: 'brown', mood: 'cry' }), at(jagged, 0, -28)),
    { scale: 1.25, y: 106 },
    [prop('scissors', 80), 262, 60, { turn: -20 }],
  ),
});
