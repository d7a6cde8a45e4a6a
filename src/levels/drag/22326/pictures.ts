/** A yard full of washing, and fifteen grown-ups who take a game too seriously. */
import {
  at,
  barrel,
  bust,
  card,
  cel,
  centred,
  crock,
  crowd,
  type Drawing,
  dyed,
  ellipse,
  feet,
  fill,
  framed,
  graded,
  gradient,
  grass,
  groundShadow,
  guest,
  headOf,
  INK,
  LOOKS,
  line,
  live,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  plinth,
  polygon,
  potLid,
  potted,
  prop,
  put,
  rod,
  roundRect,
  scene,
  sheet,
  small,
  stack,
  strawBale,
} from '../../../../kit/index.ts';

/**
 * One head for each of the fifteen, also for those who get a ready-made look below and leave
 * theirs unused.
 */
const heads = crowd(15, 8);
/**
 * `i` is the id less one, so person 7 takes `heads[6]`, and giving somebody a different look does
 * not shift the heads of the others. The crowd's own accessories and clothes are cleared first;
 * what `more` says comes last and wins.
 */
const look = (i: number, more: PersonOptions): PersonOptions => ({ ...heads[i], wears: [], outfit: 'shirt', ...more });
/**
 * The colours are part of the puzzle, not decoration: a colour is meant to leave two places open.
 * So 4 and 6 share one brown, 5 and 11 one grey, and 8 and 12 one blue, which is also that of the
 * umbrella and of the kennel's roof. Change one of a pair and the other has to follow, together
 * with the things drawn in the same colour.
 */
const people: Record<string, PersonOptions> = {
  1: { ...LOOKS.doctor },
  2: look(1, { sex: 'f', hair: 'wavy', outfit: 'dress', colour: '#FFD23D' }),
  3: look(2, { sex: 'm', hair: 'fringe', colour: '#FF9CC0', legs: '#FF86AE' }),
  4: look(3, { sex: 'm', hair: 'crew', outfit: 'apron', colour: '#8A5A3C', legs: '#6B4432' }),
  5: { ...LOOKS.boss, colour: '#A9AEC2', legs: '#979DB3' },
  6: look(5, { sex: 'm', hair: 'receding', outfit: 'tee', colour: '#8A5A3C', legs: '#6B4432' }),
  7: look(6, { sex: 'm', hair: 'short', outfit: 'tee', colour: '#E8C45A', legs: '#C9A23F', wears: ['strawHat'] }),
  8: look(7, { sex: 'f', hair: 'tail', outfit: 'dungarees', colour: '#3F7FD0', legs: '#3F7FD0' }),
  9: { ...LOOKS.yanLi, colour: '#3FA85A', legs: '#2F8A48' },
  10: { sex: 'f', age: 'old', hair: 'long', hairColour: 'white', outfit: 'robe', colour: '#B5713F' },
  11: { ...LOOKS.duanAn, colour: '#A9AEC2', legs: '#979DB3', wears: ['moustache', ['cap', '#979DB3']] },
  12: look(11, { sex: 'm', hair: 'spiky', colour: '#3F7FD0', legs: '#3F7FD0' }),
  13: look(12, { sex: 'f', hair: 'bun', outfit: 'dress', colour: '#F0703A' }),
  14: look(13, { sex: 'm', hair: 'curly', outfit: 'hoodie', colour: '#3D3550', legs: '#2E283F' }),
  15: look(14, { sex: 'f', hair: 'bob', outfit: 'coat', colour: '#F0603A', wears: [['beret', '#F0603A']] }),
};
/**
 * Everybody is drawn through here, so the loose piece and the hidden one are the same person. The
 * shadow is off because most of them hang, lie or peep out; `more` comes last and could turn it on
 * again.
 */
const who = (id: number, more: PersonOptions = {}): PersonOptions => ({ ...people[id], shadow: false, ...more });
/**
 * The head alone at half size, centred on the origin, which is why hats, ears and fingers can be
 * added to it at fixed offsets. `mood` is only a default: one inside `more` would win.
 */
