/** Backstage in the ghost ride after closing; the skeletons make room for a mother with spring onions. */
import {
  cel,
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

export default pictures('f22187', {
  bg: scene(place('stage.backstage', { time: 'evening' }), put(haunted, 0, 0)),
  jobseeker: rival('yanLi', { mood: 'calm', pose: 'hips', look: 1, holds: [bag, undefined] }),
  hr: rival('任适', { ...HR, mood: 'scared', pose: 'hold', look: -1 }),
  table: stack(
    cel(path`M-150,-30H150V60H-150z`, '#6B4A7A', { inside: line('M-150,-2H150', '#8A6A9A', 6) }),
    note(['录用'], { width: 84, height: 62, turn: -5 }),
  ),
  head1: head(LOOKS.yanLi),
  head2: head(HR),
  banner: poster(
    '#4A3A72',
    'night',
    [prop('ghost', 100), 60, 100],
    [prop('skull', 90), 244, 104],
    [head({ ...LOOKS.yanLi, mood: 'calm' }), 152, 96, { scale: 0.95 }],
    [bag, 200, 134, { scale: 0.7 }],
  ),
});
