/** One day by the rules, from before dawn until after supper. */
import {
  at,
  bottle,
  bust,
  C,
  cel,
  centred,
  clipTo,
  clock,
  type Drawing,
  ellipse,
  fill,
  grip,
  guest,
  head,
  INK,
  inHands,
  LOOKS,
  lightCone,
  line,
  live,
  type Mood,
  note,
  ownScene,
  path,
  person,
  pictures,
  pierced,
  place,
  poster,
  prop,
  put,
  roundRect,
  rubberDuck,
  scene,
  slipper,
  stack,
  stool,
  words,
} from '../../../../kit/index.ts';

/**
 * Drawn about the origin like the props, so it needs no offset to sit on one. The stroke runs from
 * -34,-36 to 34,36, each end about 49.5 from the middle, which meets the circle of radius 50
 * without sticking out. It has to come last in a stack, or the prop would cover it.
 */
const ring = stack(line(ellipse(0, 0, 50), '#E0445A', 9), line('M-34,-36L34,36', '#E0445A', 9));
/** What each rule is about, not what to do; what is ringed is forbidden. */
const RULES: readonly Drawing[] = [
  stack(prop('light-bulb', 66), ring),
  stack(prop('mirror', 92), at(words('早', 34, { colour: '#3F7FB0' }), 0, -12)),
  stack([-30, 30].map((x) => at(centred(head({ ...LOOKS.xuKe, mood: 'happy' })), x, 0, { scale: 0.27 }))),
  stack(prop('alarm-clock', 70, { x: -16, y: -8 }), prop('pill', 46, { x: 30, y: 26 })),
  stack(at(words('4½', 50), 0, 0), ring),
  stack([-22, 0, 22].map((y, i) => prop('envelope', 62, { x: i * 14 - 14, y }))),
  stack(at(centred(head({ ...LOOKS.landlady, mood: 'happy' })), 0, 0, { scale: 0.36 }), ring),
  stack(prop('wine-glass', 70), ring),
  stack(
    cel('M-36,-44H36V14L6,44H-36z', '#FFFFFF', { line: 4 }),
    cel('M36,14L6,44L2,10z', '#E3D2BC', { line: 4 }),
    at(words('?', 46, { colour: '#E0445A' }), -6, -12),
  ),
];
/**
 * Centred on the origin, so what is put inside counts from the middle of the sheet. The pin is
 * stacked last and lies over the contents; its place follows the height: at 560 the edge is at
 * -280 and the pin at -276, at 180 they are at -90 and -86.
 */
const paper = (inside?: Drawing, width = 420, height = 560) =>
  stack(
    cel(roundRect(-width / 2, -height / 2, width, height, 10), '#FFF6E3'),
    inside,
    cel(ellipse(0, -height / 2 + 4, 13), C.red, { line: 3.5 }),
  );
/**
 * The nine drawings fill a grid of three by three, row by row. The sixth, i = 5, gets 2 * 130 -
 * 130 = 130 across and 1 * 136 - 86 = 50 down. Cell centres lie 68 below the horizontal lines at
 * -154, -18 and 118, and the upright lines at -65 and 65 run midway between columns, so steps and
 * lines change together. A tenth drawing would land at 322, below the sheet, which ends at 280.
 */
const rules = paper(
  stack(
    at(words('家规', 76, { colour: '#E0445A' }), 0, -208),
    RULES.map((rule, i) => at(rule, (i % 3) * 130 - 130, Math.floor(i / 3) * 136 - 86)),
    line('M-196,-154H196M-196,-18H196M-196,118H196M-65,-154V262M65,-154V262', '#DCC7AE', 5),
  ),
);
/**
 * Nine lines to write on, as many as there are rules, at -120, -74 and so on down to 248, still
 * above the lower edge at 280. Each piece of path starts with its own M, which is why joining them
 * without a separator still gives separate strokes.
 */
const blank = stack(
  paper(at(words('轮到你', 76, { colour: '#E0445A' }), 0, -200)),
  line([0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => path`M-160,${i * 46 - 120}H160`).join(''), '#C9B4A0', 5),
);
/**
 * The floor is text and not a number, as one of the two buttons reads 四半. The inner disc of radius
 * 72 leaves a rim of 20 inside the outer one of 92; later layers cover earlier ones, so the text
 * has to come last.
 */
