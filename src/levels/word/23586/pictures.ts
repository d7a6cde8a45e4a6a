/** A hot pot from the fourth side of its table: it steams at whatever could answer her, and two telephones lie face down. */
import {
  at,
  bust,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  guest,
  head,
  LOOKS,
  light,
  line,
  type Mood,
  onFeet,
  type PersonOptions,
  type PoseName,
  path,
  phone,
  pictures,
  place,
  plaque,
  poster,
  prop,
  put,
  rival,
  roundRect,
  scene,
  shine,
  stack,
  tableForTwo,
  vapour,
  words,
} from '../../../../kit/index.ts';

/**
 * Clothes only; mood, arms and telephone are added where he is drawn.
 */
const WAITER: PersonOptions = { outfit: 'apron', colour: '#E0453A' };
/**
 * Used for the duel and again for the witness at the end, so she wears the same shirt in both. Her
 * look is the opposite of his 1, as she sits across the table from him.
 */
const DOCTOR: PersonOptions = { look: -1, outfit: 'shirt', colour: '#9FD3C7' };

/** Red broth on one side and white on the other; origin in the middle of its rim. */
const broth = ellipse(0, 0, 156, 48);
/**
 * The handles and the divider are each drawn twice, dark and broad first, then light and narrow,
 * which leaves an outline: 6 on either side of a handle, 4 along the divider. Food is clipped to
 * the broth, so a piece near the rim is cut off there instead of sticking out. The divider comes
 * last and follows the curve of the white half, covering the seam between the two broths.
 */
const pot = stack(
  [-1, 1].map((way) => line(path`M${way * 168},8q${way * 40},4 ${way * 30},34`, '#43304A', 22)),
  [-1, 1].map((way) => line(path`M${way * 168},8q${way * 40},4 ${way * 30},34`, '#E9B878', 10)),
  cel('M-176,0C-176,70 -120,104 0,104C120,104 176,70 176,0z', '#9AA3BD'),
  cel(ellipse(0, 0, 178, 60), '#D9DFEC'),
  cel(broth, '#E8503A', { line: 4, inside: fill('M0,-50C40,-24 -40,24 0,50H170V-50z', '#FFE9BF') }),
  clipTo(
    stack(
      fill(
        [
          [-110, 6],
          [-70, -22],
          [-44, 20],
        ]
          .map(([x = 0, y = 0]) => ellipse(x, y, 15, 7))
          .join(''),
        '#FFB347',
      ),
      at(prop('hot-pepper', 44), -84, 10, { turn: 30 }),
      at(prop('cut-of-meat', 54), -36, -14),
      at(prop('leafy-green', 52), 62, -12),
      at(prop('shrimp', 50), 108, 8),
      at(prop('mushroom', 42), 36, 22),
    ),
    broth,
  ),
  line('M0,-48C40,-24 -40,24 0,48', '#43304A', 13),
  line('M0,-48C40,-24 -40,24 0,48', '#D9DFEC', 5),
);
/**
 * Food comes last and lies on top; its offsets count from the middle of the plate.
 */
const plate = (...food: Parameters<typeof stack>) =>
  stack(cel(ellipse(0, 0, 66, 24), '#FFFFFF'), cel(ellipse(0, -3, 46, 14), '#DCEBFA', { line: 3 }), ...food);
/**
 * The dark slab reaches 10 lower than the light one, and that strip is the thickness of the
 * telephone. This one drawing serves both telephones on the table and both in the last scene.
 */
const handset = stack(
  cel(roundRect(-50, -20, 100, 50, 14), '#37344D'),
  cel(roundRect(-50, -28, 100, 48, 14), '#5A5678'),
  cel(roundRect(-40, -19, 30, 24, 8), '#7A7699', { line: 4 }),
  cel(ellipse(-25, -7, 6, 5), '#D5D0EE', { line: 3 }),
);

/**
 * Puts the foot of a prop at y 0, which scene.ts lays on the sideboard. The size of 102 stays
 * below the 112 between two places, so neighbours keep apart.
 */
const P = (name: string) => onFeet(prop(name, 102));
/**
 * Whatever is added shares the origin at the prop's foot, so negative heights climb up it: the
 * word on the placard sits at -62.
 */
