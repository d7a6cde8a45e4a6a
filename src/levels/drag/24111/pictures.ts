/** The forest warden's hut in a winter without fuel: everything warm has fur. */
import {
  at,
  banknote,
  bed,
  card,
  cel,
  changing,
  type Drawing,
  dyed,
  ellipse,
  fill,
  frozen,
  graded,
  head,
  INK,
  line,
  type PersonOptions,
  path,
  pictures,
  pillow,
  place,
  polygon,
  prop,
  repaired,
  roundRect,
  scene,
  snowDrift,
  stack,
  stool,
  thermos,
} from '../../../../kit/index.ts';

const cool = (thing: Drawing) => graded(thing, '#BFD0F5', '#5F7FD0', 0.24);
const warden: PersonOptions = { age: 'old', hair: 'receding', outfit: 'coat', colour: '#5C7F6A', wears: ['beard'] };
const face = (name: string, size: number, x: number, y: number, turn = 0) =>
  prop(name, size, { x, y, turn, line: 3.5 });
const lampOf = (cover?: Drawing) =>
  stack(
    line('M0,-150V-40', INK, 5),
    cover,
    cel(ellipse(0, -10, 20, 24), '#FFE98A'),
    cel(roundRect(-11, -42, 22, 16, 4), '#8E9BBE'),
  );
const stoolOf = (sitter?: Drawing) => stack(stool({ width: 92, colour: '#9FC6E8' }), sitter);
const windowOf = (guests?: Drawing) =>
  stack(
    cel(roundRect(-84, -70, 168, 140, 6), '#A8673A'),
    cel(roundRect(-70, -56, 140, 112, 4), '#CFE3F8', {
      inside: fill([ellipse(-40, 40, 40, 20), ellipse(30, 46, 50, 20)].join(''), '#FFFFFF'),
    }),
    line('M0,-56V56', '#A8673A', 9),
    guests ?? [
      line('M-96,-30h-30M-98,-8h-40M-96,14h-26', '#FFFFFF', 6),
      line('M-84,-20l14,8M-84,10l14,-8', '#CFE3F8', 7),
    ],
  );

export default pictures('f24111', {
  bg: scene(
    place('hut.logs', {
      size: 'full',
      time: 'night',
      weather: 'snow',
      without: ['window', 'door', 'drift', 'bunk', 'table', 'stool', 'stove'],
    }),
  ),
  spring: scene(
    place('hut.logs', {
      size: 'full',
      time: 'day',
      weather: 'clear',
      without: ['window', 'door', 'drift', 'bunk', 'table', 'stool', 'stove'],
    }),
  ),
  token: banknote('100', { width: 76 }),
  banner: card.plain(
    card.ground('night', '#3F6FA8'),
    [prop('bear', 210), 206, 120],
    [head({ ...warden, mood: 'sleep' }), 92, 118, { scale: 0.82 }],
    [prop('fox', 84), 92, 172],
  ),
  ye: repaired('老护林', warden, { whole: ['cold', 'warm'] }),
  rent: stack(
    [
      [-34, 0],
      [0, 6],
      [34, 0],
      [-16, -24],
      [18, -24],
      [0, -46],
    ].map(([x = 0, y = 0]) =>
      stack(
        cel(ellipse(x, y, 17, 21), '#A8673A', { line: 3 }),
        line(path`M${x - 12},${y - 4}l12,10l12,-10M${x - 12},${y + 6}l12,10l12,-10`, '#6A3A24', 3),
      ),
    ),
  ),
  ...changing({
    1: [
      cool(stack(at(bed({ width: 210 }), 0, 0))),
      stack(at(bed({ width: 210 }), 0, 0), prop('bear', 170, { y: -96 }), prop('zzz', 54, { x: 70, y: -190, line: 3 })),
    ],
    2: [
      windowOf(),
      windowOf(
        stack(
          [-72, -46, -20, 8, 34, 60].map((x, i) => face('chipmunk', 52, x, i % 2 ? -20 : 26)),
          [-40, 4, 44].map((x) => face('chipmunk', 44, x, -50)),
        ),
      ),
    ],
    3: [cool(stoolOf()), stoolOf(face('chicken', 92, 0, -118))],
    4: [
      cool(cel('M-52,0C-56,-54 56,-54 52,0Q0,16 -52,0z', '#8E9BBE')),
      stack(prop('empty-nest', 112), face('bird', 60, 0, -34)),
    ],
    5: [
      frozen(cel(roundRect(-44, -12, 88, 26, 10), '#E8705A')),
      stack(
        cel('M-66,-6C-66,-34 66,-34 66,-6C66,26 -66,26 -66,-6z', '#F08A3E'),
        cel('M40,6C90,14 96,60 62,74C70,44 40,40 30,20z', '#F08A3E', {
          inside: fill(ellipse(66, 66, 16, 14), '#FFFFFF'),
        }),
        face('fox', 62, -44, 4),
      ),
    ],
    6: [cool(pillow(100)), stack(face('ewe', 120, 0, -20))],
    7: [
      cool(
        stack(
          [-30, 30].map((x) =>
            stack(
              cel(ellipse(x, 0, 25, 14), '#8A6A50'),
              fill([-9, 0, 9].map((dx) => ellipse(x + dx, 7, 4)).join(''), '#FFDCC2'),
            ),
          ),
        ),
      ),
      stack(face('rabbit', 66, -36, -14), face('rabbit', 66, 38, -14)),
    ],
    8: [
      stack(
        cel(roundRect(-74, -230, 148, 230, 6), '#8A5A3C', {
          inside: line('M-38,-230V0M0,-230V0M38,-230V0', '#6A4230', 5),
        }),
        snowDrift(150),
        line('M-60,-180q-30,-8 -44,4M-60,-130q-40,-8 -54,4M-60,-80q-30,-8 -44,4', '#FFFFFF', 6),
      ),
      stack(cel(roundRect(-74, -230, 148, 230, 6), '#8A5A3C'), dyed(prop('bison', 220, { y: -96 }), '#B07A5A')),
    ],
    9: [frozen(thermos()), face('beaver', 116, 0, 0)],
    10: [
      stack(
        cel(polygon([-92, -34], [72, -34], [96, 6], [-112, 6]), '#A9C4E8', {
          inside: line('M-40,-34L-50,6M16,-34L22,6M-100,-14H88', '#7F9FD0', 4),
        }),
        prop('snowflake', 34, { y: -16, line: 3 }),
      ),
      stack([-86, -30, 26, 82].map((x, i) => face(i % 2 ? 'dog' : 'poodle', 70, x, -20))),
    ],
    11: [lampOf(), lampOf(face('owl', 82, 0, -66))],
    12: [
      cool(
        stack(
          at(
            cel(roundRect(-38, -17, 76, 34, 8), '#5C7F6A', { inside: fill(roundRect(22, -18, 18, 36, 0), '#3A5A48') }),
            0,
            0,
            { turn: 30 },
          ),
        ),
      ),
      stack(at(cel(roundRect(-38, -17, 76, 34, 8), '#5C7F6A'), 0, 0, { turn: 30 }), face('otter', 78, 42, 12)),
    ],
  }),
});
