/** A hot room full of people in towels who whisper, around somebody who cannot be woken. */
import {
  at,
  burst,
  C,
  calendar,
  card,
  cel,
  creature,
  ellipse,
  fill,
  guest,
  hand,
  head,
  line,
  lying,
  note,
  type PersonOptions,
  person,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  stack,
  steam,
  words,
} from '../../../../kit/index.ts';

const towel = (colour: string): PersonOptions['wears'] => [['towel', colour]];
const masseur: PersonOptions = { as: 'masseur', strong: true, mood: 'shy', pose: 'stand', gloves: '#F08A7A' };
const singer: PersonOptions = { sex: 'f', outfit: 'towel', mood: 'happy', wears: towel('#9B78F0'), pose: 'hold' };
const friend: PersonOptions = {
  sex: 'f',
  outfit: 'towel',
  weight: 0.9,
  mood: 'cry',
  wears: towel('#FF9FB8'),
  pose: 'stand',
};
const wife: PersonOptions = {
  sex: 'f',
  hair: 'bob',
  hairColour: 'chestnut',
  outfit: 'coat',
  colour: '#5CC9A8',
  mood: 'calm',
  pose: 'stand',
};
const husband: PersonOptions = { hair: 'fringe', outfit: 'towel', mood: 'sleep' };
const room = (...more: Parameters<typeof scene>[1][]) =>
  scene(
    place('hut.logs', { things: 'none', time: 'night', without: ['window'] }),
    put(
      cel('M-380,-60H380L420,40H-420z', '#8A8FA8', {
        inside: stack(
          Array.from({ length: 22 }, (_, i) =>
            cel(
              ellipse(((i * 71) % 740) - 370, ((i * 29) % 74) - 40, 24, 13),
              ['#A9AEC4', '#9499B2', '#B9BDD0'][i % 3] ?? '#A9AEC4',
              { line: 3 },
            ),
          ),
        ),
      }),
      470,
      690,
    ),
    put(steam(300), 300, 300),
    put(steam(260), 680, 260),
    ...more,
  );
const score = note([], { width: 70, height: 88, turn: 6 });
const sheetMusic = stack(score, prop('musical-notes', 40));
const sandText = stack(fill(ellipse(0, 0, 96, 26), '#F2CE8E'), at(words('别叫我', 34, { colour: '#A8713C' }), 0, 0));
const matcha = stack(
  fill(ellipse(0, 6, 62, 18), '#8CC85A'),
  prop('teacup-without-handle', 50, { x: 36, y: -12, turn: 80 }),
);
const rice = stack(
  cel('M-40,-12H40Q36,36 0,36Q-36,36 -40,-12z', '#FFFFFF', { shade: '#D9D3EC' }),
  cel(ellipse(0, -12, 40, 12), '#FFF9E8'),
  prop('spoon', 54, { x: 30, y: -30 }),
);
const print = stack(
  fill(ellipse(0, 8, 15, 14), '#E0604E', { opacity: 0.85 }),
  [-13, -4, 5, 14].map((x) => fill(roundRect(x - 3, -22, 7, 22, 3), '#E0604E', { opacity: 0.85 })),
);
const steps = stack(
  [-56, -18, 20, 58].map((x, i) => fill(ellipse(x, (i % 2) * 16, 14, 8), '#8FC3E8', { opacity: 0.85 })),
);
const chart = note(['病历', '酒酿过敏', '症状：睡'], { width: 420, height: 420, turn: -3, size: 74 });
const month = stack(
  cel(roundRect(-220, -230, 440, 460, 20), '#FFFFFF'),
  cel(roundRect(-220, -230, 440, 110, 20), '#E0453A'),
  at(words('十二月', 52, { colour: '#FFFFFF' }), 0, -174),
  at(words('23', 150, { colour: '#3D2436' }), 0, 0),
  line(ellipse(0, 0, 130, 100), '#E0303F', 12),
  at(words('见她', 52, { colour: '#E0303F' }), 0, 160),
);
const tag = (text: string) =>
  stack(
    cel(roundRect(-56, -30, 112, 60, 10), '#FFE08A'),
    at(words(text, 32, { colour: '#7A4632' }), 0, 2),
    fill(ellipse(0, -20, 4), '#3D2436'),
  );