const lift = (floor: string) =>
  stack(cel(ellipse(0, 0, 92), '#D9DEEC'), cel(ellipse(0, 0, 72), '#FFF6E3', { line: 4 }), at(words(floor, 52), 0, 0));
/**
 * The subject has 400 of width about x = 40, which is -160 to 240; the sign at -220 thus keeps the
 * left end to itself. Each row is 108 high, and the office scene sets them 120 apart, at 252, 372
 * and 492, so 12 stay free between rows and all three fit on the screen, which spans 185 to 567.
 */
const mail = (subject: string, sign: string) =>
  stack(
    cel(roundRect(-280, -54, 560, 108, 14), '#FFFFFF'),
    prop(sign, 66, { x: -220 }),
    at(words(subject, 40, { width: 400 }), 40, 0),
  );
/**
 * The hem sags in two shallow arcs, from 120 to about 127. The same drawing serves as the towel by
 * itself and, at 1.9 times the size, 304 across, as the one that covers, so a change of colour or
 * stripes reaches both.
 */
const towel = cel('M-80,-130H80V120Q40,134 0,120Q-40,134 -80,120z', '#7CC7E8', {
  inside: line('M-80,70H80M-80,92H80', '#FFFFFF', 8),
});
/**
 * The origin is not the middle: the door runs from -330 to 370, so its centre is 20 lower. The
 * spyhole at -170 matters to the scene of rule 7, where the door stands at 390 and the enlarged
 * view through the hole at 218, close to 390 - 170 = 220. Whoever moves the door or the hole has
 * to move that view along.
 */
const bigDoor = stack(
  cel(roundRect(-200, -330, 400, 700, 14), '#5B7FB5', {
    inside: line(roundRect(-160, -290, 320, 250, 10) + roundRect(-160, 10, 320, 300, 10), '#44659A', 8),
  }),
  cel(ellipse(0, -170, 18), '#D9A34A'),
);
/** The spyhole shows who it is, and what she brings. */
const caller = stack(
  cel(ellipse(0, 0, 112), '#D9A34A'),
  clipTo(
    stack(
      fill(ellipse(0, 0, 92), '#FFE2B8'),
      at(centred(head({ ...LOOKS.landlady, mood: 'happy' })), -6, 10, { scale: 0.78 }),
      prop('dumpling', 54, { x: 50, y: 62 }),
    ),
    ellipse(0, 0, 92),
  ),
  line(ellipse(0, 0, 92), INK, 5),
  line('M-62,-40Q-40,-72 -6,-78', '#FFFFFF', 9),
);

/** Lipstick on paper: no outline, and the creases stay pale. */
const kissed = stack(
  fill('M-66,-4Q-30,-46 -4,-28Q26,-48 66,-6Q30,2 0,-4Q-30,2 -66,-4z', '#E8556A'),
  fill('M-60,8Q-30,12 0,6Q30,12 60,8Q34,48 0,48Q-36,48 -60,8z', '#E8556A'),
  line('M-30,-22L-26,-10M-10,-22V-10M14,-24L12,-10M34,-20L28,-10M-28,20L-22,36M-4,18V38M20,20L16,36', '#FFF6E3', 4),
);
/** Their bed from its foot; whoever is in it comes between the two parts. */
const headEnd = stack(
  cel(roundRect(-300, -340, 600, 260, 46), '#B5713F', {
    inside: line(roundRect(-270, -312, 540, 220, 34), '#9A5A30', 8),
  }),
  [-1, 1].map((side) => cel(roundRect(side * 136 - 118, -200, 236, 120, 44), '#FFFFFF')),
);
/**
 * The upper edge bulges from -104 at the sides to -120 in the middle, while the head part ends at
 * -80; the two overlap by at least 24, so no gap opens between them. It has to be stacked after
 * the sleeper to cover her. Without a pattern the options have no inside key at all.
 */
const footEnd = (colour: string, inside?: Drawing) =>
  cel('M-290,-104Q0,-136 290,-104L350,190H-350z', colour, inside ? { inside } : {});
