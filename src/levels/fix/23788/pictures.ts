/** A school's playground on Saturday evening; six heroes in two rows, and a result that nobody looks at. */
import {
  at,
  C,
  card,
  cel,
  ellipse,
  fill,
  line,
  type PersonOptions,
  person,
  pictures,
  place,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  stack,
  whistle,
  words,
} from '../../../../kit/index.ts';

const SHIRT = '#FF9B2E';
const team = { outfit: 'sport', colour: SHIRT, legs: '#FFFFFF' } as const;
const fluff = stack(
  cel(ellipse(0, 0, 15, 13), '#FFE3B8', { line: 3.5 }),
  cel(ellipse(-9, 15, 9), '#FFE3B8', { line: 3.5 }),
  cel(ellipse(11, 15, 10, 8), '#FFE3B8', { line: 3.5 }),
  line('M-6,-2q6,-8 12,0t-10,6', '#C98A4E', 3),
);
const other = (look: PersonOptions) =>
  person({ ...look, outfit: 'sport', colour: '#3D7FE0', legs: '#FFFFFF', side: 'left', pose: 'give', mood: 'laugh' });
const board = stack(
  cel(roundRect(-150, -62, 300, 124, 12), '#2F3F5F'),
  at(words('柿子巷', 28, { colour: '#FFCB3D' }), -76, -34),
  at(words('客队', 28, { colour: '#FFCB3D' }), 82, -34),
  at(words('3', 62, { colour: '#FFFFFF' }), -76, 22),
  at(words('91', 62, { colour: '#FFFFFF' }), 82, 22),
);

export default pictures('f23788', {
  bg: scene(place('schoolYard', { size: 'full', time: 'evening' }), put(board, 500, 560)),
  song: repaired('teacher', { ...team, mood: 'happy' }, { leftArm: ['hips'], rightArm: [{}, 'cheer'] }),
  ma: repaired(
    'rider',
    { ...team, mood: 'happy', pose: 'up', wears: [] },
    {},
    {
      band: [
        'eyes',
        at(cel(roundRect(-62, -11, 124, 22, 8), C.red), 0, -8, { turn: 14 }),
        at(cel(roundRect(-62, -10, 124, 20, 8), C.red), 0, -42),
      ],
    },
  ),
  mei: repaired(
    'doctor',
    { ...team, mood: 'happy' },
    { head: [{ face: { eyes: 'shut', mouth: 'wail' } }], rightLeg: ['trip'] },
  ),
  yan: repaired('yanLi', { ...team, mood: 'laugh', pose: 'sit' }, {}, { whistle: ['mouth', whistle(58), false] }),
  duan: repaired(
    'duanAn',
    { ...team, mood: 'smug', pose: 'hug' },
    {},
    { ball: ['belly', prop('tennis', 66), prop('basketball', 112)] },
  ),
  fang: repaired(
    'landlady',
    { ...team, mood: 'happy', pose: 'sit' },
    { head: ['left'], rightLeg: ['trip'] },
    {
      purse: ['leftHand', prop('purse', 58), prop('purse', 58)],
    },
  ),
  steps: stack(
    cel(roundRect(-400, -36, 800, 150, 8), '#C98A5A', { inside: line('M-400,20H400M-400,70H400', '#A8673A', 5) }),
  ),
  mud: stack(
    fill(ellipse(0, 0, 26, 20) + ellipse(-22, 12, 9) + ellipse(22, -14, 8), '#6B4A34'),
    line('M-10,-6v10M0,-8v12M10,-6v10', '#4A3222', 4),
  ),
  fluff,
  ball: prop('basketball', 112),
  razor: prop('razor', 92, { turn: -30 }),
  others: stack(
    at(other({ hair: 'crew', skin: 'tan' }), 150, 0),
    at(other({ hair: 'curly' }), 60, 0),
    at(other({ hair: 'spiky' }), -30, 0),
  ),
  banner: card.plain(
    card.ground('stripes', '#FF9B2E'),
    [cel(roundRect(-112, -52, 224, 104, 12), '#3D3550'), 151, 58],
    [at(words('3 : 91', 62, { colour: '#FFD66B' }), 0, 0), 151, 50],
    [prop('basketball', 84, { turn: 16 }), 151, 104],
    [line('M-52,0L-34,62H34L52,0M-30,4L-8,60M30,4L8,60M-46,26H46', '#FFFFFF', 6), 151, 124],
    [line('M-60,0Q0,22 60,0', '#3D2436', 17), 151, 120],
    [line('M-60,0Q0,22 60,0', '#E8505A', 9), 151, 120],
  ),
});
