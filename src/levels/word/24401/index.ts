import { Reach } from '../../../common/hands/Reach.ts';
import { SceneLevel } from '../../../common/level/SceneLevel.ts';
import {
  bump,
  change,
  cutTo,
  effect,
  hearts,
  hide,
  hit,
  moveTo,
  pause,
  play,
  type Rule,
  type Step,
  say,
  show,
  wear,
  type XY,
} from '../../../common/word/index.ts';
import { Tally } from '../../../common/word/Tally.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** A dinner for two in five steps: two cards, then three things that are moved by hand. */

/** Cards of the first two steps; the right one leads on. */
const CARDS = [
  { group: 'clothes', cards: ['101', '102', '103'], right: '103' },
  { group: 'dishes', cards: ['201', '202', '203'], right: '201' },
] as const;
/** His looks by their numbers: what he came in, and the three cards. */
const OUTFITS = ['', '101', '102', '103'];
const cards: string[] = CARDS.flatMap((step) => [...step.cards]);
/** Three that he has peeled in a hurry, so that the tail is still on, two of hers, and one that somebody has tried. */
const shrimps = ['s1', 's2', 's3', 's4', 's5', 's6'];
/** How they lie at first: mixed, and as many in each bowl. */
export const LIE = [0, 1, 6, 2, 7, 8];
const bowls = ['nanwanArea', 'nvwanArea'];

/** Places in his bowl, then in hers. */
export const SEATS = Array.from({ length: 12 }, (_, i): XY => {
  const [column, row] = [i % 3, Math.floor(i / 3) % 2];
  return [(i < 6 ? -190 : 190) + (column - 1) * 80, row * 58 - 292];
});

const rows: Rule[] = [
  ...cards.map((on): Rule => ({ on, again: true })),
  { on: 'selectBtn', again: true },
  { on: 'phone', do: 'drop', onto: 'phoneTargetArea', uses: true },
  { on: 'phone', again: true },
  { on: 'phone', do: 'drop', onto: 'girlArea', again: true },
  ...bowls.map((onto): Rule => ({ on: 'phone', do: 'drop', onto, again: true })),
  { on: 'xia', do: 'drop', onto: 'nvwanArea', again: true },
  { on: 'xia', do: 'drop', onto: 'girlArea', again: true },
  { on: 'xia', do: 'drop', onto: 'nanwanArea', uses: true },
  { on: 'xia', do: 'drop', onto: 'phoneTargetArea', uses: true },
  { on: 'xia', again: true },
  { on: 'peeled', do: 'drop', onto: 'nvwanArea', uses: true },
  { on: 'peeled', do: 'drop', onto: 'girlArea', uses: true },
  ...shrimps.map(
    (on): Rule => ({
      on,
      do: 'drop',
      onto: 'catArea',
      hit: hit.anchor,
      ...(on === 's6' ? { uses: true } : { again: true }),
    }),
  ),
  ...shrimps.flatMap((on) => bowls.map((onto): Rule => ({ on, do: 'drop', onto, again: true, rests: true }))),
];

export default class Level24401 extends SceneLevel {
  private readonly tally = new Tally(hearts(3), 5, (name) => this.find(name));
  /** Which seat each shrimp has: six in his bowl, then six in hers. */
  private readonly lies = new Map(shrimps.map((name, i) => [name, LIE[i] ?? 0]));
  private curStep = 0;
  private _curTouchNode: Node | undefined;

  override onLevelReady(): void {
    this.useWordTips();
    new Reach(this, {
      rows,
      onRow: (thing, row) => this.act(thing, row),
      onMiss: ({ key }) => this.seat(key),
    }).open();
    this.begin(this.ask('1'));
  }

  /** What she wants stands until it is done. */
  private ask(line: string): Step[] {
    return [say(line), change('map', () => this.speech.keep())];
  }

  private act(thing: Node, row: Rule): void {
    if (cards.includes(thing.key)) this.select(thing);
    else if (thing.key === 'selectBtn') this.confirm();
    else if (!row.do && (thing.key === 'phone' || thing.key === 'xia'))
      this.say(thing.key === 'phone' ? 'rings' : 'whole');
    else if (thing.key === 'phone' && row.do === 'drop' && row.onto !== 'phoneTargetArea')
      this.say(row.onto === 'girlArea' ? 'lends' : 'soup');
    else if (thing.key === 'phone')
      this.settle([hide('phone'), effect('click'), say('3a'), show('xia'), effect('glass'), ...this.ask('4')]);
    else if (thing.key === 'xia')
      this.serve(row.do === 'drop' && (row.onto === 'nanwanArea' || row.onto === 'phoneTargetArea'));
    else if (thing.key === 'peeled')
      this.settle([hide('peeled'), effect('eat'), say('4a'), show('full'), ...this.ask('5')]);
    else if (row.do === 'drop' && row.onto === 'catArea') this.feed(thing);
    else this.share(thing, row);
  }

