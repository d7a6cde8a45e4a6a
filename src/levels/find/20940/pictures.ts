/** Above the edge of the picture everybody is a director; below it nobody has made the slightest effort. */
import {
  at,
  C,
  carton,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  feet,
  fill,
  guest,
  LOOKS,
  line,
  NOTHING,
  type PersonOptions,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const CUT = -132;
/** Only what the camera sees: the origin is where the picture ends. */
const bust = (look: PersonOptions): Drawing =>
  at(clipTo(person({ shadow: false, ...look }), `M-140,-520h280v${520 + CUT}h-280z`), 0, -CUT * 0.62, { scale: 0.62 });
const legs_ = (colour: string, feet: Drawing) =>
  stack(line('M-13,-40V34M13,-40V34', '#3D2436', 27), line('M-13,-40V34M13,-40V34', colour, 18), feet);
const pair_ = (drawing: Drawing, y = 42) => stack(at(drawing, -19, y, { flip: true }), at(drawing, 19, y));
const flipper = cel('M-12,-10h18L30,12Q10,22 -16,12z', C.green);
const rabbit = stack(
  cel(ellipse(4, 2, 22, 12), '#FFD9E6'),
  cel(ellipse(14, -14, 5, 12), '#FFD9E6', { line: 3 }),
  fill(ellipse(16, 0, 3), '#3D2436'),
);
const claw = cel('M-14,-8h20l18,16l-8,6h-32z', '#5FAE5A');
const wheel = stack(
  line('M0,-46V16', '#3D2436', 12),
  cel(ellipse(0, 30, 32), '#5A4A6E', {
    inside: stack(fill(ellipse(0, 30, 22), '#F7F1FF'), line('M-22,30h44M0,8v44', '#B9AFC6', 4)),
  }),
);
const photoCloth = cel('M-78,-230H78V216Q40,232 0,216Q-40,232 -78,216z', '#7FB8E0', {
  inside: line('M-40,-226V216M0,-226V216M40,-226V216', '#5F98C4', 6),
});

export default pictures('f20940', {
  bg: scene(
    place('studio.photo', { things: 'none', accent: '#9ADBE8', without: ['camera'] }),
    put(cel(roundRect(-330, -12, 660, 26, 8), '#C98A4E'), 480, 478),
  ),
  photographer: guest('摄影师', {
    hair: 'curly',
    outfit: 'vest',
    colour: '#C9654A',
    wears: ['glasses'],
    pose: 'point',
    mood: 'doubt',
    look: 1,
  }),
  photo: stack(
    cel(roundRect(-310, -150, 620, 300, 10), '#FFFFFF'),
    fill(roundRect(-286, -126, 572, 230, 4), '#BFE6F5'),
    (
      [
        { outfit: 'diver' },
        { outfit: 'pyjamas', shoes: 'bare' },
        { outfit: 'trunks', shoes: 'bare' },
        { outfit: 'sport' },
        { outfit: 'suit', boots: '#FFCB3D' },
      ] as const
    ).map((look, i) => at(feet(look, 170), (i - 2) * 108, 96)),
  ),
  banner: poster(
    '#9ADBE8',
    'floor',
    [bust({ outfit: 'suit', hair: 'short', mood: 'calm' }), 100, 112, { scale: 1.2 }],
    [legs_('#FFDCC2', pair_(flipper)), 100, 144, { scale: 0.9 }],
    [bust({ sex: 'f', outfit: 'shirt', hair: 'bun', mood: 'calm', wears: ['glasses'] }), 210, 112, { scale: 1.2 }],
    [legs_('#5FAE5A', pair_(claw)), 210, 144, { scale: 0.9 }],
  ),
  boss: bust({ ...LOOKS.boss, mood: 'calm' }),
  woman: bust({ ...LOOKS.xuKe, outfit: 'shirt', mood: 'calm' }),
  jiaHao: bust({ ...LOOKS.jiaHao, mood: 'smug' }),
  old: bust({ age: 'old', hair: 'bald', outfit: 'suit', colour: '#5A6A8C', wears: ['glasses'], mood: 'calm' }),
  girl: bust({ sex: 'f', hair: 'twin', outfit: 'school', mood: 'happy' }),
  man: bust({ hair: 'spiky', outfit: 'suit', colour: '#7A4A8C', mood: 'calm' }),
  aunt: bust({ sex: 'f', hair: 'curly', hairColour: 'red', outfit: 'suit', colour: '#35BDB2', mood: 'calm' }),
  kid: bust({ hair: 'crew', outfit: 'suit', mood: 'happy' }),
  long: bust({ ...LOOKS.chengNuo, outfit: 'suit', colour: '#3F4A7D', mood: 'smug' }),
  bujing: photoCloth,
  xiangzi: stack(carton({ width: 120, height: 80 }), at(words('道具', 28, { colour: '#3D2436' }), 0, -26)),
  1: legs_('#3F4A7D', pair_(flipper)),
  2: stack(
    legs_('#FFDCC2', pair_(cel(ellipse(0, 0, 14, 7), C.pink, { line: 3 }), 38)),
    cel('M-20,-44H20L58,-8Q30,4 0,-4Q-30,4 -58,-8z', '#FFB7CB'),
  ),
  3: stack(
    legs_('#FFDCC2', pair_(prop('thong-sandal', 34, { line: 3 }))),
    cel('M-30,-46H30L36,8H6L0,-10L-6,8H-36z', C.orange, {
      inside: fill(
        [ellipse(-16, -26, 6), ellipse(14, -20, 6), ellipse(-22, -4, 5), ellipse(24, -2, 5)].join(''),
        '#FFFFFF',
      ),
    }),
  ),
  4: stack(
    legs_('#FFDCC2', NOTHING),
    cel('M-48,10Q-42,52 -30,54H30Q42,52 48,10z', C.blue),
    cel(ellipse(0, 10, 48, 11), '#BFE8F8'),
    line('M-20,-14q-6,-8 0,-14M22,-14q-6,-8 0,-14', '#FFFFFF', 4),
  ),
  5: prop('carousel-horse', 104),
  6: pair_(rabbit, 0),
  7: legs_('#5FAE5A', pair_(claw)),
  8: wheel,
  9: cel('M-30,-40Q-46,10 -34,50H34Q46,10 30,-40z', '#D9A066', {
    inside: stack(line('M-34,-26h68', '#A8764A', 6), at(words('跳', 28, { colour: '#7A4632' }), 0, 26)),
  }),
  10: stack(
    at(
      clipTo(
        person({ sex: 'f', hair: 'long', hairColour: 'red', outfit: 'gown', mood: 'shy', shadow: false }),
        'M-140,-520h280v388h-280z',
      ),
      0,
      20,
      { scale: 0.62 },
    ),
    cel('M-26,-64C-44,0 -24,50 -8,70L-44,104Q0,92 6,76Q20,92 54,96L20,66C36,40 40,-10 26,-64z', C.teal, {
      inside: line('M-20,-30q10,12 20,0q10,12 20,0M-16,0q8,12 16,0q8,12 16,0', '#1F8F88', 4),
    }),
  ),
  11: legs_(
    '#3F4A7D',
    stack(pair_(prop('running-shoe', 34, { line: 3 })), at(pair_(prop('running-shoe', 30, { line: 3 })), 0, 20)),
  ),
  12: stack(
    [-24, 24].map((x) =>
      stack(
        at(line('M-12,34l24,-8l-24,-8l24,-8l-24,-8', '#8A7A9C', 6), x, 0),
        prop('running-shoe', 50, { x, y: -18, line: 3.5 }),
      ),
    ),
  ),
});
