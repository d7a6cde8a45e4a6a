/** A guard's post in the lobby, Monday at eight; nobody knows more about doors that do not close. */
import {
  at,
  box,
  burst,
  bust,
  C,
  card,
  cast,
  cel,
  certificate,
  creature,
  guest,
  head,
  LOOKS,
  line,
  live,
  note,
  onFeet,
  person,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const paper = (lines: string[], width: number, height: number, turn = 0) => note(lines, { width, height, turn });
const resume = stack(
  paper([], 250, 290, -3),
  at(head({ ...LOOKS.thief, mood: 'shy' }), -56, -70, { scale: 0.62 }),
  at(words('简历', 34, { colour: '#3D2436' }), 52, -92),
  at(words('特长：进门', 25, { colour: '#3D2436' }), 10, 30),
  at(words('经历：空手', 25, { colour: '#3D2436' }), 10, 68),
  at(words('离职：天亮', 25, { colour: '#3D2436' }), 10, 106),
);
const award = certificate('随手关门奖', { width: 300, height: 210 });
const desk2 = stack(
  cel(roundRect(-420, -30, 840, 170, 12), '#6F8FD0', {
    inside: stack(line('M-420,6H420', '#A9BFF0', 9), line('M-140,20V130M140,20V130', '#4F6BA8', 5)),
  }),
);
const lobby = () =>
  scene(place('officeFloor.lobby', { time: 'day', things: 'furniture', without: ['desk'], signs: ['大事小事公司'] }));
const book = stack(
  cel(roundRect(-70, -46, 140, 92, 8), '#3E7F5A', { inside: line('M-50,-46V46', '#2A5A3E', 6) }),
  at(words('登记', 38, { colour: '#FFE08A' }), 12, 0),
  prop('pen', 56, { x: 66, y: -30 }),
);
const ringing = stack(
  prop('mobile-phone', 96, { turn: -14 }),
  at(burst(6, 60, C.yellow, 200, 340), 0, -10),
  at(words('郝总', 17, { colour: '#FFFFFF' }), -2, 4, { turn: -14 }),
);
export default pictures('f22002', {
  bgq1: lobby(),
  bghelp: scene(
    place('kitchen', { time: 'night' }),
    put(cast('thief', { pose: 'give', mood: 'happy', holds: [undefined, prop('handbag', 70)] }), 420, 716, {
      scale: 0.9,
    }),
    put(person({ as: 'thief', pose: 'wave', mood: 'love' }), 640, 716, { scale: 0.9 }),
  ),
  bgfood: scene(
    place('officeFloor.desks', { time: 'night' }),
    put(person({ as: 'thief', pose: 'eat', mood: 'love', holds: [prop('steaming-bowl', 70), undefined] }), 600, 716, {
      scale: 0.9,
    }),
    put(cast('thief', { as: 'guard', mood: 'shock', pose: 'cheeks' }), 360, 716, { scale: 0.9 }),
  ),
  bgpost: scene(
    place('officeFloor.lobby', { time: 'evening' }),
    put(box({ width: 250, open: true }), 600, 640),
    put(bust({ as: 'thief', age: 'old', mood: 'smug', pose: 'wave' }, 50), 600, 570, { scale: 0.9 }),
    put(cast('thief', { as: 'guard', mood: 'shy', pose: 'salute' }), 330, 716, { scale: 0.9 }),
  ),
  bghired: scene(place('officeFloor.lobby', { time: 'night' })),
  shou: live('thief', { mood: 'shy', pose: 'stand', look: 1 }),
  boss: live('boss', { mood: 'smug', pose: 'crossed', look: -1 }),
  guard: live('thief', { as: 'guard', mood: 'happy', pose: 'salute' }),
  dog: creature(
    '保安',
    stack(prop('dog', 130), at(cel('M-26,-4L-16,-22H20L28,-4z', '#3D4A6E', { line: 4 }), -34, -54)),
  ),
  girl1: guest('外卖员', {
    sex: 'f',
    hair: 'tail',
    as: 'cleaner',
    outfit: 'delivery',
    mood: 'happy',
    pose: 'wave',
    holds: [prop('takeaway', 70), undefined],
  }),
  girl2: guest('快递员', {
    sex: 'f',
    hair: 'bob',
    outfit: 'delivery',
    colour: '#5CC94C',
    mood: 'wink',
    pose: 'hold',
    holds: [prop('package', 90), undefined],
  }),
  desk2,
  mess: stack(
    at(onFeet(prop('teacup-without-handle', 60)), -110, 0),
    at(onFeet(prop('takeaway', 76)), -30, 4),
    at(onFeet(prop('newspaper', 60)), 40, 4),
    at(onFeet(prop('banana', 60)), 104, 6),
    at(onFeet(prop('bone', 54)), 20, 20),
  ),
  less: stack(
    at(onFeet(prop('teacup-without-handle', 60)), -110, 0),
    at(onFeet(prop('banana', 60)), 104, 6),
    at(onFeet(prop('sparkles', 40)), 0, 0),
  ),
  clean: stack(
    at(onFeet(prop('tulip', 70)), -120, 4),
    at(onFeet(prop('sparkles', 44)), 90, 0),
    at(onFeet(prop('sponge', 50)), 140, 4),
  ),
  resume,
  award,
  book,
  ringing,
  quiet: prop('mobile-phone', 96, { turn: -14 }),
  banner: card.halves(
    ['#6FA3E0', [cast('thief', { mood: 'shy', look: 1 }), 76, 356, { scale: 1 }]],
    ['#F2C14E', [cast('thief', { as: 'guard', mood: 'smug', pose: 'salute', look: -1 }), 226, 356, { scale: 1 }]],
    18,
  ),
});
