/** Buttons, fields, switches, bars and what keeps to the screen's edges. */
import { beforeEach, expect, test } from 'vitest';
import type { TextInputOptions } from '../host.ts';
import type { Node } from '../scene/Node.ts';
import { has, label, node } from '../scene/prefab.ts';
import { type TestStage, testStage } from '../testStage.ts';
import { Button, type Press } from './Button.ts';
import { Clip } from './Clip.ts';
import { EditBox } from './EditBox.ts';
import { Label } from './Label.ts';
import { Particles } from './Particles.ts';
import { ProgressBar } from './ProgressBar.ts';
import { button, editBox, progress, row, toggle } from './prefabs.ts';
import { Toggle } from './Toggle.ts';
import { Widget } from './Widget.ts';

/**
 * Plays a user's side against real controls: a prefab is put on a stage made new for each test,
 * touches and swipes are sent, time moves on by run and tick, and the nodes are then compared with
 * what should show. Callbacks write words into the shared log, so one comparison checks that they
 * came, how often and in which order. A node put without a place stands in the middle, and a
 * finger's x and y count from there.
 */
let game: TestStage;
let log: string[];

beforeEach(() => {
  game = testStage();
  log = [];
});

const SIZE = { size: [100, 100] } as const;
const onClick = () => void log.push('click');

type Step = ['start' | 'move' | 'end', x: number, finger?: number];

test.each<[string, Step[], number]>([
  [
    'a tap',
    [
      ['start', 0],
      ['end', 0],
    ],
    1,
  ],
  [
    'a release beside it',
    [
      ['start', 0],
      ['end', 200],
    ],
    0,
  ],
  [
    'a finger that comes back',
    [
      ['start', 0],
      ['move', 200],
      ['move', 10],
      ['end', 10],
    ],
    1,
  ],
  [
    'a finger from elsewhere',
    [
      ['start', 200],
      ['move', 0],
      ['end', 0],
    ],
    0,
  ],
  [
    'two fingers once',
    [
      ['start', 0],
      ['start', 0, 2],
      ['end', 0, 2],
      ['end', 0],
    ],
    1,
  ],
])('a button and %s', (_, steps, clicks) => {
  const top = game.put(node('top', { size: [750, 600] }, button('b', { ...SIZE, onClick })));
  top.on('end', () => log.push('risen'));
  for (const [phase, x, finger] of steps) game.touch(phase, x, 0, finger);
  expect(log.filter((one) => one === 'click')).toHaveLength(clicks);
  // The button covers -50 to 50, so a finger that starts at 200 begins on the parent and the
  // parent hears its end. One that starts on the button is kept from the parent, even when it is
  // released at 200.
  expect(log.includes('risen')).toBe(steps[0]?.[1] === 200);
});

test('a button is easy to hit, can be disabled, switched off and added', () => {
  const small = game.put(button('b', { size: [20, 20], onClick }));
  const own = small.get(Button) as Button;
  // The finger lands 40 from the middle of a button that reaches only 10, so a hit proves the
  // wider touch area. Emptying the log makes each count start from nothing.
  const tap = () => {
    game.swipe([40, 0], [40, 0], 1);
    return log.splice(0).length;
  };
  expect(tap()).toBe(1);
  own.disabled = true;
  expect(tap()).toBe(0);
  own.disabled = false;
  own.enabled = false;
  expect(tap()).toBe(0);
  small.removeComponent(own);
  small.add(Button, { onClick });
  expect(tap()).toBe(1);
});

