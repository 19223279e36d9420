import { loadTable } from '../common/bundle.ts';
import { BmsCtl } from '../services/BmsCtl.ts';
import type { jsonName, LevelRow, RowOf, Table } from './jsonName.ts';

type AnyTable = Table<unknown>;

const isFull = (row: unknown) => typeof row === 'object' && row !== null && Object.keys(row).length > 0;

/** The game's tables. The operations server may hide levels, or put another list in the place of one. */
class JsonCtl {
  /** Tables read so far, as they stand in their files: what the server hides may change. */
  readonly jsonList = new Map<string, AnyTable>();

  /** A table with its records numbered from 1, or nothing if it cannot be had. */
  async getJson<Name extends jsonName>(name: Name): Promise<Table<RowOf<Name>> | undefined> {
    const hidden = listOf(BmsCtl.GetInstance().getConditionValueByType('hideLv'));
    const isShown = (row: unknown) => !hidden.includes(Number((row as LevelRow).BaseID));
    const instead = listOf(BmsCtl.GetInstance().getConditionValueByType(name));
    if (instead.length > 0) {
      const rows = instead.map(BaseID => ({ BaseID })).filter(isShown);
      return numbered(rows.map((row, i) => ({ id: i + 1, ...row }))) as Table<RowOf<Name>>;
    }
    const table = await this.#read(name);
    return table && (numbered(inOrder(table).filter(row => isFull(row) && isShown(row))) as Table<RowOf<Name>>);
  }

  /** One record, by the key that it has in the file. */
  async getJsonInfoByKey<Name extends jsonName>(name: Name, key: number | string): Promise<RowOf<Name> | undefined> {
    return (await this.#read(name))?.[key] as RowOf<Name> | undefined;
  }

  getJsonLength(table: object): number {
    return Object.keys(table).length;
  }

  async #read(name: string): Promise<AnyTable | undefined> {
    try {
      const table = this.jsonList.get(name) ?? (await loadTable<AnyTable>(name));
      if (!isFull(table)) throw new Error('it is empty');
      this.jsonList.set(name, table);
      return table;
    } catch (error) {
      console.warn(`the game goes on without the table "${name}":`, error);
      return undefined;
    }
  }
}

export const myJsonCtl = new JsonCtl();

/** Numbers, whatever the server wrote for them. */
const listOf = (value: unknown): number[] => (Array.isArray(value) ? value.map(Number).filter(Number.isFinite) : []);

function inOrder(table: AnyTable): unknown[] {
  const keys = Object.keys(table).filter(key => key.trim() !== '' && Number.isFinite(Number(key)));
  return keys.sort((a, b) => Number(a) - Number(b)).map(key => table[key]);
}

const numbered = (rows: readonly unknown[]): AnyTable => Object.fromEntries(rows.map((row, i) => [String(i + 1), row]));
