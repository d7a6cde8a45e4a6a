/** The massage parlour of the future on its first day: cartons, tin foil, and a smell of lunch. */
import {
  at,
  C,
  card,
  cast,
  cel,
  couch,
  type Drawing,
  door,
  ellipse,
  fill,
  LOOKS,
  line,
  live,
  lying,
  type PersonOptions,
  person,
  picture,
  pictures,
  place,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  shelf,
  stack,
  stool,
  words,
} from '../../../../kit/index.ts';

const BOX = '#D9A066';
const carton = (more?: Drawing) =>
  stack(
    cel(roundRect(-58, -52, 116, 118, 5), BOX, {
      inside: stack(line('M0,-52V66', '#F2CF9A', 14), line('M-58,-34H58', '#B57B42', 3.5)),
    }),
    more,
  );
const aerial = (colour: string) =>
  stack(
    cel(roundRect(-46, -10, 92, 26, 8), '#C9D3E2'),
    line('M0,-10V-44', '#3D2436', 6),
    cel(ellipse(0, -50, 11), colour),
  );
const drops = at(prop('sweat-droplets', 34), 58, 30);
const one: PersonOptions = {
  hair: 'crew',
  outfit: 'tee',
  colour: '#C9D3E2',
  legs: '#8FA3C4',
  mood: 'shy',
  pose: 'stand',
};
const two: PersonOptions = {
  hair: 'crew',
  strong: true,
  outfit: 'vest',
  legs: '#8FA3C4',
  mood: 'smug',
  pose: 'hips',
  skin: 'tan',
};
const three: PersonOptions = {
  sex: 'f',
  hair: 'bun',
  hairColour: 'chestnut',
  outfit: 'tee',
  colour: '#C9D3E2',
  legs: '#C9D3E2',
  mood: 'wink',
  pose: 'wave',
  nails: '#E0303F',
};
const button = (colours: string[]) =>
  colours.map((colour, i) => cel(ellipse(-26 + i * 26, 30, 9), colour, { line: 3 }));
const belly = {
  1: carton(stack(button([C.red, C.yellow, C.green]))),
  2: carton(at(words('T-2', 30, { colour: '#3D2436' }), 0, 40)),
  3: carton(line('M-30,30q15,-20 30,0t30,0', '#E0303F', 6)),
};
const foil = stack(
  cel('M-62,-16L-48,0L-34,-14L-18,2L-2,-14L14,2L30,-14L46,2L62,-16L74,40L-74,40z', '#DDE6F3', { shade: '#AEBBD2' }),
);
const visor = stack(
  line('M-62,-20H62', '#3D2436', 5),
  fill(roundRect(-60, -50, 120, 32, 8), '#5FD0E8', { opacity: 0.55 }),
  line(roundRect(-60, -50, 120, 32, 8), '#3D2436', 4.5),
);
const flat = (look: PersonOptions, box: Drawing, colour: string) => {
  const who = person(look);
  return stack(who, at(box, 0, -212), at(aerial(colour), 0, who.y + 20));
};
const parlour = () => place('hospital', { things: 'none', without: ['window'], wall: '#BFE3EE', floor: '#8FB6D9' });
const sign = stack(
  cel(roundRect(-150, -40, 300, 80, 16), '#2F3F7A', { inside: line(roundRect(-138, -29, 276, 58, 10), '#5FE0E8', 4) }),
  at(words('未来按摩', 42, { colour: '#8FF2F7' }), 0, 3),
);
const bed = couch({ width: 330, colour: '#FF9FB8' });
const furniture = [
  put(sign, 460, 120),
  put(bed, 300, 560),
  put(prop('potted-plant', 110), 90, 490),
  put(shelf([prop('lotion-bottle', 54), prop('soap', 48), prop('candle', 50)], { width: 210 }), 300, 330),
  put(picture(prop('robot', 80), { width: 120, height: 130 }), 720, 250),
  put(stool({ width: 96, colour: C.yellow }), 230, 700),
  undefined,
];
const machine = (colour: string, turn: number) =>
  stack(
    cel(roundRect(-40, -150, 80, 92, 14), colour),
    line('M-22,-58V-4M22,-58V-4M-40,-130L-66,-190L-30,-216', '#3D2436', 19),
    line('M-22,-58V-4M22,-58V-4M-40,-130L-66,-190L-30,-216', '#C9D3E2', 10),
    at(prop('robot', 110, { turn }), 0, -204),
  );
