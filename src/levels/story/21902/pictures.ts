/** A beauty shop's trial room, as cold as a fridge; three ladies, and none of them has ever been here. */
import {
  airConditioner,
  at,
  awaited,
  bust,
  C,
  card,
  cel,
  centred,
  clipTo,
  clock,
  ellipse,
  fill,
  glow,
  head,
  LOOKS,
  line,
  note,
  onFeet,
  type PersonOptions,
  person,
  photo,
  pictures,
  place,
  prop,
  put,
  roundRect,
  rug,
  scene,
  shelf,
  shopSign,
  stack,
  tallMirror,
  words,
} from '../../../../kit/index.ts';

const red: PersonOptions['wears'] = ['sunburnt'];
const device = stack(
  cel(ellipse(0, 78, 120, 30), '#FFD9E4'),
  cel('M-60,70Q-80,-40 0,-60Q80,-40 60,70z', '#FFFFFF', {
    shade: '#E3D9F2',
    inside: stack(
      fill(roundRect(-40, -24, 80, 46, 14), '#43365C'),
      fill(ellipse(-16, -1, 8) + ellipse(16, -1, 8), '#8FF2F7'),
      line('M-14,40Q0,52 14,40', '#FF8FB0', 5),
    ),
  }),
  [-76, 76].map((x) =>
    stack(
      line(`M${x * 0.7},0L${x * 1.3},-50`, '#3D2436', 15),
      line(`M${x * 0.7},0L${x * 1.3},-50`, '#FFFFFF', 8),
      cel(ellipse(x * 1.34, -60, 20), '#FF8FB0'),
    ),
  ),
);
const plate = stack(
  cel(ellipse(0, 12, 56, 18), '#FFFFFF'),
  [-24, 0, 24].map((x) => cel(ellipse(x, 4, 17, 12), '#CDEFA0', { line: 4 })),
);
const stand = stack(
  cel(roundRect(-222, 30, 444, 130, 12), '#C97F4A'),
  cel(`M-190,-60H190L230,44${[0, 1, 2, 3, 4, 5, 6, 7].map(() => 'q-28,34 -57.5,0').join('')}z`, '#FFE9F0', {
    inside: stack(fill('M-190,-60H190L212,0H-212z', '#FFF6F9'), line('M-206,-14H206', '#FF9DBB', 5)),
  }),
);
/** The lid is towards us: what shines out of the case, only they can see. */
const chest = stack(
  cel('M-120,20V-70Q-120,-106 -84,-106H84Q120,-106 120,-70V20z', '#E8557F', {
    inside: line('M-98,4V-66Q-98,-84 -80,-84H80Q98,-84 98,-66V4', '#FF9DBB', 6),
  }),
  at(words('嘘', 58, { colour: '#FFF6E3' }), 0, -38),
  cel(roundRect(-130, 12, 260, 34, 10), '#C93D68'),
  cel(roundRect(-16, 4, 32, 26, 6), C.yellow, { line: 4 }),
);
const beam = stack(at(glow(330, '#FF6F8E'), 0, -190), at(glow(210, '#FFE36B'), 0, -160));
/** They have only forgotten something. */
const returned = (look: PersonOptions) =>
  person({ ...look, pose: 'cover', mood: 'shy', wears: ['sunglasses', 'sunburnt'] });
const drawer2 = stack(
  cel(roundRect(-70, -30, 140, 62, 8), '#D9935A'),
  cel(roundRect(-20, -8, 40, 14, 6), C.yellow, { line: 4 }),
);
const disc = stack(
  cel(ellipse(0, 0, 40), '#DDE6F7'),
  fill(ellipse(0, 0, 30), '#BFD0F2'),
  cel(ellipse(0, 0, 11), '#FFFFFF', { line: 4 }),
  at(prop('sunglasses', 34), 30, 26),
);
const handsome = stack(
  photo(at(bust({ hair: 'fringe', mood: 'smug', outfit: 'suit' }, 30), 0, 0), { width: 96, height: 112, turn: -5 }),
  at(
    photo(at(bust({ hair: 'fringe', mood: 'smug', outfit: 'suit' }, 30), 0, 0), { width: 96, height: 112, turn: 6 }),
    84,
    6,
  ),
);
const cool = stack(airConditioner(), at(words('16°', 34, { colour: '#3F9BE0' }), 46, 4));
export default pictures('f21902', {
  bgwatch: scene(
    place('smallShop.chair', { things: 'none', wall: '#FFE3EC', floor: '#F2C9D6', without: ['window', 'sign'] }),
    put(shopSign('第一次免费', { width: 270, colour: '#D96A8A' }), 500, 110),
    put(tallMirror({ width: 110, height: 260 }), 870, 510),
    put(
      shelf([prop('lotion-bottle', 56), prop('soap', 48), prop('lipstick', 50)].map(onFeet), { width: 190 }),
      190,
      330,
    ),
  ),
  bgalone: scene(
    place('smallShop.chair', { things: 'none', wall: '#FFE3EC', floor: '#F2C9D6', without: ['window', 'sign'] }),
    put(shopSign('第一次免费', { width: 270, colour: '#D96A8A' }), 500, 110),
    put(at(stand, 0, 0, { scale: 1.2 }), 500, 620),
  ),
  ...awaited('left', '方冬梅', { ...LOOKS.landlady, mood: 'shy', pose: 'cover', look: 1, wears: red }),
  ...awaited('middle', '何曼仪', { ...LOOKS.heManyi, mood: 'love', pose: 'cheeks', wears: ['flower', 'sunburnt'] }),
  ...awaited('right', '宋芬', {
    ...LOOKS.teacher,
    mood: 'shy',
    pose: 'cheeks',
    look: -1,
    wears: ['glasses', 'sunburnt'],
  }),
  stand,
  chest,
  beam,
  back1: returned(LOOKS.landlady),
  back2: returned(LOOKS.teacher),
  back3: clipTo(centred(head({ ...LOOKS.heManyi, wears: ['sunglasses', 'flower'] })), 'M-140,-140H140V22H-140z'),
  drawer2,
  rug: rug({ width: 250, height: 60, colour: '#9B78F0' }),
  clock: clock({ size: 90, hour: 9 }),
  exam: note(['数学', '59分'], { width: 80, height: 92, turn: 8 }),
  camera: prop('camera', 84),
  device,
  17: cool,
  18: disc,
  20: handsome,
  21: at(head({ ...LOOKS.heManyi, mood: 'love', wears: ['flower', 'sunburnt'] }), 0, 0, { scale: 0.52 }),
  23: plate,
  banner: card.plain(
    '#FFB3C7',
    ...[LOOKS.landlady, LOOKS.heManyi, LOOKS.teacher].map(
      (look, i) =>
        [
          head({
            ...look,
            wears: [...('wears' in look ? look.wears : []), 'sunburnt'],
            mood: (['shy', 'love', 'laugh'] as const)[i],
            look: 1 - i,
          } as PersonOptions),
          54 + i * 98,
          96 + (i % 2) * 12,
          { scale: 1.06 },
        ] as const,
    ),
  ),
});
