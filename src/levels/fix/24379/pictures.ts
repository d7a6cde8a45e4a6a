/** The lane behind the kilns in a spring of long ago: three models who have promised not to move. */
import {
  at,
  card,
  cel,
  crowd,
  dyed,
  ellipse,
  fill,
  line,
  type PersonOptions,
  person,
  pictures,
  place,
  plinth,
  polygon,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  stack,
  throng,
} from '../../../../kit/index.ts';

const kiln = stack(
  cel('M-170,0Q-176,-230 0,-250Q176,-230 170,0z', '#D08A5C', {
    inside: line(
      'M-160,-70H160M-150,-140H150M-110,-200H110M-60,-70v70M60,-70v70M0,-140v70M-90,-140v70M90,-140v70',
      '#A8623E',
      5,
    ),
  }),
  cel('M-54,0V-60Q-54,-112 0,-112Q54,-112 54,-60V0z', '#5A2F3A'),
  prop('fire', 76, { y: -42 }),
  cel(roundRect(-40, -284, 80, 44, 6), '#B9724A'),
);
const clay = (look: PersonOptions) => dyed(person({ ...look, shadow: false }), '#C98A5A');
const beard: PersonOptions = {
  hair: 'topknot',
  hairColour: 'chestnut',
  outfit: 'scholar',
  colour: '#4FA88E',
  wears: ['beard'],
  mood: 'calm',
};
const dancer: PersonOptions = {
  sex: 'f',
  hair: 'bun',
  outfit: 'hanfu',
  colour: '#F2777F',
  wears: ['hairpins'],
  mood: 'calm',
};
const boy: PersonOptions = { age: 'teen', hair: 'topknot', outfit: 'scholar', colour: '#E8B04F', mood: 'calm' };
const loose = line(
  'M-44,14Q-96,-30 -60,-66M-20,-14Q-40,-70 -4,-92M20,-14Q52,-74 16,-96M44,12Q104,-24 70,-64',
  '#43304A',
  15,
);
const bread = stack(
  cel(ellipse(0, 0, 46, 18), '#E8B066'),
  fill([-24, -8, 8, 24].map((x, i) => ellipse(x, i % 2 ? 4 : -5, 4, 3)).join(''), '#FFF3DC'),
);
const visitors = crowd(9, 9).map((look) => ({ ...look, back: true }));
/** A thousand years later they stand as they stood, and everybody wants a photo with the one who blinked. */
const museum = stack(
  fill(roundRect(-390, -700, 780, 1400, 0), '#E4DCF0'),
  fill(roundRect(-390, 300, 780, 400, 0), '#B9ADD0'),
  line('M-390,300H390', '#8F82AE', 8),
  [-216, 10, 236].map((x) =>
    fill(polygon([x - 20, -700], [x + 20, -700], [x + 120, 300], [x - 120, 300]), '#FFF6D8', { opacity: 0.6 }),
  ),
  [beard, dancer, { ...boy, mood: 'wink' } as PersonOptions].map((look, i) => {
    const x = i * 226 - 216;
    return [at(plinth({ width: 170, height: 130 }), x, 350), at(clay(look), x, 222, { scale: 1.02 })];
  }),
  at(throng(visitors.slice(0, 6), { width: 230, rows: 2, scale: 0.5 }), 250, 440),
  at(person({ hair: 'receding', outfit: 'checked', colour: '#4FB3F0', mood: 'wink', pose: 'hips' }), 116, 456, {
    scale: 0.62,
  }),
  at(person({ sex: 'f', age: 'child', hair: 'twin', outfit: 'kid', back: true }), 0, 470, { scale: 0.7 }),
  prop('camera', 56, { x: 34, y: 350 }),
);

export default pictures('f24379', {
  bg: scene(
    place('village', { size: 'full', things: 'none' }),
    put(kiln, 330, 1010, { scale: 1.1 }),
    put(kiln, 760, 990, { scale: 0.86 }),
  ),
  man: repaired('大胡子', beard, { head: ['left'], leftArm: ['give'], rightArm: [{ to: [126, 232] }] }),
  girl: repaired(
    '舞女',
    dancer,
    { head: ['wink'], rightArm: ['trip'] },
    { melon: ['belly', prop('melon', 84), false], loose: ['hair', loose, false] },
  ),
  boy: repaired('小伙计', boy, {
    head: [{ turns: 'left' }, { face: { eyes: 'shut', mouth: 'wail' } }, {}],
    rightArm: ['salute'],
  }),
  knife: stack(cel(roundRect(-46, -7, 56, 14, 5), '#8A5A3C'), cel('M10,-8H44L58,0L44,8H10z', '#D5DAEA', { line: 4 })),
  pot: stack(
    prop('paintbrush', 66, { x: -14, y: -40, turn: -10 }),
    prop('paintbrush', 62, { x: 16, y: -42, turn: 24 }),
    cel('M-36,-24H36L30,42H-30z', '#D08A5C', { inside: line('M-34,-4H34', '#A8623E', 5) }),
  ),
  bread: stack(at(bread, 0, 14), at(bread, 4, -4), at(bread, -3, -22)),
  museum,
  banner: card.plain(
    card.ground('floor', '#F2C98E'),
    [person({ ...dancer, mood: 'shock' }), 92, 292, { scale: 0.86 }],
    [clay({ ...dancer, mood: 'calm' }), 214, 292, { scale: 0.86 }],
    [line('M-10,-16q20,-18 40,0M-4,0q14,-10 28,0', '#FFFFFF', 6), 146, 60],
  ),
});
