/** High noon at the film studios: an emperor, a lion of stone and thirty-three others want a lunch box. */
import {
  at,
  box,
  bush,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  guest,
  ladle,
  line,
  live,
  lying,
  onFeet,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  pillow,
  portrait,
  poster,
  prop,
  put,
  rod,
  roundRect,
  skyline,
  stack,
  stoneLion,
  table,
  throne,
  tiledRoof,
  words,
} from '../../../../kit/index.ts';

/**
 * The box runs from -22 to 14 and the tail goes on to 28. The words are raised by 4 to sit in the
 * middle of the box alone, not of the whole outline.
 */
const bubble = (text: string, size: number) =>
  stack(cel('M-34,-22H34V14H4L-8,28V14H-34z', '#FFFFFF', { line: 4 }), at(words(text, size), 0, -4));
/**
 * Name, header colour and sign of each grade, from the top of the wall down. A queue finds its
 * entry by halving its index, and partOf and SETS list the grades in the same order, so a grade
 * can only be moved in all three together.
 */
const GRADES: readonly (readonly [string, string, Drawing])[] = [
  ['名字上海报', '#F2B33D', prop('star', 60)],
  ['有三句词', '#F2804E', bubble('三句', 26)],
  ['就一个字', '#5FB08A', bubble('报', 30)],
  ['只露背影', '#5C8FD6', stack(cel('M-26,30Q-26,-2 0,-2T26,30z', '#7A8FB5'), cel(ellipse(0, -14, 17), '#43304A'))],
  ['演石头和树', '#8E7FB0', prop('rock', 60)],
];
/** All that somebody says in the film. */
const WORDS: Readonly<Record<number, string>> = { 18: '准', 19: '报', 20: '威', 21: '咚', 22: '啊', 23: '呼' };
/** What those are who are nobody. */
const PLAYED: Readonly<Record<number, string>> = {
  30: 'lion',
  31: 'deciduous-tree',
  32: 'window',
  33: 'red-paper-lantern',
  34: 'wood',
  35: 'scroll',
};
/**
 * A stroke stands in for the text, at the middle of a box from -9 to 7. partOf stacks three of
 * these 24 apart: a tail ends at 14 and the next box begins at 24 - 9 = 15, so the outlines just
 * clear each other.
 */
const sentence = cel('M-30,-9H30V7H-16L-24,14V7H-30z', '#FFFFFF', {
  line: 3.5,
  inside: line('M-20,-1H20', '#8A7F96', 4),
});
/** Whose name is on the poster gets something from those who have read it. */
const FROM_FANS: Readonly<Record<number, string>> = {
  1: 'bouquet',
  2: 'love-letter',
  3: 'camera-with-flash',
  4: 'fountain-pen',
  5: 'bouquet',
  6: 'love-letter',
};
/** Nobody bears the sign of a queue: one sees what fans bring, how much is said, what is played, or a back. */
const partOf = (grade: number, id: number): Drawing | undefined =>
  [
    () => prop(FROM_FANS[id] ?? 'bouquet', 60),
    () => stack([-26, -2, 22].map((y, i) => at(sentence, i % 2 ? 5 : -3, y))),
    () => bubble(WORDS[id] ?? '', 30),
    () => undefined,
    () => prop(PLAYED[id] ?? 'rock', 60),
  ][grade]?.();
/**
 * The card is 72 by 68 and the part is fitted into 60 by 58, which leaves a rim of 6 at the sides
 * and 5 above and below, whatever size the part was drawn in.
 */
const badge = (part: Drawing) =>
  stack(cel(roundRect(-36, -34, 72, 68, 8), '#FFF9EA', { line: 4.5 }), at(fit(part, 60, 58), 0, 0));
/**
 * The position is the person's number less one, and much leans on it: QUEUES cuts the list into
 * queues, FROM_FANS, WORDS and PLAYED look people up by number, and bows and lies take entries 12,
 * 18 and 13. Inserting somebody in the middle shifts everyone after them. The mood counts beyond
 * the waiting card too, because eating leaves a sleeper asleep.
 */
