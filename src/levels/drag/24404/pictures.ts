/** Their old classroom after twenty years: ten bad habits at their old desks, and what has become of them. */
import {
  at,
  blackboard,
  C,
  card,
  cel,
  changing,
  type Drawing,
  door,
  ellipse,
  fill,
  guest,
  head,
  INK,
  line,
  type PersonOptions,
  path,
  pictures,
  pillow,
  place,
  prop,
  put,
  scene,
  schoolDesk,
  stack,
  window,
  words,
} from '../../../../kit/index.ts';

const pupil = (
  look: PersonOptions,
  pose: PersonOptions['pose'],
  mood: PersonOptions['mood'],
  held?: Drawing,
): PersonOptions => ({ age: 'child', outfit: 'school', ...look, pose, mood, holds: [undefined, held] });
const now = stack(
  cel(ellipse(0, 0, 27), '#CFF3FF'),
  line('M0,0V-15M0,0h11', INK, 4),
  line('M16,12A20,20 0 1 1 18,-8', C.blue, 4),
  fill('M26,-12l-12,-2l5,12z', C.blue),
);
const A: PersonOptions = { hair: 'crew' };
const B: PersonOptions = { sex: 'f', hair: 'tail' };
const D: PersonOptions = { hair: 'fringe', wears: ['glasses'] };
const E: PersonOptions = { sex: 'f', hair: 'twin', hairColour: 'brown' };
const F: PersonOptions = { hair: 'spiky', skin: 'tan' };
const G: PersonOptions = { sex: 'f', hair: 'curly', hairColour: 'red' };
const H: PersonOptions = { hair: 'curly', hairColour: 'brown' };
const I: PersonOptions = { hair: 'short', weight: 0.4 };
const J: PersonOptions = { sex: 'f', hair: 'bob' };
const K: PersonOptions = { hair: 'topknot', hairColour: 'chestnut' };

/** The back of the room, from where the teacher has always seen it. */
const room = stack(
  fill('M-520,-900H520V-92H-520z', '#D6EBCB'),
  fill('M-520,-240H520V-92H-520z', '#B9DDB6'),
  line('M-520,-240H520', '#FFFFFF', 7),
  fill('M-520,-92H520V900H-520z', '#E2AC72'),
  line([-9, -7, -5, -3, -1, 1, 3, 5, 7, 9].map((i) => path`M${i * 44},-92L${i * 130},900`).join(''), '#CC9259', 4),
  line('M-520,-92H520', '#8A5A3C', 11),
  at(window({ width: 150, height: 190 }), -318, -262),
  at(door({ width: 112, height: 226, colour: '#5FA0B8', open: true }), 312, -92),
  at(blackboard([], { width: 424, height: 190 }), -16, -338),
  at(words('二十年同学会', 52, { colour: '#FFF3C4' }), -16, -372),
  [C.yellow, C.pink, C.teal].map((colour, i) =>
    stack(
      line(path`M${212 + i * 5},-300Q${204 + i * 16},-340 ${188 + i * 30},${-382 - (i % 2) * 24}`, INK, 3),
      at(cel(ellipse(0, 0, 21, 26), colour, { line: 4 }), 188 + i * 30, -404 - (i % 2) * 24),
    ),
  ),
);

export default pictures('f24404', {
  bg: scene(place('classroom', { size: 'full', time: 'evening', things: 'none' }), put(room, 500, 875)),
  token: now,
  desk: stack(schoolDesk({ width: 156, height: 76 }), at(prop('books', 40), -44, -90)),
  bareDesk: schoolDesk({ width: 156, height: 76 }),
  banner: card.plain(
    card.ground('dots', '#7A5FB8'),
    [
      at(stack(pillow(150), head({ ...A, mood: 'sleep', wears: ['nightcap'] })), 0, 0, { turn: -16 }),
      110,
      112,
      { scale: 0.9 },
    ],
    [prop('trophy', 96), 238, 106],
  ),
  tutor: guest('老师', {
    sex: 'f',
    age: 'old',
    hair: 'bun',
    outfit: 'qipao',
    wears: ['glasses'],
    pose: 'hold',
    mood: 'happy',
  }),
  quiet: guest('坐得直的', { hair: 'short', outfit: 'suit', mood: 'calm', pose: 'stand' }),
  ...changing({
    1: [
      guest('睡觉的', pupil(A, 'slump', 'sleep')),
      guest('睡觉的', { ...A, outfit: 'pyjamas', mood: 'sleep', pose: 'hug', hugs: pillow(130), wears: ['nightcap'] }),
    ],
    2: [
      guest('传纸条的', pupil(B, 'give', 'smug', prop('love-letter', 60))),
      guest('邮递员', { ...B, as: 'postman', pose: 'wave', mood: 'happy', holds: [undefined, prop('envelope', 84)] }),
    ],
    3: [
      guest('抄作业的', pupil(D, 'hold', 'doubt', prop('memo', 70))),
      guest('店老板', { ...D, outfit: 'apron', pose: 'hold', mood: 'smug', holds: [undefined, prop('printer', 120)] }),
    ],
    4: [
      guest('画小人的', pupil(E, 'hold', 'laugh', prop('crayon', 60))),
      guest('动画师', {
        ...E,
        as: 'artist',
        pose: 'hips',
        mood: 'happy',
        holds: [undefined, prop('artist-palette', 100)],
      }),
    ],
    5: [guest('罚站的', pupil(F, 'stand', 'sad')), guest('交警', { ...F, as: 'policeman', pose: 'bar', mood: 'smug' })],
    7: [
      guest('插嘴的', pupil(G, 'wave', 'talk')),
      guest('同声翻译', {
        ...G,
        outfit: 'suit',
        colour: '#8E6BD6',
        wears: ['headphones'],
        pose: 'scold',
        mood: 'talk',
        holds: [undefined, prop('studio-microphone', 80)],
      }),
    ],
    8: [
      guest('迟到的', pupil(H, 'run', 'shock', prop('bread', 50))),
      guest('火车司机', { ...H, as: 'conductor', pose: 'salute', mood: 'smug' }),
    ],
    9: [
      guest('偷吃的', pupil(I, 'eat', 'smug', prop('cookie', 54))),
      guest('大厨', { ...I, as: 'cook', pose: 'hold', mood: 'happy', holds: [undefined, prop('curry-rice', 110)] }),
    ],
    10: [
      guest('借橡皮的', pupil(J, 'cover', 'shy', prop('soap', 44))),
      guest('图书管理员', {
        ...J,
        outfit: 'shirt',
        colour: '#5FA86A',
        wears: ['glasses'],
        pose: 'point',
        mood: 'doubt',
        holds: [undefined, prop('books', 90)],
      }),
    ],
    11: [
      guest('望窗外的', { ...pupil(K, 'think', 'calm'), turns: 'right' }),
      guest('飞行员', { ...K, as: 'pilot', pose: 'hips', mood: 'happy', wears: [['peaked', '#2F3F77'], 'sunglasses'] }),
    ],
  }),
});
