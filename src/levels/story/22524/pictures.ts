/** Before dinner: the small one inspects the large ones from the coffee table. */
import {
  aquarium,
  at,
  burst,
  bust,
  C,
  card,
  cast,
  cel,
  clipTo,
  ellipse,
  fill,
  grip,
  head,
  line,
  live,
  note,
  type PersonOptions,
  pictures,
  place,
  prop,
  put,
  rod,
  roundRect,
  scene,
  stack,
  table,
  upright,
  words,
} from '../../../../kit/index.ts';

const TAN = '#DB9A66';
const CAP = ['cap', '#5C7A3F'] as const;
const general: PersonOptions = { skin: TAN, pose: 'salute', mood: 'calm', outfit: 'officer', wears: [CAP] };

const bowl = stack(
  cel('M-46,-10H46Q40,34 0,34Q-40,34 -46,-10z', '#FFFFFF', { inside: line('M-40,6Q0,20 40,6', C.blue, 5) }),
  cel(ellipse(0, -10, 46, 13), '#FFF6E3'),
  fill(ellipse(-16, -11, 6, 4) + ellipse(0, -8, 6, 4) + ellipse(16, -11, 6, 4), '#C9B48A'),
);
const block = stack(
  cel('M-56,-12L-30,-40H62L44,-12z', '#CFF0EA'),
  cel(roundRect(-56, -12, 100, 54, 4), '#9FDDD2', { inside: line('M-56,5H44M-56,22H44', '#5FB3A6', 3.5) }),
  cel('M44,-12L62,-40V12L44,42z', '#7CC7BA'),
);
/** Carried like a rifle. */
const detector = stack(
  rod('M0,-150V96', '#8FA3C4', 11),
  cel(roundRect(-22, -146, 44, 40, 8), '#5C7A3F', { inside: fill(ellipse(0, -126, 8), C.yellow) }),
  rod(ellipse(0, 104, 50, 17), C.yellow),
);
const salutes = upright('dog', { age: 'child', outfit: 'officer', pose: 'salute', shadow: false });
/** That was the sun of the camp. */
const sauce = stack(
  cel('M-14,-96H14V-66Q40,-50 40,-22V74Q40,84 30,84H-30Q-40,84 -40,74V-22Q-40,-50 -14,-66z', '#7A3F22'),
  cel(roundRect(-18, -112, 36, 26, 5), C.red),
  cel(roundRect(-40, -18, 80, 66, 3), '#FFF6E3', { line: 4 }),
  at(words('酱油', 34), 0, 15),
);
/** Where the tan is now. */
const rag = cel('M-34,-18Q0,-30 36,-16Q44,10 30,30Q0,20 -30,34Q-44,8 -34,-18z', '#FFFFFF', {
  inside: fill(ellipse(4, 12, 26, 14), '#B9713F'),
});
const letter = (title: string, turn: number) =>
  note([title, '汤很好喝', '不用来接'], { width: 190, height: 220, turn });
const screen = (showing: string) =>
  stack(cel(roundRect(-98, -64, 196, 128, 12), '#3D2436'), fill(roundRect(-84, -50, 168, 100, 6), showing));

const recruit: PersonOptions = { ...general, mood: 'dizzy', shadow: false, wears: [] };
/** Half of the tan has come off on the cloth. */
const washed = stack(
  cast('chengGuo', recruit),
  clipTo(cast('chengGuo', { ...recruit, skin: '#FBCBA6' }), 'M0,-400H200V-120H0z'),
);

/** A layer of quilt, as fat as sausage; the fold is at the left or at the right. */
const layer = (y: number, wide: number) =>
  cel(roundRect(-wide / 2, y, wide, 82, 38), '#F0808E', {
    line: 6,
    inside: stack(
      fill(roundRect(-wide / 2, y + 56, wide, 30, 4), '#DB6478'),
      fill(
        Array.from({ length: 7 }, (_, i) => ellipse(-wide / 2 + 46 + i * 62, y + (i % 2 ? 24 : 42), 9)).join(''),
        '#FFE3C0',
      ),
      line(`M${-wide / 2 + 30},${y + 16}H${wide / 2 - 130}`, '#FFB3BC', 7),
    ),
  });
