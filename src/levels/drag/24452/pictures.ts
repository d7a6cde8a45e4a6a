/** Grandpa's back room on the day when the scrap man calls: what goes out comes back with a ribbon. */
import {
  at,
  banknote,
  basin,
  bottle,
  C,
  card,
  cel,
  changing,
  cushion,
  type Drawing,
  drop,
  dyed,
  ellipse,
  fill,
  glow,
  guest,
  head,
  INK,
  LOOKS,
  line,
  live,
  paperCut,
  path,
  pictures,
  place,
  polygon,
  prop,
  roundRect,
  scene,
  stack,
  steaming,
  table,
  wardrobe,
  words,
} from '../../../../kit/index.ts';

const papers = stack(
  [0, 1, 2].map((i) => prop('newspaper', 62, { y: -i * 12 })),
  line('M-34,-10H34', C.red, 5),
);
const board = cel(polygon([-44, -16], [36, -28], [48, 14], [-34, 26]), '#D9A066', {
  inside: line('M-40,4L44,-8', '#B57F48', 5),
});
const bottles = stack(at(bottle('', { height: 66 }), -18, 0), at(bottle('', { height: 74, colour: '#4FB3F0' }), 20, 0));
const jumper = cel('M-22,-30H22L46,-12L36,12L24,2V36H-24V2L-36,12L-46,-12z', '#D8704F', {
  inside: fill([ellipse(-10, 14, 8, 7), ellipse(12, -8, 7, 8)].join(''), '#7A3F2E'),
});
const brolly = stack(
  line('M0,44V-40', INK, 9),
  cel('M-48,-30Q-30,-66 0,-60L14,-30L0,-22z', '#8E6BD6'),
  line('M10,-50L48,-20M4,-56L40,-54', INK, 5),
);
const leaky = stack(
  cel('M-40,-22H40L32,22H-32z', '#8E96AE'),
  cel(roundRect(-46, -30, 92, 12, 5), '#A9B0C4'),
  fill(ellipse(8, 10, 9, 7), INK),
  at(drop(14), 8, 36),
);
const tyre = stack(
  cel(ellipse(0, 0, 42), '#4A4763'),
  cel(ellipse(0, 0, 22), '#D9C8A8'),
  line(ellipse(0, 0, 33), '#6A6684', 5, { dash: '9 7' }),
);
const yam = cel('M-40,6C-44,-20 -10,-28 10,-22C36,-20 46,2 30,16C10,28 -34,28 -40,6z', '#B8506A', {
  inside: line('M-20,-6h12M6,4h12M-10,12h10', '#8A3A50', 4),
});
const theScales = stack(
  cel(roundRect(-76, -20, 152, 20, 6), '#5F8FA8'),
  cel(roundRect(-20, -110, 40, 92, 6), '#5F8FA8'),
  cel(ellipse(0, -130, 40), '#FFFFFF'),
  line('M0,-130l20,-18', C.red, 6),
  line('M-26,-118l6,-4M26,-118l-6,-4M0,-162v8', INK, 4),
  cel(roundRect(-84, -34, 168, 16, 6), '#C9D3E2'),
);
const pane = (cut: boolean) =>
  stack(
    cel(roundRect(-78, -72, 156, 144, 6), '#A8673A'),
    cel(roundRect(-64, -58, 128, 116, 3), '#CFEFFF'),
    line('M0,-58V58M-64,0H64', '#A8673A', 9),
    cut &&
      [
        [-32, -29],
        [32, -29],
        [-32, 29],
        [32, 29],
      ].map(([x, y]) => at(paperCut(50), Number(x), Number(y))),
  );
const castle = (who?: Drawing) => stack(dyed(prop('castle', 130, { y: -60 }), '#E8B070'), who);

