import {
  bump,
  call,
  change,
  cutTo,
  effect,
  FindLevel,
  type FindOptions,
  type FindRule,
  hide,
  moveBy,
  pause,
  remark,
  type Step,
  say,
  sequence,
  show,
  tapped,
  together,
} from '../../../common/find/index.ts';
import { LevelClock } from '../../../common/level/LevelClock.ts';
import { ringAround } from '../../../common/telling/accents.ts';
import type { Point } from '../../../engine/core/geometry.ts';

/** A room is tidied for the warden, who is called when it is ready, or when nerves give way. */
const TILES = [1, 2, 3, 4, 5] as const;
const ORDERS = [1, 2, 3, 4, 5] as const;
/** Until the warden comes up by herself. */
const SECONDS = 90;
const drop = (on: string, onto: string) => ({ on, do: 'drop', onto, uses: true }) as const;
/** Where her shoulders are at first, and how far she comes up: only her cap shows, for she must not see the seal yet. */
const [LANDING, CLIMB] = [-302, 24];
/** It asks to be pressed. */
const beats: Step = change('submit', (button) => {
  const { scaleX: size } = button;
  const beat = button
    .tween()
    .to(0.3, { scale: size * 1.12 })
    .to(0.3, { scale: size });
  button.tween().repeat(beat).start();
});
/** She comes in, looks left and right. */
const look: Step = sequence(
  hide(['submit', 'hat']),
  effect('knock'),
  show('dasao'),
  moveBy('dasao', { x: -240 }, 0.7),
  pause(0.2),
  moveBy('dasao', { x: 60 }, 0.4),
);

export default class Level21912 extends FindLevel {
  private clock: LevelClock | undefined;
  override options: FindOptions = {
    parts: { 3: TILES.map((n) => `tile${n}`), 5: ORDERS.map((n) => `order${n}`) },
    rules: [
      { ...drop('bones', 'trash'), find: '1', runs: [hide('bones')] },
      { ...drop('papers', 'trash'), find: '7', runs: [hide('papers')] },
      {
        ...drop('bag', 'item_zaji'),
        find: '2',
        done: 'bared',
        runs: [effect('cloth'), hide(['bag', 'item_zaji']), show(['item3_0', 'seal', 'mop'])],
      },
      ...TILES.map(
        (n): FindRule => ({
          ...drop(`piece${n}`, 'item3_0'),
          needs: ['bared'],
          done: `tile${n}`,
          runs: [hide(`piece${n}`), show(`item3_${n}`)],
        }),
      ),
      { on: '106_touchShowNode', uses: true, done: 'cold', runs: [effect('pour'), remark('cold'), show('drips')] },
      {
        on: 'towel',
        do: 'drop',
        onto: '106_touchShowNode',
        needs: ['cold'],
        rests: true,
        done: 'wet',
        runs: [effect('splash'), remark('wet')],
      },
      { ...drop('towel', 'seal'), needs: ['wet', 'bared'], seen: ['seal'], find: '6', runs: [hide('towel')] },
      { ...drop('towel', 'item_freezer'), needs: ['wet', 'inside'], find: '6', runs: [hide('towel')] },
      { ...drop('mop', 'item_waiter'), needs: ['bared'], find: '8', runs: [hide(['mop', 'item_waiter'])] },
      {
        ...drop('seal', 'item_freezer'),
        needs: ['bared'],
        done: 'inside',
        runs: [effect('creak'), hide('seal'), show('lodger'), remark('glass')],
      },
      // What nobody may have in a room is the only thing that draws a curtain.
      {
        on: 'pot',
        do: 'drop',
        onto: 'item_freezer',
        needs: ['inside'],
        find: '4',
        runs: [effect('spray'), hide('lodger'), show('fog', 0.5)],
      },
      { on: 'pot', again: true, runs: [bump('pot'), remark('pot')] },
      { on: '5_touchShowNode', again: true, unless: ['5'], runs: [show('dayNode')] },
      ...ORDERS.map(
        (n): FindRule => ({
          on: `line${n}`,
          do: 'left',
          way: 50,
          uses: true,
          done: `order${n}`,
          follows: true,
          runs: [hide(`line${n}`, 0.2), together(...ORDERS.slice(n).map((m) => moveBy(`line${m}`, { y: 84 }, 0.1)))],
        }),
      ),
      { on: 'dayNode', again: true, runs: [hide('dayNode')] },
      { on: 'submit', uses: true, runs: [call(() => this.inspect('early'))] },
    ],
    does: { 3: [show('floor', 0.2)], 5: [change('list', ringAround), pause(0.6), hide('dayNode')] },
    closing: [beats, remark('ready'), tapped('submit'), look, say('kettle'), cutTo('berth')],
  };

  /** Called too early, or come by herself, she finds what is left. */
  private inspect(words: string): void {
    this.ending.expect('lost');
    this.phase.hold();
    this.run([hide('dayNode'), look], () => this.conclude('lost', { before: 0.4, words }));
  }

  /** She has been on her way since the first look around; when everything is ready she may come. */
  protected override beginTime(): void {
    if (this.clock) return;
    this.clock = new LevelClock(this, SECONDS + 1 - this._curTime, {
      onTick: (left) => this.approach(1 - left / SECONDS),
      onEnd: () => this.inspect('lost'),
      stands: () => this.slots.isFull,
    });
    this.clock.start();
  }

  override showMinTime(at: Point): void {
    const before = this._curTime;
    super.showMinTime(at);
    if (this.clock) this.clock.left -= this._curTime - before;
  }

  /** The bar shows how much of her way is behind her. */
  private approach(share: number): void {
    this.find('hat')
      ?.tween()
      .to(0.99, { y: LANDING + CLIMB * share })
      .start();
    const [stairs, way] = this.find('progress')?.children ?? [];
    if (!stairs || !way) return;
    way.stopTweens();
    way
      .tween()
      .to(0.99, { width: stairs.height + (stairs.width - stairs.height) * Math.min(Math.max(share, 0), 1) })
      .start();
  }
}