const legs = clipTo(cast('chengGuo', recruit), 'M-100,-84H100V60H-100z');
/** He is folded in with it, at attention: head and hand look out at one end, his feet at the other. */
const folded = stack(
  at(legs, 216, -112, { scale: 1.15, turn: -90 }),
  at(washed, 35, -118, { scale: 1.15, turn: -90 }),
  at(rag, -236, -196, { scale: 1.2, turn: 10 }),
  layer(-82, 300),
  layer(-160, 284),
  layer(-236, 268),
  [-74, 74].map((x) => at(grip({}, 1.25), x, -232)),
);

export default pictures('f22524', {
  bgscene1: scene(
    place('livingRoom', {
      time: 'evening',
      things: 'furniture',
      without: ['bookshelf', 'television', 'lamp', 'pendant', 'shelf'],
    }),
    put(table({ width: 310, height: 96 }), 310, 700),
  ),
  bgfolded: scene(place('livingRoom.hall', { time: 'evening' })),
  boy: live('chengGuo', { ...general, side: 'right', shadow: false }),
  mum: live('yanLi', { mood: 'scared', look: -1, armsDo: [{ to: [-96, 190] }, 'salute'] }),
  grandma: live('grandma', {
    mood: 'smug',
    pose: 'hold',
    look: -1,
    holds: [undefined, at(prop('pot-of-food', 110), -46, -10)],
  }),
  folded,
  folds: live('grandma', { mood: 'smug', armsDo: [{ to: [-84, 124] }, { to: [62, 124] }] }),
  wipes: live('yanLi', {
    mood: 'laugh',
    look: 1,
    armsDo: [{ to: [-34, 92] }, { to: [74, 236] }],
    holds: [undefined, at(sauce, 0, -30, { scale: 0.62 })],
  }),
  dog: prop('dog', 124),
  salutes,
  satchel: prop('backpack', 92),
  /** They queue, too. */
  fish: stack(
    aquarium(),
    [-34, 0, 34].map((x) => prop('tropical-fish', 34, { x, y: 8 })),
  ),
  off: screen('#35405E'),
  letters: stack(
    at(letter('妈：', -8), -170, 20),
    at(letter('爸：', 7), 170, 30),
    at(letter('姥姥：', -2), 0, -30),
    at(prop('pencil', 96), 150, 170),
  ),
  1: at(salutes, 0, 70, { scale: 0.62 }),
  2: stack([-125, -75, -25, 25, 75, 125].map((x) => prop('thong-sandal', 56, { x }))),
  3: stack(note([], { width: 62, height: 72, turn: -10 }), at(note([], { width: 62, height: 72, turn: 8 }), 22, 6)),
  4: bowl,
  5: stack(prop('sports-medal', 104), at(words('兵王', 21, { colour: '#8A4A12' }), 0, 25)),
  6: stack(screen('#BFE8F5'), at(bust({ as: 'officer', pose: 'salute', mood: 'angry' }, 60), 0, 50, { scale: 0.46 })),
  7: block,
  8: detector,
  9: prop('straight-ruler', 150, { turn: 45 }),
  10: at(head({ age: 'child', hair: 'spiky', skin: TAN, mood: 'smug' }), 0, 0, { scale: 0.56 }),
  found: stack(detector, at(prop('spoon', 80, { turn: 20 }), 0, 96), at(burst(8, 60, C.yellow), 0, 96)),
  banner: card.halves(
    ['#F7C64A', [cast('chengGuo', general), 72, 286, { scale: 1 }]],
    [
      '#8FD0C4',
      [
        upright('dog', { age: 'child', outfit: 'officer', pose: 'salute', mood: 'angry', wears: [CAP] }),
        232,
        286,
        { scale: 1 },
      ],
    ],
    16,
  ),
});
