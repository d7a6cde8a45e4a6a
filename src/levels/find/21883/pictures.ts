/** Forty degrees in the gap between two houses: whatever has to be done is done from balcony to balcony. */
import {
  at,
  balconyDoor,
  bust,
  C,
  cat,
  cel,
  clipTo,
  distant,
  ellipse,
  fill,
  gradient,
  guest,
  halfHidden,
  INK,
  iceBox,
  light,
  line,
  live,
  lolly,
  note,
  ownScene,
  type PersonOptions,
  parapet,
  path,
  person,
  pictures,
  poster,
  prop,
  roundRect,
  shade,
  skyline,
  slipper,
  small,
  stack,
} from '../../../../kit/index.ts';

/** The whole house, upstairs as in the street. */
const NEIGHBOURS = {
  girl: { sex: 'f', hair: 'tail', hairColour: 'brown', outfit: 'sport', colour: '#FF8FB0' },
  boy: { hair: 'spiky', outfit: 'vest', wears: [['headband', '#E8455E']] },
  granddad: { age: 'old', hair: 'bald', outfit: 'vest', wears: ['moustache'] },
  auntie: { sex: 'f', hair: 'curly', hairColour: 'red', outfit: 'apron', weight: 0.5 },
  angler: { hair: 'receding', outfit: 'checked', wears: ['glasses'] },
  eater: { hair: 'crew', outfit: 'tee', colour: '#5CB98C', weight: 1 },
  barber: { hair: 'topknot', outfit: 'masseur', wears: ['goatee'] },
  client: { sex: 'f', hair: 'long', outfit: 'tee', colour: '#7CC7E8', wears: [['neckTowel', '#FFFFFF']] },
  gardener: { sex: 'f', age: 'old', hair: 'bun', outfit: 'pyjamas', wears: ['curlers'] },
} satisfies Record<string, PersonOptions>;

/**
 * For somebody on a balcony: cut by halfHidden at 116 and without a shadow, as no ground is seen
 * there. `more` is spread last, so a mood or arm given by the caller wins over the neighbour's own
 * entry.
 */
const up = (who: string, name: keyof typeof NEIGHBOURS, more: PersonOptions) =>
  distant(halfHidden(guest(who, { ...NEIGHBOURS[name], shadow: false, ...more }), 116), 0.52);
/**
 * The same neighbour at full height in the street, larger at 0.66 against 0.52. Clothes and hair
 * come from the shared table, so that each is recognised again; crying is only the default, which
 * `more` may replace.
 */
const down = (name: keyof typeof NEIGHBOURS, more: PersonOptions) =>
  distant(guest(name, { ...NEIGHBOURS[name], shoes: '#5FB8E0', mood: 'cry', ...more }), 0.66);

/**
 * The ink line goes first and is 5 wider, so the pale one on top leaves an edge of 2.5 on both
 * sides: at the default width, 9 under 4. In the other order the ink would hide the cord.
 */
const cord = (d: string, width = 4) => stack(line(d, INK, width + 5), line(d, '#FFF1D0', width));
/**
 * Built like the cord but with a heavier edge of 3.5, and with a colour of its own: by default 14
 * of ink under 7 of wood.
 */
const stick = (d: string, colour = '#E0AA6C', width = 7) => stack(line(d, INK, width + 7), line(d, colour, width));

/** One of the two fronts, x 0 at its outer edge, its corner to the gap at x 326. */
const front = (colour: string, curtains: readonly string[], shut: readonly number[]) =>
  stack(
    fill(path`M-20,-10H326V642H-20z`, colour),
    cel(path`M326,-10L352,-10V628L326,642z`, shade(colour, 0.3)),
    [34, 128, 212, 300, 392, 470, 566, 604].map((y, i) =>
      fill(
        roundRect((i * 97) % 290, y, 34, 13, 3) + roundRect(((i * 97) % 290) + 40, y, 22, 13, 3),
        shade(colour, 0.1),
      ),
    ),
    line('M-20,262H326M-20,432H326', light(colour, 0.4), 8),
    [
      [70, 205],
      [238, 205],
      [70, 375],
      [238, 375],
      [238, 545],
    ].map(([x = 0, y = 0], i) =>
      at(balconyDoor({ curtain: curtains[i % curtains.length], shut: shut.includes(i) }), x, y),
    ),
    line('M-20,642H326', INK, 5),
  );
/**
 * Two see-through discs about one centre; they add up within radius 112, so the light is strongest
 * in the middle and fades in one step.
 */
