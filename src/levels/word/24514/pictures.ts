/** The teachers' room on a Monday, seen from inside the school bag: three faces in the gap, and the homework is still asleep. */
import {
  at,
  cel,
  ellipse,
  fill,
  glow,
  head,
  INK,
  LOOKS,
  line,
  live,
  note,
  ownScene,
  ownScreen,
  path,
  pictures,
  plaque,
  poster,
  prop,
  put,
  repaired,
  rival,
  rod,
  roundRect,
  stack,
  window,
  words,
} from '../../../../kit/index.ts';

const CLOTH = '#4A3F86';
/** The bag's edge with its row of teeth; everything beyond it is light. */
const flap = stack(
  cel('M-520,0Q0,-46 520,0V-700H-520z', CLOTH, {
    inside: stack(
      line('M-520,-46Q0,-92 520,-46', '#6A5DB0', 8),
      line('M-520,-60Q0,-106 520,-60M-260,-90V-700M260,-90V-700', '#3E3474', 6),
    ),
  }),
  Array.from({ length: 25 }, (_, i) => {
    const x = i * 42 - 504;
    return at(cel(roundRect(-11, -14, 22, 34, 5), '#FFD25A', { line: 4 }), x, (x / 520) ** 2 * 23 - 21);
  }),
);
/** What tells a bag from within: a pocket with a ruler in it, and the zip's pull. */
const lining = stack(
  at(prop('straight-ruler', 130, { turn: 45 }), 106, -164),
  at(prop('paintbrush', 110, { turn: -16 }), 180, -168),
  at(prop('crayon', 110, { turn: 8 }), 246, -168),
  cel('M60,-160Q180,-146 300,-160L290,-78Q180,-64 70,-78z', '#6A5DB0', {
    inside: stack(
      line('M60,-140Q180,-126 300,-140', '#8F83D0', 7),
      line('M84,-92Q180,-78 276,-92M80,-134L84,-94M280,-134L276,-94', '#B9AEEA', 4, { dash: '10 8' }),
    ),
  }),
  cel(roundRect(258, -42, 56, 50, 10), '#F2A13C'),
  cel('M276,-12h20l10,80q-20,18 -40,0z', '#F2A13C', { inside: line(ellipse(286, 54, 8), '#A8632A', 6) }),
);
const sleepingBook = (colour: string, cover: string) =>
  stack(
    cel(roundRect(-70, -116, 140, 150, 8), colour, { inside: line('M-50,-116V34', '#FFFFFF', 5) }),
    cel(roundRect(-34, -98, 88, 34, 5), '#FFFFFF', { line: 3 }),
    at(words(cover, 24), 10, -81),
    line('M-26,-40q11,11 22,0M22,-40q11,11 22,0M4,-24q6,5 12,0', INK, 5),
    fill(ellipse(-30, -26, 9, 6) + ellipse(48, -26, 9, 6), '#FF9E9E'),
  );
/** Both of them under one handkerchief. */
const sleepers = stack(
  at(sleepingBook('#7FC95A', '作业'), -84, 0, { turn: -7 }),
  at(sleepingBook('#F2A13C', '作业'), 84, 0, { turn: 7 }),
  cel('M-190,6Q-90,-26 0,-6T190,6L206,110H-206z', '#BFE3FF', {
    inside: line('M-196,40Q-90,8 0,28T196,40M-120,-10V110M0,0V110M120,-4V110', '#7FB8E8', 6),
  }),
  prop('zzz', 70, { x: 176, y: -130 }),
);
const openBook = (mark: string, crosses: boolean) =>
  stack(
    cel('M-130,-60Q-64,-80 0,-58Q64,-80 130,-60L146,66Q70,46 0,66Q-70,46 -146,66z', '#FFFFFF', {
      inside: line('M-110,-34H-16M-114,-8H-16M-118,18H-16M16,-34H110M16,-8H114M16,18H118', '#B9CCE8', 4),
    }),
    line('M0,-58V66', INK, 5),
    crosses
      ? [-78, 0, 78].map((x) => line(path`M${x - 24},-34l48,58M${x + 24},-34l-48,58`, '#E0342A', 11))
      : at(words(mark, 100, { colour: '#E0342A' }), 66, -2),
  );
