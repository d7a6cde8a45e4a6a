/** The stage of an old theatre: a magician, half a backdrop, and five hundred seats. */
import {
  at,
  C,
  card,
  cel,
  centred,
  crowd,
  cushion,
  ellipse,
  fill,
  hand,
  headOf,
  line,
  note,
  path,
  person,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  row,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const stars = cel('M-330,-250H330V250H-330z', '#6B4FA8', {
  inside: stack(
    fill(
      Array.from({ length: 22 }, (_, i) =>
        ellipse(((i * 137) % 620) - 310, ((i * 83) % 440) - 220, i % 3 ? 5 : 9),
      ).join(''),
      '#FFE08A',
    ),
    at(words('大变活人', 96, { colour: '#FFCB3D', line: 6 }), 0, -120),
  ),
});
const cape = (down: number) =>
  at(
    stack(
      cel('M-60,-30Q0,-8 60,-30L96,150Q0,190 -96,150z', '#C8364A', {
        inside: line('M-30,-14L-48,160M30,-14L48,160', '#8E1F34', 5),
      }),
    ),
    0,
    down,
  );
const tuft = line('M-10,20Q-40,-30 -16,-62M0,16Q-4,-40 22,-70M12,20Q40,-16 56,-46', '#43304A', 14);
const lock = stack(line('M-42,-34Q0,10 42,-34', '#8A8FA8', 13, { dash: '10 7' }), prop('locked', 76, { y: 26 }));
const legs = (down: number) =>
  stack(
    [-1, 1].map((s) =>
      cel(roundRect(s * 20 - 17, -58 + down, 34, 62 - down, 8), '#E8455E', {
        inside: line(path`M${s * 20 - 15},${-46 + down}h30`, '#A82A3E', 5),
      }),
    ),
  );
const kids = crowd(7, 5, { age: 'child' }).map((look, i) =>
  at(
    person({
      ...look,
      age: 'child',
      outfit: 'kid',
      mood: 'laugh',
      pose: 'hug',
      hugs: cushion(62, [C.red, C.yellow, C.teal, C.pink][i % 4]),
    }),
    (i - 3) * 112,
    (i % 2) * 14,
    { scale: 0.74 },
  ),
);

export default pictures('f22802', {
  bg: scene(place('stage.hall', { size: 'full', things: 'none' })),
  stars,
  sea: stack(
    cel('M-330,-250H330V250H-330z', '#8FD8F2'),
    fill('M-330,60Q-260,30 -190,60T-50,60T90,60T230,60T370,60V250H-330z', '#3FA7D6'),
    fill('M-330,130Q-260,100 -190,130T-50,130T90,130T230,130T370,130V250H-330z', '#2F8FC0'),
  ),
  mage: repaired(
    '女魔术师',
    { sex: 'f', hair: 'bob', outfit: 'suit', colour: '#3B3350', legs: '#3B3350', wears: ['bowTie'], mood: 'smug' },
    { head: ['left'] },
    {
      cape: ['neck', cape(70), at(line('M-54,-8Q0,16 54,-8', '#C8364A', 16), 0, 0)],
      boots: ['feet', legs(32), legs(0)],
      tuft: ['hair', at(tuft, 0, 0, { scale: 0.8 }), false],
      lock: ['chest', false, lock],
    },
  ),
  help: repaired(
    '助手',
    { hair: 'fringe', outfit: 'waiter', mood: 'shy' },
    { head: ['right'], leftLeg: [{ rolled: true }], rightLeg: [{ rolled: true }] },
  ),
  chief: repaired(
    '团长',
    {
      age: 'old',
      hair: 'curly',
      hairColour: 'white',
      outfit: 'doorman',
      wears: ['moustache'],
      mood: 'happy',
      weight: 0.5,
    },
    { head: ['left'] },
  ),
  girl: repaired(
    '小女孩',
    { sex: 'f', age: 'child', hair: 'twin', outfit: 'kid', colour: '#FFCB3D', mood: 'happy', pose: 'sit' },
    {},
    { doll: ['rightHand', false, prop('teddy-bear', 84, { y: -14 })] },
  ),
  clasp: stack(
    at(hand('fist', { size: 0.62 }), -34, 0),
    at(hand('fist', { size: 0.62 }), 34, 0, { flip: true }),
    fill(ellipse(0, 4, 22, 15), '#FFFFFF', { opacity: 0.8 }),
  ),
  lock,
  trunk: stack(
    cel(roundRect(-78, -40, 156, 92, 8), '#8A4A3A', { inside: line('M-78,-8H78M-40,-40V52M40,-40V52', '#5A2A2A', 7) }),
    cel(roundRect(-16, -20, 32, 26, 5), C.yellow),
  ),
  doll: prop('teddy-bear', 96),
  poster: stack(note([], { width: 96, height: 110, turn: -14 }), prop('elephant', 62, { turn: -14 })),
  kids: stack(kids),
  banner: card.plain(
    card.ground('rays', '#8E2F4A'),
    [
      row(
        [0, 1, 2, 3].map(() => cel('M-34,40V-18Q-34,-44 0,-44Q34,-44 34,-18V40z', '#C8364A')),
        8,
      ),
      151,
      176,
    ],
    [centred(headOf({ sex: 'f', age: 'child', hair: 'twin', mood: 'laugh' })), 151, 84, { scale: 0.92 }],
    [prop('ticket', 74), 246, 46, { turn: 14 }],
  ),
});
