/** Who may act: the level's state and the holds on its input. */

export const GameState = { none: 0, init: 1, waitTouch: 2, checkWin: 3, over: 4, moving: 5 } as const;
export type GameStateValue = (typeof GameState)[keyof typeof GameState];

export class Phase {
  private holds = 0;
  private value: GameStateValue = GameState.init;
  /** The player could act once. */
  hasOpened = false;
  /** The player has begun. */
  wasUsed = false;

  /** `checkWin` while anything holds the input; `over` is final. */
  get state(): GameStateValue {
    return this.holds > 0 && this.value !== GameState.over ? GameState.checkWin : this.value;
  }
  set state(value: GameStateValue) {
    if (this.value !== GameState.over) this.value = value;
    if (value === GameState.waitTouch) this.hasOpened = true;
  }

  /** Whether a player's move counts now. */
  get isOpen(): boolean {
    return this.state === GameState.waitTouch;
  }

  /** A finger comes down. */
  use(): void {
    if (this.isOpen) this.wasUsed = true;
  }

  get isOver(): boolean {
    return this.value === GameState.over;
  }

  /** Closes the input until the returned call; holds add up, each ends once. */
  hold(): () => void {
    this.holds++;
    let held = true;
    return () => {
      if (held) this.holds--;
      held = false;
    };
  }

  close(): void {
    this.value = GameState.over;
  }
}
