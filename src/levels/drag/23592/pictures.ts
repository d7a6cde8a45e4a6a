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
  note,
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

const WORDS = ['红烧排骨', '出锅', '站', '队', '香味', '油', '软', '骨头', '医生', '周六', '白饭', '你的汤'];
const COLOURS = ['#FFD0DC', '#E5DAFF', '#FFE9C4', '#D3F0EE'];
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
/** A dish of them on a stool, under a bride's veil. */
const bride = stack(
  cel(roundRect(-72, -170, 20, 170, 6), '#B5713F'),
  cel(roundRect(52, -170, 20, 170, 6), '#B5713F'),
  cel(roundRect(-96, -190, 192, 30, 10), '#C98A54'),
  cel('M-140,-232H140Q120,-190 60,-190H-60Q-120,-190 -140,-232z', '#FFFFFF', {
    inside: line('M-130,-220H130', '#5B9BD0', 7),
  }),
  [rib(-86, -246, 8), rib(4, -242, -6), rib(88, -248, 10), rib(-46, -290, -14), rib(46, -290, 12), rib(0, -330, 4)],
  cel(
    'M-104,-284Q-120,-396 0,-404Q120,-396 104,-284L78,-296L52,-278L26,-294L0,-276L-26,-294L-52,-278L-78,-296z',
    '#E0303F',
    {
      inside: stack(
        line('M-96,-306Q0,-282 96,-306', '#FFD468', 7),
        at(words('囍', 62, { colour: '#FFD468' }), 0, -344),
      ),
    },
  ),
  cel(ellipse(0, -410, 18, 16), '#FFD468', { line: 4 }),
);
const PALE = '#CBA98E';
const shadowOf = (who: Drawing, scale = 0.4) => at(silhouette(who, PALE), 0, 0, { scale });
const SUITOR = { ...LOOKS.boss, side: 'right', pose: 'propose', shadow: false } as const;
const peg = cel(roundRect(-9, -23, 18, 46, 5), '#E8A24C', { line: 4 });
const ginkgo = stack(
  rod('M0,34Q2,14 0,4', '#C99A2A', 6, { line: 3 }),
  cel('M0,10Q-16,-14 -42,-20Q-30,-46 -3,-44L0,-26L3,-44Q30,-46 42,-20Q16,-14 0,10z', '#FFD13D', { line: 4 }),
);
const letter = stack(
  line('M-400,-344Q60,-322 400,-344', '#3D2436', 5),
  cel(
    'M-212,-334Q60,-318 346,-332Q356,-100 346,120T352,340Q150,352 -10,340T-214,344Q-204,120 -212,-20T-212,-334z',
    '#FFF3E6',
    { line: 5 },
  ),
  // Not all of it was rain: a bowl stood there, and somebody's fingers were greasy.
  fill(ellipse(-90, -160, 84, 46), '#C9DCEB', { opacity: 0.5 }),
  line(ellipse(262, -70, 70, 66), '#D99A5B', 12, { opacity: 0.5 }),
  line(ellipse(250, -62, 70, 66), '#D99A5B', 4, { opacity: 0.4 }),
  fill([ellipse(196, -268, 26, 20), ellipse(232, -284, 13, 11), ellipse(176, -236, 9, 8)].join(''), '#B5602E', {
    opacity: 0.4,
  }),
  at(shine(230, '#FFE58A'), 70, 250),
  [-180, 310].map((x) => at(peg, x, -333)),
);
const tube = (from: readonly number[], to: readonly number[]) => {
  const [x = 0, y = 0] = [(to[0] ?? 0) - (from[0] ?? 0), (from[1] ?? 0) - (to[1] ?? 0)];
  return stack(
    rod(path`M0,0Q${x / 2},${y + 70} ${x},${y}`, '#3F4A66', 9, { line: 3 }),
    // The ends for the ears.
    rod('M0,0Q-34,-20 -30,-58M0,0Q16,-30 -2,-66', '#C9D3E2', 7, { line: 3 }),
    fill(ellipse(-30, -62, 9, 8) + ellipse(-2, -70, 9, 8), '#3D2436'),
    cel(ellipse(x / 2, y / 2 + 40, 22), '#C9D3E2', { line: 4 }),
  );
};
const DOCTOR = { ...LOOKS.doctor, pose: 'bar', mood: 'smug' } as const;
const hands = anchors(DOCTOR);

export default pictures('f23592', {
  wall: framed(at(hall('full'), 0, 150), -500, -400, 1000, 800),
  boxes: letterBoxes({ columns: 2, rows: 2 }),
  duanAn: live('duanAn', {
    mood: 'doubt',
    look: 1,
    tilt: 8,
    armsDo: [{ to: [-16, 176] }, { to: [96, 262] }],
    holds: [prop('magnifying-glass-tilted-left', 78, { x: -4, y: -36 }), undefined],
  }),
  letter: framed(letter, -500, -400, 1000, 800),
  suitor: shadowOf(person(SUITOR)),
  bride: shadowOf(bride, 1),
  link5: silhouette(vapour(60, 2), PALE),
  link9: shadowOf(person({ ...DOCTOR, shadow: false }), 0.52),
  link11: silhouette(prop('cooked-rice', 48), PALE),
  leaf: at(ginkgo, 0, 0, { turn: 24 }),
  ...Object.fromEntries(WORDS.map((word, i) => [i + 1, cutWord(word, COLOURS[i % 4])])),

  fingers: at(grip(LOOKS.duanAn), 0, 0, { turn: -90 }),
  proposal: scene(
    place('stairs.landing', { size: 'full', time: 'evening', things: 'none', count: 1 }),
    put(rope([-500, 0], [500, -20], { slack: 50 }), 500, 560),
    put(peg, 236, 596),
    put(peg, 690, 590),
    ...[620, 440].map((x, i) => put(ginkgo, x, 1280 + i * 40, { turn: i * 70 })),
  ),
  reader: live('duanAn', { mood: 'shock', shows: note(['情书'], { width: 150, height: 120, size: 46 }) }),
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
