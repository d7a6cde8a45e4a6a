/** The pawnbroker's wall on a snowy morning, where a youth has been kept in thirteen pieces. */
import {
  at,
  banknote,
  C,
  card,
  cel,
  centred,
  changing,
  dyed,
  ellipse,
  erhu,
  fill,
  guest,
  head,
  headOf,
  INK,
  line,
  NOTHING,
  photo,
  pictures,
  place,
  polygon,
  prop,
  roundRect,
  scene,
  stack,
  WOOD,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

const tin = stack(
  cel(roundRect(-34, -84, 68, 84, 8), '#FFE9C4', { inside: line('M-36,-20H36', C.blue, 10) }),
  cel(roundRect(-38, -96, 76, 16, 6), C.blue),
  prop('baby', 44, { y: -48, line: 3 }),
);
const uniform = stack(
  line('M0,-14q-10,-14 4,-18M-36,8L0,-14L36,8', INK, 5),
  cel('M-26,2H26L46,16L36,40L28,34V74H-28V34L-36,40L-46,16z', '#FFFFFF', { inside: line('M0,2V74', '#3F5FA8', 8) }),
  cel(polygon([-8, 6], [8, 6], [4, 30], [-4, 30]), C.red, { line: 3 }),
);
const leather = stack(
  line('M0,-14q-10,-14 4,-18M-36,8L0,-14L36,8', INK, 5),
  cel('M-34,0H34L62,20L50,58L38,50V92H-38V50L-50,58L-62,20z', '#5A3A2E', {
    inside: line('M0,0V92M-24,30h16M8,30h16', '#C9A07A', 5),
  }),
  prop('star', 24, { x: -20, y: 60, line: 2 }),
);
const theErhu = erhu(130);
const smallOf = (name: string, size = 80) => prop(name, size);
const pram = stack(
  cel('M-44,-34H40Q36,4 0,4T-44,-34z', '#FF9FB2'),
  cel('M-44,-34Q-44,-78 0,-78V-34z', '#FFC3D6'),
  line('M40,-34L66,-62', INK, 8),
  [-24, 22].map((x) => stack(cel(ellipse(x, 14, 12), '#5A5470'), cel(ellipse(x, 14, 4), '#FFFFFF', { line: 2 }))),
);
const album = stack(cel(roundRect(-42, -30, 84, 64, 5), '#3F8F86'), at(words('毕业', 22, { colour: '#FFE9A8' }), 0, 2));
const slip = stack(
  cel(roundRect(-46, -56, 92, 112, 4), '#FFF0D0'),
  at(words('当', 40, { colour: '#B8324A' }), 0, -20),
  line('M-28,12h56M-28,26h56M-28,40h34', '#B9A08E', 4),
  cel(ellipse(26, 38, 13), '#E8455E', { line: 2.5 }),
);
const world = stack(
  prop('luggage', 112),
  prop('globe-showing-asia-australia', 38, { x: -10, y: 10, line: 2.5 }),
  prop('sailboat', 28, { x: 16, y: 34, line: 2.5 }),
  prop('airplane', 28, { x: 12, y: -14, line: 2.5 }),
);
const shoe2 = (colour: string) =>
  stack(at(prop('high-heeled-shoe', 62), -30, 0), at(dyed(prop('mans-shoe', 70), colour), 34, 4));

export default pictures('f24146', {
  bg: scene(
    place('smallShop.shelves', {
      size: 'full',
      time: 'day',
      weather: 'snowed',
      signs: ['当', '赎'],
      goods: Array.from({ length: 24 }, () => NOTHING),
    }),
  ),
  token: banknote('100', { width: 76 }),
  banner: card.plain(
    card.ground('boards', '#A8673A'),
    [prop('accordion', 150), 190, 104, { turn: 8 }],
    [
      head({ age: 'old', hair: 'curly', hairColour: 'white', mood: 'happy', wears: ['beard'] }),
      74,
      112,
      { scale: 0.78 },
    ],
    [at(tin, 0, 0), 262, 174],
  ),
  ye: guest('赎东西的', {
    age: 'old',
    hair: 'curly',
    hairColour: 'white',
    outfit: 'winter',
    colour: '#5C7F9A',
    wears: ['beard'],
    pose: 'hold',
    mood: 'happy',
    look: 1,
  }),
  wife: guest('媳妇', {
    sex: 'f',
    age: 'old',
    hair: 'bun',
    outfit: 'winter',
    colour: '#C9657F',
    pose: 'hold',
    mood: 'shy',
    look: 1,
    holds: [undefined, cel('M-26,-12H22L28,14H-20z', '#FFF6E3', { inside: line('M-22,4H24', '#E8455E', 4) })],
  }),
  boss: guest('掌柜', {
    age: 'old',
    hair: 'bald',
    outfit: 'tang',
    wears: ['glasses', 'goatee'],
    pose: 'hold',
    mood: 'calm',
    look: -1,
  }),
  ...changing({
    1: [tin, prop('accordion', 124)],
    2: [uniform, leather],
    3: [
      stack(at(smallOf('running-shoe', 46), -20, 0), at(smallOf('running-shoe', 46), 24, 4)),
      stack(at(smallOf('roller-skate', 78), -20, -6), at(smallOf('roller-skate', 78), 34, 6)),
    ],
    4: [pram, prop('motorcycle', 150)],
    5: [
      stack(cel(roundRect(-42, -16, 84, 34, 8), C.pink), prop('pencil', 50, { y: -22, turn: 40, line: 3 })),
      prop('fountain-pen', 92),
    ],
    6: [wellingtons(74), prop('fishing-pole', 130)],
    7: [
      prop('books', 78),
      stack(
        cel(roundRect(-56, -40, 112, 80, 5), '#8A3A2E'),
        fill(roundRect(-46, -30, 92, 60, 2), '#E9B878'),
        line('M-46,-10h92M-46,10h92M-22,-30v60M0,-30v60M22,-30v60', '#8A5A3C', 3),
        cel(ellipse(-22, -10, 11), '#FFF3D6', { line: 2.5 }),
        cel(ellipse(22, 10, 11), '#E8455E', { line: 2.5 }),
      ),
    ],
    8: [
      photo(at(centred(headOf({ age: 'baby', mood: 'laugh' })), 0, 0, { scale: 0.4 }), { width: 92, height: 100 }),
      prop('camera', 108),
    ],
    9: [
      stack(
        line('M0,10V64', INK, 13),
        line('M0,10V64', WOOD.rail, 6),
        cel(ellipse(0, -14, 34), C.red),
        cel(ellipse(0, -14, 24), '#FFF3D6', { line: 3 }),
        cel(ellipse(-44, -2, 8), C.yellow, { line: 3 }),
        cel(ellipse(44, -2, 8), C.yellow, { line: 3 }),
      ),
      theErhu,
    ],
    10: [
      album,
      stack(
        line('M0,-46Q40,-90 70,-56', C.yellow, 6),
        cel(ellipse(0, 0, 42), C.yellow),
        cel(ellipse(0, 0, 31), '#FFFFFF', { line: 3 }),
        line('M0,0V-20M0,0h14', INK, 4),
        cel(roundRect(-7, -58, 14, 14, 4), C.yellow),
      ),
    ],
    11: [prop('ticket', 76), world],
    12: [
      stack(
        cel('M0,34C-60,-4 -50,-50 -20,-46Q-4,-44 0,-28Q4,-44 20,-46C50,-50 60,-4 0,34z', C.red),
        at(words('囍', 28, { colour: '#FFE08A' }), 0, -8),
      ),
      shoe2('#5A4A72'),
    ],
    13: [slip, stack(prop('trumpet', 124), prop('ribbon', 44, { x: 20, y: 20, line: 3 }))],
  }),
});
