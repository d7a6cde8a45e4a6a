/*
 * Describes a story of nine house rules as data: scenes, their choices and the steps these run. A
 * touch on the door leads from start to rule1; each rule scene has one choice that goes on, built
 * by obeyed, while wrong choices and most unmet needs lead to dead, built by broken. Where a
 * choice needs a fact such as towel or rung, a rule of the same scene sets it through done, so
 * both spellings have to agree. After rule9 comes end, and from there won.
 */
import {
  bump,
  effect,
  fate,
  hide,
  moveTo,
  type Outcome,
  pause,
  remark,
  type Step,
  type StoryOptions,
  type StoryScene,
  say,
  show,
} from '../../../common/story/index.ts';

/** Nine rules that say why, not what, and the forbidden thing is always the handier one. One broken, and the day begins again, on the sofa. */
const BAR = 620;

/** The bar grows by a ninth. */
const kept = (nth: number): Step[] => [
  effect('suc'),
  say(`ok${nth}`),
  moveTo('progress', { width: (BAR * nth) / 9 }, 0.3),
];
/**
 * Takes nth as the place of the rule: 3 gives tip 3, goes to rule4 and widens the bar to 620 * 3 /
 * 9, about 207; 9 fills it and goes to end. Steps in more.runs are joined to the common ones
 * instead of replacing them, and stand first, so that rule2 shows the hanging things before the
 * sound of success.
 */
const obeyed = (nth: number, more: Partial<Outcome> = {}): Outcome => ({
  tip: `${nth}`,
  to: nth < 9 ? `rule${nth + 1}` : 'end',
  ...more,
  runs: [...(more.runs ?? []), ...kept(nth)],
});
/** Each wrong idea has an answer of its own. */
const broken = (line: string, ...before: Step[]): Outcome => ({ runs: [...before, say(line)], to: 'dead' });
/** What could be chosen stays where it hangs. */
const bathroom = [show(['hangs', 'wayOut'])];
/** The rule is read out; the sheet reads it again. */
const rule = (nth: number, choices: StoryScene['choices'], rules: StoryScene['rules'] = []): StoryScene => ({
  enter: [pause(0.3), remark(`rule${nth}`)],
  rules: [{ on: 'sheet', again: true, runs: [remark(`rule${nth}`)] }, ...rules],
  choices,
});

/**
 * rule7 spreads the common scene and then replaces enter, so the knock comes without the pause,
 * while the sheet can still be read. In rule8 the table needs both fruit and off, and taking the
 * fruit also hides the wine, which removes the wrong choice touch_wine. Another rule scene would
 * have to carry the name that obeyed builds, rule and its number, or the scene before it would not
 * lead there.
 */
export default {
  rest: 0.3,
  scenes: {
    start: { enter: [say('hello')], choices: { touch_door: { tip: 'read', runs: [show('bar')], to: 'rule1' } } },
    rule1: rule(1, { touch_out: obeyed(1), touch_switch: broken('lamp') }),
    rule2: rule(
      2,
      {
        touch_switch2: broken('blown', ...bathroom),
        touch_gate: obeyed(2, { needs: ['towel'], runs: bathroom, otherwise: broken('gone', ...bathroom) }),
      },
      [
        {
          on: 'move_towel',
          do: 'drop',
          onto: 'mirror',
          uses: true,
          done: 'towel',
          runs: [effect('cloth'), hide('move_towel'), show('covered')],
        },
      ],
    ),
    rule3: rule(3, { touch_wife: obeyed(3), touch_wife2: broken('guest') }),
    rule4: rule(4, { touch_medicine: obeyed(4, { needs: ['rung'], otherwise: broken('early') }) }, [
      { on: 'touch_clock', uses: true, done: 'rung', runs: [effect('alarm'), bump('touch_clock'), remark('rung')] },
    ]),
    rule5: rule(
      5,
      { right_floor: obeyed(5, { needs: ['glasses'], otherwise: broken('guessed') }), error_floor: broken('halfway') },
      [
        {
          on: 'move_glasses',
          do: 'drop',
          onto: 'nose',
          uses: true,
          done: 'glasses',
          runs: [effect('snap'), hide(['move_glasses', 'nuo', 'blurred']), show(['sees', 'sharp']), remark('seen')],
        },
      ],
    ),
    rule6: rule(6, { touch_email: broken('meeting'), touch_email2: obeyed(6), touch_email3: broken('ideas') }),
    rule7: {
      // What the first rule forbade to switch on has to be switched off.
      ...rule(7, { touch_landlord: obeyed(7, { needs: ['dark'] }), touch_landlord2: broken('athome') }, [
        { on: 'lamp', uses: true, done: 'dark', runs: [effect('toggle'), show('gloom', 0.2)] },
      ]),
      enter: [effect('knock'), remark('rule7')],
    },
    rule8: rule(
      8,
      {
        touch_table: obeyed(8, { needs: ['fruit', 'off'], runs: [show('stool')], otherwise: broken('ignored') }),
        touch_wine: broken('drunk'),
      },
      [
        {
          on: 'touch_tv',
          uses: true,
          done: 'off',
          runs: [
            effect('toggle'),
            hide(['touch_tv', 'stareNuo', 'stareKe', 'pokeNuo', 'pokeKe']),
            show(['dark', 'seeNuo', 'seeKe']),
          ],
        },
        { on: 'pokeNuo', again: true, runs: [bump('stareNuo'), remark('pokeNuo')] },
        { on: 'pokeKe', again: true, runs: [bump('stareKe'), remark('pokeKe')] },
        {
          on: 'touch_fruit',
          uses: true,
          done: 'fruit',
          runs: [effect('pick'), hide('touch_fruit'), show('served'), hide('touch_wine')],
        },
      ],
    ),
    rule9: rule(9, { touch_work: obeyed(9, { needs: ['turned'], otherwise: broken('full') }) }, [
      {
        on: 'move_paper',
        do: 'left',
        way: 50,
        uses: true,
        done: 'turned',
        runs: [effect('page'), hide('move_paper', 0.2), show('back')],
      },
    ]),
    dead: fate('dead'),
    end: {
      enter: [remark('write'), show('line'), effect('write'), pause(0.1), show('kiss'), bump('kiss')],
      to: 'won',
    },
  },
} satisfies StoryOptions;
