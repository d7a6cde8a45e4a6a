/** Room 208 of a small inn, five to twelve; eight guests of great politeness who like it here. */
import {
  at,
  bottle,
  C,
  cabinet,
  card,
  cel,
  clock,
  creature,
  type Drawing,
  desk,
  door,
  ellipse,
  fill,
  gradient,
  hand,
  head,
  line,
  living,
  type Mood,
  note,
  ownScreen,
  path,
  picture,
  pictures,
  place,
  prop,
  put,
  rod,
  roundRect,
  scene,
  slipper,
  stack,
  words,
} from '../../../../kit/index.ts';

const roach = (mood: Mood, colour = '#B5683A', ...more: Drawing[]) =>
  at(
    stack(
      line('M-12,-50Q-18,-88 -46,-84M12,-50Q18,-88 46,-84', '#3D2436', 6),
      living(
        cel(ellipse(0, 0, 42, 56), colour, {
          inside: stack(fill(ellipse(0, 34, 26, 30), '#E8B07A'), line('M-20,24H20M-20,38H20', '#C98A4E', 4)),
        }),
        { mood, size: 0.72, at: 0.36 },
      ),
      more,
    ),
    0,
    0,
    { scale: 0.74 },
  );
const extra = (name: string, size: number, x: number, y: number) => prop(name, size, { x, y, line: 4 });
/** Only a face in a puddle of itself. */
const low = (mood: Mood, height: number) =>
  at(
    stack(
      line('M-12,-10Q-18,-44 -46,-40M12,-10Q18,-44 46,-40', '#3D2436', 6),
      living(cel(ellipse(0, 6, 70, height), '#B5683A'), { mood, size: 0.46, at: 0.4, limbs: false }),
    ),
    0,
    30,
    { scale: 0.8 },
  );
const cloudOf = stack(
  cel('M-50,20Q-66,-10 -34,-18Q-24,-46 6,-34Q38,-44 44,-12Q64,8 40,26Q10,40 -50,20z', '#C9DB7A', { line: 5 }),
  line('M-20,-4q10,-10 20,0t20,0M-24,12q10,-10 20,0t20,0', '#8FA84A', 5),
);
const screen = (open: boolean) =>
  stack(
    cel(roundRect(-62, -60, 124, 96, 12), '#E6DCC8'),
    cel(roundRect(-48, -48, 96, 70, 8), open ? '#8FE0F2' : '#4A5A86', { line: 5 }),
    open
      ? fill(ellipse(0, -12, 30, 20), '#FFFFFF', { opacity: 0.5 })
      : at(words('房态', 24, { colour: '#9FE8B5' }), 0, -12),
    cel('M-26,36H26L38,54H-38z', '#CFC3AC', { line: 5 }),
  );
const cannon = stack(
  cel(ellipse(0, 0, 46, 38), '#4A4A62', { inside: fill(ellipse(-16, -14, 12, 7), '#8A8FA8') }),
  cel(roundRect(-66, -10, 24, 20, 6), '#8A8FA8'),
  cel('M36,-20L66,-30V30L36,20z', '#6A6F8A'),
  line('M-30,34L-46,70M30,34L46,70', '#3D2436', 9),
  at(prop('fire', 40), 0, 58),
  prop('popcorn', 54, { x: 6, y: -58 }),
);
const sight = (open: boolean) =>
  stack(
    door({ width: 130, height: 312, colour: '#A9684A', open, label: '208', dark: '#F3D9A8' }),
    open && at(cannon, 4, -86, { scale: 0.86 }),
  );
const LANDLORD = { hair: 'short', wears: ['moustache'] } as const;
const ROWERS: readonly Mood[] = ['happy', 'smug', 'laugh', 'wink', 'calm', 'talk', 'happy'];