const LOOKS35: readonly PersonOptions[] = [
  { as: 'fairy', sex: 'f', mood: 'smug' },
  { as: 'swordsman', mood: 'wink' },
  { as: 'general', mood: 'angry' },
  { as: ['policeman', '#C8342F'], wears: ['officialHat', 'goatee'], mood: 'doubt' },
  { as: 'lady', sex: 'f', mood: 'sleep' },
  { as: 'scholar', mood: 'sick' },
  { sex: 'f', hair: 'twin', outfit: 'hanfu', colour: '#FF9AB0', mood: 'scared' },
  { hair: 'topknot', outfit: 'apron', mood: 'talk' },
  { age: 'old', outfit: 'scholar', wears: ['glasses', 'goatee'], mood: 'smug' },
  { sex: 'f', age: 'old', hair: 'bun', outfit: 'hanfu', colour: '#E0453A', wears: ['flower', 'mole'], mood: 'laugh' },
  { age: 'old', outfit: 'tang', colour: '#4E9A6A', wears: ['longBeard'], mood: 'sad' },
  { as: 'warrior', wears: ['beard'], mood: 'calm' },
  { hair: 'topknot', outfit: 'tang', wears: ['moustache'], mood: 'talk' },
  { as: 'swordsman', wears: ['bambooHat'], mood: 'sleep' },
  { sex: 'f', hair: 'wavy', outfit: 'hanfu', colour: '#9FD0F0', mood: 'dizzy' },
  { hair: 'short', outfit: 'armour', wears: ['bandage'], mood: 'cry' },
  { as: 'monk', age: 'child', mood: 'sleep' },
  { as: 'emperor', wears: ['beadCrown', 'beard'], mood: 'shy' },
  { hair: 'topknot', outfit: 'swordsman', wears: [['headband', '#E0453A']], mood: 'shock' },
  { outfit: 'official', colour: '#3F6FA8', wears: ['officialHat'], mood: 'calm' },
  { age: 'old', hair: 'bald', outfit: 'coat', wears: ['moustache'], mood: 'calm' },
  { hair: 'topknot', outfit: 'armour', wears: ['soot'], mood: 'shock' },
  { hair: 'crew', outfit: 'tang', weight: 0.9, mood: 'sleep' },
  { back: true, hair: 'long', outfit: 'scholar' },
  { back: true, sex: 'f', hair: 'twin', outfit: 'hanfu', colour: '#F7C948' },
  { back: true, hair: 'topknot', outfit: 'worker' },
  { back: true, sex: 'f', hair: 'bun', outfit: 'hanfu', colour: '#F08AB5' },
  { back: true, hair: 'crew', outfit: 'tang', colour: '#8E7FB0' },
  { back: true, hair: 'bald', age: 'old', outfit: 'robe' },
  { inside: 'lion', mood: 'sleep' },
  { age: 'old', outfit: 'onesie', colour: '#7A5A3C', wears: ['longBeard'], mood: 'sleep' },
  { sex: 'f', hair: 'long', outfit: 'onesie', colour: '#F2D9A8', mood: 'wink' },
  { hair: 'spiky', outfit: 'onesie', colour: '#E0453A', mood: 'dizzy' },
  { hair: 'short', outfit: 'onesie', colour: '#A8683A', mood: 'wink' },
  { sex: 'f', hair: 'bob', outfit: 'onesie', colour: '#C8342F', mood: 'laugh' },
];
/**
 * Two queues to a grade, first those who stand, then those who lie, which is why an odd index
 * means lying throughout. The sizes add up to 35, one for each entry of LOOKS35, and have to agree
 * with the lists under places in the level's options. Spread out they read 0, 0, 0, 0, 1, 1, 2 and
 * so on.
 */
const QUEUES = [4, 2, 7, 4, 4, 2, 4, 2, 4, 2];
/** The queue of each, by its number. */
const PLACES = QUEUES.flatMap((count, place) => Array.from({ length: count }, () => place));
/**
 * Draws the card of somebody who is still waiting, with the clue to their grade in a corner.
 */
const extra = (look: PersonOptions, index: number) => {
  // Halving the queue gives the grade, and index + 1 gives the number that the tables are keyed
  // by. Index 17 is in queue 4, so grade 2 and number 18, whose bubble says 准.
  const part = partOf(Math.floor((PLACES[index] ?? 0) / 2), index + 1);
  // For grade 3, numbers 24 to 29, there is no part: those people are drawn from behind, and that
  // is the clue, so they get no badge.
  return part ? portrait(look, badge(part), { side: 56, x: 31, y: 44 }) : portrait(look);
};
/** Lunch waits on a stool for those who act standing, beside a pillow for the others. */
const waits = (lies: boolean) =>
  framed(
    stack(
      lies
        ? at(pillow(84), 0, 40)
        : stack(
            rod('M-20,34L-26,66M20,34L26,66', '#B5723F', 8, { line: 3.5 }),
            cel(roundRect(-36, 22, 72, 16, 7), '#E0A25E', { line: 4 }),
          ),
      prop('lunch-box', 52, { y: lies ? 8 : -2 }),
    ),
    -63,
    -71,
    126,
    142,
  );
