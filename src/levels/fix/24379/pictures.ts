/** The lane behind the kilns in a spring of long ago: three models who have promised not to move. */
import {
  anchors,
  at,
  card,
  cel,
  distant,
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
  words,
} from '../../../../kit/index.ts';

/**
 * Wall first, then the dark mouth, then the fire, since what comes later in a stack covers what
 * came before. The foot is at y 0, so placing it at 1020 in the backdrop stands it on that line,
 * with its top at 1020 - 176 = 844.
 */
const oven = stack(
  cel('M-150,0Q-150,-176 0,-176Q150,-176 150,0z', '#D08A5C', {
    inside: line('M-140,-60H140M-120,-116H120M-60,-60v60M60,-60v60M0,-116v56', '#A8623E', 5),
  }),
  cel('M-44,0V-44Q-44,-86 0,-86Q44,-86 44,-44V0z', '#5A2F3A'),
  prop('fire', 60, { y: -30 }),
);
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
/** A small copy that makes every mistake of its model. */
const copied = (rig: ReturnType<typeof repaired>) => {
  // Part names are kept while their drawings are dyed, so `resemble` can match a copy with its
  // model part by part. The 0.46 is also the scale the scene gives to `boy2`, `girl2` and `man2`;
  // change them together.
  const { parts, figure } = distant(rig, 0.46);
  return {
    figure,
    parts: Object.fromEntries(Object.entries(parts).map(([name, part]) => [name, dyed(part, '#E8AC7C')])),
  };
};
/**
 * `shadow: false` follows the spread, so it wins over whatever `look` says. With a shadow drawn,
 * the dye would colour that too.
 */
const clay = (look: PersonOptions) => dyed(person({ ...look, shadow: false }), '#E8AC7C');
/**
 * Shared by the model, his clay copy and the statue on the museum shelf, so a change here shows in
 * all three places.
 */
const beard: PersonOptions = {
  hair: 'topknot',
  hairColour: 'chestnut',
  outfit: 'scholar',
  colour: '#4FA88E',
  wears: ['beard'],
  mood: 'calm',
};
/**
 * Besides the model, her copy and the museum, the banner uses this twice, with only `mood`
 * replaced: shocked for the woman, calm for the clay.
 */
const dancer: PersonOptions = {
  sex: 'f',
  hair: 'bun',
  outfit: 'hanfu',
  colour: '#F2777F',
  wears: ['hairpins'],
  mood: 'calm',
};
/**
 * The museum repeats him with other skin and hair colours, laid over these options by a later
 * spread.
 */
const boy: PersonOptions = { age: 'teen', hair: 'topknot', outfit: 'scholar', colour: '#E8B04F', mood: 'calm' };
/**
 * Four loose strands in one path. They are worn in the `hair` slot until fix 9 mends them away.
 */
const loose = line(
  'M-44,14Q-96,-30 -60,-66M-20,-14Q-40,-70 -4,-92M20,-14Q52,-74 16,-96M44,12Q104,-24 70,-64',
  '#43304A',
  15,
);
/**
 * Odd seeds sit at y 4 and even ones at -5, which makes a zigzag. The `bread` picture piles three
 * of these loaves 18 apart, at 14, -4 and -22, lowest first so that the upper ones overlap it.
 */
const bread = stack(
  cel(ellipse(0, 0, 46, 18), '#E8B066'),
  fill([-24, -8, 8, 24].map((x, i) => ellipse(x, i % 2 ? 4 : -5, 4, 3)).join(''), '#FFF3DC'),
);
/** Yawning is catching. */
const YAWN = { eyes: 'down', mouth: 'o' } as const;
/**
 * Lays a large open mouth over the face. Its height is read from `anchors` because the figures
 * differ in age and so in size; the sign is turned because drawings count y downwards. A mouth 200
 * up gives -196, which is 4 lower. The x stays 0, so this suits a face seen from the front.
 */
const yawning = (look: PersonOptions) =>
  stack(
    person({ ...look, face: YAWN, pose: 'cheer', shadow: false } as PersonOptions),
    at(
      cel(ellipse(0, 0, 16, 21), '#7A2440', { line: 4, inside: fill(ellipse(0, 20, 13, 11), '#FF7F95') }),
      0,
      -anchors(look).mouth[1] + 4,
    ),
  );
