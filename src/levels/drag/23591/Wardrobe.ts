import { DressLevel, hop } from '../../../common/drag/index.ts';

/** Whoever is asked once she has everything on speaks of the dark mirror. */
const ANSWERS = ['aunt', 'boss', 'broom', 'drape'];

/** When she has everything on, she misses the light over the mirror. */
export class Wardrobe extends DressLevel {
  private get waitsForLight(): boolean {
    return !this.isComplete && Boolean(this.dict.move?.children.every((cell) => !cell.active || !cell.isValid));
  }

  override say(...[line, ...more]: Parameters<DressLevel['say']>): number {
    return super.say(ANSWERS.includes(line) && this.waitsForLight ? 'dark' : line, ...more);
  }

  protected override arrived(name: string): void {
    super.arrived(name);
    this.node.after(this.secondsOf(name), () => {
      if (!this.waitsForLight || this.phase.isOver) return;
      this.say('dark');
      if (this.dict.glass) hop(this.dict.glass, 1.06);
    });
  }
}