/** Whoever has got the lunch box eats, and those who act lying down do not get up for it. */
const eating = (look: PersonOptions, index: number) => {
  // Sleepers sleep on; the others take one of four moods in turn, replacing the one they waited
  // with. Index 5 waited sick and eats happy, since 5 % 4 is 1.
  const mood = look.mood === 'sleep' ? 'sleep' : (['love', 'happy', 'laugh', 'smug'] as const)[index % 4];
  // Drawn once for both layouts; the lying one shrinks it to 46 further down.
  const lunch = prop('lunch-box', 90);
  // Even queues stand and leave here with an upright portrait. Index 6 is in queue 2 and stands;
  // index 4 is in queue 1 and goes on to the pillow.
  if (!((PLACES[index] ?? 0) % 2)) return portrait({ ...look, mood }, lunch, { side: 54, x: 22, y: 50, below: 60 });
  // The portrait is tipped over by 84 onto the pillow. The lunch box is placed outside that turn,
  // so it stays upright, and comes last, so it lies on top. The frame has the same numbers as the
  // one in waits, which keeps a filled place as large as an empty one.
  return framed(
    stack(
      at(pillow(78), -22, 36),
      at(portrait({ ...look, mood, shadow: false }), 6, 16, { turn: -84, scale: 0.78 }),
      at(fit(lunch, 46, 46), 38, -12),
    ),
    -63,
    -71,
    126,
    142,
  );
};
/** Each grade queues in the set that it plays in. */
const SETS: readonly (readonly [sky: string, ground: string, behind: Drawing])[] = [
  [
    '#8E2F4A',
    '#C98A50',
    stack(
      line(Array.from({ length: 10 }, (_, k) => `M${k * 40 - 180},-70V70`).join(''), '#A83D58', 13),
      fill('M-150,-62L-70,72H-186zM150,-62L186,72H70z', '#FFE9A8', { opacity: 0.34 }),
    ),
  ],
  [
    '#F2CF9A',
    '#B98450',
    stack(
      [-118, 0, 118].map((x) =>
        stack(
          cel(roundRect(x - 44, -48, 88, 84, 4), '#FFF6E3', { line: 4 }),
          line(`M${x - 15},-48v84M${x + 15},-48v84M${x - 44},-20h88M${x - 44},8h88`, '#9A5F3C', 5),
        ),
      ),
    ),
  ],
  [
    '#D9584A',
    '#CFC4B0',
    stack(
      at(tiledRoof(420, 30, '#E8B23D'), 0, -34),
      Array.from({ length: 18 }, (_, k) => fill(ellipse(((k % 9) - 4) * 42, k < 9 ? 4 : 38, 6), '#F7D27A')),
    ),
  ],
  ['#9CC4E8', '#C9B49A', stack(at(skyline(420, '#7C9FC9'), -210, 62), prop('movie-camera', 54, { x: -146, y: -26 }))],
  [
    '#BFE3C4',
    '#86B76A',
    stack(
      [-140, -30, 84, 160].map((x, k) => at(bush({ width: 110, colour: k % 2 ? '#5FA868' : '#78BC72' }), x, 66)),
      prop('rock', 60, { x: 140, y: 30 }),
    ),
  ],
];
/** Those with three sentences stand in two rows. */
const moreOf = (i: number) => (Math.floor(i / 2) === 1 ? 98 : 0);
/**
 * Both queues of a grade share one set; the odd one is the same place at night, under a dark veil
 * and a moon.
 */
const backdrop = (i: number) => {
  // Queues 2 and 3 both read entry 1. The ten queues on the wall stay within the five sets, so the
  // defaults do not show there.
  const [sky = '#FFFFFF', ground = '#FFFFFF', behind = stack()] = SETS[Math.floor(i / 2)] ?? [];
  // Begins at -62, three units above the lower edge of the header, so no gap shows between them.
  // It ends at 99, or at 197 in the taller row, two units inside the card.
  const area = roundRect(-180, -62, 360, 161 + moreOf(i), 9);
  // Roofs, bushes and the ground reach past the area, and the clip trims them to its rounded
  // corners. The order matters: the ground covers the foot of the set, the veil darkens both, and
  // the moon comes after the veil so that it stays bright.
  return clipTo(
    stack(
      fill(area, sky),
      behind,
      fill(`M-182,62H182V${101 + moreOf(i)}H-182z`, ground),
      i % 2 ? fill(area, '#3B2F7A', { opacity: 0.4 }) : false,
      i % 2 ? prop('crescent-moon', 34, { x: 152, y: -34 }) : false,
    ),
    area,
  );
};
/**
 * Draws one panel of the wall. Its geometry is worked out again in the queue function of scene.ts,
 * where the people are seated, so a change of position or size here has to be made there as well.
 */