const glare = stack(
  fill(ellipse(0, 0, 168), '#FFF3B0', { opacity: 0.45 }),
  fill(ellipse(0, 0, 112), '#FFE98A', { opacity: 0.6 }),
);
/**
 * Painted from far to near, so each layer hides the lower or outer edge of the one before. The
 * right house is the same front flipped at x 1000: its wall edge at 352 lands on 648, leaving a
 * gap of 296. The glare, from 332 to 668, therefore tucks its sides behind both houses. Only the
 * left house has a shut door, the first in the list.
 */
const street = ownScene(
  fill(path`M0,0H1000V780H0z`, gradient(['#63C4F2', '#C9F0F5', '#FFEFB8'])),
  at(glare, 500, 264),
  at(skyline(400, '#BFDDE0', 4, 1.1), 310, 600),
  fill(path`M300,590H700V640H300z`, '#E9D3A4'),
  front('#F5C08A', ['#FFB9CC', '#BFE0F5', '#FFE08A'], [0]),
  at(front('#E99A86', ['#FFE08A', '#C9B3E6', '#BFE9D0'], []), 1000, 0, { flip: true }),
  fill(path`M0,640H1000V780H0z`, '#F2DDB0'),
  fill(path`M330,600H670L1000,780H0z`, '#F8E8C2'),
  line('M0,706H1000M392,640L300,780M608,640L700,780M180,640L40,780M820,640L960,780M500,640V706', '#DCC08C', 5),
  line('M0,642H330M670,642H1000', INK, 5),
);

/** They play with one shuttlecock, and it is not on the racket. */
const racket = stack(
  stick('M0,2V46', '#8A5A3C', 9),
  cel(ellipse(0, -34, 30, 38), '#FFFFFF', {
    inside: line('M-14,-72V4M0,-72V4M14,-72V4M-30,-50H30M-30,-34H30M-30,-18H30', '#9FB4C8', 3),
  }),
  line(ellipse(0, -34, 25, 33), '#E8455E', 6),
);
/**
 * Points down, with the cork painted last over the tip where the feathers meet. The picture in
 * flight turns it by 70 and adds a dashed trail, while find 6 shows it upright.
 */
const shuttle = stack(
  cel('M-18,-28L0,12L18,-28z', '#FFFFFF', { line: 4, inside: line('M-8,-28L0,8L8,-28', '#BFD0E0', 3) }),
  cel(ellipse(0, 15, 10), C.red, { line: 4 }),
);
/**
 * Lines lie 28 apart across and 22 apart down, and the pieces use the same steps, so each sits on
 * a crossing: 28,22 is one line right of the middle and one below. A new piece should keep to
 * these steps.
 */
const board = stack(
  cel(roundRect(-56, -44, 112, 88, 5), '#E0AA6C', {
    inside: line('M-56,-22H56M-56,0H56M-56,22H56M-28,-44V44M0,-44V44M28,-44V44', '#8A5A3C', 3),
  }),
  [
    [-28, -22, C.red],
    [0, 0, C.red],
    [28, 22, '#5A6A8C'],
    [0, -22, '#5A6A8C'],
  ].map(([x, y, colour]) => cel(ellipse(Number(x), Number(y), 11), String(colour), { line: 3 })),
);
/**
 * The letters follow the sag of the cord: 2 - x²/1200 gives about -7 at x -104 and about 1 at x
 * -36, so the pegs still grip the line. Turns go from -8 to 7 in steps of 5. The third is the love
 * letter that find 5 shows, so its place in the row matters.
 */
const letters = stack(
  cord('M-172,-20Q0,14 172,-20'),
  [-172, 172].map((x) => cel(ellipse(x, -20, 13), '#B9AFC6', { line: 4 })),
  [-104, -36, 34, 102].map((x, i) =>
    at(
      stack(
        prop(i === 2 ? 'love-letter' : 'envelope', 58, { y: 26 }),
        cel(roundRect(-5, -8, 10, 24, 3), C.yellow, { line: 3 }),
      ),
      x,
      2 - (x * x) / 1200,
      { turn: i * 5 - 8 },
    ),
  ),
);
/**
 * Both cords start at one point above and spread to the bowl's sides; the bowl is painted last and
 * covers their ends.
 */
const noodles = stack(cord('M0,-52L-38,2M0,-52L38,2', 3), prop('steaming-bowl', 84, { y: 12 }));
/**
 * The stripes are drawn for a radius of 46 and scaled by size / 46, about 0.96 at the default 44,
 * so they fit a melon of another size, their pen width included.
 */