const over = (name: string, ...more: Drawing[]) => stack(P(name), ...more);
/** A frame with what it is said to show. */
const picture = (shows: Drawing) =>
  at(
    stack(
      cel(roundRect(-52, -42, 104, 84, 8), '#E9B878'),
      cel(roundRect(-40, -30, 80, 60, 4), '#DDF3FA', { line: 4 }),
      shows,
    ),
    0,
    -42,
  );
/** They sit on the other side of the sideboard, and it hides their table. */
const nextTable = (look: PersonOptions) => at(bust({ ...look, shadow: false }, 70), 0, -24, { scale: 0.66 });
/** Who could tell her, question by question: the first of each cannot. The steam stands before the one of this number. */
const SOURCES: readonly (readonly [steam: number, ...who: Drawing[]])[] = [
  [0, P('mantelpiece-clock'), P('watch'), P('alarm-clock')],
  [2, over('scroll', onFeet(prop('coat', 104))), P('open-book'), P('loudspeaker')],
  [0, P('window'), P('newspaper'), P('radio')],
  [
    -1,
    stack(nextTable({ hair: 'short', as: 'cook', mood: 'sleep' }), prop('zzz', 56, { x: 56, y: -150 })),
    over('placard', at(words('茼蒿', 24), 0, -62)),
    P('basket'),
  ],
  [2, P('muted-speaker'), P('musical-score'), P('microphone')],
  [0, P('pot-of-food'), P('books'), picture(at(prop('octopus', 46), 0, 0))],
  [
    2,
    // The plate shows its back.
    over(
      'door',
      line('M-20,-62L0,-76L20,-62', '#43304A', 4),
      cel(roundRect(-33, -64, 66, 40, 5), '#FFF3DC', { line: 4 }),
    ),
    P('receipt'),
    P('bellhop-bell'),
  ],
  [
    2,
    // Nobody turns these leaves any more.
    over(
      'spiral-calendar',
      cel(
        'M-2,-44Q4,-58 24,-54Q46,-58 48,-38Q48,-26 40,-24V-4Q34,6 28,-4V-20Q18,-14 14,-20V-12Q8,-4 4,-12V-26Q-6,-32 -2,-44z',
        '#E8503A',
        { line: 3, inside: fill(ellipse(16, -40, 7, 4) + ellipse(34, -36, 5, 3), '#FFB347') },
      ),
    ),
    picture(stack(at(head(LOOKS.duanAn), -20, 4, { scale: 0.24 }), at(head(LOOKS.doctor), 20, 4, { scale: 0.24 }))),
    P('birthday-cake'),
  ],
  [-1, nextTable({ sex: 'f', hair: 'bun', as: 'nurse', mood: 'happy' }), P('loudspeaker')],
];
/** From the pot to that place of the sideboard, and over what stands there. */
const plume = (x: number) =>
  stack(
    [
      [x * 0.3, 74, 30, 22],
      [x * 0.6, 40, 44, 30],
      [x - 34, -14, 42, 38],
      [x + 34, -18, 42, 40],
      [x, -50, 58, 50],
      [x - 24, -92, 36, 30],
      [x + 26, -100, 30, 26],
    ].map(([cx = 0, cy = 0, rx = 0, ry = 0]) => fill(ellipse(cx, cy, rx, ry), '#FFFFFF', { opacity: 0.62 })),
    at(vapour(70, 3, 30), x, -60),
  );
/** The pot has steamed up the large window as well. */
const fogged = stack(
  fill(roundRect(258, 82, 486, 266, 8), '#F6EEF2', { opacity: 0.97 }),
  // Somebody's finger has been longing for it.
  line(roundRect(306, 176, 92, 154, 18), '#C8A7B4', 9),
  line('M340,194H364M334,236v10M370,236v10M330,268Q352,292 374,268M318,336v8M386,334v12', '#C8A7B4', 8),
);
/** Behind their table. */
const sideboard = stack(
  cel('M150,486H850V640H150z', '#A9673F', { inside: line('M325,500V640M500,500V640M675,500V640', '#8A4F2E', 7) }),
  [238, 412, 588, 762].map((x) => cel(ellipse(x, 530, 9), '#FFD27A', { line: 4 })),
  cel(roundRect(134, 450, 732, 40, 8), '#F0C48A', { inside: fill('M134,478H866V492H134z', '#C98A5A') }),
);
/**
 * The glow is drawn first and stays behind the shade. The origin is the lower end of the cord, not
 * the bulb.
 */
