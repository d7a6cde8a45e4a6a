/** The ghosts' office at three in the morning. Everybody is very, very nice to the new colleague. */
import {
  at,
  cel,
  ellipse,
  fill,
  guest,
  headOf,
  line,
  live,
  note,
  type PersonOptions,
  person,
  pictures,
  place,
  poster,
  prop,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const pale: PersonOptions = { skin: '#DDE3FA', hairColour: 'white', shadow: false };
const breath = stack(
  fill([ellipse(-20, 0, 34, 24), ellipse(22, -6, 36, 28), ellipse(2, 18, 30, 18)].join(''), '#FFFFFF', {
    opacity: 0.55,
  }),
  line('M-14,-4v10M12,-8v10M-16,16q14,12 30,0', '#5B6BB0', 5),
);
const office = scene(place('officeFloor.desks', { time: 'night', things: 'furniture', signs: ['每天只上夜班'] }));

export default pictures('f20294', {
  bg: office,
  ghost: live('ghost', { pose: 'cover', mood: 'shy', look: 1 }),
  chief: guest('鬼主管', {
    ...pale,
    age: 'old',
    hair: 'bald',
    outfit: 'suit',
    weight: 0.6,
    wears: ['glasses'],
    pose: 'hold',
    mood: 'happy',
    look: -1,
  }),
  living: guest('新同事', {
    hair: 'crew',
    outfit: 'shirt',
    colour: '#FFCB3D',
    pose: 'stand',
    mood: 'calm',
    skin: 'tan',
    shadow: false,
  }),
  pale: guest('新同事', {
    hair: 'crew',
    outfit: 'shirt',
    colour: '#FFCB3D',
    skin: '#DDE3FA',
    mood: 'shock',
    pose: 'cheeks',
    shadow: false,
  }),
  banner: poster(
    '#3B3A80',
    'night',
    [person({ ...pale, outfit: 'suit', hair: 'short', mood: 'scared', look: 1 }), 52, 322, { scale: 0.84 }],
    [person({ ...pale, sex: 'f', outfit: 'shirt', hair: 'bob', mood: 'shock', look: -1 }), 250, 322, { scale: 0.84 }],
    [
      person({ hair: 'crew', outfit: 'shirt', colour: '#FFCB3D', skin: 'tan', mood: 'happy' }),
      150,
      306,
      { scale: 0.84 },
    ],
  ),
  1: fill('M-90,8C-60,-14 40,-16 92,-4C120,4 100,20 60,20C0,24 -70,24 -90,8z', '#2B1C46', { opacity: 0.75 }),
  2: breath,
  3: at(headOf({ hair: 'crew', skin: 'tan', mood: 'calm' }), 0, 190, { scale: 0.8, opacity: 0.5 }),
  4: stack(prop('lunch-box', 70), line('M-14,-40q-8,-8 0,-16t0,-16M12,-40q-8,-8 0,-16t0,-16', '#FFFFFF', 5)),
  5: stack(
    cel(roundRect(-36, -70, 72, 64, 12), '#5B7FD0'),
    cel('M-42,-4Q0,26 42,-4V18H-42z', '#7C9BE0'),
    line('M0,18v24M-28,46h56', '#3D2436', 8),
  ),
  6: stack([0, 1, 2].map((i) => prop('footprints', 36, { x: i * 34 - 34, y: (i % 2) * 14, turn: 80, line: 3 }))),
  7: stack(
    cel('M-26,16C-40,-4 -20,-30 2,-24C28,-32 42,-6 28,14C12,30 -12,30 -26,16z', '#FFFFFF', { shade: '#D9D3EC' }),
    prop('dashing-away', 32, { x: 38, y: -20, line: 3 }),
  ),
  8: stack(prop('thermometer', 66), at(note(['36度5'], { width: 84, height: 54 }), 20, 34)),
  9: stack(line('M-9,-2L9,3', '#FFE6D2', 12), line('M-10,-10L10,-4M-10,5L10,11', '#A8704A', 3)),
  10: stack(prop('alarm-clock', 84), at(note(['该睡了'], { width: 92, height: 56, turn: -4 }), 0, 46)),
  11: stack(prop('pen', 66), line('M-30,22q5,-6 10,0M-24,30q5,-6 10,0', '#FFFFFF', 4)),
  12: stack(prop('adhesive-bandage', 72), fill(ellipse(0, 0, 9), '#E0453A')),
});