const melon = (size = 44) =>
  cel(ellipse(0, 0, size), '#4FA65A', {
    inside: at(line('M-30,-34q14,34 0,68M-10,-46q10,46 0,92M14,-46q10,46 0,92M34,-32q6,32 -4,64', '#2F7A42', 8), 0, 0, {
      scale: size / 46,
    }),
  });
/**
 * One drawing for the pair hanging on the cord and for find 3, so the two look the same.
 */
const scissors = prop('scissors', 60, { turn: 90 });
/**
 * The grip is at 0,0 and the tip at 116,-74. Whoever hangs a line from it has to add the tip to
 * the rod's own position.
 */
const rod = stack(stick('M0,0Q60,-64 116,-74', '#B5713F'), cel(ellipse(10, -8, 11), '#B9AFC6', { line: 4 }));
/**
 * The ring on its back at y -47 is where a cord has to end; moving it shifts the dog against
 * whatever holds it.
 */
const dog = stack(prop('dog', 96), cel(ellipse(0, -47, 6), '#B9AFC6', { line: 4 }));
const spout = stack(
  stick('M-30,10L-2,1', '#3FB85A', 11),
  line('M0,0Q50,-12 66,92', '#5FB8E8', 15),
  line('M0,0Q50,-12 66,92', '#CDEFFF', 6),
  [46, 64, 82].map((x, i) => cel(ellipse(x, 100 + (i % 2) * 8, 6), '#CDEFFF', { line: 3 })),
);

/**
 * Shared by the closed lid and the open bin, which leans it against its side turned by -76, so it
 * is plainly the same lid in both.
 */
const LID = stack(
  cel(roundRect(-60, -12, 120, 24, 10), '#6DC3A2'),
  cel(roundRect(-16, -24, 32, 14, 6), '#6DC3A2', { line: 4 }),
);

/**
 * Scenery and finds draw on the same constants where they show the same thing, such as dog,
 * shuttle and scissors, so a change there reaches both. Some pictures are only fragments that have
 * to meet: in the banner the rod stands at 118,102, which puts its tip at 234,28, exactly where
 * the cord starts. The cord is 50 long and ends at 78, and the dog at 122 has its ring at 75.
 * Moving one of the three means moving the others.
 */