export default pictures('f22148', {
  bgscene0: scene(parlour(), ...furniture),
  bgend1: scene(
    parlour(),
    ...furniture,
    put(cast('boss', { pose: 'slump', mood: 'angry' }), 300, 700, { scale: 0.84 }),
    put(
      flat({ ...one, pose: 'eat', mood: 'happy', holds: [prop('lunch-box', 70), undefined] }, belly[1], C.red),
      640,
      712,
      { scale: 0.9 },
    ),
  ),
  bgend2: scene(
    parlour(),
    put(sign, 460, 120),
    put(couch({ width: 620, colour: '#FF9FB8' }), 500, 660),
    put(lying({ ...LOOKS.boss, mood: 'shock' }), 400, 520, { scale: 0.9 }),
    put(lying({ ...two, pose: 'stand', mood: 'sleep' }), 560, 566, { scale: 0.9 }),
  ),
  bgend3: scene(
    parlour(),
    ...furniture,
    put(cast('boss', { pose: 'ears', mood: 'dizzy' }), 320, 706, { scale: 0.84 }),
    put(flat({ ...three, pose: 'shrug', mood: 'cry' }, belly[3], C.yellow), 620, 712, { scale: 0.9 }),
    put(prop('speech-balloon', 150), 760, 250),
    put(prop('speech-balloon', 110), 860, 390),
  ),
  bgdoor: scene(
    place('corridor', { time: 'day' }),
    ...[
      ['#8FA3C4', 8],
      ['#E8A0B0', -9],
      ['#8FD07A', 10],
      ['#F2C14E', -7],
      ['#9B78F0', 9],
    ].map(([colour, turn], i) =>
      put(machine(String(colour), Number(turn)), 230 + i * 140, 690 + (i % 2) * 16, { scale: 1.1 }),
    ),
  ),
  boss: live('boss', { mood: 'doubt', pose: 'sit', look: 1, outfit: 'bathrobe' }),
  bossWaits: live('boss', { mood: 'shock', pose: 'cheeks', look: 1, outfit: 'bathrobe' }),
  role1: repaired(
    '一号',
    one,
    {},
    { box: ['chest', belly[1]], top: ['hair', stack(aerial(C.red), drops)], visor: ['eyes', visor] },
  ),
  role2: repaired('二号', two, {}, { box: ['chest', belly[2]], top: ['hair', stack(aerial(C.green), drops)] }),
  role3: repaired(
    '三号',
    three,
    {},
    { box: ['chest', belly[3]], skirt: ['belly', foil], top: ['hair', stack(aerial(C.yellow), drops)] },
  ),
  pocket: cel(roundRect(-24, -22, 48, 44, 5), '#C98A4E', {
    line: 4,
    inside: line('M-16,-10h32', '#8A5236', 4, { dash: '5 4' }),
  }),
  flap: cel(roundRect(-20, -18, 40, 36, 5), '#C9D3E2', { line: 4, inside: line('M-8,-6h16M-8,4h16', '#7A8FB5', 4) }),
  exit: door({ width: 120, height: 300, colour: '#5FB3A6' }),
  18: stack([-16, -9, -4, 3, 9, 16].map((x, i) => line(`M${x},-18l4,36`, '#3D2436', i % 2 ? 6 : 3))),
  28: prop('lunch-box', 54),
  24: visor,
  23: prop('mobile-phone', 52),
  19: prop('flexed-biceps', 70),
  27: stack(
    cel(roundRect(-34, -24, 68, 46, 6), '#FFFFFF', { line: 4 }),
    at(words('小王', 24, { colour: '#3F6FC8' }), 0, 2),
    line('M0,-24V-40', '#E0453A', 5),
  ),
  26: stack(
    fill(ellipse(0, 0, 26, 18), '#C9702E', { opacity: 0.9 }),
    fill(ellipse(22, 14, 8), '#C9702E'),
    prop('herb', 24, { x: -4, y: -2, line: 2.5 }),
  ),
  21: foil,
  25: stack(
    cel(roundRect(-12, -34, 24, 66, 9), '#43365C', { line: 4 }),
    cel(ellipse(0, -18, 5), C.red, { line: 2 }),
    fill('M-6,-4h12v4h-12zM-6,6h12v4h-12z', '#8FF2F7'),
  ),
  20: prop('lipstick', 74),
  22: prop('nail-polish', 74),
  banner: card.plain(
    '#6FC3D9',
    [stack(flat({ ...one, mood: 'shy', armsDo: ['stand', 'eyes'] }, belly[1], C.red)), 151, 330, { scale: 1.02 }],
    [prop('sweat-droplets', 50), 232, 46],
    [prop('sweat-droplets', 38, { flip: true }), 72, 70],
  ),
});
