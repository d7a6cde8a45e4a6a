/** Turns a table of the game into rows: one object for each row, by the names of its columns. */
import type { Host } from '../../engine/host.ts';
import type { Stage } from '../../engine/scene/Stage.ts';

/** A table as it is stored. */
export interface Table {
  keys: readonly string[];
  values: readonly (readonly unknown[])[];
}

export class ConfigManager {
  private readonly tables = new Map<string, Promise<Table>>();

  constructor(
    private readonly stage: Stage,
    private readonly log: Host['log'],
  ) {}

  /** Fresh rows of a table, the caller's to change; rejects when there is no such table. */
  async get<Row>(name: string): Promise<Row[]> {
    const { keys, values } = await this.table(name);
    return values.map((cells) => Object.fromEntries(keys.map((key, i) => [key, cells[i]])) as Row);
  }

  /** Tables never change in a run: each is fetched once, a failed one again at the next use. */
  private table(name: string): Promise<Table> {
    const known = this.tables.get(name);
    if (known) return known;
    const load = this.fetch(name);
    this.tables.set(name, load);
    load.catch((error) => {
      this.tables.delete(name);
      this.log('error', `[config] no table '${name}': ${error instanceof Error ? error.message : error}`);
    });
    return load;
  }

  private async fetch(name: string): Promise<Table> {
    const data = await this.stage.assets?.json(`config/${name}.json`);
    const { keys, values } = (data ?? {}) as Partial<Table>;
    if (!Array.isArray(keys) || !Array.isArray(values)) throw new Error('it has no keys and values');
    return { keys, values };
  }
}
