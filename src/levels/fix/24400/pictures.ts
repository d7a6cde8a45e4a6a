/** A noodle shop deep at night, one table left: the end of a great love, told for the fourth time. */
import {
  at,
  bag,
  cel,
  clipTo,
  ellipse,
  fill,
  framed,
  guest,
  head,
  INK,
  LOOKS,
  line,
  live,
  ownScreen,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  plaque,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const photos = phone(
  stack(
    [-1, 1].flatMap((x) =>
      [-1, 0, 1].map((y) =>
        stack(
          cel(roundRect(x * 19 - 15, y * 38 - 15, 30, 30, 4), ['#FFD66B', '#FF9AB8', '#8FD0F2'][y + 1] ?? '#FFFFFF', {
            line: 2.5,
          }),
          prop('pancakes', 22, { x: x * 19, y: y * 38, line: 2 }),
        ),
      ),
    ),
  ),
  { height: 150 },
);
const back = stack(
  cel(roundRect(-38, -75, 76, 150, 12), '#43365C'),
  cel(ellipse(-18, -52, 11), '#8A8099', { line: 3 }),
);
const song = stack(
  cel(roundRect(-46, -56, 92, 112, 10), '#5A4668'),
  cel(ellipse(0, -20, 18), '#B9B0C6', { line: 4 }),
  cel(ellipse(0, 24, 26), '#B9B0C6', { line: 4 }),
);
const notes = stack(prop('musical-notes', 50, { x: -16 }), prop('broken-heart', 40, { x: 36, y: -18 }));
const table = stack(
  cel('M-400,-10Q-400,-60 0,-60Q400,-60 400,-10V170H-400z', '#C98A5A', {
    inside: line('M-400,30Q0,60 400,30', '#A8673A', 6),
  }),
  cel(ellipse(0, -16, 396, 46), '#E8B87A'),
);
const bowl = stack(
  line('M-20,-46q-10,-14 0,-28M0,-50q-10,-14 0,-28M20,-46q-10,-14 0,-28', '#FFFFFF', 6),
  prop('steaming-bowl', 110),
);
const paper = cel('M-26,-74L-16,-68L-4,-76L8,-68L20,-76L30,-70L24,0H-24z', '#E9D3A8', {
  inside: line('M-14,-46H16M-14,-30H6', '#C9A870', 4),
});
const pancake = stack(
  cel('M-34,-30Q0,-52 34,-30L24,34H-24z', '#F2C879', { inside: line('M-20,-24Q0,-36 20,-22', '#C98F3F', 5) }),
  line('M-12,-28l6,10M6,-30l-4,12M18,-24l-6,8', '#4FA85A', 5),
  cel('M-28,-4H28L22,40H-22z', '#FFF6E3'),
);

/** The only warm light in the street, until he has gone. */
const cart = (isLit: boolean) =>
  stack(
    isLit && [200, 165, 130].map((wide) => fill(ellipse(0, -110, wide, wide * 0.8), '#FFD27A', { opacity: 0.14 })),
    rod('M-78,-190V-60M78,-190V-60', '#C9C3D6', 8),
    cel(roundRect(-92, -84, 184, 66, 8), isLit ? '#E8503F' : '#6E4A62', {
      inside: line('M-92,-66H92', isLit ? '#FFD95E' : '#8A6A80', 6),
    }),
    [-54, 54].map((x) => cel(ellipse(x, -14, 20), '#3A3550', { inside: fill(ellipse(x, -14, 8), '#8A84A6') })),
    cel(roundRect(-46, -98, 92, 15, 6), '#4A4655'),
    cel('M-104,-190L-88,-226H88L104,-190z', isLit ? '#FFD95E' : '#7A6A86'),
    at(words('煎饼', 34, { colour: isLit ? '#C8362A' : '#5A4A68' }), 0, -207),
  );
/** What she has behind her back, as large as a cinema screen. */
const GLASS = 'M150,560H850V930H150z';
const street = (isLit: boolean) =>
  clipTo(
    stack(
      fill(GLASS, '#2B3268'),
      [150, 300, 430, 600, 740].map((x, i) =>
        stack(
          cel(path`M${x - 10},${600 + ((i * 37) % 60)}h150v260h-150z`, ['#3A3F7C', '#343A74'][i % 2] ?? ''),
          fill(path`M${x + 16},${690 + (i % 3) * 20}h34v40h-34zM${x + 76},${690 + (i % 3) * 20}h34v40h-34z`, '#262C5C'),
        ),
      ),
      fill('M150,830H850V940H150z', '#4A4C80'),
      isLit && fill(ellipse(290, 890, 130, 26), '#FFC878', { opacity: 0.5 }),
      [400, 470, 540, 610, 680].map((x) => fill(path`M${x},850h40l22,80h-50z`, '#C9CDEB', { opacity: 0.8 })),
      at(cart(isLit), 262, 868),
      line(
        Array.from({ length: 30 }, (_, i) => path`M${170 + ((i * 97) % 670)},${580 + ((i * 61) % 320)}l-8,28`).join(''),
        '#9FB0E8',
        4,
      ),
    ),
    GLASS,
  );
const room = (isLit: boolean) =>
  stack(
    fill('M0,0H1000V1100H0z', '#9A5A64'),
    fill('M0,1000H1000V1750H0z', '#5E3F56'),
    line('M0,1000H1000', INK, 5),
    street(isLit),
  );
const frame = stack(
  line('M150,560H850V930H150z', INK, 26),
  line('M150,560H850V930H150z', '#C98F5A', 16),
  line('M560,560V930', INK, 18),
  line('M560,560V930', '#C98F5A', 9),
  cel(roundRect(128, 922, 744, 26, 6), '#D9A066'),
);

const spatula = stack(rod('M0,10V-50', '#8A5A3C', 8), cel(roundRect(-20, -92, 40, 46, 8), '#C9C3D6'));
const egg = cel('M-15,4Q-15,-28 0,-30T15,4Q12,18 0,18T-15,4z', '#FFF6E3');
const SELLER: PersonOptions = { hair: 'crew', outfit: 'apron', colour: '#3F7AB8', wears: [['cap', '#FFFFFF']] };
/** What he tries, one comfort after the other. */
const TRIES: readonly PersonOptions[] = [
  { mood: 'happy', armsDo: [undefined, 'wave'], holds: [undefined, spatula] },
  { mood: 'laugh', pose: 'up', holds: [egg, egg] },
  { mood: 'talk', pose: 'cheer', holds: [undefined, prop('alarm-clock', 80)] },
  { mood: 'shy', armsDo: [undefined, 'wave'], holds: [undefined, at(prop('umbrella', 190), 0, -70)] },
  { mood: 'love', armsDo: ['wave', 'give'], holds: [spatula, pancake] },
  { mood: 'scared', pose: 'up', holds: [egg, at(prop('umbrella', 150), 0, -50)] },
  { mood: 'happy', pose: 'cheeks' },
];

/** She has bitten already; her friend has heard it five times. */
const atLast = stack(
  at(
    person({
      ...LOOKS.zhongLi,
      mood: 'happy',
      pose: 'eat',
      holds: [undefined, at(pancake, 0, -14, { scale: 1.2 })],
      bears: { face: line('M-34,-2v30M36,-2v30', '#6FC3F2', 9) },
    }),
    -150,
    250,
    { scale: 1.3 },
  ),
  at(person({ ...LOOKS.xuKe, pose: 'slump', mood: 'sleep', shadow: false }), 110, 210, { scale: 1.16 }),
  at(table, 0, 70),
  at(photos, 30, 40, { turn: 78, scale: 0.8 }),
  at(paper, -290, 62, { turn: 70 }),
);

export default pictures('f24400', {
  bg: ownScreen(room(true)),
  frame: framed(frame, 0, 0, 1000, 1750),
  seller: repaired('煎饼大叔', { ...SELLER, shadow: false }, { whole: TRIES }),
  zhong: repaired(
    'zhongLi',
    { mood: 'sad' },
    { head: ['cry', 'cry', 'sad', 'sad', 'doubt', 'shy', 'happy'] },
    { mirror: ['rightHand', false, prop('mirror', 60)] },
  ),
  ke: live('xuKe', { mood: 'doubt', pose: 'hold' }),
  tissue: stack(cel('M-18,-6L-28,-42L0,-28L24,-44L18,-6z', '#FFFFFF'), cel(roundRect(-44, -10, 88, 44, 6), '#7FC7E8')),
  photos,
  back,
  song,
  notes,
  table,
  bowl,
  paper,
  bag: bag({ width: 96, colour: '#FFCB3D' }),
  mirror: prop('mirror', 76),
  moved: ownScreen(
    room(false),
    frame,
    at(plaque('搬对面了', 34, { colour: '#FFF3A8' }), 262, 800),
    // The door stands open, and he drips on the threshold.
    cel('M640,520H900V1230H640z', '#C98F5A'),
    fill('M664,544H900V1230H664z', '#2B3268'),
    line('M700,580l-8,34M760,640l-8,34M820,570l-8,34M850,700l-8,34M720,760l-8,34', '#9FB0E8', 5),
    fill(ellipse(770, 1240, 130, 24), '#7FA8D8', { opacity: 0.8 }),
  ),
  uncle: guest('煎饼大叔', {
    ...SELLER,
    mood: 'laugh',
    armsDo: ['give', undefined],
    holds: [at(stack(at(pancake, 0, -50), paper), 0, 20, { scale: 1.2 }), undefined],
  }),
  drops: stack(
    [
      [-70, -300],
      [66, -330],
      [-58, -150],
      [74, -170],
      [0, -20],
    ].map(([x = 0, y = 0]) => prop('droplet', 34, { x, y })),
  ),
  atLast,
  banner: poster(
    '#5A6FB8',
    'rays',
    [head({ ...LOOKS.zhongLi, mood: 'cry' }), 108, 104, { scale: 0.92 }],
    [paper, 240, 176, { scale: 1.7, turn: 8 }],
  ),
});