const inkStain = fill(ellipse(0, 0, 13, 11) + ellipse(-12, 10, 6) + ellipse(13, -9, 5), '#3F55C9');
/** He leans over her from behind, a palm on each eye. */
const palm = cel(roundRect(-28, -19, 56, 38, 16), '#FBCBA6', { inside: line('M-28,-7H2M-28,4H2M-24,13H0', INK, 3) });
const hisHands = stack(
  [-1, 1].map((side) =>
    stack(
      rod(path`M${side * 66},-62L${side * 50},-10`, '#FBCBA6', 20),
      rod(path`M${side * 32},-122L${side * 66},-66`, '#FFCB3D', 27),
      at(palm, side * 31, 0, { flip: side < 0 }),
    ),
  ),
);
/** The one that wrote it all. */
const bluePen = at(stack(rod('M0,24V-40', '#3F55C9', 14), cel('M-9,-44H9L0,-64z', '#FFE3C0', { line: 3.5 })), 0, 0, {
  turn: 14,
});
const redPen = stack(rod('M-54,0H40', '#E0342A', 11), cel('M40,-9L62,0L40,9z', '#FFE3C0', { line: 3.5 }));
const school = (x: number, y: number) => [
  fill('M0,0H1000V1750H0z', '#D3EBD6'),
  put(window({ width: 300, height: 200 }), x, y),
  put(glow(260, '#FFF6D0'), x, y),
];

export default pictures('f24514', {
  bg: ownScene(...school(500, 240)),
  flap,
  lining,
  badge: at(plaque('三年二班 程果', 30), 0, 0, { turn: -4 }),
  sleepers,
  pencil: prop('pencil', 96, { turn: -30 }),
  ma: rival('yanLi', {}, { whole: ['ears scared', 'cheeks shy', 'cover scared', 'eyes shy'] }),
  boy: rival(
    'chengGuo',
    { look: 1, armsDo: [{ to: [-60, 120] }, { to: [60, 120] }] },
    { head: ['smug', 'scared', 'shock', 'happy', 'sad'] },
  ),
  girl: rival('teacher', { look: -1 }, { whole: ['think doubt', 'hips smug', 'think happy', 'eyes happy'] }),
  marks: ownScreen(...school(500, 560)),
  desk: stack(
    cel('M-520,0H520L600,420H-600z', '#C98A4E', { inside: line('M-560,150H560M-580,290H580', '#B5783E', 7) }),
    at(openBook('', true), -176, 96, { scale: 1.16 }),
    at(openBook('优', false), 196, 110, { scale: 1.16 }),
    at(plaque('妈妈写的', 30), -176, 206, { turn: -3 }),
    at(plaque('果果写的', 30), 196, 220, { turn: 3 }),
  ),
  mum: repaired(
    'yanLi',
    {
      mood: 'shy',
      armsDo: ['hips', { to: [104, 190] }],
      holds: [undefined, bluePen],
      bears: { chest: at(inkStain, 0, 10) },
    },
    {},
    { blindfold: ['eyes', hisHands] },
  ),
  /** He sits on her shoulders. */
  astride: stack(
    [-1, 1].map((side) =>
      stack(
        rod(path`M${side * 62},-64L${side * 66},44`, '#FBCBA6', 26),
        rod(path`M${side * 50},-92L${side * 62},-38`, '#3F8FD8', 46),
        cel(ellipse(side * 70, 56, 27, 19), '#E8455E'),
      ),
    ),
  ),
  son: live('chengGuo', { mood: 'scared', look: 1, shadow: false }),
  judge: live('teacher', { mood: 'laugh', look: -1, armsDo: [{ to: 'mouth' }, 'hips'], holds: [redPen, undefined] }),
  chalk: cel(roundRect(-30, -10, 60, 20, 8), '#FFFFFF'),
  excuse: note(['风借走了'], { width: 110, height: 56 }),
  head1: head(LOOKS.chengGuo),
  head2: head(LOOKS.teacher),
  banner: poster(
    '#D3EBD6',
    'plain',
    [head({ ...LOOKS.chengGuo, mood: 'scared' }), 96, 104, { scale: 0.9 }],
    [head({ ...LOOKS.teacher, mood: 'doubt', look: -1 }), 222, 104, { scale: 0.9 }],
    [flap, 151, 54, { scale: 0.4 }],
    [at(flap, 0, 0, { turn: 180 }), 151, 160, { scale: 0.4 }],
  ),
});
