/** The same uphill road in five decades, always under repair. */
import {
  at,
  C,
  card,
  cel,
  cottage,
  dressUp,
  ellipse,
  fill,
  guest,
  head,
  line,
  live,
  type Put,
  path,
  pavilion,
  phone,
  pictures,
  place,
  prop,
  put,
  rigOf,
  roundRect,
  row,
  scene,
  shopHouse,
  slipper,
  stack,
  words,
} from '../../../../kit/index.ts';

const hill_ = (options: Parameters<typeof place>[1], old: boolean, ...beside: Put[]) =>
  scene(
    place('road.hills', { things: 'none', ...options }),
    ...beside,
    old && put(fill('M0,0H1000V290H0z', '#D9B98A'), 0, 500),
    put(
      stack(
        cel('M-50,0L-36,-60H36L50,0z', C.orange, { inside: fill('M-50,-40H50v14H-50z', '#FFFFFF') }),
        at(words('修', 30, { colour: '#FFFFFF' }), 0, -12),
      ),
      850,
      560,
    ),
  );
const wheelOf = (x: number, r: number, colour = '#8A5A3C') =>
  stack(
    line(ellipse(x, -r, r - 5), '#3D2436', 15),
    line(ellipse(x, -r, r - 5), colour, 7),
    line(path`M${x - r},${-r}h${2 * r}M${x},${-2 * r}v${2 * r}`, '#3D2436', 4),
  );
const parcel = stack(cel(roundRect(-26, -22, 52, 44, 5), '#D9A066', { inside: line('M0,-30V30M-30,0H30', C.red, 6) }));
const jiaozi = stack(
  cel(roundRect(-74, -186, 148, 180, 8), '#E8303F', { inside: fill('M-44,-150h88v150h-88z', '#7A1F30') }),
  cel('M-92,-180Q0,-262 92,-180L78,-168H-78z', C.yellow),
  at(parcel, 0, -34),
);
const lache = stack(
  wheelOf(40, 62),
  cel('M-30,-70H96V-150Q96,-166 80,-166V-96H-30z', '#4A2F55'),
  line('M-30,-84L-150,-62', '#3D2436', 13),
  line('M-30,-84L-150,-62', '#C98A4E', 6),
  at(parcel, 30, -94),
);
const danche = stack(prop('bicycle', 250, { y: -94 }), at(parcel, -86, -176));
const motuo = stack(prop('motorcycle', 270, { y: -90 }), at(parcel, 20, -170));
const qiche = stack(prop('automobile', 300, { y: -92 }), at(parcel, 10, -70));
const pole = stack(line('M-170,0H170', '#3D2436', 19), line('M-170,0H170', '#C98A4E', 11));
const drape = cel('M-46,-74H46V70Q23,82 0,70T-46,70z', C.yellow, {
  inside: line('M-23,-74V70M0,-74V70M23,-74V70', '#E0A020', 5),
});
const lamp_ = prop('red-paper-lantern', 66);
const hood_ = cel('M-70,20C-70,-60 40,-90 76,-20L60,26z', '#3B3558', {
  inside: line('M-40,-40L10,24M10,-62L36,26', '#5A5480', 5),
});
const bell_ = prop('bicycle-bell', 48);
const lantern_ = stack(
  line('M-14,-36Q0,-56 14,-36', '#3D2436', 6),
  cel(roundRect(-20, -36, 40, 14, 4), '#57537A'),
  cel(roundRect(-16, -22, 32, 40, 6), '#FFF0A8'),
  cel(roundRect(-20, 16, 40, 12, 4), '#57537A'),
);
const pump = stack(
  line('M0,40V-10M-24,42H24', '#3D2436', 14),
  line('M0,40V-10M-24,42H24', C.blue, 7),
  line('M0,-10V-44M-22,-46H22', '#3D2436', 9),
  line('M0,30Q40,40 50,10', '#3D2436', 5),
);
const rack = stack(
  line('M-40,-8H40M-34,-8L-10,40M34,-8L10,40', '#3D2436', 11),
  line('M-40,-8H40M-34,-8L-10,40M34,-8L10,40', '#C9C3D6', 5),
);
const mailbag = stack(
  cel(roundRect(-38, -26, 76, 54, 8), '#3F9A5C'),
  cel('M-38,-26H38L28,6H-28z', '#5CB878', { line: 3.5 }),
  prop('envelope', 28, { y: 12 }),
);
const clips = stack([-24, 24].map((x) => line(path`M${x - 13},0a13,9 0 1 0 26,0`, C.yellow, 7)));
const pannier = cel(roundRect(-36, -26, 72, 54, 9), '#8A5A3C', {
  inside: stack(line('M-40,-6H40', '#5A3A2C', 5), fill(ellipse(0, -4, 6), C.yellow)),
});
const roofRack = stack(
  line('M-84,0H84M-60,0V16M60,0V16', '#3D2436', 13),
  line('M-84,0H84M-60,0V16M60,0V16', '#C9C3D6', 6),
);
const wiper = stack(line('M-30,24L34,-20M-6,30L2,2', '#3D2436', 10), line('M-30,24L34,-20', '#8F89A3', 4));
const navi = phone(
  stack(fill(roundRect(-60, -100, 120, 190, 4), '#CDEBB5'), line('M-20,80Q-40,10 10,-10T20,-80', C.blue, 16)),
  { height: 86 },
);
const cable = stack(
  line('M-20,-30C40,-30 -40,20 20,24', '#3D2436', 8),
  line('M-20,-30C40,-30 -40,20 20,24', C.green, 4),
  cel(roundRect(14, 14, 24, 18, 4), '#FFFFFF', { line: 3 }),
);
const MA = { skin: 'tan', hair: 'crew', look: 1, mood: 'happy' } as const;