// Growing multiplies the scale by 1.2 and keeps the sign, so a mirrored -0.5 becomes -0.6; sinking
// takes 5 from y, 7 to 2.
test.each<[Press, (b: Node) => number, number, number]>([
  ['grow', (b) => b.scaleX, -0.5, -0.6],
  ['sink', (b) => b.y, 7, 2],
])('press %s: shows while the finger is on it, and leaves the node as it was', (press, read, rest, pressed) => {
  const b = game.put(button('b', { ...SIZE, at: [0, 7], scale: [-0.5, 0.5], press, onClick }));
  game.touch('start', 0, 0);
  game.run(0.2);
  expect(read(b)).toBeCloseTo(pressed);
  game.touch('move', 300, 0);
  game.run(0.2);
  // Compared exactly, not closely: a press that left a rounding error behind would add up over
  // many taps.
  expect(read(b)).toBe(rest);
  game.touch('move', 0, 0);
  game.touch('end', 0, 0);
  expect(log).toEqual(['click']);
  game.run(0.2);
  expect([read(b), b.zIndex]).toEqual([rest, 0]);
  // Nothing may stay registered for frames once the button is at rest.
  expect(game.stage.animated.size).toBe(0);
});

test('a pressed button keeps its place in a row, and never overrules what the game does with it', () => {
  const top = game.put(row('r', {}, button('a', SIZE), button('b', SIZE)));
  const a = top.child('a') as Node;
  game.tick();
  game.touch('start', -40, 0);
  game.run(0.1);
  // The neighbours would move if the row counted the pressed scale; x stays at -50 while the
  // button is 1.2 times as large.
  expect([a.x, a.scale]).toEqual([-50, expect.closeTo(1.2)]);
  // The game sets a scale while the finger is down, so the release must not bring back the 1 from
  // before the press.
  a.scale = 0.3;
  game.touch('end', -40, 0);
  game.run(0.2);
  expect(a.scale).toBe(0.3);
});

test('a field opens the way of typing over itself and takes what was typed', () => {
  let field: TextInputOptions | undefined;
  // Stands in for the platform's typing: the options are kept so that the test can call onChange
  // and onDone itself.
  game.stage.input = {
    open(options) {
      field = options;
    },
    close: () => void log.push('closed'),
  };
  const prefab = editBox(
    'jump',
    { size: [200, 74], at: [10, 20], kind: 'number', maxLength: 3, placeholder: '页码' },
    label('text', ''),
  );
  const box = game.put(prefab).get(EditBox) as EditBox;
  box.onDone = (text, submitted) => log.push(`${text} ${submitted}`);
  const shown = () => box.node.getBelow(Label)?.text;
  expect(shown()).toBe('页码');
  game.swipe([10, 20], [10, 20], 1);
  expect(field).toMatchObject({ x: 10, y: 20, width: 200, height: 74, text: '', kind: 'number' });
  expect(shown()).toBe('');
  // Letters go before the length is cut: '1a2345' gives 12345 and then 123. Cutting first would
  // leave only 12.
  field?.onChange('1a2345');
  expect(box.text).toBe('123');
  field?.onDone('12', true);
  expect([log, shown(), box.isTyping]).toEqual([['12 true'], '12', false]);
  box.open();
  // Hiding the node closes the typing, and an answer that comes late is dropped: '99' reaches
  // neither the text nor onDone.
  box.node.active = false;
  field?.onDone('99', false);
  expect([log.at(-1), box.text]).toEqual(['closed', '12']);
});

test('a switch shows its state and tells of the player only', () => {
  const handle = node('switchHandle');
  const own = game.put(toggle('t', SIZE, node('on'), node('off'), handle)).get(Toggle) as Toggle;
  own.onChange = (on) => log.push(String(on));
  const state = () => [own.node.child('on')?.active, own.node.child('off')?.active, own.node.child('switchHandle')?.x];
  expect(state()).toEqual([true, false, 34]);
  game.swipe([0, 0], [0, 0], 1);
  game.run(0.2);
  expect([log, state()]).toEqual([['false'], [false, true, -34]]);
  // Set by code, the handle jumps with no time passing, and onChange stays silent, so the log
  // still holds the one tap.
  own.on = true;
  expect([log, state()]).toEqual([['false'], [true, false, 34]]);
});

