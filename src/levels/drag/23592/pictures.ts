/** A letter that lay in the autumn rain before the letter boxes; twelve words are gone, and the tenderness has stayed. */
import {
  at,
  bust,
  calendar,
  card,
  cel,
  cutWord,
  type Drawing,
  dyed,
  ellipse,
  fill,
  framed,
  LOOKS,
  line,
  pictures,
  place,
  prop,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const WORDS = ['红烧排骨', '出锅', '站', '队', '香味', '油', '软', '骨头', '医生', '周六', '白饭', '你的汤'];
const COLOURS = ['#FFD0DC', '#E5DAFF', '#FFE9C4', '#D3F0EE'];
const lane = scene(place('lane.wall', { size: 'full', time: 'evening', weather: 'rain', things: 'none' }));
const paper = stack(
  cel(
    'M-340,-310Q-180,-336 0,-318T342,-322Q352,-100 338,60T344,318Q150,336 -20,322T-344,326Q-352,120 -338,-20T-340,-310z',
    '#FFF3E6',
    { line: 5 },
  ),
  fill(
    [
      ellipse(-200, -40, 110, 60),
      ellipse(180, 130, 130, 66),
      ellipse(60, -220, 120, 46),
      ellipse(-120, 250, 120, 40),
    ].join(''),
    '#C9DCEB',
    { opacity: 0.55 },
  ),
  line('M-300,300Q-100,312 60,302', '#D9C3B0', 4),
);
const leaf = (x: number, y: number, turn: number) => at(dyed(prop('maple-leaf', 60), '#F2B33D'), x, y, { turn });

/** What a detective pins beside each word. */
const pinned = (thing: Drawing, turn = 0) =>
  at(
    stack(
      cel(roundRect(-38, -38, 76, 76, 4), '#FFFFFF', { line: 4 }),
      thing,
      cel(ellipse(0, -36, 7), '#E8455E', { line: 3 }),
    ),
    0,
    0,
    { turn },
  );
const CLUES: Record<string, Drawing> = {
  1: pinned(prop('meat-on-bone', 60), 6),
  2: pinned(prop('pot-of-food', 58), -5),
  5: pinned(prop('nose', 52), -6),
  8: pinned(prop('bone', 56), -4),
  10: pinned(calendar('六', '周', 58), -6),
  12: pinned(prop('bowl-with-spoon', 56), -5),
};

export default pictures('f23592', {
  ...Object.fromEntries(Object.entries(CLUES).map(([id, clue]) => [`link${id}`, clue])),
  caught: stack(
    cel(roundRect(-150, -136, 300, 300, 10), '#FFFFFF', { line: 6 }),
    fill(roundRect(-134, -120, 268, 220, 4), '#A9C3D9'),
    line('M0,-170V-136', '#3D2436', 5),
    cel(ellipse(0, -134, 12), '#E8455E', { line: 4 }),
    at(bust({ ...LOOKS.doctor, mood: 'smug', look: -1 }, 60), 56, 84, { scale: 1 }),
    at(bust({ ...LOOKS.boss, mood: 'shy' }, 60), -48, 100, { scale: 1 }),
    prop('cooked-rice', 70, { x: -48, y: 90 }),
  ),
  wall: framed(
    stack(at(lane, 0, -420), paper, leaf(-310, -300, 20), leaf(318, 290, -30), leaf(300, -318, 70)),
    -500,
    -400,
    1000,
    800,
  ),
  ...Object.fromEntries(WORDS.map((word, i) => [i + 1, cutWord(word, COLOURS[i % 4])])),
  banner: card.plain(
    '#6C8FB5',
    [
      stack(
        cel(roundRect(-66, -46, 132, 92, 5), '#FFF3E6'),
        prop('red-heart', 60),
        fill(ellipse(30, 22, 34, 18), '#C9DCEB', { opacity: 0.8 }),
      ),
      96,
      104,
      { turn: -10 },
    ],
    [prop('magnifying-glass-tilted-left', 150), 190, 96],
    [prop('meat-on-bone', 62), 172, 74],
  ),
});