const face = (id: number, mood: PersonOptions['mood'] = 'shy', more: PersonOptions = {}) =>
  small(centred(headOf(who(id, { mood, ...more }))), 0.5);
/**
 * The whole figure at 0.4, also centred. It makes the loose pieces, with `DANGLES`, and some of
 * the hidden ones, with a pose of their own.
 */
const up = (id: number, more: PersonOptions = {}) => centred(small(person(who(id, more)), 0.4));
/** Pulled out of the barrel, everybody holds on to the clothes line. */
const DANGLES: PersonOptions = { mood: 'happy', armsDo: ['up', 'up'], legsDo: [{ to: [-46, 26] }, { to: [30, 10] }] };
/** Whoever hides asks everybody else for silence. */
const hush = (head: Drawing, y = 0): Drawing =>
  stack(
    head,
    rod(path`M0,${y + 48}V${y + 24}`, '#FBCBA6', 8, { line: 4 }),
    cel(ellipse(0, y + 54, 11), '#FBCBA6', { line: 4 }),
  );
/** Head above the line, feet below the sheet. */
const hung = (id: number, mood: PersonOptions['mood']) =>
  stack(at(hush(face(id, mood)), 0, -146), at(small(feet(who(id), 70), 0.55), 0, 168));
/** With what hid them still on their heads. */
const quiet = (id: number): Drawing =>
  stack(
    hush(face(id, 'shy')),
    id === 9 && [-30, 0, 30].map((x) => prop('herb', 44, { x, y: -56, turn: x })),
    id === 6 && at(potLid(84), 0, -44),
    id === 14 && fill('M-38,-30L-34,-66L-8,-44zM38,-30L34,-66L8,-44z', '#3D3550'),
    id === 13 && [-50, 50].map((x) => prop('tangerine', 46, { x, y: 10 })),
  );
/**
 * Stands on the origin: the walls go from 0 up to -92. The roof is drawn last and its lower edge
 * is at -72, so it covers the top 20 of the walls and no gap shows under the eaves.
 */
const kennel = stack(
  groundShadow(150, 18),
  cel(roundRect(-58, -92, 116, 92, 6), '#E8C79A', { inside: line('M-70,-62H70M-70,-32H70', '#C9A06A', 5) }),
  cel(ellipse(0, -36, 33, 36), '#4A3A5C'),
  cel(polygon([-76, -84], [0, -140], [76, -84], [64, -72], [-64, -72]), '#3F7FD0'),
);
/**
 * Moves the finished yard up while `lifted` keeps the old frame, so the picture stays the same
 * size and everything placed with `there` moves along.
 */
const LIFT = 150;
/**
 * Takes x to the right and y up, and turns them into the yard's own coordinates, y down. The crock
 * at (-322, -222) goes to (178, 1097) and, once the yard is lifted by 150, is seen at 947.
 * Changing `LIFT` alone therefore moves these things on the board; 875 has to change by the same
 * amount to keep them in place.
 */
const there = (thing: Drawing, x: number, y: number) => put(thing, 500 + x, 875 - y);

/** The yard seen from higher up: more ground, less sky. */
const lifted = (yard: Drawing): Drawing => framed(at(yard, 0, -LIFT), yard.x, yard.y, yard.width, yard.height);

/** Fifteen, and one barrel. */
const squeezed = stack(
  [11, 14, 6, 8].map((id, i) =>
    at(face(id, i % 2 ? 'angry' : 'shock'), [-58, 56, -4, 18][i] ?? 0, [-150, -146, -176, -122][i] ?? 0),
  ),
  at(small(feet(who(12), 90), 0.5), 60, -96, { turn: 150 }),
  onFeet(barrel()),
);