export default pictures('f21883', {
  bg: street,
  sun: prop('sun-with-face', 112),
  cat: distant(cat('curl', { mood: 'sleep' }), 0.6),
  parapet: parapet(),
  parapet2: parapet({ colour: '#C9705A' }),
  rider: live('rider', { mood: 'sick', pose: 'hold', look: 1 }),
  girl: up('四楼', 'girl', {
    mood: 'laugh',
    look: 1,
    armsDo: [undefined, { to: [116, 300] }],
    holds: [undefined, at(racket, 14, -30, { turn: 24 })],
  }),
  boy: up('对门', 'boy', {
    mood: 'happy',
    look: -1,
    armsDo: [{ to: [-116, 300] }, undefined],
    holds: [at(racket, -14, -30, { turn: -24 }), undefined],
  }),
  granddad: up('三楼', 'granddad', { mood: 'smug', look: 1, armsDo: [undefined, { to: [110, 210] }] }),
  auntie: up('三楼对门', 'auntie', { mood: 'shock', look: -1, pose: 'cheeks' }),
  angler: up('钓客', 'angler', { mood: 'happy', look: 1, armsDo: [undefined, { to: [104, 214] }] }),
  eater: up('二楼', 'eater', { mood: 'love', look: -1, armsDo: [{ to: [-104, 262] }, undefined] }),
  barber: up('理发师', 'barber', { mood: 'doubt', look: -1, armsDo: [{ to: [-70, 190] }, undefined] }),
  client: up('客人', 'client', { mood: 'scared' }),
  gardener: up('浇花的', 'gardener', { mood: 'happy', look: 1, armsDo: [undefined, { to: [84, 210] }] }),
  student: distant(
    guest('学生', {
      age: 'child',
      hair: 'crew',
      outfit: 'school',
      mood: 'happy',
      pose: 'play',
      holds: [undefined, prop('video-game', 54)],
    }),
    0.7,
  ),
  letters,
  shuttle: stack(line('M-96,20Q-60,-16 -24,-10', '#FFFFFF', 7, { dash: '14 12' }), at(shuttle, 6, -4, { turn: 70 })),
  chopsticks: stack(stick('M-196,14L196,-10M-196,-2L196,2', '#E0AA6C', 8), prop('poultry-leg', 70, { x: 196, y: -8 })),
  leg: prop('poultry-leg', 46),
  plate: stack(
    cel('M-40,-10H40Q34,16 0,18Q-34,16 -40,-10z', '#FFFFFF', { line: 4 }),
    prop('poultry-leg', 40, { x: -6, y: -20 }),
  ),
  rod,
  leash: cord('M0,-96V96', 3),
  dog,
  crane: stack(
    cord('M50,36L-12,-10V84', 3),
    stick('M26,-16H-12', '#8E96B8', 8),
    cel(ellipse(-12, -12, 15), '#B9AFC6', { line: 4, inside: fill(ellipse(-12, -12, 5), INK) }),
  ),
  noodles,
  parcel: prop('takeaway', 70),
  bag: stack(cord('M0,-70V-30', 3), prop('backpack', 92)),
  hook: stack(line('M0,-14V8q0,18 -15,18t-15,-14', INK, 13), line('M0,-14V8q0,18 -15,18t-15,-14', '#C9CEDD', 6)),
  hose: spout,
  flowers: prop('potted-plant', 74),
  knocker: stack(
    cord('M0,-110V-20'),
    at(slipper(84, '#5FB8E0'), 0, 6, { turn: -70 }),
    line('M46,-26l22,-12M50,0h24M46,26l22,12', '#FFFFFF', 7),
  ),
  door: stack(
    cel(roundRect(-58, -182, 116, 182, 6), '#FFF6E6'),
    cel(path`M-46,-170H46V0H-46z`, '#4F8FA0', {
      inside: line('M-30,-152h60v60h-60zM-30,-74h60v58h-60z', '#3A7080', 5),
    }),
  ),
  hung: stack(cord('M0,-64V-20M0,-30L-34,8M0,-30L34,8', 3), at(melon(), 0, 20)),
  shears: stack(cord('M0,-84V-14', 3), at(scissors, 0, 12)),
  blind: cel(path`M-66,-62H66V62H-66z`, '#BFD3C4', {
    inside: line([-46, -28, -10, 8, 26, 44].map((y) => path`M-66,${y}H66`).join(''), '#93AF9D', 5),
  }),
  room: stack(
    cel(path`M-66,-66H66V62H-66z`, '#5A4A78'),
    clipTo(
      at(
        small(bust({ age: 'old', hair: 'none', wears: ['longBeard'], mood: 'doubt', outfit: 'tang', look: 1 }), 0.56),
        0,
        70,
      ),
      path`M-64,-64H64V60H-64z`,
    ),
  ),
  knob: cel(roundRect(-12, -30, 24, 60, 10), C.yellow),
  bin: stack(cel('M-52,-36H52L42,64H-42z', '#5CA98C', { inside: line('M-20,-24L-16,52M20,-24L16,52', '#3F806A', 6) })),
  binopen: stack(
    at(LID, -74, 30, { turn: -76 }),
    cel('M-52,-36H52L42,64H-42z', '#5CA98C'),
    fill(ellipse(0, -34, 46, 9), '#2F5A4C'),
  ),
  lid: LID,
  // Within four seconds everybody is in the street.
  iceBox: iceBox('back'),
  iceFront: iceBox('front'),
  crowd1: down('girl', { pose: 'cheeks' }),
  crowd2: down('granddad', { pose: 'up' }),
  crowd3: down('auntie', { pose: 'cheeks' }),
  seller: guest('卖冰棍的', { hair: 'crew', outfit: 'apron', wears: ['strawHat'], mood: 'shock', pose: 'shrug' }),
  happy: live('rider', {
    mood: 'love',
    pose: 'lotus',
    armsDo: [undefined, { to: [118, 128] }],
    holds: [undefined, lolly(150)],
  }),
  banner: poster(
    '#FFCF5C',
    'rays',
    [
      at(
        person({ ...NEIGHBOURS.angler, shadow: false, mood: 'smug', look: 1, armsDo: [undefined, { to: [104, 214] }] }),
        0,
        0,
        { scale: 0.48 },
      ),
      66,
      206,
    ],
    [at(parapet({ width: 190 }), 0, 0, { scale: 0.9 }), 44, 134],
    [rod, 118, 102],
    [cord('M0,0V50', 3), 234, 28],
    [dog, 234, 122],
  ),
  1: dog,
  2: board,
  3: scissors,
  4: stack(note(['投篮榜', '张奶奶', '二胡刘'], { width: 104, height: 104, turn: -5 })),
  5: prop('love-letter', 80),
  6: shuttle,
  7: stack(stick('M-50,40L34,-24M-40,50L40,-14'), prop('poultry-leg', 54, { x: 34, y: -22 })),
  8: prop('takeaway', 84),
  9: prop('backpack', 84),
  10: prop('potted-plant', 84),
  11: slipper(84, '#5FB8E0'),
  21: melon(),
});