const lamp = stack(
  at(shine(150, '#FFE08A', 0.7), 0, 40),
  line('M0,-160V0', '#43304A', 7),
  cel('M-58,44Q-50,-6 0,-8Q50,-6 58,44z', '#E0453A'),
  cel(ellipse(0, 46, 18, 12), '#FFF0B0', { line: 4 }),
);
/** They stand on the sideboard, in another order each time. */
const onBoard = ([steam, ...who]: (typeof SOURCES)[number], round: number) => {
  // Places are -112, 0 and 112, and each round shifts everybody by one. In round 1, counted from
  // 0, the three stand at 0, 112 and -112; steam 2 of that row looks up the third one's place and
  // so goes to -112. Steam is therefore an index into who and not a position, and -1 means none.
  // The last row has only two entries: in round 8 they get 112 and -112, and the free middle is
  // where the landline appears. A fourth entry would land on top of the first.
  const places = who.map((_, i) => ((i + round) % 3) * 112 - 112);
  return stack(
    who.map((one, i) => at(one, places[i] ?? 0, 0)),
    steam < 0 ? stack() : plume(places[steam] ?? 0),
  );
};

/** Her hand walks along the table's edge, a little nearer each time. */
const walks = (step: number, mood: Mood, other: PoseName): PersonOptions => ({
  mood,
  armsDo: [other, { to: [80 - step * 9, 204] }],
});
/**
 * Drawn in the coordinates of the whole scene, so it has to be placed at 0, 0. It starts at 582
 * and hides the foot of the sideboard, which goes down to 640. The light edge is drawn after the
 * front and overlaps it by 10, so nothing shows through between them.
 */
const table = stack(
  cel('M-40,590H1040V800H-40z', '#C96A45', {
    inside: line('M0,640H1000M0,700H1000M0,764H1000', '#B35A38', 6),
  }),
  cel('M-40,582H1040V600H-40z', light('#C96A45', 0.25)),
);

/** Both sleep under one napkin. */
const asleepPhones = stack(
  [-58, 58].map((x) =>
    stack(
      cel(roundRect(x - 46, -150, 92, 150, 16), '#4A4763'),
      cel(roundRect(x - 32, -138, 34, 34, 10), '#6A6685', { line: 4 }),
      cel(ellipse(x - 15, -121, 8), '#C9C4E6', { line: 3 }),
    ),
  ),
  cel('M-136,-88Q0,-112 136,-88L150,30Q0,52 -150,30z', '#FFFDF4', {
    inside: line(
      'M-100,-120L-112,50M-50,-120L-56,50M0,-120V50M50,-120L56,50M100,-120L112,50M-160,-50H160M-160,-10H160',
      '#F58F8F',
      9,
    ),
  }),
  cel('M-136,-88Q0,-112 136,-88L138,-62Q0,-86 -138,-62z', '#FFFFFF', { line: 4 }),
  at(words('Z', 44, { colour: '#FFFFFF' }), 120, -150, { turn: 12 }),
  at(words('z', 34, { colour: '#FFFFFF' }), 152, -186, { turn: 18 }),
);
/** It hangs round the neck of whoever looked first. */
const bill = stack(
  line('M-34,0Q-44,-40 -30,-62M34,0Q44,-40 30,-62', '#43304A', 6),
  cel('M-50,-10H50L62,236Q46,222 30,236T-2,236T-34,236T-62,236z', '#FFFDF4'),
  at(words('账单', 34), 0, 24),
  line('M-32,60H34M-34,84H20M-36,108H36M-38,132H24M-40,156H40', '#B7AFC9', 6),
  at(words('¥388', 34, { colour: '#E0453A' }), 0, 196),
);
/**
 * The screen of the waiter's telephone, drawn round its own middle. The sum is the one on the bill
 * and has to change together with it.
 */