/** She lies across all of it. */
const sprawling = (mood: Mood) =>
  stack(
    headEnd,
    at(
      bust({ ...LOOKS.xuKe, outfit: 'pyjamas', colour: C.pink, mood, look: 1, tilt: -10, armsDo: ['bar', 'bar'] }, 60),
      0,
      -70,
    ),
    footEnd('#8FB6E8', line('M-300,-40H300M-320,40H320M-340,120H340', '#7CA2D8', 10)),
  );
/** From under the table cloth, from out of the television, from behind the sofa. */
const sofaBack = stack(
  [-270, 270].map((x) => cel(roundRect(x - 14, -40, 28, 110, 6), '#8A5A3C')),
  cel(roundRect(-330, -206, 660, 176, 46), C.teal, { inside: line('M-110,-206V-30M110,-206V-30', '#2F9A8C', 8) }),
);
/**
 * The upper edge of the board is the zero line. Clock and bottle have size 92 and sit at -46, half
 * of that, so they stand on it; another size needs another offset. The things come back from the
 * day's scenes, so the orange of clock and bottle has to match the pictures clock and vitamins.
 */
const shelfOfDay = stack(cel(roundRect(-200, 0, 400, 20, 6), '#C98A4E'), [
  line('M-150,20v24M150,20v24', INK, 9),
  at(clock({ size: 92, hour: 8, colour: C.orange }), -136, -46),
  at(bottle('维', { height: 92, colour: C.orange }), -40, -46),
  prop('glasses', 84, { x: 48, y: -24 }),
  prop('dumpling', 76, { x: 142, y: -32 }),
]);
/**
 * Lays two half-transparent copies over each other, the second 34 to the right and 16 up. Opacity
 * is set on a group around the markup, so the layers inside a copy do not shine through one
 * another; where the copies overlap, they cover three quarters, 1 - 0.5 * 0.5. The spread leaves
 * the drawing passed in unchanged, and the sharp picture still uses it.
 */
const double = (thing: Drawing) =>
  stack(
    { ...thing, svg: `<g opacity="0.5">${thing.svg}</g>` },
    at({ ...thing, svg: `<g opacity="0.5">${thing.svg}</g>` }, 34, -16),
  );
/**
 * Centres are 184 apart and the discs, at 0.9 of 92, reach about 83 each way, which leaves some 18
 * between them. One drawing feeds both blurred and sharp; the first copy in blurred is not
 * shifted, so the buttons keep their place within the picture.
 */
const buttons = stack(at(lift('四半'), 0, -92, { scale: 0.9 }), at(lift('四'), 0, 92, { scale: 0.9 }));
/**
 * The names with bg match the scenes of the story: bgstart, bgrule1 to bgrule9, bgdead and bgend.
 * What a rule hides or shows needs a picture of its own and must not be painted into the
 * background: rule 5 swaps blurred for sharp. The gloom spans 1000 by 780, the area the
 * backgrounds are laid out on, and later parts of a scene cover earlier ones. The clock at hour
 * 7.98 is 0.02 * 60 = 1.2 minutes short of eight; the one on the shelf shows 8.
 */