export default pictures('f22015', {
  bg: scene(
    place('hotelRoom.room', {
      time: 'day',
      things: 'none',
      without: ['door', 'sign', 'desk', 'fridge', 'bedsideRight', 'lampRight', 'lampLeft', 'bedsideLeft'],
    }),
    put(desk({ width: 190, height: 116 }), 212, 560),
    put(cabinet({ width: 84, height: 100, rows: 2 }), 350, 556),
    put(picture(stack(), { width: 130, height: 124 }), 424, 200),
    put(clock({ hour: 11.92, size: 96 }), 700, 110),
  ),
  // He has lain down so as not to look down on anybody.
  landlord: creature(
    '旅馆老板',
    stack(
      cel('M60,-60C150,-120 230,-70 250,0H40z', '#8E6BD6'),
      at(head({ ...LANDLORD, mood: 'shy', look: -1, tilt: -4 }), 0, -96, { scale: 1.42 }),
      at(note(['12:00'], { width: 116, height: 56, turn: -4 }), 150, -96),
      at(hand('fist', { size: 0.9 }), 156, -50),
    ),
  ),
  tip: ownScreen(
    fill('M0,0H1000V1000H0z', gradient(['#F6E2C8', '#F0CFAE'])),
    line('M90,0V940M270,0V940M770,0V940M950,0V940', '#EBC8A2', 26),
    cel('M150,-20H660V1010H150z', '#A9684A'),
    cel('M186,-20H624V1010H186z', '#BFE6FA', {
      inside: stack(fill('M100,900H700V1010H100z', '#7FC3E8'), fill(ellipse(520, 520, 60), '#FFF0A8')),
    }),
    cel('M-20,930H150V1010H-20zM660,930H1020V1010H660z', '#FFFFFF'),
    cel('M-20,1004H1020V1770H-20z', '#B5606A', { inside: line('M0,1120H1000M0,1260H1000', '#A2525E', 7) }),
    // Seven aboard, and off they row.
    [0, 1, 2, 3, 4, 5, 6].map((i) =>
      at(roach(ROWERS[i] ?? 'happy', i % 2 ? '#A85A45' : '#B5683A'), 262 + i * 46, 842 - (i % 2) * 34, { scale: 0.8 }),
    ),
    at(slipper(390, C.teal), 400, 900),
    [290, 390, 490].map((x) => rod(path`M${x},880l-44,96`, '#E8B878', 7)),
    line('M200,962q30,-12 60,0t60,0t60,0t60,0t60,0t60,0', '#FFFFFF', 7),
    cel('M560,1180C640,960 960,940 1060,1100V1400H560z', '#8E6BD6'),
    at(head({ ...LANDLORD, mood: 'happy', tilt: -6 }), 690, 1170, { scale: 2.3 }),
    at(hand('point', { size: 1.5 }), 470, 1060, { flip: true, turn: 8 }),
  ),
  thanks: creature('蟑螂', at(roach('love', '#B5683A', extra('luggage', 56, 62, 60)), 0, 0, { scale: 1.5 })),
  g1: roach('happy', '#B5683A', extra('luggage', 56, 62, 60)),
  g2: roach('smug', '#A85A45', extra('sunglasses', 62, 0, -18)),
  g3: roach('calm', '#C27A3F', extra('teacup-without-handle', 40, 64, -18)),
  g4: roach('laugh', '#9C5A3A', extra('womans-hat', 72, 0, -62)),
  g5: roach('sleep', '#B5683A'),
  g6: roach('love', '#C27A3F', extra('open-book', 54, 56, 0)),
  g7: roach('wink', '#A85A45', extra('top-hat', 54, 0, -66)),
  g8: roach('happy', '#9C5A3A', extra('mobile-phone', 40, 64, -20)),
  as1: low('dizzy', 22),
  as2: roach('shock', '#4A3A42', extra('popcorn', 50, 0, -66)),
  as3: roach('cry', '#B5683A', extra('broken-heart', 40, 54, -50)),
  as4: roach('sick', '#8FA84A'),
  as5: roach('dizzy', '#B5683A', extra('dizzy', 44, 40, -64)),
  as6: roach('scared', '#7FA3C4', extra('sweat-droplets', 50, 50, -50)),
  as7: low('love', 34),
  as8: roach('sick', '#B5683A', extra('bus', 56, 62, 50)),
  as9: roach('dizzy', '#C25A4A', extra('bubbles', 44, 50, -56)),
  as10: roach('laugh', '#B5683A', extra('musical-notes', 54, 54, -54)),
  disco: stack(line('M0,-90V-40', '#3D2436', 6), prop('mirror-ball', 84)),
  sole: slipper(84, C.teal),
  soda: bottle('汽水', { height: 84, colour: C.orange }),
  pistol: prop('water-pistol', 78),
  pills: stack(cel(roundRect(-34, -24, 68, 48, 6), '#FFFFFF'), at(words('晕车药', 19, { colour: '#E0453A' }), 0, 0)),
  print: stack(
    [-40, -20, 0, 20, 40].map((x, i) =>
      [-14, 0, 14].map((y) => fill(ellipse(x + (y ? 0 : 8), y + (i % 3) * 8 - 8, 6, 4), '#9C5A3A')),
    ),
  ),
  light: prop('candle', 82),
  ball: prop('popcorn', 70),
  sweet: prop('roasted-sweet-potato', 84),
  air: cloudOf,
  granny: stack(
    cel(roundRect(-48, -46, 96, 92, 4), '#F6E6C8', { line: 5 }),
    at(roach('happy', '#9A8A86', extra('glasses', 60, 0, -18)), 0, 0, { scale: 0.66 }),
  ),
  hook: stack(
    cel(roundRect(-37, -50, 74, 100, 10), '#8A5236', { line: 5 }),
    fill(roundRect(-29, -42, 58, 84, 7), '#744127'),
    line('M0,-34V-22q0,8 8,4', '#FFD27A', 6),
  ),
  key: stack(at(prop('key', 52), 0, 4, { turn: 45 })),
  pc: screen(false),
  pcOpen: screen(true),
  shut: sight(false),
  open: sight(true),
  out: stack(cel(roundRect(-36, -18, 72, 36, 5), '#B5A08A'), cel(roundRect(-42, -2, 84, 26, 5), '#C9B49C')),
  blast: stack(
    prop('collision', 190),
    [
      [-90, -50],
      [80, -70],
      [100, 40],
      [-70, 70],
      [0, -110],
    ].map(([x = 0, y = 0]) => prop('popcorn', 60, { x, y, turn: x })),
  ),
  rice: stack(
    cel(roundRect(-46, -30, 92, 60, 6), '#FFF6E3'),
    at(words('一粒米', 24, { colour: '#E0453A' }), 0, 2),
    prop('ribbon', 34, { x: 38, y: -26 }),
  ),
  banner: card.plain(
    '#8FC9B5',
    [desk({ width: 200, height: 84 }), 150, 196],
    [roach('happy', '#B5683A', extra('luggage', 56, 62, 60)), 60, 100, { scale: 1.1 }],
    [roach('smug', '#A85A45', extra('sunglasses', 62, 0, -18)), 150, 92, { scale: 1.1 }],
    [roach('laugh', '#9C5A3A', extra('womans-hat', 72, 0, -62)), 242, 100, { scale: 1.1 }],
  ),
});