// The bar is 200 wide with its left end at -100. By width, a quarter is 50 wide and centred at
// -75, so that end stays; by slide, it keeps its width and moves left by the missing 150.
test.each<[ProgressBar['by'], number, number]>([
  ['width', 50, -75],
  ['slide', 200, -150],
])('a bar shows its share by %s', (by, width, x) => {
  const own = game.put(progress('p', { by }, node('bar', { size: [200, 30] }))).get(ProgressBar) as ProgressBar;
  own.share = 0.25;
  expect([own.bar?.width, own.bar?.x]).toEqual([width, x]);
  own.share = 7;
  expect([own.bar?.width, own.bar?.x, own.share]).toEqual([200, 0, 1]);
});

// The long phone is 333 higher than the design, half of it at each end: the top goes to 600 +
// 166.5 - 88 = 678.5, the corner to -600 - 166.5 + 68 = -698.5. In the wide window the column
// stops at 1000, so the corner moves out by 125 only.
test.each<[string, [number, number, number, number], object]>([
  ['the design screen', [750, 1334, 0, 0], { top: [10, 600], corner: [-300, -600], wide: 750, screen: [750, 1334] }],
  [
    'a long phone with a notch',
    [750, 1667, 88, 68],
    { top: [10, 678.5], corner: [-300, -698.5], wide: 750, screen: [750, 1667] },
  ],
  ['a wide window', [2400, 1334, 0, 0], { top: [10, 600], corner: [-425, -600], wide: 1000, screen: [2400, 1334] }],
])('edges on %s', (_, [width, height, top, bottom], expected) => {
  const put = (name: string, at: [number, number], size: [number, number], props: object) =>
    game.put(node(name, { at, size }, [has(Widget, props)]));
  const early = put('top', [10, 600], [1, 1], { edge: 'T' });
  game.tick();
  // A move by the game between two alignments must survive, as only the difference to the last
  // addition is applied. Taking the 5 off again must therefore give the exact place.
  early.y += 5;
  game.stage.root.setSize(width, height);
  game.stage.safe = { top, bottom };
  game.tick();
  early.y -= 5;
  const corner = put('corner', [-300, -600], [1, 1], { edge: 'BL' });
  const wide = put('wide', [0, 0], [750, 10], { fill: 'column' });
  const screen = put('screen', [0, 0], [750, 1334], { fill: 'screen' });
  expect({
    top: [early.x, early.y],
    corner: [corner.x, corner.y],
    wide: wide.width,
    screen: [screen.width, screen.height],
  }).toEqual(expected);
});

test('clips move fields along keys, once or for ever; particles fly and are gone', () => {
  // The constant type keeps 'linear' a literal and the keys fixed tuples; otherwise they would
  // widen to strings and plain arrays.
  const keys = {
    angle: [
      [0, -4, 'linear'],
      [1, 4, 'linear'],
      [2, -4],
    ],
    opacity: [[0.5, 100]],
  } as const;
  const swing = game.put(node('s', {}, [has(Clip, { keys, loop: true })]));
  const once = game.put(node('o', {}, [has(Clip, { keys, onComplete: onClick })]));
  const confetti = game.put(node('c', { size: [750, 1334] }, [has(Particles, { playOnLoad: true, count: 9 })]));
  game.run(0.5);
  expect([swing.angle, swing.opacity]).toEqual([expect.closeTo(0), 100]);
  expect(confetti.get(Particles)?.commands.length).toBeGreaterThan(0);
  game.run(3);
  // After 3.5 seconds the loop of 2 is at 1.5, halfway from 4 to -4, while the other clip rests on
  // its last key and has told of its end once.
  expect([swing.angle, once.angle, log]).toEqual([expect.closeTo(0), -4, ['click']]);
  expect(confetti.get(Particles)?.commands).toEqual([]);
  // Only the looping clip still needs frames.
  expect(game.stage.animated.size).toBe(1);
});
