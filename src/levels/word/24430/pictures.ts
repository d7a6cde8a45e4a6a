/** A small car on the first day of the holidays, from its dashboard: he behind the wheel, over each shoulder somebody who does not say it directly. */
import {
  at,
  C,
  cel,
  type Drawing,
  durian,
  ellipse,
  fill,
  head,
  INK,
  LOOKS,
  line,
  live,
  type Mood,
  ownScene,
  ownScreen,
  path,
  pictures,
  pillow,
  polygon,
  poster,
  prop,
  rival,
  rod,
  roundRect,
  stack,
  stillCat,
  sunflowerSeeds,
  words,
} from '../../../../kit/index.ts';

/** From the first kilometre to the last. */
const THAW: readonly Mood[] = ['doubt', 'angry', 'smug', 'happy', 'laugh'];
const SEAT = '#D98F58';

/** Whoever has taken the blame wears one: 背锅. */
const blamed = (size = 1): Drawing =>
  at(
    stack(
      rod('M48,0L78,5', '#3F4468', 9),
      rod('M78,5L108,10', '#C98A4E', 13),
      cel('M-64,4Q-56,-54 0,-54Q56,-54 64,4z', '#5A5F86', { inside: line('M-38,-14Q-32,-36 -6,-38', '#AEB4D6', 7) }),
      cel(roundRect(-70, -4, 140, 13, 6), '#3F4468'),
    ),
    0,
    0,
    { scale: size },
  );
const road = (x: number, y: number, width: number, height: number) =>
  stack(
    fill(path`M${x},${y}h${width}v${height}h${-width}z`, '#AEE6FA'),
    fill(path`M${x},${y + height * 0.5}h${width}v${height}h${-width}z`, '#9CCB7A'),
    fill(
      polygon(
        [x + width * 0.4, y + height * 0.5],
        [x + width * 0.6, y + height * 0.5],
        [x + width * 0.9, y + height],
        [x + width * 0.1, y + height],
      ),
      '#9794B0',
    ),
  );
/** The inside of the car, seen from the front, with the land behind it. */
const cabin = stack(
  fill('M-100,0H1100V900H-100z', '#F4EADB'),
  cel('M262,120H738Q760,120 766,146L800,330H200L234,146Q240,120 262,120z', '#FFFFFF', {
    inside: stack(
      road(190, 110, 620, 230),
      [430, 545].map((x, i) => prop(i ? 'oncoming-taxi' : 'oncoming-automobile', 96, { x, y: 288 })),
    ),
  }),
  line('M262,120H738Q760,120 766,146L800,330H200L234,146Q240,120 262,120z', '#4A4F78', 13),
  [-1, 1].map((side) =>
    cel(path`M${500 + side * 520},190L${500 + side * 318},216V470L${500 + side * 520},500z`, '#AEE6FA', {
      line: 5,
      shift: [0, 0],
    }),
  ),
  cel('M110,372Q500,330 890,372V900H110z', SEAT, {
    inside: line('M360,370V900M640,370V900M120,520Q500,480 880,520', '#BF7843', 7),
  }),
  [250, 750].map((x) => cel(roundRect(x - 74, 318, 148, 84, 28), '#E6A873')),
);
const dash = stack(
  cel(path`M-560,-34Q0,-88 560,-34V190H-560z`, '#5A5F86', { inside: line('M-560,-2Q0,-58 560,-2', '#7A80A8', 8) }),
  rod('M-132,64A132,132 0 0 1 132,64', '#9AA0C6', 26, { line: 7 }),
);
const screen = (thing: Drawing) =>
  stack(
    cel(roundRect(-52, -84, 104, 78, 12), '#2F3358'),
    cel(roundRect(-43, -75, 86, 60, 7), '#CFEFD9', { line: 3.5 }),
    at(thing, 0, -46),
    rod('M0,-6V8', '#2F3358', 10),
  );
const lorry = (load: Drawing) =>
  stack(
    load,
    cel(roundRect(-62, 0, 124, 36, 5), C.red),
    [-36, 36].map((x) => cel(ellipse(x, 40, 16), '#3F4468')),
  );
