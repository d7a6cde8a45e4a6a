/** The hotel room in the mountains, forty kilometres from the coast, with sea in every corner. */
import {
  at,
  C,
  cast,
  cel,
  ellipse,
  fill,
  gull,
  lighthouse,
  line,
  live,
  note,
  photo,
  pictures,
  place,
  polygon,
  poster,
  prop,
  roundRect,
  scene,
  small,
  stack,
} from '../../../../kit/index.ts';

const SEA = '#5FB8E8';
const wave = stack(
  cel(
    'M-150,46C-130,-10 -100,-46 -56,-40C-24,-34 -30,-6 -52,-10C-40,20 0,26 18,-4C34,-40 76,-44 100,-26C126,-8 104,14 88,4C100,26 130,30 156,46z',
    SEA,
  ),
  line('M-120,24C-104,-6 -84,-22 -60,-22M40,6C52,-18 72,-26 88,-18', '#FFFFFF', 7),
);
const sand = stack(
  fill('M-90,20Q-40,-26 10,-8Q60,-30 96,20z', '#F2D08A'),
  line('M-60,8q20,-10 40,0M10,6q20,-10 40,0', '#D9A85A', 4),
  prop('star', 30, { x: 40, y: -10, line: 3 }),
);
const flying = small(gull('flies'), 0.56);
const tank = stack(
  cel(roundRect(-62, -44, 124, 88, 8), '#9ADBF2', {
    inside: [
      prop('tropical-fish', 46, { x: -22, line: 3 }),
      prop('fish', 38, { x: 26, y: 18, flip: true, line: 3 }),
      fill(roundRect(-62, 30, 124, 16, 0), '#F2D79A'),
    ].reduce((a, b) => stack(a, b)),
  }),
);
const radio = stack(prop('radio', 84), line('M48,-30c12,-8 20,8 32,0M48,-12c12,-8 20,8 32,0', SEA, 6));
const pillow = stack(
  cel('M-50,-26Q0,-36 50,-26Q58,0 50,28Q0,36 -50,28Q-58,0 -50,-26z', '#FFFFFF', { shade: '#D9D3EC' }),
  cel(roundRect(-36, -30, 24, 62, 8), C.orange),
  cel(roundRect(12, -30, 24, 62, 8), C.orange),
  line('M-12,0h24', '#3D2436', 6),
);
const far = stack(
  cel(ellipse(0, 0, 270), '#BFE3F5', {
    inside: stack(
      fill(roundRect(-280, 60, 560, 240, 0), '#7FB98A'),
      fill('M-280,70Q-180,10 -80,66Q0,20 90,70Q190,10 280,70V120H-280z', '#5F9F78'),
      cel(polygon([-190, 90], [-176, -60], [-136, -60], [-122, 90]), '#C9653F'),
      cel(polygon([122, 90], [136, -80], [176, -80], [190, 90]), '#B9574A'),
      fill(roundRect(-120, 12, 240, 12, 3), '#2F7FD6'),
      fill([ellipse(-156, -90, 26), ellipse(-130, -116, 34), ellipse(160, -112, 30)].join(''), '#FFFFFF', {
        opacity: 0.8,
      }),
    ),
  }),
  line(ellipse(0, 0, 270), '#3D2436', 30),
);

export default pictures('f21869', {
  line: at(far, 0, 0, { scale: 0.46 }),
  bg: scene(place('hotelRoom.room', { time: 'evening', view: 'hills', accent: '#6FA8DC' })),
  heManyi: live('heManyi', { pose: 'hips', mood: 'doubt', look: -1, wears: ['sunglasses', 'flower'] }),
  banner: poster(
    SEA,
    'stripes',
    [wave, 214, 150, { scale: 1.1 }],
    [cast('heManyi', { pose: 'phone', mood: 'happy', wears: ['flower'] }), 84, 316, { scale: 0.84 }],
    [flying, 236, 44],
  ),
  haibao: stack(cel(roundRect(-62, -46, 124, 92, 6), '#FFF6E3'), prop('beach-with-umbrella', 74)),
  view: far,
  4: tank,
  5: wave,
  6: prop('spiral-shell', 72),
  7: stack(prop('steaming-bowl', 66), prop('seedling', 30, { y: -10, line: 3 })),
  10: radio,
  11: photo(at(lighthouse({ height: 84 }), 0, 40)),
  13: sand,
  sandNear: stack(at(sand, 0, 0, { scale: 3.4 }), prop('paw-prints', 150, { x: -90, y: 6, turn: 70 })),
  8: note(['小心', '鲨鱼'], { width: 108, height: 84 }),
  14: pillow,
  15: stack(
    cel('M-66,-18Q-60,40 -40,44H40Q60,40 66,-18z', '#FFFFFF', { shade: '#D9D3EC' }),
    cel(ellipse(0, -18, 66, 15), SEA),
    prop('sailboat', 56, { y: -44 }),
  ),
  16: flying,
  12: prop('telescope', 120),
});
