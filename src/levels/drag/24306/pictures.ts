/** A bus stop in the rain: two stone lions on duty, three hundred years after their gate has gone. */
import {
  at,
  bin,
  C,
  card,
  cel,
  changing,
  creature,
  drop,
  dyed,
  ellipse,
  fill,
  INK,
  line,
  live,
  lotusLeaf,
  path,
  person,
  pictures,
  place,
  polygon,
  prop,
  puddle,
  roundRect,
  scene,
  stack,
  stoneLion,
  waitingSeats,
  words,
} from '../../../../kit/index.ts';

const lionOf = (ball: boolean, scale: number) => at(stoneLion({ ball }), 0, 0, { scale });
const theGate = stack(
  cel(roundRect(-96, -230, 192, 230, 4), '#C8342F', {
    inside: stack(
      line('M0,-230V0', '#8E1F22', 7),
      fill(
        [-70, -44, -18, 18, 44, 70].flatMap((x) => [-200, -160, -70, -30].map((y) => ellipse(x, y, 7))).join(''),
        '#FFD25A',
      ),
    ),
  }),
  cel(roundRect(-118, -252, 236, 26, 4), '#8A2A24'),
  at(stack(cel(roundRect(-44, -16, 88, 32, 5), '#2F4F8A'), words('平安', 24, { colour: '#FFE08A' })), 0, -238),
);
const stopSign = stack(
  line('M0,0V-170', INK, 15),
  line('M0,0V-170', '#C9D3E2', 7),
  cel(roundRect(-46, -216, 92, 70, 10), C.blue),
  prop('bus', 46, { y: -182, line: 3 }),
);
const roof = (tiles: boolean) =>
  tiles
    ? stack(
        cel('M-290,0Q-250,-60 -190,-84H190Q250,-60 290,0Q200,-20 0,-20T-290,0z', '#F0A83A', {
          inside: stack(
            Array.from({ length: 13 }, (_, i) => line(path`M${-180 + i * 30},-84L${-250 + i * 42},-6`, '#C9802A', 6)),
          ),
        }),
        cel(roundRect(-200, -98, 400, 20, 8), '#D98A2E'),
      )
    : stack(
        cel('M-250,-20Q0,-60 250,-20V0Q0,-36 -250,0z', '#7FB8C9', {
          inside: fill([ellipse(-110, -28, 26, 9), ellipse(90, -28, 20, 8)].join(''), '#4F7F92'),
        }),
        [-110, 0, 90].map((x) => at(drop(22), x, 24)),
      );
const screen = (isWall: boolean) =>
  isWall
    ? stack(
        cel(roundRect(-66, -140, 132, 140, 4), '#F3EEF0'),
        cel(polygon([-82, -138], [-60, -172], [60, -172], [82, -138]), '#5F6F8A'),
        cel(roundRect(-46, -118, 92, 92, 4), '#D8303F'),
        at(words('福', 60, { colour: '#FFE08A' }), 0, -72),
      )
    : stack(
        line('M-40,0V-40M40,0V-40', INK, 12),
        cel(roundRect(-60, -140, 120, 104, 5), '#FFFFFF'),
        fill(roundRect(-50, -130, 100, 84, 3), '#FFB0C6'),
        prop('bubble-tea', 64, { y: -88, line: 3 }),
      );
const rails = stack(
  [-80, -28, 28, 80].map((x) =>
    stack(cel(roundRect(x - 9, -74, 18, 74, 4), '#FFFFFF'), cel(ellipse(x, -80, 11), '#FFFFFF')),
  ),
  cel(roundRect(-88, -58, 176, 12, 4), '#F3F0FA'),
  cel(roundRect(-88, -30, 176, 12, 4), '#F3F0FA'),
);
const sash = stack(
  line('M-60,0Q0,40 60,0', '#B81F30', 13),
  cel(ellipse(0, 24, 26), '#E0303F', { inside: line('M-14,24h28M0,10v28M-10,14l20,20M10,14l-20,20', '#A81F30', 4) }),
  cel(polygon([-12, 44], [-2, 44], [-10, 84], [-24, 80]), '#E0303F'),
  cel(polygon([2, 44], [12, 44], [24, 80], [10, 84]), '#E0303F'),
);

