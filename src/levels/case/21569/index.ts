import {
  aside,
  bump,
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
  sequence,
  shake,
  show,
  since,
  sound,
} from '../../../common/story/index.ts';

/** A line is read out while it takes the place of the last one. */
const read = (line: string, nth: number, seconds: number, ...steps: Step[]) => [
  sound(line + nth),
  ...(nth ? [hide(`lbl${nth - 1}`)] : []),
  show(`lbl${nth}`, 0.3),
  ...steps,
  pause(seconds),
];
const told = (nth: number, ...steps: Step[]) => read('told', nth, 1.92, ...steps);
const news = (line: string, lines: number, seconds = 1.7) =>
  Array.from({ length: lines }, (_, nth) => read(line, nth, seconds)).flat();

/** It trembles, turns red and comes nearer. */
const haunts = (scene: string) => [
  effect('sting'),
  shake(scene, 10),
  aside(moveTo(`${scene}/red`, { opacity: 120 }, 2)),
  aside(moveTo(scene, { scale: 1.35, y: -40 }, 2)),
];

/** Who is only talked to is told the same by a pull: the picture stays where it is. */
const answers = (on: string): Rule[] =>
  (['tap', 'drop'] as const).map((how) => ({ on, do: how, again: true, runs: [remark(on)] }));

/** Whoever calls from the cupboard crackles and hops until somebody takes the set along. */
const crackles: Step = (level, scope, next) => {
  if (!level.find('crackle')?.active) return next();
  const nudge = [effect('zap'), bump('crackle'), bump('touch_cabinet'), bump('touch_interphone')];
  sequence(...nudge, pause(4))(level, scope, () => crackles(level, scope, next));
};
const opens = [effect('creak'), hide('touch_cabinet', 0.2), show('touch_interphone')];
const takes = [effect('pick'), hide(['touch_interphone', 'crackle', 'holdBack']), remark('11')];

