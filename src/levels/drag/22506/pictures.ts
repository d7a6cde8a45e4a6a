/** First day of term: six posts on the blackboard, four of them invented with great care. */
import {
  at,
  card,
  cel,
  type Drawing,
  fill,
  fit,
  framed,
  LOOKS,
  ladle,
  light,
  line,
  nobody,
  type PersonOptions,
  pictures,
  portrait,
  prop,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

const POSTS: readonly (readonly [string, string, Drawing])[] = [
  ['叫早', '#FFB35C', prop('rooster', 84)],
  ['量身高', '#7CC4F2', prop('giraffe', 84)],
  ['浇花', '#8FD07A', prop('potted-plant', 84)],
  ['抬饭', '#F79AA8', prop('pot-of-food', 84)],
  ['关灯', '#9E93E0', prop('light-bulb', 84)],
  ['找眼镜', '#5FC9BE', prop('glasses', 84)],
];
const post = ([name, colour, thing]: readonly [string, string, Drawing], i: number) =>
  at(
    stack(
      cel(roundRect(-174, -110, 348, 220, 14), '#FFF9EA', { line: 5 }),
      fill(roundRect(-171, -107, 342, 62, 11), colour),
      line('M-172,-45H172', '#3D2436', 4),
      at(words(`${name}委员`, 34, { colour: '#FFFFFF', line: 6 }), -30, -76),
      at(fit(thing, 74, 74), 126, -76),
      fill(roundRect(-150, 92, 300, 8, 4), light(colour, 0.4)),
    ),
    i % 2 ? 182 : -182,
    Math.floor(i / 2) * 230 - 232,
  );
const pupil = (look: PersonOptions, thing: Drawing, isOnDuty = false) =>
  portrait(
    {
      age: 'child',
      outfit: 'school',
      ...look,
      wears: [...(look.wears ?? []), ['sash', '#E0453A']],
      ...(isOnDuty && { armsDo: [undefined, 'wave'], mood: look.mood === 'sleep' ? 'sleep' : 'laugh' }),
    },
    thing,
    isOnDuty ? { x: 38, y: -22, side: 62, below: 76 } : {},
  );

const PUPILS: Readonly<Record<number, readonly [look: PersonOptions, thing: Drawing]>> = {
  2: [{ sex: 'f', hair: 'bob', mood: 'talk' }, prop('alarm-clock', 60)],
  3: [{ hair: 'crew', mood: 'smug' }, prop('straight-ruler', 66)],
  4: [{ hair: 'short', weight: 0.9, mood: 'love' }, ladle(80)],
  5: [{ hair: 'fringe', mood: 'happy' }, prop('chopsticks', 64)],
  6: [{ hair: 'topknot', mood: 'shy' }, prop('bucket', 60)],
  7: [{ hair: 'spiky', mood: 'sleep' }, prop('flashlight', 62)],
  8: [{ sex: 'f', hair: 'tail', hairColour: 'red', mood: 'scared' }, prop('teddy-bear', 64)],
  9: [{ sex: 'f', hair: 'bun', wears: [['rainHood', '#FFCB3D']], mood: 'laugh' }, prop('umbrella', 62)],
  10: [{ sex: 'f', hair: 'twin', wears: ['flower'], mood: 'wink' }, prop('tulip', 60)],
  11: [{ ...LOOKS.chengGuo, mood: 'laugh' }, prop('magnifying-glass-tilted-left', 64)],
  12: [{ sex: 'f', hair: 'long', hairColour: 'chestnut', face: { eyes: 'half' } }, prop('telescope', 66)],
  13: [{ sex: 'f', hair: 'curly', wears: ['glasses'], mood: 'doubt' }, prop('eyes', 56)],
};

export default pictures('f22506', {
  wall: framed(
    stack(
      fill('M-500,-400H500V400H-500z', '#2F6B58'),
      line('M-480,-376q300,10 960,-4M-470,372q400,-12 940,4', '#5F9483', 6),
      POSTS.map(post),
    ),
    -500,
    -400,
    1000,
    800,
  ),
  ...Object.fromEntries(
    Object.entries(PUPILS).flatMap(([id, [look, thing]]) => [
      [id, pupil(look, thing)],
      [`done${id}`, pupil(look, thing, true)],
    ]),
  ),
  nobody: nobody('#EFE3CC', '#B9A68C'),
  teacher: stack(
    cel(roundRect(-190, -170, 380, 340, 26), '#FFF6E3'),
    fill(roundRect(-178, -158, 356, 70, 18), '#E0453A'),
    at(words('下班委员', 44, { colour: '#FFFFFF', line: 7 }), 0, -122),
    at(
      portrait({ ...LOOKS.teacher, wears: ['glasses', ['sash', '#E0453A']], mood: 'cry' }, prop('alarm-clock', 70)),
      0,
      38,
      {
        scale: 1.6,
      },
    ),
  ),
  banner: card.row(
    '#2F6B58',
    pupil({ hair: 'crew', mood: 'smug' }, prop('straight-ruler', 66)),
    pupil({ sex: 'f', hair: 'bob', mood: 'talk' }, prop('alarm-clock', 60)),
    { place: 2, count: 3, y: 106 },
  ),
});
