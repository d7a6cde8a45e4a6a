/** The old restaurant beside the school: ten bad habits, and what has become of them. */
import {
  at,
  C,
  card,
  cel,
  changing,
  type Drawing,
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
  roundRect,
  scene,
  stack,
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

export default pictures('f24404', {
  bg: scene(place('restaurant', { size: 'full', time: 'evening', things: 'none' })),
  token: now,
  /** Twenty years later, the same hall. */
  reunion: stack(
    cel(roundRect(-230, -34, 460, 68, 8), '#D8303F', { inside: line(roundRect(-222, -26, 444, 52, 5), '#FFD98A', 4) }),
    words('二十年同学会', 42, { colour: '#FFF0B8' }),
    [-270, 270].map((x) =>
      [C.yellow, C.teal, C.pink].map((colour, i) =>
        stack(
          line(path`M${x},120Q${x + 8},60 ${x + (i - 1) * 34},${20 - (i % 2) * 34}`, INK, 3),
          cel(ellipse(x + (i - 1) * 34, -8 - (i % 2) * 34, 25, 30), colour, { line: 4 }),
        ),
      ),
    ),
  ),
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
