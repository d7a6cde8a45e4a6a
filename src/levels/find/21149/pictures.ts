/** The clerk who counts the clouds is one short, and down here it is market day. */
import {
  at,
  bin,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  guest,
  line,
  note,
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

const puff = (x: number, y: number, size: number, colour = '#FFFFFF'): Drawing =>
  at(
    cel('M-70,26C-100,26 -104,-12 -74,-16C-76,-48 -34,-58 -18,-38C-4,-66 48,-60 50,-26C84,-34 104,4 80,26z', colour),
    x,
    y,
    { scale: size },
  );
const floss = (colour: string) =>
  stack(line('M0,10V74', '#3D2436', 11), line('M0,10V74', '#FFF6E3', 5), puff(0, -6, 0.62, colour));
const shutters = (open: boolean) =>
  stack(
    cel(roundRect(-58, -62, 116, 124, 6), open ? '#7A5A8C' : '#B9784A'),
    open
      ? [cel(roundRect(-100, -64, 40, 128, 5), '#C98A4E'), cel(roundRect(60, -64, 40, 128, 5), '#C98A4E')]
      : [
          line(
            'M0,-62V62M-46,-40H-12M-46,-20H-12M-46,0H-12M-46,20H-12M12,-40H46M12,-20H46M12,0H46M12,20H46',
            '#8A5A3C',
            6,
          ),
        ],
    cel(roundRect(-70, 60, 140, 16, 5), '#FFF6E3'),
  );
const feather = stack(
  cel('M-4,30C-22,8 -16,-20 6,-32C20,-10 16,16 -4,30z', '#FFFFFF', { line: 4 }),
  line('M-2,26Q0,-4 5,-22', '#D9D3EC', 3),
);
const house = stack(
  cel(roundRect(-140, -110, 280, 220, 4), '#FFF1DA', { inside: fill(roundRect(-140, 70, 280, 40, 0), '#CFC3D6') }),
  cel('M-176,-100L-130,-170H130L176,-100z', '#6E7FA8', {
    inside: line(
      'M-120,-170L-150,-100M-70,-170L-86,-100M-20,-170L-24,-100M30,-170L36,-100M80,-170L100,-100M124,-170L160,-100',
      '#55658C',
      6,
    ),
  }),
);

export default pictures('f21149', {
  bg: scene(place('village', { time: 'dawn', things: 'none', without: ['well'] }), put(house, 250, 430)),
  clerk: guest('小吏', {
    outfit: 'robe',
    colour: '#3F6FB8',
    hair: 'topknot',
    wears: ['goatee', 'hat'],
    mood: 'doubt',
    pose: 'hold',
    look: 1,
    holds: [note(['云', '差1'], { width: 74, height: 96 }), undefined],
  }),
  master: guest('棉花糖师傅', {
    age: 'old',
    hair: 'bald',
    outfit: 'apron',
    mood: 'happy',
    look: -1,
    wears: ['moustache'],
  }),
  tan: stack(
    cel(roundRect(-120, 0, 230, 110, 10), '#FF8FB0'),
    at(words('棉花糖', 42, { colour: '#FFFFFF' }), -4, 58),
    cel(roundRect(-130, -14, 250, 24, 8), '#FFF6E3'),
  ),
  cloud: puff(0, 0, 1.25),
  drizzle: stack(
    [-4, 34, 72].map((x, i) => prop('droplet', 26, { x, y: 52 + (i % 2) * 16, line: 3 })),
    cel('M-6,26Q-24,14 -8,2Q-26,-12 -4,-26Q-14,-46 4,-56C30,-68 52,-52 52,-26C86,-34 106,4 82,26z', '#FFFFFF'),
  ),
  window: shutters(false),
  window2: shutters(true),
  trash: bin({ colour: '#5CA98C' }),
  trash2: bin({ colour: '#5CA98C', open: true }),
  banner: poster(
    '#7CC7E8',
    'plain',
    [line('M0,0V96', '#FFF6E3', 9), 150, 100],
    [puff(0, 0, 1.3), 150, 86],
    [stack(fill(ellipse(-10, 0, 5) + ellipse(16, 0, 5), '#3D2436'), line('M-4,12q7,7 14,0', '#3D2436', 4)), 150, 82],
    [prop('magnifying-glass-tilted-left', 74), 246, 126],
  ),
  1: stack(prop('ewe', 116), puff(10, 42, 0.5)),
  2: prop('rabbit', 92),
  3: stack(at(floss('#FFC2DA'), -30, 0), at(floss('#FFFFFF'), 30, -8)),
  4: stack(
    cel('M-46,-20Q0,-40 44,-26Q58,4 42,26Q0,36 -44,24Q-58,0 -46,-20z', '#F2EBDD', {
      inside: fill(ellipse(12, 2, 18, 10), '#E0D0A8'),
    }),
    line('M-30,-30l-8,-12M30,-32l8,-10', '#D9CDB8', 5),
  ),
  5: stack(
    [-40, 0, 40].map((x) => cel(`M${x - 24},0Q${x - 24},-34 ${x},-34Q${x + 24},-34 ${x + 24},0z`, '#FFFFFF')),
    cel(roundRect(-74, -4, 148, 34, 8), '#E0AA6C', {
      inside: line('M-50,-4V30M-20,-4V30M10,-4V30M40,-4V30', '#B9784A', 4),
    }),
    cel(roundRect(-74, 28, 148, 30, 8), '#D99A5C'),
    line('M-30,-50q-8,-12 0,-24M10,-50q-8,-12 0,-24M44,-48q-8,-12 0,-24', '#FFFFFF', 6),
  ),
  6: stack(
    at(person({ hair: 'short', outfit: 'tee', colour: '#7FB069', mood: 'calm', pose: 'hold', shadow: false }), 0, 110, {
      scale: 0.56,
    }),
    puff(-8, -12, 0.32),
    puff(16, -8, 0.22),
  ),
  7: stack(
    [
      [-60, 10, -30],
      [-20, -24, 20],
      [30, 6, -10],
      [64, -26, 40],
      [4, 34, 70],
    ].map(([x = 0, y = 0, turn = 0]) => at(feather, x, y, { turn })),
  ),
  8: stack(
    line('M-120,-66H120M-110,-66V90M110,-66V90', '#3D2436', 13),
    line('M-120,-66H120M-110,-66V90M110,-66V90', '#C98A4E', 5),
    cel('M-86,-70H86V44Q0,62 -86,44z', '#FFFFFF', { inside: [fill(ellipse(24, 10, 34, 24), '#FFF0A8')][0] }),
    line('M-30,-70V50M30,-70V50M-86,-10H86', '#D9D3EC', 5),
  ),
  9: prop('popcorn', 92),
  10: stack(
    prop('dog', 104),
    puff(-30, -10, 0.34),
    puff(10, 14, 0.3),
    puff(-16, 30, 0.26),
    cel('M-74,24H74L60,70H-60z', '#7CC7E8'),
    puff(30, 24, 0.3),
  ),
  11: prop('birthday-cake', 92),
  12: stack(
    at(
      person({ sex: 'f', age: 'child', hair: 'twin', outfit: 'dress', mood: 'happy', pose: 'hold', shadow: false }),
      0,
      74,
      { scale: 0.54 },
    ),
    at(clipTo(floss('#FFFFFF'), 'M-10,-60h90v150h-90z'), 44, -30),
  ),
});
