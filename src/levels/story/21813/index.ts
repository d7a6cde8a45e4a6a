import {
  aside,
  bump,
  change,
  effect,
  fate,
  hide,
  moveBy,
  moveTo,
  pause,
  type Rule,
  remark,
  type Step,
  type StoryOptions,
  say,
  shake,
  show,
  swap,
} from '../../../common/story/index.ts';

/** The car shakes while it drives; a bump, and it lies in the pond. */
const drives = change('scene0', (car) => {
  car
    .tween()
    .repeat(car.tween().to(0.16, { y: 4 }).to(0.16, { y: -2 }))
    .start();
});
const bumps = change('scene0', (car) => {
  car.stopTweens();
  car.tween().to(0.1, { x: -40, angle: -4 }).to(0.12, { x: 30, angle: 5 }).to(0.2, { x: 0, angle: 8, y: -40 }).start();
});
/** Seen from the bank, where everything is level again. */
const lands = change('scene0', (car) => {
  car.stopTweens();
  car.x = 0;
  car.y = 0;
  car.angle = 0;
});
const knocks = (who: string, line: string) => [pause(0.3), bump(who), effect('knock'), pause(0.3), say(line)];

/** What somebody has to offer is tried before anybody is trusted. */
const tried = (thing: string, onto: string, ...runs: Step[]): Rule => ({
  on: thing,
  do: 'drop',
  onto,
  find: thing,
  runs,
});

/** Held before our eyes, and put away again. */
const read = (paper: string): Step[] => [show(paper), pause(2.4), hide(paper)];

/** Three people at the window, and nine seconds to trust one of them. */
export default {
  covered: true,
  scenes: {
    scene0: {
      enter: [drives, say('ask'), say('wind')],
      clues: {
        touch_lipPrint: '1',
        touch_hair: { id: '3', onto: 'touch_lipPrint' },
        touch_chair: '2',
        touch_bigPaper: '4',
      },
      also: { seat: 'touch_chair' },
      rules: [
        { on: 'touch_smallPaper', uses: true, find: 'touch_bigPaper', runs: read('touch_bigPaper') },
        // Lips and curls make a face.
        tried('touch_hair', 'touch_lipPrint', hide('touch_hair'), show('locks'), effect('twinkle')),
      ],
      leave: [
        hide('touch_bigPaper'),
        effect('phone'),
        swap('phone1', 'phone2'),
        aside(shake('phone2')),
        pause(0.6),
        show('smallTrucks'),
        aside(moveTo('smallTrucks', { scale: 1 }, 2, 'quadIn')),
        say('crash'),
        effect('scream'),
        effect('brake'),
        bumps,
        pause(0.4),
        lands,
        show('plunge'),
        effect('splash'),
        pause(2),
      ],
      to: 'pond1',
    },
    pond1: {
      enter: knocks('outside', 'pond'),
      task: 'onHim',
      clues: { touch_tension: '7', touch_outSide: { id: '5', onto: 'handle' }, touch_messagePhone: '6' },
      rules: [
        { on: 'touch_lightPhone', uses: true, find: 'touch_messagePhone', runs: read('touch_messagePhone') },
        // All three are tried on the same door: his leaf doesn't open it, the balloon lifts it, the hammer lets the pond in.
        tried('touch_outSide', 'handle', hide('touch_outSide'), show('leaf'), effect('click')),
      ],
      also: { heart: 'touch_tension' },
      leave: [hide('touch_messagePhone')],
      to: 'pond2',
    },
    pond2: {
      cut: true,
      enter: knocks('seller', 'hello2'),
      task: 'onSeller',
      clues: { touch_rope: '8', touch_bottle: { id: '10', onto: 'flat' }, touch_hole: { id: '9', onto: 'handle' } },
      rules: [
        // It has to be full before it can lift anything.
        tried('touch_bottle', 'flat', hide('flat'), show('touch_hole'), effect('pop')),
        { on: 'flat', nth: 2, find: 'touch_hole' },
        tried('touch_hole', 'handle', hide('touch_hole'), show('tied'), effect('rise'), bump('pond2')),
      ],
      to: 'pond3',
    },
    pond3: {
      cut: true,
      enter: knocks('cook', 'hello3'),
      task: 'onCook',
      clues: {
        touch_whiteClothes: { id: '11', onto: 'leak' },
        touch_hammer: { id: '13', onto: 'handle' },
        touch_scar: '12',
      },
      rules: [
        tried('touch_hammer', 'handle', effect('hammer'), show('leak'), effect('drip')),
        // What his hammer has opened, his apron holds: he is the one whom one would like to trust.
        { on: 'touch_whiteClothes', find: 'touch_whiteClothes' },
        tried('touch_whiteClothes', 'leak', hide(['touch_whiteClothes', 'leak']), show('plug'), effect('pop')),
      ],
      to: 'decision',
    },
    decision: {
      cut: true,
      enter: [remark('rise')],
      leave: [effect('pour'), aside(moveBy('movingWater', { y: 800 }, 9, 'linear'))],
      late: { seconds: 9, to: 'collar' },
      choices: {
        touch_button1: { to: 'collar' },
        touch_button2: { tip: '99', to: 'up' },
        touch_button3: { to: 'hole' },
      },
    },
    collar: fate('collar'),
    hole: fate('hole'),
    up: { enter: [say('up')], to: 'won' },
  },
} satisfies StoryOptions;
