/** A letter that lay in the autumn rain before the letter boxes; twelve words are gone, and the tenderness has stayed. */
import {
  anchors,
  at,
  card,
  cel,
  cutWord,
  type Drawing,
  ellipse,
  fill,
  framed,
  grip,
  LOOKS,
  letterBoxes,
  line,
  live,
  path,
  person,
  pictures,
  place,
  prop,
  put,
  rod,
  rope,
  roundRect,
  scene,
  shine,
  silhouette,
  stack,
  vapour,
  words,
} from '../../../../kit/index.ts';

/**
 * The place in this list makes the id, counted from 1: the third word is piece 3 and fills [3] in
 * the letter. Inserting or moving a word shifts the pictures against the sentences, the needs and
 * the links.
 */
const WORDS = ['红烧排骨', '出锅', '站', '队', '香味', '油', '软', '骨头', '医生', '周六', '白饭', '你的汤'];
/**
 * Dealt out in turn, so words 1, 5 and 9 share the first colour.
 */
const COLOURS = ['#FFD0DC', '#E5DAFF', '#FFE9C4', '#D3F0EE'];
/**
 * The last picture asks for the same landing on its own, so a change of place or hour belongs in
 * both.
 */
const hall = (size: 'full') => scene(place('stairs.landing', { size, time: 'evening', things: 'none', count: 1 }));

/** Braised ribs with a bone at either end. */
const rib = (x: number, y: number, turn: number) =>
  at(
    stack(
      cel(ellipse(-44, 0, 13, 11), '#FFF6E3', { line: 4 }),
      cel(ellipse(44, 0, 13, 11), '#FFF6E3', { line: 4 }),
      cel(roundRect(-40, -23, 80, 46, 18), '#A84A22', { line: 5, inside: line('M-22,-8Q0,-16 20,-8', '#E08A4A', 6) }),
    ),
    x,
    y,
    { turn },
  );
/** A dish of them under a bride's veil; with the cloth on its table, its shadow has a waist. */
const bride = stack(
  cel('M-46,-226H46Q52,-120 128,0Q0,18 -128,0Q-52,-120 -46,-226z', '#FFF6F0', {
    inside: line('M-18,-190Q-26,-90 -58,10M18,-190Q26,-90 58,10M0,-190V10', '#E9CFC8', 6),
  }),
  cel('M-50,-204H50V-176H-50z', '#E0303F'),
  cel('M-6,-176L-44,-146L-36,-190zM6,-176L44,-146L36,-190z', '#E0303F', { line: 4 }),
  cel('M-112,-242H112Q96,-206 50,-206H-50Q-96,-206 -112,-242z', '#FFFFFF', {
    inside: line('M-104,-230H104', '#5B9BD0', 7),
  }),
  at(stack(rib(-70, 0, 8), rib(14, 4, -6), rib(82, -2, 10), rib(-30, -44, -14), rib(44, -44, 12)), -4, -258, {
    scale: 0.84,
  }),
  cel(
    'M-84,-290Q-96,-404 0,-412Q96,-404 84,-290L62,-302L42,-286L20,-302L0,-284L-20,-302L-42,-286L-62,-302z',
    '#E0303F',
    {
      inside: stack(
        line('M-76,-314Q0,-294 76,-314', '#FFD468', 7),
        at(words('囍', 56, { colour: '#FFD468' }), 0, -354),
      ),
    },
  ),
  cel(ellipse(0, -416, 16, 14), '#FFD468', { line: 4 }),
);
/**
 * One colour for all shadows on the sheet, so that those of the links look cast by the same lamp
 * as suitor and bride.
 */
const PALE = '#A87F68';
/**
 * The scene scales once more: the suitor ends at 0.4 * 2.2 = 0.88 of his drawn size, the bride at
 * 1 * 0.68.
 */
const shadowOf = (who: Drawing, scale = 0.4) => at(silhouette(who, PALE), 0, 0, { scale });
/**
 * The shadow, the man of the last scene and the banner all start from this look, so the outline
 * fits him when he appears. His shadow on the ground is off, or it would become part of the
 * silhouette.
 */
const SUITOR = { ...LOOKS.boss, side: 'right', pose: 'propose', shadow: false } as const;
const peg = cel(roundRect(-9, -23, 18, 46, 5), '#E8A24C', { line: 4 });
/**
 * The stem comes first, so that the leaf covers its upper end.
 */
const ginkgo = stack(
  rod('M0,34Q2,14 0,4', '#C99A2A', 6, { line: 3 }),
  cel('M0,10Q-16,-14 -42,-20Q-30,-46 -3,-44L0,-26L3,-44Q30,-46 42,-20Q16,-14 0,10z', '#FFD13D', { line: 4 }),
);
/**
 * From back to front: the cord, the paper, the glow on it, and the pegs last, because they have to
 * grip both cord and paper.
 */
