/** Two breakfast stalls in the fog, one bowl between them. */
import {
  at,
  bust,
  C,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  INK,
  LOOKS,
  line,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  prop,
  rival,
  rod,
  roundRect,
  stack,
  stillCat,
  stool,
  words,
} from '../../../../kit/index.ts';

/**
 * Base look of the salty cook, for the duel, the closing scene and his head. Mood, pose and what
 * he holds are added after the spread.
 */
const SALTY: PersonOptions = { age: 'old', hair: 'crew', outfit: 'apron', colour: '#5A7FB0', wears: ['longBeard'] };
/**
 * Base look of the sweet cook, used in the same three places. Her apron is pink and his is blue,
 * in keeping with their bowls.
 */
const SWEET: PersonOptions = {
  sex: 'f',
  hair: 'tail',
  hairColour: 'chestnut',
  outfit: 'apron',
  colour: '#FF9AB0',
  wears: ['bow'],
};
/** A stall in its own colour, the pot on it as large as a drum. */
const stall = (word: string, colour: string, soup: string) =>
  stack(
    cel(path`M-136,0H136V180H-136z`, colour, { line: 6, inside: line('M-136,26H136', '#FFF6E3', 9) }),
    cel(path`M-96,-96H96L84,0H-84z`, '#8E96AE', { line: 6 }),
    cel(ellipse(0, -96, 100, 22), soup, { line: 6 }),
    at(stack(cel(ellipse(0, 0, 38), '#FFF6E3', { line: 5 }), at(words(word, 46, { colour }), 0, 1)), 0, -42),
  );
/**
 * The handle is drawn twice, dark at 16 and light at 8, which leaves an outline of 4 on either
 * side. The scoop follows last and covers the lower end, since the handle runs to y 10 and the
 * scoop begins at 6.
 */
const ladle = stack(
  line('M0,-60V10', '#3D2436', 16),
  line('M0,-60V10', '#C9C2DA', 8),
  cel('M-34,6H34Q32,44 0,44Q-32,44 -34,6z', '#C9C2DA'),
);

/** Fog as thick as bean curd. Origin in the middle of its upper edge. */
const bank = (colour: string) =>
  fill(
    'M-700,40Q-690,-14 -600,0Q-540,-54 -440,-20Q-370,-64 -270,-22Q-190,-60 -100,-18Q0,-56 100,-20Q180,-62 270,-18Q370,-60 440,-16Q540,-50 600,2Q690,-10 700,40V1300H-700z',
    colour,
  );
/** He has judged to the last drop: eighteen bowls are on him, most of them inside. */
const full = stack(
  at(stool({ width: 150, colour: '#B8763A' }), 0, 0, { scale: 1.2 }),
  at(person({ ...LOOKS.boss, mood: 'dizzy', pose: 'sit', weight: 1, shadow: false }), 0, 30, { scale: 1.2 }),
  cel(ellipse(0, -142, 108, 84), '#FFF6E8', { inside: line('M0,-226V-60', '#D9CBB8', 6) }),
  [-176, -142, -108].map((y) => fill(ellipse(0, y, 7), '#8A6A4A')),
  // He holds what he has had.
  [-1, 1].map((side) =>
    stack(
      rod(path`M${side * 74},-214Q${side * 138},-150 ${side * 62},-112`, '#3E4A7A', 34, { line: 6 }),
      cel(ellipse(side * 52, -110, 22, 19), '#FFD9B8', { line: 5 }),
    ),
  ),
  cel('M-12,-224H12L20,-170L0,-148L-20,-170z', C.red, { line: 5 }),
  Array.from({ length: 18 }, (_, i) =>
    at(
      cel('M-58,-20H58Q50,34 0,34Q-50,34 -58,-20z', i % 2 ? '#FF8FB8' : '#5F9BE0', { line: 5 }),
      Math.sin(i * 0.55) * (6 + i * 1.6),
      -404 - i * 25,
      { turn: Math.cos(i * 0.55) * 6 },
    ),
  ),
);
/** The fog has gone, and each of the two stands behind the other's pot. */
const stalls = ownScreen(
  gradient(['#8FD4F7', '#FFE9C4']),
  fill('M0,760h1000v990h-1000z', '#E9C9A4'),
  [
    [30, 400, 270, '#F4B183'],
    [300, 520, 190, '#B9A3E3'],
    [490, 470, 200, '#8CCFB8'],
    [690, 380, 290, '#F2A0A0'],
  ].map(([x, y, w, colour]) =>
    stack(
      cel(`M${x},${y}h${w}V900h-${w}z`, `${colour}`, { line: 5 }),
      [60, 170, 280].map((up) =>
        [0.28, 0.72].map((at) =>
          cel(roundRect(Number(x) + Number(w) * at - 30, Number(y) + up, 60, 70, 4), '#DFF3FF', { line: 4 }),
        ),
      ),
    ),
  ),
  cel('M-20,900H1020V1760H-20z', '#C9B6D6', { shade: '#B29CC4' }),
);

