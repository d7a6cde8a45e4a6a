/** Backstage in the ghost ride after closing; the skeletons make room for a mother with spring onions. */
import {
  cel,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  note,
  type PersonOptions,
  path,
  pictures,
  place,
  poster,
  prop,
  put,
  rival,
  scene,
  stack,
} from '../../../../kit/index.ts';

const HR: PersonOptions = { hair: 'fringe', outfit: 'suit', colour: '#6C7BB8', wears: ['glasses'] };
const bag = stack(
  prop('leafy-green', 64, { x: -14, y: 0 }),
  line('M-26,-6L-40,-66M-8,-6L-10,-74M10,-6L22,-66', '#5CC94C', 11),
  cel(path`M-40,0H40L32,70H-32z`, '#FF9AB0', { inside: line('M-34,22H34M-32,44H32', '#FFFFFF', 6) }),
);
const haunted = stack(
  prop('skull', 96, { x: 92, y: 250 }),
  prop('ghost', 120, { x: 505, y: 250 }),
  prop('jack-o-lantern', 92, { x: 628, y: 300 }),
  prop('spider-web', 110, { x: 930, y: 160 }),
  prop('bat', 80, { x: 330, y: 150 }),
  prop('skull', 90, { x: 900, y: 340 }),
);

/** What stands behind him, question by question; the last one also shines in the dark. */
const HIDDEN = [
  prop('teddy-bear', 116),
  prop('lollipop', 110, { turn: -20 }),
  prop('mobile-phone', 104, { turn: -14 }),
  prop('video-game', 110),
  note(['59分'], { width: 124, height: 96, turn: -8 }),
  prop('socks', 110),
  prop('steaming-bowl', 112),
  prop('coat', 116),
  prop('bento-box', 112),
  stack(cel(ellipse(0, -12, 60), '#FFE9A0', { line: 0 }), prop('light-bulb', 78)),
];

export default pictures('f22187', {
  bg: scene(place('stage.backstage', { time: 'evening' }), put(haunted, 0, 0)),
  jobseeker: rival(
    'yanLi',
    { look: 1, holds: [bag, undefined] },
    {
      whole: [
        'hips calm',
        'cheeks calm',
        { pose: 'scold', mood: 'angry', holds: [bag, undefined] },
        'crossed calm',
        'hips doubt',
        { pose: 'run', mood: 'smug', holds: [undefined, undefined] },
        'up smug',
        { pose: 'give', mood: 'happy', holds: [bag, prop('steaming-bowl', 84)] },
        { pose: 'give', mood: 'calm', holds: [bag, prop('flatbread', 76)] },
        'hips calm',
      ],
    },
  ),
  hr: rival(
    '任适',
    { ...HR, look: -1 },
    {
      whole: [
        'hold calm',
        'hold shy',
        'hold scared',
        'hips scared',
        'hold shock',
        'hold shy',
        'hips scared',
        'hold cry',
        'hold shock',
        'cover scared',
      ],
    },
  ),
  table: stack(
    cel(path`M-150,-30H150V60H-150z`, '#6B4A7A', { inside: line('M-150,-2H150', '#8A6A9A', 6) }),
    note(['录用'], { width: 84, height: 62, turn: -5 }),
  ),
  head1: head(LOOKS.yanLi),
  head2: head(HR),
  eyes: stack(
    [310, 720].map((x, i) =>
      fill(ellipse(x - 24, 410, 15, 19) + ellipse(x + 24, 410, 15, 19), i ? '#FFFFFF' : '#FFE9A0'),
    ),
    fill(
      [310, 720]
        .map((x, i) => ellipse(x - 24 + (i ? -5 : 5), 412, 6, 8) + ellipse(x + 24 + (i ? -5 : 5), 412, 6, 8))
        .join(''),
      '#2B1B33',
    ),
  ),
  ...Object.fromEntries(HIDDEN.map((thing, i) => [`hid${i + 1}`, thing])),
  ghost: prop('ghost', 78),
  skull: prop('skull', 66),
  jack: prop('jack-o-lantern', 68),
  bat: prop('bat', 70),
  banner: poster(
    '#4A3A72',
    'night',
    [prop('ghost', 100), 60, 100],
    [prop('skull', 90), 244, 104],
    [head({ ...LOOKS.yanLi, mood: 'calm' }), 152, 96, { scale: 0.95 }],
    [bag, 200, 134, { scale: 0.7 }],
  ),
});