export default pictures('f24306', {
  bg: scene(place('busStop', { size: 'full', time: 'day', weather: 'rain', things: 'none' })),
  props: stack(
    line('M-196,-170V96M196,-170V96M318,-110V96', INK, 15),
    line('M-196,-170V96M196,-170V96M318,-110V96', '#8E9BBE', 7),
  ),
  token: stack(
    cel('M0,22C-40,-2 -32,-26 -14,-24Q-4,-22 0,-12Q4,-22 14,-24C32,-26 40,-2 0,22z', '#FF5C6A', { line: 4 }),
    at(words('捐', 17, { colour: '#FFFFFF' }), 0, -3),
  ),
  banner: card.plain(
    card.ground('floor', '#6F8FA8'),
    [lionOf(true, 0.62), 84, 186],
    [lionOf(false, 0.62), 220, 186],
    [stopSign, 152, 214],
    [prop('umbrella', 56), 84, 20],
  ),
  nai: creature('石狮子奶奶', lionOf(false, 0.84)),
  fang: live('landlady', {
    wears: [['rainHood', '#FFCB3D']],
    outfit: 'raincoat',
    pose: 'hold',
    mood: 'happy',
    holds: [undefined, prop('money-pouch', 80)],
  }),
  bus: prop('bus', 260),
  ...changing({
    1: [stopSign, theGate],
    2: [
      stack(
        cel(roundRect(-32, -74, 64, 74, 5), '#8F9AAE', { inside: line('M-14,-74V0M8,-74V0', '#6F7A90', 5) }),
        prop('closed-umbrella', 84, { x: 4, y: -86 }),
      ),
      stack(
        prop('lotus', 84, { y: -92 }),
        at(lotusLeaf({ width: 70 }), 46, -76),
        cel('M-56,-66H56Q64,-10 34,0H-34Q-64,-10 -56,-66z', '#5F8FB8', { inside: line('M-56,-48H56', '#FFFFFF', 6) }),
      ),
    ],
    3: [roof(false), roof(true)],
    4: [screen(false), screen(true)],
    5: [
      bin({ width: 74 }),
      stack(
        cel(ellipse(0, -56, 54), '#B4B8CE'),
        line(ellipse(0, -56, 38), '#8E94B0', 6),
        dyed(prop('dragon', 50, { y: -56, line: 2 }), '#C9CEE4'),
        cel(roundRect(-60, -14, 120, 18, 4), '#9AA1BE'),
      ),
    ],
    6: [
      stack(
        prop('construction', 90),
        prop('ph:traffic-cone', 66, { x: 62, y: 10, tint: '#FF8A2E', second: '#FFFFFF' }),
      ),
      rails,
    ],
    7: [
      stack(puddle(170, '#A8815A'), prop('footprints', 44, { line: 0 })),
      stack(
        [0, 1, 2].flatMap((i) =>
          [0, 1].map((tier) =>
            cel(
              polygon(
                [-104 + i * 70 - tier * 8, -26 + tier * 24],
                [-40 + i * 70 - tier * 8, -26 + tier * 24],
                [-44 + i * 70 - tier * 8, -4 + tier * 24],
                [-112 + i * 70 - tier * 8, -4 + tier * 24],
              ),
              tier ? '#9FB0C4' : '#8FA2B8',
              { line: 3 },
            ),
          ),
        ),
      ),
    ],
    8: [
      creature(
        '石狮子爷爷',
        stack(
          lionOf(true, 0.84),
          at(
            stack(
              cel('M-40,-20Q0,10 40,-20L34,34Q0,50 -30,30z', '#FFFFFF', {
                inside: line('M-20,0l30,20M10,-6l-16,30', '#D8DCE8', 4),
              }),
              line('M-40,-20l-14,-14M40,-20l14,-14', INK, 5),
            ),
            0,
            -104,
          ),
        ),
      ),
      creature('石狮子爷爷', stack(lionOf(true, 0.84), at(sash, 0, -116))),
    ],
    9: [
      at(waitingSeats({ count: 2 }), 0, 0, { scale: 0.84 }),
      stack(
        cel(roundRect(-80, -44, 160, 44, 4), '#A8342E'),
        cel(roundRect(-86, -52, 172, 14, 4), '#C8442F'),
        at(person({ age: 'child', mood: 'happy', pose: 'sit', shadow: false }), -20, -10, { scale: 0.38 }),
      ),
    ],
    10: [
      stack(
        cel(roundRect(-26, -64, 52, 128, 14), '#4A4763'),
        [-40, 0, 40].map((y) => cel(ellipse(0, y, 15), '#6F6A84', { line: 3 })),
        line('M14,-54l-18,20l16,8', '#C9D3E2', 4),
      ),
      stack(prop('red-paper-lantern', 100, { x: -40 }), prop('red-paper-lantern', 100, { x: 34, y: 10 })),
    ],
  }),
});
