import { TokenSwapLevel } from '../../../common/drag/index.ts';

const KIDS = ['kid1', 'kid2', 'kid3'];
/** Half the width of a creditor's heap of IOUs. */
const HEAP = 60;

/** The IOU goes to the thing, or the thing to the creditor. */
export class Creditors extends TokenSwapLevel {
  override onLevelReady(): void {
    const things = Object.keys(this.options.wants ?? {}).map(Number);
    this.options = {
      ...this.options,
      rules: things.flatMap((thing) =>
        KIDS.map((kid) => ({
          on: `part_${thing}`,
          do: 'drop',
          onto: kid,
          again: true,
          runs: [
            (_performer, _scope, next) => {
              next();
              this.offer(thing, kid);
            },
          ],
        })),
      ),
    };
    super.onLevelReady();
  }

  /** Taken by whoever shows the IOU for it; the others say what it would be good for. */
  private offer(thing: number, kid: string): void {
    const place = this.dict[kid]?.x ?? 0;
    const shown = this.dict.gold?.children.filter(({ x }) => Math.abs(x - place) < HEAP).at(-1);
    if (!shown?.name.startsWith(`iou${thing}=`)) {
      this.say(`not${thing}`);
      return;
    }
    shown.destroy();
    this.change(thing, 'new');
  }
}