/** On his back, with its handle over his shoulder. */
const wok = stack(
  rod('M150,-150L214,-222', '#3F4468', 24),
  rod('M214,-222L300,-318', '#C98A4E', 36),
  fill(ellipse(288, -305, 8), INK),
  cel(ellipse(0, 0, 232, 226), '#3F4468'),
  cel(ellipse(0, 0, 206, 200), '#5A5F86', {
    line: 5,
    inside: line('M-160,-60Q-130,-140 -50,-166', '#AEB4D6', 14),
  }),
);
const seeds = stack(
  cel('M-62,-70Q0,-90 62,-70L70,70H-70z', C.red),
  cel('M-62,-70L-50,-92H50L62,-70z', '#FFD95E'),
  at(words('瓜子', 48, { colour: '#FFF3B0' }), 0, 4),
);

export default pictures('f24430', {
  bg: ownScene(cabin),
  ma: rival('yanLi', { pose: 'crossed', look: 1, shadow: false }, { head: THAW }),
  nv: rival('xuKe', { pose: 'crossed', look: -1, shadow: false }, { head: THAW }),
  nan: rival(
    'chengNuo',
    { shadow: false, armsDo: [{ to: [-84, 150] }, { to: [84, 150] }] },
    { head: ['scared', 'dizzy', 'shock', 'happy'] },
  ),
  dash,
  cook: stack(
    blamed(1.15),
    rod('M-84,-20Q0,-2 84,-20', '#3F4468', 9),
    cel(roundRect(-13, -20, 26, 22, 5), '#AEB9D6', { line: 4 }),
  ),
  hat: blamed(0.72),
  leftHat: at(blamed(0.72), 0, 0, { flip: true }),
  // Who might be to blame, question by question.
  guilt1: screen(prop('snail', 56)),
  guilt2: lorry(stack([-30, 4, 34].map((x, i) => at(durian(50), x, -16 - (i % 2) * 14)))),
  other2: lorry(stack([0, 1, 2].map((i) => at(pillow(100), 0, -12 - i * 18)))),
  guilt3: prop('watermelon', 100),
  guilt4: at(stillCat('curl'), 0, 0, { scale: 0.8 }),
  guilt5: stack(prop('bird', 84), prop('tangerine', 40, { x: -46, y: 2, line: 3 })),
  guilt6: stack(prop('radio', 92, { y: -40 }), prop('musical-notes', 44, { x: 40, y: -100 })),
  guilt7: stack(
    at(prop('baby-bottle', 84, { turn: 100 }), 0, -28),
    prop('droplet', 30, { x: -50, y: -10 }),
    prop('droplet', 24, { x: -66, y: 8 }),
  ),
  guilt8: stack(
    rod('M0,0V-22', '#AEB9D6', 8),
    at(head({ age: 'child', hair: 'tuft', mood: 'laugh' }), 0, -62, { scale: 0.56 }),
  ),
  orange: prop('tangerine', 80),
  // Three kilometres later.
  onward: ownScreen(
    at(cabin, -250, 330, { scale: 1.5 }),
    cel(roundRect(556, 560, 84, 48, 6), '#3FA65A', { line: 4 }),
    at(words('出口', 28, { colour: '#FFFFFF' }), 598, 584),
    rod('M598,608V660', '#AEB9D6', 6),
  ),
  backrest: stack(cel(roundRect(-230, -450, 460, 500, 90), '#4F7FA8'), line('M-150,-400V0M150,-400V0', '#3F6A90', 8)),
  bigDash: at(dash, 0, 0, { scale: 1.4 }),
  wok,
  straps: stack(
    [-1, 1].map((side) => rod(path`M${side * 48},-348Q${side * 66},-310 ${side * 60},-230`, '#8A5230', 15)),
  ),
  seeds: stack(seeds, at(sunflowerSeeds(), 0, -92)),
  left: live('xuKe', { mood: 'laugh', look: 1, tilt: 13, shadow: false, armsDo: ['hold', { to: [84, 196] }] }),
  right: live('yanLi', { mood: 'happy', look: -1, tilt: -13, shadow: false, armsDo: [{ to: [-84, 196] }, 'hold'] }),
  driver: live('chengNuo', { mood: 'scared', shadow: false, armsDo: [{ to: [-92, 150] }, { to: [92, 150] }] }),
  banner: poster(
    '#F2A65A',
    'stripes',
    [head({ ...LOOKS.xuKe, mood: 'doubt', look: -1 }), 52, 92, { scale: 0.84, turn: -8 }],
    [head({ ...LOOKS.yanLi, mood: 'doubt', look: 1 }), 250, 92, { scale: 0.84, turn: 8 }],
    [wok, 151, 136, { scale: 0.44 }],
    [head({ ...LOOKS.chengNuo, mood: 'scared' }), 151, 136, { scale: 0.96 }],
  ),
});
