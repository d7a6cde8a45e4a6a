/*
 * Lays out the three playable scenes of level 21533 and its ending. In each scene a click layer
 * holds the actors, things and answer labels, and the results beside it are tied to those labels
 * by the answer text, so both spellings must match. Scene 3 has no result for 手机, the answer that
 * the winning moves tap last; the ending stands apart under `above`.
 */
import {
  actor,
  answers,
  lastScene,
  node,
  type Prefab,
  result,
  results,
  screenSpot,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Children keep the order they are passed in. The level rules reach such a layer by name, as
 * hide('clickView') does in 21534.
 */
const click = (...things: Prefab[]): Prefab => node('clickView', {}, ...things);
/**
 * For pieces that must line up with a figure: 'arm' repeats the 510, 540 and 0.9 of 'fallen', and
 * 'hug' the 500, 560 of 'curled', so move both together. It cannot pass `active`, which is why
 * 'gap' is written out in full.
 */
const own = (name: string, x: number, y: number, scale = 1) => sprite(name, { at: spot(x, y), ownOrigin: true, scale });

/**
 * The part after the equals sign is the name that moves use: 'master=master2' is dragged as
 * 'master2'. Whatever has `active: false` starts out absent, so the solution taps 'photo' and
 * 'pay' only after that drag, and 'ringing' only after the swipe on 'tab'.
 */
export default storyScene({
  id: -21533,
  level,
  texts,
  holder: 'scene',
  innocent: {
    1: [sprite('table=timetable', { at: spot(440, 300) })],
    // What speaks for the other answer.
    2: [thing('cable', spot(262, 470))],
    3: [thing('handcar', spot(246, 520), { scale: 0.8 })],
  },
  scenes: {
    1: [
      click(
        actor('duanAn', spot(580, 511), { scale: 0.84 }),
        actor('master', spot(776, 536), { scale: 0.86 }),
        actor('fallen', spot(510, 540), { scale: 0.9 }),
        sprite('bubble=snore', { at: spot(222, 470) }),
        thing('zip', spot(560, 412), '1', { angle: -3 }),
        thing('prints', spot(640, 560), '2'),
        thing('ticket', spot(452, 660), '3'),
        own('arm=arm', 510, 540, 0.9),
        thing('lunch', spot(752, 506), '4'),
        thing('honey', spot(356, 524)),
        thing('leaves', spot(664, 470)),
        answers('轨道', '树林'),
      ),
      results(result('轨道', 'train'), result('树林', 'zoo')),
    ],
    2: [
      click(
        actor('duanAn', spot(724, 600), { scale: 0.86 }),
        actor('master=master2', spot(270, 600), { scale: 0.86 }),
        actor('curled', spot(500, 560)),
        thing('heldPhoto', spot(420, 366), '11', { angle: 10 }),
        thing('heldPay', spot(572, 366), '12', { angle: -8 }),
        actor('captive', spot(500, 540), { scale: 0.66, active: false }),
        own('hug=hug', 500, 560),
        own('hatch=hatch', 0, 0),
        thing('photo', spot(330, 616), '11', { angle: -12, active: false }),
        thing('pay', spot(672, 616), '12', { angle: 8, active: false }),
        thing('soles', spot(612, 516), [150, 110]),
        answers('钱包', '手机'),
      ),
      results(result('钱包', 'wallet'), result('手机', 'zoo')),
    ],
    3: [
      click(
        own('walker=walker', 300, 640, 0.3),
        own('keeper=keeper', 396, 660, 0.3),
        sprite('gap=gap', { at: spot(500, 470), ownOrigin: true, active: false }),
        thing('song', spot(500, 540)),
        thing('ringing', spot(500, 474), '21', { active: false }),
        thing('tab', spot(500, 370), { scale: 0.86 }),
        thing('balloon', spot(700, 210), '22'),
        thing('candles', spot(700, 560), '23'),
        answers('手机', '铁轨'),
      ),
      results(result('铁轨', 'zoo')),
    ],
  },
  above: [
    lastScene(
      'home',
      standing('homeStop', screenSpot(0, 0)),
      actor('checks', screenSpot(250, 1330), { scale: 1.2 }),
      actor('true_end', screenSpot(470, 1330), { scale: 1.5 }),
      actor('daughter', screenSpot(744, 1330), { scale: 1.4 }),
      standing('cake', screenSpot(680, 1216)),
    ),
  ],
});
