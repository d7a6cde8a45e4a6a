/** The hatch of a school canteen at noon: the ladle comes up full. */
import {
  at,
  bag,
  basin,
  burst,
  C,
  card,
  cel,
  chair,
  type Drawing,
  ellipse,
  fill,
  ladle,
  line,
  pictures,
  place,
  polygon,
  prop,
  repaired,
  roundRect,
  row,
  scene,
  shopSign,
  stack,
} from '../../../../kit/index.ts';

const meat = (x: number, y: number, turn = 0) =>
  at(
    stack(cel(roundRect(-15, -11, 30, 22, 6), '#B0482E', { line: 3.5 }), fill(roundRect(-12, -8, 24, 7, 3), '#F3C08A')),
    x,
    y,
    { turn },
  );
const bowlOf = (inside: Drawing) => at(stack(at(ladle(120), 0, 26), inside), 0, -24);
const full = bowlOf(stack(meat(-12, 50, -10), meat(12, 48, 14), meat(0, 34, 4), meat(34, 14, 40), meat(-36, 6, -30)));
const soup = bowlOf(fill(ellipse(0, 52, 20, 8), '#BFE6A8'));
const plate = (...food: Drawing[]) =>
  stack(cel(ellipse(0, 0, 46, 15), '#FFFFFF'), line(ellipse(0, -1, 32, 8), '#CFC6E0', 3), ...food);
const apron = stack(
  line('M-26,-44Q0,-76 26,-44M-46,0h-26M46,0h26', '#C8364A', 7),
  cel('M-26,-46H26L34,-8L52,10L44,64H-44L-52,10L-34,-8z', '#FFFFFF', { shade: '#DAD4EC' }),
  cel(roundRect(-22, 14, 44, 26, 6), '#F2556B', { line: 3.5 }),
);
const mask = stack(
  line('M-28,-8Q-52,0 -28,10M28,-8Q52,0 28,10', '#7A76A8', 4),
  cel('M-30,-14Q0,-24 30,-14V10Q0,32 -30,10z', '#BFE3F5', { inside: line('M-24,-2h48M-22,8h44', '#8FBFD8', 3) }),
);
const hook = stack(line('M0,-34v20q0,10 10,10', '#5A4668', 7), at(mask, 6, 18));
const tray = stack(
  cel(polygon([-86, -14], [86, -14], [74, 24], [-74, 24]), '#C9CEDF'),
  [-54, -26, 2, 30, 56].map((x, i) => meat(x, -16 - (i % 2) * 8, i * 17 - 30)),
);
const desk = stack(
  cel(roundRect(-290, -104, 580, 236, 8), '#6CBFA8', {
    inside: stack(
      fill(roundRect(-290, -104, 580, 60, 0), '#58A892'),
      line('M-160,-40v170M160,-40v170', '#4F9C88', 5),
      fill(roundRect(-74, -24, 148, 110, 10), '#2F5F5A'),
    ),
  }),
  cel(roundRect(-302, -122, 604, 30, 10), '#E7EAF5'),
);
const flap = stack(
  cel(roundRect(-78, -58, 156, 116, 10), '#7FD0BA'),
  cel(roundRect(-18, -44, 36, 10, 5), C.yellow, { line: 3 }),
);
const heaped = stack(
  [-40, -14, 14, 40].map((x) => meat(x, -22, x)),
  [-26, 0, 26].map((x) => meat(x, -40, -x)),
  meat(0, -56, 10),
  cel('M-58,-14H58Q50,38 0,38Q-50,38 -58,-14z', '#FFFFFF', { inside: line('M-50,6H50', C.red, 6) }),
);

export default pictures('f23863', {
  bg: scene(place('restaurant.hatch', { size: 'full', wall: '#D9F0E2', accent: '#FFCB3D' })),
  aunt: repaired(
    '掌勺阿姨',
    {
      sex: 'f',
      hair: 'curly',
      hairColour: 'chestnut',
      weight: 0.5,
      outfit: 'tee',
      colour: '#FF9A6B',
      armsDo: [undefined, 'wave'],
    },
    {
      head: [
        { mood: 'shy', wears: ['chef'] },
        { mood: 'smug', wears: ['chef', 'mask'] },
      ],
      body: ['tee', { outfit: 'chef', colour: '#FFFFFF' }],
    },
    { spoon: ['rightHand', full, soup] },
  ),
  song: repaired(
    'teacher',
    { mood: 'calm', pose: 'hold', look: 1 },
    { head: [{ mood: 'doubt', look: 1 }], body: [{}, { outfit: 'coat', colour: '#7A8FD6' }] },
    {
      stain: ['chest', stack(fill(ellipse(-10, 6, 12, 9) + ellipse(8, -6, 7) + ellipse(12, 14, 5), '#C9782E')), false],
      plate: [
        'rightHand',
        plate(meat(-10, -10), meat(12, -8, 20)),
        plate(meat(-16, -10), prop('leafy-green', 46, { x: 10, y: -16 })),
      ],
    },
  ),
  guo: repaired(
    'chengGuo',
    { mood: 'happy', pose: 'stand', look: -1 },
    { head: [{ skin: '#FF9077', face: { eyes: 'half', mouth: 'o', signs: ['sweat'] } }, { mood: 'smug' }] },
    { box: ['belly', stack(prop('lunch-box', 62), line('M-36,18Q0,32 36,18', '#3D2436', 5)), false] },
  ),
  desk,
  flap,
  heaped,
  hook,
  apron,
  tray,
  key: stack(prop('key', 62, { turn: 30 }), prop('automobile', 40, { x: 26, y: 24 })),
  bun: stack(
    plate(),
    cel('M-34,-2Q-34,-44 0,-44Q34,-44 34,-2z', '#D8D3C4'),
    fill(ellipse(-10, -22, 6) + ellipse(12, -14, 8) + ellipse(6, -32, 4), '#8FAF7A'),
  ),
  greens: stack(
    basin(100, { rim: '#5CC94C' }),
    at(row([prop('leafy-green', 50), prop('leafy-green', 50)], -14), 0, -10),
  ),
  coat: stack(chair({ width: 110 }), at(prop('coat', 110), 0, -96)),
  chair: chair({ width: 110 }),
  price: stack(at(shopSign('红烧肉 看手气', { width: 290, colour: '#3D7A66' }), 0, 0)),
  price2: stack(at(shopSign('红烧肉 管够', { width: 290, colour: '#3D7A66' }), 0, 0)),
  bag: bag({ width: 130, colour: '#4FB3F0', open: true }),
  ball: stack(
    cel(ellipse(0, 0, 27, 24), '#9AA1B8'),
    line('M-18,-6q9,-12 18,0t18,0M-20,6q10,-12 20,0t18,0M-12,14q8,-8 14,0', '#5A6078', 3.5),
  ),
  banner: card.plain(
    card.ground('rays', '#F2556B'),
    [ladle(190), 118, 96, { turn: -28 }],
    [meat(0, 0, 20), 206, 46, { scale: 1.7 }],
    [meat(0, 0, -24), 258, 92, { scale: 1.7 }],
    [meat(0, 0, 40), 196, 124, { scale: 1.7 }],
    [burst(5, 26, '#FFFFFF', -60, 60), 160, 86],
  ),
});
