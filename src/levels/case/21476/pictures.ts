import {
  C,
  cast,
  cel,
  centred,
  ellipse,
  fill,
  line,
  live,
  path,
  prop,
  rigOf,
  row,
  stack,
  words,
} from '../../../../kit/index.ts';
import { bookshelf, clock, desk, officeChair, place, poster, put, scene } from '../../../../kit/places/index.ts';
import { bottle } from '../../../../kit/props/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

const office = (time: 'day' | 'night' = 'day') => place('office', { things: 'none', time });
const furniture = [
  put(bookshelf({ width: 150, height: 320 }), 900, 540),
  put(desk({ width: 260, height: 128 }), 180, 560),
  put(prop('desktop-computer', 110), 180, 378),
  put(poster('财源广进', { width: 190, turn: 3 }), 706, 168),
  put(clock({ size: 70, hour: 9.1, colour: C.blue }), 862, 130),
  put(officeChair(), 640, 560),
  put(prop('wastebasket', 64), 736, 540),
];
/** 郝总 closed the scene himself. */
const tape = stack(
  cel('M-560,-17H560V17H-560z', '#FFD23F', { line: 4 }),
  centred(
    row(
      Array.from({ length: 6 }, () => words('案发现场 别踩', 22, { colour: '#3D2436' })),
      34,
    ),
  ),
);
const chalk = line(
  'M-150,20Q-160,-70 -70,-78Q-20,-120 40,-84Q140,-90 138,-10Q150,74 40,72Q-130,90 -150,20z',
  '#FFFFFF',
  6,
  {
    dash: '16 9',
  },
);
const scenery = [...furniture, put(tape, 500, 452, { turn: -2 }), put(chalk, 540, 640)];
const tree = prop('potted-plant', 190);
const fallen = prop('potted-plant', 190, { turn: -78 });
const ivy = row([prop('herb', 74), prop('herb', 80), prop('herb', 70), prop('herb', 78)], -14);
/** The tree on the sill, as far as the ivy has pushed it. */
const pushed = (turn: number) => [put(ivy, 390 + turn, 246), put(prop('potted-plant', 120, { turn }), 610 + turn, 250)];
const bag = prop('handbag', 230);

export default pictures('f21476', {
  bg1: scene(office(), ...scenery, put(fallen, 520, 620)),
  bg2: scene(office(), ...scenery),
  bg3: scene(office(), ...furniture, put(desk({ width: 420, height: 120 }), 500, 690)),
  bg4: scene(office(), ...scenery, put(fallen, 720, 640)),
  bg5: scene(office(), ...furniture, put(ivy, 420, 246)),
  bg6: scene(
    office(),
    ...furniture,
    put(ivy, 420, 246),
    put(tree, 520, 600),
    put(cast('duanAn', { mood: 'happy', pose: 'wave' }), 300, 700, { scale: 0.82 }),
    put(cast('boss', { mood: 'love' }), 730, 704, { scale: 0.82 }),
  ),
  night: scene(
    office('night'),
    ...furniture,
    put(tree, 560, 600),
    put(cast('zhongLi', { mood: 'love', pose: 'give' }), 420, 700, { scale: 0.82 }),
  ),
  snore: scene(
    office('night'),
    ...furniture,
    put(cast('rider', { mood: 'sleep', pose: 'sit' }), 500, 700, { scale: 0.86 }),
  ),
  doctor: scene(place('hospital', { things: 'furniture' }), put(tree, 600, 640)),
  truth0: scene(office(), ...furniture, ...pushed(8)),
  truth1: scene(office(), ...furniture, ...pushed(24)),
  truth2: scene(office(), ...furniture, put(ivy, 420, 246), put(fallen, 520, 620)),
  man: live('duanAn', { mood: 'doubt', pose: 'think', look: 1 }),
  weeping: live('boss', { mood: 'cry', pose: 'cover' }),
  raging: live('boss', { mood: 'angry', pose: 'scold' }),
  mei: live('doctor', { mood: 'calm', pose: 'point' }),
  bao: rigOf(bag, { daiji: 'still', animation1: 'shake' }),
  1: stack(fill(ellipse(0, 8, 62, 20), '#7A4632'), fill(ellipse(-10, 0, 40, 14), '#9A5A3C')),
  2: stack(prop('leaf-fluttering-in-wind', 74), prop('kiss-mark', 30)),
  3: prop('lotion-bottle', 84),
  4: stack(
    cel(path`M-30,-20H30V34H-30z`, '#FFFFFF', { shade: '#D9D3EC' }),
    line('M0,-20V-44', C.blue, 7),
    prop('ribbon', 34, { y: 6 }),
  ),
  10: ivy,
  11: prop('money-pouch', 92),
  12: bottle('药', { height: 110 }),
  13: line('M-90,10Q-40,-10 0,6T90,0', '#9A5A3C', 14, { dash: '26 18' }),
  banner: card.through(
    '#4A8A5C',
    ellipse(132, 84, 74),
    ['#CFEFC8', [prop('leaf-fluttering-in-wind', 190), 120, 96], [prop('kiss-mark', 70), 140, 76]],
    '#C9D3E2',
    [line('M0,0L70,62', '#3D2436', 34), 198, 142],
    [line('M0,0L70,62', '#8A5236', 24), 198, 142],
  ),
});
