/*
 * Builds the node tree that the level works on: the counter in a window, the buttons below it, and
 * the phone, waybills and party scene above. The level finds nodes by the names given here, and
 * those names must match its taps and rows. People, bills and handed-over parcels are made from
 * `CUSTOMERS` and start inactive, to be switched on during play.
 */
import {
  actor,
  closeUp,
  label,
  lastScene,
  levelScene,
  node,
  type Prefab,
  pictureWindow,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
  type XY,
} from '../../../common/story/index.ts';
import { CALLED, CUSTOMERS } from './customers.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The label is 30 narrower than the button, so a button 104 wide leaves 74 for its text.
 */
const button = (name: string, text: string, at: XY, size: XY): Prefab =>
  sprite(
    name,
    { picture: 'common/answer', at, size },
    label('lbl', text, { at: [0, 4], size: [size[0] - 30, 60], fontSize: 34 }),
  );
const text = (name: string, at: XY, words = '', fontSize = 40): Prefab =>
  label(name, words, { at, size: [330, 60], fontSize, weight: 900, colour: '#3D2436' });
/** Piled up on both sides of whoever stands at the counter; the upper row first. */
const place = (i: number): XY => spot([226, 352, 644, 770][i % 4] ?? 0, i < 4 ? 500 : 626);
/**
 * Digits fill rows of three from the top left: `5` has index 4 and lands at x 0, y 20, while `0`
 * at index 9 gets a place of its own below. `btnSearch` belongs to `input` but `btnCall` does not,
 * so hiding `input` leaves the call button standing.
 */
const phoneView = closeUp(
  'phoneView',
  sprite(
    'bigPhone=phoneBox',
    {},
    text('lab', [0, 232], '', 64),
    label('labTip', '请输入手机尾号', { at: [0, 232], size: [330, 60], fontSize: 34, colour: '#8A7A9C' }),
    node(
      'input',
      {},
      ...[...'1234567890'].map((digit, i) =>
        button(
          `num${digit}`,
          digit,
          i === 9 ? [0, -190] : [(i % 3) * 116 - 116, 120 - Math.floor(i / 3) * 100],
          [104, 88],
        ),
      ),
      button('btnSearch', '查询', [-88, -290], [164, 88]),
    ),
    button('btnCall', '打电话', [88, -290], [164, 88]),
    node(
      'result',
      { active: false },
      node('infos', {}, text('labName', [0, 90]), text('labPos', [0, 10])),
      label('noneNode', '无记录，请确认号码', { at: [0, 40], size: [340, 100], fontSize: 36, colour: '#C23A3A' }),
    ),
  ),
);

/**
 * Order matters within `map`: the person comes first, then the parcel given to him, then the desk
 * in front of both. `standPeople` has no picture and is only the area on which parcels are
 * dropped. Each parcel holds its picture in a child called `box`, which the level looks up to make
 * parcel six shake.
 */
export default levelScene(
  {
    id: -22004,
    level,
    texts,
    above: [
      lastScene(
        'party',
        actor('keeps', screenSpot(500, 1100), { scale: 0.86 }),
        actor('hides', screenSpot(346, 1076), { scale: 0.86 }),
        actor('marks', screenSpot(226, 1056), { scale: 0.86 }),
        actor('returns', screenSpot(650, 1056), { scale: 0.86 }),
        actor('seeks', screenSpot(778, 1076), { scale: 0.86 }),
        actor('blows', screenSpot(230, 1370), { scale: 1.1 }),
        actor('girl', screenSpot(362, 1370), { scale: 1.2 }),
        actor('hired', screenSpot(706, 1370), { scale: 1.2 }),
        standing('counter', screenSpot(0, 0)),
      ),
      phoneView,
      closeUp(
        'expressWaybill',
        ...CUSTOMERS.map(({ parcel }) => sprite(`bill${parcel}=bill${parcel}`, { active: false })),
      ),
    ],
  },
  ...pictureWindow(
    node(
      'map',
      { size: [1000, 780] },
      sprite('bg=bg', { size: [1000, 780] }),
      node('standPeople', { at: spot(500, 560), size: [230, 330] }),
      ...CUSTOMERS.map(({ who }) => actor(who, spot(500, 780), { scale: 1, active: false })),
      // What somebody has been given is seen in front of him.
      ...CUSTOMERS.map(({ who, parcel }) =>
        sprite(`${parcel}=given${parcel}`, { at: spot(who === CALLED ? 612 : 500, 604), scale: 1.2, active: false }),
      ),
      sprite('desk=desk', { at: spot(500, 720) }),
      thing('tape', spot(500, 690)),
      ...[1, 2, 3, 4, 5, 6, 7, 8].map((n, i) =>
        node(`parcel${n}`, { at: place(i), size: [124, 124] }, sprite(`${n}=box`, { scale: 1.06 })),
      ),
    ),
  ),
  button('btnAskPhoneNumber', '问号码', [-225, -358], [240, 100]),
  button('btnAskName', '问名字', [35, -358], [240, 100]),
  sprite('deskPhone=phone', { at: [260, -352] }),
);
