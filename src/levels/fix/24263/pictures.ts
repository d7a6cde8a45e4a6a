/** The first train of a new line: four passengers who have moved in for the journey, and their families at the window. */
import {
  anchors,
  at,
  C,
  cel,
  centred,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  halfHidden,
  head,
  headwear,
  INK,
  line,
  longBench,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  plaque,
  poster,
  prop,
  quilt,
  repaired,
  rod,
  roundRect,
  shopHouse,
  signpost,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * The colour of the new line: the seat, the route map, the stripe on the train and the banner all
 * take it from here.
 */
const TEAL = '#35BDB2';
/**
 * Each passenger is drawn several times, so the lasting part of the look is kept in a constant and
 * spread first. Mood, pose and whatever is worn or held come after it and win. The girl, for one,
 * sits barefoot as p1, winks in the mirror and laughs under her bedding in out1.
 */
const GIRL: PersonOptions = { sex: 'f', hair: 'twin', outfit: 'skirt', colour: '#FF86AE', legs: '#4F7FC4' };
const LAD: PersonOptions = { hair: 'fringe', outfit: 'tee', colour: '#3D3550', legs: '#6C7FB8' };
const UNCLE: PersonOptions = { hair: 'crew', hairColour: 'grey', outfit: 'tang', colour: '#5CB86A', weight: 0.3 };
const LADY: PersonOptions = { sex: 'f', hair: 'bob', hairColour: 'chestnut', outfit: 'dress', colour: '#B79AE8' };
/**
 * The relatives wear the same at the window and later in the street, so mum and wave1 both start
 * from this, as dad and wave2 do from the next one.
 */
const MUM: PersonOptions = { sex: 'f', age: 'old', hair: 'bun', outfit: 'granny', colour: '#D98A6A' };
const DAD: PersonOptions = { age: 'old', hair: 'receding', outfit: 'vest', colour: '#7FA8D8' };
const WIFE: PersonOptions = { sex: 'f', hair: 'curly', outfit: 'flowered', colour: '#F2B84F' };

/**
 * One corner lies close to the origin and the cloth spreads to the right of it, so a hand placed
 * there holds it by that corner.
 */
const hanky = cel('M-4,-4Q24,-30 50,-16Q42,4 54,26Q24,20 2,34Q-8,12 -4,-4z', '#FFFFFF', {
  line: 4,
  inside: line('M12,-8Q22,4 18,22', '#CFC6E0', 4),
});
/**
 * The pole runs from 30 to 84 below the centre, at x -4. Those who hold it shift the sign by 4 and
 * -78, which brings the foot of the pole to x 0 and y 6, right in the hand.
 */
const sign = stack(line('M-4,30V84', '#8A5230', 10), plaque('保重', 42, { width: 112, height: 76, ink: '#E2503F' }));
/**
 * The roll rests on y 0 and is 64 high whatever its width; the straps move with the width. The
 * round end is centred 6 units inside the right edge and is 19 wide each way, so it sticks out by
 * 13: a roll of 150 reaches from -75 to 88.
 */
const roll = (colour: string, width = 150) =>
  stack(
    cel(roundRect(-width / 2, -64, width, 64, 30), colour, {
      inside: line(`M${-width * 0.22},-64v64M${width * 0.2},-64v64`, '#7A4632', 8),
    }),
    cel(ellipse(width / 2 - 6, -32, 19, 30), '#FFF3DC'),
    line(ellipse(width / 2 - 6, -32, 9, 15), '#C9A27A', 4),
  );
/**
 * The order matters: the eggs come first, then the basket covers their lower parts, then the
 * handle goes over both. Every second egg sits 8 units higher, at -46 instead of -38, so they do
 * not stand in a straight row.
 */
const eggs = stack(
  [-34, -8, 20, 40].map((x, i) => cel(ellipse(x, -38 - (i % 2) * 8, 17, 21), '#FFE3C4', { line: 4 })),
  cel('M-64,-34H64L50,0H-50z', '#D9A066', {
    inside: line('M-58,-20H58M-30,-34L-24,0M0,-34V0M30,-34L24,0', '#A8703C', 4),
  }),
  line('M-58,-36Q0,-116 58,-36', '#A8703C', 8),
);
/**
 * The same drawing lies beside its first owner and, moved down by 14, covers the chest of the one
 * who gets it.
 */
const coat = cel('M-54,-30Q0,-50 54,-30L74,40Q40,54 30,30H-30Q-40,54 -74,40z', '#F2A24F', {
  inside: stack(line('M0,-42V28', '#B8742E', 5), fill(ellipse(8, -18, 4) + ellipse(8, 2, 4), '#FFF3DC')),
});
/**
 * Both shapes end at -10, so the foot stays put when one takes the place of the other. Pulled up,
 * the top goes from -46 to -66 and the wrinkled sides become straight.
 */
const sock = (down: boolean) =>
  cel(
    down ? 'M-17,-46Q-25,-34 -18,-26Q-24,-18 -16,-10H16Q24,-18 18,-26Q25,-34 17,-46z' : 'M-15,-66H15V-10H-15z',
    '#FFFFFF',
    {
      line: 4,
      inside: line(down ? 'M-18,-36h36M-18,-22h36' : 'M-15,-56h30M-15,-44h30', C.red, 5),
    },
  );

/** His cloth shoes are boats on her, her red ones hardly go over his toes. */
const shoes = (wide: number, high: number, colour: string, more: string) => {
  // One shoe is drawn around x 0 and then used for both feet. The curve bulges a little past the
  // given width, because its control points lie 4 units further out.
  const one = stack(
    cel(`M${-wide},0Q${-wide - 4},${-high} 0,${-high}Q${wide + 4},${-high} ${wide},0Q0,10 ${-wide},0z`, colour, {
      line: 4.5,
      inside: line(`M${-wide},-6Q0,4 ${wide},-6`, more, 6),
    }),
  );
  // The centres stay at 37 to either side for every size. Shoes of half width 33 leave 8 units
  // between the soles, those of 19 leave 36.
  return stack(at(one, -37, 0), at(one, 37, 0));
};
/**
 * Placed in two ways: almost unmoved on the mouth of p1, but 26 lower in the mirror, where the
 * offset counts from the middle of the head.
 */
const grimace = cel('M-20,-2Q0,12 20,-2Q19,28 0,40Q-19,28 -20,-2z', '#F2777F', {
  line: 4,
  inside: line('M0,8V32', '#C8505E', 4),
});
/**
 * The paper is drawn last and starts at -6, so it hides the lower part of the pancake and leaves
 * the filling visible above.
 */
const pancake = stack(
  cel('M-34,-34Q0,-54 34,-34L22,30H-22z', '#F2C078', { inside: line('M-16,-28L-6,20M12,-30L6,20', '#5C8F4E', 6) }),
  cel('M-30,-6H30L22,34H-22z', '#FFFFFF', { line: 4 }),
);
/**
 * The inside of the open jacket, with two eggs above and one below, and the turned-back cloth on
 * the right. It lies on the chest of p3 until that is mended, and then nothing replaces it.
 */
const flap = stack(
  cel('M-30,-34H30L36,46H-36z', '#FFF3DC', { line: 4 }),
  [-15, 13].map((x) => cel(ellipse(x, -8, 13, 16), '#F2C8A0', { line: 3.5 })),
  [-2].map((x) => cel(ellipse(x, 22, 13, 16), '#F2C8A0', { line: 3.5 })),
  cel('M24,-36L58,-20L62,46L34,50z', '#7FD08A', { line: 4 }),
);

/**
 * The text keeps size 36 and is not fitted to the panel. Four full-width characters take about 144
 * of the 224 units, so a much longer text would run over the edge.
 */
const screen = (text: string, colour: string) =>
  stack(
    line('M-60,-40V-72M60,-40V-72', '#8A92B0', 8),
    cel(roundRect(-112, -42, 224, 84, 12), '#2F2A44'),
    at(words(text, 36, { colour }), 0, 1),
  );
/**
 * Drawn downwards from the origin, so it is placed by the point it hangs from.
 */
const strap = stack(line('M0,0V46', '#D9A93C', 9), rod('M0,46L-22,88H22z', '#FFFFFF', 8, { line: 4 }));
/** What keeps new things new, so many units wide. */
const film = (width: number) => {
  // One outline serves the tinted fill and the edge, so the two cannot drift apart. Only the width
  // changes and the height stays: 78 gives the piece that is carried, 170 the one spread over the
  // seat. The lower corners stick out by 6 and 5 units, which makes it look loose.
  const sheet = `M${-width / 2},-34Q0,-44 ${width / 2},-34L${width / 2 + 6},34L${width / 4},28L0,38L${-width / 4},28L${-width / 2 - 5},36z`;
  return stack(
    fill(sheet, '#BFEFFF', { opacity: 0.62 }),
    line(sheet, '#5FB4D8', 4),
    line(`M${-width / 3},-22L${-width / 3 - 6},16M${width / 3},-20L${width / 5},-2`, '#FFFFFF', 6),
  );
};
/** The camera of the train shows them to themselves. */
const mirror = stack(
  line('M-60,-50V-76M60,-50V-76', '#8A92B0', 8),
  cel(roundRect(-116, -56, 232, 112, 12), '#2F2A44'),
  clipTo(
    stack(
      fill(roundRect(-104, -44, 208, 88, 6), '#8FD8E8'),
      at(stack(head({ ...GIRL, mood: 'wink' }), at(grimace, 0, 26)), -52, 0, { scale: 0.56 }),
      at(head({ ...LADY, face: { eyes: 'shut', mouth: 'wail' } }), 54, 0, { scale: 0.56 }),
    ),
    roundRect(-104, -44, 208, 88, 6),
  ),
);
/**
 * Reaches down to 870 although the window ends at 816; the carriage wall is drawn over the rest,
 * so no gap can show at the sill. The haze of the pane is cut to the same 552 to 816 and has to
 * follow if the window is moved.
 */
const platform = stack(
  fill('M90,560H910V870H90z', gradient(['#FFE9C9', '#FFD9A8'], { end: 1 })),
  line('M90,640H910M90,720H910M170,560V860M290,560V860M410,560V860M530,560V860M650,560V860M770,560V860', '#F2C48C', 5),
);
/** Its long window shows the platform; the passengers sit below it. */
const carriage = ownScreen(
  '#E4EAF5',
  platform,
  fill('M0,0H1000V552H0z', '#F5F8FF'),
  cel('M0,816H1000V1190H0z', '#D3DCEE', { inside: line('M0,846H1000', '#FFFFFF', 10) }),
  rod('M0,548H1000', '#FFD468', 7),
  fill('M0,1190H1000V1750H0z', '#A9B3CC'),
  line('M0,1190H1000', INK, 5),
  fill([60, 210, 380, 540, 720, 900].map((x, i) => ellipse(x, 1230 + (i % 3) * 40, 7, 4)).join(''), '#8F9ABA'),
);

/**
 * Cuts the figure at 206 so that only the upper part stands in the window. The shadow is turned
 * off before the look is spread, so a look that sets its own shadow would bring it back.
 */
const mourner = (who: string, look: PersonOptions) => halfHidden(guest(who, { shadow: false, ...look }), 206);

/** The whole line, cut open: from one side of the road to the other. */
const house = (x: number, colour: string, scale = 0.9) => at(shopHouse({ colour }), x, 880, { scale });
/**
 * A stair of four steps, each 26 lower and 24 shorter than the one before: 100, 76, 52 and 28
 * wide. The sign of side chooses the end that stays fixed, the right one when positive. At x 770
 * the steps start at 720, 744, 768 and 792 and all end at 820; at 230 it is the mirror image.
 */
const shaft = (x: number, side: number) =>
  stack(
    cel(`M${x - 58},1040H${x + 58}V1180H${x - 58}z`, '#4F3548'),
    [0, 1, 2, 3].map((i) =>
      line(`M${x - 50 + (side > 0 ? i * 24 : 0)},${1064 + i * 26}H${x + 50 - (side > 0 ? 0 : i * 24)}`, '#B9AFC8', 9),
    ),
  );
/** Bedding on somebody's head, its ropes in both hands. */
const overHead = (colour: string) =>
  stack(
    rod('M-88,0L-50,-80M88,0L44,-80', '#C98A4E', 6, { line: 3.5 }),
    at(roll(colour, 216), 0, -42, { scale: 1.15 }),
    [-70, 0, 66].map((x, i) => fill(ellipse(x, -84 + (i % 2) * 14, 12), '#FFFFFF', { opacity: 0.75 })),
  );
/** Both hands over the head, and a load on them. */
const carries = (look: PersonOptions, load: Drawing): PersonOptions => {
  // What is held is placed from the hand, so the load is moved back by the hand's own x to sit
  // over the middle of the body: a hand at -60 would need a shift of 60. The pose must already be
  // 'up' when the anchor is asked for, or the shift would belong to arms held another way.
  const [x] = anchors({ ...look, pose: 'up' }).leftHand;
  return { ...look, pose: 'up', look: -1, holds: [at(load, -x, 4)] };
};
/** Two are up already, two have not noticed that this was all. */
const rider = (x: number, look: PersonOptions) =>
  clipTo(at(head(look), x, -106, { scale: 0.56 }), roundRect(x - 52, -154, 104, 88, 12));
/**
 * The riders use the same x as the windows and come after them, so each head lies on the lit pane
 * and is clipped close to its edge. The window at 168 stays empty. Moving a window means moving
 * its rider too.
 */
const train = stack(
  cel(roundRect(-290, -180, 580, 170, 40), '#F5F8FF', {
    inside: stack(fill('M-290,-54H290V-30H-290z', TEAL)),
  }),
  [-168, -56, 56, 168].map((x) => cel(roundRect(x - 50, -154, 100, 88, 12), '#FFE9A8', { line: 4 })),
  rider(-168, { ...UNCLE, wears: ['headphones'], mood: 'happy' }),
  rider(-56, { ...LAD, wears: ['glasses'], mood: 'happy' }),
  rider(56, { ...LADY, mood: 'happy' }),
  [-254, 254].map((x) => cel(roundRect(x - 17, -148, 34, 132, 6), '#4F4A6E', { line: 4 })),
  [-200, -130, 130, 200].map((x) => cel(ellipse(x, -4, 17), '#5A6078', { line: 4 })),
);
/**
 * Painted from back to front: sky, houses, pavement, road, then the earth with the tunnel cut into
 * it. The white stripes widen by 16 from one to the next, from 116 to 164, to suggest distance.
 * The last shape repeats the tunnel 14 lower without an outline, so that the stairs open into it
 * and no line closes them off.
 */
const street = ownScreen(
  fill('M0,0H1000V900H0z', gradient(['#9FDDF5', '#E4F7FF'], { end: 0.6 })),
  house(210, '#F2A27F'),
  house(480, '#8FC9B8', 0.82),
  house(770, '#F2C86B'),
  cel('M-20,860H1020V1060H-20z', '#D9CFC9'),
  fill('M420,863H560L600,1058H380z', '#6E6B85'),
  fill(
    [0, 1, 2, 3].map((i) => `M${432 - i * 8},${884 + i * 44}H${548 + i * 8}l4,22H${428 - i * 8}z`).join(''),
    '#FFFFFF',
  ),
  cel('M-20,1056H1020V1760H-20z', '#9A6B4F', { inside: line('M-20,1070H1020', '#7F5544', 16) }),
  [150, 850, 190, 820, 500].map((x, i) => cel(ellipse(x, 1130 + i * 46, 18, 12), '#B98A6C', { line: 3.5 })),
  cel(roundRect(176, 1106, 648, 206, 56), '#4F3548'),
  shaft(230, -1),
  shaft(770, 1),
  cel(roundRect(176, 1120, 648, 196, 50), '#4F3548', { line: 0 }),
);

/**
 * The lad exists twice, standing as p2 and sitting as p2sit. Both carry the same extras, glasses
 * and cake, because the level makes the seated one resemble the standing one before it swaps them;
 * an extra added to one belongs on the other too. His glasses start 42 units too low and are
 * mended by going back to the eyes, and the cake is mended by being gone.
 */
export default pictures('f24263', {
  bg: carriage,
  mum: mourner('老妈', { ...MUM, mood: 'cry', armsDo: ['eyes', 'wave'], holds: [undefined, hanky] }),
  dad: mourner('老爸', { ...DAD, mood: 'sad', armsDo: [undefined, 'up'], holds: [undefined, at(sign, 4, -78)] }),
  wife: mourner('老婆', { ...WIFE, mood: 'cry', armsDo: ['wave', 'cheeks'], holds: [hanky] }),
  /** The pane between those who leave and those who stay. */
  haze: fill('M0,552H1000V816H0z', '#FFF1DC', { opacity: 0.45 }),
  sill: cel('M-520,0H520V22H-520z', '#F5F8FF'),
  seat: longBench({ width: 800, colour: TEAL }),
  p1: repaired(
    '双马尾',
    { ...GIRL, pose: 'sit', mood: 'happy', shoes: 'bare' },
    { head: [{ mood: 'wink' }], leftArm: ['cheeks'], rightArm: ['cheeks'] },
    { bad: ['mouth', at(grimace, 0, -2), false], sock: ['rightFoot', sock(true), sock(false)] },
  ),
  p2: repaired(
    '黑衣小伙',
    { ...LAD, mood: 'shy', armsDo: ['stand', 'hold'] },
    {},
    {
      glasses: ['eyes', at(prop('glasses', 96), 0, 42), prop('glasses', 96)],
      cake: ['rightHand', pancake, false],
    },
  ),
  p2sit: repaired(
    '黑衣小伙',
    { ...LAD, pose: 'sit', mood: 'happy', armsDo: ['sit', 'hold'] },
    {},
    {
      glasses: ['eyes', at(prop('glasses', 96), 0, 42), prop('glasses', 96)],
      cake: ['rightHand', pancake, false],
    },
  ),
  p3: repaired(
    '绿衣大叔',
    { ...UNCLE, pose: 'sit', mood: 'happy', shoes: 'socks' },
    { head: ['left'] },
    {
      open: ['chest', flap, false],
      pocket: ['lap', cel(roundRect(-52, 0, 46, 36, 8), '#3F9A50', { line: 4 }), false],
      phones: ['face', false, at(centred(headwear('headphones')), 0, -24)],
    },
  ),
  p4: repaired(
    '右边的姑娘',
    { ...LADY, pose: 'sit', mood: 'happy' },
    { head: [{ face: { eyes: 'shut', mouth: 'wail' } }], leftArm: ['cheer'] },
    { coat: ['chest', false, at(coat, 0, 14)] },
  ),
  coat,
  big: shoes(33, 30, '#4A4258', '#FFFFFF'),
  small: shoes(19, 20, C.red, '#FFD0DC'),
  phones: prop('headphone', 84),
  map: stack(
    cel(roundRect(-92, -34, 184, 68, 10), '#FFFFFF'),
    line('M-58,-8H58', TEAL, 8),
    cel(ellipse(-58, -8, 9) + ellipse(58, -8, 9), '#FFFFFF', { line: 4 }),
    at(words('起点', 20), -58, 17),
    at(words('终点', 20), 58, 17),
  ),
  screen: mirror,
  screen2: screen('开往春天', '#9BF5D2'),
  pile: stack(quilt(190, { colour: '#F0808E' }), at(quilt(180, { colour: '#FFD468' }), 0, -56)),
  bedding: roll('#4FA8E0', 190),
  eggs,
  strap,
  film: film(78),
  spread: film(170),
  peel: prop('banana', 76, { turn: 130 }),

  street,
  wave1: guest('老妈', { ...MUM, mood: 'cry', armsDo: ['eyes', 'wave'], holds: [undefined, hanky], look: 1 }),
  wave2: guest('老爸', {
    ...DAD,
    mood: 'shock',
    look: 1,
    armsDo: [undefined, 'up'],
    holds: [undefined, at(sign, 4, -78)],
  }),
  out1: guest('双马尾', carries({ ...GIRL, mood: 'laugh' }, overHead('#F0808E'))),
  train,
  from: signpost('起点'),
  to: signpost('终点'),
  banner: poster(
    TEAL,
    'rays',
    [person(carries({ ...GIRL, mood: 'laugh' }, overHead('#F0808E'))), 84, 322, { scale: 0.6 }],
    [person(carries({ ...LAD, wears: ['glasses'], mood: 'happy' }, overHead('#4FA8E0'))), 222, 312, { scale: 0.6 }],
  ),
});