const paid = stack(
  fill(path`M-90,-160H90V160H-90z`, '#2FA85C'),
  at(words('已付', 66, { colour: '#FFFFFF' }), 0, -50),
  at(words('¥388', 52, { colour: '#FFFFFF' }), 0, 10),
);
/**
 * Stacked from the bottom up, 15 to a plate, so each covers part of the one below. The sideways
 * shift repeats -5, 0, 5 and keeps the pile uneven without letting it lean: nine plates end at
 * -120, six at -75. A count of 0 gives an empty drawing.
 */
const plates = (count: number) =>
  stack(
    Array.from({ length: count }, (_, i) =>
      cel(ellipse((i % 3) * 5 - 5, -i * 15, 66, 20), i % 2 ? '#DCEBFA' : '#FFFFFF'),
    ),
  );

/**
 * The digits of looks in index.ts pick from whole: his three poses are used again and again, while
 * she has one for each of the nine rounds. Her hand moves 9 closer every time, from 80 beside her
 * to 8; seen from her place at 738 that is from 818 to 746, next to her telephone at 742. The
 * position of a row in SOURCES is both its steam number and the round that decides its order, so
 * moving a row also moves the things in it.
 */
export default pictures('f23586', {
  bg: scene(
    place('restaurant.window', { time: 'evening', weather: 'snow', things: 'none' }),
    put(fogged, 0, 0),
    put(sideboard, 0, 0),
  ),
  nan: rival(
    'duanAn',
    { look: 1 },
    {
      whole: [
        { mood: 'smug', pose: 'crossed' },
        { mood: 'wink', pose: 'think' },
        { mood: 'calm', armsDo: ['hips', 'point'] },
      ],
    },
  ),
  nv: rival('doctor', DOCTOR, {
    whole: [
      walks(0, 'doubt', 'think'),
      walks(1, 'calm', 'hold'),
      walks(2, 'doubt', 'cheeks'),
      walks(3, 'scared', 'hold'),
      walks(4, 'doubt', 'think'),
      walks(5, 'scared', 'cheeks'),
      walks(6, 'sad', 'think'),
      walks(7, 'scared', 'hold'),
      walks(8, 'cry', 'eyes'),
    ],
  }),
  ...Object.fromEntries(SOURCES.map((things, i) => [`steam${i + 1}`, onBoard(things, i)])),
  landline: P('telephone'),
  table,
  pot,
  meat: plate(at(prop('cut-of-meat', 66), -16, -16), at(prop('cut-of-meat', 60), 20, -14)),
  greens: plate(at(prop('leafy-green', 76), 0, -20)),
  shouji: handset,
  bet: plaque('谁先看，谁买单', 32, { colour: '#FFF3C4' }),
  closing: scene(
    place('restaurant.window', { size: 'full', time: 'evening', weather: 'snow', things: 'none' }),
    put(lamp, 236, 470),
    put(lamp, 764, 470),
    put(tableForTwo({ upturned: true }), 250, 1010),
    put(tableForTwo({ upturned: true }), 750, 1010),
  ),
  waiter: guest('服务员', {
    ...WAITER,
    mood: 'shock',
    armsDo: ['hips', { to: [112, 258] }],
    // Who looks first pays, and he has.
    holds: [undefined, at(phone(paid, { height: 150 }), 0, -64)],
  }),
  accuser: rival('段安', {
    ...LOOKS.duanAn,
    look: 1,
    mood: 'laugh',
    armsDo: ['hips', 'point'],
  }),
  witness: rival('梅诗', {
    ...LOOKS.doctor,
    ...DOCTOR,
    mood: 'laugh',
    armsDo: ['point', 'cheeks'],
  }),
  longTable: stack(
    cel('M-20,1090H1020V1500H-20z', '#C96A45', { inside: line('M0,1170H1000M0,1260H1000', '#B35A38', 7) }),
    cel('M-20,1080H1020V1102H-20z', light('#C96A45', 0.25)),
  ),
  bill,
  plates: plates(9),
  fewPlates: plates(6),
  head1: head(LOOKS.duanAn),
  head2: head(LOOKS.doctor),
  banner: poster('#E8704A', 'dots', [asleepPhones, 151, 146, { scale: 0.78 }]),
});