  private select(card: Node): void {
    this.playClickSound();
    for (const name of cards) this.change(`${name}/chosen`, name === card.key);
    this._curTouchNode = card;
  }

  private confirm(): void {
    const card = this._curTouchNode;
    const step = CARDS[this.curStep];
    this.playClickSound();
    if (!card?.activeInTree || !step) {
      this.say('none');
      return;
    }
    const { group, right } = step;
    const turn = change(`${card.key}/back`, (back) => back.tween().to(0.25, { scaleX: 0 }).start());
    this._curTouchNode = undefined;
    // He puts on whatever was picked, and then one sees what is the matter.
    const dressed = OUTFITS.includes(card.key)
      ? [
          ...(card.key === right ? [hide('ironing')] : []),
          wear('boy', 'body', OUTFITS.indexOf(card.key)),
          bump('boy'),
          effect('swipe'),
        ]
      : [];
    const turned = [hide([`${card.key}/chosen`, 'selectBtn']), turn, pause(0.3), ...dressed, say(card.key)];
    if (card.key !== right)
      this.miss([...turned, ...(dressed.length ? [wear('boy', 'body', 0)] : []), show('selectBtn')]);
    else if (group === 'clothes')
      this.settle([
        ...turned,
        hide('clothes'),
        // He sits down at the table.
        hide(['board', 'rail', 'tonight', 'roses']),
        show(['sea', 'girl', 'cloth']),
        ...this.ask('2'),
        show(['dishes', 'selectBtn']),
      ]);
    else this.settle([...turned, hide('dishes'), show('bowls'), effect('phone'), show('phone'), ...this.ask('3')]);
  }

  /** Whole in front of her it is a miss; he peels it first. */
  private serve(isHis: boolean): void {
    if (isHis) this.free([hide('xia'), play('boy', 'talk'), effect('crack'), pause(0.5), show('peeled', 0.2)]);
    else this.miss([say('4b')]);
  }

  private share({ key }: Node, row: Rule): void {
    const bowl = row.do === 'drop' ? bowls.indexOf(row.onto ?? '') : 0;
    this.lies.delete(key);
    const taken = [...this.lies.values()];
    this.lies.set(key, [0, 1, 2, 3, 4, 5].map((i) => bowl * 6 + i).find((seat) => !taken.includes(seat)) ?? 0);
    this.seat(key);
    this.playClickSound();
    const inHis = [...this.lies.values()].filter((at) => at < 6).length;
    if (this.isOver()) return;
    if (this.isShared) this.say('bite');
    else if (inHis === shrimps.length / 2) this.sayOnce('even');
  }

  /** The third guest wants only what has been bitten into already. */
  private feed({ key }: Node): void {
    if (key !== 's6') {
      this.seat(key);
      this.say('clean');
      return;
    }
    this.lies.delete(key);
    this.run([hide(key), effect('eat'), bump('cat')]);
    if (!this.isOver()) this.say('fed');
  }

  /** Each gets what the other one has peeled. */
  private get isShared(): boolean {
    return [...this.lies].every(([name, seat]) => name === 's6' || seat < 6 === (name === 's4' || name === 's5'));
  }

  /** Whether that was the last one. */
  private isOver(): boolean {
    if (!this.isShared || this.lies.has('s6')) return false;
    this.speech.release();
    this.tipHelper?.delete('5');
    this.conclude('won', { closing: [cutTo('under')] });
    return true;
  }

  /** None lies on another: each one can be taken up again. */
  private seat(shrimp: string): void {
    const seat = this.lies.get(shrimp);
    if (seat === undefined) return;
    const [x, y] = SEATS[seat] ?? [0, 0];
    this.run([moveTo(shrimp, { x, y }, 0.15)]);
  }

  /** The step is done; what follows leads to the next one. */
  private settle(steps: readonly Step[]): void {
    this.speech.release();
    this.tipHelper?.delete(String(++this.curStep));
    this.free([...['boy', 'girl'].map((who) => wear(who, 'head', this.curStep)), ...steps]);
  }

  private miss(steps: readonly Step[]): void {
    this.tally.count(false);
    this.tally.show();
    this.playEffect('error');
    this.free(steps, () => this.tally.isSpent && this.conclude('lost'));
  }

  /** Nobody acts while this goes on. */
  private free(steps: readonly Step[], done?: () => void): void {
    const release = this.phase.hold();
    this.run(steps, () => {
      release();
      done?.();
    });
  }

  private change(name: string, isShown: boolean): void {
    const node = this.find(name);
    if (node) node.active = isShown;
  }
}
