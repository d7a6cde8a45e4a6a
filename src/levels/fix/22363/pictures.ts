/** The bridge of magpies over the stars, one night of the year; relatives only. */
import {
  at,
  bag,
  bundle,
  C,
  card,
  cel,
  creature,
  effect,
  ellipse,
  fill,
  guest,
  line,
  path,
  person,
  pictures,
  place,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const bridge = stack(
  Array.from({ length: 13 }, (_, i) =>
    prop('black-bird', 104, { x: (i - 6) * 74, y: Math.abs(i - 6) ** 1.6 * 2.6, flip: i % 2 === 0 }),
  ),
);
const lashes = stack(
  [-30, 30].map((x) =>
    line(
      path`M${x - 22},-4Q${x},-24 ${x + 22},-4M${x - 20},-8l-8,-12M${x - 6},-16l-3,-14M${x + 8},-16l4,-14M${x + 20},-8l9,-11`,
      '#3D2436',
      6,
    ),
  ),
  [-30, 30].map((x) => fill(ellipse(x, 26, 15, 9), '#FF7F96', { opacity: 0.8 })),
);
const mess = line('M-46,6Q-90,-20 -62,-56M-20,-20Q-40,-74 -2,-90M24,-20Q46,-74 70,-74M48,6Q96,0 92,-36', '#43304A', 13);
const coat = cel('M-6,-46L40,-34L26,54L-10,60z', '#6FA8D8', { line: 4 });
const baby = (sad: boolean) => at(bundle({ mood: sad ? 'cry' : 'laugh' }, '#FFD66B'), 0, -10, { scale: 0.86 });
/** Before her wide sleeves. */
const IN_ARMS = { depth: 96, on: 'whole' } as const;
const bib = (old: boolean) =>
  old
    ? stack(
        cel('M-26,-10H26Q30,26 0,30Q-30,26 -26,-10z', '#C9B9A0', { line: 4 }),
        fill(ellipse(-8, 8, 7, 5) + ellipse(10, 14, 5), '#8A6A4A'),
      )
    : stack(
        cel('M-26,-10H26Q30,26 0,30Q-30,26 -26,-10z', '#FFFFFF', { line: 4 }),
        fill('M0,20C-16,8 -8,-2 0,6C8,-2 16,8 0,20z', '#FF5C6A'),
      );
const shawl = stack(
  cel('M-62,6Q-40,-26 0,-18Q44,-30 62,2Q34,34 0,24Q-34,36 -62,6z', '#F2A0D0'),
  line('M-44,4q22,-12 44,0t44,-4', '#C86AA0', 4),
);
/** A trouser leg out of the fields, and rolled up to the knee. */
const trouser = stack(
  fill('M-15,-96H15L17,-30Q0,-24 -17,-30z', '#5A6FA8'),
  fill('M-17,-30L-16,-66Q-9,-78 -3,-64T9,-70Q14,-66 16,-58L17,-30Q0,-24 -17,-30z', '#8A5A34'),
  fill(ellipse(-6, -82, 4) + ellipse(8, -84, 3), '#8A5A34'),
  // Legs stand close: a finger finds each on its outer side.
  fill(roundRect(-72, -96, 20, 66, 0), '#FFFFFF', { opacity: 0 }),
);
const rolled = stack(cel(roundRect(-12, -78, 24, 60, 8), '#FFCFA8'), cel(roundRect(-20, -90, 40, 20, 9), '#7F94CC'));
const ox = stack(prop('ox', 200));
const plank = (text: string) =>
  stack(
    line('M-70,-90V-44M70,-90V-44', '#8A5A3C', 8),
    cel(roundRect(-150, -46, 300, 84, 10), '#A8673A'),
    at(words(text, 35, { colour: '#FFF3DC' }), 0, -4),
  );

export default pictures('f22363', {
  bg: scene(
    place('clouds', { size: 'full', time: 'night', things: 'none' }),
    put(
      fill(
        Array.from({ length: 60 }, (_, i) => ellipse((i * 167) % 1000, (i * 97) % 760, i % 4 ? 4 : 8)).join(''),
        '#FFF3C4',
      ),
      0,
      140,
    ),
  ),
  bridge,
  back: guest('牛郎', { hair: 'topknot', outfit: 'scholar', colour: '#6FA8D8', back: true }),
  man: repaired(
    '牛郎',
    { hair: 'topknot', outfit: 'masseur', colour: '#6FA8D8', legs: '#5A6FA8', mood: 'shy' },
    {},
    {
      mess: ['hair', mess, false],
      coat: ['chest', coat, false],
      leftHem: ['leftFoot', trouser, rolled],
      rightHem: ['rightFoot', at(trouser, 0, 0, { flip: true }), rolled],
    },
  ),
  girl: repaired(
    '织女',
    { sex: 'f', hair: 'bun', outfit: 'fairy', colour: '#F2A0B8', wears: ['ribbons'], mood: 'happy', pose: 'hold' },
    { body: [{}, { wears: ['ribbons', ['shawl', '#F2A0D0']] }] },
    {
      hungry: ['belly', stack(at(words('咕', 34, { colour: '#FFFFFF', line: 4 }), -58, 46, { turn: -14 })), false],
      baby: [IN_ARMS, at(baby(true), 30, -163), at(baby(false), 30, -163)],
      bib: [IN_ARMS, at(bib(true), 30, -147), at(bib(false), 30, -147)],
    },
  ),
  aunt: repaired(
    '老牛',
    { animal: 'ox', sex: 'f', outfit: 'dress', colour: '#E8657F', mood: 'shy', wears: ['flower'] },
    {},
    { lashes: ['eyes', lashes, false] },
  ),
  ox: creature('老牛', ox),
  shawl,
  mirror: prop('mirror', 100),
  bird: prop('black-bird', 112),
  egg: prop('egg', 70),
  bag: bag({ width: 100, colour: '#6FA86A' }),
  pen: prop('fountain-pen', 84),
  pin: stack(
    line('M-44,10L40,-14', '#8A5A1E', 12),
    line('M-42,10L38,-13', C.yellow, 6),
    cel(ellipse(44, -15, 14), C.red, { line: 4 }),
  ),
  plank: plank('家属通道 牛免进'),
  plank2: plank('家属通道 牛请进'),
  puff: effect('smoke'),
  carry: at(prop('ox', 420), 0, 0),
  banner: card.plain(
    card.ground('night', '#2F3F8E'),
    [
      person({ animal: 'ox', sex: 'f', outfit: 'dress', colour: '#E8657F', mood: 'shy', wears: ['flower'] }),
      151,
      330,
      { scale: 0.92 },
    ],
    [prop('black-bird', 64), 46, 150],
    [prop('black-bird', 64), 256, 150, { flip: true }],
  ),
});
