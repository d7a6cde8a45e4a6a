import {
  aside,
  effect,
  hide,
  look,
  moveBy,
  moveTo,
  pause,
  type Rule,
  remark,
  type StoryOptions,
  say,
  shake,
  show,
  since,
} from '../../../common/story/index.ts';

/** The street's opinion rolls up the screen, whatever was decided. */
const opinions = (column: string) => [
  show(['black', column]),
  ...[0, 1, 2, 3, 4].flatMap((i) => [
    effect('pop'),
    aside(moveTo(`${column}/${i}`, { y: 250 - i * 100 }, 0.4)),
    pause(0.35),
  ]),
  pause(0.8),
];

/** A heel, a pothole, and eight yuan; both answers win, and so does the culprit. */
export default {
  covered: true,
  circles: true,
  scenes: {
    scene1: {
      enter: [say('claim')],
      task: 'street',
      clues: {
        touch_stick: '20',
        touch_knee: { id: '23', takes: 'bread' },
        touch_hold1: '25',
        touch_face: '21',
        touch_bigPaper: { id: '17', hides: 2 },
      },
      also: { nuoMum: 'touch_face', cane: 'touch_stick' },
      rules: [
        ...['granny', 'specs', 'bee', 'sums', 'wheel', 'shoe'].map(
          (on): Rule => ({ on, again: true, runs: [remark(on)] }),
        ),
        { on: 'rich', again: true, runs: [remark('driver')] },
        // Whoever insists is told as well.
        { on: 'hole', nth: 2, find: 'touch_hold1' },
        { on: 'hole', again: true, runs: [remark('hole')] },
        { on: 'touch_smallPaper', uses: true, runs: [show('touch_bigPaper')] },
        // Three people stand around it, and one of them has a foot in the open.
        {
          on: 'shoe',
          do: 'drop',
          onto: 'granny',
          uses: true,
          done: 'shod',
          runs: [hide(['shoe', 'sock', 'hole']), show(['worn', 'touch_hold1']), effect('pop'), remark('shod')],
        },
      ],
      leave: [say('rich'), say('watch'), look('touch_camera')],
      choices: { touch_camera: { tip: '33', to: 'scene2' } },
    },
    scene2: {
      task: 'tape',
      enter: [
        remark('replay'),
        moveBy('walkingOld', { x: 150 }, 1.6),
        effect('slap'),
        moveTo('walkingOld', { angle: 40 }, 0.15),
        moveTo('walkingOld', { angle: -30 }, 0.15),
        hide('walkingOld'),
        show(['lieOld', 'touch_broken']),
        shake('car2'),
        pause(0.4),
      ],
      clues: {
        touch_wheel: '16',
        touch_broken: { id: '24', takes: 'proof' },
        touch_phone: '22',
        touch_redLight: '18',
        touch_hold2: '19',
      },
      // What lies under a wheel tells whether it has turned.
      rules: [
        { on: 'leaf2', do: 'pull', way: 30, find: 'touch_wheel', runs: [shake('leaf2')] },
        { on: 'leaf2', again: true, unless: ['touch_wheel'], runs: [remark('under')] },
      ],
      to: 'scene3',
    },
    scene3: {
      enter: [say('ask'), remark('cough')],
      choices: {
        touch_accept: { tip: '50', runs: opinions('word1'), to: 'six' },
        touch_reject: { tip: '50', runs: opinions('word2'), to: 'six' },
        // Nobody has asked the one who did it.
        pit: { tip: '50', runs: [effect('coin'), say('pit')], to: 'six' },
      },
    },
    six: {
      cut: true,
      enter: [since('scene3/pit', hide(['bites', 'lost']), show('shut')), effect('clock'), shake('drives')],
      to: 'won',
    },
  },
} satisfies StoryOptions;
