/** The recovery room at ten; the patient approves whatever the stamp in her hand comes down on. */
import {
  at,
  cel,
  head,
  LOOKS,
  line,
  type Mood,
  type PersonOptions,
  path,
  pictures,
  place,
  poster,
  priceTag,
  prop,
  rival,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const stamp = stack(cel(roundRect(-12, -60, 24, 50, 8), '#B8763A'), cel(roundRect(-40, -14, 80, 30, 6), '#E0342A'));

/** He holds what he asks for before her closed eyes. */
const wants = (thing: string, mood: Mood): PersonOptions => ({
  pose: 'give',
  mood,
  holds: [prop(thing, 90), undefined],
});

export default pictures('f23041', {
  bg: scene(place('hospital', { things: 'none' })),
  headEnd: stack(
    cel(roundRect(-190, -150, 380, 270, 30), '#B9C3DC'),
    cel(roundRect(-150, -110, 300, 150, 44), '#FFFFFF', { shade: '#D9DEEE' }),
  ),
  nvyou: rival(
    'xuKe',
    {
      outfit: 'pyjamas',
      colour: '#BFE0F2',
      shadow: false,
      pose: 'hold',
      mood: 'sleep',
    },
    {
      whole: [
        { holds: [undefined, at(stamp, 0, 0, { scale: 0.8 })] },
        { face: { mouth: 'frown', brow: 16, signs: ['zzz'] } },
        { face: { mouth: 'wavy', lift: 8, signs: [] } },
        { face: { eyes: 'wink', mouth: 'grit', brow: 18, signs: [] } },
        { face: { eyes: 'wink', mouth: 'flat', signs: [] } },
      ],
    },
  ),
  awake: rival('xuKe', { mood: 'doubt', outfit: 'pyjamas', colour: '#BFE0F2', pose: 'hold', shadow: false }),
  girl: rival(
    'doctor',
    { look: 1 },
    {
      whole: [
        'hold doubt',
        'point calm',
        'give happy',
        'crossed doubt',
        'think doubt',
        'point doubt',
        'hips calm',
        'give calm',
        'cover smug',
      ],
    },
  ),
  boy: rival(
    'chengNuo',
    { look: -1 },
    {
      whole: [
        {
          pose: 'give',
          mood: 'wink',
          holds: [stack(prop('video-game', 96), at(priceTag('3900', { width: 108 }), -8, 52)), undefined],
        },
        wants('keyboard', 'happy'),
        wants('lizard', 'love'),
        wants('camping', 'smug'),
        'cheer laugh',
        wants('socks', 'calm'),
        wants('bowl-with-spoon', 'shy'),
        wants('tropical-fish', 'happy'),
        'bar shock',
        wants('fishing-pole', 'wink'),
        'hold sad',
      ],
    },
  ),
  quilt: cel(path`M-210,-60Q0,-92 210,-60V110H-210z`, '#7FB8E0', {
    inside: line('M-206,-20Q0,-52 206,-20', '#FFFFFF', 12),
  }),
  stamp,
  message: stack(
    prop('mobile-phone', 84, { turn: -14 }),
    cel(roundRect(28, -44, 186, 58, 22), '#FFFFFF'),
    at(words('妈：周六到', 32), 121, -15),
  ),
  banner: poster(
    '#8FC9E8',
    'dots',
    [head({ ...LOOKS.xuKe, mood: 'sleep' }), 116, 108, { scale: 1.2 }],
    [prop('lizard', 96), 116, 48, { turn: 24 }],
    [stamp, 244, 104, { scale: 1.5, turn: 12 }],
  ),
});