const letter = stack(
  line('M-400,-344Q60,-322 400,-344', '#3D2436', 5),
  cel('M-380,-334Q-60,-318 294,-332Q304,-100 294,120T300,340Q100,352 -110,340T-380,344z', '#FFF3E6', { line: 5 }),
  // The lamp behind it.
  at(shine(330, '#FFDF70'), -40, 200),
  [-300, 240].map((x) => at(peg, x, -333)),
);
/**
 * Drawn from the hand at from, which is its origin, over to the other one.
 */
const tube = (from: readonly number[], to: readonly number[]) => {
  // The heights are subtracted the other way round because the hands count upward and a path
  // counts downward. From -40, 100 to 40, 120 gives x = 80 and y = -20, a far end that lies
  // higher. A missing coordinate counts as 0.
  const [x = 0, y = 0] = [(to[0] ?? 0) - (from[0] ?? 0), (from[1] ?? 0) - (to[1] ?? 0)];
  // Between level hands the tube sags to 35 in the middle, and the disc, at 40 with a radius of
  // 22, covers that point.
  return stack(
    rod(path`M0,0Q${x / 2},${y + 70} ${x},${y}`, '#3F4A66', 9, { line: 3 }),
    // The ends for the ears.
    rod('M0,0Q-34,-20 -30,-58M0,0Q16,-30 -2,-66', '#C9D3E2', 7, { line: 3 }),
    fill(ellipse(-30, -62, 9, 8) + ellipse(-2, -70, 9, 8), '#3D2436'),
    cel(ellipse(x / 2, y / 2 + 40, 22), '#C9D3E2', { line: 4 }),
  );
};
const DOCTOR = { ...LOOKS.doctor, pose: 'bar', mood: 'smug' } as const;
/**
 * Measured on the very look that meiShi is drawn with. Another pose given there alone would leave
 * the tube hanging beside the hands.
 */
const hands = anchors(DOCTOR);

/**
 * link5, link9 and link11 carry the ids of their words: vapour for the smell, the doctor, and the
 * rice. The bride's shadow and the dish of ribs at the end come from one drawing, so the outline
 * gives the answer honestly.
 */
export default pictures('f23592', {
  wall: framed(at(hall('full'), 0, 150), -500, -400, 1000, 800),
  boxes: letterBoxes({ columns: 1, rows: 3 }),
  duanAn: live('duanAn', {
    mood: 'doubt',
    look: -1,
    tilt: 8,
  }),
  letter: framed(letter, -500, -400, 1000, 800),
  suitor: shadowOf(person(SUITOR)),
  bride: shadowOf(bride, 1),
  link5: silhouette(vapour(60, 2), PALE),
  link9: shadowOf(person({ ...DOCTOR, shadow: false }), 0.64),
  link11: silhouette(prop('cooked-rice', 48), PALE),
  leaf: at(ginkgo, 0, 0, { turn: 24 }),
  ...Object.fromEntries(WORDS.map((word, i) => [i + 1, cutWord(word, COLOURS[i % 4])])),

  fingers: at(grip(LOOKS.duanAn), 0, 0, { turn: 90 }),
  proposal: scene(
    place('stairs.landing', { size: 'full', time: 'evening', things: 'none', count: 1 }),
    put(rope([-500, 0], [500, -20], { slack: 50 }), 500, 560),
    put(peg, 236, 596),
    put(peg, 690, 590),
    ...[620, 440].map((x, i) => put(ginkgo, x, 1280 + i * 40, { turn: i * 70 })),
  ),
  ribs: stack(bride, at(vapour(110, 3), 0, -440)),
  boss: live('boss', {
    ...SUITOR,
    mood: 'shy',
    armsDo: ['give', 'give'],
    holds: [undefined, stack(prop('rose', 76, { x: 26, y: -96 }), prop('cooked-rice', 110, { y: -30 }))],
  }),
  meiShi: live('doctor', { ...DOCTOR, look: -1, holds: [tube(hands.leftHand, hands.rightHand), undefined] }),
  banner: card.plain(
    '#FFE9B8',
    [shine(170, '#FFF6D0'), 150, 110],
    [silhouette(person({ ...SUITOR, armsDo: ['give', 'give'] }), '#5A3A5E'), 92, 186, { scale: 0.46 }],
    [silhouette(bride, '#5A3A5E'), 226, 190, { scale: 0.34 }],
    [prop('rose', 52), 146, 106, { turn: 12 }],
    [silhouette(vapour(50, 2), '#8A6A8E'), 226, 46],
  ),
});