/**
 * The names have to match what index.ts and the scene ask for. A bare number is somebody on the
 * clothes line, made for all in `people` at once; the number with `new` is the same person hidden,
 * each drawn by hand. Placing 12 hides `parasol`, because `12new` brings the umbrella along.
 * `5new` sits where 4 lies below, which is why 4 needs 5. `nap` is what the closing cuts to: its
 * four heads stand 172 apart, from 230 to 746, and `quiet` has a disguise for just those four ids,
 * so another id there would appear without one.
 */
export default pictures('f22326', {
  bg: lifted(
    scene(
      place('lane.yard', { size: 'full', without: ['barrel', 'barrel2', 'tap'] }),
      there(onFeet(crock(126)), -322, -222),
      there(onFeet(strawBale(150)), -300, -366),
      there(plinth(), -186, -276),
      there(kennel, 150, -256),
      there(onFeet(prop('postbox', 124)), 322, -232),
      there(potted(grass(), { width: 92 }), 208, -372),
    ),
  ),
  /** A stroke for each number. */
  corner: stack(
    cel(roundRect(-56, -318, 220, 440, 8), '#E8B07A', {
      inside: line('M-100,-170H170M-100,-90H170M-100,-10H170M60,-170V-90M100,-90V-10M40,-10V120', '#D0935C', 5),
    }),
    cel(roundRect(-68, -336, 250, 28, 6), '#8A6AA8'),
  ),
  counting: live('chengGuo', { mood: 'happy', armsDo: [{ to: 'eyes' }, { to: 'eyes' }] }),
  /** The whole yard holds its breath, each of them still dressed as a hiding place. */
  nap: stack(
    ownScreen(
      gradient(['#8FD0F2', '#D9F1FB']),
      cel('M-20,760H1020V1180H-20z', '#D9B6A4', {
        inside: line('M0,850H1000M0,940H1000M0,1030H1000M0,1120H1000', '#C9A090', 5),
      }),
      cel('M-20,1120H1020V1760H-20z', '#BDB0D6'),
      line('M-20,742H1020', INK, 7),
      cel('M110,752H890V1050Q830,1076 760,1050T620,1050T480,1050T340,1050T200,1050T110,1050z', '#FFFFFF', {
        inside: fill('M100,830H900v34H100zM100,940H900v34H100z', '#CFE8F8'),
      }),
      [130, 310, 500, 690, 866].map((x) => cel(roundRect(x - 10, 730, 20, 46, 5), '#F0A03C', { line: 4 })),
      [9, 6, 14, 13].map((id, i) => at(quiet(id), 230 + i * 172, 654, { scale: 1.56 })),
      fill(ellipse(520, 1330, 330, 60), '#8E7FB5', { opacity: 0.5 }),
    ),
  ),
  sleeping: live('chengGuo', { pose: 'floor', mood: 'sleep', tilt: 14 }),
  /** The one without an umbrella has found one, and somebody who needs it more. */
  shading: guest('没带伞的', {
    ...who(12),
    mood: 'shy',
    look: 1,
    armsDo: [{ to: 'mouth', points: true }, { to: [96, 250] }],
    holds: [undefined, dyed(prop('umbrella', 290, { x: 40, y: -112 }), '#3F7FD0')],
  }),
  parasol: dyed(prop('umbrella', 140, { y: 16, turn: 64 }), '#3F7FD0'),
  cat: prop('black-cat', 84),
  mop: stack(
    rod('M0,-90V70', '#D9965A', 8),
    [-8, 8, -22, 22, 0].map((x) => rod(path`M0,66q${x},16 ${x * 1.3},42`, '#F7F1FF', 8, { line: 4 })),
  ),
  ...Object.fromEntries(Object.keys(people).map((id) => [id, up(Number(id), DANGLES)])),
  '1new': hung(1, 'wink'),
  '2new': framed(
    at(small(person(who(2, { mood: 'smug', look: 1, armsDo: ['hips', undefined] })), 0.8), -48, 158, { turn: -7 }),
    -220,
    -220,
    440,
    440,
  ),
  /** The washing has a hole, just as large as a face. */
  hole: stack(
    fill('M-40,-22Q-26,-46 4,-40Q40,-44 46,-8Q52,28 20,36Q-12,50 -34,30Q-54,8 -40,-22z', '#D9B6A4'),
    line('M-40,-22Q-26,-46 4,-40Q40,-44 46,-8Q52,28 20,36Q-12,50 -34,30Q-54,8 -40,-22z', INK, 5),
    line('M-44,-24l-14,-12M46,-12l16,-6M20,38l6,16M-36,30l-12,12M2,-42l2,-16', '#C99A3E', 5),
    line('M-30,-4H40M-20,20H30M6,-34V-4M-8,-4V20M24,20V32', '#B9927F', 4),
  ),
  /** She stood behind him until he leaned back. */
  pillow: guest('卖花的', {
    ...who(2),
    pose: 'floor',
    mood: 'shy',
    look: -1,
    armsDo: [undefined, { to: 'mouth', points: true }],
  }),
  '3new': hung(3, 'smug'),
  '4new': centred(small(person(who(4, { pose: 'lie', mood: 'scared' })), 0.42)),
  '5new': stack(up(5, { pose: 'sit', mood: 'doubt' }), prop('newspaper', 74, { y: -14 })),
  '6new': stack(hush(face(6)), at(potLid(84), 0, -44)),
  '7new': stack(hush(face(7)), at(line('M-50,34L-30,8M-20,42L-10,10M20,42L14,8M50,34L34,6', '#D9A94E', 7), 0, 8)),
  '8new': stack(
    at(face(8, 'smug'), 0, 20),
    at(cel('M-34,0Q-58,10 -50,44Q-30,40 -24,8z', '#8A5A3C'), -8, 0),
    at(cel('M34,0Q58,10 50,44Q30,40 24,8z', '#8A5A3C'), 8, 0),
  ),
  '9new': stack(
    small(bust(who(9, { mood: 'smug', pose: 'up' }), 70), 0.5),
    [-30, 0, 30].map((x) => prop('herb', 44, { x, y: -112, turn: x })),
  ),
  '10new': centred(small(person(who(10, { back: true })), 0.42)),
  '11new': graded(
    up(11, { pose: 'salute', skin: '#C3C8D8', hairColour: '#8F95AC', mood: 'calm' }),
    '#D9DDEC',
    '#FFFFFF',
    0.1,
  ),
  '12new': stack(at(small(feet(who(12), 80), 0.55), 0, 66), dyed(prop('umbrella', 140, { y: -4 }), '#3F7FD0')),
  '13new': stack(hush(face(13)), prop('tangerine', 46, { x: -50, y: 8 }), prop('tangerine', 46, { x: 50, y: 14 })),
  '14new': stack(
    face(14, 'smug'),
    cel('M-38,-30L-34,-66L-8,-44z', '#3D3550', { line: 4 }),
    cel('M38,-30L34,-66L8,-44z', '#3D3550', { line: 4 }),
    line('M60,30Q100,30 92,-16', INK, 17),
    line('M60,30Q100,30 92,-16', '#3D3550', 9),
  ),
  '15new': hush(face(15, 'wink')),
  pile: squeezed,
  pileOpen: at(squeezed, 0, 0, { turn: -5 }),
  banner: card.plain(
    card.ground('plain', '#8FD0F2'),
    [sheet({ width: 300, height: 116 }), 152, 50],
    ...[42, 112, 190, 262].map((x, i): [Drawing, number, number, { scale: number }] => [
      hush(face([1, 2, 3, 5][i] ?? 1, i % 2 ? 'wink' : 'shy')),
      x,
      38,
      { scale: 0.94 },
    ]),
    [person({ ...LOOKS.chengGuo, mood: 'sleep', tilt: 10, shadow: false }), 152, 326, { scale: 0.78 }],
  ),
});
