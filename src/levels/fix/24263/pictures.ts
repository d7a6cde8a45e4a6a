/** The first train of a new line at six in the morning: four passengers, bedding and eggs. */
import {
  at,
  C,
  card,
  cel,
  centred,
  ellipse,
  guest,
  headwear,
  line,
  longBench,
  pictures,
  pillow,
  prop,
  quilt,
  repaired,
  roundRect,
  stack,
  underWay,
  words,
} from '../../../../kit/index.ts';

const face = (text: string, colour: string) =>
  stack(cel(roundRect(-92, -40, 184, 80, 10), '#2F2A44'), at(words(text, 38, { colour }), 0, 1));
const roll = (colour: string) =>
  stack(
    cel(roundRect(-70, -30, 140, 60, 28), colour, { inside: line('M-34,-28v56M34,-28v56', '#7A4632', 8) }),
    cel(ellipse(66, 0, 18, 28), '#FFF3DC', { inside: line('M62,0q8,-14 12,0t-10,8', '#C9A27A', 4) }),
  );
const coat = cel('M-54,-30Q0,-50 54,-30L74,40Q40,54 30,30H-30Q-40,54 -74,40z', '#F2A24F', {
  inside: line('M0,-42V28', '#B8742E', 5),
});
const sock = (down: boolean) =>
  cel(down ? 'M-16,-26H16V-10H-16z' : 'M-16,-58H16V-10H-16z', '#FFFFFF', {
    line: 4,
    inside: line(down ? 'M-14,-18h28' : 'M-14,-48h28M-14,-36h28', C.red, 5),
  });
const open = cel('M-8,-44L40,-30L34,50L0,56z', '#7FD08A', { line: 4 });
const seated = { pose: 'sit' } as const;
const grimace = stack(
  cel('M-22,-2Q0,14 22,-2Q20,30 0,44Q-20,30 -22,-2z', '#F2777F', { line: 4, inside: line('M0,8V34', '#C8505E', 4) }),
);

export default pictures('f24263', {
  ...underWay('bg', 'trainCar.underground', { size: 'full' }),
  seat: longBench({ width: 760, colour: '#35BDB2' }),
  p1: repaired(
    '双马尾',
    { ...seated, sex: 'f', hair: 'twin', outfit: 'skirt', colour: '#FF86AE', legs: '#4F7FC4', mood: 'laugh' },
    {},
    {
      bad: ['mouth', at(grimace, 0, -2), false],
      sock: ['rightFoot', sock(true), sock(false)],
    },
  ),
  p2: guest('黑衣小伙', { hair: 'fringe', outfit: 'tee', colour: '#3D3550', mood: 'shy' }),
  p2sit: repaired(
    '黑衣小伙',
    { ...seated, hair: 'fringe', outfit: 'tee', colour: '#3D3550', mood: 'happy' },
    {},
    {
      glasses: ['eyes', at(prop('glasses', 92), 0, 42), prop('glasses', 92)],
      cake: [
        'rightHand',
        stack(cel('M-34,-24Q0,-44 34,-24L20,34H-20z', '#F2C078'), line('M-16,-18L-6,20M10,-20L6,20', '#5C8F4E', 5)),
        false,
      ],
    },
  ),
  p3: repaired(
    '绿衣大叔',
    { ...seated, hair: 'crew', hairColour: 'grey', outfit: 'tang', colour: '#5CB86A', mood: 'happy', weight: 0.3 },
    { head: ['left'] },
    {
      open: ['chest', open, false],
      pocket: ['lap', cel(roundRect(-20, 0, 40, 32, 6), '#3F9A50', { line: 4 }), false],
      phones: ['face', false, at(centred(headwear('headphones')), 0, -24)],
    },
  ),
  p4: repaired(
    '右边的姑娘',
    { ...seated, sex: 'f', hair: 'bob', hairColour: 'chestnut', outfit: 'dress', colour: '#B79AE8', mood: 'happy' },
    { head: [{ face: { eyes: 'shut', mouth: 'wail' } }] },
    { coat: ['chest', false, at(coat, 0, 14)] },
  ),
  coat,
  shoeA: prop('ballet-shoes', 74),
  shoeB: prop('running-shoe', 74),
  phones: prop('headphone', 84),
  screen: face('本车乘客', '#FF9AA4'),
  screen2: face('开往春天', '#9BF5D2'),
  end: stack(
    cel(roundRect(-250, -80, 500, 160, 18), '#3D7FE0'),
    at(words('终点站到了', 68, { colour: '#FFFFFF' }), 0, -12),
    at(words('全程1站', 34, { colour: '#FFE08A' }), 0, 48),
  ),
  rolls: stack(
    at(roll('#E8657F'), -250, 0),
    at(roll('#4FA8E0'), -110, 12),
    at(
      stack(prop('egg', 40, { x: -20 }), prop('egg', 40, { x: 14, y: 4 }), cel('M-52,4H52L40,44H-40z', '#D9A066')),
      250,
      0,
    ),
  ),
  peel: prop('banana', 76, { turn: 130 }),
  banner: card.plain(
    card.ground('plain', '#35BDB2'),
    [cel(roundRect(-110, -70, 220, 130, 24), '#CDEBFA'), 151, 62],
    [quilt(150, { heap: true }), 96, 136],
    [pillow(110), 206, 132],
    [prop('egg', 44), 250, 92],
    [prop('train', 110), 151, 60],
  ),
});
