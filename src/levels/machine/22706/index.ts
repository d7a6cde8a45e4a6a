import { change, cutTo, hide, type Step, sequence, shake, show, WritingLevel } from '../../../common/machine/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** How near a finger blows a puff of fog away. */
const BREATH = 70;

/** Who has something to say about it, and looks over the wall. */
export const NEIGHBOURS: Readonly<Record<string, string>> = { 王婶: 'aunt', 张叔: 'hatted', 李奶奶: 'granny' };
/** How far they duck. */
const DUCK = 70;

/** A puff leaves to the side on which it lies. */
function blow(puff: Node): void {
  if (puff.data.gone) return;
  puff.data.gone = true;
  puff
    .tween()
    .to(0.35, { x: puff.x + (puff.x < 0 ? -70 : 70), y: puff.y + 24, opacity: 0 }, { ease: 'quadOut' })
    .start();
}

const clears = change('mist', (mist) => {
  for (const puff of mist.children) blow(puff);
});
const thickens = change('mist', (mist) => {
  for (const puff of mist.children) {
    const home = (puff.data.home as { x: number; y: number } | undefined) ?? puff.position;
    puff.data.gone = false;
    puff
      .tween()
      .to(0.3, { ...home, opacity: 255 }, { ease: 'quadOut' })
      .start();
  }
});
/** Under new fog the next pig does what the loudspeaker has just swallowed; what looks out of the fog misleads. */
const comes = (pig: number): Step[] => [sequence(thickens, hide(`pig${pig - 1}`, 0.2), show(`pig${pig}`, 0.2))];
const wrong = (pig: number): Step[] => [clears, shake(`pig${pig}`)];

/** He calls by himself, until a word is lost in the fog; at last he finds his glasses, and takes a proper look. */
export default class Level22706 extends WritingLevel {
  protected override readonly asking = {
    躺: comes(2),
    鸭: comes(3),
    鼓: comes(4),
    饿: comes(5),
    镜: comes(6),
    咱: comes(7),
  };
  protected override readonly comesTrue = Object.fromEntries(
    [6, 13, 16, 19, 24, 29].map((clause) => [clause, [clears]]),
  );
  protected override readonly mistakes = {
    绿: wrong(1),
    站: wrong(2),
    鸡: wrong(3),
    锣: wrong(4),
    饱: wrong(5),
    睛: wrong(6),
    他: wrong(7),
  };
  protected override readonly closing = [cutTo('found')];
  /** The loudspeaker's text begins right below the task: whoever speaks takes the task's place. */
  protected override readonly wordsBelow = 0;

  protected override readonly silence = 2.8;

  private seen: Node | undefined;

  /** One sees who speaks. */
  override say(...[line, ...rest]: Parameters<WritingLevel['say']>): number {
    const seconds = super.say(line, ...rest);
    const who = this.texts?.lines?.[line]?.[0].split(':')[0] ?? '';
    const neighbour = this.dict[NEIGHBOURS[who] ?? ''];
    if (!seconds) return 0;
    if (this.seen && this.seen !== neighbour) this.duck(this.seen);
    this.seen = neighbour;
    if (neighbour) this.rise(neighbour, seconds);
    return seconds;
  }
  private rise(neighbour: Node, seconds: number): void {
    neighbour.data.home ??= neighbour.y;
    const up = Number(neighbour.data.home);
    if (!neighbour.active) {
      neighbour.y = up - DUCK;
      neighbour.opacity = 0;
    }
    neighbour.active = true;
    neighbour.stopTweens();
    neighbour
      .tween()
      .to(0.25, { y: up, opacity: 255 }, { ease: 'backOut' })
      .delay(seconds)
      .call((node) => this.duck(node))
      .start();
  }
  private duck(neighbour: Node): void {
    if (this.seen === neighbour) this.seen = undefined;
    neighbour.stopTweens();
    neighbour
      .tween()
      .to(0.2, { y: Number(neighbour.data.home) - DUCK, opacity: 0 })
      .call((node) => {
        node.active = false;
      })
      .start();
  }

  override onLevelReady(): void {
    super.onLevelReady();
    const { mist } = this.dict;
    for (const puff of mist?.children ?? []) puff.data.home = puff.position;
    for (const kind of ['start', 'move'] as const)
      mist?.on(kind, ({ location }) => {
        const { x, y } = mist.toLocal(location);
        const near = mist.children.filter((puff) => !puff.data.gone && Math.hypot(puff.x - x, puff.y - y) < BREATH);
        if (near.length) this.playEffect('breeze');
        for (const puff of near) blow(puff);
      });
  }
}