const queue = (i: number) => {
  const row = Math.floor(i / 2);
  // Down is positive here, the reverse of the scene. Rows are 206 apart for panels 202 high, which
  // leaves 4 between them. Row 1 is 98 taller and grows only downwards, so the rows after it move
  // down by 98: row 2 is at 412 - 348 + 98 = 162.
  const [x, y] = [i % 2 ? 186 : -186, row * 206 - 348 + (row > 1 ? 98 : 0)];
  // The defaults cover a row outside the table; indexes 0 to 9 give rows 0 to 4, which are all
  // there.
  const [name = '', colour = C.red, sign = stack()] = GRADES[row] ?? [];
  // The header is drawn after the backdrop so that it covers its upper edge. At its right end a
  // pillow marks a lying queue and footprints a standing one. The origin is the middle of a panel
  // of normal height, even for the taller ones.
  return at(
    stack(
      cel(roundRect(-182, -101, 364, 202 + moreOf(i), 12), '#FFF6E3', { line: 4.5 }),
      backdrop(i),
      fill(roundRect(-178, -97, 356, 38, 9), colour),
      at(fit(sign, 40, 34), -152, -78),
      at(words(name, 25, { colour: '#FFFFFF', line: 5 }), -20, -78),
      i % 2 ? at(fit(pillow(60), 46, 34), 140, -78) : prop('footprints', 32, { x: 144, y: -78 }),
    ),
    x,
    y,
  );
};

/** On its pole, held where the origin is. */
const parasol = (size: number) =>
  at(
    stack(
      rod('M0,120V-190', '#8A5A3C', 9),
      cel(
        'M-168,-170Q-140,-262 0,-268Q140,-262 168,-170Q140,-186 112,-168Q84,-186 56,-168Q28,-186 0,-168Q-28,-186 -56,-168Q-84,-186 -112,-168Q-140,-186 -168,-170z',
        '#F7C948',
        {
          inside: fill(
            'M-112,-168Q-84,-250 0,-268Q-20,-220 -56,-168Q-84,-186 -112,-168zM112,-168Q84,-250 0,-268Q20,-220 56,-168Q84,-186 112,-168z',
            '#E8455E',
          ),
        },
      ),
    ),
    0,
    0,
    { scale: size },
  );
/**
 * Shared by bearer and sits, so that the child under the parasol and the one on the throne are
 * recognisably the same. What follows the spread there sets mood and pose.
 */
const BEARER: PersonOptions = { age: 'child', hair: 'crew', skin: 'tan', outfit: 'tee', colour: C.teal };
/**
 * Shared by peeks and emperor. Entry 17 of LOOKS35 and the banner spell out the same look for
 * themselves, so a change of costume has to be made there too.
 */
const EMPEROR: PersonOptions = { as: 'emperor', wears: ['beadCrown', 'beard'] };
/** What is a palace from the front is a board on bamboo poles. */
const backdropOf = (width: number, height: number) => {
  // Everything is measured from the middle: a board of 560 by 470 gives 280 and 235.
  const [w, h] = [width / 2, height / 2];
  // The poles come first so that the board hides their middle. They lean outwards, from 0.8 of the
  // half width to 0.88, and stand out 30 above and 130 below. The palace is clipped 14 inside the
  // board, which leaves a wooden rim and cuts off a roof that is 60 wider than the board.
  return stack(
    [-0.8, 0.8].map((x) => rod(`M${w * x},${-h - 30}L${w * x * 1.1},${h + 130}`, '#D9B25A', 17)),
    cel(roundRect(-w, -h, width, height, 6), '#C98A50'),
    clipTo(
      stack(
        fill(`M${-w},${-h}H${w}V${h}H${-w}z`, '#D9584A'),
        [-0.7, -0.24, 0.24, 0.7].map((x) => cel(`M${w * x - 18},${-h}h36V${h}h-36z`, '#B8392F')),
        at(tiledRoof(width + 60, 90, '#E8B23D'), 0, -h + 120),
        cel(`M${-w},${h - 70}H${w}V${h}H${-w}z`, '#EDE3D0'),
      ),
      roundRect(-w + 14, -h + 14, width - 28, height - 28, 4),
    ),
  );
};