/** Sweet is pink, salty blue, and neither pales in the fog; one sees whether it was touched. */
const PINK = '#FF5C9A';
/**
 * Colours the carried salty bowls, the lids of the eighth comer and the small `saltyBowl` on the
 * table. `sweetBowl` takes a paler pink of its own, so a change to `PINK` does not reach it.
 */
const BLUE = '#2F7FE0';
/**
 * A small bowl without anything in it, for the piles on the bench. It is 32 high, and scene.ts
 * sets them only 17 apart, so each new one covers about half of the one below and the pile looks
 * nested.
 */
const emptied = (colour: string) =>
  cel('M-34,-14H34Q30,18 0,18Q-30,18 -34,-14z', colour, { inside: line('M-34,0H34', '#FFFFFF', 6) });
/**
 * Drawn from back to front: the heaped filling, the bowl, then its opening, which hides where the
 * filling goes in. An empty one drops the heap and shows a darker shade of its own colour inside,
 * so that touched and untouched differ at a glance. When `isEmpty` is true the first argument is
 * `false`, which `stack` has to accept as nothing.
 */
const carried = (isSweet: boolean, isEmpty = false) =>
  stack(
    !isEmpty && cel('M-44,-16Q-40,-48 0,-50Q40,-48 44,-16z', '#FFF9EC'),
    cel('M-50,-14H50Q44,40 0,40Q-44,40 -50,-14z', isSweet ? PINK : BLUE),
    cel(ellipse(0, -14, 50, 13), isEmpty ? (isSweet ? '#B93468' : '#1F5596') : '#FFF9EC'),
  );
/** What each of them has always run down. */
const sample = (isSweet: boolean): [Drawing, Drawing] => [
  at(carried(isSweet), 0, -14, { scale: 0.8 }),
  prop('spoon', 60, { turn: -30 }),
];
/** Out of the fog up to the chest. */
const puffs = stack([-110, -56, 0, 56, 110].map((x, i) => fill(ellipse(x, 116 - (i % 2) * 8, 46, 34), '#EFECF8')));
/**
 * Only the bust is lowered by 60 and shrunk to 0.78; whatever follows keeps its own size and lies
 * in front, later pieces over earlier ones. Positions of bowls and other things are therefore in
 * the outer measure, not in that of the bust.
 */
const guestOf = (look: PersonOptions, ...more: Drawing[]) => stack(at(bust(look), 0, 60, { scale: 0.78 }), more);
/**
 * A bowl at chest height. At scale 0.9 it is 90 wide, so two of them at x -62 and 62 leave 34
 * between them; a guest with one bowl can keep the default of 0.
 */
const held = (isSweet: boolean, x = 0, isEmpty = false) => at(carried(isSweet, isEmpty), x, 62, { scale: 0.9 });
/**
 * Gums first, then the row of teeth 4 units over them, parted into four by three strokes. The
 * fourth comer has them at y 42, where they end near 50, right at the rim of the bowl: 62 - 14 ×
 * 0.9 is 49.4. They come after the bowl in the list and so lie in front of it.
 */
const dentures = stack(
  cel('M-30,-4Q-28,-30 0,-30Q28,-30 30,-4z', '#F2728A', { line: 4 }),
  cel('M-25,-8H25V4Q0,12 -25,4z', '#FFFFFF', { line: 4, inside: line('M-12,-8V8M0,-8V10M12,-8V8', INK, 3) }),
);
/**
 * Look of the crying pupil, the sixth comer, who gets her mood where it is spread.
 */