export default pictures('f21027', {
  bgstart: scene(
    place('bedroom', { time: 'dark', things: 'none' }),
    put(sprawling('wink'), 330, 470, { scale: 0.84 }),
    put(at(bigDoor, 0, 0, { scale: 1.02 }), 722, 262, { lit: true }),
  ),
  tacked: at(rules, 0, 0, { scale: 0.7 }),
  alarm: prop('alarm-clock', 84),
  sneaks: live('chengNuo', {
    outfit: 'pyjamas',
    mood: 'scared',
    side: 'right',
    legsDo: [{ to: [74, 96] }, undefined],
    armsDo: [{ to: [-92, 216] }, { to: [74, 226] }],
    holds: [undefined, at(prop('flashlight', 76), 14, -6, { flip: true, turn: 20 })],
  }),
  beam: lightCone(250, { width: 330 }),
  duck: rubberDuck(),
  bgrule1: scene(
    place('bedroom', { time: 'dark', things: 'none' }),
    put(sprawling('sleep'), 370, 560, { scale: 0.82 }),
  ),
  crack: stack(
    fill('M-60,-300H60V300H-60z', '#FFE9A0', { opacity: 0.25 }),
    fill('M-10,-300H10V300H-10z', '#FFF6D0'),
    fill('M-10,300H10L-60,420H-260z', '#FFE9A0', { opacity: 0.35 }),
  ),
  // As much of him as the dark lets one see.
  eyes: person({
    ...LOOKS.chengNuo,
    outfit: 'pyjamas',
    colour: '#4B4390',
    skin: '#6A5EA8',
    hairColour: '#1B1640',
    mood: 'scared',
    side: 'right',
    legsDo: [{ to: [70, 90] }, undefined],
    armsDo: [{ to: [-96, 220] }, { to: [100, 236] }],
    shadow: false,
  }),
  bgrule2: scene(
    place('bathroom', { things: 'none' }),
    put(
      stack(
        cel(roundRect(-210, -230, 420, 460, 40), '#D9A34A'),
        cel(roundRect(-184, -204, 368, 408, 28), '#DFF4FF', {
          inside: stack(
            fill(ellipse(0, 210, 120, 170), '#B9D8E8', { opacity: 0.8 }),
            at(words('早', 190, { colour: '#8FC4DC' }), 0, -64),
            line('M-40,86q40,34 80,0', '#8FC4DC', 14),
          ),
        }),
      ),
      500,
      310,
    ),
  ),
  wet: live('chengNuo', { back: true, outfit: 'towel', colour: '#FFFFFF', shadow: false }),
  bgrule3: scene(place('livingRoom', { things: 'none' })),
  sofaBack,
  wife: live('xuKe', { mood: 'happy', armsDo: ['wave', undefined], shadow: false }),
  wife2: guest('何曼仪', {
    ...LOOKS.xuKe,
    mood: 'happy',
    wears: ['flower'],
    armsDo: [undefined, 'wave'],
    shadow: false,
  }),
  bgrule4: scene(place('kitchen', { things: 'furniture' })),
  tableTop: stack(
    cel('M-560,0H560V300H-560z', '#E8B884', { inside: line('M-560,60H560M-560,150H560', '#D39E68', 7) }),
    prop('bread', 130, { x: 10, y: 96 }),
    prop('glass-of-milk', 110, { x: 160, y: 84 }),
  ),
  nuoWaits: live('chengNuo', { mood: 'doubt', look: 1, shadow: false }),
  wifeWaits: live('xuKe', { mood: 'doubt', look: -1, shadow: false }),
  bgrule5: ownScene(
    '#AEB8D6',
    fill('M0,0H1000V70H0zM0,690H1000V780H0z', '#8A94B5'),
    line('M0,70H1000M0,690H1000M210,70V690M420,70V690', '#6E789C', 7),
    line('M0,500H470', '#E6EAF4', 16),
    put(cel(roundRect(-170, -290, 340, 590, 30), '#E6EAF4'), 670, 390),
    put(
      stack(cel(roundRect(-120, -38, 240, 76, 12), INK), at(words('去几楼', 44, { colour: '#FF9A3D' }), 0, 0)),
      670,
      170,
    ),
    put(stack(prop('luggage', 170), prop('hibiscus', 56, { x: 22, y: -10 })), 236, 660),
  ),
  blurred: double(buttons),
  sharp: buttons,
  nuo: live('chengNuo', { side: 'right', mood: 'doubt', armsDo: [undefined, { to: [110, 260] }] }),
  nuoSees: live('chengNuo', {
    side: 'right',
    mood: 'happy',
    wears: ['glasses'],
    armsDo: [undefined, { to: [110, 260] }],
  }),
  glasses: prop('glasses', 104),
  bgrule6: scene(
    place('office', { things: 'none' }),
    fill('M0,640H1000V780H0z', '#C98A4E'),
    line('M0,640H1000', INK, 7),
    put(person({ ...LOOKS.boss, mood: 'doubt', look: 0, shadow: false }), 530, 430, { scale: 1.05 }),
    put(cel(roundRect(-70, -40, 140, 90, 10), '#5B4A72'), 530, 614),
    put(
      cel(roundRect(-340, -215, 680, 430, 26), '#43365C', {
        inside: fill(roundRect(-314, -191, 628, 382, 14), '#CDE3FA'),
      }),
      530,
      376,
    ),
    ...[-1, 1].map((side) => put(grip(LOOKS.boss, 1.1), 530 + side * 190, 164)),
    put(mail('周末开个短会', 'alarm-clock'), 530, 252),
    put(mail('关于你的婚假', 'red-envelope'), 530, 372),
    put(mail('大家随便提', 'speech-balloon'), 530, 492),
    put(person({ ...LOOKS.chengNuo, back: true, shadow: false }), 530, 1030, { scale: 1.2 }),
  ),
  bgrule7: scene(
    place('livingRoom.hall', { time: 'evening', things: 'none', shut: ['door'] }),
    put(bigDoor, 380, 390),
    put(caller, 380, 218, { lit: true }),
    put(fill(ellipse(-46, 0, 34, 9) + ellipse(46, 0, 34, 9), INK, { opacity: 0.55 }), 380, 752),
  ),
  // She is there already, and holds up the cloth.
  under: live('xuKe', { mood: 'scared', look: -1, armsDo: [{ to: [-120, 236] }, undefined], shadow: false }),
  cloth: stack(
    cel('M-190,-150H190L214,-112H-214z', '#C98A4E'),
    cel('M-214,-116H214L226,190H150Q110,-50 10,-56Q-90,-50 -130,190H-236z', '#F58A96', {
      inside: line('M-200,-60H200M-210,0H-120M150,60H220M140,120H220', '#FFFFFF', 9),
    }),
  ),
  gloom: fill('M0,0H1000V780H0z', '#2A1F5C', { opacity: 0.5 }),
  frozen: live('chengNuo', { mood: 'shock', look: -1, pose: 'run' }),
  handle: stack(cel(roundRect(-90, -40, 180, 80, 20), '#FFFFFF'), at(words('谁呀', 44), 0, 0)),
  bgrule8: scene(place('livingRoom', { time: 'evening', things: 'none' })),
  // As the television sees them.
  tube: ownScene(pierced(roundRect(196, 108, 608, 506, 70), '#5B4A72', '#8A94B5')),
  stareKe: live('xuKe', { mood: 'shock', shadow: false }),
  stareNuo: live('chengNuo', { mood: 'shock', shadow: false }),
  seeKe: live('xuKe', { mood: 'love', look: -1, turns: 'left', shadow: false }),
  seeNuo: live('chengNuo', { mood: 'happy', look: 1, turns: 'right', shadow: false }),
  supper: stack(
    cel('M-420,0H420V240H-420z', '#E8B884'),
    [-130, 130].map((x) => prop('steaming-bowl', 110, { x, y: -6 })),
  ),
  power: stack(cel(ellipse(0, 0, 46), C.red), line('M0,-24V-2M-15,-14a22,22 0 1 0 30,0', '#FFFFFF', 8)),
  off: stack(cel(ellipse(0, 0, 46), '#8A94B5'), line('M0,-24V-2M-15,-14a22,22 0 1 0 30,0', '#FFFFFF', 8)),
  fruit: stack(
    cel('M-84,0H84Q70,54 0,54Q-70,54 -84,0z', '#7CC7E8'),
    prop('red-apple', 56, { x: -40, y: -20 }),
    prop('tangerine', 54, { x: 8, y: -24 }),
    prop('grapes', 56, { x: 52, y: -22 }),
  ),
  wine: prop('bottle-with-popping-cork', 150),
  chair: stool(),
  bgrule9: scene(
    place('bedroom', { time: 'night', things: 'none' }),
    put(footEnd('#8FB6E8'), 500, 690, { scale: 1.3 }),
    put(inHands(blank, { sleeve: '#FF9A3D' }), 500, 380),
  ),
  bgdead: scene(
    place('livingRoom.sofa', { time: 'dawn' }),
    put(person({ ...LOOKS.chengNuo, outfit: 'pyjamas', pose: 'lie', mood: 'cry', shadow: false }), 500, 500),
    put(
      cel(roundRect(-150, -70, 330, 150, 40), '#8FB6E8', {
        inside: line('M-60,-70V80M40,-70V80M130,-70V80', '#7CA2D8', 10),
      }),
      570,
      486,
    ),
    put(note(['家规', '第一条', '重来'], { width: 170, height: 180 }), 300, 236, { turn: -5 }),
  ),
  bgend: scene(
    place('bedroom', { time: 'night', things: 'none', without: ['window'] }),
    put(shelfOfDay, 500, 206, { lit: true }),
    put(headEnd, 500, 620),
  ),
  writes: live('chengNuo', {
    outfit: 'pyjamas',
    mood: 'happy',
    look: 1,
    armsDo: [{ to: [-96, 256] }, undefined],
    holds: [prop('fountain-pen', 70), undefined],
    shadow: false,
  }),
  seals: live('xuKe', {
    outfit: 'pyjamas',
    colour: C.pink,
    mood: 'love',
    look: -1,
    wears: ['lipstick'],
    tilt: -12,
    armsDo: [{ to: [-196, 250] }, { to: [-40, 196] }],
    shadow: false,
  }),
  quilt: footEnd(
    '#FFF6E3',
    stack(
      [-10, 60, 130].map((y) => line(path`M-290,${y}H290`, '#C9B4A0', 6)),
      at(words('一', 54), -244, -46),
      at(words('二', 40), -256, 32),
      at(words('三', 40), -264, 102),
    ),
  ),
  signed: at(words('她先写', 78, { colour: '#3F6FC8' }), 0, 0, { turn: -3 }),
  sealed: stack(
    at(
      stack(line(roundRect(-88, -42, 176, 84, 10), '#E0445A', 9), at(words('批准', 66, { colour: '#E0445A' }), 0, 0)),
      0,
      0,
      { turn: -9 },
    ),
    at(kissed, 158, -14, { turn: 12 }),
  ),
  rules,
  sheet: paper(at(words('家规', 50), 0, 0), 150, 180),
  blank,
  switch: stack(
    cel(roundRect(-46, -60, 92, 120, 12), '#FFFFFF'),
    cel(roundRect(-22, -34, 44, 68, 8), '#E6E4EC'),
    cel(ellipse(0, -14, 8), C.red, { line: 3 }),
  ),
  tiptoe: stack([0, 1, 2].map((i) => at(prop('footprints', 60), i * 80 - 80, i * 10 - 10, { turn: 70 }))),
  towel,
  covered: at(towel, 0, 0, { scale: 1.9 }),
  // On its peg, by the loop of its handle.
  dryer: stack(
    line('M-4,-30Q-30,-74 0,-82Q30,-74 4,-30', INK, 6),
    cel(ellipse(0, -84, 13), '#D9A34A', { line: 4 }),
    cel('M-60,-34H30Q60,-34 60,0Q60,34 30,34H-60z', C.pink),
    cel('M-8,30H30L24,92H-6z', C.pink),
    cel(roundRect(-78, -28, 22, 56, 6), '#5B4A72'),
  ),
  exit: stack(
    cel('M-88,-240H88V240H-88z', '#C98A4E', {
      inside: line(roundRect(-62, -110, 124, 130, 8) + roundRect(-62, 50, 124, 160, 8), '#A8714C', 7),
    }),
    cel(ellipse(-64, 36, 12), C.yellow),
    at(words('出', 62, { colour: '#FFF6E3' }), 0, -170),
  ),
  slippers: stack(at(slipper(86, C.pink), -38, 0), at(slipper(86, C.pink), 40, 4)),
  heels: stack(prop('high-heeled-shoe', 70, { x: -34 }), prop('high-heeled-shoe', 70, { x: 36 })),
  clock: clock({ size: 190, hour: 7.98, colour: C.orange }),
  vitamins: bottle('维生素', { height: 170, colour: C.orange }),
  pen: prop('fountain-pen', 120),
  banner: poster(
    '#6F62B8',
    'plain',
    [at(rules, 0, 0, { scale: 0.46 }), 232, 112, { turn: 7 }],
    [
      bust({ ...LOOKS.chengNuo, outfit: 'pyjamas', mood: 'scared', look: 1, armsDo: ['cheeks', undefined] }, 40),
      96,
      206,
    ],
    [rubberDuck(), 226, 168, { scale: 0.8 }],
  ),
});