const robes = stack(
  line('M-70,-60H70', '#8A5236', 9),
  cel('M-50,-56H50L62,60Q0,76 -62,60z', '#7FA3D9', {
    inside: line('M0,-50V66M-28,-54L-34,62M28,-54L34,62', '#5E82BA', 5),
  }),
);
export default pictures('f22164', {
  bgscene1: room(),
  bgtrue: room(
    put(person({ ...husband, mood: 'happy', pose: 'floor' }), 500, 690, { scale: 0.9 }),
    put(person({ ...singer, mood: 'laugh' }), 700, 700, { scale: 0.84 }),
    put(person({ ...wife, mood: 'shy' }), 300, 700, { scale: 0.84 }),
  ),
  bgfalse: room(
    put(person({ ...husband, mood: 'laugh', pose: 'floor' }), 500, 690, { scale: 0.9 }),
    put(person({ ...masseur, mood: 'happy', pose: 'cheer' }), 290, 700, { scale: 0.84 }),
    put(person({ ...singer, mood: 'laugh' }), 700, 700, { scale: 0.84 }),
  ),
  bgwrong: room(
    put(at(lying(husband), 0, 0, { flip: true }), 500, 690, { scale: 0.94 }),
    ...[masseur, singer, friend, wife].map((who, i) =>
      put(person({ ...who, mood: 'shock', pose: 'cheeks' }), 230 + i * 175, 600, { scale: 0.7 }),
    ),
  ),
  husband: creature('老公', lying(husband)),
  man2: guest('技师', masseur),
  man3: guest('网友', { ...singer, holds: [undefined, sheetMusic] }),
  man4: guest('老婆', wife),
  man5: guest('闺蜜', friend),
  belly: cel('M-37,-4C-36,-40 36,-40 37,-4C38,32 -38,32 -37,-4z', '#FFFFFF', {
    shade: '#D9D3EC',
    inside: line('M0,-34Q8,0 0,30', '#D9D3EC', 4),
  }),
  fridge: cel(roundRect(-54, -70, 108, 140, 10), '#BFE3F2', {
    inside: stack(line('M34,-30v40', '#8FA9C4', 8), at(words('请勿偷喝', 18, { colour: '#5E82BA' }), -8, -44)),
  }),
  opened: stack(cel(roundRect(-54, -70, 108, 140, 10), '#7FA9C4'), fill(roundRect(-44, -60, 88, 120, 6), '#EAF6FF')),
  robes,
  mobile: stack(prop('mobile-phone', 70), at(burst(5, 46, C.yellow, 200, 340), 0, 0)),
  purse: prop('handbag', 84),
  fist: hand('fist', { size: 0.55 }),
  month,
  chart,
  tag1: tag('老公'),
  tag2: tag('技师'),
  tag3: tag('网友'),
  tag4: tag('老婆'),
  tag5: tag('闺蜜'),
  1: calendar('23', '十二月', 92),
  2: stack(
    cel(roundRect(-30, -38, 60, 76, 5), '#C9303F', { line: 4 }),
    at(words('房', 26, { colour: '#FFE08A' }), 0, 0),
  ),
  3: print,
  4: prop('baby-bottle', 74),
  5: sheetMusic,
  6: matcha,
  7: rice,
  8: prop('crying-face', 74),
  9: sandText,
  10: steps,
  11: hand('open', { size: 0.6, skin: '#F08A7A' }),
  12: prop('key', 74),
  13: at(chart, 0, 0, { scale: 0.2 }),
  15: at(head(masseur), 0, 0, { scale: 0.52 }),
  16: at(head(wife), 0, 0, { scale: 0.52 }),
  17: at(head(singer), 0, 0, { scale: 0.52 }),
  18: at(head({ ...friend, mood: 'sad' }), 0, 0, { scale: 0.52 }),
  banner: card.plain(
    '#C98A5A',
    [at(lying({ ...husband, shadow: false }), 0, 0), 160, 150, { scale: 0.62 }],
    ...[masseur, singer, friend, wife].map(
      (who, i) =>
        [
          head({ ...who, mood: (['shy', 'shock', 'doubt', 'calm'] as const)[i], pose: undefined }),
          44 + i * 72,
          46,
          { scale: 0.58 },
        ] as const,
    ),
  ),
});
