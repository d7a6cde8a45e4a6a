/** The meeting room on a Monday: the big chair is taken by somebody with a tie and eight sentences. */
import {
  cel,
  creature,
  fill,
  head,
  line,
  note,
  type PersonOptions,
  path,
  pictures,
  place,
  poster,
  prop,
  rival,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const HR: PersonOptions = { hair: 'fringe', outfit: 'suit', colour: '#6C7BB8', wears: ['glasses'] };
const bird = stack(prop('parrot', 220), cel(path`M-8,20H16L20,36L10,90L0,104L-10,90L-16,36z`, '#E0453A'));

export default pictures('f24406', {
  bg: scene(place('officeFloor.meeting', { things: 'none' })),
  throne: stack(
    cel(roundRect(-130, -190, 260, 320, 60), '#7A4632', {
      inside: fill(roundRect(-100, -160, 200, 240, 44), '#9A5F44'),
    }),
  ),
  boy: creature('秘书', bird),
  girl: rival('任适', {
    ...HR,
    mood: 'scared',
    pose: 'hold',
    look: -1,
    holds: [undefined, note(['会议', '记录'], { width: 84, height: 96 })],
  }),
  table: stack(
    cel(path`M-420,-30H230L290,110H-480z`, '#B8763A', { inside: line('M-430,0H240', '#D9974A', 8) }),
    prop('microphone', 80, { x: -150, y: -50 }),
    prop('peanuts', 62, { x: 110, y: -20 }),
  ),
  ball: prop('wastebasket', 80),
  head1: prop('parrot', 84),
  head2: head(HR),
  banner: poster(
    '#8FB8E8',
    'rays',
    [cel(roundRect(-90, -90, 180, 240, 50), '#7A4632'), 120, 90],
    [bird, 124, 96, { scale: 0.72 }],
    [prop('microphone', 70), 232, 110],
  ),
});