const PUPIL: PersonOptions = { sex: 'f', age: 'child', hair: 'twin', outfit: 'school' };
/** Who comes out of the fog. */
const COMERS = [
  stack(at(carried(false, true), 0, 62, { scale: 1.1, turn: 180 }), prop('rooster', 130, { y: -24 })),
  stack(at(stillCat('sit'), 0, 94, { scale: 0.74 }), at(carried(false, true), 12, -66, { scale: 0.8, turn: 164 })),
  guestOf(
    { hair: 'crew', outfit: 'worker', colour: '#F2A33A', wears: ['helmet'], mood: 'happy' },
    held(true, -62, true),
    held(false, 62),
  ),
  guestOf(
    { sex: 'f', age: 'old', hair: 'bun', hairColour: 'grey', outfit: 'vest', mood: 'smug' },
    held(false, 0, true),
    at(dentures, 0, 42),
  ),
  guestOf(
    {
      age: 'child',
      hair: 'spiky',
      outfit: 'school',
      mood: 'laugh',
      bears: { face: line(ellipse(0, 22, 26, 18), '#FF6FA3', 11) },
    },
    held(false),
    prop('coin', 44, { x: 74, y: 20 }),
  ),
  guestOf({ ...PUPIL, mood: 'cry' }, held(false, -40, true), at(note(['8分'], { width: 84, height: 84 }), 66, 26)),
  guestOf(
    { ...LOOKS.doctor, mood: 'doubt' },
    held(false),
    line('M-30,-8Q-60,60 -14,66', '#3D2436', 12),
    line('M-30,-8Q-60,60 -14,66', '#7FD0C0', 6),
    cel(ellipse(-6, 62, 15), '#C9D3E2', { line: 4 }),
  ),
  guestOf(
    { hair: 'curly', outfit: 'coat', mood: 'love' },
    // Each sweet one has a salty one for a lid.
    stack(
      [-42, 42].map((x) =>
        stack(
          at(carried(true, true), x, 34, { scale: 0.74 }),
          at(cel('M-50,0H50Q44,-52 0,-52Q-44,-52 -50,0z', BLUE), x, 24, { scale: 0.74 }),
        ),
      ),
    ),
    cel(roundRect(-84, 50, 168, 70, 10), '#C98A5A', { inside: line('M-50,50V120M50,50V120', '#8A5A3C', 9) }),
  ),
];
/**
 * The puffs go on last and hide the lower edge of whoever comes, so that bust, cat and rooster all
 * end in fog at the same height. Enlarging happens around the whole group, which keeps the puffs
 * in proportion to the guest.
 */
const comer = (one: Drawing) => at(stack(one, puffs), 0, -12, { scale: 1.42 });

/**
 * The order of `COMERS` is the order of the questions: the first becomes `comes1`, the eighth
 * `comes8`, and index.ts shows them by that number. `comes9` is written out after the spread, so a
 * ninth entry in the list would be overwritten by it. It is only a full sweet bowl, with no guest
 * and no puffs. In the closing scene the tastes are crossed: `sample(true)` gives the sweet bowl
 * to the salty cook, `sample(false)` the salty one to the sweet cook. Both banks of fog have one
 * outline and differ in colour, the nearer being the lighter.
 */
export default pictures('f23687', {
  bg: ownScene(
    gradient(['#3A3570', '#B7A9DC']),
    // Only roofs of the street are left.
    fill('M0,780V300H150V230L250,170L350,230V330H470V260H640V350H700V210H860V290H1000V780z', '#6A60A0'),
    fill('M0,780V430H90V380H300V450H420V400H560V460H720V390H900V440H1000V780z', '#857BB8'),
    [
      [200, 270],
      [540, 310],
      [760, 260],
      [900, 340],
    ].map(([x = 0, y = 0]) => fill(roundRect(x, y, 30, 36, 4), '#FFE08A')),
  ),
  panguan: rival(
    'boss',
    { holds: [prop('bowl-with-spoon', 76), undefined] },
    {
      whole: [
        { mood: 'happy', pose: 'hold' },
        { mood: 'love', pose: 'eat' },
        { mood: 'sick', pose: 'hold' },
      ],
    },
  ),
  laotou: rival('颜大爷', { ...SALTY, pose: 'hips', look: 1 }, { head: ['smug', 'doubt', 'calm', 'shy'] }),
  nv: rival('田蜜', { ...SWEET, pose: 'hips', look: -1 }, { head: ['angry', 'wink', 'happy', 'shock'] }),
  ...Object.fromEntries(COMERS.map((one, i) => [`comes${i + 1}`, comer(one)])),
  comes9: at(carried(true), 0, 0, { scale: 1.1 }),
  fogFar: bank('#E4E0F2'),
  fog: bank('#FBFAFF'),
  stall1: stall('咸', '#4F7FB8', '#C98A4E'),
  stall2: stall('甜', '#E8608A', '#FFF2C8'),
  full,
  sips1: guest('颜大爷', { ...SALTY, mood: 'love', pose: 'eat', look: 1, holds: sample(true) }),
  sips2: guest('田蜜', { ...SWEET, mood: 'shy', pose: 'eat', look: -1, holds: sample(false) }),
  stalls,
  // What he has had of either, on his own table, and the spoon for it.
  saltyBowl: emptied(BLUE),
  sweetBowl: emptied('#FF8FB8'),
  bench: stack(
    rod('M-130,0V90M130,0V90', '#8A5A36', 13),
    cel(roundRect(-166, 0, 332, 22, 8), '#D9974A'),
    at(prop('spoon', 54, { turn: 45 }), 44, -6),
  ),
  ladle,
  head1: head(SALTY),
  head2: head(SWEET),
  banner: card.halves(
    ['#4F86C8', [words('咸', 104, { colour: '#FFFFFF', line: 6 }), 70, 96, { turn: -6 }]],
    ['#F28AB0', [words('甜', 104, { colour: '#FFFFFF', line: 6 }), 234, 96, { turn: 6 }]],
    10,
    [ladle, 151, 96, { scale: 1.7 }],
  ),
});
