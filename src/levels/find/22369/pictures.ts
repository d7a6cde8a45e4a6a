/** The same bedroom on Sunday morning: yesterday's 许可 was tired and generous with promises. */
import {
  at,
  carton,
  cast,
  cel,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  live,
  note,
  pictures,
  place,
  poster,
  prop,
  put,
  roundRect,
  scene,
  shelf,
  stack,
  WOOD,
  words,
} from '../../../../kit/index.ts';

const tag_ = (text: string, turn = -6) => note([text], { width: 24 + text.length * 22, height: 44, turn });
const heap = stack(
  cel('M-96,44C-90,0 -50,-10 -30,-44C0,-70 30,-50 44,-24C80,-10 96,10 98,44z', '#7CC7E8'),
  cel('M-70,44C-60,10 -20,6 0,20C30,0 70,14 76,44z', '#FF9A3D'),
  cel('M-30,-20C-10,-40 30,-30 36,-8C10,4 -20,4 -30,-20z', '#FF86AE'),
  prop('socks', 40, { x: 60, y: -22, line: 3 }),
  at(tag_('明早洗'), -10, 26),
);

/** Where she is when today's list arrives. */
const away = stack(
  cel(
    'M-150,40C-190,-10 -150,-70 -96,-66C-70,-110 0,-112 26,-84C70,-112 140,-84 134,-38C176,-20 168,50 118,56C90,96 20,92 0,72C-40,100 -120,90 -150,40z',
    '#FFFFFF',
  ),
  cel(ellipse(-118, 112, 17, 14), '#FFFFFF'),
  cel(ellipse(-142, 146, 10, 8), '#FFFFFF', { line: 4 }),
  prop('beach-with-umbrella', 104, { x: 74, y: -4 }),
  at(head({ ...LOOKS.xuKe, mood: 'smug', wears: ['sunglasses'] }), -50, -26, { scale: 0.66 }),
);

export default pictures('f22369', {
  away,
  bg: scene(place('bedroom', { time: 'dawn', accent: '#F2B45A' }), put(shelf([], { width: 190 }), 726, 458)),
  today: live('xuKe', { pose: 'shrug', mood: 'shock', outfit: 'pyjamas', colour: '#FFE066' }),
  banner: poster(
    '#F2B45A',
    'plain',
    [fill('M151,0H302V180H151z', '#5A6FC0'), 0, 0],
    [cast('xuKe', { mood: 'angry', pose: 'scold', look: 1, outfit: 'pyjamas' }), 74, 316, { scale: 0.84 }],
    [at(cast('xuKe', { mood: 'smug', pose: 'hips', look: -1 }), 0, 0), 228, 316, { scale: 0.84 }],
    [line('M151,-6V186', '#FFFFFF', 9), 0, 0],
  ),
  carton: carton({ width: 130, height: 96 }),
  bigPhone: stack(
    cel(roundRect(-210, -330, 420, 660, 46), '#3D2F5C'),
    fill(roundRect(-188, -290, 376, 580, 20), '#FFF6E3'),
    at(words('转给：明天的我', 34, { colour: '#E0453A' }), 0, -236),
    ['洗衣服', '拆快递', '装桌子', '开始跑步', '早点睡'].map((text, i) => [
      at(words(text, 36, { colour: '#3D2436' }), 20, -160 + i * 62),
      cel(roundRect(-130, -188 + i * 62, 32, 32, 6), '#FFFFFF', { line: 4 }),
    ]),
  ),
  reply: stack(
    cel(roundRect(-150, -40, 300, 84, 22), '#A8E08A'),
    at(words('请假了', 40, { colour: '#3D2436' }), 0, 14),
  ),
  1: heap,
  2: stack(prop('nail-polish', 66)),
  3: stack(prop('running-shoe', 86), at(tag_('明天跑', 4), 0, 30)),
  4: stack(prop('alarm-clock', 70), at(tag_('五点', 0), 0, 36)),
  5: stack(prop('closed-book', 92), prop('bookmark', 30, { x: -28, y: -34, line: 3 })),
  6: stack(
    at(carton({ width: 96, height: 52 }), 0, 50),
    at(carton({ width: 84, height: 46 }), 6, 2),
    at(carton({ width: 66, height: 40 }), -4, -40),
  ),
  7: stack(
    line(
      'M-34,10C-50,-30 10,-40 20,-10C30,24 -30,30 -24,4C-18,-24 44,-20 36,14C26,40 -40,30 -40,0C-30,-30 40,30 46,-20',
      '#3D2436',
      9,
    ),
    line(
      'M-34,10C-50,-30 10,-40 20,-10C30,24 -30,30 -24,4C-18,-24 44,-20 36,14C26,40 -40,30 -40,0C-30,-30 40,30 46,-20',
      '#FFFFFF',
      4,
    ),
    cel(ellipse(48, -26, 10), '#FFFFFF'),
    cel(ellipse(-40, -16, 10), '#FFFFFF'),
  ),
  8: cel('M-90,-24Q0,-40 60,-24L50,0L66,16L40,34Q-20,24 -94,34z', '#FFFFFF', {
    shade: '#D9D3EC',
    inside: line('M-80,0Q-20,-12 44,0', '#D9D3EC', 5),
  }),
  9: stack(
    line('M-34,26V-14Q-34,-36 0,-36Q34,-36 34,-14V26z', '#3D2436', 25),
    line('M-34,26V-14Q-34,-36 0,-36Q34,-36 34,-14V26z', '#D98A3E', 15),
  ),
  10: stack(
    cel('M-56,-28Q0,-38 56,-28Q64,0 56,30Q0,38 -56,30Q-64,0 -56,-28z', '#FFFFFF', { shade: '#D9D3EC' }),
    at(tag_('欠8小时', 5), 0, 0),
  ),
  11: stack(
    cel(roundRect(-60, -30, 120, 20, 6), WOOD.table),
    cel(roundRect(-50, -10, 14, 66, 3), WOOD.dark),
    at(cel(roundRect(-7, -33, 14, 66, 3), WOOD.dark), 30, 46, { turn: 80 }),
  ),
  12: stack(
    prop('mobile-phone', 72),
    cel(ellipse(20, -28, 12), '#E0453A', { line: 3 }),
    at(words('9', 15, { colour: '#FFFFFF' }), 20, -23),
  ),
});
