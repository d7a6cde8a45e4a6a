/** The room of a thief without success on the morning after a burglary. It has never looked better. */
import {
  at,
  C,
  cast,
  cel,
  clock,
  type Drawing,
  ellipse,
  fill,
  guest,
  line,
  live,
  note,
  pictures,
  place,
  polygon,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  vase,
  WOOD,
  words,
} from '../../../../kit/index.ts';

const wardrobe_ = (open: boolean) =>
  stack(
    cel(roundRect(-86, -190, 172, 330, 8), '#6FA08F'),
    open
      ? [
          fill(roundRect(-72, -176, 144, 300, 4), '#3B2F5A'),
          cel(polygon([-86, -184], [-126, -164], [-126, 152], [-86, 134]), '#86B8A6'),
        ]
      : [
          cel(roundRect(-74, -176, 70, 300, 4), '#86B8A6'),
          cel(roundRect(4, -176, 70, 300, 4), '#86B8A6'),
          cel(ellipse(-14, -10, 6), C.yellow, { line: 3 }),
          cel(ellipse(14, -10, 6), C.yellow, { line: 3 }),
        ],
  );
const shine = (thing: Drawing) =>
  stack(thing, prop('sparkles', 30, { x: thing.x + thing.width - 8, y: thing.y + 10, line: 3 }));
const sheet = (title: string, rows: string[], colour: string) =>
  stack(
    cel(roundRect(-220, -200, 440, 400, 18), colour),
    at(words(title, 54), 0, -110),
    rows.map((text, i) => at(words(text, 38), 0, -20 + i * 70)),
  );

export default pictures('f21108', {
  bg: scene(place('oneRoom.room', { time: 'dawn', state: 'plain' })),
  duanAn: live('duanAn', { pose: 'think', mood: 'doubt', look: 1 }),
  thief: live('thief', { pose: 'cover', mood: 'shock', look: -1 }),
  man: guest('柜里的人', {
    hair: 'crew',
    outfit: 'apron',
    colour: '#7CC7B0',
    pose: 'hold',
    mood: 'shy',
    holds: [undefined, prop('bowl-with-spoon', 50)],
  }),
  banner: poster(
    '#FFCB3D',
    'rays',
    [cast('thief', { pose: 'cover', mood: 'cry' }), 92, 312, { scale: 0.84 }],
    [shine(prop('bowl-with-spoon', 96)), 212, 116],
  ),
  guizi: wardrobe_(false),
  guizi2: wardrobe_(true),
  ticketBig: sheet('九路末班车', ['昨晚十一点', '一人，带抹布'], '#FFE9BC'),
  paperBig: sheet('谢谢你', ['上回的事', '一直没机会还'], '#FFF6E3'),
  phoneBig: sheet('未接来电 12', ['“在家吗”', '“不在就好”'], '#DDF0FA'),
  1: prop('ticket', 66),
  2: note(['谢谢'], { width: 66, height: 52, turn: 6 }),
  3: stack(prop('mobile-phone', 62), cel(ellipse(18, -24, 12), C.red, { line: 3 })),
  4: stack(
    cel('M-44,-26C-62,14 -36,44 -26,44H26C36,44 62,14 44,-26z', '#BFE6F8', {
      inside: prop('blowfish', 54, { y: 8, line: 3 }),
    }),
    cel(ellipse(0, -28, 44, 9), '#E8F7FF', { line: 3 }),
  ),
  5: shine(prop('bowl-with-spoon', 62)),
  6: stack(
    cel(roundRect(-60, -90, 46, 150, 6), C.pink, { inside: line('M-46,-86V56M-30,-86V56', '#E0608C', 4) }),
    prop('sewing-needle', 40, { x: -6, y: 30, line: 3 }),
  ),
  7: clock({ size: 88, hour: 7 }),
  8: stack(vase(70), prop('tulip', 56, { y: -56 })),
  9: stack(
    cel(ellipse(0, 14, 60, 16), WOOD.table),
    at(prop('chopsticks', 46), -22, -2),
    at(prop('chopsticks', 46), 24, 2),
  ),
  10: stack(prop('pot-of-food', 72), line('M-12,-44q-8,-8 0,-16M10,-44q-8,-8 0,-16', '#FFFFFF', 5)),
  11: stack(fill(ellipse(0, 6, 56), '#FFF2A8', { opacity: 0.6 }), prop('light-bulb', 66, { turn: 180 })),
  12: prop('footprints', 86, { turn: -40 }),
});
