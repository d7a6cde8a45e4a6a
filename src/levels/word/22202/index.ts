import {
  bump,
  cutTo,
  effect,
  hide,
  loop,
  pause,
  play,
  ReplyDuelLevel,
  type ReplyDuelOptions,
  say,
  show,
  strike,
  wear,
} from '../../../common/word/index.ts';

/** Both replies are traps; what lies about in the room speaks for itself, once it is held under her nose. */
const held = (look: number, thing?: string) => [...(thing ? [hide(thing)] : []), wear('doctor', 'whole', look)];

/** Way from which the last proof is open. */
const PUSHED = 21;
/** It goes once it has answered: a finger that loses it earlier hears that it is still shut. */
const opened = [pause(0.05), ...held(6, 'redBook')];

const options: ReplyDuelOptions = {
  score: { kind: 'tug', right: 'progress2', wrong: 'progress1', last: true, captions: ['清醒值', '攻陷值'] },
  looks: { doctor: '000000', girl: '', boy: '012345' },
  acts: {
    1: { on: 'phone', line: 'e1', runs: held(1, 'phone') },
    2: { on: 'metroCard', line: 'e2', runs: held(2, 'metroCard') },
    3: { on: 'sweeper', line: 'e3', runs: held(3) },
    4: { on: 'glass', line: 'e4', runs: held(4) },
    5: { on: 'notebook', line: 'e5', runs: held(5, 'notebook') },
    6: { on: 'redBook', line: 'e6', way: PUSHED, either: true, runs: opened },
  },
  swipes: { window: [effect('swipe'), hide('window'), show('glass')] },
  right: ({ step, rights }) => [
    wear('girl', 'whole', rights),
    bump('girl'),
    ...(step < 6 ? [play('boy', 'hit'), loop('boy', 'idle')] : []),
  ],
  wrong: [say('15'), strike('doctor', 'rose', 'kiss')],
  won: [say('go'), cutTo('home'), effect('cat')],
  // In the end he has talked her round as well.
  lost: [wear('doctor', 'whole', 7), wear('boy', 'whole', 0), bump('doctor')],
};

export default class Level22202 extends ReplyDuelLevel {
  override options = options;

  override onLevelLoad(): void {
    super.onLevelLoad();
    // A cover is pushed up as well as aside.
    this.find('redBook')?.on('move', ({ y, startY }) => {
      if (this.curStep !== 6 || !this.isOffered || Math.abs(y - startY) < PUSHED) return;
      const text = this.texts?.lines?.e6?.[1] ?? '';
      this.run(opened);
      this.answerWith({ voice: 'e6', text, hold: this.getTalkTime(text) });
    });
  }
}