export default pictures('f24452', {
  bg: scene(place('countryHall.warm', { size: 'full', time: 'day', without: ['window', 'table', 'lamp', 'stool'] })),
  token: banknote('100', { width: 76 }),
  banner: card.plain(
    card.ground('floor', '#8FA86A'),
    [at(theScales, 0, 0, { scale: 1.1 }), 196, 172],
    [at(yam, 0, 0, { scale: 1.2 }), 196, 108],
    [head({ ...LOOKS.grandpa, mood: 'cry' }), 74, 112, { scale: 0.76 }],
  ),
  glad: live('grandpa', { pose: 'hips', mood: 'happy' }),
  ye: live('grandpa', { pose: 'cover', mood: 'sad' }),
  man: guest('师傅', {
    hair: 'crew',
    outfit: 'worker',
    wears: [['cap', '#5C8F4E']],
    pose: 'hold',
    mood: 'happy',
    look: -1,
  }),
  pre: theScales,
  gui: at(wardrobe({ width: 130, height: 210 }), 0, 0),
  kai: at(wardrobe({ width: 130, height: 210, open: true }), 0, 0),
  btn: stack(cel(roundRect(-52, -26, 104, 52, 12), '#5CC94C'), words('结账', 32, { colour: '#FFFFFF', line: 4 })),
  m_1: papers,
  m_2: board,
  m_3: bottles,
  m_4: jumper,
  m_5: brolly,
  m_6: leaky,
  m_7: tyre,
  m_8: yam,
  ...changing({
    9: [pane(false), pane(true)],
    10: [
      stack(line('M0,-90V-20', INK, 5), cel(ellipse(0, 0, 18, 22), '#FFE98A')),
      stack(
        glow(90, '#FFE08A'),
        line('M0,-90V-40', INK, 5),
        cel(ellipse(0, 4, 16, 20), '#FFE98A'),
        cel(polygon([-24, -44], [24, -44], [58, 2], [-58, 2]), '#D9A066', {
          inside: line('M-14,-44L-30,2M14,-44L30,2', '#B57F48', 4),
        }),
      ),
    ],
    11: [
      cel(roundRect(-90, -14, 180, 16, 4), '#A8673A'),
      stack(
        cel(roundRect(-90, -14, 180, 16, 4), '#A8673A'),
        [-56, 0, 56].map((x, i) =>
          stack(
            at(bottle('', { height: 50, colour: [C.green, C.blue, C.orange][i] }), x, -40),
            prop(['tulip', 'sunflower', 'hibiscus'][i] ?? 'tulip', 44, { x, y: -84, line: 3 }),
          ),
        ),
      ),
    ],
    12: [
      cel(roundRect(-66, -18, 132, 20, 4), '#B98F78'),
      stack(
        cel(roundRect(-66, -18, 132, 20, 4), '#B98F78'),
        [-36, 36].map((x) => at(cushion(54, '#D8704F'), x, -36)),
      ),
    ],
    13: [
      stack(line('M-90,-60Q0,110 90,-60', INK, 6), prop('socks', 40, { y: 36, line: 3 })),
      stack(
        line('M0,-90V-40', INK, 6),
        [-3, -2, -1, 0, 1, 2, 3].map((i) => line(path`M0,-40L${i * 30},${-4 - Math.abs(i) * 2}`, '#8E6BD6', 6)),
        [-3, -1, 1, 3].map((i) => prop('socks', 34, { x: i * 30, y: 24, line: 3 })),
      ),
    ],
    14: [
      cel(ellipse(0, 0, 50, 13), '#3D2436'),
      stack(
        steaming(
          stack(
            cel('M-50,-44H50L40,4H-40z', '#8E96AE', {
              inside: cel(roundRect(-10, -22, 26, 20, 3), '#E09A4A', { line: 3 }),
            }),
            cel(roundRect(-58, -54, 116, 14, 6), '#A9B0C4'),
          ),
        ),
      ),
    ],
    15: [
      prop('flat-shoe', 70),
      stack(
        [-34, 34].map((x) =>
          stack(
            cel(path`M${x - 28},-6V-40h30v16q30,2 30,18z`, '#E8455E'),
            cel(roundRect(x - 32, -8, 68, 16, 6), '#4A4763', {
              inside: line(path`M${x - 24},0h50`, '#6A6684', 4, { dash: '6 5' }),
            }),
          ),
        ),
      ),
    ],
    16: [prop('cat', 84), castle(prop('cat-face', 50, { y: -44, line: 3 }))],
    17: [
      stack(
        cel(polygon([-26, -22], [22, -28], [30, 18], [6, 24], [-20, 20]), '#FFF6E3'),
        line('M-14,-12v18M-6,-13v18M2,-14v18M10,-15v18M-18,2L16,-10', '#3D7FE0', 4),
      ),
      stack(
        cel(roundRect(-32, -40, 64, 76, 4), '#E3DED2', {
          inside: line('M-22,-26h44M-22,-14h20M4,-14h18M-22,-2h44M-22,10h30', '#9A93A8', 4),
        }),
        line('M-32,-40V36', C.red, 8),
      ),
    ],
    18: [
      table({ width: 120, height: 66 }),
      stack(
        table({ width: 120, height: 66 }),
        at(basin(64), 0, -66),
        at(yam, 0, -104, { scale: 0.6 }),
        line('M0,-116C-40,-170 40,-200 0,-250M10,-120C50,-150 60,-190 40,-220', INK, 10),
        line('M0,-116C-40,-170 40,-200 0,-250M10,-120C50,-150 60,-190 40,-220', '#5CB04A', 5),
        [
          [-20, -150],
          [16, -184],
          [0, -250],
          [48, -176],
          [40, -222],
        ].map(([x, y]) => prop('green-heart', 26, { x: Number(x), y: Number(y), line: 3 })),
      ),
    ],
  }),
});