/** A thousand years later he still yawns, and whoever looks at him has to. */
const museum = stack(
  fill(roundRect(-390, -700, 780, 1400, 0), '#544B7C'),
  fill(roundRect(-390, 330, 780, 410, 0), '#3F3763'),
  cel(roundRect(-372, -30, 250, 24, 5), '#8F86B4'),
  [beard, dancer].map((look, i) => at(dyed(yawning(look), '#E8AC7C'), -310 + i * 124, -30, { scale: 0.5 })),
  fill(roundRect(-390, -290, 290, 290, 0), '#544B7C', { opacity: 0.4 }),
  fill(polygon([70, -700], [230, -700], [430, 420], [-110, 420]), '#F3D592', { opacity: 0.9 }),
  fill(ellipse(160, 424, 270, 66), '#FFF3C4', { opacity: 0.9 }),
  at(plinth({ width: 230, height: 74 }), 164, 430),
  at(words('一千年前', 40), 164, 402),
  at(yawning({ ...boy, skin: '#E0B084', hairColour: '#8A5A3C' } as PersonOptions), 164, 362, { scale: 1.5 }),
  at(yawning({ hair: 'topknot', outfit: 'checked', colour: '#4FB3F0' }), -108, 430, { scale: 1.06 }),
  at(yawning({ sex: 'f', age: 'child', hair: 'twin', outfit: 'kid' }), -266, 452, { scale: 0.92 }),
);

/**
 * Lists only what is wrong with him; mending leads back to `beard`. His lean is not drawn here:
 * the scene tilts him and his copy by 6, and fix 1 turns both to 0.
 */
const man = (name: string) =>
  repaired(name, beard, { head: ['left'], leftArm: ['give'], rightArm: [{ to: [176, 240] }] });
/**
 * The extras read slot, first drawing, next drawing. `false` draws nothing, so mending `melon` or
 * `loose` takes it off.
 */
const girl = (name: string) =>
  repaired(
    name,
    dancer,
    { head: ['wink'], rightArm: ['trip'] },
    { melon: ['belly', prop('melon', 84), false], loose: ['hair', loose, false] },
  );
/**
 * The order of the heads matters. Fix 7 mends from the turned head to the yawn, and fix 10 from
 * the yawn to the plain face. The closing then wears look 1 again on both `p3` and `c3`, so the
 * yawn must stay at index 1.
 */
const apprentice = (name: string) =>
  repaired(name, boy, {
    head: [{ turns: 'left' }, { face: YAWN }, {}],
    rightArm: ['salute'],
  });

/**
 * The keys are the names the scene puts before its equals signs. Models and copies come from the
 * same builder under different names, so look 1 of a copy matches look 1 of its model.
 */
export default pictures('f24379', {
  bg: scene(
    place('village', { size: 'full', things: 'none' }),
    put(kiln, 640, 1000, { scale: 1.25 }),
    put(oven, 190, 1020),
  ),
  man: man('大胡子'),
  girl: girl('舞女'),
  boy: apprentice('小伙计'),
  man2: copied(man('泥胡子')),
  girl2: copied(girl('泥舞女')),
  boy2: copied(apprentice('泥伙计')),
  block: plinth({ width: 170, height: 96, colour: '#D9C3A0' }),
  board: stack(
    [-300, 300].map((x) => cel(roundRect(x - 18, 0, 36, 120, 6), '#8A5A3C')),
    cel(roundRect(-390, -12, 780, 44, 10), '#B97F50', { inside: line('M-370,12H370', '#9A6238', 5) }),
  ),
  cat: prop('cat', 100),
  blank: stack(
    cel('M-44,36Q-52,-30 -6,-44Q48,-40 46,36z', '#D9986A'),
    fill([ellipse(-14, 2, 8, 11), ellipse(6, -6, 8, 11), ellipse(25, 4, 8, 11)].join(''), '#B5744A'),
  ),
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
    [person({ ...dancer, mood: 'shock' }), 92, 330, { scale: 0.86 }],
    [clay({ ...dancer, mood: 'calm' }), 214, 330, { scale: 0.86 }],
  ),
});
