/*
 * Tells the story as data: scene0 to scene2 bring in one robot each with clues to find, and lead
 * on through to, until scene3 offers three buttons and a door. A button leads to end1, end2 or
 * end3; the door cuts to the mall and wins. The magnet is at hand in all four: clues marked takes
 * accept it, and elsewhere the shared rule answers with a remark. In scene2 the flag full ties the
 * recording pen to the bun, while a second pull does without it.
 */
import {
  cutTo,
  effect,
  fate,
  hide,
  moveTo,
  pause,
  type Rule,
  remark,
  type StoryOptions,
  say,
  show,
} from '../../../common/story/index.ts';

/** A robot comes in and says so; what betrays it can be touched from then on. */
/** What real machines could not leave alone. */
const magnet: Rule = { on: 'magnet', again: true, runs: [remark('magnet')] };

/**
 * The things are shown last, after the line is spoken, because they start inactive in scene.ts:
 * nothing can be found before the robot has introduced itself.
 */
const enters = (role: string, line: string, ...things: string[]) => [
  pause(0.4),
  show(role, 0.5),
  say(line),
  show(things),
];

/**
 * Clue ids are the numbered keys of pictures.ts, so touch_box with id 28 is the lunch box. What
 * hides a clue is uncovered by a rule: phoneNode pulled up by 100 goes away and leaves touch_phone
 * to be touched.
 */
export default {
  covered: true,
  scenes: {
    scene0: {
      enter: enters('role1', 'hello1', 'touch_tattoo', 'touch_box', 'touch_face1', 'phoneNode'),
      clues: { touch_tattoo: '18', touch_box: { id: '28', takes: 'magnet' }, touch_face1: '24', touch_phone: '23' },
      rules: [
        magnet,
        {
          on: 'phoneNode',
          do: 'up',
          way: 100,
          uses: true,
          runs: [effect('phone'), hide('phoneNode', 0.2), show('touch_phone')],
        },
      ],
      to: 'scene1',
    },
    scene1: {
      cut: true,
      enter: enters('role2', 'hello2', 'touch_hand', 'touch_sign', 'touch_dirty'),
      clues: { touch_hand: { id: '19', takes: 'magnet' }, touch_sign: '27', touch_dirty: '26' },
      rules: [magnet],
      to: 'scene2',
    },
    scene2: {
      cut: true,
      enter: enters('role3', 'hello3', 'touch_clothes', 'touch_face2', 'touch_finger', 'recordingPenNode'),
      clues: {
        touch_clothes: { id: '21', takes: 'magnet' },
        touch_recordingPen: '25',
        touch_face2: '20',
        touch_finger: '22',
      },
      rules: [
        magnet,
        {
          on: 'bun',
          do: 'drop',
          onto: 'touch_face2',
          uses: true,
          done: 'full',
          runs: [hide('bun'), effect('eat'), show('stuffed'), say('beeps')],
        },
        { on: 'bun', again: true, runs: [remark('bun')] },
        // Who beeps with a full mouth beeps from somewhere else.
        {
          on: 'recordingPenNode',
          do: 'left',
          way: 50,
          needs: ['full'],
          done: 'pen',
          uses: true,
          runs: [hide('recordingPenNode', 0.2), show('touch_recordingPen')],
        },
        // Whoever pulls again has heard enough.
        {
          on: 'recordingPenNode',
          do: 'left',
          way: 50,
          nth: 2,
          done: 'pen',
          uses: true,
          runs: [hide('recordingPenNode', 0.2), show('touch_recordingPen')],
        },
      ],
      to: 'scene3',
    },
    scene3: {
      cut: true,
      enter: [pause(0.5), say('ask')],
      rules: [
        magnet,
        {
          on: 'magnet',
          do: 'drop',
          onto: 'touch_door',
          uses: true,
          runs: [moveTo('magnet', { x: 226, y: 20, angle: 90 }, 0.15), effect('bonk'), say('stuck')],
        },
      ],
      choices: {
        touch_button1: { to: 'end1' },
        touch_button2: { to: 'end2' },
        touch_button3: { to: 'end3' },
        touch_door: { tip: '1', runs: [effect('door'), cutTo('mall')], to: 'won' },
      },
    },
    end1: fate('end1'),
    end2: fate('end2'),
    end3: fate('end3'),
  },
} satisfies StoryOptions;
