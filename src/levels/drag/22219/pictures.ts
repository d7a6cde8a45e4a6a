/** Dinner time at the mouth of the lane: ten bowls, ten names, one cat. */
import {
  at,
  cel,
  ellipse,
  fill,
  LOOKS,
  nobody,
  pictures,
  place,
  portrait,
  poster,
  prop,
  scene,
  stack,
  standIn,
  words,
} from '../../../../kit/index.ts';

const bowl = (name: string, colour: string) =>
  stack(
    cel('M-60,-18H60C58,24 36,36 24,36H-24C-36,36 -58,24 -60,-18z', colour),
    cel(ellipse(0, -18, 60, 10), '#FFF6E3', { line: 4, inside: fill(ellipse(0, -15, 44, 5), '#B5713F') }),
    at(words(name, 27, { colour: '#FFFFFF', line: 5 }), 0, 19),
  );
const cook = portrait({ as: 'cook', mood: 'happy', hair: 'crew' }, prop('steaming-bowl', 80));

export default pictures('f22219', {
  wall: scene(place('oldStreet', { size: 'full', time: 'evening', signs: ['拉面', '药铺', '书', '修车'] })),
  nobody: nobody(),
  18: standIn(prop('cat', 150)),
  1: cook,
  2: portrait(
    { age: 'old', outfit: 'tang', colour: '#5C7F6B', hair: 'bald', wears: ['longBeard', 'glasses'] },
    prop('herb', 70),
  ),
  3: portrait(
    { sex: 'f', hair: 'tail', hairColour: 'chestnut', outfit: 'flowered', mood: 'wink' },
    prop('sewing-needle', 70),
  ),
  4: portrait(
    { sex: 'f', hair: 'twin', outfit: 'checked', colour: '#4FB3F0', wears: ['glasses'], mood: 'shy' },
    prop('books', 70),
  ),
  5: portrait({ hair: 'spiky', skin: 'tan', outfit: 'worker', wears: ['soot'], mood: 'laugh' }, prop('wrench', 70)),
  6: portrait({ as: 'surgeon', sex: 'f', mood: 'calm' }, prop('toothbrush', 70)),
  7: portrait(
    { sex: 'f', hair: 'wavy', hairColour: 'red', outfit: 'dress', wears: ['flower'], mood: 'happy' },
    prop('bouquet', 70),
  ),
  8: portrait(
    { sex: 'f', hair: 'curly', outfit: 'apron', colour: '#35BDB2', mood: 'talk', weight: 0.6 },
    prop('fish', 70),
  ),
  9: portrait(
    { age: 'old', hair: 'receding', hairColour: 'white', outfit: 'vest', wears: ['glasses', 'moustache'] },
    prop('alarm-clock', 70),
  ),
  10: portrait({ ...LOOKS.landlady, mood: 'smug' }, prop('old-key', 70)),
  clue1: bowl('拉条', '#E0654A'),
  clue2: bowl('当归', '#4E9A6A'),
  clue3: bowl('线头', '#9B78F0'),
  clue4: bowl('书签', '#3F86D0'),
  clue5: bowl('备胎', '#6B6480'),
  clue6: bowl('门牙', '#2FA9B8'),
  clue7: bowl('狗尾巴', '#E36AA0'),
  clue8: bowl('少一条', '#3F6FC8'),
  clue9: bowl('七点整', '#C08A2E'),
  clue10: bowl('押金', '#55A845'),
  banner: poster(
    '#F4A259',
    'dots',
    [prop('cat', 130), 151, 74],
    [bowl('拉条', '#E0654A'), 66, 132],
    [bowl('备胎', '#6B6480'), 236, 132],
    [bowl('押金', '#55A845'), 151, 148],
  ),
});