/** Both sides tell the truth about each other; only who has found the radio set can ask those who are not there. */
export default {
  rest: 0.5,
  circles: true,
  covered: true,
  scenes: {
    scene0: {
      enter: [
        // First what it is all about, then how it came to it.
        say('back'),
        hide(['home', 'trail', 'clayMum', 'clayDad'], 0.4),
        pause(0.6),
        ...told(0),
        ...told(1, bump('diggers')),
        ...told(2),
        ...told(3, bump('cook')),
        hide('diggers', 0.4),
        ...told(
          4,
          effect('sting'),
          show('dusk', 0.4),
          show('caller'),
          moveBy('caller', { x: -50 }, 0.4),
          shake('caller'),
        ),
        pause(0.6),
      ],
      to: 'scene1',
    },
    scene1: {
      enter: [say('pit'), say('come'), say('sky')],
      choices: { touch_stay: { tip: '101', to: 'scene2' }, touch_depart: { to: 'news1' } },
    },
    scene2: {
      task: 'camp',
      enter: [effect('wind'), remark('alone'), show('crackle'), aside(crackles)],
      rules: [
        // Whoever packed in a hurry has put the case on his glasses.
        ...(['tap', 'pull'] as const).map(
          (how): Rule => ({
            on: 'touch_case',
            do: how,
            follows: false,
            find: 'touch_case',
            runs: [effect('pick'), moveBy('touch_case', { x: 100 }, 0.3)],
          }),
        ),
        // A hand beside a hand: only one of them has ever left a fingerprint.
        {
          on: 'ownPrint',
          do: 'drop',
          onto: 'touch_case',
          find: 'touch_case',
          steady: true,
          runs: [effect('pick'), moveBy('touch_case', { x: 100 }, 0.3)],
        },
        { on: 'touch_picture', uses: true, runs: [effect('sting'), hide('touch_picture'), show('touch_badPicture')] },
        { on: 'touch_cabinet', uses: true, done: 'open', runs: opens },
        { on: 'touch_interphone', uses: true, done: '11', runs: takes },
        // Whoever answers the voice means the set.
        { on: 'crackle', needs: ['open'], uses: true, done: '11', runs: takes },
        { on: 'crackle', unless: ['open'], done: 'open', runs: opens },
        // Who is about to leave without it is asked for it, once.
        { on: 'holdBack', uses: true, runs: [hide('holdBack'), effect('zap'), bump('crackle'), say('forgot')] },
        { on: 'radio', again: true, runs: [remark('set')] },
      ],
      clues: {
        touch_glasses: '7',
        touch_case: { id: '3', takes: 'ownPrint' },
        touch_badPicture: '4',
        touch_flower: '8',
      },
      leave: [show(['radio', 'holdBack']), since('scene2/11', hide('holdBack')), say('radio')],
      choices: { touch_check: { tip: 'check', to: 'scene3' } },
    },
    scene3: {
      enter: [say('mum')],
      // Who means well offers them something to eat.
      clues: {
        touch_clothes: '14',
        touch_dye: { id: '13', onto: 'clayDad' },
        touch_brokenHand: { id: '10', takes: 'bowl' },
        touch_leg: '6',
        touch_foot: '2',
      },
      also: { plinth: 'touch_foot' },
      // Only who sits can be served, and sitting down is not what he was fired for.
      rules: [
        {
          on: 'touch_dye',
          do: 'drop',
          onto: 'clayDad',
          find: 'touch_dye',
          rests: true,
          runs: [
            moveTo('touch_dye', { x: 190, y: -210, opacity: 0 }, 0),
            hide('clayDad', 0),
            show(['seat', 'sitting', 'reversed']),
            effect('crack'),
            shake('sitting', 4),
          ],
        },
        {
          on: 'bowl',
          do: 'drop',
          onto: 'touch_brokenHand',
          find: 'touch_brokenHand',
          runs: [hide(['bowl', 'reversed']), show('served'), effect('pop'), bump('served')],
        },
        // What sits fast is found by whoever pulls at it, too.
        ...Object.entries({ touch_clothes: 'touch_clothes', touch_leg: 'touch_leg', plinth: 'touch_foot' }).map(
          ([on, find]): Rule => ({ on, do: 'pull', follows: false, find }),
        ),
        ...['mumFace', 'dadFace', 'dadHand', 'satFace', 'clayMum', 'clayDad', 'sitting'].flatMap(answers),
      ],
      to: 'scene3b',
    },
    scene3b: {
      enter: [say('boy'), say('mum2')],
      // What she knows of him puts him to the test: without his glasses he has never told her from the camel.
      clues: {
        touch_glasses2: { id: '1', takes: 'camel' },
        touch_whiteSkin: { id: '5', takes: 'water' },
        touch_head: '9',
        // Who scratched whom? One says the camel, one says it only eats straw.
        touch_hurtHand: { id: '12', takes: 'camel' },
      },
      // What the test shows stays to be seen.
      rules: [
        {
          on: 'camel',
          do: 'drop',
          onto: 'touch_hurtHand',
          find: 'touch_hurtHand',
          runs: [effect('eat'), hide('frays'), show('straw'), bump('straw')],
        },
        // Whoever holds them there once more has seen enough.
        { on: 'own', do: 'drop', onto: 'touch_glasses2', nth: 2, find: 'touch_glasses2' },
        {
          on: 'own',
          do: 'drop',
          onto: 'touch_glasses2',
          again: true,
          runs: [
            hide('own'),
            show('through'),
            remark('through'),
            pause(2),
            hide('through'),
            show('own'),
            moveTo('own', { x: -20, y: -110 }, 0.2),
          ],
        },
        {
          on: 'water',
          do: 'drop',
          onto: 'touch_whiteSkin',
          find: 'touch_whiteSkin',
          runs: [effect('splash'), show('washed')],
        },
        ...['clayBoy', 'clayMum2'].flatMap(answers),
      ],
      leave: [hide('camel', 0.3), since('scene2/11', show('talkie')), say('ask')],
      choices: {
        touch_trustBoyfriend: { runs: [say('mum3')], to: 'goast1' },
        touch_parents: { runs: [say('boy2')], to: 'goast2' },
        touch_useInterphone: { after: ['scene2/11'], tip: '102', runs: [say('call')], to: 'news3' },
      },
    },
    news1: { enter: [pause(1), ...news('storm', 3)], to: 'lost' },
    goast1: { ...fate('goast1', ...haunts('goast1')), to: 'news2' },
    goast2: { ...fate('goast2', ...haunts('goast2')), to: 'news2' },
    news2: { enter: [pause(1), ...news('clay', 3)], to: 'lost' },
    news3: { enter: [...news('found', 4, 1.35), hide('lbl3')], to: 'won' },
  },
} satisfies StoryOptions;