/**
 * The names are what the scene asks for: a bare number is a waiting card, done with a number the
 * same person eating, and empty with a number the free place of a queue, counted from 1. The
 * panels are painted last on the wall, over its palace front. In holds, the position matches
 * armsDo: the cook's ladle is second because the second arm waves. The parasol passes from the
 * bearer to the emperor, who carries it larger in the closing picture.
 */
export default pictures('f22582', {
  wall: framed(
    stack(
      fill('M-500,-760H500V760H-500z', '#D9A066'),
      fill('M-500,-760H500V-440H-500z', '#D9584A'),
      [-340, -170, 0, 170, 340].map((x) => cel(`M${x - 15},-700h30V-440h-30z`, '#B8392F')),
      at(tiledRoof(1040, 70, '#E8B23D'), 0, -596),
      cel('M-520,-484H520V-440H-520z', '#E8C48A'),
      Array.from({ length: 10 }, (_, i) => queue(i)),
    ),
    -500,
    -760,
    1000,
    1520,
  ),
  ...Object.fromEntries(
    LOOKS35.flatMap((look, i) => [
      [i + 1, extra(look, i)],
      [`done${i + 1}`, eating(look, i)],
    ]),
  ),
  ...Object.fromEntries(QUEUES.map((_, i) => [`empty${i + 1}`, waits(i % 2 === 1)])),
  cook: guest('盒饭师傅', {
    as: 'cook',
    weight: 0.8,
    wears: ['chef', 'moustache'],
    mood: 'talk',
    armsDo: ['hips', 'wave'],
    holds: [undefined, ladle(110)],
  }),
  counter: table({ width: 250, height: 70 }),
  /** He has held it since six, over everything but himself. */
  bearer: live('chengGuo', {
    ...BEARER,
    mood: 'sad',
    armsDo: ['wave', 'stand'],
    holds: [at(parasol(0.94), 0, 0, { turn: -22 }), undefined],
  }),
  crate: onFeet(box({ width: 92 })),
  lion: at(stoneLion(), 0, 0, { scale: 0.62 }),
  director: guest('导演', {
    wears: ['sunglasses', ['cap', '#3F6FA8']],
    outfit: 'vest',
    mood: 'talk',
    armsDo: ['phone', 'hips'],
  }),
  boxes: stack(
    onFeet(prop('lunch-box', 92)),
    at(onFeet(prop('lunch-box', 92)), 8, -34),
    at(prop('poultry-leg', 70), 10, -92),
  ),

  lunch: ownScreen(
    fill('M0,0H1000V1100H0z', '#9FDCF5'),
    cel(ellipse(850, 560, 70), '#FFE36B', { line: 7 }),
    fill('M0,1010H1000V1750H0z', '#E8C48A'),
    line('M0,1010H1000', '#B98450', 8),
    put(backdropOf(560, 470), 400, 780),
  ),
  throne: throne(),
  /** His crown is higher than the lion. */
  peeks: guest('皇上二', { ...EMPEROR, mood: 'shy', look: 1, shadow: false }),
  sits: guest('撑伞的', {
    ...BEARER,
    mood: 'love',
    pose: 'sit',
    shadow: false,
    armsDo: ['sit', 'eat'],
    holds: [undefined, prop('poultry-leg', 110, { turn: 180 })],
  }),
  emperor: guest('皇上', {
    ...EMPEROR,
    mood: 'happy',
    armsDo: ['wave', 'hips'],
    holds: [at(parasol(1.35), 0, 0, { turn: -16 }), undefined],
  }),
  bows: stack(
    at(
      person({
        ...LOOKS35[12],
        side: 'right',
        pose: 'propose',
        mood: 'laugh',
        holds: [undefined, prop('lunch-box', 80)],
      }),
      0,
      0,
    ),
    at(
      person({
        ...LOOKS35[18],
        side: 'right',
        pose: 'propose',
        mood: 'happy',
        holds: [undefined, prop('lunch-box', 80)],
      }),
      -70,
      76,
    ),
  ),
  lies: stack(
    at(pillow(120), -170, -40),
    lying({ ...LOOKS35[13], mood: 'sleep', shadow: false }),
    at(onFeet(prop('lunch-box', 80)), 20, -66),
  ),
  banner: poster(
    '#F2804E',
    'rays',
    [portrait({ as: 'emperor', wears: ['beadCrown', 'beard'], mood: 'shy' }), 100, 106, { scale: 1.12 }],
    [prop('lunch-box', 110), 212, 116, { turn: -8 }],
  ),
});
