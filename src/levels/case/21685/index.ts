import {
  effect,
  fate,
  hide,
  moveTo,
  offer,
  pause,
  type Rule,
  remark,
  type Step,
  type StoryOptions,
  type StoryScene,
  say,
  show,
  since,
  swap,
} from '../../../common/story/index.ts';

/** Whom he left runs along in the mirror, whom he took sits in it. */
const followers = ['first', 'second', 'third'].flatMap((scene, i) => [
  since(`${scene}/touch_no`, show(`run${i + 1}`)),
  since(`${scene}/touch_yes`, show(`ride${i + 1}`)),
]);
/** What can be meant by the last word. */
const WORDS = ['isEye', 'isKnee', 'isHand', 'isShoe', 'isGourd'];
/** Three singers and the one who matters. Who is on board is only seen when the van stands still. */
const rider = (
  [line, refusal, after, ask]: [string, string, string, string],
  scale: number,
  gone: string[],
  clues: StoryScene['clues'],
  next: string,
): StoryScene => ({
  enter: [...followers, moveTo('npc', { scale }, 0.5), say(line)],
  clues,
  leave: [remark(ask)],
  choices: {
    touch_yes: { runs: [effect('door'), hide(gone, 0.3), say(`${ask}Yes`), say(after)], to: next },
    touch_no: { tip: `no${next}`, runs: [say(refusal), say(after)], to: next },
  },
});

/** What is painted or stuck on shows when one touches it. */
const tried = (on: string, onto: string, find: string, ...runs: Step[]): Rule => ({
  on,
  do: 'drop',
  onto,
  find,
  unless: [find],
  runs,
});

/** A finger finds it, too. */
const tapped = (find: string): Rule => ({ on: find, find, unless: [find] });

export default {
  rest: 0.5,
  scenes: {
    1: { enter: [pause(0.4), say('1'), say('2')], to: 'first' },
    first: {
      ...rider(
        ['3', '8', '9', 'general'],
        1.7,
        ['npc', 'wornBeard'],
        { touch_white: '21', touch_black: '22', touch_blood: '19', touch_scratch: { id: '20', onto: 'touch_blood' } },
        'second',
      ),
      // The beard hides the mouth, and stands for it.
      also: { wornBeard: 'touch_blood' },
      rules: [tried('touch_scratch', 'touch_blood', 'touch_scratch', hide('touch_scratch'), show('wornBeard'))],
    },
    second: {
      task: 'judge4',
      ...rider(
        ['10', '15', '16', 'judge'],
        1.9,
        ['npc', 'smear'],
        { touch_red: '25', touch_bruising: '24', touch_scar: { id: '23', takes: 'wipe' }, touch_face: '26' },
        'third',
      ),
      rules: [tried('wipe', 'touch_scar', 'touch_scar', effect('sweep'), show('smear'))],
    },
    third: {
      task: 'clown4',
      ...rider(
        ['17', 'walk', 'plain', 'clown'],
        1.3,
        ['npc', 'smear3'],
        { touch_race: '35', touch_smile: { id: '33', takes: 'wipe3' }, touch_bear: '32', touch_clothes: '34' },
        'old',
      ),
      // The judge has left his sponge: what comes off is not meant.
      rules: [tapped('touch_smile'), tried('wipe3', 'touch_smile', 'touch_smile', effect('sweep'), show('smear3'))],
    },
    old: {
      enter: [...followers, moveTo('npc', { scale: 1.05 }, 0.3), effect('slap'), say('caught')],
      clues: {
        touch_eye: { id: '30', takes: 'wipe4' },
        touch_bruise: '31',
        touch_hand: '29',
        touch_yellow: '28',
        touch_gourd: '27',
      },
      rules: [
        // Nothing comes off but sand: he alone means what he says.
        tapped('touch_eye'),
        tried('wipe4', 'touch_eye', 'touch_eye', effect('sweep'), hide('wipe4'), show('sand')),
        // Three words have been shouted; the fourth is on him.
        {
          on: 'isHand',
          done: 'said',
          runs: [effect('twinkle'), hide(WORDS), swap('shouted', 'heard'), say('said'), remark('mender'), offer],
        },
        ...['isEye', 'isKnee', 'isShoe', 'isGourd'].map((on) => ({ on, again: true, runs: [remark(on)] })),
      ],
      leave: [show(WORDS), say('sum')],
      choices: {
        touch_yes: {
          tip: 'yes',
          needs: ['said'],
          runs: [effect('door'), hide(['npc', 'touch_bruise', 'touch_gourd', 'sand'], 0.3)],
          to: 'river',
        },
        touch_no: { runs: [say('gone')], to: 'bridge' },
      },
    },
    river: { enter: [pause(0.3), effect('splash'), pause(0.5)], to: 'won' },
    bridge: fate(
      'bridge',
      since('first/touch_yes', show('rider1')),
      since('second/touch_yes', show('rider2')),
      since('third/touch_yes', show('rider3')),
    ),
  },
} satisfies StoryOptions;