export default pictures('f23858', {
  bg0: hill_({ time: 'dawn' }, true, put(pavilion(), 470, 506, { scale: 0.5 })),
  bg1: hill_(
    { weather: 'fog' },
    true,
    put(cottage(), 480, 506, { scale: 0.5 }),
    put(pavilion(), 700, 500, { scale: 0.42 }),
  ),
  bg2: hill_({}, true, ...[440, 590, 740].map((x) => put(cottage(), x, 508, { scale: 0.46 }))),
  bg3: hill_(
    { weather: 'rain' },
    false,
    ...[460, 610, 760].map((x, i) => put(i === 1 ? cottage() : shopHouse(), x, 508, { scale: 0.42 })),
  ),
  bg4: hill_({ time: 'evening' }, false, ...[430, 560, 690, 820].map((x) => put(shopHouse(), x, 508, { scale: 0.44 }))),
  ...dressUp(
    'p0',
    '老老马',
    { ...MA, age: 'old', hair: 'topknot', outfit: 'swordsman', colour: '#8A7A5A', shoes: 'bare', wears: ['goatee'] },
    { 38: ['feet', prop('straw-sandals', 68)] },
  ),
  ...dressUp(
    'p1',
    '老马',
    { ...MA, outfit: 'tang', colour: '#5A6A8C', shoes: 'bare', wears: ['moustache'] },
    { 41: ['neckTowel', '#FFFFFF'], 43: ['feet', row([slipper(48, '#3B3350'), slipper(48, '#3B3350')], 4)] },
  ),
  ...dressUp('p2', '马爷爷', { ...MA, as: 'postman' }, { 47: ['feet', at(clips, 0, -24)] }),
  ...dressUp(
    'p3',
    '马爸',
    { ...MA, outfit: 'coat', colour: '#8A5A3C' },
    { 48: { gloves: '#3B3350' }, 50: ['goggles', '#C98A4E'] },
  ),
  ...dressUp('p4', 'rider', { look: 1, mood: 'happy', beams: 'laugh' }, { 55: ['rightHand', cable] }),
  door: scene(place('lane.door', { time: 'evening' })),
  waits: guest('收件人', { sex: 'f', hair: 'bun', outfit: 'apron', mood: 'laugh', look: -1, pose: 'up' }),
  arrives: live('rider', { mood: 'laugh', look: 1, holds: [undefined, at(parcel, 0, 0, { scale: 1.5 })] }),
  jiaozi: rigOf(jiaozi, { idle: 'breathe' }),
  lache: rigOf(lache, { idle: 'breathe' }),
  danche: rigOf(danche, { idle: 'breathe' }),
  motuo: rigOf(motuo, { idle: 'breathe' }),
  qiche: rigOf(qiche, { idle: 'breathe' }),
  pole,
  rack: roofRack,
  35: stack([-24, 24].map((turn) => at(pole, 0, 0, { scale: 0.42, turn }))),
  36: drape,
  37: lamp_,
  39: hood_,
  40: bell_,
  42: lantern_,
  44: pump,
  45: rack,
  46: mailbag,
  49: pannier,
  51: prop('wrench', 62),
  47: stack(line('M-24,14A27,27 0 1 1 24,14', '#3D2436', 21), line('M-24,14A27,27 0 1 1 24,14', C.yellow, 12)),
  52: stack(
    line('M-46,-20H46M-46,16H46M-30,-20V16M30,-20V16M0,-20V16', '#3D2436', 17),
    line('M-46,-20H46M-46,16H46M-30,-20V16M30,-20V16M0,-20V16', '#C9C3D6', 8),
  ),
  53: wiper,
  54: navi,
  56: cel(roundRect(-44, -34, 88, 68, 9), C.yellow, { inside: at(words('热', 36), 0, 2) }),
  banner: card.row('#9ACB8F', stack(head({ ...MA, mood: 'happy' })), at(parcel, 0, 0, { scale: 1.5 }), {
    place: 3,
    count: 5,
  }),
});
