/** The gate of a pickle house at closing time, and a recipe that hangs over everybody's head. */
import {
  at,
  bag,
  burst,
  C,
  card,
  cel,
  centred,
  clipTo,
  crock,
  ellipse,
  fill,
  guest,
  head,
  headOf,
  line,
  note,
  onFeet,
  ownScene,
  type PersonOptions,
  path,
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

const JAR = '#8A5A3C';
const foreign: PersonOptions = {
  hair: 'wavy',
  hairColour: 'blonde',
  outfit: 'coat',
  colour: '#C9A86A',
  wears: ['hat', 'sunglasses'],
  mood: 'smug',
};
const master: PersonOptions = {
  age: 'old',
  hair: 'bald',
  outfit: 'tang',
  colour: '#5A6FA0',
  mood: 'happy',
  wears: ['longBeard'],
};
const student: PersonOptions = { hair: 'fringe', outfit: 'school', mood: 'shy', wears: ['moustache'] };
const gate = (...more: Parameters<typeof scene>[1][]) =>
  scene(
    place('gate', { time: 'evening', things: 'furniture', signs: ['百年酱园'] }),
    put(crock(130, JAR), 110, 640),
    put(crock(100, '#A8713C'), 210, 680),
    ...more,
  );
const bagOf = (colour: string) => bag({ width: 150, colour });
const scanner = stack(
  line('M0,20V110', '#3D2436', 26),
  line('M0,20V110', '#43365C', 17),
  line(ellipse(0, -24, 46, 40), '#3D2436', 22),
  line(ellipse(0, -24, 46, 40), C.yellow, 13),
  cel(ellipse(0, 40, 9), C.red, { line: 3 }),
);
const light = stack(
  fill(ellipse(0, 0, 46, 40), '#FF5C6A', { opacity: 0.35 }),
  line(ellipse(0, 0, 46, 40), '#FF3B4E', 15),
);
const pickle = stack(
  prop('cucumber', 110, { turn: 20 }),
  [-20, 6, 30].map((x) => fill(ellipse(x, (x * 7) % 12, 4), '#3F6B2A')),
);
const table2 = stack(
  cel(roundRect(-330, -26, 660, 40, 10), '#C98A4E'),
  line('M-290,14V130M290,14V130', '#3D2436', 24),
  line('M-290,14V130M290,14V130', '#A8713C', 15),
);
const passport = (text: string, colour: string) =>
  stack(
    cel(roundRect(-30, -40, 60, 80, 6), colour, { line: 4 }),
    fill(ellipse(0, -10, 14), '#F2C14E'),
    at(words(text, 15, { colour: '#FFE08A' }), 0, 20),
  );
const holed = stack(
  note(['晚报'], { width: 84, height: 90 }),
  fill(ellipse(-16, 14, 9) + ellipse(18, 14, 9), '#3D2436'),
);
const license = stack(
  cel(roundRect(-44, -30, 88, 60, 6), '#3F4F86', { line: 4 }),
  at(words('81岁', 24, { colour: '#FFFFFF' }), 0, 2),
);
const studentId = stack(
  cel(roundRect(-44, -30, 88, 60, 6), '#FFFFFF', { line: 4 }),
  at(head({ ...student }), -18, 2, { scale: 0.28 }),
  at(words('学生', 17, { colour: '#E0453A' }), 20, -2),
);
/** An open bag from above. */
const inside = (colour: string, lining: string) =>
  stack(
    cel(roundRect(-310, -250, 620, 500, 60), colour),
    cel(roundRect(-276, -216, 552, 432, 40), lining, { line: 5 }),
    line('M-276,0H276', '#3D2436', 5, { opacity: 0.3 }),
  );
/** A paper with a face and two entries. */
const paper = (colour: string, who: PersonOptions, title: string, entries: readonly [string, string]) =>
  stack(
    cel(roundRect(-310, -210, 620, 420, 26), colour),
    cel(roundRect(-284, -130, 568, 316, 14), '#FFF9EE', { line: 5 }),
    at(words(title, 44, { colour: '#FFE08A' }), 0, -168),
    cel(roundRect(-256, -102, 200, 250, 8), '#BFE3F2', { line: 4 }),
    at(centred(headOf(who)), -156, 24, { scale: 1.1 }),
    ...entries.map((entry, i) => at(words(entry, 38, { colour: '#3D2436' }), 120, -56 + i * 110)),
    line('M-20,-20H256M-20,90H256', '#B9A88A', 5),
  );
const flap = (colour: string) =>
  cel('M-44,-34H44V26Q22,40 0,28Q-22,40 -44,26z', colour, { inside: line('M0,-30V24', '#3D2436', 4) });
const eats = (who: string, look: PersonOptions) => guest(who, { ...look, pose: 'eat', mood: 'love' });
/** The photo on the front page: the recipe over the gate, and who stands below it whenever it rains. */
const photo = clipTo(
  stack(
    fill('M-300,-180H300V200H-300z', '#A9BBD0'),
    line(
      Array.from({ length: 36 }, (_, i) => path`M${((i * 97) % 600) - 290},${((i * 61) % 330) - 170}l-8,34`).join(''),
      '#E4F0FA',
      5,
    ),
    fill('M-300,130H300V200H-300z', '#8C8AA0'),
    [-1, 1].map((d) => cel(roundRect(d * 232 - 30, -80, 60, 250, 6), '#B98A5E')),
    at(person({ as: 'guard', mood: 'calm', pose: 'hold', holds: [prop('steaming-bowl', 70), undefined] }), 0, 176, {
      scale: 0.62,
    }),
    cel(roundRect(-280, -150, 560, 92, 10), '#7A4632'),
    at(words('多晒太阳 少掀盖子', 50, { colour: '#FFE08A' }), 0, -104),
  ),
  roundRect(-300, -176, 600, 366, 8),
);
const front = stack(
  cel(roundRect(-330, -280, 660, 550, 8), '#FFF6E3'),
  at(words('柿子巷早报', 44, { colour: '#3D2436' }), 0, -236),
  line('M-300,-200H300', '#3D2436', 6),
  at(photo, 0, -4),
  line('M-300,212H300M-300,240H120', '#B9A88A', 8),
);
export default pictures('f22250', {
  bgv1: gate(),
  bgfed: scene(
    place('restaurant', { time: 'evening' }),
    put(person({ ...foreign, pose: 'eat', mood: 'love' }), 400, 700, { scale: 0.9 }),
    put(person({ ...student, pose: 'eat', mood: 'love' }), 620, 700, { scale: 0.9 }),
    ...[330, 500, 680].map((x) => put(crock(90, JAR), x, 730)),
  ),
  bgrival: scene(
    place('oldStreet', {
      time: 'day',
      signs: ['百年酱园', '千年酱园', '酱酱园', '酱'],
      goods: Array.from({ length: 20 }, () => onFeet(crock(50, JAR))),
    }),
    put(person({ as: 'guard', mood: 'shock', pose: 'cheeks' }), 500, 716, { scale: 0.94 }),
  ),
  bgheld: scene(
    place('gate', { time: 'night', things: 'furniture', signs: ['百年酱园'] }),
    put(person({ ...master, mood: 'sad', pose: 'hold', holds: [prop('mobile-phone', 62), undefined] }), 420, 710),
    put(crock(240, JAR), 690, 590),
  ),
  bgnews: ownScene(
    fill('M0,0H1000V780H0z', '#C98A4E'),
    at(front, 500, 370),
    at(crock(150, JAR), 850, 620),
    prop('cucumber', 110, { x: 180, y: 660 }),
  ),
  guard: guest('门卫', { as: 'guard', mood: 'doubt', pose: 'point', look: 1 }),
  man1: guest('外国客人', foreign),
  man2: guest('老师傅', master),
  man3: guest('实习学生', student),
  table2,
  bag1: bagOf('#A8623C'),
  bag2: bagOf('#5A6FA0'),
  bag3: prop('backpack', 130),
  scanner,
  light,
  bgcell1: scene(place('restaurant', { time: 'evening' }), ...[250, 750].map((x) => put(crock(130, JAR), x, 690))),
  dish: stack(table2, prop('cucumber', 100, { x: -90, y: -60 }), at(crock(80, JAR), 90, -40)),
  eats1: eats('外国客人', foreign),
  eats2: eats('老师傅', { ...master, wears: ['goatee'] }),
  eats3: eats('实习学生', student),
  inside1: inside('#A8623C', '#E3B985'),
  inside2: inside('#5A6FA0', '#C9D6F0'),
  inside3: inside('#E0453A', '#FFD9C9'),
  touch_book1: prop('green-book', 80),
  touch_newspaper: holed,
  touch_microCamera: prop('video-camera', 70),
  touch_cosmetics: stack(prop('lotion-bottle', 82), at(words('甜', 20, { colour: '#7A3B2C' }), 0, 16)),
  touch_smallPassport1: passport('护照', '#3F4F86'),
  touch_smallPassport2: passport('隔壁', '#3E9B5B'),
  bigPassport1: paper('#3F4F86', { ...foreign, mood: 'calm' }, '护照', ['威廉·腌·三天', '萝卜岛国']),
  bigPassport2: paper('#3E9B5B', { ...foreign, wears: ['moustache'], mood: 'happy' }, '护照', ['威小廉', '隔壁酱园']),
  bigLicense: paper('#5A6FA0', { ...master, mood: 'happy' }, '驾照', ['陈皮', '81岁']),
  bigStudentIDCard: paper('#E0453A', { ...student, wears: [], mood: 'happy' }, '学生证', ['酱菜二班', '照片：本人']),
  smallPassport2Node: flap('#B8975A'),
  smallPhoneNode: flap('#4A5F90'),
  bulletNode: cel(ellipse(0, 0, 34, 26), '#F7C9A8', { inside: line('M-14,4Q0,14 14,4', '#3D2436', 5) }),
  beltNode: flap('#FFFFFF'),
  touch_model: crock(84, JAR),
  touch_knife: prop('kitchen-knife', 84),
  touch_smallLicense: license,
  touch_smallPhone: stack(prop('mobile-phone', 84), at(words('老伴', 15, { colour: '#FFFFFF' }), 0, -4)),
  touch_book2: prop('notebook', 80),
  touch_razor: prop('razor', 76),
  touch_gun: stack(prop('water-pistol', 84), fill(ellipse(-6, 2, 14, 8), '#4A2A1A')),
  touch_smallStudentIDCard: studentId,
  touch_bullet: prop('garlic', 70),
  touch_ribbon: pickle,
  banner: card.plain(
    '#F2C14E',
    [scanner, 96, 84, { scale: 1.15, turn: 60 }],
    [pickle, 206, 96, { scale: 1.5 }],
    [burst(9, 78, '#E0453A'), 206, 96],
  ),
});
