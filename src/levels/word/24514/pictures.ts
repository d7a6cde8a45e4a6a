/** The teachers' room on a Monday, seen from inside the school bag: three faces in the gap, and the homework is still asleep. */
import {
  at,
  cel,
  chair,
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
  rival,
  roundRect,
  stack,
  window,
  words,
} from '../../../../kit/index.ts';

/**
 * The flap's cloth; its seams are separate lines, one lighter and one darker than this.
 */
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
    // Twenty-five teeth, 42 apart and centred: i = 0 gives -504, i = 12 gives 0 and i = 24 gives
    // 504, just within the cloth's 520 to either side.
    const x = i * 42 - 504;
    // Follows the cloth's curved edge, which is 23 higher in the middle than at its ends, and sits
    // 2 lower than that edge. At x = 0 this gives -21, at x = 504 about 0.6. If the curve of the
    // cloth changes, both numbers must change with it, or the teeth leave the edge.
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
/**
 * The face is two closed eyes at y -40 and a small mouth at -24. Both have to stay above the
 * handkerchief that sleepers lays over the lower part, whose edge rises to about -13 at its
 * highest.
 */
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
/**
 * Drawn around its own middle, because the mother wears it twice on her face, the second time at
 * 0.8 of its size.
 */
const inkStain = fill(ellipse(0, 0, 13, 11) + ellipse(-12, 10, 6) + ellipse(13, -9, 5), '#3F55C9');
/** Three mistakes on one page. */
const failed = stack(
  cel(roundRect(-120, -88, 240, 176, 10), '#FFFFFF', {
    inside: line('M-100,-52H100M-100,-18H100M-100,16H100M-100,50H100', '#B9CCE8', 4),
  }),
  [-74, 0, 74].map((x) => line(path`M${x - 28},-34l56,68M${x + 28},-34l-56,68`, '#E0342A', 13)),
);
/**
 * The counterpart of failed: one exercise book with the top mark, in the green of the left
 * sleeping book. The son holds it up while his mother shows the page with three crosses.
 */
const top = stack(
  cel(roundRect(-54, -64, 108, 128, 8), '#7FC95A', { inside: line('M-40,-64V64', '#FFFFFF', 5) }),
  at(words('优', 76, { colour: '#E0342A' }), 8, 0),
);
/**
 * Returns a list of layers and not a finished drawing, so that both the room and the last screen
 * can spread it and add layers of their own. The glow has the window's centre and comes after it,
 * so it shines over the frame. The wall is 1750 high for the sake of the tall last screen; the
 * window moves from y 240 in the room to 560 there.
 */
const school = (x: number, y: number) => [
  fill('M0,0H1000V1750H0z', '#D3EBD6'),
  put(window({ width: 300, height: 200 }), x, y),
  put(glow(260, '#FFF6D0'), x, y),
];

/**
 * In index.ts the digits of looks pick entries from the lists given to rival, one digit for each
 * of eight steps. The boy's '01230143' gives him sad, entry 4, at step 7 and happy, entry 3, at
 * step 8; a shorter or reordered list changes what those digits mean. On the last screen mother
 * and son go without shadows of their own, and the dark ellipse on the floor, from x 110 to 770,
 * lies under both seats. The banner can turn the flap by 180 degrees for the lower edge because
 * its outline is the same left and right.
 */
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
  marks: ownScreen(
    ...school(500, 560),
    cel('M-20,1130H1020V1770H-20z', '#C98A4E', { inside: line('M-20,1230H1020M-20,1340H1020', '#B5783E', 7) }),
    fill(ellipse(440, 1280, 330, 60), '#8A5A3C', { opacity: 0.35 }),
  ),
  /** The smallest chair of the school. */
  seat: at(chair(), 0, 0, { scale: 1.5 }),
  stool: stack(cel('M-70,-96H70L84,0H-84z', '#F2A13C', { inside: line('M-84,-50H84', '#C97B22', 7) })),
  mum: live('yanLi', {
    pose: 'sit',
    mood: 'cry',
    shows: at(failed, 0, 0, { scale: 0.7 }),
    shadow: false,
    bears: { face: stack(at(inkStain, -46, 30), at(inkStain, 44, -52, { scale: 0.8 })) },
  }),
  son: live('chengGuo', {
    mood: 'calm',
    look: -1,
    armsDo: [{ to: [-146, 252] }, { to: [50, 122] }],
    holds: [undefined, at(top, -12, -14, { turn: 6, scale: 0.84 })],
    shadow: false,
  }),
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
